// The practice feed's memory. It lives on the device alone, and every answer is written at once.
import { CEFR_LEVELS, type CefrLevel, type ExerciseAnswer } from '$lib/data/types';
import { randomId } from '$lib/shell/random';
import { deviceStorage } from '$lib/shell/storage';
import {
	CARD_LIMIT,
	cardIdOf,
	compare,
	dueCards,
	HISTORY_LIMIT,
	joinRecords,
	mixDueQuestions,
	newCard,
	reviewCard,
	stalestCard,
	STAGES,
	statsOf,
	suggestLevel,
	updateTopicDifficulty,
	type AnswerRecord,
	type PractisedQuestion,
	type ReviewCard,
	type SrsStats,
	type TopicDifficulty
} from './srsRules';

const CARDS_KEY = 'skolvana-srs';
const HISTORY_KEY = 'skolvana-history';
const TOPICS_KEY = 'skolvana-difficulty';

interface HistoryFilter {
	targetLanguage?: string;
	topic?: string;
	/** ISO time. */
	since?: string;
	limit?: number;
}

/**
 * `init` joins the storage into memory; `processAnswer` replaces the card and the topic, adds to
 * the history, writes all three lists and then raises the counter. A method that changes the
 * collections without raising it leaves the screens with old data.
 */
class SrsStore {
	// Thousands of records, so plain lists. Queries read the counter, and screens follow by themselves.
	#cards = new Map<string, ReviewCard>();
	/**
	 * Oldest first. It may grow past the limit while the page lives, because an answer cuts only
	 * the list that is written, and `init` cuts this one.
	 */
	#history: AnswerRecord[] = [];
	#topics = new Map<string, TopicDifficulty>();
	/** As this page has last read or written it. Another text comes from another window. */
	#storedHistory: string | null = null;
	#initialized = false;
	#changes = $state(0);

	get cards(): ReadonlyMap<string, ReviewCard> {
		void this.#changes;
		return this.#cards;
	}
	get history(): readonly AnswerRecord[] {
		void this.#changes;
		return this.#history;
	}
	get initialized(): boolean {
		void this.#changes;
		return this.#initialized;
	}

