// What a device keeps of a guest: that there is one, and how many lessons were finished without an account.
import { deviceStorage } from '$lib/shell/storage';

const GUEST_KEY = 'skolvana_guest';
const LESSONS_KEY = 'guest_lessons_completed';

export const isGuestDevice = (): boolean => deviceStorage.get(GUEST_KEY) === '1';

export const guestLessons = (): number => parseInt(deviceStorage.get(LESSONS_KEY) ?? '0', 10) || 0;

export function beginAsGuest(): void {
	deviceStorage.set(GUEST_KEY, '1');
	deviceStorage.set(LESSONS_KEY, '0');
}

/** After some lessons the tab shell asks guests to register. */
export function countGuestLesson(): void {
	if (isGuestDevice()) deviceStorage.set(LESSONS_KEY, String(guestLessons() + 1));
}
