// The one place from which screens take chapters. A course is fetched when it is first asked for, and stays.
import { languageCourses, schoolCourses } from './courseMaps';
import { attachStoryIntros, localizeChapter } from './localize';
import type { Chapter, CourseModule, SubjectKey } from './types';

/** Once the course's module is on its way, a silent server holds nothing up for longer. */
const SERVER_PATIENCE = 5000;

interface CourseRequest {
	key: string;
	query: string;
	module: (() => Promise<CourseModule>) | undefined;
	isSchool: boolean;
	log: { prefix: string; name: string; local: string; failed: string };
}

class CourseRegistry {
	// Plain maps, since queries run inside `$derived`. Each query reads the counter, so screens follow by themselves.
	#courses = new Map<string, Chapter[]>();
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

	getChapters(language: string): Chapter[] {
		return this.#find(language);
	}
	getChapter(id: number, language: string): Chapter | undefined {
		return this.#find(language).find((chapter) => chapter.id === id);
	}
	hasChapters(language: string): boolean {
		return this.#find(language).length > 0;
	}

	getSchoolChapters(grade: number, subject: SubjectKey): Chapter[] {
		return this.#find(courseKey(grade, subject));
	}
	getSchoolChapter(id: number, grade: number, subject: SubjectKey): Chapter | undefined {
		return this.getSchoolChapters(grade, subject).find((chapter) => chapter.id === id);
	}
	hasSchoolChapters(grade: number, subject: SubjectKey): boolean {
		return this.getSchoolChapters(grade, subject).length > 0;
	}

	/** Whether there is such a course at all, loaded or not. */
	hasSchoolCourse(grade: number, subject: SubjectKey): boolean {
		return schoolCourses.has(courseKey(grade, subject));
	}
	getSubjectsForGrade(grade: number): SubjectKey[] {
		const keys = [...schoolCourses.keys()].filter((key) => key.startsWith(`${grade}:`));
		return keys.map((key) => key.split(':')[1] as SubjectKey);
	}

	#find(key: string): Chapter[] {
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
		const module = request.module?.();
		module?.catch(() => {});
		const chapters = (await fromServer(request)) ?? (await fromModule(request, module));
		if (!chapters) return;
		this.#courses.set(request.key, chapters);
		this.#arrivals++;
	}
}

export const courseRegistry = new CourseRegistry();

const noChapters: Chapter[] = [];

function courseKey(grade: number, subject: SubjectKey): string {
	return `${grade}:${subject}`;
}

async function fromServer({ query, log }: CourseRequest): Promise<Chapter[] | null> {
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
		return chapters;
	} catch (error) {
		console.warn(`${log.prefix} API fetch failed, falling back to ${log.local}:`, error);
		return null;
	} finally {
		clearTimeout(timer);
	}
}

async function fromModule(
	{ isSchool, log }: CourseRequest,
	module: Promise<CourseModule> | undefined
): Promise<Chapter[] | null> {
	try {
		const course = await module;
		if (!course) return null;
		// A big course has just been evaluated. Before it is shown, a slow phone may react to a tap.
		await new Promise((resolve) => setTimeout(resolve));
		const chapters = course.allChapters.map((chapter) => localizeChapter(chapter, isSchool));
		return attachStoryIntros(chapters, course.storyIntros);
	} catch (error) {
		console.error(`${log.prefix} Failed to load ${log.failed}:`, error);
		return null;
	}
}
