import { TARGET_LANGS, type TargetLang } from './types';

/** One text for each target language, in the order of `TARGET_LANGS`. */
export type SevenTexts = readonly [string, string, string, string, string, string, string];

/** `n` takes the place of "{n}". */
export function byLanguage(texts: SevenTexts, n?: number): Record<TargetLang, string> {
	const entries = TARGET_LANGS.map((code, i) => [code, texts[i].replace('{n}', String(n))]);
	return Object.fromEntries(entries) as Record<TargetLang, string>;
}
