/*
 * Teaches how to state a cause and its effect in German, with climate change as the subject, and
 * passes the whole unit to chapter as one object literal whose result is the default export. A
 * flood scene with its translation opens the unit, and a list of twelve words supplies the four
 * lessons. Each lesson pairs one teach block with six exercises on what that block explained. The
 * lessons build on each other: the words come first, then da and deshalb with their verb
 * positions, then a dialogue about saving power, and last the formal folglich and infolge, whose
 * explanations fall back on deshalb. Nothing here changes after loading.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * Where fill has a list of answers, each must fit the grammar of the gap as well as its meaning.
 * "Die _____ hat" takes Überschwemmung, Flut and Überflutung because all three are feminine
 * singular, and the Ue spellings cover typing without umlauts. The nine connectors before "lassen
 * wir" share a gap because the verb follows each of them directly. Da and Weil share another
 * because "fahren" waits at the comma. In choose, the second argument is the right answer and the
 * array holds three wrong ones: "wird" straight after the gap admits folglich and rules out
 * infolge, obwohl and weil.
 */
export default chapter({
	number: 36,
	title: 'Das Klima',
	description: 'Du erklärst, warum sich das Klima ändert und was daraus folgt, mit „da", „deshalb" und „infolge".',
	icon: '🌱',
	minutes: 30,
	grammarTopics: ['da und deshalb', 'folglich und infolge'],
	story: {
		character: 'Rafael',
		location: 'München, Isarufer',
		scene: 'Da die Isar Hochwasser hat, ist der Radweg gesperrt. Deshalb schiebt Rafael sein Rad am Ufer entlang zur nächsten Brücke. Eine Ente überholt ihn auf dem Wasser.',
		translation: 'As the Isar is in flood, the cycle path is closed. So Rafael is pushing his bike along the bank to the next bridge. A duck overtakes him on the water.',
		words: [['das Ufer', 'bank, shore'], ['das Hochwasser', 'flood, high water'], ['gesperrt', 'closed (road)'], ['die Brücke', 'bridge'], ['überholen', 'to overtake'], ['die Ente', 'duck']]
	},
	vocabulary: [
		['die Dürre', 'drought'],
		['die Überschwemmung', 'flood'],
		['das Treibhausgas', 'greenhouse gas'],
		['der Meeresspiegel', 'sea level'],
		['die Folge', 'consequence'],
		['verursachen', 'to cause'],
		['die Hitzewelle', 'heatwave'],
		['dämmen', 'to insulate'],
		['der Ökostrom', 'green electricity'],
		['verbrauchen', 'to consume, to use up'],
		['vermeiden', 'to avoid'],
		['die Maßnahme', 'measure']
	],
	lessons: [
		{
			type: 'vocab', title: 'Zu nass und zu trocken', minutes: 4, topic: 'Klimafolgen',
			teach: words('Wenn sich das Klima ändert', [['die Dürre', 'drought'], ['die Überschwemmung', 'flood'], ['das Treibhausgas', 'greenhouse gas'], ['der Meeresspiegel', 'sea level'], ['die Folge', 'consequence'], ['verursachen', 'to cause']]),
			exercises: [
				choose('Seit drei Monaten fällt kein Regen, und die Felder sind braun. Worunter leidet das Land?', 'unter einer Dürre', ['unter einer Überschwemmung', 'unter einem Gewitter', 'unter einem Erdbeben'], '„Dürr" heißt sehr trocken. Auch ein sehr dünner Mensch oder ein Ast ohne Blätter ist dürr.'),
				fill('Nach dem Regen stand das Wasser in den Straßen. Die _____ hat viele Keller zerstört. (flood)', ['Überschwemmung', 'Ueberschwemmung', 'Flut', 'Überflutung', 'Ueberflutung'], 'In der Mitte steckt „schwemmen", ein Verwandter von „schwimmen". Die Straße ist dann überschwemmt.'),
				isTrue('Steigt der Meeresspiegel, wird es für Städte an der Küste gefährlich.', 'Der Spiegel (mirror) ist hier die glatte Fläche des Wassers. Im Blut misst der Arzt den Zuckerspiegel.'),
				choose('CO2 hält die Wärme fest wie das Glasdach über jungen Tomaten. Was für ein Gas ist es?', 'ein Treibhausgas', ['ein Edelgas', 'ein Erdgas', 'ein Campinggas'], 'Im Treibhaus ist es warm, und die Pflanzen treiben (sprout) schneller. Der Erde tut so viel Wärme nicht gut.'),
				fill('Eine Zigarette hat den Waldbrand (forest fire) _____. (to cause)', ['verursacht', 'ausgelöst', 'ausgeloest'], '„Die Ursache" ist der Grund, und „verursachen" macht daraus ein Verb. Mit ver- hat das Partizip kein ge-.'),
				order('Ein Kind zeigt auf das leere Bett des Bachs (stream). Erklär, was passiert ist:', 'Das | ist | eine | Folge | der | Dürre.')
			]
		},
		{
			type: 'mixed', title: 'Da es so heiß ist', minutes: 5, topic: 'da und deshalb',
			teach: tip('Grund und Folge', '• Der Grund steht nach DA oder WEIL, mit dem Verb am Ende. „Da" (since, as) steht gern am Anfang: DA es heiß IST, schwimmen wir.\n• Die Folge steht nach DESHALB, DAHER oder DARUM (therefore). Das Verb kommt direkt danach: Es ist heiß, DESHALB SCHWIMMEN wir.', ['Da es seit Wochen nicht regnet, gießt Karl die Straßenbäume. (since it hasn\'t rained)', 'Die Hitzewelle dauert an, deshalb schläft Marek im Keller. (heatwave)', 'Das Dach ist schlecht gedämmt, daher ist es im Winter kalt. (insulated)']),
			exercises: [
				fill('_____ heute keine Busse fahren, nehmen alle das Rad. (since, as)', ['Da', 'Weil'], 'Der Grund steht vorn, und das Verb wartet bis zum Komma. „Da" klingt etwas formeller als „weil".'),
				fill('Im alten Haus war es immer kalt. _____ lassen wir jetzt die Wände dämmen. (therefore)', ['Deshalb', 'Deswegen', 'Daher', 'Darum', 'Folglich', 'Also', 'Somit', 'Infolgedessen', 'Demzufolge'], 'Zuerst kommt der Grund, die Kälte, und danach die Folge. „Deshalb", „daher" und „darum" passen hier gleich gut.'),
				choose('Draußen sind es 38 Grad. Deshalb _____', 'trägt sogar Herr Krause Shorts.', ['sogar Herr Krause trägt Shorts.', 'sogar Herr Krause Shorts trägt.', 'Shorts trägt sogar Herr Krause.'], '„Deshalb" steht auf Platz eins, also kommt das Verb auf Platz zwei. Nach „weil" steht es am Ende: weil er Shorts trägt.'),
				spot('Der Frühling war viel zu kalt, [weil] gibt es dieses Jahr kaum Kirschen.', 'deshalb', 'Die fehlenden Kirschen sind die Folge, nicht der Grund. Mit „weil" wäre es umgekehrt: Es gibt kaum Kirschen, weil es kalt war.'),
				isFalse('In „Da es regnet, bleibe ich hier" nennt „da" einen Ort.', null, 'Hier beginnt „da" einen Nebensatz und nennt den Grund. Ein Ort ist es im Hauptsatz: Da liegt Otto.'),
				order('Auf der Straße kann man Eier braten. Sag am Telefon deinen Ausflug ab:', 'Da | es | so heiß | ist, | bleiben | wir | zu Hause.')
			]
		},
		{
			type: 'mixed', title: 'Mareks Maßnahme', minutes: 5, topic: 'Energie sparen',
			teach: dialog('Weniger Strom', [
				['Lena', 'Wir haben jetzt Ökostrom, aber wir verbrauchen immer noch zu viel.', 'We have green electricity now, but we still use too much.'],
				['Marek', 'Stimmt. Ich vermeide ab heute den Staubsauger.', 'True. From today I\'ll avoid the vacuum cleaner.'],
				['Lena', 'Das soll eine Maßnahme für das Klima sein?', 'And that\'s supposed to be a measure to help the climate?'],
				['Marek', 'Für das Klima in der WG ist sie vielleicht nicht so gut.', 'Maybe it\'s not so good for the climate in our flat.']
			]),
			exercises: [
				fill('Der alte Kühlschrank brummt wie ein Traktor und _____ viel zu viel Strom. (verbrauchen)', 'verbraucht', 'Was man verbraucht, ist danach weg: Strom, Wasser, Papier. Was man nur gebraucht, bleibt da, zum Beispiel eine Tasse.'),
				choose('Lena möchte Müll „vermeiden". Was macht sie?', 'Sie kauft Obst ohne Verpackung.', ['Sie sammelt Müll im Park.', 'Sie trennt Papier und Glas.', 'Sie bringt abends die Tonne raus.'], '„Vermeiden" (to avoid) heißt, dass etwas gar nicht erst entsteht: Müll, Fehler, Stress. Eine anstrengende Tante „meidet" man nur.'),
				fill('Bei uns kommt der Strom nur aus Wind und Sonne, denn wir haben _____. (green electricity)', ['Ökostrom', 'Oekostrom', 'Grünstrom', 'Gruenstrom'], '„Öko-" ist die Kurzform von „ökologisch". Auf dem Markt triffst du auch Ökobauern mit krummen Karotten.'),
				isTrue('Wenn eine Stadt tausend Bäume gegen die Hitze pflanzt, ist das eine Maßnahme.', 'Eine Maßnahme plant man, um ein Ziel zu erreichen. Oft hört man den Satz: Wir müssen Maßnahmen ergreifen (take).'),
				spot('Unsere Heizung hat im Januar mehr Energie [geverbraucht] als im ganzen Sommer.', 'verbraucht', 'Verben mit ver- haben im Partizip kein ge-: verbraucht, vermieden, verursacht.'),
				order('Marek duscht seit vierzig Minuten. Ruf durch die Tür:', 'Du | verbrauchst | zu | viel | warmes | Wasser!')
			]
		},
		{
			type: 'mixed', title: 'Was daraus folgt', minutes: 5, topic: 'folglich und infolge',
			teach: tip('Für Berichte und Vorträge', 'In formellen Texten nennt man Folgen so:\n• FOLGLICH (consequently) + Verb: Die Flüsse sind leer, FOLGLICH FAHREN keine Schiffe.\n• INFOLGE + Genitiv (as a result of): INFOLGE DER Dürre fahren keine Schiffe.\n• FÜHREN ZU + Dativ (to lead to): Die Dürre FÜHRT ZU leeren Flüssen.', ['Das Eis an Land schmilzt, folglich steigt der Meeresspiegel. (consequently)', 'Infolge der Hitzewelle fielen viele Züge aus. (as a result of)', 'Zu viel Verkehr führt zu schlechter Luft. (leads to)']),
			exercises: [
				fill('Infolge _____ Hochwassers ist die Brücke bis Sonntag gesperrt. (das)', 'des', 'Nach „infolge" steht der Genitiv, und das -s an „Hochwassers" zeigt ihn schon. Vor einem femininen Wort steht „der": infolge der Kälte.'),
				fill('Mehr Treibhausgase führen _____ höheren Temperaturen.', 'zu', '„Führen zu" zeigt den Weg von der Ursache zur Folge, mit Dativ. Auch zu wenig Schlaf führt zu etwas, meistens zu Fehlern.'),
				choose('Die Apfelblüten sind im April erfroren, _____ wird Apfelkuchen im Herbst teuer.', 'folglich', ['infolge', 'obwohl', 'weil'], 'Nach der Lücke kommt sofort das Verb, das passt nur zu „folglich". „Infolge" braucht ein Nomen: infolge des Frosts.'),
				order('Am Bahnhof steht alles still. Was liest du auf der Tafel?', 'Infolge | des | Sturms | fällt | der | Zug | aus.'),
				spot('Der Sommer war sehr trocken, [infolge] mussten wir jeden Abend die Tomaten gießen.', 'folglich', '„Infolge" steht nur vor einem Nomen: infolge der Trockenheit. Vor einem Verb nimmt man „folglich" oder „deshalb".'),
				isFalse('In „Die Hitze führt zu Problemen" sind die Probleme die Ursache.', null, 'Zuerst ist die Hitze da, dann kommen die Probleme. Die Ursache steht bei „führen zu" vorn und die Folge hinten.')
			]
		}
	]
});
