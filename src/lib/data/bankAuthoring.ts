// How the authors of the question banks write: the calls of course authors, and ids that never change.
import { choose } from './authoring';
import { CEFR_LEVELS, type CefrLevel, type Exercise, type TargetLang } from './types';

export { choose, fill, isFalse, isTrue, order, spot } from './authoring';

type Question = ReturnType<typeof choose>;
export type QuestionBank = Partial<Record<CefrLevel, readonly Question[]>>;

/**
 * The four banks of a language. A question's id is made of language, bank, level and place within the level, so
 * that the practice memory knows it again after a restart: new questions go to the end of their level.
 */
export function questionBanks(
	language: TargetLang,
	banks: readonly [QuestionBank, QuestionBank, QuestionBank, QuestionBank]
): Exercise[][] {
	return banks.map((bank, i) => {
		const name = language === 'fr' && i === 2 ? 'm' : i + 1;
		return CEFR_LEVELS.flatMap((level) =>
			(bank[level] ?? []).map((question, place) => {
				const id = `${language}-${name}-${level.toLowerCase()}-${place + 1}`;
				return { id, level, ...question } as Exercise;
			})
		);
	});
}
