// @vitest-environment jsdom
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { newCard, type ReviewCard } from './srsRules';

/**
 * The clock stands still here and moves only when a test advances it, so times and due dates are
 * exact.
 */
const NOW = Date.parse('2026-03-05T10:00:00.000Z');
const ask = (n: number) => ({ id: `q${n}`, type: 'true-false', topic: 'Artikel', level: 'A1' }) as const;
const stored = (key: string) => JSON.parse(localStorage.getItem(key) ?? 'null');

/** The store as it is after a start of the app. */
async function startStore() {
	// Each call gives a store with empty memory over the same `localStorage`. Two of them in one
	// test stand for two windows.
	vi.resetModules();
	return (await import('./srs.svelte')).srsStore;
}

beforeEach(() => {
	localStorage.clear();
	vi.useFakeTimers({ now: NOW });
});
afterEach(() => vi.useRealTimers());

describe('srsStore', () => {
	it('remembers an answer across a start', async () => {
		const store = await startStore();
		store.processAnswer(ask(1), true, 2500, 'es', 3, 21, 'true', 'true');
		vi.advanceTimersByTime(1000);
		// Without a topic and a level the answer is filed under `general` and A1. The second that
		// has passed gives it a later time than the first answer.
		store.processAnswer({ id: 'q2', type: 'reorder' }, false, 9000, 'es', 0, 0, '__idk__', ['a', 'b']);

		const next = await startStore();
		// Nothing has been loaded yet, so there are no cards, and the average ease of none is 2.5.
		expect(next.getStats()).toMatchObject({ totalCards: 0, averageEase: 2.5 });
		expect(next.getSuggestedLevel('es')).toBe('A1');
		next.init();
		expect([...next.cards.keys()]).toEqual(['Artikel::true-false::q1', 'general::reorder::q2']);
		expect(next.getHistory({ targetLanguage: 'es' })).toMatchObject([
			{ questionId: 'q2', correct: false, correctAnswer: ['a', 'b'], level: 'A1', xpEarned: 0 },
			{ questionId: 'q1', cardId: 'Artikel::true-false::q1', comboAtTime: 3, xpEarned: 21, timeMs: 2500 }
		]);
		// This is the very moment of the second answer, so the limit includes it and leaves out
		// the one a second earlier.
		expect(next.getHistory({ since: '2026-03-05T10:00:01.000Z' })).toHaveLength(1);
		expect(next.getHistory({ limit: 1 })).toMatchObject([{ questionId: 'q2' }]);
		expect(next.getTopicDifficulties('es').map(({ topic }) => topic)).toEqual(['Artikel', 'general']);
		expect(next.getTopicDifficulties('de')).toEqual([]);

		next.clearAll();
		expect(localStorage).toHaveLength(0);
		expect(next.getStats().totalCards).toBe(0);
	});

	it('keeps what is sound in a damaged memory', async () => {
		const good = newCard(ask(1), NOW);
		// Only the last entry is sound. The first two aren't objects, the third lacks fields, and
		// the fourth has an unknown stage.
		const damaged = [null, 'x', { id: 'half' }, { ...good, id: 'b', stage: '?' }, good];
		localStorage.setItem('skolvana-srs', JSON.stringify(damaged));
		// One text breaks off and the next is no list. Both have to count as empty without harming
		// the cards.
		localStorage.setItem('skolvana-history', '[{"id":');
		localStorage.setItem('skolvana-difficulty', '{"no":"list"}');
		const store = await startStore();
		store.init();
		expect([...store.cards.keys()]).toEqual([good.id]);

		store.processAnswer(ask(1), true, 2500, 'de', 1, 20, 'true', 'true');
		expect(stored('skolvana-srs')).toHaveLength(1);
		expect(stored('skolvana-history')).toHaveLength(1);
	});

	it('forgets the cards without an answer for longest, and old answers', async () => {
		// All cards are one millisecond younger than q7, which makes it the one to be forgotten.
		const cards = Array.from({ length: 2000 }, (_, n): ReviewCard =>
			newCard(ask(n), NOW + (n === 7 ? 0 : 1))
		);
		const store = await startStore();
		// This answer serves as a pattern for 2000 stored ones that differ only in their id. It
		// also stays in memory, so joining has 2001 answers to cut.
		store.processAnswer(ask(7), true, 2500, 'de', 1, 20, 'true', 'true');
		const [answer] = stored('skolvana-history');
		localStorage.setItem('skolvana-srs', JSON.stringify(cards));
		localStorage.setItem(
			'skolvana-history',
			JSON.stringify(Array.from({ length: 2000 }, (_, id) => ({ ...answer, id: `${id}` })))
		);
		store.init();
		vi.advanceTimersByTime(1000);
		// The new card is the 2001st, so one has to go, and that is q7.
		store.processAnswer(ask(5000), true, 2500, 'de', 1, 20, 'true', 'true');

		const ids = stored('skolvana-srs').map(({ questionId }: ReviewCard) => questionId);
		expect(ids).toHaveLength(2000);
		expect(ids).not.toContain('q7');
		expect(ids.at(-1)).toBe('q5000');
		expect(stored('skolvana-history')).toHaveLength(2000);
		expect(stored('skolvana-history').at(-1).questionId).toBe('q5000');
	});

	it('keeps what two windows have learned', async () => {
		const [first, second] = [await startStore(), await startStore()];
		first.init();
		second.init();
		for (const n of [1, 2, 3]) first.processAnswer(ask(n), true, 2500, 'de', 1, 20, 'true', 'true');
		vi.advanceTimersByTime(1000);
		// The second window has loaded nothing of the three answers. It notices the changed
		// history, joins it and only then counts: q1 is seen twice, and three right answers of
		// four make 75 %.
		second.processAnswer(ask(1), false, 2500, 'de', 0, 0, 'false', 'true');
		expect(stored('skolvana-srs')).toMatchObject([{ totalSeen: 2, lapses: 1 }, {}, {}]);
		expect(stored('skolvana-history')).toHaveLength(4);
		expect(stored('skolvana-difficulty')).toMatchObject([{ totalAttempts: 4, accuracy: 75 }]);
		first.init();
		expect(first.getHistory()[0]).toMatchObject({ correct: false });
	});

	it('goes on when the storage refuses a write', async () => {
		const store = await startStore();
		// Only writing fails, reading still works, as with a full storage.
		const setItem = vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
			throw new DOMException('full', 'QuotaExceededError');
		});
		store.processAnswer(ask(1), true, 2500, 'de', 1, 20, 'true', 'true');
		setItem.mockRestore();
		// The storage is empty, so the answer can come only from this page's memory, which joining
		// must not throw away.
		store.init();
		expect(store.getHistory()).toHaveLength(1);
		// The first right answer sets the card one minute ahead, so it is due after 60,000 ms and
		// not before.
		expect(store.getDueCards('de')).toEqual([]);
		vi.advanceTimersByTime(60_000);
		expect(store.getDueCards('de')).toHaveLength(1);
	});
});
