import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * Two facts settle most answers: who makes the claim, and which auxiliary the verb takes. Soll and
 * will both fit the grammar of their gaps, so the verb in brackets and the context („Ich habe es
 * nur gehört", the cheese on the chin) make the answer unique; keep them when rewording. Hören
 * takes haben, so spot replaces sei with habe, while gewesen takes sein. For „1990 gewann ich",
 * the simple past becomes „habe … gewonnen"; the distractors fail by present tense, wrong
 * auxiliary or Konjunktiv II. The grammarTopics labels are worded differently from the lesson
 * topics, so the two can't be matched as equal strings.
 */
export default chapter({
	number: 45,
	title: 'In der Presse',
	description: 'Du liest zwischen den Zeilen und zeigst mit Konjunktiv, „sollen" und „wollen", was nur behauptet wird.',
	icon: '🗞️',
	minutes: 30,
	grammarTopics: ['Konjunktiv I in allen Zeiten', 'sollen und wollen für Behauptungen'],
	story: {
		character: 'Rafael',
		location: 'München, Zeitungskiosk',
		scene: 'Am Kiosk liest Rafael, ein Mann habe die Isar auf nur einem Rad überquert. Er soll aus Brasilien stammen. Rafael zahlt schnell und geht.',
		translation: 'At the newsstand, Rafael reads that a man crossed the Isar on just one wheel. He is said to come from Brazil. Rafael pays quickly and leaves.',
		words: [['der Kiosk', 'newsstand'], ['die Titelseite', 'front page'], ['überqueren', 'to cross'], ['stammen aus', 'to come from'], ['unauffällig', 'inconspicuous'], ['der Augenzeuge', 'eyewitness']]
	},
	vocabulary: [
		['die Meldung', 'news item, report'],
		['das Gerücht', 'rumour'],
		['die Redaktion', 'editorial office'],
		['angeblich', 'allegedly, supposedly'],
		['vertraulich', 'confidential'],
		['dementieren', 'to deny (officially)'],
		['zitieren', 'to quote'],
		['glaubwürdig', 'credible'],
		['berichtigen', 'to correct'],
		['die Stellungnahme', 'statement'],
		['enthüllen', 'to reveal'],
		['sich herausstellen', 'to turn out']
	],
	lessons: [
		{
			type: 'vocab', title: 'Streng vertraulich', minutes: 4, topic: 'Pressesprache',
			teach: words('Wahr oder nicht?', [['die Meldung', 'news item, report'], ['das Gerücht', 'rumour'], ['die Redaktion', 'editorial office'], ['angeblich', 'allegedly, supposedly'], ['vertraulich', 'confidential'], ['dementieren', 'to deny (officially)']]),
			exercises: [
				choose('Im Büro erzählen alle, dass die Chefin nach Bali zieht. Woher das kommt, weiß niemand. Was ist es?', 'ein Gerücht', ['ein Beweis', 'ein Urteil', 'ein Zitat'], 'Ein Gerücht läuft von Mund zu Mund und wird dabei größer. Nicht verwechseln: „Das Gericht" kann man manchmal essen.'),
				fill('Wir haben einen Fehler im Artikel gefunden und an die _____ der Zeitung geschrieben. (editorial office)', 'Redaktion', 'Dort werden Artikel geplant, geschrieben und geprüft. Wer da arbeitet, ist Redakteur oder Redakteurin.'),
				isTrue('„Er war angeblich beim Zahnarzt" zeigt, dass man es nicht ganz glaubt.', '„Angeblich" heißt: Er gibt es an, also sagt er es selbst. Ob es stimmt, wissen nur er und der Zahnarzt.'),
				choose('In der Zeitung steht, ein Schauspieler sei heimlich verheiratet. Er ruft: „Das ist falsch!" Was tut er?', 'Er dementiert die Meldung.', ['Er bestätigt die Meldung.', 'Er verbreitet die Meldung.', 'Er schreibt die Meldung.'], '„Dementieren" heißt öffentlich sagen, dass etwas nicht stimmt. Das Nomen ist „das Dementi".'),
				fill('Psst, diese Liste ist streng _____! Nur du und ich dürfen sie lesen. (confidential)', ['vertraulich', 'geheim'], 'Man vertraut dem anderen, dass er schweigt. Am besten zeigt man so etwas nicht Tom.'),
				order('Die Zeitung schreibt, Otto sei der neue Bürgermeister. Ruf dort an und frag:', 'Woher | haben | Sie | diese | verrückte | Meldung?')
			]
		},
		{
			type: 'mixed', title: 'Er habe nichts gewusst', minutes: 5, topic: 'Konjunktiv I und die Zeiten',
			teach: tip('Gestern, heute, morgen', '• Gegenwart: Sie sagt, sie HABE Zeit. Er sagt, er KOMME.\n• Vergangenheit: immer HABE oder SEI + Partizip: Sie sagt, sie HABE GEWONNEN. Er sagt, er SEI GEKOMMEN.\n• Zukunft: Sie sagt, sie WERDE KOMMEN.\n• Sieht die Form aus wie der Indikativ (sie haben), nimmt man den Konjunktiv II: Sie sagen, sie HÄTTEN Zeit.', ['Die Trainerin meint, das Team habe gut gespielt. (had played well)', 'Der Zoo teilt mit, der Affe sei zurückgekehrt. (had returned)', 'Die Nachbarn behaupten, sie hätten nichts gehört. (had heard nothing)']),
			exercises: [
				fill('Die Polizei teilt mit, der Dackel _____ durch das Küchenfenster entkommen. (sein → Konjunktiv I)', 'sei', '„Entkommen" bildet das Perfekt mit „sein", und „ist" wird zu „sei". Bei „haben" heißt es: Er habe eine Wurst mitgenommen.'),
				fill('Die Bürgermeisterin verspricht, die Stadt _____ nächstes Jahr tausend Bäume pflanzen. (werden → Konjunktiv I)', 'werde', '„Nächstes Jahr" ist Zukunft, und aus „wird" wird „werde". Im Jahr darauf prüft die Presse das Versprechen.'),
				choose('Ein Koch schreibt in seinem Buch: „1990 gewann ich einen Preis." Wie steht es in der Zeitung?', 'Er schreibt, er habe 1990 einen Preis gewonnen.', ['Er schreibt, er gewinne 1990 einen Preis.', 'Er schreibt, er sei 1990 einen Preis gewonnen.', 'Er schreibt, er gewönne 1990 einen Preis.'], 'Präteritum, Perfekt und Plusquamperfekt werden alle zur selben Form: habe oder sei mit Partizip. „Gewinnen" hat „haben".'),
				spot('Der Zeuge sagt, er habe fest geschlafen und [sei] erst am Morgen die Sirene gehört.', 'habe', '„Hören" bildet das Perfekt mit „haben": Er habe gehört. „Sei" passt zu Verben wie „aufwachen": Er sei aufgewacht.'),
				isFalse('Im Konjunktiv I gibt es für die Vergangenheit drei Formen, wie im Indikativ.', null, 'Es gibt nur eine: er habe gesagt, er sei gegangen. Endlich macht es dir die Grammatik einmal leicht.'),
				order('Der Bäcker ruft: „Ich habe den Ring im Brot gefunden!" Gib es als Reporter wieder:', 'Der Bäcker | sagt, | er | habe | den Ring im Brot | gefunden.')
			]
		},
		{
			type: 'mixed', title: 'Ein Dackel am Steuer', minutes: 5, topic: 'Quellen und Zitate',
			teach: dialog('In der Redaktion', [
				['Redakteurin', 'Ein Dackel als Busfahrer? Diese Geschichte ist nicht glaubwürdig.', 'A dachshund as a bus driver? This story isn\'t credible.'],
				['Reporter', 'Ich zitiere nur einen Fahrgast. Er sagt, am Steuer habe ein Hund gesessen.', 'I\'m only quoting a passenger. He says a dog was sitting at the wheel.'],
				['Redakteurin', 'Und gibt es eine Stellungnahme der Busfirma?', 'And is there a statement from the bus company?'],
				['Reporter', 'Ja. Wir sollen etwas berichtigen: Der Hund habe nur geparkt.', 'Yes. They want us to correct something: the dog was only parking.']
			]),
			exercises: [
				fill('Darf ich dich in meinem Artikel _____? Dein Satz über die Liebe und den Käse war großartig. (to quote)', 'zitieren', 'Wer zitiert, gibt die Worte genau wieder und nennt den Namen. Viele Verben auf -ieren kommen aus dem Lateinischen oder Französischen.'),
				choose('Eine Zeitung hat aus Karl eine Karla gemacht. Am nächsten Tag „berichtigt" sie das. Was tut sie?', 'Sie korrigiert den Fehler.', ['Sie wiederholt den Fehler.', 'Sie verschweigt den Fehler.', 'Sie erklärt den Witz.'], 'Im Wort steckt „richtig": Man macht etwas richtig. „Berichten" klingt ähnlich, heißt aber to report.'),
				fill('Nach dem Skandal um die Schokolade wartet die Presse auf eine _____ der Firma. (statement)', ['Stellungnahme', 'Erklärung', 'Erklaerung'], 'Man nimmt Stellung zu einer Frage, also sagt man offiziell seine Meinung. Das Verb heißt „Stellung nehmen".'),
				isFalse('Ein Zeuge, der seine Geschichte dreimal ändert, ist besonders glaubwürdig.', null, '„Glaubwürdig" ist, wer es verdient, dass man ihm glaubt. Nach der dritten Version hat er es schwer.'),
				spot('Die Fahrgäste sagen, am Steuer habe ein Hund [gesitzt].', 'gesessen', '„Sitzen" ist unregelmäßig: sitzen, saß, gesessen. Das gilt auch im Konjunktiv I.'),
				order('Ein Reporter hält dir sein Mikrofon unter die Nase. Antworte wie ein Profi:', 'Dazu | möchte | ich | keine | Stellungnahme | abgeben.')
			]
		},
		{
			type: 'mixed', title: 'Karl und der Elefant', minutes: 5, topic: 'sollen und wollen',
			teach: tip('Wer behauptet das?', '• SOLLEN: Andere sagen es über jemanden. Karl SOLL reich SEIN. (is said to be rich)\n• WOLLEN: Jemand sagt es über sich selbst, und man zweifelt. Er WILL nichts GESEHEN HABEN. (claims to have seen nothing)\n• In der Vergangenheit steht Partizip + HABEN oder SEIN am Ende: Er soll in Rom GEWESEN SEIN.', ['Das Café soll im Mai schließen. (is said to be closing)', 'Die Reporterin soll einen Skandal enthüllt haben. (is said to have revealed)', 'Der Dieb will zu Hause gewesen sein. Es stellte sich heraus, dass er log. (claims to have been; it turned out)']),
			exercises: [
				fill('Ich habe es nur gehört: Karl _____ früher mit einem Elefanten aufgetreten sein. (sollen)', 'soll', 'Andere Leute erzählen es über Karl. Mit „will" würde er es selbst behaupten: Karl will mit einem Elefanten aufgetreten sein.'),
				fill('Marek _____ die letzte Pizza nicht gegessen haben, aber an seinem Kinn hängt noch Käse. (wollen)', 'will', 'Marek sagt es über sich selbst, und man glaubt ihm nicht. „Wollen" hat hier nichts mit Wünschen zu tun.'),
				choose('„Der Zeuge will den Täter erkannt haben." Wie ist das gemeint?', 'Er behauptet es, aber man zweifelt.', ['Er hat vor, ihn bald zu erkennen.', 'Er möchte ihn gern kennenlernen.', 'Er hat ihn ganz sicher erkannt.'], 'Das „haben" am Ende zeigt die Vergangenheit, also kann es kein Plan sein. Ein Plan wäre: Er will den Täter finden.'),
				order('Im Treppenhaus spricht man über den neuen Nachbarn. Erzähl das Gerücht weiter:', 'Er | soll | früher | Zirkusdirektor | gewesen | sein.'),
				spot('Ich war nicht dabei, aber das Konzert soll großartig gewesen [haben].', 'sein', '„Sein" bildet das Perfekt mit „sein": Es ist gewesen, es soll gewesen sein. Mit „haben": Es soll geregnet haben.'),
				isTrue('„Bald wird sich herausstellen, ob das Gerücht stimmt" heißt: Noch weiß man es nicht.', 'Was sich herausstellt, kommt ans Licht, oft nach langer Suche: Der Schatz im Garten stellte sich als Ottos Wurst heraus.')
			]
		}
	]
});
