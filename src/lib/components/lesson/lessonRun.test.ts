// @vitest-environment jsdom
import { speakAnswer, speakQuestion, stopAudio } from '$lib/audio/speechService';
import type { Exercise, ExerciseType, Lesson, LessonResult } from '$lib/data/types';
import { playCorrectSound, hapticSuccess } from '$lib/stores/cues';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { LessonRun } from './lessonRun.svelte';

// Replaces the exports of both modules with mocks, so the tests can count speech, sounds and
// haptics without a device.
vi.mock('$lib/audio/speechService');
vi.mock('$lib/stores/cues');

// The fake clock drives Date.now() as well as the timers, so the measured time of a run comes out
// exact.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
	vi.useRealTimers();
	// The mocks are shared by the whole file. Without this, calls from one test would spoil the
	// counts and the "not called" checks of the next.
	vi.clearAllMocks();
});

/**
 * Builds a lesson with one exercise for each type and opens a run of it. The chapter, lesson and
 * language are the same in each test, so open() can find a paused run again.
 */
function start(types: ExerciseType[], { teach = false, muted = false } = {}) {
	// The run reads just the type of an exercise, so the cast spares the tests from filling in the
	// other fields.
	const exercises = types.map((type, i) => ({ id: String(i), type }) as Exercise);
	const words = [{ word: 'Hallo', translation: 'hello' }];
	// Without a teach moment the property is missing altogether, and the run begins in the phase
	// "exercise".
	const lesson: Lesson = {
		id: 2,
		title: '',
		type: 'vocab',
		estimatedMinutes: 3,
		...(teach && { teachMoment: { type: 'vocab-intro', title: '', vocabItems: words } }),
		exercises
	};
	const results: LessonResult[] = [];
	const onComplete = (result: LessonResult) => results.push(result);
	// Kept as a function so that a test can return to the same place after pause() and compare the
	// run it gets with the first one.
	const open = () =>
		LessonRun.open({ lesson, chapterId: 7, language: 'de', isMuted: () => muted, onComplete });
	const run = open();
	// Answers and continues once for each verdict. This suits types that wait in the feedback;
	// after a free text, continue() does nothing and the run waits for its timer.
	const answer = (...verdicts: boolean[]) => {
		for (const correct of verdicts) {
			run.answer('x', correct);
			run.continue();
		}
	};
	return { run, open, results, answer };
}
const choices = (n: number) => Array<ExerciseType>(n).fill('multiple-choice');

it('counts right answers and the longest streak, and rounds halves up', () => {
	const { results, answer } = start(choices(8));
	// The run noted its start when it was built, and the answers below take no fake time, so
	// timeMs is exactly this step.
	vi.advanceTimersByTime(61_500);
	// Five of eight are right: 500 / 8 = 62.5, which Math.round lifts to 63. The streak goes 1, 0,
	// 1, 2, 3, 0, 0, 1, so the best is 3.
	answer(true, false, true, true, true, false, false, true);
	expect(results).toEqual([
		{
			chapterId: 7,
			lessonId: 2,
			totalExercises: 8,
			correctCount: 5,
			accuracy: 63,
			timeMs: 61_500,
			newVocabLearned: 0,
			perfectStreak: 3
		}
	]);
});

it('takes one answer and one continue for each exercise, and ends once', () => {
	const { run, results } = start(choices(2));
	// Nothing has been answered yet, so there is no feedback to leave and the call is ignored.
	run.continue();
	run.answer(0, true);
	// The first answer has already moved the run to the feedback. The second one must change
	// neither the selection nor the count.
	run.answer(1, false);
	expect(run.selectedAnswer).toBe(0);
	run.continue();
	// The first continue() has opened the next exercise, so this one no longer finds a feedback.
	// Otherwise a double tap would jump over an exercise.
	run.continue();
	expect(run.index).toBe(1);
	run.answer(0, true);
	run.continue();
	run.continue();
	run.answer(0, true);
	// Matching against a list of one also proves that the calls after the end reported no second
	// result.
	expect(results).toMatchObject([{ correctCount: 2, accuracy: 100 }]);
});

