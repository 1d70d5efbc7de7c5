/*
 * Checks the admin console's task board and chat against a fetch that gives queued answers. The
 * board tests compare a card's status with what the server was last known to hold after refusals
 * and lost connections. The chat tests feed a reply piece by piece, to break it off or to leave
 * its conversation midway.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { CrewTask } from '$lib/data/apiRecords';
import { CrewChat } from './chat.svelte';
import { TaskBoard } from './taskBoard.svelte';

const server = vi.fn<(path: string, init: RequestInit) => Promise<Response>>();
beforeEach(() => vi.stubGlobal('fetch', server));
afterEach(() => {
	vi.unstubAllGlobals();
	// Also drops queued answers that a failed test left over, which the next test would otherwise
	// receive.
	server.mockReset();
});

const refusal = (status: number) => Response.json({}, { status });
const result = (outcome: string) => Response.json({ proposal: '', outcome, summary: '', votes: [] });
const noAnswer = new TypeError('Failed to fetch');

// Answers are listed in the order of the requests: the start, the vote, then the move that
// follows. Without a majority there is no third request and the card stays at 'voting'. After a
// lost final move a fourth request puts it back to 'pending'.
test.each([
	['a refused start', [refusal(401)], 'pending', { error: 'HTTP 401' }],
	['a start without an answer', [noAnswer], 'pending', { error: 'Failed to fetch' }],
	['a failed vote', ['ok', refusal(503), 'ok'], 'pending', { error: 'HTTP 503' }],
	['a vote without an answer', ['ok', noAnswer, noAnswer], 'voting', { error: 'Failed to fetch' }],
	['an approval', ['ok', result('approved'), 'ok'], 'in-progress', { outcome: 'approved' }],
	['a rejection', ['ok', result('rejected'), 'ok'], 'rejected', { outcome: 'rejected' }],
	['no majority', ['ok', result('needs-discussion')], 'voting', { outcome: 'needs-discussion' }],
	['a refused move at the end', ['ok', result('approved'), refusal(500)], 'voting', { outcome: 'approved' }],
	[
		'a lost move at the end',
		['ok', result('approved'), noAnswer, 'ok'],
		'pending',
		{ error: 'Failed to fetch' }
	]
])('after %s the card stands where the server has it', async (_, answers, status, vote) => {
	for (const answer of answers) {
		if (answer instanceof Error) server.mockRejectedValueOnce(answer);
		else server.mockResolvedValueOnce(answer instanceof Response ? answer : Response.json({ ok: true }));
	}
	const board = new TaskBoard([{ id: 'a', title: 'Plan', description: '', status: 'pending' } as CrewTask]);
	await board.voteOnTask(board.tasks[0]);
	expect(board.tasks[0].status).toBe(status);
	expect(board.votes.a).toMatchObject(vote);
	expect(board.votingTask).toBeNull();
	// As many requests as answers: none was left out and none came on top.
	expect(server).toHaveBeenCalledTimes(answers.length);
});

/** A reply whose pieces come when the test says so. */
function openReply() {
	// What the test writes on one side comes out as the response's body on the other.
	const { readable, writable } = new TransformStream<Uint8Array, Uint8Array>();
	const writer = writable.getWriter();
	server.mockResolvedValueOnce(new Response(readable, { headers: { 'x-conversation-id': 'conv-server' } }));
	return writer;
}

test('a reply keeps split characters whole, and what came before it broke off', async () => {
	const reply = openReply();
	const chat = new CrewChat(() => {});
	chat.input = ' Hallo ';
	const sent = chat.sendCrewMessage();
	// 'Grüße' has seven bytes in UTF-8, and the cut after the third falls inside the 'ü'.
	const bytes = new TextEncoder().encode('Grüße');
	await reply.write(bytes.slice(0, 3));
	await reply.write(bytes.slice(3));
	// The reader's next read fails with this error, whose message ends up behind the text.
	await reply.abort(new Error('weg'));
	await sent;
	expect(chat.messages).toMatchObject([
		{ from: 'Du', content: 'Hallo' },
		{ from: 'MR', content: 'Grüße\n[Fehler: weg]' }
	]);
	expect(chat.conversationId).toBe('conv-server');
	expect(chat.isStreaming).toBe(false);
});

test('a reply for a conversation that was left changes nothing', async () => {
	const reply = openReply();
	const chat = new CrewChat(() => {});
	// Generated ids come from the clock and could be equal within one millisecond. A fixed one
	// surely differs from that of the new chat.
	chat.conversationId = 'conv-old';
	chat.input = 'Hallo';
	const sent = chat.sendCrewMessage();
	// Runs while the request is still waiting, so the id in the reply's header must not be taken
	// over.
	chat.startNewChat();
	await reply.write(new TextEncoder().encode('zu spät'));
	await reply.close();
	await sent;
	expect(chat.messages).toEqual([]);
	expect(chat.conversationId).toMatch(/^conv-\d+$/);
});
