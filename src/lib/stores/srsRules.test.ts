/*
 * Pins the rules of repetition to exact numbers. The time is passed in as a number and chance as a
 * function, so the same input gives the same result. The first half sends single cards and topics
 * through a series of answers. The rest checks what is worked out from whole lists: the suggested
 * level, the order of due cards, the mixing of questions and the sums.
 */
import { describe, expect, it } from 'vitest';
import type { ExerciseType } from '$lib/data/types';
import {
	dueCards,
	mixDueQuestions,
	newCard,
	reviewCard,
	statsOf,
	suggestLevel,
	suggestTopicLevel,
	updateTopicDifficulty,
	type PractisedQuestion,
	type ReviewCard,
	type TopicDifficulty
} from './srsRules';

const NOW = Date.parse('2026-03-05T10:00:00.000Z');
/**
 * ISO text so many minutes from the fixed time: `after(4)` is 10:04, `after(-1)` is 09:59.
 */
const after = (minutes: number) => new Date(NOW + minutes * 60_000).toISOString();
const question = { id: 'q1', type: 'fill-blank', topic: 'Artikel', level: 'A2' } as const;
const card = (changes: Partial<ReviewCard> = {}) => ({ ...newCard(question, NOW), ...changes });
/**
 * The default of 4000 ms leaves the ease as it is, so the time matters only where a test sets it.
 * The last argument replaces chance and is the wait in minutes after a wrong answer.
 */
const answer = (before: ReviewCard, correct: boolean, timeMs = 4000) =>
	reviewCard(before, { correct, timeMs, targetLanguage: 'it' }, NOW, () => 4);

describe('reviewCard', () => {
	// Early steps are fixed: 1 minute, 10 minutes, then 1440, a day. After that the interval is
	// multiplied by the ease: 1440 × 2.5 = 3600. The last row would give 500,000 and is held at
	// 259,200, which is 180 days. At the same interval, the fifth right answer in a row makes a
	// card mastered, the fourth doesn't.
	it.each([
		['new', 0, 0, 2500, 'learning', 1, 2.6],
		['learning', 1, 0, 3000, 'learning', 10, 2.5],
		['learning', 1, 1, 6000, 'review', 1440, 2.36],
		['review', 1440, 2, 4000, 'review', 3600, 2.5],
		['review', 9000, 3, 4000, 'review', 22500, 2.5],
		['review', 9000, 4, 4000, 'mastered', 22500, 2.5],
		['mastered', 200_000, 9, 4000, 'mastered', 259_200, 2.5]
	] as const)(
		'after a right answer: %s at %i minutes, streak %i, in %i ms',
		(stage, intervalMinutes, streak, timeMs, nextStage, nextInterval, nextEase) => {
			const next = answer(card({ stage, intervalMinutes, streak }), true, timeMs);
			expect(next).toMatchObject({
				stage: nextStage,
				intervalMinutes: nextInterval,
				streak: streak + 1,
				totalSeen: 1,
				totalCorrect: 1,
				lapses: 0,
				dueAt: after(nextInterval),
				targetLanguage: 'it'
			});
			// The ease comes from sums of decimal fractions, which needn't be exact.
			expect(next.easeFactor).toBeCloseTo(nextEase);
		}
	);

	// A mistake costs 0.2 of ease but never leads below 1.3, so 1.4 loses only 0.1. The long
	// interval of 5000 minutes no longer counts: the card is due again in 4.
	it.each([
		['new', 'new', 2.5, 2.3],
		['learning', 'learning', 1.4, 1.3],
		['review', 'learning', 1.3, 1.3],
		['mastered', 'learning', 2.5, 2.3]
	] as const)('after a wrong answer: %s becomes %s', (stage, nextStage, easeFactor, nextEase) => {
		const next = answer(card({ stage, easeFactor, streak: 7, intervalMinutes: 5000 }), false, 500);
		expect(next).toMatchObject({ stage: nextStage, streak: 0, lapses: 1, totalCorrect: 0, dueAt: after(4) });
		expect(next.easeFactor).toBeCloseTo(nextEase);
	});
});

describe('updateTopicDifficulty', () => {
	// Feeds each result into the next call, as the store does, and notes the accuracy after each
	// answer. The topic starts undefined, as for a first answer.
	const run = (answers: boolean[], timeMs = 3000, asked: PractisedQuestion = question) => {
		const accuracies: number[] = [];
		let topic: TopicDifficulty | undefined;
		let practised = card();
		for (const correct of answers) {
			practised = answer(practised, correct);
			topic = updateTopicDifficulty(topic, asked, { correct, timeMs }, [practised], NOW);
			accuracies.push(topic.accuracy);
		}
		return { accuracies, topic: topic! };
	};

	it('counts right answers', () => {
		// Two of three are 66.7 %, rounded to 67.
		expect(run([true, true, false]).accuracies).toEqual([100, 100, 67]);
		expect(run([true, false]).accuracies).toEqual([100, 50]);
	});

	it('still notices mistakes after hundreds of answers', () => {
		// Carrying on the rounded percentage would fail here: after the 201st answer 99.5 becomes
		// 100 again, and so with each further mistake. Counted properly, 200 of 400 are 50 %.
		const { accuracies } = run([...Array(200).fill(true), ...Array(200).fill(false)]);
		expect(accuracies[199]).toBe(100);
		expect(accuracies[399]).toBe(50);
	});

	// Four answers are too few to move anything. The fifth leads from B1 to B2 and the sixth to
	// C1, but only when they are quick: at 4000 ms the level stays despite 100 %.
	it('moves the level from the fifth answer on, one step for each', () => {
		const asked = { ...question, level: 'B1' } as const;
		expect(run(Array(4).fill(true), 3000, asked).topic.suggestedLevel).toBe('B1');
		expect(run(Array(5).fill(true), 3000, asked).topic.suggestedLevel).toBe('B2');
		expect(run(Array(6).fill(true), 3000, asked).topic.suggestedLevel).toBe('C1');
		expect(run(Array(6).fill(true), 4000, asked).topic.suggestedLevel).toBe('B1');
	});

	it('is not held back by one interruption', () => {
		let topic: TopicDifficulty | undefined;
		// The plain mean of these twelve times is about 52,000 ms, far too slow for a step up. The
		// one long pause must not weigh that much.
		for (const timeMs of [2500, 2500, 2500, 2500, 600_000, ...Array(7).fill(2500)]) {
			topic = updateTopicDifficulty(topic, question, { correct: true, timeMs }, [], NOW);
		}
		expect(topic).toMatchObject({ suggestedLevel: 'B1' });
	});

	// A time of 1000 ms is quick, so accuracy decides. Both ends of the scale hold, and the step
	// down begins below 50 %: 49 leads to A1, 50 stays.
	it.each([
		['C2', 100, 'C2'],
		['A1', 0, 'A1'],
		['A2', 49, 'A1'],
		['A2', 50, 'A2']
	] as const)('%s at %i %% leads to %s', (suggestedLevel, accuracy, next) => {
		const topic = { topic: 'Artikel', totalAttempts: 9, averageTimeMs: 1000, accuracy, suggestedLevel };
		expect(suggestTopicLevel(topic)).toBe(next);
	});
});

