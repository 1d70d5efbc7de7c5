/*
 * Defines the chapter on parabolas as nested data passed to chapter(), with the result as default
 * export. The material runs from the factor a in y = ax², through reading the vertex from y = a(x
 * − d)² + e, to completing the square, which turns the normal form into that vertex form. The
 * lesson on zeros sets f(x) = 0 and so falls back on the p-q formula, and the applied tasks read d
 * as the place or time and e as the extreme value. Moving a lesson forward would make its
 * exercises rely on a form not yet introduced.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, tip } from '$lib/data/authoring';

/**
 * Order steps are separated by a bar with spaces around it, whereas points like S(1|7) hold a bare
 * bar inside a step, so that spacing carries meaning. A sequence also needs one defensible order:
 * for y = −2(x − 3)² + 4 the prompt dictates it, because stretching and shifting sideways can swap
 * without changing the curve. The upward shift cannot move first, as stretching by 2 and
 * reflecting would turn +4 into −8. Wrong options encode specific slips: for x² + 10x + 20, "(x +
 * 10)² − 80" comes from not halving p, since 20 − 100 = −80.
 */
export default chapter({
	number: 2,
	title: 'Quadratische Funktionen — Parabeln verstehen',
	description: 'Du liest an der Funktionsgleichung ab, wie eine Parabel aussieht, findest Scheitelpunkt und Nullstellen und nutzt beides für Würfe, Brücken und Gewinne.',
	icon: '📈',
	minutes: 30,
	grammarTopics: ['Parabel', 'Scheitelpunkt', 'Scheitelpunktform', 'Normalform', 'Verschiebung', 'Streckung'],
	story: {
		character: 'Hana',
		location: 'Euklid-Akademie, Zeichensaal',
		scene: 'Im Zeichensaal rollt Prof. Euklid eine Bahn Papier aus. „Heute bekommen Gleichungen ein Gesicht." Hana zeichnet schon: „Brückenbögen, Springbrunnen, Satellitenschüsseln, überall dieselbe Linie!" Nico betrachtet sein Blatt: „Mein Graph sieht aus wie ein U. Habe ich mich verrechnet?" Deniz beugt sich herüber: „Nein, das ist eine Parabel." Mila hält ihr Heft hoch: „Und mit der Scheitelpunktform kannst du jede Parabel beschreiben." Nico seufzt: „Sogar mein krummes U?"',
		translation: 'In the art studio Prof. Euklid unrolls a length of paper. "Today equations get a face." Hana is already drawing: "Bridge arches, fountains, satellite dishes, the same line everywhere!" Nico looks at his sheet: "My graph looks like a U. Did I make a mistake?" Deniz leans over: "No, that\'s a parabola." Mila holds up her notebook: "And with the vertex form you can describe every parabola." Nico sighs: "Even my crooked U?"',
		words: [
			['die Parabel', 'parabola'],
			['der Scheitelpunkt', 'vertex / turning point'],
			['die Scheitelpunktform', 'vertex form'],
			['die Symmetrieachse', 'axis of symmetry'],
			['die Verschiebung', 'shift']
		]
	},
	vocabulary: [
		['die Parabel', 'parabola', { example: 'Der Graph von y = x² ist eine Parabel.' }],
		['der Scheitelpunkt', 'vertex', { example: 'Der Scheitelpunkt von y = (x − 2)² + 1 ist S(2|1).' }],
		['die Scheitelpunktform', 'vertex form', { example: 'Die Scheitelpunktform lautet y = a(x − d)² + e.' }],
		['die Normalform', 'normal form', { example: 'In der Normalform steht y = x² + px + q.' }],
		['die Symmetrieachse', 'axis of symmetry', { example: 'Die Symmetrieachse geht senkrecht durch den Scheitelpunkt.' }],
		['die Verschiebung', 'shift', { example: 'y = x² + 3 entsteht durch eine Verschiebung um 3 nach oben.' }],
		['die Streckung', 'stretch', { example: 'Eine Streckung mit dem Faktor 2 macht die Parabel schmaler.' }],
		['die Öffnung', 'opening', { example: 'Bei a < 0 zeigt die Öffnung nach unten.' }],
		['die Nullstelle', 'zero / root', { example: 'An einer Nullstelle gilt f(x) = 0.' }],
		['der y-Achsenabschnitt', 'y-intercept', { example: 'Den y-Achsenabschnitt berechnest du mit f(0).' }]
	],
	lessons: [
		{
			type: 'vocab',
			title: 'Die Normalparabel und ihre Verwandten',
			minutes: 5,
			teach: tip('💡 Vom x² zur Parabel', 'Der Graph von y = x² heißt Normalparabel.\n\nx:\t−2\t−1\t0\t1\t2\ny:\t4\t1\t0\t1\t4\n\n• Scheitelpunkt: S(0|0)\n• Symmetrieachse: die y-Achse\n\nEin Faktor a in y = ax² verändert die Form:\n• a > 0: Öffnung nach oben, a < 0: Öffnung nach unten\n• a größer als 1 oder kleiner als −1: Streckung, die Parabel wird schmaler\n• a zwischen −1 und 1: Die Parabel wird breiter.', ['y = 3x² → nach oben geöffnet, schmaler', 'y = −x² → nach unten geöffnet, so breit wie die Normalparabel', 'y = 0,5x² → nach oben geöffnet, breiter']),
			exercises: [
				choose('Welche Beschreibung passt zur Normalparabel y = x²?', 'Scheitelpunkt (0|0), nach oben geöffnet', ['Scheitelpunkt (0|0), nach unten geöffnet', 'Scheitelpunkt (1|1), nach oben geöffnet', 'Scheitelpunkt (0|1), nach oben geöffnet'], 'Der kleinste Wert von x² ist 0, und zwar bei x = 0. Alle anderen Punkte liegen höher. (1|1) liegt auch auf der Parabel, aber nicht am Scheitel.'),
				isFalse('Zu y = −3x² gehört eine nach oben geöffnete Parabel.', null, 'Der Faktor ist negativ, also zeigt die Öffnung nach unten. Bei x = 1 liegt der Punkt schon bei −3.'),
				fill('Links und rechts sieht die Normalparabel gleich aus. Ihre Symmetrieachse ist die ___-Achse.', 'y', '(−2)² und 2² ergeben beide 4. Darum liegen die Punkte spiegelbildlich zur senkrechten Achse.'),
				choose('Hana will die schmalste Parabel zeichnen. Welche Gleichung nimmt sie?', 'y = −4x²', ['y = 3x²', 'y = 0,2x²', 'y = −x²'], 'Für die Breite zählt die Größe des Faktors ohne Vorzeichen: 4 ist mehr als 3. Das Minus dreht nur die Öffnung um.'),
				match('Wie sieht die Parabel aus?', [['y = 2x²', 'nach oben geöffnet und schmaler'], ['y = 0,5x²', 'nach oben geöffnet und breiter'], ['y = −2x²', 'nach unten geöffnet und schmaler'], ['y = −0,5x²', 'nach unten geöffnet und breiter']], 'Das Vorzeichen bestimmt die Öffnung, die Zahl dahinter die Breite. Verglichen wird mit der Normalparabel.'),
				fill('Der Punkt P(−6|___) liegt auf der Normalparabel.', '36', '(−6)² = (−6) · (−6) = 36. Minus mal minus ergibt plus.'),
				isFalse('Die Parabel y = 0,3x² ist schmaler als die Normalparabel.', null, 'Ein Faktor zwischen 0 und 1 drückt die Werte nach unten: Bei x = 2 steht 1,2 statt 4. Die Parabel wird breiter.'),
				order('Ordne die Parabeln von breit nach schmal.', 'y = 0,25x² | y = 0,8x² | y = 1,5x² | y = 4x²', 'Je größer der positive Faktor, desto schneller steigt die Parabel und desto schmaler wird sie.'),
				choose('Die Normalparabel wird an der x-Achse gespiegelt. Was stimmt jetzt?', 'Der Scheitelpunkt ist der höchste Punkt.', ['Der Scheitelpunkt ist der tiefste Punkt.', 'Der Scheitelpunkt ist (0|−1).', 'Die Symmetrieachse ist die x-Achse.'], 'Aus y = x² wird y = −x². Der Scheitelpunkt bleibt bei (0|0), aber alle anderen Punkte liegen nun darunter.'),
				fill('Nicos Parabel y = −0,7x² ist nach ___ geöffnet.', 'unten', 'Der Faktor −0,7 ist negativ. Die 0,7 macht die Parabel zusätzlich etwas breiter.')
			]
		},
		{
			type: 'practice',
			title: 'Die Scheitelpunktform',
			minutes: 6,
			teach: tip('💡 Den Scheitelpunkt ablesen', 'Scheitelpunktform: y = a(x − d)² + e\nScheitelpunkt: S(d|e)\n\n• d verschiebt waagerecht, e verschiebt senkrecht.\n• Achtung beim Vorzeichen von d:\n  (x − 3)² → 3 nach rechts, d = 3\n  (x + 3)² → 3 nach links, d = −3\n• e behält sein Vorzeichen.\n\nMerke: Am Scheitelpunkt ist die Klammer null.', ['y = (x − 4)² + 1 → S(4|1)', 'y = (x + 2)² − 5 → S(−2|−5)', 'y = −3(x − 1)² → S(1|0), nach unten geöffnet']),
			exercises: [
				choose('Wo liegt der Scheitelpunkt von y = (x − 5)² + 2?', 'S(5|2)', ['S(−5|2)', 'S(5|−2)', 'S(2|5)'], 'Die Klammer wird bei x = 5 null. Dann bleibt y = 2. Das Minus gehört zur Form (x − d)² und nicht zu d.'),
				fill('Bei welchem x liegt der Scheitelpunkt von y = (x + 4)² − 1? Bei x = ___', '-4', 'x + 4 = x − (−4), also d = −4. Bei x = −4 wird die Klammer null.'),
				isTrue('Kein Punkt der Parabel y = (x − 1)² + 6 liegt tiefer als y = 6.', 'Das Quadrat ist mindestens 0, also ist y mindestens 6. Genau dort liegt der Scheitelpunkt S(1|6).'),
				match('Ordne jeder Parabel ihren Scheitelpunkt zu.', [['y = (x − 2)² + 3', 'S(2|3)'], ['y = (x + 2)² + 3', 'S(−2|3)'], ['y = (x − 2)² − 3', 'S(2|−3)'], ['y = (x + 2)² − 3', 'S(−2|−3)']], 'In der Klammer dreht sich das Vorzeichen um, dahinter bleibt es.'),
				choose('Karim programmiert ein Spiel. Eine Parabel soll ihren Scheitelpunkt bei S(−1|7) haben. Was tippt er ein?', 'y = (x + 1)² + 7', ['y = (x − 1)² + 7', 'y = (x + 7)² − 1', 'y = (x − 7)² − 1'], 'd = −1 macht aus (x − d) die Klammer (x + 1). Dahinter kommt e = 7.'),
				fill('Die Normalparabel wird um 8 nach rechts verschoben. Ihre neue Gleichung ist y = (x − ___)²', '8', 'Der neue Scheitelpunkt ist (8|0). Dort muss die Klammer null werden: 8 − 8 = 0.'),
				order('Aus y = x² wird y = −2(x − 3)² + 4. Ordne die Schritte: erst die Größe des Faktors, dann sein Vorzeichen, dann die Klammer, dann der Rest.', 'mit dem Faktor 2 strecken | an der x-Achse spiegeln | um 3 nach rechts schieben | um 4 nach oben schieben', 'Die 2 streckt, das Minus spiegelt, (x − 3) schiebt nach rechts und +4 nach oben. Der Scheitelpunkt landet bei S(3|4).'),
				isFalse('y = (x + 6)² entsteht aus der Normalparabel durch eine Verschiebung um 6 nach rechts.', null, 'Es geht nach links: Die Klammer wird bei x = −6 null, also liegt dort der Scheitelpunkt.'),
				choose('Was weißt du über die Parabel y = −(x − 3)² + 5?', 'S(3|5), nach unten geöffnet', ['S(3|5), nach oben geöffnet', 'S(−3|5), nach unten geöffnet', 'S(−3|5), nach oben geöffnet'], 'Vor der Klammer steht a = −1, darum die Öffnung nach unten. S(3|5) ist der höchste Punkt.')
			]
		},
		{
			type: 'practice',
			title: 'Quadratische Ergänzung',
			minutes: 6,
			teach: tip('💡 Von der Normalform zur Scheitelpunktform', 'y = x² + px + q verrät den Scheitelpunkt nicht sofort. Du baust ein Quadrat:\n\n1. p halbieren und quadrieren: (p/2)²\n2. Diese Zahl addieren und gleich wieder abziehen.\n3. Die ersten drei Glieder zu (x + p/2)² zusammenfassen.\n4. Den Rest ausrechnen.\n\ny = x² + 6x + 5\ny = x² + 6x + 9 − 9 + 5\ny = (x + 3)² − 4, also S(−3|−4)', ['y = x² − 4x + 7 → (x − 2)² − 4 + 7 → (x − 2)² + 3', 'y = x² + 2x → (x + 1)² − 1', 'zurück: (x − 5)² + 1 = x² − 10x + 25 + 1 = x² − 10x + 26']),
			exercises: [
				choose('Wie heißt die Scheitelpunktform von y = x² − 6x + 10?', 'y = (x − 3)² + 1', ['y = (x − 3)² + 10', 'y = (x − 6)² + 1', 'y = (x + 3)² + 1'], 'x² − 6x + 9 − 9 + 10 = (x − 3)² + 1. Wer +10 stehen lässt, vergisst, die ergänzte 9 wieder abzuziehen.'),
				fill('Damit aus x² + 14x ein Quadrat einer Klammer wird, ergänzt du die Zahl ___', '49', 'Die Hälfte von 14 ist 7, und 7² = 49. So entsteht (x + 7)².'),
				isFalse('(x + 5)² ist dasselbe wie x² + 25.', null, 'Das mittlere Glied fehlt: (x + 5)² = x² + 10x + 25. Probe mit x = 1: 36 ist nicht 26.'),
				choose('Multipliziere y = (x − 4)² − 6 aus. Welche Normalform erhältst du?', 'y = x² − 8x + 10', ['y = x² − 8x − 22', 'y = x² − 4x + 10', 'y = x² + 10'], '(x − 4)² = x² − 8x + 16, und 16 − 6 = 10. Auf −22 kommt, wer (−4)² als −16 rechnet.'),
				fill('Ergänze die Klammer: x² − 18x + 81 = (x − ___)²', '9', 'In der Klammer steht die Hälfte von 18. Zur Probe: 9² = 81.'),
				match('Welche Formen beschreiben dieselbe Parabel?', [['y = x² + 4x + 1', 'y = (x + 2)² − 3'], ['y = x² − 4x + 1', 'y = (x − 2)² − 3'], ['y = x² + 4x + 7', 'y = (x + 2)² + 3'], ['y = x² − 4x + 7', 'y = (x − 2)² + 3']], 'Ergänzt wird immer 2² = 4. Dann bleibt 1 − 4 = −3 oder 7 − 4 = 3.'),
				order('Bringe die Normalform auf Scheitelpunktform.', 'y = x² + 8x + 3 | y = x² + 8x + 16 − 16 + 3 | y = (x + 4)² − 16 + 3 | y = (x + 4)² − 13', 'Die 16 ist (8/2)² und macht aus den ersten drei Gliedern ein Quadrat. Sie wird gleich wieder abgezogen, damit sich am Wert nichts ändert.'),
				isTrue('Der Scheitelpunkt von y = x² + px + q liegt bei x = −p/2.', 'Die Scheitelpunktform beginnt mit (x + p/2)². Diese Klammer ist bei x = −p/2 null.'),
				choose('Welchen Scheitelpunkt hat y = x² − 2x + 5?', 'S(1|4)', ['S(−1|4)', 'S(1|5)', 'S(2|5)'], 'x² − 2x + 1 − 1 + 5 = (x − 1)² + 4. Die 5 ist der Wert bei x = 0 und nicht der am Scheitelpunkt.')
			]
		},
		{
			type: 'mixed',
			title: 'Wo die Parabel die Achsen trifft',
			minutes: 6,
			teach: tip('💡 Nullstellen und y-Achsenabschnitt', 'Nullstellen: Hier trifft die Parabel die x-Achse.\n• f(x) = 0 setzen\n• mit der p-q-Formel lösen: x₁,₂ = −p/2 ± √((p/2)² − q)\n• Es gibt zwei, eine oder keine Nullstelle.\n\ny-Achsenabschnitt: Hier trifft sie die y-Achse.\n• x = 0 einsetzen: f(0) = q\n\nBei genau einer Nullstelle berührt die Parabel die x-Achse mit dem Scheitelpunkt. Man spricht dann von einer doppelten Nullstelle.', ['f(x) = x² − 6x + 5 → x₁,₂ = 3 ± 2 → Nullstellen 1 und 5', 'f(x) = x² − 6x + 5 → f(0) = 5', 'f(x) = (x − 3)² → nur die Nullstelle 3']),
			exercises: [
				choose('Wie viele Nullstellen hat f(x) = x² − 4x + 9?', 'keine', ['genau eine', 'genau zwei', 'genau drei'], 'Unter der Wurzel steht 4 − 9 = −5. Die Parabel liegt ganz über der x-Achse, ihr Scheitelpunkt ist S(2|5).'),
				fill('Wo schneidet f(x) = x² + 3x − 8 die y-Achse? Bei y = ___', '-8', 'f(0) = 0 + 0 − 8 = −8. In der Normalform ist das immer q.'),
				isFalse('Jede Parabel schneidet die x-Achse in zwei Punkten.', null, 'Sie kann die Achse auch nur berühren oder verfehlen. y = x² + 1 hat keine Nullstelle.'),
				choose('Bestimme die Nullstellen von f(x) = x² + 2x − 15.', 'x₁ = 3 und x₂ = −5', ['x₁ = −3 und x₂ = 5', 'x₁ = 3 und x₂ = 5', 'x₁ = 2 und x₂ = −15'], 'x₁,₂ = −1 ± √(1 + 15) = −1 ± 4. Probe: 9 + 6 − 15 = 0.'),
				match('Wie oft trifft die Parabel die x-Achse?', [['f(x) = x² − 9', 'zweimal'], ['f(x) = (x + 9)²', 'einmal'], ['f(x) = x² + 9', 'gar nicht']], 'x² = 9 hat die Lösungen 3 und −3. (x + 9)² wird nur bei −9 null, und x² = −9 hat keine Lösung.'),
				fill('Mit der x-Achse hat f(x) = x² + 12x + 36 nur einen Punkt gemeinsam. Er liegt bei x = ___', '-6', 'f(x) = (x + 6)², und diese Klammer ist nur bei −6 null. Mit der Formel: −6 ± √(36 − 36).'),
				order('So findest du die Nullstellen von f(x) = x² − 8x + 7.', 'f(x) = 0 setzen: x² − 8x + 7 = 0 | p = −8 und q = 7 ablesen | einsetzen: x₁,₂ = 4 ± √(16 − 7) | ausrechnen: x₁ = 7 und x₂ = 1', 'An einer Nullstelle ist der Funktionswert null. So wird aus der Funktion eine Gleichung, die du schon lösen kannst.'),
				choose('Eine Parabel hat die Nullstellen 2 und 8. Wo liegt ihre Symmetrieachse?', 'bei x = 5', ['bei x = 3', 'bei x = 6', 'bei x = 10'], 'Sie liegt genau in der Mitte: (2 + 8) ÷ 2 = 5. Die 6 ist nur der Abstand der Nullstellen.'),
				isTrue('Eine nach oben geöffnete Parabel mit dem Scheitelpunkt S(2|1) hat keine Nullstelle.', 'Ihr tiefster Punkt liegt schon über der x-Achse. Von dort geht es nur noch aufwärts.')
			]
		},
		{
			type: 'mixed',
			title: 'Würfe, Brücken und Gewinne',
			minutes: 6,
			teach: tip('💡 Der Scheitelpunkt als Antwort', 'Viele Fragen nach dem Höchsten, Größten oder Kleinsten beantwortet der Scheitelpunkt S(d|e):\n• d sagt, wann oder wo es so weit ist.\n• e sagt, wie hoch oder wie groß der Wert ist.\n\nFür einen Wurf nach oben gilt ungefähr:\nh(t) = −5t² + v₀t + h₀\n(t in Sekunden, h in Metern, v₀ Startgeschwindigkeit, h₀ Abwurfhöhe)\n\nDie Landung findest du mit h(t) = 0.', ['h(t) = −5(t − 1)² + 7 → nach 1 s ist der Ball 7 m hoch, höher kommt er nicht', 'h(t) = −5t² + 10t → −5t · (t − 2) = 0 → Landung nach 2 s', 'Rechteck mit 20 m Umfang: A = x · (10 − x) → am größten bei x = 5 m']),
			exercises: [
				choose('Ein Brückenbogen folgt h(x) = −0,1(x − 10)² + 8, gemessen in Metern. Wie hoch ist er an der höchsten Stelle?', '8 m', ['10 m', '0,1 m', '18 m'], 'Der Scheitelpunkt ist S(10|8). Die 10 sagt, wo die höchste Stelle liegt, die 8, wie hoch sie ist.'),
				fill('Ein Ball fliegt nach h(t) = −5t² + 20t + 1. Nach 2 s ist er −20 + 40 + 1 Meter hoch, also ___ m.', '21', 'Eingesetzt wird t = 2: −5 · 4 = −20 und 20 · 2 = 40. Zusammen mit der Abwurfhöhe sind das 21 m.'),
				isTrue('Bei einem Wurf nach oben zeigt der Scheitelpunkt der Höhenkurve, wie hoch der Ball kommt.', 'Vor t² steht −5, die Parabel ist also nach unten geöffnet. Ihr Scheitelpunkt liegt oben.'),
				choose('Mila baut mit 24 m Zaun ein Gehege an eine Hauswand. Drei Seiten braucht sie, zwei davon sind x lang: A = x · (24 − 2x). Bei welchem x ist die Fläche am größten?', '6 m', ['8 m', '12 m', '4 m'], 'A ist null bei x = 0 und bei x = 12. Der Scheitelpunkt liegt in der Mitte, bei 6 m. Drei gleich lange Seiten von 8 m ergeben nur 64 m² statt 72 m².'),
				fill('Ein Tropfen schießt aus dem Springbrunnen, seine Höhe ist h(t) = −5t² + 15t. Wegen −5t · (t − 3) = 0 landet er nach ___ s wieder im Becken.', '3', 'Ein Produkt ist null, wenn ein Faktor null ist: t = 0 ist der Start, t = 3 die Landung.'),
				match('Was verrät der Scheitelpunkt?', [['Höhe eines geworfenen Balls', 'den höchsten Punkt der Flugbahn'], ['Gewinn je nach Kartenpreis', 'den besten Preis für die Kasse'], ['durchhängendes Brückenseil', 'die tiefste Stelle über der Fahrbahn'], ['Fläche bei fester Zaunlänge', 'das größtmögliche Gehege']], 'Bei einer Öffnung nach unten ist der Scheitelpunkt ein größter Wert, bei einer nach oben, wie beim Seil, ein kleinster.'),
				order('Wie hoch fliegt der Ball höchstens? Ordne den Lösungsweg.', 'Funktion aufstellen: h(t) = −5t² + 10t + 2 | In Scheitelpunktform bringen: h(t) = −5(t − 1)² + 7 | Scheitelpunkt ablesen: S(1|7) | Antworten: Nach 1 s ist er 7 m hoch.', 'Am Ende steht ein Satz, denn gefragt war nach der Höhe und nicht nach S. Probe: −5 + 10 + 2 = 7.'),
				isTrue('Der Gewinn beim Kuchenverkauf ist G(x) = −(x − 3)² + 50 (x: Preis in Euro, G in Euro). Mehr als 50 € Gewinn sind nicht möglich.', 'Vom Wert 50 wird ein Quadrat abgezogen, und das ist mindestens 0. Den größten Gewinn gibt es bei 3 €.')
			]
		},
		{
			type: 'boss',
			title: 'Meisterprüfung: Parabeln',
			minutes: 7,
			teach: tip('🏆 Zusammenfassung', '1. Scheitelpunktform y = a(x − d)² + e: Scheitelpunkt S(d|e)\n2. Das Vorzeichen von a bestimmt die Öffnung, seine Größe die Breite.\n3. Normalform y = x² + px + q: Scheitelpunkt durch quadratische Ergänzung\n4. Nullstellen: f(x) = 0 setzen und die p-q-Formel anwenden\n5. y-Achsenabschnitt: f(0)\n6. Der Scheitelpunkt ist der größte oder der kleinste Wert.', ['y = x² + 4x + 6 → (x + 2)² + 2 → S(−2|2)', 'y = −2(x − 1)² + 8 → Nullstellen −1 und 3', 'y = −2(x − 1)² + 8 → f(0) = −2 + 8 = 6']),
			exercises: [
				choose('Bringe y = x² + 10x + 20 auf Scheitelpunktform.', 'y = (x + 5)² − 5', ['y = (x + 5)² + 20', 'y = (x + 5)² + 45', 'y = (x + 10)² − 80'], 'x² + 10x + 25 − 25 + 20 = (x + 5)² − 5. Wer die 25 addiert statt abzieht, landet bei +45.'),
				fill('Eine Parabel hat die Symmetrieachse x = 4 und eine Nullstelle bei 1. Ihre zweite Nullstelle liegt bei x = ___', '7', 'Von 1 bis 4 sind es 3 Schritte, also liegt die andere 3 Schritte hinter der Achse: 4 + 3 = 7.'),
				isTrue('Der Scheitelpunkt von y = 3(x + 7)² − 2 ist S(−7|−2).', 'Die Klammer ist bei x = −7 null, dann bleibt −2. Die 3 ändert nur die Breite.'),
				match('Erkenne die Parabel an ihrer Gleichung.', [['y = 2(x − 1)² + 3', 'S(1|3), nach oben, schmal'], ['y = −2(x − 1)² + 3', 'S(1|3), nach unten, schmal'], ['y = 0,5(x + 1)² + 3', 'S(−1|3), nach oben, breit'], ['y = −0,5(x + 1)² + 3', 'S(−1|3), nach unten, breit']], 'Lies zuerst die Klammer, dann das Vorzeichen und die Größe des Faktors.'),
				choose('Der Gewinn der Schülerfirma ist G(x) = −2(x − 15)² + 300 (x: verkaufte Kisten, G in Euro). Wie groß ist er höchstens?', '300 €', ['15 €', '285 €', '600 €'], 'Der Scheitelpunkt ist S(15|300). Bei 15 Kisten bleiben 300 €, und bei jeder anderen Zahl geht etwas ab.'),
				fill('Die Parabel f(x) = 2(x − 3)² + 1 schneidet die y-Achse bei y = ___', '19', 'f(0) = 2 · (−3)² + 1 = 2 · 9 + 1 = 19. Erst quadrieren, dann mit 2 malnehmen.'),
				order('Wo trifft die Parabel f(x) = 2x² − 12x + 10 die x-Achse? Ordne die Rechnung.', 'x² − 6x + 5 = 0 | p = −6 und q = 5 | (p/2)² − q = 9 − 5 = 4 | x₁ = 5 und x₂ = 1', 'Erst durch 2 teilen, dann ablesen. √4 = 2, also ist x₁,₂ = 3 ± 2.'),
				isTrue('Berührt eine Parabel die x-Achse nur, dann hat sie eine doppelte Nullstelle.', 'Unter der Wurzel steht dann 0. Plus und minus liefern denselben Wert, wie bei y = (x − 2)² mit der Nullstelle 2.'),
				choose('Welche Parabel hat den höchsten Scheitelpunkt?', 'y = −(x − 1)² + 5', ['y = (x − 7)² + 2', 'y = −3x² + 4', 'y = 6(x + 2)² − 8'], 'Es zählt nur die Zahl am Ende: 5 ist größer als 4, 2 und −8. Die 7 und die 6 führen in die Irre.'),
				fill('Prof. Euklid: „In y = a(x − d)² + e entscheidet der Buchstabe ___ über die Öffnung der Parabel."', 'a', 'Ist dieser Faktor positiv, öffnet sie sich nach oben, ist er negativ, nach unten. d und e verschieben nur.')
			]
		}
	]
});
