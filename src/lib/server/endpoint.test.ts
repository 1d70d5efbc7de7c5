/*
 * Checks the path of a request from the server hook through an endpoint to the finished response,
 * and the limits and queues that stand beside it. The request helper builds an event with one
 * shared browser and hands it to handle, together with a resolve function that is either a real
 * endpoint or a stub in the framework's place. The tests of Limit, Queue and clientAddress go
 * round the hook and use them directly. Spies and stubbed settings are undone after each test, so
 * a frozen clock or an ads address doesn't reach the next one.
 */
import { afterEach, expect, test, vi } from 'vitest';
import * as v from 'valibot';
import { handle } from '../../hooks.server';
import { endpoint } from './endpoint';
import { clientAddress, Limit, Queue } from './limits';
import { Browser } from './testing/browser';

const browser = new Browser();
const SITE = 'https://skolvana.test';

afterEach(() => {
	vi.restoreAllMocks();
	vi.unstubAllEnvs();
});

/** Sends a request through the server hook. */
async function request(
	method: string,
	resolve: Parameters<typeof handle>[0]['resolve'],
	{ path = '/api/test', origin = SITE, body }: { path?: string; origin?: string; body?: BodyInit } = {}
): Promise<Response> {
	// An empty origin sends no such header, whereas the text "null" is sent as it stands.
	const event = browser.event(method, path, { headers: origin ? { origin } : {}, body });
	return handle({ event, resolve });
}

const Word = v.object({ word: v.string() });
const echo = endpoint({ who: 'everyone', body: Word }, ({ body }) => body);

// The large body is 1,048,576 letters plus the 11 characters of JSON around them, so it passes the
// default megabyte by just those 11.
test.each([
	['an object', '{"word":"Haus"}', 200, { word: 'Haus' }],
	['a wrong field', '{"word":1}', 400, { error: 'This field is missing or not valid: word' }],
	['null', 'null', 400, { error: expect.any(String) }],
	['no JSON', '{"word"', 400, { error: 'The body is not JSON.' }],
	['nothing', '', 400, { error: 'The body is not JSON.' }],
	['a large body', `{"word":"${'x'.repeat(1024 * 1024)}"}`, 413, { error: expect.any(String) }]
])('answers %s in JSON', async (_, body, status, json) => {
	const response = await request('POST', echo, { body });
	expect(response.status).toBe(status);
	expect(response.headers.get('cache-control')).toBe('no-store');
	expect(await response.json()).toEqual(json);
});

test('an unexpected error is logged without its secrets and answered in JSON', async () => {
	const log = vi.spyOn(console, 'error').mockReturnValue();
	const fail = endpoint({ who: 'everyone' }, () => {
		// The address sits in an extra property, as PostgreSQL does with the values of a row. Only
		// the message may reach the log.
		throw Object.assign(new Error('duplicate key'), { detail: 'ana@example.com' });
	});
	const response = await request('POST', fail);
	expect([response.status, await response.json()]).toEqual([500, { error: expect.any(String) }]);
	expect(log.mock.calls.join()).toContain('duplicate key');
	expect(log.mock.calls.join()).not.toContain('ana@');
});

// The last origin has the right host but the wrong scheme, so a comparison of hosts alone would
// let it through.
test.each([[''], ['null'], ['https://foreign.example'], ['http://skolvana.test']])(
	'refuses changes from the origin "%s"',
	async (origin) => {
		const resolve = vi.fn();
		for (const method of ['POST', 'PUT', 'PATCH', 'DELETE', 'OPTIONS']) {
			const response = await request(method, resolve, { origin });
			expect([response.status, await response.json()]).toEqual([403, { error: expect.any(String) }]);
		}
		// A 403 sent after the handler ran would come too late, with the change already made.
		expect(resolve).not.toHaveBeenCalled();
	}
);

test("turns the framework's own failures into JSON, in the API only", async () => {
	// The missing cache-control header is what marks this answer as the framework's own.
	const refuse = async () =>
		new Response('PUT method not allowed', { status: 405, headers: { allow: 'GET' } });
	const response = await request('PUT', refuse);
	expect([response.status, response.headers.get('allow')]).toEqual([405, 'GET']);
	expect(await response.json()).toEqual({ error: expect.any(String) });
	expect(await (await request('PUT', refuse, { path: '/feed' })).text()).toBe('PUT method not allowed');
});

