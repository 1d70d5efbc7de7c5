// Reads the tutor's answer while it arrives.
import type { TutorStreamEvent } from '$lib/data/apiRecords';

const EVENT = 'data: ';

/** The events of an answer. Lines that are none are skipped, and so is a last line without its end. */
export async function* readTutorEvents(body: ReadableStream<Uint8Array>): AsyncGenerator<TutorStreamEvent> {
	const reader = body.getReader();
	const decoder = new TextDecoder();
	let buffer = '';
	try {
		for (let part = await reader.read(); !part.done; part = await reader.read()) {
			buffer += decoder.decode(part.value, { stream: true });
			const lines = buffer.split('\n');
			buffer = lines.pop()!;
			for (const line of lines) {
				const event = parseEvent(line.trim());
				if (event) yield event;
			}
		}
	} finally {
		// Whoever stops listening lets the server stop too.
		await reader.cancel().catch(() => {});
	}
}

function parseEvent(line: string): TutorStreamEvent | null {
	if (!line.startsWith(EVENT)) return null;
	try {
		return JSON.parse(line.slice(EVENT.length));
	} catch {
		return null;
	}
}

const REPLY = /"reply"\s*:\s*"((?:[^"\\]|\\[^])*)(?:"|$)/;

/** The reply's text as far as the document has arrived. */
export function extractStreamedReply(received: string): string {
	const endsInEscape = /\\*$/.exec(received)![0].length % 2 === 1;
	const document = endsInEscape ? received.slice(0, -1) : received;
	const member = REPLY.exec(document);
	if (member) return member[1].replace(/\\([n"\\])/g, (_, sign) => (sign === 'n' ? '\n' : sign));
	if (document.startsWith('{')) return '...';
	// A server may also send plain text.
	const text = document
		.replace(/^[{\s"]+/, '')
		.replace(/^reply\s*:\s*"?/, '')
		.replace(/["}]+$/, '');
	return text || '...';
}
