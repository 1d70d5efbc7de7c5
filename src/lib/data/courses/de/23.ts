import { chapter, choose, dialog, fill, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * Hints such as "(sein → Konjunktiv I)" keep a blank to one answer; without them "ist" would also
 * fit after "Otto". In spot(), the brackets mark the wrong word and the second argument replaces
 * it: "er [kann] heute nicht singen" becomes "er könne heute nicht singen". The neighbouring "er
 * sei" and "er habe" must stay correct, since they show the pattern that the marked verb breaks.
 * For the thief, "ich sei" misses the pronoun change, "er bin" misses the verb change, and only
 * "er sei" has both. Negated statements such as "stehen keine Anführungszeichen" still belong in
 * isTrue(), because the whole sentence holds.
 */
export default chapter({
	number: 23,
	title: 'Medien und Nachrichten',
	description: 'Du liest, hörst und prüfst Nachrichten und gibst in indirekter Rede wieder, was andere sagen.',
	icon: '📰',
	minutes: 25,
	grammarTopics: ['Konjunktiv I: sei, habe, werde, könne', 'Indirekte Rede'],
	story: {
		character: 'Rafael',
		location: 'München, Funkhaus',
		scene: 'Im Funkhaus sieht Rafael, wie Nachrichten gemacht werden. Eine Reporterin erklärt ihm, ohne indirekte Rede könne man nicht berichten. Das sei ganz einfach!',
		translation: 'At the broadcasting house, Rafael sees how news is made. A reporter explains to him that you can\'t report without indirect speech. It\'s very simple, she says!',
		words: [['die Nachricht', 'news item, message'], ['berichten', 'to report'], ['die Reporterin', 'reporter (female)'], ['die Berichterstattung', 'reporting, coverage'], ['behaupten', 'to claim'], ['die Quelle', 'source']]
	},
	vocabulary: [
		['die Nachrichten', 'news'],
		['die Zeitung', 'newspaper'],
		['die Zeitschrift', 'magazine'],
		['der Artikel', 'article'],
		['die Schlagzeile', 'headline'],
		['der Bericht', 'report'],
		['die Sendung', 'programme, broadcast'],
		['die Talkshow', 'talk show'],
		['das soziale Netzwerk', 'social network'],
		['der Podcast', 'podcast']
	],
	lessons: [
		{
			type: 'vocab', title: 'Zeitung oder Podcast?', minutes: 4, topic: 'Medien',
			teach: words('Die Medien', [['die Nachrichten', 'news'], ['die Zeitung', 'newspaper'], ['die Zeitschrift', 'magazine'], ['der Artikel', 'article'], ['die Schlagzeile', 'headline'], ['der Bericht', 'report']]),
			exercises: [
				choose('Was bedeutet „die Schlagzeile"?', 'headline', ['deadline', 'guideline', 'outline'], '„Die Zeile" ist eine Linie Text, und „schlagen" heißt to hit: Diese Zeile soll dich sofort treffen. Auch „der Schlager" ist ein Hit.'),
				fill('Beim Kochen höre ich gern einen _____ über Tiere. Die neue Folge (episode) kommt jeden Freitag auf mein Handy.', 'Podcast', 'Viele Wörter aus dem Englischen sind im Deutschen maskulin: der Podcast, der Computer, der Job.'),
				isTrue('Eine Zeitung erscheint oft jeden Tag, eine Zeitschrift meistens jede Woche oder jeden Monat.', 'Der Anfang ist gleich, aber „die Zeitung" ist newspaper und „die Zeitschrift" magazine. Am Kiosk gibt es beide.'),
				choose('Fünf Leute sitzen im Fernsehen auf Sofas, diskutieren und unterbrechen sich (interrupt each other). Was für eine Sendung ist das?', 'eine Talkshow', ['ein Krimi', 'ein Wetterbericht', 'eine Kochshow'], '„Die Sendung" ist alles, was im Radio oder Fernsehen läuft. Das Verb ist „senden": Der Sender sendet eine Sendung.'),
				fill('Auf Seite drei steht ein langer _____ über unser neues Stadion. (article)', ['Artikel', 'Zeitungsartikel'], 'Das Wort hat zwei Bedeutungen: ein Text in der Zeitung und „der, die, das" in der Grammatik. Beide sind maskulin: der Artikel.'),
				order('Deine Kollegin weiß immer, was in der Welt passiert. Frag sie, wie sie das macht:', 'Liest | du | jeden | Tag | Zeitung?')
			]
		},
		{
			type: 'mixed', title: 'Er sagt, er sei krank', minutes: 5, topic: 'Konjunktiv I',
			teach: tip('Der Konjunktiv I', 'Mit dem Konjunktiv I berichtet man, was andere sagen. So zeigt man: Das sind nicht meine Worte.\n• sein: er/sie SEI\n• haben: er/sie HABE\n• werden: er/sie WERDE\n• können: er/sie KÖNNE', ['Marek behauptet, er sei immer pünktlich. (claims that he is always on time)', 'Die Ärztin sagt, sie habe morgen Zeit. (says that she has time)', 'Im Radio heißt es, es werde bald schneien. (it will snow)']),
			exercises: [
				fill('Frau Huber sagt, Otto _____ seit heute auf Diät. Otto weiß noch nichts davon. (sein → Konjunktiv I)', 'sei', 'Das sind die Worte von Frau Huber, und das zeigt der Konjunktiv I: er ist, er sei. „Sein" ist das einzige Verb, bei dem hier kein -e am Ende steht.'),
				fill('Herr Krause sagt, er _____ für alles ein Formular. (haben → Konjunktiv I)', 'habe', 'Man nimmt den Stamm „hab-" und ein -e: er habe. Nach diesem Muster gehen fast alle Verben: er komme, er wisse, er müsse.'),
				fill('Im Wetterbericht heißt es, am Samstag _____ die Sonne scheinen. Lena packt den Regenschirm ein. (werden → Konjunktiv I)', 'werde', 'Auch die Zukunft kann man berichten: Aus „Die Sonne wird scheinen" wird „Die Sonne werde scheinen".'),
				choose('Wie heißt der Konjunktiv I von „sie kann"?', 'sie könne', ['sie könnte', 'sie können', 'sie kenne'], 'Der Konjunktiv I kommt vom Infinitiv: können, sie könne. „Sie könnte" ist Konjunktiv II, wie „sie hätte".'),
				spot('Der Sänger sagt, er sei müde, er habe Halsschmerzen und er [kann] heute nicht singen.', 'könne', 'Alles berichtet hier, was der Sänger sagt: er sei, er habe, also auch „er könne". „Kann" fällt aus der Reihe.'),
				isTrue('Im Satz „Tom sagt, er habe gewonnen" ist nicht sicher, ob Tom wirklich gewonnen hat.', 'Der Konjunktiv I gibt nur wieder, was Tom sagt. Deshalb liest man ihn oft in der Zeitung: Der Minister sagt, er sei gesund.')
			]
		},
		{
			type: 'mixed', title: 'Stimmt das wirklich?', minutes: 5, topic: 'Nachrichten prüfen',
			teach: dialog('Schokolade macht schlau', [
				['Julia', 'Hast du den Bericht gelesen? Schokolade mache schlau!', 'Have you read the report? It says chocolate makes you clever!'],
				['Tobias', 'Wer sagt das? In sozialen Netzwerken stehen viele falsche Meldungen.', 'Who says so? There are lots of false reports on social networks.'],
				['Julia', 'Du hast recht, man muss immer mehrere Quellen lesen.', 'You\'re right, you should always read several sources.'],
				['Tobias', 'Genau. Gib mir die Schokolade, ich prüfe das!', 'Exactly. Give me the chocolate, I\'ll check it!']
			]),
			exercises: [
				fill('Woher weißt du das? Nenn mir bitte deine _____! (source)', ['Quelle', 'Quellen'], 'Aus einer Quelle kommt Wasser oder eine Information. Eine gute Quelle sagt, wer etwas wann gesehen hat.'),
				choose('Im Netz steht: „Schokolade macht schlau!" Was machst du am besten zuerst?', 'Ich lese noch andere Quellen.', ['Ich schicke es allen Freunden.', 'Ich lese nur die Schlagzeile.', 'Ich glaube dem schönsten Foto.'], 'Wenn mehrere Quellen das Gleiche berichten, stimmt eine Nachricht eher. Eine Schlagzeile allein will vor allem deinen Klick.'),
				fill('Eine Nachbarin schreibt, die Schule _____ morgen geschlossen. Stimmt das? (sein → Konjunktiv I)', 'sei', 'Mit „sei" sagst du: Das schreibt sie, ich selbst weiß es nicht. „Die Schule ist geschlossen" klingt dagegen sicher.'),
				isTrue('In sozialen Netzwerken kann jeder etwas schreiben, auch wenn es nicht stimmt.', 'Bei einer Zeitung prüft die Redaktion (editorial team) die Artikel. Im Netz musst du das oft selbst machen.'),
				spot('Im Bericht steht, der Zoo sei geschlossen, ein Affe [hat] den Schlüssel und niemand könne ihn fangen.', 'habe', 'Der ganze Satz gibt den Bericht wieder: der Zoo sei, niemand könne, also auch „der Affe habe".'),
				order('Dein Onkel liest nur die Schlagzeilen und ist immer wütend (angry). Gib ihm einen Rat:', 'Lies | doch | auch | den | Artikel!')
			]
		},
		{
			type: 'mixed', title: 'Was die Zeitung schreibt', minutes: 5, topic: 'Indirekte Rede',
			teach: tip('Aus „ich" wird „er"', 'Verben wie „sagen", „erklären", „berichten" und „behaupten" (to claim) zeigen: Jetzt kommt indirekte Rede. Das Verb steht im Konjunktiv I, und das Pronomen wechselt.', ['Der Koch behauptet: „Ich bin der Beste." → Der Koch behauptet, er sei der Beste.', 'Amira erklärt: „Ich habe keine Zeit." → Amira erklärt, sie habe keine Zeit.', 'Die Zeitung berichtet, der Minister werde bald heiraten. (will soon get married)']),
			exercises: [
				fill('Frau Keller erklärt, sie _____ heute noch keinen Kaffee getrunken. (haben → Konjunktiv I)', 'habe', 'Sie hat gesagt: „Ich habe noch keinen getrunken." Im Perfekt steht nur „haben" oder „sein" im Konjunktiv: Er sei gekommen.'),
				fill('Die Zeitung berichtet, der neue Zug _____ 400 Kilometer pro Stunde fahren. (können → Konjunktiv I)', ['könne', 'koenne'], 'Die Zahl kommt von anderen, also berichtet die Zeitung mit „könne". Getestet hat sie den Zug nicht.'),
				choose('Ein Mann sagt zur Polizei: „Ich bin kein Dieb (thief)." Was steht am nächsten Tag in der Zeitung?', 'Der Mann sagt, er sei kein Dieb.', ['Der Mann sagt, ich sei kein Dieb.', 'Der Mann sagt, er bin kein Dieb.', 'Der Mann sagt, er seid kein Dieb.'], 'Zwei Dinge wechseln: Aus „ich" wird „er", und aus „bin" wird „sei". Mit „ich" würde die Zeitung über sich selbst sprechen.'),
				spot('Die Polizei berichtet, der Dackel habe eine Wurst im Maul, er [ist] sehr schnell und er könne Türen öffnen.', 'sei', 'Der Satz gibt wieder, was die Polizei sagt: er habe, er könne, also auch „er sei".'),
				order('Marek ruft aus dem Bus an: „Ich bin gleich da!" Gib seine Worte an Lena weiter:', 'Marek | sagt, | er | sei | gleich | da.'),
				isTrue('In der indirekten Rede stehen keine Anführungszeichen (quotation marks).', 'Sie zeigen die genauen Worte: Er sagt: „Ich komme." In der indirekten Rede zeigt das der Konjunktiv: Er sagt, er komme.')
			]
		}
	]
});
