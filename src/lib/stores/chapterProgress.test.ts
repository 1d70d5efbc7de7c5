// @vitest-environment jsdom
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import type { ChapterOutline, LessonResult } from '$lib/data/types';

/**
 * Records of the account in use lie under this key. Records put aside for another account lie
 * under the same key with a hyphen and the account id added, as the account tests check.
 */
const RECORDS = 'skolvana-chapters';
const requests: { path: string; body: Record<string, unknown> }[] = [];
/**
 * Looked up by the exact path, query included. A path without an entry gets status 500, so a test
 * that sets nothing runs against a failing server and must still pass.
 */
let answers: Record<string, unknown> = {};

/** A store as a new page has it. Stores side by side are windows. */
async function openWindow() {
	// Dropping the module cache makes the import below build a second store with its own memory,
	// while localStorage stays shared. Without it, all "windows" of a test would be one and the
	// same store.
	vi.resetModules();
	const { chapterProgressStore } = await import('./chapterProgress.svelte');
	chapterProgressStore.init();
	return chapterProgressStore;
}

const run = (chapterId: number, lessonId: number, accuracy: number) =>
	({ chapterId, lessonId, accuracy }) as LessonResult;
/**
 * Gives null when nothing has been written under the key, which differs from an empty list that
 * was written.
 */
const stored = (key = RECORDS) => JSON.parse(localStorage.getItem(key) ?? 'null');

beforeEach(() => {
	localStorage.clear();
	requests.length = 0;
	answers = {};
	// The request is recorded before the stub first waits, so a test can check it right after a
	// call that it does not await.
	vi.stubGlobal('fetch', async (path: string, options?: RequestInit) => {
		requests.push({ path, body: options?.body && JSON.parse(String(options.body)) });
		const answer = answers[path];
		return answer ? Response.json(answer) : new Response('{}', { status: 500 });
	});
});
// Undoes the spies on storage and on the network state. The fetch stub is not a spy; it is simply
// set anew before the next test.
afterEach(() => vi.restoreAllMocks());

describe('unlocking', () => {
	test('lessons and chapters open one after the other, per course', async () => {
		const store = await openWindow();
		for (const lesson of [1, 2]) store.completeLesson(run(4, lesson, 80), 'de');
		// Two of three lessons are done, so this call must not complete the chapter; chapter 5 is
		// still locked below.
		store.completeChapter(4, 3, 'de');
		const open = (chapter: number, lesson: number, course = 'de') =>
			store.isLessonUnlocked(chapter, lesson, course);
		// Chapter 4 lesson 1 is closed because chapter 3 is not completed, although that lesson
		// has a result. Lesson 3 is open because lesson 2 is done: inside a chapter only the
		// lesson before counts.
		expect([open(1, 1), open(1, 2), open(4, 1), open(4, 3), open(4, 4)]).toEqual([
			true,
			false,
			false,
			true,
			false
		]);
		expect(store.isChapterUnlocked(5, 'de')).toBe(false);

		store.completeLesson(run(4, 3, 80), 'de');
		// An accuracy of 80 earns 28 XP per lesson, and completing the chapter adds 50, so the
		// total is 84 + 50 = 134.
		expect(store.completeChapter(4, 3, 'de')).toMatchObject({ completed: true, totalXpEarned: 3 * 28 + 50 });
		expect([open(5, 1), open(5, 1, 'fr')]).toEqual([true, false]);
		// In a school course nothing has to be earned first: a late lesson of a chapter without
		// any progress is open.
		expect([open(42003, 1, 'school:7:deutsch'), open(42003, 5, 'school:7:deutsch')]).toEqual([true, true]);
	});

	test('the current chapter is the first one that is not completed', async () => {
		const store = await openWindow();
		const chapters = [1, 2].map((id) => ({ id, lessons: [{ id: 1 }] }) as ChapterOutline);
		const current = () => store.getCurrentChapterId(chapters, 'de');
		const finish = (id: number) => {
			store.completeLesson(run(id, 1, 80), 'de');
			store.completeChapter(id, 1, 'de');
		};
		// An empty outline gives 1, so callers get a usable chapter id even before a course is
		// there.
		expect(store.getCurrentChapterId([], 'de')).toBe(1);
		expect(current()).toBe(1);
		finish(1);
		expect(current()).toBe(2);
		finish(2);
		// With everything completed the last chapter stays current, not an id beyond the list.
		expect(current()).toBe(2);
	});
});

