/*
 * Grades maths from photos, which is why the body limit is set to 16 megabytes.
 */
import { endpoint } from '$lib/server/endpoint';
import { gradePhotoMath, PhotoMathBody } from '$lib/server/grading';

export const POST = endpoint({ who: 'everyone', body: PhotoMathBody, megabytes: 16 }, ({ event, body }) =>
	gradePhotoMath(event, body)
);
