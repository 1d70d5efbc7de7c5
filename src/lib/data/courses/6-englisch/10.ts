/*
 * Defines the closing exam chapter of a grade 6 English course as one static object, passed to
 * `chapter` and exported as the default. Five `klassenarbeit` lessons revise one area apiece, and
 * a `boss` lesson then mixes forms from the earlier parts. A lesson pairs a `teach` card, which
 * recalls the rule or holds the reading text, with exercises that apply it. Lessons carry a
 * `topic`, and some exercises in parts 3 and 4 name a different one, so quantifier items are
 * labelled apart from comparisons and future items apart from if-sentences. Nothing here computes
 * or keeps state; behaviour rests in the imported helpers.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, spot, tip } from '$lib/data/authoring';

/**
 * Argument positions carry the meaning. `choose` takes the right answer before the array of wrong
 * ones, and `spot` brackets the wrong word in the sentence and gives its correction next. A
 * two-gap `fill` still has one answer string, so "I _____ _____ my teeth" expects "was brushing"
 * with its space. `order` splits on pipes: the bus sentence has nine pieces and "you" occurs
 * twice, so a piece's text does not identify its position. An exercise with its own topic swaps
 * the explanation string for an object. In part 5 the matching task quotes nothing, so changing
 * the passage in `teach` can invalidate its pairs.
 */
