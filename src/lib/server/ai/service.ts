// The only place that speaks to the AI service: any one with the usual OpenAI-compatible interface.
import type { RequestEvent } from '@sveltejs/kit';
import { EventSourceParserStream } from 'eventsource-parser/stream';
import * as v from 'valibot';
import { whole } from '../fields';
import { aiCallsOfSession, aiCallsOfVisitors, clientAddress } from '../limits';
import { Refusal } from '../refusal';
import { currentSession } from '../sessions';
import { setting } from '../settings';
import { anonymize } from './anonymize';

/** A call without an answer for so long has failed. */
const PATIENCE_MS = 30_000;
/** Answers are kept in memory, so one that never ends has failed too. */
const MOST_BYTES = 16 * 1024 * 1024;
const MOST_CHARACTERS_IN_PIECES = 50_000;

const FEATURES = {
	AI_TEXT_MODEL: 'tutor, translation, grading of texts, AI analysis, crew',
	AI_VISION_MODEL: 'grading of photographed maths',
	AI_VOICE_MODEL: 'server voice',
	AI_TRANSCRIPTION_MODEL: 'speech recognition'
};
type Model = keyof typeof FEATURES;

export interface Question {
	/** Oldest first. Texts of the role "user" are anonymised here. */
	messages: { role: 'system' | 'user' | 'assistant'; content: string }[];
	/** A picture as data URL, for the vision model. It goes along with the last message. */
	image?: string;
	temperature?: number;
	/** Ends the call early. */
	signal?: AbortSignal;
	/** Learns how many tokens question and answer took, when the service tells. */
	onTokens?: (tokens: number) => void;
}

/** What the service is to do, and the text to do it with. */
export function instruct(instructions: string, text: string): Question['messages'] {
	return [
		{ role: 'system', content: instructions },
		{ role: 'user', content: text }
	];
}

/** The service is unset, out of reach, or its answer is unusable. Features with a substitute catch this. */
export class AiUnavailable extends Refusal {
	constructor() {
		super(503, 'The AI service is not available right now.');
	}
}

const Usage = v.fallback(v.nullish(v.object({ total_tokens: whole(0, 100_000_000) })), null);
const Completion = v.object({
	choices: v.tupleWithRest([v.object({ message: v.object({ content: v.string() }) })], v.unknown()),
	usage: Usage
});
const Piece = v.object({
	usage: Usage,
	choices: v.array(v.object({ delta: v.nullish(v.object({ content: v.nullish(v.string()) })) }))
});
const Transcription = v.object({ text: v.string(), confidence: v.fallback(v.number(), 0) });

export function logFeaturesThatAreOff(): void {
	for (const [model, features] of Object.entries(FEATURES)) {
		if (!isOn(model as Model)) console.log(`Off: ${features} (set AI_URL, AI_KEY and ${model}).`);
	}
}

export function isOn(model: Model): boolean {
	return Boolean(setting('AI_URL') && setting(model));
}

/** Asks, and waits for the whole answer. */
export function ask(event: RequestEvent, question: Question, options: object = {}): Promise<string> {
	return attempt(async () => {
		const response = await send(event, modelFor(question), 'chat/completions', {
			...chatOf(question),
			...options
		});
		const { choices, usage } = v.parse(Completion, await response.json());
		if (usage) question.onTokens?.(usage.total_tokens);
		return choices[0].message.content;
	});
}

/** Asks for a JSON document of the given form. */
export function askJson<Schema extends v.GenericSchema>(
	event: RequestEvent,
	question: Question,
	schema: Schema
): Promise<v.InferOutput<Schema>> {
	return attempt(async () => {
		const text = await ask(event, question, { response_format: { type: 'json_object' } });
		// Some models wrap the document in a code fence or a sentence.
		const document = text.slice(text.indexOf('{'), text.lastIndexOf('}') + 1);
		return v.parse(schema, JSON.parse(document));
	});
}

/** Asks for an answer in pieces. Whatever can fail early has failed before this resolves. */
export async function askForPieces(event: RequestEvent, question: Question): Promise<AsyncIterable<string>> {
	const pieces = piecesOf(event, question);
	const first = await pieces.next();
	if (first.done) throw new AiUnavailable();
	return (async function* () {
		yield first.value;
		yield* pieces;
	})();
}

async function* piecesOf(event: RequestEvent, question: Question): AsyncGenerator<string, void> {
	const silence = new AbortController();
	const signal = question.signal ? AbortSignal.any([question.signal, silence.signal]) : silence.signal;
	const giveUp = () => silence.abort(new DOMException('', 'TimeoutError'));
	let timer = setTimeout(giveUp, PATIENCE_MS);
	let characters = 0;
	try {
		const body = {
			...chatOf(question),
			stream: true,
			...(question.onTokens && { stream_options: { include_usage: true } })
		};
		const response = await send(event, modelFor(question), 'chat/completions', body, signal);
		const events = response
			.body!.pipeThrough(new TextDecoderStream())
			.pipeThrough(new EventSourceParserStream());
		for await (const { data } of events) {
			clearTimeout(timer);
			timer = setTimeout(giveUp, PATIENCE_MS);
			if (data === '[DONE]') return;
			const { choices, usage } = v.parse(Piece, JSON.parse(data));
			if (usage) question.onTokens?.(usage.total_tokens);
			const text = choices[0]?.delta?.content;
			if (!text) continue;
			characters += text.length;
			if (characters > MOST_CHARACTERS_IN_PIECES) throw new Error('endless answer');
			yield text;
		}
	} catch (error) {
		// The reader has left, and nothing has failed.
		if (question.signal?.aborted) throw new AiUnavailable();
		throw asRefusal(error);
	} finally {
		clearTimeout(timer);
		silence.abort();
	}
}

