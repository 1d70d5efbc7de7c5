/*
 * Holds one chapter of a German course as plain data, in which learners read research reports and
 * untangle the long attributes that stand between an article and its noun. The default export is
 * the result of one chapter call, whose argument carries a story, twelve word pairs and four
 * lessons. A lesson joins one teaching block, made by words, tip or dialog, to six exercises. The
 * first lesson drills the first six word pairs and the third works the other six into a dialogue
 * and its tasks. Between them come attributes with participles, and the last lesson builds on
 * these by adding „zu".
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * Gap, answer and explanation depend on each other, so edit them together. The article decides the
 * participle ending: plural „die … Werte" needs gemessenen, while „das … Gerät" needs entwickelte,
 * the replacement for the bracketed word in that spot task. Synonyms in a fill array must also
 * suit the gap: Durchschnitt, Schnitt and Mittelwert are all masculine, as „Der" demands. That
 * sentence has a fixed result, (2 + 4 + 6) / 3 = 4, so new sausage counts need a new mean and a
 * new explanation. The first six vocabulary pairs are typed again in the words block, so a changed
 * translation belongs in both places.
 */
export default chapter({
	number: 43,
	title: 'Studien lesen',
	description: 'Du liest Forschungsberichte und entwirrst die langen Gruppen, die vor einem Nomen stehen.',
	icon: '🧪',
	minutes: 30,
	grammarTopics: ['Erweiterte Attribute', 'zu + Partizip I'],
	story: {
		character: 'Rafael',
		location: 'München, Labor der Hochschule',
		scene: 'Im Labor testet Rafael eine von ihm selbst gebaute Bremse. Die in der Anleitung versprochenen fünf Minuten dauern drei Stunden. Die Bremse hält, der Stuhl nicht.',
		translation: 'In the lab, Rafael is testing a brake he built himself. The five minutes promised in the instructions take three hours. The brake holds, the chair does not.',
		words: [['die Anleitung', 'instructions'], ['versprechen', 'to promise'], ['testen', 'to test'], ['die Belastung', 'load, strain'], ['das Protokoll', 'report, minutes'], ['zusammenbrechen', 'to collapse']]
	},
	vocabulary: [
		['die Studie', 'study'],
		['die Daten', 'data'],
		['erheben', 'to collect (data)'],
		['auswerten', 'to evaluate, to analyse'],
		['die Stichprobe', 'sample'],
		['der Wert', 'value'],
		['die Wirkung', 'effect'],
		['eindeutig', 'clear, unambiguous'],
		['der Teilnehmer', 'participant'],
		['der Durchschnitt', 'average'],
		['die Schlussfolgerung', 'conclusion'],
		['veröffentlichen', 'to publish']
	],
	lessons: [
		{
			type: 'vocab', title: 'Das Sockenrätsel', minutes: 4, topic: 'Studien',
			teach: words('Zahlen sammeln', [['die Studie', 'study'], ['die Daten', 'data'], ['erheben', 'to collect (data)'], ['auswerten', 'to evaluate, to analyse'], ['die Stichprobe', 'sample'], ['der Wert', 'value']]),
			exercises: [
				choose('Niemand kann achtzig Millionen Menschen befragen, deshalb fragt man zweitausend. Was sind sie?', 'eine Stichprobe', ['eine Mehrheit', 'eine Vermutung', 'eine Abteilung'], 'Früher stach man einen Schmelzofen (furnace) an und prüfte ein wenig Metall. Ein kleiner Teil verrät viel über das Ganze.'),
				fill('Alle Fragebögen (questionnaires) sind zurück. Jetzt müssen wir sie nur noch _____. (to evaluate)', ['auswerten', 'analysieren', 'evaluieren'], 'Man holt den Wert aus den Daten heraus. Das Nomen ist „die Auswertung", und sie dauert immer länger als geplant.'),
				isTrue('„Daten erheben" heißt, dass man Informationen sammelt.', '„Heben" ist to lift: Die Forscher heben die Daten wie einen Schatz. Mit „sich" heißt es aufstehen: Das Publikum erhob sich.'),
				choose('Das Thermometer zeigt 39,4 Grad, und Lena schüttelt den Kopf. Was ist 39,4?', 'ein zu hoher Wert', ['ein zu hoher Preis', 'ein zu hoher Betrag', 'ein zu hoher Anteil'], 'Was man misst, ergibt einen Wert. Ein Betrag ist meistens Geld, und ein Anteil (share) ist ein Teil vom Ganzen.'),
				fill('Tom zählt seit Januar seine Socken. Laut seiner _____ verschwindet in jeder Wäsche genau eine. (study)', ['Studie', 'Untersuchung'], '„Die Studie" ist ein Forschungsprojekt, „das Studium" macht man an der Uni. Der Plural ist bei beiden „Studien"!'),
				order('Zwei Messungen zeigen zwei völlig verschiedene Ergebnisse. Was schlägst du dem Team vor?', 'Wir | müssen | die | Daten | neu | auswerten.')
			]
		},
		{
			type: 'mixed', title: 'Der Rucksack vor dem Nomen', minutes: 5, topic: 'Erweiterte Attribute',
			teach: tip('Artikel, Rucksack, Nomen', 'In Fachtexten steckt zwischen Artikel und Nomen oft ein halber Satz:\n• die Werte, die im Labor gemessen wurden → die IM LABOR GEMESSENEN Werte\n• der Preis, der seit Jahren steigt → der SEIT JAHREN STEIGENDE Preis\nLesetrick: Such zuerst Artikel und Nomen (die … Werte). Dann lies, was dazwischen steht.', ['Das von zwei Studentinnen entwickelte Gerät weckt sogar Marek. (developed by two students)', 'Eine in der Presse viel zitierte Studie war falsch. (much quoted in the press)', 'Der neben dem Sofa liegende Knochen gehört Otto. (lying next to the sofa)']),
			exercises: [
				fill('Die Werte wurden im Labor gemessen. Hier sind die im Labor _____ Werte.', 'gemessenen', 'Das Messen ist vorbei, also Partizip II, und nach „die" im Plural endet es auf -en. Auch Briefe tragen manchmal einen Rucksack: die gestern verschickten Briefe.'),
				fill('Der Lärm nimmt seit Wochen zu. Alle klagen über den seit Wochen _____ Lärm. (zunehmen)', 'zunehmenden', 'Es geschieht noch, also Partizip I, und nach „den" endet es auf -en. Ist er endlich vorbei, freuen sich alle über den verschwundenen Lärm.'),
				choose('„Die neben dem Hund des Professors schlafende Studentin träumt von ihrer Oma." Wer schläft?', 'die Studentin', ['der Professor', 'der Hund', 'die Oma'], 'Zum Artikel „die" gehört „Studentin", und dazwischen steht, was sie tut und wo. Der Hund und der Professor beschreiben nur den Ort.'),
				spot('Das von Amira [entwickelten] Gerät erkennt, ob noch Kaffee in der Tasse ist.', 'entwickelte', 'Artikel und Nomen gehören zusammen: das … Gerät. Also endet das Partizip auf -e, wie in „das alte Gerät".'),
				isTrue('In „die von Otto gefressenen Notizen" gehört „die" zu „Notizen".', '„Von Otto gefressen" ist nur der Rucksack. Ohne ihn bleibt: die Notizen. Und die sind weg.'),
				order('Lobe den Kuchen von Frau Huber im Stil eines Forschungsberichts:', 'Der | von Frau Huber | gebackene | Kuchen | schmeckt | hervorragend.')
			]
		},
		{
			type: 'mixed', title: 'Omas Kaffee', minutes: 5, topic: 'Ergebnisse vorstellen',
			teach: dialog('Eine kleine Studie', [
				['Professorin', 'Welche Schlussfolgerung ziehen Sie aus Ihrer Studie?', 'What conclusion do you draw from your study?'],
				['Student', 'Kaffee hat eine eindeutige Wirkung: Alle Teilnehmer blieben wach.', 'Coffee has a clear effect: all participants stayed awake.'],
				['Professorin', 'Sehr schön. Und wie viele Teilnehmer waren das?', 'Very good. And how many participants were there?'],
				['Student', 'Meine Oma. Sie war im Durchschnitt sehr wach.', 'My grandma. On average, she was very awake.']
			]),
			exercises: [
				fill('Otto stahl am Montag zwei Würste, am Dienstag vier und am Mittwoch sechs. Der _____ liegt bei vier. (average)', ['Durchschnitt', 'Schnitt', 'Mittelwert'], 'Man addiert alles und teilt durch die Zahl der Tage: zwölf durch drei. Man sagt auch: Im Durchschnitt stiehlt er vier.'),
				choose('Der Arzt sagt: „Die Tabletten haben keine Wirkung." Was meint er?', 'They have no effect.', ['They have no taste.', 'They have no cause.', 'They have no risks.'], '„Wirken" heißt, dass etwas hilft oder etwas verändert. Was man nicht will, ist eine Nebenwirkung (side effect).'),
				fill('Die Forscherin will ihre Ergebnisse bald in einer Fachzeitschrift _____. (to publish)', ['veröffentlichen', 'veroeffentlichen', 'publizieren'], 'In der Mitte steckt „öffentlich" (public): Danach darf es jeder lesen, so wie jeder in einen öffentlichen Park darf.'),
				isFalse('Eine Studie mit einem einzigen Teilnehmer zeigt zuverlässig, wie alle Menschen reagieren.', null, 'Einer kann eine Ausnahme (exception) sein. Je größer die Stichprobe ist, desto sicherer ist meistens das Ergebnis.'),
				spot('Aus den Daten ziehen wir [das] Schlussfolgerung, dass Katzen den Montag hassen.', 'die', 'Bei langen Wörtern zählt der letzte Teil: die Folgerung, also die Schlussfolgerung. Kurz heißt es: Wir ziehen den Schluss.'),
				order('Ein Freund isst täglich Schokolade und hält sich deshalb für klug. Sag ihm, was fehlt:', 'Dafür | gibt | es | keinen | eindeutigen | Beweis.')
			]
		},
		{
			type: 'mixed', title: 'Noch zu erledigen', minutes: 5, topic: 'zu + Partizip I',
			teach: tip('Was noch zu tun ist', '„Sein … zu" kennst du: Die Daten sind zu prüfen. Das passt auch vor ein Nomen:\n• die ZU PRÜFENDEN Daten (to be checked): Man MUSS sie prüfen.\n• ein leicht ZU LÖSENDES Problem (easy to solve): Man KANN es leicht lösen.\n• Trennbare Verben: ausfüllen → das AUSZUFÜLLENDE Formular', ['Die noch zu zahlenden Rechnungen liegen unter der Katze. (still to be paid)', 'Das ist ein schwer zu öffnendes Glas. (hard to open)', 'Herr Krause verteilt die auszufüllenden Formulare. (to be filled in)']),
			exercises: [
				fill('Man muss die Fehler noch korrigieren. Hier ist eine Liste der noch _____ korrigierenden Fehler.', 'zu', 'Mit „zu" ist es eine Aufgabe. Ohne „zu" würden die Fehler selbst korrigieren, und das wäre schön.'),
				fill('Das Rätsel kann man leicht lösen. Es ist ein leicht zu _____ Rätsel.', ['lösendes', 'loesendes'], 'Lösen + d + Endung: Nach „ein" zeigt das Partizip, dass „Rätsel" neutral ist. Ein Kommissar wünscht sich „einen leicht zu lösenden Fall".'),
				choose('Herr Krause gibt dir eine Liste der zu kaufenden Bücher. Was ist mit diesen Büchern?', 'Man muss sie noch kaufen.', ['Man hat sie schon gekauft.', 'Man darf sie nicht kaufen.', 'Man verkauft sie gerade.'], '„Zu kaufend" zeigt nach vorn: Es ist noch nicht geschehen. Danach sind es die gekauften Bücher.'),
				order('Auf deinem Tisch wächst ein Turm aus Papier. Erklär dem Besuch, was das ist:', 'Das | sind | die noch | zu | beantwortenden | Briefe.'),
				spot('Die [auswertenden] Daten liegen seit Montag auf meinem Tisch, und ich fange morgen an.', 'auszuwertenden', 'Jemand muss die Daten auswerten, also braucht man „zu", hier in der Mitte des Verbs. Beim Nachbarn warten auch noch die abzuholenden Pakete.'),
				isFalse('Das noch zu lösende Problem ist schon gelöst.', null, '„Zu lösend" heißt, dass die Arbeit noch wartet. Ist sie getan, sprechen wir vom gelösten Problem.')
			]
		}
	]
});
