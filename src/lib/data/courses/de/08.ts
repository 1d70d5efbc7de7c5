/*
 * Puts together the German chapter on food and cooking and exports what chapter makes of it. Four
 * lessons teach food, meals, kitchen verbs and likes, each with a card followed by exercises. A
 * fifth lesson of type "boss" has no card and mixes what came before in a restaurant setting. Its
 * own topic is "Lebensmittel", and three of its exercises name another topic in a trailing options
 * object. Those names repeat the topic strings of the kitchen and likes lessons, so renaming a
 * topic there means changing it here as well.
 */
import { chapter, choose, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * The options object follows the answer in fill and order but comes after the wrong answers in
 * choose, in the place where other exercises put an explanation. Answer lists hold words that fit
 * the same sentence: "Abendessen" and "Abendbrot" are both neuter and follow "das", and "mag" and
 * "liebe" both go with "ich". A synonym of another gender would break the sentence. Wrong choices
 * often play on similar words, such as schneiden and "to snow", or Ei and "ice cream". In order,
 * "nicht gern" and "ein Kilo" stay single pieces, so "Ich | esse | nicht gern | Eier." has four.
 * "Satt" is introduced in the story words, not in the vocabulary.
 */
export default chapter({
	number: 8,
	title: 'Essen und Kochen',
	description: 'Name what is in the fridge, follow a recipe and say what you like to eat.',
	icon: '🍳',
	minutes: 20,
	grammarTopics: ['Lebensmittel', 'Mengen', 'Imperativ im Rezept'],
	story: {
		character: 'Rafael',
		location: 'München, bayerisches Restaurant',
		scene: 'Am Samstag gehen Rafael, Marek und Lena in ein bayerisches Restaurant. Die Speisekarte ist lang, und Rafael versteht nur ein Wort: Brot.',
		translation: 'On Saturday, Rafael, Marek and Lena go to a Bavarian restaurant. The menu is long, and Rafael understands only one word: bread.',
		words: [['die Speisekarte', 'menu'], ['das Gericht', 'dish'], ['das Brot', 'bread'], ['kochen', 'to cook, to boil'], ['lecker', 'delicious'], ['satt', 'full (after eating)'], ['der Kellner', 'waiter']]
	},
	vocabulary: [
		['das Brot', 'bread'],
		['der Käse', 'cheese'],
		['die Butter', 'butter'],
		['die Wurst', 'sausage'],
		['das Gemüse', 'vegetables'],
		['der Apfel', 'apple'],
		['das Fleisch', 'meat'],
		['die Kartoffel', 'potato'],
		['das Frühstück', 'breakfast'],
		['das Mittagessen', 'lunch'],
		['das Abendessen', 'dinner, supper'],
		['kochen', 'to cook, to boil'],
		['schneiden', 'to cut'],
		['lecker', 'delicious']
	],
	lessons: [
		{
			type: 'vocab', title: 'Im Kühlschrank', minutes: 3, topic: 'Lebensmittel',
			teach: words('Was ist im Kühlschrank?', [['der Käse', 'cheese 🧀'], ['die Butter', 'butter 🧈'], ['die Wurst', 'sausage 🌭'], ['das Gemüse', 'vegetables 🥦'], ['der Apfel', 'apple 🍎'], ['das Ei / die Eier', 'egg, eggs 🥚'], ['der Joghurt', 'yoghurt 🥣']]),
			exercises: [
				choose('What does "das Gemüse" mean?', 'vegetables', ['fruit', 'mushrooms', 'porridge']),
				fill('Die Maus im Keller liebt _____. (cheese)', ['Käse', 'Kaese']),
				choose('Which gender does "Butter" have in German?', 'feminine', ['masculine', 'neuter', 'plural only']),
				isFalse('One egg is "ein Eier" in German.', 'One egg is "ein Ei" in German. "Eier" are several.'),
				fill('In meiner Tasche ist nur ein alter _____. (apple)', 'Apfel'),
				order('Frau Huber turns round for a second. Tell her what her dog is doing to the sausage:', 'Otto | isst | die | Wurst!')
			]
		},
		{
			type: 'mixed', title: 'Frühstück, Mittag, Abend', minutes: 3, topic: 'Mahlzeiten',
			teach: tip('Drei Mahlzeiten am Tag', `Breakfast is "das Frühstück", lunch "das Mittagessen", dinner "das Abendessen". "Zum Frühstück" means 'for breakfast'.`, ['Zum Frühstück esse ich Brot mit Butter. (for breakfast)', 'Zum Mittagessen esse ich Fleisch mit Kartoffeln. (meat with potatoes)', 'Zum Abendessen esse ich nur einen Apfel.']),
			exercises: [
				choose('Frau Huber invites you: "Kommen Sie am Samstag zum Abendessen!" What does she mean?', 'Come for dinner on Saturday!', ['Come for lunch on Saturday!', 'Come for dinner on Sunday!', 'Come and cook on Saturday!']),
				fill('_____ Frühstück esse ich zwei Eier und einen Apfel. (for)', 'Zum'),
				choose('It is half past twelve, and Marek is hungry again. Which meal comes now in German?', 'das Mittagessen', ['das Abendessen', 'das Frühstück', 'das Brötchen']),
				isTrue(`The word "Frühstück" begins with "früh", which means 'early'.`),
				order('What do you eat at noon? Begin with the meal:', 'Zum Mittagessen | esse | ich | eine | Suppe.'),
				fill('Es ist sieben Uhr abends. Lena kocht das _____. (dinner)', ['Abendessen', 'Abendbrot'])
			]
		},
		{
			type: 'mixed', title: 'In der Küche', minutes: 4, topic: 'Kochen',
			teach: words('In der Küche', [['kochen', 'to cook, to boil'], ['schneiden', 'to cut'], ['braten', 'to fry'], ['backen', 'to bake'], ['waschen', 'to wash'], ['der Topf', 'pot'], ['die Pfanne', 'frying pan']]),
			exercises: [
				choose('What does "schneiden" mean?', 'to cut', ['to snow', 'to boil', 'to taste']),
				fill('_____ Sie zuerst die Tomaten! (wash, as a polite instruction)', 'Waschen'),
				choose('A recipe says: "Backen Sie das Brot 40 Minuten!" What does it mean?', 'Bake the bread for 40 minutes.', ['Buy the bread in 40 minutes.', 'Pack the bread for 40 minutes.', 'Leave the bread for 40 minutes.']),
				order('Marek is expecting guests. Read him the first line of the recipe, with one kilo:', 'Kochen | Sie | ein Kilo | Kartoffeln!'),
				isFalse('In German, "der Topf" is flat and made for frying eggs.', 'In German, the flat one for eggs is "die Pfanne". "Der Topf" is deep and made for soup.'),
				fill('Mmh, Marek! Deine Suppe ist sehr _____! (delicious)', ['lecker', 'köstlich', 'koestlich']),
				spot('Ich habe Hunger und [kochen] eine Suppe.', 'koche', '"ich" still rules the second verb, so it ends in -e: ich habe und koche. "kochen" goes with "wir".')
			]
		},
		{
			type: 'practice', title: 'Was isst du gern?', minutes: 4, topic: 'Was ich gern esse',
			teach: tip('Ich mag, ich esse gern', '"Ich mag Käse" and "Ich esse gern Käse" both say that you like cheese. With "nicht gern" you don\'t like eating it.', ['Ich mag Kartoffeln.', 'Marek isst gern Kuchen.', 'Ich esse nicht gern Fleisch.']),
			exercises: [
				fill('Ich _____ Butter auf Brot, aber nicht auf dem T-Shirt. (like)', ['mag', 'liebe']),
				order('They offer you eggs again. Tell them that you don\'t like eating them:', 'Ich | esse | nicht gern | Eier.'),
				choose('Tom stands in the kitchen and says: "Ich koche gern." What does he mean?', 'I like cooking.', ['I am a cook.', 'I have to cook.', 'I like the cook.']),
				spot('Otto mag [das] Wurst von Frau Huber.', 'die', '"Wurst" is feminine, so Otto likes "die Wurst". "das" belongs to words like "das Brot".'),
				fill('Lena isst _____ Joghurt, jeden Tag zwei. (She likes it.)', ['gern', 'gerne']),
				isFalse(`"Ich esse nicht gern Gemüse" means 'I never eat vegetables'.`, `"Ich esse nicht gern Gemüse" means 'I don't like eating vegetables'.`),
				order('A friend is coming to dinner. Ask whether she likes cheese:', 'Magst | du | Käse?')
			]
		},
		{
			type: 'boss', title: 'Rezept und Restaurant', minutes: 5, topic: 'Lebensmittel',
			exercises: [
				fill('Ich hätte gern das Schnitzel mit _____, bitte. (potatoes)', 'Kartoffeln'),
				order('You sit down in a restaurant and want to see what there is. Tell the waiter:', 'Ich | hätte gern | die | Speisekarte, | bitte.'),
				choose('On the menu you find "Brot mit Käse und Ei". What does it mean?', 'bread with cheese and egg', ['bread with butter and egg', 'bread with cheese and ice cream', 'bread with sausage and egg']),
				spot('Ich möchte [einen] Wurst und ein Brot, bitte.', 'eine', '"Wurst" is a "die" word and keeps "eine" when you order it. Only "der" words take "einen": einen Apfel.'),
				fill('Das Ei muss in die Pfanne: _____ Sie es drei Minuten! (fry, as a polite instruction)', 'Braten', { topic: 'Kochen' }),
				isTrue('"Ich bin satt" means that you have eaten enough.'),
				order('Take the knife! Read out what the recipe says about the vegetables:', 'Schneiden | Sie | das | Gemüse!', { topic: 'Kochen' }),
				choose('Amira loves vegetables, but meat is not for her. What does she say in German?', 'Ich esse nicht gern Fleisch.', ['Ich esse gern Fleisch.', 'Ich mag kein Gemüse.', 'Ich esse nicht gern Gemüse.'], { topic: 'Was ich gern esse' })
			]
		}
	]
});
