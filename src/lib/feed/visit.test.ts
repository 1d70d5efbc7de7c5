// @vitest-environment jsdom
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import * as cues from '$lib/stores/cues';
import { srsStore } from '$lib/stores/srs.svelte';
import { feedStore } from './session.svelte';
import { languagePlan, sessionPlan } from './sessionPlan';
import { FeedVisit } from './visit.svelte';

vi.mock('$lib/audio/speechService', () => ({ stopAudio: vi.fn() }));
// Takes the names from the real module and puts a spy in place of each export, so a cue added
// there is covered without a change here.
vi.mock('$lib/stores/cues', async (original) => {
	const names = Object.keys(await original<object>());
	return Object.fromEntries(names.map((name) => [name, vi.fn()]));
});

const question = { type: 'true-false', statement: 'Ja.', isTrue: true, level: 'A1', topic: 'Artikel' };
// Vitest lifts this call above the imports, so the factory may run before the question constant
// exists. It is read inside de(), which runs when a session loads its banks. Each of the thirty
// statements differs, because the local question set drops questions of equal type and text: with
// one shared statement a single question would be left.
vi.mock('$lib/data/questionBanks', () => ({
	LOCAL_QUESTION_BANKS: {
		de: async () => [Array.from({ length: 30 }, (_, i) => ({ ...question, id: `q${i}`, statement: `${i}` }))]
	}
}));

/** The cues since the last look, in order. */
function heard(): string[] {
	// Vitest numbers the calls of all mocks with one shared counter, so sorting by that number
	// gives the order across different cues.
	const calls = Object.entries(cues).flatMap(([name, cue]) =>
		vi.mocked(cue as () => void).mock.invocationCallOrder.map((order): [number, string] => [order, name])
	);
	// Clearing forgets the calls but keeps the spies, so the next look starts from nothing.
	for (const cue of Object.values(cues)) vi.mocked(cue as () => void).mockClear();
	return calls.sort(([a], [b]) => a - b).map(([, name]) => name);
}

let visit: FeedVisit;
const adult = { userMode: 'adult', targetLanguage: 'de', cefrLevel: 'A1' } as const;
/**
 * Derives both arguments from the same preferences, so a pupil's school plan travels with the
 * language plan that the visit compares for a change of language.
 */
const follow = (prefs: Parameters<typeof sessionPlan>[0]) =>
	visit.follow(sessionPlan(prefs), languagePlan(prefs));

beforeEach(async () => {
	vi.useFakeTimers({ now: Date.parse('2026-03-05T10:00:00.000Z') });
	vi.spyOn(console, 'error').mockReturnValue();
	// An empty pool sends the supply to the mocked bank, which holds German questions alone.
	vi.stubGlobal('fetch', async () => Response.json({ questions: [] }));
	localStorage.clear();
	srsStore.clearAll();
	// The store outlives each test, and a new session keeps its mute switch, so the switch is
	// turned back by hand.
	feedStore.updateSettings({ muteMode: false });
	visit = new FeedVisit();
	follow(adult);
	// Moving on by 0 ms lets the awaited loading finish. Then the test reports the question as the
	// page would, and the last look discards the cues of earlier tests.
	await vi.advanceTimersByTimeAsync(0);
	visit.questionShown();
	heard();
});
afterEach(() => vi.useRealTimers());

/**
 * Tapping on at once cancels the sheet of a wrong answer. The 200 ms let the step to the next
 * question end, since answer() ignores input while it is pending.
 */
async function answerAndGoOn(correct: boolean) {
	visit.answer(String(correct), correct);
	visit.advance();
	await vi.advanceTimersByTimeAsync(200);
	visit.questionShown();
}

