// @vitest-environment jsdom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { AchievementStats } from '$lib/data/achievements';
import { getDailyGoal, isDailyGoalReachedToday, markDailyGoalReached, setDailyGoal } from './dailyGoal';
import { getAchievementResults, getNewAchievements, markAchievementsSeen } from './gamification';

/**
 * A base of zeros at the lowest level, so each case names only the figures it is about.
 */
const nothing: AchievementStats = {
	completedLessons: 0,
	completedChapters: 0,
	totalXP: 0,
	todayXP: 0,
	streak: 0,
	longestStreak: 0,
	wordsLearned: 0,
	accuracy: 0,
	totalStars: 0,
	level: 'A1',
	perfectLessons: 0,
	feedAnswered: 0,
	tutorMessages: 0
};
const newIds = (stats: Partial<AchievementStats>) =>
	getNewAchievements({ ...nothing, ...stats }).map(({ id }) => id);

beforeEach(() => localStorage.clear());
afterEach(() => void vi.useRealTimers());

test.each([
	[{}, []],
	[{ completedLessons: 9, longestStreak: 2, wordsLearned: 49 }, ['completedLessons-1']],
	[
		{ completedLessons: 10, completedChapters: 1, longestStreak: 7, totalXP: 999 },
		['completedLessons-1', 'completedLessons-10', 'completedChapters-1', 'longestStreak-3', 'longestStreak-7']
	],
	[{ level: 'B1', totalXP: 10_000 }, ['level-A2', 'totalXP-1000', 'totalXP-5000', 'totalXP-10000']],
	// These can fall again, or nobody counts them.
	[{ streak: 99, todayXP: 9999, accuracy: 100, perfectLessons: 99, tutorMessages: 99 }, []]
] satisfies [Partial<AchievementStats>, string[]][])('%o unlocks %o', (stats, ids) => {
	// The order counts too: it is that of the achievement list, not of the figures passed in. The
	// cases sit on the edges: 9 lessons reach the step at 1 but not 10, and 999 XP miss the step
	// at 1000.
	expect(newIds(stats)).toEqual(ids);
});

test('an achievement is new until it is marked, also when what was marked can no longer be read', () => {
	const stats = { longestStreak: 3, completedLessons: 1 };
	markAchievementsSeen(['longestStreak-3', 'longestStreak-3']);
	expect(newIds(stats)).toEqual(['completedLessons-1']);
	markAchievementsSeen(['completedLessons-1', 'longestStreak-3']);
	expect(newIds(stats)).toEqual([]);
	// The repeated id is stored once, and marking adds to what was there instead of replacing it.
	expect(localStorage.getItem('skolvana-achievements-seen')).toBe('["longestStreak-3","completedLessons-1"]');
	// Announced achievements are still listed as unlocked; only their flag changes.
	expect(getAchievementResults({ ...nothing, ...stats }).map(({ isNew }) => isNew)).toEqual([false, false]);
	localStorage.setItem('skolvana-achievements-seen', '{"a":');
	// An unreadable list counts as empty, so both are announced again rather than the page
	// failing.
	expect(newIds(stats)).toHaveLength(2);
});

test('a goal that is no positive number counts as 50', () => {
	expect(getDailyGoal()).toBe(50);
	setDailyGoal(150);
	expect(getDailyGoal()).toBe(150);
	// The empty text and the word parse to NaN, which is not greater than 0, so they fail the same
	// check as 0 and -30.
	for (const goal of ['', '0', '-30', 'many']) {
		localStorage.setItem('skolvana-daily-xp-goal', goal);
		expect(getDailyGoal()).toBe(50);
	}
});

test('the goal is celebrated once in a UTC day', () => {
	// One minute before midnight UTC. The mark stores the day, so the step of one minute below is
	// enough to make it out of date.
	vi.useFakeTimers({ now: new Date('2026-03-05T23:59:00Z') });
	expect(isDailyGoalReachedToday()).toBe(false);
	markDailyGoalReached();
	expect(isDailyGoalReachedToday()).toBe(true);
	vi.setSystemTime(new Date('2026-03-06T00:00:00Z'));
	expect(isDailyGoalReachedToday()).toBe(false);
});
