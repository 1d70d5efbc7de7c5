// What the crew has done, and what it has cost.
import type { ActivityEntry, CostShare, CostSummary } from '$lib/data/apiRecords';
import { agentName } from './crewAgents';
import { newCrewId, storable, toSeconds } from './crewRules';
import { db } from './database';
import { setting } from './settings';

/**
 * Only the type and the description are required; the time is set when the entry is written.
 */
type NewEntry = Pick<ActivityEntry, 'eventType' | 'description'> & Partial<Omit<ActivityEntry, 'createdAt'>>;

export async function noteActivity(entry: NewEntry): Promise<void> {
	// The zeros stand before the spread and give way to the entry's own values. Id and time stand
	// after it and can't be overridden.
	await db()
		.insertInto('crewActivity')
		.values({
			tokensUsed: 0,
			costUsd: 0,
			latencyMs: 0,
			...entry,
			description: storable(entry.description),
			id: newCrewId(),
			createdAt: new Date().toISOString()
		})
		.execute();
}

export function costOf(tokens: number): number {
	// Without a usable price calls cost nothing: text that is no number becomes NaN, and `NaN > 0`
	// is false. At a price of 2.5, 2,000,000 tokens cost 5.
	const price = Number(setting('AI_USD_PER_MILLION_TOKENS'));
	return price > 0 ? (tokens * price) / 1_000_000 : 0;
}

/** The newest entries, and the costs of all there ever were. */
export async function readActivity(limit: number): Promise<{ log: ActivityEntry[]; costs: CostSummary }> {
	const rows = await db().selectFrom('crewActivity').selectAll().orderBy('id', 'desc').limit(limit).execute();
	// Columns that are null are left out of the entry instead of being passed on as null.
	const log = rows.map(({ eventType, agentId, description, provider, model, ...row }) => ({
		eventType,
		...(agentId && { agentId }),
		createdAt: toSeconds(row.createdAt),
		description,
		...(provider && { provider }),
		...(model && { model }),
		tokensUsed: row.tokensUsed,
		costUsd: row.costUsd,
		latencyMs: row.latencyMs
	}));
	return { log, costs: await readCosts() };
}

/**
 * The database sums up each pair of provider and agent, and the loop adds every such share to the
 * total, to its provider and to its agent. Two agents with 2 calls and 1 call at one provider give
 * that provider 3.
 */
async function readCosts(): Promise<CostSummary> {
	const shares = await db()
		.selectFrom('crewActivity')
		.select(({ fn }) => [
			'provider',
			'agentId',
			fn.sum<number>('costUsd').as('cost'),
			fn.countAll<number>().as('calls'),
			fn.sum<number>('tokensUsed').as('tokens')
		])
		.where('eventType', '=', 'llm_call')
		.groupBy(['provider', 'agentId'])
		.orderBy('provider')
		.orderBy('agentId')
		.execute();
	const costs = noCosts();
	for (const { provider, agentId, ...share } of shares) {
		costs.totalCost += share.cost;
		costs.totalTokens += share.tokens;
		add(costs.byProvider, provider ?? '', share);
		add(costs.byAgent, agentId ? agentName(agentId) : '', share);
	}
	return costs;
}

/**
 * Starts a share at zero when a name first turns up, so groups with the same name are added
 * together.
 */
function add(shares: Record<string, CostShare>, name: string, { cost, calls, tokens }: CostShare): void {
	const share = (shares[name] ??= { cost: 0, calls: 0, tokens: 0 });
	share.cost += cost;
	share.calls += calls;
	share.tokens += tokens;
}

/**
 * Makes new objects each time, because `readCosts` adds to what it gets.
 */
export function noCosts(): CostSummary {
	return { totalCost: 0, totalTokens: 0, byProvider: {}, byAgent: {} };
}
