/*
 * Builds one maths chapter on quadratic equations as a plain data object and hands it to
 * chapter(), whose result is the default export. The helper calls are arguments of that call, so
 * the whole tree of lessons and exercises is evaluated once, when the module is first imported.
 * The lessons depend on their order: reading p and q from the normal form comes first, the p-q
 * formula uses those values, the discriminant reuses the term under its root, and Vieta checks the
 * results. Word problems and a final test then draw on all of it.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, tip } from '$lib/data/authoring';

/**
 * Prompt, answer and explanation must change together, since the explanations recompute the result
 * and often justify a wrong option. For x² − 8x + 15 the roots are 4 ± √(16 − 15), so 3 and 5; the
 * option "1 und 15" is 8 ± √(64 − 15) = 8 ± 7, the result of not halving p. In choose the correct
 * text stands before the array of wrong ones, order lists its steps in solved sequence, and
 * isFalse takes null before its explanation, unlike isTrue. Negative fill answers such as '-7' use
 * the keyboard hyphen, while displayed formulas use the longer minus sign.
 */
export default chapter({
	number: 1,
	title: 'Quadratische Gleichungen — Normalform und p-q-Formel',
	description: 'Du bringst quadratische Gleichungen auf Normalform, löst sie mit der p-q-Formel und prüfst die Lösungen mit dem Satz von Vieta.',
	icon: '🧩',
	minutes: 30,
	grammarTopics: ['Quadratische Gleichung', 'Normalform', 'p-q-Formel', 'Diskriminante', 'Satz von Vieta', 'Textaufgaben'],
	story: {
		character: 'Nico',
		location: 'Euklid-Akademie, Rätselkammer',
		scene: 'Prof. Euklid schließt die Rätselkammer auf. An der Tafel steht: „Der Schulgarten bekommt ein Beet von 40 m². Es soll 3 m länger als breit sein." Nico stöhnt: „Ich probiere einfach alle Zahlen durch." Hana skizziert ein Rechteck: „Breite x, Länge x + 3." Karim tippt schon: „Dann steht da ein x²." Mila grinst: „Und 5 mal 8 ist 40!" Deniz verschränkt die Arme: „Geraten! Und wenn es 41 m² wären?" Prof. Euklid hebt die Kreide: „Dafür gibt es eine Formel."',
		translation: 'Prof. Euklid unlocks the puzzle chamber. The board says: "The school garden is getting a bed of 40 m². It should be 3 m longer than it is wide." Nico groans: "I\'ll just try all the numbers." Hana sketches a rectangle: "Width x, length x + 3." Karim is already typing: "Then there is an x² in it." Mila grins: "And 5 times 8 is 40!" Deniz folds his arms: "Guessed! And what if it were 41 m²?" Prof. Euklid raises the chalk: "There is a formula for that."',
		words: [
			['die quadratische Gleichung', 'quadratic equation'],
			['die Normalform', 'normal form'],
			['die p-q-Formel', 'p-q formula'],
			['die Diskriminante', 'discriminant'],
			['der Satz von Vieta', "Vieta's formulas"]
		]
	},
	vocabulary: [
		['die quadratische Gleichung', 'quadratic equation', { example: 'x² − 5x + 6 = 0 ist eine quadratische Gleichung.' }],
		['die Normalform', 'normal form', { example: 'In der Normalform x² + px + q = 0 steht vor x² der Faktor 1.' }],
		['die p-q-Formel', 'p-q formula', { example: 'Die p-q-Formel lautet x₁,₂ = −p/2 ± √((p/2)² − q).' }],
		['die Diskriminante', 'discriminant', { example: 'Ist die Diskriminante negativ, gibt es keine reelle Lösung.' }],
		['der Satz von Vieta', "Vieta's formulas", { example: 'Nach dem Satz von Vieta ist x₁ · x₂ = q.' }],
		['die Lösung', 'solution', { example: 'x = 2 ist eine Lösung von x² = 4, denn 2² = 4.' }],
		['die Wurzel', 'root', { example: 'Die Wurzel aus 49 ist 7.' }],
		['der Koeffizient', 'coefficient', { example: 'In 3x² ist 3 der Koeffizient von x².' }],
		['ausklammern', 'to factor out', { example: 'Aus x² − 5x kannst du x ausklammern: x · (x − 5).' }],
		['das Produkt', 'product', { example: 'Ein Produkt ist null, wenn ein Faktor null ist.' }]
	],
	lessons: [
		{
			type: 'vocab',
			title: 'Auf die Form kommt es an',
			minutes: 5,
			teach: tip('💡 Die Normalform', 'Eine Gleichung, in der x² die höchste Potenz von x ist, heißt quadratisch.\n\nNormalform: x² + px + q = 0\n• Rechts steht 0.\n• Der Koeffizient von x² ist 1. Steht dort eine andere Zahl, teilst du die ganze Gleichung durch sie.\n• p und q nimmst du mit ihrem Vorzeichen.\n\nZwei einfache Fälle brauchen keine Formel:\n• x² = 25 → x = 5 oder x = −5\n• x² − 3x = 0 → x ausklammern: x · (x − 3) = 0 → x = 0 oder x = 3', ['2x² + 6x − 8 = 0 → geteilt durch 2: x² + 3x − 4 = 0', 'x² − 5x + 6 = 0 → p = −5, q = 6', 'x² = −4 → keine Lösung, denn kein Quadrat ist negativ']),
			exercises: [
				choose('Nico sortiert Gleichungen. Welche davon ist quadratisch?', 'x² − 3x = 4', ['2x − 3 = 4', 'x³ − 3x = 4', '2(x − 3) = 4'], 'Entscheidend ist die höchste Potenz von x, und das ist hier x². Die 2 vor einer Klammer macht noch kein Quadrat.'),
				fill('Bringe 2x² + 8x − 10 = 0 auf Normalform: x² + 4x − ___ = 0', '5', 'Geteilt wird jedes Glied durch 2, auch das letzte: 10 ÷ 2 = 5.'),
				isFalse('In der Gleichung x² − 7x + 10 = 0 ist p = 7.', null, 'Das Vorzeichen gehört dazu: p = −7. Die Normalform hat ein Plus, also liest du x² + (−7)x + 10.'),
				match('Welche Werte haben p und q?', [['x² + 6x + 8 = 0', 'p = 6, q = 8'], ['x² − 6x + 8 = 0', 'p = −6, q = 8'], ['x² + 8x − 6 = 0', 'p = 8, q = −6'], ['x² − 8x − 6 = 0', 'p = −8, q = −6']], 'p steht vor dem x, q steht allein. Beide behalten ihr Vorzeichen.'),
				choose('Hana bringt 3x² − 12x = 15 auf Normalform. Was schreibt sie am Ende?', 'x² − 4x − 5 = 0', ['x² − 4x + 5 = 0', 'x² − 12x − 15 = 0', 'x² − 9x − 12 = 0'], 'Erst 15 nach links holen: 3x² − 12x − 15 = 0. Dann jedes Glied durch 3 teilen. Wer die 15 nur hinüberschreibt, vergisst den Vorzeichenwechsel.'),
				fill('Die Gleichung x² = 49 hat zwei Lösungen: x₁ = 7 und x₂ = ___', '-7', 'Auch (−7) · (−7) = 49. Die negative Lösung geht beim Wurzelziehen leicht verloren.'),
				order('Bringe die Gleichung auf Normalform und lies p und q ab.', '4x² = 8x + 12 | 4x² − 8x − 12 = 0 | x² − 2x − 3 = 0 | p = −2, q = −3', 'Zuerst kommt alles auf eine Seite, dann wird durch 4 geteilt. Erst jetzt darfst du p und q ablesen.'),
				isTrue('Keine reelle Zahl löst x² = −9.', 'Ein Quadrat ist nie negativ: 3² = 9 und auch (−3)² = 9.'),
				choose('Löse x² − 5x = 0 ohne Formel.', 'x = 0 oder x = 5', ['nur x = 5', 'x = 0 oder x = −5', 'x = −5 oder x = 5'], 'x ausklammern: x · (x − 5) = 0. Ein Produkt ist null, wenn ein Faktor null ist. Wer durch x teilt, verliert die Lösung 0.')
			]
		},
		{
			type: 'practice',
			title: 'Die p-q-Formel',
			minutes: 6,
			teach: tip('💡 Eine Formel für alle Fälle', 'Für x² + px + q = 0 gilt:\n\nx₁,₂ = −p/2 ± √((p/2)² − q)\n\n1. Auf Normalform bringen.\n2. p und q mit Vorzeichen ablesen.\n3. Einsetzen und die Wurzel ausrechnen.\n4. Einmal plus, einmal minus rechnen.\n\nBeispiel: x² − 6x + 8 = 0 hat p = −6 und q = 8.\nx₁,₂ = 3 ± √(9 − 8) = 3 ± 1, also x₁ = 4 und x₂ = 2.', ['x² + 2x − 8 = 0 → x₁,₂ = −1 ± √(1 + 8) = −1 ± 3 → 2 und −4', 'x² − 4x − 12 = 0 → x₁,₂ = 2 ± √(4 + 12) = 2 ± 4 → 6 und −2', 'Probe für x = 6: 36 − 24 − 12 = 0']),
			exercises: [
				choose('Welche Lösungen hat x² − 8x + 15 = 0?', '3 und 5', ['−3 und −5', '1 und 15', '−3 und 5'], 'x₁,₂ = 4 ± √(16 − 15) = 4 ± 1. Auf 1 und 15 kommt, wer p nicht halbiert.'),
				fill('x² + 10x + 9 = 0 führt auf x₁,₂ = −5 ± √(25 − 9), also auf −5 ± ___', '4', '25 − 9 = 16 und √16 = 4. Die Lösungen sind damit −1 und −9.'),
				isTrue('Für x² + 4x − 5 = 0 steht in der p-q-Formel vor der Wurzel die Zahl −2.', 'Vor der Wurzel steht −p/2. Aus p = 4 wird −2: halbieren und das Vorzeichen umdrehen.'),
				match('Welche Lösungen gehören zu welcher Gleichung?', [['x² − 4x + 3 = 0', '1 und 3'], ['x² + 4x + 3 = 0', '−3 und −1'], ['x² − 2x − 3 = 0', '−1 und 3'], ['x² + 2x − 3 = 0', '−3 und 1']], 'Im ersten Fall ist x₁,₂ = 2 ± √(4 − 3) = 2 ± 1. Im dritten ist x₁,₂ = 1 ± √(1 + 3) = 1 ± 2. Dreht sich das Vorzeichen von p um, drehen sich auch die der Lösungen um.'),
				choose('Karim rechnet bei x² − 6x − 7 = 0 mit 3 ± √(9 − 7). Was muss er ändern?', 'Unter der Wurzel muss 9 + 7 stehen.', ['Vor der Wurzel muss −3 stehen.', 'Unter der Wurzel muss 36 − 7 stehen.', 'Vor der Wurzel muss 6 stehen.'], 'q ist −7, und minus (−7) wird plus 7. Richtig ist 3 ± √16 = 3 ± 4, also 7 und −1.'),
				fill('Die größere der beiden Lösungen von x² − 2x − 24 = 0 ist ___', '6', 'x₁,₂ = 1 ± √(1 + 24) = 1 ± 5. Die Lösungen sind 6 und −4.'),
				order('Löse x² − 10x + 21 = 0 mit der p-q-Formel.', 'p = −10 und q = 21 | x₁,₂ = 5 ± √(25 − 21) | x₁,₂ = 5 ± 2 | x₁ = 7 und x₂ = 3', 'Vor der Wurzel steht 5 und nicht −5, weil p selbst schon negativ ist. Probe mit 7: 49 − 70 + 21 = 0.'),
				isFalse('Um 2x² + 12x + 10 = 0 zu lösen, setzt du p = 12 und q = 10 in die Formel ein.', null, 'Die Formel gilt nur für die Normalform. Erst durch 2 teilen: x² + 6x + 5 = 0, also p = 6 und q = 5.'),
				choose('Bestimme die Lösungen von 2x² − 20x + 18 = 0.', '1 und 9', ['−9 und −1', '2 und 18', '−1 und 9'], 'Geteilt durch 2 bleibt x² − 10x + 9 = 0. Dann ist x₁,₂ = 5 ± √(25 − 9) = 5 ± 4.')
			]
		},
		{
			type: 'practice',
			title: 'Zwei, eine oder keine Lösung?',
			minutes: 6,
			teach: tip('💡 Die Diskriminante entscheidet', 'Der Term unter der Wurzel der p-q-Formel heißt Diskriminante:\n\nD = (p/2)² − q\n\n• D > 0: zwei Lösungen\n• D = 0: genau eine Lösung, x = −p/2\n• D < 0: keine reelle Lösung, denn aus einer negativen Zahl kannst du keine Wurzel ziehen.\n\nSo weißt du vor dem Rechnen, was dich erwartet.', ['x² + 4x + 3 = 0 → D = 4 − 3 = 1 → zwei Lösungen', 'x² + 4x + 4 = 0 → D = 4 − 4 = 0 → eine Lösung: x = −2', 'x² + 4x + 5 = 0 → D = 4 − 5 = −1 → keine Lösung']),
			exercises: [
				choose('Wie viele reelle Lösungen hat x² + 2x + 5 = 0?', 'keine', ['genau eine', 'genau zwei', 'unendlich viele'], 'D = 1 − 5 = −4. Aus einer negativen Zahl gibt es keine reelle Wurzel.'),
				fill('Die Diskriminante D = (p/2)² − q von x² − 6x + 4 = 0 beträgt ___', '5', 'p/2 = −3, und (−3)² = 9. Also ist D = 9 − 4 = 5, und es gibt zwei Lösungen.'),
				isTrue('Bei D = 0 ist es egal, ob du die Wurzel addierst oder subtrahierst.', 'Plus null und minus null ergeben dasselbe. Deshalb bleibt nur eine Lösung, nämlich x = −p/2.'),
				match('Berechne die Diskriminanten.', [['x² + 8x + 16 = 0', 'D = 0'], ['x² + 8x + 7 = 0', 'D = 9'], ['x² + 8x + 20 = 0', 'D = −4'], ['x² + 8x − 9 = 0', 'D = 25']], '(p/2)² ist überall 4² = 16. Davon ziehst du q ab: 16 − 16 = 0, 16 − 7 = 9, 16 − 20 = −4 und 16 + 9 = 25.'),
				choose('Mila will, dass x² − 10x + q = 0 genau eine Lösung hat. Welches q wählt sie?', 'q = 25', ['q = 5', 'q = 10', 'q = 100'], 'D muss null sein: (−5)² − q = 0, also q = 25. Vor dem Quadrieren wird p halbiert, sonst stünde hier 100.'),
				fill('x² − 18x + 81 = 0 hat genau eine Lösung: x = ___', '9', 'D = 81 − 81 = 0. Übrig bleibt −p/2 = 18 ÷ 2 = 9.'),
				order('Ordne nach dem Wert der Diskriminante. Beginne mit dem kleinsten.', 'x² + 4x + 9 = 0 | x² + 4x + 4 = 0 | x² + 4x + 1 = 0 | x² + 4x − 5 = 0', '(p/2)² ist immer 4. Die Werte sind 4 − 9 = −5, 4 − 4 = 0, 4 − 1 = 3 und 4 + 5 = 9.'),
				isFalse('Weil −12 negativ ist, hat x² + 6x − 12 = 0 keine Lösung.', null, 'Nicht q entscheidet, sondern D: 9 + 12 = 21 ist positiv, also gibt es zwei Lösungen.')
			]
		},
		{
			type: 'mixed',
			title: 'Lösungen finden wie Vieta',
			minutes: 6,
			teach: tip('💡 Der Satz von Vieta', 'Hat x² + px + q = 0 die Lösungen x₁ und x₂, dann gilt:\n\n• Summe: x₁ + x₂ = −p\n• Produkt: x₁ · x₂ = q\n\nDas hilft dir zweimal:\n1. Du findest ganzzahlige Lösungen im Kopf.\n2. Du prüfst ein Ergebnis in zehn Sekunden.\n\nBeispiel: x² − 5x + 6 = 0. Gesucht sind zwei Zahlen mit Summe 5 und Produkt 6. Das sind 2 und 3.', ['x² − 9x + 20 = 0 → 4 + 5 = 9 und 4 · 5 = 20 → 4 und 5', 'x² + 2x − 15 = 0 → Summe −2, Produkt −15 → 3 und −5', 'Lösungen 1 und 6 → x² − 7x + 6 = 0']),
			exercises: [
				choose('Denk an Summe und Produkt: Welche Zahlen lösen x² − 7x + 12 = 0?', '3 und 4', ['−3 und −4', '2 und 6', '1 und 12'], '3 + 4 = 7 und 3 · 4 = 12. Auch 2 · 6 ergibt 12, aber die Summe wäre 8.'),
				fill('Eine Lösung von x² − 9x + 14 = 0 ist 2. Die andere ist ___', '7', 'Das Produkt muss 14 sein: 2 · 7 = 14. Die Summe passt auch: 2 + 7 = 9.'),
				isFalse('Das Produkt der beiden Lösungen von x² + 5x − 24 = 0 ist 24.', null, 'Das Produkt ist q, und zwar mit Vorzeichen: −24. Die Lösungen sind 3 und −8.'),
				match('Finde zu jedem Lösungspaar die Gleichung.', [['2 und 5', 'x² − 7x + 10 = 0'], ['−2 und −5', 'x² + 7x + 10 = 0'], ['−2 und 5', 'x² − 3x − 10 = 0'], ['2 und −5', 'x² + 3x − 10 = 0']], 'Vor dem x steht die Summe mit umgedrehtem Vorzeichen. −2 + 5 = 3 wird also zu −3x.'),
				choose('Karim programmiert ein Quiz und braucht eine Gleichung mit den Lösungen 4 und −1. Welche nimmt er?', 'x² − 3x − 4 = 0', ['x² + 3x − 4 = 0', 'x² − 3x + 4 = 0', 'x² − 5x − 4 = 0'], 'Die Summe ist 3, also p = −3. Das Produkt ist −4, also q = −4. Bei +3x wären die Lösungen −4 und 1.'),
				fill('Addierst du beide Lösungen von x² + 11x + 30 = 0, erhältst du ___', '-11', 'Die Summe ist −p, hier −11. Zur Probe: Die Lösungen sind −5 und −6.'),
				order('So löst Hana x² − 8x + 12 = 0 im Kopf.', 'Gesucht sind Summe 8 und Produkt 12. | Produkt 12 haben 1 und 12, 2 und 6, 3 und 4. | Nur 2 und 6 haben die Summe 8. | Die Lösungen sind 2 und 6.', 'Mit dem Produkt anzufangen lohnt sich, denn dafür gibt es nur wenige ganze Zahlen. Die Summe wählt dann aus.'),
				isTrue('Hat x² + px + q = 0 die Lösungen 3 und −3, dann ist p = 0.', 'Die Summe ist 3 − 3 = 0, also fällt px weg. Die Gleichung heißt x² − 9 = 0.'),
				choose('Von x² + 6x + 8 = 0 kennst du schon die Lösung −2. Wie heißt die andere?', '−4', ['4', '−8', '3'], 'Die Summe muss −6 sein: −2 + (−4) = −6. Das Produkt bestätigt es: (−2) · (−4) = 8.')
			]
		},
		{
			type: 'mixed',
			title: 'Beete, Bilder, Schachpartien',
			minutes: 6,
			teach: tip('💡 Vom Text zur Gleichung', '1. Lege fest, was x bedeutet.\n2. Übersetze den Text in eine Gleichung.\n3. Bringe sie auf Normalform und löse sie.\n4. Prüfe: Welche Lösung passt zur Frage?\n\nEine Länge kann nicht negativ sein. Dann fällt eine der beiden Lösungen weg, obwohl du richtig gerechnet hast.', ['„Eine Zahl mal ihren Nachfolger" → x · (x + 1)', '„2 m länger als breit" → Breite x, Länge x + 2', 'x · (x + 2) = 35 → x² + 2x − 35 = 0 → 5 und −7 → Breite 5 m']),
			exercises: [
				choose('Ein Beet ist 3 m länger als breit und 40 m² groß. Welche Gleichung passt, wenn x die Breite ist?', 'x² + 3x − 40 = 0', ['x² + 3x + 40 = 0', 'x² + 3 − 40 = 0', '4x + 6 − 40 = 0'], 'Fläche ist Breite mal Länge: x · (x + 3) = 40. Beim Ausmultiplizieren wird auch die 3 mit x malgenommen.'),
				fill('Der Pausenhof ist 5 m länger als breit und hat 150 m². Er ist ___ m breit.', '10', 'x² + 5x − 150 = 0 hat die Lösungen 10 und −15. Probe: 10 · 15 = 150.'),
				isTrue('Eine Gleichung für die Breite eines Zimmers in Metern hat die Lösungen 4 und −6. Als Breite kommt nur 4 m infrage.', 'Die −6 löst zwar die Gleichung, aber kein Zimmer ist −6 m breit. Die Antwort muss zur Frage passen.'),
				match('Welche Gleichung passt zu welchem Text?', [['Eine Zahl mal ihren Nachfolger ergibt 56.', 'x² + x − 56 = 0'], ['Das Quadrat einer Zahl ist um 56 größer als die Zahl selbst.', 'x² − x − 56 = 0'], ['Ein Rechteck ist 10 cm länger als breit und 56 cm² groß.', 'x² + 10x − 56 = 0'], ['Zwei gleich große Quadrate haben zusammen 56 cm².', 'x² − 28 = 0']], 'Übersetze Stück für Stück: „Nachfolger" heißt x + 1, „um 56 größer" heißt x² = x + 56. Bei den zwei Quadraten ist 2x² = 56.'),
				choose('Nico: „Ich denke mir eine positive Zahl. Ihr Quadrat minus ihr Dreifaches ist 28." Welche Zahl ist es?', '7', ['4', '8', '14'], 'x² − 3x − 28 = 0 hat die Lösungen 7 und −4. Probe: 49 − 21 = 28. Auf 4 kommt, wer bei der zweiten Lösung das Minus verliert.'),
				fill('Beim Schachturnier spielt jeder einmal gegen jeden. Bei n Personen sind das n · (n − 1) ÷ 2 Partien. Nach 28 Partien ist Schluss, also spielten ___ Personen mit.', ['8', 'acht'], 'n · (n − 1) = 56 führt auf n² − n − 56 = 0 mit den Lösungen 8 und −7. Probe: 8 · 7 ÷ 2 = 28.'),
				order('Hanas Zeichnung ist 5 cm höher als breit und hat 84 cm². Wie groß ist sie?', 'x · (x + 5) = 84 | x² + 5x − 84 = 0 | x₁ = 7 und x₂ = −12 | Sie ist 7 cm breit und 12 cm hoch.', 'x ist nur die Breite, die Höhe kommt erst danach: 7 + 5 = 12. Die negative Lösung fällt weg, denn so breit ist kein Blatt.'),
				isFalse('Kommt bei einer Textaufgabe eine negative Lösung heraus, hast du dich verrechnet.', null, 'Die Gleichung weiß nicht, dass x eine Länge ist. Sie liefert beide Lösungen, und du wählst die passende aus.'),
				choose('Du verlängerst zwei gegenüberliegende Seiten eines Quadrats um je 4 cm. So entsteht ein Rechteck mit 60 cm². Wie lang war die Quadratseite?', '6 cm', ['8 cm', '10 cm', '15 cm'], 'x · (x + 4) = 60 führt auf x₁,₂ = −2 ± 8, also x = 6. Die 10 cm sind die neue, verlängerte Seite.')
			]
		},
		{
			type: 'boss',
			title: 'Meisterprüfung: Quadratische Gleichungen',
			minutes: 7,
			teach: tip('🏆 Zusammenfassung', '1. Normalform: x² + px + q = 0\n2. p-q-Formel: x₁,₂ = −p/2 ± √((p/2)² − q)\n3. Diskriminante D = (p/2)² − q: positiv zwei Lösungen, null eine, negativ keine\n4. Satz von Vieta: x₁ + x₂ = −p und x₁ · x₂ = q\n5. Fehlt q, klammerst du x aus.\n6. Bei Textaufgaben prüfst du, welche Lösung zur Frage passt.', ['x² − 3x − 10 = 0 → 5 und −2', 'Probe mit Vieta: 5 + (−2) = 3 und 5 · (−2) = −10', 'x² + x = 0 → x · (x + 1) = 0 → 0 und −1']),
			exercises: [
				choose('Löse 2x² − 4x − 30 = 0.', '−3 und 5', ['−5 und 3', '3 und 5', '−3 und −5'], 'Normalform: x² − 2x − 15 = 0. Dann ist x₁,₂ = 1 ± √(1 + 15) = 1 ± 4.'),
				fill('Für x² + 12x + 30 = 0 hat die Diskriminante den Wert ___', '6', 'D = 6² − 30 = 36 − 30 = 6. Es gibt also zwei Lösungen.'),
				isFalse('x² − 14x + 49 = 0 hat zwei verschiedene Lösungen.', null, 'D = 49 − 49 = 0, also gibt es nur eine Lösung: x = 7.'),
				match('Wozu brauchst du was?', [['p-q-Formel', 'berechnet die Lösungen aus p und q'], ['Diskriminante', 'verrät die Anzahl der Lösungen'], ['Satz von Vieta', 'prüft Summe und Produkt der Lösungen'], ['Normalform', 'macht p und q ablesbar']], 'Die Reihenfolge beim Rechnen: Normalform herstellen, Diskriminante ansehen, Formel anwenden, mit Vieta prüfen.'),
				choose('Deniz: „x² = 6x, also x = 6. Fertig!" Welche Lösung hat er übersehen?', 'x = 0', ['x = −6', 'x = 3', 'x = 36'], 'Er hat durch x geteilt, und das ist für x = 0 verboten. Besser: x · (x − 6) = 0, also 0 und 6.'),
				fill('Die Gleichung x² + px + q = 0 hat die Lösungen 6 und 7. Dann ist q = ___', '42', 'q ist das Produkt der Lösungen: 6 · 7 = 42. Und p wäre −13.'),
				order('Löse die Gleichung.', '3x² − 18x + 24 = 0 | x² − 6x + 8 = 0 | x₁,₂ = 3 ± √(9 − 8) | x₁ = 4 und x₂ = 2', 'Erst durch 3 teilen, dann die Formel. Vieta bestätigt: 4 + 2 = 6 und 4 · 2 = 8.'),
				isTrue('Ist q negativ, hat x² + px + q = 0 zwei Lösungen.', 'Dann wird in D = (p/2)² − q etwas Positives addiert. D ist also größer als null, zum Beispiel 4 + 5 = 9.'),
				choose('Das Plakat für das Schulfest ist 20 cm höher als breit und hat 2400 cm². Wie breit ist es?', '40 cm', ['50 cm', '60 cm', '120 cm'], 'x² + 20x − 2400 = 0 ergibt x₁,₂ = −10 ± √(100 + 2400) = −10 ± 50, also 40. Die 60 cm sind die Höhe.'),
				fill('Prof. Euklid: „Steht unter der Wurzel eine negative Zahl, dann hat die Gleichung ___ reelle Lösung."', ['keine', 'keine einzige', 'null', '0'], 'Das Quadrat einer reellen Zahl ist nie negativ. Darum endet die Rechnung hier, und das ist auch ein Ergebnis.')
			]
		}
	]
});
