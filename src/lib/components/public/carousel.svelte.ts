import { onMount } from 'svelte';

/** Shows one of `count` things after the other, `ms` milliseconds each, as long as the page is open. */
export function startCarousel(count: number, ms: number): { readonly index: number } {
	let index = $state(0);
	onMount(() => {
		const timer = setInterval(() => (index = (index + 1) % count), ms);
		return () => clearInterval(timer);
	});
	return {
		get index() {
			return index;
		}
	};
}
