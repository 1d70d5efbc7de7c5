import { expect, it } from 'vitest';
import { pairColour, tryPair, type Found, type Pair } from './matching';

it('tells pairs from strangers', () => {
	const pairs: Pair[] = [
		['Hund', 'dog'],
		['Katze', 'cat']
	];
	expect(tryPair(pairs, [], [0, 0])).toBe('right');
	expect(tryPair(pairs, [], [0, 1])).toBe('wrong');
});

it('can be finished with equal texts on both sides, in whatever order they are taken', () => {
	// "der" belongs to two words, and "the" to two articles.
	const pairs: Pair[] = [
		['der', 'the'],
		['der', 'who'],
		['die', 'the']
	];
	const found: Found[] = [];
	const attempt = (pair: Found) => {
		const verdict = tryPair(pairs, found, pair);
		if (verdict === 'right') found.push(pair);
		return verdict;
	};
	expect(attempt([1, 2])).toBe('right'); // der – the, with the items of two other pairs
	expect(attempt([0, 0])).toBe('repeated'); // once more der – the: there is no second such pair
	expect(attempt([2, 1])).toBe('wrong');
	expect(attempt([2, 0])).toBe('right');
	expect(attempt([0, 1])).toBe('right');
	expect(found).toHaveLength(pairs.length);
});

it('starts the colours again after the eighth', () => {
	expect(pairColour(8)).toBe(pairColour(0));
	expect(pairColour(4)).toBe('#fdcb6e');
});
