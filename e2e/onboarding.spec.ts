/*
 * Takes a newly registered learner through the onboarding, and then checks that changed settings
 * apply at once and are still there after a reload. The first test runs on a fake clock and moves
 * it past the app's pauses; the second waits for the server to have the settings before it
 * reloads.
 */
import { expect, test } from '@playwright/test';
import { register } from './support/learner';

test('a new learner is placed, sets a goal and starts', async ({ context, page, baseURL }) => {
	await register(context, baseURL);
	// Installed before the page loads, so that the page's timers run on it.
	await page.clock.install();
	await page.goto('/onboarding');
	await page.getByRole('button', { name: 'Travel' }).click();
	await page.getByRole('button', { name: 'Next' }).click();

	const question = page.getByRole('heading', { level: 2 });
	const reveal = page.getByRole('heading', { name: 'Your Level' });
	// The number of questions is not fixed here, so it answers until the level appears.
	while (!(await reveal.isVisible())) {
		const asked = await question.textContent();
		// The first option every time: nobody gets beyond A1 by that.
		await page.locator('[lang=de] > button').first().click();
		await page.clock.fastForward(800);
		// Waits for the level or a different question. Without this the loop could read the old
		// heading again and answer the same question twice.
		await expect(reveal.or(question.filter({ hasNotText: asked! }))).toBeVisible();
	}
	await expect(page.getByText('Absolute beginner')).toBeVisible();
	await page.clock.fastForward(2200);

	await page.getByRole('button', { name: '100 XP' }).click();
	await page.getByRole('button', { name: 'Get started!' }).click();
	await expect(page).toHaveURL('/feed');
	await page.goto('/home');
	await expect(page.getByText('100 XP to go!')).toBeVisible();
});

test('the settings change the app at once and outlast it', async ({ context, page, baseURL }) => {
	await register(context, baseURL);
	await page.goto('/profile/settings');
	const student = page.getByRole('button', { name: 'Student' });
	const dialog = page.getByRole('dialog', { name: 'Switch mode?' });

	await student.click();
	await dialog.getByLabel('Grade Level').selectOption('Grade 9');
	// Escape leaves the mode as it was, but the dialog keeps the chosen grade for the next time.
	await page.keyboard.press('Escape');
	await expect(dialog).toBeHidden();
	await expect(student).toHaveAttribute('aria-pressed', 'false');
	await student.click();
	await expect(dialog.getByLabel('Grade Level')).toHaveValue('9');
	await dialog.getByRole('button', { name: 'Switch' }).click();
	await expect(page.getByText('use the app in English.')).toBeVisible();

	await page.getByText('🌙 Dark').click();
	await page.getByRole('switch', { name: 'Toggle sound' }).click();
	await page.getByLabel('I want to learn').selectOption('🇫🇷 Français');
	// Earlier changes may be sent as well, so it waits for the request that carries the last one.
	const mirrored = page.waitForRequest(
		(request) => request.url().endsWith('/api/preferences') && request.postDataJSON()?.uiLanguage === 'ar'
	);
	await page.getByLabel('Interface language').selectOption('🇸🇦 العربية');
	await expect(page.locator('html')).toHaveAttribute('dir', 'rtl');

	// Reloading before the answer could cut the request off.
	await (await mirrored).response();
	await page.reload();
	await expect(page.locator('html')).toHaveClass(/dark/);
	await expect(page.locator('html')).toHaveAttribute('dir', 'rtl');
	await expect(page.getByRole('switch', { name: 'Toggle sound' })).not.toBeChecked();
	// Taken by their order, since the labels are in Arabic by now.
	const [uiLanguage, targetLanguage, grade] = await page.getByRole('combobox').all();
	await expect(uiLanguage).toHaveValue('ar');
	await expect(targetLanguage).toHaveValue('fr');
	await expect(grade).toHaveValue('9');

	await page.getByRole('button', { name: '🌍' }).first().click();
	await expect(grade).toBeHidden();
});
