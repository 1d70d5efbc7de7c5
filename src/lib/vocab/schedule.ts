// When a word comes up again. Each right answer lengthens the pause, a wrong one begins anew.
import type { VocabCard } from '$lib/stores/vocabCards';

export type VocabRating = 'hard' | 'ok' | 'easy';

export const VOCAB_SESSION_SIZE = 15;

const DAY = 86_400_000;
const PAUSE_AFTER_HARD = 600_000;

const START_EASE = 2.5;
const LEAST_EASE = 1.3;
const EASE_CHANGE: Record<VocabRating, number> = { hard: -0.2, ok: -0.14, easy: 0.1 };

export function newCard(word: string, now: number): VocabCard {
	return {
		word,
		interval: 0,
		ease: START_EASE,
		streak: 0,
		lastSeen: now,
		totalSeen: 0,
		totalCorrect: 0,
		dueDate: 0
	};
}

export function rateCard(card: VocabCard, rating: VocabRating, now: number): VocabCard {
	const isRight = rating !== 'hard';
	const streak = isRight ? card.streak + 1 : 0;
	const interval = nextInterval(streak, card);
	return {
		...card,
		interval,
		ease: Math.max(LEAST_EASE, card.ease + EASE_CHANGE[rating]),
		streak,
		lastSeen: now,
		totalSeen: card.totalSeen + 1,
		totalCorrect: card.totalCorrect + (isRight ? 1 : 0),
		dueDate: now + (interval > 0 ? interval * DAY : PAUSE_AFTER_HARD)
	};
}

/** In days, after so many right answers in a row. */
function nextInterval(streak: number, { interval, ease }: VocabCard): number {
	if (streak < 3) return [0, 1, 6][streak];
	return Math.round(interval * ease);
}

/** How much a word needs to be practised: new words first, then overdue ones, then those that are due soon. */
export function urgency(card: VocabCard | undefined, now: number): number {
	if (!card || card.totalSeen === 0) return 1000;
	const daysOverdue = (now - (card.dueDate ?? 0)) / DAY;
	if (daysOverdue > 0) return 500 + Math.min(50 * daysOverdue, 499);
	return Math.max(0, 50 + 10 * daysOverdue);
}

/** The words of the next session, the most urgent first. Equally urgent ones keep their order. */
export function mostUrgent<Word extends { word: string }>(
	words: readonly Word[],
	cards: ReadonlyMap<string, VocabCard>,
	now: number
): Word[] {
	const scored = words.map((entry) => ({ entry, score: urgency(cards.get(entry.word), now) }));
	scored.sort((a, b) => b.score - a.score);
	return scored.slice(0, VOCAB_SESSION_SIZE).map(({ entry }) => entry);
}
