/*
 * Builds the default-exported chapter on species protection as one nested literal, so evaluating
 * the module amounts to running the authoring helpers and passing their results to chapter(). A
 * story about a threatened hedge frames four topic lessons, and the closing boss lesson returns to
 * that story with a letter to the council. Each lesson pairs a teaching tip with its exercises,
 * which draw on facts from that tip. Topic strings tie the parts together: the entries in
 * grammarTopics recur as the topic of a lesson or of a single boss exercise. Nothing is kept or
 * changed here after the export.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, spot, tip, write } from '$lib/data/authoring';

/**
 * Topic names must stay spelled alike in grammarTopics, the lessons and the boss exercises. The
 * boss lesson mixes topics and has none itself, so its exercises pass { explanation, topic } where
 * others pass a plain string. Its tip promises eight cards, matching eight exercises. A fill
 * answer may be the gap alone or the whole word: "_____vielfalt" takes "Arten" or "Artenvielfalt".
 * In order() the solution is written in correct sequence, split by " | "; in spot() brackets mark
 * the wrong word and the next argument replaces it. The letter's sample has 50 words, inside [25,
 * 100], and its criteria total 5 + 3 + 2 = 10 points.
 */
export default chapter({
	number: 9,
	title: 'Arten schützen',
	description: 'Warum verschwinden Tiere und Pflanzen, und was holt sie zurück? Du liest Spuren, verstehst die Rote Liste und findest heraus, welche Hilfe wirklich hilft.',
	icon: '🦫',
	minutes: 30,
	grammarTopics: ['Vielfalt in der Natur', 'Schutz durch Regeln', 'Rückkehrer und Neuankömmlinge', 'Selbst etwas tun'],
	story: {
		character: 'Mila',
		location: 'Biolabor → alte Hecke am Sportplatz',
		scene: 'Der dringende Brief kommt von der Stadt: Die alte Hecke am Sportplatz soll im Winter einem Lagerraum weichen. „Da wohnt doch sowieso nichts", meint Deniz. Mila kriecht unter die Haselsträucher und kommt mit einer leeren Nuss zurück. Sie hat ein Loch, kreisrund und innen ganz glatt. „Wer nagt denn so ordentlich?" Prof. Merian hält die Nuss unter das magische Mikroskop und wird ganz still. „Eine Haselmaus", flüstert sie. „Ich glaube, wir müssen einen Brief schreiben."',
		translation: 'The urgent letter is from the town council: in winter the old hedge by the sports field is to make way for a storage shed. "Nothing lives there anyway," says Deniz. Mila crawls under the hazel bushes and comes back with an empty nut. It has a hole, perfectly round and quite smooth inside. "Who gnaws so neatly?" Prof. Merian holds the nut under the magic microscope and goes very quiet. "A hazel dormouse," she whispers. "I think we have a letter to write."',
		words: [
			['die Art', 'species'],
			['die Artenvielfalt', 'biodiversity'],
			['der Lebensraum', 'habitat'],
			['die Hecke', 'hedge'],
			['die Rote Liste', 'red list (of threatened species)']
		]
	},
	vocabulary: [
		['die Art', 'species'],
		['die Artenvielfalt', 'biodiversity'],
		['der Lebensraum', 'habitat'],
		['die Hecke', 'hedge'],
		['die Rote Liste', 'red list (of threatened species)'],
		['das Schutzgebiet', 'protected area'],
		['die Haselmaus', 'hazel dormouse'],
		['der Biber', 'beaver'],
		['der Seeadler', 'white-tailed eagle'],
		['die Wildkatze', 'wildcat'],
		['die Grünbrücke', 'wildlife bridge'],
		['der Waschbär', 'raccoon'],
		['der Nistkasten', 'nesting box'],
		['die Wildblume', 'wild flower']
	],
	lessons: [
		{
			type: 'vocab',
			title: 'Wer wohnt in der Hecke?',
			minutes: 5,
			topic: 'Vielfalt in der Natur',
			teach: tip('📌 Viele Arten, ein starkes Netz', 'Zu einer Art gehören Lebewesen, die miteinander fruchtbare Nachkommen haben können. Leben an einem Ort viele verschiedene Arten, spricht man von großer Artenvielfalt.\n\nArten verschwinden vor allem, wenn ihr Lebensraum verloren geht: Hecken werden gerodet, Moore trockengelegt, Wiesen bebaut. Dazu kommen Gifte, der Klimawandel und zu viel Jagd oder Fischerei.\n\nJede Art hat Aufgaben im Nahrungsnetz. Manche bestäuben Blüten, andere zersetzen Laub oder fressen Blattläuse. Ist die Vielfalt groß, kann eine Art oft für eine andere einspringen.', ['Kurzer Rasen: eine Handvoll Pflanzenarten. Bunte Wiese: oft mehr als dreißig', 'Alle Hunde gehören zu einer einzigen Art, vom Dackel bis zur Dogge.', 'Eine Hecke ist Futterplatz, Kinderstube und Versteck zugleich.']),
			exercises: [
				choose('Mila zählt 10 Minuten lang Arten. Wo findet sie vermutlich die meisten?', 'in einer alten Hecke mit Wildblumen', ['auf dem kurz gemähten Fußballrasen', 'auf dem Parkplatz mit Kübelpflanzen', 'in einem großen Feld nur mit Mais'], 'Eine alte Hecke bietet Blüten, Beeren, Laub und Verstecke. Wo nur eine Pflanze wächst, finden nur wenige Tiere Nahrung.'),
				match('Was nimmt diesem Tier den Lebensraum?', [['Haselmaus', 'Die Hecke wird gerodet.'], ['Laubfrosch', 'Der Tümpel wird zugeschüttet.'], ['Feldlerche', 'Auf dem Acker entstehen Häuser.'], ['Buntspecht', 'Alte Bäume werden gefällt.']], 'Ein Tier kann nicht einfach umziehen, wenn es in der Nähe nichts Passendes gibt.'),
				fill('Leben an einem Ort viele verschiedene Tiere, Pflanzen und Pilze, spricht man von großer _____vielfalt.', ['Arten', 'Artenvielfalt'], 'Gezählt werden die Arten, nicht die Tiere. Tausend Ameisen einer Art machen eine Wiese noch nicht vielfältig.'),
				isFalse('Dackel und Dogge sind zwei verschiedene Arten.', 'Beide gehören zur selben Art, dem Haushund. Sie sind verschiedene Rassen und können gemeinsam Nachkommen haben.'),
				order('Eine Wiese wird zum Parkplatz. Ordne, wie sich das im Nahrungsnetz fortsetzt.', 'Die Wildblumen verschwinden. | Wildbienen und Raupen finden kein Futter. | Vögel finden weniger Insekten. | Der Sperber findet weniger Vögel.', 'Die Folgen wandern die Nahrungskette hinauf. Am Ende trifft es Tiere, die nie auf der Wiese waren.'),
				spot('Die meisten gefährdeten Arten verschwinden, weil ihr Lebensraum [wächst].', 'schrumpft', 'Wo kein Platz mehr zum Fressen, Verstecken und Brüten ist, hilft auch kein Futternapf.'),
				choose('„Eine Wildbienenart mehr oder weniger, das merkt doch keiner", sagt Nico. Was spricht dagegen?', 'Manche Blüten werden nur von wenigen Arten bestäubt.', ['Jede Wildbienenart stellt anderen Honig für uns her.', 'Außer Wildbienen bestäubt kein Tier unsere Blüten.', 'Wildbienen sind die wichtigste Nahrung der Haselmaus.'], 'Fällt der Bestäuber aus, bildet die Pflanze keine Samen. Dann fehlt sie wieder anderen Tieren.')
			]
		},
		{
			type: 'practice',
			title: 'Die Liste, auf der keiner stehen will',
			minutes: 6,
			topic: 'Schutz durch Regeln',
			teach: tip('📌 Wie gefährdet ist eine Art?', 'Fachleute zählen regelmäßig Tiere, Pflanzen und Pilze. In der Roten Liste steht, wie es einer Art geht: gefährdet, stark gefährdet, vom Aussterben bedroht oder ausgestorben. Die Liste ist ein Warnsignal. Verbote stehen in Gesetzen.\n\nIn einem Schutzgebiet gelten besondere Regeln: auf den Wegen bleiben, nichts pflücken, Hunde anleinen. In Deutschland ist es außerdem verboten, vom 1. März bis zum 30. September Hecken zu roden. In dieser Zeit brüten viele Vögel.\n\nGeschützte Tiere darf niemand fangen oder mit nach Hause nehmen, auch nicht aus Tierliebe.', ['Ausgestorben heißt: für immer weg, auch wenn wir es bereuen.', 'Ein Formschnitt an der Hecke ist auch im Sommer erlaubt, wenn niemand darin brütet.', 'Kaulquappen bleiben im Teich. Ein Foto darfst du mitnehmen.']),
			exercises: [
				order('Ordne die Stufen der Roten Liste. Beginne mit der geringsten Gefahr.', 'gefährdet | stark gefährdet | vom Aussterben bedroht | ausgestorben', 'Je früher man handelt, desto besser die Aussichten. Auf der letzten Stufe hilft nichts mehr.'),
				choose('Am 10. Mai will ein Nachbar seine ganze Hecke roden. Was darf Mila ihm freundlich sagen?', 'Das ist jetzt verboten, weil darin Vögel brüten.', ['Das ist jetzt erlaubt, weil die Hecke ihm gehört.', 'Das ist immer verboten, auch im tiefsten Winter.', 'Das ist jetzt erlaubt, wenn er danach neu pflanzt.'], 'Vom 1. März bis zum 30. September dürfen Hecken in Deutschland nicht gerodet werden. Ein vorsichtiger Formschnitt bleibt erlaubt.'),
				fill('Wie stark eine Tierart bedroht ist, steht in der _____ Liste. (eine Warnfarbe)', ['Roten', 'Rote'], 'Rot bedeutet Achtung, wie bei der Ampel. Die Liste zeigt, wo Hilfe am dringendsten ist.'),
				isTrue('Im Schutzgebiet soll man auf den Wegen bleiben.', 'Viele Vögel brüten am Boden und sind gut getarnt. Ein einziger Schritt ins Gras kann ein Nest zerstören.'),
				match('Welche Regel schützt wen?', [['Hunde anleinen', 'Vögel, die am Boden brüten'], ['Keine Blumen pflücken', 'seltene Orchideen'], ['Kein Lagerfeuer', 'trockene Heide voller Insekten'], ['Nicht ans Ufer paddeln', 'Nester im Schilf']], 'Regeln wirken manchmal streng. Hinter jeder steckt jemand, der sich nicht beschweren kann.'),
				spot('Der Auerochse ist seit 1627 [gefährdet], denn damals starb das letzte Tier.', 'ausgestorben', 'Er war der wilde Vorfahr unserer Rinder. Gefährdete Arten leben noch, und man kann ihnen helfen. Für den Auerochsen kam jede Hilfe zu spät.'),
				choose('An einem Juniabend läuft ein Igel durch Deniz\' Garten, rund und munter. Was ist richtig?', 'beobachten und laufen lassen', ['mitnehmen und im Zimmer pflegen', 'mit Kuhmilch füttern und wiegen', 'einfangen und im Wald aussetzen'], 'Ein gesunder Igel findet selbst Nahrung und ist geschützt. Milch macht Igel krank. Wirkt ein Tier verletzt, hilft eine Igelstation.')
			]
		},
		{
			type: 'practice',
			title: 'Zurück und neu dazu',
			minutes: 6,
			topic: 'Rückkehrer und Neuankömmlinge',
			teach: tip('📌 Wer wiederkommt und wer eingeschleppt wird', 'Der Biber war in Deutschland fast ausgerottet, weil man sein Fell und sein Fleisch wollte. Heute ist er geschützt und zurück. Seine Dämme stauen Bäche, und in den neuen Tümpeln leben Frösche und Libellen. Überschwemmt er einen Acker, sucht man gemeinsam eine Lösung.\n\nAuch der Seeadler hat sich erholt, seit das Gift DDT verboten ist. Es hatte die Schalen seiner Eier brüchig gemacht. Der Wildkatze helfen Grünbrücken über Autobahnen.\n\nAndere Arten brachte der Mensch aus fernen Ländern mit. Der Waschbär stammt aus Nordamerika und plündert hier Vogelnester. Manche Neulinge stören kaum, andere verdrängen heimische Arten.', ['Ein angespitzter Baumstumpf mit Spänen: Hier war ein Biber.', 'Die Wildkatze hat einen buschigen, stumpfen Schwanz mit dunklen Ringen.', 'Setze niemals Tiere aus dem Aquarium im Teich aus.']),
			exercises: [
				choose('Am Bach steht ein Baumstumpf, spitz wie ein Bleistift, ringsum liegen Späne. Wer hat hier gearbeitet?', 'ein Biber', ['ein Specht', 'ein Waschbär', 'eine Wildkatze'], 'Der Biber fällt Bäume mit seinen Schneidezähnen. Er frisst Rinde und Knospen und baut mit den Ästen.'),
				match('Was hat dieser Art geholfen?', [['Biber', 'Schutz vor der Jagd'], ['Seeadler', 'Verbot eines Giftes'], ['Wildkatze', 'Brücken über die Autobahn'], ['Haselmaus', 'neue Hecken zwischen Wäldern']], 'Zuerst muss man wissen, woran es fehlt. Ein Nistkasten hätte dem Biber nichts genützt.'),
				fill('Damit Wildkatzen sicher über die Autobahn kommen, baut man für sie eine bepflanzte _____.', ['Grünbrücke', 'Gruenbruecke', 'Brücke', 'Bruecke', 'Wildbrücke', 'Wildbruecke'], 'Oben wachsen Büsche, damit sich die Tiere sicher fühlen. Auch Rehe, Igel und Käfer laufen hinüber.'),
				isFalse('Der Waschbär lebte schon immer in Europa.', 'Er stammt aus Nordamerika. Menschen brachten ihn wegen seines Fells mit. Einige Tiere entkamen, andere wurden ausgesetzt.'),
				order('Warum nützt ein Biber auch dem Laubfrosch? Ordne die Schritte.', 'Der Biber fällt Bäume am Bach. | Er baut daraus einen Damm. | Das Wasser staut sich zu einem Teich. | Im Teich laichen Laubfrösche.', 'Der Biber baut nur für sich, damit sein Eingang unter Wasser liegt. Viele andere Arten ziehen mit ein.'),
				spot('Der Seeadler wurde seltener, weil ein Gift die Schalen seiner Eier zu [dick] machte.', 'dünn', 'Die dünnen Schalen zerbrachen beim Brüten. Nach dem Verbot des Giftes schlüpften wieder mehr Junge.'),
				choose('Nico will seine Goldfische im Waldteich freilassen, „damit sie es schön haben". Warum ist das keine gute Idee?', 'Sie fressen Laich und Larven der heimischen Tiere.', ['Sie werden von den Fröschen im Teich gefressen.', 'Sie erfrieren schon in der ersten kühlen Nacht.', 'Sie können ohne Futter aus der Dose nicht leben.'], 'Im Waldteich gibt es oft keine Fische, deshalb sind Molche und Frösche dort sicher. Ein Tierheim oder die Zoohandlung kann helfen.')
			]
		},
		{
			type: 'practice',
			title: 'Hilfe, die wirklich hilft',
			minutes: 6,
			topic: 'Selbst etwas tun',
			teach: tip('📌 Kleine Fläche, große Wirkung', 'Oft hilft es, weniger zu tun. Wer eine Ecke des Gartens verwildern lässt, schenkt Insekten ein Zuhause. Im Laubhaufen überwintert der Igel, in hohlen Stängeln schlafen Wildbienen.\n\nHeimische Wildblumen sind besser als gefüllte Zierblumen. Bei diesen wurden aus den Staubblättern zusätzliche Blütenblätter, und es gibt kaum Pollen und Nektar. Ein Nistkasten hilft Meisen, wenn alte Bäume mit Höhlen fehlen. Licht, das nachts aus ist, lockt keine Falter in die Irre.\n\nAuch Zählen hilft: Bei Mitmachaktionen melden tausende Menschen Vögel oder Schmetterlinge. So merkt man früh, wenn eine Art seltener wird.', ['Auf dem Balkon reicht ein Topf mit Thymian oder Glockenblumen.', 'Ein flacher Teller mit Wasser und Steinen ist eine Tränke für Bienen.', 'Den Rasen seltener mähen kostet nichts, nicht einmal Mühe.']),
			exercises: [
				choose('Auf dem Balkon ist Platz für einen einzigen Topf. Womit hilft Noemi den Wildbienen am meisten?', 'mit blühendem Thymian', ['mit gefüllten Rosen', 'mit einem kleinen Nadelbaum', 'mit einem Farn'], 'Thymian bietet viel Nektar. Gefüllte Rosen sehen üppig aus, aber an ihnen finden Bienen kaum etwas.'),
				match('Wem hilfst du damit?', [['Laubhaufen liegen lassen', 'dem Igel im Winter'], ['Nistkasten aufhängen', 'der Kohlmeise im Frühling'], ['Hohle Stängel stehen lassen', 'den Larven von Wildbienen'], ['Gartenlicht nachts ausschalten', 'den Nachtfaltern']], 'Jede Hilfe passt zu einem bestimmten Bedürfnis: Schlafplatz, Kinderstube oder Dunkelheit.'),
				isTrue('Eine selten gemähte Wiese ist für Schmetterlinge besser als kurzer Rasen.', 'Dort blühen Wildblumen, und Raupen finden Blätter. Wird zu oft gemäht, kommt keine Blume zum Blühen.'),
				fill('Fehlen alte Bäume mit Höhlen, kannst du Meisen mit einem _____kasten helfen.', ['Nist', 'Nistkasten'], 'Das kleine Loch hält größere Vögel fern. Man hängt ihn am besten schon im Herbst auf, dann kann er auch Schlafplatz sein.'),
				order('Die Klasse legt eine Wildblumenwiese an. Ordne die Schritte.', 'Den Rasen umgraben | Heimische Samen aussäen | Die Samen leicht andrücken und gießen | Erst nach der Blüte mähen', 'Mäht man erst spät, können die Blumen vorher neue Samen verstreuen. Dann wächst die Wiese im nächsten Jahr von allein.'),
				spot('Deniz lässt den Laubhaufen bis zum Frühling liegen, damit darin ein [Eichelhäher] Winterschlaf halten kann.', 'Igel', 'Der Igel verschläft die kalte Zeit gut gepolstert. Der Eichelhäher bleibt im Winter wach und lebt von seinen Vorräten.'),
				choose('Im Laden steht ein „Insektenhotel" voller Kiefernzapfen und Steine. Warum ziehen dort kaum Wildbienen ein?', 'Sie brauchen hohle Stängel oder glatte Bohrlöcher.', ['Sie brauchen einen Vorrat aus fertigem Honig.', 'Sie brauchen ein großes gemeinsames Nest.', 'Sie brauchen einen schattigen Platz am Wasser.'], 'In Röhren legen viele Wildbienen ihre Eier ab. Zapfen sehen für uns gemütlich aus, nützen ihnen aber nichts.')
			]
		},
		{
			type: 'boss',
			title: 'Rettet die Hecke!',
			minutes: 8,
			teach: tip('🏆 Ein Brief an die Stadt', 'Morgen trifft sich der Stadtrat. „Wer überzeugen will, muss Bescheid wissen", sagt Prof. Merian. Sie hängt acht Karten in die Haselsträucher. Im Laub raschelt es leise. Ob die Haselmaus die Daumen drückt?'),
			exercises: [
				choose('Eine leere Haselnuss hat ein kreisrundes Loch, und sein innerer Rand ist ganz glatt. Wer hat hier gefressen?', 'eine Haselmaus', ['ein Eichhörnchen', 'ein Buntspecht', 'eine Waldmaus'], { explanation: 'Das Eichhörnchen sprengt die Nuss auf, der Specht hackt ein zackiges Loch, und bei der Waldmaus ist der Rand geriffelt. So glatt nagt nur die Haselmaus.', topic: 'Vielfalt in der Natur' }),
				match('Welcher Grund steckt hinter dem Rückgang?', [['Eierschalen zerbrechen.', 'Gift in der Nahrung'], ['Tiere werden überfahren.', 'Straßen zerschneiden den Wald'], ['Das Moor ist trocken.', 'Torf wurde abgebaut'], ['Nester sind geplündert.', 'eingeschleppte Räuber']], { explanation: 'Wer die Ursache kennt, kann passend helfen, zum Beispiel mit einer Grünbrücke.', topic: 'Rückkehrer und Neuankömmlinge' }),
				fill('Der Ort, an dem eine Art alles findet, was sie braucht, heißt ihr _____raum.', ['Lebens', 'Lebensraum'], { explanation: 'Dazu gehören Nahrung, Verstecke und ein Platz für die Jungen. Geht er verloren, verschwindet die Art.', topic: 'Vielfalt in der Natur' }),
				isTrue('Vom 1. März bis zum 30. September dürfen in Deutschland keine Hecken gerodet werden.', { explanation: 'In diesen Monaten ziehen viele Vögel ihre Jungen in Hecken auf.', topic: 'Schutz durch Regeln' }),
				order('Wie rettet die Klasse die Hecke? Ordne die Schritte.', 'Spuren der Bewohner suchen | Die Funde bestimmen und aufschreiben | Mit den Ergebnissen einen Brief verfassen | Den Brief an den Stadtrat schicken', { explanation: 'Wer Belege hat, wird ernst genommen. „Da wohnt bestimmt was" reicht nicht.', topic: 'Selbst etwas tun' }),
				spot('Der Waschbär kam aus [Afrika] nach Europa, weil Menschen sein Fell verkaufen wollten.', 'Nordamerika', { explanation: 'Aus Pelzfarmen und Gehegen kamen Tiere frei und vermehrten sich. Heute lebt der Waschbär in weiten Teilen Deutschlands.', topic: 'Rückkehrer und Neuankömmlinge' }),
				choose('Der Stadtrat bietet an: „Wir roden die Hecke und hängen dafür einen Nistkasten auf." Warum reicht das nicht?', 'Es fehlen dann Beeren, Verstecke und Wege.', ['Nistkästen werden von Vögeln nie angenommen.', 'Haselmäuse wohnen nur in Gängen unter der Erde.', 'Nistkästen darf man nur im Wald aufhängen.'], { explanation: 'Eine Hecke ersetzt man nicht durch eine Holzkiste. Die Haselmaus klettert von Zweig zu Zweig und meidet offenen Boden.', topic: 'Selbst etwas tun' }),
				write({
					prompt: 'Schreibe den Brief der Klasse an den Stadtrat. Die alte Hecke soll bleiben, und ihr habt eine Haselmaus nachgewiesen. Benutze die Wörter Hecke, Lebensraum und Artenvielfalt.',
					instruction: 'Schreibe drei bis fünf Sätze. Nenne mindestens zwei Gründe und mache einen Vorschlag.',
					words: [25, 100],
					criteria: [['Inhalt', 'Nennt zwei richtige biologische Gründe für den Erhalt der Hecke und macht einen Vorschlag, zum Beispiel einen anderen Platz für den Lagerraum.', 5], ['Fachwörter', 'Benutzt Hecke, Lebensraum und Artenvielfalt richtig.', 3], ['Ausdruck', 'Schreibt höflich und in zusammenhängenden Sätzen.', 2]],
					example: 'Sehr geehrte Damen und Herren, bitte lassen Sie die alte Hecke am Sportplatz stehen. Sie ist der Lebensraum einer Haselmaus, das zeigen unsere Funde. Außerdem brüten dort Vögel, und viele Insekten finden Nahrung. Die Artenvielfalt ist hier größer als auf dem ganzen Schulhof. Könnte der Lagerraum nicht neben die Turnhalle?',
					writingType: 'freier_text',
					topic: 'Selbst etwas tun'
				})
			]
		}
	]
});
