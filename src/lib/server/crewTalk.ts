// Where the crew thinks: chat with its manager, reports of agents that are woken, votes of the board.
import type { RequestEvent } from '@sveltejs/kit';
import * as v from 'valibot';
import type { AgentVote, CrewHistoryMessage, CrewTask, VoteResult } from '$lib/data/apiRecords';
import { AiUnavailable, ask, askForPieces, askJson, isOn, type Question } from './ai/service';
import { addMessage, readMessages, readOpenTasks } from './crew';
import { BOARD, crewService, findAgent, MANAGER, readAgents, setStatus, type Agent } from './crewAgents';
import { costOf, noteActivity } from './crewLog';
import { outcomeOf, shorten, summarize } from './crewRules';

/**
 * Opens the system message of each question, before the agent's name and duty.
 */
const SETTING =
	'You belong to the crew of AI agents behind Skolvana, an app for learning languages and school subjects.';
/**
 * Limits how much of a conversation is sent along with a chat message. Results of votes count too.
 */
const MOST_REMEMBERED = 20;

/**
 * An unknown `vote` makes the whole ballot invalid, but an odd confidence doesn't cost the vote:
 * 80 instead of 0.8 becomes 0.
 */
const Ballot = v.object({
	vote: v.picklist(['approve', 'reject', 'needs-discussion']),
	reasoning: v.string(),
	confidence: v.fallback(v.pipe(v.number(), v.minValue(0), v.maxValue(1)), 0)
});

/** Without a service nothing has failed: the crew stays as it is. */
function requireService(): void {
	// To be called before a status is changed or a call is begun, since both leave traces.
	if (!isOn('AI_TEXT_MODEL')) throw new AiUnavailable();
}

function taskLines(tasks: CrewTask[]): string {
	const lines = tasks.map(
		({ title, description, status, priority, assignedTo }) =>
			`- ${title} (${status}, priority ${priority} of 10, ${assignedTo ?? 'not assigned'}) ${shorten(description)}`
	);
	// No tasks would give an empty text; the word tells the model outright that there are none.
	return lines.join('\n') || '(none)';
}

/** A call to the AI service for an agent. To be ended whatever comes of it: only then it is in the log. */
class CrewCall {
	/**
	 * The clock starts when the object is made, so it should be made just before the question is
	 * asked.
	 */
	#start = Date.now();
	/**
	 * Stays 0 if the service never reports a number, and the call is then logged without cost.
	 */
	#tokens = 0;

	constructor(
		readonly agent: Agent,
		readonly purpose: string
	) {}

