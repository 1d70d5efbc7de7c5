/*
 * Hands an operator's proposal to vote, together with the conversation it belongs to and the
 * request's event.
 */
import * as v from 'valibot';
import { vote } from '$lib/server/crewTalk';
import { endpoint } from '$lib/server/endpoint';
import { ConversationIdField, NotBlankField } from '$lib/server/fields';

const Proposal = v.object({ proposal: NotBlankField, conversationId: ConversationIdField });

export const POST = endpoint({ who: 'operator', body: Proposal }, ({ event, body }) => vote(event, body));
