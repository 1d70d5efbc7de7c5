// The operator's session. It is independent of learners' sessions and lasts twelve hours.
import type { RequestEvent } from '@sveltejs/kit';
import { timingSafeEqual } from 'node:crypto';
import { db } from './database';
import { clientAddress, wrongSecrets } from './limits';
import { Refusal } from './refusal';
import { cookieOptions, hashToken, newToken } from './sessions';
import { setting } from './settings';

const COOKIE = 'skolvana-operator';
const LIFE_SECONDS = 12 * 60 * 60;

export async function isOperator(event: RequestEvent): Promise<boolean> {
	const token = event.cookies.get(COOKIE);
	if (!token) return false;
	const row = await db()
		.selectFrom('sessions')
		.select('openedAt')
		.where('tokenHash', '=', hashToken(token))
		.where('kind', '=', 'operator')
		.executeTakeFirst();
	return row !== undefined && Date.now() - Date.parse(row.openedAt) < LIFE_SECONDS * 1000;
}

/** Opens the operator's session when the secret is right. Without the setting no secret is. */
export async function openOperatorSession(event: RequestEvent, secret: string): Promise<void> {
	const takeBack = wrongSecrets.take(clientAddress(event));
	const wanted = setting('ADMIN_SECRET');
	// Hashes are equally long, so that the comparison tells nothing, not even the length.
	const isRight = timingSafeEqual(Buffer.from(hashToken(secret)), Buffer.from(hashToken(wanted)));
	if (!wanted || !isRight) throw new Refusal(401, 'Wrong secret.');
	takeBack();

	await endOperatorSession(event);
	const token = newToken();
	const now = new Date().toISOString();
	await db()
		.insertInto('sessions')
		.values({ tokenHash: hashToken(token), kind: 'operator', accountId: null, openedAt: now, usedAt: now })
		.execute();
	event.cookies.set(COOKIE, token, { ...cookieOptions(event), maxAge: LIFE_SECONDS });
}

export async function endOperatorSession(event: RequestEvent): Promise<void> {
	const token = event.cookies.get(COOKIE);
	if (token) await db().deleteFrom('sessions').where('tokenHash', '=', hashToken(token)).execute();
	event.cookies.delete(COOKIE, cookieOptions(event));
}
