// Colours, signs and words of what the crew's records hold. Colours go into `--accent`.
import type { TaskStatus } from '$lib/data/apiRecords';

interface Label {
	colour: string;
	label: string;
}

/**
 * Keyed by any string: a role that isn't listed gives undefined at run time, so a lookup needs its
 * own fallback.
 */
export const ROLES: Record<string, Label> = {
	mr: { colour: '#6C5CE7', label: 'MR' },
	big: { colour: '#00cec9', label: 'BIG' },
	worker: { colour: '#fdcb6e', label: 'WORKER' }
};

export const STATUS_COLOURS: Record<string, string> = {
	sleeping: '#636e72',
	awake: '#00b894',
	working: '#6C5CE7',
	error: '#d63031'
};

export const VOTES: Record<string, { colour: string; icon: string }> = {
	approve: { colour: '#00b894', icon: '✅' },
	reject: { colour: '#d63031', icon: '❌' },
	'needs-discussion': { colour: '#fdcb6e', icon: '💬' }
};

/**
 * Takes colour and icon from the votes, so a colour changed there changes here too, and `VOTES`
 * has to stand above. A mistyped key would spread undefined, which adds nothing and raises no
 * error at run time. The label already begins with the sign, so showing icon and label together
 * shows it twice.
 */
export const OUTCOMES: Record<string, Label & { icon: string }> = {
	approved: { ...VOTES.approve, label: '✅ GENEHMIGT' },
	rejected: { ...VOTES.reject, label: '❌ ABGELEHNT' },
	'needs-discussion': { ...VOTES['needs-discussion'], label: '💬 DISKUSSION' }
};

/** In the order of the board. */
export const COLUMNS: (Label & { status: TaskStatus })[] = [
	{ status: 'pending', label: 'Ausstehend', colour: '#636e72' },
	{ status: 'in-progress', label: 'In Arbeit', colour: '#6C5CE7' },
	{ status: 'voting', label: 'Voting', colour: '#00cec9' },
	{ status: 'review', label: 'Review', colour: '#fdcb6e' },
	{ status: 'completed', label: 'Erledigt', colour: '#00b894' },
	{ status: 'rejected', label: 'Abgelehnt', colour: '#d63031' }
];

const EVENT_ICONS: Record<string, string> = {
	llm_call: '🧠',
	chat: '💬',
	vote: '🗳️',
	task_create: '📋',
	wake: '⚡',
	error: '❌',
	system: '⚙️'
};

/**
 * Gives a sign for any type: "vote" has its own, while one without an entry, such as "login", gets
 * the paperclip.
 */
export function eventIcon(eventType: string): string {
	return EVENT_ICONS[eventType] ?? '📎';
}

/** Text in the colour of `--accent`, readable in light and dark. */
export const ACCENT_TEXT = 'text-[color-mix(in_oklab,var(--accent)_45%,var(--color-ink))]';