it('leaves skipped exercises out of everything', () => {
	const { run, results, answer } = start(['multiple-choice', 'translation', 'multiple-choice']);
	answer(true);
	run.skip();
	answer(true);
	// Three exercises less one skipped leave two, both right. The skip doesn't touch the streak
	// either, so it runs on to 2.
	expect(results).toMatchObject([{ totalExercises: 2, accuracy: 100, perfectStreak: 2 }]);

	// With its one exercise skipped, the total is 0. The accuracy must then be 0 and not the NaN
	// of 0 / 0.
	const nothing = start(['translation']);
	nothing.run.skip();
	expect(nothing.results).toMatchObject([{ totalExercises: 0, accuracy: 0 }]);
});

it('speaks the question after the teach card and each right answer, never two at a time', () => {
	const { run } = start(choices(3), { teach: true });
	expect(run.phase).toBe('teach');
	run.start();
	// One millisecond before the question would be spoken. The right answer clears that timer and
	// starts its own, so the question is dropped and the answer follows 400 ms later.
	vi.advanceTimersByTime(399);
	run.answer(0, true);
	vi.advanceTimersByTime(400);
	expect(speakQuestion).not.toHaveBeenCalled();
	expect(speakAnswer).toHaveBeenCalledExactlyOnceWith(run.exercise, 'de');
	run.continue();
	expect(stopAudio).toHaveBeenCalled();
	vi.advanceTimersByTime(400);
	// The run has moved on, so run.exercise is now the second exercise, whereas the check of
	// speakAnswer above still saw the first.
	expect(speakQuestion).toHaveBeenCalledExactlyOnceWith(run.exercise, 'de');
});

it('gives pupils haptics alone', () => {
	const { answer } = start(choices(2), { muted: true });
	answer(true, true);
	vi.runAllTimers();
	// The haptics don't ask isMuted(); sounds and speech do.
	expect(hapticSuccess).toHaveBeenCalledTimes(2);
	expect(playCorrectSound).not.toHaveBeenCalled();
	expect(speakAnswer).not.toHaveBeenCalled();
});

it('shows a grade for a moment and then goes on by itself', () => {
	const { run } = start(['free-text', 'multiple-choice']);
	run.answer('My text', true);
	// A free text gets no feedback phase. It stays in "exercise" with answered set until the 1500
	// ms have passed.
	expect(run.phase).toBe('exercise');
	vi.advanceTimersByTime(1499);
	expect(run.index).toBe(0);
	vi.advanceTimersByTime(1);
	expect(run.index).toBe(1);
});

it('reports and speaks nothing once the learner has left', () => {
	const { run, results } = start(['free-text']);
	run.answer('My text', true);
	// Besides the speech, this clears the timer that would have advanced past the sole exercise
	// and reported a result.
	run.leave();
	vi.runAllTimers();
	expect(results).toEqual([]);
	expect(speakAnswer).not.toHaveBeenCalled();
});

it('goes on after a question to the tutor, but for nobody else and not past its end', () => {
	const asGuest = start(choices(2));
	// A wrong answer leads to the feedback, one of the states in which a run can wait.
	asGuest.run.answer(1, false);
	asGuest.run.pause();
	// The run began without an owner, so it still belongs to whoever has signed in since, and
	// open() gives back the same object.
	localStorage.setItem('skolvana-chapters-owner', 'mira');
	expect(asGuest.open()).toBe(asGuest.run);
	asGuest.run.continue();
	asGuest.answer(true);
	// The second exercise was the last, so the run is done. Pausing it amounts to leaving, and
	// open() has to build a new one.
	asGuest.run.pause();
	expect(asGuest.open()).not.toBe(asGuest.run);

	// This run starts while "mira" owns the device, so it is refused once the owner is "tom".
	const hers = start(choices(2));
	hers.run.pause();
	localStorage.setItem('skolvana-chapters-owner', 'tom');
	expect(hers.open()).not.toBe(hers.run);
	// Later runs should start without an owner again.
	localStorage.clear();

	const graded = start(['free-text']);
	// The grade is showing and the run was about to advance by itself. pause() ends such a run,
	// since with its timer stopped it could not go on.
	graded.run.answer('My text', true);
	graded.run.pause();
	expect(graded.open()).not.toBe(graded.run);
});
