import { error } from '@sveltejs/kit';
import { sessionUser } from '$lib/server/accounts';
import { findArticle, relatedArticles } from '$lib/server/articles';
import type { PageServerLoad } from './$types';

export const load: PageServerLoad = async (event) => {
	const article = findArticle(event.params.slug);
	if (!article) error(404, 'Not found');
	const isLoggedIn = (await sessionUser(event)) !== null;
	return { article, related: relatedArticles(article), isLoggedIn };
};
