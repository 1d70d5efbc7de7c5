/*
 * Reads the messages of one conversation for an operator; the query must carry its id.
 */
import * as v from 'valibot';
import { readMessages } from '$lib/server/crew';
import { endpoint } from '$lib/server/endpoint';

const Query = v.object({ conversationId: v.string() });

export const GET = endpoint({ who: 'operator', query: Query }, ({ query }) => readMessages(query));
