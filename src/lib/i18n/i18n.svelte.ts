// The interface language and its texts. English is always at hand, the others are fetched when they are chosen. The
// texts of the app's own pages stand apart, so that visitors of the public ones don't wait for them.
import { getContext, setContext } from 'svelte';
import { browser } from '$app/environment';
import type { UiLang } from '$lib/data/types';
import { afresh } from '$lib/shell/afresh';
import { deviceStorage } from '$lib/shell/storage';
import { DEFAULT_UI_LANG } from './languages';
import { fillPlaceholders, findText } from './lookup';
import english from './tables/en';
import type { UiStringTable } from './tables/types';

const STORAGE_KEY = 'skolvana-ui-lang';

type Tables = { [code: string]: UiStringTable };
const loaders = import.meta.glob<{ default: UiStringTable }>(['./tables/**/??.ts', '!./tables/**/en.ts']);

const publicTexts: Tables = { en: english };
const appTexts: Tables = {};
/** What is held, by the folder that the rest comes from. */
const parts: [folder: string, tables: Tables][] = [['./tables', publicTexts]];

const isKnown = (code: string): code is UiLang =>
	Object.hasOwn(publicTexts, code) || loaders[`./tables/${code}.ts`] !== undefined;

let current = $state<UiLang>(DEFAULT_UI_LANG);
let latestSwitch = 0;
let started = false;

// The server renders for many visitors at once: there the language belongs to the page, not to the module.
const PAGE_LANGUAGE = Symbol();
/** To be called by the root frame. */
export const setPageLanguage = (code: UiLang): UiLang => setContext(PAGE_LANGUAGE, code);

export function getUILanguage(): UiLang {
	return browser ? current : (getContext<UiLang>(PAGE_LANGUAGE) ?? DEFAULT_UI_LANG);
}

/** The text of a key such as "feed.title" in the interface language, else in English, else the key. */
export function t(key: string, params?: Record<string, unknown> | null): string {
	const language = getUILanguage();
	const text =
		findText(publicTexts[language], key) ??
		findText(appTexts[language], key) ??
		findText(english, key) ??
		findText(appTexts.en, key);
	if (text === null) {
		console.warn(`[i18n] Missing translation: "${key}" for lang "${language}"`);
		return key;
	}
	return fillPlaceholders(text, params);
}

/** Ends when the interface has changed, or stays as it is because the texts could not be loaded. */
export async function setUILanguage(code: string): Promise<void> {
	if (!isKnown(code)) {
		console.warn(`[i18n] No translations available for "${code}"`);
		return;
	}
	const thisSwitch = ++latestSwitch;
	const isHeld = await holdTexts(code);
	// Of two choices in a row the later one holds, however long its texts take.
	if (isHeld && thisSwitch === latestSwitch) apply(code);
}

/** Adds the texts of the app's own pages. Ends when they are there in this language, too, and never fails. */
export async function addAppTexts(english: UiStringTable, code: string): Promise<void> {
	if (!appTexts.en) parts.push(['./tables/app', appTexts]);
	appTexts.en = english;
	await holdTexts(code);
}

/** False when something could not be loaded. */
export async function holdTexts(code: string): Promise<boolean> {
	// The app may open meanwhile: then its part follows.
	for (const [folder, tables] of parts) {
		const table = tables[code] ?? (await loadTable(folder, code));
		if (!table) return false;
		tables[code] = table;
	}
	return true;
}

async function loadTable(folder: string, code: string): Promise<UiStringTable | null> {
	let load = loaders[`${folder}/${code}.ts`];
	try {
		return (await load()).default;
	} catch (error) {
		console.error(`[i18n] Failed to load translations for "${code}":`, error);
		load = afresh(load, error);
	}
	try {
		return (await load()).default;
	} catch (error) {
		console.error(`[i18n] Retry also failed for "${code}":`, error);
		return null;
	}
}

function apply(code: UiLang): void {
	current = code;
	deviceStorage.set(STORAGE_KEY, code);
	if (typeof document !== 'undefined') markDocument(code);
}

/** Tells the browser the language. To say again what it knows would make it style the whole page anew. */
export function markDocument(code: UiLang): void {
	const root = document.documentElement;
	const direction = code === 'ar' ? 'rtl' : 'ltr';
	if (root.lang !== code) root.lang = code;
	if (root.dir !== direction) root.dir = direction;
}

/** The language to start in: the one chosen last on this device, else the browser's. Null when we have neither. */
export function startLanguage(): UiLang | null {
	if (!deviceStorage.available) return null;
	const stored = deviceStorage.get(STORAGE_KEY);
	if (stored && isKnown(stored)) return stored;
	return knownLanguage(navigator.language);
}

/** Of a tag such as "de-AT", or of a browser's list of them, in which the first counts. */
export function knownLanguage(tags: string | null | undefined): UiLang | null {
	const preferred = /^\w+/.exec(tags ?? '')?.[0].toLowerCase() ?? '';
	return isKnown(preferred) ? preferred : null;
}

/** Picks the interface language, once in a page's life. Ends when its texts are there, and never fails. */
export async function initI18n(): Promise<void> {
	if (started) return;
	started = true;
	const code = startLanguage();
	if (code) await setUILanguage(code);
}
