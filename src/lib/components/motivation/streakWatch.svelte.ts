// What one streak shield knows, and what the streak's state sets off when the shield appears.
import type { BuyFreezeResult, StreakInfo } from '$lib/data/apiRecords';
import { t } from '$lib/i18n/i18n.svelte';
import { apiJson } from '$lib/shell/apiClient';
import { tabStorage } from '$lib/shell/storage';
import { hapticSuccess, hapticWarning, playCorrectSound } from '$lib/stores/cues';
import { timeLeft } from './streakStatus';

const DISMISSED_KEY = 'streak_recovery_dismissed';

export class StreakWatch {
	info = $state<StreakInfo | null>(null);
	openWindow = $state<'freezes' | 'recovery' | 'broken' | null>(null);
	/** Whether the toast tells that a freeze has saved the streak. */
	tellsOfFreeze = $state(false);
	isBuying = $state(false);

	#now = $state(0);
	#toastTimer: ReturnType<typeof setTimeout> | undefined;
	#clock: ReturnType<typeof setInterval> | undefined;
	#stopped = false;

	/** Time left to save the streak. Empty when there is no deadline. */
	get countdown(): string {
		const deadline = this.info?.streak.recoveryDeadline;
		return deadline ? (timeLeft(deadline, this.#now) ?? t('streak.expired')) : '';
	}

	/** Gives the length of the streak, or null when the server could not be asked. */
	async load(): Promise<number | null> {
		const info = await apiJson<StreakInfo>('/api/streak').catch(() => null);
		if (!info || this.#stopped) return null;
		this.info = info;
		const { status, autoFreezeApplied, current } = info.streak;
		if (autoFreezeApplied) this.#tellOfFreeze();
		if (status === 'recoverable') {
			if (tabStorage.get(DISMISSED_KEY) === null) this.#warn('recovery');
			this.#countDown();
		} else if (status === 'broken') this.#warn('broken');
		return current;
	}

	/** To be called when the shield goes. */
	stop(): void {
		this.#stopped = true;
		clearTimeout(this.#toastTimer);
		clearInterval(this.#clock);
	}

	toggleFreezes(): void {
		this.openWindow = this.openWindow === 'freezes' ? null : 'freezes';
	}

	close(): void {
		this.openWindow = null;
	}

	/** The recovery window no longer opens by itself, until the browser tab is closed. */
	dismissRecovery(): void {
		tabStorage.set(DISMISSED_KEY, '1');
		this.close();
	}

	async buyFreeze(): Promise<void> {
		if (this.isBuying || !this.info) return;
		this.isBuying = true;
		try {
			const body = { action: 'buy_freeze' };
			const bought = await apiJson<BuyFreezeResult>('/api/streak', { method: 'POST', body });
			if (bought.ok) this.#keepPurchase(this.info, bought);
		} catch {
			hapticWarning();
		}
		this.isBuying = false;
	}

	#keepPurchase(info: StreakInfo, { freezesAvailable, newBalance }: BuyFreezeResult): void {
		const { xpCost, maxFreezes } = info.freeze;
		info.totalXP = newBalance;
		info.freeze.available = freezesAvailable;
		info.freeze.canBuy = newBalance >= xpCost && freezesAvailable < maxFreezes;
		hapticSuccess();
		playCorrectSound();
	}

	#tellOfFreeze(): void {
		this.tellsOfFreeze = true;
		this.#toastTimer = setTimeout(() => (this.tellsOfFreeze = false), 4000);
		hapticSuccess();
	}

	#warn(about: 'recovery' | 'broken'): void {
		this.openWindow = about;
		hapticWarning();
	}

	#countDown(): void {
		this.#now = Date.now();
		this.#clock = setInterval(() => (this.#now = Date.now()), 60_000);
	}
}
