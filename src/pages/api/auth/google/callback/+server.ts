/*
 * Finishes the Google sign-in, then redirects to the address that yields.
 */
import { endpoint, redirectTo } from '$lib/server/endpoint';
import { finishGoogleSignIn } from '$lib/server/google';

export const GET = endpoint({ who: 'everyone' }, async ({ event }) =>
	redirectTo(await finishGoogleSignIn(event))
);
