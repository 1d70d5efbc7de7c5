import { holdTexts } from '$lib/i18n/i18n.svelte';
import { sessionUser } from '$lib/server/accounts';
import { pageLanguage } from '$lib/server/pageLanguage';
import type { LayoutServerLoad } from './$types';

// The only load of a frame that learners see. It rests on no address: `sessionChanged` runs it again.
export const load: LayoutServerLoad = async (event) => {
	const language = pageLanguage(event);
	const [user] = await Promise.all([sessionUser(event), holdTexts(language)]);
	return { user, language };
};
