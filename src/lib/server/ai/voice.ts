// Clips of the server's voice. Many learners hear the same sentences, so they are kept.
import type { RequestEvent } from '@sveltejs/kit';
import { speak } from './service';

const MOST_BYTES = 32 * 1024 * 1024;

type Clip = Awaited<ReturnType<typeof speak>>;

/** In the order of their last use. */
const clips = new Map<string, Clip>();
let bytes = 0;

export async function clipOf(event: RequestEvent, text: string, lang: string): Promise<Clip> {
	const key = `${lang} ${text}`;
	const clip = clips.get(key) ?? (await speak(event, text));
	forget(key);
	clips.set(key, clip);
	bytes += clip.bytes.byteLength;
	for (const oldest of clips.keys()) {
		if (bytes <= MOST_BYTES) break;
		forget(oldest);
	}
	return clip;
}

function forget(key: string): void {
	bytes -= clips.get(key)?.bytes.byteLength ?? 0;
	clips.delete(key);
}
