// The cues of `$lib/audio/feedbackEffects`, each only while its switch in the settings is on.
import * as effects from '$lib/audio/feedbackEffects';
import { getPrefs } from './prefs.svelte';

/**
 * The switch is read when the cue is called, not when it is wrapped, so a changed setting counts
 * from the next cue on.
 */
const felt = (cue: () => void) => () => {
	if (getPrefs().hapticsEnabled) cue();
};
/**
 * Passes the arguments through with their types, so a wrapped sound such as the combo one is
 * called exactly like the original.
 */
const heard =
	<Details extends unknown[]>(cue: (...details: Details) => void) =>
	(...details: Details) => {
		if (getPrefs().soundEnabled) cue(...details);
	};

export const hapticLight = felt(effects.hapticLight);
export const hapticMedium = felt(effects.hapticMedium);
export const hapticSuccess = felt(effects.hapticSuccess);
export const hapticWarning = felt(effects.hapticWarning);
export const hapticSelection = felt(effects.hapticSelection);

export const playCorrectSound = heard(effects.playCorrectSound);
export const playWrongSound = heard(effects.playWrongSound);
export const playComboSound = heard(effects.playComboSound);
export const playCompleteSound = heard(effects.playCompleteSound);
export const playAchievementSound = heard(effects.playAchievementSound);
