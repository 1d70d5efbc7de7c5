/*
 * Connects the server's start, its requests and its errors to the helpers that do the work. A
 * request is either refused with 403 or resolved into a page, and both kinds of answer then go
 * through finishResponse and compressPage. Errors end in handleError, which logs those from status
 * 500 up and passes the message on.
 */
import type { Handle, HandleServerError, ServerInit } from '@sveltejs/kit';
import { building } from '$app/environment';
import { logFeaturesThatAreOff } from '$lib/server/ai/service';
import { compressPage } from '$lib/server/compression';
import { askDatabase } from '$lib/server/database';
import { errorAnswer } from '$lib/server/endpoint';
import { finishResponse, isForeign } from '$lib/server/guard';
import { fillHostPage } from '$lib/server/hostPage';
import { logError } from '$lib/server/log';
import { markPageLanguage, pageLanguage } from '$lib/server/pageLanguage';
import { scriptStart } from '$lib/server/scriptStart';

export const init: ServerInit = () => {
	if (building) return;
	logFeaturesThatAreOff();
	// So that a folder or a server out of reach is told now, and not only to the first learner.
	askDatabase().catch((error) => logError('The database does not answer', error));
};

export const handle: Handle = async ({ event, resolve }) => {
	const { preload, startAfterPaint } = scriptStart(event);
	const response = isForeign(event)
		? errorAnswer(403)
		: await resolve(event, {
				preload,
				// Works from the inside out: the host page is filled, then marked with its
				// language, then handed to startAfterPaint.
				transformPageChunk: ({ html }) =>
					startAfterPaint(markPageLanguage(fillHostPage(html), pageLanguage(event)))
			});
	return compressPage(event, finishResponse(event, response));
};

export const handleError: HandleServerError = ({ error, event, status, message }) => {
	if (status >= 500) logError(`${event.request.method} ${event.route.id}`, error);
	return { message };
};
