// Where the content of each course is. A course is a download of its own, fetched when it is first needed.
import { GRADES, SUBJECT_KEYS, TARGET_LANGS, type CourseKey, type CourseModule } from './types';

type LoadCourse = () => Promise<CourseModule>;

const written = import.meta.glob<CourseModule>('./courses/*/index.ts');
const notWritten: LoadCourse = async () => ({ allChapters: [] });

function courseMap(keys: CourseKey[]): ReadonlyMap<string, LoadCourse> {
	return new Map(
		keys.map((key) => [key, written[`./courses/${key.replace(':', '-')}/index.ts`] ?? notWritten])
	);
}

export const languageCourses = courseMap([...TARGET_LANGS]);
export const schoolCourses = courseMap(
	GRADES.flatMap((grade) => SUBJECT_KEYS.map((subject): CourseKey => `${grade}:${subject}`))
);
