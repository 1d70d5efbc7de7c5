// Which articles the list shows.
import type { ArticleCard } from '$lib/data/apiRecords';

export type ArticleMode = 'all' | ArticleCard['mode'];

/** Each filter is "all" or a value. */
export interface ArticleFilters {
	/**
	 * The exception: here an empty text means no filter.
	 */
	search: string;
	language: string;
	level: string;
	subject: string;
	/** As text. */
	grade: string;
}

/**
 * A new object per call, so changing one set of filters leaves others alone.
 */
export const resetArticleFilters = (): ArticleFilters => ({
	search: '',
	language: 'all',
	level: 'all',
	subject: 'all',
	grade: 'all'
});

export function isFiltered({ search, ...choices }: ArticleFilters): boolean {
	// Looks at whatever is left besides the search, so a further filter is covered as long as its
	// neutral value is "all".
	return search !== '' || Object.values(choices).some((choice) => choice !== 'all');
}

export function visibleArticles(
	articles: readonly ArticleCard[],
	mode: ArticleMode,
	{ search, language, level, subject, grade }: ArticleFilters
): ArticleCard[] {
	// Trimming decides only whether there is anything to search for. The comparison keeps the
	// blanks, so "im zug" must occur as it is.
	const wanted = search.trim() && search.toLowerCase();
	// As text, grade 8 fits the filter "8". A missing value becomes "undefined", so choosing a
	// language hides articles that have none.
	const fits = (filter: string, value: string | number | undefined) =>
		filter === 'all' || filter === String(value);
	return articles.filter(
		(article) =>
			fits(mode, article.mode) &&
			fits(language, article.targetLang) &&
			fits(level, article.level) &&
			fits(subject, article.subject) &&
			fits(grade, article.grade) &&
			(!wanted ||
				[article.title, article.description, article.category, ...(article.tags ?? [])].some((text) =>
					text.toLowerCase().includes(wanted)
				))
	);
}
