import type { LocalizedText } from '$lib/data/types';
import { getUILanguage } from './i18n.svelte';

/** A content text in the interface language, else in English, German, or whatever language it has. */
export function resolveText(text: LocalizedText | null | undefined): string {
	if (!text) return '';
	if (typeof text === 'string') return text;
	return text[getUILanguage()] || text.en || text.de || Object.values(text)[0] || '';
}
