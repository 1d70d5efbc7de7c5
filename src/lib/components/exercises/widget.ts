import type { Exercise, ExerciseAnswer } from '$lib/data/types';

/** What every exercise widget takes. The host keeps the answer, the widget only shows it. */
export interface WidgetProps<E extends Exercise> {
	question: E;
	onAnswer: (answer: ExerciseAnswer, correct: boolean) => void;
	selectedAnswer: ExerciseAnswer;
	answered: boolean;
	/** For hosts that explain the answer themselves. */
	hideExplanation?: boolean;
}
