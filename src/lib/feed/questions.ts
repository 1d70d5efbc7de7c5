// The questions of the practice feed: exercises of the courses, of the question banks and of the server's pool.
import type { PoolQuestion } from '$lib/data/apiRecords';
import type { CefrLevel, Exercise, LocalizedText, MultipleChoice, SubjectKey } from '$lib/data/types';
import { resolveText } from '$lib/i18n/resolveText';
import { randomId } from '$lib/shell/random';

interface Tags {
	_schoolGrade?: number;
	_schoolSubject?: SubjectKey;
	_poolId?: string;
}
export type FeedQuestion = Exercise & Tags & { topic?: string };

/** The memory keeps its figures by topic, so the topic may not change with the interface language. */
function plainTopic(topic: LocalizedText | undefined): string | undefined {
	if (!topic || typeof topic === 'string') return topic || undefined;
	return topic.de || topic.en || Object.values(topic)[0];
}

export const toFeedQuestion = (exercise: Exercise, tags?: Tags): FeedQuestion =>
	({ ...exercise, ...tags, topic: plainTopic(exercise.topic) }) as FeedQuestion;

/** The feed has no voice for them. */
export const isListening = ({ type }: Exercise): boolean =>
	type === 'audio-quiz' || type === 'listening-comprehension';

/** Throws when the options can't be read. */
export function normalizePoolQuestion(
	item: Partial<PoolQuestion>,
	sessionLevel: CefrLevel
): FeedQuestion & MultipleChoice {
	const options: unknown = item.options ?? JSON.parse(item.choicesJson ?? '[]');
	if (!Array.isArray(options)) throw new TypeError(`No list of options: ${item.choicesJson}`);
	const poolId = item.id === undefined || item.id === null ? undefined : String(item.id);
	return {
		id: poolId ?? randomId(),
		type: 'multiple-choice',
		level: item.level ?? sessionLevel,
		topic: item.topic || undefined,
		prompt: item.question ?? item.prompt ?? '',
		options,
		correctIndex: item.correctAnswer ?? item.answerIndex ?? 0,
		explanation: item.explanation || undefined,
		hint: item.hint || undefined,
		_poolId: poolId
	};
}

export function getCorrectAnswer(question: Exercise): LocalizedText | number | LocalizedText[] {
	switch (question.type) {
		case 'multiple-choice':
		case 'audio-quiz':
		case 'listening-comprehension':
			return question.correctIndex;
		case 'fill-blank':
		case 'translation':
			return question.answer;
		case 'true-false':
			return question.isTrue ? 'true' : 'false';
		case 'reorder':
			return question.correctOrder;
		case 'matching':
			return question.pairs.map(({ left, right }) => `${resolveText(left)}→${resolveText(right)}`);
		case 'context-completion':
			return question.blanks;
		case 'spot-error':
			return question.errorWordIndex ?? -1;
		default:
			return '';
	}
}
