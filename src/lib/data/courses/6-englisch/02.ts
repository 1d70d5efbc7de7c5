/*
 * Builds chapter 2 of an English course for German speakers, on irregular past forms and was/were,
 * as one nested literal that is passed through chapter() and exported when the module loads. The
 * content runs from story and word list through five lessons to a boss round, and a lesson first
 * states its rule in a tip, then tests it with exercises made by the imported helpers. Eight verbs
 * carry the first two lessons and eight more follow in the third, before the fourth sets them
 * against the base form after did. The boss draws on these earlier lessons, so changing a verb or
 * rule early on can affect exercises further down.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, spot, tip } from '$lib/data/authoring';

export default chapter({
	number: 2,
	title: 'Irregular Verbs — The Rule-Breakers',
	description: 'Manche Verben pfeifen auf „-ed": „go" wird zu „went", „see" zu „saw". Du lernst die häufigsten davon und dazu „was" und „were".',
	icon: '🔀',
	minutes: 35,
	grammarTopics: ['Irregular past forms', 'was and were', 'Negation and questions with irregular verbs'],
	story: {
		character: 'Noemi',
		location: 'Die geheime Bibliothek',
		scene: 'Noemi zieht ein Buch aus dem Regal, und das ganze Regal schwingt auf. „You found it!", jubelt Professor Shakespeare. Dahinter glänzen goldene Tafeln: go, went. See, saw. Eat, ate. „Das sind die Verben, die sich an keine Regel halten", flüstert er. „Ohne sie springt meine Zeitmaschine nicht an." Noemi liest und grinst: „Endlich Wörter, die machen, was sie wollen." Mila stöhnt: „Und die müssen wir alle lernen?"',
		translation: 'Noemi pulls a book off the shelf, and the whole shelf swings open. "You found it!" cheers Professor Shakespeare. Behind it golden tablets are shining: go, went. See, saw. Eat, ate. "These are the verbs that follow no rule," he whispers. "Without them my time machine won\'t start." Noemi reads and grins: "At last, words that do what they want." Mila groans: "And we have to learn them all?"',
		words: [
			['went', 'ging (go → went)'],
			['saw', 'sah (see → saw)'],
			['ate', 'aß (eat → ate)'],
			['had', 'hatte (have → had)'],
			['was / were', 'war / waren (be → was, were)']
		]
	},
	vocabulary: [
		['be → was / were', 'sein → war / waren'],
		['go → went', 'gehen → ging'],
		['have → had', 'haben → hatte'],
		['see → saw', 'sehen → sah'],
		['eat → ate', 'essen → aß'],
		['come → came', 'kommen → kam'],
		['make → made', 'machen → machte'],
		['say → said', 'sagen → sagte'],
		['take → took', 'nehmen → nahm'],
		['give → gave', 'geben → gab'],
		['find → found', 'finden → fand'],
		['buy → bought', 'kaufen → kaufte'],
		['think → thought', 'denken → dachte'],
		['write → wrote', 'schreiben → schrieb'],
		['run → ran', 'rennen → rannte'],
		['read → read', 'lesen → las (geschrieben wie die Grundform)']
	],
	lessons: [
		{
			type: 'vocab',
			title: 'Go, Went: The First Rule-Breakers',
			minutes: 5,
			topic: 'Irregular verbs',
			teach: tip(
				'📌 Verben ohne „-ed"',
				'Die häufigsten Verben haben eine eigene Vergangenheit, und die musst du dir merken. Das kennst du aus dem Deutschen: Du sagst ja auch „ging" und nicht „gehte". Für alle Personen gibt es wieder nur eine Form: „I went", „she went", „they went". Verneinung und Frage funktionieren wie bisher mit „didn\'t" und „Did".',
				['We went to the zoo. (go → went)', 'I had a strange dream. (have → had)', 'She came late and said sorry. (come → came, say → said)', 'They made a cake. (make → made, kein „maked")']
			),
			exercises: [
				match('Verbinde das Verb mit seiner Vergangenheit:', [['go', 'went'], ['see', 'saw'], ['have', 'had'], ['eat', 'ate'], ['make', 'made']]),
				choose('Auf dem Teller liegen nur noch Krümel, und Hamlet schnurrt. Was ist passiert?', 'The cat ate my cake.', ['The cat eated my cake.', 'The cat eat my cake.', 'The cat ated my cake.'], '„Eat" wird zu „ate". Ein „-ed" kommt nie dazu, denn „ate" ist schon die fertige Vergangenheit.'),
				fill('Yesterday we _____ to the swimming pool, but it was closed. (go)', ['went', 'Went'], '„Go" wird zu „went". Die beiden sehen gar nicht verwandt aus, so wie „bin" und „war" im Deutschen.'),
				isFalse('Unregelmäßige Verben bekommen in der Vergangenheit die Endung „-ed".', 'Sie haben eine eigene Form: „see" wird zu „saw", nicht zu „seed". Das wäre übrigens ein Samenkorn.'),
				fill('Noemi _____ a dragon in her dream. It was very polite. (see)', ['saw', 'Saw'], '„See" wird zu „saw". Genauso schreibst du die Säge: „I saw a saw" heißt „Ich sah eine Säge".'),
				choose('Ein Verb hält sich brav an die Regel mit „-ed". Welches?', 'help', ['come', 'say', 'have'], '„Help" wird zu „helped". Die anderen sind Regelbrecher: „came", „said", „had".')
			]
		},
		{
			type: 'practice',
			title: 'Was or Were?',
			minutes: 6,
			topic: 'was and were',
			teach: tip(
				'📌 „Be" in der Vergangenheit',
				'„Be" ist das einzige Verb mit zwei Vergangenheitsformen: „was" bei „I, he, she, it" und „were" bei „you, we, they". Es braucht kein „did". Für nein hängst du „n\'t" an: „wasn\'t", „weren\'t". In der Frage rückt es nach vorn.',
				['I was in bed at eight.', 'We were very hungry.', 'It wasn\'t my idea. (Verneinung)', 'Were you at the party? (Frage)']
			),
			exercises: [
				fill('It _____ so cold last night that my socks were frozen. (be)', ['was', 'Was'], 'Zu „it" gehört „was": „It was cold." Die Socken sind mehrere, darum heißt es dahinter „were".'),
				choose('My parents _____ at a concert last Saturday.', 'were', ['was', 'did', 'are'], 'Die Eltern sind „they", also „were". „Are" wäre die Gegenwart, aber „last Saturday" ist vorbei.'),
				match('Gestern um neun war jeder im eigenen Zimmer. Verbinde:', [['I', 'was in my room.'], ['You', 'were in your room.'], ['He', 'was in his room.'], ['She', 'was in her room.'], ['We', 'were in our room.']]),
				fill('Sorry, Mum! It _____ me. It was the dog. (be, Verneinung)', ['wasn\'t', 'was not'], 'Zu „it" gehört „was", und „n\'t" verneint es: „It wasn\'t me." Ein „didn\'t" brauchst du bei „be" nie.'),
				isFalse('„We was at school" ist richtig.', 'Zu „we" gehört „were": „We were at school." „Was" passt zu „I", „he", „she" und „it".'),
				order('Baue die Frage: „Wart ihr in der Bibliothek?"', 'Were | you | in | the | library', '„Were you in the library?" — „Were" rückt nach vorn, ganz ohne „did".'),
				spot('Both girls [was] very quiet.', 'were', '„Both girls" sind zwei, also „were": „Both girls were very quiet." Eine allein „was quiet".')
			]
		},
		{
			type: 'mixed',
			title: 'Eight More Rebels',
			minutes: 6,
			topic: 'More irregular verbs',
			teach: tip(
				'📌 Acht neue Regelbrecher',
				'Lerne sie in kleinen Gruppen, die ähnlich klingen. „Buy" und „think" werden zu „bought" und „thought". „Write" wird zu „wrote", „take" zu „took", „find" zu „found". Bei „give" und „run" wechselt nur ein Buchstabe: „gave", „ran". Und „read" bleibt „read".',
				['I bought a book. (buy → bought)', 'We thought about you. (think → thought)', 'He wrote a long letter. (write → wrote)', 'She gave me her hand, and we ran. (give → gave, run → ran)']
			),
			exercises: [
				match('Verbinde das Verb mit seiner Vergangenheit:', [['take', 'took'], ['think', 'thought'], ['buy', 'bought'], ['find', 'found'], ['write', 'wrote']]),
				fill('Last summer I _____ a postcard to my hamster. (write)', ['wrote', 'Wrote'], '„Write" wird zu „wrote". Aus dem langen „i" wird ein „o", ähnlich wie bei „schreiben" und „schrieb".'),
				choose('Mila _____ the golden key in her own pocket.', 'found', ['finded', 'find', 'founded'], '„Find" wird zu „found". „Founded" gibt es auch, heißt aber „gründete".'),
				fill('My brother _____ me his last biscuit. I was shocked. (give)', ['gave', 'Gave'], '„Give" wird zu „gave", so wie „geben" zu „gab". Der Vokal wechselt in beiden Sprachen.'),
				isTrue('„Read" schreibst du in der Vergangenheit genauso wie in der Gegenwart.', { correction: 'Richtig! Nur die Aussprache ändert sich: Aus /riːd/ wird /red/, und das klingt wie die Farbe Rot.' }),
				order('Baue den Satz: „Wir dachten an dich."', 'We | thought | about | you', '„We thought about you." — „Thought" reimt sich auf „bought", das „gh" bleibt stumm.'),
				spot('The professor [buyed] a third umbrella.', 'bought', '„Buy" ist ein Regelbrecher: „The professor bought a third umbrella." Das „gh" darin ist stumm.')
			]
		},
		{
			type: 'practice',
			title: 'Didn\'t Go, Did You See?',
			minutes: 6,
			topic: 'Negation with irregular verbs',
			teach: tip(
				'📌 Mit „did" werden alle Verben brav',
				'Gute Nachricht: Nach „didn\'t" und nach „Did …?" steht immer die Grundform, auch bei Regelbrechern. „I went", aber „I didn\'t go" und „Did you go?". Das „did" hat die Vergangenheit schon übernommen, das Verb darf sich ausruhen.',
				['He didn\'t eat the soup.', 'We didn\'t have time.', 'Did you see that?', 'What did she say? (nicht „What did she said?")']
			),
			exercises: [
				choose('Deine Freunde waren im Kino, du nicht. Was sagst du?', 'I didn\'t go.', ['I didn\'t went.', 'I not went.', 'I didn\'t going.'], 'Nach „didn\'t" steht die Grundform „go". „I didn\'t went" wäre zweimal Vergangenheit in einem Satz.'),
				fill('We looked everywhere, but we didn\'t _____ the exit. (finden)', ['find', 'Find'], 'Dass es vorbei ist, sagt schon „didn\'t". „Found" brauchst du erst, wenn die Suche klappt: „We found the exit."'),
				spot('He didn\'t [said] anything.', 'say', '„Said" passt nur ohne „didn\'t": „He said hello." Schweigt er, heißt es „He didn\'t say anything".'),
				order('Baue die Frage: „Hast du das Gespenst gesehen?"', 'Did | you | see | the | ghost', { explanation: '„Did you see the ghost?" — Nach „Did" bleibt „see" in der Grundform.', topic: 'Questions with irregular verbs' }),
				isFalse('„Did you ate my sandwich?" ist eine richtige Frage.', 'Nach „Did" steht die Grundform: „Did you eat my sandwich?" Die Antwort darf dann „ate" enthalten: „Yes, I ate it."', { topic: 'Questions with irregular verbs' }),
				fill('_____ Noemi come to your party last week? — Yes, she _____. (Frage und Kurzantwort, mit „ / " dazwischen)', ['Did / did', 'Did did', 'Did/did'], { explanation: 'Frage und Antwort teilen sich das „did": „Did Noemi come? — Yes, she did."', topic: 'Questions with irregular verbs' })
			]
		},
		{
			type: 'mixed',
			title: 'Regular or Irregular?',
			minutes: 6,
			topic: 'Regular or irregular',
			teach: tip(
				'📌 Brav oder Regelbrecher?',
				'Keine Regel verrät dir, ob ein Verb unregelmäßig ist. „Bake" wird brav zu „baked", aber „make" wird zu „made". Darum hilft nur: die Regelbrecher kennen. Bist du unsicher, schau in die Verbliste hinten in deinem Englischbuch oder Wörterbuch.',
				['bake → baked (regelmäßig)', 'make → made (unregelmäßig)', 'look → looked (regelmäßig)', 'take → took (unregelmäßig)']
			),
			exercises: [
				match('Verbinde das Verb mit seiner Vergangenheit:', [['cook', 'cooked'], ['come', 'came'], ['call', 'called'], ['carry', 'carried'], ['go', 'went']]),
				choose('Drei Verben sind regelmäßig, eines ist ein Regelbrecher. Welches?', 'run', ['jump', 'walk', 'climb'], '„Run" wird zu „ran". Die drei anderen nehmen „-ed": „jumped", „walked", „climbed".'),
				fill('Yesterday our train _____ at every station and for two cows. (stop)', ['stopped', 'Stopped'], '„Stop" ist regelmäßig und verdoppelt sein „p": „stopped".'),
				fill('Last night the time machine _____ a terrible noise. (make)', ['made', 'Made'], '„Make" ist ein Regelbrecher: „made". Sein Nachbar „bake" ist dagegen brav: „baked".'),
				isTrue('Ob ein Verb unregelmäßig ist, musst du auswendig wissen.', { correction: 'Richtig! Man sieht es einem Verb nicht an: „play" wird zu „played", aber „say" wird zu „said".' }),
				spot('We [eated] dinner in a castle.', 'ate', '„Eat" steht auf der Liste der Regelbrecher: „We ate dinner in a castle."'),
				order('Baue den Satz: „Ich öffnete die Tür und sah nichts."', 'I | opened | the | door | and | saw | nothing', '„I opened the door and saw nothing." — „Open" ist regelmäßig, „see" nicht.')
			]
		},
		{
			type: 'boss',
			title: 'Boss: The Rule-Breaker Challenge',
			minutes: 8,
			topic: 'Irregular Verbs Boss',
			teach: tip('🏆 The Rule-Breaker Challenge', 'Professor Shakespeare löscht das Licht. Nur die goldenen Tafeln leuchten noch, und jetzt drehen sie sich um! „No more help, my friends! Acht Fragen, und die Verben müssen aus eurem Kopf kommen. Then you get the keys to my time machine." Aus dem Dunkeln sagt Mila: „Ich sehe nichts." – „Past tense, please!" – „I saw nothing."'),
			exercises: [
				match('Verbinde das Verb mit seiner Vergangenheit:', [['say', 'said'], ['have', 'had'], ['buy', 'bought'], ['give', 'gave'], ['think', 'thought']]),
				fill('Last night the hungry knight _____ three pizzas. (eat)', ['ate', 'Ate']),
				choose('Where _____ you last night? We looked everywhere!', 'were', ['was', 'did', 'are'], '„Last night" ist vorbei, und zu „you" gehört „were". Nach „Where did you" müsste noch ein Verb folgen: „Where did you go?"'),
				spot('Noemi [runned] back to the tower.', 'ran', '„Run" wird zu „ran". Das doppelte „n" kennst du nur von „running".'),
				order('Baue die Frage: „Was habt ihr in Rom gefunden?"', 'What | did | you | find | in | Rome', '„What did you find in Rome?" — Nach „did" steht die Grundform „find", nicht „found".'),
				isTrue('„Did you have fun?" ist richtig, obwohl „have" unregelmäßig ist.', { correction: 'Richtig! Nach „did" steht immer die Grundform, auch bei Regelbrechern. Die Antwort: „Yes, we had fun."' }),
				fill('Yesterday we _____ (see) a mammoth and _____ (take) a photo. (zwei Formen, mit „ / " dazwischen)', ['saw / took', 'saw took', 'saw/took'], 'Beide Verben sind Regelbrecher: „We saw a mammoth and took a photo."'),
				choose('Eine Vergangenheitsform ist falsch. Welche?', 'comed', ['wrote', 'found', 'made'], '„Come" wird zu „came". „Wrote", „found" und „made" stimmen alle.')
			]
		}
	]
});
