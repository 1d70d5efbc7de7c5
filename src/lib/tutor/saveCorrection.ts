import type { TutorReply } from '$lib/data/apiRecords';
import { addVocabCard } from '$lib/stores/vocabCards';

export type WrongWord = NonNullable<TutorReply['wrongVocab']>[number];

/** Whether the right word is on the vocabulary list afterwards. A new one begins as a weak word. */
export function saveCorrectionToVocab(language: string, { correction }: WrongWord): boolean {
	return addVocabCard(language, {
		word: correction,
		interval: 1,
		ease: 1,
		streak: 0,
		lastSeen: 0,
		totalSeen: 0,
		totalCorrect: 0
	});
}
