/*
 * Loads the agents for operators; others get an empty list without readAgents being called.
 */
import { readAgents } from '$lib/server/crewAgents';
import { isOperator } from '$lib/server/operator';
import type { PageServerLoad } from './$types';

export const load: PageServerLoad = async (event) => {
	const isAdmin = await isOperator(event);
	return { isAdmin, agents: isAdmin ? await readAgents() : [] };
};
