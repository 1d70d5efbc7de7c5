/*
 * Builds the sitemap from the fixed pages and the articles' slugs, on each request.
 */
import { listArticles } from '$lib/server/articles';
import type { RequestHandler } from './$types';

/** The public pages, without those that search engines are told to leave out. */
const PAGES = ['/', '/parents', '/read', '/start', '/register', '/login', '/app/download', '/impressum'];

export const GET: RequestHandler = ({ url }) => {
	const articles = listArticles().articles.map(({ slug }) => `/read/${slug}`);
	// The paths start with a slash, so new URL replaces the request's whole path: /sitemap.xml
	// becomes /read, not /sitemap.xml/read.
	const entries = [...PAGES, ...articles].map((path) => `\t<url><loc>${new URL(path, url)}</loc></url>`);
	// The XML declaration must come first; the empty last entry ends the text with a line break.
	const lines = [
		'<?xml version="1.0" encoding="UTF-8"?>',
		'<urlset xmlns="http://www.sitemaps.org/schemas/sitemap/0.9">',
		...entries,
		'</urlset>',
		''
	];
	return new Response(lines.join('\n'), { headers: { 'content-type': 'application/xml; charset=utf-8' } });
};
