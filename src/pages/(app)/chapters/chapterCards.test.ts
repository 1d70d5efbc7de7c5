/*
 * Checks how progress in the store turns into the state of chapter cards, for language courses and
 * for school. Both tests write to the same store and stay apart through their course keys.
 */
import { expect, test } from 'vitest';
import type { ChapterOutline, LessonResult } from '$lib/data/types';
import { chapterProgressStore } from '$lib/stores/chapterProgress.svelte';
import { languageCards, schoolCards, type ChapterCardView } from './chapterCards';

/**
 * Holds just the fields that these tests need; the cast hides that the others are undefined.
 */
const chapter = (id: number, type = 'vocab') => ({ id, lessons: [{ id: 1, type }] }) as ChapterOutline;

function complete(id: number, course: string) {
	chapterProgressStore.completeLesson({ chapterId: id, lessonId: 1, accuracy: 100 } as LessonResult, course);
	chapterProgressStore.completeChapter(id, 1, course);
}

const state = ({ locked, current, completed }: ChapterCardView) =>
	[locked && 'locked', current && 'current', completed && 'completed'].filter(Boolean).join(' ');

test('on the path one chapter is current, also when others were completed out of order', () => {
	complete(1, 'de');
	complete(4, 'de');
	const cards = languageCards(
		[1, 2, 3, 4, 5, 6].map((id) => chapter(id)),
		'de'
	);
	// Chapter 5 is open because 4 is completed, yet not current, since 2 comes first. Chapter 4 is
	// locked although completed, because 3 is not.
	expect(cards.map(state)).toEqual(['completed', 'current', 'locked', 'locked completed', '', 'locked']);
});

test('for pupils every chapter is open', () => {
	complete(45001, 'school:7:mathe');
	const cards = schoolCards(
		[chapter(45001), chapter(45002), chapter(45003, 'klassenarbeit')],
		'school:7:mathe'
	);
	expect(cards.map(state)).toEqual(['completed', 'current', 'current']);
	expect(cards.map((card) => card.isKlassenarbeit)).toEqual([false, false, true]);
});
