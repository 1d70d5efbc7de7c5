// The languages that people choose from, in the order in which every list shows them.
import type { UserPreferences } from '$lib/data/apiRecords';
import { TARGET_LANGS, type TargetLang, type UiLang } from '$lib/data/types';

/**
 * Narrowing `Code` to UiLang or TargetLang lets the code of a picked entry be used as that type
 * without a cast.
 */
export interface LanguageOption<Code extends string = string> {
	code: Code;
	/** In English. */
	name: string;
	/** In the language itself. */
	native: string;
	flag: string;
}

/**
 * TARGET_LANGUAGES looks its entries up here by code, and its cast hides a miss: a code in
 * TARGET_LANGS without an entry here would put undefined into that list, with no compile error.
 * Codes have to stay unique, since `find` takes the first match.
 */
export const UI_LANGUAGES: readonly LanguageOption<UiLang>[] = [
	{ code: 'en', name: 'English', native: 'English', flag: '🇬🇧' },
	{ code: 'de', name: 'German', native: 'Deutsch', flag: '🇩🇪' },
	{ code: 'es', name: 'Spanish', native: 'Español', flag: '🇪🇸' },
	{ code: 'fr', name: 'French', native: 'Français', flag: '🇫🇷' },
	{ code: 'pt', name: 'Portuguese', native: 'Português', flag: '🇧🇷' },
	{ code: 'tr', name: 'Turkish', native: 'Türkçe', flag: '🇹🇷' },
	{ code: 'ar', name: 'Arabic', native: 'العربية', flag: '🇸🇦' },
	{ code: 'uk', name: 'Ukrainian', native: 'Українська', flag: '🇺🇦' },
	{ code: 'zh', name: 'Chinese', native: '中文', flag: '🇨🇳' },
	{ code: 'ja', name: 'Japanese', native: '日本語', flag: '🇯🇵' },
	{ code: 'ko', name: 'Korean', native: '한국어', flag: '🇰🇷' },
	{ code: 'hi', name: 'Hindi', native: 'हिन्दी', flag: '🇮🇳' },
	{ code: 'pl', name: 'Polish', native: 'Polski', flag: '🇵🇱' },
	{ code: 'it', name: 'Italian', native: 'Italiano', flag: '🇮🇹' },
	{ code: 'ru', name: 'Russian', native: 'Русский', flag: '🇷🇺' }
];

/** The languages that can be learned. */
export const TARGET_LANGUAGES = TARGET_LANGS.map(
	(code) => UI_LANGUAGES.find((language) => language.code === code) as LanguageOption<TargetLang>
);

export const DEFAULT_UI_LANG: UiLang = 'en';
export const DEFAULT_TARGET_LANG: TargetLang = 'de';

export function targetLanguageOf({
	targetLanguage
}: Partial<Pick<UserPreferences, 'targetLanguage'>>): TargetLang {
	// `||` and not `??`, so that an empty code falls back to German just as a missing one does.
	return targetLanguage || DEFAULT_TARGET_LANG;
}
