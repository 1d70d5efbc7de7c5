// The short placement test of the registration: one question for each level.
import type { TargetLang } from '$lib/data/types';
import type { PlacementQuestion } from '$lib/placement/placement';

/**
 * Ordered from easy to hard, because a question gets its level from its place in the list.
 */
const LEVELS = ['A1', 'A2', 'B1', 'B2'] as const;

/** A sentence with a gap, the options as they are shown, and the place of the right one. */
type Row = [q: string, options: string[], correct: number];
/**
 * Pairs each row with the level at the same index: the third row becomes the B1 question. The rows
 * of a language must therefore stay in the order of LEVELS, and a fifth row would get no level at
 * all.
 */
const questions = (...rows: Row[]): PlacementQuestion[] =>
	rows.map(([q, options, correct], index) => ({ q, options, correct, level: LEVELS[index] }));

/**
 * The number at the end of a row is the zero-based index of the right option: in 'Ich ___ müde.' 1
 * stands for 'bin'. It is compared with the index that was tapped, so whoever reorders options
 * must change it too. Each sentence has one gap of three underscores and four different options.
 * Within a language the right places are 0, 1, 2 and 3, once each; German has 1, 2, 0, 3. The
 * record type demands an entry for each target language.
 */
export const PLACEMENT_QUESTIONS: Record<TargetLang, PlacementQuestion[]> = {
	de: questions(
		['Ich ___ müde.', ['bist', 'bin', 'ist', 'sind'], 1],
		['Gestern ___ wir ins Kino gegangen.', ['haben', 'hatten', 'sind', 'werden'], 2],
		['Wenn ich Zeit ___, käme ich mit.', ['hätte', 'habe', 'hatte', 'haben'], 0],
		['Er tut so, als ___ er von nichts.', ['weiß', 'wusste', 'gewusst', 'wüsste'], 3]
	),
	en: questions(
		['She ___ my sister.', ['am', 'are', 'be', 'is'], 3],
		['We ___ to Rome last year.', ['went', 'go', 'gone', 'have gone'], 0],
		['If I ___ you, I would call her.', ['am', 'were', 'be', 'been'], 1],
		[
			'If she had left earlier, she ___ the train.',
			['catches', 'had caught', 'would have caught', 'will catch'],
			2
		]
	),
	es: questions(
		['Nosotros ___ de Madrid.', ['somos', 'sois', 'son', 'es'], 0],
		['Ayer yo ___ una carta.', ['escribo', 'escribiré', 'escribí', 'escribe'], 2],
		['Espero que tú ___ pronto.', ['vienes', 'vengas', 'vendrás', 'venir'], 1],
		['Si hubiera tenido dinero, ___ el piso.', ['compraré', 'compro', 'compré', 'habría comprado'], 3]
	),
	fr: questions(
		['Vous ___ en retard.', ['sommes', 'sont', 'êtes', 'es'], 2],
		['Hier, elle ___ à la mer.', ['va', 'est allée', 'ira', 'a allé'], 1],
		['Il faut que tu ___ tes devoirs.', ['fais', 'feras', 'faire', 'fasses'], 3],
		["Si j'avais su, je ne ___ pas venu.", ['serais', 'suis', 'serai', 'sois'], 0]
	),
	pt: questions(
		['Eles ___ do Brasil.', ['é', 'somos', 'sou', 'são'], 3],
		['Ontem eu ___ uma pizza.', ['como', 'comi', 'comerei', 'coma'], 1],
		['Quero que você ___ comigo.', ['vem', 'virá', 'venha', 'vir'], 2],
		['Se eu tivesse sabido, ___ mais cedo.', ['teria vindo', 'venho', 'virei', 'vim'], 0]
	),
	it: questions(
		['Noi ___ studenti.', ['siete', 'siamo', 'sono', 'sei'], 1],
		['Ieri Anna ___ a casa tardi.', ['è tornata', 'ha tornato', 'torna', 'tornerà'], 0],
		['Voglio che tu ___ qui.', ['rimani', 'rimarrai', 'rimanere', 'rimanga'], 3],
		["Se l'avessi saputo, ti ___ prima.", ['chiamo', 'chiamerò', 'avrei chiamato', 'ho chiamato'], 2]
	),
	ja: questions(
		['わたしは学生___。', ['ます', 'です', 'います', 'あります'], 1],
		['きのう映画を___。', ['見ます', '見ましょう', '見ません', '見ました'], 3],
		['ここで写真をとっては___。', ['いけません', 'なります', 'ください', 'あります'], 0],
		['もっと早く___、間に合ったのに。', ['起きても', '起きるので', '起きれば', '起きるより'], 2]
	)
};
