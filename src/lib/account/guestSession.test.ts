/*
 * Checks how often and when a guest session is asked for, and what is logged on the way. A stubbed
 * fetch notes the time of each try, and fake timers run through the waits at once.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { openGuestSession } from './guestSession';

beforeEach(() => {
	vi.useFakeTimers();
	vi.spyOn(console, 'warn').mockImplementation(() => {});
	vi.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => {
	vi.useRealTimers();
	vi.unstubAllGlobals();
	vi.restoreAllMocks();
});

// Times are milliseconds since the start: waits of 1000 and 2000 put the third try at 3000. A text
// instead of a status makes fetch throw, and only that warns.
test.each([
	{ answers: [200], opened: true, triesAt: [0], warnings: 0 },
	{ answers: [500, 200], opened: true, triesAt: [0, 1000], warnings: 0 },
	{ answers: ['broken', 429, 200], opened: true, triesAt: [0, 1000, 3000], warnings: 1 },
	{ answers: [500, 500, 500], opened: false, triesAt: [0, 1000, 3000], warnings: 0 },
	{ answers: ['broken', 'broken', 'broken'], opened: false, triesAt: [0, 1000, 3000], warnings: 3 }
])('a guest start answered by $answers', async ({ answers, opened, triesAt, warnings }) => {
	const start = Date.now();
	const tries: number[] = [];
	vi.stubGlobal('fetch', async () => {
		// push returns the new length, so one less is the index of this try.
		const answer = answers[tries.push(Date.now() - start) - 1];
		if (typeof answer === 'string') throw new TypeError(answer);
		return new Response('', { status: answer });
	});
	const result = openGuestSession();
	await vi.runAllTimersAsync();
	expect(await result).toBe(opened);
	expect(tries).toEqual(triesAt);
	// The clock stands at the last try, which shows that no wait follows it.
	expect(Date.now() - start).toBe(triesAt.at(-1));
	expect(console.warn).toHaveBeenCalledTimes(warnings);
	expect(console.error).toHaveBeenCalledTimes(opened ? 0 : 1);
});
