// Starts servers of the finished build for browser tests, each with a fresh data folder.
import { spawn, type ChildProcess } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';

export interface TestServer {
	url: string;
	process: ChildProcess;
	dataDir: string;
	/** Moves the server's clock to this time; from then on it goes on. */
	setClock(time: string): void;
	stop(): Promise<void>;
}

/** A server of its own, for tests that move the clock, kill the process or need other settings. */
export async function startServer(port: number, settings: Record<string, string> = {}): Promise<TestServer> {
	const dataDir = mkdtempSync(join(tmpdir(), 'skolvana-'));
	const clockFile = join(dataDir, 'clock');
	const child = spawn(
		process.execPath,
		['--import', pathToFileURL('e2e/support/clock.mjs').href, 'scripts/serve.mjs'],
		{
			env: {
				...process.env,
				PORT: String(port),
				HOST: '127.0.0.1',
				DATA_DIR: dataDir,
				// It may name a live database.
				DATABASE_URL: '',
				CLOCK_FILE: clockFile,
				...settings
			},
			stdio: ['ignore', 'ignore', 'inherit']
		}
	);
	const url = `http://localhost:${port}`;
	for (let tries = 0; !(await fetch(`${url}/api/health`).catch(() => null))?.ok; tries++) {
		if (tries > 100) throw new Error('The server did not start.');
		await new Promise((resolve) => setTimeout(resolve, 100));
	}
	return {
		url,
		process: child,
		dataDir,
		setClock: (time) => writeFileSync(clockFile, String(new Date(time).getTime() - Date.now())),
		async stop() {
			if (child.exitCode === null && child.signalCode === null) {
				const ended = new Promise((resolve) => child.once('exit', resolve));
				child.kill('SIGKILL');
				await ended;
			}
			rmSync(dataDir, { recursive: true, force: true });
		}
	};
}
