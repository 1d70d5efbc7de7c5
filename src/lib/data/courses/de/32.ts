/*
 * Creates the chapter on money and two-part connectors, a single nested literal given to chapter()
 * and exported as the module's default. Bank words come first, then "zwar … aber", "weder … noch"
 * and "sowohl … als auch", then a dialogue about a bargain, and last "je … desto". Each connector
 * question leaves one half visible so that the learner can work out the other, which means the
 * visible half must survive any rewording. Words missing from the first list, such as "Rabatt",
 * "geizig" and "Versicherung", are introduced by the later teach blocks.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * The dialogue's numbers depend on each other: forty euros paid after sixty per cent off means a
 * full price of 100, so Lena can speak of sixty saved and forty lost. Change one figure and the
 * joke needs the rest recalculated, in German and in English. The choices after "Je größer der
 * Rabatt ist," use the same words in different orders, so only word order is tested: "desto mehr"
 * first, then the verb. In order(), commas and full stops stay attached to their piece, as in
 * "übe,". The strings are single-quoted, so English apostrophes need a backslash.
 */
export default chapter({
	number: 32,
	title: 'Rund ums Geld',
	description: 'Du sparst, gibst Geld aus und verbindest deine Gedanken mit Wörtern, die nur zu zweit auftreten.',
	icon: '💶',
	minutes: 30,
	grammarTopics: ['zwar … aber, weder … noch', 'sowohl … als auch', 'je … desto'],
	story: {
		character: 'Rafael',
		location: 'München, Flohmarkt',
		scene: 'Auf dem Flohmarkt verkauft Rafael alte Fahrradteile. Er will zwar um jeden Euro handeln, aber alle erzählen ihm ihr Leben. Am Abend hat er weder Teile noch Geld.',
		translation: 'At the flea market, Rafael is selling old bicycle parts. He does mean to haggle over every euro, but everyone tells him their life story. By evening he has neither parts nor money.',
		words: [['der Flohmarkt', 'flea market'], ['handeln', 'to haggle, to trade'], ['der Stand', 'stall'], ['gebraucht', 'second-hand'], ['das Kleingeld', 'small change'], ['verschenken', 'to give away']]
	},
	vocabulary: [
		['das Konto', 'account'],
		['das Gehalt', 'salary'],
		['der Kredit', 'loan'],
		['die Schulden', 'debts'],
		['überweisen', 'to transfer'],
		['sich leisten', 'to afford'],
		['ausgeben', 'to spend'],
		['der Rabatt', 'discount'],
		['das Schnäppchen', 'bargain'],
		['die Versicherung', 'insurance'],
		['geizig', 'stingy'],
		['großzügig', 'generous']
	],
	lessons: [
		{
			type: 'vocab', title: 'Am Ende des Geldes', minutes: 4, topic: 'Geld',
			teach: words('Bank und Geld', [['das Konto', 'account'], ['das Gehalt', 'salary'], ['der Kredit', 'loan'], ['die Schulden', 'debts'], ['überweisen', 'to transfer'], ['sich leisten', 'to afford']]),
			exercises: [
				choose('Julia und Tobias wollen ein Haus kaufen, aber es fehlen noch 200 000 Euro. Worum bitten sie die Bank?', 'um einen Kredit', ['um ein Gehalt', 'um ein Stipendium', 'um eine Rechnung'], 'Im Wort steckt das lateinische „credere" (to believe): Die Bank glaubt dir, dass du zahlst. Hoffentlich glaubst du es auch.'),
				fill('Gute Nachrichten von der Chefin! Ab Mai bekomme ich 200 Euro mehr _____. (salary)', ['Gehalt', 'Lohn', 'Monatsgehalt'], '„Das Gehalt" ist Geld und neutral. „Der Gehalt" ist das, was in etwas steckt, zum Beispiel der Zuckergehalt.'),
				isTrue('Wer Schulden hat, muss noch Geld zurückzahlen.', 'Beim Geld steht das Wort im Plural: die Schulden. Der Singular „die Schuld" heißt guilt, und Otto kennt sie nicht.'),
				choose('Deine Vermieterin wohnt in Rom, und du willst die Miete zahlen. Was machst du?', 'Ich überweise das Geld.', ['Ich verdiene das Geld.', 'Ich leihe das Geld.', 'Ich spare das Geld.'], '„Überweisen" schickt Geld von einem Konto zum anderen. Auch Ärzte überweisen: Sie schicken dich zu einer Kollegin.'),
				fill('Am Monatsende ist mein _____ so leer wie unser Kühlschrank nach Mareks Besuch. (account)', ['Konto', 'Bankkonto', 'Girokonto'], 'Das Wort kommt aus dem Italienischen und hat einen besonderen Plural: ein Konto, zwei Konten. Auch aus einem Risiko werden schnell zwei Risiken.'),
				order('Im Schaufenster steht ein Rennrad für 8000 Euro, und Marek hat noch zwölf. Was sagt er?', 'Das | kann | ich | mir | nicht | leisten.')
			]
		},
		{
			type: 'mixed', title: 'Zwar alt, aber gut', minutes: 5, topic: 'Zweiteilige Konnektoren',
			teach: tip('Wörter, die zu zweit kommen', '• ZWAR … ABER (it\'s true … but): Das Rad ist zwar alt, aber es fährt.\n• WEDER … NOCH (neither … nor): Ich habe weder Zeit noch Lust.\n• SOWOHL … ALS AUCH (both … and): Lena mag sowohl Tee als auch Kaffee.\nNach dem ersten Wort wartet man schon auf das zweite.', ['Karl lebt zwar sparsam, aber er ist nicht geizig. (stingy)', 'Amira hat weder Schulden noch Sorgen. (neither debts nor worries)', 'Frau Huber ist sowohl klug als auch großzügig. (generous)']),
			exercises: [
				fill('Die Jacke war _____ teuer, aber sie hält schon seit zehn Jahren. (it\'s true)', 'zwar', '„Zwar" gibt etwas zu, und danach kommt das große Aber: Otto ist zwar klein, aber man hört ihn.'),
				fill('Drei Tage vor dem nächsten Gehalt hat Marek weder Geld _____ etwas zu essen. Er besucht heute Frau Huber.', 'noch', '„Weder" verneint das Erste und „noch" das Zweite, ein „nicht" braucht man nicht mehr: Die Suppe ist weder warm noch salzig.'),
				choose('Tom hat zwei Jobs. Er arbeitet _____ im Café als auch im Kino.', 'sowohl', ['weder', 'zwar', 'entweder'], 'Nur „sowohl" hat den Partner „als auch". Zu „entweder" gehört „oder": entweder im Café oder im Kino.'),
				spot('Das Sofa ist weder bequem [oder] schön, aber es hat nichts gekostet.', 'noch', '„Weder" hat immer „noch" als Partner. „Oder" gehört zu „entweder": entweder bequem oder schön.'),
				isFalse('„Lena kauft weder Schuhe noch Taschen" bedeutet: Sie kauft Schuhe, aber keine Taschen.', null, '„Weder … noch" sagt zweimal nein, also kauft sie beides nicht. Kauft sie beides, heißt es „sowohl … als auch".'),
				order('Dein neues Zimmer hat nur neun Quadratmeter. Erklär, warum du es trotzdem magst:', 'Es | ist | zwar | klein, | aber | sehr hell.')
			]
		},
		{
			type: 'mixed', title: 'Würfel aus Eiern', minutes: 5, topic: 'Sparen und ausgeben',
			teach: dialog('Ein echtes Schnäppchen', [
				['Marek', 'Schau mal, ein Schnäppchen! Ich habe nur vierzig Euro ausgegeben, mit sechzig Prozent Rabatt.', 'Look, a bargain! I only spent forty euros, with a sixty per cent discount.'],
				['Lena', 'Nicht schlecht! Und was ist das?', 'Not bad! And what is it?'],
				['Marek', 'Ein Gerät, das aus runden Eiern eckige macht.', 'A gadget that turns round eggs into square ones.'],
				['Lena', 'Dann hast du nicht sechzig Euro gespart, sondern vierzig verloren.', 'Then you haven\'t saved sixty euros, you\'ve lost forty.']
			]),
			exercises: [
				fill('Im Urlaub habe ich zu viel Geld _____, und jetzt gibt es drei Wochen lang Nudeln. (ausgeben)', 'ausgegeben', 'Bei trennbaren Verben steht ge- in der Mitte: aus-ge-geben, ein-ge-kauft.'),
				choose('Im Mai kostet die Winterjacke statt 200 Euro nur noch 50. Was ist sie jetzt?', 'ein Schnäppchen', ['ein Rabatt', 'ein Kredit', 'ein Gehalt'], '„Schnappen" heißt to snatch: Man greift zu, bevor es andere tun. Der Rabatt ist nur das Geld, das man dabei spart.'),
				fill('Die Tasse hat einen kleinen Fehler. Können Sie mir zehn Prozent _____ geben? (discount)', ['Rabatt', 'Nachlass', 'Preisnachlass', 'Ermäßigung', 'Ermaessigung', 'Ermässigung'], 'Höflich fragen darf man immer. Das Wort ist maskulin: Auf dem Flohmarkt bekommst du vielleicht einen Rabatt.'),
				isTrue('Ein großzügiger Mensch bezahlt im Café auch einmal für seine Freunde.', 'Wer großzügig ist, gibt gern. Geizige Leute zählen dagegen die Zuckerstücke.'),
				spot('Marek hat das Geld nicht gespart, [aber] sofort ausgegeben.', 'sondern', 'Nach „nicht" korrigiert „sondern" den ersten Teil: Das ist nicht Otto, sondern ein Kissen. „Aber" korrigiert nichts: Es ist klein, aber weich.'),
				order('Amira steht an der Kasse und findet ihre Karte nicht. Hilf ihr:', 'Ich | kann | dir | zwanzig | Euro | leihen.')
			]
		},
		{
			type: 'mixed', title: 'Je mehr, desto besser', minutes: 5, topic: 'je … desto',
			teach: tip('Zwei Dinge ändern sich zusammen', '• JE + Komparativ beginnt einen Nebensatz, und das Verb steht am Ende: Je älter Karl WIRD, …\n• DESTO + Komparativ folgt, und direkt danach kommt das Verb: … desto lauter HÖRT er Musik.\n• Statt „desto" kann man „umso" sagen.', ['Je länger Tom redet, desto müder wird Lena. (the longer …, the more tired …)', 'Je teurer das Rad ist, desto wichtiger ist eine Versicherung. (insurance)', 'Je später der Abend, desto schöner die Gäste. (a saying for guests who come late)']),
			exercises: [
				fill('Je mehr ich verdiene, _____ mehr gebe ich aus. Wohin geht das ganze Geld?', ['desto', 'umso', 'um so'], 'Nach „je" mit Komparativ wartet man auf „desto" mit Komparativ: Je kälter es wird, desto kürzer sind Toms Hosen.'),
				fill('Je _____ Marek auf die Pizza wartet, desto hungriger wird er. (lang)', ['länger', 'laenger'], 'Nach „je" steht immer der Komparativ. Viele kurze Adjektive bekommen dabei einen Umlaut: lang, länger; jung, jünger.'),
				choose('Je größer der Rabatt ist, _____', 'desto mehr kaufen die Leute.', ['desto die Leute kaufen mehr.', 'desto kaufen die Leute mehr.', 'desto mehr die Leute kaufen.'], '„Desto" und der Komparativ stehen zusammen auf Platz eins, und dann kommt das Verb: desto mehr kaufen sie.'),
				order('Die Nachbarn fragen müde, warum du jeden Abend Trompete spielst. Antworte ihnen:', 'Je | öfter | ich | übe, | desto besser | spiele | ich.'),
				spot('Je billiger die Schuhe sind, desto [schnell] gehen sie kaputt.', 'schneller', 'Beide Teile brauchen einen Komparativ: je billiger, desto schneller. Nur die teuren Schuhe warten brav im Schrank.'),
				isTrue('„Je mehr Marek kocht, desto voller ist die Spüle" heißt: Kocht er wenig, ist die Spüle leerer.', 'Mit „je … desto" steigen und fallen beide Seiten zusammen. In der Spüle (sink) steht dann das Geschirr.')
			]
		}
	]
});
