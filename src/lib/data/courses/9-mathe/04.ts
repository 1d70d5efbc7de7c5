/*
 * Assembles a German-language chapter on the intercept theorems and similarity, passing one object
 * literal through the authoring helpers to chapter() and exporting the result. One quantity, the
 * factor k, links the lessons: it starts as a ratio along two rays, then scales segments on the
 * parallels, sides of similar triangles, and points moved from a centre. Shadow, map and model
 * problems apply it before the boss lesson tests everything together. The story already uses the
 * method, 1.60 ÷ 2 · 45 = 36 m, so its figures must stay consistent between the German scene and
 * the English translation.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, tip } from '$lib/data/authoring';

/**
 * Bars have two roles here: spaced ones divide the steps of an order exercise, unspaced ones
 * belong to coordinates such as Z(1|1), and one construction exercise holds both in a single
 * string. Primes in A\' need the backslash because the strings are single-quoted. Gaps with a
 * decimal answer list the comma and point spellings, some also a fraction, as in 2,5, 2.5 and 5/2.
 * When editing numbers, keep lengths on k and areas on k²: halving the sides of a 36 cm² triangle
 * gives 36 · 0.25 = 9. For ZA = 6, ZA\' = 15, ZB = 8, k = 2.5 gives 20, while the distractor 17
 * adds the difference 9.
 */
