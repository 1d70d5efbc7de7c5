/*
 * Assembles the closing class test of the course year as a single chapter() literal, again made
 * from the shared exercise helpers. Its six lessons are the pages of a logbook, running from cells
 * through forest, water and soil, invertebrates and spore plants to research, and ending with a
 * page that joins these subjects. The tips here mostly give ways to tackle a question, while the
 * exercises set new cases. The story picks up where the hedge chapter stops, with the hedge saved,
 * so the two plots have to agree. The last exercise is a free text that calls for links between
 * living things.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, spot, tip, write } from '$lib/data/authoring';

/**
 * Six is fixed in several places: description, story, grammarTopics and the numbering in lesson
 * titles and tips, so adding or dropping a page means changing them together. Lesson minutes add
 * up to the chapter's 40 (five times 6, plus 10). Each lesson has its own topic, so explanations
 * stay plain strings and write() names no topic. Number gaps accept digits or words: 600 : 10
 * gives "60" or "sechzig", and 5000, 500, 50 gives "50", "fünfzig" or "fuenfzig". The first five
 * vocabulary pairs repeat story.words, so edit both. The sample entry has 50 words, within [35,
 * 130]; its criteria total 12 points.
 */
export default chapter({
	number: 10,
	title: 'Klassenarbeit: Das Logbuch des Mikroskops',
	description: 'Sechs Teile führen dich noch einmal durch das ganze Jahr, von der Zelle bis zum Artenschutz. Du löst neue Fälle mit dem, was du schon weißt.',
	icon: '📝',
	minutes: 40,
	grammarTopics: ['Zellen und Winzlinge', 'Wald und Nahrungsnetze', 'Gewässer und Boden', 'Wirbellose und blütenlose Pflanzen', 'Artenschutz und Forschen', 'Alles hängt zusammen'],
	story: {
		character: 'Deniz',
		location: 'Biolabor → Logbuch der Missionen',
		scene: 'Die Hecke am Sportplatz bleibt stehen, der Stadtrat hat zugestimmt. Im Labor legt Prof. Merian ein dickes Buch neben das magische Mikroskop. „Das Logbuch. Hier fehlt nur noch euer Jahr." Deniz blättert: leere Seiten, sechs Überschriften und oben ein bekanntes Wort. „Klassenarbeit? Das ist aber kein Abenteuer!" – „Du hast eine Spinne mit einer Postkarte gerettet", sagt Mila. „Dann schaffst du auch sechs Seiten." Das Mikroskop summt, als wollte es zustimmen.',
		translation: 'The hedge by the sports field is staying: the town council has agreed. In the lab Prof. Merian places a thick book next to the magic microscope. "The logbook. Only your year is missing." Deniz leafs through it: empty pages, six headings and a familiar word at the top. "Class test? That\'s not an adventure!" "You rescued a spider with a postcard," says Mila. "So you can manage six pages, too." The microscope hums as if it agreed.',
		words: [
			['die Zellwand', 'cell wall'],
			['das Bakterium', 'bacterium'],
			['die Nahrungskette', 'food chain'],
			['der Destruent', 'decomposer'],
			['die Fotosynthese', 'photosynthesis']
		]
	},
	vocabulary: [
		['die Zellwand', 'cell wall'],
		['das Bakterium', 'bacterium'],
		['die Nahrungskette', 'food chain'],
		['der Destruent', 'decomposer'],
		['die Fotosynthese', 'photosynthesis'],
		['der Sauerstoff', 'oxygen'],
		['der Humus', 'humus'],
		['der Gliederfüßer', 'arthropod'],
		['das Weichtier', 'mollusc'],
		['die Spore', 'spore'],
		['die Leitungsbahn', 'vessel (in a plant)'],
		['die Artenvielfalt', 'biodiversity'],
		['die Vermutung', 'hypothesis'],
		['der Versuch', 'experiment']
	],
	lessons: [
		{
			type: 'klassenarbeit',
			title: 'Seite 1: Was das Auge nicht sieht',
			minutes: 6,
			topic: 'Zellen und Winzlinge',
			teach: tip('📝 Teil 1: Zellen und Winzlinge', 'Lies jede Aufgabe zweimal und achte auf Wörter wie „nur", „zuerst" oder „kein". Denke dann an das, was du unter dem Mikroskop gesehen hast: Welche Teile hat diese Zelle, und welche fehlen ihr?', ['Zellwand vorhanden? Dann ist es keine Tierzelle.', 'Kein Zellkern? Dann ist es ein Bakterium.', 'Knospen an der Zelle? Das spricht für Hefe.']),
			exercises: [
				choose('Im Logbuch kleben vier Bilder von Zellen. Welche Zelle hat keinen Zellkern?', 'die Zelle eines Joghurtbakteriums', ['die Zelle einer Zwiebelhaut', 'die Zelle einer Froschhaut', 'die Zelle einer Backhefe'], 'Nur bei Bakterien liegt die Erbinformation frei im Zellplasma. Pflanzen, Tiere und Pilze haben Zellkerne.'),
				match('Woran erkennst du die Zelle?', [['Bakterium', 'sehr klein und ohne Zellkern'], ['Muskelzelle', 'mit Zellkern, aber ohne Zellwand'], ['Zelle im Moosblatt', 'mit grünen Chloroplasten'], ['Hefezelle', 'mit kleiner Knospe am Rand']], 'Suche immer zuerst nach Kern, Wand und Chloroplasten. Damit ist die Zelle fast schon bestimmt.'),
				fill('Nico sieht eine Zelle 600-fach vergrößert. Das Okular vergrößert 10-fach, also das Objektiv _____-fach.', ['60', 'sechzig'], 'Gesamtvergrößerung ist Okular mal Objektiv. Also rechnest du 600 : 10 = 60.'),
				isFalse('Im Gefrierfach sterben alle Bakterien auf den Lebensmitteln.', 'Die meisten machen bei Kälte nur eine Pause. Nach dem Auftauen vermehren sie sich weiter.'),
				order('Ordne nach der Größe. Beginne mit dem kleinsten Lebewesen.', 'Milchsäurebakterium | Hefezelle | Springschwanz | Assel', 'Für die ersten beiden brauchst du ein Mikroskop. Den Springschwanz erkennst du mit der Lupe, die Assel mit bloßem Auge.'),
				spot('Für das Präparat schneidet Prof. Merian eine sehr [dicke] Scheibe Kork, damit Licht hindurchkommt.', 'dünne', 'Im Lichtmikroskop scheint das Licht von unten durch das Objekt. Durch ein Stück Kork wie am Flaschenhals käme nichts hindurch.'),
				choose('Noemi legt zwei gleiche Toastscheiben in verschlossene Beutel. Auf eine träufelt sie vorher Wasser. Was will sie herausfinden?', 'ob Schimmel Feuchtigkeit braucht', ['ob Schimmel Dunkelheit braucht', 'ob Schimmel Wärme braucht', 'ob Schimmel Sauerstoff braucht'], 'Die beiden Beutel unterscheiden sich nur im Wasser. Also kann der Versuch auch nur darüber etwas aussagen.')
			]
		},
		{
			type: 'klassenarbeit',
			title: 'Seite 2: Im grünen Hochhaus',
			minutes: 6,
			topic: 'Wald und Nahrungsnetze',
			teach: tip('📝 Teil 2: Wald und Nahrungsnetze', 'Zeichne dir bei einer Nahrungskette die Pfeile auf ein Blatt. Sie zeigen immer zum Fresser. Und frage dich bei jedem Lebewesen: Stellt es Nährstoffe her, frisst es andere, oder zersetzt es Reste?', ['Am Anfang steht eine Pflanze.', 'Am Ende der Kette gibt es die wenigsten Tiere.', 'Ein Destruent verwertet, was übrig bleibt.']),
			exercises: [
				choose('Welche Tiere sind in einem Wald am seltensten?', 'Habichte, die Vögel jagen', ['Raupen, die Blätter fressen', 'Meisen, die Raupen fressen', 'Blattläuse, die Saft saugen'], 'Von Stufe zu Stufe kommt nur etwa ein Zehntel der Energie an. Ganz oben reicht sie nur für wenige große Jäger.'),
				fill('Aus 5000 kg Klee werden etwa 500 kg Kaninchen. Davon können etwa _____ kg Füchse entstehen.', ['50', 'fünfzig', 'fuenfzig'], 'Auf jeder Stufe bleibt ungefähr ein Zehntel: 5000, 500, 50.'),
				match('Welche Rolle spielt das Lebewesen im Wald?', [['Löwenzahn am Wegrand', 'stellt Nährstoffe her'], ['Hase auf der Lichtung', 'frisst Pflanzen'], ['Luchs im Dickicht', 'jagt andere Tiere'], ['Pilz am toten Stamm', 'zersetzt Reste']], 'Erzeuger, Verbraucher, Zersetzer: Gemeinsam halten sie den Stoffkreislauf in Gang.'),
				isTrue('Ein Waldpilz kann im Dunkeln leben, weil er keine Fotosynthese betreibt.', 'Er holt seine Energie aus totem Holz und Laub. Licht braucht er dafür nicht.'),
				order('Baue eine lange Nahrungskette. Beginne mit dem Produzenten.', 'Buchenblatt | Raupe | Laufkäfer | Spitzmaus | Waldkauz', 'Jedes Tier frisst das vorige. Sogar der Waldkauz lebt am Ende vom Licht, das die Buche eingefangen hat.'),
				spot('Mila erkennt die heimische Waldkiefer an langen Nadeln, die immer zu [dritt] sitzen.', 'zweit', 'Zwei Nadeln gemeinsam sind das Zeichen der Waldkiefer. Bei Fichte und Tanne sitzt jede für sich.'),
				choose('Im Forst bleiben ab jetzt alle Bäume mit alten Spechthöhlen stehen. Wem hilft das am meisten?', 'den Fledermäusen', ['den Feldhasen', 'den Maulwürfen', 'den Bachforellen'], 'Fledermäuse schlafen in Höhlen, können aber keine bauen. Sie ziehen ein, wenn der Specht umgezogen ist.')
			]
		},
		{
			type: 'klassenarbeit',
			title: 'Seite 3: Nass und erdig',
			minutes: 6,
			topic: 'Gewässer und Boden',
			teach: tip('📝 Teil 3: Gewässer und Boden', 'Viele Aufgaben haben mit einer Kette von Ursachen zu tun. Sprich sie dir leise vor: „Weil das passiert, passiert danach jenes." Wenn ein Glied nicht passt, merkst du es beim Sprechen.', ['Viel Dünger → viele Algen → wenig Sauerstoff', 'Große Lücken im Boden → Wasser läuft schnell durch', 'Viele Steinfliegenlarven → sauberer Bach']),
			exercises: [
				choose('An einem schwülen Augustmorgen schnappen im trüben Stadtteich alle Fische an der Oberfläche nach Luft. Was vermutest du?', 'Der Sauerstoff im Wasser ist knapp.', ['Das Futter im Wasser ist knapp.', 'Das Wasser ist den Fischen zu klar.', 'Das Wasser ist den Fischen zu kalt.'], 'Warmes Wasser hält wenig Sauerstoff, und Bakterien verbrauchen beim Zersetzen noch mehr davon. Beides kommt hier zusammen.'),
				match('Was verrät dir der Fund?', [['viele Steinfliegenlarven', 'Der Bach ist sauber.'], ['grünes, trübes Wasser', 'Der See bekommt zu viel Dünger.'], ['schwarze, krümelige Erde', 'Der Boden ist reich an Humus.'], ['Pfützen noch nach Tagen', 'Der Boden enthält viel Ton.']], 'Die Natur gibt Hinweise, wenn man sie lesen kann. Ein Messgerät bestätigt danach den Verdacht.'),
				fill('Sie hat 14 Beine, atmet mit Kiemen und lebt unter Steinen an Land. Die Assel gehört zu den _____. (wie die Garnele)', ['Krebsen', 'Krebse', 'Krebstieren', 'Krebstiere', 'Krustentieren', 'Krustentiere', 'Gliederfüßern', 'Gliederfuessern', 'Gliederfüßer', 'Gliederfuesser'], 'Ihre Vorfahren lebten im Wasser. Deshalb braucht sie bis heute feuchte Verstecke.'),
				isFalse('Warmes Wasser enthält mehr Sauerstoff als kaltes.', 'Kaltes Wasser kann mehr Sauerstoff aufnehmen. Darum lebt die Bachforelle in kühlen, sprudelnden Bächen.'),
				order('Ein See erholt sich. Ordne die Ereignisse.', 'Am Ufer wird ein wilder Streifen angelegt. | Weniger Dünger gelangt in den See. | Es wachsen weniger Algen. | Die Fische haben wieder genug Sauerstoff.', 'Der Streifen setzt am Anfang der Kette an. Deshalb wirkt er bis zum Ende.'),
				spot('Die Köcherfliegenlarve trägt ein schweres Röhrchen, damit die Strömung sie nicht [aufwärmt].', 'mitreißt', 'Die Steinchen machen sie schwer und schützen sie. Andere Larven ducken sich lieber flach unter Steine.'),
				choose('Deniz hat einen Kaktus bekommen, der keine nassen Wurzeln verträgt. Welche Erde passt?', 'Erde mit viel Sand', ['Erde mit viel Ton', 'Erde aus dem Moor', 'Erde aus dem Teich'], 'Durch Sand läuft das Wasser schnell ab. Ton würde es festhalten, und die Wurzeln könnten faulen.')
			]
		},
		{
			type: 'klassenarbeit',
			title: 'Seite 4: Ohne Knochen, ohne Blüten',
			minutes: 6,
			topic: 'Wirbellose und blütenlose Pflanzen',
			teach: tip('📝 Teil 4: Wirbellose und blütenlose Pflanzen', 'Beim Einordnen zählt der Bau, nicht das Aussehen auf den ersten Blick. Frage bei Tieren nach Panzer, Schale und Beinen, bei Pflanzen nach Wurzeln, Leitungsbahnen und Samen.', ['Harter Panzer und Gelenkbeine: Gliederfüßer', 'Weicher Körper, oft mit Schale: Weichtier', 'Leitungsbahnen, aber Sporen statt Samen: Farn']),
			exercises: [
				choose('Am Strand liegt eine Muschel. Welches Tier ist mit ihr am nächsten verwandt?', 'die Schnecke', ['der Krebs', 'der Fisch', 'der Regenwurm'], 'Muschel und Schnecke sind Weichtiere mit einer Schale aus Kalk. Der Krebs lebt zwar neben ihr, hat aber Panzer und Gelenkbeine.'),
				match('Wie vermehrt sich dieses Lebewesen?', [['Moos', 'Sporen aus einer Kapsel auf einem Stiel'], ['Farn', 'Sporen aus Häufchen unter dem Blatt'], ['Kiefer', 'Samen mit einem kleinen Flügel'], ['Hefe', 'Knospen, die sich ablösen']], 'Sporen sind einzelne Zellen. Nur die Kiefer gibt ihrem Nachwuchs Vorräte mit.'),
				isFalse('Ein Regenwurm merkt nicht, ob es hell oder dunkel ist, weil er keine Augen hat.', 'Seine Haut spürt Licht. So kann er sich rechtzeitig vor der Sonne verkriechen.'),
				fill('In Farnen steigt das Wasser durch feine Röhren nach oben, die _____.', ['Leitungsbahnen', 'Leitungsbahn', 'Leitbündel', 'Leitbuendel', 'Gefäße', 'Gefaesse'], 'Moose haben sie nicht und bleiben deshalb klein. In Bäumen gelangt das Wasser so bis in die Krone.'),
				order('Ordne die Pflanzen danach, wie gut sie an trockenen Orten zurechtkommen. Beginne mit der, die im Wasser leben muss.', 'Tang | Wurmfarn | Waldkiefer', 'Der Farn braucht Feuchtigkeit für seinen Vorkeim. Die Kiefer hat Samen und Nadeln mit Wachsschicht.'),
				spot('An heißen Tagen verschließt die Weinbergschnecke ihr Gehäuse, damit sie nicht [erfriert].', 'austrocknet', 'Durch die feuchte Haut verliert sie viel Wasser. Im Winter schützt ein Kalkdeckel auch vor Kälte.'),
				choose('Nico benutzt einen Kiefernzapfen als Wetterstation. Heute sind alle Schuppen fest geschlossen. Was sagt das über die Luft?', 'Sie ist feucht.', ['Sie ist trocken.', 'Sie ist staubig.', 'Sie ist sauber.'], 'Bei Feuchtigkeit schließt sich der Zapfen, denn nasse Samen fliegen schlecht. Regenjacke einpacken!')
			]
		},
		{
			type: 'klassenarbeit',
			title: 'Seite 5: Forschen und schützen',
			minutes: 6,
			topic: 'Artenschutz und Forschen',
			teach: tip('📝 Teil 5: Denken wie eine Forscherin', 'Forschen beginnt mit Staunen. Aus einer Beobachtung wird eine Frage, aus der Frage eine Vermutung. Ein Versuch prüft sie. Dabei ändert man nur eine Sache auf einmal. Stimmt die Vermutung nicht, ist das kein Misserfolg: Jetzt weißt du mehr.', ['Beobachtung: „Unter dem Stein sitzen zehn Asseln."', 'Vermutung: „Sie mögen es feucht."', 'Versuch: eine feuchte und eine trockene Seite, beide dunkel']),
			exercises: [
				choose('Mila will wissen, ob Wildbienen lieber auf Blau oder auf Gelb landen. Welcher Versuch ist fair?', 'Zwei gleiche Schalen, nur die Farbe ist verschieden.', ['Eine blaue Schale in der Sonne, eine gelbe im Schatten.', 'Eine blaue Schale mit Zucker, eine gelbe ohne Zucker.', 'Eine große blaue Schale neben einer kleinen gelben.'], 'Unterscheiden sich auch Sonne, Zucker oder Größe, weiß man am Ende nicht, was die Bienen angelockt hat.'),
				match('Zu welchem Schritt der Forschung gehört der Satz?', [['„Am hellen Ufer ist der Stein grün."', 'Beobachtung'], ['„Vielleicht brauchen Algen Licht."', 'Vermutung'], ['„Ein Glas kommt ans Fenster, eines in den Schrank."', 'Versuch'], ['„Nur im hellen Glas wurden es mehr."', 'Ergebnis']], 'Wörter wie „vielleicht" verraten die Vermutung. Das Ergebnis sagt nur, was wirklich geschah.'),
				fill('Eine Art, von der auf der ganzen Welt kein einziges Tier mehr lebt, ist _____.', ['ausgestorben', 'ausgerottet'], 'Das lässt sich nicht rückgängig machen. Darum warnt die Rote Liste schon viel früher.'),
				isTrue('Eine Art kann auf der Roten Liste stehen, obwohl sie in deinem Ort noch vorkommt.', 'Die Liste bewertet ein ganzes Land oder Gebiet. Gerade dein Ort könnte einer der letzten sein, an denen die Art noch lebt.'),
				order('So gehen Forscherinnen und Forscher vor. Ordne die Schritte.', 'Etwas Merkwürdiges beobachten | Eine Vermutung aufstellen | Die Vermutung mit einem Versuch prüfen | Das Ergebnis erklären', 'Alexander Fleming begann auch mit einer Beobachtung: Rund um den Schimmel fehlten die Bakterien.'),
				spot('Damit der Biber zurückkehren konnte, wurde die Jagd auf ihn [erlaubt].', 'verboten', 'Wegen seines Fells war er fast ausgerottet. Der Schutz gab ihm Zeit, sich wieder auszubreiten.'),
				choose('Die Klasse zählte Pflanzenarten: Rasen 5, Blumenwiese 31, Parkplatz 3. Welcher Schluss ist durch diese Zahlen belegt?', 'Auf der Blumenwiese war die Artenvielfalt am größten.', ['Auf dem Parkplatz können niemals mehr Arten wachsen.', 'Auf dem Rasen lebten früher einmal 31 Arten.', 'Auf der Blumenwiese leben auch die meisten Vögel.'], 'Die anderen Sätze könnten stimmen oder nicht, gezählt hat es niemand. Gute Forschung behauptet nur, was die Daten zeigen.')
			]
		},
		{
			type: 'klassenarbeit',
			title: 'Seite 6: Das ganze Bild',
			minutes: 10,
			topic: 'Alles hängt zusammen',
			teach: tip('📝 Teil 6: Das ganze Bild', 'Auf der letzten Seite kommt alles zusammen. Bei der Schreibaufgabe hilft ein kleiner Plan: Notiere drei Stichwörter, bringe sie in eine Reihenfolge und schreibe erst dann. Lies deinen Text am Ende einmal leise vor.', ['Stichwörter: Pflanze, Tier, Zersetzer', 'Verbindungen: weil, deshalb, danach', 'Zum Schluss: Habe ich alle verlangten Wörter benutzt?']),
			exercises: [
				choose('Welche beiden Lebewesen stellen ihren Zucker mit Licht selbst her?', 'Moos und Grünalge', ['Moos und Hefe', 'Farn und Schimmel', 'Assel und Grünalge'], 'Für die Fotosynthese braucht man Chlorophyll. Pilze wie Hefe und Schimmel haben keines, Tiere auch nicht.'),
				match('Wer hat diese Spur hinterlassen?', [['Klumpen aus Fell und Knochen', 'Eule'], ['silbrig glänzender Streifen', 'Schnecke'], ['Baumstumpf, spitz wie ein Bleistift', 'Biber'], ['Nuss mit rundem, glattem Loch', 'Haselmaus']], 'Du hast alle vier in diesem Jahr getroffen. Wer Spuren lesen kann, entdeckt auch Tiere, die sich verstecken.'),
				fill('Die grünen Körnchen in Blattzellen, in denen die Fotosynthese stattfindet, heißen _____.', ['Chloroplasten', 'Chloroplast', 'Blattgrünkörner', 'Blattgruenkoerner'], 'Hier beginnt fast jede Nahrungskette. Ohne diese Körnchen gäbe es weder Salat noch Schnitzel.'),
				isTrue('Ohne Bakterien und Pilze würden den Pflanzen bald Mineralstoffe fehlen.', 'Sie zersetzen tote Reste und geben die Mineralstoffe an den Boden zurück. So schließt sich der Stoffkreislauf.'),
				order('Zoome heraus: Ordne vom Kleinsten zum Größten.', 'Chloroplast | Blattzelle | Blatt | Buche | Wald', 'Jede Stufe besteht aus vielen Teilen der vorigen. Die Biologie untersucht sie alle.'),
				spot('Krebse, Käfer und Spinnen haben einen Panzer und Beine mit [Krallen], deshalb heißen sie Gliederfüßer.', 'Gelenken', 'Ein Glied ist ein bewegliches Stück, und dazwischen sitzt das Gelenk. Krallen haben auch Katzen, und die sind Wirbeltiere.'),
				write({
					prompt: 'Schreibe den letzten Eintrag ins Logbuch. Wähle einen Lebensraum aus diesem Jahr: Wald, See, Bach, Boden oder Hecke. Erkläre an drei Lebewesen, wie dort alles zusammenhängt, und was passieren würde, wenn eines davon fehlt.',
					instruction: 'Schreibe vier bis sechs Sätze. Nenne einen Produzenten und mindestens ein Tier.',
					words: [35, 130],
					criteria: [['Inhalt', 'Nennt drei Lebewesen aus einem Lebensraum, darunter einen Produzenten und ein Tier, erklärt ihren Zusammenhang richtig und beschreibt eine sinnvolle Folge, wenn eines fehlt.', 6], ['Fachwörter', 'Benutzt passende Fachwörter aus dem Unterricht richtig, zum Beispiel Produzent, Nahrungskette, Destruent oder Sauerstoff.', 3], ['Ausdruck', 'Schreibt verständlich und verbindet die Sätze miteinander.', 3]],
					example: 'Im See schweben winzige Algen. Sie sind die Produzenten, denn sie stellen mit Licht Zucker her. Der Wasserfloh filtert sie aus dem Wasser, und das Rotauge frisst den Wasserfloh. Würde der Wasserfloh fehlen, hätte das Rotauge weniger Nahrung. Außerdem würden sich die Algen stark vermehren, und das Wasser würde trüb.',
					writingType: 'freier_text'
				})
			]
		}
	]
});
