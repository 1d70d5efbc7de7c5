import { endpoint } from '$lib/server/endpoint';
import { openGuestSession } from '$lib/server/accounts';

export const POST = endpoint({ who: 'everyone' }, ({ event }) => openGuestSession(event));
