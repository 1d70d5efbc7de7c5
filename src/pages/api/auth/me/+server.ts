/*
 * Answers with the caller's account, which may be missing, as everyone is admitted.
 */
import { endpoint } from '$lib/server/endpoint';

export const GET = endpoint({ who: 'everyone' }, ({ account }) => ({ user: account }));
