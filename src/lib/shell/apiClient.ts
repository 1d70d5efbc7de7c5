// Requests to the server. The session travels in a cookie that the app never sees; what the app keeps is only a
// mark that somebody has signed in.
import type { AuthUser } from '$lib/data/apiRecords';
import { deviceStorage, SIGNED_IN_KEY } from './storage';

export interface RequestOptions {
	method?: string;
	/** An object is sent as JSON, a text as the JSON that it already is, a blob as it is. */
	body?: object | string | Blob;
	headers?: Record<string, string>;
	signal?: AbortSignal;
	/** Goes on when the page is closed. Browsers refuse this for large bodies. */
	keepalive?: boolean;
}

/** Gives the answer unread, whatever its status. Rejects only when there is none. */
export function apiFetch(path: string, options: RequestOptions = {}): Promise<Response> {
	const { method = 'GET', body, headers, signal, keepalive } = options;
	if (body === undefined || body instanceof Blob) return fetch(path, { method, body, headers, signal });
	return fetch(path, {
		method,
		body: typeof body === 'string' ? body : JSON.stringify(body),
		headers: { 'content-type': 'application/json', ...headers },
		signal,
		keepalive
	});
}

/** Gives the answer's JSON. Rejects when there is none, and when the status is not ok. */
export async function apiJson<Answer>(path: string, options?: RequestOptions): Promise<Answer> {
	const response = await apiFetch(path, options);
	if (!response.ok) throw new Error(`${options?.method ?? 'GET'} ${path}: ${response.status}`);
	return response.json();
}

/** Posts what needs no answer. Ends when it has arrived or failed, and never rejects. */
export async function apiPost(path: string, body: object): Promise<void> {
	try {
		const text = JSON.stringify(body);
		const response = await apiFetch(path, { method: 'POST', body: text, keepalive: text.length < 16_000 });
		// Unread, an answer counts as under way for as long as the page lives.
		await response.text();
	} catch {
		// The device keeps what matters.
	}
}

/** Whether somebody has signed in on this device. The server alone knows whether the session still holds. */
export function hasAuthToken(): boolean {
	return deviceStorage.get(SIGNED_IN_KEY) !== null;
}

/** To be called with the `token` of every login and registration. */
export async function setAuthToken(token: string): Promise<void> {
	if (token) deviceStorage.set(SIGNED_IN_KEY, '1');
}

/** The user comes with the page data, so nothing of it is stored on the device. */
export const setAuthUser: (user: AuthUser) => Promise<void> = async () => {};

export async function clearAuth(): Promise<void> {
	deviceStorage.remove(SIGNED_IN_KEY);
}

/** The cookie is there from the start. */
export async function initAuth(): Promise<void> {}
