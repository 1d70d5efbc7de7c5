/*
 * Builds the fifth German chapter, on clock times, weekdays and daily routine, and exports what
 * chapter() makes of it. Two ideas carry the lessons: "halb" counts towards the coming hour, and
 * the verb keeps second place while the first part of a separable verb moves to the end. Clock
 * times are taught first because the dialog and the practice lesson use them inside sentences with
 * "aufstehen". The last lesson has no teaching block and combines times, days and word order.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, words } from '$lib/data/authoring';

export default chapter({
	number: 5,
	title: 'Mein Tag',
	description: 'Tell the time, name the days of the week and describe your day from the alarm clock to the sofa.',
	icon: '🕐',
	minutes: 20,
	grammarTopics: ['Trennbare Verben', 'Uhrzeit: halb und Viertel', 'Das Verb auf Platz zwei'],
	story: {
		character: 'Rafael',
		location: 'München, Rafaels Zimmer',
		scene: 'Rafael steht um sieben Uhr auf und geht in die Sprachschule. Abends kocht er in der WG. Um zehn Uhr ist er sehr müde.',
		translation: 'Rafael gets up at seven and goes to the language school. In the evening he cooks in the shared flat. At ten o\'clock he is very tired.',
		words: [['aufstehen', 'to get up'], ['frühstücken', 'to have breakfast'], ['die Uhr', 'clock, watch'], ['am Morgen', 'in the morning'], ['am Abend', 'in the evening'], ['die Schule', 'school'], ['kochen', 'to cook']]
	},
	vocabulary: [
		['aufstehen', 'to get up'],
		['frühstücken', 'to have breakfast'],
		['einkaufen', 'to go shopping'],
		['schlafen', 'to sleep'],
		['die Uhr', 'clock, watch'],
		['Montag', 'Monday'],
		['Dienstag', 'Tuesday'],
		['Mittwoch', 'Wednesday'],
		['Donnerstag', 'Thursday'],
		['Freitag', 'Friday'],
		['Samstag', 'Saturday'],
		['Sonntag', 'Sunday'],
		['heute', 'today'],
		['am Morgen', 'in the morning'],
		['am Abend', 'in the evening']
	],
	lessons: [
		{
			type: 'vocab', title: 'Wie spät ist es?', minutes: 4, topic: 'Uhrzeit',
			teach: words('Die Uhrzeit', [['Wie spät ist es?', 'What time is it?'], ['drei Uhr', 'three o\'clock (3:00)'], ['Viertel nach drei', 'quarter past three (3:15)'], ['halb vier', 'half past three (3:30)'], ['Viertel vor vier', 'quarter to four (3:45)']]),
			exercises: [
				choose('What does "halb acht" mean on the clock?', '7:30', ['8:30', '7:45', '8:15'], 'German looks ahead to the coming hour: half of the eighth hour is over. So "halb vier" is 3:30.'),
				choose('Your train leaves at 9:15. When is that in German?', 'um Viertel nach neun', ['um Viertel vor neun', 'um Viertel nach zehn', 'um halb neun']),
				fill('Es ist _____ sechs. (5:30)', 'halb', 'The big hand points down, and the next full hour is six. So 11:30 is "halb zwölf".'),
				isTrue('The time 1:45 is "Viertel vor zwei" in German.'),
				fill('Wie _____ ist es? Meine Uhr ist kaputt! (late)', ['spät', 'spaet']),
				order('It is 6:30, and somebody wants to know the time. Answer:', 'Es | ist | halb | sieben.')
			]
		},
		{
			type: 'vocab', title: 'Montag bis Sonntag', minutes: 3, topic: 'Wochentage',
			teach: words('Die Woche beginnt am Montag', [['Montag', 'Monday'], ['Dienstag', 'Tuesday'], ['Mittwoch', 'Wednesday'], ['Donnerstag', 'Thursday'], ['Freitag', 'Friday'], ['Samstag', 'Saturday'], ['Sonntag', 'Sunday']]),
			exercises: [
				choose('Yesterday was "Dienstag". What is today in German?', 'Mittwoch', ['Montag', 'Donnerstag', 'Samstag']),
				fill('Endlich Wochenende! Heute ist Samstag, und morgen ist _____.', 'Sonntag'),
				choose('What does "am Donnerstag" mean?', 'on Thursday', ['on Tuesday', 'every Thursday', 'since Tuesday']),
				isFalse('In German calendars, the week begins with "Sonntag".', 'In German calendars, the week begins with "Montag".'),
				order('Five long days until the weekend! Put them in order:', 'Montag | Dienstag | Mittwoch | Donnerstag | Freitag'),
				fill('_____ Freitag kauft Lena Kuchen für alle. (on)', 'Am')
			]
		},
		{
			type: 'mixed', title: 'Lenas Morgen', minutes: 4, topic: 'Tagesablauf',
			teach: dialog('Fünf Uhr!', [
				['Lena', 'Ich stehe heute um fünf Uhr auf. Das ist sehr früh!', 'I get up at five today. That is very early!'],
				['Lena', 'Um halb sechs frühstücke ich: ein Brötchen und zwei Kaffee.', 'At half past five I have breakfast: a roll and two coffees.'],
				['Lena', 'Dann kaufe ich im Supermarkt ein. Aber die Tür ist zu …', 'Then I go shopping at the supermarket. But the door is shut …'],
				['Lena', 'Oh nein, heute ist Sonntag!', 'Oh no, today is Sunday!']
			], '💡 "aufstehen" and "einkaufen" split: the first part goes to the end. Ich stehe um fünf Uhr auf. The verb itself is always second: Heute stehe ich früh auf.'),
			exercises: [
				choose('Heute ist Sonntag, und ich stehe nicht _____!', 'auf', ['ein', 'aus', 'zu'], '"auf" is the first part of "aufstehen" and waits at the end: Marek steht um zehn Uhr auf.'),
				fill('Frau Huber _____ um sechs Uhr auf, aber Otto schläft noch. (aufstehen)', 'steht'),
				spot('Tom [einkauft] am Samstag ein.', 'kauft', '"einkaufen" splits, and its "ein" already stands at the end. Only "kauft" stays in front: Tom kauft heute ein.'),
				order('You are planning a trip with a friend. Ask when she gets up:', 'Wann | stehst | du | auf?'),
				fill('Am Sonntag _____ Marek um zwölf Uhr, mit Pizza. (frühstücken)', ['frühstückt', 'fruehstueckt']),
				isFalse('"Frühstücken" splits in German: "Ich stücke früh".', '"Frühstücken" stays in one piece in German: "Ich frühstücke".'),
				choose('Lena takes a big bag and says: "Ich kaufe heute ein." What does she mean?', 'I am going shopping today.', ['I am buying one today.', 'I am selling a lot today.', 'I am staying in today.'], 'Without "ein" she would need to say what she buys: Ich kaufe Brot. "einkaufen" is the whole trip to the shops.')
			]
		},
		{
			type: 'practice', title: 'Von morgens bis abends', minutes: 4, topic: 'Tagesablauf',
			exercises: [
				order('Say what you do in the evening. Begin with the time:', 'Am Abend | koche | ich | Suppe.'),
				fill('Psst! Es ist acht Uhr, und die Kinder _____. (to sleep)', 'schlafen'),
				choose('The film starts at 20:30. Amira wants to know when. What do you say in German?', 'Um halb neun.', ['Um halb acht.', 'Um Viertel vor neun.', 'Um Viertel nach acht.'], { topic: 'Uhrzeit' }),
				spot('Am Morgen [ich] trinke ich einen Tee.', '', 'The verb is second, right after "Am Morgen". Its "ich" follows, so the first "ich" is one too many: Heute trinke ich Saft.'),
				fill('Endlich Samstag! Was machst du _____? (today)', 'heute'),
				isTrue('In German, the verb stays in second place when a sentence begins with "heute".', 'Only the subject moves behind it: Ich koche heute. Heute koche ich.'),
				order('Marek wants the bathroom at half past six. Tell him why that is a bad idea. Begin with the time:', 'Um halb sieben | stehe | ich | auf.')
			]
		}
	]
});
