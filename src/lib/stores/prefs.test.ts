// @vitest-environment jsdom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

type Fields = Record<string, unknown>;

/**
 * Bodies of the POST requests in the order they were sent. The tests compare this list to see what
 * reached the account, and when nothing may have.
 */
const posts: Fields[] = [];
/** Answers the next GET of the account's preferences. */
let answer: (preferences: Fields | null | 'failure') => void;
let asked = 0;

/**
 * A fresh import gives the module its own record, login and timer, while `localStorage` and the
 * window's events stay shared. So two pages opened in one test behave like two windows of the same
 * device.
 */
async function openPage() {
	vi.resetModules();
	return import('./prefs.svelte');
}
const stored = () => JSON.parse(localStorage.getItem('skolvana-prefs') ?? 'null');

beforeEach(() => {
	localStorage.clear();
	posts.length = 0;
	asked = 0;
	vi.useFakeTimers();
	// A POST is answered at once, but a GET hangs until the test calls `answer`. That leaves room
	// to change something while the account is being asked.
	vi.stubGlobal('fetch', async (_path: string, { method, body }: RequestInit) => {
		if (method === 'POST') {
			posts.push(JSON.parse(String(body)));
			return Response.json({ ok: true });
		}
		asked++;
		// The promise's function runs immediately, so `answer` belongs to the latest GET. A test
		// that wants to answer an earlier one must put its function aside first.
		const preferences = await new Promise<Fields | null | 'failure'>((resolve) => (answer = resolve));
		return preferences === 'failure' ? new Response('', { status: 500 }) : Response.json({ preferences });
	});
});
afterEach(() => {
	vi.useRealTimers();
	vi.unstubAllGlobals();
});

test('the device keeps every field, and the interface language of this visit', async () => {
	localStorage.setItem('skolvana-prefs', '{"cefrLevel":"B2","extra":1}');
	localStorage.setItem('skolvana-ui-lang', 'fr');
	const { getPrefs, loadPrefs, updatePrefs } = await openPage();
	loadPrefs();
	// `extra` has no check and passes, `feedQuestionsPerSet` isn't stored and keeps its default of
	// 10.
	expect(getPrefs()).toMatchObject({ cefrLevel: 'B2', extra: 1, uiLanguage: 'fr', feedQuestionsPerSet: 10 });
	expect(stored().uiLanguage).toBe('fr');
	updatePrefs({ targetLanguage: 'it' });
	await vi.runAllTimersAsync();
	expect(stored().targetLanguage).toBe('it');
	// Without `initPrefs(true)` the mirroring is off, so the update doesn't even start a timer.
	expect(posts).toEqual([]);
});

test('what another window has changed stays when something is changed here', async () => {
	const [here, there] = [await openPage(), await openPage()];
	here.loadPrefs();
	there.updatePrefs({ targetLanguage: 'fr', cefrLevel: 'B2' });
	// A browser doesn't send this event to the window that wrote, so it is sent by hand. The key
	// is enough, since the handler reads the record from the storage itself.
	dispatchEvent(new StorageEvent('storage', { key: 'skolvana-prefs' }));
	here.updatePrefs({ soundEnabled: false });
	expect(stored()).toMatchObject({ targetLanguage: 'fr', cefrLevel: 'B2', soundEnabled: false });
});

test('what another window changes while the account is asked outlasts the older answer', async () => {
	const [here, there] = [await openPage(), await openPage()];
	const ready = here.initPrefs(true);
	there.updatePrefs({ targetLanguage: 'fr' });
	// The merge is under way, so French also goes into the login's changes. These are laid over
	// the account's answer: German loses, while C1 comes through because nobody here touched the
	// level. The difference from the account then causes the post.
	dispatchEvent(new StorageEvent('storage', { key: 'skolvana-prefs' }));
	answer({ targetLanguage: 'de', cefrLevel: 'C1' });
	await ready;
	const merged = { targetLanguage: 'fr', cefrLevel: 'C1' };
	expect(stored()).toMatchObject(merged);
	await vi.runAllTimersAsync();
	expect(posts).toMatchObject([merged]);
});

test('a burst of changes is one post with the whole record', async () => {
	const { initPrefs, updatePrefs } = await openPage();
	const ready = initPrefs(true);
	answer({});
	await ready;
	updatePrefs({ targetLanguage: 'it' });
	updatePrefs({ cefrLevel: 'B1' });
	// One millisecond before the delay of 500 ends. The next change starts the timer anew, so the
	// first two changes haven't been sent and go out together with the third.
	await vi.advanceTimersByTimeAsync(499);
	updatePrefs({ soundEnabled: false });
	await vi.runAllTimersAsync();
	expect(posts).toHaveLength(1);
	expect(posts[0]).toMatchObject({
		targetLanguage: 'it',
		cefrLevel: 'B1',
		soundEnabled: false,
		theme: 'light'
	});
});

