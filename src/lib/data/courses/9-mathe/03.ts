/*
 * Builds a German-language maths chapter on powers and roots as plain nested data and hands it to
 * chapter() while the module loads, so the default export is whatever that call returns. A framing
 * story and a vocabulary list come first, then six lessons that each pair a tip with a run of
 * exercises. The order of lessons carries the teaching: the laws for equal bases are extended to
 * zero and negative exponents, then to fractional ones, which justify the root rules and the
 * handling of powers of ten. The closing boss lesson mixes all of these, so moving a lesson
 * forward would use rules before they are taught.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, tip } from '$lib/data/authoring';

/**
 * Solutions sit in fixed argument positions: choose takes the right answer second and the wrong
 * ones as an array, isTrue has its explanation second, isFalse has null there and the explanation
 * third. Order strings list the steps already solved, divided by spaced bars. Wrong options are
 * often worked slips that the explanation cites, so change numbers, options and explanation
 * together: (4 · 10³) · (5 · 10⁶) gives 20 · 10⁹, normalised to 2 · 10¹⁰, while 2 · 10⁹ drops the
 * shift. The millimetre gap stores its answer with a keyboard hyphen, -3, although the prose uses
 * the typographic minus.
 */
export default chapter({
	number: 3,
	title: 'Potenzen und Wurzeln — Rechengesetze',
	description: 'Du rechnest mit Potenzgesetzen, negativen und gebrochenen Exponenten, vereinfachst Wurzeln und schreibst riesige und winzige Zahlen mit Zehnerpotenzen.',
	icon: '🔢',
	minutes: 30,
	grammarTopics: ['Potenzgesetze', 'Wurzeln', 'Rationale Exponenten', 'Vereinfachen', 'Negative Exponenten', 'Zehnerpotenzen'],
	story: {
		character: 'Karim Saleh',
		location: 'Euklid-Akademie, Forschungslabor',
		scene: 'Prof. Euklid stellt eine Petrischale auf den Labortisch. „Ein Projekt mit der Biologie: Diese Bakterien verdoppeln sich jede Stunde." Karim fragt sofort: „Wie viele werden in zehn Stunden aus einem einzigen?" Mila rechnet: „Zehnmal verdoppeln, also 2¹⁰." Deniz hat es: „1024!" Hana überlegt: „Und wenn ich die Zahl kenne und zurückwill?" „Dann hilft dir eine Wurzel", sagt Prof. Euklid. Nico rückt vom Tisch ab: „Lernen wir bitte die Potenzgesetze, bevor das Zeug aus der Schale wächst."',
		translation: 'Prof. Euklid puts a Petri dish on the laboratory table. "A project with the biology department: these bacteria double every hour." Karim asks at once: "How many will a single one become in ten hours?" Mila calculates: "Doubled ten times, so 2¹⁰." Deniz has it: "1024!" Hana wonders: "And if I know the number and want to go back?" "Then a root will help you," says Prof. Euklid. Nico moves away from the table: "Let\'s please learn the laws of powers before that stuff grows out of the dish."',
		words: [
			['die Potenz', 'power'],
			['der Exponent', 'exponent / index'],
			['die Basis', 'base'],
			['die Wurzel', 'root'],
			['das Potenzgesetz', 'law of powers']
		]
	},
	vocabulary: [
		['die Potenz', 'power', { example: '2⁵ ist eine Potenz mit dem Wert 32.' }],
		['der Exponent', 'exponent', { example: 'In 2⁵ ist 5 der Exponent.' }],
		['die Basis', 'base', { example: 'In 2⁵ ist 2 die Basis.' }],
		['die Wurzel', 'root', { example: 'Die dritte Wurzel aus 8 ist 2, denn 2³ = 8.' }],
		['das Potenzgesetz', 'law of powers', { example: 'Ein Potenzgesetz lautet aᵐ · aⁿ = aᵐ⁺ⁿ.' }],
		['der rationale Exponent', 'rational exponent', { example: 'Der rationale Exponent 1/2 steht für die Quadratwurzel.' }],
		['die Zehnerpotenz', 'power of ten', { example: 'Eine Million ist die Zehnerpotenz 10⁶.' }],
		['der Kehrwert', 'reciprocal', { example: 'Der Kehrwert von 4 ist 1/4.' }],
		['die wissenschaftliche Schreibweise', 'scientific notation', { example: 'In wissenschaftlicher Schreibweise ist 4500 gleich 4,5 · 10³.' }],
		['vereinfachen', 'to simplify', { example: '√12 kannst du zu 2√3 vereinfachen.' }]
	],
	lessons: [
		{
			type: 'vocab',
			title: 'Drei Gesetze für gleiche Basen',
			minutes: 5,
			teach: tip('💡 Die Potenzgesetze', 'In aⁿ heißt a Basis und n Exponent. Der Exponent zählt, wie oft die Basis als Faktor dasteht: a³ = a · a · a\n\nBei gleicher Basis (nicht 0) gilt:\n• Malnehmen: aᵐ · aⁿ = aᵐ⁺ⁿ, Exponenten addieren\n• Teilen: aᵐ ÷ aⁿ = aᵐ⁻ⁿ, Exponenten subtrahieren\n• Potenz einer Potenz: (aᵐ)ⁿ, Exponenten malnehmen\n\nGehört der Exponent zu einer Klammer, gilt er für jeden Faktor: (a · b)ⁿ = aⁿ · bⁿ\nEin x ohne Exponent ist x¹.', ['x² · x³ = (x · x) · (x · x · x) = x⁵', 'x⁶ ÷ x² → x⁴', '(x²)³ = x² · x² · x² = x⁶']),
			exercises: [
				choose('Vereinfache x³ · x⁵.', 'x⁸', ['x¹⁵', '2x⁸', 'x²'], 'Drei Faktoren x und noch einmal fünf ergeben acht. Multipliziert werden die Exponenten nur bei (x³)⁵.'),
				fill('Ergänze den Exponenten: a⁹ ÷ a³ = a^___', '6', 'Beim Teilen werden die Exponenten subtrahiert: 9 − 3 = 6. Drei der neun Faktoren kürzen sich weg.'),
				isFalse('(x⁴)² ist dasselbe wie x⁶.', null, 'x⁴ steht zweimal da: x⁴ · x⁴ = x⁸. Bei der Potenz einer Potenz werden die Exponenten malgenommen.'),
				match('Vereinfache zu einer einzigen Potenz.', [['x⁵ · x²', 'x⁷'], ['x⁵ ÷ x²', 'x³'], ['(x⁵)²', 'x¹⁰'], ['x⁵ · x', 'x⁶']], 'Der Reihe nach: 5 + 2, 5 − 2, 5 · 2 und 5 + 1. Das einzelne x hat den Exponenten 1.'),
				choose('Was passiert mit den Exponenten, wenn du Potenzen mit gleicher Basis teilst?', 'Sie werden subtrahiert.', ['Sie werden dividiert.', 'Sie werden addiert.', 'Sie werden multipliziert.'], 'Beim Teilen kürzen sich Faktoren weg: x⁸ ÷ x² = x⁶. Wer die Exponenten teilt, käme auf x⁴.'),
				fill('Karims Bakterien wachsen auf das 2⁵-Fache und danach noch einmal auf das 2³-Fache. Zusammen ist es das 2^___-Fache.', '8', '2⁵ · 2³ hat 5 + 3 = 8 Faktoren. Das ist das 256-Fache.'),
				order('Vereinfache Schritt für Schritt.', '(a³)² · a⁴ ÷ a⁵ | = a⁶ · a⁴ ÷ a⁵ | = a¹⁰ ÷ a⁵ | = a⁵', 'Zuerst die Klammer, dann von links nach rechts: 3 · 2 = 6, 6 + 4 = 10, 10 − 5 = 5.'),
				isTrue('Statt 2³ · 5³ darfst du 10³ schreiben.', 'Gleiche Exponenten erlauben es, die Basen malzunehmen: 8 · 125 = 1000.'),
				choose('Für (2a)³ gibt es zwei gleichwertige Schreibweisen. Welches Paar stimmt?', '2³ · a³ und 8a³', ['2 · a³ und 2a³', '3 · 2a und 6a', '2³ · a und 8a'], 'Der Exponent gilt für beide Faktoren der Klammer, und 2³ ist 8. Ohne Klammer, bei 2a³, gälte er nur für a.'),
				fill('Ergänze den Exponenten: (b⁴)³ = b^___', '12', 'b⁴ · b⁴ · b⁴ hat 4 + 4 + 4 Faktoren, kurz 4 · 3 = 12.')
			]
		},
		{
			type: 'practice',
			title: 'Null und Minus im Exponenten',
			minutes: 6,
			teach: tip('💡 Immer durch die Basis teilen', '2³ = 8\n2² = 4\n2¹ = 2\n2⁰ = 1\n2⁻¹ = 1/2\n2⁻² = 1/4\n\nVon Zeile zu Zeile wird durch 2 geteilt. Für a ≠ 0 gilt deshalb:\n• a⁰ = 1\n• a⁻ⁿ = 1/aⁿ, also der Kehrwert von aⁿ\n\n0⁰ ist nicht definiert, und 0⁻¹ auch nicht, denn durch 0 darfst du nicht teilen.', ['10⁻² = 1/100 = 0,01', 'x² · x⁻⁵ → x⁻³', '6⁰ = 1']),
			exercises: [
				choose('Welchen Wert hat 7⁰?', '1', ['0', '7', '−7'], '7¹ ÷ 7¹ ist 1, und nach dem Gesetz ist es 7⁰. Auf 0 kommt, wer 7 · 0 rechnet.'),
				fill('Schreibe als Bruch: 5⁻² = 1/___', '25', 'Das Minus macht den Kehrwert, die 2 das Quadrat: 1/5² = 1/25.'),
				isFalse('10⁻³ ist eine negative Zahl.', null, '10⁻³ = 0,001 ist klein, aber positiv. Das Minus im Exponenten heißt „Kehrwert" und nicht „unter null".'),
				match('Welche Werte gehören zusammen?', [['2⁻³', '1/8'], ['3⁻²', '1/9'], ['10⁻¹', '0,1'], ['4⁻¹', '0,25']], 'Bilde den Kehrwert der Potenz mit positivem Exponenten: 2³ = 8, 3² = 9, 10¹ = 10, 4¹ = 4.'),
				choose('Vereinfache x⁷ · x⁻³.', 'x⁴', ['x¹⁰', 'x⁻²¹', 'x⁻⁴'], 'Auch negative Exponenten werden addiert: 7 + (−3) = 4. Wer das Minus übersieht, kommt auf x¹⁰.'),
				fill('Ein Millimeter ist ein Tausendstel Meter. Schreibe 1/1000 als Potenz: 10^___', '-3', '1000 = 10³, und der Kehrwert bekommt ein Minus in den Exponenten: 10⁻³.'),
				order('Rechne bis zum Bruch.', '2³ · 2⁻⁵ | = 2⁻² | = 1/2² | = 1/4', 'Erst die Exponenten addieren: 3 + (−5) = −2. Dann wird aus dem Minus der Kehrwert.'),
				isFalse('0⁰ hat den Wert 1.', null, 'a⁰ = 1 gilt nur für a ≠ 0. Die Begründung a ÷ a = 1 scheitert bei null, darum ist 0⁰ nicht definiert.'),
				choose('Wie heißt 10⁻⁴ als Dezimalzahl?', '0,0001', ['0,001', '0,00001', '−0,0001'], '10⁴ = 10.000, der Kehrwert ist ein Zehntausendstel. Die 1 steht also an der vierten Stelle hinter dem Komma.')
			]
		},
		{
			type: 'practice',
			title: 'Wurzeln sind Potenzen',
			minutes: 6,
			teach: tip('💡 Brüche im Exponenten', 'Die n-te Wurzel macht „hoch n" rückgängig. Für a ≥ 0 gilt:\n\n• √a = a^(1/2)\n• ⁿ√a = a^(1/n)\n• ⁿ√(aᵐ) = a^(m/n)\n\nDer Nenner nennt die Wurzel, der Zähler die Potenz. Am leichtesten ziehst du zuerst die Wurzel.\n\nDie Potenzgesetze gelten weiter, darum auch:\n√a · √b = √(a · b) für a, b ≥ 0', ['³√8 = 2, denn 2³ = 8', '4^(3/2) = (√4)³ = 2³ = 8', '√20 = √(4 · 5) = 2√5']),
			exercises: [
				choose('Schreibe √7 als Potenz.', '7^(1/2)', ['7²', '7^(−2)', '7^(−1/2)'], '7^(1/2) · 7^(1/2) = 7¹, und genau das leistet √7 auch. Ein Minus im Exponenten gäbe den Kehrwert.'),
				fill('Ein Würfel hat 125 cm³. Seine Kante misst ³√125 cm, also ___ cm.', '5', 'Gesucht ist die Zahl, deren dritte Potenz 125 ist: 5 · 5 · 5 = 125.'),
				isFalse('⁴√81 hat den Wert 9.', null, '9² = 81, aber gefragt ist „hoch 4": 3⁴ = 81, also ist ⁴√81 = 3.'),
				match('Welcher Exponent passt zu welcher Wurzel? (x > 0)', [['³√x', 'x^(1/3)'], ['³√(x²)', 'x^(2/3)'], ['√(x³)', 'x^(3/2)'], ['⁴√(x³)', 'x^(3/4)']], 'Die Zahl an der Wurzel wird zum Nenner, der Exponent darunter zum Zähler. Bei √ steht unsichtbar eine 2.'),
				choose('Berechne 8^(2/3).', '4', ['6', '16', '64'], 'Erst die dritte Wurzel, dann das Quadrat: (³√8)² = 2² = 4. Auf 64 kommt, wer nur quadriert.'),
				fill('Fasse unter einer Wurzel zusammen: √5 · √45 = √___', '225', '5 · 45 = 225. Praktisch: √225 ist genau 15.'),
				order('Berechne die Potenz.', '27^(2/3) | = (³√27)² | = 3² | = 9', 'Der Nenner 3 wird zur dritten Wurzel, der Zähler 2 zum Quadrat.'),
				isTrue('Für a ≥ 0 und b ≥ 0 ist √a · √b dasselbe wie √(a · b).', 'Zum Beispiel √4 · √9 = 2 · 3 = 6 und √36 = 6. Aus negativen Zahlen gäbe es keine reelle Wurzel.'),
				choose('Ziehe den quadratischen Faktor aus √45 heraus.', '3√5', ['9√5', '5√3', '3√15'], '√45 = √(9 · 5) = √9 · √5. Vor der Wurzel steht √9 = 3 und nicht die 9 selbst.')
			]
		},
		{
			type: 'mixed',
			title: 'Aufräumen unter der Wurzel',
			minutes: 6,
			teach: tip('💡 Wurzelterme vereinfachen', '• Produkt: √a · √b = √(a · b)\n• Quotient: √a ÷ √b = √(a ÷ b), b > 0\n• Größten quadratischen Faktor herausziehen: √48 = √(16 · 3) = 4√3\n• Gleiche Wurzeln zusammenfassen: 2√3 + 4√3 = 6√3\n• Wurzel mal sich selbst: √a · √a = a\n• Nenner ohne Wurzel: Bruch mit der Wurzel erweitern\n\nVorsicht: Für Summen gibt es keine solche Regel!', ['√75 = √(25 · 3) = 5√3', '1/√2 → erweitert mit √2 → √2/2', '√18 ÷ √2 = √9 = 3']),
			exercises: [
				choose('Vereinfache √72 so weit wie möglich.', '6√2', ['3√8', '2√18', '36√2'], '36 ist der größte quadratische Faktor: √(36 · 2) = 6√2. In 3√8 und 2√18 steckt noch ein Quadrat, 4 oder 9.'),
				fill('Fasse zusammen: 4√3 + 5√3 = ___√3', '9', 'Wie bei 4 Äpfeln und 5 Äpfeln: Die Wurzel bleibt, gezählt wird davor.'),
				isFalse('Nico rechnet richtig: √9 + √16 = √25.', null, '√9 + √16 = 3 + 4 = 7, aber √25 = 5. Eine Summe darfst du nicht unter eine Wurzel ziehen.'),
				match('Welche Terme sind gleich?', [['√8', '2√2'], ['√12', '2√3'], ['√18', '3√2'], ['√27', '3√3']], 'Zerlege mit 4 oder 9: 8 = 4 · 2, 12 = 4 · 3, 18 = 9 · 2, 27 = 9 · 3.'),
				choose('Wie lautet √11 · √11 ganz vereinfacht?', '11', ['√121', '√22', '2√11'], 'Die Wurzel aus 11 ist die Zahl, deren Quadrat 11 ist. √121 stimmt zwar, ist aber noch nicht ausgerechnet.'),
				fill('Mache den Nenner frei von Wurzeln: 6/√5 = 6√5/___', '5', 'Oben und unten wird mit √5 malgenommen. Im Nenner steht dann √5 · √5 = 5.'),
				order('Fasse die beiden Wurzeln zusammen.', '√50 + √8 | = √(25 · 2) + √(4 · 2) | = 5√2 + 2√2 | = 7√2', 'Erst nach dem Herausziehen sieht man, dass beide Terme √2 enthalten.'),
				isTrue('Für a ≥ 0 und b > 0 ist √a ÷ √b dasselbe wie √(a ÷ b).', 'Zum Beispiel √36 ÷ √4 = 6 ÷ 2 = 3 und √9 = 3. Nur b = 0 ist verboten, denn dann würdest du durch null teilen.')
			]
		},
		{
			type: 'mixed',
			title: 'Vom Bakterium bis zur Sonne',
			minutes: 6,
			teach: tip('💡 Die wissenschaftliche Schreibweise', 'Sehr große und sehr kleine Zahlen schreibst du als a · 10ⁿ mit 1 ≤ a < 10. Vor dem Komma steht also genau eine Ziffer, und die ist nicht 0.\n\n• Große Zahl: Komma nach links, positiver Exponent\n• Kleine Zahl: Komma nach rechts, negativer Exponent\n• Malnehmen: Zahlen malnehmen, Exponenten addieren\n• Teilen: Zahlen teilen, Exponenten subtrahieren\n\nIst das Ergebnis vorn 10 oder größer, rückst du das Komma noch einmal.', ['150.000.000 km = 1,5 · 10⁸ km, so weit ist es etwa zur Sonne', '0,002 = 2 · 10⁻³', '(6 · 10⁴) · (3 · 10²) = 18 · 10⁶ = 1,8 · 10⁷']),
			exercises: [
				choose('Karim misst unter dem Mikroskop 0,000045 m. Wie heißt das in wissenschaftlicher Schreibweise?', '4,5 · 10⁻⁵ m', ['45 · 10⁻⁶ m', '4,5 · 10⁻⁴ m', '4,5 · 10⁵ m'], 'Das Komma rückt fünf Stellen nach rechts bis hinter die 4. Bei 45 · 10⁻⁶ stimmt der Wert, aber vor dem Komma stehen zwei Ziffern.'),
				fill('Ein Video hat 38.000.000 Aufrufe. Das sind 3,8 · 10^___ Aufrufe.', '7', 'Von der letzten Ziffer bis hinter die 3 rückt das Komma sieben Stellen nach links.'),
				isFalse('In wissenschaftlicher Schreibweise wird aus 0,007 die Zahl 7 · 10⁻².', null, 'Das Komma muss drei Stellen rücken: 0,007 = 7 · 10⁻³. 7 · 10⁻² wäre 0,07.'),
				match('Welche Schreibweise passt?', [['52.000', '5,2 · 10⁴'], ['520.000', '5,2 · 10⁵'], ['0,52', '5,2 · 10⁻¹'], ['0,0052', '5,2 · 10⁻³']], 'Zähle, um wie viele Stellen das Komma bis hinter die 5 rückt. Nach links zählt positiv, nach rechts negativ.'),
				choose('Berechne (4 · 10³) · (5 · 10⁶) in wissenschaftlicher Schreibweise.', '2 · 10¹⁰', ['20 · 10⁹', '2 · 10⁹', '2 · 10¹⁹'], '4 · 5 = 20 und 3 + 6 = 9. Aus 20 · 10⁹ wird 2 · 10¹⁰, denn vorn darf nur eine Ziffer stehen.'),
				fill('Teile: (8 · 10⁷) ÷ (2 · 10³) = ___ · 10⁴', '4', 'Vorn wird geteilt: 8 ÷ 2 = 4. Die Exponenten werden subtrahiert: 7 − 3 = 4.'),
				order('So kommst du von der Dezimalzahl zur Zehnerpotenz.', '0,00036 | Komma bis hinter die 3 rücken: 3,6 | Stellen zählen: 4 nach rechts | 3,6 · 10⁻⁴', 'Zählen kannst du erst, wenn feststeht, wohin das Komma soll. Nach rechts gerückt heißt: negativer Exponent.'),
				isTrue('Quadrierst du 3 · 10⁴, erhältst du 9 · 10⁸.', 'Das Quadrat gilt für beide Faktoren: 3² = 9, und aus 10⁴ wird 10⁸.')
			]
		},
		{
			type: 'boss',
			title: 'Meisterprüfung: Potenzen und Wurzeln',
			minutes: 7,
			teach: tip('🏆 Zusammenfassung', '1. Gleiche Basis: beim Malnehmen Exponenten addieren, beim Teilen subtrahieren\n2. Potenz einer Potenz: Exponenten malnehmen\n3. a⁰ = 1 und a⁻ⁿ = 1/aⁿ für a ≠ 0\n4. Rationaler Exponent: a^(m/n) = ⁿ√(aᵐ) für a > 0\n5. √a · √b = √(a · b), aber keine Regel für Summen\n6. Wissenschaftliche Schreibweise: a · 10ⁿ mit 1 ≤ a < 10', ['(x⁻²)³ → x⁻⁶ = 1/x⁶', '9^(3/2) = (√9)³ = 3³ = 27', '√98 = √(49 · 2) = 7√2']),
			exercises: [
				choose('Vereinfache (a⁴ · a⁻¹)².', 'a⁶', ['a⁵', 'a⁹', 'a¹⁰'], 'In der Klammer: 4 + (−1) = 3. Danach mal 2, also a⁶. Wer das Minus übersieht, kommt auf a¹⁰.'),
				fill('Berechne: 81^(3/4) = ___', '27', 'Erst die vierte Wurzel: ⁴√81 = 3. Dann hoch drei: 3³ = 27.'),
				isTrue('√2 · √18 ergibt eine ganze Zahl.', '√(2 · 18) = √36 = 6. Zwei krumme Wurzeln können zusammen glatt sein.'),
				match('Welcher Wert gehört zu welcher Potenz?', [['2⁻⁴', '1/16'], ['16⁰', '1'], ['16^(1/2)', '4'], ['16^(3/4)', '8']], 'Kehrwert von 2⁴, Exponent null, Quadratwurzel und (⁴√16)³ = 2³.'),
				choose('Karim weiß: 2¹⁰ = 1024. Wie viele Bakterien werden nach 20 Verdopplungen aus einem einzigen?', '1.048.576', ['20.480', '524.288', '2.097.152'], '2²⁰ = 2¹⁰ · 2¹⁰ = 1024 · 1024. Das ist gut eine Million. 20.480 wäre nur das Zwanzigfache von 1024.'),
				fill('Schreibe ohne Wurzel: √(3¹⁰) = 3^___', '5', 'Die Quadratwurzel halbiert den Exponenten: 10 ÷ 2 = 5. Probe: 3⁵ · 3⁵ = 3¹⁰.'),
				order('Wie viel ist √2 hoch 6? Rechne Schritt für Schritt.', '(√2)⁶ | = (2^(1/2))⁶ | = 2³ | = 8', 'Als Potenz geschrieben, gehorcht die Wurzel den Potenzgesetzen: 1/2 · 6 = 3. Zur Probe: √2 · √2 = 2, und das dreimal.'),
				choose('Wie lautet (6 · 10⁻³) · (5 · 10⁸) in wissenschaftlicher Schreibweise?', '3 · 10⁶', ['30 · 10⁵', '3 · 10⁵', '3 · 10¹²'], '6 · 5 = 30 und −3 + 8 = 5. Aus 30 · 10⁵ wird 3 · 10⁶, denn a muss kleiner als 10 sein.'),
				isTrue('(x³ · y²)² lässt sich zu x⁶ · y⁴ vereinfachen.', 'Der Exponent 2 gilt für beide Faktoren: 3 · 2 = 6 und 2 · 2 = 4.'),
				fill('Prof. Euklid: „Ein Minus im Exponenten ist kein Minus vor der Zahl. Es verlangt den ___ der Potenz!"', ['Kehrwert', 'Kehrbruch'], '4⁻² ist nicht −16, sondern 1/16. Dreh den Bruch um, und das Minus verschwindet.')
			]
		}
	]
});
