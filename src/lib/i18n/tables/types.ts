import type appTexts from './app/en';
import type texts from './en';

type Translated<Texts> = {
	[Key in keyof Texts]?: Texts[Key] extends string ? string : Translated<Texts[Key]>;
};

/** The texts of one interface language. A key that a table lacks shows in English. */
export type UiStringTable = Translated<typeof texts & typeof appTexts>;
