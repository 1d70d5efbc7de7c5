// @vitest-environment jsdom
import { afterEach, expect, it, vi } from 'vitest';
import { readVocabCards } from '$lib/stores/vocabCards';
import { WordPopup } from './wordPopup.svelte';

/**
 * `as const` keeps values such as 'language' and 'A2' as literal types, where plain strings would
 * be too wide for the constructor.
 */
const article = {
	slug: 'rain',
	mode: 'language',
	title: 'Rain',
	description: '',
	category: '',
	coverEmoji: '',
	readingTime: 1,
	publishedAt: '',
	body: '',
	targetLang: 'en',
	level: 'A2'
} as const;

/**
 * A response can be read once, so the mocks call this anew for each request.
 */
const respond = (body: unknown, status = 200) => new Response(JSON.stringify(body), { status });
const fetchMock = vi.fn<typeof fetch>();
vi.stubGlobal('fetch', fetchMock);

afterEach(() => {
	// The cards are kept in `localStorage` and would otherwise show up in the next test.
	localStorage.clear();
	vi.restoreAllMocks();
});

it('saves a translated word once', async () => {
	fetchMock.mockImplementation(async () =>
		respond({ translation: 'der Griff', contextHint: 'zum Festhalten' })
	);
	const popup = new WordPopup(article);
	// Not awaited on purpose: the popup is still loading, so the `save` that follows must store
	// nothing.
	const answered = popup.open('handle');
	popup.save();
	expect(readVocabCards('en')).toEqual([]);
	await answered;
	popup.save();
	// Opening the same word again resets `isSaved`, although its card is already in the list.
	await popup.open('handle');
	expect(popup.isSaved).toBe(false);
	// Saving again reports success, yet the list below still holds a single card.
	popup.save();
	expect(popup.isSaved).toBe(true);
	expect(readVocabCards('en')).toEqual([
		{
			word: 'handle',
			translation: 'der Griff',
			example: 'zum Festhalten',
			interval: 1,
			ease: 2.5,
			streak: 0,
			lastSeen: 0,
			totalSeen: 0,
			totalCorrect: 0,
			dueDate: expect.any(Number),
			chapterId: 0,
			chapterTitle: 'Gelesen: Rain',
			level: 'A2'
		}
	]);
});

// Columns: name, answer, text shown, number of saved cards. The first three end in the same way,
// with "…" and no card. In the last the request succeeded, so the word stands in for its
// translation and is saved.
it.each([
	['a failed request', () => Promise.reject(new TypeError('offline')), '…', 0],
	['an error status', async () => respond({ error: 'no service' }, 503), '…', 0],
	['an answer that is no JSON', async () => new Response('<html>'), '…', 0],
	['an answer without a translation', async () => respond({}), 'handle', 1]
])('after %s', async (_, answer, shown, saved) => {
	fetchMock.mockImplementation(answer);
	const popup = new WordPopup(article);
	await popup.open('handle');
	popup.save();
	expect(popup.translation).toBe(shown);
	expect(readVocabCards('en')).toHaveLength(saved);
});

it('ignores the late answer for an earlier word', async () => {
	let answerFirst: (answer: Response) => void = () => {};
	// The first request hangs until `answerFirst` is called, while the second is answered at once.
	// That puts the answers in the reverse order of the taps.
	fetchMock.mockImplementationOnce(() => new Promise((resolve) => (answerFirst = resolve)));
	fetchMock.mockImplementationOnce(async () => respond({ translation: 'nass' }));
	const popup = new WordPopup(article);
	const first = popup.open('handle');
	await popup.open('wet');
	// Arrives when "wet" is already shown. Without the request counter, "der Griff" would now
	// stand beside "wet".
	answerFirst(respond({ translation: 'der Griff' }));
	await first;
	expect([popup.word, popup.translation]).toEqual(['wet', 'nass']);
});

it('leaves a word list that it cannot read as it is, and says so', async () => {
	// Keeps the expected message out of the test output and records it for the check at the end.
	vi.spyOn(console, 'error').mockImplementation(() => {});
	// The key ends in the article's language, and the value is no valid JSON.
	localStorage.setItem('skolvana-vocab-en', '{broken');
	fetchMock.mockImplementation(async () => respond({ translation: 'nass' }));
	const popup = new WordPopup(article);
	await popup.open('wet');
	popup.save();
	expect(popup.isSaved).toBe(false);
	// The broken text must survive: writing a new list over it would lose whatever it still holds.
	expect(localStorage.getItem('skolvana-vocab-en')).toBe('{broken');
	expect(console.error).toHaveBeenCalledWith('Failed to save vocab');
});
