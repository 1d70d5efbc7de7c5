/** Where the pointer is on the element that listens: from -1 at the left and upper edge to 1 at the others. */
export function pointerPlace(event: PointerEvent & { currentTarget: HTMLElement }): { x: number; y: number } {
	const { left, top, width, height } = event.currentTarget.getBoundingClientRect();
	return {
		x: ((event.clientX - left) / width) * 2 - 1,
		y: ((event.clientY - top) / height) * 2 - 1
	};
}
