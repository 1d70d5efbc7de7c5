/*
 * These tests pin the bounds of the day bands, the number of greetings in each, and the clock text
 * against the platform's own locale formatting.
 */
import { expect, it } from 'vitest';
import { clockText, dayBandOf, FEED_GREETINGS } from './feedGreetings';

it('knows the time of day', () => {
	// Morning and midday both start with "m", so hours 5 to 12 look alike here; the check at 9 and
	// 10 tells them apart.
	const bands = Array.from({ length: 24 }, (_, hour) => dayBandOf(hour)[0]).join('');
	expect(bands).toBe('nnnnnmmmmmmmmaaaaeeeeenn');
	expect([dayBandOf(9), dayBandOf(10)]).toEqual(['morning', 'midday']);
});

it('has four greetings for the morning and three for every other time, all with an emoji', () => {
	for (const bands of Object.values(FEED_GREETINGS)) {
		// The sizes come in the key order of the bands, morning first. A Set drops equal texts, so
		// a repeated greeting fails.
		expect(Object.values(bands).map((greetings) => new Set(greetings).size)).toEqual([4, 3, 3, 3, 3]);
		const plain = Object.values(bands)
			.flat()
			.filter((text) => !/\p{Extended_Pictographic}/u.test(text));
		expect(plain).toEqual([]);
	}
});

it('writes the time as each interface language does', () => {
	// Locale formatting may put a no-break space before AM or PM, where `clockText` writes a plain
	// one.
	const plain = (text: string) => text.replace(/\s/g, ' ');
	for (const [language, locale] of [
		['en', 'en-US'],
		['de', 'de-DE'],
		['pt', 'pt-BR'],
		['ja', 'ja-JP'],
		['ko', 'ko-KR']
	]) {
		// Hours 0 and 12 are the edges of the 12-hour clock.
		for (const hour of [0, 9, 12, 23]) {
			const time = new Date(2026, 1, 3, hour, 5);
			const expected = time.toLocaleTimeString(locale, { hour: '2-digit', minute: '2-digit' });
			expect(plain(clockText(time, language))).toBe(plain(expected));
		}
	}
});
