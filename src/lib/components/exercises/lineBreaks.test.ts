import { expect, it } from 'vitest';
import { keepTogether } from './lineBreaks';

// "~" stands for a blank and "^" for a place where no line may end.
it.each([
	['Wo liegt y = (x − 5)² + 2?', 'Wo liegt y~=~(x~−~5)² + 2?'],
	['y = −(x − ___)²', 'y~=~−^(x~−~___)²'],
	['f(x) = 10 · 4, 27 = _____undzwanzig', 'f(x)~=~10~·~4, 27 = _____undzwanzig'],
	['Die x-Achse und die „-ing"-Form', 'Die x-^Achse und die „-^ing"-^Form'],
	['Die p-q-Formel hilft 40-fach', 'Die p-^q-^Formel hilft 40-^fach'],
	['In Baden-Baden (am Fluss) um 9 - 10', 'In Baden-Baden (am Fluss) um 9 - 10']
])('%s', (text, kept) => {
	expect(
		keepTogether(text)
			.replace(/\u00a0/g, '~')
			.replace(/\u2060/g, '^')
	).toBe(kept);
});
