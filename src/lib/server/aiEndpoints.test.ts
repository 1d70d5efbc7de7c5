/*
 * Sends requests to the handlers of five AI-backed endpoints while a fake AI service plays the
 * real one, so the code between handler and fetch runs too. A test first sets the reply with
 * ai.reply, whose first argument is a bit of text that the coming request contains, then calls a
 * handler and checks its answer, and often also what the service received in ai.requests. The fake
 * service and the browser are shared by all tests, while environment and spies are set up anew for
 * each one. Replies therefore have to be set before the call they are meant for.
 */
import { afterAll, afterEach, beforeEach, expect, test, vi } from 'vitest';
import { startFakeAi } from '../../../e2e/fakeAi.mjs';
import { POST as analysis } from '../../pages/api/analysis/+server';
import { POST as gradeText } from '../../pages/api/grade-freetext/+server';
import { POST as gradePhoto } from '../../pages/api/grade-photo-math/+server';
import { POST as translate } from '../../pages/api/translate/+server';
import { POST as tutor } from '../../pages/api/tutor/chat/+server';
import type { TutorStreamEvent } from '../data/apiRecords';
import { Browser } from './testing/browser';

/**
 * Awaited at the top level, because the hook below reads ai.url before each test.
 */
const ai = await startFakeAi();
afterAll(ai.close);

const browser = new Browser();
// Without AI_URL and the name of the model, send refuses before any request goes out. The error
// log is muted because the tests provoke failures that the service module writes to it.
beforeEach(() => {
	vi.stubEnv('AI_URL', ai.url);
	vi.stubEnv('AI_TEXT_MODEL', 'text');
	vi.stubEnv('AI_VISION_MODEL', 'vision');
	vi.spyOn(console, 'error').mockReturnValue();
});
// One test empties AI_URL and another spies on fetch; neither may leak into the next test.
afterEach(() => {
	vi.unstubAllEnvs();
	vi.restoreAllMocks();
});
/**
 * The messages as they left for the service: index 0 holds the instructions, the conversation or
 * text starts at index 1.
 */
const lastMessages = () => JSON.parse(ai.requests.at(-1)!.body).messages;
const failure = { status: 503, json: { error: expect.any(String) } };

/**
 * The first answers are right and the rest wrong: answers('Dativ', 1, 2) gives one right and two
 * wrong, a share of 33.3 percent.
 */
const answers = (topic: string, right: number, wrong: number, questionType = 'reorder') =>
	Array.from({ length: right + wrong }, (_, i) => ({
		topic,
		questionType,
		correct: i < right,
		timeMs: 900,
		level: 'A1'
	}));
/**
 * Each topic stands for one case of the rules. Dativ has 1 of 3 right and is weakest, Farben has 5
 * of 5 and is strong, Perfekt has 2 of 4 when its two question types are added up. Uhrzeit is at
 * 50 percent too, but two answers are too few to count, and general is skipped in spite of nine
 * wrong ones.
 */
const analysisRequest = {
	history: [
		...answers('Dativ', 1, 2),
		...answers('Farben', 5, 0),
		...answers('Uhrzeit', 1, 1),
		...answers('Perfekt', 1, 1),
		...answers('Perfekt', 1, 1, 'audio-quiz'),
		...answers('general', 0, 9)
	],
	targetLanguage: 'de',
	currentLevel: 'A1',
	uiLanguage: 'en'
};

test('the analysis names weak and strong topics, with and without the AI service', async () => {
	const written = {
		motivationalMessage: 'Weiter so!',
		weaknesses: [{ severity: 'high', topic: 'Dativ', tip: 'Mit „mit" üben.' }],
		strengths: ['Farben']
	};
	ai.reply('Dativ', JSON.stringify(written));
	expect((await browser.send(analysis, analysisRequest)).json).toEqual({ source: 'deepseek', ...written });
	// 900 is the timeMs of every answer. Only totals for each topic may go out, not the single
	// answers.
	expect(ai.requests.at(-1)!.body).not.toContain('900');

	// Valid JSON, but without weaknesses and strengths. It fails the schema, which becomes a
	// Refusal, and so the rules step in.
	ai.reply('Dativ', '{"motivationalMessage":"Weiter so!"}');
	const { json } = await browser.send(analysis, analysisRequest);
	expect(json).toMatchObject({
		source: 'rules',
		weaknesses: [
			{ topic: 'Dativ', severity: 'high', tip: expect.stringContaining('come first') },
			{ topic: 'Perfekt', severity: 'medium' }
		],
		strengths: ['Farben'],
		suggestedFocus: 'Dativ'
	});
	// The missed questions of Dativ are of the type reorder, so the tip must be the one about what
	// comes first, here in German.
	const inGerman = await browser.send(analysis, { ...analysisRequest, uiLanguage: 'de' });
	expect(inGerman.json.weaknesses[0].tip).toContain('am Anfang');
	// Two answers are one short of the least that the request body allows.
	const short = { ...analysisRequest, history: answers('Dativ', 1, 1) };
	expect((await browser.send(analysis, short)).status).toBe(400);
});

