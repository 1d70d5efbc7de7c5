// The calls with which course authors write chapters, one line per exercise. They derive whatever an author could
// get wrong: ids, levels, the place of the right option, scrambled tiles, the index of a marked word.
import { randomId } from '$lib/shell/random';
import {
	CEFR_LEVELS,
	SUBJECT_KEYS,
	type CefrLevel,
	type Chapter,
	type DialogLine,
	type Exercise,
	type Lesson,
	type LessonType,
	type Rubric,
	type SchoolInfo,
	type StoryIntro,
	type SubjectKey,
	type TargetLang,
	type TeachMoment,
	type VocabItem
} from './types';

/** A text with a gap: "Ich _____ Ana." */
type Gapped = `${string}__${string}` | `${string}＿${string}`;
/** A sentence with its wrong word in square brackets: "Ich [bist] Ana." */
type Marked = `${string}[${string}]${string}`;
/** The solution's tiles: "Ich | heiße | Ana." */
type Tiles = `${string} | ${string}`;

interface Extras {
	explanation?: string;
	/** Takes the place of the lesson's topic; null for none. */
	topic?: string | null;
	/** The task's sentence in other languages, by language code. */
	translationHints?: Record<string, string>;
	tags?: string[];
}
/** The last argument of every exercise: just the explanation, or several fields. */
type More = string | Extras;

type WithoutDerived<E> = E extends Exercise ? Omit<E, 'id' | 'level'> : never;
type Draft = Omit<WithoutDerived<Exercise>, 'topic'> & { topic?: string | null };

const extras = (more?: More): Extras => (typeof more === 'string' ? { explanation: more } : (more ?? {}));

/** Multiple choice: the right option, then the wrong ones. */
export function choose(
	prompt: string,
	right: string,
	wrong: readonly [string, ...string[]],
	more?: More
): Draft {
	return {
		type: 'multiple-choice',
		prompt,
		options: [right, ...wrong],
		correctIndex: 0,
		...extras(more)
	} as Draft;
}

/** Fill the gap: one answer, or a list that begins with the answer shown as the right one. */
export function fill(prompt: Gapped, answer: string | readonly [string, ...string[]], more?: More): Draft {
	const accepted = typeof answer === 'string' ? [answer] : [...answer];
	return {
		type: 'fill-blank',
		prompt,
		answer: accepted[0],
		acceptableAnswers: accepted,
		...extras(more)
	} as Draft;
}

/** A true statement. */
export function isTrue(statement: string, more?: string | (Extras & { correction?: string })): Draft {
	return { type: 'true-false', statement, isTrue: true, ...extras(more) } as Draft;
}

/** A false statement with the right fact. `null` where the explanation alone gives it. */
export function isFalse(statement: string, correction: string | null, more?: More): Draft {
	return {
		type: 'true-false',
		statement,
		isTrue: false,
		...(correction !== null && { correction }),
		...extras(more)
	} as Draft;
}

/** Put tiles in order: give the solution, the tiles are scrambled here. */
export function order(instruction: string | null, solution: Tiles, more?: More): Draft {
	const correctOrder = solution.split(' | ');
	return {
		type: 'reorder',
		...(instruction !== null && { instruction }),
		words: scramble(correctOrder),
		correctOrder,
		...extras(more)
	} as Draft;
}

/** Find the wrong word: `correction` takes the place of the word in brackets. */
export function spot(sentence: Marked, correction: string, more: More): Draft {
	const plain = sentence.replace(/[[\]]/g, '');
	const errorWordIndex = sentence.split(' ').findIndex((word) => word.includes('['));
	if (/\[[^\]]* [^\]]*\]/.test(sentence) || sentence.split('[').length !== 2) {
		throw new Error(`Mark exactly one word: ${sentence}`);
	}
	return { type: 'spot-error', sentence: plain, errorWordIndex, correction, ...extras(more) } as Draft;
}

/** Find the pairs. */
export function match(
	instruction: string,
	pairs: readonly (readonly [left: string, right: string])[],
	more?: More
): Draft {
	return {
		type: 'matching',
		instruction,
		pairs: pairs.map(([left, right]) => ({ left, right })),
		...extras(more)
	} as Draft;
}

