// How a conversation with the tutor opens, in the language that is learned. Words in braces are filled in.
import type { SubjectKey, TargetLang } from '$lib/data/types';

/** A text per target language. */
type Table<Text> = Record<TargetLang, Text>;

/**
 * For learners who have not finished a chapter, and for those without a profile, unless they are
 * pupils. These texts are shown as they stand and never go through fill, so a word in braces would
 * stay visible.
 */
export const TUTOR_GREETINGS: Table<string> = {
	de: 'Hallo! 🎉 Ich bin Herr Tolmin, dein Sprachlehrer. Erzähl mal: Was hast du heute gemacht?',
	en: "Hello! 🎉 I'm Mr. Tolmin, your language tutor. Tell me: What did you do today?",
	es: '¡Hola! 🎉 Soy el señor Tolmin, tu profesor de idiomas. Cuéntame: ¿qué has hecho hoy?',
	fr: "Bonjour ! 🎉 Je suis Monsieur Tolmin, ton professeur de langues. Raconte-moi : qu'as-tu fait aujourd'hui ?",
	pt: 'Olá! 🎉 Sou o Senhor Tolmin, seu professor de línguas. Conte para mim: o que você fez hoje?',
	it: 'Ciao! 🎉 Sono il Signor Tolmin, il tuo insegnante di lingue. Raccontami: che cosa hai fatto oggi?',
	ja: 'こんにちは！🎉 トルミン先生です。今日は何をしましたか？'
};

/**
 * The parts of one greeting. The mastered and chapter texts are filled first, each with its own
 * value, and then go into the greeting as finished text.
 */
interface ProgressGreeting {
	/**
	 * Holds {completedChapters}, {mastered} and {next}. The names must match the keys that
	 * buildTutorGreeting passes, because an unknown name stays in the text with its braces.
	 */
	greeting: string;
	/** Fills {mastered} when there are mastered words. */
	mastered: string;
	/** One of them fills {next}: with a current chapter, and without. */
	chapter: string;
	/**
	 * Goes into {next} without being filled itself, so it can hold no words in braces.
	 */
	open: string;
}

/**
 * The mastered text brings its own joining word and leading space, because it is replaced by an
 * empty string when no word is strong: "3 chapters" is then followed directly by the full stop. In
 * Japanese it begins with a full stop instead, closing the first sentence and opening a second
 * one, which the greeting's own full stop ends. A translation may move the words in braces but has
 * to keep their names.
 */
export const PROGRESS_GREETINGS: Table<ProgressGreeting> = {
	de: {
		greeting: 'Willkommen zurück! 🎉 Du hast {completedChapters} Kapitel abgeschlossen{mastered}. {next}',
		mastered: ' und beherrschst {strongVocabCount} Wörter',
		chapter: 'Wollen wir an „{title}" arbeiten?',
		open: 'Was möchtest du üben?'
	},
	en: {
		greeting: "Welcome back! 🎉 You've completed {completedChapters} chapters{mastered}. {next}",
		mastered: ' and mastered {strongVocabCount} words',
		chapter: 'Shall we work on "{title}"?',
		open: 'What would you like to practice?'
	},
	es: {
		greeting: '¡Qué bueno verte de nuevo! 🎉 Has completado {completedChapters} capítulos{mastered}. {next}',
		mastered: ' y dominas {strongVocabCount} palabras',
		chapter: '¿Trabajamos en "{title}"?',
		open: '¿Qué te gustaría practicar?'
	},
	fr: {
		greeting: 'Te revoilà ! 🎉 Tu as terminé {completedChapters} chapitres{mastered}. {next}',
		mastered: ' et tu maîtrises {strongVocabCount} mots',
		chapter: 'On travaille sur « {title} » ?',
		open: "Qu'est-ce que tu aimerais pratiquer ?"
	},
	pt: {
		greeting: 'Que bom ver você de novo! 🎉 Você completou {completedChapters} capítulos{mastered}. {next}',
		mastered: ' e domina {strongVocabCount} palavras',
		chapter: 'Vamos trabalhar em "{title}"?',
		open: 'O que você gostaria de praticar?'
	},
	it: {
		greeting: 'Che bello rivederti! 🎉 Hai completato {completedChapters} capitoli{mastered}. {next}',
		mastered: ' e conosci bene {strongVocabCount} parole',
		chapter: 'Lavoriamo su "{title}"?',
		open: 'Che cosa ti piacerebbe esercitare?'
	},
	ja: {
		greeting: 'おかえりなさい！🎉 {completedChapters}章を終えました{mastered}。{next}',
		mastered: '。{strongVocabCount}語をマスターしました',
		chapter: '「{title}」を勉強しましょうか？',
		open: '何を練習したいですか？'
	}
};

