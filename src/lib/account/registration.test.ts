// @vitest-environment jsdom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { goto, invalidateAll } from '$app/navigation';
import { Registration } from './registration.svelte';

// Opening the app reloads the session and navigates. Both are replaced here, so that their calls
// and their order can be checked.
vi.mock('$app/navigation', () => ({ goto: vi.fn(), invalidateAll: vi.fn(async () => {}) }));

/**
 * 'broken' stands for a connection that gives no answer. A body that is a string is sent as it is,
 * so it can be something other than JSON.
 */
type Answer = [status: number, body: unknown] | 'broken';
const OPENED: Answer = [200, { token: 'cookie', user: { id: '1', name: 'Ana' } }];

let requests: { path: string; body: Record<string, unknown> }[];
/**
 * Answers waiting for each path, used up from the front. A path with none left gets a plain
 * success.
 */
let answers: Record<string, Answer[]>;

beforeEach(() => {
	// The navigation mocks live as long as the module, so their calls would add up from test to
	// test.
	vi.clearAllMocks();
	localStorage.clear();
	requests = [];
	answers = {};
	vi.stubGlobal('fetch', async (path: string, { body }: RequestInit) => {
		requests.push({ path, body: JSON.parse(String(body)) });
		const answer = answers[path]?.shift() ?? [200, { ok: true }];
		if (answer === 'broken') throw new TypeError('Failed to fetch');
		const [status, content] = answer;
		return new Response(typeof content === 'string' ? content : JSON.stringify(content), { status });
	});
});
afterEach(() => vi.unstubAllGlobals());

const paths = () => requests.map(({ path }) => path.replace('/api/', ''));

/**
 * The blanks around the name reach the server unchanged. The password has eight visible
 * characters, but its length is 9, since the octopus counts as two.
 */
const filled = {
	name: ' Ana ',
	email: 'ana@example.com',
	password: 'geheim-🐙',
	passwordRepeat: 'geheim-🐙'
};

/**
 * Leads an adult to the third step, where only the sending is left. Nothing has been requested by
 * then.
 */
async function atLastStep() {
	const wizard = Object.assign(new Registration(), filled);
	await wizard.advanceRegisterStep();
	wizard.chooseLanguage('it');
	await wizard.advanceRegisterStep();
	wizard.chooseLevel('B1');
	expect(wizard.step).toBe(3);
	return wizard;
}

// Each row overwrites some of the filled fields. The mismatch is told before the length: 'kurz'
// beside the long repetition gives "Passwords do not match."
test.each([
	['a blank name', { name: '  ' }, 'Please fill in all fields.'],
	['no e-mail address', { email: '' }, 'Please fill in all fields.'],
	['no repeated password', { passwordRepeat: '' }, 'Please fill in all fields.'],
	['two passwords, one of them short', { password: 'kurz' }, 'Passwords do not match.'],
	[
		'a short password',
		{ password: 'kurz', passwordRepeat: 'kurz' },
		'Password must be at least 8 characters.'
	],
	['all fields', {}, '']
])('the first step with %s', async (_, fields, error) => {
	const wizard = Object.assign(new Registration(), filled, fields);
	await wizard.advanceRegisterStep();
	expect(wizard.error).toBe(error);
	expect(wizard.step).toBe(error ? 1 : 2);
	expect(requests).toEqual([]);
});

// R is a right answer and W a wrong one. Only their number counts: RWWR and RRWW both have two and
// give A2.
test.each([
	['RRRR', 'B2'],
	['RRRW', 'B1'],
	['RWWR', 'A2'],
	['RRWW', 'A2'],
	['WWWR', 'A1'],
	['WWWW', 'A1']
])('the placement answers %s give %s', async (answered, level) => {
	const wizard = await atLastStep();
	wizard.startPlacementTest();
	const { questions } = wizard;
	[...answered].forEach((answer, index) => {
		expect(wizard.test?.index).toBe(index);
		const { correct } = questions[index];
		// The next option, wrapping round after the last, is certain to be wrong and still exists:
		// for a right place of 3 it is 0.
		wizard.scorePlacementTest(answer === 'R' ? correct : (correct + 1) % 4);
	});
	expect(wizard.test).toBeNull();
	expect(wizard.level).toBe(level);
	expect(requests).toEqual([]);
});

