/*
 * Builds the chapter on talking about the future and exports it as the module's default value,
 * with all content fixed when the module loads. Plans with "going to" and sudden ideas, promises
 * or predictions with "will" are first taught apart, then set against each other, and then turned
 * into negatives and questions. The boss lesson draws on all four steps. The images of the packed
 * suitcase and the flash of genius, introduced in the third lesson's tip, return in later
 * explanations, so changing them there means changing those texts too.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, spot, tip } from '$lib/data/authoring';

/**
 * Both futures are often grammatical in the same gap, so prompts must supply the situation: bought
 * paint points to a plan, a ringing phone to "will". For the paint question the wrong option is
 * "will to", since plain "will" would also form a correct sentence. Accepted answers list short
 * and long forms, such as "won't" and "will not", but the gap opening "_____ it snow" takes no
 * short form. Where several word orders work, the prompt fixes one: "soon" goes last. Two negation
 * gaps pass an object instead of a plain explanation, giving them the topic "Future negation"
 * inside a lesson labelled "Future questions".
 */
export default chapter({
	number: 6,
	title: 'The Future: Going to and Will',
	description: 'Du sprichst über die Zukunft: „I\'m going to build a robot" für Pläne, „I\'ll help you!" für spontane Ideen und Versprechen.',
	icon: '🚀',
	minutes: 30,
	grammarTopics: ['Future with going to', 'Future with will', 'going to or will?', 'Future time words'],
	story: {
		character: 'Mila',
		location: 'Der Raum der Zeitmaschine',
		scene: 'Professor Shakespeare dreht ein Schild an der Zeitmaschine um. Aus „PAST" wird „FUTURE". „This time we are going to travel forwards!" Zwei neue Hebel blinken: Auf einem steht „GOING TO", auf dem anderen „WILL". „Der linke ist für Pläne", erklärt er, „der rechte für Geistesblitze." Mila greift nach dem rechten: „Und wenn ich einfach beide ziehe?" – „Then we will meet ourselves", sagt der Professor, „and I hate small talk."',
		translation: 'Professor Shakespeare turns a sign on the time machine around. "PAST" becomes "FUTURE". "This time we are going to travel forwards!" Two new levers are flashing: one says "GOING TO", the other "WILL". "The left one is for plans," he explains, "the right one is for sudden ideas." Mila reaches for the right one: "And what if I just pull both?" – "Then we will meet ourselves," says the professor, "and I hate small talk."',
		words: [
			['tomorrow', 'morgen'],
			['next week', 'nächste Woche'],
			['soon', 'bald'],
			['in ten years', 'in zehn Jahren']
		]
	},
	vocabulary: [
		['tomorrow', 'morgen'],
		['next week', 'nächste Woche'],
		['soon', 'bald / in Kürze'],
		['in ten years', 'in zehn Jahren (von heute an)'],
		['future', 'Zukunft'],
		['to plan', 'planen (danach oft „going to")'],
		['to promise', 'versprechen (danach oft „will")'],
		['to decide', 'sich entscheiden / beschließen'],
		['to predict', 'vorhersagen / voraussagen'],
		['will not (won\'t)', 'wird nicht / werden nicht']
	],
	lessons: [
		{
			type: 'vocab',
			title: 'I\'m Going to Build a Robot',
			minutes: 5,
			topic: 'going to',
			teach: tip(
				'📌 Pläne mit „going to"',
				'Wenn du etwas vorhast, sagst du „be" + „going to" + Grundform: „I\'m going to build a robot." Das „going" hat hier nichts mit Gehen zu tun, es heißt einfach „ich werde" oder „ich habe vor". Verneinung und Frage bildest du wie immer mit „be": „I\'m not going to …", „Are you going to …?".',
				['I\'m going to see a film tomorrow. (Plan)', 'We plan everything: next week we are going to swim. (Plan)', 'She isn\'t going to sing. (Verneinung)', 'Are you going to decide soon? (Frage)']
			),
			exercises: [
				fill('I have a plan: I _____ going to build a tree house! (be)', ['am', '\'m'], 'Zu „I" gehört „am", auch vor „going to": „I am going to build a tree house", kurz „I\'m going to".'),
				choose('Next week Mila _____ going to visit her cousin in Leeds.', 'is', ['are', 'am', 'be'], 'Mila ist „she", also „is going to". „Be" selbst ist nur die Grundform.'),
				order('Baue den Satz: „Wir werden einen Kuchen backen."', 'We | are | going | to | bake | a | cake', '„We are going to bake a cake." — Im Deutschen wartet „backen" bis zum Schluss, im Englischen kommt „bake" vor dem Kuchen.'),
				isFalse('Nach „going to" steht die „-ing"-Form: „I\'m going to swimming."', 'Nach „going to" steht die Grundform: „I\'m going to swim." Das „-ing" hat „going" schon.'),
				fill('My parents are going to _____ a new car. The old one sings when it rains. (kaufen)', ['buy', 'Buy'], 'Es bleibt immer bei „buy", egal wer kauft: „They are going to buy a car", „She is going to buy a car".'),
				spot('She is going to [buys] a drum kit.', 'buy', 'Das „s" steckt schon im „is". Nach „going to" steht immer die Grundform: „She is going to buy a drum kit."')
			]
		},
		{
			type: 'practice',
			title: 'I\'ll Do It!',
			minutes: 6,
			topic: 'will',
			teach: tip(
				'📌 Spontan mit „will"',
				'„Will" brauchst du für drei Dinge: 1) spontane Ideen („I\'ll open the door!"), 2) Versprechen („I\'ll write to you") und 3) Vorhersagen („It will be sunny"). Es gibt nur eine Form für alle Personen, kurz „\'ll". Die Verneinung ist „won\'t". Achtung: „I will" heißt nie „ich will", das wäre „I want to"!',
				['I\'ll help you! (spontan)', 'I promise I\'ll be on time. (Versprechen)', 'I predict that robots will cook for us in ten years. (Vorhersage)', 'It won\'t hurt. (Verneinung)']
			),
			exercises: [
				choose('Das Telefon klingelt, und du springst auf: „I _____ answer it!"', 'will', ['am', 'want', 'going to'], 'Du entscheidest es in diesem Moment, also „I will answer it", meistens kurz „I\'ll".'),
				fill('Your secret is safe with me. I _____ tell anybody! (Versprechen, Verneinung)', ['won\'t', 'will not', 'Won\'t', 'Will not'], 'Aus „will not" wird „won\'t". Es klingt fast wie „want", hat aber ein langes „o".'),
				isFalse('Bei „he" bekommt „will" ein „s": „He wills come."', '„Will" ändert sich nie: „He will come", „they will come".'),
				order('Baue den Satz: „Roboter werden bald für uns kochen." Beginne mit „Robots", „soon" kommt ans Ende.', 'Robots | will | cook | for | us | soon', '„Robots will cook for us soon." — Nach „will" steht die Grundform, ohne „to".'),
				fill('_____ it snow tomorrow? — Yes, I think it will. (Frage nach einer Vorhersage)', ['Will', 'will'], 'In der Frage rückt „will" nach vorn: „Will it snow?" Die Antwort nimmt es wieder auf.'),
				match('Verbinde die Kurzform mit der langen Form:', [['she\'ll', 'she will'], ['she won\'t', 'she will not'], ['she\'s going to', 'she is going to'], ['she isn\'t going to', 'she is not going to']])
			]
		},
		{
			type: 'practice',
			title: 'Packed Bag or Flash of Genius?',
			minutes: 6,
			topic: 'going to or will',
			teach: tip(
				'📌 Gepackter Koffer oder Geistesblitz?',
				'Merk dir zwei Bilder. „Going to" ist ein gepackter Koffer: Der Plan stand schon vorher fest. „Will" ist ein Geistesblitz: Du entscheidest es jetzt oder versprichst es. Und wenn du schon siehst, was gleich passiert, nimmst du „going to": „Look out! You\'re going to fall!"',
				['I\'m going to visit Rome. I have the tickets. (Plan)', 'You look cold. I\'ll close the window. (spontan)', 'Look at those clouds! It\'s going to rain. (sichtbares Zeichen)', 'I\'ll always love pizza. (Versprechen)']
			),
			exercises: [
				choose('Mila hat schon drei Eimer Farbe gekauft. Was passt am besten? „I _____ paint my room."', 'am going to', ['am going', 'will to', 'going to'], 'Die Farbe steht bereit, der Plan ist also alt: „I\'m going to paint my room."'),
				choose('Opa fällt die Einkaufstasche herunter, und du springst sofort hin. Was rufst du?', 'I\'ll help you!', ['I help you!', 'I\'m going to helping you!', 'I want help you!'], 'Ein Geistesblitz braucht „will": „I\'ll help you!" „I help you" klingt nur auf Deutsch richtig.'),
				match('Verbinde die Situation mit dem Satz:', [['Du hast Kinokarten gekauft.', 'I\'m going to see a film.'], ['Es klopft plötzlich.', 'I\'ll open the door.'], ['Am Himmel hängen schwarze Wolken.', 'It\'s going to rain.'], ['Du hast Emmas Geburtstag vergessen.', 'I\'ll never forget it again.']]),
				fill('Look at that tower of plates! It _____ _____ _____ fall! (sichtbares Zeichen, drei Wörter)', ['is going to', '\'s going to'], 'Der Turm wackelt schon, du siehst es kommen: „It is going to fall!"'),
				isTrue('Für ein Versprechen nimmst du „will".', { correction: 'Richtig! „I\'ll call you tonight": Wer etwas verspricht, entscheidet sich in diesem Moment dafür.' }),
				fill('I promise: I _____ never eat your chocolate again. (Versprechen)', ['will', '\'ll'], 'Ein Versprechen steht mit „will": „I will never eat your chocolate again." Mal sehen, wie lange es hält.')
			]
		},
		{
			type: 'practice',
			title: 'Won\'t You? Are You Going to?',
			minutes: 6,
			topic: 'Future questions',
			teach: tip(
				'📌 Nein und Fragen in der Zukunft',
				'Bei „going to" arbeitet „be": „I\'m not going to cry." „Are you going to cry?" Bei „will" arbeitet „will" selbst: „I won\'t cry." „Will you cry?" Ein „do" brauchst du nie. Kurz antwortest du mit dem Wort, das die Frage beginnt: „Yes, I am." oder „Yes, I will." Nach „Yes" kürzt du nicht ab, also nie „Yes, I\'m".',
				['We aren\'t going to wait. (Verneinung mit going to)', 'It won\'t be easy. (Verneinung mit will)', 'Are you going to dance? — Yes, I am.', 'Will you be there? — Yes, I will.']
			),
			exercises: [
				fill('Don\'t worry, Mum. We _____ going to be late! (be, Verneinung)', ['aren\'t', 'are not', '\'re not'], { explanation: 'Zu „we" gehört „are", und „not" kommt dahinter: „We aren\'t going to be late!"', topic: 'Future negation' }),
				fill('This medicine is pink, so it _____ taste bad. (Vorhersage, Verneinung)', ['won\'t', 'will not', 'Won\'t', 'Will not'], { explanation: 'Eine Vorhersage mit „nicht" heißt „won\'t": „It won\'t taste bad."', topic: 'Future negation' }),
				order('Baue die Frage: „Wirst du mir helfen?"', 'Will | you | help | me', '„Will you help me?" — „Will" rückt nach vorn, genau wie „wirst" im Deutschen.'),
				choose('Du fragst Noemi nach ihren Plänen. Welche Frage ist richtig?', 'What are you going to do?', ['What you are going to do?', 'What do you going to do?', 'What will you going to do?'], '„Are" steht vor „you", dann kommt „going to". „Will" und „going to" treten nie zusammen auf.'),
				spot('Are you going to [playing] with us?', 'play', 'Nach „going to" steht auch in der Frage die Grundform: „Are you going to play with us?"'),
				isFalse('Auf „Will she come?" antwortest du mit „Yes, she does."', 'Die Antwort nimmt „will" wieder auf: „Yes, she will."')
			]
		},
		{
			type: 'boss',
			title: 'Boss: Journey to the Future',
			minutes: 8,
			topic: 'Future Boss',
			teach: tip('🏆 Journey to the Future', 'Professor Shakespeare zieht einen silbernen Raumanzug an und setzt den Zylinder obendrauf. „We are going to visit the year 3000! Ich prüfe jetzt eure Pläne, Versprechen und Vorhersagen. Pass my test, and you will get a moon biscuit." Mila schnallt sich an. „Wie schmeckt so ein Mondkeks?" – „Nobody knows. You will be the first!"'),
			exercises: [
				fill('I predict that people _____ live on the moon one day. (Vorhersage)', ['will', '\'ll'], 'Vorhersagen stehen mit „will": „People will live on the moon one day."'),
				choose('Noemi hat die Fahrkarte schon in der Hand: „Tomorrow I _____ travel to London!"', 'am going to', ['am going', 'go to', 'will going to'], 'Die Fahrkarte ist gekauft, also ein Plan: „I\'m going to travel." In „am going travel" würde das „to" fehlen.'),
				order('Baue den Satz: „Der Professor wird gleich singen."', 'The | professor | is | going | to | sing', '„The professor is going to sing." — Er holt schon Luft, du siehst es also kommen.'),
				match('Verbinde die Situation mit dem Satz:', [['Es ist 7:59 Uhr, und du bist noch im Schlafanzug.', 'You\'re going to be late!'], ['Der Koffer für Rom steht gepackt im Flur.', 'We\'re going to fly to Rome.'], ['Jemand friert neben dem offenen Fenster.', 'I\'ll close it for you.'], ['Du verabschiedest dich von deiner Brieffreundin.', 'I\'ll write to you, I promise.']]),
				spot('Tomorrow it [wills] snow again.', 'will', '„Will" bekommt nie ein „s", auch nicht bei „it": „Tomorrow it will snow again."'),
				fill('_____ you going to sing tonight? — Yes, I _____. Cover your ears! (Frage und Kurzantwort, mit „ / " dazwischen)', ['Are / am', 'Are am', 'Are/am'], 'Bei „going to" arbeitet „be": „Are you going to sing? — Yes, I am."'),
				isFalse('Für einen Plan, den du schon lange hast, nimmst du „will".', 'Ein alter Plan ist ein gepackter Koffer: „I\'m going to …" „Will" ist für den Geistesblitz.'),
				choose('Über dem Professor rutscht ein Schneeberg vom Dach. Was rufst du?', 'The snow is going to fall!', ['The snow goes to fall!', 'The snow is going fall!', 'The snow will falls!'], 'Du siehst es schon kommen, also „is going to fall". Nach „to" steht die Grundform.')
			]
		}
	]
});
