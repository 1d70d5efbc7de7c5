// SQLite in the data folder, or PostgreSQL where DATABASE_URL is set. Keep to what both understand.
import { CamelCasePlugin, Kysely, PostgresDialect, SqliteDialect, type Dialect } from 'kysely';
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { logError } from './log';
import { migrate } from './migrations';
import { setting } from './settings';
import type { Tables } from './tables';

export type Database = Kysely<Tables>;

let current: Database | undefined;

/** The database. It opens, and brings its tables up to date, at the first query. */
export function db(): Database {
	return (current ??= kysely(setting('DATABASE_URL') ? postgres() : sqlite()));
}

/** Fails when it is out of reach. */
export async function askDatabase(): Promise<void> {
	await db().selectFrom('accounts').select('id').limit(1).execute();
}

export async function closeDatabase(): Promise<void> {
	const closing = current;
	current = undefined;
	await closing?.destroy();
}

function kysely(dialect: Dialect): Database {
	return new Kysely<Tables>({ dialect, plugins: [new CamelCasePlugin()] });
}

function sqlite(): Dialect {
	return new SqliteDialect({
		database: async () => {
			const folder = setting('DATA_DIR') || 'data';
			mkdirSync(folder, { recursive: true });
			const { default: Sqlite } = await import('better-sqlite3');
			// Two servers on one file wait for each other this long.
			const file = new Sqlite(join(folder, 'skolvana.db'), { timeout: 10_000 });
			file.pragma('journal_mode = WAL');
			// An answered request is on the disk, even when the power fails.
			file.pragma('synchronous = FULL');
			file.pragma('foreign_keys = ON');
			await migrate(kysely(new SqliteDialect({ database: file })), 'sqlite');
			return file;
		}
	});
}

function postgres(): Dialect {
	return new PostgresDialect({
		pool: async () => {
			const { default: pg } = await import('pg');
			const pool = new pg.Pool({
				connectionString: setting('DATABASE_URL'),
				allowExitOnIdle: true,
				// While the database is out of reach, requests fail instead of piling up.
				connectionTimeoutMillis: 10_000,
				// Counts and sums come as text otherwise: they could be larger than a number holds exactly.
				types: {
					getTypeParser: (type, format) =>
						type === pg.types.builtins.INT8 || type === pg.types.builtins.NUMERIC
							? Number
							: pg.types.getTypeParser(type, format)
				}
			});
			// A connection that breaks while idle is replaced at the next query.
			pool.on('error', (error) => logError('database', error));
			// One that breaks in use fails its query, which is enough. Unheard, the event would end the whole server.
			pool.on('connect', (client) => void client.on('error', () => {}));
			await migrate(kysely(new PostgresDialect({ pool })), 'postgres');
			return pool;
		}
	});
}
