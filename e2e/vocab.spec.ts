/*
 * Plays through the vocabulary trainer and what learning there earns. The first test takes the
 * same four words through all modes on the shared server, then compares the sums on other pages,
 * so each session adds to the ones before. The second needs days to pass, so it starts a server
 * whose clock it can move and keeps the browser's clock in step. In both, the chapter list is
 * replaced by a small one, which fixes the number of cards.
 */
import { expect, test, type Page } from '@playwright/test';
import type { Chapter } from '../src/lib/data/types';
import { register } from './support/learner';
import { startServer, type TestServer } from './support/server';

/**
 * No translation is part of another one. The quiz looks for its button by a part of the name, so
 * 'cat' beside 'catfish' would match twice.
 */
const words: Record<string, string> = {
	'der Hund': 'dog',
	'die Katze': 'cat',
	'das Schaf': 'sheep',
	'die Ziege': 'goat'
};

const chapter = {
	id: 1,
	level: 'A1',
	titleKey: 'Tiere',
	vocabulary: Object.entries(words).map(([word, translation]) => ({ word, translation })),
	lessons: [{ id: 1, title: 'Auf dem Hof', type: 'vocab', estimatedMinutes: 3, exercises: [] }]
} as Partial<Chapter>;

async function startTraining(page: Page, mode: string) {
	await page.goto('/vocab');
	await page.getByRole('button', { name: mode }).click();
	await page.getByRole('button', { name: 'Start training (4 cards)' }).click();
}

/** Answers all words of a session. The last answer leads straight to its end. */
async function answerAll(page: Page, answer: () => Promise<void>) {
	// The counter is awaited before each answer, so that no key is meant for the next word but
	// lands on the last one. The 4 is the number of entries in words.
	for (let place = 1; place <= 4; place++) {
		await expect(page.getByText(`${place} / 4`)).toBeVisible();
		await answer();
		if (place < 4) await page.getByRole('button', { name: 'Continue →' }).press('Enter');
	}
	await expect(page.getByRole('heading', { name: 'Training complete!' })).toBeFocused();
}

test('words are learned in all four modes, and the learner reaches the next level', async ({
	page,
	context,
	baseURL
}) => {
	await page.route('**/api/chapters/enriched?lang=de', (route) =>
		route.fulfill({ json: { chapters: [chapter] } })
	);
	await register(context, baseURL);
	// Turns the heading into its translation: 'der Hund' gives 'dog'.
	const shownWord = async () => words[(await page.getByRole('heading', { level: 2 }).textContent())!.trim()];

	// What is to be typed can only be heard.
	let heard = '';
	page.on('request', (request) => {
		if (request.url().endsWith('/api/audio/tts')) heard = request.postDataJSON().text;
	});
	await startTraining(page, 'Listening');
	await answerAll(page, async () => {
		// The request for the sound may come later than the counter, so this waits for it.
		await expect.poll(() => heard).not.toBe('');
		await page.getByRole('textbox').fill(heard);
		// Emptied before Enter, so that the next round can't take the old word and a request for
		// the new one isn't wiped out.
		heard = '';
		await page.keyboard.press('Enter');
	});
	await expect(page.getByText('100%')).toBeVisible();

	await startTraining(page, 'Typing');
	await answerAll(page, async () => {
		// keyboard.type writes to whatever has the focus, so the field must have it first.
		await expect(page.getByRole('textbox')).toBeFocused();
		await page.keyboard.type(await shownWord());
		await page.keyboard.press('Enter');
	});

	await startTraining(page, 'Quiz');
	await answerAll(page, async () => {
		const option = page.getByRole('button', { name: await shownWord() });
		// Answers by the key that the option itself names, which checks the shortcut along with
		// the answer.
		await page.keyboard.press((await option.getAttribute('data-letter')) ?? '');
	});

	await startTraining(page, 'Flashcards');
	for (let place = 1; place <= 4; place++) {
		await expect(page.getByText(`${place} / 4`)).toBeVisible();
		await expect(page.getByRole('button', { name: 'Easy' })).toBeHidden();
		await page.keyboard.press('Enter');
		// Three cards are rated Easy and the last one Hard, which gives the 3/4 below.
		await page.getByRole('button', { name: place < 4 ? 'Easy' : 'Hard' }).click();
	}
	await expect(page.getByText('3/4')).toBeVisible();
	await expect(page.getByText('+13')).toBeVisible();

	await page.goto('/vocab');
	// An array compares number and order of the elements too.
	await expect(page.getByRole('definition')).toHaveText(['4', '3', '0', '1']);
	await page.goto('/home');
	// Of the 61 XP, 13 come from the flashcards, which leaves 48 for what came before them.
	await expect(page.getByText('61 XP earned today · 🎉 Goal reached!')).toBeVisible();
	await page.goto('/feed');
	await expect(page.getByText('🥉 Lv.2')).toBeVisible();
});

