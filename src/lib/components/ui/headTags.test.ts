// @vitest-environment jsdom
import { expect, test } from 'vitest';
import { headTags } from './headTags';

test('no text gets out of its tag', () => {
	const text = `"><script>alert(1)</script> & </script>'`;
	const head = document.createElement('div');
	// The parser decides where each tag ends, so a text that broke out would add children and
	// upset the count of five. The undefined robots gives an empty string.
	head.innerHTML = headTags({
		description: text,
		canonical: `https://example.org/?q=${text}`,
		meta: { 'og:title': text, 'twitter:title': text, robots: undefined },
		structuredData: { name: text }
	});
	// In the order of building: description, the meta entries, link, script.
	const [description, title, twitter, link, data] = head.children;
	expect(head.children).toHaveLength(5);
	expect([description, title, twitter].map((tag) => tag.getAttribute('content'))).toEqual([text, text, text]);
	expect([title.getAttribute('property'), twitter.getAttribute('name')]).toEqual([
		'og:title',
		'twitter:title'
	]);
	expect(link.getAttribute('href')).toBe(`https://example.org/?q=${text}`);
	expect(JSON.parse(data.textContent)).toEqual({ name: text });
});
