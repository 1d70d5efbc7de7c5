/*
 * Checks that subpages mark their tab, /vocab falls back to feed and /home marks none.
 */
import { expect, test } from 'vitest';
import { activeTab } from './tabs';

test.each([
	['/home', null],
	['/feed', 'feed'],
	['/chapters/12', 'chapters'],
	['/tutor', 'tutor'],
	['/profile/settings', 'profile'],
	['/vocab', 'feed']
])('%s marks %s', (path, tab) => {
	expect(activeTab(path)).toBe(tab);
});
