/*
 * Builds one German-language biology chapter on food chains, food webs, the cycle of matter and
 * energy flow, and hands it over as the module's default export. The module holds data only:
 * helper calls turn literals into a teaching tip and exercises for each lesson, and chapter()
 * takes the whole tree. Four lessons each teach one topic, and the closing boss lesson mixes all
 * four. Later lessons lean on earlier ones: the arrow meaning "is eaten by" and the producer and
 * consumer roles come first, then webs, decomposers and the one-tenth rule for energy. Reordering
 * lessons would therefore use terms before they are taught.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, spot, tip, write } from '$lib/data/authoring';

/**
 * Topic strings tie the tree together: each lesson topic matches a grammarTopics entry letter for
 * letter, so rename them together. The boss lesson has no topic, so its exercises carry their own,
 * two per topic; isTrue and isFalse take it as a separate argument after the explanation, the
 * others inside an object. The five story words repeat the first five vocabulary pairs. In spot,
 * brackets mark the wrong word and the second argument replaces it: [Fleischfresser] becomes
 * Pflanzenfresser. Energy figures must keep dividing by ten: 2000 kg leaves, 200 kg caterpillars,
 * 20 kg tits, hence the accepted answers "20" and "zwanzig".
 */
export default chapter({
	number: 4,
	title: 'Fressen und gefressen werden',
	description: 'Wer frisst wen, und was geschieht mit dem, der übrig bleibt? Du knüpfst Nahrungsnetze, folgst den Stoffen im Kreis und findest heraus, warum es so wenige Eulen gibt.',
	icon: '🦉',
	minutes: 30,
	grammarTopics: ['Nahrungsketten', 'Beziehungen zwischen Tieren', 'Stoffkreislauf', 'Energie'],
	story: {
		character: 'Nico',
		location: 'Biolabor → Waldrand mit Eulenbaum',
		scene: 'Unter einer alten Kiefer findet Nico einen grauen, pelzigen Klumpen. „Hat hier jemand seine Mütze verloren?" Prof. Merian nimmt ihn mit Handschuhen auf. Im Labor wird er erhitzt, damit er sauber ist, und dann mit der Pinzette zerlegt. Zum Vorschein kommen Fell, Rippen und vier winzige Schädel. „Das ist ein Gewölle", erklärt sie. „Die Eule würgt aus, was sie nicht verdauen kann." Nico zählt nach: „Vier Mäuse in einer Nacht? Und was haben die Mäuse gefressen?"',
		translation: 'Under an old pine Nico finds a grey, furry lump. "Has somebody lost their hat here?" Prof. Merian picks it up with gloves. In the lab it is heated to make it clean and then taken apart with tweezers. Out come fur, ribs and four tiny skulls. "This is an owl pellet," she explains. "The owl brings up what it can\'t digest." Nico counts again: "Four mice in one night? And what did the mice eat?"',
		words: [
			['die Nahrungskette', 'food chain'],
			['der Produzent', 'producer'],
			['der Konsument', 'consumer'],
			['der Pflanzenfresser', 'herbivore'],
			['der Fleischfresser', 'carnivore']
		]
	},
	vocabulary: [
		['die Nahrungskette', 'food chain'],
		['der Produzent', 'producer'],
		['der Konsument', 'consumer'],
		['der Pflanzenfresser', 'herbivore'],
		['der Fleischfresser', 'carnivore'],
		['das Nahrungsnetz', 'food web'],
		['die Beute', 'prey'],
		['der Räuber', 'predator'],
		['der Allesfresser', 'omnivore'],
		['der Destruent', 'decomposer'],
		['der Mineralstoff', 'mineral'],
		['der Stoffkreislauf', 'cycle of matter'],
		['die Fotosynthese', 'photosynthesis'],
		['die Energie', 'energy']
	],
	lessons: [
		{
			type: 'vocab',
			title: 'Eine Kette aus Mahlzeiten',
			minutes: 5,
			topic: 'Nahrungsketten',
			teach: tip('📌 Wer frisst wen?', 'Eine Nahrungskette zeigt, wer von wem gefressen wird. Der Pfeil bedeutet „wird gefressen von" und zeigt deshalb immer zum Fresser.\n\nAm Anfang stehen grüne Pflanzen. Sie stellen ihre Nährstoffe selbst her und heißen Produzenten, also Erzeuger. Alle Tiere sind Konsumenten, also Verbraucher: zuerst ein Pflanzenfresser, danach ein oder mehrere Fleischfresser.', ['Gras → Feldmaus → Waldkauz', 'Eichenblatt → Raupe → Kohlmeise → Sperber', 'Die Raupe ist ein Pflanzenfresser, Kohlmeise und Sperber fressen hier Fleisch.']),
			exercises: [
				choose('Nico findet im Gewölle einer Eule die Knochen einer Feldmaus. Die Maus hatte Gras gefressen. Welche Kette passt?', 'Gras → Feldmaus → Eule', ['Eule → Feldmaus → Gras', 'Feldmaus → Gras → Eule', 'Gras → Eule → Feldmaus'], 'Der Pfeil heißt „wird gefressen von". Viele zeichnen ihn verkehrt herum, weil sie „frisst" lesen.'),
				match('Welche Rolle spielen diese Lebewesen in der Kette Eichenblatt → Raupe → Kohlmeise → Sperber?', [['Eiche', 'stellt Nährstoffe selbst her'], ['Raupe', 'frisst Blätter'], ['Kohlmeise', 'frisst hier den Blattfresser'], ['Sperber', 'steht am Ende der Kette']], 'Die Eiche ist der Produzent, die drei Tiere sind Konsumenten. Jedes Tier lebt letztlich vom Blatt, sogar der Sperber.'),
				fill('Grüne Pflanzen stellen ihre Nährstoffe selbst her. Darum nennt man sie in der Nahrungskette _____. (Fachwort für „Erzeuger")', ['Produzenten', 'Produzent'], 'Ohne Produzenten hätte kein Tier etwas zu fressen. Tiere sind Konsumenten, also Verbraucher.'),
				isFalse('In einer Nahrungskette zeigt der Pfeil vom Fresser zur Beute.', 'Der Pfeil zeigt von der Beute zum Fresser. Er bedeutet „wird gefressen von", zum Beispiel Gras → Maus.'),
				order('Baue eine Nahrungskette. Beginne mit dem Produzenten.', 'Kohlblatt | Schnecke | Igel | Uhu', 'Die Schnecke frisst das Blatt, der Igel die Schnecke, und ein Uhu kann sogar Igel erbeuten.'),
				spot('Der Hase frisst Gras und Kräuter und ist deshalb ein [Fleischfresser].', 'Pflanzenfresser', 'Der Name richtet sich nach der Nahrung. Der Fuchs frisst unter anderem den Hasen und damit Fleisch.'),
				choose('Auch dein Frühstück hat eine Nahrungskette. Welche führt zum Rührei?', 'Getreide → Huhn → Mensch', ['Huhn → Getreide → Mensch', 'Mensch → Huhn → Getreide', 'Getreide → Mensch → Huhn'], 'Das Huhn frisst Getreide und legt Eier, du isst das Ei. Auch hier steht eine Pflanze am Anfang.')
			]
		},
		{
			type: 'practice',
			title: 'Aus Ketten wird ein Netz',
			minutes: 6,
			topic: 'Beziehungen zwischen Tieren',
			teach: tip('📌 Alles hängt zusammen', 'Kaum ein Tier frisst nur eine Sache. Der Fuchs mag Mäuse, Käfer und Brombeeren, er ist ein Allesfresser. Verbindet man viele Nahrungsketten, entsteht ein Nahrungsnetz.\n\nÄndert sich eine Stelle, spüren es andere. Gibt es viele Mäuse, finden Eulen reichlich Beute und ziehen mehr Junge groß. Danach jagen mehr Räuber, und die Zahl der Mäuse sinkt wieder. Wer viele verschiedene Dinge frisst, übersteht schlechte Zeiten leichter.', ['Wenig Mäuse: Der Fuchs frisst mehr Beeren und Käfer.', 'Viele Raupen: ein gutes Jahr für junge Meisen', 'Ein Netz mit vielen Fäden reißt nicht so leicht.']),
			exercises: [
				choose('In einem Jahr gibt es besonders viele Feldmäuse. Was erwartest du bei den Eulen?', 'Sie ziehen mehr Junge groß.', ['Sie jagen nur noch Vögel.', 'Sie verlassen das Gebiet.', 'Sie legen gar keine Eier.'], 'Viel Beute bedeutet viel Futter für die Jungen. In mäusearmen Jahren brüten manche Eulen dagegen gar nicht.'),
				match('Was frisst das Tier? Finde die passende Bezeichnung.', [['Reh: Knospen und Kräuter', 'Pflanzenfresser'], ['Sperber: kleine Vögel', 'Fleischfresser'], ['Wildschwein: Eicheln und Larven', 'Allesfresser'], ['Mistkäfer: Kot anderer Tiere', 'Kotfresser']], 'Das Wildschwein frisst Pflanzen und Tiere, also fast alles. Der Mistkäfer räumt auf: Wo er arbeitet, bleibt kein Haufen lange liegen.'),
				fill('Viele verbundene Nahrungsketten ergeben zusammen ein _____.', ['Nahrungsnetz', 'Netz'], 'Die meisten Tiere fressen mehreres und haben mehrere Feinde. Gezeichnet sieht das wie ein Spinnennetz aus.'),
				isTrue('Ein Tier kann zugleich Räuber und Beute sein.', 'Die Kohlmeise jagt Raupen und wird selbst vom Sperber gejagt. In den meisten Ketten gibt es solche Plätze in der Mitte.'),
				order('Was geschieht nach einem Jahr mit sehr vielen Mäusen? Ordne die Folgen.', 'Die Eulen finden viel Beute. | Sie ziehen mehr Junge groß. | Mehr Eulen jagen Mäuse. | Die Zahl der Mäuse sinkt.', 'Räuber und Beute beeinflussen sich gegenseitig. Die Zahl der Räuber ändert sich immer etwas später als die der Beute.'),
				spot('Der Waldkauz trägt die gefangene Feldmaus als [Räuber] zu seinen Jungen.', 'Beute', 'Beute ist, wer gefressen wird, und Räuber, wer jagt. Für einen Käfer kann dieselbe Maus ein Räuber sein.'),
				choose('Eine Krankheit lässt fast alle Mäuse eines Waldes sterben. Welches Tier trifft das am stärksten?', 'eine Eule, die fast nur Mäuse jagt', ['ein Fuchs, der auch Käfer und Beeren frisst', 'ein Reh, das Knospen und Kräuter frisst', 'ein Specht, der Käferlarven aus Holz holt'], 'Wer auf eine Beute spezialisiert ist, hat keinen Ersatz. Der Fuchs stellt seinen Speiseplan einfach um.')
			]
		},
		{
			type: 'practice',
			title: 'Die Aufräumer',
			minutes: 6,
			topic: 'Stoffkreislauf',
			teach: tip('📌 In der Natur gibt es keinen Müll', 'Jeden Herbst fällt Laub. Warum versinkt der Wald nicht darin? Pilze und Bakterien zersetzen Blätter, Kot und tote Tiere. Man nennt sie Destruenten, also Zersetzer. Asseln und Regenwürmer helfen mit, indem sie alles zerkleinern.\n\nÜbrig bleiben Mineralstoffe im Boden. Die Pflanzen nehmen sie mit den Wurzeln auf und bauen daraus neue Blätter. So wandern die Stoffe im Kreis: Produzent, Konsument, Destruent und wieder Produzent. Das ist der Stoffkreislauf.', ['Ein Buchenblatt ist nach etwa drei Jahren fast verschwunden.', 'Aus einem Apfelrest im Kompost wird Nahrung für Tomaten.', 'Plastik im Wald bleibt liegen: Kaum ein Destruent kann es zersetzen.']),
			exercises: [
				choose('Jedes Jahr fallen Tonnen von Laub in den Wald, und trotzdem türmt es sich nicht auf. Wer sorgt dafür?', 'Pilze und Bakterien im Boden', ['Füchse und Eulen in der Nacht', 'Wind und Regen im Winter', 'Förster mit großen Maschinen'], 'Sie zersetzen das Laub zu Mineralstoffen. Wind verteilt Blätter nur, Regen macht sie bloß nass.'),
				match('Wer tut was im Stoffkreislauf?', [['Buche', 'baut aus Mineralstoffen neue Blätter'], ['Raupe', 'frisst frische Blätter'], ['Assel', 'zerkleinert welkes Laub'], ['Bakterium', 'setzt Mineralstoffe wieder frei']], 'Fehlt einer, stockt der Kreislauf. Ohne Zersetzer gäbe es bald keine freien Mineralstoffe mehr.'),
				isFalse('Pilze gehören zu den Produzenten.', 'Kein Pilz kann mit Licht Nährstoffe herstellen. Die meisten Waldpilze leben von Laub, totem Holz und anderen Resten, sie sind also Destruenten.'),
				fill('Bei der Zersetzung von Laub werden _____ frei, die Pflanzen mit den Wurzeln aufnehmen. (M…)', ['Mineralstoffe', 'Mineralien', 'Mineralsalze', 'Nährsalze', 'Naehrsalze'], 'Sie lösen sich im Wasser des Bodens. Auch Dünger enthält Mineralstoffe, zum Beispiel für Topfpflanzen.'),
				order('Der Weg eines Buchenblatts: Ordne vom Herbst bis zum neuen Blatt.', 'Das Blatt fällt auf den Boden. | Asseln und Würmer zerkleinern es. | Pilze und Bakterien zersetzen die Krümel. | Die Buche nimmt die Mineralstoffe auf. | Im Frühling wächst ein neues Blatt.', 'Kleine Krümel bieten Pilzen und Bakterien mehr Angriffsfläche. Darum kommt das Zerkleinern zuerst.'),
				choose('Deniz vergräbt ein Salatblatt, ein Stück Apfel, einen Holzspan und einen Joghurtbecher. Was findet er nach einem Jahr noch unverändert?', 'den Plastikbecher', ['das Salatblatt', 'das Apfelstück', 'den Holzspan'], 'Für Plastik fehlen den Zersetzern die passenden Werkzeuge. Der Holzspan ist nach einem Jahr schon weich und dunkel.'),
				spot('Destruenten leben von [frischen] Resten, die niemand mehr frisst, zum Beispiel von Falllaub.', 'toten', 'Sie räumen auf, was andere übrig lassen. Lebende Blätter sind dagegen das Futter der Pflanzenfresser.')
			]
		},
		{
			type: 'practice',
			title: 'Warum es so wenige Eulen gibt',
			minutes: 6,
			topic: 'Energie',
			teach: tip('📌 Energie fließt nur in eine Richtung', 'Pflanzen fangen das Sonnenlicht ein. Aus Wasser und Kohlenstoffdioxid machen sie Zucker und Sauerstoff. Das ist die Fotosynthese. Im Zucker steckt Energie.\n\nEine Maus verbraucht die meiste Energie aus ihrem Futter selbst: Sie läuft, atmet und hält sich warm. Nach einer Faustregel steckt am Ende nur ein Zehntel davon in ihrem Körper, und nur davon hat die Eule etwas. Darum wird es von Stufe zu Stufe weniger, wie in einer Pyramide. Stoffe wandern im Kreis, Energie aber geht als Wärme verloren. Die Sonne muss ständig nachliefern.', ['Aus 1000 kg Gras werden etwa 100 kg Mäuse und daraus etwa 10 kg Eulen.', 'Viele Pflanzen, weniger Mäuse, sehr wenige Eulen', 'Ohne Sonne stünde bald jede Nahrungskette still.']),
			exercises: [
				choose('In einem Wald leben tausende Mäuse, aber nur wenige Eulen. Was ist der wichtigste Grund?', 'Die Mäuse verbrauchen selbst den größten Teil der Energie.', ['Die Mäuse sind in der Nacht für Eulen nicht zu finden.', 'Die Eulen werden zum größten Teil vom Fuchs gefressen.', 'Die Eulen verbrauchen viel weniger Energie als die Mäuse.'], 'Nur etwa ein Zehntel der Energie kommt auf der nächsten Stufe an. Eine Eule braucht daher sehr viele Mäuse.'),
				fill('Aus 2000 kg Blättern werden etwa 200 kg Raupen. Davon können nach der Faustregel etwa _____ kg Meisen entstehen.', ['20', 'zwanzig'], 'Auf jeder Stufe bleibt ungefähr ein Zehntel übrig: 2000, 200, 20. Den Rest haben die Tiere zum Leben verbraucht.'),
				isTrue('Auch der Waldkauz, der nachts jagt, lebt letztlich vom Sonnenlicht.', 'Die Sonne steckt in seiner Beute: Mit Licht stellt das Gras Zucker her, davon lebt die Maus und von der Maus der Waldkauz.'),
				match('Was gehört bei der Fotosynthese wohin?', [['Wasser', 'kommt durch die Wurzeln hinein'], ['Kohlenstoffdioxid', 'kommt aus der Luft ins Blatt'], ['Zucker', 'bleibt als Nährstoff in der Pflanze'], ['Sauerstoff', 'geht aus dem Blatt in die Luft']], 'Zwei Stoffe gehen hinein, zwei entstehen. Die Energie dafür liefert das Licht.'),
				order('Verfolge die Energie von ihrer Quelle an.', 'Sonne | Klee | Kaninchen | Fuchs', 'Der Klee fängt das Licht ein. Bei jedem Schritt geht ein großer Teil der Energie als Wärme verloren.'),
				spot('Im Licht stellen Blätter Zucker her und geben dabei [Kohlenstoffdioxid] an die Luft ab.', 'Sauerstoff', 'Beim Atmen ist es umgekehrt: Wir nehmen Sauerstoff auf und geben Kohlenstoffdioxid ab.'),
				choose('„Wenn Stoffe im Kreis wandern, kann man die Sonne doch abschalten", überlegt Nico. Was übersieht er?', 'Energie geht als Wärme verloren und muss neu kommen.', ['Energie wandert im Kreis und wird dabei immer mehr.', 'Stoffe verschwinden nachts und kommen am Tag zurück.', 'Stoffe entstehen nur in der Sonne und fallen zur Erde.'], 'Ein Kreislauf der Stoffe braucht einen Antrieb. Ein Karussell dreht sich auch nicht ohne Strom.')
			]
		},
		{
			type: 'boss',
			title: 'Das Geheimnis des Gewölles',
			minutes: 8,
			teach: tip('🏆 Acht Knochen, acht Fragen', 'Prof. Merian hat acht Mäuseknochen auf schwarzes Papier gelegt. „Zu jedem Knochen gehört eine Frage. Ist das Skelett vollständig, packen wir Gummistiefel ein und forschen am See weiter." Nico greift zur Pinzette.'),
			exercises: [
				choose('In Noemis Netz frisst die Kohlmeise Raupen und Spinnen, der Sperber frisst die Kohlmeise. Was ist die Kohlmeise?', 'Räuber und Beute zugleich', ['Produzent und Räuber zugleich', 'Beute und Destruent zugleich', 'Destruent und Produzent zugleich'], { explanation: 'Sie jagt Raupen und wird selbst gejagt. Produzenten sind nur Lebewesen, die Nährstoffe selbst herstellen.', topic: 'Beziehungen zwischen Tieren' }),
				match('Wie heißt die Rolle?', [['Grashalm auf der Wiese', 'Produzent'], ['Heuschrecke am Halm', 'Pflanzenfresser'], ['Spinne mit Heuschrecke im Netz', 'Fleischfresser'], ['Bakterium an der toten Spinne', 'Destruent']], { explanation: 'Heuschrecke und Spinne sind beide Konsumenten. Am Ende verwertet der Destruent, was übrig bleibt.', topic: 'Nahrungsketten' }),
				fill('Mit Licht stellen Pflanzen aus Wasser und Kohlenstoffdioxid Zucker her. Dieser Vorgang heißt _____.', ['Fotosynthese', 'Photosynthese'], { explanation: '„Foto" kommt vom griechischen Wort für Licht. Es steckt auch im Fotoapparat.', topic: 'Energie' }),
				isFalse('Energie wandert im Wald immer wieder im Kreis.', 'Nur die Stoffe wandern im Kreis. Energie geht auf jeder Stufe als Wärme verloren und kommt von der Sonne neu dazu.', { topic: 'Energie' }),
				order('Schließe den Stoffkreislauf. Beginne mit den Mineralstoffen im Boden.', 'Ein Löwenzahn nimmt Mineralstoffe auf. | Ein Kaninchen frisst den Löwenzahn. | Das Kaninchen lässt Kot fallen. | Bakterien zersetzen den Kot.', { explanation: 'Die Bakterien setzen Mineralstoffe frei, und der nächste Löwenzahn kann wachsen.', topic: 'Stoffkreislauf' }),
				spot('In einer Nahrungskette steht die Raupe [vor] dem Eichenblatt, das sie frisst.', 'hinter', { explanation: 'Am Anfang steht immer der Produzent: Eichenblatt → Raupe. Der Pfeil zeigt zum Fresser.', topic: 'Nahrungsketten' }),
				choose('Ein Gärtner vernichtet alle Blattläuse auf seinen Rosen. Warum verschwinden kurz darauf auch die Marienkäfer?', 'Ihnen fehlt die Beute.', ['Ihnen fehlt das Rosenblatt.', 'Ihnen fehlt das Licht.', 'Ihnen fehlt der Kompost.'], { explanation: 'Marienkäfer und ihre Larven fressen Blattläuse. Wer einen Faden im Netz durchschneidet, trifft auch die Nachbarn.', topic: 'Beziehungen zwischen Tieren' }),
				write({
					prompt: 'Mila fragt: „Was wäre, wenn es plötzlich keine Pilze und Bakterien mehr gäbe? Wäre das nicht herrlich sauber?" Antworte ihr. Benutze die Wörter Laub, Mineralstoffe und Pflanzen.',
					instruction: 'Schreibe zwei bis vier Sätze. Beschreibe, was im Wald passieren würde, und erkläre den Grund.',
					words: [15, 80],
					criteria: [['Inhalt', 'Erklärt, dass tote Reste liegen bleiben, keine Mineralstoffe mehr frei werden und deshalb den Pflanzen und danach den Tieren etwas fehlt.', 5], ['Fachwörter', 'Benutzt Laub, Mineralstoffe und Pflanzen richtig.', 3], ['Ausdruck', 'Schreibt klare, zusammenhängende Sätze.', 2]],
					example: 'Sauber wäre es nicht, denn das Laub würde liegen bleiben und immer höher werden. Niemand würde es zersetzen, also kämen keine Mineralstoffe in den Boden zurück. Dann könnten die Pflanzen kaum noch wachsen, und bald hätten auch die Tiere nichts mehr zu fressen.',
					writingType: 'freier_text',
					topic: 'Stoffkreislauf'
				})
			]
		}
	]
});
