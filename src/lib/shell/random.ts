// crypto.randomUUID and crypto.subtle are missing on plain http, getRandomValues is there everywhere.

/** A random id in the form of a version 4 UUID. */
export function randomId(): string {
	const bytes = crypto.getRandomValues(new Uint8Array(16));
	bytes[6] = (bytes[6] & 0x0f) | 0x40;
	bytes[8] = (bytes[8] & 0x3f) | 0x80;
	const hex = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
	return [hex.slice(0, 8), hex.slice(8, 12), hex.slice(12, 16), hex.slice(16, 20), hex.slice(20)].join('-');
}

/** A random whole number from `min` to `max`, both included. */
export function randomIntInclusive(min: number, max: number): number {
	return min + Math.floor(Math.random() * (max - min + 1));
}

/** A copy of the list in random order, every order equally likely. */
export function shuffle<T>(list: readonly T[]): T[] {
	const result = [...list];
	for (let i = result.length - 1; i > 0; i--) {
		const j = randomIntInclusive(0, i);
		[result[i], result[j]] = [result[j], result[i]];
	}
	return result;
}
