/*
 * Talks to the tutor by text, by suggested reply and by voice, with the AI's answers laid down
 * beforehand through teachAi. A text given there has to occur in the request it is meant for, so
 * the sentences typed, clicked or transcribed below must agree with it. The first test covers a
 * streamed reply and one that breaks off; the second covers a question handed over in localStorage
 * and the ways to end a recording.
 */
import { expect, test, type Page } from '@playwright/test';
import { teachAi } from './support/learner';

/**
 * fill also focuses the field, so the Enter that follows goes to it.
 */
async function say(page: Page, text: string) {
	await page.getByPlaceholder('Type your answer...').fill(text);
	await page.keyboard.press('Enter');
}

test('the tutor corrects, translates, and hands over words for the vocabulary trainer', async ({ page }) => {
	const answer = JSON.stringify({
		reply: 'Schön! Und was hast du bestellt? ☕',
		correction: 'Am Samstag war ich in einem Café.',
		grammarTip: 'The verb comes second.',
		suggestedReplies: [{ text: 'Einen Tee.', translation: 'A tea.' }],
		wrongVocab: [{ word: 'ein', correction: 'einem', translation: 'a, dative' }]
	});
	// Cuts the JSON into pieces of up to nine characters, such as '{"reply":' and then '"Schön!
	// U'. The page has to cope with keys and words that arrive in halves.
	await teachAi('ich war in ein Café', { pieces: answer.match(/.{1,9}/gs) });
	await teachAi('Translate the following to en', '{"reply":"Nice! And what did you order?"}');
	await teachAi('Einen Tee.', { pieces: ['{"reply":"Mit Zi'], breakOff: true });

	await page.goto('/tutor');
	await expect(page.getByText('A1 · DE')).toBeVisible();
	await expect(page.getByRole('button', { name: 'Mein Wochenende' })).toBeVisible();
	await say(page, 'Am Samstag ich war in ein Café.');
	await expect(page.getByText('Am Samstag war ich in einem Café.')).toBeVisible();
	await expect(page.getByText('The verb comes second.')).toBeVisible();
	await expect(page.getByPlaceholder('Type your answer...')).toBeFocused();

	await page.getByRole('button', { name: 'Translate' }).last().click();
	await expect(page.getByText('Nice! And what did you order?')).toBeVisible();
	// The same button takes the translation away again.
	await page.getByRole('button', { name: 'Translate' }).last().click();
	await expect(page.getByText('Nice! And what did you order?')).toBeHidden();

	await page.getByRole('button', { name: '+ einem (a, dative)' }).click();
	await expect(page.getByRole('button', { name: '✅ einem' })).toBeDisabled();
	const list = await page.evaluate(() => localStorage.getItem('skolvana-vocab-de'));
	// What is saved is the corrected form, not the learner's 'ein'. The array has one element, so
	// a second entry would fail the check.
	expect(JSON.parse(list!)).toEqual([expect.objectContaining({ word: 'einem', ease: 1 })]);

	// The next reply breaks off, and the learner can go on.
	await page.getByRole('button', { name: 'Einen Tee.' }).click();
	// The piece that had already come, 'Mit Zi', must give way to the message, and the field must
	// be usable again.
	await expect(page.getByText("I can't be reached right now.")).toBeVisible();
	await expect(page.getByText('Mit Zi')).toBeHidden();
	await expect(page.getByPlaceholder('Type your answer...')).toBeEnabled();
});

test('a question from a lesson comes along, and the learner can speak', async ({ page, context }) => {
	await context.grantPermissions(['microphone']);
	await teachAi('Der oder die Sonne?', '{"reply":"Die Sonne ist feminin."}');
	// Runs before the app's scripts, so the question is in place when the tutor first looks, with
	// a timestamp of that moment.
	await page.addInitScript(() => {
		const question = { question: 'Der oder die Sonne?', userAnswer: 'der', correctAnswer: 'die' };
		localStorage.setItem('skolvana-tutor-context', JSON.stringify({ ...question, timestamp: Date.now() }));
	});
	await page.goto('/tutor');
	await expect(page.getByRole('button', { name: 'Mein Wochenende' })).toBeDisabled();
	await expect(page.getByText('Richtige Antwort: die')).toBeVisible();
	await expect(page.getByText('Die Sonne ist feminin.')).toBeVisible();

	// Speaking takes two requests: the recording, known by its file name, gives a plain text, and
	// that text then goes to the tutor as a message.
	await teachAi('recording.webm', 'Und der Mond?');
	await teachAi('Und der Mond?', '{"reply":"Der Mond ist maskulin."}');
	const microphone = page.getByRole('button', { name: 'Mikrofon starten' });
	const stop = page.getByRole('button', { name: 'Aufnahme stoppen' });
	await microphone.click();
	await expect(stop).toBeVisible();
	// Gives the fake microphone time to record something.
	await page.waitForTimeout(300);
	await stop.click();
	await expect(page.getByText('Der Mond ist maskulin.')).toBeVisible();

	// Held down, then slid off: nothing is sent.
	let recordings = 0;
	// Adds 1 for a request to the transcription and 0 for others. It counts on through both the
	// mouse and the touch part and is read once at the end.
	page.on('request', (request) => void (recordings += Number(request.url().includes('/api/audio/stt'))));
	await microphone.hover();
	await page.mouse.down();
	await expect(stop).toBeVisible();
	await page.mouse.move(0, 0);
	await expect(microphone).toBeVisible();
	await page.mouse.up();

	const { x, y, width, height } = (await microphone.boundingBox())!;
	// Playwright's own touchscreen can tap but not hold and slide, so the touches go through the
	// DevTools protocol.
	const devtools = await context.newCDPSession(page);
	const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
		devtools.send('Input.dispatchTouchEvent', { type, touchPoints });
	await touch('touchStart', { x: x + width / 2, y: y + height / 2 });
	await expect(stop).toBeVisible();
	await touch('touchMove', { x: 200, y: 200 });
	await expect(microphone).toBeVisible();
	// No points are passed: the finger has left the screen.
	await touch('touchEnd');
	expect(recordings).toBe(0);
});
