import { sql } from 'kysely';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { GET as me } from '../../pages/api/auth/me/+server';
import { DELETE as deletion } from '../../pages/api/auth/delete-account/+server';
import { GET as googleStart } from '../../pages/api/auth/google/+server';
import { GET as googleBack } from '../../pages/api/auth/google/callback/+server';
import { POST as guest } from '../../pages/api/auth/guest/+server';
import { POST as login } from '../../pages/api/auth/login/+server';
import { POST as logout } from '../../pages/api/auth/logout/+server';
import { POST as register } from '../../pages/api/auth/register/+server';
import { POST as savePreferences } from '../../pages/api/preferences/+server';
import { db } from './database';
import { isOperator, openOperatorSession } from './operator';
import { Browser } from './testing/browser';
import { onEachDatabase } from './testing/databases';

const SESSION = 'skolvana-session';
const password = 'correct horse';

let count = 0;

onEachDatabase(() => {
	let browser: Browser;
	let ana: { email: string; password: string; name: string };
	beforeEach(() => {
		count++;
		browser = new Browser(`192.0.2.${count}`);
		ana = { email: `ana${count}@example.com`, password, name: ' Ana ' };
	});
	afterEach(() => void vi.useRealTimers());

	const userOf = async (someone: Browser) => (await someone.get(me)).json.user;

	test('registers, signs in and out, and ends old sessions', async () => {
		const registered = await browser.send(register, {
			...ana,
			email: ` ${ana.email.toUpperCase()} `,
			ref: ''
		});
		expect(registered).toMatchObject({ status: 200, json: { token: 'cookie', user: { name: 'Ana' } } });
		const user = registered.json.user;
		expect(await userOf(browser)).toEqual(user);

		const old = new Browser();
		old.cookies = new Map(browser.cookies);
		expect((await browser.send(login, ana)).json).toEqual({ token: 'cookie', user });
		expect(await userOf(browser)).toEqual(user);
		expect(await userOf(old)).toBeNull();

		old.cookies = new Map(browser.cookies);
		expect((await browser.send(logout)).json).toEqual({ ok: true });
		expect(browser.cookies.size).toBe(0);
		expect(await userOf(old)).toBeNull();

		// The database holds nothing that opens a session.
		await browser.send(login, ana);
		const rows = await db().selectFrom('sessions').selectAll().execute();
		expect(JSON.stringify(rows)).not.toContain(browser.cookies.get(SESSION));
	});

	test.each([
		[{ email: 'ana' }, 400],
		[{ name: ' ' }, 400],
		[{ password: '1234567' }, 400],
		[{ password: 'ä'.repeat(37) }, 400],
		[{ password: undefined }, 400]
	])('refuses to register %j', async (change, status) => {
		const answer = await browser.send(register, { ...ana, ...change });
		expect(answer).toEqual({ status, json: { error: expect.any(String) } });
		expect(await userOf(browser)).toBeNull();
	});

	test('opens one account for an address, also when asked twice at once', async () => {
		const answers = await Promise.all([new Browser(), new Browser()].map((one) => one.send(register, ana)));
		expect(answers.map(({ status }) => status).sort()).toEqual([200, 409]);
		expect(answers.find(({ status }) => status === 409)!.json.error).toBe(
			'This email address is already registered.'
		);
	});

	test('tells nothing with a wrong password, and slows guessing down', async () => {
		await browser.send(register, ana);
		const wrong = { email: ana.email, password: 'wrong password' };
		expect(await browser.send(login, wrong)).toEqual({ status: 401, json: {} });
		expect(await browser.send(login, { ...wrong, email: 'nobody@example.com' })).toEqual({
			status: 401,
			json: {}
		});
		expect(await browser.send(login, { ...wrong, email: 'ana\0@example.com' })).toEqual({
			status: 401,
			json: {}
		});
		// Signing in takes no try away.
		for (let i = 0; i < 3; i++) await browser.send(login, ana);
		const guesses = await Promise.all(Array.from({ length: 10 }, () => browser.send(login, wrong)));
		expect(guesses.filter(({ status }) => status === 401)).toHaveLength(9);
		expect((await browser.send(login, ana)).status).toBe(429);
		expect((await new Browser('198.51.100.7').send(login, ana)).status).toBe(200);
	});

	test('a connection that breaks in use fails its query, not the server', async ({ skip }) => {
		skip(!process.env.DATABASE_URL, 'SQLite has no connections.');
		const write = db()
			.transaction()
			.execute(async (transaction) => {
				const { rows } = await sql<{ pid: number }>`select pg_backend_pid() as pid`.execute(transaction);
				await sql`select pg_terminate_backend(${rows[0].pid}, 5000)`.execute(db());
				await sql`select 1`.execute(transaction);
			});
		await expect(write).rejects.toThrow();
		expect((await browser.send(register, ana)).status).toBe(200);
	});

	test('a guest is no user and keeps the session', async () => {
		await browser.send(guest);
		const cookie = browser.cookies.get(SESSION);
		expect(cookie).toBeTruthy();
		await browser.send(guest);
		expect(browser.cookies.get(SESSION)).toBe(cookie);
		expect(await userOf(browser)).toBeNull();
		expect((await browser.send(savePreferences, {})).status).toBe(401);
	});

	test('a session lives for a year after its last use', async () => {
		vi.useFakeTimers({ toFake: ['Date'], now: Date.parse('2026-01-01') });
		await browser.send(register, ana);
		for (const day of ['2026-12-31', '2027-12-30']) {
			vi.setSystemTime(Date.parse(day));
			expect(await userOf(browser)).not.toBeNull();
		}
		vi.setSystemTime(Date.parse('2028-12-31'));
		expect(await userOf(browser)).toBeNull();
	});

	test('deletes the account with all that belongs to it', async () => {
		const { id } = (await browser.send(register, ana)).json.user;
		const other = new Browser();
		await other.send(login, ana);
		expect(await browser.send(deletion, { password: 'wrong' })).toMatchObject({ status: 401 });
		expect(await browser.send(deletion, { password })).toEqual({ status: 200, json: { ok: true } });
		expect(await userOf(other)).toBeNull();
		expect(await db().selectFrom('sessions').selectAll().where('accountId', '=', id).execute()).toEqual([]);
		expect((await browser.send(login, ana)).status).toBe(401);
	});

	test('the operator has a session of its own, for twelve hours', async () => {
		vi.useFakeTimers({ toFake: ['Date'], now: Date.parse('2026-01-01') });
		const open = (secret: string) => openOperatorSession(browser.event('POST', '/'), secret);
		delete process.env.ADMIN_SECRET;
		await expect(open('')).rejects.toMatchObject({ status: 401 });
		process.env.ADMIN_SECRET = 'open sesame';
		await expect(open('open')).rejects.toMatchObject({ status: 401 });
		await open('open sesame');
		expect(await isOperator(browser.event('GET', '/'))).toBe(true);
		expect(await userOf(browser)).toBeNull();
		browser.cookies.set(SESSION, browser.cookies.get('skolvana-operator')!);
		expect(await userOf(browser)).toBeNull();
		vi.setSystemTime(Date.parse('2026-01-01T12:00:00Z'));
		expect(await isOperator(browser.event('GET', '/'))).toBe(false);
	});

	describe('Google', () => {
		let person: Record<string, unknown>;
		beforeEach(() => {
			process.env.GOOGLE_CLIENT_ID = 'id';
			process.env.GOOGLE_CLIENT_SECRET = 'secret';
			person = {
				sub: `google-${count}-${Math.random()}`,
				email: ana.email,
				email_verified: true,
				name: 'Ana G.'
			};
			vi.stubGlobal('fetch', async () => {
				const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');
				return Response.json({ id_token: `${encode({ alg: 'RS256' })}.${encode(person)}.c2lnbg` });
			});
		});
		afterEach(() => {
			vi.unstubAllGlobals();
			delete process.env.GOOGLE_CLIENT_ID;
		});

		const go = async (handler: typeof googleStart, query: string) => {
			const response = await handler(browser.event('GET', `/api/auth/google?${query}`));
			expect(response.status).toBe(302);
			return response.headers.get('location')!;
		};
		const signIn = async (to = '', query = 'code=1') => {
			const state = new URL(await go(googleStart, `to=${to}`)).searchParams.get('state');
			return go(googleBack, `state=${state}&${query}`);
		};

		test('opens an account for a person from Google, once', async () => {
			expect(await signIn()).toBe('/feed');
			const user = await userOf(browser);
			expect(user.name).toBe('Ana G.');
			person.email = 'new-address@example.com';
			expect(await signIn('delete')).toBe('/account/delete?step=confirm');
			expect((await userOf(browser)).id).toBe(user.id);
			expect((await browser.send(login, ana)).json.error).toBe('This account signs in with Google.');
		});

		test('takes an unverified address back from whoever registered it', async () => {
			const { id } = (await browser.send(register, ana)).json.user;
			const intruder = new Browser();
			intruder.cookies = new Map(browser.cookies);
			browser.cookies.clear();
			await signIn();
			expect((await userOf(browser)).id).toBe(id);
			expect(await userOf(intruder)).toBeNull();
			expect((await intruder.send(login, ana)).status).toBe(401);
		});

		test('without a password, deleting needs a fresh session', async () => {
			vi.useFakeTimers({ toFake: ['Date'], now: Date.parse('2026-01-01T10:00:00Z') });
			await signIn();
			vi.setSystemTime(Date.parse('2026-01-01T10:10:00Z'));
			expect(await browser.send(deletion, { password: '' })).toEqual({
				status: 401,
				json: { error: 'Please sign in with Google again.' }
			});
			await signIn();
			expect((await browser.send(deletion, { password: '' })).status).toBe(200);
		});

		test('opens no account only to delete it', async () => {
			expect(await signIn('delete')).toBe('/login?error=oauth_failed');
			expect(await userOf(browser)).toBeNull();
			expect((await browser.send(register, ana)).status).toBe(200);
		});

		test('names each failure', async () => {
			expect(await signIn('', 'error=access_denied')).toBe('/login?error=oauth_denied');
			expect(await go(googleBack, 'state=1&code=1')).toBe('/login?error=oauth_state');
			await go(googleStart, '');
			expect(await go(googleBack, 'state=1&code=1')).toBe('/login?error=oauth_state');
			person.email_verified = false;
			expect(await signIn()).toBe('/login?error=oauth_email_unverified');
			vi.spyOn(console, 'error').mockReturnValueOnce().mockReturnValueOnce();
			vi.stubGlobal('fetch', async () => new Response('', { status: 500 }));
			expect(await signIn()).toBe('/login?error=oauth_failed');
			vi.useFakeTimers({ toFake: ['setTimeout'] });
			vi.stubGlobal('fetch', () => new Promise(() => {}));
			const unanswered = signIn();
			await vi.waitFor(() => expect(vi.getTimerCount()).toBe(1));
			vi.advanceTimersByTime(10_000);
			expect(await unanswered).toBe('/login?error=oauth_failed');
			vi.useRealTimers();
			delete process.env.GOOGLE_CLIENT_ID;
			expect(await go(googleStart, '')).toBe('/login?error=oauth_not_configured');
			expect(await userOf(browser)).toBeNull();
		});
	});
});
