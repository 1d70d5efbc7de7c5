/*
 * Builds chapter 40 of the German course, a revision of B2 grammar, as one data object passed to
 * chapter() and exported as the default. The twelve vocabulary pairs enter the lessons in list
 * order: the first six through the word list, the next three through the examples under the
 * grammar tip, and the last three through the dialogue. Each of these lessons has a teach block
 * followed by six exercises. The closing boss lesson has no teach block and asks eight questions,
 * so it can only test forms the learner already knows, such as the genitive after "wegen", which
 * picks up "trotz" from the second lesson.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * The first six vocabulary pairs are repeated word for word in the words() call, so a changed
 * gloss has to be edited in both places. isFalse takes null before its explanation while isTrue
 * takes the explanation directly, so turning a false statement into a true one also means dropping
 * that argument. A fill answer becomes an array when more than one entry fits: the blank before
 * "sitzen alle mit Mütze" lists seven connectors, from "deshalb" to "somit", because each leaves
 * the verb right behind it. "Weil" is not among them, since it would send the verb to the end.
 */
export default chapter({
	number: 40,
	title: 'Rückblick auf B2',
	description: 'Du wiederholst die Grammatik von B2 und zeigst im Finale, was du kannst.',
	icon: '🥇',
	minutes: 30,
	grammarTopics: ['Formen wiederholen', 'Sätze verknüpfen'],
	story: {
		character: 'Rafael',
		location: 'München, Monopteros',
		scene: 'Auf dem Hügel im Englischen Garten feiern alle Rafaels B2-Zeugnis. Je später es wird, desto lauter singt Tom. Otto tut so, als ob er schlafen würde.',
		translation: 'On the hill in the English Garden, everyone is celebrating Rafael\'s B2 certificate. The later it gets, the louder Tom sings. Otto pretends to be asleep.',
		words: [['der Hügel', 'hill'], ['das Zeugnis', 'certificate, school report'], ['das Picknick', 'picnic'], ['die Decke', 'blanket, ceiling'], ['der Sonnenuntergang', 'sunset'], ['die Kerze', 'candle']]
	},
	vocabulary: [
		['die Herausforderung', 'challenge'],
		['die Geduld', 'patience'],
		['das Gedächtnis', 'memory'],
		['das Selbstvertrauen', 'self-confidence'],
		['durchhalten', 'to hold out, to keep going'],
		['scheitern', 'to fail'],
		['die Ausdauer', 'stamina, perseverance'],
		['der Zusammenhang', 'connection, context'],
		['sich verbessern', 'to improve'],
		['gründlich', 'thorough, thoroughly'],
		['auswendig', 'by heart'],
		['die Überraschung', 'surprise']
	],
	lessons: [
		{
			type: 'vocab', title: 'Nicht aufgeben!', minutes: 4, topic: 'Durchhalten',
			teach: words('Auf dem Weg zum Ziel', [['die Herausforderung', 'challenge'], ['die Geduld', 'patience'], ['das Gedächtnis', 'memory'], ['das Selbstvertrauen', 'self-confidence'], ['durchhalten', 'to hold out, to keep going'], ['scheitern', 'to fail']]),
			exercises: [
				choose('Marek soll allein für achtzig Gäste kochen. Das ist schwer, aber er will es schaffen. Was ist das für ihn?', 'eine Herausforderung', ['eine Gewohnheit', 'eine Entlassung', 'eine Erinnerung'], 'Die Aufgabe ruft: Komm heraus und zeig, was du kannst! Auch zu einem Spiel kann man jemanden herausfordern.'),
				fill('Der Kuchen braucht noch vierzig Minuten. Hab bitte ein bisschen _____! (patience)', 'Geduld', 'Wer Geduld hat, kann warten und ist geduldig. Wer keine hat, verbrennt sich die Finger am Blech.'),
				isFalse('Wer ein gutes Gedächtnis hat, vergisst ständig Namen.', null, '„Das Gedächtnis" kommt von „denken": denken, dachte, gedacht. Ein gutes merkt sich vieles, auch peinliche Momente.'),
				choose('Beim Marathon taten Amira nach zehn Kilometern die Füße weh, aber sie lief bis ins Ziel. Was stimmt?', 'Sie hat durchgehalten.', ['Sie hat aufgegeben.', 'Sie ist umgekehrt.', 'Sie ist gescheitert.'], '„Durchhalten" heißt bis zum Ende weitermachen, auch wenn es schwer wird. Am Straßenrand ruft man: Halt durch!'),
				fill('Mein Versuch, Brot zu backen, ist _____. Jetzt haben wir einen Türstopper. (scheitern)', 'gescheitert', '„Scheitern" bildet das Perfekt mit „sein". Früher scheiterten Schiffe an Felsen, heute Pläne an der Wirklichkeit.'),
				order('Früher hat deine Freundin im Kurs nur geflüstert, heute hält sie Reden. Lobe sie:', 'Du | hast | viel mehr | Selbstvertrauen | als | früher!')
			]
		},
		{
			type: 'mixed', title: 'Formen im Griff', minutes: 5, topic: 'Formen wiederholen',
			teach: tip('Was du schon kannst', 'Nichts Neues, nur gute Bekannte:\n• Feste Präposition: Ich verlasse mich AUF dich. WORAUF wartest du?\n• Genitiv: trotz DES Regens, der Name DER Straße\n• Nomen aus Verben: BEIM Lernen\n• Zustand und Möglichkeit: Es IST GEÖFFNET. Es LÄSST SICH öffnen.\n• Partizipien: ein LACHENDES Kind, die GESTOHLENE Wurst', ['Wegen ihrer Ausdauer gewinnt Nora jeden Lauf. (stamina)', 'Der Zusammenhang ist leicht zu verstehen. (connection)', 'Beim Sprechen verbessert man sich am schnellsten. (improves)']),
			exercises: [
				fill('Nora verlässt sich _____ ihr gutes Gedächtnis und schreibt nie etwas auf.', 'auf', '„Sich verlassen" hat „auf" mit Akkusativ: auf das Gedächtnis, auf gute Freunde.'),
				fill('Trotz _____ Sturms fuhr Karl mit dem Motorrad zum Tanzen. (der)', 'des', 'Nach „trotz" steht der Genitiv: der Sturm, des Sturms. Vernünftige Leute blieben wegen des Sturms zu Hause.'),
				choose('Den Zusammenhang kann man leicht erklären. Welcher Satz bedeutet dasselbe?', 'Er lässt sich leicht erklären.', ['Er lässt leicht erklären.', 'Er ist leicht erklären.', 'Er lässt sich leicht erklärt.'], '„Lässt sich" und der Infinitiv ersetzen „kann man". Es geht auch mit „zu": Er ist leicht zu erklären.'),
				spot('Frau Keller korrigierte unsere Texte mit einem [lächelnd] Gesicht.', 'lächelnden', 'Vor dem Nomen hat auch ein Partizip eine Endung, nach „einem" ist es -en. Beim Abschied sagt man: mit einem lachenden und einem weinenden Auge.'),
				isFalse('„Beim Lesen schlief Tom ein" heißt: Er las das Buch zu Ende und schlief dann.', null, '„Beim" zeigt, dass beides zur gleichen Zeit geschah. Nach dem Ende hieße es: nach dem Lesen.'),
				order('Du sprichst jeden Tag zehn Minuten mit deiner Nachbarin. Erklär ihr, warum:', 'So | kann | ich | mich | schnell | verbessern.')
			]
		},
		{
			type: 'mixed', title: 'Rezepte im Imperativ', minutes: 5, topic: 'Erfolge feiern',
			teach: dialog('Alles auswendig', [
				['Frau Keller', 'Marek, Sie haben gründlich gelernt. Was für eine Überraschung!', 'Marek, you\'ve studied thoroughly. What a surprise!'],
				['Marek', 'Danke! Ich kann inzwischen das ganze Buch auswendig.', 'Thank you! I know the whole book by heart now.'],
				['Frau Keller', 'Das ganze Grammatikbuch? Unglaublich!', 'The whole grammar book? Unbelievable!'],
				['Marek', 'Nein, das Kochbuch. Deshalb ist mein Imperativ so gut.', 'No, the cookery book. That\'s why my imperative is so good.']
			]),
			exercises: [
				fill('Karl braucht kein Papier auf der Bühne, denn er kann alle Lieder _____. (by heart)', 'auswendig', '„Auswendig" hieß früher „außen": Man muss nicht mehr ins Buch hineinsehen. Auch Vokabeln lernt man auswendig.'),
				choose('Seine Mutter kommt gleich, und Marek putzt die Küche „gründlich". Was bedeutet das?', 'thoroughly', ['reluctantly', 'hastily', 'secretly'], '„Der Grund" ist auch der Boden: Wer gründlich putzt, kommt bis ganz nach unten. Man kann auch gründlich nachdenken und sich trotzdem gründlich irren.'),
				fill('Psst, kein Wort über die Party! Es soll eine _____ für Lena sein. (surprise)', ['Überraschung', 'Ueberraschung'], '„Überraschen" heißt, dass man schneller ist, als der andere denkt: „rasch" bedeutet schnell.'),
				isTrue('„Marek kann sowohl kochen als auch backen" heißt: Er kann beides.', '„Sowohl … als auch" sagt zweimal ja, „weder … noch" sagt zweimal nein: Otto kann weder kochen noch warten.'),
				spot('Tom jubelte so laut, [damit] alle Nachbarn ans Fenster kamen.', 'dass', 'Zu „so laut" gehört „dass", denn die Nachbarn sind eine Folge. „Damit" nennt ein Ziel: Er rief, damit sie kamen.'),
				order('Marek hat knapp bestanden und stolziert (struts) durch die Schule. Kommentiere es:', 'Er | tut | so, | als | wäre | er | der Beste.')
			]
		},
		{
			type: 'boss', title: 'Das große B2-Finale', minutes: 5, topic: 'Boss B2',
			exercises: [
				choose('Je öfter Amira vor Leuten spricht, _____', 'desto ruhiger wird sie.', ['desto sie wird ruhiger.', 'desto ruhig wird sie.', 'desto ruhiger sie wird.'], 'Nach „desto" steht der Komparativ und dann sofort das Verb. Auch nach „umso" ist es so: umso ruhiger wird sie.'),
				fill('„_____ hast du Angst?" – „Vor der Prüfung und vor Toms Gesang." (Frage nach einer Sache)', 'Wovor', '„Angst" hat „vor", und nach Sachen fragt man mit „wo-". Bei einer Person heißt es: Vor wem hast du Angst?'),
				fill('Otto weckt uns jeden Morgen, _____ er uns die Decke wegzieht. (by)', 'indem', 'Die Decke ist seine Methode, und die nennt „indem". Wir wehren uns, indem wir uns schlafend stellen.'),
				spot('Wegen [der] schlechten Wetters fiel unser Picknick ins Wasser.', 'des', '„Das Wetter" ist neutral, und „wegen" verlangt den Genitiv: des Wetters. Feminin wäre: wegen der Kälte.'),
				isTrue('„Das Büro ist geschlossen" beschreibt einen Zustand und keinen Vorgang.', 'Mit „ist" sieht man nur das Ergebnis. Der Vorgang heißt: Das Büro wird gerade geschlossen.'),
				choose('Lena hat den Vertrag gestern unterschrieben. Wie nennt man ihn kurz?', 'der gestern unterschriebene Vertrag', ['der gestern unterschreibende Vertrag', 'der gestern unterschriebener Vertrag', 'der gestern unterschreiben Vertrag'], 'Die Unterschrift ist fertig, also Partizip II, und nach „der" reicht -e. Erst nach „ein" kommt das r dazu: ein unterschriebener Vertrag.'),
				fill('Die Heizung ist ausgefallen, _____ sitzen alle mit Mütze im Büro. (therefore)', ['deshalb', 'deswegen', 'daher', 'darum', 'folglich', 'also', 'somit'], 'Die Mützen sind die Folge, und das Verb kommt direkt nach „deshalb". Der Grund stünde nach „weil": weil sie ausgefallen ist.'),
				order('B2 ist geschafft, und Frau Keller fragt nach deinen Plänen. Antworte mutig:', 'Ich | freue | mich | schon | auf C1!')
			]
		}
	]
});
