/*
 * Builds the German chapter on colours and clothes as one object literal and exports what chapter
 * returns for it. The data moves from story and word list into four lessons that build on each
 * other: colours, garments with their articles, then adjective endings that need both, and last a
 * shop dialogue that puts them to use. Each lesson pairs a teach card with exercises that draw on
 * it, so changing a card means checking the questions below it. Braun, grau, das Kleid and die
 * Mütze stand only on the cards, not in the vocabulary, yet exercises rely on some of them.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * Argument order carries the meaning of an exercise. In choose the right answer comes second and
 * the wrong ones follow as an array, so "gelb" must not also appear in that array. A fill answer
 * may be a list when several spellings fit, as with "Größe", "Groesse" and "Grösse". In spot the
 * brackets mark the wrong word: "eine [schwarzen] Jacke" is mended by "schwarze". Endings depend
 * on case: der Pullover gives "ein roter Pullover", but "einen roten Pullover" after tragen, while
 * "eine rote Hose" stays the same. Backticks hold sentences that contain both kinds of quotation
 * mark.
 */
export default chapter({
	number: 6,
	title: 'Farben und Kleidung',
	description: 'Name colours, say what you are wearing and find the right size in a clothes shop.',
	icon: '🎨',
	minutes: 20,
	grammarTopics: ['ein roter Pullover', 'tragen + Akkusativ', 'Kleidung mit Artikel'],
	story: {
		character: 'Rafael',
		location: 'München, Kaufingerstraße',
		scene: 'Der Winter in München ist kalt, und Rafael hat nur T-Shirts. Marek geht mit ihm einkaufen. Rafael probiert eine blaue Jacke an.',
		translation: 'The winter in Munich is cold, and Rafael only has T-shirts. Marek goes shopping with him. Rafael tries on a blue jacket.',
		words: [['die Jacke', 'jacket'], ['die Hose', 'trousers'], ['das T-Shirt', 'T-shirt'], ['rot', 'red'], ['blau', 'blue'], ['schwarz', 'black'], ['anprobieren', 'to try on'], ['die Größe', 'size']]
	},
	vocabulary: [
		['rot', 'red'],
		['blau', 'blue'],
		['grün', 'green'],
		['gelb', 'yellow'],
		['schwarz', 'black'],
		['weiß', 'white'],
		['die Jacke', 'jacket'],
		['die Hose', 'trousers'],
		['der Pullover', 'jumper, sweater'],
		['das T-Shirt', 'T-shirt'],
		['die Schuhe', 'shoes'],
		['tragen', 'to wear']
	],
	lessons: [
		{
			type: 'vocab', title: 'Rot, gelb, grün', minutes: 3, topic: 'Farben',
			teach: words('Die Farben', [['rot', 'red 🔴'], ['blau', 'blue 🔵'], ['grün', 'green 🟢'], ['gelb', 'yellow 🟡'], ['schwarz', 'black ⚫'], ['weiß', 'white ⚪'], ['braun', 'brown 🟤'], ['grau', 'grey']]),
			exercises: [
				choose('What is the colour of a ripe banana in German?', 'gelb', ['grün', 'blau', 'grau']),
				choose('You are waiting at a traffic light. Which colour stops you in German?', 'rot', ['grün', 'weiß', 'blau']),
				fill('Otto ist braun, aber im Schnee ist er _____. (white)', ['weiß', 'weiss']),
				isTrue('A zebra is "schwarz und weiß" in German.'),
				fill('Blau und Gelb, das macht zusammen _____.', ['Grün', 'gruen']),
				choose('What does "grau" mean?', 'grey', ['green', 'great', 'brown'])
			]
		},
		{
			type: 'vocab', title: 'Was ist im Koffer?', minutes: 3, topic: 'Kleidung',
			teach: words('Die Kleidung', [['die Jacke', 'jacket'], ['die Hose', 'trousers (singular in German)'], ['der Pullover', 'jumper, sweater'], ['das T-Shirt', 'T-shirt'], ['das Kleid', 'dress'], ['die Mütze', 'woolly hat'], ['die Schuhe', 'shoes']]),
			exercises: [
				choose('It is ten below zero, and your ears hurt. What do you need in German?', 'die Mütze', ['die Hose', 'das T-Shirt', 'die Schuhe']),
				fill('Otto ist klein und hat im Winter einen _____. (jumper)', ['Pullover', 'Pulli']),
				choose('Lena, _____ Jacke ist super! Ist sie neu?', 'die', ['der', 'das', 'den']),
				isTrue('In German, one pair of trousers is singular: "Die Hose ist neu."'),
				order('You love them, but they cost 300 euros. Say why you leave them in the shop:', 'Die | Schuhe | sind | zu | teuer.'),
				fill('Tom trägt auch im Winter nur ein _____. (a cotton top with short sleeves)', ['T-Shirt', 'TShirt', 'T Shirt', 'Shirt'])
			]
		},
		{
			type: 'mixed', title: 'Was trägst du heute?', minutes: 4, topic: 'Was ich trage',
			teach: tip('Ein roter Pullover', 'der → ein roter Pullover, die → eine rote Jacke, das → ein rotes T-Shirt. After "tragen" (to wear) comes the accusative, and only "der" words change: Ich trage einen roten Pullover.', ['Das ist ein blauer Pullover.', 'Ich trage einen blauen Pullover.', 'Lena trägt eine grüne Jacke und ein weißes Kleid.']),
			exercises: [
				fill('Es ist kalt. Ich _____ zwei Jacken! (tragen)', 'trage'),
				choose('Ich trage heute ein blau___ T-Shirt.', 'es', ['e', 'er', 'en'], 'After "ein" the adjective shows the article: das T-Shirt, ein blaues T-Shirt; der Pullover, ein blauer Pullover.'),
				order('Your friend will look for you at the station. Tell her what you are wearing:', 'Ich | trage | eine | grüne | Hose.'),
				spot('Amira trägt heute eine [schwarzen] Jacke.', 'schwarze', 'After "eine" the adjective ends in -e: eine schwarze Jacke, eine gelbe Hose. The ending -en goes with "einen".'),
				fill('Marek kauft einen _____ Pullover für seine Mutter. (rot)', 'roten', 'After "einen" the adjective ends in -en as well: einen roten Pullover, einen warmen Kaffee.'),
				isFalse('In German, "eine rote Hose" changes after "tragen".', 'In German, only "der" words change after "tragen": einen roten Pullover, but eine rote Hose.')
			]
		},
		{
			type: 'practice', title: 'Im Geschäft', minutes: 4, topic: 'Kleidung kaufen',
			teach: dialog('Die blaue Jacke', [
				['Verkäufer', 'Guten Tag! Kann ich Ihnen helfen?', 'Hello! Can I help you?'],
				['Kundin', 'Ja, ich suche eine Jacke für den Winter.', 'Yes, I am looking for a jacket for the winter.'],
				['Verkäufer', 'Gern. Welche Größe haben Sie?', 'Certainly. What size are you?'],
				['Kundin', 'Größe M. Kann ich die blaue Jacke hier anprobieren?', 'Size M. Can I try on this blue jacket here?'],
				['Verkäufer', 'Nein, leider nicht. Das ist meine Jacke!', 'No, I\'m afraid not. That\'s my jacket!']
			]),
			exercises: [
				choose('The shop assistant asks: "Welche Größe haben Sie?" What does he mean?', 'What size are you?', ['How old are you?', 'Which colour do you like?', 'How much do you have?']),
				fill('Guten Tag! Ich _____ Schuhe für meinen Opa. (suchen)', 'suche'),
				order('You have found nice trousers. Ask whether you can try them on:', 'Kann | ich | die Hose | anprobieren?'),
				fill('Das Kleid ist schön. Haben Sie es auch in _____ L? (size)', ['Größe', 'Groesse', 'Grösse']),
				spot('Tom möchte [ein] Pullover anprobieren.', 'einen', '"Pullover" is masculine and the object of "anprobieren", so "ein" becomes "einen": einen Pullover, einen Kaffee.'),
				choose('A white T-shirt for 190 euros? What do you think in German?', 'Das ist zu teuer!', ['Das ist zu billig!', 'Das ist nicht teuer!', 'Das ist zu klein!']),
				isFalse(`"Ich suche eine Jacke" means 'I am sewing a jacket'.`, `"Ich suche eine Jacke" means 'I am looking for a jacket'.`)
			]
		}
	]
});
