// The tables as the code sees them. Times are ISO texts, days UTC dates, yes and no are 1 and 0.
import type { Generated } from 'kysely';
import type { ActivityEntry, CrewAgent, Day, TaskStatus, Time } from '$lib/data/apiRecords';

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

/** An agent without a row sleeps. */
export interface CrewStatusTable {
	agentId: string;
	status: CrewAgent['status'];
}

/** The ids of this and the next two rise with time: see `newCrewId`. */
export interface CrewTaskTable {
	id: string;
	title: string;
	description: string;
	status: TaskStatus;
	priority: number;
	assignedTo: string | null;
	createdAt: Time;
	updatedAt: Time;
}

export interface CrewMessageTable {
	id: string;
	conversationId: string;
	/** "user", "system" or an agent's id. */
	fromId: string;
	content: string;
	type: 'vote-result' | 'vote-error' | null;
	createdAt: Time;
}

export interface CrewActivityTable {
	id: string;
	eventType: ActivityEntry['eventType'];
	agentId: string | null;
	description: string;
	provider: string | null;
	model: string | null;
	tokensUsed: number;
	costUsd: number;
	latencyMs: number;
	createdAt: Time;
}

export interface Tables {
	accounts: AccountTable;
	sessions: SessionTable;
	chapters: ChapterTable;
	activity: ActivityTable;
	crewStatuses: CrewStatusTable;
	crewTasks: CrewTaskTable;
	crewMessages: CrewMessageTable;
	crewActivity: CrewActivityTable;
}
