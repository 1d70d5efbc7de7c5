/*
 * Supplies a German-language biology chapter on the forest as a single literal handed to chapter
 * on import, with the result as the default export. The story ends on a question, why white
 * flowers bloom in the cold of March, and the lessons work towards its answer: first layers and
 * light, then tree identification, then early bloomers, then how forest species depend on each
 * other. Later parts lean on earlier ones, since the early-bloomer lesson needs the idea that
 * crowns take the light, so lesson order matters. The boss lesson returns to all four themes and
 * closes with a free-text task that answers the opening question.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, spot, tip, write } from '$lib/data/authoring';

/**
 * Layer limits of about 10 centimetres, 1 metre and 5 metres, set in the first tip, decide several
 * answers: a three-metre hazel or elder lies between 1 and 5, so it is Strauchschicht, while a
 * nest at 20 metres is Baumschicht. Move a limit and those items need checking. The correct choice
 * comes first, before the three wrong ones; order steps are written in solved sequence, split by a
 * bar; spot brackets the wrong word and gives its replacement next. Where a gap is followed by
 * "schicht", both the missing part and the whole word are listed. The first five vocabulary
 * entries repeat story.words, so edit both.
 */
export default chapter({
	number: 3,
	title: 'Der Wald hat Stockwerke',
	description: 'Im Wald wohnen Pflanzen und Tiere übereinander wie in einem Hochhaus. Du lernst Bäume zu erkennen und verstehst, warum manche Blumen es im Frühling so eilig haben.',
	icon: '🌳',
	minutes: 30,
	grammarTopics: ['Stockwerke des Waldes', 'Bäume erkennen', 'Frühling im Wald', 'Leben im Wald'],
	story: {
		character: 'Noemi',
		location: 'Biolabor → Buchenwald hinter der Schule',
		scene: 'Ende März wandert die Klasse in den Wald hinter der Schule. Prof. Merian trägt das magische Mikroskop im Rucksack. „Willkommen im Hochhaus", sagt sie. Nico schaut sich um: „Ich sehe nur Bäume." Noemi kniet schon am Boden. Zwischen braunem Laub leuchten hunderte weiße Blüten. „Im Sommer war hier doch alles kahl", wundert sie sich. „Warum blühen sie ausgerechnet jetzt, bei dieser Kälte?" Prof. Merian zeigt nach oben: „Schau in die Kronen. Was fehlt?"',
		translation: 'At the end of March the class hikes into the wood behind the school. Prof. Merian carries the magic microscope in her rucksack. "Welcome to the tower block," she says. Nico looks around: "All I see is trees." Noemi is already kneeling on the ground. Hundreds of white flowers glow among the brown leaves. "But it was all bare here in summer," she says, puzzled. "Why do they flower now, of all times, in this cold?" Prof. Merian points upwards: "Look at the treetops. What is missing?"',
		words: [
			['das Stockwerk', 'storey'],
			['die Baumschicht', 'tree layer'],
			['die Strauchschicht', 'shrub layer'],
			['die Krautschicht', 'herb layer'],
			['die Moosschicht', 'moss layer']
		]
	},
	vocabulary: [
		['das Stockwerk', 'storey'],
		['die Baumschicht', 'tree layer'],
		['die Strauchschicht', 'shrub layer'],
		['die Krautschicht', 'herb layer'],
		['die Moosschicht', 'moss layer'],
		['die Baumkrone', 'treetop, crown'],
		['der Laubbaum', 'broad-leaved tree'],
		['der Nadelbaum', 'conifer'],
		['die Rinde', 'bark (of a tree)'],
		['der Zapfen', 'cone'],
		['die Eichel', 'acorn'],
		['der Frühblüher', 'early-flowering plant'],
		['die Zwiebel', 'bulb'],
		['das Totholz', 'dead wood']
	],
	lessons: [
		{
			type: 'vocab',
			title: 'Ein Hochhaus aus Pflanzen',
			minutes: 5,
			topic: 'Stockwerke des Waldes',
			teach: tip('📌 Vom Moos bis zur Krone', 'Wie ein Haus hat auch ein Wald Stockwerke.\n\n• Moosschicht: Moose und Pilze, bis etwa 10 Zentimeter hoch\n• Krautschicht: Gräser, Farne und Blumen, bis etwa 1 Meter\n• Strauchschicht: Hasel, Holunder und junge Bäume, bis etwa 5 Meter\n• Baumschicht: die Baumkronen, also die Äste und Blätter der großen Bäume\n\nUnter allem liegt der Keller: der Boden mit den Wurzeln. Oben kommt viel Licht an, unten wenig. Die Blätter der Kronen fangen nämlich das meiste ab. Am Boden ist es darum im Sommer schattig, kühl und feucht.', ['Das Moos kommt mit sehr wenig Licht aus.', 'Eine Amsel brütet gern in der Strauchschicht.', 'Ein dichter Buchenwald hat kaum Sträucher: Es ist zu dunkel.']),
			exercises: [
				choose('Noemi misst an einem Sommertag in jeder Schicht die Helligkeit. Wo ist es am dunkelsten?', 'in der Moosschicht', ['in der Strauchschicht', 'in der Krautschicht', 'in der Baumschicht'], 'Jede Schicht fängt einen Teil des Lichts ab. Ganz unten bleibt oft nur ein kleiner Rest, und Moose kommen damit aus.'),
				match('Wer wächst in welcher Schicht?', [['Moosschicht', 'ein Moospolster'], ['Krautschicht', 'Farn und Waldmeister'], ['Strauchschicht', 'Hasel und Holunder'], ['Baumschicht', 'die Krone einer alten Eiche']], 'Zur Einteilung zählt vor allem die Höhe. Eine winzige Eiche steht deshalb erst einmal in der Krautschicht.'),
				fill('Ein drei Meter hoher Haselstrauch gehört zur _____schicht.', ['Strauch', 'Strauchschicht'], 'Sie reicht bis etwa fünf Meter. Auch junge Bäume wachsen durch dieses Stockwerk hindurch.'),
				isTrue('Die Kronen der Bäume bestimmen, wie viel Licht unten ankommt.', 'Dichte Kronen werfen tiefen Schatten. Fällt ein alter Baum um, wachsen in der hellen Lücke bald viele Kräuter und Sträucher.'),
				order('Ein Eichhörnchen klettert vom Boden bis ganz nach oben. Ordne die Stockwerke.', 'Moosschicht | Krautschicht | Strauchschicht | Baumschicht', 'Die Schichten sind nach der Höhe geordnet. Für das Eichhörnchen ist oben der Speisesaal und meist auch das Schlafzimmer.'),
				spot('Im Sommer fangen die Blätter das Licht ab, und am Waldboden ist es [hell].', 'dunkel', 'Unter einem dichten Blätterdach kommt nur ein kleiner Rest an. Im Winter, ohne Laub, ist es unten viel heller.'),
				choose('Im Fichtenforst stehen die Bäume dicht an dicht. Warum findet Deniz dort kaum Sträucher?', 'Am Boden kommt zu wenig Licht an.', ['Am Boden kommt zu viel Regen an.', 'Am Boden ist es im Sommer zu heiß.', 'Am Boden weht ein zu starker Wind.'], 'Fichten behalten ihre Nadeln das ganze Jahr. Stehen sie eng, bleibt es unten auch im Frühling dunkel.')
			]
		},
		{
			type: 'practice',
			title: 'Wer steht denn da?',
			minutes: 6,
			topic: 'Bäume erkennen',
			teach: tip('📌 Blatt, Rinde, Frucht', 'Bäume erkennst du an mehreren Merkmalen zugleich.\n\n• Buche: glatte, graue Rinde, ovale Blätter, Bucheckern\n• Eiche: rissige Rinde, Blätter mit runden Buchten, Eicheln\n• Fichte: spitze, einzelne Nadeln, hängende Zapfen\n• Waldkiefer: lange Nadeln, immer zu zweit\n• Tanne: flache, stumpfe Nadeln, Zapfen stehen aufrecht\n\nBuche und Eiche sind Laubbäume und werfen im Herbst die Blätter ab. Fichte, Kiefer und Tanne sind Nadelbäume und bleiben auch im Winter grün.', ['„Die Fichte sticht, die Tanne nicht" hilft beim Anfassen.', 'Die Zapfen am Waldboden stammen fast nie von Tannen: Deren Zapfen zerfallen am Baum.', 'Im Winter helfen Rinde und Knospen beim Bestimmen.']),
			exercises: [
				choose('Die Rinde ist glatt und grau wie ein Elefantenbein, am Boden liegen dreikantige Früchte. Vor welchem Baum steht Mila?', 'vor einer Buche', ['vor einer Eiche', 'vor einer Kiefer', 'vor einer Fichte'], 'Die glatte Rinde und die dreikantigen Bucheckern gehören zur Buche. Die Eiche hat eine tief rissige Rinde.'),
				match('Woran erkennst du den Baum?', [['Eiche', 'Blätter mit runden Buchten'], ['Waldkiefer', 'lange Nadeln, immer zu zweit'], ['Tanne', 'aufrecht stehende Zapfen'], ['Fichte', 'spitze Nadeln, hängende Zapfen']], 'Ein Merkmal allein kann täuschen. Zwei oder drei zusammen machen dich sicher.'),
				fill('Die Frucht der Eiche mit dem kleinen Hütchen heißt _____.', 'Eichel', 'In jeder Eichel steckt ein Keimling, aus dem ein neuer Baum werden kann. Die Frucht der Buche heißt Buchecker.'),
				isFalse('Die Zapfen, die du am Waldboden findest, stammen meistens von Tannen.', 'Meistens sind es Zapfen von Fichten oder Kiefern. Tannenzapfen zerfallen schon oben am Baum.'),
				order('Deniz bestimmt einen Baum Schritt für Schritt. Ordne seine Gedanken, vom Allgemeinen zum Genauen.', 'Es ist eine Pflanze mit einem Stamm aus Holz. | Der Baum trägt Nadeln statt breiter Blätter. | Die Nadeln sitzen immer zu zweit. | Es ist eine Waldkiefer.', 'So arbeitet auch ein Bestimmungsschlüssel: Jede Antwort schließt andere Bäume aus, bis einer übrig bleibt.'),
				spot('Nico sticht sich an den spitzen Nadeln und sagt: „Das ist eine [Tanne]!"', 'Fichte', '„Die Fichte sticht, die Tanne nicht." Tannennadeln sind flach und vorn stumpf.'),
				choose('Es ist Januar, und der Laubbaum ist kahl. Was hilft Noemi jetzt am meisten, ihn zu erkennen?', 'Rinde und Knospen', ['Blüten und Blätter', 'Nadeln und Zapfen', 'Schatten und Geruch'], 'Rinde und Knospen sind auch im Winter da. Die Knospen der Buche sind zum Beispiel lang und spitz.')
			]
		},
		{
			type: 'practice',
			title: 'Blumen in Eile',
			minutes: 6,
			topic: 'Frühling im Wald',
			teach: tip('📌 Das kurze Lichtfenster', 'Im Laubwald ist es im März und April am Boden hell, denn die Bäume haben noch keine Blätter. Das nutzen Frühblüher wie Buschwindröschen, Schneeglöckchen und Bärlauch. Sie wachsen, blühen und bilden Samen, bevor sich das Blätterdach schließt.\n\nFür den schnellen Start brauchen sie Vorräte. Die liegen unter der Erde, beim Schneeglöckchen in einer Zwiebel, beim Buschwindröschen in einem verdickten Stängel. Im Mai füllen die Blätter das Lager wieder auf, dann verwelken sie.\n\nBärlauch sieht giftigen Maiglöckchen ähnlich. Darum nur anschauen und nicht kosten!', ['März: viel Licht am Boden, Buschwindröschen blühen.', 'Juli: tiefer Schatten, von ihnen ist nichts mehr zu sehen.', 'Unter der Erde warten die Vorräte auf den nächsten Frühling.']),
			exercises: [
				choose('Warum blüht das Buschwindröschen im März, obwohl es da noch kalt ist?', 'Die Bäume haben noch keine Blätter, also ist es hell.', ['Die Bäume geben im März besonders viel Wärme ab.', 'Im März gibt es mehr Bienen als im ganzen Sommer.', 'Im März ist der Boden trockener als im Sommer.'], 'Licht ist im Wald knapp. Die Blume nimmt die Kälte in Kauf, weil es später unter dem Blätterdach zu dunkel wird.'),
				fill('Das Schneeglöckchen speichert seine Vorräte unter der Erde in einer _____. (wie Tulpe und Narzisse)', ['Zwiebel', 'Blumenzwiebel'], 'Sie besteht aus dicken Blättern voller Nährstoffe. Deshalb kann die Pflanze austreiben, bevor sie selbst viel Zucker herstellt.'),
				isFalse('Im Juli ist es am Boden eines Buchenwalds heller als im März.', 'Im März ist es heller, weil die Bäume noch kahl sind. Im Juli fangen die Blätter das meiste Licht ab.'),
				order('Ein Jahr im Leben des Buschwindröschens: Beginne mit dem Winter.', 'Die Vorräte ruhen unter der Erde. | Blätter und Blüten treiben aus. | Die Blätter füllen das Lager wieder auf. | Die oberirdischen Teile verwelken.', 'Ohne den letzten hellen Monat zum Auffüllen hätte die Pflanze im nächsten Jahr keine Kraft zum Austreiben.'),
				match('Was passiert wann im Buchenwald?', [['Januar', 'alles ruht unter Laub oder Schnee'], ['Ende März', 'weiße Blüten bedecken den Boden'], ['Juli', 'am Boden ist tiefer Schatten'], ['Oktober', 'die Bäume werfen ihr Laub ab']], 'Das Licht am Boden gibt den Takt vor. Die Frühblüher haben ihren Auftritt, bevor der Vorhang aus Blättern zugeht.'),
				choose('Im Garten schneidet Deniz einem Schneeglöckchen gleich nach der Blüte alle Blätter ab. Was passiert wohl im nächsten Frühling?', 'Es wächst schwächer, weil Vorräte fehlen.', ['Es blüht stärker, weil es Platz hat.', 'Es blüht früher, weil es Licht spart.', 'Es wächst höher, weil es Licht sucht.'], 'Nach der Blüte stellen die Blätter Nährstoffe her und füllen die Zwiebel. Ohne Blätter bleibt das Lager halb leer.'),
				spot('Frühblüher starten so schnell, weil sie [über] der Erde Vorräte gespeichert haben.', 'unter', 'In der Erde sind Zwiebeln und verdickte Stängel gut vor Frost geschützt. Oben sieht man im Winter nichts.')
			]
		},
		{
			type: 'practice',
			title: 'Wohnen, fressen, helfen',
			minutes: 6,
			topic: 'Leben im Wald',
			teach: tip('📌 Jeder hat einen Platz', 'Im Wald hängt vieles zusammen. Der Buntspecht zimmert Höhlen, in die später Meisen oder Fledermäuse einziehen. Der Eichelhäher versteckt im Herbst Eicheln im Boden. Die vergessenen keimen, und so pflanzt er Eichen. Totholz, also abgestorbenes Holz, ist Wohnung und Nahrung für Käfer, Pilze und Moose.\n\nAuch uns nützt der Wald. Sein Boden saugt Regen auf wie ein Schwamm, seine Blätter kühlen die Luft, und er liefert Holz. Bleib auf den Wegen, sei leise und suche nach dem Ausflug deine Haut nach Zecken ab.', ['Specht zieht aus, Fledermaus zieht ein.', 'Ein umgestürzter Baum ist kein Abfall: In ihm wohnen hunderte Käfer.', 'An einem heißen Tag ist es im Wald deutlich kühler als auf dem Schulhof.']),
			exercises: [
				choose('Mitten auf der Wiese wächst eine junge Eiche, und niemand hat sie gesät. Wer war vermutlich der Gärtner?', 'ein Eichelhäher', ['ein Buntspecht', 'ein Borkenkäfer', 'ein Laubfrosch'], 'Der Eichelhäher vergräbt Eicheln als Wintervorrat und findet nicht alle wieder. Das Eichhörnchen macht es ähnlich.'),
				match('Wer nutzt den Baum wofür?', [['Buntspecht', 'zimmert Höhlen in den Stamm'], ['Fledermaus', 'schläft in einer alten Höhle'], ['Eichelhäher', 'sammelt Früchte als Vorrat'], ['Moos', 'wächst auf der feuchten Rinde']], 'Ein einziger alter Baum kann viele Arten versorgen, ohne dass sie sich stören.'),
				fill('Abgestorbene Stämme und Äste nennt man _____. Viele Käfer leben darin.', 'Totholz', 'Der Name täuscht: Kaum etwas im Wald ist so lebendig. Käferlarven, Pilze und Asseln wohnen und fressen darin.'),
				isTrue('Waldboden kann viel Regenwasser aufnehmen.', 'Er ist locker und voller Hohlräume, wie ein Schwamm. Das Wasser sickert langsam weiter, und Bäche steigen weniger schnell an.'),
				order('Eine Baumhöhle bekommt neue Bewohner. Ordne die Geschichte.', 'Ein Buntspecht hackt eine Höhle. | Er zieht darin seine Jungen auf. | Im nächsten Jahr baut er anderswo neu. | Fledermäuse ziehen in die leere Höhle.', 'Fledermäuse können keine Höhlen bauen. Ohne Specht hätten sie viel weniger Wohnungen.'),
				spot('Am heißen Nachmittag ist es im Wald [wärmer] als auf dem sonnigen Schulhof.', 'kühler', 'Die Kronen geben Schatten, und die Blätter verdunsten Wasser. Beides kühlt die Luft.'),
				choose('„Der umgefallene Stamm muss weg, der ist doch Müll!", findet Nico. Welche Antwort überzeugt?', 'Im alten Stamm leben Käfer, Pilze und Moose.', ['Im alten Stamm wachsen bald neue Blätter.', 'Der alte Stamm wird im Regen wieder frisch.', 'Der alte Stamm hält den Boden schön trocken.'], 'Totholz ist ein eigener Lebensraum. Nach vielen Jahren wird es zu Erde, aus der neue Bäume wachsen.')
			]
		},
		{
			type: 'boss',
			title: 'Die große Waldrallye',
			minutes: 8,
			teach: tip('🏆 Acht Stationen', 'Prof. Merian hat acht Zettel im Wald verteilt. „Wer alle Stationen schafft, darf das Mikroskop tragen", verspricht sie. Nico seufzt: „Das wiegt doch bestimmt fünf Kilo." – „Es ist eine Ehre", sagt Noemi und rennt los.'),
			exercises: [
				choose('Auf dem Zettel steht: „Ich bin grün im Winter, meine Nadeln sitzen zu zweit." Wer spricht?', 'die Kiefer', ['die Buche', 'die Fichte', 'die Tanne'], { explanation: 'Nadeln zu zweit hat von diesen Bäumen nur die Kiefer. Bei Fichte und Tanne sitzen sie einzeln.', topic: 'Bäume erkennen' }),
				match('In welches Stockwerk gehört der Fund?', [['ein Polster aus Moos', 'Moosschicht'], ['ein kniehoher Farn', 'Krautschicht'], ['ein Holunder, drei Meter hoch', 'Strauchschicht'], ['ein Vogelnest, 20 Meter hoch', 'Baumschicht']], { explanation: 'Die Höhe entscheidet: 10 Zentimeter, 1 Meter und 5 Meter sind ungefähre Grenzen.', topic: 'Stockwerke des Waldes' }),
				fill('Buschwindröschen und Schneeglöckchen nennt man _____, weil sie vor den meisten anderen Pflanzen blühen.', ['Frühblüher', 'Fruehblueher', 'Frühjahrsblüher', 'Fruehjahrsblueher', 'Frühlingsblüher', 'Fruehlingsblueher'], { explanation: 'Sie nutzen das Licht, bevor die Bäume Blätter tragen.', topic: 'Frühling im Wald' }),
				isTrue('Vergessene Eicheln eines Eichelhähers können zu neuen Bäumen werden.', { explanation: 'Im Boden liegen sie feucht und geschützt und können im Frühling keimen.', topic: 'Leben im Wald' }),
				order('Was geschieht am Waldboden vom Winter bis zum Sommer?', 'Die Bäume sind kahl, alles ruht. | Frühblüher öffnen ihre Blüten. | Die Bäume bekommen Blätter. | Am Boden wird es dunkel.', { explanation: 'Zwischen Frost und Schatten bleiben den Frühblühern nur wenige helle Wochen.', topic: 'Frühling im Wald' }),
				spot('Noemi sammelt Bucheckern unter einer Buche mit grauer, [rissiger] Rinde.', 'glatter', { explanation: 'Die Rinde der Buche bleibt auch im Alter glatt. Tiefe Risse sind ein Zeichen der Eiche.', topic: 'Bäume erkennen' }),
				choose('Ein Sturm wirft eine alte Buche um. Was passiert in den nächsten Jahren an dieser Stelle?', 'Kräuter, Sträucher und junge Bäume nutzen das Licht.', ['Der Boden bleibt leer, denn ohne Buche wächst nichts.', 'Nur Moose wachsen, weil es nun dunkler geworden ist.', 'Der Stamm schlägt Wurzeln und richtet sich wieder auf.'], { explanation: 'Durch die Lücke im Blätterdach fällt Licht auf den Boden. Samen, die dort schon lagen, können nun keimen.', topic: 'Stockwerke des Waldes' }),
				write({
					prompt: 'Im August sucht Deniz die weißen Blüten vom Frühling und findet keine einzige. Er glaubt, jemand habe sie alle gepflückt. Erkläre ihm, was wirklich los ist. Benutze die Wörter Licht, Blätterdach und Vorräte.',
					instruction: 'Schreibe zwei bis vier Sätze. Erkläre, warum die Frühblüher verschwunden sind und warum sie wiederkommen.',
					words: [15, 80],
					criteria: [['Inhalt', 'Erklärt, dass es im Sommer unter den belaubten Bäumen zu dunkel ist und die Pflanzen unter der Erde mit ihren Vorräten überdauern.', 5], ['Fachwörter', 'Benutzt Licht, Blätterdach und Vorräte richtig.', 3], ['Ausdruck', 'Schreibt klare, zusammenhängende Sätze.', 2]],
					example: 'Niemand hat die Blumen gepflückt. Im Sommer lässt das Blätterdach kaum Licht auf den Boden, deshalb sind die oberen Teile verwelkt. Unter der Erde leben die Pflanzen aber weiter. Dort liegen ihre Vorräte, und damit treiben sie im nächsten März wieder aus.',
					writingType: 'freier_text',
					topic: 'Frühling im Wald'
				})
			]
		}
	]
});
