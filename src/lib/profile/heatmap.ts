// The learning calendar: a cell for each day of the last three months or so, week by week from Monday on.
import type { Day, HeatmapDay } from '$lib/data/apiRecords';
import { addDays, utcDay } from '$lib/data/days';

export interface HeatmapCell {
	date: Day;
	xp: number;
	/** 0 to 4; -1 for tomorrow, which is drawn empty. */
	level: number;
	label: string;
}

const DAYS_SHOWN = 83;

/** The server counts in UTC days, while the weeks are the learner's own. */
export function buildHeatmapCells(days: readonly HeatmapDay[], now = new Date()): HeatmapCell[] {
	const xpByDate = new Map(days.map(({ date, xp }) => [date, xp]));
	const bestDay = days.reduce((best, { xp }) => Math.max(best, xp), 1);
	const today = utcDay(now);
	// The first cell of a Sunday is a Monday already, and each later weekday needs one cell more. Then today and tomorrow.
	const length = DAYS_SHOWN + now.getDay() + 2;
	return Array.from({ length }, (_, i) => {
		const isFuture = i === length - 1;
		const date = addDays(today, i - length + 2);
		const xp = xpByDate.get(date) ?? 0;
		return { date, xp, level: isFuture ? -1 : intensity(xp, bestDay), label: `${dayLabel(date)}: ${xp} XP` };
	});
}

function intensity(xp: number, bestDay: number): number {
	if (xp <= 0) return 0;
	return 1 + [0.25, 0.5, 0.75].filter((share) => xp >= share * bestDay).length;
}

const MONTHS = 'Jan. Feb. März Apr. Mai Juni Juli Aug. Sept. Okt. Nov. Dez.'.split(' ');

/** By hand, since a phone takes long for the dates of a whole calendar. */
function dayLabel(date: Day): string {
	const day = new Date(date);
	return `${day.getUTCDate()}. ${MONTHS[day.getUTCMonth()]}`;
}

/** Over all days of the answer, also those that have no cell. */
export function summarizeDays(days: readonly HeatmapDay[]): { activeDays: number; totalXP: number } {
	return {
		activeDays: days.filter(({ xp }) => xp > 0).length,
		totalXP: days.reduce((total, { xp }) => total + xp, 0)
	};
}