export default chapter({
	number: 10,
	title: 'Die große Klassenarbeit: Englisch Klasse 6',
	description: 'Die große Abschlussprüfung ist da! Geprüft werden alle Themen der Klasse 6: Simple Past, Past Progressive, Vergleiche, Mengen, Zukunft, If-Sätze sowie Lesen und Schreiben.',
	icon: '🏆',
	minutes: 40,
	grammarTopics: ['Simple Past regular & irregular', 'Past Progressive', 'Comparisons', 'Quantifiers', 'Going to & Will', 'If-Sentences Type 1', 'Reading & Writing'],
	story: {
		character: 'Mila',
		location: 'Der große Prüfungssaal',
		scene: 'Ganz oben im Turm öffnen Mila und Noemi eine Flügeltür. Der Saal ist mit Wimpeln geschmückt, und von der Decke hängt ein Stück der Rekordnudel. Professor Shakespeare trägt seinen feinsten Umhang. „My friends! Im Herbst kanntet ihr kein Simple Past, und jetzt baut ihr If-Sätze im Schlaf. Show me everything you learned!" Er hebt eine goldene Urkunde hoch. „Wer besteht, bekommt sie." Noemi flüstert: „Und wenn nicht?" – „If you try", sagt der Professor, „you will pass."',
		translation: 'At the very top of the tower Mila and Noemi open a double door. The hall is decorated with flags, and a piece of the record noodle is hanging from the ceiling. Professor Shakespeare is wearing his finest robe. "My friends! In autumn you didn\'t know the simple past, and now you build if-sentences in your sleep. Show me everything you learned!" He holds up a golden certificate. "If you pass, it is yours." Noemi whispers: "And if we don\'t?" – "If you try," says the professor, "you will pass."',
		words: [
			['test', 'Klassenarbeit / Prüfung'],
			['certificate', 'Urkunde / Zeugnis'],
			['well done', 'gut gemacht'],
			['proud', 'stolz']
		]
	},
	vocabulary: [
		['revision', 'Wiederholung'],
		['certificate', 'Urkunde / Zeugnis'],
		['well done', 'gut gemacht'],
		['congratulations', 'herzlichen Glückwunsch'],
		['proud', 'stolz'],
		['achievement', 'Leistung / Erfolg']
	],
	lessons: [
		{
			type: 'klassenarbeit',
			title: 'Teil 1: Simple Past',
			minutes: 7,
			topic: 'Klassenarbeit SP',
			teach: tip('📝 Teil 1: Simple Past', 'Wiederholung: Regelmäßige Verben bekommen „-ed" (play → played), unregelmäßige haben eigene Formen (go → went). Verneint wird mit „didn\'t" + Grundform, gefragt mit „Did" + Person + Grundform. „Be" wird zu „was" oder „were".'),
			exercises: [
				fill('Last summer we _____ (see) a whale from our little boat.', ['saw', 'Saw'], '„See" ist unregelmäßig und wird zu „saw". „Last summer" zeigt dir die Vergangenheit.'),
				fill('Yesterday my dad _____ (try) to cook pasta without water.', ['tried', 'Tried'], 'Aus Konsonant und „y" wird „-ied": „tried". Genauso: „carry" und „carried".'),
				choose('Der Hund blieb die ganze Nacht weg. Welcher Satz ist richtig?', 'He didn\'t come home.', ['He didn\'t came home.', 'He didn\'t comed home.', 'He did not came home.'], 'Nach „didn\'t" steht die Grundform „come". Das „did" zeigt die Vergangenheit schon an.'),
				spot('Did you [found] your other shoe?', 'find', 'Nach „Did" und der Person steht die Grundform: „Did you find your other shoe?"'),
				match('Verbinde das Verb mit seiner Vergangenheit:', [['buy', 'bought'], ['write', 'wrote'], ['run', 'ran'], ['stop', 'stopped'], ['carry', 'carried']]),
				fill('Mila and Noemi _____ (be) very brave in the dark library last night.', ['were', 'Were'], 'Zwei Mädchen sind „they", also „were". Eine allein „was brave".'),
				order('Baue die Frage: „Was hast du zum Frühstück gegessen?"', 'What | did | you | eat | for | breakfast', '„What did you eat for breakfast?" Nach „did" steht „eat", nicht „ate".'),
				isFalse('Im Simple Past bekommt das Verb bei „he" und „she" ein „s".', 'Im Simple Past gibt es für alle Personen nur eine Form: „I played, she played". Das „s" gehört zum Simple Present.')
			]
		},
		{
			type: 'klassenarbeit',
			title: 'Teil 2: Past Progressive, when and while',
			minutes: 7,
			topic: 'Klassenarbeit PP',
			teach: tip('📝 Teil 2: Past Progressive', 'Wiederholung: Was gerade im Gang war, steht mit „was" oder „were" und der „-ing"-Form. „While" steht vor der langen Handlung, „when" vor der kurzen im Simple Past. Vor „-ing" fällt ein stummes „e" weg (make, making), und nach kurzem Vokal verdoppelst du den letzten Buchstaben (run, running).'),
			exercises: [
				fill('At nine o\'clock last night I _____ _____ my teeth. (brush, zwei Wörter im Past Progressive)', ['was brushing', 'Was brushing'], 'Um neun war ich mittendrin: „I was brushing my teeth." Zu „I" gehört „was".'),
				choose('Welches Paar füllt die Lücken? „While Mila _____ a letter, Noemi _____ the piano."', 'was writing / was playing', ['were writing / was playing', 'was write / was play', 'was writing / were playing'], 'Beide Handlungen laufen nebeneinander, und jede hat eine Person: zweimal „was" und „-ing".'),
				fill('We were _____ (hide) behind the door when Grandma came home.', ['hiding', 'Hiding'], 'Das stumme „e" von „hide" fällt vor „-ing" weg: „hiding".'),
				spot('People [was] dancing when the lights went out.', 'were', '„People" (Leute) sind immer mehrere, also „were dancing". Das Licht ging kurz aus: „went".'),
				order('Baue den Satz: „Während ich kochte, sah mein Bruder fern."', 'While | I | was | cooking | my | brother | was | watching | TV', '„While I was cooking, my brother was watching TV." Zwei lange Handlungen, also zweimal „-ing".'),
				choose('Mila hat eine Reise geplant. Wie schreibst du die „-ing"-Form von „plan"?', 'planning', ['planing', 'planeing', 'plannig'], 'Nach dem kurzen „a" verdoppelst du das „n": „planning". Genauso: „run" und „running".')
			]
		},
		{
			type: 'klassenarbeit',
			title: 'Teil 3: Comparisons and Quantifiers',
			minutes: 7,
			topic: 'Klassenarbeit comp',
			teach: tip('📝 Teil 3: Vergleiche und Mengen', 'Wiederholung: Kurze Adjektive → „-er, -est" (small, smaller, smallest), lange → „more, most" (more famous), unregelmäßig → „good, better, best". „Some" steht in Aussagen, „any" in Fragen und Verneinungen. Nicht zählbar → „much", zählbar → „many", und „a lot of" passt zu beidem.'),
			exercises: [
				fill('A blue whale is _____ (big) than two school buses.', ['bigger', 'Bigger'], '„Big" ist kurz und verdoppelt das „g": „bigger". Das „than" zeigt dir den Vergleich.'),
				fill('Quick, take a photo! That\'s the _____ _____ rainbow of the year. (beautiful, zwei Wörter)', ['most beautiful', 'Most beautiful'], '„Beautiful" ist lang, also „the most beautiful rainbow".'),
				choose('Ergänze: „Your idea is good, but Noemi\'s idea is _____."', 'better', ['gooder', 'more good', 'more better'], '„Good" ist unregelmäßig: „good, better, best". Ein „more" ist in „better" schon enthalten.'),
				fill('This biscuit tin is very light. Are there _____ biscuits left? (irgendwelche)', ['any', 'Any'], { explanation: 'In Fragen steht „any": „Are there any biscuits left?" Die leichte Dose lässt nichts Gutes ahnen.', topic: 'Klassenarbeit quant' }),
				fill('Eat faster! We don\'t have _____ time before the film. (viel)', ['much', 'Much'], { explanation: '„Time" ist nicht zählbar, also „not much time". Zählen kannst du nur die Minuten.', topic: 'Klassenarbeit quant' }),
				match('Welches Wort fehlt? Verbinde:', [['How … sugar? (nicht zählbar)', 'much'], ['How … apples? (zählbar)', 'many'], ['Would you like … juice? (Angebot)', 'some'], ['a … of friends (viele)', 'lot']], { topic: 'Klassenarbeit quant' }),
				spot('This is the [most] oldest castle in the country.', '', '„Oldest" ist schon der Superlativ, das „most" ist zu viel und fällt weg: „the oldest castle".')
			]
		},
		{
			type: 'klassenarbeit',
			title: 'Teil 4: Future and If-Sentences',
			minutes: 7,
			topic: 'Klassenarbeit if',
			teach: tip('📝 Teil 4: Zukunft und If-Sätze', 'Wiederholung: „Going to" ist für Pläne, „will" für spontane Ideen und Versprechen. Im If-Satz steht „if" + Simple Present, in der Folge „will" + Grundform. Im if-Teil selbst steht nie „will", und „unless" bedeutet „if … not".'),
			exercises: [
				choose('Mila hat die Reise schon vor Wochen geplant: „In July I _____ visit Noemi\'s grandma."', '\'m going to', ['\'m going', 'going to', '\'ll to'], { explanation: 'Ein alter Plan steht mit „be going to": „I\'m going to visit Noemi\'s grandma."', topic: 'Klassenarbeit future' }),
				fill('Phew, it\'s hot in here! Wait, I _____ open the window. (spontane Entscheidung)', ['\'ll', 'will', 'Will'], { explanation: 'Du entscheidest es in diesem Moment, also „will": „I\'ll open the window."', topic: 'Klassenarbeit future' }),
				fill('If the professor _____ (lose) his top hat, he will look very small.', ['loses', 'Loses'], 'Im if-Teil steht das Simple Present, und der Professor ist „he": „loses" mit „s".'),
				spot('If we [will] hurry, we will catch the next train.', '', 'Im if-Teil steht nie „will". Das erste „will" ist zu viel und fällt weg: „If we hurry, we will catch the next train."'),
				order('Baue den Satz: „Wenn du dich nicht beeilst, wirst du den Bus verpassen." Beginne mit „If".', 'If | you | don\'t | hurry | you | will | miss | the | bus', '„If you don\'t hurry, you will miss the bus." Im if-Teil wird mit „don\'t" verneint, nicht mit „won\'t".'),
				fill('We will have a picnic _____ it rains. (es sei denn)', ['unless', 'Unless'], '„Es sei denn" heißt „unless". Du könntest auch sagen: „if it doesn\'t rain".'),
				isTrue('„Won\'t" ist die Kurzform von „will not".', { correction: 'Richtig! „It won\'t hurt" heißt „It will not hurt".', topic: 'Klassenarbeit future' })
			]
		},
		{
			type: 'klassenarbeit',
			title: 'Teil 5: Reading Comprehension',
			minutes: 7,
			topic: 'Klassenarbeit reading',
			teach: tip('📝 Teil 5: Lesen', 'Lies den Text und beantworte dann die Fragen.\n\n"Mila and Noemi are very excited, because next week their class is going to London. They are going to see Big Ben, the Tower and the Science Museum. Mila can\'t wait to see the museum, because she loves old rockets. Noemi wants to hear Big Ben and write a poem about it. Their teacher told them, \'Bring good shoes and an umbrella, but please leave your cats at home!\' If it rains, the class will go to a theatre."'),
			exercises: [
				choose('Today is Friday. "Next Monday our class is going to London," says Mila. When is the trip?', 'in three days', ['tomorrow', 'in two weeks', 'last Monday'], 'Von Freitag bis Montag sind es drei Tage. „Next Monday" ist der nächste Montag.'),
				fill('"Mila loves old rockets, so she can\'t wait to see the Science Museum." Mila is most excited about the _____ Museum.', ['Science', 'science'], '„She can\'t wait to see …" heißt, dass sie sich darauf am meisten freut: „the Science Museum".'),
				isFalse('"The teacher told them, \'Bring good shoes and an umbrella!\'" The children can leave their umbrellas at home.', 'Der Schirm muss mit: „Bring good shoes and an umbrella!"'),
				choose('"If it rains, the class will go to a theatre." It is raining in London. What will the class do?', 'They will watch a play.', ['They will go on a boat.', 'They will climb a tower.', 'They will stay on the bus.'], 'Die Bedingung ist erfüllt, also gehen sie ins Theater. Dort schaut man ein Stück an: „a play".'),
				match('Was ist wem wichtig? Verbinde:', [['Mila', 'old rockets'], ['Noemi', 'a famous bell'], ['their teacher', 'good shoes']]),
				fill('Noemi writes in her diary: "I heard the most famous bell in London!" It was _____ _____. (die berühmte Glocke, zwei Wörter)', ['Big Ben', 'big ben'], '„Big Ben" ist der Name der großen Glocke. Viele nennen auch den ganzen Turm so.')
			]
		},
		{
			type: 'boss',
			title: 'The Final Test: Win the Golden Certificate',
			minutes: 10,
			topic: 'Grand Final',
			teach: tip('🏆 The Grand Final', 'Professor Shakespeare steigt auf die Bühne, und Hamlet schlägt mit dem Schwanz einen Trommelwirbel. „No more revision! This is the final challenge, with everything you learned this year. What an achievement! If you pass, I will say well done and congratulations, and you will get the golden certificate. But one thing is true already: I am proud of you." Er schnäuzt sich in seinen Umhang.'),
			exercises: [
				fill('Two days ago Noemi _____ (find) an old map in her soup.', ['found', 'Found'], '„Two days ago" ist vorbei, und „find" ist unregelmäßig: „found".'),
				fill('While we _____ _____ (sleep), the cat was dancing in the kitchen. (zwei Wörter)', ['were sleeping', 'Were sleeping'], 'Nach „while" steht die lange Handlung, und „we" braucht „were": „While we were sleeping".'),
				choose('Ergänze: „Turbo is the _____ snail in the whole tower."', 'slowest', ['most slow', 'slower', 'slowliest'], '„Slow" ist kurz, also „the slowest". „Slower" bräuchte ein „than" dahinter.'),
				fill('Poor bear! There isn\'t _____ honey in the jar, only one spoonful. (viel)', ['much', 'Much'], '„Honey" ist nicht zählbar, also „not much honey".'),
				choose('The professor\'s nose is red, and he is closing his eyes. Look out! He _____ sneeze!', 'is going to', ['is going', 'goes to', 'will to'], 'Du siehst es schon kommen, also „is going to sneeze". Such dir schnell einen Schirm.'),
				spot('If you [will] read this book, you will love it.', '', 'Im if-Teil steht das Simple Present. Das erste „will" ist zu viel und fällt weg: „If you read this book, you will love it."'),
				order('Baue den Satz: „Wenn wir nicht fragen, werden wir den Weg nicht finden." Beginne mit „If".', 'If | we | don\'t | ask | we | won\'t | find | the | way', '„If we don\'t ask, we won\'t find the way." Links „don\'t", rechts „won\'t".'),
				match('Welches Beispiel gehört zu welcher Form? Verbinde:', [['Simple Past', 'We danced.'], ['Past Progressive', 'We were dancing.'], ['Going to', 'We are going to dance.'], ['Will', 'We will dance.'], ['Vergleich', 'We dance better than you.']]),
				fill('_____ it snows, we will walk home through the park. (es sei denn)', ['Unless', 'unless'], '„Es sei denn, es schneit" heißt „Unless it snows". Ein „not" kommt nicht mehr dazu.'),
				isTrue('Ein Brief an eine Freundin beginnt mit „Dear" und ihrem Vornamen.', { correction: 'Richtig! „Dear Emma," und danach geht es groß weiter.' })
			]
		}
	]
});
