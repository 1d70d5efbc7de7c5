// @vitest-environment jsdom
import { fireEvent, render, screen, waitFor } from '@testing-library/svelte';
import type { Component } from 'svelte';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { goto } from '$app/navigation';
import { IDK_ANSWER, type Exercise, type ExerciseAnswer } from '$lib/data/types';
import { apiJson } from '$lib/shell/apiClient';
import FeedbackModal from './FeedbackModal.svelte';
import FillBlankExercise from './FillBlankExercise.svelte';
import FreeTextExercise from './FreeTextExercise.svelte';
import MatchingExercise from './MatchingExercise.svelte';
import MultipleChoiceExercise from './MultipleChoiceExercise.svelte';
import PhotoMathExercise from './PhotoMathExercise.svelte';
import ReorderExercise from './ReorderExercise.svelte';
import SpotErrorExercise from './SpotErrorExercise.svelte';
import type { WidgetProps } from './widget';

// Vitest hoists these calls above the imports, so the widgets get the same mocks as the tests. The
// path without a factory leaves the exports as mock functions that a test can give an answer.
vi.mock('$app/navigation');
vi.mock('$lib/shell/apiClient');
vi.mock('$lib/stores/cues');
// Forgets the recorded calls, on which the "exactly once" checks rely. What a mock was told to
// answer is not a matter of this hook, so the tests of graded work each set their own answer.
afterEach(() => void vi.clearAllMocks());

// jsdom lays nothing out, so nothing changes its size.
globalThis.ResizeObserver = class {
	observe() {}
	unobserve() {}
	disconnect() {}
};

/** Shows the exercise as a host does: it keeps the first answer and hands it back. */
function show<E extends Exercise>(Widget: Component<WidgetProps<E>>, task: Omit<E, 'id' | 'level'>) {
	const question = { id: 'x', level: 'A1', ...task } as E;
	const onAnswer = vi.fn((selectedAnswer: ExerciseAnswer) => {
		void view.rerender({ selectedAnswer, answered: true } as Partial<WidgetProps<E>>);
	});
	const view = render(Widget, {
		question,
		onAnswer,
		selectedAnswer: null,
		answered: false
	} as WidgetProps<E>);
	return { onAnswer, ...view };
}
const button = (name: string | RegExp) => screen.getByRole('button', { name });
/**
 * Each click is awaited so that the page has been updated before the next name is looked up. A
 * name must match exactly one button, otherwise `getByRole` throws. Where two tiles read the same,
 * the tests pick one with `getAllByRole`.
 */
const tap = async (...names: (string | RegExp)[]) => {
	for (const name of names) await fireEvent.click(button(name));
};
const status = () => screen.getByRole('status').textContent?.trim();

describe('multiple choice', () => {
	const task = {
		type: 'multiple-choice',
		prompt: '',
		options: ['rot', 'blau', 'gelb'],
		correctIndex: 1
	} as const;

	// Options are found by their text, so the test holds in whatever order they stand on the
	// screen: "gelb" must come back as 2, its index in the task, and "blau" as 1, the correct
	// index.
	it('reports the stored place of the option, by tap and by its letter', async () => {
		const first = show(MultipleChoiceExercise, { ...task, options: [...task.options] });
		await tap(/gelb/);
		expect(first.onAnswer).toHaveBeenCalledExactlyOnceWith(2, false);
		expect(button(/blau/)).toHaveProperty('disabled', true);
		// An option that is neither chosen nor correct has no mark, so its match is undefined.
		// After the wrong choice "gelb", the correct "blau" is marked as well.
		const marks = [/rot/, /blau/, /gelb/].map((name) => button(name).className.match(/right|wrong/)?.[0]);
		expect(marks).toEqual([undefined, 'right', 'wrong']);
		expect(status()).toBe('Not quite...');
		// Two exercises on the page would give each option two buttons, and the lookups by name
		// would throw.
		first.unmount();

		const second = show(MultipleChoiceExercise, { ...task, options: [...task.options] });
		// The letter is read from the button, since it need not follow the order in the task.
		// Sending it in lower case shows that the key works without Shift.
		const letter = button(/blau/).dataset.letter!.toLowerCase();
		// A key pressed on the body bubbles upwards and never reaches the exercise, so the test
		// waits until something has the focus.
		await waitFor(() => expect(document.activeElement).not.toBe(document.body));
		await fireEvent.keyDown(document.activeElement!, { key: letter });
		expect(second.onAnswer).toHaveBeenCalledExactlyOnceWith(1, true);
		expect(status()).toBe('Correct!');
	});
});

