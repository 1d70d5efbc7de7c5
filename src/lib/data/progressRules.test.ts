/*
 * Pins down three steps of progress: what one run is worth, how runs build up a chapter record,
 * and how two records of a chapter are joined. The builders give complete default records, so a
 * case names just the fields it is about. Runs are folded through `withLesson`, each on the record
 * that the run before returned, while the join is checked in both directions.
 */
import { describe, expect, test } from 'vitest';
import { lessonXp, mergeChapter, starsFor, withLesson } from './progressRules';
import type { ChapterProgress, LessonProgress } from './types';

/**
 * `fields` is spread last, so it overrides the defaults.
 */
const chapter = (fields: Partial<ChapterProgress> = {}): ChapterProgress => ({
	chapterId: 1,
	targetLanguage: 'de',
	lessonProgress: [],
	completed: false,
	stars: 0,
	bestAccuracy: 0,
	totalXpEarned: 0,
	startedAt: '2026-01-01T08:00:00.000Z',
	...fields
});
/**
 * The defaults agree with each other: 50 % earns 20 + 5 = 25 XP. There is no `completedAt`, so a
 * joined lesson has one just where a case gives it.
 */
const lesson = (fields: Partial<LessonProgress> = {}): LessonProgress => ({
	lessonId: 1,
	completed: true,
	accuracy: 50,
	xpEarned: 25,
	attempts: 1,
	...fields
});

// The pairs 49/50, 69/70 and 89/90 sit on both sides of each star limit. XP grow by one per full
// ten percent: 99 gives 20 + 9 = 29, and 100 gives 20 + 10 + 15 = 45.
test.each([
	[0, 20, 0],
	[9, 20, 0],
	[49, 24, 0],
	[50, 25, 1],
	[69, 26, 1],
	[70, 27, 2],
	[89, 28, 2],
	[90, 29, 3],
	[99, 29, 3],
	[100, 45, 3]
])('%i %% give %i XP and %i stars', (accuracy, xp, stars) => {
	expect(lessonXp(accuracy)).toBe(xp);
	expect(starsFor(accuracy)).toBe(stars);
});

describe('runs through lessons', () => {
	// The run's place in the list stands in for the clock: the third run is stored as "time 3".
	const play = (...runs: [lessonId: number, accuracy: number][]) =>
		runs.reduce(
			(record, [lessonId, accuracy], i) => withLesson(record, { lessonId, accuracy }, `time ${i + 1}`),
			chapter()
		);

	// The means show the rounding: (39 + 100) / 2 = 69.5 becomes 70 and two stars, (38 + 100) / 2
	// = 69 stays at one. In reverse order the mean is 69 too, but the 100 of the first run is
	// kept.
	test.each<[string, [number, number][], Partial<ChapterProgress>]>([
		['a perfect start', [[1, 100]], { bestAccuracy: 100, stars: 3, totalXpEarned: 45 }],
		[
			'39 then 100: the mean 69.5 is rounded up',
			[
				[1, 39],
				[2, 100]
			],
			{ bestAccuracy: 70, stars: 2 }
		],
		[
			'38 then 100',
			[
				[1, 38],
				[2, 100]
			],
			{ bestAccuracy: 69, stars: 1 }
		],
		[
			'100 then 38: what was reached stays',
			[
				[1, 100],
				[2, 38]
			],
			{ bestAccuracy: 100, stars: 3 }
		],
		[
			'a replay adds nothing twice',
			[
				[1, 80],
				[1, 80]
			],
			{ bestAccuracy: 80, totalXpEarned: 28 }
		]
	])('%s', (_, runs, figures) => {
		// Just the figures that a case names are compared.
		expect(play(...runs)).toMatchObject(figures);
	});

	test('a worse replay keeps the best figures and counts', () => {
		// The third run replaces the entry of lesson 1 in its place. Its 60 % and 26 XP lose to 80
		// and 28, yet `attempts` and `completedAt` still move on.
		expect(play([1, 80], [2, 50], [1, 60]).lessonProgress).toEqual([
			{ lessonId: 1, completed: true, accuracy: 80, xpEarned: 28, attempts: 2, completedAt: 'time 3' },
			{ lessonId: 2, completed: true, accuracy: 50, xpEarned: 25, attempts: 1, completedAt: 'time 2' }
		]);
	});
});

test('two records of a chapter join upwards, whichever comes first', () => {
	// Lesson 2 comes first here, so the expected ascending order has to come from the join.
	const phone = chapter({
		lessonProgress: [lesson({ lessonId: 2, accuracy: 90 }), lesson({ accuracy: 80, attempts: 3 })],
		completed: true,
		completedAt: '2026-01-03T08:00:00.000Z',
		stars: 2,
		bestAccuracy: 85,
		totalXpEarned: 100
	});
	const tablet = chapter({
		lessonProgress: [lesson({ accuracy: 60, xpEarned: 45, completedAt: '2026-01-02T08:00:00.000Z' })],
		stars: 3,
		bestAccuracy: 60,
		totalXpEarned: 45,
		startedAt: '2025-12-31T08:00:00.000Z'
	});
	// Each field is joined by itself: three stars come from the tablet and 85 % from the phone,
	// though 85 % alone would give two. Attempts are the larger number, 3, and not the sum, so
	// joining the same record again does not inflate them.
	const joined = chapter({
		lessonProgress: [
			lesson({ accuracy: 80, xpEarned: 45, attempts: 3, completedAt: '2026-01-02T08:00:00.000Z' }),
			lesson({ lessonId: 2, accuracy: 90 })
		],
		completed: true,
		completedAt: '2026-01-03T08:00:00.000Z',
		stars: 3,
		bestAccuracy: 85,
		totalXpEarned: 100,
		startedAt: '2025-12-31T08:00:00.000Z'
	});
	expect(mergeChapter(phone, tablet)).toEqual(joined);
	expect(mergeChapter(tablet, phone)).toEqual(joined);
});
