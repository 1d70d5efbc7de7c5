// The crew's task board: new tasks, moves from column to column, and board votes that move a task by themselves.
import type { CrewTask, TaskStatus, VoteResult } from '$lib/data/apiRecords';
import { apiFetch } from '$lib/shell/apiClient';
import { requestVote } from './requestVote';

export type NewTask = Pick<CrewTask, 'title' | 'description' | 'priority' | 'assignedTo'>;
export type VoteRecord = VoteResult | { error: string };

const PATH = '/api/admin/crew/tasks';

export class TaskBoard {
	tasks = $state<CrewTask[]>([]);
	/** The task that the board votes on. One at a time. */
	votingTask = $state<string | null>(null);
	/**
	 * By task id: the board's result, or why there is none. A later vote on the same task replaces
	 * it.
	 */
	votes = $state<Record<string, VoteRecord>>({});

	constructor(tasks: CrewTask[]) {
		this.tasks = tasks;
	}

	/** Whether the task was created. */
	async createTask(task: NewTask): Promise<boolean> {
		if (!task.title.trim()) return false;
		try {
			const response = await apiFetch(PATH, { method: 'POST', body: task });
			if (!response.ok) return false;
			const { id } = await response.json();
			// In seconds with a fraction, not milliseconds. Only the id is taken from the server's
			// answer.
			const now = Date.now() / 1000;
			const rest = { createdBy: 'user', files: [], createdAt: now, updatedAt: now };
			this.tasks.push({ id, ...task, status: 'pending', ...rest });
			return true;
		} catch {
			return false;
		}
	}

	/** The card moves when the server has agreed. Rejects without an answer. */
	async #move(id: string, status: TaskStatus): Promise<Response> {
		const response = await apiFetch(PATH, { method: 'PUT', body: { id, status } });
		// Looked up after the answer, since the list may have changed during the wait.
		const task = this.tasks.find((one) => one.id === id);
		if (response.ok && task) task.status = status;
		return response;
	}

	/**
	 * A refusal or a lost connection leaves the card where it was, and the caller isn't told.
	 */
	async moveTask(id: string, status: TaskStatus): Promise<void> {
		await this.#move(id, status).catch(() => {});
	}

	async voteOnTask({ id, title, description }: CrewTask): Promise<void> {
		// A second vote is dropped, not queued, even for another task. The mark is set before the
		// first await, so two quick calls can't both pass.
		if (this.votingTask !== null) return;
		this.votingTask = id;
		try {
			const { ok, status } = await this.#move(id, 'voting');
			if (ok) await this.#vote(id, `Task: ${title}\n\n${description || '(Keine Beschreibung)'}`);
			else this.votes[id] = { error: `HTTP ${status}` };
		} catch (error) {
			this.votes[id] = { error: (error as Error).message };
		}
		// Reached after failures too, since they are caught above. Otherwise no later vote could
		// start.
		this.votingTask = null;
	}

	async #vote(id: string, proposal: string): Promise<void> {
		try {
			const { status, result } = await requestVote(proposal, `task-vote-${id}`);
			if (!result) throw new Error(`HTTP ${status}`);
			this.votes[id] = result;
			// Any other outcome, such as "needs-discussion", leaves the card in "voting".
			if (result.outcome === 'approved') await this.#move(id, 'in-progress');
			else if (result.outcome === 'rejected') await this.#move(id, 'rejected');
		} catch (error) {
			this.votes[id] = { error: (error as Error).message };
			// With `moveTask`, which swallows a lost connection: the error recorded above then
			// stays and isn't replaced by a second one.
			await this.moveTask(id, 'pending');
		}
	}
}