describe('after an answer', () => {
	it('a right one is celebrated, from the second in a row on with the combo', async () => {
		visit.answer('true', true);
		vi.advanceTimersByTime(200);
		// The combo stands at 1 here and its sound needs 2, so even after its delay of 200 ms
		// nothing more is heard.
		expect(heard()).toEqual(['hapticMedium', 'playCorrectSound', 'hapticSuccess']);
		expect(visit).toMatchObject({ showsXp: true, greeting: 'hidden', sheet: null });
		visit.advance();
		await vi.advanceTimersByTimeAsync(200);
		visit.questionShown();
		expect(visit.showsXp).toBe(false);
		visit.answer('true', true);
		vi.advanceTimersByTime(200);
		expect(heard().at(-1)).toBe('playComboSound');
	});

	it.each([
		['false', 600, ['hapticMedium', 'playWrongSound', 'hapticWarning']],
		['__idk__', 300, ['hapticMedium', 'hapticLight']]
	])('%s opens the sheet after %i ms, which leads on by one question', async (answer, delay, expected) => {
		visit.answer(answer, false);
		expect(heard()).toEqual(expected);
		vi.advanceTimersByTime(delay - 1);
		expect(visit.sheet).toBeNull();
		vi.advanceTimersByTime(1);
		expect(visit.sheet).toMatchObject({ answer });
		// While the sheet is open, a tap on the card does nothing. Of the two calls to leaveSheet
		// the second finds no sheet and returns, so the index moves from 0 to 1 and not to 2.
		visit.advance();
		expect(visit.sheet).not.toBeNull();
		visit.leaveSheet();
		visit.leaveSheet();
		await vi.advanceTimersByTimeAsync(1000);
		expect(feedStore.currentIndex).toBe(1);
	});

	it('a tap before the sheet takes its place', async () => {
		await answerAndGoOn(false);
		// Waits past the 600 ms after which the sheet of a wrong answer would have opened.
		vi.advanceTimersByTime(1000);
		expect(visit.sheet).toBeNull();
		expect(feedStore.currentIndex).toBe(1);
	});

	it('every fifth in a row throws confetti, and mute silences the sounds alone', async () => {
		visit.toggleMute();
		// Four right answers leave the combo at 4, which 5 does not divide. The fifth throws burst
		// number 1, which is cleared after 2500 ms.
		for (let i = 0; i < 4; i++) await answerAndGoOn(true);
		expect(visit.confetti).toBe(0);
		heard();
		visit.answer('true', true);
		vi.advanceTimersByTime(2499);
		expect(heard()).toEqual(['hapticMedium', 'hapticSuccess']);
		expect(visit.confetti).toBe(1);
		vi.advanceTimersByTime(1);
		expect(visit.confetti).toBe(0);
	});
});

it('announces an achievement until it has been shown', async () => {
	// The stored topic brings 95 attempts and the ten answers below add 10 under another topic.
	// The visit sums over the topics, hence the 105 in the check.
	const topic = { topic: 'Alt', accuracy: 90, totalAttempts: 95, averageTimeMs: 5000, suggestedLevel: 'A1' };
	localStorage.setItem('skolvana-difficulty', JSON.stringify([{ ...topic, lastAttemptAt: '2026-01-01' }]));
	srsStore.init();
	const tenAnswers = async () => {
		for (let i = 0; i < 10; i++) await answerAndGoOn(false);
		// Leaving has an effect in the summary phase alone, which the tenth answer leads to.
		visit.leaveSummary();
		await vi.advanceTimersByTimeAsync(200);
	};
	await tenAnswers();
	expect(heard()).toContain('playCompleteSound');
	const [found] = visit.achievements;
	expect(found.check({ feedAnswered: 105 } as Parameters<typeof found.check>[0])).toBe(true);
	// Marks the achievement as seen, so the next summary does not announce it again.
	visit.achievementsShown();
	expect(visit.achievements).toEqual([]);
	await tenAnswers();
	expect(visit.achievements).toEqual([]);
});

it('follows the preferences until the first answer, then only the language', async () => {
	const starts = () => feedStore.start;
	const first = starts();
	// A copy with equal contents starts nothing, because plans are compared as JSON and not by
	// identity.
	follow({ ...adult });
	expect(starts()).toBe(first);
	follow({ ...adult, cefrLevel: 'B1' });
	expect(feedStore).toMatchObject({ start: first + 1, level: 'B1' });
	// The questions of the new session must have arrived, otherwise answer() would return early
	// and the greeting would still be shown.
	await vi.advanceTimersByTimeAsync(0);
	visit.answer('true', true);
	follow({ ...adult, cefrLevel: 'C1' });
	expect(starts()).toBe(first + 1);
	follow({ ...adult, targetLanguage: 'it' });
	expect(feedStore).toMatchObject({ start: first + 2, targetLanguage: 'it' });
	// This is a complete school plan, but after the first answer only the language counts, and
	// that is still Italian. The plan is not opened, so its mute does not take effect either.
	follow({ userMode: 'student', gradeLevel: 7, schoolSubjects: ['mathe'], targetLanguage: 'it' });
	expect(feedStore).toMatchObject({ start: first + 2, muteMode: false });
});
