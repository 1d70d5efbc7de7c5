// Accounts with a password: registration, login, deletion.
import { hash, verify } from '@node-rs/bcrypt';
import type { RequestEvent } from '@sveltejs/kit';
import type { Transaction } from 'kysely';
import { randomUUID } from 'node:crypto';
import type { AuthResult, AuthUser } from '$lib/data/apiRecords';
import { db } from './database';
import { clientAddress, openings, passwordWork, wrongPasswords } from './limits';
import { logError } from './log';
import { Refusal } from './refusal';
import { currentSession, endSession, openSession } from './sessions';
import type { Tables } from './tables';

const BCRYPT_COST = 11;
/** bcrypt reads no more, so longer passwords would be equal to their beginning. */
const MOST_PASSWORD_BYTES = 72;
/** The hash of a password that nobody knows. Comparing with it makes an unknown address as slow as a known one. */
const NO_HASH = '$2b$11$Zet7XB60pOasshh6kIznQOcrhvP8ijjpInWCY99F.o865XqE7To1a';
const GOOGLE_DELETION_MINUTES = 10;

/** The signed-in learner, or null for visitors and guests. Never fails, since page loads rest on it. */
export async function sessionUser(event: RequestEvent): Promise<AuthUser | null> {
	try {
		return (await currentSession(event))?.user ?? null;
	} catch (error) {
		logError('session', error);
		return null;
	}
}

/** For requests that were under way when their account was deleted. */
export const accountGone = () => new Refusal(401, 'This account no longer exists.');

/**
 * One write for an account. It begins by touching the account's row: two writes for one learner queue up there, and
 * none can block the other for ever. Inside, use only the given transaction.
 */
export async function writeFor<Result>(
	account: AuthUser,
	write: (transaction: Transaction<Tables>) => Promise<Result>
): Promise<Result> {
	return db()
		.transaction()
		.execute(async (transaction) => {
			const touched = await transaction
				.updateTable('accounts')
				.set((row) => ({ revision: row('revision', '+', 1) }))
				.where('id', '=', account.id)
				.executeTakeFirst();
			if (!touched.numUpdatedRows) throw accountGone();
			return write(transaction);
		});
}

export function normalizeEmail(email: string): string {
	return email.trim().toLowerCase();
}

function isEmail(text: string): boolean {
	return text.length <= 254 && /^[^\s@\p{Cc}]+@[^\s@\p{Cc}]+\.[^\s@\p{Cc}]+$/u.test(text);
}

export async function register(
	event: RequestEvent,
	input: { email: string; password: string; name: string }
): Promise<AuthResult> {
	const email = normalizeEmail(input.email);
	const name = input.name.trim();
	if (!isEmail(email)) throw new Refusal(400, 'Please enter a valid email address.');
	if (!name || name.length > 100 || /\p{Cc}/u.test(name))
		throw new Refusal(400, 'Please enter a name of up to 100 characters.');
	if (input.password.length < 8) throw new Refusal(400, 'The password needs at least 8 characters.');
	if (!fitsBcrypt(input.password)) throw new Refusal(400, 'This password is too long.');

	const user = { id: randomUUID(), name };
	const takeBack = openings.take(clientAddress(event));
	try {
		await openAccount(event, { ...user, email }, input.password);
	} catch (error) {
		takeBack();
		throw error;
	}
	await openSession(event, user.id);
	return { token: 'cookie', user };
}

async function openAccount(
	event: RequestEvent,
	account: { id: string; name: string; email: string },
	password: string
): Promise<void> {
	const taken = new Refusal(409, 'This email address is already registered.');
	const { email } = account;
	const known = await db().selectFrom('accounts').select('id').where('email', '=', email).executeTakeFirst();
	if (known) throw taken;
	const created = await db()
		.insertInto('accounts')
		.values({
			...account,
			emailVerified: 0,
			passwordHash: await passwordWork.run(clientAddress(event), () => hash(password, BCRYPT_COST)),
			googleId: null,
			createdAt: new Date().toISOString()
		})
		.onConflict((conflict) => conflict.column('email').doNothing())
		.returning('id')
		.executeTakeFirst();
	if (!created) throw taken;
}

export async function login(
	event: RequestEvent,
	input: { email: string; password: string }
): Promise<AuthResult> {
	const email = normalizeEmail(input.email);
	// No account has such an address, and its counter could fill the memory.
	if (!isEmail(email)) throw new Refusal(401);
	const takeBack = wrongPasswords.take(`${clientAddress(event)} ${email}`);
	const account = await db()
		.selectFrom('accounts')
		.select(['id', 'name', 'passwordHash'])
		.where('email', '=', email)
		.executeTakeFirst();
	if (account && !account.passwordHash) throw new Refusal(401, 'This account signs in with Google.');
	// Without a text: the form then shows its own, in the learner's language.
	if (!(await isPassword(event, input.password, account?.passwordHash, takeBack)) || !account)
		throw new Refusal(401);
	await openSession(event, account.id);
	return { token: 'cookie', user: { id: account.id, name: account.name } };
}

/** A live session of any kind stays as it is. */
export async function openGuestSession(event: RequestEvent): Promise<void> {
	if (await currentSession(event)) return;
	openings.take(clientAddress(event));
	await openSession(event, null);
}

/** Deletes the signed-in account with all its records and sessions. */
export async function deleteAccount(event: RequestEvent, user: AuthUser, password: string): Promise<void> {
	const account = await db()
		.selectFrom('accounts')
		.select(['email', 'passwordHash'])
		.where('id', '=', user.id)
		.executeTakeFirstOrThrow(accountGone);
	if (account.passwordHash) {
		const takeBack = wrongPasswords.take(`${clientAddress(event)} ${account.email}`);
		if (!(await isPassword(event, password, account.passwordHash, takeBack)))
			throw new Refusal(401, 'Wrong password.');
	} else {
		const session = await currentSession(event);
		const age = Date.now() - Date.parse(session!.openedAt);
		if (age >= GOOGLE_DELETION_MINUTES * 60_000) throw new Refusal(401, 'Please sign in with Google again.');
	}
	await db().deleteFrom('accounts').where('id', '=', user.id).execute();
	await endSession(event);
}

function fitsBcrypt(password: string): boolean {
	return Buffer.byteLength(password) <= MOST_PASSWORD_BYTES;
}

/** Takes the counted try back, unless the password is wrong. */
async function isPassword(
	event: RequestEvent,
	password: string,
	passwordHash: string | null | undefined,
	takeBack: () => void
): Promise<boolean> {
	let isWrong = false;
	try {
		const isEqual = await passwordWork.run(clientAddress(event), () =>
			verify(password, passwordHash ?? NO_HASH)
		);
		isWrong = !isEqual || !fitsBcrypt(password);
		return !isWrong;
	} finally {
		if (!isWrong) takeBack();
	}
}
