/*
 * Builds a German-language biology chapter on bacteria, yeast and mould as one nested data
 * literal, passed to chapter when the module loads and exported as the default. The path runs from
 * a lunch-box story and word list through four topic lessons to a closing boss lesson. Each topic
 * lesson pairs a teach tip with seven exercises that draw on its facts, so a fact changed in a tip
 * has to be changed in the questions and explanations that use it. The boss lesson mixes all four
 * topics, which is why its exercises name their topic themselves. The module keeps no state and
 * declares no functions.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, spot, tip, write } from '$lib/data/authoring';

/**
 * Topic strings link the parts by exact spelling: the first four lessons take the grammarTopics
 * entries in order, and boss exercises repeat them in their options, so rename them together.
 * Doubling sums must stay consistent: one bacterium dividing every 20 minutes gives 2, 4, 8 in an
 * hour, and the boss question starts from four, so 40 minutes gives 8, then 16. Fill answers list
 * digit and word forms, or ae for ä, as equal alternatives. The boss tip promises eight clues,
 * matching its eight exercises. The writing criteria carry 5, 3 and 2, ten together, and the
 * 41-word example fits the 15 to 80 range.
 */
export default chapter({
	number: 2,
	title: 'Bakterien, Hefen, Schimmelpilze',
	description: 'Winzige Lebewesen machen Joghurt sauer, Hefeteig locker und altes Brot pelzig. Du erfährst, wie sie leben, wo sie helfen und wann Vorsicht gut ist.',
	icon: '🦠',
	minutes: 30,
	grammarTopics: ['Bakterien', 'Bakterien im Alltag', 'Gärung', 'Schimmelpilze'],
	story: {
		character: 'Deniz',
		location: 'Biolabor → vergessene Brotdose',
		scene: 'Nach den Herbstferien findet Deniz seine Brotdose wieder. Durch den Deckel schimmert etwas Grünes, Pelziges. „Mein Käsebrot hat sich ein Fell wachsen lassen!" – „Bitte nicht öffnen", sagt Prof. Merian schnell und stellt die geschlossene Dose unter die große Lupe. Noemi beugt sich vor: „Lauter feine Fäden. Und oben sitzen Köpfchen." – „Das ist ein Pilz", sagt Prof. Merian. „Und er ist nicht der einzige Mitbewohner, der hier heimlich frühstückt."',
		translation: 'After the autumn holidays Deniz finds his lunch box again. Something green and furry shimmers through the lid. "My cheese sandwich has grown a fur coat!" "Please don\'t open it," Prof. Merian says quickly and puts the closed box under the big magnifying glass. Noemi leans forward: "Lots of fine threads. And little heads on top." "That\'s a fungus," says Prof. Merian. "And it isn\'t the only lodger secretly having breakfast here."',
		words: [
			['das Bakterium', 'bacterium'],
			['der Pilz', 'fungus'],
			['die Hefe', 'yeast'],
			['der Schimmel', 'mould (on food)'],
			['die Spore', 'spore']
		]
	},
	vocabulary: [
		['das Bakterium', 'bacterium'],
		['der Pilz', 'fungus'],
		['die Hefe', 'yeast'],
		['der Schimmel', 'mould (on food)'],
		['die Spore', 'spore'],
		['die Zellteilung', 'cell division'],
		['die Milchsäure', 'lactic acid'],
		['der Joghurt', 'yoghurt'],
		['die Hygiene', 'hygiene'],
		['der Hefeteig', 'yeast dough'],
		['das Kohlenstoffdioxid', 'carbon dioxide'],
		['die Gärung', 'fermentation'],
		['das Pilzgeflecht', 'network of fungal threads'],
		['das Penicillin', 'penicillin']
	],
	lessons: [
		{
			type: 'vocab',
			title: 'Winzig und sehr viele',
			minutes: 5,
			topic: 'Bakterien',
			teach: tip('📌 Was Bakterien sind', 'Ein Bakterium besteht aus einer einzigen Zelle. Sie ist so klein, dass etwa tausend Bakterien auf einen Millimeter passen. Einen Zellkern hat sie nicht: Die Erbinformation liegt frei im Zellplasma. Manche Bakterien sind rund wie Kugeln, andere länglich wie Stäbchen oder gedreht wie Schrauben.\n\nBakterien vermehren sich durch Zellteilung. Aus einem werden zwei, aus zwei werden vier. Bei Wärme und viel Nahrung kann das alle 20 Minuten geschehen.', ['Nach 20 Minuten: 2 Bakterien, nach 40 Minuten: 4, nach 60 Minuten: 8', 'Bakterien leben fast überall: im Boden, im Meer, auf deiner Haut.', 'Mensch, Moos und Hefe haben Zellkerne, Bakterien nicht.']),
			exercises: [
				choose('Noemi betrachtet Bakterien bei sehr starker Vergrößerung. Was wird sie darin vergeblich suchen?', 'einen Zellkern', ['das Zellplasma', 'die Zellmembran', 'die Erbinformation'], 'Bakterien haben Erbinformation, aber sie liegt frei im Zellplasma. Daran kann man sie von Pflanzen, Tieren und Pilzen unterscheiden.'),
				match('Wie lang ist das ungefähr?', [['Bakterium', '0,001 Millimeter'], ['Zelle der Zwiebelhaut', '0,3 Millimeter'], ['Reiskorn', '6 Millimeter'], ['Küchenzwiebel', '60 Millimeter']], 'In eine einzige Zelle der Zwiebelhaut würden der Länge nach etwa 300 Bakterien passen.'),
				fill('Ein Bakterium teilt sich alle 20 Minuten. Nach einer Stunde sind aus ihm _____ Bakterien geworden.', ['8', 'acht'], 'Eine Stunde hat drei Mal 20 Minuten: 2, dann 4, dann 8. Nach zwei Stunden wären es schon 64.'),
				isFalse('Jedes Bakterium besteht aus vielen Zellen.', 'Ein Bakterium ist eine einzige Zelle. Sie nimmt Nahrung auf, wächst und teilt sich.'),
				order('Was passiert, wenn sich ein Bakterium vermehrt? Ordne vom Anfang bis zum Ende.', 'Das Bakterium nimmt Nahrung auf. | Es verdoppelt seine Erbinformation. | Es schnürt sich in der Mitte ein. | Zwei Bakterien trennen sich.', 'Die Erbinformation muss vorher verdoppelt sein, damit beide Hälften eine vollständige Anleitung bekommen.'),
				spot('Bei Wärme und viel Nahrung vermehren sich Bakterien besonders [langsam].', 'schnell', 'Wärme und Nahrung sind für Bakterien wie ein gedeckter Tisch. Darum wird Milch im Sommer so schnell sauer.'),
				choose('Nicos Lupe vergrößert 10-fach. Wie lang erscheint darin ein Bakterium, das einen tausendstel Millimeter misst?', 'einen hundertstel Millimeter', ['einen zehntel Millimeter', 'einen ganzen Millimeter', 'einen zehntausendstel Millimeter'], 'Zehn Tausendstel sind ein Hundertstel. So kleine Dinge sieht dein Auge nicht, darum brauchst du für Bakterien ein starkes Mikroskop.')
			]
		},
		{
			type: 'practice',
			title: 'Helfer und Störenfriede',
			minutes: 6,
			topic: 'Bakterien im Alltag',
			teach: tip('📌 Nicht alle machen krank', 'Die meisten Bakterien schaden uns nicht. In deinem Darm helfen sie beim Verdauen. Milchsäurebakterien verwandeln den Milchzucker in der Milch in Milchsäure. Davon wird die Milch sauer und dick: Joghurt!\n\nEinige Bakterien können aber krank machen oder Lebensmittel verderben. Dagegen hilft Hygiene: Hände mit Seife waschen, Messer und Brett säubern, Speisen kühlen. Kälte tötet Bakterien meist nicht, sie bremst nur die Vermehrung. Gründliches Erhitzen tötet die meisten.', ['Sauerkraut und Käse entstehen auch mit Bakterien.', 'Nach dem Schneiden von rohem Fleisch: Brett und Hände gründlich waschen.', 'Pudding bleibt im Kühlschrank länger gut als auf der Heizung.']),
			exercises: [
				choose('Mila rührt einen Löffel Naturjoghurt in warme Milch. Am nächsten Tag ist alles dick und sauer. Wer hat gearbeitet?', 'Milchsäurebakterien aus dem Joghurt', ['Schimmelpilze aus der Küchenluft', 'Hefepilze aus der warmen Milch', 'Darmbakterien aus der Kuh'], 'Der Löffel Joghurt brachte lebende Bakterien mit. Sie machten aus Milchzucker Milchsäure, und die Säure ließ die Milch dick werden.'),
				fill('Aus Milchzucker machen die Bakterien im Joghurt _____. Deshalb schmeckt er säuerlich.', ['Milchsäure', 'Milchsaeure', 'Säure', 'Saeure'], 'Der Name verrät den Geschmack. Milchsäure macht auch Sauerkraut sauer und haltbar.'),
				isTrue('In unserem Darm leben Bakterien, die uns bei der Verdauung helfen.', 'Es sind Billionen. Sie zerlegen zum Beispiel Pflanzenfasern, mit denen unser Körper allein wenig anfangen kann.'),
				match('Warum hilft diese Regel?', [['Hände mit Seife waschen', 'spült Bakterien von der Haut ab'], ['Essen in den Kühlschrank stellen', 'bremst die Vermehrung'], ['Fleisch gut durchgaren', 'Hitze tötet die meisten Bakterien'], ['In die Armbeuge niesen', 'Tröpfchen fliegen nicht auf andere']], 'Jede Regel nimmt den Bakterien etwas: den Weg, die Wärme oder das Leben.'),
				order('So entsteht Joghurt. Ordne vom Anfang bis zum Ende.', 'Milchsäurebakterien kommen in warme Milch. | Sie ernähren sich vom Milchzucker. | Dabei entsteht Milchsäure. | Durch die Säure wird die Milch dick.', 'Die Säure verändert das Eiweiß der Milch. Es gerinnt und hält den Joghurt zusammen.'),
				spot('Im Kühlschrank vermehren sich Bakterien langsamer, denn dort ist es [dunkel].', 'kalt', 'Dunkel ist es im Küchenschrank auch, und trotzdem verdirbt dort die Wurst. Entscheidend ist die Kälte.'),
				choose('„Dann stelle ich das Hähnchen kurz kalt, und alle Bakterien sind tot", sagt Nico. Was antwortet Noemi?', 'Kälte bremst sie nur, später vermehren sie sich weiter.', ['Kälte hilft nur gegen große Bakterien, kleine überleben.', 'Kälte macht Bakterien stärker, also lieber warm lagern.', 'Kälte wirkt erst nach genau einer Stunde auf Bakterien.'], 'Im Kühlschrank machen viele Bakterien nur eine Pause. Töten kann sie gründliches Erhitzen.')
			]
		},
		{
			type: 'practice',
			title: 'Die Hefe und der Pizzateig',
			minutes: 6,
			topic: 'Gärung',
			teach: tip('📌 Ein Pilz macht Blasen', 'Hefe ist ein Pilz aus einzelnen Zellen. Jede Hefezelle hat einen Zellkern und ist viel größer als ein Bakterium. Sie vermehrt sich durch Sprossung: An der Mutterzelle wächst eine kleine Knospe, die sich später ablöst.\n\nHefe lebt von Zucker. Im Teig wandelt sie ihn in Kohlenstoffdioxid und etwas Alkohol um. Das nennt man Gärung. Das Gas bleibt in Blasen stecken, und der Teig geht auf. Der Alkohol verdampft beim Backen. Lauwarm arbeitet Hefe am besten, große Hitze tötet sie.', ['Die Löcher im Brot waren einmal Gasblasen.', 'Hefe in kochendem Wasser: Der Teig bleibt flach.', 'Hefe im Kühlschrank: Der Teig geht auf, aber sehr langsam.']),
			exercises: [
				choose('Beim Klassenfest geht der Pizzateig auf das Doppelte auf. Was füllt die vielen Blasen?', 'Kohlenstoffdioxid', ['Sauerstoff', 'Wasserdampf', 'Milchsäure'], 'Die Hefe bildet Kohlenstoffdioxid, wenn sie Zucker verarbeitet. Dasselbe Gas prickelt im Sprudelwasser.'),
				fill('Ein Hefeteig geht auf, weil Hefe den _____ im Teig zu Gas und Alkohol umwandelt. (schmeckt süß)', 'Zucker', 'Zucker ist die Nahrung der Hefe. Auch aus der Stärke im Mehl entsteht im feuchten Teig Zucker.'),
				isFalse('Hefe ist ein Bakterium.', 'Hefe ist ein Pilz. Ihre Zellen haben einen Zellkern, Bakterien haben keinen.'),
				match('Noemi testet vier Gläser mit Hefe, Zucker und Wasser. Was beobachtet sie?', [['lauwarmes Wasser', 'nach kurzer Zeit viel Schaum'], ['eiskaltes Wasser', 'nach langer Zeit wenig Schaum'], ['erst gekocht, dann abgekühlt', 'auch am nächsten Tag kein Schaum'], ['lauwarm, aber Zucker vergessen', 'fast kein Schaum, die Nahrung fehlt']], 'Kälte bremst die Hefe, Hitze tötet sie. Ohne Zucker fehlt ihr die Nahrung für die Gärung.'),
				order('Aus einer Hefezelle werden zwei. Ordne den Ablauf.', 'An der Mutterzelle entsteht eine kleine Knospe. | Die Knospe wächst heran. | Sie löst sich von der Mutterzelle. | Sie bildet nun selbst eine Knospe.', 'Das heißt Sprossung. Ein Bakterium teilt sich dagegen in zwei gleich große Hälften.'),
				spot('Deniz löst die Hefe in [kochendem] Wasser auf, damit sie gut arbeiten kann.', 'lauwarmem', 'Hefezellen sind Lebewesen. Kochendes Wasser tötet sie, und der Teig bleibt flach wie ein Pappteller.'),
				choose('Wie kann Mila prüfen, ob die Hefe wirklich Zucker braucht?', 'Zwei gleiche Gläser ansetzen, nur eines mit Zucker.', ['Ein Glas mit Zucker ansetzen und lange warten.', 'Zwei Gläser ansetzen, beide mit sehr viel Zucker.', 'Ein Glas warm mit, eines kalt ohne Zucker ansetzen.'], 'Bei einem fairen Versuch ändert man nur eine Sache. Sind Wärme und Zucker verschieden, weiß man nicht, was gewirkt hat.')
			]
		},
		{
			type: 'practice',
			title: 'Das Brot bekommt ein Fell',
			minutes: 6,
			topic: 'Schimmelpilze',
			teach: tip('📌 Fäden und Sporen', 'Schimmel ist ein Pilz aus feinen Fäden. Sie durchziehen das Brot als Pilzgeflecht, lange bevor du außen etwas siehst. An der Oberfläche bilden sich Köpfchen voller Sporen. Sporen sind winzig, fliegen durch die Luft und keimen, wo es feucht ist und Nahrung gibt.\n\nManche Schimmelpilze bilden Giftstoffe. Darum gehört verschimmeltes Essen in den Müll, und man riecht nicht daran. Auf Käse wie Camembert wächst ein ungefährlicher Edelschimmel. Aus einem Schimmelpilz stammt auch das Penicillin, ein Mittel gegen Bakterien. Alexander Fleming entdeckte es 1928 durch Zufall.', ['Der grüne Belag besteht aus Millionen Sporen.', 'Schimmel an einer Ecke: Das ganze weiche Brot kommt weg.', 'Flemings vergessene Schale: Rund um den Pilz wuchsen keine Bakterien.']),
			exercises: [
				choose('Auf einer Scheibe Toast ist nur eine kleine Ecke grün. Warum wirft Noemi trotzdem die ganze Scheibe weg?', 'Unsichtbare Pilzfäden können schon überall im Brot sein.', ['Der Toast hat durch den Schimmel alle Nährstoffe verloren.', 'Der grüne Fleck würde beim Toasten nur größer werden.', 'Die übrige Scheibe besteht bereits nur noch aus Sporen.'], 'Was du siehst, sind vor allem die Sporen. Das Pilzgeflecht und seine Giftstoffe können viel weiter reichen.'),
				order('So erobert ein Schimmelpilz das Brot. Ordne vom Anfang bis zum Ende.', 'Eine Spore landet auf feuchtem Brot. | Sie keimt zu einem Faden aus. | Ein Pilzgeflecht durchzieht das Brot. | An der Oberfläche reifen neue Sporen.', 'Mit den neuen Sporen beginnt der Kreislauf von vorn, vielleicht auf der nächsten Scheibe.'),
				fill('Schimmelpilze verbreiten sich durch winzige _____, die mit der Luft fliegen.', ['Sporen', 'Pilzsporen'], 'Sporen sind so leicht, dass sie fast überall schweben. Zum Keimen brauchen sie Feuchtigkeit und Nahrung.'),
				isTrue('Auf Camembert wächst Schimmel, den man mitessen kann.', 'Dieser Edelschimmel wird absichtlich auf den Käse gebracht und bildet dort keine gefährlichen Giftstoffe. Für Schimmel auf Brot gilt das nicht.'),
				match('Ordne jedem Pilz seinen Ort oder seine Wirkung zu.', [['Brotschimmel', 'verdirbt das Pausenbrot'], ['Edelschimmel', 'gibt Camembert die weiße Haut'], ['Backhefe', 'lockert den Pizzateig'], ['Penicillin-Schimmel', 'bildet ein Mittel gegen Bakterien']], 'Pilze sind weder gut noch böse. Es kommt auf die Art an und auf den Ort, an dem sie wächst.'),
				choose('Fleming sah in einer Schale mit Bakterien einen Schimmelfleck. Rundherum war alles leer. Was schloss er daraus?', 'Der Schimmel gibt einen Stoff gegen Bakterien ab.', ['Der Schimmel ist selbst ein großes Bakterium.', 'Die Bakterien haben den Schimmel aufgefressen.', 'Die Bakterien haben sich in Schimmel verwandelt.'], 'Andere hätten die verdorbene Schale weggeworfen. Fleming wunderte sich und fragte nach: So wurde das Penicillin entdeckt.'),
				spot('In der nassen Brotdose wächst Schimmel besonders gut, denn Sporen keimen im [Trockenen].', 'Feuchten', 'Zum Keimen brauchen Sporen Wasser. Darum schimmelt Knäckebrot viel seltener als weicher Toast.')
			]
		},
		{
			type: 'boss',
			title: 'Die Prüfung der Winzlinge',
			minutes: 8,
			teach: tip('🏆 Wer war es?', 'Prof. Merian stellt einen Joghurt, ein Stück Pizza und Deniz\' geschlossene Brotdose nebeneinander. „Drei Tatorte, drei Täter", sagt sie. „Wer acht Spuren richtig deutet, geht mit dem Mikroskop im Rucksack auf die nächste Mission: in den Wald."'),
			exercises: [
				choose('Unter dem Mikroskop sieht Nico Zellen mit Zellkern. An einigen sitzt eine kleine Knospe. Was hat er vor sich?', 'Backhefe', ['Darmbakterien', 'Joghurtbakterien', 'Zwiebelhaut'], { explanation: 'Der Zellkern schließt Bakterien aus, und die Knospen zeigen die Sprossung der Hefe.', topic: 'Gärung' }),
				match('Wer war am Werk?', [['saurer Joghurt', 'Milchsäurebakterien'], ['luftiger Hefeteig', 'Hefezellen'], ['grüner Pelz auf Toast', 'Schimmelpilz'], ['grünes Blatt im Licht', 'Chloroplasten']], { explanation: 'Drei sind eigene Lebewesen. Die Chloroplasten sind dagegen Teile von Pflanzenzellen.', topic: 'Bakterien im Alltag' }),
				fill('Vier Bakterien teilen sich alle 20 Minuten. Nach 40 Minuten sind es _____ Bakterien.', ['16', 'sechzehn'], { explanation: 'Sie verdoppeln sich zweimal: aus 4 werden 8, aus 8 werden 16.', topic: 'Bakterien' }),
				isFalse('Verschimmeltes Brot kann man essen, wenn man die grüne Stelle abschneidet.', 'Die unsichtbaren Pilzfäden und ihre Giftstoffe können überall im Brot sein. Es gehört ganz in den Müll.', { topic: 'Schimmelpilze' }),
				order('Vom Mehl zum lockeren Brot: Ordne die Schritte.', 'Hefe mit Mehl und lauwarmem Wasser verkneten | den Teig an einem warmen Ort ruhen lassen | den aufgegangenen Teig formen | das Brot im heißen Ofen backen', { explanation: 'Beim Ruhen macht die Hefe ihr Gas. Im Ofen stirbt sie, aber die Löcher bleiben.', topic: 'Gärung' }),
				spot('Penicillin stammt aus einem Schimmelpilz und wirkt gegen [Pilze].', 'Bakterien', { explanation: 'In Flemings Schale verschwanden die Bakterien rund um den Schimmel. Der Pilz selbst wuchs munter weiter.', topic: 'Schimmelpilze' }),
				choose('Welche Regel für die Schulküche stimmt?', 'Reste rasch abkühlen und dann in den Kühlschrank stellen', ['Reste über Nacht auf der warmen Heizung stehen lassen', 'Rohes Fleisch und Salat auf demselben Brett schneiden', 'Hände erst nach dem Kochen mit Seife waschen'], { explanation: 'Im Warmen vermehren sich Bakterien schnell. Kälte bremst sie, und saubere Hände und Bretter bringen gar nicht erst viele mit.', topic: 'Bakterien im Alltag' }),
				write({
					prompt: 'Milas kleiner Bruder fragt: „Warum hat das Brot Löcher? War da eine Maus?" Erkläre ihm, wie die Löcher wirklich entstehen. Benutze die Wörter Hefe, Zucker und Gas.',
					instruction: 'Schreibe zwei bis vier Sätze. Erkläre die Schritte in der richtigen Reihenfolge.',
					words: [15, 80],
					criteria: [['Inhalt', 'Erklärt, dass Hefe im Teig Zucker verarbeitet, dabei Gas entsteht und die Gasblasen als Löcher im Brot bleiben.', 5], ['Fachwörter', 'Benutzt Hefe, Zucker und Gas richtig.', 3], ['Ausdruck', 'Schreibt klare, zusammenhängende Sätze, die auch ein jüngeres Kind versteht.', 2]],
					example: 'Im Teig leben winzige Pilze, die heißen Hefe. Sie ernähren sich vom Zucker und machen daraus ein Gas. Das Gas bleibt als Blasen im Teig stecken, deshalb geht er auf. Nach dem Backen sind die Blasen leer, und du siehst Löcher.',
					writingType: 'freier_text',
					topic: 'Gärung'
				})
			]
		}
	]
});
