// The registration wizard: what has been filled in, where it stands, and how the account is opened at its end.
import type { UserPreferences } from '$lib/data/apiRecords';
import type { CefrLevel, SubjectKey, TargetLang } from '$lib/data/types';
import { t } from '$lib/i18n/i18n.svelte';
import { apiFetch } from '$lib/shell/apiClient';
import { updatePrefs } from '$lib/stores/prefs.svelte';
import { authRequest, enterApp, keepSession, type AuthAnswer } from './authRequest';
import { PLACEMENT_QUESTIONS } from './placementQuestions';

/** By the number of right answers, whatever their level. */
const LEVEL_OF_SCORE: CefrLevel[] = ['A1', 'A1', 'A2', 'B1', 'B2'];

/** A registration that was sent, so that pressing the button again opens no second account. */
interface Attempt {
	email: string;
	password: string;
	name: string;
	/** What the server answered when it opened the account. */
	opened?: AuthAnswer;
	/** The connection broke: the server may have opened the account all the same. */
	isUnclear?: boolean;
}

export class Registration {
	step = $state(1);
	name = $state('');
	email = $state('');
	password = $state('');
	passwordRepeat = $state('');
	isStudent = $state(false);
	grade = $state(5);
	/** In the order in which they were chosen. */
	subjects = $state.raw<SubjectKey[]>([]);
	language = $state<TargetLang | ''>('');
	level = $state<CefrLevel | ''>('');
	error = $state('');
	busy = $state(false);
	/** The running placement test. */
	test = $state.raw<{ index: number; score: number } | null>(null);

	readonly questions = $derived(PLACEMENT_QUESTIONS[this.language || 'en']);
	#attempt: Attempt | null = null;

	/** Out of the placement test, or to the step before. */
	back = (): void => {
		if (this.test) this.test = null;
		else this.step--;
	};

	toggleSubject(subject: SubjectKey): void {
		const others = this.subjects.filter((chosen) => chosen !== subject);
		this.subjects = others.length < this.subjects.length ? others : [...others, subject];
	}

	chooseLanguage(language: TargetLang): void {
		this.language = language;
		this.error = '';
	}

	chooseLevel(level: CefrLevel): void {
		this.level = level;
		this.error = '';
	}

	advanceRegisterStep = async (): Promise<void> => {
		const problem = this.#problemOfStep();
		this.error = problem && t(`registerPage.${problem}`);
		if (problem) return;
		if (this.step === 2 && this.isStudent) await this.submitRegistration();
		else this.step++;
	};

	/** The key of the first thing that is missing or wrong. */
	#problemOfStep(): string {
		if (this.step === 1) {
			const { name, email, password, passwordRepeat } = this;
			if (!name.trim() || !email.trim() || !password || !passwordRepeat) return 'errorFill';
			if (password !== passwordRepeat) return 'errorPasswordMatch';
			return password.length < 8 ? 'errorPasswordLength' : '';
		}
		if (this.isStudent) return this.subjects.length ? '' : 'subjectMin';
		return this.language ? '' : 'errorSelectLang';
	}

	submitRegistration = async (): Promise<void> => {
		if (this.busy) return;
		if (!this.isStudent && !this.level) {
			this.error = t('registerPage.errorSelectLevel');
			return;
		}
		this.error = '';
		this.busy = true;
		try {
			const answer = await this.#openAccount();
			if (!answer.ok) {
				this.error = answer.error || t('general.error');
				return;
			}
			await keepSession(answer);
			const choices = this.#choices();
			await apiFetch('/api/preferences', { method: 'POST', body: choices });
			updatePrefs(choices);
			await enterApp();
		} catch {
			this.error = t('registerPage.errorConnection');
		} finally {
			this.busy = false;
		}
	};

	async #openAccount(): Promise<AuthAnswer> {
		const { email, password, name } = this;
		const last = this.#attempt;
		const isRepeated = last?.email === email && last.password === password && last.name === name;
		const attempt: Attempt = isRepeated ? last : { email, password, name };
		this.#attempt = attempt;
		if (attempt.opened) return attempt.opened;

		let answer: AuthAnswer;
		try {
			answer = await authRequest('POST', 'register', { email, password, name, ref: '' });
			if (answer.status === 409 && attempt.isUnclear) {
				const login = await authRequest('POST', 'login', { email, password });
				if (login.ok) answer = login;
			}
		} catch (error) {
			attempt.isUnclear = true;
			throw error;
		}
		if (answer.ok) attempt.opened = answer;
		return answer;
	}

	#choices(): Partial<UserPreferences> {
		if (this.isStudent) {
			return {
				targetLanguage: 'de',
				cefrLevel: 'A1',
				userMode: 'student',
				gradeLevel: this.grade,
				schoolSubjects: this.subjects
			};
		}
		return {
			targetLanguage: this.language as TargetLang,
			cefrLevel: this.level as CefrLevel,
			userMode: 'adult'
		};
	}

	startPlacementTest = (): void => {
		this.test = { index: 0, score: 0 };
	};

	/** Takes the tapped option, and after the last question the level that the right answers stand for. */
	scorePlacementTest(option: number): void {
		if (!this.test) return;
		const { index, score } = this.test;
		const test = { index: index + 1, score: score + (option === this.questions[index].correct ? 1 : 0) };
		const isOver = test.index === this.questions.length;
		if (isOver) this.level = LEVEL_OF_SCORE[test.score];
		this.test = isOver ? null : test;
	}
}
