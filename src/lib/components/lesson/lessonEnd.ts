// What the end of a run through a lesson brings about.
import { completedLessons } from '$lib/data/progressRules';
import type { Chapter, LessonResult, ProgressCourseKey, TargetLang } from '$lib/data/types';
import { deviceStorage } from '$lib/shell/storage';
import { reportActivity } from '$lib/stores/activity';
import { chapterProgressStore } from '$lib/stores/chapterProgress.svelte';

export interface FinishedLesson {
	result: LessonResult;
	/** The best of all runs. */
	xpEarned: number;
	isChapterComplete: boolean;
}

/** Keeps the result, reports it as activity in the target language, and counts it for guests. */
export function finishLesson(
	result: LessonResult,
	chapter: Chapter,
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
	countForGuest();
	return { result, xpEarned, isChapterComplete };
}

/** After some lessons the tab shell asks guests to register. */
function countForGuest(): void {
	if (deviceStorage.get('skolvana_guest') !== '1') return;
	const count = parseInt(deviceStorage.get('guest_lessons_completed') ?? '0', 10) || 0;
	deviceStorage.set('guest_lessons_completed', String(count + 1));
}

/** "59s", "1m 1s", "60m 0s". */
export function formatDuration(milliseconds: number): string {
	const seconds = Math.floor(milliseconds / 1000);
	const minutes = Math.floor(seconds / 60);
	return minutes > 0 ? `${minutes}m ${seconds % 60}s` : `${seconds}s`;
}
