/*
 * Builds a ninth-grade maths chapter on systems of two linear equations and exports the result of
 * one chapter() call, evaluated when the module is first imported. The content is pure data: the
 * helpers turn prompts, answers and explanations into exercises, and no state is kept here.
 * Lessons run from equating through substitution and elimination to the graphical view and word
 * problems, and a closing boss lesson mixes them again. Within a lesson the teaching tip comes
 * before the exercises, which reuse its method with new numbers, so a changed tip can leave later
 * explanations without their basis.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, tip } from '$lib/data/authoring';

/**
 * Order strings part their steps with a spaced pipe, while points such as (4|7) have none around
 * theirs; keep that difference, or a solution reads as two steps. In choose() the right answer
 * stands before the array of wrong ones, and explanations often name a wrong option, so change
 * both together: for x = y + 3 and 2x + y = 12, 3y = 6 gives (5|2), while (6|3) fits only the
 * first equation. isFalse() takes null before its explanation, isTrue() does not. The answer to
 * −5y = ___ is typed with a plain hyphen, -20, though the prose uses a longer minus sign.
 */
export default chapter({
	number: 8,
	title: 'Lineare Gleichungssysteme',
	description: 'Du löst zwei Gleichungen mit zwei Variablen mit drei Verfahren und deutest die Lösung als Schnittpunkt zweier Geraden.',
	icon: '⚖️',
	minutes: 30,
	grammarTopics: ['Gleichsetzungsverfahren', 'Einsetzungsverfahren', 'Additionsverfahren', 'Grafische Lösung', 'Sonderfälle'],
	story: {
		character: 'Mila',
		location: 'Euklid-Akademie, Mensa',
		scene: 'In der Mensa riecht es nach Käsebrötchen. Prof. Euklid zeigt auf zwei Rechnungen: „Das Büfett fürs Schulfest! Zehn Brötchen und fünf Getränke kosten 30 €, zehn Brötchen und zehn Getränke 40 €. Was kostet ein Stück?" Mila schreibt zwei Gleichungen auf eine Serviette. „Eine umstellen und einsetzen", sagt Karim. „Abziehen geht schneller", widerspricht Deniz. Hana zeichnet zwei Geraden: „Der Schnittpunkt ist die Lösung." Nico kaut: „Und wenn sie parallel sind?" Prof. Euklid lächelt: „Dann gibt es keine. Auch keine Brötchen."',
		translation: 'The canteen smells of cheese rolls. Prof. Euklid points at two bills: "The buffet for the school party! Ten rolls and five drinks cost €30, ten rolls and ten drinks €40. What does one of each cost?" Mila writes two equations on a napkin. "Rearrange one and substitute," says Karim. "Subtracting is faster," Deniz objects. Hana draws two lines: "The intersection is the solution." Nico chews: "And if they are parallel?" Prof. Euklid smiles: "Then there isn\'t one. No rolls, either."',
		words: [
			['das Gleichungssystem', 'system of equations'],
			['die Unbekannte', 'unknown (quantity)'],
			['der Schnittpunkt', 'intersection point'],
			['das Einsetzungsverfahren', 'substitution method'],
			['das Additionsverfahren', 'elimination method']
		]
	},
	vocabulary: [
		['das lineare Gleichungssystem (LGS)', 'system of linear equations', { example: 'Ein lineares Gleichungssystem besteht hier aus zwei Gleichungen mit x und y.' }],
		['die Variable', 'variable', { example: 'Die Variable x steht für den Preis eines Brötchens.' }],
		['das Gleichsetzungsverfahren', 'equating method', { example: 'Beim Gleichsetzungsverfahren sind beide Gleichungen nach y aufgelöst.' }],
		['das Einsetzungsverfahren', 'substitution method', { example: 'Beim Einsetzungsverfahren ersetzt du y durch einen Term mit x.' }],
		['das Additionsverfahren', 'elimination method', { example: 'Beim Additionsverfahren fällt eine Variable weg.' }],
		['der Schnittpunkt', 'intersection point', { example: 'Der Schnittpunkt liegt auf beiden Geraden.' }],
		['die Lösungsmenge', 'solution set', { example: 'Die Lösungsmenge ist L = {(2|3)}.' }],
		['parallel', 'parallel', { example: 'Die Geraden y = 2x und y = 2x + 1 sind parallel.' }],
		['identisch', 'identical', { example: 'y = x + 1 und 2y = 2x + 2 beschreiben identische Geraden.' }],
		['eliminieren', 'to eliminate', { example: 'Addiere die Gleichungen, um y zu eliminieren.' }]
	],
	lessons: [
		{
			type: 'vocab',
			title: 'Das Gleichsetzungsverfahren',
			minutes: 5,
			teach: tip('💡 Zweimal y, also gleich', 'Ein lineares Gleichungssystem (LGS) hat zwei Gleichungen, die beide stimmen sollen. Sind beide nach y aufgelöst, setzt du die rechten Seiten gleich.\n\nI:  y = 2x + 1\nII: y = −x + 7\n\n2x + 1 = −x + 7\n3x = 6, also x = 2\nx in I einsetzen: y = 2 · 2 + 1 = 5\n\nLösung: (2|5), als Lösungsmenge L = {(2|5)}', ['y = x + 4 und y = 3x → x + 4 = 3x → x = 2, y = 6', 'y = 5x − 1 und y = 4x + 2 → x = 3, y = 14', 'Probe für (3|14): 5 · 3 − 1 = 14 und 4 · 3 + 2 = 14']),
			exercises: [
				choose('I: y = 4x − 3 und II: y = −2x + 9. Was ergibt das Gleichsetzen?', '4x − 3 = −2x + 9', ['4x − 3 − 2x + 9 = 0', '4x + 9 = −2x − 3', '4x − 2x = −3 + 9'], 'Beide Terme sind gleich y, also sind sie auch untereinander gleich. Sie werden unverändert übernommen.'),
				fill('Aus 5x − 3 = 2x + 9 wird durch Zusammenfassen 3x = ___', '12', 'Auf beiden Seiten 2x abziehen und 3 addieren: 9 + 3 = 12.'),
				isTrue('Für das Gleichsetzungsverfahren müssen beide Gleichungen nach derselben Variable aufgelöst sein.', 'Nur dann steht links zweimal dasselbe. Ist eine nach x und die andere nach y aufgelöst, passt es nicht.'),
				match('Was kommt wann beim Gleichsetzungsverfahren?', [['Schritt 1', 'beide Gleichungen nach y auflösen'], ['Schritt 2', 'die rechten Seiten gleichsetzen'], ['Schritt 3', 'x ausrechnen'], ['Schritt 4', 'x einsetzen und y ausrechnen']], 'Nach dem Gleichsetzen bleibt nur x übrig. Erst wenn du es kennst, findest du y.'),
				choose('Karim: „y = x + 1 und y = 3x − 5. Wo steckt die Lösung?"', '(3|4)', ['(2|3)', '(4|3)', '(−3|−2)'], 'x + 1 = 3x − 5 führt auf 6 = 2x, also x = 3 und y = 4. (2|3) erfüllt nur die erste Gleichung.'),
				fill('Aus 4x + 1 = x + 10 wird ___x = 9', '3', 'x abziehen: Von 4x bleiben 3x. Rechts bleibt 10 − 1 = 9.'),
				order('Löse das System.', 'y = 2x − 1 und y = x + 3 | 2x − 1 = x + 3 | x = 4 | y = 4 + 3 = 7, also (4|7)', 'Für y darfst du x in jede der beiden Gleichungen einsetzen. Nimm die einfachere und prüfe mit der anderen: 2 · 4 − 1 = 7.'),
				isTrue('Das System y = 3x + 1 und y = 3x + 5 hat keine Lösung.', 'Gleichsetzen ergibt 1 = 5, und das ist falsch. Kein x kann beide Gleichungen zugleich erfüllen.')
			]
		},
		{
			type: 'practice',
			title: 'Das Einsetzungsverfahren',
			minutes: 6,
			teach: tip('💡 Eine Variable ersetzen', 'I:  y = x + 1\nII: 2x + 3y = 5\n\nErsetze y in II durch den Term aus I, und zwar in Klammern:\n2x + 3(x + 1) = 5\n5x + 3 = 5\nx = 2/5 und y = 7/5\n\nBesonders praktisch ist das, wenn eine Variable schon allein steht. Sonst löst du zuerst nach der auf, die am leichtesten allein zu bekommen ist. Das ist meist die ohne Zahl davor.', ['y = 2x und x + y = 9 → x + 2x = 9 → x = 3, y = 6', 'x = y − 1 und x + 2y = 8 → y − 1 + 2y = 8 → y = 3, x = 2', '4x + y = 7 → y = 7 − 4x']),
			exercises: [
				choose('Setze y = x − 2 in 3x + 2y = 11 ein. Was entsteht?', '3x + 2(x − 2) = 11', ['3x + 2x − 2 = 11', '3x + x − 2 = 11', '3(x − 2) + 2y = 11'], 'Die 2 gilt für den ganzen Term, darum die Klammer. Ohne sie fehlt beim Ausrechnen eine −2.'),
				fill('y = 2x und x + y = 12. Dann ist x = ___', '4', 'x + 2x = 12, also 3x = 12. Und y ist 8.'),
				isTrue('Das Einsetzungsverfahren bietet sich an, wenn eine Variable schon allein auf einer Seite steht.', 'Dann entfällt das Umstellen, und du kannst den Term sofort in die andere Gleichung schreiben.'),
				match('Löse nach der Variable auf, die am leichtesten allein steht.', [['x + 3y = 6', 'x = 6 − 3y'], ['3x + y = 6', 'y = 6 − 3x'], ['x − 3y = 6', 'x = 6 + 3y']], 'Such die Variable ohne Zahl davor. Was auf die andere Seite wandert, wechselt sein Vorzeichen.'),
				choose('Hana: „x = y + 3 und 2x + y = 12. Wer hat die Lösung (x|y)?"', '(5|2)', ['(2|5)', '(6|3)', '(4|4)'], '2(y + 3) + y = 12 führt auf 3y = 6, also y = 2 und x = 5. (6|3) erfüllt nur die erste, (4|4) nur die zweite Gleichung.'),
				fill('x = 2y und 3x − y = 25. Dann ist y = ___', '5', '3 · 2y − y = 5y, also 5y = 25. Und x ist 10.'),
				order('I: x = y + 1, II: 2x + 3y = 17. Löse das System.', '2(y + 1) + 3y = 17 | y = 3 | x = 3 + 1 = 4 | Lösung: (4|3)', 'Nach dem Einsetzen bleibt nur y: 5y + 2 = 17. Danach hilft Gleichung I zurück zu x.'),
				isFalse('Beim Einsetzungsverfahren musst du zuerst nach x auflösen.', null, 'Du darfst wählen. Bei 5x + y = 8 ist y = 8 − 5x viel bequemer.'),
				choose('Die Cafeteria verkauft Brezeln für 1 € und Säfte für 2 €. Nach 14 verkauften Stücken sind 20 € in der Kasse. Wie viele Säfte waren dabei?', '6', ['7', '8', '10'], 'b + s = 14 und b + 2s = 20. Mit b = 14 − s bleibt 14 + s = 20, also s = 6. Die 8 ist die Zahl der Brezeln.')
			]
		},
		{
			type: 'practice',
			title: 'Das Additionsverfahren',
			minutes: 6,
			teach: tip('💡 Eine Variable verschwindet', 'I:  3x + 2y = 16\nII: 5x − 2y = 8\n\nI + II: 8x = 24, also x = 3\nx in I einsetzen: 9 + 2y = 16, also y = 3,5\n\n• +2y und −2y: addieren\n• 2y und 2y: subtrahieren\n• Passen die Zahlen nicht, multiplizierst du vorher eine ganze Gleichung, auch ihre rechte Seite.\n\nDas nennt man eine Variable eliminieren.', ['x + y = 10 und x − y = 4 → 2x = 14 → x = 7, y = 3', '4x + y = 9 und x + y = 3 → I − II: 3x = 6 → x = 2, y = 1', 'x + y = 5, mal 3 → 3x + 3y = 15']),
			exercises: [
				choose('I: 2x + 3y = 12 und II: 4x − 3y = 6. Was ergibt I + II?', '6x = 18', ['6x + 6y = 18', '−2x = 6', '6x = 6'], '3y und −3y heben sich auf. Die rechten Seiten werden mitaddiert: 12 + 6 = 18.'),
				fill('I: 3x + 4y = 17, II: 2x − 4y = 8. Addiere die Gleichungen: x = ___', '5', '5x = 25, also x = 5. Danach ist 4y = 17 − 15 = 2.'),
				isTrue('Steht in einer Gleichung 5y und in der anderen −5y, dann fällt y beim Addieren weg.', '5y − 5y = 0. Übrig bleibt eine Gleichung mit x, und die kannst du lösen.'),
				match('Wie eliminierst du y?', [['I: 3y, II: −3y', 'I und II addieren'], ['I: 3y, II: 3y', 'II von I subtrahieren'], ['I: 3y, II: 6y', 'I mal 2, dann subtrahieren'], ['I: 2y, II: 6y', 'I mal 3, dann subtrahieren']], 'Ziel sind gleich große Zahlen vor y. Verschiedene Vorzeichen: addieren, gleiche: subtrahieren.'),
				choose('Deniz: „I: 5x + 2y = 20, II: 3x + 2y = 14. Ich rechne I − II." Was erhält er?', '2x = 6', ['2x + 4y = 6', '2x = 34', '8x = 34'], '5x − 3x = 2x, 2y − 2y = 0 und 20 − 14 = 6. Beim Subtrahieren gilt das Minus für jedes Glied.'),
				fill('I: 2x + y = 9, II: 3x − 4y = 8. Damit y beim Addieren wegfällt, multiplizierst du I mit ___', '4', 'Aus y wird 4y, und 4y − 4y = 0. Auch die 9 muss mal 4 genommen werden.'),
				order('I: 4x + y = 14, II: x + y = 5. Löse das System.', 'I − II: 3x = 9 | x = 3 | 3 + y = 5, also y = 2 | Lösung: (3|2)', 'Vor y steht in beiden Gleichungen dieselbe Zahl, darum fällt y beim Subtrahieren weg. Probe in I: 12 + 2 = 14.'),
				isFalse('Das Additionsverfahren klappt nur, wenn vor einer Variable von Anfang an gleiche Zahlen stehen.', null, 'Du darfst eine Gleichung vorher multiplizieren. Aus x + 2y = 5 wird mal 3 zum Beispiel 3x + 6y = 15.'),
				choose('I: x + 2y = 7, II: 3x − 4y = 1. Multipliziere I mit 2 und addiere II. Was bleibt?', '5x = 15', ['5x = 8', '4x − 2y = 8', '5x + 8y = 15'], '2x + 4y = 14 und 3x − 4y = 1 ergeben zusammen 5x = 15. Bei 5x = 8 wurde die 7 nicht verdoppelt.')
			]
		},
		{
			type: 'mixed',
			title: 'Zwei Geraden, drei Fälle',
			minutes: 5,
			teach: tip('💡 Das System als Bild', 'Jede Gleichung ist eine Gerade. Ihre gemeinsamen Punkte sind die Lösungen.\n\n1. Die Geraden schneiden sich: eine Lösung, der Schnittpunkt\n2. Die Geraden sind parallel und verschieden: keine Lösung. Beim Rechnen entsteht ein Widerspruch wie 1 = 5.\n3. Die Geraden sind identisch: unendlich viele Lösungen. Beim Rechnen entsteht eine wahre Aussage wie 0 = 0.\n\nIn y = mx + b ist m die Steigung. Parallele Geraden haben dieselbe Steigung m, aber verschiedene b.', ['y = x und y = −x + 2 → Schnittpunkt (1|1)', 'y = 2x + 1 und y = 2x + 3 → parallel, keine Lösung', 'y = x + 1 und 2y = 2x + 2 → identisch, unendlich viele Lösungen']),
			exercises: [
				choose('Zwei Geraden haben verschiedene Steigungen. Wie viele gemeinsame Punkte haben sie?', 'genau einen', ['keinen', 'genau zwei', 'unendlich viele'], 'Weil eine steiler ist als die andere, müssen sie sich irgendwo treffen. Danach laufen sie auseinander.'),
				fill('y = 4x + 1 und y = 4x − 6 sind parallel, denn beide Geraden haben dieselbe ___.', 'Steigung', 'Die Zahl vor dem x ist beide Male 4. Die Geraden steigen gleich steil und treffen sich deshalb nie.'),
				isTrue('Die Geraden y = −x + 2 und y = −x + 8 sind parallel.', 'Beide haben die Steigung −1. Sie schneiden die y-Achse an verschiedenen Stellen, bei 2 und bei 8.'),
				match('Wie viele Lösungen hat das System?', [['Die Geraden schneiden sich.', 'eine Lösung'], ['Die Geraden sind parallel und verschieden.', 'keine Lösung'], ['Die Geraden sind identisch.', 'unendlich viele Lösungen']], 'Jeder gemeinsame Punkt ist eine Lösung. Identische Geraden teilen sich alle Punkte.'),
				choose('Hana zeichnet y = 2x − 3 und y = −x + 9. Wo schneiden sich die Geraden?', '(4|5)', ['(2|1)', '(2|7)', '(5|4)'], '2x − 3 = −x + 9 führt auf 3x = 12. (2|1) und (2|7) liegen jeweils nur auf einer der Geraden.'),
				fill('Beim Gleichsetzen kommt Nico auf 3 = 8. Eine falsche Aussage wie diese heißt ___.', 'Widerspruch', 'Sie zeigt, dass kein Zahlenpaar beide Gleichungen erfüllt. Die Geraden sind parallel.'),
				order('Wo schneiden sich y = 0,5x + 1 und y = 2x − 5?', '0,5x + 1 = 2x − 5 | 6 = 1,5x | x = 4 | y = 2 · 4 − 5 = 3, also (4|3)', 'Am Schnittpunkt haben beide Geraden dieselbe Höhe, deshalb darfst du gleichsetzen. Die erste Gerade bestätigt es: 0,5 · 4 + 1 = 3.'),
				isTrue('Zwei verschiedene Geraden haben höchstens einen gemeinsamen Punkt.', 'Durch zwei Punkte passt nur eine einzige Gerade. Hätten sie zwei gemeinsam, wären sie identisch.')
			]
		},
		{
			type: 'mixed',
			title: 'Vom Einkaufszettel zum System',
			minutes: 6,
			teach: tip('💡 Vier Schritte für Textaufgaben', '1. Variablen festlegen: Was ist x, was ist y?\n2. Zwei Gleichungen aufstellen\n3. Mit einem der Verfahren lösen\n4. Antworten und am Text prüfen\n\nNico kauft 2 Brötchen und 1 Saft für 4 €, Hana 3 Brötchen und 1 Saft für 5 €.\nI:  2b + s = 4\nII: 3b + s = 5\nII − I: b = 1, also s = 2\nEin Brötchen kostet 1 €, ein Saft 2 €.', ['9 Karten zu 5 € oder 8 €, zusammen 54 € → x + y = 9, 5x + 8y = 54', 'zusammen 20 Jahre, 6 Jahre Unterschied → x + y = 20, x − y = 6', '10 Liter Schorle, viermal so viel Wasser wie Saft → w + s = 10, w = 4s']),
			exercises: [
				choose('3 Hefte und 2 Stifte kosten 8 €, 1 Heft und 4 Stifte kosten 6 €. Welches System passt?', 'I: 3h + 2s = 8, II: h + 4s = 6', ['I: 3h + 2s = 6, II: h + 4s = 8', 'I: 2h + 3s = 8, II: 4h + s = 6', 'I: 3h + h = 8, II: 2s + 4s = 6'], 'Jeder Einkauf wird eine Gleichung: Anzahl mal Preis, und rechts steht die Summe auf dem Kassenzettel.'),
				fill('I: x + 2y = 11, II: 3x + y = 13. Multipliziere I mit −3 und addiere II: −5y = ___', '-20', 'Rechts steht −33 + 13 = −20. Daraus folgt y = 4 und x = 3.'),
				isFalse('Bei Textaufgaben kommen nur ganze Zahlen als Lösung heraus.', null, 'Preise wie 1,20 € oder Längen wie 2,5 m sind ganz normal. Prüfe lieber am Text als am Aussehen der Zahl.'),
				match('Welches System passt zum Text?', [['Zwei Geschwister sind zusammen 30 Jahre alt, eines ist 4 Jahre älter.', 'x + y = 30 und x − y = 4'], ['Ein Rechteck hat 30 cm Umfang und ist 4 cm länger als breit.', '2x + 2y = 30 und x − y = 4'], ['Buch und Heft kosten zusammen 30 €, das Buch viermal so viel wie das Heft.', 'x + y = 30 und x = 4y']], '„4 mehr" ist ein Unterschied, „viermal so viel" ein Produkt. Beim Umfang zählt jede Seite doppelt.'),
				choose('Deniz: „Zwei Erwachsene und drei Kinder zahlen im Kino 34 €, ein Erwachsener und zwei Kinder 20 €." Was kostet eine Kinderkarte?', '6 €', ['5 €', '7 €', '8 €'], 'Zweimal der zweite Einkauf wären 40 € für zwei Erwachsene und vier Kinder. Der Unterschied von 6 € ist genau ein Kind.'),
				fill('Eine Enkelin und ihre Oma sind zusammen 80 Jahre alt. Die Oma ist 50 Jahre älter. Die Enkelin ist ___ Jahre alt.', '15', 'e + o = 80 und o = e + 50 ergeben 2e + 50 = 80, also e = 15. Die Oma ist 65.'),
				order('2 Brezeln und 1 Hörnchen kosten 3,50 €, 1 Brezel und 1 Hörnchen 2,30 €. Was kostet was?', 'b: Preis einer Brezel, h: Preis eines Hörnchens | I: 2b + h = 3,50, II: b + h = 2,30, I − II: b = 1,20 | h = 2,30 − 1,20 = 1,10, Probe in I: 2,40 + 1,10 = 3,50 | Die Brezel kostet 1,20 €, das Hörnchen 1,10 €.', 'Die Einkäufe unterscheiden sich nur um eine Brezel. Also ist der Preisunterschied von 1,20 € genau ihr Preis.'),
				isFalse('Zu jedem Gleichungssystem passt nur eines der drei Verfahren.', null, 'Alle drei führen zum selben Ergebnis. Eines ist nur oft bequemer als die anderen.')
			]
		},
		{
			type: 'boss',
			title: 'Meisterprüfung: Gleichungssysteme',
			minutes: 7,
			teach: tip('🏆 Zusammenfassung', '1. Gleichsetzungsverfahren: beide Gleichungen nach y aufgelöst\n2. Einsetzungsverfahren: eine Variable steht allein\n3. Additionsverfahren: gleiche Zahlen vor einer Variable\n\n• Schnittpunkt: eine Lösung\n• parallel: keine Lösung, Widerspruch\n• identisch: unendlich viele Lösungen\n• Textaufgabe: Variablen, Gleichungen, lösen, antworten\n• Probe: Lösung in beide Gleichungen einsetzen', ['Schau dir das System an, bevor du ein Verfahren wählst.', 'Setze Terme immer in Klammern ein.', 'Eine Lösung muss beide Gleichungen erfüllen.']),
			exercises: [
				choose('Löse das System x + y = 9 und x − y = 3.', '(6|3)', ['(3|6)', '(5|4)', '(7|4)'], 'Addieren ergibt 2x = 12, also x = 6 und y = 3. Bei (7|4) stimmt nur der Unterschied, bei (5|4) nur die Summe.'),
				fill('4x − y = 5, und du weißt schon x = 3. Dann ist y = ___', '7', '12 − y = 5, also y = 7.'),
				isFalse('Die Geraden y = 3x + 2 und y = 3x − 1 schneiden sich in einem Punkt.', null, 'Beide haben die Steigung 3 und verschiedene y-Achsenabschnitte. Sie sind parallel.'),
				match('Welches Verfahren passt am besten?', [['y = 2x + 1 und y = 5x − 2', 'Gleichsetzungsverfahren'], ['x = 3y und 2x + 5y = 22', 'Einsetzungsverfahren'], ['4x + 3y = 10 und 2x − 3y = 2', 'Additionsverfahren']], 'Zweimal „y =", einmal „x =" oder +3y und −3y: Die Form des Systems verrät den kürzesten Weg.'),
				choose('Karim: „Zwei Pizzen und eine Limo kosten 17 €, eine Pizza und eine Limo 10 €." Was kostet eine Pizza?', '7 €', ['3 €', '5 €', '8,50 €'], 'Der Unterschied der Rechnungen ist genau eine Pizza: 17 − 10 = 7. Die Limo kostet 3 €.'),
				fill('I: 5x + y = 22, II: 2x + y = 10. Subtrahiere II von I: x = ___', '4', '3x = 12, also x = 4. Und y ist 10 − 8 = 2.'),
				order('Ordne die Systeme: erst eine Lösung, dann keine, zuletzt unendlich viele.', 'y = 2x + 1 und y = −x + 4 | y = 2x + 1 und y = 2x + 4 | y = 2x + 1 und 2y = 4x + 2', 'Verschiedene Steigungen schneiden sich, gleiche sind parallel. Die letzte Gleichung ist nur das Doppelte der ersten.'),
				isTrue('Kommt beim Lösen 0 = 0 heraus, hat das System unendlich viele Lösungen.', 'Die Aussage ist wahr, egal was x ist. Beide Gleichungen beschreiben dieselbe Gerade.'),
				choose('Prof. Euklid: „Für die Probe setzt ihr (2|3) in 4x + 5y ein." Welcher Wert kommt heraus?', '23', ['9', '14', '22'], '4 · 2 + 5 · 3 = 8 + 15 = 23. Auf 22 kommt, wer x und y vertauscht.'),
				fill('Mila: „Zum Schluss setze ich die Lösung in beide Gleichungen ein. Diese Kontrolle heißt ___."', 'Probe', 'Sie dauert zehn Sekunden und findet fast jeden Rechenfehler.')
			]
		}
	]
});
