// Which text of an exercise is read aloud. What is read has to be in the taught language: a question about a word
// gives away the word alone.
import type { LocalizedText } from '$lib/data/types';
import { resolveText } from '$lib/i18n/resolveText';

/** The fields that are read, of any exercise or feed question. */
export interface SpokenQuestion {
	type: string;
	prompt?: LocalizedText;
	statement?: LocalizedText;
	correction?: LocalizedText;
	correctOrder?: LocalizedText[];
	sentence?: LocalizedText;
	errorWordIndex?: number;
	answer?: LocalizedText;
	options?: LocalizedText[];
	correctIndex?: number;
	transcript?: string;
}

export function getQuestionSpeechText(question: SpokenQuestion | null | undefined): string {
	if (!question) return '';
	const prompt = resolveText(question.prompt);
	const statement = resolveText(question.statement);
	switch (question.type) {
		case 'multiple-choice':
			return isMetaQuestion(prompt) ? extractQuotedParts(prompt) : cleanPrompt(prompt);
		case 'fill-blank':
			return cleanPrompt(prompt);
		case 'true-false':
			return spokenStatement(statement);
		case 'reorder':
			return solvedSentence(question);
		case 'spot-error':
			return resolveText(question.sentence);
		case 'audio-quiz':
			return question.transcript || rightOption(question) || prompt;
		case 'listening-comprehension':
			return question.transcript || prompt;
		default:
			return prompt || statement;
	}
}

export function getAnswerSpeechText(question: SpokenQuestion | null | undefined): string {
	if (!question) return '';
	const prompt = resolveText(question.prompt);
	switch (question.type) {
		case 'fill-blank':
			return fillFirstBlank(prompt, resolveText(question.answer));
		case 'multiple-choice':
			return prompt.includes('_') ? fillFirstBlank(prompt, rightOption(question)) : rightOption(question);
		case 'spot-error':
			return correctedSentence(question);
		case 'reorder':
			return solvedSentence(question);
		case 'true-false':
			return spokenStatement(resolveText(question.correction) || resolveText(question.statement));
		default:
			return '';
	}
}

const rightOption = ({ options, correctIndex }: SpokenQuestion) => resolveText(options?.[correctIndex ?? -1]);

const solvedSentence = ({ correctOrder = [] }: SpokenQuestion) => correctOrder.map(resolveText).join(' ');

const spokenStatement = (text: string) => (isMetaQuestion(text) ? extractQuotedParts(text) : text);

function correctedSentence({ sentence, errorWordIndex = -1, correction }: SpokenQuestion): string {
	const words = resolveText(sentence).split(/\s+/);
	if (errorWordIndex in words) words[errorWordIndex] = resolveText(correction);
	return words.join(' ');
}

const dropHints = (text: string) => text.replace(/\s*\([^)]*\)\s*/g, ' ');
const dropMarkup = (text: string) => text.replaceAll('*', '');
const tidyBlanks = (text: string) => text.replace(/\s+/g, ' ').trim();

/** Without hints in brackets and marks of bold text, and with a pause for each gap. */
function cleanPrompt(text: string): string {
	const withPauses = dropHints(text)
		.replace(/_+/g, '...')
		.replace(/\s*\.\.\.\s*/g, ' ... ');
	return tidyBlanks(dropMarkup(withPauses));
}

function fillFirstBlank(text: string, answer: string): string {
	// A function, since "$" in a replacement text has a meaning.
	const filled = text.replace(/_+/, () => answer);
	return tidyBlanks(dropMarkup(dropHints(filled)));
}

/** Any opening mark pairs with any closing one: authors mix them. */
function extractQuotedParts(text: string): string {
	return Array.from(text.matchAll(/["„«「“‘]([^"”“»」’]+)["”“»」’]/g), ([, inner]) => inner.trim())
		.filter(Boolean)
		.join('. ');
}

// "\b" knows only plain Latin letters: a stem that begins with "ä" is found only right after such a letter. The
// courses are written with that in mind.
const META_STEMS = [
	// German
	/^(was bedeutet|was ist|wie sagt man|wie fragt man|wie antwortet man|welche[rs]?)\b/i,
	/\bbedeutet[:\s]/i,
	/\bauf (spanisch|französisch|portugiesisch|italienisch|japanisch|englisch|deutsch)\b/i,
	/^um \d/i,
	/\b(sagt man|benutzt man|ändert sich|steht am)\b/i,
	/\bist (ein|eine|die|der|das|informell|formell|korrekt|richtig|falsch)\b/i,
	/\bwird (nur|auch|nicht)\b/i,
	/\bkann man (auch|sowohl|nur)\b/i,
	/\bist eine (höfliche|formelle|informelle)\b/i,
	// English
	/^(what does|what is|how do you say|which is|which one|you meet)\b/i,
	/\bmeans?\b/i,
	/\bin (german|spanish|french|portuguese|italian|japanese)\b/i,
	/\bis (a formal|an informal|the correct|used when)\b/i,
	// French, Spanish, Portuguese, Italian
	/^(que signifie|comment dit-on|quelle? est)\b/i,
	/^(qué significa|cómo se dice)\b/i,
	/^(o que significa|como se diz)\b/i,
	/^(cosa significa|come si dice)\b/i
];

/** A question about words: only the words that it quotes are in the taught language. */
function isMetaQuestion(text: string): boolean {
	const trimmed = text.trim();
	return META_STEMS.some((stem) => stem.test(trimmed));
}
