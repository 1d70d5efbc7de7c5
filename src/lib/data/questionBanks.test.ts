// What a program can judge of the question banks. One bank alone: npx vitest run questionBanks -t 'de, bank 2'
import { describe, expect, it } from 'vitest';
import { normalizeAnswer, wordsOf } from './answers';
import { LOCAL_QUESTION_BANKS } from './questionBanks';
import { brokenRules } from './testing/exerciseRules';
import { CEFR_LEVELS, TARGET_LANGS, type Exercise } from './types';

/**
 * The order matters: the figures in `types` are matched by place. For "de, bank 2" they mean 35
 * multiple-choice, 25 fill-blank, 5 true-false, 5 reorder and 4 spot-error.
 */
const TYPES = ['multiple-choice', 'fill-blank', 'true-false', 'reorder', 'spot-error'] as const;

/** Banks with a planned size: questions by type and by level, and how many topics they have. */
const PLANNED: Record<string, { types: number[]; levels: number[]; topics: number; exactly?: true }> = {
	'de, bank 2': { types: [35, 25, 5, 5, 4], levels: [27, 26, 18, 3, 0, 0], topics: 19 },
	'en, bank 2': { types: [35, 29, 8, 5, 6], levels: [23, 21, 24, 15, 0, 0], topics: 34 },
	'es, bank 2': { types: [29, 22, 6, 5, 6], levels: [25, 24, 19, 0, 0, 0], topics: 20 },
	'fr, bank 2': { types: [28, 22, 8, 5, 6], levels: [24, 24, 21, 0, 0, 0], topics: 19 },
	'pt, bank 2': { types: [30, 21, 7, 5, 6], levels: [25, 24, 20, 0, 0, 0], topics: 19 },
	'fr, bank 3': { types: [25, 40, 14, 9, 16], levels: [8, 8, 8, 25, 28, 27], topics: 76, exactly: true }
};
/**
 * For banks that `PLANNED` does not name. These are minimums: the types add up to 25 and the
 * levels to 30, so `LEAST_SIZE` leaves the rest of the mix open.
 */
const FREE: (typeof PLANNED)[string] = { types: [5, 5, 5, 5, 5], levels: [5, 5, 5, 5, 5, 5], topics: 15 };
const LEAST_SIZE = 60;

/**
 * Texts count as equal when they are equal after normalizing, so options need more than a
 * different spelling of the same answer.
 */
const areDifferent = (texts: unknown[]) =>
	new Set(texts.map((text) => normalizeAnswer(String(text)))).size === texts.length;
const isWithin = (value: number, min: number, max: number) => min <= value && value <= max;

/**
 * Yields each rule with whether it holds, and the caller keeps the ones that do not. These rules
 * concern the form of bank questions and come on top of `brokenRules`.
 */
function* formRules(question: Exercise, gap: string): Generator<[holds: boolean, rule: string]> {
	yield [!!question.topic, 'it has a topic'];
	yield [!!question.explanation || question.type === 'true-false', 'it has an explanation'];
	switch (question.type) {
		case 'multiple-choice':
			yield [question.options.length === 4 && areDifferent(question.options), 'four options differ'];
			// The `$` belongs to the last alternative alone: a gap may stand anywhere, a question
			// mark or colon must be the last character. The wide forms count too.
			yield [/__|＿|[?？:：]$/.test(String(question.prompt)), 'it has a gap or ends with ? or :'];
			break;
		case 'fill-blank': {
			const gaps = String(question.prompt).match(/[_＿]+/g) ?? [];
			// Two gaps are filled with "first ... second".
			const wanted = /\.\.\.|…/.test(String(question.answer)) ? 2 : 1;
			// A run of underscores is one gap and must have the exact length, so six underscores
			// fail where five are wanted.
			yield [gaps.length === wanted && gaps.every((one) => one === gap), `the gap is ${gap}`];
			yield [isWithin(question.acceptableAnswers?.length ?? 0, 1, 5), 'one to five answers are accepted'];
			yield [new Set(question.acceptableAnswers).size === question.acceptableAnswers?.length, 'they differ'];
			break;
		}
		case 'true-false':
			yield [question.isTrue || !!question.correction, 'a false statement is corrected'];
			break;
		case 'reorder':
			yield [isWithin(question.words.length, 4, 12), 'it has 4 to 12 tiles'];
			break;
		case 'spot-error': {
			const words = wordsOf(question.sentence);
			// An empty entry among the words fails as well.
			yield [isWithin(words.length, 4, 10) && words.every(Boolean), 'it has 4 to 10 words'];
			break;
		}
		default:
			yield [false, 'the feed has a card for it'];
	}
}

