// The questions of the placement test: three for each level in each language, from forms of "to be" up to idioms.
import type { TargetLang } from '$lib/data/types';
import { PLACEMENT_LEVELS, type PlacementQuestion } from './placement';

/** A sentence with a gap, the right option, and three wrong ones. */
type Row = [q: string, right: string, ...wrong: [string, string, string]];

/**
 * Where the right options stand, level by level. Options are never shuffled, and in this order nobody who always
 * taps the same place gets beyond A1.
 */
const PLACES = [
	[0, 2, 0],
	[1, 0, 2],
	[1, 2, 1],
	[0, 1, 0],
	[2, 0, 1]
];

/**
 * Joins the rows of one language with PLACES, and it is PLACES that drives the loops, not the
 * rows. Its five lists of three ask for exactly 15 rows, in the order A1, A2, B1, B2, C1. With a
 * row too few the destructuring below throws, and as the banks are built while this module loads,
 * the import itself fails. A row too many is silently dropped. The types check the length of each
 * row, but not the number of rows.
 */
function bank(...rows: Row[]): PlacementQuestion[] {
	// `levelIndex` counts through PLACES and PLACEMENT_LEVELS alike, so both need the same length
	// and the same order from easy to hard. A sixth list without a sixth level would give its
	// questions the level undefined. pickPlacementQuestion also gets undefined when it looks past
	// an end of the ladder, so it would draw such questions there. `flatMap` removes the nesting
	// by level, because the result is one flat list that is filtered by `level` later.
	return PLACES.flatMap((places, levelIndex) =>
		places.map((correct, index) => {
			// The rows lie in one flat list, so the blocks of the lower levels are skipped first:
			// for B1, `levelIndex` 2, the second question is row 2 * 3 + 1 = 7, counted from 0.
			// The factor `places.length` fits only while all levels have the same number of
			// questions; with lists of different lengths, rows would be read twice or left out.
			// The blank lines between the rows below mark these blocks for the reader and mean
			// nothing to the code.
			const [q, right, ...wrong] = rows[levelIndex * places.length + index];
			// Cuts the wrong options at the place of the right one and puts it in between. Row 7
			// in German has the place 2, so "ob" with the wrong "dass", "wenn", "als" becomes
			// dass, wenn, ob, als. With 0 the first slice is empty and the right one leads; 3
			// would put it last, but PLACES holds no 3. The wrong options keep the order of the
			// row, so swapping two of them changes the list without moving the right one.
			const options = [...wrong.slice(0, correct), right, ...wrong.slice(correct)];
			// `correct` has to be the same index that made the cut, as PlacementTest compares it
			// with the index of the tapped option and not with its text. The sentence `q` is the
			// question's identity: pickPlacementQuestion remembers what was asked by it, so of two
			// rows with the same sentence the second could not come up once the first was asked.
			// `level` decides both when a question can be drawn and which level its answer counts
			// for.
			return { q, options, correct, level: PLACEMENT_LEVELS[levelIndex] };
		})
	);
}

