/*
 * Gathers ten chapter modules into one grade 7 biology course and exposes the built result as a
 * single export.
 */
import { schoolCourse } from '$lib/data/authoring';
import c01 from './01';
import c02 from './02';
import c03 from './03';
import c04 from './04';
import c05 from './05';
import c06 from './06';
import c07 from './07';
import c08 from './08';
import c09 from './09';
import c10 from './10';

/**
 * An import alone adds nothing to the course; a chapter takes part only once its binding is also
 * in this array.
 */
export const allChapters = schoolCourse(7, 'biologie', [c01, c02, c03, c04, c05, c06, c07, c08, c09, c10]);
