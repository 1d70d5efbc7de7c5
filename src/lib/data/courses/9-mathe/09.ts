/*
 * Assembles the chapter on interest and exponential functions as one nested object, hands it to
 * chapter() and exports what comes back. A single idea carries the lessons: a percentage becomes a
 * factor, first applied once for a year's interest, then raised to a power for compound interest,
 * then generalised to f(x) = a · bˣ for growth and decay. Doubling time by the rule of 72 builds
 * on that, and the boss lesson draws on the earlier topics. Later exercises take the factor
 * notation for granted, so the lesson order matters. Nothing is computed at run time; the results
 * are written out as text.
 */
import { chapter, choose, fill, isFalse, isTrue, match, order, tip } from '$lib/data/authoring';

/**
 * Results depend on the rounding given in the prompt: with 1,03⁵ ≈ 1,159 the answer is 500 · 1,159
 * = 579,50, whereas the unrounded power gives about 579,64, so hint and answer must change
 * together. Gaps with a decimal result list spellings with comma and with point, such as 0,88 and
 * 0.88, and larger amounts also list forms with and without a thousands separator. Wrong options
 * mirror typical slips: 800 € at 3 % gives 24 €, but 0,3 instead of 0,03 gives 240 €. Half-life
 * tasks divide first: 40 ÷ 8 = 5 halvings take 96 g to 3 g.
 */