/** Speaks a text. */
export function speak(event: RequestEvent, text: string): Promise<{ bytes: ArrayBuffer; type: string }> {
	return attempt(async () => {
		const voice = setting('AI_VOICE');
		const response = await send(event, 'AI_VOICE_MODEL', 'audio/speech', {
			model: setting('AI_VOICE_MODEL'),
			input: text,
			response_format: 'mp3',
			...(voice && { voice })
		});
		const type = response.headers.get('content-type') ?? '';
		const bytes = await response.arrayBuffer();
		if (!bytes.byteLength || type.includes('json')) throw new Error('no audio');
		return { bytes, type: type.startsWith('audio/') ? type : 'audio/mpeg' };
	});
}

/** Writes down what a recording says. */
export function transcribe(
	event: RequestEvent,
	recording: Blob,
	lang: string
): Promise<{ transcript: string; confidence: number }> {
	return attempt(async () => {
		const form = new FormData();
		form.set('file', recording, recording.type.startsWith('audio/mp4') ? 'recording.mp4' : 'recording.webm');
		form.set('model', setting('AI_TRANSCRIPTION_MODEL'));
		form.set('language', lang);
		const response = await send(event, 'AI_TRANSCRIPTION_MODEL', 'audio/transcriptions', form);
		const { text, confidence } = v.parse(Transcription, await response.json());
		return { transcript: text.trim(), confidence };
	});
}

function modelFor(question: Question): Model {
	return question.image ? 'AI_VISION_MODEL' : 'AI_TEXT_MODEL';
}

function chatOf(question: Question): object {
	const messages: { role: string; content: unknown }[] = question.messages.map(({ role, content }) => ({
		role,
		content: role === 'user' ? anonymize(content) : content
	}));
	if (question.image) {
		const last = messages[messages.length - 1];
		last.content = [
			{ type: 'text', text: last.content },
			{ type: 'image_url', image_url: { url: question.image } }
		];
	}
	const { temperature } = question;
	return { model: setting(modelFor(question)), messages, ...(temperature !== undefined && { temperature }) };
}

async function send(
	event: RequestEvent,
	model: Model,
	path: string,
	body: object,
	signal = AbortSignal.timeout(PATIENCE_MS)
): Promise<Response> {
	if (!isOn(model)) throw new AiUnavailable();
	await countCall(event);
	const headers = new Headers();
	if (setting('AI_KEY')) headers.set('authorization', `Bearer ${setting('AI_KEY')}`);
	const isForm = body instanceof FormData;
	if (!isForm) headers.set('content-type', 'application/json');
	const response = await fetch(`${setting('AI_URL').replace(/\/+$/, '')}/${path}`, {
		method: 'POST',
		headers,
		body: isForm ? body : JSON.stringify(body),
		signal
	});
	if (response.ok) return new Response(response.body?.pipeThrough(upTo(MOST_BYTES)), response);
	await response.body?.cancel();
	throw new Error(`status ${response.status}`);
}

/** Passes bytes on, and fails when there are more. */
function upTo(most: number): TransformStream<Uint8Array<ArrayBuffer>, Uint8Array<ArrayBuffer>> {
	let bytes = 0;
	return new TransformStream({
		transform(part, controller) {
			bytes += part.length;
			if (bytes > most) controller.error(new Error('endless answer'));
			else controller.enqueue(part);
		}
	});
}

async function countCall(event: RequestEvent): Promise<void> {
	const session = await currentSession(event);
	if (session) aiCallsOfSession.take(session.user?.id ?? session.id);
	else aiCallsOfVisitors.take(clientAddress(event));
}

async function attempt<Result>(work: () => Promise<Result>): Promise<Result> {
	try {
		return await work();
	} catch (error) {
		throw asRefusal(error);
	}
}

function asRefusal(error: unknown): Refusal {
	if (error instanceof Refusal) return error;
	console.error(`${new Date().toISOString()} AI service: ${kindOf(error as Error)}`);
	return new AiUnavailable();
}

/** All that the log gets to know of a failure: messages of parsers quote what they could not read. */
function kindOf({ name, message, cause }: Error): string {
	if (name === 'TimeoutError') return `no answer for ${PATIENCE_MS / 1000} seconds`;
	if (message.startsWith('status ')) return message;
	// Such as ECONNREFUSED.
	return (cause as { code?: string } | undefined)?.code ?? name;
}
