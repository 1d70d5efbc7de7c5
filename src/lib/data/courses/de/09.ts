/*
 * Defines the German chapter on rooms and furniture and exports the result of chapter. Prompts and
 * explanations are written in German here, with English kept for hints in brackets, answer choices
 * and the glosses of the story and vocabulary. The teach cards therefore pair a noun and its
 * article with the German noun again, mostly with a picture, instead of a translation. Room and
 * furniture genders from the first two lessons feed the third, where "es gibt" demands the
 * accusative. The last lesson has no card and practises describing a flat with words met earlier.
 */
import { chapter, choose, fill, isFalse, isTrue, order, spot, tip, words } from '$lib/data/authoring';

/**
 * After "es gibt" only masculine articles change: der Balkon gives "einen Balkon", while das Sofa
 * stays "ein Sofa", so a new noun needs its gender checked before the answer is written. The verb
 * stays singular even in "Es gibt drei Zimmer". A German hint in brackets is a base form to be
 * inflected, so "(groß)" before Wohnzimmer expects "großes", with "grosses" also listed; an
 * English hint such as "(table)" gives the meaning. After sein the adjective takes no ending,
 * which is why "[kleines]" becomes "klein". Quotations open with a low mark and close with a plain
 * double quote, so these strings need single quotes or backticks.
 */
