import { db } from '$lib/server/database';
import { endpoint } from '$lib/server/endpoint';

export const GET = endpoint({ who: 'everyone' }, async () => {
	await db().selectFrom('accounts').select('id').limit(1).execute();
});
