// What several browser tests begin with.
import { expect, type BrowserContext } from '@playwright/test';

/** Opens an account and signs this browser in. Gives what another one needs to sign in too. */
export async function register(
	context: BrowserContext,
	origin = ''
): Promise<{ email: string; password: string }> {
	const login = { email: `${crypto.randomUUID()}@example.com`, password: 'correct horse' };
	const data = { ...login, name: 'Mira' };
	const answer = await context.request.post('/api/auth/register', { data, headers: { origin } });
	expect(answer.ok()).toBe(true);
	return login;
}

/** Tells the AI service of the shared server what to answer to requests that hold the text. */
export async function teachAi(text: string, reply: unknown): Promise<void> {
	await fetch('http://localhost:4174/replies', { method: 'POST', body: JSON.stringify([text, reply]) });
}