const rubric = {
	criteria: [
		{ name: 'Inhalt', description: 'Alles genannt', maxPoints: 4 },
		{ name: 'Sprache', description: 'Klar', maxPoints: 3 }
	],
	totalMaxPoints: 7
};

test('grades are summed up by the rubric', async () => {
	const essay = {
		text: 'Mein Aufsatz, ana@example.com',
		prompt: 'Schreib über Mut.',
		instruction: 'Auf Deutsch',
		rubric,
		writingType: 'freier_text',
		subject: 'deutsch'
	};
	// Builds a grading whose criteria are numbered from 1 but come in reverse order, so the test
	// passes only if scores are matched by number and not by position.
	const scored = (...scores: number[]) => ({
		criteria: scores.map((score, index) => ({ number: index + 1, score, feedback: 'Gut' })).reverse(),
		overallFeedback: 'Weiter so'
	});
	// The 9 is cut to the 4 points of its criterion and 1.4 becomes 1.5. That makes 5.5 of 7
	// points, or 78.6 percent, rounded to 79.
	ai.reply('Mein Aufsatz', JSON.stringify(scored(9, 1.4)));
	const expected = {
		percent: 79,
		totalScore: 5.5,
		maxScore: 7,
		criteria: [
			{ name: 'Inhalt', score: 4, maxPoints: 4, feedback: 'Gut' },
			{ name: 'Sprache', score: 1.5, maxPoints: 3, feedback: 'Gut' }
		],
		overallFeedback: 'Weiter so'
	};
	expect((await browser.send(gradeText, essay)).json).toEqual(expected);
	expect(lastMessages()[1].content).toBe('Mein Aufsatz, [email]');
	// One score for two criteria is no usable grading, and there is no substitute for it, so the
	// endpoint answers 503.
	ai.reply('Mein Aufsatz', JSON.stringify(scored(4)));
	expect(await browser.send(gradeText, essay)).toEqual(failure);

	const photo = {
		imageBase64: 'data:image/jpeg;base64,AAAA',
		task: '3x = 12',
		solution: 'x = 4',
		solutionSteps: ['durch 3 teilen'],
		rubric,
		mathTopic: { de: 'Gleichungen' }
	};
	const seen = { recognizedWork: 'x = 4', errors: [], weaknesses: ['Brüche'] };
	ai.reply('3x = 12', JSON.stringify({ ...scored(9, 1.4), ...seen }));
	expect((await browser.send(gradePhoto, photo)).json).toEqual({ ...expected, ...seen });
	// With a picture the content of the last message is a list: the text comes first, the picture
	// second.
	expect(lastMessages()[1].content[1].image_url.url).toBe(photo.imageBase64);
	// A picture has to come as a data URL; a link is refused as a bad request.
	const link = { ...photo, imageBase64: 'https://example.com/photo.jpg' };
	expect((await browser.send(gradePhoto, link)).status).toBe(400);
});

test('a word is translated by the AI service, else by the vocabulary of the course', async () => {
	const word = (word: string) => ({ word, sourceLang: 'de', targetLang: 'de' });
	ai.reply('tschüss', '{"translation":"Gruß beim Gehen","contextHint":"unter Freunden"}');
	expect((await browser.send(translate, word('tschüss'))).json).toEqual({
		translation: 'Gruß beim Gehen',
		contextHint: 'unter Freunden'
	});
	// An empty address switches the AI service off, so the answers below come from the vocabulary.
	// A word that is not found there either ends in the 503.
	vi.stubEnv('AI_URL', '');
	expect((await browser.send(translate, word('tschüss'))).json).toEqual({ translation: 'bye (informal)' });
	expect((await browser.send(translate, word('vater'))).json).toEqual({ translation: 'the father' });
	expect(await browser.send(translate, word('xyzzy'))).toEqual(failure);
});

const chat = {
	messages: [
		{ role: 'assistant', content: 'Hallo!' },
		{ role: 'user', content: 'Ich bin müde' }
	],
	targetLanguage: 'de',
	uiLanguage: 'en',
	cefrLevel: 'A1',
	stream: true,
	userMode: 'adult',
	gradeLevel: null,
	schoolSubjects: []
};

/**
 * Reads the whole stream as the app would. Each event is a single "data: " line closed by one line
 * end, so splitting leaves an empty string at the end; a blank line in between would make
 * JSON.parse fail. The tokens joined together form the document, and the last event tells how it
 * ended.
 */
async function talk(body: object = chat): Promise<{ document: string; last: TutorStreamEvent }> {
	const response = await tutor(browser.event('POST', '/', { body: JSON.stringify(body) }));
	expect(response.headers.get('content-type')).toBe('text/event-stream; charset=utf-8');
	const lines = (await response.text()).split('\n');
	expect(lines.pop()).toBe('');
	const events = lines.map((line): TutorStreamEvent => JSON.parse(line.replace(/^data: /, '')));
	return { document: events.map(({ token }) => token ?? '').join(''), last: events.at(-1)! };
}

