// The crew's tasks and conversations, as the operator's console shows them.
import type { Selectable } from 'kysely';
import type {
	CrewAgent,
	CrewConversation,
	CrewDashboard,
	CrewHistoryMessage,
	CrewTask,
	TaskStatus
} from '$lib/data/apiRecords';
import { findAgent, readAgents, setStatus } from './crewAgents';
import { noteActivity } from './crewLog';
import { newCrewId, shorten, storable, toSeconds } from './crewRules';
import { db } from './database';
import { Refusal } from './refusal';
import type { CrewMessageTable, CrewTaskTable } from './tables';

/**
 * Each status not listed here counts as open, so a new status shows up among the open tasks until
 * it is added.
 */
const CLOSED: TaskStatus[] = ['completed', 'rejected'];

/** Oldest first. */
export async function readTasks(): Promise<CrewTask[]> {
	// Ids begin with the time and have the same number of digits, so sorting by id is sorting by
	// creation.
	const rows = await db().selectFrom('crewTasks').selectAll().orderBy('id').execute();
	return rows.map(toTask);
}

/** What is still to be done, the most important first. */
export async function readOpenTasks(): Promise<CrewTask[]> {
	// Among tasks of equal priority the older one comes first.
	const rows = await db()
		.selectFrom('crewTasks')
		.selectAll()
		.where('status', 'not in', CLOSED)
		.orderBy('priority', 'desc')
		.orderBy('id')
		.execute();
	return rows.map(toTask);
}

/**
 * Turns a stored row into the console's record: the ISO times become whole seconds, and the two
 * fields without a column are filled in.
 */
function toTask(row: Selectable<CrewTaskTable>): CrewTask {
	return {
		...row,
		createdAt: toSeconds(row.createdAt),
		updatedAt: toSeconds(row.updatedAt),
		// Only the operator makes tasks, and nothing attaches files to them.
		createdBy: 'user',
		files: []
	};
}

export async function createTask(
	task: Pick<CrewTask, 'title' | 'description' | 'priority' | 'assignedTo'>
): Promise<{ id: string }> {
	// Called only for its refusal: an unknown assignee ends in a 404 before anything is written.
	// `null` means that nobody is assigned.
	if (task.assignedTo !== null) findAgent(task.assignedTo);
	const id = newCrewId();
	// One moment for both columns, so an untouched task has equal times.
	const now = new Date().toISOString();
	await db()
		.insertInto('crewTasks')
		.values({
			id,
			title: storable(task.title),
			description: storable(task.description),
			status: 'pending',
			priority: task.priority,
			assignedTo: task.assignedTo,
			createdAt: now,
			updatedAt: now
		})
		.execute();
	await noteActivity({
		eventType: 'task_create',
		agentId: task.assignedTo ?? undefined,
		description: shorten(task.title)
	});
	return { id };
}

export async function moveTask({ id, status }: Pick<CrewTask, 'id' | 'status'>): Promise<void> {
	// Updates and reads the title for the log in one statement. No returned row means that no task
	// has this id.
	const task = await db()
		.updateTable('crewTasks')
		.set({ status, updatedAt: new Date().toISOString() })
		.where('id', '=', storable(id))
		.returning('title')
		.executeTakeFirst();
	if (!task) throw new Refusal(404, 'There is no such task.');
	await noteActivity({ eventType: 'system', description: `${shorten(task.title)}: ${status}` });
}

/** Sets an agent's status by the operator's hand. */
export async function changeStatus({ id, status }: Pick<CrewAgent, 'id' | 'status'>): Promise<void> {
	// Comes first, so that no status is stored for an id outside the crew.
	const agent = findAgent(id);
	await setStatus(agent, status);
	await noteActivity({ eventType: 'system', agentId: id, description: `${agent.name}: ${status}` });
}

