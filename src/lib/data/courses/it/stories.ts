/*
 * Supplies one continuous story, set mostly in Rome, as an ordered list of short Italian scenes
 * for German-speaking learners. Each entry pairs a scene with its full German translation and
 * picks six vocabulary items out of it. Where a teaser is present, it is written in German and
 * hints at the entry that follows, so the array order carries the plot and the entries can't be
 * shuffled freely. The grammar climbs along the same order, from simple present-tense sentences at
 * the station to subjunctives, conditionals and the pluperfect near the end. The whole list goes
 * to storyTable in a single call, together with the course code.
 */
import { storyTable } from '$lib/data/authoring';

/**
 * Every pair in words is Italian first, German second. Many items are dictionary forms, so
 * searching the scene for them can fail: the fifth scene has "si alza", its list "alzarsi". The
 * twentieth and thirtieth entries leave out next because each closes an arc, so a reader of this
 * data must accept its absence. Props carry over: the plate bought for five euros in the third
 * scene returns in the sixteenth and the last, so a changed detail has to be followed through
 * scene, translation, words and the previous teaser. Apostrophes inside the single-quoted strings
 * need a backslash, as in dell\'inverno.
 */
export const storyIntros = storyTable('it', [
	{
		character: 'Marco & Felix',
		location: 'Roma, Stazione Termini',
		scene: 'Marco è nuovo a Roma. È stanco, ma è contento. Alla stazione arriva un ragazzo con uno zaino. „Ciao! Io sono Felix. E tu, come ti chiami?" – „Mi chiamo Marco." – „Piacere! Anche tu sei nuovo?" – „Sì! Benvenuto a Roma, Felix." – „Benvenuto anche a te!"',
		translation: 'Marco ist neu in Rom. Er ist müde, aber froh. Am Bahnhof kommt ein Junge mit einem Rucksack an. „Hallo! Ich bin Felix. Und du, wie heißt du?" – „Ich heiße Marco." – „Freut mich! Bist du auch neu?" – „Ja! Willkommen in Rom, Felix." – „Willkommen auch dir!"',
		words: [['ciao', 'hallo'], ['la stazione', 'der Bahnhof'], ['stanco', 'müde'], ['contento', 'froh'], ['Come ti chiami?', 'Wie heißt du?'], ['Piacere!', 'Freut mich!']],
		next: 'Marco zieht bei Signora Pina ein, und an ihrer Küchenwand hängen viele Familienfotos.'
	},
	{
		character: 'Marco & Pina',
		location: 'Roma, una cucina a Trastevere',
		scene: 'Marco ha una camera a casa della signora Pina. In cucina ci sono molte foto. „Questa è mia figlia, questo è mio nipote e questo è mio marito", dice Pina. „Hai fratelli, Marco?" – „Sì, ho un fratello e una sorella." – „E hai fame?" – „Ho sempre fame!" – „Allora sei di famiglia."',
		translation: 'Marco hat ein Zimmer bei Signora Pina. In der Küche hängen viele Fotos. „Das ist meine Tochter, das ist mein Enkel, und das ist mein Mann", sagt Pina. „Hast du Geschwister, Marco?" – „Ja, ich habe einen Bruder und eine Schwester." – „Und hast du Hunger?" – „Ich habe immer Hunger!" – „Dann gehörst du zur Familie."',
		words: [['la famiglia', 'die Familie'], ['la figlia', 'die Tochter'], ['il nipote', 'der Enkel'], ['il marito', 'der Ehemann'], ['il fratello', 'der Bruder'], ['la sorella', 'die Schwester']],
		next: 'Auf dem Markt entdeckt Marco einen alten Teller mit einem bekannten Namen.'
	},
	{
		character: 'Marco',
		location: 'Roma, il mercato di Testaccio',
		scene: 'Al mercato Marco compra un pane e tre pomodori. Poi vede un vecchio piatto con un nome: Trattoria Pina. „Quanto costa il piatto?" – „Otto euro." – „È caro! Ho solo cinque euro." La signora ride. „Va bene, cinque euro. Ecco il piatto!"',
		translation: 'Auf dem Markt kauft Marco ein Brot und drei Tomaten. Dann sieht er einen alten Teller mit einem Namen: Trattoria Pina. „Wie viel kostet der Teller?" – „Acht Euro." – „Das ist teuer! Ich habe nur fünf Euro." Die Frau lacht. „Na gut, fünf Euro. Hier ist der Teller!"',
		words: [['il mercato', 'der Markt'], ['il pomodoro', 'die Tomate'], ['il piatto', 'der Teller'], ['Quanto costa?', 'Wie viel kostet es?'], ['caro', 'teuer'], ['ecco', 'hier ist']],
		next: 'Im Café kennt jemand den Teller, und er weiß noch mehr.'
	},
	{
		character: 'Marco & Felix',
		location: 'Roma, un bar a Trastevere',
		scene: '„Buongiorno! Vorrei un cappuccino e un cornetto, per favore", dice Marco. – „E io vorrei un bicchiere d\'acqua", dice Felix. Il barista guarda il vecchio piatto. „La trattoria di Pina! È qui vicino, ma è chiusa." – „Chiusa? Perché?" – „Pina è sola. Ecco il conto!"',
		translation: '„Guten Morgen! Ich möchte einen Cappuccino und ein Hörnchen, bitte", sagt Marco. – „Und ich möchte ein Glas Wasser", sagt Felix. Der Barista betrachtet den alten Teller. „Die Trattoria von Pina! Sie ist hier in der Nähe, aber sie ist geschlossen." – „Geschlossen? Warum?" – „Pina ist allein. Hier ist die Rechnung!"',
		words: [['vorrei', 'ich möchte'], ['il cornetto', 'das Hörnchen'], ['il bicchiere d\'acqua', 'das Glas Wasser'], ['per favore', 'bitte'], ['chiuso', 'geschlossen'], ['il conto', 'die Rechnung']],
		next: 'Pina steht jeden Morgen um fünf auf. Marco will wissen, warum.'
	},
	{
		character: 'Marco & Pina',
		location: 'Roma, la casa di Pina',
		scene: 'Pina si alza alle cinque, si lava e si veste. Marco si sveglia alle sette e mezza. „Perché ti alzi così presto?" chiede. – „Mi alzo sempre alle cinque. Una cuoca comincia presto!" – „Ma la trattoria è chiusa." – „La trattoria sì. Io no!"',
		translation: 'Pina steht um fünf auf, wäscht sich und zieht sich an. Marco wacht um halb acht auf. „Warum stehst du so früh auf?", fragt er. – „Ich stehe immer um fünf auf. Eine Köchin fängt früh an!" – „Aber die Trattoria ist geschlossen." – „Die Trattoria schon. Ich nicht!"',
		words: [['alzarsi', 'aufstehen'], ['lavarsi', 'sich waschen'], ['vestirsi', 'sich anziehen'], ['svegliarsi', 'aufwachen'], ['presto', 'früh'], ['la cuoca', 'die Köchin']],
		next: 'Pina schließt die alte Trattoria auf. Drinnen fehlt vor allem Farbe.'
	},
	{
		character: 'Marco, Pina & Felix',
		location: 'Roma, la vecchia trattoria',
		scene: 'La trattoria è vecchia: le pareti sono grigie e le sedie sono nere. Felix porta una camicia bianca. „Che colore ti piace, Pina?" – „Il giallo per le pareti e il rosso per le sedie!" Dopo tre ore le sedie sono rosse, e anche la camicia di Felix è rossa. „Bella!" dice Pina. „E ora, un grembiule verde per te."',
		translation: 'Die Trattoria ist alt: Die Wände sind grau und die Stühle schwarz. Felix trägt ein weißes Hemd. „Welche Farbe gefällt dir, Pina?" – „Gelb für die Wände und Rot für die Stühle!" Nach drei Stunden sind die Stühle rot, und auch Felix\' Hemd ist rot. „Schön!", sagt Pina. „Und jetzt eine grüne Schürze für dich."',
		words: [['il colore', 'die Farbe'], ['giallo', 'gelb'], ['rosso', 'rot'], ['bianco', 'weiß'], ['la camicia', 'das Hemd'], ['il grembiule', 'die Schürze']],
		next: 'Die Tische wackeln. Ein Tischler muss her, aber wo ist seine Werkstatt?'
	},
	{
		character: 'Marco',
		location: 'Roma, una strada di Monti',
		scene: '„Scusi, dov\'è il falegname?" chiede Marco. – „Vada sempre dritto e poi a destra. È accanto alla chiesa." Marco va dritto, poi a destra e trova una gelateria. „Scusi, dov\'è il falegname?" – „È a sinistra, di fronte alla farmacia." Dopo un\'ora Marco ha due gelati e un falegname.',
		translation: '„Entschuldigung, wo ist der Tischler?", fragt Marco. – „Gehen Sie immer geradeaus und dann nach rechts. Er ist neben der Kirche." Marco geht geradeaus, dann nach rechts und findet eine Eisdiele. „Entschuldigung, wo ist der Tischler?" – „Links, gegenüber der Apotheke." Nach einer Stunde hat Marco zwei Eis und einen Tischler.',
		words: [['Scusi', 'Entschuldigung'], ['sempre dritto', 'immer geradeaus'], ['a destra', 'rechts, nach rechts'], ['a sinistra', 'links, nach links'], ['accanto a', 'neben'], ['di fronte a', 'gegenüber']],
		next: 'Pina verrät ein Rezept, und ausgerechnet Felix soll kochen.'
	},
	{
		character: 'Marco, Pina & Felix',
		location: 'Roma, la cucina della trattoria',
		scene: '„Oggi cucina Felix!" dice Pina. Lui mette la pasta nell\'acqua e prende il formaggio. „Ti piacciono i piatti semplici?" – „Sì, mi piacciono molto!" – „Bene. Aggiungi il formaggio e il pepe, piano piano." Marco assaggia. „Mi piace! Ma dov\'è il sale?" – „Nel mio caffè", dice Felix.',
		translation: '„Heute kocht Felix!", sagt Pina. Er gibt die Nudeln ins Wasser und nimmt den Käse. „Magst du einfache Gerichte?" – „Ja, die mag ich sehr!" – „Gut. Gib den Käse und den Pfeffer dazu, ganz langsam." Marco probiert. „Schmeckt mir! Aber wo ist das Salz?" – „In meinem Kaffee", sagt Felix.',
		words: [['cucinare', 'kochen'], ['il formaggio', 'der Käse'], ['il pepe', 'der Pfeffer'], ['il sale', 'das Salz'], ['aggiungere', 'dazugeben'], ['assaggiare', 'probieren']],
		next: 'Über der Trattoria liegt eine leere Wohnung. Hinter der Tür steht etwas.'
	},
	{
		character: 'Marco, Pina & Felix',
		location: 'Roma, la casa sopra la trattoria',
		scene: 'Sopra la trattoria c\'è un piccolo appartamento. „C\'è un letto e c\'è un armadio, ma non ci sono sedie", dice Marco. – „E dietro la porta c\'è una scatola!" dice Felix. Nella scatola c\'è una foto: Pina e un uomo davanti al forno. „Chi è?" – „È Tullio", dice Pina. „Il mio primo cuoco."',
		translation: 'Über der Trattoria liegt eine kleine Wohnung. „Es gibt ein Bett, und es gibt einen Schrank, aber es gibt keine Stühle", sagt Marco. – „Und hinter der Tür steht eine Schachtel!", sagt Felix. In der Schachtel liegt ein Foto: Pina und ein Mann vor dem Ofen. „Wer ist das?" – „Das ist Tullio", sagt Pina. „Mein erster Koch."',
		words: [['l\'appartamento', 'die Wohnung'], ['il letto', 'das Bett'], ['l\'armadio', 'der Schrank'], ['la porta', 'die Tür'], ['la scatola', 'die Schachtel'], ['il forno', 'der Ofen']],
		next: 'Eine Trattoria braucht viele Hände. Wer kann was?'
	},
	{
		character: 'Marco, Pina & Felix',
		location: 'Roma, Piazza di Santa Maria in Trastevere',
		scene: 'Pina è la cuoca, ma chi fa il resto? „Io so parlare tre lingue", dice Felix. „Posso fare il cameriere!" – „E io voglio lavorare in cucina", dice Marco. – „Allora devi lavare i piatti", risponde Pina. „Anche un grande cuoco deve cominciare così." Marco guarda le sue mani e ride. Ha un lavoro!',
		translation: 'Pina ist die Köchin, aber wer macht den Rest? „Ich kann drei Sprachen sprechen", sagt Felix. „Ich kann der Kellner sein!" – „Und ich will in der Küche arbeiten", sagt Marco. – „Dann musst du abwaschen", antwortet Pina. „Auch ein großer Koch muss so anfangen." Marco schaut auf seine Hände und lacht. Er hat eine Arbeit!',
		words: [['il cameriere', 'der Kellner'], ['il cuoco', 'der Koch'], ['la lingua', 'die Sprache'], ['lavorare', 'arbeiten'], ['lavare i piatti', 'abwaschen'], ['il lavoro', 'die Arbeit']],
		next: 'Der neue Tisch ist fertig. Er fährt mit der Straßenbahn.'
	},
	{
		character: 'Marco & Felix',
		location: 'Roma, il tram 8',
		scene: 'Marco e Felix prendono il tram con un grande tavolo. „Salite o scendete?" chiede una signora. – „Saliamo! Aspetti un momento, per favore." Arriva il controllore. „I biglietti, prego! E anche un biglietto per il tavolo." Marco guarda fuori. „Felix, scendi! È la nostra fermata!"',
		translation: 'Marco und Felix nehmen mit einem großen Tisch die Straßenbahn. „Steigt ihr ein oder aus?", fragt eine Frau. – „Wir steigen ein! Warten Sie bitte einen Moment." Der Kontrolleur kommt. „Die Fahrscheine, bitte! Und auch einen Fahrschein für den Tisch." Marco schaut hinaus. „Felix, steig aus! Das ist unsere Haltestelle!"',
		words: [['il tram', 'die Straßenbahn'], ['salire', 'einsteigen'], ['scendere', 'aussteigen'], ['il controllore', 'der Kontrolleur'], ['il biglietto', 'der Fahrschein'], ['la fermata', 'die Haltestelle']],
		next: 'Pina hebt den Tisch allein an, und das war keine gute Idee.'
	},
	{
		character: 'Marco & Pina',
		location: 'Roma, una farmacia a Trastevere',
		scene: '„Buongiorno, mi fa male la schiena", dice Pina. – „Le fanno male anche le gambe?" chiede la farmacista. – „No, ma ho mal di testa. Questi ragazzi cantano sempre in cucina!" – „Deve riposare per tre giorni." – „Tre giorni? E chi cucina?" Tutti guardano Marco.',
		translation: '„Guten Tag, mir tut der Rücken weh", sagt Pina. – „Tun Ihnen auch die Beine weh?", fragt die Apothekerin. – „Nein, aber ich habe Kopfschmerzen. Diese Jungs singen immer in der Küche!" – „Sie müssen sich drei Tage ausruhen." – „Drei Tage? Und wer kocht?" Alle schauen Marco an.',
		words: [['mi fa male', 'mir tut … weh'], ['la schiena', 'der Rücken'], ['la gamba', 'das Bein'], ['il mal di testa', 'die Kopfschmerzen'], ['la farmacista', 'die Apothekerin'], ['riposare', 'sich ausruhen']],
		next: 'Donnerstags spielt Pina sonst mit ihren Freundinnen. Diesmal muss Marco für sie einspringen.'
	},
	{
		character: 'Marco & Ines',
		location: 'Roma, un campo di bocce',
		scene: 'Il giovedì Pina gioca sempre a bocce con le sue amiche. Oggi deve riposare, quindi gioca Marco. „Giochi spesso?" chiede Ines. – „Qualche volta gioco a calcio, ma non gioco mai a bocce." – „Si vede!" ridono le amiche. Chi perde lava i piatti. Per Marco non cambia niente.',
		translation: 'Donnerstags spielt Pina immer mit ihren Freundinnen Boccia. Heute muss sie sich ausruhen, also spielt Marco. „Spielst du oft?", fragt Ines. – „Manchmal spiele ich Fußball, aber ich spiele nie Boccia." – „Das sieht man!", lachen die Freundinnen. Wer verliert, wäscht ab. Für Marco ändert sich nichts.',
		words: [['giocare a bocce', 'Boccia spielen'], ['spesso', 'oft'], ['qualche volta', 'manchmal'], ['non … mai', 'nie'], ['l\'amica', 'die Freundin'], ['perdere', 'verlieren']],
		next: 'Es regnet seit Tagen, und das Dach der Trattoria ist alt.'
	},
	{
		character: 'Marco & Felix',
		location: 'Roma, il tetto della trattoria',
		scene: 'Piove da tre giorni. Tira vento, fa freddo e l\'acqua entra dal tetto. „Questo secchio è più piccolo di quello", dice Felix. – „È meglio di niente!" Marco sale sul tetto. Sotto una tegola trova un barattolo. È più vecchio di lui e più pesante di un mattone. „Felix, qui dentro c\'è qualcosa!"',
		translation: 'Es regnet seit drei Tagen. Es ist windig, es ist kalt, und das Wasser kommt durchs Dach. „Dieser Eimer ist kleiner als der da", sagt Felix. – „Besser als nichts!" Marco steigt aufs Dach. Unter einem Ziegel findet er ein Einmachglas. Es ist älter als er und schwerer als ein Backstein. „Felix, hier ist etwas drin!"',
		words: [['piove', 'es regnet'], ['tira vento', 'es ist windig'], ['fa freddo', 'es ist kalt'], ['il tetto', 'das Dach'], ['il secchio', 'der Eimer'], ['pesante', 'schwer']],
		next: 'Was liegt in dem Glas? Pina muss sich erst einmal setzen.'
	},
	{
		character: 'Marco, Pina & Felix',
		location: 'Roma, il cortile di Pina',
		scene: 'Nel barattolo c\'è un quaderno con tutte le ricette di Tullio. „Sto per piangere", dice Pina. Poi prende il calendario. „Penso di aprire il sei gennaio. Avete voglia di aiutarmi?" – „Certo!" dice Felix. – „Ho intenzione di invitare tutto il quartiere", dice Marco. „E anche Tullio. Ma dove abita?"',
		translation: 'In dem Glas liegt ein Heft mit allen Rezepten von Tullio. „Ich fange gleich an zu weinen", sagt Pina. Dann nimmt sie den Kalender. „Ich denke daran, am sechsten Januar zu öffnen. Habt ihr Lust, mir zu helfen?" – „Klar!", sagt Felix. – „Ich habe vor, das ganze Viertel einzuladen", sagt Marco. „Und auch Tullio. Aber wo wohnt er?"',
		words: [['il quaderno', 'das Heft'], ['la ricetta', 'das Rezept'], ['stare per', 'gleich etwas tun'], ['avere voglia di', 'Lust haben'], ['invitare', 'einladen'], ['il quartiere', 'das Viertel']],
		next: 'Braucht die Trattoria einen neuen Namen? Das ganze Viertel redet mit.'
	},
	{
		character: 'Marco & Pina',
		location: 'Roma, Piazza San Cosimato',
		scene: '„Secondo me il vecchio nome è perfetto", dice il barista. – „Non sono d\'accordo", risponde il falegname. „Ti consiglio un nome moderno, Pina. Dovresti pensare ai turisti." Pina non dice niente. Mette il vecchio piatto sul tavolo, e tutti leggono: Trattoria Pina. „Hai ragione", dice il falegname. „È bello così."',
		translation: '„Meiner Meinung nach ist der alte Name perfekt", sagt der Barista. – „Ich bin nicht einverstanden", antwortet der Tischler. „Ich rate dir zu einem modernen Namen, Pina. Du solltest an die Touristen denken." Pina sagt nichts. Sie stellt den alten Teller auf den Tisch, und alle lesen: Trattoria Pina. „Du hast recht", sagt der Tischler. „So ist es schön."',
		words: [['secondo me', 'meiner Meinung nach'], ['essere d\'accordo', 'einverstanden sein'], ['consigliare', 'raten, empfehlen'], ['dovresti', 'du solltest'], ['il turista', 'der Tourist'], ['avere ragione', 'recht haben']],
		next: 'Ohne Genehmigung keine Eröffnung. Marco schreibt eine sehr höfliche E-Mail.'
	},
	{
		character: 'Marco & Pina',
		location: 'Roma, un ufficio del Comune',
		scene: '„Gentile dottoressa Ricci, Le scrivo perché vorremmo aprire una trattoria." La risposta non arriva, quindi Marco telefona. „Pronto, chi parla?" – „Sono Marco, della Trattoria Pina." – „Un attimo, Le passo una collega." La musica dura venti minuti, però alla fine risponde la dottoressa Ricci. „Pina? Quella dei carciofi? Venite subito!"',
		translation: '„Sehr geehrte Frau Dr. Ricci, ich schreibe Ihnen, weil wir gern eine Trattoria eröffnen würden." Die Antwort kommt nicht, deshalb ruft Marco an. „Hallo, wer spricht da?" – „Hier ist Marco von der Trattoria Pina." – „Einen Augenblick, ich verbinde Sie mit einer Kollegin." Die Musik dauert zwanzig Minuten, aber am Ende meldet sich Frau Dr. Ricci. „Pina? Die mit den Artischocken? Kommen Sie sofort!"',
		words: [['gentile', 'sehr geehrte, sehr geehrter'], ['la risposta', 'die Antwort'], ['quindi', 'deshalb'], ['Pronto?', 'Hallo? (am Telefon)'], ['la collega', 'die Kollegin'], ['però', 'aber']],
		next: 'Ein Mann mit einem Koffer steht vor der Tür. Er war lange weg.'
	},
	{
		character: 'Marco, Pina & Tullio',
		location: 'Roma, la porta della trattoria',
		scene: 'Un uomo con una valigia si è fermato davanti alla trattoria. „Ho ricevuto un invito", ha detto. Pina è diventata bianca come la farina. „Tullio! Dove sei stato?" – „Ho cucinato su una nave, ho vissuto a Buenos Aires, ho visto mezzo mondo. Ma non ho mai mangiato un carciofo come il tuo." Marco ha preso un\'altra sedia.',
		translation: 'Ein Mann mit einem Koffer ist vor der Trattoria stehen geblieben. „Ich habe eine Einladung bekommen", hat er gesagt. Pina ist weiß wie Mehl geworden. „Tullio! Wo bist du gewesen?" – „Ich habe auf einem Schiff gekocht, ich habe in Buenos Aires gelebt, ich habe die halbe Welt gesehen. Aber ich habe nie eine Artischocke wie deine gegessen." Marco hat noch einen Stuhl geholt.',
		words: [['la valigia', 'der Koffer'], ['l\'invito', 'die Einladung'], ['la farina', 'das Mehl'], ['la nave', 'das Schiff'], ['il mondo', 'die Welt'], ['il carciofo', 'die Artischocke']],
		next: 'Am 6. Januar kommt die Befana, und die Trattoria öffnet endlich ihre Tür.'
	},
	{
		character: 'Marco, Pina, Felix & Tullio',
		location: 'Roma, la Trattoria Pina',
		scene: 'È il sei gennaio, il giorno della Befana. La prima ospite è Ines, il secondo è il barista, la terza è la dottoressa Ricci. Alle otto tutti i posti sono occupati. „Auguri, Pina!" gridano gli ospiti. Felix porta dodici piatti e ne rompe solo uno. „Porta fortuna!" dice Tullio. Nella calza di Marco c\'è un pezzo di carbone dolce.',
		translation: 'Es ist der sechste Januar, der Tag der Befana. Der erste Gast ist Ines, der zweite ist der Barista, der dritte ist Frau Dr. Ricci. Um acht sind alle Plätze besetzt. „Alles Gute, Pina!", rufen die Gäste. Felix trägt zwölf Teller und zerbricht nur einen davon. „Das bringt Glück!", sagt Tullio. In Marcos Strumpf steckt ein Stück süße Kohle.',
		words: [['la prima', 'die Erste'], ['l\'ospite', 'der Gast'], ['Auguri!', 'Alles Gute!'], ['la fortuna', 'das Glück'], ['la calza', 'der Strumpf'], ['il carbone', 'die Kohle']],
		next: 'Nach dem Fest fragt Pina: Was möchtest du wirklich machen, Marco?'
	},
	{
		character: 'Marco & Pina',
		location: 'Roma, l\'Isola Tiberina',
		scene: 'È la notte più bella dell\'inverno. Marco e Pina guardano il fiume. „Sei il lavapiatti più lento di Roma", dice Pina, „ma racconti le storie migliori. Che cosa ti piacerebbe fare?" – „Mi piacerebbe scrivere. Vorrei raccontare la storia della trattoria." – „Allora hai un obiettivo. Comincia domani!"',
		translation: 'Es ist die schönste Nacht des Winters. Marco und Pina schauen auf den Fluss. „Du bist der langsamste Tellerwäscher von Rom", sagt Pina, „aber du erzählst die besten Geschichten. Was würdest du gern machen?" – „Ich würde gern schreiben. Ich möchte die Geschichte der Trattoria erzählen." – „Dann hast du ein Ziel. Fang morgen an!"',
		words: [['il fiume', 'der Fluss'], ['lento', 'langsam'], ['raccontare', 'erzählen'], ['la storia', 'die Geschichte'], ['mi piacerebbe', 'ich würde gern'], ['l\'obiettivo', 'das Ziel']]
	},
	{
		character: 'Marco & Giulia',
		location: 'Roma, un ufficio a Ostiense',
		scene: 'Giulia è una giornalista freelance e cerca un collega. Marco le porta il suo primo articolo. "Spero che Lei abbia cinque minuti." – "Dammi del tu", risponde Giulia e comincia a leggere. "Voglio che tu tolga la prima pagina. La storia comincia qui, con il piatto." – "E il resto?" – "Il resto mi piace. Preferisco che lo finiamo insieme." Marco ha un nuovo lavoro.',
		translation: 'Giulia ist freie Journalistin und sucht einen Kollegen. Marco bringt ihr seinen ersten Artikel. „Ich hoffe, dass Sie fünf Minuten haben." – „Sag du zu mir", antwortet Giulia und beginnt zu lesen. „Ich will, dass du die erste Seite streichst. Die Geschichte beginnt hier, mit dem Teller." – „Und der Rest?" – „Der Rest gefällt mir. Mir ist es lieber, wenn wir ihn zusammen fertig schreiben." Marco hat eine neue Arbeit.',
		words: [['la giornalista', 'die Journalistin'], ['l\'articolo', 'der Artikel'], ['il collega', 'der Kollege'], ['sperare', 'hoffen'], ['togliere', 'streichen, wegnehmen'], ['preferire', 'lieber mögen, vorziehen']],
		next: 'Giulia und Marco wollen wissen, wohin das Essen geht, das niemand isst.'
	},
	{
		character: 'Marco, Giulia & Ines',
		location: 'Roma, un orto alla Garbatella',
		scene: 'Nell\'orto di Ines ogni foglia torna alla terra. "Mi sorprende che non ci siano bidoni", dice Marco. – "Qui non buttiamo niente", spiega Ines. "Ho paura che la città sprechi troppo. Per fortuna la trattoria mi porta i suoi avanzi." Giulia prende appunti. "Non credo che un articolo basti", dice. Marco non risponde. Ha la bocca piena di fragole.',
		translation: 'In Ines\' Garten kehrt jedes Blatt in die Erde zurück. „Mich überrascht, dass es keine Mülltonnen gibt", sagt Marco. – „Hier werfen wir nichts weg", erklärt Ines. „Ich fürchte, dass die Stadt zu viel verschwendet. Zum Glück bringt mir die Trattoria ihre Reste." Giulia macht sich Notizen. „Ich glaube nicht, dass ein Artikel reicht", sagt sie. Marco antwortet nicht. Er hat den Mund voller Erdbeeren.',
		words: [['l\'orto', 'der Gemüsegarten'], ['il bidone', 'die Mülltonne'], ['buttare', 'wegwerfen'], ['sprecare', 'verschwenden'], ['gli avanzi', 'die Reste'], ['bastare', 'reichen']],
		next: 'Eine Zeitung schreibt über die Trattoria, und die Schlagzeile ist falsch.'
	},
	{
		character: 'Marco, Giulia & Pina',
		location: 'Roma, un\'edicola a Testaccio',
		scene: 'Mentre Marco beveva il caffè, ha visto un titolo enorme sul giornale: chiude la trattoria più amata di Trastevere. "Ma ieri sera eravamo pieni!" ha gridato Pina. Giulia conosceva il redattore e gli ha telefonato subito. "Secondo la mia fonte la porta era chiusa", ha detto lui. – "Era chiusa perché pioveva", ha risposto Giulia. "La tua fonte mangiava al tavolo tre."',
		translation: 'Während Marco seinen Kaffee trank, hat er in der Zeitung eine riesige Schlagzeile gesehen: Die beliebteste Trattoria von Trastevere schließt. „Aber gestern Abend waren wir voll!", hat Pina gerufen. Giulia kannte den Redakteur und hat ihn sofort angerufen. „Nach meiner Quelle war die Tür geschlossen", hat er gesagt. – „Sie war geschlossen, weil es regnete", hat Giulia geantwortet. „Deine Quelle saß an Tisch drei und aß."',
		words: [['il titolo', 'die Schlagzeile'], ['il giornale', 'die Zeitung'], ['mentre', 'während'], ['il redattore', 'der Redakteur'], ['la fonte', 'die Quelle'], ['gridare', 'rufen, schreien']],
		next: 'Marco besucht eine Vorlesung, und Tullio kommt einfach mit.'
	},
	{
		character: 'Marco & Tullio',
		location: 'Roma, un\'aula dell\'università',
		scene: '"Se avessi vent\'anni, studierei tutto", dice Tullio nell\'ultima fila dell\'aula. – "Potresti farlo anche adesso", risponde Marco. La professoressa fa una domanda agli studenti: "Che cosa scrivereste, se aveste solo cento parole?" Tullio alza la mano. "Una ricetta!" Tutti ridono, ma la professoressa prende appunti. "Sarebbe un ottimo esame", dice.',
		translation: '„Wenn ich zwanzig wäre, würde ich alles studieren", sagt Tullio in der letzten Reihe des Hörsaals. – „Das könntest du auch jetzt machen", antwortet Marco. Die Professorin stellt den Studenten eine Frage: „Was würdet ihr schreiben, wenn ihr nur hundert Wörter hättet?" Tullio hebt die Hand. „Ein Rezept!" Alle lachen, aber die Professorin macht sich Notizen. „Das wäre eine ausgezeichnete Prüfung", sagt sie.',
		words: [['l\'aula', 'der Hörsaal'], ['la fila', 'die Reihe'], ['studiare', 'studieren, lernen'], ['fare una domanda', 'eine Frage stellen'], ['prendere appunti', 'sich Notizen machen'], ['l\'esame', 'die Prüfung']],
		next: 'Für das beste Öl fahren sie weit nach Süden. Wer hat die Karte?'
	},
	{
		character: 'Marco, Pina & Felix',
		location: 'Ostuni, un uliveto',
		scene: '"Non guidare così veloce!" grida Pina. "E tu, Felix, guarda la carta!" L\'olio della trattoria è prodotto da una piccola famiglia in Puglia. "Entrate, e non abbiate fretta", dice la contadina. "Qui le olive sono raccolte a mano." Si mangia, si beve e si ride fino a sera. "Mi dica quanto costa", chiede Pina alla fine. – "Prima assaggi, signora!"',
		translation: '„Fahr nicht so schnell!", ruft Pina. „Und du, Felix, schau auf die Karte!" Das Öl der Trattoria wird von einer kleinen Familie in Apulien hergestellt. „Kommt herein, und habt keine Eile", sagt die Bäuerin. „Hier werden die Oliven von Hand geerntet." Man isst, man trinkt und man lacht bis zum Abend. „Sagen Sie mir, was es kostet", bittet Pina am Ende. – „Probieren Sie erst, Signora!"',
		words: [['guidare', 'fahren, lenken'], ['la carta', 'die Karte'], ['l\'olio', 'das Öl'], ['avere fretta', 'es eilig haben'], ['la contadina', 'die Bäuerin'], ['raccogliere', 'ernten']],
		next: 'Zurück in Rom sagt der Arzt etwas, das Tullio lieber für sich behält.'
	},
	{
		character: 'Marco, Pina & Tullio',
		location: 'Roma, un ambulatorio a Trastevere',
		scene: '"Che cosa ha detto il medico?" chiede Pina. – "Ha detto che sto benissimo", risponde Tullio. Marco, che era con lui, tossisce. "Ha detto che doveva dormire di più e che il sale gli faceva male. E gli ha chiesto se faceva movimento." – "E tu che cosa hai risposto?" – "Ho risposto che ballavo ogni sera." Pina si toglie il grembiule. "Allora balliamo!"',
		translation: '„Was hat der Arzt gesagt?", fragt Pina. – „Er hat gesagt, dass es mir blendend geht", antwortet Tullio. Marco, der dabei war, hustet. „Er hat gesagt, dass er mehr schlafen muss und dass Salz ihm schadet. Und er hat ihn gefragt, ob er sich bewegt." – „Und was hast du geantwortet?" – „Ich habe geantwortet, dass ich jeden Abend tanze." Pina zieht die Schürze aus. „Dann tanzen wir!"',
		words: [['il medico', 'der Arzt'], ['tossire', 'husten'], ['dormire', 'schlafen'], ['fare male', 'schaden, wehtun'], ['fare movimento', 'sich bewegen'], ['ballare', 'tanzen']],
		next: 'Unter der gelben Farbe der Trattoria kommt ein Gesicht zum Vorschein.'
	},
	{
		character: 'Marco & Pina',
		location: 'Roma, la sala della trattoria',
		scene: 'Sotto la vernice gialla è apparso un volto. "È un affresco", dice la restauratrice. "Avrà trecento anni." – "E quando potremo riaprire?" chiede Pina. – "Tra due mesi. Pulirò tutto con un piccolo pennello." Marco guarda gli occhi sulla parete. "Verrà tutta la città a vederlo!" – "Allora avremo bisogno di più sedie", dice Pina.',
		translation: 'Unter der gelben Farbe ist ein Gesicht aufgetaucht. „Das ist ein Fresko", sagt die Restauratorin. „Es wird dreihundert Jahre alt sein." – „Und wann werden wir wieder öffnen können?", fragt Pina. – „In zwei Monaten. Ich werde alles mit einem kleinen Pinsel reinigen." Marco betrachtet die Augen an der Wand. „Die ganze Stadt wird kommen, um es zu sehen!" – „Dann werden wir mehr Stühle brauchen", sagt Pina.',
		words: [['la vernice', 'die Farbe, der Lack'], ['il volto', 'das Gesicht'], ['l\'affresco', 'das Fresko'], ['la restauratrice', 'die Restauratorin'], ['pulire', 'reinigen'], ['il pennello', 'der Pinsel']],
		next: 'Die Trattoria ist zu, und Marcos Prüfung rückt näher. Alle fragen ihn ab.'
	},
	{
		character: 'Marco, Giulia, Felix & Pina',
		location: 'Roma, il Giardino degli Aranci',
		scene: 'Domani Marco ha l\'esame, e tutti lo aiutano a ripassare. "Dimmi un congiuntivo!" ordina Giulia. – "Spero che tu smetta presto." – "E un condizionale?" chiede Felix. – "Se avessi una pizza, studierei meglio." – "E il futuro?" domanda Pina. Marco chiude il libro. "Domani andrà bene. Ieri avevo paura, ma poi ho capito una cosa: le regole, le uso già ogni giorno."',
		translation: 'Morgen hat Marco die Prüfung, und alle helfen ihm beim Wiederholen. „Sag mir einen Konjunktiv!", befiehlt Giulia. – „Ich hoffe, dass du bald aufhörst." – „Und ein Konditional?", fragt Felix. – „Wenn ich eine Pizza hätte, würde ich besser lernen." – „Und die Zukunft?", fragt Pina. Marco klappt das Buch zu. „Morgen wird es gut gehen. Gestern hatte ich Angst, aber dann habe ich etwas verstanden: Die Regeln benutze ich schon jeden Tag."',
		words: [['ripassare', 'wiederholen'], ['ordinare', 'befehlen'], ['smettere', 'aufhören'], ['avere paura', 'Angst haben'], ['capire', 'verstehen'], ['la regola', 'die Regel']],
		next: 'Dreihundert Leute wollen einen Tisch. Da hilft nur ein Computer, oder?'
	},
	{
		character: 'Marco, Pina & Felix',
		location: 'Roma, l\'ingresso della trattoria',
		scene: 'Nonostante la nuova app, davanti alla trattoria c\'è una fila lunghissima. "Sebbene il sistema sia moderno, ha dato lo stesso tavolo a nove persone", dice Felix. Marco riavvia il computer, malgrado le proteste, ma lo schermo resta nero. "Nonostante io non capisca niente di computer, so contare", dice Pina. Prende una matita e un quaderno. Dopo dieci minuti tutti hanno un posto.',
		translation: 'Trotz der neuen App steht vor der Trattoria eine sehr lange Schlange. „Obwohl das System modern ist, hat es neun Leuten denselben Tisch gegeben", sagt Felix. Marco startet den Computer trotz der Proteste neu, aber der Bildschirm bleibt schwarz. „Obwohl ich nichts von Computern verstehe, kann ich zählen", sagt Pina. Sie nimmt einen Bleistift und ein Heft. Nach zehn Minuten haben alle einen Platz.',
		words: [['la fila', 'die Schlange'], ['riavviare', 'neu starten'], ['lo schermo', 'der Bildschirm'], ['nonostante', 'trotz, obwohl'], ['contare', 'zählen'], ['la matita', 'der Bleistift']],
		next: 'Die Piazza soll ein Parkplatz werden. Das Viertel hat dazu etwas zu sagen.'
	},
	{
		character: 'Marco, Giulia & Pina',
		location: 'Roma, l\'assemblea di quartiere',
		scene: 'Il Comune voleva trasformare la piazza in un parcheggio. All\'assemblea Giulia ha riferito che mille cittadini avevano firmato contro il progetto. "A mio avviso una piazza appartiene a chi la vive", ha aggiunto Marco. La sera stessa i tavoli di Pina erano in mezzo alla piazza. Un ragazzo con uno zaino si è fermato. "Scusi, sono nuovo a Roma." Marco gli ha dato un vecchio piatto. "Piacere! Hai fame?"',
		translation: 'Die Stadt wollte die Piazza in einen Parkplatz verwandeln. Bei der Versammlung hat Giulia berichtet, dass tausend Bürger gegen das Projekt unterschrieben hatten. „Meiner Ansicht nach gehört eine Piazza denen, die auf ihr leben", hat Marco hinzugefügt. Noch am selben Abend standen Pinas Tische mitten auf der Piazza. Ein Junge mit einem Rucksack ist stehen geblieben. „Entschuldigung, ich bin neu in Rom." Marco hat ihm einen alten Teller gegeben. „Freut mich! Hast du Hunger?"',
		words: [['il parcheggio', 'der Parkplatz'], ['l\'assemblea', 'die Versammlung'], ['il cittadino', 'der Bürger'], ['firmare', 'unterschreiben'], ['a mio avviso', 'meiner Ansicht nach'], ['appartenere', 'gehören']]
	}
]);
