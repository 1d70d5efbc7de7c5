// What the deployment says about itself. Unset, a setting shows a placeholder.
import { env } from '$env/dynamic/public';

/** The parts of a setting, which ";" separates. */
function parts(setting: string | undefined, placeholders: string[]): string[] {
	const given = (setting ?? '').split(';').map((part) => part.trim());
	return placeholders.map((placeholder, index) => given[index] || placeholder);
}

/** Name, street, postcode and town. */
export const operator = () =>
	parts(env.PUBLIC_OPERATOR, ['Name des Betreibers', 'Straße und Hausnummer', 'Postleitzahl und Ort']);

export const contactEmail = () => env.PUBLIC_CONTACT_EMAIL || 'kontakt@example.com';

export const authority = () =>
	parts(env.PUBLIC_AUTHORITY, ['Name der Aufsichtsbehörde', 'Straße und Hausnummer', 'Postleitzahl und Ort']);

export const authorityUrl = () => env.PUBLIC_AUTHORITY_URL || 'https://example.com';

/** For texts, for photos, and for the voice. */
export const aiProviders = () =>
	parts(env.PUBLIC_AI_PROVIDERS, ['Anbieter für Texte', 'Anbieter für Fotos', 'Anbieter für Sprache']);

export const usesOutsideFonts = () => env.PUBLIC_FONTS_URL?.startsWith('https://') ?? false;

export const tiktokHandle = () => env.PUBLIC_TIKTOK_HANDLE || '@skolvana';
