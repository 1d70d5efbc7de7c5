// What the cards of a course show: its chapters with the learner's progress.
import type { CefrLevel, ChapterOutline, LocalizedText, ProgressCourseKey } from '$lib/data/types';
import { chapterProgressStore } from '$lib/stores/chapterProgress.svelte';

/**
 * A card can be locked and completed at once, when a chapter was finished out of order. Locked and
 * current exclude each other.
 */
export interface ChapterCardView {
	id: number;
	icon: string;
	titleKey: LocalizedText;
	/** Language courses only. */
	level?: CefrLevel;
	stars: number;
	completed: boolean;
	lessons: number;
	completedLessons: number;
	locked: boolean;
	current: boolean;
	isKlassenarbeit: boolean;
}

/**
 * The part that both kinds of course share. The callers spread the result and then override
 * current, level or isKlassenarbeit, so their own fields have to come after the spread.
 */
function cardView(chapter: ChapterOutline, course: ProgressCourseKey): ChapterCardView {
	const { id, icon, titleKey, lessons } = chapter;
	const progress = chapterProgressStore.getProgress(id, course);
	const locked = !chapterProgressStore.isChapterUnlocked(id, course);
	// A chapter that was never started may have no record; it then counts as not completed, with
	// no stars.
	const completed = progress?.completed ?? false;
	return {
		id,
		icon,
		titleKey,
		stars: progress?.stars ?? 0,
		completed,
		lessons: lessons.length,
		completedLessons: chapterProgressStore.getCompletedLessonCount(id, course),
		locked,
		current: !locked && !completed,
		isKlassenarbeit: false
	};
}

/** One chapter is current: the first that is not completed. */
export function languageCards(chapters: ChapterOutline[], course: ProgressCourseKey): ChapterCardView[] {
	const currentId = chapterProgressStore.getCurrentChapterId(chapters, course);
	return chapters.map((chapter) => {
		const card = cardView(chapter, course);
		// Both conditions are needed: the id picks one chapter, and card.current keeps a locked or
		// completed one from being marked even if the store names it.
		return { ...card, level: chapter.level, current: card.current && chapter.id === currentId };
	});
}

/** Pupils choose freely, so each chapter that is not completed is current. */
export function schoolCards(chapters: ChapterOutline[], course: ProgressCourseKey): ChapterCardView[] {
	return chapters.map((chapter) => ({
		...cardView(chapter, course),
		isKlassenarbeit: chapter.lessons.some(({ type }) => type === 'klassenarbeit')
	}));
}

export function percentCompleted(cards: ChapterCardView[]): number {
	// Dividing by 1 for an empty list gives 0 instead of NaN. Two of six chapters give 200 / 6,
	// rounded to 33.
	return Math.round((countCompleted(cards) * 100) / (cards.length || 1));
}

export function countCompleted(cards: ChapterCardView[]): number {
	return cards.filter(({ completed }) => completed).length;
}
