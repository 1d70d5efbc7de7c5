// Turns the plain texts of a course's module into texts by language.
import type { ChapterOutline, Exercise, ExerciseType, Lesson, LocalizedText, StoryIntro } from './types';

/** Which fields of a record are texts. Lists are walked through. */
type TextFields = { [field: string]: true | TextFields };

const wordTexts: TextFields = { translation: true };
const chapterTexts: TextFields = {
	titleKey: true,
	description: true,
	grammarTopics: true,
	vocabulary: wordTexts,
	storyIntro: {
		character: true,
		location: true,
		sceneSetting: true,
		sceneSettingTranslation: true,
		nextChapterTeaser: true,
		vocabPreview: wordTexts
	},
	lessons: { title: true, extraWords: wordTexts }
};
const lessonTexts: TextFields = {
	title: true,
	teachMoment: {
		title: true,
		grammarTip: true,
		examples: true,
		vocabItems: wordTexts,
		dialog: { text: true, translation: true }
	}
};

const choiceTexts: TextFields = { prompt: true, options: true };
const exerciseTexts: Record<ExerciseType, TextFields> = {
	'multiple-choice': choiceTexts,
	'audio-quiz': choiceTexts,
	'listening-comprehension': choiceTexts,
	'fill-blank': { prompt: true },
	'true-false': { statement: true, correction: true },
	matching: { instruction: true, pairs: { left: true, right: true } },
	reorder: { instruction: true, words: true, correctOrder: true },
	'spot-error': { sentence: true, correction: true },
	translation: { prompt: true },
	'context-completion': { dialog: { speaker: true, text: true }, wordBank: true },
	'free-text': { prompt: true, instruction: true },
	'photo-math': { task: true, instruction: true }
};

/** A guess that never shows: a text with a single language is shown in every interface language. */
export function looksGerman(text: string): boolean {
	return (
		/[äöüß]/i.test(text) ||
		/^(der|die|das|ein|eine|und|oder|nicht|mit|für|ist|auf|von|sich|als|Ich|zu)\b/.test(text)
	);
}

/** Texts of language courses count as German, whatever their language. */
export function lookupTranslation(text: LocalizedText, isSchool: boolean): LocalizedText {
	if (typeof text !== 'string' || !text) return text;
	return { [isSchool && !looksGerman(text) ? 'en' : 'de']: text };
}

function localize<T>(value: T, fields: true | TextFields, isSchool: boolean): T {
	if (Array.isArray(value)) return value.map((item) => localize(item, fields, isSchool)) as T;
	if (fields === true) return lookupTranslation(value as LocalizedText, isSchool) as T;
	const copy = { ...value } as Record<string, unknown>;
	for (const field in fields) {
		if (copy[field] !== undefined) copy[field] = localize(copy[field], fields[field], isSchool);
	}
	return copy as T;
}

export function localizeExercise(exercise: Exercise, isSchool: boolean): Exercise {
	const fields = { hint: true, explanation: true, topic: true, ...exerciseTexts[exercise.type] } as const;
	return localize(exercise, fields, isSchool);
}

export function localizeChapter(chapter: ChapterOutline, isSchool: boolean): ChapterOutline {
	return localize(chapter, chapterTexts, isSchool);
}

/** The exercises of language courses keep their plain texts. */
export function localizeLesson(lesson: Lesson, isSchool: boolean): Lesson {
	const copy = localize(lesson, lessonTexts, isSchool);
	if (!isSchool) return copy;
	return { ...copy, exercises: copy.exercises.map((exercise) => localizeExercise(exercise, isSchool)) };
}

/** The chapters with the scenes of the course's own table in place of theirs. */
export function attachStoryIntros(
	chapters: ChapterOutline[],
	storyIntros: Record<number, StoryIntro> = {}
): ChapterOutline[] {
	return chapters.map((chapter) =>
		storyIntros[chapter.id] ? { ...chapter, storyIntro: storyIntros[chapter.id] } : chapter
	);
}
