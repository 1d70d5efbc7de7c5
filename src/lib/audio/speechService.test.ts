/*
 * Checks who speaks, when a call is over and which clips are kept, with the server, the audio
 * player and the browser's voice replaced by fakes. Requests wait until the test answers them, and
 * a clip ends or fails only when the test calls its handler, so the order of overlapping calls is
 * in the test's hands. The fakes write into shared lists that are emptied before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';

/** Requests to the server that wait for their answer. */
let requests: { body: { text: string; lang: string }; answer: (status?: number) => Promise<void> }[];
/**
 * In order of creation. The service sets the two handlers, and the tests call them in place of the
 * browser.
 */
let players: { clip: string; state: 'playing' | 'paused'; onended(): void; onerror(): void }[];
let utterances: { text: string; lang: string; rate: number; onend: (() => void) | null }[];
let released: string[];
let warnings: unknown[];

vi.mock('$lib/shell/apiClient', () => ({
	apiFetch: (_path: string, { body }: { body: { text: string; lang: string } }) =>
		new Promise((resolve) => {
			requests.push({
				body,
				answer: (status = 200) => {
					resolve(new Response(status === 200 ? body.text : null, { status }));
					return settled();
				}
			});
		})
}));

/**
 * A timer runs after the pending promise callbacks, so one round lets a chain of awaits get as far
 * as it can.
 */
const settled = () => new Promise<void>((resolve) => setTimeout(resolve));

/** Starts to speak, and tells whether the call is over. */
async function start(speech: Promise<void>) {
	// An object, so that the test sees the change after this function has returned. Awaiting the
	// speech itself would hang while a clip is still playing.
	const call = { over: false };
	void speech.then(() => (call.over = true));
	await settled();
	return call;
}

async function loadService() {
	// Without the reset, the import would give the same module again, with the clips that earlier
	// tests left in it.
	vi.resetModules();
	return import('./speechService');
}

beforeEach(() => {
	requests = [];
	players = [];
	utterances = [];
	released = [];
	warnings = [];
	// Numbers the clips from 1 as their URLs are made, which tells a kept clip from a new one.
	let clips = 0;
	vi.spyOn(URL, 'createObjectURL').mockImplementation(() => `clip ${++clips}`);
	vi.spyOn(URL, 'revokeObjectURL').mockImplementation((clip) => void released.push(clip));
	vi.spyOn(console, 'warn').mockImplementation((_message, error) => void warnings.push(String(error)));
	vi.stubGlobal(
		'Audio',
		class {
			state = 'paused';
			currentTime = 0;
			constructor(public clip: string) {
				players.push(this as unknown as (typeof players)[number]);
			}
			async play() {
				this.state = 'playing';
			}
			pause() {
				this.state = 'paused';
			}
		}
	);
	vi.stubGlobal(
		'SpeechSynthesisUtterance',
		class {
			constructor(public text: string) {}
		}
	);
	vi.stubGlobal('speechSynthesis', {
		speak: (utterance: (typeof utterances)[number]) => utterances.push(utterance),
		cancel: () => {}
	});
});

test('the server speaks its languages, and each clip is fetched once', async () => {
	const { speak } = await loadService();
	const first = await start(speak('Guten Tag', 'de'));
	expect(requests[0].body).toEqual({ text: 'Guten Tag', lang: 'de' });
	await requests[0].answer();
	expect(players).toMatchObject([{ clip: 'clip 1', state: 'playing' }]);
	// The call lasts until the clip has ended, not just until it starts.
	expect(first.over).toBe(false);
	players[0].onended();
	await settled();
	expect(first.over).toBe(true);

	await start(speak('Guten Tag', 'de'));
	expect(requests).toHaveLength(1);
	expect(players[1].clip).toBe('clip 1');
	// A blank text changes nothing, and another language is another clip.
	await start(speak('  ', 'de'));
	expect(players[1].state).toBe('playing');
	await start(speak('Guten Tag', 'en'));
	expect(requests).toHaveLength(2);
});

