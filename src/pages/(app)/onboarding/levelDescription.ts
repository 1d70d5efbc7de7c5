import type { CefrLevel } from '$lib/data/types';
import { t } from '$lib/i18n/i18n.svelte';

/** The highest level has no text of its own. */
export function levelDescription(level: CefrLevel): string {
	return t(`onboarding.levelDesc.${level === 'C2' ? 'c1' : level.toLowerCase()}`);
}
