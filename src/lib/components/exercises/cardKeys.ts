// An exercise can be solved with the keyboard alone: letters choose an option, arrows lead from control to control.

const steps: Record<string, readonly [x: number, y: number]> = {
	ArrowLeft: [-1, 0],
	ArrowRight: [1, 0],
	ArrowUp: [0, -1],
	ArrowDown: [0, 1]
};

export function handleCardKey(event: KeyboardEvent & { currentTarget: HTMLElement }): void {
	const target = event.target as HTMLElement;
	if (event.ctrlKey || event.altKey || event.metaKey || target.closest('input, textarea')) return;
	const controls = [...event.currentTarget.querySelectorAll<HTMLElement>('button:enabled')];
	const chosen = controls.find((control) => control.dataset.letter === event.key.toUpperCase());
	if (chosen && !event.repeat) chosen.click();

	const step = steps[event.key];
	const next = step && (controls.includes(target) ? nearest(target, controls, step) : controls[0]);
	if (!next) return;
	event.preventDefault();
	next.focus();
}

/** The control that lies next in this direction on the screen, whatever way the page is written. */
function nearest(from: HTMLElement, controls: HTMLElement[], [dx, dy]: readonly [number, number]) {
	const start = centre(from);
	let best: HTMLElement | undefined;
	let least = Infinity;
	for (const control of controls) {
		const { x, y } = centre(control);
		const ahead = (x - start.x) * dx + (y - start.y) * dy;
		const aside = Math.abs((x - start.x) * dy) + Math.abs((y - start.y) * dx);
		if (ahead > 1 && ahead + 2 * aside < least) {
			best = control;
			least = ahead + 2 * aside;
		}
	}
	return best;
}

function centre(element: HTMLElement) {
	const { left, top, width, height } = element.getBoundingClientRect();
	return { x: left + width / 2, y: top + height / 2 };
}
