import adapter from '@sveltejs/adapter-node';
import { sveltekit } from '@sveltejs/kit/vite';
import tailwindcss from '@tailwindcss/vite';
import { svelteTesting } from '@testing-library/svelte/vite';
import { defineConfig } from 'vitest/config';

// Modules that are needed together travel together: each file costs a request, and small ones compress badly.
const chunks = [
	{ name: 'svelte', priority: 3, test: /node_modules\/(svelte|clsx|esm-env)\// },
	{ name: 'texts', priority: 2, test: /lib\/i18n\/(tables\/(en|de)|lookup|languages|i18n)\./ },
	{
		name: 'frame',
		priority: 1,
		test: /node_modules\/(@sveltejs|devalue|tailwind-merge)\/|preload-helper|lib\/(shell\/|stores\/(prefs|theme|loginState)\.|components\/ui\/(Button|looks|mergeClasses)\.)/
	},
	{
		name: 'site',
		test: /components\/(public\/(CallToAction|PublicFooter|ArrowIcon|SectionTitle|carousel)\.|motion\/(?!BlurText)|ui\/PageHead\.)/
	},
	{
		name: 'account',
		test: /lib\/account\/authRequest\.|components\/public\/(AccountFrame|Choice|ErrorBanner|StepHead|SubmitButton|GoogleLink|LanguageChoices)\./
	}
];

export default defineConfig({
	build: { rolldownOptions: { output: { codeSplitting: { groups: chunks } } } },
	plugins: [
		tailwindcss(),
		sveltekit({
			adapter: adapter({ precompress: true }),
			files: { routes: 'src/pages' },
			version: { pollInterval: 10 * 60_000 },
			// Small style sheets go into the page: the first paint waits for each request.
			inlineStyleThreshold: 10_000,
			// The server hook checks the origin itself and answers in JSON.
			csrf: { trustedOrigins: ['*'] },
			// Scripts in pages get a nonce. Styles can't: `style` attributes carry none.
			csp: {
				mode: 'nonce',
				directives: {
					'default-src': ['self'],
					'script-src': ['self'],
					'style-src': ['self', 'unsafe-inline'],
					'img-src': ['self', 'data:', 'blob:'],
					'media-src': ['self', 'data:', 'blob:'],
					'font-src': ['self', 'data:'],
					'connect-src': ['self'],
					'frame-src': ['self'],
					'object-src': ['none'],
					'base-uri': ['none'],
					'form-action': ['self'],
					'frame-ancestors': ['none']
				}
			}
		}),
		svelteTesting()
	],
	test: {
		include: ['src/**/*.test.ts'],
		// The first import of a test can take seconds on a busy machine.
		testTimeout: 20_000
	}
});
