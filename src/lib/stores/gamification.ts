// The achievements already announced. They stay on the device.
import { ACHIEVEMENTS, type Achievement, type AchievementStats } from '$lib/data/achievements';
import { deviceStorage } from '$lib/shell/storage';

const SEEN_KEY = 'skolvana-achievements-seen';

export interface AchievementResult {
	achievement: Achievement;
	/** Not announced yet. */
	isNew: boolean;
}

export function getSeenAchievementIds(): Set<string> {
	// Anything stored that is not a list counts as nothing seen, so achievements may be announced
	// again but nothing throws.
	const stored = deviceStorage.getJson(SEEN_KEY);
	return new Set(Array.isArray(stored) ? stored : []);
}

export function markAchievementsSeen(ids: string[]): void {
	// Joins the stored ids with the new ones; the set drops repeats and keeps the order of first
	// marking.
	deviceStorage.setJson(SEEN_KEY, [...new Set([...getSeenAchievementIds(), ...ids])]);
}

/** All achievements that these figures unlock. */
export function getAchievementResults(stats: AchievementStats): AchievementResult[] {
	const seen = getSeenAchievementIds();
	return ACHIEVEMENTS.filter(({ check }) => check(stats)).map((achievement) => ({
		achievement,
		isNew: !seen.has(achievement.id)
	}));
}

/**
 * Does not mark anything: until the ids go to markAchievementsSeen, each call returns the same
 * achievements again.
 */
export function getNewAchievements(stats: AchievementStats): Achievement[] {
	return getAchievementResults(stats).flatMap(({ achievement, isNew }) => (isNew ? [achievement] : []));
}
