/*
 * Drives the crew's endpoints and page loaders directly, without a web server, on each database
 * that `onEachDatabase` sets up. A `Browser` stands for one visitor and carries the cookies and
 * address that login and rate limits depend on. The AI service is a fake: a test first tells it
 * how to reply, then calls a handler, then looks at the answer, the stored records or the request
 * the fake received. Before each test the crew's tables are emptied, the settings stubbed and a
 * new operator logged in, so tests share only the fake service and the address counter.
 */
import { afterAll, afterEach, beforeEach, expect, test, vi } from 'vitest';
import { startFakeAi } from '../../../e2e/fakeAi.mjs';
import { load as dashboardLoad } from '../../pages/admin/+page.server';
import { load as agentsLoad } from '../../pages/admin/agents/+page.server';
import { load as chatLoad } from '../../pages/admin/chat/+page.server';
import { load as logLoad } from '../../pages/admin/log/+page.server';
import { load as tasksLoad } from '../../pages/admin/tasks/+page.server';
import { GET as activity } from '../../pages/api/admin/crew/activity/+server';
import { PUT as changeAgent } from '../../pages/api/admin/crew/agents/+server';
import { DELETE as logout, POST as login } from '../../pages/api/admin/crew/auth/+server';
import { POST as chat } from '../../pages/api/admin/crew/chat/+server';
import { GET as history } from '../../pages/api/admin/crew/history/+server';
import { PUT as moveTask, POST as createTask } from '../../pages/api/admin/crew/tasks/+server';
import { POST as vote } from '../../pages/api/admin/crew/vote/+server';
import { POST as wake } from '../../pages/api/admin/crew/wake/+server';
import { noteActivity } from './crewLog';
import { outcomeOf } from './crewRules';
import { db } from './database';
import { Browser } from './testing/browser';
import { onEachDatabase } from './testing/databases';

/**
 * One fake service for the whole file. Replies set by one test would outlast it, which is why the
 * general one is set again before each test.
 */
const ai = await startFakeAi();
afterAll(ai.close);

// A majority is more than half of all votes: 2 of 3 is enough, as 2 > 1.5, but 2 of 4 is not, as 2
// > 2 is false.
test.each([
	[['approve', 'approve', 'reject'], 'approved'],
	[['reject', 'needs-discussion', 'reject'], 'rejected'],
	[['approve', 'reject', 'needs-discussion'], 'needs-discussion'],
	[['approve', 'approve', 'reject', 'reject'], 'needs-discussion']
] as const)('%j: %s', (votes, outcome) => {
	// The spread makes a mutable copy, since `as const` turns the votes into readonly tuples that
	// `outcomeOf` would not take.
	expect(outcomeOf([...votes])).toBe(outcome);
});

/** Rate limits count by address, and last longer than a test. */
let count = 0;

