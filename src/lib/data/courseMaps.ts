// Where the content of each course is. A course is a download of its own, fetched when it is first needed.
import type { CourseDownload } from './courseDownload';
import { GRADES, SUBJECT_KEYS, TARGET_LANGS, type CourseKey } from './types';

type LoadCourse = () => Promise<CourseDownload>;

// `scripts/courseDownloads.ts` makes the downloads of what authors write.
const written = import.meta.glob<CourseDownload>('./courses/*/index.ts', { query: '?download' });
const notWritten: LoadCourse = async () => ({ outline: [], lessons: {} });

function courseMap(keys: CourseKey[]): ReadonlyMap<string, LoadCourse> {
	return new Map(
		keys.map((key) => [key, written[`./courses/${key.replace(':', '-')}/index.ts`] ?? notWritten])
	);
}

export const languageCourses = courseMap([...TARGET_LANGS]);
export const schoolCourses = courseMap(
	GRADES.flatMap((grade) => SUBJECT_KEYS.map((subject): CourseKey => `${grade}:${subject}`))
);
