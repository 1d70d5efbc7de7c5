/*
 * Puts exercises of several types into words and compares the results with fixed texts. Each row
 * of the table goes through the right answer, the given answer and the explanation; a second test
 * looks at the question that the tutor gets. The expected texts are English, so they hold only
 * while t answers in English.
 */
import { expect, it } from 'vitest';
import { explanationText, givenAnswerText, rightAnswerText, tutorContext } from './answerTexts';
import { IDK_ANSWER, type Exercise, type ExerciseAnswer } from './types';

const make = (task: object) => ({ id: 'x', level: 'A1', ...task }) as Exercise;
/**
 * The second option is empty, so choosing it falls back on its number: index 1 becomes "Option 2".
 */
const choice = make({ type: 'multiple-choice', prompt: 'Farbe?', options: ['rot', ''], correctIndex: 0 });
const gap = make({
	type: 'fill-blank',
	prompt: '_____',
	answer: 'Bonsoir',
	acceptableAnswers: ['Bonsoir', 'bonsoir']
});
/**
 * "gruen" only spells out the umlaut. One word is left, too few for a list of further answers.
 */
const umlaut = make({ ...gap, answer: 'Grün', acceptableAnswers: ['Grün', 'gruen'] });
const order = make({
	type: 'reorder',
	instruction: 'Baue.',
	words: [],
	correctOrder: ['Ich', { de: 'bin' }]
});
/**
 * Both tiles contain a space, and 2 * 2 > 2, so arrows join them. In the order above no tile does,
 * and spaces join them.
 */
const steps = make({
	type: 'reorder',
	instruction: 'Ordne.',
	words: [],
	correctOrder: ['Licht an', 'scharf stellen']
});
const spot = make({ type: 'spot-error', sentence: 'Ich bist da.', errorWordIndex: 1, correction: 'bin' });
const faultless = make({ type: 'spot-error', sentence: 'Ich bin da.', errorWordIndex: -1, correction: '' });
const fact = make({ type: 'true-false', statement: 'Fish fly.', isTrue: false, correction: 'Fish swim.' });
const pairs = make({ type: 'matching', instruction: 'Match.', pairs: [] });

it.each<[Exercise, right: string, answer: ExerciseAnswer, given: string, explanation: string]>([
	[choice, 'rot', 0, 'rot', ''],
	[choice, 'rot', 1, 'Option 2', ''],
	[gap, 'Bonsoir', 'Bonjur', 'Bonjur', 'Also accepted: Bonsoir, bonsoir'],
	[umlaut, 'Grün', 'grau', 'grau', ''],
	[order, 'Ich bin', ['bin', 'Ich'], 'bin Ich', ''],
	[steps, 'Licht an → scharf stellen', ['scharf stellen', 'Licht an'], 'scharf stellen → Licht an', ''],
	[spot, 'bin (instead of "bist")', 2, 'Word 3 chosen', 'The correct form is "bin".'],
	[faultless, '', IDK_ANSWER, "I don't know", 'The correct form is "".'],
	[fact, 'False ✗', 'true', 'True ✓', 'Fish swim.'],
	[pairs, '', ['a↔b', 'c↔d'], 'a↔b,c↔d', '']
])('%o in words', (exercise, right, answer, given, explanation) => {
	expect(rightAnswerText(exercise)).toBe(right);
	expect(givenAnswerText(exercise, answer)).toBe(given);
	expect(explanationText(exercise)).toBe(explanation);
	// An explanation of the exercise's own goes before the one made from its type.
	expect(explanationText({ ...exercise, explanation: { de: 'Darum.' } })).toBe('Darum.');
});

it('tells the tutor what the learner was asked', () => {
	const asked = [choice, order, spot, fact, pairs].map((exercise) => tutorContext(exercise, null).question);
	expect(asked).toEqual(['Farbe?', 'Baue.', 'Ich bist da.', 'Fish fly.', 'Match.']);
});
