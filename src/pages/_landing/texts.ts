// The fixed contents of the landing page. School words are German whatever the interface language.
import type { PhoneCard } from './FloatingPhone.svelte';

/**
 * The field flag holds a symbol for the school topic here, not a country's flag. The words are
 * shown text, unlike the keys in the lists further down, and each chip brings its own colour.
 */
export const HERO_WORD_CHIPS = [
	{ flag: '📖', word: 'Grammatik', color: '#FFD93D' },
	{ flag: '🔢', word: 'Gleichungen', color: '#54A0FF' },
	{ flag: '🧬', word: 'Zellen', color: '#00B894' },
	{ flag: '⚡', word: 'Energie', color: '#FF6348' },
	{ flag: '🏛️', word: 'Epochen', color: '#A29BFE' },
	{ flag: '🌍', word: 'Klima', color: '#FF9FF3' },
	{ flag: '💻', word: 'Algorithmen', color: '#FF6B6B' }
];

/**
 * Question and answer have to fit each other, as nothing here computes them: 3x + 7 = 22 gives 3x
 * = 15, so x = 5. A gap is written as ___ and the answer holds only what fills it.
 */
export const PHONE_CARDS: PhoneCard[] = [
	{ emoji: '🔢', q: 'Was ist 3x + 7 = 22?', a: 'x = 5' },
	{ emoji: '🧬', q: 'Was ist die Mitose?', a: 'Zellteilung' },
	{ emoji: '📖', q: 'Ich ___ Hunger.', a: 'habe' },
	{ emoji: '⚡', q: 'E = m · ?²', a: 'c' },
	{ emoji: '🏛️', q: 'Wann fiel die Mauer?', a: '1989' }
];

/** The texts of a feature stand under "landing.<key>Title" and "landing.<key>Desc". */
export const LANDING_FEATURES = [
	{ key: 'feat1', icon: '📱', gradient: 'violet' },
	{ key: 'feat2', icon: '🔥', gradient: 'orange' },
	{ key: 'feat3', icon: '🤖', gradient: 'blue' },
	{ key: 'feat4', icon: '📚', gradient: 'emerald' },
	{ key: 'feat5', icon: '🎓', gradient: 'amber' },
	{ key: 'feat6', icon: '🌍', gradient: 'pink' }
] as const;

/** Keys of the group "landing". */
export const TESTIMONIALS = [
	{ text: 'proof1', author: 'proof1Author', stars: 5 },
	{ text: 'proof2', author: 'proof2Author', stars: 5 },
	{ text: 'proof3', author: 'proof3Author', stars: 5 }
];

/**
 * The names are German display text, not subject keys: onboarding uses "mathe" where this list has
 * "Mathe". Modern languages carry a flag as their icon, the other subjects a symbol.
 */
export const SCHOOL_SUBJECT_CHIPS = [
	{ icon: '🧮', name: 'Mathe' },
	{ icon: '📝', name: 'Deutsch' },
	{ icon: '🔬', name: 'Biologie' },
	{ icon: '⚗️', name: 'Chemie' },
	{ icon: '⚡', name: 'Physik' },
	{ icon: '🌍', name: 'Geschichte' },
	{ icon: '🗺️', name: 'Erdkunde' },
	{ icon: '💻', name: 'Informatik' },
	{ icon: '🎵', name: 'Musik' },
	{ icon: '🎨', name: 'Kunst' },
	{ icon: '🏃', name: 'Sport' },
	{ icon: '☮️', name: 'Ethik' },
	{ icon: '✝️', name: 'Religion' },
	{ icon: '🇬🇧', name: 'Englisch' },
	{ icon: '🇫🇷', name: 'Französisch' },
	{ icon: '🇪🇸', name: 'Spanisch' },
	{ icon: '🏛️', name: 'Latein' }
];
