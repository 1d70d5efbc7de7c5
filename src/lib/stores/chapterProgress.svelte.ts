// What the learner has achieved in each chapter of each course. The device keeps it; while somebody is signed in the
// server has a copy.
import type { ProgressPost } from '$lib/data/apiRecords';
import {
	joinChapters,
	readAnswer,
	recordKey,
	withChapter,
	withoutChapter,
	type ProgressRecords
} from '$lib/data/progressRecords';
import {
	CHAPTER_BONUS_XP,
	FIRST_SCHOOL_CHAPTER_ID,
	completedLessons,
	withLesson
} from '$lib/data/progressRules';
import type {
	ChapterOutline,
	ChapterProgress,
	LessonProgress,
	LessonResult,
	ProgressCourseKey
} from '$lib/data/types';
import { apiFetch, apiPost } from '$lib/shell/apiClient';
import {
	changeOwner,
	deviceOwner,
	isAside,
	loadRecords,
	removeRecords,
	saveRecords
} from './progressStorage';

/** A silent server keeps the next account or language waiting no longer. Its late answer still counts. */
const SERVER_PATIENCE = 5000;

class ChapterProgressStore {
	#records = $state.raw<ProgressRecords>(new Map());
	/** The account that the records in memory belong to. */
	#owner: string | null = null;
	#isSyncing = false;
	#initialized = false;

	/** Whether results go to the server too. Set by `setAccount`. */
	isLoggedIn = false;

	get initialized(): boolean {
		return this.#initialized;
	}

