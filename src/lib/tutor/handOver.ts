// A question that was answered wrongly in a lesson or in the feed comes along to the tutor.
import { TUTOR_CONTEXT_KEY, type TutorContext } from '$lib/data/answerTexts';
import { HELP_REQUEST_START } from '$lib/data/tutorMarks';
import { deviceStorage } from '$lib/shell/storage';

const VALID_MS = 60_000;

/** The learner's request for help, or null. It can be taken once. */
export function takeTutorHandOver(): string | null {
	const context = deviceStorage.getJson(TUTOR_CONTEXT_KEY) as Partial<TutorContext> | null;
	if (typeof context !== 'object' || !context) return null;
	deviceStorage.remove(TUTOR_CONTEXT_KEY);
	const isYoung = context.timestamp && Date.now() - context.timestamp < VALID_MS;
	return isYoung ? helpRequest(context) : null;
}

function helpRequest({ question, userAnswer, correctAnswer, explanation }: Partial<TutorContext>): string {
	return [
		`${HELP_REQUEST_START} und brauche Hilfe.`,
		'',
		`**Frage:** ${question ?? ''}`,
		`**Meine Antwort:** ${userAnswer ?? ''}`,
		`**Richtige Antwort:** ${correctAnswer ?? ''}`,
		...(explanation ? [`**Erklärung:** ${explanation}`] : []),
		'',
		'Kannst du mir das bitte genauer erklären?'
	].join('\n');
}
