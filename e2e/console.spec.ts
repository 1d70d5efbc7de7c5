/*
 * Tests the admin console in a browser against a server of its own, whose AI calls go to a
 * scripted service in the test process. A test first tells that service what to answer, then acts
 * on the page and checks what it shows. Scripted replies are never removed: they last into later
 * tests until a newer one that fits takes precedence. Tasks and costs likewise gather on the one
 * server, which all tests share.
 */
import { expect, test, type Page } from '@playwright/test';
import { startFakeAi } from './fakeAi.mjs';
import { startServer, type TestServer } from './support/server';

const PORT = 4184;
// One crew for all tests, so one worker too.
test.describe.configure({ mode: 'default' });
test.use({ baseURL: `http://localhost:${PORT}`, viewport: { width: 1280, height: 800 } });

/**
 * Started before the hooks, because the server needs its address at launch. Without a port given,
 * the system picks a free one.
 */
const ai = await startFakeAi();
let server: TestServer;
test.beforeAll(async () => {
	server = await startServer(PORT, {
		ADMIN_SECRET: 'open sesame',
		AI_URL: ai.url,
		AI_TEXT_MODEL: 'text',
		AI_USD_PER_MILLION_TOKENS: '100'
	});
});
// The server stops first, as it is the one that calls the fake service.
test.afterAll(async () => {
	await server.stop();
	ai.close();
});

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/**
 * Logs in at the path that is wanted: the form appears there, and the page itself opens after it.
 */
async function openConsole(page: Page, path = '/admin') {
	await page.goto(path);
	await page.locator('html[data-mounted]').waitFor();
	await page.getByLabel('Admin Secret').fill('open sesame');
	await button(page, 'Einloggen').click();
	await expect(button(page, /Logout/)).toBeVisible();
}

test('only the secret opens the console, and the logout ends the session on the server', async ({ page }) => {
	await page.goto('/admin/log');
	await page.locator('html[data-mounted]').waitFor();
	await page.getByLabel('Admin Secret').fill('geheim');
	await page.keyboard.press('Enter');
	await expect(page.getByRole('alert')).toHaveText('Falsches Passwort');
	await page.getByLabel('Admin Secret').fill('open sesame');
	await page.keyboard.press('Enter');
	await expect(page.getByRole('link', { name: 'Activity Log' })).toHaveAttribute('aria-current', 'page');

	// Kept from before the logout and put back after it. The 401 then shows that the server has
	// ended the session, not just that the browser has lost its cookie.
	const cookies = await page.context().cookies();
	await button(page, /Logout/).click();
	await expect(page.getByLabel('Admin Secret')).toHaveValue('');
	await page.context().addCookies(cookies);
	expect((await page.request.get('/api/admin/crew/activity?limit=1')).status()).toBe(401);
});

test('chats with the manager, lets the board vote, and adds up the costs', async ({ page }) => {
	// The confidence of 0.875 is 87.5%, which the card shows rounded as 88%.
	const ballot = '{"vote": "approve", "reasoning": "Gute Idee.", "confidence": 0.875}';
	ai.reply('You sit on the board', ballot);
	// Must come after the general board reply: the newest fitting one counts, so in the other
	// order Quality would approve too.
	ai.reply('Your name is Quality', { status: 500 });
	ai.reply('Erstelle einen Plan', { pieces: ['Zuerst ', 'Mathe, ', 'dann Musik.'] });
	await openConsole(page, '/admin/chat');
	await button(page, 'Erstelle einen Plan').click();
	await expect(page.getByText('Zuerst Mathe, dann Musik.')).toBeVisible();
	await button(page, '📊 An BIGs').click();
	const card = page.getByRole('region', { name: 'BIG-Voting' });
	await expect(card).toContainText('GENEHMIGT');
	await expect(card).toContainText('88%');
	await expect(card.getByRole('article').filter({ hasText: 'Quality' })).toContainText('nicht geantwortet');

	// Chat and three votes, of which one gave no answer: 3 × 42 tokens.
	await page.getByRole('link', { name: 'Activity Log' }).click();
	// 126 tokens at 100 dollars per million, the price set at the start: 126 × 100 / 1,000,000 =
	// 0.0126. The failed vote adds nothing.
	await expect(page.getByText('Gesamtkosten').locator('..')).toContainText('$0.0126');
	await page.getByRole('link', { name: 'Chat mit MR' }).click();
	await button(page, /^Genehmigt/).click();
	await expect(page.getByText('Zuerst Mathe, dann Musik.', { exact: true })).toBeVisible();

	// Newer than the reply for the plan, so it wins even if the request repeats the earlier chat.
	// The service fails with 500, but the page shows the 503 that the server makes of it.
	ai.reply('Und dann?', { status: 500 });
	await page.getByLabel('Nachricht an MR').fill('Und dann?');
	await page.keyboard.press('Enter');
	await expect(page.getByText('[Fehler: 503]')).toBeVisible();
});

test('moves tasks only as far as the server agrees', async ({ page }) => {
	// Takes precedence over the approving reply that the test before has left.
	ai.reply('You sit on the board', '{"vote": "reject", "reasoning": "Zu teuer.", "confidence": 1}');
	await openConsole(page, '/admin/tasks');
	await button(page, '+ Neuer Task').click();
	await page.getByLabel('Titel').fill('Neue Fragen');
	await page.getByLabel('Zuweisung:').selectOption('Worker 1');
	await button(page, 'Erstellen').click();
	const column = (name: string) => page.getByRole('region', { name, exact: true });
	await expect(column('Ausstehend')).toContainText('Neue Fragen');
	await button(page, '→ Review').click();
	await expect(column('Review')).toContainText('Neue Fragen');

	await page.route('**/api/admin/crew/tasks', (route) => route.fulfill({ status: 500, json: {} }));
	// Awaited from before the click, so the answer cannot be missed. The check has to wait for it:
	// until then the task is in "Review" anyway, and the test would pass without proving anything.
	const refused = page.waitForResponse('**/api/admin/crew/tasks');
	await button(page, '→ In Arbeit').click();
	await refused;
	await expect(column('Review')).toContainText('Neue Fragen');
	await page.unroute('**/api/admin/crew/tasks');

	// The same move again, now answered by the server itself.
	await button(page, '→ In Arbeit').click();
	await button(page, /BIG-Voting/).click();
	await expect(column('Abgelehnt')).toContainText('Neue Fragen');
	// After a reload the column can only come from what the server has stored.
	await page.reload();
	await expect(column('Abgelehnt')).toContainText('Neue Fragen');
});

test('an agent that failed can be woken again', async ({ page }) => {
	ai.reply('You are the manager', { status: 500 });
	await openConsole(page, '/admin/agents');
	const manager = page.getByRole('article').filter({ hasText: 'Mira' });
	await manager.getByRole('button', { name: 'Wake' }).click();
	await expect(manager).toContainText('Fehler: The AI service is not available right now.');
	// Goes before the failure above, which stays in the list, so the second wake succeeds.
	ai.reply('You are the manager', 'Alles ruhig.');
	await manager.getByRole('button', { name: 'Wake' }).click();
	await expect(manager).toContainText('Alles ruhig.');
	await manager.getByLabel('Status').selectOption('sleeping');
	await expect(manager.getByRole('paragraph').first()).toContainText('sleeping');
});
