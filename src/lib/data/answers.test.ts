/*
 * Pins down how forgiving the judging of answers is. Typed answers are compared after normalizing,
 * while ordered tiles are compared word by word and forgive only upper and lower case.
 */
import { describe, expect, it } from 'vitest';
import { editDistance, furtherAnswers, isAccepted, isNearMiss, isRightAnswer } from './answers';
import { IDK_ANSWER, type FillBlank, type Reorder } from './types';

const base = { id: 'x', level: 'A1' } as const;
const gap = (answer: string, ...acceptableAnswers: string[]): FillBlank => ({
	...base,
	type: 'fill-blank',
	prompt: '_____',
	answer,
	acceptableAnswers
});

describe('a typed answer', () => {
	it.each([
		['bonjour', ' Bonjour. '],
		['Ça va', 'ca va'],
		['ca va', 'Ça  va?!'],
		['schön', 'SCHON'],
		["l'ami", 'l´ami'],
		["l'ami", 'l’ami'],
		['er sagt "ja"', 'er sagt „ja“'],
		['er sagt "ja"', 'er sagt «ja»'],
		['E-Mail', 'e–mail'],
		['-5', '−5'],
		['コーヒー', 'コーヒー'],
		[',', ' , '],
		['?', '?']
	])('%s is met by %s', (answer, typed) => {
		expect(isAccepted(gap(answer), typed)).toBe(true);
	});

	// Spaces are trimmed before the final punctuation goes, so "Haus ." ends up as "haus " and
	// differs from "haus".
	it.each([
		['Haus', 'Haus .'],
		['schön', 'schoen'],
		['Straße', 'Strasse'],
		['E-Mail', 'E Mail'],
		['コーヒー', 'コ-ヒ-'],
		[',', '.'],
		['bonjour', IDK_ANSWER]
	])('%s is not met by %s', (answer, typed) => {
		expect(isAccepted(gap(answer), typed)).toBe(false);
	});

	it('may be any of the accepted ones, in whatever language they are stored', () => {
		const exercise = { ...gap('if I could'), acceptableAnswers: ['If I could', { de: 'whether I could' }] };
		expect(isAccepted(exercise, 'Whether I could')).toBe(true);
		expect(furtherAnswers(exercise)).toEqual(['whether I could']);
	});

	it.each([
		[['hätte', 'haette'], []],
		[['Größe', 'Groesse', 'Grösse', 'grosse'], []],
		[['möchte', 'moechte', 'hätte gern', 'haette gern', 'Hätte gern.'], ['hätte gern']],
		[['fünf', 'fuenf', '5'], ['5']]
	])('%j also lists %j', (accepted, further) => {
		// The main answer is passed twice, and its copy must drop out too. Texts are also compared
		// with earlier ones that were dropped: "grosse" goes because of "Grösse", not because of
		// "Größe".
		expect(furtherAnswers(gap(accepted[0], ...accepted))).toEqual(further);
	});

	it('is a near miss when up to two letters differ from the main answer', () => {
		// "Bnjur" lacks two letters and is near, "Bjr" lacks four. "bonjour" is simply right, and
		// "Salu" is close only to a further answer, which doesn't count.
		const near = (typed: string) => isNearMiss(gap('Bonjour', 'Salut'), typed);
		expect(['Bonjur', 'Bnjur', 'Bjr', 'bonjour', 'Salu'].map(near)).toEqual([
			true,
			true,
			false,
			false,
			false
		]);
		expect(editDistance('kitten', 'sitting')).toBe(3);
		expect(editDistance('', 'abc')).toBe(3);
	});
});

it('judges an order by its words, whichever of two equal tiles stands in a place', () => {
	const exercise: Reorder = { ...base, type: 'reorder', words: [], correctOrder: ['Ich', 'bin', 'ich'] };
	expect(isRightAnswer(exercise, ['ich', 'bin', 'Ich'])).toBe(true);
	// Unlike in a typed answer, a comma on a word counts here.
	expect(isRightAnswer(exercise, ['Ich,', 'bin', 'ich'])).toBe(false);
	expect(isRightAnswer(exercise, ['ich', 'bin'])).toBe(false);
	expect(isRightAnswer(exercise, IDK_ANSWER)).toBe(false);
});

it('finds no right word in a sentence without a marked one', () => {
	const exercise = { ...base, type: 'spot-error', sentence: 'a b', correction: '' } as const;
	// No word, one past the end, and no index at all: none equals 0 or 1, the two words that can
	// be tapped.
	for (const errorWordIndex of [-1, 2, undefined]) {
		const verdicts = [0, 1].map((word) => isRightAnswer({ ...exercise, errorWordIndex }, word));
		expect(verdicts).toEqual([false, false]);
	}
});
