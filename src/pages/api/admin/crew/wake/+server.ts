/*
 * Wakes one agent for an operator, named by agentId in the body.
 */
import * as v from 'valibot';
import { wake } from '$lib/server/crewTalk';
import { endpoint } from '$lib/server/endpoint';

export const POST = endpoint(
	{ who: 'operator', body: v.object({ agentId: v.string() }) },
	({ event, body }) => wake(event, body.agentId)
);
