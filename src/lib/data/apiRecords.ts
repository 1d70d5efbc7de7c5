// What app and server send each other, and the server's page data.
import type { CefrLevel, ProgressCourseKey, Rubric, SubjectKey, TargetLang, UiLang, UserMode } from './types';

/** ISO 8601 in UTC with milliseconds. */
export type Time = string;
/** UTC date, "2026-03-05". */
export type Day = string;
/** Unix seconds, in crew records only. */
export type Seconds = number;

export interface AuthUser {
	id: string;
	name: string;
} // goes into page data: nothing secret, nothing more

export interface AuthResult {
	token?: 'cookie';
	user?: AuthUser; // ok: always both
	error?: string; // not ok
}

export interface UserPreferences {
	uiLanguage: UiLang;
	targetLanguage: TargetLang;
	cefrLevel: CefrLevel;
	soundEnabled: boolean;
	hapticsEnabled: boolean;
	dailyReminderEnabled: boolean;
	dailyReminderTime: string; // "09:00"
	feedQuestionsPerSet: number; // 10
	theme: 'light' | 'dark' | 'system';
	userMode: UserMode; // test it before reading the next two: adults may keep old values
	gradeLevel: number | null; // 5 to 13
	schoolSubjects: SubjectKey[]; // in the order chosen
	[other: string]: unknown; // kept and handed back
}

export interface OnboardingSubmission {
	motivation: 'school' | 'career' | 'travel' | 'culture' | 'challenge' | 'love' | 'relocation';
	targetLanguage: TargetLang;
	cefrLevel: CefrLevel;
	dailyXpGoal: 30 | 50 | 100 | 200;
	userMode: UserMode;
	schoolSubjects?: SubjectKey[]; // pupils only
	gradeLevel?: number; // pupils only, 5 to 13
}

export interface ProgressPost {
	// how to read it: `saveProgress` on the server
	targetLanguage: ProgressCourseKey;
	chapterId: number;
	lessonId: number;
	accuracy: number;
	xpEarned: number;
	chapterCompleted: boolean;
	chapterStars: number;
	chapterBestAccuracy: number;
	chapterTotalXp: number;
}

export interface ProgressAnswer {
	// both lists and every figure always present
	chapters: {
		chapterId: number;
		completed: boolean;
		stars: number;
		bestAccuracy: number;
		totalXpEarned: number;
		startedAt: Time | null;
		completedAt: Time | null;
	}[];
	lessons: {
		chapterId: number;
		lessonId: number;
		completed: boolean;
		accuracy: number;
		xpEarned: number;
		attempts: number;
		completedAt: Time | null;
	}[];
}

export type ActivityReport = { xp: number; targetLanguage: TargetLang } & ( // the language preference, for school chapters too
	| { type: 'lesson'; metadata: { chapterId: number; lessonId: number; accuracy: number } } // accuracy of this run
	| {
			type: 'vocab';
			metadata: {
				reviewed: number;
				correct: number; // 1 to 15; 0 to reviewed
				mode: 'flashcard' | 'typing' | 'multiple-choice' | 'listening';
			};
	  }
);

export interface ActivitySummary {
	todayXP: number;
	totalXP: number;
	streak: number;
	longestStreak: number;
	displayName: string;
}
export interface HeatmapDay {
	date: Day;
	xp: number;
}

export interface ServerProfileStats {
	totalXP: number;
	completedLessons: number;
	completedChapters: number;
	avgAccuracy?: number; // whole percent
	totalStars?: number;
	level: CefrLevel;
}

export interface StreakInfo {
	streak: {
		current: number;
		longest: number;
		status: 'active' | 'at_risk' | 'frozen' | 'recoverable' | 'broken';
		autoFreezeApplied: boolean;
		recoveryDeadline?: Time;
	}; // deadline: "recoverable" only
	freeze: { available: number; maxFreezes: number; xpCost: number; canBuy: boolean; totalUsed: number };
	totalXP: number; // the balance that can be spent
}
export interface BuyFreezeResult {
	ok: boolean;
	freezesAvailable: number;
	newBalance: number;
}

export interface PoolQuestion {
	// the first name of a pair wins
	id: string | number;
	level: CefrLevel;
	topic: string;
	question?: string;
	prompt?: string;
	options?: string[];
	choicesJson?: string; // the options, or a JSON list of them
	correctAnswer?: number;
	answerIndex?: number; // index of the right option
	explanation?: string;
	hint?: string;
}

export interface AnalysisRequest {
	history: { topic: string; questionType: string; correct: boolean; timeMs: number; level: CefrLevel }[]; // 3 to 50, newest first
	targetLanguage: TargetLang;
	currentLevel: CefrLevel;
	uiLanguage: UiLang;
}
export interface AnalysisResult {
	source: 'deepseek' | 'rules'; // "deepseek": written by the AI service, whatever its model; it alone shows the "AI" badge
	motivationalMessage: string;
	weaknesses: { severity: 'high' | 'medium' | 'low'; topic: string; tip: string }[];
	strengths: string[];
	suggestedFocus?: string;
}

export interface GradeCriterion {
	name: string;
	score: number;
	maxPoints: number;
	feedback: string;
}

export interface FreeTextGradeRequest {
	text: string;
	prompt: string;
	instruction: string;
	rubric: Rubric;
	writingType: string; // "freier_text" when the exercise names none
	subject: 'ethik' | 'geschichte' | 'biologie' | 'deutsch';
}
export interface FreeTextGrade {
	percent: number; // 0 to 100; right from 60
	totalScore: number;
	maxScore: number;
	criteria: GradeCriterion[];
	overallFeedback: string;
}

