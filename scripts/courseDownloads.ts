// Authors write whole chapters. Learners get the outline of the course first, and its lessons level by level.
import { fileURLToPath } from 'node:url';
import { runnerImport, type Plugin } from 'vite';
import { outlineOf } from '../src/lib/data/courseDownload.ts';
import type { CourseModule } from '../src/lib/data/types';

const lib = fileURLToPath(new URL('../src/lib', import.meta.url));

/** The browser reads data in a text several times faster than data in a script. Exercises get their ids there. */
function parsed(data: unknown): string {
	const text = JSON.stringify(data, (key, value) =>
		key === 'id' && typeof value === 'string' ? undefined : value
	);
	return `JSON.parse(${JSON.stringify(text)})`;
}

export function courseDownloads(): Plugin {
	const courses = new Map<string, ReturnType<typeof runnerImport<CourseModule>>>();
	return {
		name: 'course-downloads',
		watchChange: () => courses.clear(),
		async load(id) {
			const [file, query] = id.split('?');
			if (!/\/data\/courses\/[^/]+\/index\.ts$/.test(file) || !query) return;
			if (!courses.has(file)) courses.set(file, runnerImport(file, { resolve: { alias: { $lib: lib } } }));
			const { module, dependencies } = await courses.get(file)!;
			for (const dependency of dependencies) this.addWatchFile(dependency);
			const { allChapters, storyIntros } = module;

			const level = new URLSearchParams(query).get('lessons');
			if (level) {
				const chapters = allChapters.filter((chapter) => chapter.level === level);
				const lessons = Object.fromEntries(chapters.map(({ id, lessons }) => [id, lessons]));
				return `export default ${parsed(lessons)}`;
			}
			const levels = [...new Set(allChapters.map((chapter) => chapter.level))];
			return `export const outline = ${parsed(allChapters.map(outlineOf))};
				export const storyIntros = ${parsed(storyIntros ?? {})};
				export const lessons = { ${levels.map((name) => `${name}: () => import('${file}?lessons=${name}')`)} };`;
		}
	};
}
