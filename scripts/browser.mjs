// Finds the Chromium that the browser tests drive.
import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

/** The path of the system's Chromium, or undefined: then Playwright's own one is taken. */
export function findChromium() {
	if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH;
	const folders = (process.env.PATH ?? '').split(delimiter);
	const names = ['chromium', 'chromium-browser', 'google-chrome'];
	return names.flatMap((name) => folders.map((folder) => join(folder, name))).find(existsSync);
}

const isRoot = process.getuid?.() === 0;
const has = (command) => {
	try {
		execFileSync('sh', ['-c', `command -v ${command}`], { stdio: 'ignore' });
		return true;
	} catch {
		return false;
	}
};
/** Whether Debian packages can be installed without asking anybody. */
export const canUseApt = () => isRoot && has('apt-get');
