// The native shell around the web app, where there is one. Its plugins are loaded on demand.

declare global {
	// Loading the shell's core creates this object in browsers too: ask it, not whether it is there.
	var Capacitor: { isNativePlatform?: () => boolean } | undefined;
}

export function isNative(): boolean {
	return globalThis.Capacitor?.isNativePlatform?.() === true;
}

// Plugin objects answer to every name, `then` too, so a promise of one never ends. These give the modules; take
// the plugin out where you use it.
const loadAppPlugin = () => import('@capacitor/app');
export const loadHapticsPlugin = () => import('@capacitor/haptics');
const loadSplashScreenPlugin = () => import('@capacitor/splash-screen');
const loadStatusBarPlugin = () => import('@capacitor/status-bar');

let started = false;

/** Fits the shell to the app, once in a page's life. A step that fails ends it without harm. */
export async function initNativeShell(): Promise<void> {
	if (started || !isNative()) return;
	started = true;
	try {
		await fitStatusBar();
		const { SplashScreen } = await loadSplashScreenPlugin();
		await SplashScreen.hide();
		const { App } = await loadAppPlugin();
		await App.addListener('backButton', ({ canGoBack }) => {
			if (canGoBack) history.back();
			else void App.exitApp();
		});
		document.body.classList.add('native-app');
		document.body.style.overscrollBehavior = 'none';
		console.log('[Native] Platform initialized');
	} catch (error) {
		console.warn('[Native] Init failed (non-fatal):', error);
	}
}

async function fitStatusBar(): Promise<void> {
	const { StatusBar, Style } = await loadStatusBarPlugin();
	await StatusBar.setStyle({ style: Style.Light });
	await StatusBar.setBackgroundColor({ color: '#f8f7ff' });
	await StatusBar.setOverlaysWebView({ overlay: false });
	const setInset = (value: string) => document.documentElement.style.setProperty('--safe-area-top', value);
	try {
		const { height } = await StatusBar.getInfo();
		if (height > 0) setInset(`${height}px`);
	} catch {
		setInset('24px');
	}
}
