// Who belongs to the operator's crew, and how each of them is doing.
import type { CrewAgent } from '$lib/data/apiRecords';
import { isOn } from './ai/service';
import { db } from './database';
import { Refusal } from './refusal';
import { setting } from './settings';

export interface Agent extends Pick<CrewAgent, 'id' | 'role' | 'name'> {
	/**
	 * Goes to the AI service with each question and is shown in the console as part of the agent's
	 * `config`.
	 */
	temperature: number;
	/** What it looks at, as told to the AI service. */
	duty: string;
}

/**
 * `wake` recognises the manager by comparing with this very object, so `findAgent` must go on
 * returning the originals, not copies.
 */
export const MANAGER: Agent = {
	id: 'mr',
	role: 'mr',
	name: 'Mira',
	temperature: 0.7,
	duty: 'You are the manager of the crew. You plan, keep the overview and talk to the founder.'
};

/**
 * Votes are listed in this order. With three members, two equal votes decide.
 */
export const BOARD: Agent[] = [
	{
		id: 'big-content',
		role: 'big',
		name: 'Content',
		temperature: 0.5,
		duty: 'You sit on the board and judge what learners get out of a plan: courses, exercises, texts.'
	},
	{
		id: 'big-quality',
		role: 'big',
		name: 'Quality',
		temperature: 0.2,
		duty: 'You sit on the board and judge risks: faults, privacy, effort of upkeep.'
	},
	{
		id: 'big-growth',
		role: 'big',
		name: 'Growth',
		temperature: 0.7,
		duty: 'You sit on the board and judge benefit against cost: new learners, money, time.'
	}
];

/**
 * Gives `worker-1` and `worker-2`. Tasks, statuses and the log store these ids, so a renamed one
 * loses its records.
 */
const WORKERS: Agent[] = [1, 2].map((number) => ({
	id: `worker-${number}`,
	role: 'worker',
	name: `Worker ${number}`,
	temperature: 0.3,
	duty: 'You are a worker and carry out the tasks that are assigned to you.'
}));

/**
 * Also the order in which the console lists the agents, with the manager first.
 */
const CREW = [MANAGER, ...BOARD, ...WORKERS];

export function findAgent(id: string): Agent {
	const agent = CREW.find((one) => one.id === id);
	if (!agent) throw new Refusal(404, 'There is no such agent.');
	return agent;
}

/** The log outlives agents: one that has left is named by its id. */
export function agentName(id: string): string {
	return CREW.find((one) => one.id === id)?.name ?? id;
}

/** The AI service behind the crew. Both are empty without one. */
export function crewService(): { provider: string; model: string } {
	const url = setting('AI_URL');
	// `canParse` is asked first because `new URL` would throw on a malformed address.
	if (!isOn('AI_TEXT_MODEL') || !URL.canParse(url)) return { provider: '', model: '' };
	return { provider: new URL(url).hostname, model: setting('AI_TEXT_MODEL') };
}

/**
 * The crew comes from the code and only the statuses from the database: an agent without a row is
 * asleep, and a row of someone who has left is ignored.
 */
export async function readAgents(): Promise<CrewAgent[]> {
	const rows = await db().selectFrom('crewStatuses').selectAll().execute();
	const statuses = new Map(rows.map(({ agentId, status }) => [agentId, status]));
	const service = crewService();
	return CREW.map(({ id, role, name, temperature }) => ({
		id,
		role,
		name,
		status: statuses.get(id) ?? 'sleeping',
		config: { ...service, temperature }
	}));
}

export async function setStatus({ id }: Agent, status: CrewAgent['status']): Promise<void> {
	// Inserts the first status of an agent and overwrites it later, so there is one row for each
	// agent.
	await db()
		.insertInto('crewStatuses')
		.values({ agentId: id, status })
		.onConflict((conflict) => conflict.column('agentId').doUpdateSet({ status }))
		.execute();
}
