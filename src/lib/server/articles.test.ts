/*
 * Checks how article files are read and how the articles of the build are listed and linked. The
 * parser gets small files put together here, while the last test goes through the real articles,
 * so a new article has to meet its rules too.
 */
import { expect, it } from 'vitest';
import { findArticle, listArticles, parseArticle, relatedArticles } from './articles';

/**
 * A complete language article. The title contains a colon, so only the first one in a line may
 * part name and value.
 */
const head = [
	'mode: language',
	'title: Rain: a story',
	'description: Es regnet.',
	'category: Alltag',
	'coverEmoji: ☔',
	'readingTime: 3',
	'publishedAt: 2026-03-05',
	'tags: rain, city',
	'targetLang: en',
	'level: A2'
];
/**
 * The body has a line of dashes of its own, which must not be taken for the end of the front
 * matter.
 */
const file = (lines: string[]) => `---\n${lines.join('\n')}\n---\n\n## Hi\n---\nEnd\n`;

it('reads an article, whatever its line ends', () => {
	const article = parseArticle('rain', file(head));
	expect(article).toEqual({
		slug: 'rain',
		mode: 'language',
		title: 'Rain: a story',
		description: 'Es regnet.',
		category: 'Alltag',
		coverEmoji: '☔',
		readingTime: 3,
		publishedAt: '2026-03-05T00:00:00.000Z',
		tags: ['rain', 'city'],
		targetLang: 'en',
		level: 'A2',
		body: '## Hi\n---\nEnd'
	});
	expect(parseArticle('rain', file(head).replaceAll('\n', '\r\n'))).toEqual(article);
});

// The first column is the field that the error must name along with the article. A grade is
// refused because it belongs to school articles only.
it.each([
	['title', head.filter((line) => !line.startsWith('title'))],
	['publishedAt', head.map((line) => line.replace('2026-03-05', '5 March'))],
	['grade', [...head, 'grade: 7']],
	['front matter', ['title']]
])('refuses an article with a faulty %s and names it', (field, lines) => {
	expect(() => parseArticle('rain', field === 'front matter' ? 'text' : file(lines))).toThrow(
		new RegExp(`rain.*${field}`)
	);
});

it('lists cards without texts, newest first, and links each to its own kind', () => {
	const { articles, subjects } = listArticles();
	expect(subjects).toEqual(expect.arrayContaining(['biologie']));
	const days = articles.map(({ slug }) => findArticle(slug)!.publishedAt);
	// ISO dates sort as text, so a plain sort, reversed, is newest first.
	expect(days).toEqual([...days].sort().reverse());
	for (const card of articles) {
		expect(card).not.toHaveProperty('body');
		expect(card.slug).toMatch(/^[a-z0-9-]+$/);
		const related = relatedArticles(findArticle(card.slug)!).map(({ slug }) => findArticle(slug)!);
		expect(related.length).toBeLessThanOrEqual(3);
		for (const other of related) {
			expect(other.slug).not.toBe(card.slug);
			// One of the two is undefined for each kind of article, and must be so on both sides.
			expect([other.targetLang, other.subject]).toEqual([card.targetLang, card.subject]);
		}
	}
	expect(findArticle('../articles')).toBeUndefined();
});
