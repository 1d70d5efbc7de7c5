// How the article pages show subjects, languages and levels of difficulty.
import type { Article } from '$lib/data/apiRecords';
import { ARTICLE_SUBJECTS } from '$lib/data/articleSubjects';
import { t } from '$lib/i18n/i18n.svelte';
import { TARGET_LANGUAGES } from '$lib/i18n/languages';

export function subjectLabel(subject: string): string {
	// Asks for an own key, since a plain lookup would also find inherited members such as
	// `constructor`. An unknown subject keeps its raw name.
	if (!Object.hasOwn(ARTICLE_SUBJECTS, subject)) return `📖 ${subject}`;
	return `${ARTICLE_SUBJECTS[subject]} ${t(`subjects.${subject}`)}`;
}

/**
 * Undefined for an unknown code. The name then falls back to the code itself and the flag to a
 * globe.
 */
const languageOf = (code: string) => TARGET_LANGUAGES.find((language) => language.code === code);

/** In the language itself. */
export const languageName = (code: string): string => languageOf(code)?.native ?? code;
export const languageFlag = (code: string): string => languageOf(code)?.flag ?? '🌐';

/**
 * The labels are keys of texts, not words to show.
 */
const DIFFICULTIES: Record<string, { label: string; color: string }> = {
	easy: { label: 'read.diffEasy', color: '#4ade80' },
	medium: { label: 'read.diffMedium', color: '#fbbf24' },
	hard: { label: 'read.diffHard', color: '#f87171' }
};

/**
 * Whatever isn't listed looks hard.
 */
export const difficultyLook = (difficulty: string) => DIFFICULTIES[difficulty] ?? DIFFICULTIES.hard;

/** Opens the tutor with the article's question in its input. */
export function articleTutorLink({ title, tutorPrompt }: Pick<Article, 'title' | 'tutorPrompt'>): string {
	// An empty `tutorPrompt` also gets the standard question. Encoding keeps signs such as & or #
	// in a title from cutting the question short.
	return `/tutor?q=${encodeURIComponent(tutorPrompt || `Erkläre mir das Thema "${title}" genauer.`)}`;
}
