// A browser for tests of endpoints: it keeps cookies from one request to the next.
import type { RequestEvent, RequestHandler } from '@sveltejs/kit';

/** Tests look into the JSON as they expect it. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
type Answer = { status: number; json: any };

const SITE = 'https://skolvana.test';

export class Browser {
	cookies = new Map<string, string>();

	constructor(public address = '192.0.2.1') {}

	event(method: string, path: string, init: RequestInit = {}): RequestEvent {
		const url = new URL(path, SITE);
		return {
			url,
			request: new Request(url, { method, ...init }),
			locals: {},
			params: {},
			route: { id: url.pathname },
			getClientAddress: () => this.address,
			cookies: {
				get: (name: string) => this.cookies.get(name),
				set: (name: string, value: string) => void this.cookies.set(name, value),
				delete: (name: string) => void this.cookies.delete(name)
			}
		} as unknown as RequestEvent;
	}

	/** Sends a JSON body to an endpoint, as the app does. */
	async send(handler: unknown, body?: unknown, path = '/api/test'): Promise<Answer> {
		const init = body === undefined ? {} : { body: JSON.stringify(body) };
		return answerOf(handler, this.event('POST', path, init));
	}

	async get(handler: unknown, query = ''): Promise<Answer> {
		return answerOf(handler, this.event('GET', `/api/test?${query}`));
	}
}

async function answerOf(handler: unknown, event: RequestEvent): Promise<Answer> {
	const response = await (handler as RequestHandler)(event);
	return { status: response.status, json: await response.json() };
}
