/*
 * Opens and ends operator sessions. Both methods admit everyone, since a caller has no operator
 * session before the login.
 */
import * as v from 'valibot';
import { endpoint } from '$lib/server/endpoint';
import { endOperatorSession, openOperatorSession } from '$lib/server/operator';

const Login = v.object({ secret: v.string() });

export const POST = endpoint({ who: 'everyone', body: Login }, ({ event, body }) =>
	openOperatorSession(event, body.secret)
);

export const DELETE = endpoint({ who: 'everyone' }, ({ event }) => endOperatorSession(event));
