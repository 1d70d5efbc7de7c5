/*
 * Assembles a revision chapter that closes B1, passing one object literal to chapter() at load
 * time and exporting what comes back. Two of its teach blocks tell the learner that the material
 * is already known, so they are brief reminders of verb forms and connectors and not full
 * introductions. Between them, a dialogue about the first day of class supplies "sich erinnern
 * an", "fließend" and "stolz auf" for the exercises that follow it. The last explanation says that
 * B2 is waiting, so that question should stay at the end of the chapter.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * Only six of the eleven vocabulary entries are in the opening words() list; the others, such as
 * "aufgeben" and "stolz", turn up in later exercises or the dialogue. Wrong choices are near
 * misses: after "das Zelt aufgebaut", "haben" has the wrong tense and "waren" the wrong auxiliary,
 * leaving "hatten". In "ein _____ Stuhl, den niemand mag" the chair is the subject, so the answer
 * is "alter" although "den" follows. In order(), bars separate the pieces; "jetzt nicht" stays one
 * piece because splitting it would allow a second word order. "Wird" and "wurde" both fit the
 * party sentence, hence the array.
 */
export default chapter({
	number: 30,
	title: 'Rückblick auf B1',
	description: 'Du schaust zurück, wiederholst die Grammatik von B1 und feierst, was du geschafft hast.',
	icon: '🏆',
	minutes: 25,
	grammarTopics: ['Verben: Passiv, Konjunktiv I, Vergangenheit', 'Sätze verbinden'],
	story: {
		character: 'Rafael',
		location: 'München, Dachterrasse',
		scene: 'Auf der Dachterrasse wird gefeiert, weil Rafael die B1-Prüfung bestanden hat. Frau Huber hat einen Kuchen gebacken, der sehr lecker war. Frag Otto!',
		translation: 'There is a celebration on the roof terrace because Rafael has passed the B1 exam. Frau Huber baked a cake that was delicious. Ask Otto!',
		words: [['die Dachterrasse', 'roof terrace'], ['die Aussicht', 'view'], ['anstoßen', 'to raise one\'s glasses'], ['gratulieren', 'to congratulate'], ['das Ergebnis', 'result'], ['die Urkunde', 'certificate']]
	},
	vocabulary: [
		['der Fortschritt', 'progress'],
		['der Fehler', 'mistake'],
		['das Missverständnis', 'misunderstanding'],
		['der Wortschatz', 'vocabulary'],
		['die Erfahrung', 'experience'],
		['der Mut', 'courage'],
		['wiederholen', 'to repeat, to revise'],
		['aufgeben', 'to give up'],
		['sich erinnern an', 'to remember'],
		['fließend', 'fluent, fluently'],
		['stolz', 'proud']
	],
	lessons: [
		{
			type: 'vocab', title: 'So weit bist du schon', minutes: 4, topic: 'Lernen und Fortschritt',
			teach: words('Der Weg zur neuen Sprache', [['der Fortschritt', 'progress'], ['der Fehler', 'mistake'], ['das Missverständnis', 'misunderstanding'], ['der Wortschatz', 'vocabulary'], ['die Erfahrung', 'experience'], ['der Mut', 'courage']]),
			exercises: [
				choose('Was bedeutet „der Wortschatz"?', 'vocabulary', ['password', 'dictionary', 'word game'], '„Der Schatz" ist ein treasure: Alle Wörter, die du kennst, gehören dir. Auch ein lieber Mensch kann „Schatz" heißen.'),
				fill('Tom sagte: „Ich habe ein Gift für dich!" Er meinte ein Geschenk. Was für ein _____! (misunderstanding)', ['Missverständnis', 'Missverstaendnis'], 'Die Vorsilbe miss- heißt hier falsch: „Gift" bedeutet nicht gift, sondern poison! Viele Wörter auf -nis sind neutral: das Ergebnis.'),
				isFalse('Wer eine Sprache lernt und Fehler macht, macht keine Fortschritte.', null, 'Aus Fehlern lernt man, und jeder kleine Schritt nach vorn ist ein Fortschritt. Nur wer nie spricht, bleibt stehen.'),
				choose('Tom war nervös, aber er hat beim Amt allein auf Deutsch angerufen. Was hat er gezeigt?', 'Mut', ['Stress', 'Pech', 'Wut'], '„Der Mut" heißt courage. Mit einem anderen Buchstaben wird es gefährlich: „Die Wut" heißt rage.'),
				fill('Karl arbeitet seit sechzig Jahren als DJ und hat sehr viel _____. (experience)', 'Erfahrung', 'Was man selbst erlebt, wird zur Erfahrung. Im Lebenslauf heißt sie „Berufserfahrung".'),
				order('Dein Freund hat eine Prüfung nicht bestanden und will das Lernbuch verkaufen. Mach ihm Mut:', 'Du | darfst | jetzt nicht | aufgeben!')
			]
		},
		{
			type: 'mixed', title: 'Verben im Griff', minutes: 5, topic: 'Verben wiederholen',
			teach: tip('Vier alte Bekannte', 'Das kennst du schon. Wiederhole es hier!\n• Passiv: Das Rad WIRD repariert. Es WURDE repariert. Es MUSS repariert WERDEN.\n• Konjunktiv I: Sie sagt, sie HABE Zeit.\n• Präteritum und Plusquamperfekt: Nachdem er GEGESSEN HATTE, GING er.\n• Reflexiv: Ich KÜMMERE MICH um Otto.', ['Die Torte wird gerade geschnitten. (is being cut)', 'Der Bäcker sagt, er habe keine Brezeln mehr. (he has no pretzels left)', 'Wir freuen uns auf den Sommer. (are looking forward to)']),
			exercises: [
				fill('Der Kühlschrank ist leer, und die Party _____ auf Samstag verschoben. (werden)', ['wird', 'wurde'], 'Niemand muss wissen, wer sie verschiebt, also steht das Passiv: wird verschoben. War das schon gestern, heißt es „wurde verschoben".'),
				fill('Marek behauptet, er _____ in seinem Leben noch nie zu spät gekommen. (sein → Konjunktiv I)', 'sei', 'Das sagt nur Marek, und der Konjunktiv I hält Abstand: er sei gekommen. Der Satz „Er ist noch nie zu spät gekommen" wäre eine Lüge (lie).'),
				choose('Nachdem wir das Zelt aufgebaut _____, begann es zu regnen.', 'hatten', ['haben', 'waren', 'wurden'], 'Das Zelt war vor dem Regen fertig: Plusquamperfekt. „Aufbauen" bildet es mit „hatten", „ankommen" mit „waren".'),
				order('Dein Laptop ist nass, weil Otto den Tee umgeworfen hat (knocked over). Erklär deiner Chefin das Problem:', 'Mein | Laptop | muss | repariert | werden.'),
				spot('Ich erinnere [sich] gern an meinen ersten Tag in München.', 'mich', 'Das Subjekt ist „ich", also heißt es „mich": Ich erinnere mich. „Sich" passt zu „er" und „sie": Lena erinnert sich.'),
				isTrue('„Das Laufrad wurde 1817 erfunden" steht im Passiv.', '„Wurde" und das Partizip „erfunden" bilden das Passiv der Vergangenheit. Im Aktiv nennt man den Erfinder: Karl Drais erfand es.')
			]
		},
		{
			type: 'mixed', title: 'Weißt du noch?', minutes: 5, topic: 'Sich erinnern',
			teach: dialog('Ein Jahr später', [
				['Amira', 'Erinnerst du dich an unseren ersten Kurstag?', 'Do you remember our first day of class?'],
				['Tom', 'Natürlich! Du hast mich dreimal nach meinem Namen gefragt.', 'Of course! You asked me my name three times.'],
				['Amira', 'Und jetzt sprechen wir fast fließend. Ich bin so stolz auf uns, Tom!', 'And now we speak almost fluently. I\'m so proud of us, Tom!'],
				['Tom', 'Du hast Tom gesagt! Das ist der größte Fortschritt von allen.', 'You said Tom! That\'s the greatest progress of all.']
			]),
			exercises: [
				fill('Nora lebt seit zehn Jahren in Lissabon und spricht _____ Portugiesisch. (fluently)', ['fließend', 'fliessend', 'flüssig', 'fluessig'], 'Die Wörter kommen ohne Stopp, wie Wasser in einem Fluss: „fließen" heißt to flow. Man kann auch „flüssig" sagen.'),
				choose('Amira sagt: „Ich bin stolz auf uns." Was bedeutet das?', 'I am proud of us.', ['I am angry with us.', 'I am relying on us.', 'I am sorry for us.'], 'Nach „stolz" steht „auf": stolz auf den Kurs, stolz auf die Note. Im Englischen steht of.'),
				fill('Erinnerst du dich noch _____ den Tag, als der Kuchen verschwand? Otto sagt nichts.', 'an', '„Sich erinnern" hat immer „an" mit Akkusativ: an den Tag. Auch „denken" und „sich gewöhnen" haben „an" mit Akkusativ.'),
				isTrue('„Wiederholen" (to repeat) ist nicht trennbar: Ich wiederhole den Satz.', 'Das Verb bleibt ein Wort und hat im Partizip kein ge-: Ich habe den Satz wiederholt. Trennbar ist dagegen „aufgeben": Ich gebe nicht auf.'),
				spot('Der Kurs, in [den] Tom und Amira sich kennengelernt haben, war nie langweilig.', 'dem', '„Wo?" verlangt den Dativ, auch im Relativsatz: in dem Kurs, der Kurs, in dem sie saßen.'),
				order('Du findest dein erstes Heft (exercise book) und musst lachen. Zeig es einer Freundin:', 'Hier | sind | meine | ersten | deutschen | Sätze!')
			]
		},
		{
			type: 'mixed', title: 'Alles hängt zusammen', minutes: 5, topic: 'Sätze verbinden',
			teach: tip('Kleine Wörter, große Wirkung', 'Auch das kennst du schon:\n• Gegensatz: OBWOHL ich müde bin, lerne ich. Ich bin müde, TROTZDEM lerne ich.\n• Ziel: Ich lerne, UM die Prüfung ZU bestehen. Sie spricht langsam, DAMIT ich sie verstehe.\n• Erklärung: Das ist das Buch, DAS mir hilft.', ['Karl tanzt bis vier Uhr, obwohl er achtzig ist. (although)', 'Lena schreibt Zettel, damit Marek an den Müll denkt. (so that)', 'Das ist ein alter Witz, den ich endlich verstehe. (that I finally understand)']),
			exercises: [
				fill('Tom redet mit allen Nachbarn, _____ er noch viele Fehler macht. (although)', ['obwohl', 'obgleich'], 'Die Fehler sprechen gegen das Reden, und er redet doch. Genau deshalb lernt er so schnell.'),
				fill('Frau Huber schließt die Küche ab, _____ Otto keine Wurst holt. (so that)', ['damit', 'sodass', 'so dass'], 'Frau Huber schließt ab, und Otto soll draußen bleiben: Bei zwei Subjekten nimmt man „damit". Bei einem geht auch „um … zu".'),
				choose('Auf der Terrasse steht ein _____ Stuhl, den niemand mag.', 'alter', ['alten', 'altes', 'alte'], '„Der Stuhl" ist hier das Subjekt, und nach „ein" zeigt das Adjektiv das Genus: ein alter Stuhl. Das „den" gehört schon zum Relativsatz und ändert nichts.'),
				order('Warum schreibst du neue Wörter auf den Badspiegel (bathroom mirror)? Erklär es deinen Mitbewohnern:', 'Ich | mache | das, | um | sie | nicht | zu | vergessen.'),
				spot('Die Lehrerin, [den] wir am meisten mögen, lebt von Kaffee.', 'die', 'Die Lehrerin ist feminin, und „wir" ist das Subjekt: Wir mögen die Lehrerin. Bei einem Lehrer heißt es: der Lehrer, den wir mögen.'),
				isFalse('Im Satz „Sie ging, ohne sich umzudrehen" schaut die Frau noch einmal zurück.', null, '„Ohne … zu" sagt, was nicht passiert: Sie schaut nur nach vorn. Mach es genauso, denn dort wartet B2!')
			]
		}
	]
});
