/*
 * Builds the German course unit on the environment and relative clauses as one literal passed to
 * chapter() and exported as the default. The lessons climb in steps: word meanings first, then a
 * pronoun chosen by gender and case, then a dialogue that reuses those clauses, and last a
 * preposition in front of the pronoun. Each lesson pairs a teach block with exercises that draw on
 * it, so the order of the lessons matters: "der Bus, mit dem" assumes the learner already knows
 * why "der Apfel, den" is accusative. The module declares no state or functions of its own.
 */
import { chapter, choose, dialog, fill, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * The first six vocabulary pairs are typed again in the first lesson's words() call, so a changed
 * gloss must be edited in both places. Where fill() gets an array, its entries are alternatives
 * for one blank and must share gender and case: "der Bus, mit _____ ich fahre" is masculine
 * dative, giving "dem" or "welchem". Replacing Bus with a feminine noun would mean changing both
 * entries, the hint in brackets and the explanation. "Muelltrennung" is listed for learners who
 * type ue for ü. In choose(), the right option stands apart from the wrong ones, so it must not
 * also appear in their list.
 */
export default chapter({
	number: 22,
	title: 'Umwelt',
	description: 'Du sprichst über Klima und Müll und erklärst mit Relativsätzen, was du meinst.',
	icon: '🌍',
	minutes: 25,
	grammarTopics: ['Relativsätze: der, die, das', 'Relativsätze mit Präposition'],
	story: {
		character: 'Rafael',
		location: 'München, Technikmuseum',
		scene: 'Rafael steht vor einer Maschine, die hundert Jahre alt ist. Am besten gefällt ihm aber das Fahrrad, das ganz aus Holz gebaut ist.',
		translation: 'Rafael is standing in front of a machine that is a hundred years old. But what he likes best is the bicycle that is made entirely of wood.',
		words: [['das Ausstellungsstück', 'exhibit'], ['die Ausstellung', 'exhibition'], ['der Erfinder', 'inventor'], ['die Entdeckung', 'discovery'], ['das Experiment', 'experiment'], ['die Technik', 'technology']]
	},
	vocabulary: [
		['die Umwelt', 'environment'],
		['der Klimawandel', 'climate change'],
		['die Umweltverschmutzung', 'pollution'],
		['recyceln', 'to recycle'],
		['die Mülltrennung', 'waste separation'],
		['die erneuerbare Energie', 'renewable energy'],
		['der CO2-Ausstoß', 'carbon emissions'],
		['schützen', 'to protect'],
		['bedrohen', 'to threaten'],
		['die Nachhaltigkeit', 'sustainability']
	],
	lessons: [
		{
			type: 'vocab', title: 'Unsere Umwelt', minutes: 4, topic: 'Umwelt',
			teach: words('Rund um die Umwelt', [['die Umwelt', 'environment'], ['der Klimawandel', 'climate change'], ['die Umweltverschmutzung', 'pollution'], ['recyceln', 'to recycle'], ['die Mülltrennung', 'waste separation'], ['die erneuerbare Energie', 'renewable energy']]),
			exercises: [
				choose('Was bedeutet „die Umwelt"?', 'environment', ['universe', 'underworld', 'detour'], '„Um" heißt hier around: Die Umwelt ist die Welt um uns herum. Die Umgebung ist kleiner: die Straßen um dein Haus herum.'),
				fill('Papier hier, Glas dort, Plastik da drüben: Frau Huber nimmt die _____ sehr ernst. (waste separation)', ['Mülltrennung', 'Muelltrennung', 'Abfalltrennung'], '„Trennen" heißt to separate, und daraus wird das Nomen „die Trennung". Auch Paare können sich trennen.'),
				isTrue('Erneuerbare Energie kommt zum Beispiel aus Wind und Sonne.', '„Erneuerbar" heißt renewable: Wind und Sonne sind morgen wieder da. Kohle und Öl sind irgendwann weg.'),
				choose('Das Eis am Nordpol wird weniger, und die Sommer werden heißer. Wie heißt das?', 'der Klimawandel', ['der Klimaschutz', 'die Klimaanlage', 'der Wetterbericht'], '„Wandel" bedeutet change: Das Klima ändert sich über viele Jahre. Das Wetter dagegen ändert sich jeden Tag.'),
				fill('Wirf die alte Zeitung nicht weg! Papier wird _____. (recyceln)', 'recycelt', 'Das ge- fehlt, weil man „recyceln" nicht auf der ersten Silbe (syllable) betont. Auch „studiert" und „telefoniert" haben deshalb keins.'),
				order('Lena kauft kein Wasser in Plastikflaschen mehr. Erklär, warum:', 'Sie | will | die | Umwelt | schützen.')
			]
		},
		{
			type: 'mixed', title: 'Der Baum, der …', minutes: 5, topic: 'Relativsätze',
			teach: tip('Relativsätze', 'Ein Relativsatz erklärt ein Nomen, und das Verb steht am Ende.\n• Das Nomen bestimmt das Genus: der Baum, DER alt ist; die Stadt, DIE grün ist; das Auto, DAS leise ist\n• Die Rolle im Satz bestimmt den Kasus: Der Baum, DEN ich pflanze (Ich pflanze den Baum.)', ['Das ist der Baum, der 300 Jahre alt ist. (that is 300 years old)', 'Wo ist der Apfel, den ich gekauft habe? (that I bought)', 'Plastik ist ein Problem, das viele Tiere bedroht. (that threatens many animals)']),
			exercises: [
				fill('Das ist der Baum, _____ 300 Jahre alt ist. (maskulin, Nominativ)', ['der', 'welcher'], 'Im Relativsatz ist der Baum das Subjekt: Er ist 300 Jahre alt. Also bleibt es bei „der", wie in „der Bus, der mit Strom fährt".'),
				fill('Wo ist der Apfel, _____ ich gekauft habe? – Frag Marek! (maskulin, Akkusativ)', ['den', 'welchen'], 'Hier ist der Apfel das Objekt: Ich habe den Apfel gekauft. Als Subjekt bekommt er „der": der Apfel, der so gut schmeckt.'),
				fill('Plastik im Meer ist ein Problem, _____ viele Tiere bedroht.', ['das', 'welches'], '„Das Problem" ist neutral, also beginnt der Relativsatz mit „das". Das Pronomen sieht hier aus wie der Artikel: das Tier, das im Meer lebt.'),
				choose('Lena kauft nur Kleidung, _____ lange hält (lasts).', 'die', ['der', 'das', 'dass'], '„Kleidung" ist feminin: die Kleidung, die lange hält. „Dass" steht zum Beispiel nach „sagen": Lena sagt, dass sie lange hält.'),
				spot('Der Fluss, [das] durch München fließt, heißt Isar.', 'der', '„Der Fluss" ist maskulin, also braucht er „der". „Das" passt zu neutralen Wörtern: das Wasser, das aus den Alpen kommt.'),
				order('Auf dem Markt gibt es Äpfel aus Neuseeland und aus Bayern. Sag, was du kaufst:', 'Ich | kaufe | Obst, | das | aus der Region | kommt.')
			]
		},
		{
			type: 'mixed', title: 'Bäume für die Stadt', minutes: 5, topic: 'Umweltprojekt',
			teach: dialog('Ein Baum für jeden', [
				['Amira', 'Kennst du das Projekt, das die Stadt gestartet hat?', 'Do you know the project that the city has started?'],
				['Tom', 'Meinst du die Bäume, die man selbst pflanzen kann?', 'Do you mean the trees that you can plant yourself?'],
				['Amira', 'Genau! Ich pflanze einen Apfelbaum, der sehr schnell wächst.', 'Exactly! I\'m planting an apple tree that grows very fast.'],
				['Tom', 'Toll! Und ich bin der Freund, der später die Äpfel isst.', 'Great! And I\'m the friend who eats the apples later.']
			]),
			exercises: [
				fill('Die Stadt wird grüner: In unserer Straße werden heute zwanzig Bäume _____. (pflanzen)', 'gepflanzt', 'Das ist ein Passiv, also steht nach „werden" das Partizip: pflanzen, gepflanzt. Danach werden die Bäume jeden Tag gegossen (watered).'),
				choose('Die Stadt startet ein Projekt gegen „Umweltverschmutzung". Was bedeutet das Wort?', 'pollution', ['deforestation', 'climate change', 'noise'], '„Schmutz" ist dirt, also macht jemand die Umwelt schmutzig. Ist nur die Luft schmutzig, heißt es „die Luftverschmutzung".'),
				fill('Die Leute, _____ jeden Samstag im Park Müll sammeln, sind alle über siebzig.', ['die', 'welche'], '„Die Leute" sind Plural, und im Plural ist das Genus egal: die Bäume, die wachsen; die Autos, die stinken.'),
				isTrue('Ein Fahrrad hat beim Fahren keinen CO2-Ausstoß, ein Auto mit Benzin schon.', '„Ausstoß" ist das, was hinten herauskommt. Beim Rad kommt nur der Fahrer aus der Puste (out of breath).'),
				spot('Im Park steht jetzt der Apfelbaum, [der] Amira gestern gepflanzt hat.', 'den', 'Amira hat den Baum gepflanzt, nicht der Baum Amira! Er ist das Objekt und steht im Akkusativ, wie in „der Garten, den wir lieben".'),
				order('Im Café bekommst du Kaffee ohne Pappbecher (paper cup). Erklär, warum:', 'Ich | habe | eine | Tasse, | die | ich | immer mitnehme.')
			]
		},
		{
			type: 'mixed', title: 'Der Bus, mit dem …', minutes: 5, topic: 'Relativsätze mit Präposition',
			teach: tip('Mit dem, in der, über das', 'Die Präposition steht vor dem Relativpronomen und bestimmt den Kasus.\n• Ich fahre mit dem Bus. Das ist der Bus, MIT DEM ich fahre. (mit + Dativ)\n• Ich wohne in der Stadt. Das ist die Stadt, IN DER ich wohne. (in + Dativ)\n• Wir sprechen über das Thema. Das ist das Thema, ÜBER DAS wir sprechen. (über + Akkusativ)', ['Das ist der Bus, mit dem ich zur Arbeit fahre. (that I take to work)', 'Hamburg ist die Stadt, in der Lena geboren ist. (where Lena was born)', 'Nachhaltigkeit ist ein Thema, über das viele sprechen. (that many people talk about)']),
			exercises: [
				fill('Das ist der Bus, mit _____ ich jeden Tag zur Arbeit fahre. (maskulin, Dativ)', ['dem', 'welchem'], 'Nach „mit" steht immer der Dativ, auch im Relativsatz: mit dem Bus, der Bus, mit dem ich fahre.'),
				fill('Hamburg ist die Stadt, in _____ Lena geboren ist. (feminin, Dativ)', ['der', 'welcher'], 'Wo ist sie geboren? In der Stadt. Auf „wo" antwortet „in" mit dem Dativ: die Küche, in der wir kochen.'),
				fill('Nachhaltigkeit ist ein Thema, über _____ heute viele sprechen.', ['das', 'welches'], 'Man spricht oder lacht über etwas, und „über" hat hier den Akkusativ: das Thema, über das wir sprechen; das Buch, über das wir lachen.'),
				choose('Das Haus, in _____ Karl wohnt, bekommt Strom von der Sonne.', 'dem', ['das', 'der', 'den'], 'Karl wohnt in dem Haus: „Wo?" verlangt den Dativ. Mit „wohin" steht der Akkusativ: das Haus, in das er zieht (moves).'),
				spot('Die Freundin, mit [die] Tom jeden Abend telefoniert, sagt nur „aha".', 'der', 'Man telefoniert mit einer Person, und „mit" verlangt den Dativ: mit der Freundin. Bei einem Freund heißt es: der Freund, mit dem er telefoniert.'),
				order('Es ist heiß, und du zeigst einer Freundin deinen Lieblingsort (favourite place):', 'Das | ist | der See, | in | dem | wir | immer schwimmen.')
			]
		}
	]
});
