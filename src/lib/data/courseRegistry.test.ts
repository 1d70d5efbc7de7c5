// @vitest-environment jsdom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { outlineOf, type CourseDownload } from './courseDownload';
import { languageCourses, schoolCourses } from './courseMaps';
import { looksGerman } from './localize';
import type { Chapter, Lesson, StoryIntro } from './types';

const vocabulary = [{ word: 'der Hund', translation: 'dog' }];
const exercises = [{ type: 'matching', instruction: 'Match.', pairs: [{ left: 'Größe', right: 'size' }] }];
const taught = {
	type: 'vocab-intro',
	title: 'Tiere',
	vocabItems: [...vocabulary, { word: 'der Kater', translation: 'cat' }]
};
const chapter = (id: number) =>
	({
		id,
		level: 'A1',
		titleKey: 'Hello',
		description: '',
		grammarTopics: ['Der Artikel'],
		storyIntro: { location: 'Bonn', vocabPreview: vocabulary },
		vocabulary,
		lessons: [{ id: 1, title: { en: 'One', de: 'Eins' }, teachMoment: taught, exercises }]
	}) as unknown as Chapter;
const scene = { location: 'Kiel', image: 'pics/de/chapter-2.webp' } as StoryIntro;

const course = (chapters: Chapter[]): CourseDownload => ({
	outline: chapters.map(outlineOf),
	storyIntros: { 2: scene },
	lessons: { A1: () => loadLevel(Object.fromEntries(chapters.map(({ id, lessons }) => [id, lessons]))) }
});
let loadLevel: (lessons: Record<number, Lesson[]>) => Promise<{ default: Record<number, Lesson[]> }>;
const modules: Record<string, () => Promise<CourseDownload>> = {
	de: async () => course([chapter(1), chapter(2)]),
	fr: async () => Promise.reject(new Error('no connection')),
	'7:mathe': async () => course([chapter(45001)]),
	'10:geschichte': async () => course([])
};
let server: (path: string) => Response | Promise<Response>;
const requests: string[] = [];

async function freshRegistry() {
	vi.resetModules();
	const maps = await import('./courseMaps');
	for (const courses of [maps.languageCourses, maps.schoolCourses]) {
		vi.spyOn(courses, 'get').mockImplementation((key) => modules[key]);
	}
	return (await import('./courseRegistry.svelte')).courseRegistry;
}

beforeEach(() => {
	vi.useFakeTimers();
	// Pauses end at once.
	vi.setTimerTickMode('nextTimerAsync');
	requests.length = 0;
	loadLevel = async (lessons) => ({ default: lessons });
	server = () => new Response('{}', { status: 404 });
	vi.stubGlobal('fetch', async (path: string) => {
		requests.push(path);
		return server(path);
	});
	for (const level of ['info', 'warn', 'error'] as const)
		vi.spyOn(console, level).mockImplementation(() => {});
});
afterEach(() => {
	vi.useRealTimers();
	vi.restoreAllMocks();
});

test('every course exists, written or not', async () => {
	expect([...languageCourses.keys()]).toEqual(['de', 'en', 'es', 'fr', 'pt', 'it', 'ja']);
	expect(schoolCourses.size).toBe(162);
	const registry = await freshRegistry();
	expect(registry.getSubjectsForGrade(7)).toHaveLength(18);
	expect(registry.getSubjectsForGrade(1)).toEqual([]);
	expect(registry.hasSchoolCourse(13, 'sport')).toBe(true);
	expect(registry.hasSchoolCourse(14, 'sport')).toBe(false);
});

test('a language course comes from its module, with the scenes of its table', async () => {
	const registry = await freshRegistry();
	expect(registry.getChapters('de')).toEqual([]);
	await Promise.all([registry.loadChapters('de'), registry.loadChapters('de')]);
	await registry.loadChapters('de');
	expect(requests).toEqual(['/api/chapters/enriched?lang=de']);
	expect(registry.getChapter(1, 'de')).toEqual({
		...outlineOf(chapter(1)),
		titleKey: { de: 'Hello' },
		grammarTopics: [{ de: 'Der Artikel' }],
		storyIntro: {
			location: { de: 'Bonn' },
			vocabPreview: [{ word: 'der Hund', translation: { de: 'dog' } }]
		},
		vocabulary: [{ word: 'der Hund', translation: { de: 'dog' } }],
		lessons: [
			{
				id: 1,
				title: { en: 'One', de: 'Eins' },
				exerciseCount: 1,
				extraWords: [{ word: 'der Kater', translation: { de: 'cat' } }]
			}
		]
	});
	expect(registry.getChapter(2, 'de')?.storyIntro).toBe(scene);
	expect(registry.getChapters('de')).toBe(registry.getChapters('de'));
});

