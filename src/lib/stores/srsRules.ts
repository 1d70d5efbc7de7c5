// The rules of the practice memory: when a question is due again, and which level a topic has reached.
import { CEFR_LEVELS, type CefrLevel, type ExerciseAnswer, type ExerciseType } from '$lib/data/types';
import { randomIntInclusive } from '$lib/shell/random';

/** What the memory knows questions by. */
export interface PractisedQuestion {
	id: string;
	type: ExerciseType;
	topic?: string;
	level?: CefrLevel;
}

/**
 * The order is used by `dueCards`: of the cards that are due, those being learned come first and
 * new ones last. Moving an entry changes what is asked first.
 */
export const STAGES = ['learning', 'review', 'mastered', 'new'] as const;

export interface ReviewCard {
	id: string;
	questionId: string;
	topic: string;
	questionType: ExerciseType;
	/**
	 * Right answers lead from new through learning and review to mastered. A wrong one sends a
	 * card back to learning, unless it is still new.
	 */
	stage: (typeof STAGES)[number];
	/**
	 * What the interval is multiplied by in review and mastery. It starts at 2.5 and is held at
	 * 1.3 or above.
	 */
	easeFactor: number;
	/** 0 until the first answer. */
	intervalMinutes: number;
	/** Right answers in a row. */
	streak: number;
	totalSeen: number;
	totalCorrect: number;
	/** ISO times, so that their order as texts is their order in time. */
	dueAt: string;
	/**
	 * In a card without answers this is the time it was made, so `stalestCard` doesn't take a
	 * fresh card for an old one.
	 */
	lastReviewedAt: string;
	/** Wrong answers. */
	lapses: number;
	targetLanguage: string;
	level: CefrLevel;
}

export interface AnswerRecord {
	id: string;
	questionId: string;
	cardId: string;
	topic: string;
	questionType: ExerciseType;
	correct: boolean;
	userAnswer: ExerciseAnswer;
	correctAnswer: unknown;
	timeMs: number;
	timestamp: string;
	targetLanguage: string;
	level: CefrLevel;
	comboAtTime: number;
	xpEarned: number;
}

export interface TopicDifficulty {
	topic: string;
	/** Whole percent. */
	accuracy: number;
	totalAttempts: number;
	averageTimeMs: number;
	suggestedLevel: CefrLevel;
	lastAttemptAt: string;
}

export interface TopicShare {
	topic: string;
	accuracy: number;
	/**
	 * Answers, not cards.
	 */
	count: number;
}

export interface SrsStats {
	totalCards: number;
	newCards: number;
	learningCards: number;
	reviewCards: number;
	masteredCards: number;
	dueNow: number;
	averageEase: number;
	weakestTopics: TopicShare[];
	strongestTopics: TopicShare[];
}

export const CARD_LIMIT = 2000;
export const HISTORY_LIMIT = 2000;

const FIRST_INTERVAL = 1;
const SECOND_INTERVAL = 10;
const DAY = 1440;
/**
 * In minutes, like the intervals: mastery begins at 10,080, and a mastered card waits 259,200 at
 * most.
 */
const MASTERY = { interval: 7 * DAY, streak: 5, longestInterval: 180 * DAY };
const LAPSE_MIN_MINUTES = 2;
const LAPSE_MAX_MINUTES = 5;
const START_EASE = 2.5;
const LEAST_EASE = 1.3;
/** More counts as an interruption: a single long one would keep the mean up for hundreds of answers. */
const LONGEST_ANSWER_MS = 20_000;
/** Up to this many answers, a topic's right ones can be worked out again from its rounded percentage. */
const EXACT_ATTEMPTS = 101;

type RandomInt = (min: number, max: number) => number;
/**
 * The texts are in UTC and of equal length, which is what makes comparing them as texts work. An
 * invalid time throws.
 */
const iso = (time: number) => new Date(time).toISOString();
/**
 * `whole` must not be 0: 0 of 0 would give NaN.
 */
const percent = (part: number, whole: number) => Math.round((part / whole) * 100);

/**
 * An empty topic counts as a missing one, so both end up on the same cards.
 */
const topicOf = (question: PractisedQuestion): string => question.topic || 'general';
/**
 * The topic is part of the id: the same question under another topic gets a card of its own.
 */
