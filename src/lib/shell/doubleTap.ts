/** In milliseconds. Nobody reads in less what the first tap has brought up. */
export const DOUBLE_TAP_TIME = 350;
/** In pixels. A finger never lands on exactly the same point. */
const SAME_PLACE = 24;

let last: { control: Element; x: number; y: number; time: number } | null = null;

/** Nothing more can be pressed there, because the tap has taken the control away or ended its use. */
const isSpent = (control: Element) => !control.isConnected || control.matches(':disabled');

/**
 * Whoever taps twice means once. The second tap meets what the first one has brought up: it would answer the next
 * question, close an explanation unread or leave the page.
 */
export function dropSecondTap(event: MouseEvent): void {
	const { detail, target, clientX: x, clientY: y, timeStamp: time } = event;
	// Keys and scripts click too, but at no place.
	if (detail === 0 || !(target instanceof Element)) {
		last = null;
		return;
	}
	const isSecond =
		last !== null &&
		isSpent(last.control) &&
		time - last.time < DOUBLE_TAP_TIME &&
		Math.hypot(x - last.x, y - last.y) < SAME_PLACE;
	if (isSecond) {
		event.preventDefault();
		event.stopPropagation();
		return;
	}
	last = { control: target.closest('button, a') ?? target, x, y, time };
}
