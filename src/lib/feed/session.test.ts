// @vitest-environment jsdom
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { courseRegistry } from '$lib/data/courseRegistry.svelte';
import type { ChapterOutline, Exercise, Lesson, SubjectKey } from '$lib/data/types';
import { srsStore } from '$lib/stores/srs.svelte';
import { calcAnswerXp, getWeakTopics, type FeedAnswer } from './scoring';
import { feedStore } from './session.svelte';
import { sessionPlan } from './sessionPlan';

/**
 * The statement repeats the id, so that two questions are alike only where a test wants them to
 * be.
 */
const ask = (id: string, more: object = {}) =>
	({
		id,
		type: 'true-false',
		level: 'A1',
		topic: 'Artikel',
		statement: id,
		isTrue: true,
		...more
	}) as Exercise;
/**
 * More than two batches of 15, so a session can draw several times before it has to repeat a
 * question.
 */
const bank = Array.from({ length: 40 }, (_, i) => ask(`bank-${i}`));
/**
 * Vitest moves `vi.mock` above the imports, so its factory can only use variables that were
 * hoisted as well.
 */
const banks = vi.hoisted(() => ({ load: vi.fn() }));
vi.mock('$lib/data/questionBanks', () => ({
	LOCAL_QUESTION_BANKS: { de: banks.load, es: banks.load, fr: async () => [[], [], [], []] }
}));

/**
 * What the server answers. Tests replace it, even in the middle of a session.
 */
let pool: () => Promise<Response>;
let schoolCourses: Partial<Record<SubjectKey, Exercise[]>>;

beforeEach(() => {
	// The clock stands still unless a test moves it, which makes answer times and the time spent
	// exact.
	vi.useFakeTimers({ now: Date.parse('2026-03-05T10:00:00.000Z') });
	vi.spyOn(console, 'error').mockReturnValue();
	vi.spyOn(console, 'warn').mockReturnValue();
	vi.spyOn(console, 'info').mockReturnValue();
	localStorage.clear();
	// The store is one instance shared by all tests; history left in it could change the starting
	// level of the next one.
	srsStore.clearAll();
	banks.load.mockResolvedValue([
		bank,
		[ask('twin', { statement: 'bank-1' })],
		[],
		[ask('heard', { type: 'audio-quiz' })]
	]);
	pool = async () => Response.json({ questions: [] });
	// Looks up `pool` at the time of the call, so a replacement made after this setup takes
	// effect.
	vi.stubGlobal('fetch', () => pool());
	schoolCourses = {};
	vi.spyOn(courseRegistry, 'loadSchoolChapters').mockResolvedValue();
	// A subject without an entry in `schoolCourses` has no chapters, which leads a school session
	// to its fallback.
	vi.spyOn(courseRegistry, 'getSchoolChapters').mockImplementation((_, subject) => {
		return schoolCourses[subject] ? [{ school: { subject } } as ChapterOutline] : [];
	});
	vi.spyOn(courseRegistry, 'loadLessons').mockImplementation(async ({ school }) => [
		{ exercises: schoolCourses[school!.subject] } as Lesson
	]);
});
afterEach(() => {
	vi.useRealTimers();
	vi.restoreAllMocks();
});

/**
 * Moves no time but lets pending promises finish, such as the loading of questions.
 */
const settle = () => vi.advanceTimersByTimeAsync(0);
/**
 * Has to match the delay that the session waits before it shows the next question.
 */
const step = () => vi.advanceTimersByTimeAsync(200);
/**
 * `initSession` doesn't hand out the promise of its loading, so the questions are there only after
 * settling.
 */
async function begin(language = 'de') {
	feedStore.initSession(language, 'A1');
	await settle();
}
/**
 * Sets the moment of showing back by `timeMs`, as the clock itself stands still. The default of
 * 4000 ms earns no speed bonus.
 */
const answer = (correct: boolean, timeMs = 4000) =>
	feedStore.submitAnswer(correct ? 'true' : 'false', correct, Date.now() - timeMs);
async function answerAndGoOn(correct: boolean) {
	answer(correct);
	feedStore.tapToAdvance();
	await step();
}

