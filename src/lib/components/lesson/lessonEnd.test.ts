// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import type { ChapterOutline, LessonResult } from '$lib/data/types';
import { chapterProgressStore } from '$lib/stores/chapterProgress.svelte';
import { finishLesson, formatDuration } from './lessonEnd';

// Seconds are cut off, not rounded: 59,999 ms stay 59s. Minutes run on past the hour, so 3,600,000
// ms read 60m 0s.
test.each([
	[59_999, '59s'],
	[61_500, '1m 1s'],
	[3_600_000, '60m 0s']
])('%i ms read %s', (milliseconds, text) => expect(formatDuration(milliseconds)).toBe(text));

test('a run is kept, reported with its best XP, and counted for guests', () => {
	const posts: [path: string, xp: unknown][] = [];
	vi.stubGlobal('fetch', async (path: string, { body }: { body: string }) => {
		// The two endpoints name the XP differently, so whichever field is there is recorded.
		const { xp, xpEarned } = JSON.parse(body);
		posts.push([path, xp ?? xpEarned]);
		return new Response('{}');
	});
	const chapter = { id: 1, lessons: [{ id: 1 }, { id: 2 }] } as ChapterOutline;
	const run = (lessonId: number, accuracy: number) =>
		finishLesson({ chapterId: 1, lessonId, accuracy } as LessonResult, chapter, 'de', 'de');

	chapterProgressStore.setAccount('mira');
	// Drops whatever setting the account may have sent, so that the list holds the requests of the
	// three runs.
	posts.length = 0;
	expect(run(1, 100)).toMatchObject({ xpEarned: 45, isChapterComplete: false });
	expect(localStorage.getItem('guest_lessons_completed')).toBeNull();

	// The guest flag comes after the first run, so two of the three runs are counted.
	localStorage.setItem('skolvana_guest', '1');
	expect(run(2, 50)).toMatchObject({ xpEarned: 25, isChapterComplete: true });
	// 50 % alone earns 25, as the run before shows, but this lesson keeps the 45 of its first run.
	expect(run(1, 50)).toMatchObject({ xpEarned: 45, isChapterComplete: true });
	expect(localStorage.getItem('guest_lessons_completed')).toBe('2');
	// A run that leaves the chapter complete sends a second progress report, with 120, before the
	// activity. Repeating a lesson sends it again.
	expect(posts).toEqual([
		['/api/progress', 45],
		['/api/activity', 45],
		['/api/progress', 25],
		['/api/progress', 120],
		['/api/activity', 25],
		['/api/progress', 45],
		['/api/progress', 120],
		['/api/activity', 45]
	]);
});
