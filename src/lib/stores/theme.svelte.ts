// Light or dark: the device's own setting.
import type { UserPreferences } from '$lib/data/apiRecords';
import { deviceStorage } from '$lib/shell/storage';

export type ThemeSetting = UserPreferences['theme'];

const STORAGE_KEY = 'skolvana-theme';
const DARK_SCHEME = '(prefers-color-scheme: dark)';

let setting = $state<ThemeSetting>('light');
/**
 * Keeps a second `initTheme` from adding the listeners again.
 */
let started = false;

export function getTheme(): ThemeSetting {
	return setting;
}

export function setTheme(theme: ThemeSetting): void {
	// Must come before `applyTheme`, which reads it.
	setting = theme;
	applyTheme();
	deviceStorage.set(STORAGE_KEY, theme);
}

/** Takes up the stored setting and follows the system from then on. */
export function initTheme(): void {
	if (started) return;
	started = true;
	if (!deviceStorage.available) return;
	takeStored();
	matchMedia(DARK_SCHEME).addEventListener('change', () => {
		if (setting === 'system') applyTheme();
	});
	// All windows of a device look the same.
	addEventListener('storage', ({ key }) => {
		// The browser sends this event to the other windows only, so the one that wrote the
		// setting doesn't answer itself.
		if (key === STORAGE_KEY) takeStored();
	});
}

function takeStored(): void {
	const stored = deviceStorage.get(STORAGE_KEY);
	// Anything else, also a missing entry, leaves the setting as it was; it is applied all the
	// same.
	if (stored === 'light' || stored === 'dark' || stored === 'system') setting = stored;
	applyTheme();
}

function applyTheme(): void {
	// There is no document when the page is rendered on the server.
	if (typeof document === 'undefined') return;
	const dark = setting === 'dark' || (setting === 'system' && matchMedia(DARK_SCHEME).matches);
	document.documentElement.classList.toggle('dark', dark);
	document.querySelector('meta[name="theme-color"]')?.setAttribute('content', dark ? '#0F0F1A' : '#FFFFFF');
}
