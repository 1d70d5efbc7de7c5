/*
 * Reads and saves a learner's progress. Reading picks the language from the query; saving hands on
 * the body alone.
 */
import { endpoint } from '$lib/server/endpoint';
import { LangQuery } from '$lib/server/fields';
import { ProgressPostBody, readProgress, saveProgress } from '$lib/server/progress';

export const GET = endpoint({ who: 'learner', query: LangQuery }, ({ account, query }) =>
	readProgress(account, query.lang)
);

export const POST = endpoint({ who: 'learner', body: ProgressPostBody }, ({ account, body }) =>
	saveProgress(account, body)
);
