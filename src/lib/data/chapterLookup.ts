// Which chapter an address means, for this learner.
import { targetLanguageOf } from '$lib/i18n/languages';
import { pageIsIdle } from '$lib/shell/pageIsIdle';
import type { UserPreferences } from './apiRecords';
import { courseRegistry } from './courseRegistry.svelte';
import { FIRST_SCHOOL_CHAPTER_ID } from './progressRules';
import { SUBJECT_KEYS, type ChapterOutline, type ProgressCourseKey, type SubjectKey } from './types';

export type Learner = Pick<UserPreferences, 'userMode' | 'gradeLevel' | 'targetLanguage'>;

function isSchoolId(chapterId: number): boolean {
	return chapterId >= FIRST_SCHOOL_CHAPTER_ID;
}

/** The chapter's number within its course. */
export function chapterNumber(chapterId: number): number {
	return isSchoolId(chapterId) ? chapterId % 1000 : chapterId;
}

/** Only a pupil has a grade: adults may keep an old value. */
function gradeOf({ userMode, gradeLevel }: Learner): number | null {
	return (userMode === 'student' && gradeLevel) || null;
}

/** Pupils find the school chapters of their own grade, and everybody the chapters of the target language. */
export function findChapter(chapterId: number, learner: Learner): ChapterOutline | undefined {
	const grade = gradeOf(learner);
	if (!isSchoolId(chapterId) || !grade)
		return courseRegistry.getChapter(chapterId, targetLanguageOf(learner));
	for (const subject of courseRegistry.getSubjectsForGrade(grade)) {
		const chapter = courseRegistry.getSchoolChapter(chapterId, grade, subject);
		if (chapter) return chapter;
	}
}

export function schoolCourseKey(grade: number | null, subject: SubjectKey): ProgressCourseKey {
	return `school:${grade}:${subject}`;
}

/** The key of the chapter's progress. */
export function progressCourseKey(
	chapterId: number,
	learner: Learner,
	chapter?: ChapterOutline
): ProgressCourseKey {
	if (!isSchoolId(chapterId)) return targetLanguageOf(learner);
	return schoolCourseKey(learner.gradeLevel, chapter?.school?.subject ?? 'deutsch');
}

/** Changes when the chapter has to be looked for anew. */
export function searchKey(chapterId: number, learner: Learner): string {
	return `${chapterId} ${gradeOf(learner)} ${targetLanguageOf(learner)}`;
}

/** Loads the courses among which the chapter may be, the likeliest first. */
export async function loadCoursesFor(chapterId: number, learner: Learner): Promise<void> {
	const grade = gradeOf(learner);
	if (!isSchoolId(chapterId) || !grade) await courseRegistry.loadChapters(targetLanguageOf(learner));
	if (!grade) return;
	const own = subjectOf(chapterId);
	const subjects = courseRegistry.getSubjectsForGrade(grade);
	for (const subject of subjects.sort((a, b) => Number(b === own) - Number(a === own))) {
		await courseRegistry.loadSchoolChapters(grade, subject);
		// The other subjects come while the learner reads or plays.
		await pageIsIdle();
	}
}

/** The subject is part of a school chapter's id. */
function subjectOf(chapterId: number): SubjectKey | undefined {
	return isSchoolId(chapterId) ? SUBJECT_KEYS[(Math.floor(chapterId / 1000) - 1) % 20] : undefined;
}

const foreignLanguages: Partial<Record<SubjectKey, string>> = {
	englisch: 'en',
	franzoesisch: 'fr',
	spanisch: 'es',
	latein: 'la'
};

/** The language that the chapter teaches or is written in, for the voices of screen readers. */
export function taughtLanguageOf(chapter: ChapterOutline, learner: Learner): string {
	if (!chapter.school) return targetLanguageOf(learner);
	return subjectLanguage(chapter.school.subject);
}

export function subjectLanguage(subject: SubjectKey): string {
	return foreignLanguages[subject] ?? 'de';
}
