/*
 * Checks when vocabulary cards come up again and which words a session picks. The current time is
 * passed in as a fixed value, so no clock has to be faked. Cards run through chains of ratings
 * first; then single due dates are turned into urgencies, and those into an order of words.
 */
import { expect, test } from 'vitest';
import type { VocabCard } from '$lib/stores/vocabCards';
import { mostUrgent, newCard, rateCard, urgency, type VocabRating } from './schedule';

const NOW = Date.parse('2026-03-05T12:00:00Z');
const DAY = 86_400_000;

// An interval uses the ease from before the rating: the third 'ok' gives 6 × 2.22, rounded to 13,
// and the fourth 13 × 2.08, rounded to 27.
test.each([
	// ratings, intervals in days, ease after each
	['ok ok ok ok', [1, 6, 13, 27], [2.36, 2.22, 2.08, 1.94]],
	['easy easy easy easy', [1, 6, 16, 45], [2.6, 2.7, 2.8, 2.9]],
	['ok ok hard ok ok ok', [1, 6, 0, 1, 6, 10], [2.36, 2.22, 2.02, 1.88, 1.74, 1.6]],
	['hard hard hard hard hard hard hard', [0, 0, 0, 0, 0, 0, 0], [2.3, 2.1, 1.9, 1.7, 1.5, 1.3, 1.3]]
])('%s', (ratings, intervals, eases) => {
	let card = newCard('Haus', NOW);
	// Each rating works on the card that the previous one returned.
	const seen = ratings.split(' ').map((rating) => (card = rateCard(card, rating as VocabRating, NOW)));
	expect(seen.map(({ interval }) => interval)).toEqual(intervals);
	seen.forEach(({ ease }, i) => expect(ease).toBeCloseTo(eases[i]));
	// An interval of 0 days means a pause of ten minutes.
	expect(seen.map(({ dueDate }) => dueDate)).toEqual(
		intervals.map((days) => NOW + (days ? days * DAY : 600_000))
	);
});

test('a card of the tutor or the reader keeps its own fields', () => {
	// An ease of 1 lies below the minimum, so 'easy' lifts it to 1.3, not 1.1.
	const card = { ...newCard('Haus', 0), interval: 1, ease: 1, translation: 'house', dueDate: undefined };
	expect(rateCard(card, 'easy', NOW)).toEqual({
		word: 'Haus',
		translation: 'house',
		interval: 1,
		ease: 1.3,
		streak: 1,
		lastSeen: NOW,
		totalSeen: 1,
		totalCorrect: 1,
		dueDate: NOW + DAY
	});
});

const due = (word: string, days: number): VocabCard => ({
	...newCard(word, NOW),
	totalSeen: 1,
	dueDate: NOW + days * DAY
});

// Ten days overdue would give 1000, but 999 is the limit, which keeps overdue words behind new
// ones.
test.each([
	[0, 50],
	[2, 30],
	[5, 0],
	[9, 0],
	[-1, 550],
	[-5, 750],
	[-10, 999],
	[-99, 999]
])('a word due in %i days has the urgency %i', (days, score) => {
	expect(urgency(due('Haus', days), NOW)).toBe(score);
});

test('a session takes new words first, then overdue ones, then those due soon', () => {
	const cards = [due('soon', 1), due('late', -3), due('later', 4), due('very late', -8)];
	// The card with no answers and the word with no card both score 1000, so they keep their order
	// from the list.
	const stock = new Map([...cards, newCard('from the tutor', 0)].map((card) => [card.word, card]));
	const words = ['later', 'soon', 'late', 'from the tutor', 'very late', 'new'].map((word) => ({ word }));
	const order = ['from the tutor', 'new', 'very late', 'late', 'soon', 'later'];
	expect(mostUrgent(words, stock, NOW).map(({ word }) => word)).toEqual(order);
	const many = Array.from({ length: 20 }, (_, i) => ({ word: `${i}` }));
	expect(mostUrgent(many, stock, NOW)).toEqual(many.slice(0, 15));
});
