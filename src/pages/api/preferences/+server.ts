/*
 * Reads and saves a learner's preferences. Reading wraps them in an object; saving answers with
 * whatever savePreferences returns.
 */
import { endpoint } from '$lib/server/endpoint';
import { PreferencesBody, readPreferences, savePreferences } from '$lib/server/preferences';

export const GET = endpoint({ who: 'learner' }, async ({ account }) => ({
	preferences: await readPreferences(account)
}));

export const POST = endpoint({ who: 'learner', body: PreferencesBody }, ({ account, body }) =>
	savePreferences(account, body)
);
