// The learner's vocabulary list of each language: one card per word. Trainer, tutor and article reader add to it.
import type { CefrLevel } from '$lib/data/types';
import { deviceStorage } from '$lib/shell/storage';

export interface VocabCard {
	word: string;
	/** Set by the article reader only, like the example and the three last fields. */
	translation?: string;
	example?: string;
	/** In days; 0 when the last answer was wrong. */
	interval: number;
	/** Each interval is the one before times this. */
	ease: number;
	/** Right answers in a row. */
	streak: number;
	/** Milliseconds since 1970, like `dueDate`; 0 before the first answer. */
	lastSeen: number;
	totalSeen: number;
	totalCorrect: number;
	/** Without a meaning while `totalSeen` is 0. */
	dueDate?: number;
	chapterId?: number;
	chapterTitle?: string;
	level?: CefrLevel;
}

const storageKey = (language: string) => `skolvana-vocab-${language}`;

/** Null when something is stored that can't be read. */
export function readVocabCards(language: string): VocabCard[] | null {
	const stored = deviceStorage.get(storageKey(language));
	if (stored === null) return [];
	try {
		const cards: unknown = JSON.parse(stored);
		return Array.isArray(cards) ? cards.filter((card) => typeof card?.word === 'string') : null;
	} catch {
		return null;
	}
}

/** False when nothing could be stored. */
export function writeVocabCards(language: string, cards: VocabCard[]): boolean {
	return deviceStorage.setJson(storageKey(language), cards);
}

/**
 * Adds the card unless the list has one for its word. False when the word is not on the list afterwards: a list that
 * can't be read is left as it is.
 */
export function addVocabCard(language: string, card: VocabCard): boolean {
	const cards = readVocabCards(language);
	if (!cards) return false;
	return cards.some(({ word }) => word === card.word) || writeVocabCards(language, [...cards, card]);
}
