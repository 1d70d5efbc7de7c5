// Who is signed in. Browsers learn it from the page data, the native shell asks the server.
import { invalidateAll } from '$app/navigation';
import type { AuthUser } from '$lib/data/apiRecords';
import { apiFetch, clearAuth, setAuthToken } from './apiClient';
import { isNative } from './native';
import { deviceStorage, OWNER_KEY, SIGNED_IN_KEY } from './storage';

/** The user inside the native shell. Null in browsers, for visitors and guests, and until the server has answered. */
export const nativeUser = $state<{ current: AuthUser | null }>({ current: null });

let latestRequest = 0;

/** Asks the server for `nativeUser`. Outside the native shell it does nothing. */
export async function askNativeUser(): Promise<void> {
	if (!isNative()) return;
	const request = ++latestRequest;
	const answer = await fetchUser();
	// An older answer may arrive after a login or logout.
	if (request !== latestRequest) return;
	nativeUser.current = answer?.user ?? null;
	// A session can end on the server, too.
	if (answer?.user) await setAuthToken('cookie');
	else if (answer) await clearAuth();
}

async function fetchUser(): Promise<{ user: AuthUser | null } | null> {
	try {
		const response = await apiFetch('/api/auth/me');
		return response.ok ? await response.json() : null;
	} catch {
		return null;
	}
}

/**
 * To be awaited after every login, registration, guest start, logout and account deletion that the server has
 * confirmed, before the app navigates: the frames keep their page data otherwise.
 */
export async function sessionChanged(): Promise<void> {
	await Promise.all([askNativeUser(), invalidateAll()]);
}

/** For `storage` events: all windows share the session, so a login or logout in another one holds here too. */
export function followOtherWindow({ key, newValue }: StorageEvent, userId: string | undefined): void {
	if (key === SIGNED_IN_KEY || (key === OWNER_KEY && newValue !== userId)) void sessionChanged();
}

/**
 * For `pageshow` events: a page that Back brings to life again has missed what other windows did meanwhile. It would
 * send one learner's lessons to the account of another.
 */
export function followAfterReturn({ persisted }: PageTransitionEvent, userId: string | undefined): void {
	if (persisted && userId && deviceStorage.get(OWNER_KEY) !== userId) void sessionChanged();
}
