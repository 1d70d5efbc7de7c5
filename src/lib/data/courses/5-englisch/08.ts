/*
 * Builds the eighth chapter of the course, which teaches German speakers to say, deny and ask what
 * is happening right now. Data flows one way: the helpers turn strings and arrays into exercises
 * and teaching cards, the lessons collect them, and `chapter` receives the finished object and
 * returns what is exported. The lessons follow the grammar's own dependencies: first "be" plus the
 * "-ing" verb, then its spelling, then negation and questions, then the contrast with the Simple
 * Present. The boss lesson draws on all four, so a rule removed from an earlier card may still be
 * needed there.
 */
import { chapter, choose, fill, isFalse, match, order, tip } from '$lib/data/authoring';

/**
 * The wrong spellings each break a rule from the card: "swim" has a short vowel plus one
 * consonant, so it becomes "swimming", not "swiming"; "write" drops its "e", giving "writing";
 * "lie" turns "ie" into "y", giving "lying". In `match` the right-hand sides must stay distinct:
 * three signal words lead to the Present Progressive, and only the German word in front ("jetzt →
 * …", "im Moment → …") tells them apart. Likewise "his" and "her" decide between Tom and Lily.
 * Gaps after a noun or pronoun also accept the short form, so "The baby _____ sleeping" takes "is"
 * or "'s".
 */
