/*
 * Builds the chapter on lakes and streams as plain data and default-exports the result of
 * chapter(). Its lessons move from plant belts at the shore to animals in the lake, then to life
 * in the current and finally to lakes that lose their oxygen. The last topic draws on the earlier
 * ones, since it needs algae as part of the plankton and oxygen as the condition for life in
 * water. Each lesson pairs a tip with exercises that apply it, and a boss lesson then tests all
 * four topics and ends in a short written answer.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, spot, tip, write } from '$lib/data/authoring';

/**
 * In order, steps are listed in solved sequence, separated by pipes: fertiliser, algae growth,
 * dead algae sinking, bacteria using oxygen, fish suffocating. Swapping steps changes the
 * solution, and the tip and written task rely on the same chain. In choose, the correct answer is
 * the second argument, apart from the wrong options, so it must not reappear among them. fill
 * takes one string, such as Plankton, or an array of accepted forms, such as Röhricht and
 * Roehricht for typing without umlauts. The write criteria score 5, 3 and 2, ten points in total,
 * and the example should meet all three within 15 to 80 words.
 */
export default chapter({
	number: 5,
	title: 'See und Bach',
	description: 'Am See wachsen Pflanzen in Gürteln, im Bach halten sich winzige Tiere gegen die Strömung fest. Du lernst, was sie dir über die Sauberkeit des Wassers verraten.',
	icon: '💧',
	minutes: 30,
	grammarTopics: ['Pflanzen am See', 'Tiere im See', 'Leben im Bach', 'Gefährdete Seen'],
	story: {
		character: 'Mila',
		location: 'Biolabor → Steg am Waldsee',
		scene: 'Mila liegt bäuchlings auf dem Steg und zieht ein feines Netz durchs Wasser. In ihrem Glas schwimmt danach: nichts. „Leer", brummt Deniz, der gerade einen Gummistiefel im Schlamm verloren hat. Prof. Merian gibt einen Tropfen unter das magische Mikroskop. Mila schaut hindurch und zuckt zurück. Etwas Durchsichtiges hüpft durchs Bild, mit einem schwarzen Auge und einem klopfenden Herzen. „Das Wasser ist ja voll!", ruft sie. „Und dieses Ding hat Eier im Rücken!"',
		translation: 'Mila is lying on her stomach on the jetty, pulling a fine net through the water. What is swimming in her jar afterwards? Nothing. "Empty," grumbles Deniz, who has just lost a wellington boot in the mud. Prof. Merian puts a drop under the magic microscope. Mila looks through it and jumps back. Something transparent hops across the picture, with one black eye and a beating heart. "The water is full of life!" she shouts. "And this thing has eggs in its back!"',
		words: [
			['das Ufer', 'shore, bank'],
			['das Schilf', 'reeds'],
			['die Seerose', 'water lily'],
			['die Wasserpest', 'waterweed'],
			['das Plankton', 'plankton']
		]
	},
	vocabulary: [
		['das Ufer', 'shore, bank'],
		['das Schilf', 'reeds'],
		['die Seerose', 'water lily'],
		['die Wasserpest', 'waterweed'],
		['das Plankton', 'plankton'],
		['die Alge', 'alga'],
		['der Wasserfloh', 'water flea'],
		['der Hecht', 'pike'],
		['die Larve', 'larva'],
		['die Strömung', 'current'],
		['der Sauerstoff', 'oxygen'],
		['die Zeigerart', 'indicator species'],
		['der Dünger', 'fertiliser'],
		['die Kläranlage', 'sewage treatment plant']
	],
	lessons: [
		{
			type: 'vocab',
			title: 'Gürtel aus Pflanzen',
			minutes: 5,
			topic: 'Pflanzen am See',
			teach: tip('📌 Vom Ufer zur Mitte', 'Je tiefer das Wasser, desto anders die Pflanzen. So entstehen rund um den See Gürtel.\n\n• Am Ufer stehen Erlen und Weiden, die nasse Wurzeln vertragen.\n• Im flachen Wasser wächst Schilf. Seine biegsamen Halme halten Wind und Wellen aus.\n• Weiter draußen schwimmen die Blätter der Seerose. Ihre Stängel reichen bis zum Grund.\n• Noch tiefer wächst die Wasserpest ganz unter Wasser.\n\nIn der Mitte ist es für Wurzeln zu tief und am Grund zu dunkel. Dort schweben nur winzige Algen.', ['Im Schilf verstecken viele Vögel ihre Nester.', 'Die Seerose atmet durch die Oberseite ihrer Blätter, denn unten ist Wasser.', 'Zieht man Wasserpest aus dem See, fällt sie schlaff zusammen: Das Wasser hat sie getragen.']),
			exercises: [
				choose('Deniz rudert vom Ufer zur Seemitte. Welche Pflanze streift zuerst sein Boot?', 'das Schilf', ['die Seerose', 'die Wasserpest', 'die Alge'], 'Schilf steht im flachen Wasser. Die Seerose wächst weiter draußen, und die Wasserpest bleibt unter der Oberfläche.'),
				match('Wie ist die Pflanze an ihren Platz angepasst?', [['Erle', 'verträgt nassen Boden am Ufer'], ['Schilf', 'biegt sich bei Wind und Wellen'], ['Seerose', 'hat Blätter, die schwimmen'], ['Wasserpest', 'lebt ganz unter Wasser']], 'Jeder Gürtel stellt andere Aufgaben: Nässe, Wellen, Tiefe oder wenig Licht.'),
				fill('Die Blätter der _____ liegen wie Teller auf dem Wasser, und Frösche sitzen gern darauf.', ['Seerose', 'Seerosen', 'Teichrose', 'Teichrosen'], 'In Blättern und Stängeln stecken Hohlräume voller Luft. Sie tragen das Blatt wie ein Schwimmring.'),
				isFalse('In der tiefen Mitte eines Sees wachsen Seerosen am dichtesten.', 'Seerosen wurzeln im Grund und brauchen flacheres Wasser. In der tiefen Mitte schweben nur winzige Algen.'),
				order('Ordne die Pflanzen vom Ufer zur Mitte des Sees.', 'Weide | Schilf | Seerose | Wasserpest', 'Die Reihenfolge folgt der Wassertiefe. Wer am Ufer steht, braucht Halt, wer unter Wasser lebt, wird getragen.'),
				spot('Schilf übersteht Sturm und Wellen gut, weil seine Halme besonders [starr] sind.', 'biegsam', 'Wer nachgibt, bricht nicht. Ein trockener Ast ist starr und knackt schon beim Drauftreten.'),
				choose('Mila holt Wasserpest aus dem Teich. In der Hand hängt die Pflanze schlaff herunter. Warum stand sie vorher aufrecht?', 'Das Wasser hat sie getragen.', ['Die Fische haben sie gehalten.', 'Die Wurzeln haben gezogen.', 'Die Kälte hat sie versteift.'], 'Unter Wasser spart sich die Pflanze einen festen Stängel. Auch du fühlst dich beim Schwimmen leichter.')
			]
		},
		{
			type: 'practice',
			title: 'Vom Wasserfloh zum Hecht',
			minutes: 6,
			topic: 'Tiere im See',
			teach: tip('📌 Ein Tropfen voller Leben', 'Plankton nennt man alles, was im Wasser schwebt und mit ihm treibt: winzige Algen und kleine Tiere. Der Wasserfloh ist kein Floh, sondern ein Krebs von zwei bis drei Millimetern Länge. Er filtert Algen aus dem Wasser. Kleine Fische fressen ihn, und große Fische wie der Hecht fressen die kleinen.\n\nManche Seetiere brauchen Luft von oben. Der Gelbrandkäfer holt sich an der Oberfläche einen Vorrat und taucht damit ab. Der Wasserläufer geht gar nicht hinein: Er ist so leicht, dass die Wasserhaut ihn trägt.', ['Alge → Kaulquappe → Libellenlarve → Barsch', 'Eine Teichmuschel filtert am Tag viele Liter Wasser.', 'Aus der Libellenlarve im Schlamm wird ein Flugkünstler.']),
			exercises: [
				choose('Noemi entdeckt im Seewasser ein hüpfendes Tier, zwei Millimeter lang. „Ein Floh! Der beißt!" Was kann Mila ihr sagen?', 'Es ist ein kleiner Krebs, der Algen filtert.', ['Es ist ein Floh, der nur Fische beißt.', 'Es ist eine Alge, die sich bewegen kann.', 'Es ist ein junger Hecht ohne Zähne.'], 'Der Wasserfloh heißt nur so, weil er hüpft. Er gehört zu den Krebsen wie Assel und Garnele.'),
				order('Baue eine Nahrungskette im See. Beginne mit dem Produzenten.', 'Alge | Wasserfloh | Rotauge | Hecht', 'Auch im Wasser beginnt alles mit einem Lebewesen, das Licht nutzt. Die Alge ersetzt hier das Gras.'),
				fill('Winzige Algen und Tiere, die im Wasser schweben und treiben, heißen zusammen _____.', 'Plankton', 'Das Wort kommt aus dem Griechischen und bedeutet „das Umherirrende". Gegen die Strömung kommen diese Wesen nicht an.'),
				isTrue('Der Gelbrandkäfer muss zum Atmen an die Wasseroberfläche.', 'Er nimmt Luft unter seinen Flügeldecken mit nach unten. So machen es auch Taucher mit der Flasche.'),
				match('Wo hält sich das Tier auf?', [['Wasserläufer', 'auf der Wasserhaut'], ['Wasserfloh', 'schwebend im freien Wasser'], ['Teichmuschel', 'halb im Schlamm vergraben'], ['Rohrsänger', 'im Nest zwischen Schilfhalmen']], 'Der See hat Stockwerke wie der Wald. So kommen sich die Bewohner weniger in die Quere.'),
				spot('Der Wasserläufer geht nicht unter, weil er so [schwer] ist.', 'leicht', 'Die Oberfläche des Wassers wirkt wie eine dünne, gespannte Haut. Ein leichtes Tier mit langen Beinen trägt sie.'),
				choose('In einem Teich sterben durch Gift alle Wasserflöhe. Was passiert vermutlich zuerst mit den Algen?', 'Sie vermehren sich, und das Wasser wird grün.', ['Sie verschwinden, und das Wasser wird klar.', 'Sie fressen die kleinen Fische im Teich.', 'Sie wandern ans Ufer und wachsen als Schilf.'], 'Die Wasserflöhe haben ständig Algen weggefiltert. Fehlt der Fresser, nimmt die Beute zu.')
			]
		},
		{
			type: 'practice',
			title: 'Festhalten im Bach!',
			minutes: 6,
			topic: 'Leben im Bach',
			teach: tip('📌 Strömung und Zeigerarten', 'Im Bach reißt die Strömung alles mit. Viele Tiere sind deshalb flach, haben Krallen oder sitzen unter Steinen. Die Larven vieler Köcherfliegen bauen sich ein Röhrchen aus Sand und Steinchen. Das schützt sie und macht sie schwerer.\n\nKaltes, sprudelndes Wasser enthält viel Sauerstoff. Steinfliegenlarven brauchen ihn und leben nur in sauberen Bächen. Rote Zuckmückenlarven kommen auch mit wenig Sauerstoff aus. Solche Tiere nennt man Zeigerarten: Sie zeigen, wie sauber das Wasser ist. Wer sie untersucht, setzt sie danach vorsichtig zurück.', ['Viele Steinfliegenlarven: sehr sauberes Wasser', 'Fast nur rote Zuckmückenlarven: stark verschmutztes Wasser', 'Unter einem einzigen Stein sitzen oft zehn Tiere. Leg ihn wieder richtig herum hin!']),
			exercises: [
				choose('Unter einem Bachstein findet Deniz ein Röhrchen aus winzigen Steinen, und es krabbelt. Wer wohnt darin?', 'eine Köcherfliegenlarve', ['eine Steinfliegenlarve', 'eine Zuckmückenlarve', 'eine Libellenlarve'], 'Der Name verrät es: Das Röhrchen ist ihr Köcher. Es schützt sie und hält sie in der Strömung am Boden.'),
				match('Was hilft diesem Tier im Bach?', [['Eintagsfliegenlarve', 'flacher Körper unter dem Stein'], ['Köcherfliegenlarve', 'schweres Röhrchen aus Steinchen'], ['Bachforelle', 'schlanker Körper zum Schwimmen'], ['Flussnapfschnecke', 'breiter Fuß, der sich festsaugt']], 'Es gibt mehrere Lösungen für dasselbe Problem: ducken, beschweren, schwimmen oder festhalten.'),
				isTrue('Steinfliegenlarven zeigen, dass ein Bach sauber ist.', 'Sie brauchen viel Sauerstoff und vertragen keinen Schmutz. Findet man viele, ist das ein gutes Zeichen.'),
				fill('Tiere, an denen man die Sauberkeit eines Baches erkennt, heißen _____arten.', ['Zeiger', 'Zeigerarten', 'Indikator'], 'Sie zeigen etwas an wie die Nadel auf einer Waage. Ein Messgerät zeigt nur den Augenblick, Tiere leben monatelang im Bach.'),
				order('Die Klasse untersucht einen Bach. Ordne die Schritte.', 'Einen Stein vorsichtig aus dem Wasser heben | Die Tiere in eine Schale mit Bachwasser setzen | Die Tiere bestimmen und zählen | Tiere und Stein an ihren Platz zurückbringen', 'Die Schale mit Bachwasser hält die Tiere am Leben. So stört die Forschung nur kurz.'),
				spot('Sprudelndes, kaltes Bachwasser enthält besonders [wenig] Sauerstoff.', 'viel', 'Beim Sprudeln mischt sich Luft unter das Wasser, und kaltes Wasser hält Sauerstoff besser fest. Darum lebt die Forelle gern dort.'),
				choose('Im Bach hinter dem Dorf findet Noemi fast nur rote Zuckmückenlarven. Was vermutet sie?', 'Das Wasser ist verschmutzt und arm an Sauerstoff.', ['Das Wasser ist sauber und reich an Sauerstoff.', 'Das Wasser ist zu kalt und fließt zu schnell.', 'Das Wasser ist salzig und kommt aus dem Meer.'], 'Andere Arten halten es dort nicht aus. Der rote Farbstoff der Larven hilft ihnen, den wenigen Sauerstoff zu binden.')
			]
		},
		{
			type: 'practice',
			title: 'Wenn ein See umkippt',
			minutes: 6,
			topic: 'Gefährdete Seen',
			teach: tip('📌 Zu viel des Guten', 'Dünger lässt Pflanzen wachsen, auch im See. Spült der Regen viel Dünger von den Feldern hinein, vermehren sich die Algen stark. Das Wasser wird grün und trüb. Sterben die Algen, sinken sie zum Grund. Dort zersetzen Bakterien sie und verbrauchen dabei Sauerstoff. Wird er knapp, ersticken Fische. Man sagt: Der See ist umgekippt.\n\nDagegen helfen Kläranlagen, weniger Dünger und ein breiter Streifen mit wilden Pflanzen am Ufer. Auch Entenfüttern schadet: Altes Brot und Kot düngen den Teich.', ['Warmes Wasser enthält weniger Sauerstoff, darum ist der Sommer gefährlich.', 'Ein Uferstreifen fängt Dünger ab, bevor er den See erreicht.', 'Das Wasser aus Toilette und Dusche wird in der Kläranlage gereinigt.']),
			exercises: [
				choose('Nach starkem Regen ist der See neben den Feldern plötzlich grün. Was hat der Regen wahrscheinlich hineingespült?', 'Dünger', ['Sauerstoff', 'Plankton', 'Farbstoff'], 'Dünger enthält Mineralstoffe, und damit wachsen Algen ebenso gut wie Weizen. Millionen Algen färben das Wasser.'),
				order('So kippt ein See um. Ordne die Ereignisse.', 'Dünger gelangt in den See. | Die Algen vermehren sich stark. | Tote Algen sinken auf den Grund. | Bakterien zersetzen sie und verbrauchen Sauerstoff. | Die Fische ersticken.', 'Der Dünger vergiftet die Fische also nicht direkt. Erst die Kette von Folgen nimmt ihnen den Sauerstoff.'),
				fill('Beim Zersetzen toter Algen verbrauchen Bakterien viel _____. Der fehlt dann den Fischen zum Atmen.', 'Sauerstoff', 'Fische nehmen ihn mit den Kiemen aus dem Wasser auf. Schnappen sie oben nach Luft, ist das ein Warnzeichen.'),
				isFalse('Was die Enten vom Brot übrig lassen, schadet einem kleinen Teich nicht.', 'Nicht gefressenes Brot und der Kot der Enten düngen das Wasser. Dann wachsen mehr Algen, und der Sauerstoff wird knapp.'),
				match('Wie schützt das den See?', [['Kläranlage', 'reinigt das Abwasser der Häuser'], ['wilder Uferstreifen', 'hält Dünger vom Feld zurück'], ['Fütterverbot am Teich', 'verhindert faulendes Brot im Wasser'], ['Abfalleimer am Badeplatz', 'sammelt Müll, bevor er wegfliegt']], 'Am besten wirkt, was schon vor dem See ansetzt. Einen umgekippten See zu retten dauert Jahre.'),
				spot('Im heißen Sommer wird es für Fische gefährlich, weil warmes Wasser [mehr] Sauerstoff enthält als kaltes.', 'weniger', 'Auch aus warmem Sprudel entweicht das Gas schneller. Beim Sauerstoff im See ist es ähnlich.'),
				choose('„Aber Algen machen doch Sauerstoff. Dann sind viele Algen gut für Fische!", sagt Nico. Was hat er übersehen?', 'Beim Zersetzen toter Algen wird viel Sauerstoff verbraucht.', ['Algen geben nur nachts Sauerstoff ab, wenn Fische schlafen.', 'Algen machen Sauerstoff, den nur Pflanzen atmen können.', 'Fische brauchen gar keinen Sauerstoff, sondern nur Wasser.'], 'Nicos Gedanke ist klug und am Anfang sogar richtig. Entscheidend ist, was danach am Grund des Sees geschieht.')
			]
		},
		{
			type: 'boss',
			title: 'Die Gummistiefelprüfung',
			minutes: 8,
			teach: tip('🏆 Acht Fragen bis zum Stiefel', 'Deniz\' Stiefel steckt noch immer im Schlamm. Prof. Merian hat acht Bretter bereitgelegt. „Für jede gelöste Aufgabe ein Brett. Wer hinkommt, darf gleich weitergraben: Unsere nächste Mission liegt nämlich unter der Erde."'),
			exercises: [
				choose('Vor dir stehen vier Gläser. In welchem ist wahrscheinlich Wasser aus dem saubersten Bach?', 'im Glas mit Steinfliegenlarven', ['im Glas mit roten Zuckmückenlarven', 'im Glas mit grünem, trübem Wasser', 'im Glas mit vielen toten Algen'], { explanation: 'Steinfliegenlarven überleben nur mit viel Sauerstoff. Klares Aussehen allein würde noch nichts beweisen.', topic: 'Leben im Bach' }),
				match('Wer frisst was?', [['Wasserfloh', 'winzige Algen'], ['Rotauge', 'kleine Krebse'], ['Hecht', 'andere Fische'], ['Bakterium', 'tote Reste am Grund']], { explanation: 'Zusammen ergibt das eine Kette von der Alge bis zum Hecht, und die Bakterien räumen auf.', topic: 'Tiere im See' }),
				fill('Im flachen Wasser am Rand des Sees wachsen hohe, biegsame Halme: das _____.', ['Schilf', 'Schilfrohr', 'Röhricht', 'Roehricht'], { explanation: 'Schilf schützt das Ufer vor Wellen und bietet Vögeln sichere Nistplätze.', topic: 'Pflanzen am See' }),
				isFalse('Der Wasserfloh gehört zu den Insekten.', 'Der Wasserfloh ist ein kleiner Krebs. Er heißt nur so, weil er durchs Wasser hüpft wie ein Floh.', { topic: 'Tiere im See' }),
				order('Ein Teich neben einem Maisfeld: Ordne Ursache und Folgen.', 'Das Feld wird kurz vor einem Gewitter gedüngt. | Der Regen spült Dünger in den Teich. | Das Wasser färbt sich grün. | Am Grund wird der Sauerstoff knapp.', { explanation: 'Grün wird das Wasser durch die vielen Algen. Erst wenn sie absterben, fehlt der Sauerstoff.', topic: 'Gefährdete Seen' }),
				spot('Viele Bachtiere haben einen [dicken] Körper, damit die Strömung über sie hinweggleitet.', 'flachen', { explanation: 'Ein flacher Körper bietet dem Wasser wenig Angriffsfläche. Du duckst dich bei Sturm ja auch.', topic: 'Leben im Bach' }),
				choose('Ein Bagger hat das ganze Schilf am See entfernt, „damit man besser baden kann". Was fehlt jetzt?', 'Nistplätze für Vögel und Schutz vor Wellen', ['Schatten für die tiefe Mitte des Sees', 'Nahrung für den Hecht, der nur Schilf frisst', 'Dünger für die Algen im freien Wasser'], { explanation: 'Im Schilf brüten Vögel und verstecken sich junge Fische. Es bremst außerdem die Wellen.', topic: 'Pflanzen am See' }),
				write({
					prompt: 'Am Stadtteich kippt eine Familie eine Tüte altes Brot ins Wasser. „Die Enten freuen sich!" Schreibe einen freundlichen Text für ein Schild, der erklärt, warum das dem Teich schadet. Benutze die Wörter Brot, Algen und Sauerstoff.',
					instruction: 'Schreibe zwei bis vier Sätze. Erkläre die Folgen in der richtigen Reihenfolge.',
					words: [15, 80],
					criteria: [['Inhalt', 'Erklärt, dass Brot das Wasser düngt, dadurch Algen wachsen oder Reste zersetzt werden und am Ende Sauerstoff für die Fische fehlt.', 5], ['Fachwörter', 'Benutzt Brot, Algen und Sauerstoff richtig.', 3], ['Ausdruck', 'Schreibt freundlich und verständlich in ganzen Sätzen.', 2]],
					example: 'Liebe Entenfreunde, bitte werft kein Brot ins Wasser! Es sinkt auf den Grund und düngt den Teich, und dann wachsen zu viele Algen. Wenn sie absterben, verbrauchen Bakterien den Sauerstoff. Den brauchen die Fische zum Atmen. Die Enten finden auch ohne uns genug.',
					writingType: 'freier_text',
					topic: 'Gefährdete Seen'
				})
			]
		}
	]
});
