// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from 'vitest';
import { apiFetch, apiJson } from '$lib/shell/apiClient';
import { Conversation } from './conversation.svelte';
import { takeTutorHandOver } from './handOver';
import { extractStreamedReply } from './stream';

// Both calls become mocks without a result, so each test decides what the server says.
vi.mock('$lib/shell/apiClient');

const screen = { showEnd: vi.fn(), focusInput: vi.fn() };
let chat: Conversation;
/**
 * Writes into the body of the latest response.
 */
let server: ReadableStreamDefaultController<Uint8Array>;

beforeEach(() => {
	localStorage.clear();
	vi.clearAllMocks();
	// Each request gets a stream of its own that stays open until the test closes it or an error
	// ends the reading.
	vi.mocked(apiFetch).mockImplementation(
		async () => new Response(new ReadableStream({ start: (controller) => void (server = controller) }))
	);
	chat = new Conversation(screen);
	// Without a first message the conversation counts as opening and refuses to send.
	chat.start('Hallo!');
});

const texts = () => chat.messages.map(({ content }) => content);
const event = (data: object) => `data: ${JSON.stringify(data)}\n`;
/**
 * Waits for the last message to read as expected, since the stream is read asynchronously.
 */
async function arrive(text: string, expected: string) {
	server.enqueue(new TextEncoder().encode(text));
	await vi.waitFor(() => expect(texts().at(-1)).toBe(expected));
}
/**
 * Ends once the request is out, not when the reply is complete. The promise is wrapped in an
 * object because an async function would wait for a bare one, and the test could then never send
 * the reply.
 */
async function say(text: string) {
	const sent = chat.sendTutorMessage(text);
	// Still the old number: sending waits for a screen update before it calls the server.
	const calls = vi.mocked(apiFetch).mock.calls.length;
	await vi.waitFor(() => expect(vi.mocked(apiFetch).mock.calls.length).toBeGreaterThan(calls));
	return { ended: sent };
}

// The reply is shown while its JSON is incomplete: dots until the text begins, and half an escape
// at the end is held back. Text that isn't JSON is shown as it is.
test.each([
	['{"', '...'],
	['{"reply', '...'],
	['{"reply":"', ''],
	['{"reply":"Hal', 'Hal'],
	['{"reply": "a\\nb \\"c\\" d\\', 'a\nb "c" d'],
	['{"reply":"C:\\\\new","correction":"x"}', 'C:\\new'],
	['Hallo du', 'Hallo du'],
	['', '...']
])('of %s the reply %s shows', (document, reply) => {
	expect(extractStreamedReply(document)).toBe(reply);
});

test('a reply arrives in pieces of any size', async () => {
	const { ended } = await say(' Ich bin müde ');
	// The text is trimmed, and the empty message waiting for the reply is not part of the history.
	expect(vi.mocked(apiFetch).mock.calls[0][1]!.body).toMatchObject({
		messages: [
			{ role: 'assistant', content: 'Hallo!' },
			{ role: 'user', content: 'Ich bin müde' }
		],
		stream: true
	});
	chat.input = 'too early';
	await chat.sendTutorMessage();
	// The refused text stays in the input field. The three messages are the greeting, the question
	// and the reply under way.
	expect([chat.input, chat.messages.length]).toEqual(['too early', 3]);

	const bytes = new TextEncoder().encode(
		`: hello\ndata: {broken\n${event({ token: '{"reply":"Schlaf schön' })}`
	);
	// Single bytes also cut the "ö" in two, so the decoder has to keep half a character between
	// pieces.
	for (const byte of bytes) server.enqueue(new Uint8Array([byte]));
	await arrive(event({ token: '!"}' }), 'Schlaf schön!');
	// The final event has no reply of its own, so the streamed text stays and only the correction
	// is added.
	server.enqueue(new TextEncoder().encode(event({ done: true, parsed: { correction: 'Ja.' } })));
	// Without a line break at its end the line is not read as an event; otherwise its error would
	// replace the reply.
	server.enqueue(new TextEncoder().encode('data: {"error":"unfinished line"}'));
	server.close();
	await ended;
	expect(chat.messages.at(-1)).toMatchObject({
		content: 'Schlaf schön!',
		correction: 'Ja.',
		isStreaming: false
	});
	expect(screen.focusInput).toHaveBeenCalledOnce();
	expect(localStorage['skolvana-tutor-msg-count']).toBe('1');
});

