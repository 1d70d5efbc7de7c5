// @vitest-environment jsdom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { goto } from '$app/navigation';
import { courseRegistry } from '$lib/data/courseRegistry.svelte';
import { getDailyGoal, setDailyGoal } from '$lib/stores/dailyGoal';
import { getPrefs, updatePrefs } from '$lib/stores/prefs.svelte';
import { Onboarding, type Motivation } from './onboarding.svelte';

vi.mock('$app/navigation', () => ({ goto: vi.fn() }));

let sent: unknown;
let answer: () => Promise<Response>;

beforeEach(() => {
	vi.useFakeTimers();
	// The goto mock is shared by the whole file; without this, the checks for exactly one call
	// would count those of earlier tests.
	vi.clearAllMocks();
	vi.spyOn(courseRegistry, 'loadSchoolChapters').mockResolvedValue();
	// Preferences and daily goal are module state that survives a test, so each one starts from
	// these values.
	updatePrefs({
		userMode: 'adult',
		cefrLevel: 'A1',
		targetLanguage: 'fr',
		gradeLevel: null,
		schoolSubjects: []
	});
	setDailyGoal(50);
	answer = async () => Response.json({ ok: true });
	// Calls answer at request time, so a test can replace it after the set-up.
	vi.stubGlobal('fetch', (_: string, { body }: RequestInit) => {
		sent = JSON.parse(String(body));
		return answer();
	});
});
afterEach(() => {
	vi.useRealTimers();
	vi.unstubAllGlobals();
});

function startAs(motivation: Motivation): Onboarding {
	// The constructor copies the preferences, so updatePrefs has to be called before this.
	return Object.assign(new Onboarding(), { motivation });
}

async function goOn(onboarding: Onboarding) {
	void onboarding.goToNextStep();
	// Exactly the length of the step change; with less, the old step would still be showing.
	await vi.advanceTimersByTimeAsync(250);
	return [onboarding.step, Math.round(onboarding.progress)];
}

async function submit(onboarding: Onboarding) {
	// Not awaited here: its pauses hang on the fake timers, which move only in the next line.
	void onboarding.submitOnboarding();
	await vi.runAllTimersAsync();
	expect(onboarding.saving).toBe(false);
}

test('the level test is only for language learners whose level is not known', async () => {
	expect(await goOn(startAs('travel'))).toEqual([2, 67]);
	updatePrefs({ cefrLevel: 'B1' });
	expect(startAs('travel').progress).toBe(50);
	expect(await goOn(startAs('travel'))).toEqual([3, 100]);
	// The level is still B1, but a pupil takes all three steps, so progress is 2 / 3, rounded to
	// 67.
	expect(await goOn(startAs('school'))).toEqual([2, 67]);
});

test('a pupil', async () => {
	const onboarding = startAs('school');
	// The second mathe takes back the first, which leaves deutsch as the first subject and thus
	// the one whose chapters are loaded.
	for (const subject of ['mathe', 'deutsch', 'mathe', 'sport'] as const) onboarding.toggleSubject(subject);
	onboarding.grade = 9;
	onboarding.goal = 100;
	await submit(onboarding);

	const kept = { cefrLevel: 'A1', userMode: 'student', gradeLevel: 9, schoolSubjects: ['deutsch', 'sport'] };
	expect(sent).toEqual({ motivation: 'school', targetLanguage: 'fr', dailyXpGoal: 100, ...kept });
	expect(getPrefs()).toMatchObject(kept);
	expect(getDailyGoal()).toBe(100);
	expect(courseRegistry.loadSchoolChapters).toHaveBeenCalledWith(9, 'deutsch');
	expect(goto).toHaveBeenCalledExactlyOnceWith('/chapters', { replaceState: true });
});

test('a language learner who was a pupil before', async () => {
	updatePrefs({ userMode: 'student', gradeLevel: 7, schoolSubjects: ['mathe'] });
	const onboarding = startAs('love');
	// Sets the level at once and starts a step change that nobody awaits; the timers run in submit
	// finish it.
	onboarding.finishPlacement('B2');
	await submit(onboarding);

	const kept = { cefrLevel: 'B2', userMode: 'adult' };
	// toEqual also fails on extra fields, so the old grade 7 and mathe must not be in the body.
	expect(sent).toEqual({ motivation: 'love', targetLanguage: 'fr', dailyXpGoal: 50, ...kept });
	expect(getPrefs()).toMatchObject({ ...kept, gradeLevel: null, schoolSubjects: [] });
	expect(goto).toHaveBeenCalledExactlyOnceWith('/feed', { replaceState: true });
});

test('what the server refuses is not kept, and the pupil can learn all the same', async () => {
	const log = vi.spyOn(console, 'error').mockImplementation(() => {});
	answer = async () => new Response('', { status: 500 });
	const onboarding = Object.assign(startAs('school'), { grade: 9, goal: 200 });
	onboarding.toggleSubject('mathe');
	await submit(onboarding);

	// Still the values from beforeEach, although grade, goal and subject were chosen.
	expect(getPrefs()).toMatchObject({ userMode: 'adult', gradeLevel: null, schoolSubjects: [] });
	expect(getDailyGoal()).toBe(50);
	// The motivation is school, but without a saved mode the way leads to the feed.
	expect(goto).toHaveBeenCalledExactlyOnceWith('/feed', { replaceState: true });
	expect(log.mock.calls.map(([message]) => message)).toEqual([
		'Onboarding save failed:',
		'Onboarding body was:'
	]);
});

test('after the page was left the choices are kept, but no other page opens', async () => {
	const onboarding = Object.assign(startAs('travel'), { level: 'B1' });
	// Not awaited, so that leave comes while the request is still under way.
	const submission = submit(onboarding);
	onboarding.leave();
	await submission;
	// Saving does not ask whether the page is still open; only the celebration and goto do.
	expect(getPrefs().cefrLevel).toBe('B1');
	expect(goto).not.toHaveBeenCalled();
});
