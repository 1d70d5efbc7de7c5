// Schemas of values that several requests and answers carry.
import * as v from 'valibot';
import { CEFR_LEVELS, SUBJECT_KEYS, TARGET_LANGS, UI_LANGS } from '$lib/data/types';

export const TargetLangField = v.picklist(TARGET_LANGS);
export const UiLangField = v.picklist(UI_LANGS);
export const LevelField = v.picklist(CEFR_LEVELS);
export const UserModeField = v.picklist(['adult', 'student']);
export const SubjectsField = v.array(v.picklist(SUBJECT_KEYS));
export const GradeField = whole(5, 13);

/** A whole number, both ends included. */
export function whole(least: number, most: number) {
	return v.pipe(v.number(), v.integer(), v.minValue(least), v.maxValue(most));
}

/** The query that names a course. */
export const LangQuery = v.object({ lang: TargetLangField });

/** A text from outside that goes to the AI service. What is too long is cut, not refused. */
export function cutText(length: number) {
	return v.pipe(
		v.string(),
		v.transform((text) => text.slice(0, length))
	);
}

/** A text with more in it than blanks, kept as it was typed. */
export const NotBlankField = v.pipe(
	v.string(),
	v.check((text) => text.trim() !== '')
);

/** A text that loses its outer blanks and must not be empty then. */
export const TextField = v.pipe(v.string(), v.trim(), v.nonEmpty());
/** Whatever is no such text counts as absent. */
export const OptionalTextField = v.fallback(v.optional(TextField), undefined);

/** A list without the entries that don't fit. */
export function soundEntries<Entry extends v.GenericSchema>(entry: Entry, most = Infinity) {
	return v.pipe(
		v.array(v.unknown()),
		v.maxLength(most),
		v.transform((list): v.InferOutput<Entry>[] =>
			list.flatMap((item) => {
				const result = v.safeParse(entry, item);
				return result.success ? [result.output] : [];
			})
		)
	);
}

/** Goes back in a header, so it holds only what headers carry. */
export const ConversationIdField = v.pipe(
	v.string(),
	v.regex(/^[\x21-\x7e]([\x20-\x7e]{0,98}[\x21-\x7e])?$/)
);
