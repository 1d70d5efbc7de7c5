/*
 * Checks the order in which a login or a change of language reaches the stores. The fake stores
 * write each call into one list, and preferences and syncs hang until a test releases them by
 * name. That lets a test start a second login while the first is still waiting and see which one
 * takes effect. Tests settle the pending work before they compare the list.
 */
import { beforeEach, expect, test, vi } from 'vitest';

const ana = { id: 'ana', name: 'Ana' };
const ben = { id: 'ben', name: 'Ben' };

/** What the stores are told, in order. */
let calls: string[];
let targetLanguage: string;
/** Lets the next wait of this name end. */
let release: Record<string, () => void>;
/**
 * A later wait of the same name replaces the earlier release function, so a test that needs the
 * earlier one must save it first.
 */
const wait = (name: string) => new Promise<void>((resolve) => (release[name] = resolve));

vi.mock('./prefs.svelte', () => ({
	getPrefs: () => ({ targetLanguage }),
	initPrefs: (loggedIn: boolean) => (loggedIn ? wait('preferences') : Promise.resolve())
}));
const stores = {
	progress: {
		setAccount: (account: string | null) => void calls.push(`owner ${account}`),
		initWithAuth: (account: string | null, language: string) => {
			calls.push(`sync ${account} ${language}`);
			return wait('sync');
		}
	},
	courses: { loadChapters: async (language: string) => void calls.push(`course ${language}`) }
};

/** Waits until nothing moves any more. */
async function settled() {
	for (let step = 0; step < 3; step++) await new Promise((resolve) => setTimeout(resolve));
}

beforeEach(() => {
	// The module keeps its run counter and the promise for the stores at the top level; each test
	// needs fresh ones.
	vi.resetModules();
	calls = [];
	release = {};
	targetLanguage = 'de';
});

async function openApp() {
	const state = await import('./loginState');
	state.appOpens(stores);
	return state;
}

test('a public page loads neither progress nor courses', async () => {
	const { appOpens, applyLoginState } = await import('./loginState');
	void applyLoginState(null);
	await settled();
	expect(calls).toEqual([]);
	appOpens(stores);
	await settled();
	expect(calls).toEqual(['owner null', 'course de', 'sync null de']);
});

test('the course opens once the preferences of the account are there', async () => {
	const { applyLoginState, applyTargetLanguage } = await openApp();
	void applyLoginState(ana);
	void applyTargetLanguage();
	await settled();
	// The language call did nothing, because no course is open while preferences are pending.
	expect(calls).toEqual(['owner ana']);
	targetLanguage = 'fr';
	release.preferences();
	void applyTargetLanguage();
	await settled();
	expect(calls).toEqual(['owner ana', 'course fr', 'sync ana fr']);
});

test('of two logins the later one holds, and syncs never overlap', async () => {
	const { applyLoginState } = await openApp();
	void applyLoginState(null);
	await settled();
	void applyLoginState(ana);
	await settled();
	const answerForAna = release.preferences;
	void applyLoginState(ben);
	await settled();
	answerForAna();
	release.preferences();
	await settled();
	// Ana's late preferences open nothing. Ben's course loads, but his sync waits because the
	// first one, without an account, has not been released.
	expect(calls).toEqual(['owner null', 'course de', 'sync null de', 'owner ana', 'owner ben', 'course de']);
	release.sync();
	await settled();
	expect(calls.at(-1)).toBe('sync ben de');
});

test('another language brings its course and progress', async () => {
	const { applyLoginState, applyTargetLanguage } = await openApp();
	void applyLoginState(null);
	await settled();
	release.sync();
	targetLanguage = 'ja';
	void applyTargetLanguage();
	// The first call notes the new language before it waits, so this second one finds nothing to
	// do.
	void applyTargetLanguage();
	await settled();
	expect(calls.slice(3)).toEqual(['course ja', 'sync null ja']);
});
