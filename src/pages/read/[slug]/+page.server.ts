/*
 * Loads one article by its slug, with related ones and a login flag.
 */
import { error } from '@sveltejs/kit';
import { sessionUser } from '$lib/server/accounts';
import { findArticle, relatedArticles } from '$lib/server/articles';
import type { PageServerLoad } from './$types';

export const load: PageServerLoad = async (event) => {
	const article = findArticle(event.params.slug);
	// error throws, so the article is surely set from here on.
	if (!article) error(404, 'Not found');
	// Only this flag goes to the page, not the user.
	const isLoggedIn = (await sessionUser(event)) !== null;
	// Written here, since its first date takes a slow phone 100 milliseconds.
	const published = new Date(article.publishedAt).toLocaleDateString('de-DE', {
		dateStyle: 'long',
		timeZone: 'UTC'
	});
	return { article, published, related: relatedArticles(article), isLoggedIn };
};
