/*
 * Runs sets of filters over four articles, two of each mode, and compares the slugs that remain,
 * in their order. Each row names just the filters that differ from the reset state. The same row
 * then tells whether the filters count as set.
 */
import { expect, it } from 'vitest';
import type { ArticleCard } from '$lib/data/apiRecords';
import {
	isFiltered,
	resetArticleFilters,
	visibleArticles,
	type ArticleFilters,
	type ArticleMode
} from './filters';

/**
 * Empty texts, so that a search can match just what an article sets itself.
 */
const common = { description: '', category: '', coverEmoji: '', readingTime: 1 };
const articles: ArticleCard[] = [
	{
		...common,
		slug: 'tide',
		mode: 'school',
		title: 'Ebbe und Flut',
		subject: 'physik',
		grade: 8,
		tags: ['Mond']
	},
	{
		...common,
		slug: 'fair',
		mode: 'school',
		title: 'Die Börse',
		subject: 'wirtschaft',
		grade: 11,
		category: 'Geld'
	},
	{
		...common,
		slug: 'bread',
		mode: 'language',
		title: 'Le pain',
		targetLang: 'fr',
		level: 'B1',
		tags: ['mondial']
	},
	{
		...common,
		slug: 'train',
		mode: 'language',
		title: 'The Train',
		targetLang: 'en',
		level: 'A2',
		description: 'Nachts im Zug'
	}
];

// "MOND" finds the tags "Mond" and "mondial" whatever their case. "mond " finds nothing, because
// its blank is part of the search, while blanks alone hide nothing.
it.each<[Partial<ArticleFilters>, ArticleMode, string]>([
	[{}, 'all', 'tide fair bread train'],
	[{}, 'school', 'tide fair'],
	[{ search: '  ' }, 'language', 'bread train'],
	[{ search: 'MOND' }, 'all', 'tide bread'],
	[{ search: 'mond ' }, 'all', ''],
	[{ search: 'geld' }, 'all', 'fair'],
	[{ search: 'im zug' }, 'all', 'train'],
	[{ language: 'fr' }, 'all', 'bread'],
	[{ level: 'A2' }, 'all', 'train'],
	[{ grade: '8' }, 'all', 'tide'],
	[{ subject: 'physik', language: 'en' }, 'all', '']
])('%j in "%s" shows "%s"', (filters, mode, expected) => {
	const found = visibleArticles(articles, mode, { ...resetArticleFilters(), ...filters });
	expect(found.map(({ slug }) => slug).join(' ')).toBe(expected);
	// Holds for the row of blanks too: it shows every article of its mode and still counts as
	// filtered.
	expect(isFiltered({ ...resetArticleFilters(), ...filters })).toBe(Object.keys(filters).length > 0);
});
