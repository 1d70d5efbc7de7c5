/** A count with the device's separators. The digits are those of all other figures: Arabic devices would mix two kinds. */
export const groupDigits = (count: number): string =>
	count.toLocaleString(undefined, { numberingSystem: 'latn' });
