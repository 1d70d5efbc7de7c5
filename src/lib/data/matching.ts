// Finding pairs. Two items can hold the same text, so they are told apart by their place: a left and a right item
// with the same number stood together in the exercise.

/** A pair of texts. */
export type Pair = readonly [left: string, right: string];
/** The places of the two items that the learner put together. */
export type Found = readonly [left: number, right: number];

/** "repeated": the texts belong together, but all pairs with these texts are found already. */
export type Verdict = 'right' | 'wrong' | 'repeated';

export function tryPair(pairs: readonly Pair[], found: readonly Found[], [left, right]: Found): Verdict {
	const isTried = ([a, b]: Pair) => a === pairs[left][0] && b === pairs[right][1];
	const existing = pairs.filter(isTried).length;
	if (existing === 0) return 'wrong';
	const taken = found.filter(([l, r]) => isTried([pairs[l][0], pairs[r][1]])).length;
	return taken < existing ? 'right' : 'repeated';
}

const COLOURS = ['#6C5CE7', '#00b894', '#e17055', '#0984e3', '#fdcb6e', '#e84393', '#00cec9', '#a29bfe'];

/** The colour of the n-th pair found, counted from 0. */
export const pairColour = (n: number): string => COLOURS[n % COLOURS.length];
