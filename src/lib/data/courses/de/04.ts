/*
 * Builds the fourth German chapter, a visit to a café from the first order to the bill, and
 * exports the result of chapter(). Its thread is the accusative: drinks and dishes are learned
 * with their gender, and the exercises then make use of it, because "der" words need "einen" while
 * "die" and "das" words keep "eine" and "ein". Teaching blocks come from words() and dialog(),
 * with grammar notes passed as an extra argument to a dialog. The fifth lesson teaches nothing new
 * and mixes the earlier four.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, words } from '$lib/data/authoring';

export default chapter({
	number: 4,
	title: 'Im Café',
	description: 'Order something to eat and drink, politely, and ask for the bill.',
	icon: '☕',
	minutes: 20,
	grammarTopics: ['ich möchte, ich hätte gern', 'Akkusativ: der wird einen', 'Essen und Trinken mit Artikel'],
	story: {
		character: 'Rafael',
		location: 'München, Café am Marienplatz',
		scene: 'Marek und Rafael sitzen im Café am Marienplatz. Der Kellner fragt: „Was möchten Sie?" Rafael versucht es auf Deutsch: „Einen Kaffee, bitte!"',
		translation: 'Marek and Rafael are sitting in the café on Marienplatz. The waiter asks: "What would you like?" Rafael tries it in German: "A coffee, please!"',
		words: [['der Kaffee', 'coffee'], ['der Tee', 'tea'], ['das Wasser', 'water'], ['bestellen', 'to order'], ['die Rechnung', 'bill'], ['zahlen', 'to pay'], ['bitte', 'please']]
	},
	vocabulary: [
		['der Kaffee', 'coffee', 'm'],
		['der Tee', 'tea', 'm'],
		['der Saft', 'juice', 'm'],
		['das Wasser', 'water', 'n'],
		['die Milch', 'milk', 'f'],
		['der Kuchen', 'cake', 'm'],
		['die Suppe', 'soup', 'f'],
		['das Brötchen', 'bread roll', 'n'],
		['die Rechnung', 'bill', 'f'],
		['der Kellner', 'waiter', 'm'],
		['ich möchte', 'I would like'],
		['bestellen', 'to order']
	],
	lessons: [
		{
			type: 'vocab', title: 'Kaffee oder Tee?', minutes: 3, topic: 'Getränke',
			teach: words('Getränke', [['der Kaffee', 'coffee', 'm'], ['der Tee', 'tea', 'm'], ['der Saft', 'juice', 'm'], ['das Wasser', 'water', 'n'], ['die Milch', 'milk', 'f'], ['die Limonade', 'lemonade', 'f']]),
			exercises: [
				choose('What does "der Saft" mean?', 'the juice', ['the milk', 'the soft drink', 'the water'], '"Saft" has nothing soft about it: it is what you press out of an orange or an apple.'),
				choose('It is white, and cats dream of it. What is it in German?', 'die Milch', ['der Saft', 'das Wasser', 'der Kaffee']),
				fill('Ich _____ sieben Kaffee am Tag! (trinken)', 'trinke', 'Take -en off the infinitive and add the ending for "ich": trinken, ich trinke; kaufen, ich kaufe.'),
				isTrue('"Kaffee" and "Tee" have the same article in German.'),
				spot('Lena trinkt Tee, und Tom trinkt [wasser] mit Zitrone.', 'Wasser', 'Every German noun has a capital letter: Tee, Wasser, Zitrone. Verbs like "trinkt" stay small.'),
				choose('Which drink is neuter in German?', 'Wasser', ['Saft', 'Milch', 'Limonade'], 'Only "das Wasser" is neuter here. Most other drinks are "der": der Saft, der Tee.')
			]
		},
		{
			type: 'mixed', title: 'Was möchten Sie?', minutes: 4, topic: 'Bestellen',
			teach: dialog('Am Tisch', [
				['Kellner', 'Guten Tag! Was möchten Sie?', 'Hello! What would you like?'],
				['Gast', 'Ich möchte einen Kaffee und ein Wasser, bitte.', 'I would like a coffee and a water, please.'],
				['Kellner', 'Gern. Noch etwas?', 'Certainly. Anything else?'],
				['Gast', 'Ja, ich hätte gern eine Limonade. Mein Hund hat Durst.', 'Yes, I would like a lemonade. My dog is thirsty.']
			], '💡 "Ich möchte …" and "Ich hätte gern …" are both polite. What you order changes only with "der" words: der Kaffee, einen Kaffee; but eine Limonade, ein Wasser.'),
			exercises: [
				choose('Guten Morgen! Ich möchte bitte _____ Kaffee!', 'einen', ['ein', 'eine', 'einer'], 'What you order is the object, in the accusative, and there "ein" becomes "einen" before a "der" word: einen Saft.'),
				fill('Ich _____ eine Limonade, bitte. (would like)', ['möchte', 'moechte', 'hätte gern', 'haette gern', 'hätte gerne', 'haette gerne']),
				fill('Ich hätte _____ einen Tee. (I would like a tea.)', ['gern', 'gerne'], '"gern" means gladly and belongs to this phrase: Ich hätte gern ein Wasser.'),
				order('You have just run ten kilometres, and there is a juice bar. Order politely:', 'Ich | möchte | einen | Saft, | bitte.'),
				spot('Ich möchte [ein] Tee mit Milch.', 'einen', '"Tee" is "der Tee". As an object it takes "einen", like "einen Kaffee". With "das Wasser" it would stay "ein".'),
				choose('The waiter writes down your coffee and asks: "Noch etwas?" What does he mean?', 'Anything else?', ['Is that all right?', 'Where are you sitting?', 'With milk?'])
			]
		},
		{
			type: 'vocab', title: 'Ich habe Hunger!', minutes: 3, topic: 'Essen im Café',
			teach: words('Essen', [['der Kuchen', 'cake', 'm'], ['der Salat', 'salad', 'm'], ['die Suppe', 'soup', 'f'], ['die Brezel', 'pretzel', 'f'], ['das Brötchen', 'bread roll', 'n'], ['das Eis', 'ice cream', 'n']]),
			exercises: [
				choose('Which dish is feminine in German?', 'Suppe', ['Kuchen', 'Salat', 'Eis']),
				fill('Tom möchte eine Brezel, und ich möchte _____ Salat. (a)', 'einen'),
				choose('You order "ein Brötchen". What does the word mean?', 'a bread roll', ['a small brother', 'a piece of cake', 'a cup of broth'], '"-chen" makes things small and turns them neuter: der Hund, das Hündchen.'),
				fill('Ich habe Hunger und _____ drei Brezeln. (bestellen)', 'bestelle'),
				order('It is 35 degrees. You know exactly what you want:', 'Ich | hätte gern | ein | Eis.'),
				isFalse('In German, "ein" becomes "einen" before every food that you order.', 'In German, "einen" is only for "der" words: einen Kuchen, but eine Suppe and ein Eis.')
			]
		},
		{
			type: 'practice', title: 'Die Rechnung, bitte!', minutes: 3, topic: 'Die Rechnung',
			teach: dialog('Wir möchten zahlen', [
				['Gast', 'Entschuldigung! Die Rechnung, bitte!', 'Excuse me! The bill, please!'],
				['Kellner', 'Gern. Ein Kuchen, ein Kaffee … Das macht neun Euro.', 'Certainly. One cake, one coffee … That\'s nine euros.'],
				['Gast', 'Hier sind zehn Euro. Stimmt so!', 'Here are ten euros. Keep the change!'],
				['Kellner', 'Danke! Und wer zahlt die drei Limonaden für den Hund?', 'Thank you! And who is paying for the dog\'s three lemonades?']
			]),
			exercises: [
				choose('Your plate is empty and you want to go. What do you call to the waiter in German?', 'Die Rechnung, bitte!', ['Noch etwas, bitte!', 'Das Brötchen, bitte!', 'Einen Kaffee, bitte!']),
				fill('Zwei Kaffee und ein Eis? Das _____ elf Euro. (machen)', 'macht', '"machen" means to make. For a total, German says "Das macht …": Das macht drei Euro.'),
				order('You are in a hurry. Tell the waiter that you would like to pay:', 'Ich | möchte | zahlen, | bitte.'),
				choose('The bill is 18 euros. You give the waiter 20 and want nothing back. What do you say in German?', 'Stimmt so!', ['Noch etwas?', 'Das ist teuer!', 'Ich hätte gern zwei Euro!']),
				fill('Der _____ heißt Toni und bringt den Tee. (waiter)', ['Kellner', 'Ober']),
				spot('Marek trinkt noch [ein] Saft und zahlt.', 'einen', 'What you drink is an object, too, so "der Saft" becomes "einen Saft". With food it is no different: Er isst einen Salat.')
			]
		},
		{
			type: 'practice', title: 'Ein Nachmittag im Café', minutes: 4, topic: 'Bestellen',
			exercises: [
				order('Order a coffee the way Lena likes it, with milk:', 'Ich | hätte gern | einen | Kaffee | mit | Milch.'),
				fill('Marek bestellt _____ Kuchen. Nein, zwei! (a)', 'einen'),
				choose('Lena is ill and would like something warm to eat. What is right for her in German?', 'eine Suppe', ['ein Eis', 'einen Salat', 'eine Limonade'], { topic: 'Essen im Café' }),
				spot('Die Kinder bestellen [einen] Limonade und zwei Brezeln.', 'eine', '"Limonade" is feminine, and feminine nouns don\'t change in the accusative: eine Limonade, eine Suppe.'),
				fill('Guten Tag! Was _____ Sie trinken? (would like)', ['möchten', 'moechten']),
				isTrue('"Ich hätte gern einen Tee" is just as polite in German as "Ich möchte einen Tee".'),
				order('You are in a hurry. Tell the waiter that you would like to pay:', 'Ich | möchte | zahlen, | bitte.'),
				choose('You would like soup and juice. How do you order them in German?', 'Ich möchte eine Suppe und einen Saft.', ['Ich möchte einen Suppe und einen Saft.', 'Ich möchte eine Suppe und ein Saft.', 'Ich möchte einen Suppe und ein Saft.'])
			]
		}
	]
});
