/*
 * Builds a ninth-grade maths revision and exam chapter as one static object passed to chapter(),
 * whose result is the default export. Four practice lessons repeat separate topic groups, a mixed
 * lesson then leaves the choice of method to the learner, and a closing klassenarbeit lesson
 * numbers its tasks like a paper. Inside a lesson, the tip in teach supplies formulas and short
 * worked samples, and the exercises after it apply them, so a changed rule or notation has to be
 * followed into the tasks below. The text is German, with English only in the story translation
 * and the word glosses.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, tip } from '$lib/data/authoring';

/**
 * Numbers hang together across prompt, answer, wrong options and explanation, so change them as a
 * set. A rounded factor in the prompt fixes the answer: 800 · 1,082 gives 865,60, while the
 * unrounded power gives about 865,95. Quartiles leave the median out of both halves: 2, 4, 6 and
 * 9, 12, 13 around 7 give 12 − 4 = 8, but counting the 7 in would give 5,5. The standard deviation
 * divides by n. Wrong options mirror typical slips: 44,4° is sin⁻¹(0,7), 45,6° is cos⁻¹(0,7).
 * Decimal answers list comma and dot spellings. isFalse has its explanation third, after null;
 * isTrue has it second.
 */
export default chapter({
	number: 10,
	title: 'Klassenarbeit Mathematik, Klasse 9',
	description: 'Die große Abschlussarbeit über quadratische Gleichungen, Funktionen, Trigonometrie, Statistik, Wahrscheinlichkeit, Gleichungssysteme und Exponentialfunktionen, alles auf Prüfungsniveau.',
	icon: '📝',
	minutes: 35,
	grammarTopics: ['Klassenarbeit', 'p-q-Formel', 'Parabeln', 'Trigonometrie', 'Statistik', 'Wahrscheinlichkeit', 'LGS', 'Zinseszins'],
	story: {
		character: 'Mila',
		location: 'Euklid-Akademie, Prüfungssaal',
		scene: 'Im Prüfungssaal stehen die Tische schon einzeln. „Morgen ist Klassenarbeit", sagt Prof. Euklid. „Quadratische Gleichungen, Parabeln, Potenzgesetze, Strahlensätze, Trigonometrie, Statistik, Wahrscheinlichkeit, Gleichungssysteme und Zinsen." Nico wird blass: „Alles?" Mila hält ein Blatt hoch: „Meine Formelsammlung, für jedes Thema drei Zeilen." „Darf ich abzeichnen?", fragt Hana. Deniz trommelt auf den Tisch: „Ich bin nervös." Karim klopft ihm auf die Schulter: „Wir haben neun Kapitel geschafft. Das zehnte ist nur Papier."',
		translation: 'In the exam hall the desks have already been moved apart. "The class test is tomorrow," says Prof. Euklid. "Quadratic equations, parabolas, laws of powers, intercept theorems, trigonometry, statistics, probability, systems of equations and interest." Nico turns pale: "Everything?" Mila holds up a sheet: "My formula sheet, three lines for each topic." "May I copy the drawings?" asks Hana. Deniz drums on the table: "I\'m nervous." Karim pats him on the shoulder: "We\'ve managed nine chapters. The tenth is only paper."',
		words: [
			['die Klassenarbeit', 'class test'],
			['die Formelsammlung', 'formula sheet'],
			['der Lösungsweg', 'solution steps / working'],
			['die Probe', 'check'],
			['der Ansatz', 'approach']
		]
	},
	vocabulary: [
		['die Formelsammlung', 'formula sheet', { example: 'Schreib deine Formelsammlung selbst, dann findest du alles schneller.' }],
		['der Lösungsweg', 'solution steps / working', { example: 'Für einen sauberen Lösungsweg gibt es Punkte, auch wenn das Ergebnis nicht stimmt.' }],
		['die Probe', 'check', { example: 'Mach die Probe, solange noch Zeit ist.' }],
		['der Ansatz', 'first equation / set-up', { example: 'Schreib zuerst den Ansatz hin und rechne dann.' }],
		['die Skizze', 'sketch', { example: 'Eine Skizze lohnt sich bei jeder Geometrieaufgabe.' }],
		['die Einheit', 'unit', { example: 'Vergiss hinter dem Ergebnis die Einheit nicht.' }],
		['der Antwortsatz', 'answer in a full sentence', { example: 'Zu jeder Textaufgabe gehört ein Antwortsatz.' }],
		['der Zwischenschritt', 'intermediate step', { example: 'Notiere jeden Zwischenschritt, dann findest du Fehler leichter.' }],
		['der Flüchtigkeitsfehler', 'careless mistake', { example: 'Ein vergessenes Minus ist der häufigste Flüchtigkeitsfehler.' }],
		['überschlagen', 'to estimate', { example: 'Überschlage das Ergebnis, bevor du dem Taschenrechner glaubst.' }]
	],
	lessons: [
		{
			type: 'practice',
			title: 'Wiederholung: Gleichungen und Parabeln',
			minutes: 6,
			teach: tip('💡 Prüfungstipp: erst die Form, dann die Formel', '• Normalform: x² + px + q = 0\n• p-q-Formel: x₁,₂ = −p/2 ± √((p/2)² − q)\n• Diskriminante D = (p/2)² − q: positiv zwei Lösungen, null eine, negativ keine\n• Satz von Vieta: x₁ + x₂ = −p, x₁ · x₂ = q\n• Scheitelpunktform: y = a(x − d)² + e mit S(d|e)\n\nDer häufigste Flüchtigkeitsfehler: Bei negativem q wird unter der Wurzel addiert.', ['x² − 4x − 5 = 0 → 2 ± √(4 + 5) → 5 und −1', 'y = (x + 3)² − 2 → S(−3|−2)', 'x² + 4x + 4 = 0 → D = 0 → nur x = −2']),
			exercises: [
				choose('Löse x² − 5x − 14 = 0.', 'x₁ = 7, x₂ = −2', ['x₁ = −7, x₂ = 2', 'x₁ = 7, x₂ = 2', 'keine Lösung'], 'Vieta hilft: 7 + (−2) = 5 und 7 · (−2) = −14. Wer bei −q das Minus übersieht, kommt auf „keine Lösung".'),
				fill('x² − 8x − 9 = 0 führt auf x₁,₂ = 4 ± √(16 + 9). Die Wurzel hat den Wert ___', '5', '16 + 9 = 25 und √25 = 5. Die Lösungen sind 9 und −1.'),
				isTrue('Der Scheitelpunkt von y = (x − 6)² + 1 ist S(6|1).', 'Bei x = 6 wird die Klammer null. Übrig bleibt 1.'),
				match('Finde die Scheitelpunkte.', [['y = (x + 1)² − 4', 'S(−1|−4)'], ['y = (x − 1)² − 4', 'S(1|−4)'], ['y = x² + 2x + 5', 'S(−1|4)'], ['y = x² − 2x + 5', 'S(1|4)']], 'Die unteren beiden ergänzt du erst: x² + 2x + 1 − 1 + 5 = (x + 1)² + 4.'),
				choose('Was ergibt die Diskriminante für x² − 6x + 11 = 0?', 'D = −2, keine Lösung', ['D = −2, zwei Lösungen', 'D = 2, zwei Lösungen', 'D = 20, zwei Lösungen'], 'D = 9 − 11 = −2. Aus einer negativen Zahl gibt es keine reelle Wurzel.'),
				fill('Oben oder unten? Die Parabel y = −2x² + 7 ist nach ___ geöffnet.', 'unten', 'Vor x² steht eine negative Zahl. Die +7 schiebt die Parabel nur hinauf.'),
				order('Löse die Gleichung mit der p-q-Formel.', 'x² + 6x − 16 = 0 | p = 6, q = −16 | x₁,₂ = −3 ± √(9 + 16) | x₁ = 2, x₂ = −8', '√25 = 5, also −3 + 5 = 2 und −3 − 5 = −8. Wer die Zwischenschritte hinschreibt, rettet Punkte.'),
				isTrue('x² − 16x + 64 = 0 hat die doppelte Lösung x = 8.', 'D = 64 − 64 = 0. Die Gleichung lässt sich als (x − 8)² = 0 schreiben.'),
				fill('Ohne zu lösen: Das Produkt der beiden Lösungen von x² − 13x + 36 = 0 ist ___', '36', 'Nach Vieta ist x₁ · x₂ = q. Zur Probe: Die Lösungen sind 4 und 9.')
			]
		},
		{
			type: 'practice',
			title: 'Wiederholung: Potenzen, Strahlensätze, Trigonometrie',
			minutes: 6,
			teach: tip('💡 Prüfungstipp: Skizze zuerst', '• aᵐ · aⁿ = aᵐ⁺ⁿ, bei (aᵐ)ⁿ werden die Exponenten malgenommen\n• a⁰ = 1 und a⁻ⁿ = 1/aⁿ für a ≠ 0\n• Strahlensätze: ZA\' ÷ ZA = ZB\' ÷ ZB = A\'B\' ÷ AB\n• sin = Gegenkathete ÷ Hypotenuse\n• cos = Ankathete ÷ Hypotenuse\n• tan = Gegenkathete ÷ Ankathete\n\nZeichne bei jeder Geometrieaufgabe eine Skizze. Was du suchst, bekommt eine andere Farbe.', ['3² · 3³ = 3⁵ = 243', 'ZA = 2, ZA\' = 6, AB = 4 → A\'B\' = 12', 'Hypotenuse 10, α = 30° → Gegenkathete 5']),
			exercises: [
				choose('Berechne 2³ · 2⁴.', '2⁷ = 128', ['2¹² = 4096', '4⁷ = 16.384', '4¹² = 16.777.216'], 'Die Basis bleibt 2, die Exponenten werden addiert: 8 · 16 = 128. Überschlagen schützt vor Millionen.'),
				fill('Ergänze den Exponenten: (5³)⁴ = 5^___', '12', 'Viermal 5³ hintereinander sind 3 · 4 = 12 Faktoren.'),
				isTrue('√50 lässt sich zu 5√2 vereinfachen.', '50 = 25 · 2, und √25 = 5 darf vor die Wurzel.'),
				match('Ein rechtwinkliges Dreieck hat die Gegenkathete 5, die Ankathete 12 und die Hypotenuse 13. Finde die Verhältnisse.', [['sin α', '5/13'], ['cos α', '12/13'], ['tan α', '5/12']], 'Nur beim Tangens steht die Hypotenuse nicht im Nenner.'),
				choose('Hypotenuse 8 cm, α = 50°: Wie lang ist die Gegenkathete? (sin 50° ≈ 0,766; cos 50° ≈ 0,643; tan 50° ≈ 1,192)', '6,1 cm', ['5,1 cm', '9,5 cm', '10,4 cm'], '8 · 0,766 ≈ 6,1. Zwei der anderen Längen scheiden sofort aus, denn keine Kathete ist länger als 8 cm.'),
				fill('Zwei Strahlen aus Z treffen eine Gerade in A und B und eine Parallele dazu in A\' und B\'. ZA = 5 cm, ZA\' = 20 cm, AB = 6 cm. Dann ist A\'B\' = ___ cm.', '24', '20 ÷ 5 = 4, also ist auch der Abschnitt auf der hinteren Parallele viermal so lang: 6 · 4 = 24.'),
				order('Die Sonne steht 40° hoch, der Schatten eines Baums ist 12 m lang. Wie hoch ist der Baum?', 'Schatten 12 m, Winkel 40° | tan 40° = h ÷ 12 | h = 12 · tan 40° | h ≈ 10,1 m', 'Höhe und Schatten sind die Katheten, darum der Tangens. 12 · 0,839 ≈ 10,1.'),
				isFalse('9⁰ hat den Wert 0.', null, 'Jede Zahl außer 0 hoch null ist 1, denn 9² ÷ 9² = 9⁰ = 1.'),
				fill('Der Kosinus von 60° ist ___', ['0,5', '0.5', '1/2'], 'Bei 60° ist die Ankathete halb so lang wie die Hypotenuse.')
			]
		},
		{
			type: 'practice',
			title: 'Wiederholung: Statistik und Wahrscheinlichkeit',
			minutes: 6,
			teach: tip('💡 Prüfungstipp: ordnen und zeichnen', '• Median: Mitte der geordneten Werte\n• Quartilsabstand: oberes minus unteres Quartil\n• Boxplot: Minimum | unteres Quartil | Median | oberes Quartil | Maximum\n• Standardabweichung: Abweichungen quadrieren, mitteln, Wurzel ziehen\n• Pfad: multiplizieren, mehrere Pfade: addieren\n• P(mindestens einmal) = 1 − P(keinmal)\n• P(A|B) = P(A∩B) ÷ P(B)\n\nOrdne Daten, bevor du rechnest, und zeichne zu jedem Zufallsversuch einen Baum.', ['4, 1, 7 → geordnet 1, 4, 7 → Median 4', 'zwei Würfe ohne Sechs → 5/6 · 5/6 = 25/36', 'P(A∩B) = 0,1 und P(B) = 0,5 → P(A|B) = 0,2']),
			exercises: [
				choose('Fünf Testergebnisse: 5, 14, 6, 9, 16 Punkte. Wie groß ist der Median?', '9', ['6', '10', '11'], 'Geordnet: 5, 6, 9, 14, 16. Die 10 ist der Mittelwert, die 6 stand nur ungeordnet in der Mitte.'),
				fill('Der Quartilsabstand von 2, 4, 6, 7, 9, 12, 13 ist ___', '8', 'Der Median 7 gehört zu keiner Hälfte. Die Quartile sind 4 und 12, und 12 − 4 = 8.'),
				isTrue('Bei fünf Münzwürfen kommt mit der Wahrscheinlichkeit 31/32 mindestens einmal Zahl.', 'Nur einer von 32 Pfaden besteht ganz aus Kopf. 1 − 1/32 = 31/32.'),
				match('Was beschreibt welcher Kennwert?', [['Median', 'die Mitte der geordneten Werte'], ['Spannweite', 'größter minus kleinster Wert'], ['Quartilsabstand', 'Breite der mittleren Hälfte'], ['Standardabweichung', 'Streuung um den Mittelwert']], 'Nur der Median nennt eine Lage. Die anderen drei sagen, wie weit die Werte auseinanderliegen.'),
				choose('Nico: „Von 10 Kugeln sind 3 rot. Ich ziehe zweimal mit Zurücklegen." Wie wahrscheinlich ist zweimal Rot?', '9/100', ['6/20', '6/90', '6/100'], '3/10 · 3/10 = 9/100. Bei 6/90 bleibt die erste Kugel draußen.'),
				fill('P(A∩B) = 0,28 und P(B) = 0,7. Dann ist P(A|B) = ___', ['0,4', '0.4', '2/5', '40 %', '40%'], '0,28 ÷ 0,7 = 0,4. Im Nenner steht das, was du schon weißt.'),
				order('Berechne die Standardabweichung von 2, 2, 10, 10.', 'Mittelwert: 24 ÷ 4 = 6 | Abweichungen: −4, −4, 4, 4 | Mittelwert der Quadrate: 64 ÷ 4 = 16 | Standardabweichung: √16 = 4', 'Der letzte Schritt wird oft vergessen: die Wurzel.'),
				isFalse('Der Strich in der Box eines Boxplots zeigt den Mittelwert.', null, 'Er zeigt den Median. Der Mittelwert kommt in einem Boxplot aus fünf Kennwerten nicht vor.')
			]
		},
		{
			type: 'practice',
			title: 'Wiederholung: Gleichungssysteme und Zinsen',
			minutes: 6,
			teach: tip('💡 Prüfungstipp: das bequemste Verfahren wählen', '• Zweimal „y =": gleichsetzen\n• Eine Variable allein: einsetzen\n• +2y und −2y: addieren\n\n• Zinseszins: Kₙ = K₀ · qⁿ mit q = 1 + p/100\n• Verdopplungszeit ≈ 72 ÷ p\n• Zunahme um 5 %: Faktor 1,05, Abnahme um 5 %: Faktor 0,95\n\nMach bei jedem System die Probe in beiden Gleichungen.', ['y = 2x und x + y = 6 → x = 2, y = 4', '600 €, 10 %, 2 Jahre → 600 · 1,21 = 726 €', '8 % → Verdopplung nach etwa 9 Jahren']),
			exercises: [
				choose('Löse das System x + 2y = 8 und 3x − 2y = 0.', '(2|3)', ['(2|−3)', '(3|2)', '(4|2)'], 'Addieren ergibt 4x = 8, also x = 2 und y = 3. (4|2) erfüllt nur die erste Gleichung.'),
				fill('800 € liegen vier Jahre zu 2 %. Rechne mit 1,02⁴ ≈ 1,082 und gib zwei Nachkommastellen an: ___ €', ['865,60', '865.60', '865,6', '865.6'], '800 · 1,082 = 865,60. Mit einfachen Zinsen wären es 864 €.'),
				isFalse('Zwei verschiedene Geraden mit gleicher Steigung haben genau einen gemeinsamen Punkt.', null, 'Sie sind parallel und treffen sich nie. Das Gleichungssystem hat keine Lösung.'),
				match('Was wird aus dem Kapital?', [['1000 € · 1,1²', '1210 €'], ['1000 € · 1,2²', '1440 €'], ['2000 € · 1,1²', '2420 €']], '1,1² = 1,21 und 1,2² = 1,44. Doppelter Einsatz bringt doppeltes Endkapital.'),
				choose('Nico: „Zwei Kakao und eine Waffel kosten 7 €, ein Kakao und eine Waffel 4,50 €." Was kostet ein Kakao?', '2,50 €', ['2,00 €', '2,25 €', '3,50 €'], 'Der Unterschied ist genau ein Kakao: 7 − 4,5 = 2,5. Die Waffel kostet 2 €.'),
				fill('Ein Guthaben wächst jedes Jahr um 3 %. Nach der 72er-Regel verdoppelt es sich in etwa ___ Jahren.', '24', '72 ÷ 3 = 24.'),
				order('I: y = x + 2, II: 3x + y = 14. Löse mit dem Einsetzungsverfahren.', '3x + (x + 2) = 14 | 4x = 12 | x = 3 | y = 3 + 2 = 5, also (3|5)', 'In II wird aus y der Term x + 2, und es bleibt nur noch eine Unbekannte. Probe in II: 9 + 5 = 14.'),
				isTrue('Beim Faktor 0,85 gehen in jedem Schritt 15 % verloren.', 'Übrig bleiben 85 %, und 100 % − 85 % = 15 %.')
			]
		},
		{
			type: 'mixed',
			title: 'Gemischte Prüfungsaufgaben',
			minutes: 6,
			teach: tip('💡 In acht Schritten durch jede Aufgabe', '1. Lies die Aufgabe zweimal.\n2. Unterstreiche, was gegeben ist.\n3. Kreise ein, was gesucht ist.\n4. Mach eine Skizze oder eine Tabelle.\n5. Schreib den Ansatz hin.\n6. Rechne, und notiere jeden Zwischenschritt.\n7. Mach die Probe oder überschlage.\n8. Schreib den Antwortsatz mit Einheit.\n\nHängst du fest, geh nach drei Minuten weiter und komm später zurück.', ['gegeben: zwei Seiten, gesucht: Winkel → Umkehrfunktion', '„mindestens einmal" → Gegenereignis', 'zwei Unbekannte → zwei Gleichungen']),
			exercises: [
				choose('Löse x² + 4x − 21 = 0.', 'x₁ = 3, x₂ = −7', ['x₁ = −3, x₂ = 7', 'x₁ = 3, x₂ = 7', 'keine Lösung'], 'x₁,₂ = −2 ± √(4 + 21) = −2 ± 5. Probe: 9 + 12 − 21 = 0.'),
				fill('Runde auf vier Nachkommastellen: sin 45° = √2/2 ≈ ___', ['0,7071', '0.7071'], '√2 ≈ 1,41421, und die Hälfte davon ist 0,70711.'),
				isTrue('2⁻³ ist dasselbe wie 0,125.', '2⁻³ = 1/2³ = 1/8 = 0,125. Das Minus im Exponenten macht den Kehrwert.'),
				match('Welches Werkzeug passt zu welcher Aufgabe?', [['größte Höhe eines Wurfs', 'Scheitelpunkt bestimmen'], ['mindestens ein Treffer in zehn Versuchen', 'Gegenereignis nutzen'], ['Preise aus zwei Einkäufen', 'Gleichungssystem aufstellen'], ['Winkel einer Rampe', 'Tangens umkehren']], 'Ein Wort im Text verrät oft den Weg: „größte", „mindestens", „zwei Einkäufe", „Winkel".'),
				choose('Karim: „Das Glücksrad zeigt mit 25 % den Hauptgewinn, und ich drehe dreimal." Wie wahrscheinlich gewinnt er mindestens einmal?', '57,8 %', ['1,6 %', '42,2 %', '75,0 %'], '1 − 0,75³ ≈ 1 − 0,422 = 0,578. Dreimal 25 % zu addieren ist falsch, sonst wären es bei fünf Drehungen 125 %.'),
				fill('Die Ankathete von α = 60° ist 9 cm lang. Die Hypotenuse misst ___ cm.', '18', 'cos 60° = 0,5, also ist die Hypotenuse 9 ÷ 0,5 = 18.'),
				order('Ein Hof ist 7 m länger als breit und hat 60 m². Wie groß sind seine Seiten?', 'Breite x, Länge x + 7 | x · (x + 7) = 60 | x₁ = 5, x₂ = −12 | Der Hof ist 5 m breit und 12 m lang.', 'Eine negative Breite gibt es nicht, also bleibt x = 5. Gefragt sind aber beide Seiten, und die Länge ist 5 + 7 = 12.'),
				isFalse('Liegen alle Werte unter null, ist auch die Standardabweichung negativ.', null, 'Die Abweichungen werden quadriert, und die Wurzel ist nie negativ. Auch −5, −5, −1, −1 hat die Standardabweichung 2.'),
				choose('5000 € liegen 20 Jahre zu 3 %. Wie groß ist das Endkapital? (1,03²⁰ ≈ 1,806)', '≈ 9030 €', ['≈ 5150 €', '≈ 8000 €', '≈ 10.300 €'], '5000 · 1,806 = 9030. Die 8000 € enthalten 20-mal 150 €, aber keinen Zinseszins.')
			]
		},
		{
			type: 'klassenarbeit',
			title: 'Klassenarbeit: Mathematik, Klasse 9',
			minutes: 8,
			teach: tip('📋 Letzter Blick vor dem Start', '✅ Formelsammlung liegt bereit.\n✅ Taschenrechner steht auf Grad (DEG).\n✅ Ich lese jede Aufgabe zweimal.\n✅ Leichte Aufgaben kommen zuerst.\n✅ Der Lösungsweg steht auf dem Blatt.\n✅ Vorzeichen sind geprüft.\n✅ Jede Länge hat ihre Einheit.\n✅ Ich runde erst am Schluss.\n✅ Für die Probe bleiben fünf Minuten.\n✅ Ich atme ruhig weiter.', ['x² = 16 → zwei Lösungen: 4 und −4', 'P > 1 → Da ist etwas schiefgegangen.', 'Kathete länger als die Hypotenuse → noch einmal rechnen']),
			exercises: [
				choose('Aufgabe 1: Löse x² − 2x − 35 = 0.', 'x₁ = 7, x₂ = −5', ['x₁ = −7, x₂ = 5', 'x₁ = 7, x₂ = 5', 'keine Lösung'], 'x₁,₂ = 1 ± √(1 + 35) = 1 ± 6. Probe mit Vieta: 7 · (−5) = −35.'),
				fill('Aufgabe 2: Der Scheitelpunkt von y = (x − 4)² − 9 ist S(4|___).', '-9', 'Die Zahl hinter der Klammer behält ihr Vorzeichen. Nur in der Klammer dreht es sich um.'),
				isTrue('Aufgabe 3: (−8)⁰ hat den Wert 1.', 'a⁰ = 1 gilt für jede Zahl außer 0, auch für negative.'),
				match('Aufgabe 4: Zeichne einen Boxplot zu 2, 3, 5, 6, 8, 11, 12. Welche Werte brauchst du?', [['Minimum', '2'], ['unteres Quartil', '3'], ['Median', '6'], ['Maximum', '12']], 'In der Mitte steht die 6. Darunter bleiben 2, 3, 5 mit der Mitte 3.'),
				choose('Aufgabe 5: Die Gegenkathete ist 7 cm lang, die Ankathete 10 cm. Wie groß ist α?', '≈ 35,0°', ['≈ 44,4°', '≈ 45,6°', '≈ 55,0°'], 'tan⁻¹(7 ÷ 10) ≈ 35,0°. 55,0° ist der andere spitze Winkel, und 44,4° liefert der Sinus.'),
				fill('Aufgabe 6: I: x + y = 11, II: −x + 2y = 10. Addiere die Gleichungen: y = ___', '7', '3y = 21, also y = 7. Und x = 4, Probe in II: −4 + 14 = 10.'),
				choose('Aufgabe 7: 2000 € liegen fünf Jahre zu 4 % mit Zinseszins. Wie groß ist das Endkapital? (1,04⁵ ≈ 1,217)', '≈ 2434 €', ['≈ 2080 €', '≈ 2217 €', '≈ 2400 €'], '2000 · 1,217 = 2434. Bei 2400 € fehlen die Zinsen auf die Zinsen.'),
				fill('Aufgabe 8: Vier Münzwürfe. Mindestens zweimal Kopf kommt mit der Wahrscheinlichkeit ___/16', '11', 'Weg fallen ein Pfad ohne Kopf und vier mit genau einem Kopf: 16 − 5 = 11.'),
				order('Aufgabe 9: Zwei Strahlen aus Z treffen eine Gerade in A und B und eine Parallele dazu in A\' und B\'. Berechne ZB\'.', 'ZA = 4 cm, ZA\' = 10 cm, ZB = 6 cm | ZB\' ÷ ZB = ZA\' ÷ ZA | ZB\' = 6 · 10 ÷ 4 | ZB\' = 15 cm', 'Auf beiden Strahlen wächst die Strecke mit demselben Faktor: 10 ÷ 4 = 2,5. Zur Probe: 6 · 2,5 = 15.'),
				isTrue('Aufgabe 10: Die Parabel y = 3x² − 5x − 8 ist nach oben geöffnet.', 'Es zählt nur die Zahl vor x², und 3 ist positiv. Die Minuszeichen dahinter verschieben die Parabel.'),
				choose('Bonusaufgabe: Prof. Euklid: „Ein rechtwinkliges Dreieck hat die Katheten a und b und die Hypotenuse c. Dann ist a² + b² gleich …"', 'c²', ['c', '2c', '(a + b)²'], 'Das ist der Satz des Pythagoras, zum Beispiel 9 + 16 = 25. (a + b)² enthält zusätzlich 2ab.'),
				fill('Letzte Frage – Mila: „Herzklopfen? Durchatmen! Wer nicht hektisch wird, sondern ___ bleibt, findet auch den letzten Fehler."', ['ruhig', 'gelassen', 'entspannt', 'cool', 'locker', 'konzentriert', 'besonnen'], 'Hektik ist die Mutter der Flüchtigkeitsfehler. Du hast neun Kapitel geübt, also darfst du dir vertrauen.')
			]
		}
	]
});
