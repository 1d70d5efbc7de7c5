/*
 * Single entry point for the Italian course's chapters and story intros.
 */
import { languageCourse } from '$lib/data/authoring';

export { storyIntros } from './stories';

export const allChapters = languageCourse('it', []);
