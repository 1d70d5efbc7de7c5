/*
 * Checks the hours on both sides of each change, 11 and 12, 17 and 18, and the day's first and
 * last.
 */
import { expect, test } from 'vitest';
import { greetingKey } from './greeting';

test('the greeting follows the hour', () => {
	const keys = [0, 11, 12, 17, 18, 23].map((hour) => greetingKey(hour).slice('home.good'.length));
	expect(keys).toEqual(['Morning', 'Morning', 'Day', 'Day', 'Evening', 'Evening']);
});