export async function addMessage(
	message: Pick<CrewMessageTable, 'conversationId' | 'fromId' | 'content'> & Partial<CrewMessageTable>
): Promise<void> {
	// `id` and `createdAt` stand after the spread, so values handed in by a caller are
	// overwritten. The ids must come from `newCrewId`, as the order of messages rests on them.
	await db()
		.insertInto('crewMessages')
		.values({
			...message,
			content: storable(message.content),
			id: newCrewId(),
			createdAt: new Date().toISOString()
		})
		.execute();
}

/** Oldest first: those of one conversation or of all, the whole history or its end. */
export async function readMessages({
	conversationId,
	last
}: {
	/**
	 * Left out, the messages of all conversations are read.
	 */
	conversationId?: string;
	/**
	 * How many of the newest messages to keep; left out, there is no limit.
	 */
	last?: number;
}): Promise<CrewHistoryMessage[]> {
	// Reads backwards so that the limit keeps the end of the history, then turns the rows round.
	// Of messages 1 to 25 with `last` 20, the query gives 25 down to 6 and the caller gets 6 to
	// 25.
	const rows = await db()
		.selectFrom('crewMessages')
		.selectAll()
		.$if(conversationId !== undefined, (query) =>
			query.where('conversationId', '=', storable(conversationId!))
		)
		.orderBy('id', 'desc')
		.$if(last !== undefined, (query) => query.limit(last!))
		.execute();
	return rows.reverse().map(({ id, fromId, content, createdAt, type }) => ({
		id,
		fromId,
		content,
		createdAt: toSeconds(createdAt),
		...(type && { metadata: { type } })
	}));
}

/** Newest first, each with the beginning of its last message. */
export async function readConversations(): Promise<CrewConversation[]> {
	// The inner query finds the highest id of each conversation, which is its newest message. The
	// outer one fetches those rows and cuts the text to 200 characters; `substr` counts from 1.
	return db()
		.selectFrom('crewMessages')
		.select(({ fn, eb }) => [
			'conversationId',
			fn<string>('substr', ['content', eb.lit(1), eb.lit(200)]).as('lastMessage')
		])
		.where('id', 'in', (query) =>
			query
				.selectFrom('crewMessages')
				.select(({ fn }) => fn.max('id').as('id'))
				.groupBy('conversationId')
		)
		.orderBy('id', 'desc')
		.execute();
}

export async function readDashboard(): Promise<CrewDashboard> {
	// The tasks are counted once per status, and the figures derive from those groups: 3 pending
	// and 2 completed give a total of 5 and 2 completed.
	const [agents, allTasks, tasks, recentMessages, messages] = await Promise.all([
		readAgents(),
		db()
			.selectFrom('crewTasks')
			.select(({ fn }) => ['status', fn.countAll<number>().as('count')])
			.groupBy('status')
			.execute(),
		readOpenTasks(),
		readMessages({ last: 10 }),
		db()
			.selectFrom('crewMessages')
			.select(({ fn }) => fn.countAll<number>().as('count'))
			.executeTakeFirstOrThrow()
	]);
	// A status that no task has forms no group, hence the 0.
	const tasksIn = (status: TaskStatus) => allTasks.find((group) => group.status === status)?.count ?? 0;
	return {
		stats: {
			totalMessages: messages.count,
			totalTasks: allTasks.reduce((sum, { count }) => sum + count, 0),
			completedTasks: tasksIn('completed'),
			activeWorkers: agents.filter(
				({ role, status }) => role === 'worker' && ['awake', 'working'].includes(status)
			).length,
			pendingVotes: tasksIn('voting')
		},
		agents,
		tasks,
		recentMessages
	};
}

/** For callers who are not the operator: the console's pages load before the login box is passed. */
export function emptyDashboard(): CrewDashboard {
	// Has the same shape as `readDashboard` gives, so a page needs no special case, and reads
	// nothing from the database.
	return {
		stats: { totalMessages: 0, totalTasks: 0, completedTasks: 0, activeWorkers: 0, pendingVotes: 0 },
		agents: [],
		tasks: [],
		recentMessages: []
	};
}
