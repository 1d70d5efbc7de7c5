import * as v from 'valibot';
import { vote } from '$lib/server/crewTalk';
import { endpoint } from '$lib/server/endpoint';
import { ConversationIdField, SaidField } from '$lib/server/fields';

const Proposal = v.object({ proposal: SaidField, conversationId: ConversationIdField });

export const POST = endpoint({ who: 'operator', body: Proposal }, ({ event, body }) => vote(event, body));
