import { expect, it } from 'vitest';
import english from './en';

type Texts = { [key: string]: string | Texts };

const tables = import.meta.glob<Texts>('./??.ts', { eager: true, import: 'default' });

const flatten = (table: Texts, path = ''): [string, string][] =>
	Object.entries(table).flatMap(([key, value]) =>
		typeof value === 'string' ? [[path + key, value] as [string, string]] : flatten(value, `${path}${key}.`)
	);

const placeholders = (text: string) => [...new Set(text.match(/\{\w+\}/g))].sort().join(' ');
const names = ['Skolvana', 'Herr Tolmin'];

const master = new Map(flatten(english));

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
	const german = new Map(flatten(tables['./de.ts']));
	expect([...master.keys()].filter((key) => !german.has(key))).toEqual([]);
});

it('French signs never begin a line', () => {
	expect(flatten(tables['./fr.ts']).filter(([, text]) => / [!?;:»%]/.test(text))).toEqual([]);
});
