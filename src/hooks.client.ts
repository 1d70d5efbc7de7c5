import type { ClientInit, HandleClientError } from '@sveltejs/kit';
import { initI18n } from '$lib/i18n/i18n.svelte';

// The page comes to life in the visitor's language, without a moment in another one.
export const init: ClientInit = initI18n;

export const handleError: HandleClientError = ({ error }) => console.error(error);
