/*
 * Hands the activity log to operators; other visitors get an empty log and isAdmin false, not an
 * error.
 */
import { noCosts, readActivity } from '$lib/server/crewLog';
import { isOperator } from '$lib/server/operator';
import type { PageServerLoad } from './$types';

export const load: PageServerLoad = async (event) => {
	if (!(await isOperator(event))) return { isAdmin: false, log: [], costs: noCosts() };
	return { isAdmin: true, ...(await readActivity(200)) };
};
