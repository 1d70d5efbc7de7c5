// The rules of the placement test: which question comes next, when enough was asked, and the level at the end.
import type { CefrLevel } from '$lib/data/types';
import { randomIntInclusive } from '$lib/shell/random';

export interface PlacementQuestion {
	/** A sentence with one gap, "___". No two questions of a bank have the same. */
	q: string;
	/** Four answers, shown in this order. */
	options: string[];
	/** The place of the right option. */
	correct: number;
	level: CefrLevel;
}

export interface PlacementAnswer {
	level: CefrLevel;
	isRight: boolean;
}

export const PLACEMENT_LEVELS = ['A1', 'A2', 'B1', 'B2', 'C1'] as const satisfies CefrLevel[];
export const MIN_PLACEMENT_ANSWERS = 5;
export const MAX_PLACEMENT_ANSWERS = 10;

/** Rungs to look at around the learner's own, nearest first. */
const PICK_OFFSETS = [0, -1, 1, -2, 2];

/** A question that was not asked yet, from the learner's rung of the ladder or one close to it. */
export function pickPlacementQuestion(
	bank: PlacementQuestion[],
	levelIndex: number,
	asked: PlacementQuestion[]
): PlacementQuestion | undefined {
	const seen = new Set(asked.map(({ q }) => q));
	for (const offset of PICK_OFFSETS) {
		const level = PLACEMENT_LEVELS[levelIndex + offset];
		const open = bank.filter((question) => question.level === level && !seen.has(question.q));
		if (open.length > 0) return open[randomIntInclusive(0, open.length - 1)];
	}
	return undefined;
}

/** The learner has settled once the last three questions were of one level. */
export function isPlacementFinished(answers: PlacementAnswer[]): boolean {
	if (answers.length < MIN_PLACEMENT_ANSWERS) return false;
	if (answers.length >= MAX_PLACEMENT_ANSWERS) return true;
	return new Set(answers.slice(-3).map(({ level }) => level)).size === 1;
}

/** The highest level of which at least half was answered right. */
export function computePlacementLevel(answers: PlacementAnswer[]): CefrLevel {
	const isReached = (level: CefrLevel) => {
		const ofLevel = answers.filter((answer) => answer.level === level);
		const right = ofLevel.filter(({ isRight }) => isRight).length;
		return right > 0 && right / ofLevel.length >= 0.5;
	};
	return PLACEMENT_LEVELS.findLast(isReached) ?? 'A1';
}
