// What the deployment's settings add to the host page: advertising and outside fonts. Without them, nothing.
import { setting } from './settings';

const MARKER = '<!--host-settings-->';

function outsideUrl(name: string): URL | null {
	const address = setting(name);
	return address.startsWith('https://') && URL.canParse(address) ? new URL(address) : null;
}

function adsLoader(): URL | null {
	const url = outsideUrl('PUBLIC_ADS_URL');
	const client = setting('PUBLIC_ADS_CLIENT');
	if (!url || !client) return null;
	url.searchParams.set('client', client);
	return url;
}

function escapeAttribute(text: string): string {
	return text.replaceAll('&', '&amp;').replaceAll('"', '&quot;').replaceAll('<', '&lt;');
}

/** Puts the settings in the place that the host page keeps for them. */
export function fillHostPage(html: string): string {
	if (!html.includes(MARKER)) return html;
	const parts: string[] = [];
	const fonts = outsideUrl('PUBLIC_FONTS_URL');
	if (fonts) {
		parts.push(`<link rel="preconnect" href="${escapeAttribute(fonts.origin)}" crossorigin />`);
		parts.push(`<link rel="stylesheet" href="${escapeAttribute(fonts.href)}" />`);
	}
	const ads = adsLoader();
	// The framework's own scripts carry the request's nonce.
	const nonce = /<script[^>]* nonce="([^"]+)"/.exec(html)?.[1];
	if (ads && nonce) parts.push(`<script nonce="${nonce}">${adsScript(ads)}</script>`);
	return html.replace(MARKER, () => parts.join('\n\t\t'));
}

/** Loads the advertising in browsers only: the native shell shows none. */
function adsScript(loader: URL): string {
	const address = JSON.stringify(loader.href).replaceAll('<', '\\u003c');
	return (
		`if (!globalThis.Capacitor?.isNativePlatform?.()) document.head.append(Object.assign(` +
		`document.createElement('script'), { async: true, crossOrigin: 'anonymous', src: ${address} }));`
	);
}

/** The page's security policy, with the outside hosts that the settings name. */
export function allowOutsideHosts(policy: string): string {
	const allowed = new Map<string, string>();
	const ads = adsLoader();
	if (ads) for (const kind of ['script', 'frame', 'img', 'connect']) allowed.set(`${kind}-src`, ads.origin);
	const fonts = outsideUrl('PUBLIC_FONTS_URL');
	if (fonts) {
		allowed.set('style-src', fonts.origin);
		// A style sheet may name font files on any host.
		allowed.set('font-src', 'https:');
	}
	return policy
		.split('; ')
		.map((directive) => {
			const host = allowed.get(directive.split(' ')[0]);
			return host ? `${directive} ${host}` : directive;
		})
		.join('; ');
}
