/*
 * Syncs a learner's chapters in one request, with a body limit of 8 megabytes.
 */
import { endpoint } from '$lib/server/endpoint';
import { SyncBody, syncProgress } from '$lib/server/progress';

export const POST = endpoint({ who: 'learner', body: SyncBody, megabytes: 8 }, ({ account, body }) =>
	syncProgress(account, body.chapters)
);
