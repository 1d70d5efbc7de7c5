/*
 * Checks how the feed chooses questions and how it reads them. The level window, the two weights
 * and the draw are tested apart from each other, with small states built by the helpers below, so
 * that a failing case points to one rule. The draw gets its random numbers from a list where the
 * order matters. The last blocks cover the conversion of pool items and the right answer by
 * question type.
 */
import { describe, expect, it } from 'vitest';
import type { CefrLevel, ExerciseType, SubjectKey } from '$lib/data/types';
import { adaptiveWeight, drawBatch, levelWindow, schoolWeight, type PickState } from './picks';
import { getCorrectAnswer, normalizePoolQuestion, type FeedQuestion } from './questions';

const ask = (type: ExerciseType, more: Partial<FeedQuestion> = {}) =>
	({ id: 'q', type, ...more }) as FeedQuestion;
/**
 * Repeats one and the same object, which is enough because the weights only read the answers.
 */
const answers = (count: number, correct: boolean, subject?: SubjectKey) =>
	Array(count).fill({ correct, question: ask('true-false', { _schoolSubject: subject }) });
/**
 * An empty state is neutral: without misses, recent types or subjects those factors are 1, so a
 * case shows just the effect of what it changes.
 */
const state = (changes: Partial<PickState> = {}): PickState => ({
	topicMisses: new Map(),
	recentTypes: [],
	answers: [],
	schoolSubjects: [],
	...changes
});

// A combo of 5 opens one level above the learner's own, 10 opens two, both ending at C2. Multiples
// of 7 come last and win: at 14 a B1 learner would reach C1 but gets A2 as the upper end. A1 has
// nothing below it, so there 7 still allows A2.
it.each([
	['B1', 0, false, 'A1 B1'],
	['B1', 5, false, 'A1 B2'],
	['B1', 10, false, 'A1 C1'],
	['B1', 7, false, 'A1 A2'],
	['B1', 14, false, 'A1 A2'],
	['B1', 0, true, 'A2 B1'],
	['A1', 0, true, 'A1 A1'],
	['A1', 5, false, 'A1 A2'],
	['A1', 7, false, 'A1 A2'],
	['C1', 10, false, 'A1 C2'],
	['C2', 12, false, 'A1 C2']
] as const)('%s at combo %i, struggling %s: %s', (level, combo, struggling, window) => {
	// Has to keep the order of `CEFR_LEVELS`, since the window consists of places in that list.
	const levels: CefrLevel[] = ['A1', 'A2', 'B1', 'B2', 'C1', 'C2'];
	const { lower, upper } = levelWindow(level, combo, struggling);
	expect(`${levels[lower]} ${levels[upper]}`).toBe(window);
});

describe('weights', () => {
	it.each([
		['a new question', ask('true-false'), {}, 1],
		[
			'two misses of its topic',
			ask('true-false', { topic: 'Zeit' }),
			{ topicMisses: new Map([['Zeit', 2]]) },
			2.8
		],
		['a miss without a topic', ask('true-false'), { topicMisses: new Map([['general', 1]]) }, 1.9],
		['a weak topic', ask('true-false', { topic: 'Artikel' }), {}, 1.8],
		['a gap', ask('fill-blank'), {}, 1.2],
		[
			'its type once among the last three',
			ask('reorder'),
			{ recentTypes: ['reorder', 'reorder', 'matching', 'matching'] },
			0.66
		],
		['its type twice', ask('reorder'), { recentTypes: ['reorder', 'matching', 'reorder'] }, 0.22]
	] as [string, FeedQuestion, Partial<PickState>, number][])('%s', (_, question, changes, weight) => {
		// The weights are products of fractions, hence the comparison with a tolerance. Two misses
		// give 1 + 2 * 3 * 0.3 = 2.8.
		expect(adaptiveWeight(question, state(changes), new Set(['Artikel']))).toBeCloseTo(weight);
	});

	it('balances the subjects of a pupil', () => {
		// Ten answers over two subjects make a fair share of 5. Two are below 0.7 * 5 = 3.5 and
		// double the weight; eight are above 1.3 * 5 = 6.5 and cut it to 0.4.
		const busy = state({
			answers: [...answers(2, true, 'mathe'), ...answers(8, true, 'englisch')],
			schoolSubjects: ['mathe', 'englisch']
		});
		const weigh = (_schoolSubject: SubjectKey, at = busy) =>
			schoolWeight(ask('true-false', { _schoolSubject }), at);
		expect(weigh('mathe')).toBe(2);
		expect(weigh('englisch')).toBe(0.4);
		// With a single subject there is nothing to balance.
		expect(weigh('mathe', { ...busy, schoolSubjects: ['mathe'] })).toBe(1);
	});

	it('prefers easy types after three wrong answers', () => {
		const lost = state({ answers: answers(3, false) });
		expect(schoolWeight(ask('multiple-choice'), lost)).toBe(1.5);
		expect(schoolWeight(ask('free-text'), lost)).toBe(0.5);
	});
});

