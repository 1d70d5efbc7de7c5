// Days are UTC days everywhere, written "2026-03-05". So their order as texts is their order in time.
import type { Day } from './apiRecords';

export function utcDay(time: Date | number = Date.now()): Day {
	return new Date(time).toISOString().slice(0, 10);
}

export function addDays(day: Day, count: number): Day {
	return utcDay(Date.parse(day) + count * 86_400_000);
}

/** The Monday on or before the day. */
export function mondayOf(day: Day): Day {
	return addDays(day, -((new Date(day).getUTCDay() + 6) % 7));
}
