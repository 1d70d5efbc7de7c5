import { expect, it } from 'vitest';
import { answerSeconds, topicTone } from './memory';

it('colours topics by their accuracy', () => {
	expect([49, 50, 79, 80].map(topicTone)).toEqual(['error', 'warning', 'warning', 'success']);
});

it('rounds times to tenths of a second', () => {
	expect([1234, 800, 1150, 12_000].map(answerSeconds)).toEqual(['1.2s', '0.8s', '1.2s', '12.0s']);
});
