// How figures are written.

/** `toFixed` alone takes 1.15 for a little less than it is. */
export function roundHalfUp(value: number, digits: number): string {
	const shifted = Number((value * 10 ** digits).toPrecision(12));
	return (Math.round(shifted) / 10 ** digits).toFixed(digits);
}

/** "1.2s" */
export function formatSeconds(milliseconds: number): string {
	return `${roundHalfUp(milliseconds / 1000, 1)}s`;
}
