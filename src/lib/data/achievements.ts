// What learners can achieve, and when they have.
import { byLanguage, type SevenTexts } from './targetTexts';
import { CEFR_LEVELS, type CefrLevel, type TargetLang } from './types';

/**
 * ACHIEVEMENT_CATEGORIES is a Record over these keys, so a key added here doesn't compile until it
 * has an entry there.
 */
export type AchievementCategoryKey = 'learning' | 'chapters' | 'streaks' | 'vocabulary' | 'excellence' | 'xp';

export interface AchievementCategory {
	icon: string;
	label: Record<TargetLang, string>;
}

/**
 * Says what has to be reached, not whether it has been: that comes anew from check each time, and
 * so depends on the figures handed in.
 */
export interface Achievement {
	/**
	 * For those made by reach it consists of figure and threshold, such as "completedLessons-10",
	 * so changing either gives the achievement another id. Two calls with the same figure and
	 * number would share one.
	 */
	id: string;
	icon: string;
	title: Record<TargetLang, string>;
	description: Record<TargetLang, string>;
	/**
	 * reach takes it from FIGURES, so achievements about the same figure stand in the same
	 * category.
	 */
	category: AchievementCategoryKey;
	/** Veiled until it is unlocked. */
	secret?: boolean;
	/**
	 * True from the threshold upwards: 12 completed lessons unlock the achievement for 10. Every
	 * threshold is at least 1, so a figure that was filled in as 0 gives false. To a caller with
	 * only some of the figures, false therefore doesn't mean that the learner hasn't got there.
	 */
	check: (stats: AchievementStats) => boolean;
}

/** Whoever asks fills in the figures at hand and 0 for the others. */
export interface AchievementStats {
	completedLessons: number;
	completedChapters: number;
	/**
	 * Asked at 1000, 5000 and 10,000. With 6000 the first two are unlocked and the secret third is
	 * still veiled.
	 */
	totalXP: number;
	todayXP: number;
	/**
	 * The achievements go by longestStreak instead, for this one can fall, and what it had
	 * unlocked would be locked again.
	 */
	streak: number;
	/**
	 * A value of 7 unlocks the achievements for 3 and 7 days, but not the one for 30.
	 */
	longestStreak: number;
	wordsLearned: number;
	/** Average of the lessons, whole percent. */
	accuracy: number;
	totalStars: number;
	/**
	 * There is no 0 for a level. A caller who doesn't have it must still name one, and from A2
	 * upwards that unlocks "level-A2".
	 */
	level: CefrLevel;
	perfectLessons: number;
	feedAnswered: number;
	tutorMessages: number;
}

/**
 * Only the position ties a text to its language: German, English, Spanish, French, Portuguese,
 * Italian, Japanese. The compiler can't notice two that are swapped, since all are strings.
 */
const category = (icon: string, ...label: SevenTexts): AchievementCategory => ({
	icon,
	label: byLanguage(label)
});

/** In the order in which the profile shows them. */
// prettier-ignore
export const ACHIEVEMENT_CATEGORIES: Record<AchievementCategoryKey, AchievementCategory> = {
	learning: category('📚', 'Lernen', 'Learning', 'Aprendizaje', 'Apprentissage', 'Aprendizado', 'Apprendimento', '学習'),
	chapters: category('🏆', 'Kapitel', 'Chapters', 'Capítulos', 'Chapitres', 'Capítulos', 'Capitoli', 'チャプター'),
	streaks: category('🔥', 'Streaks', 'Streaks', 'Rachas', 'Séries', 'Sequências', 'Serie', 'ストリーク'),
	vocabulary: category('📝', 'Vokabeln', 'Vocabulary', 'Vocabulario', 'Vocabulaire', 'Vocabulário', 'Vocabolario', '語彙'),
	excellence: category('⭐', 'Exzellenz', 'Excellence', 'Excelencia', 'Excellence', 'Excelência', 'Eccellenza', '優秀'),
	xp: category('💎', 'Erfahrung', 'Experience', 'Experiencia', 'Expérience', 'Experiência', 'Esperienza', '経験')
};

/**
 * The figures that achievements are about, and the task for reaching {n}. Only figures that never fall, or an
 * achievement could be lost again.
 */
