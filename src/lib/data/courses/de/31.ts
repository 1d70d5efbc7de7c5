/*
 * Defines the chapter on relationships, whose grammar thread is the fixed preposition that belongs
 * to a verb, adjective or noun. The data goes through chapter() and leaves as the default export,
 * with no state or logic of its own. The second lesson teaches pairs such as "träumen von", and
 * the fourth builds on them, since "wovon" or "auf wen" can only be formed once the preposition is
 * known. The third lesson practises the same pattern through a quarrel over cheese, and its
 * explanations refer back to that dialogue.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * Wrong answers each break a different rule, so swap them with care: for "_____ hat sich Karl
 * verliebt?" the answer is "In wen", while "Worin" asks about a thing, "In wem" has the wrong case
 * and "Wovon" the wrong preposition. A spot() correction can be longer than the bracketed word, as
 * when "[Worauf]" becomes "Auf wen", and it keeps the capital because it opens the sentence.
 * Bracketed hints narrow the answer: "(auf die Pizza)" points to "darauf", since the pizza is
 * still to come. isFalse() receives null as its second argument here, with the explanation third.
 */
export default chapter({
	number: 31,
	title: 'Beziehungen',
	description: 'Du sprichst über Freundschaft, Liebe und Streit und lernst, welche Präposition zu welchem Wort gehört.',
	icon: '🤝',
	minutes: 30,
	grammarTopics: ['Feste Präpositionen', 'worauf, darauf, auf wen'],
	story: {
		character: 'Rafael',
		location: 'München, Werkstatt im Hinterhof',
		scene: 'Rafael hat eine Stelle in der Fahrradwerkstatt. Sein erster Kunde will sich von seinem alten Rad trennen, aber er weint dabei. Also repariert Rafael es.',
		translation: 'Rafael has a job at the bicycle workshop. His first customer wants to part with his old bike, but he is crying as he says so. So Rafael repairs it.',
		words: [['der Hinterhof', 'back courtyard'], ['der Kunde', 'customer'], ['weinen', 'to cry'], ['der Sattel', 'saddle'], ['der Lenker', 'handlebars'], ['das Ersatzteil', 'spare part']]
	},
	vocabulary: [
		['die Beziehung', 'relationship'],
		['das Vertrauen', 'trust'],
		['die Eifersucht', 'jealousy'],
		['der Streit', 'argument, quarrel'],
		['sich versöhnen', 'to make up, to be reconciled'],
		['zuverlässig', 'reliable'],
		['sich verlassen auf', 'to rely on'],
		['sich verlieben in', 'to fall in love with'],
		['sich trennen von', 'to split up with, to part with'],
		['träumen von', 'to dream of'],
		['neidisch auf', 'envious of'],
		['verzichten auf', 'to do without']
	],
	lessons: [
		{
			type: 'vocab', title: 'Nähe und Streit', minutes: 4, topic: 'Beziehungen',
			teach: words('Menschen und Gefühle', [['die Beziehung', 'relationship'], ['das Vertrauen', 'trust'], ['die Eifersucht', 'jealousy'], ['der Streit', 'argument, quarrel'], ['sich versöhnen', 'to make up, to be reconciled'], ['zuverlässig', 'reliable']]),
			exercises: [
				choose('Wenn Pia mit einem Kollegen telefoniert, fragt ihr Freund dreimal: „Wer war das?" Was plagt ihn?', 'die Eifersucht', ['das Vertrauen', 'die Langeweile', 'das Heimweh'], 'Ein altes Wortspiel sagt: Eifersucht ist eine Leidenschaft (passion), die mit Eifer (zeal) sucht, was Leiden schafft. Das Adjektiv ist „eifersüchtig".'),
				fill('Hier ist der Schlüssel zu meiner Wohnung. Du siehst, ich habe großes _____ zu dir. (trust)', ['Vertrauen', 'Zutrauen'], 'Aus dem Verb „vertrauen" wird mit großem V ein Nomen, und solche Nomen sind neutral: das Essen, das Leben.'),
				isFalse('Zwei Freunde, die sich gerade versöhnt haben, sind noch böse aufeinander.', null, 'Wer sich versöhnt, beendet einen Streit: Man gibt sich die Hand und lacht wieder. Das Nomen ist „die Versöhnung".'),
				choose('Karl will um sechs beim Umzug helfen. Um fünf vor sechs steht er vor der Tür, wie immer. Wie ist Karl?', 'zuverlässig', ['eifersüchtig', 'vergesslich', 'schüchtern'], 'Ein zuverlässiger Mensch tut, was er verspricht. Auch ein Auto kann zuverlässig sein, wenn es jeden Morgen startet.'),
				fill('Nora und ihr Freund sind seit drei Jahren ein Paar und führen eine glückliche _____. (relationship)', ['Beziehung', 'Partnerschaft'], '„Eine Beziehung führen" sagt man bei Paaren. Beziehungen gibt es aber auch zwischen Kollegen oder zwischen Ländern.'),
				order('Lena und Marek haben seit gestern kein Wort gewechselt. Erklär einem Gast, warum:', 'Es | gab | einen | Streit | um | den Putzplan.')
			]
		},
		{
			type: 'mixed', title: 'Verliebt in wen?', minutes: 5, topic: 'Feste Präpositionen',
			teach: tip('Das Wort und sein Partner', 'Viele Wörter haben eine feste Präposition. Lern beides zusammen, am besten mit dem Kasus!\n• Verben: sich verlassen AUF + Akkusativ (to rely on), sich verlieben IN + Akkusativ (to fall in love with), träumen VON + Dativ (to dream of), sich trennen VON + Dativ (to split up with)\n• Adjektive: neidisch AUF + Akkusativ (envious of), zufrieden MIT + Dativ (satisfied with)\n• Nomen: die Angst VOR + Dativ (fear of), die Antwort AUF + Akkusativ (answer to)', ['Karl verlässt sich auf seine alte Uhr. (relies on)', 'Amira ist neidisch auf Toms gute Laune. (envious of)', 'Meine Angst vor dem Zahnarzt ist groß. (fear of)']),
			exercises: [
				fill('Marek träumt jede Nacht _____ seinem eigenen Restaurant. Am Morgen hat er dann Hunger.', 'von', 'Der Inhalt des Traums steht mit „von" und Dativ. Auch wer von einer Reise erzählt oder von Otto spricht, braucht „von".'),
				fill('Tom hat sich _____ eine Frau aus dem Chor verliebt. Jetzt singt er dort auch, leider.', 'in', '„Sich verlieben" hat „in" mit Akkusativ, als ginge man in etwas hinein: in eine Frau, in eine Stadt.'),
				choose('Frau Keller kommt auch bei Schnee pünktlich. Alle im Kurs können sich _____ verlassen.', 'auf sie', ['an sie', 'von ihr', 'mit ihr'], '„Sich verlassen auf" heißt to rely on. Ohne „sich" ist es fast das Gegenteil: „Er verlässt sie" heißt, dass er geht.'),
				spot('Otto ist neidisch [an] die Katze, denn sie darf auf dem Sofa schlafen.', 'auf', 'Nach „neidisch" steht „auf" mit Akkusativ, wie bei „stolz auf" und „böse auf".'),
				isTrue('In „Frau Keller ist mit dem Kaffee zufrieden" steht „dem", weil „mit" den Dativ verlangt.', 'Die Präposition bestimmt den Kasus, auch wenn sie zu einem Adjektiv gehört: fertig mit der Arbeit, böse auf den Hund.'),
				order('Im Bad sitzt etwas mit acht Beinen, und alle schauen dich an. Geh hinein und sag mutig:', 'Ich | habe | keine | Angst | vor | Spinnen!')
			]
		},
		{
			type: 'mixed', title: 'Der letzte Käse', minutes: 5, topic: 'Freundschaft',
			teach: dialog('Streit in der Küche', [
				['Amira', 'Du siehst traurig aus, Tom. Hast du dich mit Marek gestritten?', 'You look sad, Tom. Have you had an argument with Marek?'],
				['Tom', 'Ja, über den letzten Käse. Ich habe den ganzen Abend auf eine Entschuldigung gewartet.', 'Yes, about the last piece of cheese. I waited all evening for an apology.'],
				['Amira', 'Und? Hat er sich bei dir entschuldigt?', 'And? Did he apologise to you?'],
				['Tom', 'Nein, ich mich bei ihm. Otto roch plötzlich sehr nach Gouda.', 'No, I apologised to him. Otto suddenly smelt strongly of Gouda.']
			]),
			exercises: [
				fill('Ich habe dir vor drei Tagen geschrieben und warte immer noch _____ deine Antwort!', 'auf', '„Warten auf" heißt to wait for, also übersetz Präpositionen nie einzeln! Auch „hoffen" hat „auf": Wir hoffen auf Sonne.'),
				choose('Marek sagt: „Es tut mir leid, dass ich so laut war." Was ist das?', 'eine Entschuldigung', ['eine Einladung', 'eine Beschwerde', 'eine Verabredung'], '„Die Schuld" heißt guilt, und ent- nimmt sie weg. Wer sich entspannt, verliert die Spannung (tension).'),
				fill('Nora ist nicht mehr glücklich mit ihrem Freund. Sie will sich _____ ihm trennen.', 'von', 'Wer sich trennt, geht weg von jemandem, daher „von" mit Dativ. Auch von alten Schuhen kann man sich trennen.'),
				isTrue('Tom sagt: „Wir haben uns über den Käse gestritten." Der Käse war das Thema.', '„Streiten über" nennt das Thema und „streiten mit" die Person. Tom hat also mit Marek über den Käse gestritten. Gegessen hat ihn der Hund.'),
				spot('Tom hat sich bei Marek [auf] seine bösen Worte entschuldigt.', 'für', '„Sich entschuldigen" hat zwei Partner: „bei" für die Person und „für" für die Sache. Auch beim Danken steht „für": Danke für den Käse!'),
				order('Zwei Freundinnen reden seit einer Woche nicht miteinander. Frag sie vorsichtig:', 'Wollt | ihr | euch | nicht | versöhnen?')
			]
		},
		{
			type: 'mixed', title: 'Worauf wartest du?', minutes: 5, topic: 'worauf und auf wen',
			teach: tip('Sache oder Person?', 'Nach Sachen fragt man mit WO-, und man antwortet mit DA-. Vor einem Vokal kommt ein r dazu.\n• WORAUF verzichtest du? (verzichten auf: to do without) – Auf Zucker. Ich verzichte gern DARAUF.\n• Bei Personen steht die Präposition vor dem Pronomen: AUF WEN wartest du? – Auf Lena. Ich warte AUF SIE.\n• „Da-" kann auch einen Nebensatz ankündigen: Ich freue mich DARAUF, dass du kommst.', ['Wofür interessiert sich Otto? Für Wurst. (What is he interested in?)', 'Mit wem hast du telefoniert? (Who did you talk to?)', 'Denk daran, die Tür zu schließen! (Remember to)']),
			exercises: [
				fill('„_____ träumst du?" – „Von einer Woche ohne Wecker." (Frage nach einer Sache)', 'Wovon', '„Träumen" hat „von", und nach einer Sache fragt man mit „wo-": wovon. Aus „sich kümmern um" wird „worum", mit r vor dem Vokal.'),
				fill('Am Freitag gibt es Pizza. Marek freut sich schon seit Montag _____. (auf die Pizza)', ['darauf', 'drauf'], 'Die Pizza kommt noch, also „sich freuen auf", und für eine Sache steht „darauf". Ist sie da, freut er sich darüber.'),
				choose('„_____ hat sich Karl verliebt?" – „In die Sängerin!"', 'In wen', ['Worin', 'In wem', 'Wovon'], 'Die Sängerin ist eine Person, und „sich verlieben in" hat den Akkusativ: in wen. Mit Dativ heißt es: Mit wem tanzt er?'),
				order('Lena isst keinen Zucker mehr und schaut traurig in eine Bäckerei. Frag sie nach ihrer Diät:', 'Worauf | musst | du | noch | verzichten?'),
				spot('[Worauf] wartest du vor der Tür, auf Marek oder auf Lena?', 'Auf wen', 'Marek und Lena sind Personen, also fragt man „auf wen". „Worauf" passt zum Bus oder zur Post.'),
				isFalse('Auf die Frage „Mit wem fährst du nach Berlin?" passt die Antwort „Mit dem Zug".', null, '„Wem" fragt nach einer Person, zum Beispiel: mit Amira. Nach dem Zug fragt man mit „womit".')
			]
		}
	]
});
