/*
 * Sets up the browser tests: a phone-sized Chromium with a fake microphone and camera, run against
 * two servers that Playwright starts first. The app's server is pointed at the fake AI through its
 * environment.
 */
import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/browser.mjs';

const port = 4173;
/**
 * teachAi has this number written out and must change with it. Servers that tests start themselves
 * need ports other than these two.
 */
const aiPort = 4174;

export default defineConfig({
	testDir: 'e2e',
	fullyParallel: true,
	workers: 4,
	forbidOnly: !!process.env.CI,
	// A browser now and then fails to start on a busy machine; a fault of the app fails twice.
	retries: process.env.CI ? 1 : 0,
	timeout: 60_000,
	expect: { timeout: 10_000 },
	reporter: 'list',
	use: {
		baseURL: `http://localhost:${port}`,
		locale: 'en-US',
		viewport: { width: 390, height: 844 },
		trace: 'retain-on-failure',
		launchOptions: {
			executablePath: findChromium(),
			args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream']
		}
	},
	webServer: [
		{
			command: `node e2e/fakeAi.mjs ${aiPort}`,
			port: aiPort
		},
		{
			command: 'node e2e/support/freshServer.mjs',
			url: `http://localhost:${port}/api/health`,
			env: {
				PORT: String(port),
				ADMIN_SECRET: 'open sesame',
				AI_URL: `http://localhost:${aiPort}`,
				AI_KEY: 'test',
				AI_TEXT_MODEL: 'text',
				AI_VISION_MODEL: 'vision',
				AI_VOICE_MODEL: 'voice',
				AI_VOICE: 'anna',
				AI_TRANSCRIPTION_MODEL: 'transcription'
			}
		}
	]
});
