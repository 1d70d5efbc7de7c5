/*
 * Builds the closing exam chapter for class 5 English as one static data object, with
 * learner-facing text in German and English. Helpers from the authoring module turn short argument
 * lists into teaching cards and exercises, and chapter wraps the result as the default export.
 * Five seven-question parts move through family, school and home, hobbies and food, animals, and
 * shopping, then an eight-question final mixes them. Each lesson pairs a teach card with exercises
 * that draw on the same topic, and the explanations tell the learner why an answer holds. Nothing
 * here keeps state or scores answers.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, match, order, spot, tip } from '$lib/data/authoring';

export default chapter({
	number: 10,
	title: 'Klassenarbeit: Englisch, Klasse 5',
	description: 'Die große Prüfung im zehnten Stock! Du zeigst alles, was du in Klasse 5 gelernt hast: dich vorstellen, Schule und Zuhause, Hobbys und Essen, Tiere, Einkaufen und die beiden Gegenwartsformen.',
	icon: '🏆',
	minutes: 45,
	grammarTopics: ['Be, my and your', 'Time and place', 'Simple Present', 'Present Progressive', 'Shopping and numbers'],
	story: {
		character: 'Deniz',
		location: 'English Tower, 10. Stock',
		scene: 'Im zehnten Stock ist es mucksmäuschenstill. Zwei Tische, zwei Stühle, zwei gespitzte Bleistifte. Deniz schluckt: „Ist das etwa … eine Klassenarbeit?" – „No, no", sagt Professor Shakespeare, „it\'s a party with questions!" Nur liegt auf den Fragen der Kater Hamlet und schnarcht. „He is sleeping", flüstert Mila. „Then wake him up, my friends. But in English, please!"',
		translation: 'On the tenth floor it is as quiet as a mouse. Two tables, two chairs, two sharp pencils. Deniz swallows: "Is this … a class test?" – "No, no," says Professor Shakespeare, "it\'s a party with questions!" But Hamlet the cat is lying on the questions and snoring. "He is sleeping," whispers Mila. "Then wake him up, my friends. But in English, please!"',
		words: [
			['test', 'Test / Klassenarbeit'],
			['question', 'Frage'],
			['answer', 'Antwort'],
			['ready', 'bereit'],
			['easy', 'leicht']
		]
	},
	vocabulary: [
		['test', 'Test / Klassenarbeit'],
		['question', 'Frage'],
		['answer', 'Antwort'],
		['ready', 'bereit'],
		['easy', 'leicht'],
		['difficult', 'schwierig'],
		['right', 'richtig'],
		['wrong', 'falsch'],
		['pencil', 'Bleistift'],
		['proud', 'stolz']
	],
	lessons: [
		{
			type: 'klassenarbeit',
			title: 'Teil 1: Me and My Family',
			minutes: 7,
			topic: 'Review: Me and my family',
			teach: tip(
				'📝 Teil 1: Ich und meine Familie',
				'Zum Warmwerden das wichtigste Verb: „I am", „he / she / it is", „you / we / they are". Was zu einem Jungen gehört, ist „his", was zu einem Mädchen gehört, „her". Und dein Alter sagst du mit „be", nicht mit „have".',
				['I\'m ready for the test. — Ich bin bereit für die Arbeit.', 'This question is easy. — Diese Frage ist leicht.', 'Her answers are right. — Ihre Antworten sind richtig.']
			),
			exercises: [
				choose('Es ist 18:30 Uhr. Tante Rosa steht mit einem Kuchen vor der Tür. Wie begrüßt du sie?', 'Good evening, Aunt Rosa!', ['Good night, Aunt Rosa!', 'Good morning, Aunt Rosa!', 'Goodbye, Aunt Rosa!'], 'Abends begrüßt du mit „Good evening!". „Good night!" wäre der Abschied vor dem Schlafen, und der Kuchen bliebe draußen.'),
				fill('My cousins _____ from Cologne. (sein)', ['are', 'Are'], '„Cousins" sind mehrere, also „they are". Ein Cousin allein „is from Cologne".'),
				isTrue('Nach dem Alter fragst du mit „How old are you?".', { correction: 'Genau! Wörtlich heißt das „Wie alt bist du?". Ohne „old" fragst du, wie es jemandem geht.' }),
				match('Welche Antwort passt zu welcher Frage?', [['How old are you?', 'I\'m eleven.'], ['Who is she?', 'She\'s my aunt.'], ['Where is he from?', 'He\'s from London.'], ['What\'s your name?', 'My name is Ben.']]),
				spot('This is my brother, and [her] name is Paul.', 'his', 'Ein Bruder ist ein Junge, also „his name". „Her" passt zu einer Schwester: „Her name is Paula."'),
				order('Baue die Frage: „Wie alt ist deine Schwester?"', 'How | old | is | your | sister', '„How old" bleibt zusammen, dann kommt das Verb: „How old is your sister?"'),
				fill('20 − 3 = _____ (als englisches Wort)', ['seventeen', 'Seventeen'], '17 ist „seven" und „-teen": „seventeen". Mit „-ty" am Ende wäre es 70.')
			]
		},
		{
			type: 'klassenarbeit',
			title: 'Teil 2: School and Home',
			minutes: 7,
			topic: 'Review: School and home',
			teach: tip(
				'📝 Teil 2: Schule und Zuhause',
				'Tage haben „on", Uhrzeiten haben „at". „Half past two" ist 2:30, also halb drei. Was es in einem Zimmer gibt, sagst du mit „there is" (eins) oder „there are" (mehrere). Wo es ist, sagen „in", „on", „under", „behind", „next to", „between" und „in front of".',
				['The test is on Monday at nine o\'clock. — Die Arbeit ist am Montag um neun Uhr.', 'There are two pencils on my desk. — Auf meinem Schreibtisch liegen zwei Bleistifte.', 'Maths is difficult. — Mathe ist schwierig.']
			),
			exercises: [
				fill('My birthday party is _____ Saturday. (am)', ['on', 'On'], 'Vor Tagen steht „on": „on Saturday". Für die Uhrzeit brauchst du „at": „at three o\'clock".'),
				choose('Der Bus fährt um 11:30 Uhr. Welche Uhrzeit ist das?', 'half past eleven', ['half past twelve', 'half past ten', 'eleven o\'clock'], 'Eine halbe Stunde nach elf ist „half past eleven". Das deutsche „halb zwölf" verführt dich zu „twelve".'),
				isFalse('„There is two lamps in my room" ist richtig.', 'Zwei Lampen sind mehrere, also „There are two lamps in my room".'),
				match('Wo ist der Hausschlüssel? Verbinde.', [['It\'s on the shelf.', 'Er ist auf dem Regal.'], ['It\'s under the shelf.', 'Er ist unter dem Regal.'], ['It\'s behind the shelf.', 'Er ist hinter dem Regal.'], ['It\'s next to the shelf.', 'Er ist neben dem Regal.']]),
				choose('Ergänze: „_____ a spider in the bathroom? — Yes, there is!"', 'Is there', ['Are there', 'There is', 'There are'], 'Eine Spinne und eine Frage, also „Is there …?". Die Antwort verrät es: „Yes, there is!"'),
				order('Baue den Satz: „Die Schuhe stehen vor dem Sofa."', 'The | shoes | are | in | front | of | the | sofa', '„Vor" sind drei Wörter: „in front of". Schuhe sind mehrere, also „are".'),
				fill('Great, today is Sunday! Oh no, so tomorrow is _____.', ['Monday', 'monday'], 'Nach „Sunday" kommt „Monday". Beide schreibst du groß, auch wenn du nur einen davon magst.')
			]
		},
		{
			type: 'klassenarbeit',
			title: 'Teil 3: Hobbies and Food',
			minutes: 7,
			topic: 'Review: Hobbies and food',
			teach: tip(
				'📝 Teil 3: Hobbys und Essen',
				'He, she, it: Das „s" muss mit! Bei „doesn\'t" steckt es schon drin, also „she plays", aber „she doesn\'t play". „Always", „often", „sometimes" und „never" stehen vor dem Verb. Beim Essen gilt: „some" im normalen Satz, „any" in Verneinungen und den meisten Fragen.',
				['He never has a wrong answer. — Er hat nie eine falsche Antwort.', 'I don\'t like cold chips. — Ich mag keine kalten Pommes.', 'Would you like some juice? — Möchtest du etwas Saft?']
			),
			exercises: [
				choose('Every Saturday my grandma _____ her skateboard to the supermarket.', 'rides', ['ride', 'riding', 'rideing'], 'Oma ist „she", also „rides" mit „s". Wenn ihre Freundinnen mitfahren, heißt es „They ride".'),
				fill('My sister _____ like onions on her pizza. (nicht)', ['doesn\'t', 'does not', 'doesnt'], '„My sister" ist „she", also „doesn\'t". Dahinter bleibt „like" ohne „s".'),
				isTrue('„I never eat chips" heißt „Ich esse nie Pommes".', { correction: 'Genau! „Never" heißt „nie", und „chips" sind in England Pommes. Die aus der Tüte heißen „crisps".' }),
				order('Baue den Satz: „Wir hören oft Musik."', 'We | often | listen | to | music', '„Often" steht vor dem Verb, und „listen" braucht sein „to": „We often listen to music."'),
				choose('For my soup I need two carrots, a potato and _____ onion.', 'an', ['a', 'any', 'two'], '„Onion" (Zwiebel) beginnt mit „o", also „an onion". „Potato" beginnt mit „p" und hat ein „a".'),
				match('Du hörst vier Fragen am Nebentisch. Welche Antwort passt?', [['Would you like some cake?', 'Yes, please.'], ['How much is the tea?', 'Two pounds.'], ['Does your dog like carrots?', 'No, he doesn\'t.'], ['What do you drink for breakfast?', 'Milk or juice.']]),
				fill('Excuse me, there isn\'t _____ cheese on my cheese sandwich! (kein Käse)', ['any', 'Any'], 'Nach „isn\'t" steht „any": „There isn\'t any cheese." Ein Käsebrot mit Käse hat „some cheese".')
			]
		},
		{
			type: 'klassenarbeit',
			title: 'Teil 4: Animals and Actions',
			minutes: 7,
			topic: 'Review: Animals and actions',
			teach: tip(
				'📝 Teil 4: Tiere in Aktion',
				'„It has got" beschreibt, was ein Tier hat, „it can", was es kann. Nach „can" steht das nackte Verb. Was das Tier genau jetzt macht, sagst du mit „is" und der „-ing"-Form. „Look!", „now" und „at the moment" sind deine Hinweise.',
				['My dog has got a short tail. — Mein Hund hat einen kurzen Schwanz.', 'It can swim. — Er kann schwimmen.', 'Look! It is swimming now. — Schau mal! Er schwimmt gerade.']
			),
			exercises: [
				fill('My rabbit _____ got one white ear and one black ear.', ['has', 'Has'], 'Ein Kaninchen ist „it", also „has got". Zwei Kaninchen „have got" vier Ohren.'),
				choose('Ergänze: „Look! The mouse _____ my cheese!"', 'is eating', ['eats', 'eat', 'eating'], '„Look!" heißt: Es passiert gerade. Also brauchst du „is" und „-ing": „is eating".'),
				spot('Can your dog [swims] in the sea?', 'swim', 'Mit „can" steht das Verb ohne „s", auch in der Frage: „Can your dog swim?" Die Antwort: „Yes, it can."'),
				match('Vier Fragen über eine Katze: Was passt?', [['What is it doing?', 'It\'s sleeping.'], ['Can it swim?', 'No, it can\'t.'], ['Has it got a tail?', 'Yes, it has.'], ['Is it dangerous?', 'No, it isn\'t.']]),
				isFalse('„At the moment" verlangt das Simple Present.', '„At the moment" heißt „im Moment" und verlangt das Present Progressive: „At the moment I am reading."'),
				fill('Mum! A horse is _____ in our garden! (run)', ['running', 'Running'], 'Nach „is" kommt die „-ing"-Form. Das „u" ist kurz, also verdoppelst du das „n": „running".'),
				order('Baue die Frage: „Was macht der Löwe gerade?"', 'What | is | the | lion | doing', '„Is" steht vor dem Löwen, „doing" am Ende: „What is the lion doing?" Hoffentlich schläft er.')
			]
		},
		{
			type: 'klassenarbeit',
			title: 'Teil 5: At the Shop',
			minutes: 7,
			topic: 'Review: Shopping',
			teach: dialog(
				'📝 Teil 5: Ein Hut für Hamlet',
				[
					['Verkäuferin', '„Good afternoon! Can I help you?"'],
					['Mila', '„Yes, please. I\'d like a hat. It\'s for a cat."'],
					['Verkäuferin', '„Oh, how cute! This red hat is forty pounds."'],
					['Deniz', '„Forty pounds? That\'s very expensive!"'],
					['Verkäuferin', '„The blue hat is cheap. It\'s fourteen pounds."'],
					['Mila', '„Great! The blue hat, please."']
				],
				'Hör bei Preisen genau hin: „forty" ist 40, „fourteen" ist 14. Für Hosen, Schuhe und Socken brauchst du „are", für einen Hut „is".'
			),
			exercises: [
				choose('Mila sagt im Laden: „I\'d like a hat. It\'s for a cat." Was möchte sie?', 'einen Hut für eine Katze', ['eine Katze mit Hut', 'einen Hut mit Katzenohren', 'einen Korb für eine Katze'], '„For a cat" heißt „für eine Katze". „I\'d like" ist höflicher als „I want".'),
				fill('How much _____ these black shoes? (sein)', ['are', 'Are'], 'Schuhe sind mehrere, also „are". Bei einem Hut fragst du „How much is this hat?".'),
				match('Welcher Preis ist das? Schau genau hin.', [['£14', 'fourteen pounds'], ['£40', 'forty pounds'], ['£24', 'twenty-four pounds'], ['£42', 'forty-two pounds']]),
				choose('Du mischst rote und blaue Farbe. Was bekommst du?', 'purple', ['brown', 'grey', 'yellow'], 'Rot und Blau ergeben Lila, also „purple". Für „grey" brauchst du „black" und „white".'),
				isTrue('„It\'s too expensive" sagst du, wenn etwas zu viel kostet.', { correction: 'Genau! „Expensive" heißt „teuer" und „too" heißt „zu". Das Gegenteil von „expensive" ist „cheap".' }),
				order('Baue den Satz: „Ich hätte gern zwei graue Pullover, bitte."', 'I\'d | like | two | grey | jumpers | please', 'Erst die Zahl, dann die Farbe, dann die Kleidung: „two grey jumpers". „Grey" bekommt dabei kein „s".'),
				spot('My new jeans [is] too small.', 'are', '„Jeans" ist im Englischen immer Mehrzahl, also „My jeans are too small". Genauso: „My trousers are new."')
			]
		},
		{
			type: 'klassenarbeit',
			title: 'Teil 6: The Grand Final',
			minutes: 10,
			topic: 'Review: Grand final',
			teach: tip('🏆 The Grand Final', 'Hamlet wacht auf, streckt sich und trägt die letzte Seite im Maul herbei. „Thank you, Hamlet", sagt Professor Shakespeare und wischt sich eine Träne vom Monokel. „Zehn Stockwerke! I\'m so proud of you. Acht Fragen noch, quer durch den ganzen Turm. Danach öffne ich das Fenster im Dach, und ihr seht, wie weit es noch nach oben geht."'),
			exercises: [
				choose('Ein Rätsel: „It is in my bedroom. My jackets and my trousers live in it." Was ist es?', 'a wardrobe', ['a desk', 'a chair', 'a lamp'], '„Jackets" und „trousers" sind Kleidung, und die hängt im „wardrobe", dem Kleiderschrank.'),
				fill('Listen! My dad _____ singing in the garden. (sein)', ['is', 'Is', '\'s'], '„Listen!" zeigt, dass es gerade passiert. Vor „singing" fehlt noch „is": „My dad is singing."'),
				spot('Emma always [drink] tea at five o\'clock.', 'drinks', 'Emma ist „she" und braucht das „s": „Emma always drinks tea." „Always" steht dabei richtig vor dem Verb.'),
				match('Verbinde jedes kleine Wort mit dem, was dahinter passt.', [['on', 'Monday'], ['at', 'half past six'], ['an', 'apple'], ['from', 'Germany']]),
				isFalse('„I have eleven years" ist richtig, wenn du elf bist.', 'Dein Alter sagst du mit „be": „I am eleven years old."'),
				order('Baue den Satz: „Es gibt keine Löwen in meiner Küche." Beginne mit „There".', 'There | are | no | lions | in | my | kitchen', '„Lions" ist Mehrzahl, also „There are", auch wenn gar keine da sind. Zum Glück!'),
				fill('Emma is very fast. Look at _____ new bike! (ihr)', ['her', 'Her'], 'Emma ist ein Mädchen, also „her bike". Bei Tom wäre es „his bike".'),
				choose('„What are you doing?", ruft Mama durch die Tür. Was antwortest du?', 'I\'m doing my homework.', ['I do my homework every day.', 'I like my homework.', 'I never do my homework.'], 'Sie fragt, was du gerade machst, also antwortest du mit „-ing": „I\'m doing my homework." Jetzt muss es nur noch stimmen.')
			]
		}
	]
});