export const PLACEMENT_BANKS: Record<TargetLang, PlacementQuestion[]> = {
	de: bank(
		['Meine Schwester ___ zwei Kinder.', 'hat', 'habe', 'haben', 'hast'],
		['___ wohnst du? – In Hamburg.', 'Wo', 'Wer', 'Was', 'Wann'],
		['Ich ___ jeden Morgen Kaffee.', 'trinke', 'trinkst', 'trinkt', 'trinken'],

		['Gestern ___ ich lange gearbeitet.', 'habe', 'bin', 'werde', 'wurde'],
		['Das ist der Mann, ___ neben mir wohnt.', 'der', 'den', 'dem', 'das'],
		['Ich fahre mit dem Bus ___ Arbeit.', 'zur', 'nach', 'zum', 'bei'],

		['An deiner Stelle ___ ich zum Arzt gehen.', 'würde', 'werde', 'wurde', 'wird'],
		['Sie hat mich gefragt, ___ ich Hunger habe.', 'ob', 'dass', 'wenn', 'als'],
		['___ es stark regnete, gingen wir spazieren.', 'Obwohl', 'Trotzdem', 'Deshalb', 'Damit'],

		['Wenn du mich angerufen hättest, ___ ich dir geholfen.', 'hätte', 'habe', 'hatte', 'würde'],
		[
			'Das ist die Autorin, ___ Bücher in viele Sprachen übersetzt wurden.',
			'deren',
			'dessen',
			'die',
			'denen'
		],
		['Je länger ich darüber nachdenke, ___ unsicherer werde ich.', 'desto', 'als', 'so', 'mehr'],

		['Die Ministerin hat alle Vorwürfe von sich ___.', 'gewiesen', 'gelegt', 'gebracht', 'gezogen'],
		[
			'___ der angespannten Lage wurde das Konzert abgesagt.',
			'Angesichts',
			'Anhand',
			'Zugunsten',
			'Mithilfe'
		],
		['Sag es direkt und rede nicht um den heißen ___ herum.', 'Brei', 'Tee', 'Stein', 'Topf']
	),
	en: bank(
		['My parents ___ from Scotland.', 'are', 'is', 'am', 'be'],
		['___ do you live? – In Bristol.', 'Where', 'Who', 'What', 'When'],
		['Tom ___ to school by bus.', 'goes', 'go', 'going', 'gone'],

		['We ___ a great film last night.', 'saw', 'see', 'seen', 'have seen'],
		['The woman ___ lives next door is a doctor.', 'who', 'which', 'where', 'whose'],
		['Are you interested ___ history?', 'in', 'for', 'on', 'of'],

		['If I ___ more money, I would travel around the world.', 'had', 'have', 'has', 'would have'],
		['She asked me where ___.', 'I worked', 'did I work', 'do I work', 'worked I'],
		['___ it was raining, we went for a walk.', 'Although', 'Despite', 'However', 'In spite'],

		['If you had told me, I ___ you.', 'would have helped', 'will help', 'had helped', 'have helped'],
		[
			'Not only ___ late, but he also forgot the tickets.',
			'did he arrive',
			'he arrived',
			'he did arrive',
			'arrived he'
		],
		['I have two brothers, both of ___ live abroad.', 'whom', 'who', 'they', 'that'],

		['The report was late; ___, it contained several errors.', 'moreover', 'whereas', 'unless', 'albeit'],
		['___ had we sat down than the phone rang.', 'No sooner', 'Hardly', 'Scarcely', 'Barely'],
		['He exaggerates, so take his stories with a pinch of ___.', 'salt', 'pepper', 'sugar', 'sand']
	),
	es: bank(
		['Yo ___ estudiante de medicina.', 'soy', 'eres', 'es', 'estoy'],
		['¿___ vives? – En Sevilla.', 'Dónde', 'Quién', 'Qué', 'Cuándo'],
		['Mis amigos ___ en un restaurante italiano.', 'comen', 'come', 'comes', 'comemos'],

		['Ayer ___ al cine con mi hermano.', 'fui', 'voy', 'iré', 'vaya'],
		['Cuando era niña, ___ en un pueblo pequeño.', 'vivía', 'vivo', 'viviré', 'viva'],
		['Quiero aprender ___ tocar la guitarra.', 'a', 'de', 'en', 'por'],

		['Espero que mañana ___ buen tiempo.', 'haga', 'hace', 'hacía', 'hacer'],
		['Si tuviera más tiempo, ___ a nadar todos los días.', 'iría', 'voy', 'fui', 'iré'],
		['___ llovía mucho, salimos a pasear.', 'Aunque', 'Sin embargo', 'A pesar', 'Pero'],

		['Si me lo hubieras dicho, te ___.', 'habría ayudado', 'he ayudado', 'habré ayudado', 'haya ayudado'],
		['La empresa para ___ trabajo tiene oficinas en todo el mundo.', 'la que', 'cual', 'el que', 'cuya'],
		['Me pidió que ___ la ventana.', 'cerrara', 'cerraba', 'cerraré', 'cerré'],

		['Llegó tarde y, para ___, había olvidado las llaves.', 'colmo', 'cima', 'gota', 'punto'],
		['___ de lo expuesto, solicitamos una nueva reunión.', 'En virtud', 'En cuanto', 'Debido', 'Conforme'],
		['Ese coche cuesta un ojo de la ___.', 'cara', 'mano', 'casa', 'boca']
	),
	fr: bank(
		['Mon frère ___ vingt ans.', 'a', 'est', 'as', 'ai'],
		['___ habites-tu\u00a0? – À Lyon.', 'Où', 'Qui', 'Que', 'Quand'],
		['Nous ___ français à la maison.', 'parlons', 'parlez', 'parle', 'parlent'],

		['Hier soir, nous ___ au cinéma.', 'sommes allés', 'avons allé', 'allons', 'irons'],
		["C'est un film ___ j'ai adoré.", 'que', 'qui', 'dont', 'où'],
		["Quand j'étais petit, je ___ au football tous les jours.", 'jouais', 'joue', 'jouerai', 'jouer'],

		['Je suis content que vous ___ là.', 'soyez', 'êtes', 'serez', 'être'],
		["Si j'avais plus de temps, je ___ du piano.", 'jouerais', 'joue', 'jouerai', 'jouais'],
		["Elle m'a demandé ___ je voulais un thé.", 'si', 'que', 'est-ce que', 'ce que'],

		["Si tu m'avais prévenu, je t'___ attendu.", 'aurais', 'ai', 'avais', 'aurai'],
		['Voilà la raison pour ___ je suis parti.', 'laquelle', 'quelle', 'que', 'lequel'],
		["Bien qu'il ___ malade, il est venu travailler.", 'soit', 'est', 'serait', 'sera'],

		["Il est parti sans que personne ne s'en ___.", 'aperçoive', 'aperçoit', 'apercevra', 'apercevait'],
		["___ de preuves, l'affaire a été classée.", 'Faute', 'Quant', 'Grâce', 'Face'],
		["Je l'ai attendue une heure, mais elle m'a posé un ___.", 'lapin', 'chat', 'canard', 'loup']
	),
	pt: bank(
		['Eu ___ brasileira.', 'sou', 'é', 'são', 'somos'],
		['___ você mora? – Em Recife.', 'Onde', 'Quem', 'Quando', 'Qual'],
		['Nós ___ português em casa.', 'falamos', 'fala', 'falam', 'falo'],

		['Ontem eles ___ ao mercado.', 'foram', 'vão', 'irão', 'vai'],
		['Quando eu era criança, ___ muito de desenhar.', 'gostava', 'gosto', 'gostarei', 'goste'],
		['Este é o livro ___ comprei ontem.', 'que', 'quem', 'qual', 'onde'],

		['Espero que você ___ uma boa viagem.', 'tenha', 'tem', 'terá', 'ter'],
		['Se eu tivesse mais tempo, ___ um curso de dança.', 'faria', 'faço', 'farei', 'fiz'],
		['___ estivesse chovendo, saímos para passear.', 'Embora', 'Apesar', 'Porém', 'Mas'],

		[
			'Se você tivesse avisado, eu ___ mais cedo.',
			'teria chegado',
			'tenho chegado',
			'terei chegado',
			'tiver chegado'
		],
		['Assim que eu ___ a resposta, aviso você.', 'souber', 'sei', 'saberei', 'soube'],
		['É uma escritora ___ livros foram traduzidos para muitas línguas.', 'cujos', 'cujas', 'que', 'quais'],

		[
			'___ o prazo tenha terminado, ainda aceitamos inscrições.',
			'Conquanto',
			'Porquanto',
			'Enquanto',
			'Contudo'
		],
		[
			'Ninguém consultou os moradores: a decisão foi tomada à ___ deles.',
			'revelia',
			'rebeldia',
			'reserva',
			'revisão'
		],
		['Faltou dinheiro, e o projeto foi por água ___.', 'abaixo', 'acima', 'adentro', 'afora']
	),
	it: bank(
		['Io ___ ventidue anni.', 'ho', 'sono', 'hai', 'ha'],
		['___ abiti? – A Torino.', 'Dove', 'Chi', 'Cosa', 'Quando'],
		['I miei genitori ___ in un ospedale.', 'lavorano', 'lavora', 'lavori', 'lavoriamo'],

		['Ieri sera noi ___ al cinema.', 'siamo andati', 'abbiamo andato', 'andiamo', 'andremo'],
		['Da bambina ___ sempre in giardino.', 'giocavo', 'gioco', 'giocherò', 'giocare'],
		['La ragazza ___ ho conosciuto ieri è spagnola.', 'che', 'cui', 'chi', 'quale'],

		['È importante che tutti ___ la verità.', 'sappiano', 'sanno', 'sapranno', 'sapere'],
		['Se avessi più tempo, ___ a ballare.', 'imparerei', 'imparo', 'imparerò', 'ho imparato'],
		['___ piovesse, siamo usciti a passeggiare.', 'Sebbene', 'Tuttavia', 'Però', 'Quindi'],

		['Se mi avessi chiamato, ti ___ una mano.', 'avrei dato', 'ho dato', 'avrò dato', 'abbia dato'],
		['È uno scrittore i ___ libri sono tradotti in molte lingue.', 'cui', 'quali', 'che', 'suoi'],
		['Credevo che voi ___ già partiti.', 'foste', 'siete', 'sarete', 'siate'],

		[
			'Qualora ___ altre informazioni, ci contatti pure.',
			'desiderasse',
			'desidera',
			'desidererà',
			'desidererebbe'
		],
		['___ restando il prezzo, possiamo cambiare la data di consegna.', 'Fermo', 'Fisso', 'Solido', 'Saldo'],
		['Prima o poi tutti i nodi vengono al ___.', 'pettine', 'tavolo', 'mare', 'filo']
	),
	ja: bank(
		['毎朝、コーヒー___飲みます。', 'を', 'に', 'で', 'へ'],
		['きのうは休み___。', 'でした', 'です', 'ました', 'います'],
		['バスで学校___行きます。', 'へ', 'を', 'が', 'と'],

		['今、友だちを___います。', '待って', '待ち', '待つ', '待った'],
		['一度も納豆を食べた___がありません。', 'こと', 'まま', 'ほう', 'ため'],
		['ここで写真を___ください。', '撮らないで', '撮らなくて', '撮らない', '撮りません'],

		['足が痛くて、速く___。', '走れません', '走りましょう', '走らせません', '走ってください'],
		['あした雨が___、試合は中止です。', '降ったら', '降りながら', '降るのに', '降ったり'],
		['電車の中で、だれかに財布を___。', '盗まれました', '盗みました', '盗めました', '盗んでいます'],

		['もっと早く家を___、電車に間に合ったのに。', '出ていれば', '出ていても', '出たのに', '出るまで'],
		['彼は知っている___、何も教えてくれなかった。', 'くせに', 'うちに', 'とおりに', 'たびに'],
		['日本に来た___、日本語で生活してみたい。', 'からには', 'ばかりに', 'ところで', 'とたん'],

		['店員の失礼___態度に腹が立った。', '極まりない', 'に足る', 'に堪える', 'にひきかえ'],
		['社長___者は、社員の生活に責任を持つべきだ。', 'たる', 'まみれ', 'ずくめ', 'がてら'],
		['自分のことを___に上げて、人を責めてはいけない。', '棚', '山', '箱', '机']
	)
};
