/*
 * Checks which text is read aloud for an exercise and which for its answer. One table runs both
 * functions on the same exercise, so a row shows how the two texts differ. The text resolver isn't
 * replaced, so the row with German and English texts also rests on its choice of English.
 */
import { expect, test } from 'vitest';
import { getAnswerSpeechText, getQuestionSpeechText, type SpokenQuestion } from './readAloud';

const choice = (prompt: string, ...options: string[]): SpokenQuestion => ({
	type: 'multiple-choice',
	prompt,
	options,
	correctIndex: 0
});
const statement = (text: string, correction?: string): SpokenQuestion => ({
	type: 'true-false',
	statement: text,
	correction
});
/**
 * The double blank tells the two texts apart: the question is read as written, the answer is split
 * at whitespace and joined with single blanks. There are four words, so index 2 hits "ein", and
 * index 4 lies just past the end, where nothing is replaced.
 */
const mistake = (errorWordIndex: number): SpokenQuestion => ({
	type: 'spot-error',
	sentence: 'Ich habe  ein Katze.',
	errorWordIndex,
	correction: 'eine'
});

// Each row has a name, the exercise, the spoken question and the spoken answer. "$& mehr" must
// come out literally, although `replace` reads "$&" in a replacement string as the matched text.
// In the rows about stems, "\b" finds a boundary between "r" and "ä" in "verändert", but none
// between a blank and "ä".
test.each<[string, SpokenQuestion, string, string]>([
	[
		'a hint and marks of bold text are left out',
		choice('Ich **bin** (sein) müde', 'ja'),
		'Ich bin müde',
		'ja'
	],
	['of a question about a word, only the word', choice('Was bedeutet „Haus“?', 'house'), 'Haus', 'house'],
	['several words of any marks', choice('Which one fits: "a", « b » or 「c」?', 'a'), 'a. b. c', 'a'],
	['such a question without a quoted word is silent', choice('Was ist richtig?', 'das Haus'), '', 'das Haus'],
	['other quotations stay', choice('Er ruft „Halt“ und „Stopp“.', 'x'), 'Er ruft „Halt“ und „Stopp“.', 'x'],
	[
		'a stem may follow only a plain letter',
		choice('Hier ändert sich „nichts“', 'x'),
		'Hier ändert sich „nichts“',
		'x'
	],
	['as in a longer verb', choice('Es verändert sich „nichts“', 'x'), 'nichts', 'x'],
	['case does not matter, accents included', choice('QUÉ SIGNIFICA "sol"', 'x'), 'sol', 'x'],
	['a leading mark hides the stem', choice('¿Qué significa "sol"?', 'x'), '¿Qué significa "sol"?', 'x'],
	[
		'a gap is a pause, then the answer',
		choice('Das ___ sind ____.', '$& mehr'),
		'Das ... sind ... .',
		'Das $& mehr sind ____.'
	],
	[
		'gap exercise',
		{ type: 'fill-blank', prompt: 'Ich ____ (trinken) *gern* Tee.', answer: 'trinke' },
		'Ich ... gern Tee.',
		'Ich trinke gern Tee.'
	],
	[
		'a statement, then its correction',
		statement('Der Mond ist groß.', 'Er ist klein.'),
		'Der Mond ist groß.',
		'Er ist klein.'
	],
	['a statement without correction', statement('"Chat" means "cat".'), 'Chat. cat', 'Chat. cat'],
	[
		'a sentence to order',
		{ type: 'reorder', correctOrder: ['Ich', 'bin', 'da.'] },
		'Ich bin da.',
		'Ich bin da.'
	],
	['a wrong word', mistake(2), 'Ich habe  ein Katze.', 'Ich habe eine Katze.'],
	['a wrong word that is not there', mistake(4), 'Ich habe  ein Katze.', 'Ich habe ein Katze.'],
	['listening', { type: 'audio-quiz', prompt: 'Hör zu', options: ['Hund'], correctIndex: 0 }, 'Hund', ''],
	[
		'texts in several languages',
		{ type: 'free-text', prompt: { de: 'Schreib!', en: 'Write!' } },
		'Write!',
		''
	],
	['a question without its fields', { type: 'reorder' }, '', '']
])('%s', (_, question, spokenQuestion, spokenAnswer) => {
	expect(getQuestionSpeechText(question)).toBe(spokenQuestion);
	expect(getAnswerSpeechText(question)).toBe(spokenAnswer);
});
