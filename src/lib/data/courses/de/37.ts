/*
 * Builds the science unit, which separates an action in progress from its finished result and then
 * shows ways to say "can be done" without the passive. The story already uses both patterns, "ist
 * geöffnet" and "lässt sich finden", before a lesson explains them. Research words come first,
 * then wird against ist, then a laboratory dialogue with the harder vocabulary, and finally sich
 * lassen, sein with zu, and -bar. That last tip starts from "kann gemessen werden", so it relies
 * on the werden passive from the second lesson and should stay behind it.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * The first six vocabulary entries appear again, with the same translations, in the words block of
 * the first lesson, so a changed gloss has to be edited in both places. The other six surface
 * later: Zufall, gelingen, Flüssigkeit, untersuchen and unsichtbar in the dialogue, haltbar in the
 * last tip. In the passive exercises a time word settles the answer and must survive rewording.
 * "Seit einer Stunde" calls for ist, "als die Reporter gestern ankamen" for war, and "gerade"
 * turns the printer sentence into an action with wird. Without "gerade" and the waiting clause,
 * "ist repariert" would be correct German too.
 */
export default chapter({
	number: 37,
	title: 'Wissenschaft',
	description: 'Du besuchst Labore, beschreibst Ergebnisse und sagst, was sich messen lässt.',
	icon: '🔬',
	minutes: 30,
	grammarTopics: ['Zustandspassiv', 'sich lassen, sein … zu, -bar'],
	story: {
		character: 'Rafael',
		location: 'München, Sternwarte',
		scene: 'Die Sternwarte ist geöffnet, aber der Himmel ist voller Wolken. Kein Stern lässt sich finden. „Da ist einer!", ruft Rafael. Es ist eine Straßenlampe.',
		translation: 'The observatory is open, but the sky is full of clouds. Not a single star can be found. "There\'s one!" shouts Rafael. It is a street lamp.',
		words: [['die Sternwarte', 'observatory'], ['der Stern', 'star'], ['der Himmel', 'sky'], ['die Wolke', 'cloud'], ['das Fernrohr', 'telescope'], ['der Mond', 'moon']]
	},
	vocabulary: [
		['die Forschung', 'research'],
		['der Versuch', 'experiment, attempt'],
		['die Vermutung', 'assumption, guess'],
		['der Beweis', 'proof, evidence'],
		['messen', 'to measure'],
		['beobachten', 'to observe, to watch'],
		['der Zufall', 'chance, coincidence'],
		['gelingen', 'to succeed, to work out'],
		['die Flüssigkeit', 'liquid'],
		['untersuchen', 'to examine'],
		['unsichtbar', 'invisible'],
		['haltbar', 'non-perishable, durable']
	],
	lessons: [
		{
			type: 'vocab', title: 'Wer war es?', minutes: 4, topic: 'Forschung',
			teach: words('Fragen und forschen', [['die Forschung', 'research'], ['der Versuch', 'experiment, attempt'], ['die Vermutung', 'assumption, guess'], ['der Beweis', 'proof, evidence'], ['messen', 'to measure'], ['beobachten', 'to observe, to watch']]),
			exercises: [
				choose('Die Wurst ist weg. Lena glaubt, dass Otto es war, aber gesehen hat sie nichts. Was hat sie?', 'eine Vermutung', ['einen Beweis', 'eine Messung', 'ein Ergebnis'], 'Wer vermutet, hält etwas für wahrscheinlich. So beginnt auch Forschung: erst die Vermutung, dann der Versuch.'),
				fill('Auf dem Teller liegen drei braune Dackelhaare. Das ist der _____! (proof)', 'Beweis', 'Ein Beweis zeigt, dass etwas wirklich stimmt. Das Verb ist „beweisen", und Otto schweigt.'),
				isTrue('Wer Vögel beobachtet, schaut ihnen längere Zeit genau zu.', '„Beobachten" dauert, „sehen" kann in einer Sekunde passieren. Das Nomen ist „die Beobachtung".'),
				choose('Wie warm ist das Wasser? Wie lang ist der Tisch? Was muss man tun, um es genau zu wissen?', 'messen', ['vermuten', 'behaupten', 'schätzen'], '„Messen" geht fast wie „essen": du misst, du isst; sie hat gemessen, sie hat gegessen. Wer nur schätzt, nimmt kein Thermometer.'),
				fill('Ihr erster _____ endete mit einem lauten Knall, und der Physikerin standen die Haare zu Berge. (experiment)', ['Versuch', 'Test'], '„Versuchen" heißt to try, und genau das tut man im Labor (lab). Auch ein Versuch, der scheitert, bringt etwas Neues.'),
				order('Eine Biologin erzählt im Zug von ihrem Labor. Zeig Interesse:', 'Woran | forschen | Sie | im | Moment?')
			]
		},
		{
			type: 'mixed', title: 'Ist die Tür geöffnet?', minutes: 5, topic: 'Zustandspassiv',
			teach: tip('Vorgang oder Zustand?', '• WERDEN + Partizip zeigt, was gerade geschieht: Die Tür WIRD GEÖFFNET. (is being opened)\n• SEIN + Partizip zeigt das Ergebnis: Die Tür IST GEÖFFNET. (is open)\n• In der Vergangenheit: Die Tür WAR GEÖFFNET.\nDer Test: Ist die Arbeit schon fertig? Dann nimm „sein".', ['Der Tisch ist gedeckt, und es duftet. (is laid)', 'Das Labor war zwei Wochen geschlossen. (was closed)', 'Alle Flaschen sind beschriftet. (are labelled)']),
			exercises: [
				fill('Wir kommen zu spät: Das Museum _____ schon seit einer Stunde geschlossen. (sein)', 'ist', 'Die Tür ist zu, und das bleibt erst einmal so: ein Zustand. Um 18 Uhr hieß es noch: Das Museum wird geschlossen.'),
				fill('Als die Reporter gestern ankamen, _____ der Versuch leider schon beendet. (sein)', 'war', 'Der Zustand liegt in der Vergangenheit, also „war beendet". Marek kennt das von Partys: Als er kam, war der Tisch schon abgeräumt.'),
				choose('Frau Huber hat den Kuchen vor einer Stunde aus dem Ofen geholt. Was stimmt jetzt?', 'Der Kuchen ist gebacken.', ['Der Kuchen wird gebacken.', 'Der Kuchen muss gebacken werden.', 'Der Kuchen hat gebacken.'], 'Die Arbeit ist fertig, und das Ergebnis duftet. „Wird gebacken" passt, solange er noch im Ofen steht.'),
				spot('Der Drucker [ist] gerade von Tobias repariert, du musst noch warten.', 'wird', 'Tobias arbeitet noch daran, also ist es ein Vorgang mit „wird". Danach sagt man: Der Drucker ist repariert.'),
				isFalse('„Das Fenster wird geschlossen" heißt: Es ist schon zu.', null, 'Mit „wird" bewegt sich das Fenster noch. Erst danach heißt es: Das Fenster ist geschlossen.'),
				order('Die Professorin sucht vor dem Labor ihren Schlüssel. Beruhige sie:', 'Die | Tür | ist | schon | geöffnet.')
			]
		},
		{
			type: 'mixed', title: 'Unsichtbar', minutes: 5, topic: 'Im Labor',
			teach: dialog('Eine große Entdeckung', [
				['Forscherin', 'Der Versuch ist gelungen! Durch Zufall habe ich eine Flüssigkeit gefunden, die alles unsichtbar macht.', 'The experiment has worked! By chance I\'ve found a liquid that makes everything invisible.'],
				['Student', 'Großartig! Darf ich sie untersuchen? Wo steht sie denn?', 'Brilliant! May I examine it? Where is it?'],
				['Forscherin', 'Auf dem Tisch.', 'On the table.'],
				['Student', 'Auf welchem Ti… Aua!', 'On which ta… Ouch!']
			]),
			exercises: [
				fill('Nach neunzig Fehlversuchen ist das Experiment endlich _____. (gelingen)', 'gelungen', '„Gelingen" geht wie „singen": gesungen, gelungen. Das Perfekt steht mit „sein".'),
				choose('Was haben Wasser, Milch und Öl gemeinsam?', 'Es sind Flüssigkeiten.', ['Es sind Treibhausgase.', 'Es sind Süßigkeiten.', 'Es sind Gewürze.'], 'Flüssigkeiten fließen (flow) wie ein Fluss. Fließen auch die Wörter, spricht man eine Sprache flüssig.'),
				fill('Mein Knie ist dick, und die Ärztin will es gründlich _____. (to examine)', ['untersuchen', 'prüfen', 'pruefen'], 'Man sucht nach der Ursache, auch unter der Oberfläche. Das Nomen ist „die Untersuchung".'),
				isTrue('Etwas Unsichtbares kann man nicht sehen, aber vielleicht hören.', '„Sichtbar" heißt, dass man es sehen kann, und „un-" macht daraus das Gegenteil. So sind Geister unsichtbar und neue Nachbarn unbekannt.'),
				spot('Die Suppe ist [mich] leider nicht gelungen, sie schmeckt nach Seife.', 'mir', '„Gelingen" hat den Dativ, und Subjekt ist die Sache: Die Suppe gelingt mir. So ist es auch bei „gefallen" und „schmecken".'),
				order('1928 ließ ein Forscher eine Schale im Labor stehen und entdeckte so das Penicillin. Sag, was das war:', 'Das | war | ein | glücklicher | Zufall.')
			]
		},
		{
			type: 'mixed', title: 'Das lässt sich machen', minutes: 5, topic: 'Alternativen zum Passiv',
			teach: tip('Drei Wege um das Passiv herum', 'Statt „Das kann gemessen werden" sagt man oft:\n• Das LÄSST SICH MESSEN. (can be measured)\n• Das IST leicht ZU MESSEN. (is easy to measure)\n• Das ist MESSBAR. (-bar: -able)\n„Sein … zu" kann auch eine Pflicht sein: Die Daten SIND bis Montag ZU PRÜFEN. (must be checked)', ['Das Fenster lässt sich nur von innen öffnen. (can only be opened)', 'Das Ergebnis ist kaum zu glauben. (is hard to believe)', 'Reis ist sehr lange haltbar. (keeps for a very long time)']),
			exercises: [
				fill('Der Koffer lässt _____ nicht schließen, denn Otto liegt darin.', 'sich', '„Lässt sich nicht schließen" heißt: Man kann ihn nicht schließen. Das Problem lässt sich aber lösen: Man ruft „Spaziergang!".'),
				fill('Herr Doktor, Ihre Schrift ist kaum _____ lesen! Heißt das „Salbe" oder „Salami"?', 'zu', '„Ist kaum zu lesen" heißt: Man kann es kaum lesen. Und was ist nicht zu überhören? Karls Trompete.'),
				choose('Diese Pilze (mushrooms) kann man essen. Wie sind sie?', 'essbar', ['esslich', 'essend', 'gegessen'], 'Mit -bar sagt man, was möglich ist: essbar, trinkbar, machbar. „Gegessen" sind die Pilze erst, wenn der Teller leer ist.'),
				order('Du kämpfst seit fünf Minuten mit den Gurken. Gib Marek das Glas und erklär dein Problem:', 'Der | Deckel | lässt | sich | nicht | öffnen.'),
				spot('Zum Glück lässt sich der alte Plattenspieler noch [repariert].', 'reparieren', 'Nach „lässt sich" steht der Infinitiv: reparieren. Das Partizip braucht „werden": Er kann repariert werden.'),
				isTrue('„Der Antrag ist bis Freitag abzugeben" heißt: Man muss ihn bis Freitag abgeben.', 'Behörden lieben „sein … zu" für Pflichten. Bei trennbaren Verben steht „zu" in der Mitte: abzugeben.')
			]
		}
	]
});
