/*
 * Plays lessons in a browser with a small made-up chapter in place of the real course, by mouse
 * and by keyboard. openDevice puts the chapter into a browser context, and the two answer helpers
 * go through everyType in its order, so the list and the helpers have to change together. Further
 * tests cover a double tap and a detour to the tutor in the middle of a lesson. The last one does
 * without the made-up chapter and breaks off the app's own scripts instead.
 */
import { expect, test, type BrowserContext, type Page } from '@playwright/test';
import type { Chapter, Exercise } from '../src/lib/data/types';
import { register } from './support/learner';

/**
 * Shared by the two graded exercises. The total is the sum of the criteria's points, here of just
 * one.
 */
const rubric = {
	criteria: [{ name: 'Inhalt', description: 'Gruß und Name', maxPoints: 4 }],
	totalMaxPoints: 4
};

/** One exercise of each type that lessons can show, and one that they can only pass. */
const everyType = [
	{ type: 'multiple-choice', prompt: 'Guten _____!', options: ['Tag', 'Haus', 'Rot'], correctIndex: 0 },
	{ type: 'fill-blank', prompt: 'Ich _____ Mira.', answer: 'heiße' },
	{ type: 'true-false', statement: 'Berlin is in Germany.', isTrue: true },
	{
		type: 'reorder',
		instruction: 'Say who you are.',
		words: ['Mira.', 'bin', 'Ich'],
		correctOrder: ['Ich', 'bin', 'Mira.']
	},
	{ type: 'spot-error', sentence: 'Ich bist Mira.', errorWordIndex: 1, correction: 'bin' },
	{
		type: 'matching',
		instruction: 'Match.',
		pairs: [
			{ left: 'ja', right: 'yes' },
			{ left: 'nein', right: 'no' }
		]
	},
	{ type: 'free-text', prompt: 'Sag hallo.', instruction: 'Zwei Wörter', minWords: 2, maxWords: 9, rubric },
	{
		type: 'photo-math',
		task: '1 + 1',
		instruction: 'Rechne.',
		mathTopic: 'Plus',
		rubric,
		solution: '2',
		solutionSteps: []
	},
	{ type: 'translation', sourceLanguage: 'en', prompt: 'Yes', answer: 'Ja' }
];

/**
 * The length in the id keeps the two lessons apart: the first gets 9-0 to 9-8, the second 6-0 to
 * 6-5. Two lists of equal length would share their ids. The cast means that the compiler does not
 * check the entries against Exercise.
 */
const exercises = (list: object[]) =>
	list.map((exercise, i) => ({ id: `${list.length}-${i}`, level: 'A1', ...exercise }) as Exercise);

/**
 * The story and the teaching moment each put a screen with "Let's go!" before the first question
 * of lesson 1. Lesson 2 has no teaching moment and takes the first six types, those that
 * answerByKeyboard can answer.
 */
const chapter: Chapter = {
	id: 1,
	level: 'A1',
	titleKey: 'Hallo!',
	description: 'Say hello.',
	icon: '👋',
	targetLanguage: 'de',
	estimatedMinutes: 5,
	grammarTopics: ['sein'],
	storyIntro: {
		character: 'Mira',
		location: 'Bonn',
		sceneSetting: 'Mira steht am Bahnhof.',
		sceneSettingTranslation: 'Mira is at the station.',
		vocabPreview: []
	},
	vocabulary: [{ word: 'der Tag', translation: 'day' }],
	lessons: [
		{
			id: 1,
			title: 'Wer bist du?',
			type: 'vocab',
			estimatedMinutes: 3,
			teachMoment: {
				type: 'vocab-intro',
				title: 'Neue Wörter',
				vocabItems: [{ word: 'der Tag', translation: 'day' }]
			},
			exercises: exercises(everyType)
		},
		{
			id: 2,
			title: 'Noch einmal',
			type: 'practice',
			estimatedMinutes: 2,
			exercises: exercises(everyType.slice(0, 6))
		}
	]
};

async function openDevice(context: BrowserContext): Promise<Page> {
	// Set on the context before its page opens, so the very first request for the course already
	// gets this chapter.
	await context.route('**/api/chapters/enriched?lang=de', (route) =>
		route.fulfill({ json: { chapters: [chapter] } })
	);
	return context.newPage();
}

/**
 * Answers the first eight exercises correctly. The ninth, the translation, needs no step, since
 * lessons pass over it.
 */
