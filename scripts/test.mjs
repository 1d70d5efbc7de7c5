// `npm test`: installs what is missing, then runs every check. All run even when one fails.
import { existsSync } from 'node:fs';
import { chdir } from 'node:process';
import { fileURLToPath } from 'node:url';
import { canUseApt, findChromium } from './browser.mjs';
import { buildApp, installPackages, run } from './prepare.mjs';

// The package paths and the '.' given to the checkers are relative, so the working directory must
// be the project root before any command runs.
chdir(fileURLToPath(new URL('..', import.meta.url)));
installPackages();

const tool = (path, ...args) => run(process.execPath, [`node_modules/${path}`, ...args]);

/**
 * Gives false where apt can't be used or when either command fails, and the browser step then
 * falls back to Playwright's own download. Input is closed and the frontend noninteractive, so no
 * prompt can hold up the run; errors still reach the terminal.
 */
const apt = (...packages) => {
	if (!canUseApt()) return false;
	const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
	const quiet = { env, stdio: ['ignore', 'ignore', 'inherit'] };
	return (
		run('apt-get', ['update', '-qq'], quiet) && run('apt-get', ['install', '-y', '-qq', ...packages], quiet)
	);
};
if (!findChromium()) {
	console.log('Installing a browser …');
	if (!apt('chromium')) tool('@playwright/test/cli.js', 'install', 'chromium');
}
// The server tests run on PostgreSQL too where it is there. On CI's machines it may be installed unasked.
if (process.env.CI && !existsSync('/usr/lib/postgresql')) apt('postgresql');

/**
 * The keys are the printed headings and their order is the order of the run. Each step returns
 * whether it passed.
 */
const steps = {
	format: () => tool('prettier/bin/prettier.cjs', '--check', '--log-level', 'warn', '.'),
	lint: () => tool('eslint/bin/eslint.js', '.'),
	types: () =>
		tool('@sveltejs/kit/svelte-kit.js', 'sync') &&
		tool('svelte-check/bin/svelte-check', '--tsconfig', './tsconfig.json', '--fail-on-warnings'),
	'unit and content tests': () => tool('vitest/vitest.mjs', 'run'),
	build: buildApp,
	'browser tests': () => tool('@playwright/test/cli.js', 'test')
};

const failed = [];
for (const [name, step] of Object.entries(steps)) {
	console.log(`\n── ${name}`);
	if (!step()) failed.push(name);
}
console.log(failed.length ? `\nFailed: ${failed.join(', ')}` : '\nAll checks passed.');
console.log(`${Object.keys(steps).length - failed.length} passed, ${failed.length} failed`);
// With two of the six steps failed, the summary says "4 passed, 2 failed" and the exit code is 1.
process.exitCode = failed.length ? 1 : 0;
