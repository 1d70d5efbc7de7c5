/*
 * Builds chapter 12, in which the learner names body parts, describes an illness and follows a
 * doctor's advice. The lessons stack up: body parts with their articles come first, a tip then
 * joins them to „Schmerzen" to form new words, and a dialogue puts those complaints into a
 * consultation with polite commands. The closing practice lesson has no teach block, so its
 * exercises lean on words and forms met before it. Moving the compound lesson ahead of the body
 * parts would ask learners to build Halsschmerzen before they had met Hals. The finished object
 * goes through chapter() and is exported as the default.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * The gap in „_____schmerzen" touches the rest of the word, so its answer is the stem Hals alone;
 * the full word would give Halsschmerzenschmerzen. Elsewhere the gap replaces the whole compound,
 * and Kopfweh is accepted too. Compounds take the singular Zahn even for several teeth, which is
 * the point of [Zähneschmerzen]. Polite commands put the verb before „Sie": Trinken has a capital
 * because it opens its sentence, while nehmen follows „bitte" and stays small. An isFalse entry
 * has a second string that puts the statement right; isTrue has the statement alone. Lesson
 * minutes add up to 17, while the chapter's 20 is entered separately.
 */
export default chapter({
	number: 12,
	title: 'Beim Arzt',
	description: 'Du sagst, was dir wehtut, und verstehst den Rat der Ärztin.',
	icon: '🏥',
	minutes: 20,
	grammarTopics: ['Körperteile mit Artikel', 'Kopfschmerzen, Halsschmerzen', 'Imperativ: Nehmen Sie!'],
	vocabulary: [
		['der Kopf', 'head'],
		['der Hals', 'neck, throat'],
		['der Zahn', 'tooth'],
		['das Ohr', 'ear'],
		['der Arm', 'arm'],
		['das Bein', 'leg'],
		['Kopfschmerzen', 'headache'],
		['Fieber', 'fever, temperature'],
		['Husten', 'cough'],
		['Schnupfen', 'cold, runny nose'],
		['die Tablette', 'pill, tablet'],
		['das Rezept', 'prescription']
	],
	lessons: [
		{
			type: 'vocab', title: 'Von Kopf bis Fuß', minutes: 4, topic: 'Körper',
			teach: words('Der Körper', [['der Kopf', 'Kopf 👤'], ['das Ohr', 'Ohr 👂'], ['der Zahn', 'Zahn 🦷'], ['der Hals', 'Hals 🧣'], ['der Arm', 'Arm'], ['die Hand', 'Hand'], ['das Bein', 'Bein 🦵']]),
			exercises: [
				choose('Tom singt laut und falsch. Was tut Lena weh (hurts)?', 'die Ohren', ['die Zähne', 'die Beine', 'die Arme']),
				fill('Im Winter trägt Tom eine Mütze auf dem _____ und eine kurze Hose. (head)', 'Kopf'),
				isFalse('„Hals" ist feminin: die Hals.', '„Hals" ist maskulin: der Hals, wie „der Kopf".'),
				fill('Marek kann nicht tanzen, denn sein _____ tut weh. (leg)', 'Bein'),
				choose('Was bedeutet „der Zahn"?', 'the tooth', ['the toe', 'the tongue', 'the tail']),
				order('Du hast im Schnee nur einen Handschuh (glove). Sag, was kalt ist:', 'Meine | linke | Hand | ist | kalt.')
			]
		},
		{
			type: 'mixed', title: 'Aua!', minutes: 4, topic: 'Schmerzen',
			teach: tip('Aus zwei Wörtern wird eins', 'Körperteil + Schmerzen = ein Wort: der Kopf, Kopfschmerzen (headache); der Zahn, Zahnschmerzen (toothache).', ['Ich habe Kopfschmerzen. (a headache)', 'Amira hat Halsschmerzen. (a sore throat)', 'Hast du Fieber, Husten oder Schnupfen? (a temperature, a cough or a cold)']),
			exercises: [
				fill('Die Kinder sind sehr laut, und ich habe _____. (headache)', ['Kopfschmerzen', 'Kopfweh']),
				choose('Frau Keller liegt im Bett. Das Thermometer zeigt 39 Grad. Was hat sie?', 'Fieber', ['Husten', 'Zahnschmerzen', 'Schnupfen']),
				fill('Tom singt zu viel. Jetzt hat er _____schmerzen. (throat)', 'Hals'),
				spot('Lena isst nur Suppe, denn sie hat [Zähneschmerzen].', 'Zahnschmerzen', 'Das Wort beginnt mit „Zahn", auch wenn alle Zähne wehtun. So ist es auch bei „Zahnarzt" (dentist).'),
				isTrue('„Kopfschmerzen" ist Plural: Die Kopfschmerzen sind wieder da.'),
				order('Hatschi! Deine Nase läuft. Sag, was du hast:', 'Ich | habe | Schnupfen.')
			]
		},
		{
			type: 'mixed', title: 'Was fehlt Ihnen?', minutes: 5, topic: 'Beim Arzt',
			teach: dialog('In der Praxis', [
				['Ärztin', 'Guten Tag! Was fehlt Ihnen?', 'Hello! What is the matter?'],
				['Patient', 'Ich habe Husten und Fieber.', 'I have a cough and a temperature.'],
				['Ärztin', 'Seit wann sind Sie krank?', 'How long have you been ill?'],
				['Patient', 'Seit Montag. Am Sonntag war ich noch gesund!', 'Since Monday. On Sunday I was still well!'],
				['Ärztin', 'Nehmen Sie dreimal am Tag eine Tablette. Hier ist das Rezept. Gute Besserung!', 'Take one pill three times a day. Here is the prescription. Get well soon!']
			]),
			exercises: [
				fill('Seit _____ haben Sie Halsschmerzen? – Seit Freitag. (when)', 'wann'),
				choose('Die Ärztin fragt: „Was fehlt Ihnen?" Was bedeutet das?', 'What is the matter?', ['What have you lost?', 'Who is missing?', 'What would you like?']),
				fill('_____ Sie viel Tee, und bleiben Sie im Bett! (to drink)', 'Trinken'),
				fill('Die Ärztin schreibt ein _____, und ich gehe in die Apotheke. (prescription)', 'Rezept'),
				order('Deine Chefin hat Fieber und will arbeiten. Gib ihr einen Rat (advice):', 'Bleiben | Sie | zu Hause!'),
				isTrue('„Dreimal am Tag", das ist zum Beispiel um 8, um 13 und um 19 Uhr.')
			]
		},
		{
			type: 'practice', title: 'Gute Besserung!', minutes: 4, topic: 'Gesundheit',
			exercises: [
				fill('Mein Kopf! Lena, hast du eine _____ für mich? (pill)', ['Tablette', 'Pille', 'Kopfschmerztablette', 'Schmerztablette']),
				choose('Frau Huber schreibt: „Ich bin wieder gesund!" Was bedeutet das?', 'I am well again!', ['I am ill again!', 'I am at home again!', 'I am tired again!']),
				spot('Herr Krause, bitte [nimmst] Sie die Tablette mit Wasser.', 'nehmen', 'Zu „Sie" passt die Form mit -en, auch beim Imperativ: Nehmen Sie, trinken Sie, bleiben Sie.'),
				fill('Du bist krank? Dann gute _____! (Get well soon!)', 'Besserung'),
				order('Amira ist krank und will in den Kurs gehen. Sag Nein:', 'Du | musst | im Bett | bleiben.'),
				isTrue('Das Wort „Rezept" hat zwei Bedeutungen: eine beim Arzt und eine beim Kochen.'),
				fill('Marek hustet die ganze Nacht. Er hat _____ und kann nicht schlafen. (a temperature)', ['Fieber', 'Temperatur'])
			]
		}
	]
});