/**
 * Both values arrive with a leading space, such as " (Klasse 7)" or " in mathe, sport", or as an
 * empty string. The templates therefore have no space before {grade} and {subjects}; adding one
 * would double it, or leave a gap when the value is empty.
 */
export const STUDENT_GREETINGS: Table<string> = {
	de: 'Hallo! 🎉 Ich bin Herr Tolmin, dein persönlicher Nachhilfelehrer{grade}. Wobei kann ich dir heute{subjects} helfen?',
	en: "Hello! 🎉 I'm Mr. Tolmin, your personal tutor{grade}. What can I help you with today{subjects}?",
	es: '¡Hola! 🎉 Soy el señor Tolmin, tu profesor particular{grade}. ¿En qué puedo ayudarte hoy{subjects}?',
	fr: "Bonjour ! 🎉 Je suis Monsieur Tolmin, ton professeur particulier{grade}. Comment puis-je t'aider aujourd'hui{subjects} ?",
	pt: 'Olá! 🎉 Sou o Senhor Tolmin, seu professor particular{grade}. Em que posso ajudar você hoje{subjects}?',
	it: 'Ciao! 🎉 Sono il Signor Tolmin, il tuo insegnante privato{grade}. Come posso aiutarti oggi{subjects}?',
	ja: 'こんにちは！🎉 トルミン先生です。今日は何を手伝いましょうか{subjects}？'
};

/** Above the topic chips. */
export const TOPIC_PROMPTS: Table<string> = {
	de: 'Worüber möchtest du sprechen?',
	en: 'What would you like to talk about?',
	es: '¿De qué te gustaría hablar?',
	fr: 'De quoi aimerais-tu parler ?',
	pt: 'Sobre o que você gostaria de falar?',
	it: 'Di che cosa ti piacerebbe parlare?',
	ja: '何について話したいですか？'
};

/**
 * Each list has as many entries as there may be chips, so it fills the row by itself for a
 * beginner. For a learner with progress these come last and take only the places left over.
 * buildTopicChips hands a beginner the list itself, not a copy, so it must not be sorted or
 * changed in place. The text of a chip is also the message that is sent when it is chosen.
 */
export const DEFAULT_TOPICS: Table<string[]> = {
	de: ['Mein Wochenende', 'Essen bestellen', 'Im Geschäft', 'Meine Familie'],
	en: ['My weekend', 'Ordering food', 'At the store', 'My family'],
	es: ['Mi fin de semana', 'Pedir comida', 'En la tienda', 'Mi familia'],
	fr: ['Mon week-end', 'Commander à manger', 'Au magasin', 'Ma famille'],
	pt: ['Meu fim de semana', 'Pedir comida', 'Na loja', 'Minha família'],
	it: ['Il mio fine settimana', 'Ordinare da mangiare', 'Al negozio', 'La mia famiglia'],
	ja: ['私の週末', '料理の注文', 'お店で', '私の家族']
};

/**
 * This chip is its own label: chooseTopic does not know it as special, so exactly this text
 * becomes both topic and message. It is offered only when the profile has weak words.
 */
