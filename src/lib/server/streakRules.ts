// The day streak and its freezes, as plain rules. Days without learning are closed in order, whenever somebody looks:
// so the figures never depend on how often the server was asked.
import type { Day, StreakInfo } from '$lib/data/apiRecords';
import { addDays, mondayOf } from '$lib/data/days';

const MAX_FREEZES = 3;
const FREEZE_XP_COST = 200;

export interface Streak {
	/** The day of the last look. All days before it are closed. */
	day: Day;
	current: number;
	longest: number;
	learnedOn?: Day;
	/** A day without learning and without a freeze. Learning on the next day saves the streak. */
	missedOn?: Day;
	frozenOn?: Day;
	breakFoundOn?: Day;
	freezes: number;
	freezesUsed: number;
	xpSpent: number;
}

export function newStreak(day: Day): Streak {
	return { day, current: 0, longest: 0, freezes: 1, freezesUsed: 0, xpSpent: 0 };
}

/** Closes all days before today. */
export function closeDays(streak: Streak, today: Day): Streak {
	const next = { ...streak };
	while (next.day < today) {
		if (next.learnedOn !== next.day && next.current > 0) closeMissedDay(next, today);
		next.day = addDays(next.day, 1);
		if (next.day === mondayOf(next.day)) next.freezes = Math.min(next.freezes + 1, MAX_FREEZES);
	}
	return next;
}

function closeMissedDay(streak: Streak, today: Day): void {
	if (streak.missedOn) {
		streak.current = 0;
		streak.missedOn = undefined;
		streak.breakFoundOn = today;
	} else if (streak.freezes > 0) {
		streak.freezes--;
		streak.freezesUsed++;
		streak.frozenOn = streak.day;
	} else {
		streak.missedOn = streak.day;
	}
}

/** Notes that somebody learned on the streak's day. Only the first time counts. */
export function learn(streak: Streak): Streak {
	if (streak.learnedOn === streak.day) return streak;
	const current = streak.current + 1;
	return {
		...streak,
		current,
		longest: Math.max(streak.longest, current),
		learnedOn: streak.day,
		missedOn: undefined
	};
}

export function canBuyFreeze(streak: Streak, lifetimeXp: number): boolean {
	return lifetimeXp - streak.xpSpent >= FREEZE_XP_COST && streak.freezes < MAX_FREEZES;
}

export function buyFreeze(streak: Streak): Streak {
	return { ...streak, freezes: streak.freezes + 1, xpSpent: streak.xpSpent + FREEZE_XP_COST };
}

export function streakInfo(streak: Streak, lifetimeXp: number): StreakInfo {
	const { day, current, longest } = streak;
	const status = statusOf(streak);
	return {
		streak: {
			current,
			longest,
			status,
			autoFreezeApplied: streak.frozenOn === addDays(day, -1),
			...(status === 'recoverable' && { recoveryDeadline: new Date(addDays(day, 1)).toISOString() })
		},
		freeze: {
			available: streak.freezes,
			maxFreezes: MAX_FREEZES,
			xpCost: FREEZE_XP_COST,
			canBuy: canBuyFreeze(streak, lifetimeXp),
			totalUsed: streak.freezesUsed
		},
		totalXP: lifetimeXp - streak.xpSpent
	};
}

function statusOf(streak: Streak): StreakInfo['streak']['status'] {
	if (streak.learnedOn === streak.day) return 'active';
	if (streak.breakFoundOn === streak.day) return 'broken';
	if (streak.current === 0) return 'active';
	if (streak.missedOn) return 'recoverable';
	return streak.frozenOn === addDays(streak.day, -1) ? 'frozen' : 'at_risk';
}
