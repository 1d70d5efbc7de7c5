/*
 * Builds the fifth chapter of an English course for German-speaking beginners, about hobbies, the
 * simple present, its negation and adverbs of frequency. One object literal goes to chapter when
 * the module loads, and the result is the default export. A story and a word list lead into five
 * lessons, each pairing a tip with exercises made by the imported helpers. The order of the
 * lessons matters: plain verb forms come first, then the -s for he, she and it, then doesn't,
 * whose tip explains that it already contains that -s. The boss lesson draws on the earlier ones,
 * so it belongs at the end.
 */
import { chapter, choose, fill, isFalse, match, order, tip } from '$lib/data/authoring';

/**
 * In choose, the right answer precedes the wrong options; order takes the finished sentence, split
 * by bars. A statement passed to isFalse must really be wrong, with the correction in its
 * explanation. An exercise that differs from its lesson's topic names its own; the boss lesson has
 * none, so each exercise there carries one. Wrong options must stay wrong in their sentence: after
 * "My brother", play lacks the -s, while playes adds the -es that belongs after -ch, -sh, -s, -x
 * and -o, as in watches. Scene and translation tell the same story, so change them together.
 */
export default chapter({
	number: 5,
	title: 'Hobbies and Free Time',
	description: 'Du lernst, auf Englisch über deine Hobbys und deine Freizeit zu sprechen. Dafür brauchst du das Simple Present, „don\'t" und „doesn\'t" und kleine Wörter wie „always" und „never"!',
	icon: '⚽',
	minutes: 30,
	grammarTopics: ['Hobbies and free time activities', 'Simple Present (I play, he plays)', 'Negation with don\'t / doesn\'t', 'Adverbs of frequency'],
	story: {
		character: 'Mila',
		location: 'English Tower — Hobby Floor',
		scene: 'Auf dem nächsten Stock stolpert Mila über einen Fußball, fällt auf ein Trampolin und landet neben einem Schlagzeug. Deniz probiert schon drei Skateboards aus. „Welcome to my hobby floor!", ruft Professor Shakespeare von einem Einrad. „I play, you play, but he plays! Verratet es niemandem, aber das kleine S am Ende ist das größte Geheimnis der englischen Sprache." Dann fährt er gegen einen Berg Tennisbälle.',
		translation: 'On the next floor Mila trips over a football, falls onto a trampoline and lands next to a drum kit. Deniz is already trying out three skateboards. "Welcome to my hobby floor!" calls Professor Shakespeare from a unicycle. "I play, you play, but he plays! Don\'t tell anybody, but the little S at the end is the greatest secret of the English language." Then he rides into a mountain of tennis balls.',
		words: [
			['to play', 'spielen'],
			['to listen to music', 'Musik hören'],
			['to swim', 'schwimmen'],
			['always', 'immer'],
			['never', 'nie']
		]
	},
	vocabulary: [
		['football', 'Fußball'],
		['video games', 'Videospiele'],
		['swimming', 'Schwimmen'],
		['dancing', 'Tanzen'],
		['reading', 'Lesen'],
		['drawing', 'Zeichnen'],
		['cooking', 'Kochen'],
		['cycling', 'Radfahren'],
		['to play', 'spielen'],
		['to listen to music', 'Musik hören'],
		['to watch TV', 'fernsehen'],
		['to ride a bike', 'Rad fahren'],
		['to meet friends', 'Freunde treffen'],
		['to sing', 'singen'],
		['always', 'immer'],
		['often', 'oft / häufig'],
		['sometimes', 'manchmal'],
		['never', 'nie / niemals'],
		['every day', 'jeden Tag'],
		['at the weekend', 'am Wochenende']
	],
	lessons: [
		{
			type: 'vocab',
			title: 'Hobbies — The Vocabulary',
			minutes: 5,
			topic: 'Hobbies Vocabulary',
			teach: tip(
				'📌 Welches Verb passt zu welchem Hobby?',
				'Ballsport und Spiele „spielst" du: „play football", „play video games". Andere Hobbys haben ihr eigenes Verb: „ride a bike", „watch TV", „meet friends". Bei „listen" darfst du das „to" nicht vergessen: „listen to music". Und was du gern machst, steht nach „like" mit „-ing": „I like swimming."',
				['I play football. — Ich spiele Fußball.', 'I like drawing. — Ich zeichne gern.', 'We listen to music. — Wir hören Musik.', 'I ride my bike. — Ich fahre mit meinem Fahrrad.']
			),
			exercises: [
				match('Verbinde die Hobbys.', [['drawing', 'Zeichnen'], ['cycling', 'Radfahren'], ['reading', 'Lesen'], ['cooking', 'Kochen'], ['dancing', 'Tanzen']]),
				choose('You need a pencil and paper. What hobby is it?', 'drawing', ['dancing', 'cycling', 'swimming'], 'Mit Stift und Papier kannst du zeichnen, also „drawing". Wer gut zeichnet, sagt: „I like drawing."'),
				fill('I like _____ in the sea. (Schwimmen)', ['swimming', 'to swim'], 'Nach „like" bekommt das Hobby „-ing": „I like swimming." Das „m" schreibst du dabei doppelt.'),
				isFalse('„Ich höre Musik" heißt „I listen music".', 'Es heißt „I listen to music". Ohne das „to" fehlt „listen" ein Stück.'),
				choose('Ergänze: „I _____ football with my friends."', 'play', ['make', 'go', 'ride'], 'Alles mit Ball und alle Spiele brauchen „play": „play football", „play tennis", „play cards".'),
				order('Baue den Satz: „Ich lese gern Comics."', 'I | like | reading | comics', '„Gern lesen" heißt „like reading": „I like reading comics." Ein eigenes Wort für „gern" brauchst du nicht.'),
				fill('I _____ my bike to school. (fahren)', ['ride', 'Ride'], 'Ein Fahrrad „reitest" du im Englischen: „ride a bike". „Drive" passt nur zu Autos.')
			]
		},
		{
			type: 'practice',
			title: 'Simple Present — I, You, We, They',
			minutes: 6,
			topic: 'Simple Present',
			teach: tip(
				'📌 Was du immer wieder machst',
				'Mit dem Simple Present erzählst du, was du regelmäßig machst: jeden Tag („every day") oder am Wochenende („at the weekend"). Bei „I", „you", „we" und „they" nimmst du das Verb einfach, wie es ist. Kein „-st", kein „-en", nichts zu merken!',
				['I read every day. — Ich lese jeden Tag.', 'You sing very well. — Du singst sehr gut.', 'We play tennis at the weekend. — Wir spielen am Wochenende Tennis.', 'They watch TV. — Sie sehen fern.']
			),
			exercises: [
				choose('Ergänze: „We _____ video games at the weekend."', 'play', ['plays', 'playing', 'are play'], 'Nach „we" bleibt das Verb, wie es ist: „We play." Ein „s" kommt nur bei „he", „she" und „it".'),
				fill('My mum and dad _____ to loud music every morning. (hören)', ['listen', 'Listen'], 'Mama und Papa sind „they", also ohne „s": „They listen to music." Das „to" verrät dir, dass „listen" gesucht ist.'),
				isFalse('Bei „they" bekommt das Verb ein „s", denn es sind ja mehrere.', 'Mehrzahl zeigt das „s" nur an Dingen: „two books". Am Verb ist es umgekehrt: „They play", aber „he plays".'),
				fill('At every party you _____ like a robot! (tanzen)', ['dance', 'Dance'], 'Nach „you" steht das Verb ohne Endung: „You dance." Im Deutschen wechselt sie ständig: „ich tanze, du tanzt, wir tanzen".'),
				order('Baue den Satz: „Ich treffe meine Freunde."', 'I | meet | my | friends', 'Erst wer, dann das Verb, dann wen: „I meet my friends." Die Reihenfolge bleibt im Englischen immer so.'),
				choose('Welcher Satz ist richtig?', 'My friends ride their bikes every day.', ['My friends rides their bikes every day.', 'My friends riding their bikes every day.', 'My friends are ride their bikes every day.'], '„My friends" sind mehrere, also „they": „They ride." „Are" hat hier nichts zu suchen, denn „ride" ist schon das Verb.'),
				fill('Sssh! We _____ TV every Friday at eight. (schauen)', ['watch', 'Watch'], 'Fernsehen heißt „watch TV". „See" passt nicht: Das ist „sehen", ohne dass du dich darauf konzentrierst.')
			]
		},
		{
			type: 'mixed',
			title: 'Simple Present — He, She, It and the -s',
			minutes: 6,
			topic: 'Simple Present he/she/it',
			teach: tip(
				'📌 He, she, it: Das „s" muss mit!',
				'Bei „he", „she" und „it" hängst du ein „s" an das Verb: „I play", aber „he plays". Nach -ch, -sh, -s, -x und -o wird es „es", damit man es aussprechen kann: „watches", „goes". Auch Namen zählen: Mila ist „she", also „Mila plays".',
				['He plays football. — Er spielt Fußball.', 'Mila reads every day. — Mila liest jeden Tag.', 'She watches TV. — Sie sieht fern. (watch → watches)', 'My dad goes to work. — Mein Papa geht zur Arbeit.']
			),
			exercises: [
				choose('Ergänze: „My brother _____ the drums at midnight."', 'plays', ['play', 'playing', 'playes'], '„My brother" ist „he", also mit „s": „He plays." „-es" brauchst du hier nicht, denn „plays" kann man gut sprechen.'),
				fill('Mila _____ a comic every day. (lesen)', ['reads', 'Reads'], 'Mila ist „she", also „reads" mit „s". Lesen zwei Leute, fällt es weg: „They read."'),
				isFalse('„He gos to school" ist richtig geschrieben.', 'Nach „o" kommt „es": „He goes to school." Genauso wird aus „do" die Form „does".'),
				choose('Ergänze: „My grandpa _____ TV with the cat."', 'watches', ['watchs', 'watch', 'watching'], '„Watchs" ist ein Zungenbrecher. Darum schiebt das Englische ein „e" ein: „watches".'),
				fill('My sister _____ in the bathroom every morning. (singen)', ['sings', 'Sings'], '„My sister" ist „she", also „sings". Denk an den Spruch: He, she, it, das „s" muss mit!'),
				order('Baue den Satz: „Sie fährt mit ihrem Fahrrad."', 'She | rides | her | bike', '„She" braucht das „s": „She rides her bike." Für „mit" gibt es hier kein eigenes Wort.'),
				match('Sänger singen, Tänzer tanzen. Aber wer bekommt ein „s" am Verb?', [['The singer', 'sings.'], ['The singers', 'sing.'], ['The dancer', 'dances.'], ['The dancers', 'dance.']]),
				fill('My dog _____ to bed at eight o\'clock. (gehen)', ['goes', 'Goes'], 'Nach „o" hängst du „es" an: „My dog goes to bed." Bei zwei Hunden heißt es „My dogs go to bed".')
			]
		},
		{
			type: 'practice',
			title: 'Don\'t, Doesn\'t + Always, Never',
			minutes: 6,
			topic: 'Negation',
			teach: tip(
				'📌 Nein sagen und sagen, wie oft',
				'„Nicht" heißt bei „I, you, we, they" „don\'t", bei „he, she, it" „doesn\'t". Das „s" steckt dann schon in „doesn\'t", und das Verb bleibt ohne: „She plays", aber „She doesn\'t play". Wie oft du etwas tust, steht vor Verben wie „play" und „read": „always" (immer), „often" (oft), „sometimes" (manchmal), „never" (nie).',
				['I don\'t like football. — Ich mag Fußball nicht.', 'He doesn\'t watch TV. — Er sieht nicht fern.', 'I always read in bed. — Ich lese immer im Bett.', 'She never plays chess. — Sie spielt nie Schach.']
			),
			exercises: [
				choose('Ergänze: „Help! I _____ like spiders!"', 'don\'t', ['doesn\'t', 'not', 'am not'], 'Zu „I" gehört „don\'t": „I don\'t like spiders." Das deutsche „nicht" allein, also „not", reicht nicht.'),
				fill('We _____ play football in the kitchen. Mum says no! (nicht)', ['don\'t', 'do not', 'dont'], 'Nach „we" steht „don\'t", die Kurzform von „do not". Das Verb bleibt, wie es ist: „play".'),
				isFalse('Nach „doesn\'t" bekommt das Verb noch ein „s": „She doesn\'t likes cats."', 'Das „s" steckt schon in „doesn\'t", und eines reicht: „She doesn\'t like cats."'),
				choose('Du hast deinen Schlüssel noch kein einziges Mal vergessen. Ergänze: „I _____ forget my key."', 'never', ['always', 'often', 'sometimes'], { explanation: 'Kein einziges Mal heißt „never" (nie). Ein „don\'t" brauchst du dann nicht mehr.', topic: 'Frequency Adverbs' }),
				match('Wie oft? Verbinde die Wörter.', [['always', 'immer'], ['often', 'oft'], ['sometimes', 'manchmal'], ['never', 'nie']], { topic: 'Frequency Adverbs' }),
				order('Baue den Satz: „Er kocht immer Spaghetti."', 'He | always | cooks | spaghetti', { explanation: '„Always" steht vor dem Verb: „He always cooks spaghetti." Im Deutschen steht „immer" dahinter.', topic: 'Frequency Adverbs' }),
				fill('I _____ read under the table. (manchmal)', ['sometimes', 'Sometimes'], { explanation: '„Sometimes" heißt wörtlich „einige Male". Es steht vor dem Verb: „I sometimes read".', topic: 'Frequency Adverbs' }),
				choose('Deine Tante spielt nicht Klavier. Wie sagst du das?', 'My aunt doesn\'t play the piano.', ['My aunt don\'t play the piano.', 'My aunt doesn\'t plays the piano.', 'My aunt plays not the piano.'], '„My aunt" ist „she", also „doesn\'t" und dahinter das nackte Verb: „She doesn\'t play."')
			]
		},
		{
			type: 'boss',
			title: 'Boss: The Great Hobby Show',
			minutes: 8,
			teach: tip('🏆 The Great Hobby Show', 'Trommelwirbel! Professor Shakespeare jongliert mit vier Teetassen. Jetzt sind es noch drei. „Ladies and gentlemen, welcome to the great hobby show! Wer mir alles über Hobbys erzählen kann, gewinnt den goldenen Tennisball." Mila stupst Deniz an: „He, she, it …" – „… das S muss mit", flüstert Deniz. Der Vorhang geht auf.'),
			exercises: [
				choose('Was ist Milas Hobby? Ergänze: „Mila _____ funny comics."', 'draws', ['draw', 'drawing', 'drawes'], { explanation: 'Mila ist „she", also „draws" mit „s". „Drawing" allein ist nur das Hobby selbst: „She likes drawing."', topic: 'Simple Present he/she/it' }),
				fill('Deniz _____ like tennis. He likes basketball! (nicht)', ['doesn\'t', 'does not', 'doesnt'], { explanation: 'Deniz ist „he", also „doesn\'t". Danach steht „like" ohne „s", denn das steckt schon in „doesn\'t".', topic: 'Negation' }),
				match('Welche Satzteile gehören zusammen?', [['She listens', 'to music.'], ['He rides', 'his bike.'], ['They watch', 'TV.'], ['We read', 'a comic.']], { topic: 'Hobbies + Simple Present' }),
				isFalse('„She plays always tennis" ist die richtige Reihenfolge.', '„Always" steht vor dem Verb: „She always plays tennis." Nur im Deutschen kommt „immer" danach.', { topic: 'Frequency Adverbs' }),
				order('Baue den Satz: „Meine Schwester sieht nie fern."', 'My | sister | never | watches | TV', { explanation: '„Never" steht vor dem Verb: „My sister never watches TV." Das „es" bleibt am Verb, „never" ändert sich nie.', topic: 'Frequency Adverbs' }),
				fill('My parents _____ every day, and I wash the plates. (kochen)', ['cook', 'Cook'], { explanation: '„My parents" sind „they", also ohne „s": „They cook." Kocht nur Papa, heißt es „He cooks".', topic: 'Simple Present' }),
				choose('Der Professor sagt: „Football? No, thank you. I _____ like football. I like tea!" Was fehlt?', 'don\'t', ['doesn\'t', 'isn\'t', 'not'], { explanation: 'Zu „I" gehört „don\'t". Spricht Mila über ihn, sagt sie: „He doesn\'t like football."', topic: 'Negation' }),
				order('Baue den Satz: „Er mag Tanzen nicht."', 'He | doesn\'t | like | dancing', { explanation: '„Doesn\'t" steht vor dem Verb, und „like" bleibt ohne „s": „He doesn\'t like dancing."', topic: 'Simple Present + Negation' })
			]
		}
	]
});
