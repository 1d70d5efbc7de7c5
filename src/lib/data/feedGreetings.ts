// How the feed greets, by time of day and in the language that is learned.
import type { TargetLang } from './types';

/**
 * Keep the bands in rising order of `from`, because `dayBandOf` searches the keys from the end. A
 * band has no end of its own: it lasts until the next one begins, so midday covers 10, 11 and 12.
 * Night begins at 22 and runs past midnight up to 5.
 */
export const DAY_BANDS = {
	morning: { from: 5, icon: '🌅' },
	midday: { from: 10, icon: '☀️' },
	afternoon: { from: 13, icon: '🌤️' },
	evening: { from: 17, icon: '🌆' },
	night: { from: 22, icon: '🌙' }
} as const;
/**
 * Taken from the keys above, so a new band is a type error in `FEED_GREETINGS` until each language
 * there has greetings for it.
 */
export type DayBand = keyof typeof DAY_BANDS;

/** `hour` is the device's, 0 to 23. */
export function dayBandOf(hour: number): DayBand {
	// `Object.keys` is typed as plain strings, hence the cast. It gives such keys in the order in
	// which they are written, and the search below depends on that.
	const bands = Object.keys(DAY_BANDS) as DayBand[];
	// The last band that has already begun wins. At 14, night (22) and evening (17) have not
	// begun, so afternoon (13) is taken. From 0 to 4 no band has begun and `findLast` gives
	// undefined, so the fallback carries the night over midnight.
	return bands.findLast((band) => hour >= DAY_BANDS[band].from) ?? 'night';
}

// prettier-ignore
export const FEED_GREETINGS: Record<TargetLang, Record<DayBand, readonly string[]>> = {
	de: {
		morning: ['Guten Morgen! ☕ Bereit fürs Lernen?', 'Moin! 🌞 Der Tag gehört dir.', 'Schon wach? 🐓 Stark!', 'Erst ein Wort, dann das Brot! 🥐'],
		midday: ['Guten Tag! 👋 Schön, dass du da bist.', 'Mahlzeit! 🍝 Ein paar Fragen als Nachtisch?', 'Kurze Pause? 🧠 Genau richtig.'],
		afternoon: ['Hallo! ☕ Zeit für Kaffee und Kuchen … und Deutsch.', 'Weiter geht’s! 💪 Du bist gut dabei.', 'Na, wie läuft der Tag? 😊'],
		evening: ['Guten Abend! 🌇 Noch eine kleine Runde?', 'Feierabend! 🎉 Jetzt bist du dran.', 'Füße hoch, Kopf an! 🛋️'],
		night: ['Noch wach? 🦉 Eulen lernen gut.', 'Eine Runde noch, dann ab ins Bett! 😴', 'Die Stadt schläft, du lernst. ✨']
	},
	en: {
		morning: ['Good morning! ☕ Ready to learn?', 'Rise and shine! 🌞 Words are waiting.', 'Up already? 🐓 Well done!', 'Tea, toast and ten questions! 🍞'],
		midday: ['Hello there! 👋 Good to see you.', 'Lunch break? 🥪 Feed your brain, too.', 'Halfway through the day! 🙌'],
		afternoon: ['Good afternoon! 🫖 Time for tea and English.', 'Keep going! 💪 You’re on a roll.', 'A quick round? 😊 You’ve got this.'],
		evening: ['Good evening! 🌇 One more little round?', 'Work is over! 🎉 Now it’s your turn.', 'Feet up, brain on! 🛋️'],
		night: ['Night owls learn best! 🌙', 'One last round, then off to bed! 😴', 'The town is asleep and you are learning. ✨']
	},
	es: {
		morning: ['¡Buenos días! ☕ ¿Empezamos?', '¡Arriba! 🌞 El día es tuyo.', '¿Ya en pie? 🐓 ¡Qué energía!', '¡Primero una palabra, luego la tostada! 🍞'],
		midday: ['¡Hola! 👋 Qué bien verte por aquí.', '¿Una pausa? 🧠 Es el momento perfecto.', '¡A medio camino del día! 🙌'],
		afternoon: ['¡Buenas tardes! ☕ Un café y un poco de español.', '¡Sigue así! 💪 Vas muy bien.', '¿Siesta o español? 😏 ¡Primero español!'],
		evening: ['¡Buenas tardes! 🌇 ¿Otra rondita?', '¡Se acabó el trabajo! 🎉 Ahora te toca a ti.', '¡Pies en alto y mente despierta! 🛋️'],
		night: ['¡Buenas noches! 🦉 Los búhos aprenden bien.', '¡Una ronda más y a dormir! 😴', 'La ciudad duerme y tú aprendes. ✨']
	},
	fr: {
		morning: ['Bonjour ! ☕ On commence ?', 'Debout ! 🌞 La journée est à toi.', 'Déjà debout ? 🐓 Bravo !', 'D’abord un mot, ensuite le croissant ! 🥐'],
		midday: ['Bonjour ! 👋 Ça fait plaisir de te voir.', 'Une petite pause ? 🧠 C’est le bon moment.', 'Bon appétit ! 🥖 Quelques questions en dessert ?'],
		afternoon: ['Bon après-midi ! ☕ Un café et un peu de français ?', 'Continue comme ça ! 💪 Tu es en forme.', 'Alors, cette journée ? 😊'],
		evening: ['Bonsoir ! 🌇 Encore un petit tour ?', 'Le travail est fini ! 🎉 À toi de jouer.', 'Les pieds au repos, la tête en marche ! 🛋️'],
		night: ['Encore debout ? 🦉 Les hiboux apprennent bien.', 'Un dernier tour, et au lit ! 😴', 'La ville dort et toi, tu apprends. ✨']
	},
	pt: {
		morning: ['Bom dia! ☕ Vamos começar?', 'Acorda! 🌞 O dia é teu.', 'Já de pé? 🐓 Que energia!', 'Primeiro uma palavra, depois o pão! 🥐'],
		midday: ['Olá! 👋 Que bom ver-te por aqui.', 'Uma pausa? 🧠 É o momento certo.', 'Bom almoço! 🍲 Umas perguntas à sobremesa?'],
		afternoon: ['Boa tarde! ☕ Um café e um pouco de português?', 'Continua assim! 💪 Vais muito bem.', 'Então, como corre o dia? 😊'],
		evening: ['Boa noite! 🌇 Mais uma voltinha?', 'Acabou o trabalho! 🎉 Agora é a tua vez.', 'Pés para cima, cabeça ligada! 🛋️'],
		night: ['Ainda de pé? 🦉 As corujas aprendem bem.', 'Só mais uma volta e depois cama! 😴', 'A cidade dorme e tu aprendes. ✨']
	},
	it: {
		morning: ['Buongiorno! ☕ Si comincia?', 'Sveglia! 🌞 La giornata è tua.', 'Già in piedi? 🐓 Che energia!', 'Prima una parola, poi il cornetto! 🥐'],
		midday: ['Ciao! 👋 Che bello vederti.', 'Buon appetito! 🍝 Qualche domanda per dolce?', 'Una piccola pausa? 🧠 È il momento giusto.'],
		afternoon: ['Buon pomeriggio! ☕ Un caffè e un po’ di italiano?', 'Continua così! 💪 Stai andando forte.', 'Allora, come va la giornata? 😊'],
		evening: ['Buonasera! 🌇 Ancora un giretto?', 'Il lavoro è finito! 🎉 Adesso tocca a te.', 'Piedi in alto, testa accesa! 🛋️'],
		night: ['Ancora in piedi? 🦉 I gufi imparano bene.', 'Un ultimo giro e poi a letto! 😴', 'La città dorme e tu impari. ✨']
	},
	ja: {
		morning: ['おはよう！☕ さあ、はじめよう。', 'いい朝だね！🌞 今日もがんばろう。', 'もう起きたの？🐓 すごい！', '朝ごはんの前に、ことばを一つ！🍙'],
		midday: ['こんにちは！👋 会えてうれしいよ。', 'お昼だね！🍱 デザートに問題はどう？', 'ちょっと休もう。🧠 ついでに日本語も。'],
		afternoon: ['お茶の時間だよ！🍵 日本語もどうぞ。', 'その調子！💪 いい感じだよ。', '今日はどんな日？😊'],
		evening: ['こんばんは！🌇 もう少しやってみる？', 'おつかれさま！🎉 ここからは自分の時間。', 'ゆっくりすわって、頭はしゃっきり！🛋️'],
		night: ['まだ起きてる？🦉 夜ふかしさんはよく学ぶ。', 'あと一回やったら、おやすみ！😴', '町はねむり、きみは学ぶ。✨']
	}
};