export interface PhotoMathGradeRequest {
	imageBase64: string; // a whole data URL: "data:image/jpeg;base64,…" or another image type
	task: string;
	solution: string;
	solutionSteps: string[];
	rubric: Rubric;
	mathTopic: string | Record<string, string>; // as stored: plain, or texts by language code
}
export interface PhotoMathGrade extends FreeTextGrade {
	// right from 50
	recognizedWork: string; // may be empty
	errors: { step: string; actual: string; expected: string; hint: string }[];
	weaknesses: string[]; // short topic names
}

export interface TutorRequest {
	messages: { role: 'user' | 'assistant'; content: string }[]; // oldest first; begins with the tutor's greeting, holds earlier failure texts
	targetLanguage: TargetLang;
	uiLanguage: UiLang;
	cefrLevel: CefrLevel;
	topic?: string; // a chip's text, or "__vocab_practice__"
	learnerProfile?: LearnerProfile;
	stream: true;
	userMode: UserMode;
	gradeLevel: number | null;
	schoolSubjects: SubjectKey[];
}
export interface TranslateOnlyRequest {
	messages: [{ role: 'user'; content: string }]; // Translate the following to English: "…" (or a UiLang code in place of English)
	targetLanguage: TargetLang;
	uiLanguage: UiLang;
	cefrLevel: CefrLevel;
	translateOnly: true;
	stream: false;
}
export interface LearnerProfile {
	completedChapters: number;
	totalChapters: number;
	strongVocabCount: number;
	currentChapter?: { id: number; title: string; lesson: number; totalLessons: number };
	recentVocab: { word: string; translation: string }[]; // up to 45
	currentVocab: { word: string; translation: string }[]; // up to 25
	weakVocab: { word: string; correctRate: number }[]; // up to 15, whole percent
	grammarCovered: string[]; // up to 15
	chapterTopics: { id: number; title: string; description: string }[]; // up to 8
}
export interface TutorReply {
	// missing or empty counts as absent
	reply?: string;
	correction?: string;
	translation?: string;
	grammarTip?: string;
	suggestedReplies?: { text: string; translation: string }[];
	wrongVocab?: { word: string; correction: string; translation: string }[]; // word: as the learner wrote it
}
export interface TutorStreamEvent {
	token?: string;
	done?: true;
	parsed?: TutorReply;
	error?: string;
}

export interface ArticleCard {
	slug: string;
	mode: 'school' | 'language';
	title: string;
	description: string;
	category: string;
	coverEmoji: string;
	readingTime: number; // whole minutes
	tags?: string[];
	level?: CefrLevel;
	targetLang?: TargetLang; // language articles; targetLang always present there
	subject?: string;
	grade?: number; // school articles; subject: a key of `ARTICLE_SUBJECTS`, grade 5 to 13
	difficulty?: 'easy' | 'medium' | 'hard';
}
export interface Article extends ArticleCard {
	body: string; // the line markup
	publishedAt: Time;
	tutorPrompt?: string;
	chapterRef?: number; // a chapter id
}
export type RelatedArticle = Pick<ArticleCard, 'slug' | 'coverEmoji' | 'title' | 'category' | 'readingTime'>;

export interface CrewAgent {
	id: string;
	role: 'mr' | 'big' | 'worker';
	name: string;
	status: 'sleeping' | 'awake' | 'working' | 'error';
	config: { provider: string; model: string; temperature: number };
}
export type TaskStatus = 'pending' | 'in-progress' | 'voting' | 'review' | 'completed' | 'rejected';
export interface CrewTask {
	id: string;
	title: string;
	description: string;
	status: TaskStatus;
	priority: number; // 1 to 10
	assignedTo: string | null; // an agent's id
	createdBy: string;
	files: string[];
	createdAt: Seconds;
	updatedAt: Seconds;
}
export interface CrewHistoryMessage {
	id: string;
	fromId: string; // "user", "system" or an agent's id
	content: string;
	createdAt: Seconds;
	metadata?: { type?: 'vote-pending' | 'vote-result' | 'vote-error' }; // the server never stores "vote-pending"
}
export interface CrewConversation {
	conversationId: string;
	lastMessage: string;
}
export interface AgentVote {
	agentName: string;
	vote: 'approve' | 'reject' | 'needs-discussion';
	reasoning: string;
	provider: string;
	latencyMs: number;
	confidence: number; // 0 to 1
}
export interface VoteResult {
	proposal: string;
	outcome: 'approved' | 'rejected' | 'needs-discussion';
	summary: string;
	votes: AgentVote[];
}
export interface ActivityEntry {
	eventType: 'llm_call' | 'chat' | 'vote' | 'task_create' | 'wake' | 'error' | 'system';
	agentId?: string;
	createdAt: Seconds;
	description: string;
	provider?: string;
	model?: string;
	tokensUsed: number;
	costUsd: number;
	latencyMs: number; // 0 where it does not apply
}
export type CostShare = { cost: number; calls: number; tokens: number };
export interface CostSummary {
	totalCost: number;
	totalTokens: number; // US dollars
	byProvider: Record<string, CostShare>;
	byAgent: Record<string, CostShare>; // keys: provider's name, agent's name
}
export interface CrewDashboard {
	stats: {
		totalMessages: number;
		totalTasks: number;
		completedTasks: number;
		activeWorkers: number;
		pendingVotes: number;
	};
	agents: CrewAgent[];
	tasks: CrewTask[];
	recentMessages: CrewHistoryMessage[];
}
