// Where the feed's questions come from: the pupil's school courses, the server's pool, or the question banks and the
// course of the target language.
import { courseRegistry } from '$lib/data/courseRegistry.svelte';
import { LOCAL_QUESTION_BANKS } from '$lib/data/questionBanks';
import {
	CEFR_LEVELS,
	type CefrLevel,
	type ChapterOutline,
	type Exercise,
	type SubjectKey,
	type TargetLang
} from '$lib/data/types';
import { resolveText } from '$lib/i18n/resolveText';
import { pageIsIdle } from '$lib/shell/pageIsIdle';
import { shuffle } from '$lib/shell/random';
import { srsStore } from '$lib/stores/srs.svelte';
import {
	adaptiveWeight,
	BATCH_SIZE,
	drawBatch,
	isStruggling,
	levelWindow,
	PICKS_PER_BATCH,
	schoolWeight,
	type PickState
} from './picks';
import { isListening, normalizePoolQuestion, toFeedQuestion, type FeedQuestion } from './questions';
import { feedState as session } from './state.svelte';

/** A silent server keeps nobody from practising for longer. */
const POOL_PATIENCE = 4000;
const REMEMBERED_TYPES = 7;

// None of them keeps an empty list: a course that is not there yet can still arrive.
const bankQuestions = new Map<string, FeedQuestion[]>();
const schoolQuestions = new Map<string, FeedQuestion[]>();
const courseQuestions = new WeakMap<ChapterOutline, FeedQuestion[]>();

/** Puts one batch more into the session's queue. Never fails. */
export async function loadMoreQuestions(): Promise<void> {
	const { start, targetLanguage, level } = session;
	let batch: FeedQuestion[];
	if (session.isSchoolMode && session.memory.schoolPool.length > 0) {
		batch = pickSchoolBatch();
	} else {
		const [pooled] = await Promise.all([fetchPool(targetLanguage, level), loadBanks(targetLanguage)]);
		const { cap } = levelWindow(level, session.combo, false);
		// The first question has precedence. Without banks the course has to do.
		if (pooled.length > 0 || bankQuestions.has(targetLanguage)) {
			void pageIsIdle().then(() => loadCourseExercises(targetLanguage, cap));
		} else await loadCourseExercises(targetLanguage, cap);
		if (start !== session.start) return;
		batch = pooled.length > 0 ? pooled : pickAdaptiveBatch(targetLanguage, level);
	}
	session.append(srsStore.reorderQueue(batch, targetLanguage));
}

async function fetchPool(targetLanguage: string, level: CefrLevel): Promise<FeedQuestion[]> {
	const query = `target=${targetLanguage}&level=${level}&limit=${BATCH_SIZE}`;
	try {
		const response = await fetch(`/api/quiz/pool?${query}`, { signal: AbortSignal.timeout(POOL_PATIENCE) });
		if (!response.ok) return [];
		const { questions } = await response.json();
		return Array.isArray(questions) ? questions.map((item) => normalizePoolQuestion(item, level)) : [];
	} catch (error) {
		console.error('Failed to fetch questions:', error);
		return [];
	}
}

/** Fetches the language's question banks. Without a network the course's exercises have to do. */
export async function loadBanks(targetLanguage: string): Promise<void> {
	if (bankQuestions.has(targetLanguage)) return;
	try {
		const banks = (await LOCAL_QUESTION_BANKS[targetLanguage as TargetLang]?.()) ?? [];
		const questions = banks.flat().map((question) => toFeedQuestion(question));
		if (questions.length > 0) bankQuestions.set(targetLanguage, questions);
	} catch (error) {
		console.error('Failed to fetch questions:', error);
	}
}

async function exercisesOf(chapter: ChapterOutline): Promise<Exercise[]> {
	return (await courseRegistry.loadLessons(chapter)).flatMap(({ exercises }) => exercises);
}

/** Fetches the course's exercises up to a level. They join the draws when they have arrived. */
async function loadCourseExercises(targetLanguage: string, cap: number): Promise<void> {
	try {
		await courseRegistry.loadChapters(targetLanguage);
		for (const chapter of courseRegistry.getChapters(targetLanguage)) {
			if (courseQuestions.has(chapter) || levelPlace(chapter) > cap) continue;
			courseQuestions.set(
				chapter,
				(await exercisesOf(chapter)).map((one) => toFeedQuestion(one))
			);
		}
	} catch (error) {
		console.error('Failed to fetch questions:', error);
	}
}

