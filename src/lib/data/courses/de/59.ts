/*
 * Defines a chapter on writing style, covering sentence rhythm, ellipsis and insertions, and
 * exports the result of handing it to chapter. The prose often demonstrates its own topic: the
 * description and the story scene contain dashes and clipped sentences, so smoothing them out
 * would lose the example. Helper calls nested in the lessons array run while the object is being
 * built, before chapter itself is called. The last lesson depends on terms from the first, where
 * "Einschub" and "Gedankenstrich" are taught before learners must place them.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * Punctuation is part of the answers here. The choices about the trumpet-playing neighbour differ
 * mainly in where the dashes stand, so automatic dash clean-up would spoil the question. Square
 * brackets in a spot sentence mark the faulty word; the insertions in the tip use round ones. The
 * test for an insertion is to remove it: "Der Koch – seine Eltern waren beide Clowns –
 * [servieren]" leaves "Der Koch", a singular, hence "serviert". Short replies keep the case of the
 * full sentence, so "Wen?" needs "Den Chef" and "Wem?" needs "Der Nachbarin". In order strings
 * commas stay attached to their piece, as in "war," and "sein,". Apostrophes in single-quoted
 * English need a backslash.
 */
export default chapter({
	number: 59,
	title: 'Die eigene Stimme',
	description: 'Du schreibst kurz. Du schreibst lang. Und du merkst – beim lauten Lesen –, wann dein Text zu atmen beginnt.',
	icon: '🪞',
	minutes: 30,
	grammarTopics: ['Satzrhythmus', 'Ellipse', 'Einschub'],
	story: {
		character: 'Rafael',
		location: 'München, Schreibtisch am Fenster',
		scene: 'Mitternacht. Ein leeres Blatt, ein kalter Kaffee. Rafael streicht zum neunten Mal den ersten Satz – er war, zugegeben, sehr schön – und hört plötzlich sich selbst.',
		translation: 'Midnight. A blank page, a cold coffee. For the ninth time Rafael crosses out the first sentence – admittedly a very beautiful one – and suddenly hears himself.',
		words: [['der Schreibtisch', 'desk'], ['das Blatt', 'sheet, leaf'], ['streichen', 'to delete, to paint'], ['zugegeben', 'admittedly'], ['die Mitternacht', 'midnight'], ['die Kolumne', 'column (in a magazine)']]
	},
	vocabulary: [
		['der Satzbau', 'sentence structure'],
		['der Gedankenstrich', 'dash'],
		['der Einschub', 'insertion, parenthesis'],
		['das Füllwort', 'filler word'],
		['weglassen', 'to leave out'],
		['unverwechselbar', 'unmistakable, distinctive'],
		['die Schreibblockade', 'writer\'s block'],
		['feilen an', 'to polish, to refine'],
		['nachahmen', 'to imitate'],
		['eigenwillig', 'unconventional, self-willed'],
		['knapp', 'concise, scarce'],
		['schwafeln', 'to waffle, to drivel']
	],
	lessons: [
		{
			type: 'vocab', title: 'Streichen, bitte', minutes: 4, topic: 'Eigener Stil',
			teach: words('Werkzeug für Texte', [['der Satzbau', 'sentence structure'], ['der Gedankenstrich', 'dash'], ['der Einschub', 'insertion, parenthesis'], ['das Füllwort', 'filler word'], ['weglassen', 'to leave out'], ['unverwechselbar', 'unmistakable, distinctive']]),
			exercises: [
				choose('„Das ist sozusagen irgendwie eigentlich ganz gut." Was ist hier zu viel?', 'die Füllwörter', ['die Fachbegriffe', 'die Fremdwörter', 'die Sprichwörter'], 'Füllwörter füllen den Satz, aber nicht den Kopf. Nach dem Streichen bleibt: Das ist gut.'),
				fill('Wenn ein Wort nichts beiträgt, kann man es _____. (to leave out)', ['weglassen', 'auslassen', 'streichen'], 'Das Verb ist trennbar: Ich lasse es weg. Bei Rucksäcken und Reden vermisst man das Weggelassene selten.'),
				isTrue('Ein Einschub unterbricht den Satz, ohne seinen Bau zu verändern.', 'Man kann ihn herausnehmen, und der Rest bleibt vollständig. Im Satz „Otto, ein Dackel, schläft" geht das mit „ein Dackel".'),
				choose('Nach zwei Zeilen wissen alle, dass der Brief von Tante Gerda ist. Wie ist ihr Stil?', 'unverwechselbar', ['unverständlich', 'unvermeidlich', 'unverkäuflich'], 'Man kann sie mit niemandem verwechseln. Das liegt am Satzbau, an den Lieblingswörtern und an den getrockneten Blumen im Umschlag.'),
				fill('„Sie öffnete die Tür und sah – nichts." Der Strich in diesem Satz heißt _____ und hält kurz die Luft an. (dash)', 'Gedankenstrich', 'Er gibt dem Leser Zeit für einen Gedanken. Der kürzere Bindestrich verbindet dagegen Wörter: E-Mail, U-Bahn.'),
				order('Deine Kollegin hat siebenmal „eigentlich" auf eine Seite geschrieben. Gib ihr einen Rat:', 'Ich | würde | die | meisten | Füllwörter | weglassen.')
			]
		},
		{
			type: 'mixed', title: 'Kurz. Und dann lang.', minutes: 5, topic: 'Rhythmus und Ellipse',
			teach: tip('Sätze atmen', '• KURZE Sätze machen Tempo oder setzen einen Punkt. Er ging.\n• LANGE Sätze tragen, schildern und verbinden, solange man am Ende noch weiß, wie sie begonnen haben.\n• Der WECHSEL macht die Musik: nach zwei langen ein kurzer. So.\n• Die ELLIPSE lässt weg, was jeder ergänzen kann: Licht aus. Tür zu. Stille.\nDer beste Test ist das laute Lesen.', ['Nebel. Kein Taxi weit und breit. (fog, not a taxi in sight)', 'Lena mag Ordnung, Marek nicht. (Marek doesn\'t)', 'Je länger er redete, desto leerer wurde der Saal. Am Ende blieb Otto. (in the end)']),
			exercises: [
				choose('Welcher Satz ist eine Ellipse?', 'Noch jemand Kuchen?', ['Möchte noch jemand Kuchen?', 'Jemand möchte noch Kuchen.', 'Wer möchte noch Kuchen?'], 'Das Verb fehlt, und trotzdem halten alle den Teller hin. Eine Ellipse funktioniert, wenn jeder das Fehlende ergänzt.'),
				fill('Lena trinkt morgens Tee, Marek _____, denn er hat Kaffee nie gemocht. (too, as well)', ['auch', 'ebenfalls', 'ebenso', 'gleichfalls'], '„Trinkt morgens Tee" muss man nicht wiederholen, ein Wort vertritt den ganzen Rest. Verneint genügt „nicht": Tom nicht.'),
				fill('„Wem gehört der Hund auf meinem Kissen?" – „Der _____ von oben." Mehr musste Lena nicht sagen. (neighbour, female)', 'Nachbarin', 'Auch die kurze Antwort behält den Fall der Frage: Wem? Der Nachbarin. Auf „Wer?" hieße es: die Nachbarin.'),
				spot('„Wen hast du eingeladen?" – „[Der] Chef natürlich, er bringt doch immer Torte mit."', 'Den', 'Auch in der Ellipse gilt der Fall des ganzen Satzes: Ich habe den Chef eingeladen. Auf „Wer kommt?" passt „der Chef".'),
				isFalse('Guter Stil heißt, dass alle Sätze gleich lang sind.', null, 'Dann tickt der Text wie eine Wanduhr, und man schläft ein. Erst der Wechsel hält wach.'),
				order('Im Krimi geht gerade das Licht aus. Schreib einen sehr knappen Satz, der das Schlimmste andeutet:', 'Dann | knarrte | irgendwo | eine | Diele.')
			]
		},
		{
			type: 'mixed', title: 'Vor dem leeren Blatt', minutes: 5, topic: 'Schreiben und überarbeiten',
			teach: dialog('Der erste Satz', [
				['Marek', 'Ich habe eine Schreibblockade. Seit drei Stunden feile ich an einem Satz.', 'I\'ve got writer\'s block. I\'ve been polishing one sentence for three hours.'],
				['Lena', 'Ahme niemanden nach! Schreib knapp und eigenwillig, so wie du sprichst.', 'Don\'t imitate anyone! Write concisely and unconventionally, the way you speak.'],
				['Marek', 'Gut. „Bin spät dran. Nudeln im Topf. Bitte spülen."', 'Right. "Running late. Pasta in the pot. Please wash up."'],
				['Lena', 'Großartig, ganz ohne Schwafeln! Was wird es, ein Gedicht? – Ach so, der Zettel ist für mich.', 'Brilliant, no waffling at all! What will it be, a poem? – Oh, I see, the note is for me.']
			]),
			exercises: [
				fill('An diesem Brief habe ich drei Abende _____, bis er klang, als wäre er mir eben eingefallen. (feilen)', 'gefeilt', 'Mit einer Feile glättet man Metall oder Nägel, im übertragenen Sinn auch Sätze. Die Präposition ist „an" mit Dativ.'),
				choose('„Nun, also, was ich sagen wollte, im Großen und Ganzen, gewissermaßen …" Was tut dieser Redner?', 'Er schwafelt.', ['Er flüstert.', 'Er zitiert.', 'Er widerspricht.'], 'Wer schwafelt, redet viel und sagt wenig. Das Wort ist umgangssprachlich und wird nur selten als Kompliment aufgefasst.'),
				fill('Der Papagei kann die Chefin perfekt _____. Seitdem kommen alle pünktlich. (to imitate)', ['nachahmen', 'imitieren', 'nachmachen', 'parodieren'], '„Nach" zeigt das Vorbild: nachahmen, nachmachen, nachsprechen. Das Verb ist trennbar: Er ahmt sie nach.'),
				isTrue('Ein eigenwilliger Stil folgt nicht jeder Mode.', 'Er hat seinen eigenen Willen, wie Otto an der Leine. Oft ist das Wort ein Lob mit hochgezogener Augenbraue.'),
				spot('Der Schüler ahmte [seinem] Lehrer so gut nach, dass der Hausmeister ihn grüßte.', 'seinen', '„Nachahmen" hat heute den Akkusativ: jemanden nachahmen. Bei „nachlaufen" steht der Dativ: Er läuft ihm nach.'),
				order('Deine Freundin sitzt seit Stunden vor einem leeren Dokument. Frag vorsichtig:', 'Hast | du | etwa | eine | Schreibblockade?')
			]
		},
		{
			type: 'mixed', title: 'Übrigens – ein Einschub', minutes: 5, topic: 'Einschübe',
			teach: tip('Kleine Fenster im Satz', 'Ein Einschub öffnet mitten im Satz ein Fenster:\n• mit KOMMAS, ganz ruhig: Frau Huber, unsere Nachbarin, backt wieder.\n• mit GEDANKENSTRICHEN, lauter: Der Kuchen war – ich übertreibe nicht – zwei Meter hoch.\n• in KLAMMERN, leise: Otto (fünf Jahre, hungrig) sah zu.\nZwei Regeln: Das Fenster wird wieder GESCHLOSSEN. Und der Satz muss OHNE den Einschub stimmen.', ['Mein Bruder – du kennst ihn ja – kam im Bademantel. (you know him)', 'Die Rede war, um es höflich zu sagen, lang. (to put it politely)', 'Karl (achtzig, verliebt) sang die ganze Nacht. (in love)']),
			exercises: [
				choose('In welchem Satz ist der Einschub richtig gebaut?', 'Der Nachbar – er übt Trompete – ist nett.', ['Der Nachbar – er übt Trompete ist nett.', 'Der Nachbar – er übt Trompete – er ist nett.', 'Der Nachbar er übt – Trompete – ist nett.'], 'Ohne Einschub bleibt „Der Nachbar ist nett", und das ist ein ganzer Satz. Auch das Fenster ist wieder zu, nur die Trompete hört man trotzdem.'),
				fill('Meine Tante, die übrigens mit zwölf Katzen in einem winzigen Haus wohnt, _____ allergisch gegen Tierhaare. (sein)', ['ist', 'war'], 'Nach dem Einschub geht der Hauptsatz weiter: Meine Tante ist allergisch. Lass dich von den zwölf Katzen nicht zum Plural verführen.'),
				fill('Das Essen war, _____ es vorsichtig auszudrücken, noch nicht ganz tot.', 'um', 'Solche Einschübe mit „um … zu" zeigen, wie man etwas sagt: um ehrlich zu sein, um es kurz zu machen.'),
				spot('Der Koch – seine Eltern waren beide Clowns – [servieren] die Suppe auf Stelzen.', 'serviert', 'Das Subjekt ist „der Koch", auch wenn dazwischen die Eltern auftreten. Probier den Satz immer einmal ohne Einschub.'),
				isTrue('Ein Einschub in Gedankenstrichen wirkt lauter als derselbe in Klammern.', 'Striche halten den Leser an, Klammern flüstern ihm etwas zu. In beiden Fällen gehören zwei Zeichen dazu.'),
				order('Der Urlaub brachte Regen, Läuse und eine Ziege im Zelt. Fass ihn in einem Satz mit Einschub zusammen:', 'Die Reise | war, | um | ehrlich | zu | sein, | unvergesslich.')
			]
		}
	]
});
