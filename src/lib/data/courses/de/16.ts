/*
 * Builds chapter 16, about going out in the city and saying what one thinks of it. Places for the
 * evening come first, opinions with „finden" and „Meiner Meinung nach" second, and a dialogue
 * about plans for the evening third, where the dative after „nach" and „mit" is practised. The
 * final lesson brings these together without a teach block. The story sets up both threads, a
 * concert and differing views of it, and its glossary already gives „mit dem" and „mit der". One
 * object carries all of this into chapter(), and the module exports what comes back.
 */
import { chapter, choose, dialog, fill, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * Many exercises here turn on case, so changing a noun can change the right answer. „Finden" takes
 * the accusative: der Film becomes den Film, but das Popcorn stays as it is. After „nach", „mit"
 * and „aus" comes the dative: der Film and das Theater take dem, die Pizza and die Oper take der.
 * With „in" the meaning decides: „Wohin?" gives „ins Theater", whereas Marek is already sitting
 * „im Restaurant", for which „in dem" and „in einem" are accepted as well. In the last order
 * exercise „Meiner Meinung nach" fills first place, so „ist" must follow at once and „sie" comes
 * after the verb.
 */
export default chapter({
	number: 16,
	title: 'In der Stadt',
	description: 'Du gehst ins Konzert, ins Museum oder in den Club und sagst, wie du es findest.',
	icon: '🏙️',
	minutes: 20,
	grammarTopics: ['Theater, Kino, Konzert', 'Ich finde …', 'Dativ nach in, mit und nach'],
	story: {
		character: 'Rafael',
		location: 'München, Olympiapark',
		scene: 'Nach dem Open-Air-Konzert im Olympiapark sprechen die Freunde über die Musik. Rafael findet sie toll, Lena zu laut, und Marek findet den Ausgang nicht.',
		translation: 'After the open-air concert in the Olympic Park, the friends talk about the music. Rafael thinks it was great, Lena thinks it was too loud, and Marek can\'t find the exit.',
		words: [['das Konzert', 'concert'], ['die Band', 'band'], ['ich finde', 'I think (opinion), I find'], ['mit dem', 'with the (der and das words)'], ['mit der', 'with the (die words)'], ['toll', 'great']]
	},
	vocabulary: [
		['das Kino', 'cinema'],
		['das Theater', 'theatre'],
		['das Museum', 'museum'],
		['die Oper', 'opera, opera house'],
		['der Club', 'club (for dancing)'],
		['das Konzert', 'concert'],
		['toll', 'great'],
		['spannend', 'exciting'],
		['langweilig', 'boring'],
		['die Meinung', 'opinion']
	],
	lessons: [
		{
			type: 'vocab', title: 'Wohin heute Abend?', minutes: 4, topic: 'Ausgehen',
			teach: words('Orte für den Abend', [['das Kino', 'Kino 🎬'], ['das Theater', 'Theater 🎭'], ['das Museum', 'Museum 🦖'], ['die Oper', 'Oper 🎶'], ['der Club', 'Club 🪩'], ['die Galerie', 'Galerie 🖼️']]),
			exercises: [
				fill('Um acht beginnt der Film. Wir treffen uns vor dem _____. (cinema)', 'Kino'),
				choose('Auf der Bühne (stage) singt eine Frau drei Stunden lang, ohne Mikrofon. Wo sind wir?', 'in der Oper', ['im Museum', 'im Kino', 'in der Galerie']),
				fill('Der Dinosaurier im _____ ist 150 Millionen Jahre alt, aber seine Zähne sind noch gut. (Dort sieht man alte Dinge.)', ['Museum', 'Naturkundemuseum']),
				isTrue('Auf die Frage „Wohin gehst du?" antwortet man „Ins Theater" und nicht „Im Theater".'),
				order('Du hast zwei Karten (tickets) für deine Lieblingsband. Frag deine Freundin:', 'Möchtest | du | ins | Konzert | gehen?'),
				fill('Karl ist achtzig und DJ. Im _____ tanzen alle bis vier Uhr. (Ort zum Tanzen)', ['Club', 'Klub', 'Nachtclub', 'Nachtklub', 'Tanzclub'])
			]
		},
		{
			type: 'mixed', title: 'Wie findest du das?', minutes: 4, topic: 'Meine Meinung',
			teach: tip('Seine Meinung sagen', 'Ich finde den Film toll (great). Ich glaube, er ist neu (I think). Meiner Meinung nach IST er zu lang (in my opinion): Das Verb steht auf Platz zwei.', ['Lena findet das Buch spannend. (exciting)', 'Meiner Meinung nach ist es langweilig. (boring)', 'Ich glaube, Marek schläft schon.']),
			exercises: [
				fill('Ich _____ die Band gut, aber meine Ohren wollen nach Hause. (finden)', 'finde'),
				fill('Meiner _____ nach ist das Museum zu teuer. (opinion)', ['Meinung', 'Ansicht']),
				choose('Der Film dauert drei Stunden, und Tom schaut immer auf die Uhr. Wie findet er den Film?', 'langweilig', ['spannend', 'toll', 'lustig']),
				order('Deine Freunde finden das Essen schlecht, du nicht. Sag deine Meinung:', 'Ich | finde | die | Suppe | sehr | lecker.'),
				spot('Marek findet [der] Film langweilig, aber das Popcorn toll.', 'den', '„Finden" hat ein Akkusativobjekt, und aus „der Film" wird „den Film". „Das" und „die" ändern sich nicht: Er findet das Popcorn toll.'),
				isTrue('„Spannend" ist das Gegenteil (opposite) von „langweilig".')
			]
		},
		{
			type: 'mixed', title: 'Ein Abend zu zweit', minutes: 4, topic: 'Den Abend planen',
			teach: dialog('Erst essen, dann tanzen', [
				['Lena', 'Ich habe heute frei! Gehen wir in ein Restaurant?', 'I\'m off today! Shall we go to a restaurant?'],
				['Rafael', 'Gern! Und nach dem Essen gehen wir in eine Bar mit Musik.', 'Great! And after dinner we\'ll go to a bar with music.'],
				['Lena', 'Toll! Wann gehen wir los?', 'Lovely! When do we set off?'],
				['Rafael', 'Jetzt! Marek sitzt schon seit einer Stunde im Restaurant.', 'Now! Marek has been sitting in the restaurant for an hour.']
			]),
			exercises: [
				fill('Nach _____ Film diskutieren Lena und Tom bis Mitternacht. (der)', 'dem'),
				fill('Nein, Marek, mit _____ Pizza kommst du nicht in die Oper! (die)', 'der'),
				choose('Lena sagt: „Ich habe heute frei." Was bedeutet das?', 'She is not working today.', ['She does not pay today.', 'She is alone today.', 'She is late today.']),
				order('Es ist Samstagabend, und deine Freunde sitzen auf dem Sofa. Mach einen Vorschlag (suggestion):', 'Gehen | wir | in | eine | Bar?'),
				fill('Marek sitzt schon _____ Restaurant und liest die Speisekarte zum dritten Mal. (in)', ['im', 'in dem', 'in einem']),
				isTrue('„Wann gehen wir los?" bedeutet: When do we leave?')
			]
		},
		{
			type: 'practice', title: 'Und wie ist die Musik?', minutes: 4, topic: 'Kultur in der Stadt',
			exercises: [
				fill('Eine Band spielt heute im Park. Das _____ kostet nichts! (concert)', 'Konzert'),
				spot('Nach [das] Theater haben Lena und Tom immer Hunger.', 'dem', 'Nach „nach", „mit" und „zu" steht der Dativ: Aus „das Theater" wird „dem Theater", aus „die Oper" wird „der Oper".'),
				fill('Der Film ist sehr _____: Wo ist das Geld? Wo ist der Hund? Und wer ist der Mann im Schrank? (exciting)', ['spannend', 'aufregend']),
				choose('Es ist Mitternacht, und wir kommen gerade aus _____ Oper.', 'der', ['die', 'dem', 'den']),
				order('Dein Freund fragt nach der neuen Bar. Sag deine Meinung:', 'Meiner | Meinung | nach | ist | sie | zu | laut.'),
				isTrue('Man sagt „mit dem Freund", aber „mit der Freundin".')
			]
		}
	]
});
