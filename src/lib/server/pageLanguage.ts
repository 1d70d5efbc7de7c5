import type { RequestEvent } from '@sveltejs/kit';
import type { UiLang } from '$lib/data/types';
import { knownLanguage } from '$lib/i18n/i18n.svelte';
import { DEFAULT_UI_LANG } from '$lib/i18n/languages';

/** In which a page is rendered: the browser's own. What was chosen on the device is known there only. */
export const pageLanguage = ({ request }: Pick<RequestEvent, 'request'>): UiLang =>
	knownLanguage(request.headers.get('accept-language')) ?? DEFAULT_UI_LANG;

/** For readers without scripts: the host page itself is marked as German. */
export const markPageLanguage = (html: string, code: UiLang): string =>
	html.replace('<html lang="de">', `<html lang="${code}" dir="${code === 'ar' ? 'rtl' : 'ltr'}">`);
