// How the profile shows the practice memory.

export function topicTone(accuracy: number): 'error' | 'warning' | 'success' {
	if (accuracy < 50) return 'error';
	return accuracy < 80 ? 'warning' : 'success';
}

/** With one decimal. Rounded first: 1.15 is a little less in binary, and would turn into 1.1. */
export function answerSeconds(timeMs: number): string {
	return `${(Math.round(timeMs / 100) / 10).toFixed(1)}s`;
}
