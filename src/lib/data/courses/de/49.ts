/*
 * Defines the course unit on regional German, covering words, the choice of haben or sein in the
 * perfect, clock times, and articles and plurals that change with the region. As data it is one
 * nested expression, evaluated on import and exported as chapter() returns it. The lessons move
 * from single words to grammar, then to a dialogue built on a misunderstanding, and finally to
 * written forms. Many items have more than one correct form in German as a whole, so the prompt
 * has to name a place or speaker before an answer can be right or wrong.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * Keep the region cue when editing a prompt: „Ich _____ drei Stunden am Strand gelegen" takes habe
 * only because the speaker is from Kiel, while the Viennese sentence with gesessen takes bin or
 * war. Verbs such as lachen and arbeiten need no cue, since they take haben everywhere. Clock
 * answers count the hour in progress: „viertel neun" is one quarter of the ninth hour, 8.00 plus
 * 15 minutes, hence 8.15, and „drei viertel acht" is 7.45. Marek's six comes from multiplying,
 * three quarters times eight, and is the dialogue's joke. „Strasse" keeps its ss on purpose, so a
 * spelling pass must not turn it into ß.
 */
export default chapter({
	number: 49,
	title: 'Nord, Süd, Alpen',
	description: 'Du kaufst Semmeln, fährst Velo und verstehst, warum manche gesessen haben und andere gesessen sind.',
	icon: '🧭',
	minutes: 30,
	grammarTopics: ['Regionale Wörter', 'haben oder sein', 'regionale Formen'],
	story: {
		character: 'Rafael',
		location: 'München, Bäckerei',
		scene: 'Rafael verlangt zwei Brötchen und zwei Semmeln. Die Verkäuferin packt wortlos vier gleiche ein. „Sprachkurs?", fragt sie. „Fortgeschritten", sagt er.',
		translation: 'Rafael asks for two "Brötchen" and two "Semmeln". Without a word, the shop assistant packs four identical rolls. "Language course?" she asks. "Advanced," he says.',
		words: [['die Bäckerei', 'bakery'], ['verlangen', 'to ask for, to demand'], ['wortlos', 'without a word'], ['einpacken', 'to wrap, to pack'], ['gleich', 'same, identical'], ['fortgeschritten', 'advanced']]
	},
	vocabulary: [
		['die Mundart', 'dialect'],
		['die Semmel', 'bread roll (Bavaria, Austria)'],
		['der Jänner', 'January (Austria)'],
		['das Velo', 'bicycle (Switzerland)'],
		['das Sackerl', 'bag (Austria)'],
		['der Sonnabend', 'Saturday (north, east)'],
		['heuer', 'this year (south, Austria)'],
		['der Erdapfel', 'potato (Austria, Bavaria)'],
		['zügeln', 'to move house (Switzerland)'],
		['das Missgeschick', 'mishap'],
		['der Kragen', 'collar'],
		['gebräuchlich', 'common, in use']
	],
	lessons: [
		{
			type: 'vocab', title: 'Ein Ding, viele Namen', minutes: 4, topic: 'Regionale Wörter',
			teach: words('Je nach Landkarte', [['die Mundart', 'dialect'], ['die Semmel', 'bread roll (Bavaria, Austria)'], ['der Jänner', 'January (Austria)'], ['das Velo', 'bicycle (Switzerland)'], ['das Sackerl', 'bag (Austria)'], ['der Sonnabend', 'Saturday (north, east)']]),
			exercises: [
				choose('Eine Wiener Einladung nennt den 12. Jänner. Wann ist das Fest?', 'am 12. Januar', ['am 12. Juni', 'am 12. Juli', 'am 12. Februar'], '„Jänner" ist in Österreich die amtliche Form, kein Dialekt. Auch der Februar hat dort einen Zweitnamen: der Feber.'),
				fill('In Zürich fährt sogar die Bankdirektorin mit dem _____ zur Arbeit. (bicycle, Swiss word)', 'Velo', 'Die Schweiz holt viele Wörter aus dem Französischen: das Velo, das Billett, merci. Die Steigung bleibt dieselbe.'),
				isTrue('Der Sonnabend und der Samstag sind derselbe Tag.', '„Sonnabend" hört man im Norden und Osten Deutschlands. Gemeint war einmal der Abend vor dem Sonntag, dann der ganze Tag.'),
				choose('An der Kasse in Graz fragt man dich: „Brauchen S\' ein Sackerl?" Was möchtest du also vielleicht?', 'eine Tüte', ['eine Quittung', 'einen Rabatt', 'einen Löffel'], 'Ein kleiner Sack wird in Österreich zum Sackerl. Die Endung -erl verkleinert wie -chen: das Hunderl, das Hündchen.'),
				fill('Berliner sagen „Schrippe", Hamburger „Brötchen", und Frau Huber kauft in München eine _____. (bread roll)', 'Semmel', 'Alle meinen dasselbe kleine Weizengebäck. Der Schwabe sagt „Weckle", und satt werden sie alle.'),
				order('Zwei Urbayern unterhalten sich, und du verstehst nur „Oachkatzlschwoaf". Gib höflich auf:', 'Ich | verstehe | Ihre | schöne | Mundart | leider nicht.')
			]
		},
		{
			type: 'mixed', title: 'Gesessen bin ich', minutes: 5, topic: 'haben oder sein',
			teach: tip('Sitzen, stehen, liegen', 'Bei diesen Verben teilt das Perfekt den Sprachraum:\n• im Norden und in der Mitte mit HABEN: Ich HABE auf dem Sofa GESESSEN.\n• in Süddeutschland, Österreich und der Schweiz mit SEIN: Ich BIN auf dem Sofa GESESSEN.\nBeides ist Standard, nur eben woanders. Bei „lachen" und „arbeiten" sagen alle „haben", bei „gehen" und „bleiben" alle „sein".', ['Lena aus Hamburg hat zwei Stunden im Stau gestanden. (has stood)', 'Frau Huber aus München ist zwei Stunden im Stau gestanden. (has stood)', 'Otto ist in Wien bis mittags im Bett gelegen. (has lain)']),
			exercises: [
				fill('Eine Kielerin erzählt ganz norddeutsch: „Ich _____ drei Stunden am Strand gelegen, im Regen."', ['habe', 'hab', 'hatte'], 'Im Norden steht „liegen" mit „haben". Ihre Freundin aus Salzburg sagt: Ich bin gelegen.'),
				fill('Ein Wiener erzählt ganz wienerisch: „Ich _____ den ganzen Tag im Kaffeehaus gesessen. Es war anstrengend."', ['bin', 'war'], 'In Österreich gehört zu „sitzen" im Perfekt „sein". Das gilt auch für „stehen": Er ist gestanden.'),
				choose('Welcher Satz ist überall im deutschen Sprachraum falsch?', 'Ich bin viel gelacht.', ['Ich bin lange gestanden.', 'Ich habe lange gestanden.', 'Ich habe viel gelacht.'], '„Lachen" steht in allen Regionen mit „haben". Bei „stehen", „sitzen" und „liegen" hängt es vom Ort ab.'),
				spot('Gestern [bin] ich bis Mitternacht gearbeitet und dann vor dem Herd gegessen.', 'habe', '„Arbeiten" nimmt überall „haben", auch am Alpenrand. Das südliche „sein" passt zu Haltungen: sitzen, stehen, liegen.'),
				isFalse('„Ich bin gesessen" gilt in Österreich als falsches Deutsch.', null, 'Dort ist es die normale Form, auch in Büchern und Zeitungen. Standarddeutsch hat mehrere Zentren, wie das Englische auch.'),
				order('Du warst in Innsbruck im Wartezimmer und erzählst es wie die Leute dort:', 'Ich | bin | zwei Stunden auf | einem | Holzstuhl | gesessen.')
			]
		},
		{
			type: 'mixed', title: 'Drei viertel acht', minutes: 5, topic: 'Regionale Missverständnisse',
			teach: dialog('Pünktlich in München', [
				['Frau Huber', 'Kommen Sie doch um drei viertel acht! Es gibt heuer so schöne Erdäpfel.', 'Do come at a quarter to eight! The potatoes are so lovely this year.'],
				['Lena', 'Gern! Marek, wann ist denn drei viertel acht?', 'We\'d love to! Marek, when on earth is "drei viertel acht"?'],
				['Marek', 'Drei Viertel von acht sind sechs. Also um sechs.', 'Three quarters of eight is six. So at six.'],
				['Frau Huber', 'Um Viertel vor acht! Aber wer rechnet, darf auch schälen. Kommen Sie um sechs.', 'At a quarter to eight! But anyone who does sums can peel, too. Come at six.']
			]),
			exercises: [
				fill('Der Winter ist dieses Jahr lang. Auf Bairisch kürzer: Der Winter ist _____ lang. (this year)', 'heuer', 'Im Süden und in Österreich spart man mit „heuer" ein Wort. Das Adjektiv ist „heurig", daher der „Heurige", der junge Wein.'),
				choose('Deine Stuttgarter Ärztin bestellt dich für „viertel neun". Wann musst du da sein?', 'um 8.15 Uhr', ['um 9.15 Uhr', 'um 8.45 Uhr', 'um 9.45 Uhr'], 'Ein Viertel der neunten Stunde ist vorbei, so wie bei „halb neun" die Hälfte. Man sagt es zum Beispiel in Schwaben und in Sachsen.'),
				fill('Zum Gulasch gibt es im Wiener Gasthaus _____ mit Petersilie. (potatoes, as they say there)', ['Erdäpfel', 'Erdaepfel'], 'Der Apfel aus der Erde hat im Plural ein ä, wie jeder Apfel. Auch das Französische sieht einen Apfel: pomme de terre.'),
				isFalse('Wenn eine Bernerin sagt: „Wir zügeln am Samstag", braucht sie ein Pferd.', null, '„Zügeln" heißt in der Schweiz umziehen. In Deutschland zügelt man Pferde, seinen Zorn oder seinen Appetit.'),
				spot('Mir [hat] ein Missgeschick passiert: Das Essen war um halb sieben, und ich kam um halb acht.', 'ist', '„Passieren" bildet das Perfekt überall mit „sein". Und „halb sieben" ist 6.30 Uhr, auch wenn es wie das englische „half seven" (7.30) klingt.'),
				order('Deine Freundin aus Basel trägt Kisten ins Auto. Frag sie mit ihrem eigenen Wort:', 'Wohin | zügelst | du | denn diesmal?')
			]
		},
		{
			type: 'mixed', title: 'Das E-Mail, die Krägen', minutes: 5, topic: 'Regionale Formen',
			teach: tip('Artikel und Plural wandern mit', 'Auch Artikel und Plural ändern sich an manchen Grenzen:\n• Deutschland: DIE E-Mail, DIE Cola. Österreich und die Schweiz kennen auch: DAS E-Mail, DAS Cola.\n• Norden: die Wagen, die Kragen. Süden und Österreich oft: die WÄGEN, die KRÄGEN.\n• Schweiz: immer ss statt ß: die STRASSE.\nAlle diese Formen sind in ihrer Region gebräuchlich. Wähl eine Seite und bleib im selben Text dabei.', ['Bitte schicken Sie mir das E-Mail noch einmal. (email, Austria)', 'Zwei Krägen sind sauber, am dritten klebt Senf. (collars, south)', 'Viele Grüsse aus Bern! (greetings, Switzerland)']),
			exercises: [
				fill('Schreib es wie in Bern: Aus „Straße" wird dort „_____".', 'Strasse', 'Die Schweiz schreibt seit Jahrzehnten kein ß mehr. In Deutschland und Österreich steht es weiter nach langem Vokal: Straße, Grüße.'),
				fill('Der Kellner in Linz fragt: „Und wer bekommt _____ Cola?" (Artikel, wie in Österreich)', ['das', 'ein'], 'In Österreich ist „Cola" meist neutral: das Cola, ein kaltes Cola. In Kiel fragt der Kellner: Und wer bekommt die Cola?'),
				choose('In einem Brief steht: „Bitte parkieren Sie nicht auf der Strasse." Woher kommt er wohl?', 'aus der Schweiz', ['aus Österreich', 'aus Hamburg', 'aus Sachsen'], 'Gleich zwei Spuren: „parkieren" statt „parken" und ss statt ß. Ebenso grilliert man dort, statt zu grillen.'),
				spot('Eine Hamburgerin sagt, wie im Norden üblich: Ich habe [das] E-Mail schon gelesen.', 'die', 'In Deutschland ist die E-Mail feminin, wie „die Post". „Das E-Mail" klingt dort nach Urlaub in Österreich.'),
				isTrue('In einem Text für Leser in Wien ist „Jänner" passender als „Januar".', 'Gebräuchlich ist, was die Leser selbst schreiben. Man passt sich an, wie bei „colour" und „color" im Englischen.'),
				order('Ein Hamburger lacht über „die Wägen". Verteidige Frau Huber:', 'Das | ist | im | Süden | völlig | gebräuchlich.')
			]
		}
	]
});
