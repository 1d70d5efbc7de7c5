/*
 * Answers with a learner's calendar, wrapped as days in an object.
 */
import { learningCalendar } from '$lib/server/activity';
import { endpoint } from '$lib/server/endpoint';

export const GET = endpoint({ who: 'learner' }, async ({ account }) => ({
	days: await learningCalendar(account)
}));