// prettier-ignore
const FIGURES = {
	completedLessons: { category: 'learning', task: ['Schließe {n} Lektionen ab.', 'Complete {n} lessons.', 'Completa {n} lecciones.', 'Termine {n} leçons.', 'Conclua {n} lições.', 'Completa {n} lezioni.', 'レッスンを{n}回終えよう。'] },
	feedAnswered: { category: 'learning', task: ['Beantworte {n} Übungsfragen.', 'Answer {n} practice questions.', 'Responde a {n} preguntas de práctica.', 'Réponds à {n} questions d’entraînement.', 'Responda a {n} perguntas de prática.', 'Rispondi a {n} domande di pratica.', '練習問題に{n}問答えよう。'] },
	completedChapters: { category: 'chapters', task: ['Schließe {n} Kapitel ab.', 'Complete {n} chapters.', 'Completa {n} capítulos.', 'Termine {n} chapitres.', 'Conclua {n} capítulos.', 'Completa {n} capitoli.', 'チャプターを{n}個終えよう。'] },
	longestStreak: { category: 'streaks', task: ['Lerne {n} Tage in Folge.', 'Learn {n} days in a row.', 'Aprende {n} días seguidos.', 'Apprends {n} jours de suite.', 'Aprenda {n} dias seguidos.', 'Impara per {n} giorni di fila.', '{n}日続けて学ぼう。'] },
	wordsLearned: { category: 'vocabulary', task: ['Lerne {n} Wörter.', 'Learn {n} words.', 'Aprende {n} palabras.', 'Apprends {n} mots.', 'Aprenda {n} palavras.', 'Impara {n} parole.', '単語を{n}語覚えよう。'] },
	totalStars: { category: 'excellence', task: ['Sammle {n} Sterne.', 'Earn {n} stars.', 'Consigue {n} estrellas.', 'Gagne {n} étoiles.', 'Ganhe {n} estrelas.', 'Guadagna {n} stelle.', 'スターを{n}個集めよう。'] },
	totalXP: { category: 'xp', task: ['Sammle {n} XP.', 'Earn {n} XP.', 'Consigue {n} XP.', 'Gagne {n} XP.', 'Ganhe {n} XP.', 'Guadagna {n} XP.', '{n} XPを集めよう。'] }
} satisfies Partial<Record<keyof AchievementStats, { category: AchievementCategoryKey; task: SevenTexts }>>;

/** Unlocked when the figure is at least n. */
function reach(
	figure: keyof typeof FIGURES,
	n: number,
	icon: string,
	title: SevenTexts,
	{ task, secret }: { task?: SevenTexts; secret?: boolean } = {}
): Achievement {
	// Within this function, category is the key from FIGURES and hides the helper of the same name
	// above. The task gets another name because the options may bring a task of their own.
	const { category, task: usualTask } = FIGURES[figure];
	// A task of its own replaces the usual one where the number would read badly: for n = 1,
	// "Complete {n} lessons." gives way to "Complete your first lesson.", which has no {n} to
	// fill.
	const description = byLanguage(task ?? usualTask, n);
	// Keeps figure and n for later, so that callers need to know neither. For totalStars and 50, a
	// learner with 49 stars gets false and one with 50 gets true.
	const check = (stats: AchievementStats) => stats[figure] >= n;
	// The number goes into the id as plain digits: 10_000 becomes "totalXP-10000". Without the
	// option, secret is undefined, which counts as not veiled.
	return { id: `${figure}-${n}`, icon, title: byLanguage(title), description, category, secret, check };
}

