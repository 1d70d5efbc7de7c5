// @vitest-environment jsdom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Chapter, VocabItem } from '$lib/data/types';
import type { VocabCard } from '$lib/stores/vocabCards';

// The mock outlives vi.resetModules, so each freshly imported trainer also gets the silent speak.
vi.mock('$lib/audio/speechService', () => ({ speak: vi.fn() }));

const STORED = 'skolvana-vocab-de';
const word = (text: string): VocabItem => ({ word: text, translation: { en: `${text} in English` } });
const chapter = (id: number, vocabulary: string[], taught: string[] = []) => ({
	id,
	level: 'A1',
	titleKey: '',
	vocabulary: vocabulary.map(word),
	lessons: [
		{ id: 1, exercises: [], teachMoment: { type: 'vocab-intro', title: '', vocabItems: taught.map(word) } }
	]
});

let chapters: object[];
let reports: unknown[];
beforeEach(() => {
	vi.useFakeTimers({ now: 1_000_000 });
	localStorage.clear();
	reports = [];
	// Repeats on purpose: chapter 1 teaches Katze both in its vocabulary and in a lesson, and Maus
	// twice in one lesson. Chapter 2 has Katze again.
	chapters = [chapter(1, ['Hund', 'Katze'], ['Katze', 'Maus', 'Maus']), chapter(2, ['Katze', 'Kuh'])];
	vi.spyOn(console, 'info').mockReturnValue();
	// Whatever the path, the answer is the current value of chapters. Only bodies sent to
	// /api/activity are collected, so a report made twice would show up as two entries.
	vi.stubGlobal('fetch', async (path: string, options?: RequestInit) => {
		if (path === '/api/activity') reports.push(JSON.parse(String(options?.body)));
		return Response.json({ chapters: chapters as unknown as Chapter[] });
	});
});
afterEach(() => {
	vi.useRealTimers();
	vi.restoreAllMocks();
});

/** The trainer as a new page has it. */
async function openTrainer({ reached = [] as number[], cards = [] as Partial<VocabCard>[] } = {}) {
	const records = reached.map((chapterId) => ({
		chapterId,
		targetLanguage: 'de',
		lessonProgress: [],
		stars: 0
	}));
	localStorage.setItem('skolvana-chapters', JSON.stringify(records));
	// Without cards the key is not written, so a call with none leaves an earlier list in place.
	if (cards.length) localStorage.setItem(STORED, JSON.stringify(cards));
	// Importing anew after the reset gives stores without state from an earlier call. Storage is
	// filled before that, so the records are there whether they are read on import or in open.
	vi.resetModules();
	const { VocabTrainer } = await import('./trainer.svelte');
	const trainer = new VocabTrainer('de');
	await trainer.open();
	return trainer;
}
const storedCards = (): VocabCard[] => JSON.parse(localStorage.getItem(STORED) ?? 'null');

test('words come from the first chapter and those reached, each once per chapter', async () => {
	const list = (trainer: Awaited<ReturnType<typeof openTrainer>>) =>
		trainer.words.map(({ word, chapterId }) => `${word} ${chapterId}`);
	expect(list(await openTrainer())).toEqual(['Hund 1', 'Katze 1', 'Maus 1']);
	// Katze stands here twice because repeats are dropped within a chapter, not between chapters.
	const both = ['Hund 1', 'Katze 1', 'Maus 1', 'Katze 2', 'Kuh 2'];
	expect(list(await openTrainer({ reached: [2] }))).toEqual(both);
});

test('the figures count the words of the list alone', async () => {
	const cards = [
		{ word: 'Katze', streak: 3 },
		{ word: 'Kuh', streak: 2 },
		{ word: 'Hund', streak: 0 },
		{ word: 'from an article', streak: 9 }
	];
	const trainer = await openTrainer({ reached: [2], cards });
	// Katze is in both chapters, so its streak of 3 makes two learned words. Kuh with 2 is being
	// reviewed. Hund with 0 and Maus without a card are new: 2 + 1 + 2 = 5.
	expect(trainer.figures).toEqual({ total: 5, learned: 2, reviewing: 1, new: 2 });
});

test('a session ends with its last word and is reported once', async () => {
	const trainer = await openTrainer();
	trainer.start();
	// Four ratings for three words: the last one comes after the end and must change neither the
	// figures nor the report.
	for (const rating of ['ok', 'hard', 'easy', 'easy'] as const) trainer.rate(rating);
	expect([trainer.phase, trainer.reviewed, trainer.correct, trainer.xp]).toEqual(['done', 3, 2, 9]);
	expect(reports).toEqual([
		{
			type: 'vocab',
			xp: 9,
			targetLanguage: 'de',
			metadata: { reviewed: 3, correct: 2, mode: 'flashcard' }
		}
	]);
	// The surplus rating has not reached the cards either.
	expect(storedCards().map(({ totalSeen }) => totalSeen)).toEqual([1, 1, 1]);
	trainer.start();
	expect([trainer.phase, trainer.position, trainer.reviewed]).toEqual(['review', 0, 0]);
});

test('in the other modes the word stays until the learner goes on', async () => {
	const trainer = await openTrainer();
	// With flashcards, as in the test above, rating alone moves on. Here rate must leave the
	// position to next.
	trainer.mode = 'typing';
	trainer.start();
	trainer.rate('ok');
	expect(trainer.position).toBe(0);
	trainer.next();
	expect(trainer.position).toBe(1);
});

test('a rating keeps the cards that others have added, and replaces a list that nobody can read', async () => {
	const trainer = await openTrainer({ cards: [{ word: 'from before', streak: 1 }] });
	trainer.start();
	// Written past the trainer, which has its session open already. A rating that saved only what
	// was read at the start would lose this card.
	localStorage.setItem(STORED, JSON.stringify([...storedCards(), { word: 'from the tutor', streak: 0 }]));
	trainer.rate('ok');
	const [before, rated, added] = storedCards();
	expect([before.word, rated.totalCorrect, added.word]).toEqual(['from before', 1, 'from the tutor']);
	// Cut off in the middle, so JSON.parse throws on it. storedCards below would throw too if the
	// rating had left this text in place.
	localStorage.setItem(STORED, '{"broken":');
	trainer.rate('ok');
	expect(storedCards()).toHaveLength(3);
});

test('a question has four different options, filled up where words are missing', async () => {
	// Called for its set-up alone: wordList is then imported from the same fresh modules.
	await openTrainer();
	const { choiceOptions } = await import('./wordList');
	const entry = (word: string, translation: string) => ({
		word,
		translation,
		chapterId: 1,
		level: 'A1' as const
	});
	// Only cow can be a wrong option for Hund/dog: hound belongs to the same word, and Köter has
	// the same translation. Two places are left for the filler.
	const words = [entry('Hund', 'dog'), entry('Hund', 'hound'), entry('Köter', 'dog'), entry('Kuh', 'cow')];
	// Pig and cat come twice under different words, so options drawn without removing repeats
	// could show one of them two times.
	const animals = ['pig', 'cat', 'pig', 'cat', 'hen', 'bee'].map((text, i) => entry(`${i}`, text));
	// The order is random, so a single draw could pass by luck.
	for (let draws = 0; draws < 30; draws++) {
		const few = choiceOptions(words[0], words);
		expect(few.options[few.rightIndex]).toBe('dog');
		expect([...few.options].sort()).toEqual(['cow', 'dog', '—', '—']);
		const many = choiceOptions(words[0], [...words, ...animals]);
		expect([new Set(many.options).size, many.options[many.rightIndex]]).toEqual([4, 'dog']);
	}
});
