// Rate limits, counted in memory.
import type { RequestEvent } from '@sveltejs/kit';
import { Refusal } from './refusal';

const MINUTE = 60_000;
/** A stranger who sends ever new keys drops the oldest counters, but never fills the memory. */
const MOST_KEYS = 50_000;

export class Limit {
	#counters = new Map<string, { count: number; until: number }>();

	constructor(
		readonly most: number,
		readonly minutes: number
	) {}

	/** Counts one more, or refuses it. What this returns takes the count back. */
	take(key: string): () => void {
		const now = Date.now();
		let counter = this.#counters.get(key);
		if (!counter || counter.until <= now) {
			this.#counters.delete(key);
			counter = { count: 0, until: now + this.minutes * MINUTE };
			this.#counters.set(key, counter);
			if (this.#counters.size > MOST_KEYS) this.#forgetOldest();
		}
		if (counter.count >= this.most) {
			const seconds = Math.ceil((counter.until - now) / 1000);
			throw new Refusal(429, 'Too many tries. Please wait a while.', { 'retry-after': String(seconds) });
		}
		counter.count++;
		return () => void counter.count--;
	}

	/** All counters live equally long, so the first ones are the oldest. Half of them at once: one by one is slow. */
	#forgetOldest(): void {
		for (const key of this.#counters.keys()) {
			if (this.#counters.size <= MOST_KEYS / 2) break;
			this.#counters.delete(key);
		}
	}
}

export const wrongPasswords = new Limit(10, 15);
export const wrongSecrets = new Limit(10, 15);
export const openings = new Limit(200, 60);
export const aiCallsOfSession = new Limit(60, 1);
export const aiCallsOfVisitors = new Limit(300, 1);

/** The address that the request came from. A proxy that names none makes all share one. */
export function clientAddress(event: RequestEvent): string {
	try {
		return event.getClientAddress();
	} catch {
		return 'unknown';
	}
}
