// The daily XP goal and the achievements already announced. Both stay on the device.
import { ACHIEVEMENTS, type Achievement, type AchievementStats } from '$lib/data/achievements';
import { utcDay } from '$lib/data/days';
import { deviceStorage } from '$lib/shell/storage';

const GOAL_KEY = 'skolvana-daily-xp-goal';
const GOAL_REACHED_KEY = 'skolvana-daily-goal-reached';
const SEEN_KEY = 'skolvana-achievements-seen';

const DEFAULT_GOAL = 50;

export interface AchievementResult {
	achievement: Achievement;
	/** Not announced yet. */
	isNew: boolean;
}

export function getDailyGoal(): number {
	const goal = parseInt(deviceStorage.get(GOAL_KEY) ?? '', 10);
	return goal > 0 ? goal : DEFAULT_GOAL;
}

export function setDailyGoal(goal: number): void {
	deviceStorage.set(GOAL_KEY, String(goal));
}

/** Whether a ring has already seen today's goal reached. */
export function isDailyGoalReachedToday(): boolean {
	return deviceStorage.get(GOAL_REACHED_KEY) === utcDay();
}

export function markDailyGoalReached(): void {
	deviceStorage.set(GOAL_REACHED_KEY, utcDay());
}

export function getSeenAchievementIds(): Set<string> {
	const stored = deviceStorage.getJson(SEEN_KEY);
	return new Set(Array.isArray(stored) ? stored : []);
}

export function markAchievementsSeen(ids: string[]): void {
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

export function getNewAchievements(stats: AchievementStats): Achievement[] {
	return getAchievementResults(stats).flatMap(({ achievement, isNew }) => (isNew ? [achievement] : []));
}
