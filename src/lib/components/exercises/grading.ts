// Texts and photographed calculations are graded by the server.
import type { FreeTextGrade, FreeTextGradeRequest } from '$lib/data/apiRecords';
import { apiJson } from '$lib/shell/apiClient';
import { deviceStorage } from '$lib/shell/storage';
import { onDestroy } from 'svelte';

/** The server gives up after 30 seconds. Whoever still waits then has lost the connection. */
const PATIENCE = 45_000;

/**
 * To be called while a component is built. What it gives sends the work and reports the grade, or null when there
 * is none. Once the component is gone, nothing is reported.
 */
export function createGrader<Grade extends FreeTextGrade>(path: string) {
	const request = new AbortController();
	let gone = false;
	onDestroy(() => {
		gone = true;
		request.abort();
	});
	return async (body: object, report: (grade: Grade | null) => void): Promise<void> => {
		const timer = setTimeout(() => request.abort(), PATIENCE);
		const grade = await apiJson<Grade>(path, { method: 'POST', body, signal: request.signal }).catch(
			() => null
		);
		clearTimeout(timer);
		if (!gone) report(grade);
	};
}

const SUBJECTS = ['ethik', 'geschichte', 'biologie', 'deutsch'] as const;

/** The subject that the grader is told, from an exercise's tags. */
export function gradingSubject(tags: readonly string[] = []): FreeTextGradeRequest['subject'] {
	for (const tag of tags) {
		const subject = SUBJECTS.find((known) => known === tag);
		if (subject) return subject;
	}
	return 'deutsch';
}

export const WRITING_TYPES = [
	'erzaehlung',
	'bericht',
	'brief',
	'beschreibung',
	'argumentation',
	'zusammenfassung',
	'gedichtanalyse',
	'freier_text'
];

const WEAKNESSES_KEY = 'mathWeaknesses';

/** Keeps the last 20 topics to practise, oldest first. A list that can't be read is left alone. */
export function storeWeaknesses(weaknesses: readonly string[]): void {
	if (weaknesses.length === 0) return;
	try {
		const stored: unknown = JSON.parse(deviceStorage.get(WEAKNESSES_KEY) ?? '[]');
		if (!Array.isArray(stored)) return;
		deviceStorage.setJson(WEAKNESSES_KEY, [...new Set([...stored, ...weaknesses])].slice(-20));
	} catch {
		// No JSON.
	}
}
