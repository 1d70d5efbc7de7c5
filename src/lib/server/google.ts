// Signing in with Google.
import type { RequestEvent } from '@sveltejs/kit';
import { decodeIdToken, generateCodeVerifier, generateState, Google } from 'arctic';
import { randomUUID } from 'node:crypto';
import * as v from 'valibot';
import { normalizeEmail, writeFor } from './accounts';
import { db } from './database';
import { clientAddress, openings } from './limits';
import { logError } from './log';
import { cookieOptions, openSession } from './sessions';
import { setting } from './settings';

const COOKIE = 'skolvana-google';
const TEN_MINUTES = 10 * 60;
/** A browser shows a blank page meanwhile. */
const PATIENCE_MS = 10_000;

/**
 * What the cookie carries from the start to the return: the state ties Google's answer to this
 * browser, the verifier proves to Google that the same client asked, and "to" tells what the
 * sign-in is for.
 */
const Started = v.object({ state: v.string(), verifier: v.string(), to: v.string() });
const Person = v.object({
	sub: v.string(),
	email: v.pipe(v.string(), v.transform(normalizeEmail)),
	email_verified: v.optional(v.boolean()),
	name: v.optional(v.string())
});
type Person = v.InferOutput<typeof Person>;

/**
 * Null while either setting is missing. The callback address follows the request's origin and has
 * to be the same at the start and at the return, or Google refuses the code.
 */
function google(event: RequestEvent): Google | null {
	const id = setting('GOOGLE_CLIENT_ID');
	const secret = setting('GOOGLE_CLIENT_SECRET');
	return id && secret ? new Google(id, secret, `${event.url.origin}/api/auth/google/callback`) : null;
}

/**
 * Setting and deleting share this path, because a browser deletes a cookie only where the path
 * matches.
 */
function cookiePlace(event: RequestEvent) {
	return { ...cookieOptions(event), path: '/api/auth/google' };
}

/** Where the browser goes to sign in. */
export function startGoogleSignIn(event: RequestEvent, to = ''): string {
	const client = google(event);
	if (!client) return failed('not_configured');
	const started = { state: generateState(), verifier: generateCodeVerifier(), to };
	event.cookies.set(COOKIE, JSON.stringify(started), { ...cookiePlace(event), maxAge: TEN_MINUTES });
	return client.createAuthorizationURL(started.state, started.verifier, ['openid', 'email', 'profile']).href;
}

/** Opens a session for the person whom Google sends back, and tells where the browser goes next. */
export async function finishGoogleSignIn(event: RequestEvent): Promise<string> {
	const query = event.url.searchParams;
	const started = readStarted(event.cookies.get(COOKIE));
	// The cookie goes before any check, whatever the outcome, so a new attempt starts with a new
	// state.
	event.cookies.delete(COOKIE, cookiePlace(event));
	if (query.get('error') === 'access_denied') return failed('denied');
	// An expired or unreadable cookie ends here too, as does an answer to a sign-in that this
	// browser didn't start.
	if (!started || query.get('state') !== started.state) return failed('state');
	try {
		const tokens = await inTime(
			google(event)!.validateAuthorizationCode(query.get('code') ?? '', started.verifier)
		);
		// decodeIdToken reads the token without checking its signature. The token comes from
		// Google's own answer to the code, not through the browser.
		const person = v.parse(Person, decodeIdToken(tokens.idToken()));
		// A missing mark counts as unverified. findAccount links accounts by address, so the
		// address must be proven first.
		if (!person.email_verified) return failed('email_unverified');
		const isDeletion = started.to === 'delete';
		const known = await findAccount(person);
		// An account opened now would be deleted in place of the one that was meant.
		if (!known && isDeletion) return failed('failed');
		await openSession(event, known ?? (await openAccount(event, person)));
		return isDeletion ? '/account/delete?step=confirm' : '/feed';
	} catch (error) {
		logError('Google sign-in', error);
		return failed('failed');
	}
}

/**
 * The loser of the race isn't cancelled: a late answer from Google is ignored. The timer is
 * unreferenced, so it doesn't keep a stopping server alive.
 */
function inTime<Result>(answer: Promise<Result>): Promise<Result> {
	const late = new Promise<never>((_, reject) => {
		setTimeout(() => reject(new Error('no answer')), PATIENCE_MS).unref();
	});
	return Promise.race([answer, late]);
}

function failed(code: string): string {
	return `/login?error=oauth_${code}`;
}

function readStarted(cookie = ''): v.InferOutput<typeof Started> | null {
	try {
		return v.parse(Started, JSON.parse(cookie));
	} catch {
		return null;
	}
}

/** The id of the person's account: found by Google's id, else by the address, and then linked. */
async function findAccount(person: Person): Promise<string | null> {
	// Two rows can match, one by Google's id and another by the address. The id wins, since an
	// address can change at Google while "sub" stays.
	const found = await db()
		.selectFrom('accounts')
		.select(['id', 'name', 'googleId', 'emailVerified'])
		.where((row) => row.or([row('googleId', '=', person.sub), row('email', '=', person.email)]))
		.execute();
	const known = found.find((account) => account.googleId === person.sub);
	if (known) return known.id;
	if (!found.length) return null;

	const [account] = found;
	// An account with a proven address keeps its password and can be entered both ways. An
	// unproven one loses it, because whoever chose it never showed that the address was theirs.
	await writeFor(account, async (transaction) => {
		await transaction
			.updateTable('accounts')
			.set({ googleId: person.sub, emailVerified: 1, ...(!account.emailVerified && { passwordHash: null }) })
			.where('id', '=', account.id)
			.execute();
		// Somebody else may have registered the address, and be lying in wait for its owner.
		if (!account.emailVerified) {
			// Removing the password alone would leave sessions opened with it signed in.
			await transaction.deleteFrom('sessions').where('accountId', '=', account.id).execute();
		}
	});
	return account.id;
}

async function openAccount(event: RequestEvent, person: Person): Promise<string> {
	// Counted before the insert, so a refusal leaves no row behind. It ends in the catch of
	// finishGoogleSignIn and shows as oauth_failed.
	openings.take(clientAddress(event));
	const id = randomUUID();
	await db()
		.insertInto('accounts')
		.values({
			id,
			email: person.email,
			emailVerified: 1,
			name: person.name?.trim().slice(0, 100) || person.email.split('@')[0],
			passwordHash: null,
			googleId: person.sub,
			createdAt: new Date().toISOString()
		})
		.execute();
	return id;
}
