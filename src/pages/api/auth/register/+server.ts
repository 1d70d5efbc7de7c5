/*
 * Registers an account; the schema asks only that email, password and name are present as strings.
 */
import * as v from 'valibot';
import { register } from '$lib/server/accounts';
import { endpoint } from '$lib/server/endpoint';

const Registration = v.object({ email: v.string(), password: v.string(), name: v.string() });

export const POST = endpoint({ who: 'everyone', body: Registration }, ({ event, body }) =>
	register(event, body)
);
