/*
 * Builds chapter 11 of a German course, on travelling by bus and train, as one object passed to
 * chapter(), whose result is the default export. The object runs from chapter facts through a word
 * list to four lessons. The first three pair a teach block, made by words, dialog or tip, with
 * exercises that use it; the last is practice and has no teach block. Their order therefore
 * matters: forms after „mit" come first, then buying a ticket, then separable verbs, and the
 * practice lesson returns to all of these. Everything is built once, when the module is first
 * loaded.
 */
import { chapter, choose, dialog, fill, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * A fill answer is one string or a list of accepted forms. Answers with an umlaut or ß are also
 * listed in plain-keyboard spelling, such as Rueckfahrkarte or Fuss. Alternatives must suit the
 * words around the gap: Karte works after „eine" because it is feminine like Fahrkarte. In spot,
 * brackets mark the wrong part and the second argument corrects it; for [abfährt] that is „fährt …
 * ab", with a gap because the verb splits. The answer to 14:30 is „halb drei", as German counts
 * the half hour towards the coming hour: „halb zwei" would be 13:30 and „halb vier" 15:30.
 */
export default chapter({
	number: 11,
	title: 'Unterwegs',
	description: 'Du kaufst eine Fahrkarte, findest dein Gleis und fährst mit Bus und Bahn.',
	icon: '🚌',
	minutes: 20,
	grammarTopics: ['mit dem Bus, mit der U-Bahn', 'Fahrkarten kaufen', 'Wann? Um acht Uhr', 'abfahren, ankommen, umsteigen'],
	vocabulary: [
		['der Bus', 'bus'],
		['der Zug', 'train'],
		['die U-Bahn', 'underground, subway'],
		['die Straßenbahn', 'tram'],
		['das Fahrrad', 'bicycle, bike'],
		['das Auto', 'car'],
		['die Fahrkarte', 'ticket'],
		['der Bahnhof', 'station'],
		['die Haltestelle', 'stop (for buses and trams)'],
		['abfahren', 'to depart, to leave'],
		['ankommen', 'to arrive'],
		['umsteigen', 'to change (trains or buses)']
	],
	lessons: [
		{
			type: 'vocab', title: 'Mit dem Bus oder mit der Bahn?', minutes: 4, topic: 'Verkehrsmittel',
			teach: words('Ich fahre mit dem Bus, mit der U-Bahn, mit dem Auto', [['der Bus', 'Bus 🚌'], ['der Zug', 'Zug 🚆'], ['die U-Bahn', 'U-Bahn 🚇'], ['die Straßenbahn', 'Straßenbahn 🚊'], ['das Fahrrad', 'Fahrrad 🚲'], ['das Auto', 'Auto 🚗']]),
			exercises: [
				choose('Was fährt unter der Stadt?', 'die U-Bahn', ['die Straßenbahn', 'das Fahrrad', 'der Bus']),
				fill('Tom fährt im Winter mit dem _____, in kurzer Hose! (bicycle)', ['Fahrrad', 'Rad']),
				isTrue('Man sagt „mit dem Zug", aber „mit der Straßenbahn".'),
				fill('Es regnet! Heute fahre ich mit _____ Auto. (das)', 'dem'),
				order('Wie kommt Frau Keller jeden Tag zur Schule?', 'Sie | fährt | mit | der | Straßenbahn.'),
				choose('Frau Huber fährt mit _____ U-Bahn, und Otto fährt mit.', 'der', ['die', 'dem', 'das'])
			]
		},
		{
			type: 'mixed', title: 'Am Schalter', minutes: 4, topic: 'Fahrkarten kaufen',
			teach: dialog('Hin und zurück', [
				['Reisende', 'Guten Tag! Eine Fahrkarte nach Salzburg, bitte, hin und zurück.', 'Hello! A return ticket to Salzburg, please.'],
				['Mitarbeiter', 'Gern. Das macht sechzig Euro.', 'Certainly. That\'s sixty euros.'],
				['Reisende', 'Wann fährt der Zug ab? Und von welchem Gleis?', 'When does the train leave? And from which platform?'],
				['Mitarbeiter', 'Um 9:15 Uhr von Gleis 7. Oh … das ist jetzt!', 'At 9:15 from platform 7. Oh … that\'s now!']
			]),
			exercises: [
				fill('Guten Tag! Ich möchte eine _____ nach Hamburg, bitte. (Man zeigt sie im Zug.)', ['Fahrkarte', 'Karte', 'Rückfahrkarte', 'Rueckfahrkarte', 'Zugfahrkarte', 'Bahnfahrkarte']),
				choose('Was bedeutet „hin und zurück"?', 'there and back', ['one way only', 'here and there', 'back home at last']),
				fill('Schnell! Der Zug fährt von _____ 7.', ['Gleis', 'Bahnsteig']),
				order('Du willst nach Wien und hast nur 50 Euro. Frag am Schalter:', 'Was | kostet | die Fahrkarte | nach Wien?'),
				isTrue('Mit einer Fahrkarte „hin und zurück" kommt man auch wieder nach Hause.'),
				spot('Der Zug nach Ulm fährt heute [mit] Gleis 3 ab.', 'von', 'Wo fährt der Zug ab? „Von Gleis 3." Das Wort „mit" sagt, womit man fährt: mit dem Zug.')
			]
		},
		{
			type: 'mixed', title: 'Der Zug fährt ab', minutes: 4, topic: 'Abfahrt und Ankunft',
			teach: tip('Abfahren, ankommen, umsteigen', 'Diese Verben sind trennbar: „ab", „an" und „um" stehen am Ende. Der Zug fährt um acht Uhr ab.', ['Der Bus fährt um halb neun ab.', 'Wir kommen um zehn Uhr in Augsburg an.', 'In Ulm steige ich um. (I change trains in Ulm.)']),
			exercises: [
				fill('Achtung an Gleis 2! Der Zug nach Bonn fährt jetzt _____. (departs)', ['ab', 'los']),
				fill('Marek _____ immer zu spät an. (ankommen)', 'kommt'),
				order('Deine Oma fährt mit dem Zug zu dir. Frag sie am Telefon:', 'Wann | kommt | dein Zug | an?'),
				choose('Der Mann am Schalter sagt: „Sie müssen in Ulm umsteigen." Was bedeutet das?', 'You have to change trains in Ulm.', ['You have to wait outside in Ulm.', 'You have to buy a ticket in Ulm.', 'You have to turn round in Ulm.']),
				fill('In Stuttgart _____ ich um und kaufe eine Brezel. (umsteigen)', 'steige'),
				spot('Schnell, Marek! Der Zug [abfährt]!', 'fährt … ab', '„abfahren" ist trennbar: „fährt" steht auf Platz zwei, „ab" am Ende. Dazwischen ist Platz: Er fährt um acht Uhr ab.')
			]
		},
		{
			type: 'practice', title: 'Gute Reise!', minutes: 4, topic: 'Reisen',
			exercises: [
				fill('Wann fährt unser Zug ab? – Genau _____ 8:15 Uhr. Steh auf!', 'um'),
				choose('Du willst mit dem Bus fahren. Wo wartest du?', 'an der Haltestelle', ['an Gleis 3', 'in der Straßenbahn', 'am Schalter']),
				order('Du stehst vor einem Bus und willst zum Bahnhof. Frag den Fahrer:', 'Fährt | der Bus | zum Bahnhof?'),
				fill('Die Straßenbahn ist kaputt. Wir gehen zu _____.', ['Fuß', 'Fuss']),
				isTrue('„Umsteigen" bedeutet: Man fährt zuerst mit Zug A und dann mit Zug B.'),
				fill('Wir fahren morgen mit dem Zug von München _____ Berlin.', ['nach', 'bis']),
				choose('Abfahrt: 14:30 Uhr. Wann fährt der Zug?', 'um halb drei', ['um halb vier', 'um halb zwei', 'um Viertel vor drei'])
			]
		}
	]
});
