/*
 * Drives the account pages in a browser against a server of its own, and reads that server's
 * database to see what was really stored. The first test follows one person from visitor to guest,
 * learner and deleted account, so each of its steps builds on the ones before. The others cover
 * logins that fail, the way back through the sign-up steps, and a malformed request header. Only
 * the course is stubbed, in the browser; sign-up, login and deletion reach the server.
 */
import { expect, test, type Page } from '@playwright/test';
import Database from 'better-sqlite3';
import { join } from 'node:path';
import { startServer, type TestServer } from './support/server';

/**
 * Differs from the port in console.spec.ts, so both servers can run side by side.
 */
const PORT = 4182;
// One server for both tests, so one worker too.
test.describe.configure({ mode: 'default' });
test.use({ baseURL: `http://localhost:${PORT}` });

let server: TestServer;
test.beforeAll(async () => {
	server = await startServer(PORT);
});
test.afterAll(() => server.stop());

/** Every row of the server's database that holds the text, whatever its table. */
function rowsWith(text: string): string[] {
	// Read-only, because the server is still running on the same database.
	const database = new Database(join(server.dataDir, 'skolvana.db'), { readonly: true });
	try {
		const tables = database.prepare("select name from sqlite_master where type = 'table'").pluck().all();
		// A table name cannot be a bound parameter, so it is quoted into the statement.
		const rows = tables.flatMap((table) => database.prepare(`select * from "${table}"`).all());
		// Searches the row as JSON text, so a column name counts as much as a value. Text with
		// quotes or backslashes would be escaped there and not be found.
		return rows.map((row) => JSON.stringify(row)).filter((row) => row.includes(text));
	} finally {
		database.close();
	}
}

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/** A page of its own, whose German course has one lesson with one question. */
async function openDevice(page: Page) {
	const exercise = {
		id: 'a',
		type: 'true-false',
		level: 'A1',
		statement: 'Berlin is in Germany.',
		isTrue: true
	};
	// Listed twice below, the copy with id 2, so that lesson 1 is not the last of its chapter and
	// ends with "Lesson complete!".
	const lesson = { id: 1, title: 'Hallo', type: 'practice', estimatedMinutes: 1, exercises: [exercise] };
	const chapter = {
		id: 1,
		level: 'A1',
		titleKey: 'Hallo!',
		description: '',
		icon: '👋',
		targetLanguage: 'de',
		estimatedMinutes: 1,
		grammarTopics: [],
		vocabulary: [],
		lessons: [lesson, { ...lesson, id: 2 }]
	};
	await page.route('**/api/chapters/enriched?lang=de', (route) =>
		route.fulfill({ json: { chapters: [chapter] } })
	);
}

async function logIn(page: Page, email: string, password: string) {
	await page.getByLabel('Email').or(page.getByLabel('E-Mail')).fill(email);
	await page.getByLabel('Password').fill(password);
	await button(page, 'Log in').click();
}

