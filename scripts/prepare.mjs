// What `npm start` and `npm test` share: packages and build are made anew only when something changed.
// Uses nothing but Node itself, since on a fresh clone there is nothing else.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** Runs a command in the foreground and tells whether it went well. */
export function run(command, args, options = {}) {
	const { status } = spawnSync(command, args, { stdio: 'inherit', ...options });
	return status === 0;
}

const sum = (text) => createHash('sha256').update(text).digest('hex');

function upToDate(stampFile, stamp) {
	return existsSync(stampFile) && readFileSync(stampFile, 'utf8') === stamp;
}

export function installPackages() {
	const stampFile = 'node_modules/.installed';
	const stamp = sum(readFileSync('package-lock.json', 'utf8') + process.version);
	if (upToDate(stampFile, stamp)) return;
	console.log('Installing packages …');
	// Build tools are needed whatever NODE_ENV says.
	if (
		!run('npm', ['ci', '--include=dev', '--no-audit', '--no-fund'], { shell: process.platform === 'win32' })
	) {
		console.error('The packages could not be installed. Is the network there?');
		process.exit(1);
	}
	writeFileSync(stampFile, stamp);
}

/** Paths, sizes and times of all files that go into the build. */
function fingerprint() {
	const parts = [];
	const visit = (path) => {
		const stats = statSync(path);
		if (stats.isDirectory()) for (const name of readdirSync(path).sort()) visit(join(path, name));
		else parts.push(`${path} ${stats.size} ${stats.mtimeMs}`);
	};
	['src', 'static', 'scripts', 'vite.config.ts', 'tsconfig.json', 'package-lock.json'].forEach(visit);
	return sum(parts.join('\n'));
}

export function buildApp() {
	const stampFile = 'build/.built';
	const stamp = fingerprint();
	if (upToDate(stampFile, stamp)) return true;
	console.log('Building the app …');
	const built = run(process.execPath, ['node_modules/vite/bin/vite.js', 'build', '--logLevel', 'warn']);
	if (built) writeFileSync(stampFile, stamp);
	return built;
}
