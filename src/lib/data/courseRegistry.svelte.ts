// The one place from which screens take chapters. A course is fetched when it is first asked for, and stays.
import { updated } from '$app/state';
import { afresh } from '$lib/shell/afresh';
import { pageIsIdle } from '$lib/shell/pageIsIdle';
import { randomId } from '$lib/shell/random';
import { outlineOf, type CourseDownload } from './courseDownload';
import { languageCourses, schoolCourses } from './courseMaps';
import { attachStoryIntros, localizeChapter, localizeLesson } from './localize';
import type { Chapter, ChapterOutline, Lesson, SubjectKey } from './types';

/** Once the course's module is on its way, a silent server holds nothing up for longer. */
const SERVER_PATIENCE = 5000;
/** Before further tries. A connection breaks off for a moment, and a server that is replaced needs some. */
const RETRY_PAUSES = [1000, 3000];

interface CourseRequest {
	key: string;
	query: string;
	module: (() => Promise<CourseDownload>) | undefined;
	isSchool: boolean;
	log: { prefix: string; name: string; local: string; failed: string };
}

class CourseRegistry {
	// Plain maps, since queries run inside `$derived`. Each query reads the counter, so screens follow by themselves.
	#courses = new Map<string, ChapterOutline[]>();
	#lessons = new WeakMap<ChapterOutline, () => Promise<Lesson[]>>();
	#loads = new Map<string, Promise<void>>();
	#arrivals = $state(0);

	/** Ends when the course is there or could not be had, and never fails. */
	loadChapters(language: string): Promise<void> {
		return this.#load({
			key: language,
			query: `lang=${encodeURIComponent(language)}`,
			module: languageCourses.get(language),
			isSchool: false,
			log: {
				prefix: '[Chapters]',
				name: `'${language}'`,
				local: 'local loading',
				failed: `chapters for '${language}'`
			}
		});
	}

	loadSchoolChapters(grade: number, subject: SubjectKey): Promise<void> {
		const key = courseKey(grade, subject);
		return this.#load({
			key,
			query: `grade=${grade}&subject=${encodeURIComponent(subject)}`,
			module: schoolCourses.get(key),
			isSchool: true,
			log: { prefix: '[SchoolChapters]', name: key, local: 'local', failed: key }
		});
	}

	getChapters(language: string): ChapterOutline[] {
		return this.#find(language);
	}
	getChapter(id: number, language: string): ChapterOutline | undefined {
		return this.#find(language).find((chapter) => chapter.id === id);
	}
	hasChapters(language: string): boolean {
		return this.#find(language).length > 0;
	}

	/** Whether the course could be had. It may be empty all the same. */
	hasArrived(language: string): boolean {
		void this.#arrivals;
		return this.#courses.has(language);
	}

	getSchoolChapters(grade: number, subject: SubjectKey): ChapterOutline[] {
		return this.#find(courseKey(grade, subject));
	}
	getSchoolChapter(id: number, grade: number, subject: SubjectKey): ChapterOutline | undefined {
		return this.getSchoolChapters(grade, subject).find((chapter) => chapter.id === id);
	}
	hasSchoolChapters(grade: number, subject: SubjectKey): boolean {
		return this.getSchoolChapters(grade, subject).length > 0;
	}

	/** What is done in the chapter's lessons. Fails when it can't be had. */
	async loadLessons(chapter: ChapterOutline): Promise<Lesson[]> {
		return (await this.#lessons.get(chapter)?.()) ?? [];
	}

	/** Fetches the lessons of all open courses, so that they are there without a network. */
	async keepLessons(): Promise<void> {
		for (const chapter of [...this.#courses.values()].flat()) {
			await pageIsIdle();
			await this.loadLessons(chapter);
		}
	}

	/** Whether there is such a course at all, loaded or not. */
	hasSchoolCourse(grade: number, subject: SubjectKey): boolean {
		return schoolCourses.has(courseKey(grade, subject));
	}
	getSubjectsForGrade(grade: number): SubjectKey[] {
		const keys = [...schoolCourses.keys()].filter((key) => key.startsWith(`${grade}:`));
		return keys.map((key) => key.split(':')[1] as SubjectKey);
	}

	#find(key: string): ChapterOutline[] {
		void this.#arrivals;
		return this.#courses.get(key) ?? noChapters;
	}

	/** Loads of one course that overlap share their result: a second list would restart a running lesson. */
	#load(request: CourseRequest): Promise<void> {
		if (this.#courses.has(request.key)) return Promise.resolve();
		const running = this.#loads.get(request.key);
		if (running) return running;
		const load = this.#fetch(request).finally(() => this.#loads.delete(request.key));
		this.#loads.set(request.key, load);
		return load;
	}

	async #fetch(request: CourseRequest): Promise<void> {
		// Both ways start together; an ok answer of the server wins.
		const module = request.module && insist(request.module);
		module?.catch(() => {});
		const chapters = (await fromServer(request)) ?? (await fromModule(request, module));
		if (!chapters) {
			// Screens that have found nothing follow by themselves.
			addEventListener('online', () => void this.#load(request), { once: true });
			return;
		}
		for (const [chapter, load] of chapters) this.#lessons.set(chapter, once(load));
		this.#courses.set(request.key, [...chapters.keys()]);
		this.#arrivals++;
	}
}