test('a page that closes sends the change that still waits, once', async () => {
	const { initPrefs, updatePrefs } = await openPage();
	const ready = initPrefs(true);
	answer({});
	await ready;
	updatePrefs({ cefrLevel: 'B1' });
	dispatchEvent(new Event('pagehide'));
	// Nothing is awaited before this check: the post has to leave during the event itself. Sending
	// clears the timer's variable, which is why the second event finds nothing to do.
	expect(posts).toMatchObject([{ cefrLevel: 'B1' }]);
	dispatchEvent(new Event('pagehide'));
	await vi.runAllTimersAsync();
	expect(posts).toHaveLength(1);
});

test('the account wins, but not over changes made while it was asked', async () => {
	const { getPrefs, initPrefs, updatePrefs } = await openPage();
	// Made before the login, so these don't count as its changes. A2 gives way to the account's
	// C1, and grade 7 survives only because the account's answer has no such field.
	updatePrefs({ cefrLevel: 'A2', gradeLevel: 7 });
	const ready = initPrefs(true);
	updatePrefs({ targetLanguage: 'ja' });
	// The timer for `ja` runs out after 500 ms, but nothing may be sent while the merge is under
	// way. The merge itself schedules the post later, since `ja` differs from the account's `fr`.
	await vi.advanceTimersByTimeAsync(2000);
	expect(posts).toEqual([]);
	answer({ targetLanguage: 'fr', cefrLevel: 'C1' });
	await ready;
	const merged = { targetLanguage: 'ja', cefrLevel: 'C1', gradeLevel: 7 };
	expect(getPrefs()).toMatchObject(merged);
	expect(stored()).toMatchObject(merged);
	await vi.runAllTimersAsync();
	expect(posts).toMatchObject([merged]);
});

test('an account without preferences gets those of the device, one with them is not written to', async () => {
	const { initPrefs } = await openPage();
	let ready = initPrefs(true);
	answer({ cefrLevel: 'C1' });
	await ready;
	await vi.runAllTimersAsync();
	expect(posts).toEqual([]);
	ready = initPrefs(true);
	// Null is an answer without a record, not a failure. The merge counts as done, and the
	// device's record, still with C1 from before, is scheduled for sending.
	answer(null);
	await ready;
	await vi.runAllTimersAsync();
	expect(posts).toMatchObject([{ cefrLevel: 'C1' }]);
});

test('when the account could not be asked, the next change asks again before it is sent', async () => {
	const { getPrefs, initPrefs, updatePrefs } = await openPage();
	const ready = initPrefs(true);
	answer('failure');
	await ready;
	updatePrefs({ soundEnabled: false });
	await vi.advanceTimersByTimeAsync(500);
	// The failure left the merge open. So the push at 500 ms asks a second time instead of
	// posting, and the change waits in the login's record until the answer is there.
	expect([asked, posts]).toEqual([2, []]);
	answer({ cefrLevel: 'C1', soundEnabled: true });
	await vi.runAllTimersAsync();
	expect(getPrefs()).toMatchObject({ cefrLevel: 'C1', soundEnabled: false });
	expect(posts).toMatchObject([{ cefrLevel: 'C1', soundEnabled: false }]);
});

test('a late answer for the account before is dropped', async () => {
	const { getPrefs, initPrefs } = await openPage();
	void initPrefs(true);
	// Each `initPrefs` makes a new login object. The first answer still belongs to the old one, so
	// C2 is dropped although it arrives last.
	const answerFirst = answer;
	const ready = initPrefs(true);
	answer({ cefrLevel: 'B1' });
	await ready;
	answerFirst({ cefrLevel: 'C2' });
	await vi.runAllTimersAsync();
	expect(getPrefs().cefrLevel).toBe('B1');
});

test('values that no screen could work with are left out, whoever has stored them', async () => {
	const damaged = {
		targetLanguage: 5,
		schoolSubjects: null,
		gradeLevel: '7',
		theme: 'pink',
		cefrLevel: 'B2'
	};
	const expected = {
		targetLanguage: 'de',
		schoolSubjects: [],
		gradeLevel: null,
		theme: 'light',
		cefrLevel: 'B2'
	};
	localStorage.setItem('skolvana-prefs', JSON.stringify(damaged));
	const { getPrefs, initPrefs, loadPrefs } = await openPage();
	loadPrefs();
	expect(getPrefs()).toMatchObject(expected);
	const ready = initPrefs(true);
	// The account's answer passes through the same checks as the device's record. Of these fields
	// only the level is sound, so the others keep what they had.
	answer({ ...damaged, cefrLevel: 'C1' });
	await ready;
	expect(getPrefs()).toMatchObject({ ...expected, cefrLevel: 'C1' });
});