/** In the order in which they are announced and listed. Long words say where they may be divided. */
// prettier-ignore
export const ACHIEVEMENTS: readonly Achievement[] = [
	reach('completedLessons', 1, '👣', ['Erster Schritt', 'First step', 'Primer paso', 'Premier pas', 'Primeiro passo', 'Primo passo', 'はじめの一歩'], {
		task: ['Schließe deine erste Lektion ab.', 'Complete your first lesson.', 'Completa tu primera lección.', 'Termine ta première leçon.', 'Conclua a sua primeira lição.', 'Completa la tua prima lezione.', '最初のレッスンを終えよう。']
	}),
	reach('completedLessons', 10, '🚲', ['In Fahrt', 'On a roll', 'A buen ritmo', 'Sur ta lancée', 'No embalo', 'A buon ritmo', '波に乗って']),
	reach('completedLessons', 50, '🚂', ['Nicht zu bremsen', 'Unstop\u00ADpable', 'Imparable', 'Rien ne t’arrête', 'Imparável', 'Inarre\u00ADstabile', '止まらない勢い']),
	reach('feedAnswered', 100, '⚡', ['Blitz\u00ADgescheit', 'Quick mind', 'Mente rápida', 'Esprit vif', 'Mente rápida', 'Mente veloce', 'ひらめき']),
	reach('feedAnswered', 1000, '🧠', ['Wissens\u00ADdurst', 'Thirst for knowl\u00ADedge', 'Sed de saber', 'Soif d’appren\u00ADdre', 'Sede de saber', 'Sete di sapere', '知識欲']),

	reach('completedChapters', 1, '📗', ['Erstes Kapitel', 'First chapter', 'Primer capítulo', 'Premier chapitre', 'Primeiro capítulo', 'Primo capitolo', '最初のチャプター'], {
		task: ['Schließe ein ganzes Kapitel ab.', 'Complete a whole chapter.', 'Completa un capítulo entero.', 'Termine un chapitre entier.', 'Conclua um capítulo inteiro.', 'Completa un capitolo intero.', 'チャプターを一つ終えよう。']
	}),
	reach('completedChapters', 5, '🧭', ['Auf Reisen', 'On the road', 'De viaje', 'En voyage', 'De viagem', 'In viaggio', '旅の途中']),
	reach('completedChapters', 20, '🏔️', ['Gipfelblick', 'Summit view', 'Vista desde la cima', 'Vue du sommet', 'Vista do topo', 'Vista dalla vetta', '頂上の眺め']),

	reach('longestStreak', 3, '🔥', ['Warm\u00ADgelaufen', 'Warmed up', 'En calor', 'Bien en jambes', 'No aqueci\u00ADmento', 'Riscal\u00ADdamento', 'ウォームアップ']),
	reach('longestStreak', 7, '🗓️', ['Ganze Woche', 'Full week', 'Semana completa', 'Semaine complète', 'Semana completa', 'Settimana piena', 'まる一週間']),
	reach('longestStreak', 30, '🌙', ['Ganzer Monat', 'Full month', 'Mes completo', 'Mois complet', 'Mês completo', 'Mese intero', 'まる一か月']),
	reach('longestStreak', 100, '💯', ['Hundert Tage', 'Hundred days', 'Cien días', 'Cent jours', 'Cem dias', 'Cento giorni', '百日の記録']),

	reach('wordsLearned', 50, '🌱', ['Wortsaat', 'Word seeds', 'Semillas de palabras', 'Graines de mots', 'Sementes de palavras', 'Semi di parole', '言葉の芽']),
	reach('wordsLearned', 100, '🌿', ['Wort\u00ADgarten', 'Word garden', 'Jardín de palabras', 'Jardin de mots', 'Jardim de palavras', 'Giardino di parole', '言葉の庭']),
	reach('wordsLearned', 500, '🌳', ['Wörter\u00ADwald', 'Word forest', 'Bosque de palabras', 'Forêt de mots', 'Floresta de palavras', 'Bosco di parole', '言葉の森']),

	reach('totalStars', 10, '🌠', ['Stern\u00ADschnuppe', 'Shooting star', 'Estrella fugaz', 'Étoile filante', 'Estrela cadente', 'Stella cadente', '流れ星']),
	reach('totalStars', 50, '🌌', ['Sternen\u00ADhimmel', 'Starry sky', 'Cielo estrellado', 'Ciel étoilé', 'Céu estrelado', 'Cielo stellato', '満天の星']),
	{
		id: 'level-A2',
		icon: '🪜',
		title: byLanguage(['Eine Stufe höher', 'One step up', 'Un peldaño más', 'Un cran plus haut', 'Um degrau acima', 'Un gradino più su', '一段上へ']),
		description: byLanguage(['Erreiche das Niveau A2.', 'Reach level A2.', 'Alcanza el nivel A2.', 'Atteins le niveau A2.', 'Alcance o nível A2.', 'Raggiungi il livello A2.', 'A2レベルに到達しよう。']),
		category: 'excellence',
		// Levels are strings, so their places in CEFR_LEVELS are compared. This needs the list to
		// run from the lowest level to the highest: then A2 itself passes and so does each level
		// after it. A level that isn't in the list would get -1 and fail.
		check: ({ level }) => CEFR_LEVELS.indexOf(level) >= CEFR_LEVELS.indexOf('A2')
	},

	reach('totalXP', 1000, '💎', ['Roh\u00ADdiamant', 'Rough diamond', 'Diamante en bruto', 'Diamant brut', 'Diamante bruto', 'Diamante grezzo', 'ダイヤの原石']),
	reach('totalXP', 5000, '🚀', ['Volle Kraft', 'Full power', 'A toda máquina', 'Pleine puissance', 'Força total', 'A tutta forza', 'フルパワー']),
	reach('totalXP', 10_000, '🐉', ['Drachenschatz', 'Dragon’s hoard', 'Tesoro del dragón', 'Trésor du dragon', 'Tesouro do dragão', 'Tesoro del drago', '竜の宝'], { secret: true })
];