export const cardIdOf = (question: PractisedQuestion): string =>
	[topicOf(question), question.type, question.id].join('::');

/**
 * A new card is due at once. Its language is a placeholder until the first answer, when
 * `reviewCard` sets the real one.
 */
export function newCard(question: PractisedQuestion, now: number): ReviewCard {
	return {
		id: cardIdOf(question),
		questionId: question.id,
		topic: topicOf(question),
		questionType: question.type,
		stage: 'new',
		easeFactor: START_EASE,
		intervalMinutes: 0,
		streak: 0,
		totalSeen: 0,
		totalCorrect: 0,
		dueAt: iso(now),
		lastReviewedAt: iso(now),
		lapses: 0,
		targetLanguage: 'de',
		level: question.level ?? 'A1'
	};
}

interface Answer {
	correct: boolean;
	timeMs: number;
	targetLanguage: string;
}

/** The card after an answer. */
export function reviewCard(
	card: ReviewCard,
	{ correct, timeMs, targetLanguage }: Answer,
	now: number,
	randomInt: RandomInt = randomIntInclusive
): ReviewCard {
	// Both branches work on the card as it was before this answer, and neither changes it.
	const changes = correct ? afterRight(card, timeMs) : afterWrong(card, randomInt);
	return {
		...card,
		...changes,
		targetLanguage,
		totalSeen: card.totalSeen + 1,
		lastReviewedAt: iso(now),
		dueAt: iso(now + changes.intervalMinutes * 60_000)
	};
}

/**
 * The four named fields are required because both kinds of answer must decide them; `reviewCard`
 * needs the interval for the due time.
 */
type Changes = Pick<ReviewCard, 'stage' | 'easeFactor' | 'intervalMinutes' | 'streak'> & Partial<ReviewCard>;

function afterRight(card: ReviewCard, timeMs: number): Changes {
	const streak = card.streak + 1;
	// Speed stands for quality. Under 3 seconds the ease grows by 0.1, under 6 it stays (0.1 - 1 ×
	// 0.10), and from 6 on it falls by 0.14 (0.1 - 2 × 0.12).
	const missingQuality = timeMs < 3000 ? 0 : timeMs < 6000 ? 1 : 2;
	const easeFactor = Math.max(
		LEAST_EASE,
		card.easeFactor + 0.1 - missingQuality * (0.08 + missingQuality * 0.02)
	);
	return {
		totalCorrect: card.totalCorrect + 1,
		streak,
		easeFactor,
		...nextInterval(card, streak, easeFactor)
	};
}

/**
 * Five quick right answers from the start give 1 minute, 1440, 4032 (× 2.8), 11,693 (× 2.9) and
 * 35,079 (× 3.0). The fourth is already longer than a week, but only the fifth has the streak for
 * mastery.
 */
function nextInterval(
	{ stage, intervalMinutes }: ReviewCard,
	streak: number,
	easeFactor: number
): Pick<ReviewCard, 'stage' | 'intervalMinutes'> {
	if (stage === 'new') return { stage: 'learning', intervalMinutes: FIRST_INTERVAL };
	if (stage === 'learning') {
		// A streak of 1 is found here after a lapse: the card then has to pass the ten minutes
		// before it gets a whole day again.
		return streak < 2
			? { stage: 'learning', intervalMinutes: SECOND_INTERVAL }
			: { stage: 'review', intervalMinutes: DAY };
	}
	const longer = Math.round(intervalMinutes * easeFactor);
	// A mastered card stays so until a wrong answer. The upper limit holds for this stage only.
	if (stage === 'mastered') return { stage, intervalMinutes: Math.min(longer, MASTERY.longestInterval) };
	const isMastered = longer >= MASTERY.interval && streak >= MASTERY.streak;
	return { stage: isMastered ? 'mastered' : 'review', intervalMinutes: longer };
}

/**
 * The interval starts over within minutes, while the ease loses just 0.2, so a card that was hard
 * grows more slowly the next time. A new card stays new, and its first right answer still leads to
 * the one-minute step.
 */
