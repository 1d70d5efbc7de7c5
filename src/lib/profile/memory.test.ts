/*
 * Pins the edges at which a topic's tone changes, 50 and 80.
 */
import { expect, it } from 'vitest';
import { topicTone } from './memory';

it('colours topics by their accuracy', () => {
	expect([49, 50, 79, 80].map(topicTone)).toEqual(['error', 'warning', 'warning', 'success']);
});
