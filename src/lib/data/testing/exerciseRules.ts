// What must hold for an exercise so that a learner can solve it: the app's own rules judge the key.
import { countWords, isAccepted, isRightAnswer, wordsOf } from '../answers';
import { tryPair, type Found, type Pair } from '../matching';
import type { Exercise, LocalizedText } from '../types';

/**
 * Compares the texts as they are. Two language maps are different objects and count as different
 * even with the same content.
 */
const areDifferent = (texts: LocalizedText[]) => new Set(texts).size === texts.length;
/**
 * Lower case and sorting leave just the question of which words there are.
 */
const inOrder = (texts: LocalizedText[]) => texts.map((text) => String(text).toLowerCase()).sort();

/**
 * Yields each rule with its result and tests the key from both sides: the right answer must pass
 * and a wrong one must fail. A type without a case yields nothing and so breaks no rule.
 */
function* rulesFor(exercise: Exercise): Generator<[holds: boolean, rule: string]> {
	switch (exercise.type) {
		case 'multiple-choice': {
			const { options, correctIndex } = exercise;
			yield [options.length > 1 && areDifferent(options), 'the options differ'];
			yield [correctIndex in options && isRightAnswer(exercise, correctIndex), 'one option is right'];
			// The remainder wraps round: after index 3 of four options comes 0.
			yield [!isRightAnswer(exercise, (correctIndex + 1) % options.length), 'the next option is wrong'];
			break;
		}
		case 'fill-blank':
			yield [/__|＿/.test(String(exercise.prompt)), 'there is a gap'];
			yield [isRightAnswer(exercise, String(exercise.answer)), 'the key is accepted'];
			yield [!isRightAnswer(exercise, `${exercise.answer} x`), 'a wrong text is refused'];
			break;
		case 'translation':
			yield [isAccepted(exercise, exercise.answer), 'the key is accepted'];
			yield [!isAccepted(exercise, `${exercise.answer} x`), 'a wrong text is refused'];
			break;
		case 'true-false':
			// Fails when both answers are accepted and when both are refused.
			yield [isRightAnswer(exercise, 'true') !== isRightAnswer(exercise, 'false'), 'one of both is right'];
			break;
		case 'reorder': {
			const { words, correctOrder } = exercise;
			const spare = inOrder(words);
			// A tile that is found is taken out of `spare`, so a word used twice in the solution
			// needs two tiles. `splice` returns the removed tile in a list, which counts as true.
			// Tiles left over are allowed.
			const isThere = (word: string) => spare.includes(word) && spare.splice(spare.indexOf(word), 1);
			yield [inOrder(correctOrder).every(isThere), 'the tiles hold the solution'];
			yield [isRightAnswer(exercise, correctOrder), 'the solution is accepted'];
			// Cut to the solution's length, so extra tiles at the end cannot hide that the first
			// ones already stand in the right order.
			yield [!isRightAnswer(exercise, words.slice(0, correctOrder.length)), 'it is not shown solved'];
			break;
		}
		case 'spot-error': {
			const words = wordsOf(exercise.sentence);
			// Without an index this is -1, which is not in the list, so the first rule fails.
			const marked = exercise.errorWordIndex ?? -1;
			yield [words.length > 1 && marked in words, 'a word of several is marked'];
			yield [isRightAnswer(exercise, marked), 'the marked word is accepted'];
			// Tries word 0, or word 1 if word 0 is the marked one.
			yield [!isRightAnswer(exercise, marked ? 0 : 1), 'another word is refused'];
			yield [words[marked] !== exercise.correction, 'the correction changes the word'];
			break;
		}
		case 'matching': {
			const pairs = exercise.pairs.map(({ left, right }): Pair => [String(left), String(right)]);
			const found: Found[] = [];
			// Plays the exercise through: each pair found is added to `found` before the next is
			// tried. `push` returns the new length, never 0 here, so `every` goes on.
			const canBeFound = pairs.every(
				(_, i) => tryPair(pairs, found, [i, i]) === 'right' && found.push([i, i])
			);
			yield [canBeFound, 'every pair can be found'];
			yield [pairs.some((_, i) => tryPair(pairs, [], [0, i]) === 'wrong'), 'a wrong pair is refused'];
			break;
		}
		case 'free-text': {
			const { minWords, maxWords, exampleAnswer, rubric } = exercise;
			// Without an example the minimum stands in, and the rule just asks that the limits are
			// not reversed.
			const length = exampleAnswer === undefined ? minWords : countWords(exampleAnswer);
			yield [minWords <= length && length <= maxWords, 'the example answer could be handed in'];
			yield [rubric.criteria.length > 0 && rubric.totalMaxPoints > 0, 'there are points to earn'];
		}
	}
}

/** The rules that the exercise breaks. */
export const brokenRules = (exercise: Exercise): string[] =>
	[...rulesFor(exercise)].filter(([holds]) => !holds).map(([, rule]) => rule);
