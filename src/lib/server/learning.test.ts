/*
 * Runs the learning endpoints against a real database, once for each kind that onEachDatabase
 * offers. Each test starts with a fresh account at noon UTC on 2026-03-06, posts through a Browser
 * that holds that account's session, and then reads the result back through another endpoint. The
 * clock moves only when a test calls on(), so days, streaks and deadlines can be predicted. The
 * expected numbers build on each other: XP that one endpoint stores shows up in the summary, the
 * calendar, the statistics and the price of a freeze.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GET as summary, POST as report } from '../../pages/api/activity/+server';
import { POST as analysis } from '../../pages/api/analysis/+server';
import { GET as calendar } from '../../pages/api/activity/heatmap/+server';
import { GET as isOnboarded, POST as onboard } from '../../pages/api/onboarding/+server';
import { GET as preferences, POST as savePreferences } from '../../pages/api/preferences/+server';
import { GET as stats } from '../../pages/api/profile/stats/+server';
import { GET as progress, POST as postProgress } from '../../pages/api/progress/+server';
import { POST as sync } from '../../pages/api/progress/sync/+server';
import { GET as streak, POST as buy } from '../../pages/api/streak/+server';
import { activitySummary, readStreak } from './activity';
import { db } from './database';
import { isOnboarded as isOnboardedAccount, readPreferences } from './preferences';
import { currentSession, openSession } from './sessions';
import { Browser } from './testing/browser';
import { onEachDatabase } from './testing/databases';

onEachDatabase(() => {
	// Counts on across tests and is never reset, so no id or email comes twice even when rows of
	// earlier tests are still there. Emails must be unique.
	let count = 0;
	let ana: Browser;

	async function learner(): Promise<Browser> {
		const id = `learner-${++count}`;
		const createdAt = new Date().toISOString();
		await db()
			.insertInto('accounts')
			.values({ id, email: `${id}@example.com`, emailVerified: 0, name: 'Ana', createdAt })
			.execute();
		const browser = new Browser();
		// The event belongs to this browser, so the session opened here is the one that its later
		// requests carry.
		await openSession(browser.event('POST', '/'), id);
		return browser;
	}

	// Noon UTC is far from both ends of the day, so a test names a day without touching its
	// borders.
	const on = (day: string) => vi.setSystemTime(Date.parse(`${day}T12:00:00Z`));

	beforeEach(async () => {
		// Only Date is faked. Real timers keep running, so whatever waits on one while a request
		// is handled still finishes.
		vi.useFakeTimers({ toFake: ['Date'] });
		// Set before the account is made, so that its creation date lies on the same faked day.
		on('2026-03-06');
		ana = await learner();
	});
	afterEach(() => void vi.useRealTimers());

	const lessonPost = {
		targetLanguage: 'de',
		chapterId: 1,
		lessonId: 1,
		accuracy: 80,
		xpEarned: 28,
		chapterCompleted: false,
		chapterStars: 2,
		chapterBestAccuracy: 80,
		chapterTotalXp: 28
	};
	// Closes the chapter: lesson 4 stands for its end, and the XP is the chapter's total. The
	// first test expects no entry for lesson 4 among the lessons.
	const chapterPost = {
		...lessonPost,
		lessonId: 4,
		xpEarned: 162,
		chapterCompleted: true,
		chapterTotalXp: 162
	};
	// A chapter as a device would sync it. Its lesson claims 320 XP, more than a run can earn, to
	// show that the server caps it.
	const chapter = {
		chapterId: 2,
		targetLanguage: 'de',
		lessonProgress: [{ lessonId: 1, completed: true, accuracy: 50, xpEarned: 320, attempts: 3 }],
		completed: true,
		stars: 1,
		bestAccuracy: 50,
		totalXpEarned: 150,
		startedAt: '2026-01-01T00:00:00.000Z'
	};
	// Claims 1 XP on purpose. The server goes by the accuracy instead: 59 gives 25 XP, 80 gives 28
	// and 100 gives 45.
	const run = (accuracy: number, chapterId = 1) => ({
		type: 'lesson',
		xp: 1,
		targetLanguage: 'de',
		metadata: { chapterId, lessonId: 1, accuracy }
	});

	// The finished chapter is posted first, and neither the unfinished post nor the worse one a
	// day later takes anything back. Attempts and the lesson's completedAt do move on: two runs of
	// lesson 1 make 2 attempts, dated to the second day, while the chapter keeps its first
	// completion date.
	test('progress merges upwards, whatever the order of the posts', async () => {
		await ana.send(postProgress, chapterPost);
		await ana.send(postProgress, lessonPost);
		on('2026-03-07');
		const worse = {
			accuracy: 40,
			xpEarned: 24,
			chapterStars: 0,
			chapterBestAccuracy: 40,
			chapterTotalXp: 24
		};
		expect((await ana.send(postProgress, { ...lessonPost, ...worse })).json).toEqual({ ok: true });
		expect((await ana.get(progress, 'lang=de')).json).toEqual({
			chapters: [
				{
					chapterId: 1,
					completed: true,
					stars: 2,
					bestAccuracy: 80,
					totalXpEarned: 162,
					startedAt: '2026-03-06T12:00:00.000Z',
					completedAt: '2026-03-06T12:00:00.000Z'
				}
			],
			lessons: [
				{
					chapterId: 1,
					lessonId: 1,
					completed: true,
					accuracy: 80,
					xpEarned: 28,
					attempts: 2,
					completedAt: '2026-03-07T12:00:00.000Z'
				}
			]
		});
	});

	test('two posts at once both count', async () => {
		// Each post reads the stored count and writes it back raised, so without a lock per
		// account some of the four would overwrite each other.
		await Promise.all([1, 2, 3, 4].map(() => ana.send(postProgress, lessonPost)));
		expect((await ana.get(progress, 'lang=de')).json.lessons[0].attempts).toBe(4);
	});

	test('a sync stores what is well-formed, and repeating it changes nothing', async () => {
		const school = { ...chapter, targetLanguage: 'school:7:mathe', chapterId: 42001 };
		const broken = [
			null,
			{ ...chapter, chapterId: 3, stars: 4 },
			{ ...chapter, chapterId: '4' },
			// Different texts, but the same one to the database.
			...['\ud83d', '\ud83e'].map((targetLanguage) => ({ ...chapter, targetLanguage }))
		];
		// Gives the server a lesson of its own to merge with: accuracy 80 and one attempt, against
		// 50 and three in the sync.
		await ana.send(postProgress, { ...lessonPost, chapterId: 2 });
		// Chapter 2 comes twice, with 1 star and with 2. Both are merged and the higher value
		// stays.
		const body = { chapters: [chapter, ...broken, school, { ...chapter, stars: 2 }] };
		expect(await ana.send(sync, body)).toEqual({ status: 200, json: { ok: true } });
		const first = (await ana.get(progress, 'lang=de')).json;
		await ana.send(sync, body);
		expect((await ana.get(progress, 'lang=de')).json).toEqual(first);
		expect(first.chapters).toMatchObject([
			{ chapterId: 2, completed: true, stars: 2, startedAt: chapter.startedAt }
		]);
		// Attempts are the larger of 1 and 3, not their sum, or else repeating a sync would raise
		// them. The claimed 320 XP end up as 45.
		expect(first.lessons).toMatchObject([{ accuracy: 80, xpEarned: 45, attempts: 3 }]);
		expect(
			await db().selectFrom('chapters').select('course').where('course', 'like', 'school%').execute()
		).toEqual([{ course: 'school:7:mathe' }]);
	});

	test('an account holds all courses, and no more', async () => {
		const from = (first: number, count: number) => ({
			chapters: Array.from({ length: count }, (_, i) => ({ ...chapter, chapterId: first + i }))
		});
		expect((await ana.send(sync, from(1, 4000))).status).toBe(200);
		// Sending the same 4000 again adds no rows, so a full account can still sync.
		expect((await ana.send(sync, from(1, 4000))).status).toBe(200);
		// Chapters 2 to 4001 are only 4000 in number, but one of them is new and would be the
		// 4001st of the account.
		expect((await ana.send(sync, from(2, 4000))).status).toBe(400);
		expect((await ana.send(sync, from(1, 4001))).status).toBe(400);
		expect((await ana.send(postProgress, { ...lessonPost, chapterId: 4001 })).status).toBe(400);
		expect((await ana.get(progress, 'lang=de')).json.chapters).toHaveLength(4000);
	});

	test('the statistics cover one course, and need a level', async () => {
		// An empty object, not zeros, as long as no level has been chosen.
		expect((await ana.get(stats, 'lang=de')).json).toEqual({});
		await ana.send(savePreferences, { cefrLevel: 'A2' });
		expect((await ana.get(stats, 'lang=fr')).json).toEqual({
			stats: { totalXP: 0, completedLessons: 0, completedChapters: 0, level: 'A2' }
		});
		await ana.send(sync, { chapters: [chapter, { ...chapter, targetLanguage: 'fr' }] });
		await ana.send(postProgress, { ...lessonPost, accuracy: 81 });
		// XP is 150 + 28, stars are 1 + 2, and the average of 50 and 81 is 65.5, rounded to 66.
		// The French copy of the chapter adds nothing.
		expect((await ana.get(stats, 'lang=de')).json.stats).toEqual({
			totalXP: 178,
			completedLessons: 2,
			completedChapters: 1,
			avgAccuracy: 66,
			totalStars: 3,
			level: 'A2'
		});
	});

	test('the XP of a report is worked out here', async () => {
		await ana.send(report, run(59));
		expect((await ana.get(summary)).json).toEqual({
			todayXP: 25,
			totalXP: 25,
			streak: 1,
			longestStreak: 1,
			displayName: 'Ana'
		});
		on('2026-03-07');
		// The best run counts. A school chapter is found by its id, though the report names a language.
		await ana.send(postProgress, lessonPost);
		await ana.send(postProgress, {
			...lessonPost,
			targetLanguage: 'school:7:mathe',
			chapterId: 42001,
			xpEarned: 29
		});
		await ana.send(report, run(10));
		await ana.send(report, run(10, 42001));
		// Chapter 5 has no stored progress, so the reported accuracy of 100 decides and gives 45.
		await ana.send(report, run(100, 5));
		const metadata = { reviewed: 15, correct: 12, mode: 'typing' };
		await ana.send(report, { type: 'vocab', xp: 9999, targetLanguage: 'de', metadata });
		// More correct answers than reviewed cards, 12 of 3, can't be true.
		const refused = { type: 'vocab', xp: 1, targetLanguage: 'de', metadata: { ...metadata, reviewed: 3 } };
		expect((await ana.send(report, refused)).status).toBe(400);
		// In order: the stored run of chapter 1, the stored run of the school chapter, the full
		// score in chapter 5, and the vocabulary session. With the 25 of the day before, 153
		// becomes 178.
		expect((await ana.get(summary)).json).toMatchObject({
			todayXP: 28 + 29 + 45 + 51,
			totalXP: 178,
			streak: 2
		});
		expect((await ana.get(calendar)).json.days).toEqual([
			{ date: '2026-03-06', xp: 25 },
			{ date: '2026-03-07', xp: 153 }
		]);
	});

	test('the calendar begins on a Monday twelve weeks ago', async () => {
		// The first of June is a Monday, and 9 March is the Monday exactly 84 days before it. 8
		// March, one day earlier, falls out.
		for (const day of ['2026-03-08', '2026-03-09', '2026-06-01']) {
			on(day);
			await ana.send(report, run(100));
		}
		const days = (await ana.get(calendar)).json.days;
		expect(days.map(({ date }: { date: string }) => date)).toEqual(['2026-03-09', '2026-06-01']);
	});

	test('a missed day is frozen once, however many devices ask at the same time', async () => {
		await ana.send(report, run(80));
		// Skips 7 March. The one freeze that an account starts with covers it.
		on('2026-03-08');
		const answers = await Promise.all([1, 2, 3].map(() => ana.get(streak)));
		for (const { json } of answers) {
			expect(json).toEqual({
				streak: { current: 1, longest: 1, status: 'frozen', autoFreezeApplied: true },
				freeze: { available: 0, maxFreezes: 3, xpCost: 200, canBuy: false, totalUsed: 1 },
				totalXP: 28
			});
		}
		// Two reports on one day raise the streak by one day only.
		await Promise.all([ana.send(report, run(80)), ana.send(report, run(80))]);
		expect((await ana.get(streak)).json.streak).toMatchObject({ current: 2, status: 'active' });
	});

	test('answers in the feed make a learning day without XP', async () => {
		const answer = { topic: 'Dativ', questionType: 'reorder', correct: true, timeMs: 900, level: 'A1' };
		const languages = { targetLanguage: 'de', currentLevel: 'A1', uiLanguage: 'en' };
		await ana.send(analysis, { ...languages, history: [answer, answer, answer] });
		expect((await ana.get(summary)).json).toMatchObject({ streak: 1, totalXP: 0 });
	});

	test('without a freeze the streak can be saved until the next day ends', async () => {
		// The gap on 7 March uses up the only freeze. The one on 9 March is saved by learning on
		// the 10th, so the streak goes on.
		for (const day of ['2026-03-06', '2026-03-08', '2026-03-10']) {
			on(day);
			await ana.send(report, run(80));
		}
		on('2026-03-12');
		const { status, recoveryDeadline } = (await ana.get(streak)).json.streak;
		// The 11th was missed, so the streak can be saved all through the 12th, until midnight
		// UTC.
		expect([status, recoveryDeadline]).toEqual(['recoverable', '2026-03-13T00:00:00.000Z']);
		await ana.send(report, run(80));
		// Days learned are counted, not the gaps between them: the 6th, 8th, 10th and 12th make 4.
		expect((await ana.get(streak)).json.streak).toMatchObject({ status: 'active', current: 4 });
	});

	test('freezes are bought with XP, never more than there is XP for', async () => {
		const purchase = { action: 'buy_freeze' };
		expect((await ana.send(buy, purchase)).json).toEqual({ ok: false, freezesAvailable: 1, newBalance: 0 });
		// Seven full runs earn 7 × 45 = 315 XP. One freeze costs 200 and leaves 115, too little
		// for the second purchase.
		for (let i = 0; i < 7; i++) await ana.send(report, run(100));
		const answers = await Promise.all([1, 2].map(() => ana.send(buy, purchase)));
		expect(answers.map(({ json }) => json)).toEqual(
			expect.arrayContaining([
				{ ok: true, freezesAvailable: 2, newBalance: 115 },
				{ ok: false, freezesAvailable: 2, newBalance: 115 }
			])
		);
		// Buying lowers the balance but not the total of XP earned.
		expect((await ana.get(summary)).json.totalXP).toBe(315);
	});

	test('preferences merge field by field', async () => {
		expect((await ana.get(preferences)).json).toEqual({ preferences: null });
		expect((await ana.send(savePreferences, [])).status).toBe(400);
		// Built from text, because the parser copes with this depth while the server accepts only
		// 50 levels.
		const deep = JSON.parse('['.repeat(3000) + ']'.repeat(3000));
		expect((await ana.send(savePreferences, { deep })).status).toBe(400);
		await ana.send(savePreferences, {
			userMode: 'student',
			gradeLevel: 7,
			schoolSubjects: ['sport', 'mathe'],
			own: [1]
		});
		// Only uiLanguage has a valid value. The other three are dropped one by one, without
		// refusing the request, and the stored values stay.
		await ana.send(savePreferences, {
			gradeLevel: 4,
			theme: 'pink',
			uiLanguage: 'ar',
			schoolSubjects: ['magic']
		});
		expect((await ana.get(preferences)).json.preferences).toEqual({
			userMode: 'student',
			gradeLevel: 7,
			schoolSubjects: ['sport', 'mathe'],
			own: [1],
			uiLanguage: 'ar'
		});
		expect((await ana.send(savePreferences, { a: 'x'.repeat(600_000) })).status).toBe(200);
		// The limit holds for the merged preferences: 600,000 characters fit, but twice that is
		// over 1024 × 1024.
		expect((await ana.send(savePreferences, { b: 'x'.repeat(600_000) })).status).toBe(413);
	});

	test('a request that outlives its account is refused like one without a session', async () => {
		// Read before the account is deleted, since its sessions go with it.
		const { user } = (await currentSession(ana.event('GET', '/')))!;
		await db().deleteFrom('accounts').where('id', '=', user!.id).execute();
		for (const read of [readPreferences, isOnboardedAccount, readStreak, activitySummary]) {
			await expect(read(user!)).rejects.toMatchObject({ status: 401 });
		}
	});

	test('nobody is asked twice how to begin', async () => {
		const choices = {
			motivation: 'travel',
			targetLanguage: 'de',
			cefrLevel: 'A1',
			dailyXpGoal: 50,
			userMode: 'adult'
		};
		const completed = async () => (await ana.get(isOnboarded)).json.completed;
		expect(await completed()).toBe(false);
		// 51 is not one of the goals on offer, and a refused submission must not count as
		// onboarded.
		expect((await ana.send(onboard, { ...choices, dailyXpGoal: 51 })).status).toBe(400);
		expect(await completed()).toBe(false);
		await ana.send(onboard, choices);
		expect(await completed()).toBe(true);
		expect((await ana.get(preferences)).json.preferences).toBeNull();
		// A visitor without a session gets the same answer, though there is no account to store it
		// for.
		expect((await new Browser().send(onboard, choices)).json).toEqual({ ok: true });

		// completed() reads the variable at each call, so from here on it asks for the new
		// account.
		ana = await learner();
		await ana.send(savePreferences, { userMode: 'adult', cefrLevel: 'B1' });
		expect(await completed()).toBe(true);
	});
});
