// The steps that bring a database up to date, oldest first. A step that has been released is never changed.
import { sql, type Kysely } from 'kysely';

// eslint-disable-next-line @typescript-eslint/no-explicit-any -- steps see the tables as they were at their time
type AnyDatabase = Kysely<any>;

/**
 * A step's place in this list is the number stored in the database. New steps go at the end: one
 * put in between would shift the others, and databases that are already up to date would skip it.
 */
const STEPS: ((db: AnyDatabase) => Promise<void>)[] = [createLearnerTables, createCrewTables];

/**
 * Runs the missing steps, in one transaction that locks first: of two servers that start at once, the second one
 * waits and finds all done.
 */
export async function migrate(db: AnyDatabase, kind: 'sqlite' | 'postgres'): Promise<void> {
	// Begin, steps and commit are sent as plain SQL, so they must all go over this one connection.
	// From a pool, each could land on another.
	await db.connection().execute(async (connection) => {
		// SQLite's plain begin takes the write lock only at the first write. With immediate, a
		// second server already waits here, before it reads which steps are done.
		await sql.raw(kind === 'sqlite' ? 'begin immediate' : 'begin').execute(connection);
		try {
			// Postgres frees this lock by itself at commit or rollback. The number has no effect
			// beyond being the same for all servers.
			if (kind === 'postgres') await sql`select pg_advisory_xact_lock(5046701)`.execute(connection);
			await connection.schema
				.createTable('migrations')
				.ifNotExists()
				.addColumn('step', 'integer', (column) => column.primaryKey())
				.execute();
			const done = await connection.selectFrom('migrations').select('step').execute();
			// The count of rows is the next index: with step 0 stored, the loop starts at 1. This
			// relies on the rows having no gaps.
			for (let step = done.length; step < STEPS.length; step++) {
				await STEPS[step](connection);
				// Stored in the same transaction as the step's tables, so a failure leaves neither
				// behind.
				await connection.insertInto('migrations').values({ step }).execute();
			}
			await sql`commit`.execute(connection);
		} catch (error) {
			// A rollback that fails too must not hide the error that caused it.
			await sql`rollback`.execute(connection).catch(() => {});
			throw error;
		}
	});
}

async function createLearnerTables(db: AnyDatabase): Promise<void> {
	// Flags are integers and dates ISO texts, which both databases store alike. Both also allow
	// many nulls in a unique column, so any number of accounts can do without a googleId. Null in
	// preferences or onboarding means that nothing was saved yet.
	await db.schema
		.createTable('accounts')
		.addColumn('id', 'text', (column) => column.primaryKey())
		.addColumn('email', 'text', (column) => column.notNull().unique())
		.addColumn('emailVerified', 'integer', (column) => column.notNull())
		.addColumn('name', 'text', (column) => column.notNull())
		.addColumn('passwordHash', 'text')
		.addColumn('googleId', 'text', (column) => column.unique())
		.addColumn('createdAt', 'text', (column) => column.notNull())
		.addColumn('revision', 'integer', (column) => column.notNull().defaultTo(0))
		.addColumn('preferences', 'text')
		.addColumn('onboarding', 'text')
		.addColumn('streak', 'text')
		.execute();

	// Holds learners' and operator sessions, told apart by kind. The operator's have no account,
	// so accountId may be null. Only the token's hash is stored.
	await db.schema
		.createTable('sessions')
		.addColumn('tokenHash', 'text', (column) => column.primaryKey())
		.addColumn('kind', 'text', (column) => column.notNull())
		.addColumn('accountId', 'text', (column) => column.references('accounts.id').onDelete('cascade'))
		.addColumn('openedAt', 'text', (column) => column.notNull())
		.addColumn('usedAt', 'text', (column) => column.notNull())
		.execute();
	// Neither database indexes a foreign key by itself. Without this, deleting an account would
	// search the whole table for its sessions.
	await db.schema.createIndex('sessionsByAccount').on('sessions').column('accountId').execute();
	await db.schema.createIndex('sessionsByUse').on('sessions').column('usedAt').execute();

	// The key starts with accountId, so it also serves reading all chapters of one account. The
	// same chapter number can exist once in each course.
	await ofAccount(db, 'chapters')
		.addColumn('course', 'text', (column) => column.notNull())
		.addColumn('chapterId', 'integer', (column) => column.notNull())
		.addColumn('record', 'text', (column) => column.notNull())
		.addPrimaryKeyConstraint('chaptersKey', ['accountId', 'course', 'chapterId'])
		.execute();

	// Has no primary key: an account may have several rows for one day, and its XP is their sum.
	await ofAccount(db, 'activity')
		.addColumn('day', 'text', (column) => column.notNull())
		.addColumn('xp', 'integer', (column) => column.notNull())
		.execute();
	// Holds all columns, so that sums never touch the table itself.
	await db.schema.createIndex('activityByDay').on('activity').columns(['accountId', 'day', 'xp']).execute();
}

async function createCrewTables(db: AnyDatabase): Promise<void> {
	// With the agent as the key, there is one current status for each and no history.
	await db.schema
		.createTable('crewStatuses')
		.addColumn('agentId', 'text', (column) => column.primaryKey())
		.addColumn('status', 'text', (column) => column.notNull())
		.execute();

	await db.schema
		.createTable('crewTasks')
		.addColumn('id', 'text', (column) => column.primaryKey())
		.addColumn('title', 'text', (column) => column.notNull())
		.addColumn('description', 'text', (column) => column.notNull())
		.addColumn('status', 'text', (column) => column.notNull())
		.addColumn('priority', 'integer', (column) => column.notNull())
		.addColumn('assignedTo', 'text')
		.addColumn('createdAt', 'text', (column) => column.notNull())
		.addColumn('updatedAt', 'text', (column) => column.notNull())
		.execute();

	await db.schema
		.createTable('crewMessages')
		.addColumn('id', 'text', (column) => column.primaryKey())
		.addColumn('conversationId', 'text', (column) => column.notNull())
		.addColumn('fromId', 'text', (column) => column.notNull())
		.addColumn('content', 'text', (column) => column.notNull())
		.addColumn('type', 'text')
		.addColumn('createdAt', 'text', (column) => column.notNull())
		.execute();
	// Finds one conversation's messages already sorted by id, without a separate sort.
	await db.schema
		.createIndex('crewMessagesByConversation')
		.on('crewMessages')
		.columns(['conversationId', 'id'])
		.execute();

	// The numbers have no default, so each insert must give them, if only as 0. Agent, provider
	// and model may be left out.
	await db.schema
		.createTable('crewActivity')
		.addColumn('id', 'text', (column) => column.primaryKey())
		.addColumn('eventType', 'text', (column) => column.notNull())
		.addColumn('agentId', 'text')
		.addColumn('description', 'text', (column) => column.notNull())
		.addColumn('provider', 'text')
		.addColumn('model', 'text')
		.addColumn('tokensUsed', 'integer', (column) => column.notNull())
		.addColumn('costUsd', 'double precision', (column) => column.notNull())
		.addColumn('latencyMs', 'integer', (column) => column.notNull())
		.addColumn('createdAt', 'text', (column) => column.notNull())
		.execute();
}

/** A table whose rows belong to an account and go with it. */
function ofAccount(db: AnyDatabase, table: string) {
	// Returns an unfinished builder. Nothing is created until the caller has added its columns and
	// calls execute. SQLite deletes the rows along with the account only on connections where
	// foreign keys are switched on.
	return db.schema
		.createTable(table)
		.addColumn('accountId', 'text', (column) =>
			column.notNull().references('accounts.id').onDelete('cascade')
		);
}
