/*
 * Translates a word for everyone, guests included; the event goes along.
 */
import { endpoint } from '$lib/server/endpoint';
import { translateWord, WordBody } from '$lib/server/translation';

export const POST = endpoint({ who: 'everyone', body: WordBody }, ({ event, body }) =>
	translateWord(event, body)
);
