import type { Session } from '$lib/server/sessions';

declare global {
	namespace App {
		interface Locals {
			/** Looked up at its first use in a request. */
			session?: Promise<Session | null>;
		}
	}
}

declare module 'svelte/elements' {
	interface HTMLLinkAttributes {
		blocking?: 'render';
	}
}

export {};
