/*
 * Transcribes a recording sent as the raw body, which is why no body schema is named.
 */
import { transcribe } from '$lib/server/ai/service';
import { endpoint, readBytes } from '$lib/server/endpoint';
import { LangQuery } from '$lib/server/fields';
import { Refusal } from '$lib/server/refusal';

export const POST = endpoint({ who: 'everyone', query: LangQuery }, async ({ event, query }) => {
	const type = event.request.headers.get('content-type') ?? '';
	const bytes = await readBytes(event.request, 10);
	// Parameters may follow the type: 'audio/webm;codecs=opus' passes, 'audio/webmx' doesn't.
	if (!/^audio\/(webm|mp4)\s*(;|$)/i.test(type) || !bytes.length)
		throw new Refusal(400, 'This is no recording.');
	return transcribe(event, new Blob([bytes], { type }), query.lang);
});
