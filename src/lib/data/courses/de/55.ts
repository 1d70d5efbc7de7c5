/*
 * Defines the chapter on official German: reading notices, using "gemäß", "seitens" and "zwecks"
 * with the right case, and turning noun chains back into sentences with a person and a verb. The
 * order of lessons carries the difficulty, from office vocabulary through the prepositions and a
 * circular dialogue at a counter to whole bureaucratic sentences in plain words. The helpers only
 * turn literals into lesson parts while the module loads, and chapter() combines them into the
 * default export. The grammar topics named at the top are the ones taught by the two tip() calls,
 * so those places should change together.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * Cues in brackets show a base form, not the solution: "(der)" leads to "dem" after "gemäß", which
 * takes the dative, and to "des" after "seitens", which takes the genitive. In spot() the square
 * brackets mark the wrong word, and the next argument replaces exactly that: "[des] vielen
 * Anträge" becomes "der vielen Anträge", because the noun is plural. An answer must fit the whole
 * sentence, so "wenn Sie den Schlüssel _____" accepts both "verlieren" and "verloren haben". The
 * deadline question rests on its times: with Friday midnight as the limit, 23.59 is one minute
 * early and Saturday 0.10 is ten minutes late.
 */
export default chapter({
	number: 55,
	title: 'Amtsdeutsch',
	description: 'Du liest Bescheide ohne Herzklopfen und zerlegst Nomenketten, bis ein Mensch dahinter erscheint.',
	icon: '📜',
	minutes: 30,
	grammarTopics: ['gemäß, seitens, zwecks', 'Nomenketten auflösen'],
	story: {
		character: 'Rafael',
		location: 'München, Kreisverwaltungsreferat',
		scene: 'Zwecks Ausstellung eines Ausweises zieht Rafael die Nummer 612. Aufgerufen wird die 14. Ein alter Herr neben ihm war bei seiner Ankunft noch jung.',
		translation: 'For the purpose of having an ID card issued, Rafael takes number 612. Number 14 is being called. An old gentleman beside him was still young when he arrived.',
		words: [['der Ausweis', 'ID card'], ['ausstellen', 'to issue'], ['aufrufen', 'to call (a number)'], ['der Schalter', 'counter, switch'], ['die Wartenummer', 'queue number'], ['der Stempel', 'stamp']]
	},
	vocabulary: [
		['der Bescheid', 'official notice, decision'],
		['die Genehmigung', 'permit, approval'],
		['zuständig', 'responsible, in charge'],
		['die Gebühr', 'fee'],
		['der Vordruck', 'printed form'],
		['Einspruch einlegen', 'to lodge an objection'],
		['gemäß', 'in accordance with'],
		['seitens', 'on the part of'],
		['zwecks', 'for the purpose of'],
		['fristgerecht', 'on time, by the deadline'],
		['die Bescheinigung', 'certificate, written confirmation'],
		['die Ausnahme', 'exception']
	],
	lessons: [
		{
			type: 'vocab', title: 'Zimmer 304', minutes: 4, topic: 'Auf dem Amt',
			teach: words('Post vom Amt', [['der Bescheid', 'official notice, decision'], ['die Genehmigung', 'permit, approval'], ['zuständig', 'responsible, in charge'], ['die Gebühr', 'fee'], ['der Vordruck', 'printed form'], ['Einspruch einlegen', 'to lodge an objection']]),
			exercises: [
				choose('Das Amt hat über deinen Antrag entschieden und schickt dir einen Brief. Was ist das?', 'ein Bescheid', ['ein Vordruck', 'ein Gutschein', 'ein Einspruch'], 'Der Bescheid sagt offiziell Ja oder Nein. Im Alltag gibt man jemandem „Bescheid", ganz ohne Briefmarke.'),
				fill('„Für Hunde bin ich nicht _____, nur für Katzen. Zimmer 305!" (responsible)', ['zuständig', 'zustaendig', 'verantwortlich'], 'Zuständig ist, zu wessen Aufgaben es gehört. Verantwortlich ist man auch privat, zum Beispiel für den Kuchen im Ofen.'),
				isTrue('Wer mit einem Steuerbescheid nicht einverstanden ist, kann Einspruch einlegen.', '„Einlegen" klingt nach Gurken, ist hier aber amtlich. Ebenso fest ist „Beschwerde einlegen".'),
				choose('Karl möchte auf dem Balkon ein Konzert geben, mit Verstärker. Was braucht er vermutlich?', 'eine Genehmigung', ['eine Quittung', 'eine Vermutung', 'eine Kündigung'], 'Mit einer Genehmigung erlaubt das Amt etwas schriftlich. Das Verb ist „genehmigen": Der Antrag wurde genehmigt.'),
				fill('Für den neuen Pass zahlt man eine _____, für das schlechte Foto auch. (fee)', ['Gebühr', 'Gebuehr', 'Verwaltungsgebühr', 'Verwaltungsgebuehr'], 'Ein Amt verkauft nichts, also hat es keine Preise, sondern Gebühren. Das Adjektiv heißt „gebührenpflichtig", und es steht an Parkplätzen.'),
				order('Der Bescheid nennt dich „Frau Otto Dackel". Kündige dem Amt deinen nächsten Schritt an:', 'Dagegen | werde | ich | Einspruch | einlegen.')
			]
		},
		{
			type: 'mixed', title: 'Gemäß Paragraf drei', minutes: 5, topic: 'gemäß, seitens, zwecks',
			teach: tip('Präpositionen mit Aktentasche', 'Diese Wörter stehen fast nur in amtlichen Texten:\n• GEMÄSS + Dativ: so, wie es dort steht. GEMÄSS DEM Vertrag (in accordance with)\n• SEITENS + Genitiv: von dieser Seite aus. SEITENS DES Amtes (on the part of)\n• ZWECKS + Genitiv, gern ohne Artikel: mit diesem Ziel. ZWECKS Prüfung (for the purpose of)\nIm Alltag reichen „nach", „von" und „um … zu".', ['Gemäß der Hausordnung ist Singen bis 22 Uhr erlaubt. (in accordance with)', 'Seitens der Nachbarn gab es Beschwerden. (on the part of)', 'Otto betrat die Küche zwecks Wurstkontrolle. (for the purpose of)']),
			exercises: [
				fill('Gemäß _____ Mietvertrag darf ich ein Haustier halten. Vom Pony steht dort nichts. (der)', 'dem', '„Gemäß" verlangt den Dativ: gemäß dem Vertrag, gemäß der Regel. Es kann auch dahinter stehen: dem Vertrag gemäß.'),
				fill('Seitens _____ Vermieters gab es keine Einwände gegen den Hund, nur seitens der Katze. (der)', 'des', 'In „seitens" steckt „Seite", und danach steht der Genitiv: seitens des Amtes. Im Alltag sagt man: Der Vermieter ist einverstanden.'),
				choose('„Zwecks Terminabsprache bitten wir um Rückruf." Was sollst du tun?', 'anrufen, um einen Termin auszumachen', ['anrufen, um einen Termin abzusagen', 'warten, bis jemand zurückruft', 'schreiben, warum du nicht kommst'], '„Zwecks" nennt den Zweck, also das Ziel. Freundlicher klingt: Bitte rufen Sie uns an, damit wir einen Termin finden.'),
				spot('Gemäß [der] zwölf Vorschriften an der Wand ist hier nur das Atmen erlaubt.', 'den', 'Viele halten „gemäß" für ein Genitivwort, weil es so ernst klingt. Es hat aber den Dativ, im Plural also „den": gemäß den Regeln.'),
				isFalse('„Zwecks" passt gut in eine Nachricht an deinen besten Freund.', null, '„Treffen wir uns zwecks Pizza?" versteht er zwar, aber er hält es für einen Scherz. Unter Freunden reicht „zum Pizzaessen".'),
				order('Du arbeitest beim Amt und hast nichts gegen das Straßenfest. Schreib es amtlich:', 'Seitens | des | Amtes | bestehen | keine | Bedenken.')
			]
		},
		{
			type: 'mixed', title: 'Der Passierschein', minutes: 5, topic: 'Bescheinigungen',
			teach: dialog('Am Schalter', [
				['Marek', 'Guten Tag! Ich brauche eine Bescheinigung, dass ich fristgerecht hier war.', 'Good morning! I need a certificate saying that I was here by the deadline.'],
				['Beamtin', 'Die stellt nur Schalter 2 aus. Gegen Vorlage einer Bescheinigung von Schalter 1.', 'Only counter 2 issues those. On presentation of a certificate from counter 1.'],
				['Marek', 'Das hier ist Schalter 1. Könnten Sie eine Ausnahme machen und mir gleich beide geben?', 'This is counter 1. Could you make an exception and give me both at once?'],
				['Beamtin', 'Für Ausnahmen ist Schalter 3 zuständig. Der hat heute ausnahmsweise geschlossen.', 'Counter 3 is in charge of exceptions. Today, by way of exception, it is closed.']
			]),
			exercises: [
				fill('Lena war krank, und ihr Chef möchte eine ärztliche _____ sehen. (written confirmation)', ['Bescheinigung', 'Bestätigung', 'Bestaetigung'], 'Ein „Schein" ist hier ein Stück Papier, wie beim Führerschein. „Bescheinigen" heißt etwas schriftlich bestätigen.'),
				choose('Die Frist endet am Freitag um Mitternacht. Wer hat fristgerecht abgegeben?', 'wer am Freitag um 23.59 Uhr fertig war', ['wer am Samstag um 0.10 Uhr fertig war', 'wer am Freitag um eine Verlängerung bat', 'wer am Samstag eine gute Ausrede hatte'], '„Fristgerecht" heißt, dass man die Frist einhält. Ebenso gebaut: termingerecht, kindgerecht, artgerecht.'),
				fill('Hunde sind im Museum verboten, aber für Otto machte die Direktorin eine _____. (exception)', 'Ausnahme', 'Wer eine Ausnahme macht, nimmt jemanden von der Regel aus. Das Adverb lautet „ausnahmsweise".'),
				isTrue('„Gegen Vorlage Ihres Ausweises" bedeutet: wenn Sie Ihren Ausweis zeigen.', '„Gegen" steht hier für einen Tausch, nicht für einen Kampf. Genauso: gegen Gebühr, gegen Quittung.'),
				spot('Bitte reichen Sie den Antrag [fristlos] ein, also spätestens am 31. März.', 'fristgerecht', '„Fristlos" heißt ganz ohne Frist, so wird man nach einem Diebstahl entlassen. Wer die Frist einhält, ist fristgerecht.'),
				order('Der Schalter hat seit einer Minute geschlossen, und dein Flug geht morgen. Bitte höflich:', 'Könnten | Sie | vielleicht | eine | Ausnahme | machen?')
			]
		},
		{
			type: 'mixed', title: 'Ketten sprengen', minutes: 5, topic: 'Nomenketten auflösen',
			teach: tip('Wer tut was?', 'Ämter reihen gern Nomen aneinander: die Beantragung der Verlängerung der Genehmigung. So löst du die Kette:\n1. Lies VON HINTEN: Es gibt eine Genehmigung. Sie soll länger gelten. Das wird beantragt.\n2. Mach aus den Nomen auf -ung wieder VERBEN: beantragen, verlängern.\n3. Setz eine PERSON ein: SIE beantragen, dass die Genehmigung VERLÄNGERT wird.\nBeim Schreiben genügt oft eine Frage: Wer tut was?', ['Amtlich: Die Entrichtung der Gebühr erfolgt bar. Einfach: Sie zahlen bar. (you pay cash)', 'Amtlich: nach Eingang Ihres Schreibens. Einfach: als Ihr Brief ankam. (when your letter arrived)', 'Amtlich: Es erfolgt eine Prüfung. Einfach: Wir prüfen es. (we are checking it)']),
			exercises: [
				choose('„Nach erfolgter Prüfung Ihrer Unterlagen erhalten Sie Nachricht." Wie sagt es ein Mensch?', 'Wir lesen alles und melden uns dann.', ['Lesen Sie alles und melden Sie sich.', 'Wir melden uns und lesen dann alles.', 'Sie werden geprüft und lesen es dann.'], 'Das Amt prüft zuerst, dann schreibt es. Im Original fehlt jede Person, deshalb klingt es so kalt.'),
				fill('Amtlich: „Die Reinigung der Treppe erfolgt montags." Einfach: „Montags wird die Treppe _____." (Verb zu „Reinigung")', 'gereinigt', 'Das Verb steckt schon im Nomen: reinigen, die Reinigung. „Erfolgen" ist dann überflüssig.'),
				fill('Amtlich: „bei Verlust des Schlüssels". Einfach: „wenn Sie den Schlüssel _____". (Verb zu „Verlust")', ['verlieren', 'verloren haben'], '„Bei" mit einem Nomen ist oft ein versteckter Wenn-Satz. Genauso: bei Regen, wenn es regnet.'),
				isFalse('„Die Verhinderung der Schließung des Schwimmbads" heißt: Das Schwimmbad wird geschlossen.', null, 'Lies von hinten: Das Bad sollte schließen, und jemand verhindert es. Du kannst die Badehose also einpacken.'),
				spot('Die Prüfung [des] vielen Anträge dauert zurzeit etwa vier Wochen.', 'der', '„Anträge" ist Plural, und im Genitiv Plural heißt es „der". Bei einem einzigen wäre es: die Prüfung des Antrags.'),
				order('„Es erfolgt umgehend eine Bearbeitung Ihres Antrags." Sag es in einem warmen, kurzen Satz:', 'Wir | kümmern | uns | sofort | darum.')
			]
		}
	]
});
