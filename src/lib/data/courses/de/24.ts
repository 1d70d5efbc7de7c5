/*
 * Defines the unit on university life and on infinitive clauses of purpose, omission and
 * replacement. After the study vocabulary it introduces "um … zu", lets a counselling dialogue use
 * it in a real question, and then carries the same word order over to "ohne … zu" and "statt …
 * zu". The last teach block refers back to "um … zu" for the position of "zu", so it cannot be
 * moved ahead of the second lesson without rewriting that line. Everything is plain data handed to
 * chapter(), with the exercise helpers called inline while the literal is built.
 */
import { chapter, choose, dialog, fill, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * Where "zu" goes depends on the verb. A separable verb takes it inside, so "einkaufen" gives the
 * single word "einzukaufen"; "schlafen" has no prefix to split off, so the correction for
 * [zuschlafen] is two words, "zu schlafen". That space is the point of the exercise and must be
 * kept. These clauses have no subject of their own and borrow the one from the main clause, so new
 * examples need the same person in both halves, as when Tom learns Polish and Tom wants to
 * understand. Accepted synonyms must fit the words around the blank: "Klausur" works after "die"
 * because it is feminine like "Prüfung".
 */
export default chapter({
	number: 24,
	title: 'Lernen und Studieren',
	description: 'Du sprichst über Vorlesungen, Prüfungen und Noten und nennst deine Ziele mit „um … zu".',
	icon: '🎓',
	minutes: 25,
	grammarTopics: ['um … zu, ohne … zu, statt … zu'],
	story: {
		character: 'Rafael',
		location: 'München, Universitätsbibliothek',
		scene: 'Rafael sitzt in der Bibliothek und schreibt seine Lernziele auf. Welchen Kurs muss er belegen, um im Beruf weiterzukommen? Neben ihm schläft ein Professor.',
		translation: 'Rafael is sitting in the library, writing down his learning goals. Which course does he need to take in order to get on in his career? A professor is sleeping next to him.',
		words: [['das Lernziel', 'learning goal'], ['die Bibliothek', 'library'], ['einen Kurs belegen', 'to enrol in a course'], ['weiterkommen', 'to advance, to get on'], ['die Vorlesung', 'lecture'], ['das Studium', 'studies, degree course']]
	},
	vocabulary: [
		['das Studium', 'studies, degree course'],
		['die Vorlesung', 'lecture'],
		['das Seminar', 'seminar'],
		['die Prüfung', 'exam'],
		['die Hausarbeit', 'term paper'],
		['der Abschluss', 'degree, qualification'],
		['das Stipendium', 'scholarship, grant'],
		['die Note', 'grade, mark'],
		['bestehen', 'to pass (an exam)'],
		['durchfallen', 'to fail (an exam)'],
		['sich einschreiben', 'to enrol']
	],
	lessons: [
		{
			type: 'vocab', title: 'An der Uni', minutes: 4, topic: 'Studium',
			teach: words('Das Studium', [['das Studium', 'studies, degree course'], ['die Vorlesung', 'lecture'], ['das Seminar', 'seminar'], ['die Prüfung', 'exam'], ['die Hausarbeit', 'term paper'], ['der Abschluss', 'degree, qualification']]),
			exercises: [
				choose('Was bedeutet „die Vorlesung"?', 'lecture', ['preview', 'reading list', 'library'], 'Das Wort kommt von „vorlesen" (to read aloud), und so war der Unterricht früher. Auch „die Übung" kommt von einem Verb: üben.'),
				fill('Ich habe drei Wochen für die _____ gelernt, und dann habe ich meinen Stift vergessen! (exam)', ['Prüfung', 'Pruefung', 'Klausur'], 'Das Verb ist „prüfen" (to test), und die Endung -ung macht daraus ein feminines Nomen. Eine schriftliche Prüfung an der Uni heißt auch „Klausur".'),
				isTrue('Am Ende eines Studiums steht ein Abschluss, zum Beispiel der Bachelor.', '„Abschließen" heißt beenden, und daraus wird „der Abschluss". Man kann auch die Tür abschließen (to lock).'),
				choose('Man braucht 50 Punkte, und Tom hat nur 20. Was ist passiert?', 'Er ist durchgefallen.', ['Er hat bestanden.', 'Er hat sich eingeschrieben.', 'Er hat eine gute Note.'], 'Wer eine Prüfung nicht besteht, fällt durch (to fail). Das Perfekt steht mit „sein", wie bei „fallen": Er ist gefallen.'),
				fill('Amira hat ein _____ bekommen. Jetzt zahlt die Uni ihre Miete (rent)! (scholarship)', 'Stipendium', 'Fremdwörter auf -um kommen meistens aus dem Latein und sind fast immer neutral: das Stipendium, das Studium, das Museum.'),
				order('Nächste Woche beginnt das Semester, und du stehst auf keiner Liste. Was musst du tun?', 'Ich | muss | mich | an der Uni | einschreiben.')
			]
		},
		{
			type: 'mixed', title: 'Wozu das alles?', minutes: 5, topic: 'um … zu',
			teach: tip('um … zu', 'Mit „um … zu" (in order to) nennt man ein Ziel. „Zu" steht vor dem Infinitiv am Ende.\n• Ich lerne, UM die Prüfung ZU BESTEHEN.\n• Bei trennbaren Verben steht „zu" in der Mitte: aufstehen → aufZUstehen', ['Ich lerne jeden Abend, um die Prüfung zu bestehen. (in order to pass)', 'Tom stellt drei Wecker, um pünktlich aufzustehen. (to get up on time)', 'Amira spart Geld, um in Rom zu studieren. (to study in Rome)']),
			exercises: [
				fill('Tom lernt jetzt Polnisch, _____ Mareks Mutter zu verstehen. Sie redet noch mehr als er! (in order to)', 'um', 'Wozu lernt er Polnisch? Das Ziel beginnt mit „um", und vor dem Infinitiv steht „zu": um sie zu verstehen.'),
				fill('Marek nimmt zwei Rucksäcke mit, um für die Party _____. (einkaufen)', 'einzukaufen', '„Einkaufen" ist trennbar, und „zu" steht zwischen den Teilen. Bei „kaufen" steht es davor: um Brot zu kaufen.'),
				choose('Um zwölf gehen alle in die Mensa (canteen), _____.', 'um zu essen', ['für zu essen', 'um essen', 'zu um essen'], 'Ein Ziel braucht zwei Wörter, „um" und „zu". „Für" steht nur vor einem Nomen: für das Essen.'),
				order('Bei Amira zu Hause läuft immer der Fernseher. Erklär, warum sie jeden Tag in die Bibliothek geht:', 'Sie | braucht | Ruhe, | um | zu | lernen.'),
				spot('Lena macht abends ihr Handy aus, um besser [zuschlafen].', 'zu schlafen', 'Nur bei trennbaren Verben steckt „zu" im Wort: um schnell einzuschlafen. „Schlafen" hat keine zwei Teile, also steht „zu" allein davor.'),
				isTrue('Im Wort „anzurufen" steht „zu" mitten im Verb.', '„Anrufen" ist trennbar: Ich rufe an. Deshalb kommt „zu" zwischen „an" und „rufen", wie bei „mitzukommen".')
			]
		},
		{
			type: 'mixed', title: 'In der Studienberatung', minutes: 5, topic: 'Studienberatung',
			teach: dialog('Physik um acht', [
				['Beraterin', 'Guten Tag! Was möchten Sie studieren?', 'Hello! What would you like to study?'],
				['Student', 'Physik. Was muss ich tun, um im Oktober anzufangen?', 'Physics. What do I have to do to start in October?'],
				['Beraterin', 'Sie müssen sich bis Juli einschreiben. Die Vorlesungen beginnen um acht Uhr.', 'You have to enrol by July. The lectures start at eight o\'clock.'],
				['Student', 'Um acht? Haben Sie auch etwas, das später beginnt?', 'At eight? Do you have anything that starts later?']
			]),
			exercises: [
				fill('Das Semester beginnt im Oktober, aber man muss sich schon im Juli _____. (to enrol)', ['einschreiben', 'immatrikulieren', 'anmelden'], 'Früher hat man seinen Namen in ein Buch geschrieben, daher „ein-schreiben". Formell heißt es auch „sich immatrikulieren".'),
				choose('Der Professor sagt: „Schreiben Sie bis März eine Hausarbeit!" Was ist das hier?', 'a term paper', ['a letter home', 'a cleaning plan', 'a job application'], 'An der Uni ist „die Hausarbeit" ein langer Text, den man zu Hause schreibt. Im Alltag ist es auch Putzen und Waschen.'),
				fill('Eine Eins! Das ist die beste _____, die man bekommen kann. (grade)', ['Note', 'Zensur'], 'In Deutschland ist die Eins sehr gut, und hohe Zahlen sind schlecht. In der Musik ist „die Note" ein Zeichen für einen Ton.'),
				isTrue('In einem Seminar diskutiert man mehr als in einer Vorlesung.', 'In der Vorlesung spricht vor allem der Professor, und alle hören zu. Ein Seminar ist kleiner, und jeder kann etwas sagen.'),
				order('Du willst später kranke Hunde und Katzen gesund machen. Frag die Beraterin:', 'Was | muss | ich | tun, | um | Tiermedizin | zu | studieren?'),
				spot('Die Studentin setzt sich ganz nach vorn, [für] den Professor besser zu hören.', 'um', 'Am Ende steht „zu hören", also beginnt das Ziel mit „um". „Für den Professor" ist höchstens der Kaffee. Andere setzen sich ganz nach hinten, um in Ruhe zu schlafen.')
			]
		},
		{
			type: 'mixed', title: 'Ohne zu lernen', minutes: 5, topic: 'ohne … zu und statt … zu',
			teach: tip('ohne … zu, statt … zu', '• OHNE … ZU (without doing): Er geht, ohne zu fragen.\n• STATT … ZU oder ANSTATT … ZU (instead of doing): Sie schläft, statt zu lernen.\n• „Zu" steht wie bei „um … zu" vor dem Infinitiv.', ['Karl fährt los, ohne auf die Karte zu schauen. (without looking at the map)', 'Tobias trinkt Kaffee, statt E-Mails zu lesen. (instead of reading e-mails)', 'Lena geht weg, ohne das Licht auszumachen. (without turning off the light)']),
			exercises: [
				fill('Tom redet zwei Stunden, _____ eine Pause zu machen. Wann atmet er? (without)', 'ohne', 'Er macht keine Pause, und genau das sagt „ohne … zu". Auch nicht höflich: gehen, ohne Tschüss zu sagen.'),
				fill('Marek hat morgen Prüfung und kocht, _____ zu lernen. (instead of)', ['statt', 'anstatt'], 'Er macht A und nicht B: Das sagt „statt … zu" oder, ein bisschen länger, „anstatt … zu". Gesünder ist es, zu laufen, statt zu fahren.'),
				choose('Amira hat die Prüfung bestanden, ohne viel zu lernen. Was bedeutet das?', 'She passed without much study.', ['She failed without much study.', 'She passed after much study.', 'She studied a lot but failed.'], '„Bestehen" heißt to pass, und „ohne … zu" sagt, was sie nicht gemacht hat. Das Gegenteil von „bestehen" ist „durchfallen".'),
				order('Dein Käse ist schon wieder weg, und Marek sieht sehr satt aus. Beschwere dich (complain) bei Lena:', 'Er | isst | meinen Käse, | ohne | mich | zu | fragen!'),
				spot('Tom steht am Sonntag um sieben vor unserer Tür, ohne vorher [zuanrufen].', 'anzurufen', 'Bei trennbaren Verben steht „zu" nicht vorne, sondern in der Mitte: anzurufen, mitzukommen, aufzustehen.'),
				isTrue('„Sie geht, ohne zu zahlen" bedeutet: Sie geht und zahlt nicht.', '„Ohne … zu" nennt etwas, was nicht passiert. Der Kellner ist dann sicher schneller als sie!')
			]
		}
	]
});