onEachDatabase(() => {
	let operator: Browser;

	beforeEach(async () => {
		// The settings have to stand before the login below, which compares the guess with this
		// secret.
		vi.stubEnv('ADMIN_SECRET', 'open sesame');
		vi.stubEnv('AI_URL', ai.url);
		vi.stubEnv('AI_TEXT_MODEL', 'text');
		vi.stubEnv('AI_USD_PER_MILLION_TOKENS', '2.5');
		// Keeps provoked failures out of the test output.
		vi.spyOn(console, 'error').mockReturnValue();
		// Tests compare whole lists, counts and cost totals, so a single row left by an earlier
		// test would break them.
		for (const table of ['crewStatuses', 'crewTasks', 'crewMessages', 'crewActivity'] as const)
			await db().deleteFrom(table).execute();
		ai.reply('', 'Hallo!');
		operator = new Browser(`192.0.2.${++count}`);
		await operator.send(login, { secret: 'open sesame' });
	});
	afterEach(() => {
		vi.unstubAllEnvs();
		vi.restoreAllMocks();
	});

	// eslint-disable-next-line @typescript-eslint/no-explicit-any -- each page has its own event type
	const page = (load: any, browser = operator) => load(browser.event('GET', '/admin'));
	const agents = async () => (await page(agentsLoad)).agents;
	const statusOf = async (id: string) =>
		(await agents()).find((agent: { id: string }) => agent.id === id).status;
	const log = async () => (await operator.get(activity, 'limit=200')).json.log;
	// Hands back the raw response, so that a test can read the headers and the stream itself. The
	// body must be read to its end before the next step: the manager's reply is stored only then.
	const say = (message: string, conversationId = 'conv-1') => {
		const body = JSON.stringify({ message, conversationId, stream: true });
		return chat(operator.event('POST', '/', { body }) as Parameters<typeof chat>[0]);
	};
	// The blanks around the title are there on purpose: they show that a title is stored as typed.
	const newTask = { title: ' Plan ', description: '', priority: 5, assignedTo: null };
	const ballot = (choice: string) => JSON.stringify({ vote: choice, reasoning: 'Darum.', confidence: 0.8 });

	test('strangers see nothing and change nothing', async () => {
		// Gives the console something to hide. With empty tables the empty answers below would
		// prove nothing.
		await operator.send(createTask, newTask);
		await (await say('Geheim')).text();
		const stranger = new Browser();
		// The body is empty, so 401 also shows that the login is checked before the input.
		for (const handler of [changeAgent, chat, createTask, moveTask, vote, wake])
			expect((await stranger.send(handler, {})).status).toBe(401);
		for (const handler of [activity, history]) expect((await stranger.get(handler)).status).toBe(401);
		const costs = { totalCost: 0, totalTokens: 0, byProvider: {}, byAgent: {} };
		// Pages answer a stranger with empty data of the usual shape instead of refusing, as they
		// have to render the login box.
		expect(await page(agentsLoad, stranger)).toEqual({ isAdmin: false, agents: [] });
		expect(await page(chatLoad, stranger)).toEqual({ isAdmin: false, conversations: [] });
		expect(await page(tasksLoad, stranger)).toEqual({ isAdmin: false, tasks: [], agents: [] });
		expect(await page(logLoad, stranger)).toEqual({ isAdmin: false, log: [], costs });
		expect((await page(dashboardLoad, stranger)).dashboard).toEqual({
			stats: { totalMessages: 0, totalTasks: 0, completedTasks: 0, activeWorkers: 0, pendingVotes: 0 },
			agents: [],
			tasks: [],
			recentMessages: []
		});
	});

	test('the secret is guessed slowly, and a logout ends the session itself', async () => {
		const stranger = new Browser(`198.51.100.${count}`);
		// Ten wrong guesses use up the address's allowance, so the eleventh gets 429 although its
		// secret is right.
		for (let i = 0; i < 10; i++) expect((await stranger.send(login, { secret: `${i}` })).status).toBe(401);
		expect((await stranger.send(login, { secret: 'open sesame' })).status).toBe(429);
		// A new address has its allowance still unspent, so the 401 below comes from the secret
		// and not from the limit. An unset secret must not be matched by an empty guess.
		stranger.address = `203.0.113.${count}`;
		vi.stubEnv('ADMIN_SECRET', '');
		expect((await stranger.send(login, { secret: '' })).status).toBe(401);

		// Puts the old cookies back after the logout. They must have become worthless on the
		// server, not merely have been deleted in the browser.
		const cookies = new Map(operator.cookies);
		await operator.send(logout);
		operator.cookies = cookies;
		expect((await operator.get(activity, 'limit=1')).status).toBe(401);
	});

	test('tasks keep what was typed, and any status can follow any other', async () => {
		const { id } = (await operator.send(createTask, newTask)).json;
		const assigned = { ...newTask, title: 'Wichtig', priority: 9, assignedTo: 'worker-1' };
		await operator.send(createTask, assigned);
		expect((await page(tasksLoad)).tasks).toMatchObject([{ id, ...newTask, status: 'pending' }, assigned]);
		// A title of nothing but whitespace, a priority above 10, and an assignee who is not in
		// the crew.
		for (const [body, status] of [
			[{ ...newTask, title: ' \n' }, 400],
			[{ ...newTask, priority: 11 }, 400],
			[{ ...newTask, assignedTo: 'nobody' }, 404]
		] as const)
			expect((await operator.send(createTask, body)).status).toBe(status);
		expect((await operator.send(moveTask, { id, status: 'done' })).status).toBe(400);
		// `storable` strips the null character, so the lookup runs with an empty id and finds
		// nothing: a plain 404, not an error of the database. The history below does the same with
		// `%00`.
		expect((await operator.send(moveTask, { id: '\0', status: 'review' })).status).toBe(404);
		expect((await operator.get(history, 'conversationId=%00')).json).toEqual([]);

		const { dashboard } = await page(dashboardLoad);
		// Priority 9 comes before 5, although that task was created later.
		expect(dashboard.tasks.map(({ title }: { title: string }) => title)).toEqual(['Wichtig', ' Plan ']);
		await operator.send(moveTask, { id, status: 'completed' });
		await operator.send(changeAgent, { id: 'worker-2', status: 'awake' });
		const after = (await page(dashboardLoad)).dashboard;
		// The completed task has left the open list but still counts in the total: 2 tasks, 1 of
		// them completed.
		expect(after.tasks).toMatchObject([{ title: 'Wichtig' }]);
		expect(after.stats).toMatchObject({ totalTasks: 2, completedTasks: 1, activeWorkers: 1 });
		expect((await operator.send(changeAgent, { id: 'nobody', status: 'awake' })).status).toBe(404);
	});

	test('the manager knows the crew, the tasks and what was said', async () => {
		await operator.send(createTask, { ...newTask, title: 'Vokabeln prüfen' });
		// The emoji is a surrogate pair, split here over two pieces. Encoding each piece by itself
		// would spoil both halves.
		ai.reply('Wie geht es?', { pieces: ['Gu', 't \ud83d', '\ude42'] });
		const response = await say('Wie geht es?');
		expect(response.headers.get('x-conversation-id')).toBe('conv-1');
		expect(await response.text()).toBe('Gut 🙂');
		await (await say('Und nun?')).text();
		const { messages } = JSON.parse(ai.requests.at(-1)!.body);
		expect(messages[0].content).toContain('Vokabeln prüfen');
		// The new message appears once, at the end: the history is read before the message is
		// stored.
		expect(messages.slice(1)).toEqual([
			{ role: 'user', content: 'Wie geht es?' },
			{ role: 'assistant', content: 'Gut 🙂' },
			{ role: 'user', content: 'Und nun?' }
		]);
		await (await say('Etwas anderes', 'conv-2')).text();
		// The conversation with the newest message comes first.
		expect((await page(chatLoad)).conversations).toEqual([
			{ conversationId: 'conv-2', lastMessage: 'Hallo!' },
			{ conversationId: 'conv-1', lastMessage: 'Gut 🙂' }
		]);
		const stored = (await operator.get(history, 'conversationId=conv-1')).json;
		expect(stored.map(({ fromId }: { fromId: string }) => fromId)).toEqual(['user', 'mr', 'user', 'mr']);
	});

	test('a reply that breaks off is no reply', async () => {
		ai.reply('Hallo?', { pieces: ['Mo', 'ment'], breakOff: true });
		await expect((await say('Hallo?')).text()).rejects.toThrow();
		// The question stays in the history, but the half reply "Moment" is not kept.
		expect((await operator.get(history, 'conversationId=conv-1')).json).toMatchObject([{ fromId: 'user' }]);
		// Newest first: the failure is noted before the call is ended, so the call's entry is on
		// top.
		expect(await log()).toMatchObject([{ eventType: 'llm_call' }, { eventType: 'error', agentId: 'mr' }]);
	});

	test('an agent that fails says so, and can be woken again', async () => {
		// This text is part of the manager's duty and so of each system message sent in its name.
		ai.reply('You are the manager', { status: 500 });
		const failure = await operator.send(wake, { agentId: 'mr' });
		expect(failure).toEqual({ status: 503, json: { error: expect.stringContaining('not available') } });
		expect(await statusOf('mr')).toBe('error');
		ai.reply('You are the manager', 'Alles ruhig.');
		const success = await operator.send(wake, { agentId: 'mr' });
		expect(success.json).toEqual({ ok: true, result: 'Alles ruhig.' });
		expect(await statusOf('mr')).toBe('awake');
	});

	test('the board votes, also when one of it fails', async () => {
		ai.reply('', ballot('approve'));
		// Only the request whose system message names Quality fails. The other two approve, and 2
		// of 3 is still a majority.
		ai.reply('Your name is Quality', { status: 500 });
		const proposal = { proposal: 'Mehr Mathe', conversationId: 'conv-1' };
		const { json } = await operator.send(vote, proposal);
		expect(json).toMatchObject({ proposal: 'Mehr Mathe', outcome: 'approved' });
		expect(json.votes).toMatchObject([
			{ agentName: 'Content', vote: 'approve', reasoning: 'Darum.', confidence: 0.8, provider: '127.0.0.1' },
			{
				agentName: 'Quality',
				vote: 'needs-discussion',
				reasoning: expect.stringContaining('nicht geantwortet')
			},
			{ agentName: 'Growth', vote: 'approve' }
		]);
		// This is no JSON document, so no ballot can be read from it. With all three failed there
		// is no result, only a 503 and a note in the conversation.
		ai.reply('', 'no vote');
		expect((await operator.send(vote, proposal)).status).toBe(503);
		expect((await operator.get(history, 'conversationId=conv-1')).json).toMatchObject([
			{ fromId: 'system', content: json.summary, metadata: { type: 'vote-result' } },
			{ fromId: 'system', metadata: { type: 'vote-error' } }
		]);
	});

	test('every call has its price', async () => {
		await (await say('Hallo')).text();
		await operator.send(wake, { agentId: 'mr' });
		await operator.send(wake, { agentId: 'big-content' });
		// The limit cuts the log to one entry, but not the costs, which cover all three calls.
		const { json } = await operator.get(activity, 'limit=1');
		// Each call uses 42 tokens, at 2.5 USD per million: 42 × 2.5 / 1,000,000 = 0.000105. Three
		// calls make 126 tokens and 0.000315. `closeTo` allows for rounding in floating point
		// sums.
		const share = (calls: number) => ({
			calls,
			tokens: 42 * calls,
			cost: expect.closeTo(0.000105 * calls, 10)
		});
		expect(json.costs).toEqual({
			totalTokens: 126,
			totalCost: expect.closeTo(0.000315, 10),
			byProvider: { '127.0.0.1': share(3) },
			byAgent: { Mira: share(2), Content: share(1) }
		});
		expect(json.log).toHaveLength(1);
		expect((await operator.get(activity, 'limit=501')).status).toBe(400);
		// An agent that has left the crew since.
		await noteActivity({ eventType: 'llm_call', agentId: 'worker-9', description: 'Chat' });
		expect((await page(logLoad)).costs.byAgent).toMatchObject({ 'worker-9': { calls: 1 } });
	});

	test('without an AI service the crew is at rest, not broken', async () => {
		vi.stubEnv('AI_URL', '');
		expect((await say('Hallo')).status).toBe(503);
		expect((await operator.send(wake, { agentId: 'mr' })).status).toBe(503);
		const proposal = { proposal: 'Mehr Mathe', conversationId: 'conv-1' };
		expect((await operator.send(vote, proposal)).status).toBe(503);
		// The first agent is the manager. It still sleeps, because the missing service is noticed
		// before its status is touched.
		expect((await agents())[0]).toMatchObject({ status: 'sleeping', config: { provider: '', model: '' } });
		// No call was begun, so neither a call nor an error may be in the log.
		expect(await log()).toEqual([]);
	});
});