test('other languages, and clips that fail, have the voice of the browser', async () => {
	const { speak } = await loadService();
	const portuguese = await start(speak('Bom dia', 'pt'));
	await start(speak('안녕', 'ko'));
	// The fake voice never calls `onend`, so this call is over without a report from the browser.
	expect(portuguese.over).toBe(true);
	expect(requests).toEqual([]);

	await start(speak('Hallo', 'de'));
	await requests[0].answer(503);
	await start(speak('Danke', 'de'));
	await requests[1].answer();
	players[0].onerror();
	await settled();
	// "pt" becomes "pt-BR", while Korean falls back on "en-US". The German texts are here because
	// one request was refused and one clip failed to play.
	expect(utterances).toMatchObject([
		{ text: 'Bom dia', lang: 'pt-BR', rate: 0.9 },
		{ text: '안녕', lang: 'en-US' },
		{ text: 'Hallo', lang: 'de-DE' },
		{ text: 'Danke', lang: 'de-DE' }
	]);
	expect(warnings).toEqual(['Error: TTS 503', 'Error: Audio playback failed']);
});

test('the newest call wins, and every other one is over', async () => {
	const { speak, stopAudio } = await loadService();
	const playing = await start(speak('eins', 'de'));
	await requests[0].answer();
	const waiting = await start(speak('zwei', 'de'));
	expect(players[0].state).toBe('paused');
	expect(playing.over).toBe(true);

	const newest = await start(speak('drei', 'de'));
	// The answers come in reverse: the newest first, then the replaced one with an error. That
	// late failure must not start the browser's voice over the clip that is playing.
	await requests[2].answer();
	await requests[1].answer(503);
	expect(waiting.over).toBe(true);
	expect(players).toHaveLength(2);
	expect(utterances).toEqual([]);

	stopAudio();
	await settled();
	expect(newest.over).toBe(true);
	expect(players[1].state).toBe('paused');

	const stopped = await start(speak('zwei', 'de'));
	stopAudio();
	await requests[3].answer();
	expect(stopped.over).toBe(true);
	expect(players).toHaveLength(2);
	// What came too late has not been kept.
	await start(speak('zwei', 'de'));
	// Eins, zwei, drei, zwei, and now zwei once more.
	expect(requests).toHaveLength(5);
});

test('51 clips are kept, each for its whole text', async () => {
	const { speak } = await loadService();
	// 140 characters that all the texts share, so clips stored under a shortened text would be
	// mixed up.
	const beginning = 'Es war einmal '.repeat(10);
	for (let n = 1; n <= 52; n++) {
		await start(speak(beginning + n, 'de'));
		await requests.at(-1)!.answer();
	}
	expect(requests).toHaveLength(52);
	// The 52nd clip pushes out the first. Text 2 then still plays without a request, while text 1
	// has to be fetched again as the 53rd.
	expect(released).toEqual(['clip 1']);
	await start(speak(beginning + 2, 'de'));
	expect(requests).toHaveLength(52);
	expect(players.at(-1)!.clip).toBe('clip 2');
	await start(speak(beginning + 1, 'de'));
	expect(requests).toHaveLength(53);
});

test('listening exercises speak for themselves', async () => {
	const { speakQuestion, speakAnswer } = await loadService();
	// By the text rules "Hund" would be read for this question, so the silence comes from the
	// service itself.
	const question = { type: 'audio-quiz', prompt: 'Hund' };
	await start(speakQuestion(question, 'de'));
	await start(speakAnswer(question, 'de'));
	await start(speakQuestion(null, 'de'));
	expect(requests).toEqual([]);
	await start(speakAnswer({ type: 'fill-blank', prompt: 'Ich ___', answer: 'bin' }, 'de'));
	expect(requests[0].body.text).toBe('Ich bin');
});
