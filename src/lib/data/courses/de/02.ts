/*
 * Builds the second German chapter as one literal object, hands it to chapter() and exports the
 * result as the default. A story and a vocabulary list come first, then four lessons. Within a
 * lesson, words(), tip() or dialog() supplies the teaching block, and the exercises that follow
 * test it. The lessons lean on each other in order: nouns are learned with their articles, the
 * articles then decide between "mein" and "meine", "haben" is added, and the last lesson mixes all
 * three. Moving a lesson forward would ask for forms that have not been taught yet.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

export default chapter({
	number: 2,
	title: 'Meine Familie',
	description: 'Introduce your parents, brothers and sisters, and say who has how many children.',
	icon: '👨‍👩‍👧‍👦',
	minutes: 18,
	grammarTopics: ['mein und dein', 'haben', 'der, die, das'],
	story: {
		character: 'Rafael',
		location: 'München, Rafaels WG',
		scene: 'Rafael zeigt Marek ein Foto aus Brasilien: „Das ist meine Familie. Hier sind mein Bruder, meine Schwester und meine Eltern."',
		translation: 'Rafael shows Marek a photo from Brazil: "This is my family. Here are my brother, my sister and my parents."',
		words: [['die Familie', 'family'], ['der Bruder', 'brother'], ['die Schwester', 'sister'], ['die Eltern', 'parents'], ['mein', 'my'], ['dein', 'your (informal)']]
	},
	vocabulary: [
		['der Vater', 'the father', 'm'],
		['die Mutter', 'the mother', 'f'],
		['der Bruder', 'the brother', 'm'],
		['die Schwester', 'the sister', 'f'],
		['das Kind', 'the child', 'n'],
		['der Opa', 'the grandpa', 'm'],
		['die Oma', 'the grandma', 'f'],
		['die Eltern', 'the parents'],
		['mein', 'my'],
		['dein', 'your (informal)'],
		['haben', 'to have']
	],
	lessons: [
		{
			type: 'vocab', title: 'Wer ist wer?', minutes: 3, topic: 'Familie',
			teach: words('Die Familie', [['die Eltern', 'the parents'], ['die Mutter', 'the mother', 'f'], ['der Vater', 'the father', 'm'], ['die Schwester', 'the sister', 'f'], ['der Bruder', 'the brother', 'm'], ['das Kind', 'the child', 'n']]),
			exercises: [
				choose('What does "die Schwester" mean?', 'the sister', ['the mother', 'the daughter', 'the aunt'], `Many family words are cousins of the English ones: "Schwester" and 'sister', "Bruder" and 'brother'.`),
				choose('Eva and Paul have the same mother and father. What is Paul to Eva, in German?', 'der Bruder', ['der Vater', 'die Schwester', 'das Kind'], 'A boy or man with the same parents is "der Bruder". A girl or woman is "die Schwester".'),
				fill('_____ Vater von Amira heißt Karim. (the)', 'Der', 'Every German noun has an article that you learn with it. "Vater" is masculine and takes "der", like "der Bruder".'),
				isFalse(`"Die Eltern" means 'the elder sisters'.`, `"Die Eltern" means 'the parents', so "die Mutter" and "der Vater" together.`),
				choose('Which of these nouns is neuter in German, with the article "das"?', 'Kind', ['Mutter', 'Vater', 'Bruder'], 'The article belongs to the word, not to the person: a boy is "das Kind", and so is a girl.'),
				spot('Anna ist [der] Mutter von Marek und kommt aus Polen.', 'die', '"Mutter" is feminine and needs "die", like "die Schwester". "Der" goes with "Vater" and "Bruder".')
			]
		},
		{
			type: 'mixed', title: 'Mein Opa, deine Oma', minutes: 4, topic: 'mein und dein',
			teach: tip('Mein und dein', '• der, das: mein Opa (my grandpa), dein Kind (your child)\n• die: meine Oma (my grandma), deine Schwester (your sister)\n• Several people: meine Eltern, deine Eltern\n• The ending follows the noun. It doesn\'t matter who is speaking.', ['Das ist mein Opa.', 'Das ist meine Oma.', 'Ist das dein Kind?']),
			exercises: [
				choose('Hallo, ich bin Tom, und das ist _____ Mutter.', 'meine', ['mein', 'dein', 'der'], '"Mutter" is a "die" word, so "mein" gets an -e. Tom being a man changes nothing: meine Mutter, meine Oma.'),
				fill('Das ist Karl. Er ist 80 und DJ. Er ist _____ Opa! (my)', 'mein', 'Before a "der" word, "mein" stays short: mein Opa, mein Bruder.'),
				choose('Marek shows you a photo of a girl. How do you ask in German whether she is his sister?', 'Ist das deine Schwester?', ['Ist das dein Schwester?', 'Ist das meine Schwester?', 'Ist das mein Schwester?'], `'Your' is "dein" for a friend, and "Schwester" adds the -e: deine Schwester, deine Mutter.`),
				spot('Das ist [meine] Bruder Paul.', 'mein', '"Bruder" is masculine and takes "mein" without an ending. The -e belongs to "die" words: meine Schwester.'),
				fill('Lena, ist das _____ Oma auf dem Motorrad? (your)', 'deine', 'Lena is "du", so you ask with "dein", and "Oma" adds the -e: deine Oma, deine Familie.'),
				order('Your mother and father come into the room. Introduce them to a friend:', 'Das | sind | meine | Eltern.', 'For several people "das ist" becomes "das sind", and "mein" gets an -e: Das sind meine Kinder.')
			]
		},
		{
			type: 'mixed', title: 'Hast du Kinder?', minutes: 4, topic: 'haben',
			teach: tip('Das Verb haben', '• ich habe (I have)\n• du hast (you have)\n• er, sie, es hat (he, she, it has)\n• wir haben (we have)\n• ihr habt (you have, to several friends)\n• sie haben, Sie haben (they have, you have, formal)', ['Wir haben ein Baby.', 'Hast du Kinder?', 'Lena hat eine Oma in Hamburg.']),
			exercises: [
				choose('Marek, _____ du Hunger?', 'hast', ['habe', 'hat', 'haben'], 'The ending -st belongs to "du" in nearly every verb: du hast, du kommst.'),
				fill('Ich _____ eine Schwester. Sie singt und singt und singt. (haben)', 'habe', 'After "ich" the ending is -e again: ich habe, ich heiße.'),
				fill('Frau Huber _____ ein Kind und einen Hund. (haben)', 'hat', 'A name works like "er" or "sie". The "b" of "haben" disappears here, as it does in "du hast".'),
				spot('Ich [hast] ein Baby und bin sehr nervös.', 'habe', '"hast" only goes with "du". The speaker says "ich" and "bin", so it must be "habe".'),
				order('A friend has a new baby and talks about nothing else. Ask for a picture:', 'Hast | du | ein | Foto?', 'In the question, verb and "du" change places: "Du hast ein Foto." becomes "Hast du ein Foto?"'),
				isTrue('In German, "wir" and the formal "Sie" take the same form: "haben".')
			]
		},
		{
			type: 'practice', title: 'Das Familienfoto', minutes: 4, topic: 'Familie beschreiben',
			teach: dialog('Wer ist das?', [
				['Amira', 'Ist das deine Familie?', 'Is that your family?'],
				['Tom', 'Ja. Das sind meine Eltern, und das ist mein Opa.', 'Yes. These are my parents, and this is my grandpa.'],
				['Amira', 'Und wer ist das Baby? Hast du einen Bruder?', 'And who is the baby? Do you have a brother?'],
				['Tom', 'Nein, das Baby bin ich!', 'No, the baby is me!']
			]),
			exercises: [
				fill('Meine Schwester _____ Nora und ist Ärztin. (heißen)', ['heißt', 'heisst'], 'With "er", "sie" or a name the ending is -t: sie heißt, Lena kommt.'),
				choose('Das ist Rosa. Rosa hat ein Kind: meine Mutter! Rosa ist meine _____.', 'Oma', ['Schwester', 'Mutter', 'Eltern'], 'The mother of your mother or father is "die Oma". Her husband is "der Opa".'),
				order('Point at a man in the photo and ask whether he is your friend\'s brother:', 'Ist | das | dein | Bruder?'),
				fill('Hier ist _____ Kind. Es heißt Max und ist sehr, sehr laut. (my)', 'mein'),
				spot('Meine Oma und [meine] Opa haben ein Hotel in Rom.', 'mein', 'The noun right behind it decides: meine Oma, but mein Opa.'),
				isFalse(`In German, 'That is me' is "Das ist ich".`, `In German, 'That is me' is "Das bin ich", since the verb follows "ich".`)
			]
		}
	]
});