export default chapter({
	number: 4,
	title: 'Strahlensätze & Ähnlichkeit',
	description: 'Du berechnest unzugängliche Strecken mit den Strahlensätzen, erkennst ähnliche Figuren und vergrößerst oder verkleinerst sie maßstäblich.',
	icon: '📏',
	minutes: 30,
	grammarTopics: ['Strahlensatz', 'Ähnlichkeit', 'Streckenverhältnis', 'Maßstab', 'Zentrische Streckung', 'Proportionalität'],
	story: {
		character: 'Deniz Aksoy',
		location: 'Euklid-Akademie, Außengelände',
		scene: 'Prof. Euklid führt die Gruppe nach draußen. „Das Vermessungsbüro nebenan braucht die Höhe des Kirchturms. Hinaufklettern ist verboten." Deniz zeigt auf den Boden: „Strahlensatz! Wir messen nur Schatten." Hana stellt sich hin: „Ich bin 1,60 m groß, mein Schatten ist 2 m lang." Karim kommt mit dem Maßband zurück: „Der Schatten vom Turm misst 45 m." Mila rechnet: „1,60 geteilt durch 2 mal 45, das sind 36 m." Nico staunt: „Mathe misst Türme, und keiner kommt ins Schwitzen."',
		translation: 'Prof. Euklid leads the group outside. "The surveying office next door needs the height of the church tower. Climbing up is forbidden." Deniz points at the ground: "Intercept theorem! We only measure shadows." Hana takes her place: "I\'m 1.60 m tall, my shadow is 2 m long." Karim comes back with the tape measure: "The tower\'s shadow is 45 m long." Mila calculates: "1.60 divided by 2 times 45, that\'s 36 m." Nico is amazed: "Maths measures towers, and nobody breaks a sweat."',
		words: [
			['der Strahlensatz', 'intercept theorem'],
			['die Ähnlichkeit', 'similarity'],
			['das Streckenverhältnis', 'ratio of segments'],
			['die zentrische Streckung', 'central dilation / enlargement'],
			['der Maßstab', 'scale']
		]
	},
	vocabulary: [
		['der Strahlensatz', 'intercept theorem', { example: 'Mit dem Strahlensatz berechnest du die Höhe eines Turms.' }],
		['die Ähnlichkeit', 'similarity', { example: 'Für die Ähnlichkeit zweier Dreiecke genügen zwei gleiche Winkel.' }],
		['das Streckenverhältnis', 'ratio of segments', { example: 'Das Streckenverhältnis von 6 cm zu 4 cm ist 3 : 2.' }],
		['die zentrische Streckung', 'central dilation', { example: 'Eine zentrische Streckung mit k = 2 verdoppelt alle Längen.' }],
		['der Maßstab', 'scale', { example: 'Beim Maßstab 1 : 100 ist 1 cm in Wirklichkeit 1 m lang.' }],
		['die Parallele', 'parallel (line)', { example: 'Zwei Parallelen schneiden sich nie.' }],
		['der Streckfaktor', 'scale factor', { example: 'Ein Streckfaktor zwischen 0 und 1 verkleinert die Figur.' }],
		['das Zentrum', 'centre', { example: 'Das Zentrum bleibt bei der Streckung an seinem Platz.' }],
		['proportional', 'proportional', { example: 'Bei gleichem Sonnenstand sind Höhe und Schattenlänge proportional.' }],
		['kongruent', 'congruent', { example: 'Kongruente Figuren haben dieselbe Form und dieselbe Größe.' }]
	],
	lessons: [
		{
			type: 'vocab',
			title: 'Der erste Strahlensatz',
			minutes: 5,
			teach: tip('💡 Zwei Strahlen, zwei Parallelen', 'Zwei Strahlen beginnen im Zentrum Z. Zwei Parallelen schneiden sie: die vordere in A und B, die hintere in A\' und B\'. Z, A, A\' liegen auf dem einen Strahl, Z, B, B\' auf dem anderen.\n\n1. Strahlensatz:\nZA\' ÷ ZA = ZB\' ÷ ZB\nZA ÷ AA\' = ZB ÷ BB\'\n\n• Das Streckenverhältnis ist auf beiden Strahlen gleich, die Abschnitte sind proportional.\n• Das Verhältnis ZA\' ÷ ZA nennen wir k.', ['ZA = 2, ZA\' = 6, ZB = 3 → k = 3 → ZB\' = 9', 'ZA = 4, AA\' = 2, ZB = 6 → BB\' = 3', 'Mensch ÷ Menschenschatten = Turm ÷ Turmschatten']),
			exercises: [
				choose('Was sagt der erste Strahlensatz?', 'Die Abschnitte auf beiden Strahlen stehen im gleichen Verhältnis.', ['Die Abschnitte auf beiden Strahlen sind gleich lang.', 'Die Abschnitte auf den beiden Parallelen sind gleich lang.', 'Beide Strahlen stehen senkrecht auf den Parallelen.'], 'Gleich ist das Verhältnis und nicht die Länge: Wird ein Strahlabschnitt verdoppelt, verdoppelt sich der andere mit.'),
				fill('Zwei Strahlen beginnen in Z und werden von zwei Parallelen in A, B und A\', B\' geschnitten. ZA = 4 cm, ZA\' = 12 cm, ZB = 5 cm. Dann ist ZB\' = ___ cm.', '15', 'ZA\' ist 12 ÷ 4 = 3-mal so lang wie ZA. Also ist auch ZB\' 3-mal so lang wie ZB.'),
				isFalse('Der erste Strahlensatz gilt auch, wenn die beiden schneidenden Geraden nicht parallel sind.', null, 'Ohne Parallelen kannst du eine der Geraden kippen: Dann ändert sich der Abschnitt auf dem einen Strahl, auf dem anderen nicht.'),
				match('Auf dem einen Strahl ist ZA = 6 cm und ZA\' = 9 cm, auf dem anderen ZB = 8 cm. Finde die Werte.', [['k = ZA\' ÷ ZA', '1,5'], ['ZB\'', '12 cm'], ['AA\'', '3 cm'], ['BB\'', '4 cm']], '9 ÷ 6 = 1,5 und 8 · 1,5 = 12. Die Stücke zwischen den Parallelen sind 9 − 6 = 3 und 12 − 8 = 4.'),
				choose('Zwei Strahlen aus Z, zwei Parallelen: ZA = 5 cm und ZB = 10 cm. Zwischen den Parallelen liegt auf dem ersten Strahl AA\' = 3 cm. Wie lang ist BB\' auf dem zweiten?', '6 cm', ['8 cm', '16 cm', '2 cm'], 'ZB ist doppelt so lang wie ZA, also ist auch BB\' doppelt so lang wie AA\'. 16 cm ist die ganze Strecke ZB\'.'),
				fill('Auf einem Strahl liegt A 4 cm und A\' 10 cm vom Zentrum entfernt. Der Faktor k = ZA\' ÷ ZA ist ___', ['2,5', '2.5', '5/2'], '10 ÷ 4 = 2,5. Geteilt wird immer die neue Länge durch die alte.'),
				order('So wendest du den Strahlensatz an.', 'Skizze zeichnen und Parallelen markieren | Verhältnisgleichung aufstellen | bekannte Längen einsetzen | die gesuchte Länge ausrechnen', 'Die Skizze zeigt, welche Strecken zusammengehören. Erst danach lohnt sich das Rechnen.'),
				isTrue('Z, A und A\' liegen in dieser Reihenfolge auf einem Strahl. Ist ZA\' dreimal so lang wie ZA, dann ist das Stück AA\' doppelt so lang wie ZA.', 'ZA\' besteht aus ZA und AA\'. Von drei gleichen Teilen gehört einer zu ZA, zwei bleiben für AA\'.'),
				choose('Was berechnest du mit dem Strahlensatz?', 'die Höhe eines Masts aus Schattenlängen', ['das Volumen eines Würfels aus der Kante', 'das Tempo eines Fahrrads aus Weg und Zeit', 'den dritten Winkel eines Dreiecks'], 'Die Sonnenstrahlen sind parallel, und gesucht ist eine Länge. Beides zusammen ruft nach dem Strahlensatz.')
			]
		},
		{
			type: 'practice',
			title: 'Der zweite Strahlensatz',
			minutes: 6,
			teach: tip('💡 Jetzt zählen die Parallelen mit', 'AB liegt auf der vorderen Parallele, A\'B\' auf der hinteren.\n\n2. Strahlensatz:\nA\'B\' ÷ AB = ZA\' ÷ ZA\n\n• Auf den Strahlen misst du hier immer vom Zentrum Z aus.\n• Karten und Pläne folgen derselben Idee: Ein Maßstab 1 : 500 heißt, 1 cm im Plan sind 500 cm in Wirklichkeit.\n• 100 cm = 1 m', ['AB = 3 cm, ZA\' ÷ ZA = 1,5 → A\'B\' = 4,5 cm', 'Maßstab 1 : 1000, 7 cm → 7000 cm = 70 m', 'Foto auf die Hälfte verkleinert: 12 cm → 6 cm']),
			exercises: [
				choose('Was vergleicht der zweite Strahlensatz?', 'die Strecken auf den Parallelen mit den Strecken vom Zentrum bis dorthin', ['die Strecken auf den Parallelen mit den Strecken zwischen den Parallelen', 'nur die Strecken auf dem einen Strahl mit denen auf dem anderen', 'die Winkel am Zentrum mit den Winkeln an den Parallelen'], 'Auf den Strahlen misst du vom Zentrum aus. Das Stück zwischen den Parallelen zu nehmen ist hier der häufigste Fehler.'),
				fill('Z ist das Zentrum. AB und A\'B\' liegen auf Parallelen, AB = 7 cm, ZA = 3 cm und ZA\' = 12 cm. Dann ist A\'B\' = ___ cm.', '28', 'k = 12 ÷ 3 = 4, also ist A\'B\' = 7 · 4 = 28.'),
				isFalse('Für den zweiten Strahlensatz brauchst du nur Strecken auf den Strahlen.', null, 'Das ist der erste. Beim zweiten gehören die Strecken auf den Parallelen dazu: A\'B\' ÷ AB = ZA\' ÷ ZA.'),
				match('Eine 8 cm lange Strecke wird mit k vergrößert oder verkleinert. Wie lang ist das Bild?', [['k = 0,5', '4 cm'], ['k = 1,5', '12 cm'], ['k = 2', '16 cm'], ['k = 2,5', '20 cm']], 'Du nimmst die Länge mit k mal: 8 · 0,5 = 4, 8 · 1,5 = 12 und so weiter.'),
				choose('Der Ortsplan hat den Maßstab 1 : 5000. Bis zur Eisdiele sind es darauf 6 cm. Wie weit musst du laufen?', '300 m', ['30 m', '1200 m', '3000 m'], '6 · 5000 = 30.000 cm, und 100 cm sind ein Meter. Also 300 m, ein Eis ist schnell geholt.'),
				fill('Eine Lampe wirft von einem 5 cm breiten Pappstern einen 12 cm breiten Schatten auf die Wand. Der Faktor ist ___', ['2,4', '2.4', '12/5'], '12 ÷ 5 = 2,4. Die Lampe ist das Zentrum, Stern und Wand sind parallel.'),
				order('Berechne eine wirkliche Entfernung. Beginne mit dem Maßstab.', 'Maßstab 1 : 2500 | Länge auf der Karte: 8 cm | 8 · 2500 = 20.000 | 20.000 cm = 200 m', 'Die Karte misst du in Zentimetern, also kommen beim Malnehmen auch Zentimeter heraus. Umgerechnet wird deshalb erst am Ende.'),
				isTrue('Beim Maßstab 1 : 200 ist 1 cm im Plan in Wirklichkeit 2 m lang.', '1 cm steht für 200 cm, und das sind 2 m. Ein Zimmer passt so gut auf ein Blatt.')
			]
		},
		{
			type: 'practice',
			title: 'Ähnliche Dreiecke',
			minutes: 6,
			teach: tip('💡 Gleiche Form, andere Größe', 'Zwei Dreiecke sind ähnlich, wenn sie in zwei Winkeln übereinstimmen. Der dritte passt dann von selbst, denn alle drei ergeben 180°.\n\n• Alle Seiten wachsen mit demselben Faktor k.\n• Auch Höhe und Umfang wachsen mit k.\n• Flächen wachsen mit k².\n• Bei k = 1 sind die Dreiecke kongruent, also deckungsgleich.', ['Winkel 30° und 70° in beiden Dreiecken → ähnlich', 'Seiten 2, 3, 4 und 6, 9, 12 → ähnlich mit k = 3', 'k = 3 → die Fläche ist 3² = 9-mal so groß']),
			exercises: [
				choose('Woran erkennst du sicher, dass zwei Dreiecke ähnlich sind?', 'Sie stimmen in zwei Winkeln überein.', ['Sie stimmen in einer Seite überein.', 'Sie haben den gleichen Umfang.', 'Sie haben die gleiche Fläche.'], 'Zwei gleiche Winkel legen auch den dritten fest, und damit die Form. Gleich große Flächen können ganz verschieden aussehen.'),
				fill('Ein Dreieck hat die Seiten 4 cm, 6 cm und 8 cm. Ein ähnliches hat 6 cm, 9 cm und ___ cm.', '12', 'k = 6 ÷ 4 = 1,5. Die dritte Seite ist 8 · 1,5 = 12.'),
				isTrue('Alle gleichseitigen Dreiecke sind einander ähnlich.', 'Jedes hat drei Winkel von 60°. Nur die Größe kann verschieden sein.'),
				match('Welche Angaben gehören zu ähnlichen Dreiecken?', [['Seiten 3, 4, 5', 'Seiten 9, 12, 15'], ['Seiten 4, 5, 6', 'Seiten 12, 15, 18'], ['Winkel 40° und 60°', 'Winkel 60° und 80°']], 'Die Seiten sind jeweils verdreifacht. Im dritten Paar fehlt ein Winkel: 180° − 40° − 60° = 80°, also stimmen alle drei überein.'),
				choose('Hana vergrößert ein Dreieck mit den Seiten 3, 4 und 5 cm. Das neue hat 7,5 cm, 10 cm und 12,5 cm. Welcher Faktor war es?', 'k = 2,5', ['k = 0,4', 'k = 4,5', 'k = 7,5'], '7,5 ÷ 3 = 2,5. Wer andersherum teilt, erhält 0,4, den Faktor zum Verkleinern. 4,5 ist nur der Unterschied.'),
				fill('Alle Seiten eines Dreiecks werden viermal so lang. Seine Fläche wird dann ___-mal so groß.', '16', 'Grundseite und Höhe werden beide viermal so lang: 4 · 4 = 16.'),
				order('Sind Dreiecke mit 4, 5, 6 cm und mit 6; 7,5; 9 cm ähnlich? Vergleiche von der kürzesten zur längsten Seite.', '6 ÷ 4 = 1,5 | 7,5 ÷ 5 = 1,5 | 9 ÷ 6 = 1,5 | Die Dreiecke sind ähnlich.', 'Erst wenn alle drei Quotienten gleich sind, darfst du den Schluss ziehen.'),
				isTrue('Zwei kongruente Dreiecke sind auch ähnlich.', 'Deckungsgleich heißt gleiche Form und gleiche Größe. Das ist Ähnlichkeit mit dem Faktor k = 1.')
			]
		},
		{
			type: 'mixed',
			title: 'Zentrische Streckung',
			minutes: 6,
			teach: tip('💡 Vom Zentrum aus vergrößern', 'Eine zentrische Streckung hat ein Zentrum Z und einen Streckfaktor k. Das Zentrum bleibt liegen.\n\n• k > 1: vergrößert\n• k zwischen 0 und 1: verkleinert\n• k < 0: Das Bild liegt auf der anderen Seite von Z.\n\nSo findest du den Bildpunkt P\':\n1. Weg von Z nach P ablesen\n2. Weg mit k malnehmen\n3. Von Z aus gehen\n\nLiegt Z im Ursprung (0|0), nimmst du einfach beide Koordinaten mit k mal.', ['Z(0|0), P(2|3), k = 2 → P\'(4|6)', 'Z(0|0), P(6|−4), k = 0,5 → P\'(3|−2)', 'Z(1|2), P(3|3), k = 3 → Weg (2|1) wird (6|3) → P\'(7|5)']),
			exercises: [
				choose('P(3|−2) wird vom Ursprung aus mit k = 3 gestreckt. Wo liegt P\'?', 'P\'(9|−6)', ['P\'(6|1)', 'P\'(9|−2)', 'P\'(9|6)'], 'Beide Koordinaten werden mal 3 genommen, das Minus bleibt. Mit „plus 3" würdest du den Punkt nur verschieben, und zwar nach (6|1).'),
				fill('Das Zentrum ist Z(1|2), der Punkt P(4|3) und k = 3. Der Bildpunkt P\' hat die x-Koordinate ___', '10', 'Von Z nach P geht es 3 nach rechts. Dreimal so weit sind 9, und 1 + 9 = 10.'),
				isTrue('Eine Streckung mit k = −1 ist eine Punktspiegelung am Zentrum.', 'Die Länge bleibt gleich, nur die Richtung dreht sich um. Vom Ursprung aus wird (2|5) zu (−2|−5).'),
				match('P(2|−4) wird vom Ursprung aus gestreckt. Wohin wandert der Punkt?', [['k = 2', 'P\'(4|−8)'], ['k = 0,5', 'P\'(1|−2)'], ['k = −1', 'P\'(−2|4)'], ['k = 1', 'P\'(2|−4)']], 'Nimm beide Koordinaten mit k mal. Bei k = 1 bleibt der Punkt, wo er ist.'),
				choose('Ein Logo wird mit k = 3 vergrößert. Was ändert sich dabei nicht?', 'die Winkel', ['die Seitenlängen', 'der Umfang', 'die Fläche'], 'Die Form bleibt erhalten, also auch jeder Winkel. Längen und Umfang werden dreimal, die Fläche neunmal so groß.'),
				fill('Ein Rechteck von 5 cm² wird mit k = 3 gestreckt. Das Bild hat ___ cm².', '45', 'Flächen wachsen mit k²: 5 · 9 = 45. Wer nur mit 3 malnimmt, vergisst die zweite Seite.'),
				order('Konstruiere den Bildpunkt.', 'Z(1|1), P(3|2), k = 4 | Weg von Z nach P: 2 nach rechts, 1 nach oben | mal 4: 8 nach rechts, 4 nach oben | P\'(9|5)', 'Der gestreckte Weg beginnt in Z und nicht im Ursprung: 1 + 8 = 9 und 1 + 4 = 5.'),
				isFalse('Eine Streckung mit k = 0,8 vergrößert eine Figur.', null, 'Ein Faktor zwischen 0 und 1 verkleinert: Aus 10 cm werden 8 cm.')
			]
		},
		{
			type: 'mixed',
			title: 'Schatten, Karten und Modelle',
			minutes: 6,
			teach: tip('💡 Messen, ohne hinzukommen', 'Schatten: Die Sonnenstrahlen fallen parallel ein. Deshalb gilt zur selben Zeit\nHöhe 1 ÷ Schatten 1 = Höhe 2 ÷ Schatten 2\n\nKarten und Modelle:\n• zur Wirklichkeit: mal der Zahl im Maßstab\n• zum Modell: geteilt durch diese Zahl\n\nRechne am Ende um: 100 cm = 1 m, 100.000 cm = 1 km.', ['Mensch 1,5 m, Schatten 3 m, Baumschatten 12 m → Baum 6 m', '1 : 200.000, 3 cm → 600.000 cm = 6 km', 'Haus 9 m hoch, Modell 1 : 100 → 9 cm']),
			exercises: [
				choose('Nico ist 1,60 m groß und wirft einen 2 m langen Schatten. Der Schatten der Kastanie misst 15 m. Wie hoch ist sie?', '12 m', ['14,60 m', '18,75 m', '24 m'], '1,6 ÷ 2 = 0,8, und 15 · 0,8 = 12. Wer das Verhältnis umdreht, kommt auf 18,75 m.'),
				fill('Auf der Radkarte (1 : 50.000) ist der Weg zum See 8 cm lang. In Wirklichkeit sind das ___ km.', '4', '8 · 50.000 = 400.000 cm. Weil 100.000 cm ein Kilometer sind, bleiben 4 km.'),
				isTrue('Aus Schattenlängen lassen sich Höhen berechnen, weil Sonnenstrahlen nahezu parallel einfallen.', 'Die Sonne ist sehr weit weg. Bei einer nahen Straßenlaterne würde die Rechnung nicht stimmen.'),
				match('Auf der Karte misst du 4 cm. Wie weit ist das in Wirklichkeit?', [['1 : 1000', '40 m'], ['1 : 10.000', '400 m'], ['1 : 100.000', '4 km'], ['1 : 1.000.000', '40 km']], 'Die Zahl hinter dem Doppelpunkt wird jedes Mal zehnmal so groß, also auch die Strecke. Los geht es mit 4000 cm = 40 m.'),
				choose('Hanas Modell der Schule ist 14 cm hoch, Maßstab 1 : 50. Wie hoch ist die Schule?', '7 m', ['0,7 m', '28 m', '70 m'], '14 · 50 = 700 cm, also 7 m. 70 m wären schon ein Hochhaus, da hilft ein Blick aus dem Fenster.'),
				fill('Karim fotografiert ein 2 m hohes Tor. Auf dem Abzug ist es 5 cm hoch. Der Maßstab ist 1 : ___', '40', 'Beide Längen in Zentimeter: 200 ÷ 5 = 40.'),
				order('Wie hoch ist der Fahnenmast?', 'Stab 2 m, Stabschatten 3 m, Mastschatten 12 m | h ÷ 12 = 2 ÷ 3 | h = 12 · 2 ÷ 3 | h = 8 m', 'Auf beiden Seiten steht Höhe durch Schatten. Dann wird mit 12 malgenommen.'),
				isTrue('Auf einem Stadtplan 1 : 20.000 stehen 3 cm für 600 m.', '3 · 20.000 = 60.000 cm, und das sind 600 m.')
			]
		},
		{
			type: 'boss',
			title: 'Meisterprüfung: Strahlensätze und Ähnlichkeit',
			minutes: 7,
			teach: tip('🏆 Zusammenfassung: Strahlensätze und Ähnlichkeit', '• 1. Strahlensatz: ZA\' ÷ ZA = ZB\' ÷ ZB\n• 2. Strahlensatz: A\'B\' ÷ AB = ZA\' ÷ ZA\n• Beide brauchen zwei Parallelen.\n• Dreiecke mit zwei gleichen Winkeln sind ähnlich.\n• Längen wachsen mit k, Flächen mit k².\n• Zentrische Streckung: Weg vom Zentrum zum Punkt mal k', ['1. Strahlensatz: ZB\' = ZB · ZA\' ÷ ZA', '2. Strahlensatz: A\'B\' = AB · ZA\' ÷ ZA', 'neue Fläche = alte Fläche · k²']),
			exercises: [
				choose('Prof. Euklid: „Zwei Strahlen aus Z, zwei Parallelen: ZA = 6, ZA\' = 15 und ZB = 8. Wie lang ist ZB\'?"', '20', ['17', '12', '3,2'], 'k = 15 ÷ 6 = 2,5 und 8 · 2,5 = 20. Auf 17 kommt, wer den Unterschied 9 addiert, statt das Verhältnis zu nehmen.'),
				fill('Zwei Dreiecke sind ähnlich. Im kleinen sind zwei Seiten 3 cm und 5 cm lang, im großen entspricht den 3 cm eine Seite von 4,5 cm. Den 5 cm entsprechen ___ cm.', ['7,5', '7.5'], 'k = 4,5 ÷ 3 = 1,5 und 5 · 1,5 = 7,5.'),
				isTrue('Zwei Dreiecke, die beide Winkel von 35° und 90° haben, sind ähnlich.', 'Zwei gleiche Winkel genügen. Der dritte ist in beiden 55°.'),
				match('Welcher Begriff ist gemeint?', [['Zentrum', 'bleibt beim Strecken an seinem Platz'], ['Maßstab', 'vergleicht die Karte mit der Wirklichkeit'], ['kongruent', 'in Form und Größe gleich'], ['Streckfaktor', 'sagt, wie stark vergrößert wird']], 'Maßstab und Streckfaktor sind verwandt: Ein Plan 1 : 100 ist die Wirklichkeit, gestreckt mit k = 0,01.'),
				choose('P(4|−1) wird vom Ursprung aus mit k = −2 gestreckt. Welcher Bildpunkt entsteht?', 'P\'(−8|2)', ['P\'(8|−2)', 'P\'(−8|−2)', 'P\'(2|−3)'], '4 · (−2) = −8 und (−1) · (−2) = 2. Der Punkt landet auf der anderen Seite des Zentrums, doppelt so weit weg.'),
				fill('Mila ist 1,5 m groß, ihr Schatten 2 m lang. Der Schatten der Turnhalle misst 24 m. Die Halle ist ___ m hoch.', '18', '24 ÷ 2 = 12, der Schatten ist also zwölfmal so lang. Dann ist die Halle auch zwölfmal so hoch: 1,5 · 12 = 18.'),
				order('Vergleiche ein Dreieck mit 6, 8, 10 cm und eines mit 3, 4, 5 cm. Beginne bei den kürzesten Seiten.', '3 ÷ 6 = 0,5 | 4 ÷ 8 = 0,5 | 5 ÷ 10 = 0,5 | Die Dreiecke sind ähnlich mit k = 0,5.', 'Drei gleiche Quotienten beweisen die Ähnlichkeit und liefern den Faktor gleich mit.'),
				isTrue('Wird ein Foto mit k = 5 vergrößert, braucht es 25-mal so viel Papier.', 'Papier ist Fläche, und die wächst mit k² = 25.'),
				choose('Ein Dreieck hat 36 cm². Wie groß ist ein ähnliches mit halb so langen Seiten?', '9 cm²', ['6 cm²', '18 cm²', '72 cm²'], 'k = 0,5, also k² = 0,25, und 36 · 0,25 = 9. Bei 18 cm² wäre nur eine Richtung halbiert.'),
				fill('Prof. Euklid: „Eine Briefmarke und ihre Vergrößerung auf einem Plakat sind ähnlich. Sie haben nicht dieselbe Größe, aber dieselbe ___."', ['Form', 'Gestalt'], 'Alle Winkel und alle Seitenverhältnisse stimmen überein. Genau das heißt „ähnlich" in der Mathematik.')
			]
		}
	]
});
