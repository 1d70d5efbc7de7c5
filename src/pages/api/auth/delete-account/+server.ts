/*
 * Deletes the learner's account; a session alone isn't enough, the body must carry the password
 * too.
 */
import * as v from 'valibot';
import { deleteAccount } from '$lib/server/accounts';
import { endpoint } from '$lib/server/endpoint';

const Deletion = v.object({ password: v.string() });

export const DELETE = endpoint({ who: 'learner', body: Deletion }, ({ event, account, body }) =>
	deleteAccount(event, account, body.password)
);
