// The rules of progress that app and server share.
import type { ChapterProgress, LessonProgress, LessonResult } from './types';

export const CHAPTER_BONUS_XP = 50;
/** From this id on a chapter belongs to a school course. */
export const FIRST_SCHOOL_CHAPTER_ID = 1001;

/** XP of one run through a lesson: 20 to 45. */
export function lessonXp(accuracy: number): number {
	return 20 + Math.floor(accuracy / 10) + (accuracy === 100 ? 15 : 0);
}

/** Stars of a chapter, from its best accuracy. */
export function starsFor(bestAccuracy: number): 0 | 1 | 2 | 3 {
	if (bestAccuracy >= 90) return 3;
	if (bestAccuracy >= 70) return 2;
	return bestAccuracy >= 50 ? 1 : 0;
}

// Times are ISO texts in UTC, so their order as texts is their order in time.
function earlier(a: string, b: string): string {
	return a && b ? (a < b ? a : b) : a || b;
}
function later(a?: string, b?: string): string | undefined {
	return (a ?? '') > (b ?? '') ? a : b;
}

/** Joins two records of one lesson: the larger figure stays, and what is completed stays completed. */
function mergeLesson(a: LessonProgress, b: LessonProgress): LessonProgress {
	const completedAt = later(a.completedAt, b.completedAt);
	return {
		lessonId: a.lessonId,
		completed: a.completed || b.completed,
		accuracy: Math.max(a.accuracy, b.accuracy),
		xpEarned: Math.max(a.xpEarned, b.xpEarned),
		attempts: Math.max(a.attempts, b.attempts),
		...(completedAt && { completedAt })
	};
}

/** Joins two records of one chapter, with their lessons in ascending order. */
export function mergeChapter(a: ChapterProgress, b: ChapterProgress): ChapterProgress {
	const lessons = new Map<number, LessonProgress>();
	for (const lesson of [...a.lessonProgress, ...b.lessonProgress]) {
		const known = lessons.get(lesson.lessonId);
		lessons.set(lesson.lessonId, known ? mergeLesson(known, lesson) : lesson);
	}
	const completedAt = later(a.completedAt, b.completedAt);
	return {
		chapterId: a.chapterId,
		targetLanguage: a.targetLanguage,
		lessonProgress: [...lessons.values()].sort((x, y) => x.lessonId - y.lessonId),
		completed: a.completed || b.completed,
		stars: Math.max(a.stars, b.stars),
		bestAccuracy: Math.max(a.bestAccuracy, b.bestAccuracy),
		totalXpEarned: Math.max(a.totalXpEarned, b.totalXpEarned),
		startedAt: earlier(a.startedAt, b.startedAt),
		...(completedAt && { completedAt })
	};
}

/** The chapter after a run through one of its lessons. Its XP are the lessons' alone, until the bonus is added. */
export function withLesson(
	chapter: ChapterProgress,
	{ lessonId, accuracy }: Pick<LessonResult, 'lessonId' | 'accuracy'>,
	now: string
): ChapterProgress {
	const known = chapter.lessonProgress.find((lesson) => lesson.lessonId === lessonId);
	const lesson: LessonProgress = {
		lessonId,
		completed: true,
		accuracy: Math.max(accuracy, known?.accuracy ?? 0),
		xpEarned: Math.max(lessonXp(accuracy), known?.xpEarned ?? 0),
		completedAt: now,
		attempts: (known?.attempts ?? 0) + 1
	};
	const lessonProgress = known
		? chapter.lessonProgress.map((other) => (other === known ? lesson : other))
		: [...chapter.lessonProgress, lesson];
	const sum = (field: 'accuracy' | 'xpEarned') =>
		lessonProgress.reduce((total, entry) => total + entry[field], 0);
	const bestAccuracy = Math.max(chapter.bestAccuracy, Math.round(sum('accuracy') / lessonProgress.length));
	return {
		...chapter,
		lessonProgress,
		bestAccuracy,
		stars: Math.max(chapter.stars, starsFor(bestAccuracy)),
		totalXpEarned: sum('xpEarned')
	};
}

export function completedLessons({ lessonProgress }: ChapterProgress): number {
	return lessonProgress.filter(({ completed }) => completed).length;
}
