// The practice feed's own questions: four banks for each target language, a download per language.
import type { Exercise, TargetLang } from './types';

/** Four lists in the order in which they are merged: of two equal questions the first one stays. */
type LoadBanks = () => Promise<Exercise[][]>;

export const LOCAL_QUESTION_BANKS: Readonly<Record<TargetLang, LoadBanks>> = {
	de: async () => (await import('./question-banks/de')).default,
	en: async () => (await import('./question-banks/en')).default,
	es: async () => (await import('./question-banks/es')).default,
	fr: async () => (await import('./question-banks/fr')).default,
	pt: async () => (await import('./question-banks/pt')).default,
	it: async () => (await import('./question-banks/it')).default,
	ja: async () => (await import('./question-banks/ja')).default
};
