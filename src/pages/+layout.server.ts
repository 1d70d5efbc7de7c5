import { sessionUser } from '$lib/server/accounts';
import type { LayoutServerLoad } from './$types';

// The only load of a frame that learners see. It rests on no address: `sessionChanged` runs it again.
export const load: LayoutServerLoad = async (event) => ({ user: await sessionUser(event) });
