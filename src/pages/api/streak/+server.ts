/*
 * Reads a learner's streak and sells a streak freeze. The literal leaves buy_freeze as the sole
 * action a POST accepts.
 */
import * as v from 'valibot';
import { buyStreakFreeze, readStreak } from '$lib/server/activity';
import { endpoint } from '$lib/server/endpoint';

const Purchase = v.object({ action: v.literal('buy_freeze') });

export const GET = endpoint({ who: 'learner' }, ({ account }) => readStreak(account));

export const POST = endpoint({ who: 'learner', body: Purchase }, ({ account }) => buyStreakFreeze(account));
