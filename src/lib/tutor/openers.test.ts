// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from 'vitest';
import { courseRegistry } from '$lib/data/courseRegistry.svelte';
import { VOCAB_PRACTICE_TOPIC } from '$lib/data/tutorMarks';
import type { ChapterOutline, ChapterProgress } from '$lib/data/types';
import { writeVocabCards } from '$lib/stores/vocabCards';
import { buildLearnerProfile, emptyProfile } from './learnerProfile';
import { buildTopicChips, buildTutorGreeting, chooseTopic } from './openers';

/**
 * The sizes exceed the limits of the profile on purpose: 30 words per chapter against 15 and 25,
 * and one grammar topic per chapter against a limit of 15. A word's name tells its chapter and its
 * index, so "21.3" is the fourth word of chapter 21.
 */
const chapters = Array.from({ length: 25 }, (_, index) => ({
	id: index + 1,
	titleKey: { de: `Kapitel ${index + 1}` },
	description: `About ${index + 1}`,
	grammarTopics: [`Grammatik ${index + 1}`],
	vocabulary: Array.from({ length: 30 }, (_, word) => ({
		word: `${index + 1}.${word}`,
		translation: 'word'
	})),
	lessons: [{}, {}, {}]
})) as unknown as ChapterOutline[];

/**
 * By default two of the three lessons are done, which makes the third the current one.
 */
const record = (chapterId: number, completed: boolean, lessons = 2) =>
	({
		chapterId,
		completed,
		lessonProgress: Array.from({ length: lessons }, () => ({ completed: true }))
	}) as ChapterProgress;
/**
 * The defaults describe an unseen card that is neither strong nor weak; each test overrides only
 * the figures it is about.
 */
const card = (word: string, figures: object) => ({
	word,
	interval: 1,
	ease: 2.5,
	streak: 0,
	lastSeen: 0,
	totalSeen: 0,
	totalCorrect: 0,
	...figures
});

beforeEach(() => {
	// Cards written by one test would otherwise count as weak or strong words in the next.
	localStorage.clear();
	// Set anew for each test, since the last one lets the same spy return an empty course.
	vi.spyOn(courseRegistry, 'getChapters').mockReturnValue(chapters);
});

const twenty = Array.from({ length: 20 }, (_, index) => record(index + 1, true));

test('the profile tells where the learner stands', () => {
	// Each card sits at a limit. The streak of 'strong' outweighs its low ease, 'fine' and 'shaky'
	// share a rate of 60 and differ only in ease, and 'saved' and 'new' are both unseen.
	writeVocabCards('de', [
		card('strong', { streak: 3, ease: 1 }),
		card('fine', { totalSeen: 10, totalCorrect: 6, ease: 2 }),
		card('shaky', { totalSeen: 10, totalCorrect: 6, ease: 1.5 }),
		card('wrong', { totalSeen: 8, totalCorrect: 3 }),
		card('saved', { ease: 1 }),
		card('new', {})
	]);
	// Chapter 21 has no lesson progress and is skipped, and 22 comes before 23. The unknown
	// chapter 99 raises the completed count to 21 but adds no words or topics.
	const records = [...twenty, record(21, false, 0), record(22, false), record(23, false), record(99, true)];
	const profile = buildLearnerProfile('de', () => records)!;
	expect(profile).toMatchObject({
		completedChapters: 21,
		totalChapters: 25,
		currentChapter: { id: 22, title: 'Kapitel 22', lesson: 3, totalLessons: 3 },
		strongVocabCount: 1,
		weakVocab: [
			{ word: 'shaky', correctRate: 60 },
			{ word: 'wrong', correctRate: 38 },
			{ word: 'saved', correctRate: 0 }
		]
	});
	// Index 14 is the fifteenth and last word taken from a chapter, so one hit per chapter shows
	// which three chapters were used, and in which order.
	expect(profile.recentVocab.map(({ word }) => word).filter((word) => word.endsWith('.14'))).toEqual([
		'18.14',
		'19.14',
		'20.14'
	]);
	// Three chapters of 15 words make 45, the current chapter gives 25 of its 30, and 20 grammar
	// topics are cut to 15.
	expect(
		[profile.recentVocab, profile.currentVocab, profile.grammarCovered].map((list) => list.length)
	).toEqual([45, 25, 15]);
	expect(profile.chapterTopics.map(({ id }) => id)).toEqual([13, 14, 15, 16, 17, 18, 19, 20]);

	// Cut-off JSON under the key of the German list. The records are those that gave a full
	// profile above, so only the cards can be the cause of the null.
	localStorage['skolvana-vocab-de'] = '{"broken"';
	expect(buildLearnerProfile('de', () => records)).toBeNull();
});

