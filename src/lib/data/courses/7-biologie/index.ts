import { schoolCourse } from '$lib/data/authoring';
import c01 from './01';
import c02 from './02';

export const allChapters = schoolCourse(7, 'biologie', [c01, c02]);

// Written answers are graded in the subject that the tags name.
for (const { lessons } of allChapters) {
	for (const exercise of lessons.flatMap((lesson) => lesson.exercises)) exercise.tags = ['biologie', 'klasse7'];
}
