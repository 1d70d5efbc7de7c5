import { schoolCourse } from '$lib/data/authoring';
import c01 from './01';

export const allChapters = schoolCourse(9, 'mathe', [c01]);
