// Turns the AI service's answer, while it arrives, into the document that the app can read from its first piece on.
import * as v from 'valibot';
import type { TutorReply, TutorStreamEvent } from '$lib/data/apiRecords';
import { AiUnavailable } from './ai/service';
import { OptionalTextField, soundEntries, TextField } from './fields';

const SuggestedReply = v.object({ text: TextField, translation: TextField });
const WrongWord = v.object({ word: TextField, correction: TextField, translation: TextField });
const Extras = v.object({
	correction: OptionalTextField,
	translation: OptionalTextField,
	grammarTip: OptionalTextField,
	suggestedReplies: v.fallback(soundEntries(SuggestedReply), []),
	wrongVocab: v.fallback(soundEntries(WrongWord), [])
});

/** The events for the app. Fails like the pieces do, and when the answer holds no reply. */
export async function* tutorEvents(pieces: AsyncIterable<string>): AsyncGenerator<TutorStreamEvent, void> {
	let answer = '';
	let sent = '';
	for await (const piece of pieces) {
		answer += piece;
		const reply = replySoFar(answer);
		if (reply.length === sent.length) continue;
		yield { token: (sent ? '' : '{"reply":"') + escape(reply.slice(sent.length)) };
		sent = reply;
	}
	const document = readDocument(answer);
	// What only looked like JSON is a text after all. Where a sentence stood before the document, both have been sent.
	const reply = replyBehindText(answer, document) || sent || (document ? '' : readable(answer.trim()));
	if (!reply.trim()) throw new AiUnavailable();
	const extras = extrasOf(document);
	const rest = JSON.stringify(extras).slice(1);
	const start = sent ? '' : `{"reply":"${escape(reply)}`;
	yield { token: `${start}"${rest === '}' ? '' : ','}${rest}` };
	yield { done: true, parsed: { reply, ...extras } };
}

function replyBehindText(answer: string, document: object | null): string {
	if (!document || startsAsDocument(answer)) return '';
	return readable(v.parse(OptionalTextField, 'reply' in document ? document.reply : undefined) ?? '');
}

const startsAsDocument = (answer: string) => /^\s*[{`]/.test(answer);

/** The reply as far as it has arrived. It only ever grows. */
function replySoFar(answer: string): string {
	const text = answer.trimStart();
	if (!startsAsDocument(text)) return withoutHalfEmoji(readable(text));
	const start = /"reply"\s*:\s*"/.exec(text);
	if (!start) return '';
	const [member] = /^(?:[^"\\]+|\\u[\da-f]{4}|\\[^u])*/i.exec(text.slice(start.index + start[0].length))!;
	return withoutHalfEmoji(readable(member.replace(/\\(?:u([\da-f]{4})|([^u]))/gi, unescape)));
}

function unescape(_: string, code: string | undefined, letter: string): string {
	if (code) return String.fromCharCode(parseInt(code, 16));
	if (letter === 'n') return '\n';
	return 'bfrt'.includes(letter) ? ' ' : letter;
}

/** Without the control characters that the app would show as they are. */
function readable(text: string): string {
	return text.replace(/[^\P{Cc}\n]/gu, '');
}

/** A piece can end between the two halves of one. */
function withoutHalfEmoji(text: string): string {
	return text.replace(/[\uD800-\uDBFF]$/, '');
}

/** The app undoes these three escapes and no others. */
function escape(text: string): string {
	return text.replace(/["\\]/g, '\\$&').replaceAll('\n', '\\n');
}

function readDocument(answer: string): object | null {
	try {
		return JSON.parse(answer.slice(answer.indexOf('{'), answer.lastIndexOf('}') + 1));
	} catch {
		return null;
	}
}

/** Only what is there: an empty list counts as absent. */
function extrasOf(document: object | null): Omit<TutorReply, 'reply'> {
	const members = Object.entries(v.parse(Extras, document ?? {}));
	return Object.fromEntries(members.filter(([, member]) => member?.length));
}
