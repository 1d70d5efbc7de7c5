/*
 * Runs the real cues against a fake browser and checks which of them get through the two switches.
 * The mocked preferences hand out one object that the tests change in place. The fake audio
 * context notes the pitch of each tone as it starts and counts how often a context is built.
 * Modules are reset before each test, so no audio context is carried over.
 */
import { beforeEach, expect, test, vi } from 'vitest';

const prefs = { soundEnabled: true, hapticsEnabled: true };
/** What has been felt and heard: vibrations in ms, and the pitch at which each tone starts. */
let vibrations: unknown[];
let tones: number[];
let contexts: number;

vi.mock('./prefs.svelte', () => ({ getPrefs: () => prefs }));

function stage() {
	const ramp = {
		setValueAtTime: () => {},
		linearRampToValueAtTime: () => {},
		exponentialRampToValueAtTime: () => {}
	};
	return { connect: (next: unknown) => next, gain: ramp };
}

beforeEach(() => {
	vibrations = [];
	tones = [];
	contexts = 0;
	vi.resetModules();
	vi.stubGlobal('navigator', { vibrate: (pattern: unknown) => vibrations.push(pattern) });
	vi.stubGlobal(
		'AudioContext',
		class {
			currentTime = 5;
			constructor() {
				contexts++;
			}
			createGain = stage;
			createOscillator() {
				let pitch = 0;
				const frequency = {
					// Keeps the first pitch that is set; later changes within the same tone are
					// ignored.
					setValueAtTime: (hertz: number) => (pitch ||= hertz),
					linearRampToValueAtTime: () => {}
				};
				return { ...stage(), frequency, start: () => tones.push(pitch), stop: () => {} };
			}
		}
	);
});

test('cues obey the switches of the learner', async () => {
	const cues = await import('./cues');
	Object.assign(prefs, { soundEnabled: false, hapticsEnabled: true });
	cues.playWrongSound();
	cues.hapticSuccess();
	Object.assign(prefs, { soundEnabled: true, hapticsEnabled: false });
	cues.playWrongSound();
	// Pitch rises by 50 per step from 600: combo 3 gives 750. Combo 12 would reach 1200 but stops
	// at 1100.
	for (const combo of [0, 3, 12]) cues.playComboSound(combo);
	cues.hapticMedium();
	expect(vibrations).toEqual([[10, 50, 10]]);
	expect(tones).toEqual([175, 600, 750, 1100]);
	// All four tones share one audio context.
	expect(contexts).toBe(1);
});

test('a browser without sound and vibration stays silent', async () => {
	vi.stubGlobal('navigator', {});
	vi.stubGlobal('AudioContext', undefined);
	Object.assign(prefs, { soundEnabled: true, hapticsEnabled: true });
	const cues = await import('./cues');
	expect(cues.playCorrectSound).not.toThrow();
	expect(cues.hapticLight).not.toThrow();
});
