// The requests of the account pages.
import { onMount } from 'svelte';
import { goto } from '$app/navigation';
import { page } from '$app/state';
import type { AuthResult } from '$lib/data/apiRecords';
import { apiFetch, setAuthToken, setAuthUser } from '$lib/shell/apiClient';
import { sessionChanged } from '$lib/shell/session.svelte';

export interface AuthAnswer extends AuthResult {
	ok: boolean;
	status: number;
}

/** Rejects when no answer comes, and when what comes isn't JSON: then it is from something between us and the server. */
export async function authRequest(
	method: 'POST' | 'DELETE',
	path: string,
	body: object
): Promise<AuthAnswer> {
	const response = await apiFetch(`/api/auth/${path}`, { method, body });
	const { token, user, error }: AuthResult = await response.json();
	return { token, user, error, ok: response.ok, status: response.status };
}

/** Keeps what a login or registration gives. */
export async function keepSession({ token, user }: AuthResult): Promise<void> {
	if (token) await setAuthToken(token);
	if (user) await setAuthUser(user);
}

/** Opens the app for somebody whom the server has let in. From there, Back doesn't lead to the form again. */
export async function enterApp(): Promise<void> {
	await sessionChanged();
	void goto('/feed', { replaceState: true });
}

/** For the pages that let people in: those who come back to the landing page and press its button are in already. */
export function passSignedIn(): void {
	onMount(() => {
		if (page.data.user) void goto('/feed', { replaceState: true });
	});
}
