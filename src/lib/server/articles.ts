// The articles of the encyclopedia: Markdown files that are part of the build. A slug is only ever compared with
// their names, never used as a path.
import * as v from 'valibot';
import type { Article, ArticleCard, RelatedArticle } from '$lib/data/apiRecords';
import { ARTICLE_SUBJECTS } from '$lib/data/articleSubjects';
import { GradeField, LevelField, TargetLangField } from './fields';

/**
 * Front matter arrives as strings only, so numbers and lists are made from text here.
 */
const text = v.pipe(v.string(), v.nonEmpty());
/**
 * Digits only, and at least 1: "3" becomes 3, while "0", "-2" and "1.5" are refused.
 */
const count = v.pipe(v.string(), v.regex(/^\d+$/), v.transform(Number), v.minValue(1));

/**
 * Fields of both kinds of article. The day becomes a full timestamp at midnight UTC, and since all
 * have the same form, they can be sorted as text.
 */
const common = {
	title: text,
	description: text,
	category: text,
	coverEmoji: text,
	readingTime: count,
	publishedAt: v.pipe(
		v.string(),
		v.isoDate(),
		v.transform((day) => new Date(day).toISOString())
	),
	tags: v.optional(
		v.pipe(
			text,
			v.transform((tags) => tags.split(',').map((tag) => tag.trim()))
		)
	),
	tutorPrompt: v.optional(text),
	chapterRef: v.optional(count)
};

/**
 * The mode decides which set of fields applies. The objects are strict, so a misspelt field or one
 * of the other kind is an error instead of being ignored.
 */
const FrontMatter = v.variant('mode', [
	v.strictObject({ mode: v.literal('language'), ...common, targetLang: TargetLangField, level: LevelField }),
	v.strictObject({
		mode: v.literal('school'),
		...common,
		subject: v.picklist(Object.keys(ARTICLE_SUBJECTS)),
		grade: v.pipe(count, GradeField),
		difficulty: v.picklist(['easy', 'medium', 'hard'])
	})
]);

/** Throws when a field is missing, unknown or wrong, so that no faulty article gets into a build. */
export function parseArticle(slug: string, file: string): Article {
	// The lazy first group ends at the first line of dashes, so the body may have such lines too.
	// Line ends are unified before, as the pattern knows only \n. Without a match the empty list
	// leaves head undefined.
	const [, head, body] = /^---\n(.*?)\n---\n(.*)$/s.exec(file.replaceAll('\r\n', '\n')) ?? [];
	if (head === undefined) throw new Error(`Article ${slug}: no front matter`);
	// Splits at the first colon only: "title: Rain: a story" gives the title "Rain: a story". When
	// a name occurs twice, the later line wins.
	const fields = head.split('\n').map((line) => {
		const colon = line.indexOf(':');
		return [line.slice(0, colon).trim(), line.slice(colon + 1).trim()];
	});
	const result = v.safeParse(FrontMatter, Object.fromEntries(fields));
	if (result.success) return { slug, ...result.output, body: body.trim() };
	// Collects all faults with their fields, so that an author can mend them in one go.
	const faults = result.issues.map((issue) => `${v.getDotPath(issue)}: ${issue.message}`);
	throw new Error(`Article ${slug}: ${faults.join('; ')}`);
}

/**
 * Loaded eagerly as raw text, so all articles are parsed once when this module loads, and a single
 * faulty one makes that fail.
 */
const files = import.meta.glob<string>('./articles/*.md', { query: '?raw', import: 'default', eager: true });

/** Newest first. */
const articles: readonly Article[] = Object.entries(files)
	.map(([path, file]) => parseArticle(path.slice('./articles/'.length, -'.md'.length), file))
	.sort((a, b) => b.publishedAt.localeCompare(a.publishedAt) || a.slug.localeCompare(b.slug));

export const findArticle = (slug: string): Article | undefined =>
	articles.find((article) => article.slug === slug);

const RELATED_FIELDS = ['slug', 'coverEmoji', 'title', 'category', 'readingTime'] as const;
/**
 * Everything but the body, the tutorPrompt and the chapterRef, which a list does not carry.
 */
const CARD_FIELDS = [
	...RELATED_FIELDS,
	'mode',
	'description',
	'tags',
	'level',
	'targetLang',
	'subject',
	'grade',
	'difficulty'
] as const;

/** All articles without their texts, and the subjects that have one. */
export function listArticles(): { articles: ArticleCard[]; subjects: string[] } {
	// Language articles add undefined to the set, which matches no subject. The subjects keep the
	// order of ARTICLE_SUBJECTS.
	const taken = new Set(articles.map(({ subject }) => subject));
	return {
		articles: articles.map((article) => pick(article, CARD_FIELDS)),
		subjects: Object.keys(ARTICLE_SUBJECTS).filter((subject) => taken.has(subject))
	};
}

/**
 * Fields that an article lacks are left out and do not appear as undefined.
 */
function pick<Field extends keyof Article>(article: Article, fields: readonly Field[]): Pick<Article, Field> {
	const entries = fields.filter((field) => field in article).map((field) => [field, article[field]]);
	return Object.fromEntries(entries) as Pick<Article, Field>;
}

/** Up to three others of the same language or subject. */
export function relatedArticles(article: Article): RelatedArticle[] {
	// A language article has no subject and a school article no targetLang, so that comparison is
	// undefined on both sides and the other one decides. As the list is sorted, the three are the
	// newest.
	return articles
		.filter(
			({ slug, mode, targetLang, subject }) =>
				slug !== article.slug &&
				mode === article.mode &&
				targetLang === article.targetLang &&
				subject === article.subject
		)
		.slice(0, 3)
		.map((other) => pick(other, RELATED_FIELDS));
}
