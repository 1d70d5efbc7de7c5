import { expect, test } from 'vitest';
import { TARGET_LANGS } from '$lib/data/types';
import { PLACEMENT_QUESTIONS } from './placementQuestions';

test.each(TARGET_LANGS)('the placement questions in "%s"', (language) => {
	const questions = PLACEMENT_QUESTIONS[language];
	expect(questions.map(({ level }) => level)).toEqual(['A1', 'A2', 'B1', 'B2']);
	for (const { q, options } of questions) {
		expect(q.split('___')).toHaveLength(2);
		expect(new Set(options).size).toBe(4);
	}
	// Whoever always taps the same place gets no further than one right answer.
	expect(questions.map(({ correct }) => correct).sort()).toEqual([0, 1, 2, 3]);
});
