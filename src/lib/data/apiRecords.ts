// What app and server send each other, and the server's page data.
import type { CefrLevel, ProgressCourseKey, Rubric, SubjectKey, TargetLang, UiLang, UserMode } from './types';

/** ISO 8601 in UTC with milliseconds. */
export type Time = string;
/** UTC date, "2026-03-05". */
export type Day = string;
/** Unix seconds, in crew records only. */
export type Seconds = number;

/** Goes into the page data: nothing secret, nothing more. */
export interface AuthUser {
	id: string;
	name: string;
}

/** Token and user when it went well, else the error. */
export interface AuthResult {
	token?: 'cookie';
	user?: AuthUser;
	error?: string;
}

export interface UserPreferences {
	uiLanguage: UiLang;
	targetLanguage: TargetLang;
	cefrLevel: CefrLevel;
	soundEnabled: boolean;
	hapticsEnabled: boolean;
	dailyReminderEnabled: boolean;
	/** "09:00" */
	dailyReminderTime: string;
	feedQuestionsPerSet: number;
	theme: 'light' | 'dark' | 'system';
	/** Test it before reading the next two: adults may keep old values. */
	userMode: UserMode;
	/** 5 to 13. */
	gradeLevel: number | null;
	/** In the order in which they were chosen. */
	schoolSubjects: SubjectKey[];
	/** Whatever else is stored is kept and handed back. */
	[other: string]: unknown;
}

export interface OnboardingSubmission {
	motivation: 'school' | 'career' | 'travel' | 'culture' | 'challenge' | 'love' | 'relocation';
	targetLanguage: TargetLang;
	cefrLevel: CefrLevel;
	dailyXpGoal: 30 | 50 | 100 | 200;
	userMode: UserMode;
	/** This and the next one for pupils only. */
	schoolSubjects?: SubjectKey[];
	gradeLevel?: number;
}

