// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import { dropSecondTap } from './doubleTap';

// Sends made-up clicks through the real listener and looks at whether they still reach a handler
// on the body. The listener sits on the window in the capture phase, so it runs first and can stop
// them.
test('only the second tap on what the first one has changed is lost', () => {
	const button = (name: string) =>
		document.body.appendChild(Object.assign(document.createElement('button'), { name }));
	const press = vi.fn();
	document.body.addEventListener('click', press);
	addEventListener('click', dropSecondTap, true);
	let now = 1000;
	/** Whether the tap arrives. */
	const tap = (target: Element, pause: number, clientX = 100, detail = 1) => {
		const event = new MouseEvent('click', { bubbles: true, clientX, clientY: 700, detail });
		// An event's own time stamp can't be set, so a property with the test's clock covers it.
		Object.defineProperty(event, 'timeStamp', { value: (now += pause) });
		press.mockClear();
		target.dispatchEvent(event);
		return press.mock.calls.length === 1;
	};

	const toggle = button('toggle');
	expect([tap(toggle, 0), tap(toggle, 100)], 'a control that stays').toEqual([true, true]);
	for (const end of [
		(old: HTMLButtonElement) => old.remove(),
		(old: HTMLButtonElement) => (old.disabled = true)
	]) {
		// The first tap is at x 100: 110 lies within the 24 pixels, 200 does not.
		for (const [why, pause, x, detail, arrives] of [
			['a double tap', 300, 110, 1, false],
			['another place', 100, 200, 1, true],
			['a tap of its own', 500, 100, 1, true],
			['a key', 100, 100, 0, true]
		] as const) {
			const [answer, next] = [button('answer'), button('next')];
			// The module remembers the last tap across rounds; a pause of 1000 exceeds the limit
			// of 350.
			tap(answer, 1000);
			end(answer);
			expect(tap(next, pause, x, detail), why).toBe(arrives);
		}
	}
});