/**
 * The keys are the same seven languages as in `FEED_GREETINGS`, but they are typed as plain
 * strings. The compiler therefore asks for no flag when a language is added, and a code without an
 * entry gives undefined.
 */
export const GREETING_FLAGS: Readonly<Record<string, string>> = {
	de: '🇩🇪',
	en: '🇬🇧',
	es: '🇪🇸',
	fr: '🇫🇷',
	pt: '🇵🇹',
	it: '🇮🇹',
	ja: '🇯🇵'
};

/** Languages whose clocks need the browser's help. Its first call takes a slow phone 150 milliseconds. */
const CLOCK_LOCALES: Readonly<Record<string, string>> = { ar: 'ar-SA', ko: 'ko-KR', hi: 'hi-IN' };

/** Hour and minute as the interface language writes them. */
export function clockText(time: Date, language: string): string {
	// Undefined for a language that is not in the table, which then takes the handwritten path
	// below.
	const locale = CLOCK_LOCALES[language];
	// No time zone is passed, so this shows the device's local time, just as `getHours` and
	// `getMinutes` do below. Both paths agree on the moment they show.
	if (locale) return time.toLocaleTimeString(locale, { hour: '2-digit', minute: '2-digit' });
	// Puts a zero before a single figure: 5 becomes "05", while 23 stays as it is.
	const twoDigits = (figure: number) => String(figure).padStart(2, '0');
	const hours = time.getHours();
	const minutes = twoDigits(time.getMinutes());
	// The 24-hour form serves every other language, unknown codes included: five past nine is
	// "09:05" and five past midnight is "00:05".
	if (language !== 'en') return `${twoDigits(hours)}:${minutes}`;
	// The remainder is 0 at midnight and at noon, where a 12-hour clock shows 12, so `|| 12` steps
	// in. Hour 0 gives "12:05 AM", 12 gives "12:05 PM" and 23 gives "11:05 PM". Morning or
	// afternoon is decided by the full hour, since the remainder no longer tells them apart.
	return `${twoDigits(hours % 12 || 12)}:${minutes} ${hours < 12 ? 'AM' : 'PM'}`;
}