/** Write a text, graded by criteria of [name, description, points]. */
export function write(text: {
	prompt: string;
	instruction: string;
	words: readonly [min: number, max: number];
	criteria: readonly (readonly [name: string, description: string, points: number])[];
	example?: string;
	writingType?: string;
	tags?: string[];
	topic?: string | null;
	explanation?: string;
}): Draft {
	const { words, criteria, example, ...rest } = text;
	const rubric: Rubric = {
		criteria: criteria.map(([name, description, maxPoints]) => ({ name, description, maxPoints })),
		totalMaxPoints: criteria.reduce((sum, [, , points]) => sum + points, 0)
	};
	return {
		type: 'free-text',
		...rest,
		minWords: words[0],
		maxWords: words[1],
		rubric,
		...(example !== undefined && { exampleAnswer: example })
	} as Draft;
}

/** Translate a sentence from the given language. */
export function translate(
	sourceLanguage: string,
	prompt: string,
	answer: string | readonly [string, ...string[]],
	more?: More
): Draft {
	const accepted = typeof answer === 'string' ? [answer] : [...answer];
	return {
		type: 'translation',
		sourceLanguage,
		prompt,
		answer: accepted[0],
		acceptableAnswers: accepted,
		...extras(more)
	} as Draft;
}

/** A word with its translation, then its gender or an example or both. */
type Word = readonly [
	word: string,
	translation: string,
	more?: 'm' | 'f' | 'n' | { gender?: 'm' | 'f' | 'n'; example?: string }
];
const vocabItem = ([word, translation, more]: Word): VocabItem => ({
	word,
	translation,
	...(typeof more === 'string' ? { gender: more } : more)
});

/** Teaching card with new words. */
export const words = (title: string, items: readonly Word[]): TeachMoment => ({
	type: 'vocab-intro',
	title,
	vocabItems: items.map(vocabItem)
});

/** Teaching card with a rule and examples. */
export const tip = (title: string, grammarTip: string, examples: readonly string[] = []): TeachMoment => ({
	type: 'grammar-tip',
	title,
	grammarTip,
	examples: [...examples]
});

/** Teaching card with a conversation: lines of [speaker, text, translation]. */
export const dialog = (
	title: string,
	lines: readonly (readonly [speaker: string, text: string, translation?: string])[],
	grammarTip?: string
): TeachMoment => ({
	type: 'dialog',
	title,
	dialog: lines.map(([speaker, text, translation]): DialogLine => ({
		speaker,
		text,
		...(translation !== undefined && { translation })
	})),
	...(grammarTip !== undefined && { grammarTip })
});

interface LessonDraft {
	type: LessonType;
	title: string;
	minutes: number;
	/** The topic of all exercises that name none themselves. */
	topic?: string;
	teach?: TeachMoment;
	exercises: readonly Draft[];
}

interface StoryDraft {
	character: string;
	location: string;
	scene: string;
	translation: string;
	words: readonly Word[];
}

interface ChapterDraft {
	/** Counted from 1 within the course. */
	number: number;
	title: string;
	description: string;
	icon: string;
	minutes: number;
	grammarTopics: readonly string[];
	story?: StoryDraft;
	vocabulary: readonly Word[];
	lessons: readonly LessonDraft[];
}

/** Type-checks a chapter where it is written. */
export const chapter = (draft: ChapterDraft): ChapterDraft => draft;

/** The chapters of a language course. */
export const languageCourse = (language: TargetLang, chapters: readonly ChapterDraft[]): Chapter[] =>
	chapters.map((draft) => {
		const level = CEFR_LEVELS[[12, 20, 30, 40, 50].filter((last) => draft.number > last).length];
		return buildChapter(draft, draft.number, level, language);
	});

const levelOfGrade: Record<number, CefrLevel> = {
	5: 'A1',
	6: 'A2',
	7: 'B1',
	8: 'B2',
	9: 'B2',
	10: 'C1',
	11: 'C1',
	12: 'C2',
	13: 'C2'
};

/** The chapters of a school course, by default with texts in German. */
export const schoolCourse = (
	gradeLevel: number,
	subject: SubjectKey,
	chapters: readonly ChapterDraft[],
	textLanguage: 'de' | 'en' = 'de'
): Chapter[] =>
	chapters.map((draft) => {
		const id = 1000 * (20 * (gradeLevel - 5) + SUBJECT_KEYS.indexOf(subject) + 1) + draft.number;
		return buildChapter(draft, id, levelOfGrade[gradeLevel], textLanguage, { subject, gradeLevel });
	});

