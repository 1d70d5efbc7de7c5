/*
 * Opens a guest session; the caller needs neither account nor body.
 */
import { openGuestSession } from '$lib/server/accounts';
import { endpoint } from '$lib/server/endpoint';

export const POST = endpoint({ who: 'everyone' }, ({ event }) => openGuestSession(event));
