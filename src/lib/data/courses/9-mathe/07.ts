/*
 * Builds the probability chapter as one static object, passed to `chapter` and exported as the
 * default. The lessons depend on each other in order: counting the paths of a tree comes first,
 * then multiplying along a path and adding across paths, then the complement, drawing without
 * replacement and conditional probability. The boss lesson mixes these, so its exercises assume
 * the rules from the earlier tips. Each exercise carries its own answer and explanation as literal
 * text; nothing in this module computes or checks the numbers, so changing a prompt means
 * reworking both by hand.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, tip } from '$lib/data/authoring';

/**
 * Blanks such as `___/90` fix the denominator, so the numerator must stay unreduced: 4/10 · 6/9 =
 * 24/90 takes 24, although the fraction shortens to 4/15. Decimal blanks list each accepted
 * spelling, with comma, point and often percent or fraction. In `order` strings a spaced bar
 * separates the steps in their correct sequence, while the bar in P(A|B) is written there without
 * spaces. Wrong options mirror specific errors: for green then yellow with replacement, 2/5 · 3/5
 * = 6/25, whereas 6/20 comes from not replacing and 12/25 from counting both orders. New numbers
 * therefore need new wrong options and a new explanation.
 */
export default chapter({
	number: 7,
	title: 'Wahrscheinlichkeit für Fortgeschrittene',
	description: 'Du untersuchst mehrstufige Zufallsversuche mit Baumdiagrammen und wendest die Pfadregeln sicher an.',
	icon: '🎲',
	minutes: 30,
	grammarTopics: ['Baumdiagramm', 'Pfadregel', 'Bedingte Wahrscheinlichkeit', 'Gegenwahrscheinlichkeit', 'Kombinatorik', 'Laplace'],
	story: {
		character: 'Deniz',
		location: 'Euklid-Akademie, Spielelabor',
		scene: 'Prof. Euklid öffnet das Spielelabor. „Ein Auftrag vom Spieleverlag Würfelfuchs: Die Spiele sollen fair sein, also brauchen sie unsere genauen Gewinnchancen." Deniz reibt sich die Hände: „Endlich Hausaufgaben, bei denen man würfeln muss!" Nico fragt: „Wie oft kommen zwei Sechsen hintereinander?" Hana zeichnet ein Baumdiagramm: „Ein Sechstel mal ein Sechstel." „Das ist die Produktregel", sagt Mila. Karim grübelt: „Und mindestens eine Sechs? Da rechne ich lieber rückwärts, über das Gegenereignis."',
		translation: 'Prof. Euklid opens the games laboratory. "A commission from the games publisher Würfelfuchs: the games should be fair, so they need our exact chances of winning." Deniz rubs his hands: "At last, homework where you have to roll dice!" Nico asks: "How often do two sixes come in a row?" Hana draws a tree diagram: "One sixth times one sixth." "That\'s the product rule," says Mila. Karim ponders: "And at least one six? I\'d rather work backwards there, with the complementary event."',
		words: [
			['das Baumdiagramm', 'tree diagram'],
			['die Pfadregel', 'path rule'],
			['das Gegenereignis', 'complementary event'],
			['die Produktregel', 'product rule'],
			['die bedingte Wahrscheinlichkeit', 'conditional probability']
		]
	},
	vocabulary: [
		['das Baumdiagramm', 'tree diagram', { example: 'Ein Baumdiagramm hat für jede Stufe eine eigene Verzweigung.' }],
		['der Pfad', 'path', { example: 'Start → Kopf → Zahl ist ein Pfad.' }],
		['die Produktregel', 'product rule', { example: 'Produktregel: Entlang eines Pfades wird multipliziert.' }],
		['die Summenregel', 'sum rule', { example: 'Summenregel: Die Wahrscheinlichkeiten mehrerer Pfade werden addiert.' }],
		['das Ereignis', 'event', { example: '„Gerade Zahl" ist ein Ereignis beim Würfeln.' }],
		['das Gegenereignis', 'complementary event', { example: 'P(Ā) = 1 − P(A)' }],
		['die bedingte Wahrscheinlichkeit', 'conditional probability', { example: 'P(A|B) = P(A∩B) ÷ P(B)' }],
		['die Unabhängigkeit', 'independence', { example: 'Bei Unabhängigkeit gilt P(A|B) = P(A).' }],
		['mit Zurücklegen', 'with replacement', { example: 'mit Zurücklegen → Die Wahrscheinlichkeiten bleiben bei jedem Zug gleich.' }],
		['ohne Zurücklegen', 'without replacement', { example: 'ohne Zurücklegen → Beim zweiten Zug ist eine Kugel weniger da.' }]
	],
	lessons: [
		{
			type: 'vocab',
			title: 'Bäume für den Zufall',
			minutes: 5,
			teach: tip('💡 So wächst ein Baumdiagramm', '1. Zeichne einen Startpunkt.\n2. Zeichne für jedes Ergebnis der ersten Stufe einen Ast.\n3. Hänge an jedes Ende die Äste der nächsten Stufe.\n4. Schreibe an jeden Ast seine Wahrscheinlichkeit. Alle Äste an einem Punkt ergeben zusammen 1.\n\nEin Weg vom Start bis zum Ende heißt Pfad. Für die Anzahl der Pfade nimmst du die Ergebnisse aller Stufen miteinander mal.\n\nZwei Münzwürfe: 2 · 2 = 4 Pfade, nämlich KK, KZ, ZK, ZZ', ['drei Münzwürfe → 2 · 2 · 2 = 8 Pfade', '3 T-Shirts und 2 Hosen → 3 · 2 = 6 Möglichkeiten', '2 rote von 5 Kugeln → Ast „rot" mit 2/5, Ast „nicht rot" mit 3/5']),
			exercises: [
				choose('Eine Münze wird viermal geworfen. Wie viele Pfade hat das Baumdiagramm?', '16', ['4', '8', '32'], 'Jeder Wurf verdoppelt die Zahl der Pfade: 2 · 2 · 2 · 2 = 16. Auf 8 kommt, wer 4 · 2 rechnet.'),
				fill('Alle Äste, die vom selben Punkt ausgehen, haben zusammen die Wahrscheinlichkeit ___', ['1', 'eins', '100 %', '100%'], 'Irgendetwas muss auf jeder Stufe passieren, und „sicher" heißt 1, also 100 %.'),
				isFalse('Beim zweimaligen Würfeln hat das vollständige Baumdiagramm 12 Pfade.', null, 'Die Anzahlen werden malgenommen und nicht addiert: 6 · 6 = 36.'),
				match('Wie viele Pfade hat das Baumdiagramm?', [['dreimal eine Münze werfen', '8'], ['eine Münze werfen und einmal würfeln', '12'], ['ein Glücksrad mit drei Farben zweimal drehen', '9'], ['dreimal würfeln', '216']], '2 · 2 · 2 = 8, 2 · 6 = 12, 3 · 3 = 9 und 6 · 6 · 6 = 216.'),
				choose('In der Urne sind 4 rote und 6 blaue Kugeln. Wie groß ist die Wahrscheinlichkeit, zuerst eine rote zu ziehen?', '4/10 = 2/5', ['4/6 = 2/3', '6/10 = 3/5', '1/4'], 'Günstige durch alle Kugeln: 4 von 10. Wer 4/6 schreibt, vergleicht Rot nur mit Blau.'),
				fill('Von 5 Kugeln sind 3 rot. Du ziehst zweimal mit Zurücklegen. P(rot, rot) = ___/25', '9', '3/5 · 3/5 = 9/25. Weil die Kugel zurückkommt, sind es beim zweiten Mal wieder 3 von 5.'),
				order('Zeichne das Baumdiagramm für zwei Münzwürfe.', 'einen Startpunkt zeichnen | zwei Äste für den ersten Wurf: Kopf und Zahl | an beide Enden je zwei weitere Äste | die Pfade ablesen: KK, KZ, ZK, ZZ', 'Der Baum wächst Stufe für Stufe. Ablesen kannst du ihn erst, wenn er fertig ist.'),
				isFalse('Ziehst du ohne Zurücklegen, bleiben die Wahrscheinlichkeiten bei jedem Zug gleich.', null, 'Nach jedem Zug fehlt eine Kugel. Aus 3 von 5 wird dann zum Beispiel 2 von 4.')
			]
		},
		{
			type: 'practice',
			title: 'Die beiden Pfadregeln',
			minutes: 6,
			teach: tip('💡 UND heißt mal, ODER heißt plus', '1. Produktregel: Die Wahrscheinlichkeit eines Pfades ist das Produkt seiner Äste.\nP(Pfad) = p₁ · p₂\n\n2. Summenregel: Gehören mehrere Pfade zu einem Ereignis, addierst du sie.\nP(Ereignis) = P(Pfad 1) + P(Pfad 2)\n\nMerke: erst das eine UND dann das andere → mal\ndieser Pfad ODER jener → plus', ['zweimal Kopf → 1/2 · 1/2 = 1/4', 'zweimal dasselbe → KK oder ZZ → 1/4 + 1/4 = 1/2', 'Rot mit 0,2, zweimal hintereinander → 0,2 · 0,2 = 0,04']),
			exercises: [
				choose('Du gehst einen Pfad entlang. Was machst du mit den Wahrscheinlichkeiten an den Ästen?', 'multiplizieren', ['addieren', 'subtrahieren', 'dividieren'], 'Zwei Sechsen hintereinander sind seltener als eine. Malnehmen mit einer Zahl unter 1 macht kleiner, Addieren würde größer machen.'),
				fill('Wie wahrscheinlich ist bei zwei Würfen „erst eine 5, dann eine 6"? P = 1/___', '36', '1/6 · 1/6 = 1/36. Es ist einer von 36 gleich wahrscheinlichen Pfaden.'),
				isTrue('Bei zwei Münzwürfen kommt mit der Wahrscheinlichkeit 1/2 genau einmal Kopf.', 'Dazu gehören zwei Pfade: KZ und ZK. 1/4 + 1/4 = 1/2.'),
				match('Eine faire Münze wird geworfen. Welche Rechnung passt?', [['erst Kopf und dann Zahl', '0,5 · 0,5'], ['zweimal Kopf oder zweimal Zahl', '0,25 + 0,25'], ['drei Würfe, immer Kopf', '0,5 · 0,5 · 0,5'], ['zwei Würfe, mindestens einmal Kopf', '0,25 + 0,25 + 0,25']], 'Innerhalb eines Pfades wird malgenommen. Für mehrere Pfade werden die fertigen Produkte addiert.'),
				choose('Nico: „Zwei grüne, drei gelbe Kugeln, mit Zurücklegen. Wie wahrscheinlich ist erst Grün, dann Gelb?"', '6/25', ['5/25', '6/20', '12/25'], '2/5 · 3/5 = 6/25. Bei 12/25 ist auch die Reihenfolge Gelb, Grün dabei, und 6/20 gilt ohne Zurücklegen.'),
				fill('Level 1 schaffst du mit der Wahrscheinlichkeit 0,8 und danach Level 2 mit 0,5. Beide schaffst du mit der Wahrscheinlichkeit ___', ['0,4', '0.4', '0,40', '2/5', '40 %', '40%'], 'Erst Level 1 und dann Level 2: 0,8 · 0,5 = 0,4.'),
				order('Rot kommt mit 0,3, Blau mit 0,7. Wie wahrscheinlich ist bei zwei Drehungen genau einmal Rot? Berechne die Pfade in der Reihenfolge, in der sie genannt sind.', 'Pfade: Rot–Blau und Blau–Rot | Rot–Blau: 0,3 · 0,7 = 0,21 | Blau–Rot: 0,7 · 0,3 = 0,21 | 0,21 + 0,21 = 0,42', 'Rot kann zuerst oder zuletzt kommen, darum gibt es zwei Pfade. Sie sind gleich wahrscheinlich, weil beim Malnehmen die Reihenfolge egal ist.'),
				isTrue('Alle Pfade eines Baumdiagramms haben zusammen die Wahrscheinlichkeit 1.', 'Einer der Pfade tritt sicher ein. So kannst du einen fertigen Baum prüfen.'),
				choose('Ein Glücksrad hat vier gleich große Felder, eines davon ist golden. Wie wahrscheinlich ist dreimal Gold?', '1/64', ['1/12', '3/4', '3/64'], '1/4 · 1/4 · 1/4 = 1/64. Wer die Nenner mit 3 malnimmt, landet bei 1/12.')
			]
		},
		{
			type: 'practice',
			title: 'Mindestens einmal: das Gegenereignis',
			minutes: 6,
			teach: tip('💡 Rückwärts geht es schneller', 'Das Gegenereignis Ā tritt genau dann ein, wenn A nicht eintritt:\nP(Ā) = 1 − P(A)\n\n„Mindestens einmal" hat viele Pfade, „keinmal" nur einen. Darum:\nP(mindestens einmal) = 1 − P(keinmal)\n\nBeispiel: mindestens eine Sechs in drei Würfen\nP(keine Sechs) = 5/6 · 5/6 · 5/6 = 125/216\nP(mindestens eine) = 1 − 125/216 = 91/216 ≈ 42,1 %', ['P(A) = 0,3 → P(Ā) = 0,7', 'zwei Münzwürfe, mindestens einmal Kopf → 1 − 1/4 = 3/4', 'Gegenereignis zu „alle pünktlich" → „mindestens einer zu spät"']),
			exercises: [
				choose('Ein Ereignis A hat die Wahrscheinlichkeit 0,35. Wie groß ist P(Ā)?', '0,65', ['−0,65', '0,75', '1,35'], '1 − 0,35 = 0,65. Eine Wahrscheinlichkeit ist nie negativ und nie größer als 1.'),
				fill('Du würfelst zweimal. Mit der Wahrscheinlichkeit 25/36 kommt keine Sechs, mindestens eine Sechs also mit ___/36', '11', '36/36 − 25/36 = 11/36. Das sind etwas weniger als 12/36, denn der Pfad „zwei Sechsen" zählt nur einmal.'),
				isTrue('Bei drei Münzwürfen kommt mit der Wahrscheinlichkeit 7/8 mindestens einmal Kopf.', 'Nur einer der acht Pfade enthält keinen Kopf, nämlich ZZZ. 1 − 1/8 = 7/8.'),
				match('Du würfelst dreimal. Finde das Gegenereignis.', [['mindestens eine Sechs', 'keine Sechs'], ['nur Sechsen', 'mindestens eine andere Zahl'], ['höchstens eine Sechs', 'zwei oder drei Sechsen']], 'Ereignis und Gegenereignis decken zusammen alles ab und überschneiden sich nicht.'),
				choose('Karim: „An jedem der drei Zelttage regnet es mit 0,2, unabhängig voneinander." Wie wahrscheinlich wird das Zelt mindestens einmal nass?', '0,488', ['0,008', '0,512', '0,600'], 'Trocken bleibt es mit 0,8 · 0,8 · 0,8 = 0,512, und 1 − 0,512 = 0,488. Wer 3 · 0,2 rechnet, zählt Tage doppelt.'),
				fill('In einer Woche fällt mit der Wahrscheinlichkeit 0,271 mindestens eine Sportstunde aus. Keine fällt aus mit der Wahrscheinlichkeit ___', ['0,729', '0.729', '72,9 %', '72,9%'], '„Keine" ist das Gegenereignis zu „mindestens eine": 1 − 0,271 = 0,729.'),
				order('Wie wahrscheinlich ist mindestens eine Sechs in vier Würfen?', 'Gegenereignis: keine Sechs | P(keine Sechs) = (5/6)⁴ = 625/1296 | P(mindestens eine) = 1 − 625/1296 | P(mindestens eine) = 671/1296 ≈ 51,8 %', 'Statt 15 günstiger Pfade rechnest du nur einen aus und ziehst ihn von 1 ab.'),
				isTrue('Ein Los gewinnt mit der Wahrscheinlichkeit 0,15. Dann ist es mit der Wahrscheinlichkeit 0,85 eine Niete.', 'Gewinn und Niete sind Gegenereignisse. Zusammen ergeben sie 1.')
			]
		},
		{
			type: 'mixed',
			title: 'Ziehen ohne Zurücklegen',
			minutes: 6,
			teach: tip('💡 Der zweite Zug merkt sich den ersten', 'In der Urne liegen 5 rote und 3 blaue Kugeln.\n\nErster Zug: P(rot) = 5/8, P(blau) = 3/8\n\nZweiter Zug, wenn Rot gezogen wurde:\n• Es sind noch 7 Kugeln da, 4 davon rot.\n• P(rot) = 4/7, P(blau) = 3/7\n\nDer Nenner sinkt immer um 1, der Zähler nur bei der gezogenen Farbe. Die Pfadregeln gelten wie gewohnt.', ['zweimal Rot → 5/8 · 4/7 = 20/56 = 5/14', 'zweimal Blau → 3/8 · 2/7 = 6/56 = 3/28', 'erst Rot, dann Blau → 5/8 · 3/7 = 15/56']),
			exercises: [
				choose('Von 6 Socken in der Schublade sind 4 schwarz. Du greifst im Dunkeln zwei heraus. Wie wahrscheinlich sind beide schwarz?', '12/30 = 2/5', ['12/36 = 1/3', '16/36 = 4/9', '7/11'], '4/6 · 3/5 = 12/30. Bei 16/36 hättest du die erste Socke zurückgelegt.'),
				fill('In der Tüte sind 9 Bonbons, 4 davon mit Zitrone. Nico isst ein Zitronenbonbon. Das nächste schmeckt mit der Wahrscheinlichkeit 3/___ wieder nach Zitrone.', '8', 'Eines fehlt: Von 9 bleiben 8, und von 4 Zitronenbonbons bleiben 3.'),
				isFalse('Beim Ziehen ohne Zurücklegen sind die Züge unabhängig voneinander.', null, 'Der erste Zug verändert den Inhalt der Urne und damit die Chancen des zweiten. Unabhängig sind die Züge mit Zurücklegen.'),
				match('In der Urne sind 6 rote und 2 grüne Kugeln. Du ziehst zwei ohne Zurücklegen.', [['beide rot', '30/56 = 15/28'], ['beide grün', '2/56 = 1/28'], ['zwei verschiedene Farben', '24/56 = 3/7'], ['zweimal dieselbe Farbe', '4/7']], '6/8 · 5/7 und 2/8 · 1/7 für gleiche Farben. Bei verschiedenen gibt es zwei Pfade mit je 12/56.'),
				choose('Mila: „Drei rote und zwei blaue Karten, ich ziehe zwei." Wie wahrscheinlich hat sie verschiedene Farben?', '12/20 = 3/5', ['6/20 = 3/10', '8/20 = 2/5', '12/25'], 'Rot–Blau und Blau–Rot haben je 3/5 · 2/4 = 6/20. Wer nur einen Pfad nimmt, erhält die Hälfte.'),
				fill('Unter 10 Karten sind 4 Joker. Du ziehst zwei ohne Zurücklegen. P(erst Joker, dann kein Joker) = ___/90', '24', '4/10 · 6/9 = 24/90. Die 6 anderen Karten sind beim zweiten Zug noch alle da.'),
				order('7 weiße und 3 schwarze Kugeln, zwei Züge ohne Zurücklegen. Wie wahrscheinlich ist mindestens eine schwarze?', 'Gegenereignis: zwei weiße Kugeln | P(weiß, weiß) = 7/10 · 6/9 | P(weiß, weiß) = 42/90 = 7/15 | P(mindestens eine schwarze) = 1 − 7/15 = 8/15', '„Mindestens eine" ruft nach dem Gegenereignis. Danach hilft die Produktregel mit dem kleineren zweiten Nenner.'),
				isTrue('Auch ohne Zurücklegen ergeben alle Pfade zusammen 1.', 'Die Äste ändern sich, aber an jedem Punkt ergeben sie wieder 1. Irgendein Pfad tritt immer ein.')
			]
		},
		{
			type: 'mixed',
			title: 'Wenn du schon etwas weißt',
			minutes: 6,
			teach: tip('💡 Bedingte Wahrscheinlichkeit', 'P(A|B) ist die Wahrscheinlichkeit von A, wenn B schon eingetreten ist. Lies: „P von A unter der Bedingung B".\n\nP(A|B) = P(A∩B) ÷ P(B)\n(A∩B: Beides tritt ein.)\n\n• Du betrachtest nur noch die Fälle, in denen B gilt.\n• Im Baumdiagramm stehen diese Werte an den Ästen der zweiten Stufe.\n• Unabhängigkeit heißt: Das Wissen über B ändert nichts, also P(A|B) = P(A). Dann ist P(A∩B) = P(A) · P(B).', ['P(A∩B) = 0,2 und P(B) = 0,5 → P(A|B) = 0,4', 'Würfel: P(4 | gerade Zahl) → 1 von 3 Fällen → 1/3', 'P(A) = 0,5, P(B) = 0,3, unabhängig → P(A∩B) = 0,15']),
			exercises: [
				choose('Was bedeutet P(A|B)?', 'Wahrscheinlichkeit von A, wenn B eingetreten ist', ['Wahrscheinlichkeit von B, wenn A eingetreten ist', 'Wahrscheinlichkeit, dass A und B eintreten', 'Wahrscheinlichkeit, dass A oder B eintritt'], 'Hinter dem Strich steht, was du schon weißt. Davor steht, wonach du fragst.'),
				fill('P(A∩B) = 0,12 und P(B) = 0,4. Dann ist P(A|B) = ___', ['0,3', '0.3', '3/10', '30 %', '30%'], '0,12 ÷ 0,4 = 0,3. Geteilt wird durch die Wahrscheinlichkeit dessen, was du schon weißt.'),
				isTrue('Sind A und B unabhängig, dann ist P(A|B) = P(A).', 'Dass B eingetreten ist, verrät dann nichts über A. Der Würfel weiß nicht, was die Münze zeigt.'),
				match('Einmal würfeln: Wie groß sind die bedingten Wahrscheinlichkeiten?', [['P(6 | gerade Zahl)', '1/3'], ['P(2 | Primzahl)', '1/3'], ['P(gerade Zahl | größer als 3)', '2/3']], 'Zähle nur die Fälle hinter dem Strich: 2, 4, 6 sind gerade, 2, 3, 5 sind Primzahlen, und größer als 3 sind 4, 5, 6.'),
				choose('Hana: „40 % der Klasse spielen ein Instrument, 20 % singen im Chor, 10 % machen beides." Wie viel Prozent der Instrumentalisten singen im Chor?', '25 %', ['4 %', '10 %', '50 %'], '0,1 ÷ 0,4 = 0,25. Bei 50 % hast du andersherum gefragt, nämlich wie viele Chorkinder ein Instrument spielen.'),
				fill('Der Bus kommt mit 0,3 zu spät, die erste Stunde fällt unabhängig davon mit 0,2 aus. Beides zugleich passiert mit der Wahrscheinlichkeit ___', ['0,06', '0.06', '6 %', '6%'], 'Bei Unabhängigkeit wird malgenommen: 0,3 · 0,2 = 0,06. Das wäre der perfekte Morgen.'),
				order('Bekannt sind P(A∩B) = 0,15 und P(B) = 0,6. Berechne die Wahrscheinlichkeit von A unter der Bedingung B.', 'P(A|B) | = P(A∩B) ÷ P(B) | = 0,15 ÷ 0,6 | = 0,25', 'B ist schon sicher, also zählt nur noch dieser Teil: Von 0,6 gehören 0,15 auch zu A, und das ist ein Viertel.'),
				isFalse('P(A|B) und P(B|A) sind immer gleich groß.', null, 'Wer einen Dackel hat, hat sicher einen Hund. Wer einen Hund hat, hat aber nur selten einen Dackel.')
			]
		},
		{
			type: 'boss',
			title: 'Meisterprüfung: Wahrscheinlichkeit',
			minutes: 7,
			teach: tip('🏆 Zusammenfassung', '• Baumdiagramm: Die Äste an jedem Punkt ergeben zusammen 1.\n• Produktregel: Entlang eines Pfades wird multipliziert.\n• Summenregel: Mehrere Pfade werden addiert.\n• Gegenereignis: P(Ā) = 1 − P(A)\n• Ohne Zurücklegen ändern sich die Äste nach jedem Zug.\n• Bedingte Wahrscheinlichkeit: P(A|B) = P(A∩B) ÷ P(B)', ['P(mindestens einmal) = 1 − P(keinmal)', 'Zeichne zuerst den Baum, auch wenn es nur eine Skizze ist.', 'Frage dich vor dem Rechnen: mit oder ohne Zurücklegen?']),
			exercises: [
				choose('Von 8 Kugeln sind 5 rot. Du ziehst zweimal mit Zurücklegen. Wie wahrscheinlich ist zweimal Rot?', '25/64', ['10/16', '10/64', '20/56'], '5/8 · 5/8 = 25/64. Der Bruch 20/56 gehört zum Ziehen ohne Zurücklegen.'),
				fill('Vier Münzwürfe: Mindestens einmal Kopf kommt mit der Wahrscheinlichkeit ___/16', '15', 'Nur der Pfad ZZZZ enthält keinen Kopf: 16/16 − 1/16 = 15/16.'),
				isTrue('Bei einem fairen Würfel sind gerade und ungerade Zahlen gleich wahrscheinlich.', 'Je drei von sechs gleich wahrscheinlichen Ergebnissen: 2, 4, 6 und 1, 3, 5.'),
				match('Welches Gesetz steht hinter der Formel?', [['P(Pfad) = p₁ · p₂', 'Produktregel'], ['P(Ereignis) = P(Pfad 1) + P(Pfad 2)', 'Summenregel'], ['P(Ā) = 1 − P(A)', 'Regel vom Gegenereignis'], ['P(A∩B) ÷ P(B)', 'bedingte Wahrscheinlichkeit']], 'Mal für einen Pfad, plus für mehrere, eins minus für das Gegenteil, geteilt für die Bedingung.'),
				choose('Ein Glücksrad zeigt mit 0,4 Grün. Wie wahrscheinlich ist dreimal Grün hintereinander?', '0,064', ['0,120', '0,160', '1,200'], '0,4 · 0,4 · 0,4 = 0,064. Nach nur zwei Drehungen wären es 0,160. Mehr als 1 ist unmöglich.'),
				fill('5 rote und 4 blaue Kugeln, zwei Züge ohne Zurücklegen: P(erst rot, dann blau) = ___/72', '20', '5/9 · 4/8 = 20/72. Beim zweiten Zug sind noch 8 Kugeln da, darunter alle 4 blauen.'),
				order('Du triffst den Korb mit 0,4. Wie wahrscheinlich triffst du bei drei Versuchen mindestens einmal?', 'Gegenereignis: kein Treffer | P(kein Treffer) = 0,6³ = 0,216 | P(mindestens ein Treffer) = 1 − 0,216 | P(mindestens ein Treffer) = 0,784', 'Daneben geht jeder Wurf mit 1 − 0,4 = 0,6. Dreimal daneben ist nur ein Pfad.'),
				isTrue('„Mindestens ein Treffer" und „kein Treffer" sind Gegenereignisse.', 'Eines von beiden tritt sicher ein, beide zugleich nie.'),
				choose('Prof. Euklid: „In einer Gruppe von 22 Personen haben mit 52,4 % alle verschiedene Geburtstage, bei 23 Personen mit 49,3 %. Ab wie vielen ist ein doppelter Geburtstag wahrscheinlicher als keiner?"', '23', ['22', '183', '366'], '1 − 0,493 = 0,507, also mehr als die Hälfte. Erstaunlich wenige, aber 23 Personen bilden schon 253 Paare.'),
				fill('Deniz: „Bei ODER muss ich die Pfade addieren, bei UND die Äste ___."', ['multiplizieren', 'malnehmen', 'mal nehmen'], 'Ein Pfad ist ein UND: erst das eine, dann das andere. Seine Äste werden malgenommen.')
			]
		}
	]
});
