import type { BeforeNavigate } from '@sveltejs/kit';

/** The browser's or the phone's back button, which in a wizard means the step before and not the page before. */
export const isBackButton = (navigation: BeforeNavigate): boolean =>
	navigation.type === 'popstate' && navigation.delta < 0;
