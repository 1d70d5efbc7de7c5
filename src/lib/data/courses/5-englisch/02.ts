/*
 * Assembles the English chapter on introducing relatives as one data object and exports what
 * chapter() returns for it. The story and vocabulary supply the words, four lessons each explain
 * one topic through tip() and then drill it, and a boss lesson without a topic of its own mixes
 * all four. The order of lessons matters: the possessives of the third and the questions of the
 * fourth are practised in sentences that need the forms of "be" from the second. Topic strings
 * link the parts, as each lesson topic and each boss exercise topic repeats a grammarTopics entry
 * letter for letter.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, tip } from '$lib/data/authoring';

/**
 * In choose() the right answer comes second and the wrong ones third; order() holds the solved
 * sentence, split by " | ". A fill() list must fit its own gap: "We _____ in the same team" also
 * takes "'re", but "My grandma and my grandpa _____ from Izmir" lists no short form. Regular
 * exercises pass their explanation as a plain string, while the boss ones use an object, so that
 * each can name its topic too. The boss text promises eight questions, so adding or removing one
 * there means changing that sentence as well. English apostrophes need a backslash inside these
 * single-quoted strings.
 */
export default chapter({
	number: 2,
	title: 'Meet My Family',
	description: 'Du stellst deine Familie auf Englisch vor und sagst, wer wie ist. Dafür brauchst du „am", „is" und „are" und die kleinen Wörter „my", „your", „his" und „her".',
	icon: '👨‍👩‍👧‍👦',
	minutes: 30,
	grammarTopics: ['Family members', 'The verb be', 'my, your, his, her', 'Questions and negation with be'],
	story: {
		character: 'Deniz',
		location: 'English Tower — Family Floor',
		scene: 'Im ersten Stock hängen hundert goldene Bilderrahmen. Deniz geht von Bild zu Bild und stutzt: Der Opa hat einen Schnurrbart, die Tante hat einen Schnurrbart, sogar das Baby hat einen. „Welcome to my family!", ruft Professor Shakespeare. „This is my cat. His name is Hamlet." Der Kater im letzten Rahmen gähnt. Er ist gar kein Bild. „Und jetzt ihr", sagt der Professor. „Who is in your family?"',
		translation: 'On the first floor there are a hundred golden picture frames. Deniz goes from picture to picture and is puzzled: the grandpa has a moustache, the aunt has a moustache, even the baby has one. "Welcome to my family!" calls Professor Shakespeare. "This is my cat. His name is Hamlet." The cat in the last frame yawns. He isn\'t a picture at all. "And now you," says the professor. "Who is in your family?"',
		words: [
			['family', 'Familie'],
			['parents', 'Eltern'],
			['brother', 'Bruder'],
			['sister', 'Schwester'],
			['his', 'sein, seine']
		]
	},
	vocabulary: [
		['family', 'Familie'],
		['mother', 'Mutter'],
		['mum', 'Mama'],
		['father', 'Vater'],
		['dad', 'Papa'],
		['parents', 'Eltern'],
		['sister', 'Schwester'],
		['brother', 'Bruder'],
		['grandma', 'Oma'],
		['grandpa', 'Opa'],
		['aunt', 'Tante'],
		['uncle', 'Onkel'],
		['cousin', 'Cousin / Cousine'],
		['friend', 'Freund / Freundin'],
		['my', 'mein, meine'],
		['your', 'dein, deine'],
		['his', 'sein, seine (bei einem Jungen oder Mann)'],
		['her', 'ihr, ihre (bei einem Mädchen oder einer Frau)'],
		['funny', 'lustig'],
		['tired', 'müde']
	],
	lessons: [
		{
			type: 'vocab',
			title: 'Who Is Who?',
			minutes: 5,
			topic: 'Family members',
			teach: tip(
				'📌 Deine Familie auf Englisch',
				'Deine Eltern sind „my parents": „mother" und „father", oder kurz „mum" und „dad". Dazu kommen „sister" (Schwester) und „brother" (Bruder), „grandma" und „grandpa", „aunt" (Tante) und „uncle" (Onkel). „Cousin" sagst du für Jungen und Mädchen. Mit „This is …" stellst du jemanden vor.',
				['This is my family. — Das ist meine Familie.', 'This is my mum. — Das ist meine Mama.', 'My uncle is from Berlin. — Mein Onkel kommt aus Berlin.', 'Hello, Grandpa! — Hallo, Opa!']
			),
			exercises: [
				match('Verbinde die Wörter.', [['aunt', 'Tante'], ['parents', 'Eltern'], ['sister', 'Schwester'], ['brother', 'Bruder']]),
				choose('Deniz zeigt dir ein Foto: „Das ist der Bruder von meinem Papa." Wie stellt er ihn auf Englisch vor?', 'This is my uncle.', ['This is my aunt.', 'This is my cousin.', 'This is my grandpa.'], 'Der Bruder von Mama oder Papa ist „uncle" (Onkel). Ihre Schwester ist „aunt" (Tante).'),
				fill('My mum and dad are my _____. (Eltern)', ['parents', 'Parents'], '„Parents" sind Mutter und Vater. Das Wort steckt auch in „grandparents", den Großeltern.'),
				isTrue('„My cousin" kann ein Junge oder ein Mädchen sein.', { correction: 'Genau! „My cousin Ben" und „my cousin Emma": Ein eigenes Wort für „Cousine" braucht das Englische nicht.' }),
				choose('Lily aus London ruft ihre Mutter an. Wie meldet sie sich?', 'Hi, Mum!', ['Hi, Dad!', 'Hi, Aunt!', 'Hi, Grandma!'], '„Mum" ist britisch für „Mama". In Amerika schreibt man „Mom".'),
				order('Baue den Satz: „Das ist meine Schwester."', 'This | is | my | sister', '„This is my sister." Mit „This is …" stellst du jeden vor, auch deinen Hamster: „This is Krümel."'),
				fill('My _____ is two years old. (Bruder)', ['brother', 'Brother'], '„Brother" und „Bruder" sind alte Verwandte, genau wie „mother" und „Mutter".')
			]
		},
		{
			type: 'practice',
			title: 'I Am, You Are, He Is',
			minutes: 6,
			topic: 'The verb be',
			teach: tip(
				'📌 „Be": das wichtigste Verb',
				'„Sein" heißt „be", und es hat in der Gegenwart drei Formen: „I am", „he / she / it is" und „you / we / they are". Beim Sprechen zieht man sie zusammen: „I\'m", „she\'s", „we\'re". „We" heißt „wir", „they" heißt „sie", wenn es mehrere sind.',
				['I am tired. — Ich bin müde.', 'She is my aunt. — Sie ist meine Tante.', 'We are friends. — Wir sind Freunde.', 'They are from London. — Sie kommen aus London.']
			),
			exercises: [
				choose('Ergänze: „My uncle _____ very funny."', 'is', ['are', 'am', 'be'], '„My uncle" ist einer allein, also „he": „He is funny." Bei zwei Onkeln heißt es „My uncles are funny."'),
				fill('We _____ in the same team. (sein)', ['are', 'Are', '\'re'], 'Zu „we" gehört „are", kurz „we\'re". Genauso: „They are in my team."'),
				isFalse('Zu „they" gehört die Form „is".', 'Zu „they" gehört „are": „They are my friends." „Is" steht nach „he", „she" und „it".'),
				fill('This is Kate. She _____ my cousin. (sein)', ['is', 'Is', '\'s'], 'Nach „he", „she" und „it" steht „is": „She is my cousin", kurz „She\'s my cousin".'),
				order('Baue den Satz: „Meine Eltern sind müde."', 'My | parents | are | tired', '„Parents" sind zwei, also „are": „My parents are tired." Kein Wunder, es ist halb sechs am Morgen.'),
				choose('Ergänze: „Mila and Deniz are in my class. _____ are funny."', 'They', ['He', 'She', 'It'], 'Zwei Personen, über die du sprichst, sind „they". Das „are" verrät es auch: „he", „she" und „it" brauchen „is".'),
				fill('Dad, I _____ not tired! (sein)', ['am', 'Am', '\'m'], 'Zu „I" gehört immer „am": „I am not tired", kurz „I\'m not tired". Wer das um Mitternacht ruft, gähnt meistens dabei.')
			]
		},
		{
			type: 'mixed',
			title: 'My, Your, His, Her',
			minutes: 6,
			topic: 'my, your, his, her',
			teach: tip(
				'📌 Wem gehört was?',
				'„My" heißt „mein", „your" heißt „dein". Bei einem Jungen oder Mann sagst du „his", bei einem Mädchen oder einer Frau „her". Es zählt nur, wem etwas gehört: „Deniz and his sister", „Mila and her brother". Die Wörter ändern sich nie, auch nicht in der Mehrzahl.',
				['My name is Mila. — Mein Name ist Mila.', 'Is this your cat? — Ist das deine Katze?', 'This is Tom. His mum is nice. — Das ist Tom. Seine Mama ist nett.', 'This is Emma. Her dad is funny. — Das ist Emma. Ihr Papa ist lustig.']
			),
			exercises: [
				choose('This is my brother. _____ name is Emre.', 'His', ['Her', 'He', 'She'], 'Ein Bruder ist ein Junge, also „his name". „He" heißt „er": „He is my brother."'),
				fill('This is my aunt. _____ name is Rosa. (ihr)', ['Her', 'her'], 'Der Name gehört einer Frau, also „her". Bei einem Onkel wäre es „his name".'),
				isTrue('Tom hat eine Schwester. Sie ist „his sister", obwohl sie ein Mädchen ist.', { correction: 'Genau! Es zählt, zu wem die Schwester gehört: zu Tom. Bei Emma wäre es „her sister".' }),
				choose('Der Professor findet einen Hut und fragt dich: „Ist das dein Hut?" Wie fragt er auf Englisch?', 'Is this your hat?', ['Is this you hat?', 'Is this his hat?', 'Is this my hat?'], '„You" heißt „du", „your" heißt „dein": „Is this your hat?" Das kleine „r" macht den Unterschied.'),
				fill('Hi, I\'m Lucy, and this is _____ dad. (mein)', ['my', 'My'], '„My" passt zu allem, was zu dir gehört: „my dad", „my mum", „my friends".'),
				order('Du sprichst über Emma. Baue den Satz: „Ihr Opa ist lustig."', 'Her | grandpa | is | funny', 'Emma ist ein Mädchen, also „her": „Her grandpa is funny." Über Tom würdest du „His grandpa …" sagen.'),
				match('Welche Wörter gehören zusammen?', [['I', 'my'], ['you', 'your'], ['he', 'his'], ['she', 'her']]),
				fill('Tom and _____ cat are best friends. (seine)', ['his', 'His'], 'Tom ist ein Junge, also „his cat". Ob die Katze ein Mädchen ist, ist dem Wort egal.')
			]
		},
		{
			type: 'practice',
			title: 'Is She Your Sister?',
			minutes: 6,
			topic: 'Questions and negation with be',
			teach: tip(
				'📌 Nein sagen und Fragen stellen',
				'„Nicht" heißt „not" und steht hinter „am", „is" oder „are". Kurz sagst du „I\'m not", „he isn\'t" und „they aren\'t". Für eine Frage rückt das Verb nach vorn, wie im Deutschen: „She is nice." wird zu „Is she nice?". Eine höfliche Antwort ist länger als „Yes" oder „No": „Yes, she is."',
				['He isn\'t my uncle. — Er ist nicht mein Onkel.', 'We aren\'t tired. — Wir sind nicht müde.', 'Are you Emma? — Bist du Emma?', 'Yes, I am. / No, I\'m not. — Ja. / Nein.']
			),
			exercises: [
				choose('Wie sagst du „Sie ist nicht meine Schwester"?', 'She isn\'t my sister.', ['She not is my sister.', 'She no is my sister.', 'She aren\'t my sister.'], '„Not" steht hinter „is": „She is not", kurz „She isn\'t". „Aren\'t" passt zu „you", „we" und „they".'),
				fill('They _____ my cousins. They\'re my brothers! (sind nicht)', ['aren\'t', 'are not', '\'re not', 'arent'], 'Zu „they" gehört „are", dahinter kommt „not": „They are not", kurz „They aren\'t".'),
				isFalse('Die Kurzform von „I am not" ist „I amn\'t".', 'Bei „I" rückt das „am" ans „I" heran: „I\'m not". Die Form „isn\'t" gibt es nur bei „he", „she" und „it".'),
				choose('Welche Frage ist richtig gebaut?', 'Is he your uncle?', ['Are he your uncle?', 'Is your he uncle?', 'Is he you uncle?'], 'Aus „He is your uncle." wird „Is he your uncle?". Nur die ersten zwei Wörter tauschen den Platz.'),
				match('Welche Antwort passt zu welcher Frage?', [['Are you tired?', 'Yes, I am.'], ['Is your aunt here?', 'No, she isn\'t.'], ['Is your dad funny?', 'Yes, he is.'], ['Are they friends?', 'No, they aren\'t.']]),
				order('Baue die Frage: „Ist sie deine Mutter?"', 'Is | she | your | mother', 'In der Frage steht das Verb vorn: „Is she your mother?" Die Antwort wäre „Yes, she is."'),
				fill('Are you Ben? — No, I _____ not. I\'m Leo. (sein)', ['am', 'Am', '\'m'], 'Gefragt wird mit „are you", geantwortet mit „I am": „No, I am not", kurz „No, I\'m not".'),
				choose('Der Kater Hamlet sitzt vor seinem leeren Napf und schreit. Mila fragt: „Is he hungry?" Was antwortest du?', 'Yes, he is.', ['Yes, is he.', 'Yes, he are.', 'Yes, he isn\'t.'], 'Erst „he", dann „is": „Yes, he is." Im Deutschen ist es umgekehrt („Ja, ist er"), darum rutscht einem leicht „Yes, is he" heraus.')
			]
		},
		{
			type: 'boss',
			title: 'Boss: The Family Album Quiz',
			minutes: 8,
			teach: tip('🏆 The Family Album Quiz', 'Rums! Hamlet ist am Vorhang hochgeklettert, und hundert Bilderrahmen liegen am Boden. „Oh dear!", ruft Professor Shakespeare. „Who is who? Is this my aunt or my uncle?" Deniz hebt das erste Bild auf. „Keine Sorge, Professor, wir sortieren das." Beantwortet acht Fragen, dann hängt jeder wieder am richtigen Nagel, und die Treppe zum nächsten Stock ist frei.'),
			exercises: [
				choose('Der Professor zeigt auf ein Bild: „This is my sister. _____ name is Rosalind." Was fehlt?', 'Her', ['His', 'She', 'He'], { explanation: 'Die Schwester ist eine Frau, also „her name". „She" heißt „sie": „She is my sister."', topic: 'my, your, his, her' }),
				fill('My grandma and my grandpa _____ from Izmir. (sein)', ['are', 'Are'], { explanation: 'Oma und Opa sind zwei, also „they": „They are from Izmir." Eine Oma allein „is from Izmir".', topic: 'The verb be' }),
				match('Wer ist das in deiner Familie?', [['die Schwester deiner Mutter', 'aunt'], ['der Bruder deines Vaters', 'uncle'], ['die Mutter deiner Mutter', 'grandma'], ['das Kind deiner Tante', 'cousin']], { topic: 'Family members' }),
				isTrue('Aus „She is your friend." wird eine Frage, wenn die ersten zwei Wörter die Plätze tauschen.', { correction: 'Genau! So entsteht „Is she your friend?". Im Deutschen klappt der Trick auch: „Sie ist …", „Ist sie …?"', topic: 'Questions and negation with be' }),
				order('Baue den Satz: „Sie sind nicht meine Eltern."', 'They | are | not | my | parents', { explanation: '„Not" steht gleich hinter „are": „They are not my parents." Kurz geht es auch: „They aren\'t my parents."', topic: 'Questions and negation with be' }),
				fill('My friend Paul is ten and _____ sister is six. (seine)', ['his', 'His'], { explanation: 'Paul ist ein Junge, also „his sister". Bei Paula wäre es „her sister".', topic: 'my, your, his, her' }),
				choose('Ein Satz ist richtig. Welcher?', 'My cousins are funny.', ['My cousins is funny.', 'My cousin are funny.', 'My cousins be funny.'], { explanation: '„Cousins" mit „s" sind mehrere, also „are". Ein Cousin allein braucht „is": „My cousin is funny."', topic: 'The verb be' }),
				order('Du sprichst über Mila. Baue den Satz: „Ihre Tante ist sehr nett."', 'Her | aunt | is | very | nice', { explanation: 'Mila ist ein Mädchen, also „her aunt": „Her aunt is very nice." „Very" (sehr) steht vor „nice", wie im Deutschen.', topic: 'my, your, his, her' })
			]
		}
	]
});
