import { schoolCourse } from '$lib/data/authoring';
import c01 from './01';
import c02 from './02';

export const allChapters = schoolCourse(9, 'mathe', [c01, c02]);
