// One visit of the feed page: what the page shows around the questions, and how it answers the learner.
import { stopAudio } from '$lib/audio/speechService';
import type { Achievement } from '$lib/data/achievements';
import type { ActivitySummary } from '$lib/data/apiRecords';
import { IDK_ANSWER, type ExerciseAnswer } from '$lib/data/types';
import { fetchActivity } from '$lib/stores/activity';
import {
	hapticLight,
	hapticMedium,
	hapticSuccess,
	hapticWarning,
	playComboSound,
	playCompleteSound,
	playCorrectSound,
	playWrongSound
} from '$lib/stores/cues';
import { getNewAchievements, markAchievementsSeen } from '$lib/stores/gamification';
import { srsStore } from '$lib/stores/srs.svelte';
import type { FeedQuestion } from './questions';
import { feedStore } from './session.svelte';
import type { SessionPlan } from './sessionPlan';

const COMBO_SOUND_DELAY = 200;
const SHEET_DELAY = 600;
const SHEET_DELAY_UNSURE = 300;
const CONFETTI_TIME = 2500;
const CONFETTI_EVERY = 5;

type Timer = ReturnType<typeof setTimeout>;
type ServerFigures = Pick<ActivitySummary, 'todayXP' | 'totalXP' | 'streak' | 'longestStreak'>;

export class FeedVisit {
	isOpen = $state(false);
	/** Until the first answer. Its room stays until the next question, so that nothing jumps under the finger. */
	greeting = $state<'shown' | 'hidden' | 'gone'>('shown');
	showsXp = $state(false);
	sheet = $state.raw<{ question: FeedQuestion; answer: ExerciseAnswer } | null>(null);
	/** Counts the bursts; 0 while nothing falls. */
	confetti = $state(0);
	/** As they were when the page opened. */
	figures = $state.raw<ServerFigures>({ todayXP: 0, totalXP: 0, streak: 0, longestStreak: 0 });
	achievements = $state.raw<Achievement[]>([]);
	/** The first summary saves the day's streak on the server. */
	hasSavedStreak = $state(false);

	#plan = '';
	#language = '';
	#shownAt = Date.now();
	#sheetTimer: Timer | undefined;
	#bursts = 0;

	/**
	 * Opens the session that the preferences ask for. They can change under the page, and after a login they arrive
	 * late. Once something has been answered, only another language begins a new session.
	 */
	follow(plan: SessionPlan, language: SessionPlan & { kind: 'language' }): void {
		const asked = JSON.stringify(plan);
		const isOtherLanguage = language.language !== this.#language;
		if (this.greeting === 'shown' && asked !== this.#plan) this.#open(plan);
		else if (isOtherLanguage && !feedStore.isSchoolMode) this.startAnew(language);
		this.#plan = asked;
		this.#language = language.language;
	}

	#open(plan: SessionPlan): void {
		this.#closeSheet();
		if (plan.muted) feedStore.updateSettings({ muteMode: true });
		if (plan.kind === 'school') void feedStore.initSchoolSession(plan.grade, plan.subjects);
		else this.startAnew(plan);
		this.isOpen = true;
	}

	startAnew({ language, level }: SessionPlan & { kind: 'language' }): void {
		this.#closeSheet();
		feedStore.initSession(language, level);
	}

	async loadFigures(): Promise<void> {
		const { todayXP = 0, totalXP = 0, streak = 0, longestStreak = 0 } = await fetchActivity();
		this.figures = { todayXP, totalXP, streak, longestStreak };
	}

	/** Another question is on the screen. */
	questionShown(): void {
		this.#shownAt = Date.now();
		if (this.greeting === 'hidden') this.greeting = 'gone';
		this.showsXp = false;
		this.#closeSheet();
		stopAudio();
	}

	answer = (answer: ExerciseAnswer, correct: boolean): void => {
		const question = feedStore.currentQuestion;
		if (!question || feedStore.phase !== 'question' || feedStore.isTransitioning) return;
		if (this.greeting === 'shown') this.greeting = 'hidden';
		hapticMedium();
		feedStore.submitAnswer(answer, correct, this.#shownAt);
		if (correct) {
			this.#celebrate();
			return;
		}
		const isUnsure = answer === IDK_ANSWER;
		if (isUnsure) hapticLight();
		else {
			if (!feedStore.muteMode) playWrongSound();
			hapticWarning();
		}
		clearTimeout(this.#sheetTimer);
		this.#sheetTimer = setTimeout(
			() => (this.sheet = { question, answer }),
			isUnsure ? SHEET_DELAY_UNSURE : SHEET_DELAY
		);
	};

	#celebrate(): void {
		const { combo, muteMode } = feedStore;
		if (!muteMode) playCorrectSound();
		hapticSuccess();
		this.showsXp = true;
		if (combo >= 2 && !muteMode) setTimeout(() => playComboSound(feedStore.combo), COMBO_SOUND_DELAY);
		if (combo % CONFETTI_EVERY === 0) this.#throwConfetti();
	}

	#throwConfetti(): void {
		const burst = ++this.#bursts;
		this.confetti = burst;
		setTimeout(() => {
			if (this.confetti === burst) this.confetti = 0;
		}, CONFETTI_TIME);
	}

	/** A tap on the card or on its button. Before the sheet opens, it takes the sheet's place. */
	advance = (): void => {
		if (this.sheet) return;
		clearTimeout(this.#sheetTimer);
		feedStore.tapToAdvance();
	};

	leaveSheet = (): void => {
		if (!this.sheet) return;
		this.#closeSheet();
		feedStore.tapToAdvance();
	};

	#closeSheet(): void {
		clearTimeout(this.#sheetTimer);
		this.sheet = null;
	}

	leaveSummary = (): void => {
		if (feedStore.phase !== 'summary') return;
		if (!feedStore.muteMode) playCompleteSound();
		feedStore.continueFeed();
		this.hasSavedStreak = true;
		this.#checkAchievements();
	};

	#checkAchievements(): void {
		const { todayXP, totalXP, streak, longestStreak } = this.figures;
		const answered = srsStore.getTopicDifficulties().map(({ totalAttempts }) => totalAttempts);
		const found = getNewAchievements({
			totalXP: totalXP + feedStore.xpEarned,
			todayXP: todayXP + feedStore.xpEarned,
			streak,
			longestStreak,
			level: feedStore.level,
			feedAnswered: answered.reduce((sum, count) => sum + count, 0),
			completedLessons: 0,
			completedChapters: 0,
			wordsLearned: 0,
			accuracy: 0,
			totalStars: 0,
			perfectLessons: 0,
			tutorMessages: 0
		});
		if (found.length > 0) this.achievements = found;
	}

	achievementsShown = (): void => {
		markAchievementsSeen(this.achievements.map(({ id }) => id));
		this.achievements = [];
		// The question behind them has only now been seen.
		this.#shownAt = Date.now();
	};

	toggleMute = (): void => feedStore.updateSettings({ muteMode: !feedStore.muteMode });
}
