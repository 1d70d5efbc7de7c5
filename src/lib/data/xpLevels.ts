// The levels that a learner climbs by earning XP.
import { byLanguage, type SevenTexts } from './targetTexts';
import type { TargetLang } from './types';

export interface XpLevel {
	level: number;
	/**
	 * Comes from the medal that three neighbouring levels share, as does the color: level 4 is at
	 * place 3, and 3 / 3 picks the medal at place 1, silver.
	 */
	icon: string;
	/** The total XP at which the level begins. */
	xpRequired: number;
	color: string;
	name: Record<TargetLang, string>;
}

export interface LevelProgress {
	current: XpLevel;
	/** Null at the highest level. */
	next: XpLevel | null;
	/** Share of the way to the next level, 0 to 1. */
	progress: number;
	/**
	 * XP still missing until the next level begins, 0 at the highest level.
	 */
	xpToNext: number;
}

/** Three levels each. */
const MEDALS = [
	{ icon: '🥉', color: '#CD7F32' },
	{ icon: '🥈', color: '#C0C0C0' },
	{ icon: '🥇', color: '#FFD700' },
	{ icon: '💎', color: '#00B4D8' },
	{ icon: '👑', color: '#9B59B6' }
];

// prettier-ignore
const NAMES: [xpRequired: number, names: SevenTexts][] = [
	[0, ['Neuling', 'Newbie', 'Novato', 'Novice', 'Novato', 'Novizio', '初心者']],
	[50, ['Anfänger', 'Beginner', 'Principiante', 'Débutant', 'Iniciante', 'Principiante', 'ビギナー']],
	[150, ['Lerner', 'Learner', 'Aprendiz', 'Apprenant', 'Aprendiz', 'Apprendista', '学習者']],
	[300, ['Entdecker', 'Explorer', 'Explorador', 'Explorateur', 'Explorador', 'Esploratore', '探検家']],
	[500, ['Abenteurer', 'Adventurer', 'Aventurero', 'Aventurier', 'Aventureiro', 'Avventuriero', '冒険者']],
	[750, ['Student', 'Scholar', 'Erudito', 'Érudit', 'Erudito', 'Studioso', '学者']],
	[1100, ['Kenner', 'Adept', 'Adepto', 'Adepte', 'Adepto', 'Esperto', '熟練者']],
	[1500, ['Profi', 'Expert', 'Experto', 'Expert', 'Especialista', 'Professionista', 'エキスパート']],
	[2000, ['Virtuose', 'Virtuoso', 'Virtuoso', 'Virtuose', 'Virtuoso', 'Virtuoso', 'ヴィルトゥオーソ']],
	[2750, ['Meister', 'Master', 'Maestro', 'Maître', 'Mestre', 'Maestro', 'マスター']],
	[3500, ['Großmeister', 'Grand Master', 'Gran Maestro', 'Grand Maître', 'Grão-Mestre', 'Gran Maestro', 'グランドマスター']],
	[4500, ['Champion', 'Champion', 'Campeón', 'Champion', 'Campeão', 'Campione', 'チャンピオン']],
	[6000, ['Elite', 'Elite', 'Élite', 'Élite', 'Elite', 'Élite', 'エリート']],
	[8000, ['Legende', 'Legend', 'Leyenda', 'Légende', 'Lenda', 'Leggenda', 'レジェンド']],
	[10_000, ['Mythisch', 'Mythic', 'Mítico', 'Mythique', 'Mítico', 'Mitico', 'ミシック']]
];

/** In ascending order of `xpRequired`. */
export const XP_LEVELS: readonly XpLevel[] = NAMES.map(([xpRequired, names], i) => ({
	level: i + 1,
	...MEDALS[Math.floor(i / 3)],
	xpRequired,
	name: byLanguage(names)
}));

/**
 * Searches from the top down for the highest threshold already reached, so a total exactly on a
 * threshold has that level. With 320 XP the thresholds 500 and above fail and 300 holds, which
 * gives level 4. The search relies on the ascending order of the list. A negative total or NaN
 * reaches no threshold and gets the first level.
 */
export function getLevelForXP(totalXP: number): XpLevel {
	return XP_LEVELS.findLast(({ xpRequired }) => totalXP >= xpRequired) ?? XP_LEVELS[0];
}

export function getLevelProgress(totalXP: number): LevelProgress {
	const current = getLevelForXP(totalXP);
	// Levels are counted from 1, places in the list from 0.
	const next = XP_LEVELS[current.level] ?? null;
	// From 10,000 XP on there is no threshold left to measure against, so the bar counts as full
	// and the division below is not reached.
	if (!next) return { current, next, progress: 1, xpToNext: 0 };
	// Measured from the start of the current level, not from 0: 400 XP lies between 300 and 500,
	// so (400 - 300) / (500 - 300) = 0.5. The divisor can't be 0 because no two levels share a
	// threshold.
	const progress = (totalXP - current.xpRequired) / (next.xpRequired - current.xpRequired);
	return { current, next, progress: Math.min(progress, 1), xpToNext: next.xpRequired - totalXP };
}
