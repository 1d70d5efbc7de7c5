/*
 * Lets operators create tasks and move them to another status.
 */
import * as v from 'valibot';
import { createTask, moveTask } from '$lib/server/crew';
import { endpoint } from '$lib/server/endpoint';
import { NotBlankField, whole } from '$lib/server/fields';

/**
 * A task for nobody needs assignedTo: null, since nullable doesn't accept a missing key.
 */
const NewTask = v.object({
	title: NotBlankField,
	description: v.string(),
	priority: whole(1, 10),
	assignedTo: v.nullable(v.string())
});
/**
 * Checks only that the status is a known one; the present status plays no part here.
 */
const Move = v.object({
	id: v.string(),
	status: v.picklist(['pending', 'in-progress', 'voting', 'review', 'completed', 'rejected'])
});

export const POST = endpoint({ who: 'operator', body: NewTask }, ({ body }) => createTask(body));

export const PUT = endpoint({ who: 'operator', body: Move }, ({ body }) => moveTask(body));
