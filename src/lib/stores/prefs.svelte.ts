// What the learner has chosen. Kept on the device, and mirrored to the account while somebody is signed in.
import type { UserPreferences } from '$lib/data/apiRecords';
import { setUILanguage, startLanguage } from '$lib/i18n/i18n.svelte';
import { DEFAULT_TARGET_LANG, DEFAULT_UI_LANG } from '$lib/i18n/languages';
import { apiFetch, apiPost } from '$lib/shell/apiClient';
import { deviceStorage } from '$lib/shell/storage';
import { soundPrefs } from './soundPrefs';

const STORAGE_KEY = 'skolvana-prefs';
const PUSH_DELAY = 500;
/** A silent server keeps nobody from the own progress for longer. */
const SERVER_PATIENCE = 5000;

const prefs = $state<UserPreferences>({
	uiLanguage: DEFAULT_UI_LANG,
	targetLanguage: DEFAULT_TARGET_LANG,
	cefrLevel: 'A1',
	soundEnabled: true,
	hapticsEnabled: true,
	dailyReminderEnabled: true,
	dailyReminderTime: '09:00',
	feedQuestionsPerSet: 10,
	theme: 'light',
	userMode: 'adult',
	gradeLevel: null,
	schoolSubjects: []
});

let loaded = false;
let syncing = false;
let pushTimer: ReturnType<typeof setTimeout> | undefined;

/** What happened since the last login: changes made here, and whether the account's record has been merged. */
interface Login {
	changes: Partial<UserPreferences>;
	merge: 'open' | 'under way' | 'done';
}
let login: Login = { changes: {}, merge: 'open' };

/** The live record. Only to be read: changes go through `updatePrefs`. */
export function getPrefs(): Readonly<UserPreferences> {
	return prefs;
}

export function updatePrefs(changes: Partial<UserPreferences>): void {
	Object.assign(prefs, changes);
	Object.assign(login.changes, changes);
	store();
	schedulePush();
}

/** Reads the device's record, once in a page's life. */
export function loadPrefs(): void {
	if (loaded) return;
	loaded = true;
	addEventListener('pagehide', pushNow);
	addEventListener('storage', takeOver);
	if (!deviceStorage.available) return;
	const stored = deviceStorage.getJson(STORAGE_KEY);
	if (isRecord(stored)) Object.assign(prefs, soundPrefs(stored));
	const uiLanguage = startLanguage();
	if (uiLanguage && uiLanguage !== prefs.uiLanguage) {
		prefs.uiLanguage = uiLanguage;
		store();
	}
}

/** Takes up what another window has changed, or the next change here would take it back. */
function takeOver({ key }: StorageEvent): void {
	if (key !== STORAGE_KEY) return;
	const stored = deviceStorage.getJson(STORAGE_KEY);
	if (!isRecord(stored)) return;
	const changes = differences(soundPrefs(stored), prefs);
	Object.assign(prefs, changes);
	// The account's answer that is on its way may be older.
	if (login.merge === 'under way') Object.assign(login.changes, changes);
	if (changes.uiLanguage) void setUILanguage(prefs.uiLanguage);
}

/** Switches the mirroring to the account on or off. */
export function setPrefsSync(on: boolean): void {
	syncing = on;
}

/** To be called for each new login and logout. Ends when the account's record has been merged, and never fails. */
export async function initPrefs(loggedIn: boolean): Promise<void> {
	loadPrefs();
	setPrefsSync(loggedIn);
	login = { changes: {}, merge: 'open' };
	if (loggedIn) await mergeAccount();
}

/** The account's fields win, but for those changed here since the login. */
async function mergeAccount(): Promise<void> {
	const thisLogin = login;
	thisLogin.merge = 'under way';
	const answer = await fetchAccountPrefs();
	// By now somebody else may have signed in.
	if (thisLogin !== login) return;
	thisLogin.merge = answer ? 'done' : 'open';
	if (!answer) return;
	const { preferences } = answer;
	const { changes } = thisLogin;
	if (isRecord(preferences)) {
		Object.assign(prefs, preferences, changes);
		store();
		if (preferences.uiLanguage && !changes.uiLanguage) void setUILanguage(prefs.uiLanguage);
	}
	if (!isRecord(preferences) || Object.keys(differences(changes, preferences)).length > 0) schedulePush();
}

async function fetchAccountPrefs(): Promise<{ preferences?: unknown } | null> {
	try {
		const response = await apiFetch('/api/preferences', { signal: AbortSignal.timeout(SERVER_PATIENCE) });
		const answer: unknown = response.ok ? await response.json() : null;
		if (!isRecord(answer)) return null;
		return isRecord(answer.preferences) ? { preferences: soundPrefs(answer.preferences) } : answer;
	} catch {
		return null;
	}
}

function schedulePush(): void {
	if (!syncing) return;
	clearTimeout(pushTimer);
	pushTimer = setTimeout(push, PUSH_DELAY);
}

/** A page that closes must not take the last change with it: at the next start the account's record would win. */
function pushNow(): void {
	if (pushTimer === undefined) return;
	clearTimeout(pushTimer);
	push();
}

/** Sends the whole record, but never over an account's record that has not been merged yet. */
function push(): void {
	pushTimer = undefined;
	if (syncing && login.merge === 'open') void mergeAccount();
	if (syncing && login.merge !== 'done') return;
	// The next change sends everything again.
	void apiPost('/api/preferences', prefs);
}

function store(): void {
	deviceStorage.setJson(STORAGE_KEY, prefs);
}

/** The fields of a record that another one has not, or has with another value. */
function differences(record: object, other: object): Partial<UserPreferences> {
	const known = new Map(Object.entries(other).map(([field, value]) => [field, JSON.stringify(value)]));
	return Object.fromEntries(
		Object.entries(record).filter(([field, value]) => known.get(field) !== JSON.stringify(value))
	);
}

function isRecord(value: unknown): value is Record<string, unknown> {
	return typeof value === 'object' && value !== null && !Array.isArray(value);
}
