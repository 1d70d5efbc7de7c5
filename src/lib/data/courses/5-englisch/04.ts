/*
 * Describes the English chapter on rooms, furniture, place words and "there is / there are" as one
 * object for chapter(), and exports the result as default. Each lesson reuses what came before:
 * place words are practised with the furniture of the second lesson, and the "there is" sentences
 * combine rooms, furniture and places. The boss lesson then mixes these areas, tagging each
 * exercise with its topic, and one matching task spans two of them as "Furniture + Rooms". One
 * explanation also reaches back to another chapter, since it counts on the learner knowing "on
 * Monday" already.
 */
import { chapter, choose, fill, isFalse, match, order, tip } from '$lib/data/authoring';

/**
 * German hints in brackets keep gaps unambiguous: "My desk is _____ the window" would also accept
 * "behind" or "under" without "(neben)", while "B is _____ A and C" needs none. "Beginne mit
 * There" does the same for order(), as its words could also form "In the kitchen there are three
 * chairs". In the match() on "there is", number and end mark together leave one partner each: "Are
 * there" needs several things and a question mark, so only "two dogs in the garden?" fits. New
 * pairs must keep that property. The true-or-false tasks here are all isFalse(), so isTrue() would
 * first need importing.
 */
export default chapter({
	number: 4,
	title: 'My Home and My Room',
	description: 'Du lernst die englischen Wörter für Zimmer, Möbel und Sachen im Haus. Dann beschreibst du dein eigenes Zimmer: was es dort gibt und wo alles steht.',
	icon: '🏠',
	minutes: 30,
	grammarTopics: ['Rooms in a house', 'Furniture and objects', 'Prepositions of place', 'there is / there are'],
	story: {
		character: 'Deniz',
		location: 'English Tower — Home Floor',
		scene: 'Deniz öffnet die nächste Tür und steht mitten in einem englischen Wohnzimmer. Mitten im Turm! Mila findet dahinter eine Küche, ein Bad und sogar einen Garten mit echtem Gras. Professor Shakespeare sinkt mit seiner Teetasse in den Sessel: „Welcome to my home! Heute zeige ich euch einen Zaubertrick. Abrakadabra: There is a cat!" Unter dem Sessel miaut es. „You see? Magic!"',
		translation: 'Deniz opens the next door and stands in the middle of an English living room. In the middle of a tower! Behind it Mila finds a kitchen, a bathroom and even a garden with real grass. Professor Shakespeare sinks into his armchair with his cup of tea: "Welcome to my home! Today I\'ll show you a magic trick. Abracadabra: There is a cat!" Something miaows under the armchair. "You see? Magic!"',
		words: [
			['living room', 'Wohnzimmer'],
			['kitchen', 'Küche'],
			['under', 'unter'],
			['next to', 'neben'],
			['there is', 'es gibt (Einzahl)']
		]
	},
	vocabulary: [
		['living room', 'Wohnzimmer'],
		['bedroom', 'Schlafzimmer'],
		['kitchen', 'Küche'],
		['bathroom', 'Badezimmer'],
		['garden', 'Garten'],
		['bed', 'Bett'],
		['table', 'Tisch'],
		['desk', 'Schreibtisch'],
		['chair', 'Stuhl'],
		['shelf', 'Regal'],
		['wardrobe', 'Kleiderschrank'],
		['lamp', 'Lampe'],
		['sofa', 'Sofa'],
		['in', 'in'],
		['on', 'auf'],
		['under', 'unter'],
		['behind', 'hinter'],
		['next to', 'neben'],
		['in front of', 'vor'],
		['between', 'zwischen']
	],
	lessons: [
		{
			type: 'vocab',
			title: 'Rooms in My House',
			minutes: 5,
			topic: 'Rooms',
			teach: tip(
				'📌 Die Zimmer im Haus',
				'Viele Zimmer bestehen aus zwei Wörtern, und „room" heißt „Zimmer": „living room" ist das Wohn-Zimmer, „bed-room" das Bett-Zimmer, „bath-room" das Bade-Zimmer. „Kitchen" (Küche) und „garden" (Garten) sind einfache Wörter.',
				['Mum is in the kitchen. — Mama ist in der Küche.', 'My bedroom is small. — Mein Schlafzimmer ist klein.', 'The dog is in the living room. — Der Hund ist im Wohnzimmer.']
			),
			exercises: [
				match('Verbinde die Orte im Haus.', [['kitchen', 'Küche'], ['garden', 'Garten'], ['living room', 'Wohnzimmer'], ['bathroom', 'Badezimmer'], ['bedroom', 'Schlafzimmer']]),
				choose('Pssst, Mila schläft noch! Ergänze: "Mila is in her _____."', 'bedroom', ['kitchen', 'garden', 'bathroom'], 'Im „bedroom" steht das „bed" (Bett). Das Wort verrät dir also selbst, was man dort macht.'),
				fill('We have breakfast in the _____. (Küche)', ['kitchen', 'Kitchen'], '„Kitchen" und „Küche" sind verwandt. Verwechsle es nicht mit „chicken": Das ist das Hühnchen.'),
				isFalse('„Bedroom" ist das Badezimmer.', '„Bedroom" ist das Schlafzimmer, denn „bed" heißt „Bett". Das Badezimmer heißt „bathroom".'),
				choose('Deniz putzt sich die Zähne. Ergänze: "Deniz is in the _____."', 'bathroom', ['living room', 'garden', 'bedroom'], 'Waschbecken und Zahnbürste sind im „bathroom". „Bath" heißt „Bad" und endet auf ein gelispeltes „th".'),
				order('Baue den Satz: „Die Katze ist im Garten."', 'The | cat | is | in | the | garden', '„Im" sind im Englischen zwei Wörter: „in the garden". Bei „in der Küche" bleibt es gleich: „in the kitchen".'),
				fill('The TV is in the _____ room. (Wohnzimmer)', ['living', 'Living'], '„Living" kommt von „live" (leben, wohnen). Zusammen heißt es „living room", in zwei Wörtern.')
			]
		},
		{
			type: 'vocab',
			title: 'Furniture and Things',
			minutes: 5,
			topic: 'Furniture',
			teach: tip(
				'📌 Möbel: eins oder viele?',
				'„Furniture" heißt „Möbel" und hat keine Mehrzahl. Einzelne Möbel haben eine, meist mit „s": „one chair" → „two chairs". Nur „shelf" (Regal) tanzt aus der Reihe: „one shelf" → „two shelves". „Table" ist ein Esstisch, „desk" ein Schreibtisch.',
				['This is my bed. — Das ist mein Bett.', 'We have six chairs. — Wir haben sechs Stühle.', 'My wardrobe is full. — Mein Kleiderschrank ist voll.']
			),
			exercises: [
				match('Verbinde die Möbel.', [['wardrobe', 'Kleiderschrank'], ['chair', 'Stuhl'], ['shelf', 'Regal'], ['desk', 'Schreibtisch'], ['bed', 'Bett']]),
				choose('Mila macht am Schreibtisch ihre Hausaufgaben. Wie heißt der Schreibtisch auf Englisch?', 'desk', ['table', 'chair', 'shelf'], 'Zum Schreiben hast du einen „desk", zum Essen einen „table". Auch der Tisch des Lehrers ist ein „desk".'),
				fill('Oh no! The dog is in my _____ again! (Bett)', ['bed', 'Bed'], '„Bed" schreibst du mit „d". Mit „t" wäre es „bet", eine Wette.'),
				isFalse('Ein Regal ist „a shelf", zwei Regale sind „two shelfs".', 'Zwei Regale sind „two shelves". Aus „f" wird „ves", wie bei „wolf" und „wolves".'),
				choose('Es ist stockdunkel, und Deniz möchte lesen. Ergänze: "I need a _____!"', 'lamp', ['shelf', 'sofa', 'wardrobe'], 'Licht macht die „lamp". Die Lampe verliert im Englischen nur ihr „e".'),
				order('Baue den Satz: „Die Pizza ist im Kleiderschrank."', 'The | pizza | is | in | the | wardrobe', '„The pizza is in the wardrobe." Im „wardrobe" hängen sonst Kleider: „Robe" steckt im Wort.'),
				fill('We have a table and four _____ in the kitchen. (Stühle)', ['chairs', 'Chairs'], 'Bei mehreren hängst du ein „s" an: „one chair", „four chairs". Genauso: „four tables".')
			]
		},
		{
			type: 'mixed',
			title: 'Where Is the Cat?',
			minutes: 6,
			topic: 'Prepositions',
			teach: tip(
				'📌 Wo ist es?',
				'Stell dir Hamlet vor, den Kater des Professors. Er sitzt überall: „in" (in), „on" (auf), „under" (unter), „behind" (hinter), „next to" (neben), „in front of" (vor) und „between" (zwischen). Dahinter steht immer der Ort: „under the table".',
				['The cat is on the table. — Die Katze ist auf dem Tisch.', 'The cat is behind the lamp. — Die Katze ist hinter der Lampe.', 'The cat is in front of the TV. — Die Katze ist vor dem Fernseher.', 'The cat is between Mum and Dad. — Die Katze ist zwischen Mama und Papa.']
			),
			exercises: [
				match('Verbinde die Ortswörter.', [['under', 'unter'], ['behind', 'hinter'], ['next to', 'neben'], ['between', 'zwischen'], ['in front of', 'vor']]),
				choose('Welcher Satz bedeutet „Mein Schuh ist HINTER dem Sofa"?', 'My shoe is behind the sofa.', ['My shoe is under the sofa.', 'My shoe is next to the sofa.', 'My shoe is on the sofa.'], '„Behind" heißt „hinter": In beiden Wörtern steckt „hin". „Under" ist „unter".'),
				fill('In the alphabet, B is _____ A and C.', ['between', 'Between'], 'B steht zwischen zwei Buchstaben, also „between". Danach kommen immer zwei Dinge mit „and".'),
				isFalse('„In front of" bedeutet „hinter".', '„In front of" bedeutet „vor". „Hinter" heißt „behind".'),
				fill('My socks are _____ the bed. (unter)', ['under', 'Under'], '„Unter" heißt „under", mit „d". Dort wohnen Socken, Staub und manchmal ein Kater.'),
				choose('Ergänze: "My desk is _____ the window." (neben)', 'next to', ['behind', 'under', 'between'], '„Neben" heißt „next to". Das „to" gehört fest dazu: „next to the window", „next to me".'),
				order('Baue den Satz: „Der Stuhl steht neben dem Tisch."', 'The | chair | is | next | to | the | table', 'Für „steht" reicht „is": „The chair is next to the table." Auch „liegt" und „hängt" sind oft nur „is".'),
				fill('My phone is _____ the table. (auf)', ['on', 'On'], '„Auf" heißt hier „on": „on the table". Vor Wochentagen kennst du es schon: „on Monday".')
			]
		},
		{
			type: 'practice',
			title: 'There Is a Cat in My Bed',
			minutes: 6,
			topic: 'There is / There are',
			teach: tip(
				'📌 There is / There are',
				'„Es gibt" hat zwei Formen. Bei einem Ding sagst du „there is", bei mehreren „there are". Nein sagst du mit „there isn\'t" und „there aren\'t". In der Frage tauschen die Wörter den Platz: „Is there …?" und „Are there …?".',
				['There is a lamp on my desk. — Auf meinem Schreibtisch steht eine Lampe.', 'There are two beds in my room. — In meinem Zimmer gibt es zwei Betten.', 'There isn\'t a garden. — Es gibt keinen Garten.', 'Are there spiders? — Gibt es hier Spinnen?']
			),
			exercises: [
				choose('Ergänze: "_____ a spider in my shoe!"', 'There is', ['There are', 'It gives', 'There be'], 'Eine Spinne, also „There is". „It gives" ist wörtlich „es gibt", aber dann müsste jemand etwas verschenken.'),
				fill('There _____ two bathrooms in our house. (sein)', ['are', 'Are'], 'Zwei Bäder sind mehr als eins, also „There are". Bei einem Bad heißt es „There is one bathroom".'),
				isFalse('„There is" passt immer, auch bei zehn Katzen.', 'Bei zehn Katzen heißt es „There are ten cats". „There is" passt nur zu einer.'),
				choose('Du hast klebrige Finger und suchst ein Bad. Welche Frage ist richtig?', 'Is there a bathroom?', ['Are there a bathroom?', 'Is it there a bathroom?', 'Gives it a bathroom?'], 'Aus „There is" wird in der Frage „Is there": „Is there a bathroom?" „Are there" brauchst du für mehrere.'),
				fill('There _____ a big lamp on the desk. (sein)', ['is', '\'s'], 'Es ist nur eine Lampe, also „There is", kurz „There\'s".'),
				order('Baue den Satz: „Es gibt drei Stühle in der Küche." Beginne mit „There".', 'There | are | three | chairs | in | the | kitchen', 'Erst sagst du, was es gibt, dann den Ort: „There are three chairs in the kitchen."'),
				match('Welche Satzteile gehören zusammen? Achte auch auf das Zeichen am Ende.', [['There is', 'a monster under my bed.'], ['There are', 'two monsters under my bed.'], ['Is there', 'a dog in the garden?'], ['Are there', 'two dogs in the garden?']]),
				fill('_____ there three bedrooms? — Yes, there are.', ['Are', 'are'], 'Bei mehreren Zimmern fragst du „Are there …?". Die Antwort nimmt das „are" wieder auf: „Yes, there are."')
			]
		},
		{
			type: 'boss',
			title: 'Boss: The Professor\'s Home Tour',
			minutes: 8,
			teach: tip('🏆 The Grand Home Tour', '„Follow me!", ruft Professor Shakespeare und schwenkt einen Regenschirm wie ein Fremdenführer. „Ich zeige euch mein ganzes Haus. Und ihr sagt mir auf Englisch: What is there? Where is it? How many are there?" Deniz zeigt auf die Uhr über dem Kamin. „Und wenn wir etwas nicht wissen?" – „Then you wash the teacups. Es sind sechzig."'),
			exercises: [
				choose('Der Professor steht unter der Dusche, hat Schaum in den Augen und ruft: "Help! Where am I?" Was antwortest du?', 'You\'re in the bathroom.', ['You\'re in the kitchen.', 'You\'re in the bedroom.', 'You\'re in the garden.'], { explanation: 'Geduscht wird im „bathroom". Im „bedroom" würde dabei das „bed" nass.', topic: 'Rooms' }),
				fill('The mouse is _____ the piano. (hinter)', ['behind', 'Behind'], { explanation: '„Hinter" heißt „behind". Das Gegenteil ist „in front of".', topic: 'Prepositions' }),
				match('Was gehört in welches Zimmer?', [['a toaster', 'kitchen'], ['a toilet', 'bathroom'], ['a sofa and a TV', 'living room'], ['a bed and a wardrobe', 'bedroom']], { topic: 'Furniture + Rooms' }),
				isFalse('"The mouse is under the cat." Das heißt: Die Maus sitzt auf der Katze.', 'Die Maus sitzt unter der Katze, denn „under" heißt „unter". Säße sie obendrauf, hieße es „on the cat".', { topic: 'Prepositions' }),
				order('Baue den Satz: „Es gibt ein großes Sofa im Wohnzimmer." Beginne mit „There".', 'There | is | a | big | sofa | in | the | living | room', { explanation: 'Ein Sofa, also „There is": „There is a big sofa in the living room." Der Ort steht am Ende.', topic: 'There is / There are' }),
				fill('There _____ five hats on the shelf. (sein)', ['are', 'Are'], { explanation: 'Fünf Hüte sind mehrere, also „There are". Nimmt jemand vier weg, heißt es „There is one hat".', topic: 'There is / There are' }),
				choose('Der Professor sucht seinen Hut: "Ah! It is _____ the lamp and the cat!" (zwischen)', 'between', ['behind', 'next to', 'under'], { explanation: '„Between" steht vor zwei Dingen mit „and": „between the lamp and the cat".', topic: 'Prepositions' }),
				order('Baue den Satz: „Der Tisch steht vor dem Sofa."', 'The | table | is | in | front | of | the | sofa', { explanation: '„Vor" besteht aus drei Wörtern: „in front of". Alle drei bleiben immer zusammen.', topic: 'Prepositions' })
			]
		}
	]
});
