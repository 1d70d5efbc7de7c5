import { createTailwindMerge, type ClassValidator } from 'tailwind-merge';

// The library's own table knows all of Tailwind and would be a tenth of each page's script. This one knows what our
// components set. Classes that it doesn't know are all kept.

/** Utilities whose name stands for one property, whatever follows it. */
const PLAIN =
	'p px py ps pe pt pb m mx my ms me mt mb size w h min-w min-h max-w max-h inset inset-x inset-y start end top bottom left right z order aspect gap gap-x gap-y grid-cols grid-rows basis grow shrink items self content justify justify-items justify-self place-items place-content place-self leading tracking whitespace hyphens wrap line-clamp rounded rounded-ss rounded-se rounded-es rounded-ee rounded-t rounded-b shadow fill opacity blur translate translate-x translate-y scale rotate overflow overflow-x overflow-y cursor animate transition duration delay ease';

/** Utilities that take a length for one property and a colour for another. */
const LENGTH_OR_COLOR = 'border border-x border-y border-s border-e border-t border-b ring inset-ring stroke';

/** What a class replaces beside earlier ones of its own name. */
const COVERED = {
	p: 'px py ps pe pt pb',
	px: 'ps pe',
	py: 'pt pb',
	m: 'mx my ms me mt mb',
	mx: 'ms me',
	my: 'mt mb',
	size: 'w h',
	inset: 'inset-x inset-y start end top bottom left right',
	'inset-x': 'start end left right',
	'inset-y': 'top bottom',
	gap: 'gap-x gap-y',
	flex: 'basis grow shrink',
	overflow: 'overflow-x overflow-y',
	'place-items': 'items justify-items',
	'place-content': 'content justify',
	'place-self': 'self justify-self',
	'font-size': 'leading',
	rounded: 'rounded-ss rounded-se rounded-es rounded-ee rounded-t rounded-b',
	border: 'border-x border-y border-s border-e border-t border-b',
	'border-color': 'border-x-color border-y-color border-s-color border-e-color border-t-color border-b-color'
};

const any: ClassValidator = () => true;
const isLength: ClassValidator = (value) => /^(\d|\[([\d.]|clamp|calc|m..\())/.test(value);
const isTextSize: ClassValidator = (value) => /^(xs|sm|base|lg|\d?xl|hero)$/.test(value) || isLength(value);

/** Joins class lists. Where two set the same property, the later one wins, so the caller's come last. */
export const mergeClasses = createTailwindMerge(() => ({
	cacheSize: 500,
	theme: {},
	classGroups: {
		...Object.fromEntries(PLAIN.split(' ').map((name) => [name, [name, { [name]: [any] }]])),
		...Object.fromEntries(
			LENGTH_OR_COLOR.split(' ').flatMap((name) => [
				[name, [name, { [name]: [isLength] }]],
				[`${name}-color`, [{ [name]: [any] }]]
			])
		),
		display: [
			'block',
			'inline-block',
			'inline',
			'flex',
			'inline-flex',
			'grid',
			'inline-grid',
			'contents',
			'hidden'
		],
		position: ['static', 'fixed', 'absolute', 'relative', 'sticky'],
		'flex-direction': [{ flex: ['row', 'row-reverse', 'col', 'col-reverse'] }],
		'flex-wrap': [{ flex: ['wrap', 'nowrap'] }],
		flex: [{ flex: [any] }],
		'text-align': [{ text: ['start', 'center', 'end'] }],
		'text-wrap': [{ text: ['balance', 'pretty', 'wrap', 'nowrap'] }],
		'font-size': [{ text: [isTextSize] }],
		'text-color': [{ text: [any] }],
		'font-family': [{ font: ['sans', 'data'] }],
		'font-weight': [{ font: [any] }],
		'background-image': [{ bg: [{ linear: [any], radial: [any], conic: [any] }] }],
		background: [{ bg: [any] }]
	},
	conflictingClassGroups: Object.fromEntries(
		Object.entries(COVERED).map(([name, covered]) => [name, covered.split(' ')])
	),
	conflictingClassGroupModifiers: {},
	orderSensitiveModifiers: ['before', 'after', 'placeholder']
}));
