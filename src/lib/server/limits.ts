// Rate limits, counted in memory.
import type { RequestEvent } from '@sveltejs/kit';
import { isIPv6 } from 'node:net';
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

/** Work that would hold up everybody else: some at once, more wait their turn, and the rest is refused. */
export class Queue {
	#running = 0;
	#waiting: { from: string; start: () => void; refuse: (reason: Refusal) => void }[] = [];

	constructor(
		readonly atOnce: number,
		readonly mostWaiting: number
	) {}

	/** `from` is the client's address. */
	async run<Result>(from: string, work: () => Promise<Result>): Promise<Result> {
		if (this.#running < this.atOnce) this.#running++;
		else {
			await new Promise<void>((start, refuse) => {
				this.#waiting.push({ from, start, refuse });
				if (this.#waiting.length > this.mostWaiting) this.#refuseOne();
			});
		}
		try {
			return await work();
		} finally {
			// Whoever is next takes over this place.
			const next = this.#waiting.shift();
			if (next) next.start();
			else this.#running--;
		}
	}

	/** The latest of the address with most waiting: one stranger alone can't keep everybody else out. */
	#refuseOne(): void {
		const counts = new Map<string, number>();
		for (const { from } of this.#waiting) counts.set(from, (counts.get(from) ?? 0) + 1);
		const most = Math.max(...counts.values());
		const index = this.#waiting.findLastIndex(({ from }) => counts.get(from) === most);
		const [{ refuse }] = this.#waiting.splice(index, 1);
		refuse(new Refusal(429, 'The server is busy. Please try again in a moment.', { 'retry-after': '5' }));
	}
}

/** Passwords are hashed on the same four threads that compress pages. A school class can wait here. */
export const passwordWork = new Queue(2, 40);

/** The address that the request came from. A proxy that names none makes all share one. */
export function clientAddress(event: RequestEvent): string {
	try {
		return withoutDevice(event.getClientAddress());
	} catch {
		return 'unknown';
	}
}

/** Whoever has one IPv6 address has all that begin with the same 64 bits. */
function withoutDevice(address: string): string {
	if (!isIPv6(address)) return address;
	const embedded = /^::ffff:([\d.]+)$/i.exec(address);
	if (embedded) return embedded[1];
	const [start, end] = address.split('::').map((part) => part.split(':').filter(Boolean));
	const zeros = end ? Array(8 - start.length - end.length).fill('0') : [];
	return [...start, ...zeros, ...(end ?? [])].slice(0, 4).join(':');
}
