// A learner's progress in the courses. Posts can be repeated, late or out of order, so records merge upwards.
import type { Kysely } from 'kysely';
import * as v from 'valibot';
import type { AuthUser, ProgressAnswer, ServerProfileStats } from '$lib/data/apiRecords';
import { FIRST_SCHOOL_CHAPTER_ID, lessonXp, mergeChapter } from '$lib/data/progressRules';
import type { ChapterProgress, TargetLang } from '$lib/data/types';
import { writeFor } from './accounts';
import { db } from './database';
import { soundEntries, whole } from './fields';
import { readPreferences } from './preferences';
import { Refusal } from './refusal';
import type { Tables } from './tables';

/** A perfect run. A post with more carries a whole chapter's XP. */
const MOST_LESSON_XP = lessonXp(100);
/** All courses together have about half as many. */
const MOST_CHAPTERS = 4000;

/** Without halves of emojis: the database would take them all for the same character. */
const CourseField = v.pipe(v.string(), v.regex(/^[^\p{Cc}\p{Cs}]{1,100}$/u));
const ChapterIdField = whole(1, 999_999);
/** Lessons are numbered within their chapter, which has about ten. */
const LessonIdField = whole(1, 50);
const PercentField = whole(0, 100);
const XpField = whole(0, 10_000);
const TimeField = v.pipe(
	v.string(),
	v.check((text) => !Number.isNaN(Date.parse(text))),
	v.transform((text) => new Date(text).toISOString())
);

export const ProgressPostBody = v.object({
	targetLanguage: CourseField,
	chapterId: ChapterIdField,
	lessonId: LessonIdField,
	accuracy: PercentField,
	xpEarned: XpField,
	chapterCompleted: v.boolean(),
	chapterStars: whole(0, 3),
	chapterBestAccuracy: PercentField,
	chapterTotalXp: XpField
});

const SyncedLesson = v.object({
	lessonId: LessonIdField,
	completed: v.boolean(),
	accuracy: PercentField,
	xpEarned: v.pipe(
		XpField,
		v.transform((xp) => Math.min(xp, MOST_LESSON_XP))
	),
	attempts: whole(0, 1_000_000),
	completedAt: v.fallback(v.optional(TimeField), undefined)
});
const SyncedChapter = v.object({
	chapterId: ChapterIdField,
	targetLanguage: CourseField,
	lessonProgress: soundEntries(SyncedLesson),
	completed: v.boolean(),
	stars: whole(0, 3),
	bestAccuracy: PercentField,
	totalXpEarned: XpField,
	startedAt: v.fallback(TimeField, () => new Date().toISOString()),
	completedAt: v.fallback(v.optional(TimeField), undefined)
});
/** Malformed records are left out, the others are stored. */
export const SyncBody = v.object({ chapters: soundEntries(SyncedChapter, MOST_CHAPTERS) });

/** Stores a lesson post, or a chapter post: that one names a lesson too, but all its figures are the chapter's. */
export async function saveProgress(
	account: AuthUser,
	post: v.InferOutput<typeof ProgressPostBody>
): Promise<void> {
	const { chapterId, lessonId, targetLanguage, accuracy, xpEarned } = post;
	const isLesson = xpEarned <= MOST_LESSON_XP;
	await writeFor(account, async (transaction) => {
		const now = new Date().toISOString();
		const known = (await storedChapters(transaction, account, targetLanguage)).get(keyOf(post));
		const attempts = known?.lessonProgress.find((lesson) => lesson.lessonId === lessonId)?.attempts ?? 0;
		const lesson = {
			lessonId,
			completed: true,
			accuracy,
			xpEarned,
			attempts: attempts + 1,
			completedAt: now
		};
		const chapter: ChapterProgress = {
			chapterId,
			targetLanguage,
			lessonProgress: isLesson ? [lesson] : [],
			completed: post.chapterCompleted,
			stars: post.chapterStars,
			bestAccuracy: post.chapterBestAccuracy,
			totalXpEarned: post.chapterTotalXp,
			startedAt: now,
			...(!isLesson && { completedAt: now })
		};
		await storeChapters(transaction, account, [mergeChapter(known ?? chapter, chapter)]);
	});
}

/** Merges all records of a device. XP and learning days come from reports alone, so none are added here. */
export async function syncProgress(account: AuthUser, chapters: ChapterProgress[]): Promise<void> {
	if (!chapters.length) return;
	await writeFor(account, async (transaction) => {
		const stored = await storedChapters(transaction, account);
		const changed = new Map<string, ChapterProgress>();
		for (const chapter of chapters) {
			const key = keyOf(chapter);
			const known = changed.get(key) ?? stored.get(key);
			const merged = mergeChapter(known ?? chapter, chapter);
			if (JSON.stringify(merged) !== JSON.stringify(known)) changed.set(key, merged);
		}
		await storeChapters(transaction, account, [...changed.values()]);
	});
}

