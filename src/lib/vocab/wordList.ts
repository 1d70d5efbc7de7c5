// The words that the trainer asks: those of the chapters that the learner has reached.
import { courseRegistry } from '$lib/data/courseRegistry.svelte';
import type { CefrLevel, ChapterOutline, VocabItem } from '$lib/data/types';
import { resolveText } from '$lib/i18n/resolveText';
import { shuffle } from '$lib/shell/random';
import { chapterProgressStore } from '$lib/stores/chapterProgress.svelte';
import type { VocabCard } from '$lib/stores/vocabCards';

export interface TrainerWord extends Pick<VocabItem, 'word' | 'example' | 'gender'> {
	/** In the interface language. */
	translation: string;
	chapterId: number;
	level: CefrLevel;
}

/** In the order of the course. A word that several chapters teach stands there several times. */
export function buildVocabList(language: string): TrainerWord[] {
	const reached = new Set(chapterProgressStore.getAllProgress(language).map(({ chapterId }) => chapterId));
	return courseRegistry
		.getChapters(language)
		.filter(({ id }) => id === 1 || reached.has(id))
		.flatMap(wordsOf);
}

export function wordsOf({ id, level, vocabulary, lessons }: ChapterOutline): TrainerWord[] {
	const entry = ({ word, translation, example, gender }: VocabItem): TrainerWord => ({
		word,
		translation: resolveText(translation),
		example,
		gender,
		chapterId: id,
		level
	});
	return [...vocabulary, ...lessons.flatMap(({ extraWords }) => extraWords)].map(entry);
}

export function countWords(words: readonly TrainerWord[], cards: ReadonlyMap<string, VocabCard>) {
	const streaks = words.map(({ word }) => cards.get(word)?.streak ?? 0);
	const learned = streaks.filter((streak) => streak >= 3).length;
	const reviewing = streaks.filter((streak) => streak > 0).length - learned;
	return { total: words.length, learned, reviewing, new: words.length - learned - reviewing };
}

const FILLER = '—';

/** Four translations in random order, and which of them is the word's own. */
export function choiceOptions(
	{ word, translation }: TrainerWord,
	words: readonly TrainerWord[]
): { options: string[]; rightIndex: number } {
	const others = new Set(words.filter((other) => other.word !== word).map((other) => other.translation));
	others.delete(translation);
	const wrong = [...shuffle([...others]).slice(0, 3), FILLER, FILLER, FILLER].slice(0, 3);
	const order = shuffle([0, 1, 2, 3]);
	const options = order.map((place) => [translation, ...wrong][place]);
	return { options, rightIndex: order.indexOf(0) };
}
