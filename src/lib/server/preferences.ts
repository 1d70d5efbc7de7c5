// What an account has chosen: preferences, and the answers of the onboarding.
import * as v from 'valibot';
import type { AuthUser, OnboardingSubmission, UserPreferences } from '$lib/data/apiRecords';
import { UI_LANGS } from '$lib/data/types';
import { accountGone, writeFor } from './accounts';
import { db } from './database';
import { GradeField, LevelField, SubjectsField, TargetLangField, UserModeField, whole } from './fields';
import { Refusal } from './refusal';

const MOST_CHARACTERS = 1024 * 1024;
/** What is nested thousands of times can be read as JSON, but not written again. */
const MOST_LEVELS = 50;

const FIELDS: Record<string, v.GenericSchema> = {
	uiLanguage: v.picklist(UI_LANGS),
	targetLanguage: TargetLangField,
	cefrLevel: LevelField,
	soundEnabled: v.boolean(),
	hapticsEnabled: v.boolean(),
	dailyReminderEnabled: v.boolean(),
	dailyReminderTime: v.pipe(v.string(), v.regex(/^([01]\d|2[0-3]):[0-5]\d$/)),
	feedQuestionsPerSet: whole(1, 1000),
	theme: v.picklist(['light', 'dark', 'system']),
	userMode: UserModeField,
	gradeLevel: v.nullable(GradeField),
	schoolSubjects: SubjectsField
};

/** Any fields. Unknown ones are kept, known ones only with a value from their list. */
export const PreferencesBody = v.pipe(
	v.custom<Record<string, unknown>>(
		(input) =>
			typeof input === 'object' &&
			input !== null &&
			!Array.isArray(input) &&
			isNestedWithin(MOST_LEVELS, input)
	),
	v.transform((input) =>
		Object.fromEntries(
			Object.entries(input).filter(([name, value]) =>
				// Copied into another object, this name would change what that object is.
				Object.hasOwn(FIELDS, name) ? v.is(FIELDS[name], value) : name !== '__proto__'
			)
		)
	)
);

function isNestedWithin(levels: number, value: unknown): boolean {
	if (typeof value !== 'object' || value === null) return true;
	return levels > 0 && Object.values(value).every((inner) => isNestedWithin(levels - 1, inner));
}

export const OnboardingBody = v.object({
	motivation: v.picklist(['school', 'career', 'travel', 'culture', 'challenge', 'love', 'relocation']),
	targetLanguage: TargetLangField,
	cefrLevel: LevelField,
	dailyXpGoal: v.picklist([30, 50, 100, 200]),
	userMode: UserModeField,
	schoolSubjects: v.optional(SubjectsField),
	gradeLevel: v.optional(GradeField)
});

/** The stored fields, or null when there are none. Never defaults: each field wins over the device's. */
export async function readPreferences(account: AuthUser): Promise<Partial<UserPreferences> | null> {
	const { preferences } = await db()
		.selectFrom('accounts')
		.select('preferences')
		.where('id', '=', account.id)
		.executeTakeFirstOrThrow(accountGone);
	return preferences && JSON.parse(preferences);
}

export async function savePreferences(account: AuthUser, fields: Record<string, unknown>): Promise<void> {
	await writeFor(account, async (transaction) => {
		const stored = await transaction
			.selectFrom('accounts')
			.select('preferences')
			.where('id', '=', account.id)
			.executeTakeFirstOrThrow();
		const preferences = JSON.stringify({ ...JSON.parse(stored.preferences ?? '{}'), ...fields });
		if (preferences.length > MOST_CHARACTERS) throw new Refusal(413, 'These preferences are too large.');
		await transaction.updateTable('accounts').set({ preferences }).where('id', '=', account.id).execute();
	});
}

/** Registration posts preferences only, and nobody is asked the same things twice. */
export async function isOnboarded(account: AuthUser): Promise<boolean> {
	const { onboarding, preferences } = await db()
		.selectFrom('accounts')
		.select(['onboarding', 'preferences'])
		.where('id', '=', account.id)
		.executeTakeFirstOrThrow(accountGone);
	const { userMode, cefrLevel } = JSON.parse(preferences ?? '{}');
	return onboarding !== null || Boolean(userMode && cefrLevel);
}

export async function saveOnboarding(account: AuthUser, submission: OnboardingSubmission): Promise<void> {
	await writeFor(account, async (transaction) => {
		await transaction
			.updateTable('accounts')
			.set({ onboarding: JSON.stringify(submission) })
			.where('id', '=', account.id)
			.execute();
	});
}
