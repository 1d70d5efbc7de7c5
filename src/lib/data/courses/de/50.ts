/*
 * Supplies chapter 50 of the German course as a single data object, a C1 recap handed to the
 * chapter helper and exported as the module's default. There is no logic of its own here: the
 * other imported helpers build the teaching blocks and exercises, and their arguments are
 * positional, so order carries the meaning. Three lessons pair a teaching block with six
 * exercises, and a closing boss lesson has eight exercises and no teaching block. The boss draws
 * on what came before, for instance the past subjunctive and extended attributes of the second
 * lesson and the reported speech of the third.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * The first six vocabulary entries recur with identical translations in the words block of the
 * first lesson, and the other six turn up in the dialogue of the third, so change a word or gloss
 * in both places. A fill gap may list several accepted answers: „habe", „hätte" and „haette" cover
 * both subjunctives plus a spelling without the umlaut. In choose, the right answer stands apart
 * from the three wrong ones. In spot, square brackets mark the faulty word and the next argument
 * is its replacement, so [haben] becomes „hätten" to match „Wäre" in the first clause.
 */
export default chapter({
	number: 50,
	title: 'Der Feinschliff',
	description: 'Du wiederholst die ganze Stufe C1, von verpassten Chancen bis zu den Semmeln.',
	icon: '🎖️',
	minutes: 30,
	grammarTopics: ['Wiederholung C1'],
	story: {
		character: 'Rafael',
		location: 'München, Turm des Alten Peter',
		scene: 'Der Turm soll 306 Stufen haben, und Rafael zählt mit. Bei Stufe 290 fragt jemand nach der Uhrzeit. Hätte er doch bloß geschwiegen!',
		translation: 'The tower is said to have 306 steps, and Rafael is counting. On step 290, someone asks him the time. If only he had kept quiet!',
		words: [['der Turm', 'tower'], ['die Stufe', 'step'], ['mitzählen', 'to count along'], ['außer Atem', 'out of breath'], ['das Geländer', 'railing'], ['die Aussicht', 'view']]
	},
	vocabulary: [
		['die Zwischenbilanz', 'interim assessment'],
		['der Meilenstein', 'milestone'],
		['die Hürde', 'hurdle'],
		['die Feinheit', 'subtlety, fine point'],
		['anspruchsvoll', 'demanding, sophisticated'],
		['mühelos', 'effortless, with ease'],
		['der Fleiß', 'hard work, diligence'],
		['der Anlauf', 'attempt, run-up'],
		['die Gelassenheit', 'composure, calm'],
		['meistern', 'to master'],
		['sich blamieren', 'to make a fool of oneself'],
		['der Feinschliff', 'finishing touches']
	],
	lessons: [
		{
			type: 'vocab', title: 'Zwischenbilanz', minutes: 4, topic: 'Können einschätzen',
			teach: words('Wie weit bist du?', [['die Zwischenbilanz', 'interim assessment'], ['der Meilenstein', 'milestone'], ['die Hürde', 'hurdle'], ['die Feinheit', 'subtlety, fine point'], ['anspruchsvoll', 'demanding, sophisticated'], ['mühelos', 'effortless, with ease']]),
			exercises: [
				choose('Nach der Hälfte des Projekts schreibt das Team auf, was geklappt hat und was nicht. Was zieht es?', 'eine Zwischenbilanz', ['einen Schlussstrich', 'eine Stichprobe', 'einen Vergleich'], 'Eine Bilanz „zieht" man, wie man unter einer Rechnung einen Strich zieht. Das „Zwischen-" sagt, dass noch etwas kommt.'),
				fill('Letztes Jahr brauchte Amira ein Wörterbuch, heute liest sie die Zeitung ganz _____. (with ease)', ['mühelos', 'muehelos', 'problemlos', 'leicht', 'locker'], 'Die Endung -los heißt ohne: ohne Mühe. Genauso: schlaflos, arbeitslos, wolkenlos.'),
				isFalse('Ein anspruchsvoller Gast ist mit allem sofort zufrieden.', null, 'Er stellt hohe Ansprüche und schickt auch mal die Suppe zurück. Ein anspruchsvolles Buch fordert dagegen den Leser.'),
				choose('Amiras erster veröffentlichter Artikel hängt gerahmt (framed) im Flur. Was war er für sie?', 'ein Meilenstein', ['ein Rückschlag', 'ein Standpunkt', 'ein Umweg'], 'Meilensteine standen früher an der Straße und zeigten, wie weit man war. Ein Rückschlag (setback) wirft einen dagegen zurück.'),
				fill('Die Grammatik war leicht. Die letzte _____ vor dem Diplom war Herrn Krauses Anmeldeformular. (hurdle)', ['Hürde', 'Huerde', 'Hindernis'], 'Über Hürden springen Läufer, und im Alltag „nimmt" man sie. Besonders beliebt sind „bürokratische Hürden".'),
				order('Dein Kollege fragt, warum du „trotzdem" und „gleichwohl" unterscheidest. Antworte als Kenner:', 'Es | kommt | auf | die | Feinheiten | an.')
			]
		},
		{
			type: 'mixed', title: 'Hätte, wäre, könnte', minutes: 5, topic: 'Irreales und Attribute',
			teach: tip('Drei Werkzeuge im Überblick', '• Ein verspäteter Rat: Du HÄTTEST FRAGEN SOLLEN.\n• Eine Bedingung ohne „wenn": HÄTTE ich gefragt, WÄRE ich jetzt klüger.\n• Ein halber Satz vor dem Nomen: die GESTERN IM BUS VERGESSENE Tasche', ['Marek hätte den Wecker stellen können. (could have set)', 'Wäre Otto satt gewesen, gäbe es noch Kuchen. (Had Otto been full)', 'Der von allen gefürchtete Test fiel aus. (feared by everyone)']),
			exercises: [
				fill('Der Kuchen ist schwarz. Wir hätten ihn vor einer Stunde aus dem Ofen holen _____. (should)', ['sollen', 'müssen', 'muessen'], 'Nach „hätten" warten am Ende zwei Infinitive: holen sollen. Genauso: Wir hätten nicht Karten spielen sollen.'),
				fill('_____ du mich geweckt, wäre ich jetzt nicht im Schlafanzug im Büro. (haben)', ['Hättest', 'Haettest'], 'Ohne „wenn" zieht das Verb an den Anfang. Die lange Form lautet: Wenn du mich geweckt hättest.'),
				choose('Ein Brief wurde 1962 abgeschickt und kam erst gestern an. Wie heißt er in der Zeitung?', 'der 1962 abgeschickte Brief', ['der 1962 abschickende Brief', 'der 1962 abgeschickter Brief', 'der abgeschickte 1962 Brief'], 'Das Abschicken ist vorbei, also Partizip II, direkt vor dem Nomen und mit -e nach „der". Genauso: der gestern angekommene Gast.'),
				spot('Wäre der Zug pünktlich gewesen, [haben] wir den Anfang des Films gesehen.', 'hätten', 'Beide Teile sind unwirklich und brauchen den Konjunktiv II. Genauso: Wäre ich gerannt, hätte ich den Bus bekommen.'),
				isTrue('„Er hätte gewinnen können" heißt, dass er nicht gewonnen hat.', 'Die Möglichkeit war da, die Wirklichkeit hat anders entschieden. „Er konnte gewinnen" klingt dagegen nach Pokal.'),
				order('Dein Mitbewohner hat die Torte aufs Sofa gestellt, und du hast dich gesetzt. Mach ihm einen Vorwurf:', 'Du | hättest | mich | warnen | sollen!')
			]
		},
		{
			type: 'mixed', title: 'Er will gelernt haben', minutes: 5, topic: 'Fremde Worte, feine Verbindungen',
			teach: dialog('Vor der Prüfung', [
				['Frau Keller', 'Amira sagt, sie habe die ganze Woche gelernt. So viel Fleiß! Und Sie, Tom?', 'Amira says she studied all week. Such hard work! And you, Tom?'],
				['Tom', 'Ich hingegen setze auf Gelassenheit.', 'I, on the other hand, rely on staying calm.'],
				['Frau Keller', 'Und damit wollen Sie die Prüfung meistern, ohne sich zu blamieren?', 'And that\'s how you intend to master the exam without making a fool of yourself?'],
				['Tom', 'Mir fehlt nur noch der Feinschliff. Das ist schließlich schon mein vierter Anlauf.', 'All I need now is the finishing touches. After all, this is already my fourth attempt.']
			]),
			exercises: [
				fill('Lena plant jede Reise auf die Minute. Marek _____ packt den Koffer erst im Taxi. (by contrast)', ['hingegen', 'dagegen', 'jedoch', 'aber', 'wiederum', 'indessen'], '„Hingegen" stellt zwei Seiten gegenüber und darf nach dem Subjekt stehen. Im Gespräch reicht „aber": Marek aber packt im Taxi.'),
				choose('„Karl will mit einem König getanzt haben", erzählt Tom. Was heißt das?', 'Karl behauptet es von sich.', ['Karl wünscht es sich sehr.', 'Karl plant es für morgen.', 'Karl hat es nur geträumt.'], '„Wollen" mit Partizip und „haben" zeigt, was jemand über sich selbst behauptet. Bei „sollen" erzählen es die anderen.'),
				fill('Der Zeuge sagte, er _____ zur Tatzeit geschlafen, und zwar im Tresor. (haben, indirekte Rede)', ['habe', 'hätte', 'haette'], 'Der Konjunktiv I gibt fremde Worte weiter, ohne für sie zu bürgen. Für die Vergangenheit genügt „habe" oder „sei" mit Partizip.'),
				isTrue('„Der Plan ist teuer, gleichwohl stimmt der Rat zu" heißt: Der Preis verhindert die Zustimmung nicht.', '„Gleichwohl" ist „trotzdem" im Sonntagsanzug. Nach beiden kommt sofort das Verb.'),
				spot('Otto [will] laut den Nachbarn drei Würste gestohlen haben, doch er selbst schweigt.', 'soll', 'Die Nachbarn erzählen es, also „soll". „Will" hieße, dass Otto selbst damit angibt.'),
				order('Das Licht ist aus, und die Tür ist verschlossen. Zieh daraus förmlich einen Schluss:', 'Demnach | ist | das | Büro | geschlossen.')
			]
		},
		{
			type: 'boss', title: 'Das große C1-Finale', minutes: 5, topic: 'Boss C1',
			exercises: [
				fill('Bei Fragen stehen wir Ihnen rund um die Uhr zur _____, außer nachts und am Wochenende.', ['Verfügung', 'Verfuegung', 'Seite'], 'Das Nomen trägt die Bedeutung, das Verb hilft nur: zur Verfügung stehen. Ebenso: in Betracht ziehen.'),
				choose('Tom gratuliert der Braut und spricht sie mit dem Namen ihrer Vorgängerin an. Was ist ihm passiert?', 'Er ist ins Fettnäpfchen getreten.', ['Er hat ihr die Daumen gedrückt.', 'Er hat nur Bahnhof verstanden.', 'Er war das fünfte Rad am Wagen.'], 'Ins Fettnäpfchen tritt, wer ohne Absicht etwas Peinliches sagt. Person und Zeit darf man ändern, das Näpfchen nicht.'),
				spot('Den Schlüssel [ich] habe ich gefunden, aber das Auto ist weg.', '', 'Vor dem Verb ist nur ein Platz, und den hat „den Schlüssel". Das erste „ich" ist zu viel.'),
				fill('In Österreich beginnt das Jahr mit dem _____ und guten Vorsätzen. (January, Austrian)', ['Jänner', 'Jaenner'], '„Jänner" ist dort die amtliche Form. Genauso normal ist in Wien: Ich bin gesessen.'),
				isFalse('In „Der im Keller wohnende Bruder des Bäckers singt" singt der Bäcker.', null, 'Such Artikel und Nomen: der … Bruder. Er wohnt im Keller, und er singt, vermutlich wegen der Akustik.'),
				choose('Lena kam zu spät zum Bahnhof, und der Zug war weg. Was denkt sie?', 'Wäre ich bloß früher losgegangen!', ['Hätte ich bloß früher losgegangen!', 'Wäre ich bloß früher losgehen!', 'Bin ich bloß früher losgegangen!'], '„Gehen" bildet die Vergangenheit mit „sein", also „wäre". Mit „hätte" geht es auch, aber dann so: Ich hätte früher losgehen sollen.'),
				fill('Die Ministerin erklärte, sie _____ nie in diesem Hotel gewesen. Der Bademantel spricht dagegen. (sein, indirekte Rede)', ['sei', 'wäre', 'waere'], 'Mit „sei" gibt man ihre Worte weiter und legt sich selbst nicht fest. Genauso: Sie sagte, sie habe keine Zeit.'),
				order('C1 ist geschafft! Frau Keller fragt, ob es leicht war. Antworte ehrlich und stolz:', 'Leicht | war | es | nicht, | aber | schön.')
			]
		}
	]
});
