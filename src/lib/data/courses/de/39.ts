/*
 * Covers talking about novels and films, and uses them to practise comparisons with something that
 * is not so. The story sentence "als hätte sie nie etwas anderes getan" shows the hardest pattern
 * at the start, and the lessons work up to it. Book and film words lead in, als ob with the verb
 * at the end comes next, a cinema dialogue brings the remaining film vocabulary, and the last
 * lesson drops ob. That step is explained by rewriting als ob sentences, so it presupposes the
 * second lesson.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

export default chapter({
	number: 39,
	title: 'Bücher und Filme',
	description: 'Du erzählst von Romanen und Filmen und vergleichst mit „als ob", was gar nicht stimmt.',
	icon: '🎬',
	minutes: 30,
	grammarTopics: ['als ob', 'als + Konjunktiv II'],
	story: {
		character: 'Rafael',
		location: 'München, Kino in Schwabing',
		scene: 'Die Heldin repariert ihr Rad, als hätte sie nie etwas anderes getan. „So hält die Kette nie!", ruft Rafael. Das ganze Kino dreht sich um.',
		translation: 'The heroine repairs her bike as if she had never done anything else. "The chain will never hold like that!" shouts Rafael. The whole cinema turns round.',
		words: [['die Heldin', 'heroine'], ['die Leinwand', 'screen (cinema)'], ['die Reihe', 'row'], ['flüstern', 'to whisper'], ['sich umdrehen', 'to turn round'], ['die Eintrittskarte', 'ticket']]
	},
	vocabulary: [
		['der Roman', 'novel'],
		['die Handlung', 'plot'],
		['die Verfilmung', 'film adaptation'],
		['die Hauptrolle', 'leading role'],
		['die Schauspielerin', 'actress'],
		['die Figur', 'character, figure'],
		['wirken', 'to seem, to have an effect'],
		['die Fortsetzung', 'sequel'],
		['der Untertitel', 'subtitle'],
		['die Spannung', 'suspense, tension'],
		['enttäuschend', 'disappointing'],
		['vergleichen', 'to compare']
	],
	lessons: [
		{
			type: 'vocab', title: 'Vom Buch ins Kino', minutes: 4, topic: 'Romane und Filme',
			teach: words('Eine gute Geschichte', [['der Roman', 'novel'], ['die Handlung', 'plot'], ['die Verfilmung', 'film adaptation'], ['die Hauptrolle', 'leading role'], ['die Schauspielerin', 'actress'], ['die Figur', 'character, figure']]),
			exercises: [
				choose('Millionen haben das Buch gelesen, und jetzt läuft die Geschichte im Kino. Was ist der Film?', 'eine Verfilmung', ['eine Fortsetzung', 'eine Übersetzung', 'eine Ausstellung'], 'Mit ver- macht man oft etwas zu etwas: Das Buch wird zum Film. Wer sein Zimmer verschönert, macht es schöner.'),
				fill('Der _____ hat 900 Seiten, und Lena schläft seit Mai jeden Abend auf Seite zwölf ein. (novel)', 'Roman', 'Ein Roman ist eine lange, erfundene Geschichte. „Die Novelle" gibt es auch, aber sie ist viel kürzer.'),
				isTrue('Die Handlung eines Films ist das, was in der Geschichte passiert.', 'Das Wort kommt von „handeln": Der Film handelt von einem Diebstahl. In einer Buchhandlung kauft man dagegen Bücher.'),
				choose('Sie ist in jeder Szene zu sehen, und ihr Name steht ganz groß auf dem Plakat. Was spielt sie?', 'die Hauptrolle', ['die Nebenrolle', 'die Gastrolle', 'die Filmmusik'], '„Haupt-" heißt, dass etwas am wichtigsten ist, wie bei der Hauptstadt oder beim Hauptgericht.'),
				fill('Meine liebste _____ im Buch ist der Kapitän, der Angst vor Wasser hat. (character)', ['Figur', 'Romanfigur', 'Person', 'Gestalt'], 'Menschen in Geschichten sind Figuren. „Der Charakter" ist eher die Art eines Menschen: Sie hat einen guten Charakter.'),
				order('Im Film hat eine Frau eine traurige Königin gespielt, und du musstest weinen. Lobe sie:', 'Die | Schauspielerin | war | einfach | großartig!')
			]
		},
		{
			type: 'mixed', title: 'Otto spielt Theater', minutes: 5, topic: 'als ob',
			teach: tip('Es scheint nur so', '„Als ob" (as if) vergleicht mit etwas, was nicht stimmt. Das Verb steht am Ende im Konjunktiv II.\n• sein und haben: als ob er krank WÄRE, als ob er Zeit HÄTTE\n• die meisten Verben: als ob er SCHLAFEN WÜRDE\n• Vergangenheit: als ob er nichts GEGESSEN HÄTTE\nOft steht davor „so tun" (to pretend): Er tut so, als ob …', ['Otto tut so, als ob er schlafen würde. (pretends to be asleep)', 'Die Figur wirkt, als ob sie traurig wäre. (seems as if she were sad)', 'Tom redet, als ob er den Film gedreht hätte. (as if he had made the film)']),
			exercises: [
				fill('Marek tut so, als _____ er den Roman gelesen hätte. Er kennt aber nur das Plakat.', ['ob', 'wenn'], 'Das Verb „hätte" steht am Ende, also fehlt „ob". Man hört auch „als wenn".'),
				fill('Karl tanzt, als ob er zwanzig _____, und am nächsten Tag liegt er im Bett. (sein)', ['wäre', 'waere', 'sei'], 'Karl ist achtzig, der Vergleich stimmt also nicht: Konjunktiv II. Mit „haben" hieße es: Er tanzt, als ob er Flügel hätte.'),
				choose('Nora kennt das Ende des Krimis, will Tom aber den Spaß nicht verderben (spoil). Was macht sie?', 'Sie tut so, als ob sie es nicht wüsste.', ['Sie tut so, als ob sie es wüsste.', 'Sie liest ihm die letzte Seite vor.', 'Sie sagt ihm, wer der Täter ist.'], 'Nora spielt Theater: In Wahrheit weiß sie alles. „Wüsste" ist der Konjunktiv II von „wissen".'),
				spot('Der alte Mann schaute mich an, als [dass] er mich kennen würde.', 'ob', 'Ein Vergleich mit etwas, was nicht stimmt, beginnt mit „als ob". „Dass" steht nach Verben wie „glauben": Er glaubt, dass er mich kennt.'),
				isFalse('„Sie tut so, als ob sie krank wäre" heißt: Sie liegt mit Fieber im Bett.', null, '„So tun, als ob" heißt to pretend: Sie ist gesund. Vielleicht ist heute Putztag.'),
				order('Die Katze hat gerade gefressen und schreit schon wieder. Erklär es dem Besuch:', 'Sie | tut | so, | als | ob | sie | verhungern | würde.')
			]
		},
		{
			type: 'mixed', title: 'Ein Hut im Kino', minutes: 5, topic: 'Über Filme reden',
			teach: dialog('Wie war der Film?', [
				['Tom', 'Die Fortsetzung war enttäuschend. Ich habe kein Wort verstanden!', 'The sequel was disappointing. I didn\'t understand a word!'],
				['Amira', 'Der Film ist ja auch auf Finnisch. Gab es keine Untertitel?', 'Well, the film is in Finnish. Weren\'t there any subtitles?'],
				['Tom', 'Doch, aber vor mir saß ein Mann mit einem riesigen Hut.', 'There were, but a man in a huge hat was sitting in front of me.'],
				['Amira', 'Das war Karl. Er hat mir gerade von der tollen Spannung erzählt.', 'That was Karl. He has just told me about the great suspense.']
			]),
			exercises: [
				fill('Der erste Teil war so gut, dass ich schon Karten für die _____ gekauft habe. (sequel)', 'Fortsetzung', '„Fortsetzen" heißt to continue. Am Ende einer Folge liest man oft: Fortsetzung folgt.'),
				choose('Im Film sprechen alle Finnisch, aber unten auf der Leinwand kannst du mitlesen. Was liest du?', 'die Untertitel', ['die Schlagzeilen', 'das Drehbuch', 'die Rezension'], 'Sie stehen unter dem Bild, und im Plural ändert sich das Wort nicht: der Untertitel, die Untertitel.'),
				fill('Alle hatten das Buch gelobt, aber ich fand es _____ und habe es verschenkt. (disappointing)', ['enttäuschend', 'enttaeuschend'], 'Das ist das Partizip I von „enttäuschen" (to disappoint). So sind auch „spannend" und „überraschend" entstanden.'),
				isFalse('Ein Krimi ohne Spannung hält dich die ganze Nacht wach.', null, 'Spannung heißt, dass du unbedingt wissen willst, wie es weitergeht. Ohne sie schläfst du bald ein.'),
				spot('Man sollte einen Film nicht immer [zu] dem Buch vergleichen.', 'mit', 'Im Englischen geht auch to, im Deutschen nur „mit" und Dativ. Geschwister kennen den Satz: Vergleich mich nicht immer mit ihr!'),
				order('Deine Freundin kennt den Roman und die Verfilmung. Frag sie nach ihrem Urteil:', 'Was | hat | dir | besser | gefallen?')
			]
		},
		{
			type: 'mixed', title: 'Als wäre nichts gewesen', minutes: 5, topic: 'als + Konjunktiv II',
			teach: tip('Auch ohne „ob"', 'Lässt man „ob" weg, rückt das Verb direkt hinter „als":\n• Er schaut, als ob er ein König WÄRE. = Er schaut, als WÄRE er ein König.\n• Sie lacht, als ob sie gewonnen HÄTTE. = Sie lacht, als HÄTTE sie gewonnen.\nSo erzählen viele Romane. Oft stehen davor „aussehen", „klingen", „wirken" oder „sich fühlen".', ['Der Held sieht aus, als hätte er drei Tage nicht geschlafen. (looks as if he hadn\'t slept)', 'Die Musik klingt, als käme sie aus dem Keller. (as if it came)', 'Ich fühle mich, als könnte ich fliegen. (as if I could fly)']),
			exercises: [
				fill('Du bist ganz blass! Du siehst aus, als _____ du einen Geist gesehen. (haben)', ['hättest', 'haettest'], 'Ohne „ob" steht das Verb gleich nach „als", und zu „du" gehört „hättest". Wer rot im Gesicht ist, sieht aus, als wäre er gerannt.'),
				fill('Im Film bellt ein Hund. Otto antwortet, als _____ der Hund im Zimmer. (sein)', ['wäre', 'waere', 'sei'], 'Der Hund ist nur auf dem Bildschirm, also Konjunktiv II. Mit „ob" heißt es: als ob er im Zimmer wäre.'),
				choose('Der Kommissar nahm sich einen Keks und setzte sich, _____', 'als wäre er hier zu Hause.', ['als er wäre hier zu Hause.', 'als ob wäre er hier zu Hause.', 'als ob er wäre hier zu Hause.'], 'Entweder „als" mit dem Verb direkt danach oder „als ob" mit dem Verb am Ende: als ob er hier zu Hause wäre.'),
				order('Dein Roman beginnt in einer Straße ohne Licht und ohne Menschen. Beschreib die Stille:', 'Es | war, | als | würde | die Stadt | schlafen.'),
				spot('Der Brief klang, als [hat] ein Kind ihn geschrieben.', 'hätte', 'Nach „als" folgt bei so einem Vergleich sofort der Konjunktiv II: als hätte, als wäre, als könnte.'),
				isTrue('„Sie lachte, als hätte sie gewonnen" und „als ob sie gewonnen hätte" sagen dasselbe.', 'Nur der Platz des Verbs ändert sich. Ob sie wirklich gewonnen hat? Wahrscheinlich nicht.')
			]
		}
	]
});
