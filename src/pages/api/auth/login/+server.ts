/*
 * Logs in by email and password; the schema checks only that both are strings.
 */
import * as v from 'valibot';
import { login } from '$lib/server/accounts';
import { endpoint } from '$lib/server/endpoint';

const Login = v.object({ email: v.string(), password: v.string() });

export const POST = endpoint({ who: 'everyone', body: Login }, ({ event, body }) => login(event, body));
