import { chapter, choose, fill, isFalse, match, order, spot, tip } from '$lib/data/authoring';

export default chapter({
	number: 1,
	title: 'Hello! Nice to Meet You!',
	description: 'Du lernst, dich auf Englisch vorzustellen: mit Name, Alter und Herkunft. Dazu kommen die Zahlen von 1 bis 20 und das Alphabet.',
	icon: '👋',
	minutes: 30,
	grammarTopics: ['Greetings', 'Introducing yourself', 'Numbers 1-20', 'The Alphabet'],
	story: {
		character: 'Mila',
		location: 'Erdgeschoss, English Tower',
		scene: 'Nach der letzten Stunde entdecken Mila und Deniz hinter der Schule einen alten Turm. Über der Tür steht in goldenen Buchstaben „English Tower". Drinnen stapeln sich englische Bücher bis zur Decke. Da verbeugt sich ein Mann mit Zylinder und Monokel: „Welcome, welcome! I\'m Professor Shakespeare. And who are you?" Mila schaut Deniz an, Deniz schaut Mila an. „Aha!", sagt der Professor. „Nach oben darf nur, wer sich auf Englisch vorstellen kann."',
		translation: 'After their last lesson, Mila and Deniz discover an old tower behind the school. Above the door are the golden letters "English Tower". Inside, English books are piled up to the ceiling. A man with a top hat and a monocle takes a bow: "Welcome, welcome! I\'m Professor Shakespeare. And who are you?" Mila looks at Deniz, Deniz looks at Mila. "Aha!" says the professor. "Only people who can introduce themselves in English may go upstairs."',
		words: [
			['Hello!', 'Hallo!'],
			['My name is …', 'Ich heiße …'],
			['How are you?', 'Wie geht es dir?'],
			['I\'m … years old.', 'Ich bin … Jahre alt.'],
			['Goodbye!', 'Auf Wiedersehen! / Tschüss!']
		]
	},
	vocabulary: [
		['Hello!', 'Hallo!'],
		['Good morning!', 'Guten Morgen!'],
		['Good afternoon!', 'Guten Tag! (nachmittags)'],
		['Good evening!', 'Guten Abend!'],
		['Good night!', 'Gute Nacht! (nur vor dem Schlafen)'],
		['Goodbye!', 'Auf Wiedersehen! / Tschüss!'],
		['See you!', 'Bis bald! / Bis dann!'],
		['My name is …', 'Ich heiße …'],
		['I\'m from …', 'Ich komme aus …'],
		['I\'m … years old.', 'Ich bin … Jahre alt.'],
		['How are you?', 'Wie geht es dir?'],
		['I\'m fine, thank you.', 'Mir geht es gut, danke.'],
		['Nice to meet you!', 'Schön, dich kennenzulernen! / Freut mich!'],
		['please', 'bitte (wenn du um etwas bittest)'],
		['thank you', 'danke'],
		['yes', 'ja'],
		['no', 'nein']
	],
	lessons: [
		{
			type: 'vocab',
			title: 'Hello and Goodbye',
			minutes: 5,
			topic: 'Greetings',
			teach: tip(
				'📌 Grüßen und Tschüss sagen',
				'Die Uhr sagt dir, welcher Gruß passt: „Good morning!" gilt bis mittags, „Good afternoon!" am Nachmittag, „Good evening!" am Abend. „Good night!" ist gar keine Begrüßung, sondern nur der Abschied vor dem Schlafen. „Hello!" und „Hi!" passen zu jeder Uhrzeit.',
				['Good morning, Mum! → Guten Morgen, Mama!', 'Good evening, Mrs Hill! → Guten Abend, Frau Hill!', 'Goodbye, Mr Hill! → Auf Wiedersehen, Herr Hill!', 'See you! → Bis bald! (unter Freunden)']
			),
			exercises: [
				choose('Der Professor reißt die Vorhänge auf und ruft „Guten Morgen!". Was ruft er auf Englisch?', 'Good morning!', ['Good evening!', 'Good afternoon!', 'Good night!'], '„Morning" klingt fast wie „Morgen". Der Gruß gilt bis 12 Uhr mittags, danach sagst du „Good afternoon!".'),
				match('Was gehört zusammen?', [['Good afternoon!', 'Guten Tag!'], ['Good night!', 'Gute Nacht!'], ['Goodbye!', 'Auf Wiedersehen!'], ['See you!', 'Bis bald!']]),
				isFalse('„Good night!" sagst du, wenn du abends bei einer Party ankommst.', 'Beim Ankommen sagst du abends „Good evening!". Mit „Good night!" verabschiedest du dich vor dem Schlafen.'),
				fill('Good _____, Mrs Miller! (15 Uhr, Nachmittag)', ['afternoon', 'Afternoon'], '„After noon" heißt „nach dem Mittag". Darum passt „Good afternoon!" von 12 Uhr bis zum frühen Abend.'),
				choose('Es ist 19 Uhr. Deniz kommt ins Theater und begrüßt die Frau an der Kasse. Was sagt er?', 'Good evening!', ['Good morning!', 'Good night!', 'Good afternoon!'], 'Um 19 Uhr ist Abend, also „Good evening!". „Good night!" klingt, als ginge Deniz gleich ins Bett.'),
				order('Baue den Gruß: „Guten Abend, Herr Green!"', 'Good | evening | Mr | Green', 'Nach „Mr" steht der Nachname: „Good evening, Mr Green!" Für eine Frau sagst du „Mrs" oder „Ms".'),
				choose('Mila gähnt, knipst das Licht aus und kuschelt sich in ihre Decke. Was ruft sie ihrem Papa noch zu?', 'Good night!', ['Good evening!', 'Hello!', 'Good afternoon!'], 'Vor dem Schlafen sagst du „Good night!". Die drei anderen Grüße sagst du, wenn du jemanden triffst.')
			]
		},
		{
			type: 'practice',
			title: 'This Is Me',
			minutes: 6,
			topic: 'Introducing yourself',
			teach: tip(
				'📌 So stellst du dich vor',
				'Deinen Namen sagst du lang mit „My name is …" oder kurz mit „I\'m …" (das ist „I am"). Woher du kommst, sagst du mit „I\'m from …". Nach dem Namen fragst du mit „What\'s your name?". Und „I" (ich) schreibst du immer groß, auch mitten im Satz.',
				['My name is Mila. → Ich heiße Mila.', 'I\'m Deniz. → Ich bin Deniz.', 'I\'m from Germany. → Ich komme aus Deutschland.', 'Where are you from? → Woher kommst du?']
			),
			exercises: [
				fill('Hi! I _____ Leo. (sein)', ['am', 'Am', '\'m'], 'Zu „I" gehört „am": „I am Leo." Beim Sprechen wird daraus meistens „I\'m Leo."'),
				choose('Du möchtest wissen, wie das neue Mädchen heißt. Welche Frage ist richtig?', 'What\'s your name?', ['How is your name?', 'What your name is?', 'How you name?'], 'Im Deutschen fragst du „Wie …?", im Englischen „What …?": „What\'s your name?" heißt eigentlich „Was ist dein Name?"'),
				order('Baue den Satz: „Ich bin aus Österreich."', 'I | am | from | Austria', 'Erst kommt, wer (I), dann das Verb (am), dann der Rest: „I am from Austria."'),
				isFalse('„I" (ich) schreibst du nur am Satzanfang groß.', '„I" ist immer groß, auch mitten im Satz: „Hello, I am Mila."'),
				fill('Hello! _____ name is Sophie. (mein)', ['My', 'my'], '„My" heißt „mein" und „meine". Es ändert sich nie: „my name", „my school".'),
				match('Welche Antwort passt zu welcher Frage?', [['What\'s your name?', 'My name is Ben.'], ['Where are you from?', 'I\'m from London.'], ['How are you?', 'I\'m fine, thank you.'], ['Are you Emma?', 'No, I\'m Lucy.']]),
				spot('My name [are] Tom.', 'is', '„My name" ist nur ein Name, also „is": „My name is Tom." „Are" passt zu „you": „You are Tom."')
			]
		},
		{
			type: 'mixed',
			title: 'Numbers 1 to 20',
			minutes: 6,
			topic: 'Numbers',
			teach: tip(
				'📌 Zahlen von 1 bis 20',
				'1 one, 2 two, 3 three, 4 four, 5 five, 6 six, 7 seven, 8 eight, 9 nine, 10 ten, 11 eleven, 12 twelve, 13 thirteen, 14 fourteen, 15 fifteen, 16 sixteen, 17 seventeen, 18 eighteen, 19 nineteen, 20 twenty. Von 13 an hörst du „-teen" am Ende. Vorsicht: „thirteen" ist 13, aber „thirty" ist 30!',
				['Two tickets, please. → Zwei Eintrittskarten, bitte.', 'Eleven pizzas, please! → Elf Pizzas, bitte!', 'My house number is fourteen. → Meine Hausnummer ist 14.']
			),
			exercises: [
				match('Verbinde die Zahlen.', [['twelve', 'zwölf'], ['seven', 'sieben'], ['eleven', 'elf'], ['fifteen', 'fünfzehn'], ['twenty', 'zwanzig']]),
				fill('4 + 5 = _____ (als englisches Wort)', ['nine', 'Nine'], '„Nine" klingt genau wie das deutsche „nein". Wer in London „Nine!" ruft, will also vielleicht neun Kugeln Eis.'),
				isFalse('„Thirteen" ist die Zahl 30.', '„Thirteen" ist 13. Die 30 heißt „thirty" und endet auf „-ty".'),
				choose('Der Kater des Professors hat „seventeen" Spielmäuse. Wie viele sind das?', '17', ['7', '70', '16'], '„Seven" ist 7, und „-teen" macht daraus 17. Genauso wird aus „six" die 16: „sixteen".'),
				order('Ordne die Zahlen von klein nach groß.', 'three | eight | twelve | fifteen | nineteen', 'Das sind 3, 8, 12, 15 und 19. „Twelve" ist 12 und hat noch kein „-teen".'),
				choose('Was haben die englischen Wörter für 13 bis 19 gemeinsam?', 'Sie enden alle auf „-teen".', ['Sie enden alle auf „-ty".', 'Sie beginnen alle mit „t".', 'Sie bestehen aus zwei Wörtern.'], 'Von „thirteen" bis „nineteen" steht „-teen" am Ende. Daher heißen Jugendliche in diesem Alter „teenagers".'),
				fill('My house number is _____. (12, als Wort)', ['twelve', 'Twelve'], '12 heißt „twelve". Wie die deutsche „Zwölf" ist sie eine Ausnahme: Das „-teen" beginnt erst bei 13.')
			]
		},
		{
			type: 'practice',
			title: 'My Age and My ABC',
			minutes: 6,
			topic: 'Age',
			teach: tip(
				'📌 Alter und Alphabet',
				'Nach dem Alter fragst du mit „How old are you?". Du antwortest mit „be": „I am ten years old." Im Französischen „hat" man seine Jahre, im Englischen „ist" man sie, wie im Deutschen. Das Alphabet hat 26 Buchstaben. Schwierig klingen A „ej", E „ih", I „ai", G „dschih", J „dschej", W „dabbel-ju" und Y „wai".',
				['How old are you, Mila? — I\'m ten years old.', 'Are you ten, too, Deniz? — Yes, I am!', 'How do you spell Mila, please? — M, I, L, A.']
			),
			exercises: [
				fill('How _____ are you? — I\'m eleven. (alt)', ['old', 'Old'], '„How old" heißt „wie alt". Ohne „old" fragst du, wie es jemandem geht: „How are you?"'),
				order('Baue den Satz: „Ich bin zehn Jahre alt."', 'I | am | ten | years | old', 'Die Wörter stehen wie im Deutschen: „I am ten years old." Kürzer geht es auch: „I\'m ten."'),
				choose('Deniz buchstabiert den Namen „Will". Wie spricht er das W aus?', '„dabbel-ju"', ['„weh"', '„wai"', '„dschej"'], { explanation: '„W" heißt „double u", also „doppeltes U". „Wai" ist das Y.', topic: 'Alphabet' }),
				isFalse('„Ich bin zehn Jahre alt" heißt auf Englisch „I have ten years".', 'Das Alter sagst du mit „be": „I am ten years old." Mit „have" klingt es, als hättest du zehn Jahre in der Tasche.'),
				match('Wie klingen die Buchstaben auf Englisch?', [['E', '„ih"'], ['I', '„ai"'], ['G', '„dschih"'], ['J', '„dschej"']], { topic: 'Alphabet' }),
				choose('Wie viele Buchstaben hat das englische Alphabet?', '26', ['24', '29', '30'], { explanation: 'Es sind 26, von A bis Z. Das Deutsche hat dazu noch Ä, Ö, Ü und ß, also 30.', topic: 'Alphabet' }),
				fill('I\'m eleven _____ old. (Jahre)', ['years', 'Years'], 'Ein Jahr ist „one year", mehrere sind „years" mit „s": „eleven years old".')
			]
		},
		{
			type: 'boss',
			title: 'Boss: The Professor\'s Welcome Test',
			minutes: 8,
			teach: tip('🏆 The Welcome Test', 'Professor Shakespeare klopft dreimal mit seinem Stock auf den Boden. „Wonderful! Ihr könnt grüßen, zählen und buchstabieren. Now show me everything!" Hinter ihm klemmt eine schwere Tür. Ihr Schloss hat acht Riegel, und jede richtige Antwort öffnet einen davon. Dahinter liegt die Treppe in den ersten Stock. „Ready? Let\'s go!"'),
			exercises: [
				choose('Es ist 8 Uhr morgens. Mila begrüßt den Busfahrer. Was passt?', 'Good morning!', ['Good afternoon!', 'Good evening!', 'Goodbye!'], { explanation: 'Bis mittags sagst du „Good morning!". Mit „Goodbye!" würde Mila sich schon wieder verabschieden.', topic: 'Greetings' }),
				fill('_____ is your name? — My name is Oscar.', ['What', 'what'], { explanation: 'Nach dem Namen fragt das Englische mit „what" (was): „What is your name?" Das deutsche „wie" führt dich hier in die Irre.', topic: 'Introducing yourself' }),
				order('Baue den Satz: „Schön, dich kennenzulernen!"', 'Nice | to | meet | you', { explanation: '„Nice to meet you!" sagst du, wenn du jemanden zum ersten Mal triffst. Die Antwort: „Nice to meet you, too!"', topic: 'Introducing yourself' }),
				match('Welches Wort gehört zu welcher Zahl?', [['5', 'five'], ['8', 'eight'], ['14', 'fourteen'], ['18', 'eighteen'], ['20', 'twenty']], { topic: 'Numbers' }),
				spot('I [have] ten years old.', 'am', { explanation: 'Beim Alter steht „be", nicht „have": „I am ten years old." Genauso: „You are eleven years old."', topic: 'Age' }),
				isFalse('Das englische Alphabet hat auch die Buchstaben Ä, Ö und Ü.', 'Im Englischen gibt es keine Umlaute. Nach 26 Buchstaben ist Schluss, und der letzte ist Z.', { topic: 'Alphabet' }),
				fill('12 + 7 = _____ (als englisches Wort)', ['nineteen', 'Nineteen'], { explanation: '12 und 7 ist 19: „nine" und „-teen" ergeben „nineteen".', topic: 'Numbers' }),
				order('Baue den Satz: „Ich komme aus München."', 'I | am | from | Munich', { explanation: 'München heißt auf Englisch „Munich". Auch Köln hat einen eigenen Namen: „Cologne".', topic: 'Introducing yourself' })
			]
		}
	]
});
