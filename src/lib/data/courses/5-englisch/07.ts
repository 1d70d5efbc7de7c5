/*
 * Builds the seventh chapter of an English course for German speakers, in which learners name
 * animals and describe them with "has got", "can" and adjectives. The helper calls run first, as
 * arguments, and their results sit inside one object literal that goes to `chapter`, whose return
 * value is the default export, so the whole chapter is put together once, when the module loads.
 * The story and word list introduce the words, four lessons then add one skill at a time, and the
 * closing boss lesson mixes them. Later lessons lean on earlier ones: the four-step description in
 * lesson four reuses the nouns, "has got", "can" and the adjectives, so moving lessons breaks that
 * build-up.
 */
import { chapter, choose, fill, isFalse, match, order, tip } from '$lib/data/authoring';

/**
 * The boss lesson has no `topic`, so its exercises name their own; elsewhere one does so when it
 * tests something other than the lesson's topic. In `choose` the correct answer comes before the
 * list of wrong ones, even in negative questions: for the word that does not fit a mouse it is
 * "big", while "small", "fast" and "cute" are the wrong picks. The `order` prompts promise that
 * the capitalised word comes first, so each sentence needs exactly one capital, as in "We | have |
 * two | small | dogs". The five story words reappear in `vocabulary` with the same translations,
 * so change both together.
 */
