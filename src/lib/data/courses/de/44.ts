/*
 * Teaches how to build an essay and link its thoughts, as one chapter object handed to the chapter
 * helper and exported as the default. The vocabulary list runs in the order of the lessons: six
 * terms for the parts and tasks of an essay, then hingegen and gleichwohl for contrast, zudem and
 * Zitat inside a dialogue about a missing conclusion, and finally demnach and insofern for
 * inference and limits. A lesson explains its material first in teach and then tests it in six
 * exercises, so a task can lean on the rule or scene just above it. The module has no state of its
 * own.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * Word order decides many answers here. „Gleichwohl" fills the first place, so the verb comes
 * next: „glauben viele daran" is right, and its three distractors only shuffle the same words.
 * Synonyms for that adverb must behave alike; Trotzdem and Dennoch fit before „verkaufte er sich",
 * but obwohl would send the verb to the end. They are capitalised because the gap opens the
 * sentence. In the insofern gap, als and weil both suit the final verb „kennenlernten". The order
 * task keeps „Anton hingegen" as one piece, since separate pieces would also allow „Anton sagt
 * hingegen fast nie etwas".
 */
export default chapter({
	number: 44,
	title: 'Gut verknüpft',
	description: 'Du baust einen Aufsatz auf und verknüpfst deine Gedanken mit „hingegen", „demnach" und „insofern".',
	icon: '🔗',
	minutes: 30,
	grammarTopics: ['hingegen und gleichwohl', 'demnach und insofern'],
	story: {
		character: 'Rafael',
		location: 'München, Lesesaal der Staatsbibliothek',
		scene: 'Im Lesesaal schreibt Rafael über das Fahrrad. Sein erster Satz ist brillant, der zweite hingegen fehlt seit zwei Stunden. Gleichwohl macht er jetzt Pause.',
		translation: 'In the reading room, Rafael is writing about the bicycle. His first sentence is brilliant; the second, by contrast, has been missing for two hours. Nevertheless, he is now taking a break.',
		words: [['der Lesesaal', 'reading room'], ['der Aufsatz', 'essay'], ['der Absatz', 'paragraph, heel'], ['der Entwurf', 'draft'], ['die Fußnote', 'footnote'], ['streichen', 'to cross out, to paint']]
	},
	vocabulary: [
		['die Gliederung', 'outline, structure'],
		['die Einleitung', 'introduction'],
		['das Fazit', 'conclusion'],
		['die These', 'thesis, proposition'],
		['belegen', 'to back up, to prove'],
		['erörtern', 'to discuss (in writing)'],
		['hingegen', 'by contrast'],
		['gleichwohl', 'nevertheless'],
		['zudem', 'moreover'],
		['das Zitat', 'quotation'],
		['demnach', 'accordingly'],
		['insofern', 'in this respect']
	],
	lessons: [
		{
			type: 'vocab', title: 'Erstens, zweitens, Kaffee', minutes: 4, topic: 'Aufbau eines Textes',
			teach: words('So entsteht ein Aufsatz', [['die Gliederung', 'outline, structure'], ['die Einleitung', 'introduction'], ['das Fazit', 'conclusion'], ['die These', 'thesis, proposition'], ['belegen', 'to back up, to prove'], ['erörtern', 'to discuss (in writing)']]),
			exercises: [
				choose('Du bist auf der letzten Seite und sagst in drei Sätzen, was dein Text gezeigt hat. Was schreibst du?', 'das Fazit', ['die Einleitung', 'die Gliederung', 'die Überschrift'], '„Fazit" ist Latein und heißt „es macht": So viel kommt beim Rechnen heraus. Auch nach einem Urlaub kann man ein Fazit ziehen.'),
				fill('Bevor ich schreibe, mache ich eine _____: erstens, zweitens, drittens, Kaffee. (outline)', 'Gliederung', 'Die Glieder sind Teile eines Ganzen, wie die Glieder einer Kette. Ein gegliederter Text verliert niemanden unterwegs.'),
				isTrue('Wer eine These belegt, nennt zum Beispiel Zahlen oder Quellen.', 'Ein Beleg zeigt, dass etwas stimmt. Auch ein Kassenzettel ist ein Beleg, und ein belegtes Brot ist einfach lecker.'),
				choose('Im Aufsatz soll Amira „erörtern", ob Hunde ins Büro dürfen. Was tut sie?', 'Sie prüft, was dafür und dagegen spricht.', ['Sie erzählt, wie sie einen Hund fand.', 'Sie erklärt, wie man Hunde erzieht.', 'Sie beschreibt, wie Hunde aussehen.'], 'Im Wort steckt „Ort", früher auch ein Wort für „Ecke": Man prüft jede Ecke einer Frage. Der Text dazu heißt „die Erörterung".'),
				fill('„Dackel sind die besseren Chefs." Das ist eine mutige _____. Kannst du sie belegen? (thesis)', ['These', 'Behauptung'], 'Eine These ist ein Satz, über den man streiten kann. „Otto ist ein Dackel" ist keine, denn das sieht jeder.'),
				order('Toms Aufsatz beginnt mitten im dritten Gedanken. Was sagt Frau Keller?', 'Ihrem | Text | fehlt | noch | eine | Einleitung.')
			]
		},
		{
			type: 'mixed', title: 'Anton hingegen schweigt', minutes: 5, topic: 'hingegen und gleichwohl',
			teach: tip('Gegensätze für Fortgeschrittene', '• HINGEGEN (by contrast) stellt zwei Personen oder Dinge gegenüber. Es steht gern gleich nach dem zweiten: Lena plant alles, Marek HINGEGEN nichts.\n• GLEICHWOHL (nevertheless) heißt „trotzdem", aber formeller. Danach kommt das Verb: Die Studie ist klein. GLEICHWOHL IST sie wichtig.', ['Die Einleitung ist kurz, das Fazit hingegen endlos. (by contrast)', 'Der Plan war riskant. Gleichwohl stimmten alle zu. (nevertheless)', 'Otto mag Käse, Obst hingegen lässt er liegen. (fruit, by contrast)']),
			exercises: [
				fill('Amira schreibt drei Entwürfe, Tom _____ keinen einzigen. (by contrast)', ['hingegen', 'dagegen', 'jedoch', 'aber'], 'Zwei Personen, zwei Methoden: Das stellt „hingegen" gegenüber. Im Gespräch reicht „dagegen" oder ein einfaches „aber".'),
				fill('Die Kritiker hassten den Roman. _____ verkaufte er sich eine Million Mal. (nevertheless)', ['Gleichwohl', 'Trotzdem', 'Dennoch', 'Nichtsdestotrotz', 'Nichtsdestoweniger'], 'Der Erfolg passt nicht zur Kritik. In einem Aufsatz klingt „gleichwohl" gut, am Küchentisch eher komisch.'),
				choose('Die These ist kaum belegt. Gleichwohl _____', 'glauben viele daran.', ['viele glauben daran.', 'viele daran glauben.', 'daran viele glauben.'], '„Gleichwohl" füllt Platz eins, und auf Platz zwei steht das Verb. Mit „obwohl" stünde es am Ende: obwohl viele daran glauben.'),
				spot('Lenas Zimmer ist ordentlich, Mareks Zimmer [gleichwohl] sieht aus wie ein Flohmarkt.', 'hingegen', 'Hier werden zwei Zimmer verglichen, und das tut „hingegen". „Gleichwohl" heißt „trotzdem": Es ist klein, gleichwohl mag ich es.'),
				isFalse('„Gleichwohl" bedeutet, dass sich zwei Leute gleich wohl fühlen.', null, 'Das alte Wort hat mit Gefühlen nichts zu tun, es heißt „trotzdem". Auch „obgleich" ist so ein Fall: Es heißt „obwohl".'),
				order('Paul redet ohne Pause. Beschreib seinen Bruder, der ganz anders ist:', 'Anton hingegen | sagt | fast | nie | etwas.')
			]
		},
		{
			type: 'mixed', title: 'Wer zuletzt kommt', minutes: 5, topic: 'Texte besprechen',
			teach: dialog('Toms Aufsatz', [
				['Frau Keller', 'Ihr Aufsatz über Pünktlichkeit ist klug, Tom. Zudem beginnt er mit einem schönen Zitat.', 'Your essay on punctuality is clever, Tom. Moreover, it begins with a lovely quotation.'],
				['Tom', 'Danke! „Wer zuletzt kommt, isst kalt." Das ist von Marek.', 'Thank you! "He who comes last eats it cold." That\'s by Marek.'],
				['Frau Keller', 'Aber wo ist das Fazit?', 'But where is the conclusion?'],
				['Tom', 'Das kommt zu spät. Ich fand, das passt zum Thema.', 'It\'s going to be late. I thought that suited the topic.']
			]),
			exercises: [
				fill('„Ich weiß, dass ich nichts weiß": Dieses berühmte _____ wird Sokrates zugeschrieben (attributed). (quotation)', 'Zitat', 'Ein Zitat gibt fremde Worte genau wieder. Das Verb ist „zitieren", und es heißt immer: mit Quelle, bitte.'),
				choose('In der Anzeige steht: „Die Wohnung ist hell. Zudem ist sie günstig." Was bedeutet „zudem"?', 'moreover', ['however', 'instead', 'therefore'], '„Zudem" fügt noch etwas Gleiches hinzu, hier einen zweiten Vorteil. Im Alltag sagt man „außerdem".'),
				fill('Der Film hat keine Handlung und dauert _____ noch vier Stunden. (moreover)', ['zudem', 'außerdem', 'ausserdem', 'überdies', 'ueberdies', 'obendrein', 'dazu'], 'Zum ersten Problem kommt ein zweites dazu. So klingt auch mancher Urlaub: Es war kalt, und zudem regnete es.'),
				isFalse('In einem Zitat darf man fremde Wörter heimlich durch schönere ersetzen.', null, 'Die Anführungszeichen versprechen die genauen Worte. Wer etwas auslässt, zeigt es mit drei Punkten in Klammern.'),
				spot('In meinem Aufsatz geht es [über] die Frage, ob man im Bett arbeiten sollte.', 'um', 'Das Thema nennt man mit „es geht um" und Akkusativ. Mit „über" heißt es: Ich schreibe über diese Frage.'),
				order('Der Text deiner Freundin ist zwölf Seiten lang und hat keine einzige leere Zeile. Gib ihr einen Rat:', 'Du | brauchst | unbedingt | mehr | Absätze.')
			]
		},
		{
			type: 'mixed', title: 'Toms Sandalen', minutes: 5, topic: 'demnach und insofern',
			teach: tip('Schlüsse und Grenzen', '• DEMNACH (accordingly) zieht einen Schluss aus dem, was man gerade gehört oder gesehen hat: Das Licht ist aus. DEMNACH SCHLÄFT sie.\n• INSOFERN … ALS (in so far as) sagt, in welchem Punkt etwas stimmt: Der Kurs war INSOFERN gut, ALS ich viel gelacht habe.', ['Vor der Tür stehen Sandalen, demnach ist Tom da. (accordingly)', 'Der Umweg war insofern schön, als wir einen See fanden. (in so far as)', 'Karl kennt alle Lieder. Insofern ist er der ideale DJ. (in this respect)']),
			exercises: [
				fill('Im Flur liegt Mehl, und aus der Küche hört man Musik. _____ backt Marek schon. (accordingly)', ['Demnach', 'Folglich', 'Also', 'Somit', 'Demzufolge'], 'Du siehst Spuren und ziehst einen Schluss, wie ein Kommissar: Der Mantel ist weg, demnach ist der Täter gegangen.'),
				fill('Die Panne (breakdown) war insofern ein Glück, _____ wir dabei unsere besten Freunde kennenlernten.', ['als', 'weil'], '„Insofern" kündigt an, und „als" nennt den Punkt. Mit der Zeit hat dieses „als" nichts zu tun, auch wenn es so aussieht.'),
				choose('Laut einer Studie lernt man nach einer Pause besser. Welcher Schluss passt?', 'Demnach sollte man Pausen machen.', ['Gleichwohl sollte man Pausen machen.', 'Hingegen sollte man Pausen machen.', 'Demnach man sollte Pausen machen.'], '„Demnach" folgt aus der Studie, und das Verb steht auf Platz zwei. „Gleichwohl" wäre ein Widerspruch.'),
				order('Mareks Torte war schwarz. Tröste ihn, indem du etwas Gutes daran findest:', 'Sie | war | insofern | gut, | als | alle | gelacht | haben.'),
				spot('Die Straße ist nass. [Hingegen] hat es in der Nacht geregnet.', 'Demnach', 'Aus der nassen Straße schließt man auf Regen, und das zeigt „demnach". „Hingegen" braucht einen Gegensatz: Gestern hingegen war es trocken.'),
				isTrue('„Insofern hast du recht" lässt offen, ob du auch in allen anderen Punkten recht hast.', 'Das Wort zieht eine Grenze: in diesem Punkt ja. Diplomaten und Lena lieben es.')
			]
		}
	]
});
