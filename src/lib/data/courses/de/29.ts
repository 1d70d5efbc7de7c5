/*
 * Builds the chapter on art and adjective endings as plain data and hands it to chapter() once,
 * when the module loads; the result is the default export. Four lessons run from words to endings,
 * then to a museum dialogue and finally to writing a review. Each lesson pairs one teach block
 * with six exercises, and the exercises lean on it, so a change to a rule or a dialogue line has
 * to be carried through to the questions below it. The endings explained in the second lesson are
 * used again in the third and fourth, which makes the lesson order matter.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * The ten vocabulary pairs are repeated in the first words() call, so edit both lists together. In
 * spot() the brackets hold the wrong word and the second argument replaces just that word: "einen
 * [alter] Käse" with "alten" gives "einen alten Käse". A fill() answer may be an array when
 * several spellings fit, such as "Heißer" and "Heisser". The noun's gender decides the ending:
 * "ein _____ Wochenende" is neuter, so "ganz" becomes "ganzes". The true-or-false question about
 * the chair and the one about the red bicycle both depend on the dialogue, so keep those details
 * in step.
 */
export default chapter({
	number: 29,
	title: 'Kunst und Kultur',
	description: 'Du gehst ins Museum, setzt die richtigen Adjektivendungen und schreibst eine kleine Rezension.',
	icon: '🎭',
	minutes: 25,
	grammarTopics: ['Adjektivendungen', 'Eine Rezension schreiben'],
	story: {
		character: 'Rafael',
		location: 'München, Viktualienmarkt',
		scene: 'Auf dem Viktualienmarkt probiert Rafael bayerischen Käse und frisches Brot. Dann schreibt er eine kurze Rezension: „Ein köstlicher Käse mit sehr schönen Löchern!"',
		translation: 'At the Viktualienmarkt, Rafael tries Bavarian cheese and fresh bread. Then he writes a short review: "A delicious cheese with very beautiful holes!"',
		words: [['der Markt', 'market'], ['die Spezialität', 'speciality'], ['köstlich', 'delicious'], ['frisch', 'fresh'], ['bayerisch', 'Bavarian'], ['die Rezension', 'review']]
	},
	vocabulary: [
		['das Gemälde', 'painting'],
		['die Skulptur', 'sculpture'],
		['die Ausstellung', 'exhibition'],
		['der Künstler / die Künstlerin', 'artist'],
		['die Aufführung', 'performance'],
		['die Premiere', 'premiere, first night'],
		['der Regisseur', 'director (film, theatre)'],
		['die Kritik', 'criticism, critique'],
		['die Rezension', 'review'],
		['der Bestseller', 'bestseller']
	],
	lessons: [
		{
			type: 'vocab', title: 'Ist das Kunst?', minutes: 4, topic: 'Kunst und Kultur',
			teach: words('Kunst und Kultur', [['das Gemälde', 'painting'], ['die Skulptur', 'sculpture'], ['die Ausstellung', 'exhibition'], ['der Künstler / die Künstlerin', 'artist'], ['die Aufführung', 'performance'], ['die Premiere', 'premiere, first night'], ['der Regisseur', 'director (film, theatre)'], ['die Kritik', 'criticism, critique'], ['die Rezension', 'review'], ['der Bestseller', 'bestseller']]),
			exercises: [
				fill('Im Museum gibt es ab Mai eine neue _____ mit Fotos aus den Alpen. (exhibition)', ['Ausstellung', 'Fotoausstellung'], '„Ausstellen" heißt zeigen, und -ung macht daraus ein Nomen. So entsteht auch „die Aufführung" aus „aufführen" (to perform).'),
				choose('Er steht nicht auf der Bühne, aber er sagt allen Schauspielern (actors), was sie tun sollen. Wer ist das?', 'der Regisseur', ['der Maler', 'der Sänger', 'der Reporter'], 'Das Wort kommt aus dem Französischen, und eine Frau heißt „Regisseurin". Die Endung -eur hörst du auch bei „Friseur" und „Ingenieur".'),
				fill('Alle sind nervös, denn heute Abend wird das Stück zum ersten Mal gespielt. Es ist die _____. (first night)', ['Premiere', 'Uraufführung', 'Urauffuehrung', 'Erstaufführung', 'Erstauffuehrung'], 'In „Premiere" steckt das französische Wort für „erste". Danach folgen viele normale Aufführungen.'),
				isTrue('Ein Bestseller ist ein Buch, das sehr viele Leute kaufen.', 'Das Wort kommt aus dem Englischen und sagt nichts über die Qualität. Auch ein schlechtes Buch kann ein Bestseller sein.'),
				spot('[Der] Gemälde hängt schief, und niemand merkt es.', 'Das', '„Gemälde" ist neutral: das Gemälde. Viele Nomen mit Ge- am Anfang sind es auch: das Gemüse, das Gebäude.'),
				order('Tom will sich im Park auf einen großen Stein setzen, und die Künstlerin schaut schon böse. Warne ihn:', 'Vorsicht, | das | ist | eine | moderne | Skulptur!')
			]
		},
		{
			type: 'mixed', title: 'Ein alter Käse', minutes: 5, topic: 'Adjektivendungen',
			teach: tip('Die Endungen', '• Nach „der, die, das" ist das Adjektiv kurz: der altE Film, die altE Kirche, das altE Bild. Im Akkusativ maskulin und im Dativ endet es auf -en: Ich sehe den altEN Film, in dem altEN Film.\n• Nach „ein" zeigt das Adjektiv das Genus selbst: ein altER Film, ein altES Bild.\n• Ohne Artikel ist es genauso: altER Käse, frischES Brot. Im Dativ: mit altEM Käse.\n• Im Plural: schönE Bilder, aber die schönEN Bilder.', ['der gute Kaffee / ein guter Kaffee / guter Kaffee', 'die frische Milch / eine frische Milch / frische Milch', 'das warme Brot / ein warmes Brot / warmes Brot']),
			exercises: [
				fill('Du hast Husten? _____ Tee mit Honig tut jetzt gut. (heiß)', ['Heißer', 'Heisser'], 'Ohne Artikel muss das Adjektiv zeigen, dass „Tee" maskulin ist: der Tee, heißer Tee. „Milch" ist feminin und wird zu „heiße Milch".'),
				fill('Lena wünscht sich zum Geburtstag ein _____ Wochenende ohne Wecker. (ganz)', 'ganzes', '„Ein" verrät das Genus nicht, also tut es das Adjektiv: das Wochenende, ein ganzes Wochenende; der Tag, ein ganzer Tag.'),
				choose('Otto hat die _____ Wurst vom Tisch geholt.', 'große', ['großer', 'großes', 'großen'], 'Nach „die" im Singular reicht ein -e: die große Wurst. Im Plural ist es -en: die großen Würste.'),
				spot('Marek kauft einen [alter] Käse, und die ganze Wohnung riecht danach.', 'alten', '„Kaufen" hat ein Akkusativobjekt, und nach „einen" endet das Adjektiv auf -en: einen alten Käse, einen neuen Schrank.'),
				fill('Wir sitzen in dem _____ Café, in dem Julia und Tobias sich kennengelernt haben. (klein)', 'kleinen', '„Wo?" verlangt hier den Dativ, und nach „dem" endet das Adjektiv immer auf -en: in dem kleinen Café, auf dem alten Sofa.'),
				order('Frau Huber hat Blumen für dich gepflückt (picked). Bedanke dich mit einem Kompliment:', 'Das | sind | wirklich | schöne | Blumen!')
			]
		},
		{
			type: 'mixed', title: 'Im Museum', minutes: 5, topic: 'Im Museum',
			teach: dialog('Die neue Ausstellung', [
				['Amira', 'Wie findest du die neue Ausstellung?', 'What do you think of the new exhibition?'],
				['Rafael', 'Toll! Am besten gefällt mir das große Gemälde mit dem roten Fahrrad.', 'Great! I like the large painting with the red bicycle best.'],
				['Amira', 'Und die moderne Skulptur da hinten? Sie sieht aus wie ein Stuhl.', 'And the modern sculpture at the back? It looks like a chair.'],
				['Rafael', 'Das ist ein Stuhl. Dort sitzt sonst der nette Wärter.', 'That is a chair. It\'s where the nice attendant usually sits.']
			]),
			exercises: [
				fill('Am besten gefällt mir das _____ Gemälde im ersten Saal. Es ist von 1620, und der Hund darauf sieht aus wie Otto! (alt)', 'alte', 'Nach „das" steht nur ein -e: das alte Gemälde. Mit „ein" heißt es: ein altes Gemälde.'),
				choose('Amira steht vor einem Bild und sagt: „Das gefällt mir." Was bedeutet das?', 'She likes it.', ['She has dropped it.', 'She has painted it.', 'She wants to buy it.'], 'Bei „gefallen" ist das Bild das Subjekt: Das Bild gefällt mir. Mehrere Bilder gefallen mir.'),
				fill('Ein Besucher fotografiert eine _____ Skulptur. Es ist aber nur die Heizung (radiator). (modern)', 'moderne', '„Skulptur" ist feminin, und nach „eine" endet das Adjektiv auf -e: eine moderne Skulptur, eine alte Heizung.'),
				isFalse('Rafael sagt: „Das ist ein Stuhl. Dort sitzt sonst der Wärter." Er spricht über ein berühmtes Kunstwerk.', null, 'Der Wärter (attendant) passt auf die Kunst auf und braucht einen Platz zum Sitzen. Es ist also ein ganz normaler Stuhl.'),
				spot('Das Bild mit dem [rotes] Fahrrad hängt gleich neben dem Eingang.', 'roten', 'Nach „mit" steht der Dativ, und nach „dem" endet das Adjektiv auf -en: mit dem roten Fahrrad, mit dem kleinen Hund.'),
				order('Vor dem Museum warten schon hundert Leute. Frag an der Kasse:', 'Wie | lange | läuft | die | neue | Ausstellung?')
			]
		},
		{
			type: 'mixed', title: 'Fünf Sterne für Otto', minutes: 5, topic: 'Rezensionen schreiben',
			teach: tip('So schreibt man eine Rezension', '• Inhalt: Das Buch handelt von … (The book is about …), Die Geschichte spielt in … (The story is set in …)\n• Urteil: Besonders gut gefällt mir … (I especially like …), Ich kann den Film nur empfehlen. (I can only recommend it.)\n• Gute Adjektive machen den Text lebendig: ein spannendER Krimi, eine witzigE Komödie, ein langweiligES Ende', ['Der spannende Krimi handelt von einem klugen Dackel. (is about a clever dachshund)', 'Die Geschichte spielt in einem kleinen Dorf am Meer. (is set in a small village)', 'Die Kritik lobt den jungen Regisseur. (The critics praise the young director.)']),
			exercises: [
				fill('Der Film handelt _____ einem Koch, der plötzlich nichts mehr schmeckt (taste).', 'von', 'Das Thema steht bei „handeln" mit „von" und dem Dativ. Auch erzählen kann man von einem Koch, einer Reise oder einem Hund.'),
				fill('Der Krimi spielt in einem _____ Hotel, und um Mitternacht klingelt plötzlich das Telefon. (leer)', 'leeren', '„Wo spielt er?" In einem Hotel: Das ist Dativ, und nach „einem" endet das Adjektiv immer auf -en.'),
				choose('Eine Zeitung schreibt: „Ich kann dieses Buch nur empfehlen." Was meint sie?', 'Man sollte das Buch lesen.', ['Man findet das Buch nirgends.', 'Man kann das Buch nur leihen.', 'Man versteht das Buch kaum.'], '„Empfehlen" heißt to recommend, und „nur" macht das Lob hier stärker. Auch im Restaurant fragt man: Was empfehlen Sie?'),
				spot('Das ist eine witzige Komödie mit einem [traurig] Ende.', 'traurigen', 'Vor einem Nomen hat das Adjektiv eine Endung, nach „einem" immer -en: mit einem traurigen Ende. Nur nach „sein" hat es keine: Das Ende ist traurig.'),
				isTrue('Eine Rezension sagt, worum es geht und wie man es findet.', 'Zuerst kommt der Inhalt, dann das Urteil. Das Ende verrät man nicht, sonst sind die Leser sauer!'),
				order('Du hast die ganze Nacht gelesen. Schreib den ersten Satz deiner Rezension:', 'Das | ist | ein | sehr | spannender | Krimi.')
			]
		}
	]
});
