import { errorAnswer } from '$lib/server/endpoint';

/** Unknown paths of the API, whatever the method. */
export const fallback = () => errorAnswer(404);