export default chapter({
	number: 9,
	title: 'Zinsrechnung und Exponentialfunktionen',
	description: 'Du verstehst den Zinseszins, berechnest Kapital und beschreibst exponentielles Wachstum und exponentiellen Zerfall.',
	icon: '💰',
	minutes: 30,
	grammarTopics: ['Zinsformel', 'Zinseszins', 'Wachstumsfaktor', 'Exponentialfunktion', 'Zerfall', 'Verdopplungszeit'],
	story: {
		character: 'Karim',
		location: 'Euklid-Akademie, Finanzbüro',
		scene: 'Prof. Euklid verteilt Namensschilder im Finanzbüro. „Praktikum bei der Bank! Thema: Sparen und Zinseszins." Karim hat schon eine Frage: „1000 €, 3 % Zinsen, zehn Jahre. Was wird daraus?" Nico schätzt: „1300 €, jedes Jahr 30 € dazu." „Mehr!", ruft Mila. „Die Zinsen bekommen ja auch Zinsen." Hana rechnet nach: „Rund 1344 €." „Und wann sind es 2000 €?", fragt Deniz. Karim grinst: „72 geteilt durch 3, also nach etwa 24 Jahren. Dann bin ich fast 40!"',
		translation: 'Prof. Euklid hands out name tags in the finance office. "A work placement at the bank! Topic: saving and compound interest." Karim already has a question: "€1000, 3% interest, ten years. What will it become?" Nico guesses: "€1300, €30 more each year." "More!" calls Mila. "The interest earns interest, too." Hana checks: "About €1344." "And when will it be €2000?" asks Deniz. Karim grins: "72 divided by 3, so after about 24 years. I\'ll be almost 40 by then!"',
		words: [
			['der Zinseszins', 'compound interest'],
			['das Anfangskapital', 'initial capital / principal'],
			['der Zinssatz', 'interest rate'],
			['das Sparkonto', 'savings account'],
			['die Zinsen', 'interest']
		]
	},
	vocabulary: [
		['das Anfangskapital (K₀)', 'initial capital / principal', { example: 'Das Anfangskapital K₀ liegt am ersten Tag auf dem Konto.' }],
		['das Endkapital (Kₙ)', 'final capital', { example: 'Kₙ = K₀ · qⁿ' }],
		['der Zinsfaktor (q)', 'interest factor', { example: 'Bei 3 % ist q = 1,03.' }],
		['die Laufzeit (n)', 'term/duration', { example: 'Bei einer Laufzeit von fünf Jahren ist n = 5.' }],
		['der Zinseszins', 'compound interest', { example: 'Zinseszins heißt: Auch die Zinsen bringen Zinsen.' }],
		['der Wachstumsfaktor', 'growth factor', { example: 'Ein Plus von 20 % hat den Wachstumsfaktor 1,2.' }],
		['exponentielles Wachstum', 'exponential growth', { example: 'f(x) = a · bˣ mit b > 1' }],
		['exponentieller Zerfall', 'exponential decay', { example: 'f(x) = a · bˣ mit 0 < b < 1' }],
		['die Halbwertszeit', 'half-life', { example: 'Nach einer Halbwertszeit ist noch die Hälfte da.' }],
		['die Verdopplungszeit', 'doubling time', { example: 'Bei 6 % beträgt die Verdopplungszeit etwa 72 ÷ 6 = 12 Jahre.' }]
	],
	lessons: [
		{
			type: 'vocab',
			title: 'Zinsen für ein Jahr',
			minutes: 5,
			teach: tip('💡 Vom Zinssatz zum Zinsfaktor', 'Die Bank zahlt dir für ein Jahr p Prozent deines Geldes:\n\nZinsen = Kapital · p/100\n\nSchneller kommst du mit dem Zinsfaktor ans Ziel:\nq = 1 + p/100\nKapital nach einem Jahr = Kapital · q\n\n• Die 1 steht für dein eigenes Geld.\n• p/100 steht für die Zinsen.\n\n400 € bei 5 %: 400 · 1,05 = 420 €', ['2 % → q = 1,02', '300 € bei 2 % → 300 · 0,02 = 6 € Zinsen', '300 € bei 2 % → 300 · 1,02 = 306 €']),
			exercises: [
				choose('Auf Hanas Sparkonto liegen 800 € zu 3 %. Wie viel Zinsen bekommt sie nach einem Jahr?', '24 €', ['30 €', '240 €', '267 €'], '800 · 0,03 = 24. Wer 3 % als 0,3 schreibt, freut sich zu früh über 240 €.'),
				fill('1500 € bringen bei 2 % in einem Jahr ___ € Zinsen.', '30', '1500 · 0,02 = 30. Im Kopf: 1 % sind 15 €, also sind 2 % doppelt so viel.'),
				isTrue('Zu einem Zinssatz von 5 % gehört der Zinsfaktor 1,05.', '1 + 5/100 = 1,05. Mit 1,5 würdest du 50 % Zinsen rechnen.'),
				match('Welcher Zinsfaktor gehört zu welchem Zinssatz?', [['0,5 %', '1,005'], ['2 %', '1,02'], ['12 %', '1,12'], ['20 %', '1,2']], 'Teile den Zinssatz durch 100 und addiere 1.'),
				choose('Du legst 600 € für ein Jahr zu 5 % an. Wie viel Geld hast du danach?', '630 €', ['603 €', '605 €', '900 €'], '600 · 1,05 = 630. Bei 605 € wurden 5 € statt 5 % addiert, bei 900 € mit 1,5 gerechnet.'),
				fill('Ergänze die beiden Ziffern hinter dem Komma. Bei 3 % ist q = 1,___', '03', '3 ÷ 100 = 0,03, also q = 1,03. Ohne die Null wären es 30 %.'),
				order('Wie viel werden 2000 € in einem Jahr bei 4 %?', 'K₀ = 2000 €, p = 4 | q = 1 + 4/100 = 1,04 | 2000 · 1,04 | 2080 €', 'Die 1 im Zinsfaktor holt deine 2000 € zurück, die 0,04 bringt 80 € Zinsen dazu.'),
				isTrue('Bei einem Zinssatz von 0 % ist der Zinsfaktor 1.', '1 + 0 = 1, und mal 1 ändert nichts. Das Geld liegt einfach nur da.')
			]
		},
		{
			type: 'practice',
			title: 'Zinsen bekommen Zinsen',
			minutes: 6,
			teach: tip('💡 Die Zinseszinsformel', 'Lässt du die Zinsen auf dem Konto, werden sie mitverzinst. Jedes Jahr kommt ein Faktor q dazu:\n\nKₙ = K₀ · qⁿ\n\n• K₀: Anfangskapital\n• q: Zinsfaktor\n• n: Laufzeit in Jahren\n• Kₙ: Endkapital\n\nHebst du die Zinsen jedes Jahr ab, wächst dein Geld nur um denselben Betrag. Das nennt man einfache Zinsen.', ['500 €, 4 %, 2 Jahre → 500 · 1,04² = 540,80 €', 'mit einfachen Zinsen → 500 + 2 · 20 = 540 €', '1,1³ = 1,331 → drei Jahre zu 10 % sind zusammen 33,1 %']),
			exercises: [
				choose('1000 € liegen zwei Jahre zu 3 % mit Zinseszins. Wie groß ist das Endkapital?', '1060,90 €', ['1030,00 €', '1060,00 €', '1090,00 €'], '1000 · 1,03² = 1000 · 1,0609 = 1060,90. Die 90 Cent sind die Zinsen auf die 30 € aus dem ersten Jahr.'),
				fill('500 € liegen fünf Jahre zu 3 %. Rechne mit 1,03⁵ ≈ 1,159 und gib zwei Nachkommastellen an: 500 · 1,159 = ___ €', ['579,50', '579.50', '579,5', '579.5'], '1000 · 1,159 wären 1159 €, und davon nimmst du die Hälfte.'),
				isTrue('Zinseszins bedeutet, dass auch die Zinsen der Vorjahre verzinst werden.', 'Darum steht in der Formel eine Potenz: In jedem Jahr wird das ganze Guthaben mit q malgenommen.'),
				match('Was bedeuten die Zeichen in Kₙ = K₀ · qⁿ?', [['Kₙ', 'Endkapital'], ['K₀', 'Anfangskapital'], ['q', 'Zinsfaktor'], ['n', 'Laufzeit in Jahren']], 'Die kleine 0 heißt „nach null Jahren", das kleine n „nach n Jahren".'),
				choose('Nico: „Oma legt 1000 € für mich an, 4 %, zehn Jahre lang." Was wird daraus? (1,04¹⁰ ≈ 1,48)', '≈ 1480 €', ['≈ 1040 €', '≈ 1400 €', '≈ 10.400 €'], '1000 · 1,48 = 1480. Auf 1400 € kommst du mit zehnmal 40 €, also ohne Zinseszins.'),
				fill('Rechne ohne zu runden: 1,02³ = 1,0404 · 1,02 = ___', ['1,061208', '1.061208'], '1,0404 · 1,02 = 1,0404 + 0,020808. Drei Jahre zu 2 % sind also etwas mehr als 6 %.'),
				order('3000 € liegen zwei Jahre zu 5 %. Berechne das Endkapital.', 'K₀ = 3000 €, p = 5, n = 2 | q = 1,05 | 1,05² = 1,1025 | 3000 · 1,1025 = 3307,50 €', 'Die Potenz gehört nur zu q, darum wird sie vor dem Malnehmen berechnet. Ohne Zinseszins wären es 3300 €.'),
				isFalse('Mit Zinseszins wächst ein Guthaben jedes Jahr um denselben Eurobetrag.', null, 'Gleich bleibt der Faktor. Der Betrag steigt: Aus 100 € werden bei 10 % erst 110 €, dann 121 €.'),
				choose('1000 € werden drei Jahre zu 10 % angelegt (1,1³ = 1,331). Wie viel bringt der Zinseszins mehr als einfache Zinsen?', '31 €', ['10 €', '300 €', '331 €'], 'Mit Zinseszins sind es 1331 €, mit dreimal 100 € Zinsen 1300 €.')
			]
		},
		{
			type: 'practice',
			title: 'Exponentielles Wachstum',
			minutes: 6,
			teach: tip('💡 In jedem Schritt derselbe Faktor', 'f(x) = a · bˣ\n• a: Startwert, denn b⁰ = 1\n• b: Wachstumsfaktor pro Schritt\n\nAus Prozent wird b:\n• Zunahme um p %: b = 1 + p/100\n• Abnahme um p %: b = 1 − p/100\n\nLinear: In jedem Schritt kommt derselbe Betrag dazu.\nExponentiell: In jedem Schritt wird mit demselben Faktor malgenommen.', ['Zunahme um 30 % → b = 1,3', 'Abnahme um 30 % → b = 0,7', 'f(x) = 5 · 2ˣ → f(3) = 5 · 8 = 40']),
			exercises: [
				choose('Ein Kanal gewinnt jeden Monat 15 % Abonnenten dazu. Wie heißt der Wachstumsfaktor?', '1,15', ['0,15', '0,85', '1,015'], 'Zu den 100 % kommen 15 % dazu: 1 + 0,15. Mit 0,15 blieben nur 15 % übrig.'),
				fill('Ein Wert nimmt in jedem Schritt um 12 % ab. Der Faktor ist b = ___', ['0,88', '0.88'], '100 % − 12 % = 88 %, also 0,88. Gefragt ist, was bleibt, und nicht, was verschwindet.'),
				isTrue('Ist in f(x) = 10 · bˣ der Faktor b größer als 1, dann wachsen die Werte.', 'Mit einer Zahl über 1 malzunehmen macht Positives größer: 10, 12, 14,4 und so weiter bei b = 1,2.'),
				match('Welcher Faktor passt zu welcher Veränderung?', [['nimmt um 20 % zu', '1,2'], ['nimmt um 20 % ab', '0,8'], ['verdoppelt sich', '2'], ['halbiert sich', '0,5']], 'Verdoppeln ist ein Plus von 100 %, Halbieren ein Minus von 50 %.'),
				choose('Karim: „50 Bakterien, und jede Stunde verdoppeln sie sich." Wie viele sind es nach fünf Stunden?', '1600', ['250', '500', '800'], '50 · 2⁵ = 50 · 32 = 1600. Auf 500 kommt, wer 2 · 5 statt 2⁵ rechnet.'),
				fill('f(x) = 2 · 1,5ˣ. Dann ist f(2) = ___', ['4,5', '4.5'], '1,5² = 2,25 und 2 · 2,25 = 4,5. Zuerst die Potenz, dann das Produkt.'),
				order('In einem See leben 400 Fische, jedes Jahr 10 % mehr. Wie viele sind es nach drei Jahren?', 'Startwert 400, Zunahme 10 % | f(x) = 400 · 1,1ˣ | f(3) = 400 · 1,331 | rund 532 Fische', 'Aus den Angaben wird die Funktion, dann setzt du x = 3 ein. 532,4 wird gerundet, halbe Fische zählt niemand.'),
				isTrue('Lineares Wachstum addiert in jedem Schritt gleich viel, exponentielles nimmt mit dem gleichen Faktor mal.', '10, 20, 30, 40 ist linear. 10, 20, 40, 80 ist exponentiell und zieht bald davon.')
			]
		},
		{
			type: 'mixed',
			title: 'Zerfall und Halbwertszeit',
			minutes: 6,
			teach: tip('💡 Wenn es weniger wird', 'Liegt b zwischen 0 und 1, nimmt f(x) = a · bˣ ab. Das heißt exponentieller Zerfall. Beispiele: der Wert eines Autos, ein Medikament im Körper, radioaktive Stoffe.\n\nHalbwertszeit: Zeit, nach der noch die Hälfte da ist (bᵗ = 0,5)\n• nach 1 Halbwertszeit: 1/2\n• nach 2: 1/4\n• nach 3: 1/8\n\nDie Werte nähern sich der Null, erreichen sie in der Formel aber nie.', ['Handy 500 €, Wertverlust 30 % im Jahr → 500 · 0,7 = 350 €', '80 g, drei Halbwertszeiten → 80 ÷ 8 = 10 g', '0,9² = 0,81 → zweimal 10 % weniger sind 19 % weniger']),
			exercises: [
				choose('Ein Auto kostet neu 20.000 € und verliert im ersten Jahr 15 % an Wert. Was ist es danach wert?', '17.000 €', ['18.500 €', '19.700 €', '23.000 €'], '20.000 · 0,85 = 17.000. Bei 23.000 € wäre der Wert gestiegen, davon träumt jeder Besitzer.'),
				fill('200 mg eines Wirkstoffs nehmen jede Stunde um 20 % ab. Nach drei Stunden: 200 · 0,8³ = 200 · ___ = 102,4 mg', ['0,512', '0.512'], '0,8 · 0,8 = 0,64 und 0,64 · 0,8 = 0,512. Nach drei Stunden ist also noch gut die Hälfte da.'),
				isTrue('Die Halbwertszeit ist die Zeit, in der die Hälfte eines Stoffs zerfällt.', 'Danach zerfällt in derselben Zeit die Hälfte des Rests, also ein Viertel der ursprünglichen Menge.'),
				match('Wie viel Prozent sind noch übrig?', [['nach 1 Halbwertszeit', '50 %'], ['nach 2 Halbwertszeiten', '25 %'], ['nach 3 Halbwertszeiten', '12,5 %'], ['nach 4 Halbwertszeiten', '6,25 %']], 'Jedes Mal wird halbiert. Nach zwei Halbwertszeiten ist also nicht alles weg.'),
				choose('Der Körper baut pro Stunde 30 % eines Medikaments ab. Wie viel ist von 60 mg nach zwei Stunden noch da?', '29,4 mg', ['5,4 mg', '24,0 mg', '42,0 mg'], '60 · 0,7² = 60 · 0,49 = 29,4. Wer einfach 60 % abzieht, erhält 24,0 mg.'),
				fill('Ein Stoff hat eine Halbwertszeit von 8 Tagen. Von 96 g sind nach 40 Tagen noch ___ g übrig.', '3', '40 ÷ 8 = 5 Halbwertszeiten: 96, 48, 24, 12, 6, 3.'),
				order('Ein E-Bike kostet 2000 € und verliert jedes Jahr 10 % an Wert. Was ist es nach drei Jahren wert?', 'Neupreis 2000 €, Abnahme 10 % | b = 0,9 | 0,9³ = 0,729 | 2000 · 0,729 = 1458 €', 'Die 10 % beziehen sich jedes Jahr auf den kleineren Restwert: Erst gehen 200 € verloren, dann 180 €, dann 162 €.'),
				isFalse('Beim exponentiellen Zerfall erreicht f(x) = 100 · 0,5ˣ irgendwann genau null.', null, 'Die Hälfte von etwas ist immer noch etwas. Die Werte kommen der Null beliebig nahe, erreichen sie aber nicht.')
			]
		},
		{
			type: 'mixed',
			title: 'Die 72er-Regel',
			minutes: 5,
			teach: tip('💡 Wann ist es doppelt so viel?', 'Für die Verdopplungszeit gibt es eine Faustregel:\n\nVerdopplungszeit ≈ 72 ÷ p Jahre\n\n• p ist der Zinssatz in Prozent, also 6 und nicht 0,06.\n• Andersherum geht es auch: p ≈ 72 ÷ Jahre\n\nDie Regel ist eine gute Näherung. Den genauen Wert liefert der Taschenrechner mit ln 2 ÷ ln q. Was ln bedeutet, lernst du später.', ['12 % → 72 ÷ 12 = 6 Jahre', 'Verdopplung in 18 Jahren → 72 ÷ 18 = 4 %', 'Probe für 12 %: 1,12⁶ ≈ 1,97, also fast das Doppelte']),
			exercises: [
				choose('Wie lange dauert es bei 6 % ungefähr, bis sich ein Guthaben verdoppelt?', '12 Jahre', ['17 Jahre', '36 Jahre', '66 Jahre'], '72 ÷ 6 = 12. Ohne Zinseszins wären es 100 ÷ 6, also fast 17 Jahre.'),
				fill('Bei 4 % verdoppelt sich ein Guthaben nach etwa ___ Jahren.', '18', '72 ÷ 4 = 18. Zur Kontrolle: 1,04¹⁸ ≈ 2,03.'),
				isTrue('Nach der 72er-Regel verdoppelt sich Geld bei 0,5 % erst in etwa 144 Jahren.', '72 ÷ 0,5 = 144. Durch eine Zahl unter 1 zu teilen macht das Ergebnis größer.'),
				match('Schätze die Verdopplungszeit.', [['1 %', '72 Jahre'], ['2 %', '36 Jahre'], ['3 %', '24 Jahre'], ['9 %', '8 Jahre']], 'Doppelter Zinssatz, halbe Wartezeit: Zinssatz mal Jahre ergibt immer 72.'),
				choose('Deniz: „In zehn Jahren will ich doppelt so viel Geld haben." Welchen Zinssatz braucht er ungefähr?', '≈ 7,2 %', ['≈ 5,0 %', '≈ 10,0 %', '≈ 14,4 %'], '72 ÷ 10 = 7,2. Auf 10 % kommt, wer den Zinseszins vergisst.'),
				fill('Ein junger Wald wächst jedes Jahr um 8 %. Sein Holz verdoppelt sich in etwa ___ Jahren.', '9', '72 ÷ 8 = 9. Die Regel gilt für jedes exponentielle Wachstum und nicht nur für Geld.'),
				order('So schätzt du die Verdopplungszeit.', 'Lies den Zinssatz ab: 4,5 %. | Teile 72 durch die Prozentzahl. | 72 ÷ 4,5 = 16 | Antworte: Es dauert etwa 16 Jahre.', 'Die Prozentzahl kommt ohne Umrechnung in die Division.'),
				isFalse('Die 72er-Regel liefert die Verdopplungszeit auf den Tag genau.', null, 'Sie ist eine Näherung. Bei 1 % sagt sie 72 Jahre voraus, tatsächlich sind es knapp 70.')
			]
		},
		{
			type: 'boss',
			title: 'Meisterprüfung: Zinsen und Wachstum',
			minutes: 7,
			teach: tip('🏆 Zusammenfassung', '1. Zinsen für ein Jahr: Kapital · p/100\n2. Zinseszins: Kₙ = K₀ · qⁿ mit q = 1 + p/100\n3. Exponentielles Wachstum: f(x) = a · bˣ mit b > 1\n4. Exponentieller Zerfall: f(x) = a · bˣ mit 0 < b < 1\n5. Verdopplungszeit ≈ 72 ÷ p\n6. Halbwertszeit: Danach ist noch die Hälfte da.', ['700 €, 10 %, 2 Jahre → 700 · 1,21 = 847 €', 'Abnahme um 5 % → b = 0,95', 'linear: + gleicher Betrag, exponentiell: · gleicher Faktor']),
			exercises: [
				choose('1500 € liegen zwei Jahre zu 2 % mit Zinseszins. Wie groß ist das Endkapital?', '1560,60 €', ['1530,00 €', '1560,00 €', '2160,00 €'], '1500 · 1,02² = 1500 · 1,0404 = 1560,60. Mit 1,2 statt 1,02 wären es 2160 €.'),
				fill('Eine Maschine kostet 50.000 € und verliert jedes Jahr 20 % an Wert. Nach zwei Jahren ist sie noch ___ € wert.', ['32.000', '32000', '32 000'], '50.000 · 0,8² = 50.000 · 0,64 = 32.000. Im zweiten Jahr gehen 20 % vom kleineren Wert ab.'),
				isTrue('f(x) = 40 · 0,96ˣ beschreibt einen exponentiellen Zerfall.', 'Der Faktor 0,96 liegt unter 1. In jedem Schritt gehen 4 % verloren.'),
				match('Welche Beschreibung passt zur Funktion?', [['f(x) = 100 · 1,03ˣ', 'Start bei 100, in jedem Schritt 3 % mehr'], ['f(x) = 100 · 0,97ˣ', 'Start bei 100, in jedem Schritt 3 % weniger'], ['f(x) = 3 · 2ˣ', 'Start bei 3, in jedem Schritt das Doppelte'], ['f(x) = 2 · 3ˣ', 'Start bei 2, in jedem Schritt das Dreifache']], 'Die Zahl vorn ist der Startwert, die Zahl mit dem Exponenten der Faktor.'),
				choose('Eine Stadt wächst jedes Jahr um 12 %. Wann hat sie ungefähr doppelt so viele Einwohner?', 'nach 6 Jahren', ['nach 8 Jahren', 'nach 12 Jahren', 'nach 60 Jahren'], '72 ÷ 12 = 6. Mit 100 ÷ 12 wären es gut 8 Jahre, aber das wäre lineares Wachstum.'),
				fill('20 Bakterien verdreifachen sich jede Stunde. Nach vier Stunden sind es ___', ['1620', '1.620'], '20 · 3⁴ = 20 · 81 = 1620.'),
				order('200 mg eines Medikaments halbieren sich alle 6 Stunden. Wie viel ist nach einem Tag noch da?', '200 mg, Halbwertszeit 6 h | 24 ÷ 6 = 4 Halbwertszeiten | 0,5⁴ = 0,0625 | 200 · 0,0625 = 12,5 mg', 'Ein Tag hat 24 Stunden, also wird viermal halbiert: 100, 50, 25, 12,5. Die Potenz erledigt alle vier Schritte auf einmal.'),
				isTrue('Bei 1,5 % dauert eine Verdopplung nach der 72er-Regel etwa 48 Jahre.', '72 ÷ 1,5 = 48. Bei 3 % wären es halb so viele.'),
				choose('Prof. Euklid: „10.000 €, 5 %, 30 Jahre lang nicht anrühren!" Was wird daraus? (1,05³⁰ ≈ 4,322)', '≈ 43.220 €', ['≈ 15.000 €', '≈ 25.000 €', '≈ 31.500 €'], '10.000 · 4,322 = 43.220. Mit 30-mal 500 € einfachen Zinsen wären es nur 25.000 €.'),
				fill('Hana: „Exponentiell heißt immer derselbe Faktor. Linear heißt: In jedem Schritt kommt derselbe ___ dazu."', ['Betrag', 'Wert', 'Summand', 'Zuwachs'], 'Zehn Euro Taschengeld pro Woche sind linear: immer plus 10, egal wie viel schon da ist.')
			]
		}
	]
});
