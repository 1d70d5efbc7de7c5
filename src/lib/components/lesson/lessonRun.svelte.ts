// One run through a lesson, from the first exercise to the result. The component only shows it.
import { speakAnswer, speakQuestion, stopAudio } from '$lib/audio/speechService';
import { nextPaint } from '$lib/components/ui/nextPaint';
import type { Exercise, ExerciseAnswer, Lesson, LessonResult } from '$lib/data/types';
import {
	hapticMedium,
	hapticSuccess,
	hapticWarning,
	playCompleteSound,
	playCorrectSound,
	playWrongSound
} from '$lib/stores/cues';
import { deviceOwner } from '$lib/stores/progressStorage';

const SPEECH_DELAY = 400;
/** How long a grade stays on the screen. */
const GRADE_TIME = 1500;

type Timer = ReturnType<typeof setTimeout>;

interface Place {
	chapterId: number;
	lesson: Pick<Lesson, 'id'>;
	/** Of the spoken texts. */
	language: string;
}

interface Options extends Place {
	lesson: Lesson;
	isMuted: () => boolean;
	onComplete: (result: LessonResult) => void;
}

export class LessonRun {
	/** Left for the tutor. It goes on when the learner comes back. */
	static #paused: LessonRun | null = null;

	static isPaused({ chapterId, lesson, language }: Place): boolean {
		const run = LessonRun.#paused;
		if (!run) return false;
		const place = run.#options;
		return (
			place.chapterId === chapterId &&
			place.lesson.id === lesson.id &&
			place.language === language &&
			// A guest may have opened an account meanwhile.
			(run.#owner === null || run.#owner === deviceOwner())
		);
	}

	/** The paused run of this lesson, or a new one. */
	static open(options: Options): LessonRun {
		const paused = LessonRun.isPaused(options) ? LessonRun.#paused : null;
		LessonRun.#paused = null;
		if (!paused) return new LessonRun(options);
		paused.#options = options;
		return paused;
	}

	phase = $state<'teach' | 'exercise' | 'feedback' | 'done'>('teach');
	index = $state(0);
	answered = $state(false);
	selectedAnswer = $state.raw<ExerciseAnswer>(null);
	wasCorrect = $state(false);

	#options: Options;
	readonly #owner = deviceOwner();
	readonly #startedAt = Date.now();
	#correctCount = 0;
	#skippedCount = 0;
	#streak = 0;
	#bestStreak = 0;
	#speechTimer: Timer | undefined;
	#advanceTimer: Timer | undefined;

	constructor(options: Options) {
		this.#options = options;
		if (!options.lesson.teachMoment) this.phase = 'exercise';
	}

	get exercises(): readonly Exercise[] {
		return this.#options.lesson.exercises;
	}

	get exercise(): Exercise | undefined {
		return this.exercises[this.index];
	}

	/** Ends the teach moment. */
	start(): void {
		if (this.phase !== 'teach') return;
		this.phase = 'exercise';
		this.#speak(speakQuestion);
	}

	answer(answer: ExerciseAnswer, correct: boolean): void {
		if (this.phase !== 'exercise' || this.answered || !this.exercise) return;
		hapticMedium();
		this.answered = true;
		this.selectedAnswer = answer;
		this.wasCorrect = correct;
		if (correct) this.#celebrate();
		else this.#regret();
		if (this.exercise.type === 'free-text' || this.exercise.type === 'photo-math') {
			this.#advanceTimer = setTimeout(() => this.#advance(), GRADE_TIME);
		} else {
			this.phase = 'feedback';
		}
	}

	/** From the feedback to the next exercise. */
	continue(): void {
		if (this.phase === 'feedback') this.#advance();
	}

	/** Passes an exercise that can't be shown. It doesn't count at all. */
	skip(): void {
		if (this.phase !== 'exercise' || this.answered) return;
		this.#skippedCount++;
		this.#advance();
	}

	/** While an answer is explained, the learner may ask the tutor about it. */
	pause(): void {
		// What has ended, or was about to go on by itself, would stand still for ever.
		const canWait = this.phase === 'feedback' || (this.phase !== 'done' && !this.answered);
		if (!canWait) return this.leave();
		this.#hush();
		LessonRun.#paused = this;
	}

	/** Whoever has left the lesson hears and reports nothing more. */
	leave(): void {
		this.phase = 'done';
		clearTimeout(this.#advanceTimer);
		this.#hush();
	}

	#celebrate(): void {
		this.#correctCount++;
		this.#streak++;
		this.#bestStreak = Math.max(this.#bestStreak, this.#streak);
		this.#play(playCorrectSound);
		hapticSuccess();
		this.#speak(speakAnswer);
	}

	#regret(): void {
		this.#streak = 0;
		this.#play(playWrongSound);
		hapticWarning();
	}

	#advance(): void {
		this.#hush();
		if (this.index + 1 >= this.exercises.length) {
			this.#finish();
			return;
		}
		this.index++;
		this.answered = false;
		this.selectedAnswer = null;
		this.wasCorrect = false;
		this.phase = 'exercise';
		this.#speak(speakQuestion);
	}

	#finish(): void {
		const { lesson, chapterId, onComplete } = this.#options;
		this.phase = 'done';
		this.#play(playCompleteSound);
		const totalExercises = this.exercises.length - this.#skippedCount;
		const teach = lesson.teachMoment;
		onComplete({
			chapterId,
			lessonId: lesson.id,
			totalExercises,
			correctCount: this.#correctCount,
			accuracy: totalExercises ? Math.round((this.#correctCount * 100) / totalExercises) : 0,
			timeMs: Date.now() - this.#startedAt,
			newVocabLearned: teach?.type === 'vocab-intro' ? teach.vocabItems.length : 0,
			perfectStreak: this.#bestStreak
		});
	}

	#play(sound: () => void): void {
		// The first sound takes a slow phone a moment, and the answer must light up before it.
		if (!this.#options.isMuted()) void nextPaint().then(sound);
	}

	/** A moment later, so that the learner sees first and then hears. */
	#speak(say: typeof speakQuestion): void {
		clearTimeout(this.#speechTimer);
		const { exercise } = this;
		if (this.#options.isMuted() || !exercise) return;
		this.#speechTimer = setTimeout(() => void say(exercise, this.#options.language), SPEECH_DELAY);
	}

	#hush(): void {
		clearTimeout(this.#speechTimer);
		stopAudio();
	}
}
