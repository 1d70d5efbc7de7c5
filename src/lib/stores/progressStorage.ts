// The chapter records on the device. It keeps them apart for each account: those of the account that signed in last
// have the plain key, those of all others lie aside until they sign in again.
import { readChapters } from '$lib/data/progressRecords';
import type { ChapterProgress } from '$lib/data/types';
import { deviceStorage, OWNER_KEY } from '$lib/shell/storage';

const RECORDS_KEY = 'skolvana-chapters';
const asideKey = (account: string) => `${RECORDS_KEY}-${account}`;

/** The account that signed in last. Null while there was none, and for guests: such records go into the next one. */
export function deviceOwner(): string | null {
	return deviceStorage.get(OWNER_KEY) || null;
}

/** Another window may have let in somebody else, or a full storage may have refused to change hands. */
export function isAside(owner: string | null): owner is string {
	const current = deviceStorage.get(OWNER_KEY);
	return owner !== null && current !== null && current !== owner;
}

export function loadRecords(owner: string | null): ChapterProgress[] {
	const aside = owner === null ? [] : readChapters(deviceStorage.getJson(asideKey(owner)));
	return isAside(owner) ? aside : [...aside, ...readChapters(deviceStorage.getJson(RECORDS_KEY))];
}

export function saveRecords(owner: string | null, records: ChapterProgress[]): void {
	if (isAside(owner)) deviceStorage.setJson(asideKey(owner), records);
	else if (deviceStorage.setJson(RECORDS_KEY, records) && owner !== null) {
		deviceStorage.remove(asideKey(owner));
	}
}

export function removeRecords(owner: string | null): void {
	if (!isAside(owner)) deviceStorage.remove(RECORDS_KEY);
	if (owner !== null) deviceStorage.remove(asideKey(owner));
}

/** Gives the plain key to the account that has signed in, or with null to a guest. */
export function changeOwner(account: string | null): void {
	const previous = deviceOwner();
	if (previous === account) return;
	if (previous !== null) {
		const records = deviceStorage.get(RECORDS_KEY);
		if (records !== null && !deviceStorage.set(asideKey(previous), records)) return;
		deviceStorage.remove(RECORDS_KEY);
	}
	// For a guest an empty text: other windows tell it from a storage that has refused to note the owner.
	deviceStorage.set(OWNER_KEY, account ?? '');
}