describe('posts', () => {
	test('nothing leaves the device while nobody is signed in', async () => {
		(await openWindow()).completeLesson(run(1, 1, 100), 'de');
		expect(requests).toEqual([]);
	});

	test('the last lesson sends its own figures, then the chapter with its bonus; so does a replay', async () => {
		const store = await openWindow();
		store.setAccount('mira');
		store.completeLesson(run(1, 1, 100), 'de');
		store.completeLesson(run(1, 2, 80), 'de');
		store.completeChapter(1, 2, 'de');
		store.completeLesson(run(1, 1, 50), 'de');
		store.completeChapter(1, 2, 'de');
		// The chapter figures are the best of its lessons: 100 out of 100 and 80, which makes
		// three stars.
		const shared = { targetLanguage: 'de', chapterId: 1, chapterStars: 3, chapterBestAccuracy: 100 };
		const lesson = { ...shared, chapterCompleted: false };
		const chapter = {
			...shared,
			lessonId: 2,
			accuracy: 100,
			xpEarned: 123,
			chapterCompleted: true,
			chapterTotalXp: 123
		};
		// The lessons earn 45 + 28 = 73, and the bonus of 50 makes 123. The replay at 50 sends the
		// best accuracy of 100 and its 45 XP again, so a worse run lowers nothing. A lesson post
		// carries the sum without the bonus even when the chapter is already completed.
		expect(requests.map(({ body }) => body)).toEqual([
			{ ...lesson, lessonId: 1, accuracy: 100, xpEarned: 45, chapterTotalXp: 45 },
			{ ...lesson, lessonId: 2, accuracy: 80, xpEarned: 28, chapterTotalXp: 73 },
			chapter,
			{ ...lesson, lessonId: 1, accuracy: 100, xpEarned: 45, chapterTotalXp: 73, chapterCompleted: true },
			chapter
		]);
	});

	test('a login sends everything and fetches the language', async () => {
		const store = await openWindow();
		store.completeLesson(run(1, 1, 60), 'de');
		store.completeLesson(run(42001, 1, 60), 'school:7:deutsch');
		// Only the fetch gets an answer. The sync before it receives status 500, which must not
		// keep the fetch from happening.
		answers['/api/progress?lang=de'] = {
			chapters: [
				{ chapterId: 1, completed: true, stars: 3, bestAccuracy: 90, totalXpEarned: 90, startedAt: null },
				{ chapterId: 2, stars: 1 }
			],
			lessons: [{ chapterId: 1, lessonId: 2, completed: true, accuracy: 90, xpEarned: 29, attempts: 1 }]
		};
		await store.initWithAuth('mira', 'de');
		expect(requests.map(({ path }) => path)).toEqual(['/api/progress/sync', '/api/progress?lang=de']);
		// The sync covers both courses, while the fetch asks for one language only.
		expect(requests[0].body.chapters).toHaveLength(2);
		// Lesson 1 exists only on the device and lesson 2 only in the answer; the merged chapter
		// has both, and takes its completion and stars from the server.
		expect(store.getProgress(1, 'de')).toMatchObject({
			completed: true,
			stars: 3,
			lessonProgress: [
				{ lessonId: 1, accuracy: 60 },
				{ lessonId: 2, accuracy: 90 }
			]
		});
		expect(store.getTotalStars('de')).toBe(4);
		expect(store.getTotalStars('school:7:deutsch')).toBe(1);
		// Chapters 1 and 2 of the language and the one school chapter: merging keeps the records
		// of other courses.
		expect(stored()).toHaveLength(3);
	});

	test('what was learned without a network is sent once there is one', async () => {
		const store = await openWindow();
		store.setAccount('mira');
		vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
		for (const lesson of [1, 2]) store.completeLesson(run(1, lesson, 60), 'de');
		// Forgets whatever was tried while offline, so that only what the event sets off is
		// counted.
		requests.length = 0;
		// The spied network state still says offline here, so it is the event itself that starts
		// the sending. Both lessons travel in one sync as one chapter record.
		dispatchEvent(new Event('online'));
		expect(requests).toMatchObject([{ path: '/api/progress/sync', body: { chapters: [{ chapterId: 1 }] } }]);
	});

	test('an answer for an account that has left is dropped', async () => {
		const store = await openWindow();
		store.setAccount('mira');
		answers['/api/progress?lang=de'] = { chapters: [{ chapterId: 1, stars: 3 }], lessons: [] };
		// Not awaited yet: the account has to change while the answer is still on its way.
		const answer = store.loadFromServer('de');
		store.setAccount('tom');
		await answer;
		expect(store.getTotalStars('de')).toBe(0);
	});
});

