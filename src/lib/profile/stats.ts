// The figures of the profile: what the server knows of the account, joined with what the device knows.
import { ACHIEVEMENTS, type Achievement } from '$lib/data/achievements';
import type { ActivitySummary, ServerProfileStats } from '$lib/data/apiRecords';
import type { CefrLevel, ChapterProgress } from '$lib/data/types';
import type { SrsStats } from '$lib/stores/srsRules';

export type ActivityFigures = Omit<ActivitySummary, 'displayName'>;

export interface ProfileStats extends ActivityFigures {
	level: CefrLevel;
	completedLessons: number;
	completedChapters: number;
	totalStars: number;
	wordsLearned: number;
	/** Whole percent. */
	accuracy: number;
	/**
	 * Both topics are undefined as long as the memory lists none.
	 */
	strongestTopic?: string;
	weakestTopic?: string;
	/** Cards of the practice feed. */
	vocabDue: number;
}

/**
 * Stands in for a count of words: three completed lessons make 18, unless there are more cards
 * than that.
 */
const WORDS_PER_LESSON = 6;

/**
 * Both sides may have counted the same lessons, chapters or XP, so the larger figure is taken and
 * not the sum. Stars and level come from the server if it has answered: zero stars stand, while an
 * empty level becomes A1. For accuracy the device goes first, and the server's average serves when
 * no lesson is completed here.
 */
export function mergeProfileStats(
	server: Partial<ServerProfileStats> | null,
	activity: ActivityFigures,
	chapters: readonly ChapterProgress[],
	memory: SrsStats
): ProfileStats {
	// Completed lessons count even if their chapter isn't completed.
	const lessons = chapters.flatMap(({ lessonProgress }) =>
		lessonProgress.filter((lesson) => lesson.completed)
	);
	const finished = chapters.filter(({ completed }) => completed);
	const completedLessons = Math.max(server?.completedLessons ?? 0, lessons.length);
	return {
		...activity,
		totalXP: Math.max(
			server?.totalXP ?? 0,
			activity.totalXP,
			sum(chapters, (chapter) => chapter.totalXpEarned)
		),
		level: server ? server.level || 'A1' : levelEstimate(finished),
		completedLessons,
		completedChapters: Math.max(server?.completedChapters ?? 0, finished.length),
		totalStars: server?.totalStars ?? sum(chapters, (chapter) => chapter.stars),
		wordsLearned: Math.max(memory.totalCards, WORDS_PER_LESSON * completedLessons),
		accuracy: lessons.length
			? Math.round(sum(lessons, (lesson) => lesson.accuracy) / lessons.length)
			: (server?.avgAccuracy ?? 0),
		strongestTopic: memory.strongestTopics[0]?.topic,
		weakestTopic: memory.weakestTopics[0]?.topic,
		vocabDue: memory.dueNow
	};
}

function sum<Item>(items: readonly Item[], figure: (item: Item) => number): number {
	return items.reduce((total, item) => total + figure(item), 0);
}

function levelEstimate(finished: readonly ChapterProgress[]): CefrLevel {
	// The 0 covers an empty list, for which `Math.max` would give -Infinity.
	const highest = Math.max(0, ...finished.map(({ chapterId }) => chapterId));
	// The highest chapter decides, not how many there are: chapter 11 alone gives A2, chapters 1
	// to 10 together give A1.
	if (highest >= 21) return 'B1';
	return highest >= 11 ? 'A2' : 'A1';
}

export type AchievementRow = Achievement & { unlocked: boolean };

/** What the feed has announced stays unlocked: it knows figures that the profile doesn't. */
export function achievementRows(stats: ProfileStats, announced: ReadonlySet<string>): AchievementRow[] {
	// The profile has no source for these three. At zero, a check that needs more fails, and the
	// achievement unlocks through `announced` alone.
	const figures = { ...stats, perfectLessons: 0, feedAnswered: 0, tutorMessages: 0 };
	return ACHIEVEMENTS.map((achievement) => ({
		...achievement,
		unlocked: announced.has(achievement.id) || achievement.check(figures)
	}));
}
