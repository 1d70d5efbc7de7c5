// The course format: chapters, lessons and exercises, and what a learner achieved in them.

/** A text, or one text for each of several languages. Shown through `resolveText`. */
export type LocalizedText = string | { [language: string]: string };

export const TARGET_LANGS = ['de', 'en', 'es', 'fr', 'pt', 'it', 'ja'] as const;
export type TargetLang = (typeof TARGET_LANGS)[number];

export const UI_LANGS = [
	'en',
	'de',
	'es',
	'fr',
	'pt',
	'tr',
	'ar',
	'uk',
	'zh',
	'ja',
	'ko',
	'hi',
	'pl',
	'it',
	'ru'
] as const;
export type UiLang = (typeof UI_LANGS)[number];

/** Ordered: a level is higher than those before it. */
export const CEFR_LEVELS = ['A1', 'A2', 'B1', 'B2', 'C1', 'C2'] as const;
export type CefrLevel = (typeof CEFR_LEVELS)[number];

/** Ordered: the place, counted from 1, is part of the ids of school chapters. */
export const SUBJECT_KEYS = [
	'deutsch',
	'geschichte',
	'biologie',
	'ethik',
	'mathe',
	'englisch',
	'erdkunde',
	'informatik',
	'musik',
	'physik',
	'kunst',
	'franzoesisch',
	'spanisch',
	'politik',
	'religion',
	'latein',
	'lernen',
	'sport'
] as const;
export type SubjectKey = (typeof SUBJECT_KEYS)[number];

export const GRADES = [5, 6, 7, 8, 9, 10, 11, 12, 13] as const;

export type UserMode = 'adult' | 'student';

/** A target language, or grade and subject: "7:mathe". */
export type CourseKey = TargetLang | `${number}:${SubjectKey}`;
/** The key of stored progress: a target language, or "school:7:mathe". */
export type ProgressCourseKey = string;

export interface VocabItem {
	word: string;
	translation: LocalizedText;
	example?: string;
	gender?: 'm' | 'f' | 'n';
}

export interface StoryIntro {
	character: LocalizedText;
	location: LocalizedText;
	sceneSetting: LocalizedText;
	sceneSettingTranslation: LocalizedText;
	image?: string;
	nextChapterTeaser?: LocalizedText;
	vocabPreview: VocabItem[];
}

export interface DialogLine {
	speaker: string;
	text: LocalizedText;
	translation?: LocalizedText;
}

export type TeachMoment =
	| { type: 'grammar-tip'; title: LocalizedText; grammarTip: LocalizedText; examples: LocalizedText[] }
	| { type: 'dialog'; title: LocalizedText; dialog: DialogLine[]; grammarTip?: LocalizedText }
	| { type: 'vocab-intro'; title: LocalizedText; vocabItems: VocabItem[] };

export interface RubricCriterion {
	name: string;
	description: string;
	maxPoints: number;
}
export interface Rubric {
	criteria: RubricCriterion[];
	totalMaxPoints: number;
}
export interface MatchPair {
	left: LocalizedText;
	right: LocalizedText;
}

interface ExerciseBase {
	id: string;
	level: CefrLevel;
	topic?: LocalizedText;
	explanation?: LocalizedText;
	hint?: LocalizedText;
	translationHints?: Record<string, string>;
	/** What the tutor is told about the exercise's subject. */
	subject?: string;
	tags?: string[];
}

