/*
 * Loads the article list as it stands, without a session check.
 */
import { listArticles } from '$lib/server/articles';
import type { PageServerLoad } from './$types';

export const load: PageServerLoad = () => listArticles();
