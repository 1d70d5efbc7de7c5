/*
 * Holds one chapter of a German course as plain data, about travel and about telling in the simple
 * past what went wrong on a trip. The object passed to chapter becomes the module's default
 * export, and the other imported helpers build the teaching blocks and exercises nested in it. The
 * lessons lean on one another: travel words first, then the Präteritum, then a dialogue that uses
 * it and slips in a first Plusquamperfekt, and last the Plusquamperfekt with nachdem. That last
 * step relies on the second lesson, because its auxiliaries hatte and war are themselves
 * Präteritum forms.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * The helpers take their arguments by position. For choose, the right answer stands apart from the
 * list of three wrong ones; for fill it may be one string or an array of accepted answers, such as
 * Sehenswürdigkeit, its spelling with ue, and the synonym Attraktion. In spot, the brackets mark
 * the wrong word and the next argument is its replacement: [findeten] becomes fanden. In order,
 * bars cut the sentence into pieces, so "in Salzburg" stays one piece. Frau Huber's Italian trip
 * spans two lessons, so its year must agree wherever it appears.
 */
export default chapter({
	number: 26,
	title: 'Auf Reisen',
	description: 'Du planst eine Reise und erzählst im Präteritum, was unterwegs alles schiefging.',
	icon: '✈️',
	minutes: 25,
	grammarTopics: ['Präteritum', 'Plusquamperfekt', 'Nebensätze mit nachdem'],
	story: {
		character: 'Rafael',
		location: 'München, Schloss Nymphenburg',
		scene: 'Im Schloss hört Rafael den Audioguide: „Hier kam Ludwig II. zur Welt. Nachdem sein Vater gestorben war, wurde er mit achtzehn Jahren König."',
		translation: 'In the palace, Rafael listens to the audio guide: "Ludwig II was born here. After his father had died, he became king at the age of eighteen."',
		words: [['das Schloss', 'palace, castle'], ['der König', 'king'], ['die Geschichte', 'history, story'], ['besichtigen', 'to visit, to go sightseeing'], ['aufwachsen', 'to grow up'], ['der Audioguide', 'audio guide']]
	},
	vocabulary: [
		['die Unterkunft', 'accommodation'],
		['die Jugendherberge', 'youth hostel'],
		['der Flughafen', 'airport'],
		['das Visum', 'visa'],
		['der Reiseführer', 'travel guide'],
		['die Sehenswürdigkeit', 'sight'],
		['die Rundreise', 'tour, round trip'],
		['die Pauschalreise', 'package holiday'],
		['die Verspätung', 'delay'],
		['umsteigen', 'to change (trains or buses)']
	],
	lessons: [
		{
			type: 'vocab', title: 'Koffer packen', minutes: 4, topic: 'Urlaub planen',
			teach: words('Vor der Reise', [['die Unterkunft', 'accommodation'], ['die Jugendherberge', 'youth hostel'], ['der Flughafen', 'airport'], ['das Visum', 'visa'], ['der Reiseführer', 'travel guide'], ['die Sehenswürdigkeit', 'sight']]),
			exercises: [
				choose('Du fährst nach Köln und suchst noch eine „Unterkunft". Was brauchst du?', 'a place to stay', ['a train connection', 'a travel companion', 'a tour guide'], 'Eine Unterkunft ist jeder Ort, an dem man schlafen kann: ein Hotel, ein Zelt (tent) oder das Sofa von Freunden.'),
				fill('In der _____ schlafen wir zu sechst in einem Zimmer, und Marek schnarcht. (youth hostel)', 'Jugendherberge', 'Eine Herberge ist ein altes Wort für ein einfaches Gasthaus. Heute schlafen dort auch Familien und Omas.'),
				isTrue('Ein Zug, der um 9:20 statt um 9:00 Uhr kommt, hat zwanzig Minuten Verspätung.', '„Die Verspätung" kommt von „spät". Am Bahnhof hörst du dann: „Der Zug hat Verspätung", und alle seufzen (sigh).'),
				choose('Flug, Hotel und Essen kosten zusammen 600 Euro, und du musst nichts selbst planen. Was hast du gebucht?', 'eine Pauschalreise', ['eine Dienstreise', 'eine Radtour', 'eine Jugendherberge'], '„Pauschal" heißt: alles zusammen für einen Preis. Bei einer Rundreise besucht man dagegen viele Orte nacheinander.'),
				fill('Der Kölner Dom ist eine berühmte _____, und man sieht ihn schon vom Zug aus. (sight)', ['Sehenswürdigkeit', 'Sehenswuerdigkeit', 'Attraktion'], 'Das lange Wort erklärt sich selbst: Es ist würdig (worthy), gesehen zu werden. Wem man glauben kann, der ist „glaubwürdig" (credible).'),
				order('Der direkte Zug nach Wien fährt heute nicht. Hilf einer Touristin:', 'Sie | müssen | in Salzburg | umsteigen.')
			]
		},
		{
			type: 'mixed', title: 'Wir kamen zu spät', minutes: 5, topic: 'Präteritum',
			teach: tip('Das Präteritum', 'In Büchern und Reiseberichten erzählt man im Präteritum.\n• Regelmäßig mit -te: wohnen → wohnTE, machen → machTE\n• Unregelmäßig, zum Lernen: gehen → ging, kommen → kam, finden → fand, fahren → fuhr\n• Auch beim Sprechen üblich: ich war, ich hatte, ich konnte', ['Damals wohnten wir in einem Zelt am Meer. (lived in a tent)', 'Der Zug kam mit zwei Stunden Verspätung. (came two hours late)', 'Am Ende fanden wir ein kleines Hotel. (found)']),
			exercises: [
				fill('Der Bus zum Flughafen _____ nicht, und wir rannten mit den Koffern durch den Regen. (kommen → Präteritum)', 'kam', '„Kommen" ist unregelmäßig, und der Vokal wechselt: ich komme, ich kam. Das bleibt auch in der Familie so: bekommen, ich bekam; ankommen, ich kam an.'),
				fill('Als Student hatte Karl kein Geld und _____ auf einem alten Boot. (leben → Präteritum)', 'lebte', '„Leben" ist regelmäßig und bekommt -te, wie die meisten Verben: Er lebte, kochte und tanzte auf zehn Quadratmetern.'),
				choose('Wie heißt das Präteritum von „ich gehe"?', 'ich ging', ['ich gehte', 'ich gang', 'ich gingte'], '„Gehen" ist unregelmäßig: ich ging, ohne -te am Ende. „Anfangen" klingt ähnlich: Ich fing an (I began).'),
				spot('Wir suchten lange, und um Mitternacht [findeten] wir endlich eine Unterkunft.', 'fanden', '„Finden" ist unregelmäßig: Aus i wird a, und -te fällt weg. Das Muster lohnt sich: singen, wir sangen; trinken, wir tranken.'),
				isTrue('Im Alltag sagt man oft „ich war" statt „ich bin gewesen".', 'Bei „sein", „haben" und den Modalverben ist das Präteritum kurz und bequem: ich war, ich hatte, ich musste. Sonst spricht man meistens im Perfekt.'),
				order('Auf einem Foto von 1965 trägt Frau Huber einen Helm (helmet). Wie beginnt ihre Geschichte?', 'Wir | fuhren | mit | einem | alten | Motorrad | über die Alpen.')
			]
		},
		{
			type: 'mixed', title: 'Italien 1965', minutes: 5, topic: 'Reisebericht',
			teach: dialog('Rom oder Venedig?', [
				['Lena', 'Frau Huber, wie war Ihre erste Reise nach Italien?', 'Frau Huber, what was your first trip to Italy like?'],
				['Frau Huber', 'Herrlich! Wir fuhren mit dem Motorrad über die Alpen und schliefen im Zelt.', 'Wonderful! We rode over the Alps by motorbike and slept in a tent.'],
				['Lena', 'Und das ging gut?', 'And did it all go well?'],
				['Frau Huber', 'Fast. Mein Mann hatte die Karte vergessen. Wir suchten Rom und fanden Venedig.', 'Nearly. My husband had forgotten the map. We were looking for Rome and found Venice.']
			]),
			exercises: [
				fill('Wir schliefen im Zelt, weil alle Hotels voll _____. (sein → Präteritum)', 'waren', '„Alle Hotels" sind Plural: sie sind, sie waren. Bei einem Hotel heißt es: Es war voll.'),
				choose('Frau Huber erzählt von Italien 1965: „Rom fanden wir erst ein Jahr später." Was bedeutet das?', 'Sie waren 1965 nicht in Rom.', ['Sie lebten ein Jahr in Rom.', 'Sie fanden Rom sehr langweilig.', 'Sie blieben 1965 lange in Rom.'], '„Fanden" kommt von „finden", und „erst" (not until) heißt: später als geplant. 1966 hatte Herr Huber die Karte also dabei.'),
				fill('In Venedig _____ mein Mann zum ersten Mal mit einer Gondel und wurde sofort seekrank. (fahren → Präteritum)', 'fuhr', 'Aus a wird u: fahren, er fuhr. Auch „tragen" macht das: Danach trug er lieber die Koffer.'),
				isFalse('Frau Huber sagt: „Mein Mann hatte die Karte vergessen." Die Karte war also im Gepäck.', null, 'Vergessen heißt, dass die Karte noch zu Hause lag. „Hatte vergessen" zeigt, dass es schon vor der Fahrt passiert war.'),
				spot('Am Morgen waren wir müde, denn wir [waren] die ganze Nacht getanzt.', 'hatten', '„Tanzen" bildet das Perfekt mit „haben", also steht hier „hatten": Wir hatten getanzt. Mit „waren" sagt man: Wir waren gefahren.'),
				order('Der Zug stand vier Stunden in Bologna. Wie endet dein Bericht?', 'Wir | kamen | erst | um Mitternacht | an.')
			]
		},
		{
			type: 'mixed', title: 'Die Geschichte davor', minutes: 5, topic: 'Plusquamperfekt',
			teach: tip('Was noch früher war', 'Was vor der Geschichte passierte, steht im Plusquamperfekt: hatte oder war + Partizip. Oft steht „nachdem" (after) davor.\n• zuerst: Wir HATTEN GEPACKT.\n• dann: Wir fuhren los.\n• zusammen: NACHDEM wir gepackt hatten, fuhren wir los.', ['Nachdem wir angekommen waren, suchten wir sofort ein Café. (had arrived)', 'Nachdem Lena drei Museen besucht hatte, brauchte sie neue Füße. (had visited)', 'Wir machten eine Rundreise, nachdem wir den Reiseführer gelesen hatten. (had read)']),
			exercises: [
				fill('Nachdem der Zug abgefahren _____, fand Tom endlich die Fahrkarten. (sein → Präteritum)', 'war', '„Abfahren" bildet das Perfekt mit „sein", also steht hier „war": Er ist abgefahren, er war abgefahren.'),
				fill('Nachdem Amira das Visum bekommen _____, buchte sie sofort den Flug. (haben → Präteritum)', 'hatte', 'Zuerst kam das Visum, dann die Buchung. „Bekommen" bildet das Perfekt mit „haben": Sie hat bekommen, sie hatte bekommen.'),
				choose('Nachdem Lena den Koffer gepackt hatte, schlief sie ein. Was passierte zuerst?', 'Sie packte den Koffer.', ['Sie schlief ein.', 'Sie suchte den Koffer.', 'Sie wachte auf.'], 'Der Satz mit „nachdem" erzählt immer, was früher war. Deshalb steht er im Plusquamperfekt und der andere im Präteritum.'),
				order('Zuerst ein Teller Nudeln, dann die Kunst: Erzähl von deinem Tag in Florenz:', 'Nachdem | wir | gegessen | hatten, | gingen | wir | in | ein | Museum.'),
				spot('Nachdem wir das Schloss besichtigt [haben], tranken wir im Park einen Kaffee.', 'hatten', 'Die Geschichte steht im Präteritum (tranken), und das Schloss kam davor: besichtigt hatten. „Haben" passt zum Präsens: Nachdem wir gezahlt haben, gehen wir.'),
				isTrue('Im Satz „Der Bus kam, aber wir waren schon gegangen" haben die Leute den Bus verpasst (missed).', '„Waren gegangen" war früher als „kam": Zuerst gingen sie, dann kam der Bus. Pech!')
			]
		}
	]
});
