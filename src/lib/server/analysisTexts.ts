// What the analysis says when no AI service writes it.
import type { UiLang } from '$lib/data/types';

/**
 * Question types that call for the same advice share a kind, so each language needs one tip for
 * each kind, not for each type.
 */
type Kind = 'reading' | 'writing' | 'order' | 'listening' | 'pairs' | 'errors' | 'other';

/**
 * Maps the questionType of an answer to its kind. Types that are not listed get the general tip,
 * so a new one works before it is added here.
 */
const KINDS: Record<string, Kind> = {
	'multiple-choice': 'reading',
	'true-false': 'reading',
	'fill-blank': 'writing',
	translation: 'writing',
	'free-text': 'writing',
	reorder: 'order',
	'audio-quiz': 'listening',
	'listening-comprehension': 'listening',
	matching: 'pairs',
	'context-completion': 'pairs',
	'spot-error': 'errors'
};

interface Texts {
	/** From the highest share of right answers down. */
	motivation: [from: number, text: string][];
	/**
	 * The Record makes the type check fail when a language lacks the tip for a kind.
	 */
	tips: Record<Kind, string>;
}

/**
 * The entry from 0 must stay last: it catches all shares that the others leave.
 */
const german: Texts = {
	motivation: [
		[80, 'Stark! Fast alles richtig. Du bist bereit für schwerere Fragen.'],
		[60, 'Gut gemacht! Das meiste sitzt schon, der Rest kommt mit etwas Übung.'],
		[40, 'Du bist auf einem guten Weg. Sieh dir ein paar Themen noch einmal an, dann läuft es.'],
		[0, 'Das war schwer, und du bist drangeblieben. Mit jeder Frage wird es leichter.']
	],
	tips: {
		reading: 'Lies erst alle Antworten und streiche, was sicher falsch ist.',
		writing: 'Schreib die richtige Antwort einmal von Hand auf und sprich sie dabei laut aus.',
		order: 'Such zuerst, was am Anfang stehen muss, und bau Schritt für Schritt darauf auf.',
		listening: 'Hör zweimal hin: Achte erst auf den Sinn, dann auf die einzelnen Wörter.',
		pairs: 'Lern die Paare in kleinen Gruppen und immer mit einem Beispiel.',
		errors: 'Geh Wort für Wort durch den Satz und frag dich bei jedem, ob es stimmt.',
		other: 'Wiederhole das Thema in kurzen Runden, am besten jeden Tag.'
	}
};

/**
 * Uses the same bounds as the German texts, so both languages judge a share alike.
 */
const english: Texts = {
	motivation: [
		[80, 'Impressive! You got nearly everything right. You are ready for harder questions.'],
		[60, 'Well done! You already know most of it, and practice will bring the rest.'],
		[40, 'You are on your way. Take another look at a few topics and it will click.'],
		[0, 'That was hard, and you kept going. It gets easier with every question.']
	],
	tips: {
		reading: 'Read all the options first and rule out those that are clearly wrong.',
		writing: 'Write down the correct answer by hand once and say it aloud.',
		order: 'Find what must come first, then build on it step by step.',
		listening: 'Listen twice: first for the meaning, then for the individual words.',
		pairs: 'Learn the pairs in small groups, each with an example.',
		errors: 'Go through the sentence word by word and ask of each whether it is right.',
		other: 'Review the topic in short sessions, every day.'
	}
};

/**
 * Any language but German gets the English texts.
 */
export function analysisTexts(uiLanguage: UiLang) {
	const { motivation, tips } = uiLanguage === 'de' ? german : english;
	// The first bound that is reached wins, hence the falling order: 65 fails 80 and takes the
	// text from 60. A share below 0 or NaN would find no entry and throw.
	return {
		/** For a share of right answers in percent. */
		motivation: (right: number) => motivation.find(([from]) => right >= from)![1],
		// So reorder leads to the tip for order, while an empty or unknown type leads to other.
		tip: (questionType: string) => tips[KINDS[questionType] ?? 'other']
	};
}
