/*
 * Builds one chapter of a German course as static data: phone calls, e-mails and subordinate
 * clauses with weil, dass and wenn. The imported helpers run once when the module loads, their
 * results fill teach and exercises, and chapter() receives the finished object, which becomes the
 * default export. Three mixed lessons explain a topic and test it straight away. The closing
 * practice lesson has no teach entry, so its questions lean on the earlier three. Words pass from
 * story and vocabulary into gaps, word tiles and answer choices by plain repetition, so a changed
 * word or gloss has to be followed through by hand.
 */
import { chapter, choose, dialog, fill, isTrue, order, spot, tip } from '$lib/data/authoring';

/**
 * Hints in round brackets do two jobs in fill: an English gloss picks the word, an infinitive asks
 * for a form. With (anrufen), the subject ich and an already printed at the end, the gap takes
 * rufe, not "rufe an". Answer arrays hold other fitting words (weil, da) or spellings without
 * special letters (Gruesse). The wrong options for the formal greeting differ in the ending alone,
 * so the feminine geehrte before Frau is what gets tested. In the dass sentence the bracketed hat
 * is the surplus verb, and the final one belongs there. The 20 minutes is a literal, not the
 * lesson sum 4 + 4 + 5 + 4 = 17.
 */
export default chapter({
	number: 17,
	title: 'Telefon und E-Mail',
	description: 'Du telefonierst, schreibst E-Mails und nennst Gründe mit „weil".',
	icon: '📱',
	minutes: 20,
	grammarTopics: ['Telefonieren', 'E-Mails schreiben', 'Nebensätze: weil, dass, wenn'],
	story: {
		character: 'Rafael',
		location: 'München, Stadtbibliothek',
		scene: 'Rafael ist nervös, weil er die Ausländerbehörde anrufen muss. Danach muss er in der Bibliothek eine formelle E-Mail schreiben, ganz ohne Emojis!',
		translation: 'Rafael is nervous because he has to call the immigration office. After that he has to write a formal e-mail in the library, without any emojis!',
		words: [['anrufen', 'to call, to phone'], ['die E-Mail', 'e-mail'], ['weil', 'because'], ['dass', 'that'], ['wenn', 'if, when'], ['der Termin', 'appointment']]
	},
	vocabulary: [
		['anrufen', 'to call, to phone'],
		['zurückrufen', 'to call back'],
		['besetzt', 'engaged, busy'],
		['das Handy', 'mobile phone'],
		['die Nachricht', 'message'],
		['die E-Mail', 'e-mail'],
		['der Betreff', 'subject (of an e-mail)'],
		['weil', 'because'],
		['dass', 'that'],
		['wenn', 'if, when']
	],
	lessons: [
		{
			type: 'mixed', title: 'Einen Moment, bitte!', minutes: 4, topic: 'Telefonieren',
			teach: dialog('Ein Anruf in der Sprachschule', [
				['Sekretärin', 'Sprachschule am Park, guten Tag!', 'Park Language School, hello!'],
				['Amira', 'Guten Tag, hier ist Amira. Kann ich bitte Herrn Krause sprechen? Es geht um einen Termin.', 'Hello, this is Amira. Could I speak to Mr Krause, please? It\'s about an appointment.'],
				['Sekretärin', 'Einen Moment, ich verbinde Sie.', 'One moment, I\'ll put you through.'],
				['Herr Krause', 'Krause, guten Tag! Ein Termin? Dafür gibt es ein Formular.', 'Krause speaking, hello! An appointment? There\'s a form for that.']
			]),
			exercises: [
				fill('Guten Tag! Kann ich bitte Frau Keller _____? (to speak to)', 'sprechen'),
				choose('Eine Frau am Telefon sagt: „Einen Moment, ich verbinde Sie." Was bedeutet das?', 'She is putting you through.', ['She is calling you back.', 'She is hanging up.', 'She is looking for your number.']),
				fill('Mama, ich habe jetzt keine Zeit. Ich _____ dich heute Abend an! (anrufen)', 'rufe'),
				order('Der Chef ist nicht da. Frag seine Sekretärin:', 'Kann | er | mich | bitte | zurückrufen?'),
				isTrue('„Besetzt" bedeutet am Telefon: Die Person spricht gerade mit anderen Leuten.'),
				fill('Marek hört sein _____ nicht. Es liegt im Kühlschrank! (mobile phone)', ['Handy', 'Smartphone', 'Mobiltelefon', 'Telefon'])
			]
		},
		{
			type: 'mixed', title: 'Formell oder privat?', minutes: 4, topic: 'E-Mails schreiben',
			teach: tip('Vier Teile', '1. Betreff\n2. Anrede: Sehr geehrte Frau … (formell) oder Liebe Lena (privat)\n3. Text\n4. Gruß: Mit freundlichen Grüßen oder Viele Grüße', ['Betreff: Termin am Montag (subject)', 'Sehr geehrter Herr Krause, … Mit freundlichen Grüßen (formal)', 'Lieber Tom, … Viele Grüße (to a friend)']),
			exercises: [
				fill('Lieber Opa, danke für das Paket! Viele _____ von deiner Nora! (greetings)', ['Grüße', 'Gruesse', 'Grüsse']),
				choose('Du schreibst deiner Lehrerin eine formelle E-Mail. Wie beginnst du?', 'Sehr geehrte Frau Keller,', ['Sehr geehrter Frau Keller,', 'Sehr geehrtes Frau Keller,', 'Sehr geehrten Frau Keller,']),
				fill('_____ Marek, wo ist mein Käse? Viele Grüße von Lena. (lieb)', 'Lieber'),
				order('Deine E-Mail an die Bank ist fertig. Schreib den Gruß:', 'Mit | freundlichen | Grüßen'),
				isTrue('Im Betreff steht kurz das Thema der E-Mail.'),
				fill('Sehr _____ Herr Krause, hier ist endlich das Formular! (dear, formal)', 'geehrter')
			]
		},
		{
			type: 'mixed', title: 'Weil, dass, wenn', minutes: 5, topic: 'Nebensätze',
			teach: tip('Das Verb am Ende', 'Nach „weil" (because), „dass" (that) und „wenn" (if, when) steht das Verb am ENDE: Ich rufe an, weil ich Hilfe BRAUCHE.', ['Ich schreibe dir, weil deine Nummer besetzt ist.', 'Marek sagt, dass er in fünf Minuten kommt.', 'Wenn ich Zeit habe, rufe ich dich an.']),
			exercises: [
				fill('Lena geht nicht ans Telefon, _____ sie schläft. (because)', ['weil', 'da']),
				order('Eine Freundin fragt: „Warum rufst du nie an?" Antworte:', 'Weil | mein | Handy | immer | kaputt | ist.'),
				spot('Marek sagt, dass er [hat] schon wieder Hunger hat.', '', 'Nach „dass" steht das Verb nur am Ende, also ist das erste „hat" zu viel. Ohne „dass" steht es vorne: Marek sagt, er hat Hunger.'),
				fill('Ruf mich bitte an, _____ du am Bahnhof bist! (when)', ['wenn', 'sobald']),
				choose('Warum ist Amira nicht im Kurs? Welche Antwort hat die richtige Wortfolge (word order)?', 'Weil sie heute arbeiten muss.', ['Weil sie muss heute arbeiten.', 'Weil sie heute muss arbeiten.', 'Weil muss sie heute arbeiten.']),
				isTrue('„Wenn ich Zeit habe, rufe ich an": Nach dem Komma kommt sofort das Verb.')
			]
		},
		{
			type: 'practice', title: 'Schreib mir!', minutes: 4, topic: 'Kommunikation',
			exercises: [
				fill('Ich kann im Kino nicht telefonieren. Schreib mir eine _____! (message)', ['Nachricht', 'SMS', 'Textnachricht']),
				order('Dein Bruder ruft an, aber du stehst gerade an der Kasse (checkout). Schreib ihm:', 'Ich | rufe | dich | gleich | zurück.'),
				fill('Tom glaubt, _____ drei Grad warm sind. (that)', 'dass'),
				choose('Tom schreibt: „Wenn du willst, komme ich mit." Was bedeutet das?', 'He will come along if you like.', ['He wants you to come along.', 'He will come when you leave.', 'He knows that you are coming.']),
				spot('Ich bin immer nervös, [wann] ich auf Deutsch telefoniere.', 'wenn', '„Wann" fragt nach der Zeit: Wann kommst du? Hier ist keine Frage, also steht „wenn": Ich freue mich, wenn du kommst.'),
				isTrue('Wer „Ruf mich bitte zurück!" schreibt, wartet auf einen Anruf.')
			]
		}
	]
});