export const courseRegistry = new CourseRegistry();

const noChapters: ChapterOutline[] = [];

function courseKey(grade: number, subject: SubjectKey): string {
	return `${grade}:${subject}`;
}

/** The chapters of a course in their order, each with the way to its lessons. */
type Course = Map<ChapterOutline, () => Promise<Lesson[]>>;

/** Whether the last download has failed for good. Then the next ones don't wait for long, until one succeeds. */
let isOutOfReach = false;

/** A download of the app's own files. If it were given up at once, a chapter that exists would be "not found". */
async function insist<T>(load: () => Promise<T>, pauses = isOutOfReach ? [0] : RETRY_PAUSES): Promise<T> {
	try {
		const result = await load();
		isOutOfReach = false;
		return result;
	} catch (error) {
		const [pause, ...others] = pauses;
		if (pause !== undefined) {
			await new Promise((resolve) => setTimeout(resolve, pause));
			return insist(afresh(load, error), others);
		}
		isOutOfReach = true;
		// The file may have gone with an old version. The root frame then opens the next page in the new one.
		void updated.check();
		throw error;
	}
}

/** The first result stays. After a failure the next call tries again. */
function once<T>(load: () => Promise<T>): () => Promise<T> {
	let result: Promise<T> | undefined;
	return () =>
		(result ??= load().catch((error) => {
			result = undefined;
			throw error;
		}));
}

async function fromServer({ query, log }: CourseRequest): Promise<Course | null> {
	if (typeof window === 'undefined') return null;
	const patience = new AbortController();
	const timer = setTimeout(() => patience.abort(), SERVER_PATIENCE);
	try {
		const response = await fetch(`/api/chapters/enriched?${query}`, { signal: patience.signal });
		clearTimeout(timer);
		const body = await response.text();
		if (!response.ok) {
			console.warn(`${log.prefix} API returned ${response.status} for ${log.name}, falling back to local`);
			return null;
		}
		const chapters: Chapter[] = JSON.parse(body).chapters ?? [];
		console.info(`${log.prefix} Loaded ${chapters.length} enriched chapters for ${log.name} from API`);
		return new Map(chapters.map((chapter) => [outlineOf(chapter), async () => chapter.lessons]));
	} catch (error) {
		console.warn(`${log.prefix} API fetch failed, falling back to ${log.local}:`, error);
		return null;
	} finally {
		clearTimeout(timer);
	}
}

async function fromModule(
	{ isSchool, log }: CourseRequest,
	module: Promise<CourseDownload> | undefined
): Promise<Course | null> {
	try {
		const course = await module;
		if (!course) return null;
		const chapters = course.outline.map((chapter) => localizeChapter(chapter, isSchool));
		return new Map(
			attachStoryIntros(chapters, course.storyIntros).map((chapter) => [
				chapter,
				async () => {
					const level = course.lessons[chapter.level];
					const lessons = level ? (await insist(level)).default[chapter.id] : undefined;
					return (lessons ?? []).map((lesson) => localizeLesson(withIds(lesson), isSchool));
				}
			])
		);
	} catch (error) {
		console.error(`${log.prefix} Failed to load ${log.failed}:`, error);
		return null;
	}
}

const withIds = (lesson: Lesson): Lesson => ({
	...lesson,
	exercises: lesson.exercises.map((exercise) => ({ ...exercise, id: randomId() }))
});
