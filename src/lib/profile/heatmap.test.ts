/*
 * Checks the calendar cells and the sums at fixed moments. The tests of the grid set the time zone
 * to Berlin, because the number of cells comes from the local weekday while the dates are UTC
 * days. The tests of colours look only at the levels that the XP of a day gets in relation to the
 * best day.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import { buildHeatmapCells, summarizeDays } from './heatmap';

afterEach(() => vi.unstubAllEnvs());

it.each([
	['Monday', '2026-03-02', 86, '2025-12-08'],
	['Wednesday', '2026-03-04', 88, '2025-12-08'],
	['Saturday', '2026-03-07', 91, '2025-12-08'],
	['Sunday', '2026-03-08', 85, '2025-12-15']
])('on a %s the grid begins on a Monday and ends with tomorrow', (_, today, count, first) => {
	vi.stubEnv('TZ', 'Europe/Berlin');
	// Noon in UTC is the same day in Berlin. A Monday gives 83 + 1 + 2 = 86 cells, a Sunday 83 + 0
	// + 2 = 85.
	const cells = buildHeatmapCells([], new Date(`${today}T12:00:00Z`));
	expect(cells).toHaveLength(count);
	expect(cells[0].date).toBe(first);
	expect(cells.at(-2)).toMatchObject({ date: today, level: 0 });
	expect(cells.filter(({ level }) => level === -1)).toEqual([cells.at(-1)]);
});

it('shows every day once, also after a change of the clocks and around midnight', () => {
	vi.stubEnv('TZ', 'Europe/Berlin');
	// 01:30 on Saturday in Berlin, while the server still counts Friday.
	const cells = buildHeatmapCells([], new Date('2026-04-10T23:30:00Z'));
	expect(new Set(cells.map(({ date }) => date)).size).toBe(91);
	expect(cells.at(-2)?.date).toBe('2026-04-10');
});

describe('the colour of a day', () => {
	const now = new Date('2026-03-07T12:00:00Z');
	const levelsOf = (xps: number[], older = 0) => {
		// The values become the days from 1 March on. Since `now` is 7 March, at most seven of
		// them get a colour.
		const days = xps.map((xp, i) => ({ date: `2026-03-0${i + 1}`, xp }));
		const cells = buildHeatmapCells([...days, { date: '2025-01-01', xp: older }], now);
		return days.map(({ date }) => cells.find((cell) => cell.date === date)?.level);
	};
	it.each([
		[[100, 75, 74, 50, 25, 24], 0, [4, 4, 3, 3, 2, 1]],
		[[3, 0, -5], 0, [4, 0, 0]],
		[[10, 24], 1000, [1, 1]]
	])('%j with %i XP on an older day', (xps, older, levels) => expect(levelsOf(xps, older)).toEqual(levels));

	it('follows the later of two entries, while the sum counts both', () => {
		const days = [
			{ date: '2026-03-05', xp: 40 },
			{ date: '2026-03-05', xp: 10 }
		];
		const cell = buildHeatmapCells(days, now).find(({ date }) => date === '2026-03-05');
		// The best day is still 40, and 10 is just a quarter of it, hence level 2.
		expect(cell).toEqual({ date: '2026-03-05', xp: 10, level: 2, label: '5. März: 10 XP' });
		expect(summarizeDays(days)).toEqual({ activeDays: 2, totalXP: 50 });
	});
});
