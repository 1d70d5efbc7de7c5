import type { VocabTrainer } from '$lib/vocab/trainer.svelte';
import type { TrainerWord } from '$lib/vocab/wordList';

/** What the cards of all four modes get. */
export interface CardProps {
	trainer: VocabTrainer;
	word: TrainerWord;
}
