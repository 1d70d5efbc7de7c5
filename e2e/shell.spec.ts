/*
 * Checks what surrounds the single pages of the app: language and theme, the first paint, work
 * without a network, updates, the guest's reminder and the start in the native shell. Most of it
 * depends on what survives a reload or a change of page, so the tests write to localStorage,
 * reload and look again. Playwright's routes and clock stand in for slow scripts, a newer version
 * and long waits. Waiters for responses and events are set up before the step that sets them off.
 */
import { expect, test, type Page, type Request } from '@playwright/test';
import { register } from './support/learner';

const root = (page: Page) => page.locator('html');
const tab = (page: Page, address: string) => page.getByRole('navigation').locator(`a[href="${address}"]`);

test('the language follows the account, the theme stays on its device', async ({
	browser,
	context,
	page,
	baseURL: origin = ''
}) => {
	const account = await register(context, origin);
	await page.goto('/feed');
	await page.evaluate(() => localStorage.setItem('skolvana-theme', 'dark'));
	await page.reload();
	await expect(root(page)).toHaveClass('dark');

	await page.getByTitle('Sprache wechseln').click();
	await page.getByRole('button', { name: 'App-Sprache: English' }).click();
	// Listening starts before the click, or a quick answer could be missed. It is awaited before
	// the logout, since the choice has to reach the account while the session still holds.
	const saved = page.waitForResponse((answer) => answer.request().method() === 'POST' && answer.ok());
	await page.getByRole('button', { name: 'العربية' }).click();
	await expect(root(page)).toHaveAttribute('dir', 'rtl');
	await saved;
	await context.request.post('/api/auth/logout', { headers: { origin } });

	// A new context has empty storage and the locale en-US from the config. Arabic can therefore
	// come from the account alone, and a dark theme would have to have travelled with it.
	const otherDevice = await browser.newContext();
	const login = { data: account, headers: { origin } };
	expect((await otherDevice.request.post('/api/auth/login', login)).ok()).toBe(true);
	const otherPage = await otherDevice.newPage();
	await otherPage.goto('/feed');
	await expect(root(otherPage)).toHaveAttribute('lang', 'ar');
	await expect(root(otherPage)).toHaveAttribute('dir', 'rtl');
	await expect(tab(otherPage, '/chapters')).not.toHaveText('Chapters');
	await expect(root(otherPage)).not.toHaveClass('dark');
	await otherDevice.close();
});

test('a public page is drawn before it loads its scripts, and loses no tap', async ({ page }) => {
	let letScriptsCome = () => {};
	// The promise runs its function at once, so letScriptsCome is the real resolver before the
	// first script is asked for.
	const tapped = new Promise<void>((resolve) => (letScriptsCome = resolve));
	await page.route('**/*.js', async (route) => {
		await tapped;
		await route.continue();
	});
	// This waits for the load event while every .js file is held back. A script that the load
	// depends on would make it hang here.
	await page.goto('/start');
	await page.getByRole('button', { name: 'Learn a language' }).click();
	letScriptsCome();
	await expect(page.getByRole('button', { name: 'Deutsch' })).toBeVisible();
	// Both times count in milliseconds from the start of the navigation. With a paint at 120 and
	// scripts at 180 and 200, the smallest start is 180, and 180 > 120 passes.
	const [drawn, firstScript] = await page.evaluate(() => {
		const scripts = performance.getEntriesByType('resource').filter(({ name }) => name.endsWith('.js'));
		const [paint] = performance.getEntriesByName('first-contentful-paint');
		return [paint.startTime, Math.min(...scripts.map(({ startTime }) => startTime))];
	});
	expect(firstScript).toBeGreaterThan(drawn);
});

