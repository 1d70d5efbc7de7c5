/** Thrown to refuse a request. Without a text the answer is `{}`. */
export class Refusal extends Error {
	constructor(
		readonly status: number,
		text = '',
		readonly headers: Record<string, string> = {}
	) {
		super(text);
	}
}
