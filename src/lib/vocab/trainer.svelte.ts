// One visit of the vocabulary trainer: the word list, and session after session of up to 15 words.
import { SvelteMap } from 'svelte/reactivity';
import { speak } from '$lib/audio/speechService';
import { vocabXp, type VocabSessionFigures } from '$lib/data/activity';
import { courseRegistry } from '$lib/data/courseRegistry.svelte';
import type { TargetLang } from '$lib/data/types';
import { shuffle } from '$lib/shell/random';
import { reportActivity } from '$lib/stores/activity';
import { chapterProgressStore } from '$lib/stores/chapterProgress.svelte';
import { readVocabCards, writeVocabCards, type VocabCard } from '$lib/stores/vocabCards';
import { mostUrgent, newCard, rateCard, type VocabRating } from './schedule';
import { buildVocabList, countWords, type TrainerWord } from './wordList';

export type VocabMode = VocabSessionFigures['mode'];

const SPEECH_DELAY = 300;

export class VocabTrainer {
	readonly language: TargetLang;
	phase = $state<'loading' | 'ready' | 'review' | 'reveal' | 'done'>('loading');
	mode = $state<VocabMode>('flashcard');
	/** Of the current word within the session. */
	position = $state(0);
	reviewed = $state(0);
	correct = $state(0);
	/** Whether the current word has been spoken, or is about to be. */
	isSpoken = $state(false);

	#cards = new SvelteMap<string, VocabCard>();
	#sessionWords = $state.raw<TrainerWord[]>([]);
	/** The list as the first session found it. */
	#keptWords = $state.raw<TrainerWord[] | null>(null);

	/** Until the first session begins it follows course and progress: the server's may arrive late. */
	readonly words = $derived.by(() => this.#keptWords ?? buildVocabList(this.language));
	readonly figures = $derived.by(() => countWords(this.words, this.#cards));

	constructor(language: TargetLang) {
		this.language = language;
	}

	get sessionSize(): number {
		return this.#sessionWords.length;
	}

	get current(): TrainerWord | undefined {
		return this.#sessionWords[this.position];
	}

	get xp(): number {
		return vocabXp(this);
	}

	async open(): Promise<void> {
		await courseRegistry.loadChapters(this.language);
		chapterProgressStore.init();
		for (const card of readVocabCards(this.language) ?? []) this.#cards.set(card.word, card);
		this.phase = 'ready';
	}

	start(): void {
		this.#keptWords = this.words;
		this.#sessionWords = shuffle(mostUrgent(this.words, this.#cards, Date.now()));
		this.reviewed = 0;
		this.correct = 0;
		this.#show(0);
	}

	reveal(): void {
		if (this.phase === 'review') this.phase = 'reveal';
	}

	/** Flashcards go on by themselves; the other modes first show what was right. */
	rate(rating: VocabRating): void {
		const { current } = this;
		if (!current || this.phase === 'done') return;
		this.reviewed++;
		if (rating !== 'hard') this.correct++;
		this.#keep(current.word, rating);
		if (this.position + 1 >= this.sessionSize) this.#finish();
		else if (this.mode === 'flashcard') this.next();
	}

	next(): void {
		if (this.position + 1 < this.sessionSize) this.#show(this.position + 1);
	}

	say(entry = this.current): void {
		this.isSpoken = true;
		if (entry) void speak(entry.word, this.language);
	}

	#show(position: number): void {
		this.position = position;
		this.phase = 'review';
		this.isSpoken = false;
		const { current } = this;
		// Not called off when the learner goes on: the next word cuts in by itself.
		setTimeout(() => this.say(current), SPEECH_DELAY);
	}

	#keep(word: string, rating: VocabRating): void {
		const now = Date.now();
		this.#cards.set(word, rateCard(this.#cards.get(word) ?? newCard(word, now), rating, now));
		// Another window, the tutor or the reader may have added words since this page was opened.
		const added = readVocabCards(this.language)?.filter((stored) => !this.#cards.has(stored.word)) ?? [];
		writeVocabCards(this.language, [...this.#cards.values(), ...added]);
	}

	#finish(): void {
		this.phase = 'done';
		const { xp, language, reviewed, correct, mode } = this;
		reportActivity({
			type: 'vocab',
			xp,
			targetLanguage: language,
			metadata: { reviewed, correct, mode }
		});
	}
}