describe('fill the gap', () => {
	const task = {
		type: 'fill-blank',
		prompt: 'Guten _____',
		answer: 'Morgen',
		acceptableAnswers: ['Morgen', 'Tag']
	};

	it('takes no blank answer, and no Enter that only ends a composed word', async () => {
		const { onAnswer } = show(FillBlankExercise, task as never);
		const field = screen.getByRole('textbox');
		await fireEvent.input(field, { target: { value: '  ' } });
		// Submitting the form directly goes past the button, so the handler itself has to turn the
		// blank text down.
		await fireEvent.submit(field.closest('form')!);
		expect(onAnswer).not.toHaveBeenCalled();
		// False means that the browser goes on to submit the form.
		expect(await fireEvent.keyDown(field, { key: 'Enter', keyCode: 229 })).toBe(false);
		// `fireEvent` gives back the result of `dispatchEvent`, which is false once a handler has
		// cancelled the event. Enter is therefore cancelled while a word is being composed,
		// whether told by `isComposing` or by key code 229, and left alone as a plain 13.
		expect(await fireEvent.keyDown(field, { key: 'Enter', isComposing: true })).toBe(false);
		expect(await fireEvent.keyDown(field, { key: 'Enter', keyCode: 13 })).toBe(true);
	});

	it('tells after a typo what was meant', async () => {
		const { onAnswer } = show(FillBlankExercise, task as never);
		await fireEvent.input(screen.getByRole('textbox'), { target: { value: ' Morgn ' } });
		await tap('Check Answer');
		// The blanks around the input are gone from the reported answer, and a typo still counts
		// as wrong, however mildly the text puts it.
		expect(onAnswer).toHaveBeenCalledExactlyOnceWith('Morgn', false);
		// The `s` flag lets the dot run across line breaks in the page's text. "Morgen" is among
		// the acceptable answers too, but is not repeated after "also".
		expect(document.body.textContent).toMatch(/Just a small typo.*Correct answer:\s*Morgen\s*\(also: Tag\)/s);
	});
});

describe('reorder', () => {
	it('can be checked as soon as the solution is full, with tiles left over', async () => {
		const task = { type: 'reorder', words: ['da', 'bist', 'du', 'da'], correctOrder: ['du', 'bist', 'da'] };
		const { onAnswer } = show(ReorderExercise, task as never);
		// Tapping a placed word takes it back. The solution goes from "bist" to "bist du", then
		// "du", then "du bist": two of three places are filled, so there is nothing to check yet.
		await tap('bist', 'du', 'bist', 'bist');
		expect(screen.queryByRole('button', { name: 'Check Answer' })).toBeNull();
		// Two tiles read "da", and three words fill the solution, so one of them is left over when
		// the check becomes possible.
		await fireEvent.click(screen.getAllByRole('button', { name: 'da' })[1]);
		await tap('Check Answer');
		expect(onAnswer).toHaveBeenCalledExactlyOnceWith(['du', 'bist', 'da'], true);
	});
});

// The task holds nothing but its type and an empty correction. A tap must still be reported, as
// index 0 and wrong, instead of throwing.
it('spot the error survives a sentence without any', async () => {
	const { onAnswer } = show(SpotErrorExercise, { type: 'spot-error', correction: '' });
	await fireEvent.click(screen.getAllByRole('button')[0]);
	expect(onAnswer).toHaveBeenCalledExactlyOnceWith(0, false);
});

