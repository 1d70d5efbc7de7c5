import { browser } from '$app/environment';
import { sessionPlan } from '$lib/feed/sessionPlan';
import { loadBanks } from '$lib/feed/supply';
import { getPrefs, loadPrefs } from '$lib/stores/prefs.svelte';
import type { PageLoad } from './$types';

// Not awaited: the questions are on their way while the page comes to life.
export const load: PageLoad = () => {
	if (!browser) return;
	loadPrefs();
	const plan = sessionPlan(getPrefs());
	if (plan.kind === 'language') void loadBanks(plan.language);
};
