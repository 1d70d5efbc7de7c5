/*
 * Builds chapter 14, which takes the learner from describing the weather, through months and
 * seasons, to comparing places and days. Two word lessons come first because the comparison lesson
 * reuses their adjectives and month names, and the practice lesson then sets them in forecasts and
 * everyday questions. The story prepares the same path by contrasting snow in Munich with Brazil
 * and Poland through wärmer and kälter. No lesson here teaches through a dialogue, which is why
 * dialog is absent from the imports. As in its sibling chapters, the literal is handed to
 * chapter() and the result becomes the module's default export.
 */
import { chapter, choose, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * Season questions need a place, since the months differ by hemisphere: April is spring in Munich,
 * and the correction for July notes that Brazil then has winter. Keep the city or country in such
 * prompts, or more than one answer could be right. Comparisons add -er, often with an umlaut: 5
 * degrees on Monday and 15 on Tuesday make Tuesday wärmer, also accepted as waermer. In the Cairo
 * exercise the prompt names the starting place, which fixes the direction of the comparison.
 * Strings use single quotes, so English apostrophes are escaped, while the straight double quotes
 * that close German quotations need no escape.
 */
export default chapter({
	number: 14,
	title: 'Wetter und Jahreszeiten',
	description: 'Du sprichst über Sonne, Regen und Schnee und vergleichst das Wetter hier und dort.',
	icon: '🌦️',
	minutes: 20,
	grammarTopics: ['es regnet, es schneit', 'Monate und Jahreszeiten', 'wärmer als, kälter als'],
	story: {
		character: 'Rafael',
		location: 'München, Marienplatz',
		scene: 'Auf dem Marienplatz fällt der erste Schnee. „In Brasilien ist es jetzt wärmer", sagt Rafael. Marek lacht: „Und in Polen ist es kälter!"',
		translation: 'The first snow is falling on Marienplatz. "It\'s warmer in Brazil now," says Rafael. Marek laughs: "And it\'s colder in Poland!"',
		words: [['es schneit', 'it is snowing'], ['es ist kalt', 'it is cold'], ['der Winter', 'winter'], ['der Sommer', 'summer'], ['wärmer', 'warmer'], ['kälter', 'colder']]
	},
	vocabulary: [
		['die Sonne', 'sun'],
		['der Regen', 'rain'],
		['der Schnee', 'snow'],
		['der Wind', 'wind'],
		['warm', 'warm'],
		['kalt', 'cold'],
		['heiß', 'hot'],
		['der Frühling', 'spring'],
		['der Sommer', 'summer'],
		['der Herbst', 'autumn'],
		['der Winter', 'winter'],
		['der Grad', 'degree']
	],
	lessons: [
		{
			type: 'vocab', title: 'Regnet es schon wieder?', minutes: 4, topic: 'Wetter',
			teach: words('Wie ist das Wetter?', [['Die Sonne scheint.', 'Die Sonne scheint ☀️'], ['Es regnet.', 'Es regnet 🌧️'], ['Es schneit.', 'Es schneit ❄️'], ['Es ist windig.', 'Es ist windig 💨'], ['Es ist bewölkt.', 'Es ist bewölkt ☁️'], ['Es ist heiß.', 'Es ist heiß 🥵']]),
			exercises: [
				fill('Tom, wo ist deine Jacke? Es _____ den ganzen Tag! (regnen)', 'regnet'),
				choose('Was bedeutet „Es ist bewölkt"?', 'It is cloudy.', ['It is windy.', 'It is foggy.', 'It is stormy.']),
				fill('Endlich! Die _____ scheint, und alle sitzen im Park. (sun)', 'Sonne'),
				isFalse('„Die Sonne scheint" bedeutet: It is hot.', '„Die Sonne scheint" bedeutet: The sun is shining. Das macht sie auch im Winter.'),
				fill('Meine Mütze fliegt weg! Es ist heute sehr _____. (windy)', ['windig', 'stürmisch', 'stuermisch']),
				order('Es ist April, und alles ist weiß. Ruf deine Freundin an:', 'Es | schneit | schon | wieder!')
			]
		},
		{
			type: 'vocab', title: 'Vier Jahreszeiten', minutes: 4, topic: 'Jahreszeiten',
			teach: words('Das Jahr', [['der Frühling', 'Frühling (März, April, Mai) 🌷'], ['der Sommer', 'Sommer (Juni, Juli, August) ☀️'], ['der Herbst', 'Herbst (September, Oktober, November) 🍂'], ['der Winter', 'Winter (Dezember, Januar, Februar) ⛄']]),
			exercises: [
				choose('Im Kalender steht „April". Welche Jahreszeit ist das in München?', 'Frühling', ['Sommer', 'Herbst', 'Winter']),
				fill('Januar, Februar, _____, April, Mai', ['März', 'Maerz']),
				fill('Im _____ sind die Bäume rot und gelb. (autumn)', 'Herbst'),
				isFalse('Im Juli ist in Deutschland Winter.', 'Im Juli ist in Deutschland Sommer. Winter ist es dann in Brasilien.'),
				order('Deine Freundin will im Februar nach Hamburg kommen. Gib ihr einen Rat (advice). Beginne mit der Jahreszeit:', 'Im Sommer | ist | es | hier | schön | warm.'),
				choose('Wann kommt deine Oma nach München? – _____ Mai.', 'Im', ['Am', 'Um', 'An'])
			]
		},
		{
			type: 'mixed', title: 'Wärmer als gestern', minutes: 4, topic: 'Vergleichen',
			teach: tip('Der Komparativ', 'Vergleiche: Adjektiv + er + als. Kurze Wörter bekommen oft einen Umlaut: warm → wärmer, kalt → kälter, groß → größer. Aber: gut → besser.', ['Heute ist es wärmer als gestern. (warmer than yesterday)', 'Der Januar ist kälter als der März.', 'Ottos Hunger ist größer als Otto.']),
			exercises: [
				fill('Am Montag sind es 5 Grad, am Dienstag 15. Der Dienstag ist _____. (warm)', ['wärmer', 'waermer']),
				fill('In Hamburg ist der Winter kalt, aber in Polen ist er noch _____. (kalt)', ['kälter', 'kaelter']),
				choose('Im August ist es in Rom heißer _____ in Hamburg.', 'als', ['dann', 'wie', 'von']),
				spot('Im Dezember sind die Nächte [langer] als im Juni.', 'länger', 'Viele kurze Adjektive mit a, o oder u bekommen im Komparativ einen Umlaut: lang, länger; jung, jünger.'),
				order('Tom will im Januar in Shorts Urlaub machen. Vergleiche Kairo und Oslo für ihn. Beginne mit Kairo:', 'In Kairo | ist | es | wärmer | als | in Oslo.'),
				isTrue('Man sagt „besser als gestern" und nicht „guter als gestern".')
			]
		},
		{
			type: 'practice', title: 'Der Wetterbericht', minutes: 4, topic: 'Wetterbericht',
			exercises: [
				fill('Das Wetter morgen: viel Wind und nur drei _____. (°C)', ['Grad', 'Grad Celsius']),
				order('Du stehst vor dem Schrank: T-Shirt oder Pullover? Frag Lena:', 'Wie | warm | ist | es | heute?'),
				choose('Im Radio hörst du: „Am Abend kommt Regen." Was bedeutet das?', 'It will rain in the evening.', ['It will stop raining in the evening.', 'It was raining this evening.', 'It will be warm in the evening.']),
				fill('Der _____ liegt sehr hoch, und man sieht nur noch Ottos Ohren! (snow)', 'Schnee'),
				isFalse('Der Herbst kommt in Deutschland nach dem Winter.', 'Nach dem Winter kommt der Frühling. Der Herbst kommt nach dem Sommer.'),
				fill('Das ist der April: Sonne, Schnee, Sonne und wieder _____. (rain)', 'Regen')
			]
		}
	]
});
