/*
 * Teaches the Past Progressive as a detective case, handing one chapter literal to chapter() and
 * exporting the result. The lessons build on each other: first the form, then statements, then
 * questions and negation, and only after that the contrast between a long action and a short one
 * that interrupts it, with when before while. The theft at eight o'clock in the story supplies the
 * alibi question that the third lesson practises and the boss solves, so the plot details have to
 * agree from the opening scene to the last exercise. The story's five words reappear in the
 * vocabulary with the same German meanings, so edit both places together.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, spot, tip } from '$lib/data/authoring';

export default chapter({
	number: 3,
	title: 'Past Progressive — What Were You Doing?',
	description: 'Du wirst zum Detektiv und fragst nach dem Alibi: „What were you doing at eight?" Dazu lernst du „when" und „while" auseinanderzuhalten.',
	icon: '⏳',
	minutes: 35,
	grammarTopics: ['Past Progressive: was / were + -ing', 'Questions and negation', 'when and while'],
	story: {
		character: 'Mila',
		location: 'Der Uhrensaal',
		scene: 'Hundert Uhren hängen an der Wand, und alle stehen auf Punkt acht. „Disaster!", ruft Professor Shakespeare. „The golden cogwheel! Somebody took it last night, at eight o\'clock!" Ohne das goldene Zahnrad fährt die Zeitmaschine nirgendwohin. Mila zieht ein Notizbuch heraus: „Wir brauchen Alibis. Professor, what were you doing at eight?" – „I was drinking tea." – „Und wer kann das bezeugen?" – „Hamlet." Der Kater schaut weg.',
		translation: 'A hundred clocks are hanging on the wall, and all of them have stopped at exactly eight. "Disaster!" calls Professor Shakespeare. "The golden cogwheel! Somebody took it last night, at eight o\'clock!" Without the golden cogwheel the time machine goes nowhere. Mila takes out a notebook: "We need alibis. Professor, what were you doing at eight?" – "I was drinking tea." – "And who can confirm that?" – "Hamlet." The cat looks away.',
		words: [
			['thief', 'Dieb / Diebin'],
			['clue', 'Hinweis'],
			['to happen', 'passieren'],
			['when', 'als'],
			['while', 'während']
		]
	},
	vocabulary: [
		['when', 'als'],
		['while', 'während'],
		['suddenly', 'plötzlich'],
		['thief', 'Dieb / Diebin'],
		['clue', 'Hinweis'],
		['noise', 'Geräusch / Lärm'],
		['to happen', 'passieren'],
		['to hide', 'sich verstecken'],
		['to wait', 'warten'],
		['to knock', 'klopfen'],
		['to steal', 'stehlen'],
		['to look for', 'suchen']
	],
	lessons: [
		{
			type: 'vocab',
			title: 'Was Hiding, Were Waiting',
			minutes: 5,
			topic: 'Past Progressive forms',
			teach: tip(
				'📌 Mittendrin in der Vergangenheit',
				'„I am reading" kennst du: Ich lese gerade. War das gestern um acht so, wird aus „am" einfach „was": „I was reading." Das ist das Past Progressive: „was" oder „were" und die „-ing"-Form. Es zeigt, was gerade im Gang war. Die „-ing"-Form schreibst du wie immer: „hide" → „hiding", „run" → „running".',
				['The thief was hiding. → Der Dieb versteckte sich gerade.', 'We were waiting. → Wir warteten gerade.', 'What was happening? → Was passierte da gerade?', 'He was stealing a cake. → Er stahl gerade einen Kuchen.']
			),
			exercises: [
				choose('Gestern um acht hatte Mila gerade den Mund voll Spaghetti. Was sagt sie?', 'I was eating.', ['I were eating.', 'I was eat.', 'I did eating.'], 'Zu „I" gehört „was", und dahinter steht die „-ing"-Form: „I was eating."'),
				fill('At eight o\'clock last night we _____ waiting for the bus. (be)', ['were', 'Were'], 'Zu „we" gehört „were": „We were waiting." Allein hättest du gesagt: „I was waiting."'),
				match('Verbinde die Krimi-Wörter:', [['thief', 'Dieb'], ['clue', 'Hinweis'], ['noise', 'Geräusch'], ['suddenly', 'plötzlich']]),
				isTrue('Das Past Progressive besteht aus „was" oder „were" und der „-ing"-Form.', { correction: 'Richtig! „She was reading", „they were reading": Nur der erste Teil ändert sich.' }),
				choose('Ergänze: „The thief was _____ to the door." (run)', 'running', ['runing', 'ran', 'run'], 'Nach „was" steht die „-ing"-Form. Das „u" ist kurz, darum verdoppelst du das „n": „running".'),
				fill('The cat was _____ under the sofa. (hide)', ['hiding', 'Hiding'], 'Das stumme „e" von „hide" fällt vor „-ing" weg: „hiding". Genauso: „write" und „writing".')
			]
		},
		{
			type: 'practice',
			title: 'At Eight O\'Clock Last Night',
			minutes: 6,
			topic: 'Past Progressive statements',
			teach: tip(
				'📌 Ein Foto von gestern Abend',
				'Stell dir vor, jemand hat gestern um acht ein Foto gemacht. Alles, was man darauf sieht, steht im Past Progressive: Papa kochte gerade, die Wächter spielten gerade Karten. Im Deutschen brauchst du dafür oft das Wort „gerade". Im Englischen steckt es schon in „-ing".',
				['Dad was cooking at eight. → Papa kochte um acht gerade.', 'The guards were playing cards. → Die Wächter spielten gerade Karten.', 'I was looking for my phone. → Ich suchte gerade mein Handy.']
			),
			exercises: [
				fill('At midnight Noemi _____ a book about ghosts. (read, Past Progressive)', ['was reading', 'Was reading'], 'Um Mitternacht war sie mittendrin: „Noemi was reading." Eine Person, also „was".'),
				order('Baue den Satz: „Wir aßen gerade Suppe."', 'We | were | eating | soup', '„We were eating soup." — Das „gerade" steckt in der „-ing"-Form.'),
				choose('Welcher Satz passt auf das Foto von gestern um sechs?', 'Dad was singing in the shower.', ['Dad were singing in the shower.', 'Dad was sing in the shower.', 'Dad singing in the shower.'], 'Papa ist „he", also „was", und dazu kommt „singing". Fehlt einer der beiden Teile, ist der Satz kaputt.'),
				isFalse('„I was sleep at ten" ist richtig.', 'Nach „was" steht die „-ing"-Form: „I was sleeping at ten."'),
				fill('At eight o\'clock the two guards _____. What great guards! (sleep, Past Progressive)', ['were sleeping', 'Were sleeping'], 'Zwei Wächter, also „were", und dazu „sleeping". Ein Dieb hätte es nicht besser planen können.'),
				spot('My three brothers [was] building a robot.', 'were', 'Drei Brüder sind „they", also „were building". „Was" passt nur zu einem.'),
				order('Baue den Satz: „Er suchte gerade seine Schuhe."', 'He | was | looking | for | his | shoes', '„He was looking for his shoes." — „Suchen" heißt „look for". Ohne „for" wäre es nur „schauen".')
			]
		},
		{
			type: 'practice',
			title: 'The Detective Asks',
			minutes: 6,
			topic: 'Past Progressive questions and negation',
			teach: tip(
				'📌 Verhör mit „was" und „were"',
				'Für eine Frage rückt „was" oder „were" nach vorn: „Were you sleeping?" Ein „did" brauchst du nicht. Für nein hängst du „n\'t" an: „I wasn\'t sleeping", „they weren\'t waiting". Die wichtigste Frage jedes Detektivs lautet: „What were you doing?"',
				['What were you doing at eight? — I was drinking tea.', 'Was the cat sleeping? — No, it wasn\'t.', 'We weren\'t hiding! — Wir haben uns nicht versteckt!']
			),
			exercises: [
				choose('Du fragst den Koch nach seinem Alibi. Welche Frage ist richtig?', 'What were you doing?', ['What did you doing?', 'What you were doing?', 'What was you doing?'], '„Were" steht vor „you", dann kommt „doing". Auf „did" würde die Grundform folgen: „What did you do?"'),
				fill('I wasn\'t _____ the cake. I was only looking at it! (eat)', ['eating', 'Eating'], 'Auch nach „wasn\'t" steht die „-ing"-Form: „I wasn\'t eating." Die Schokolade am Kinn sagt etwas anderes.'),
				isTrue('Auf „Were you sleeping?" kannst du mit „Yes, I was." antworten.', { correction: 'Richtig! Gefragt wird mit „you were", geantwortet mit „I was", genau wie bei „warst du" und „ich war".' }),
				spot('Both boys [wasn\'t] telling the truth.', 'weren\'t', '„Both boys" sind zwei, also „weren\'t telling". „Wasn\'t" passt nur zu einem.'),
				order('Baue die Frage: „Haben sie auf dich gewartet?"', 'Were | they | waiting | for | you', '„Were they waiting for you?" — „Auf jemanden warten" heißt „wait for somebody".'),
				fill('_____ Noemi playing the piano at eight? — Yes, she was.', ['Was', 'was'], 'Noemi ist „she", also „Was". Die Antwort verrät es: „Yes, she was."')
			]
		},
		{
			type: 'practice',
			title: 'When the Lights Went Out',
			minutes: 6,
			topic: 'Past Progressive with when',
			teach: tip(
				'📌 „When": Und plötzlich …',
				'Etwas Langes ist im Gang, da platzt etwas Kurzes hinein. Das Lange steht im Past Progressive, das Kurze im Simple Past, und vor dem Kurzen steht „when" (als): „I was sleeping when the phone rang." Stell dir eine lange Linie vor und darauf einen Punkt.',
				['We were eating when somebody knocked. → Wir aßen gerade, als jemand klopfte.', 'She was reading when she heard a noise. → Sie las gerade, als sie ein Geräusch hörte.', 'What were you doing when it happened? → Was hast du gerade gemacht, als es passierte?']
			),
			exercises: [
				choose('We were having dinner when somebody _____ at the door.', 'knocked', ['knocks', 'knock', 'knocking'], 'Das Klopfen platzt in das Abendessen hinein. Es ist kurz, also Simple Past: „knocked".'),
				fill('I was taking a shower when the lights _____ out. (go)', ['went', 'Went'], 'Das Licht geht in einem Augenblick aus, also Simple Past: „went". Das Duschen war schon im Gang.'),
				order('Baue den Satz: „Ich schlief gerade, als du anriefst." Beginne mit „I".', 'I | was | sleeping | when | you | called', '„I was sleeping when you called." — Erst die lange Linie, dann der kurze Punkt.'),
				isFalse('„I was reading when he came in" heißt: Ich fing erst an zu lesen, als er kam.', 'Das Lesen war schon im Gang, als er hereinkam. Das zeigt dir „was reading".'),
				match('Verbinde die Satzteile. Achte auf die Personen:', [['The thief was running when', 'he lost his shoe.'], ['My mum was reading when', 'she fell asleep.'], ['The guards were eating when', 'they heard a noise.'], ['I was swimming when', 'I saw a shark.']]),
				spot('We were walking home when it [start] to rain.', 'started', 'Der Regen beginnt in einem Augenblick, und das ist vorbei: „when it started to rain".'),
				fill('Mila _____ the stairs when she found a clue. (climb, Past Progressive)', ['was climbing', 'Was climbing'], 'Sie war mitten auf der Treppe: „was climbing". Der Fund ist der kurze Punkt: „found".')
			]
		},
		{
			type: 'mixed',
			title: 'While the Professor Was Sleeping',
			minutes: 6,
			topic: 'when and while',
			teach: tip(
				'📌 „While": zur gleichen Zeit',
				'„While" heißt „während" und steht vor der langen Handlung: „While I was cooking, the phone rang." Laufen zwei Dinge nebeneinander, stehen beide im Past Progressive: „While I was cooking, Dad was sleeping." Merksatz: „while" vor der Linie, „when" vor dem Punkt.',
				['While we were talking, the bus left. → Während wir redeten, fuhr der Bus ab.', 'While she was singing, the dog was hiding. → Während sie sang, versteckte sich der Hund.', 'I was hiding when he knocked. → Ich versteckte mich gerade, als er klopfte.', 'He was waiting while we were eating. → Er wartete, während wir aßen.']
			),
			exercises: [
				match('Verbinde die Frage mit der Antwort:', [['What were you doing?', 'I was reading.'], ['Was Mila sleeping?', 'No, she wasn\'t.'], ['Were the guards waiting?', 'Yes, they were.'], ['Who made that noise?', 'The cat!']]),
				fill('_____ I was brushing my teeth, my sister was eating my biscuits. (während)', ['While', 'while'], '„Während" heißt „while". Beide Handlungen laufen nebeneinander, darum steht beide Male „-ing".'),
				choose('Welches Paar füllt die Lücken? „While I _____ the dishes, my brother _____ TV."', 'was washing / was watching', ['were washing / was watching', 'was wash / was watch', 'was washing / were watching'], 'Zwei Handlungen laufen nebeneinander, und jede hat nur eine Person: zweimal „was" und zweimal „-ing".'),
				order('Baue den Satz: „Während wir warteten, sang der Professor."', 'While | we | were | waiting | the | professor | was | singing', '„While we were waiting, the professor was singing." — Zwischen den Satzhälften steht ein Komma.'),
				isTrue('In „While I was cooking, the phone rang" ist das Klingeln die kurze Handlung.', { correction: 'Richtig! Das Kochen ist die lange Linie, das Klingeln der kurze Punkt: „rang" steht im Simple Past.' }),
				fill('My grandpa was snoring while we _____ the film. (watch, Past Progressive)', ['were watching', 'Were watching'], 'Schnarchen und Schauen laufen nebeneinander, und „we" braucht „were": „were watching".'),
				spot('While she was [sleep] in her chair, somebody took her hat.', 'sleeping', 'Nach „was" steht die „-ing"-Form: „While she was sleeping". Der Diebstahl ist kurz: „took".')
			]
		},
		{
			type: 'boss',
			title: 'Boss: The Case of the Golden Cogwheel',
			minutes: 8,
			topic: 'Past Progressive Boss',
			teach: tip('🏆 The Case of the Golden Cogwheel', 'Mila hat alle Zeugen in den Uhrensaal gerufen. „Um acht", sagt sie, „the cook was sleeping, the guards were playing cards, and the professor was drinking tea. Nur einer hat kein Alibi." Etwas klimpert unter dem Sofa. „Brilliant, Inspector Mila!", flüstert Professor Shakespeare. „Eight questions, and we catch the thief!"'),
			exercises: [
				fill('When I came in, the cat _____ on the time machine. (sit, Past Progressive)', ['was sitting', 'Was sitting'], 'Der Kater saß schon da, als ich kam: „was sitting". Nach dem kurzen „i" verdoppelst du das „t".'),
				choose('Mila fragt die Wächter: „What _____ you doing when the clocks stopped?"', 'were', ['was', 'did', 'are'], 'Zu „you" gehört „were". „Are" wäre die Gegenwart, aber die Uhren blieben gestern stehen.'),
				order('Baue den Satz: „Der Kater spielte gerade mit einem Zahnrad."', 'The | cat | was | playing | with | a | cogwheel', '„The cat was playing with a cogwheel." — Fall gelöst! Der Dieb hat Schnurrhaare.'),
				match('Verbinde das Verb mit seiner „-ing"-Form:', [['sit', 'sitting'], ['steal', 'stealing'], ['smile', 'smiling'], ['stop', 'stopping']]),
				spot('Noemi and Mila [was] looking for clues.', 'were', 'Zwei Detektivinnen sind „they", also „were looking for clues".'),
				isFalse('„While" steht vor der kurzen Handlung, die plötzlich passiert.', '„While" steht vor der langen Handlung: „While I was reading, …" Vor der kurzen steht „when".'),
				fill('While we were looking for the thief, he _____ our sandwiches. (eat, Past Progressive)', ['was eating', 'Was eating'], 'Suchen und Essen liefen nebeneinander: „he was eating". Hamlet sieht sehr zufrieden aus.'),
				order('Baue den Satz: „Niemand schaute gerade hin, als Hamlet sprang." Beginne mit „Nobody".', 'Nobody | was | looking | when | Hamlet | jumped', '„Nobody was looking when Hamlet jumped." — „Nobody" ist Einzahl, also „was".')
			]
		}
	]
});
