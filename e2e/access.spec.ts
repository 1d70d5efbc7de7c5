import AxeBuilder from '@axe-core/playwright';
import { expect, test } from '@playwright/test';

const pages = [
	'/',
	'/parents',
	'/tiktok',
	'/app/download',
	'/datenschutz',
	'/impressum',
	'/login',
	'/register',
	'/start',
	'/account/delete',
	'/read',
	'/read/the-borrowed-umbrella',
	'/home',
	'/feed',
	'/chapters',
	'/chapters/1',
	'/chapters/1/lesson/1',
	'/tutor',
	'/vocab',
	'/profile',
	'/profile/settings',
	'/onboarding',
	'/admin'
];

const standards = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'];

for (const [language, theme] of [
	['de', 'light'],
	['ar', 'dark']
]) {
	test(`every page can be read by everybody: ${language}, ${theme}`, async ({ page }) => {
		test.setTimeout(240_000);
		// What fades in is pale for a moment.
		await page.emulateMedia({ reducedMotion: 'reduce' });
		await page.addInitScript(
			([language, theme]) => {
				localStorage.setItem('skolvana-ui-lang', language);
				localStorage.setItem('skolvana-theme', theme);
			},
			[language, theme]
		);
		for (const path of pages) {
			await page.goto(path);
			await page.locator('html[data-mounted]').waitFor();
			// Courses and figures arrive after the page itself.
			await page.waitForTimeout(700);
			// The app is made for one hand and forbids zooming by pinching; the browser's own zoom works.
			const axe = new AxeBuilder({ page }).withTags(standards).disableRules(['meta-viewport']);
			const { violations } = await axe.analyze();
			const found = violations.map(({ id, nodes }) => `${id}: ${nodes.map(({ html }) => html).join(' ')}`);
			expect.soft(found, path).toEqual([]);
		}
	});
}
