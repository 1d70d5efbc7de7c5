/*
 * Teaches how to talk about the past with the German Perfekt, as a single object literal handed to
 * chapter() at import time. The lesson order carries the grammar: haben with regular participles
 * comes first, then sein for movement or change, then a holiday dialogue that mixes both and adds
 * irregular participles. The practice lesson has no explanation of its own and blends these
 * points. Swapping the first two lessons would hurt, because the second one asks learners to
 * reject hat in favour of ist, a contrast that needs haben to be known already.
 */
import { chapter, choose, dialog, fill, isTrue, order, spot, tip } from '$lib/data/authoring';

/**
 * The gap before "eingeschlafen" shows how wrong options are built: hat has the right person but
 * the wrong auxiliary, bin the right auxiliary but the wrong person, habe misses both, which
 * leaves ist. The subject decides the form even when it stands after the verb, so "Gestern _____
 * ich" needs habe. Order sentences are cut at the bars, and phrases such as "dem Bus", "im Urlaub"
 * and "ins Kino" stay one piece so that an article or preposition can't drift from its noun.
 * Capital letters and end punctuation remain on their pieces and hint at the first and last
 * position.
 */
export default chapter({
	number: 18,
	title: 'Was ist passiert?',
	description: 'Du erzählst von gestern, von Reisen und von kleinen Katastrophen.',
	icon: '📖',
	minutes: 20,
	grammarTopics: ['Perfekt mit haben und sein', 'Partizip: gekauft, gespielt', 'Partizip: gegangen, gesehen', 'Erzählen'],
	story: {
		character: 'Rafael',
		location: 'München, Biergarten',
		scene: 'Im Biergarten erzählt Rafael von Berlin: „Ich habe das Brandenburger Tor gesehen und bin viel Rad gefahren." Marek fragt: „Und was hast du gegessen?"',
		translation: 'In the beer garden, Rafael is talking about Berlin: "I saw the Brandenburg Gate and cycled a lot." Marek asks: "And what did you eat?"',
		words: [['ich habe gesehen', 'I saw, I have seen'], ['ich bin gefahren', 'I went, I have gone (by bike, car or train)'], ['gesehen', 'seen (participle of sehen)'], ['gegessen', 'eaten (participle of essen)'], ['besucht', 'visited'], ['erzählen', 'to tell']]
	},
	vocabulary: [
		['gemacht', 'done, made (participle of machen)'],
		['gesehen', 'seen (participle of sehen)'],
		['gegessen', 'eaten (participle of essen)'],
		['gegangen', 'gone, walked (participle of gehen)'],
		['gefahren', 'gone by vehicle, driven (participle of fahren)'],
		['gestern', 'yesterday'],
		['letzte Woche', 'last week'],
		['vor zwei Jahren', 'two years ago'],
		['die Reise', 'trip, journey'],
		['die Geschichte', 'story, history']
	],
	lessons: [
		{
			type: 'mixed', title: 'Ich habe gekocht', minutes: 4, topic: 'Perfekt mit haben',
			teach: tip('So erzählt man von gestern', 'haben + Partizip am ENDE: Ich HABE gestern Brot GEKAUFT. Das Partizip: ge + Verb ohne -en + t: kaufen → gekauft, machen → gemacht.', ['Gestern habe ich Suppe gekocht. (I made soup.)', 'Lena hat am Sonntag gearbeitet. (worked)', 'Hast du den Schlüssel gesucht? Otto hat ihn! (looked for the key)']),
			exercises: [
				fill('Gestern _____ ich für zehn Leute gekocht. (haben)', 'habe'),
				fill('Unser Nachbar hat bis drei Uhr nachts Trompete _____. (spielen)', 'gespielt'),
				order('Dein Kühlschrank ist leer (empty), aber du hast neue Schuhe. Erzähl:', 'Ich | habe | gestern | Schuhe | gekauft.'),
				choose('Amira schreibt: „Wir haben die ganze Nacht getanzt." Was bedeutet das?', 'They danced all night.', ['They will dance all night.', 'They want to dance all night.', 'They have to dance all night.']),
				spot('Tom hat am Sonntag drei Stunden Deutsch [gelernen].', 'gelernt', 'Die meisten Verben haben im Partizip am Ende ein -t: gelernt, gespielt, gekocht.'),
				isTrue('„Ich habe gearbeitet" erzählt von früher, „ich arbeite" von jetzt.')
			]
		},
		{
			type: 'mixed', title: 'Ich bin gefahren', minutes: 4, topic: 'Perfekt mit sein',
			teach: tip('Von A nach B', 'Wenn man von A nach B kommt oder sich etwas ändert (changes), steht SEIN: Ich BIN nach Rom gefahren. Partizip oft mit -en: gehen → gegangen.', ['Letzte Woche bin ich nach Berlin gefahren. (went)', 'Lena ist um fünf Uhr aufgestanden. (got up)', 'Marek ist im Kino eingeschlafen. (fell asleep)']),
			exercises: [
				fill('Der letzte Bus war weg, und wir _____ zu Fuß nach Hause gegangen. (sein)', 'sind'),
				fill('Letzte Woche ist Karl mit dem Motorrad nach Wien _____. (fahren)', 'gefahren'),
				choose('Otto _____ in meinem Bett eingeschlafen.', 'ist', ['hat', 'bin', 'habe']),
				order('Dein Auto ist kaputt, aber du bist pünktlich im Büro. Erklär es deinen Kollegen:', 'Ich | bin | mit | dem Bus | gefahren.'),
				spot('Im Januar [hat] Tom in Shorts nach Oslo gefahren.', 'ist', 'Tom kommt von A nach B, also steht „sein": Er ist gefahren, geflogen oder gegangen.'),
				isTrue('Das Perfekt von „gehen" heißt „ich bin gegangen".')
			]
		},
		{
			type: 'mixed', title: 'Wie war der Urlaub?', minutes: 5, topic: 'Vom Urlaub erzählen',
			teach: dialog('Zwei Wochen Italien', [
				['Julia', 'Tobias! Wohin bist du im Urlaub gefahren?', 'Tobias! Where did you go on holiday?'],
				['Tobias', 'Nach Italien. Ich habe das Meer gesehen und jeden Tag Eis gegessen.', 'To Italy. I saw the sea and had ice cream every day.'],
				['Julia', 'Schön! Hast du auch etwas gelernt?', 'Lovely! Did you learn anything, too?'],
				['Tobias', 'Ja, zwanzig Wörter Italienisch. Man kann sie alle essen!', 'Yes, twenty words of Italian. You can eat all of them!']
			]),
			exercises: [
				fill('In Paris haben wir den Eiffelturm _____, aber nur von unten. (sehen)', 'gesehen'),
				fill('Und was habt ihr in der Schweiz _____? – Käse, Käse und Käse! (essen)', 'gegessen'),
				choose('Deine Kollegin fragt: „Wohin bist du gefahren?" Was bedeutet das?', 'Where did you go?', ['When did you leave?', 'How did you get there?', 'Who did you go with?']),
				order('Dein Kollege war drei Wochen weg. Sei neugierig (curious):', 'Was | hast | du | im Urlaub | gemacht?'),
				fill('Unsere _____ nach Japan war lang, aber sehr schön. (trip)', ['Reise', 'Fahrt', 'Tour']),
				isTrue('„Vor zwei Jahren" bedeutet: two years ago.')
			]
		},
		{
			type: 'practice', title: 'Was für ein Tag!', minutes: 4, topic: 'Geschichten erzählen',
			exercises: [
				fill('Heute schlafe ich, weil ich _____ zwölf Stunden gearbeitet habe. (yesterday)', 'gestern'),
				fill('Frau Huber erzählt den Kindern eine _____: „Otto und der große Bär". (story)', 'Geschichte'),
				spot('Marek hat vier Brezeln [geesst] und ist noch hungrig.', 'gegessen', '„Essen" ist unregelmäßig und hat im Partizip ein -en: gegessen. Auch „trinken" endet so: Er hat vier Limonaden getrunken.'),
				order('Eine Freundin fragt nach deinem Wochenende. Beginne mit dem Tag:', 'Am Sonntag | bin | ich | ins Kino | gegangen.'),
				choose('Lena kommt aus Hamburg. Was sagt sie? „Vor zwei Jahren _____"', 'bin ich nach München gekommen.', ['habe ich nach München gekommen.', 'werde ich nach München kommen.', 'will ich nach München kommen.']),
				fill('Was hast du am Samstag _____? – Nichts! Es war toll. (machen)', 'gemacht')
			]
		}
	]
});
