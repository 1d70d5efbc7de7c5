/*
 * Checks that a later class drops an earlier one of its group, while text-hero (size) and text-ink
 * (colour) both stay.
 */
import { expect, test } from 'vitest';
import { mergeClasses } from './mergeClasses';

test('the later of two classes for one property wins, for our own names too', () => {
	expect(
		mergeClasses(
			'rounded-card shadow-card text-hero p-5',
			undefined,
			'rounded-tail p-2 text-ink shadow-float'
		)
	).toBe('text-hero rounded-tail p-2 text-ink shadow-float');
	expect(mergeClasses('max-w-md animate-sheet', 'max-w-task animate-pop')).toBe('max-w-task animate-pop');
});
