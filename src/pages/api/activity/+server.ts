/*
 * Serves a learner's activity summary and passes reports on, with the body's schema imported
 * beside its handler.
 */
import { ActivityBody, activitySummary, reportActivity } from '$lib/server/activity';
import { endpoint } from '$lib/server/endpoint';

export const GET = endpoint({ who: 'learner' }, ({ account }) => activitySummary(account));

export const POST = endpoint({ who: 'learner', body: ActivityBody }, ({ account, body }) =>
	reportActivity(account, body)
);
