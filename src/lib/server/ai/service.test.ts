import { afterAll, afterEach, beforeEach, expect, test, vi } from 'vitest';
import * as v from 'valibot';
import { startFakeAi } from '../../../../e2e/fakeAi.mjs';
import { POST as stt } from '../../../pages/api/audio/stt/+server';
import { POST as tts } from '../../../pages/api/audio/tts/+server';
import { Browser } from '../testing/browser';
import { ask, askForPieces, askJson, AiUnavailable } from './service';

const ai = await startFakeAi();
afterAll(ai.close);

let count = 0;
let browser: Browser;
beforeEach(() => {
	browser = new Browser(`192.0.2.${++count}`);
	vi.stubEnv('AI_URL', `${ai.url}/`);
	vi.stubEnv('AI_KEY', 'key');
	for (const kind of ['TEXT', 'VISION', 'VOICE', 'TRANSCRIPTION'])
		vi.stubEnv(`AI_${kind}_MODEL`, `${kind}-model`);
	vi.spyOn(console, 'error').mockReturnValue();
});
afterEach(() => {
	vi.unstubAllEnvs();
	vi.restoreAllMocks();
	vi.useRealTimers();
});

const event = () => browser.event('POST', '/api/test');
const saying = (content: string) => ({ messages: [{ role: 'user' as const, content }] });
const lastBody = () => JSON.parse(ai.requests.at(-1)!.body);

async function read(pieces: AsyncIterable<string>): Promise<string[]> {
	const all = [];
	for await (const piece of pieces) all.push(piece);
	return all;
}

test('asks without telling who asks', async () => {
	ai.reply('Guten Tag', 'Hallo!');
	const answer = await ask(event(), saying('Guten Tag, ich heiße Ana. ana@example.com'));
	expect(answer).toBe('Hallo!');
	expect(lastBody()).toEqual({
		model: 'TEXT-model',
		messages: [{ role: 'user', content: 'Guten Tag, ich heiße [name]. [email]' }]
	});
	const image = 'data:image/png;base64,AAAA';
	await ask(event(), { ...saying('2 + 2'), image });
	expect(lastBody()).toMatchObject({
		model: 'VISION-model',
		messages: [{ content: [{ text: '2 + 2' }, { image_url: { url: image } }] }]
	});
});

test('reads JSON out of its wrapping, and refuses another form', async () => {
	ai.reply('one', 'Here it is:\n```json\n{"points": 3}\n```');
	ai.reply('two', '{"points": "many"}');
	ai.reply('three', 'I cannot do that.');
	const Points = v.object({ points: v.number() });
	expect(await askJson(event(), saying('one'), Points)).toEqual({ points: 3 });
	await expect(askJson(event(), saying('two'), Points)).rejects.toThrow(AiUnavailable);
	await expect(askJson(event(), saying('three'), Points)).rejects.toThrow(AiUnavailable);
});

test('hands an answer on piece by piece', async () => {
	ai.reply('stream', { pieces: ['Hal', 'lo ', 'ä🙂'] });
	expect(await read(await askForPieces(event(), saying('stream')))).toEqual(['Hal', 'lo ', 'ä🙂']);

	ai.reply('break', { pieces: ['Hal'], breakOff: true });
	const pieces = await askForPieces(event(), saying('break'));
	await expect(read(pieces)).rejects.toThrow(AiUnavailable);

	ai.reply('endless', { pieces: Array(60).fill('x'.repeat(1000)) });
	await expect(read(await askForPieces(event(), saying('endless')))).rejects.toThrow(AiUnavailable);

	ai.reply('busy', { status: 500 });
	await expect(askForPieces(event(), saying('busy'))).rejects.toThrow(AiUnavailable);
});

test('gives up after 30 seconds of silence, or when nobody waits any more', async () => {
	ai.reply('silence', { silent: true });
	const late = new DOMException('', 'TimeoutError');
	const timeout = vi.spyOn(AbortSignal, 'timeout').mockReturnValueOnce(AbortSignal.abort(late));
	await expect(ask(event(), saying('silence'))).rejects.toThrow(AiUnavailable);
	expect(timeout).toHaveBeenCalledWith(30_000);

	vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
	const waiting = expect(askForPieces(event(), saying('silence'))).rejects.toThrow(AiUnavailable);
	await vi.waitFor(() => expect(vi.getTimerCount()).toBeGreaterThan(0));
	await vi.advanceTimersByTimeAsync(30_000);
	await waiting;

	const gone = { ...saying('silence'), signal: AbortSignal.abort() };
	await expect(askForPieces(event(), gone)).rejects.toThrow(AiUnavailable);

	vi.stubEnv('AI_URL', 'http://127.0.0.1:2');
	await expect(ask(event(), saying('silence'))).rejects.toThrow(AiUnavailable);

	// A reader who has left is no failure of the service.
	expect(vi.mocked(console.error).mock.calls.map(([line]) => line.split('AI service: ')[1])).toEqual([
		'no answer for 30 seconds',
		'no answer for 30 seconds',
		'ECONNREFUSED'
	]);
});

test('speaks each sentence once, and writes recordings down', async () => {
	const speech = { text: 'Guten Morgen, ana@example.com', lang: 'de' };
	const say = (body: object) => tts(browser.event('POST', '/', { body: JSON.stringify(body) }));
	const clip = await say(speech);
	expect(clip.headers.get('content-type')).toBe('audio/wav');
	const calls = ai.requests.length;
	expect(lastBody().input).toBe(speech.text);
	expect(Buffer.from(await (await say(speech)).arrayBuffer())).toEqual(Buffer.from(await clip.arrayBuffer()));
	expect(ai.requests.length).toBe(calls);
	expect((await say({ ...speech, text: ' ' })).status).toBe(400);

	ai.reply('recorded', 'Guten Abend');
	const hear = (type: string) =>
		stt(browser.event('POST', '/?lang=de', { body: 'recorded', headers: { 'content-type': type } }));
	const heard = await hear('audio/webm;codecs=opus');
	expect(await heard.json()).toEqual({ transcript: 'Guten Abend', confidence: 0 });
	expect((await hear('text/plain')).status).toBe(400);
});

test('without its settings a feature answers 503', async () => {
	vi.stubEnv('AI_VOICE_MODEL', '');
	const answer = await browser.send(tts, { text: 'Gute Nacht', lang: 'de' });
	expect(answer).toEqual({ status: 503, json: { error: expect.any(String) } });
});

test('visitors of one address make at most 300 calls a minute', async () => {
	const calls = await Promise.allSettled(Array.from({ length: 301 }, () => ask(event(), saying('again'))));
	const refused = calls.filter((call) => call.status === 'rejected');
	expect(refused).toEqual([{ status: 'rejected', reason: expect.objectContaining({ status: 429 }) }]);
});
