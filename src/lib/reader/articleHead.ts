// What the article pages tell search engines and the previews of shared links.
import type { Article } from '$lib/data/apiRecords';

/**
 * The common form of both heads. `meta` maps the name of a tag to its content, and
 * `structuredData` describes the page in the vocabulary of schema.org.
 */
export interface PageHeadData {
	title: string;
	description: string;
	canonical: string;
	meta: Record<string, string>;
	structuredData: object;
}

/**
 * `origin` must come without a slash at its end, because the paths added here begin with one.
 */
export function listHead(title: string, origin: string): PageHeadData {
	const canonical = `${origin}/read`;
	// Shared by the page description, which adds the classes and levels, and the structured data,
	// which takes it as it is.
	const subjects =
		'Kostenlose Lernartikel für Schüler und Sprachlerner — Geschichte, Mathe, Biologie, Deutsch, Englisch und mehr.';
	return {
		title: `${title} | Skolvana`,
		description: `${subjects} Von Klasse 5 bis 13 und A1 bis C1.`,
		canonical,
		meta: {
			'og:title': 'Skolvana Enzyklopädie — Lesen & Lernen',
			'og:description':
				'Hunderte kostenlose Lernartikel für Schüler und Sprachlerner. Interaktiv, immersiv und mit KI-Tutor verknüpft.',
			'og:type': 'website',
			'og:url': canonical,
			'og:site_name': 'Skolvana',
			'og:image': `${origin}/og-default.png`,
			'twitter:card': 'summary_large_image'
		},
		structuredData: {
			'@context': 'https://schema.org',
			'@type': 'CollectionPage',
			name: 'Skolvana Enzyklopädie',
			description: subjects,
			url: canonical,
			publisher: { '@type': 'Organization', name: 'Skolvana', url: origin }
		}
	};
}

/**
 * Title, description, address and image are each worked out once and reused, so that the tags and
 * the structured data agree. The headline is the exception: it is the bare title, without the name
 * of the site. The day of publishing also serves as the day of the last change.
 */
export function articleHead(article: Article, origin: string): PageHeadData {
	// Without the default, an article that has no tags would throw at `join`. With it, the
	// keywords are an empty text.
	const { slug, description, publishedAt, category, tags = [] } = article;
	const title = `${article.title} — Skolvana`;
	// The slug goes in as it stands, so it must already fit into a path.
	const canonical = `${origin}/read/${slug}`;
	const image = `${origin}/og-default.png`;
	// Author and publisher alike. The publisher is a copy with a logo added, so the author stays
	// without one.
	const skolvana = { '@type': 'Organization', name: 'Skolvana', url: origin };
	return {
		title,
		description,
		canonical,
		meta: {
			'og:title': title,
			'og:description': description,
			'og:type': 'article',
			'og:url': canonical,
			'og:site_name': 'Skolvana',
			'og:locale': 'de_DE',
			'og:image': image,
			'og:image:width': '1200',
			'og:image:height': '630',
			'article:published_time': publishedAt,
			'article:section': category,
			'article:publisher': origin,
			'twitter:card': 'summary_large_image',
			'twitter:title': title,
			'twitter:description': description,
			'twitter:image': image
		},
		structuredData: {
			'@context': 'https://schema.org',
			'@type': 'Article',
			headline: article.title,
			description,
			url: canonical,
			datePublished: publishedAt,
			dateModified: publishedAt,
			author: skolvana,
			publisher: { ...skolvana, logo: { '@type': 'ImageObject', url: `${origin}/favicon.svg` } },
			mainEntityOfPage: { '@type': 'WebPage', '@id': canonical },
			image,
			articleSection: category,
			keywords: tags.join(', '),
			inLanguage: 'de'
		}
	};
}
