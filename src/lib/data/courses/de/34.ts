/*
 * Supplies the course data for a chapter on arguing politely and on three ways to join clauses.
 * Its lessons move from debate vocabulary to "indem" for a method, then to a classroom dialogue on
 * agreeing and disagreeing, and end with "sodass" for a result and "ohne dass" for something that
 * does not happen. Each teach block states the pattern that the exercises after it test, so a
 * changed rule or example has to be checked against their answers and explanations. The helper
 * calls run once, when the module is first imported, and the built chapter is its default export.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * Accepted answers depend on the sentence around the gap. Where a whole clause comes before it,
 * both "sodass" and "so dass" fit; in "so gut, _____" the "so" is already there, so "dass" is
 * right and "sodass" becomes a wrong choice. The list with "ueberzeugt" admits a spelling without
 * the umlaut. The "indem" choices differ only in word order, and just the one with the verb last
 * is correct. In order, bars separate the pieces, written in solution order: "eine Wurst" stays
 * one piece, and a comma stays attached to its word, as in "sie,". isFalse takes null before its
 * explanation, unlike isTrue.
 */
export default chapter({
	number: 34,
	title: 'Debatten',
	description: 'Du vertrittst deine Meinung, widersprichst höflich und sagst, wie und mit welcher Folge etwas geschieht.',
	icon: '💬',
	minutes: 30,
	grammarTopics: ['indem', 'sodass', 'ohne dass'],
	story: {
		character: 'Rafael',
		location: 'München, Kulturzentrum',
		scene: 'Im Kulturzentrum streitet man laut über Parkplätze. Rafael beruhigt alle, indem er Kaffee kocht. Danach wird weiter diskutiert, ohne dass jemand schreit.',
		translation: 'At the arts centre, people are arguing loudly about parking spaces. Rafael calms everyone down by making coffee. After that, the discussion goes on without anyone shouting.',
		words: [['das Kulturzentrum', 'arts centre'], ['der Parkplatz', 'parking space'], ['beruhigen', 'to calm down'], ['schreien', 'to shout'], ['die Veranstaltung', 'event'], ['das Mikrofon', 'microphone']]
	},
	vocabulary: [
		['das Argument', 'argument, reason'],
		['die Behauptung', 'claim'],
		['überzeugen', 'to convince'],
		['widersprechen', 'to contradict, to disagree'],
		['der Kompromiss', 'compromise'],
		['die Mehrheit', 'majority'],
		['der Standpunkt', 'point of view'],
		['der Vorteil', 'advantage'],
		['der Nachteil', 'disadvantage'],
		['zustimmen', 'to agree'],
		['unterbrechen', 'to interrupt'],
		['sich einigen auf', 'to agree on, to settle on']
	],
	lessons: [
		{
			type: 'vocab', title: 'Wer hat recht?', minutes: 4, topic: 'Diskutieren',
			teach: words('Meinung gegen Meinung', [['das Argument', 'argument, reason'], ['die Behauptung', 'claim'], ['überzeugen', 'to convince'], ['widersprechen', 'to contradict, to disagree'], ['der Kompromiss', 'compromise'], ['die Mehrheit', 'majority']]),
			exercises: [
				choose('Marek will ans Wasser, Lena in die Berge. Jetzt fahren sie an einen See in den Alpen. Was ist das?', 'ein Kompromiss', ['ein Vorurteil', 'ein Widerspruch', 'ein Missverständnis'], 'Bei einem Kompromiss gibt jeder ein bisschen nach. Das Wort hat am Ende zwei s, wie „der Pass" und „der Fluss".'),
				fill('„Alle Dackel sind faul." Hast du dafür Beweise (proof), oder ist das nur eine _____? (claim)', ['Behauptung', 'These'], 'Wer etwas behauptet, muss es noch beweisen. Mit einem guten Grund wird daraus ein Argument.'),
				isFalse('Wer seiner Chefin widerspricht, hat dieselbe Meinung wie sie.', null, '„Wider" mit einfachem i heißt „gegen": Man spricht dagegen. „Wieder" mit ie heißt again, wie in „wiederholen".'),
				choose('Sieben von zehn Kollegen wollen Pizza, drei wollen Salat. Was sind die Pizzafreunde?', 'die Mehrheit', ['die Minderheit', 'die Gewohnheit', 'die Gesellschaft'], 'Im Wort steckt „mehr": Sieben sind mehr als drei. Die Salatfreunde sind die Minderheit, denn „minder" heißt weniger.'),
				fill('Tom wollte keine Mütze tragen. Erst das Foto von seinen blauen Ohren hat ihn _____. (überzeugen)', ['überzeugt', 'ueberzeugt'], '„Über-" ist hier fest mit dem Verb verbunden, deshalb fehlt im Partizip das ge-: überzeugt, übersetzt, überrascht.'),
				order('Dein Mitbewohner will nicht putzen, „weil heute Dienstag ist". Antworte ihm:', 'Das | ist | leider | kein | gutes | Argument.')
			]
		},
		{
			type: 'mixed', title: 'Indem man zuhört', minutes: 5, topic: 'indem',
			teach: tip('Wie macht man das?', '„Indem" (by doing) sagt, auf welche Weise man etwas erreicht.\n• Das Verb steht am Ende: Man überzeugt andere, INDEM man gut ZUHÖRT.\n• Im Deutschen braucht man ein Subjekt, im Englischen nicht: indem MAN zuhört (by listening).\n• Die Frage heißt: Wie?', ['Amira gewinnt Debatten, indem sie ruhig bleibt. (by staying calm)', 'Man spart Zeit, indem man niemanden unterbricht. (by not interrupting anyone)', 'Der Hund stimmt zu, indem er bellt. (agrees by barking)']),
			exercises: [
				fill('Neue Wörter behältst du am besten, _____ du sie laut benutzt. (by)', 'indem', 'Der Nebensatz nennt die Methode. Schwimmen lernt man ja auch, indem man ins Wasser geht.'),
				fill('Karl beendet jeden Streit, indem er laut Trompete _____. (spielen)', 'spielt', '„Indem" beginnt einen Nebensatz, also steht das Verb am Ende und passt zu „er". Die Nachbarn schützen sich, indem sie dicke Mützen tragen.'),
				choose('Wie bekommt man Marek aus dem Bett? Indem _____', 'man frische Waffeln backt.', ['man backt frische Waffeln.', 'backt man frische Waffeln.', 'frische Waffeln man backt.'], 'Nach „indem" kommt das Subjekt, und das Verb wartet am Ende. Weniger freundlich geht es auch: indem man ihm die Decke wegzieht.'),
				spot('Otto öffnet Türen, [trotzdem] er auf die Klinke springt.', 'indem', 'Der Sprung auf die Klinke (door handle) ist Ottos Methode, und die nennt „indem". „Trotzdem" beginnt einen Hauptsatz: Die Tür war zu, trotzdem kam er herein.'),
				isTrue('„Indem" antwortet auf die Frage „Wie?".', 'Wie spart Lena Geld? Indem sie zu Hause kocht. Auf „Wozu?" antwortet dagegen „damit" oder „um … zu".'),
				order('Wie lockt man einen Dackel aus einem fremden Bett? Verrate deinen Trick:', 'Indem | man | ihm | eine Wurst | zeigt.')
			]
		},
		{
			type: 'mixed', title: 'Handys im Kurs', minutes: 5, topic: 'Debattieren',
			teach: dialog('Dafür oder dagegen?', [
				['Frau Keller', 'Sollen Handys im Kurs verboten werden? Tom, was ist Ihr Standpunkt?', 'Should phones be banned in class? Tom, what is your point of view?'],
				['Tom', 'Ich bin dagegen. Ein Vorteil ist doch, dass man Wörter nachschlagen kann.', 'I\'m against it. One advantage is that you can look up words.'],
				['Amira', 'Da muss ich widersprechen. Der Nachteil ist, dass du seit einer Stunde Fußball schaust.', 'I have to disagree there. The disadvantage is that you\'ve been watching football for an hour.'],
				['Frau Keller', 'Dann einigen wir uns auf ein Verbot. Und, Tom, wie steht es?', 'Then let\'s agree on a ban. And, Tom, what\'s the score?']
			]),
			exercises: [
				fill('Unsere Wohnung liegt sehr zentral. Der einzige _____ ist die Disco im Keller. (disadvantage)', 'Nachteil', '„Vor" ist hier gut und „nach" schlecht, als wäre das Leben ein Rennen. Beide Wörter sind maskulin: der Vorteil, der Nachteil.'),
				choose('Amira sagt: „Montag ist zu früh." Du findest das auch. Was antwortest du?', 'Da stimme ich dir zu.', ['Da muss ich widersprechen.', 'Ich bin leider dagegen.', 'Das überzeugt mich nicht.'], '„Zustimmen" ist trennbar und hat den Dativ: Ich stimme dir zu. Das Gegenteil ist „widersprechen", auch mit Dativ.'),
				fill('Lass mich bitte ausreden (finish)! Warum musst du mich immer _____? (to interrupt)', 'unterbrechen', '„Brechen" heißt to break: Der Satz bricht in der Mitte ab. Auch ein Anruf kann ein Gespräch unterbrechen.'),
				isTrue('„Wir haben uns auf Freitag geeinigt" heißt: Alle sind mit Freitag einverstanden.', 'In „sich einigen" steckt „einig", und das heißt: einer Meinung sein. Auf dem Flohmarkt einigt man sich auf einen Preis.'),
				spot('Ich will dich nicht unterbrechen, aber hier muss ich [dich] widersprechen.', 'dir', '„Unterbrechen" hat den Akkusativ, „widersprechen" aber den Dativ, wie „antworten": Ich widerspreche dir.'),
				order('In der Sitzung haben schon alle gesprochen, nur du nicht. Melde dich:', 'Darf | ich | euch | meinen | Standpunkt | erklären?')
			]
		},
		{
			type: 'mixed', title: 'So laut, dass …', minutes: 5, topic: 'sodass und ohne dass',
			teach: tip('Folgen und was nicht geschieht', '• SODASS (with the result that) nennt eine Folge: Es regnete, SODASS wir blieben.\n• Mit Adjektiv trennt man es: Es regnete SO stark, DASS wir blieben.\n• OHNE DASS steht bei zwei Subjekten: Lena ging, OHNE DASS ich es merkte. Bei einem Subjekt reicht „ohne … zu": Sie ging, ohne zu grüßen.', ['Tom sprach sehr schnell, sodass ihm niemand folgen konnte. (so nobody could)', 'Sie stritten so laut, dass der Kellner ging. (so loudly that)', 'Die Mehrheit entschied, ohne dass jemand widersprach. (without anyone disagreeing)']),
			exercises: [
				fill('Beide Seiten gaben nach, _____ es um Mitternacht endlich einen Kompromiss gab. (with the result that)', ['sodass', 'so dass'], 'Der Kompromiss ist die Folge. Man darf „sodass" oder „so dass" schreiben, und das Verb steht am Ende.'),
				fill('Das Baby schlief ein, ohne _____ wir singen mussten. Dabei hatten wir zwanzig Lieder geübt!', 'dass', 'Das Baby und wir sind zwei Subjekte, also „ohne dass". Bei einem heißt es: Es schlief ein, ohne zu weinen.'),
				choose('Amiras Argument war so gut, _____ sogar Tom schwieg.', 'dass', ['sodass', 'damit', 'indem'], 'Das „so" steht schon vor dem Adjektiv, deshalb folgt nur noch „dass". Ohne Adjektiv rückt beides zusammen: Sie lachte, sodass alle mitlachten.'),
				order('Alle standen neben der Torte, und plötzlich war sie weg. Beschreib Ottos Tat:', 'Er | fraß | sie, | ohne | dass | jemand | etwas | merkte.'),
				spot('Die Rede war so langweilig, [damit] der halbe Saal einschlief.', 'dass', 'Zu „so langweilig" gehört „dass", denn der Schlaf ist eine Folge. „Damit" nennt ein Ziel, und das hatte der Redner hoffentlich nicht.'),
				isFalse('„Lena ging, ohne dass Marek es merkte" bedeutet: Marek hat sie an der Tür verabschiedet.', null, '„Ohne dass" nennt etwas, was nicht geschieht: Marek merkte nichts. Wahrscheinlich stand er am Herd.')
			]
		}
	]
});