export const VOCAB_REVIEW_LABELS: Table<string> = {
	de: '🔄 Vokabeln wiederholen',
	en: '🔄 Vocab Review',
	es: '🔄 Repasar vocabulario',
	fr: '🔄 Réviser le vocabulaire',
	pt: '🔄 Revisar vocabulário',
	it: '🔄 Ripassare i vocaboli',
	ja: '🔄 単語の復習'
};

/**
 * Shown by chipLabel in place of VOCAB_PRACTICE_TOPIC. The chip itself stays that constant, so
 * these labels can be reworded without affecting how chooseTopic recognises it.
 */
export const VOCAB_PRACTICE_LABELS: Table<string> = {
	de: '📖 Vokabeln üben',
	en: '📖 Practice vocab',
	es: '📖 Practicar vocabulario',
	fr: '📖 Pratiquer le vocabulaire',
	pt: '📖 Praticar vocabulário',
	it: '📖 Esercitare i vocaboli',
	ja: '📖 単語の練習'
};

/**
 * Sent as the learner's own message, so it is written in the first person. {words} becomes a list
 * of up to eight words, separated by commas.
 */
export const VOCAB_PRACTICE_REQUESTS: Table<string> = {
	de: 'Lass uns Vokabeln üben! Hier sind meine aktuellen Wörter: {words}. Baue sie bitte in einfache Sätze auf meinem Niveau ein.',
	en: "Let's practice vocabulary! Here are my current words: {words}. Please weave them into simple sentences at my level.",
	es: '¡Practiquemos vocabulario! Estas son mis palabras actuales: {words}. Por favor, úsalas en frases sencillas de mi nivel.',
	fr: "Pratiquons le vocabulaire ! Voici mes mots actuels : {words}. Utilise-les dans des phrases simples de mon niveau, s'il te plaît.",
	pt: 'Vamos praticar vocabulário! Estas são as minhas palavras atuais: {words}. Use-as em frases simples do meu nível, por favor.',
	it: 'Esercitiamo i vocaboli! Ecco le mie parole attuali: {words}. Usale in frasi semplici del mio livello, per favore.',
	ja: '単語を練習しましょう！今の単語はこれです：{words}。私のレベルの簡単な文で使ってください。'
};

/** Pupils have chips in these two languages only. */
interface SchoolTopics {
	/**
	 * A subject may be missing here. Its chip is then made from the key, so that 'sport' becomes
	 * "📚 Sport".
	 */
	subjects: Partial<Record<SubjectKey, string>>;
	/**
	 * These follow the learner's own subjects and fill the places that are left: two subjects
	 * leave room for the first two, four leave none.
	 */
	general: string[];
}

/**
 * Serves every target language except English, so a pupil who learns French gets these chips too.
 */
const german: SchoolTopics = {
	subjects: {
		mathe: '📐 Mathe-Hilfe',
		deutsch: '📝 Deutsch-Aufsatz',
		englisch: '🇬🇧 Englisch-Grammatik',
		geschichte: '🏛️ Geschichte',
		biologie: '🧬 Biologie',
		physik: '⚡ Physik',
		informatik: '💻 Informatik'
	},
	general: ['Hausaufgabenhilfe', 'Klausurvorbereitung', 'Lernmethoden']
};

/**
 * Has the same subject keys as the German table. A key added to only one of them falls back to the
 * plain label in the other.
 */
const english: SchoolTopics = {
	subjects: {
		mathe: '📐 Math Help',
		deutsch: '📝 German Essay',
		englisch: '🇬🇧 English Grammar',
		geschichte: '🏛️ History',
		biologie: '🧬 Biology',
		physik: '⚡ Physics',
		informatik: '💻 Computer Science'
	},
	general: ['Homework Help', 'Exam Prep', 'Study Methods']
};

/**
 * The shared table is returned, not a copy, so callers may read it but not change it.
 */
export function schoolTopics(language: TargetLang): SchoolTopics {
	return language === 'en' ? english : german;
}
