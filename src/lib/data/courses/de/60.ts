/*
 * Builds chapter 60 of the German course as one nested literal, with exercises, answers and
 * explanations kept side by side. A restaurant opening turns into the case of a vanished roast,
 * and the lessons tell it in sequence: the preparations, the empty platter, the dog Otto caught
 * under the table, then a closing boss round of eight exercises with no teaching block. The
 * imported helpers work from the inside out: teaching and exercise calls run first, their results
 * land in the lessons array, and chapter receives the completed object. This happens once, when
 * the module is first loaded.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * Argument positions carry the meaning, so keep them when editing. choose has the right answer
 * second and three wrong ones in the array. fill marks its gap with _____ and takes one answer or
 * a list; the list for Eröffnung also admits the oe spelling and Neueröffnung. spot brackets the
 * wrong word and then gives its replacement, so [den] becomes des. isFalse has null before its
 * explanation, while isTrue goes straight to it. Bars divide order sentences: "Ich | fange |
 * gerade erst | an!" is four pieces, with "gerade erst" kept together. Some questions quote the
 * teaching text above them, so change both together.
 */
export default chapter({
	number: 60,
	title: 'Das große Fest',
	description: 'Du liest eine letzte lange Geschichte. Alles, was du gelernt hast, kommt darin vor, nur ein Braten fehlt.',
	icon: '👑',
	minutes: 30,
	grammarTopics: ['Wiederholung A1 bis C2'],
	story: {
		character: 'Rafael',
		location: 'München, Mareks Restaurant',
		scene: 'Marek eröffnet sein Restaurant, und Rafael soll darüber schreiben. „Es war ein ruhiger Abend", beginnt er. Da schreit jemand in der Küche. Er streicht „ruhiger".',
		translation: 'Marek is opening his restaurant, and Rafael is to write about it. "It was a quiet evening," he begins. Then someone screams in the kitchen. He deletes "quiet".',
		words: [['eröffnen', 'to open (a business)'], ['ruhig', 'quiet, calm'], ['schreien', 'to scream, to shout'], ['die Schürze', 'apron'], ['der Gast', 'guest'], ['der Anfang', 'beginning']]
	},
	vocabulary: [
		['die Eröffnung', 'opening'],
		['der Ehrengast', 'guest of honour'],
		['der Braten', 'roast'],
		['die Spur', 'trail, trace'],
		['spurlos', 'without a trace'],
		['der Verdacht', 'suspicion'],
		['ertappen', 'to catch (in the act)'],
		['die Versuchung', 'temptation'],
		['gestehen', 'to confess'],
		['anstoßen auf', 'to drink to, to toast'],
		['der Wegbegleiter', 'companion'],
		['überwältigt', 'overwhelmed']
	],
	lessons: [
		{
			type: 'vocab', title: 'Der Morgen davor', minutes: 4, topic: 'Das Fest vorbereiten',
			teach: words('Personen und Indizien', [['die Eröffnung', 'opening'], ['der Ehrengast', 'guest of honour'], ['der Braten', 'roast'], ['die Spur', 'trail, trace'], ['spurlos', 'without a trace'], ['der Verdacht', 'suspicion']]),
			exercises: [
				choose('Bei der Eröffnung sitzt Frau Huber am besten Tisch, bekommt Blumen und muss nichts bezahlen. Was ist sie?', 'der Ehrengast', ['der Stammgast', 'der Fahrgast', 'der Zaungast'], 'Man ehrt sie, denn von ihr stammen alle Rezepte. „Gast" bleibt maskulin, auch wenn eine Frau gemeint ist.'),
				fill('Am Freitag um sieben ist die feierliche _____ von Mareks Restaurant, vorausgesetzt, Marek kommt pünktlich. (opening)', ['Eröffnung', 'Eroeffnung', 'Neueröffnung', 'Neueroeffnung'], '„Öffnen" kann man jeden Morgen, „eröffnen" nur einmal. Auch ein Konto wird eröffnet, allerdings meist ohne Musik.'),
				isTrue('Soßentropfen auf dem Küchenboden sind für eine Detektivin eine Spur.', 'Spuren liest man wie einen Text, Tropfen für Tropfen. Auf der Autobahn ist „die Spur" dagegen ein Fahrstreifen.'),
				choose('Eben lag das Rezept noch neben dem Herd. Jetzt ist es weg, und niemand hat den kleinsten Hinweis. Wie ist es verschwunden?', 'spurlos', ['wortlos', 'fristlos', 'zwecklos'], 'Die Endung -los heißt ohne, hier also ohne Spur. Ein Braten verschwindet selten so, denn er tropft.'),
				fill('Wer hat Soße an der Nase? Langsam habe ich einen _____. (suspicion)', 'Verdacht', 'Man „hat" oder „schöpft" Verdacht, und der andere „gerät" hinein. Das Adjektiv lautet „verdächtig", und es passt auf satte Dackel.'),
				order('Es ist kurz vor sieben, und es duftet. Marek zittert. Mach ihm Mut:', 'Dein | Braten | wird | alle | begeistern!')
			]
		},
		{
			type: 'mixed', title: 'Die leere Platte', minutes: 5, topic: 'Die Geschichte lesen',
			teach: tip('Der Abend, an dem der Braten verschwand', 'Marek hatte jahrelang von einem eigenen Restaurant geträumt. Am Freitag war es so weit. Trotz des Regens standen achtzig Gäste vor der Tür, und Frau Huber, die als Ehrengast eingeladen worden war, trug ihren besten Hut. Aus der Küche duftete es. Je später es wurde, desto hungriger wurden wir. Um acht ging Marek in die Küche, um den Braten zu holen. Dann ein Schrei. Er kam mit einer leeren Platte zurück.\nEr sagte, der Braten sei fort. Hätte er bloß die Küchentür geschlossen!', ['Alle redeten, nur einer schwieg. (only one was silent)', 'Der eben noch hungrige Otto lag zufrieden unter dem Tisch. (hungry only a moment ago)', 'Es dürfte ein sehr guter Braten gewesen sein. (must have been, probably)']),
			exercises: [
				fill('Frau Huber trug ihren besten Hut. Sie _____ ihn zuletzt auf ihrer eigenen Hochzeit aufgesetzt. (haben)', 'hatte', 'Die Hochzeit liegt vor dem Fest, also eine Stufe tiefer in der Vergangenheit. So beginnen viele Geschichten: Marek hatte lange geträumt.'),
				fill('_____ lauter die Gäste redeten, desto leiser kaute jemand unter Tisch eins.', 'Je', 'Zu „desto" gehört „je", und beide nehmen einen Komparativ. Genauso: Je leerer die Platte, desto voller der Hund.'),
				choose('Marek rief: „Der Braten ist fort!" Wie steht das in der Zeitung, ohne dass sie dafür bürgt?', 'Der Koch sagt, der Braten sei fort.', ['Der Koch weiß, dass der Braten fort ist.', 'Wie der Koch merkte, ist der Braten fort.', 'Dem Koch ist sein Braten gestohlen worden.'], 'Mit „sei" gibt die Zeitung nur Mareks Worte weiter. Wer schreibt, dass der Koch es „weiß" oder „merkte", behauptet es selbst.'),
				spot('Trotz [den] starken Regens standen achtzig Leute vor dem Restaurant und sangen.', 'des', '„Regens" mit -s zeigt den Genitiv schon an: trotz des Regens. Genauso: wegen des Bratens.'),
				isFalse('„Hätte Marek die Tür geschlossen, wäre der Braten noch da" heißt: Marek hat die Tür geschlossen.', null, 'Der Satz erzählt von einer Welt, die es nicht gab. In unserer stand die Tür offen, und jemand mit kurzen Beinen bemerkte es.'),
				order('Marek kommt aus der Küche und sucht Worte. Was sagt er, ganz ohne Täter?', 'Der | Braten | ist | gestohlen | worden!')
			]
		},
		{
			type: 'mixed', title: 'Unter Tisch eins', minutes: 5, topic: 'Den Fall lösen',
			teach: dialog('Auf frischer Tat', [
				['Lena', 'Niemand verlässt das Lokal! Wer von Ihnen will nichts gesehen haben?', 'Nobody leaves the restaurant! Which of you claims not to have seen anything?'],
				['Tom', 'Ich gestehe: Ich habe die Oliven gegessen. Aber den Braten hat jemand anders auf dem Gewissen.', 'I confess: I ate the olives. But someone else has the roast on their conscience.'],
				['Frau Huber', 'Otto! Auf frischer Tat ertappt! Na ja, die Versuchung war halt zu groß.', 'Otto! Caught in the act! Oh well, the temptation was just too great.'],
				['Marek', 'Er hat den Teller abgeleckt. Das ist ja meine erste gute Kritik!', 'He\'s licked the plate clean. Why, that\'s my first good review!']
			]),
			exercises: [
				fill('Der Kommissar schwieg so lange, bis der Dieb weinte und alles _____. (gestehen, Präteritum)', 'gestand', '„Gestehen" geht wie „stehen": stand, gestand. Das Nomen „das Geständnis" gehört in jeden guten Krimi.'),
				choose('„Na ja, die Versuchung war halt zu groß." Was drückt das „halt" aus?', 'Da kann man nichts machen.', ['Hör sofort damit auf!', 'Ich bin sehr überrascht.', 'Es war gerade eben erst.'], 'Die Partikel zuckt mit den Schultern und verzeiht ein wenig. Allein und laut gerufen hieße „Halt!" dagegen stopp.'),
				fill('Um Mitternacht stand Karl mit dem Löffel im Pudding vor dem Kühlschrank. Auf frischer Tat _____! (ertappen)', 'ertappt', 'Das Verb fehlt bis auf das Partizip, so klingt der Triumph am besten. Verben mit er- haben dort kein ge-.'),
				isTrue('„Niemand will etwas gesehen haben" heißt: Alle behaupten, sie hätten nichts gesehen.', '„Will" mit Partizip und „haben" gibt eine Behauptung über sich selbst wieder. Ob es stimmt, weiß nur die Soße.'),
				spot('Der Hund, [den] unter dem Tisch lag, sah auffällig zufrieden aus.', 'der', 'Wer lag dort? Der Hund ist im Nebensatz das Subjekt, also „der". „Den" passt hier: der Hund, den alle suchten.'),
				order('Achtzig Gäste, kein Braten. Marek wirft Wasser in den Topf und findet sich damit ab:', 'Dann | gibt | es | eben | Nudeln | für alle!')
			]
		},
		{
			type: 'boss', title: 'Das große C2-Finale', minutes: 5, topic: 'Boss C2',
			exercises: [
				fill('Gegen zehn hob Frau Huber ihr Glas: „Ich möchte _____ Marek anstoßen, den besten Koch im Haus!"', 'auf', 'Man stößt „auf" jemanden oder etwas an, mit Akkusativ. „Mit" steht bei denen, die mittrinken: Ich stoße mit dir an.'),
				choose('Marek bringt kein Wort heraus, und seine Augen glänzen. Wie fühlt er sich?', 'überwältigt', ['übertrieben', 'überflüssig', 'überstimmt'], 'Das Gefühl ist stärker als er. In „überwältigen" steckt „Gewalt", hier aber die sanfteste, die es gibt.'),
				spot('Hätte ich keine Wegbegleiter gehabt, [hatte] ich nie so viel Deutsch gelernt, geschweige denn Bairisch.', 'hätte', 'Die Wegbegleiter waren ja da, also sind beide Teile nur gedacht und brauchen den Konjunktiv II. Genauso: Ohne euch hätte ich aufgegeben.'),
				fill('Am ersten Tag sagte ich nur „Hallo, ich _____ neu hier", und sogar das hatte ich vorher geübt. (sein)', 'bin', 'Mit diesem Satz fängt fast jeder an: ich bin, du bist. Manche kleinen Sätze tragen weiter als die großen.'),
				isFalse('„Das war ja wohl der beste Abend des Jahres" ist ein Satz ohne Modalpartikeln.', null, '„Ja" und „wohl" sind beide welche. Ohne sie stimmt der Satz noch, aber er lächelt nicht mehr.'),
				choose('Frau Keller sagt: „An Ihnen gibt es nichts mehr zu korrigieren. Na ja, fast nichts." Was meint sie?', 'Sie ist sehr zufrieden.', ['Sie hat längst aufgegeben.', 'Sie fängt noch einmal an.', 'Sie korrigiert erst morgen.'], 'Das „fast" ist ihr Augenzwinkern. Aus dem Mund einer Lehrerin ist der Satz ungefähr ein Feuerwerk.'),
				fill('Sechzig Kapitel liegen hinter dir. Darauf kannst du wirklich _____ sein! (proud)', 'stolz', '„Stolz" nimmt „auf": Worauf? Darauf! Wir sind es übrigens auch, und zwar auf dich.'),
				order('Die Lichter gehen aus, und jemand fragt: „Bist du jetzt fertig mit Deutsch?" Antworte:', 'Ich | fange | gerade erst | an!')
			]
		}
	]
});