function afterWrong(card: ReviewCard, randomInt: RandomInt): Changes {
	return {
		stage: card.stage === 'new' ? 'new' : 'learning',
		streak: 0,
		lapses: card.lapses + 1,
		easeFactor: Math.max(LEAST_EASE, card.easeFactor - 0.2),
		intervalMinutes: randomInt(LAPSE_MIN_MINUTES, LAPSE_MAX_MINUTES)
	};
}

/** The card that has gone longest without an answer. */
export function stalestCard(cards: Iterable<ReviewCard>): ReviewCard | undefined {
	let stalest: ReviewCard | undefined;
	for (const card of cards) {
		// Of cards with equal times the first one stays. Without cards the result is undefined.
		if (!stalest || card.lastReviewedAt < stalest.lastReviewedAt) stalest = card;
	}
	return stalest;
}

/**
 * Compares by character codes, not by the rules of a language, which suits ISO times.
 */
export const compare = (a: string, b: string) => (a < b ? -1 : a > b ? 1 : 0);

/** All records by their id. Of two with the same one the newer stays. */
export function joinRecords<Id extends string, Time extends string, T extends Record<Id | Time, string>>(
	stored: readonly T[],
	own: Iterable<T>,
	id: Id,
	time: Time
): Map<string, T> {
	const joined = new Map(stored.map((record) => [record[id] as string, record]));
	for (const record of own) {
		const other = joined.get(record[id]);
		// At equal times the own record wins over the stored one.
		if (!other || other[time] <= record[time]) joined.set(record[id], record);
	}
	return joined;
}

/** The topic's record after an answer. `cards` already know the answer. */
export function updateTopicDifficulty(
	known: TopicDifficulty | undefined,
	question: PractisedQuestion,
	{ correct, timeMs }: Pick<Answer, 'correct' | 'timeMs'>,
	cards: Iterable<ReviewCard>,
	now: number
): TopicDifficulty {
	const topic = topicOf(question);
	// The 100 percent of an unknown topic has no weight, as it is multiplied by 0 attempts below.
	const before = known ?? {
		topic,
		accuracy: 100,
		totalAttempts: 0,
		averageTimeMs: 0,
		suggestedLevel: question.level ?? 'A1'
	};
	const totalAttempts = before.totalAttempts + 1;
	const answerTime = Math.min(timeMs, LONGEST_ANSWER_MS);
	// Only the rounded percentage is kept, so the count is recovered from it: 67 percent of 3 is
	// 2.01, hence 2, and one more right answer makes 3 of 4, or 75. Up to 100 earlier attempts the
	// rounding is off by half an answer at most; beyond that the cards are counted instead.
	const rightAnswers = Math.round((before.accuracy / 100) * before.totalAttempts) + (correct ? 1 : 0);
	const updated = {
		topic,
		accuracy:
			totalAttempts <= EXACT_ATTEMPTS ? percent(rightAnswers, totalAttempts) : accuracyOnCards(cards, topic),
		totalAttempts,
		averageTimeMs: Math.round((before.averageTimeMs * before.totalAttempts + answerTime) / totalAttempts),
		suggestedLevel: before.suggestedLevel,
		lastAttemptAt: iso(now)
	};
	// The step starts from the level suggested so far, so one answer moves it by one level at
	// most.
	return { ...updated, suggestedLevel: suggestTopicLevel(updated) };
}

/**
 * At least one card of the topic must have been answered, otherwise this is NaN.
 */
function accuracyOnCards(cards: Iterable<ReviewCard>, topic: string): number {
	let right = 0;
	let seen = 0;
	for (const card of cards) {
		if (card.topic !== topic) continue;
		right += card.totalCorrect;
		seen += card.totalSeen;
	}
	return percent(right, seen);
}

export function suggestTopicLevel({
	accuracy,
	averageTimeMs,
	totalAttempts,
	suggestedLevel
}: Omit<TopicDifficulty, 'lastAttemptAt'>): CefrLevel {
	if (totalAttempts < 5) return suggestedLevel;
	const place = CEFR_LEVELS.indexOf(suggestedLevel);
	// Going up takes both 90 percent and a mean below 4 seconds; going down depends on accuracy
	// alone. From 50 to 89 percent the level stays.
	const step = accuracy >= 90 && averageTimeMs < 4000 ? 1 : accuracy < 50 ? -1 : 0;
	// A step beyond either end of the list finds nothing, and the level stays.
	return CEFR_LEVELS[place + step] ?? suggestedLevel;
}

