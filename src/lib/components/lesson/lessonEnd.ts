// What the end of a run through a lesson brings about.
import { completedLessons } from '$lib/data/progressRules';
import type { ChapterOutline, LessonResult, ProgressCourseKey, TargetLang } from '$lib/data/types';
import { reportActivity } from '$lib/stores/activity';
import { chapterProgressStore } from '$lib/stores/chapterProgress.svelte';
import { countGuestLesson } from '$lib/stores/guest';

export interface FinishedLesson {
	result: LessonResult;
	/** The best of all runs. */
	xpEarned: number;
	isChapterComplete: boolean;
}

/** Keeps the result, reports it as activity in the target language, and counts it for guests. */
export function finishLesson(
	result: LessonResult,
	chapter: ChapterOutline,
	course: ProgressCourseKey,
	targetLanguage: TargetLang
): FinishedLesson {
	const progress = chapterProgressStore.completeLesson(result, course);
	const lesson = progress.lessonProgress.find(({ lessonId }) => lessonId === result.lessonId);
	const xpEarned = lesson?.xpEarned ?? 0;
	const isChapterComplete = completedLessons(progress) >= chapter.lessons.length;
	if (isChapterComplete) chapterProgressStore.completeChapter(chapter.id, chapter.lessons.length, course);
	const { lessonId, accuracy } = result;
	reportActivity({
		type: 'lesson',
		xp: xpEarned,
		targetLanguage,
		metadata: { chapterId: chapter.id, lessonId, accuracy }
	});
	countGuestLesson();
	return { result, xpEarned, isChapterComplete };
}

/** "59s", "1m 1s", "60m 0s". */
export function formatDuration(milliseconds: number): string {
	const seconds = Math.floor(milliseconds / 1000);
	const minutes = Math.floor(seconds / 60);
	return minutes > 0 ? `${minutes}m ${seconds % 60}s` : `${seconds}s`;
}
