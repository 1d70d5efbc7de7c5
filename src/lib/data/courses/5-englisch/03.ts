/*
 * Defines the English chapter on school subjects, weekdays and clock times as a single object
 * passed to chapter(), whose result is the default export. Two vocabulary lessons come first, then
 * one on full and half hours, and the fourth joins them in timetable sentences that need "on" for
 * days and "at" for times. The boss lesson repeats this mix, and every exercise in it names its
 * own topic, because the lesson itself sets none. A change to a rule in one lesson's tip therefore
 * also touches the explanations in later lessons that lean on it.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, tip } from '$lib/data/authoring';

/**
 * The clock exercises rest on one shift: English counts from the hour that has passed, German
 * towards the next. "Half past four" is 4:30, so the right choice is "halb fünf", and the wrong
 * choice 3:30 catches learners who read it as "halb vier". Some order() prompts say what comes
 * first, because the same words allow a second correct sentence: "Music is my favourite subject"
 * would fit too without "Beginne mit My". In the boss lesson isFalse() keeps its correction as
 * second argument and takes the topic in a third, whereas choose(), fill() and order() put
 * explanation and topic into one object.
 */
export default chapter({
	number: 3,
	title: 'My School Day',
	description: 'Du lernst die englischen Wörter für Schulfächer, Wochentage und Uhrzeiten. Danach kannst du deinen eigenen Stundenplan auf Englisch beschreiben.',
	icon: '🏫',
	minutes: 30,
	grammarTopics: ['School subjects', 'Days of the week', 'Telling the time', 'Timetable vocabulary'],
	story: {
		character: 'Mila',
		location: 'English Tower — School Floor',
		scene: 'Die Wendeltreppe endet in der verrücktesten Schule der Welt. Stundenpläne kleben an der Decke, eine riesige Uhr geht rückwärts, und auf einem Schild steht „No yawning!". Professor Shakespeare klopft mit seinem Stock an die Tafel: „Good morning, class! Today we learn subjects, days and times." Mila schaut auf die Uhr. „Professor, es ist fünf Uhr nachmittags." – „Then hurry up, we are late!"',
		translation: 'The spiral staircase ends in the craziest school in the world. There are timetables stuck to the ceiling, a giant clock runs backwards, and a sign says "No yawning!". Professor Shakespeare taps the blackboard with his walking stick: "Good morning, class! Today we learn subjects, days and times." Mila looks at the clock. "Professor, it\'s five o\'clock in the afternoon." – "Then hurry up, we are late!"',
		words: [
			['timetable', 'Stundenplan'],
			['subject', 'Schulfach'],
			['o\'clock', 'Uhr (nur bei vollen Stunden)'],
			['Monday', 'Montag'],
			['favourite', 'Lieblings-']
		]
	},
	vocabulary: [
		['Maths', 'Mathe'],
		['Science', 'Naturwissenschaften'],
		['German', 'Deutsch'],
		['History', 'Geschichte'],
		['Geography', 'Erdkunde'],
		['Music', 'Musik'],
		['Art', 'Kunst'],
		['PE (Physical Education)', 'Sport'],
		['subject', 'Schulfach'],
		['lesson', 'Unterrichtsstunde'],
		['timetable', 'Stundenplan'],
		['break', 'Pause'],
		['Monday', 'Montag'],
		['Tuesday', 'Dienstag'],
		['Wednesday', 'Mittwoch'],
		['Thursday', 'Donnerstag'],
		['Friday', 'Freitag'],
		['o\'clock', 'Uhr (nur bei vollen Stunden)'],
		['half past', 'halb (nach der vollen Stunde: half past two = 2:30)'],
		['favourite', 'Lieblings-']
	],
	lessons: [
		{
			type: 'vocab',
			title: 'School Subjects',
			minutes: 5,
			topic: 'School subjects',
			teach: tip(
				'📌 Schulfächer auf Englisch',
				'Im Stundenplan schreibst du die Fächer groß, wie im Deutschen. Manche erkennst du sofort: Music → Musik. Andere sind ganz anders: Art → Kunst, History → Geschichte, Geography → Erdkunde, Science → Naturwissenschaften. „PE" ist die Abkürzung für „Physical Education", also Sport. Und „Maths" hat in England am Ende ein „s".',
				['Maths is my favourite subject. — Mathe ist mein Lieblingsfach.', 'PE is fun! — Sport macht Spaß!', 'German is my first lesson. — Deutsch ist meine erste Stunde.']
			),
			exercises: [
				match('Verbinde die Schulfächer.', [['History', 'Geschichte'], ['Art', 'Kunst'], ['Science', 'Naturwissenschaften'], ['Geography', 'Erdkunde'], ['German', 'Deutsch']]),
				choose('Heute malt Deniz im Unterricht einen lila Elefanten. Wie heißt das Fach Kunst auf Englisch?', 'Art', ['Music', 'Science', 'History'], '„Art" heißt „Kunst" und hat mit der deutschen „Art" nichts zu tun. Wer Kunst macht, ist ein „artist".'),
				fill('My favourite _____ is PE. (Schulfach)', 'subject', '„Subject" ist das Schulfach: „My favourite subject is PE." „Lesson" ist dagegen eine einzelne Stunde.'),
				isTrue('„PE" ist das Fach, in dem du Sportschuhe brauchst.', { correction: '' }),
				choose('Welches Fach passt? "We sing songs in _____."', 'Music', ['Maths', 'German', 'Geography'], 'Lieder singst du in „Music". Das Wort klingt fast wie „Musik", nur sagst du vorn „mju".'),
				fill('7 × 8 = 56! We learn that in _____. (Schulfach)', ['Maths', 'Math', 'Mathematics'], 'Mit Zahlen rechnest du in „Maths". In Amerika fehlt das „s": Dort heißt es „Math".'),
				order('Sag, dass du Musik am liebsten magst. Beginne mit „My".', 'My | favourite | subject | is | Music', '„Lieblings-" klebt im Deutschen am Fach, „favourite" bleibt ein eigenes Wort: „my favourite subject", „my favourite day".')
			]
		},
		{
			type: 'vocab',
			title: 'Days of the Week',
			minutes: 5,
			topic: 'Days of the week',
			teach: tip(
				'📌 Die Wochentage',
				'Von Montag bis Freitag: „Monday, Tuesday, Wednesday, Thursday, Friday". Danach kommt das Wochenende, „the weekend": „Saturday" und „Sunday". Alle Tage schreibst du groß, und „am Montag" heißt „on Monday". In „Wednesday" ist das erste „d" stumm. Sag einfach „Wensdäi".',
				['Today is Monday. — Heute ist Montag.', 'Tomorrow is Tuesday. — Morgen ist Dienstag.', 'I have PE on Thursday. — Ich habe am Donnerstag Sport.']
			),
			exercises: [
				match('Verbinde die Wochentage.', [['Tuesday', 'Dienstag'], ['Thursday', 'Donnerstag'], ['Monday', 'Montag'], ['Friday', 'Freitag'], ['Wednesday', 'Mittwoch']]),
				choose('Deniz hat am „Tuesday" Geburtstag. Er feiert einen Tag später. Wann ist die Party?', 'Wednesday', ['Monday', 'Thursday', 'Friday'], 'Nach „Tuesday" (Dienstag) kommt „Wednesday" (Mittwoch). „Thursday" ist erst der Donnerstag, auch wenn es ähnlich aussieht.'),
				fill('We have Art _____ Friday. (am)', ['on', 'On'], 'Vor Wochentagen steht „on": „on Friday". Das deutsche „am" lockt dich zu „at", aber das brauchst du für Uhrzeiten.'),
				isTrue('Wochentage schreibst du im Englischen immer groß.', { correction: '' }),
				order('Ordne die Schultage vom ersten bis zum letzten.', 'Monday | Tuesday | Wednesday | Thursday | Friday', 'Die Schulwoche geht von „Monday" bis „Friday". Danach kommt endlich „the weekend".'),
				choose('Ergänze: "My birthday is _____ Monday."', 'on', ['at', 'in', 'to'], '„Am Montag" heißt „on Monday". Auch bei „on Saturday" und „on Sunday" bleibt es bei „on".'),
				fill('Today is Wednesday. Tomorrow is _____.', ['Thursday', 'thursday'], 'Nach „Wednesday" kommt „Thursday", der Donnerstag. Merkhilfe: „Thursday" ist der Tag des Donnergottes Thor.')
			]
		},
		{
			type: 'mixed',
			title: 'What Time Is It?',
			minutes: 6,
			topic: 'Telling the time',
			teach: tip(
				'📌 Volle und halbe Stunden',
				'Volle Stunde: Zahl und „o\'clock". Drei Uhr → „three o\'clock". Halbe Stunde: „half past" und die Zahl, die schon vorbei ist. Achtung, Falle: „Half past three" ist NICHT halb drei, sondern halb vier! „Past" heißt „nach", also eine halbe Stunde nach drei.',
				['It\'s ten o\'clock. — Es ist zehn Uhr. (10:00)', 'The break is at half past nine. — Die Pause ist um halb zehn. (9:30)', 'School starts at eight o\'clock. — Die Schule beginnt um acht Uhr. (8:00)']
			),
			exercises: [
				choose('Auf der Uhr steht 6:00. Wie sagst du das?', 'It\'s six o\'clock.', ['It\'s o\'clock six.', 'It\'s six clock.', 'It\'s six hours.'], 'Erst die Zahl, dann „o\'clock": „It\'s six o\'clock." „Six hours" sind sechs Stunden, zum Beispiel im Auto.'),
				choose('Mila liest: „The film is at half past four." Wann beginnt der Film?', 'um halb fünf (4:30)', ['um halb vier (3:30)', 'um vier Uhr (4:00)', 'um halb sechs (5:30)'], '„Half past four" ist eine halbe Stunde nach vier, also 4:30. Wer „halb vier" versteht, wartet eine Stunde auf das Popcorn.'),
				fill('It\'s _____ past seven. (7:30)', ['half', 'Half'], 'Halbe Stunden beginnen mit „half past": 7:30 ist „half past seven", 8:30 ist „half past eight".'),
				isFalse('„Half past six" bedeutet „halb sechs".', '„Half past six" ist eine halbe Stunde nach sechs: 6:30 Uhr, also halb sieben.'),
				match('Verbinde die Uhrzeiten.', [['ten o\'clock', '10:00'], ['half past ten', '10:30'], ['half past nine', '9:30'], ['eleven o\'clock', '11:00']]),
				order('Baue den Satz: „Mathe beginnt um neun Uhr."', 'Maths | starts | at | nine | o\'clock', '„Um" heißt vor einer Uhrzeit „at": „Maths starts at nine o\'clock."'),
				fill('The party is _____ three o\'clock. (um)', ['at', 'At'], '„Um drei Uhr" heißt „at three o\'clock". „On" bleibt für die Tage: „on Monday at three o\'clock".')
			]
		},
		{
			type: 'practice',
			title: 'My Timetable',
			minutes: 6,
			topic: 'Timetable',
			teach: tip(
				'📌 Dein Stundenplan',
				'Zwei Satzmuster reichen für deinen ganzen Stundenplan („timetable"): „I have Maths on Monday." und „Maths is at nine o\'clock." Fragen stellst du so: „What do you have on Monday?" (Was hast du am Montag?) und „When is Maths?" (Wann ist Mathe?). Das „do" hilft beim Fragen und hat selbst keine Übersetzung.',
				['I have Science on Tuesday. — Ich habe am Dienstag Naturwissenschaften.', 'What do you have on Friday? — Was hast du am Freitag?', 'When is PE? — Wann ist Sport?']
			),
			exercises: [
				fill('I _____ two German lessons on Monday. (haben)', ['have', 'Have'], '„Ich habe" heißt „I have". Damit zählst du deine Fächer auf: „I have German, Art and PE."'),
				choose('Du möchtest wissen, was Deniz am Dienstag hat. Welche Frage ist richtig?', 'What do you have on Tuesday?', ['What you do have on Tuesday?', 'What does you have on Tuesday?', 'What do you has on Tuesday?'], 'Nach „What" kommt „do", dann „you", dann „have". Mit „When" geht es genauso: „When do you have PE?"'),
				order('Baue die Frage: „Wann ist der Test?"', 'When | is | the | test?', 'Mit „is" brauchst du kein „do": „When is the test?" Die Wörter stehen wie im Deutschen.'),
				isTrue('Vor einem Wochentag steht „on", vor einer Uhrzeit „at".', { correction: '' }),
				match('Welche Satzteile gehören zusammen?', [['When is', 'the next break?'], ['What do you', 'have on Friday?'], ['My favourite subject', 'is Geography.'], ['I have Maths', 'on Monday.']]),
				fill('_____ is History? — At eleven o\'clock. (wann)', ['When', 'when', 'What time'], '„When" fragt nach der Zeit, „what" nach einer Sache: „When is History?", aber „What is this?"'),
				choose('Ergänze: "Science is _____ two o\'clock."', 'at', ['on', 'in', 'of'], 'Eine Uhrzeit braucht „at": „at two o\'clock". „On" steht vor Tagen: „on Tuesday".'),
				order('Baue den Satz: „Wir haben am Montag und Freitag Musik." Nenne zuerst den Montag.', 'We | have | Music | on | Monday | and | Friday', 'Das Fach steht vor dem Tag: „We have Music on Monday and Friday." Ein „on" reicht für beide Tage.')
			]
		},
		{
			type: 'boss',
			title: 'Boss: The Professor\'s School Quiz',
			minutes: 8,
			teach: tip('🏆 The Big School Quiz', 'Die verrückte Uhr schlägt dreizehn. „Excellent work!", ruft Professor Shakespeare und setzt sich eine Richterperücke auf. „Now it\'s time for my big school quiz!" Mila flüstert: „Gibt es Noten?" – „No, no. Aber wer besteht, bekommt den Schlüssel zum nächsten Stock. Und wer gähnt, muss die Uhr reparieren."'),
			exercises: [
				match('Der Professor zeigt auf fünf Bilder. Welches Fach passt?', [['a piano and a song', 'Music'], ['a football and a T-shirt', 'PE'], ['Julius Caesar in Rome', 'History'], ['6 + 5 = 11', 'Maths'], ['the Alps and the Rhine', 'Geography']], { topic: 'School subjects' }),
				fill('Hurry up! Our bus is at half _____ eight. (8:30)', ['past', 'Past'], { explanation: '8:30 ist eine halbe Stunde nach acht: „half past eight". „Past" heißt hier „nach".', topic: 'Telling the time' }),
				choose('Welcher Tag fehlt? "Monday, Tuesday, _____, Thursday"', 'Wednesday', ['Sunday', 'Friday', 'Saturday'], { explanation: 'Zwischen „Tuesday" und „Thursday" liegt „Wednesday", die Mitte der Woche, genau wie der „Mittwoch".', topic: 'Days of the week' }),
				isFalse('Dein Zug fährt um „half past two", also um halb zwei.', '„Half past two" ist 2:30 Uhr, also halb drei. Um halb zwei wärst du eine Stunde zu früh da.', { topic: 'Telling the time' }),
				order('Baue den Satz: „Wir haben am Montag um halb elf Kunst." Nenne zuerst den Tag, dann die Uhrzeit.', 'We | have | Art | on | Monday | at | half | past | ten', { explanation: '„Halb elf" ist eine halbe Stunde nach zehn: „We have Art on Monday at half past ten."', topic: 'Timetable' }),
				fill('What do you have _____ Wednesday? (am)', ['on', 'On'], { explanation: 'Vor jedem Wochentag steht „on", auch in Fragen: „What do you have on Wednesday?"', topic: 'Timetable' }),
				choose('Der Professor fragt: "We experiment with water and plants. What subject is it?"', 'Science', ['History', 'German', 'PE'], { explanation: 'Experimente machst du in „Science". Das Fach fasst Biologie, Physik und Chemie zusammen.', topic: 'School subjects' }),
				match('Wie spät ist es?', [['half past seven', '7:30'], ['eight o\'clock', '8:00'], ['half past twelve', '12:30'], ['one o\'clock', '1:00']], { topic: 'Telling the time' })
			]
		}
	]
});
