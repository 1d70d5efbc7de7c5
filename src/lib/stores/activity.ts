// Learning activity: what this app tells the server, and the XP and streak that the server makes of it.
import type { ActivityReport, ActivitySummary } from '$lib/data/apiRecords';
import { apiJson, apiPost } from '$lib/shell/apiClient';

/** Not awaited: what was learned counts on the device all the same. */
export function reportActivity(report: ActivityReport): void {
	void apiPost('/api/activity', report);
}

/** Empty for visitors and guests, and when the server is out of reach. */
export async function fetchActivity(): Promise<Partial<ActivitySummary>> {
	return apiJson<Partial<ActivitySummary>>('/api/activity').catch(() => ({}));
}
