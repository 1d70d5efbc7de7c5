/*
 * Closes the A2 stretch of the course with superlatives, wishes using wäre, hätte and würde, and
 * talk about goals. As plain data it flows one way: helper calls produce the teaching blocks and
 * exercises, chapter() takes the whole object, and the result is the default export. Three mixed
 * lessons teach and test, and then a lesson of type boss follows without a teach entry. That
 * finale reaches back past this chapter, to the Perfekt with sein, the verb after a wenn clause
 * and the word order after weil, so its questions depend on earlier chapters having been worked
 * through.
 */
import { chapter, choose, dialog, fill, isTrue, order, spot, tip } from '$lib/data/authoring';

/**
 * The number 20 is also spelled out in text: two finale items speak of "zwanzig Kapitel", so
 * renumbering would make them untrue. In the goals dialogue Amira calls Tom "Tim" and then says
 * she must learn names; the slip is the joke and should survive proofreading. Each wrong reply
 * about B1 breaks one thing: für instead of auf, mir instead of mich, or mich placed before the
 * verb. Gaps with umlauts list a second spelling such as waere or laengsten for keyboards without
 * them. In the wenn sentence the bracketed first ich is surplus, because nehme must follow the
 * comma directly.
 */
export default chapter({
	number: 20,
	title: 'Wünsche und Ziele',
	description: 'Du vergleichst, träumst ein bisschen und planst, was nach A2 kommt.',
	icon: '🎯',
	minutes: 25,
	grammarTopics: ['Superlativ', 'wäre, hätte, würde', 'Ziele nennen'],
	story: {
		character: 'Rafael',
		location: 'Bayern, Zugspitze',
		scene: 'Rafael steht auf der Zugspitze, dem höchsten Berg in Deutschland. „Ich wäre gern öfter in den Bergen", sagt er. Marek hätte gern eine Suppe.',
		translation: 'Rafael is standing on the Zugspitze, the highest mountain in Germany. "I\'d like to be in the mountains more often," he says. Marek would like some soup.',
		words: [['am höchsten', 'highest'], ['am schönsten', 'most beautiful'], ['ich wäre gern', 'I would like to be'], ['ich hätte gern', 'I would like to have'], ['ich würde gern', 'I would like to'], ['das Ziel', 'goal, aim']]
	},
	vocabulary: [
		['am höchsten', 'highest'],
		['am besten', 'best'],
		['wäre', 'would be'],
		['hätte', 'would have'],
		['würde', 'would'],
		['der Wunsch', 'wish'],
		['das Ziel', 'goal, aim'],
		['die Zukunft', 'future'],
		['verbessern', 'to improve'],
		['erreichen', 'to achieve, to reach']
	],
	lessons: [
		{
			type: 'mixed', title: 'Der höchste Berg', minutes: 4, topic: 'Superlativ',
			teach: tip('Der Superlativ', 'am + Adjektiv + sten: schön → am schönsten, hoch → am höchsten, gut → am besten. Vor dem Nomen: der höchste Berg, die beste Suppe', ['Die Zugspitze ist in Deutschland am höchsten. (highest)', 'Marek kocht am besten. (best of all)', 'Der Januar ist oft der kälteste Monat. (the coldest month)']),
			exercises: [
				fill('Der Montag ist schön, der Freitag ist schöner, und der Sonntag ist am _____. (schön)', ['schönsten', 'schoensten']),
				fill('Tom kocht schlecht und Lena gut, aber Marek kocht am _____. (gut)', 'besten'),
				choose('Welcher Monat ist in Deutschland meistens am kältesten?', 'Januar', ['April', 'Oktober', 'Juli']),
				spot('Die Zugspitze ist der [hochste] Berg in Deutschland.', 'höchste', 'Kurze Adjektive wie „hoch" bekommen im Superlativ meist einen Umlaut: der höchste Berg, die größte Stadt.'),
				order('Der Koch fragt, ob es schmeckt (whether it tastes good). Mach ihm ein Kompliment:', 'Das | ist | die | beste | Pizza | in München!'),
				isTrue('„Am besten" ist der Superlativ von „gut".')
			]
		},
		{
			type: 'mixed', title: 'Ich wäre gern …', minutes: 5, topic: 'Wünsche',
			teach: tip('Wünsche', 'ich WÄRE gern (to be), ich HÄTTE gern (to have), ich WÜRDE gern + Infinitiv (to do): Das ist nicht so, aber es wäre schön!', ['Lena wäre jetzt gern im Bett. (would like to be)', 'Marek hätte gern ein Restaurant. (would like to have)', 'Ich würde gern am Meer wohnen. (would like to live)']),
			exercises: [
				fill('Ich sitze im Büro, aber ich _____ jetzt gern am Meer. (sein)', ['wäre', 'waere']),
				fill('Amira _____ gern einen Hund, aber ihre Wohnung ist zu klein. (haben)', ['hätte', 'haette']),
				fill('Tom _____ gern Gitarre spielen, aber er kann nur drei Töne. (werden)', ['würde', 'wuerde']),
				order('Es ist Montag, sechs Uhr, und dein Wecker klingelt (rings). Sag deinen Wunsch:', 'Ich | würde | gern | im Bett | bleiben.'),
				choose('Frau Keller sagt: „Ich hätte gern mehr Zeit." Was bedeutet das?', 'She would like to have more time.', ['She used to have more time.', 'She will soon have more time.', 'She is glad to have more time.']),
				spot('Marek würde gern ein Kochbuch [schreibt].', 'schreiben', 'Nach „würde" steht das zweite Verb im Infinitiv am Ende: Er würde schreiben. So ist es auch bei „wird" und „kann".')
			]
		},
		{
			type: 'mixed', title: 'Was ist dein Ziel?', minutes: 4, topic: 'Ziele nennen',
			teach: dialog('Pläne für das neue Jahr', [
				['Tom', 'Was ist dein Ziel für das nächste Jahr?', 'What is your goal for next year?'],
				['Amira', 'Ich will mein Deutsch verbessern und die B1-Prüfung schaffen. Und du?', 'I want to improve my German and pass the B1 exam. How about you?'],
				['Tom', 'Ich würde gern weniger reden.', 'I\'d like to talk less.'],
				['Amira', 'Viel Glück, Tim! Und ich muss endlich Namen lernen.', 'Good luck, Tim! And I really must learn people\'s names.']
			]),
			exercises: [
				fill('Mein _____ für dieses Jahr: jeden Tag fünf neue Wörter. (goal)', 'Ziel'),
				fill('Amira spricht schon gut, aber sie möchte ihr Deutsch _____. (to improve)', 'verbessern'),
				choose('Karl ist achtzig und sagt: „Ich freue mich auf die Zukunft!" Was bedeutet „die Zukunft"?', 'the future', ['the arrival', 'the past', 'the holidays']),
				order('Du lernst jeden Tag für die Prüfung. Sag, warum:', 'Ich | will | mein | Ziel | erreichen.'),
				isTrue('„Die Prüfung schaffen" bedeutet: to pass the exam.'),
				fill('Ich habe nur einen _____: ein Jahr ohne Wecker! (wish)', 'Wunsch')
			]
		},
		{
			type: 'boss', title: 'Das große A2-Finale 🏆', minutes: 5, topic: 'Boss',
			exercises: [
				fill('Letzte Woche _____ Amira allein nach Salzburg gefahren. (sein)', 'ist'),
				spot('Wenn es morgen regnet, [ich] nehme ich den Bus.', '', 'Nach dem Satz mit „wenn" kommt sofort das Verb: Wenn es regnet, nehme ich den Bus. Das erste „ich" ist zu viel.'),
				fill('Lena schläft sieben Stunden und Marek neun, aber Otto schläft am _____. (lang)', ['längsten', 'laengsten']),
				order('Warum machst du jeden Tag eine Lektion? Antworte mit einem ganzen Satz:', 'Ich | lerne | Deutsch, | weil | ich | in | München | arbeiten | will.'),
				fill('Lena sitzt im Bus, aber sie _____ jetzt lieber im Bett. (sein)', ['wäre', 'waere']),
				choose('Frau Keller sagt: „Herzlichen Glückwunsch, Sie haben A2 geschafft!" Welche Antwort hat keinen Fehler?', 'Danke! Ich freue mich schon auf B1.', ['Danke! Ich freue mich schon für B1.', 'Danke! Ich freue mir schon auf B1.', 'Danke! Ich mich freue schon auf B1.']),
				fill('Zwanzig Kapitel! Ich habe viel _____ und bin stolz auf mich (proud of myself). (lernen)', 'gelernt'),
				isTrue('Mit diesem Kapitel hast du zwanzig Kapitel geschafft und A2 erreicht.')
			]
		}
	]
});
