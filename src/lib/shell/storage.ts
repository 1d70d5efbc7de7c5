// The only place that touches web storage. It can be missing, full or blocked: reading then gives null, and
// writing tells by false that nothing was kept.

type Area = 'localStorage' | 'sessionStorage';

function area(name: Area): Storage | null {
	try {
		return globalThis[name] ?? null;
	} catch {
		return null;
	}
}

function keeper(name: Area) {
	return {
		get available(): boolean {
			return area(name) !== null;
		},
		get(key: string): string | null {
			try {
				return area(name)?.getItem(key) ?? null;
			} catch {
				return null;
			}
		},
		set(key: string, value: string): boolean {
			try {
				const storage = area(name);
				storage?.setItem(key, value);
				return storage !== null;
			} catch {
				return false;
			}
		},
		remove(key: string): void {
			try {
				area(name)?.removeItem(key);
			} catch {
				// Nothing stored, nothing to remove.
			}
		},
		/** The stored JSON value, or null when there is none or it can't be read. */
		getJson(key: string): unknown {
			try {
				return JSON.parse(this.get(key) ?? 'null');
			} catch {
				return null;
			}
		},
		setJson(key: string, value: unknown): boolean {
			return this.set(key, JSON.stringify(value));
		}
	};
}

/** Lives on the device. */
export const deviceStorage = keeper('localStorage');
/** Ends with the browser tab. */
export const tabStorage = keeper('sessionStorage');

/** Whether somebody has signed in. */
export const SIGNED_IN_KEY = 'skolvana-signed-in';
/** Whose learning progress the device keeps. */
export const OWNER_KEY = 'skolvana-chapters-owner';
