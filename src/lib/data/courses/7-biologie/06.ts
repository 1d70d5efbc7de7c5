/*
 * Builds one German-language biology chapter about soil as a single nested data value and hands it
 * to the authoring helper as the module's default export. A story and word list come first, then
 * four lessons that each pair a short teaching tip with seven exercises on one topic, and finally
 * a boss lesson that mixes those topics. The link between the parts is plain text: the four
 * strings in grammarTopics recur letter for letter as topic on the lessons and on the boss
 * exercises, so renaming one means changing it everywhere. The module holds no logic of its own;
 * the imported helpers receive the literals directly.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, spot, tip, write } from '$lib/data/authoring';

/**
 * Answers sit inside the helper arguments, so position matters. choose takes the right option
 * before the wrong ones, order lists its items in solved order split by " | " (worm 0 legs, beetle
 * 6, mite 8, woodlouse 14), and spot brackets the wrong word and then gives its replacement. fill
 * takes one answer or an array of accepted spellings, such as ue for ü. The boss lesson has no
 * topic, so its exercises carry their own: in an object beside explanation, or as a third argument
 * for isFalse. Its tip promises eight flags, matching eight exercises; the essay criteria add up
 * to 5 + 3 + 2 = 10.
 */
export default chapter({
	number: 6,
	title: 'Leben im Boden',
	description: 'Unter deinen Schuhen wird gegraben, gejagt und zersetzt. Du fängst Bodentiere mit Licht, wirst zum Kompostprofi und testest, welcher Boden Wasser hält.',
	icon: '🪱',
	minutes: 30,
	grammarTopics: ['Schichten des Bodens', 'Bodentiere', 'Zersetzung im Garten', 'Boden und Wasser'],
	story: {
		character: 'Deniz',
		location: 'Biolabor → unter der Schulwiese',
		scene: 'Auf der Schulwiese sticht Deniz mit dem Spaten ein Stück Rasen aus, tief und viereckig wie eine Torte. „Oben Sahne, unten Schokolade", stellt Noemi fest. „Nur umgekehrt." Prof. Merian nimmt eine Handvoll der dunklen Erde. „Hier leben mehr Wesen als Menschen auf der Welt." Deniz lacht: „In der Hand? Die müssten sich ja stapeln." In diesem Moment springt etwas Weißes, kleiner als ein Reiskorn, von ihrem Daumen auf seinen Ärmel.',
		translation: 'On the school lawn Deniz cuts out a piece of turf with the spade, deep and square like a cake. "Cream on top, chocolate below," Noemi remarks. "Only the other way round." Prof. Merian takes a handful of the dark soil. "There are more living things in here than people in the world." Deniz laughs: "In your hand? They would have to be stacked up." At that moment something white, smaller than a grain of rice, jumps from her thumb onto his sleeve.',
		words: [
			['der Boden', 'soil'],
			['die Streu', 'leaf litter'],
			['der Humus', 'humus'],
			['der Unterboden', 'subsoil'],
			['das Gestein', 'rock']
		]
	},
	vocabulary: [
		['der Boden', 'soil'],
		['die Streu', 'leaf litter'],
		['der Humus', 'humus'],
		['der Unterboden', 'subsoil'],
		['das Gestein', 'rock'],
		['die Assel', 'woodlouse'],
		['der Springschwanz', 'springtail'],
		['der Hundertfüßer', 'centipede'],
		['der Tausendfüßer', 'millipede'],
		['der Kompost', 'compost'],
		['der Sand', 'sand'],
		['der Ton', 'clay'],
		['der Lehm', 'loam'],
		['die Versiegelung', 'sealing (of the ground)']
	],
	lessons: [
		{
			type: 'vocab',
			title: 'Eine Torte aus Erde',
			minutes: 5,
			topic: 'Schichten des Bodens',
			teach: tip('📌 Von der Streu bis zum Gestein', 'Wer tief genug gräbt, sieht Schichten.\n\n• Streu: lockere Blätter und Zweige, die noch zu erkennen sind\n• Oberboden: dunkel und krümelig, voller Wurzeln und Tiere\n• Unterboden: heller und fester, mit wenig Leben\n• Gestein: der harte Untergrund, aus dem der Boden entstanden ist\n\nDie dunkle Farbe kommt vom Humus. So heißen die Reste von Pflanzen und Tieren, die schon stark zersetzt sind. Frost, Wasser und Wurzeln zerkleinern das Gestein unendlich langsam: Für einen Zentimeter Boden braucht die Natur oft hundert Jahre oder mehr.', ['Je dunkler die Erde, desto mehr Humus enthält sie meist.', 'Die meisten Bodentiere leben oben, wo es Luft und Nahrung gibt.', 'Ein Spatenstich von 20 Zentimetern ist oft älter als jede Burg.']),
			exercises: [
				choose('Deniz gräbt ein Loch. Oben ist die Erde dunkel, weiter unten hellbraun. Was macht die obere Schicht so dunkel?', 'der Humus', ['der Ton', 'das Gestein', 'der Sand'], 'Humus entsteht aus toten Blättern, Wurzeln und Tieren. Davon gibt es oben viel mehr als unten.'),
				match('Was findest du in welcher Schicht?', [['Streu', 'Blätter, die man noch erkennt'], ['Oberboden', 'dunkle Krümel und viele Wurzeln'], ['Unterboden', 'helle, feste Erde mit wenig Leben'], ['Gestein', 'harter Fels']], 'Mit der Tiefe nehmen Luft, Nahrung und Leben ab. Deshalb wohnen die meisten Tiere weit oben.'),
				fill('Die dunklen, stark zersetzten Reste von Pflanzen und Tieren im Boden heißen _____.', 'Humus', 'Er speichert Wasser und Mineralstoffe. Gärtner freuen sich darum über schwarze Erde.'),
				isFalse('Ein Zentimeter Boden entsteht in etwa einem Jahr.', 'Das dauert oft hundert Jahre oder länger, denn Gestein zerfällt sehr langsam. Boden ist deshalb kostbar.'),
				order('Ein Maulwurf gräbt senkrecht nach unten. Ordne die Schichten, die er trifft.', 'Streu | Oberboden | Unterboden | Gestein', 'Beim Gestein ist Schluss. Die meisten Regenwürmer, sein Lieblingsessen, findet er ohnehin im Oberboden.'),
				spot('Im hellen Unterboden findet Noemi viel [mehr] Tiere als oben in der krümeligen Erde.', 'weniger', 'Unten fehlen Luft und Nahrung. Im Oberboden gibt es beides, und dort wimmelt es.'),
				choose('In der Streu liegt ein Blatt, von dem nur noch die Adern übrig sind. Was ist passiert?', 'Kleine Tiere haben die weichen Teile gefressen.', ['Der Regen hat die weichen Teile aufgelöst.', 'Die Sonne hat die weichen Teile verbrannt.', 'Der Baum hat das Blatt so wachsen lassen.'], 'Springschwänze und Asseln knabbern zuerst das Weiche. Die zähen Adern sind später dran, vor allem für Pilze.')
			]
		},
		{
			type: 'practice',
			title: 'Fang sie mit Licht',
			minutes: 6,
			topic: 'Bodentiere',
			teach: tip('📌 Wer wohnt hier?', '• Springschwanz: winzig, springt mit einer Gabel am Hinterleib\n• Assel: 14 Beine, ein Krebs, der an Land lebt und es feucht braucht\n• Tausendfüßer: an den meisten Ringen zwei Beinpaare, frisst welke Blätter\n• Hundertfüßer: an jedem Ring ein Beinpaar, schneller Jäger\n\nSo fängst du sie: Lege Laub in ein Sieb über einem Trichter und leuchte von oben mit einer Lampe. Die Tiere mögen es dunkel und feucht. Sie fliehen nach unten und fallen in ein Glas. Nach dem Bestimmen dürfen sie zurück.', ['Kein Tausendfüßer in deinem Garten hat wirklich tausend Beine.', 'Die Assel atmet mit Kiemen, die feucht bleiben müssen.', 'Acht Beine und winzig klein: Das ist eine Milbe.']),
			exercises: [
				choose('Warum leuchtet die Lampe beim Trichterversuch von oben auf das Laub?', 'Die Tiere fliehen vor Licht und Trockenheit nach unten.', ['Die Tiere fliegen zum Licht und bleiben am Sieb kleben.', 'Die Tiere schlafen bei Licht ein und fallen ins Glas.', 'Die Tiere wachsen bei Licht und sind besser zu sehen.'], 'Bodentiere trocknen schnell aus und suchen das Dunkle. Bei Nachtfaltern wäre es umgekehrt.'),
				match('Wer ist es?', [['springt mit einer Gabel', 'Springschwanz'], ['Krebs mit 14 Beinen', 'Assel'], ['zwei Beinpaare an den meisten Ringen', 'Tausendfüßer'], ['flinker Jäger, ein Beinpaar pro Ring', 'Hundertfüßer']], 'Beinzahl und Verhalten helfen beim Bestimmen. Die Farbe täuscht oft, denn fast alle sind braun oder weiß.'),
				fill('Der schnelle Jäger mit einem Beinpaar an jedem Ring heißt _____.', ['Hundertfüßer', 'Hundertfuesser', 'Hundertfüssler', 'Hundertfüßler', 'Hundertfuessler'], 'Er packt Insekten und Würmer. Der Tausendfüßer hat es nicht eilig: Welkes Laub läuft nicht weg.'),
				isTrue('Die Assel ist mit Krebsen näher verwandt als mit Käfern.', 'Sie gehört selbst zu den Krebsen. Darum atmet sie mit Kiemen und sitzt gern unter feuchten Steinen.'),
				order('Zähle in Gedanken die Beine und beginne mit der kleinsten Zahl.', 'Regenwurm | Käfer | Milbe | Assel', 'Der Wurm hat keine Beine, der Käfer 6, die Milbe 8 und die Assel 14.'),
				spot('Deniz hebt einen Stein hoch, und die Asseln krabbeln sofort ins [Helle].', 'Dunkle', 'Im Dunkeln ist es meist feuchter, und sie sind vor Vögeln sicher. Leg den Stein deshalb vorsichtig zurück.'),
				choose('Noemi will wissen, ob Asseln es lieber feucht oder trocken mögen. Welcher Versuch ist fair?', 'Eine Schale, halb feucht und halb trocken, überall gleich dunkel', ['Eine Schale, halb feucht und dunkel, halb trocken und hell', 'Eine feuchte Schale mit Asseln, eine trockene mit Käfern', 'Eine ganz feuchte Schale, in der zehn Asseln leben'], 'Nur die Feuchtigkeit darf sich unterscheiden. Ist eine Seite auch heller, weiß man nicht, wovor die Asseln fliehen.')
			]
		},
		{
			type: 'practice',
			title: 'Aus Apfelrest wird Erde',
			minutes: 6,
			topic: 'Zersetzung im Garten',
			teach: tip('📌 So arbeitet ein Kompost', 'Ein Kompost ist ein Stoffkreislauf im Garten. Obstreste, Laub und Rasenschnitt werden von Asseln und Würmern zerkleinert und von Pilzen und Bakterien zersetzt. Nach einigen Monaten ist daraus dunkle, krümelige Erde geworden.\n\nDie Helfer brauchen Luft und Feuchtigkeit. Darum mischt man Weiches mit Grobem, zum Beispiel Rasen mit Zweigen. Im Inneren wird es warm, denn die Bakterien geben Wärme ab. Fleisch und Gekochtes gehören nicht hinein, weil sie Ratten anlocken. Plastik und Glas werden nicht zersetzt.', ['Riecht der Kompost faul? Dann fehlt Luft: umschichten!', 'Ist er staubtrocken? Dann hilft Gießen.', 'An kalten Tagen kann ein großer Haufen dampfen.']),
			exercises: [
				choose('An einem kalten Morgen dampft der große Komposthaufen. Nico will die Feuerwehr rufen. Was ist der wahre Grund?', 'Bakterien zersetzen Reste und geben Wärme ab.', ['Trockene Zweige haben im Haufen Feuer gefangen.', 'Die Wintersonne hat den Haufen stark aufgeheizt.', 'Warme Luft steigt aus dem Gestein darunter auf.'], 'Auch du gibst Wärme ab, wenn du Nahrung verwertest. Bei Milliarden Bakterien kommt einiges zusammen.'),
				fill('Auf dem _____ werden Obstreste und Laub zu neuer Gartenerde.', ['Kompost', 'Komposthaufen'], 'Das Wort kommt vom lateinischen Begriff für „Zusammengesetztes". Je bunter die Mischung, desto besser.'),
				isFalse('Je fester man den Kompost zusammendrückt, desto schneller wird er zu Erde.', 'Er soll locker bleiben. Würmer, Pilze und viele nützliche Bakterien brauchen Luft, sonst fault der Haufen und stinkt.'),
				match('Welcher Rat hilft dem Kompost?', [['Er stinkt faulig.', 'umschichten, damit Luft hineinkommt'], ['Er ist staubtrocken.', 'mit Wasser begießen'], ['Ratten besuchen ihn.', 'kein Fleisch mehr hineinwerfen'], ['Ganze Äste bleiben liegen.', 'das Holz vorher klein schneiden']], 'Wer die Helfer kennt, kann ihnen helfen: Sie brauchen Luft, Wasser und kleine Stücke.'),
				order('Der Weg einer Apfelschale: Ordne von zuerst bis zuletzt.', 'Die Schale landet auf dem Kompost. | Asseln und Würmer zerkleinern sie. | Pilze und Bakterien zersetzen die Krümel. | Die fertige Erde kommt aufs Beet.', 'Kleine Stücke werden schneller zersetzt. Im nächsten Jahr steckt ein Teil des Apfels vielleicht in einer Möhre.'),
				spot('Mila wirft Laub, Apfelschalen und eine [Glasflasche] auf den Kompost, denn das alles wird zu Erde.', 'Bananenschale', 'Glas kann kein Lebewesen zersetzen. Alles, was von Pflanzen stammt, verschwindet dagegen nach und nach.'),
				choose('Welche Mischung wird am schnellsten zu lockerer Erde?', 'Rasenschnitt, dünne Zweige und Apfelreste, leicht feucht', ['nur nasser Rasenschnitt, fest zusammengepresst', 'nur dicke, trockene Äste, hoch aufgestapelt', 'Rasenschnitt und Folie, gut zugedeckt und trocken'], 'Zweige halten Lücken für die Luft frei, Rasen und Äpfel liefern Nahrung. Nasser Rasen allein klebt und fault.')
			]
		},
		{
			type: 'practice',
			title: 'Schwamm, Sieb oder Schüssel?',
			minutes: 6,
			topic: 'Boden und Wasser',
			teach: tip('📌 Auf die Körner kommt es an', 'Sand hat grobe Körner mit großen Lücken. Wasser läuft hindurch wie durch ein Sieb. Ton besteht aus winzigen, dicht gepackten Teilchen. Wasser bleibt darauf stehen wie in einer Schüssel. Lehm ist eine Mischung: Er lässt Wasser durch und hält genug davon fest. Darum wächst auf Lehm vieles gut.\n\nWo Asphalt und Beton liegen, kommt kein Regen in den Boden. Das heißt Versiegelung. Das Wasser rauscht in den Gulli, bei Starkregen auch in den Keller. Beete, Wiesen und Pflaster mit Fugen lassen es versickern.', ['Fingerprobe: Sand rieselt, Ton lässt sich zu einer Wurst rollen.', 'Nach dem Regen: Pfütze auf dem Parkplatz, keine auf der Wiese', 'Humus hilft dem Boden, Wasser zu speichern.']),
			exercises: [
				choose('Deniz gießt je ein Glas Wasser auf Sand, Lehm und Ton. Bei welchem Boden tropft es unten zuerst?', 'beim Sand', ['beim Ton', 'beim Lehm', 'bei allen gleichzeitig'], 'Zwischen den groben Sandkörnern sind große Lücken. Beim Ton kann es Stunden dauern.'),
				match('Welcher Untergrund verhält sich so?', [['Sand', 'lässt Wasser schnell durch'], ['Ton', 'staut Wasser wie eine Schüssel'], ['Lehm', 'hält Wasser und lässt etwas durch'], ['Asphalt', 'nimmt gar kein Wasser auf']], 'Je größer die Lücken, desto schneller läuft das Wasser. Asphalt hat gar keine.'),
				fill('Unter Asphalt kommt kein Regen mehr in den Boden. Der Fachbegriff dafür lautet _____. (V…)', ['Versiegelung', 'Bodenversiegelung', 'Versiegeln'], 'Ein Siegel verschließt einen Brief, Asphalt verschließt den Boden. Regen und Luft kommen nicht mehr hinein.'),
				isTrue('Auf Lehmboden wachsen viele Pflanzen gut.', 'Lehm speichert Wasser und Mineralstoffe, und trotzdem kommt Luft an die Wurzeln. Er verbindet die Vorteile von Sand und Ton.'),
				order('Ordne die Böden danach, wie schnell Wasser hindurchläuft. Beginne mit dem schnellsten.', 'Kies | Sand | Lehm | Ton', 'Die Körner werden von Kies bis Ton immer feiner, und die Lücken werden kleiner.'),
				spot('Feuchter Ton lässt sich zu einer Wurst rollen, trockener [Lehm] rieselt dagegen wie Zucker durch die Finger.', 'Sand', 'Sandkörner haften trocken nicht aneinander. Mit dieser Fingerprobe bestimmst du Böden ganz ohne Labor.'),
				choose('Der Schulhof steht nach jedem Gewitter unter Wasser. Welcher Vorschlag hilft dem Boden am meisten?', 'Asphalt durch Beete und Pflaster mit Fugen ersetzen', ['Mehr Gullis und dickere Rohre in den Asphalt einbauen', 'Die Pfützen nach jedem Regen mit Pumpen leeren', 'Den Asphalt mit einer Schicht aus Beton erhöhen'], 'Durch Beete und Fugen kann Regen versickern. Die Bäume am Rand freuen sich über das Wasser, und im Sommer bleibt es kühler.')
			]
		},
		{
			type: 'boss',
			title: 'Prüfung unter Tage',
			minutes: 8,
			teach: tip('🏆 Tief graben, gut denken', 'Prof. Merian steckt acht Fähnchen in das Loch auf der Schulwiese, eins tiefer als das andere. „Wer unten ankommt, lernt den Baumeister dieser Gänge persönlich kennen", verspricht sie. Etwas Rosafarbenes zieht sich schnell in die Erde zurück.'),
			exercises: [
				choose('Welche Erde würdest du für ein Gemüsebeet wählen?', 'dunkle, krümelige Erde mit Regenwürmern', ['heller, trockener Sand ohne Wurzeln', 'grauer, klebriger Ton mit Pfützen', 'hellbraune, feste Erde aus der Tiefe'], { explanation: 'Dunkle Farbe spricht für Humus, Krümel für Luft und Würmer für ein gesundes Bodenleben.', topic: 'Schichten des Bodens' }),
				match('Was frisst das Tier?', [['Tausendfüßer', 'welke Blätter'], ['Hundertfüßer', 'kleine Insekten'], ['Maulwurf', 'vor allem Regenwürmer'], ['Blattlaus', 'Saft aus lebenden Pflanzen']], { explanation: 'Auch im Boden gibt es Zersetzer und Jäger. Die Blattlaus lebt meist ein Stockwerk höher.', topic: 'Bodentiere' }),
				fill('Die lockere Schicht aus Blättern und Zweigen oben auf dem Waldboden heißt _____.', ['Streu', 'Streuschicht', 'Laubstreu'], { explanation: 'Das Wort ist mit „streuen" verwandt. Hier erkennt man die Blätter noch, im Humus nicht mehr.', topic: 'Schichten des Bodens' }),
				isFalse('Im Trichterversuch kriechen Bodentiere zur Lampe hinauf.', 'Sie fliehen vor Licht und Trockenheit nach unten. Dort wartet das Sammelglas.', { topic: 'Bodentiere' }),
				order('Ordne die Reste danach, wie schnell sie auf dem Kompost verschwinden. Beginne mit dem schnellsten.', 'Salatblatt | Eichenblatt | dicker Ast', { explanation: 'Zartes wird in Wochen zersetzt, zähe Eichenblätter brauchen viele Monate, dickes Holz mehrere Jahre.', topic: 'Zersetzung im Garten' }),
				spot('Auf der Wiese bildet sich keine Pfütze, weil der Regen dort gut [verdampft].', 'versickert', { explanation: 'Das Wasser sickert durch die Lücken im Boden. Verdunsten kann es auch, aber viel langsamer.', topic: 'Boden und Wasser' }),
				choose('Warum ist es schlimm, wenn guter Boden vom Regen weggespült wird?', 'Es dauert Jahrhunderte, bis neuer entsteht.', ['Der Unterboden ist zu reich an Humus.', 'Das Gestein darunter löst sich danach auf.', 'Die Pflanzen bekommen danach zu viel Licht.'], { explanation: 'Für einen einzigen Zentimeter braucht die Natur oft hundert Jahre. Pflanzen und ihre Wurzeln halten den Boden fest.', topic: 'Schichten des Bodens' }),
				write({
					prompt: 'Die Stadt plant, die Schulwiese zu asphaltieren, damit mehr Autos parken können. Schreibe für die Schülerzeitung, was das für den Boden bedeutet. Benutze die Wörter Regen, Bodentiere und versickern.',
					instruction: 'Schreibe zwei bis vier Sätze. Nenne mindestens zwei Folgen und erkläre sie.',
					words: [15, 80],
					criteria: [['Inhalt', 'Nennt und erklärt zwei richtige Folgen der Versiegelung, zum Beispiel Überschwemmung, Verlust von Bodentieren, Hitze oder trockene Bäume.', 5], ['Fachwörter', 'Benutzt Regen, Bodentiere und versickern richtig.', 3], ['Ausdruck', 'Schreibt sachlich und in zusammenhängenden Sätzen.', 2]],
					example: 'Unter Asphalt kann kein Regen mehr versickern. Bei einem Gewitter läuft das Wasser dann in die Keller, und den Bäumen am Rand fehlt es im Sommer. Außerdem verlieren unzählige Bodentiere Luft und Nahrung. Eine kleinere Parkfläche mit Fugen wäre besser.',
					writingType: 'freier_text',
					topic: 'Boden und Wasser'
				})
			]
		}
	]
});
