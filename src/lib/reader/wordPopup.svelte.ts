// The word that a reader has tapped, and its translation.
import type { Article } from '$lib/data/apiRecords';
import { apiJson } from '$lib/shell/apiClient';
import { addVocabCard } from '$lib/stores/vocabCards';

/**
 * Both parts may be missing from an answer, and `open` fills the gaps.
 */
interface Translation {
	translation?: string;
	contextHint?: string;
}

/**
 * Holds the state of one popup for one article. `open` shows the word at once and fills in the
 * translation later; `save` makes a card of what is shown.
 */
export class WordPopup {
	word = $state('');
	translation = $state('');
	hint = $state('');
	isOpen = $state(false);
	isLoading = $state(false);
	isSaved = $state(false);
	#hasFailed = $state(false);
	/** Counted, since the same word can be tapped twice. */
	#latestRequest = 0;
	readonly #article: Article;

	constructor(article: Article) {
		this.#article = article;
	}

	async open(word: string): Promise<void> {
		// Tapping a second word while the first still loads makes this 2, so the answer to request
		// 1 is dropped below.
		const request = ++this.#latestRequest;
		// Must happen before the wait: `isLoading` keeps `save` from storing an empty translation,
		// and it also covers a failure left over from the word before.
		Object.assign(this, { word, translation: '', hint: '', isOpen: true, isLoading: true, isSaved: false });
		const answer = await this.#translate(word);
		if (request !== this.#latestRequest) return;
		this.#hasFailed = answer === null;
		// No usable answer shows "…" and can't be saved. An answer without a translation shows the
		// word itself and can.
		this.translation = answer ? answer.translation || word : '…';
		this.hint = answer?.contextHint ?? '';
		this.isLoading = false;
	}

	/** Without a translation there is nothing to learn. */
	get canSave(): boolean {
		return !this.isLoading && !this.#hasFailed;
	}

	close(): void {
		// A running request goes on and still fills the fields, but doesn't open the popup again.
		this.isOpen = false;
	}

	save(): void {
		const { title, level, targetLang } = this.#article;
		// An article without a learned language has no word list to save to.
		if (!this.word || !targetLang || !this.canSave) return;
		// The card is due at once. Hint and level are left out, not stored empty, when there are
		// none.
		this.isSaved = addVocabCard(targetLang, {
			word: this.word,
			translation: this.translation,
			...(this.hint && { example: this.hint }),
			interval: 1,
			ease: 2.5,
			streak: 0,
			lastSeen: 0,
			totalSeen: 0,
			totalCorrect: 0,
			dueDate: Date.now(),
			chapterId: 0,
			chapterTitle: `Gelesen: ${title}`,
			...(level && { level })
		});
		if (!this.isSaved) console.error('Failed to save vocab');
	}

	/** Null when there is no answer, or one that can't be used. */
	async #translate(word: string): Promise<Translation | null> {
		// The language that the article teaches is the source here, and the translation is German.
		const body = { word, sourceLang: this.#article.targetLang, targetLang: 'de' };
		try {
			return await apiJson<Translation>('/api/translate', { method: 'POST', body });
		} catch {
			// Turning errors into null lets `open` run to its end, so that loading stops after a
			// failure too.
			return null;
		}
	}
}
