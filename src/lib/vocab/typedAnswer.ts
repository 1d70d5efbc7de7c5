// When a typed word or translation counts as right.
import { editDistance, plainText } from '$lib/data/answers';

/** What two texts have in common when they differ only in case, accents and kinds of quotes and dashes. */
export function normalizeVocabAnswer(text: string): string {
	return plainText(text.trim());
}

const EMOJI_AND_ARROWS = /\p{Extended_Pictographic}|\ufe0f|\u200d|[\u2190-\u21ff]/gu;

/** Alternatives stand between "/" and ",", what is in parentheses may be left out, and nobody types emoji. */
function variants(expected: string): string[] {
	return expected
		.split(/[/,](?![^(]*\))/)
		.flatMap((piece) => [piece, piece.replace(/\([^)]*\)\s*/g, ''), piece.replace(/[()]/g, '')])
		.flatMap((variant) => [variant, variant.replace(EMOJI_AND_ARROWS, '').replace(/\s+/g, ' ')])
		.map((variant) => normalizeVocabAnswer(variant))
		.filter(Boolean);
}

function allowedTypos(variant: string): number {
	if (variant.length <= 3) return 0;
	return variant.length <= 6 ? 1 : 2;
}

export function isAnswerAccepted(typed: string, expected: string): boolean {
	const given = normalizeVocabAnswer(typed);
	if (!given) return false;
	return variants(expected).some((variant) => editDistance(given, variant) <= allowedTypos(variant));
}
