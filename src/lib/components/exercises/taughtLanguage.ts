// The language of words, sentences and options, for the voices of screen readers. The page that shows exercises
// hands it down; without it the texts carry no `lang` of their own.
import { getContext, setContext } from 'svelte';

const key = Symbol('taught language');

/** A function, since the page can move on to another course. */
export const provideTaughtLanguage = (language: () => string | undefined): void => {
	setContext(key, language);
};

export const taughtLanguage = (): (() => string | undefined) => getContext(key) ?? (() => undefined);
