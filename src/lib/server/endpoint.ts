// What all endpoints share: who may call, checked bodies and queries, and errors as JSON.
import type { RequestEvent } from '@sveltejs/kit';
import * as v from 'valibot';
import type { AuthUser } from '$lib/data/apiRecords';
import { logError } from './log';
import { isOperator } from './operator';
import { Refusal } from './refusal';
import { currentSession } from './sessions';

const MEGABYTE = 1024 * 1024;

/**
 * What a handler gets as its account. For an operator it is null, because isOperator decides about
 * the request without giving an account.
 */
interface Callers {
	everyone: AuthUser | null;
	learner: AuthUser;
	operator: AuthUser | null;
}
type Schema = v.GenericSchema<unknown, unknown>;
/**
 * Without a schema the handler sees undefined, which is also what it gets at run time.
 */
type Output<S> = S extends Schema ? v.InferOutput<S> : undefined;

interface Options<Who extends keyof Callers, Body, Query> {
	who: Who;
	/** The JSON body's schema. Without one the body is not read. */
	body?: Body;
	query?: Query;
	/** Largest body in megabytes. */
	megabytes?: number;
}

interface Call<Who extends keyof Callers, Body, Query> {
	event: RequestEvent;
	account: Callers[Who];
	body: Output<Body>;
	query: Output<Query>;
}

/**
 * The given headers come last, so a caller can replace the no-store.
 */
function jsonAnswer(data: unknown, status = 200, headers: Record<string, string> = {}): Response {
	return Response.json(data, { status, headers: { 'cache-control': 'no-store', ...headers } });
}

const STATUS_TEXTS: Record<number, string> = {
	400: 'The request is malformed.',
	401: 'Please sign in.',
	403: 'This request comes from another site.',
	404: 'There is nothing here.',
	405: 'This method is not supported here.',
	413: 'The request is too large.',
	503: 'This service is not available right now.'
};

/**
 * A status without a text of its own, such as 500, gets the general sentence.
 */
export function errorAnswer(status: number, headers?: Record<string, string>): Response {
	return jsonAnswer({ error: STATUS_TEXTS[status] ?? 'Something went wrong.' }, status, headers);
}

export function redirectTo(location: string): Response {
	return new Response(null, { status: 302, headers: { location } });
}

/**
 * Makes the handler of an endpoint. It gives a plain object, which is sent as JSON, or a whole Response; nothing
 * stands for `{"ok":true}`.
 */
export function endpoint<
	Who extends keyof Callers,
	Body extends Schema | undefined = undefined,
	Query extends Schema | undefined = undefined
>(
	options: Options<Who, Body, Query>,
	handler: (call: Call<Who, Body, Query>) => object | void | Promise<object | void>
): (event: RequestEvent) => Promise<Response> {
	return async (event) => {
		try {
			// The caller comes first, so that a request without the right to call gets its 401
			// before its body is read.
			const account = await callerOf(event, options.who);
			// Values arrive as strings, and of a repeated name the last one counts:
			// "?lang=a&lang=b" gives b.
			const query = options.query && check(options.query, Object.fromEntries(event.url.searchParams));
			const body = options.body && check(options.body, await readJson(event.request, options.megabytes));
			const result = await handler({ event, account, body, query } as Call<Who, Body, Query>);
			if (!(result instanceof Response)) return jsonAnswer(result ?? { ok: true });
			// A handler that sets its own cache-control keeps it. A redirect from redirectTo has
			// none and gets no-store here.
			if (!result.headers.has('cache-control')) result.headers.set('cache-control', 'no-store');
			return result;
		} catch (error) {
			// The message of a Refusal is meant for the caller and goes out. Other errors are
			// logged, and the caller learns only that something went wrong.
			if (error instanceof Refusal) {
				return jsonAnswer(error.message ? { error: error.message } : {}, error.status, error.headers);
			}
			// The route's id goes into the log instead of the address, which keeps parameters and
			// query out of it.
			logError(`${event.request.method} ${event.route.id}`, error);
			return errorAnswer(500);
		}
	};
}

async function callerOf(event: RequestEvent, who: keyof Callers): Promise<AuthUser | null> {
	if (who === 'operator') {
		if (!(await isOperator(event))) throw new Refusal(401, STATUS_TEXTS[401]);
		return null;
	}
	const account = (await currentSession(event))?.user ?? null;
	if (who === 'learner' && !account) throw new Refusal(401, STATUS_TEXTS[401]);
	return account;
}

/**
 * Gives the schema's output, so defaults and transformations reach the handler. Checking stops at
 * the first issue, and that one is named: {"word":1} gives "word". A body of null has no path to
 * name and gets the general text.
 */
function check(schema: Schema, input: unknown): unknown {
	const result = v.safeParse(schema, input, { abortEarly: true });
	if (result.success) return result.output;
	const field = v.getDotPath(result.issues[0]);
	throw new Refusal(400, field ? `This field is missing or not valid: ${field}` : STATUS_TEXTS[400]);
}

async function readJson(request: Request, megabytes?: number): Promise<unknown> {
	const bytes = await readBytes(request, megabytes);
	try {
		// An empty body ends up here as an empty text, which JSON.parse refuses like any broken
		// JSON.
		return JSON.parse(new TextDecoder().decode(bytes));
	} catch {
		throw new Refusal(400, 'The body is not JSON.');
	}
}

/** The body's bytes. Refuses larger ones without keeping them in memory. */
export async function readBytes(request: Request, megabytes = 1): Promise<Buffer<ArrayBuffer>> {
	const tooLarge = new Refusal(413, STATUS_TEXTS[413]);
	const limit = megabytes * MEGABYTE;
	// A missing length counts as 0 and passes, so the bytes are counted again while reading.
	if (Number(request.headers.get('content-length')) > limit) throw tooLarge;
	const chunks: Uint8Array[] = [];
	let size = 0;
	const reader = request.body?.getReader();
	try {
		for (let part = await reader?.read(); part && !part.done; part = await reader?.read()) {
			size += part.value.length;
			// Counting before keeping means that at most the limit is stored. A body of exactly
			// the limit passes.
			if (size > limit) throw tooLarge;
			chunks.push(part.value);
		}
	} catch (error) {
		// The adapter's own limit shows as an error with this status; all else means that the sender went away.
		throw (error as { status?: number }).status === 413 ? tooLarge : new Refusal(400, STATUS_TEXTS[400]);
	} finally {
		// After a refusal the rest of the body is still unread. discardBody in the guard drains
		// it, but skips a body that is locked.
		reader?.releaseLock();
	}
	return Buffer.concat(chunks);
}
