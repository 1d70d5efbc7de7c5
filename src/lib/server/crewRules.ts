// What the crew's records have in common, and how votes are counted.
import { randomInt } from 'node:crypto';
import type { AgentVote, Seconds, Time, VoteResult } from '$lib/data/apiRecords';

let latest = 0;

/**
 * An id that is larger than all before it, so that records keep their order within a millisecond too. The random end
 * is for other servers on the same database.
 */
export function newCrewId(): string {
	latest = Math.max(Date.now() * 1000, latest + 1);
	return `${latest}${randomInt(1000, 10_000)}`;
}

export function toSeconds(time: Time): Seconds {
	return Math.floor(Date.parse(time) / 1000);
}

/** PostgreSQL keeps no text with a null character. */
export function storable(text: string): string {
	return text.replaceAll('\0', '');
}

export function shorten(text: string, length = 150): string {
	return text.length > length ? `${text.slice(0, length)}…` : text;
}

/** It takes more than half of the board, those who failed to answer included. */
export function outcomeOf(votes: AgentVote['vote'][]): VoteResult['outcome'] {
	const hasMajority = (wanted: AgentVote['vote']) =>
		votes.filter((vote) => vote === wanted).length > votes.length / 2;
	if (hasMajority('approve')) return 'approved';
	return hasMajority('reject') ? 'rejected' : 'needs-discussion';
}

const OUTCOMES = { approved: 'Genehmigt', rejected: 'Abgelehnt', 'needs-discussion': 'Diskussion nötig' };
const VOTES = { approve: 'dafür', reject: 'dagegen', 'needs-discussion': 'Diskussion' };

/** What stays in the conversation. */
export function summarize({ proposal, outcome, votes }: Omit<VoteResult, 'summary'>): string {
	const lines = votes.map(({ agentName, vote, reasoning }) => `${agentName} (${VOTES[vote]}): ${reasoning}`);
	return [`${OUTCOMES[outcome]}: „${shorten(proposal)}“`, ...lines].join('\n');
}
