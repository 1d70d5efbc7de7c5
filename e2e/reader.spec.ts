/*
 * Follows one word from an article to a trained card: it is tapped, explained by the faked AI,
 * saved, trained and read back from localStorage. The AI reply and the chapter list are set up
 * before a page opens, so the expected texts are fixed. The last check reads the stored card
 * itself, because the trainer's pages don't show all of its fields here.
 */
import { expect, test } from '@playwright/test';
import type { Chapter } from '../src/lib/data/types';
import { register, teachAi } from './support/learner';

/**
 * The word is chapter vocabulary too, with another translation. The trainer must still offer one
 * card, and it must carry 'der Griff' from the article, not 'Griff'.
 */
const chapter = {
	id: 1,
	level: 'A1',
	titleKey: 'Things',
	vocabulary: [{ word: 'handle', translation: 'Griff' }],
	lessons: [{ id: 1, title: 'At home', type: 'vocab', estimatedMinutes: 3, exercises: [] }]
} as Partial<Chapter>;

test('a word saved from an article is in the vocabulary trainer, and keeps where it came from', async ({
	page,
	context,
	baseURL
}) => {
	const translation = JSON.stringify({ translation: 'der Griff', contextHint: 'zum Festhalten' });
	// With key and quotes, the text fits a message that is just this word, not an article
	// containing it.
	await teachAi('"content":"handle"', translation);
	await page.route('**/api/chapters/enriched?lang=en', (route) =>
		route.fulfill({ json: { chapters: [chapter] } })
	);
	await register(context, baseURL);
	const preferences = { data: { targetLanguage: 'en' }, headers: { origin: baseURL ?? '' } };
	await context.request.post('/api/preferences', preferences);

	await page.goto('/read');
	await page.getByRole('textbox').fill('UMBRELLA');
	await page.getByRole('link', { name: 'The Borrowed Umbrella' }).click();
	await page.getByText('handle', { exact: true }).last().click();
	await expect(page.getByText('der Griff')).toBeVisible();
	await expect(page.getByText('zum Festhalten')).toBeVisible();
	await page.getByRole('button', { name: '+ Save vocab' }).click();
	await expect(page.getByText('✅ Saved')).toBeVisible();
	await page.keyboard.press('Escape');
	await expect(page.getByText('der Griff')).toBeHidden();

	// The locator must match a single word: focus() fails on several.
	await page.locator('[data-word][tabindex]').focus();
	for (const key of ['ArrowRight', 'ArrowDown', 'Enter']) await page.keyboard.press(key);
	await expect(page.locator('[data-tapped]')).toBeFocused();

	await page.goto('/vocab');
	await page.getByRole('button', { name: 'Start training (1 cards)' }).click();
	await page.getByRole('button', { name: 'handle Tap to reveal' }).click();
	await page.getByRole('button', { name: 'Easy' }).click();
	const cards = await page.evaluate(() => JSON.parse(localStorage.getItem('skolvana-vocab-en') ?? ''));
	expect(cards).toEqual([
		expect.objectContaining({
			word: 'handle',
			translation: 'der Griff',
			chapterTitle: 'Gelesen: The Borrowed Umbrella',
			totalSeen: 1
		})
	]);
});
