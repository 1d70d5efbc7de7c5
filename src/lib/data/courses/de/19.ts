/*
 * Covers dates, festivals and congratulations as declarative course data, assembled by the
 * authoring helpers while the module loads and exported through chapter(). Ordinal numbers come
 * first because later lessons use dates in their questions, for instance the third of October and
 * the eighth of May. The festival lesson has type vocab and teaches with a word list instead of a
 * tip or dialogue, and the practice lesson tests without teaching. Facts such as a festival's day
 * appear both in the teaching list and in the exercises, so the two must be kept in agreement when
 * either is edited.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * The date rule traced: 3 is irregular, giving dritte; 24 is above 19 and takes -ste, giving
 * vierundzwanzigste; after am an -n is added, so fünfte becomes fünften. Two date gaps also accept
 * figures ("1.", "2."), since a German ordinal is written with a full stop, which must stay in the
 * answer. The pairs given to words() hold a German term and a German label with date, place or
 * season, not a translation. "Ab September" there backs the isFalse item about the Oktoberfest,
 * whose second argument is the corrected sentence. Karneval, Fasching and Fastnacht are regional
 * names for the same season, so each counts.
 */
export default chapter({
	number: 19,
	title: 'Feste und Feiertage',
	description: 'Du nennst das Datum, feierst durch das ganze Jahr und gratulierst.',
	icon: '🎄',
	minutes: 20,
	grammarTopics: ['Datum und Ordnungszahlen', 'Feste und Traditionen', 'Glückwünsche und Einladungen'],
	story: {
		character: 'Rafael',
		location: 'München, Weihnachtsmarkt',
		scene: 'Auf dem Weihnachtsmarkt schreibt Rafael Karten an seine Familie. Frau Huber erzählt, wie man in Deutschland Weihnachten und Ostern feiert. Otto sucht die Würstchen.',
		translation: 'At the Christmas market, Rafael is writing cards to his family. Frau Huber explains how people celebrate Christmas and Easter in Germany. Otto is looking for the sausages.',
		words: [['Weihnachten', 'Christmas'], ['Ostern', 'Easter'], ['feiern', 'to celebrate'], ['das Geschenk', 'present, gift'], ['das Datum', 'date'], ['der Weihnachtsmarkt', 'Christmas market']]
	},
	vocabulary: [
		['Weihnachten', 'Christmas'],
		['Ostern', 'Easter'],
		['Silvester', 'New Year\'s Eve'],
		['der Geburtstag', 'birthday'],
		['die Hochzeit', 'wedding'],
		['feiern', 'to celebrate'],
		['das Geschenk', 'present, gift'],
		['Herzlichen Glückwunsch', 'congratulations'],
		['der dritte', 'the third'],
		['das Datum', 'date']
	],
	lessons: [
		{
			type: 'mixed', title: 'Der erste Mai', minutes: 4, topic: 'Datum',
			teach: tip('Ordnungszahlen', 'Bis 19 mit -te: der zweite, der vierte, aber der ERSTE, der DRITTE, der SIEBTE. Ab 20 mit -ste: der zwanzigste. Wann? Am zweiten Mai.', ['Heute ist der erste Mai. (the 1st of May)', 'Amira kommt am dritten Juni. (on the 3rd of June)', 'Man schreibt: 24.12. Man sagt: der vierundzwanzigste Dezember.']),
			exercises: [
				fill('Gutes neues Jahr! Heute ist der _____ Januar. (first)', ['erste', '1.']),
				choose('Im Kalender steht: 3. Oktober. Wie liest man das?', 'der dritte Oktober', ['der dreite Oktober', 'der drei Oktober', 'der dreißigste Oktober']),
				fill('Tom fliegt am _____ Mai nach Dublin. (second)', ['zweiten', '2.']),
				spot('Frau Huber hat am [fünfte] Juli Geburtstag.', 'fünften', 'Nach „am" hat die Zahl ein -n am Ende: am fünften Juli, am ersten Mai. Ohne „am" heißt es: Heute ist der fünfte Juli.'),
				isTrue('Für 20.8. sagt man: der zwanzigste August.'),
				order('Dein Kollege will dir einen Kuchen backen. Nenn ihm das Datum:', 'Ich | habe | am dritten | März | Geburtstag.')
			]
		},
		{
			type: 'vocab', title: 'Feste im Jahr', minutes: 4, topic: 'Feste',
			teach: words('Was feiert man wann?', [['Weihnachten', 'Weihnachten (25. Dezember) 🎄'], ['Silvester', 'Silvester (31. Dezember) 🎆'], ['der Karneval', 'Karneval (Köln) 🎭'], ['Ostern', 'Ostern (Frühling) 🐣'], ['das Oktoberfest', 'Oktoberfest (ab September) 🎡'], ['der Tag der Deutschen Einheit', '3. Oktober 🇩🇪']]),
			exercises: [
				fill('An _____ suchen die Kinder bunte Eier im Garten. (Fest im Frühling)', 'Ostern'),
				choose('Es ist der 31. Dezember, kurz vor Mitternacht. Was feiern wir?', 'Silvester', ['Weihnachten', 'Ostern', 'Karneval']),
				fill('Am dritten Oktober arbeitet Lena nicht. Es ist der Tag der Deutschen _____. (unity)', 'Einheit'),
				isFalse('Das Oktoberfest in München beginnt im Oktober.', 'Das Oktoberfest in München beginnt schon im September.'),
				choose('Was bedeutet „feiern"?', 'to celebrate', ['to fire', 'to be free', 'to fear']),
				fill('In Köln singen und tanzen im Februar alle auf der Straße. Es ist _____! (carnival)', ['Karneval', 'Fasching', 'Fastnacht'])
			]
		},
		{
			type: 'mixed', title: 'Alles Gute!', minutes: 4, topic: 'Gratulieren',
			teach: dialog('Das Geschenk', [
				['Lena', 'Herzlichen Glückwunsch zum Geburtstag, Marek!', 'Happy birthday, Marek!'],
				['Marek', 'Danke! Oh, ein Geschenk! Was ist das?', 'Thank you! Oh, a present! What is it?'],
				['Lena', 'Ein Wecker, weil du immer zu spät kommst.', 'An alarm clock, because you\'re always late.'],
				['Marek', 'Sehr lieb! Aber mein Geburtstag war gestern.', 'How kind! But my birthday was yesterday.']
			]),
			exercises: [
				fill('Herzlichen Glückwunsch _____ Geburtstag, lieber Opa!', ['zum', 'zu deinem']),
				choose('Deine Kollegen heiraten (get married) heute. Was sagst du?', 'Alles Gute zur Hochzeit!', ['Gute Besserung!', 'Frohe Weihnachten!', 'Gute Reise nach Hause!']),
				fill('Mach es auf! Ich habe ein _____ für dich. (present)', ['Geschenk', 'Präsent', 'Praesent']),
				order('Du wirst am Samstag dreißig. Frag einen Freund:', 'Kommst | du | zu | meiner | Party?'),
				isTrue('„Frohe Ostern!" sagt man im Frühling.'),
				fill('Karl _____ seinen Geburtstag mit hundert Gästen und lauter Musik. (feiern)', 'feiert')
			]
		},
		{
			type: 'practice', title: 'Das ganze Jahr feiern', minutes: 4, topic: 'Feiertage',
			exercises: [
				fill('Welches _____ ist heute? – Der 6. Dezember. (date)', 'Datum'),
				spot('Otto bekommt an Weihnachten [eine] Geschenk, und es riecht nach Wurst.', 'ein', '„Geschenk" ist neutral: das Geschenk, ein Geschenk. „Eine" passt zu femininen Wörtern: eine Wurst.'),
				fill('Julia und Tobias heiraten im Mai. Ich freue mich schon auf die _____! (wedding)', 'Hochzeit'),
				choose('Auf einer Karte steht: „Wir feiern am 8. Mai und freuen uns, wenn du kommst." Was ist das?', 'eine Einladung', ['eine Rechnung', 'eine Fahrkarte', 'eine Speisekarte']),
				order('Es ist Dezember. Schreib deiner Oma eine Karte:', 'Frohe | Weihnachten | und | viele | Grüße!'),
				isTrue('Zum Geburtstag kann man auch „Alles Gute!" sagen.')
			]
		}
	]
});
