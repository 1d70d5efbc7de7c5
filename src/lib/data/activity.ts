// What app and server both need to know about learning activity.
import type { ActivityReport, StreakInfo } from './apiRecords';

export type StreakStatus = StreakInfo['streak']['status'];

export type VocabSessionFigures = Extract<ActivityReport, { type: 'vocab' }>['metadata'];

export function vocabXp({ reviewed, correct }: Pick<VocabSessionFigures, 'reviewed' | 'correct'>): number {
	return 3 * correct + reviewed;
}
