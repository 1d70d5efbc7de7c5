// Keeps the stores in step with who is signed in and which language is learned. Only the root frame calls it.
import type { AuthUser } from '$lib/data/apiRecords';
import { DEFAULT_TARGET_LANG } from '$lib/i18n/languages';
import { getPrefs, initPrefs } from './prefs.svelte';

// Public pages have the root frame too, but need neither courses nor progress: those wait for the first app page.
let openApp: () => void;
const appOpened = new Promise<void>((resolve) => (openApp = resolve));
/** To be called when an app page opens. */
export const appOpens = (): void => openApp();

const importProgress = async () => (await import('./chapterProgress.svelte')).chapterProgressStore;
const importCourses = async () => (await import('$lib/data/courseRegistry.svelte')).courseRegistry;

let latestRun = 0;
let account: string | null = null;
/** The language whose course was opened last. Null while the account's preferences are still under way. */
let openedLanguage: string | null = null;
let progressSync: Promise<void> = Promise.resolve();

/** To be called at the start, and when somebody else is signed in or nobody any more. */
export async function applyLoginState(user: AuthUser | null): Promise<void> {
	const run = ++latestRun;
	account = user?.id ?? null;
	openedLanguage = null;
	const preferences = initPrefs(user !== null);
	await appOpened;
	const progress = await importProgress();
	if (run !== latestRun) return;
	progress.setAccount(account);
	await preferences;
	if (run === latestRun) await openCourse(run);
}

/** To be called when the learner chooses another language. */
export async function applyTargetLanguage(): Promise<void> {
	// A login that is still being applied will open the right course itself.
	if (openedLanguage !== null && openedLanguage !== targetLanguage()) await openCourse(++latestRun);
}

const targetLanguage = () => getPrefs().targetLanguage || DEFAULT_TARGET_LANG;

async function openCourse(run: number): Promise<void> {
	const language = targetLanguage();
	openedLanguage = language;
	const courses = await importCourses();
	await courses.loadChapters(language);
	// The progress store drops a call that comes during another one, so they queue up here.
	progressSync = progressSync.then(async () => {
		if (run === latestRun) await (await importProgress()).initWithAuth(account, language);
	});
	await progressSync;
}