describe('the device', () => {
	test('two windows keep each other’s results', async () => {
		// Both stores live in one jsdom window, where no storage event reaches them. Each has to
		// take in the other's records from localStorage itself when it writes.
		const [one, two] = [await openWindow(), await openWindow()];
		one.completeLesson(run(1, 1, 100), 'de');
		two.completeLesson(run(1, 2, 100), 'de');
		one.completeLesson(run(2, 1, 100), 'de');
		const next = await openWindow();
		// Chapter 1 has one lesson from each window. A store that wrote only its own memory would
		// leave one of them out.
		expect(next.getCompletedLessonCount(1, 'de')).toBe(2);
		expect(next.getTotalStars('de')).toBe(6);
	});

	test('a full storage loses nothing of this page, and the next change writes again', async () => {
		const store = await openWindow();
		// The spy sits on the prototype because jsdom's localStorage takes its methods from there;
		// a property set on the object itself would become a stored item.
		const full = vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
			throw new DOMException('full', 'QuotaExceededError');
		});
		store.setAccount('mira');
		store.completeLesson(run(1, 1, 100), 'de');
		// Reading the storage again must not replace the results that exist only in memory.
		store.init();
		expect(store.getTotalStars('de')).toBe(3);
		full.mockRestore();
		// This write also carries the result that failed before, hence 3 + 3 = 6 stars in a new
		// window.
		store.completeLesson(run(2, 1, 100), 'de');
		expect((await openWindow()).getTotalStars('de')).toBe(6);
	});

	test.each<[string, unknown, number]>([
		['no list', { chapterId: 1 }, 0],
		['no record', [null, 'x', 5, []], 0],
		['no chapter id', [{ targetLanguage: 'de', stars: 3 }], 0],
		['no course', [{ chapterId: 1, stars: 3 }], 0],
		['no lessons', [{ chapterId: 1, targetLanguage: 'de', stars: 2 }], 2],
		['broken lessons', [{ chapterId: 1, targetLanguage: 'de', stars: 2, lessonProgress: [null, {}] }], 2],
		['broken figures', [{ chapterId: 1, targetLanguage: 'de', stars: 'x', lessonProgress: 7 }], 0]
	])('reads stored records with %s', async (_, records, stars) => {
		localStorage.setItem(RECORDS, JSON.stringify(records));
		const store = await openWindow();
		expect(store.getTotalStars('de')).toBe(stars);
		// Broken records must not block later results. An accuracy of 50 gives one star, so a
		// chapter read with 2 stars keeps 2 and the others rise from 0 to 1.
		expect(store.completeLesson(run(1, 1, 50), 'de').stars).toBe(Math.max(stars, 1));
	});

	test('reads over a value that is not JSON', async () => {
		localStorage.setItem(RECORDS, '[{"chapterId":1');
		expect((await openWindow()).getTotalStars('de')).toBe(0);
	});
});

