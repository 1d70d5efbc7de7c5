/*
 * Gives operators the activity log, with the limit their query asks for.
 */
import * as v from 'valibot';
import { readActivity } from '$lib/server/crewLog';
import { endpoint } from '$lib/server/endpoint';
import { whole } from '$lib/server/fields';

/**
 * Query values arrive as text: '50' becomes 50, while '' fails at digits before Number could make
 * it 0.
 */
const Query = v.object({ limit: v.pipe(v.string(), v.digits(), v.transform(Number), whole(1, 500)) });

export const GET = endpoint({ who: 'operator', query: Query }, ({ query }) => readActivity(query.limit));
