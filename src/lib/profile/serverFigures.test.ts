// @vitest-environment jsdom
import { beforeEach, expect, it, vi } from 'vitest';
import { ServerFigures } from './serverFigures.svelte';

/**
 * Keyed by the whole path with its query. The stub looks an answer up at the moment of the call,
 * so a test can replace an entry right up to `load`.
 */
const answers = new Map<string, () => Promise<Response>>();
vi.stubGlobal('fetch', (path: string) => answers.get(path)!());

/**
 * Builds a new response per call, since the body of a response can be read once.
 */
const json = (body: unknown, status = 200) => Promise.resolve(new Response(JSON.stringify(body), { status }));
const none = { streak: 0, totalXP: 0, todayXP: 0, longestStreak: 0 };

// The map outlives a test, so answers that one test replaced are put back here.
beforeEach(() => {
	answers.set('/api/profile/stats?lang=de', () => json({ stats: { totalXP: 5 } }));
	answers.set('/api/profile/stats?lang=fr', () => json({}));
	answers.set('/api/activity', () => json({ streak: 3, totalXP: 70 }));
});

// An unreadable activity answer fails after the stats are set, so they stay. When the request
// itself fails, `Promise.all` rejects before either answer is read and the stats stay null.
it.each<[string, () => Promise<Response>, object | null, object]>([
	['an activity answer', () => json({ streak: 3 }), { totalXP: 5 }, { ...none, streak: 3 }],
	['a refused activity request', () => json({ error: 'guest' }, 401), { totalXP: 5 }, none],
	['an unreadable one', async () => new Response('<html>'), { totalXP: 5 }, none],
	['none at all', () => Promise.reject(new TypeError('offline')), null, none]
])('with %s', async (_, activityAnswer, stats, activity) => {
	answers.set('/api/activity', activityAnswer);
	const figures = new ServerFigures();
	await figures.load('de');
	expect([figures.stats, figures.activity]).toEqual([stats, activity]);
});

it('never mixes the figures of two languages', async () => {
	let answerLate: (answer: Response) => void = () => {};
	answers.set('/api/profile/stats?lang=de', () => new Promise((resolve) => (answerLate = resolve)));
	const figures = new ServerFigures();
	const german = figures.load('de');
	await figures.load('fr');
	// By now the French request has raised the counter to 2, so the German one, number 1, returns
	// before it sets anything.
	answerLate(await json({ stats: { totalXP: 5 } }));
	await german;
	expect(figures.stats).toBeNull();
	expect(figures.activity.streak).toBe(3);
});
