// The XP ledger, and what is worked out from it: today's and lifetime XP, calendar and streak.
import type { Kysely, Transaction } from 'kysely';
import * as v from 'valibot';
import { vocabXp } from '$lib/data/activity';
import type {
	ActivityReport,
	ActivitySummary,
	AuthUser,
	BuyFreezeResult,
	Day,
	HeatmapDay,
	StreakInfo
} from '$lib/data/apiRecords';
import { addDays, mondayOf, utcDay } from '$lib/data/days';
import { lessonXp } from '$lib/data/progressRules';
import { accountGone, writeFor } from './accounts';
import { db } from './database';
import { TargetLangField, whole } from './fields';
import { bestLessonXp } from './progress';
import { buyFreeze, canBuyFreeze, closeDays, learn, newStreak, streakInfo, type Streak } from './streakRules';
import type { Tables } from './tables';

export const ActivityBody = v.variant('type', [
	v.object({
		type: v.literal('lesson'),
		xp: v.number(),
		targetLanguage: TargetLangField,
		metadata: v.object({ chapterId: whole(1, 999_999), lessonId: whole(1, 999), accuracy: whole(0, 100) })
	}),
	v.object({
		type: v.literal('vocab'),
		xp: v.number(),
		targetLanguage: TargetLangField,
		metadata: v.pipe(
			v.object({
				reviewed: whole(1, 15),
				correct: whole(0, 15),
				mode: v.picklist(['flashcard', 'typing', 'multiple-choice', 'listening'])
			}),
			v.check(({ reviewed, correct }) => correct <= reviewed)
		)
	})
]);

/** Notes what a learner did. The XP is worked out here, never taken from the report. */
export async function reportActivity(account: AuthUser, report: ActivityReport): Promise<void> {
	await writeFor(account, async (transaction) => {
		await addToLedger(transaction, account, await xpOf(transaction, account, report));
	});
}

/** Makes today a learning day without any XP. */
export async function noteLearningDay(account: AuthUser): Promise<void> {
	await writeFor(account, (transaction) => addToLedger(transaction, account, 0));
}

async function addToLedger(transaction: Transaction<Tables>, account: AuthUser, xp: number): Promise<void> {
	const { day } = await changeStreak(transaction, account, learn);
	await transaction.insertInto('activity').values({ accountId: account.id, day, xp }).execute();
}

async function xpOf(
	transaction: Transaction<Tables>,
	account: AuthUser,
	{ type, targetLanguage, metadata }: ActivityReport
): Promise<number> {
	if (type === 'vocab') return vocabXp(metadata);
	const best = await bestLessonXp(transaction, account, { targetLanguage, ...metadata });
	return Math.max(lessonXp(metadata.accuracy), best);
}

/** The account's streak with all past days closed. */
async function currentStreak(account: AuthUser): Promise<Streak> {
	const streak = await storedStreak(db(), account);
	if (streak.day >= utcDay()) return streak;
	return writeFor(account, (transaction) => changeStreak(transaction, account, (closed) => closed));
}

async function storedStreak(database: Kysely<Tables>, account: AuthUser): Promise<Streak> {
	const { streak, createdAt } = await database
		.selectFrom('accounts')
		.select(['streak', 'createdAt'])
		.where('id', '=', account.id)
		.executeTakeFirstOrThrow(accountGone);
	return streak ? JSON.parse(streak) : newStreak(utcDay(new Date(createdAt)));
}

async function changeStreak(
	transaction: Transaction<Tables>,
	account: AuthUser,
	change: (closed: Streak) => Streak
): Promise<Streak> {
	const streak = change(closeDays(await storedStreak(transaction, account), utcDay()));
	await transaction
		.updateTable('accounts')
		.set({ streak: JSON.stringify(streak) })
		.where('id', '=', account.id)
		.execute();
	return streak;
}

/** XP in all, and on one day. */
async function sumXp(
	database: Kysely<Tables>,
	account: AuthUser,
	today: Day
): Promise<{ total: number; today: number }> {
	return database
		.selectFrom('activity')
		.select(({ fn, eb }) => [
			fn.coalesce(fn.sum<number>('xp'), eb.lit(0)).as('total'),
			fn.coalesce(fn.sum<number>('xp').filterWhere('day', '=', today), eb.lit(0)).as('today')
		])
		.where('accountId', '=', account.id)
		.executeTakeFirstOrThrow();
}

export async function activitySummary(account: AuthUser): Promise<ActivitySummary> {
	const streak = await currentStreak(account);
	const xp = await sumXp(db(), account, streak.day);
	return {
		todayXP: xp.today,
		totalXP: xp.total,
		streak: streak.current,
		longestStreak: streak.longest,
		displayName: account.name
	};
}

export async function readStreak(account: AuthUser): Promise<StreakInfo> {
	const streak = await currentStreak(account);
	return streakInfo(streak, (await sumXp(db(), account, streak.day)).total);
}

/** Buys a freeze, or tells by `ok` that it can't be bought. */
export async function buyStreakFreeze(account: AuthUser): Promise<BuyFreezeResult> {
	return writeFor(account, async (transaction) => {
		const xp = (await sumXp(transaction, account, utcDay())).total;
		let ok = false;
		const streak = await changeStreak(transaction, account, (closed) => {
			ok = canBuyFreeze(closed, xp);
			return ok ? buyFreeze(closed) : closed;
		});
		return { ok, freezesAvailable: streak.freezes, newBalance: xp - streak.xpSpent };
	});
}

/** The days with XP that the learning calendar shows: twelve weeks and the days since Monday. */
export async function learningCalendar(account: AuthUser): Promise<HeatmapDay[]> {
	const today = utcDay();
	return db()
		.selectFrom('activity')
		.select(({ fn }) => ['day as date', fn.sum<number>('xp').as('xp')])
		.where('accountId', '=', account.id)
		.where('day', '>=', mondayOf(addDays(today, -83)))
		.groupBy('day')
		.having(({ fn }) => fn.sum('xp'), '>', 0)
		.orderBy('day')
		.execute();
}
