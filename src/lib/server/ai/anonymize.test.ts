import { expect, test } from 'vitest';
import { anonymize } from './anonymize';

test.each([
	['Schreib an ana.lópez+x@mail.example.com!', 'Schreib an [email]!'],
	['Siehe https://example.com/u/ana?id=1 und www.ana.de', 'Siehe [url] und [url]'],
	[
		'Ruf an: 0151 2345678 oder +49 (30) 123-4567 oder (030) 123456.',
		'Ruf an: [phone] oder [phone] oder [phone].'
	],
	['Ich wohne in der Lindenstraße 12a, 10969 Berlin.', 'Ich wohne in der [address].'],
	["J'habite 12 rue de la Paix, 75002 Paris.", "J'habite [address]."],
	['I live at 221 Baker Street, London NW1 6XE.', 'I live at [address].'],
	['Lindenstraße 12\n10969 Berlin\n\nLiebe Oma,', '[address]\n\nLiebe Oma,'],
	['221 Baker Street\nLondon\nNW1 6XE\nDear Sir,', '[address]\nDear Sir,'],
	['Mein Konto: DE89 3704 0044 0532 0130 00, Karte 4111-1111-1111-1111', 'Mein Konto: [bank], Karte [bank]'],
	['Folge @ana_liest', 'Folge [handle]'],
	['Hallo, ich heiße Ana María López und bin müde.', 'Hallo, ich heiße [name] und bin müde.'],
	[
		'My name is ana. Me llamo Ana. 我叫小明。私の名前はアナです。',
		'My name is [name]. Me llamo [name]. 我叫[name]。私の名前は[name]です。'
	],
	['mein name ist ana und ich bin 12.', 'mein name ist [name] und ich bin 12.'],
	['ICH HEISSE ANA UND BIN 12.', 'ICH HEISSE [name] UND BIN 12.'],
	['Meine Schwester Lena und my brother Tom', 'Meine Schwester [name] und my brother [name]'],
	['Mein kleiner Bruder Max mag unseren Opa Karl.', 'Mein kleiner Bruder [name] mag unseren Opa [name].'],
	['Meine Schwester heißt Lena Roth und ist 9.', 'Meine Schwester heißt [name] und ist 9.'],
	["My sister's name is Lena and she sings.", "My sister's name is [name] and she sings."],
	[
		'Mi hermana se llama Rosa, mon frère s’appelle Paul.',
		'Mi hermana se llama [name], mon frère s’appelle [name].'
	]
])('%s', (text, anonymous) => {
	expect(anonymize(text)).toBe(anonymous);
});

test.each([
	'Von 1914-1918 und 1939–1945 war Krieg; 1789 begann die Revolution.',
	'0,123456789 + 12345678 = 0.5 · 1 000 000 000, also x = 00',
	'Ich bin Lehrer. I am tired. Meine Schwester kocht, mein Bruder liest.',
	'Am 03.10.1990, um 08:15 Uhr, kamen 20 000 Menschen.',
	'Auf dem Weg 12 Kinder, 1848 Männer',
	'Demo auf dem Alexanderplatz 1989\n1990 Wiedervereinigung',
	'Mein großer Bruder kocht, MEINE SCHWESTER SINGT, my dad is called to work. Das heißt Urlaub!'
])('stays: %s', (text) => {
	expect(anonymize(text)).toBe(text);
});
