// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from 'vitest';
import { addVocabCard, readVocabCards, type VocabCard } from './vocabCards';

const KEY = 'skolvana-vocab-fr';
/**
 * Only the fields these tests look at; the ease tells two cards of one word apart.
 */
const card = (word: string, ease = 2.5) => ({ word, ease }) as VocabCard;

beforeEach(() => localStorage.clear());

test('a word gets one card in the list of its language', () => {
	// The second "chat" also gives true, because the word is on the list, but the first card with
	// its ease of 2.5 stays.
	expect([card('chat'), card('chien'), card('chat', 1)].map((added) => addVocabCard('fr', added))).toEqual([
		true,
		true,
		true
	]);
	expect(readVocabCards('fr')).toEqual([card('chat'), card('chien')]);
	expect(readVocabCards('de')).toEqual([]);
});

// The first text is no JSON at all; the others can be parsed but are not lists.
test.each(['{"broken":', '{}', '"chat"', 'null'])('a list that reads %s is left as it is', (stored) => {
	localStorage.setItem(KEY, stored);
	expect([readVocabCards('fr'), addVocabCard('fr', card('chat'))]).toEqual([null, false]);
	expect(localStorage.getItem(KEY)).toBe(stored);
});

test('a full storage is not reported as success', () => {
	vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
		throw new DOMException('full', 'QuotaExceededError');
	});
	expect(addVocabCard('fr', card('chat'))).toBe(false);
	// Otherwise `setItem` would go on throwing in later tests.
	vi.restoreAllMocks();
});
