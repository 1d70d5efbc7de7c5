// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from 'vitest';

let systemIsDark: boolean;
let tellChange: () => void;

/**
 * Loads the module anew, so its setting and its `started` flag begin again as after a reload,
 * while `localStorage` keeps what the last page wrote. The class and the colour are reset to show
 * that the new page sets them itself.
 */
async function openPage() {
	vi.resetModules();
	document.documentElement.className = '';
	document.head.innerHTML = '<meta name="theme-color" content="#6C5CE7">';
	const theme = await import('./theme.svelte');
	theme.initTheme();
	return theme;
}
const look = () => [
	document.documentElement.className,
	document.querySelector('meta[name="theme-color"]')?.getAttribute('content')
];
const DARK = ['dark', '#0F0F1A'];
const LIGHT = ['', '#FFFFFF'];

beforeEach(() => {
	localStorage.clear();
	systemIsDark = true;
	vi.stubGlobal('matchMedia', () => ({
		// A getter, so that a change of `systemIsDark` is seen by later reads.
		get matches() {
			return systemIsDark;
		},
		// Holds the listener of the page opened last.
		addEventListener: (_: string, listener: () => void) => (tellChange = listener)
	}));
});

test('"system" is kept as such and follows the system while the app is open', async () => {
	const { setTheme } = await openPage();
	// Nothing is stored yet, so the page is light although the system is dark.
	expect(look()).toEqual(LIGHT);
	setTheme('system');
	expect(look()).toEqual(DARK);

	const { getTheme } = await openPage();
	expect([getTheme(), ...look()]).toEqual(['system', ...DARK]);
	systemIsDark = false;
	tellChange();
	expect(look()).toEqual(LIGHT);
});

test('a chosen theme stays whatever the system does, an unknown one is light', async () => {
	localStorage.setItem('skolvana-theme', 'dark');
	await openPage();
	systemIsDark = false;
	tellChange();
	expect(look()).toEqual(DARK);
	localStorage.setItem('skolvana-theme', 'neon');
	await openPage();
	expect(look()).toEqual(LIGHT);
});
