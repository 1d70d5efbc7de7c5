/*
 * Supplies the course chapter on living together, covering elections, voluntary work and
 * prejudice, as a default export built by chapter. The grammar is about joining clauses: obwohl
 * and trotzdem for things that clash, während for contrast, damit for a goal. Society words come
 * first, then the obwohl and trotzdem pair, then a dialogue on volunteering, and finally während
 * and damit. The dialogue uses damit and während before the last tip explains them, and the story
 * does the same with obwohl and damit, so learners meet the connectors in context before the rule.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * Accepted alternatives must fit the word order around the gap. Obwohl, obgleich and auch wenn all
 * send the verb to the end, as in "sie abends noch drei Tassen Kaffee trinkt"; trotzdem would need
 * the verb right after it. Where the gap opens a sentence, the answers are capitalised, as with
 * Trotzdem and Dennoch. In order, punctuation stays attached to its piece, so "noch," keeps the
 * comma before obwohl. Frau Huber's age appears in both the second and third lessons and must
 * match. The lesson minutes add up to 19; the chapter's 25 is a separate figure, not their sum.
 */
export default chapter({
	number: 28,
	title: 'Zusammen leben',
	description: 'Du sprichst über Wahlen, Ehrenamt und Vorurteile und verbindest Gegensätze und Ziele.',
	icon: '🏛️',
	minutes: 25,
	grammarTopics: ['obwohl und trotzdem', 'während (Gegensatz)', 'damit'],
	story: {
		character: 'Rafael',
		location: 'München, Rathaus',
		scene: 'Im Rathaus dürfen heute alle Fragen stellen. Obwohl Rafael nervös ist, steht er auf: Er möchte mehr Radwege, damit niemand zu spät kommt. Marek klatscht.',
		translation: 'Today everyone may ask questions at the town hall. Although Rafael is nervous, he stands up: he would like more cycle paths so that nobody is late. Marek applauds.',
		words: [['das Rathaus', 'town hall'], ['eine Frage stellen', 'to ask a question'], ['dürfen', 'may, to be allowed to'], ['der Radweg', 'cycle path'], ['der Vorschlag', 'suggestion'], ['klatschen', 'to clap, to applaud']]
	},
	vocabulary: [
		['die Gesellschaft', 'society'],
		['die Wahl', 'election, choice'],
		['die Stimme', 'vote, voice'],
		['das Gesetz', 'law'],
		['die Regierung', 'government'],
		['das Ehrenamt', 'voluntary work'],
		['wählen', 'to vote, to choose'],
		['sich engagieren', 'to get involved'],
		['das Vorurteil', 'prejudice'],
		['die Gleichberechtigung', 'equal rights'],
		['die Bürgermeisterin', 'mayor (female)']
	],
	lessons: [
		{
			type: 'vocab', title: 'Eine Stimme für jeden', minutes: 4, topic: 'Gesellschaft',
			teach: words('Politik und Gesellschaft', [['die Gesellschaft', 'society'], ['die Wahl', 'election, choice'], ['die Stimme', 'vote, voice'], ['das Gesetz', 'law'], ['die Regierung', 'government'], ['das Ehrenamt', 'voluntary work']]),
			exercises: [
				choose('Frau Huber liest jeden Freitag in einer Schule vor und bekommt kein Geld dafür. Was ist das?', 'ein Ehrenamt', ['ein Nebenjob', 'ein Studium', 'eine Wahl'], '„Die Ehre" heißt honour: Man arbeitet für die Ehre und nicht für Geld. Auch viele Feuerwehrleute bekommen keins.'),
				fill('Am Sonntag ist _____, und mein Nachbar weiß noch nicht, welche Partei er nimmt. (election)', ['Wahl', 'Wahltag'], '„Die Wahl" kommt von „wählen". Auch im Restaurant hat man die Wahl: Suppe oder Salat?'),
				isFalse('In einer Demokratie haben reiche Leute bei der Wahl mehr Stimmen als arme.', null, 'Alle haben gleich viele Stimmen, egal, wie viel sie verdienen. Die andere „Stimme" braucht man zum Singen, und da gibt es leider Unterschiede.'),
				choose('Wer Geld verdient, muss Steuern (taxes) zahlen. Das steht im „Gesetz". Was bedeutet das Wort?', 'law', ['sentence', 'invoice', 'newspaper'], 'Ein Gesetz sagt, was alle dürfen und was nicht. Sentence heißt „der Satz", auch wenn die Wörter ähnlich klingen.'),
				fill('Die Leute wollten eine neue Bürgermeisterin und haben sie letzten Sonntag _____. (wählen)', ['gewählt', 'gewaehlt'], '„Wählen" ist regelmäßig: wählen, gewählt. Danach werden die Stimmen gezählt (counted).'),
				order('Deine Kollegin kocht jeden Montag für Menschen ohne Wohnung. Das gefällt dir, und du rufst dort an:', 'Ich | möchte | mich | auch | engagieren.')
			]
		},
		{
			type: 'mixed', title: 'Obwohl es schneit', minutes: 5, topic: 'obwohl und trotzdem',
			teach: tip('Das passt nicht zusammen', '• OBWOHL (although) beginnt einen Nebensatz, das Verb steht am Ende: Tom trägt Shorts, obwohl es SCHNEIT.\n• TROTZDEM (nevertheless) steht im Hauptsatz, das Verb kommt direkt danach: Es schneit. Trotzdem TRÄGT Tom Shorts.', ['Obwohl Marek satt ist, isst er noch ein Stück Kuchen. (although)', 'Die Wahl ist wichtig. Trotzdem bleiben viele zu Hause. (nevertheless)', 'Die Regierung plant ein Gesetz, obwohl viele dagegen sind. (although)']),
			exercises: [
				fill('Frau Keller schläft wie ein Baby, _____ sie abends noch drei Tassen Kaffee trinkt. (although)', ['obwohl', 'obgleich', 'auch wenn'], 'Kaffee und guter Schlaf passen nicht zusammen, und das zeigt „obwohl". Amira ist müde, obwohl sie nie Kaffee trinkt.'),
				fill('Die Karten für das Konzert sind sehr teuer. _____ kaufe ich zwei. (nevertheless)', ['Trotzdem', 'Dennoch'], 'Der Preis spricht dagegen, und du machst es doch. Das Verb folgt sofort: Trotzdem kaufe ich sie.'),
				choose('Es regnet seit Stunden. Trotzdem _____', 'geht Karl spazieren.', ['Karl geht spazieren.', 'Karl spazieren geht.', 'geht spazieren Karl.'], '„Trotzdem" steht auf Platz eins und das Verb auf Platz zwei. Nach „obwohl" steht es am Ende: obwohl Karl spazieren geht.'),
				order('Frau Huber hilft jede Woche in der Schule. Sag, was daran besonders ist:', 'Sie | arbeitet | noch, | obwohl | sie | schon | achtzig | ist.'),
				spot('Lena ist sehr müde. [Obwohl] geht sie mit Otto in den Park.', 'Trotzdem', 'Das Verb steht auf Platz zwei, also ist es ein Hauptsatz und braucht „trotzdem". Mit „obwohl" heißt es: Sie geht, obwohl sie müde ist.'),
				isFalse('„Sie kommt, obwohl sie krank ist" bedeutet: Sie bleibt heute im Bett.', null, 'Sie ist krank und kommt trotzdem. Im Bett bleibt sie hier: „Sie kommt nicht, weil sie krank ist."')
			]
		},
		{
			type: 'mixed', title: 'Otto hört zu', minutes: 5, topic: 'Ehrenamt',
			teach: dialog('Vorlesen am Freitag', [
				['Amira', 'Frau Huber, warum engagieren Sie sich noch mit achtzig?', 'Frau Huber, why do you still do voluntary work at eighty?'],
				['Frau Huber', 'Damit die Kinder gern lesen. Und weil ich dann selbst jung bleibe!', 'So that the children enjoy reading. And because it keeps me young!'],
				['Amira', 'Und was macht Otto in der Schule?', 'And what does Otto do at the school?'],
				['Frau Huber', 'Er hört zu, während ich vorlese. Na ja, er schnarcht.', 'He listens while I read aloud. Well, he snores.']
			]),
			exercises: [
				fill('Der Trainer bekommt vom Verein kein Geld. Er arbeitet _____. (Ehrenamt → Adjektiv)', 'ehrenamtlich', 'Aus dem Nomen „Ehrenamt" wird mit -lich ein Adjektiv. So wird auch aus „Freund" das Wort „freundlich".'),
				choose('Amira engagiert sich jeden Montag in einem Café für neue Nachbarn. Was macht sie dort?', 'Sie hilft freiwillig mit.', ['Sie verlobt sich dort.', 'Sie arbeitet dort für Geld.', 'Sie trifft dort ihren Freund.'], '„Sich engagieren" heißt, dass man Zeit für eine gute Sache gibt. To get engaged heißt „sich verloben".'),
				fill('Nicht alle Jungen sind laut, und nicht alle Alten sind leise. Das sind nur _____! (prejudices)', 'Vorurteile', 'Man urteilt (judges), bevor man die Menschen kennt. Der Singular ist neutral: das Vorurteil.'),
				isTrue('Gleichberechtigung bedeutet, dass Frauen und Männer die gleichen Rechte haben.', 'Das Wort besteht aus „gleich" (equal) und „Recht" (right). In Deutschland steht das seit 1949 im Grundgesetz (constitution).'),
				spot('Karl kümmert sich [an] den Schulgarten und pflanzt mit den Kindern Tomaten.', 'um', '„Sich kümmern" hat immer „um": sich um den Garten kümmern. Bei „sich engagieren" ist es „für": Er engagiert sich für die Schule.'),
				order('Ein alter Mann steht mit drei schweren Taschen an der Treppe. Sprich ihn an:', 'Kann | ich | Ihre | Taschen | tragen?')
			]
		},
		{
			type: 'mixed', title: 'Damit alle mitkommen', minutes: 5, topic: 'während und damit',
			teach: tip('Gegensatz und Ziel', '• WÄHREND (whereas, while) stellt zwei Dinge gegenüber: Lena räumt auf, während Marek kocht und kleckert (spills).\n• DAMIT (so that) nennt ein Ziel: Ich mache Licht, damit du etwas siehst.\n• Bei „damit" gibt es oft zwei Personen. Ist es nur eine, passt auch „um … zu": Ich renne, um den Bus zu bekommen.', ['Lena liebt Ordnung, während Marek nie etwas findet. (whereas)', 'Frau Huber stellt Wasser hin, damit Otto etwas trinkt. (so that)', 'Es gibt Regeln, damit die Gesellschaft funktioniert. (so that)']),
			exercises: [
				fill('Herr Krause, sprechen Sie bitte langsam, _____ Amira Sie verstehen kann! (so that)', ['damit', 'sodass', 'so dass'], 'Das langsame Sprechen hat ein Ziel, und zwei Personen sind beteiligt: Er spricht, sie versteht.'),
				fill('Lena steht um fünf Uhr auf, _____ Marek bis zehn im Bett liegt. (whereas)', ['während', 'waehrend', 'wohingegen'], '„Während" zeigt hier einen Gegensatz (contrast) zwischen zwei Personen. Es kann auch „zur gleichen Zeit" heißen: Ich lese, während du kochst.'),
				choose('Warum hat die Stadt am Rathaus eine Rampe gebaut?', 'Damit alle leicht hineinkommen.', ['Obwohl alle leicht hineinkommen.', 'Trotzdem kommen alle leicht hinein.', 'Während alle leicht hineinkommen.'], 'Die Rampe hat ein Ziel, und das nennt „damit". „Obwohl" und „trotzdem" zeigen einen Gegensatz.'),
				order('Deine Oma hört schlecht, und im Bus drehen sich alle nach dir um. Erklär es ihnen:', 'Ich | spreche | laut, | damit | sie | mich | versteht.'),
				spot('Die Stadt baut neue Radwege, [um] die Kinder sicher zur Schule kommen.', 'damit', 'Zwei Subjekte, die Stadt und die Kinder, brauchen „damit". „Um … zu" hat nie ein neues Subjekt: Die Stadt baut sie, um Unfälle zu verhindern.'),
				isTrue('„Ich koche, damit du etwas isst" nennt ein Ziel.', 'Ich möchte, dass du isst, und deshalb koche ich. Mit „weil" nennt man dagegen einen Grund: Ich koche, weil du Hunger hast.')
			]
		}
	]
});
