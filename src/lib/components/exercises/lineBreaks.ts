// Where a text may break into lines. Browsers part "y = (x − 5)²", "x-Achse" and "„-ing" wherever they like.

const NO_BREAK_SPACE = '\u00a0';
const WORD_JOINER = '\u2060';

/** The same text to the eye, but small formulas and single letters with a hyphen stay on one line. */
export function keepTogether(text: string): string {
	return text
		.replace(/\([^()]{1,12}\)/g, (group) =>
			/[+−·=]/.test(group) ? group.replace(/ /g, NO_BREAK_SPACE) : group
		)
		.replace(/(^|\P{L})(\p{L}(?:\(\p{L}\))?) = /gu, `$1$2${NO_BREAK_SPACE}=${NO_BREAK_SPACE}`)
		.replace(/−\(/g, `−${WORD_JOINER}(`)
		.replace(/ · /g, `${NO_BREAK_SPACE}·${NO_BREAK_SPACE}`)
		.replace(/(^|[^\p{L}\p{N}])((?:\p{L}-)*(?:\p{L}|\p{N}+)?-)(?=\p{L})/gu, (part) =>
			part.replaceAll('-', `-${WORD_JOINER}`)
		);
}