export async function readProgress(account: AuthUser, course: string): Promise<ProgressAnswer> {
	const chapters = [...(await storedChapters(db(), account, course)).values()];
	return {
		chapters: chapters.map(({ chapterId, completed, stars, bestAccuracy, totalXpEarned, ...times }) => ({
			chapterId,
			completed,
			stars,
			bestAccuracy,
			totalXpEarned,
			startedAt: times.startedAt,
			completedAt: times.completedAt ?? null
		})),
		lessons: chapters.flatMap(({ chapterId, lessonProgress }) =>
			lessonProgress.map((lesson) => ({ ...lesson, chapterId, completedAt: lesson.completedAt ?? null }))
		)
	};
}

/** The figures of one course, or null while the account's level is unknown. */
export async function profileStats(
	account: AuthUser,
	course: TargetLang
): Promise<ServerProfileStats | null> {
	const level = (await readPreferences(account))?.cefrLevel;
	if (!level) return null;
	const chapters = [...(await storedChapters(db(), account, course)).values()];
	const lessons = chapters.flatMap(({ lessonProgress }) =>
		lessonProgress.filter(({ completed }) => completed)
	);
	return {
		totalXP: sum(chapters.map(({ totalXpEarned }) => totalXpEarned)),
		completedLessons: lessons.length,
		completedChapters: chapters.filter(({ completed }) => completed).length,
		...(lessons.length && {
			avgAccuracy: Math.round(sum(lessons.map(({ accuracy }) => accuracy)) / lessons.length)
		}),
		// A 0 would take the place of the stars that the device knows.
		...(chapters.length && { totalStars: sum(chapters.map(({ stars }) => stars)) }),
		level
	};
}

/** The most XP that a run through the lesson has brought. A school chapter's id tells its course by itself. */
export async function bestLessonXp(
	database: Kysely<Tables>,
	account: AuthUser,
	lesson: { targetLanguage: TargetLang; chapterId: number; lessonId: number }
): Promise<number> {
	const course = lesson.chapterId < FIRST_SCHOOL_CHAPTER_ID ? lesson.targetLanguage : undefined;
	const chapters = [...(await storedChapters(database, account, course, lesson.chapterId)).values()];
	const runs = chapters.flatMap(({ lessonProgress }) => lessonProgress);
	return Math.max(
		0,
		...runs.filter(({ lessonId }) => lessonId === lesson.lessonId).map(({ xpEarned }) => xpEarned)
	);
}

function sum(numbers: number[]): number {
	return numbers.reduce((total, number) => total + number, 0);
}

function keyOf({ targetLanguage, chapterId }: { targetLanguage: string; chapterId: number }): string {
	return `${chapterId} ${targetLanguage}`;
}

/** The account's records in ascending order: all, those of a course, or those with a chapter's id. */
async function storedChapters(
	database: Kysely<Tables>,
	account: AuthUser,
	course?: string,
	chapterId?: number
): Promise<Map<string, ChapterProgress>> {
	let query = database.selectFrom('chapters').select('record').where('accountId', '=', account.id);
	if (course !== undefined) query = query.where('course', '=', course);
	if (chapterId !== undefined) query = query.where('chapterId', '=', chapterId);
	const rows = await query.orderBy('chapterId').execute();
	return new Map(
		rows.map(({ record }) => {
			const chapter: ChapterProgress = JSON.parse(record);
			return [keyOf(chapter), chapter];
		})
	);
}

async function storeChapters(
	transaction: Kysely<Tables>,
	account: AuthUser,
	chapters: ChapterProgress[]
): Promise<void> {
	const rows = chapters.map((chapter) => ({
		accountId: account.id,
		course: chapter.targetLanguage,
		chapterId: chapter.chapterId,
		record: JSON.stringify(chapter)
	}));
	// A statement takes a limited number of values.
	for (let start = 0; start < rows.length; start += 1000) {
		await transaction
			.insertInto('chapters')
			.values(rows.slice(start, start + 1000))
			.onConflict((conflict) =>
				conflict
					.columns(['accountId', 'course', 'chapterId'])
					.doUpdateSet({ record: (row) => row.ref('excluded.record') })
			)
			.execute();
	}
	const { count } = await transaction
		.selectFrom('chapters')
		.select(({ fn }) => fn.countAll<number>().as('count'))
		.where('accountId', '=', account.id)
		.executeTakeFirstOrThrow();
	if (count > MOST_CHAPTERS) throw new Refusal(400, 'There are too many chapters.');
}
