/*
 * Defines a beginner's German chapter on greetings, names and the choice between "du" and "Sie",
 * explained in English, and exports what chapter() returns. Each lesson pairs a teach block (a
 * word list, a dialogue or a tip) with exercises that practise it. The lessons build on each
 * other: greetings come first, then the ich and du forms of heißen and sein, then the contrast
 * with the formal Sie forms, and last the polite words, which reuse names and phrases met earlier.
 * Moving a lesson forward would therefore ask for forms the learner has not yet been taught.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * Prompts are worded so that one answer fits. The bracketed verb in "Ich _____ Lena Vogt.
 * (heißen)" rules out "bin", and "Frau Keller" together with "sind" leaves only "Sie". For fill, a
 * list holds equal spellings, such as heiße and heisse. In order strings the bars part the pieces
 * in their correct sequence, and capitals and punctuation stay on their piece, so "Huber?" can
 * only come last. In spot, square brackets mark the wrong word and the next argument is its
 * correction. Options like "Wie heißt Sie?" cross one person's verb with another's pronoun. The
 * explanation may be left out, as the last exercises show.
 */
export default chapter({
	number: 1,
	title: 'Hallo!',
	description: 'Say hello and goodbye, tell people your name and choose between "du" and "Sie".',
	icon: '👋',
	minutes: 15,
	grammarTopics: ['ich, du, Sie', 'sein und heißen', 'Du oder Sie'],
	story: {
		character: 'Rafael',
		location: 'München, Sprachschule',
		scene: 'Rafael ist neu in der Sprachschule und nervös, aber er lächelt. An der Tür steht ein Student: „Hallo, ich heiße Marek!"',
		translation: 'Rafael is new at the language school and nervous, but he smiles. A student is standing at the door: "Hello, my name is Marek!"',
		words: [['Hallo', 'hello'], ['Guten Morgen', 'good morning'], ['Ich heiße …', 'my name is …'], ['Wie heißen Sie?', 'What is your name? (formal)'], ['danke', 'thank you'], ['bitte', 'please'], ['Tschüss', 'bye']]
	},
	vocabulary: [
		['Hallo', 'hello (informal)'],
		['Guten Morgen', 'good morning'],
		['Guten Tag', 'good day, hello (formal)'],
		['Tschüss', 'bye (informal)'],
		['Auf Wiedersehen', 'goodbye (formal)'],
		['ich', 'I'],
		['du', 'you (informal)'],
		['Sie', 'you (formal)'],
		['sein', 'to be'],
		['heißen', 'to be called'],
		['danke', 'thank you, thanks'],
		['bitte', 'please, you\'re welcome'],
		['ja', 'yes'],
		['nein', 'no']
	],
	lessons: [
		{
			type: 'vocab', title: 'Hallo und Tschüss', minutes: 3, topic: 'Begrüßung',
			teach: words('Begrüßung und Abschied', [['Hallo', 'hello (informal)'], ['Guten Morgen', 'good morning'], ['Guten Tag', 'good day, hello (formal)'], ['Tschüss', 'bye (informal)'], ['Auf Wiedersehen', 'goodbye (formal)']]),
			exercises: [
				choose('What does "Guten Morgen" mean?', 'good morning', ['good evening', 'good night', 'goodbye'], '"Morgen" is the morning, and "guten" wishes you a good one. "Guten Tag" works the same way, with the whole day.'),
				choose('A friend\'s party is over. How do you say goodbye to her in German?', 'Tschüss!', ['Hallo!', 'Guten Tag!', 'Guten Morgen!'], '"Tschüss" is the everyday goodbye among friends. The other three open a conversation: "Hallo, Lena!"'),
				fill('Guten _____, Frau Keller! Der Kaffee ist fertig. (morning)', 'Morgen', 'German gives every noun a capital letter, even in the middle of a sentence: Morgen, Tag, Kaffee.'),
				isTrue('"Auf Wiedersehen" is a formal way to say goodbye.', `It says 'until we see each other again' and suits a bank, an office or a doctor. Friends say "Tschüss".`),
				order('You are leaving Mr Krause\'s office. Say goodbye politely:', 'Auf | Wiedersehen, | Herr | Krause!', '"Herr" is Mr and "Frau" is Mrs or Ms, always with the family name: "Guten Tag, Frau Huber!"'),
				choose('It is 3 p.m. and you walk into a bank. Which greeting fits in German?', 'Guten Tag!', ['Guten Morgen!', 'Guten Abend!', 'Gute Nacht!'], '"Guten Tag" takes you from late morning to early evening. Then comes "Guten Abend", while "Gute Nacht" is only for going to bed.')
			]
		},
		{
			type: 'mixed', title: 'Ich heiße …', minutes: 4, topic: 'Sich vorstellen',
			teach: dialog('Neu im Kurs', [
				['Tom', 'Hallo! Ich heiße Tom. Wie heißt du?', 'Hello! My name is Tom. What is your name?'],
				['Amira', 'Ich bin Amira. Freut mich!', 'I am Amira. Nice to meet you!'],
				['Tom', 'Freut mich auch! Bist du neu hier?', 'Nice to meet you, too! Are you new here?'],
				['Amira', 'Ja. Entschuldigung, wie heißt du?', 'Yes. Sorry, what is your name?']
			], '💡 "Ich heiße Amira" and "Ich bin Amira" both give your name. The verb changes with the person: ich heiße, du heißt; ich bin, du bist.'),
			exercises: [
				choose('What does "Wie heißt du?" mean?', 'What is your name?', ['How are you?', 'How old are you?', 'Where are you from?'], `German asks 'How are you called?', so the question begins with "wie" (how) and not with "was" (what).`),
				fill('Guten Tag! Ich _____ Lena Vogt. (heißen)', ['heiße', 'heisse'], 'With "ich" nearly every verb ends in -e: heißen, ich heiße; kommen, ich komme.'),
				fill('Wau, wau! Ich _____ Otto. (sein)', 'bin', '"sein" is as irregular as its English twin: ich bin (I am), du bist (you are), er ist (he is).'),
				order('You have already forgotten a classmate\'s name. Say sorry and ask again:', 'Entschuldigung, | wie | heißt | du?', 'The verb follows the question word at once: "Wie heißt du?" It is the same in "Wer bist du?" (Who are you?).'),
				spot('Ich [heißt] Marek und bin neu hier.', 'heiße', 'The verb follows the person: ich heiße, du heißt. To German ears, "ich heißt" sounds like "I is".'),
				choose('Amira shakes your hand and says: "Freut mich!" What does she mean?', 'Nice to meet you!', ['Excuse me!', 'See you soon!', 'Thanks a lot!'], 'Word for word: it pleases me. You can simply return it: "Freut mich auch!"'),
				isFalse(`"Du bist" means 'I am'.`, `"Du bist" means 'you are'. For 'I am' you say "ich bin".`)
			]
		},
		{
			type: 'mixed', title: 'Du oder Sie?', minutes: 4, topic: 'Du oder Sie',
			teach: tip('Zwei Wörter für „you"', '• "du" is for friends, family, children and classmates.\n• "Sie" is for adults you don\'t know well and for officials.\n• "Sie" always has a capital letter.\n• The verb changes, too: du bist, du heißt, but Sie sind, Sie heißen.', ['Hallo! Wie heißt du?', 'Guten Tag! Wie heißen Sie?']),
			exercises: [
				choose('You ask a police officer for her name. Which question is right in German?', 'Wie heißen Sie?', ['Wie heißt du?', 'Wie heißt Sie?', 'Wie heißen du?'], 'A police officer is "Sie", and "Sie" takes the verb with -en: Sie heißen, Sie kommen.'),
				choose('Hallo! _____ du Lena?', 'Bist', ['Sind', 'Bin', 'Ist'], 'Each person has its own form: du bist, Sie sind. That is why you ask Lena "Bist du …?" but her boss "Sind Sie …?"'),
				fill('Guten Tag, Herr Weber! Sind _____ neu hier? (you)', 'Sie', 'You call him "Herr Weber", so he is "Sie". The capital letter matters: "sie" with a small one is she or they.'),
				isFalse('In German, you say "Sie" to a dog if you don\'t know it well.', 'In German, every dog is "du", and so is every child.'),
				order('A woman is waiting at reception. Ask politely whether she is Mrs Huber:', 'Sind | Sie | Frau | Huber?', 'A question with the answer yes or no begins with the verb: "Sind Sie …?", "Bist du …?"'),
				spot('Entschuldigung, Frau Keller, sind [du] aus Berlin?', 'Sie', '"Frau Keller" and "sind" both ask for the formal "Sie". With a first name it is: "Lena, bist du aus Berlin?"')
			]
		},
		{
			type: 'practice', title: 'Bitte und danke', minutes: 3, topic: 'Höflichkeit',
			teach: words('Fünf nützliche Wörter', [['ja', 'yes'], ['nein', 'no'], ['bitte', 'please, you\'re welcome'], ['danke', 'thank you, thanks'], ['Entschuldigung', 'excuse me, sorry']]),
			exercises: [
				choose('Marek holds the door open for you. What do you say to him in German?', 'Danke!', ['Bitte!', 'Nein!', 'Tschüss!'], '"Danke" fits everywhere, with friends and with strangers: "Danke, Marek!", "Danke, Frau Keller!"'),
				choose('Oh no, that was somebody\'s foot! Which word helps you now in German?', 'Entschuldigung!', ['Bitte!', 'Danke!', 'Hallo!'], '"Entschuldigung" says sorry, and it also opens a question to a stranger: "Entschuldigung, wie heißen Sie?"'),
				fill('Ein Taxi, Frau Huber? – Ja, _____! (please)', 'bitte'),
				fill('Noch Kaffee? – _____, danke! Das ist Kaffee Nummer sechs. (no)', 'Nein'),
				order('Your new neighbour gives you a cake. Thank her by name:', 'Danke, | Frau | Huber!'),
				isTrue('In German, "Bitte!" is the usual answer to "Danke!".')
			]
		}
	]
});
