const names = new Intl.DisplayNames('en', { type: 'language' });

/** What a language is called in a prompt: "German". */
export function languageName(code: string): string {
	return names.of(code) ?? code;
}
