import { noteLearningDay } from '$lib/server/activity';
import { analyse, AnalysisBody } from '$lib/server/analysis';
import { endpoint } from '$lib/server/endpoint';

export const POST = endpoint({ who: 'everyone', body: AnalysisBody }, async ({ event, account, body }) => {
	// First, since the app asks for the streak again at once.
	if (account) await noteLearningDay(account);
	return analyse(event, body);
});
