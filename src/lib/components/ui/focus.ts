// Helps windows to hold the keyboard's focus.

const FOCUSABLE = ['a[href]', 'button', 'input', 'select', 'textarea', '[tabindex]']
	.map((selector) => `${selector}:not(:disabled, [tabindex="-1"])`)
	.join(',');

/** Whether the element has a place on screen: neither it nor anything around it is `display: none`. */
function isDisplayed(element: Element): boolean {
	return element.getClientRects().length > 0;
}

/** Whether a window lies over the page. What is behind it must not take the focus. */
export function isWindowOpen(): boolean {
	return [...document.querySelectorAll('[aria-modal="true"]')].some(isDisplayed);
}

/**
 * For what appears in the place of a button that took the focus with it: the keyboard must reach it. Not at once, for
 * the browser would have to lay the page out in the middle of building it.
 */
export function takeLostFocus(element: HTMLElement): () => void {
	const frame = requestAnimationFrame(() => {
		if (document.activeElement === document.body) element.focus({ preventScroll: true });
	});
	return () => cancelAnimationFrame(frame);
}

/**
 * Moves the focus into a window that has just opened and holds it there, until the given function is called: then
 * it goes back to where it was. A window that is not displayed leaves the page alone.
 */
export function holdFocus(panel: HTMLElement, onEscape: () => void): () => void {
	const opener = isDisplayed(panel) ? document.activeElement : null;
	if (opener) {
		const start = panel.querySelector<HTMLElement>('[autofocus]') ?? panel;
		start.focus({ preventScroll: true });
	}

	// Of two windows, the one with the focus listens. When a focused button disappears, the focus is on the body.
	const hasFocus = () => document.activeElement === document.body || panel.contains(document.activeElement);

	function onkeydown(event: KeyboardEvent) {
		if (event.defaultPrevented || !isDisplayed(panel) || !hasFocus()) return;
		if (event.key === 'Escape') {
			event.preventDefault();
			onEscape();
		} else if (event.key === 'Tab') {
			const stop = nextTabStop(panel, event.shiftKey);
			if (!stop) return;
			event.preventDefault();
			stop.focus();
		}
	}

	document.addEventListener('keydown', onkeydown);
	return () => {
		document.removeEventListener('keydown', onkeydown);
		if (opener instanceof HTMLElement && hasFocus()) opener.focus({ preventScroll: true });
	};
}

/** Where Tab has to go so that it doesn't leave the area. Null when the browser's own next stop lies inside. */
export function nextTabStop(area: HTMLElement, backwards: boolean): HTMLElement | null {
	const stops = [...area.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(isDisplayed);
	const first = stops[0] ?? area;
	const last = stops.at(-1) ?? area;
	const focused = document.activeElement;
	const isInside = area.contains(focused);
	if (backwards) return !isInside || focused === area || focused === first ? last : null;
	return !isInside || focused === last ? first : null;
}
