// What the tutor is told about the learner: the way through the course, and the vocabulary list.
import type { LearnerProfile } from '$lib/data/apiRecords';
import { courseRegistry } from '$lib/data/courseRegistry.svelte';
import { completedLessons } from '$lib/data/progressRules';
import type {
	ChapterOutline,
	ChapterProgress,
	ProgressCourseKey,
	TargetLang,
	VocabItem
} from '$lib/data/types';
import { resolveText } from '$lib/i18n/resolveText';
import { readVocabCards, type VocabCard } from '$lib/stores/vocabCards';

/**
 * A single 'hard' rating sets a card's streak back to 0, so a word counts as strong only while its
 * latest answers were all right.
 */
const STRONG_STREAK = 3;

/**
 * Stands in where there is no profile, so that greetings and topic choice need no null checks.
 * Readonly covers the fields but not the arrays in them, which every user shares: copy before
 * changing one.
 */
export const emptyProfile: Readonly<LearnerProfile> = {
	completedChapters: 0,
	totalChapters: 0,
	strongVocabCount: 0,
	recentVocab: [],
	currentVocab: [],
	weakVocab: [],
	grammarCovered: [],
	chapterTopics: []
};

/** Null while the course is not there, and when anything about it can't be read. */
export function buildLearnerProfile(
	language: TargetLang,
	getProgress: (course: ProgressCourseKey) => ChapterProgress[]
): LearnerProfile | null {
	// The callback for the progress and the resolving of texts run inside this block too, so an
	// error in either gives null instead of breaking the page.
	try {
		const chapters = courseRegistry.getChapters(language);
		const cards = readVocabCards(language);
		// An empty card list is truthy, so a learner without saved words still gets a profile;
		// only a null list or a course without chapters gives none.
		return chapters.length && cards ? profileOf(chapters, getProgress(language), cards) : null;
	} catch {
		return null;
	}
}

function profileOf(
	chapters: ChapterOutline[],
	records: ChapterProgress[],
	cards: VocabCard[]
): LearnerProfile {
	// The set counts a chapter once even if it has several records. It also counts ids that the
	// course does not have: twenty finished chapters plus a record for an unknown id 99 make 21.
	const completedIds = new Set(
		records.filter(({ completed }) => completed).map(({ chapterId }) => chapterId)
	);
	// Filtering the chapters, not the records, gives course order, so the slices from the end
	// below take the furthest chapters, not the ones finished last.
	const completed = chapters.filter(({ id }) => completedIds.has(id));
	const current = currentChapter(chapters, records);
	return {
		completedChapters: completedIds.size,
		totalChapters: chapters.length,
		...(current && { currentChapter: current.summary }),
		recentVocab: completed.slice(-3).flatMap(({ vocabulary }) => translated(vocabulary.slice(0, 15))),
		currentVocab: translated(current?.chapter.vocabulary.slice(0, 25) ?? []),
		weakVocab: cards.flatMap(weakWord).slice(0, 15),
		strongVocabCount: cards.filter(isStrong).length,
		grammarCovered: completed
			.flatMap(({ grammarTopics }) => grammarTopics)
			.slice(0, 15)
			.map(resolveText),
		chapterTopics: completed.slice(-8).map(({ id, titleKey, description }) => ({
			id,
			title: resolveText(titleKey),
			description: resolveText(description)
		}))
	};
}

function currentChapter(chapters: ChapterOutline[], records: ChapterProgress[]) {
	for (const record of records) {
		const { chapterId, completed, lessonProgress } = record;
		const chapter = chapters.find(({ id }) => id === chapterId);
		// The first record that passes wins, in the order of the records. A chapter without any
		// lesson progress is not begun yet and is passed over.
		if (completed || !lessonProgress.length || !chapter) continue;
		const lesson = completedLessons(record) + 1;
		const title = resolveText(chapter.titleKey);
		return { chapter, summary: { id: chapterId, title, lesson, totalLessons: chapter.lessons.length } };
	}
	return null;
}

function translated(words: VocabItem[]): LearnerProfile['currentVocab'] {
	return words.map(({ word, translation }) => ({ word, translation: resolveText(translation) }));
}

const isStrong = ({ streak }: VocabCard) => streak >= STRONG_STREAK;

/** The word with its share of right answers, or nothing when it is not weak. */
function weakWord(card: VocabCard): LearnerProfile['weakVocab'] {
	const { word, ease, totalSeen, totalCorrect } = card;
	if (isStrong(card)) return [];
	// Without the check an unseen card would divide 0 by 0 and give NaN. Three right out of eight
	// is 37.5, which becomes 38.
	const correctRate = totalSeen > 0 ? Math.round((totalCorrect / totalSeen) * 100) : 0;
	// An unseen card has no rate to judge, so its ease decides: a saved correction starts at 1 and
	// is weak, a card from newCard starts at 2.5 and is not. At exactly 60 percent a seen card is
	// weak only if its ease is 1.5 or less.
	const isWeak = totalSeen > 0 ? correctRate < 60 || ease <= 1.5 : ease <= 1;
	return isWeak ? [{ word, correctRate }] : [];
}
