// What the server knows of the learner. Until it answers, and when it doesn't, the profile shows the device's figures.
import type { ServerProfileStats } from '$lib/data/apiRecords';
import type { TargetLang } from '$lib/data/types';
import { apiFetch } from '$lib/shell/apiClient';
import type { ActivityFigures } from './stats';

export class ServerFigures {
	stats = $state.raw<Partial<ServerProfileStats> | null>(null);
	activity = $state.raw<ActivityFigures>({ streak: 0, totalXP: 0, todayXP: 0, longestStreak: 0 });
	/** Out of reach, or an answer that is none. */
	hasFailed = $state(false);
	#latestRequest = 0;

	/** Drops the figures of another language. */
	async load(language: TargetLang): Promise<void> {
		const request = ++this.#latestRequest;
		this.stats = null;
		try {
			const [statsAnswer, activityAnswer] = await Promise.all([
				apiFetch(`/api/profile/stats?lang=${language}`),
				apiFetch('/api/activity')
			]);
			const stats = statsAnswer.ok ? (await statsAnswer.json()).stats : null;
			if (request !== this.#latestRequest) return;
			if (stats) this.stats = stats;
			if (!activityAnswer.ok) return;
			const { streak = 0, totalXP = 0, todayXP = 0, longestStreak = 0 } = await activityAnswer.json();
			if (request === this.#latestRequest) this.activity = { streak, totalXP, todayXP, longestStreak };
		} catch {
			// What is there already stays.
			this.hasFailed = true;
		}
	}

	setStreak(streak: number): void {
		this.activity = { ...this.activity, streak };
	}
}