describe('matching', () => {
	const pairs = [
		{ left: 'Hund', right: 'dog' },
		{ left: 'Katze', right: 'cat' }
	];

	it('is right when every pair is found at the first try', async () => {
		const { onAnswer } = show(MatchingExercise, { type: 'matching', instruction: '', pairs });
		// A pair may be started from either side: "cat" comes before "Katze" here. The report
		// still puts the left item first, and lists the pairs in the order in which they were
		// found.
		await tap('cat', 'Katze', 'Hund', 'dog');
		expect(onAnswer).toHaveBeenCalledExactlyOnceWith(['Katze↔cat', 'Hund↔dog'], true);
	});

	it('is wrong after one wrong try, whose second item stays selected for a moment', async () => {
		const { onAnswer } = show(MatchingExercise, { type: 'matching', instruction: '', pairs });
		// "Hund" with "cat" is the wrong try. "cat" is still selected, so "Katze" completes a pair
		// with it at once, and "Hund" with "dog" makes the second. Both pairs are found, yet the
		// result is false because of the first try.
		await tap('Hund', 'cat', 'Katze', 'Hund', 'dog');
		expect(onAnswer).toHaveBeenCalledExactlyOnceWith(['Katze↔cat', 'Hund↔dog'], false);
	});
});

describe('graded work', () => {
	const rubric = { criteria: [], totalMaxPoints: 10 };
	const task = {
		type: 'free-text',
		prompt: 'Why?',
		instruction: '',
		minWords: 2,
		maxWords: 3,
		rubric
	} as const;
	const write = async (text: string) => {
		await fireEvent.input(screen.getByRole('textbox'), { target: { value: text } });
		await tap(/Submit/);
	};

	it('is sent with its subject and passes from 60 %', async () => {
		// 59 lies just below the pass mark, so the answer is reported as wrong.
		vi.mocked(apiJson).mockResolvedValue({ percent: 59, totalScore: 5.9, maxScore: 10 });
		const { onAnswer } = show(FreeTextExercise, { ...task, tags: ['klasse5', 'biologie'] });
		await write(' one two ');
		await waitFor(() => expect(onAnswer).toHaveBeenCalledExactlyOnceWith('one two', false));
		// `gradingSubject` skips "klasse5", which is no subject it knows, and takes "biologie".
		// The task names no writing type, so "freier_text" is sent.
		const body = expect.objectContaining({
			text: 'one two',
			subject: 'biologie',
			writingType: 'freier_text'
		});
		expect(apiJson).toHaveBeenCalledWith('/api/grade-freetext', expect.objectContaining({ body }));
		expect(document.body.textContent).toContain('5.9/10 (59%)');
	});

	// `createGrader` turns the rejected request into a null grade. The learner is not made to pay
	// for that: the answer counts as right, and an alert says why there is no grade.
	it('counts as right when nobody can grade it', async () => {
		vi.mocked(apiJson).mockRejectedValue(new Error('503'));
		const { onAnswer } = show(FreeTextExercise, task);
		await write('one two');
		await waitFor(() => expect(onAnswer).toHaveBeenCalledExactlyOnceWith('one two', true));
		expect(screen.getByRole('alert').textContent).toContain('AI grading is currently unavailable.');
	});

	it('is reported to nobody once the learner has left', async () => {
		// This request settles only when its signal is aborted, which `createGrader` does as the
		// component is destroyed.
		vi.mocked(apiJson).mockImplementation(
			(_, options) =>
				new Promise((_, reject) =>
					options!.signal!.addEventListener('abort', () => reject(new Error('left')))
				)
		);
		const { onAnswer, unmount } = show(FreeTextExercise, task);
		await write('one two');
		unmount();
		// A timer runs after the pending promise callbacks. Without this pause the check would
		// come before the aborted request could have reported anything, and would prove nothing.
		await new Promise((resolve) => setTimeout(resolve));
		expect(onAnswer).not.toHaveBeenCalled();
	});
});

