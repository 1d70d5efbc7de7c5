/*
 * Assembles chapter 42, on how life might have gone, into one object for chapter() and exports the
 * result as the default. After a word list, the second lesson teaches dropping "wenn" by moving
 * the verb to the front, using conditions about the present. The dialogue then brings in
 * vocabulary for imagining and preventing, and the last lesson carries the same verb-first pattern
 * into the past with "hätte" or "wäre" plus a participle. That lesson leans on the second one,
 * because its exercises put the verb first without explaining the move from scratch.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * In choose, the right answer comes first and three wrong ones follow, each breaking one point:
 * "Hat Lena Urlaub, würde …" has the word order right but the mood wrong. A blank that opens a
 * sentence has a capitalised answer, such as "Wäre". The past items depend on the auxiliary of the
 * perfect: "kommen" and "ankommen" need "wäre", "klingeln" needs "hätte", so swapping a verb can
 * change the answer. In the order item with "das gewusst," the capital and the comma show which
 * "hätte" comes first, while the two "ich" pieces are identical and give the same sentence either
 * way.
 */
export default chapter({
	number: 42,
	title: 'Andere Leben',
	description: 'Du spielst mit der Frage, was gewesen wäre, und kommst dabei ohne „wenn" aus.',
	icon: '🔀',
	minutes: 30,
	grammarTopics: ['Bedingungen ohne wenn', 'Irreale Vergangenheit'],
	story: {
		character: 'Rafael',
		location: 'München, Ostbahnhof',
		scene: 'Am Bahnsteig denkt Rafael nach. Hätte er damals den anderen Zug genommen, wäre er heute Wiener. Neben ihm seufzt ein Mann: Er wollte nach Wien.',
		translation: 'On the platform, Rafael is thinking. Had he taken the other train back then, he would be Viennese today. Next to him a man sighs: he wanted to go to Vienna.',
		words: [['das Gleis', 'track, platform'], ['damals', 'back then'], ['die Durchsage', 'announcement'], ['einsteigen', 'to get on'], ['seufzen', 'to sigh'], ['der Fahrplan', 'timetable']]
	},
	vocabulary: [
		['das Schicksal', 'fate'],
		['der Wendepunkt', 'turning point'],
		['der Umweg', 'detour'],
		['die Laufbahn', 'career'],
		['verwirklichen', 'to realise, to make come true'],
		['beeinflussen', 'to influence'],
		['sich vorstellen', 'to imagine'],
		['vermutlich', 'presumably'],
		['verhindern', 'to prevent'],
		['ermöglichen', 'to make possible'],
		['die Voraussetzung', 'precondition'],
		['andernfalls', 'otherwise']
	],
	lessons: [
		{
			type: 'vocab', title: 'Lehrer, Matrose, DJ', minutes: 4, topic: 'Lebenswege',
			teach: words('Wege und Umwege', [['das Schicksal', 'fate'], ['der Wendepunkt', 'turning point'], ['der Umweg', 'detour'], ['die Laufbahn', 'career'], ['verwirklichen', 'to realise, to make come true'], ['beeinflussen', 'to influence']]),
			exercises: [
				choose('Mit fünfzig kündigte sie bei der Bank, kaufte Bienen und war endlich glücklich. Was war die Kündigung für sie?', 'ein Wendepunkt', ['ein Standpunkt', 'ein Umweg', 'ein Rückschritt'], '„Wenden" heißt to turn: Hier ändert das Leben die Richtung. Auf der Autobahn ist Wenden streng verboten.'),
				fill('Die Brücke war gesperrt, und wir fuhren einen _____ über fünf Dörfer und eine Eisdiele. (detour)', 'Umweg', 'Man fährt um etwas herum. Ein Sprichwort sagt: Umwege erhöhen die Ortskenntnis (knowledge of the area).'),
				isFalse('Wer seinen Traum verwirklicht, träumt nur davon.', null, 'Er macht den Traum wirklich, also real. Marek träumt noch vom Restaurant, verwirklicht hat er es noch nicht.'),
				choose('Frau Huber meint, Otto und sie mussten sich einfach finden. Woran glaubt sie?', 'an das Schicksal', ['an den Zufall', 'an die Vernunft', 'an den Fortschritt'], 'Beim Schicksal steht der Weg schon fest, beim Zufall ist alles offen. Otto glaubt an die Wurst.'),
				fill('Meine Oma hat mich stark _____: Von ihr habe ich die Liebe zur Musik und die lauten Hemden. (beeinflussen)', 'beeinflusst', 'Verben mit be- haben im Partizip kein ge-. Das Nomen „der Einfluss" kommt von „fließen": Etwas fließt in dich hinein.'),
				order('Karl war Lehrer, dann Matrose, und heute ist er DJ. Was sagst du dazu?', 'Das | ist | eine | ungewöhnliche | Laufbahn!')
			]
		},
		{
			type: 'mixed', title: 'Könnte Otto sprechen', minutes: 5, topic: 'Bedingungen ohne wenn',
			teach: tip('„Wenn" darf gehen', 'Lässt man „wenn" weg, rückt das Verb an den Anfang:\n• Wenn ich Zeit HÄTTE, würde ich kommen. → HÄTTE ich Zeit, würde ich kommen.\n• Der Hauptsatz danach beginnt mit dem Verb, genau wie nach „wenn".\nDas klingt elegant, und im Englischen gibt es etwas Ähnliches: Were I rich …', ['Wäre Marek pünktlich, würde sich Lena Sorgen machen. (If Marek were on time)', 'Könnte Otto sprechen, müsste er vieles erklären. (If Otto could talk)', 'Hätte der Tag dreißig Stunden, wäre Lena ausgeschlafen. (If the day had)']),
			exercises: [
				fill('_____ ich an deiner Stelle, würde ich den Hut behalten. Er lenkt vom Hemd ab. (sein)', ['Wäre', 'Waere'], 'Das Verb steht vorn, weil „wenn" fehlt. Der ganze Satz hieße: Wenn ich an deiner Stelle wäre.'),
				fill('_____ Tom eine lange Hose, müsste er nicht so frieren. (haben)', ['Hätte', 'Haette'], 'Er hat keine, also Konjunktiv II, und ohne „wenn" beginnt der Satz damit. Mit „wenn" stünde es hinten: Wenn Tom eine lange Hose hätte.'),
				choose('„Wenn Lena Urlaub hätte, würde sie drei Tage schlafen." Wie heißt der Satz ohne „wenn"?', 'Hätte Lena Urlaub, würde sie drei Tage schlafen.', ['Lena hätte Urlaub, würde sie drei Tage schlafen.', 'Lena Urlaub hätte, würde sie drei Tage schlafen.', 'Hat Lena Urlaub, würde sie drei Tage schlafen.'], 'Das Verb „hätte" zieht vom Ende an den Anfang, sonst ändert sich nichts. So wird aus „wenn der Bus käme" ein kurzes „käme der Bus".'),
				spot('Wäre das Wetter besser, [werden] wir schon seit einer Stunde im Garten sitzen.', 'würden', 'Das Wetter ist schlecht, und alles ist nur gedacht: Beide Teile brauchen den Konjunktiv II. Ist etwas wirklich möglich, steht der Indikativ: Ist es morgen schön, grillen wir.'),
				isFalse('„Könnte Otto sprechen, hätte er viel zu erklären" ist eine Frage.', null, 'Das Verb steht zwar vorn wie in einer Frage, aber es nennt eine Bedingung: wenn Otto sprechen könnte. Das Komma verrät es.'),
				order('Eine Kollegin fragt, was du mit zwölf freien Monaten machen würdest. Träum laut:', 'Hätte | ich | ein | Jahr | frei, | würde | ich | segeln | lernen.')
			]
		},
		{
			type: 'mixed', title: 'Der falsche Knopf', minutes: 5, topic: 'Was wäre gewesen?',
			teach: dialog('Das andere Leben', [
				['Amira', 'Kannst du dir ein Leben ohne unseren Kurs vorstellen?', 'Can you imagine a life without our class?'],
				['Tom', 'Klar. Vermutlich säße ich in Dublin und hätte lange Hosen.', 'Sure. Presumably I\'d be in Dublin, and I\'d own long trousers.'],
				['Amira', 'Und was hat das verhindert? Das Schicksal?', 'And what prevented that? Fate?'],
				['Tom', 'Ein falscher Knopf im Internet. Ich wollte nur ein Wörterbuch kaufen.', 'The wrong button on the internet. I only wanted to buy a dictionary.']
			]),
			exercises: [
				fill('Im letzten Moment hat Lena _____, dass Marek Salz in den Tee kippt. (verhindern)', 'verhindert', 'Wer etwas verhindert, sorgt dafür, dass es nicht passiert. Ein Hindernis (obstacle) steht im Weg.'),
				choose('„Vermutlich kommt Marek zu Fuß." Wie sicher ist sich der Sprecher?', 'Er hält es für wahrscheinlich.', ['Er weiß es ganz genau.', 'Er hält es für unmöglich.', 'Er hat es selbst gesehen.'], '„Vermutlich" kommt von der Vermutung: Man hat gute Gründe, aber keinen Beweis. Der Grund ist hier wohl ein verpasster Bus.'),
				fill('Kannst du dir ein Frühstück ohne Käse _____? Marek wird schon bei der Frage blass. (to imagine)', ['vorstellen', 'ausmalen', 'denken'], 'Man stellt ein Bild vor sein inneres Auge. „Sich vorstellen" kennst du auch vom ersten Kurstag: Dort nennt man seinen Namen.'),
				isTrue('Tom sagt: „Eigentlich wollte ich nur ein Wörterbuch kaufen." Es kam also anders als geplant.', '„Eigentlich" zeigt hier den ersten Plan, und dann folgt ein Aber. Viele kurze Nächte beginnen so: Eigentlich wollte ich nur eine Folge schauen.'),
				spot('Ich stelle [mich] manchmal vor, wie Otto als Kommissar arbeiten würde.', 'mir', 'Wer ein Bild im Kopf hat, braucht den Dativ: Ich stelle mir das lustig vor. Mit „mich" nenne ich meinen Namen: Ich stelle mich vor.'),
				order('Eine Freundin wollte Tierärztin werden und ist nun Köchin. Frag nach dem Moment, der alles änderte:', 'Was | war | für | dich | der Wendepunkt?')
			]
		},
		{
			type: 'mixed', title: 'Hätte ich das gewusst', minutes: 5, topic: 'Irreale Vergangenheit',
			teach: tip('Vorbei und nicht passiert', 'In der Vergangenheit steht in beiden Teilen HÄTTE oder WÄRE + Partizip II:\n• HÄTTE ich das GEWUSST, WÄRE ich GEKOMMEN. (Had I known that, I would have come.)\n• Die Folge kann auch heute sein: Hätte ich gespart, WÄRE ich jetzt reich.\n• Statt der ganzen Bedingung reicht oft ANDERNFALLS (otherwise).', ['Wäre der Bus gekommen, hätten wir den Film gesehen. (Had the bus come)', 'Ein Stipendium ermöglichte das Studium, andernfalls wäre Nora noch in Dublin. (made possible, otherwise)', 'Ohne diese Voraussetzung hätte es nicht geklappt. (precondition)']),
			exercises: [
				fill('Hätte ich von eurer Party gewusst, _____ ich nicht im Schlafanzug gekommen. (sein)', ['wäre', 'waere'], '„Kommen" bildet das Perfekt mit „sein", also heißt es „wäre gekommen". Mit „haben" sagt man: Ich hätte Kuchen gekauft.'),
				fill('_____ der Wecker geklingelt, wäre Marek trotzdem liegen geblieben. (haben)', ['Hätte', 'Haette'], '„Klingeln" bildet das Perfekt mit „haben": Er hätte geklingelt. Ohne „wenn" steht „hätte" ganz vorn.'),
				choose('„Wäre der Zug pünktlich gewesen, hätten sich Karl und Rosa nie getroffen." Was ist passiert?', 'Der Zug kam zu spät, und sie trafen sich.', ['Der Zug war pünktlich, und sie trafen sich.', 'Der Zug kam zu spät, und sie verpassten sich.', 'Der Zug war pünktlich, und sie verpassten sich.'], 'Der Konjunktiv II erzählt das Gegenteil, also dreh beide Teile um. So wird eine Verspätung zur Liebesgeschichte.'),
				order('Alle haben Geschenke dabei, nur du nicht. Entschuldige dich beim Geburtstagskind:', 'Hätte | ich | das gewusst, | hätte | ich | etwas | mitgebracht.'),
				spot('Wäre die Straße frei gewesen, [hätten] wir eine Stunde früher angekommen.', 'wären', '„Ankommen" bildet das Perfekt mit „sein": Wir sind angekommen, wir wären angekommen. Bei „erreichen" steht „haben": Wir hätten das Ziel erreicht.'),
				isTrue('„Geduld ist die Voraussetzung für guten Käse" heißt: Ohne Geduld gibt es keinen guten Käse.', 'Eine Voraussetzung muss vorher da sein. In Stellenanzeigen liest man oft: Voraussetzung ist ein Führerschein.')
			]
		}
	]
});
