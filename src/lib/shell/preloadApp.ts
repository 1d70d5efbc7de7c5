import { preloadCode } from '$app/navigation';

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

/** Fetches the code of all app pages and the German texts, so that they are there without a network too. */
export async function preloadApp(): Promise<void> {
	try {
		await Promise.all([...PAGES.map((page) => preloadCode(page)), import('$lib/i18n/tables/de')]);
	} catch {
		// The page will be fetched when it is opened.
	}
}