	/** Joins the device's records with those in memory: another window may have added some. */
	init(): void {
		// Nobody is signed in, and in another window somebody has begun as a guest.
		if (!this.isLoggedIn && isAside(this.#owner)) {
			this.#owner = null;
			this.#records = new Map();
		}
		this.#owner ??= deviceOwner();
		this.#join(loadRecords(this.#owner));
		this.#initialized = true;
	}

	/** The id of the signed-in user, or null. To be called as soon as it changes. After a logout the records stay. */
	setAccount(account: string | null): void {
		this.isLoggedIn = account !== null;
		if (account === null) return;
		this.init();
		if (this.#owner !== null && this.#owner !== account) this.#records = new Map();
		this.#owner = account;
		changeOwner(account);
		this.#join(loadRecords(account));
		this.#save();
	}

	/**
	 * To be called when somebody begins as a guest. Whoever has signed out here gets their records back at the next
	 * login. Added to them, the guest's would be missing in the account that the guest opens.
	 */
	startAsGuest(): void {
		this.init();
		if (this.#owner === null) return;
		changeOwner(null);
		this.init();
	}

	/** Sends all records to the server and fetches those of the language. A call during another one is dropped. */
	async initWithAuth(account: string | null, language: string): Promise<void> {
		if (this.#isSyncing) return;
		this.#isSyncing = true;
		this.setAccount(account);
		this.init();
		if (account !== null && language) {
			const patience = new Promise((resolve) => setTimeout(resolve, SERVER_PATIENCE));
			await Promise.race([this.#exchange(language), patience]);
		}
		this.#isSyncing = false;
	}

	async #exchange(language: string): Promise<void> {
		await this.syncToServer();
		await this.loadFromServer(language);
	}

	async syncToServer(): Promise<void> {
		if (!this.isLoggedIn || !this.#records.size) return;
		await apiPost('/api/progress/sync', { chapters: [...this.#records.values()] });
	}

	async loadFromServer(language: string): Promise<void> {
		const owner = this.#owner;
		let chapters: ChapterProgress[] | null = null;
		try {
			const response = await apiFetch(`/api/progress?lang=${language}`);
			if (response.ok) chapters = readAnswer(await response.json(), language);
		} catch {
			// The device's own records do.
		}
		// By now somebody else may have signed in.
		if (!chapters || owner !== this.#owner) return;
		this.init();
		this.#join(chapters);
		this.#save();
	}

	getProgress(chapterId: number, course: ProgressCourseKey): ChapterProgress | null {
		return this.#records.get(recordKey(course, chapterId)) ?? null;
	}

	getLessonProgress(chapterId: number, lessonId: number, course: ProgressCourseKey): LessonProgress | null {
		const lessons = this.getProgress(chapterId, course)?.lessonProgress;
		return lessons?.find((lesson) => lesson.lessonId === lessonId) ?? null;
	}

	getAllProgress(course: ProgressCourseKey): ChapterProgress[] {
		const records = [...this.#records.values()].filter(({ targetLanguage }) => targetLanguage === course);
		return records.sort((a, b) => a.chapterId - b.chapterId);
	}

	getCompletedLessonCount(chapterId: number, course: ProgressCourseKey): number {
		const chapter = this.getProgress(chapterId, course);
		return chapter ? completedLessons(chapter) : 0;
	}

	getTotalStars(course: ProgressCourseKey): number {
		return this.getAllProgress(course).reduce((total, { stars }) => total + stars, 0);
	}

	getTotalChapterXP(course: ProgressCourseKey): number {
		return this.getAllProgress(course).reduce((total, { totalXpEarned }) => total + totalXpEarned, 0);
	}

	/** Language chapters open one after the other, school chapters are always open. */
	isChapterUnlocked(chapterId: number, course: ProgressCourseKey): boolean {
		if (chapterId === 1 || chapterId >= FIRST_SCHOOL_CHAPTER_ID) return true;
		return this.getProgress(chapterId - 1, course)?.completed === true;
	}

	isLessonUnlocked(chapterId: number, lessonId: number, course: ProgressCourseKey): boolean {
		if (lessonId === 1) return this.isChapterUnlocked(chapterId, course);
		if (chapterId >= FIRST_SCHOOL_CHAPTER_ID) return true;
		return this.getLessonProgress(chapterId, lessonId - 1, course)?.completed === true;
	}

	/** The first chapter that is not completed, else the last one. */
	getCurrentChapterId(chapters: ChapterOutline[], course: ProgressCourseKey): number {
		const open = chapters.find(({ id }) => !this.getProgress(id, course)?.completed);
		return (open ?? chapters.at(-1))?.id ?? 1;
	}

	/** The first lesson that is not completed, else the last one. */
	getCurrentLessonId(chapterId: number, { lessons }: ChapterOutline, course: ProgressCourseKey): number {
		const open = lessons.find(({ id }) => !this.getLessonProgress(chapterId, id, course)?.completed);
		return (open ?? lessons.at(-1))?.id ?? 1;
	}

	completeLesson(result: LessonResult, course: ProgressCourseKey): ChapterProgress {
		this.init();
		const { chapterId, lessonId } = result;
		const now = new Date().toISOString();
		const known = this.getProgress(chapterId, course) ?? newChapter(chapterId, course, now);
		const chapter = withLesson(known, result, now);
		this.#put(chapter);
		const lesson = chapter.lessonProgress.find((entry) => entry.lessonId === lessonId);
		if (lesson) this.#post(chapter, lesson);
		return chapter;
	}

	/**
	 * To be called right after `completeLesson`, on replays too: that has taken the bonus out of the chapter's XP. So
	 * nothing is read in between, or an old total would come back and get the bonus twice.
	 */
	completeChapter(chapterId: number, lessonCount: number, course: ProgressCourseKey): ChapterProgress | null {
		if (!this.#initialized) this.init();
		const known = this.getProgress(chapterId, course);
		if (!known || completedLessons(known) < lessonCount) return known;
		const chapter: ChapterProgress = {
			...known,
			completed: true,
			completedAt: new Date().toISOString(),
			totalXpEarned: known.totalXpEarned + CHAPTER_BONUS_XP
		};
		this.#put(chapter);
		this.#post(chapter, {
			lessonId: chapter.lessonProgress.at(-1)?.lessonId ?? 1,
			accuracy: chapter.bestAccuracy,
			xpEarned: chapter.totalXpEarned
		});
		return chapter;
	}

	resetChapter(chapterId: number, course: ProgressCourseKey): void {
		this.init();
		this.#records = withoutChapter(this.#records, course, chapterId);
		this.#save();
	}

	clearAll(): void {
		this.#records = new Map();
		removeRecords(this.#owner);
	}

	#join(chapters: ChapterProgress[]): void {
		if (chapters.length) this.#records = joinChapters(this.#records, chapters);
	}

	#put(chapter: ChapterProgress): void {
		this.#records = withChapter(this.#records, chapter);
		this.#save();
	}

	#save(): void {
		saveRecords(this.#owner, [...this.#records.values()]);
	}

	#sendAll = () => void this.syncToServer();

	/** Not awaited: what doesn't arrive goes with the next `syncToServer`. */
	#post(chapter: ChapterProgress, figures: Pick<LessonProgress, 'lessonId' | 'accuracy' | 'xpEarned'>): void {
		if (!this.isLoggedIn) return;
		// The learner's other devices shall not wait for the next start of the app.
		if (!navigator.onLine) addEventListener('online', this.#sendAll, { once: true });
		void apiPost('/api/progress', {
			targetLanguage: chapter.targetLanguage,
			chapterId: chapter.chapterId,
			lessonId: figures.lessonId,
			accuracy: figures.accuracy,
			xpEarned: figures.xpEarned,
			chapterCompleted: chapter.completed,
			chapterStars: chapter.stars,
			chapterBestAccuracy: chapter.bestAccuracy,
			chapterTotalXp: chapter.totalXpEarned
		} satisfies ProgressPost);
	}
}

export const chapterProgressStore = new ChapterProgressStore();

function newChapter(chapterId: number, course: ProgressCourseKey, now: string): ChapterProgress {
	return {
		chapterId,
		targetLanguage: course,
		lessonProgress: [],
		completed: false,
		stars: 0,
		bestAccuracy: 0,
		totalXpEarned: 0,
		startedAt: now
	};
}
