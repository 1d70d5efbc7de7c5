import { findChapter, loadCoursesFor, searchKey, type Learner } from './chapterLookup';
import { pendingLoad } from './pendingLoad.svelte';
import type { ChapterOutline } from './types';

/** The chapter that an address names. While it may still turn up, `isLoading` is true. */
export function searchChapter(
	chapterId: () => number,
	learner: () => Learner
): { readonly chapter: ChapterOutline | undefined; readonly isLoading: boolean } {
	const chapter = $derived(findChapter(chapterId(), learner()));
	const isPending = pendingLoad(
		() => searchKey(chapterId(), learner()),
		() => loadCoursesFor(chapterId(), learner())
	);
	return {
		get chapter() {
			return chapter;
		},
		get isLoading() {
			return !chapter && isPending();
		}
	};
}
