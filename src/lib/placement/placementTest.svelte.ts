// One run of the placement test: the question on screen, the pause after each answer, and the level at the end.
import type { CefrLevel, TargetLang } from '$lib/data/types';
import { hapticMedium, hapticSuccess, playCompleteSound, playCorrectSound } from '$lib/stores/cues';
import { PLACEMENT_BANKS } from './banks';
import {
	computePlacementLevel,
	isPlacementFinished,
	pickPlacementQuestion,
	PLACEMENT_LEVELS,
	type PlacementAnswer,
	type PlacementQuestion
} from './placement';

const ANSWER_SHOWN = 800;
const LEVEL_SHOWN = 2200;

export class PlacementTest {
	/** In the order in which they were drawn. The last one is on screen. */
	asked = $state.raw<PlacementQuestion[]>([]);
	/** The option just tapped, while the right one is shown. */
	chosen = $state<number | null>(null);
	/** The level reached, once the test is over. */
	result = $state<CefrLevel | null>(null);
	readonly question = $derived(this.asked.at(-1));

	readonly #bank: PlacementQuestion[];
	readonly #onend: (level: CefrLevel) => void;
	#levelIndex = 0;
	#answers: PlacementAnswer[] = [];
	#timer: ReturnType<typeof setTimeout> | undefined;

	/** `onend` gets the level after the learner has seen it. */
	constructor(language: TargetLang, onend: (level: CefrLevel) => void) {
		this.#bank = PLACEMENT_BANKS[language] ?? PLACEMENT_BANKS.en;
		this.#onend = onend;
		this.#ask();
	}

	answerPlacementQuestion(option: number): void {
		const { question } = this;
		if (!question || this.chosen !== null || this.result) return;
		this.chosen = option;
		const isRight = option === question.correct;
		this.#answers.push({ level: question.level, isRight });
		if (isRight) {
			playCorrectSound();
			hapticSuccess();
			this.#levelIndex = Math.min(this.#levelIndex + 1, PLACEMENT_LEVELS.length - 1);
		} else {
			hapticMedium();
			this.#levelIndex = Math.max(this.#levelIndex - 1, 0);
		}
		this.#timer = setTimeout(() => this.#goOn(), ANSWER_SHOWN);
	}

	/** To be called when the learner leaves the test: nothing happens any more. */
	stop(): void {
		clearTimeout(this.#timer);
	}

	#goOn(): void {
		this.chosen = null;
		if (isPlacementFinished(this.#answers) || !this.#ask()) this.#end();
	}

	/** False when no question near the learner's level is left. */
	#ask(): boolean {
		const next = pickPlacementQuestion(this.#bank, this.#levelIndex, this.asked);
		if (next) this.asked = [...this.asked, next];
		return next !== undefined;
	}

	#end(): void {
		const level = computePlacementLevel(this.#answers);
		this.result = level;
		playCompleteSound();
		hapticSuccess();
		this.#timer = setTimeout(() => this.#onend(level), LEVEL_SHOWN);
	}
}
