// What stands around every request: the origin check, the API's error form, and the security headers.
import type { RequestEvent } from '@sveltejs/kit';
import { errorAnswer } from './endpoint';
import { allowOutsideHosts } from './hostPage';

const HEADERS = {
	'x-content-type-options': 'nosniff',
	'x-frame-options': 'DENY',
	'referrer-policy': 'same-origin',
	'cross-origin-opener-policy': 'same-origin',
	'permissions-policy': 'camera=(self), microphone=(self), geolocation=(), payment=(), usb=()'
};

/** Only the site's own pages may change anything. */
export function isForeign({ request, url }: RequestEvent): boolean {
	return !['GET', 'HEAD'].includes(request.method) && request.headers.get('origin') !== url.origin;
}

function isApi({ url }: RequestEvent): boolean {
	return url.pathname.startsWith('/api/');
}

export function finishResponse(event: RequestEvent, response: Response): Response {
	discardBody(event.request);
	// Our endpoints always say how long an answer keeps. A failure that doesn't is the framework's own, in text or HTML.
	if (isApi(event) && response.status >= 400 && !response.headers.has('cache-control')) {
		const allow = response.headers.get('allow');
		response = errorAnswer(response.status, allow ? { allow } : undefined);
	}
	const { headers } = response;
	for (const [name, value] of Object.entries(HEADERS)) headers.set(name, value);
	if (event.url.protocol === 'https:') headers.set('strict-transport-security', 'max-age=31536000');
	const policy = headers.get('content-security-policy');
	if (policy) headers.set('content-security-policy', allowOutsideHosts(policy));
	// Pages carry the learner's name.
	if (!headers.has('cache-control')) headers.set('cache-control', 'private, no-cache');
	return response;
}

/** Reads what nobody read. Left in the connection, it would block the next request there. */
function discardBody({ body }: Request): void {
	if (body && !body.locked) body.pipeTo(new WritableStream()).catch(() => {});
}
