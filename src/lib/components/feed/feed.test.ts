// @vitest-environment jsdom
import { fireEvent, render, screen } from '@testing-library/svelte';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { speak } from '$lib/audio/speechService';
import type { Achievement } from '$lib/data/achievements';
import type { AudioQuestion, ExerciseAnswer } from '$lib/data/types';
import { apiFetch } from '$lib/shell/apiClient';
import { playAchievementSound } from '$lib/stores/cues';
import { srsStore } from '$lib/stores/srs.svelte';
import AchievementToast from './AchievementToast.svelte';
import AudioQuizCard from './AudioQuizCard.svelte';
import SessionSummaryScreen from './SessionSummaryScreen.svelte';

vi.mock('$lib/audio/speechService');
vi.mock('$lib/shell/apiClient');
vi.mock('$lib/stores/cues');

// jsdom lays nothing out, so nothing changes its size.
globalThis.ResizeObserver = class {
	observe() {}
	unobserve() {}
	disconnect() {}
};

// The card and the toast work with delays, which the tests step through by hand. `speak` is set
// anew each time because one test leaves it with a promise that never settles, and clearing the
// calls doesn't undo that reliably.
beforeEach(() => {
	vi.useFakeTimers();
	vi.mocked(speak).mockResolvedValue();
});
afterEach(() => {
	vi.useRealTimers();
	vi.clearAllMocks();
});

const button = (name: string | RegExp) => screen.getByRole<HTMLButtonElement>('button', { name });

describe('AudioQuizCard', () => {
	const question: AudioQuestion = {
		id: 'a',
		type: 'audio-quiz',
		level: 'A1',
		prompt: '',
		options: ['Hund', 'Katze', 'Maus'],
		correctIndex: 2
	};
	const show = (more: Partial<AudioQuestion> = {}) => {
		const onAnswer = vi.fn((selectedAnswer: ExerciseAnswer) => {
			void view.rerender({ selectedAnswer, answered: true });
		});
		const props = { question: { ...question, ...more }, onAnswer, selectedAnswer: null, answered: false };
		const view = render(AudioQuizCard, props);
		return onAnswer;
	};

	// The rows show what is spoken: the transcript if there is one, else the correct option, here
	// "Maus" at index 2. Index 9 points to no option, so the prompt is left.
	it.each([
		[{ transcript: 'Die Maus.' }, 'Die Maus.'],
		[{}, 'Maus'],
		[{ correctIndex: 9, prompt: 'Hör zu!' }, 'Hör zu!']
	])('speaks once by itself: %o', async (more, text) => {
		show(more);
		// The learner can listen at once, before the card starts by itself within 400 ms.
		expect(button(/Listen$/).disabled).toBe(false);
		await vi.advanceTimersByTimeAsync(400);
		expect(vi.mocked(speak).mock.calls).toEqual([[text, 'de']]);
		expect(button(/Listen again/)).toBeTruthy();
	});

	it('is silent to a tap while it speaks', async () => {
		// Speech that never ends keeps the card in its speaking state. The button stays disabled,
		// and the automatic start that falls due meanwhile must not speak a second time.
		vi.mocked(speak).mockReturnValue(new Promise(() => {}));
		show();
		await fireEvent.click(button(/Listen/));
		expect(button(/Listen/).disabled).toBe(true);
		await vi.advanceTimersByTimeAsync(400);
		expect(speak).toHaveBeenCalledTimes(1);
	});

	// Unlike the multiple-choice widget, this card reports where the option stands on the screen,
	// so the expected place is looked up there. Filtering by letter leaves out the "Listen"
	// button.
	it('reports the place on the screen', async () => {
		const onAnswer = show();
		const options = screen.getAllByRole('button').filter(({ dataset }) => dataset.letter);
		const place = options.findIndex(({ textContent }) => textContent?.includes('Maus'));
		await fireEvent.click(options[place]);
		expect(onAnswer.mock.calls).toEqual([[place, true]]);
		const right = options.filter(({ classList }) => classList.contains('right'));
		expect(right).toEqual([options[place]]);
		expect(options.some(({ classList }) => classList.contains('wrong'))).toBe(false);
	});
});

