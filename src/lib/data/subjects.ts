import type { SubjectKey } from './types';

/** Sign and colour of each school subject. The name is the text "subjects.<key>". */
export const SUBJECT_STYLES: Record<SubjectKey, { icon: string; color: string }> = {
	deutsch: { icon: '📖', color: '#6C5CE7' },
	geschichte: { icon: '🏛️', color: '#D35400' },
	biologie: { icon: '🧬', color: '#00B894' },
	ethik: { icon: '🧘', color: '#9B59B6' },
	mathe: { icon: '🔢', color: '#0984E3' },
	englisch: { icon: '🇬🇧', color: '#E84393' },
	erdkunde: { icon: '🌍', color: '#27AE60' },
	informatik: { icon: '💻', color: '#E17055' },
	musik: { icon: '🎵', color: '#F39C12' },
	physik: { icon: '⚡', color: '#00CEC9' },
	kunst: { icon: '🎨', color: '#E056A0' },
	franzoesisch: { icon: '🇫🇷', color: '#A29BFE' },
	spanisch: { icon: '🇪🇸', color: '#FDCB6E' },
	politik: { icon: '🗳️', color: '#2C3E50' },
	religion: { icon: '🕊️', color: '#8E44AD' },
	latein: { icon: '📜', color: '#C0392B' },
	lernen: { icon: '🧠', color: '#16A085' },
	sport: { icon: '🏅', color: '#E67E22' }
};
