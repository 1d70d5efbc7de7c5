// How the console writes times, amounts and long texts.
import type { Seconds } from '$lib/data/apiRecords';

export function formatAgo(createdAt: Seconds): string {
	const seconds = Math.floor(Date.now() / 1000) - createdAt;
	if (seconds < 60) return 'gerade eben';
	if (seconds < 3600) return `vor ${Math.floor(seconds / 60)}m`;
	if (seconds < 86400) return `vor ${Math.floor(seconds / 3600)}h`;
	return `vor ${Math.floor(seconds / 86400)}d`;
}

/** `toFixed` alone takes 1.15 for a little less than it is. */
export function roundHalfUp(value: number, digits: number): string {
	const shifted = Number((value * 10 ** digits).toPrecision(12));
	return (Math.round(shifted) / 10 ** digits).toFixed(digits);
}

export function formatLatency(latencyMs: number): string {
	return `${roundHalfUp(latencyMs / 1000, 1)}s`;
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
