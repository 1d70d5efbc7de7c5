/*
 * Plays short histories of days through the streak rules and checks the figures that come out.
 * Each row is a string of day signs, which `play` turns into a streak by calling the rules in
 * calendar order. `streakInfo` then reads that streak as of the last day that was asked for, and
 * the row's other columns are compared with the result.
 */
import { expect, test } from 'vitest';
import { addDays } from '$lib/data/days';
import { buyFreeze, closeDays, learn, newStreak, streakInfo, type Streak } from './streakRules';

const FRIDAY = '2026-03-06';

/**
 * Plays days from a Friday on, one sign each: L learned, . not asked, ? asked only, $ freeze bought, then learned.
 * The account starts with `freezes`.
 */
function play(days: string, freezes: number): Streak {
	let streak: Streak = { ...newStreak(FRIDAY), freezes };
	[...days].forEach((sign, index) => {
		// The day passes without a look, so the next other sign closes it too.
		if (sign === '.') return;
		// Has to come first: buying and learning apply to the day that the streak stands on.
		streak = closeDays(streak, addDays(FRIDAY, index));
		if (sign === '$') streak = buyFreeze(streak);
		if (sign !== '?') streak = learn(streak);
	});
	return streak;
}

// In `L.?` with one freeze, Sunday's look closes Saturday: the freeze is used, 0 are left and the
// status is frozen.
test.each([
	// days, freezes at the start, status, current, longest, freezes left, frozen yesterday
	['nothing learned yet', '?', 1, 'active', 0, 0, 1, false],
	['learned today, twice', 'LL', 1, 'active', 2, 2, 1, false],
	['learned yesterday', 'L?', 0, 'at_risk', 1, 1, 0, false],
	['a missed day is frozen', 'L.?', 1, 'frozen', 1, 1, 0, true],
	['and learning goes on after it', 'L.L', 1, 'active', 2, 2, 0, true],
	['without a freeze it can be saved', 'L.?', 0, 'recoverable', 1, 1, 0, false],
	['by learning on the next day', 'LL.L', 0, 'active', 3, 3, 1, false],
	['two missed days break the streak', 'LL..?', 0, 'broken', 0, 2, 1, false],
	['also when asked on each of them', 'LL???', 0, 'broken', 0, 2, 1, false],
	['a new streak begins', 'LL..?L', 0, 'active', 1, 2, 1, false],
	['the break is reported on one day only', 'LL..??', 0, 'active', 0, 2, 1, false],
	['Monday brings a freeze, too late for the Sunday', 'LL.?', 0, 'recoverable', 2, 2, 1, false],
	['the Monday freeze protects that Monday', 'LLLL.?', 0, 'frozen', 4, 4, 0, true],
	['no more than three', `L${'.'.repeat(27)}?`, 3, 'broken', 0, 1, 3, false],
	['a bought freeze protects as well', 'L$.?', 0, 'frozen', 2, 2, 1, true]
] as const)('%s', (_, days, freezes, status, current, longest, left, frozen) => {
	// The 0 XP affect only `canBuy` and `totalXP`, which no row checks.
	const info = streakInfo(play(days, freezes), 0);
	expect(info.streak).toMatchObject({ status, current, longest, autoFreezeApplied: frozen });
	expect(info.freeze.available).toBe(left);
});
