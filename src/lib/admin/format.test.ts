/*
 * Checks the wording of ages, costs and token counts around the values where the format switches,
 * with the clock frozen for the ages.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { formatAgo, formatCost, formatTokens } from './format';

afterEach(() => void vi.useRealTimers());

test.each([
	[-1, 'gerade eben'],
	[59, 'gerade eben'],
	[60, 'vor 1m'],
	[3599, 'vor 59m'],
	[3600, 'vor 1h'],
	[86_399, 'vor 23h'],
	[86_400, 'vor 1d'],
	[200_000, 'vor 2d']
])('%i seconds ago: %s', (seconds, text) => {
	// The 900 ms make the rounding matter: if the clock were rounded to the nearest second, 59
	// would become 60 and read "vor 1m".
	const now = Date.parse('2026-03-06T12:00:00.900Z');
	vi.useFakeTimers({ toFake: ['Date'], now });
	expect(formatAgo(Math.floor(now / 1000) - seconds)).toBe(text);
});

test.each([
	[formatCost, 0, '-'],
	[formatCost, 0.0004, '$0.400m'],
	[formatCost, 0.00012345, '$0.123m'],
	[formatCost, 0.000999, '$0.999m'],
	[formatCost, 0.001, '$0.0010'],
	[formatCost, 0.00125, '$0.0013'],
	[formatCost, 1.5, '$1.5000'],
	[formatTokens, 499, '0k'],
	[formatTokens, 500, '1k'],
	[formatTokens, 1500, '2k']
])('%o of %d is %s', (format, value, text) => {
	expect(format(value)).toBe(text);
});
