/*
 * Ends the session; everyone may call it, even without an account.
 */
import { endpoint } from '$lib/server/endpoint';
import { endSession } from '$lib/server/sessions';

export const POST = endpoint({ who: 'everyone' }, ({ event }) => endSession(event));
