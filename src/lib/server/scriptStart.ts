import type { RequestEvent, ResolveOptions } from '@sveltejs/kit';

/** These pages show little before their scripts run. All others are complete without them. */
const LIVES_ON_SCRIPTS = /^\/(\(app\)|\(lesson\)|admin)\//;

const START = /Promise\.all\(\[\s*import\("[^"]+"\),\s*import\("[^"]+"\)\s*\]\)/;

/**
 * When a page loads its scripts. Those of a complete page wait until it has been drawn: on a slow line they would
 * hold up style sheet and font. What is not drawn, such as a hidden tab, starts after three seconds. In the native
 * shell nobody sees a page before its scripts run.
 */
export function scriptStart({ route }: RequestEvent) {
	const waits = route.id !== null && !LIVES_ON_SCRIPTS.test(`${route.id}/`);
	const scripts: string[] = [];
	return {
		preload({ type, path }: Parameters<NonNullable<ResolveOptions['preload']>>[0]): boolean {
			if (type === 'js') scripts.push(path);
			return type === 'css' || (type === 'js' && !waits);
		},
		startAfterPaint: (html: string): string =>
			waits ? html.replace(START, (start) => `${painted(scripts)}.then(() => ${start})`) : html
	};
}

const painted = (scripts: string[]) => `new Promise((start) => {
						if (globalThis.Capacitor?.isNativePlatform?.()) start();
						new PerformanceObserver((paints) => {
							if (paints.getEntriesByName('first-contentful-paint').length) start();
						}).observe({ type: 'paint', buffered: true });
						setTimeout(start, 3000);
					}).then(() => {
						for (const href of ${JSON.stringify(scripts)}) {
							document.head.append(Object.assign(document.createElement('link'), { rel: 'modulepreload', href }));
						}
					})`;
