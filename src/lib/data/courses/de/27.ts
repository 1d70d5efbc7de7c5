/*
 * Defines a German course chapter on everyday technology, as one object literal handed to chapter
 * and exported as the default. Its thread is the passive: the vocabulary lesson supplies devices
 * and actions, the second lesson moves wird to wurde, a hotline call puts the past passive into
 * questions, and the closing lesson adds modal verbs. The story already contains both target
 * forms, erfunden wurde and repariert werden, ahead of the tips that explain them. The call
 * prepares the last lesson in the same way, since its repariert werden comes back in two exercises
 * before the modal verb rule is stated.
 */
import { chapter, choose, dialog, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * Answers depend on the number of the subject: das Laufrad takes wurde, while 180 Bibeln takes
 * wurden even though it follows the verb. Changing a subject therefore means rechecking the answer
 * and the explanation. isFalse carries a null between statement and explanation, whereas isTrue
 * goes straight to the explanation; without the null, the explanation would land in the wrong
 * position. The first six vocabulary pairs are typed again in the words block, so a changed
 * translation has to be edited in both places. The apostrophe in the story's translation is
 * escaped because the strings are single-quoted.
 */
export default chapter({
	number: 27,
	title: 'Technik im Alltag',
	description: 'Du erklärst, was kaputt ist, was repariert werden muss und was wann erfunden wurde.',
	icon: '💻',
	minutes: 25,
	grammarTopics: ['Passiv Präteritum', 'Passiv mit Modalverben'],
	story: {
		character: 'Rafael',
		location: 'München, Fahrradwerkstatt',
		scene: 'In der Werkstatt hängt ein altes Laufrad, das 1817 erfunden wurde. Es fährt noch! Rafaels Rad ist neu, aber es muss repariert werden.',
		translation: 'In the workshop hangs an old balance bike of the kind that was invented in 1817. It still runs! Rafael\'s bike is new, but it has to be repaired.',
		words: [['die Werkstatt', 'workshop, garage'], ['das Laufrad', 'balance bike, draisine'], ['die Bremse', 'brake'], ['die Kette', 'chain'], ['der Reifen', 'tyre'], ['das Werkzeug', 'tools']]
	},
	vocabulary: [
		['das Gerät', 'device, appliance'],
		['der Bildschirm', 'screen'],
		['der Akku', 'rechargeable battery'],
		['aufladen', 'to charge'],
		['speichern', 'to save, to store'],
		['löschen', 'to delete, to put out (a fire)'],
		['herunterladen', 'to download'],
		['das Passwort', 'password'],
		['die Störung', 'fault, disruption'],
		['die Erfindung', 'invention'],
		['entdecken', 'to discover'],
		['reparieren', 'to repair']
	],
	lessons: [
		{
			type: 'vocab', title: 'Akku leer!', minutes: 4, topic: 'Technik',
			teach: words('Handy und Computer', [['das Gerät', 'device, appliance'], ['der Bildschirm', 'screen'], ['der Akku', 'rechargeable battery'], ['aufladen', 'to charge'], ['speichern', 'to save, to store'], ['löschen', 'to delete, to put out (a fire)']]),
			exercises: [
				choose('Tom hat drei Stunden geschrieben. Dann war der Strom weg und sein Text auch. Was hat er vergessen?', 'den Text zu speichern', ['den Text zu löschen', 'den Text zu übersetzen', 'den Text zu verstehen'], '„Speichern" heißt to save. Früher hat man im Speicher (attic) Äpfel gelagert, heute speichert man Fotos und Texte.'),
				fill('Nur noch zwei Prozent! Hast du ein Kabel? Ich muss mein Handy _____. (to charge)', ['aufladen', 'laden'], 'Man lädt wieder Strom in den Akku, daher „auf-laden". Das Verb ist trennbar: Ich lade mein Handy auf.'),
				isFalse('„Ich lösche das Foto" bedeutet: I am downloading the photo.', null, '„Löschen" heißt to delete. Auch die Feuerwehr löscht, aber keine Fotos, sondern Feuer.'),
				choose('Lenas Handy liegt den ganzen Tag in der Sonne, und jetzt ist der „Akku" kaputt. Was bedeutet das Wort?', 'battery', ['screen', 'memory', 'charger'], 'Ein Akku ist eine Batterie, die man immer wieder aufladen kann. Eine normale Batterie wird nur einmal benutzt.'),
				fill('Der Computer läuft, aber ich sehe nichts, denn der _____ ist schwarz. (screen)', ['Bildschirm', 'Monitor'], '„Schirm" ist eine Fläche, die etwas schützt oder zeigt. Auf dem Bildschirm sind Bilder, unter dem Regenschirm bist du.'),
				order('Dein Zug hat kein Internet, und du willst unterwegs einen Krimi sehen. Was musst du zu Hause tun?', 'Ich | muss | den | Film | herunterladen.')
			]
		},
		{
			type: 'mixed', title: 'Wann wurde das erfunden?', minutes: 5, topic: 'Passiv Präteritum',
			teach: tip('Das Passiv in der Vergangenheit', 'Aus „wird" wird „wurde", und das Partizip bleibt: Das Rad WIRD gebaut. Das Rad WURDE gebaut.\n• ich wurde, du wurdest, er/sie/es wurde\n• wir wurden, ihr wurdet, sie/Sie wurden', ['Unser Haus wurde 1910 gebaut. (was built)', 'Die Röntgenstrahlen wurden 1895 in Würzburg entdeckt. (X-rays were discovered)', 'Wir wurden mit Kuchen begrüßt. (were welcomed)']),
			exercises: [
				fill('Das Laufrad _____ schon 1817 erfunden, aber ohne Pedale. (werden)', 'wurde', '1817 ist lange vorbei, und „das Laufrad" ist Singular. Der Erfinder heißt Karl Drais, aber im Passiv muss man ihn nicht nennen.'),
				fill('In Mainz _____ um 1454 etwa 180 Bibeln gedruckt (printed). (werden)', 'wurden', '„180 Bibeln" sind Plural, also „wurden", auch wenn sie erst hinter dem Verb stehen. Bei einer Bibel heißt es: Sie wurde gedruckt.'),
				choose('Gestern hat jemand unseren Drucker repariert. Wie sagt man das im Passiv?', 'Der Drucker wurde repariert.', ['Der Drucker wird repariert.', 'Der Drucker hat repariert.', 'Der Drucker wurde reparieren.'], '„Gestern" braucht „wurde", und danach steht das Partizip. „Wird repariert" heißt, dass gerade jemand daran arbeitet.'),
				order('Im Museum steht eine alte Erfindung, und ein Kind fragt nach ihrem Alter. Antworte:', 'Sie | wurde | vor | hundert | Jahren | gebaut.'),
				spot('Letzte Nacht [wird] mein Fahrrad gestohlen, und jetzt muss ich zu Fuß gehen.', 'wurde', '„Letzte Nacht" ist vorbei, also steht „wurde". „Mein Fahrrad wird gestohlen" ruft man, wenn der Dieb (thief) noch da ist!'),
				isTrue('„Ich wurde eingeladen" bedeutet: I was invited.', 'Achtung, zwei Punkte ändern alles: „Ich wurde" ist die Vergangenheit, „ich würde" ein Wunsch: Ich würde gern kommen.')
			]
		},
		{
			type: 'mixed', title: 'Hilfe, alles schwarz!', minutes: 5, topic: 'Technische Hilfe',
			teach: dialog('Ein Anruf bei der Hotline', [
				['Tobias', 'Hilfe, mein Bildschirm ist schwarz! Wurde mein Computer gehackt?', 'Help, my screen is black! Has my computer been hacked?'],
				['Technikerin', 'Ganz ruhig. Wurde das Gerät schon neu gestartet?', 'Stay calm. Has the device been restarted yet?'],
				['Tobias', 'Dreimal! Muss es jetzt repariert werden?', 'Three times! Does it have to be repaired now?'],
				['Technikerin', 'Vielleicht nicht. Wo ist denn der Stecker?', 'Perhaps not. Where is the plug?']
			]),
			exercises: [
				fill('Das Programm reagiert nicht mehr. Wurde der Computer schon neu _____? (starten)', 'gestartet', 'Nach „wurde" steht auch in der Frage das Partizip am Ende: Wurde das Fenster geschlossen?'),
				choose('Die Technikerin fragt: „Wurde das Passwort geändert?" Was will sie wissen?', 'Was the password changed?', ['Was the password stolen?', 'Was the password saved?', 'Was the password forgotten?'], '„Ändern" heißt to change: Das neue Passwort ist anders. Man kann auch Pläne oder die Meinung ändern.'),
				fill('In der ganzen Straße geht das Internet nicht. Es gibt wieder eine _____. (fault)', ['Störung', 'Stoerung', 'Panne'], '„Stören" heißt to disturb, und eine Störung unterbricht den normalen Lauf. An der Hoteltür steht: Bitte nicht stören!'),
				isFalse('Ein Kollege sagt: „Der Drucker muss repariert werden." Der Drucker funktioniert also gut.', null, 'Nur kaputte Dinge müssen repariert werden (have to be repaired). Der Kollege sollte also besser nichts drucken.'),
				spot('Meine Fotos [wurde] gestern gelöscht, und ich habe keine Kopie.', 'wurden', '„Meine Fotos" sind Plural: Sie wurden gelöscht. Bei einem Foto heißt es: Es wurde gelöscht.'),
				order('Die Technikerin hat sich deinen Laptop angesehen und sagt lange nichts. Frag sie:', 'Muss | das | Gerät | repariert | werden?')
			]
		},
		{
			type: 'mixed', title: 'Das muss repariert werden', minutes: 5, topic: 'Passiv mit Modalverb',
			teach: tip('Partizip + werden', 'Mit einem Modalverb steht „werden" im Infinitiv ganz am Ende.\n• Das Rad MUSS repariert WERDEN. (has to be repaired)\n• Das Foto KANN gelöscht WERDEN. (can be deleted)\n• Früher: Das Rad MUSSTE repariert WERDEN. (had to be repaired)', ['Die Bremse muss geprüft werden. (has to be checked)', 'Dieses Passwort kann leicht geknackt werden. (can easily be cracked)', 'Das alte Radio konnte nicht repariert werden. (could not be repaired)']),
			exercises: [
				fill('Der Akku ist leer und muss geladen _____.', 'werden', 'Das Modalverb steht vorne, und „werden" schließt den Satz. So hört man, dass nichts mehr kommt: Der Akku muss geladen werden.'),
				fill('Auf diesen zwanzig Fotos sieht man nur meinen Daumen (thumb). Sie können _____ werden. (löschen)', ['gelöscht', 'geloescht'], 'Vor „werden" steht im Passiv das Partizip: gelöscht werden. „Sie können löschen" ist dagegen Aktiv.'),
				choose('Man muss das Passwort ändern. Wie heißt der Satz im Passiv?', 'Das Passwort muss geändert werden.', ['Das Passwort muss ändern werden.', 'Das Passwort muss werden geändert.', 'Das Passwort muss geändert worden.'], 'Am Ende stehen zwei Wörter: zuerst das Partizip, dann „werden". „Worden" gehört ins Perfekt: Es ist geändert worden.'),
				order('Der Drucker ist dreißig Jahre alt, und es gibt keine Teile mehr. Erklär es dem Chef:', 'Er | kann | nicht | mehr | repariert | werden.'),
				spot('Mein Fahrrad muss bis Freitag [reparieren] werden.', 'repariert', 'Das Rad macht nichts selbst, also steht das Partizip: repariert werden. Im Aktiv heißt es: Ich muss das Rad reparieren.'),
				isTrue('„Das Auto musste geschoben werden" bedeutet: Jemand hat das Auto geschoben (pushed).', '„Musste" ist die Vergangenheit von „muss". Es ging nicht anders, denn das Auto fuhr nicht mehr.')
			]
		}
	]
});
