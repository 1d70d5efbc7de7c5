// What an answer earns, and the figures of a session.
import type { ExerciseAnswer } from '$lib/data/types';
import type { FeedQuestion } from './questions';

export interface FeedAnswer {
	correct: boolean;
	userAnswer: ExerciseAnswer;
	/**
	 * Its form depends on the question type: an index, a text or a list.
	 */
	correctAnswer: unknown;
	question: FeedQuestion;
	timeMs: number;
}

/** Of the whole session so far. */
export interface FeedSessionSummary {
	totalQuestions: number;
	correctCount: number;
	accuracy: number;
	xpEarned: number;
	maxCombo: number;
	weakTopics: string[];
	timeSpentMs: number;
}

export const SUMMARY_EVERY = 10;
const XP_BASE = 10;
const XP_PER_COMBO = 2;
const XP_COMBO_CAP = 5;

/** `combo` counts this answer. */
export function calcAnswerXp(correct: boolean, combo: number, timeMs: number): number {
	if (!correct) return 0;
	// The bonuses add up: under 3 seconds earns 5, under 2 seconds 5 + 3 = 8.
	const speedBonus = (timeMs < 3000 ? 5 : 0) + (timeMs < 2000 ? 3 : 0);
	// The combo stops paying at 5, so combo 9 in 1999 ms earns 10 + 2 * 5 + 8 = 28.
	return XP_BASE + XP_PER_COMBO * Math.min(combo, XP_COMBO_CAP) + speedBonus;
}

export function accuracyOf(answers: readonly FeedAnswer[]): number {
	const right = answers.filter(({ correct }) => correct).length;
	// A whole percentage: 2 of 3 gives 67. Without answers it is 0, not NaN.
	return answers.length ? Math.round((right / answers.length) * 100) : 0;
}

/** The three topics with the most wrong answers. */
export function getWeakTopics(answers: readonly FeedAnswer[]): string[] {
	const misses = new Map<string, number>();
	for (const { correct, question } of answers) {
		if (!correct && question.topic) misses.set(question.topic, (misses.get(question.topic) ?? 0) + 1);
	}
	// The map keeps the order of first misses and the sort is stable, so among equal counts the
	// topic missed first wins.
	return [...misses]
		.sort(([, a], [, b]) => b - a)
		.slice(0, 3)
		.map(([topic]) => topic);
}

/**
 * Must stay in descending order, because the first entry that fits is taken: 70 finds the second
 * one.
 */
const GRADES = [
	{ from: 90, emoji: '🏆', title: 'feed.summaryOutstanding' },
	{ from: 70, emoji: '🌟', title: 'feed.summaryGreat' },
	{ from: 50, emoji: '💪', title: 'feed.summaryGood' },
	{ from: 0, emoji: '📚', title: 'feed.summaryKeepPracticing' }
];

/** What the summary says to an accuracy. */
export const gradeFor = (accuracy: number) => GRADES.find(({ from }) => accuracy >= from) ?? GRADES[3];

export const ringColorFor = (accuracy: number): string =>
	`var(--color-${accuracy >= 80 ? 'success' : accuracy >= 50 ? 'xp' : 'error'})`;
