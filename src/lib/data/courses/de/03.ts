/*
 * Builds the third German chapter, on numbers, prices and paying, and exports what chapter()
 * returns for it. The path runs from the digits one to ten, through the compound numbers up to a
 * hundred, to a market dialog where prices need "kostet" or "kosten", and ends at the till. That
 * last lesson has no teaching block of its own and draws on phrases and verb forms from the
 * lessons before it. Answers to the fill() exercises are either one string or a list of accepted
 * spellings.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

export default chapter({
	number: 3,
	title: 'Was kostet das?',
	description: 'Count to a hundred, ask for prices at the market and pay.',
	icon: '🔢',
	minutes: 18,
	grammarTopics: ['Zahlen bis 100', 'Erst Einer, dann Zehner', 'kostet und kosten'],
	story: {
		character: 'Rafael',
		location: 'München, Supermarkt',
		scene: 'Rafael ist zum ersten Mal in einem deutschen Supermarkt. Das Brot kostet drei Euro, die Milch zwei. Rafael zählt sein Geld.',
		translation: 'Rafael is in a German supermarket for the first time. The bread costs three euros, the milk two. Rafael counts his money.',
		words: [['die Zahl', 'number'], ['der Euro', 'euro'], ['kosten', 'to cost'], ['der Supermarkt', 'supermarket'], ['das Brot', 'bread'], ['die Milch', 'milk'], ['teuer', 'expensive'], ['billig', 'cheap']]
	},
	vocabulary: [
		['eins', 'one'],
		['zwei', 'two'],
		['drei', 'three'],
		['zehn', 'ten'],
		['zwanzig', 'twenty'],
		['hundert', 'a hundred'],
		['der Euro', 'euro', 'm'],
		['kosten', 'to cost'],
		['kaufen', 'to buy'],
		['billig', 'cheap'],
		['teuer', 'expensive']
	],
	lessons: [
		{
			type: 'vocab', title: 'Eins bis zehn', minutes: 3, topic: 'Zahlen bis 10',
			teach: words('Die Zahlen von 1 bis 10', [['eins', '1'], ['zwei', '2'], ['drei', '3'], ['vier', '4'], ['fünf', '5'], ['sechs', '6'], ['sieben', '7'], ['acht', '8'], ['neun', '9'], ['zehn', '10']]),
			exercises: [
				choose('What is "sieben" in digits?', '7', ['6', '9', '5']),
				fill('zwei + drei = _____', ['fünf', 'fuenf', '5']),
				choose('How many wheels does a tricycle have, in German?', 'drei', ['zwei', 'vier', 'eins']),
				fill('Zehn, neun, acht, sieben, _____, fünf, vier … Start! (write the word)', 'sechs'),
				order('Count upwards, from the lowest number to the highest:', 'eins | drei | vier | sechs | neun'),
				isFalse('In German, an octopus has "sechs" arms.', 'In German, as everywhere in the sea, an octopus has "acht" arms.')
			]
		},
		{
			type: 'mixed', title: 'Elf bis hundert', minutes: 4, topic: 'Zahlen bis 100',
			teach: tip('Die Zahlen über zehn', '• 11 elf, 12 zwölf; then add "zehn": 13 dreizehn, 16 sechzehn, 17 siebzehn\n• Tens end in "-zig": 20 zwanzig, 40 vierzig, 60 sechzig, 70 siebzig. Only 30 differs: dreißig\n• From 21 on the ones come first: 21 is \'one and twenty\'\n• Rule of thumb: read the last digit first, then "und", then the ten.', ['14 = vierzehn', '21 = einundzwanzig', '45 = fünfundvierzig', '100 = hundert']),
			exercises: [
				choose('How do you say 34 in German?', 'vierunddreißig', ['dreiundvierzig', 'dreißigvier', 'dreißigundvier'], 'The ones come first, as in the old English "four and thirty": vierunddreißig, vierundzwanzig.'),
				fill('27 = _____undzwanzig', 'sieben', 'Read 27 from the back: seven, and, twenty. So 28 is "achtundzwanzig".'),
				choose('You hold ticket number 58. Which call is yours in German?', 'Achtundfünfzig, bitte!', ['Fünfundachtzig, bitte!', 'Achtzehn, bitte!', 'Fünfzehn, bitte!'], 'Listen for the end: "-fünfzig" is the ten, and "acht" in front is the one. "Fünfundachtzig" is 85.'),
				fill('72 = zweiund_____', 'siebzig', '"sieben" loses its -en before "-zig" and "-zehn": siebzig, siebzehn.'),
				isFalse('The number 30 is "dreizig" in German.', 'The number 30 is "dreißig" in German, the only ten with "ß".'),
				choose('Which is the right spelling of 16 in German?', 'sechzehn', ['sechszehn', 'sechzig', 'zehnsechs'], '"sechs" drops its last letter, because "-szehn" is hard to say: sechzehn, sechzig.')
			]
		},
		{
			type: 'mixed', title: 'Auf dem Markt', minutes: 4, topic: 'Einkaufen',
			teach: dialog('Frische Tomaten!', [
				['Verkäufer', 'Guten Tag! Der Käse kostet heute nur vier Euro neunzig.', 'Hello! The cheese is only four euros ninety today.'],
				['Kundin', 'Das ist billig. Und was kosten die Tomaten?', 'That\'s cheap. And how much are the tomatoes?'],
				['Verkäufer', 'Neun Euro.', 'Nine euros.'],
				['Kundin', 'Das ist teuer! Ich nehme nur den Käse. Hier sind fünf Euro, stimmt so!', 'That\'s expensive! I\'ll just take the cheese. Here are five euros, keep the change!']
			]),
			exercises: [
				choose('Was _____ die Bananen?', 'kosten', ['kostet', 'koste', 'kostest'], 'Bananas are several things, so the verb ends in -en, as in other plurals: wir haben, Tom und Lena kaufen.'),
				fill('Die Milch _____ heute nur einen Euro. (kosten)', 'kostet', '"Die Milch" is one thing, so the verb ends in -t: die Milch kostet, der Käse kostet.'),
				choose('Frau Huber sees the price and says: "Das ist teuer!" What does she mean?', 'It costs too much.', ['It costs very little.', 'It tastes very good.', 'It is sold out.']),
				fill('Zehn Brötchen für einen Euro? Das ist _____! (cheap)', ['billig', 'günstig', 'guenstig', 'preiswert'], '"billig" is the opposite of "teuer". For a good offer you also hear "günstig".'),
				order('You and Marek are making pizza, and he is getting the cheese. Tell him your part:', 'Ich | kaufe | die | Tomaten.'),
				fill('Marek _____ fünf Brote. Er hat Hunger. (kaufen)', 'kauft', 'Put "er" in the place of the name, and you know the ending: er kauft, so Marek kauft.')
			]
		},
		{
			type: 'practice', title: 'An der Kasse', minutes: 3, topic: 'Bezahlen',
			exercises: [
				choose('The taxi costs 19 euros. You give the driver a 20-euro note and say: "Stimmt so!" What do you mean?', 'Keep the change.', ['Give me the change.', 'That is too expensive.', 'The price is wrong.'], 'Literally: it is right like this. You also say it in a café, when you leave a small tip.'),
				fill('Das Brot kostet zwei _____. (€)', 'Euro', 'After a number "Euro" stays as it is: ein Euro, zwei Euro, hundert Euro.'),
				choose('The cheese costs €6.20. How does the seller say it in German?', 'sechs Euro zwanzig', ['zwei Euro sechzig', 'sechs Euro zwölf', 'sechzehn Euro zwei']),
				order('Hold up a jar of honey and ask for the price:', 'Was | kostet | der | Honig?'),
				spot('Der Käse [kosten] acht Euro.', 'kostet', '"Der Käse" is singular, even if it weighs a kilo. Only a plural takes "kosten": Die Tomaten kosten acht Euro.'),
				isTrue('In German, "neunzig Euro" is more money than "neunzehn Euro".')
			]
		}
	]
});
