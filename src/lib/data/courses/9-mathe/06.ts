/*
 * Builds the statistics chapter as one static object and hands it to `chapter`, whose result is
 * the default export. The lessons run from mean and median through quartiles, box plots and
 * standard deviation to choosing a fitting measure, and the boss lesson draws on all of them.
 * Within a lesson, `tip` supplies the rule and worked examples, and the exercises after it apply
 * that rule to new numbers. Later lessons rely on earlier conventions, so a changed definition in
 * one tip has to be carried into the answers and explanations that follow. No state is kept here;
 * the helpers are called once, when the module loads.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, tip } from '$lib/data/authoring';

/**
 * Quartiles leave the median out of both halves when the count is odd: 1, 2, 4, 5, 8, 9, 12 gives
 * halves 1, 2, 4 and 8, 9, 12, so quartiles 2 and 9 and distance 7. Counting the 5 in both halves
 * would give 3 and 8,5, and the stored answers would no longer fit. Standard deviation divides by
 * the full count: for 2, 4, 4, 4, 5, 5, 7, 9 the squares sum to 32, 32 ÷ 8 = 4, root 2. In
 * `choose` the correct answer precedes the array of wrong ones, which often hold a typical slip,
 * such as the unsorted middle 9.
 */
export default chapter({
	number: 6,
	title: 'Statistik — Median, Boxplot und Streuung',
	description: 'Du fasst Daten mit Mittelwert, Median und Quartilen zusammen, zeichnest Boxplots und misst mit der Standardabweichung, wie stark Werte streuen.',
	icon: '📊',
	minutes: 30,
	grammarTopics: ['Mittelwert', 'Median', 'Quartile', 'Quartilsabstand', 'Boxplot', 'Standardabweichung'],
	story: {
		character: 'Hana',
		location: 'Euklid-Akademie, Zeitungsredaktion',
		scene: 'In der Redaktion der Schülerzeitung stapeln sich Fragebögen. Mila will titeln: „Neuntklässler lesen im Schnitt drei Stunden am Tag!" Hana blättert nach: „Fünf Leute lesen eine halbe Stunde. Und Noemi liest fünfzehneinhalb." Nico rechnet ungläubig: „Stimmt, der Schnitt ist wirklich drei." „Dann lügt der Schnitt", sagt Deniz. Karim schüttelt den Kopf: „Er erzählt nur nicht alles." Prof. Euklid legt ein Lineal auf den Tisch: „Zeichnet den Rest dazu!"',
		translation: 'Questionnaires are piling up in the office of the school newspaper. Mila wants the headline: "Year Nine reads three hours a day on average!" Hana checks the pages: "Five people read half an hour. And Noemi reads fifteen and a half." Nico calculates in disbelief: "True, the average really is three." "Then the average is lying," says Deniz. Karim shakes his head: "It just doesn\'t tell the whole story." Prof. Euklid puts a ruler on the table: "Then draw the rest of it!"',
		words: [
			['der Median', 'median'],
			['das Quartil', 'quartile'],
			['der Quartilsabstand', 'interquartile range'],
			['der Boxplot', 'box plot'],
			['die Standardabweichung', 'standard deviation']
		]
	},
	vocabulary: [
		['der Median', 'median', { example: 'Der Median von 2, 3 und 9 ist 3.' }],
		['das Quartil', 'quartile', { example: 'Unter dem unteren Quartil liegt etwa ein Viertel der Werte.' }],
		['der Quartilsabstand', 'interquartile range', { example: 'Bei den Quartilen 4 und 9 ist der Quartilsabstand 5.' }],
		['der Boxplot', 'box plot', { example: 'Ein Boxplot zeigt fünf Kennwerte auf einen Blick.' }],
		['die Standardabweichung', 'standard deviation', { example: 'Sind alle Werte gleich, ist die Standardabweichung 0.' }],
		['der Mittelwert', 'mean', { example: 'Der Mittelwert von 2, 3 und 10 ist 15 ÷ 3 = 5.' }],
		['die Spannweite', 'range', { example: 'Die Spannweite ist Maximum minus Minimum.' }],
		['der Ausreißer', 'outlier', { example: 'In 4, 5, 6, 90 ist 90 ein Ausreißer.' }],
		['die Streuung', 'spread', { example: 'Eine große Streuung heißt: Die Werte liegen weit auseinander.' }],
		['die Rangliste', 'ordered list', { example: 'In der Rangliste stehen die Werte der Größe nach.' }]
	],
	lessons: [
		{
			type: 'vocab',
			title: 'Die Mitte hat zwei Gesichter',
			minutes: 5,
			teach: tip('💡 Mittelwert und Median', 'Mittelwert: alle Werte addieren, durch ihre Anzahl teilen\n\nMedian: die Werte in einer Rangliste der Größe nach ordnen und die Mitte nehmen\n• ungerade Anzahl: der mittlere Wert\n• gerade Anzahl: der Mittelwert der beiden mittleren\n\nSpannweite: größter minus kleinster Wert\n\nEin Ausreißer liegt weit weg von allen anderen. Er zieht den Mittelwert zu sich, den Median kaum.', ['3, 5, 10 → Mittelwert 18 ÷ 3 = 6, Median 5', '1, 4, 6, 7 → Median (4 + 6) ÷ 2 = 5', '1, 4, 6, 7 → Spannweite 7 − 1 = 6']),
			exercises: [
				choose('Fünf Leute zählen ihre Haustiere: 7, 2, 9, 4, 3. Wie groß ist der Median?', '4', ['5', '7', '9'], 'Geordnet: 2, 3, 4, 7, 9. In der Mitte steht die 4. Die 9 steht nur in der ungeordneten Liste in der Mitte, und 5 ist der Mittelwert.'),
				fill('Der Median von 2, 5, 8 und 10 ist ___', ['6,5', '6.5'], 'Bei vier Werten liegt die Mitte zwischen dem zweiten und dem dritten: (5 + 8) ÷ 2 = 6,5.'),
				isTrue('In der Liste 2, 3, 4, 5, 6 wird aus der 6 eine 60. Der Median bleibt trotzdem 4.', 'Der Median schaut nur auf den Platz in der Mitte. Der Mittelwert steigt dagegen von 4 auf 14,8.'),
				match('Welche Kennwerte hat die Liste 2, 4, 4, 10?', [['Mittelwert', '5'], ['Median', '4'], ['Spannweite', '8'], ['größter Wert', '10']], '20 ÷ 4 = 5, (4 + 4) ÷ 2 = 4 und 10 − 2 = 8.'),
				choose('So viele Minuten dauert der Schulweg in Hanas Gruppe: 5, 10, 10, 15, 60. Wie groß ist der Mittelwert?', '20 min', ['10 min', '32,5 min', '55 min'], '5 + 10 + 10 + 15 + 60 = 100, geteilt durch 5 sind das 20. Vier von fünf sind schneller da, so stark zieht der Ausreißer.'),
				fill('Nico hat nach drei Tests im Schnitt 10 Punkte. Im vierten holt er 14. Sein neuer Schnitt ist ___ Punkte.', '11', 'Drei Tests zu 10 Punkten sind 30. Dann ist (30 + 14) ÷ 4 = 11. Die Mitte von 10 und 14 wäre falsch, denn die 10 zählt dreifach.'),
				order('So findest du den Median von sechs Werten.', 'alle Werte der Größe nach ordnen | den dritten und den vierten Wert suchen | diese beiden addieren | die Summe durch 2 teilen', 'Ohne Ordnen ist „die Mitte" Zufall. Bei einer geraden Anzahl liegt sie zwischen zwei Werten.'),
				isFalse('Der Median von 8, 1, 6 ist 1, weil die 1 in der Mitte steht.', null, 'Erst ordnen: 1, 6, 8. Der Median ist 6.')
			]
		},
		{
			type: 'practice',
			title: 'Daten in vier Viertel teilen',
			minutes: 6,
			teach: tip('💡 Quartile und Quartilsabstand', 'Der Median teilt die Rangliste in zwei Hälften. Die Quartile teilen jede Hälfte noch einmal:\n\n• unteres Quartil: Median der unteren Hälfte\n• oberes Quartil: Median der oberen Hälfte\n• Bei ungerader Anzahl gehört der Median selbst zu keiner Hälfte.\n\nQuartilsabstand = oberes − unteres Quartil\n\nZwischen den Quartilen liegt ungefähr die mittlere Hälfte aller Werte.', ['1, 2, 4, 5, 8, 9, 12 → Median 5, Quartile 2 und 9', 'Quartile 2 und 9 → Quartilsabstand 7', '1, 3, 5, 7 → Quartile 2 und 6']),
			exercises: [
				choose('Bestimme das untere Quartil von 2, 4, 5, 7, 8, 9, 12.', '4', ['2', '5', '7'], 'Der Median ist 7. Darunter bleiben 2, 4, 5, und deren Mitte ist 4.'),
				fill('Das obere Quartil von 1, 3, 4, 6, 8, 10, 15 ist ___', '10', 'Oberhalb des Medians 6 stehen 8, 10, 15. In ihrer Mitte steht die 10.'),
				isFalse('Der Quartilsabstand ist der größte minus der kleinste Wert.', null, 'Das ist die Spannweite. Der Quartilsabstand misst nur vom unteren bis zum oberen Quartil.'),
				match('Acht Frösche springen um die Wette, gemessen in Dezimetern: 3, 5, 6, 8, 9, 11, 14, 20. Finde die Kennwerte.', [['unteres Quartil', '5,5'], ['Median', '8,5'], ['oberes Quartil', '12,5'], ['Quartilsabstand', '7']], 'Die Hälften sind 3, 5, 6, 8 und 9, 11, 14, 20. Ihre Mitten sind (5 + 6) ÷ 2 = 5,5 und (11 + 14) ÷ 2 = 12,5.'),
				choose('Milas Umfrage zum Schlaf: unteres Quartil 6,5 Stunden, oberes Quartil 8 Stunden. Wie groß ist der Quartilsabstand?', '1,5 h', ['7,25 h', '8 h', '14,5 h'], '8 − 6,5 = 1,5. Die 7,25 liegt genau dazwischen, ist aber kein Abstand.'),
				fill('Bestimme den Quartilsabstand von 10, 12, 13, 15, 18, 20, 21, 25: ___', '8', 'Die Quartile sind 12,5 und 20,5. Ihr Abstand ist 20,5 − 12,5 = 8.'),
				order('Berechne den Quartilsabstand von 2, 3, 5, 6, 8, 9, 11.', 'Median: 6 | Hälften: 2, 3, 5 und 8, 9, 11 | Quartile: 3 und 9 | Quartilsabstand: 9 − 3 = 6', 'Ohne Median keine Hälften, ohne Hälften keine Quartile.'),
				isTrue('Zwischen dem unteren und dem oberen Quartil liegt ungefähr die Hälfte aller Werte.', 'Es sind die beiden mittleren Viertel. Je ein Viertel liegt darunter und darüber.'),
				choose('In der Liste 1, 3, 4, 6, 8, 10, 15 wird die 15 zu 150. Welcher Kennwert ändert sich?', 'die Spannweite', ['der Median', 'das obere Quartil', 'der Quartilsabstand'], 'Die Spannweite steigt von 14 auf 149. In der oberen Hälfte steht die 10 nach wie vor in der Mitte.')
			]
		},
		{
			type: 'practice',
			title: 'Boxplots lesen und zeichnen',
			minutes: 6,
			teach: tip('💡 Fünf Zahlen, ein Bild', 'Ein Boxplot zeigt über einer Zahlengeraden:\n• linkes Antennenende: Minimum\n• linker Rand der Box: unteres Quartil\n• Strich in der Box: Median\n• rechter Rand der Box: oberes Quartil\n• rechtes Antennenende: Maximum\n\nJeder der vier Abschnitte enthält ungefähr ein Viertel der Werte. Ein langer Abschnitt heißt also nicht „viele Werte", sondern „große Streuung".\n\nKurz schreiben wir die fünf Zahlen so: 2 | 5 | 7 | 10 | 16', ['2 | 5 | 7 | 10 | 16 → Median 7', '2 | 5 | 7 | 10 | 16 → Box von 5 bis 10, Quartilsabstand 5', '2 | 5 | 7 | 10 | 16 → Spannweite 14']),
			exercises: [
				choose('Wie viel Prozent der Werte liegen bei einem Boxplot ungefähr in der Box?', '50 %', ['25 %', '75 %', '100 %'], 'Die Box reicht vom unteren bis zum oberen Quartil. Das sind zwei von vier Vierteln.'),
				fill('Ein Boxplot hat die Kennwerte 4 | 9 | 12 | 17 | 30. Die Box ist ___ Einheiten lang.', '8', 'Sie reicht vom unteren Quartil 9 bis zum oberen Quartil 17: 17 − 9 = 8.'),
				isTrue('Am Strich in der Box liest du den Median ab.', 'Er muss nicht in der Mitte der Box liegen. Bei 1 | 2 | 3 | 8 | 9 sitzt er weit links.'),
				match('Zeichne im Kopf den Boxplot zu 1, 4, 5, 7, 8, 12, 13. Was steht wo?', [['linkes Antennenende', '1'], ['linker Rand der Box', '4'], ['Strich in der Box', '7'], ['rechter Rand der Box', '12']], 'Der Median ist 7. Die Mitte von 1, 4, 5 ist 4, die von 8, 12, 13 ist 12.'),
				choose('Punkte beim Quiz, 9a: 40 | 55 | 60 | 65 | 90. Und 9b: 50 | 52 | 60 | 75 | 80. Welche Aussage stimmt?', 'In der 9a liegt die mittlere Hälfte enger beisammen.', ['Die 9b hat den höheren Median.', 'Die 9b hat die größere Spannweite.', 'Der beste Wert kommt aus der 9b.'], 'Die Box der 9a ist 10 Punkte lang, die der 9b 23. Die Mediane sind gleich, und die 90 gehört zur 9a.'),
				fill('Aus dem Boxplot 12 | 15 | 18 | 24 | 31 liest Karim die Spannweite ab. Sie beträgt ___', '19', 'Vom linken bis zum rechten Antennenende: 31 − 12 = 19.'),
				order('So zeichnest du einen Boxplot.', 'Werte der Größe nach ordnen | Median und Quartile bestimmen | Box mit Medianstrich zeichnen | von der Box aus Antennen bis Minimum und Maximum ziehen', 'Die Antennen setzen an der Box an, darum kommt sie zuerst.'),
				isFalse('Eine lange Antenne bedeutet, dass dort besonders viele Werte liegen.', null, 'Jede Antenne steht für ungefähr ein Viertel der Werte. Ist sie lang, liegen diese Werte nur weiter auseinander.')
			]
		},
		{
			type: 'mixed',
			title: 'Die Standardabweichung',
			minutes: 6,
			teach: tip('💡 Wie weit weg vom Mittelwert?', 'Die Standardabweichung s misst die Streuung um den Mittelwert:\n\n1. Mittelwert berechnen\n2. Abweichung jedes Wertes vom Mittelwert notieren\n3. Abweichungen quadrieren\n4. Mittelwert der Quadrate berechnen\n5. Wurzel ziehen\n\nKleines s: Die Werte liegen dicht beisammen.\nGroßes s: Sie liegen weit verstreut.', ['4, 4, 8, 8 → Mittelwert 6, alle Abweichungen 2 oder −2 → s = 2', '2, 2, 8, 8 → Mittelwert 5, Quadrate 9, 9, 9, 9 → s = √9 = 3', '7, 7, 7 → s = 0']),
			exercises: [
				choose('Wann ist die Standardabweichung genau 0?', 'wenn alle Werte gleich sind', ['wenn der Mittelwert 0 ist', 'wenn Median und Mittelwert gleich sind', 'wenn die Werte symmetrisch liegen'], 'Nur dann weicht kein Wert vom Mittelwert ab. Bei 4, 5, 6 sind Median und Mittelwert gleich, und trotzdem streuen die Werte.'),
				fill('Die Werte 3, 3, 9, 9 haben den Mittelwert 6. Ihre Standardabweichung ist ___', '3', 'Jeder Wert liegt 3 vom Mittelwert entfernt. Die Quadrate sind alle 9, und √9 = 3.'),
				isTrue('19, 20, 21 und 10, 20, 30 haben denselben Mittelwert, aber die zweite Liste hat die größere Standardabweichung.', 'Beide Mittelwerte sind 20. In der zweiten Liste liegen die Werte zehnmal so weit davon entfernt.'),
				match('Jede Liste hat den Mittelwert 5. Wie groß ist die Standardabweichung?', [['5, 5, 5, 5', '0'], ['4, 4, 6, 6', '1'], ['3, 3, 7, 7', '2'], ['1, 1, 9, 9', '4']], 'Innerhalb einer Liste sind alle Werte gleich weit von 5 entfernt. Dann ist dieser Abstand schon die Standardabweichung.'),
				choose('Die quadrierten Abweichungen haben den Mittelwert 16. Wie groß ist die Standardabweichung?', '4', ['8', '16', '256'], 'Zum Schluss fehlt noch die Wurzel: √16 = 4. Sie macht das Quadrieren wieder rückgängig.'),
				fill('3, 5, 7 und 9 haben den Mittelwert 6. Der Mittelwert ihrer quadrierten Abweichungen ist ___', '5', 'Die Abweichungen sind −3, −1, 1, 3, ihre Quadrate 9, 1, 1, 9. Dann ist 20 ÷ 4 = 5.'),
				order('Berechne die Standardabweichung von 10, 10, 20, 20.', 'Mittelwert: 60 ÷ 4 = 15 | Abweichungen: −5, −5, 5, 5 | Mittelwert der Quadrate: 100 ÷ 4 = 25 | Standardabweichung: √25 = 5', 'Die Abweichungen selbst ergeben zusammen null. Erst die Quadrate sind alle positiv, und die Wurzel macht das Quadrieren am Ende wieder rückgängig.'),
				isFalse('Bei der Standardabweichung kannst du das Quadrieren weglassen und gleich den Mittelwert der Abweichungen nehmen.', null, 'Positive und negative Abweichungen heben sich auf, und es käme 0 heraus. Bei 4 und 6 wären das −1 und 1.')
			]
		},
		{
			type: 'mixed',
			title: 'Schlagzeilen unter der Lupe',
			minutes: 6,
			teach: tip('💡 Welcher Kennwert passt?', '• Es gibt Ausreißer: Median und Quartilsabstand\n• Es gibt keine: Mittelwert und Standardabweichung\n• Du willst gerecht aufteilen: Mittelwert\n• Du willst die Extreme zeigen: Spannweite\n\nEin einziger Kennwert reicht selten. Nenne einen für die Mitte und einen für die Streuung.\n\nEin fehlender Wert lässt sich finden: Summe = Mittelwert · Anzahl.', ['5, 6, 7, 90 → Mittelwert 27, Median 6,5: Hier passt der Median.', 'Mittelwert 8 bei 3 Werten → Summe 24', 'zwei Werte 7 und 9, Summe 24 → der dritte ist 8']),
			exercises: [
				choose('Handyzeit von fünf Befragten in Minuten: 60, 70, 80, 90, 600. Welche Schlagzeile stimmt?', 'Der Median liegt bei 80 Minuten.', ['Der Mittelwert liegt bei 80 Minuten.', 'Die meisten kommen auf 180 Minuten.', 'Die Hälfte kommt auf über 180 Minuten.'], 'Der Mittelwert ist 900 ÷ 5 = 180, aber auf so viel kommt nur eine Person. Der Median beschreibt die Gruppe besser.'),
				fill('Mila lässt bei 60, 70, 80, 90, 600 den Ausreißer weg. Der Mittelwert der übrigen vier Werte ist ___', '75', '60 + 70 + 80 + 90 = 300, und 300 ÷ 4 = 75. Mit dem Ausreißer waren es 180.'),
				isFalse('Ein Ausreißer ist dasselbe wie ein Messfehler.', null, 'Er kann auch stimmen: Wer in den Ferien krank im Bett lag, kam vielleicht wirklich auf 600 Minuten. Prüfe, bevor du etwas streichst.'),
				match('Welcher Kennwert beantwortet die Frage?', [['Wie viele Kekse bekommt jeder, wenn ihr gerecht teilt?', 'Mittelwert'], ['Wer steht genau in der Mitte, wenn ihr euch nach Größe aufstellt?', 'Median'], ['Wie weit liegen Erster und Letzter im Ziel auseinander?', 'Spannweite'], ['Wie breit ist die mittlere Hälfte der Werte?', 'Quartilsabstand']], 'Teilen braucht die Summe, der Median nur die Reihenfolge. Die beiden anderen messen Abstände.'),
				choose('Zwei Busse kommen im Schnitt 3 Minuten zu spät. Die Standardabweichung ist bei Linie 1 eine Minute, bei Linie 2 sechs Minuten. Was folgt daraus?', 'Linie 1 ist berechenbarer.', ['Linie 2 ist berechenbarer.', 'Linie 1 fährt öfter.', 'Linie 2 ist im Schnitt später dran.'], 'Kleine Standardabweichung heißt: Die Verspätung ist fast immer ähnlich. Der Schnitt ist bei beiden gleich.'),
				fill('Fünf Zahlen haben den Mittelwert 12. Vier davon sind 10, 11, 12 und 13. Die fünfte ist ___', '14', 'Die Summe muss 5 · 12 = 60 sein. Die vier bekannten ergeben 46, und 60 − 46 = 14.'),
				order('Alle Listen haben den Mittelwert 8. Ordne nach der Standardabweichung, beginne mit der kleinsten.', '8, 8, 8, 8 | 7, 8, 8, 9 | 6, 8, 8, 10 | 2, 8, 8, 14', 'Je weiter die äußeren Werte von 8 wegrücken, desto größer wird die Streuung.'),
				isTrue('Zwei Klassen können denselben Notenschnitt haben und doch ganz verschiedene Noten.', '3, 3, 3, 3 und 1, 1, 5, 5 haben beide den Mittelwert 3. Erst die Streuung zeigt den Unterschied.')
			]
		},
		{
			type: 'boss',
			title: 'Meisterprüfung: Statistik',
			minutes: 7,
			teach: tip('🏆 Zusammenfassung', '1. Median: Mitte der Rangliste\n2. Quartile: Mitten der beiden Hälften\n3. Quartilsabstand: oberes minus unteres Quartil\n4. Boxplot: Minimum | unteres Quartil | Median | oberes Quartil | Maximum\n5. Standardabweichung: Abweichungen quadrieren, mitteln, Wurzel ziehen\n6. Ausreißer verschieben den Mittelwert, kaum den Median.', ['3, 4, 6, 8, 9 → Median 6, Mittelwert 30 ÷ 5 = 6', '3, 4, 6, 8, 9 → Quartile 3,5 und 8,5', '5, 5, 9, 9 → Mittelwert 7, s = 2']),
			exercises: [
				choose('Karim notiert sechs Tage lang seine Schritte in Tausend: 12, 7, 9, 15, 7, 10. Wie groß ist der Median?', '9,5', ['8', '10', '12'], 'Geordnet: 7, 7, 9, 10, 12, 15. Die Mitte ist (9 + 10) ÷ 2 = 9,5. Die 10 ist der Mittelwert, die 8 die Spannweite.'),
				fill('Der Quartilsabstand von 1, 2, 4, 5, 7, 8, 10 ist ___', '6', 'Der Median ist 5, die Quartile sind 2 und 8, und 8 − 2 = 6.'),
				isFalse('Bekommen alle in einem Test 5 Punkte geschenkt, wird die Standardabweichung um 5 größer.', null, 'Alle Werte und der Mittelwert rücken gemeinsam um 5 weiter. Die Abstände bleiben gleich, also auch die Standardabweichung.'),
				match('Welche Beschreibung passt?', [['Median', 'Wert in der Mitte der Rangliste'], ['Quartilsabstand', 'Länge der Box im Boxplot'], ['Spannweite', 'Abstand der beiden Antennenenden'], ['Standardabweichung', 'Streuung um den Mittelwert']], 'Einer der vier nennt die Mitte, die anderen drei messen die Streuung.'),
				choose('Ein Boxplot hat die Kennwerte 3 | 6 | 8 | 14 | 20. In welchem Bereich liegt etwa ein Viertel der Werte?', 'zwischen 14 und 20', ['zwischen 3 und 8', 'zwischen 6 und 14', 'zwischen 8 und 20'], 'Von einer Marke zur nächsten ist es ein Viertel. Die anderen Bereiche umfassen zwei Abschnitte, also die Hälfte.'),
				fill('Die Werte 0, 0, 10, 10 haben die Standardabweichung ___', '5', 'Der Mittelwert ist 5, und jeder Wert liegt 5 davon entfernt.'),
				order('Berechne die Standardabweichung von 2, 4, 4, 4, 5, 5, 7, 9.', 'Mittelwert: 40 ÷ 8 = 5 | Quadrate der Abweichungen: 9, 1, 1, 1, 0, 0, 4, 16 | ihr Mittelwert: 32 ÷ 8 = 4 | Standardabweichung: √4 = 2', 'Die 9 liegt 4 vom Mittelwert entfernt und trägt allein 16 bei, die Hälfte der ganzen Summe. Weite Abweichungen zählen durch das Quadrieren besonders stark.'),
				isTrue('Den Mittelwert kannst du an einem Boxplot nicht ablesen.', 'Er zeigt nur Minimum, Quartile, Median und Maximum. Für den Mittelwert brauchst du alle Werte.'),
				choose('Welche Liste hat den Mittelwert 6 und den Median 5?', '3, 5, 10', ['4, 5, 6', '5, 6, 7', '2, 6, 7'], '18 ÷ 3 = 6, und in der Mitte steht die 5. Bei 2, 6, 7 ist es genau umgekehrt.'),
				fill('Hana: „Ein Wert, der weit weg von allen anderen liegt, heißt ___. Davor schützt dich der Median."', ['Ausreißer', 'Ausreisser'], 'Er zieht den Mittelwert zu sich. Der Median achtet nur auf die Reihenfolge.')
			]
		}
	]
});
