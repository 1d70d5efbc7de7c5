/*
 * Checks levels at their limits, and that negative or invalid totals fall back to the first level.
 */
import { expect, test } from 'vitest';
import { getLevelForXP, getLevelProgress } from './xpLevels';

// 100 XP is 50 of the 100 between level 2 and level 3, hence 0.5. Level 15 is the last, with no
// next level.
test.each([
	// XP, level, next level, share of the way, XP missing
	[0, 1, 2, 0, 50],
	[49, 1, 2, 0.98, 1],
	[50, 2, 3, 0, 100],
	[100, 2, 3, 0.5, 50],
	[9999, 14, 15, 0.9995, 1],
	[10_000, 15, undefined, 1, 0],
	[1_000_000, 15, undefined, 1, 0]
])('%i XP', (xp, level, next, progress, xpToNext) => {
	const way = getLevelProgress(xp);
	expect([way.current.level, way.next?.level, way.progress, way.xpToNext]).toEqual([
		level,
		next,
		progress,
		xpToNext
	]);
});

test('a total that makes no sense is the first level', () => {
	expect([-5, NaN].map((xp) => getLevelForXP(xp).name.en)).toEqual(['Newbie', 'Newbie']);
});
