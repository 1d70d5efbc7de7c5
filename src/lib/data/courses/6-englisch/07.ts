/*
 * Builds, once at import, the chapter object that teaches German-speaking learners conditional
 * sentences with if and unless, and makes it the default export. The tip and exercise helpers are
 * nested arguments, so they run before chapter, which receives the finished tree of story,
 * vocabulary and lessons. The lessons move from the basic tense rule to clause order and commas,
 * then negation, then unless as a negative in itself, and the boss round mixes these topics. In
 * each lesson the teach block states the rule in German and the exercises apply it, with
 * explanations that lean on the same wording, so a reworded rule affects both.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, spot, tip } from '$lib/data/authoring';

/**
 * Argument position decides what counts as correct: choose takes the right option second and the
 * wrong ones in the array after it. In spot, square brackets mark the word to replace, so [win]
 * with 'wins' gives "If Noemi wins the race". An order string holds one solution, split at the
 * bars and without its comma; "You will miss the bus if you sleep" could also start with "If", so
 * its prompt fixes the first word. The last fill has two blanks but lists each accepted pair as
 * one string, such as "are / won't bite". The boss text announces eight questions, matching its
 * eight exercises.
 */
export default chapter({
	number: 7,
	title: 'If-Sentences Type 1',
	description: 'Was passiert, wenn …? Mit Sätzen wie „If it rains, we will stay at home" und dem kleinen Wort „unless" sagst du es voraus.',
	icon: '🔮',
	minutes: 30,
	grammarTopics: ['If-sentences type 1', 'Simple present + will', 'unless', 'Word order and comma'],
	story: {
		character: 'Noemi',
		location: 'Das Kristallkugelzimmer',
		scene: 'Im nächsten Raum schwebt eine Kristallkugel, so groß wie ein Medizinball. „Sie zeigt die Zukunft", flüstert Professor Shakespeare, „aber nur mit einer Bedingung. The rule is simple: present after IF, then WILL!" Noemi beugt sich vor: „If I touch it, …" Die Kugel leuchtet auf und zeigt Noemi mit blauen Haaren. Schnell zieht sie die Hand zurück. „Very wise", sagt der Professor und rückt seinen Zylinder über einer blauen Locke zurecht.',
		translation: 'In the next room a crystal ball is floating, as big as a medicine ball. "It shows the future," whispers Professor Shakespeare, "but only with a condition. The rule is simple: present after IF, then WILL!" Noemi leans forward: "If I touch it, …" The ball lights up and shows Noemi with blue hair. She quickly pulls her hand back. "Very wise," says the professor, and he pushes his top hat over a blue curl.',
		words: [
			['if', 'wenn / falls'],
			['unless', 'es sei denn / wenn nicht'],
			['probably', 'wahrscheinlich'],
			['crystal ball', 'Kristallkugel']
		]
	},
	vocabulary: [
		['if', 'wenn / falls'],
		['unless', 'es sei denn / wenn nicht'],
		['maybe', 'vielleicht'],
		['probably', 'wahrscheinlich'],
		['to miss the bus', 'den Bus verpassen'],
		['to be late', 'zu spät kommen'],
		['to pass a test', 'einen Test bestehen'],
		['to fail a test', 'durch einen Test fallen'],
		['to get wet', 'nass werden'],
		['to get into trouble', 'Ärger bekommen']
	],
	lessons: [
		{
			type: 'vocab',
			title: 'If It Rains …',
			minutes: 5,
			topic: 'If-sentences type 1',
			teach: tip(
				'📌 Die Grundregel für „if"',
				'Ein if-Satz hat zwei Teile: die Bedingung und die Folge. In der Bedingung steht „if" + Simple Present, in der Folge „will" + Grundform: „If it rains, we will get wet." Im if-Teil steht nie „will", auch wenn es um die Zukunft geht. Kommt der if-Teil zuletzt, fällt das Komma weg.',
				['If you miss the bus, you will be late.', 'If she studies, she will pass the test.', 'Maybe he will help us if we ask him.', 'If we are too loud, we will probably get into trouble.']
			),
			exercises: [
				choose('If it rains tomorrow, we _____ at home.', 'will stay', ['stayed', 'staying', 'will stays'], 'Das Zuhausebleiben ist die Folge, und die steht mit „will" und der Grundform: „we will stay at home".'),
				fill('If the cat _____ (see) the fish, it will jump into the pond.', ['sees', 'Sees'], 'Im if-Teil steht das Simple Present. Die Katze ist „it", also mit „s": „If the cat sees the fish".'),
				isFalse('Im if-Teil steht „will": „If it will rain, we will get wet."', 'Im if-Teil steht das Simple Present: „If it rains, we will get wet." Das „will" gehört in den anderen Teil.'),
				order('Baue den Satz: „Wenn du sie fragst, wird sie dir helfen."', 'If | you | ask | her | she | will | help | you', '„If you ask her, she will help you." — Erst die Bedingung, dann die Folge mit „will".'),
				fill('If you eat ten pancakes now, you _____ (feel) terrible tonight.', ['will feel', '\'ll feel'], 'Das Bauchweh ist die Folge, und die braucht „will": „you will feel terrible". Im if-Teil steht schon „eat".'),
				spot('If Noemi [win] the race, she will dance on the table.', 'wins', 'Im if-Teil steht das Simple Present, und Noemi ist „she": „If Noemi wins the race". Das „s" muss mit!')
			]
		},
		{
			type: 'practice',
			title: 'Which Part Comes First?',
			minutes: 5,
			topic: 'If-sentences: word order',
			teach: tip(
				'📌 Komma oder kein Komma?',
				'Beide Teile dürfen vorn stehen, der Sinn bleibt gleich. Beginnt der Satz mit „if", steht ein Komma dazwischen: „If you call, I will come." Steht „if" in der Mitte, brauchst du keins: „I will come if you call." Im Deutschen steht in beiden Fällen ein Komma, darum setzt man im Englischen leicht eins zu viel.',
				['If I find your key, I will call you.', 'I will call you if I find your key.', 'If we hurry, we will catch the train.', 'We will catch the train if we hurry.']
			),
			exercises: [
				choose('Welcher Satz hat das Komma an der richtigen Stelle?', 'If you call me, I will come.', ['If you call me I will, come.', 'I will come, if you call me.', 'If, you call me I will come.'], 'Das Komma trennt Bedingung und Folge, aber nur, wenn „if" vorn steht. Ohne „if" am Anfang fällt es weg.'),
				order('Baue den Satz: „Du wirst den Bus verpassen, wenn du schläfst." Beginne mit „You".', 'You | will | miss | the | bus | if | you | sleep', '„You will miss the bus if you sleep." — „If" steht in der Mitte, also kein Komma.'),
				isFalse('Steht „if" in der Mitte, kommt davor ein Komma.', 'Vor „if" in der Mitte steht kein Komma: „We will win if you help us." Das Komma kennst du nur aus dem Deutschen.'),
				fill('I will be very angry if you _____ (not wake) me at six.', ['don\'t wake', 'do not wake'], 'Auch am Satzende bleibt der if-Teil im Simple Present. Verneint heißt das „don\'t wake".'),
				fill('Our dog will be happy if he _____ (find) his old sock.', ['finds', 'Finds'], 'Die Socke taucht vielleicht erst morgen auf. Trotzdem steht nach „if" die Gegenwart, bei „he" mit „s": „if he finds his old sock".'),
				choose('Welcher Satz bedeutet dasselbe wie „If we hurry, we will catch the bus"?', 'We will catch the bus if we hurry.', ['We will hurry if we catch the bus.', 'If we catch the bus, we will hurry.', 'We won\'t catch the bus if we hurry.'], 'Die Teile tauschen nur den Platz, aber „if" bleibt bei „hurry". Sonst werden Bedingung und Folge vertauscht.')
			]
		},
		{
			type: 'practice',
			title: 'If You Don\'t, It Won\'t',
			minutes: 6,
			topic: 'If-sentences: negation',
			teach: tip(
				'📌 Nein im if-Satz',
				'Du kannst die Bedingung verneinen, die Folge oder beide. Im if-Teil nimmst du „don\'t" oder „doesn\'t", im anderen Teil „won\'t": „If you don\'t eat, you won\'t grow." Das ist logisch, denn links steht das Simple Present und rechts „will".',
				['If you don\'t study, you will fail the test.', 'If he doesn\'t call, I will be sad.', 'If it snows, the bus won\'t come.', 'If we don\'t run, we won\'t catch her.']
			),
			exercises: [
				fill('If you _____ water the flower, it will die. (nicht)', ['don\'t', 'do not', 'Don\'t'], 'Zu „you" gehört im Simple Present „don\'t": „If you don\'t water the flower". Arme Blume.'),
				fill('If the lift _____ work, the professor will climb 200 stairs. (nicht)', ['doesn\'t', 'does not', 'Doesn\'t'], 'Der Lift ist „it", also „doesn\'t work". „Won\'t" gehört nur in die Folge.'),
				order('Baue den Satz: „Wenn wir nicht lernen, fallen wir durch den Test." Beginne mit „If".', 'If | we | don\'t | study | we | will | fail | the | test', '„If we don\'t study, we will fail the test." — Die Bedingung ist verneint, die Folge nicht.'),
				spot('If Noemi [don\'t] stop singing, the window will break.', 'doesn\'t', 'Noemi ist „she", also „doesn\'t": „If Noemi doesn\'t stop singing". Das „s" steckt in „doesn\'t".'),
				choose('Nur du kennst das Geheimnis deines Bruders. Welcher Satz ist richtig?', 'If I don\'t tell Mum, she won\'t know.', ['If I not tell Mum, she won\'t know.', 'If I don\'t tell Mum, she not will know.', 'If I don\'t tell Mum, she doesn\'t will know.'], 'Links „don\'t", rechts „won\'t": „If I don\'t tell Mum, she won\'t know." Mütter wissen es meistens trotzdem.'),
				isFalse('Die Verneinung von „will" heißt „don\'t will".', 'Sie heißt „won\'t", kurz für „will not": „If it rains, we won\'t go out."')
			]
		},
		{
			type: 'mixed',
			title: 'Unless You Have a Better Idea',
			minutes: 5,
			topic: 'unless',
			teach: tip(
				'📌 „Unless" = „if … not"',
				'„Unless" heißt „es sei denn" oder „wenn nicht". Das „nicht" steckt also schon drin, und ein zweites wäre zu viel: „Unless you hurry, we will be late" bedeutet „If you don\'t hurry, we will be late". Sonst gelten die Regeln von „if": Simple Present, kein „will".',
				['Unless it rains, we will have a picnic. (= If it doesn\'t rain, …)', 'I won\'t go unless you come, too. (= if you don\'t come, too)', 'Unless you study, you will fail the test. (= If you don\'t study, …)']
			),
			exercises: [
				choose('Was bedeutet „unless"?', 'es sei denn', ['obwohl', 'während', 'weil'], '„Unless" heißt „es sei denn": „I\'ll go unless it rains" heißt „Ich gehe, es sei denn, es regnet".'),
				match('Verbinde die Satzanfänge, die dasselbe bedeuten:', [['Unless you hurry, …', 'If you don\'t hurry, …'], ['Unless he hurries, …', 'If he doesn\'t hurry, …'], ['Unless it rains, …', 'If it doesn\'t rain, …']]),
				fill('_____ you say sorry, the cat won\'t sit on your lap again. (es sei denn)', ['Unless', 'unless'], '„Es sei denn" heißt „unless". Du könntest auch sagen: „If you don\'t say sorry, …"'),
				isFalse('„Wenn du dich nicht beeilst" heißt „Unless you don\'t hurry".', 'In „unless" steckt das „nicht" schon drin: „Unless you hurry".'),
				order('Baue den Satz: „Wir werden schwimmen, es sei denn, es regnet." Beginne mit „We".', 'We | will | swim | unless | it | rains', '„We will swim unless it rains." — Nach „unless" steht das Simple Present, hier mit „s".'),
				choose('Welcher Satz bedeutet dasselbe wie „If you don\'t eat your soup, the cat will eat it"?', 'Unless you eat your soup, the cat will eat it.', ['Unless you don\'t eat your soup, the cat will eat it.', 'If you eat your soup, the cat will eat it.', 'Unless you eat your soup, the cat won\'t eat it.'], '„If you don\'t eat" wird zu „Unless you eat". Das „don\'t" verschwindet, weil „unless" es schon enthält.')
			]
		},
		{
			type: 'boss',
			title: 'Boss: The Crystal Ball Challenge',
			minutes: 8,
			topic: 'If-Sentences Boss',
			teach: tip('🏆 The Crystal Ball Challenge', 'Die Kugel beginnt zu summen, und Professor Shakespeare setzt eine Schwimmbrille auf. „If you answer eight questions, the crystal ball will show you a secret. If you make mistakes, it will show you my baby photos! Und vergesst das Komma nicht!" Noemi krempelt die Ärmel hoch: „If we win, Mila, we will tell nobody." – „Unless it\'s funny", sagt Mila.'),
			exercises: [
				fill('If the crystal ball _____ (turn) green, we will hear a voice.', ['turns', 'Turns'], 'Die Kugel ist „it", also „turns" mit „s". „Will turn" wäre nach „if" falsch, auch wenn alles noch vor euch liegt.'),
				choose('If you press the red button, the tower _____ to the moon.', 'will fly', ['flew', 'flying', 'will flies'], 'Der Flug ist die Folge, also „will" und die Grundform: „the tower will fly". Lass den Knopf lieber in Ruhe.'),
				order('Baue den Satz: „Wenn es schneit, bauen wir einen Schneemann." Beginne mit „If".', 'If | it | snows | we | will | build | a | snowman', '„If it snows, we will build a snowman." — Im Deutschen steht in beiden Teilen die Gegenwart, im Englischen nur im ersten.'),
				spot('If they [will] come late, we will start without them.', '', 'Im if-Teil steht nie „will". Es ist hier zu viel und fällt weg: „If they come late, we will start without them."'),
				match('Verbinde die Bedingung mit der Folge:', [['If Tom misses the bus,', 'he will be late.'], ['If Emma forgets her umbrella,', 'she will get wet.'], ['If the boys are too loud,', 'they will get into trouble.'], ['Unless we study,', 'we will fail the test.']]),
				fill('We won\'t find the way _____ we ask somebody. (es sei denn)', ['unless', 'Unless'], '„Es sei denn" heißt „unless": Ohne Fragen finden wir den Weg nicht.'),
				isTrue('Steht der if-Teil vorn, kommt danach ein Komma.', { correction: 'Richtig! „If you smile, she will smile, too." Steht „if" in der Mitte, fällt das Komma weg.' }),
				fill('If you _____ (be) nice to Hamlet, he _____ (not bite) you. (beide Formen, mit „ / " dazwischen)', ['are / won\'t bite', 'are won\'t bite', 'are/won\'t bite', 'are / will not bite'], 'Links das Simple Present, rechts „will": „If you are nice to Hamlet, he won\'t bite you."')
			]
		}
	]
});
