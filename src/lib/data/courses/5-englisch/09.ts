/*
 * Builds the ninth chapter of the course, a market visit that brings together clothes, colours,
 * the numbers from 20 to 100 and shop dialogues. As the module loads, the nested helper calls
 * produce the cards and exercises, and `chapter` wraps the resulting object for the default
 * export. The shopping lesson depends on the three before it, since its sentences combine a
 * garment, a colour and a price, and the boss lesson repeats that mix. One rule runs through the
 * whole chapter: "trousers" and "jeans" are plural in English, so their sentences need "are" where
 * German has "ist". `isTrue` is imported as well because one shopping statement is correct.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, tip } from '$lib/data/authoring';

/**
 * Number exercises play on German saying the unit first: "sixty-two" is 60 + 2 = 62, and the wrong
 * answer 26 is what a German reading order gives. The pair 45 and 54 sets the same trap, and the
 * sorting task needs its words stored in ascending order: 20, 31, 45, 54, 90. A `fill` answer list
 * holds each accepted variant, so "colour" and "color" both appear, and "ninety nine" is listed
 * although the card teaches the hyphen. Here `order` may take its explanation as a plain string,
 * or as an object when a `topic` goes with it. Apostrophes inside these single-quoted strings need
 * a backslash, or the string ends early.
 */
