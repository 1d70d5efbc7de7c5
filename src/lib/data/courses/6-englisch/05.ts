/*
 * Teaches German-speaking learners the English quantity words and exports the finished chapter as
 * one value, built by a single chapter() call when the module loads. The data is plain literals
 * plus the authoring helpers, so there is no state here and no logic beyond those calls. The
 * lessons build on each other: some/any comes first, then what can be counted, which much/many
 * needs, then "a lot of", which works with both kinds. The boss lesson mixes all of these, so
 * moving or dropping an earlier lesson would leave its questions without the rule they rest on.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, spot, tip } from '$lib/data/authoring';

/**
 * A gap must have one defensible answer, so the bracketed German hint matters: in "There aren't
 * _____ apples" the word "viele" rules out "any". Wrong options need the same care: "many" is not
 * offered for "Noemi has _____ ideas", because it would also be right. In choose the right answer
 * stands apart from the wrong ones; in spot the brackets mark the mistake and the next argument
 * replaces it, so [some] becomes "any". Three gaps still take one string, "a lot of". Quoted words
 * end in a straight double quote, so these strings must stay single-quoted, with apostrophes
 * escaped.
 */
export default chapter({
	number: 5,
	title: 'Some, Any, Much, Many',
	description: 'Wie viel, wie viele, etwas oder gar nichts? Mit „some", „any", „much", „many" und „a lot of" gibst du auf Englisch jede Menge an.',
	icon: '🧮',
	minutes: 30,
	grammarTopics: ['some and any', 'much and many', 'a lot of', 'Countable and uncountable nouns'],
	story: {
		character: 'Mila',
		location: 'Die verborgene Vorratskammer',
		scene: 'Hinter einem Wandteppich entdeckt Mila eine Tür, und dahinter stehen tausend Flaschen, Dosen und Gläser. „My secret pantry!", ruft Professor Shakespeare. „Die Zeitmaschine ist hungrig. She needs some sugar, a lot of milk and exactly seven eggs." Noemi schnuppert an einem Glas: „Und wenn wir acht Eier nehmen?" Der Professor wird blass. „Last time we took eight eggs. Ich war drei Wochen lang ein Ritter."',
		translation: 'Behind a tapestry Mila discovers a door, and behind it there are a thousand bottles, tins and jars. "My secret pantry!" calls Professor Shakespeare. "The time machine is hungry. She needs some sugar, a lot of milk and exactly seven eggs." Noemi sniffs at a jar: "And what if we take eight eggs?" The professor turns pale. "Last time we took eight eggs. I was a knight for three weeks."',
		words: [
			['some', 'etwas / einige (in Aussagen und Angeboten)'],
			['any', 'irgendwelche (in Fragen und Verneinungen)'],
			['much', 'viel (bei Dingen, die man nicht zählt)'],
			['many', 'viele (bei Dingen, die man zählt)'],
			['a lot of', 'viel / viele (passt zu beidem)']
		]
	},
	vocabulary: [
		['some', 'etwas / einige'],
		['any', 'irgendwelche / kein (mit „not")'],
		['much', 'viel (nicht zählbar)'],
		['many', 'viele (zählbar)'],
		['a lot of', 'viel / viele'],
		['countable', 'zählbar'],
		['uncountable', 'nicht zählbar'],
		['milk', 'Milch (nicht zählbar)'],
		['sugar', 'Zucker (nicht zählbar)'],
		['bread', 'Brot (nicht zählbar)'],
		['time', 'Zeit (nicht zählbar)'],
		['eggs', 'Eier (zählbar)'],
		['apples', 'Äpfel (zählbar)']
	],
	lessons: [
		{
			type: 'vocab',
			title: 'Some or Any?',
			minutes: 5,
			topic: 'some and any',
			teach: tip(
				'📌 „Some" oder „any"?',
				'Beide heißen „etwas" oder „ein paar". „Some" steht in normalen Aussagen: „We have some milk." „Any" steht in Verneinungen und in den meisten Fragen: „We don\'t have any sugar." Nur wenn du höflich etwas anbietest, bleibt es in der Frage bei „some", denn du hoffst ja auf ein Ja.',
				['I need some apples. (Aussage)', 'There aren\'t any eggs. (Verneinung)', 'Do you have any bread? (Frage)', 'Would you like some cake? (höfliches Angebot)']
			),
			exercises: [
				choose('My robot needs _____ oil, or it can\'t dance.', 'some', ['any', 'many', 'an'], 'Der Satz ist eine normale Aussage, also „some oil". „An" passt nicht, denn Öl kann man nicht einzeln zählen.'),
				fill('Would you like _____ tea, Your Majesty? (höfliches Angebot: etwas Tee)', ['some', 'Some'], 'Wer etwas anbietet, hofft auf ein Ja und sagt „some": „Would you like some tea?"'),
				isFalse('In Verneinungen steht „some": „I don\'t have some money."', 'In Verneinungen steht „any": „I don\'t have any money."'),
				match('Verbinde die Satzart mit dem Beispiel:', [['Aussage', 'We have some milk.'], ['Verneinung', 'We don\'t have any milk.'], ['Frage nach dem Vorrat', 'Do we have any milk?'], ['höfliches Angebot', 'Would you like some milk?']]),
				fill('Sorry, there aren\'t _____ pancakes. The dog was faster. (keine Pfannkuchen)', ['any', 'Any'], '„Keine" zerlegt das Englische in zwei Teile: „not" steckt in „aren\'t", und „any" kommt dazu.'),
				spot('There isn\'t [some] honey in this jar.', 'any', '„Isn\'t" ist eine Verneinung, also „any honey". Ohne das „not" wäre „some" richtig: „There is some honey."')
			]
		},
		{
			type: 'practice',
			title: 'Can You Count It?',
			minutes: 5,
			topic: 'Countable and uncountable nouns',
			teach: tip(
				'📌 Kannst du es zählen?',
				'Eier kannst du zählen: „one egg, two eggs". Sie sind „countable". Milch fließt dir durch die Finger, sie ist „uncountable": kein „a milk" und keine „two milks". Auch „bread", „sugar" und „time" gehören dazu. Nach zählbaren Dingen fragst du mit „How many …?", nach nicht zählbaren mit „How much …?".',
				['three apples (zählbar)', 'some bread (nicht zählbar)', 'How many eggs are there?', 'How much sugar do you need?']
			),
			exercises: [
				match('Zählbar oder nicht? Verbinde:', [['apple', 'zählbar: der Apfel'], ['egg', 'zählbar: das Ei'], ['bread', 'nicht zählbar: das Brot'], ['sugar', 'nicht zählbar: der Zucker'], ['time', 'nicht zählbar: die Zeit']]),
				isFalse('Zwei Liter Milch heißen auf Englisch „two milks".', '„Milk" ist nicht zählbar und hat keine Mehrzahl. Du sagst „two litres of milk" und zählst die Liter.'),
				choose('Drei Wörter kannst du zählen, eines nicht. Welches?', 'water', ['potato', 'bottle', 'banana'], '„Water" ist nicht zählbar. Die „bottles" darum herum schon: „two bottles of water".'),
				fill('How _____ eggs does the professor want? — Exactly seven! (viele)', ['many', 'Many'], 'Eier zählst du mit den Fingern ab, darum „How many eggs?". Bei Milch geht das nicht: „How much milk?"'),
				fill('How _____ time do we have? — Two minutes. Run! (viel)', ['much', 'Much'], '„Time" ist nicht zählbar, also „How much time?". Zählen kannst du nur die Minuten: „How many minutes?"'),
				choose('Du willst Sandwiches machen und brauchst Brot. Was sagst du?', 'I need some bread.', ['I need a bread.', 'I need many bread.', 'I need two breads.'], '„Bread" ist nicht zählbar, darum passt „some". Wer zählen will, sagt „two slices of bread" (zwei Scheiben).')
			]
		},
		{
			type: 'practice',
			title: 'Much or Many?',
			minutes: 6,
			topic: 'much and many',
			teach: tip(
				'📌 „Much" oder „many"?',
				'„Many" heißt „viele" und steht vor Dingen, die du zählst: „many apples". „Much" heißt „viel" und steht vor Dingen, die du nicht zählst: „much time". Beide brauchst du vor allem in Fragen und Verneinungen. Merkhilfe: Sagst du im Deutschen „wie viele", nimm „many", bei „wie viel" nimm „much".',
				['How much milk do you drink?', 'We don\'t have many eggs.', 'I don\'t have much money. (nicht zählbar)', 'Are there many people? (zählbar)']
			),
			exercises: [
				fill('There aren\'t _____ apples in the box, only two. (viele)', ['many', 'Many'], 'Das „s" an „apples" verrät es: Man kann sie zählen, also „not many apples". Beim Saft hieße es „not much juice".'),
				fill('Hurry up! We don\'t have _____ time. (viel)', ['much', 'Much'], 'Auch im Deutschen hast du nicht „viele Zeit", sondern „viel Zeit", also „much time".'),
				choose('How _____ sugar do you take in your tea?', 'much', ['many', 'any', 'some'], 'Zucker rieselt, du zählst ihn nicht: „How much sugar?" Bei Löffeln würdest du „How many spoons?" fragen.'),
				match('Verbinde die Frage mit der Antwort:', [['How many eggs?', 'Six, please.'], ['How much water?', 'Two litres.'], ['How much time?', 'Ten minutes.'], ['How many friends?', 'Just Tom and Emma.'], ['How much money?', 'Five euros.']]),
				isFalse('„How much cats do you have?" ist richtig.', 'Katzen kannst du zählen, solange sie stillhalten: „How many cats do you have?"'),
				spot('How [much] biscuits are in the tin?', 'many', '„Biscuits" sind zählbar, das zeigt schon das „s": „How many biscuits are in the tin?"')
			]
		},
		{
			type: 'practice',
			title: 'A Lot of Everything',
			minutes: 5,
			topic: 'a lot of',
			teach: tip(
				'📌 „A lot of" passt immer',
				'In normalen Aussagen sagt kaum jemand „much". Dort nimmst du „a lot of", und das passt zu beidem: „a lot of milk" und „a lot of eggs". Du musst also gar nicht überlegen, ob man es zählen kann. Unter Freunden hörst du auch „lots of". Das „of" gehört immer dazu.',
				['I drink a lot of water. (nicht zählbar)', 'She has a lot of friends. (zählbar)', 'We have a lot of time.', 'There are lots of stars.']
			),
			exercises: [
				choose('Noemi has _____ ideas.', 'a lot of', ['a lot', 'much', 'lot of'], '„A lot of" besteht aus drei Wörtern, und keines darf fehlen. „Much" passt nicht, denn Ideen kannst du zählen.'),
				fill('There is _____ _____ _____ cheese in this cellar. I love it here! (viel, drei Wörter)', ['a lot of', 'A lot of'], '„A lot of cheese" heißt „viel Käse". In Aussagen klingt das natürlicher als „much cheese".'),
				isFalse('„A lot of" steht nur vor Dingen, die man zählen kann.', '„A lot of" passt zu beidem: „a lot of apples" und „a lot of milk".'),
				order('Baue den Satz: „Die Katze trinkt viel kalte Milch."', 'The | cat | drinks | a | lot | of | cold | milk', '„The cat drinks a lot of cold milk." — „A lot of" steht vor dem Adjektiv.'),
				choose('Drei Sätze sind richtig, einer ist falsch. Welcher ist falsch?', 'She has a lot friends.', ['She has a lot of friends.', 'She has lots of friends.', 'She has many friends.'], 'In „a lot friends" fehlt das „of". Die drei anderen Sätze bedeuten alle dasselbe.'),
				fill('My grandpa knows _____ _____ _____ jokes, but they are all very old. (viele, drei Wörter)', ['a lot of', 'A lot of'], '„A lot of jokes" heißt „viele Witze". Bei „a lot of" ist es egal, ob man zählen kann.')
			]
		},
		{
			type: 'boss',
			title: 'Boss: The Pantry Challenge',
			minutes: 8,
			topic: 'Quantities Boss',
			teach: tip('🏆 The Pantry Challenge', 'Die Zeitmaschine knurrt wie ein leerer Magen. Professor Shakespeare entrollt eine Einkaufsliste, die bis zum Boden reicht: „Some honey! A lot of butter! Not much salt! And how many eggs?" – „Seven!", rufen Mila und Noemi. „Excellent. Jede richtige Antwort bringt eine Zutat in den Tank. Aber wehe, ihr verwechselt die kleinen Wörter!"'),
			exercises: [
				fill('How _____ bottles are on the top shelf? (viele)', ['many', 'Many'], 'Flaschen kannst du zählen, also „How many bottles?". Was darin ist, vielleicht nicht.'),
				choose('Yuck! There isn\'t _____ salt in this soup.', 'any', ['some', 'many', 'a'], '„Isn\'t" verneint, also „any salt". „Many" scheidet aus, denn Salz zählt niemand.'),
				fill('How _____ flour does the machine eat every day? (viel)', ['much', 'Much'], '„Zwei Mehl" kannst du nicht kaufen, also „How much flour?". Zählen lassen sich nur die Tüten: „How many bags?"'),
				match('Welches Wort fehlt? Verbinde:', [['Would you like ___ juice?', 'some'], ['How ___ eggs do we need?', 'many'], ['How ___ milk do we need?', 'much'], ['We have a lot ___ time.', 'of']]),
				spot('We need [much] eggs for this cake.', 'many', 'Eier sind zählbar, also „many eggs". In einer Aussage klingt auch „a lot of eggs" sehr gut.'),
				order('Baue die Frage: „Wie viel Zucker gibt es?"', 'How | much | sugar | is | there', '„How much sugar is there?" — „Sugar" ist nicht zählbar, also „much" und „is".'),
				isTrue('„A lot of" passt zu „milk" und zu „apples".', { correction: 'Richtig! „A lot of milk" und „a lot of apples": Damit liegst du in Aussagen nie falsch.' }),
				fill('Thank you, my friends! You gave me _____ _____ _____ help. (viel, drei Wörter)', ['a lot of', 'A lot of'], '„A lot of help" heißt „viel Hilfe". „Help" ist nicht zählbar, hat also auch kein „s".')
			]
		}
	]
});
