// Keeps the stores in step with who is signed in and which language is learned. Only the root frame calls it.
import type { AuthUser } from '$lib/data/apiRecords';
import type { courseRegistry } from '$lib/data/courseRegistry.svelte';
import { targetLanguageOf } from '$lib/i18n/languages';
import { pageIsIdle } from '$lib/shell/pageIsIdle';
import type { chapterProgressStore } from './chapterProgress.svelte';
import { getPrefs, initPrefs } from './prefs.svelte';

interface LearningStores {
	courses: Pick<typeof courseRegistry, 'loadChapters'>;
	progress: Pick<typeof chapterProgressStore, 'setAccount' | 'initWithAuth'>;
}

// Public pages have the root frame too, but need neither courses nor progress: the first app page brings them along.
let takeStores: (stores: LearningStores) => void;
const learningStores = new Promise<LearningStores>((resolve) => (takeStores = resolve));
/** To be called when an app page opens. */
export const appOpens = (stores: LearningStores): void => takeStores(stores);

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
	const { progress } = await learningStores;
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

const targetLanguage = () => targetLanguageOf(getPrefs());

async function openCourse(run: number): Promise<void> {
	const language = targetLanguage();
	openedLanguage = language;
	const { courses, progress } = await learningStores;
	// Pages that show the course have asked for it themselves. The others have precedence.
	await pageIsIdle();
	await courses.loadChapters(language);
	// The progress store drops a call that comes during another one, so they queue up here.
	progressSync = progressSync.then(async () => {
		if (run === latestRun) await progress.initWithAuth(account, language);
	});
	await progressSync;
}
