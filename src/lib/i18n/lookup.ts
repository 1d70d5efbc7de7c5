// How a text is found in a table, and how its placeholders are filled.

/** The text under a dotted key. Groups, missing entries and empty texts count as not found. */
export function findText(table: unknown, key: string): string | null {
	let found = table;
	for (const segment of key.split('.')) {
		if (typeof found !== 'object' || found === null || !Object.hasOwn(found, segment)) return null;
		found = (found as Record<string, unknown>)[segment];
	}
	return typeof found === 'string' && found !== '' ? found : null;
}

/** Puts the values into the places of "{name}". A name without a value stays as it is written. */
export function fillPlaceholders(text: string, params?: Record<string, unknown> | null): string {
	if (!params) return text;
	return text.replace(/\{([A-Za-z0-9_]+)\}/g, (placeholder, name: string) =>
		String((Object.hasOwn(params, name) ? params[name] : null) ?? placeholder)
	);
}
