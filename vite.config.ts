import adapter from '@sveltejs/adapter-node';
import { sveltekit } from '@sveltejs/kit/vite';
import tailwindcss from '@tailwindcss/vite';
import { defineConfig } from 'vitest/config';

export default defineConfig({
	plugins: [
		tailwindcss(),
		sveltekit({
			adapter: adapter({ precompress: true }),
			files: { routes: 'src/pages' },
			// The server hook checks the origin itself and answers in JSON.
			csrf: { trustedOrigins: ['*'] }
		})
	]
});
