/*
 * Redirects to start the Google sign-in; without a to parameter, an empty string goes along.
 */
import { endpoint, redirectTo } from '$lib/server/endpoint';
import { startGoogleSignIn } from '$lib/server/google';

export const GET = endpoint({ who: 'everyone' }, ({ event }) =>
	redirectTo(startGoogleSignIn(event, event.url.searchParams.get('to') ?? ''))
);
