/*
 * Runs the recorder against a fake microphone, a fake MediaRecorder and a fake server. The test
 * decides when the microphone opens or is refused, so it can cancel in between. What the fakes
 * have seen is set anew before each test, but the recorder module is loaded once and its state
 * passes from test to test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { cancelRecording, startRecording, stopRecording } from './recorder';

const NOTHING = { transcript: '', confidence: 0 };

let openMicrophone: () => void;
let refuseMicrophone: () => void;
let isOpen: boolean;
let supported: string[];
let uploads: { path: string; type: string; text: string }[];
let answer: Response;

// Vitest hoists this above the imports. `uploads` and `answer` are read only when a request is
// made, after `beforeEach` has set them.
vi.mock('$lib/shell/apiClient', () => ({
	apiFetch: async (path: string, { headers, body }: { headers: Record<string, string>; body: Blob }) => {
		uploads.push({ path, type: headers['content-type'], text: await body.text() });
		return answer;
	}
}));

class FakeRecorder {
	static isTypeSupported = (type: string) => supported.includes(type);
	state = 'inactive';
	mimeType: string;
	ondataavailable!: (event: { data: Blob }) => void;
	onstop?: () => void;
	constructor(_stream: unknown, options: { mimeType: string }) {
		this.mimeType = options.mimeType;
	}
	start() {
		this.state = 'recording';
		// Comes before `start` returns, so the handler has to be set by then.
		this.ondataavailable({ data: new Blob(['one ']) });
	}
	stop() {
		this.state = 'inactive';
		// The last chunk and the stop event come after `stop` has returned. Whoever doesn't wait
		// for them loses "two".
		setTimeout(() => {
			this.ondataavailable({ data: new Blob(['two']) });
			this.onstop?.();
		});
	}
}

async function record() {
	const started = startRecording();
	// Exists only once `getUserMedia` has been called, which `startRecording` does before its
	// first wait.
	openMicrophone();
	expect(await started).toBe(true);
}

beforeEach(() => {
	isOpen = false;
	supported = ['audio/webm'];
	uploads = [];
	answer = Response.json({ transcript: 'Guten Tag', confidence: 0.9 });
	const stream = { getTracks: () => [{ stop: () => (isOpen = false) }] };
	const getUserMedia = () =>
		new Promise((resolve, reject) => {
			openMicrophone = () => {
				isOpen = true;
				resolve(stream);
			};
			refuseMicrophone = () => reject(new Error('refused'));
		});
	vi.stubGlobal('navigator', { mediaDevices: { getUserMedia } });
	vi.stubGlobal('MediaRecorder', FakeRecorder);
	vi.spyOn(console, 'error').mockImplementation(() => {});
});

test('what was said is sent whole, in the type that the browser records', async () => {
	await record();
	expect(isOpen).toBe(true);
	expect(await stopRecording('de')).toEqual({ transcript: 'Guten Tag', confidence: 0.9 });
	expect(isOpen).toBe(false);
	// With no container supported, the recorder falls back on audio/mp4. The 503 empties the
	// result, though the audio was sent.
	supported = [];
	answer = new Response(null, { status: 503 });
	await record();
	expect(await stopRecording('fr')).toEqual(NOTHING);
	expect(uploads).toEqual([
		{ path: '/api/audio/stt?lang=de', type: 'audio/webm', text: 'one two' },
		{ path: '/api/audio/stt?lang=fr', type: 'audio/mp4', text: 'one two' }
	]);
});

test('a cancelled recording closes the microphone and sends nothing', async () => {
	await record();
	cancelRecording();
	expect(isOpen).toBe(false);
	expect(await stopRecording()).toEqual(NOTHING);
	expect(uploads).toEqual([]);
});

// The cancel raises the recorder's counter, so the waiting start no longer finds its own number
// when the microphone opens.
test('a microphone that opens after the cancel is closed at once', async () => {
	const started = startRecording();
	cancelRecording();
	openMicrophone();
	expect(await started).toBe(false);
	expect(isOpen).toBe(false);
	await record();
	cancelRecording();
});

test('without a microphone there is nothing to write down', async () => {
	const started = startRecording();
	refuseMicrophone();
	expect(await started).toBe(false);
	expect(await stopRecording()).toEqual(NOTHING);
	// Now the microphone opens before the start fails, so the failure has to release a stream.
	vi.stubGlobal('MediaRecorder', undefined);
	const unusable = startRecording();
	openMicrophone();
	expect(await unusable).toBe(false);
	expect(isOpen).toBe(false);
});
