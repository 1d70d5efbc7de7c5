/*
 * Tells the admin pages whether the request comes from an operator.
 */
import { isOperator } from '$lib/server/operator';
import type { LayoutServerLoad } from './$types';

export const load: LayoutServerLoad = async (event) => ({ isAdmin: await isOperator(event) });
