/*
 * Builds one maths chapter as a single declarative value and hands it out as the default export;
 * apart from the calls to the authoring helpers there is no logic here. The lessons build on each
 * other: naming the three ratios, solving them for a side, inverting them for an angle, learning
 * the exact values, then applying all of it to ladders, roofs and roads before a closing test.
 * Each lesson pairs a tip, which states the rules with worked examples, with exercises that rely
 * on those rules. Learner text is German, while English appears in the story translation and the
 * word glosses.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, tip } from '$lib/data/authoring';

/**
 * Numbers are repeated across prompt, answer, wrong options and explanation, so change them
 * together. For the television tower, 60 · 0,839 ≈ 50 is the answer, while 72 comes from dividing,
 * 60 ÷ 0,839, and the explanation cites that slip. In choose, the right answer comes before the
 * array of wrong ones; order lists its steps already solved, separated by " | "; isFalse has null
 * before its explanation, isTrue does not. An array as the fill answer lists alternative
 * spellings, such as 2,8 and 2.8. Roof tasks use half the width: 8 m wide and 3 m high gives tan α
 * = 3 ÷ 4, about 37°.
 */
export default chapter({
	number: 5,
	title: 'Trigonometrie — Sinus, Kosinus und Tangens',
	description: 'Du berechnest in rechtwinkligen Dreiecken fehlende Seiten und Winkel und misst damit Dächer, Rampen und Türme.',
	icon: '📐',
	minutes: 30,
	grammarTopics: ['Sinus', 'Kosinus', 'Tangens', 'Rechtwinkliges Dreieck', 'Gegenkathete', 'Ankathete', 'Hypotenuse'],
	story: {
		character: 'Mila Berger',
		location: 'Euklid-Akademie, Baustelle',
		scene: 'Auf der Baustelle zeigt Prof. Euklid zum Rohbau hinauf. „Die Dachfirma braucht den Neigungswinkel, und zwar genau." Mila weiß, was hilft: „Trigonometrie!" Deniz murmelt: „SOH-CAH-TOA." Nico hat seinen eigenen Spruch: „GeHt, AHa, GAnz leicht!" Hana misst: „Das Dach ist 3 m hoch und 8 m breit." Karim tippt: „Die halbe Breite ist 4 m, Tangens gleich 3 durch 4, also rund 37 Grad." Prof. Euklid strahlt: „Und niemand musste aufs Dach!"',
		translation: 'On the building site Prof. Euklid points up at the shell of the house. "The roofing firm needs to know the angle of the roof, and precisely." Mila knows what helps: "Trigonometry!" Deniz murmurs: "SOH-CAH-TOA." Nico has a saying of his own: "GeHt, AHa, GAnz leicht!" Hana measures: "The roof is 3 m high and 8 m wide." Karim types: "Half the width is 4 m, the tangent is 3 over 4, so about 37 degrees." Prof. Euklid beams: "And nobody had to climb onto the roof!"',
		words: [
			['der Sinus', 'sine'],
			['der Kosinus', 'cosine'],
			['der Tangens', 'tangent'],
			['die Hypotenuse', 'hypotenuse'],
			['die Kathete', 'leg (of a right-angled triangle)']
		]
	},
	vocabulary: [
		['der Sinus', 'sine', { example: 'sin α = Gegenkathete ÷ Hypotenuse' }],
		['der Kosinus', 'cosine', { example: 'cos α = Ankathete ÷ Hypotenuse' }],
		['der Tangens', 'tangent', { example: 'tan α = Gegenkathete ÷ Ankathete' }],
		['die Hypotenuse', 'hypotenuse', { example: 'Die Hypotenuse liegt dem rechten Winkel gegenüber.' }],
		['die Gegenkathete', 'opposite leg', { example: 'Die Gegenkathete liegt dem Winkel α gegenüber.' }],
		['die Ankathete', 'adjacent leg', { example: 'Die Ankathete liegt am Winkel α an.' }],
		['das rechtwinklige Dreieck', 'right-angled triangle', { example: 'Ein rechtwinkliges Dreieck hat einen Winkel von 90°.' }],
		['der Satz des Pythagoras', "Pythagoras' theorem", { example: 'a² + b² = c²' }],
		['die Steigung', 'slope / gradient', { example: 'Eine Steigung von 10 % bedeutet 10 m Höhe auf 100 m waagerechter Strecke.' }],
		['der Neigungswinkel', 'angle of inclination', { example: 'Der Neigungswinkel eines Dachs beträgt oft 35° bis 45°.' }]
	],
	lessons: [
		{
			type: 'vocab',
			title: 'Drei Verhältnisse, drei Namen',
			minutes: 5,
			teach: tip('💡 Sinus, Kosinus, Tangens', 'Im rechtwinkligen Dreieck schaust du von einem spitzen Winkel α aus:\n• Hypotenuse (H): gegenüber dem rechten Winkel, die längste Seite\n• Gegenkathete (G): gegenüber von α\n• Ankathete (A): liegt an α an\n\nsin α = G ÷ H\ncos α = A ÷ H\ntan α = G ÷ A\n\nMerkhilfen: englisch SOH-CAH-TOA, deutsch „GeHt, AHa, GAnz leicht" (GH, AH, GA)', ['sin 30° = 0,5 → Die Gegenkathete ist halb so lang wie die Hypotenuse.', 'cos 60° = 0,5 → Die Ankathete ist halb so lang wie die Hypotenuse.', 'tan 45° = 1 → Beide Katheten sind gleich lang.']),
			exercises: [
				choose('Wie ist der Sinus eines Winkels im rechtwinkligen Dreieck definiert?', 'Gegenkathete ÷ Hypotenuse', ['Ankathete ÷ Hypotenuse', 'Gegenkathete ÷ Ankathete', 'Hypotenuse ÷ Gegenkathete'], '„GeHt" erinnert an G und H, in dieser Reihenfolge. Ankathete durch Hypotenuse ist der Kosinus.'),
				fill('Ergänze die Seite: cos α = ___ ÷ Hypotenuse', 'Ankathete', '„AHa": A durch H. Die Ankathete ist die Kathete, die den Winkel α mit einschließt.'),
				isFalse('tan α ist Ankathete ÷ Gegenkathete.', null, 'Es ist umgekehrt: Gegenkathete ÷ Ankathete. Je steiler es hinaufgeht, desto größer wird der Tangens.'),
				match('Von α aus gesehen ist die Gegenkathete 3 cm lang, die Ankathete 4 cm und die Hypotenuse 5 cm. Finde die Verhältnisse.', [['sin α', '3/5'], ['cos α', '4/5'], ['tan α', '3/4']], 'sin: Gegenkathete durch Hypotenuse, cos: Ankathete durch Hypotenuse, tan: Gegenkathete durch Ankathete.'),
				choose('Was bedeutet tan 45° = 1 für das Dreieck?', 'Beide Katheten sind gleich lang.', ['Die Hypotenuse ist 1 cm lang.', 'Alle drei Seiten sind gleich lang.', 'Eine Kathete ist so lang wie die Hypotenuse.'], 'Ein Quotient ist 1, wenn Zähler und Nenner gleich sind. Beim Tangens sind das die beiden Katheten.'),
				fill('Die Hypotenuse liegt dem rechten Winkel gegenüber und ist darum die ___ Seite des Dreiecks.', ['längste', 'laengste', 'größte', 'groesste', 'grösste'], 'Dem größten Winkel liegt die längste Seite gegenüber, und größer als 90° wird hier kein Winkel.'),
				order('So berechnest du eine fehlende Seite.', 'Dreieck mit rechtem Winkel skizzieren | Seiten vom Winkel aus benennen | passendes Verhältnis wählen | Werte einsetzen und ausrechnen', 'Welches Verhältnis passt, siehst du erst, wenn die Seiten ihre Namen haben.'),
				isTrue('Im rechtwinkligen Dreieck ist die Gegenkathete eines 30°-Winkels halb so lang wie die Hypotenuse.', 'sin 30° = 0,5. Zwei solche Dreiecke nebeneinander ergeben ein gleichseitiges.'),
				choose('Welches Werkzeug verbindet einen Winkel mit den beiden Katheten?', 'Tangens', ['Sinus', 'Kosinus', 'Satz des Pythagoras'], 'Nur im Tangens kommt keine Hypotenuse vor. Der Satz des Pythagoras verbindet Seiten, aber keinen Winkel.')
			]
		},
		{
			type: 'practice',
			title: 'Seiten berechnen',
			minutes: 6,
			teach: tip('💡 Einen Winkel und eine Seite kennst du', '1. Welche Seite kennst du, welche suchst du?\n2. Nimm das Verhältnis, in dem beide vorkommen.\n3. Stelle um:\n• G = H · sin α\n• A = H · cos α\n• G = A · tan α\n• H = G ÷ sin α\n\nKontrolle: Die Hypotenuse muss die längste Seite bleiben. Nach dem Satz des Pythagoras gilt außerdem (sin α)² + (cos α)² = 1.', ['H = 10, α = 35° → G = 10 · 0,574 ≈ 5,7', 'A = 8, α = 40° → G = 8 · 0,839 ≈ 6,7', 'G = 4, α = 20° → H = 4 ÷ 0,342 ≈ 11,7']),
			exercises: [
				choose('In einem rechtwinkligen Dreieck ist α = 30° und die Hypotenuse 14 cm lang. Wie lang ist die Gegenkathete?', '7 cm', ['8,1 cm', '12,1 cm', '28 cm'], '14 · sin 30° = 14 · 0,5 = 7. Auf 12,1 cm kommt, wer den Kosinus nimmt. 28 cm wären länger als die Hypotenuse.'),
				fill('Die Hypotenuse misst 18 cm, α = 60°. Ankathete = 18 · cos 60° = 18 · 0,5 = ___ cm', '9', '18 · 0,5 = 9. Die Ankathete ist hier genau halb so lang wie die Hypotenuse.'),
				isTrue('Hat ein rechtwinkliges Dreieck einen Winkel von 45°, dann sind seine Katheten gleich lang.', 'Der dritte Winkel ist auch 45°, das Dreieck ist also gleichschenklig. Dazu passt tan 45° = 1.'),
				match('Ein rechtwinkliges Dreieck hat α = 30° und eine Hypotenuse von 10 cm. Finde die Werte.', [['Gegenkathete', '5 cm'], ['Ankathete', '≈ 8,7 cm'], ['sin α', '0,5'], ['tan α', '≈ 0,577']], '10 · 0,5 = 5 und 10 · 0,866 ≈ 8,7. Der Tangens ist 5 ÷ 8,66 ≈ 0,577.'),
				choose('Karims Hausmodell wird Wirklichkeit: 10 m breit, Dachneigung 35°, tan 35° ≈ 0,7. Wie hoch ist das Dach in der Mitte?', '3,5 m', ['5,7 m', '7 m', '7,1 m'], 'Das rechtwinklige Dreieck reicht nur bis zur Mitte: 5 · 0,7 = 3,5. Auf 7 m kommt, wer die ganze Breite nimmt.'),
				fill('Eine Seilrutsche startet 6 m über dem Ziel und fällt mit 25° ab. Das Seil ist 6 ÷ sin 25° ≈ 6 ÷ 0,423 Meter lang, auf ganze Meter gerundet ___ m.', '14', '6 ÷ 0,423 ≈ 14,2. Das Seil ist die Hypotenuse, darum wird hier geteilt und nicht malgenommen.'),
				order('Berechne die Ankathete A.', 'H = 20 cm, α = 50° | A = 20 · cos 50° | A ≈ 20 · 0,643 | A ≈ 12,9 cm', 'A und H stehen zusammen im Kosinus: cos α = A ÷ H, mal H ergibt A = H · cos α. 12,9 cm sind kürzer als die Hypotenuse, das passt.'),
				isTrue('Sind sin α = 0,6 und cos α = 0,8, dann ergeben ihre Quadrate zusammen 1.', '0,36 + 0,64 = 1. Das ist der Satz des Pythagoras für ein Dreieck mit der Hypotenuse 1.'),
				choose('Du kennst α und die Hypotenuse. Gesucht ist die Ankathete. Was hilft sofort?', 'Kosinus', ['Sinus', 'Tangens', 'Satz des Pythagoras'], 'A und H kommen zusammen im Kosinus vor. Für Pythagoras bräuchtest du zwei Seiten.')
			]
		},
		{
			type: 'practice',
			title: 'Winkel berechnen',
			minutes: 6,
			teach: tip('💡 Rückwärts zum Winkel', 'Kennst du zwei Seiten, findest du den Winkel mit den Umkehrfunktionen sin⁻¹, cos⁻¹ und tan⁻¹.\n\n1. Verhältnis ausrechnen, zum Beispiel sin α = 3 ÷ 6 = 0,5\n2. Umkehrtaste drücken, oft SHIFT und sin\n3. α = sin⁻¹(0,5) = 30°\n\nDer Taschenrechner muss auf Grad stehen (DEG).\nsin⁻¹ ist keine Potenz: Es heißt nicht 1 ÷ sin.', ['sin α = 0,5 → α = 30°', 'tan α = 1 → α = 45°', 'cos α = 0,8 → α ≈ 36,87°']),
			exercises: [
				choose('Die Gegenkathete ist 5 cm lang, die Hypotenuse 10 cm. Wie groß ist α?', '30°', ['45°', '50°', '60°'], 'sin α = 5 ÷ 10 = 0,5, also α = 30°. 60° gehört zum Kosinuswert 0,5.'),
				fill('Beide Katheten eines rechtwinkligen Dreiecks sind 7 cm lang. Dann ist α = ___°', '45', 'tan α = 7 ÷ 7 = 1, und tan⁻¹(1) = 45°. Die Länge selbst ist egal.'),
				isTrue('cos⁻¹(0,5) ergibt 60°.', 'cos 60° = 0,5, und die Umkehrfunktion führt zurück zum Winkel.'),
				match('Welcher Winkel gehört zu welcher Gleichung?', [['sin α = 0,5', '30°'], ['cos α = 0,5', '60°'], ['sin α = 1', '90°'], ['cos α = 1', '0°']], 'Sinus und Kosinus laufen gegeneinander: Wo der eine 1 ist, ist der andere 0.'),
				choose('Die Skaterampe von Deniz ist 0,5 m hoch und am Boden 4 m lang. Wie steil ist sie?', '7,1°', ['0,1°', '12,5°', '82,9°'], 'tan⁻¹(0,5 ÷ 4) = tan⁻¹(0,125) ≈ 7,1°. 82,9° kommt heraus, wenn du 4 ÷ 0,5 rechnest, und 0,1 bei falscher Einstellung des Taschenrechners.'),
				fill('Ankathete 7 cm, Hypotenuse 10 cm: cos α = 0,7. Auf ganze Grad gerundet ist α = ___°', '46', 'cos⁻¹(0,7) ≈ 45,6°, gerundet 46°.'),
				order('Vom Verhältnis zum Winkel: Rechne Schritt für Schritt.', 'Gegenkathete 3 cm, Ankathete 5 cm | tan α = 3 ÷ 5 = 0,6 | α = tan⁻¹(0,6) | α ≈ 31°', 'Zwei Katheten rufen nach dem Tangens. Die Umkehrtaste kommt erst, wenn das Verhältnis dasteht.'),
				isTrue('tan⁻¹(0) ergibt 0°.', 'Ein Tangens von 0 heißt: keine Höhe. Der Weg ist eben und der Winkel null.')
			]
		},
		{
			type: 'mixed',
			title: 'Besondere Winkel',
			minutes: 6,
			teach: tip('💡 Fünf Winkel zum Auswendigwissen', 'Winkel | sin | cos | tan\n0° | 0 | 1 | 0\n30° | 1/2 | √3/2 | √3/3\n45° | √2/2 | √2/2 | 1\n60° | √3/2 | 1/2 | √3\n90° | 1 | 0 | –\n\nDie Kosinusspalte ist die Sinusspalte von unten nach oben: sin α = cos(90° − α).\ntan 90° gibt es nicht, denn du müsstest durch cos 90° = 0 teilen.', ['sin 30° = cos 60° = 0,5', 'sin 45° = cos 45° ≈ 0,707', 'tan 60° = √3 ≈ 1,732']),
			exercises: [
				choose('Wie groß ist sin 60°?', '√3/2 ≈ 0,866', ['√2/2 ≈ 0,707', '0,5', '1'], 'Der Sinus wächst von 0° bis 90°. 0,5 hat er schon bei 30° und 0,707 bei 45°.'),
				fill('Im Kopf: cos 60° = ___', ['0,5', '0.5', '1/2'], 'Der Kosinus von 60° ist der Sinus von 30°, also ein halb.'),
				isTrue('Sinus und Kosinus von 45° sind gleich groß.', 'Beide Katheten sind gleich lang, und geteilt wird beide Male durch dieselbe Hypotenuse.'),
				match('Verbinde jeden Ausdruck mit seinem Wert.', [['sin 0°', '0'], ['cos 0°', '1'], ['cos 30°', '√3/2 ≈ 0,866'], ['tan 60°', '√3 ≈ 1,732']], 'Der Tangens darf größer als 1 werden, Sinus und Kosinus nicht.'),
				choose('Bei welchem Winkel hat der Tangens keinen Wert?', '90°', ['0°', '45°', '60°'], 'tan α ist auch sin α ÷ cos α, und cos 90° = 0. Durch null darfst du nicht teilen.'),
				fill('tan 30° = √3/3. Ergänze die drei Nachkommastellen: tan 30° ≈ 0,___', '577', '√3 ≈ 1,732, und 1,732 ÷ 3 ≈ 0,577.'),
				order('Ordne die Sinuswerte von klein nach groß.', '0 | 1/2 | √2/2 | √3/2 | 1', 'Sie gehören zu 0°, 30°, 45°, 60° und 90°. Gerundet sind es 0; 0,5; 0,707; 0,866 und 1.'),
				isFalse('sin α + cos α ist für jeden Winkel 1.', null, 'Das gilt nur für die Quadrate: (sin α)² + (cos α)² = 1. Bei 30° ist die einfache Summe etwa 1,37.'),
				choose('Hana kennt sin 70°. Der Kosinus welchen Winkels ist genauso groß?', '20°', ['35°', '70°', '110°'], 'sin α = cos(90° − α), und 90° − 70° = 20°. Im Dreieck ist das der andere spitze Winkel.')
			]
		},
		{
			type: 'mixed',
			title: 'Dächer, Straßen, Leitern',
			minutes: 6,
			teach: tip('💡 Erst das Dreieck suchen', 'In jeder Aufgabe versteckt sich ein rechtwinkliges Dreieck. Zeichne es zuerst.\n\n• Leiter: Sie ist die Hypotenuse.\n• Turm: Der Abstand ist die Ankathete, die Höhe die Gegenkathete.\n• Dach: Rechne mit der halben Hausbreite.\n• Straße: Steigung in Prozent = tan α · 100\n\nEine Steigung von 8 % heißt: 8 m hinauf auf 100 m waagerechter Strecke.', ['Steigung 8 % → tan α = 0,08 → α ≈ 4,6°', 'Leiter 4 m, 70° → Höhe 4 · sin 70° ≈ 3,8 m', 'Abstand 40 m, Blickwinkel 35° → Turm 40 · tan 35° ≈ 28 m']),
			exercises: [
				choose('Eine 5 m lange Leiter steht im Winkel von 70° zum Boden an der Wand. Wie hoch reicht sie? (sin 70° ≈ 0,940)', '≈ 4,7 m', ['≈ 1,7 m', '≈ 5,3 m', '≈ 13,7 m'], 'Die Leiter ist die Hypotenuse: 5 · 0,940 = 4,7. Höher als 5 m kann sie gar nicht reichen.'),
				fill('Auf dem Schulweg steht ein Schild: 12 % Steigung. Aus tan α = 0,12 folgt, auf ganze Grad gerundet, α = ___°', '7', 'tan⁻¹(0,12) ≈ 6,8°. Prozent und Grad sind nicht dasselbe, sonst wären es 12°.'),
				isTrue('Bei einem Satteldach mit dem Neigungswinkel 45° ist die Dachhöhe gleich der halben Hausbreite.', 'tan 45° = 1, also sind Höhe und halbe Breite gleich lang.'),
				match('Welche Funktion löst welche Aufgabe?', [['Leiterlänge und Bodenwinkel bekannt, Höhe gesucht', 'Sinus'], ['Leiterlänge und Bodenwinkel bekannt, Abstand zur Wand gesucht', 'Kosinus'], ['Abstand zum Turm und Blickwinkel bekannt, Höhe gesucht', 'Tangens']], 'Die Leiter ist die Hypotenuse. Beim Turm kommen nur die beiden Katheten vor.'),
				choose('Nico liegt 60 m vom Fernsehturm entfernt im Gras und sieht die Spitze unter 40°. Wie hoch ist der Turm? (tan 40° ≈ 0,839)', '≈ 50 m', ['≈ 39 m', '≈ 46 m', '≈ 72 m'], '60 · 0,839 ≈ 50. Wer teilt statt malzunehmen, landet bei 72 m.'),
				fill('Das Haus von Milas Oma ist 8 m breit, das Dach hat 35° Neigung. Seine Höhe ist 4 · tan 35°, auf eine Nachkommastelle gerundet ___ m.', ['2,8', '2.8'], 'tan 35° ≈ 0,700, und 4 · 0,700 = 2,8.'),
				order('Wie hoch ist der Baum? Gemessen wird vom Boden aus.', 'Abstand 20 m, Blickwinkel 30° | h = 20 · tan 30° | h ≈ 20 · 0,577 | h ≈ 11,5 m', 'Abstand und Höhe sind die Katheten, also hilft der Tangens.'),
				isTrue('Eine Steigung von 100 % entspricht einem Winkel von 45°.', '100 m hinauf auf 100 m waagerecht: tan α = 1. Eine senkrechte Wand wäre 90° steil.')
			]
		},
		{
			type: 'boss',
			title: 'Meisterprüfung: Trigonometrie',
			minutes: 7,
			teach: tip('🏆 Zusammenfassung: Trigonometrie', '• sin = G ÷ H, cos = A ÷ H, tan = G ÷ A („GeHt, AHa, GAnz leicht")\n• Seite gesucht: Verhältnis umstellen\n• Winkel gesucht: sin⁻¹, cos⁻¹ oder tan⁻¹\n• Besondere Werte: sin 30° = cos 60° = 0,5 und tan 45° = 1\n• sin α = cos(90° − α)\n• Zuerst immer das rechtwinklige Dreieck zeichnen', ['SOH-CAH-TOA: sin = G ÷ H, cos = A ÷ H, tan = G ÷ A', 'sin 30° = 0,5, cos 60° = 0,5, tan 45° = 1', 'Erst zeichnen, dann rechnen!']),
			exercises: [
				choose('Wie lang ist die Gegenkathete von α = 40°, wenn die Hypotenuse 12 cm misst? (sin 40° ≈ 0,643; cos 40° ≈ 0,766; tan 40° ≈ 0,839)', '≈ 7,7 cm', ['≈ 9,2 cm', '≈ 10,1 cm', '≈ 18,7 cm'], 'Gegenkathete und Hypotenuse gehören zum Sinus: 12 · 0,643 ≈ 7,7.'),
				fill('Gegenkathete 5 cm, Ankathete 8 cm: Auf ganze Grad gerundet ist α = ___°', '32', 'tan α = 5 ÷ 8 = 0,625 und tan⁻¹(0,625) ≈ 32°.'),
				isFalse('cos 30° hat den Wert 0,5.', null, '0,5 ist sin 30° oder cos 60°. cos 30° = √3/2 ≈ 0,866.'),
				match('G, A und H sind Gegenkathete, Ankathete und Hypotenuse. Womit kommst du zum Ziel?', [['G und H bekannt, α gesucht', 'sin⁻¹(G ÷ H)'], ['G und A bekannt, α gesucht', 'tan⁻¹(G ÷ A)'], ['H und α bekannt, G gesucht', 'H · sin α'], ['H und α bekannt, A gesucht', 'H · cos α']], 'Für einen Winkel brauchst du eine Umkehrfunktion, für eine Seite ein Produkt.'),
				choose('Aus 30 m Entfernung siehst du vom Boden aus die Dachkante des Rathauses unter 50°. Wie hoch liegt sie? (tan 50° ≈ 1,192)', '≈ 35,8 m', ['≈ 19,3 m', '≈ 23,0 m', '≈ 25,2 m'], '30 · 1,192 ≈ 35,8. Bei mehr als 45° muss die Höhe größer sein als der Abstand.'),
				fill('Hana lässt einen Drachen an 24 m straffer Schnur steigen, 30° über dem Boden. Er ist ___ m hoch.', '12', 'Die Schnur ist die Hypotenuse: 24 · sin 30° = 24 · 0,5 = 12.'),
				order('Wie steil ist die Rollstuhlrampe?', 'Höhe 0,6 m, Bodenlänge 6 m | tan α = 0,6 ÷ 6 = 0,1 | α = tan⁻¹(0,1) | α ≈ 5,7°', 'Beide Längen sind Katheten. Aus dem Tangenswert macht die Umkehrfunktion den Winkel.'),
				isTrue('Der Sinus eines spitzen Winkels liegt zwischen 0 und 1.', 'Die Gegenkathete ist kürzer als die Hypotenuse. Ein kleinerer Wert durch einen größeren ergibt weniger als 1.'),
				choose('Eine Passstraße hat 15 % Steigung. Welcher Winkel ist das?', '≈ 8,5°', ['≈ 13,5°', '≈ 15,0°', '≈ 81,5°'], 'tan⁻¹(0,15) ≈ 8,5°. Wer 15 % von 90° nimmt, erhält 13,5°, aber Winkel wachsen nicht gleichmäßig mit der Steigung.'),
				fill('Prof. Euklid: „Sinus und Kosinus helfen einander aus. Der Kosinus von 90° − α ist der Sinus von ___."', ['α', 'alpha'], 'Die beiden spitzen Winkel ergeben 90°. Was für den einen Gegenkathete ist, ist für den anderen Ankathete.')
			]
		}
	]
});