/** The level that most topics suggest; of two the higher one. */
export function suggestLevel(topics: readonly TopicDifficulty[]): CefrLevel {
	// One or two answers say too little for a vote.
	const votes = topics.filter(({ totalAttempts }) => totalAttempts >= 3);
	let winner: CefrLevel = 'A1';
	let most = 0;
	for (const level of CEFR_LEVELS) {
		const count = votes.filter(({ suggestedLevel }) => suggestedLevel === level).length;
		// The levels rise, so `>=` lets the higher one win a tie. Without `count > 0` a learner
		// with no votes would get the last level instead of A1.
		if (count > 0 && count >= most) {
			winner = level;
			most = count;
		}
	}
	return winner;
}

/** Most urgent first. */
export function dueCards(cards: Iterable<ReviewCard>, targetLanguage: string, now: number): ReviewCard[] {
	const time = iso(now);
	// The copy keeps the caller's cards in their order, since `sort` works in place.
	return [...cards]
		.filter((card) => card.targetLanguage === targetLanguage && card.dueAt <= time)
		.sort((a, b) => STAGES.indexOf(a.stage) - STAGES.indexOf(b.stage) || compare(a.dueAt, b.dueAt));
}

/** Puts a question of a due topic and type after every two or three others. */
export function mixDueQuestions<Q extends PractisedQuestion>(
	questions: readonly Q[],
	due: readonly ReviewCard[],
	randomInt: RandomInt = randomIntInclusive
): readonly Q[] {
	if (due.length === 0) return questions;
	// A due card stands for its topic and type: other questions of the same kind are moved forward
	// too, not just the one on the card.
	const dueKinds = new Set(due.map(({ topic, questionType }) => `${topic}::${questionType}`));
	const isDue = (question: Q) => dueKinds.has(`${topicOf(question)}::${question.type}`);
	const urgent = questions.filter(isDue);
	const others = questions.filter((question) => !isDue(question));
	const mixed: Q[] = [];
	while (urgent.length || others.length) {
		// With five others, two urgent ones and a draw of 2 the order is o o u o o u o. Once one
		// list is empty the rest of the other follows, so no question is lost or doubled.
		mixed.push(...others.splice(0, randomInt(2, 3)), ...urgent.splice(0, 1));
	}
	return mixed;
}

export function statsOf(cards: readonly ReviewCard[], now: number): SrsStats {
	const time = iso(now);
	const inStage = (stage: ReviewCard['stage']) => cards.filter((card) => card.stage === stage).length;
	// NaN without cards; `averageEase` then falls back to the starting ease.
	const ease = cards.reduce((sum, card) => sum + card.easeFactor, 0) / cards.length;
	const topics = new Map<string, { right: number; count: number }>();
	for (const { topic, totalCorrect, totalSeen } of cards) {
		const { right, count } = topics.get(topic) ?? { right: 0, count: 0 };
		topics.set(topic, { right: right + totalCorrect, count: count + totalSeen });
	}
	// A topic with a single answer would be at 0 or 100 percent and crowd the ends of both lists.
	const shares = [...topics]
		.filter(([, { count }]) => count >= 2)
		.map(([topic, { right, count }]): TopicShare => ({ topic, accuracy: percent(right, count), count }));
	// `dueNow` counts cards of all languages, unlike `dueCards`. With few topics the same one can
	// be among the weakest and the strongest.
	return {
		totalCards: cards.length,
		newCards: inStage('new'),
		learningCards: inStage('learning'),
		reviewCards: inStage('review'),
		masteredCards: inStage('mastered'),
		dueNow: cards.filter(({ dueAt }) => dueAt <= time).length,
		averageEase: cards.length ? Math.round(ease * 100) / 100 : START_EASE,
		weakestTopics: [...shares].sort((a, b) => a.accuracy - b.accuracy).slice(0, 5),
		strongestTopics: [...shares].sort((a, b) => b.accuracy - a.accuracy).slice(0, 5)
	};
}
