/*
 * Builds chapter 15, on planning a week, inviting friends and accepting or declining. Lesson one
 * gives the future with „werden", lesson two shows an invitation in a dialogue, and lesson three
 * adds time expressions such as „übermorgen". The practice lesson then uses them for appointments,
 * using separable and reflexive verbs from the vocabulary. There is no picture-word lesson, so
 * this chapter opens with a mixed one and does not import words; the words field inside story is
 * plain data and unrelated to that helper. The literal passes through chapter() to the default
 * export.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip } from '$lib/data/authoring';

/**
 * Order answers are split by „|", and a piece may hold several words or its punctuation, as in „Am
 * Samstag" or „Ja,". German lets either the day or the subject open a sentence, so prompts like
 * „Beginne mit dem Tag" settle on one solution: „Am Samstag werde ich ins Kino gehen", with the
 * verb second and the infinitive last. Time answers are worked out from the prompt: Monday plus
 * two days is Wednesday, Friday plus two is Sunday, and the month after December is January.
 * Nächste goes with Woche and nächstes with Jahr, so the two answer lists cannot be swapped.
 * Separable verbs leave their prefix outside the gap: „sage … ab".
 */
export default chapter({
	number: 15,
	title: 'Pläne und Termine',
	description: 'Du planst deine Woche, lädst Freunde ein und sagst zu oder ab.',
	icon: '📅',
	minutes: 20,
	grammarTopics: ['Futur: werden + Infinitiv', 'übermorgen, nächste Woche', 'Hast du Lust auf …?'],
	story: {
		character: 'Rafael',
		location: 'München, Küche der WG',
		scene: 'Rafael, Marek und Lena sitzen in der Küche. Am Samstag werden sie ins Kino gehen und am Sonntag eine Radtour machen. Marek wird Kuchen mitnehmen.',
		translation: 'Rafael, Marek and Lena are sitting in the kitchen. On Saturday they will go to the cinema, and on Sunday they will go on a bike tour. Marek will bring cake.',
		words: [['werden', 'will (future), to become'], ['nächste Woche', 'next week'], ['sich verabreden', 'to arrange to meet'], ['sich freuen auf', 'to look forward to'], ['das Wochenende', 'weekend'], ['die Radtour', 'bike tour']]
	},
	vocabulary: [
		['werden', 'will (future), to become'],
		['übermorgen', 'the day after tomorrow'],
		['nächste Woche', 'next week'],
		['der Termin', 'appointment'],
		['sich verabreden', 'to arrange to meet'],
		['einladen', 'to invite'],
		['vorschlagen', 'to suggest'],
		['zusagen', 'to accept (an invitation)'],
		['absagen', 'to cancel, to decline'],
		['sich freuen auf', 'to look forward to']
	],
	lessons: [
		{
			type: 'mixed', title: 'Was wirst du machen?', minutes: 4, topic: 'Futur mit werden',
			teach: tip('Das Futur', 'ich werde, du wirst, er/sie wird, wir werden, ihr werdet, sie/Sie werden. Der INFINITIV steht am Ende: Ich werde morgen lange schlafen.', ['Ich werde morgen Fußball spielen. (I will play)', 'Wirst du mit dem Zug fahren? (Will you go?)', 'Marek wird zu spät kommen, wie immer. (will be late)']),
			exercises: [
				fill('Am Sonntag _____ ich den ganzen Tag im Bett bleiben. (werden)', 'werde'),
				fill('Marek, ich bin müde. Heute _____ du kochen! (werden)', 'wirst'),
				order('Montag, acht Uhr, und du denkst schon an das Wochenende. Beginne mit dem Tag:', 'Am Samstag | werde | ich | ins Kino | gehen.'),
				spot('Im Januar wird Tom endlich eine lange Hose [trägt].', 'tragen', 'Nach „wird" steht das zweite Verb im Infinitiv am Ende, wie nach „kann" und „muss": Er wird tragen, er kann tragen.'),
				choose('Welcher Satz steht im Futur?', 'Ich werde kochen.', ['Ich will kochen.', 'Ich muss kochen.', 'Ich kann kochen.']),
				isTrue('„Ihr werdet lachen!" bedeutet: You will laugh!')
			]
		},
		{
			type: 'mixed', title: 'Hast du Lust?', minutes: 4, topic: 'Einladen',
			teach: dialog('Kino am Freitag', [
				['Tom', 'Amira, hast du Lust auf Kino? Ich lade dich am Freitag ein.', 'Amira, do you feel like going to the cinema? It\'s my treat on Friday.'],
				['Amira', 'Gern! Wann beginnt der Film?', 'I\'d love to! When does the film start?'],
				['Tom', 'Um acht. Ich hole dich um sieben ab.', 'At eight. I\'ll pick you up at seven.'],
				['Amira', 'Super! Aber Tom, im Kino spricht man nicht. Kannst du das?', 'Great! But Tom, you don\'t talk in the cinema. Can you manage that?']
			]),
			exercises: [
				fill('Ich koche am Samstag und möchte dich zum Essen _____. (to invite)', 'einladen'),
				choose('Lena schreibt: „Hast du Lust auf Pizza?" Was bedeutet das?', 'Do you feel like pizza?', ['Have you lost the pizza?', 'Do you have any pizza?', 'Can you make pizza?']),
				fill('Oma, dein Zug kommt um neun, und ich _____ dich am Bahnhof ab. (abholen)', 'hole'),
				order('Die Sonne scheint, und dein Freund sitzt allein zu Hause. Frag ihn:', 'Hast | du | Lust | auf | Fußball?'),
				isFalse('„Ich hole dich ab" bedeutet: I will call you back.', '„Ich hole dich ab" bedeutet: I will pick you up.'),
				spot('Amira, ich lade [du] und Tom zu meiner Party ein.', 'dich', '„Einladen" hat ein Akkusativobjekt, und aus „du" wird „dich": Ich lade dich ein. Genauso: Ich hole dich ab.')
			]
		},
		{
			type: 'mixed', title: 'Morgen oder übermorgen?', minutes: 4, topic: 'Zeitangaben',
			teach: tip('Wann?', 'morgen (tomorrow), übermorgen (the day after tomorrow), in zwei Tagen (in two days), nächste Woche, nächsten Monat, nächstes Jahr (next)', ['Übermorgen habe ich einen Termin beim Arzt. (an appointment)', 'Wir verabreden uns für nächste Woche. (We arrange to meet next week.)', 'Nächsten Monat habe ich Urlaub. Ich freue mich auf das Meer! (I\'m looking forward to the sea!)']),
			exercises: [
				fill('Heute ist Montag, morgen ist Dienstag, und _____ ist Mittwoch. (ein Wort)', ['übermorgen', 'uebermorgen']),
				fill('Diese Woche habe ich Urlaub, aber _____ Woche muss ich wieder arbeiten. (next)', ['nächste', 'naechste', 'kommende']),
				choose('Es ist Dezember. Amira sagt: „Nächsten Monat fliege ich nach Tunis." Wann fliegt sie?', 'im Januar', ['im Dezember', 'im November', 'im Februar']),
				order('Dein Zahn tut weh, aber die Ärztin hat heute und morgen keine Zeit. Beginne mit dem Tag:', 'Übermorgen | habe | ich | einen | Termin.'),
				isTrue('Heute ist Freitag. Dann ist in zwei Tagen Sonntag.'),
				fill('Dieses Jahr lernt Tom Deutsch und _____ Jahr vielleicht Polnisch. (next)', ['nächstes', 'naechstes', 'kommendes'])
			]
		},
		{
			type: 'practice', title: 'Zusagen oder absagen?', minutes: 4, topic: 'Sich verabreden',
			exercises: [
				fill('Hatschi! Ich bin krank und _____ den Termin heute ab. (absagen)', 'sage'),
				choose('Lena sagt am Montag: „Ich freue mich auf das Wochenende!" Was bedeutet das?', 'She is looking forward to the weekend.', ['She is happy that the weekend is over.', 'She is working again at the weekend.', 'She is having guests at the weekend.']),
				fill('Was machen wir am Sonntag? – Ich _____ eine Radtour vor. (vorschlagen)', 'schlage'),
				order('Eine Freundin lädt dich ein, und du hast Zeit. Antworte:', 'Ja, | ich | komme | sehr | gern!'),
				spot('Wir verabreden [sich] für Samstag um acht im Café.', 'uns', 'Das Pronomen passt zur Person: wir verabreden uns, ich verabrede mich. „Sich" gehört zu „er", „sie" und „Sie".'),
				isTrue('„Zusagen" ist das Gegenteil (opposite) von „absagen".')
			]
		}
	]
});
