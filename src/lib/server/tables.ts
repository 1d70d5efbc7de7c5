// The tables as the code sees them. Times are ISO texts, days UTC dates, yes and no are 1 and 0.
import type { Generated } from 'kysely';
import type { Day, Time } from '$lib/data/apiRecords';

export interface AccountTable {
	id: string;
	/** Lower case without outer blanks. */
	email: string;
	emailVerified: number;
	name: string;
	/** Null for an account that signs in with Google only. */
	passwordHash: string | null;
	googleId: string | null;
	createdAt: Time;
	/** Rises with each write for the account: see `writeFor`. */
	revision: Generated<number>;
	/** JSON, as the next two. Null until something was posted. */
	preferences: string | null;
	onboarding: string | null;
	/** A `Streak`. Null until somebody looked at it. */
	streak: string | null;
}

export interface SessionTable {
	tokenHash: string;
	kind: 'learner' | 'guest' | 'operator';
	accountId: string | null;
	openedAt: Time;
	usedAt: Time;
}

export interface ChapterTable {
	accountId: string;
	/** The whole course key: "de", "school:7:mathe". */
	course: string;
	chapterId: number;
	/** A `ChapterProgress` as JSON, lessons included: it is read and written as a whole. */
	record: string;
}

/** The XP ledger. A day with an entry is a learning day. */
export interface ActivityTable {
	accountId: string;
	day: Day;
	xp: number;
}

export interface Tables {
	accounts: AccountTable;
	sessions: SessionTable;
	chapters: ChapterTable;
	activity: ActivityTable;
}
