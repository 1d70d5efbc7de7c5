/*
 * Holds the first chapter of a biology course as static data: how to use a microscope, prepare and
 * draw a specimen, name the parts of a plant cell, and climb from cell to organism. Four lessons
 * each teach one of these and drill it with closed questions whose explanations also say why the
 * tempting answer fails. The `boss` lesson then returns to all four and ends with a free text
 * built by `write`, which needs a rubric instead of a fixed answer. Topic strings tie the parts
 * together, since the same four labels appear in `grammarTopics`, on the teaching lessons and on
 * the final exercises.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, spot, tip, write } from '$lib/data/authoring';

/**
 * The boss lesson has no `topic` of its own, so its exercises each name one; a new one added there
 * needs the same, and renaming a label means changing it everywhere. Most helpers take the topic
 * in an object beside `explanation`, but `isFalse` keeps its correction string and takes the
 * object third. The boss intro promises "Acht Aufgaben", so its text must follow the exercise
 * count. In the final `write`, the criteria give 5 + 3 + 2 = 10 points, and the example, at about
 * 40 words, fits the 15 to 80 range. Wrong choices can encode a slip: for 100-fold with a 10-fold
 * eyepiece, 90 comes from 100 - 10.
 */
export default chapter({
	number: 1,
	title: 'Die Zelle unter dem Mikroskop',
	description: 'Du lernst, wie man mikroskopiert, und entdeckst, woraus Pflanzen, Tiere und du selbst bestehen. Dabei findest du heraus, warum eine Zwiebel innen nicht grün ist.',
	icon: '🔬',
	minutes: 30,
	grammarTopics: ['Mikroskopieren', 'Präparat und Zeichnung', 'Pflanzenzelle', 'Von der Zelle zum Lebewesen'],
	story: {
		character: 'Mila',
		location: 'Biolabor → Zwiebelhaut',
		scene: 'Auf dem Labortisch liegt eine Küchenzwiebel. „Unser Forschungsobjekt", sagt Prof. Merian. Deniz ist enttäuscht: „Ich dachte an einen Hai." Mila zieht mit der Pinzette ein Häutchen ab, dünner als Papier, und schiebt es unter das magische Mikroskop. Das Okular beginnt zu summen. „Da ist ja eine Mauer!", ruft sie. „Lauter kleine Kammern!" – „Und in jeder wohnt ein Punkt", ergänzt Deniz. Prof. Merian lächelt: „Dann finden wir heraus, was der Punkt dort macht."',
		translation: 'An ordinary onion is lying on the lab table. "Our research object," says Prof. Merian. Deniz is disappointed: "I was thinking of a shark." With tweezers Mila peels off a skin thinner than paper and slides it under the magic microscope. The eyepiece starts to hum. "There\'s a wall!" she calls. "Lots of little chambers!" "And a dot living in every one of them," Deniz adds. Prof. Merian smiles: "Then let\'s find out what the dot is doing in there."',
		words: [
			['das Mikroskop', 'microscope'],
			['das Okular', 'eyepiece'],
			['das Objektiv', 'objective lens'],
			['der Objektträger', 'slide'],
			['das Deckgläschen', 'cover slip']
		]
	},
	vocabulary: [
		['das Mikroskop', 'microscope'],
		['das Okular', 'eyepiece'],
		['das Objektiv', 'objective lens'],
		['der Objektträger', 'slide'],
		['das Deckgläschen', 'cover slip'],
		['die Zelle', 'cell'],
		['der Zellkern', 'nucleus (of a cell)'],
		['das Zellplasma', 'cytoplasm'],
		['die Zellmembran', 'cell membrane'],
		['die Zellwand', 'cell wall'],
		['die Vakuole', 'vacuole'],
		['der Chloroplast', 'chloroplast'],
		['das Gewebe', 'tissue'],
		['das Organ', 'organ']
	],
	lessons: [
		{
			type: 'vocab',
			title: 'Das Mikroskop',
			minutes: 5,
			topic: 'Mikroskopieren',
			teach: tip('📌 So vergrößert das Mikroskop', 'Beim Lichtmikroskop scheint Licht von unten durch das Objekt. Deshalb muss es sehr dünn sein. Zwei Linsen vergrößern nacheinander: das Objektiv über dem Objekt und das Okular an deinem Auge. Die Gesamtvergrößerung ist das Produkt der beiden Zahlen.\n\nBeginne mit dem kleinsten Objektiv. So siehst du viel auf einmal und findest die richtige Stelle. Mit dem Grobtrieb stellst du das Bild ungefähr ein, mit dem Feintrieb ganz scharf.', ['Okular 10-fach, Objektiv 4-fach: 10 · 4 = 40-fach vergrößert', 'Ein Blatt Papier ist zu dick, ein Zwiebelhäutchen lässt Licht durch.', 'Bild verschwommen? Langsam am Feintrieb drehen.']),
			exercises: [
				choose('Deniz legt einen Radiergummi unter das Lichtmikroskop und sieht nur Schwarz. Woran liegt das?', 'Der Radiergummi lässt kein Licht durch.', ['Der Radiergummi ist viel zu klein.', 'Der Radiergummi lebt nicht.', 'Der Radiergummi hat keine Farbe.'], 'Das Licht kommt von unten und muss durch das Objekt hindurch. Darum schneidet man sehr dünne Scheiben, auch von Holz oder Kork.'),
				match('Welches Teil hat welche Aufgabe?', [['Okular', 'hier schaust du hinein'], ['Objektiv', 'vergrößert direkt über dem Objekt'], ['Feintrieb', 'macht das Bild ganz scharf'], ['Lampe', 'durchleuchtet das Objekt von unten']], 'Das Licht läuft von der Lampe durch das Objekt, dann durch Objektiv und Okular in dein Auge.'),
				fill('Das Okular vergrößert 10-fach, das Objektiv 40-fach. Zusammen vergrößern sie _____-fach.', ['400', 'vierhundert'], 'Man multipliziert: 10 · 40 = 400. Das Okular vergrößert ja das schon vergrößerte Bild noch einmal.'),
				isFalse('Am Anfang stellt man beim Mikroskopieren das stärkste Objektiv ein.', 'Man beginnt mit dem kleinsten Objektiv. Dann siehst du einen großen Ausschnitt und findest die interessante Stelle schneller.'),
				order('Mila will Zellen scharf sehen. Ordne ihre Schritte vom ersten bis zum letzten.', 'Lampe einschalten | mit dem kleinsten Objektiv eine Stelle suchen | zum stärkeren Objektiv wechseln | mit dem Feintrieb nachschärfen', 'Nach dem Wechsel ist das Bild meist noch etwas unscharf. Darum kommt der Feintrieb zum Schluss.'),
				spot('Mila vergrößert jetzt 400-fach statt 40-fach und sieht darum einen [größeren] Ausschnitt der Zwiebelhaut.', 'kleineren', 'Je stärker die Vergrößerung, desto kleiner der Ausschnitt. Das ist wie beim Zoomen auf einer Landkarte.'),
				choose('Noemi sieht alles 100-fach vergrößert. Ihr Okular vergrößert 10-fach. Welches Objektiv ist eingestellt?', 'das 10-fache', ['das 4-fache', 'das 40-fache', 'das 90-fache'], 'Rechne rückwärts: 100 : 10 = 10. Wer 90 wählt, hat plus statt mal gerechnet.')
			]
		},
		{
			type: 'practice',
			title: 'Ein Zwiebelhäutchen wird zum Präparat',
			minutes: 6,
			topic: 'Präparat und Zeichnung',
			teach: tip('📌 Präparieren und zeichnen', 'Ein Objekt, das zum Mikroskopieren vorbereitet ist, heißt Präparat. Es liegt in einem Wassertropfen auf dem Objektträger, einer Glasplatte. Darüber kommt das hauchdünne Deckgläschen. Setze es schräg an und senke es langsam ab, sonst bleiben Luftblasen. Die erkennst du an ihrem dicken, dunklen Rand.\n\nGezeichnet wird mit spitzem Bleistift: klare Linien, nichts schraffieren, nur was du wirklich siehst. Dazu gehören der Name des Objekts und die Vergrößerung.', ['Erst das Wasser, dann das Häutchen, dann das Deckgläschen.', 'Ein kreisrunder Fleck mit schwarzem Rand ist meist Luft und kein Lebewesen.', 'Überschrift: „Zwiebelhaut, 100-fach vergrößert"']),
			exercises: [
				choose('„Ich habe ein kugelrundes Tier entdeckt!", ruft Nico. Es hat einen dicken, schwarzen Rand und bewegt sich nicht. Was ist es wahrscheinlich?', 'eine Luftblase', ['ein Zellkern', 'ein Wasserfloh', 'eine Zellwand'], 'Luft bricht das Licht anders als Wasser, darum wirkt der Rand so dunkel. Auch erfahrene Forscher sind schon auf Luftblasen hereingefallen.'),
				order('Wie entsteht das Präparat? Ordne von zuerst bis zuletzt.', 'Wassertropfen auf den Objektträger geben | Zwiebelhäutchen in den Tropfen legen | Deckgläschen schräg ansetzen | Deckgläschen langsam absenken', 'Das Wasser hält das Häutchen feucht und glatt. Beim langsamen Absenken kann die Luft zur Seite entweichen.'),
				fill('Die hauchdünne Glasscheibe, die das Präparat von oben schützt, heißt _____.', ['Deckgläschen', 'Deckglaeschen', 'Deckglas'], 'Es deckt das Objekt zu und hält das Objektiv trocken. Die dickere Platte unten ist der Objektträger.'),
				isTrue('Zu einer mikroskopischen Zeichnung schreibt man auch die Vergrößerung.', 'Ohne diese Angabe weiß niemand, wie groß das Objekt ist. Eine Zelle und ein Kieselstein könnten auf dem Papier gleich groß aussehen.'),
				match('Was hilft bei welchem Problem?', [['Luftblasen im Bild', 'Deckgläschen neu und schräg auflegen'], ['Häutchen trocknet aus', 'einen Tropfen Wasser zugeben'], ['Bild ist zu dunkel', 'Lampe heller stellen'], ['Strich ist falsch gezeichnet', 'wegradieren und neu ansetzen']], 'Fehler gehören zum Mikroskopieren. Wichtig ist, dass du ihre Ursache erkennst.'),
				spot('Noemi zeichnet mit einem [Kugelschreiber], damit sie Fehler wegradieren kann.', 'Bleistift', 'Beim genauen Hinsehen ändert man vieles. Ein spitzer Bleistift macht feine Linien und lässt sich wegradieren.'),
				choose('Deniz malt in seine Zwiebelzelle ein lachendes Gesicht. Was stört Prof. Merian daran?', 'Man zeichnet nur, was zu sehen ist.', ['Man zeichnet nur mit bunten Stiften.', 'Man zeichnet nur ganz kleine Bilder.', 'Man zeichnet nur aus der Erinnerung.'], 'Eine Forschungszeichnung ist ein Beleg: Andere sollen dasselbe wiederfinden können. Das Gesicht darf auf den Heftumschlag.')
			]
		},
		{
			type: 'practice',
			title: 'In der Pflanzenzelle',
			minutes: 6,
			topic: 'Pflanzenzelle',
			teach: tip('📌 Die Teile der Pflanzenzelle', 'Zellen sind die kleinsten lebenden Bausteine aller Lebewesen.\n\n• Zellkern: enthält die Erbinformation und steuert die Zelle\n• Zellplasma: zähe Flüssigkeit, die die Zelle füllt\n• Zellmembran: dünne Haut, die regelt, was hinein und hinaus gelangt\n• Zellwand: feste Hülle ganz außen, gibt Halt\n• Vakuole: großer Raum voll Zellsaft\n• Chloroplasten: grüne Körnchen, die mit Licht Traubenzucker herstellen\n\nChloroplasten gibt es nur in grünen Teilen der Pflanze. Ins Innere einer Zwiebel dringt durch die braunen Schalen kaum Licht. Dort findest du keine.', ['Das Blatt der Wasserpest ist voller grüner Chloroplasten.', 'Eine welke Blume hat zu wenig Wasser in den Vakuolen.', 'Die Zellwände von Holz tragen einen ganzen Baum.']),
			exercises: [
				choose('Unter dem Mikroskop ist die Zwiebelhaut durchsichtig, das Blatt der Wasserpest aber grün. Was haben nur die Blattzellen?', 'Chloroplasten', ['Zellkerne', 'Zellwände', 'Vakuolen'], 'Chloroplasten enthalten den grünen Farbstoff Chlorophyll und brauchen Licht. Unter den Schalen der Zwiebel ist es dunkel, dort wären sie nutzlos.'),
				match('Ordne jedem Zellteil seine Aufgabe zu.', [['Zellkern', 'steuert die Vorgänge'], ['Zellmembran', 'lässt nur bestimmte Stoffe durch'], ['Vakuole', 'speichert Zellsaft'], ['Chloroplast', 'stellt mit Licht Zucker her']], 'In der Zelle arbeiten die Teile zusammen wie Abteilungen in einer winzigen Fabrik.'),
				fill('Die feste Hülle, die einer Pflanzenzelle außen Halt gibt, heißt _____.', ['Zellwand', 'Wand'], 'Die Zellwand liegt außen um die Zellmembran herum. Sie ist der Grund, warum Möhren knacken.'),
				isFalse('Der Zellkern ist mit Zellsaft gefüllt.', 'Der Zellsaft ist in der Vakuole. Der Zellkern enthält die Erbinformation, also die Anleitung für die Zelle.'),
				order('Du reist von draußen in eine Pflanzenzelle hinein. Woran kommst du der Reihe nach vorbei?', 'Zellwand | Zellmembran | Zellplasma | Zellkern', 'Die Zellwand steht ganz außen. Die Membran liegt innen an ihr an, und der Kern schwimmt im Zellplasma.'),
				spot('Die starre Zellwand gibt der Pflanzenzelle ihre feste [Farbe].', 'Form', 'Die Zellwand ist wie ein Karton: stabil und eckig. Die grüne Farbe kommt aus den Chloroplasten.'),
				choose('Milas Tulpe lässt den Kopf hängen. Eine Stunde nach dem Gießen steht sie wieder. Was ist in den Zellen passiert?', 'Die Vakuolen haben sich mit Wasser gefüllt.', ['Die Zellwände sind durch das Wasser weich geworden.', 'Die Zellkerne haben sich in zwei Hälften geteilt.', 'Die Chloroplasten haben ihren Zucker abgegeben.'], 'Volle Vakuolen drücken von innen gegen die Zellwand, und der Stängel wird straff. So wird auch ein Fahrradschlauch durch Luft hart.')
			]
		},
		{
			type: 'practice',
			title: 'Tierzelle, Gewebe, Organ',
			minutes: 6,
			topic: 'Von der Zelle zum Lebewesen',
			teach: tip('📌 Vergleichen und weiterdenken', 'Auch du bestehst aus Zellen. Eine Tierzelle hat Zellkern, Zellplasma und Zellmembran, genau wie die Pflanzenzelle. Ihr fehlen Zellwand, Chloroplasten und die große Vakuole. Darum ist sie meist rundlich und biegsam.\n\nViele gleichartige Zellen bilden ein Gewebe. Mehrere Gewebe zusammen bilden ein Organ. Alle Organe zusammen ergeben den Organismus, also das ganze Lebewesen. Manche Lebewesen bestehen aber aus einer einzigen Zelle, zum Beispiel das Pantoffeltierchen im Tümpel.', ['Muskelzelle → Muskelgewebe → Herz → Hund', 'Auch die Zellen des Menschen nennt man Tierzellen.', 'Das Pantoffeltierchen frisst, schwimmt und teilt sich mit nur einer Zelle.']),
			exercises: [
				choose('Prof. Merian zeigt ein Bild ohne Beschriftung. Die Zelle ist rundlich, hat einen Kern, aber keine Zellwand. Woher kann sie stammen?', 'aus der Haut eines Frosches', ['aus dem Blatt einer Buche', 'aus der Wurzel einer Möhre', 'aus der Haut einer Zwiebel'], 'Die fehlende Zellwand verrät die Tierzelle. Buche, Möhre und Zwiebel sind Pflanzen, ihre Zellen haben alle eine Wand.'),
				match('Finde zu jedem Begriff das passende Beispiel.', [['Zelle', 'eine einzelne Muskelzelle'], ['Gewebe', 'viele Muskelzellen im Verband'], ['Organ', 'das Herz'], ['Organismus', 'der ganze Hund']], 'Jede Stufe baut auf der vorigen auf. Bei Pflanzen geht es genauso: Blattzelle, Blattgewebe, Blatt, Buche.'),
				fill('Viele gleichartige Zellen, die zusammenarbeiten, bilden ein _____. (G…)', 'Gewebe', 'Das Wort erinnert an Stoff: Wie Fäden im Tuch liegen die Zellen dicht beieinander. Beispiele sind Muskelgewebe und Fettgewebe.'),
				isTrue('Pflanzenzellen und Tierzellen haben beide eine Zellmembran.', 'Jede Zelle braucht eine Grenze, die regelt, was hinein und hinaus gelangt. Pflanzenzellen haben zusätzlich eine Zellwand.'),
				order('Ordne vom Kleinsten zum Größten.', 'Zellkern | Muskelzelle | Muskelgewebe | Herz | Hund', 'Der Kern liegt in der Zelle, viele Zellen bilden Gewebe, Gewebe bilden ein Organ, und Organe bilden den Hund.'),
				spot('Das Herz besteht aus mehreren Geweben und ist deshalb ein [Organismus].', 'Organ', 'Ein Organ erfüllt eine Aufgabe im Körper, das Herz pumpt Blut. Der Organismus ist das ganze Lebewesen.'),
				choose('„Ein Lebewesen mit nur einer Zelle? Das kann doch nichts!", meint Nico. Welches Tümpelwesen widerlegt ihn?', 'das Pantoffeltierchen', ['der Wasserfrosch', 'die Wasserpest', 'der Goldfisch'], 'Das Pantoffeltierchen schwimmt mit winzigen Wimpern, frisst und teilt sich, alles mit einer Zelle. Es ist kleiner als ein Millimeter.')
			]
		},
		{
			type: 'boss',
			title: 'Prof. Merians Zellenprüfung',
			minutes: 8,
			teach: tip('🏆 Die Zellenprüfung', 'Prof. Merian löscht das große Licht. Nur das magische Mikroskop leuchtet noch. „Acht Aufgaben", sagt sie, „dann darf es euch zu den kleinsten Mitbewohnern der Schule führen." Deniz schaut misstrauisch auf sein Pausenbrot.'),
			exercises: [
				choose('Deniz findet ein altes Präparat. Er sieht eckige Zellen mit Wand und grünen Körnchen. Was klebt unter dem Glas?', 'ein Stück Moosblatt', ['ein Stück Froschhaut', 'ein Stück Zwiebelhaut', 'ein Stück Schweineleber'], { explanation: 'Die Wand zeigt die Pflanze, die grünen Chloroplasten zeigen einen Pflanzenteil im Licht. Zwiebelhaut hätte keine grünen Körnchen.', topic: 'Pflanzenzelle' }),
				match('Womit lässt sich das vergleichen?', [['Zellkern', 'Büro mit allen Bauplänen'], ['Zellwand', 'stabile Außenmauer'], ['Vakuole', 'großer Wassertank'], ['Chloroplast', 'Küche mit Solarstrom']], { explanation: 'Solche Vergleiche helfen beim Merken. In Wirklichkeit ist eine Zelle viel beweglicher als jedes Haus.', topic: 'Pflanzenzelle' }),
				fill('Ein Okular mit 10-facher und ein Objektiv mit 20-facher Vergrößerung vergrößern zusammen _____-fach.', ['200', 'zweihundert'], { explanation: 'Beide Zahlen werden multipliziert: 10 · 20 = 200.', topic: 'Mikroskopieren' }),
				isFalse('Tierzellen haben außen eine feste Zellwand.', 'Tierzellen haben außen nur die biegsame Zellmembran. Deshalb können sich Muskelzellen zusammenziehen.', { topic: 'Von der Zelle zum Lebewesen' }),
				order('Mila bereitet eine Forschungszeichnung vor. Ordne von zuerst bis zuletzt.', 'Präparat herstellen | Präparat unter das Mikroskop legen | Bild scharf stellen | Zellen mit Bleistift zeichnen', { explanation: 'Erst wenn das Bild scharf ist, siehst du, welche Linien wirklich da sind.', topic: 'Präparat und Zeichnung' }),
				spot('Die Haut einer Zwiebel hat keine Chloroplasten, weil es unter den Schalen [hell] ist.', 'dunkel', { explanation: 'Chloroplasten nutzen Licht, und die braunen Schalen lassen kaum etwas durch. Grün sind nur die langen Blätter, die oben herauswachsen.', topic: 'Pflanzenzelle' }),
				choose('Welche Reihe ist richtig vom Kleinen zum Großen geordnet?', 'Zelle, Gewebe, Organ, Organismus', ['Gewebe, Zelle, Organismus, Organ', 'Organ, Zelle, Gewebe, Organismus', 'Zelle, Organ, Gewebe, Organismus'], { explanation: 'Zellen bilden Gewebe, Gewebe bilden Organe. Am Ende steht das ganze Lebewesen.', topic: 'Von der Zelle zum Lebewesen' }),
				write({
					prompt: 'Nico hat gefehlt und fragt: „Woran erkenne ich, ob eine Zelle von einer Pflanze oder von einem Tier ist?" Erkläre es ihm. Benutze die Wörter Zellwand, Zellkern und Chloroplasten.',
					instruction: 'Schreibe zwei bis vier Sätze. Nenne eine Gemeinsamkeit und mindestens zwei Unterschiede.',
					words: [15, 80],
					criteria: [['Inhalt', 'Nennt eine Gemeinsamkeit (zum Beispiel Zellkern, Zellplasma oder Zellmembran) und zwei richtige Unterschiede (Zellwand, Chloroplasten in grünen Teilen, große Vakuole).', 5], ['Fachwörter', 'Benutzt Zellwand, Zellkern und Chloroplasten richtig.', 3], ['Ausdruck', 'Schreibt klare, zusammenhängende Sätze.', 2]],
					example: 'Beide Zellen haben einen Zellkern, der sie steuert. Nur die Pflanzenzelle hat außen eine feste Zellwand. In grünen Pflanzenteilen findest du außerdem Chloroplasten, die mit Licht Zucker herstellen. Eine Tierzelle hat beides nicht und ist deshalb weicher und oft rundlich.',
					writingType: 'freier_text',
					topic: 'Von der Zelle zum Lebewesen'
				})
			]
		}
	]
});
