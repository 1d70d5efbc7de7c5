/*
 * Feeds article texts through the whole rendering and through its two inner steps, the styling of
 * a line and the splitting into tap words. Small helpers flatten the nested blocks, runs and
 * pieces into short texts, so that a row can state its expected result in one line.
 */
import { describe, expect, it } from 'vitest';
import { formatInline, markTapWords, renderArticleBody, type Block, type Run } from './markup';

const textOf = (runs: Run[]) => runs.flatMap(({ pieces }) => pieces.map(({ text }) => text)).join('');
/**
 * Drops the styles and keeps kind and text. A table becomes rows of cell texts.
 */
const outline = (block: Block) => {
	if (block.kind === 'gap') return 'gap';
	if (block.kind === 'table') return block.rows.map((row) => row.map(textOf));
	return `${block.kind}: ${textOf(block.runs)}`;
};

describe('lines', () => {
	// Items keep their dash or number in the text, and HTML stays text. In "|2||3|" the empty cell
	// falls away, but the blank one in "| 1 | |" stays as an empty text. A line without a bar ends
	// a table, so "|c|" begins a new one.
	it.each([
		['## Heading', ['heading: Heading']],
		['> Quote', ['quote: Quote']],
		[' \t', ['gap']],
		['- one', ['item: - one']],
		['12. twelve', ['item: 12. twelve']],
		[
			'# one\n### three\n-none\n1.none',
			['# one', '### three', '-none', '1.none'].map((x) => `paragraph: ${x}`)
		],
		[
			'<img src=x onerror=alert(1)> [a](javascript:alert(1)) &amp;',
			['paragraph: <img src=x onerror=alert(1)> [a](javascript:alert(1)) &amp;']
		],
		[
			'| a | b |\n|---|:-:|\n| 1 | |\n|2||3|',
			[
				[
					['a', 'b'],
					['1', ''],
					['2', '3']
				]
			]
		],
		['|---|\n||', []],
		['|a|\nb\n|c|', [[['a']], 'paragraph: b', [['c']]]]
	])('%j', (body, expected) => {
		// None of these lines has a style mark, so tapping must make no difference to the outline.
		for (const tappable of [false, true])
			expect(renderArticleBody(body, tappable).map(outline)).toEqual(expected);
	});
});

describe('bold and italic', () => {
	// The brackets show where a run ends, blanks included.
	const marks = (line: string) =>
		formatInline(line)
			.map(({ text, bold, italic }) => `${bold ? 'B' : ''}${italic ? 'I' : ''}(${text})`)
			.join('');
	// Runs split where either style changes: "**a *b* c**" gives three bold runs, the middle one
	// also italic. Asterisks without a partner stay in the text.
	it.each([
		['a **b** c *d* e', '(a )B(b)( c )I(d)( e)'],
		['**a *b* c**', 'B(a )BI(b)B( c)'],
		['*a **b** c* **d**', 'I(a )BI(b)I( c)( )B(d)'],
		['**a** **b**', 'B(a)( )B(b)'],
		['2 * 3 = 6', '(2 * 3 = 6)'],
		['****', '(****)']
	])('%s', (line, expected) => expect(marks(line)).toBe(expected));

	it('is not known in headings and quotes of texts with tap words', () => {
		// The empty object only demands that a second run exists.
		expect(renderArticleBody('## **Hi** you', false)).toMatchObject([{ runs: [{ bold: true }, {}] }]);
		expect(renderArticleBody('## **Hi** you', true).map(outline)).toEqual(['heading: **Hi** you']);
	});
});

// Expected pieces read "text=word", or just the text if it can't be tapped. "1." leaves one
// character, which is too short for a word, while "10." leaves two.
it.each([
	['Hello!  "World" (a)', ['Hello!=hello', '  ', '"World"=world', ' ', '(a)']],
	['«Sì» l’ora — e-mail/post', ['«Sì»=sì', ' ', 'l’ora=l’ora', ' ', '—', ' ', 'e-mail/post=e-mail/post']],
	["don't 💡 1. 10.", ["don't=don't", ' ', '💡', ' ', '1.', ' ', '10.=10']],
	['雨が 降る。', ['雨が=雨が', ' ', '降る。=降る']]
])('tap words of %s', (text, expected) => {
	expect(markTapWords(text).map((piece) => [piece.text, piece.word].filter(Boolean).join('='))).toEqual(
		expected
	);
});
