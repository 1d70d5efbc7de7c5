/**
 * A count with the device's separators. The digits are those of all other figures: Arabic devices would mix two kinds.
 * Most counts are small, and the first call of the browser's own way takes a slow phone 200 milliseconds.
 */
export const groupDigits = (count: number): string =>
	Math.abs(count) < 1000 ? String(count) : count.toLocaleString(undefined, { numberingSystem: 'latn' });
