/*
 * Builds a German-language biology chapter on earthworms, snails and spiders as one nested value
 * and hands it to chapter(), whose result is the default export. The exercise and tip helpers run
 * first, while the argument is being evaluated at module load, so chapter() receives their
 * finished results. A story introduces the words, four topic lessons each pair a teaching text
 * with seven exercises, and a mixed final lesson draws on all four topics. The link between these
 * parts is the topic string: each one repeats an entry of grammarTopics exactly, so renaming a
 * topic means changing the list, its lesson and the final tasks together.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, spot, tip, write } from '$lib/data/authoring';

/**
 * The final lesson has no topic of its own, so each of its tasks carries one. Most helpers take it
 * by turning the last argument into { explanation, topic }, but isFalse keeps its explanation as
 * text and takes { topic } as a third argument. The tip there promises "acht Fragen", which holds
 * because seven short tasks plus write() make eight; adding or dropping one breaks that sentence.
 * The criteria points 5, 3 and 2 total 10, and the 41-word example fits words: [15, 80]. Crawling
 * is a cycle, so its order() prompt must name the starting step. Apostrophes inside these
 * single-quoted strings need a backslash.
 */
export default chapter({
	number: 7,
	title: 'Regenwurm, Schnecke, Spinne',
	description: 'Drei Tiere, vor denen sich manche gruseln, und drei Meister ihres Fachs. Du beobachtest, wie sie kriechen, raspeln und weben, und ordnest sie in ihre Verwandtschaft ein.',
	icon: '🕷️',
	minutes: 30,
	grammarTopics: ['Regenwurm', 'Schnecken', 'Spinnen', 'Wirbellose ordnen'],
	story: {
		character: 'Noemi',
		location: 'Biolabor → Terrarium am Fenster',
		scene: 'Noemi hat einen Regenwurm auf ein Blatt Papier gesetzt und hält ihr Ohr daran. „Pst! Er kratzt!" Nico schüttelt den Kopf: „Der hat doch gar keine Krallen." Prof. Merian schiebt das magische Mikroskop heran, und auf dem Bildschirm erscheinen winzige Borsten. „Damit hält er sich im Gang fest", sagt sie. Deniz ist inzwischen auf einen Stuhl gestiegen. „Das ist ja alles sehr interessant. Aber weiß jemand, wo die Spinne aus dem Terrarium ist?"',
		translation: 'Noemi has put an earthworm on a sheet of paper and is holding her ear to it. "Shh! It\'s scratching!" Nico shakes his head: "But it hasn\'t got any claws." Prof. Merian pushes the magic microscope closer, and tiny bristles appear on the screen. "It uses them to hold on in its tunnel," she says. Meanwhile Deniz has climbed onto a chair. "This is all very interesting. But does anybody know where the spider from the terrarium is?"',
		words: [
			['der Regenwurm', 'earthworm'],
			['das Segment', 'segment'],
			['die Borste', 'bristle'],
			['der Zwitter', 'hermaphrodite'],
			['die Schnecke', 'snail, slug']
		]
	},
	vocabulary: [
		['der Regenwurm', 'earthworm'],
		['das Segment', 'segment'],
		['die Borste', 'bristle'],
		['der Zwitter', 'hermaphrodite'],
		['die Schnecke', 'snail, slug'],
		['der Schleim', 'slime'],
		['der Fühler', 'feeler, tentacle'],
		['die Raspelzunge', 'rasping tongue'],
		['das Gehäuse', 'shell (of a snail)'],
		['die Spinne', 'spider'],
		['die Spinnwarze', 'spinneret'],
		['der Ringelwurm', 'segmented worm'],
		['das Weichtier', 'mollusc'],
		['der Gliederfüßer', 'arthropod']
	],
	lessons: [
		{
			type: 'vocab',
			title: 'Der Tunnelbauer',
			minutes: 5,
			topic: 'Regenwurm',
			teach: tip('📌 Ohne Beine, Augen und Lunge', 'Der Körper des Regenwurms besteht aus vielen Ringen, den Segmenten. An fast jedem sitzen winzige Borsten. Zum Kriechen macht er sich vorn dünn und lang, hält sich mit den Borsten fest, wird kurz und dick und zieht das Hinterende nach.\n\nEr atmet durch die feuchte Haut und darf darum nicht austrocknen. Augen hat er nicht, aber seine Haut spürt Licht. Jeder Regenwurm ist ein Zwitter: Er ist Männchen und Weibchen zugleich. Trotzdem paaren sich zwei Würmer.\n\nSeine Gänge bringen Luft und Wasser in den Boden, sein Kot ist bester Dünger.', ['Auf Papier kannst du die Borsten kratzen hören.', 'In der Sonne stirbt ein Regenwurm schnell: Trag ihn in den Schatten.', 'Aus einem zerteilten Wurm werden niemals zwei.']),
			exercises: [
				choose('Nach dem Regen liegt ein Wurm auf dem sonnigen Gehweg. Warum trägt Noemi ihn schnell ins feuchte Gras?', 'Mit trockener Haut kann er nicht atmen.', ['Mit warmer Haut kann er nicht sehen.', 'Auf hellem Stein kann er nicht hören.', 'Auf glattem Stein kann er nicht fressen.'], 'Er nimmt Sauerstoff durch die feuchte Haut auf. Trocknet sie aus, erstickt er.'),
				match('Wozu dient dem Regenwurm dieses Merkmal?', [['Borsten', 'Halt im Gang'], ['feuchte Haut', 'Atmen'], ['Lichtsinn', 'gefährliche Sonne meiden'], ['schlanker Körper', 'durch enge Spalten kriechen']], 'Alles passt zum Leben im Boden. Beine wären in der engen Röhre nur im Weg.'),
				fill('Der Regenwurm ist Männchen und Weibchen zugleich. So ein Tier heißt _____.', ['Zwitter', 'Hermaphrodit'], 'Jeder Partner kann danach Eier legen. Auch die Weinbergschnecke ist so gebaut.'),
				isFalse('Schneidet man einen Regenwurm durch, leben beide Hälften als neue Würmer weiter.', 'Höchstens das Vorderteil kann überleben und ein Stück nachwachsen. Das Hinterteil stirbt, oft sogar der ganze Wurm.'),
				order('Wie kriecht der Regenwurm vorwärts? Beginne mit dem Strecken.', 'Das Vorderende wird dünn und lang. | Die vorderen Borsten halten sich fest. | Der Körper wird kurz und dick. | Das Hinterende rückt nach.', 'Ohne die Borsten würde er beim Zusammenziehen zurückrutschen, wie du mit glatten Schuhen auf Eis.'),
				spot('Die Gänge des Regenwurms bringen Wasser und [Licht] zu den Wurzeln der Pflanzen.', 'Luft', 'Auch Wurzeln brauchen Sauerstoff. Dunkel bleibt es dort unten trotz aller Gänge.'),
				choose('Mila füllt ein Glas abwechselnd mit hellem Sand und dunkler Erde und setzt Würmer hinein. Was sieht sie nach drei Wochen?', 'Die Schichten sind durchmischt.', ['Die Schichten sind unverändert.', 'Der Sand liegt nun ganz unten.', 'Die Erde ist aufgefressen.'], 'Beim Graben und Fressen tragen die Würmer Erde hin und her. Im Garten ersetzt das manchen Spatenstich.')
			]
		},
		{
			type: 'practice',
			title: 'Langsam, aber mit tausend Zähnen',
			minutes: 6,
			topic: 'Schnecken',
			teach: tip('📌 Eine Weinbergschnecke aus der Nähe', 'Die Schnecke gleitet auf einem einzigen Fuß, einer kräftigen Muskelsohle. Davor legt sie Schleim aus. Er schützt sie so gut, dass sie sogar über scharfe Kanten kriechen kann.\n\nAm Kopf sitzen vier Fühler. An den Spitzen der langen liegen die Augen, mit den kurzen tastet und riecht sie. Im Maul hat sie eine Raspelzunge mit tausenden winzigen Zähnchen.\n\nDas Gehäuse aus Kalk wächst mit und ist fest angewachsen. Im Winter verschließt sie es mit einem Deckel. Die Weinbergschnecke ist geschützt: beobachten ja, mitnehmen nein.', ['Unter einer Glasplatte siehst du Wellen über die Sohle laufen.', 'Berührst du einen Fühler, stülpt sie ihn wie einen Handschuhfinger ein.', 'Nacktschnecken haben kein sichtbares Gehäuse und trocknen leichter aus.']),
			exercises: [
				choose('Die Schnecke im Terrarium frisst ein Salatblatt, und Deniz hört ein leises Schaben. Womit frisst sie?', 'mit einer Raspelzunge', ['mit zwei Kieferzangen', 'mit einem Saugrüssel', 'mit einem harten Schnabel'], 'Auf der Zunge sitzen tausende Zähnchen. Sie arbeitet wie eine Küchenreibe.'),
				match('Welcher Körperteil kann das?', [['lange Fühler', 'hell und dunkel unterscheiden'], ['kurze Fühler', 'den Weg ertasten und riechen'], ['Fuß', 'über den Boden gleiten'], ['Gehäuse', 'vor Feinden und Trockenheit schützen']], 'Die Augen sitzen ganz oben wie auf einem Aussichtsturm. Scharf sehen können sie aber nicht.'),
				fill('Damit ihr Fuß gut gleitet und geschützt ist, legt die Schnecke eine Spur aus _____.', 'Schleim', 'Getrocknet glitzert die Spur morgens auf dem Weg. So findest du heraus, wer nachts am Salat war.'),
				isFalse('Eine Weinbergschnecke zieht in ein größeres Gehäuse um, wenn sie wächst.', 'Das Gehäuse ist angewachsen und wächst am Rand mit. Umziehen kann der Einsiedlerkrebs, und der ist keine Schnecke.'),
				order('Was macht die Weinbergschnecke vom Herbst bis zum Frühling?', 'Sie gräbt sich in lockere Erde ein. | Sie zieht sich ins Gehäuse zurück. | Sie verschließt die Öffnung mit Kalk. | Sie überdauert den Frost. | Sie stößt den Deckel wieder ab.', 'Der Kalkdeckel schützt sie vor Kälte, Trockenheit und hungrigen Käfern.'),
				spot('Noemi sieht an den Spitzen der langen Fühler zwei schwarze Punkte: die [Ohren] der Schnecke.', 'Augen', 'Schnecken können nicht hören. Mit den Augen an den Fühlern unterscheiden sie vor allem Hell und Dunkel.'),
				choose('An einem heißen Julitag klebt eine Schnecke reglos am Zaun, das Gehäuse ist mit einer Haut verschlossen. Was ist los?', 'Sie schützt sich vor dem Austrocknen.', ['Sie brütet im Gehäuse ihre Eier aus.', 'Sie wartet auf ein größeres Gehäuse.', 'Sie ist gerade aus dem Ei geschlüpft.'], 'Schnecken verlieren über die feuchte Haut viel Wasser. Bei Regen wird sie wieder munter, also lass sie einfach kleben.')
			]
		},
		{
			type: 'practice',
			title: 'Acht Beine und ein Faden',
			minutes: 6,
			topic: 'Spinnen',
			teach: tip('📌 Warum die Spinne kein Insekt ist', 'Spinnen haben acht Beine und einen Körper aus zwei Teilen: Vorderkörper und Hinterleib. Insekten haben sechs Beine, drei Körperteile und meist Flügel.\n\nAm Hinterleib sitzen die Spinnwarzen. Aus ihnen kommt flüssige Seide, die beim Herausziehen fest wird. Die Kreuzspinne baut damit ein Radnetz: erst den Rahmen, dann die Speichen, zuletzt die klebrige Fangspirale.\n\nZappelt eine Fliege im Netz, spürt die Spinne das Zittern. Sie lähmt die Beute mit einem Biss, macht das Innere flüssig und saugt es auf. Für Menschen sind unsere Hausspinnen harmlos.', ['Spinnenfaden ist dünner als ein Haar und reißt trotzdem schwer.', 'Die Speichen kleben nicht: Darauf läuft die Spinne.', 'Glas drüber, Postkarte drunter: So kommt die Spinne heil nach draußen.']),
			exercises: [
				choose('Nico hat vier Tiere fotografiert. Welches davon ist eine Spinne?', 'acht Beine, zwei Körperteile, keine Flügel', ['sechs Beine, drei Körperteile, zwei Flügel', 'sechs Beine, drei Körperteile, keine Flügel', 'vierzehn Beine, viele Ringe, keine Flügel'], 'Acht Beine und zwei Körperteile sind das sichere Zeichen. Flügellos sind auch manche Insekten, zum Beispiel die Arbeiterinnen der Ameisen.'),
				order('Eine Kreuzspinne baut ihr Radnetz. Ordne die Schritte.', 'Sie spannt den äußeren Rahmen. | Sie zieht die Speichen zur Mitte. | Sie legt die klebrige Fangspirale. | Sie wartet auf Beute.', 'Die Spirale braucht die Speichen als Gerüst, und die Speichen brauchen den Rahmen. Oft ist alles in einer Stunde fertig.'),
				isTrue('Die Kreuzspinne bemerkt Beute am Zittern ihres Netzes.', 'Sie sieht schlecht, hat aber an den Beinen feine Sinnesorgane. Das Netz ist für sie wie eine Klingelanlage.'),
				fill('Die Seide der Spinne kommt aus den _____ am Hinterleib.', ['Spinnwarzen', 'Spinndrüsen', 'Spinndruesen'], 'Im Körper ist die Seide flüssig. Erst beim Herausziehen wird sie zum festen Faden.'),
				match('Spinne oder Insekt? Finde zu jedem Tier das passende Merkmal.', [['Kreuzspinne', 'acht Beine und ein Radnetz'], ['Stubenfliege', 'sechs Beine und zwei Flügel'], ['Ameise', 'sechs Beine, lebt in einem Staat'], ['Springspinne', 'acht Beine, jagt ohne Netz']], 'Nicht jede Spinne baut ein Netz. Auf die acht Beine ist aber Verlass, solange sie keines verloren hat.'),
				spot('Die Kreuzspinne lähmt die Fliege mit einem [Stich] und saugt sie danach aus.', 'Biss', 'Einen Stachel wie die Wespe hat keine Spinne. Ihr Gift kommt aus den beiden Klauen vorn am Kopf.'),
				choose('Warum bleibt die Kreuzspinne nicht in ihrem eigenen Netz kleben?', 'Sie läuft vor allem auf den trockenen Speichen.', ['Sie wartet, bis alle Fäden getrocknet sind.', 'Sie hat einen Panzer, an dem gar nichts haftet.', 'Sie baut die klebrigen Fäden erst nach dem Fang.'], 'Nur die Fangspirale klebt. Die Spinne kennt ihren Bauplan, die Fliege nicht.')
			]
		},
		{
			type: 'practice',
			title: 'Wer gehört zu wem?',
			minutes: 6,
			topic: 'Wirbellose ordnen',
			teach: tip('📌 Tiere ohne Wirbelsäule', 'Wurm, Schnecke und Spinne haben keine Wirbelsäule. Man nennt sie Wirbellose. Miteinander sind sie aber nur entfernt verwandt.\n\n• Ringelwürmer: Körper aus vielen ähnlichen Segmenten. Beispiele: Regenwurm, Blutegel\n• Weichtiere: weicher Körper, oft mit Schale. Beispiele: Schnecke, Muschel, Tintenfisch\n• Gliederfüßer: harter Panzer und Beine mit Gelenken. Beispiele: Insekten, Spinnen, Krebse, Tausendfüßer\n\nEin Panzer wächst nicht mit. Gliederfüßer müssen ihn deshalb immer wieder abstreifen: Sie häuten sich.', ['Mehr als neun von zehn Tierarten sind Wirbellose.', 'Der Tintenfisch ist ein Verwandter der Schnecke und kein Fisch.', 'Eine leere „Spinne" im Netz ist oft nur die alte Haut.']),
			exercises: [
				choose('Im Netz hängt eine Spinne, federleicht und innen hohl. „Tot!", ruft Deniz. Am Rand sitzt aber eine größere, lebendige. Was ist die hohle Figur?', 'ihr alter Panzer', ['ihr leeres Ei', 'ihr altes Netz', 'ihre Vorräte'], 'Der Panzer wächst nicht mit. Also streift die Spinne ihn ab und hat darunter schon einen neuen, größeren.'),
				match('Zu welcher Gruppe gehört das Tier?', [['Regenwurm', 'Ringelwürmer'], ['Muschel', 'Weichtiere'], ['Krebs', 'Gliederfüßer'], ['Frosch', 'Wirbeltiere']], 'Schau auf den Bau: Segmente, weicher Körper mit Schale, Panzer mit Gelenkbeinen oder Wirbelsäule.'),
				fill('Schnecken, Muscheln und Tintenfische gehören zu den _____.', ['Weichtieren', 'Weichtiere', 'Mollusken'], 'Ihr Körper ist weich und hat keine Knochen. Viele schützen ihn mit einer Schale aus Kalk.'),
				isFalse('Der Tintenfisch ist ein Fisch.', 'Er ist ein Weichtier und mit Schnecken und Muscheln verwandt. Fische haben eine Wirbelsäule, er hat keine.'),
				order('Eine junge Spinne wird zu groß für ihren Panzer. Ordne, was geschieht.', 'Unter dem alten Panzer entsteht ein neuer. | Der alte Panzer platzt auf. | Die Spinne zieht die Beine heraus. | Der neue Panzer wird hart.', 'Solange der neue Panzer weich ist, kann die Spinne größer werden. In dieser Zeit versteckt sie sich lieber.'),
				spot('Krebse haben einen harten Panzer und Beine mit Gelenken und sind deshalb [Weichtiere].', 'Gliederfüßer', 'Der Name sagt, was zählt: Die Füße sind gegliedert. Dasselbe gilt für Käfer und Spinnen.'),
				choose('Prof. Merian legt vier Bilder hin: Biene, Kreuzspinne, Assel und Blutegel. Welches Tier gehört nicht zu den Gliederfüßern?', 'der Blutegel', ['die Biene', 'die Kreuzspinne', 'die Assel'], 'Der Blutegel hat weder Panzer noch Beine. Er ist ein Ringelwurm wie der Regenwurm.')
			]
		},
		{
			type: 'boss',
			title: 'Mutprobe ohne Gruseln',
			minutes: 8,
			teach: tip('🏆 Die Spinne ist wieder da', 'Sie saß die ganze Zeit auf Deniz\' Stuhllehne. Er atmet tief durch, stülpt ein Glas darüber und schiebt eine Postkarte darunter. „Respekt", sagt Prof. Merian. „Acht Beine, acht Fragen. Danach besuchen wir Lebewesen, die garantiert nicht weglaufen."'),
			exercises: [
				choose('Eine Tierspur glitzert silbern auf der Terrasse, und im Salat sind Löcher. Wer war da?', 'eine Schnecke', ['ein Regenwurm', 'eine Kreuzspinne', 'eine Assel'], { explanation: 'Der getrocknete Schleim verrät sie, und die Löcher hat ihre Raspelzunge gemacht.', topic: 'Schnecken' }),
				match('Welches Werkzeug gehört zu welchem Tier?', [['Raspelzunge', 'Weinbergschnecke'], ['Spinnwarze', 'Kreuzspinne'], ['Borsten am Bauch', 'Regenwurm'], ['Sprunggabel', 'Springschwanz']], { explanation: 'Am Werkzeug erkennst du die Lebensweise: raspeln, weben, festhalten oder flüchten.', topic: 'Wirbellose ordnen' }),
				fill('Der Körper eines Regenwurms besteht aus vielen Ringen. Das Fachwort für einen solchen Ring ist _____.', 'Segment', { explanation: 'An fast jedem Segment sitzen Borsten. Nach diesen Ringen heißt die Gruppe Ringelwürmer.', topic: 'Regenwurm' }),
				isFalse('Spinnen sind Insekten mit acht Beinen.', 'Insekten haben sechs Beine und drei Körperteile. Spinnen sind eine eigene Gruppe der Gliederfüßer.', { topic: 'Spinnen' }),
				order('Eine Fliege gerät ins Radnetz. Ordne das Geschehen.', 'Die Fliege bleibt an der Spirale kleben. | Ihr Zappeln bringt das Netz zum Zittern. | Die Spinne läuft herbei und beißt zu. | Sie saugt die verflüssigte Nahrung auf.', { explanation: 'Spinnen können nicht kauen. Deshalb beginnt die Verdauung schon außerhalb ihres Körpers.', topic: 'Spinnen' }),
				spot('Der Regenwurm nimmt Sauerstoff durch seine [Borsten] auf und muss darum feucht bleiben.', 'Haut', { explanation: 'Sauerstoff löst sich in der dünnen Feuchtigkeitsschicht auf der Haut. Die Borsten dienen nur zum Festhalten.', topic: 'Regenwurm' }),
				choose('Mila findet ein unbekanntes Tier: harter Panzer, zehn Beine mit Gelenken, zwei Scheren. Wo ordnet sie es ein?', 'bei den Gliederfüßern', ['bei den Weichtieren', 'bei den Ringelwürmern', 'bei den Wirbeltieren'], { explanation: 'Panzer und Gelenkbeine entscheiden. Zehn Beine und Scheren sprechen für einen Krebs.', topic: 'Wirbellose ordnen' }),
				write({
					prompt: 'Deniz\' Cousin will jede Spinne im Haus tottreten, „weil die zu nichts gut sind". Überzeuge ihn, sie lieber nach draußen zu tragen. Benutze die Wörter Netz, Insekten und Glas.',
					instruction: 'Schreibe zwei bis vier Sätze. Erkläre, wozu Spinnen nützlich sind, und beschreibe, wie man sie sicher hinausträgt.',
					words: [15, 80],
					criteria: [['Inhalt', 'Nennt den Nutzen der Spinnen (sie fangen Insekten, zum Beispiel Mücken und Fliegen) und beschreibt, wie man sie mit Glas und Karte hinausbringt.', 5], ['Fachwörter', 'Benutzt Netz, Insekten und Glas richtig.', 3], ['Ausdruck', 'Schreibt freundlich und in zusammenhängenden Sätzen.', 2]],
					example: 'Spinnen sind nützlich, denn in ihrem Netz fangen sie viele Insekten, zum Beispiel Mücken. Für uns sind sie hier harmlos. Stülpe einfach ein Glas über die Spinne und schiebe eine Postkarte darunter. Dann kannst du sie draußen an einer Hecke freilassen.',
					writingType: 'freier_text',
					topic: 'Spinnen'
				})
			]
		}
	]
});
