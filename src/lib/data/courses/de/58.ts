/*
 * Assembles a chapter on the history of German: loanwords, strong and weak verbs, shifts of
 * meaning, and old case forms that survive in set phrases. It is plain data, evaluated once on
 * import and exported as the return value of chapter, with no state shared beyond that object. The
 * four lessons are independent entries in an array, yet their order carries the teaching, because
 * each teach block introduces the forms its own six exercises then test. The vocabulary list feeds
 * them all: its first half is taught in the opening lesson, and "gedenken" and "bedürfen" wait for
 * the genitive lesson at the end.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * Several verb answers depend on whether the sentence has an object. Lena "hängte" the mirror
 * because she acts on it, while the coat "hing" because it merely was there; adding or dropping an
 * object in such a prompt would change the right answer. The order sentence "Er erschreckte mich,
 * und ich erschrak" shows both patterns together. After "bedarf" the genitive follows the noun's
 * gender: feminine "keiner Erklärung", masculine "keines weiteren Beweises". "Laufe" and "Lauf"
 * are both listed, since the explanation admits the modern form. Spellings like "haengte" and
 * "ueberholt" stand beside their umlaut forms, so any new umlaut answer needs the same pair.
 */
export default chapter({
	number: 58,
	title: 'Sprachgeschichte',
	description: 'Du gräbst in alten Wörtern und findest Formen, die seit Jahrhunderten nicht ausziehen wollen.',
	icon: '🏺',
	minutes: 30,
	grammarTopics: ['Starke und schwache Verben', 'Dativ-e', 'Genitivobjekte'],
	story: {
		character: 'Rafael',
		location: 'München, Staatsbibliothek',
		scene: 'Hinter Glas liegt ein Gebet, das über zwölfhundert Jahre alt ist. Rafael versteht ein Wort, Frau Keller drei. „Keine Sorge", flüstert sie, „ich hatte Vorsprung."',
		translation: 'Behind glass lies a prayer more than twelve hundred years old. Rafael understands one word, Frau Keller three. "Don\'t worry," she whispers, "I had a head start."',
		words: [['die Handschrift', 'manuscript, handwriting'], ['das Gebet', 'prayer'], ['das Jahrhundert', 'century'], ['entziffern', 'to decipher'], ['flüstern', 'to whisper'], ['der Vorsprung', 'head start, lead']]
	},
	vocabulary: [
		['der Ursprung', 'origin'],
		['das Erbe', 'heritage, inheritance'],
		['entlehnen', 'to borrow (a word)'],
		['aussterben', 'to die out'],
		['veraltet', 'obsolete, outdated'],
		['der Buchdruck', 'printing'],
		['das Mittelalter', 'Middle Ages'],
		['der Vorfahr', 'ancestor'],
		['überliefern', 'to hand down'],
		['verwandt', 'related'],
		['gedenken', 'to commemorate'],
		['bedürfen', 'to require, to need']
	],
	lessons: [
		{
			type: 'vocab', title: 'Woher kommt das Fenster?', minutes: 4, topic: 'Herkunft der Wörter',
			teach: words('Wörter haben Eltern', [['der Ursprung', 'origin'], ['das Erbe', 'heritage, inheritance'], ['entlehnen', 'to borrow (a word)'], ['aussterben', 'to die out'], ['veraltet', 'obsolete, outdated'], ['der Buchdruck', 'printing']]),
			exercises: [
				choose('Die Germanen übernahmen von den Römern das Wort „fenestra". Was wurde daraus?', 'das Fenster', ['die Festung', 'das Fernweh', 'die Finsternis'], 'Mit der Sache kam das Wort. Auch Mauer, Straße und Käse haben wir aus dem Lateinischen entlehnt und nie zurückgegeben.'),
				fill('„Fernsprecher" sagt heute kaum noch jemand, das Wort ist _____. (obsolete)', ['veraltet', 'obsolet', 'überholt', 'ueberholt', 'altmodisch'], 'Veraltet ist, was aus dem Gebrauch kommt. Im Wörterbuch bleibt es stehen, wie ein Mantel im Schrank.'),
				isTrue('Der Buchdruck half dabei, dass sich im deutschen Sprachraum eine gemeinsame Schriftsprache verbreitete.', 'Gedruckte Bücher reisten weit, zum Beispiel Luthers Neues Testament von 1522. Wer überall verkaufen will, schreibt so, dass es viele verstehen.'),
				choose('Was ist ein „entlehntes" Wort?', 'eines aus einer anderen Sprache', ['eines ohne festen Artikel', 'eines mit zwei Bedeutungen', 'eines aus einem Gedicht'], '„Entlehnen" ist mit „leihen" verwandt: Man holt sich das Wort beim Nachbarn. Deutsch gab dafür „Kindergarten" her.'),
				fill('Das Wort „Keks" hat seinen _____ im englischen „cakes", der letzte Keks sein Ende in Otto. (origin)', 'Ursprung', 'Dort „entspringt" das Wort, wie ein Fluss an seiner Quelle. Das Adjektiv lautet „ursprünglich".'),
				order('Dein Enkel fragt, wann die Telefonzellen aussterben werden. Korrigiere ihn mit Bedauern:', 'Sie | sind | leider längst | ausgestorben.')
			]
		},
		{
			type: 'mixed', title: 'Stark, schwach, beides', minutes: 5, topic: 'Starke und schwache Verben',
			teach: tip('Die Muskeln der Verben', 'Starke Verben wechseln den Vokal, das ist uralt: singen, SANG, gesungen (wie sing, sang, sung). Schwache nehmen -te. Manche können beides, je nach Bedeutung:\n• Das Bild HING schief. (Zustand) Ich HÄNGTE es gerade. (mit Objekt)\n• Ich ERSCHRAK. Der Hund ERSCHRECKTE mich.\n• Er SCHUF ein Kunstwerk. Er SCHAFFTE die Prüfung.\nManche Starken werden schwach: Aus „buk" wurde meist „backte".', ['Sie bewegte den Arm. Was bewog sie dazu? (moved, induced)', 'Das Paket wog acht Kilo, die Mutter wiegte das Kind. (weighed, rocked)', 'Goethe schuf den „Faust", Tom schaffte nur Seite zehn. (created, managed)']),
			exercises: [
				fill('Um Mitternacht klopfte es dreimal, und wir alle _____ furchtbar. (erschrecken, Präteritum)', 'erschraken', 'Wer selbst Angst bekommt, ist stark: ich erschrak. Wer anderen Angst macht, ist schwach: Du hast mich erschreckt.'),
				fill('Gestern _____ Lena den Spiegel in den Flur, und Otto bellte ihn zwei Stunden an. (hängen)', ['hängte', 'haengte'], 'Sie tut es mit einem Objekt, also schwach: Sie hängte ihn auf. Danach hing er dort, und das ist stark.'),
				choose('Haydn war fleißig. Was tat er in seinem Leben?', 'Er schuf über hundert Sinfonien.', ['Er schuft über hundert Sinfonien.', 'Er schob über hundert Sinfonien.', 'Er schöpfte über hundert Sinfonien.'], 'Wer Neues hervorbringt, „schuf" es. Wer etwas nur bewältigt, „schaffte" es: Ich schaffte drei davon ohne Pause.'),
				spot('Der alte Mantel [hängte] seit Jahren im Schrank und wartete auf die Mode.', 'hing', 'Ein Zustand ohne Objekt nimmt die starke Form: Er hing dort. Wer ihn aufhängt, tut es schwach: Ich hängte ihn auf.'),
				isFalse('Verben wie „singen, sang, gesungen" sind eine moderne Erfindung.', null, 'Der Vokalwechsel ist älter als das Deutsche selbst, deshalb hat ihn auch das Englische. Neue Verben wie „googeln" sind immer schwach.'),
				order('Jemand kam im Bärenkostüm in die Küche, und du bist unschuldig. Erzähl es im Präteritum:', 'Er | erschreckte | mich, | und | ich | erschrak.')
			]
		},
		{
			type: 'mixed', title: 'Toll und billig', minutes: 5, topic: 'Bedeutungswandel',
			teach: dialog('Wörter ziehen um', [
				['Frau Keller', 'Im Mittelalter hieß „toll" verrückt und „billig" so viel wie gerecht.', 'In the Middle Ages, "toll" meant mad and "billig" meant something like fair.'],
				['Tom', 'Dann fuhren meine Vorfahren also gerechte Fahrräder?', 'So my ancestors rode fair bicycles?'],
				['Frau Keller', 'Fahrräder sind aus jener Zeit nicht überliefert, Tom.', 'No bicycles have been handed down to us from that time, Tom.'],
				['Tom', 'Meins schon. Zumindest die Bremsen.', 'Mine has. The brakes at least.']
			]),
			exercises: [
				fill('„Water" und „Wasser", „ten" und „zehn": Englisch und Deutsch sind eng _____. (related)', 'verwandt', 'Wo das Englische ein t hat, steht im Deutschen oft ein z oder ss. Genauso wird p zu pf oder f: apple, Apfel; ship, Schiff.'),
				choose('„Toll" hieß früher verrückt. In welchem Wort steckt diese alte Bedeutung noch?', 'in „Tollwut"', ['in „tolle Idee"', 'in „Toleranz"', 'in „Stollen"'], 'Die Tollwut (rabies) macht Tiere rasend. In Zusammensetzungen überleben alte Bedeutungen oft am längsten.'),
				fill('Meine Uroma schwor, unsere _____ seien Grafen gewesen. Das Erbe besteht aus einem verbogenen Suppenlöffel. (ancestors)', ['Vorfahren', 'Ahnen', 'Vorväter', 'Vorvaeter'], 'Sie sind uns „vorgefahren", also vorausgegangen. Nach uns kommen die Nachfahren.'),
				isTrue('Viele Märchen wurden mündlich überliefert, bevor jemand sie aufschrieb.', '„Überliefern" heißt weitergeben, von einer Generation zur nächsten. Die Brüder Grimm sammelten Märchen ab etwa 1806 und druckten sie ab 1812.'),
				spot('Dieses Lied ist seit dem Mittelalter [überlieferte], nur den Text versteht keiner mehr.', 'überliefert', 'Nach „ist" steht das Partizip ohne Endung. Vor einem Nomen bekommt es eine: das überlieferte Lied.'),
				order('Im Stammbaum deiner Nachbarin steht derselbe Name wie in deinem. Freu dich:', 'Vielleicht | sind | wir | entfernt | verwandt!')
			]
		},
		{
			type: 'mixed', title: 'Zu Hause ist das e', minutes: 5, topic: 'Dativ-e und Genitivobjekt',
			teach: tip('Lebende Fossilien', '• Das DATIV-E: Früher hieß es „dem Manne, im Hause". In festen Wendungen wohnt es noch: zu HausE, im GrundE genommen, im LaufE der Zeit, in diesem SinnE.\n• Das GENITIVOBJEKT: Einige Verben der gehobenen Sprache verlangen den Genitiv: DER Toten GEDENKEN, DER Hilfe BEDÜRFEN, sich EINES Tricks BEDIENEN.\nIm Alltag sagt man: an die Toten denken, Hilfe brauchen, einen Trick benutzen.', ['Im Grunde genommen ist Otto ein höflicher Dieb. (basically)', 'Mareks Fahrrad bedarf dringend einer Reparatur. (is in urgent need of)', 'Wir gedenken heute der Gründerin unserer Schule. (commemorate)']),
			exercises: [
				fill('Im _____ der Jahre wurde aus dem Studenten ein Großvater, aus dem Bart ein Schal. (der Lauf)', ['Laufe', 'Lauf'], 'Die feste Wendung bewahrt das alte Dativ-e: im Laufe der Zeit. Auch „Lauf" ist heute möglich, klingt aber weniger feierlich.'),
				fill('Ein guter Witz bedarf _____ Erklärung, ein schlechter überlebt sie nicht. (kein)', 'keiner', '„Bedürfen" verlangt den Genitiv, und „Erklärung" ist feminin: keiner Erklärung. Im Alltag: Er braucht keine Erklärung.'),
				choose('Wie sagt man „Wir denken feierlich an die Opfer" in einer Rede?', 'Wir gedenken der Opfer.', ['Wir gedenken die Opfer.', 'Wir gedenken an die Opfer.', 'Wir gedenken den Opfern.'], '„Gedenken" nimmt den Genitiv, ohne Präposition. Mit „an" steht nur das einfache „denken".'),
				spot('Nach der Reise war Lena froh, wieder [zum] Hause zu sein, in ihrem eigenen Bett.', 'zu', 'Die Wendung kommt ohne Artikel aus: zu Hause. Das -e am Ende ist der alte Dativ, der fast nur noch in festen Wendungen lebt.'),
				isFalse('„Dieser Plan bedarf der Zustimmung" heißt, dass die Zustimmung schon da ist.', null, '„Bedürfen" heißt brauchen: Die Zustimmung fehlt noch. Verwandt ist „der Bedarf".'),
				order('Die Spuren auf der Torte haben Dackelgröße. Erkläre den Fall feierlich für gelöst:', 'Es | bedarf | keines | weiteren | Beweises.')
			]
		}
	]
});
