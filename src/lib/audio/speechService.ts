// The app's voice: the server's where it speaks the language, else the browser's. Speech never fails towards its
// callers. The newest call wins: it ends the speech before it, and whoever waits for that is told that it is over.
import { apiFetch } from '$lib/shell/apiClient';
import { getAnswerSpeechText, getQuestionSpeechText, type SpokenQuestion } from './readAloud';

const SERVER_VOICE_LANGS = new Set(['de', 'en', 'es', 'fr', 'it', 'ja']);

const SPEECH_LANG_TAGS: Record<string, string> = {
	de: 'de-DE',
	en: 'en-US',
	es: 'es-ES',
	fr: 'fr-FR',
	pt: 'pt-BR',
	it: 'it-IT',
	ja: 'ja-JP'
};

const MOST_CLIPS = 50;

/** Object addresses of the server's clips, by language and text, oldest first. */
const clipCache = new Map<string, string>();

let latestRequest = 0;
/** Silences what is speaking, and completes the call that waits for it. */
let endSpeech: (() => void) | null = null;

/** Completes when the text has been spoken, or something has ended it. */
export async function speak(text: string, lang = 'en'): Promise<void> {
	if (!text.trim()) return;
	stopAudio();
	const request = ++latestRequest;
	const isCurrent = () => request === latestRequest;
	if (SERVER_VOICE_LANGS.has(lang)) {
		try {
			const clip = await fetchClip(text, lang, isCurrent);
			if (clip && isCurrent()) await playClip(clip);
			return;
		} catch (error) {
			if (!isCurrent()) return;
			console.warn('[Audio] Deepgram TTS failed, falling back to browser:', error);
		}
	}
	await speakByBrowser(text, lang);
}

export function stopAudio(): void {
	latestRequest++;
	endSpeech?.();
	endSpeech = null;
	globalThis.speechSynthesis?.cancel();
}

export async function speakQuestion(question: SpokenQuestion | null | undefined, lang = 'en'): Promise<void> {
	if (!speaksForItself(question)) await speak(getQuestionSpeechText(question), lang);
}

export async function speakAnswer(question: SpokenQuestion | null | undefined, lang = 'en'): Promise<void> {
	if (!speaksForItself(question)) await speak(getAnswerSpeechText(question), lang);
}

const speaksForItself = (question: SpokenQuestion | null | undefined) =>
	question?.type === 'audio-quiz' || question?.type === 'listening-comprehension';

/** Null when the call has been overtaken meanwhile. */
async function fetchClip(text: string, lang: string, isCurrent: () => boolean): Promise<string | null> {
	const key = `${lang}:${text}`;
	const cached = clipCache.get(key);
	if (cached) return cached;
	const response = await apiFetch('/api/audio/tts', { method: 'POST', body: { text, lang } });
	if (!isCurrent()) return null;
	if (!response.ok) throw new Error(`TTS ${response.status}`);
	const bytes = await response.blob();
	if (!isCurrent()) return null;
	if (clipCache.size > MOST_CLIPS) {
		const [oldestKey, oldestClip] = clipCache.entries().next().value!;
		URL.revokeObjectURL(oldestClip);
		clipCache.delete(oldestKey);
	}
	const clip = URL.createObjectURL(bytes);
	clipCache.set(key, clip);
	return clip;
}

function playClip(clip: string): Promise<void> {
	return new Promise((resolve, reject) => {
		const audio = new Audio(clip);
		endSpeech = () => {
			// Pausing reports no end, and makes a start that is still under way fail: so the call ends first.
			resolve();
			audio.pause();
			audio.currentTime = 0;
		};
		audio.onended = () => resolve();
		audio.onerror = () => reject(new Error('Audio playback failed'));
		audio.play().catch(reject);
	});
}

function speakByBrowser(text: string, lang: string): Promise<void> {
	const synthesis = globalThis.speechSynthesis;
	if (!synthesis) return Promise.resolve();
	synthesis.cancel();
	return new Promise((resolve) => {
		const utterance = new SpeechSynthesisUtterance(text);
		utterance.lang = SPEECH_LANG_TAGS[lang] ?? 'en-US';
		utterance.rate = 0.9;
		utterance.pitch = 1;
		utterance.onend = utterance.onerror = () => resolve();
		endSpeech = () => {
			// An utterance to which nothing refers can get lost before its end is reported: this keeps it.
			utterance.onend = utterance.onerror = null;
			resolve();
		};
		synthesis.speak(utterance);
	});
}
