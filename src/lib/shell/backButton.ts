import type { BeforeNavigate } from '@sveltejs/kit';
import { goto } from '$app/navigation';

/** The browser's or the phone's back button, which in a wizard means the step before and not the page before. */
export const isBackButton = (navigation: BeforeNavigate): boolean =>
	navigation.type === 'popstate' && navigation.delta < 0;

/** Leaves the page for the one above it, which mostly is the page before. There it must not stand twice. */
export function goBackTo(path: string): void {
	// Older browsers keep the addresses before this one to themselves.
	const history = window.navigation as Navigation | undefined;
	const before = history?.entries()[(history.currentEntry?.index ?? 0) - 1]?.url;
	if (before && new URL(before).pathname === path) window.history.back();
	else void goto(path, { replaceState: true });
}
