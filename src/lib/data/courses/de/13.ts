/*
 * Builds chapter 13, about hobbies and how often people do them. Besides the word list and lessons
 * it carries a story: a character, a place, a German scene with its English translation, and a
 * short glossary of its own. The lessons go from saying what one likes with „gern", to words of
 * frequency, to a dialogue about a sports club that uses those words in conversation. The last
 * lesson teaches nothing new in a block of its own and mixes verb forms, „gern" and frequency.
 * Story words such as „oft" recur in the vocabulary, so a changed translation has to be made in
 * both places.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * The frequency tip sets a scale that later exercises depend on: immer 100 %, oft 70 %, manchmal
 * 40 %, selten 10 %, nie 0 %. Tom dances twice a year, so the answer is selten; nie would mean not
 * even once. Likewise „manchmal" at 40 lies between nie and immer, which makes that isTrue
 * statement hold. Training on Monday and Thursday gives two sessions, hence „zweimal in der
 * Woche". Fill hints in brackets may be an infinitive, and the answer is then the form matching
 * the subject: schwimmen with Lena gives schwimmt, treffen with ich gives treffe. Longer answer
 * lists, such as Verein, Klub and Tennisclub, must all fit after „in einem".
 */
export default chapter({
	number: 13,
	title: 'Freizeit und Hobbys',
	description: 'Du erzählst, was du gern machst und wie oft, und gehst zum Training in den Verein.',
	icon: '⚽',
	minutes: 20,
	grammarTopics: ['Ich tanze gern', 'immer, oft, manchmal, selten, nie', 'spielen und machen + Akkusativ'],
	story: {
		character: 'Rafael',
		location: 'München, Englischer Garten',
		scene: 'Rafael trifft im Englischen Garten neue Freunde. Sie spielen Frisbee und sprechen über Hobbys. Dann kommt Otto, und das Frisbee ist weg.',
		translation: 'Rafael meets new friends in the English Garden. They play frisbee and talk about hobbies. Then Otto turns up, and the frisbee is gone.',
		words: [['gern', 'gladly (to like doing something)'], ['oft', 'often'], ['manchmal', 'sometimes'], ['das Hobby', 'hobby'], ['die Freizeit', 'free time'], ['am Wochenende', 'at the weekend']]
	},
	vocabulary: [
		['Fußball spielen', 'to play football'],
		['schwimmen', 'to swim'],
		['tanzen', 'to dance'],
		['Musik hören', 'to listen to music'],
		['wandern', 'to hike'],
		['Freunde treffen', 'to meet friends'],
		['immer', 'always'],
		['oft', 'often'],
		['manchmal', 'sometimes'],
		['selten', 'rarely'],
		['nie', 'never'],
		['das Hobby', 'hobby']
	],
	lessons: [
		{
			type: 'vocab', title: 'Was machst du gern?', minutes: 4, topic: 'Hobbys',
			teach: words('In der Freizeit', [['Fußball spielen', 'Fußball ⚽'], ['schwimmen', 'schwimmen 🏊'], ['tanzen', 'tanzen 💃'], ['Musik hören', 'Musik hören 🎧'], ['lesen', 'lesen 📖'], ['fotografieren', 'fotografieren 📷']]),
			exercises: [
				fill('Im Sommer _____ Lena jeden Tag im See. (schwimmen)', 'schwimmt'),
				choose('Amira sagt: „Ich tanze gern." Was bedeutet das?', 'She likes dancing.', ['She dances well.', 'She has to dance.', 'She wants to dance now.']),
				fill('Der Ball ist im Baum! Die Kinder können jetzt nicht _____ spielen. (football)', ['Fußball', 'Fussball']),
				isTrue('Man sagt „Ich höre gern Musik" und nicht „Ich gern höre Musik".'),
				order('Deine Kamera ist immer dabei (with you). Erzähl von deinem Hobby:', 'Ich | fotografiere | gern | alte | Autos.'),
				spot('Frau Huber [hören] gern Musik und tanzt in der Küche.', 'hört', 'Frau Huber ist eine Person, also steht am Ende ein -t: sie hört, sie tanzt. „Hören" passt zu mehreren: Wir hören Musik.')
			]
		},
		{
			type: 'mixed', title: 'Immer, oft, nie', minutes: 4, topic: 'Wie oft?',
			teach: tip('Wie oft?', 'immer (always) 100 %, oft 70 %, manchmal 40 %, selten 10 %, nie (never) 0 %. Das Wort steht nach dem Verb: Ich gehe OFT ins Kino.', ['Marek kommt oft zu spät. (often)', 'Lena kann nur selten lange schlafen. (rarely)', 'Otto ist nie satt. (never)']),
			exercises: [
				fill('Marek schläft gern. Am Wochenende steht er _____ vor zehn Uhr auf. (never)', ['nie', 'niemals']),
				choose('Tom tanzt nur zweimal im Jahr. Wie oft tanzt er?', 'selten', ['immer', 'oft', 'nie']),
				fill('Frau Keller trinkt _____ Kaffee, auch nachts um zwei. (always)', ['immer', 'stets']),
				order('Deine Küche ist sauber (clean) wie im Katalog. Sag, warum:', 'Ich | koche | nur | selten.'),
				isFalse('„Selten" bedeutet: jeden Tag.', '„Selten" bedeutet: nicht oft.'),
				fill('Marek isst _____ Kuchen, fast jeden Tag. (often)', ['oft', 'häufig', 'haeufig'])
			]
		},
		{
			type: 'mixed', title: 'Im Sportverein', minutes: 4, topic: 'Sport im Verein',
			teach: dialog('Montag ist Training', [
				['Amira', 'Tom, spielst du in einem Verein?', 'Tom, do you play in a club?'],
				['Tom', 'Ja, Fußball! Wir trainieren zweimal in der Woche.', 'Yes, football! We train twice a week.'],
				['Amira', 'Toll! Und gewinnt ihr oft?', 'Great! And do you often win?'],
				['Tom', 'Nie. Aber danach essen wir immer Pizza.', 'Never. But we always have pizza afterwards.'],
				['Amira', 'Wann ist das Training? Ich komme mit!', 'When is training? I\'m coming along!']
			]),
			exercises: [
				fill('Wir sind 200 Leute und spielen Tennis in einem _____. (Gruppe für Sport)', ['Verein', 'Tennisverein', 'Sportverein', 'Klub', 'Club', 'Tennisklub', 'Tennisclub']),
				choose('Wir trainieren am Montag und am Donnerstag. Wie oft ist das?', 'zweimal in der Woche', ['zweimal am Tag', 'einmal in der Woche', 'jeden Tag']),
				fill('Toms Team spielt schlecht und _____ nie. (gewinnen)', 'gewinnt'),
				order('Deine neue Kollegin macht Judo. Frag sie:', 'Wie | oft | trainierst | du?'),
				isTrue('„Ich komme mit!" bedeutet: I am coming, too!'),
				spot('Marek macht im Verein [ein] Tanzkurs und sucht neue Schuhe.', 'einen', '„Machen" hat ein Akkusativobjekt, und „der Tanzkurs" ist maskulin: einen Tanzkurs machen, einen Film sehen.')
			]
		},
		{
			type: 'practice', title: 'Endlich Wochenende!', minutes: 4, topic: 'Freizeit',
			exercises: [
				fill('Am Samstag _____ ich Freunde im Café. (treffen)', 'treffe'),
				choose('Lena und ihre Schwester wandern am Sonntag in den Bergen. Was bedeutet „wandern"?', 'to hike', ['to wonder', 'to wait', 'to cycle']),
				fill('Marek backt in der Freizeit gern Kuchen. Backen ist sein _____. (Das macht man gern.)', ['Hobby', 'Lieblingshobby', 'Steckenpferd']),
				order('Deine Nachbarn hören es jeden Morgen. Erzähl von deinem Hobby:', 'Ich | singe | gern | im | Bad.'),
				isTrue('„Manchmal" ist mehr als „nie", aber weniger als „immer".'),
				fill('Herr Krause sitzt die ganze Woche im Büro, aber am Samstag _____ er bis Mitternacht. (tanzen)', 'tanzt'),
				spot('Karl spielt [jede] Tag Tennis und ist nie müde.', 'jeden', '„Wie oft?" steht hier im Akkusativ, und „der Tag" ist maskulin: jeden Tag, jeden Montag. Feminin heißt es „jede Woche".')
			]
		}
	]
});