test('the greeting fits the learner', () => {
	const three = { ...emptyProfile, completedChapters: 3 };
	// A title with braces shows that inserted text is not filled a second time.
	const currentChapter = { id: 4, title: 'Im {next} Café', lesson: 1, totalLessons: 3 };
	const greet = (...rest: Parameters<typeof buildTutorGreeting>) => buildTutorGreeting(...rest);
	expect(greet(three, 'en', 'adult', null, [])).toBe(
		"Welcome back! 🎉 You've completed 3 chapters. What would you like to practice?"
	);
	expect(greet({ ...three, strongVocabCount: 9, currentChapter }, 'de', 'adult', null, [])).toContain(
		'Wörter. Wollen wir an „Im {next} Café" arbeiten?'
	);
	expect(greet(emptyProfile, 'de', 'student', 7, ['mathe', 'sport'])).toBe(
		'Hallo! 🎉 Ich bin Herr Tolmin, dein persönlicher Nachhilfelehrer (Klasse 7). Wobei kann ich dir heute in mathe, sport helfen?'
	);
});

test('the topics fit the learner', () => {
	// No cards are stored here, so the weak word has to be put in by hand to bring up the review
	// chip.
	const busy = buildLearnerProfile('en', () => [...twenty, record(21, false)])!;
	busy.weakVocab = [{ word: '21.3', correctRate: 0 }];
	expect(buildTopicChips('en', busy, 'adult', [])).toEqual([
		'Kapitel 21',
		'🔄 Vocab Review',
		VOCAB_PRACTICE_TOPIC,
		'My weekend'
	]);
	// Weak and current words remain, yet without a completed chapter only the default topics
	// appear.
	const beginner = { ...busy, completedChapters: 0 };
	expect(buildTopicChips('en', beginner, 'adult', [])[0]).toBe('My weekend');
	expect(buildTopicChips('en', null, 'student', ['mathe', 'sport'])).toEqual([
		'📐 Math Help',
		'📚 Sport',
		'Homework Help',
		'Exam Prep'
	]);
	expect(buildTopicChips('fr', null, 'student', [])).toEqual([
		'Hausaufgabenhilfe',
		'Klausurvorbereitung',
		'Lernmethoden'
	]);
});

test('vocabulary practice names eight different words, also when the course is not there any more', () => {
	// Without chapters no fresh profile can be built, so chooseTopic has to use the one passed to
	// it.
	vi.mocked(courseRegistry.getChapters).mockReturnValue([]);
	const words = Array.from({ length: 8 }, (_, index) => ({
		word: `w${index}`,
		translation: '',
		correctRate: 0
	}));
	// Both lists hold the same eight words; without removing duplicates, a word could be named
	// twice and another left out.
	const profile = { ...emptyProfile, weakVocab: words, currentVocab: words };
	const { topic, message } = chooseTopic(VOCAB_PRACTICE_TOPIC, profile);
	expect(topic).toBe(VOCAB_PRACTICE_TOPIC);
	// Sorted because the words come in random order.
	expect(message.match(/w\d/g)!.sort()).toEqual(words.map(({ word }) => word));
});
