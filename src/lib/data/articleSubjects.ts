/** Signs by subject. Articles have subjects that the school courses don't have, so the keys are their own. */
export const ARTICLE_SUBJECTS: Record<string, string> = {
	mathe: '📐',
	deutsch: '📝',
	englisch: '🇬🇧',
	geschichte: '🏛️',
	biologie: '🧬',
	physik: '⚛️',
	chemie: '🧪',
	informatik: '💻',
	geographie: '🌍',
	politik: '🏛️',
	wirtschaft: '📊',
	ethik: '🤔',
	philosophie: '💭',
	kunst: '🎨',
	musik: '🎵',
	sport: '⚽',
	franzoesisch: '🇫🇷',
	latein: '🏛️'
};
