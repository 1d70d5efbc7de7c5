// Runs tests on SQLite always, and on PostgreSQL where TEST_DATABASE_URL names one or its programs are installed.
import { execFileSync, spawn, type ChildProcess } from 'node:child_process';
import { chownSync, existsSync, mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import pg from 'pg';
import { afterAll, beforeAll, describe } from 'vitest';
import { closeDatabase } from '../database';

const PROGRAMS = '/usr/lib/postgresql';

export function onEachDatabase(tests: () => void): void {
	const folder = mkdtempSync(join(tmpdir(), 'skolvana-test-'));
	afterAll(() => rmSync(folder, { recursive: true, force: true }));

	describe('on SQLite', () => {
		beforeAll(() => {
			process.env.DATA_DIR = folder;
			// It may name a live database.
			delete process.env.DATABASE_URL;
		});
		afterAll(closeDatabase);
		tests();
	});

	const programs = existsSync(PROGRAMS)
		? readdirSync(PROGRAMS).map((version) => join(PROGRAMS, version, 'bin'))
		: [];
	const given = process.env.TEST_DATABASE_URL;
	if (!given && !programs.length)
		console.warn('Not tested on PostgreSQL: none is installed, and TEST_DATABASE_URL is unset.');
	describe.skipIf(!given && !programs.length)('on PostgreSQL', () => {
		let server: ChildProcess | undefined;
		beforeAll(async () => {
			if (!given) server = startPostgres(programs.at(-1)!, folder);
			process.env.DATABASE_URL = await createDatabase(given ?? `postgresql://test@/postgres?host=${folder}`);
		}, 60_000);
		afterAll(async () => {
			await closeDatabase();
			delete process.env.DATABASE_URL;
			if (!server) return;
			const ended = new Promise((resolve) => server!.once('exit', resolve));
			server.kill('SIGTERM');
			await ended;
		});
		tests();
	});
}

/** Starts a server that listens on a socket in the folder only. */
function startPostgres(programs: string, folder: string): ChildProcess {
	// It refuses to run as root.
	const user = process.getuid?.() === 0 ? { uid: idOf('-u'), gid: idOf('-g') } : {};
	if (user.uid) chownSync(folder, user.uid, user.gid);
	const data = join(folder, 'postgres');
	const options = { ...user, cwd: folder, stdio: 'ignore' } as const;
	execFileSync(
		join(programs, 'initdb'),
		['-D', data, '-U', 'test', '-A', 'trust', '-E', 'UTF8', '--no-sync'],
		options
	);
	return spawn(join(programs, 'postgres'), ['-D', data, '-k', folder, '-h', '', '-F'], options);
}

function idOf(kind: '-u' | '-g'): number {
	return Number(execFileSync('id', [kind, 'postgres']));
}

/** Creates a database of its own for this test file, as soon as the server answers. */
async function createDatabase(url: string): Promise<string> {
	const name = `test_${Date.now()}_${process.pid}`;
	for (let tries = 0; ; tries++) {
		const client = new pg.Client({ connectionString: url });
		try {
			await client.connect();
			await client.query(`create database ${name}`);
			return url.replace(/\/[^/?]*(\?|$)/, (_, end) => `/${name}${end}`);
		} catch (error) {
			if (tries > 100) throw error;
			await setTimeout(100);
		} finally {
			await client.end().catch(() => {});
		}
	}
}
