// When an answer is right.
import { resolveText } from '$lib/i18n/resolveText';
import type {
	ExerciseAnswer,
	FillBlank,
	LocalizedText,
	MultipleChoice,
	Reorder,
	SpotError,
	TrueFalse
} from './types';

/** The text in lower case, without accents, and without the curly quotes and long dashes that phones type. */
export function plainText(text: string): string {
	return text
		.toLowerCase()
		.normalize('NFD')
		.replace(/[\u0300-\u036f]/g, '')
		.replace(/[`´‘’‚‛′]/g, "'")
		.replace(/[„“”‟«»]/g, '"')
		.replace(/[\u2010-\u2015\u2212]/g, '-');
}

/** What two typed answers have in common when they differ only in ways that don't count. */
export function normalizeAnswer(text: string): string {
	const trimmed = text.trim();
	// Where the answer is itself a comma or a dash, nothing may be forgiven.
	if (!/[\p{L}\p{N}]/u.test(trimmed)) return trimmed;
	return plainText(trimmed)
		.replace(/\s+/g, ' ')
		.replace(/[.,!?;:]+$/, '');
}

/** How many letters must be added, dropped or changed to turn one text into the other. */
export function editDistance(a: string, b: string): number {
	let row = Array.from({ length: b.length + 1 }, (_, i) => i);
	for (let i = 1; i <= a.length; i++) {
		const next = [i];
		for (let j = 1; j <= b.length; j++) {
			const changed = row[j - 1] + (a[i - 1] === b[j - 1] ? 0 : 1);
			next.push(Math.min(changed, row[j] + 1, next[j - 1] + 1));
		}
		row = next;
	}
	return row[b.length];
}

interface Typed {
	answer: LocalizedText;
	acceptableAnswers?: LocalizedText[];
}

export function isAccepted({ answer, acceptableAnswers = [] }: Typed, typed: string): boolean {
	const given = normalizeAnswer(typed);
	return [answer, ...acceptableAnswers].some((accepted) => normalizeAnswer(resolveText(accepted)) === given);
}

export function isNearMiss({ answer }: Typed, typed: string): boolean {
	const [given, right] = [typed, resolveText(answer)].map(normalizeAnswer);
	return given !== right && editDistance(given, right) <= 2;
}

const SPELLED_OUT: Record<string, string> = { ä: 'ae', ö: 'oe', ü: 'ue', ß: 'ss' };
const spellOut = (text: string) => text.toLowerCase().replace(/[äöüß]/g, (letter) => SPELLED_OUT[letter]);

/** Whether two texts are the same but for umlauts that are spelled out: accepted, but nothing to learn from. */
export const isSpelledOut = (a: string, b: string): boolean =>
	a.toLowerCase() !== b.toLowerCase() && spellOut(a) === spellOut(b);

/** The accepted answers that are more than another spelling of the one shown as right, or of one before them. */
export function furtherAnswers({ answer, acceptableAnswers = [] }: Typed): string[] {
	const isSame = (a: string, b: string) => normalizeAnswer(a) === normalizeAnswer(b) || isSpelledOut(a, b);
	return [answer, ...acceptableAnswers]
		.map(resolveText)
		.filter((text, i, all) => !all.slice(0, i).some((before) => isSame(before, text)))
		.slice(1);
}

export const countWords = (text: string): number => text.match(/\S+/g)?.length ?? 0;

/** The words of a sentence as they can be tapped; punctuation stays on its word. */
export const wordsOf = (sentence: LocalizedText | undefined): string[] => resolveText(sentence).split(' ');

const sameWord = (a: LocalizedText, b: LocalizedText) =>
	resolveText(a).toLowerCase() === resolveText(b).toLowerCase();

export type JudgedExercise = MultipleChoice | FillBlank | TrueFalse | Reorder | SpotError;

export function isRightAnswer(exercise: JudgedExercise, answer: ExerciseAnswer): boolean {
	switch (exercise.type) {
		case 'multiple-choice':
			return answer === exercise.correctIndex;
		case 'fill-blank':
			return typeof answer === 'string' && isAccepted(exercise, answer);
		case 'true-false':
			return answer === String(exercise.isTrue);
		case 'reorder':
			return (
				Array.isArray(answer) &&
				answer.length === exercise.correctOrder.length &&
				answer.every((word, i) => sameWord(word, exercise.correctOrder[i]))
			);
		case 'spot-error':
			return answer === exercise.errorWordIndex;
	}
}
