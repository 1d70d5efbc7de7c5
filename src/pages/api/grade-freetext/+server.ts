/*
 * Grades a free-text answer, for guests as well as learners.
 */
import { endpoint } from '$lib/server/endpoint';
import { FreeTextBody, gradeFreeText } from '$lib/server/grading';

export const POST = endpoint({ who: 'everyone', body: FreeTextBody }, ({ event, body }) =>
	gradeFreeText(event, body)
);