test('in a school course the exercises become texts by language, too', async () => {
	const registry = await freshRegistry();
	await registry.loadSchoolChapters(7, 'mathe');
	expect(requests).toEqual(['/api/chapters/enriched?grade=7&subject=mathe']);
	const [{ exercises }] = await registry.loadLessons(registry.getSchoolChapter(45001, 7, 'mathe')!);
	expect(exercises[0]).toEqual({
		id: expect.any(String),
		type: 'matching',
		instruction: { en: 'Match.' },
		pairs: [{ left: { de: 'Größe' }, right: { en: 'size' } }]
	});
	expect(['Ich bin da.', 'eine Zahl', 'einer', 'Der Ball', 'zuerst', 'süß'].map(looksGerman)).toEqual([
		true,
		true,
		false,
		false,
		false,
		true
	]);
});

test('a list of the server is taken as it is, an empty one too', async () => {
	const registry = await freshRegistry();
	server = (path) => Response.json(path.includes('lang') ? { chapters: [chapter(2)] } : {});
	await registry.loadChapters('de');
	await registry.loadSchoolChapters(7, 'mathe');
	await registry.loadSchoolChapters(7, 'mathe');
	const [only] = registry.getChapters('de');
	expect(only).toEqual(outlineOf(chapter(2)));
	expect(await registry.loadLessons(only)).toEqual(chapter(2).lessons);
	expect(registry.hasSchoolChapters(7, 'mathe')).toBe(false);
	expect(requests).toHaveLength(2);
});

test.each<[string, typeof server]>([
	['refuses', () => new Response('', { status: 500 })],
	['can’t be reached', () => Promise.reject(new TypeError('offline'))],
	['sends no JSON', () => new Response('<html>')]
])('the module does when the server %s', async (_, answer) => {
	const registry = await freshRegistry();
	server = answer;
	await registry.loadChapters('de');
	expect(registry.hasChapters('de')).toBe(true);
});

test('a connection that breaks off for a moment hides no chapter and no lesson', async () => {
	const registry = await freshRegistry();
	const offline = new TypeError('offline');
	const lessons = vi.fn(loadLevel).mockRejectedValueOnce(offline);
	loadLevel = lessons;
	modules.it = vi.fn(modules.de).mockRejectedValueOnce(offline);
	await registry.loadChapters('it');
	expect(await registry.loadLessons(registry.getChapter(1, 'it')!)).toHaveLength(1);
	expect(lessons).toHaveBeenCalledTimes(2);
});

test('a course that could not be had is asked for again, an empty one is not', async () => {
	const registry = await freshRegistry();
	for (let i = 0; i < 2; i++) {
		await registry.loadChapters('fr');
		await registry.loadSchoolChapters(10, 'geschichte');
	}
	expect(registry.hasChapters('fr')).toBe(false);
	expect(registry.hasArrived('fr')).toBe(false);
	expect(requests.filter((path) => path.includes('fr'))).toHaveLength(2);
	expect(requests.filter((path) => path.includes('geschichte'))).toHaveLength(1);
});

test('lessons keep their exercises for good, and are asked for again after a failure', async () => {
	const registry = await freshRegistry();
	await registry.loadChapters('de');
	const [first] = registry.getChapters('de');
	const answer = loadLevel;
	loadLevel = () => Promise.reject(new TypeError('offline'));
	await expect(registry.loadLessons(first)).rejects.toThrow('offline');
	loadLevel = answer;
	const lessons = await registry.loadLessons(first);
	expect(lessons[0].teachMoment).toMatchObject({ title: { de: 'Tiere' } });
	expect(await registry.loadLessons(first)).toBe(lessons);
});

test('what authors write arrives as an outline and its lessons', async () => {
	const { outline, lessons } = await languageCourses.get('de')!();
	expect(outline.map(({ id }) => id)).toEqual(Array.from({ length: 60 }, (_, i) => i + 1));
	const { default: advanced } = await lessons.C2!();
	expect(Object.keys(advanced)).toHaveLength(10);
	expect(advanced[60].map(({ exercises }) => exercises.length)).toEqual(
		outline[59].lessons.map(({ exerciseCount }) => exerciseCount)
	);
});
