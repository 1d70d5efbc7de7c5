import { extendTailwindMerge } from 'tailwind-merge';

/** Joins class lists. Where two set the same property, the later one wins, so the caller's come last. */
export const mergeClasses = extendTailwindMerge({
	// Names of our own design tokens. Unknown to it, `text-hero` would pass for a colour and drop out.
	extend: {
		theme: {
			text: ['hero'],
			radius: ['tail', 'badge', 'tile', 'control', 'card'],
			shadow: ['card', 'float', 'brand'],
			container: ['read', 'task', 'app'],
			ease: ['glide'],
			animate: ['pulse-soft', 'pop', 'sheet'],
			font: ['data']
		}
	}
});
