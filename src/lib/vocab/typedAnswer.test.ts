/*
 * Runs isAnswerAccepted over a table of expected texts and typed answers.
 */
import { expect, test } from 'vitest';
import { isAnswerAccepted } from './typedAnswer';

// The forgiven distance grows with length: Haus allows one typo, so "hause" passes and "Hasue",
// two away, fails. A left-out "der " is four away, more than the two that long answers allow.
test.each([
	// expected, typed, accepted
	['der Studiengang / Kurs', ' Kurs', true],
	['der Studiengang / Kurs', 'studiengang', false],
	['(to) go', 'go', true],
	['(to) go', 'to go', true],
	['to go, to walk', 'to go, to walk', false],
	['spring (March, April, May)', 'spring', true],
	['trip (by bike, car or train)', 'trip by bike, car or train', true],
	['Frühling 🌷', 'frühling', true],
	['gehen → ging', 'gehen ging', true],
	['écouter', 'ECOUTER ', true],
	['écouter', 'ecoutre', true],
	['écouter', 'ecou', false],
	['Haus', 'hause', true],
	['Haus', 'Hasue', false],
	['Hut', 'hat', false],
	// What phones make of plain signs. Up to three letters nothing else is forgiven.
	["c'è", 'c’è', true],
	['試験（しけん）', 'しけん', false],
	['ja', '  ', false]
])('%s: "%s" %s', (expected, typed, accepted) => {
	expect(isAnswerAccepted(typed, expected)).toBe(accepted);
});
