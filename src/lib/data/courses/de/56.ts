/*
 * Builds one German chapter on abstract nouns and on "es" and "das" pointing at whole thoughts,
 * and exports whatever chapter returns. The module has no functions or state of its own: the
 * imported helpers run once, when it is first loaded, and their results sit inside the object
 * handed to chapter. Each of the four lessons pairs a teach block with six exercises and closes
 * with an order sentence. Teaching goes from a word list to a rule, a dialogue and a second rule,
 * so the later exercises can lean on forms explained just above them.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * The first lesson's word list repeats the first six vocabulary pairs by hand, so a changed gloss
 * has to be edited in both places. The other six words turn up in later lessons. Where a gap has
 * several valid answers, fill gets an array: "Verstandes" and "Verstands" are both correct
 * genitives, and "Unpuenktlichkeit" covers typing without an umlaut. A gap that opens a sentence
 * has a capitalised answer, such as "Es". The gap before "hätte ich nie erwartet" lists "Das" and
 * "Dies" but not "Es", because "es" as an object cannot stand first. isFalse has null before its
 * explanation, while isTrue has the explanation second.
 */
export default chapter({
	number: 56,
	title: 'Philosophieren',
	description: 'Du denkst über Freiheit, Glück und Dackel nach und zeigst mit „es" und „das" auf ganze Gedanken.',
	icon: '🦉',
	minutes: 30,
	grammarTopics: ['Abstrakte Nomen', 'es und das als Platzhalter'],
	story: {
		character: 'Rafael',
		location: 'München, Philosophisches Café',
		scene: '„Was ist Glück?", fragt die Runde seit zwei Stunden. Rafael findet es schwer, darauf zu antworten. Dann kommt der Apfelstrudel, und die Frage ist geklärt.',
		translation: '"What is happiness?" the group has been asking for two hours. Rafael finds it hard to answer. Then the apple strudel arrives, and the question is settled.',
		words: [['das Glück', 'happiness, luck'], ['die Runde', 'group, round'], ['klären', 'to settle, to clarify'], ['der Gedanke', 'thought'], ['grübeln', 'to brood, to ponder'], ['der Sinn', 'sense, meaning']]
	},
	vocabulary: [
		['die Erkenntnis', 'insight, knowledge'],
		['der Zweifel', 'doubt'],
		['das Gewissen', 'conscience'],
		['der Verstand', 'mind, intellect'],
		['das Bewusstsein', 'consciousness, awareness'],
		['vergänglich', 'transient, fleeting'],
		['die Weisheit', 'wisdom'],
		['die Willensfreiheit', 'free will'],
		['der Irrtum', 'error, mistaken belief'],
		['begreifen', 'to grasp, to comprehend'],
		['das Wesen', 'essence, being'],
		['die Gerechtigkeit', 'justice']
	],
	lessons: [
		{
			type: 'vocab', title: 'Ich denke, also …', minutes: 4, topic: 'Denken und Zweifeln',
			teach: words('Im Kopf', [['die Erkenntnis', 'insight, knowledge'], ['der Zweifel', 'doubt'], ['das Gewissen', 'conscience'], ['der Verstand', 'mind, intellect'], ['das Bewusstsein', 'consciousness, awareness'], ['vergänglich', 'transient, fleeting']]),
			exercises: [
				choose('Du hast heimlich den letzten Keks gegessen und kannst nicht schlafen. Was meldet sich?', 'das Gewissen', ['das Gedächtnis', 'der Verstand', 'das Schicksal'], 'Das Gewissen urteilt über Gut und Böse und hat nachts Dienst. Ein gutes Gewissen ist ein sanftes Ruhekissen, sagt das Sprichwort.'),
				fill('Kant rief 1784 dazu auf, sich seines eigenen _____ zu bedienen, statt nur anderen zu glauben. (mind, Genitiv)', ['Verstandes', 'Verstands'], '„Verstand" gehört zu „verstehen". Im Genitiv bekommt es -es oder -s: des Verstandes, des Verstands.'),
				isTrue('Schneemänner, Sommerferien und Seifenblasen sind vergänglich.', 'Vergänglich ist, was vergeht. Barocke Maler zeigten es mit Kerzen und welken Blumen, Seifenblasen malten sie auch.'),
				choose('„Ich denke, also bin ich", schrieb Descartes. Woran konnte er demnach nicht mehr zweifeln?', 'daran, dass es ihn gibt', ['daran, dass er recht hat', 'daran, dass die Welt schön ist', 'daran, dass andere denken'], 'Auch wer an allem zweifelt, denkt dabei, und dazu muss er da sein. „Zweifeln" hat die Präposition „an": daran.'),
				fill('„Vielleicht ist Brokkoli doch lecker." Mit sechzig kam Karl zu dieser späten _____. (insight)', ['Erkenntnis', 'Einsicht'], 'Man „kommt zu" einer Erkenntnis wie an einen Ort. Bei -nis wird im Plural das s verdoppelt: Erkenntnisse.'),
				order('Deine Freundin ist sicher, dass Otto ein Bewusstsein hat. Du nicht. Antworte mit der richtigen Präposition:', 'Daran | habe | ich | große | Zweifel.')
			]
		},
		{
			type: 'mixed', title: 'Das Gute und die Schönheit', minutes: 5, topic: 'Abstrakte Nomen',
			teach: tip('Aus Eigenschaften werden Ideen', '• -HEIT und -KEIT machen aus Adjektiven feminine Nomen: frei, die FREIHEIT; gerecht, die GERECHTIGKEIT. Nach -ig, -lich, -sam und -bar steht immer -KEIT: einsam, die EINSAMKEIT.\n• Auch das Adjektiv selbst kann Nomen werden, neutral und groß: DAS GUTE, DAS SCHÖNE.\n• Nach „etwas" und „nichts" endet es auf -es: etwas GUTES, nichts NEUES.', ['Das Schöne am Regen ist die Dankbarkeit der Pflanzen. (the nice thing, gratitude)', 'Weisheit kommt mit den Jahren, manchmal kommen die Jahre allein. (wisdom)', 'Gibt es Willensfreiheit vor einem Kuchenbuffet? (free will)']),
			exercises: [
				fill('Marek kommt immer zu spät. Auf seine _____ kann man sich wenigstens verlassen. (Nomen zu „unpünktlich")', ['Unpünktlichkeit', 'Unpuenktlichkeit'], 'Nach -lich steht -keit, auch wenn vorn ein „un-" sitzt. Genauso: freundlich, die Freundlichkeit.'),
				fill('Ich habe heute etwas _____ gelernt: Schnecken haben Zähne, und zwar Tausende. (neu)', 'Neues', 'Nach „etwas" wird das Adjektiv zum Nomen und endet auf -es. Genauso: nichts Besonderes, viel Gutes.'),
				choose('Welches Nomen gehört zu „langsam"? Schildkröten haben es darin weit gebracht.', 'die Langsamkeit', ['die Langsamheit', 'die Langsamung', 'das Langsamnis'], 'Nach -sam steht immer -keit: sparsam, die Sparsamkeit. Kurze Adjektive wie „frei" oder „klug" nehmen dagegen -heit.'),
				spot('[Der] Schöne am Alter ist, dass niemand mehr nach den Hausaufgaben fragt.', 'Das', 'Eine Eigenschaft als Idee ist neutral: das Schöne, das Gute. „Der Schöne" wäre ein schöner Mann.'),
				isFalse('„Das Böse" und „der Böse" bedeuten dasselbe.', null, 'Das Böse ist eine Idee, der Böse ein Mensch, im Film meist mit Katze. Das Genus trennt Sache und Person.'),
				order('Otto hat die Wurst angesehen, gezögert und sie dann doch gefressen. Ziehe einen philosophischen Schluss:', 'Ein | Dackel | besitzt | keine | Willensfreiheit.')
			]
		},
		{
			type: 'mixed', title: 'Ottos Wesen', minutes: 5, topic: 'Große Fragen',
			teach: dialog('Im Treppenhaus', [
				['Amira', 'Frau Huber, begreifen Sie eigentlich das Wesen der Zeit?', 'Frau Huber, do you actually grasp the essence of time?'],
				['Frau Huber', 'Natürlich. Vierzig Minuten bei 180 Grad.', 'Of course. Forty minutes at 180 degrees.'],
				['Amira', 'Und die Gerechtigkeit?', 'And justice?'],
				['Frau Huber', 'Einer schneidet den Kuchen, der andere wählt. Alles andere ist ein Irrtum.', 'One person cuts the cake, the other one chooses. Anything else is a mistaken belief.']
			]),
			exercises: [
				fill('Lange hielt man die Erde für den Mittelpunkt der Welt. Das war ein _____. (mistaken belief)', ['Irrtum', 'Fehler', 'Trugschluss'], 'Wer irrt, hält etwas Falsches für wahr. Wörter auf -tum sind meist neutral, aber „der Irrtum" und „der Reichtum" sind maskulin.'),
				choose('Einer schneidet den Kuchen, der andere wählt zuerst. Warum gilt das als gerecht?', 'Wer schneidet, will gleiche Stücke.', ['Wer wählt, hat mehr Hunger.', 'Wer schneidet, isst gar nichts.', 'Wer wählt, bezahlt den Kuchen.'], 'Das kleinere Stück bliebe für den, der schneidet, also schneidet er genau. Die Idee ist uralt und funktioniert auch mit Pizza.'),
				fill('Ich habe die Regel dreimal gelesen, aber _____ habe ich sie noch nicht. (to grasp)', ['begriffen', 'verstanden', 'kapiert', 'erfasst'], '„Begreifen" geht wie „greifen": griff, gegriffen. Man fasst den Gedanken mit dem Kopf an statt mit der Hand.'),
				isTrue('Mit dem „Wesen" einer Sache meint man das, was sie ausmacht.', 'Ohne sein Wesen wäre das Ding ein anderes. „Ein Wesen" kann aber auch lebendig sein: Otto ist ein hungriges Wesen.'),
				spot('Der Richter schlief während des Prozesses, und alle klagten über diese [Ungerechtheit].', 'Ungerechtigkeit', 'Zu „gerecht" gehört ein Nomen auf -igkeit: die Gerechtigkeit, die Ungerechtigkeit. Genauso: arbeitslos, die Arbeitslosigkeit.'),
				order('Jemand hat dir Quantenphysik in zwei Minuten erklärt. Sei ehrlich:', 'Ich | habe | kein | einziges | Wort | begriffen.')
			]
		},
		{
			type: 'mixed', title: 'Es wundert mich', minutes: 5, topic: 'es als Platzhalter',
			teach: tip('Kleine Zeiger auf große Sätze', '• ES hält den Platz für einen Satz, der noch kommt: ES wundert mich, DASS OTTO SCHWEIGT.\n• Steht der dass-Satz vorn, verschwindet „es": DASS OTTO SCHWEIGT, wundert mich.\n• DAS zeigt auf einen Gedanken zurück: Otto schweigt. DAS wundert mich.\n• Manche Verben nehmen „es" als Objekt mit: Ich liebe ES, wenn es regnet.', ['Es ist ein Irrtum, dass Katzen immer auf den Füßen landen. (it is a mistaken belief that)', 'Dass alles vergänglich ist, tröstet mich beim Zahnarzt. (the fact that)', 'Karl hält es für möglich, hundert zu werden. (thinks it possible)']),
			exercises: [
				fill('_____ ist seltsam, dass man im Traum nie zur Toilette findet. (Platzhalter)', 'Es', '„Es" besetzt Platz eins, bis der dass-Satz kommt. Dreht man um, fällt es weg: Dass man sie nie findet, ist seltsam.'),
				fill('Tom hat sich entschuldigt, und zwar auf Knien. _____ hätte ich nie erwartet. (zeigt auf den ganzen Satz davor)', ['Das', 'Dies'], 'Mit „das" greift man einen fertigen Gedanken auf. „Es" ginge vorn nicht, denn als Objekt steht es nie auf Platz eins.'),
				choose('Welcher Satz ist richtig?', 'Dass du lachst, freut mich.', ['Dass du lachst, es freut mich.', 'Dass du lachst, mich freut.', 'Dass du lachst, freut es mich.'], 'Der dass-Satz ist selbst das Subjekt und steht auf Platz eins, also folgt sofort das Verb. Der Platzhalter hat frei.'),
				spot('Dass Schnecken Zähne haben, weiß [es] in unserer Familie jetzt sogar der Opa.', '', 'Der dass-Satz steht schon vorn und ist das Objekt. Einen Platz halten muss man nur für Gäste, die noch kommen.'),
				isTrue('In „Es freut mich, dass du kommst" zeigt „es" auf den Satz nach dem Komma.', 'Was freut mich? Dass du kommst. In „Es regnet" zeigt „es" dagegen auf gar nichts.'),
				order('Dein Opa ist achtzig und lernt Tango. Sag ihm, was du davon hältst:', 'Ich | finde | es | großartig, | dass | du | tanzt.')
			]
		}
	]
});
