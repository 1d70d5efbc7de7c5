import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * Adjective endings follow the word before the gap, so changing an article or a noun changes the
 * answer. Weinen plus d gives weinend, and after "ein" with neuter Kind it becomes weinendes;
 * plural "die" gives lachenden, "das" gives unterschriebene, and a plural with no article gives
 * verlorene. In spot, square brackets enclose the one wrong word and the second argument replaces
 * exactly that: [singend] becomes singende, so the rest of the sentence must already be correct.
 * The isTrue calls put the explanation second, while the isFalse calls pass null there and explain
 * third, so turning one into the other means moving arguments.
 */
export default chapter({
	number: 38,
	title: 'Recht haben',
	description: 'Du gehst vor Gericht, beschwerst dich höflich und machst aus Partizipien Adjektive.',
	icon: '⚖️',
	minutes: 30,
	grammarTopics: ['Partizip I als Adjektiv', 'Partizip II als Adjektiv'],
	story: {
		character: 'Rafael',
		location: 'München, Amtsgericht',
		scene: 'Vor Gericht geht es um ein gestohlenes Rad. Zwei streitende Männer rufen: „Es gehört mir!" Rafael erkennt die reparierte Klingel und damit den Besitzer.',
		translation: 'The court case is about a stolen bike. Two quarrelling men shout: "It belongs to me!" Rafael recognises the repaired bell, and with it the owner.',
		words: [['das Gericht', 'court, dish'], ['stehlen', 'to steal'], ['gehören', 'to belong'], ['die Klingel', 'bell'], ['erkennen', 'to recognise'], ['der Besitzer', 'owner']]
	},
	vocabulary: [
		['die Richterin', 'judge (female)'],
		['die Anwältin', 'lawyer (female)'],
		['die Zeugin', 'witness (female)'],
		['das Urteil', 'verdict, judgement'],
		['die Strafe', 'punishment, penalty'],
		['verklagen', 'to sue'],
		['sich beschweren', 'to complain'],
		['das Bußgeld', 'fine'],
		['gültig', 'valid'],
		['unterschreiben', 'to sign'],
		['die Kündigung', 'notice, termination'],
		['der Schaden', 'damage']
	],
	lessons: [
		{
			type: 'vocab', title: 'Ruhe im Saal!', minutes: 4, topic: 'Vor Gericht',
			teach: words('Wer macht was?', [['die Richterin', 'judge (female)'], ['die Anwältin', 'lawyer (female)'], ['die Zeugin', 'witness (female)'], ['das Urteil', 'verdict, judgement'], ['die Strafe', 'punishment, penalty'], ['verklagen', 'to sue']]),
			exercises: [
				choose('Sie hört beide Seiten an, denkt nach und entscheidet am Ende. Wer ist das?', 'die Richterin', ['die Anwältin', 'die Zeugin', 'die Polizistin'], 'Eine Richterin spricht Recht, sie ist für keine Seite. Beim Fußball gibt es die Schiedsrichterin (referee).'),
				fill('Frau Huber hat den Unfall vom Balkon aus gesehen. Jetzt ist sie die wichtigste _____. (witness)', ['Zeugin', 'Augenzeugin'], 'Eine Zeugin erzählt, was sie gesehen oder gehört hat. Ein Mann ist ein Zeuge, mit -e am Ende.'),
				isTrue('Wer eine Firma verklagt, bringt sie vor Gericht.', 'Das Nomen ist „die Klage". „Klagen" allein heißt auch jammern (to moan): Tom klagt über das Wetter.'),
				choose('Nach drei Stunden stehen alle auf, und die Richterin sagt: „Der Angeklagte (defendant) wird freigesprochen." Was ist das?', 'das Urteil', ['die Strafe', 'der Beweis', 'die Klage'], 'Das Urteil beendet den Prozess. Wer schon vorher urteilt, hat ein Vorurteil.'),
				fill('Tom bekommt seine Kaution nicht zurück. Er fragt eine gute _____ um Rat. (lawyer)', ['Anwältin', 'Anwaeltin', 'Rechtsanwältin', 'Rechtsanwaeltin', 'Juristin'], 'Aus a wird ä: der Anwalt, die Anwältin. Das kennst du vom Arzt und der Ärztin.'),
				order('Otto hat der Richterin die Handschuhe gestohlen. Frag vorsichtig seine Anwältin:', 'Bekommt | er | jetzt | eine hohe | Strafe?')
			]
		},
		{
			type: 'mixed', title: 'Steigende Mieten', minutes: 5, topic: 'Partizip I',
			teach: tip('Was gerade geschieht', 'Aus Infinitiv + d wird ein Adjektiv, und dazu kommt die normale Endung:\n• Mieten, die steigen → STEIGENDE Mieten (rising rents)\n• ein Kind, das lacht → ein LACHENDES Kind (a laughing child)\nDie Person oder Sache tut selbst etwas, und es ist noch nicht vorbei.', ['Die steigenden Mieten machen vielen Sorgen. (rising)', 'Ein schnarchender Zeuge störte den Prozess. (snoring)', 'Bellende Hunde beißen nicht. (a proverb: barking)']),
			exercises: [
				fill('Im Flur saß ein Kind, das weinte. Kürzer: Im Flur saß ein _____ Kind.', 'weinendes', 'Weinen + d + Endung: Nach „ein" zeigt das Adjektiv, dass „Kind" neutral ist. Ein Mann wäre „ein weinender Mann".'),
				fill('Die Richterin wartete, bis die _____ Zuschauer wieder still waren. (lachen)', 'lachenden', 'Im Plural endet das Adjektiv nach „die" auf -en: die lachenden Zuschauer, die wartenden Gäste.'),
				choose('Der Preis für Butter steigt ständig. Wie sagt man es mit einem Partizip?', 'der ständig steigende Preis', ['der ständig gestiegene Preis', 'der ständig steigenden Preis', 'der ständig steigen Preis'], 'Der Preis steigt noch, also Partizip I mit -e nach „der". „Gestiegen" ist er, wenn es vorbei ist.'),
				spot('Die Polizei suchte eine [singend] Diebin und fand sie im Chor.', 'singende', 'Vor einem Nomen braucht auch das Partizip eine Endung: eine singende Diebin, ein singender Dieb.'),
				isFalse('„Ein wartender Anwalt" ist ein Anwalt, auf den jemand wartet.', null, 'Beim Partizip I tut die Person selbst etwas: Der Anwalt wartet. Vielleicht kommt sein Mandant (client) mit Mareks Bus.'),
				order('Mitten im Prozess ertönt laute Samba-Musik aus einer Tasche. Was fragt die Richterin?', 'Wem | gehört | das | klingelnde | Handy?')
			]
		},
		{
			type: 'mixed', title: 'Formular 12b', minutes: 5, topic: 'Sich beschweren',
			teach: dialog('Eine Beschwerde', [
				['Amira', 'Herr Krause, ich möchte mich beschweren. Ich soll ein Bußgeld zahlen, weil mein Rad vor der Schule stand!', 'Herr Krause, I\'d like to complain. I\'ve been told to pay a fine because my bike was outside the school!'],
				['Herr Krause', 'Haben Sie die Beschwerde unterschrieben? Sonst ist sie nicht gültig.', 'Have you signed the complaint? Otherwise it isn\'t valid.'],
				['Amira', 'Ja, dreimal. Und wann wird sie gelesen?', 'Yes, three times. And when will it be read?'],
				['Herr Krause', 'Gelesen? Dafür brauchen Sie Formular 12b.', 'Read? You\'ll need form 12b for that.']
			]),
			exercises: [
				fill('In meinem Hotelbett schläft schon jemand! Ich gehe zur Rezeption und _____ mich. (sich beschweren)', 'beschwere', '„Sich beschweren" ist reflexiv und regelmäßig. Der Grund steht mit „über": Ich beschwere mich über das Zimmer.'),
				choose('Lena hat im Parkverbot geparkt und bekommt Post von der Stadt. Was muss sie zahlen?', 'ein Bußgeld', ['ein Trinkgeld', 'eine Kaution', 'eine Miete'], '„Büßen" heißt für einen Fehler zahlen. Das Trinkgeld zahlt man dagegen gern, nämlich für guten Service.'),
				fill('Ihr Pass ist seit März nicht mehr _____. So kommen Sie nicht nach Brasilien. (valid)', ['gültig', 'gueltig'], 'Was gilt, ist gültig: Diese Karte gilt heute, sie ist gültig. Das Gegenteil ist „ungültig".'),
				isFalse('Wer einen Vertrag unterschreibt, liest ihn nur durch.', null, 'Man schreibt seinen Namen unter den Text, und dann gilt er. Durchlesen sollte man ihn vorher, auch das Kleingedruckte (small print).'),
				spot('Ich beschwere [mir] beim Kellner, denn in meiner Suppe schwimmt ein Knopf.', 'mich', '„Sich beschweren" hat den Akkusativ: ich beschwere mich. Vorher hat man sich meistens geärgert, auch das mit „mich".'),
				order('Der Kunde will schon gehen, aber auf dem Papier fehlt sein Name. Halte ihn auf:', 'Sie | haben | den | Vertrag | noch nicht unterschrieben.')
			]
		},
		{
			type: 'mixed', title: 'Die unterschriebene Kündigung', minutes: 5, topic: 'Partizip II als Adjektiv',
			teach: tip('Was schon geschehen ist', 'Auch das Partizip II wird vor einem Nomen zum Adjektiv:\n• die Kündigung, die unterschrieben ist → die UNTERSCHRIEBENE Kündigung (signed notice)\n• ein Rad, das gestohlen wurde → ein GESTOHLENES Rad (a stolen bike)\nVergleiche: kochendes Wasser (es kocht noch), gekochtes Wasser (es ist fertig).', ['Die unterschriebene Kündigung liegt beim Chef. (signed)', 'Die Versicherung zahlt den entstandenen Schaden. (the damage caused)', 'Frisch gestrichene Bänke sind gefährlich. (freshly painted)']),
			exercises: [
				fill('Bitte schicken Sie uns das _____ Formular bis Freitag zurück. (unterschreiben)', 'unterschriebene', 'Zuerst unterschreibt man, dann schickt man es: Partizip II mit -e nach „das". Ein „unterschreibendes" Formular hätte selbst einen Stift.'),
				fill('Im Fundbüro (lost property office) liegen zwölf _____ Regenschirme. (verlieren)', 'verlorene', 'Die Leute haben sie verloren, also Partizip II. Ohne Artikel endet es im Plural auf -e: verlorene Schirme, gefundene Schlüssel.'),
				choose('Marek mag keine rohen (raw) Eier. Was bestellt er zum Frühstück?', 'ein gekochtes Ei', ['ein kochendes Ei', 'ein gekocht Ei', 'ein gekochte Ei'], 'Das Ei ist fertig, also Partizip II mit Endung. Ein kochendes Ei tanzt noch im heißen Wasser.'),
				order('Ein Nachbar ist rückwärts durch deinen Gartenzaun gefahren. Sag ihm höflich, was du erwartest:', 'Bitte | bezahlen | Sie | den | entstandenen | Schaden.'),
				spot('Am Abend brachte die Polizei das [gestohlen] Fahrrad zurück.', 'gestohlene', 'Zwischen Artikel und Nomen braucht das Partizip eine Endung: das gestohlene Fahrrad, die gestohlene Wurst.'),
				isTrue('„Ein repariertes Rad" ist ein Rad, das jemand repariert hat.', 'Das Partizip II blickt auf etwas Fertiges zurück. Verben auf -ieren haben dabei kein ge-: repariert, kopiert.')
			]
		}
	]
});
