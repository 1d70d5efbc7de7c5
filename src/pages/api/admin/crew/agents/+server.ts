/*
 * Lets an operator set an agent's status to one of four fixed values; others fail the schema.
 */
import * as v from 'valibot';
import { changeStatus } from '$lib/server/crew';
import { endpoint } from '$lib/server/endpoint';

const Change = v.object({
	id: v.string(),
	status: v.picklist(['sleeping', 'awake', 'working', 'error'])
});

export const PUT = endpoint({ who: 'operator', body: Change }, ({ body }) => changeStatus(body));
