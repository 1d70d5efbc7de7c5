/*
 * Supplies the scenes of one continuous story for learners of English whose own language is
 * German. A second-hand camera with a full film leads Lukas from photo to photo until he meets its
 * owner Rose, and the later scenes follow what grows out of that meeting. Each entry pairs an
 * English scene with its German translation and six glossed words, and the grammar gets harder as
 * the plot moves on, from simple present sentences to passives, reported speech and third
 * conditionals. The whole list goes through a single storyTable call tagged 'en', and the result
 * is exported under one name.
 */
import { storyTable } from '$lib/data/authoring';

/**
 * Entries hold no number or key, so their place in the array is the only order given here.
 * Inserting or moving one shifts those behind it and breaks the teaser in next, which announces
 * the following scene: the third asks Chloe to look closer at the camera, and the fourth finds the
 * film. The first twenty entries have next; the last ten leave it out. Word pairs run English
 * first, then German. Facts recur far apart, so change them everywhere: the camera drops from
 * fifteen pounds to twelve in the third scene, and twelve pounds is the closing line of the
 * thirtieth.
 */
export const storyIntros = storyTable('en', [
	{
		character: 'Lukas & Chloe',
		location: 'London, Paddington Station',
		scene: 'Lukas is from Leipzig. He is tired, but he is happy. A girl is at the station with a big sign. "Hello! Are you Lukas? I\'m Chloe, your host sister." – "Yes, I am. Nice to meet you, Chloe!" – "Welcome to London!"',
		translation: 'Lukas kommt aus Leipzig. Er ist müde, aber glücklich. Am Bahnhof steht ein Mädchen mit einem großen Schild. „Hallo! Bist du Lukas? Ich bin Chloe, deine Gastschwester." – „Ja, der bin ich. Schön, dich kennenzulernen, Chloe!" – „Willkommen in London!"',
		words: [['hello', 'hallo'], ['station', 'der Bahnhof'], ['tired', 'müde'], ['happy', 'glücklich'], ['Nice to meet you', 'Schön, dich kennenzulernen'], ['welcome', 'willkommen']],
		next: 'Chloe stellt Lukas ihre Familie vor, und ihr kleiner Bruder hat gleich eine Frage.'
	},
	{
		character: 'Lukas, Chloe & Alfie',
		location: 'London, a kitchen in Hackney',
		scene: 'Chloe opens the kitchen door. "This is my family: my mum, my dad and my little brother Alfie." Alfie has a question. "Have you got a brother, Lukas?" – "No, but I have two sisters and a very old grandmother." – "And now you have us!" says Chloe\'s mum.',
		translation: 'Chloe öffnet die Küchentür. „Das ist meine Familie: meine Mama, mein Papa und mein kleiner Bruder Alfie." Alfie hat eine Frage. „Hast du einen Bruder, Lukas?" – „Nein, aber ich habe zwei Schwestern und eine sehr alte Großmutter." – „Und jetzt hast du uns!", sagt Chloes Mama.',
		words: [['family', 'die Familie'], ['mum', 'die Mama'], ['dad', 'der Papa'], ['brother', 'der Bruder'], ['sister', 'die Schwester'], ['grandmother', 'die Großmutter']],
		next: 'Auf dem Markt findet Lukas etwas Altes. Reichen seine zwölf Pfund?'
	},
	{
		character: 'Lukas & Chloe',
		location: 'London, Portobello Road Market',
		scene: 'There are a hundred old things on the table. Lukas likes a small camera. "How much is it?" he asks. – "Fifteen pounds." – "Oh, that\'s expensive. I have twelve pounds." The man smiles. "OK, twelve pounds. Here you are!"',
		translation: 'Auf dem Tisch liegen hundert alte Sachen. Lukas gefällt eine kleine Kamera. „Wie viel kostet sie?", fragt er. – „Fünfzehn Pfund." – „Oh, das ist teuer. Ich habe zwölf Pfund." Der Mann lächelt. „Gut, zwölf Pfund. Hier, bitte!"',
		words: [['camera', 'die Kamera'], ['How much is it?', 'Wie viel kostet es?'], ['pound', 'das Pfund'], ['expensive', 'teuer'], ['old', 'alt'], ['Here you are', 'hier, bitte']],
		next: 'Im Café sieht sich Chloe die Kamera genauer an, und sie ist nicht leer.'
	},
	{
		character: 'Lukas & Chloe',
		location: 'London, a café by the river',
		scene: '"A cup of tea and a piece of cake, please," says Lukas. Chloe would like an orange juice. The old camera is on the table. "Look, Lukas! There\'s a film in it!" – "An old film?" – "Yes, and it\'s full!" The waiter brings the bill, but they only look at the camera.',
		translation: '„Eine Tasse Tee und ein Stück Kuchen, bitte", sagt Lukas. Chloe möchte einen Orangensaft. Die alte Kamera liegt auf dem Tisch. „Schau mal, Lukas! Da ist ein Film drin!" – „Ein alter Film?" – „Ja, und er ist voll!" Der Kellner bringt die Rechnung, aber die beiden sehen nur die Kamera an.',
		words: [['a cup of tea', 'eine Tasse Tee'], ['a piece of cake', 'ein Stück Kuchen'], ['please', 'bitte'], ['orange juice', 'der Orangensaft'], ['waiter', 'der Kellner'], ['bill', 'die Rechnung']],
		next: 'Das Fotogeschäft schließt um sechs, und Lukas kommt immer zu spät.'
	},
	{
		character: 'Lukas & Chloe',
		location: 'London, a photo shop in Soho',
		scene: 'Lukas gets up at seven o\'clock and has breakfast with Alfie. His lessons finish at five, and the photo shop closes at six. "You are always late!" says Chloe. – "Not today. Today I run!" At five to six he opens the door. "Good evening. I have a very old film for you."',
		translation: 'Lukas steht um sieben Uhr auf und frühstückt mit Alfie. Sein Unterricht endet um fünf, und das Fotogeschäft schließt um sechs. „Du kommst immer zu spät!", sagt Chloe. – „Heute nicht. Heute renne ich!" Um fünf vor sechs öffnet er die Tür. „Guten Abend. Ich habe einen sehr alten Film für Sie."',
		words: [['get up', 'aufstehen'], ['have breakfast', 'frühstücken'], ['lesson', 'die Unterrichtsstunde'], ['close', 'schließen'], ['always', 'immer'], ['late', 'spät, zu spät']],
		next: 'Die Fotos sind fertig, und auf jedem ist dieselbe Frau.'
	},
	{
		character: 'Lukas & Chloe',
		location: 'London, Carnaby Street',
		scene: 'The photos are ready, and Lukas and Chloe look at them in the street. "Who is this woman?" asks Lukas. She is wearing a red coat, a green hat and yellow shoes. "She\'s in every photo!" says Chloe. "I love her coat. And look, there\'s a name on the camera: Rose."',
		translation: 'Die Fotos sind fertig, und Lukas und Chloe sehen sie sich auf der Straße an. „Wer ist diese Frau?", fragt Lukas. Sie trägt einen roten Mantel, einen grünen Hut und gelbe Schuhe. „Sie ist auf jedem Foto!", sagt Chloe. „Ihr Mantel ist toll. Und schau, auf der Kamera steht ein Name: Rose."',
		words: [['wear', 'tragen, anhaben'], ['red', 'rot'], ['green', 'grün'], ['coat', 'der Mantel'], ['hat', 'der Hut'], ['shoes', 'die Schuhe']],
		next: 'Auf einem Foto steht Rose vor einer großen Uhr. Aber wo ist das?'
	},
	{
		character: 'Lukas & Chloe',
		location: 'London, Greenwich',
		scene: 'In the first photo, Rose is standing in front of a big clock. "Excuse me, where is this clock?" Lukas asks a man with a dog. – "It\'s in the park. Go straight on, turn left at the church and walk up the hill." The clock is still there, next to an old gate. But where is Rose?',
		translation: 'Auf dem ersten Foto steht Rose vor einer großen Uhr. „Entschuldigung, wo ist diese Uhr?", fragt Lukas einen Mann mit Hund. – „Im Park. Geht geradeaus, biegt an der Kirche links ab und geht den Hügel hinauf." Die Uhr ist noch da, neben einem alten Tor. Aber wo ist Rose?',
		words: [['Excuse me', 'Entschuldigung'], ['go straight on', 'geradeaus gehen'], ['turn left', 'links abbiegen'], ['church', 'die Kirche'], ['hill', 'der Hügel'], ['next to', 'neben']],
		next: 'Das nächste Foto macht hungrig. Alfie will es sofort nachbacken.'
	},
	{
		character: 'Lukas, Chloe & Alfie',
		location: 'London, Chloe\'s kitchen',
		scene: 'The second photo shows Rose with a big apple cake. "I\'m hungry," says Alfie. "Let\'s make it!" They have some apples and a lot of sugar, but they haven\'t got any eggs. Lukas goes to the shop and buys six. They bake the cake for an hour. "Is it good?" – "Mmm! Is there any cream?"',
		translation: 'Das zweite Foto zeigt Rose mit einem großen Apfelkuchen. „Ich habe Hunger", sagt Alfie. „Den machen wir!" Sie haben ein paar Äpfel und viel Zucker, aber keine Eier. Lukas geht in den Laden und kauft sechs. Sie backen den Kuchen eine Stunde lang. „Ist er gut?" – „Mmm! Gibt es Sahne?"',
		words: [['hungry', 'hungrig'], ['apple', 'der Apfel'], ['sugar', 'der Zucker'], ['egg', 'das Ei'], ['bake', 'backen'], ['cream', 'die Sahne']],
		next: 'Auf dem dritten Foto ist eine blaue Tür. Wohnt Rose noch dahinter?'
	},
	{
		character: 'Lukas & Chloe',
		location: 'London, a house in Notting Hill',
		scene: 'There is a blue door in the third photo, and today Lukas and Chloe are in front of it. A man opens. "Rose? She doesn\'t live here now. But there\'s an old box under the stairs. Come in!" They walk through the living room. There are some letters in the box, and there is a dark cap.',
		translation: 'Auf dem dritten Foto ist eine blaue Tür, und heute stehen Lukas und Chloe davor. Ein Mann öffnet. „Rose? Sie wohnt jetzt nicht mehr hier. Aber unter der Treppe steht eine alte Kiste. Kommt rein!" Sie gehen durchs Wohnzimmer. In der Kiste liegen ein paar Briefe und eine dunkle Mütze.',
		words: [['door', 'die Tür'], ['box', 'die Kiste'], ['under', 'unter'], ['stairs', 'die Treppe'], ['living room', 'das Wohnzimmer'], ['letter', 'der Brief']],
		next: 'Zu welchem Beruf gehört die dunkle Mütze aus der Kiste?'
	},
	{
		character: 'Lukas, Chloe & Sam',
		location: 'London, a bus garage',
		scene: 'Lukas has the dark cap in his hand. "Is Rose a police officer?" he asks. – "No, that\'s a bus driver\'s cap," says Sam. He is a mechanic and works at the garage. "Can you help us? We want to find her." – "I can\'t, and I have to work now. But ask Mr Bell. He drives the number 11."',
		translation: 'Lukas hat die dunkle Mütze in der Hand. „Ist Rose Polizistin?", fragt er. – „Nein, das ist eine Busfahrermütze", sagt Sam. Er ist Mechaniker und arbeitet im Busdepot. „Können Sie uns helfen? Wir wollen sie finden." – „Ich nicht, und ich muss jetzt arbeiten. Aber fragt Mr Bell. Er fährt die Linie 11."',
		words: [['police officer', 'der Polizist, die Polizistin'], ['bus driver', 'der Busfahrer, die Busfahrerin'], ['mechanic', 'der Mechaniker, die Mechanikerin'], ['work', 'arbeiten'], ['help', 'helfen'], ['have to', 'müssen']],
		next: 'Lukas und Chloe steigen in die Linie 11. Der Fahrer erkennt Rose sofort.'
	},
	{
		character: 'Lukas, Chloe & Mr Bell',
		location: 'London, the number 11 bus',
		scene: 'Lukas and Chloe get on the red bus and show Mr Bell the photos. "That\'s my friend Rose!" he says. "Get off at the next stop and take the Underground to Richmond. Her football club is there." Lukas runs to the door. "Be careful!" says Chloe. Too late: Lukas is on the ground.',
		translation: 'Lukas und Chloe steigen in den roten Bus und zeigen Mr Bell die Fotos. „Das ist meine Freundin Rose!", sagt er. „Steigt an der nächsten Haltestelle aus und nehmt die U-Bahn nach Richmond. Dort ist ihr Fußballverein." Lukas rennt zur Tür. „Sei vorsichtig!", sagt Chloe. Zu spät: Lukas liegt auf dem Boden.',
		words: [['get on', 'einsteigen'], ['get off', 'aussteigen'], ['stop', 'die Haltestelle'], ['take', 'nehmen'], ['Underground', 'die U-Bahn'], ['Be careful!', 'Sei vorsichtig!']],
		next: 'Lukas\' Fuß tut weh. Was sagt die Ärztin dazu?'
	},
	{
		character: 'Lukas & Chloe',
		location: 'London, a doctor\'s surgery',
		scene: '"What\'s the matter?" asks the doctor. – "My foot hurts, and I\'ve got a headache." – "Does your leg hurt, too?" – "No, only my foot." The doctor looks at it and smiles. "It isn\'t broken. Take this medicine, stay at home for three days and don\'t run on buses!"',
		translation: '„Was fehlt Ihnen denn?", fragt die Ärztin. – „Mein Fuß tut weh, und ich habe Kopfschmerzen." – „Tut Ihr Bein auch weh?" – „Nein, nur der Fuß." Die Ärztin sieht ihn sich an und lächelt. „Er ist nicht gebrochen. Nehmen Sie diese Medizin, bleiben Sie drei Tage zu Hause, und rennen Sie nicht im Bus!"',
		words: [['doctor', 'der Arzt, die Ärztin'], ['foot', 'der Fuß'], ['leg', 'das Bein'], ['hurt', 'wehtun'], ['headache', 'die Kopfschmerzen'], ['medicine', 'die Medizin']],
		next: 'Roses Fußballverein braucht dringend noch eine Spielerin. Chloe ahnt nichts Gutes.'
	},
	{
		character: 'Lukas & Chloe',
		location: 'London, a football pitch in Richmond',
		scene: 'Chloe often goes swimming, but she hardly ever plays football. Today she is playing for Rose\'s old club because they need one more player. Lukas is sitting on the grass with his camera. "Does Rose ever come here?" he asks the coach. – "She usually comes on Sundays. She loves watching us, but she never stays when it rains."',
		translation: 'Chloe geht oft schwimmen, aber sie spielt fast nie Fußball. Heute spielt sie für Roses alten Verein, weil dort noch eine Spielerin fehlt. Lukas sitzt mit seiner Kamera im Gras. „Kommt Rose manchmal her?", fragt er den Trainer. – „Meistens kommt sie sonntags. Sie sieht uns sehr gern zu, aber sie bleibt nie, wenn es regnet."',
		words: [['often', 'oft'], ['hardly ever', 'fast nie'], ['usually', 'meistens'], ['player', 'der Spieler, die Spielerin'], ['grass', 'das Gras'], ['coach', 'der Trainer, die Trainerin']],
		next: 'Am Sonntag wollen sie Rose treffen. Aber das Wetter hat andere Pläne.'
	},
	{
		character: 'Lukas & Chloe',
		location: 'London, the path by the Thames',
		scene: 'On Sunday the weather is worse than in Leipzig in November. It is windy, and the rain is getting stronger. "Rose isn\'t coming," says Chloe under her umbrella. "Nobody is as crazy as we are." – "The coach is!" He is running along the river with a wet piece of paper. "This is for you. Rose works at the bus museum every Saturday!"',
		translation: 'Am Sonntag ist das Wetter schlechter als in Leipzig im November. Es ist windig, und der Regen wird stärker. „Rose kommt nicht", sagt Chloe unter ihrem Regenschirm. „Niemand ist so verrückt wie wir." – „Doch, der Trainer!" Er läuft mit einem nassen Zettel am Fluss entlang. „Das ist für euch. Rose arbeitet jeden Samstag im Busmuseum!"',
		words: [['weather', 'das Wetter'], ['worse than', 'schlechter als'], ['windy', 'windig'], ['rain', 'der Regen'], ['umbrella', 'der Regenschirm'], ['wet', 'nass']],
		next: 'Samstag, zehn Uhr, Busmuseum: Auch Alfie will mit, und er bringt etwas mit.'
	},
	{
		character: 'Lukas, Chloe & Alfie',
		location: 'London, Victoria Park',
		scene: '"We\'re going to visit the museum on Saturday," says Lukas. "Would you like to come with us, Alfie?" – "Sure! I\'ll bring a cake." – "Great. Let\'s meet at the bus stop at ten," says Chloe. Lukas is going to give Rose her camera back, and he is a little nervous. "Don\'t worry," says Chloe. "I\'ll do the talking."',
		translation: '„Am Samstag besuchen wir das Museum", sagt Lukas. „Möchtest du mitkommen, Alfie?" – „Klar! Ich bringe einen Kuchen mit." – „Prima. Treffen wir uns um zehn an der Bushaltestelle", sagt Chloe. Lukas will Rose ihre Kamera zurückgeben und ist ein bisschen nervös. „Keine Sorge", sagt Chloe. „Das Reden übernehme ich."',
		words: [['visit', 'besuchen'], ['Would you like to …?', 'Möchtest du …?'], ['bring', 'mitbringen'], ['Let\'s meet', 'Treffen wir uns'], ['nervous', 'nervös'], ['Don\'t worry', 'Keine Sorge']],
		next: 'Im Museum stehen viele rote Busse. Nur eine Person fehlt.'
	},
	{
		character: 'Lukas, Chloe & Alfie',
		location: 'London, a museum in Covent Garden',
		scene: 'The museum is full of old red buses, but Rose isn\'t there. "She\'s on holiday," says the guide. "I think you should write to her. And you shouldn\'t leave yet. That bus on the left was hers!" Lukas sits down in the driver\'s seat. "In my opinion, this museum is brilliant," says Alfie, and he eats Rose\'s cake.',
		translation: 'Das Museum ist voller alter roter Busse, aber Rose ist nicht da. „Sie ist im Urlaub", sagt der Museumsführer. „Ich finde, ihr solltet ihr schreiben. Und ihr solltet noch nicht gehen. Der Bus da links war ihrer!" Lukas setzt sich auf den Fahrersitz. „Meiner Meinung nach ist dieses Museum großartig", sagt Alfie und isst Roses Kuchen.',
		words: [['on holiday', 'im Urlaub'], ['guide', 'der Führer, die Führerin'], ['should', 'sollte'], ['seat', 'der Sitz'], ['in my opinion', 'meiner Meinung nach'], ['brilliant', 'großartig']],
		next: 'Wie schreibt man einer Frau, die man nur von Fotos kennt?'
	},
	{
		character: 'Lukas & Chloe',
		location: 'London, the library in Hackney',
		scene: '"Dear Rose," Lukas writes, "you don\'t know me, but I have your camera." Then he stops because he can\'t find the right words. "Although it\'s polite, it sounds like an email from the bank," says Chloe. So she attaches a photo of the apple cake and clicks on Send. One minute later, Lukas\'s phone rings.',
		translation: '„Liebe Rose", schreibt Lukas, „Sie kennen mich nicht, aber ich habe Ihre Kamera." Dann hört er auf, weil er die richtigen Worte nicht findet. „Es ist zwar höflich, aber es klingt wie eine E-Mail von der Bank", sagt Chloe. Also hängt sie ein Foto vom Apfelkuchen an und klickt auf Senden. Eine Minute später klingelt Lukas\' Telefon.',
		words: [['because', 'weil'], ['although', 'obwohl'], ['polite', 'höflich'], ['attach', 'anhängen'], ['send', 'senden'], ['ring', 'klingeln']],
		next: 'Rose ist am Telefon. Sie hat viel erlebt und eine Einladung für alle.'
	},
	{
		character: 'Lukas, Chloe & Rose',
		location: 'London, Chloe\'s balcony',
		scene: '"I\'ve missed that camera for years!" says Rose on the phone. "Have you ever lost something important, Lukas?" – "Yes, I\'ve already lost my keys twice this month." Rose laughs. She has driven buses, she has travelled to thirty countries, and she has never stopped taking photos. "But I haven\'t seen those pictures yet. Come to tea at Christmas!"',
		translation: '„Diese Kamera fehlt mir seit Jahren!", sagt Rose am Telefon. „Haben Sie schon einmal etwas Wichtiges verloren, Lukas?" – „Ja, ich habe diesen Monat schon zweimal meine Schlüssel verloren." Rose lacht. Sie hat Busse gefahren, sie ist in dreißig Länder gereist, und sie hat nie aufgehört zu fotografieren. „Aber diese Bilder habe ich noch nicht gesehen. Kommt Weihnachten zum Tee!"',
		words: [['ever', 'schon einmal, jemals'], ['already', 'schon'], ['never', 'nie'], ['not … yet', 'noch nicht'], ['lose', 'verlieren'], ['travel', 'reisen']],
		next: 'Tee, Geschenke und ein roter Mantel: Endlich öffnet Rose die Tür.'
	},
	{
		character: 'Lukas, Chloe, Alfie & Rose',
		location: 'London, Rose\'s flat',
		scene: 'It is the twenty-fourth of December. A woman in a red coat opens the door. "Merry Christmas! You must be Lukas." He gives her a present, and she knows what it is before she opens it: her old camera. Nobody speaks. Then Alfie pulls a cracker – bang! – and everybody laughs. "Congratulations," Chloe tells Lukas. "You\'ve found her."',
		translation: 'Es ist der vierundzwanzigste Dezember. Eine Frau in einem roten Mantel öffnet die Tür. „Frohe Weihnachten! Sie müssen Lukas sein." Er gibt ihr ein Geschenk, und sie weiß, was es ist, bevor sie es aufmacht: ihre alte Kamera. Niemand sagt etwas. Dann zieht Alfie an einem Knallbonbon – peng! –, und alle lachen. „Herzlichen Glückwunsch", sagt Chloe zu Lukas. „Du hast sie gefunden."',
		words: [['Merry Christmas', 'Frohe Weihnachten'], ['present', 'das Geschenk'], ['the twenty-fourth', 'der vierundzwanzigste'], ['cracker', 'das Knallbonbon'], ['laugh', 'lachen'], ['Congratulations', 'Herzlichen Glückwunsch']],
		next: 'Rose stellt Lukas auf einem Hügel eine Frage, die alles verändert.'
	},
	{
		character: 'Lukas & Rose',
		location: 'London, Primrose Hill',
		scene: 'It is the coldest morning of the year, but Primrose Hill has the most beautiful view of London. Rose puts the old camera into Lukas\'s hands. "What would you do if you had more time?" – "If I had more time, I would photograph the whole city." – "Then start today. It\'s yours." Now Lukas has a goal.',
		translation: 'Es ist der kälteste Morgen des Jahres, aber Primrose Hill hat die schönste Aussicht auf London. Rose legt Lukas die alte Kamera in die Hände. „Was würdest du tun, wenn du mehr Zeit hättest?" – „Wenn ich mehr Zeit hätte, würde ich die ganze Stadt fotografieren." – „Dann fang heute an. Sie gehört dir." Jetzt hat Lukas ein Ziel.',
		words: [['the coldest', 'der, die, das kälteste'], ['the most beautiful', 'der, die, das schönste'], ['view', 'die Aussicht'], ['photograph', 'fotografieren'], ['whole', 'ganz'], ['goal', 'das Ziel']],
		next: 'Lukas wird zu einem Vorstellungsgespräch eingeladen, und der Aufzug ist kaputt.'
	},
	{
		character: 'Lukas',
		location: 'London, a photo studio in Shoreditch',
		scene: 'Lukas\'s application was sent on Monday, and on Thursday he is invited to an interview. Unfortunately, the lift is being repaired, so he arrives on the sixth floor out of breath. "These pictures were taken with a very old camera," says Ms Okafor, the owner. "Can you use a new one, too?" – "Everything can be learned," says Lukas. He is offered the job before his tea is cold.',
		translation: 'Lukas\' Bewerbung wurde am Montag abgeschickt, und am Donnerstag wird er zu einem Vorstellungsgespräch eingeladen. Leider wird gerade der Aufzug repariert, also kommt er außer Atem im sechsten Stock an. „Diese Bilder wurden mit einer sehr alten Kamera gemacht", sagt Ms Okafor, die Inhaberin. „Können Sie auch mit einer neuen umgehen?" – „Alles kann gelernt werden", sagt Lukas. Die Stelle wird ihm angeboten, bevor sein Tee kalt ist.',
		words: [['application', 'die Bewerbung'], ['interview', 'das Vorstellungsgespräch'], ['lift', 'der Aufzug'], ['repair', 'reparieren'], ['owner', 'der Inhaber, die Inhaberin'], ['offer', 'anbieten']]
	},
	{
		character: 'Lukas & Chloe',
		location: 'London, a beach on the Thames',
		scene: 'The first photos that Lukas takes for the studio show people who collect rubbish on the banks of the Thames. "This is the beach where my grandad learned to swim," says Chloe, whose gloves are already black. A heron, which has watched them for an hour, steps over a plastic bottle. "That\'s the picture!" says Lukas. "The bird that has to live with our rubbish."',
		translation: 'Die ersten Fotos, die Lukas für das Studio macht, zeigen Menschen, die am Ufer der Themse Müll sammeln. „Das ist der Strand, an dem mein Opa schwimmen gelernt hat", sagt Chloe, deren Handschuhe schon schwarz sind. Ein Reiher, der ihnen seit einer Stunde zusieht, steigt über eine Plastikflasche. „Das ist das Bild!", sagt Lukas. „Der Vogel, der mit unserem Müll leben muss."',
		words: [['collect', 'sammeln'], ['rubbish', 'der Müll'], ['bank', 'das Ufer'], ['glove', 'der Handschuh'], ['heron', 'der Reiher'], ['plastic bottle', 'die Plastikflasche']]
	},
	{
		character: 'Lukas, Chloe & Rose',
		location: 'London, a newspaper stand at Waterloo',
		scene: '"Have you seen this?" asks Chloe and holds up the local newspaper. The headline says that Rose is ninety and lives on a bus. "I told the reporter that I was seventy-four!" says Rose. "He asked me whether I missed my bus, and I said that I sometimes dreamed of it." Lukas calls the editor, who apologises. He says that they will print a correction, with one of Lukas\'s photos.',
		translation: '„Habt ihr das gesehen?", fragt Chloe und hält die Lokalzeitung hoch. In der Schlagzeile steht, dass Rose neunzig ist und in einem Bus wohnt. „Ich habe dem Reporter gesagt, dass ich vierundsiebzig bin!", sagt Rose. „Er hat mich gefragt, ob ich meinen Bus vermisse, und ich habe gesagt, dass ich manchmal von ihm träume." Lukas ruft den Redakteur an, der sich entschuldigt. Er sagt, dass sie eine Berichtigung drucken werden, mit einem von Lukas\' Fotos.',
		words: [['local newspaper', 'die Lokalzeitung'], ['headline', 'die Schlagzeile'], ['reporter', 'der Reporter, die Reporterin'], ['editor', 'der Redakteur, die Redakteurin'], ['apologise', 'sich entschuldigen'], ['correction', 'die Berichtigung']]
	},
	{
		character: 'Lukas',
		location: 'London, an evening course in Bloomsbury',
		scene: 'Lukas has joined an evening course to learn more about light. The fees are high, so he has applied for a scholarship. "Avoid using flash," says the lecturer, "and stop taking pictures of your lunch." Lukas takes notes so that he won\'t forget anything. At the end, she gives him back his first assignment. "Keep practising," it says. "You\'re good at waiting for the right moment."',
		translation: 'Lukas besucht einen Abendkurs, um mehr über Licht zu lernen. Die Gebühren sind hoch, deshalb hat er sich um ein Stipendium beworben. „Vermeiden Sie es zu blitzen", sagt die Dozentin, „und hören Sie auf, Ihr Mittagessen zu fotografieren." Lukas macht sich Notizen, damit er nichts vergisst. Am Ende gibt sie ihm seine erste Aufgabe zurück. „Üben Sie weiter", steht darauf. „Sie können gut auf den richtigen Moment warten."',
		words: [['evening course', 'der Abendkurs'], ['fee', 'die Gebühr'], ['scholarship', 'das Stipendium'], ['lecturer', 'der Dozent, die Dozentin'], ['take notes', 'sich Notizen machen'], ['assignment', 'die Aufgabe']]
	},
	{
		character: 'Lukas & Rose',
		location: 'London, an open-air pool in Brixton',
		scene: 'The studio, the evening course, the bird photos: last night Lukas fell asleep on the bus and woke up in the garage. "If I had gone to bed earlier, I wouldn\'t have missed my own class," he says. "I wish I had listened to you." Rose, who swims here every morning, hands him a towel. "Stress doesn\'t disappear by itself," she says. "If only I had known that at your age! Now jump in."',
		translation: 'Das Studio, der Abendkurs, die Vogelfotos: Gestern Abend ist Lukas im Bus eingeschlafen und im Depot aufgewacht. „Wenn ich früher ins Bett gegangen wäre, hätte ich meinen eigenen Kurs nicht verpasst", sagt er. „Ich wünschte, ich hätte auf dich gehört." Rose, die hier jeden Morgen schwimmt, reicht ihm ein Handtuch. „Stress verschwindet nicht von selbst", sagt sie. „Hätte ich das in deinem Alter nur gewusst! Und jetzt spring rein."',
		words: [['fall asleep', 'einschlafen'], ['wake up', 'aufwachen'], ['miss', 'verpassen'], ['towel', 'das Handtuch'], ['stress', 'der Stress'], ['disappear', 'verschwinden']]
	},
	{
		character: 'Lukas, Rose & Mr Bell',
		location: 'London, St Pancras Station',
		scene: 'Rose had travelled to thirty countries, but she had never been to Leipzig. While she and Lukas were waiting for their train, she suddenly went pale. She had left her passport next to the teapot. "We have forty minutes," said Lukas. Then a red double-decker stopped outside. Mr Bell had found the passport, and he had driven faster than his timetable allowed. "Your ticket to Leipzig, madam!"',
		translation: 'Rose war in dreißig Länder gereist, aber sie war noch nie in Leipzig gewesen. Während sie und Lukas auf ihren Zug warteten, wurde sie plötzlich blass. Sie hatte ihren Pass neben der Teekanne liegen lassen. „Wir haben vierzig Minuten", sagte Lukas. Da hielt draußen ein roter Doppeldecker. Mr Bell hatte den Pass gefunden, und er war schneller gefahren, als es sein Fahrplan erlaubte. „Ihre Fahrkarte nach Leipzig, gnädige Frau!"',
		words: [['passport', 'der Pass'], ['suddenly', 'plötzlich'], ['pale', 'blass'], ['teapot', 'die Teekanne'], ['double-decker', 'der Doppeldecker'], ['timetable', 'der Fahrplan']]
	},
	{
		character: 'Lukas & Rose',
		location: 'London, a computer lab at King\'s Cross',
		scene: 'Although the new scanner is very fast, it can\'t read Rose\'s oldest pictures. "This file is damaged," says the computer, even though there is no file yet. Despite three updates, the screen stays black. "May I?" asks Rose. In spite of all the warning signs, she opens the scanner and wipes the dust off the glass. Two thousand photos of London appear on the screen.',
		translation: 'Obwohl der neue Scanner sehr schnell ist, kann er Roses älteste Bilder nicht lesen. „Diese Datei ist beschädigt", sagt der Computer, obwohl es noch gar keine Datei gibt. Trotz dreier Updates bleibt der Bildschirm schwarz. „Darf ich?", fragt Rose. Trotz aller Warnschilder öffnet sie den Scanner und wischt den Staub vom Glas. Auf dem Bildschirm erscheinen zweitausend Fotos von London.',
		words: [['scanner', 'der Scanner'], ['file', 'die Datei'], ['damaged', 'beschädigt'], ['screen', 'der Bildschirm'], ['dust', 'der Staub'], ['appear', 'erscheinen']]
	},
	{
		character: 'Lukas, Chloe & Rose',
		location: 'London, Hackney Town Hall',
		scene: 'The council has announced that it wants to sell the old bus garage. At the public meeting, Rose asks for the microphone. "From my point of view, a city needs more than offices," she says. "Our volunteers could turn the garage into a place for everybody." A politician replies that there is no money. Then the citizens stand up, one after the other, and say that they will help. The vote is at nine.',
		translation: 'Der Stadtrat hat angekündigt, dass er das alte Busdepot verkaufen will. Bei der Bürgerversammlung bittet Rose um das Mikrofon. „Aus meiner Sicht braucht eine Stadt mehr als Büros", sagt sie. „Unsere Freiwilligen könnten aus dem Depot einen Ort für alle machen." Ein Politiker antwortet, dass es kein Geld gebe. Da stehen die Bürger auf, einer nach dem anderen, und sagen, dass sie helfen werden. Um neun ist die Abstimmung.',
		words: [['council', 'der Stadtrat'], ['announce', 'ankündigen'], ['from my point of view', 'aus meiner Sicht'], ['volunteer', 'der Freiwillige, die Freiwillige'], ['citizen', 'der Bürger, die Bürgerin'], ['vote', 'die Abstimmung']]
	},
	{
		character: 'Lukas, Chloe & Rose',
		location: 'London, the old bus garage',
		scene: 'The garage has been saved, and tonight it opens with an exhibition. Between two lovely big old red buses hang Rose\'s photographs. Next to each of them hangs the same place today, seen by Lukas. "A moving piece of work," a critic writes in her notebook. "What impressed me most was the heron." Then she turns to Rose. "And which work are you proudest of?" Rose points at the young man from Leipzig. "That one."',
		translation: 'Das Depot ist gerettet, und heute Abend wird es mit einer Ausstellung eröffnet. Zwischen zwei wunderschönen großen alten roten Bussen hängen Roses Fotografien. Neben jeder hängt derselbe Ort heute, gesehen von Lukas. „Ein bewegendes Werk", schreibt eine Kritikerin in ihr Notizbuch. „Am meisten hat mich der Reiher beeindruckt." Dann wendet sie sich an Rose. „Und auf welches Werk sind Sie am stolzesten?" Rose zeigt auf den jungen Mann aus Leipzig. „Auf das da."',
		words: [['exhibition', 'die Ausstellung'], ['photograph', 'die Fotografie'], ['moving', 'bewegend'], ['critic', 'der Kritiker, die Kritikerin'], ['impress', 'beeindrucken'], ['proud', 'stolz']]
	},
	{
		character: 'Lukas & Chloe',
		location: 'London, Paddington Station',
		scene: 'A year has passed since Lukas arrived at Paddington. If he hadn\'t bought an old camera for twelve pounds, he would never have met Rose. Today he is the one who is holding the sign, because Chloe\'s family is expecting a new guest. A tired girl with a suitcase stops in front of him. "Hello, are you … Chloe?" – "Not quite," he says and laughs. "I\'m Lukas. Welcome to London! Have you got twelve pounds?"',
		translation: 'Ein Jahr ist vergangen, seit Lukas in Paddington ankam. Wenn er nicht für zwölf Pfund eine alte Kamera gekauft hätte, hätte er Rose nie kennengelernt. Heute ist er derjenige, der das Schild hält, denn Chloes Familie erwartet einen neuen Gast. Ein müdes Mädchen mit einem Koffer bleibt vor ihm stehen. „Hallo, bist du … Chloe?" – „Nicht ganz", sagt er und lacht. „Ich bin Lukas. Willkommen in London! Hast du zwölf Pfund?"',
		words: [['pass', 'vergehen'], ['sign', 'das Schild'], ['expect', 'erwarten'], ['guest', 'der Gast'], ['suitcase', 'der Koffer'], ['not quite', 'nicht ganz']]
	}
]);
