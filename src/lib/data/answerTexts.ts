// An exercise and its answers in words: for the sheet after an answer, and for the tutor who explains it.
import { t } from '$lib/i18n/i18n.svelte';
import { resolveText } from '$lib/i18n/resolveText';
import { isSpelledOut, wordsOf } from './answers';
import { IDK_ANSWER, type Exercise, type ExerciseAnswer, type LocalizedText } from './types';

const truthText = (isTrue: boolean) => t(isTrue ? 'feedback.trueLabel' : 'feedback.falseLabel');

/** Words make a sentence. Tiles that are mostly phrases are steps, and run together they can't be read. */
function sentenceOf(tiles: LocalizedText[]): string {
	const texts = tiles.map(resolveText);
	const phrases = texts.filter((text) => text.includes(' '));
	return texts.join(phrases.length * 2 > texts.length ? ' → ' : ' ');
}

export function rightAnswerText(exercise: Exercise): string {
	switch (exercise.type) {
		case 'multiple-choice':
			return resolveText(exercise.options[exercise.correctIndex]);
		case 'fill-blank':
			return resolveText(exercise.answer);
		case 'true-false':
			return truthText(exercise.isTrue);
		case 'reorder':
			return sentenceOf(exercise.correctOrder);
		case 'spot-error': {
			const correction = resolveText(exercise.correction);
			const words = wordsOf(exercise.sentence);
			const original = words[exercise.errorWordIndex ?? -1];
			// A word too many: the sentence without it says more than an empty correction.
			if (original && !correction) return words.filter((_, i) => i !== exercise.errorWordIndex).join(' ');
			return original ? t('feedback.spotErrorCorrection', { correction, original }) : correction;
		}
		default:
			return '';
	}
}

export function givenAnswerText(exercise: Exercise, answer: ExerciseAnswer): string {
	if (answer === null) return '';
	if (answer === IDK_ANSWER) return t('feed.iDontKnow');
	switch (exercise.type) {
		case 'multiple-choice':
			return resolveText(exercise.options[Number(answer)]) || `Option ${Number(answer) + 1}`;
		case 'true-false':
			return truthText(answer === 'true');
		case 'reorder':
			return Array.isArray(answer) ? sentenceOf(answer) : String(answer);
		case 'spot-error':
			return t('feedback.wordChosen', { n: Number(answer) + 1 });
		default:
			return String(answer);
	}
}

/** Why the right answer is right. Exercises without an explanation of their own get a short one, where possible. */
export function explanationText(exercise: Exercise): string {
	if (exercise.explanation) return resolveText(exercise.explanation);
	switch (exercise.type) {
		case 'true-false':
			return (
				resolveText(exercise.correction) ||
				t(exercise.isTrue ? 'feedback.statementCorrect' : 'feedback.statementIncorrect')
			);
		case 'spot-error':
			return t('feedback.correctFormIs', { word: resolveText(exercise.correction) });
		case 'fill-blank': {
			const words = (exercise.acceptableAnswers ?? [])
				.map(resolveText)
				.filter((word, i, all) => !all.slice(0, i).some((before) => isSpelledOut(before, word)));
			return words.length < 2 ? '' : t('feedback.alsoAccepted', { words: words.join(', ') });
		}
		default:
			return '';
	}
}

function questionText(exercise: Exercise): string {
	switch (exercise.type) {
		case 'true-false':
			return resolveText(exercise.statement);
		case 'reorder':
		case 'matching':
			return resolveText(exercise.instruction);
		case 'spot-error':
			return resolveText(exercise.sentence);
		default:
			return 'prompt' in exercise ? resolveText(exercise.prompt) : '';
	}
}

/** What the tutor page finds under this key of the web storage. It is used for a minute. */
export const TUTOR_CONTEXT_KEY = 'skolvana-tutor-context';

export interface TutorContext {
	question: string;
	type: string;
	correctAnswer: string;
	userAnswer: string;
	explanation: string;
	subject: string;
	/** Milliseconds since 1970. */
	timestamp: number;
}

export const tutorContext = (exercise: Exercise, answer: ExerciseAnswer): TutorContext => ({
	question: questionText(exercise),
	type: exercise.type,
	correctAnswer: rightAnswerText(exercise),
	userAnswer: givenAnswerText(exercise, answer),
	explanation: explanationText(exercise),
	subject: exercise.subject ?? '',
	timestamp: Date.now()
});
