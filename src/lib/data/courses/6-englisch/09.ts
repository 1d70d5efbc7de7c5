/*
 * Produces the default-exported chapter on writing letters, postcards and short stories in
 * English, with all content fixed when the module loads. Each text type gets its own rules before
 * they are combined: opening and closing a letter, then its body, then postcards, then stories in
 * the simple past, then the linking words that join sentences in them all. The boss round returns
 * to these forms and asks which kind of text a sentence belongs to. Its vocabulary repeats all
 * five story words with the same translations, so a changed translation has to be made in both
 * lists.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, spot, tip } from '$lib/data/authoring';

/**
 * Time words settle the tense, so they cannot be swapped freely: "Right now" calls for "am
 * sitting", while "Yesterday" calls for "went" or "visited". In the linking-word match, pronouns
 * keep the pairs unambiguous: Tom goes with "his", Emma with "her", "We" with "we", and the
 * parents with "they". Clause order decides the connector too: the hole in the sock comes first
 * and the painted toe is its result, which gives "so"; reversing the clauses would call for
 * "because". Some fill lists accept a second wording, such as "regards" beside "wishes". The boss
 * text mentions eight snails, one for each of its eight exercises.
 */
export default chapter({
	number: 9,
	title: 'Writing: Letters, Postcards and Stories',
	description: 'Du schreibst Briefe, Postkarten und kleine Geschichten auf Englisch. Wörter wie „because", „so" und „suddenly" halten deine Sätze zusammen.',
	icon: '📮',
	minutes: 35,
	grammarTopics: ['Informal letters', 'Postcards', 'Writing a story', 'Linking words'],
	story: {
		character: 'Mila',
		location: 'Das Postamt im Turm',
		scene: 'Im Turm gibt es ein eigenes Postamt. Hinter dem Schalter sitzt Professor Shakespeare mit einer viel zu kleinen Mütze. „Welcome to snail mail!" Mila lacht: „So nennt man Briefe, weil sie langsamer sind als E-Mails." – „No, no", sagt der Professor und hebt eine Schnecke mit Rucksack hoch. „This is Turbo. He is our fastest." Turbo bewegt sich nicht. „Wenn ihr heute schreibt", sagt der Professor, „ist der Brief vielleicht noch in diesem Schuljahr da."',
		translation: 'The tower has its own post office. Behind the counter sits Professor Shakespeare in a cap that is much too small. "Welcome to snail mail!" Mila laughs: "That\'s what people call letters, because they are slower than e-mails." – "No, no," says the professor and lifts up a snail with a backpack. "This is Turbo. He is our fastest." Turbo doesn\'t move. "If you write today," says the professor, "maybe your letter will arrive this school year."',
		words: [
			['letter', 'Brief'],
			['postcard', 'Postkarte'],
			['Dear …', 'Liebe … / Lieber …'],
			['because', 'weil'],
			['in the end', 'am Ende']
		]
	},
	vocabulary: [
		['letter', 'Brief'],
		['postcard', 'Postkarte'],
		['stamp', 'Briefmarke'],
		['address', 'Adresse'],
		['Dear …', 'Liebe … / Lieber …'],
		['Best wishes', 'Viele Grüße'],
		['Love', 'Alles Liebe (am Briefende)'],
		['because', 'weil'],
		['so', 'deshalb / also'],
		['suddenly', 'plötzlich'],
		['first', 'zuerst'],
		['then', 'dann'],
		['after that', 'danach'],
		['in the end', 'am Ende']
	],
	lessons: [
		{
			type: 'vocab',
			title: 'Dear Emma',
			minutes: 5,
			topic: 'Informal letters',
			teach: tip(
				'📌 Anfang und Ende eines Briefs',
				'Ein Brief an Freunde oder Familie beginnt mit „Dear" und dem Vornamen, dann kommt ein Komma. Danach schreibst du groß weiter, anders als im Deutschen. Am Ende steht „Best wishes" (Viele Grüße) oder bei guten Freunden „Love", wieder mit Komma, und darunter dein Name.',
				['Dear Emma, How are you? → Liebe Emma, wie geht es dir?', 'Best wishes, Leo → Viele Grüße, Leo', 'Love, Mila → Alles Liebe, Mila', 'What\'s your address? → Wie ist deine Adresse?']
			),
			exercises: [
				choose('Du schreibst deiner Freundin Emma einen Brief. Wie fängst du an?', 'Dear Emma,', ['Love Emma,', 'Loved Emma,', 'Best Emma,'], '„Liebe" heißt in der Anrede „Dear". „Love" steht erst ganz am Ende, vor deinem Namen.'),
				fill('_____ Tom, How are you? Did your snail win the race? (Lieber)', ['Dear', 'dear'], 'Ob „Liebe" oder „Lieber", im Englischen heißt beides „Dear".'),
				match('Was brauchst du für die Post? Verbinde:', [['stamp', 'Briefmarke'], ['letter', 'Brief'], ['address', 'Adresse'], ['postcard', 'Postkarte']]),
				isTrue('Nach „Dear Emma," schreibst du groß weiter.', { correction: 'Richtig! „Dear Emma, Thank you …" Im Deutschen geht es nach dem Komma klein weiter.' }),
				choose('Der Brief an deine Lieblingscousine ist fertig. Was steht vor deinem Namen?', 'Love,', ['Dear,', 'Lovely,', 'Please,'], '„Love," heißt am Briefende „Alles Liebe". „Dear" steht nur am Anfang.'),
				fill('Best _____, Leo (Viele Grüße)', ['wishes', 'regards'], '„Best wishes" heißt wörtlich „beste Wünsche". Es passt, wenn „Love" dir zu nah ist.')
			]
		},
		{
			type: 'practice',
			title: 'A Letter to Leeds',
			minutes: 6,
			topic: 'Writing a letter',
			teach: tip(
				'📌 Was in einen guten Brief gehört',
				'Vier Schritte, und der Brief ist fertig: 1) Bedanke dich oder frag, wie es geht. 2) Erzähl etwas Neues. 3) Stell eine Frage, dann hat dein Freund einen Grund zu antworten. 4) Freu dich auf die Antwort. Kurzformen wie „I\'m" und „don\'t" sind erlaubt, denn du schreibst, wie du sprichst.',
				['Thank you for your letter! → Danke für deinen Brief!', 'I\'ve got big news. → Ich habe große Neuigkeiten.', 'Please write back soon. → Bitte schreib bald zurück.']
			),
			exercises: [
				fill('Thank you _____ your letter. I read it to my hamster. (für)', ['for', 'For'], '„Danke für" heißt „thank you for": „Thank you for your letter."'),
				order('Baue die Frage: „Wie waren deine Ferien in Italien?"', 'How | were | your | holidays | in | Italy', '„How were your holidays in Italy?" — „Holidays" ist Mehrzahl, also „were".'),
				choose('Du möchtest schnell eine Antwort. Welcher Satz ist richtig?', 'Please write back soon.', ['Please write soon back.', 'Please wrote back soon.', 'Please back write soon.'], '„Zurückschreiben" heißt „write back", und die zwei Wörter bleiben zusammen. „Soon" kommt ans Ende.'),
				isFalse('In einem Brief an Freunde sind Kurzformen wie „I\'m" verboten.', 'Du darfst schreiben, wie du sprichst: „I\'m fine." Nur in sehr förmlichen Briefen nimmst du die lange Form.'),
				fill('I can\'t _____ to see you in the summer! (warten)', ['wait', 'Wait'], '„I can\'t wait" heißt „Ich kann es kaum erwarten". Nach „can\'t" steht die Grundform.'),
				spot('Thank you for [you] funny letter.', 'your', '„Dein" heißt „your": „Thank you for your funny letter." „You" heißt nur „du" oder „dich".'),
				order('Baue den Satz: „Ich hoffe, es geht dir gut."', 'I | hope | you | are | well', '„I hope you are well." — Zwischen „hope" und „you" steht im Englischen kein Komma.')
			]
		},
		{
			type: 'practice',
			title: 'Greetings from the Beach',
			minutes: 6,
			topic: 'Postcards',
			teach: tip(
				'📌 Kurz und bunt: die Postkarte',
				'Auf einer Postkarte ist wenig Platz. Schreib, wo du bist, wie das Wetter ist, was du gemacht hast und was du gerade machst. Dafür wechselst du die Zeit: „Yesterday we played" (vorbei), „I\'m eating ice cream" (gerade jetzt). Kurze Ausrufe ohne Verb sind erlaubt.',
				['Greetings from Rome! → Grüße aus Rom!', 'So much sun! → So viel Sonne!', 'Yesterday we visited a castle. → Gestern haben wir eine Burg besucht.']
			),
			exercises: [
				choose('Right now I _____ on the beach, and a bird is eating my chips.', 'am sitting', ['sat', 'sitting', 'am sit'], '„Right now" heißt „genau jetzt", also „am" und die „-ing"-Form: „I am sitting on the beach."'),
				fill('Yesterday we _____ to a castle with a real ghost. He sells the tickets. (go)', ['went', 'Went'], '„Yesterday" ist vorbei, und „go" ist ein Regelbrecher: „went".'),
				isTrue('Auf einer Postkarte darfst du kurze Ausrufe ohne Verb schreiben, zum Beispiel „So much sun!".', { correction: 'Richtig! Auf Postkarten zählt jeder Zentimeter. In einem Schulaufsatz gehört ein Verb in den Satz.' }),
				spot('Greetings [of] rainy London!', 'from', '„Grüße aus" heißt „Greetings from": „Greetings from rainy London!"'),
				order('Baue den Satz: „Das Essen ist besser als zu Hause."', 'The | food | is | better | than | at | home', '„The food is better than at home." — Vielleicht schreibst du das lieber nicht an den Koch zu Hause.'),
				fill('It\'s 35 degrees here, _____ Dad is wearing his winter jumper. (aber)', ['but', 'But'], '„Aber" heißt „but". Es verbindet zwei Dinge, die nicht zusammenpassen.')
			]
		},
		{
			type: 'practice',
			title: 'And Suddenly …',
			minutes: 6,
			topic: 'Writing a story',
			teach: tip(
				'📌 So erzählst du eine Geschichte',
				'Geschichten stehen im Simple Past. Kleine Wörter zeigen, wie es weitergeht: „first" (zuerst), „then" (dann), „after that" (danach) und „in the end" (am Ende). Wird es spannend, kommt „suddenly" (plötzlich). Fang mit Ort oder Zeit an, dann ist man sofort mittendrin.',
				['One dark night Tom heard a noise. → In einer dunklen Nacht hörte Tom ein Geräusch.', 'First he hid, then he laughed. → Zuerst versteckte er sich, dann lachte er.', 'In the end it was only a mouse. → Am Ende war es nur eine Maus.']
			),
			exercises: [
				choose('Welcher Satz passt an den Anfang einer Geschichte?', 'One dark night Tom heard a noise.', ['In the end Tom was very tired.', 'After that Tom opened the box.', 'Then Tom ran down the stairs.'], '„One dark night" nennt die Zeit und öffnet die Geschichte. „Then" und „after that" brauchen etwas, das vorher war.'),
				fill('Everything was quiet. _____ somebody knocked at the window on the tenth floor! (plötzlich)', ['Suddenly', 'suddenly'], '„Suddenly" heißt „plötzlich" und macht den nächsten Satz spannend. Sparsam benutzt wirkt es am besten.'),
				order('Baue den Satz: „Am Ende war das Gespenst eine Katze." Beginne mit „In".', 'In | the | end | the | ghost | was | a | cat', '„In the end the ghost was a cat." — Nach „In the end" kommt erst die Person, dann das Verb.'),
				isFalse('Geschichten erzählst du auf Englisch meistens im Simple Present.', 'Geschichten stehen meistens im Simple Past: „She opened the door and saw a dragon."'),
				match('Verbinde die Wörter, die deine Geschichte ordnen:', [['first', 'zuerst'], ['then', 'dann'], ['after that', 'danach'], ['in the end', 'am Ende']]),
				spot('Last night she [open] the old box.', 'opened', '„Last night" ist vorbei, also Simple Past: „Last night she opened the old box."'),
				fill('_____ we looked under the bed, then we looked behind the door. (zuerst)', ['First', 'At first'], '„Zuerst" heißt „first". Danach erwartet jeder ein „then", und das kommt hier auch.')
			]
		},
		{
			type: 'mixed',
			title: 'Because, So, But',
			minutes: 6,
			topic: 'Linking words',
			teach: tip(
				'📌 Klebstoff für deine Sätze',
				'Ein Text aus lauter kurzen Sätzen klingt wie ein Roboter. Drei Wörter helfen: „because" (weil) nennt den Grund, „so" (deshalb) die Folge, „but" (aber) den Gegensatz. Die Wortstellung bleibt dabei immer gleich: erst die Person, dann das Verb. Im Deutschen wandert das Verb nach „weil" ans Ende, im Englischen nie.',
				['I was late because I missed the bus.', 'I missed the bus, so I was late.', 'I missed the bus, but I wasn\'t late.']
			),
			exercises: [
				match('Verbinde die Satzteile. Achte auf die Personen:', [['Tom was late because', 'his bus didn\'t come.'], ['It was raining, so Emma', 'took her umbrella.'], ['We wanted ice cream, but', 'we had no money.'], ['My parents were tired, so', 'they went to bed.']]),
				fill('I didn\'t call you _____ my phone was in the fridge. (weil)', ['because', 'Because'], '„Because" nennt den Grund: „because my phone was in the fridge". Warum es dort war, ist eine andere Geschichte.'),
				choose('There was a hole in my black sock, _____ I painted my toe black.', 'so', ['because', 'or', 'if'], 'Der schwarze Zeh ist die Folge, also „so" (deshalb). „Because" würde Grund und Folge vertauschen.'),
				order('Baue den Satz: „Ich bin glücklich, weil du hier bist."', 'I | am | happy | because | you | are | here', '„I am happy because you are here." — Nach „because" steht das Verb gleich hinter der Person.'),
				isTrue('Nach „because" steht die Person vor dem Verb: „because he is ill".', { correction: 'Richtig! Im Deutschen rutscht das Verb ans Ende („weil er krank ist"), im Englischen bleibt es vorn.' }),
				fill('Noemi was ill, _____ she stayed in bed and read three books. (deshalb)', ['so', 'So'], '„Deshalb" heißt „so". Davor steht meistens ein Komma.'),
				spot('I love Rome because the ice cream [are] so good.', 'is', '„The ice cream" ist Einzahl, also „is". Mit dem „because" hat das nichts zu tun.')
			]
		},
		{
			type: 'boss',
			title: 'Boss: The Great Snail Mail Race',
			minutes: 8,
			topic: 'Writing Boss',
			teach: tip('🏆 The Great Snail Mail Race', 'Acht Schnecken mit Rucksäcken stehen an der Startlinie. „Each snail needs a perfect sentence", erklärt Professor Shakespeare und hebt die Startflagge. „If your sentence is right, the snail will run!" Mila schaut auf Turbo, der gerade einschläft. „Run?" – „Well", sagt der Professor, „it will move. Ready, steady, write!"'),
			exercises: [
				fill('Dear Aunt Rosa, I\'m writing to you _____ I have great news! (weil)', ['because', 'Because'], 'Der Grund für den Brief steht nach „because": „because I have great news".'),
				choose('In welcher Reihenfolge steht das in einem Brief?', 'Dear Ben – Thank you – Write soon – Love, Mila', ['Thank you – Dear Ben – Love, Mila – Write soon', 'Love, Mila – Thank you – Write soon – Dear Ben', 'Dear Ben – Love, Mila – Thank you – Write soon'], 'Erst die Anrede mit „Dear", dann der Dank, dann die Bitte um Antwort und zuletzt „Love" mit deinem Namen.'),
				order('Baue den Satz: „Wir haben das kleinste Museum der Welt gesehen."', 'We | saw | the | smallest | museum | in | the | world', '„We saw the smallest museum in the world." — „See" wird zu „saw", und der Rekord braucht „the".'),
				match('Aus welchem Text stammt der Satz? Verbinde:', [['Brief', 'Dear Grandpa, Thank you for your letter.'], ['Postkarte', 'Greetings from sunny Spain!'], ['Geschichte', 'One dark night a door opened.'], ['Tagebuch', 'Dear Diary, Today was a terrible day.']]),
				spot('Yesterday we [visit] a snail farm.', 'visited', '„Yesterday" verlangt das Simple Past: „Yesterday we visited a snail farm." Es war ein langsamer Tag.'),
				isFalse('Ein Brief an eine Freundin endet mit „Dear".', '„Dear" steht am Anfang. Am Ende schreibst du „Love" oder „Best wishes" und deinen Namen.'),
				fill('In the _____ the snail was faster than the professor. (am Ende)', ['end', 'End'], '„Am Ende" heißt „in the end". Damit schließt du deine Geschichte.'),
				order('Baue den Satz: „Ich hoffe, dich bald zu sehen."', 'I | hope | to | see | you | soon', '„I hope to see you soon." — So ein Satz passt gut kurz vor „Love" oder „Best wishes".')
			]
		}
	]
});
