// What only the pages of the app need, and public ones don't. The frames of the app and of lessons call it.
import { browser } from '$app/environment';
import { preloadCode } from '$app/navigation';
import { courseRegistry } from '$lib/data/courseRegistry.svelte';
import { addAppTexts, getUILanguage } from '$lib/i18n/i18n.svelte';
import appTexts from '$lib/i18n/tables/app/en';
import { targetLanguageOf } from '$lib/i18n/languages';
import { pageIsIdle } from '$lib/shell/pageIsIdle';
import { chapterProgressStore } from './chapterProgress.svelte';
import { appOpens } from './loginState';
import { getPrefs, loadPrefs } from './prefs.svelte';

const PAGES = [
	'/home',
	'/feed',
	'/vocab',
	'/chapters',
	'/chapters/1',
	'/chapters/1/lesson/1',
	'/tutor',
	'/profile',
	'/profile/settings',
	'/onboarding'
];
/** By then the page that was asked for has long been there. */
const STOCK_DELAY = 5000;

let isOpen = false;

/** Asks for the course of the language that was learned last on this device. */
export function orderCourse(): void {
	if (!browser) return;
	loadPrefs();
	void courseRegistry.loadChapters(targetLanguageOf(getPrefs()));
}

/** Ends when the app's own texts are there. The server needs to know in which language. */
export const holdAppTexts = (pageLanguage: string): Promise<void> =>
	addAppTexts(appTexts, browser ? getUILanguage() : pageLanguage);

/** To be called when a page of the app is there. */
export function openApp(): void {
	appOpens({ courses: courseRegistry, progress: chapterProgressStore });
	if (!isOpen) setTimeout(stockUp, STOCK_DELAY);
	isOpen = true;
}

/** Fetches what the learner may need where there is no network: all pages, the German texts and the lessons. */
async function stockUp(): Promise<void> {
	try {
		for (const page of PAGES) {
			await pageIsIdle();
			await preloadCode(page);
		}
		await Promise.all([import('$lib/i18n/tables/de'), import('$lib/i18n/tables/app/de')]);
		await courseRegistry.keepLessons();
	} catch {
		// It will be fetched when it is needed.
	}
}