test('a pupil ends at the second step, with the subjects in the order chosen', async () => {
	const wizard = Object.assign(new Registration(), filled, { isStudent: true, grade: 7 });
	await wizard.advanceRegisterStep();
	// Without a subject the pupil stays at the second step and nothing is sent.
	await wizard.advanceRegisterStep();
	expect(wizard.error).toBe('Choose at least one subject.');
	// The second tap on 'kunst' takes it out again, which leaves 'mathe' and 'deutsch' in that
	// order.
	for (const subject of ['kunst', 'mathe', 'deutsch', 'kunst'] as const) wizard.toggleSubject(subject);
	answers['/api/auth/register'] = [OPENED];
	await wizard.advanceRegisterStep();

	const choices = {
		targetLanguage: 'de',
		cefrLevel: 'A1',
		userMode: 'student',
		gradeLevel: 7,
		schoolSubjects: ['mathe', 'deutsch']
	};
	const { name, email, password } = filled;
	expect(requests).toEqual([
		{ path: '/api/auth/register', body: { name, email, password, ref: '' } },
		{ path: '/api/preferences', body: choices }
	]);
	expect(JSON.parse(localStorage.getItem('skolvana-prefs') ?? '')).toMatchObject(choices);
	// The session has to be loaded anew before the feed opens.
	expect(invalidateAll).toHaveBeenCalledBefore(vi.mocked(goto));
	expect(goto).toHaveBeenCalledExactlyOnceWith('/feed', { replaceState: true });
	expect(wizard.busy).toBe(false);
});

// A refusal shows the server's own text, or a general one where there is none. The gateway's page
// can't be read as JSON, so it counts as a failed connection although a status came.
test.each<[string, Answer, string]>([
	[
		'an address in use',
		[409, { error: 'This email address is already registered.' }],
		'This email address is already registered.'
	],
	['a refusal without a text', [400, {}], 'Something went wrong'],
	['a page of the gateway', [502, '<html>'], 'Connection error. Please try again.'],
	['a broken connection', 'broken', 'Connection error. Please try again.']
])('%s is told, and nothing typed is lost', async (_, answer, error) => {
	const wizard = await atLastStep();
	answers['/api/auth/register'] = [answer];
	await wizard.submitRegistration();
	expect(wizard).toMatchObject({ ...filled, step: 3, language: 'it', level: 'B1', error, busy: false });
	expect(paths()).toEqual(['auth/register']);
	expect(goto).not.toHaveBeenCalled();
});

// The rows list the requests expected from two presses. In the last one the lost answer leaves the
// attempt unclear, so the 409 of the second press leads to a login with the same address and
// password.
test.each<[string, Record<string, Answer[]>, string[]]>([
	['a double tap', { '/api/auth/register': [OPENED] }, ['auth/register', 'preferences']],
	[
		'preferences that got lost',
		{ '/api/auth/register': [OPENED], '/api/preferences': ['broken'] },
		['auth/register', 'preferences', 'preferences']
	],
	[
		'an answer that got lost after the account was opened',
		{ '/api/auth/register': ['broken', [409, { error: 'In use.' }]], '/api/auth/login': [OPENED] },
		['auth/register', 'auth/register', 'auth/login', 'preferences']
	]
])('%s: pressing again opens no second account', async (name, given, expected) => {
	const wizard = await atLastStep();
	answers = given;
	const first = wizard.submitRegistration();
	// The second tap comes while the first is still busy and returns at once. In the other rows
	// the first press has ended, so the second really sends again.
	if (name !== 'a double tap') await first;
	await Promise.all([first, wizard.submitRegistration()]);
	expect(paths()).toEqual(expected);
	expect(wizard.error).toBe('');
	expect(goto).toHaveBeenCalledOnce();
});
