const INTERVAL = 300;
const REACH = 40;

let last: { target: Node; x: number; y: number; time: number } | null = null;

/**
 * The second tap of a double tap meets what the first one has brought up: it would answer the next question or leave
 * the page. Such a tap comes soon after the first, at its place, and what was tapped first is gone.
 */
export function dropSecondTap(event: MouseEvent): void {
	// Keys and scripts click too, but at no place.
	if (event.detail === 0) return;
	const tap = {
		target: event.target as Node,
		x: event.clientX,
		y: event.clientY,
		time: performance.now()
	};
	const isSecond =
		last !== null &&
		!last.target.isConnected &&
		tap.time - last.time < INTERVAL &&
		Math.hypot(tap.x - last.x, tap.y - last.y) < REACH;
	if (isSecond) {
		event.preventDefault();
		event.stopPropagation();
	} else {
		last = tap;
	}
}