/**
 * Scenes that take the place of the chapters' own, from chapter 1 on, each with a picture. `next` announces the
 * following scene.
 */
export const storyTable = (
	language: TargetLang,
	scenes: readonly (StoryDraft & { next?: string })[]
): Record<number, StoryIntro> =>
	Object.fromEntries(
		scenes.map(({ next, ...scene }, i) => [
			i + 1,
			buildStory(scene, {
				image: `pics/${language}/chapter-${i + 1}.webp`,
				...(next !== undefined && { nextChapterTeaser: next })
			})
		])
	);

const buildStory = (story: StoryDraft, more?: Partial<StoryIntro>): StoryIntro => ({
	character: story.character,
	location: story.location,
	sceneSetting: story.scene,
	sceneSettingTranslation: story.translation,
	...more,
	vocabPreview: story.words.map(vocabItem)
});

const TAGGED_SUBJECTS = new Set<SubjectKey>(['ethik', 'geschichte', 'biologie', 'deutsch']);

function buildChapter(
	draft: ChapterDraft,
	id: number,
	level: CefrLevel,
	targetLanguage: string,
	school?: SchoolInfo
): Chapter {
	const storyIntro = draft.story && buildStory(draft.story);
	// Written answers are graded in the subject that the tags name. The others name it in the task.
	const tags = school &&
		TAGGED_SUBJECTS.has(school.subject) && [school.subject, `klasse${school.gradeLevel}`];
	let choices = 0;
	const finish = (exercise: Draft, lessonTopic?: string): Exercise => {
		const { topic = lessonTopic, ...task } = exercise;
		const result = {
			id: randomId(),
			level,
			...(tags && { tags }),
			...task,
			...(topic && { topic })
		} as Exercise;
		// Language courses store the right option first, school courses spread it over all places.
		return school && result.type === 'multiple-choice' ? moveRightOption(result, choices++) : result;
	};
	return {
		id,
		level,
		titleKey: draft.title,
		description: draft.description,
		icon: draft.icon,
		targetLanguage,
		estimatedMinutes: draft.minutes,
		grammarTopics: [...draft.grammarTopics],
		...(school && { school }),
		...(storyIntro && { storyIntro }),
		vocabulary: draft.vocabulary.map(vocabItem),
		lessons: draft.lessons.map(({ type, title, minutes, topic, teach, exercises }, i): Lesson => ({
			id: i + 1,
			title,
			type,
			estimatedMinutes: minutes,
			...(teach && { teachMoment: teach }),
			exercises: exercises.map((exercise) => finish(exercise, topic))
		}))
	};
}

function moveRightOption<E extends Extract<Exercise, { type: 'multiple-choice' }>>(
	exercise: E,
	turn: number
): E {
	const [correct, ...others] = exercise.options;
	const correctIndex = (turn * 3 + 1) % exercise.options.length;
	const options = [...others.slice(0, correctIndex), correct, ...others.slice(correctIndex)];
	return { ...exercise, options, correctIndex };
}

/** The tiles in a fixed order that is not the solution's and does not begin with its first tile. */
function scramble(solution: readonly string[]): string[] {
	const key = (tile: string) => tile.toLowerCase();
	// A small generator seeded with the text: every start of the app shows the same order.
	let seed = 7;
	for (const sign of solution.join()) seed = (Math.imul(seed, 31) + sign.codePointAt(0)!) >>> 0;
	const next = (limit: number) => {
		seed = (Math.imul(seed, 1664525) + 1013904223) >>> 0;
		return Math.floor((seed / 2 ** 32) * limit);
	};
	const tiles = [...solution];
	for (let i = tiles.length - 1; i > 0; i--) {
		const j = next(i + 1);
		[tiles[i], tiles[j]] = [tiles[j], tiles[i]];
	}
	const first = tiles.findIndex((tile) => key(tile) !== key(solution[0]));
	if (first < 0) throw new Error(`These tiles are all alike: ${solution.join(' | ')}`);
	return key(tiles[0]) === key(solution[0]) ? [...tiles.slice(first), ...tiles.slice(0, first)] : tiles;
}
