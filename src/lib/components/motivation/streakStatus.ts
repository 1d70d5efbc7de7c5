// How each state of a streak looks, and how long a missed day can still be made good.
import type { StreakStatus } from '$lib/data/activity';
import type { Time } from '$lib/data/apiRecords';

export interface StreakStyle {
	icon: string;
	/** Key of the text that names the state. */
	label: string;
	accent: string;
	background: string;
}

const faint = (from: string, to: string, strength = 26) =>
	`linear-gradient(135deg, color-mix(in oklab, ${from} ${strength}%, var(--color-surface)), ` +
	`color-mix(in oklab, ${to} ${strength - 8}%, var(--color-surface)))`;

export const STREAK_STATUS_STYLES: Record<StreakStatus, StreakStyle> = {
	active: {
		icon: '🔥',
		label: 'streak.statusActive',
		accent: 'var(--color-streak)',
		background: faint('var(--color-streak)', 'var(--color-error)')
	},
	at_risk: {
		icon: '⚠️',
		label: 'streak.statusAtRisk',
		accent: 'var(--color-warning)',
		background: faint('var(--color-warning)', '#fde047')
	},
	frozen: {
		icon: '❄️',
		label: 'streak.statusFrozen',
		accent: '#60a5fa',
		background: faint('#60a5fa', '#22d3ee')
	},
	recoverable: {
		icon: '🚨',
		label: 'streak.statusRecoverable',
		accent: '#ef4444',
		background: faint('#ef4444', 'var(--color-streak)', 34)
	},
	broken: {
		icon: '💔',
		label: 'streak.statusBroken',
		accent: '#6b7280',
		background: faint('#6b7280', '#9ca3af')
	}
};

/** A state that this version of the app doesn't know looks like "active". */
export function streakStyle(status: string): StreakStyle {
	return STREAK_STATUS_STYLES[status as StreakStatus] ?? STREAK_STATUS_STYLES.active;
}

/** "5h 7m", or null once the deadline has passed. */
export function timeLeft(deadline: Time, now: number): string | null {
	const left = Date.parse(deadline) - now;
	if (left <= 0) return null;
	const minutes = Math.floor(left / 60_000);
	return `${Math.floor(minutes / 60)}h ${minutes % 60}m`;
}

/** A sign for each freeze that can be kept: those in stock first. */
export function freezeRow({ available, maxFreezes }: { available: number; maxFreezes: number }): string {
	return Array.from({ length: maxFreezes }, (_, i) => (i < available ? '❄️' : '⚪')).join('');
}