describe('an answer', () => {
	it.each([
		[true, 1, 1500, 20],
		[true, 1, 2500, 17],
		[true, 1, 3500, 12],
		[true, 5, 4000, 20],
		[true, 6, 4000, 20],
		[true, 9, 1999, 28],
		[false, 0, 100, 0]
	])('right %s at combo %i in %i ms earns %i XP', (correct, combo, timeMs, xp) => {
		expect(calcAnswerXp(correct, combo, timeMs)).toBe(xp);
	});

	it('counts once, and is remembered', async () => {
		await begin();
		expect(feedStore.phase).toBe('question');
		const { id } = feedStore.currentQuestion!;
		answer(true, 1500);
		// Comes while the phase is already 'answered' and must be ignored; otherwise the combo
		// would fall back to 0.
		answer(false);
		expect(feedStore).toMatchObject({
			phase: 'answered',
			combo: 1,
			xpEarned: 20,
			selectedAnswer: 'true',
			sessionCount: 1
		});
		expect(srsStore.getHistory()).toMatchObject([
			{ questionId: id, timeMs: 1500, xpEarned: 20, comboAtTime: 1, correctAnswer: 'true' }
		]);

		feedStore.tapToAdvance();
		// The first tap has started the transition, so neither this second tap nor the answer
		// after it may count. Without that guard the session would move on by two questions.
		feedStore.tapToAdvance();
		answer(true);
		await step();
		expect(feedStore).toMatchObject({
			currentIndex: 1,
			phase: 'question',
			selectedAnswer: null,
			xpJustEarned: 0
		});
		answer(false);
		expect(feedStore).toMatchObject({ combo: 0, maxCombo: 1, accuracy: 50 });
		// Misses are kept by topic, and here they raise the weight of later questions on the same
		// topic.
		expect(feedStore.memory.topicMisses.get('Artikel')).toBe(1);
	});
});

describe('a session', () => {
	it('sums up after every ten answers', async () => {
		await begin();
		// A skipped question moves the session on but must not bring the summary any closer.
		feedStore.skipQuestion();
		// Answers 3, 6 and 9 are wrong. With the tenth that makes 7 right ones, and no run is
		// longer than 2.
		for (let i = 1; i <= 9; i++) await answerAndGoOn(i % 3 > 0);
		answer(true);
		expect(feedStore.progress).toBe(0);
		feedStore.tapToAdvance();
		expect(feedStore.phase).toBe('summary');
		vi.advanceTimersByTime(5000);
		// Nine transitions of 200 ms and the wait at the summary; answering takes no time on the
		// fake clock.
		const timeSpentMs = 9 * 200 + 5000;
		const summary = {
			totalQuestions: 10,
			correctCount: 7,
			accuracy: 70,
			maxCombo: 2,
			weakTopics: ['Artikel'],
			timeSpentMs
		};
		expect(feedStore.sessionSummary).toMatchObject(summary);

		feedStore.continueFeed();
		// `continueFeed` starts a transition to the next question, and an answer during it is
		// refused. The count therefore stays at 10.
		answer(true);
		await step();
		expect(feedStore.sessionCount).toBe(10);
		// Ten more right answers make 7 + 10 = 17 of 20. The last tap opens the summary instead of
		// a new question.
		for (let i = 0; i < 10; i++) await answerAndGoOn(true);
		expect(feedStore.phase).toBe('summary');
		expect(feedStore.sessionSummary).toMatchObject({ totalQuestions: 20, correctCount: 17 });
	});

	it('asks each question once until it has asked them all, and never runs dry', async () => {
		await begin();
		const asked: string[] = [];
		for (let i = 0; i < 60; i++) {
			asked.push(feedStore.currentQuestion!.id);
			feedStore.skipQuestion();
			// Lets a load that the skip has started finish before the next question is read.
			await settle();
		}
		// One of two equal questions, and none that can only be heard.
		expect(new Set(asked.slice(0, 40))).toEqual(new Set(bank.map(({ id }) => id)));
		// Then they come again, but none of the latest.
		expect(asked.filter((id, i) => asked.slice(Math.max(0, i - 15), i).includes(id))).toEqual([]);
	});

	it('asks for more when five questions are left', async () => {
		await begin();
		expect(feedStore.questions).toHaveLength(15);
		// Nine skips leave 6 of 15 questions, one too many to load. The tenth leaves 5 and brings
		// another batch of 15.
		for (let i = 0; i < 9; i++) feedStore.skipQuestion();
		await settle();
		expect(feedStore.questions).toHaveLength(15);
		feedStore.skipQuestion();
		await settle();
		expect(feedStore.questions).toHaveLength(30);
	});

	it('starts at the level that a practised topic suggests', async () => {
		feedStore.initSession('de', 'B1');
		expect(feedStore.level).toBe('B1');
		await settle();
		// Three attempts at one topic are just enough for the practice memory to overrule the
		// level of the settings.
		for (let i = 0; i < 3; i++) await answerAndGoOn(false);
		feedStore.updateSettings({ muteMode: true });
		feedStore.initSession('de', 'B1');
		// Checked before anything is loaded: the restart has cleared the figures, while the mute
		// setting outlasts it.
		expect(feedStore).toMatchObject({
			level: 'A1',
			phase: 'loading',
			sessionCount: 0,
			xpEarned: 0,
			muteMode: true
		});
		// Since a restart keeps this setting, it would carry over into the following tests.
		feedStore.updateSettings({ muteMode: false });
	});

	it('drops what an older start asked for', async () => {
		let answerPool: (answer: Response) => void = () => {};
		pool = () => new Promise((resolve) => (answerPool = resolve));
		await begin();
		// Holds back the answer to the first start, to deliver it after the second one has its
		// questions.
		const late = answerPool;
		pool = async () => Response.json({ questions: [{ id: 1, prompt: 'Nuevo', options: ['a', 'b'] }] });
		await begin('es');
		late(Response.json({ questions: [{ id: 2, prompt: 'Alt', options: ['a', 'b'] }] }));
		await settle();
		// The German question arrives too late and must not join the Spanish session.
		expect(feedStore.questions.map(({ id }) => id)).toEqual(['1']);
	});

	it.each([
		['no network', () => Promise.reject(new TypeError('offline'))],
		['an error', async () => new Response('', { status: 500 })],
		['no JSON', async () => new Response('<html>')],
		['unreadable options', async () => Response.json({ questions: [{ choicesJson: '{}' }] })]
	])('goes on with its own questions when the server has %s', async (_, answer) => {
		// Must be set before the start, which already asks the server.
		pool = answer;
		await begin();
		expect(feedStore.questions).toHaveLength(15);
	});

	it('has nothing to ask without any questions', async () => {
		// The French banks are empty and so is the server's answer. Without a current question
		// both answering and skipping return early.
		await begin('fr');
		expect(feedStore).toMatchObject({ phase: 'question', currentQuestion: undefined });
		answer(true);
		feedStore.skipQuestion();
		expect(feedStore).toMatchObject({ currentIndex: 0, sessionCount: 0 });
	});
});

