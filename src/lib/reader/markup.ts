// Turns the text of an article into records that the page draws. Each line is an element of its own, and whatever
// is no mark of the few below stays text.

/** A part of a line in one style. */
export interface Run {
	bold?: boolean;
	italic?: boolean;
	pieces: Piece[];
}
export interface Piece {
	text: string;
	/** What is looked up when the reader taps the piece. Without one it can't be tapped. */
	word?: string;
}

export type Block =
	| { kind: 'heading' | 'quote' | 'item' | 'paragraph'; runs: Run[] }
	| { kind: 'table'; rows: Run[][][] }
	| { kind: 'gap' };

/** With `tappable`, as for texts in a learned language, every word can be tapped. */
export function renderArticleBody(body: string, tappable: boolean): Block[] {
	const blocks: Block[] = [];
	const styled = (text: string) => toRuns(formatInline(text), tappable);
	// There an asterisk in a heading or quote is no mark.
	const title = (text: string) => (tappable ? toRuns([{ text }], true) : styled(text));
	let rows: Run[][][] | null = null;

	for (const line of body.split('\n')) {
		if (line.startsWith('|')) {
			const cells = tableCells(line);
			if (!cells) continue;
			if (!rows) blocks.push({ kind: 'table', rows: (rows = []) });
			rows.push(cells.map(styled));
			continue;
		}
		rows = null;
		if (line.startsWith('## ')) blocks.push({ kind: 'heading', runs: title(line.slice(3)) });
		else if (line.startsWith('> ')) blocks.push({ kind: 'quote', runs: title(line.slice(2)) });
		else if (!line.trim()) blocks.push({ kind: 'gap' });
		else blocks.push({ kind: /^(\d+\.|-) /.test(line) ? 'item' : 'paragraph', runs: styled(line) });
	}
	return blocks;
}

/** Null for the line between head and body, and for one without any cell. */
function tableCells(line: string): string[] | null {
	const cells = line
		.split('|')
		.filter((cell) => cell !== '')
		.map((cell) => cell.trim());
	return cells.every((cell) => /^[-:]+$/.test(cell)) ? null : cells;
}

interface StyledText {
	text: string;
	bold?: boolean;
	italic?: boolean;
}

/** Bold first: what is italic may begin or end within it. */
export function formatInline(line: string): StyledText[] {
	// Splitting by a pattern with a group gives the groups at the odd places.
	const boldParts = line.split(/\*\*(.+?)\*\*/);
	const ends = boldParts.map((_, i) => boldParts.slice(0, i + 1).join('').length);
	const runs: StyledText[] = [];
	let start = 0;
	boldParts
		.join('')
		.split(/\*([^*]+)\*/)
		.forEach((part, i) => {
			const italic = i % 2 === 1;
			if (italic) start++;
			const end = start + part.length;
			boldParts.forEach((boldPart, j) => {
				const partStart = ends[j] - boldPart.length;
				const text = part.slice(Math.max(partStart - start, 0), Math.max(ends[j] - start, 0));
				if (text) runs.push({ text, ...(j % 2 && { bold: true }), ...(italic && { italic }) });
			});
			start = italic ? end + 1 : end;
		});
	return runs;
}

function toRuns(texts: StyledText[], tappable: boolean): Run[] {
	return texts.map(({ text, ...style }) => ({
		...style,
		pieces: tappable ? markTapWords(text) : [{ text }]
	}));
}

/** Blanks stay pieces of their own, so that no words run together. */
export function markTapWords(text: string): Piece[] {
	return text
		.split(/(\s+)/)
		.filter(Boolean)
		.map((piece) => {
			const word = lookupForm(piece);
			return word.length < 2 || !piece.trim() ? { text: piece } : { text: piece, word };
		});
}

/** The word without the signs around it. Apostrophes inside stay: "l'ami" is no "lami". */
const lookupForm = (word: string) =>
	word
		.replace(/[.,;:!?"()[\]{}…—–·→✅❌📌💡🥮🎮。、「」？！¿¡«»„“”]/gu, '')
		.replace(/^['‘’]+|['‘’]+$/g, '')
		.toLowerCase();
