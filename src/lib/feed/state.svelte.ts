// The running session of the feed. The supply reads it, the session store changes it, the page shows it.
import type { CefrLevel, ExerciseAnswer, SubjectKey } from '$lib/data/types';
import { newDrawMemory } from './picks';
import type { FeedQuestion } from './questions';
import {
	accuracyOf,
	getWeakTopics,
	SUMMARY_EVERY,
	type FeedAnswer,
	type FeedSessionSummary
} from './scoring';

/** What a start decides. */
export interface FeedMode {
	targetLanguage: string;
	level: CefrLevel;
	isSchoolMode: boolean;
	schoolSubjects: readonly SubjectKey[];
}

export class FeedState {
	/** Counts the starts: what was requested before the latest one is dropped when it arrives. */
	start = $state(0);
	phase = $state<'loading' | 'question' | 'answered' | 'summary'>('loading');
	// Questions are the registry's own records and many, so their lists are replaced and not watched inside.
	questions = $state.raw<readonly FeedQuestion[]>([]);
	currentIndex = $state(0);
	answers = $state.raw<readonly FeedAnswer[]>([]);
	combo = $state(0);
	maxCombo = $state(0);
	xpEarned = $state(0);
	/** By the last answer. */
	xpJustEarned = $state(0);
	selectedAnswer = $state.raw<ExerciseAnswer>(null);
	/** While the step to the next question is pending. */
	isTransitioning = $state(false);
	muteMode = $state(false);

	targetLanguage = $state('de');
	level = $state<CefrLevel>('A1');
	isSchoolMode = $state(false);
	schoolSubjects: readonly SubjectKey[] = [];

	startedAt = 0;
	memory = newDrawMemory();

	/** Empties everything but the mute switch. */
	reset(mode: FeedMode): void {
		this.start++;
		this.phase = 'loading';
		this.questions = [];
		this.currentIndex = 0;
		this.answers = [];
		this.combo = 0;
		this.maxCombo = 0;
		this.xpEarned = 0;
		this.xpJustEarned = 0;
		this.selectedAnswer = null;
		this.isTransitioning = false;
		this.startedAt = Date.now();
		this.memory = newDrawMemory();
		Object.assign(this, mode);
	}

	append(batch: readonly FeedQuestion[]): void {
		this.questions = [...this.questions, ...batch];
		if (this.phase === 'loading') this.phase = 'question';
	}

	get currentQuestion(): FeedQuestion | undefined {
		return this.questions[this.currentIndex];
	}
	get sessionCount(): number {
		return this.answers.length;
	}
	/** Questions passed since the last ten, skipped ones too. */
	get progress(): number {
		return this.currentIndex % SUMMARY_EVERY;
	}
	get accuracy(): number {
		return accuracyOf(this.answers);
	}
	get sessionSummary(): FeedSessionSummary {
		return {
			totalQuestions: this.answers.length,
			correctCount: this.answers.filter(({ correct }) => correct).length,
			accuracy: this.accuracy,
			xpEarned: this.xpEarned,
			maxCombo: this.maxCombo,
			weakTopics: getWeakTopics(this.answers),
			timeSpentMs: Date.now() - this.startedAt
		};
	}
}

export const feedState = new FeedState();
