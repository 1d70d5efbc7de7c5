// The tutor's first message, and the topics that a learner can start with.
import type { LearnerProfile } from '$lib/data/apiRecords';
import { VOCAB_PRACTICE_TOPIC } from '$lib/data/tutorMarks';
import type { SubjectKey, TargetLang, UserMode } from '$lib/data/types';
import { targetLanguageOf } from '$lib/i18n/languages';
import { shuffle } from '$lib/shell/random';
import { chapterProgressStore } from '$lib/stores/chapterProgress.svelte';
import { getPrefs } from '$lib/stores/prefs.svelte';
import { buildLearnerProfile, emptyProfile } from './learnerProfile';
import {
	DEFAULT_TOPICS,
	PROGRESS_GREETINGS,
	schoolTopics,
	STUDENT_GREETINGS,
	TUTOR_GREETINGS,
	VOCAB_PRACTICE_LABELS,
	VOCAB_PRACTICE_REQUESTS,
	VOCAB_REVIEW_LABELS
} from './openerTexts';

const MOST_CHIPS = 4;

/**
 * The profile is returned along with the texts so that it can be passed to chooseTopic later, as a
 * fallback for when the course can no longer be read.
 */
export interface Opening {
	greeting: string;
	chips: string[];
	profile: LearnerProfile | null;
}

export function targetLanguage(): TargetLang {
	return targetLanguageOf(getPrefs());
}

/** The profile for the language that is learned now. */
export function currentProfile(): LearnerProfile | null {
	return buildLearnerProfile(targetLanguage(), (course) => chapterProgressStore.getAllProgress(course));
}

export function buildOpening(): Opening {
	const language = targetLanguage();
	const { userMode, gradeLevel, schoolSubjects } = getPrefs();
	const subjects = schoolSubjects ?? [];
	const profile = currentProfile();
	// Pupils get their own greeting even without a profile, since it needs only grade and
	// subjects. Everyone else needs at least one completed chapter.
	const isPersonal = userMode === 'student' || (profile && profile.completedChapters > 0);
	return {
		greeting: isPersonal
			? buildTutorGreeting(profile ?? emptyProfile, language, userMode, gradeLevel, subjects)
			: TUTOR_GREETINGS[language],
		chips: buildTopicChips(language, profile, userMode, subjects),
		profile
	};
}

export function buildTutorGreeting(
	profile: LearnerProfile,
	language: TargetLang,
	userMode: UserMode,
	grade: number | null,
	subjects: SubjectKey[]
): string {
	if (userMode === 'student') {
		return fill(STUDENT_GREETINGS[language], {
			grade: grade ? ` (Klasse ${grade})` : '',
			subjects: subjects.length ? ` in ${subjects.join(', ')}` : ''
		});
	}
	const { completedChapters, strongVocabCount, currentChapter } = profile;
	const { greeting, mastered, chapter, open } = PROGRESS_GREETINGS[language];
	// The inner texts are filled before they go in. The outer call does not look into what it
	// inserts, so a chapter title such as "Im {next} Café" keeps its braces.
	return fill(greeting, {
		completedChapters,
		mastered: strongVocabCount > 0 ? fill(mastered, { strongVocabCount }) : '',
		next: currentChapter ? fill(chapter, { title: currentChapter.title }) : open
	});
}

export function buildTopicChips(
	language: TargetLang,
	profile: LearnerProfile | null,
	userMode: UserMode,
	subjects: SubjectKey[]
): string[] {
	if (userMode === 'student') {
		const topics = schoolTopics(language);
		// A subject without a label gets its key with a capital letter, so 'sport' becomes "📚
		// Sport".
		const own = subjects.map(
			(key) => topics.subjects[key] ?? `📚 ${key.charAt(0).toUpperCase()}${key.slice(1)}`
		);
		return firstChips([...own, ...topics.general]);
	}
	const defaults = DEFAULT_TOPICS[language];
	// Covers a missing profile as well as zero completed chapters.
	if (!profile?.completedChapters) return defaults;
	const { currentChapter, weakVocab, recentVocab, currentVocab } = profile;
	// Chips that do not apply come out as undefined or false, and the check for strings below
	// drops them. With all three present, one place remains for a default topic.
	const own = [
		currentChapter?.title,
		weakVocab.length > 0 && VOCAB_REVIEW_LABELS[language],
		recentVocab.length + currentVocab.length > 0 && VOCAB_PRACTICE_TOPIC
	];
	return firstChips([...own.filter((chip) => typeof chip === 'string'), ...defaults]);
}

/**
 * Only for display. The chip itself has to be passed to chooseTopic, which would take the label
 * for an ordinary topic.
 */
export function chipLabel(chip: string, language: TargetLang): string {
	return chip === VOCAB_PRACTICE_TOPIC ? VOCAB_PRACTICE_LABELS[language] : chip;
}

/** The topic that the conversation takes, and the message to send. */
export function chooseTopic(
	chip: string,
	openingProfile: LearnerProfile | null = null
): { topic: string; message: string } {
	if (chip !== VOCAB_PRACTICE_TOPIC) return { topic: chip, message: chip };
	// Read anew because words may have changed since the conversation opened. The profile from the
	// opening is used only when the course or the cards can't be read now.
	const { weakVocab, currentVocab, recentVocab } = currentProfile() ?? openingProfile ?? emptyProfile;
	// Up to 28 entries. A weak word is often in a chapter's list too, so the same word can occur
	// more than once here.
	const entries = [...weakVocab.slice(0, 8), ...currentVocab.slice(0, 10), ...recentVocab.slice(0, 10)];
	// Duplicates go before the cut, so eight different words remain whenever there are that many.
	// The shuffle comes before it too, so weak words get no preference and the choice varies from
	// one request to the next.
	const words = shuffle([...new Set(entries.map(({ word }) => word))]).slice(0, 8);
	const message = fill(VOCAB_PRACTICE_REQUESTS[targetLanguage()], { words: words.join(', ') });
	return { topic: chip, message };
}

/** No chip stands there twice. */
function firstChips(chips: string[]): string[] {
	return [...new Set(chips)].slice(0, MOST_CHIPS);
}

function fill(template: string, values: Record<string, string | number>): string {
	// Only null and undefined leave the braces standing; 0 and an empty string are inserted.
	// Because a function supplies the replacement, a dollar sign in a title has no special
	// meaning.
	return template.replace(/\{(\w+)\}/g, (place, name) => String(values[name] ?? place));
}
