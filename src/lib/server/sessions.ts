// Sessions live in the database under a hash of their random value, which only the browser's cookie knows.
import type { RequestEvent } from '@sveltejs/kit';
import { createHash, randomBytes } from 'node:crypto';
import type { AuthUser, Time } from '$lib/data/apiRecords';
import { db } from './database';

const COOKIE = 'skolvana-session';
const DAY = 24 * 60 * 60 * 1000;
const LIFE_DAYS = 365;

export interface Session {
	/** Names the session inside the server, the cookie's value can't be made from it. */
	id: string;
	openedAt: Time;
	/** Null for guests. */
	user: AuthUser | null;
}

export function hashToken(token: string): string {
	return createHash('sha256').update(token).digest('hex');
}

export function newToken(): string {
	return randomBytes(32).toString('base64url');
}

/** The request's session, looked up once. */
export function currentSession(event: RequestEvent): Promise<Session | null> {
	return (event.locals.session ??= findSession(event));
}

async function findSession(event: RequestEvent): Promise<Session | null> {
	const token = event.cookies.get(COOKIE);
	if (!token) return null;
	const id = hashToken(token);
	const now = Date.now();
	const row = await db()
		.selectFrom('sessions')
		.leftJoin('accounts', 'accounts.id', 'sessions.accountId')
		.select(['openedAt', 'usedAt', 'accounts.id as accountId', 'name'])
		.where('tokenHash', '=', id)
		.where('kind', '!=', 'operator')
		.where('usedAt', '>', ago(LIFE_DAYS, now))
		.executeTakeFirst();
	if (!row) return null;
	if (row.usedAt < ago(1, now)) {
		await db()
			.updateTable('sessions')
			.set({ usedAt: new Date(now).toISOString() })
			.where('tokenHash', '=', id)
			.execute();
		setCookie(event, token);
	}
	const user = row.accountId ? { id: row.accountId, name: row.name ?? '' } : null;
	return { id, openedAt: row.openedAt, user };
}

/** Opens a session for an account, or without one for a guest, and ends the one that the browser had. */
export async function openSession(event: RequestEvent, accountId: string | null): Promise<void> {
	await endSession(event);
	const token = newToken();
	const now = Date.now();
	const openedAt = new Date(now).toISOString();
	await db().deleteFrom('sessions').where('usedAt', '<', ago(LIFE_DAYS, now)).execute();
	await db()
		.insertInto('sessions')
		.values({
			tokenHash: hashToken(token),
			kind: accountId ? 'learner' : 'guest',
			accountId,
			openedAt,
			usedAt: openedAt
		})
		.execute();
	setCookie(event, token);
}

export async function endSession(event: RequestEvent): Promise<void> {
	const token = event.cookies.get(COOKIE);
	if (token) await db().deleteFrom('sessions').where('tokenHash', '=', hashToken(token)).execute();
	event.cookies.delete(COOKIE, cookieOptions(event));
	event.locals.session = undefined;
}

function ago(days: number, now: number): Time {
	return new Date(now - days * DAY).toISOString();
}

function setCookie(event: RequestEvent, token: string): void {
	event.cookies.set(COOKIE, token, { ...cookieOptions(event), maxAge: LIFE_DAYS * 24 * 60 * 60 });
}

export function cookieOptions(event: RequestEvent) {
	return { path: '/', httpOnly: true, sameSite: 'lax', secure: event.url.protocol === 'https:' } as const;
}
