// Which session the preferences ask for.
import type { UserPreferences } from '$lib/data/apiRecords';
import type { CefrLevel, SubjectKey } from '$lib/data/types';
import { targetLanguageOf } from '$lib/i18n/languages';

export type SessionPlan =
	| { kind: 'school'; grade: number; subjects: readonly SubjectKey[]; muted: true }
	| { kind: 'language'; language: string; level: CefrLevel; muted: boolean };

type Asked = Partial<
	Pick<UserPreferences, 'userMode' | 'gradeLevel' | 'targetLanguage' | 'cefrLevel'> & {
		schoolSubjects: readonly SubjectKey[];
	}
>;

/**
 * A pupil whose grade is missing or 0, or whose subject list is missing or empty, falls through to
 * a language session that stays muted, because isPupil is handed on as the mute flag.
 */
export function sessionPlan(prefs: Asked): SessionPlan {
	const { userMode, gradeLevel, schoolSubjects, targetLanguage, cefrLevel } = prefs;
	const isPupil = userMode === 'student';
	if (isPupil && gradeLevel && schoolSubjects?.length) {
		// The list is copied, so that a later change to the preferences' own array does not reach
		// a plan already made.
		return { kind: 'school', grade: gradeLevel, subjects: [...schoolSubjects], muted: true };
	}
	return languagePlan({ targetLanguage, cefrLevel }, isPupil);
}

export function languagePlan(
	{ targetLanguage, cefrLevel }: Pick<Asked, 'targetLanguage' | 'cefrLevel'>,
	muted = false
): Extract<SessionPlan, { kind: 'language' }> {
	// An empty level counts as missing, so it becomes A1 too.
	return {
		kind: 'language',
		language: targetLanguageOf({ targetLanguage }),
		level: cefrLevel || 'A1',
		muted
	};
}
