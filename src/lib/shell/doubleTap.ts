const INTERVAL = 300;
const REACH = 40;

let last: { surroundings: Element; x: number; y: number; time: number } | null = null;

/**
 * The second tap of a double tap meets what the first one has brought up: it would answer the next question or leave
 * the page. Such a tap comes soon after the first, at its place, and what surrounded the first is gone. (Of the tiles of
 * a sentence only the tapped one goes, and the next may be tapped at once.)
 */
export function dropSecondTap(event: MouseEvent): void {
	const { detail, target, clientX: x, clientY: y } = event;
	// Keys and scripts click too, but at no place.
	if (detail === 0 || !(target instanceof Element)) {
		last = null;
		return;
	}
	const time = performance.now();
	const isSecond =
		last !== null &&
		!last.surroundings.isConnected &&
		time - last.time < INTERVAL &&
		Math.hypot(x - last.x, y - last.y) < REACH;
	if (isSecond) {
		event.preventDefault();
		event.stopPropagation();
		return;
	}
	const control = target.closest('button, a') ?? target;
	last = { surroundings: control.parentElement ?? control, x, y, time };
}
