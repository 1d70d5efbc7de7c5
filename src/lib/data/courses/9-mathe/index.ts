/*
 * Gathers four chapter modules into one ninth-grade maths course through schoolCourse.
 */
import { schoolCourse } from '$lib/data/authoring';
import c01 from './01';
import c02 from './02';
import c03 from './03';
import c04 from './04';

/**
 * A chapter needs both an import and a place in this array, which runs in chapter order.
 */
export const allChapters = schoolCourse(9, 'mathe', [c01, c02, c03, c04]);
