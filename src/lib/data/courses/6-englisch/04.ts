/*
 * Covers comparing things, from -er and -est to than and as … as, in a chapter literal that
 * chapter() receives and the module exports by default. Each of the first four lessons adds one
 * way to form a comparison: the short comparative, the superlative, more and most for long
 * adjectives, and the irregular good and bad. The fifth turns to the words that link the two
 * things compared, where German „als" tempts learners to write as instead of than. Wrong options
 * are often built by mixing two of these patterns, such as more excitinger, so they depend on the
 * rules in the tips and should change with them.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, spot, tip } from '$lib/data/authoring';

/**
 * Spelling answers follow the tips: a short vowel doubles the consonant (big, bigger), y turns
 * into i (heavy, heavier). Syllables alone don't decide between endings and more: boring and
 * famous have two and take more or most, while easy has two and becomes easier. The note „zwei
 * Wörter" tells learners that a gap wants more dangerous, not one word. In the Tom and Ben
 * question, „Tom isn't as tall as Ben" is correct English and wrong only because both measure 1,50
 * metres, so the prompt must keep them equal. In the boss, „[most] fastest" loses the marked word,
 * as its explanation says, and the tip's eight questions match the eight exercises.
 */
export default chapter({
	number: 4,
	title: 'Comparisons — Big, Bigger, Biggest',
	description: 'Wer ist schneller, was ist am spannendsten? Du vergleichst mit „-er" und „-est", mit „more" und „most" und mit „as … as".',
	icon: '📏',
	minutes: 35,
	grammarTopics: ['-er and -est', 'more and most', 'Irregular comparison', 'than and as … as'],
	story: {
		character: 'Mila',
		location: 'Der Saal der Rekorde',
		scene: 'In diesem Saal ist alles ein Rekord. Die längste Nudel der Welt hängt quer durch den Raum, und neben ihr steht der kleinste Regenschirm. „It\'s for a mouse", erklärt Professor Shakespeare. Noemi misst die Nudel nach: „Longer than the tower!" – „Exactly! Die Zeitmaschine will wissen, wohin: an den kältesten Tag? Zum größten Dinosaurier? Wer nicht vergleichen kann, landet irgendwo." Mila schluckt: „Dann lieber beim kleinsten Dinosaurier."',
		translation: 'In this hall everything is a record. The longest noodle in the world is hanging right across the room, and next to it is the smallest umbrella. "It\'s for a mouse," explains Professor Shakespeare. Noemi measures the noodle: "Longer than the tower!" – "Exactly! The time machine wants to know where to go: to the coldest day? To the biggest dinosaur? If you can\'t compare, you end up anywhere." Mila swallows: "Then let\'s take the smallest dinosaur."',
		words: [
			['than', 'als (beim Vergleich)'],
			['better', 'besser'],
			['worse', 'schlechter'],
			['famous', 'berühmt'],
			['heavy', 'schwer']
		]
	},
	vocabulary: [
		['tall', 'groß (bei Menschen)'],
		['heavy', 'schwer'],
		['loud', 'laut'],
		['happy', 'glücklich'],
		['famous', 'berühmt'],
		['boring', 'langweilig'],
		['exciting', 'spannend'],
		['beautiful', 'schön'],
		['better', 'besser'],
		['worse', 'schlechter'],
		['than', 'als (beim Vergleich)'],
		['as … as', 'so … wie'],
		['record', 'Rekord']
	],
	lessons: [
		{
			type: 'vocab',
			title: 'Taller, Louder, Funnier',
			minutes: 5,
			topic: 'Comparative with -er',
			teach: tip(
				'📌 Mehr davon: „-er"',
				'Kurze Adjektive steigerst du mit „-er", fast wie im Deutschen: „loud" → „louder". Geschrieben wird es wie bei „-ed": „nice" → „nicer", „big" → „bigger" (kurzer Vokal, doppelter Buchstabe), „happy" → „happier" („y" wird „i"). „Als" heißt beim Vergleich „than".',
				['Noemi is taller than me. → Noemi ist größer als ich.', 'My bag is heavier than a rock. → Meine Tasche ist schwerer als ein Stein.', 'It\'s hotter today. → Heute ist es heißer.', 'You look happier now. → Du siehst jetzt glücklicher aus.']
			),
			exercises: [
				choose('My brother is _____ than me, but I eat more pizza.', 'taller', ['tallest', 'more tall', 'tall'], '„Tall" ist kurz, also „taller". Das „than" dahinter zeigt dir, dass zwei verglichen werden.'),
				fill('An elephant is _____ than my whole class. (heavy)', ['heavier', 'Heavier'], 'Aus „y" wird „i", dann kommt „-er": „heavier". Genauso: „happy" und „happier".'),
				match('Verbinde die Adjektive:', [['heavy', 'schwer'], ['loud', 'laut'], ['happy', 'glücklich'], ['tall', 'groß']]),
				isFalse('„Größer" schreibst du auf Englisch „biger".', 'Das „i" ist kurz, darum verdoppelst du das „g": „bigger".'),
				choose('Puh, heute ist es noch heißer als gestern! Welche Form stimmt?', 'hotter', ['hoter', 'more hot', 'hottier'], '„Hot" hat einen kurzen Vokal, also doppeltes „t": „hotter". „More" brauchst du nur bei langen Adjektiven.'),
				fill('My joke was _____ than your joke. Even the teacher laughed. (funny)', ['funnier', 'Funnier'], 'Das „y" wird zu „i": „funnier". Die zwei „n" waren schon da.')
			]
		},
		{
			type: 'practice',
			title: 'The Longest Noodle in the World',
			minutes: 6,
			topic: 'Superlative with -est',
			teach: tip(
				'📌 Der Rekord: „the … -est"',
				'Mehr geht nicht? Dann nimm „-est" und stell „the" davor: „the tallest boy", „the happiest cat". Die Schreibregeln bleiben gleich: „big" → „the biggest", „nice" → „the nicest". „Der Welt" heißt „in the world", nicht „of the world".',
				['This is the oldest tree in the park. → Das ist der älteste Baum im Park.', 'Today was the coldest day. → Heute war der kälteste Tag.', 'That\'s a new record! → Das ist ein neuer Rekord!']
			),
			exercises: [
				fill('This is the _____ umbrella in the world. It\'s for mice. (small)', ['smallest', 'Smallest'], 'Kleiner geht es nicht, also „the smallest". Mit „than" würdest du nur zwei vergleichen: „smaller than".'),
				order('Baue die Frage: „Wer ist der lauteste Lehrer?"', 'Who | is | the | loudest | teacher', '„Who is the loudest teacher?" — Zum „-est" gehört das „the".'),
				choose('Die Pizza passt nicht durch die Tür. Welcher Satz ist richtig?', 'It\'s the biggest pizza in town.', ['It\'s the most big pizza in town.', 'It\'s the bigest pizza in town.', 'It\'s the most biggest pizza in town.'], '„Big" ist kurz, also „-est", und das „g" verdoppelt sich. Ein „most" kommt nicht noch dazu.'),
				isTrue('Vor einer Form wie „tallest" steht meistens „the".', { correction: 'Richtig! „The tallest", „the fastest": Den Rekord gibt es nur einmal, darum das „the".' }),
				fill('My grandma is the _____ person in our family. She laughs all day. (happy)', ['happiest', 'Happiest'], 'Aus „y" wird „i", dann kommt „-est": „the happiest person".'),
				spot('Today was the [hotest] day of the year.', 'hottest', 'Nach dem kurzen „o" steht ein doppeltes „t": „the hottest day".'),
				order('Baue den Satz: „Das ist die längste Nudel der Welt."', 'This | is | the | longest | noodle | in | the | world', '„This is the longest noodle in the world." — Für „der Welt" sagst du „in the world".')
			]
		},
		{
			type: 'practice',
			title: 'More Exciting, Most Famous',
			minutes: 6,
			topic: 'more and most',
			teach: tip(
				'📌 Lange Wörter: „more" und „most"',
				'„Beautifuller" bricht dir die Zunge. Darum bekommen lange Adjektive ein Wort davor statt einer Endung: „more exciting" (spannender), „the most exciting" (am spannendsten). Das gilt ab drei Silben und auch für „famous" und „boring". Entweder „more" oder „-er", nie beides!',
				['This book is more exciting than the film. → Dieses Buch ist spannender als der Film.', 'Who is more famous? → Wer ist berühmter?', 'It\'s the most beautiful castle. → Es ist das schönste Schloss.']
			),
			exercises: [
				choose('Turn off the TV! My book is _____ than this film. (spannender)', 'more exciting', ['excitinger', 'most exciting', 'more excitinger'], '„Exciting" hat drei Silben, also „more exciting". „Most" wäre schon der Rekord.'),
				fill('A lion is _____ than a goldfish. (dangerous, zwei Wörter)', ['more dangerous', 'More dangerous'], '„Dangerous" ist lang, darum steht „more" davor. Bei „strong" würde „stronger" reichen.'),
				isFalse('„A horse is more faster than a cow" ist richtig.', 'Entweder „more" oder „-er": „A horse is faster than a cow."'),
				spot('This is the [beautifulest] garden in England.', 'most beautiful', '„Beautiful" hat drei Silben, also „the most beautiful garden".'),
				order('Baue den Satz: „Katzen sind interessanter als Hausaufgaben."', 'Cats | are | more | interesting | than | homework', '„Cats are more interesting than homework." — „More" steht vor dem langen Adjektiv, „than" dahinter.'),
				fill('He is the _____ singer in the world, but only in his own shower. (famous, zwei Wörter)', ['most famous', 'Most famous'], '„Famous" steigerst du mit „more" und „most": „the most famous singer".')
			]
		},
		{
			type: 'practice',
			title: 'Good, Better, Best',
			minutes: 6,
			topic: 'Irregular comparison',
			teach: tip(
				'📌 Zwei, die aus der Reihe tanzen',
				'„Gut" wird im Deutschen zu „besser", nicht zu „guter". Im Englischen ist es genauso: „good", „better", „the best". Das Gegenteil ist noch verrückter: „bad", „worse", „the worst". Diese sechs Wörter lernst du einfach auswendig, am besten laut.',
				['Your idea is better than my idea. → Deine Idee ist besser als meine.', 'The weather was worse yesterday. → Das Wetter war gestern schlechter.', 'You are the best! → Du bist der Beste!']
			),
			exercises: [
				choose('Ergänze: „My pancakes are good, but Grandpa\'s are _____."', 'better', ['gooder', 'more good', 'best'], '„Good" wird zu „better". „Best" bräuchte ein „the" davor: „Grandpa\'s are the best."'),
				fill('That was the _____ joke of the year. Nobody laughed. (bad)', ['worst', 'Worst'], 'Schlechter geht es nicht: „the worst joke". „Worse" wäre nur „schlechter".'),
				order('Baue den Satz: „Mein Englisch ist besser als mein Gesang."', 'My | English | is | better | than | my | singing', '„My English is better than my singing." — Nach „better" steht „than" für „als".'),
				isFalse('„Bad" steigerst du so: „bad, badder, baddest".', '„Bad" ist unregelmäßig: „bad, worse, worst".'),
				match('Verbinde die Formen:', [['better', 'besser'], ['the best', 'am besten'], ['worse', 'schlechter'], ['the worst', 'am schlechtesten']]),
				spot('Her plan was [gooder] than my plan.', 'better', '„Good" bekommt kein „-er", sondern wird zu „better": „Her plan was better than my plan."'),
				fill('This is the _____ day of my life! I found ten euros in my old jacket. (good)', ['best', 'Best'], 'Besser geht es nicht, also „the best day". Die Reihe heißt „good, better, best".')
			]
		},
		{
			type: 'mixed',
			title: 'As Old As My Dog',
			minutes: 6,
			topic: 'than and as … as',
			teach: tip(
				'📌 Größer als, so groß wie',
				'Sind zwei verschieden, nimmst du „than": „taller than you". Sind sie gleich, nimmst du „as … as": „as tall as you" (so groß wie du). Mit „not" wird daraus „nicht so … wie". Achtung, Falle: „Als" klingt wie „as", heißt beim Vergleich aber „than"!',
				['I\'m older than you.', 'I\'m as old as you.', 'I\'m not as old as you.', 'The film was as boring as a grey wall.']
			),
			exercises: [
				match('Im Deutschen sagst du es genauso! Verbinde die Vergleiche:', [['as white as', 'snow'], ['as slow as', 'a snail'], ['as big as', 'a house'], ['as sweet as', 'honey']]),
				fill('My sister is younger _____ me, but she is the boss. (als)', ['than', 'Than'], 'Nach „younger" heißt „als" immer „than". „As" lockt dich, weil es so ähnlich klingt.'),
				choose('Tom und Ben sind beide genau 1,50 Meter groß. Welcher Satz stimmt?', 'Tom is as tall as Ben.', ['Tom is as tall than Ben.', 'Tom is as taller as Ben.', 'Tom isn\'t as tall as Ben.'], 'Beide sind gleich groß, also „as tall as", zweimal „as" und „tall" ohne „-er". Mit „isn\'t" wäre Tom kleiner.'),
				order('Baue den Satz: „Mein Hund ist so alt wie ich."', 'My | dog | is | as | old | as | me', '„My dog is as old as me." — Das Adjektiv steht zwischen den beiden „as".'),
				isTrue('„Not as big as" heißt „nicht so groß wie".', { correction: 'Richtig! „A mouse is not as big as a cat" heißt: Die Maus ist kleiner.' }),
				fill('A bike isn\'t as fast _____ a train. (wie)', ['as', 'As'], 'Zum ersten „as" gehört ein zweites: „as fast as". Das Adjektiv bleibt dabei ohne „-er".'),
				spot('My bag is heavier [as] your bag.', 'than', 'Nach „-er" steht „than": „heavier than your bag". „As" passt nur zu „as heavy as".')
			]
		},
		{
			type: 'boss',
			title: 'Boss: The Hall of Records',
			minutes: 8,
			topic: 'Comparison Boss',
			teach: tip('🏆 The Hall of Records', 'Die Nudel reißt, und der Professor steht bis zu den Knien in Spaghetti. „Never mind! Wir brauchen sofort einen neuen Rekord. Who is the best at comparing?" Er poliert einen Pokal, der größer ist als Mila. „Acht Fragen ohne Fehler: Das hat in diesem Turm noch niemand geschafft." – „Noch niemand?", fragt Noemi. „Gut. Das ist der spannendste Teil."'),
			exercises: [
				fill('The professor\'s new hat is _____ than the door. Ouch! (big)', ['bigger', 'Bigger'], '„Than" zeigt den Vergleich, und das kurze „i" verdoppelt das „g": „bigger".'),
				choose('Ergänze: „The blue whale is the _____ animal in the world."', 'heaviest', ['heavier', 'most heavy', 'heavyest'], 'Es geht um den Rekord, also „the heaviest". Das „y" wird dabei zu „i".'),
				order('Baue den Satz: „Das ist der langweiligste Rekord von allen."', 'This | is | the | most | boring | record | of | all', '„This is the most boring record of all." — „Boring" steigerst du mit „most".'),
				match('Verbinde jedes Adjektiv mit seiner Steigerung:', [['bad', 'worse'], ['big', 'bigger'], ['busy', 'busier'], ['beautiful', 'more beautiful']]),
				spot('Mila is the [most] fastest runner in her class.', '', '„Fastest" ist schon der Superlativ. Das „most" ist also zu viel und fällt weg: „the fastest runner".'),
				isFalse('„Der Professor ist älter als Mila" heißt „The professor is older as Mila".', 'Nach „older" steht „than": „The professor is older than Mila."'),
				fill('The test was _____ than I thought. I finished it in ten minutes! (easy)', ['easier', 'Easier'], 'Aus „y" wird „i": „easier". Trotz zweier Silben braucht „easy" kein „more".'),
				order('Baue den Satz: „Du bist besser als ich."', 'You | are | better | than | me', '„You are better than me." — Das hört sogar ein Professor gern.')
			]
		}
	]
});
