import { untrack } from 'svelte';

/**
 * Starts a load for each new key, and tells whether that of the present key is still under way. What a screen has not
 * found by then does not exist.
 */
export function pendingLoad(key: () => string, load: () => Promise<void>): () => boolean {
	let ended = $state<string | null>(null);
	let latest: string;
	$effect(() => {
		const current = (latest = key());
		void untrack(load).then(() => {
			if (current === latest) ended = current;
		});
	});
	return () => ended !== key();
}
