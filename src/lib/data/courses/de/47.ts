/*
 * Assembles the German course unit on idioms as plain data: nested helper calls are evaluated once
 * when the module loads, and the value chapter() returns is the default export. The argument runs
 * from a short story through a twelve-entry word list to four lessons. Each lesson first presents
 * material under teach, built by words, tip or dialog, and then drills it with six exercises that
 * end in a sentence-ordering task. Later lessons lean on earlier ones: the fixed wording explained
 * in the second is what the mixed metaphors of the fourth break. There is no shared mutable state,
 * so edits matter only through the strings and their argument positions.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * The first six vocabulary pairs are typed again inside words() in the opening lesson, so a
 * changed translation must be changed in both places. Argument position carries meaning: choose
 * takes the right answer before the array of three wrong ones, and isFalse has null before its
 * explanation where isTrue goes straight to the text. In spot, the brackets mark the wrong word
 * and the next argument replaces it: "auf [dem] Arm" with 'den' gives "auf den Arm". Strings need
 * their single quotes, because German quotations such as „Ich drücke dir die Daumen!" close with a
 * plain double quote that would end a double-quoted literal.
 */
export default chapter({
	number: 47,
	title: 'Redensarten',
	description: 'Du verstehst nicht mehr nur Bahnhof und weißt, was an einer Redensart fest ist und was nicht.',
	icon: '🧩',
	minutes: 30,
	grammarTopics: ['Redensarten', 'feste Formen'],
	story: {
		character: 'Rafael',
		location: 'München, Wirtshaus',
		scene: '„Ich drücke dir die Daumen!", ruft der Wirt vor Rafaels Prüfung. Rafael streckt ihm dankbar beide Hände hin. Manche Dinge sollte man nicht wörtlich nehmen.',
		translation: '"I\'ll keep my fingers crossed for you!" calls the landlord before Rafael\'s exam. Rafael gratefully holds out both hands to him. Some things are best not taken literally.',
		words: [['das Wirtshaus', 'inn, pub'], ['der Wirt', 'landlord (of a pub)'], ['der Daumen', 'thumb'], ['drücken', 'to press, to squeeze'], ['strecken', 'to stretch'], ['wörtlich', 'literal, literally']]
	},
	vocabulary: [
		['die Redensart', 'idiom, saying'],
		['auf dem Schlauch stehen', 'to be slow on the uptake'],
		['nur Bahnhof verstehen', 'to understand nothing at all'],
		['die Daumen drücken', 'to keep one\'s fingers crossed'],
		['kein Blatt vor den Mund nehmen', 'to speak plainly'],
		['um den heißen Brei herumreden', 'to beat about the bush'],
		['ins Fettnäpfchen treten', 'to put one\'s foot in it'],
		['auf dem Holzweg sein', 'to be on the wrong track'],
		['jemanden auf den Arm nehmen', 'to pull someone\'s leg'],
		['der Tropfen auf den heißen Stein', 'drop in the ocean'],
		['den Löffel abgeben', 'to kick the bucket'],
		['das fünfte Rad am Wagen', 'third wheel, odd one out']
	],
	lessons: [
		{
			type: 'vocab', title: 'Nur Bahnhof?', minutes: 4, topic: 'Redensarten',
			teach: words('Reden in Bildern', [['die Redensart', 'idiom, saying'], ['auf dem Schlauch stehen', 'to be slow on the uptake'], ['nur Bahnhof verstehen', 'to understand nothing at all'], ['die Daumen drücken', 'to keep one\'s fingers crossed'], ['kein Blatt vor den Mund nehmen', 'to speak plainly'], ['um den heißen Brei herumreden', 'to beat about the bush']]),
			exercises: [
				choose('Tom erklärt die Regeln von Cricket. Amira versteht nur Bahnhof. Was heißt das?', 'Sie versteht gar nichts.', ['Sie versteht nur Englisch.', 'Sie will nach Hause fahren.', 'Sie kennt die Regeln schon.'], 'Woher das kommt, ist nicht sicher. Oft erzählt man von müden Soldaten, die 1918 nur noch an die Heimfahrt dachten.'),
				fill('Morgen habe ich Prüfung. Drückst du mir die _____?', 'Daumen', 'Wer Glück wünscht, schließt die Finger um die Daumen. Die Person steht im Dativ: Ich drücke dir die Daumen.'),
				isTrue('Wer kein Blatt vor den Mund nimmt, sagt offen seine Meinung.', 'Ein Blatt vor dem Mund würde die Worte dämpfen (muffle). Lenas Oma braucht keins: „Die Frisur war vorher besser."'),
				choose('Marek redet zehn Minuten über das Wetter, die Miete und das Leben. Eigentlich will er sich Geld leihen. Wie nennt man das?', 'um den heißen Brei herumreden', ['kein Blatt vor den Mund nehmen', 'auf dem Schlauch stehen', 'jemanden auf den Arm nehmen'], 'Eine Katze geht um den heißen Brei (porridge) und traut sich nicht. Genauso umkreist man ein heikles Thema.'),
				fill('Sag es mir noch einmal langsam, ich _____ heute auf dem Schlauch.', ['stehe', 'steh'], 'Im Schlauch (hose) fließt nichts mehr, wenn jemand daraufsteht, und im Kopf auch nicht. Wer gemeint ist, zeigt das Verb: Du stehst auf dem Schlauch.'),
				order('Deine Freundin singt heute zum ersten Mal auf einer Bühne. Schreib ihr für die ganze WG:', 'Wir | drücken | dir | ganz fest die | Daumen!')
			]
		},
		{
			type: 'mixed', title: 'Was fest ist', minutes: 5, topic: 'Feste Formen',
			teach: tip('Nicht schrauben!', 'In einer Redensart sind Artikel, Zahl und Wörter meist fest:\n• Ich verstehe nur BAHNHOF. (ohne Artikel, im Singular)\n• Er tritt INS FETTNÄPFCHEN. (immer klein, nie ins Fass)\n• Sie ist AUF DEM HOLZWEG. (nicht: auf einem Holzweg)\nFrei sind Person und Zeit: Ich bin, wir waren auf dem Holzweg. Ändert man den festen Teil, wird die Redensart wieder wörtlich.', ['Niemand kann so elegant ins Fettnäpfchen treten wie Tom. (put his foot in it)', 'Mit dieser Theorie waren wir auf dem Holzweg. (on the wrong track)', 'Zwei Euro sind nur ein Tropfen auf den heißen Stein. (a drop in the ocean)']),
			exercises: [
				fill('„Wann ist es denn so weit?", fragt Tom. Die Dame ist nicht schwanger (pregnant). Er ist ins _____ getreten.', ['Fettnäpfchen', 'Fettnaepfchen'], 'In alten Bauernhäusern, so erzählt man, stand am Ofen ein Napf mit Fett für die Stiefel. Wer hineintrat, machte sich unbeliebt.'),
				fill('Wenn du glaubst, dass ich heute noch putze, bist du auf _____ Holzweg.', 'dem', 'Auf Holzwegen holt man Holz aus dem Wald. Viele enden dort, und man kommt nirgends an. Der bestimmte Artikel ist fest: auf dem Holzweg, auf dem Schlauch.'),
				choose('Wer versteht kein Wort?', 'Ich verstehe nur Bahnhof.', ['Ich verstehe nur den Bahnhof.', 'Ich verstehe nur Bahnhöfe.', 'Ich verstehe nur am Bahnhof.'], 'Nur ohne Artikel und im Singular ist es die Redensart. Wer „nur den Bahnhof" versteht, ist vielleicht Architektin.'),
				spot('Ein Eimer Wasser gegen die Dürre ist ein Tropfen auf den [warmen] Stein.', 'heißen', 'Das Adjektiv gehört fest dazu: Nur auf dem heißen Stein ist der Tropfen sofort weg. Auch der Brei ist nie lauwarm.'),
				isTrue('In der Redensart „auf dem Holzweg sein" darf man die Person und die Zeit ändern.', 'Nur das Verb passt sich an, der Rest bleibt stehen: Gestern wart ihr auf dem Holzweg, heute bin ich es.'),
				order('Alle beschuldigen den Hund, aber du hast die Torte selbst gegessen. Sag es den Detektiven:', 'Ihr | seid | leider | auf | dem | Holzweg.')
			]
		},
		{
			type: 'mixed', title: 'Auf den Arm genommen', minutes: 5, topic: 'Wörtlich genommen',
			teach: dialog('Der Löffel', [
				['Amira', 'Karl hat gesagt, er gibt bald den Löffel ab. Wie schrecklich!', 'Karl said he\'d soon be handing in his spoon. How awful!'],
				['Tom', 'Wieso? Den hat er sich bei mir geliehen. Den Kochtopf übrigens auch.', 'Why? He borrowed it from me. The saucepan too, by the way.'],
				['Amira', 'Willst du mich auf den Arm nehmen? Das heißt doch, dass jemand stirbt!', 'Are you pulling my leg? It means that someone is dying!'],
				['Tom', 'Dann frage ich jetzt lieber nicht nach dem Topf.', 'Then I\'d better not ask about the saucepan now.']
			]),
			exercises: [
				fill('„Die U-Bahn fährt ab Montag rückwärts!" – „Ach was, du willst mich doch nur auf den _____ nehmen."', 'Arm', 'Auf den Arm nimmt man sonst kleine Kinder, und die glauben einem fast alles. Lockerer sagt man: jemanden veräppeln.'),
				choose('In einer Komödie sagt der alte Graf: „Wenn ich den Löffel abgebe, bekommt mein Papagei das Schloss." Was meint er?', 'wenn ich sterbe', ['wenn ich satt bin', 'wenn ich umziehe', 'wenn ich heirate'], 'Das Bild ist einfach: Wer nie mehr isst, braucht keinen Löffel. Auch „ins Gras beißen" hat mit dem Mittagessen nichts zu tun.'),
				fill('Das verliebte Paar flüstert, und ich halte beide Jacken. Ich bin hier das fünfte _____ am Wagen.', 'Rad', 'Ein Wagen fährt auf vier Rädern, das fünfte ist übrig. Im Englischen reicht schon das dritte: the third wheel.'),
				isFalse('„Den Löffel abgeben" passt gut in einen Brief an eine Witwe.', null, 'Die Redensart ist ein rauer Scherz. In so einem Brief schreibt man: Wir trauern mit Ihnen um Ihren Mann.'),
				spot('Otto ist mein Chef? Du nimmst mich wohl auf [dem] Arm!', 'den', '„Nehmen" zeigt eine Richtung, also Akkusativ: auf den Arm. Beim „Holzweg" ist man schon dort: auf dem Holzweg.'),
				order('Alle im Kino sind Paare, nur du bist allein mitgekommen. Beklage dich:', 'Ich | bin | hier das | fünfte | Rad | am | Wagen.')
			]
		},
		{
			type: 'mixed', title: 'Zwei Bilder, ein Unfall', minutes: 5, topic: 'Vermischte Bilder',
			teach: tip('Der Bildbruch', 'Wer zwei Redensarten mischt, baut einen Bildbruch (mixed metaphor):\n• richtig: Das schlägt dem FASS den BODEN aus. (that\'s the last straw)\n• richtig: Das setzt dem Ganzen die KRONE auf. (that beats everything)\n• gemischt: Das schlägt dem Fass die Krone ins Gesicht!\nAls Witz ist er wunderbar, als Versehen peinlich. Im Zweifel hilft ein einfaches Verb.', ['Erst zu spät, dann ohne Geld: Das setzt dem Ganzen die Krone auf! (beats everything)', 'Jetzt auch noch Mahngebühren? Das schlägt dem Fass den Boden aus! (that\'s the last straw)', 'Der Redner ruderte zurück. Einfacher: Er nahm es zurück. (backpedalled)']),
			exercises: [
				fill('Er kam zu spät, vergaß das Geschenk und aß die Torte allein. Das setzt dem Ganzen die _____ auf!', 'Krone', 'Die Krone sitzt ganz oben, höher geht es nicht. Man sagt es nur über Ärgerliches, nie als Lob.'),
				choose('In welchem Satz sind zwei Redensarten vermischt?', 'Er redet um das Fettnäpfchen herum.', ['Er steht wieder auf dem Schlauch.', 'Er ist leider auf dem Holzweg.', 'Er nimmt kein Blatt vor den Mund.'], 'Um den heißen Brei redet man herum, ins Fettnäpfchen tritt man. Wer beides mischt, steht schon mit einem Fuß darin.'),
				fill('Erst kein Strom, dann kein Wasser, und jetzt steigt die Miete. Das schlägt dem _____ den Boden aus!', 'Fass', 'Ohne Boden läuft das Fass (barrel) aus: Jetzt ist es genug. Verwandt ist der Tropfen, der das Fass zum Überlaufen bringt.'),
				spot('Die Ministerin nahm kein [Brett] vor den Mund und nannte den Plan Unsinn.', 'Blatt', 'Vor dem Mund ist es ein Blatt. Ein Brett hat man „vor dem Kopf", wenn man etwas Einfaches nicht begreift.'),
				isFalse('Ein Bildbruch entsteht, wenn man eine Redensart in die Vergangenheit setzt.', null, 'Die Zeit ist frei: Er trat ins Fettnäpfchen. Zum Bruch kommt es, wenn Teile zweier Bilder zusammenstoßen.'),
				order('Der Chef spricht seit einer Stunde von „spannenden Zeiten". Bitte ihn um Klartext:', 'Reden | Sie | bitte | nicht | um | den | heißen | Brei | herum!')
			]
		}
	]
});
