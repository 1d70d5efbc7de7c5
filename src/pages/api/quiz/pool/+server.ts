import { endpoint } from '$lib/server/endpoint';

/**
 * Always empty. With a single question in it, sessions would show this pool alone and leave the app's own banks, the
 * courses' exercises and the learner's weak topics aside.
 */
export const GET = endpoint({ who: 'everyone' }, () => ({ questions: [] }));
