/*
 * Checks the translation tables against the English one, which is made of the general and the app
 * texts merged under dotted keys. The tables found on disk are flattened to the same kind of keys
 * and compared text by text. Two further tests hold for German and French alone.
 */
import { expect, it } from 'vitest';
import appTexts from './app/en';
import texts from './en';

type Texts = { [key: string]: string | Texts };

/**
 * The two question marks match names of two characters, so `de.ts` is taken and `types.ts` is not.
 */
const tables = import.meta.glob<Texts>('./**/??.ts', { eager: true, import: 'default' });

const flatten = (table: Texts, path = ''): [string, string][] =>
	Object.entries(table).flatMap(([key, value]) =>
		typeof value === 'string' ? [[path + key, value] as [string, string]] : flatten(value, `${path}${key}.`)
	);

/**
 * Sorted and without repeats, so a translation may reorder its placeholders or use one twice.
 */
const placeholders = (text: string) => [...new Set(text.match(/\{\w+\}/g))].sort().join(' ');
const names = ['Skolvana', 'Herr Tolmin'];

const master = new Map([...flatten(texts), ...flatten(appTexts)]);

it.each(Object.keys(tables))('%s fits the English table', (file) => {
	const faults = flatten(tables[file]).flatMap(([key, text]) => {
		const original = master.get(key);
		if (original === undefined) return [`${key}: unknown key`];
		if (text.trim() === '' || /[\r\n]/.test(text)) return [`${key}: empty or more than one line`];
		if (placeholders(text) !== placeholders(original)) return [`${key}: needs ${placeholders(original)}`];
		const lost = names.filter((name) => original.includes(name) && !text.includes(name));
		return lost.map((name) => `${key}: ${name} keeps its name`);
	});
	expect(faults).toEqual([]);
});

it('German has every text', () => {
	const german = new Map([...flatten(tables['./de.ts']), ...flatten(tables['./app/de.ts'])]);
	expect([...master.keys()].filter((key) => !german.has(key))).toEqual([]);
});

it('French signs never begin a line', () => {
	const texts = [...flatten(tables['./fr.ts']), ...flatten(tables['./app/fr.ts'])];
	// Only a plain space is a fault here; a no-break space before the sign passes.
	expect(texts.filter(([, text]) => / [!?;:»%]/.test(text))).toEqual([]);
});
