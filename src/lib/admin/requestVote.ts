import type { VoteResult } from '$lib/data/apiRecords';
import { apiFetch } from '$lib/shell/apiClient';

/** Lets the board vote. A refusal gives no result; rejects when no answer comes or it can't be read. */
export async function requestVote(
	proposal: string,
	conversationId: string
): Promise<{ status: number; result: VoteResult | null }> {
	const response = await apiFetch('/api/admin/crew/vote', {
		method: 'POST',
		body: { proposal, conversationId }
	});
	return { status: response.status, result: response.ok ? await response.json() : null };
}