/** Translations of the task: four languages in this order, never the taught one. */
function hasGoodHints({ type, translationHints }: Exercise, bank: string): boolean {
	// Required just for choice, gap and reorder questions of the planned banks. "fr, bank 3" is
	// the exception: it must have no translations at all.
	const isNeeded = bank !== 'fr, bank 3' && bank in PLANNED && /choice|blank|reorder/.test(type);
	if (!translationHints) return !isNeeded;
	// Keys come in the order in which they were written, so a wrong order is found too.
	const codes = Object.keys(translationHints).join();
	const others = ['en', 'de', 'es', 'fr', 'pt'].filter((code) => code !== bank.slice(0, 2));
	// For "de" the others are en, es, fr, pt. Italian and Japanese are not in the list, so five
	// codes remain, and the pattern asks for en and three more codes instead.
	const isFour = others.length === 4 ? codes === others.join() : /^en(,[a-z]{2}){3}$/.test(codes);
	return isFour && bank !== 'fr, bank 3';
}

function* missingIn(bank: Exercise[], name: string): Generator<string> {
	const { types, levels, topics, exactly } = PLANNED[name] ?? FREE;
	// Gives an empty list or one message, so `yield*` adds nothing when the number is right. A
	// surplus is reported just for a bank planned exactly.
	const compare = (label: string, present: number, planned: number) =>
		present < planned || (exactly && present > planned) ? [`${label}: ${present} of ${planned}`] : [];
	for (const [i, type] of TYPES.entries()) {
		yield* compare(type, bank.filter((question) => question.type === type).length, types[i]);
	}
	for (const [i, level] of CEFR_LEVELS.entries()) {
		yield* compare(level, bank.filter((question) => question.level === level).length, levels[i]);
	}
	yield* compare('topics', new Set(bank.map(({ topic }) => topic)).size, topics);
	yield* compare('questions', bank.length, exactly ? 104 : LEAST_SIZE);
	if (name === 'de, bank 2') yield* compare('hints', bank.filter(({ hint }) => hint).length, 3);
	const unexplained = bank.filter(({ explanation }) => !explanation).length;
	// Compared for equality, so too few is wrong as well. With `formRules`, the five in "fr, bank
	// 3" have to be true-false questions.
	if (unexplained !== (exactly ? 5 : 0)) yield `without explanation: ${unexplained}`;
}

/**
 * Awaited before the tests are declared, since `describe.each` and `it.each` need their cases by
 * then.
 */
const languages = await Promise.all(
	TARGET_LANGS.map(async (language) => ({ language, banks: await LOCAL_QUESTION_BANKS[language]() }))
);
/**
 * The name is also the key into `PLANNED`, so its form must match there.
 */
const banks = languages.flatMap(({ language, banks }) =>
	banks.map((bank, i) => ({ name: `${language}, bank ${i + 1}`, bank }))
);

describe.each(banks)('$name', ({ name, bank }) => {
	it('has sound questions', () => {
		const gap = name === 'fr, bank 3' ? '___' : '_____';
		// Collects the faults of the whole bank, so one failing test lists them all with the
		// question ids.
		const faults = bank.flatMap((question) => {
			const form = [...formRules(question, gap)].filter(([holds]) => !holds).map(([, rule]) => rule);
			const broken = [...form, ...brokenRules(question)];
			if (!hasGoodHints(question, name)) broken.push('the translations are as planned');
			return broken.length ? `${question.id}: not true that ${broken.join(', ')}` : [];
		});
		expect(faults).toEqual([]);
	});

	it('is complete', () => expect([...missingIn(bank, name)]).toEqual([]));
});

it.each(languages)('has no question twice in $language', ({ banks }) => {
	// The type is part of the text for the remaining types, so a gap question and a choice may
	// share a prompt. A reorder question is known by its solved sentence, however its tiles are
	// shuffled.
	const texts = banks.flat().map((question) => {
		if (question.type === 'reorder') return question.correctOrder.join(' ');
		if (question.type === 'spot-error') return question.sentence;
		return `${question.type}: ${'prompt' in question ? question.prompt : 'statement' in question && question.statement}`;
	});
	// `indexOf` finds the first place of a text, so just the later copies are listed.
	expect(texts.filter((text, i) => texts.indexOf(text) !== i)).toEqual([]);
});
