// Feel and sound of answers and taps. Nobody waits for them, and none of them ever fails.
// They look at no preference: `$lib/stores/cues` has the same ones, which obey the learner's switches.
import { loadHapticsPlugin } from '$lib/shell/native';
import { pageIsIdle } from '$lib/shell/pageIsIdle';

type Haptics = Awaited<ReturnType<typeof loadHapticsPlugin>>;

let haptics: Haptics | null = null;
if (typeof window !== 'undefined') {
	pageIsIdle()
		.then(loadHapticsPlugin)
		.then(
			(module) => (haptics = module),
			() => {
				// Without the plugin the browser's own vibration stays.
			}
		);
}

function feel(request: (module: Haptics) => Promise<void>, vibration: number | number[]): void {
	if (haptics) {
		request(haptics).catch(() => {});
		return;
	}
	try {
		// Browsers refuse before the first tap, and some of them loudly.
		if (navigator.userActivation?.hasBeenActive !== false) navigator.vibrate?.(vibration);
	} catch {
		// Then nothing is felt.
	}
}

export function hapticLight(): void {
	feel(({ Haptics, ImpactStyle }) => Haptics.impact({ style: ImpactStyle.Light }), 10);
}
export function hapticMedium(): void {
	feel(({ Haptics, ImpactStyle }) => Haptics.impact({ style: ImpactStyle.Medium }), 20);
}
export function hapticSuccess(): void {
	feel(
		({ Haptics, NotificationType }) => Haptics.notification({ type: NotificationType.Success }),
		[10, 50, 10]
	);
}
export function hapticWarning(): void {
	feel(
		({ Haptics, NotificationType }) => Haptics.notification({ type: NotificationType.Warning }),
		[15, 30, 15]
	);
}
export function hapticSelection(): void {
	feel(async ({ Haptics }) => {
		// The tick is felt only between a start and an end.
		await Haptics.selectionStart();
		await Haptics.selectionChanged();
		await Haptics.selectionEnd();
	}, 5);
}

let audioContext: AudioContext | null = null;

/** The app's only audio context. Throws where the browser has none. */
export function getAudioContext(): AudioContext {
	audioContext ??= new AudioContext();
	if (audioContext.state === 'suspended') audioContext.resume().catch(() => {});
	return audioContext;
}

/** Times in seconds after the sound's beginning. */
interface Tone {
	/** Each pitch in Hz with the time from which it holds. */
	pitches: [hertz: number, from: number][];
	/** Whether the pitch slides to the next one instead of jumping. */
	slides?: boolean;
	peak: number;
	/** From silence to the peak. */
	rise: number;
	/** What the loudness falls to, and when it gets there. */
	rest: number;
	fallen: number;
	stop: number;
}

function play(tones: Tone[]): void {
	try {
		const context = getAudioContext();
		const now = context.currentTime;
		for (const tone of tones) {
			const oscillator = context.createOscillator();
			const gain = context.createGain();
			const start = now + tone.pitches[0][1];
			for (const [index, [hertz, from]] of tone.pitches.entries()) {
				if (tone.slides && index > 0) oscillator.frequency.linearRampToValueAtTime(hertz, now + from);
				else oscillator.frequency.setValueAtTime(hertz, now + from);
			}
			gain.gain.setValueAtTime(tone.rise > 0 ? 0 : tone.peak, start);
			if (tone.rise > 0) gain.gain.linearRampToValueAtTime(tone.peak, start + tone.rise);
			gain.gain.exponentialRampToValueAtTime(tone.rest, now + tone.fallen);
			oscillator.connect(gain).connect(context.destination);
			oscillator.start(start);
			oscillator.stop(now + tone.stop);
		}
	} catch {
		// No audio in this browser: the app stays silent.
	}
}

const note = (hertz: number, start: number, peak: number, fallen: number, stop: number): Tone => ({
	pitches: [[hertz, start]],
	peak,
	rise: 0.01,
	rest: 0.001,
	fallen,
	stop
});

export function playCorrectSound(): void {
	play([note(523.25, 0, 0.18, 0.25, 0.3), note(659.25, 0.06, 0.15, 0.35, 0.4)]);
}

export function playWrongSound(): void {
	play([note(175, 0, 0.08, 0.18, 0.2)]);
}

/** The longer the run of right answers, the higher. */
export function playComboSound(combo: number): void {
	const hertz = 600 + 50 * Math.min(combo, 10);
	const pitches: Tone['pitches'] = [
		[hertz, 0],
		[hertz * 1.2, 0.1]
	];
	play([{ ...note(hertz, 0, 0.12, 0.2, 0.25), pitches, slides: true }]);
}

export function playCompleteSound(): void {
	play(
		[523, 659, 784, 1047].map((hertz, index) => {
			const start = index * 0.1;
			return note(hertz, start, 0.12, start + 0.4, start + 0.5);
		})
	);
}

export function playAchievementSound(): void {
	const pitches: Tone['pitches'] = [
		[523, 0],
		[659, 0.1],
		[784, 0.2]
	];
	play([{ pitches, peak: 0.15, rise: 0, rest: 0.01, fallen: 0.5, stop: 0.5 }]);
}
