/*
 * Supplies the chapter on winning over an audience, from meeting an objection to putting the
 * matter to a vote. It is one nested expression evaluated on import: words(), tip() and dialog()
 * make the teaching part of a lesson, the exercise helpers make its tasks, and chapter() takes the
 * whole tree. Teaching and tasks are tightly paired, since the exercises apply the rule their
 * lesson has just introduced. For example, the tip that "etwa" expects a no, "nicht" a yes, and
 * "schon" after a question word means "nobody" is tested by gap, by statement and by correction.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * In order() strings the pipes separate the pieces, and punctuation stays attached to its piece,
 * which helps fix the solution. In "Wir | brauchen | Mut, | Geduld | und ein neues | Klavier." the
 * comma on "Mut," puts it before "Geduld", giving the short-to-long series the prompt asks for;
 * without it, both sequences would look equally good. Pieces of several words, such as "jetzt
 * endlich", keep together what should not be shuffled. Explanations may discuss the wrong options:
 * the one for "umstimmen" also covers "überstimmen" and "verstimmen", so replacing a distractor
 * means rereading that text. Single quotes delimit the strings because the German quotations
 * inside close with a plain double quote.
 */
export default chapter({
	number: 54,
	title: 'Überzeugen',
	description: 'Du gewinnst einen Saal für dich: mit gleich gebauten Sätzen, mit der Zahl Drei und mit Fragen, die keine sind.',
	icon: '🎤',
	minutes: 30,
	grammarTopics: ['Parallele Sätze', 'Rhetorische Fragen'],
	story: {
		character: 'Rafael',
		location: 'München, Bürgerversammlung',
		scene: '„Wollen wir sichere Radwege? Wollen wir sie heute? Wollen wir sie hier?", ruft Rafael. Der Saal tobt. Nur der Parkplatzbesitzer schreibt eine Gegenrede.',
		translation: '"Do we want safe cycle paths? Do we want them today? Do we want them here?" cries Rafael. The hall goes wild. Only the car park owner is writing a reply.',
		words: [['die Versammlung', 'meeting, assembly'], ['der Radweg', 'cycle path'], ['der Saal', 'hall'], ['toben', 'to go wild, to rage'], ['der Parkplatz', 'car park, parking space'], ['das Mikrofon', 'microphone']]
	},
	vocabulary: [
		['der Einwand', 'objection'],
		['entkräften', 'to refute'],
		['die Vernunft', 'reason, good sense'],
		['der Appell', 'appeal'],
		['umstimmen', 'to change someone\'s mind'],
		['sich einsetzen für', 'to campaign for'],
		['der Zwischenruf', 'interjection, heckle'],
		['sich durchsetzen', 'to prevail, to get one\'s way'],
		['die Abstimmung', 'vote'],
		['einstimmig', 'unanimous'],
		['die Enthaltung', 'abstention'],
		['nachgeben', 'to give in']
	],
	lessons: [
		{
			type: 'vocab', title: 'Ja, aber …', minutes: 4, topic: 'Überzeugungskraft',
			teach: words('Gegenwind im Saal', [['der Einwand', 'objection'], ['entkräften', 'to refute'], ['die Vernunft', 'reason, good sense'], ['der Appell', 'appeal'], ['umstimmen', 'to change someone\'s mind'], ['sich einsetzen für', 'to campaign for']]),
			exercises: [
				choose('Ein Mann wirbt mit vollem Mund für das Fasten. Woran fehlt es ihm?', 'an Glaubwürdigkeit', ['an Lautstärke', 'an Erfahrung', 'an Appetit'], 'Glaubwürdig ist, wer selbst tut, was er sagt. Das Wort enthält „würdig": Man verdient es, dass andere einem glauben.'),
				fill('„Ein Hund im Büro? Und wenn jemand eine Allergie hat?" Das ist ein berechtigter _____. (objection)', ['Einwand', 'Einwurf'], 'Man „wendet etwas ein": Das Argument kommt von der Seite in die Rede hinein. Der Plural lautet „Einwände".'),
				isTrue('„Zu teuer? Der Spielplatz kostet weniger als eine Ampel!" Mit diesem Satz will jemand einen Einwand entkräften.', 'Die Vorsilbe ent- nimmt oft etwas weg, hier dem „zu teuer" die Kraft. Bei „enttäuschen" verschwindet die Täuschung.'),
				choose('Am Montag war Lena gegen eine Katze. Am Freitag heißt die Katze Minka und schläft auf Lenas Kissen. Minka konnte Lena also _____.', 'umstimmen', ['überstimmen', 'bestimmen', 'verstimmen'], 'Umgestimmt ist, wer seine Meinung ändert. Überstimmt wird, wer bei einer Abstimmung verliert, verstimmt ist danach fast jeder.'),
				fill('Seit Jahren setzt sie sich _____ den Erhalt des alten Kinos ein und sitzt dort oft ganz allein.', ['für', 'fuer'], 'Wer sich für etwas einsetzt, bringt sich selbst ins Spiel. Das Verb ist trennbar, und „für" steht mit Akkusativ.'),
				order('Der Direktor will den Schulgarten betonieren. Richte einen letzten Satz an ihn:', 'Ich | appelliere | an | Ihre | Vernunft.')
			]
		},
		{
			type: 'mixed', title: 'Aller guten Dinge', minutes: 5, topic: 'Parallele Sätze',
			teach: tip('Gleich gebaut und drei an der Zahl', '• PARALLEL: Was zusammengehört, ist gleich gebaut. Wir haben geredet, wir haben gewartet, wir haben genug!\n• DREI Glieder klingen vollständig, zwei klingen dünn und fünf nach Einkaufszettel.\n• Das LÄNGSTE Glied kommt zuletzt: sicher, sauber und für alle bezahlbar.\nMische nicht Nomen, Verben und Nebensätze in einer Reihe.', ['Wer wagt, gewinnt. Wer wartet, friert. (dares, waits)', 'Wir fordern Licht, Luft und mehr Platz für Kinder. (light, air and more space)', 'Nicht morgen, nicht übermorgen, sondern heute! (not tomorrow)']),
			exercises: [
				choose('„Unser Park ist grün, ruhig und …" Welches Ende ist gleich gebaut?', 'für alle offen.', ['er hat viele Bänke.', 'mit Bänken.', 'dass man dort sitzt.'], 'Nach „ist" stehen drei Eigenschaften, die letzte darf die längste sein. Ein ganzer Satz mitten in der Reihe stolpert.'),
				fill('Wer nichts sagt, wird nicht gehört. Wer nicht kommt, wird nicht gezählt. _____ nicht wählt, wird nicht gefragt.', 'Wer', 'Die Wiederholung am Anfang gibt den Takt vor. Sie heißt „Anapher" und steckt in vielen berühmten Reden.'),
				fill('Ihr habt uns vertröstet, ihr habt uns vergessen, und nun _____ ihr uns auch noch verloren. (Bau es parallel!)', 'habt', 'Das dritte Glied wiederholt den Bau der ersten beiden: ihr habt uns … Nur das letzte Wort ist neu und trifft deshalb.'),
				spot('Unser Motto lautet: nicht reden, nicht zögern, sondern [handelt]!', 'handeln', 'Zwei Infinitive geben den Bau vor, also folgt ein dritter. Als Befehl wäre die Reihe so gebaut: Redet nicht, zögert nicht, handelt!'),
				isFalse('In einer Dreierreihe steht das längste Glied am besten vorn.', null, 'Die Reihe wächst, und der Schluss bekommt das Gewicht: klein, fein und frisch aus dem Ofen. Umgekehrt verpufft sie.'),
				order('Baue eine Dreierreihe, die vom kürzesten zum längsten Glied wächst:', 'Wir | brauchen | Mut, | Geduld | und ein neues | Klavier.')
			]
		},
		{
			type: 'mixed', title: 'Wer ist dafür?', minutes: 5, topic: 'Abstimmen',
			teach: dialog('Demokratie in der WG', [
				['Lena', 'Wir kommen zur Abstimmung. Wer ist für einen Putzplan?', 'We now come to the vote. Who is in favour of a cleaning rota?'],
				['Marek', 'Zwischenruf: Wir putzen doch schon so gut wie nie!', 'Interjection: we already hardly ever clean!'],
				['Lena', 'Eine Stimme dafür, eine Enthaltung. Damit habe ich mich durchgesetzt.', 'One vote in favour, one abstention. So I\'ve got my way.'],
				['Marek', 'Na gut, ich gebe nach. Aber dann war es einstimmig, und ich darf den Plan schreiben.', 'All right, I give in. But then it was unanimous, and I get to write the rota.']
			]),
			exercises: [
				fill('Zwölf Hände gehen hoch, keine dagegen. Der Ausflug ins Schokoladenmuseum ist _____ beschlossen. (unanimous)', ['einstimmig', 'einmütig', 'einmuetig'], 'Alle Stimmen klingen wie eine. Auch ein Lied kann einstimmig sein, mit vier Stimmen ist es vierstimmig.'),
				choose('Karl stimmt weder mit Ja noch mit Nein. Was ist das?', 'eine Enthaltung', ['eine Entlassung', 'eine Entschuldigung', 'eine Enttäuschung'], 'Man „enthält sich" der Stimme, behält sie also für sich. Der Genitiv in diesem Ausdruck ist alt und immer noch in Mode.'),
				fill('„Lauter!" – „Kürzer!" – „Wann gibt es Suppe?" Nach dem dritten _____ verlor der Redner die Geduld. (heckle)', ['Zwischenruf', 'Zuruf'], 'Jemand ruft, während ein anderer spricht, also dazwischen. Ebenso gebaut: der Zwischenfall, die Zwischenlandung.'),
				isTrue('„Nachgeben" heißt, im Streit auf den Sieg zu verzichten.', 'Das Sprichwort tröstet ihn: Der Klügere gibt nach. Das Dumme ist nur, dass dann die anderen entscheiden.'),
				spot('Gegen drei Kinder und einen Hund hat sich der Vater nicht [durchsetzt].', 'durchgesetzt', '„Durchsetzen" ist trennbar, also rutscht das „ge" in die Mitte: durchgesetzt. Am Ende hat der Vater dann nachgegeben.'),
				order('Seit Stunden streitet ihr über die Farbe der Servietten. Beende die Debatte:', 'Kommen | wir | jetzt endlich | zur | Abstimmung!')
			]
		},
		{
			type: 'mixed', title: 'Wer will das schon?', minutes: 5, topic: 'Rhetorische Fragen',
			teach: tip('Fragen, die schon antworten', 'Eine rhetorische Frage will keine Auskunft, sondern Zustimmung:\n• mit ETWA erwartet sie ein Nein: Wollt ihr ETWA noch ein Parkhaus?\n• mit NICHT erwartet sie ein Ja: Haben wir das NICHT alle schon erlebt?\n• mit SCHON nach einem Fragewort meint sie „niemand" oder „nichts": Wer steht SCHON gern im Stau?\nVorsicht: Im Saal sitzt immer einer, der antwortet.', ['Ist das etwa gerecht? (surely that isn\'t fair?)', 'Haben Kinder nicht ein Recht auf Spielplätze? (don\'t children have a right?)', 'Was kostet schon ein Lächeln? (what does a smile cost, after all?)']),
			exercises: [
				choose('„Wer liest schon das Kleingedruckte?" Was meint die Rednerin?', 'Fast niemand liest es.', ['Alle haben es gelesen.', 'Sie liest es gleich vor.', 'Jemand liest es gerade.'], 'Nach einem Fragewort macht „schon" die Antwort klein: niemand, nichts, nirgends. Genauso: Was weiß ich schon?'),
				fill('Ihr lacht? Glaubt ihr _____, dass ich scherze? (Partikel, die ein Nein erwartet)', 'etwa', '„Etwa" zeigt, dass man das Gegenteil hofft. Vor Zahlen heißt es dagegen „ungefähr": etwa zehn Leute.'),
				fill('Seien wir ehrlich: Haben wir _____ alle schon einmal heimlich vom Teller des anderen gegessen? (erwartet ein Ja)', 'nicht', 'Die Verneinung in der Frage holt ein Ja aus dem Publikum. Genauso: Ist das nicht herrlich?'),
				isTrue('Auf „Bin ich etwa dein Kellner?" erwartet niemand die Antwort „Ja".', 'Das „etwa" baut auf ein Nein. Wer trotzdem „Ja, und einen Tee, bitte" sagt, lebt gefährlich.'),
				spot('Wer steht [etwa] gern um vier Uhr auf? Niemand, außer Bäckern und Dackeln.', 'schon', 'Nach einem Fragewort steht „schon", wenn „niemand" gemeint ist. „Etwa" gehört in Ja-Nein-Fragen: Stehst du etwa gern auf?'),
				order('Dein Bruder schenkt dir zum dritten Mal Socken. Frag rhetorisch:', 'Sehe | ich | etwa | aus | wie | ein | Tausendfüßler?')
			]
		}
	]
});