let server: TestServer | undefined;
// The first test starts no server, and then there is nothing to stop.
test.afterEach(() => server?.stop());

test('a missed day is made good, and the streak earns an achievement', async ({ browser }) => {
	server = await startServer(4181);
	const context = await browser.newContext({ baseURL: server.url });
	const page = await context.newPage();
	await page.route('**/api/chapters/enriched?lang=de', (route) =>
		route.fulfill({ json: { chapters: [{ ...chapter, vocabulary: [{ word: 'ja', translation: 'yes' }] }] } })
	);
	const questions = Array.from({ length: 10 }, (_, i) => ({
		id: `${i}`,
		level: 'A1',
		topic: 'Tiere',
		question: `Question ${i}`,
		options: ['this', 'that'],
		correctAnswer: 0
	}));
	await page.route('**/api/quiz/pool?*', (route) => route.fulfill({ json: { questions } }));

	const setClock = async (time: string) => {
		// The server's clock goes on from this time, while the page's stands still at it. That
		// keeps the hours left in the dialog exact.
		server?.setClock(time);
		await page.clock.setFixedTime(time);
	};
	const learn = async () => {
		await page.goto('/vocab');
		await page.getByRole('button', { name: 'Start training (1 cards)' }).click();
		await page.getByText('Tap to reveal').click();
		// Waits for the server's answer, since the next step may move the clock or leave the page
		// before the day is counted.
		const report = page.waitForResponse('**/api/activity');
		await page.getByRole('button', { name: 'Easy' }).click();
		expect((await report).ok()).toBe(true);
	};

	// Set before the account is opened, so that it doesn't begin on the real date.
	await setClock('2026-03-03T12:00:00Z');
	await register(context, server.url);
	await learn();
	await setClock('2026-03-04T12:00:00Z');
	await learn();

	// The one freeze saves Thursday, and nothing saves Friday.
	await setClock('2026-03-07T18:00:00Z');
	// At 18:00 UTC six hours of Saturday are left. Tuesday and Wednesday made a streak of 2, and
	// learning now lifts it to 3: the missed days are bridged but add nothing.
	await page.goto('/feed');
	const rescue = page.getByRole('dialog', { name: 'Your streak is at risk!' });
	await expect(rescue).toContainText('2 day streak');
	await expect(rescue).toContainText('6h 0m left to save your streak!');
	await learn();

	await page.goto('/feed');
	await expect(page.getByRole('button', { name: '🔥 3' })).toBeVisible();
	for (let i = 0; i < 10; i++) {
		// 'this' has index 0, the correct answer of all ten questions.
		await page.getByRole('button', { name: 'this' }).click();
		await page.getByRole('button', { name: 'Continue' }).click();
	}
	// By key: a second click at the same place would count as a double one.
	await page.getByRole('button', { name: 'Continue' }).press('Enter');
	await expect(page.getByRole('dialog')).toContainText('Warmed up');
});
