// The practice feed's own questions: four banks for each target language, a download per language.
import { afresh } from '$lib/shell/afresh';
import type { Exercise, TargetLang } from './types';

/** Four lists in the order in which they are merged: of two equal questions the first one stays. */
type LoadBanks = () => Promise<Exercise[][]>;

const bank =
	(load: () => Promise<{ default: Exercise[][] }>): LoadBanks =>
	async () =>
		(await load().catch((error) => afresh(load, error)())).default;

export const LOCAL_QUESTION_BANKS: Readonly<Record<TargetLang, LoadBanks>> = {
	de: bank(() => import('./question-banks/de')),
	en: bank(() => import('./question-banks/en')),
	es: bank(() => import('./question-banks/es')),
	fr: bank(() => import('./question-banks/fr')),
	pt: bank(() => import('./question-banks/pt')),
	it: bank(() => import('./question-banks/it')),
	ja: bank(() => import('./question-banks/ja'))
};