export default chapter({
	number: 8,
	title: 'What Are You Doing? — Present Progressive',
	description: 'Du lernst, auf Englisch zu sagen, was gerade passiert („I am reading", „She is running"), wie du das verneinst und erfragst und worin es sich vom Simple Present unterscheidet.',
	icon: '🏃',
	minutes: 30,
	grammarTopics: ['Present Progressive', 'be + verb + -ing', 'Negation with not', 'Questions in Present Progressive', 'Simple Present vs. Present Progressive'],
	story: {
		character: 'Deniz',
		location: 'English Tower, 8. Stock',
		scene: 'Im achten Stock steht niemand still. Eine Köchin rührt in einem Topf, ein Ritter joggt im Kreis, zwei Pinguine üben Walzer. „Look!", ruft Professor Shakespeare aufgeregt. „She is cooking! He is running! They are dancing!" Deniz weicht einem Pinguin aus. „Und was machen die morgen?" – „Egal! Auf diesem Stock zählt nur, was genau jetzt passiert."',
		translation: 'On the eighth floor nobody is standing still. A cook is stirring a pot, a knight is jogging in circles, two penguins are practising a waltz. "Look!" calls Professor Shakespeare excitedly. "She is cooking! He is running! They are dancing!" Deniz dodges a penguin. "And what are they doing tomorrow?" – "Who cares! On this floor only one thing counts: what is happening right now."',
		words: [
			['I\'m reading', 'ich lese gerade'],
			['she\'s running', 'sie rennt gerade'],
			['they\'re dancing', 'sie tanzen gerade'],
			['now', 'jetzt'],
			['at the moment', 'im Moment']
		]
	},
	vocabulary: [
		['playing', 'spielend / gerade spielen'],
		['reading', 'lesend / gerade lesen'],
		['running', 'rennend / gerade rennen'],
		['eating', 'essend / gerade essen'],
		['sleeping', 'schlafend / gerade schlafen'],
		['writing', 'schreibend / gerade schreiben'],
		['swimming', 'schwimmend / gerade schwimmen'],
		['dancing', 'tanzend / gerade tanzen'],
		['cooking', 'kochend / gerade kochen'],
		['singing', 'singend / gerade singen'],
		['now', 'jetzt'],
		['right now', 'genau jetzt'],
		['at the moment', 'im Moment'],
		['Look!', 'Schau mal!'],
		['Listen!', 'Hör mal!']
	],
	lessons: [
		{
			type: 'vocab',
			title: 'It\'s Happening Now',
			minutes: 5,
			topic: 'Present Progressive',
			teach: tip(
				'📌 Was ist das Present Progressive?',
				'Es beschreibt, was genau jetzt passiert. Du brauchst eine Form von „be" und das Verb mit „-ing":\n• I am reading. (Ich lese gerade.)\n• You are reading. (Du liest gerade.)\n• He / She / It is reading. (Er / Sie / Es liest gerade.)\n• We / They are reading. (Wir / Sie lesen gerade.)\nNur „be" ändert sich, „reading" bleibt immer gleich.',
				['I\'m eating. — Ich esse gerade.', 'Mum is cooking right now. — Mama kocht genau jetzt.', 'Look! They\'re dancing. — Schau mal! Sie tanzen gerade.']
			),
			exercises: [
				choose('Was beschreibst du mit dem Present Progressive?', 'was genau jetzt passiert', ['was du jeden Tag machst', 'was gestern passiert ist', 'was immer so ist'], '„I am reading" heißt: Das Buch liegt offen vor mir. Was du jeden Tag machst, sagst du mit „I read".'),
				fill('Sssh! The baby _____ sleeping.', ['is', 'Is', '\'s'], 'Ein Baby allein braucht IS: „The baby IS sleeping." Bei Zwillingen heißt es „The babies ARE sleeping".'),
				choose('Ergänze: „Please wait! I _____ eating my ice cream."', 'am', ['is', 'are', 'be'], 'Zu „I" gehört AM: „I AM eating." Beim Sprechen wird daraus „I\'m eating".'),
				match('Welche Satzteile gehören zusammen?', [['I', 'am eating my soup.'], ['You', 'are eating your soup.'], ['Tom', 'is eating his soup.'], ['Lily', 'is eating her soup.']]),
				fill('Look! They _____ dancing on the table!', ['are', 'Are', '\'re'], 'Zu „they" gehört ARE: „They ARE dancing." Tanzt nur der Opa, heißt es „He is dancing".'),
				isFalse('Für das Present Progressive reicht das Verb mit „-ing".', 'Falsch! Davor steht immer „am", „is" oder „are": „She is singing." „She singing" ist nur ein halber Satz.'),
				order('Baue den Satz: „Er schreibt gerade."', 'He | is | writing')
			]
		},
		{
			type: 'practice',
			title: 'Run, Running — The -ing Form',
			minutes: 6,
			topic: '-ing form',
			teach: tip(
				'📌 So bildest du die „-ing"-Form',
				'Meistens hängst du „-ing" einfach an: „read" → „reading". Drei Tricks brauchst du noch:\n• Ein stummes „e" am Ende fällt weg: „dance" → „dancing".\n• Endet ein kurzes Verb auf einen einzelnen kurzen Vokal und einen Konsonanten, verdoppelst du den Konsonanten: „swim" → „swimming".\n• Aus „ie" wird „y": „lie" → „lying" (liegen).',
				['cook → cooking (einfach anhängen)', 'write → writing (das „e" fällt weg)', 'run → running (doppeltes „n")']
			),
			exercises: [
				choose('Wie schreibst du die „-ing"-Form von „swim"?', 'swimming', ['swiming', 'swimeing', 'swimmeing'], 'Das „i" ist kurz, also verdoppelst du das „m": „swimming". Genauso: „run" und „running".'),
				fill('eat → _____ („-ing"-Form)', ['eating', 'Eating'], 'Hier hängst du nur „-ing" an. Die zwei Vokale „ea" klingen lang, darum bleibt das „t" allein.'),
				match('Verbinde das Verb mit seiner „-ing"-Form.', [['lie', 'lying'], ['like', 'liking'], ['live', 'living'], ['listen', 'listening']]),
				isFalse('„Runing" ist richtig geschrieben.', 'Falsch! „Running" hat zwei „n", denn das „u" ist kurz.'),
				choose('Ergänze: „The cat is _____ on my homework." (lie)', 'lying', ['lieing', 'liing', 'lyeing'], 'Aus „ie" wird „y": „lying". Drei Vokale hintereinander wie in „lieing" mag das Englische nicht.'),
				fill('make → _____ („-ing"-Form)', ['making', 'Making'], 'Das „e" am Ende von „make" hörst du nicht, also fällt es vor „-ing" weg: „making".'),
				fill('sit → _____ („-ing"-Form)', ['sitting', 'Sitting'], 'Nach dem kurzen „i" verdoppelst du das „t": „sitting". Dasselbe passiert bei „swim" und „swimming".'),
				choose('Bei welchem Verb verdoppelst du vor „-ing" den letzten Buchstaben?', 'stop', ['cook', 'sing', 'read'], '„Stop" endet auf einen kurzen Vokal und einen Konsonanten: „stopping". „Sing" endet auf zwei, da bleibt alles, wie es ist.')
			]
		},
		{
			type: 'mixed',
			title: 'Not Now! And You?',
			minutes: 6,
			topic: 'Negation',
			teach: tip(
				'📌 Nein sagen und nachfragen',
				'• Verneinung: „not" kommt hinter „be". „I am not sleeping", kurz „I\'m not sleeping". „He is not eating", kurz „He isn\'t eating".\n• Frage: „Be" rückt nach vorn. „You are reading." wird zu „Are you reading?".\n• Kurze Antwort: „Yes, I am." oder „No, I\'m not." Ein „do" brauchst du hier nirgends.',
				['Verneinung: We aren\'t playing. (Wir spielen gerade nicht.)', 'Frage: What are you doing? (Was machst du gerade?)', 'Kurze Antworten: Yes, she is. / No, she isn\'t.']
			),
			exercises: [
				choose('Wie sagst du „Ich schlafe gerade nicht"?', 'I\'m not sleeping.', ['I not sleeping.', 'I don\'t sleeping.', 'I\'m sleeping not.'], '„Not" steht zwischen „be" und dem Verb: „I\'m NOT sleeping." „Don\'t" gehört ins Simple Present.'),
				fill('My parents _____ not sleeping. They are singing karaoke! (sein)', ['are', 'Are'], 'Die Eltern sind „they", also ARE, und dahinter „not": „My parents ARE not sleeping."'),
				order('Baue die Frage: „Hörst du gerade mein Lied?"', 'Are | you | listening | to | my | song?', { topic: 'Questions' }),
				isFalse('Für eine Frage stellst du einfach „do" nach vorn: „Do you reading?"', 'Falsch! Das „be" selbst rückt nach vorn: „Are you reading?" Ein „do" ist hier überflüssig.', { topic: 'Questions' }),
				choose('Du flüsterst: „Schläft die Katze gerade?" Wie heißt das auf Englisch?', 'Is the cat sleeping?', ['Does the cat sleeping?', 'Sleeps the cat?', 'Is sleeping the cat?'], { explanation: 'Aus „The cat is sleeping." wird „IS the cat sleeping?". Nur das „is" zieht um.', topic: 'Questions' }),
				fill('Mum, the dog is _____ eating my sandwich. I am! (nicht)', ['not', 'Not'], '„Nicht" heißt hier „not" und steht hinter „is": „The dog is NOT eating."'),
				order('Baue den Satz: „Sie schwimmt gerade nicht."', 'She | is | not | swimming'),
				match('Welche kurze Antwort passt?', [['Are you cooking?', 'Yes, I am.'], ['Is Emma writing?', 'No, she isn\'t.'], ['Is Tom running?', 'Yes, he is.'], ['Are they playing?', 'No, they aren\'t.']], { topic: 'Short answers' })
			]
		},
		{
			type: 'practice',
			title: 'Simple Present vs. Present Progressive',
			minutes: 6,
			topic: 'SP vs. PP',
			teach: tip(
				'📌 Simple Present vs. Present Progressive',
				'• Simple Present: was du immer oder regelmäßig machst. „I play football." (Das ist mein Hobby.) „She reads every day." (Sie liest jeden Tag.)\n• Present Progressive: was genau jetzt passiert. „I am playing football." (Ich stehe auf dem Platz.) „She is reading now." (Sie liest gerade.)\nSignalwörter verraten dir die Zeit. Simple Present: „always", „often", „never", „every day". Present Progressive: „now", „at the moment", „Look!", „Listen!".',
				['I eat an egg every day. (jeden Tag)', 'I\'m eating an egg now. (gerade jetzt)', 'He often sings. (oft)', 'Listen! He is singing. (in diesem Moment)']
			),
			exercises: [
				choose('Ergänze: „I _____ football every Monday."', 'play', ['am playing', 'plays', 'playing'], '„Every Monday" heißt: immer wieder, also Simple Present: „I PLAY." „I am playing" sagst du mit dem Ball am Fuß.'),
				isFalse('„She is reading a comic every day" ist richtig.', 'Falsch! „Every day" verlangt das Simple Present: „She reads a comic every day."'),
				match('Welche Zeitform verlangt das Signalwort?', [['now', 'jetzt → Present Progressive'], ['Look!', 'schau mal → Present Progressive'], ['at the moment', 'im Moment → Present Progressive'], ['every day', 'jeden Tag → Simple Present'], ['never', 'nie → Simple Present']], { topic: 'Signal words' }),
				choose('Ergänze: „Listen! Grandpa _____ in the shower."', 'is singing', ['sings', 'sing', 'singing'], '„Listen!" zeigt: Es passiert in diesem Moment. Also „Grandpa IS SINGING".'),
				fill('Look! The cat _____ eating my pizza!', ['is', 'Is', '\'s'], '„Look!" heißt: Es passiert genau jetzt. Das „-ing" braucht noch ein „is": „The cat IS eating."'),
				choose('Welcher Satz sagt, was Mila genau jetzt macht?', 'Mila is drawing a dragon.', ['Mila draws every day.', 'Mila likes drawing.', 'Mila often draws dragons.'], 'Nur „is drawing" passiert in diesem Moment. „Likes drawing" sieht ähnlich aus, heißt aber „zeichnet gern".'),
				fill('We always _____ lunch at one o\'clock. (essen)', ['eat', 'Eat', 'have', 'Have'], '„Always" verlangt das Simple Present: „We always EAT lunch." Engländer sagen auch „We have lunch".')
			]
		},
		{
			type: 'boss',
			title: 'Boss: The Professor\'s Right Now Challenge',
			minutes: 8,
			teach: tip('🏆 The Right Now Challenge', 'Professor Shakespeare steht auf einem Bein und schwenkt eine Glocke. „Now, now, now! Das ist die letzte Prüfung auf diesem Stock. Ihr braucht die richtige Form, die Verneinung, die Frage und ein gutes Auge für Signalwörter. Are you ready?" Die Pinguine hören auf zu tanzen und schauen euch an. „Look! They are waiting."'),
			exercises: [
				fill('Help! I _____ running, but the penguin is faster!', ['am', 'Am', '\'m'], { explanation: '„I running" wäre nur ein halber Satz. Erst mit AM läuft er: „I AM running", kurz „I\'m running".', topic: 'Present Progressive' }),
				choose('Wie schreibst du die „-ing"-Form von „write"?', 'writing', ['writeing', 'writting', 'writng'], { explanation: 'Das stumme „e" fällt weg, und das „t" bleibt allein, denn das „i" klingt lang: „writing".', topic: '-ing form' }),
				order('Baue die Frage: „Essen sie gerade unseren Kuchen?"', 'Are | they | eating | our | cake?', { topic: 'Questions' }),
				isFalse('„Every day" ist ein Signalwort für das Present Progressive.', '„Every day" gehört zum Simple Present: „I read every day." Zum Present Progressive gehören „now" und „at the moment".', { topic: 'SP vs. PP' }),
				match('Welche Satzteile gehören zusammen?', [['I', 'am eating an apple.'], ['My sister', 'is cooking soup.'], ['The penguins', 'are dancing.'], ['Are', 'you listening?']], { topic: 'Present Progressive' }),
				choose('Der Professor schnarcht. Plötzlich ruft er: „I _____ sleeping. I\'m thinking!" Was fehlt?', 'am not', ['don\'t', 'isn\'t', 'not'], { explanation: '„Sleeping" braucht ein „be", und zu „I" gehört „am": „I AM NOT sleeping." „Don\'t" passt nur zu „sleep" ohne „-ing".', topic: 'Negation' }),
				fill('At the moment we _____ standing on one leg.', ['are', 'Are', '\'re'], { explanation: '„At the moment" verlangt das Present Progressive, und zu „we" gehört ARE: „We ARE standing."', topic: 'SP vs. PP' }),
				order('Baue den Satz: „Er tanzt gerade nicht."', 'He | is | not | dancing', { topic: 'Present Progressive' })
			]
		}
	]
});