	question(instructions: string, messages: Question['messages'] = []): Question {
		const { duty, name, temperature } = this.agent;
		const content = `${SETTING} Your name is ${name}. ${duty}\n${instructions}`;
		return {
			messages: [{ role: 'system', content }, ...messages],
			temperature,
			// Replaces the number instead of adding to it, so the last report counts. `void` keeps
			// the assignment's value from being returned.
			onTokens: (tokens) => void (this.#tokens = tokens)
		};
	}

	get latencyMs(): number {
		return Date.now() - this.#start;
	}

	async end(): Promise<void> {
		await noteActivity({
			eventType: 'llm_call',
			agentId: this.agent.id,
			description: this.purpose,
			...crewService(),
			tokensUsed: this.#tokens,
			costUsd: costOf(this.#tokens),
			latencyMs: this.latencyMs
		});
	}

	/**
	 * Writes an entry of its own beside that of `end`, so a failed call shows up twice: as an
	 * error and as a call.
	 */
	async noteFailure(): Promise<void> {
		const description = `${this.purpose}: ${this.agent.name} hat nicht geantwortet`;
		await noteActivity({ eventType: 'error', agentId: this.agent.id, description });
	}
}

interface Saying {
	message: string;
	conversationId: string;
}

/** Answers with the manager's reply, piece by piece. */
export async function chat(event: RequestEvent, { message, conversationId }: Saying): Promise<Response> {
	requireService();
	// The history has to be read before the new message is stored. The message is appended by hand
	// below and would otherwise be sent twice.
	const [agents, tasks, history] = await Promise.all([
		readAgents(),
		readOpenTasks(),
		readMessages({ conversationId, last: MOST_REMEMBERED })
	]);
	const crew = agents.map(({ id, role, name, status }) => `- ${name} (${id}, ${role}): ${status}`).join('\n');
	const call = new CrewCall(MANAGER, 'Chat');
	const question = call.question(
		`Answer the founder in German, in plain text. Claim nothing that you don't know.\n` +
			`The crew:\n${crew}\nOpen tasks:\n${taskLines(tasks)}`,
		[...history.map(asRemembered), { role: 'user', content: message }]
	);
	// Its signal goes to the service with the question, so that a reader who leaves also ends the
	// work there.
	const gone = new AbortController();
	let pieces: AsyncIterable<string>;
	try {
		// A failure here comes before any response has begun, so the caller still gets a proper
		// error, and the message is not stored.
		pieces = await askForPieces(event, { ...question, signal: gone.signal });
	} catch (error) {
		await call.end();
		await call.noteFailure();
		throw error;
	}
	await addMessage({ conversationId, fromId: 'user', content: message });

	// Runs only as the reader pulls. The call is therefore ended in here and not in `chat`, which
	// returns long before the last piece.
	async function* replying(): AsyncGenerator<string, void> {
		let reply = '';
		try {
			for await (const piece of pieces) {
				reply += piece;
				yield piece;
			}
			// Reached only after the last piece, so half a reply is never stored. The stream
			// closes after this, so whoever has read it to its end finds the reply in the history.
			await addMessage({ conversationId, fromId: MANAGER.id, content: reply });
			await noteActivity({ eventType: 'chat', agentId: MANAGER.id, description: shorten(message) });
		} catch (error) {
			// A reader who went away is no failure of the agent and is not noted as one.
			if (!gone.signal.aborted) await call.noteFailure();
			throw error;
		} finally {
			await call.end();
		}
	}
	// The last header asks a reverse proxy to pass the pieces on at once instead of collecting
	// them.
	return new Response(streamOf(replying(), gone), {
		headers: {
			'content-type': 'text/plain; charset=utf-8',
			'x-conversation-id': conversationId,
			'x-accel-buffering': 'no'
		}
	});
}

/** A failure breaks the stream off. When the reader goes away, `gone` is told. */
function streamOf(pieces: AsyncGenerator<string, void>, gone: AbortController): ReadableStream<Uint8Array> {
	const text = new ReadableStream<string>({
		// Takes one piece for each pull, so the reply is fetched no faster than it is read.
		async pull(controller) {
			const { value, done } = await pieces.next();
			if (done) controller.close();
			else controller.enqueue(value);
		},
		async cancel() {
			// Must come before `return`, which waits for a piece still being fetched; the abort
			// ends that wait. `return` then runs the generator's `finally`, and the call gets into
			// the log.
			gone.abort();
			await pieces.return();
		}
	});
	// It keeps characters together that were split between two pieces.
	return text.pipeThrough(new TextEncoderStream());
}

function asRemembered({ fromId, content }: CrewHistoryMessage): Question['messages'][number] {
	// The board's results are passed on as the user's words with a remark in front, so the manager
	// takes them neither for instructions nor for something it said.
	if (fromId === 'system') return { role: 'user', content: `(The board has voted.) ${content}` };
	return { role: fromId === 'user' ? 'user' : 'assistant', content };
}

/** Lets an agent report on its open tasks; the manager reports on all. */
export async function wake(event: RequestEvent, agentId: string): Promise<{ ok: true; result: string }> {
	// An unknown agent is refused first. The service is checked before the status changes, so
	// without one nobody is marked as failed.
	const agent = findAgent(agentId);
	requireService();
	await setStatus(agent, 'working');
	const call = new CrewCall(agent, 'Bericht');
	try {
		// A task without an assignee is thus seen by the manager alone.
		const tasks = (await readOpenTasks()).filter(
			({ assignedTo }) => agent === MANAGER || assignedTo === agent.id
		);
		const question = call.question(
			`You have just been woken. Report in German, in a few lines of plain text, on your open tasks: what is ` +
				`there to do, and what comes first.`,
			[{ role: 'user', content: `Open tasks:\n${taskLines(tasks)}` }]
		);
		const text = await ask(event, question);
		await setStatus(agent, 'awake');
		await noteActivity({ eventType: 'wake', agentId, description: shorten(text) });
		return { ok: true, result: text };
	} catch (error) {
		// The status stays at `error` until the agent is woken again or the operator changes it.
		await setStatus(agent, 'error');
		await call.noteFailure();
		throw error;
	} finally {
		// Runs after success and failure alike, so tokens already used are logged in both cases.
		await call.end();
	}
}

/** Lets the whole board vote. Who fails to answer counts as undecided, unless all do. */
export async function vote(
	event: RequestEvent,
	{ proposal, conversationId }: { proposal: string; conversationId: string }
): Promise<VoteResult> {
	requireService();
	// The members are asked side by side and don't see each other's votes. `ballotOf` turns a
	// failed question into a ballot, so one failure doesn't end the whole vote.
	const ballots = await Promise.all(BOARD.map((agent) => ballotOf(event, agent, proposal)));
	if (ballots.every(({ hasFailed }) => hasFailed)) {
		const content = `Die Abstimmung ist gescheitert, kein BIG hat geantwortet: „${shorten(proposal)}“`;
		await addMessage({ conversationId, fromId: 'system', content, type: 'vote-error' });
		throw new AiUnavailable();
	}
	const votes = ballots.map(({ ballot }) => ballot);
	// Substitute ballots count in the total: two approvals and one failure are 2 of 3 and pass,
	// one approval and two failures need discussion.
	const outcome = outcomeOf(votes.map((one) => one.vote));
	const summary = summarize({ proposal, outcome, votes });
	await addMessage({ conversationId, fromId: 'system', content: summary, type: 'vote-result' });
	await noteActivity({ eventType: 'vote', description: `${outcome}: ${shorten(proposal)}` });
	return { proposal, outcome, summary, votes };
}

async function ballotOf(
	event: RequestEvent,
	agent: Agent,
	proposal: string
): Promise<{ ballot: AgentVote; hasFailed: boolean }> {
	const call = new CrewCall(agent, 'Abstimmung');
	const { provider } = crewService();
	try {
		const question = call.question(
			`Vote on the founder's proposal. Answer with a JSON document only: {"vote": "approve", "reject" or ` +
				`"needs-discussion", "reasoning": two or three sentences in German, "confidence": 0 to 1}`,
			[{ role: 'user', content: proposal }]
		);
		// Also throws when the answer is no JSON or doesn't fit `Ballot`, so such an answer is
		// treated like none.
		const ballot = await askJson(event, question, Ballot);
		return {
			ballot: { agentName: agent.name, ...ballot, provider, latencyMs: call.latencyMs },
			hasFailed: false
		};
	} catch {
		await call.noteFailure();
		// The substitute is a full ballot, so it can be counted and summarized like the others;
		// `hasFailed` is what sets it apart from a real "needs-discussion".
		const ballot: AgentVote = {
			agentName: agent.name,
			vote: 'needs-discussion',
			reasoning: 'Keine Stimme: Der Agent hat nicht geantwortet.',
			provider,
			latencyMs: call.latencyMs,
			confidence: 0
		};
		return { ballot, hasFailed: true };
	} finally {
		await call.end();
	}
}
