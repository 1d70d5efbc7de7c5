// How the console writes times, amounts and long texts.
import type { Seconds } from '$lib/data/apiRecords';
import { roundHalfUp } from '$lib/data/numbers';

export function formatAgo(createdAt: Seconds): string {
	const seconds = Math.floor(Date.now() / 1000) - createdAt;
	if (seconds < 60) return 'gerade eben';
	if (seconds < 3600) return `vor ${Math.floor(seconds / 60)}m`;
	if (seconds < 86400) return `vor ${Math.floor(seconds / 3600)}h`;
	return `vor ${Math.floor(seconds / 86400)}d`;
}

export function formatTokens(tokens: number): string {
	return `${roundHalfUp(tokens / 1000, 0)}k`;
}

/** Small amounts are given in thousandths of a dollar. */
export function formatCost(dollars: number): string {
	if (dollars === 0) return '-';
	return dollars < 0.001 ? `$${roundHalfUp(dollars * 1000, 3)}m` : `$${roundHalfUp(dollars, 4)}`;
}

/** The first characters, with dots when there are more. */
export function cutText(text: string, length: number): string {
	return text.length > length ? `${text.slice(0, length)}...` : text;
}
