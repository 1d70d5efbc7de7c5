// The daily XP goal. It stays on the device.
import { utcDay } from '$lib/data/days';
import { deviceStorage } from '$lib/shell/storage';

const GOAL_KEY = 'skolvana-daily-xp-goal';
const GOAL_REACHED_KEY = 'skolvana-daily-goal-reached';

const DEFAULT_GOAL = 50;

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
