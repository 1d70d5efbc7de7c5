/*
 * Defines a chapter that teaches nominal style through the theme of a changing workplace. After
 * the work vocabulary, the second lesson turns verbs into nouns with "beim", "zum" and -ung, the
 * third uses such nouns in an office dialogue, and the fourth replaces whole clauses with a
 * preposition and a noun. That last step needs the earlier ones, because a learner must be able to
 * form the noun before shortening the clause. All content is literal strings handed to the
 * authoring helpers, whose combined result is exported as the module's default.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * Capital letters carry meaning here: the spot item corrects [essen] to "Essen", so the two
 * strings differ only in case and must not be normalised to match. The shortening items keep the
 * meaning while changing the grammar: "Nachdem Tom angekommen war" becomes "Nach seiner Ankunft",
 * with the verb turned into a noun and the subject into a possessive. In the choice about snow,
 * "weil" must map to "wegen"; "trotz" would reverse the logic, since it matches "obwohl". Lists
 * such as Veränderungen, Veraenderungen, Änderungen and Aenderungen combine a synonym with
 * spellings for keyboards without umlauts, so a new umlaut answer needs its plain spelling too.
 */
export default chapter({
	number: 35,
	title: 'Arbeit im Wandel',
	description: 'Du sprichst über Roboter, Homeoffice und Weiterbildung und machst aus Verben Nomen.',
	icon: '🏭',
	minutes: 30,
	grammarTopics: ['Nomen aus Verben', 'Nomen statt Nebensatz'],
	story: {
		character: 'Rafael',
		location: 'München, Messehalle',
		scene: 'Auf der Messe baut ein Roboter in vier Minuten ein Fahrrad. Beim Bremsen fällt das Vorderrad ab. Rafael holt lächelnd sein Werkzeug.',
		translation: 'At the trade fair, a robot builds a bicycle in four minutes. On braking, the front wheel falls off. Smiling, Rafael gets out his tools.',
		words: [['die Messe', 'trade fair'], ['der Roboter', 'robot'], ['das Vorderrad', 'front wheel'], ['bremsen', 'to brake'], ['die Schraube', 'screw'], ['lächeln', 'to smile']]
	},
	vocabulary: [
		['die Digitalisierung', 'digitalisation'],
		['das Homeoffice', 'working from home'],
		['die Weiterbildung', 'further training'],
		['der Fachkräftemangel', 'shortage of skilled workers'],
		['die Branche', 'industry, sector'],
		['selbstständig', 'self-employed, independent'],
		['die Entscheidung', 'decision'],
		['die Veränderung', 'change'],
		['ersetzen', 'to replace'],
		['die Entlassung', 'dismissal'],
		['der Betriebsrat', 'works council'],
		['die Schicht', 'shift']
	],
	lessons: [
		{
			type: 'vocab', title: 'In Hausschuhen zur Arbeit', minutes: 4, topic: 'Neue Arbeitswelt',
			teach: words('So ändert sich die Arbeit', [['die Digitalisierung', 'digitalisation'], ['das Homeoffice', 'working from home'], ['die Weiterbildung', 'further training'], ['der Fachkräftemangel', 'shortage of skilled workers'], ['die Branche', 'industry, sector'], ['selbstständig', 'self-employed, independent']]),
			exercises: [
				choose('Julia trägt heute Hausschuhe, und auf ihrer Tastatur (keyboard) sitzt die Katze. Wo arbeitet sie wohl?', 'im Homeoffice', ['in der Fabrik', 'im Großraumbüro', 'auf der Messe'], 'Das Wort klingt englisch, aber the Home Office ist in London ein Ministerium. Ein ähnlicher Fall ist „das Handy".'),
				fill('Karl ist achtzig und neugierig: Am Samstag macht er eine _____ für DJs. (further training)', ['Weiterbildung', 'Fortbildung'], '„Bildung" ist education, und „weiter" heißt, dass sie nach dem Abschluss weitergeht. Man sagt auch „Fortbildung".'),
				isFalse('Bei Fachkräftemangel finden Firmen sehr schnell gute Leute.', null, '„Mangel" heißt, dass etwas fehlt, hier die Fachkräfte (skilled workers). Lena kennt nach fünf Nachtschichten auch den Schlafmangel.'),
				choose('Herr Brandt hat keinen Chef mehr. Er sucht seine Kunden selbst und schreibt ihnen Rechnungen. Was ist er?', 'selbstständig', ['angestellt', 'arbeitslos', 'pensioniert'], 'Wer selbstständig ist, steht auf eigenen Füßen. Auch ein Kind, das sich allein anzieht, ist selbstständig.'),
				fill('Cafés, Hotels, Restaurants: In dieser _____ arbeitet man, wenn andere feiern. (sector)', 'Branche', 'Das Wort kommt aus dem Französischen, wo „branche" ein Ast (branch) ist. Gesprochen klingt es wie „Brangsche".'),
				order('Deine Oma fragt, was die Digitalisierung in deinem Büro verändert hat. Erklär es ihr einfach:', 'Wir | arbeiten | jetzt | ganz ohne | Papier.')
			]
		},
		{
			type: 'mixed', title: 'Beim Arbeiten', minutes: 5, topic: 'Nomen aus Verben',
			teach: tip('Vom Verb zum Nomen', '• Jeder Infinitiv wird mit großem Anfang zum Nomen: arbeiten, DAS ARBEITEN.\n• BEIM + Nomen heißt „während man es tut": beim Arbeiten (while working).\n• ZUM + Nomen nennt den Zweck: ein Tisch zum Arbeiten (for working).\n• Viele Verben haben ein Nomen auf -ung: entscheiden, die ENTSCHEIDUNG (decision).', ['Beim Kochen hört Marek Opern. (while cooking)', 'Zum Nachdenken braucht Frau Keller Kaffee. (for thinking)', 'Die Entscheidung fiel beim Mittagessen. (over lunch)']),
			exercises: [
				fill('Lena singt, während sie duscht. Kürzer gesagt: Sie singt beim _____.', 'Duschen', '„Beim" ersetzt „während", und der Infinitiv wird zum Nomen. Beim Lesen singt sie zum Glück nicht.'),
				fill('Vorsicht, diese Tasse ist nicht _____ Trinken da! Sie ist moderne Kunst.', ['zum', 'fürs', 'fuers'], '„Zum" nennt den Zweck einer Sache. Ein Messer ist zum Schneiden da und ein Sonntag zum Schlafen.'),
				choose('Die Firma hat entschieden, dass freitags alle frei haben. Was feiern die Kollegen?', 'die Entscheidung', ['die Entschiedung', 'die Entschiedenheit', 'die Entscheidnis'], 'An den Stamm „entscheid-" hängt man -ung. „Die Entschiedenheit" gibt es auch, aber so heißt der feste Wille eines Menschen.'),
				spot('Beim [essen] redet Tom noch mehr als beim Telefonieren.', 'Essen', 'In „beim" steckt der Artikel „dem", also folgt ein Nomen, und Nomen schreibt man groß. Auch „zum" und „vom" verraten es dir: zum Essen, vom Essen.'),
				isTrue('„Beim Schwimmen verlor Marek die Badehose" heißt: Er verlor sie, während er schwamm.', '„Beim" zeigt, dass zwei Dinge zur gleichen Zeit geschehen. „Nach dem Schwimmen" wäre es weniger peinlich.'),
				order('Deine Kollegin schüttelt wütend den Drucker. Biete ihr etwas an:', 'Brauchst | du | Hilfe | beim | Drucken?')
			]
		},
		{
			type: 'mixed', title: 'Der neue Kollege', minutes: 5, topic: 'Veränderungen im Betrieb',
			teach: dialog('Ein Roboter im Büro', [
				['Julia', 'Es gibt eine große Veränderung: Ein Roboter bringt uns bald den Kaffee.', 'There\'s going to be a big change: soon a robot will bring us our coffee.'],
				['Tobias', 'Ersetzt er auch Menschen? Gibt es Entlassungen?', 'Will it replace people, too? Will there be dismissals?'],
				['Julia', 'Nein, das hat der Betriebsrat verhindert. Alle behalten ihre Stelle.', 'No, the works council has prevented that. Everyone is keeping their job.'],
				['Tobias', 'Gut. Und wer sagt es der Kaffeemaschine?', 'Good. And who is going to tell the coffee machine?']
			]),
			exercises: [
				fill('Maschinen können viel, aber eine gute Krankenpflegerin können sie nicht _____. (to replace)', 'ersetzen', 'Was ersetzt wird, bekommt einen Ersatz. Daher heißt ein Teil für dein kaputtes Rad „Ersatzteil".'),
				choose('Die Fabrik schließt, und hundert Leute verlieren ihre Stelle. Wogegen kämpfen sie?', 'gegen ihre Entlassung', ['gegen ihre Beförderung', 'gegen ihre Bewerbung', 'gegen ihre Weiterbildung'], '„Lassen" heißt to let, und wer entlassen wird, muss gehen. Auch aus dem Krankenhaus wird man entlassen, und das ist schön.'),
				fill('Ein neues Büro, eine neue Chefin, neue Arbeitszeiten: So viele _____ auf einmal! (changes)', ['Veränderungen', 'Veraenderungen', 'Änderungen', 'Aenderungen'], 'In der Mitte steckt „ander-": Es wird anders. Das Verb ist „verändern", und ein Mensch kann sich auch selbst verändern.'),
				isTrue('Der Betriebsrat spricht in einer Firma für die Angestellten.', 'Die Angestellten wählen ihn selbst. „Der Rat" ist hier eine Gruppe, sonst ist es ein Tipp: Gib mir einen Rat!'),
				spot('Der Betriebsrat hat eine gute [Lösen] für die Nachtschicht gefunden.', 'Lösung', 'Nach „eine gute" kommt ein feminines Nomen, und das endet hier auf -ung: die Lösung. „Das Lösen" ist neutral und meint die Tätigkeit: das Lösen von Rätseln.'),
				order('In der Halle stehen seit heute drei Roboter. Frag die Chefin ganz direkt:', 'Werde | ich | durch | eine | Maschine | ersetzt?')
			]
		},
		{
			type: 'mixed', title: 'Nach dem Abschluss', minutes: 5, topic: 'Nomen statt Nebensatz',
			teach: tip('Kurz und formell', 'Eine Präposition und ein Nomen können einen Nebensatz ersetzen. So schreibt man in Berichten und Verträgen.\n• NACHDEM sie angekommen war → NACH ihrer Ankunft\n• BEVOR die Schicht (shift) beginnt → VOR der Schicht\n• WEIL es schneit → WEGEN des Schnees\n• OBWOHL es regnet → TROTZ des Regens', ['Nach dem Abschluss reiste Amira durch Italien. (after graduating)', 'Vor der Entscheidung schliefen alle eine Nacht. (before deciding)', 'Trotz der Verspätung lachte Marek. (despite being late)']),
			exercises: [
				fill('Bevor ihre Schicht beginnt, trinkt Lena Tee. Kürzer: _____ ihrer Schicht trinkt Lena Tee.', 'Vor', 'Aus „bevor" mit einem Verb wird „vor" mit Nomen und Dativ. So wird „bevor wir essen" zu „vor dem Essen".'),
				fill('Nachdem Tom angekommen war, schlief er ein. Kürzer: Nach seiner _____ schlief er ein.', 'Ankunft', 'Manche Nomen muss man lernen, denn „die Ankommung" gibt es nicht. Zu „abfahren" gehört „die Abfahrt".'),
				choose('„Weil es schneit, fällt der Kurs aus." Welcher Satz sagt dasselbe?', 'Wegen des Schnees fällt der Kurs aus.', ['Trotz des Schnees fällt der Kurs aus.', 'Nach dem Schnee fällt der Kurs aus.', 'Ohne den Schnee fällt der Kurs aus.'], '„Weil" und „wegen" nennen beide einen Grund. „Trotz" gehört zu „obwohl": Der Kurs findet statt, obwohl es schneit.'),
				order('Die Chefin will deinen Bericht sofort, aber dein Magen knurrt (rumbles). Vertröste sie:', 'Ich | schreibe | ihn | nach | dem | Mittagessen.'),
				spot('[Nachdem] dem Studium arbeitete Nora ein Jahr auf einem Schiff.', 'Nach', 'Vor einem Nomen steht die Präposition „nach". „Nachdem" braucht einen ganzen Satz: nachdem sie studiert hatte.'),
				isTrue('„Vor Beginn der Schicht" klingt formeller als „bevor die Schicht anfängt".', 'Viele Nomen machen einen Text kurz, aber auch etwas steif (stiff). Freunden schreibt man besser mit Verben.')
			]
		}
	]
});
