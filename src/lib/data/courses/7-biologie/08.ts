/*
 * Assembles a chapter on how algae, mosses, ferns and conifers live and reproduce, again as a
 * single expression whose chapter() result is exported, with no state kept in between. The lessons
 * build on each other: moss introduces spores, ferns add roots and vessels, and conifers add
 * seeds, which are then compared with spores. The final lesson mixes these ideas, so its tasks
 * rely on facts taught earlier and should change along with them. The first five vocabulary
 * entries repeat the story's words in the same order, so a corrected translation has to be made in
 * both places.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, spot, tip, write } from '$lib/data/authoring';

/**
 * Some answers depend on figures repeated elsewhere. Peat grows about 1 mm a year, so 1 m, or 1000
 * mm, takes about 1000 years; the moss tip, its exercise and the "torffrei" explanation must
 * agree. The moss cushion holds 120 - 20 = 100 g of water, five times its dry 20 g, while the
 * wrong option 140 comes from adding. order() lists steps in solved order, separated by " | "; the
 * height task says "einzellige Alge" because Tang can outgrow moss and fern. spot() brackets the
 * wrong word and passes its replacement next. fill() takes one answer or an array, such as
 * "Blütenstaub", "Bluetenstaub" and "Pollen".
 */
export default chapter({
	number: 8,
	title: 'Pflanzen ohne bunte Blüten',
	description: 'Algen, Moose, Farne und Nadelbäume kommen ohne Blütenpracht aus. Du entdeckst, wie sie sich vermehren und wie Pflanzen Schritt für Schritt das Land eroberten.',
	icon: '🌿',
	minutes: 30,
	grammarTopics: ['Algen', 'Moose', 'Farne', 'Nadelbäume'],
	story: {
		character: 'Nico',
		location: 'Biolabor → schattige Schlucht am Bach',
		scene: 'Nicos Oma hat Geburtstag, und er möchte ihr vom Ausflug Blumen mitbringen. Aber in der Schlucht wächst keine einzige. Der Bachstein ist grün und glitschig, die Felsen tragen Moos, darüber wippen Farne, und ganz oben rauschen Fichten. „Alles grün und nichts blüht", klagt Nico. „Wie bekommen die denn Kinder?" Noemi dreht ein Farnblatt um. Die Unterseite ist voller brauner Punkte. „Vielleicht damit?" Prof. Merian strahlt: „Genau die richtige Frage. Und für Oma machen wir ein Foto."',
		translation: 'It is Nico\'s grandma\'s birthday, and he would like to bring her some flowers from the trip. But there isn\'t a single one in the gorge. The stone in the stream is green and slippery, the rocks are covered in moss, ferns sway above them, and spruces rustle at the very top. "Everything\'s green and nothing\'s in flower," Nico complains. "So how do they have children?" Noemi turns over a fern leaf. The underside is full of brown dots. "With these, perhaps?" Prof. Merian beams: "Exactly the right question. And we\'ll take a photo for Grandma."',
		words: [
			['die Alge', 'alga'],
			['das Moos', 'moss'],
			['der Farn', 'fern'],
			['der Nadelbaum', 'conifer'],
			['die Spore', 'spore']
		]
	},
	vocabulary: [
		['die Alge', 'alga'],
		['das Moos', 'moss'],
		['der Farn', 'fern'],
		['der Nadelbaum', 'conifer'],
		['die Spore', 'spore'],
		['der Tang', 'seaweed'],
		['die Kapsel', 'capsule'],
		['das Moor', 'bog'],
		['der Torf', 'peat'],
		['die Leitungsbahn', 'vessel (in a plant)'],
		['die Steinkohle', 'hard coal'],
		['der Zapfen', 'cone'],
		['der Samen', 'seed'],
		['der Blütenstaub', 'pollen']
	],
	lessons: [
		{
			type: 'vocab',
			title: 'Grün ohne Wurzeln',
			minutes: 5,
			topic: 'Algen',
			teach: tip('📌 Algen: winzig oder riesig', 'Algen leben meist im Wasser. Viele bestehen aus einer einzigen Zelle, andere werden länger als ein Bus. Die großen Meeresalgen heißen Tang. Wurzeln brauchen sie nicht: Wasser und Mineralstoffe nehmen sie mit dem ganzen Körper auf. Am Stein halten sie sich mit einer Art Kralle fest.\n\nWie Landpflanzen betreiben Algen Fotosynthese. Etwa die Hälfte des Sauerstoffs, der auf der Erde neu entsteht, stammt von winzigen Lebewesen im Meer, vor allem von Algen. Auch an Land gibt es Algen, zum Beispiel als grünen Belag auf feuchter Baumrinde.', ['Das grüne Blatt um die Sushi-Rolle ist eine Alge.', 'Glitschige Steine im Bach: Vorsicht, Algenbelag!', 'So gesehen verdankst du jeden zweiten Atemzug dem Meer.']),
			exercises: [
				choose('Nico zieht am Strand einen drei Meter langen Tang aus dem Wasser und sucht die Wurzel. Warum findet er keine?', 'Der Tang nimmt Wasser mit dem ganzen Körper auf.', ['Der Tang wirft seine Wurzeln jeden Herbst ab.', 'Der Tang ist ein Tier und frisst kleine Fische.', 'Der Tang hat seine Wurzeln im Inneren versteckt.'], 'Wer ganz vom Wasser umgeben ist, braucht keine Wurzel zum Trinken. Zum Festhalten genügt eine Haftkralle.'),
				match('Wobei hilft das dem Tang?', [['Kralle am unteren Ende', 'in der Brandung am Stein bleiben'], ['Blattgrün', 'mit Licht Zucker herstellen'], ['die ganze Oberfläche', 'Wasser und Mineralstoffe aufnehmen'], ['Blasen voller Luft', 'nach oben ans Licht schweben']], 'Solche Blasen hat zum Beispiel der Blasentang an unseren Küsten. Er steht unter Wasser aufrecht, ganz ohne festen Stängel.'),
				fill('Im Licht stellen Algen Zucker her und geben dabei _____ ab, den wir zum Atmen brauchen.', 'Sauerstoff', 'Sie machen Fotosynthese wie eine Buche. Weil das Meer so groß ist, kommt sehr viel zusammen.'),
				isFalse('Alle Algen sind so klein, dass man sie nur mit dem Mikroskop sieht.', 'Viele sind winzig, aber manche Meeresalgen werden viele Meter lang. Man nennt sie Tang.'),
				order('Ordne nach der Größe. Beginne mit dem Kleinsten.', 'Bakterium | einzellige Alge | Wasserfloh | Hecht', 'Die meisten einzelligen Algen sind größer als Bakterien, aber klein genug, um vom Wasserfloh gefressen zu werden.'),
				spot('Algen wachsen nur in den oberen Schichten des Meeres, weil sie [Wind] für die Fotosynthese brauchen.', 'Licht', 'Mit der Tiefe wird es immer dunkler. In 1000 Metern lebt keine Pflanze mehr.'),
				choose('Mila stellt zwei Gläser mit grünem Teichwasser auf, eines ans Fenster, eines in den Schrank. Wo vermehren sich die Algen?', 'im Glas am Fenster', ['im Glas im Schrank', 'in beiden gleich stark', 'in keinem der beiden'], 'Ohne Licht können Algen keinen Zucker herstellen. Im Schrank wird das Wasser nach einiger Zeit sogar klarer.')
			]
		},
		{
			type: 'practice',
			title: 'Der lebende Schwamm',
			minutes: 6,
			topic: 'Moose',
			teach: tip('📌 Klein, weich und durstig', 'Moose haben keine echten Wurzeln, sondern nur feine Fäden zum Festhalten. Wasser saugen sie mit den Blättchen auf, oft ein Vielfaches ihres eigenen Gewichts. Bei Trockenheit schrumpfen viele zusammen und sehen tot aus. Nach dem nächsten Regen sind sie wieder grün.\n\nBlüten und Samen haben Moose nicht. Auf dünnen Stielen wachsen Kapseln voller Sporen. Öffnet sich eine Kapsel, trägt der Wind sie fort.\n\nTorfmoose bauen Moore auf. Unten sterben sie ab und werden zu Torf, oben wachsen sie weiter. So wird die Torfschicht jedes Jahr etwa einen Millimeter dicker.', ['20 Gramm trockenes Moos, nach dem Bad über 100 Gramm', 'Gärtnern ohne Torf schützt die Moore.', 'Moos am Stamm schadet dem Baum nicht: Es hält sich nur fest.']),
			exercises: [
				choose('Noemi wiegt ein trockenes Moospolster: 20 Gramm. Nach einem Wasserbad zeigt die Waage 120 Gramm. Wie viel Wasser hat es aufgesaugt?', '100 Gramm', ['20 Gramm', '120 Gramm', '140 Gramm'], 'Rechne 120 minus 20. Das Moos hat fünfmal so viel Wasser aufgenommen, wie es selbst wiegt.'),
				fill('Moose vermehren sich nicht mit Samen, sondern mit winzigen _____ aus einer Kapsel.', ['Sporen', 'Moossporen'], 'Sie sind viel kleiner und einfacher gebaut als Samen. Auch Pilze verbreiten sich so.'),
				isTrue('Vertrocknetes Moos kann nach einem Regen wieder grün werden.', 'Viele Moose überstehen Trockenheit in einer Art Ruhezustand. Eine Tulpe wäre längst vertrocknet.'),
				match('Wozu dient dieser Teil beim Moos?', [['feine Fäden unten', 'Festhalten am Stein'], ['grüne Blättchen', 'Wasser aufsaugen und Zucker herstellen'], ['dünner Stiel', 'die Kapsel in den Wind heben'], ['Kapsel', 'Sporen reifen lassen']], 'Moos hat für alles eine einfache Lösung. Nur hoch hinaus kommt es damit nicht.'),
				order('Wie entsteht in einem Moor Torf? Ordne die Schritte.', 'Torfmoos wächst an der Oberfläche. | Die unteren Teile sterben ab. | Im nassen Boden zersetzen sie sich kaum. | Nach und nach entsteht eine dicke Torfschicht.', 'Im Wasser fehlt den Zersetzern der Sauerstoff. Darum bleibt so viel übrig, und das Moor wächst in die Höhe.'),
				spot('Moos hält sich am Felsen mit feinen Fäden fest und trinkt mit seinen [Wurzeln].', 'Blättchen', 'Echte Wurzeln hat Moos nicht. Deshalb kann es auf blankem Stein wachsen, wo andere keinen Halt finden.'),
				choose('Ein Meter Torf liegt im Moor. Das Moor wächst etwa einen Millimeter im Jahr. Wie lange hat das gedauert?', 'etwa 1000 Jahre', ['etwa 10 Jahre', 'etwa 100 Jahre', 'etwa 10.000 Jahre'], 'Ein Meter hat 1000 Millimeter. Blumenerde ohne Torf schont also etwas, das tausend Jahre gebraucht hat.')
			]
		},
		{
			type: 'practice',
			title: 'Aufgerollt wie eine Schnecke',
			minutes: 6,
			topic: 'Farne',
			teach: tip('📌 Farne können trinken und hochwachsen', 'Farne haben echte Wurzeln und Leitungsbahnen. Das sind feine Röhren, in denen Wasser bis in die Blattspitzen steigt. Deshalb werden Farne viel größer als Moose.\n\nJunge Farnblätter sind eingerollt und entfalten sich im Frühling. Auf der Unterseite sitzen später braune Häufchen: Dort reifen die Sporen. Aus einer Spore wächst zuerst ein winziges, herzförmiges Pflänzchen, der Vorkeim. Erst darauf entsteht der neue Farn, und dazu braucht er Feuchtigkeit.\n\nVor etwa 300 Millionen Jahren gab es ganze Wälder aus baumhohen Farnen und ihren Verwandten. Aus ihnen wurde Steinkohle.', ['Moos: zentimeterhoch, Wurmfarn: bis über einen Meter', 'Braune Punkte unter dem Blatt sind keine Krankheit.', 'In einem Stück Kohle findet man manchmal den Abdruck eines Blatts.']),
			exercises: [
				choose('Farne werden über einen Meter hoch, Moose nur wenige Zentimeter. Was haben die Farne den Moosen voraus?', 'Leitungsbahnen für Wasser', ['Kapseln für Sporen', 'grüne Farbe für Licht', 'Samen mit Vorräten'], 'Durch die feinen Röhren steigt Wasser bis in die Spitzen. Samen haben Farne ebenso wenig wie Moose.'),
				order('Vom Farn zum neuen Farn: Ordne die Schritte.', 'An der Blattunterseite reifen Sporen. | Der Wind trägt eine Spore fort. | Auf feuchtem Boden wächst ein Vorkeim. | Darauf entsteht ein junger Farn.', 'Der Vorkeim ist kleiner als ein Fingernagel und wird leicht übersehen. Er trocknet schnell aus, darum wachsen Farne gern im Schatten.'),
				isFalse('Die braunen Punkte, die im Sommer in Reihen unter dem Farnblatt sitzen, sind eine Krankheit.', 'Es sind Häufchen, in denen Sporen reifen. Ihr regelmäßiges Muster verrät, dass sie zum Blatt gehören.'),
				fill('Aus den Sumpfwäldern mit riesigen Farnen wurde in 300 Millionen Jahren _____, die man verbrennen kann.', ['Steinkohle', 'Kohle'], 'Die toten Stämme versanken im Sumpf und wurden unter Schlamm und Sand zusammengepresst.'),
				match('Moos oder Farn? Ordne die Aussage dem richtigen Teil zu.', [['saugt beim Moos Wasser auf', 'Blättchen'], ['nimmt beim Farn Wasser auf', 'Wurzel'], ['leitet beim Farn Wasser nach oben', 'Leitungsbahn'], ['enthält beim Moos die Sporen', 'Kapsel']], 'Der Farn hat für das Wasser eigene Organe. Das macht ihn unabhängiger vom nächsten Regen.'),
				spot('Die jungen Blätter des Farns sind im Frühling noch [behaart] wie ein Schneckenhaus.', 'eingerollt', 'So ist die zarte Spitze beim Wachsen gut geschützt. Beim Ausrollen kannst du fast jeden Tag einen Unterschied sehen.'),
				choose('Nico will Farne in einen trockenen, sonnigen Steingarten säen. Warum klappt das wohl nicht?', 'Der winzige Vorkeim braucht Feuchtigkeit.', ['Der junge Farn braucht Bienen zum Bestäuben.', 'Die großen Blätter brauchen völlige Dunkelheit.', 'Die schweren Sporen brauchen tiefe Löcher.'], 'Ohne einen dünnen Wasserfilm entsteht auf dem Vorkeim kein neuer Farn. Die Schlucht am Bach ist genau richtig.')
			]
		},
		{
			type: 'practice',
			title: 'Samen im Zapfen',
			minutes: 6,
			topic: 'Nadelbäume',
			teach: tip('📌 Gut verpackt gegen Wind und Winter', 'Nadelbäume haben eine Erfindung, die Moosen und Farnen fehlt: Samen. In jedem liegt ein winziger Keimling mit Vorräten und schützender Schale. So ist der Baum bei der Vermehrung nicht auf nassen Boden angewiesen.\n\nIm Frühling weht der Wind gelben Blütenstaub zu den weiblichen Zapfen. Zwischen deren Schuppen reifen die Samen. Ist es trocken, öffnet sich der Zapfen, und die Samen segeln an einem kleinen Flügel davon.\n\nNadeln sind schmale Blätter mit einer Wachsschicht. Sie verdunsten wenig Wasser. Das hilft im Winter, wenn der Boden gefroren ist. Von unseren Nadelbäumen wirft nur die Lärche ihre Nadeln im Herbst ab.', ['Leg einen offenen Kiefernzapfen ins Wasser: Er schließt sich.', 'Gelber Staub auf dem Auto im Mai stammt oft von Fichten und Kiefern.', 'Spore: eine einzige Zelle. Samen: Keimling, Vorrat und Schale.']),
			exercises: [
				choose('Mila legt einen offenen Kiefernzapfen in eine Schüssel mit Wasser. Was beobachtet sie nach einer Stunde?', 'Die Schuppen haben sich geschlossen.', ['Die Schuppen sind alle abgefallen.', 'Die Samen sind schon gekeimt.', 'Der Zapfen ist wieder grün.'], 'Nasse Samen fliegen schlecht, also bleibt der Zapfen bei Regen zu. Auf der Heizung öffnet er sich wieder.'),
				fill('In Zapfen reifen bei Kiefer und Fichte die _____. Jeder enthält einen Keimling und Vorräte.', ['Samen', 'Same'], 'Der Vorrat hilft dem Keimling über die ersten Tage. Eine Spore hat so ein Lunchpaket nicht.'),
				isTrue('Die Lärche ist ein Nadelbaum, der im Winter kahl ist.', 'Ihre weichen Nadeln werden im Herbst goldgelb und fallen ab. Fichte, Tanne und Kiefer behalten ihre.'),
				match('Wie hilft das dem Nadelbaum?', [['Wachs auf den Nadeln', 'hält Wasser zurück'], ['Flügel am Samen', 'lässt ihn weit segeln'], ['Zapfen mit festen Schuppen', 'schützt die reifenden Samen'], ['viel Blütenstaub', 'macht einen Treffer im Wind wahrscheinlicher']], 'Der Wind zielt nicht. Darum bilden Nadelbäume riesige Mengen Blütenstaub.'),
				order('Von der Blüte zum jungen Baum: Ordne, was bei der Kiefer geschieht.', 'Der Wind bringt Blütenstaub zum Zapfen. | Im Zapfen reifen die Samen. | Bei Trockenheit öffnet sich der Zapfen. | Ein Samen segelt davon und keimt.', 'Bei der Kiefer dauert es vom Blütenstaub bis zum fliegenden Samen etwa zwei Jahre.'),
				spot('Die Wachsschicht der Nadeln sorgt dafür, dass die Fichte im Winter wenig [Licht] verliert.', 'Wasser', 'Aus gefrorenem Boden können die Wurzeln nichts nachliefern. Also muss der Baum sparsam sein.'),
				choose('Warum sind Samen an trockenen Orten besser als Sporen?', 'Sie schützen den Keimling und geben ihm Vorräte mit.', ['Sie sind kleiner und leichter als jede Spore.', 'Sie brauchen zum Keimen überhaupt kein Wasser.', 'Sie wachsen ohne Licht zu großen Bäumen heran.'], 'Etwas Wasser braucht auch ein Samen zum Keimen. Er kann aber lange warten, bis es regnet.')
			]
		},
		{
			type: 'boss',
			title: 'Der Weg aus dem Wasser',
			minutes: 8,
			teach: tip('🏆 Vom Bach bis zum Gipfel', 'Prof. Merian zeigt die Schlucht hinauf: unten Algen, dann Moos, dann Farn, ganz oben Fichten. „Das ist eine Zeitreise. So eroberten Pflanzen Schritt für Schritt das Land." An acht Felsen hängt je eine Frage. „Oben wartet ein Brief für euch, und der ist dringend."'),
			exercises: [
				choose('Noemi hat eine Pflanze mit Wurzeln und Leitungsbahnen gefunden, die niemals blüht und keine Samen bildet. Wie verbreitet sie sich?', 'mit Sporen, die der Wind trägt', ['mit Zapfen, die zu Boden fallen', 'mit Eicheln, die ein Vogel vergräbt', 'mit Pollen, die eine Biene bringt'], { explanation: 'Wurzeln und Leitungsbahnen, aber keine Samen: Das ist ein Farn. Seine Sporen reifen in den braunen Häufchen unter dem Blatt.', topic: 'Farne' }),
				match('Was gehört zu welcher Pflanze?', [['Tang', 'Haftkralle am Stein'], ['Torfmoos', 'Baumeister der Moore'], ['Wurmfarn', 'braune Häufchen unter dem Blatt'], ['Kiefer', 'Samen mit Flügel']], { explanation: 'Jede Gruppe hat ihr Erkennungszeichen. Gemeinsam ist allen die Fotosynthese.', topic: 'Moose' }),
				fill('Der Wind trägt den gelben _____ der Kiefer zu den weiblichen Zapfen.', ['Blütenstaub', 'Bluetenstaub', 'Pollen'], { explanation: 'Viele bunte Blumen locken dafür Insekten an. Wer den Wind nutzt, braucht keine Werbung.', topic: 'Nadelbäume' }),
				isFalse('Moose haben tiefe Wurzeln, mit denen sie Wasser aus dem Boden holen.', 'Moose haben nur feine Fäden zum Festhalten. Wasser saugen sie mit den Blättchen auf.', { topic: 'Moose' }),
				order('Ordne die Pflanzen danach, wie hoch sie wachsen. Beginne mit der kleinsten.', 'einzellige Alge | Moos | Wurmfarn | Fichte', { explanation: 'Leitungsbahnen heben das Wasser in die Höhe, und Holz gibt der Fichte zusätzlich Halt.', topic: 'Farne' }),
				spot('Nico liest: „Viel neuer Sauerstoff kommt aus dem Meer, denn dort betreiben winzige [Fische] Fotosynthese."', 'Algen', { explanation: 'Fotosynthese können nur Lebewesen mit einem passenden Farbstoff wie Chlorophyll. Fische verbrauchen Sauerstoff, genau wie wir.', topic: 'Algen' }),
				choose('Nicos Oma will Blumenerde kaufen, für die kein Moor abgebaggert wurde. Welcher Aufdruck verspricht ihr das?', '„torffrei"', ['„torfreduziert"', '„Bio-Erde"', '„Naturerde"'], { explanation: 'Nur „torffrei" heißt: kein Torf. In allen anderen Säcken kann welcher stecken, auch in Bio-Erde. Ein Meter Torf braucht etwa tausend Jahre, um nachzuwachsen.', topic: 'Moose' }),
				write({
					prompt: 'Nicos Oma schaut das Foto aus der Schlucht an und fragt: „Ein schöner Farn! Aber wie vermehrt der sich denn, so ganz ohne Blüten?" Schreibe ihr Nicos Antwort. Benutze die Wörter Sporen, Wind und feucht.',
					instruction: 'Schreibe zwei bis vier Sätze. Beschreibe die Schritte in der richtigen Reihenfolge.',
					words: [15, 80],
					criteria: [['Inhalt', 'Beschreibt, dass auf der Blattunterseite Sporen reifen, der Wind sie verbreitet und auf feuchtem Boden (über einen Vorkeim) ein neuer Farn wächst.', 5], ['Fachwörter', 'Benutzt Sporen, Wind und feucht richtig.', 3], ['Ausdruck', 'Schreibt freundlich und in zusammenhängenden Sätzen.', 2]],
					example: 'Liebe Oma, schau mal unter das Blatt: Dort sitzen braune Häufchen mit winzigen Sporen. Der Wind trägt sie fort. Landet eine an einer Stelle, die schön feucht ist, wächst zuerst ein kleiner Vorkeim. Darauf entsteht dann der neue Farn, ganz ohne Blüte.',
					writingType: 'freier_text',
					topic: 'Farne'
				})
			]
		}
	]
});