export default chapter({
	number: 9,
	title: 'Shopping and Clothes',
	description: 'Du lernst Kleidung und Farben auf Englisch und kaufst damit richtig ein. Für die Preise kommen die Zahlen von 20 bis 100 dazu.',
	icon: '🛍️',
	minutes: 30,
	grammarTopics: ['Clothes vocabulary', 'Colours', 'Shopping dialogues', 'Numbers 20-100'],
	story: {
		character: 'Mila',
		location: 'English Tower, 9. Stock',
		scene: 'Mila macht die Tür zum neunten Stock auf und steht mitten auf einem bunten Markt. Überall hängen Kleider, gelb, lila, knallrot. Hinter einem Stand winkt Professor Shakespeare. Er trägt einen rosa Pullover, eine grüne Hose und drei Hüte übereinander. „Welcome to my market! Hier lernt ihr, auf Englisch einzukaufen. Aber Vorsicht: No words, no clothes!" Deniz zeigt auf den obersten Hut: „Wie viel kostet der?" – „In English, please!"',
		translation: 'Mila opens the door to the ninth floor and stands in the middle of a colourful market. There are clothes everywhere, yellow, purple, bright red. Professor Shakespeare is waving from behind a stall. He is wearing a pink jumper, green trousers and three hats on top of each other. "Welcome to my market! Here you\'ll learn to go shopping in English. But be careful: no words, no clothes!" Deniz points to the highest hat: "Wie viel kostet der?" – "In English, please!"',
		words: [
			['trousers', 'Hose'],
			['jumper', 'Pullover / Pulli'],
			['How much is it?', 'Wie viel kostet es?'],
			['yellow', 'gelb'],
			['forty', 'vierzig']
		]
	},
	vocabulary: [
		['T-shirt', 'T-Shirt'],
		['jumper', 'Pullover / Pulli'],
		['trousers', 'Hose'],
		['jeans', 'Jeans'],
		['dress', 'Kleid'],
		['skirt', 'Rock'],
		['jacket', 'Jacke'],
		['shoes', 'Schuhe'],
		['socks', 'Socken'],
		['hat', 'Hut / Mütze'],
		['red', 'rot'],
		['blue', 'blau'],
		['green', 'grün'],
		['yellow', 'gelb'],
		['black', 'schwarz'],
		['white', 'weiß'],
		['brown', 'braun'],
		['grey', 'grau'],
		['pink', 'rosa'],
		['purple', 'lila / violett'],
		['How much is it?', 'Wie viel kostet es?'],
		['It\'s ...', 'Es kostet ...'],
		['Can I help you?', 'Kann ich dir helfen?'],
		['I\'d like ...', 'Ich hätte gern ...'],
		['cheap', 'billig'],
		['expensive', 'teuer']
	],
	lessons: [
		{
			type: 'vocab',
			title: 'Clothes in My Wardrobe',
			minutes: 5,
			topic: 'Clothes',
			teach: tip(
				'📌 Kleidung auf Englisch',
				'„Trousers" (Hose) und „jeans" gibt es nur in der Mehrzahl, denn sie haben zwei Beine: „My trousers are new." Bei Schuhen und Socken zählst du: „one shoe" ist ein Schuh, „a pair of shoes" ein Paar. Der Pullover heißt in England „jumper". Was jemand gerade anhat, sagst du mit „is wearing".',
				['My jeans are old. → Meine Jeans ist alt. (im Englischen „are"!)', 'one sock, two socks → eine Socke, zwei Socken', 'a T-shirt and a skirt → ein T-Shirt und ein Rock', 'Mila is wearing a dress. → Mila trägt ein Kleid.', 'a warm jumper → ein warmer Pullover (britisch)']
			),
			exercises: [
				match('Verbinde die Kleidung.', [['trousers', 'Hose'], ['skirt', 'Rock'], ['dress', 'Kleid'], ['jacket', 'Jacke'], ['hat', 'Hut']]),
				choose('Mila sucht ihren Rock. Wonach fragt sie auf Englisch?', 'skirt', ['shirt', 'rock', 'short'], '„Skirt" ist der Rock, „shirt" das Hemd: Ein Buchstabe macht den Unterschied. „Rock" ist im Englischen ein Felsen.'),
				fill('Help! The dog is eating my _____! (Schuhe)', ['shoes', 'Shoes'], '„Shoe" schreibst du mit „oe", aber du hörst nur „schuh". Zwei davon sind „shoes".'),
				isFalse('„Meine Hose ist blau" heißt „My trousers is blue".', 'Es heißt „My trousers are blue". „Trousers" ist immer Mehrzahl, auch wenn du nur eine Hose anhast.'),
				choose('Emmas Oma in London strickt einen „jumper". Was bekommt Emma?', 'einen Pullover', ['einen Springer', 'eine Jacke', 'einen Schal'], 'Ein „jumper" ist ein Pullover. Springen („jump") kann er nicht, aber warm hält er.'),
				order('Baue den Satz: „Deniz trägt grüne Socken."', 'Deniz | is | wearing | green | socks', 'Er trägt sie gerade, also „is wearing". Die Farbe steht vor den Socken: „Deniz is wearing green socks."'),
				fill('It\'s cold! Where is my _____? (Jacke)', ['jacket', 'Jacket'], '„Jacket" ist jede Jacke, auch die mit Kapuze. Das deutsche „Jackett" ist nur die feine Jacke vom Anzug.')
			]
		},
		{
			type: 'practice',
			title: 'Colours Everywhere',
			minutes: 6,
			topic: 'Colours',
			teach: tip(
				'📌 Alles so schön bunt',
				'Die Farbe steht vor dem Kleidungsstück: „a red hat". Sie ändert sich nie, auch nicht in der Mehrzahl: „two red hats". Das Wort „Farbe" schreibst du britisch „colour" und amerikanisch „color", und beides ist richtig. Neu sind vielleicht „purple" (lila), „yellow" (gelb) und „grey" (grau).',
				['a white T-shirt → ein weißes T-Shirt', 'black and brown shoes → schwarze und braune Schuhe', 'My hat is yellow. → Mein Hut ist gelb.', 'What colour is your hat? → Welche Farbe hat dein Hut?']
			),
			exercises: [
				match('Verbinde die Farben.', [['yellow', 'gelb'], ['black', 'schwarz'], ['white', 'weiß'], ['brown', 'braun'], ['red', 'rot']]),
				choose('Draußen regnet es, und der Himmel ist grau. Wie heißt „grau"?', 'grey', ['green', 'great', 'grow'], '„Grey" ist grau, „green" ist grün. Merkhilfe: Im „green" stecken zwei „e" wie zwei Grashalme.'),
				fill('Mila\'s new jumper is _____ like a banana. (gelb)', ['yellow', 'Yellow'], 'Bananen sind „yellow". Auch der Dotter im Ei ist gelb, und er heißt fast so: „yolk".'),
				isFalse('„Ein roter Hut" heißt „a hat red".', 'Es heißt „a red hat". Die Farbe steht vor dem Hut, genau wie im Deutschen.'),
				order('Baue den Satz: „Meine Jeans ist blau."', 'My | jeans | are | blue', '„Jeans" ist Mehrzahl, also „are". Nach „be" darf die Farbe auch hinten stehen: „My jeans are blue."'),
				choose('Der Professor trägt einen Hut in „purple". Welche Farbe ist das?', 'lila', ['rosa', 'orange', 'braun'], '„Purple" ist lila. Mische Rot und Blau, dann hast du es. Rosa heißt „pink".'),
				fill('What _____ is your T-shirt? — It\'s pink. (Farbe)', ['colour', 'Colour', 'color', 'Color'], '„Colour" ist die britische Form, „color" die amerikanische. Nach der Farbe fragst du immer mit „What colour is …?"')
			]
		},
		{
			type: 'mixed',
			title: 'Numbers from 20 to 100',
			minutes: 6,
			topic: 'Numbers 20-100',
			teach: tip(
				'📌 Zahlen von 20 bis 100',
				'20 twenty, 30 thirty, 40 forty, 50 fifty, 60 sixty, 70 seventy, 80 eighty, 90 ninety, 100 one hundred. Achtung: „four" hat ein „u", „forty" hat keins! Dazwischen sagst du erst den Zehner, dann den Einer, mit Bindestrich: „twenty-one". Du liest also einfach von links nach rechts, was da steht.',
				['twenty-one → 21 (einundzwanzig)', 'thirty-six → 36 (sechsunddreißig)', 'fifty-eight → 58 (achtundfünfzig)', 'one hundred → 100 (hundert)']
			),
			exercises: [
				match('Welches Wort gehört zu welcher Zahl?', [['30', 'thirty'], ['50', 'fifty'], ['70', 'seventy'], ['90', 'ninety'], ['100', 'one hundred']]),
				choose('Ein Pullover kostet 40 Pfund. Wie schreibst du 40?', 'forty', ['fourty', 'forthy', 'fourtey'], '„Four" verliert sein „u", sobald „-ty" dazukommt: „forty". Darüber stolpern sogar Engländer.'),
				fill('Die Zahl 35 heißt auf Englisch: thirty-_____', ['five', 'Five'], 'Erst der Zehner, dann der Einer: „thirty-five". Im Deutschen sagst du es genau umgekehrt.'),
				isFalse('„Forty-seven" ist die Zahl 74.', '„Forty-seven" ist 47: erst „forty" (40), dann „seven" (7). 74 heißt „seventy-four".'),
				choose('Auf dem Schild steht: „sixty-two pounds". Wie viel Pfund kostet die Jacke?', '62', ['26', '72', '16'], '„Sixty" ist 60, „two" ist 2, also 62. Im Deutschen kommt die 2 zuerst („zweiundsechzig"), darum schreibt man leicht 26.'),
				order('Ordne die Zahlen von klein nach groß.', 'twenty | thirty-one | forty-five | fifty-four | ninety', 'Das sind 20, 31, 45, 54 und 90. Bei „forty-five" und „fifty-four" entscheidet das erste Wort.'),
				fill('This dress is _____ pounds. That\'s expensive! (99, als Wort)', ['ninety-nine', 'Ninety-nine', 'ninety nine'], '99 sind zwei Neuner mit Bindestrich: „ninety-nine". Noch ein Pfund mehr, und es wäre „one hundred".')
			]
		},
		{
			type: 'practice',
			title: 'Let\'s Go Shopping!',
			minutes: 6,
			topic: 'Shopping',
			teach: tip(
				'📌 Im Laden',
				'Der Verkäufer fragt „Can I help you?". Du sagst höflich „I\'d like …, please", das ist kurz für „I would like". Nach dem Preis fragst du bei einem Ding „How much is it?" und bei mehreren „How much are they?". Die Antwort: „It\'s ten pounds" oder „They\'re ten euros". Ist das viel, ist es „expensive" (teuer), ist es wenig, ist es „cheap" (billig).',
				['Can I help you? → Kann ich dir helfen?', 'I\'d like a T-shirt, please. → Ich hätte gern ein T-Shirt, bitte.', 'How much is the hat? → Wie viel kostet der Hut?', 'It\'s cheap. It\'s only five pounds. → Er ist billig. Er kostet nur fünf Pfund.', 'How much are the jeans? → Wie viel kostet die Jeans? (Mehrzahl, also „are")']
			),
			exercises: [
				choose('Du stehst im Laden, und die Verkäuferin kommt auf dich zu. Was fragt sie?', 'Can I help you?', ['Can you help me?', 'Can I have you?', 'Can help I you?'], 'Sie will dir helfen: „Can I help you?" Mit „Can you help me?" bittest du selbst um Hilfe.'),
				fill('How _____ is this hat? — It\'s ten pounds. (viel)', ['much', 'Much'], '„How much" heißt „wie viel": „How much is this hat?" Ein Verb für „kosten" brauchst du gar nicht.'),
				order('Baue den Satz: „Ich hätte gern einen blauen Pullover, bitte."', 'I\'d | like | a | blue | jumper | please', '„I\'d like a blue jumper, please." Das „please" steht am Ende und gehört in England einfach dazu.'),
				match('Wer shoppen will, muss das verstehen. Verbinde.', [['Can I help you?', 'Kann ich dir helfen?'], ['How much is it?', 'Wie viel kostet es?'], ['It\'s too expensive.', 'Es ist zu teuer.'], ['I\'d like this one.', 'Ich hätte gern dieses.']]),
				isTrue('„I\'d like" ist die Kurzform von „I would like".', { correction: '' }),
				fill('I\'d _____ a pink hat for my grandpa, please. (hätte gern)', ['like', 'Like'], '„I\'d like" heißt „ich hätte gern". Ohne das „\'d" hieße es „I like a pink hat": Ich mag einen rosa Hut.'),
				choose('„How much are the shoes?" Was antwortet der Verkäufer?', 'They\'re thirty pounds.', ['It\'s thirty pounds.', 'They\'s thirty pounds.', 'There are thirty pounds.'], 'Schuhe sind mehrere, also „they": „They\'re thirty pounds." „There are" klingt ähnlich, heißt aber „es gibt".'),
				order('Baue die Frage: „Wie viel kosten die Socken?"', 'How | much | are | the | socks', 'Socken sind mehrere, also „are": „How much are the socks?" Bei einer Jacke fragst du „How much is the jacket?".')
			]
		},
		{
			type: 'boss',
			title: 'Boss: The Professor\'s Shopping Test',
			minutes: 8,
			teach: tip('🏆 The Final Shopping Test', 'Professor Shakespeare läutet die Marktglocke. „Brilliant! Ihr kennt Kleider, Farben und Preise. Now for the final test: Kauft mir ein neues Kostüm!" Mila mustert ihn von den drei Hüten bis zu den gelben Schuhen. „Professor, brauchen Sie wirklich noch mehr Farben?" – „More colours? Always! Aber bezahlt wird nur mit richtigen Antworten."'),
			exercises: [
				fill('Mila is wearing a _____ dress, and she looks like a frog. (grün)', ['green', 'Green'], { explanation: '„Green" steht vor dem Kleid: „a green dress". „Grey" wäre grau, und graue Frösche sind selten.', topic: 'Clothes & Colours' }),
				choose('Du möchtest den Preis einer Hose wissen. Welche Frage ist richtig?', 'How much are the trousers?', ['How much is the trousers?', 'How many are the trousers?', 'How much costs the trousers?'], { explanation: '„Trousers" ist immer Mehrzahl, also „are". „How many" fragt nach der Anzahl, nicht nach dem Preis.', topic: 'Shopping' }),
				match('Welcher Preis ist das?', [['45 €', 'forty-five euros'], ['54 €', 'fifty-four euros'], ['20 €', 'twenty euros'], ['99 €', 'ninety-nine euros']], { topic: 'Numbers & Prices' }),
				order('Baue den Satz: „Der rote Hut kostet vierzig Pfund."', 'The | red | hat | is | forty | pounds', { explanation: 'Die Farbe steht vor dem Hut, und „is" ersetzt „kostet": „The red hat is forty pounds."', topic: 'Shopping' }),
				isFalse('Die Zahl 40 schreibst du „fourty".', '40 heißt „forty", ohne „u". Nur in „four" und „fourteen" bleibt das „u" stehen.', { topic: 'Numbers 20-100' }),
				fill('Can I _____ you? — Yes, please. I\'d like a skirt. (helfen)', ['help', 'Help'], { explanation: 'Nach „can" steht das nackte Verb: „Can I help you?" So begrüßt dich fast jeder Verkäufer in England.', topic: 'Shopping' }),
				choose('Drei Sätze sind durcheinandergeraten, einer stimmt. Welcher?', 'She has a pink jacket.', ['She has a jacket pink.', 'She has pink a jacket.', 'She a pink jacket has.'], { explanation: 'Die Reihenfolge ist „a", Farbe, Kleidung: „a pink jacket". Das Verb steht gleich nach „she".', topic: 'Colours & Clothes' }),
				order('Baue den Satz: „Ich hätte gern weiße Socken, bitte."', 'I\'d | like | some | white | socks | please', { explanation: '„I\'d like some white socks, please." Das „some" (ein paar) lässt das Deutsche hier weg.', topic: 'Shopping' })
			]
		}
	]
});
