// The way through the onboarding: what has been chosen, and what is kept of it at the end.
import { goto } from '$app/navigation';
import type { OnboardingSubmission } from '$lib/data/apiRecords';
import { courseRegistry } from '$lib/data/courseRegistry.svelte';
import type { CefrLevel, SubjectKey } from '$lib/data/types';
import { targetLanguageOf } from '$lib/i18n/languages';
import { apiJson } from '$lib/shell/apiClient';
import { hapticSuccess, playCompleteSound } from '$lib/stores/cues';
import { setDailyGoal } from '$lib/stores/dailyGoal';
import { getPrefs, updatePrefs } from '$lib/stores/prefs.svelte';

export type Motivation = OnboardingSubmission['motivation'];

/**
 * These three are in milliseconds.
 */
const STEP_CHANGE = 250;
const PATIENCE = 8000;
const CELEBRATION = 600;

const pause = (duration: number) => new Promise((resolve) => setTimeout(resolve, duration));

/**
 * Steps run from 1 to 3. The choices live only in these fields until submitOnboarding has sent
 * them; the preferences change after the server has accepted.
 */
export class Onboarding {
	/**
	 * A copy from the time of creation, so saving new preferences does not change the path or the
	 * progress under way. It must stay the first field, because the initialisers below read it.
	 */
	readonly #prefs = { ...getPrefs() };
	readonly language = targetLanguageOf(this.#prefs);

	step = $state(1);
	motivation = $state<Motivation | null>(null);
	level = $state<CefrLevel>(this.#prefs.cefrLevel || 'A1');
	/** In the order in which they were chosen. */
	subjects = $state.raw<SubjectKey[]>(this.#prefs.schoolSubjects ?? []);
	grade = $state(this.#prefs.gradeLevel);
	goal = $state<OnboardingSubmission['dailyXpGoal']>(50);
	saving = $state(false);
	transitioning = $state(false);

	readonly isPupil = $derived(this.motivation === 'school');
	/** Language learners whose level is known go straight from the first step to the last. */
	readonly #isShort = $derived(!this.isPupil && (this.#prefs.cefrLevel || 'A1') !== 'A1');
	/** In percent. */
	readonly progress = $derived(this.#isShort ? (this.step === 1 ? 50 : 100) : (this.step / 3) * 100);

	/**
	 * Plain field, not state: it is only looked at after waiting, and nothing is drawn from it.
	 */
	#hasLeft = false;

	/** To be called when the page closes: from then on nothing is played or opened. */
	leave(): void {
		this.#hasLeft = true;
	}

	goToNextStep = async (): Promise<void> => {
		if (this.transitioning) return;
		// Set before the pause, so a second click within it cannot skip a step.
		this.transitioning = true;
		await pause(STEP_CHANGE);
		// The short path depends on the level known at the start, not on the one just chosen. A
		// placement of B2 in step 2 therefore does not alter it.
		this.step = this.#isShort ? 3 : this.step + 1;
		this.transitioning = false;
	};

	finishPlacement = (level: CefrLevel): void => {
		this.level = level;
		void this.goToNextStep();
	};

	toggleSubject(subject: SubjectKey): void {
		const others = this.subjects.filter((chosen) => chosen !== subject);
		// Always a new array, because raw state reacts to assignment and not to push. Choosing
		// mathe, deutsch, mathe leaves only deutsch.
		this.subjects = others.length < this.subjects.length ? others : [...others, subject];
	}

	submitOnboarding = async (): Promise<void> => {
		// Does nothing without a motivation or while an earlier submission is still running.
		if (this.saving || !this.motivation) return;
		this.saving = true;
		const isSaved = await this.#save(this.#submission(this.motivation));
		if (isSaved) await this.#celebrate();
		// Checked only now, since leave may be called during the request or the celebration. A
		// pupil whose answers were not saved goes to the feed, because the preferences do not make
		// them a pupil yet.
		if (!this.#hasLeft) await goto(isSaved && this.isPupil ? '/chapters' : '/feed', { replaceState: true });
		this.saving = false;
	};

	/** False when the server did not take the answers. Then the device keeps nothing of them either. */
	async #save(submission: OnboardingSubmission): Promise<boolean> {
		try {
			await apiJson('/api/onboarding', {
				method: 'POST',
				body: submission,
				signal: AbortSignal.timeout(PATIENCE)
			});
		} catch (error) {
			const { userMode, ...answers } = submission;
			console.error('Onboarding save failed:', error);
			console.error(
				'Onboarding body was:',
				JSON.stringify({ ...answers, isStudent: userMode === 'student' })
			);
			return false;
		}
		// Must follow the request: a refusal or timeout returns above and leaves the preferences
		// untouched.
		this.#keep(submission);
		return true;
	}

	#submission(motivation: Motivation): OnboardingSubmission {
		const answers = {
			motivation,
			targetLanguage: this.language,
			cefrLevel: this.level,
			dailyXpGoal: this.goal
		};
		// Grade and subjects may still be filled from earlier preferences, so language learners
		// send neither.
		if (!this.isPupil) return { ...answers, userMode: 'adult' };
		return {
			...answers,
			userMode: 'student',
			schoolSubjects: this.subjects,
			gradeLevel: this.grade ?? undefined
		};
	}

	#keep({ cefrLevel, userMode, dailyXpGoal, gradeLevel, schoolSubjects }: OnboardingSubmission): void {
		// Absent values are written as null and an empty list, which clears what a former pupil
		// had stored.
		updatePrefs({
			cefrLevel,
			userMode,
			gradeLevel: gradeLevel ?? null,
			schoolSubjects: schoolSubjects ?? []
		});
		setDailyGoal(dailyXpGoal);
		// Not awaited, so the celebration does not wait for it. Only the subject chosen first is
		// fetched ahead.
		if (gradeLevel && schoolSubjects?.length) {
			void courseRegistry.loadSchoolChapters(gradeLevel, schoolSubjects[0]);
		}
	}

	async #celebrate(): Promise<void> {
		if (this.#hasLeft) return;
		playCompleteSound();
		hapticSuccess();
		await pause(CELEBRATION);
	}
}
