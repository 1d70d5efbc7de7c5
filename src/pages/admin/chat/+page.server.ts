/*
 * Loads the conversations for operators. It asks isOperator itself instead of relying on the
 * layout's answer.
 */
import { readConversations } from '$lib/server/crew';
import { isOperator } from '$lib/server/operator';
import type { PageServerLoad } from './$types';

export const load: PageServerLoad = async (event) => {
	const isAdmin = await isOperator(event);
	return { isAdmin, conversations: isAdmin ? await readConversations() : [] };
};