test('a failure replaces what has arrived', async () => {
	const { ended } = await say('Hallo');
	await arrive(event({ token: '{"reply":"Hal' }), 'Hal');
	// The error event is thrown while reading and ends in the same message as a lost connection.
	server.enqueue(new TextEncoder().encode(event({ error: 'down' })));
	await ended;
	expect(texts().at(-1)).toContain("can't be reached");
	expect(chat.isBusy).toBe(false);
});

test('a reply to an old conversation is never shown', async () => {
	const { ended } = await say('Hallo');
	// The new start drops the message the reply belongs to, so later pieces find nothing to
	// change. Sending stays blocked until the old stream has ended.
	chat.start('Neu');
	server.enqueue(new TextEncoder().encode(event({ token: '{"reply":"Hal' })));
	expect(chat.isBusy).toBe(true);
	server.close();
	await ended;
	expect(texts()).toEqual(['Neu']);
	expect(chat.isBusy).toBe(false);
});

test('a translation is asked for once, and can fail', async () => {
	const { id, content } = chat.messages[0];
	vi.mocked(apiJson).mockRejectedValueOnce(new Error('503'));
	await chat.translateTutorMessage(id, content);
	expect(chat.messages[0].translation).toBeUndefined();
	vi.mocked(apiJson).mockResolvedValueOnce({ reply: 'Hello!' });
	// The second call returns at once because the first is still under way. With the failed one
	// before, that makes two requests.
	await Promise.all([chat.translateTutorMessage(id, content), chat.translateTutorMessage(id, content)]);
	expect(apiJson).toHaveBeenCalledTimes(2);
	expect(chat.messages[0]).toMatchObject({ translation: 'Hello!', showTranslation: true });
});

test('a question is handed over within a minute, and nothing is sent before it', async () => {
	// The clock is faked too, so the ages below are exact to the millisecond.
	vi.useFakeTimers();
	const store = (age: number) =>
		localStorage.setItem(
			'skolvana-tutor-context',
			JSON.stringify({ question: 'Q', userAnswer: 'a', correctAnswer: 'b', timestamp: Date.now() - age })
		);
	// A full minute is already too old, and the entry is removed even though it isn't used.
	store(60_000);
	expect(takeTutorHandOver()).toBeNull();
	expect(localStorage['skolvana-tutor-context']).toBeUndefined();
	store(59_999);
	const request = takeTutorHandOver()!;
	expect(request.split('\n')).toHaveLength(7);

	const opening = new Promise((resolve) => setTimeout(resolve, 2000));
	void chat.handOver(request, opening);
	// The opening takes 2000 ms and the delay after it 600, so the request is due at 2600. One
	// millisecond earlier a message of the learner is still refused.
	await vi.advanceTimersByTimeAsync(2599);
	await chat.sendTutorMessage('Mein Wochenende');
	expect(chat.messages).toHaveLength(1);
	await vi.advanceTimersByTimeAsync(1);
	expect(texts()[1]).toBe(request);

	const left = new Conversation(screen);
	void left.handOver(request, opening);
	// The opening is long over; this only lets `handOver` go on and start its timer, which `close`
	// then clears.
	await vi.advanceTimersByTimeAsync(0);
	left.close();
	await vi.advanceTimersByTimeAsync(600);
	expect(left.messages).toEqual([]);
	vi.useRealTimers();
});
