// @vitest-environment jsdom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { LocalizedText } from '$lib/data/types';
import { fillPlaceholders, findText } from './lookup';

/**
 * Has to equal the service's own storage key, which is not exported.
 */
const STORED = 'skolvana-ui-lang';

/** The service as a new page has it, in a browser with this language. */
async function openPage(browserLanguage = 'en-US') {
	// The chosen language, the loaded tables and the started flag live in the module. Without a
	// fresh copy, initI18n would return at once in each test after the first that called it.
	vi.resetModules();
	vi.spyOn(navigator, 'language', 'get').mockReturnValue(browserLanguage);
	return import('./i18n.svelte');
}

beforeEach(() => {
	localStorage.clear();
	vi.spyOn(console, 'warn').mockImplementation(() => {});
	vi.spyOn(console, 'error').mockImplementation(() => {});
});
// Mocks made with doMock outlast a reset of the modules, so the French tables are given back here.
afterEach(() => {
	vi.doUnmock('./tables/fr');
	vi.doUnmock('./tables/app/fr');
	vi.restoreAllMocks();
});

// An empty text counts as missing, which lets t() go on to the English one. Inherited members such
// as constructor are not found either.
test('only texts are found, not groups or what lies behind a text', () => {
	const table = { feed: { title: 'Feed', empty: '' } };
	const keys = [
		'feed.title',
		'feed',
		'feed.empty',
		'feed.title.length',
		'feed.constructor.name',
		'nothing.here'
	];
	expect(keys.map((key) => findText(table, key))).toEqual(['Feed', null, null, null, null, null]);
});

// Zero is filled in, while null leaves the placeholder standing. Inserted values are taken
// literally: neither "$&" nor a "{b}" inside the value of a is replaced again. Braces around
// spaces, a hyphen or nothing are no placeholders.
test.each([
	['Chapter {n}', { n: 3 }, 'Chapter 3'],
	['Chapter {n}', { n: 0 }, 'Chapter 0'],
	['Chapter {n}', { n: null }, 'Chapter {n}'],
	['Chapter {n}', undefined, 'Chapter {n}'],
	['{a} and {a}, {b}', { a: '$& {b}', b: 2 }, '$& {b} and $& {b}, 2'],
	['{toString} { a } {a-b} {}', { a: 1 }, '{toString} { a } {a-b} {}']
])('%s with %o', (text, params, result) => {
	expect(fillPlaceholders(text, params)).toBe(result);
});

test('a key that a language lacks shows in English, an unknown one as it is', async () => {
	// French holds a single text here, so general.cancel has to come from the English table.
	vi.doMock('./tables/fr', () => ({ default: { general: { save: 'Garder' } } }));
	const { setUILanguage, t } = await openPage();
	await setUILanguage('fr');
	expect([t('general.save'), t('general.cancel'), t('general.nothing', { n: 4 })]).toEqual([
		'Garder',
		'Cancel',
		'general.nothing'
	]);
});

test("the app's texts come when it opens, also in a language that is chosen meanwhile", async () => {
	// The Promise constructor runs its callback at once, so deliver is the real resolver by the
	// next line. The French table stays pending until it is called.
	let deliver = () => {};
	const delivery = new Promise<void>((resolve) => (deliver = resolve));
	vi.doMock('./tables/fr', () => delivery.then(() => ({ default: {} })));
	vi.doMock('./tables/app/fr', () => ({ default: { feed: { title: 'Fil' } } }));
	const { addAppTexts, setUILanguage, t } = await openPage();
	const choice = setUILanguage('fr');
	// Adds the app's folder to the list that the waiting French switch is still looping over. The
	// loop therefore goes on to the app's French table before the switch is applied, and "Feed"
	// turns into "Fil".
	await addAppTexts({ feed: { title: 'Feed' } }, 'en');
	expect(t('feed.title')).toBe('Feed');
	deliver();
	await choice;
	expect(t('feed.title')).toBe('Fil');
});

test('a switch turns the page and stays for the next visit; an unknown language changes nothing', async () => {
	const { getUILanguage, setUILanguage } = await openPage();
	await setUILanguage('ar');
	// Stops before anything is applied, so Arabic and its direction stay.
	await setUILanguage('xx');
	const { lang, dir } = document.documentElement;
	expect([getUILanguage(), lang, dir, localStorage.getItem(STORED)]).toEqual(['ar', 'ar', 'rtl', 'ar']);
	await setUILanguage('de');
	expect(document.documentElement.dir).toBe('ltr');
});

test('of two choices the later one holds, also when the earlier one takes longer', async () => {
	let deliver = () => {};
	const delivery = new Promise<void>((resolve) => (deliver = resolve));
	vi.doMock('./tables/fr', () => delivery.then(() => ({ default: {} })));
	const { getUILanguage, setUILanguage } = await openPage();
	// This switch takes number 1 and the German one number 2. When the French texts arrive at
	// last, 1 is no longer the latest number, so they are kept but not applied.
	const slow = setUILanguage('fr');
	await setUILanguage('de');
	deliver();
	await slow;
	expect([getUILanguage(), localStorage.getItem(STORED)]).toEqual(['de', 'de']);
});

test('a table that can not be loaded is tried twice and leaves the language as it was', async () => {
	vi.doMock('./tables/fr', () => {
		throw new Error('no connection');
	});
	const { getUILanguage, setUILanguage } = await openPage();
	await setUILanguage('fr');
	// A failed load ends before the step that sets the language and stores it, so the next visit
	// does not start in a language whose texts never came.
	expect([getUILanguage(), localStorage.getItem(STORED)]).toEqual(['en', null]);
	expect(vi.mocked(console.error).mock.calls.map(([line]) => line)).toEqual([
		'[i18n] Failed to load translations for "fr":',
		'[i18n] Retry also failed for "fr":'
	]);
});

// An unknown stored code gives way to the browser's language, of which the part before the hyphen
// counts: "pt-BR" gives "pt". With no table for "sv" either, the default English stays.
test.each([
	['it', 'de-DE', 'it'],
	['xx', 'de-DE', 'de'],
	[null, 'pt-BR', 'pt'],
	[null, 'sv-SE', 'en']
])('stored %s in a browser with %s starts in %s', async (stored, browserLanguage, expected) => {
	if (stored) localStorage.setItem(STORED, stored);
	const { getUILanguage, initI18n } = await openPage(browserLanguage);
	initI18n();
	await vi.waitFor(() => expect(getUILanguage()).toBe(expected));
});

test('content texts show in the interface language, else English, German or any', async () => {
	const { setUILanguage } = await openPage();
	// Imported after the page is opened, so that it shares the fresh language module. An earlier
	// import would read the language of another copy.
	const { resolveText } = await import('./resolveText');
	await setUILanguage('de');
	// The empty German text is passed over for the English one, and a text in Spanish alone is
	// still shown. Where there is nothing at all, the result is an empty string and not null.
	const texts: (LocalizedText | null)[] = [
		'plain',
		{ de: 'Hund', en: 'dog' },
		{ de: '', en: 'dog' },
		{ es: 'perro' },
		{},
		null
	];
	expect(texts.map(resolveText)).toEqual(['plain', 'Hund', 'dog', 'perro', '', '']);
});
