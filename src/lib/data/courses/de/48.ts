/*
 * Supplies the course unit on public speaking, whose grammar is about what may stand before the
 * conjugated verb and what may follow the closing one. Control is a single expression: the inner
 * helpers produce teaching blocks and exercises, these sit in the lessons array, and chapter()
 * receives the whole object for export. The second lesson covers the front position and the fourth
 * the back, with vocabulary and a stage-fright dialogue around them. Exercises rely on the rule in
 * their own lesson's tip, so a reworded tip has to be checked against the explanations below it.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * Word order is the subject here, so each order string is written as its own solution: read left
 * to right, "Alle | habe | ich | wirklich nicht | gegessen." is the finished sentence, and
 * "wirklich nicht" stays one piece. That prompt also says to begin with „Alle", because the same
 * words could otherwise form a correct sentence starting with „ich". Where a fill gap has several
 * fitting words, they are listed in an array: „Verstanden _____ ich" takes habe, hab or hatte.
 * Words with umlauts in such lists are followed by a spelled-out form, as in Stichwörter and
 * Stichwoerter, so a new umlaut entry needs its partner too.
 */
export default chapter({
	number: 48,
	title: 'Redekunst',
	description: 'Du hältst eine Rede, setzt das Wichtige an den Anfang und rettest manches hinter das letzte Verb.',
	icon: '📝',
	minutes: 30,
	grammarTopics: ['Vorfeld', 'Nachfeld'],
	story: {
		character: 'Rafael',
		location: 'München, Aula der Hochschule',
		scene: 'Rafael hält sein erstes Referat. Gezittert haben nur die Knie, die Stimme nicht. Am lautesten hat Marek geklatscht, und zwar mitten im Satz.',
		translation: 'Rafael is giving his first presentation. Only his knees trembled, not his voice. It was Marek who clapped the loudest, and in the middle of a sentence at that.',
		words: [['das Referat', 'presentation, paper'], ['die Aula', 'assembly hall'], ['zittern', 'to tremble'], ['klatschen', 'to clap'], ['mitten in', 'in the middle of'], ['das Rednerpult', 'lectern']]
	},
	vocabulary: [
		['die Rede', 'speech'],
		['das Publikum', 'audience'],
		['die Pointe', 'punchline'],
		['betonen', 'to stress, to emphasise'],
		['abschweifen', 'to digress'],
		['einprägsam', 'memorable'],
		['der rote Faden', 'central thread'],
		['das Lampenfieber', 'stage fright'],
		['das Stichwort', 'keyword, cue'],
		['sich kurz fassen', 'to be brief'],
		['die Begrüßung', 'greeting, welcome'],
		['überflüssig', 'superfluous, unnecessary']
	],
	lessons: [
		{
			type: 'vocab', title: 'Ans Rednerpult', minutes: 4, topic: 'Reden halten',
			teach: words('Was eine Rede braucht', [['die Rede', 'speech'], ['das Publikum', 'audience'], ['die Pointe', 'punchline'], ['betonen', 'to stress, to emphasise'], ['abschweifen', 'to digress'], ['einprägsam', 'memorable']]),
			exercises: [
				choose('Der Redner spricht über Steuern, dann über seine Katze und schließlich über die Katze seines Bruders. Wie nennt man das?', 'abschweifen', ['zusammenfassen', 'betonen', 'widersprechen'], '„Schweifen" heißt ziellos wandern, und genau das tun die Gedanken. Auch der Blick kann in die Ferne schweifen.'),
				fill('Tom lacht beim Erzählen so laut, dass niemand die _____ des Witzes versteht. (punchline)', ['Pointe', 'Schlusspointe'], 'Das Wort kommt aus dem Französischen und heißt eigentlich „Spitze". Sie steht am Schluss, denn danach hört keiner mehr zu.'),
				isTrue('Bei „umfahren" ändert die Betonung den Sinn: Einmal steht das Schild danach noch, einmal liegt es.', 'Wer das Schild umFÄHRT, fährt darum herum. Wer es UMfährt, fährt dagegen und betont die Vorsilbe mit der Stoßstange.'),
				choose('Welche Telefonnummer ist am einprägsamsten?', '44 55 66', ['47 15 83', '92 06 31', '38 74 19'], 'Was sich leicht ins Gedächtnis prägt, ist einprägsam. Reden helfen dabei mit Wiederholungen, Nummern mit Mustern.'),
				fill('Das _____ war begeistert: Alle vier Zuhörer standen auf und klatschten. (audience)', 'Publikum', 'Das Wort ist Singular, auch wenn viele dasitzen: Das Publikum klatscht. Einzelne Menschen nennt man Zuhörer oder Zuschauer.'),
				order('Tobias soll auf seiner eigenen Hochzeit reden und hat noch kein Wort geschrieben. Was sagt er am Morgen zu Julia?', 'Hast | du | zufällig eine | Rede | für mich?')
			]
		},
		{
			type: 'mixed', title: 'Platz eins', minutes: 5, topic: 'Vorfeld',
			teach: tip('Die Bühne vor dem Verb', 'Vor dem Verb steht im Aussagesatz genau EIN Satzteil. Meistens ist es das Subjekt oder die Zeit. Setzt man etwas anderes dorthin, fällt Licht darauf:\n• Otto hat die Wurst gefressen. (neutral)\n• DIE WURST hat Otto gefressen, den Salat nicht. (Kontrast)\n• GEFRESSEN hat er sie, nicht versteckt! (sogar ein Partizip darf nach vorn)\nDas Subjekt rückt dann hinter das Verb.', ['Diesen Film vergesse ich nie. (this film)', 'Schön ist das Sofa nicht, aber es ist bequem. (beautiful it isn\'t)', 'Geschlafen habe ich kaum, gelacht dafür viel. (slept, laughed)']),
			exercises: [
				fill('Kaffee trinkt Frau Keller literweise. _____ dagegen rührt sie nicht an, nicht einmal mit Zitrone. (tea)', ['Tee', 'Den Tee', 'Schwarztee'], 'Der Kontrast steht vorn: Kaffee ja, Tee nein. Deshalb rückt „sie" hinter das Verb.'),
				fill('Verstanden _____ ich das Gedicht nicht, aber weinen musste ich trotzdem. (haben)', ['habe', 'hab', 'hatte'], 'Auch ein Partizip darf allein vor dem Verb stehen: Verstanden habe ich nichts. Das Hilfsverb bleibt auf Platz zwei.'),
				choose('Jemand fragt: „Hat Otto den Salat gefressen?" Welche Antwort stellt richtig, WAS er gefressen hat?', 'Nein, die Wurst hat er gefressen.', ['Nein, er die Wurst hat gefressen.', 'Nein, gestern hat er gefressen.', 'Nein, die Wurst er hat gefressen.'], 'Das Neue steht vorn und wird betont, dann folgt sofort das Verb. Zwei Satzteile vor dem Verb sind einer zu viel.'),
				spot('Diese Rede [ich] habe ich schon dreimal gehört, und sie wird nicht kürzer.', '', 'Vor dem Verb ist nur ein Platz, und dort steht „diese Rede". Das Subjekt „ich" kommt danach, das erste ist zu viel.'),
				isFalse('In „Den Bürgermeister hat der Hund gebissen" hat der Bürgermeister zugebissen.', null, '„Den" zeigt den Akkusativ: Der Bürgermeister ist das Opfer. Der Fall zählt, nicht der Platz.'),
				order('Jemand behauptet, du hättest alle Kekse gegessen. Bestreite nur die Menge, nicht die Tat. Beginne mit „Alle":', 'Alle | habe | ich | wirklich nicht | gegessen.')
			]
		},
		{
			type: 'mixed', title: 'Lampenfieber', minutes: 5, topic: 'Auf der Bühne',
			teach: dialog('Nur drei Stichworte', [
				['Amira', 'Ich habe solches Lampenfieber! Dabei kann ich die Rede auswendig.', 'I\'ve got such stage fright! And yet I know the speech by heart.'],
				['Tom', 'Auswendig ist gefährlich. Nimm drei Stichworte mit und fass dich kurz.', 'By heart is dangerous. Take three keywords with you and be brief.'],
				['Amira', 'Gut. „Begrüßung, Dank, Schluss." Und wenn ich den roten Faden verliere?', 'Right. "Welcome, thanks, close." And what if I lose the thread?'],
				['Tom', 'Dann sag einfach „Schluss". Die meisten werden dir dankbar sein.', 'Then just say "close". Most people will be grateful to you.']
			]),
			exercises: [
				fill('Vor jedem Auftritt zittern der berühmten Sängerin die Knie. Sie hat _____. (stage fright)', ['Lampenfieber', 'Bühnenangst', 'Buehnenangst'], 'Gemeint sind die Lampen der Bühne, und das Fieber steigt schon, bevor sie angehen. Es steht ohne Artikel, wie „Hunger" oder „Angst".'),
				choose('„Ihrem Vortrag fehlt der rote Faden", sagt die Professorin. Was kritisiert sie?', 'Die Teile hängen nicht zusammen.', ['Die Folien sind zu blass.', 'Der Vortrag ist viel zu kurz.', 'Das Thema ist nicht modern.'], 'Der rote Faden läuft durch das Ganze und hält es zusammen. Wer ihn verliert, weiß nicht mehr weiter.'),
				fill('Auf dem Zettel der Rednerin stehen keine ganzen Sätze, nur fünf _____. (keywords)', ['Stichworte', 'Stichwörter', 'Stichwoerter', 'Stichpunkte', 'Schlagworte', 'Schlagwörter', 'Schlagwoerter', 'Schlüsselwörter', 'Schluesselwoerter'], 'Notizen für eine Rede heißen „Stichworte". Mit dem anderen Plural, „Stichwörter", meint man eher die Einträge im Lexikon.'),
				isFalse('Wer verspricht, sich kurz zu fassen, kündigt eine lange Rede an.', null, '„Sich kurz fassen" heißt wenig Worte machen. In der Praxis folgt auf den Satz allerdings oft eine halbe Stunde.'),
				spot('Bitte fassen Sie [Ihnen] kurz, der Bus fährt in vier Minuten.', 'sich', 'Das Verb ist reflexiv, und zu „Sie" gehört „sich": Fassen Sie sich kurz! Zu „du" heißt es: Fass dich kurz!'),
				order('Der Redner blättert, schwitzt und schweigt. Flüstere deiner Nachbarin zu, was passiert ist:', 'Er | hat | den | roten | Faden | verloren.')
			]
		},
		{
			type: 'mixed', title: 'Nach dem letzten Verb', minutes: 5, topic: 'Nachfeld',
			teach: tip('Was hinten herausschauen darf', 'Das letzte Verb schließt den Satz. Dahinter dürfen nur wenige Gäste stehen:\n• Vergleiche mit ALS und WIE: Er hat lauter geklatscht ALS ALLE ANDEREN.\n• Nebensätze: Ich habe vergessen, WAS ICH SAGEN WOLLTE.\n• lange Aufzählungen und Nachträge mit UND ZWAR: Sie hat gewonnen, UND ZWAR HAUSHOCH.\nSo bleibt das Verb nicht zu lange verschollen. Kurze Objekte gehören davor: Ich habe den Text gelesen.', ['Niemand hat so schön geschwiegen wie Otto. (as Otto)', 'Ich habe alles Überflüssige gestrichen, und zwar zweimal. (twice, in fact)', 'Er hat allen gedankt: der Oma, dem Chef und dem Drucker. (grandma, boss, printer)']),
			exercises: [
				fill('Die Rede des Bürgermeisters hat länger gedauert _____ der Marathon.', 'als', 'Ein Vergleich steht gern hinter dem letzten Verb, so hört man es früher. Nach der Steigerung heißt es „als", nach „so" dagegen „wie".'),
				fill('Das Buffet ist schon eröffnet worden, und _____ ohne uns!', 'zwar', '„Und zwar" reicht nach dem Satzende etwas Genaueres nach. Ebenso: Ich komme, und zwar sofort.'),
				choose('Welcher Satz klingt natürlich?', 'Sie hat besser gesungen als ihr Lehrer.', ['Sie hat gesungen besser als ihr Lehrer.', 'Sie hat besser als gesungen ihr Lehrer.', 'Sie hat als ihr Lehrer gesungen besser.'], 'Nur der Vergleich darf hinter das Partizip, „besser" bleibt davor. Genauso: Er ist schneller gelaufen als ich.'),
				spot('Meine Schwester hat noch nie so viel geredet [als] heute Abend.', 'wie', 'Nach „so viel" folgt „wie", denn beide Seiten sind gleich. „Als" braucht eine Steigerung: mehr als heute.'),
				isTrue('In „Ich habe gehört, dass du eine Rede hältst" steht ein ganzer Nebensatz hinter dem Partizip.', 'Dort stört er nicht. Davor müsste man ewig auf „gehört" warten, und das Publikum ginge vielleicht.'),
				order('Deine Chefin hat einen Kanarienvogel imitiert, und es war sensationell. Lobe sie:', 'Sie | haben | schöner | gesungen | als | jeder | Vogel.')
			]
		}
	]
});
