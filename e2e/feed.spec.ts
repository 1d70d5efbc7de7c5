import { expect, test, type Page } from '@playwright/test';

// Thirty answers take a while; without movement they take less.
test.use({ contextOptions: { reducedMotion: 'reduce' } });

/** Gives some answer to the question on the screen, goes on, and tells whether it was right. */
async function answerAndGoOn(page: Page): Promise<boolean> {
	const card = page.locator('main section');
	const verdict = card.getByRole('status');
	await expect(verdict).toBeEmpty();
	const option = card.locator('button[data-letter]').first();
	const truth = card.getByRole('button', { name: 'True' });
	const field = card.getByRole('textbox');
	if (await option.isVisible()) await option.click();
	else if (await truth.isVisible()) await truth.click();
	else if (await field.isVisible()) {
		await field.fill('ist');
		await field.press('Enter');
	} else {
		// By key: it lies where the click before may have been, and a second one there would count as a double one.
		await card.getByRole('button', { name: "I don't know" }).press('Enter');
	}

	await expect(verdict).not.toBeEmpty();
	const isRight = (await verdict.textContent())?.trim() === 'Correct!';
	if (isRight) await page.keyboard.press('Enter');
	else await page.getByRole('dialog').getByRole('button', { name: 'Got it' }).click();
	return isRight;
}

test('three sets of ten answers, the second one without a network', async ({ page, context }) => {
	await page.goto('/feed');
	await expect(page).toHaveTitle('Feed — Skolvana');
	let right = 0;
	for (const set of [1, 2, 3]) {
		await context.setOffline(set === 2);
		for (let i = 0; i < 10; i++) if (await answerAndGoOn(page)) right++;
		await expect(page.getByText(`${right}/${set * 10}`)).toBeVisible();
		await expect(page.getByText(`${Math.round((right / set) * 10)}%`)).toBeVisible();
		await page.getByRole('button', { name: 'Continue Learning' }).click();
	}

	await page.reload();
	await answerAndGoOn(page);
	const remembered = await page.evaluate(() => JSON.parse(localStorage.getItem('skolvana-history')!));
	expect(remembered).toHaveLength(31);
});

test('a pupil practises school subjects in silence', async ({ page }) => {
	const prefs = { userMode: 'student', gradeLevel: 5, schoolSubjects: ['englisch'] };
	await page.addInitScript((text) => localStorage.setItem('skolvana-prefs', text), JSON.stringify(prefs));
	const loaded = page.waitForEvent('console', (message) =>
		message.text().includes('[Feed] School mode: loaded')
	);
	await page.goto('/feed');
	expect((await loaded).text()).toContain('questions for Klasse 5 (englisch)');
	await expect(page.getByRole('button', { name: 'Mute off' })).toBeVisible();
	await expect(page.getByTitle('Vorlesen')).toHaveCount(0);
});