async function answerByMouse(page: Page) {
	const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
	const goOn = () => press('Continue →');
	await page.getByRole('button', { name: 'Tag' }).click();
	await goOn();
	await page.getByRole('textbox').fill('heiße');
	await press('Check Answer');
	await goOn();
	await press('True');
	await goOn();
	for (const word of ['Ich', 'bin', 'Mira.']) await press(word);
	// It lies where the last word was, and a second click there would count as a double one.
	await page.getByRole('button', { name: 'Check Answer' }).press('Enter');
	await goOn();
	await press('bist');
	await goOn();
	// Left and right in turn, so that every two clicks make one pair.
	for (const item of ['ja', 'yes', 'nein', 'no']) await press(item);
	await goOn();
	await page.getByRole('textbox').fill('Hallo Mira');
	await page.getByRole('button', { name: 'Submit' }).click();
	const picture = Buffer.from(
		'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
		'base64'
	);
	// The text behind the picture's data plays the part of details that a photo carries along. The
	// app must not send them on.
	const buffer = Buffer.concat([picture, Buffer.from('taken in Berlin')]);
	await page.locator('input[type=file]').setInputFiles({ name: 'a.png', mimeType: 'image/png', buffer });
	// Awaited from before the click, so that the request cannot slip by.
	const sent = page.waitForRequest('**/api/grade-photo-math');
	await page.getByRole('button', { name: 'Submit' }).click();
	// A data URL: the type stands before the comma, the content after it.
	const [type, base64] = (await sent).postDataJSON().imageBase64.split(',');
	expect(type).toBe('data:image/png;base64');
	expect(Buffer.from(base64, 'base64').includes('Berlin')).toBe(false);
	await press('Continue');
}

/** Reaches a control as a keyboard does, and presses it. */
async function pressByKeyboard(page: Page, name: string) {
	// Looks at the focused element before the first Tab, so a control that already has the focus
	// is pressed at once. Twenty stops are the limit, or a control out of reach would keep the
	// loop going forever.
	for (let stops = 0; stops < 20; stops++) {
		const text = await page.evaluate(() => document.activeElement?.textContent?.replace(/\s+/g, ' ').trim());
		// Accepts a label in front of the name if a space parts them: "1 ja" fits "ja", but
		// "Ninja" does not.
		if (text === name || text?.endsWith(` ${name}`)) return page.keyboard.press('Enter');
		await page.keyboard.press('Tab');
	}
	throw new Error(`The keyboard does not reach "${name}".`);
}

async function answerByKeyboard(page: Page) {
	const goOn = async () => {
		// Pressing Enter works only if the verdict has taken the focus by itself, so that is
		// checked, and waited for, each time.
		await expect(page.getByRole('dialog', { name: 'Correct!' })).toBeFocused();
		await page.keyboard.press('Enter');
	};
	// The key is read from the option itself, so it is right wherever the option stands.
	await page.keyboard.press(
		(await page.getByRole('button', { name: 'Tag' }).getAttribute('data-letter')) ?? ''
	);
	await goOn();
	await expect(page.getByRole('textbox')).toBeFocused();
	await page.keyboard.insertText('heiße');
	await page.keyboard.press('Enter');
	await goOn();
	// textContent joins the check mark and the word without a space, so plain "True" would not be
	// found.
	await pressByKeyboard(page, '✓True');
	await goOn();
	for (const name of ['Ich', 'bin', 'Mira.', 'Check Answer']) await pressByKeyboard(page, name);
	await goOn();
	await pressByKeyboard(page, 'bist');
	await goOn();
	for (const name of ['ja', 'yes', 'nein', 'no']) await pressByKeyboard(page, name);
	await goOn();
}

