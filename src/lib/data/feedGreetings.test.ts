import { expect, it } from 'vitest';
import { dayBandOf, FEED_GREETINGS } from './feedGreetings';

it('knows the time of day', () => {
	const bands = Array.from({ length: 24 }, (_, hour) => dayBandOf(hour)[0]).join('');
	expect(bands).toBe('nnnnnmmmmmmmmaaaaeeeeenn');
	expect([dayBandOf(9), dayBandOf(10)]).toEqual(['morning', 'midday']);
});

it('has four greetings for the morning and three for every other time, all with an emoji', () => {
	for (const bands of Object.values(FEED_GREETINGS)) {
		expect(Object.values(bands).map((greetings) => new Set(greetings).size)).toEqual([4, 3, 3, 3, 3]);
		const plain = Object.values(bands)
			.flat()
			.filter((text) => !/\p{Extended_Pictographic}/u.test(text));
		expect(plain).toEqual([]);
	}
});
