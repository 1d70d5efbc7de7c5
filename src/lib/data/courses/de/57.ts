/*
 * Supplies a chapter about explaining science to laypeople, teaching how to turn nouns back into
 * verbs and how to build comparisons. Everything is literal data passed through the authoring
 * helpers into a single chapter call, whose result is the default export. Control runs from the
 * inside out: the words, tip, dialog and exercise calls are evaluated first, then chapter receives
 * the finished object. The lessons build on one another in array order, from basic vocabulary
 * through verbal style and large numbers to scale comparisons, which use the technical words
 * introduced earlier.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * The figures must agree across prompts, explanations and translations. Light covers about 300,000
 * km a second, so 150 million km takes 500 seconds, the "gut acht Minuten" of the dialogue; over a
 * year it makes roughly 9.5 million million km. German calls that "Billionen" and English
 * "trillion", so the differing words in the translation are correct. At 1 to 1000, one centimetre
 * on the map is 1000 cm, or ten metres. In order strings the bar separates pieces, and a piece may
 * hold two words: "zu Mittag" stays together, while "wir" occurs twice because both clauses need
 * their subject.
 */
export default chapter({
	number: 57,
	title: 'Wissen für alle',
	description: 'Du erklärst das Weltall beim Frühstück: mit Verben statt Nomen und mit Vergleichen, die man essen kann.',
	icon: '🛰️',
	minutes: 30,
	grammarTopics: ['Verbalstil', 'Erklärende Vergleiche'],
	story: {
		character: 'Rafael',
		location: 'München, Planetarium',
		scene: 'Für seinen Artikel lässt sich Rafael den Urknall erklären. „Stellen Sie sich einen Hefeteig vor", sagt die Astronomin. Seitdem denkt er nur noch an Rosinenbrötchen.',
		translation: 'For his article, Rafael is having the Big Bang explained to him. "Imagine yeast dough," says the astronomer. Since then he has thought of nothing but raisin buns.',
		words: [['das Weltall', 'universe, space'], ['der Urknall', 'Big Bang'], ['der Hefeteig', 'yeast dough'], ['die Rosine', 'raisin'], ['die Astronomin', 'astronomer (female)'], ['sich ausdehnen', 'to expand']]
	},
	vocabulary: [
		['der Laie', 'layperson'],
		['anschaulich', 'vivid, easy to picture'],
		['die Schwerkraft', 'gravity'],
		['die Umlaufbahn', 'orbit'],
		['verdunsten', 'to evaporate'],
		['winzig', 'tiny'],
		['die Geschwindigkeit', 'speed'],
		['das Lichtjahr', 'light year'],
		['der Maßstab', 'scale, yardstick'],
		['die Faustregel', 'rule of thumb'],
		['vereinfachen', 'to simplify'],
		['der Fachbegriff', 'technical term']
	],
	lessons: [
		{
			type: 'vocab', title: 'Warum fällt der Toast?', minutes: 4, topic: 'Naturwissen',
			teach: words('Kosmos in der Küche', [['der Laie', 'layperson'], ['anschaulich', 'vivid, easy to picture'], ['die Schwerkraft', 'gravity'], ['die Umlaufbahn', 'orbit'], ['verdunsten', 'to evaporate'], ['winzig', 'tiny']]),
			exercises: [
				choose('Warum fällt dein Toast nach unten und nicht an die Decke?', 'wegen der Schwerkraft', ['wegen der Fliehkraft', 'wegen der Reibung', 'wegen der Umlaufbahn'], 'Die Erde zieht den Toast an, und er zieht genauso stark zurück. Nur merkt man es der Erde nicht an.'),
				fill('Die Pfütze ist weg, obwohl niemand gewischt hat: Das Wasser ist _____. (to evaporate)', 'verdunstet', 'Wasser verdunstet schon bei Zimmertemperatur, „verdampfen" sagt man beim Kochen. Beide Male wird daraus ein unsichtbares Gas.'),
				isTrue('Der Mond bewegt sich auf einer Umlaufbahn um die Erde.', 'Er fällt ständig zur Erde und ständig an ihr vorbei. „Bahn" heißt hier Weg, wie bei „Autobahn".'),
				choose('Wer ist beim Thema Vulkane ein Laie?', 'ein Bäcker aus Bremen', ['eine Forscherin am Ätna', 'ein Professor für Geologie', 'eine Autorin von Vulkanbüchern'], 'Laien haben das Fach nicht gelernt. Jeder ist fast überall Laie, auch der Professor, sobald es um Brezeln geht.'),
				fill('Ein Floh ist klein, eine Bakterie ist _____. Man braucht ein Mikroskop. (tiny)', 'winzig', 'Wer „winzig" sagt, spart sich „sehr, sehr klein". Am anderen Ende stehen „riesig" und „gewaltig".'),
				order('Der Forscher redet von Rosinen statt von Formeln, und du verstehst alles. Lobe ihn:', 'Sie | erklären | das | wirklich | anschaulich.')
			]
		},
		{
			type: 'mixed', title: 'Zurück zum Verb', minutes: 5, topic: 'Verbalstil',
			teach: tip('Wecke die Verben!', 'Fachtexte packen Handlungen in Nomen. Für Laien packst du sie wieder aus:\n• NACH + Nomen → NACHDEM oder SOBALD: nach dem Abkühlen → sobald es abgekühlt ist\n• BEI + Nomen → WENN: bei Erwärmung → wenn es warm wird\n• DURCH + Nomen → INDEM oder WEIL: durch Reibung → indem man reibt\n• ZU + Nomen → UM … ZU: zur Messung → um zu messen\nLeere Verben wie „erfolgen" verschwinden.', ['Bei Erwärmung dehnt sich Luft aus. Einfach: Wenn Luft warm wird, braucht sie mehr Platz. (when air gets warm)', 'Zur Vereinfachung runden wir. Einfach: Um es zu vereinfachen, runden wir. (to simplify)', 'Nach der Landung schlief sie. Einfach: Als sie gelandet war, schlief sie. (once she had landed)']),
			exercises: [
				choose('„Bei Sonneneinstrahlung erfolgt eine Erwärmung des Steins." Wie erklärst du es einem Kind?', 'Wenn die Sonne scheint, wird der Stein warm.', ['Obwohl die Sonne scheint, wird der Stein warm.', 'Bevor die Sonne scheint, wird der Stein warm.', 'Damit die Sonne scheint, wird der Stein warm.'], '„Bei" verbirgt hier ein „wenn". „Erfolgt eine Erwärmung" ist nur eine lange Art, „wird warm" zu sagen.'),
				fill('Fachtext: „zur Messung der Temperatur". Einfach: „_____ die Temperatur zu messen".', 'um', '„Zu" mit Nomen nennt oft ein Ziel, und das drückt auch „um … zu" aus. Genauso: zur Erholung, um sich zu erholen.'),
				fill('Fachtext: „vor dem Start der Rakete". Einfach: „bevor die Rakete _____".', ['startet', 'startete', 'abhebt'], 'Aus dem Nomen „Start" wird wieder ein Verb, und „vor" wird zu „bevor". Im Nebensatz steht es am Ende.'),
				spot('Wenn der Eiswürfel geschmolzen [hat], ist das Glas übrigens nicht voller als vorher.', 'ist', '„Schmelzen" ändert den Zustand und bildet das Perfekt hier mit „sein": Das Eis ist geschmolzen. Genauso: Das Wasser ist gefroren.'),
				isFalse('„Durch Schütteln wird Sahne fest" heißt: Sahne wird fest, obwohl man sie schüttelt.', null, '„Durch" nennt hier das Mittel: Sie wird fest, indem man sie schüttelt. Nach weiteren zehn Minuten hast du Butter.'),
				order('„Nach Erreichen des Gipfels erfolgte die Einnahme der Mahlzeit." Erzähl es normal:', 'Als | wir | oben | waren, | aßen | wir | zu Mittag.')
			]
		},
		{
			type: 'mixed', title: 'Schneller als Marek', minutes: 5, topic: 'Zahlen erklären',
			teach: dialog('Acht Minuten', [
				['Lena', 'Die Geschwindigkeit des Lichts ist enorm. Von der Sonne bis zu uns braucht es trotzdem gut acht Minuten.', 'The speed of light is enormous. Even so, it takes a good eight minutes from the sun to us.'],
				['Marek', 'Und ein Lichtjahr? Ist das so lang wie ein Jahr mit Frühschicht?', 'And a light year? Is that as long as a year of early shifts?'],
				['Lena', 'Das ist keine Zeit, sondern eine Entfernung! Als Faustregel: knapp zehn Billionen Kilometer.', 'It\'s not a time, it\'s a distance! As a rule of thumb: just under ten trillion kilometres.'],
				['Marek', 'Also ungefähr der Weg vom Sofa zum Geschirr.', 'So roughly the distance from the sofa to the dishes.']
			]),
			exercises: [
				choose('Was misst man in Lichtjahren?', 'Entfernungen', ['Zeiträume', 'Helligkeit', 'Temperaturen'], 'Ein Lichtjahr ist der Weg, den das Licht in einem Jahr schafft. Das „Jahr" im Namen führt fast jeden in die Irre.'),
				fill('Auf der Landstraße fuhr der Traktor mit einer _____ von 25 Stundenkilometern. Hinter ihm lernte man Geduld. (speed)', 'Geschwindigkeit', 'Das alte Adjektiv „geschwind" heißt schnell, und nach -ig steht -keit. Wissenschaftler kürzen es mit v ab.'),
				fill('„Zähl die Sekunden zwischen Blitz und Donner und teile durch drei." Das ist keine exakte Formel, nur eine _____. (rule of thumb)', ['Faustregel', 'Daumenregel'], 'Die Regel ist so grob wie eine Faust, aber nützlich: Das Ergebnis sind etwa die Kilometer bis zum Gewitter.'),
				isFalse('Eine deutsche „Billion" hat neun Nullen.', null, 'Sie hat zwölf, im Englischen heißt sie „trillion". Neun Nullen hat die deutsche Milliarde, und daran sind schon Zeitungen gescheitert.'),
				spot('Bis zur Sonne sind es rund 150 [Million] Kilometer, also lieber nicht zu Fuß.', 'Millionen', '„Million" und „Milliarde" sind Nomen und haben einen Plural: zwei Millionen. „Hundert" und „tausend" bleiben hinter einer Zahl gleich: zweitausend.'),
				order('Marek erklärt ein Lichtjahr mit seinem Geburtstag. Korrigiere ihn freundlich:', 'Das | ist | eine | Entfernung, | keine | Zeit.')
			]
		},
		{
			type: 'mixed', title: 'Die Erde als Kirsche', minutes: 5, topic: 'Erklärende Vergleiche',
			teach: tip('Groß wird klein, fern wird nah', 'Ein guter Vergleich übersetzt Unbekanntes in Bekanntes:\n• Im gleichen MASSSTAB: WÄRE die Sonne so hoch WIE eine Tür, WÄRE die Erde eine Kirsche.\n• Mit einem Bild: Die Zelle funktioniert WIE eine Fabrik.\n• Mit einer Einladung: STELL DIR VOR, du faltest ein Blatt immer wieder.\nSag auch, wo der Vergleich endet: Eine Zelle hat keinen Betriebsrat. Und jeden FACHBEGRIFF erklärst du beim ersten Mal.', ['Das Herz arbeitet wie eine Pumpe. (like a pump)', 'Im Maßstab 1 zu 100 ist ein Gelenkbus so lang wie eine Hand. (on a scale of)', 'Stell dir vor, die Erde wäre ein Apfel. Dann wäre die Luft kaum dicker als die Schale. (imagine)']),
			exercises: [
				fill('_____ der Blauwal ein Bus, wäre der Mensch daneben ein Dackel. (sein)', ['Wäre', 'Waere'], 'Der Wal ist kein Bus, also Konjunktiv II, und ohne „wenn" steht das Verb vorn. Der Vergleich beginnt so mit einem Gedankenspiel.'),
				fill('Die Landkarte hat den _____ 1 zu 1000. Ein Zentimeter sind also zehn Meter. (scale)', ['Maßstab', 'Massstab'], 'Mit einem Stab maß man früher Längen. Heute legt man auch an Menschen „strenge Maßstäbe an".'),
				choose('Wie holt die Lunge Luft? Welcher Vergleich hilft einem Laien?', 'Sie arbeitet wie ein Blasebalg.', ['Sie arbeitet wie eine Alveole.', 'Sie arbeitet wie ein Organ.', 'Sie arbeitet wie das Zwerchfell.'], 'Ein Blasebalg (bellows) saugt Luft ein und drückt sie hinaus, das kann man sehen. Die anderen Wörter erklären nichts oder sind selbst Fachbegriffe.'),
				spot('Ein Liter Eis ist nicht so schwer [als] ein Liter Wasser, deshalb schwimmt der Eiswürfel.', 'wie', 'Nach „so" steht beim Vergleich „wie", auch verneint: nicht so schwer wie. „Als" folgt auf den Komparativ: leichter als.'),
				isTrue('Wer stark vereinfacht, lässt absichtlich Einzelheiten weg.', 'Eine Landkarte zeigt auch nicht jeden Baum. Schlecht wird es erst, wenn das Weggelassene die Sache falsch macht.'),
				order('Ein Kind fragt, warum der Ballon aufsteigt. Beginne deine Erklärung mit einem Gedankenspiel:', 'Stell | dir | vor, | die | Luft | wäre | ein | Meer.')
			]
		}
	]
});
