// The progress records of a learner, and how they are read from web storage and from the server's answers.
import { mergeChapter } from './progressRules';
import type { ChapterProgress, LessonProgress, ProgressCourseKey } from './types';

/** In the order in which the chapters were begun. Every change makes a new map. */
export type ProgressRecords = ReadonlyMap<string, ChapterProgress>;

export function recordKey(course: ProgressCourseKey, chapterId: number): string {
	return `${course}::${chapterId}`;
}

export function withChapter(records: ProgressRecords, chapter: ChapterProgress): ProgressRecords {
	return new Map(records).set(recordKey(chapter.targetLanguage, chapter.chapterId), chapter);
}

export function withoutChapter(
	records: ProgressRecords,
	course: ProgressCourseKey,
	chapterId: number
): ProgressRecords {
	const rest = new Map(records);
	rest.delete(recordKey(course, chapterId));
	return rest;
}

export function joinChapters(records: ProgressRecords, chapters: ChapterProgress[]): ProgressRecords {
	const joined = new Map(records);
	for (const chapter of chapters) {
		const key = recordKey(chapter.targetLanguage, chapter.chapterId);
		const known = joined.get(key);
		joined.set(key, known ? mergeChapter(known, chapter) : chapter);
	}
	return joined;
}

type Fields = Record<string, unknown>;

/** Entries that name no chapter or no course are left out; what else is missing counts as nothing. */
export function readChapters(value: unknown): ChapterProgress[] {
	return listOf(value).flatMap((entry): ChapterProgress[] => {
		const { chapterId, targetLanguage } = entry;
		if (!isId(chapterId) || typeof targetLanguage !== 'string' || !targetLanguage) return [];
		return [
			{
				chapterId,
				targetLanguage,
				lessonProgress: readLessons(entry.lessonProgress),
				completed: entry.completed === true,
				stars: figure(entry.stars),
				bestAccuracy: figure(entry.bestAccuracy),
				totalXpEarned: figure(entry.totalXpEarned),
				startedAt: time(entry.startedAt) ?? '',
				...completedAt(entry)
			}
		];
	});
}

function readLessons(value: unknown): LessonProgress[] {
	return listOf(value).flatMap((entry): LessonProgress[] => {
		if (!isId(entry.lessonId)) return [];
		return [
			{
				lessonId: entry.lessonId,
				completed: entry.completed === true,
				accuracy: figure(entry.accuracy),
				xpEarned: figure(entry.xpEarned),
				...completedAt(entry),
				attempts: figure(entry.attempts)
			}
		];
	});
}

/** The server's list of a course, where the lessons stand beside the chapters. Null when it is no such list. */
export function readAnswer(answer: unknown, course: ProgressCourseKey): ChapterProgress[] | null {
	const { chapters, lessons } = isRecord(answer) ? answer : {};
	if (!Array.isArray(chapters) || !Array.isArray(lessons)) return null;
	return readChapters(
		listOf(chapters).map((chapter) => ({
			...chapter,
			targetLanguage: course,
			lessonProgress: listOf(lessons).filter((lesson) => lesson.chapterId === chapter.chapterId)
		}))
	);
}

function isRecord(value: unknown): value is Fields {
	return typeof value === 'object' && value !== null;
}
function listOf(value: unknown): Fields[] {
	return Array.isArray(value) ? value.filter(isRecord) : [];
}
function isId(value: unknown): value is number {
	return Number.isInteger(value);
}
function figure(value: unknown): number {
	return typeof value === 'number' && Number.isFinite(value) ? value : 0;
}
function time(value: unknown): string | undefined {
	return typeof value === 'string' && value ? value : undefined;
}
function completedAt(entry: Fields): { completedAt?: string } {
	const value = time(entry.completedAt);
	return value ? { completedAt: value } : {};
}
