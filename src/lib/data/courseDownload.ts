// How a course travels: first an outline of all chapters, then the lessons of the level that is learned.
import type { CefrLevel, Chapter, ChapterOutline, Lesson, StoryIntro } from './types';

export interface CourseDownload {
	outline: ChapterOutline[];
	/** Scenes that take the place of the chapters' own, by chapter id. */
	storyIntros?: Record<number, StoryIntro>;
	/** The lessons by chapter id. Their exercises come without ids. */
	lessons: Partial<Record<CefrLevel, () => Promise<{ default: Record<number, Lesson[]> }>>>;
}

export function outlineOf({ lessons, ...chapter }: Chapter): ChapterOutline {
	const known = new Set(chapter.vocabulary?.map(({ word }) => word));
	return {
		...chapter,
		lessons: lessons.map(({ exercises, teachMoment, ...lesson }) => {
			const taught = (teachMoment?.type === 'vocab-intro' && teachMoment.vocabItems) || [];
			return {
				...lesson,
				exerciseCount: exercises.length,
				extraWords: taught.filter(({ word }) => !known.has(word) && known.add(word))
			};
		})
	};
}