it('suggests the level with the most votes, of two the higher one', () => {
	const votes = (...levels: [TopicDifficulty['suggestedLevel'], number][]) =>
		suggestLevel(
			levels.map(([suggestedLevel, totalAttempts]) => ({ suggestedLevel, totalAttempts }) as TopicDifficulty)
		);
	expect(votes(['B1', 3], ['A2', 3])).toBe('B1');
	// A2 is ahead here with two topics to one, so the rule for a tie doesn't apply.
	expect(votes(['A2', 3], ['B1', 3], ['A2', 5])).toBe('A2');
	// Two answers are too few for a vote, and without votes the result is A1.
	expect(votes(['C1', 2])).toBe('A1');
});

it('puts the most urgent cards first', () => {
	const cards = [
		card({ id: 'new', stage: 'new' }),
		card({ id: 'mastered', stage: 'mastered' }),
		card({ id: 'review', stage: 'review', dueAt: after(-1) }),
		card({ id: 'older review', stage: 'review', dueAt: after(-2) }),
		card({ id: 'learning', stage: 'learning' }),
		card({ id: 'later', stage: 'learning', dueAt: after(1) }),
		card({ id: 'french', targetLanguage: 'fr' })
	];
	// The stage goes before the date, and within a stage the card that has waited longer comes
	// first. A card due exactly now counts. The one due in a minute and the French one drop out.
	const due = dueCards(cards, 'de', NOW).map(({ id }) => id);
	expect(due).toEqual(['learning', 'older review', 'review', 'mastered', 'new']);
});

it('mixes due questions in after every two or three others', () => {
	const ask = (id: string, type: ExerciseType, topic?: string) => ({ id, type, topic });
	const others = [1, 2, 3, 4, 5, 6].map((n) => ask(`o${n}`, 'true-false', 'Artikel'));
	const urgent = [1, 2, 3].map((n) => ask(`d${n}`, 'reorder'));
	// The card's id matches none of the questions. They count as due by type and topic, where a
	// missing topic stands for `general`.
	const due = [card({ topic: 'general', questionType: 'reorder' })];
	const steps = [2, 3, 2, 2];
	const order = (questions: PractisedQuestion[]) =>
		mixDueQuestions(questions, due, () => steps.shift() ?? 2).map(({ id }) => id);
	// Two others, then d1; three others, then d2; after o6 the others have run out, so d3 follows
	// directly.
	expect(order([...urgent, ...others])).toEqual(['o1', 'o2', 'd1', 'o3', 'o4', 'o5', 'd2', 'o6', 'd3']);
	expect(order(urgent)).toEqual(['d1', 'd2', 'd3']);
	// With nothing due the very same list comes back, not a copy.
	expect(mixDueQuestions(others, [])).toBe(others);
});

it('sums up the cards', () => {
	// New cards are due now and the others in five minutes, which gives the two in `dueNow`.
	const seen = (topic: string, totalSeen: number, totalCorrect: number, stage: ReviewCard['stage']) =>
		card({ topic, totalSeen, totalCorrect, stage, dueAt: after(stage === 'new' ? 0 : 5) });
	const cards = [
		seen('Artikel', 2, 1, 'learning'),
		seen('Artikel', 2, 2, 'review'),
		seen('Uhrzeit', 4, 1, 'new'),
		seen('Farben', 1, 0, 'new')
	];
	// The two cards of `Artikel` are added up: 3 right of 4 make 75 %. `Farben` was seen only once
	// and appears in neither list of topics.
	expect(statsOf(cards, NOW)).toEqual({
		totalCards: 4,
		newCards: 2,
		learningCards: 1,
		reviewCards: 1,
		masteredCards: 0,
		dueNow: 2,
		averageEase: 2.5,
		weakestTopics: [
			{ topic: 'Uhrzeit', accuracy: 25, count: 4 },
			{ topic: 'Artikel', accuracy: 75, count: 4 }
		],
		strongestTopics: [
			{ topic: 'Artikel', accuracy: 75, count: 4 },
			{ topic: 'Uhrzeit', accuracy: 25, count: 4 }
		]
	});
});
