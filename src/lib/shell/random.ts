// crypto.randomUUID and crypto.subtle are missing on plain http, getRandomValues is there everywhere.

const HEX = Array.from({ length: 256 }, (_, byte) => byte.toString(16).padStart(2, '0'));

// Bytes in stock: a course makes some thousand ids while it opens, and asking for each one is slow.
let stock = new Uint8Array(0);
let used = 0;

/** A random id in the form of a version 4 UUID. */
export function randomId(): string {
	if (used === stock.length) {
		stock = crypto.getRandomValues(new Uint8Array(4096));
		used = 0;
	}
	const bytes = stock.subarray(used, (used += 16));
	bytes[6] = (bytes[6] & 0x0f) | 0x40;
	bytes[8] = (bytes[8] & 0x3f) | 0x80;
	let id = '';
	bytes.forEach((byte, place) => {
		id += [4, 6, 8, 10].includes(place) ? `-${HEX[byte]}` : HEX[byte];
	});
	return id;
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