it('draws each question once, by its weight', () => {
	const [light, heavy, none] = ['light', 'heavy', 'none'].map((id) => ask('true-false', { id }));
	const weights = new Map([
		[light, 1],
		[heavy, 8],
		[none, 1]
	]);
	// The weights add up to 10, so 0.5 points to 5, past `light` (1) and into `heavy` (up to 9).
	// Of the remaining 2, 0.9 points to 1.8 and hits `none`. The last draw finds only `light`.
	const draws = [0.5, 0.9, 0];
	const batch = drawBatch(
		[light, heavy, none],
		(question) => weights.get(question)!,
		() => draws.shift()!
	);
	expect(batch).toEqual([heavy, none, light]);
	// Twenty candidates are cut to `PICKS_PER_BATCH`.
	expect(drawBatch(Array(20).fill(light), () => 1)).toHaveLength(15);
});

describe('normalizePoolQuestion', () => {
	it.each([
		[
			{ id: 7, question: 'Was?', prompt: '-', options: ['a', 'b'], correctAnswer: 0, answerIndex: 2 },
			{ id: '7', _poolId: '7', prompt: 'Was?', correctIndex: 0, level: 'B1' }
		],
		[
			{ prompt: 'Wer?', choicesJson: '["a","b"]', answerIndex: 1, level: 'C1' },
			{ _poolId: undefined, prompt: 'Wer?', options: ['a', 'b'], correctIndex: 1, level: 'C1' }
		]
	] as const)('%o', (item, question) => {
		const normal = normalizePoolQuestion(item as object, 'B1');
		expect(normal).toMatchObject(question);
		// The second item has no id of its own and must get a random one, while its `_poolId`
		// stays undefined.
		expect(normal.id).not.toBe('');
	});

	it('refuses options that are no list', () => {
		// This is valid JSON but no list; the next one already fails in the parser.
		expect(() => normalizePoolQuestion({ choicesJson: '{"a":1}' }, 'A1')).toThrow();
		expect(() => normalizePoolQuestion({ choicesJson: '["a"' }, 'A1')).toThrow();
	});
});

it.each([
	[{ type: 'multiple-choice', correctIndex: 2 }, 2],
	[{ type: 'fill-blank', answer: 'bin' }, 'bin'],
	[{ type: 'true-false', isTrue: false }, 'false'],
	[{ type: 'reorder', correctOrder: ['Ich', 'bin'] }, ['Ich', 'bin']],
	[{ type: 'matching', pairs: [{ left: 'ja', right: { en: 'yes' } }] }, ['ja→yes']],
	[{ type: 'spot-error', errorWordIndex: 0 }, 0],
	[{ type: 'free-text' }, '']
])('knows the right answer of %o', (question, answer) => {
	expect(getCorrectAnswer(question as FeedQuestion)).toEqual(answer);
});
