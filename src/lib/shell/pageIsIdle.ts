const PATIENCE = 2000;

/** Ends when nothing else is to do, or has not been for long. For work that the person shall not feel. */
export function pageIsIdle(): Promise<void> {
	return new Promise((resolve) => {
		if ('requestIdleCallback' in globalThis) requestIdleCallback(() => resolve(), { timeout: PATIENCE });
		else setTimeout(resolve);
	});
}
