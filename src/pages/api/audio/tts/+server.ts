/*
 * Speaks a text and answers with the sound's bytes.
 */
import * as v from 'valibot';
import { clipOf } from '$lib/server/ai/voice';
import { endpoint } from '$lib/server/endpoint';

/**
 * The pattern wants one character that isn't white space, so a text of blanks fails.
 */
const Speech = v.object({
	text: v.pipe(v.string(), v.maxLength(4096), v.regex(/\S/)),
	lang: v.picklist(['de', 'en', 'es', 'fr', 'it', 'ja'])
});

export const POST = endpoint({ who: 'everyone', body: Speech }, async ({ event, body }) => {
	const { bytes, type } = await clipOf(event, body.text, body.lang);
	return new Response(bytes, { headers: { 'content-type': type } });
});
