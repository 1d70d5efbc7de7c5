/*
 * Prints questions of the Italian, Portuguese and Japanese banks whose wording or topic may give
 * the answer away, and lists the words of reorder questions for reading. It asserts nothing, so it
 * fails only when something throws.
 */
import { it as test } from 'vitest';
import { LOCAL_QUESTION_BANKS as B } from '/work/main/src/lib/data/questionBanks';
test('x', async () => {
	for (const l of ['it','pt','ja'] as const) for (const b of await B[l]()) for (const q of b as any[]) {
		const p = String(q.prompt ?? '').toLowerCase();
		if (q.type==='fill-blank' && q.answer.length>(l==='ja'?1:2) && p.includes(q.answer.toLowerCase())) console.log('LEAK', q.id, p, '=>', q.answer);
		if (q.type==='multiple-choice') { if (q.options[0].length>(l==='ja'?1:3) && p.includes(q.options[0].toLowerCase())) console.log('LEAKC', q.id, p, '=>', q.options[0]);
			// The first option is taken as the right one. It is reported when it stands out by
			// length: 20 characters against at most 14 exceed 14 * 1.35 = 18.9.
			const w=Math.max(...q.options.slice(1).map((o:string)=>o.length)); if (q.options[0].length>w*1.35 && q.options[0].length>9) console.log('LONG', q.id, q.options.join(' / ')); }
		if (q.topic && q.type!=='true-false') { const a=(q.answer??q.options?.[0]??'').toLowerCase(); if (a.length>2 && q.topic.toLowerCase().includes(a)) console.log('TOPIC', q.id, q.topic, a); }
		if (q.type==='reorder') console.log('ORDER', q.id, q.words.join(' | '));
	}
});