export default chapter({
	number: 7,
	title: 'Animals and Nature',
	description: 'Du lernst die wichtigsten Tiernamen, beschreibst Tiere mit „It has got …" und „It can …" und benutzt Adjektive wie „big", „small", „fast" und „dangerous".',
	icon: '🦁',
	minutes: 30,
	grammarTopics: ['Animal vocabulary', 'It has got...', 'It can...', 'Adjectives for animals', 'Describing animals'],
	story: {
		character: 'Mila',
		location: 'English Tower, 7. Stock',
		scene: 'Im siebten Stock fliegt Mila ein grüner Vogel um die Ohren. Auf dem Sofa schläft eine Katze, daneben blubbert ein kleines Aquarium. „Welcome to the animal floor!", ruft Professor Shakespeare. „Heute lernt ihr, Tiere zu beschreiben." Deniz bleibt vor einem Poster stehen: „Der Löwe sieht aber echt aus." – „Very real, isn\'t he?", sagt der Professor stolz. Der Löwe blinzelt.',
		translation: 'On the seventh floor a green bird flies around Mila\'s ears. A cat is asleep on the sofa, and next to it a small aquarium is bubbling. "Welcome to the animal floor!" calls Professor Shakespeare. "Today you\'ll learn to describe animals." Deniz stops in front of a poster: "That lion looks real." – "Very real, isn\'t he?" says the professor proudly. The lion blinks.',
		words: [
			['bird', 'Vogel'],
			['horse', 'Pferd'],
			['rabbit', 'Kaninchen'],
			['lion', 'Löwe'],
			['elephant', 'Elefant']
		]
	},
	vocabulary: [
		['dog', 'Hund'],
		['cat', 'Katze'],
		['bird', 'Vogel'],
		['horse', 'Pferd'],
		['rabbit', 'Kaninchen'],
		['mouse', 'Maus'],
		['lion', 'Löwe'],
		['elephant', 'Elefant'],
		['big', 'groß'],
		['small', 'klein'],
		['fast', 'schnell'],
		['slow', 'langsam'],
		['strong', 'stark'],
		['cute', 'niedlich'],
		['dangerous', 'gefährlich'],
		['ear', 'Ohr'],
		['tail', 'Schwanz'],
		['wing', 'Flügel']
	],
	lessons: [
		{
			type: 'vocab',
			title: 'Animal Vocabulary',
			minutes: 5,
			topic: 'Animal vocabulary',
			teach: tip(
				'📌 Tiere auf Englisch',
				'Manche Tiere klingen fast wie im Deutschen: „cat", „mouse", „lion", „elephant". Andere nicht: „dog" (Hund), „bird" (Vogel), „horse" (Pferd), „rabbit" (Kaninchen). Lerne jedes Tier gleich mit „a" oder „an". „An" steht vor Selbstlauten, damit man es besser sprechen kann.',
				['a dog — ein Hund', 'a bird — ein Vogel', 'an elephant — ein Elefant (vor „e" steht „an")']
			),
			exercises: [
				match('Verbinde die Tiere.', [['bird', 'Vogel'], ['horse', 'Pferd'], ['mouse', 'Maus'], ['lion', 'Löwe']]),
				choose('Vor welchem Tier steht „an" statt „a"?', 'elephant', ['rabbit', 'horse', 'dog'], '„Elephant" beginnt mit „e", also „an elephant". Auch der Affe (ape) und die Eule (owl) brauchen „an".'),
				fill('It is grey, and it is afraid of cats. It is a _____. (Maus)', ['mouse', 'Mouse'], '„Mouse" klingt genau wie „Maus". Mehrere Mäuse sind allerdings „mice".'),
				choose('Emma aus London erzählt: „I have a rabbit." Welches Haustier hat sie?', 'ein Kaninchen', ['eine Ratte', 'einen Raben', 'einen Hund'], '„Rabbit" ist ein Kaninchen. „Rat" ist die Ratte und „raven" der Rabe: gleicher Anfang, anderes Tier.'),
				match('Noch mehr Tiere! Verbinde.', [['dog', 'Hund'], ['rabbit', 'Kaninchen'], ['cat', 'Katze'], ['elephant', 'Elefant']]),
				isFalse('„Horse" ist der Hase.', '„Horse" ist das Pferd. Der Hase heißt „hare" und das Kaninchen „rabbit".'),
				fill('It sings at four o\'clock in the morning. It is a _____. (Vogel)', ['bird', 'Bird'], '„Bird" ist der Vogel. Wer früh aufsteht, heißt in England „early bird", früher Vogel.')
			]
		},
		{
			type: 'practice',
			title: 'It has got … / It can …',
			minutes: 6,
			topic: 'It can',
			teach: tip(
				'📌 „It has got" und „It can"',
				'So beschreibst du ein Tier:\n• „It has got …" für alles, was es am Körper hat: „ears" (Ohren), „legs" (Beine), „a tail" (einen Schwanz), „wings" (Flügel).\n• „It can …" für alles, was es kann: „fly" (fliegen), „swim" (schwimmen), „jump" (springen), „climb" (klettern).\nIn der Mehrzahl steht kein „a": „It has got a tail", aber „It has got ears".',
				['My cat has got a long tail. It can climb.', 'A rabbit has got long ears. It can jump.', 'A fish has got no legs. It can swim.']
			),
			exercises: [
				fill('A horse _____ got four legs.', ['has', 'Has'], { explanation: 'Ein Pferd ist „it", also „has got". Bei „I" und „you" heißt es „have got": „I have got two legs."', topic: 'It has got' }),
				choose('Wie sagst du über einen Vogel: „Er kann fliegen"?', 'It can fly.', ['It can flies.', 'It cans fly.', 'It can to fly.'], 'Nach „can" steht das nackte Verb, und „can" selbst bekommt nie ein „s": „It can fly."'),
				order('Bringe die Wörter in die richtige Reihenfolge. Das großgeschriebene Wort steht vorn.', 'It | has | got | two | very | small | wings', { topic: 'It has got' }),
				isFalse('„It can fly" passt zu einem Pferd auf der Wiese.', 'Ein echtes Pferd kann springen: „It can jump." Fliegen können Pferde nur im Märchen.'),
				match('Welches Tier ist es?', [['A bird', 'has got wings and can fly.'], ['A fish', 'has got no legs and can swim.'], ['A rabbit', 'has got long ears and can jump.'], ['A cow', 'has got four legs and can give milk.']], { topic: 'It has got / It can' }),
				fill('_____ your dog swim? — Yes, it can.', ['Can', 'can'], 'Die Frage beginnt mit „Can", und die Antwort nimmt es wieder auf: „Yes, it can." Ein „do" brauchst du nicht.'),
				order('Bringe die Wörter in die richtige Reihenfolge. Das großgeschriebene Wort steht vorn.', 'Cats | can | climb | trees')
			]
		},
		{
			type: 'mixed',
			title: 'Adjectives — Tiere beschreiben',
			minutes: 6,
			topic: 'Adjectives',
			teach: tip(
				'📌 Wie ist das Tier?',
				'Adjektive stehen vor dem Tier:\n• „a fast horse" (ein schnelles Pferd)\n• „a small mouse" (eine kleine Maus)\nDiese sieben kannst du für fast jedes Tier brauchen: big (groß), small (klein), fast (schnell), slow (langsam), strong (stark), cute (niedlich), dangerous (gefährlich). Sie ändern sich nie: „one big dog, two big dogs".',
				['The lion is strong and dangerous.', 'My rabbit is small and cute.', 'The elephant is big, but it isn\'t slow.']
			),
			exercises: [
				match('Verbinde die Adjektive.', [['small', 'klein'], ['slow', 'langsam'], ['cute', 'niedlich'], ['strong', 'stark'], ['dangerous', 'gefährlich']]),
				choose('„My dog is fast." Was bedeutet „fast" hier?', 'schnell', ['beinahe', 'fest', 'langsam'], '„Fast" heißt „schnell". Das deutsche „fast" wäre „almost", es sieht nur genauso aus.'),
				fill('Stop! This lion is _____! (gefährlich)', ['dangerous', 'Dangerous'], '„Dangerous" kommt von „danger" (Gefahr). Steht „DANGER" auf einem Schild, geh lieber nicht weiter.'),
				isFalse('„Ein kleiner Vogel" heißt „a bird small".', 'Es heißt „a small bird". Das Adjektiv steht vor dem Tier, genau wie im Deutschen.'),
				choose('Welches Wort passt zu einer Schnecke?', 'slow', ['fast', 'strong', 'big'], 'Eine Schnecke ist „slow" (langsam). Das Gegenteil ist „fast" (schnell): „a fast horse".'),
				order('Bringe die Wörter in die richtige Reihenfolge. Das großgeschriebene Wort steht vorn.', 'We | have | two | small | dogs'),
				fill('A horse can carry two people. It is very _____. (stark)', ['strong', 'Strong'], '„Strong" und „stark" klingen verwandt. Das Gegenteil ist „weak" (schwach).'),
				match('Welches Adjektiv gehört zu welchem Tier? Verbinde mit der Übersetzung.', [['a fast horse', 'ein schnelles Pferd'], ['a strong horse', 'ein starkes Pferd'], ['a big bird', 'ein großer Vogel'], ['a cute bird', 'ein niedlicher Vogel']], { topic: 'Adjectives + animals' })
			]
		},
		{
			type: 'practice',
			title: 'Describing Animals — Alles zusammen',
			minutes: 6,
			topic: 'Describing animals',
			teach: tip(
				'📌 Ein Tier in vier Schritten',
				'So wird aus vier kurzen Sätzen ein ganzer Steckbrief:\n1. Name → „It is a rabbit."\n2. Aussehen → „It has got long ears."\n3. Eigenschaften → „It is small and cute."\n4. Fähigkeiten → „It can jump."\nMit „and" verbindest du, was zusammengehört.',
				['It is an elephant. It has got big ears. It is strong. It can swim.', 'It is a bird. It has got two wings. It is small and fast. It can sing.']
			),
			exercises: [
				choose('Welche Beschreibung passt zu einem Kaninchen?', 'It has got long ears. It is small. It can jump.', ['It has got two wings. It is small. It can fly.', 'It has got long legs. It is big. It can carry you.', 'It has got no ears. It is slow. It can swim.'], 'Lange Ohren, klein und gut im Springen: So ein Steckbrief nennt Aussehen, Eigenschaft und Fähigkeit.'),
				fill('It is a bird. It has got two _____. (Flügel)', ['wings', 'Wings'], 'Zwei Flügel sind „two wings" mit „s". Ein Flügel allein ist „one wing", und damit fliegt man im Kreis.'),
				order('Bringe die Wörter in die richtige Reihenfolge. Das großgeschriebene Wort steht vorn.', 'Our | rabbit | is | cute | and | we | love | it'),
				isFalse('„It has got four wings" passt zu einer Amsel.', 'Eine Amsel hat zwei Flügel: „It has got two wings." Vier Flügel hat zum Beispiel ein Schmetterling.'),
				match('Welches Tier wird beschrieben?', [['It is small. It has got wings.', 'a bird'], ['It is big. It has got a very long nose.', 'an elephant'], ['It is small. It loves cheese.', 'a mouse'], ['It is strong. You can ride it.', 'a horse']]),
				choose('Ergänze: „A lion _____ got a long tail."', 'has', ['have', 'is', 'can'], 'Ein Löwe ist „it", also „has got". Bei zwei Löwen heißt es „They have got long tails".'),
				fill('This is my tortoise. It is old and very _____. (langsam)', ['slow', 'Slow'], '„Slow" heißt „langsam". Ist dir jemand zu schnell, rufst du: „Slow down!"')
			]
		},
		{
			type: 'boss',
			title: 'Boss: Das Tierquiz des Professors',
			minutes: 8,
			teach: tip('🏆 The Great Animal Quiz', '„Fantastic!", ruft Professor Shakespeare. Auf seinem Zylinder sitzt jetzt der grüne Vogel. „Ihr kennt die Tiere, ihr könnt sie beschreiben. Time for my great animal quiz!" Der Vogel krächzt: „Quiz! Quiz! Biscuit!" Besteht ihr, öffnet sich der Weg in den achten Stock. Mila schaut zum Poster. „Professor, wo ist eigentlich der Löwe?" – „Quick, question one!"'),
			exercises: [
				match('Verbinde die Tiere.', [['horse', 'Pferd'], ['rabbit', 'Kaninchen'], ['bird', 'Vogel'], ['dog', 'Hund'], ['mouse', 'Maus']], { topic: 'Animal vocabulary' }),
				choose('Der Professor flüstert: „It is a very big cat. It is strong and dangerous, and it is behind you!" Welches Tier meint er?', 'a lion', ['a horse', 'an elephant', 'a rabbit'], { explanation: 'Eine sehr große, gefährliche Katze ist „a lion". „Behind you" heißt „hinter dir", also dreh dich besser langsam um.', topic: 'Describing animals' }),
				fill('My cat _____ got two tails. Oh no, sorry, that\'s two cats!', ['has', 'Has'], { explanation: 'Eine Katze ist „it", also „has got". Bei zwei Katzen heißt es „They have got two tails".', topic: 'It has got / It can' }),
				order('Bringe die Wörter in die richtige Reihenfolge. Das großgeschriebene Wort steht vorn.', 'Elephants | have | got | very | big | ears', { topic: 'Describing animals' }),
				isFalse('„Dangerous" bedeutet „niedlich".', '„Dangerous" bedeutet „gefährlich". „Niedlich" heißt „cute". Bei Löwen ist der Unterschied wichtig.', { topic: 'Adjectives' }),
				choose('Welches Wort passt NICHT zu einer Maus?', 'big', ['small', 'fast', 'cute'], { explanation: 'Eine Maus ist nicht „big" (groß). „Small", „fast" und „cute" passen dagegen gut zu ihr.', topic: 'Adjectives + animals' }),
				fill('My dog is not big. It is _____, but it is very loud. (klein)', ['small', 'little'], { explanation: '„Small" ist das Gegenteil von „big". Auch „little" heißt „klein".', topic: 'Describing animals' }),
				match('Was können die Tiere?', [['A bird …', 'can fly over your house.'], ['A fish …', 'can live in water.'], ['A cow …', 'can give you milk.'], ['A horse …', 'can take you to school.']], { topic: 'Describing animals' })
			]
		}
	]
});