test('the tutor speaks in pieces that the app can read', async () => {
	const extras = {
		correction: 'Ich bin müde.',
		wrongVocab: [{ word: 'mude', correction: 'müde', translation: 'tired' }]
	};
	// Members that must not reach the learner's app as they are: an empty tip, suggested replies,
	// and a vocabulary entry that lacks its correction. Only the extras above may be left over.
	const members = JSON.stringify({
		...extras,
		grammarTip: null,
		suggestedReplies: ['Ja'],
		wrongVocab: [...extras.wrongVocab, { word: 'x' }]
	});
	// The cuts fall where a reader of pieces breaks most easily: inside a member's name, between a
	// backslash and its quote, and between the two halves of an emoji. The slice drops the opening
	// brace of members, as the document is already open.
	ai.reply('müde', {
		pieces: [
			'```json\n{"rep',
			'ly": "Sag \\',
			'"M\\u00fc',
			'de\\"\\tnoch\\n\\ud83d',
			'\\ude00!",',
			members.slice(1)
		]
	});
	const reply = 'Sag "Müde" noch\n😀!';
	const { document, last } = await talk();
	expect(JSON.parse(document)).toEqual({ reply, ...extras });
	// The reply must be the first member, so that it can be shown while the rest is still on its
	// way.
	expect(document).toMatch(/^\{"reply":"Sag \\"Müde\\" noch\\n😀!"/);
	expect(last).toEqual({ done: true, parsed: { reply, ...extras } });
});

// Whatever text can pass as a reply is used, even without JSON or without its end. A missing reply
// or a broken connection ends in an error event, since the status and headers have already been
// sent by then.
test.each([
	['plain text', { pieces: ['Hal', 'lo "du"!'] }, { done: true, parsed: { reply: 'Hallo "du"!' } }],
	['a sentence before the document', 'Gern: {"reply":"Hallo"}', { done: true, parsed: { reply: 'Hallo' } }],
	['a document cut short', '{"reply": "Hallo', { done: true, parsed: { reply: 'Hallo' } }],
	['no reply', '{"correction": "Hallo"}', { error: expect.any(String) }],
	['a break', { pieces: ['{"reply":"Hal'], breakOff: true }, { error: expect.any(String) }]
])('the tutor copes with %s', async (_, reply, last) => {
	ai.reply('müde', reply);
	expect((await talk()).last).toEqual(last);
});

// Of 22 messages the last twelve go out, so numbers 0 to 9 are dropped and "Nachricht 10" comes
// first. With the instructions that makes 13.
test('the tutor passes on the last twelve messages, and refuses before the first byte', async () => {
	ai.reply('müde', '{"reply":"Hallo"}');
	const earlier = Array.from({ length: 20 }, (_, i) => ({ role: 'user', content: `Nachricht ${i}` }));
	await talk({ ...chat, messages: [...earlier, ...chat.messages] });
	expect(lastMessages()).toHaveLength(13);
	expect(lastMessages()[1].content).toBe('Nachricht 10');

	// The service fails before its first piece, so the tutor can still answer with a plain 503
	// instead of a stream.
	ai.reply('müde', { status: 500 });
	expect(await browser.send(tutor, chat)).toEqual(failure);
	expect((await browser.send(tutor, { ...chat, messages: [] })).status).toBe(400);
});

test('the call to the AI service ends when the learner leaves', async () => {
	const signals: AbortSignal[] = [];
	const realFetch = globalThis.fetch;
	// Notes the signal of each call and lets the real fetch go on, so the test can see whether the
	// call was ended.
	vi.spyOn(globalThis, 'fetch').mockImplementation((input, init) => {
		signals.push(init!.signal!);
		return realFetch(input, init);
	});
	// Fifty pieces, so that there is more to come when the reader leaves after the first.
	ai.reply('müde', { pieces: Array.from({ length: 50 }, () => 'Hallo ') });
	const response = await tutor(browser.event('POST', '/', { body: JSON.stringify(chat) }));
	const reader = response.body!.getReader();
	await reader.read();
	expect(signals[0].aborted).toBe(false);
	await reader.cancel();
	expect(signals[0].aborted).toBe(true);
});

test('a message of the tutor is translated', async () => {
	ai.reply('Translate the following', '{"reply":"I am tired"}');
	const { targetLanguage, uiLanguage, cefrLevel } = chat;
	// With stream off the answer is one JSON body instead of events.
	const order = {
		messages: [{ role: 'user', content: 'Translate the following to en: "Ich bin müde"' }],
		targetLanguage,
		uiLanguage,
		cefrLevel,
		translateOnly: true,
		stream: false
	};
	expect((await browser.send(tutor, order)).json).toEqual({ reply: 'I am tired' });
});
