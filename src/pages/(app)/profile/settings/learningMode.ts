/*
 * Provides the grade choices for the settings and the way back from pupil to language learner.
 */
import { GRADES } from '$lib/data/types';
import { t } from '$lib/i18n/i18n.svelte';
import { updatePrefs } from '$lib/stores/prefs.svelte';

/** Offered to pupils who have not chosen one. */
export const DEFAULT_GRADE = 7;

export function gradeOptions(): { value: number; label: string }[] {
	return GRADES.map((grade) => ({ value: grade, label: t('extra.grade', { g: grade }) }));
}

export function switchToLanguageLearner(): void {
	// Grade and subjects go together with the mode, so no pupil's choices stay behind.
	updatePrefs({ userMode: 'adult', gradeLevel: null, schoolSubjects: [] });
}
