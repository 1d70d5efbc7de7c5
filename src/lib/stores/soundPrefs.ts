/*
 * Holds one check for each preference field it knows and filters a record through them. A failed
 * value is left out and not replaced, so a caller that assigns the result over its own record
 * keeps the value it had there.
 */
import { CEFR_LEVELS, GRADES, SUBJECT_KEYS, TARGET_LANGS, UI_LANGS } from '$lib/data/types';

const oneOf = (values: readonly unknown[]) => (value: unknown) => values.includes(value);
const isBoolean = oneOf([true, false]);

const CHECKS: Record<string, (value: unknown) => boolean> = {
	uiLanguage: oneOf(UI_LANGS),
	targetLanguage: oneOf(TARGET_LANGS),
	cefrLevel: oneOf(CEFR_LEVELS),
	soundEnabled: isBoolean,
	hapticsEnabled: isBoolean,
	dailyReminderEnabled: isBoolean,
	dailyReminderTime: (value) => typeof value === 'string',
	feedQuestionsPerSet: Number.isInteger,
	theme: oneOf(['light', 'dark', 'system']),
	userMode: oneOf(['adult', 'student']),
	gradeLevel: oneOf([null, ...GRADES]),
	// An empty list passes, and a single unknown subject drops the whole list.
	schoolSubjects: (value) => Array.isArray(value) && value.every(oneOf(SUBJECT_KEYS))
};

/** A stored record without the values that no screen could work with. Fields of other versions stay. */
export const soundPrefs = (record: object): Record<string, unknown> =>
	Object.fromEntries(
		Object.entries(record).filter(([field, value]) => !Object.hasOwn(CHECKS, field) || CHECKS[field](value))
	);
