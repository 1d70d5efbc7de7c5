import { DEFAULT_UI_LANG } from '$lib/i18n/languages';
import type { LayoutLoad } from './$types';

// Pages are rendered on the server first, then taken over in the browser.
export const ssr = true;

export const load: LayoutLoad = ({ data }) => ({
	user: data?.user ?? null,
	/** In which the server renders. */
	language: data?.language ?? DEFAULT_UI_LANG
});
