/*
 * Provides a course chapter on formal German, centred on fixed noun-verb phrases such as „in
 * Betracht ziehen". One object literal goes through chapter to the default export, and the
 * imported helpers shape its teaching blocks and exercises while the module loads. The lessons
 * move from single polite words to fixed phrases, then to a telephone dialogue, and end with pairs
 * like bringen and kommen that show the same event with or without its actor. Many explanations
 * set the formal phrase beside an everyday one, so the learner practises tone as well as meaning.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * The context of a gap controls how many answers are listed. „Am Sonntag" leaves the tense open,
 * so steht and stand are both accepted, whereas „gestern" calls for kamen. Synonyms must share the
 * fixed frame: Erwägung works beside Betracht because both follow „in" without an article. Words
 * with umlauts also appear as ae, oe or ue, as in uebermitteln, so a new synonym needs both
 * spellings to stay consistent. Bringen needs an actor and an object, hence brachte for Herr
 * Krause, while kommen has the topic as its subject. The 30 minutes are entered separately; the
 * lessons add up to 4 + 5 + 5 + 5 = 19.
 */
export default chapter({
	number: 46,
	title: 'Der formelle Ton',
	description: 'Du schreibst förmlich, ohne steif zu werden, und ziehst Nomen-Verb-Verbindungen in Betracht.',
	icon: '🎩',
	minutes: 30,
	grammarTopics: ['Nomen-Verb-Verbindungen', 'formeller Stil'],
	story: {
		character: 'Rafael',
		location: 'München, Residenz',
		scene: 'Beim Empfang der Universität bringt Rafael in gewählten Worten seine Dankbarkeit zum Ausdruck. Der vornehme Herr mit Fliege nickt gerührt. Es ist der Kellner.',
		translation: 'At the university reception, Rafael expresses his gratitude in well-chosen words. The distinguished gentleman in the bow tie nods, moved. He is the waiter.',
		words: [['der Empfang', 'reception'], ['gewählt', 'refined, well-chosen'], ['die Dankbarkeit', 'gratitude'], ['vornehm', 'distinguished, refined'], ['die Fliege', 'fly, bow tie'], ['gerührt', 'moved, touched']]
	},
	vocabulary: [
		['das Anliegen', 'concern, request'],
		['die Unannehmlichkeit', 'inconvenience'],
		['sich erkundigen nach', 'to enquire about'],
		['bedauern', 'to regret'],
		['hinweisen auf', 'to point out'],
		['umgehend', 'promptly, without delay'],
		['zur Verfügung stehen', 'to be available'],
		['in Betracht ziehen', 'to consider'],
		['in Anspruch nehmen', 'to make use of, to take up'],
		['verhindert', 'unable to attend'],
		['ausrichten', 'to pass on (a message)'],
		['zur Sprache bringen', 'to bring up, to raise']
	],
	lessons: [
		{
			type: 'vocab', title: 'Sehr geehrte Damen', minutes: 4, topic: 'Förmlich schreiben',
			teach: words('Wörter mit Krawatte', [['das Anliegen', 'concern, request'], ['die Unannehmlichkeit', 'inconvenience'], ['sich erkundigen nach', 'to enquire about'], ['bedauern', 'to regret'], ['hinweisen auf', 'to point out'], ['umgehend', 'promptly, without delay']]),
			exercises: [
				choose('Eine Beamtin fragt: „Was ist Ihr Anliegen?" Was will sie wissen?', 'was du möchtest', ['wo du wohnst', 'wie lange du bleibst', 'wer dich schickt'], 'Ein Anliegen ist das, was einem „am Herzen liegt". Auf Ämtern klingt es höflicher als „Was wollen Sie?".'),
				fill('„Der Aufzug ist defekt. Wir bitten, die _____ zu entschuldigen", steht im Hochhaus. Meine Oma wohnt im neunten Stock. (inconvenience)', ['Unannehmlichkeiten', 'Unannehmlichkeit', 'Umstände', 'Umstaende', 'Störung', 'Stoerung'], 'Was man gern annimmt, ist angenehm, und „un-" dreht es um. Das lange Wort steht meist im Plural und macht den Ärger auf dem Papier klein.'),
				isTrue('Wer sich im Laden nach dem Preis erkundigt, kennt ihn noch nicht.', '„Sich erkundigen" ist die förmliche Schwester von „fragen". Beide haben dieselbe Präposition: fragen nach, sich erkundigen nach.'),
				choose('Du schreibst an eine Firma, die schnell antworten soll. Welcher Satz hat den passenden Ton?', 'Ich bitte um umgehende Antwort.', ['Ich bräuchte da fix eine Antwort.', 'Antworten Sie gefälligst sofort.', 'Melden Sie sich mal ein bisschen flott.'], '„Umgehend" verlangt Tempo und bleibt höflich. „Fix" und „flott" gehören ins Gespräch, und „gefälligst" klingt nach Gefallen, ist aber grob.'),
				fill('Wir _____ sehr, dass Ihr Koffer in Oslo ist und Sie in Rom sind. (to regret)', 'bedauern', '„Bedauern" kann man alles, „bereuen" nur, was man selbst getan hat. Deshalb bedauern Firmen so gern.'),
				order('Im Hotel raucht ein Gast unter dem Verbotsschild. Sprich ihn sehr förmlich an:', 'Darf | ich | Sie | auf | das Rauchverbot | hinweisen?')
			]
		},
		{
			type: 'mixed', title: 'In Betracht ziehen', minutes: 5, topic: 'Nomen-Verb-Verbindungen',
			teach: tip('Das Nomen arbeitet, das Verb hilft', 'In formellen Texten steckt die Bedeutung oft im Nomen, und das Verb ist fast leer. Die Verbindung ist fest, auch Präposition und Artikel:\n• IN BETRACHT ZIEHEN: überlegen, ob man es tut (to consider)\n• ZUR VERFÜGUNG STEHEN: da sein, wenn man gebraucht wird (to be available)\n• IN ANSPRUCH NEHMEN: nutzen, was einem zusteht (to make use of)', ['Wir ziehen auch einen Umzug in Betracht. (are considering)', 'Für Fragen stehe ich Ihnen gern zur Verfügung. (am available)', 'Tom nimmt das Frühstück bis 14 Uhr in Anspruch. (makes use of)']),
			exercises: [
				fill('Am Sonntag _____ leider kein Aufzug zur Verfügung, nur 312 Stufen mit schöner Aussicht.', ['steht', 'stand'], 'Was zur Verfügung steht, ist einfach da. Wer es gibt, „stellt" es zur Verfügung: Das Hotel stellt Schirme zur Verfügung.'),
				fill('Nach dem dritten Wasserschaden ziehen wir einen Umzug ernsthaft in _____. (to consider)', ['Betracht', 'Erwägung', 'Erwaegung'], '„Betrachten" heißt ansehen: Man zieht die Idee näher heran und sieht sie sich an. Ebenso: in Erwägung ziehen.'),
				choose('Im Vertrag steht: „Unseren Kundendienst können Sie jederzeit in Anspruch nehmen." Was darfst du?', 'ihn nutzen', ['ihn bewerten', 'ihn verklagen', 'ihn ablehnen'], 'Einen Anspruch hat man auf das, was einem zusteht, etwa auf Hilfe oder Urlaub. Auch Zeit wird so verbraucht: Der Umbau nahm drei Jahre in Anspruch.'),
				spot('Für weitere Fragen stehe ich Ihnen gern [in] Verfügung.', 'zur', 'Präposition und Artikel sind hier fest: zur Verfügung. Man lernt sie mit, wie bei „in Betracht".'),
				isFalse('„Wir ziehen Ihren Vorschlag in Betracht" heißt: Ihr Vorschlag ist angenommen.', null, 'Er wird nur überlegt. Im Büro ist das manchmal sogar die höfliche Form von „eher nicht".'),
				order('Dein Chef fragt, ob du jemals kündigen würdest. Antworte förmlich und ehrlich:', 'Das | habe | ich | schon | in | Betracht | gezogen.')
			]
		},
		{
			type: 'mixed', title: 'Leider verhindert', minutes: 5, topic: 'Förmlich telefonieren',
			teach: dialog('Professor Sommer bedauert', [
				['Assistentin', 'Professor Sommer ist heute leider verhindert. Darf ich ihm etwas ausrichten?', 'I\'m afraid Professor Sommer is unable to attend today. May I give him a message?'],
				['Amira', 'Ja, bitte. Im Hörsaal sitzen achtzig Leute und warten auf seine Vorlesung.', 'Yes, please. There are eighty people in the lecture hall waiting for his lecture.'],
				['Assistentin', 'Einen Moment, ich erkundige mich. … Er bedauert die Unannehmlichkeiten sehr.', 'One moment, I\'ll enquire. … He very much regrets the inconvenience.'],
				['Amira', 'Richten Sie ihm bitte aus, dass wir das Meer hören.', 'Please tell him that we can hear the sea.']
			]),
			exercises: [
				fill('Frau Keller ist gerade im Unterricht. Darf ich ihr etwas _____? (to pass on)', ['ausrichten', 'bestellen', 'mitteilen', 'weitergeben', 'weitersagen', 'übermitteln', 'uebermitteln'], 'Man bringt die Nachricht in die richtige Richtung. Auch Grüße richtet man aus: Richten Sie ihr schöne Grüße aus!'),
				choose('In der Mail steht: „Frau Dr. Vogel ist am Montag verhindert." Was ist los?', 'Sie kann nicht kommen.', ['Sie kommt etwas später.', 'Sie ist nur kurz da.', 'Sie möchte ihre Ruhe.'], '„Verhindern" heißt to prevent: Etwas steht im Weg. Was es ist, bleibt geheim, und genau das ist das Schöne an dem Wort.'),
				fill('Ein Herr Lopes hat angerufen und sich _____ unseren Öffnungszeiten erkundigt. Um vier Uhr morgens.', 'nach', '„Sich erkundigen" nimmt „nach" mit Dativ, genau wie „fragen". Genauso: sich nach dem Weg erkundigen.'),
				isFalse('„Ich bedauere das" und „Es tut mir leid" passen gleich gut, wenn du einer Freundin auf den Fuß trittst.', null, 'Die Bedeutung ist fast gleich, der Ton nicht. „Ich bedauere" klingt unter Freunden so, als käme danach eine Rechnung.'),
				spot('Richten Sie [Herr] Krause bitte aus, dass sein Formular fehlt.', 'Herrn', 'Man richtet jemandem etwas aus, also Dativ, und dort bekommt „Herr" ein -n. Das gilt auch für den Umschlag: an Herrn Krause.'),
				order('Jemand möchte deine Chefin sprechen, aber sie ist nicht im Haus. Biete höflich deine Hilfe an:', 'Kann | ich | ihr | etwas | ausrichten?')
			]
		},
		{
			type: 'mixed', title: 'Bringen oder kommen', minutes: 5, topic: 'bringen und kommen',
			teach: tip('Ein Nomen, zwei Blickrichtungen', 'Viele Verbindungen gibt es doppelt. Das eine Verb zeigt, wer handelt, das andere klingt wie ein Passiv:\n• Lena BRINGT das Thema ZUR SPRACHE. → Das Thema KOMMT ZUR SPRACHE. (raises, is raised)\n• Sie BRINGT ihre Freude ZUM AUSDRUCK. → Ihre Freude KOMMT ZUM AUSDRUCK.\n• Der Rat SETZT die Regel IN KRAFT. → Die Regel TRITT IN KRAFT. (comes into force)\nIm Alltag reicht oft ein Verb: ansprechen, ausdrücken, gelten.', ['Wer bringt den Kühlschrank zur Sprache? (will raise the subject of)', 'In Ottos Gähnen kam seine Meinung deutlich zum Ausdruck. (was clearly expressed)', 'Die neue Hausordnung tritt am Montag in Kraft. (comes into force)']),
			exercises: [
				fill('Auch Toms Socken auf dem Herd _____ gestern endlich zur Sprache. (kommen)', 'kamen', 'Die Socken handeln nicht, jemand spricht über sie: Sie kommen zur Sprache. Wer davon anfängt, bringt sie zur Sprache.'),
				fill('Der neue Putzplan _____ am 1. Mai in Kraft. Marek verreist am 30. April. (treten)', 'tritt', '„Treten" wechselt den Vokal: ich trete, er tritt. Genauso: Die Präsidentin tritt ihr Amt an.'),
				choose('„Der Redner brachte seine Verwunderung zum Ausdruck." Wie sagst du das beim Frühstück?', 'Er war überrascht und sagte es.', ['Er druckte seine Rede zweimal aus.', 'Er wunderte sich, aber schwieg.', 'Er redete zu viel und zu lange.'], '„Zum Ausdruck bringen" ist „ausdrücken" im Anzug. Ein Ausdruck kann auch aus dem Drucker kommen, aber dann fehlt „zum".'),
				spot('In der Sitzung [kam] Herr Krause das fehlende Formular zur Sprache.', 'brachte', 'Herr Krause handelt und hat ein Objekt, also „bringen". Ohne ihn heißt es: Das Formular kam zur Sprache.'),
				isTrue('„Das Gesetz tritt in Kraft" heißt: Ab jetzt gilt es.', 'Die Kraft ist hier die Geltung. Wird ein Gesetz abgeschafft, tritt es „außer Kraft".'),
				order('Seit Wochen riecht es im Flur nach Fisch, und alle schweigen. Fass in der Sitzung Mut:', 'Ich | möchte | den | Geruch | zur | Sprache | bringen.')
			]
		}
	]
});
