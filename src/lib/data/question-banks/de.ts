/*
 * Supplies the German practice questions as the default export that the feed's loader imports on
 * demand. Each question is written as one call of an authoring helper, grouped under its CEFR
 * level, and `questionBanks` turns the groups into the lists that the loader hands on. Tasks and
 * explanations are in German, while the translations repeat the sentence in the learner's
 * language. The bank tests read the finished lists, so a question written here has to meet their
 * rules on form.
 */
import { choose, fill, isFalse, isTrue, order, questionBanks, spot } from '$lib/data/bankAuthoring';

/**
 * The place in this array is the bank's number: the first object is tested as "de, bank 1", and of
 * two equal questions the one in the earlier bank stays. A gap is exactly five underscores.
 * Translations, where given, need the keys en, es, fr, pt in this order, because the test compares
 * the order as well. A bar separates the tiles of a sentence to be ordered, so "den Bus" is one
 * tile and both sentences have five, within the allowed 4 to 12.
 */
export default questionBanks('de', [
	{
		A1: [
			choose('Woher kommst du? – Ich _____ aus Wien.', 'komme', ['kommst', 'kommt', 'kommen'], { topic: 'Konjugation', explanation: 'Zu „ich" gehört die Endung -e: ich komme, ich wohne, ich lerne.', translationHints: { en: 'Where are you from? – I come from Vienna.', es: '¿De dónde eres? – Vengo de Viena.', fr: 'Tu viens d’où ? – Je viens de Vienne.', pt: 'De onde você é? – Venho de Viena.' } }),
			fill('Leon hat Durst. Er _____ ein Glas Wasser. (trinken)', 'trinkt', { topic: 'Konjugation', explanation: 'Bei „er" endet das Verb auf -t: er trinkt, er lernt, er macht.', translationHints: { en: 'Leon is thirsty. He drinks a glass of water.', es: 'Leon tiene sed. Bebe un vaso de agua.', fr: 'Leon a soif. Il boit un verre d’eau.', pt: 'Leon está com sede. Ele bebe um copo de água.' } }),
			isTrue('„Das Mädchen" hat den Artikel „das".', { topic: 'Artikel', explanation: 'Wörter auf -chen haben immer „das": das Mädchen, das Brötchen, das Kätzchen.' }),
			isFalse('Am Abend sagt man „Guten Morgen".', 'Am Abend sagt man „Guten Abend".', { topic: 'Begrüßung', explanation: '„Guten Morgen" passt bis etwa zehn Uhr, danach „Guten Tag" und ab etwa achtzehn Uhr „Guten Abend".' }),
			order('Bilde eine Frage.', 'Wo | wohnt | deine | Schwester | jetzt?', { topic: 'Fragen', explanation: 'Nach dem Fragewort kommt gleich das Verb: Wo wohnt sie? Wann kommt er?', translationHints: { en: 'Where does your sister live now?', es: '¿Dónde vive tu hermana ahora?', fr: 'Où habite ta sœur maintenant ?', pt: 'Onde mora sua irmã agora?' } }),
			spot('Mein Bruder [haben] heute keine Zeit.', 'hat', { topic: 'Konjugation', explanation: '„Mein Bruder" ist „er", also „hat": er hat, sie hat, es hat.' })
		],
		A2: [
			choose('Gestern _____ ich mit dem Zug nach Köln gefahren.', 'bin', ['habe', 'war', 'werde'], { topic: 'Perfekt', explanation: 'Wer den Ort wechselt, bildet das Perfekt mit „sein": ich bin gefahren, ich bin gegangen.', translationHints: { en: 'Yesterday I went to Cologne by train.', es: 'Ayer fui a Colonia en tren.', fr: 'Hier, je suis allé à Cologne en train.', pt: 'Ontem fui de trem para Colônia.' } }),
			spot('Nach dem Kino gehen wir [zu] nach Hause.', '', { topic: 'Präpositionen', explanation: '„Zu" ist zu viel: Wohin? Nach Hause. Wo? Zu Hause.' })
		],
		B1: [
			fill('Wenn ich mehr Zeit _____, würde ich Klavier lernen. (haben)', ['hätte', 'haette'], { topic: 'Konjunktiv II', explanation: 'Ein Wunsch, der nicht wahr ist, steht im Konjunktiv: ich hätte, ich wäre, ich würde lernen.', translationHints: { en: 'If I had more time, I would learn the piano.', es: 'Si tuviera más tiempo, aprendería piano.', fr: 'Si j’avais plus de temps, j’apprendrais le piano.', pt: 'Se eu tivesse mais tempo, aprenderia piano.' } }),
			order('Setze den Nebensatz fort: Sie lacht, …', 'obwohl | sie | den Bus | verpasst | hat.', { topic: 'Nebensatz', explanation: 'Nach „obwohl" rückt das gebeugte Verb ans Ende: obwohl sie ihn verpasst hat.', translationHints: { en: 'She laughs although she has missed the bus.', es: 'Se ríe aunque ha perdido el autobús.', fr: 'Elle rit bien qu’elle ait raté le bus.', pt: 'Ela ri embora tenha perdido o ônibus.' } })
		]
	},
	{},
	{},
	{}
]);
