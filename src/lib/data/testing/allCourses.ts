import type { CourseModule } from '../types';

/** Every course as it is written, by the path of its file. */
export const allCourses = import.meta.glob<CourseModule>('../courses/*/index.ts');
