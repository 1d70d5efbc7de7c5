/*
 * The handler is askDatabase itself, so the answer depends on the database.
 */
import { askDatabase } from '$lib/server/database';
import { endpoint } from '$lib/server/endpoint';

export const GET = endpoint({ who: 'everyone' }, askDatabase);
