// The native shell for Android: it opens the site, so the app in it is always the newest one.
import type { CapacitorConfig } from '@capacitor/cli';

const site = process.env.ORIGIN ?? 'https://skolvana.example';

export default {
	appId: 'example.skolvana.app',
	appName: 'Skolvana',
	webDir: 'native/page',
	backgroundColor: '#f8f7ff',
	server: {
		url: site,
		errorPath: `index.html?site=${encodeURIComponent(site)}`
	}
} satisfies CapacitorConfig;
