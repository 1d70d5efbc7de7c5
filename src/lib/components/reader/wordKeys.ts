// With the keyboard, all words of a text are one tab stop: arrows lead from word to word, Enter looks one up. The
// texts run from left to right, whatever the interface language.

type Word = HTMLElement;

/** For the element around the text. Only the current word gets attributes, since there are hundreds. */
export function wordKeys(text: HTMLElement): (() => void) | void {
	const words = [...text.querySelectorAll<Word>('[data-word]')];
	let current = words[0];
	if (!current) return;

	function makeCurrent(word: Word) {
		word.setAttribute('role', 'button');
		word.tabIndex = 0;
		current = word;
	}

	function onkeydown(event: KeyboardEvent) {
		if (event.target !== current || event.ctrlKey || event.altKey || event.metaKey) return;
		const next = wordAt(event.key, words, current);
		if (next) {
			const last = current;
			makeCurrent(next);
			next.focus();
			last.removeAttribute('role');
			last.removeAttribute('tabindex');
		} else if (event.key === 'Enter' || event.key === ' ') current.click();
		else return;
		event.preventDefault();
	}

	makeCurrent(current);
	text.addEventListener('keydown', onkeydown);
	return () => text.removeEventListener('keydown', onkeydown);
}

/** Where the arrow leads: to the word beside, or to the nearest one of the lines above or below. */
function wordAt(key: string, words: Word[], from: Word): Word | undefined {
	const place = words.indexOf(from);
	const { left, right, top, bottom } = from.getBoundingClientRect();
	switch (key) {
		case 'ArrowLeft':
			return words[place - 1];
		case 'ArrowRight':
			return words[place + 1];
		case 'ArrowUp':
			return words.findLast((word) => {
				const box = word.getBoundingClientRect();
				return box.bottom <= top && box.left < right;
			});
		case 'ArrowDown':
			return words.find((word) => {
				const box = word.getBoundingClientRect();
				return box.top >= bottom && box.right > left;
			});
	}
}
