/*
 * Builds a German course chapter on reviewing plays, books and films, and on showing with one
 * modal verb how sure the speaker is. Everything is literal data: the helper calls nested in the
 * argument run first, when the module loads, and chapter() receives their results and supplies the
 * default export. The four lessons build on each other. Words for praise and panning come first,
 * then the scale from "muss" through "dürfte" and "könnte" to "kann nicht", then a gallery
 * dialogue, and last "mag" for conceding and "will" for doubted claims. No state is kept between
 * the calls, but texts in different places depend on each other.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * Vocabulary order matters to the lessons: entries one to six reappear with the same glosses in
 * the first words() call, and the other six turn up in the "Der leere Rahmen" dialogue, so a
 * changed word needs changing there too. Where fill() gets an array, it lists several accepted
 * spellings or synonyms: "dürfte" also as "duerfte", "mitreißend" also as "mitreissend". A new
 * answer with an umlaut or ß needs such a twin, or learners without a German keyboard have no form
 * they can type. isFalse() has null as its second argument, with the explanation third, whereas
 * isTrue() has its explanation second.
 */
export default chapter({
	number: 53,
	title: 'Kritik üben',
	description: 'Du lobst, verreißt und vermutest und sagst mit einem einzigen Modalverb, wie sicher du dir bist.',
	icon: '📚',
	minutes: 30,
	grammarTopics: ['Modalverben der Vermutung', 'mögen und wollen'],
	story: {
		character: 'Rafael',
		location: 'München, Kammerspiele',
		scene: 'Rafael soll ein Stück besprechen, in dem zwei Stunden lang geschwiegen wird. Es dürfte Kunst sein. Sein Nachbar muss es schon kennen, denn er schnarcht.',
		translation: 'Rafael has to review a play in which nobody speaks for two hours. It is probably art. The man next to him must know it already, because he is snoring.',
		words: [['das Stück', 'play, piece'], ['der Vorhang', 'curtain'], ['schnarchen', 'to snore'], ['der Zuschauerraum', 'auditorium'], ['die Garderobe', 'cloakroom'], ['klatschen', 'to clap']]
	},
	vocabulary: [
		['die Inszenierung', 'production, staging'],
		['die Besetzung', 'cast'],
		['fesselnd', 'gripping'],
		['vorhersehbar', 'predictable'],
		['oberflächlich', 'superficial'],
		['verreißen', 'to slate, to tear apart'],
		['zwiespältig', 'mixed, conflicted'],
		['gelungen', 'successful, well done'],
		['bemängeln', 'to find fault with'],
		['der Geschmack', 'taste'],
		['das Meisterwerk', 'masterpiece'],
		['der Rahmen', 'frame']
	],
	lessons: [
		{
			type: 'vocab', title: 'Zwei von fünf Sternen', minutes: 4, topic: 'Kritiken',
			teach: words('Loben und verreißen', [['die Inszenierung', 'production, staging'], ['die Besetzung', 'cast'], ['fesselnd', 'gripping'], ['vorhersehbar', 'predictable'], ['oberflächlich', 'superficial'], ['verreißen', 'to slate, to tear apart']]),
			exercises: [
				choose('Der Butler trägt schwarze Handschuhe, lacht böse und heißt Mordred. Am Ende war es der Butler. Wie ist der Krimi?', 'vorhersehbar', ['tiefgründig', 'fesselnd', 'mehrdeutig'], 'Man sieht das Ende schon vorher. Die Endung -bar sagt, was möglich ist: hörbar, lesbar, vorhersehbar.'),
				fill('Das Buch war so _____, dass ich an meiner Haltestelle vorbeifuhr. Und an den nächsten acht. (gripping)', ['fesselnd', 'spannend', 'packend', 'mitreißend', 'mitreissend'], 'Mit Fesseln (shackles) bindet man Hände und Füße. Ein fesselndes Buch braucht dafür nur hundert Seiten.'),
				isTrue('Hamlet auf Rollschuhen ist eine Frage der Inszenierung, nicht des Textes.', 'Das Stück bleibt, die Regie bringt es auf ihre Weise „in Szene". Ob mit oder ohne Rollschuhe, „sein oder nicht sein" steht noch drin.'),
				choose('„Selbst der Vorhang spielte besser als der Held", schrieb die Zeitung. Was hat sie getan?', 'das Stück verrissen', ['das Stück gelobt', 'das Stück verfilmt', 'das Stück übersetzt'], 'Wer etwas verreißt, lässt kein gutes Haar daran. Das Nomen ist „der Verriss", mit zwei s nach kurzem i.'),
				fill('Die _____ ist großartig, nur der Esel hat seinen Text vergessen. (cast)', 'Besetzung', 'Jede Rolle wird mit jemandem besetzt. Auch eine Telefonleitung kann besetzt sein, dann hört man aber nur Tuten.'),
				order('Der Film zeigt schöne Menschen auf schönen Booten, sonst nichts. Fass deine Kritik zusammen:', 'Das | Drehbuch | bleibt | leider | sehr oberflächlich.')
			]
		},
		{
			type: 'mixed', title: 'Wie sicher bist du?', minutes: 5, topic: 'Vermuten mit Modalverben',
			teach: tip('Die Leiter der Sicherheit', 'Modalverben zeigen auch, wie sicher man ist:\n• MUSS: Ich schließe es, fast sicher. Er MUSS zu Hause sein, es brennt Licht.\n• DÜRFTE: Es ist wahrscheinlich. Sie DÜRFTE um die vierzig sein.\n• KÖNNTE: Es ist möglich. Das KÖNNTE Marek sein.\n• KANN NICHT: Es ist ausgeschlossen. Das KANN NICHT Marek sein, er ist pünktlich.\nFür die Vergangenheit: Sie DÜRFTE es GEWUSST HABEN.', ['Der Film dürfte vielen gefallen. (will probably appeal to many)', 'Das muss der Regisseur sein, er trägt im Dunkeln eine Sonnenbrille. (must be)', 'Die Kritikerin kann das Buch nicht gelesen haben. (can\'t have read)']),
			exercises: [
				choose('Alle Fenster sind dunkel, und im Briefkasten steckt Post von zwei Wochen. Du bist fast sicher. Was sagst du?', 'Sie müssen verreist sein.', ['Sie dürfen verreist sein.', 'Sie können nicht verreist sein.', 'Sie mögen verreisen.'], '„Müssen" zieht einen Schluss aus Beweisen. „Dürfen" im Indikativ wäre eine Erlaubnis: Sie dürfen gehen.'),
				fill('Lenas Flug ist um acht gelandet. Jetzt ist es neun, sie _____ also bald hier sein. (dürfen, wahrscheinlich)', ['dürfte', 'duerfte'], 'Im Konjunktiv II wird aus der Erlaubnis eine Wahrscheinlichkeit: sie darf, sie dürfte. Genauso: Das dürfte reichen.'),
				fill('Das Foto zeigt Otto um zwölf beim Tierarzt. Er _____ die Wurst um zwölf also nicht gestohlen haben. (können)', ['kann', 'könnte', 'koennte'], '„Kann nicht" schließt etwas aus, das Foto ist der Beweis. Endlich hat Otto einmal ein Alibi.'),
				isFalse('„Das dürfte stimmen" klingt sicherer als „Das muss stimmen".', null, '„Dürfte" heißt wahrscheinlich, „muss" fast sicher. Kritiker mögen „dürfte", denn damit irrt man sich eleganter.'),
				spot('Sie spricht perfekt Finnisch, sie muss es jahrelang geübt [sein].', 'haben', '„Üben" bildet das Perfekt mit „haben", und das bleibt auch nach „muss": muss geübt haben. Bei „reisen" steht „sein": muss gereist sein.'),
				order('Zwölf Leute im Frack tragen Geigenkästen in den Bus. Stell eine vorsichtige Vermutung an:', 'Das | dürfte | ein | Orchester | sein.')
			]
		},
		{
			type: 'mixed', title: 'Nach der Vorstellung', minutes: 5, topic: 'Geschmacksfragen',
			teach: dialog('Der leere Rahmen', [
				['Amira', 'Ein leerer Rahmen an der Wand! Was für ein gelungenes Werk über die Einsamkeit.', 'An empty frame on the wall! What an accomplished piece about loneliness.'],
				['Tom', 'Mein Eindruck ist zwiespältig. Zu bemängeln wäre das Fehlen eines Bildes.', 'I have mixed feelings. One might find fault with the absence of a picture.'],
				['Amira', 'Das ist eben Geschmackssache. Angeblich ist es ein Meisterwerk.', 'It\'s just a matter of taste. Supposedly it\'s a masterpiece.'],
				['Wärter', 'Verzeihung, darf ich mal? Das Bild ist aus der Reinigung zurück.', 'Excuse me, may I? The picture is back from the cleaner\'s.']
			]),
			exercises: [
				fill('Die Musik war herrlich, die Handlung ein Unfall. Mein Eindruck ist _____. (mixed)', ['zwiespältig', 'zwiespaeltig', 'gemischt'], 'Etwas spaltet (splits) dich in zwei Teile, und sie streiten. Lockerer sagt man: Ich habe gemischte Gefühle.'),
				choose('„Zu bemängeln sind allein die harten Stühle", schreibt die Kritikerin. Wie fand sie den Abend?', 'sehr gelungen', ['zu vorhersehbar', 'völlig misslungen', 'eher oberflächlich'], '„Bemängeln" heißt einen Mangel (flaw) nennen, und sie nennt nur einen. Er betrifft nicht einmal die Bühne.'),
				fill('Er hat _____ jeden Klassiker gelesen. Dabei hält er „Faust" für ein Buch über Boxen. (supposedly)', ['angeblich', 'vorgeblich', 'vermeintlich'], 'Jemand „gibt es an", aber der Sprecher glaubt es nicht recht. „Anscheinend" heißt dagegen: Es sieht wirklich so aus.'),
				isTrue('Ein Film kann gelungen sein, obwohl ihn kaum jemand gesehen hat.', '„Gelungen" ist das Partizip von „gelingen" und lobt das Werk selbst. Über die Kasse sagt es nichts.'),
				spot('Über [Geschmäcke] lässt sich nicht streiten, über Toms gelbe Krawatte schon.', 'Geschmack', 'In dieser Redensart steht der Singular: Über Geschmack lässt sich nicht streiten. Der scherzhafte Plural heißt „Geschmäcker": Die sind verschieden.'),
				order('Das Werk deines Neffen zeigt dich mit drei Beinen. Sei ein guter Onkel oder eine gute Tante:', 'Das | ist | ein | echtes | Meisterwerk!')
			]
		},
		{
			type: 'mixed', title: 'Das mag ja sein', minutes: 5, topic: 'mag und will',
			teach: tip('Einräumen und zweifeln', '• MAG: Man räumt etwas ein, und dann kommt ein ABER. Der Film MAG teuer gewesen sein, ABER er langweilt. (may have been)\n• WILL: Jemand behauptet etwas über sich selbst, und man zweifelt. Er WILL alles gelesen haben. (claims to have read)\nBeides wirkt fein und etwas giftig, also perfekt für Kritiken.', ['Das mag stimmen, aber es hilft uns nicht. (that may be true)', 'Die Zeugin will einen Wolf gesehen haben. Es war Otto. (claims to have seen)', 'Der Autor mag berühmt sein, komisch ist er nicht. (may be famous)']),
			exercises: [
				fill('Der Wein _____ teuer sein, aber er schmeckt nach Keller. (mögen)', 'mag', '„Mag" gibt dem anderen erst recht, und das „aber" nimmt es wieder weg. Genauso: Das mag sein, aber ich bleibe hier.'),
				fill('Der Angler _____ einen Fisch so groß wie ein Sofa gefangen haben. Fotos gibt es leider nicht. (behauptet es selbst)', 'will', 'Er sagt es über sich, und wir glauben es nicht ganz. Erzählten es andere, hieße es: Er soll ihn gefangen haben.'),
				choose('„Sie will nichts gehört haben." Was heißt das?', 'Sie sagt, sie habe nichts gehört.', ['Sie möchte lieber nichts hören.', 'Sie hat wirklich nichts gehört.', 'Sie hat versprochen wegzuhören.'], 'Nach „will" folgt ein Infinitiv der Vergangenheit, also geht es um eine Behauptung. Mit „will nichts hören" wäre es ein Wunsch.'),
				spot('Das Stück mag alt sein, [denn] es hat bis heute nichts von seinem Witz verloren.', 'aber', '„Mag" räumt etwas ein und bereitet einen Gegensatz vor, also „aber". „Denn" nennt einen Grund, und das Alter hat hier keinen.'),
				isFalse('In „Das mag ja sein" sagt jemand, dass ihm etwas gut gefällt.', null, 'Hier heißt „mag" so viel wie „ist vielleicht". Meistens folgt sofort ein „aber", mit erhobenem Zeigefinger.'),
				order('Dein Freund schwärmt vom schnellen Auto, doch es steht seit März in der Werkstatt. Gib ihm halb recht:', 'Es | mag | schnell | sein, | aber | es | fährt | nicht.')
			]
		}
	]
});
