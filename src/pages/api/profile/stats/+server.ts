/*
 * Gives a learner's profile stats for one language.
 */
import { endpoint } from '$lib/server/endpoint';
import { LangQuery } from '$lib/server/fields';
import { profileStats } from '$lib/server/progress';

export const GET = endpoint({ who: 'learner', query: LangQuery }, async ({ account, query }) => {
	const stats = await profileStats(account, query.lang);
	// Without stats the key is missing, not null.
	return stats ? { stats } : {};
});
