// Proves to a search engine that the site is ours: a file named after the key, with the key in it.
import { error } from '@sveltejs/kit';
import { setting } from '$lib/server/settings';
import type { RequestHandler } from './$types';

export const GET: RequestHandler = ({ params }) => {
	const key = setting('SITE_KEY');
	if (!/^[0-9a-f]{32}$/.test(key) || params.key !== key) error(404);
	return new Response(key, { headers: { 'content-type': 'text/plain; charset=utf-8' } });
};
