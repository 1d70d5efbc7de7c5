/*
 * Creates the German chapter on jobs and modal verbs and exports what chapter returns. Job titles
 * come first in masculine and feminine pairs, followed by a tip on können and müssen, an office
 * dialogue and a closing practice on wollen. That last lesson has no card, so the dialogue, with
 * "Willst du einen Kaffee?" and "ich will Urlaub", is where its verb is first seen in use within
 * the lessons. Two of its exercises carry the topic "Berufe" instead of "wollen", because their
 * blanks ask for verdienen and for a job title; the string has to match the first lesson's topic.
 */
import { chapter, choose, dialog, fill, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * Modal sentences keep two rules: the modal agrees with the subject and the second verb stands
 * last as an infinitive. "Herr Krause muss heute lange [arbeitet]" breaks the second one, so only
 * "arbeiten" mends it, and "Amira [wollen]" breaks the first, so the answer is "will". For jobs
 * the sentence settles the gender: "Meine Schwester" with the hint "(Koch)" calls for "Köchin",
 * umlaut included, with "Koechin" listed as another spelling. "Besprechung", "Sitzung" and
 * "Konferenz" can share one blank because all three are feminine and fit "eine". The choice "Marek
 * will cook tomorrow" plays on German "will", which means "wants to".
 */
export default chapter({
	number: 10,
	title: 'Arbeit und Beruf',
	description: 'Du sprichst über Berufe und sagst, was du kannst, musst und willst.',
	icon: '💼',
	minutes: 20,
	grammarTopics: ['Berufe: der Koch, die Köchin', 'können, müssen, wollen', 'Arbeitstag'],
	story: {
		character: 'Rafael',
		location: 'München, Agentur für Arbeit',
		scene: 'Rafael sucht einen Nebenjob. „Was können Sie?", fragt die Frau im Büro, und Rafael sagt: „Ich kann Fahrräder reparieren!"',
		translation: 'Rafael is looking for a part-time job. "What can you do?" asks the woman in the office, and Rafael says: "I can repair bicycles!"',
		words: [['der Beruf', 'profession'], ['arbeiten', 'to work'], ['können', 'can, to be able to'], ['müssen', 'must, to have to'], ['wollen', 'to want'], ['die Erfahrung', 'experience'], ['das Büro', 'office']]
	},
	vocabulary: [
		['der Arzt / die Ärztin', 'doctor'],
		['der Lehrer / die Lehrerin', 'teacher'],
		['der Koch / die Köchin', 'cook, chef'],
		['der Verkäufer / die Verkäuferin', 'shop assistant, salesperson'],
		['der Polizist / die Polizistin', 'police officer'],
		['das Büro', 'office'],
		['die Besprechung', 'meeting'],
		['können', 'can, to be able to'],
		['müssen', 'must, to have to'],
		['wollen', 'to want'],
		['arbeiten', 'to work'],
		['verdienen', 'to earn']
	],
	lessons: [
		{
			type: 'vocab', title: 'Was sind Sie von Beruf?', minutes: 4, topic: 'Berufe',
			teach: words('Berufe', [['der Arzt / die Ärztin', 'Arzt 🩺'], ['der Lehrer / die Lehrerin', 'Lehrer 🏫'], ['der Koch / die Köchin', 'Koch 🍳'], ['der Verkäufer / die Verkäuferin', 'Verkäufer 🛍️'], ['der Polizist / die Polizistin', 'Polizist 🚓'], ['der Programmierer / die Programmiererin', 'Programmierer 💻']]),
			exercises: [
				choose('Marek ist krank (ill). Wer hilft ihm?', 'die Ärztin', ['die Köchin', 'die Verkäuferin', 'die Programmiererin']),
				fill('Meine Schwester kocht in einem Hotel. Sie ist _____. (Koch)', ['Köchin', 'Koechin']),
				isTrue('Frau Keller ist Lehrerin. Ein Mann mit diesem Beruf heißt „Lehrer".'),
				fill('Tom fährt zu schnell. Der _____ sagt: „Stopp!" (police officer)', ['Polizist', 'Polizeibeamte']),
				choose('Was bedeutet „der Verkäufer"?', 'the shop assistant', ['the customer', 'the driver', 'the waiter']),
				spot('Mein Vater ist [eine] guter Lehrer, aber ein schlechter Koch.', 'ein', '„Lehrer" ist maskulin: ein Lehrer. Mit „eine" steht die feminine Form: eine Lehrerin.')
			]
		},
		{
			type: 'mixed', title: 'Ich kann, ich muss', minutes: 4, topic: 'können und müssen',
			teach: tip('Können und müssen', 'can: ich kann, du kannst, er kann; must: ich muss, du musst, sie muss. Das zweite Verb steht am Ende, im Infinitiv.', ['Ich kann sehr gut kochen.', 'Du musst heute arbeiten.', 'Lena muss um fünf Uhr aufstehen.']),
			exercises: [
				fill('Amira _____ drei Sprachen sprechen. (können)', 'kann'),
				fill('Oh, schon acht Uhr! Ich _____ jetzt gehen. (müssen)', 'muss'),
				order('Tom hat eine Frage, aber das Büro ist heute zu. Gib ihm einen Rat (advice):', 'Du | musst | eine E-Mail | schreiben.'),
				spot('Herr Krause muss heute lange [arbeitet].', 'arbeiten', 'Nach „muss" steht das zweite Verb im Infinitiv am Ende: Er muss arbeiten, sie kann kochen.'),
				choose('Lena sagt: „Ich muss am Samstag arbeiten." Was bedeutet das?', 'She has to work on Saturday.', ['She can work on Saturday.', 'She wants to work on Saturday.', 'She likes working on Saturday.']),
				fill('Mmh! Du _____ aber gut backen! (können)', 'kannst')
			]
		},
		{
			type: 'mixed', title: 'Montag im Büro', minutes: 4, topic: 'Im Büro',
			teach: dialog('Vierzig E-Mails', [
				['Julia', 'Guten Morgen! Um zehn Uhr haben wir eine Besprechung.', 'Good morning! We have a meeting at ten.'],
				['Tobias', 'Oh nein! Ich muss noch vierzig E-Mails lesen.', 'Oh no! I still have to read forty e-mails.'],
				['Julia', 'Kann ich dir helfen? Willst du einen Kaffee?', 'Can I help you? Do you want a coffee?'],
				['Tobias', 'Ja, bitte. Und ich will Urlaub!', 'Yes, please. And I want a holiday!']
			]),
			exercises: [
				fill('Von Montag bis Freitag arbeitet Julia im _____. (office)', ['Büro', 'Buero']),
				choose('Was machen Kollegen in einer Besprechung?', 'Sie planen die Arbeit.', ['Sie kaufen Lebensmittel.', 'Sie kochen eine Suppe.', 'Sie fahren nach Hause.']),
				fill('Tobias hat Urlaub und will keine E-Mails _____. (to read)', 'lesen'),
				order('Deine Kollegin hat viel Arbeit. Frag sie freundlich:', 'Kann | ich | dir | helfen?'),
				isTrue('„Ich habe Urlaub" bedeutet: Ich muss nicht arbeiten.'),
				fill('Psst, nicht telefonieren! Wir haben gerade eine _____ mit dem Chef. (meeting)', ['Besprechung', 'Sitzung', 'Konferenz'])
			]
		},
		{
			type: 'practice', title: 'Was willst du werden?', minutes: 4, topic: 'wollen',
			exercises: [
				fill('Ich _____ heute nicht kochen. Ich bestelle Pizza! (wollen)', 'will'),
				choose('Was bedeutet „Marek will Koch werden"?', 'Marek wants to become a cook.', ['Marek will cook tomorrow.', 'Marek can cook very well.', 'Marek has to help the cook.']),
				order('Eine Freundin mag Kinder und die Schule. Was sagt sie?', 'Ich | will | Lehrerin | werden.'),
				spot('Amira [wollen] in München arbeiten.', 'will', 'Amira ist eine Person, also „sie will". „Wollen" passt zu mehreren: Amira und Tom wollen arbeiten.'),
				fill('Die Arbeit ist gut, aber Tom _____ nicht viel Geld. (verdienen)', 'verdient', { topic: 'Berufe' }),
				isTrue('„Wollen" hat für „ich" und „er" die gleiche Form.'),
				fill('Paul ist gern im Supermarkt und will _____ werden. (shop assistant)', ['Verkäufer', 'Verkaeufer'], { topic: 'Berufe' })
			]
		}
	]
});
