/*
 * Checks how the server's record, the activity, the chapters and the card memory become one set of
 * profile figures, and which achievements those figures unlock. The table varies the server record
 * and the chapters while activity and memory stay at zero, so an expected value can come from just
 * those two. Two further tests cover activity and memory, and then pass merged figures on to the
 * achievement rows.
 */
import { expect, it } from 'vitest';
import type { ServerProfileStats } from '$lib/data/apiRecords';
import type { ChapterProgress } from '$lib/data/types';
import type { SrsStats } from '$lib/stores/srsRules';
import { achievementRows, mergeProfileStats, type ProfileStats } from './stats';

/**
 * All zero, so that it never wins where the largest figure is taken.
 */
const noActivity = { streak: 0, todayXP: 0, totalXP: 0, longestStreak: 0 };
const noMemory: SrsStats = {
	totalCards: 0,
	newCards: 0,
	learningCards: 0,
	reviewCards: 0,
	masteredCards: 0,
	dueNow: 0,
	averageEase: 0,
	weakestTopics: [],
	strongestTopics: []
};
/** A chapter with completed lessons of these accuracies, and one that was only begun. */
const chapter = (
	chapterId: number,
	accuracies: number[] = [],
	totalXpEarned = 0,
	stars = 0
): ChapterProgress => ({
	chapterId,
	targetLanguage: 'de',
	lessonProgress: [...accuracies, null].map((accuracy, i) => ({
		lessonId: i + 1,
		completed: accuracy !== null,
		accuracy: accuracy ?? 5,
		xpEarned: 0,
		attempts: 1
	})),
	completed: true,
	stars,
	bestAccuracy: 0,
	totalXpEarned,
	startedAt: ''
});
/**
 * Leaves out `totalStars` and `avgAccuracy`, so that the rows can tell a missing figure from a
 * zero.
 */
const server: ServerProfileStats = { totalXP: 0, completedLessons: 0, completedChapters: 0, level: 'A1' };

// Columns: name, server record, chapters, expected part of the result. Accuracies 60 and 81
// average 70.5, which rounds to 71, and the server's 90 doesn't count. If the begun lesson with
// its 5 were included, the result would be 49. Three lessons on the server give 3 × 6 = 18 words.
it.each<[string, Partial<ServerProfileStats> | null, ChapterProgress[], Partial<ProfileStats>]>([
	['nothing at all', null, [], { totalXP: 0, level: 'A1', accuracy: 0, totalStars: 0, wordsLearned: 0 }],
	['the level guessed from chapter 10', null, [chapter(10)], { level: 'A1' }],
	['the level guessed from chapter 11', null, [chapter(11), chapter(2)], { level: 'A2' }],
	['the level guessed from chapter 45', null, [chapter(45)], { level: 'B1' }],
	[
		'a begun chapter, which is no sign of a level',
		null,
		[{ ...chapter(30), completed: false }],
		{ level: 'A1' }
	],
	['an empty level of the server', { ...server, level: '' as 'A1' }, [chapter(25)], { level: 'A1' }],
	['no stars on the server', { ...server, totalStars: 0 }, [chapter(1, [], 0, 5)], { totalStars: 0 }],
	[
		'stars that the server leaves out',
		server,
		[chapter(1, [], 0, 3), chapter(2, [], 0, 2)],
		{ totalStars: 5 }
	],
	['accuracy from both sides', { ...server, avgAccuracy: 90 }, [chapter(1, [60, 81])], { accuracy: 71 }],
	['accuracy from the server alone', { ...server, avgAccuracy: 90 }, [chapter(1)], { accuracy: 90 }],
	[
		'more lessons on the server',
		{ ...server, completedLessons: 3 },
		[chapter(1, [60])],
		{ completedLessons: 3, wordsLearned: 18 }
	],
	['the most XP', { ...server, totalXP: 500 }, [chapter(1, [], 400), chapter(2, [], 300)], { totalXP: 700 }]
])('merges %s', (_, serverStats, chapters, expected) => {
	// Compares just the fields that a row names.
	expect(mergeProfileStats(serverStats, noActivity, chapters, noMemory)).toMatchObject(expected);
});

it('takes over activity and memory', () => {
	const activity = { streak: 2, todayXP: 30, totalXP: 700, longestStreak: 9 };
	const topic = (name: string) => [{ topic: name, accuracy: 50, count: 3 }];
	const memory = {
		...noMemory,
		totalCards: 20,
		dueNow: 4,
		strongestTopics: topic('Tiere'),
		weakestTopics: topic('Artikel')
	};
	// The 20 cards outdo the two completed lessons, which would give 12 words, and the activity's
	// 700 XP outdo the server's 500.
	expect(
		mergeProfileStats({ ...server, totalXP: 500 }, activity, [chapter(1, [80, 80])], memory)
	).toMatchObject({
		...activity,
		wordsLearned: 20,
		vocabDue: 4,
		strongestTopic: 'Tiere',
		weakestTopic: 'Artikel'
	});
});

it('unlocks achievements by the figures, and those that were announced before', () => {
	// Ten lessons also give 60 words, which is why `wordsLearned-50` unlocks without a single
	// card.
	const stats = mergeProfileStats({ ...server, completedLessons: 10 }, noActivity, [], noMemory);
	const rows = achievementRows(stats, new Set(['feedAnswered-100']));
	const unlocked = rows.filter((row) => row.unlocked).map(({ id }) => id);
	// `feedAnswered-100` can come from the announced set alone, since the rows are worked out with
	// zero answers in the feed.
	expect(unlocked).toEqual([
		'completedLessons-1',
		'completedLessons-10',
		'feedAnswered-100',
		'wordsLearned-50'
	]);
});
