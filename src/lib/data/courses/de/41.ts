/*
 * Defines chapter 41, about regret, reproaches and excuses, as a single object handed to chapter()
 * and exported as the default. Its four lessons run from a word list to a tip on "hätte … sollen",
 * a dialogue, and a second tip on "hätte … können", with six exercises after each teach block. The
 * second tip builds on the first: both put two infinitives at the end with the modal last, so the
 * order of these lessons matters. The topic of each tip lesson is the same string as its entry in
 * grammarTopics, and a renamed topic needs changing in both.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * A spot sentence brackets the one wrong word, and the second argument replaces just that word:
 * "stellen [gesollt]" with "sollen" gives "stellen sollen", the double infinitive from the tip. In
 * fill, an answer with an umlaut is listed again with ae, oe or ue, as in "hätte" and "haette", so
 * a new umlaut answer needs its twin. The soup sentence also takes "müssen", because that modal
 * fits the same slot. Pieces in order are written in their correct sequence, split at the bars;
 * "mich vorher" stays one piece, so the learner need not decide which of the two words comes
 * first.
 */
export default chapter({
	number: 41,
	title: 'Verpasste Chancen',
	description: 'Du sprichst über Reue, Vorwürfe und Ausreden und sagst, was man hätte tun sollen.',
	icon: '🌀',
	minutes: 30,
	grammarTopics: ['hätte … sollen', 'hätte … können'],
	story: {
		character: 'Rafael',
		location: 'München, Hörsaal der Hochschule',
		scene: 'Neben der Arbeit studiert Rafael jetzt Fahrzeugtechnik. Im Hörsaal spricht jemand zwei Stunden über Fische. Er hätte den Raumplan genauer lesen sollen.',
		translation: 'Alongside his job, Rafael is now studying automotive engineering. In the lecture hall, someone talks about fish for two hours. He should have read the room plan more carefully.',
		words: [['die Fahrzeugtechnik', 'automotive engineering'], ['der Hörsaal', 'lecture hall'], ['der Stundenplan', 'timetable'], ['nebenbei', 'on the side'], ['gähnen', 'to yawn'], ['sich irren', 'to be mistaken']]
	},
	vocabulary: [
		['bereuen', 'to regret'],
		['versäumen', 'to miss, to fail to do'],
		['die Gelegenheit', 'opportunity'],
		['der Vorwurf', 'reproach'],
		['im Nachhinein', 'in hindsight'],
		['nachtragend', 'unforgiving'],
		['zögern', 'to hesitate'],
		['die Ausrede', 'excuse'],
		['verzeihen', 'to forgive'],
		['rechtzeitig', 'in time'],
		['voreilig', 'rash, hasty'],
		['sich abfinden mit', 'to come to terms with']
	],
	lessons: [
		{
			type: 'vocab', title: 'Hinterher ist man klüger', minutes: 4, topic: 'Reue',
			teach: words('Wenn es zu spät ist', [['bereuen', 'to regret'], ['versäumen', 'to miss, to fail to do'], ['die Gelegenheit', 'opportunity'], ['der Vorwurf', 'reproach'], ['im Nachhinein', 'in hindsight'], ['nachtragend', 'unforgiving']]),
			exercises: [
				choose('Frau Huber hat als junge Frau eine Stelle in Paris abgelehnt. Heute bereut sie es. Was heißt das?', 'Heute würde sie Ja sagen.', ['Heute ist sie froh darüber.', 'Heute weiß sie es nicht mehr.', 'Heute spricht sie Französisch.'], 'Wer etwas bereut, würde es gern anders machen. Das Nomen ist „die Reue", und einen Plural hat sie zum Glück nicht.'),
				fill('Einmal im Leben mit einem Heißluftballon fliegen! So eine _____ kommt nicht wieder. (opportunity)', ['Gelegenheit', 'Chance'], '„Gelegen" heißt passend: Jetzt ist ein guter Moment. Ein Sprichwort sagt: Gelegenheit macht Diebe, und Otto nickt.'),
				isFalse('Wer seinem Bruder Vorwürfe macht, lobt ihn für seine Arbeit.', null, 'Man wirft ihm vor, was er falsch gemacht hat: Du hast mich nie besucht! Das Verb ist trennbar: Ich werfe dir nichts vor.'),
				choose('„Im Nachhinein war der Regen ein Glück", erzählt Karl. Wann ist ihm das klar geworden?', 'erst später', ['schon vorher', 'genau in dem Moment', 'noch gar nicht'], '„Nach" zeigt, dass man zurückblickt. Das Gegenteil ist „im Voraus": Ich danke dir im Voraus.'),
				fill('Marek hat die Anmeldung _____, sie endete schon am Montag. Jetzt ist der Kurs voll. (to miss)', ['versäumt', 'versaeumt', 'verpasst'], '„Versäumen" klingt ernster als „verpassen": Eine Frist versäumt man, den Bus verpasst man meistens nur. Beide Partizipien haben kein ge-.'),
				order('Deine Schwester hat sich für einen Popstar die Haare grün gefärbt. Frag nach einer Woche:', 'Bereust | du | deine | neue | Frisur?')
			]
		},
		{
			type: 'mixed', title: 'Der Schirm liegt zu Hause', minutes: 5, topic: 'hätte … sollen',
			teach: tip('Ein Rat, der zu spät kommt', 'Für etwas, was richtig gewesen wäre, nimmt man HÄTTE + Infinitiv + SOLLEN (should have done):\n• Ich HÄTTE früher losfahren SOLLEN. (nicht „gesollt")\n• Verneint: Du HÄTTEST das nicht sagen SOLLEN.\n• Im Nebensatz steht „hätte" vor den Infinitiven: Ich weiß, dass ich HÄTTE ANRUFEN SOLLEN.', ['Ich hätte auf Lena hören sollen. (should have listened)', 'Tom hätte nicht so lange zögern sollen. (shouldn\'t have hesitated)', 'Er sieht ein, dass er hätte fragen sollen. (that he should have asked)']),
			exercises: [
				fill('Es schüttet, und mein Schirm ist zu Hause. Ich _____ ihn mitnehmen sollen. (haben)', ['hätte', 'haette'], 'Der Schirm ist nicht da, es ist also nur ein Gedanke: Konjunktiv II. Unterwegs denkt man weiter: Ich hätte den Bus nehmen sollen.'),
				fill('Diese Suppe ist salziger als die Nordsee. Marek hätte sie vorher probieren _____. (should)', ['sollen', 'müssen', 'muessen'], 'Zwei Infinitive stehen am Ende, und das Modalverb ist der letzte: probieren sollen, nicht „sollen probieren".'),
				choose('Tom ist im Januar in Shorts gewandert und liegt jetzt im Bett. Was sagt die Ärztin zu ihm?', 'Sie hätten sich wärmer anziehen sollen.', ['Sie hätten sich wärmer anziehen gesollt.', 'Sie hätten sich wärmer angezogen sollen.', 'Sie würden sich wärmer anziehen sollen haben.'], 'Nach „hätten" folgen zwei Infinitive: anziehen sollen. Die Form „gesollt" hört man neben einem anderen Verb nie.'),
				spot('Ich hätte mir einen Wecker stellen [gesollt], dann säße ich jetzt im Flugzeug.', 'sollen', 'Neben einem anderen Verb steht das Modalverb im Infinitiv: stellen sollen. Ein Partizip hat es nur allein: Das habe ich nicht gewollt.'),
				isTrue('„Du hättest anrufen sollen" heißt: Du hast nicht angerufen.', 'Der Konjunktiv II erzählt das Gegenteil der Wirklichkeit. Wer angerufen hat, hört diesen Satz nie.'),
				order('Deine Tante steht überraschend vor der Tür, und du trägst noch den Schlafanzug. Sag ihr freundlich:', 'Du | hättest | mich vorher | anrufen | sollen.')
			]
		},
		{
			type: 'mixed', title: 'Besuch um sieben', minutes: 5, topic: 'Vorwürfe und Ausreden',
			teach: dialog('Warum hast du nichts gesagt?', [
				['Lena', 'Deine Mutter kommt heute? Das hättest du mir rechtzeitig sagen sollen!', 'Your mother is coming today? You should have told me in good time!'],
				['Marek', 'Verzeih mir! Ich habe gezögert, weil du so müde warst.', 'Forgive me! I hesitated because you were so tired.'],
				['Lena', 'Das ist eine Ausrede. Wann kommt sie denn?', 'That\'s an excuse. So when is she coming?'],
				['Marek', 'Vor einer Stunde. Sie steht hinter dir und hält den Kuchen.', 'An hour ago. She\'s standing behind you, holding the cake.']
			]),
			exercises: [
				fill('„Mein Hund hat die Hausarbeit gefressen." – „Was für eine alte _____! Sie haben gar keinen Hund." (excuse)', ['Ausrede', 'Ausflucht'], 'Man redet sich aus einer Sache heraus. Eine Entschuldigung ist ehrlich, eine Ausrede nicht.'),
				choose('Nach dreißig Jahren hat Karl seinem Bruder „verziehen". Was hat er getan?', 'He has forgiven him.', ['He has recognised him.', 'He has sued him.', 'He has found him.'], '„Verzeihen" ist unregelmäßig und hat den Dativ: Ich habe dir verziehen. Höflich fragt man auf der Straße: Verzeihung, wo ist der Bahnhof?'),
				fill('Amira stand auf dem Zehnmeterbrett und _____ lange. Dann nahm sie die Treppe. (zögern)', ['zögerte', 'zoegerte'], 'Die Geschichte steht im Präteritum, und „zögern" ist regelmäßig. Im Café ging es schneller: Sie nahm die Schokotorte, ohne zu zögern.'),
				isFalse('Ein nachtragender Mensch vergisst jeden Streit nach fünf Minuten.', null, 'Er trägt dir den alten Streit noch lange nach, als wäre er ein Koffer. Wer verzeihen kann, hat leichteres Gepäck.'),
				spot('Verzeih [mich], ich habe deinen Geburtstag vergessen!', 'mir', '„Verzeihen" hat den Dativ, wie „glauben" und „helfen": Glaub mir, ich hatte schon einen Kuchen bestellt!'),
				order('Lena sucht ihren Joghurt, und du hältst noch den Löffel in der Hand. Sei ehrlich:', 'Es | tut | mir | leid, | ich | habe | keine | Ausrede.')
			]
		},
		{
			type: 'mixed', title: 'Fast im Lotto gewonnen', minutes: 5, topic: 'hätte … können',
			teach: tip('Möglich war es', '• HÄTTE + Infinitiv + KÖNNEN: Es war möglich, ist aber nicht passiert. Wir HÄTTEN gewinnen KÖNNEN. (could have won)\n• Als Vorwurf: Du HÄTTEST mir helfen KÖNNEN!\n• Bei einem Fehler: HÄTTE nicht … DÜRFEN. Das HÄTTE nicht passieren DÜRFEN. (should never have happened)\nVergleiche: Ich KONNTE schwimmen. (was able to)', ['Wir hätten rechtzeitig da sein können. (could have been there in time)', 'Du hättest nicht so voreilig kündigen dürfen. (so rashly)', 'Mit dem Lärm hätte ich mich abfinden können. (could have come to terms with)']),
			exercises: [
				fill('Nur eine Zahl war falsch! Karl _____ im Lotto gewinnen können. (haben)', ['hätte', 'haette'], 'Es war möglich, aber Karl ist nicht reich: Konjunktiv II. „Er hat gewinnen können" hieße, dass er gewonnen hat.'),
				fill('Du hattest die ganze Zeit Geld dabei? Dann hättest du ja auch bezahlen _____! (could)', ['können', 'koennen'], 'Das ist ein Vorwurf: Es war möglich, aber du hast es nicht getan. Nach einem langen Urlaub hört man oft: Du hättest wenigstens schreiben können!'),
				choose('Lena sagt: „Ich hätte Pilotin werden können." Was stimmt?', 'Sie ist keine Pilotin.', ['Sie wird bald Pilotin.', 'Sie war früher Pilotin.', 'Sie lernt gerade fliegen.'], 'Die Möglichkeit ist vorbei, deshalb steht der Konjunktiv II. Als Krankenschwester fliegt sie nur durch die Flure.'),
				order('Marek lag zwei Stunden in der Badewanne, und ihr habt den Anfang des Konzerts verpasst. Schimpf mit ihm:', 'Du | hättest | dich | wirklich | beeilen | können!'),
				spot('Mit dem winzigen Zimmer habe ich [mir] längst abgefunden.', 'mich', '„Sich abfinden mit" hat den Akkusativ: Ich finde mich damit ab. Man liebt es nicht, aber man kämpft nicht mehr.'),
				isFalse('„Du hättest nicht so voreilig unterschreiben dürfen" ist ein Lob.', null, 'Der Satz nennt einen Fehler: Du hast zu schnell unterschrieben. „Voreilig" heißt, dass man sich zu sehr beeilt und zu wenig denkt.')
			]
		}
	]
});
