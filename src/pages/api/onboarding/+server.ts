import { endpoint } from '$lib/server/endpoint';
import { isOnboarded, OnboardingBody, saveOnboarding } from '$lib/server/preferences';

export const GET = endpoint({ who: 'learner' }, async ({ account }) => ({
	completed: await isOnboarded(account)
}));

/** Guests keep their choices on the device, and only after an ok answer. */
export const POST = endpoint({ who: 'everyone', body: OnboardingBody }, async ({ account, body }) => {
	if (account) await saveOnboarding(account, body);
});
