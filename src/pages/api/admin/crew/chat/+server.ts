/*
 * Passes an operator's message to the crew chat.
 */
import * as v from 'valibot';
import { chat } from '$lib/server/crewTalk';
import { endpoint } from '$lib/server/endpoint';
import { ConversationIdField, NotBlankField } from '$lib/server/fields';

/**
 * Only true passes for stream, so a request without it fails the schema.
 */
const Saying = v.object({
	message: NotBlankField,
	conversationId: ConversationIdField,
	stream: v.literal(true)
});

export const POST = endpoint({ who: 'operator', body: Saying }, ({ event, body }) => chat(event, body));
