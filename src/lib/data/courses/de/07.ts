/*
 * Assembles the German chapter on finding the way in a town and exports the result of chapter.
 * Place names come first, then directions with the polite command, then prepositions that show
 * where something stands, and finally a dialogue in which a tourist asks for the station. The
 * order matters because the preposition lesson reuses the places: a learner has to know that it is
 * "das Rathaus" before "neben dem Rathaus" can make sense. The strings are the only link between
 * cards and questions, so a changed article or noun has to be carried through by hand.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * The preposition tip holds for "Wo?", that is, for position. There der and das become dem, and
 * die becomes der: "zwischen der Kirche und dem Park" comes from die Kirche and der Park. With
 * movement German uses the accusative after in, auf or neben, hence "Ich gehe in die Apotheke" in
 * the first lesson, so new examples for the tip should describe a place at rest. Prompts for order
 * narrow the answer to one sequence: "the church first" rules out naming the park first. "Die
 * Bank" means both bank and bench, so its gloss keeps both and the sentence around it decides.
 */
export default chapter({
	number: 7,
	title: 'Links oder rechts?',
	description: 'Ask for the way, follow directions and say what stands next to what.',
	icon: '🗺️',
	minutes: 20,
	grammarTopics: ['in, an, auf, neben', 'Imperativ: Gehen Sie!', 'Orte in der Stadt'],
	story: {
		character: 'Rafael',
		location: 'München, Stadtmitte',
		scene: 'Rafael muss zum Bahnhof, aber er kennt den Weg nicht. Er fragt drei Leute, und alle sagen: „Immer geradeaus!"',
		translation: 'Rafael has to get to the station, but he doesn\'t know the way. He asks three people, and they all say: "Keep going straight ahead!"',
		words: [['links', 'left'], ['rechts', 'right'], ['geradeaus', 'straight ahead'], ['der Bahnhof', 'station'], ['die Straße', 'street, road'], ['neben', 'next to'], ['gegenüber', 'opposite']]
	},
	vocabulary: [
		['der Bahnhof', 'station'],
		['die Apotheke', 'pharmacy, chemist\'s'],
		['die Bank', 'bank, bench'],
		['die Kirche', 'church'],
		['das Rathaus', 'town hall'],
		['die Straße', 'street, road'],
		['links', 'left'],
		['rechts', 'right'],
		['geradeaus', 'straight ahead'],
		['neben', 'next to'],
		['gegenüber', 'opposite'],
		['zwischen', 'between']
	],
	lessons: [
		{
			type: 'vocab', title: 'Orte in der Stadt', minutes: 3, topic: 'Orte in der Stadt',
			teach: words('In der Stadt', [['der Bahnhof', 'station 🚉'], ['die Apotheke', 'pharmacy, chemist\'s 💊'], ['die Bank', 'bank, bench 🏦'], ['die Kirche', 'church ⛪'], ['das Rathaus', 'town hall 🏛️'], ['der Park', 'park 🌳'], ['die Post', 'post office 📮']]),
			exercises: [
				choose('Lena has a cold and says: "Ich gehe in die Apotheke." What does she mean?', 'She is going to the pharmacy.', ['She is going to the hospital.', 'She is going to the library.', 'She is going to the baker\'s.']),
				fill('Der Zug nach Berlin steht schon im _____. (station)', ['Bahnhof', 'Hauptbahnhof']),
				choose('Marek writes to you: "Ich bin im Park." What does that mean?', 'He is in the park.', ['He is parking the car.', 'He is in the car park.', 'He is on his way home.']),
				isTrue('In German, you can sit on a "Bank", and you can take your money to a "Bank".', '"die Bank" is both the bench and the bank. The plural tells them apart: "Bänke" stand in the park, "Banken" look after your money.'),
				fill('Die _____ ist 600 Jahre alt und hat zwei Türme. (church)', 'Kirche'),
				order('The mayor is waiting for you, and you are lost. Ask for the town hall:', 'Entschuldigung, | wo | ist | das Rathaus?')
			]
		},
		{
			type: 'vocab', title: 'Immer geradeaus', minutes: 3, topic: 'Richtungen',
			teach: words('Wohin?', [['links', 'left ⬅️'], ['rechts', 'right ➡️'], ['geradeaus', 'straight ahead ⬆️'], ['die erste Straße', 'the first street'], ['die zweite Straße', 'the second street']]),
			exercises: [
				choose('What does "geradeaus" mean?', 'straight ahead', ['turn around', 'on the corner', 'to the right']),
				fill('Das Café ist nicht rechts, es ist _____. (left)', 'links'),
				order('Show a lost tourist the way to the town hall, the second street on the right:', 'Nehmen | Sie | die | zweite | Straße | rechts!'),
				isFalse(`"Die zweite Straße" means 'the wide street'.`, `"Die zweite Straße" means 'the second street'.`),
				choose(`How do you say 'Go straight ahead, please!' to Frau Huber?`, 'Gehen Sie bitte geradeaus!', ['Gehst du bitte geradeaus!', 'Gehen Sie bitte nach rechts!', 'Gehen bitte geradeaus!']),
				fill('Nehmen Sie die _____ Straße links, nicht die zweite! (first)', 'erste')
			]
		},
		{
			type: 'mixed', title: 'Neben der Bank', minutes: 4, topic: 'Wo ist das?',
			teach: tip('Wo? Neben dem Bahnhof', 'Where is it? After "auf", "neben", "gegenüber" and "zwischen", "der" and "das" become "dem", and "die" becomes "der".', ['Die Post ist neben dem Bahnhof.', 'Das Café ist gegenüber der Kirche.', 'Der Park ist zwischen dem Rathaus und der Apotheke.']),
			exercises: [
				fill('Mein Hotel ist direkt _____ dem Bahnhof, und ich kann nicht schlafen. (next to)', 'neben'),
				choose('A note on the door says: "Wir sind jetzt gegenüber der Post." What does it mean?', 'They are now opposite the post office.', ['They are now inside the post office.', 'They are now behind the post office.', 'They are now next to the post office.']),
				fill('Otto sitzt _____ der Bank im Park und isst ein Brötchen. (on)', 'auf'),
				spot('Die Bank ist neben [der] Rathaus.', 'dem', '"das Rathaus" becomes "dem Rathaus" after "neben". Only "die" words take "der" there: neben der Kirche.'),
				order('Where is the café? Use the two neighbours, the church first:', 'Das Café | ist | zwischen | der Kirche | und | dem Park.'),
				isTrue('After "neben", "die Post" becomes "der Post" in German.')
			]
		},
		{
			type: 'practice', title: 'Wie komme ich zum Bahnhof?', minutes: 4, topic: 'Nach dem Weg fragen',
			teach: dialog('Der Weg zum Bahnhof', [
				['Tourist', 'Entschuldigung, wie komme ich zum Bahnhof?', 'Excuse me, how do I get to the station?'],
				['Frau', 'Gehen Sie geradeaus und an der Kirche links.', 'Go straight ahead and turn left at the church.'],
				['Tourist', 'Ist das weit?', 'Is it far?'],
				['Frau', 'Nein, nur fünf Minuten zu Fuß. Mit dem großen Koffer zehn!', 'No, just five minutes on foot. With that big suitcase, ten!'],
				['Tourist', 'Vielen Dank!', 'Thank you very much!']
			]),
			exercises: [
				fill('Entschuldigung, _____ ist hier eine Bank? (where)', 'wo'),
				order('Marek is waiting in the park with two pizzas. Ask a stranger for the way:', 'Wie | komme | ich | zum | Park?'),
				choose('A woman shows you the way and adds: "Nur fünf Minuten zu Fuß." What does she mean?', 'It is a short walk.', ['It is a short bus ride.', 'The bus comes in five minutes.', 'You have to wait for five minutes.']),
				fill('Das Café ist nicht rechts, es ist _____. (left)', 'links'),
				spot('Gehen Sie an der Post nach [recht].', 'rechts', 'Both directions end in -s: links, rechts. "recht" without it is about being right: Du hast recht.'),
				isFalse('"Zu Fuß" is used when you take the bus.', `"Zu Fuß" means 'on foot'.`),
				choose('You ask for the way, and your friend wonders: "Ist das weit?" What does that mean?', 'Is it far?', ['Is it white?', 'Is it late?', 'Is it wide?'])
			]
		}
	]
});