export default chapter({
	number: 9,
	title: 'Meine Wohnung',
	description: 'Du zeigst deine Wohnung: die Zimmer, die Möbel und was es dort gibt.',
	icon: '🏠',
	minutes: 20,
	grammarTopics: ['Zimmer', 'Möbel mit Artikel', 'es gibt + Akkusativ', 'groß und klein'],
	story: {
		character: 'Rafael',
		location: 'München, neue Wohnung',
		scene: 'Rafael, Marek und Lena haben eine neue Wohnung. Die Küche ist klein, aber das Wohnzimmer gemütlich. Heute kaufen sie Tisch und Stühle.',
		translation: 'Rafael, Marek and Lena have a new flat. The kitchen is small, but the living room is cosy. Today they are buying a table and chairs.',
		words: [['die Küche', 'kitchen'], ['das Wohnzimmer', 'living room'], ['das Schlafzimmer', 'bedroom'], ['der Tisch', 'table'], ['der Stuhl', 'chair'], ['gemütlich', 'cosy']]
	},
	vocabulary: [
		['die Küche', 'kitchen'],
		['das Wohnzimmer', 'living room'],
		['das Schlafzimmer', 'bedroom'],
		['das Bad', 'bathroom'],
		['der Flur', 'hallway'],
		['der Balkon', 'balcony'],
		['der Tisch', 'table'],
		['der Stuhl', 'chair'],
		['das Bett', 'bed'],
		['der Schrank', 'cupboard, wardrobe'],
		['das Sofa', 'sofa'],
		['die Lampe', 'lamp']
	],
	lessons: [
		{
			type: 'vocab', title: 'Die Zimmer', minutes: 4, topic: 'Zimmer',
			teach: words('Die Zimmer', [['die Küche', 'Küche 🍳'], ['das Wohnzimmer', 'Wohnzimmer 📺'], ['das Schlafzimmer', 'Schlafzimmer 😴'], ['das Bad', 'Bad / Badezimmer 🛁'], ['der Flur', 'Flur 🚪'], ['der Balkon', 'Balkon']]),
			exercises: [
				choose('Was bedeutet „der Flur"?', 'the hallway', ['the floor', 'the flower', 'the flat']),
				fill('Psst! Lena liegt im _____ und träumt. (bedroom)', 'Schlafzimmer'),
				isFalse('Man sagt „der Bad".', 'Man sagt „das Bad", wie „das Zimmer".'),
				choose('Es ist zwei Uhr nachts, und Marek sucht den Käse. Wo ist er?', 'in der Küche', ['im Bad', 'im Flur', 'auf dem Balkon']),
				fill('Im Sommer frühstücken wir auf dem _____. (balcony)', 'Balkon'),
				order('Zwei Leute sind in der Küche, und sie ist voll. Sag, warum:', 'Die | Küche | ist | sehr | klein.')
			]
		},
		{
			type: 'vocab', title: 'Die Möbel', minutes: 4, topic: 'Möbel',
			teach: words('Die Möbel', [['der Tisch', 'Tisch 🍽️'], ['der Stuhl', 'Stuhl 🪑'], ['das Bett', 'Bett 🛏️'], ['der Schrank', 'Schrank 👗'], ['das Regal', 'Regal 📚'], ['das Sofa', 'Sofa / Couch']]),
			exercises: [
				choose('Im Schlafzimmer steht ein „Schrank". Was bedeutet das?', 'a wardrobe', ['a shelf', 'a shower', 'a chair']),
				fill('Das Frühstück steht auf dem _____, aber Marek schläft noch! (table)', 'Tisch'),
				isFalse('„Stuhl" ist feminin: die Stuhl.', '„Stuhl" ist maskulin: der Stuhl, wie „der Tisch".'),
				fill('Otto schläft schon wieder in meinem _____! (bed)', 'Bett'),
				choose('Welches Paar ist richtig?', 'das Regal – the shelf', ['der Tisch – the dish', 'die Lampe – the lamb', 'der Stuhl – the stool']),
				order('Abends ist es im Flur dunkel (dark). Sag, warum:', 'Die | Lampe | ist | kaputt.')
			]
		},
		{
			type: 'mixed', title: 'Was gibt es hier?', minutes: 4, topic: 'es gibt',
			teach: tip('Es gibt einen Balkon', '„Es gibt" heißt „there is" oder „there are". Danach steht der Akkusativ: einen Balkon, eine Küche, ein Bad.', ['Es gibt einen Balkon, aber keinen Garten.', 'Im Erdgeschoss (ground floor) gibt es eine Apotheke.', 'Im ersten Stock (first floor) gibt es vier Wohnungen.']),
			exercises: [
				fill('In der Küche gibt es _____ Tisch und zwei Stühle. (ein)', 'einen'),
				choose('Es gibt einen Schrank im Flur. Warum heißt es „einen"?', 'Akkusativ, maskulin', ['Nominativ, maskulin', 'Akkusativ, feminin', 'Akkusativ, neutral']),
				fill('Im Bad _____ es ein Problem: Otto und viel Wasser! (geben)', 'gibt'),
				spot('In der Wohnung gibt es [ein] Balkon.', 'einen', 'Nach „es gibt" steht der Akkusativ, und „der Balkon" ist maskulin: einen Balkon, einen Tisch.'),
				order('Du siehst eine Wohnung zum ersten Mal und suchst das Sofa. Frag:', 'Gibt | es | hier | ein | Sofa?'),
				isTrue('Auch im Plural sagt man „es gibt": Es gibt drei Zimmer.')
			]
		},
		{
			type: 'practice', title: 'Klein, aber gemütlich', minutes: 4, topic: 'Wohnung beschreiben',
			exercises: [
				fill('Mein Bad ist sehr _____: Nur Otto hat dort Platz! (small)', ['klein', 'winzig']),
				order('Wie groß ist deine Wohnung? Antworte:', 'Meine | Wohnung | hat | drei | Zimmer.'),
				choose('Amira schreibt: „Mein Sofa ist alt, aber gemütlich." Was bedeutet das?', 'It is old but cosy.', ['It is old but modern.', 'It is old and broken.', 'It is old but cheap.']),
				fill('Wir haben ein _____ Wohnzimmer mit zwei Sofas. (groß)', ['großes', 'grosses']),
				spot('Das Schlafzimmer ist sehr [kleines].', 'klein', 'Nach „sein" hat das Adjektiv keine Endung: Das Zimmer ist klein. Vor dem Nomen hat es eine: ein kleines Zimmer.'),
				isFalse('„Ich wohne im ersten Stock" bedeutet: My flat is at street level.', '„Ich wohne im ersten Stock" bedeutet: My flat is one floor up. Unten ist das Erdgeschoss.'),
				fill('Ich suche eine _____ mit Balkon, aber München ist teuer! (flat)', 'Wohnung')
			]
		}
	]
});
