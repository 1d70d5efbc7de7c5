// A chat with the tutor. It lives as long as its screen, and nothing of it is stored.
import { tick } from 'svelte';
import { SvelteSet } from 'svelte/reactivity';
import type { TranslateOnlyRequest, TutorReply, TutorRequest } from '$lib/data/apiRecords';
import { t } from '$lib/i18n/i18n.svelte';
import { apiFetch, apiJson } from '$lib/shell/apiClient';
import { randomId } from '$lib/shell/random';
import { deviceStorage } from '$lib/shell/storage';
import { getPrefs } from '$lib/stores/prefs.svelte';
import { currentProfile, targetLanguage } from './openers';
import { extractStreamedReply, readTutorEvents } from './stream';

const COUNT_KEY = 'skolvana-tutor-msg-count';
const HAND_OVER_DELAY = 600;

export interface TutorMessage extends Omit<TutorReply, 'reply'> {
	id: string;
	role: 'user' | 'assistant';
	content: string;
	isStreaming?: boolean;
	showTranslation?: boolean;
}

/** What a conversation asks of its screen. */
interface Screen {
	showEnd(): void;
	focusInput(): void;
}

export class Conversation {
	messages = $state<TutorMessage[]>([]);
	input = $state('');
	topic: string | undefined;
	/** The ids of messages whose translation is under way. */
	readonly translating = new SvelteSet<string>();
	#isSending = $state(false);
	#isHandingOver = $state(false);
	#handOverTimer: ReturnType<typeof setTimeout> | undefined;
	#end = new AbortController();

	constructor(private screen: Screen) {}

	get isSending(): boolean {
		return this.#isSending;
	}
	/** The tutor has not said a word yet. */
	get isOpening(): boolean {
		return this.messages.length === 0;
	}
	/** Nothing else can be sent now. */
	get isBusy(): boolean {
		return this.isOpening || this.#isSending || this.#isHandingOver;
	}

	/** Replaces everything by a first message of the tutor. A reply that is still arriving is never shown. */
	start(greeting: string): void {
		this.topic = undefined;
		this.messages = [{ id: randomId(), role: 'assistant', content: greeting }];
	}

	/** Sends a request for help a moment after the opening. Until then nothing else can take its place. */
	async handOver(request: string, opening: Promise<unknown>): Promise<void> {
		this.#isHandingOver = true;
		await opening;
		if (this.#end.signal.aborted) return;
		this.#handOverTimer = setTimeout(() => {
			this.#isHandingOver = false;
			void this.sendTutorMessage(request);
		}, HAND_OVER_DELAY);
	}

	/** To be called when the screen is left. */
	close(): void {
		clearTimeout(this.#handOverTimer);
		this.#end.abort();
	}

	/** Sends the text, or that of the input field. Ends when the reply has ended, and never fails. */
	async sendTutorMessage(text = this.input): Promise<void> {
		const content = text.trim();
		if (!content || this.isBusy) return;
		this.messages.push({ id: randomId(), role: 'user', content });
		this.input = '';
		this.#isSending = true;
		deviceStorage.set(COUNT_KEY, String((parseInt(deviceStorage.get(COUNT_KEY) ?? '', 10) || 0) + 1));

		const id = randomId();
		this.messages.push({ id, role: 'assistant', content: '', isStreaming: true });
		await this.#show();
		try {
			await this.#receive(id);
		} catch {
			this.#change(id, { content: t('tutor.connectionError') });
		}
		this.#change(id, { isStreaming: false });
		this.#isSending = false;
		if (this.#end.signal.aborted) return;
		await this.#show();
		this.screen.focusInput();
	}

	async #receive(id: string): Promise<void> {
		const body = this.#request();
		const { signal } = this.#end;
		const response = await apiFetch('/api/tutor/chat', { method: 'POST', body, signal });
		if (!response.ok || !response.body) throw new Error(`status ${response.status}`);
		let received = '';
		for await (const { token, done, parsed, error } of readTutorEvents(response.body)) {
			if (token) {
				received += token;
				this.#change(id, { content: extractStreamedReply(received) });
				await this.#show();
			}
			if (done && parsed) this.#finish(id, parsed);
			if (error) throw new Error(error);
		}
	}

	#finish(id: string, { reply, ...extras }: TutorReply): void {
		this.#change(id, {
			...extras,
			...(reply && { content: reply }),
			isStreaming: false,
			showTranslation: false
		});
	}

	#request(): TutorRequest {
		const { userMode, gradeLevel, schoolSubjects } = getPrefs();
		const history = this.messages.filter(({ isStreaming, content }) => !isStreaming || content);
		return {
			messages: history.map(({ role, content }) => ({ role, content })),
			...this.#languages(),
			topic: this.topic,
			learnerProfile: currentProfile() ?? undefined,
			stream: true,
			userMode: userMode || 'adult',
			gradeLevel,
			schoolSubjects: schoolSubjects ?? []
		};
	}

	#languages() {
		const { uiLanguage, cefrLevel } = getPrefs();
		return {
			targetLanguage: targetLanguage(),
			uiLanguage: uiLanguage || 'en',
			cefrLevel: cefrLevel || 'A1'
		};
	}

	/** Fetches the translation of a message and unfolds it. A failure changes nothing. */
	async translateTutorMessage(id: string, text: string): Promise<void> {
		if (this.translating.has(id)) return;
		this.translating.add(id);
		const languages = this.#languages();
		const { uiLanguage } = languages;
		const language = uiLanguage === languages.targetLanguage ? 'English' : uiLanguage;
		const body: TranslateOnlyRequest = {
			messages: [{ role: 'user', content: `Translate the following to ${language}: "${text}"` }],
			...languages,
			translateOnly: true,
			stream: false
		};
		try {
			const { signal } = this.#end;
			const answer = await apiJson<TutorReply & { parsed?: TutorReply }>('/api/tutor/chat', {
				method: 'POST',
				body,
				signal
			});
			const translation = answer.parsed?.reply || answer.parsed?.translation || answer.reply;
			if (translation) this.#change(id, { translation, showTranslation: true });
		} catch {
			// The button is there again.
		}
		this.translating.delete(id);
	}

	toggleTranslation(id: string): void {
		const message = this.messages.find((message) => message.id === id);
		if (message) message.showTranslation = !message.showTranslation;
	}

	/** The message may be gone: then there is nothing to change. */
	#change(id: string, changes: Partial<TutorMessage>): void {
		const message = this.messages.find((message) => message.id === id);
		if (message) Object.assign(message, changes);
	}

	async #show(): Promise<void> {
		await tick();
		if (!this.#end.signal.aborted) this.screen.showEnd();
	}
}
