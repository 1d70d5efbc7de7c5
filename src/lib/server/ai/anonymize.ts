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
const HOUSE = '\\d{1,4} ?[a-zA-Z]?';
const POSTCODE = '(?:\\d{4,5}|[A-Z]{1,2}\\d[A-Z\\d]? ?\\d[A-Z]{2})';
const TOWN = `(?: ${CAPITALIZED}){0,3}`;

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

const RELATIVES = [
	'(?:m|uns)eine?[rmn]? (?:Vater|Mutter|Papa|Mama|Bruder|Schwester|Sohn|Tochter|Mann|Frau|Opa|Oma|Onkel|Tante|Cousine?)',
	'(?:my|our) (?:father|mother|dad|mum|mom|brother|sister|son|daughter|husband|wife|uncle|aunt|cousin)',
	'(?:mon|ma) (?:père|mère|frère|sœur|fils|fille|mari|femme|oncle|tante|cousine?)',
	'mi (?:padre|madre|hermano|hermana|hijo|hija|marido|mujer|tío|tía|primo|prima)',
	'(?:mio|mia) (?:padre|madre|fratello|sorella|figlio|figlia|marito|moglie|zio|zia|cugino|cugina)',
	'(?:meu|minha) (?:pai|mãe|irmão|irmã|filho|filha|marido|mulher|tio|tia|primo|prima)'
];

/** Any of the phrases, also at the beginning of a sentence. */
function anyOf(phrases: string[]): string {
	const either = phrases.map((phrase) =>
		phrase.replace(/^(?:\(\?:)?\p{Ll}/u, (start) => {
			const letter = start.at(-1)!;
			return `${start.slice(0, -1)}[${letter}${letter.toUpperCase()}]`;
		})
	);
	return `${START}(?:${either.join('|')})`;
}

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
	[new RegExp(`${START}${STREET} ${HOUSE},? ${POSTCODE}${END}${TOWN}`, 'gu'), '[address]'],
	[new RegExp(`${START}${HOUSE},? ${STREET},?${TOWN} ${POSTCODE}${END}${TOWN}`, 'gu'), '[address]'],
	// With the 0 or + that such numbers begin with, so that years and sums stay.
	[/(?<![\p{L}\p{N}.,])\(0\d{1,4}\)(?:[ /-]?\d){4,10}(?![\p{L}\p{N}])/gu, '[phone]'],
	[/(?<![\p{L}\p{N}.,])(?:\+|00?)[1-9]\d{0,3}(?:[ /()-]{0,3}\d){5,12}(?![\p{L}\p{N}])/gu, '[phone]'],
	[new RegExp(`(${anyOf(INTRODUCTIONS)}) [\\p{L}\\p{M}'’-]+(?: ${CAPITALIZED}){0,2}`, 'gu'), '$1 [name]'],
	[/(我叫|我的名字是)[\p{L}·]{1,20}/gu, '$1[name]'],
	[/((?:私|わたし|僕|ぼく)の(?:名前|なまえ)は)[\p{L}ー・ ]{1,20}?(?=です|だ|と|。|$)/gu, '$1[name]'],
	[new RegExp(`(${anyOf(RELATIVES)}),? ${CAPITALIZED}`, 'gu'), '$1 [name]']
];

export function anonymize(text: string): string {
	return RULES.reduce((result, [pattern, replacement]) => result.replace(pattern, replacement), text);
}
