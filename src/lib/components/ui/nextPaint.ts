/**
 * Ends when the browser has drawn. What answers a tap is seen at once, and what takes a slow phone longer follows.
 */
export const nextPaint = (): Promise<void> =>
	new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
