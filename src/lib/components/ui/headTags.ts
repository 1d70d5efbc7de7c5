export interface HeadTags {
	description?: string;
	/** The page's own full address. */
	canonical?: string;
	/** Further tags by name, such as "robots" or "og:title". */
	meta?: Record<string, string | undefined>;
	/** A schema.org object. */
	structuredData?: object;
}

const ENTITIES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
const escape = (text: string) => text.replace(/[&<>"]/g, (sign) => ENTITIES[sign]);

/**
 * The tags as markup, whatever the texts hold. Only machines read them, and they read what the server sends: as
 * components, a slow phone would have to go through each of them when the page starts.
 */
export function headTags({ description, canonical, meta = {}, structuredData }: HeadTags): string {
	const tags = Object.entries({ description, ...meta }).map(([name, content]) => {
		const key = name.includes(':') && !name.startsWith('twitter:') ? 'property' : 'name';
		return content ? `<meta ${key}="${name}" content="${escape(content)}">` : '';
	});
	if (canonical) tags.push(`<link rel="canonical" href="${escape(canonical)}">`);
	if (structuredData) {
		// Inside a script element nothing is decoded, so no sign may be left that could end it.
		const json = JSON.stringify(structuredData).replace(/</g, String.raw`\u003c`);
		tags.push(`<script type="application/ld+json">${json}</script>`);
	}
	return tags.join('');
}
