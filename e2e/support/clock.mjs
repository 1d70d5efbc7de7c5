// Loaded with `node --import`: shifts the clock of a server under test by the milliseconds in CLOCK_FILE.
import { readFileSync } from 'node:fs';

const RealDate = Date;
function shift() {
	try {
		return Number(readFileSync(process.env.CLOCK_FILE, 'utf8')) || 0;
	} catch {
		return 0;
	}
}

globalThis.Date = class extends RealDate {
	constructor(...args) {
		super(...(args.length ? args : [RealDate.now() + shift()]));
	}
	static now() {
		return RealDate.now() + shift();
	}
};