test('without a network an open app still changes between its pages', async ({ context, page }) => {
	// Requests whose answers nobody reads would never end.
	await context.route('**/api/**', (route) => route.abort());
	// Open requests leave the set when they finish or fail; count only grows. Together they show
	// whether the page has gone quiet.
	const running = new Set<Request>();
	let count = 0;
	page.on('request', (request) => (running.add(request), count++));
	page.on('requestfinished', (request) => running.delete(request));
	page.on('requestfailed', (request) => running.delete(request));
	await page.clock.install();
	await page.goto('/feed');
	await expect(root(page)).toHaveAttribute('data-mounted');
	// Waits for the mounted mark first, so that timers set while mounting exist and can be skipped
	// over. After that the clock runs on by itself.
	await page.clock.fastForward(6000);
	await page.clock.resume();
	// What the app takes in stock comes piece by piece.
	await expect
		.poll(async () => {
			// Adds the requests still open to those begun during the wait. If three began and one
			// of them is still open, the result is 1 + 3 = 4; zero needs both parts to be zero.
			const before = count;
			await page.waitForTimeout(700);
			return running.size + count - before;
		})
		.toBe(0);
	await context.setOffline(true);
	// The page is at /feed, so /feed comes last and each click is a real change.
	for (const address of ['/chapters', '/tutor', '/profile', '/feed']) {
		await tab(page, address).click();
		await expect(page).toHaveURL(address);
		await expect(tab(page, address)).toHaveAttribute('aria-current', 'page');
	}

	// The French texts are not on board. They can still be had later.
	const chooseFrench = async () => {
		await page.getByTitle('Sprache wechseln').click();
		await page.getByRole('button', { name: 'App-Sprache' }).click();
		await page.getByRole('button', { name: 'Français' }).last().click();
		await expect(page.getByRole('button', { name: 'App-Sprache' })).toBeHidden();
	};
	// Offline the choice closes the dialog but leaves English in place. The same steps with a
	// network must then succeed, so a failed load may not be remembered as final.
	await chooseFrench();
	await expect(root(page)).toHaveAttribute('lang', 'en');
	await context.setOffline(false);
	await chooseFrench();
	await expect(root(page)).toHaveAttribute('lang', 'fr');
});

test('a new version of the app waits until the lesson is over', async ({ page }) => {
	// Installed before the page opens, so that the app's timers run on this clock and can be
	// moved.
	await page.clock.install();
	await page.route('**/_app/version.json', (route) => route.fulfill({ json: { version: 'newer' } }));
	await page.goto('/chapters/1/lesson/1');
	for (const name of ["Let's go!", "Let's go!", "I don't know"])
		await page.getByRole('button', { name }).click();
	const asked = page.waitForResponse('**/_app/version.json');
	// Eleven minutes pass at once, which makes the app ask for its version in the middle of the
	// lesson.
	await page.clock.fastForward('11:00');
	await asked;
	await page.getByRole('button', { name: 'Ask Herr Tolmin to explain' }).click();
	await expect(page).toHaveURL('/tutor');
	await page.goBack();
	// The given answer is still there after the way to the tutor and back. A full reload in
	// between would have lost it.
	await expect(page.getByText('Not quite...').first()).toBeVisible();
	// This event comes with a new document, not with a change of page inside the app, so it proves
	// that leaving the lesson loads the app afresh.
	const newStart = page.waitForEvent('domcontentloaded');
	await page.getByRole('button', { name: 'Got it' }).click();
	await page.getByRole('button', { name: 'Exit lesson' }).click();
	await newStart;
});

test('a guest is asked once to keep the progress, after three lessons', async ({ page }) => {
	await page.goto('/feed');
	await page.evaluate(() => {
		localStorage.setItem('skolvana_guest', '1');
		localStorage.setItem('guest_lessons_completed', '2');
	});
	await page.reload();
	const strip = page.getByText("👋 You're browsing as a guest.");
	const question = page.getByRole('dialog', { name: 'Save your progress?' });
	// The strip is awaited first: toBeHidden would pass at once on a page that is not drawn yet.
	await expect(strip).toBeVisible();
	await expect(question).toBeHidden();

	await page.evaluate(() => localStorage.setItem('guest_lessons_completed', '3'));
	await page.reload();
	await question.getByRole('button', { name: 'Later' }).click();
	await expect(strip).toBeVisible();
	await page.reload();
	await expect(strip).toBeVisible();
	await expect(question).toBeHidden();
});

test.describe('in the native shell', () => {
	// Init scripts run before the page's own ones at each navigation, so the app finds these
	// objects after every goto.
	test.beforeEach(({ context }) =>
		context.addInitScript(() => {
			const isNativePlatform = () => true;
			// What the shell's core looks for. No plugin answers, and the app has to get along with that.
			Object.assign(window, { Capacitor: { isNativePlatform }, androidBridge: {} });
		})
	);

	test('strangers go to the login, new learners to the onboarding, guests stay', async ({
		context,
		page,
		baseURL
	}) => {
		await page.goto('/chapters');
		await expect(page).toHaveURL('/login');

		await page.evaluate(() => localStorage.setItem('skolvana_guest', '1'));
		await page.goto('/chapters');
		await expect(page.getByText("👋 You're browsing as a guest.")).toBeVisible();
		await expect(page).toHaveURL('/chapters');

		await register(context, baseURL);
		// register talks to the server directly and leaves only a cookie. The mark in the page's
		// storage has to be set by hand.
		await page.evaluate(() => localStorage.setItem('skolvana-signed-in', '1'));
		await page.goto('/chapters');
		await expect(page).toHaveURL('/onboarding');
		await expect(page.getByRole('navigation')).toBeHidden();
	});
});
