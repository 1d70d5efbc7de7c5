// The tutor's look at the latest answers, written by the server.
import type { AnalysisRequest, AnalysisResult } from '$lib/data/apiRecords';
import type { TargetLang, UiLang } from '$lib/data/types';
import { apiFetch } from '$lib/shell/apiClient';
import { srsStore } from '$lib/stores/srs.svelte';

const ANSWERS = 50;
const LEAST_ANSWERS = 3;

/** Null when there is too little to say, or when the analysis can't be had. */
export async function requestAnalysis(uiLanguage: UiLang): Promise<Partial<AnalysisResult> | null> {
	const history = srsStore.getHistory({ limit: ANSWERS });
	if (history.length < LEAST_ANSWERS) return null;
	const [newest] = history;
	const body: AnalysisRequest = {
		history: history.map(({ topic, questionType, correct, timeMs, level }) => ({
			topic,
			questionType,
			correct,
			timeMs,
			level
		})),
		targetLanguage: (newest.targetLanguage || 'de') as TargetLang,
		currentLevel: newest.level || 'A1',
		uiLanguage
	};
	try {
		const response = await apiFetch('/api/analysis', { method: 'POST', body });
		return response.ok ? await response.json() : null;
	} catch {
		return null;
	}
}
