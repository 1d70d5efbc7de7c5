// Takes out of learners' texts what tells who they are, before the AI service reads them. What exercises live from
// stays: years, sums, "I am tired".

// `\b` knows only ASCII letters, so these bound a word.
const START = '(?<![\\p{L}\\p{N}])';
const END = '(?![\\p{L}\\p{N}])';
const CAPITALIZED = "\\p{Lu}[\\p{L}\\p{M}'’-]+";

const STREET =
	'(?:\\p{L}{0,40}(?:straße|strasse|str\\.|weg|platz|allee|gasse|ring|damm|ufer)|(?:Straße|Platz|Weg|Allee|Ring)|' +
	'(?:[Rr]ue|[Aa]venue|[Bb]oulevard|[Pp]lace|[Cc]alle|[Aa]venida|[Pp]laza|[Vv]ia|[Vv]iale|[Pp]iazza|[Rr]ua|[Pp]raça)' +
	" [\\p{L} '’-]{2,40}|(?:\\p{Lu}\\p{L}+ ){1,3}(?:Street|St\\.?|Road|Rd\\.?|Avenue|Ave\\.?|Lane|Drive|Square))";
/** Four digits are a year, unless a postcode of five follows in the line. */
const HOUSE = '(?:\\d{1,3} ?[a-zA-Z]?|\\d{4}(?=.{1,80}\\d{5}))';
const POSTCODE = '(?:\\d{4,5}|[A-Z]{1,2}\\d[A-Z\\d]? ?\\d[A-Z]{2})';
const TOWN = `(?: ${CAPITALIZED}){0,3}`;
/** A letter's head has the parts of an address on lines of their own. */
const GAP = ',?\\s{1,3}';

const INTRODUCTIONS = [
	'ich heiße',
	'ich heisse',
	'mein Name ist',
	'my name is',
	"my name's",
	'my name’s',
	"je m'appelle",
	'je m’appelle',
	'mon nom est',
	'me llamo',
	'mi nombre es',
	'mi chiamo',
	'il mio nome è',
	'me chamo',
	'chamo-me',
	'meu nome é',
	'benim adım',
	'мене звати',
	'меня зовут',
	'nazywam się',
	'mam na imię',
	'제 이름은',
	'اسمي',
	'मेरा नाम'
];

/** "my little sister" */
const RELATIVES = [
	[
		'(?:[Mm]eine?|[Uu]nsere?)[rmn]?',
		'Vater|Mutter|Papa|Mama|Bruder|Schwester|Sohn|Tochter|Mann|Frau|Opa|Oma|Onkel|Tante|Cousine?'
	],
	[
		'(?:[Mm]y|[Oo]ur)',
		'father|mother|dad|mum|mom|brother|sister|son|daughter|husband|wife|grandpa|grandma|uncle|aunt|cousin'
	],
	['[Mm](?:on|a)', 'père|mère|frère|sœur|fils|fille|mari|femme|oncle|tante|cousine?'],
	['[Mm]i', 'padre|madre|hermano|hermana|hijo|hija|marido|mujer|tío|tía|primo|prima'],
	['[Mm]i[oa]', 'padre|madre|fratello|sorella|figlio|figlia|marito|moglie|zio|zia|cugino|cugina'],
	['(?:[Mm]eu|[Mm]inha)', 'pai|mãe|irmão|irmã|filho|filha|marido|mulher|tio|tia|primo|prima']
].map(([whose, who]) => `${whose}(?: \\p{Ll}{1,20}){0,2} (?:${who})`);
const RELATIVE = `${START}(?:${RELATIVES.join('|')})`;
const IS_CALLED =
	"(?: hei(?:ß|ss)t|['’]s name is|(?: is|['’]s) called(?! (?:to|by|in) )| s['’]appelle| se (?:ll|ch)ama| si chiama)";

/**
 * Repetitions are bounded where a text could start them at each letter: long texts must not take long.
 * Bank accounts come first, since they look like telephone numbers.
 */
const RULES: [pattern: RegExp, replacement: string][] = [
	[/(?<![\p{L}\p{N}._%+-])[\p{L}\p{N}._%+-]{1,64}@[\p{L}\p{N}-]+(?:\.[\p{L}\p{N}-]+)+/gu, '[email]'],
	[/(?:https?:\/\/|www\.)[^\s"<>]+/giu, '[url]'],
	[/(?<![\p{L}\p{N}.@])@[\p{L}\p{N}_][\p{L}\p{N}_.]{2,}/gu, '[handle]'],
	// IBAN, then card numbers.
	[new RegExp(`${START}[A-Z]{2}\\d{2}(?: ?[A-Z\\d]{4}){3,7}(?: ?[A-Z\\d]{1,3})?${END}`, 'gu'), '[bank]'],
	[new RegExp(`${START}\\d{4}([ -]?)\\d{4}\\1\\d{4}\\1\\d{4}${END}`, 'gu'), '[bank]'],
	[new RegExp(`${START}${STREET} ${HOUSE}(?: in)?${GAP}${POSTCODE}${END}${TOWN}`, 'gu'), '[address]'],
	[
		new RegExp(
			`${START}${HOUSE},? ${STREET}(?:${GAP}${CAPITALIZED}){0,3}${GAP}${POSTCODE}${END}${TOWN}`,
			'gu'
		),
		'[address]'
	],
	// With the 0 or + that such numbers begin with, so that years and sums stay.
	[/(?<![\p{L}\p{N}.,])\(0\d{1,4}\)(?:[ /-]?\d){4,10}(?![\p{L}\p{N}])/gu, '[phone]'],
	[/(?<![\p{L}\p{N}.,])(?:\+|00?)[1-9]\d{0,3}(?:[ /()-]{0,3}\d){5,12}(?![\p{L}\p{N}])/gu, '[phone]'],
	// Many write without capitals, or with nothing else.
	[
		new RegExp(
			`(${START}(?:${INTRODUCTIONS.join('|')})|${RELATIVE}${IS_CALLED}):?\\s{1,3}[\\p{L}\\p{M}'’-]+`,
			'giu'
		),
		'$1 [name]'
	],
	// The names that follow. After capitals nothing tells them from other words.
	[new RegExp(`(?<!\\p{Lu} )\\[name\\](?: ${CAPITALIZED}){1,2}`, 'gu'), '[name]'],
	[/(我叫|我的名字是)[\p{L}·]{1,20}/gu, '$1[name]'],
	[/((?:私|わたし|僕|ぼく)の(?:名前|なまえ)は)[\p{L}ー・ ]{1,20}?(?=です|だ|と|。|$)/gu, '$1[name]'],
	[new RegExp(`(${RELATIVE}),? ${CAPITALIZED}`, 'gu'), '$1 [name]']
];

export function anonymize(text: string): string {
	return RULES.reduce((result, [pattern, replacement]) => result.replace(pattern, replacement), text);
}