describe('photo of a calculation', () => {
	const task = {
		type: 'photo-math',
		task: '',
		instruction: '',
		mathTopic: '',
		solution: '',
		solutionSteps: []
	};
	const question = { ...task, rubric: { criteria: [], totalMaxPoints: 10 } } as never;
	// Without an argument `mediaDevices` is undefined, as in a browser that offers no camera, and
	// opening one throws.
	const useCamera = (getUserMedia?: () => Promise<unknown>) =>
		vi.stubGlobal('navigator', { mediaDevices: getUserMedia && { getUserMedia } });
	// The stub replaces the whole `navigator`, so it has to go before other tests run.
	afterEach(() => void vi.unstubAllGlobals());

	it('can come from a file when there is no camera', async () => {
		useCamera();
		show(PhotoMathExercise, question);
		await tap(/Open camera/);
		expect((await screen.findByRole('alert')).textContent).toContain('Camera not available.');
		expect(screen.getByLabelText(/Upload photo/)).toBeTruthy();
	});

	it('leaves no camera on when the permission comes after the learner has left', async () => {
		const stop = vi.fn();
		// Set when the widget asks for the camera, so it can be called only after the tap on "Open
		// camera".
		let permit: (stream: unknown) => void;
		useCamera(() => new Promise((resolve) => (permit = resolve)));
		const { unmount } = show(PhotoMathExercise, question);
		await tap(/Open camera/);
		unmount();
		// `Camera` compares its request number after the wait. Stopping has raised it, so the late
		// stream is released at once, for which `getTracks` is all it needs.
		permit!({ getTracks: () => [{ stop }] });
		await waitFor(() => expect(stop).toHaveBeenCalledOnce());
	});
});

describe('the sheet after an answer', () => {
	const onContinue = vi.fn();
	beforeEach(() => {
		const question: Exercise = {
			id: 'x',
			level: 'A1',
			type: 'true-false',
			statement: 'Fish fly.',
			isTrue: false
		};
		render(FeedbackModal, { question, wasCorrect: false, userAnswer: IDK_ANSWER, onContinue });
	});

	it('goes on once for a button, a tap beside it and a key, but not for the key that gave the answer', async () => {
		const sheet = screen.getByRole('dialog', { name: 'Not quite...' });
		expect(document.activeElement).toBe(sheet);
		// A held key repeats. The Enter that sent the answer may still be down when the sheet
		// takes the focus, and must not close it unread.
		await fireEvent.keyDown(sheet, { key: 'Enter', repeat: true });
		// This key press bubbles from the button to the sheet, which has to leave it to the
		// button.
		await fireEvent.keyDown(button(/Tolmin/), { key: 'Enter' });
		expect(onContinue).not.toHaveBeenCalled();
		await tap(/Got it/);
		expect(onContinue).toHaveBeenCalledTimes(1);
		await fireEvent.click(sheet);
		// The count goes from 1 for the button to 2 for the tap on the sheet, then to 5 for the
		// three keys. The button's click bubbles to the sheet as well, but counted once.
		for (const key of ['Enter', ' ', 'Escape']) await fireEvent.keyDown(sheet, { key });
		expect(onContinue).toHaveBeenCalledTimes(5);
	});

	it('hands the exercise over to the tutor', async () => {
		await tap(/Tolmin/);
		expect(onContinue).not.toHaveBeenCalled();
		expect(goto).toHaveBeenCalledExactlyOnceWith('/tutor');
		expect(JSON.parse(localStorage['skolvana-tutor-context'])).toEqual({
			question: 'Fish fly.',
			type: 'true-false',
			correctAnswer: 'False ✗',
			userAnswer: "I don't know",
			explanation: 'This statement is not correct.',
			subject: '',
			timestamp: expect.any(Number)
		});
	});
});