describe('a pupil’s session', () => {
	it('asks from the school subjects', async () => {
		schoolCourses = {
			mathe: [ask('m1', { topic: { de: 'Brüche', en: 'Fractions' } })],
			englisch: [ask('e1', { type: 'listening-comprehension' })]
		};
		await feedStore.initSchoolSession(7, ['mathe', 'englisch']);
		expect(feedStore).toMatchObject({ isSchoolMode: true, phase: 'question', targetLanguage: 'de' });
		// The topic is kept as its German text, and the listening exercise is left out because the
		// feed has no voice.
		const tags = { id: 'm1', topic: 'Brüche', _schoolGrade: 7, _schoolSubject: 'mathe' };
		expect(feedStore.questions).toMatchObject([tags]);
	});

	it('falls back to German without school questions, and finds a course that came later', async () => {
		await feedStore.initSchoolSession(9, ['physik']);
		expect(feedStore).toMatchObject({ isSchoolMode: false, level: 'A1', targetLanguage: 'de' });
		expect(feedStore.questions).toHaveLength(15);
		// The second start has to look for courses again, not remember that there were none.
		schoolCourses = { physik: [ask('p1')] };
		await feedStore.initSchoolSession(9, ['physik']);
		expect(feedStore.isSchoolMode).toBe(true);
	});
});

it('names the three topics with the most mistakes', () => {
	// 'b' and 'd' have two misses each. 'a' and 'c' have one, and 'a' came first. Answers without
	// a topic don't count.
	const topics = ['a', 'b', undefined, 'c', 'b', 'd', 'd', undefined];
	const wrong = topics.map((topic) => ({ correct: false, question: { topic } }) as FeedAnswer);
	expect(getWeakTopics(wrong)).toEqual(['b', 'd', 'a']);
});

// A pupil gets a school session only with subjects chosen, else a German one, muted in both cases.
// For an adult the grade and subjects left in the settings have no effect.
it.each([
	[
		{ userMode: 'student', gradeLevel: 7, schoolSubjects: ['mathe'] },
		{ kind: 'school', grade: 7, muted: true }
	],
	[
		{ userMode: 'student', gradeLevel: 7, schoolSubjects: [] },
		{ kind: 'language', language: 'de', muted: true }
	],
	[
		{ userMode: 'adult', gradeLevel: 7, schoolSubjects: ['mathe'], targetLanguage: 'it', cefrLevel: 'B1' },
		{ kind: 'language', language: 'it', level: 'B1', muted: false }
	]
] as const)('plans the session for %o', (prefs, plan) => {
	expect(sessionPlan(prefs)).toMatchObject(plan);
});