test('a chapter is learned by mouse and by keyboard, and its stars stay', async ({
	browser,
	context,
	baseURL
}) => {
	// Registered in the context before its page opens. The returned data serves as the login on
	// the second device below.
	const account = await register(context, baseURL);
	const page = await openDevice(context);

	await page.goto('/chapters');
	await page.getByRole('link', { name: 'Hallo!' }).click();
	// The second lesson stays locked until the first is done.
	await expect(page.getByRole('button', { name: 'Noch einmal' })).toBeDisabled();
	await page.getByRole('button', { name: 'Wer bist du?' }).click();
	await expect(page.getByText('Mira steht am Bahnhof.')).toBeVisible();
	await page.getByRole('button', { name: "Let's go!" }).click();
	await expect(page.getByRole('heading', { name: 'Neue Wörter' })).toBeVisible();
	await page.getByRole('button', { name: "Let's go!" }).click();
	await answerByMouse(page);
	await expect(page.getByRole('heading', { name: 'Lesson complete!' })).toBeFocused();
	// Eight, though the lesson holds nine exercises: the one passed over does not count.
	await expect(page.getByText('8/8')).toBeVisible();
	await expect(page.getByText('+45')).toBeVisible();

	// Starts from the focused heading, so this also shows that the button can be reached from
	// there.
	await pressByKeyboard(page, 'Next lesson →');
	await answerByKeyboard(page);
	await expect(page.getByRole('heading', { name: 'Chapter complete!' })).toBeFocused();
	await pressByKeyboard(page, '🏆 Continue');
	// Two perfect lessons and the bonus.
	await expect(page.getByText('140')).toBeVisible();

	// Back plays no lesson again.
	await page.goBack();
	await expect(page).toHaveURL(/\/chapters$/);
	await page.reload();
	await expect(page.getByText('⭐ 3/3')).toBeVisible();

	// A new context shares no cookies or storage with the first, so the stars it shows must have
	// come through the account.
	const tablet = await browser.newContext({ baseURL });
	const other = await openDevice(tablet);
	const login = { data: account, headers: { origin: baseURL ?? '' } };
	expect((await tablet.request.post('/api/auth/login', login)).ok()).toBe(true);
	await other.goto('/chapters');
	await expect(other.getByText('⭐ 3/3')).toBeVisible();
	await tablet.close();
});

test('a double tap on "Got it" leaves the next question open', async ({ context }) => {
	const page = await openDevice(context);
	await page.goto('/chapters/1/lesson/1');
	// Two screens come before the first question; giving up on that one brings the "Got it"
	// button.
	for (const name of ["Let's go!", "Let's go!", "I don't know"]) {
		await page.getByRole('button', { name }).click();
	}
	await page.getByRole('button', { name: 'Got it' }).dblclick();
	// What lies where the button was.
	await expect(page.getByRole('button', { name: "I don't know" })).toBeEnabled();
	await expect(page.getByText('2/9')).toBeVisible();
});

test('a lesson goes on after a question to the tutor', async ({ context }) => {
	const page = await openDevice(context);
	await page.goto('/chapters/1/lesson/1');
	for (const name of ["Let's go!", "Let's go!", "I don't know", 'Ask Herr Tolmin to explain']) {
		await page.getByRole('button', { name }).click();
	}
	await expect(page).toHaveURL('/tutor');
	// Back leads to the same verdict, still open, and not to the start of the lesson.
	await page.goBack();
	await page.getByRole('button', { name: 'Got it' }).click();
	await expect(page.getByText('2/9')).toBeVisible();
	// Who comes back another way begins anew.
	await page.getByRole('button', { name: 'Exit lesson' }).click();
	await page.getByRole('button', { name: 'Wer bist du?' }).click();
	await expect(page.getByText('Mira steht am Bahnhof.')).toBeVisible();
});

test('files of the app that break off are fetched again', async ({ page }) => {
	const scripts = '**/_app/immutable/**/*.js';
	// The outline of the course, and the lessons.
	const parts = new Set([/"exerciseCount"/, /"exercises":/]);
	// Fetches every script to look into it. One that fits is dropped from the set and then
	// aborted, so the next request for it goes through; the others are passed on as fetched.
	await page.route(scripts, async (route) => {
		const response = await route.fetch();
		const text = await response.text();
		const part = [...parts].find((sign) => sign.test(text));
		if (!part) return route.fulfill({ response });
		parts.delete(part);
		await route.abort();
	});
	await page.goto('/chapters/1/lesson/1');
	for (let i = 0; i < 2; i++) await page.getByRole('button', { name: "Let's go!" }).click();
	await expect(page.getByRole('button', { name: "I don't know" })).toBeVisible();
	// Shows that both files were really broken off; otherwise the test could pass without any
	// failure.
	expect(parts.size).toBe(0);

	await page.unroute(scripts);
	await page.goto('/chapters');
	const chapterLink = page.locator('a[href="/chapters/1"]').first();
	await expect(chapterLink).toBeVisible();
	// Blocked only once the list is visible, so that the page to come fails and not this one. Here
	// every attempt fails, and the app has to offer a way out.
	await page.route(scripts, (route) => route.abort());
	await chapterLink.click();
	const wayOut = page.getByRole('link', { name: 'Go to Home' });
	await expect(wayOut).toBeVisible();
	await page.unroute(scripts);
	await wayOut.click();
	await expect(page).toHaveURL('/feed');
	// The same link must work now: a failed load may not be remembered.
	await page.locator('a[href="/chapters"]').first().click();
	await chapterLink.click();
	await expect(page.getByRole('heading', { level: 1 })).toBeVisible();
	await expect(page).toHaveURL('/chapters/1');
});
