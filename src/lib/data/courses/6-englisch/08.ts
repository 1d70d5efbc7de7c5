/*
 * Assembles a reading-comprehension chapter and exports it as plain nested data passed through
 * chapter. The first lesson teaches strategies such as skimming, scanning and guessing from
 * context; the next three and the boss each put an English passage into the text of their tip and
 * ask about it below. Apart from the match exercises, the questions in those four lessons quote or
 * condense the sentence they need, while the matches ask for facts gathered across the passage.
 * Only the wording ties a passage to its questions, so a fact changed in one place must also be
 * changed in the quotes, answers and explanations.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, tip } from '$lib/data/authoring';

/**
 * Several answers are worked out from numbers or order in the quoted text. Five days with rain on
 * four leaves one dry day; six songs with a mistake in one leaves five, accepted as "five", "Five"
 * or "5". The excursion exercise counts back from Wednesday at the zoo to Tuesday on Arthur's Seat
 * and Monday at the castle, and its bars separate whole phrases instead of single words. The diary
 * match numbers its problems, so its pairs must follow the story: alarm clock, fall, homework,
 * lunch. Where an answer is only implied, as with the dog and the empty box, the explanation names
 * the clues.
 */
export default chapter({
	number: 8,
	title: 'Reading Time — Texte verstehen',
	description: 'Du liest vier kurze englische Geschichten und lernst Tricks, mit denen du sie verstehst, auch wenn du nicht jedes Wort kennst.',
	icon: '📖',
	minutes: 35,
	grammarTopics: ['Reading strategies', 'Key words', 'Main idea', 'Details'],
	story: {
		character: 'Mila',
		location: 'Die Bibliothek der leuchtenden Bücher',
		scene: 'Einen Stock höher ist es dunkel, nur die Bücher leuchten. Manche kichern, eines schnarcht. „Every book wants to tell its story", flüstert Professor Shakespeare. Er schlägt das erste auf, und eine Stimme beginnt auf Englisch zu erzählen. Mila runzelt die Stirn: „Ich verstehe nicht jedes Wort." – „Nobody does! Ich auch nicht. You only need the right words." Das Buch räuspert sich beleidigt.',
		translation: 'One floor higher it is dark, only the books are glowing. Some are giggling, one is snoring. "Every book wants to tell its story," whispers Professor Shakespeare. He opens the first one, and a voice begins to speak in English. Mila frowns: "I don\'t understand every word." – "Nobody does! Not even me. You only need the right words." The book clears its throat, offended.',
		words: [
			['heading', 'Überschrift'],
			['key words', 'Schlüsselwörter'],
			['main idea', 'Hauptaussage'],
			['detail', 'Einzelheit']
		]
	},
	vocabulary: [
		['heading', 'Überschrift'],
		['sentence', 'Satz'],
		['key word', 'Schlüsselwort'],
		['main idea', 'Hauptaussage'],
		['detail', 'Einzelheit'],
		['meaning', 'Bedeutung'],
		['writer', 'Autor / Autorin'],
		['diary', 'Tagebuch'],
		['to skim', 'überfliegen'],
		['to scan', 'nach etwas absuchen'],
		['to guess', 'raten / erraten'],
		['to practise', 'üben']
	],
	lessons: [
		{
			type: 'vocab',
			title: 'How to Read Like a Detective',
			minutes: 5,
			topic: 'Reading strategies',
			teach: tip(
				'📌 Fünf Tricks fürs Lesen',
				'So knackst du jeden Text: 1) Lies die Überschrift („heading") und überlege, worum es geht. 2) Überfliege den Text („skim"), dann kennst du die „main idea". 3) Lies die Fragen. 4) Suche im Text nach den Schlüsselwörtern („scan"), bis du jedes „detail" hast. 5) Fehlt dir ein Wort, errate seine Bedeutung („meaning") aus dem Satz („sentence").',
				['heading: „The Dog on the Bus" → Es geht wohl um einen Hund, der Bus fährt.', 'key words: „dog", „ticket", „driver" → Danach suchst du im Text.', 'main idea: „A clever dog finds its way home."']
			),
			exercises: [
				choose('Du bekommst einen neuen englischen Text. Was liest du am besten zuerst?', 'die Überschrift', ['den letzten Satz', 'die neuen Wörter', 'jeden Satz zweimal'], 'Die Überschrift („heading") verrät dir das Thema. Mit einer Idee im Kopf liest es sich leichter.'),
				isFalse('Du musst jedes Wort kennen, um einen Text zu verstehen.', 'Die Schlüsselwörter reichen meistens. Den Rest kannst du oft aus dem Satz erraten („guess").'),
				match('Verbinde den Lesetrick mit seiner Erklärung:', [['skim', 'den Text schnell überfliegen'], ['scan', 'nach einer Angabe suchen'], ['guess', 'ein Wort aus dem Satz erraten'], ['main idea', 'worum es insgesamt geht']]),
				choose('Rate aus dem Satz: „It was very cold, so she put on a scarf and a hat." Was ist ein „scarf"?', 'ein Schal', ['ein T-Shirt', 'eine Sonnenbrille', 'eine Tasse Tee'], '„Cold" verrät: Es hält warm. „Put on" verrät: Man zieht es an. Beides zusammen passt nur zum Schal.'),
				choose('Die Überschrift heißt „A Night at the Museum". Worum geht es wahrscheinlich?', 'Jemand ist nachts im Museum.', ['Ein Museum zieht um.', 'Jemand malt ein Nachtbild.', 'Ein Museum hat kein Geld.'], '„Night" und „museum" sind die Schlüsselwörter. Mehr brauchst du für eine erste Idee nicht.'),
				isTrue('Suchst du nur eine Uhrzeit, musst du nicht den ganzen Text lesen.', { correction: 'Richtig! Du suchst den Text nach Zahlen ab. Das nennt man „scan".' })
			]
		},
		{
			type: 'practice',
			title: 'Reading: My Best Friend Ruby',
			minutes: 7,
			topic: 'Reading comprehension',
			teach: tip(
				'📖 Lies den Text „My Best Friend Ruby"',
				'Lies den Text und beantworte dann die Fragen.\n\n"My best friend is called Ruby, and she is twelve. She comes from Leeds, but now she lives next door. Her favourite subject is Science. Last year she made a volcano out of ketchup. Our kitchen was red for a week! At the weekend we often ride our bikes. Last Saturday we went to the lake. I fell into the water with my phone. Ruby jumped in, too!"'
			),
			exercises: [
				choose('"She comes from Leeds, but now she lives next door." Where does Ruby live now?', 'near the writer', ['in Leeds', 'in a school', 'by a lake'], '„Next door" heißt „nebenan". Aus Leeds kommt sie nur, das zeigt dir „but now".'),
				fill('"Last Saturday I fell into the water with my phone." The phone got very _____. (nass)', ['wet', 'Wet'], 'Im Wasser wird alles nass, also „wet". Manche Antworten stehen nicht im Text, du musst sie dir denken.'),
				isFalse('"She made a volcano out of ketchup. Our kitchen was red for a week!" The kitchen was clean again after one day.', 'Im Text steht „for a week", also eine ganze Woche lang.'),
				choose('"I fell into the lake. Ruby jumped in, too!" Why did Ruby jump?', 'She wanted to help.', ['She wanted to go home.', 'She was hungry.', 'She was on the phone.'], 'Der Text sagt es nicht direkt. Aber wer einem Freund ins kalte Wasser nachspringt, will helfen.'),
				match('Was hast du dir über Ruby gemerkt? Verbinde:', [['Alter', 'twelve'], ['Heimatstadt', 'Leeds'], ['Lieblingsfach', 'Science'], ['Ausflug am Samstag', 'the lake']]),
				choose('"Ruby rides her bike with me, she makes me laugh, and she jumped into a lake for me." What is the main idea?', 'Ruby is a great friend.', ['Lakes are dangerous.', 'Ruby loves the water.', 'Bikes are fun.'], 'Die „main idea" passt zu allen drei Teilen des Satzes. Wasser und Fahrrad sind nur Einzelheiten.')
			]
		},
		{
			type: 'practice',
			title: 'Reading: Five Days in Edinburgh',
			minutes: 7,
			topic: 'Reading comprehension',
			teach: tip(
				'📖 Lies den Text „Five Days in Edinburgh"',
				'"Last summer my family went to Edinburgh, the capital of Scotland, for five days. It rained on four of them. On Monday we visited the old castle. At one o\'clock there was a terrible bang, and Dad lost his ice cream. It was just the famous castle gun! On Tuesday we climbed Arthur\'s Seat, a hill in the city. Mum said it was easy, but it wasn\'t. On Wednesday we saw the penguins at the zoo. One of them followed my little brother everywhere. I liked the castle, but the penguins were the best. We\'ll go back soon!"'
			),
			exercises: [
				choose('"We were in Edinburgh for five days. It rained on four of them." How many days were dry?', 'one', ['two', 'four', 'five'], 'Fünf Tage minus vier Regentage ist einer. „Four of them" heißt „vier davon".'),
				isFalse('"At one o\'clock there was a terrible bang, and Dad lost his ice cream." This happened in the evening.', 'Im Text steht „At one o\'clock". Der Knall kam also mittags.'),
				fill('"We climbed Arthur\'s Seat, a hill in the city." Arthur\'s Seat isn\'t a chair, it is a _____.', ['hill', 'Hill'], 'Nach dem Komma erklärt der Text den Namen: „a hill in the city", also ein Hügel.'),
				choose('"Mum said it was easy, but it wasn\'t." What was the hill really like?', 'It was difficult.', ['It was easy.', 'It was small.', 'It was boring.'], '„But it wasn\'t" dreht alles um: Es war nicht leicht, also schwierig.'),
				order('Ordne die Ausflüge nach der Zeit: "We saw the penguins at the zoo on Wednesday. The day before, we climbed Arthur\'s Seat, and the day before that we visited the castle."', 'the castle | Arthur\'s Seat | the zoo', 'Am Montag „the castle", am Dienstag „Arthur\'s Seat", am Mittwoch „the zoo". „The day before" führt dich zurück.'),
				isFalse('"A penguin followed my little brother everywhere." The boy ran after a penguin.', 'Es war umgekehrt: Der Pinguin lief dem Bruder nach, denn „followed" steht hinter dem Pinguin.'),
				choose('"I liked the castle, but the penguins were the best." What did the writer like most?', 'the penguins', ['the castle', 'the ice cream', 'the hill'], '„The best" ist der Superlativ: Besser als die Pinguine war nichts. Das Schloss war nur gut.')
			]
		},
		{
			type: 'mixed',
			title: 'Reading: My First Concert',
			minutes: 7,
			topic: 'Reading comprehension',
			teach: tip(
				'📖 Lies den Text „My First Concert"',
				'"I play the trumpet in our school band. We practise every Thursday, and our neighbours practise closing their windows. In June we had our big concert. Before the show my hands were shaking like jelly. There were two hundred people in the hall! We played six songs. In the third song I played all alone. Suddenly my trumpet made a noise like a sick elephant. For a second I wanted to run away, but then everybody laughed and clapped. After the concert I was very proud and very tired. Elephants are really great musicians!"'
			),
			exercises: [
				fill('"We practise every Thursday, and our neighbours close their windows." The band isn\'t quiet, it is very _____. (laut)', ['loud', 'noisy'], 'Die Nachbarn schließen nicht zum Spaß die Fenster. „Loud" ist das Gegenteil von „quiet".'),
				choose('"Before the show my hands were shaking like jelly." How did the writer feel?', 'nervous', ['bored', 'sleepy', 'angry'], 'Zitternde Hände vor einem Auftritt: Da ist jemand nervös. „Jelly" ist Wackelpudding, und der wackelt genauso.'),
				isFalse('"We played six songs. In the third song I played all alone." The writer played alone in the last song.', 'Es war „the third song", das dritte von sechs Liedern. Das letzte wäre „the sixth song".'),
				choose('"Suddenly my trumpet made a noise like a sick elephant." What happened?', 'The trumpet sounded terrible.', ['An elephant came in.', 'The writer was ill.', 'The trumpet was too quiet.'], '„Like" heißt „wie": Es klang nur wie ein kranker Elefant. Im Saal war keiner.'),
				match('Wie ging es dem Kind an der Trompete? Verbinde:', [['vor dem Konzert', 'shaking hands'], ['nach dem falschen Ton', 'ready to run away'], ['nach dem Konzert', 'proud and tired']]),
				fill('"We played six songs, and I made a mistake in one of them." So _____ songs were perfect.', ['five', 'Five', '5'], 'Sechs Lieder minus eines mit Fehler ist fünf. „One of them" heißt „eines davon".')
			]
		},
		{
			type: 'boss',
			title: 'Boss: The Last Glowing Book',
			minutes: 8,
			topic: 'Reading Boss',
			teach: tip(
				'🏆 The Last Glowing Book',
				'Professor Shakespeare hebt ein kleines Buch mit einem Schloss vom obersten Regal. „This is a diary. It only opens for very good readers. Find the details, find the message, and don\'t be afraid of new words!"\n\n"Dear Diary, today was the worst Monday of my life. First my alarm clock didn\'t ring, so I missed the bus. Then I ran to school in the rain and fell into a puddle. In Maths I looked for my homework, but it was still on the kitchen table. At lunch I opened my box, and it was empty. Our dog looked very happy this morning. I wanted to cry, but then Lena sat down next to me. She gave me half of her pizza and a silly joke. We laughed all afternoon. Friends are better than sandwiches!"'
			),
			exercises: [
				choose('"My alarm clock didn\'t ring, so I missed the bus." Why did the writer miss the bus?', 'The writer got up too late.', ['The bus was too early.', 'The bus was full.', 'The writer lost the ticket.'], '„So" zeigt dir die Folge: Der Wecker blieb stumm, also kam das Kind zu spät aus dem Bett.'),
				isFalse('"I looked for my homework, but it was still on the kitchen table." The writer didn\'t do the homework.', 'Die Hausaufgaben waren fertig, sie lagen nur noch zu Hause: „it was still on the kitchen table".'),
				fill('"My lunch box was empty. Our dog looked very happy this morning." I think the _____ ate the sandwich.', ['dog', 'Dog'], 'Der Text nennt den Dieb nicht. Aber ein glücklicher Hund und eine leere Dose sind zwei gute Hinweise.'),
				choose('"Lena gave me half of her pizza and a silly joke." How did Lena help?', 'with food and a laugh', ['with her homework', 'with a new lunch box', 'with money for a pizza'], '„Half of her pizza" ist das Essen, „a silly joke" (ein alberner Witz) bringt zum Lachen.'),
				match('Vom Aufwachen bis zum Mittagessen ging alles schief. Verbinde in der richtigen Reihenfolge:', [['Problem 1', 'a quiet alarm clock'], ['Problem 2', 'a fall in the rain'], ['Problem 3', 'no homework in Maths'], ['Problem 4', 'no food at lunch']]),
				choose('"Everything went wrong today. Then Lena sat down next to me, and we laughed all afternoon." What is the message?', 'A good friend can save a bad day.', ['A bad day always stays bad.', 'It is better to sit alone.', 'Nobody laughs on a Monday.'], 'Das Wort „then" ist der Wendepunkt: Erst geht alles schief, mit Lena wird es gut.'),
				isFalse('"Today was the worst Monday of my life." The writer remembers a worse Monday.', '„The worst" heißt „der schlimmste". Einen schlimmeren Montag gab es also nie.'),
				fill('"Friends are better than sandwiches!" So sandwiches are good, but friends are _____.', ['better', 'Better'], '„Better than" vergleicht die beiden, und die Freunde gewinnen: „good, better, best".')
			]
		}
	]
});