test('outside hosts come into pages by settings only, and cannot break out', async () => {
	const html = '<head><!--host-settings--></head><script nonce="abc"></script>';
	const policy = "default-src 'self'; script-src 'self' 'nonce-abc'; style-src 'self'; font-src 'self'";
	const page = async () => {
		const response = await request(
			'GET',
			async (event, options) =>
				new Response(await options!.transformPageChunk!({ html, done: true }), {
					headers: { 'content-security-policy': policy }
				}),
			{ path: '/' }
		);
		return { text: await response.text(), policy: response.headers.get('content-security-policy') };
	};
	const plain = { text: html.replace('<!--host-settings-->', ''), policy };
	expect(await page()).toEqual(plain);

	// An address without https leaves page and policy exactly as they are with nothing set.
	vi.stubEnv('PUBLIC_ADS_URL', 'http://ads.example/loader.js');
	// The end tag would close the script early, and "$&" would repeat the matched text if the
	// value were used as a replacement string.
	vi.stubEnv('PUBLIC_ADS_CLIENT', '"</script><b>$&');
	expect(await page()).toEqual(plain);

	vi.stubEnv('PUBLIC_ADS_URL', 'https://ads.example/loader.js');
	vi.stubEnv('PUBLIC_FONTS_URL', 'https://fonts.example/css?a="><b>&b=1');
	const filled = await page();
	expect(filled.text).toContain(
		'src: "https://ads.example/loader.js?client=%22%3C%2Fscript%3E%3Cb%3E%24%26"'
	);
	expect(filled.text).toContain('href="https://fonts.example/css?a=%22%3E%3Cb%3E&amp;b=1"');
	expect(filled.text).not.toContain('<b>');
	// The policy names the hosts without their paths. Fonts open to https as a whole, since a
	// stylesheet can point to files on another host.
	expect(filled.policy).toBe(
		"default-src 'self'; script-src 'self' 'nonce-abc' https://ads.example; " +
			"style-src 'self' https://fonts.example; font-src 'self' https:"
	);
});

test('a limit ends with its time, and forgets the oldest when there are too many', () => {
	const now = vi.spyOn(Date, 'now').mockReturnValue(0);
	// Two takes are allowed in one minute.
	const limit = new Limit(2, 1);
	limit.take('ana');
	// Calling what take returns gives the take back, so ana has used two after the next line, not
	// three.
	limit.take('ana')();
	limit.take('ana');
	now.mockReturnValue(30_500);
	// At 30.5 seconds, 29.5 are left of the minute, rounded up to 30.
	const refusal = expect.objectContaining({ status: 429, headers: { 'retry-after': '30' } });
	expect(() => limit.take('ana')).toThrow(refusal);
	limit.take('ben');
	limit.take('ben');
	// The minute that ana began at 0 is over, while ben's, begun at 30.5 seconds, still holds.
	now.mockReturnValue(60_000);
	limit.take('ana');
	expect(() => limit.take('ben')).toThrow();
	// So many newcomers push ben out before his minute ends, which is why his next take passes.
	for (let i = 0; i < 100_000; i++) limit.take(`stranger ${i}`);
	limit.take('ben');
});

test('a queue lets a few work and a few wait, and refuses the rest', async () => {
	// Two may work and one may wait, so the fourth call is refused.
	const queue = new Queue(2, 1);
	const ends: (() => void)[] = [];
	const work = (from = 'ana') => queue.run(from, () => new Promise<void>((resolve) => ends.push(resolve)));
	const all = [work(), work(), work()];
	await expect(work()).rejects.toMatchObject({ status: 429, headers: { 'retry-after': '5' } });
	expect(ends).toHaveLength(2);
	ends[0]();
	await vi.waitFor(() => expect(ends).toHaveLength(3));
	// Ending the first one again does nothing, because its promise is already settled.
	ends.forEach((end) => end());
	await Promise.all(all);
	await expect(queue.run('ana', () => Promise.reject(new Error('failed')))).rejects.toThrow('failed');
	expect(await queue.run('ana', async () => 'free again')).toBe('free again');
});

test('whoever fills a queue alone makes room for others', async () => {
	// One works and two wait, all from the same stranger. When ana comes, the stranger's latest
	// waiting work is refused and she gets its place, while the running work goes on.
	const queue = new Queue(1, 2);
	let end = () => {};
	const running = queue.run('stranger', () => new Promise<void>((resolve) => (end = resolve)));
	const first = queue.run('stranger', async () => 'first');
	const second = queue.run('stranger', async () => 'second');
	const ana = queue.run('ana', async () => 'ana');
	await expect(second).rejects.toMatchObject({ status: 429 });
	end();
	expect(await Promise.all([running, first, ana])).toEqual([undefined, 'first', 'ana']);
});

// IPv6 addresses count by their first four groups, since one customer usually has a whole network
// of that size to choose from. "2001:db8::6" is short for 2001:db8:0:0:0:0:0:6, hence the two
// zeros.
test.each([
	['192.0.2.1', '192.0.2.1'],
	['::ffff:192.0.2.1', '192.0.2.1'],
	['2001:db8:1:2:3:4:5:6', '2001:db8:1:2'],
	['2001:db8:1:2::6', '2001:db8:1:2'],
	['2001:db8::6', '2001:db8:0:0'],
	['::1', '0:0:0:0']
])('%s is counted as %s', (address, counted) => {
	expect(clientAddress(new Browser(address).event('GET', '/'))).toBe(counted);
});
