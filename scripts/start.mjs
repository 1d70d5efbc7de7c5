// `npm start`: installs and builds what is missing, then serves the app.
import { cpSync, mkdirSync, readdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { chdir } from 'node:process';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { buildApp, installPackages } from './prepare.mjs';

chdir(fileURLToPath(new URL('..', import.meta.url)));
installPackages();
if (!buildApp()) process.exit(1);
process.env.BUILD_URL = pathToFileURL(copyBuild()).href;
await import('./serve.mjs');

/** The next build replaces the files of this one. So each running app has a copy, named after its process. */
function copyBuild() {
	const copies = '.svelte-kit/running';
	mkdirSync(copies, { recursive: true });
	for (const name of readdirSync(copies)) {
		if (!isOtherProcess(Number(name))) rmSync(join(copies, name), { recursive: true, force: true });
	}
	const copy = join(copies, String(process.pid));
	cpSync('build', copy, { recursive: true });
	return copy;
}

function isOtherProcess(id) {
	if (id === process.pid) return false;
	try {
		return process.kill(id, 0);
	} catch (error) {
		return error.code === 'EPERM';
	}
}
