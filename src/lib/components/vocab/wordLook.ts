import type { TrainerWord } from '$lib/vocab/wordList';

const COLORS: Record<string, string> = { m: 'text-info-ink', f: 'text-error-ink', n: 'text-success-ink' };

/** The colour of a word and of what belongs to it. */
export const genderColor = ({ gender }: TrainerWord) => COLORS[gender ?? ''] ?? 'text-ink';

/** Long compounds get smaller letters, so that they stay in one piece on a phone. */
export function wordLook(entry: TrainerWord) {
	const longest = Math.max(...entry.word.split(/[\s-]/).map((part) => part.length));
	return [
		'font-extrabold tracking-tight text-balance hyphens-auto wrap-anywhere',
		longest > 14 ? 'text-2xl' : 'text-4xl/11',
		genderColor(entry)
	];
}