/** A lesson's result, or a whole chapter's: `saveProgress` on the server tells them apart. */
export interface ProgressPost {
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

/** `targetLanguage` is the language preference, for school chapters too. */
export type ActivityReport = { xp: number; targetLanguage: TargetLang } & (
	| {
			type: 'lesson';
			/** The accuracy is this run's, not the best one. */
			metadata: { chapterId: number; lessonId: number; accuracy: number };
	  }
	| {
			type: 'vocab';
			metadata: {
				/** 1 to 15. */
				reviewed: number;
				correct: number;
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
	/** Whole percent. */
	avgAccuracy?: number;
	totalStars?: number;
	level: CefrLevel;
}

export interface StreakInfo {
	streak: {
		current: number;
		longest: number;
		status: 'active' | 'at_risk' | 'frozen' | 'recoverable' | 'broken';
		autoFreezeApplied: boolean;
		/** Only while the status is "recoverable". */
		recoveryDeadline?: Time;
	};
	freeze: { available: number; maxFreezes: number; xpCost: number; canBuy: boolean; totalUsed: number };
	/** The balance that can be spent. */
	totalXP: number;
}

export interface BuyFreezeResult {
	ok: boolean;
	freezesAvailable: number;
	newBalance: number;
}

/** Some fields have two names. Where both are there, the first one wins. */
export interface PoolQuestion {
	id: string | number;
	level: CefrLevel;
	topic: string;
	question?: string;
	prompt?: string;
	options?: string[];
	/** The options as a JSON list. */
	choicesJson?: string;
	/** The place of the right option. */
	correctAnswer?: number;
	answerIndex?: number;
	explanation?: string;
	hint?: string;
}

export interface AnalysisRequest {
	/** 3 to 50 answers, newest first. */
	history: { topic: string; questionType: string; correct: boolean; timeMs: number; level: CefrLevel }[];
	targetLanguage: TargetLang;
	currentLevel: CefrLevel;
	uiLanguage: UiLang;
}

export interface AnalysisResult {
	/** "deepseek" stands for the AI service, whatever its model. Only its analyses have the "AI" badge. */
	source: 'deepseek' | 'rules';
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
	/** "freier_text" when the exercise names none. */
	writingType: string;
	subject: 'ethik' | 'geschichte' | 'biologie' | 'deutsch';
}

export interface FreeTextGrade {
	/** From 60 on a text counts as right, from 50 on a photographed calculation. */
	percent: number;
	totalScore: number;
	maxScore: number;
	criteria: GradeCriterion[];
	overallFeedback: string;
}

export interface PhotoMathGradeRequest {
	/** A whole data URL: "data:image/jpeg;base64,…" or another image type. */
	imageBase64: string;
	task: string;
	solution: string;
	solutionSteps: string[];
	rubric: Rubric;
	/** As the exercise has it: plain, or texts by language code. */
	mathTopic: string | Record<string, string>;
}

export interface PhotoMathGrade extends FreeTextGrade {
	/** Empty when nothing could be read. */
	recognizedWork: string;
	errors: { step: string; actual: string; expected: string; hint: string }[];
	/** Short names of topics. */
	weaknesses: string[];
}

export interface TutorRequest {
	/** Oldest first. They begin with the tutor's greeting, and hold what the app said when a reply failed. */
	messages: { role: 'user' | 'assistant'; content: string }[];
	targetLanguage: TargetLang;
	uiLanguage: UiLang;
	cefrLevel: CefrLevel;
	/** A chip's text, or `VOCAB_PRACTICE_TOPIC`. */
	topic?: string;
	learnerProfile?: LearnerProfile;
	stream: true;
	userMode: UserMode;
	gradeLevel: number | null;
	schoolSubjects: SubjectKey[];
}

export interface TranslateOnlyRequest {
	/** 'Translate the following to English: "…"', or with a language's code in place of "English". */
	messages: [{ role: 'user'; content: string }];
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
	/** Up to 45. */
	recentVocab: { word: string; translation: string }[];
	/** Up to 25. */
	currentVocab: { word: string; translation: string }[];
	/** Up to 15, with the share of right answers in whole percent. */
	weakVocab: { word: string; correctRate: number }[];
	/** Up to 15. */
	grammarCovered: string[];
	/** Up to 8. */
	chapterTopics: { id: number; title: string; description: string }[];
}

/** An empty field counts as absent. */
export interface TutorReply {
	reply?: string;
	correction?: string;
	translation?: string;
	grammarTip?: string;
	suggestedReplies?: { text: string; translation: string }[];
	/** `word` is as the learner wrote it. */
	wrongVocab?: { word: string; correction: string; translation: string }[];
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
	/** In minutes. */
	readingTime: number;
	tags?: string[];
	/** Language articles have this and the next one. */
	level?: CefrLevel;
	targetLang?: TargetLang;
	/** A key of `ARTICLE_SUBJECTS`. School articles have this and the next two. */
	subject?: string;
	grade?: number;
	difficulty?: 'easy' | 'medium' | 'hard';
}

export interface Article extends ArticleCard {
	/** In the markup that `$lib/reader/markup` reads. */
	body: string;
	publishedAt: Time;
	tutorPrompt?: string;
	/** The id of a chapter. */
	chapterRef?: number;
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
	/** 1 to 10. */
	priority: number;
	/** An agent's id. */
	assignedTo: string | null;
	createdBy: string;
	files: string[];
	createdAt: Seconds;
	updatedAt: Seconds;
}

export interface CrewHistoryMessage {
	id: string;
	/** "user", "system" or an agent's id. */
	fromId: string;
	content: string;
	createdAt: Seconds;
	/** "vote-pending" is never stored. */
	metadata?: { type?: 'vote-pending' | 'vote-result' | 'vote-error' };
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
	/** 0 to 1. */
	confidence: number;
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
	/** 0 where nothing was waited for. */
	latencyMs: number;
}

/** Costs are in US dollars. */
export interface CostShare {
	cost: number;
	calls: number;
	tokens: number;
}

/** The shares are listed by name. */
export interface CostSummary {
	totalCost: number;
	totalTokens: number;
	byProvider: Record<string, CostShare>;
	byAgent: Record<string, CostShare>;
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