describe('accounts on one device', () => {
	test('records made without an account go into the first one; then each account has its own', async () => {
		const store = await openWindow();
		store.completeLesson(run(1, 1, 100), 'de');
		store.setAccount('mira');
		store.completeLesson(run(2, 1, 100), 'de');
		store.setAccount(null);
		// Signing out does not clear the page. The six stars include the lesson done before the
		// first login, which the account took over.
		expect(store.getTotalStars('de')).toBe(6);

		store.setAccount('tom');
		expect(store.getTotalStars('de')).toBe(0);
		store.completeLesson(run(3, 1, 50), 'de');
		// The main key now holds only tom's chapter; mira's two have moved to a key of their own.
		expect(stored()).toHaveLength(1);

		const later = await openWindow();
		later.setAccount('mira');
		expect(later.getTotalStars('de')).toBe(6);
		expect(stored()).toHaveLength(2);
		expect(stored(`${RECORDS}-tom`)).toHaveLength(1);
		// Records that come back under the main key leave no second copy, which could otherwise
		// grow stale.
		expect(localStorage.getItem(`${RECORDS}-mira`)).toBeNull();
	});

	test('what a guest learns after somebody’s logout goes into the account that the guest opens', async () => {
		const store = await openWindow();
		store.setAccount('mira');
		store.completeLesson(run(1, 1, 100), 'de');
		store.setAccount(null);

		store.startAsGuest();
		expect(store.getTotalStars('de')).toBe(0);
		store.completeLesson(run(2, 1, 50), 'de');
		// Beginning once more loses nothing.
		store.startAsGuest();
		store.setAccount('tom');
		// Comparing lists also compares their length, so this proves that chapter 1 did not slip
		// into the guest's records.
		expect(store.getAllProgress('de')).toMatchObject([{ chapterId: 2 }]);
		store.setAccount('mira');
		expect(store.getAllProgress('de')).toMatchObject([{ chapterId: 1 }]);
	});

	test('a guest who goes on in a window of somebody who has signed out gets nobody’s records', async () => {
		const [old, other] = [await openWindow(), await openWindow()];
		for (const store of [old, other]) store.setAccount('mira');
		old.completeLesson(run(1, 1, 100), 'de');
		for (const store of [old, other]) store.setAccount(null);
		other.startAsGuest();
		// This window was never told about the guest and still has mira's records in memory. What
		// it writes must nevertheless count for the guest.
		old.completeLesson(run(2, 1, 50), 'de');

		other.setAccount('tom');
		expect(other.getAllProgress('de')).toMatchObject([{ chapterId: 2 }]);
		other.setAccount('mira');
		expect(other.getAllProgress('de')).toMatchObject([{ chapterId: 1 }]);
	});

	test('a silent server does not keep the next account from its progress', async () => {
		vi.useFakeTimers();
		const store = await openWindow();
		const { fetch } = globalThis;
		// A promise that never settles stands for the silent server. The fake timers are already
		// on, so the store's own time limit can be run out at once.
		vi.stubGlobal('fetch', () => new Promise(() => {}));
		const first = store.initWithAuth('mira', 'de');
		await vi.runAllTimersAsync();
		// Ends only if the store gives up waiting by itself. A call that stayed pending would
		// stand in the way of the next login.
		await first;
		vi.useRealTimers();
		vi.stubGlobal('fetch', fetch);
		answers['/api/progress?lang=de'] = { chapters: [{ chapterId: 1, stars: 3 }], lessons: [] };
		await store.initWithAuth('tom', 'de');
		expect(store.getTotalStars('de')).toBe(3);
	});

	test('a window that still belongs to the account before writes to its records', async () => {
		const [old, other] = [await openWindow(), await openWindow()];
		old.setAccount('mira');
		old.completeLesson(run(1, 1, 100), 'de');
		other.setAccount('tom');
		old.completeLesson(run(2, 1, 100), 'de');
		// The main key belongs to tom, who has no results. The lesson just finished in the old
		// window went to the records put aside for mira.
		expect(stored()).toEqual([]);
		other.setAccount('mira');
		expect(other.getTotalStars('de')).toBe(6);
	});

	test('when a full storage can’t put records aside, both accounts keep theirs', async () => {
		const store = await openWindow();
		store.setAccount('mira');
		store.completeLesson(run(1, 1, 100), 'de');
		const full = vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
			throw new DOMException('full', 'QuotaExceededError');
		});
		// Moving mira's records fails here, so they have to stay where they are, and tom's first
		// result lives in memory only.
		store.setAccount('tom');
		expect(store.getTotalStars('de')).toBe(0);
		store.completeLesson(run(1, 1, 50), 'de');
		full.mockRestore();
		store.completeLesson(run(1, 2, 50), 'de');
		// Three stars are mira's; tom's two runs at 50 would give one. So the main key was not
		// overwritten once writing worked again.
		expect((await openWindow()).getTotalStars('de')).toBe(3);
		const next = await openWindow();
		next.setAccount('tom');
		expect(next.getCompletedLessonCount(1, 'de')).toBe(2);
	});
});
