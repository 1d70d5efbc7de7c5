// An AI service for tests, with the interface that real ones have. It answers what a test has told it.
//
//   const ai = await startFakeAi();                       // ai.url is the server's AI_URL
//   ai.reply('Guten Tag', '{"reply":"Hallo!"}');          // for requests that hold "Guten Tag"
//   ai.reply('', { status: 500 });                        // for all others
//
// Tests in another process send the same two values: POST {url}/replies with [text, reply]. `node e2e/fakeAi.mjs 4200`
// starts it by itself.
import { createServer } from 'node:http';
import { pathToFileURL } from 'node:url';

/**
 * A text; or the pieces of a streamed one, which can break off at the end; or a failure: a status, or no answer at all.
 * @typedef {string | { pieces: string[], breakOff?: boolean } | { status: number } | { silent: true }} Reply
 */

/** @param {number} [port] */
export async function startFakeAi(port = 0) {
	/** @type {{ path: string, body: string }[]} */
	const requests = [];
	/** @type {[text: string, reply: Reply][]} */
	const replies = [];

	const server = createServer(async (request, response) => {
		const chunks = [];
		for await (const chunk of request) chunks.push(chunk);
		const body = Buffer.concat(chunks).toString();
		const path = request.url ?? '';
		if (path === '/replies') {
			replies.unshift(JSON.parse(body));
			response.end();
			return;
		}
		requests.push({ path, body });
		const reply = replies.find(([text]) => body.includes(text))?.[1] ?? 'Hallo!';
		if (typeof reply === 'object' && 'silent' in reply) return;
		if (typeof reply === 'object' && 'status' in reply) {
			response.writeHead(reply.status).end('{"error":{"message":"scripted"}}');
			return;
		}
		const pieces = typeof reply === 'string' ? [reply] : reply.pieces;
		if (path === '/audio/speech') {
			response.writeHead(200, { 'content-type': 'audio/wav' }).end(silentClip());
		} else if (path === '/audio/transcriptions') {
			response.writeHead(200, { 'content-type': 'application/json' });
			response.end(JSON.stringify({ text: pieces.join('') }));
		} else if (path === '/chat/completions' && JSON.parse(body).stream) {
			response.writeHead(200, { 'content-type': 'text/event-stream' });
			for (const content of pieces) {
				response.write(`data: ${JSON.stringify({ choices: [{ delta: { content } }] })}\n\n`);
				await new Promise((resolve) => setTimeout(resolve, 10));
			}
			if (typeof reply === 'object' && reply.breakOff) {
				response.destroy();
				return;
			}
			if (JSON.parse(body).stream_options?.include_usage) {
				response.write(`data: ${JSON.stringify({ choices: [], usage: { total_tokens: 42 } })}\n\n`);
			}
			response.end('data: [DONE]\n\n');
		} else if (path === '/chat/completions') {
			const message = { role: 'assistant', content: pieces.join('') };
			response.writeHead(200, { 'content-type': 'application/json' });
			response.end(JSON.stringify({ choices: [{ message }], usage: { total_tokens: 42 } }));
		} else {
			response.writeHead(404).end();
		}
	});
	await new Promise((resolve) => server.listen(port, '127.0.0.1', () => resolve(null)));
	const address = /** @type {import('node:net').AddressInfo} */ (server.address());

	return {
		url: `http://127.0.0.1:${address.port}`,
		requests,
		/**
		 * The newest reply that fits counts.
		 * @param {string} text
		 * @param {Reply} reply
		 */
		reply: (text, reply) => void replies.unshift([text, reply]),
		close() {
			server.closeAllConnections();
			server.close();
		}
	};
}

/** A tenth of a second of silence, as WAV. */
function silentClip() {
	const size = 1600;
	const clip = Buffer.alloc(44 + size);
	clip.write('RIFF', 0);
	clip.writeUInt32LE(36 + size, 4);
	clip.write('WAVEfmt ', 8);
	clip.writeUInt32LE(16, 16);
	clip.writeUInt16LE(1, 20);
	clip.writeUInt16LE(1, 22);
	clip.writeUInt32LE(8000, 24);
	clip.writeUInt32LE(16000, 28);
	clip.writeUInt16LE(2, 32);
	clip.writeUInt16LE(16, 34);
	clip.write('data', 36);
	clip.writeUInt32LE(size, 40);
	return clip;
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
	const { url } = await startFakeAi(Number(process.argv[2]));
	console.log(`Fake AI service at ${url}`);
}
