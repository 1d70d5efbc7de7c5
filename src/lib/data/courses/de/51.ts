/*
 * Defines chapter 51 as static content about irony and modal particles, built from authoring
 * helpers and exported as the default. Its four lessons alternate between two threads: the first
 * and third teach words for irony and mockery through a word list and a dialogue, while the second
 * and fourth teach particles through tips. The particle lessons depend on their order, since „ja",
 * „doch" and „denn" come first and the last tip then combines „ja" with „wohl". Every lesson
 * closes with an order exercise in which the learner rebuilds a whole sentence that suits the
 * described situation.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * The particle exercises rest on one rule: „denn" belongs in questions, while „ja" suits
 * statements. That is why [ja] after „Wo wohnst du" is replaced by „denn", and why „Es schneit
 * denn!" can serve as a wrong option. isFalse is called with null before its explanation, whereas
 * isTrue takes the explanation directly, so turning one into the other means changing the
 * arguments too. In order, bars separate the pieces and a piece may hold two words: „das jetzt"
 * stays together, which keeps „jetzt das" from being a rival arrangement. Punctuation remains
 * attached to the last piece.
 */
export default chapter({
	number: 51,
	title: 'Ironie und Witz',
	description: 'Du hörst zwischen den Zeilen und lernst die kleinsten Wörter mit der größten Wirkung: doch, halt, eben, wohl, ja.',
	icon: '😏',
	minutes: 30,
	grammarTopics: ['Modalpartikeln', 'Ironie'],
	story: {
		character: 'Rafael',
		location: 'München, Redaktion',
		scene: 'Rafael schreibt jetzt für ein Stadtmagazin. „Das ist ja ein kurzer Text", sagt die Chefin und blättert auf Seite neun. Er bedankt sich.',
		translation: 'Rafael now writes for a city magazine. "Well, this is a short text," says his boss, turning to page nine. He thanks her.',
		words: [['die Redaktion', 'editorial office'], ['das Stadtmagazin', 'city magazine'], ['blättern', 'to leaf, to turn pages'], ['kürzen', 'to shorten, to cut'], ['der Entwurf', 'draft'], ['sich bedanken', 'to say thank you']]
	},
	vocabulary: [
		['die Ironie', 'irony'],
		['der Unterton', 'undertone'],
		['übertreiben', 'to exaggerate'],
		['schlagfertig', 'quick-witted'],
		['die Schadenfreude', 'malicious glee'],
		['sich lustig machen über', 'to make fun of'],
		['das Wortspiel', 'pun'],
		['der Spott', 'mockery'],
		['ernst gemeint', 'meant seriously'],
		['verlegen', 'embarrassed'],
		['der Seitenhieb', 'sideswipe, dig'],
		['beiläufig', 'casual, in passing']
	],
	lessons: [
		{
			type: 'vocab', title: 'Zwischen den Zeilen', minutes: 4, topic: 'Ironie',
			teach: words('Was man meint und was man sagt', [['die Ironie', 'irony'], ['der Unterton', 'undertone'], ['übertreiben', 'to exaggerate'], ['schlagfertig', 'quick-witted'], ['die Schadenfreude', 'malicious glee'], ['sich lustig machen über', 'to make fun of']]),
			exercises: [
				choose('Es hagelt. Lena steht mit der Sonnencreme am Fenster und sagt: „Herrlich, dieser Sommer." Was ist das?', 'Ironie', ['Schadenfreude', 'ein Kompliment', 'ein Vorwurf'], 'Sie sagt das Gegenteil von dem, was sie meint, und alle wissen es. Ohne den Hagel wäre es einfach ein Lob.'),
				fill('„Ich habe dir das schon eine Million Mal gesagt!" – „Du _____. Es war höchstens zwölfmal." (to exaggerate)', ['übertreibst', 'uebertreibst'], 'Wer übertreibt, treibt es zu weit. Das Verb ist untrennbar: Er hat maßlos übertrieben.'),
				isTrue('Ein Angeber fällt in den Brunnen, und du musst kichern (giggle). Das ist Schadenfreude.', 'Man freut sich über den Schaden eines anderen. Das Wort ist so praktisch, dass das Englische es übernommen hat.'),
				choose('„Ihr Hund ist aber dick!" – „Er ist nicht dick, er steht nur sehr nah." Wie ist diese Antwort?', 'schlagfertig', ['nachtragend', 'voreilig', 'umständlich'], 'Wer schlagfertig ist, hat sofort die passende Antwort. Den meisten von uns fällt sie nachts um drei ein.'),
				fill('„Interessante Frisur", sagte meine Schwester. Die Worte waren freundlich, nur der _____ nicht. (undertone)', ['Unterton', 'Ton', 'Tonfall'], 'Der Unterton klingt unter den Worten mit und verrät, was man wirklich denkt. Er kann spöttisch sein, besorgt oder müde.'),
				order('Tom findet deine Gummistiefel zum Anzug zum Schreien komisch. Stell ihn zur Rede:', 'Machst | du | dich | über | mich | lustig?')
			]
		},
		{
			type: 'mixed', title: 'Das ist ja was!', minutes: 5, topic: 'ja, doch, denn',
			teach: tip('Kleine Wörter, viel Gefühl', 'Modalpartikeln ändern nicht den Inhalt, sondern die Haltung. Sie stehen unbetont in der Mitte, nie am Satzanfang:\n• JA: Das wissen wir beide. Oder: Ich staune. Du kennst JA Marek. Das ist JA ein Elefant!\n• DOCH: Denk daran! Ich widerspreche sanft. Das habe ich dir DOCH gesagt. In Bitten klingt es freundlich: Setz dich DOCH!\n• DENN: macht Fragen weicher. Wie heißt du DENN?', ['Du hast ja rote Schuhe an! (surprise)', 'Wir waren doch verabredet! (didn\'t you remember?)', 'Was machst du denn hier? (friendly curiosity)']),
			exercises: [
				choose('Marek macht die Tür auf, und es schneit, im Juni! Was ruft er erstaunt?', 'Es schneit ja!', ['Es schneit denn!', 'Ja schneit es!', 'Es denn schneit!'], '„Ja" in der Satzmitte zeigt Staunen: Du bist ja schon da! „Denn" gehört als Partikel nur in Fragen.'),
				fill('„Ich esse kein Fleisch." – „Aber gestern hast du _____ drei Würste gegessen!" (Partikel, sanfter Widerspruch)', 'doch', '„Doch" erinnert an etwas, was der andere wissen müsste. Genauso: Das ist doch mein Mantel!'),
				spot('Wo wohnst du [ja] jetzt, immer noch bei deinen Eltern?', 'denn', 'In W-Fragen steht „denn", und die Frage klingt gleich freundlicher. „Ja" passt zu Aussagen: Du wohnst ja noch dort!'),
				choose('Wer bittet am freundlichsten herein?', 'Kommen Sie doch herein!', ['Kommen Sie herein!', 'Sie kommen jetzt herein!', 'Herein!'], 'Mit „doch" wird der Befehl zur Einladung. Ebenso: Nehmen Sie doch noch ein Stück!'),
				isFalse('Wenn Lena sagt: „Du weißt ja, dass ich Frühschicht habe", erzählt sie etwas Neues.', null, 'Mit „ja" behandelt sie es als bekannt. Falls du es vergessen hast, ist das jetzt dein Problem.'),
				order('Am Nordpol triffst du zufällig deinen Zahnarzt. Frag ihn erstaunt:', 'Was | machen | Sie | denn | hier?')
			]
		},
		{
			type: 'mixed', title: 'Ernst gemeint?', minutes: 5, topic: 'Witze verstehen',
			teach: dialog('Das Kompliment', [
				['Tom', 'Tolles Hemd, Marek. Gab es das auch in deiner Größe?', 'Great shirt, Marek. Did they have it in your size, too?'],
				['Marek', 'War das ernst gemeint oder ein Seitenhieb?', 'Was that meant seriously or was it a dig?'],
				['Tom', 'Ich habe es nur ganz beiläufig erwähnt. Wirst du jetzt verlegen?', 'I was only mentioning it in passing. Are you getting embarrassed now?'],
				['Marek', 'Kein bisschen. Spott perlt an mir ab. Es ist übrigens dein Hemd.', 'Not a bit. Mockery runs off me like water. It\'s your shirt, by the way.']
			]),
			exercises: [
				fill('„Warum ist die Uhrmacherin so entspannt? Sie hat alle Zeit der Welt!" Das ist ein _____. (pun)', ['Wortspiel', 'Wortwitz'], 'Sie hat keine Eile, und ihr Laden ist voller Uhren. Ein Wortspiel nimmt beide Bedeutungen auf einmal.'),
				choose('Die Chefin lobt ein Team und ergänzt: „Andere Teams kommen ja auch gern pünktlich." Was war der letzte Satz?', 'ein Seitenhieb', ['ein Wortspiel', 'ein Missgeschick', 'eine Ausrede'], 'Der Hieb (blow) kommt von der Seite und trifft jemanden, um den es gar nicht ging. Man „teilt" Seitenhiebe „aus".'),
				fill('Als alle für ihn sangen, wurde der Postbote rot und ganz _____. (embarrassed)', 'verlegen', 'Wer verlegen ist, weiß nicht, wohin mit den Händen. Wer „um keine Antwort verlegen" ist, hat dagegen immer eine.'),
				isTrue('Wer etwas beiläufig erwähnt, tut so, als wäre es nicht wichtig.', 'Die Bemerkung läuft neben dem Gespräch her. „Ach, übrigens, ich heirate morgen", sagte Karl zwischen zwei Brötchen.'),
				spot('Bitte macht euch nicht [von] Karls Hut lustig, darunter wohnt sein Hamster.', 'über', 'Im Englischen steht of, im Deutschen „über" mit Akkusativ: sich lustig machen über den Hut. So ist es auch bei „lachen über".'),
				order('„Ich ziehe auf den Mond", sagt deine Freundin trocken. Du bist unsicher. Frag nach:', 'Hast | du | das jetzt | ernst | gemeint?')
			]
		},
		{
			type: 'mixed', title: 'So ist es halt', minutes: 5, topic: 'halt, eben, wohl',
			teach: tip('Schulterzucken und Vermuten', '• HALT und EBEN: Da kann man nichts machen. Dackel sind HALT stur. „Halt" hört man besonders im Süden, „eben" überall.\n• WOHL: Ich vermute es. Er ist WOHL krank. (probably)\n• Mehrere Partikeln vertragen sich: Das ist JA WOHL ein Witz! Dann ist man empört.\nWer betont, meint etwas anderes: EBEN! heißt „genau", HALT! heißt „stopp".', ['Dann gehen wir eben zu Fuß. (we\'ll just have to walk)', 'Es regnet halt manchmal. (that\'s life)', 'Marek hat den Bus wohl verpasst. (has probably missed)']),
			exercises: [
				fill('Kein Brot mehr da? Dann essen wir _____ Kuchen. (da kann man nichts machen)', ['eben', 'halt'], 'Beide Partikeln zucken mit den Schultern. Genauso: Dann bleiben wir eben zu Hause.'),
				fill('Das Licht ist aus, und niemand öffnet. Sie schlafen _____ schon. (Partikel, Vermutung)', ['wohl', 'sicher', 'bestimmt', 'wahrscheinlich', 'vermutlich'], '„Wohl" zeigt, dass man schließt und nicht weiß. Bei Sicherheit lässt man es weg: Sie schlafen.'),
				choose('„Das Faxgerät ist kaputt. So sind alte Geräte eben." Was drückt „eben" aus?', 'Daran lässt sich nichts ändern.', ['Das ist gerade erst passiert.', 'Das Gerät steht ganz gerade.', 'Darüber bin ich sehr erstaunt.'], 'Als Partikel nimmt „eben" die Sache hin. Als Zeitangabe heißt es „gerade vorhin": Er ist eben gegangen.'),
				isFalse('„Sie ist wohl im Garten" klingt sicherer als „Sie ist im Garten".', null, '„Wohl" macht aus dem Wissen eine Vermutung. Ohne Partikel steht man für den Satz gerade.'),
				spot('Tom friert, aber er trägt trotzdem Shorts. So ist er [denn].', 'halt', 'Hier zuckt man mit den Schultern, also „halt" oder „eben". „Denn" steht als Partikel nur in Fragen.'),
				order('Jemand will dir für einen Apfel zwanzig Euro abnehmen. Sei empört:', 'Das | ist | ja | wohl | ein | Witz!')
			]
		}
	]
});