export function getCourseExercises(targetLanguage: string): FeedQuestion[] {
	return courseRegistry.getChapters(targetLanguage).flatMap((chapter) => courseQuestions.get(chapter) ?? []);
}

/** The exercises of a school course, in random order. */
export async function loadSchoolQuestions(grade: number, subject: SubjectKey): Promise<FeedQuestion[]> {
	const key = `${grade}:${subject}`;
	if (!schoolQuestions.has(key)) {
		await courseRegistry.loadSchoolChapters(grade, subject);
		const lessons = await Promise.all(courseRegistry.getSchoolChapters(grade, subject).map(exercisesOf));
		const questions = lessons
			.flat()
			.filter((exercise) => !isListening(exercise))
			.map((exercise) => toFeedQuestion(exercise, { _schoolGrade: grade, _schoolSubject: subject }));
		if (questions.length > 0) schoolQuestions.set(key, questions);
	}
	return shuffle(schoolQuestions.get(key) ?? []);
}

const levelPlace = ({ level }: { level: CefrLevel }) => CEFR_LEVELS.indexOf(level);

/** All questions of the language up to a level, each once, in random order. */
export function buildLocalQuestionSet(targetLanguage: string, highest: CefrLevel): FeedQuestion[] {
	const cap = CEFR_LEVELS.indexOf(highest);
	const known = new Set<string>();
	const isNew = (question: FeedQuestion) => {
		const prompt = 'prompt' in question ? resolveText(question.prompt) : '';
		const statement = 'statement' in question ? resolveText(question.statement) : '';
		if (!prompt && !statement) return true;
		const key = `${question.type}::${prompt}${statement}`;
		return !known.has(key) && known.add(key);
	};
	const all = [...(bankQuestions.get(targetLanguage) ?? []), ...getCourseExercises(targetLanguage)];
	return shuffle(
		all.filter((question) => isNew(question) && !isListening(question) && levelPlace(question) <= cap)
	);
}

/** What the weights depend on, as it is before a draw. */
const pickState = (): PickState => {
	const { memory, answers, schoolSubjects } = session;
	return { ...memory, answers, schoolSubjects };
};

export function pickSchoolBatch(): FeedQuestion[] {
	const state = pickState();
	const all = session.memory.schoolPool.filter((question) => !isListening(question));
	return draw(unseen(all), (question) => schoolWeight(question, state));
}

export function pickAdaptiveBatch(targetLanguage: string, level: CefrLevel): FeedQuestion[] {
	const state = pickState();
	const { lower, upper, cap } = levelWindow(level, session.combo, isStruggling(state.answers));
	const candidates = unseen(buildLocalQuestionSet(targetLanguage, CEFR_LEVELS[cap]));
	let fitting = candidates.filter((one) => levelPlace(one) >= lower && levelPlace(one) <= upper);
	if (fitting.length < BATCH_SIZE) fitting = candidates.filter((one) => levelPlace(one) <= upper);
	const weakTopics = new Set(
		srsStore
			.getTopicDifficulties(targetLanguage)
			.filter(({ accuracy, totalAttempts }) => accuracy < 60 && totalAttempts >= 3)
			.map(({ topic }) => topic)
	);
	return draw(fitting, (question) => adaptiveWeight(question, state, weakTopics));
}

/** What this session has not drawn yet. Once it has drawn everything, it begins anew; the latest ones wait. */
function unseen(questions: FeedQuestion[]): FeedQuestion[] {
	const { seenQuestionIds } = session.memory;
	const without = (ids: Set<string>) => questions.filter(({ id }) => !ids.has(id));
	const rest = without(seenQuestionIds);
	if (rest.length > 0) return rest;
	seenQuestionIds.clear();
	const earlier = without(new Set(session.questions.slice(-PICKS_PER_BATCH).map(({ id }) => id)));
	return earlier.length > 0 ? earlier : questions;
}

function draw(candidates: FeedQuestion[], weigh: (question: FeedQuestion) => number): FeedQuestion[] {
	const { memory } = session;
	const batch = drawBatch(candidates, weigh);
	for (const { id } of batch) memory.seenQuestionIds.add(id);
	memory.recentTypes = [...memory.recentTypes, ...batch.map(({ type }) => type)].slice(-REMEMBERED_TYPES);
	return batch;
}
