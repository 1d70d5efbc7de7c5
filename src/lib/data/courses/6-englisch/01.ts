/*
 * Supplies the opening class 6 English chapter, which teaches the simple past through regular
 * verbs, as a default-exported data object. Its lessons build on each other: spelling the -ed
 * ending comes first, then statements, negation with didn't, questions with did, and time
 * expressions, before a boss round combines them. Later lessons rely on earlier ones, since the
 * base form after did only makes sense once the -ed form is known. Each lesson opens with a tip
 * whose rule its exercises then test, often by offering the typical mistake as a distractor or as
 * the bracketed word.
 */
import { chapter, choose, fill, isFalse, match, order, spot, tip } from '$lib/data/authoring';

/**
 * Learners form only regular verbs here, so an irregular one would need a rule these tips don't
 * give. Doubling depends on stress: "stop" gives "stopped", but "open" gives "opened" because its
 * last syllable is unstressed. A fill with two gaps takes one string holding both answers, so the
 * list spells out separator variants: "Did / didn't", "Did/didn't" and "Did didn't". In order,
 * pipes split the pieces and their sequence is the solution; "Beginne mit They" is needed because
 * "Two days ago they visited us" uses the same words. The time-expression match passes its own
 * topic, which differs from its lesson's.
 */
export default chapter({
	number: 1,
	title: 'Simple Past — Back in Time',
	description: 'Du erzählst auf Englisch, was gestern war: mit „played" und „tried", mit „didn\'t" für Verneinungen und mit „Did you …?" für Fragen.',
	icon: '⏪',
	minutes: 30,
	grammarTopics: ['Simple Past: regular verbs', 'The -ed ending', 'did and didn\'t', 'Past time expressions'],
	story: {
		character: 'Mila',
		location: 'Zweiter Stock, English Tower',
		scene: 'Ein neues Schuljahr, und Mila hat eine neue Freundin: Noemi. Zusammen steigen sie in den zweiten Stock des Turms. Dort surrt eine Maschine aus Messing und Zahnrädern, und aus ihr ragen zwei Beine. „My time machine!", ruft Professor Shakespeare und krabbelt heraus. „This year we travel to the past! Aber starten darf sie nur, wer das Simple Past kann." Noemi flüstert: „Ist der immer so?" – „Immer", sagt Mila.',
		translation: 'A new school year, and Mila has a new friend: Noemi. Together they climb to the second floor of the tower. There a machine of brass and cogwheels is humming, and two legs are sticking out of it. "My time machine!" calls Professor Shakespeare, crawling out. "This year we travel to the past! But only people who know the simple past may start it." Noemi whispers: "Is he always like that?" – "Always," says Mila.',
		words: [
			['yesterday', 'gestern'],
			['played', 'spielte / hat gespielt'],
			['tried', 'versuchte / hat versucht'],
			['visited', 'besuchte / hat besucht'],
			['didn\'t', 'tat nicht / hat nicht']
		]
	},
	vocabulary: [
		['yesterday', 'gestern'],
		['last week', 'letzte Woche'],
		['played', 'spielte'],
		['asked', 'fragte'],
		['helped', 'half'],
		['opened', 'öffnete'],
		['wanted', 'wollte'],
		['visited', 'besuchte'],
		['liked', 'mochte'],
		['lived', 'wohnte / lebte'],
		['danced', 'tanzte'],
		['tried', 'versuchte'],
		['studied', 'lernte'],
		['carried', 'trug'],
		['stopped', 'hielt (an)'],
		['planned', 'plante']
	],
	lessons: [
		{
			type: 'vocab',
			title: 'Play, Played',
			minutes: 5,
			topic: 'Simple Past forms',
			teach: tip(
				'📌 So entsteht das Simple Past',
				'Für alles, was vorbei ist, hängst du „-ed" an das Verb: „play" → „played". Drei Schreibregeln gibt es dazu. Endet das Verb auf „e", reicht ein „d": „live" → „lived". Aus Konsonant und „y" wird „-ied": „try" → „tried". Endet das Verb auf einen einzelnen, betonten Vokal und einen Konsonanten, verdoppelst du den Konsonanten: „stop" → „stopped".',
				['I asked my dad. → Ich fragte meinen Papa.', 'They liked the cake. → Sie mochten den Kuchen.', 'Noemi studied French. → Noemi lernte Französisch.', 'We planned a party. → Wir planten eine Party.']
			),
			exercises: [
				choose('Der Bus hielt gestern mitten auf der Brücke an. Wie heißt die Vergangenheit von „stop"?', 'stopped', ['stoped', 'stopd', 'stopied'], 'Das „o" ist kurz, also verdoppelst du das „p": „stopped". Genauso: „plan" → „planned".'),
				fill('Yesterday our cat _____ the fridge. (open)', ['opened', 'Opened'], 'Hier hängst du nur „-ed" an: „opened". Das „n" bleibt allein, denn die Betonung liegt vorn auf dem „o".'),
				match('Verbinde das Verb mit seiner Vergangenheit:', [['try', 'tried'], ['travel', 'travelled'], ['talk', 'talked'], ['turn', 'turned'], ['type', 'typed']]),
				isFalse('Aus „study" wird in der Vergangenheit „studyed".', 'Vor dem „y" steht ein Konsonant, also wird daraus „-ied": „studied".'),
				choose('Welche Regel steckt in „carried"?', 'Konsonant und „y" werden zu „-ied".', ['Der letzte Buchstabe wird verdoppelt.', 'Nach einem „e" kommt nur ein „d".', 'Das „y" fällt einfach weg.'], '„Carry" endet auf „r" und „y", darum „carried". Bei „play" steht ein Vokal vor dem „y", da bleibt alles: „played".'),
				fill('Last week we _____ a surprise party, and everybody knew about it. (plan)', ['planned', 'Planned'], 'Nach dem kurzen „a" verdoppelst du das „n": „planned". Dasselbe passiert beim „p" in „stopped".')
			]
		},
		{
			type: 'practice',
			title: 'What Happened Yesterday?',
			minutes: 6,
			topic: 'Simple Past statements',
			teach: tip(
				'📌 Eine Form für alle',
				'Im Simple Past hat jedes Verb nur eine Form, egal wer etwas getan hat: „I danced", „she danced", „they danced". Das „s" bei „he, she, it" ist also im Urlaub. Wörter wie „yesterday" und „last week" zeigen dir: Das ist vorbei, jetzt kommt das Simple Past.',
				['She helped me yesterday. → Sie half mir gestern.', 'He wanted more cake. → Er wollte mehr Kuchen.', 'They lived in a castle. → Sie wohnten in einer Burg.']
			),
			exercises: [
				fill('I _____ my grandma last Sunday. (visit)', ['visited', 'Visited'], '„Last Sunday" ist vorbei, also „visited". Nach dem „t" sprichst du das „-ed" deutlich aus: „visit-id".'),
				order('Baue den Satz: „Noemi spielte Klavier."', 'Noemi | played | the | piano', '„Noemi played the piano." — Instrumente haben im Englischen ein „the".'),
				choose('Last night we _____ at the stars for an hour.', 'looked', ['look', 'looks', 'looking'], '„Last night" (gestern Abend) ist vorbei, also „looked". Die Form wäre auch bei „she" dieselbe.'),
				isFalse('„He, she, it, das s muss mit" gilt auch im Simple Past.', 'Der Spruch gilt nur in der Gegenwart: „she asks". In der Vergangenheit heißt es „she asked", genau wie „I asked".'),
				fill('Yesterday my grandpa _____ on the table. (dance)', ['danced', 'Danced'], '„Dance" endet schon auf „e", also kommt nur ein „d" dazu: „danced".'),
				spot('Mila [tryed] the green soup.', 'tried', 'Aus Konsonant und „y" wird „-ied": „Mila tried the green soup." Sehr mutig von ihr.'),
				order('Baue den Satz: „Wir wohnten in Berlin."', 'We | lived | in | Berlin', '„We lived in Berlin." — „Live" bekommt nur ein „d", denn das „e" ist schon da.')
			]
		},
		{
			type: 'practice',
			title: 'It Wasn\'t Me: didn\'t',
			minutes: 6,
			topic: 'Simple Past negation',
			teach: tip(
				'📌 Verneinung mit „didn\'t"',
				'Was nicht passiert ist, sagst du mit „didn\'t" und der Grundform: „I didn\'t play." Das „did" zeigt schon die Vergangenheit, darum braucht das Verb kein „-ed" mehr. „Didn\'t" ist kurz für „did not" und gilt für alle Personen.',
				['I didn\'t ask him. → Ich fragte ihn nicht.', 'She didn\'t like the film. → Sie mochte den Film nicht.', 'We didn\'t stop. → Wir hielten nicht an.']
			),
			exercises: [
				choose('Die Vase ist kaputt, und alle schauen dich an. Wie sagst du „Ich habe nicht hier gespielt"?', 'I didn\'t play here.', ['I didn\'t played here.', 'I not played here.', 'I don\'t played here.'], 'Nach „didn\'t" steht die Grundform: „I didn\'t play here." Ein „-ed" wäre doppelte Vergangenheit.'),
				fill('I was so tired yesterday. I _____ watch TV. (Verneinung)', ['didn\'t', 'did not', 'Didn\'t', 'Did not'], '„Yesterday" verlangt die Vergangenheit, also „didn\'t" statt „don\'t": „I didn\'t watch TV."'),
				isFalse('Nach „didn\'t" bekommt das Verb die Endung „-ed".', 'Nach „didn\'t" steht die Grundform: „He didn\'t help", nicht „He didn\'t helped".'),
				spot('Didn\'t Noemi [liked] the film?', 'like', 'Auch in einer verneinten Frage reicht „didn\'t" für die Vergangenheit: „Didn\'t Noemi like the film?"'),
				order('Baue den Satz: „Sie fragte mich nicht."', 'She | didn\'t | ask | me', '„She didn\'t ask me." — „Didn\'t" steht vor dem Verb, nicht dahinter wie das deutsche „nicht".'),
				fill('The ghost _____ _____ the door. It walked through the wall! (nicht öffnen) — Schreibe beide Wörter.', ['didn\'t open', 'did not open'], '„Öffnete nicht" heißt „didn\'t open": erst „didn\'t", dann die Grundform.')
			]
		},
		{
			type: 'practice',
			title: 'Did You …?',
			minutes: 6,
			topic: 'Simple Past questions',
			teach: tip(
				'📌 Fragen mit „Did"',
				'Eine Frage beginnt mit „Did", dann kommt die Person, dann die Grundform: „Did you help?" Auch hier hat das „did" die Vergangenheit schon übernommen. Fragewörter stehen ganz vorn: „Where did you live?" Kurz antwortest du mit „Yes, I did." oder „No, I didn\'t."',
				['Did she dance? — Yes, she did.', 'Did they visit you? — No, they didn\'t.', 'What did you want? — Some ice cream.']
			),
			exercises: [
				choose('Noemi kommt aus dem Kino. Du fragst sie, ob sie den Film mochte. Welche Frage ist richtig?', 'Did you like the film?', ['Did you liked the film?', 'Liked you the film?', 'Do you liked the film?'], 'Nach „Did you" steht die Grundform: „Did you like …?" Das „-ed" steckt schon im „did".'),
				fill('_____ you call me last night? — Yes, I did.', ['Did', 'did'], '„Last night" ist vorbei, also beginnt die Frage mit „Did". Die Antwort nimmt es wieder auf: „Yes, I did."'),
				order('Baue die Frage: „Hast du deinem Papa geholfen?"', 'Did | you | help | your | dad', '„Did you help your dad?" — Erst „did", dann die Person, dann das Verb.'),
				isFalse('„Did she danced?" ist eine richtige Frage.', 'Richtig ist „Did she dance?". Nach „did" steht die Grundform, auch bei „she".'),
				match('Verbinde die Frage mit der Antwort:', [['Did Mila dance?', 'Yes, she did.'], ['Did you open my letter?', 'No, I didn\'t.'], ['Where did they play?', 'In the garden.'], ['When did he call you?', 'Two hours ago.']]),
				spot('Did you [watched] the match yesterday?', 'watch', '„Did" macht die Frage schon zur Vergangenheit, das Verb bleibt in der Grundform: „Did you watch the match?"'),
				fill('Did the dog help you? — No, he _____. He was asleep. (Kurzantwort)', ['didn\'t', 'did not', 'Didn\'t', 'Did not'], 'Zur Frage mit „did" passt „Yes, he did" oder „No, he didn\'t". Nach „No" kommt immer das „not" dazu.')
			]
		},
		{
			type: 'mixed',
			title: 'Yesterday, Last Week, Two Years Ago',
			minutes: 6,
			topic: 'Simple Past mixed',
			teach: tip(
				'📌 Wann war das?',
				'Diese Wörter verraten die Vergangenheit: „yesterday" (gestern), „last night" (gestern Abend), „last week" (letzte Woche) und „two days ago" (vor zwei Tagen). „Ago" steht hinter der Zeit, „vor" im Deutschen davor. Die Zeitangabe gehört an den Anfang oder ans Ende des Satzes, nie in die Mitte.',
				['Yesterday we played chess.', 'We visited Paris last year.', 'I asked him two days ago.', 'Did you study last night?']
			),
			exercises: [
				match('Verbinde die Zeitangaben:', [['yesterday', 'gestern'], ['last night', 'gestern Abend'], ['last week', 'letzte Woche'], ['a week ago', 'vor einer Woche']], { topic: 'Time expressions' }),
				fill('My baby brother started to walk three days _____, and now he is everywhere. (vor)', ['ago', 'Ago'], '„Vor drei Tagen" heißt „three days ago". „Ago" steht immer hinter der Zeit.'),
				choose('Welche Zeitangabe passt? „I played chess with a robot _____."', 'last night', ['tomorrow', 'next week', 'now'], '„Played" ist Vergangenheit, also „last night" (gestern Abend). „Tomorrow" und „next week" kommen ja erst noch.'),
				order('Baue den Satz: „Sie besuchten uns vor zwei Tagen." Beginne mit „They".', 'They | visited | us | two | days | ago', '„They visited us two days ago." — Die Zeitangabe steht hier am Ende, „ago" ganz zuletzt.'),
				isFalse('„I yesterday played football" ist die richtige Reihenfolge.', '„Yesterday" steht am Anfang oder am Ende: „Yesterday I played football" oder „I played football yesterday".'),
				fill('_____ you clean your room yesterday? — No, I _____. (Frage und Kurzantwort, mit „ / " dazwischen)', ['Did / didn\'t', 'Did didn\'t', 'Did/didn\'t', 'Did / did not'], 'Die Frage beginnt mit „Did", die Antwort endet mit „didn\'t": „Did you clean your room? — No, I didn\'t."'),
				spot('We [planed] a trip to London.', 'planned', 'Nach dem kurzen „a" steht „nn": „We planned a trip." „Planed" gibt es auch, aber das heißt „hobelte".')
			]
		},
		{
			type: 'boss',
			title: 'Boss: The Time Machine Test',
			minutes: 8,
			topic: 'Simple Past Boss',
			teach: tip('🏆 The Time Machine Test', 'Professor Shakespeare setzt sich eine Fliegerbrille auf und legt die Hand an den großen Hebel. „Attention, please! Die Maschine fährt nur mit richtigen Verben. One mistake, and we land in the Stone Age!" Noemi schaut auf ihre Turnschuhe. „Gab es da schon Toiletten?" – „No. So think carefully, my friends!"'),
			exercises: [
				fill('Last week the professor _____ his time machine up the stairs. (carry)', ['carried', 'Carried'], '„Carry" endet auf Konsonant und „y", also „carried". Der Rücken des Professors erinnert sich noch daran.'),
				choose('Welche Frage ist richtig gebaut?', 'Did the machine stop?', ['Did the machine stopped?', 'Stopped the machine?', 'Does the machine stopped?'], 'Nach „Did" steht die Grundform: „Did the machine stop?" „Stopped the machine?" ist deutsche Wortstellung: „Stoppte die Maschine?"'),
				order('Baue die Frage: „Was hast du ihn gefragt?"', 'What | did | you | ask | him', '„What did you ask him?" — Das Fragewort steht vorn, dann kommt „did".'),
				match('Verbinde das Verb mit seiner Vergangenheit:', [['play', 'played'], ['plan', 'planned'], ['place', 'placed'], ['stay', 'stayed'], ['study', 'studied']]),
				spot('Did Mila [wanted] a ticket, too?', 'want', '„Did" und „wanted" sind zweimal Vergangenheit, und einmal reicht: „Did Mila want a ticket, too?"'),
				isFalse('„Yesterday" sagt schon, wann es war. Darum darf das Verb in der Gegenwart bleiben: „Yesterday I play football."', 'Das Verb muss mit in die Vergangenheit: „Yesterday I played football."'),
				fill('Yesterday we _____ (cook) soup and _____ (invite) a knight. (zwei Formen, mit „ / " dazwischen)', ['cooked / invited', 'cooked invited', 'cooked/invited'], 'Beides ist vorbei: „We cooked soup and invited a knight." „Invite" hat schon ein „e" und bekommt nur ein „d".'),
				order('Baue den Satz: „Wir haben die Tür nicht geöffnet."', 'We | didn\'t | open | the | door', '„We didn\'t open the door." — Nach „didn\'t" steht die Grundform „open".')
			]
		}
	]
});
