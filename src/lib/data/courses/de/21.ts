/*
 * Introduces the world of work and the present passive, again as one object built at module load
 * and exported through chapter(). Vocabulary for applications comes first, the passive rule
 * second, and the interview and office lessons then use both, with passive sentences inside their
 * dialogues. Unlike a chapter that ends in a practice or boss lesson, this one gives all four
 * lessons a teach block. Most exercises also carry a closing explanation in German, which states
 * the rule behind the answer and often adds a second example; the order exercises are the
 * exception.
 */
import { chapter, choose, dialog, fill, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * Number agreement drives many passive items: singular Brot takes wird, plural Pakete takes
 * werden, and in "Am Montag [wird] die neuen Computer" the plural subject follows the verb, so
 * position is no guide. Wrong options for the bicycle sentence keep the words but misuse auxiliary
 * or verb form; "wird reparieren" would be future, not passive. Staying until eight instead of six
 * gives 8 - 6 = 2 Überstunden, so times and count must change together. "Meine _____" fits
 * singular and plural, hence Bewerbung and Bewerbungen. The piece "zuerst eine" is joined to rule
 * out another valid order with zuerst after Bewerbung. Story words and vocabulary share no entry
 * here.
 */
export default chapter({
	number: 21,
	title: 'Arbeitswelt',
	description: 'Du bewirbst dich, überstehst das Vorstellungsgespräch und sagst im Passiv, was im Büro passiert.',
	icon: '🏢',
	minutes: 25,
	grammarTopics: ['Passiv Präsens', 'werden + Partizip II'],
	story: {
		character: 'Rafael',
		location: 'München, Autowerk',
		scene: 'Rafael macht eine Werksführung. Hier wird jede Minute ein Auto gebaut und danach genau geprüft. „Und wo werden die Fahrräder gebaut?", fragt er.',
		translation: 'Rafael is on a factory tour. Here a car is built every minute and then carefully tested. "And where are the bicycles built?" he asks.',
		words: [['die Werksführung', 'factory tour'], ['herstellen', 'to manufacture'], ['das Fließband', 'assembly line'], ['die Produktion', 'production'], ['montieren', 'to assemble'], ['die Qualitätskontrolle', 'quality control']]
	},
	vocabulary: [
		['die Bewerbung', 'application'],
		['der Lebenslauf', 'CV'],
		['das Anschreiben', 'cover letter'],
		['das Vorstellungsgespräch', 'job interview'],
		['die Sitzung', 'meeting'],
		['die Abteilung', 'department'],
		['die Überstunden', 'overtime'],
		['kündigen', 'to give notice, to dismiss'],
		['befördern', 'to promote'],
		['die Stelle', 'position, job'],
		['der Kollege', 'colleague (male)'],
		['die Kollegin', 'colleague (female)'],
		['der Chef', 'boss (male)'],
		['die Chefin', 'boss (female)']
	],
	lessons: [
		{
			type: 'vocab', title: 'Der Weg zum Job', minutes: 4, topic: 'Arbeitswelt',
			teach: words('Sich bewerben', [['die Bewerbung', 'application'], ['der Lebenslauf', 'CV'], ['das Anschreiben', 'cover letter'], ['das Vorstellungsgespräch', 'job interview'], ['die Sitzung', 'meeting'], ['die Stelle', 'position, job']]),
			exercises: [
				choose('Was bedeutet „der Lebenslauf"?', 'CV', ['job offer', 'reference', 'contract'], 'Das Wort besteht aus „Leben" und „Lauf" und zeigt deinen Weg bis heute. Auch „das Anschreiben" erklärt sich selbst: Man schreibt eine Firma an.'),
				fill('Letzte Woche habe ich meine _____ an vier Firmen geschickt. Jetzt warte ich auf Post. (application)', ['Bewerbung', 'Bewerbungen', 'Bewerbungsmappe'], 'Das Nomen kommt von „sich bewerben". Viele Verben bilden so ein Nomen auf -ung: einladen, die Einladung.'),
				choose('Eine Firma findet deine Bewerbung gut und will dich kennenlernen. Was kommt jetzt?', 'das Vorstellungsgespräch', ['die Sitzung', 'das Anschreiben', 'der Lebenslauf'], '„Sich vorstellen" heißt sagen, wer man ist, und genau das macht man dort. In einer Sitzung sprechen dagegen Kollegen miteinander.'),
				isTrue('„Ich suche eine Stelle" bedeutet: I am looking for a job.', '„Die Stelle" ist ein Arbeitsplatz in einer Firma. Wer eine halbe Stelle hat, arbeitet nur die halbe Zeit.'),
				order('Tom will im Café arbeiten und fragt dich, was er tun soll. Gib ihm einen Rat:', 'Du | musst | zuerst eine | Bewerbung | schreiben.'),
				fill('Im _____ schreibe ich auf einer Seite, warum ich die richtige Person für die Stelle bin. (cover letter)', ['Anschreiben', 'Bewerbungsschreiben', 'Motivationsschreiben'], 'Es ist ein Brief und beginnt mit „Sehr geehrte". Der Lebenslauf ist dagegen eine Liste: Schule, Arbeit, Sprachen.')
			]
		},
		{
			type: 'mixed', title: 'Hier wird gearbeitet', minutes: 5, topic: 'Passiv Präsens',
			teach: tip('Das Passiv', 'Im Passiv ist wichtig, was passiert, und nicht, wer es macht.\n• werden + Partizip II am Ende: Der Brief WIRD GESCHRIEBEN. (is being written)\n• ich werde, du wirst, er/sie/es wird, wir werden, ihr werdet, sie/Sie werden', ['In dieser Fabrik wird jede Minute ein Auto gebaut. (is built)', 'Um neun Uhr wird Kaffee gekocht. (is made)', 'Die Briefe werden am Abend abgeholt. (are collected)']),
			exercises: [
				fill('In der Bäckerei _____ schon um drei Uhr nachts Brot gebacken. (werden)', 'wird', '„Brot" ist Singular, also „wird". Bei Brezeln heißt es: Sie werden gebacken.'),
				fill('Unsere Bürofenster werden nur einmal im Jahr _____. Danach brauchen alle eine Sonnenbrille! (putzen)', 'geputzt', 'Nach „werden" steht im Passiv das Partizip II, das du aus dem Perfekt kennst: Er hat geputzt, sie werden geputzt.'),
				choose('Rafael repariert das Fahrrad. Wie heißt der Satz im Passiv?', 'Das Fahrrad wird repariert.', ['Das Fahrrad wird reparieren.', 'Das Fahrrad hat repariert.', 'Das Fahrrad ist reparieren.'], 'Das Objekt „das Fahrrad" wird zum Subjekt, und Rafael muss man nicht mehr nennen. „Wird reparieren" ist Futur: Dann muss das Rad selbst arbeiten.'),
				order('Eine Kundin hat gestern geschrieben und ist nervös. Beruhige sie (calm her down):', 'Ihre | E-Mail | wird | heute | beantwortet.'),
				spot('Die Pakete [wird] jeden Morgen von Julia geöffnet.', 'werden', '„Die Pakete" sind Plural und brauchen „werden". Bei einem Paket heißt es: Das Paket wird geöffnet.'),
				isTrue('Im Satz „Der Müll wird abgeholt" steht nicht, wer den Müll abholt.', 'Genau dafür ist das Passiv gut: Die Person ist egal oder unbekannt. Mit „von" kann man sie nennen: Er wird von Otto abgeholt.')
			]
		},
		{
			type: 'mixed', title: 'Erzählen Sie von sich!', minutes: 5, topic: 'Vorstellungsgespräch',
			teach: dialog('Im Vorstellungsgespräch', [
				['Herr Brandt', 'Warum möchten Sie in unserer Abteilung arbeiten?', 'Why would you like to work in our department?'],
				['Bewerberin', 'Weil ich gern plane und gut mit Menschen umgehen kann.', 'Because I like planning and I\'m good with people.'],
				['Herr Brandt', 'Bei uns werden oft Überstunden gemacht. Ist das ein Problem für Sie?', 'People here often work overtime. Is that a problem for you?'],
				['Bewerberin', 'Nein. Aber wird bei Ihnen auch mal Urlaub gemacht?', 'No. But do people here ever go on holiday, too?']
			]),
			exercises: [
				fill('Eigentlich bin ich um sechs fertig, aber heute bleibe ich bis acht. Das sind zwei _____. (overtime)', ['Überstunden', 'Ueberstunden'], '„Über" heißt hier mehr als normal. Am Flughafen hat ein zu schwerer Koffer deshalb Übergewicht.'),
				choose('Herr Brandt fragt: „Warum möchten Sie hier arbeiten?" Welche Antwort ist richtig gebaut?', 'Weil mich die Arbeit interessiert.', ['Weil die Arbeit interessiert mich.', 'Denn mich die Arbeit interessiert.', 'Dass mich die Arbeit interessiert.'], 'Auf „warum" antwortet „weil", und dann steht das Verb am Ende: Weil ich gern plane. Nach „denn" steht es auf Platz zwei.'),
				fill('In meiner _____ arbeiten zwölf Leute, und wir machen Werbung für Schuhe. (department)', 'Abteilung', 'Eine große Firma ist in Abteilungen geteilt. Nomen mit der Endung -ung sind feminin: die Abteilung, die Werbung.'),
				isTrue('Eine Bewerberin möchte eine Stelle bekommen.', 'Sie hat sich beworben, und jetzt muss die Firma Ja sagen. Ein Mann heißt „Bewerber", wie bei „Lehrerin" und „Lehrer".'),
				order('Das Gespräch läuft gut. Frag höflich nach deinem ersten Tag:', 'Wann | kann | ich | bei Ihnen | anfangen?'),
				spot('Ich trage heute einen Anzug, weil ich ein [Vorstellungsgesprech] habe.', 'Vorstellungsgespräch', '„Gespräch" gehört zu „Sprache", und aus a wird ä. Der Trick hilft oft: Man schreibt „Hände", weil es „Hand" heißt.')
			]
		},
		{
			type: 'mixed', title: 'Ein Tag im Büro', minutes: 5, topic: 'Büroalltag',
			teach: dialog('Gute Nachrichten', [
				['Julia', 'Die Sitzung wird auf vier Uhr verschoben.', 'The meeting is being moved to four o\'clock.'],
				['Tobias', 'Schon wieder? Dann mache ich heute Überstunden!', 'Again? Then I\'ll be working overtime today!'],
				['Julia', 'Es gibt einen guten Grund: Unsere Kollegin Pia wird befördert!', 'There\'s a good reason: our colleague Pia is being promoted!'],
				['Tobias', 'Wird da auch Kuchen serviert? Dann bleibe ich gern.', 'Will cake be served? Then I\'m happy to stay.']
			]),
			exercises: [
				fill('Der Chef sitzt noch im Zug. Die Sitzung wird von zwei auf vier Uhr _____. (verschieben)', 'verschoben', '„Verschieben" ist unregelmäßig, und Verben mit ver- haben im Partizip kein ge-: verschoben, vergessen, verloren.'),
				choose('Pia bekommt mehr Geld und leitet ab Mai die Abteilung. Was bedeutet „Pia wird befördert"?', 'She is being promoted.', ['She is being dismissed.', 'She is being interviewed.', 'She is being replaced.'], 'Wer befördert wird, steigt in der Firma auf. Das Nomen ist „die Beförderung", wie „die Kündigung" bei „kündigen".'),
				fill('Mein Chef schreit, und der Kaffee ist kalt. Ich _____ und suche eine neue Stelle! (kündigen)', ['kündige', 'kuendige'], 'Wer kündigt, beendet einen Vertrag (contract). Man kann auch eine Wohnung oder ein Abo kündigen.'),
				isTrue('„Pia wird heute befördert" sagt, was mit Pia passiert, nicht, was sie selbst macht.', 'Im Passiv ist das Subjekt nicht aktiv: Der Chef befördert Pia, also wird Pia befördert.'),
				spot('Am Montag [wird] die neuen Computer geliefert.', 'werden', 'Das Subjekt steht hier hinter dem Verb: „die neuen Computer" sind Plural. Kommt nur einer, dann wird er geliefert.'),
				order('Dein Schreibtisch (desk) steht heute im Flur, und eine Kundin schaut komisch. Erklär es ihr:', 'Unser | Büro | wird | gerade | renoviert.')
			]
		}
	]
});
