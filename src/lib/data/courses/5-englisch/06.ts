/*
 * Builds the sixth chapter of the same course, on food words, articles and amounts, likes, offers
 * and ordering in a café. As the module loads, the whole content is handed to chapter as one
 * object and its result is exported. Each lesson first explains a rule in German through tip, then
 * practises it with exercises whose explanations refer back to that rule. Later lessons lean on
 * earlier ones: the offers and café orders reuse the food words and some from the first two
 * lessons. The final boss lesson returns to these themes, with a topic on each exercise to show
 * which one it practises.
 */
import { chapter, choose, fill, isFalse, match, order, tip } from '$lib/data/authoring';

export default chapter({
	number: 6,
	title: 'Food and Drinks',
	description: 'Lerne die englischen Wörter für Essen und Trinken, bestelle höflich im Café und benutze „a", „an", „some" und „any" richtig!',
	icon: '🍕',
	minutes: 30,
	grammarTopics: ['Food and drinks vocabulary', 'a/an, some, any', 'I like / I don\'t like', 'Would you like...?', 'Ordering at a café'],
	story: {
		character: 'Deniz',
		location: 'English Tower — Food Floor',
		scene: 'Schon auf der Treppe riecht es nach frischem Kuchen. Deniz läuft schneller. Hinter der nächsten Tür stehen kleine runde Tische mit Blümchendecken, und Professor Shakespeare trägt eine Kochschürze über dem Frack: „Welcome to my café! Heute lernt ihr, über Essen und Trinken zu sprechen und höflich zu bestellen. Would you like some tea?" – „Gibt es auch Pizza?", fragt Deniz. Der Professor hebt eine Augenbraue: „Pizza, … what?" – „Pizza, please!"',
		translation: 'Even on the stairs it smells of fresh cake. Deniz walks faster. Behind the next door there are little round tables with flowery tablecloths, and Professor Shakespeare is wearing an apron over his tailcoat: "Welcome to my café! Today you\'ll learn to talk about food and drink and to order politely. Would you like some tea?" – "Is there any pizza?" asks Deniz. The professor raises an eyebrow: "Pizza, … what?" – "Pizza, please!"',
		words: [
			['cake', 'Kuchen'],
			['cheese', 'Käse'],
			['some', 'etwas / ein paar'],
			['Would you like …?', 'Möchtest du …?'],
			['Can I have …?', 'Kann ich … haben?']
		]
	},
	vocabulary: [
		['apple', 'Apfel'],
		['banana', 'Banane'],
		['carrot', 'Karotte / Möhre'],
		['potato', 'Kartoffel'],
		['bread', 'Brot'],
		['cheese', 'Käse'],
		['egg', 'Ei'],
		['chicken', 'Hähnchen'],
		['sandwich', 'Sandwich'],
		['chips', 'Pommes'],
		['cake', 'Kuchen'],
		['ice cream', 'Eis'],
		['water', 'Wasser'],
		['juice', 'Saft'],
		['milk', 'Milch'],
		['tea', 'Tee'],
		['some', 'etwas / ein paar'],
		['any', 'irgendwelche (in Fragen und Verneinungen)'],
		['please', 'bitte'],
		['thank you', 'danke']
	],
	lessons: [
		{
			type: 'vocab',
			title: 'Food and Drinks — The Vocabulary',
			minutes: 5,
			topic: 'Food Vocabulary',
			teach: tip(
				'📌 Was auf den Tisch kommt',
				'Essen lernst du am besten in Gruppen: „fruit" (Obst) wie „apple" und „banana", „vegetables" (Gemüse) wie „carrot" und „potato", „meat" (Fleisch) wie „chicken", „drinks" (Getränke) wie „juice", „dessert" (Nachtisch) wie „ice cream". Vieles klingt fast wie im Deutschen: „bread", „milk", „water", „tea". Nur „chips" sind in England Pommes!',
				['I eat an egg for breakfast. — Ich esse zum Frühstück ein Ei.', 'We have chicken and chips for lunch. — Wir essen mittags Hähnchen mit Pommes.', 'I like bread and cheese. — Ich mag Brot und Käse.', 'My sister loves ice cream. — Meine Schwester liebt Eis.']
			),
			exercises: [
				match('Verbinde das Essen.', [['bread', 'Brot'], ['cheese', 'Käse'], ['chicken', 'Hähnchen'], ['potato', 'Kartoffel'], ['juice', 'Saft']]),
				choose('Which food is a fruit?', 'banana', ['carrot', 'cheese', 'potato'], '„Fruit" ist Obst, also die „banana". „Carrot" und „potato" sind Gemüse: „vegetables".'),
				fill('The snowman has a _____ for a nose. (Karotte)', ['carrot', 'Carrot'], '„Carrot" schreibst du mit „c" und doppeltem „r". Auch „carrot cake" gibt es, und der schmeckt!'),
				isFalse('Bestellst du in London „chips", bekommst du eine Tüte Kartoffelchips.', 'Du bekommst heiße Pommes. Kartoffelchips aus der Tüte heißen in England „crisps".'),
				choose('Du möchtest zwei Kugeln Eis in der Waffel. Was bestellst du?', 'ice cream', ['ice', 'cream', 'ice creme'], '„Ice" allein ist nur gefrorenes Wasser, „cream" ist Sahne. Erst zusammen schmeckt es: „ice cream".'),
				order('Baue den Satz: „Ich esse gern Kuchen."', 'I | like | eating | cake', 'Nach „like" bekommt das Verb „-ing": „I like eating cake." Genauso: „I like drinking tea."'),
				match('Noch mehr Hunger? Verbinde die Wörter.', [['egg', 'Ei'], ['cake', 'Kuchen'], ['apple', 'Apfel'], ['chips', 'Pommes']])
			]
		},
		{
			type: 'practice',
			title: 'A, An, Some, Any',
			minutes: 6,
			topic: 'some/any',
			teach: tip(
				'📌 Eins, etwas oder gar nichts?',
				'„Ein" heißt „a": „a carrot". Klingt der Wortanfang nach einem Selbstlaut (a, e, i, o, u), nimmst du „an": „an apple", denn „a apple" stolpert im Mund. „Etwas" oder „ein paar" heißt „some": „some milk". In Verneinungen und Fragen steht dafür „any": „I don\'t have any milk."',
				['I have a banana and an egg. — Ich habe eine Banane und ein Ei.', 'We have some bread. — Wir haben etwas Brot.', 'We don\'t have any cheese. — Wir haben keinen Käse.', 'Do you have any apples? — Habt ihr Äpfel?']
			),
			exercises: [
				choose('Ergänze: „Help! The professor has _____ apple on his head."', 'an', ['a', 'any', 'two'], { explanation: '„Apple" beginnt mit „a", also „an apple". Eine Birne bekommt nur „a", denn „pear" beginnt mit „p": „a pear".', topic: 'a/an' }),
				fill('Hello? Hello? Oh, this is _____ banana, not my phone! (eine)', ['a', 'A'], { explanation: '„Banana" beginnt mit „b", also „a banana". Ein Apfel am Ohr wäre „an apple".', topic: 'a/an' }),
				isFalse('„Ein Ei" heißt „a egg".', 'Es heißt „an egg". Vor einem „e" rutscht ein „n" an das „a", damit man es sprechen kann.', { topic: 'a/an' }),
				choose('Ergänze: „We have _____ milk for the cat."', 'some', ['a', 'an', 'any'], 'Milch kann man nicht zählen, also „some milk" (etwas Milch). „Any" käme erst, wenn sie alle ist: „We don\'t have any milk."'),
				fill('We don\'t have _____ eggs. So no cake today! (Verneinung: keine Eier)', ['any', 'Any'], '„Keine Eier" heißt „not any eggs". Das „not" steckt schon in „don\'t", also fehlt nur noch „any".'),
				choose('Ergänze: „Do you have _____ potatoes?"', 'any', ['a', 'an', 'one'], '„Potatoes" sind mehrere, da passt kein „a". In Fragen heißt „ein paar" meistens „any".'),
				order('Baue den Satz: „Wir brauchen etwas Brot."', 'We | need | some | bread', 'Der Satz ist keine Frage und keine Verneinung, also „some": „We need some bread."'),
				fill('Is it a ball or _____ orange?', ['an', 'An'], { explanation: '„Orange" beginnt mit „o", also „an orange". „Ball" beginnt mit „b" und hat ein „a".', topic: 'a/an' })
			]
		},
		{
			type: 'mixed',
			title: 'I Like + Would You Like?',
			minutes: 6,
			teach: tip(
				'📌 Mögen und höflich anbieten',
				'„Ich mag" heißt „I like", „ich mag nicht" heißt „I don\'t like". Bei „he" und „she" sagst du „likes" und „doesn\'t like". Möchtest du jemandem etwas anbieten, fragst du „Would you like …?". Das ist höflicher als „Do you want …?". Die Antwort: „Yes, please." oder „No, thank you."',
				['I like apples. — Ich mag Äpfel.', 'He doesn\'t like carrots. — Er mag keine Karotten.', 'Would you like some juice? — Möchtest du etwas Saft?', 'Yes, please. / No, thank you. — Ja, bitte. / Nein, danke.']
			),
			exercises: [
				choose('Ergänze: „My brother _____ pizza with banana."', 'likes', ['like', 'liking', 'is like'], { explanation: '„My brother" ist „he", also „likes" mit „s". Du selbst sagst vielleicht „I don\'t like pizza with banana".', topic: 'I like' }),
				fill('Yuck! I don\'t _____ cold tea. (mögen)', ['like', 'Like'], { explanation: 'Nach „don\'t" steht das nackte Verb: „I don\'t like cold tea." Heißen mag ich: „I like hot tea."', topic: 'I like / I don\'t like' }),
				isFalse('„Sie mag keine Eier" heißt „She don\'t like eggs".', 'Es heißt „She doesn\'t like eggs". „Don\'t" passt zu „I", „you", „we" und „they".', { topic: 'I don\'t like' }),
				choose('Der Professor möchte dir höflich Tee anbieten. Was sagt er?', 'Would you like some tea?', ['Want you some tea?', 'Would you some tea?', 'Like you some tea?'], { explanation: '„Möchtest du …?" sind drei Wörter: „Would you like …?" Ohne „like" fehlt das Verb.', topic: 'Would you like' }),
				fill('_____ you like some cake? — Yes, please! (Möchtest du …?)', ['Would', 'would'], { explanation: '„Would you like" bietet etwas an. „Do you like cake?" fragt nur, ob du Kuchen magst, und du bekommst keinen.', topic: 'Would you like' }),
				order('Baue die Frage: „Möchtest du etwas Wasser?"', 'Would | you | like | some | water', { explanation: '„Would you like some water?" Beim Anbieten bleibt es auch in der Frage bei „some".', topic: 'Would you like' }),
				match('Welche Sätze bedeuten dasselbe?', [['I don\'t like cake.', 'Ich mag keinen Kuchen.'], ['He doesn\'t like cake.', 'Er mag keinen Kuchen.'], ['Do you like cake?', 'Magst du Kuchen?'], ['Would you like some cake?', 'Möchtest du etwas Kuchen?']], { topic: 'Likes and dislikes' })
			]
		},
		{
			type: 'practice',
			title: 'Ordering at a Café',
			minutes: 6,
			topic: 'Ordering',
			teach: tip(
				'📌 Höflich bestellen',
				'Im Café sagst du „Can I have …, please?" oder „I\'d like …, please." Die Bedienung fragt „Anything else?" (Noch etwas?) und sagt beim Bringen „Here you are" (Bitte schön). Den Preis erfährst du mit „How much is it?". Vergiss „please" und „thank you" nicht, sonst klingt deine Bestellung in England schnell wie ein Befehl.',
				['Can I have a juice, please? — Kann ich bitte einen Saft haben?', 'I\'d like some chips, please. — Ich hätte gern Pommes, bitte.', 'Anything else? — No, thank you. — Noch etwas? — Nein, danke.', 'How much is the tea? — It\'s two pounds. — Wie viel kostet der Tee? — Zwei Pfund.']
			),
			exercises: [
				choose('Du möchtest im Café einen Kakao. Welche Bestellung ist höflich und richtig?', 'Can I have a hot chocolate, please?', ['Can I become a hot chocolate, please?', 'Give me a hot chocolate, quick!', 'I want a hot chocolate now!'], '„Can I have …, please?" klingt freundlich. „Become" sieht aus wie „bekommen", heißt aber „werden": Du würdest selbst zum Kakao.'),
				fill('Can I _____ a cheese sandwich, please? (haben)', ['have', 'Have'], '„Can I have …?" heißt „Kann ich … haben?". „Have" steht im Englischen vor dem Essen, nicht am Ende.'),
				isFalse('Wenn du jemandem ein Eis gibst, sagst du „Please!".', 'Beim Geben sagst du „Here you are". „Please" ist nur das „Bitte", wenn du selbst etwas möchtest.'),
				order('Bestelle etwas Wasser. Das „please" kommt zum Schluss.', 'Can | I | have | some | water | please', '„Can I have some water, please?" Das „please" am Ende ist wie ein kleines Lächeln.'),
				choose('Die Kellnerin fragt: „Anything else?" Du bist pappsatt. Was antwortest du?', 'No, thank you.', ['No, please.', 'Yes, please.', 'No, here you are.'], 'Zum „No" gehört „thank you", zum „Yes" gehört „please": „Yes, please" heißt „Ja, bitte".'),
				fill('How _____ is the cake? — It\'s three pounds. (viel)', ['much', 'Much'], 'Nach dem Preis fragst du mit „How much": „How much is the cake?" heißt „Wie viel kostet der Kuchen?".'),
				match('Was hörst du im Café? Verbinde.', [['Here you are.', 'Bitte schön.'], ['Anything else?', 'Noch etwas?'], ['I\'d like a tea, please.', 'Ich hätte gern einen Tee.'], ['How much is it?', 'Wie viel kostet das?']]),
				choose('Du hast nur zwei Pfund und willst vorher wissen, was ein Saft kostet. Was fragst du?', 'How much is a juice?', ['How many is a juice?', 'What costs a juice?', 'How much has a juice?'], 'Preise erfragst du mit „How much is …?". „How many" fragt nach einer Anzahl: „How many apples?"')
			]
		},
		{
			type: 'boss',
			title: 'Boss: The Professor\'s English Café',
			minutes: 8,
			teach: tip('🏆 The Café Finale', 'Professor Shakespeare tauscht den Zylinder gegen eine Kochmütze, die genauso hoch ist. „The café is open! Eure Aufgaben: Essen benennen, Mengen angeben, sagen, was ihr mögt, und eine ganze Bestellung schaffen." Deniz bindet sich eine Serviette um. „Und was gibt es zu gewinnen?" – „The biggest chocolate cake in England!" Hinter der Theke leckt sich Hamlet die Schnauze. „Well … half a chocolate cake."'),
			exercises: [
				match('Sortiere die Speisekarte.', [['banana', 'fruit'], ['carrot', 'vegetable'], ['chicken', 'meat'], ['milk', 'drink'], ['ice cream', 'dessert']], { topic: 'Food Vocabulary' }),
				choose('Der Professor ruft: „Oh no, there is _____ egg under my hat!" Was fehlt?', 'an', ['a', 'any', 'many'], { explanation: '„Egg" beginnt mit „e", also „an egg". Unter einem Hut ist es bald ein Rührei.', topic: 'a/an' }),
				fill('We have _____ bread, but we don\'t have any cheese. (etwas)', ['some', 'Some'], { explanation: 'Was du hast, ist „some", was dir fehlt, ist „any": „some bread", aber „not any cheese".', topic: 'some/any' }),
				isFalse('Nach „she" steht „likes", aber nach einem Namen steht „like": „Mila like apples."', 'Ein Name zählt wie „he" oder „she", also muss das „s" mit: „Mila likes apples."', { topic: 'I like' }),
				order('Bestelle ein Hähnchen-Sandwich. Das „please" kommt zum Schluss.', 'Can | I | have | a | chicken | sandwich | please', { explanation: '„Can I have a chicken sandwich, please?" Perfekt bestellt: Frage, Wunsch und „please".', topic: 'Ordering' }),
				choose('Der Professor fragt: „Would you like some cake?" Du hast riesigen Hunger. Was sagst du?', 'Yes, please!', ['Yes, I like!', 'No, thank you!', 'Yes, here you are!'], { explanation: 'Ein Angebot nimmst du mit „Yes, please!" an. Nach „like" fehlt sonst etwas: „I like cake."', topic: 'Would you like' }),
				fill('Deniz _____ like carrot juice. (nicht)', ['doesn\'t', 'does not', 'doesnt'], { explanation: 'Deniz ist „he", also „doesn\'t like". Er selbst sagt: „I don\'t like carrot juice."', topic: 'I like / I don\'t like' }),
				order('Baue die Frage: „Wie viel kostet die Banane?"', 'How | much | is | the | banana', { explanation: '„How much is the banana?" Für „kostet" nimmt das Englische einfach „is".', topic: 'Ordering' })
			]
		}
	]
});
