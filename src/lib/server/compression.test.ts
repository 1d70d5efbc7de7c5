/*
 * Checks that an HTML page is gzipped only for a request that accepts gzip, and that its text and
 * the 404 status come through either way.
 */
import type { RequestEvent } from '@sveltejs/kit';
import { gunzipSync } from 'node:zlib';
import { expect, test } from 'vitest';
import { compressPage } from './compression';

test.each([
	['text/html', 'gzip, deflate, br', true],
	['text/html', 'identity', false],
	['application/json', 'gzip', false]
])('"%s" for a browser that accepts "%s"', async (type, accepted, isCompressed) => {
	const request = new Request('http://localhost/', { headers: { 'accept-encoding': accepted } });
	// Five characters but seven bytes: ü and ß take two each in UTF-8. A length kept after
	// gzipping would be wrong.
	const page = new Response('Grüße', {
		status: 404,
		headers: { 'content-type': type, 'content-length': '7' }
	});
	const answer = compressPage({ request } as RequestEvent, page);
	const bytes = Buffer.from(await answer.arrayBuffer());
	expect((isCompressed ? gunzipSync(bytes) : bytes).toString()).toBe('Grüße');
	expect(answer.status).toBe(404);
	expect(answer.headers.get('content-encoding')).toBe(isCompressed ? 'gzip' : null);
	expect(answer.headers.has('content-length')).toBe(!isCompressed);
});
