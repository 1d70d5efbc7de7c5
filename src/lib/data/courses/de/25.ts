/*
 * Assembles the health unit, which moves from reflexive verbs as vocabulary to choosing the right
 * pronoun and then the fixed preposition. The pronoun table in the second lesson supports what
 * follows: the dialogue uses mich, dich and sich in everyday sentences, and the final lesson adds
 * um, auf, an, über and von to verbs that already carry a pronoun. Unlike a unit with only true
 * statements, it mixes isTrue() and isFalse(), so a learner cannot assume that a statement is
 * correct. All content sits in the one exported chapter value, and nothing is computed from other
 * fields.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * The isFalse() calls carry null between statement and explanation, whereas isTrue() has the
 * explanation second; keep the null, or the explanation moves into the wrong position. Pronouns
 * follow the subject, even when it comes later or is missing: in "entspannen [uns] Lena und Marek"
 * the subject is "sie", so the answer is "sich", and "Setz _____" implies "du", so it is "dich".
 * In order(), bars separate the pieces, while the capital and the end mark stay attached. "Jetzt |
 * muss | ich | mich | entspannen!" therefore shows its first and last piece, which rules out the
 * equally good "Ich muss mich jetzt entspannen!".
 */
export default chapter({
	number: 25,
	title: 'Gesund leben',
	description: 'Du bewegst dich, erholst dich und kümmerst dich um dich selbst und andere.',
	icon: '💪',
	minutes: 25,
	grammarTopics: ['Reflexive Verben', 'Reflexive Verben mit Präposition'],
	story: {
		character: 'Rafael',
		location: 'München, Schwimmbad an der Isar',
		scene: 'Im alten Schwimmbad an der Isar erholt sich Rafael von der Woche. Marek entspannt sich auch: Er liegt auf dem Wasser und schnarcht.',
		translation: 'In the old swimming pool by the Isar, Rafael is recovering from the week. Marek is relaxing, too: he is lying on the water, snoring.',
		words: [['das Schwimmbad', 'swimming pool'], ['das Handtuch', 'towel'], ['die Badehose', 'swimming trunks'], ['tauchen', 'to dive'], ['sich abtrocknen', 'to dry oneself'], ['schnarchen', 'to snore']]
	},
	vocabulary: [
		['sich bewegen', 'to exercise, to move'],
		['sich ernähren', 'to eat, to have a diet'],
		['sich erholen', 'to recover, to rest'],
		['sich entspannen', 'to relax'],
		['der Muskelkater', 'sore muscles'],
		['die Gewohnheit', 'habit'],
		['der Stress', 'stress'],
		['sich fühlen', 'to feel'],
		['sich kümmern um', 'to take care of'],
		['sich ärgern über', 'to be annoyed about'],
		['sich gewöhnen an', 'to get used to'],
		['sich konzentrieren auf', 'to concentrate on']
	],
	lessons: [
		{
			type: 'vocab', title: 'Fit und gesund', minutes: 4, topic: 'Fit und gesund',
			teach: words('Für Körper und Kopf', [['sich bewegen', 'to exercise, to move'], ['sich ernähren', 'to eat, to have a diet'], ['sich erholen', 'to recover, to rest'], ['sich entspannen', 'to relax'], ['der Muskelkater', 'sore muscles'], ['die Gewohnheit', 'habit']]),
			exercises: [
				choose('Gestern hat Tom zum ersten Mal Gewichte gehoben, und heute hat er „Muskelkater". Was bedeutet das?', 'sore muscles', ['strong muscles', 'a muscle cramp', 'a gym membership'], 'Ein Kater ist eigentlich eine männliche Katze, aber dieser sitzt im Muskel und tut weh. Nach ein paar Tagen ist er wieder weg.'),
				fill('Du sitzt den ganzen Tag am Computer. Du musst dich mehr _____! (to exercise)', 'bewegen', 'Dafür braucht man keinen Sportverein: Auch wer Treppen steigt, bewegt sich. Das Nomen ist „die Bewegung".'),
				isFalse('Wer sich erholt, arbeitet gerade besonders viel.', null, '„Sich erholen" heißt, dass man Pause macht und neue Kraft bekommt. Im Urlaub oder nach einer Krankheit erholt man sich.'),
				choose('Karl ist achtzig und ernährt sich sehr gesund. Was macht er?', 'Er isst viel Gemüse und wenig Zucker.', ['Er geht jeden Tag eine Stunde spazieren.', 'Er schläft jede Nacht acht Stunden.', 'Er geht zweimal im Jahr zum Arzt.'], 'Bei „sich ernähren" geht es nur um Essen und Trinken. Das Nomen ist „die Ernährung".'),
				fill('Frau Huber duscht jeden Morgen kalt. Das ist eine alte _____ von ihr. (habit)', ['Gewohnheit', 'Angewohnheit'], 'Wörter auf -heit sind feminin: die Gewohnheit, die Gesundheit, die Krankheit.'),
				order('Freitag, sechs Uhr, und die Woche war lang. Sag deinen Kollegen, was jetzt kommt:', 'Jetzt | muss | ich | mich | entspannen!')
			]
		},
		{
			type: 'mixed', title: 'Ich fühle mich gut', minutes: 5, topic: 'Reflexive Verben',
			teach: tip('Reflexive Verben', 'Bei diesen Verben gehört ein Pronomen dazu, und es passt zum Subjekt.\n• ich fühle MICH, du fühlst DICH, er/sie fühlt SICH\n• wir fühlen UNS, ihr fühlt EUCH, sie/Sie fühlen SICH\n• Im Englischen steht hier oft nichts: Ich fühle mich gut. (I feel good.)', ['Nach dem Urlaub fühle ich mich wie neu. (I feel like new)', 'Wir erholen uns auf dem Sofa. (We are resting)', 'Lena muss sich kurz hinlegen. (has to lie down)']),
			exercises: [
				fill('Schon acht Uhr, und ich liege noch im Bett! Jetzt muss ich _____ beeilen (hurry).', 'mich', 'Das Subjekt ist „ich", also heißt das Pronomen „mich". Liegt Tom noch im Bett, dann muss er sich beeilen.'),
				fill('Marek, du bist ganz rot im Gesicht! Setz _____ sofort in den Schatten!', 'dich', 'Im Imperativ fehlt „du", aber das Pronomen bleibt: Setz dich! Zu Frau Huber sagt man: Setzen Sie sich!'),
				choose('Tom und ich sind fünf Kilometer gelaufen. Jetzt erholen wir _____ eine Woche lang.', 'uns', ['sich', 'euch', 'mich'], '„Tom und ich", das sind „wir", und zu „wir" gehört „uns". Ohne mich heißt es: Tom erholt sich.'),
				order('Herr Krause sitzt jeden Tag zehn Stunden im Büro, und sein Rücken tut weh. Gib ihm einen Rat:', 'Sie | müssen | sich | mehr | bewegen.'),
				spot('Am Samstag entspannen [uns] Lena und Marek im Schwimmbad.', 'sich', '„Lena und Marek" sind „sie", und dazu passt „sich". Zu „wir" gehört „uns": Wir entspannen uns.'),
				isTrue('Im Satz „Ich wasche Otto" ist „waschen" nicht reflexiv.', 'Reflexiv ist es nur, wenn man sich selbst wäscht: Ich wasche mich. Hier wird Otto nass, na ja, und am Ende alle.')
			]
		},
		{
			type: 'mixed', title: 'Pause für Lena', minutes: 5, topic: 'Stress und Erholung',
			teach: dialog('Fünf Nachtschichten', [
				['Lena', 'So ein Stress! Ich ärgere mich über meinen Plan: fünf Nachtschichten!', 'It\'s so stressful! I\'m annoyed about my rota: five night shifts!'],
				['Marek', 'Leg dich hin und erhol dich. Ich kümmere mich um das Essen.', 'Lie down and get some rest. I\'ll take care of the food.'],
				['Lena', 'Danke! Und wer kümmert sich danach um die Küche?', 'Thank you! And who will take care of the kitchen afterwards?'],
				['Marek', 'Nach dem Essen muss ich mich leider auch erholen.', 'I\'m afraid I\'ll need some rest, too, after the meal.']
			]),
			exercises: [
				fill('Du hast die ganze Nacht gearbeitet. Leg dich aufs Sofa und _____ dich! (sich erholen)', ['erhol', 'erhole'], 'Der Imperativ für „du" hat meist keine Endung: Erhol dich! Beweg dich! Setz dich!'),
				choose('Marek sagt: „Ich kümmere mich um das Essen." Was bedeutet das?', 'He will take care of the food.', ['He is worried about the food.', 'He is complaining about the food.', 'He is looking forward to the food.'], 'Wer sich um etwas kümmert, macht die Arbeit. Man kann sich auch um Kinder, Blumen oder einen Dackel kümmern.'),
				fill('Der Bus ist schon wieder weg, und Lena ärgert _____ laut.', 'sich', 'Lena ist „sie", also steht „sich": Sie ärgert sich. Wenn du den Bus verpasst, ärgerst du dich.'),
				isFalse('„Ich ärgere mich" bedeutet: I am bored.', null, '„Sich ärgern" heißt to be annoyed, zum Beispiel über einen Strafzettel (parking ticket). I am bored heißt „Ich langweile mich".'),
				spot('Du siehst müde aus, Marek. Leg [sich] doch ein bisschen hin!', 'dich', 'Marek ist „du", und dazu gehört „dich": Leg dich hin! „Sich" passt zu „Sie": Legen Sie sich hin!'),
				order('Deine Nachbarin liegt im Krankenhaus, und ihr Hund ist allein. Beruhige sie (calm her down):', 'Ich | kümmere | mich | um | den | Hund.')
			]
		},
		{
			type: 'mixed', title: 'Um, auf, an, über', minutes: 5, topic: 'sich kümmern um',
			teach: tip('Verb und Präposition', 'Viele reflexive Verben haben eine feste Präposition. Lern sie zusammen!\n• mit Akkusativ: sich kümmern UM, sich freuen AUF, sich ärgern ÜBER, sich gewöhnen AN, sich konzentrieren AUF\n• mit Dativ: sich erholen VON', ['Lena kümmert sich um Otto. (takes care of Otto)', 'Ich gewöhne mich an das frühe Aufstehen. (am getting used to getting up early)', 'Lena erholt sich von der Nachtschicht. (is recovering from the night shift)']),
			exercises: [
				fill('Wir fahren drei Wochen weg. Wer kümmert sich _____ die Blumen? – Bitte nicht Marek!', 'um', '„Sich kümmern" hat immer „um" mit Akkusativ: um den Hund, um die Kinder.'),
				fill('Im ersten Winter war mir immer kalt, aber jetzt habe ich mich _____ das Wetter gewöhnt.', 'an', 'Man gewöhnt sich an etwas Neues: an das Wetter, an die Stadt, an laute Mitbewohner.'),
				choose('Karl war krank und liegt noch im Bett. Er erholt sich _____.', 'von der Grippe', ['an der Grippe', 'über die Grippe', 'aus der Grippe'], 'Man lässt etwas hinter sich, und „von" zeigt weg davon, immer mit Dativ: von der Grippe, vom Stress, von der Party.'),
				order('Du hast morgen Prüfung, und über dir übt jemand Trompete. Geh hoch und erklär dein Problem:', 'Ich | kann | mich | nicht | konzentrieren.'),
				spot('Tom ärgert sich [für] den Regen, denn seine Shorts sind nass.', 'über', 'Der Grund für den Ärger steht mit „über": sich ärgern über den Regen. Bei „lachen" ist es gleich: Alle lachen über den Witz.'),
				isTrue('Wer sich auf den Urlaub freut, ist noch nicht im Urlaub.', '„Sich freuen auf" blickt in die Zukunft. Ist das Schöne schon da, sagt man „über": Ich freue mich über dein Geschenk.')
			]
		}
	]
});
