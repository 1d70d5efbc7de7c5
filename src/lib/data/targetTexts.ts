import { TARGET_LANGS, type TargetLang } from './types';

/** One text for each target language, in the order of `TARGET_LANGS`. */
export type SevenTexts = readonly [string, string, string, string, string, string, string];

export function byLanguage(texts: SevenTexts): Record<TargetLang, string> {
	return Object.fromEntries(TARGET_LANGS.map((code, i) => [code, texts[i]])) as Record<TargetLang, string>;
}
