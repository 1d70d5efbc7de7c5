/**
 * Notes an unexpected error. Only its stack: bodies, cookies, queries and the values that database errors carry
 * along could hold secrets or learners' texts.
 */
export function logError(place: string, error: unknown): void {
	const text = error instanceof Error ? error.stack : typeof error;
	console.error(`${new Date().toISOString()} ${place}: ${text}`);
}
