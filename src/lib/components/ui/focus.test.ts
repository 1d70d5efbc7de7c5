// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from 'vitest';
import { holdFocus, isWindowOpen } from './focus';

// jsdom lays nothing out: here whatever stands in a hidden part of the page has no place on screen.
Element.prototype.getClientRects = function () {
	// closest() begins with the element itself, so this covers both the hidden button and anything
	// inside a hidden parent.
	return (this.closest('[hidden]') ? [] : [new DOMRect()]) as unknown as DOMRectList;
};

const get = (id: string) => document.getElementById(id)!;
/**
 * The body has no id, so "BODY" means that nothing in particular has the focus.
 */
const focused = () => document.activeElement?.id || document.activeElement?.tagName;

/**
 * A scripted Tab doesn't move the focus in jsdom, so any move comes from holdFocus. The event is
 * cancelable so that defaultPrevented tells whether the key was taken over.
 */
function press(key: string, shiftKey = false) {
	const event = new KeyboardEvent('keydown', { key, shiftKey, bubbles: true, cancelable: true });
	document.activeElement!.dispatchEvent(event);
	return event;
}

beforeEach(() => {
	// The disabled and the hidden button must be passed over, which leaves "first" and "last" as
	// the ends. The tabindex of -1 lets a script focus the window itself.
	document.body.innerHTML = `
		<button id="opener"></button>
		<div id="place">
			<div id="window" tabindex="-1">
				<button id="first"></button><button disabled></button><input id="last" /><button hidden></button>
			</div>
		</div>`;
	get('opener').focus();
});

test('an open window takes the focus, holds it, and gives it back', () => {
	// release is declared one line further down. That works because close runs later, on Escape.
	const close = vi.fn(() => release());
	const release = holdFocus(get('window'), close);
	expect(focused()).toBe('window');

	// Backwards from the window itself wraps to the last usable element, and Tab from there wraps
	// to the first.
	press('Tab', true);
	expect(focused()).toBe('last');
	press('Tab');
	expect(focused()).toBe('first');
	// The browser's own step stays inside.
	expect(press('Tab').defaultPrevented).toBe(false);

	// Removing the focused element drops the focus to the body. Keys pressed there must still be
	// caught, or Tab would wander into the page behind.
	get('first').remove();
	expect(focused()).toBe('BODY');
	press('Tab');
	expect(focused()).toBe('last');

	press('Escape');
	expect(close).toHaveBeenCalledOnce();
	expect(focused()).toBe('opener');
	// After the release Escape has no effect any more, so the count stays at one.
	press('Escape');
	expect(close).toHaveBeenCalledOnce();
});

test('a window that is not displayed leaves the page alone', () => {
	get('window').ariaModal = 'true';
	expect(isWindowOpen()).toBe(true);
	// The parent is hidden, not the window, so the check has to look at what is displayed and not
	// at the window's own attribute.
	get('place').hidden = true;
	expect(isWindowOpen()).toBe(false);
	const close = vi.fn();
	const release = holdFocus(get('window'), close);
	expect(focused()).toBe('opener');
	expect(press('Tab').defaultPrevented).toBe(false);
	expect(press('Escape').defaultPrevented).toBe(false);
	expect(close).not.toHaveBeenCalled();
	// Takes the focus off the opener first; otherwise a release that wrongly moved it there would
	// go unnoticed.
	get('opener').blur();
	release();
	expect(focused()).toBe('BODY');
});

test('of two windows, Escape closes the one opened last', () => {
	document.body.insertAdjacentHTML('beforeend', '<div id="second" tabindex="-1"></div>');
	const closeFirst = vi.fn();
	const closeSecond = vi.fn(() => release());
	holdFocus(get('window'), closeFirst);
	const release = holdFocus(get('second'), closeSecond);
	press('Escape');
	expect(closeSecond).toHaveBeenCalledOnce();
	expect(closeFirst).not.toHaveBeenCalled();
	// The focus returns to where it was when the second window opened, which is the first window
	// and not the opener.
	expect(focused()).toBe('window');
});
