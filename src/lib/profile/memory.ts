// How the profile shows the practice memory.

export function topicTone(accuracy: number): 'error' | 'warning' | 'success' {
	if (accuracy < 50) return 'error';
	return accuracy < 80 ? 'warning' : 'success';
}
