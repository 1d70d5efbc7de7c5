/*
 * Hands tasks and agents to operators; other visitors get empty lists and isAdmin false.
 */
import { readTasks } from '$lib/server/crew';
import { readAgents } from '$lib/server/crewAgents';
import { isOperator } from '$lib/server/operator';
import type { PageServerLoad } from './$types';

export const load: PageServerLoad = async (event) => {
	if (!(await isOperator(event))) return { isAdmin: false, tasks: [], agents: [] };
	// The agents are read only after the tasks have arrived.
	return { isAdmin: true, tasks: await readTasks(), agents: await readAgents() };
};
