// The app's ear: records the microphone and has the server write down what was said.
import { apiFetch } from '$lib/shell/apiClient';

export interface TranscriptResult {
	/** Empty when nothing was understood, for whatever reason. */
	transcript: string;
	confidence: number;
}

const NOTHING: TranscriptResult = { transcript: '', confidence: 0 };

const MICROPHONE = { echoCancellation: true, noiseSuppression: true, sampleRate: 16_000 };
const CONTAINERS = ['audio/webm;codecs=opus', 'audio/webm'];
const CHUNK_MS = 100;

let recording: { stream: MediaStream; recorder: MediaRecorder; chunks: Blob[] } | null = null;
/** Counts the openings of the microphone, and what has called one off before it was done. */
let latestOpening = 0;

/** Whether it records now. */
export async function startRecording(): Promise<boolean> {
	const opening = ++latestOpening;
	let stream: MediaStream | undefined;
	try {
		stream = await navigator.mediaDevices.getUserMedia({ audio: MICROPHONE });
		if (opening !== latestOpening) {
			release(stream);
			return false;
		}
		const chunks: Blob[] = [];
		const mimeType = CONTAINERS.find((type) => MediaRecorder.isTypeSupported(type)) ?? 'audio/mp4';
		const recorder = new MediaRecorder(stream, { mimeType });
		recorder.ondataavailable = ({ data }) => {
			if (data.size > 0) chunks.push(data);
		};
		recorder.start(CHUNK_MS);
		recording = { stream, recorder, chunks };
		return true;
	} catch (error) {
		console.error('[STT] Microphone access denied:', error);
		release(stream);
		return false;
	}
}

/** Ends the recording and gives what was said. Never fails. */
export async function stopRecording(lang = 'en'): Promise<TranscriptResult> {
	const ended = takeRecording();
	if (!ended) return NOTHING;
	const { stream, recorder, chunks } = ended;
	const wasRecording = recorder.state === 'recording';
	if (wasRecording) {
		// The last chunk comes after the order to stop.
		await new Promise((resolve) => {
			recorder.onstop = resolve;
			recorder.stop();
		});
	}
	release(stream);
	if (!wasRecording || chunks.length === 0) return NOTHING;
	return transcribe(new Blob(chunks, { type: recorder.mimeType || 'audio/webm' }), lang);
}

/** Ends the recording and forgets it. */
export function cancelRecording(): void {
	const ended = takeRecording();
	if (!ended) return;
	if (ended.recorder.state === 'recording') ended.recorder.stop();
	release(ended.stream);
}

function takeRecording() {
	// A microphone that is still opening is let go as soon as it is open.
	latestOpening++;
	const taken = recording;
	recording = null;
	return taken;
}

function release(stream: MediaStream | undefined): void {
	stream?.getTracks().forEach((track) => track.stop());
}

async function transcribe(audio: Blob, lang: string): Promise<TranscriptResult> {
	try {
		const response = await apiFetch(`/api/audio/stt?lang=${encodeURIComponent(lang)}`, {
			method: 'POST',
			headers: { 'content-type': audio.type },
			body: audio
		});
		if (!response.ok) throw new Error(`STT ${response.status}`);
		const { transcript, confidence } = await response.json();
		return { transcript: transcript || '', confidence: confidence || 0 };
	} catch (error) {
		console.error('[STT] Transcription failed:', error);
		return NOTHING;
	}
}
