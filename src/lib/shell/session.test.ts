// @vitest-environment jsdom
import { invalidateAll } from '$app/navigation';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { apiFetch, apiJson, clearAuth, hasAuthToken, setAuthToken } from './apiClient';
import { followAfterReturn, followOtherWindow, nativeUser, sessionChanged } from './session.svelte';

// Runs the request helpers and the session logic against a fake `fetch`, with SvelteKit's
// navigation mocked. A stubbed `Capacitor` makes the page count as the native shell, without which
// the server would not be asked for the user. Tests then compare the user in memory with the mark
// in local storage, or count the calls of `invalidateAll`. Those counts hold because the mocks are
// cleared after each test.
vi.mock('$app/navigation');
afterEach(() => void vi.clearAllMocks());

const fetch = vi.fn<(path: string, options: RequestInit) => Promise<Response>>();
const ana = { id: '1', name: 'Ana' };

beforeEach(() => {
	// The signed-in mark and the owner live here and would otherwise leak into the next test.
	localStorage.clear();
	fetch.mockReset();
	vi.stubGlobal('fetch', fetch);
	vi.stubGlobal('Capacitor', { isNativePlatform: () => true });
});
afterEach(() => vi.unstubAllGlobals());

test('bodies are sent as they are meant', async () => {
	// A new response for each call, because a body can be read just once.
	fetch.mockImplementation(async () => Response.json({}));
	const clip = new Blob(['…']);
	await apiFetch('/api/a', { method: 'POST' });
	await apiFetch('/api/b', { method: 'DELETE', body: { password: 'x' } });
	await apiJson('/api/c', { method: 'POST', body: '{"count":1}' });
	await apiFetch('/api/d', { method: 'POST', body: clip, headers: { 'Content-Type': 'audio/wav' } });
	const sent = fetch.mock.calls.map(([, { method, body, headers }]) => [method, body, headers]);
	const json = { 'content-type': 'application/json' };
	expect(sent).toEqual([
		['POST', undefined, undefined],
		['DELETE', '{"password":"x"}', json],
		['POST', '{"count":1}', json],
		['POST', clip, { 'Content-Type': 'audio/wav' }]
	]);
});

test('a refused request rejects for apiJson alone', async () => {
	fetch.mockImplementation(async () => Response.json({ error: 'No.' }, { status: 500 }));
	expect((await apiFetch('/api/a')).ok).toBe(false);
	await expect(apiJson('/api/a')).rejects.toThrow('500');
});

test('the native shell learns of a login, and of a session that ended on the server', async () => {
	await setAuthToken('cookie');
	fetch.mockImplementation(async () => Response.json({ user: ana }));
	await sessionChanged();
	expect([nativeUser.current, hasAuthToken()]).toEqual([ana, true]);
	expect(invalidateAll).toHaveBeenCalled();

	fetch.mockImplementation(async () => Response.json({ user: null }));
	// The server has answered and knows no user, so the mark goes too. Compare the next test,
	// where no answer comes.
	await sessionChanged();
	expect([nativeUser.current, hasAuthToken()]).toEqual([null, false]);
});

test('without a connection the user is unknown, but still signed in', async () => {
	await setAuthToken('cookie');
	// The failure is caught and turned into null, which differs from an answer with a null user:
	// the mark is left alone.
	fetch.mockRejectedValue(new TypeError('no connection'));
	await sessionChanged();
	expect([nativeUser.current, hasAuthToken()]).toEqual([null, true]);
});

test('an answer from before the logout does not count', async () => {
	let answerLate: (response: Response) => void = () => {};
	// Holds the first request open until `answerLate` is called. `sessionChanged` gets as far as
	// `fetch` before it first waits, so the next line already uses up this single answer.
	fetch.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
	const early = sessionChanged();
	await clearAuth();
	fetch.mockImplementation(async () => Response.json({ user: null }));
	await sessionChanged();
	// Ana's answer belongs to request one, but the second has raised the counter since, so it is
	// discarded. Without that check she would be signed in again.
	answerLate(Response.json({ user: ana }));
	await early;
	expect([nativeUser.current, hasAuthToken()]).toEqual([null, false]);
});

test.each([
	['a logout', 'skolvana-signed-in', null, 1],
	['a login', 'skolvana-signed-in', '1', 1],
	['somebody else', 'skolvana-chapters-owner', '2', 1],
	['the same user', 'skolvana-chapters-owner', '1', 0],
	['anything else', 'skolvana-prefs', '{}', 0]
])('%s in another window', (_, key, newValue, reloads) => {
	// Nothing is awaited here: `invalidateAll` is called before `followOtherWindow` returns, so
	// the count is already right. The owner '2' differs from Ana's id '1' and reloads, the owner
	// '1' does not.
	followOtherWindow(new StorageEvent('storage', { key, newValue }), ana.id);
	expect(invalidateAll).toHaveBeenCalledTimes(reloads);
});

test('a page that Back brings to life again notices that somebody else has signed in', () => {
	const comeBack = (owner: string) => {
		// Written directly, as another window would have done while this page was asleep.
		localStorage.setItem('skolvana-chapters-owner', owner);
		followAfterReturn(new PageTransitionEvent('pageshow', { persisted: true }), ana.id);
	};
	comeBack('1');
	expect(invalidateAll).not.toHaveBeenCalled();
	comeBack('2');
	expect(invalidateAll).toHaveBeenCalledOnce();
});
