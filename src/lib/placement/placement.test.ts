/*
 * Plays whole placement tests with simulated learners on fake timers, and checks the question
 * banks and the level rules on their own. `take` brings a test to its end by stepping the clock
 * past each pause, and `knowing` supplies the answers of a learner with a given level. Which
 * question of a level comes up is random, so what is expected of a run is its levels, not its
 * sentences.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { TARGET_LANGS, type TargetLang } from '$lib/data/types';
import { PLACEMENT_BANKS } from './banks';
import { computePlacementLevel, PLACEMENT_LEVELS, type PlacementQuestion } from './placement';
import { PlacementTest } from './placementTest.svelte';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** Takes a whole test, and gives the levels of its questions and the level at its end. */
function take(language: TargetLang, choose: (question: PlacementQuestion) => number) {
	const onend = vi.fn();
	const placement = new PlacementTest(language, onend);
	while (!placement.result) {
		placement.answerPlacementQuestion(choose(placement.question!));
		// The next question comes only after this pause. Without it `chosen` would stay set,
		// further answers would be ignored, and the loop would never end.
		vi.advanceTimersByTime(800);
	}
	expect(onend).not.toHaveBeenCalled();
	vi.advanceTimersByTime(2200);
	expect(onend).toHaveBeenCalledExactlyOnceWith(placement.result);
	expect(new Set(placement.asked).size).toBe(placement.asked.length);
	return { levels: placement.asked.map(({ level }) => level).join(' '), result: placement.result };
}

/** Knows everything up to a level, and takes a wrong option beyond it. */
const knowing =
	(known: number) =>
	({ level, correct }: PlacementQuestion) =>
		PLACEMENT_LEVELS.findIndex((rung) => rung === level) < known ? correct : (correct + 1) % 4;

// The learner up to B1 swings between B1 and B2 until both are used up. Then A2 is the nearest
// open rung, after it C1, and the tenth answer ends the test.
test.each([
	['nothing', 0, 'A1 A1 A1 A2 A2 A2', 'A1'],
	['A1', 1, 'A1 A2 A1 A2 A1 A2 B1 B1 B1', 'A1'],
	['up to B1', 3, 'A1 A2 B1 B2 B1 B2 B1 B2 A2 C1', 'B1'],
	['everything', 5, 'A1 A2 B1 B2 C1 C1 C1', 'C1']
])('a learner who knows %s', (_, known, levels, result) => {
	expect(take('de', knowing(known))).toEqual({ levels, result });
});

test.each(TARGET_LANGS)('the questions in "%s"', (language) => {
	const bank = PLACEMENT_BANKS[language];
	expect(bank.map(({ level }) => level)).toEqual(PLACEMENT_LEVELS.flatMap((level) => [level, level, level]));
	expect(new Set(bank.map(({ q }) => q)).size).toBe(15);
	for (const { q, options } of bank) {
		// Two parts mean exactly one gap. The second argument names the sentence when the check
		// fails.
		expect(q.split('___'), q).toHaveLength(2);
		expect(new Set(options).size, q).toBe(4);
	}
	const rightOnes = (place: number) => bank.filter(({ correct }) => correct === place).length;
	expect([0, 1, 2, 3].map(rightOnes)).toEqual([6, 5, 4, 0]);
});

test('whoever always taps the same place stays at A1', () => {
	// Questions are drawn at random, so each of the four places gets 50 runs.
	for (let run = 0; run < 200; run++) expect(take('en', () => run % 4).result).toBe('A1');
});

test('half of the answers are enough for a level, and a higher level makes up for a lower one', () => {
	const levelOf = (...answers: [level: 'A1' | 'A2' | 'B1', isRight: boolean][]) =>
		computePlacementLevel(answers.map(([level, isRight]) => ({ level, isRight })));
	expect(levelOf(['A1', false], ['A2', true], ['A2', false])).toBe('A2');
	// One right answer of three at B1 is less than half, and A2, without answers, must not count
	// as reached.
	expect(levelOf(['A1', true], ['B1', true], ['B1', false], ['B1', false])).toBe('A1');
	expect(levelOf(['A2', false])).toBe('A1');
});

test('a second tap does not count, and after leaving nothing goes on', () => {
	const onend = vi.fn();
	const placement = new PlacementTest('ja', onend);
	const { correct } = placement.question!;
	placement.answerPlacementQuestion(correct);
	placement.answerPlacementQuestion(correct);
	vi.advanceTimersByTime(800);
	expect(placement.asked.map(({ level }) => level)).toEqual(['A1', 'A2']);

	placement.answerPlacementQuestion(0);
	// The answer has started a pause; stopping clears its timer, so neither a third question nor
	// the end can follow.
	placement.stop();
	vi.runAllTimers();
	expect(placement.asked).toHaveLength(2);
	expect(onend).not.toHaveBeenCalled();
});
