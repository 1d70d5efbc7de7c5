// How the server recognises what the app itself writes to the tutor.

/** The topic of the vocabulary practice. Never shown. */
export const VOCAB_PRACTICE_TOPIC = '__vocab_practice__';

/** How a request for help with a question begins, in German whatever is learned. */
export const HELP_REQUEST_START = 'Ich habe gerade eine Frage falsch beantwortet';
