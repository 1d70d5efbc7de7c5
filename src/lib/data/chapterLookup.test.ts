// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from 'vitest';
import { findChapter, loadCoursesFor, progressCourseKey, type Learner } from './chapterLookup';
import { courseRegistry } from './courseRegistry.svelte';
import type { ChapterOutline } from './types';

/**
 * The adult keeps a grade on purpose: the cases below show that it counts only in student mode.
 */
const adult: Learner = { userMode: 'adult', gradeLevel: 7, targetLanguage: 'fr' };
const pupil: Learner = { ...adult, userMode: 'student' };
/**
 * Chapter 3 of its course: 1000 * (20 * (7 - 5) + 4 + 1) + 3, where 4 is the subject's place in
 * `SUBJECT_KEYS`.
 */
const MATHS_7 = 45003;

let loads: string[];

beforeEach(() => {
	loads = [];
	// Both loaders only note their call, so `loads` shows the order. `getSubjectsForGrade` stays
	// real, and the counts below depend on its list.
	vi.spyOn(courseRegistry, 'loadChapters').mockImplementation(async (language) => void loads.push(language));
	vi.spyOn(courseRegistry, 'loadSchoolChapters').mockImplementation(
		async (grade, subject) => void loads.push(`${grade}:${subject}`)
	);
	vi.spyOn(courseRegistry, 'getChapter').mockImplementation((id, language) =>
		id <= 60 ? ({ id, targetLanguage: language } as ChapterOutline) : undefined
	);
	vi.spyOn(courseRegistry, 'getSchoolChapter').mockImplementation((id, grade, subject) =>
		id === MATHS_7 && grade === 7 && subject === 'mathe'
			? ({ id, school: { subject, gradeLevel: grade } } as ChapterOutline)
			: undefined
	);
});

// Columns after the learner: progress key, first loads, number of loads. A pupil's language
// chapter takes 1 + 18.
test.each<[string, number, Learner, string | undefined, string[], number]>([
	['an adult, language chapter', 3, adult, 'fr', ['fr'], 1],
	['an adult, school chapter', MATHS_7, adult, undefined, ['fr'], 1],
	['a pupil, school chapter', MATHS_7, pupil, 'school:7:mathe', ['7:mathe', '7:deutsch'], 18],
	['a pupil, chapter of another grade', MATHS_7, { ...pupil, gradeLevel: 8 }, undefined, ['8:mathe'], 18],
	['a pupil, language chapter', 3, pupil, 'fr', ['fr', '7:deutsch'], 19],
	['a pupil without a grade', MATHS_7, { ...pupil, gradeLevel: null }, undefined, ['fr'], 1]
])('%s', async (_, id, learner, course, firstLoads, count) => {
	const chapter = findChapter(id, learner);
	// Without a chapter the key would fall back to "deutsch", so a failed search has to stay
	// undefined.
	expect(chapter && progressCourseKey(id, learner, chapter)).toBe(course);
	await loadCoursesFor(id, learner);
	expect(loads.slice(0, firstLoads.length)).toEqual(firstLoads);
	expect(loads).toHaveLength(count);
});