export interface MultipleChoice extends ExerciseBase {
	type: 'multiple-choice';
	prompt: LocalizedText;
	options: LocalizedText[];
	correctIndex: number;
}
export interface FillBlank extends ExerciseBase {
	type: 'fill-blank';
	prompt: LocalizedText;
	answer: LocalizedText;
	acceptableAnswers?: LocalizedText[];
	placeholder?: string;
}
export interface TrueFalse extends ExerciseBase {
	type: 'true-false';
	statement: LocalizedText;
	isTrue: boolean;
	correction?: LocalizedText;
}
export interface Reorder extends ExerciseBase {
	type: 'reorder';
	instruction?: LocalizedText;
	words: LocalizedText[];
	correctOrder: LocalizedText[];
}
export interface SpotError extends ExerciseBase {
	type: 'spot-error';
	/** Lists from outside may lack the sentence or the index: then no word is the right one. */
	sentence?: LocalizedText;
	errorWordIndex?: number;
	correction: LocalizedText;
}
export interface Matching extends ExerciseBase {
	type: 'matching';
	instruction: LocalizedText;
	pairs: MatchPair[];
}
export interface FreeText extends ExerciseBase {
	type: 'free-text';
	prompt: LocalizedText;
	instruction: LocalizedText;
	minWords: number;
	maxWords: number;
	rubric: Rubric;
	exampleAnswer?: string;
	writingType?: string;
}
export interface Translation extends ExerciseBase {
	type: 'translation';
	sourceLanguage: string;
	prompt: LocalizedText;
	answer: string;
	acceptableAnswers?: string[];
}
export interface PhotoMath extends ExerciseBase {
	type: 'photo-math';
	task: LocalizedText;
	instruction: LocalizedText;
	mathTopic: LocalizedText;
	difficulty?: number;
	rubric: Rubric;
	solution: string;
	solutionSteps: string[];
}
export interface AudioQuestion extends ExerciseBase {
	type: 'audio-quiz' | 'listening-comprehension';
	prompt: LocalizedText;
	options: LocalizedText[];
	correctIndex: number;
	transcript?: string;
}
export interface ContextCompletion extends ExerciseBase {
	type: 'context-completion';
	dialog: DialogLine[];
	wordBank: LocalizedText[];
	blanks: string[];
}

export type Exercise =
	| MultipleChoice
	| FillBlank
	| TrueFalse
	| Reorder
	| SpotError
	| Matching
	| FreeText
	| Translation
	| PhotoMath
	| AudioQuestion
	| ContextCompletion;
export type ExerciseType = Exercise['type'];

/** What a widget reports: the choice, the typed text, the placed words … or "__idk__" for "I don't know". */
export type ExerciseAnswer = string | number | LocalizedText[] | null;
export const IDK_ANSWER = '__idk__';

export type LessonType = 'vocab' | 'practice' | 'mixed' | 'boss' | 'klassenarbeit';

export interface Lesson {
	id: number;
	title: LocalizedText;
	type: LessonType;
	estimatedMinutes: number;
	teachMoment?: TeachMoment;
	exercises: Exercise[];
}

export interface SchoolInfo {
	subject: SubjectKey;
	gradeLevel: number;
}

export interface Chapter {
	id: number;
	level: CefrLevel;
	/** The title itself. */
	titleKey: LocalizedText;
	description: LocalizedText;
	icon: string;
	targetLanguage: string;
	estimatedMinutes: number;
	grammarTopics: LocalizedText[];
	school?: SchoolInfo;
	storyIntro?: StoryIntro;
	vocabulary: VocabItem[];
	lessons: Lesson[];
}

export interface CourseModule {
	/** In ascending id order. */
	allChapters: Chapter[];
	/** Scenes that take the place of the chapters' own, by chapter id. */
	storyIntros?: Record<number, StoryIntro>;
}

/** A lesson as lists show it. */
export interface LessonOutline extends Omit<Lesson, 'teachMoment' | 'exercises'> {
	exerciseCount: number;
	/** Words that it teaches and the chapter's list lacks. */
	extraWords: VocabItem[];
}

/** A chapter as all screens know it. What is done in its lessons comes later. */
export interface ChapterOutline extends Omit<Chapter, 'lessons'> {
	lessons: LessonOutline[];
}

export interface LessonProgress {
	lessonId: number;
	completed: boolean;
	/** Best accuracy, 0 to 100. */
	accuracy: number;
	/** Best XP of a run, 20 to 45. */
	xpEarned: number;
	completedAt?: string;
	attempts: number;
}

export interface ChapterProgress {
	chapterId: number;
	/** The whole course key, "school:7:mathe" too. */
	targetLanguage: ProgressCourseKey;
	lessonProgress: LessonProgress[];
	completed: boolean;
	stars: number;
	bestAccuracy: number;
	totalXpEarned: number;
	startedAt: string;
	completedAt?: string;
}

/** What a run through a lesson gave. Skipped exercises are not counted in `totalExercises`. */
export interface LessonResult {
	chapterId: number;
	lessonId: number;
	totalExercises: number;
	correctCount: number;
	accuracy: number;
	timeMs: number;
	newVocabLearned: number;
	/** Longest run of right answers. */
	perfectStreak: number;
}