it('announces achievements one by one, a step for each tap wherever it lands', async () => {
	const texts = (title: string) => ({ title: { en: title }, description: {}, icon: '⭐', id: title });
	const achievements = ['First', 'Second'].map(texts) as unknown as Achievement[];
	const onDone = vi.fn();
	render(AchievementToast, { achievements, onDone });
	await vi.advanceTimersByTimeAsync(100);
	expect(screen.getByText('1/2')).toBeTruthy();
	// Two taps in quick succession count as one step: after 300 ms the second achievement is
	// shown, and nothing has been skipped.
	await fireEvent.click(button('Continue →'));
	await fireEvent.click(screen.getByRole('dialog'));
	await vi.advanceTimersByTimeAsync(300);
	expect(screen.getByText('Second')).toBeTruthy();
	await fireEvent.click(screen.getByRole('dialog'));
	expect(onDone).not.toHaveBeenCalled();
	// The end is reported after the closing delay, not at the tap. The sound has been played once
	// for both achievements together.
	await vi.advanceTimersByTimeAsync(300);
	expect(onDone).toHaveBeenCalledTimes(1);
	expect(playAchievementSound).toHaveBeenCalledTimes(1);
});

describe('SessionSummaryScreen', () => {
	const summary = {
		totalQuestions: 10,
		correctCount: 9,
		accuracy: 90,
		xpEarned: 164,
		maxCombo: 5,
		weakTopics: [],
		timeSpentMs: 65_500
	};
	const show = async (answers: number) => {
		// The store is shared by the tests of this file, so answers from an earlier one would
		// change the count.
		srsStore.clearAll();
		for (let i = 0; i < answers; i++) {
			const question = { id: `q${i}`, type: 'reorder', topic: 'Zeit', level: 'A2' } as const;
			srsStore.processAnswer(question, true, 2000, 'it', 1, 20, [], []);
		}
		render(SessionSummaryScreen, { summary, onContinue: () => {} });
		// Advancing by no time still lets the promises of the mocked request complete, so the
		// analysis is on the page when the test looks.
		await vi.advanceTimersByTimeAsync(0);
	};

	it('shows the tutor’s analysis of the latest answers', async () => {
		const weaknesses = [{ severity: 'low', topic: 'Zeit', tip: 'Üben!' }];
		const result = { source: 'rules', motivationalMessage: 'Weiter so!', weaknesses };
		vi.mocked(apiFetch).mockResolvedValue(Response.json(result));
		await show(60);
		const [path, options] = vi.mocked(apiFetch).mock.calls[0];
		expect(path).toBe('/api/analysis');
		// The summary holds neither language nor level. Both match what was stored with the
		// answers: "it" and "A2".
		expect(options?.body).toMatchObject({ targetLanguage: 'it', currentLevel: 'A2', uiLanguage: 'en' });
		// Of the 60 stored answers, 50 are sent.
		expect((options?.body as { history: object[] }).history).toHaveLength(50);
		expect(screen.getByText('Weiter so!')).toBeTruthy();
		expect(screen.getByText('🟢')).toBeTruthy();
		expect(screen.queryByText('AI')).toBeNull();
		// 65,500 ms are 65.5 seconds, which are rounded up here.
		expect(screen.getByText('66s')).toBeTruthy();
	});

	// Ten answers lead to a request, which fails; two are too few to ask at all. Either way the
	// tutor's part is left out and the rest of the summary appears.
	it.each([
		['a failing server', 10, 1],
		['two answers in the memory', 2, 0]
	])('does without it after %s', async (_reason, answers, requests) => {
		vi.mocked(apiFetch).mockResolvedValue(new Response('', { status: 500 }));
		await show(answers);
		expect(apiFetch).toHaveBeenCalledTimes(requests);
		expect(screen.queryByText('Herr Tolmin')).toBeNull();
		expect(screen.getByRole('heading').textContent).toContain('🏆');
	});
});
