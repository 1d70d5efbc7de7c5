// The feed's one session: starts it, scores answers and leads from question to question. Nothing of it is stored;
// what lasts is in the practice memory.
import type { CefrLevel, ExerciseAnswer, SubjectKey } from '$lib/data/types';
import { shuffle } from '$lib/shell/random';
import { srsStore } from '$lib/stores/srs.svelte';
import { BATCH_SIZE } from './picks';
import { getCorrectAnswer } from './questions';
import { calcAnswerXp, SUMMARY_EVERY } from './scoring';
import { feedState as session, type FeedMode, type FeedState } from './state.svelte';
import { loadMoreQuestions, loadSchoolQuestions, pickSchoolBatch } from './supply';

const ADVANCE_DELAY_MS = 200;
/** From this many answers on, a topic says more about the learner than the settings do. */
const TELLING_ATTEMPTS = 3;

let pendingStep: ReturnType<typeof setTimeout> | undefined;

function begin(mode: FeedMode): void {
	clearTimeout(pendingStep);
	session.reset(mode);
	srsStore.init();
}

function initSession(targetLanguage: string, level: CefrLevel): void {
	begin({ targetLanguage, level, isSchoolMode: false, schoolSubjects: [] });
	const topics = srsStore.getTopicDifficulties(targetLanguage);
	if (topics.some(({ totalAttempts }) => totalAttempts >= TELLING_ATTEMPTS)) {
		session.level = srsStore.getSuggestedLevel(targetLanguage);
	}
	void loadMoreQuestions();
}

/** Answers of pupils count as German ones. */
async function initSchoolSession(grade: number, subjects: readonly SubjectKey[]): Promise<void> {
	begin({ targetLanguage: 'de', level: 'A1', isSchoolMode: true, schoolSubjects: subjects });
	const { start } = session;
	const names = subjects.join(', ');
	try {
		const courses = await Promise.all(subjects.map((subject) => loadSchoolQuestions(grade, subject)));
		if (start !== session.start) return;
		const questions = shuffle(courses.flat());
		if (questions.length > 0) {
			session.memory.schoolPool = questions;
			console.info(`[Feed] School mode: loaded ${questions.length} questions for Klasse ${grade} (${names})`);
			session.append(srsStore.reorderQueue(pickSchoolBatch(), 'de'));
			return;
		}
		console.warn(
			`[Feed] No school questions found for grade ${grade}, subjects: ${names}. Falling back to language pool.`
		);
	} catch (error) {
		if (start !== session.start) return;
		console.error('[Feed] Failed to load school questions:', error);
	}
	session.isSchoolMode = false;
	await loadMoreQuestions();
}

function submitAnswer(userAnswer: ExerciseAnswer, correct: boolean, shownAt: number): void {
	const question = session.currentQuestion;
	if (session.phase !== 'question' || session.isTransitioning || !question) return;
	// The device's clock can be set back.
	const timeMs = Math.max(0, Math.round(Date.now() - shownAt));
	if (correct) {
		session.combo++;
		session.maxCombo = Math.max(session.maxCombo, session.combo);
	} else {
		const topic = question.topic ?? 'general';
		session.combo = 0;
		const { topicMisses } = session.memory;
		topicMisses.set(topic, (topicMisses.get(topic) ?? 0) + 1);
	}
	const { combo, targetLanguage } = session;
	const xp = calcAnswerXp(correct, combo, timeMs);
	const correctAnswer = getCorrectAnswer(question);
	session.xpEarned += xp;
	session.xpJustEarned = xp;
	session.answers = [...session.answers, { correct, userAnswer, correctAnswer, question, timeMs }];
	session.selectedAnswer = userAnswer;
	session.phase = 'answered';
	srsStore.processAnswer(question, correct, timeMs, targetLanguage, combo, xp, userAnswer, correctAnswer);
}

/** A summary after every tenth answer, else the next question. */
function advance(): void {
	if (session.isTransitioning) return;
	if (session.phase === 'answered' && session.answers.length % SUMMARY_EVERY === 0) {
		session.phase = 'summary';
		return;
	}
	session.isTransitioning = true;
	pendingStep = setTimeout(() => {
		session.isTransitioning = false;
		showNextQuestion();
	}, ADVANCE_DELAY_MS);
}

function tapToAdvance(): void {
	if (session.phase === 'answered') advance();
}

function continueFeed(): void {
	if (session.phase !== 'summary') return;
	session.phase = 'question';
	advance();
}

/** Passes a question that can't be shown. It doesn't count as an answer. */
function skipQuestion(): void {
	if (session.currentQuestion && !session.isTransitioning) showNextQuestion();
}

function showNextQuestion(): void {
	session.currentIndex++;
	session.selectedAnswer = null;
	session.xpJustEarned = 0;
	session.phase = 'question';
	if (session.questions.length - session.currentIndex <= BATCH_SIZE) void loadMoreQuestions();
}

function updateSettings({ muteMode }: { muteMode?: boolean }): void {
	if (muteMode !== undefined) session.muteMode = muteMode;
}

/** The session as everybody may read it, and what can be done with it. */
export const feedStore = Object.assign(session as Readonly<FeedState>, {
	initSession,
	initSchoolSession,
	submitAnswer,
	advance,
	tapToAdvance,
	continueFeed,
	skipQuestion,
	updateSettings
});
