import { apiFetch } from '$lib/shell/apiClient';

const TRIES = 3;

/** Asks the server to open a session without an account. Tries three times, and tells whether it went well. */
export async function openGuestSession(): Promise<boolean> {
	for (let attempt = 1; attempt <= TRIES; attempt++) {
		try {
			if ((await apiFetch('/api/auth/guest', { method: 'POST' })).ok) return true;
		} catch (error) {
			console.warn(`[start] guest auth attempt ${attempt} failed:`, error);
		}
		if (attempt < TRIES) await new Promise((resolve) => setTimeout(resolve, attempt * 1000));
	}
	console.error(`[start] Could not set guest session after ${TRIES} attempts`);
	return false;
}
