/*
 * Builds one chapter of a German course as plain data: the authoring helpers turn short strings
 * and arrays into teaching blocks and exercises, and the result of chapter() is the default
 * export. A short story and the word list come before four lessons, each pairing one teach block
 * with six exercises. The lessons build on one another: first words for moving house, then the
 * genitive with articles and nouns, then a flat viewing that reuses it, and finally prepositions
 * that take the same genitive. Explanations are in German, while glosses and translations are in
 * English.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * The first six vocabulary pairs are repeated in the first lesson's words(), so edit both places
 * together; the other six turn up in later lessons. In fill, a list holds the accepted answers, as
 * with Trotz and Ungeachtet, and the blank opens that sentence, hence the capital. In choose, the
 * right answer precedes the wrong ones, and each wrong one should break one rule: "meines Bruder"
 * lacks the noun's -s, "meinem Bruder" is dative, "meinen Bruders" has the wrong article ending.
 * In spot, brackets mark the mistake and the next argument corrects it: [Haus] becomes Hauses
 * after "des".
 */
export default chapter({
	number: 33,
	title: 'Ankommen',
	description: 'Du ziehst um, lebst dich ein und benutzt den Genitiv, auch nach „wegen" und „trotz".',
	icon: '🏘️',
	minutes: 30,
	grammarTopics: ['Genitiv', 'wegen, trotz, während, innerhalb'],
	story: {
		character: 'Rafael',
		location: 'München, Hauptbahnhof',
		scene: 'Rafael holt seine Cousine aus Brasilien ab. Trotz des Schnees trägt sie Sandalen. „Wegen der Sonne", sagt sie und zeigt auf ein Plakat für Mallorca.',
		translation: 'Rafael is picking up his cousin from Brazil. Despite the snow, she is wearing sandals. "Because of the sun," she says, pointing at a poster for Majorca.',
		words: [['der Bahnsteig', 'platform'], ['abholen', 'to pick up'], ['die Cousine', 'cousin (female)'], ['winken', 'to wave'], ['das Plakat', 'poster'], ['umarmen', 'to hug']]
	},
	vocabulary: [
		['der Umzug', 'move (to a new home)'],
		['die Heimat', 'home, homeland'],
		['das Heimweh', 'homesickness'],
		['die Behörde', 'authority, public office'],
		['auswandern', 'to emigrate'],
		['sich einleben', 'to settle in'],
		['der Vermieter', 'landlord'],
		['der Mietvertrag', 'tenancy agreement'],
		['die Kaution', 'deposit'],
		['die Nachbarschaft', 'neighbourhood'],
		['der Antrag', 'application (for a permit)'],
		['die Frist', 'deadline, time limit']
	],
	lessons: [
		{
			type: 'vocab', title: 'Dreißig Kisten', minutes: 4, topic: 'Umzug und Heimat',
			teach: words('Gehen und ankommen', [['der Umzug', 'move (to a new home)'], ['die Heimat', 'home, homeland'], ['das Heimweh', 'homesickness'], ['die Behörde', 'authority, public office'], ['auswandern', 'to emigrate'], ['sich einleben', 'to settle in']]),
			exercises: [
				choose('Nora lebt in Lissabon. Wenn im Radio ein Lied aus Dublin läuft, wird sie traurig. Was hat sie?', 'Heimweh', ['Fernweh', 'Halsweh', 'Eifersucht'], '„Das Weh" ist ein altes Wort für Schmerz. Wer zu Hause sitzt und von fremden Ländern träumt, hat dagegen Fernweh.'),
				fill('Beim _____ in den vierten Stock merkten wir, wie viele Bücher Lena besitzt. (move)', ['Umzug', 'Einzug'], '„Umziehen" heißt die Wohnung wechseln, und aus „ziehen" wird „der Zug". Wer sich umzieht, wechselt nur die Kleidung.'),
				isTrue('Wer auswandert, verlässt sein Land, um in einem anderen zu leben.', '„Aus" führt hinaus und „ein" hinein: Im neuen Land ist derselbe Mensch eingewandert.'),
				choose('Amira kennt jetzt den Bäcker, die Nachbarn und jede Abkürzung (shortcut). Was ist passiert?', 'Sie hat sich eingelebt.', ['Sie ist ausgewandert.', 'Sie hat sich verlaufen.', 'Sie ist ausgezogen.'], 'Wer sich einlebt, fühlt sich langsam zu Hause. In einem neuen Job muss man sich erst einarbeiten.'),
				fill('München ist schön, aber Lenas _____ ist Hamburg, mit Hafen und Regen. (home, homeland)', ['Heimat', 'Heimatstadt', 'Zuhause'], 'In „Heimat" steckt „das Heim" (home). Den Plural „Heimaten" hört man selten, obwohl manche Menschen zwei haben.'),
				order('Du bist umgezogen und willst deine neue Adresse melden. Wohin gehst du?', 'Ich | muss | heute noch | zur | Behörde.')
			]
		},
		{
			type: 'mixed', title: 'Die Tür des Hauses', minutes: 5, topic: 'Genitiv',
			teach: tip('Der Genitiv', 'Der Genitiv zeigt, zu wem oder wozu etwas gehört (of the).\n• maskulin und neutral: DES, und das Nomen bekommt -s oder -es: der Name DES VermieterS, die Tür DES HausES\n• feminin und Plural: DER: die Nummer DER Wohnung, die Namen DER Nachbarn\n• Adjektive enden nach dem Artikel auf -en: die Tür des altEN Hauses\n• Namen stehen davor: Lenas Zimmer', ['Die Höhe der Kaution steht im Mietvertrag. (deposit, tenancy agreement)', 'Otto ist der Star der Nachbarschaft. (of the neighbourhood)', 'Am Ende des Tages waren alle Kisten oben. (of the day)']),
			exercises: [
				fill('Die Unterschrift _____ Vermieters kann niemand lesen. (der)', 'des', '„Vermieters" trägt schon das -s des Genitivs, und dazu gehört „des". Zwei Zeichen für einen Kasus: das Auto des Chefs.'),
				fill('Das genaue Alter _____ Nachbarin bleibt ein Geheimnis. (die)', 'der', 'Im Genitiv wird „die" zu „der", und feminine Nomen bekommen keine Endung. „Der Hund der Nachbarin" gehört also einer Frau.'),
				choose('Wem gehört das Klavier im Flur? Es ist das Klavier _____.', 'meines Bruders', ['meines Bruder', 'meinem Bruder', 'meinen Bruders'], 'Artikel und Nomen zeigen den Genitiv beide: meines Bruders. Im Alltag sagt man oft „von meinem Bruder".'),
				spot('Die Farbe des [Haus] gefällt allen, nur der Besitzerin nicht.', 'Hauses', 'Nach „des" bekommt das Nomen eine Endung, und kurze Wörter nehmen gern -es: des Hauses, des Kindes.'),
				isFalse('Der Hund der Freundin meines Bruders gehört meinem Bruder.', null, 'Lies von hinten: Mein Bruder hat eine Freundin, und sie hat den Hund. Zwei Genitive sind erlaubt, bei vier lacht jeder.'),
				order('Eine Umzugskiste riecht stark nach Wurst. Erklär den Helfern, wem sie gehört:', 'Das | ist | die | Kiste | des | kleinen | Dackels.')
			]
		},
		{
			type: 'mixed', title: 'Haben Sie Haustiere?', minutes: 5, topic: 'Wohnungssuche',
			teach: dialog('Die Besichtigung', [
				['Vermieterin', 'Die Kaution beträgt zwei Monatsmieten. Haben Sie Haustiere?', 'The deposit is two months\' rent. Do you have any pets?'],
				['Amira', 'Nein. Nur der Dackel einer Freundin kommt manchmal zu Besuch.', 'No. It\'s just that a friend\'s dachshund sometimes comes to visit.'],
				['Vermieterin', 'Und bellt er viel?', 'And does he bark a lot?'],
				['Amira', 'Nie! Im Moment ist er zum Beispiel ganz still in Ihrer Handtasche.', 'Never! At the moment, for example, he is very quiet in your handbag.']
			]),
			exercises: [
				fill('Beim Einzug zahle ich 1500 Euro _____, und beim Auszug bekomme ich das Geld zurück. (deposit)', ['Kaution', 'Mietkaution'], 'Die Kaution ist eine Sicherheit, falls (in case) etwas kaputtgeht. Wörter auf -ion sind feminin: die Kaution, die Diskussion.'),
				choose('Du unterschreibst ein Papier, in dem Miete, Adresse und Kaution stehen. Was ist das?', 'der Mietvertrag', ['der Lebenslauf', 'der Antrag', 'der Reiseführer'], 'Das letzte Wort gibt die Sache und den Artikel an: ein Vertrag (contract), und zwar für die Miete. Wer eine Stelle bekommt, unterschreibt einen Arbeitsvertrag.'),
				fill('Die Heizung ist seit gestern kalt! Hast du schon den _____ angerufen? (landlord)', ['Vermieter', 'Hauswirt'], '„Vermieten" heißt to let. Die Endung -er zeigt, wer es tut, wie beim Verkäufer und beim Bäcker.'),
				isFalse('Der Mieter bekommt jeden Monat Geld vom Vermieter.', null, 'Es ist umgekehrt: Wer mietet, zahlt, und wer vermietet, bekommt die Miete. Die Silbe ver- dreht auch „kaufen" um: Einer kauft, der andere verkauft.'),
				spot('In unserer [Nachbarnschaft] grüßen sich alle, sogar die Katzen.', 'Nachbarschaft', 'Vor -schaft steht hier die Einzahl ohne n: der Nachbar, die Nachbarschaft. Mit etwas Glück wird daraus eine Freundschaft.'),
				order('Dein Bett ist riesig. Was fragst du den Vermieter bei der Besichtigung?', 'Wie | breit | ist | die | Tür | des | Schlafzimmers?')
			]
		},
		{
			type: 'mixed', title: 'Trotz des Regens', minutes: 5, topic: 'Präpositionen mit Genitiv',
			teach: tip('Wegen, trotz, während, innerhalb', 'Nach diesen Präpositionen steht der Genitiv:\n• WEGEN (because of): wegen des Regens\n• TROTZ (despite): trotz der vielen Treppen\n• WÄHREND (during): während der Fahrt\n• INNERHALB (within): innerhalb eines Monats\nIm Gespräch hört man oft den Dativ (wegen dem Regen), schreib aber lieber den Genitiv.', ['Wegen eines Staus kam der Möbelwagen erst abends. (because of)', 'Während des Umzugs schlief Marek im Kleiderschrank. (during)', 'Der Antrag muss innerhalb der Frist ankommen. (application, deadline)']),
			exercises: [
				fill('_____ der Kälte schläft Tom bei offenem Fenster. (despite)', ['Trotz', 'Ungeachtet'], 'Die Kälte spricht dagegen, und er tut es doch. Mit einem Verb heißt es „obwohl": obwohl es kalt ist.'),
				fill('Wer umzieht, muss sich _____ von wenigen Wochen bei der Behörde melden. (within)', 'innerhalb', 'Die Zeit hat eine Grenze, und man bleibt innen. Ohne Artikel hilft „von": innerhalb von zwei Tagen.'),
				choose('Warum haben die Nachbarn an die Wand geklopft? Wegen _____.', 'des Lärms', ['der Lärm', 'des Lärm', 'den Lärm'], '„Der Lärm" (noise) ist maskulin, also steht im Genitiv „des" und am Nomen ein -s. Im Gespräch sagen viele auch „wegen dem Lärm".'),
				order('Es schüttet, und ihr habt nur ein offenes Auto. Ruf die neue Vermieterin an:', 'Wir | kommen | wegen | des | Regens | erst | morgen.'),
				spot('Wegen [die] vielen Treppen waren alle Helfer nach einer Stunde müde.', 'der', 'Im Genitiv Plural wird „die" zu „der". Trotz der Treppen kamen alle Kisten oben an, nur Marek fehlte.'),
				isTrue('„Trotz ihres Heimwehs bleibt Nora in Lissabon" heißt: Sie hat Heimweh und bleibt doch.', '„Trotz" ist mit „trotzdem" verwandt: Sie hat Heimweh, trotzdem bleibt sie. „Wegen" nennt dagegen einen Grund.')
			]
		}
	]
});