test('a visitor becomes a guest and a learner with the same progress, and leaves without a trace', async ({
	page
}) => {
	const email = 'mira@example.com';
	await openDevice(page);
	await page.goto('/');
	await page.getByRole('link', { name: 'Try it now' }).click();
	// Aside from the link's place, or it counts as the second of a double click.
	await button(page, 'Learn a language').click({ position: { x: 20, y: 20 } });
	await button(page, 'Deutsch').click();
	await button(page, 'A1').click();
	await expect(page).toHaveURL('/feed');

	await page.goto('/chapters/1/lesson/1');
	await button(page, 'True').click();
	await button(page, 'Continue →').click();
	await expect(page.getByRole('heading', { name: 'Lesson complete!' })).toBeVisible();
	// A guest's result stays out of the database until there is an account.
	expect(rowsWith('accuracy')).toEqual([]);

	await page.goto('/chapters');
	await page.getByRole('link', { name: 'Sign up' }).click();
	await page.getByLabel('Name').fill('Mira 🐙');
	await page.getByLabel('Email').fill(email);
	await page.getByLabel('Password', { exact: true }).fill('correct horse');
	await page.getByLabel('Confirm password').fill('correct horse');
	await button(page, 'Next').click();
	await button(page, 'Deutsch').click();
	await button(page, 'Next').click();
	await button(page, 'Complete beginner').click();
	// The double click must not create a second account or store the lesson twice; the checks
	// below expect one row of each.
	await button(page, 'Get started!').dblclick();
	await expect(page).toHaveURL('/feed');
	await expect(page.getByText("You're browsing as a guest.")).toBeHidden();
	// Polled, because the result may reach the server after the feed has opened.
	await expect.poll(() => rowsWith('accuracy')).toHaveLength(1);
	const [account, ...others] = rowsWith(email).map((row) => JSON.parse(row));
	expect(others).toEqual([]);
	expect(account).toMatchObject({ name: 'Mira 🐙' });

	// page.request shares the page's cookies, so this ends the browser's session. It sends no
	// Origin by itself, hence the header.
	await page.request.post('/api/auth/logout', { headers: { origin: server.url } });
	await page.goto('/login');
	await logIn(page, email, 'wrong horse');
	await expect(page.getByRole('alert')).toHaveText('Login failed.');
	await logIn(page, email, 'correct horse');
	await expect(page).toHaveURL('/feed');

	await page.goto('/account/delete');
	await logIn(page, email, 'correct horse');
	await button(page, 'Delete permanently').click();
	await expect(page.getByRole('heading', { name: 'Account deleted' })).toBeVisible();
	// Searched by id as well, since rows of other tables can point to the account without holding
	// its email.
	expect([...rowsWith(email), ...rowsWith(account.id)]).toEqual([]);
});

test('a login that fails says why and keeps what was typed', async ({ context, page }) => {
	await page.goto('/login?error=oauth_state');
	const alert = page.getByRole('alert');
	await expect(alert).toHaveText('Sicherheitsfehler. Bitte versuche es erneut.');

	// The page is already loaded, so only the login request fails.
	await context.setOffline(true);
	await logIn(page, 'nobody@example.com', 'x'.repeat(10_000));
	await expect(alert).toHaveText('Connection error. Please try again.');
	await context.setOffline(false);
	// Nothing is typed again: the same 10,000 characters now reach the server and must end in the
	// ordinary refusal.
	await button(page, 'Log in').click();
	await expect(alert).toHaveText('Login failed.');
	await expect(page.getByLabel('Email')).toHaveValue('nobody@example.com');
});

test('the back button leads one step back and keeps what was typed', async ({ page }) => {
	await page.goto('/login');
	await page.getByRole('link', { name: 'Sign up' }).click();
	// Without exact, "Password" would also match "Confirm password". The same text everywhere
	// makes the two passwords agree.
	for (const field of ['Name', 'Email', 'Password', 'Confirm password']) {
		await page.getByLabel(field, { exact: true }).fill('mira@example.com');
	}
	await button(page, 'Next').click();
	await button(page, 'Deutsch').click();
	await button(page, 'Next').click();
	await button(page, 'placement test').click();
	// Newest step first, as each goBack undoes one; the one after the loop leaves the sign-up.
	for (const heading of ["What's your level?", 'What do you want to learn?', 'Create account']) {
		await page.goBack();
		await expect(page.getByRole('heading', { name: heading })).toBeVisible();
	}
	await expect(page.getByLabel('Email')).toHaveValue('mira@example.com');
	await page.goBack();
	await expect(page).toHaveURL('/login');
});

test('no header of a stranger ends the server', async ({ request }) => {
	// The range ends before it starts. How this request turns out doesn't matter, so its failure
	// is swallowed; the health check shows whether the server still runs.
	await request.get('/favicon.svg', { headers: { range: 'bytes=5-2' } }).catch(() => {});
	expect((await request.get('/api/health')).ok()).toBe(true);
});
