// The app's own rules judge every exercise of every course, so that no learner meets one that can't be solved.
import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { build } from 'vite';
import { expect, it } from 'vitest';
import { brokenRules } from './testing/exerciseRules';
import type { CourseModule } from './types';

const fromHere = (path: string) => fileURLToPath(new URL(path, import.meta.url));

/** All courses, bundled as for the app: one by one, two thousand chapters would take the test runner half a minute. */
async function loadCourses(): Promise<Map<string, () => Promise<CourseModule>>> {
	// Below node_modules, the test runner leaves the loading to Node.
	const cache = fromHere('../../../node_modules/.cache/');
	mkdirSync(cache, { recursive: true });
	const outDir = mkdtempSync(`${cache}courses-`);
	try {
		await build({
			configFile: false,
			logLevel: 'error',
			publicDir: false,
			resolve: { alias: { $lib: fromHere('..') } },
			build: {
				ssr: fromHere('testing/allCourses.ts'),
				outDir,
				minify: false,
				rolldownOptions: { output: { codeSplitting: false } }
			}
		});
		const { allCourses } = await import(pathToFileURL(`${outDir}/allCourses.js`).href);
		return new Map(Object.entries(allCourses));
	} finally {
		rmSync(outDir, { recursive: true });
	}
}

it('can be solved, and not by a wrong answer', async () => {
	const faults: string[] = [];
	for (const [key, load] of await loadCourses()) {
		const { allChapters } = await load().catch((error) => {
			faults.push(`${key}: ${error}`);
			return { allChapters: [] };
		});
		for (const chapter of allChapters) {
			for (const lesson of chapter.lessons) {
				lesson.exercises.forEach((exercise, i) => {
					const place = `${key}, chapter ${chapter.id}, lesson ${lesson.id}, exercise ${i + 1}`;
					const broken = brokenRules(exercise);
					if (broken.length) faults.push(`${place} (${exercise.type}): not true that ${broken.join(', ')}`);
				});
			}
		}
	}
	expect(faults).toEqual([]);
}, 60_000);