	/** Joins the stored memory with this page's: another window may have added to it, or a write was refused. */
	init(): void {
		// Without a storage the store stays uninitialized and works from memory alone. Later
		// answers and queries for due cards try again.
		if (!deviceStorage.available) return;
		// The raw text is kept, so that `processAnswer` can tell by one comparison whether another
		// window has written since.
		this.#storedHistory = deviceStorage.get(HISTORY_KEY);
		const cards = readRecords(CARDS_KEY, isCard);
		const history = readRecords(HISTORY_KEY, isAnswer);
		const topics = readRecords(TOPICS_KEY, isTopic);
		this.#cards = joinRecords(cards, this.#cards.values(), 'id', 'lastReviewedAt');
		this.#topics = joinRecords(topics, this.#topics.values(), 'topic', 'lastAttemptAt');
		// Sorting has to come before cutting, so that the oldest answers fall away. `getHistory`
		// relies on this order too.
		this.#history = [...joinRecords(history, this.#history, 'id', 'timestamp').values()]
			.sort((a, b) => compare(a.timestamp, b.timestamp))
			.slice(-HISTORY_LIMIT);
		this.#initialized = true;
		this.#changes++;
		// So the first answer doesn't wait for thousands of records. Two pieces, since a slow phone takes a while.
		setTimeout(() => this.#cards.forEach(textOf));
		setTimeout(() => this.#history.forEach(textOf));
	}

	processAnswer(
		question: PractisedQuestion,
		correct: boolean,
		timeMs: number,
		targetLanguage: string,
		combo: number,
		xpEarned: number,
		userAnswer: ExerciseAnswer,
		correctAnswer: unknown
	): void {
		// Without this join, writing the whole lists below would wipe out what another window has
		// added. While the text is unchanged, nothing has to be parsed.
		if (!this.#initialized || deviceStorage.get(HISTORY_KEY) !== this.#storedHistory) this.init();
		const now = Date.now();
		// The reviewed card takes the place of the one in the map under the same id. It must be a
		// new object, since `textOf` remembers the text of each object.
		const card = reviewCard(this.getOrCreateCard(question), { correct, timeMs, targetLanguage }, now);
		this.#cards.set(card.id, card);
		// A loop, since joining two windows' cards can exceed the limit by more than one. The map
		// can't be empty here, so there is a card to find.
		while (this.#cards.size > CARD_LIMIT) this.#cards.delete(stalestCard(this.#cards.values())!.id);
		this.#history.push({
			id: randomId(),
			questionId: question.id,
			cardId: card.id,
			topic: card.topic,
			questionType: question.type,
			correct,
			userAnswer,
			correctAnswer,
			timeMs,
			timestamp: card.lastReviewedAt,
			targetLanguage,
			level: question.level ?? 'A1',
			comboAtTime: combo,
			xpEarned
		});
		const known = this.#topics.get(card.topic);
		const topic = updateTopicDifficulty(known, question, { correct, timeMs }, this.#cards.values(), now);
		this.#topics.set(card.topic, topic);

		writeRecords(CARDS_KEY, [...this.#cards.values()]);
		// After a refused write the storage still holds the earlier text, so that one stays noted.
		// Otherwise the next answer would take the difference for another window's work and join
		// everything again.
		this.#storedHistory =
			writeRecords(HISTORY_KEY, this.#history.slice(-HISTORY_LIMIT)) ?? this.#storedHistory;
		writeRecords(TOPICS_KEY, [...this.#topics.values()]);
		this.#changes++;
	}

	reorderQueue<Q extends PractisedQuestion>(questions: readonly Q[], targetLanguage: string): readonly Q[] {
		return mixDueQuestions(questions, this.getDueCards(targetLanguage));
	}

	getDueCards(targetLanguage: string): ReviewCard[] {
		// Loads on demand, unlike `getStats` and `getHistory`, which show an empty memory until
		// `init` has run.
		if (!this.#initialized) this.init();
		return dueCards(this.#cards.values(), targetLanguage, Date.now());
	}

	/**
	 * A new card goes into the map at once, but neither raises the counter nor is written. It
	 * reaches the storage with the next answer.
	 */
	getOrCreateCard(question: PractisedQuestion): ReviewCard {
		const id = cardIdOf(question);
		const card = this.#cards.get(id) ?? newCard(question, Date.now());
		this.#cards.set(id, card);
		return card;
	}

	getStats(targetLanguage?: string): SrsStats {
		return statsOf(this.#cardsOf(targetLanguage), Date.now());
	}

	/** Newest first. */
	getHistory({ targetLanguage, topic, since, limit }: HistoryFilter = {}): AnswerRecord[] {
		// ISO times of the same form sort as text just as they do in time, so no dates are parsed.
		// An answer given exactly at `since` is included.
		const found = this.history.filter(
			(answer) =>
				(!targetLanguage || answer.targetLanguage === targetLanguage) &&
				(!topic || answer.topic === topic) &&
				(!since || answer.timestamp >= since)
		);
		// The list is oldest first, so the end holds the newest. Of five answers a limit of 2
		// takes the fourth and fifth and gives them as fifth, fourth. A limit of 0 counts as none.
		return found.slice(limit ? -limit : 0).reverse();
	}

	getTopicDifficulties(targetLanguage?: string): TopicDifficulty[] {
		// The language is found through the cards: a topic belongs to it if at least one of its
		// cards does. The call is needed without a language too, because it reads the counter,
		// which `#topics` doesn't.
		const topics = new Set(this.#cardsOf(targetLanguage).map(({ topic }) => topic));
		return [...this.#topics.values()].filter(({ topic }) => !targetLanguage || topics.has(topic));
	}

	getSuggestedLevel(targetLanguage: string): CefrLevel {
		return suggestLevel(this.getTopicDifficulties(targetLanguage));
	}

	clearAll(): void {
		this.#cards.clear();
		this.#history = [];
		this.#topics.clear();
		for (const key of [CARDS_KEY, HISTORY_KEY, TOPICS_KEY]) deviceStorage.remove(key);
		this.#changes++;
	}

	#cardsOf(targetLanguage?: string): ReviewCard[] {
		const cards = [...this.cards.values()];
		return targetLanguage ? cards.filter((card) => card.targetLanguage === targetLanguage) : cards;
	}
}

export const srsStore = new SrsStore();

/** The stored records that are sound. */
function readRecords<T>(key: string, isSound: (value: unknown) => value is T): T[] {
	// Anything but a list counts as empty, and within a list an unsound record falls out alone.
	const stored = deviceStorage.getJson(key);
	return Array.isArray(stored) ? stored.filter(isSound) : [];
}

// Records are never changed but replaced. So each is turned into text only once, not again with every answer.
const texts = new WeakMap<object, string>();

/**
 * The object itself is the key. A replaced record takes its text with it when it is collected, and
 * one changed in place would be stored with its old values.
 */
function textOf(record: object): string {
	let text = texts.get(record);
	if (text === undefined) texts.set(record, (text = JSON.stringify(record)));
	return text;
}

/** Gives the text that is stored now. A refused write gives null and changes nothing else: the memory goes on. */
function writeRecords(key: string, records: readonly object[]): string | null {
	// Gives the same text as turning the whole list into JSON, but from the remembered pieces: two
	// records become `[{…},{…}]`, none become `[]`.
	const text = `[${records.map(textOf).join()}]`;
	return deviceStorage.set(key, text) ? text : null;
}

type Fields = Record<string, unknown>;
/**
 * Further fields don't matter, so a record with more than the names asked for still passes.
 */
const hasFields = (value: unknown, type: string, names: readonly string[]): value is Fields =>
	typeof value === 'object' &&
	value !== null &&
	names.every((name) => typeof (value as Fields)[name] === type);
const isLevel = (value: unknown) => CEFR_LEVELS.includes(value as CefrLevel);

const CARD_TEXTS = ['id', 'questionId', 'topic', 'questionType', 'dueAt', 'lastReviewedAt', 'targetLanguage'];
const CARD_NUMBERS = ['easeFactor', 'intervalMinutes', 'streak', 'totalSeen', 'totalCorrect', 'lapses'];
/**
 * The right type isn't enough for stage and level: both must be among the known values, as the
 * rules work with these.
 */
const isCard = (value: unknown): value is ReviewCard =>
	hasFields(value, 'string', CARD_TEXTS) &&
	hasFields(value, 'number', CARD_NUMBERS) &&
	STAGES.includes(value.stage as ReviewCard['stage']) &&
	isLevel(value.level);

const ANSWER_TEXTS = ['id', 'questionId', 'cardId', 'topic', 'questionType', 'timestamp', 'targetLanguage'];
const isAnswer = (value: unknown): value is AnswerRecord =>
	hasFields(value, 'string', ANSWER_TEXTS) &&
	hasFields(value, 'number', ['timeMs', 'comboAtTime', 'xpEarned']) &&
	isLevel(value.level);

const isTopic = (value: unknown): value is TopicDifficulty =>
	hasFields(value, 'string', ['topic', 'lastAttemptAt']) &&
	hasFields(value, 'number', ['accuracy', 'totalAttempts', 'averageTimeMs']) &&
	isLevel(value.suggestedLevel);
