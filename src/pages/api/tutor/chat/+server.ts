/*
 * Streamed requests go to the tutor chat; the others get only their first message translated.
 */
import { endpoint } from '$lib/server/endpoint';
import { chat, translateMessage, TutorBody } from '$lib/server/tutor';

export const POST = endpoint({ who: 'everyone', body: TutorBody }, ({ event, body }) =>
	body.stream ? chat(event, body) : translateMessage(event, body.messages[0].content)
);
