/*
 * Describes chapter 52, which teaches literary narration, as one object literal whose lessons are
 * assembled by the imported helpers. The first and third lessons supply the vocabulary of
 * storytelling and publishing, while the second and fourth cover free indirect speech and the
 * choice of narrative tense. These two grammar lessons lean on each other, because thoughts
 * rendered in the past tense, with the pluperfect for what came earlier, follow the same time
 * shift that the last tip sets out. The opening scene already uses the technique, with Rafael's
 * questions told in the third person and without quotation marks.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * The grammar answers follow a fixed shift: „ich" becomes „er" or „sie", and the tense moves back
 * one step, but questions and words like „morgen" stay. So „Habe ich ihn ausgemacht?" yields
 * „Hatte", capitalised because the gap opens the sentence. Accepted synonyms have to fit the words
 * around the gap: „Schauplatz", „Handlungsort" and „Ort" are all masculine and so work after
 * „Der". For „schildern" both present and past fit. The texts sit in single-quoted strings, so an
 * English apostrophe needs a backslash, while the straight closing quotation marks of the German
 * do not.
 */
export default chapter({
	number: 52,
	title: 'Literarisch erzählen',
	description: 'Du kriechst in den Kopf einer Figur und wählst die Zeitform, die eine Szene lebendig macht.',
	icon: '🖋️',
	minutes: 30,
	grammarTopics: ['Erlebte Rede', 'Erzähltempora'],
	story: {
		character: 'Rafael',
		location: 'München, Literaturhaus',
		scene: 'Rafael saß in der ersten Reihe und wagte kaum zu atmen. Las die Autorin etwa von einem Radmechaniker aus Brasilien? Hatte der nicht seine Nase?',
		translation: 'Rafael sat in the front row, hardly daring to breathe. Was the author really reading about a bike mechanic from Brazil? Didn\'t he have his nose?',
		words: [['die Lesung', 'reading (by an author)'], ['die Reihe', 'row'], ['wagen', 'to dare'], ['atmen', 'to breathe'], ['der Mechaniker', 'mechanic'], ['sich wiedererkennen', 'to recognise oneself']]
	},
	vocabulary: [
		['die Erzählerin', 'narrator (female)'],
		['der Schauplatz', 'setting, scene'],
		['die Rückblende', 'flashback'],
		['schildern', 'to describe vividly'],
		['andeuten', 'to hint at'],
		['die Stimmung', 'mood, atmosphere'],
		['das Manuskript', 'manuscript'],
		['der Verlag', 'publishing house'],
		['kitschig', 'corny, cheesy'],
		['die Gänsehaut', 'goosebumps'],
		['der Klappentext', 'blurb'],
		['schleichen', 'to creep, to sneak']
	],
	lessons: [
		{
			type: 'vocab', title: 'Es war eine dunkle Nacht', minutes: 4, topic: 'Erzählkunst',
			teach: words('Aus der Schreibwerkstatt', [['die Erzählerin', 'narrator (female)'], ['der Schauplatz', 'setting, scene'], ['die Rückblende', 'flashback'], ['schildern', 'to describe vividly'], ['andeuten', 'to hint at'], ['die Stimmung', 'mood, atmosphere']]),
			exercises: [
				choose('Der Detektiv ist sechzig, aber in Kapitel drei ist er plötzlich sieben und klaut Kirschen. Was ist das?', 'eine Rückblende', ['ein Schauplatz', 'eine Andeutung', 'ein Klappentext'], 'Die Geschichte blickt zurück und kehrt dann wieder um. Im Film wird das Bild dabei gern etwas gelblich.'),
				fill('Der _____ des Krimis ist eine Hütte im Schnee, ohne Empfang und mit nur einer Tür. (setting)', ['Schauplatz', 'Handlungsort', 'Ort'], 'Dort „schaut" man der Handlung zu. Auch in der Zeitung gibt es Schauplätze, etwa den eines Unfalls.'),
				isTrue('Wer etwas nur andeutet, sagt es nicht ganz.', 'Man zeigt in eine Richtung, und der Leser geht allein weiter. „Sie kaufte eine Schaufel" kann viel andeuten.'),
				choose('„Der Nebel hing tief, irgendwo tropfte es, und der Rabe sah mich an." Was schafft dieser Satz vor allem?', 'eine unheimliche Stimmung', ['eine klare Begründung', 'einen sachlichen Überblick', 'eine lustige Pointe'], 'Es passiert fast nichts, und doch friert man. Stimmung entsteht aus Einzelheiten: Geräusch, Licht, ein Rabe.'),
				fill('In ihrem Roman _____ sie das Dorf so genau, dass die Nachbarn nicht mehr grüßen. (schildern)', ['schildert', 'schilderte'], '„Schildern" heißt mit Farbe und Einzelheiten beschreiben. Es kommt vom Malen der Schilde, die Ritter trugen.'),
				order('In dem Roman sagt eine Katze „ich" und weiß alles. Erklär deiner Freundin den Trick:', 'Die | Erzählerin | ist | eine | sehr kluge | Katze.')
			]
		},
		{
			type: 'mixed', title: 'Im fremden Kopf', minutes: 5, topic: 'Erlebte Rede',
			teach: tip('Gedanken ohne „dachte er"', 'In der erlebten Rede hört man Gedanken direkt, aber ohne Anführungszeichen, in der dritten Person und im Präteritum:\n• direkt: Er dachte: „Wo IST MEIN Käse? MORGEN ist Sonntag!"\n• erlebt: Wo WAR SEIN Käse? MORGEN war doch Sonntag!\nAus „ich" wird „er" oder „sie", aus „ist" wird „war". Ausrufe, Fragen und Wörter wie „morgen" oder „doch" bleiben.', ['Lena sah auf die Uhr. Kam Marek denn nie pünktlich? (Was Marek never on time?)', 'Otto schnupperte. Das war doch Leberwurst! (Surely that was liver sausage!)', 'Tom wurde blass. Morgen war die Prüfung! (The exam was tomorrow!)']),
			exercises: [
				choose('Lena denkt: „Ich bin so müde!" Wie heißt das in der erlebten Rede?', 'Sie war so müde!', ['Sie sei so müde!', 'Ich war so müde!', 'Sie ist so müde gewesen!'], 'Aus „ich bin" wird „sie war", der Seufzer bleibt. „Sie sei" wäre indirekte Rede, also ein Bericht von außen.'),
				fill('Tom suchte in allen Taschen. Wo _____ bloß sein Pass? In fünf Minuten ging doch der Flug! (sein)', 'war', 'Tom denkt: „Wo ist bloß mein Pass?" In der erlebten Rede bleibt die Frage eine Frage, nur Zeit und Person wechseln.'),
				fill('Amira erstarrte im Flugzeug. _____ sie den Herd ausgemacht? Oder kochten die Eier noch immer? (haben)', 'Hatte', 'Sie denkt: „Habe ich ihn ausgemacht?" Das Perfekt rückt eine Stufe zurück ins Plusquamperfekt. Der Herd war übrigens aus.'),
				isTrue('„Morgen war Montag" kann in einem Roman ein richtiger Satz sein.', 'Für die Figur liegt der Montag noch vor ihr, erzählt wird aber im Präteritum. Im Alltag klänge der Satz verrückt.'),
				spot('Marek öffnete den Schrank. Wer hatte [meine] Schokolade gegessen, die er so gut versteckt hatte?', 'seine', 'In der erlebten Rede denkt die Figur in der dritten Person: „er" und „seine". „Meine" stünde in Anführungszeichen.'),
				order('Frau Keller denkt: „Ist der Kaffee schon leer?" Schreib es als erlebte Rede:', 'War | der | Kaffee | schon | leer?')
			]
		},
		{
			type: 'mixed', title: 'Das Manuskript', minutes: 5, topic: 'Bücher machen',
			teach: dialog('Herr Krause schreibt', [
				['Herr Krause', 'Frau Keller, mein Manuskript ist fertig. Ein Liebesroman!', 'Frau Keller, my manuscript is finished. A romance!'],
				['Frau Keller', '„Sie schlich ins Büro. Er stempelte. Beide bekamen Gänsehaut." Ist das nicht etwas kitschig?', '"She crept into the office. He was stamping. They both got goosebumps." Isn\'t that a bit corny?'],
				['Herr Krause', 'Warten Sie, bis er um ihre Hand anhält. In dreifacher Ausfertigung!', 'Just wait until he asks for her hand in marriage. In triplicate!'],
				['Frau Keller', 'Das muss auf den Klappentext. Welcher Verlag bekommt es?', 'That must go in the blurb. Which publisher is getting it?']
			]),
			exercises: [
				fill('Als der Chor in der dunklen Kirche zu singen begann, bekam ich eine _____. (goosebumps)', ['Gänsehaut', 'Gaensehaut'], 'Die Haut sieht aus wie die einer gerupften (plucked) Gans. Das Wort steht im Singular, auch wenn beide Arme betroffen sind.'),
				choose('Zwei Schwäne bilden ein Herz, Geigen weinen, und die Sonne versinkt in Rosa. Wie könnte man das nennen?', 'kitschig', ['sachlich', 'nüchtern', 'spannend'], 'Kitsch will Gefühl und nimmt von allem zu viel. „Kitschig" ist abwertend, auch wenn manche heimlich weinen.'),
				fill('Zwölf Mal hat sie das Buch verschickt, und endlich will ein kleiner _____ es drucken! (publishing house)', ['Verlag', 'Buchverlag'], '„Verlegen" hieß früher, Geld auszulegen, hier für den Druck. Wer seine Brille verlegt, findet sie dagegen nicht mehr.'),
				isFalse('Der Klappentext verrät normalerweise, wer der Mörder ist.', null, 'Er steht außen auf dem Buch oder auf seiner Klappe und soll neugierig machen. Das Ende verrät dir höchstens ein Freund.'),
				spot('Um drei Uhr nachts [schleichte] ich barfuß zum Kühlschrank.', 'schlich', '„Schleichen" ist ein starkes Verb: schleichen, schlich, geschlichen. Genauso: gleichen, glich, geglichen.'),
				order('Deine Cousine hat tausend Seiten von Hand geschrieben. Was fragst du als Erstes?', 'Gibt | es | von | dem | Manuskript | eine | Kopie?')
			]
		},
		{
			type: 'mixed', title: 'Plötzlich steht er da', minutes: 5, topic: 'Erzähltempora',
			teach: tip('Drei Zeiten, drei Aufgaben', '• PRÄTERITUM trägt die Erzählung: Es REGNETE, und der Hund SCHLIEF.\n• PLUSQUAMPERFEKT geht einen Schritt zurück: Er HATTE den ganzen Braten GEFRESSEN.\n• PRÄSENS holt einen Moment ganz nah heran: Da GEHT das Licht aus. Jemand ATMET.\nDieser Sprung ins Präsens wirkt nur, wenn er selten ist. Danach kehrt man ins Präteritum zurück.', ['Karl drehte sich um. Da steht vor ihm ein Pferd! (there is a horse)', 'Die Suppe war kalt, denn der Gast hatte zwei Stunden telefoniert. (had been on the phone)', 'Sie lachte, zahlte und ging. (laughed, paid and left)']),
			exercises: [
				fill('Der Koch weinte, denn Otto _____ die Hochzeitstorte probiert. Von allen Seiten. (haben)', 'hatte', 'Das Probieren liegt vor dem Weinen, also Plusquamperfekt. Genauso: Sie fror, weil sie den Mantel vergessen hatte.'),
				fill('Er betrat das leere Haus, stieg die Treppe hinauf und _____ vorsichtig an die Tür. (klopfen, Präteritum)', 'klopfte', 'Eine Kette von Ereignissen steht im selben Tempus: betrat, stieg, klopfte. So läuft die Erzählung ruhig weiter.'),
				choose('„Ich schlief fest. Da klirrt unten ein Fenster!" Warum steht „klirrt" im Präsens?', 'Der Moment soll ganz nah wirken.', ['Das Fenster klirrt auch heute noch.', 'Es geschah schon vor dem Schlaf.', 'Im Präteritum fehlt dieses Verb.'], 'Das Präsens zieht die Leser mitten in die Szene. Auch mündlich machen wir das: Sitze ich gestern im Bus, kommt da ein Clown!'),
				spot('Nachdem der letzte Gast gegangen [ist], löschte der alte Wirt das Licht und zählte die Löffel.', 'war', 'Erzählt wird im Präteritum, und was davor lag, steht im Plusquamperfekt: gegangen war. Zum Präsens passt dagegen „gegangen ist".'),
				isFalse('Je öfter man mitten in der Erzählung ins Präsens springt, desto stärker wirkt jeder Sprung.', null, 'Ein Sprung überrascht, zwanzig machen seekrank. Wie beim Salz entscheidet die Menge.'),
				order('Schreib den ersten Satz eines Krimis. Beginne mit der Zeit:', 'In | jener | Nacht | schlief | niemand | im Schloss.')
			]
		}
	]
});
