/*
 * Checks how `formatSeconds` rounds, with ties such as 1150 going up to "1.2s".
 */
import { expect, it } from 'vitest';
import { formatSeconds } from './numbers';

it('rounds times to tenths of a second', () => {
	const texts = ['1.2s', '0.8s', '1.2s', '1.3s', '12.0s'];
	expect([1234, 800, 1150, 1250, 12_000].map(formatSeconds)).toEqual(texts);
});
