import type { VocabMode } from './trainer.svelte';

/** In the order in which they are offered. `label` is the key of the text. */
export const VOCAB_MODES: readonly { mode: VocabMode; icon: string; label: string }[] = [
	{ mode: 'flashcard', icon: '📇', label: 'vocab.flashcards' },
	{ mode: 'typing', icon: '✍️', label: 'vocab.typing' },
	{ mode: 'multiple-choice', icon: '🔘', label: 'vocab.quiz' },
	{ mode: 'listening', icon: '🎧', label: 'vocab.listening' }
];
