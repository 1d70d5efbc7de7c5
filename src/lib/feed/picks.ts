// Which questions come next: how hard they may be, and how likely each one is.
import { CEFR_LEVELS, type CefrLevel, type ExerciseType } from '$lib/data/types';
import type { FeedQuestion } from './questions';

export const BATCH_SIZE = 5;
export const PICKS_PER_BATCH = 3 * BATCH_SIZE;
const TOPIC_MISS_WEIGHT = 3;
const LEVEL_UP_STREAK = 5;
export const STRUGGLE_ANSWERS = 3;
const EASY_COMBO_PERIOD = 7;

/** What the draws remember of a session. */
export interface DrawMemory {
	/** Wrong answers by topic. */
	topicMisses: Map<string, number>;
	seenQuestionIds: Set<string>;
	/** Of the last questions drawn, oldest first. */
	recentTypes: readonly ExerciseType[];
	/** All questions of a pupil's subjects. */
	schoolPool: readonly FeedQuestion[];
}

export const newDrawMemory = (): DrawMemory => ({
	topicMisses: new Map(),
	seenQuestionIds: new Set(),
	recentTypes: [],
	schoolPool: []
});

/** What the weight of a question depends on. */
export interface PickState extends Pick<DrawMemory, 'topicMisses' | 'recentTypes'> {
	answers: readonly { correct: boolean; question: FeedQuestion }[];
	schoolSubjects: readonly string[];
}

export const isStruggling = (answers: PickState['answers']): boolean =>
	answers.length >= STRUGGLE_ANSWERS && answers.slice(-STRUGGLE_ANSWERS).every(({ correct }) => !correct);

/** The places of the lowest and the highest level in the order of levels. */
export function levelWindow(
	level: CefrLevel,
	combo: number,
	struggling: boolean
): { lower: number; upper: number; cap: number } {
	const own = Math.max(0, CEFR_LEVELS.indexOf(level));
	let lower = 0;
	let upper = own;
	if (combo >= LEVEL_UP_STREAK && own < 5) upper = own + 1;
	if (combo >= 2 * LEVEL_UP_STREAK && own < 4) upper = own + 2;
	if (struggling && own > 0) [lower, upper] = [own - 1, own];
	// A breather: after so many right answers in a row the next ones are easier.
	if (combo > 0 && combo % EASY_COMBO_PERIOD === 0 && own > 0) upper = own - 1;
	return { lower, upper, cap: Math.max(own, upper) };
}

const TYPE_BONUS: Partial<Record<ExerciseType, number>> = {
	'fill-blank': 1.2,
	'spot-error': 1.2,
	reorder: 1.1
};
const REPEATED_TYPE = [1, 0.6, 0.2, 0.2];

function sharedWeight({ topic, type }: FeedQuestion, { topicMisses, recentTypes }: PickState): number {
	const misses = topicMisses.get(topic ?? 'general') ?? 0;
	const repeated = recentTypes.slice(-3).filter((recent) => recent === type).length;
	return (1 + misses * TOPIC_MISS_WEIGHT * 0.3) * REPEATED_TYPE[repeated] * (TYPE_BONUS[type] ?? 1);
}

export function adaptiveWeight(question: FeedQuestion, state: PickState, weakTopics: Set<string>): number {
	const isWeak = question.topic !== undefined && weakTopics.has(question.topic);
	return sharedWeight(question, state) * (isWeak ? 1.8 : 1);
}

export function schoolWeight(question: FeedQuestion, state: PickState): number {
	return (
		sharedWeight(question, state) *
		subjectBalance(question, state) *
		(isStruggling(state.answers) ? (STRUGGLE_WEIGHT[question.type] ?? 1) : 1)
	);
}

const STRUGGLE_WEIGHT: Partial<Record<ExerciseType, number>> = {
	'multiple-choice': 1.5,
	'true-false': 1.5,
	'free-text': 0.5,
	reorder: 0.5
};

/** Subjects that came up less than others are drawn more often. */
function subjectBalance({ _schoolSubject }: FeedQuestion, { answers, schoolSubjects }: PickState): number {
	if (!_schoolSubject || schoolSubjects.length < 2) return 1;
	const answered = answers.filter(({ question }) => question._schoolSubject === _schoolSubject).length;
	const fairShare = Math.max(1, answers.length / schoolSubjects.length);
	if (answered < 0.7 * fairShare) return 2;
	if (answered < fairShare) return 1.5;
	return answered > 1.3 * fairShare ? 0.4 : 1;
}

export function drawBatch(
	candidates: readonly FeedQuestion[],
	weigh: (question: FeedQuestion) => number,
	random: () => number = Math.random
): FeedQuestion[] {
	const rest = candidates.map((question) => ({ question, weight: weigh(question) }));
	const batch: FeedQuestion[] = [];
	while (batch.length < PICKS_PER_BATCH && rest.length > 0) {
		let point = random() * rest.reduce((sum, { weight }) => sum + weight, 0);
		const hit = rest.findIndex(({ weight }) => (point -= weight) <= 0);
		batch.push(...rest.splice(Math.max(0, hit), 1).map(({ question }) => question));
	}
	return batch;
}
