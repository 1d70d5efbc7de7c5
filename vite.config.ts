import adapter from '@sveltejs/adapter-node';
import { sveltekit } from '@sveltejs/kit/vite';
import tailwindcss from '@tailwindcss/vite';
import { svelteTesting } from '@testing-library/svelte/vite';
import { defineConfig } from 'vitest/config';
import { courseDownloads } from './scripts/courseDownloads.ts';

// Modules that are needed together travel together: each file costs a request, and small ones compress badly.
// A module takes what it imports along, unless a group of a higher priority or an earlier one has that. So what
// hardly any page needs stays out of the groups.
const chunks = [
	{ name: 'svelte', priority: 3, test: /node_modules\/(svelte|clsx|esm-env)\// },
	{ name: 'texts', priority: 2, test: /lib\/i18n\/(tables\/en\.|(?!tables\/))/ },
	{
		name: 'frame',
		priority: 1,
		test: /node_modules\/(@sveltejs|devalue|tailwind-merge)\/|preload-helper|lib\/(shell\/|data\/(numbers|subjects)\.|stores\/(prefs|theme|loginState|guest|vocabCards)\.|components\/(motion\/BlurText|ui\/(Button|looks|mergeClasses|PageHead|headTags))\.)/
	},
	{
		name: 'ui',
		test: /components\/(ui\/(Alert|Arrow|Badge|Bubble|Card|Chip|Choice|Field|focus|IconButton|LevelBadge|LoadingCard|Modal|NotFoundBlock|Note|ProgressBar|RetryCard|Spark|StarRow|StatTile|StepDots|Tile)|exercises\/(cardKeys|OptionButton|Prompt|taughtLanguage))\.|@lucide\/svelte\/dist\/(?!icons)/
	},
	{
		name: 'learning',
		test: /lib\/(data\/(chapterLookup|chapterSearch|courseDownload|courseMaps|courseRegistry|localize|days|pendingLoad|progressRules)|stores\/(activity|chapterProgress|cues|dailyGoal|openApp)|components\/(lesson\/ChapterIcon|motivation\/(XPGoalRing|streakWatch)|ui\/Toast))\./
	},
	{
		name: 'speech',
		test: /lib\/(components\/ui\/SpeakButton|data\/(answers|answerTexts)|audio\/(readAloud|speechService))\./
	},
	{
		name: 'practice',
		test: /lib\/(data\/xpLevels|stores\/(gamification|srs)|components\/motivation\/StreakShield)\./
	},
	{
		name: 'site',
		test: /components\/(public\/(CallToAction|PublicFooter|ArrowIcon|SectionTitle|carousel)\.|motion\/)/
	},
	{
		name: 'account',
		test: /lib\/account\/authRequest\.|components\/(public\/(AccountFrame|ErrorBanner|GoogleLink|LanguageChoices)|ui\/(StepHead|SubmitButton))\./
	}
];

export default defineConfig({
	build: { rolldownOptions: { output: { codeSplitting: { groups: chunks } } } },
	plugins: [
		courseDownloads(),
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
		setupFiles: ['src/lib/i18n/testing.ts'],
		// The first import of a test can take seconds on a busy machine.
		testTimeout: 20_000
	}
});
