// @vitest-environment jsdom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { BuyFreezeResult, StreakInfo } from '$lib/data/apiRecords';
import { hapticSuccess, hapticWarning, playCorrectSound } from '$lib/stores/cues';
import { StreakWatch } from './streakWatch.svelte';

vi.mock('$lib/stores/cues');

/**
 * The half minute keeps the readings below clear of a full minute, where rounding down would be
 * hard to tell from an exact value.
 */
const NOW = new Date('2026-03-05T18:52:30Z');
/**
 * The replies of the server in order; each request takes the first one. Null, or an empty list,
 * stands for a failed request.
 */
let answers: (StreakInfo | BuyFreezeResult | null)[] = [];

/**
 * The figures matter for the purchase: 450 XP at a price of 200, and two of three freezes in
 * stock.
 */
const streakOf = (streak: Partial<StreakInfo['streak']>): StreakInfo => ({
	streak: { current: 12, longest: 21, status: 'active', autoFreezeApplied: false, ...streak },
	freeze: { available: 2, maxFreezes: 3, xpCost: 200, canBuy: true, totalUsed: 1 },
	totalXP: 450
});

beforeEach(() => {
	// A dismissed recovery window is remembered for the browser tab and would otherwise stay shut
	// in the tests that follow.
	sessionStorage.clear();
	vi.useFakeTimers({ now: NOW });
	// Stands in below apiJson, so its handling of a good and a failed response is part of what is
	// tested.
	vi.stubGlobal('fetch', async () => {
		const answer = answers.shift();
		return answer ? Response.json(answer) : new Response('{}', { status: 500 });
	});
});
afterEach(() => {
	vi.useRealTimers();
	vi.unstubAllGlobals();
	vi.clearAllMocks();
});

/**
 * Loads a shield with one reply. The 12 is the streak's length from streakOf and shows that the
 * load succeeded, since a failed one gives null.
 */
async function load(streak: Partial<StreakInfo['streak']>) {
	const watch = new StreakWatch();
	answers = [streakOf(streak)];
	expect(await watch.load()).toBe(12);
	return watch;
}
/**
 * The number of success cues, then of warning cues, since the mocks were last cleared.
 */
const cues = () => [hapticSuccess, hapticWarning].map((cue) => vi.mocked(cue).mock.calls.length);

test.each([
	// state, window, toast, haptic cues for success and warning
	[{ status: 'active' }, null, false, [0, 0]],
	[{ status: 'at_risk' }, null, false, [0, 0]],
	[{ status: 'frozen', autoFreezeApplied: true }, null, true, [1, 0]],
	[{ status: 'active', autoFreezeApplied: true }, null, true, [1, 0]],
	[{ status: 'recoverable' }, 'recovery', false, [0, 1]],
	[{ status: 'broken' }, 'broken', false, [0, 1]]
] satisfies [Partial<StreakInfo['streak']>, StreakWatch['openWindow'], boolean, number[]][])(
	'%o',
	async (streak, openWindow, toast, expectedCues) => {
		const watch = await load(streak);
		expect([watch.openWindow, watch.tellsOfFreeze, cues()]).toEqual([openWindow, toast, expectedCues]);
		// The toast goes after exactly 4000 ms. In the rows without a toast, the flag simply stays
		// false.
		vi.advanceTimersByTime(4000);
		expect(watch.tellsOfFreeze).toBe(false);
	}
);

test('the time left counts down until it has expired', async () => {
	const deadline = (time: string) => ({ status: 'recoverable', recoveryDeadline: time }) as const;
	// 61 minutes and 30 seconds are left, which rounds down to "1h 1m". After 61 steps 30 seconds
	// remain, "0h 0m"; the 62nd step passes the deadline.
	const watch = await load(deadline('2026-03-05T19:54:00.000Z'));
	const seen = [watch.countdown];
	for (let minutes = 0; minutes < 62; minutes++) {
		// One step is one tick of the shield's own clock. The countdown reads the time stored by
		// that tick, so without it the text would stand still.
		vi.advanceTimersByTime(60_000);
		seen.push(watch.countdown);
	}
	expect([seen[0], seen[1], seen[2], seen[61], seen[62]]).toEqual([
		'1h 1m',
		'1h 0m',
		'0h 59m',
		'0h 0m',
		'Expired!'
	]);
	// A streak can be recoverable without a deadline; the countdown is then empty rather than
	// expired.
	expect((await load({ status: 'recoverable' })).countdown).toBe('');
});

test('a dismissed recovery window opens only when it is asked for', async () => {
	(await load({ status: 'recoverable' })).dismissRecovery();
	// Forgets the warning that came with the first window, so that the cues below belong to the
	// second shield alone.
	vi.clearAllMocks();
	const watch = await load({ status: 'recoverable', recoveryDeadline: '2026-03-06T00:00:00.000Z' });
	// The dismissal holds back the window and its warning but not the clock: from 18:52:30 to
	// midnight it is 5 h 7 min and 30 s.
	expect([watch.openWindow, watch.countdown, cues()]).toEqual([null, '5h 7m', [0, 0]]);
});

test('a purchase changes stock and balance, once for two taps, and a failed one only warns', async () => {
	const watch = await load({});
	answers = [{ ok: true, freezesAvailable: 3, newBalance: 250 }];
	// The first call sets isBuying before it waits, so the second returns at once. If it got
	// through, it would find no reply left and give a warning.
	await Promise.all([watch.buyFreeze(), watch.buyFreeze()]);
	// 250 XP would still pay for another freeze, but with three of three in stock canBuy has to be
	// false.
	expect(watch.info).toMatchObject({ totalXP: 250, freeze: { available: 3, canBuy: false, totalUsed: 1 } });
	expect([cues(), vi.mocked(playCorrectSound).mock.calls.length]).toEqual([[1, 0], 1]);
	// First a refusal, whose zeros must not be taken over and which gives no cue, then a failed
	// request, which warns.
	answers = [{ ok: false, freezesAvailable: 0, newBalance: 0 }, null];
	await watch.buyFreeze();
	expect(cues()).toEqual([1, 0]);
	await watch.buyFreeze();
	expect(cues()).toEqual([1, 1]);
	// After the failure isBuying is false again; otherwise the button would stay blocked.
	expect([watch.info?.totalXP, watch.isBuying]).toEqual([250, false]);
});

test('a shield that has gone neither opens anything nor gives cues', async () => {
	const watch = new StreakWatch();
	answers = [streakOf({ status: 'broken' })];
	const loading = watch.load();
	// Stopped while the request is still on its way. load() checks this after the reply has come
	// and drops it, though a broken streak would open a window.
	watch.stop();
	expect([await loading, watch.openWindow, cues()]).toEqual([null, null, [0, 0]]);
});
