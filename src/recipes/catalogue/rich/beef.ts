import { dinner } from './dinner';

/** Beef and lamb. */
export const beefDinners = [
  dinner('sukade-rode-wijn-puree', {
    category: 'Vlees',
    method: 'Stoofpan',
    time: [30, 120],
    name: [
      'Sukade in rode wijn met aardappelpuree',
      'Beef braised in red wine with mashed potatoes',
    ],
    about: [
      'Draadjesvlees dat uit elkaar valt, in een volle saus van wijn en champignons, met smeuïge puree.',
      'Beef that falls apart in a rich sauce of wine and mushrooms, with smooth mash.',
    ],
    ingredients: {
      stewbeef: 350,
      onion: 150,
      carrot: 150,
      mushroom: 200,
      garlic: 2,
      tomatopuree: 30,
      flour: 10,
      redwine: 150,
      stock: 300,
      rosemary: 1,
      butter: 15,
      potato: 500,
      milk: 75,
      mustard: 10,
    },
    steps: [
      [
        'Haal het vlees uit de koelkast, dep het droog en snijd het in stukken van 4 cm. Snipper de ui, snijd de wortel in dikke plakken, halveer de champignons en hak de knoflook.',
        'Take the beef out of the refrigerator, pat it dry and cut it into 4 cm pieces. Chop the onion, cut the carrot into thick slices, halve the mushrooms and chop the garlic.',
      ],
      [
        'Laat de boter uitbruisen in een zware pan op hoog vuur. Bak het vlees in twee porties rondom donkerbruin, 3–4 minuten per portie, en leg het op een bord. Fruit de ui en de wortel 5 minuten in hetzelfde vet. Roer de knoflook, tomatenpuree en meel er 1 minuut door.',
        'Melt the butter in a heavy pan over high heat until it stops foaming. Fry the beef in two batches until dark brown all over, 3–4 minutes per batch, and set it aside on a plate. Cook the onion and carrot in the same fat for 5 minutes. Stir in the garlic, tomato purée and flour for 1 minute.',
      ],
      [
        'Schenk de wijn erbij en schraap de bruine aanbaksels los. Voeg het vlees, de bouillon en de rozemarijn toe en laat met het deksel schuin op de pan 2 uur heel zacht stoven. Doe de champignons er het laatste half uur bij. Het vlees is klaar als je het met een vork uit elkaar trekt.',
        'Pour in the wine and scrape up the brown bits from the bottom. Add the beef, stock and rosemary, set the lid ajar and let it simmer very gently for 2 hours. Add the mushrooms for the last half hour. The beef is done when a fork pulls it apart.',
      ],
      [
        'Schil de aardappelen een half uur voor het eten en kook ze in 20 minuten gaar. Giet ze af, laat ze even droogstomen en stamp ze met de warme melk en de mosterd tot een gladde puree. Breng alles op smaak met peper en een beetje zout en schep de stoof erover.',
        'Half an hour before eating, peel the potatoes and boil them for 20 minutes until tender. Drain, let them steam dry for a moment and mash them with the warm milk and the mustard until smooth. Season everything with pepper and a little salt and spoon the stew over the mash.',
      ],
    ],
    tip: [
      'Stoofvlees wordt lekkerder als het een nacht staat. Koel het snel terug, bewaar het afgedekt in de koelkast en warm het de volgende dag goed door.',
      'A stew tastes even better the next day. Cool it quickly, keep it covered in the refrigerator and reheat it until it is piping hot.',
    ],
  }),

  dinner('hachee-appel-puree', {
    category: 'Vlees',
    method: 'Stoofpan',
    time: [25, 120],
    name: ['Hachee met appel en aardappelpuree', 'Dutch beef and onion stew with apple'],
    about: [
      'Ouderwetse hachee met een berg uien, zachtzuur van appel en mosterd.',
      'Old-fashioned stew with a mountain of onions, gently sharp with apple and mustard.',
    ],
    ingredients: {
      stewbeef: 350,
      onion: 400,
      butter: 20,
      flour: 15,
      stock: 350,
      apple: 150,
      mustard: 15,
      potato: 500,
      milk: 75,
      greenbean: 250,
    },
    steps: [
      [
        'Snijd het vlees in blokken van 3 cm en dep ze droog. Snijd de uien in ringen. Bak het vlees in de helft van de boter op hoog vuur 6–8 minuten, tot het rondom donkerbruin is.',
        'Cut the beef into 3 cm cubes and pat them dry. Slice the onions into rings. Brown the beef in half the butter over high heat for 6–8 minutes, until dark all over.',
      ],
      [
        'Doe de uien erbij en bak ze 10 minuten mee op middelhoog vuur. Roer het meel er 1 minuut door, schenk de bouillon erbij en schraap de bodem los. Laat met het deksel op de pan 2 uur heel zacht stoven.',
        'Add the onions and fry over medium heat for 10 minutes. Stir in the flour for 1 minute, pour in the stock and scrape the bottom clean. Cover and braise very gently for 2 hours.',
      ],
      [
        'Roer een half uur voor het einde de appel in blokjes en de mosterd erdoor. Kook intussen de geschilde aardappelen 20 minuten en de sperziebonen 8 minuten.',
        'Half an hour before the end stir in the diced apple and the mustard. Meanwhile boil the peeled potatoes for 20 minutes and the green beans for 8 minutes.',
      ],
      [
        'Stamp de aardappelen met de warme melk en de rest van de boter. De hachee is klaar als het vlees in draadjes uit elkaar valt. Breng alles op smaak met peper en serveer met de boontjes.',
        'Mash the potatoes with the warm milk and the rest of the butter. The stew is ready when the beef falls apart in threads. Season everything with pepper and serve with the beans.',
      ],
    ],
    tip: [
      'Is de hachee te dun? Laat hem het laatste kwartier zonder deksel stoven.',
      'Is the stew too thin? Let it simmer without the lid for the last quarter of an hour.',
    ],
  }),

  dinner('biefstuk-pepersaus-krieltjes', {
    category: 'Vlees',
    method: 'Oven & pan',
    time: [25, 25],
    name: ['Biefstuk met peperroomsaus', 'Steak with peppercorn cream sauce'],
    about: [
      'Rosé biefstuk met een snelle saus uit dezelfde pan en aardappeltjes uit de oven.',
      'Pink steak with a quick sauce from the same pan and potatoes from the oven.',
    ],
    ingredients: {
      potato: 500,
      rosemary: 1,
      oliveoil: 10,
      broccoli: 300,
      steak: 300,
      butter: 15,
      stock: 100,
      cream: 60,
      mustard: 5,
    },
    steps: [
      [
        'Verwarm de oven voor op 210 °C en haal de biefstuk uit de koelkast. Was de aardappelen, snijd ze met schil in parten en schep ze om met de olie, rozemarijn en een snufje zout. Rooster ze 30–35 minuten en schep ze halverwege om.',
        'Preheat the oven to 210°C and take the steak out of the refrigerator. Wash the potatoes, cut them, skin on, into wedges and toss them with the oil, rosemary and a pinch of salt. Roast for 30–35 minutes, turning halfway.',
      ],
      [
        'Begin aan het vlees als de aardappelen ruim halverwege zijn. Dep het droog, bestrooi het met zout en veel grofgemalen peper en bak het in de hete boter 2–3 minuten per kant voor rosé. Voor jonge kinderen en zwangere vrouwen bak je het vlees door en door gaar.',
        'Start on the meat when the potatoes are well past halfway. Pat it dry, season it with salt and plenty of coarsely ground pepper and fry it in the hot butter for 2–3 minutes on each side for a pink middle. For young children and pregnant women cook the meat right through.',
      ],
      [
        'Laat het vlees onder folie 5 minuten rusten. Stoom intussen de broccoliroosjes in een bodempje water 5 minuten, tot de punt van een mes er net in glijdt.',
        'Let the meat rest under foil for 5 minutes. Meanwhile steam the broccoli florets in a little water for 5 minutes, until the tip of a knife just slides in.',
      ],
      [
        'Schenk de bouillon in de pan, roer het aanbaksel los en laat 2 minuten inkoken. Roer de room en mosterd erdoor, met het vleessap van het bord. Serveer de saus bij de biefstuk, aardappelen en broccoli.',
        'Pour the stock into the pan, stir up the brown bits and reduce for 2 minutes. Stir in the cream and mustard, with the juices from the plate. Serve the sauce with the steak, potatoes and broccoli.',
      ],
    ],
    tip: [
      'Druk op het vlees: geeft het mee als je wang, dan is het rood; als je kin, dan is het rosé; als je voorhoofd, dan is het doorbakken.',
      'Press the meat: if it feels like your cheek it is rare, like your chin it is medium, like your forehead it is well done.',
    ],
  }),

  dinner('ribeye-kruidensaus-friet', {
    category: 'Vlees',
    method: 'Oven & pan',
    time: [25, 30],
    name: ['Ribeye met groene kruidensaus', 'Ribeye with green herb sauce'],
    about: [
      'Sappige ribeye met een frisse saus van peterselie en citroen, en friet van zoete aardappel.',
      'Juicy ribeye with a fresh parsley and lemon sauce, and sweet potato fries.',
    ],
    ingredients: {
      sweetpotato: 500,
      cornstarch: 10,
      oliveoil: 35,
      parsley: 20,
      garlic: 1,
      capers: 10,
      lemon: 15,
      ribeye: 300,
      tomato: 250,
    },
    steps: [
      [
        'Verwarm de oven voor op 220 °C en haal het vlees uit de koelkast. Schil de zoete aardappel, snijd hem in frieten van 1 cm en schep ze om met de maizena en daarna met een derde van de olie. Bak ze uitgespreid op een bakplaat 25–30 minuten en keer ze halverwege.',
        'Preheat the oven to 220°C and take the meat out of the refrigerator. Peel the sweet potato, cut it into 1 cm fries and toss them with the cornflour and then with a third of the oil. Bake them, well spread out on a tray, for 25–30 minutes, turning halfway.',
      ],
      [
        'Hak de peterselie, knoflook en kappertjes heel fijn. Roer ze met het citroensap en de helft van de overige olie tot een saus.',
        'Chop the parsley, garlic and capers very finely. Stir them with the lemon juice and half the remaining oil to make a sauce.',
      ],
      [
        'Begin aan het vlees als de friet bijna klaar is. Bestrooi het met peper en zout, bak het in de rest van de olie op hoog vuur 3 minuten per kant en laat het 5 minuten rusten. Voor jonge kinderen en zwangere vrouwen bak je het vlees door en door gaar.',
        'Start on the meat when the fries are nearly done. Season it with pepper and salt, fry it in the rest of the oil over high heat for 3 minutes on each side and let it rest for 5 minutes. For young children and pregnant women cook the meat right through.',
      ],
      [
        'Snijd de tomaten in plakken en het vlees dwars op de draad in repen. Schep de kruidensaus erover, bestrooi de friet met een snufje zout en zet hem erbij.',
        'Slice the tomatoes and cut the meat into strips across the grain. Spoon over the herb sauce, sprinkle the fries with a pinch of salt and serve them alongside.',
      ],
    ],
    tip: [
      'De saus is ook goed bij vis en gekookte aardappelen en blijft 2 dagen fris in de koelkast.',
      'The sauce is also good with fish and boiled potatoes and stays fresh for 2 days in the refrigerator.',
    ],
  }),

  dinner('entrecote-mosterd-boontjes', {
    category: 'Vlees',
    method: 'Pan',
    time: [35, 0],
    name: ['Entrecote met mosterdsaus en boontjes', 'Sirloin steak with mustard sauce and beans'],
    about: [
      'Een bistrobord: gebakken entrecote, krokante aardappelblokjes en sperziebonen.',
      'A bistro plate: fried sirloin, crisp potato cubes and green beans.',
    ],
    ingredients: {
      potato: 450,
      greenbean: 300,
      oliveoil: 20,
      onion: 50,
      entrecote: 300,
      butter: 15,
      cremefraiche: 50,
      mustard: 15,
      chives: 5,
    },
    steps: [
      [
        'Schil de aardappelen, snijd ze in blokjes van 1,5 cm en kook ze 6 minuten. Giet ze af en laat ze uitdampen.',
        'Peel the potatoes, cut them into 1.5 cm cubes and boil them for 6 minutes. Drain and let them steam dry.',
      ],
      [
        'Bak de aardappelblokjes in de olie op middelhoog vuur 12–15 minuten en schud ze af en toe om, tot ze rondom knapperig zijn. Bestrooi ze met zout. Zet halverwege de sperziebonen op in een tweede pan en kook ze 7 minuten.',
        'Fry the potato cubes in the oil over medium heat for 12–15 minutes, shaking now and then, until crisp all over. Sprinkle with salt. Halfway through put the green beans on in a second pan and boil them for 7 minutes.',
      ],
      [
        'Bestrooi het vlees met peper en zout en bak het intussen in de boter op hoog vuur 2–3 minuten per kant. Laat het 5 minuten rusten. Voor jonge kinderen en zwangere vrouwen bak je het vlees door en door gaar.',
        'Meanwhile season the meat with pepper and salt and fry it in the butter over high heat for 2–3 minutes on each side. Let it rest for 5 minutes. For young children and pregnant women cook the meat right through.',
      ],
      [
        'Fruit de gesnipperde ui 2 minuten in de vleespan. Roer de crème fraîche, mosterd en een scheut water erdoor tot een saus. Snijd het vlees in plakken en serveer met de saus, boontjes, aardappelen en bieslook.',
        'Cook the chopped onion in the steak pan for 2 minutes. Stir in the crème fraîche, mustard and a splash of water to make a sauce. Slice the meat and serve with the sauce, beans, potatoes and chives.',
      ],
    ],
    tip: [
      'Snijd het vetrandje van de entrecote op twee plekken in, dan trekt het vlees niet krom.',
      'Cut through the rim of fat in two places to stop the steak from curling up.',
    ],
  }),

  dinner('biefstuk-noedels-sesam', {
    category: 'Vlees',
    method: 'Wok',
    time: [25, 0],
    name: ['Biefstuknoedels met sesam en gember', 'Beef noodles with sesame and ginger'],
    about: [
      'Reepjes biefstuk en knapperige groenten door sobanoedels, hartig van soja en een beetje pittig.',
      'Strips of steak and crisp vegetables with soba noodles, savoury with soy and a little spicy.',
    ],
    ingredients: {
      steak: 250,
      soysauce: 25,
      honey: 10,
      sambal: 5,
      soba: 140,
      carrot: 150,
      pepper: 150,
      spinach: 100,
      ginger: 15,
      garlic: 2,
      oliveoil: 15,
      sesame: 10,
    },
    steps: [
      [
        'Snijd de biefstuk dwars op de draad in dunne reepjes. Roer de sojasaus, honing en sambal door elkaar en schep er een derde van door het vlees.',
        'Cut the steak across the grain into thin strips. Mix the soy sauce, honey and sambal and toss a third of it with the meat.',
      ],
      [
        'Kook de noedels volgens de verpakking en spoel ze koud. Snijd de wortel en paprika in dunne repen, rasp de gember en hak de knoflook.',
        'Cook the noodles according to the packet and rinse them cold. Cut the carrot and pepper into thin strips, grate the ginger and chop the garlic.',
      ],
      [
        'Verhit de helft van de olie in een wok tot hij trilt van de hitte. Roerbak het vlees in twee porties 1–2 minuten, tot het nergens meer roze is, en schep het eruit. Roerbak de wortel en paprika in de rest van de olie 3 minuten en de gember en knoflook nog 1 minuut.',
        'Heat half the oil in a wok until it shimmers. Stir-fry the meat in two batches for 1–2 minutes, until no pink is left, and lift it out. Stir-fry the carrot and pepper in the rest of the oil for 3 minutes, and the ginger and garlic for 1 more minute.',
      ],
      [
        'Schep de noedels, spinazie en de rest van de saus erdoor en laat de spinazie 1 minuut slinken. Meng het vlees erdoor en strooi het sesamzaad erover.',
        'Toss in the noodles, spinach and the rest of the sauce and let the spinach wilt for 1 minute. Fold in the meat and scatter over the sesame seeds.',
      ],
    ],
    tip: [
      'Leg de biefstuk een half uur in de vriezer: dan snijd je hem veel makkelijker flinterdun.',
      'Put the steak in the freezer for half an hour: it is much easier to slice wafer-thin.',
    ],
  }),

  dinner('rundvlees-broccoli-wok', {
    category: 'Vlees',
    method: 'Wok',
    time: [25, 0],
    name: ['Rundvlees met broccoli uit de wok', 'Stir-fried beef with broccoli'],
    about: [
      'Mals rundvlees in een glanzende saus die aan de broccoli blijft hangen.',
      'Tender beef in a glossy sauce that clings to the broccoli.',
    ],
    ingredients: {
      whiterice: 140,
      steak: 260,
      cornstarch: 10,
      soysauce: 25,
      stock: 100,
      honey: 10,
      broccoli: 350,
      onion: 100,
      ginger: 10,
      garlic: 2,
      oliveoil: 15,
    },
    steps: [
      [
        'Zet de rijst op volgens de verpakking. Snijd het vlees in dunne reepjes en meng het met de helft van de maizena en een scheutje van de sojasaus.',
        'Start cooking the rice according to the packet. Cut the meat into thin strips and mix them with half the cornflour and a splash of the soy sauce.',
      ],
      [
        'Roer de rest van de maizena en sojasaus met de bouillon en honing glad. Verdeel de broccoli in kleine roosjes, snijd de ui in parten, rasp de gember en hak de knoflook.',
        'Stir the rest of the cornflour and soy sauce with the stock and honey until smooth. Cut the broccoli into small florets and the onion into wedges, grate the ginger and chop the garlic.',
      ],
      [
        'Roerbak het vlees in de helft van de olie op hoog vuur 2 minuten, tot het nergens meer roze is, en schep het eruit. Roerbak de broccoli en ui in de rest van de olie 3 minuten, doe er een scheutje water bij en stoom ze met een deksel erop 3 minuten.',
        'Stir-fry the meat in half the oil over high heat for 2 minutes, until no pink is left, and lift it out. Stir-fry the broccoli and onion in the rest of the oil for 3 minutes, add a splash of water, cover and steam for 3 minutes.',
      ],
      [
        'Bak de gember en knoflook 30 seconden mee. Schenk de saus erbij, laat hem 1 minuut binden en schep het vlees erdoor. Serveer met de rijst.',
        'Add the ginger and garlic and fry for 30 seconds. Pour in the sauce, let it thicken for 1 minute and fold in the meat. Serve with the rice.',
      ],
    ],
    tip: [
      'Een overvolle wok kookt in plaats van bakt. Doe het vlees in twee porties als je pan klein is.',
      'An overcrowded wok boils instead of frying. Cook the meat in two batches if your pan is small.',
    ],
  }),

  dinner('lasagne-gehakt-spinazie', {
    category: 'Vlees',
    method: 'Pan & oven',
    time: [35, 40],
    name: ['Lasagne met gehakt en spinazie', 'Lasagne with mince and spinach'],
    about: [
      'Laagjes pasta, kruidige vleessaus en spinazie onder een bubbelende korst.',
      'Layers of pasta, rich meat sauce and spinach under a bubbling crust.',
    ],
    ingredients: {
      beef: 250,
      onion: 100,
      carrot: 100,
      garlic: 2,
      oliveoil: 10,
      tomatocan: 400,
      oregano: 2,
      butter: 20,
      flour: 20,
      milk: 250,
      spinach: 200,
      pasta: 120,
      mozzarella: 80,
    },
    steps: [
      [
        'Verwarm de oven voor op 190 °C. Snipper de ui, snijd de wortel heel klein en hak de knoflook. Bak het gehakt in de olie op hoog vuur 6–7 minuten, tot het rul is en nergens meer roze, en bak de groenten 5 minuten mee.',
        'Preheat the oven to 190°C. Chop the onion, dice the carrot very small and chop the garlic. Fry the mince in the oil over high heat for 6–7 minutes, until crumbly with no pink left, then add the vegetables and fry for 5 minutes.',
      ],
      [
        'Doe de tomatenblokjes, de oregano en een half kopje water erbij en laat 10 minuten pruttelen. Breng op smaak met peper en zout; de saus mag vochtig zijn, want de pasta neemt vocht op.',
        'Add the chopped tomatoes, oregano and half a cup of water and simmer for 10 minutes. Season with pepper and salt; the sauce may be wet, as the pasta soaks up liquid.',
      ],
      [
        'Smelt intussen de boter, roer het meel er 1 minuut door en voeg al roerend de melk toe. Laat 3 minuten zacht koken tot een gladde saus en laat de gewassen spinazie erin slinken.',
        'Meanwhile melt the butter, stir in the flour for 1 minute and add the milk, stirring all the time. Let it cook gently for 3 minutes to a smooth sauce and wilt the washed spinach in it.',
      ],
      [
        'Neem lasagnebladen als pasta. Maak in een ovenschaal drie lagen van vleessaus, pasta en spinaziesaus en leg de mozzarella erop. Bak 30–35 minuten, tot een mes door alle lagen glijdt, en laat 5 minuten staan.',
        'Use lasagne sheets as the pasta. In an ovenproof dish make three layers of meat sauce, pasta and spinach sauce and top with the mozzarella. Bake for 30–35 minutes, until a knife slides through all the layers, and let it stand for 5 minutes.',
      ],
    ],
    tip: [
      'Je kunt de lasagne een dag eerder opbouwen. Bak hem vanuit de koelkast 10 minuten langer.',
      'You can assemble the lasagne a day ahead. Straight from the refrigerator, bake it 10 minutes longer.',
    ],
  }),

  dinner('bolognese-rode-wijn', {
    category: 'Vlees',
    method: 'Pan',
    time: [25, 35],
    name: ['Bolognese met rode wijn en spek', 'Bolognese with red wine and bacon'],
    about: [
      'Een saus met geduld: spek, wijn en een scheut melk maken hem rond en vol.',
      'A sauce with patience: bacon, wine and a splash of milk make it round and full.',
    ],
    ingredients: {
      bacon: 30,
      onion: 100,
      carrot: 100,
      garlic: 2,
      beef: 250,
      tomatopuree: 30,
      redwine: 100,
      tomatocan: 400,
      milk: 50,
      pasta: 170,
      parmesan: 20,
    },
    steps: [
      [
        'Snijd het spek in reepjes en bak het in een ruime pan op middelhoog vuur 4 minuten. Bak de gesnipperde ui, de fijngesneden wortel en de gehakte knoflook 6 minuten mee in het spekvet.',
        'Cut the bacon into strips and fry it in a wide pan over medium heat for 4 minutes. Fry the chopped onion, finely diced carrot and chopped garlic in the bacon fat for 6 minutes.',
      ],
      [
        'Zet het vuur hoog en bak het gehakt 6–7 minuten, tot het bruin is en nergens meer roze. Roer de tomatenpuree er 1 minuut door en laat de wijn 2 minuten inkoken.',
        'Turn up the heat and fry the mince for 6–7 minutes, until brown with no pink left. Stir in the tomato purée for 1 minute and let the wine reduce for 2 minutes.',
      ],
      [
        'Schenk de tomatenblokjes en de melk erbij en laat met het deksel schuin op de pan 35 minuten heel zacht pruttelen. Kook de pasta in de laatste minuten beetgaar en bewaar een kopje kookwater.',
        'Pour in the chopped tomatoes and the milk, set the lid ajar and simmer very gently for 35 minutes. Cook the pasta until al dente in the last few minutes and keep a cup of the cooking water.',
      ],
      [
        'Proef de saus; vaak is alleen peper nodig. Schep de pasta erdoor met een scheutje kookwater en rasp de Parmezaanse kaas erover.',
        'Taste the sauce; often it only needs pepper. Fold in the pasta with a splash of the cooking water and grate over the Parmesan.',
      ],
    ],
    tip: [
      'Maak de saus in het dubbele en vries de helft in: hij blijft 3 maanden goed.',
      'Make double the sauce and freeze half: it keeps for 3 months.',
    ],
  }),

  dinner('chili-con-carne-zure-room', {
    category: 'Vlees',
    method: 'Pan',
    time: [25, 30],
    name: ['Chili con carne met zure room', 'Chilli con carne with soured cream'],
    about: [
      'Warme chili met kaneel op de achtergrond, koele zure room en een kneep limoen.',
      'Warming chilli with a hint of cinnamon, cool soured cream and a squeeze of lime.',
    ],
    ingredients: {
      onion: 100,
      pepper: 150,
      garlic: 2,
      oliveoil: 10,
      beef: 250,
      cumin: 4,
      paprika: 4,
      cinnamon: 1,
      tomatocan: 400,
      sambal: 5,
      kidney: 240,
      whiterice: 120,
      sourcream: 50,
      lime: 10,
    },
    steps: [
      [
        'Snipper de ui, snijd de paprika in blokjes en hak de knoflook. Bak het gehakt in de olie op hoog vuur 7 minuten, tot het donkerbruin is en nergens meer roze.',
        'Chop the onion, dice the pepper and chop the garlic. Fry the mince in the oil over high heat for 7 minutes, until dark brown with no pink left.',
      ],
      [
        'Bak de ui en paprika 5 minuten mee. Roer de knoflook, komijn, het paprikapoeder en de kaneel er op laag vuur 1 minuut door.',
        'Add the onion and pepper and fry for 5 minutes. Stir in the garlic, cumin, paprika and cinnamon over low heat for 1 minute.',
      ],
      [
        'Doe de tomatenblokjes, sambal en een kopje water erbij en laat 25 minuten zacht pruttelen. Warm de afgespoelde bonen de laatste 5 minuten mee. Kook intussen de rijst volgens de verpakking.',
        'Add the chopped tomatoes, sambal and a cup of water and simmer gently for 25 minutes. Add the rinsed beans for the last 5 minutes. Meanwhile cook the rice according to the packet.',
      ],
      [
        'Maak de chili af met het limoensap en een snufje zout. Schep hem op de rijst, met de zure room erbovenop.',
        'Finish the chilli with the lime juice and a pinch of salt. Spoon it over the rice and top with the soured cream.',
      ],
    ],
    tip: [
      'Kook je ook voor kinderen? Zet de sambal op tafel in plaats van in de pan.',
      'Cooking for children too? Put the sambal on the table instead of in the pan.',
    ],
  }),

  dinner('hamburger-cheddar-friet', {
    category: 'Vlees',
    method: 'Oven & pan',
    time: [30, 25],
    name: ['Hamburger met cheddar en ovenfriet', 'Cheeseburger with oven fries'],
    about: [
      'Een dunne burger met krokante randjes, gesmolten cheddar en friet uit de oven.',
      'A thin burger with crisp edges, melted cheddar and fries from the oven.',
    ],
    ingredients: {
      potato: 500,
      oliveoil: 15,
      beef: 260,
      cheddar: 40,
      bun: 2,
      tomato: 150,
      onion: 50,
      cucumber: 100,
      ketchup: 20,
      mayonnaise: 15,
      mustard: 5,
    },
    steps: [
      [
        'Verwarm de oven voor op 220 °C. Snijd de geschilde aardappelen in frieten van 1 cm, spoel ze af en dep ze droog. Schep ze op een bakplaat om met de olie en bak ze 30–35 minuten. Keer ze halverwege en zout ze pas als ze klaar zijn.',
        'Preheat the oven to 220°C. Cut the peeled potatoes into 1 cm fries, rinse them and pat them dry. Toss them with the oil on a baking tray and bake for 30–35 minutes. Turn them halfway and only salt them when they are done.',
      ],
      [
        'Roer de ketchup, mayonaise en mosterd tot een saus. Snijd de tomaat en komkommer in plakken en de ui in dunne ringen.',
        'Stir the ketchup, mayonnaise and mustard into a sauce. Slice the tomato and cucumber and cut the onion into thin rings.',
      ],
      [
        'Vorm van het gehakt een platte burger per portie, breder dan het broodje, bestrooi ze met peper en zout en was je handen. Bak de burgers in een hete, droge koekenpan 4–5 minuten per kant, tot ze vanbinnen niet meer roze zijn. Leg de laatste minuut de cheddar erop.',
        'Shape the mince into one flat patty per portion, wider than the rolls, season them with pepper and salt and wash your hands. Fry the patties in a hot, dry frying pan for 4–5 minutes on each side, until no longer pink inside. Lay the cheddar on top for the last minute.',
      ],
      [
        'Rooster de opengesneden broodjes kort in het bakvet. Bestrijk ze met de saus en beleg ze met de burger en groenten. Serveer met de friet.',
        'Toast the split rolls briefly in the pan fat. Spread them with the sauce and fill with the burger and vegetables. Serve with the fries.',
      ],
    ],
    tip: [
      'Kneed het gehakt niet: hoe losser je het samendrukt, hoe malser de burger.',
      'Do not knead the mince: the more loosely you press it together, the more tender the burger.',
    ],
  }),

  dinner('gehaktballen-jus-puree', {
    category: 'Vlees',
    method: 'Pan',
    time: [30, 20],
    name: ['Gehaktballen in jus met wortelpuree', 'Meatballs in gravy with carrot mash'],
    about: [
      'Hollandse gehaktballen die zachtjes garen in hun eigen jus, met een zoete puree.',
      'Dutch meatballs that cook gently in their own gravy, with a sweet mash.',
    ],
    ingredients: {
      bread: 35,
      milk: 60,
      beef: 260,
      egg: 1,
      mustard: 10,
      butter: 25,
      onion: 100,
      stock: 250,
      potato: 400,
      carrot: 300,
      greenbean: 200,
    },
    steps: [
      [
        'Week het brood 5 minuten in de helft van de melk en knijp het uit. Kneed het kort door het gehakt met het ei, de mosterd, peper en een snufje zout. Draai er met natte handen 2 ballen per portie van en was je handen.',
        'Soak the bread in half the milk for 5 minutes and squeeze it out. Mix it briefly into the mince with the egg, mustard, pepper and a pinch of salt. Shape into 2 balls per portion with wet hands, then wash your hands.',
      ],
      [
        'Bak de ballen in het grootste deel van de boter op middelhoog vuur 8 minuten rondom bruin. Bak de ui in ringen 3 minuten mee, schenk de bouillon erbij en laat met het deksel op de pan 20 minuten zacht garen. Keer de ballen halverwege. Ze zijn gaar als ze vanbinnen niet meer roze zijn.',
        'Brown the meatballs all over in most of the butter over medium heat for 8 minutes. Add the sliced onion and fry for 3 minutes, pour in the stock, cover and simmer gently for 20 minutes, turning the meatballs halfway. They are done when they are no longer pink inside.',
      ],
      [
        'Kook intussen de geschilde aardappelen en wortel in stukken 20 minuten en de sperziebonen 8 minuten.',
        'Meanwhile boil the peeled and chopped potatoes and carrot for 20 minutes and the green beans for 8 minutes.',
      ],
      [
        'Stamp de aardappelen en wortel met de rest van de melk en boter. Breng op smaak met peper en schep de jus met uien over de ballen en de puree.',
        'Mash the potatoes and carrot with the rest of the milk and butter. Season with pepper and spoon the onion gravy over the meatballs and mash.',
      ],
    ],
    tip: [
      'Koude gehaktbal van gisteren, in plakken met mosterd op brood: reden genoeg om er een paar extra te draaien.',
      'Yesterday’s cold meatball, sliced on bread with mustard: reason enough to make a few extra.',
    ],
  }),

  dinner('lamsgehakt-onder-puree', {
    category: 'Vlees',
    method: 'Oven & pan',
    time: [30, 30],
    name: ['Lamsgehakt onder een korst van puree', 'Lamb mince under golden mash'],
    about: [
      'De Engelse klassieker: kruidig lamsgehakt met doperwten onder goudbruine puree.',
      'The English classic: savoury lamb mince with peas under golden mash.',
    ],
    ingredients: {
      potato: 500,
      lambmince: 250,
      oliveoil: 10,
      onion: 100,
      carrot: 150,
      tomatopuree: 20,
      flour: 10,
      stock: 250,
      rosemary: 1,
      peas: 150,
      milk: 60,
      cheddar: 30,
    },
    steps: [
      [
        'Verwarm de oven voor op 200 °C. Schil de aardappelen en kook ze in stukken 18–20 minuten.',
        'Preheat the oven to 200°C. Peel the potatoes, cut them up and boil them for 18–20 minutes.',
      ],
      [
        'Bak intussen het gehakt in de olie op hoog vuur 7 minuten, tot het bruin is en nergens meer roze. Bak de gesnipperde ui en wortel in kleine blokjes 6 minuten mee en roer de tomatenpuree en meel er 1 minuut door.',
        'Meanwhile fry the mince in the oil over high heat for 7 minutes, until brown with no pink left. Add the chopped onion and finely diced carrot and fry for 6 minutes, then stir in the tomato purée and flour for 1 minute.',
      ],
      [
        'Schenk de bouillon erbij, doe de rozemarijn erin en laat 8 minuten indikken. Roer de doperwten erdoor, maal er peper over en schep alles in een ovenschaal.',
        'Pour in the stock, add the rosemary and let it thicken for 8 minutes. Stir in the peas, grind over some pepper and spoon everything into an ovenproof dish.',
      ],
      [
        'Stamp de aardappelen met de melk en de helft van de cheddar en strijk de puree over het gehakt. Trek er met een vork ribbels in, strooi de rest van de kaas erover en bak 20–25 minuten, tot de ribbels bruin zijn.',
        'Mash the potatoes with the milk and half the cheddar and spread the mash over the mince. Draw ridges in it with a fork, scatter over the rest of the cheese and bake for 20–25 minutes, until the ridges are brown.',
      ],
    ],
    tip: [
      'Laat het gehakt 5 minuten afkoelen voor de puree erop gaat, dan zakt die niet weg.',
      'Let the mince cool for 5 minutes before the mash goes on, so that it does not sink.',
    ],
  }),

  dinner('lamskofta-pita-tzatziki', {
    category: 'Vlees',
    method: 'Pan',
    time: [30, 0],
    name: ['Lamskofta in pita met tzatziki', 'Lamb kofta in pitta with tzatziki'],
    about: [
      'Langwerpige, gekruide gehaktrolletjes met koele yoghurt en knapperige groenten.',
      'Long, spiced rolls of mince with cool yoghurt and crisp vegetables.',
    ],
    ingredients: {
      cucumber: 250,
      greek: 150,
      garlic: 2,
      lambmince: 250,
      onion: 50,
      parsley: 10,
      cumin: 3,
      paprika: 2,
      oliveoil: 10,
      pita: 3,
      tomato: 200,
      lemon: 10,
    },
    steps: [
      [
        'Rasp de helft van de komkommer, bestrooi hem met een snufje zout en laat hem 10 minuten uitlekken. Knijp hem uit en roer hem met de helft van de gehakte knoflook door de yoghurt.',
        'Grate half the cucumber, sprinkle it with a pinch of salt and let it drain for 10 minutes. Squeeze it out and stir it into the yoghurt with half the chopped garlic.',
      ],
      [
        'Rasp de ui en knijp hem uit. Kneed hem door het gehakt met de rest van de knoflook, de gehakte peterselie, komijn, het paprikapoeder, peper en een snufje zout. Vorm er langwerpige rolletjes van, 3 per portie, en was je handen.',
        'Grate the onion and squeeze it out. Mix it into the mince with the rest of the garlic, the chopped parsley, cumin, paprika, pepper and a pinch of salt. Shape into long rolls, 3 per portion, and wash your hands.',
      ],
      [
        'Bak de kofta in de olie op middelhoog vuur 10–12 minuten en keer ze regelmatig, tot ze rondom bruin zijn en vanbinnen niet meer roze.',
        'Fry the kofta in the oil over medium heat for 10–12 minutes, turning regularly, until brown all over and no longer pink inside.',
      ],
      [
        'Snijd de tomaten en de rest van de komkommer in blokjes en schep ze om met het citroensap. Warm de pitabroodjes en vul ze met de salade, kofta en tzatziki.',
        'Dice the tomatoes and the rest of the cucumber and toss them with the lemon juice. Warm the pittas and fill them with the salad, kofta and tzatziki.',
      ],
    ],
    tip: [
      'Lamsgehakt bestel je vaak bij de slager of de islamitische slagerij; met rundergehakt werkt het ook.',
      'Ask your butcher or a halal butcher for lamb mince; it works with beef mince too.',
    ],
  }),

  dinner('lamsgehakt-couscous-kaneel', {
    category: 'Vlees',
    method: 'Pan',
    time: [25, 15],
    name: ['Lamsgehakt met kaneel en couscous', 'Lamb mince with cinnamon and couscous'],
    about: [
      'Een geurige pan met wortel en kikkererwten, en walnoten voor de beet.',
      'A fragrant pan with carrots and chickpeas, and walnuts for crunch.',
    ],
    ingredients: {
      lambmince: 220,
      oliveoil: 10,
      onion: 100,
      carrot: 200,
      garlic: 2,
      cumin: 3,
      cinnamon: 2,
      tomatocan: 400,
      chickpea: 120,
      couscous: 120,
      walnut: 15,
      parsley: 10,
      yoghurt: 80,
    },
    steps: [
      [
        'Bak het gehakt in de olie op hoog vuur 7 minuten, tot het rul en bruin is en nergens meer roze. Snipper intussen de ui, snijd de wortel in dunne plakjes en hak de knoflook.',
        'Fry the mince in the oil over high heat for 7 minutes, until crumbly and brown with no pink left. Meanwhile chop the onion, slice the carrot thinly and chop the garlic.',
      ],
      [
        'Bak de ui en wortel 5 minuten mee op middelhoog vuur. Roer de knoflook, komijn en kaneel er 1 minuut door.',
        'Add the onion and carrot and fry over medium heat for 5 minutes. Stir in the garlic, cumin and cinnamon for 1 minute.',
      ],
      [
        'Doe de tomatenblokjes en de afgespoelde kikkererwten erbij en laat met het deksel op de pan 15 minuten zacht stoven. Laat intussen de couscous wellen volgens de verpakking. Breng het gehakt op smaak met peper en zout.',
        'Add the chopped tomatoes and the rinsed chickpeas, cover and stew gently for 15 minutes. Meanwhile soak the couscous according to the packet. Season the mince with pepper and salt.',
      ],
      [
        'Roer de couscous los met de gehakte peterselie. Schep het gehakt erop, met de yoghurt en de gehakte walnoten.',
        'Fluff up the couscous with the chopped parsley. Spoon the mince on top, with the yoghurt and the chopped walnuts.',
      ],
    ],
    tip: [
      'Een lepeltje citroensap of wat fijngesneden citroenschil maakt het gerecht frisser.',
      'A spoonful of lemon juice or some finely cut lemon zest brightens the dish.',
    ],
  }),

  dinner('tacos-gehakt-maissalsa', {
    category: 'Vlees',
    method: 'Pan',
    time: [25, 0],
    name: ['Taco’s met gehakt en maissalsa', 'Beef tacos with sweetcorn salsa'],
    about: [
      'Warme tortilla’s om zelf te vullen, met gekruid gehakt en een zoetzure salsa.',
      'Warm tortillas to fill yourself, with spiced mince and a sweet and sour salsa.',
    ],
    ingredients: {
      corn: 140,
      tomato: 150,
      onion: 80,
      lime: 15,
      beef: 250,
      oliveoil: 5,
      cumin: 3,
      paprika: 3,
      oregano: 1,
      tomatopuree: 20,
      tortilla: 4,
      avocado: 100,
      sourcream: 40,
    },
    steps: [
      [
        'Snijd de tomaten in blokjes en snipper de ui. Meng de tomaat, de uitgelekte mais, een kwart van de ui en het limoensap met een snufje zout tot een salsa.',
        'Dice the tomatoes and chop the onion. Mix the tomato, drained sweetcorn, a quarter of the onion and the lime juice with a pinch of salt to make a salsa.',
      ],
      [
        'Bak het gehakt in de olie op hoog vuur 7 minuten, tot het rul en bruin is en nergens meer roze. Bak de rest van de ui 3 minuten mee.',
        'Fry the mince in the oil over high heat for 7 minutes, until crumbly and brown with no pink left. Add the rest of the onion and fry for 3 minutes.',
      ],
      [
        'Roer de komijn, het paprikapoeder, de oregano en de tomatenpuree er 1 minuut door. Schenk er 50 ml water per portie bij, laat 3 minuten inkoken en breng op smaak met peper en zout.',
        'Stir in the cumin, paprika, oregano and tomato purée for 1 minute. Pour in 50 ml of water per portion, reduce for 3 minutes and season with pepper and salt.',
      ],
      [
        'Warm de tortilla’s in een droge pan. Zet alles met de avocado in plakjes en de zure room op tafel en vul ze zelf.',
        'Warm the tortillas in a dry pan. Put everything on the table with the sliced avocado and soured cream, and fill your own.',
      ],
    ],
    tip: [
      'Houd warme tortilla’s in een theedoek, dan blijven ze soepel tot de laatste taco.',
      'Keep warm tortillas in a tea towel, and they stay soft until the last taco.',
    ],
  }),

  dinner('enchiladas-gehakt-bonen', {
    category: 'Vlees',
    method: 'Oven & pan',
    time: [30, 20],
    name: ['Enchilada’s met gehakt en bonen', 'Beef and bean enchiladas'],
    about: [
      'Gevulde tortilla’s uit de oven in een gladde tomatensaus met een laag cheddar.',
      'Filled tortillas from the oven in a smooth tomato sauce with a layer of cheddar.',
    ],
    ingredients: {
      tomatocan: 400,
      garlic: 2,
      cumin: 3,
      paprika: 3,
      beef: 200,
      oliveoil: 5,
      onion: 100,
      pepper: 150,
      kidney: 120,
      tortilla: 4,
      cheddar: 60,
      cucumber: 150,
    },
    steps: [
      [
        'Verwarm de oven voor op 200 °C. Pureer de tomatenblokjes met de knoflook, komijn en het paprikapoeder en laat de saus in een pannetje 8 minuten pruttelen.',
        'Preheat the oven to 200°C. Blend the chopped tomatoes with the garlic, cumin and paprika and simmer the sauce in a small pan for 8 minutes.',
      ],
      [
        'Bak intussen het gehakt in de olie op hoog vuur 6 minuten, tot het bruin is en nergens meer roze. Bak de ui in ringen en de paprika in blokjes 6 minuten mee. Schep de afgespoelde bonen en een kwart van de saus erdoor.',
        'Meanwhile fry the mince in the oil over high heat for 6 minutes, until brown with no pink left. Add the sliced onion and diced pepper and fry for 6 minutes. Stir in the rinsed beans and a quarter of the sauce.',
      ],
      [
        'Vul de tortilla’s, rol ze op en leg ze met de naad naar beneden in een ovenschaal. Schenk de rest van de saus eroverheen en rasp de cheddar erover.',
        'Fill the tortillas, roll them up and lay them seam side down in an ovenproof dish. Pour over the rest of the sauce and grate the cheddar on top.',
      ],
      [
        'Bak de enchilada’s 15–18 minuten, tot de kaas bruine plekjes heeft. Serveer met de komkommer in frisse reepjes.',
        'Bake the enchiladas for 15–18 minutes, until the cheese has brown spots. Serve with fresh strips of cucumber.',
      ],
    ],
    tip: [
      'Krokante randjes? Laat de uiteinden van de tortilla’s vrij van saus.',
      'Like crisp edges? Leave the ends of the tortillas free of sauce.',
    ],
  }),

  dinner('steaksandwich-gebakken-ui', {
    category: 'Vlees',
    method: 'Pan',
    time: [30, 0],
    name: ['Steaksandwich met zoete gebakken ui', 'Steak sandwich with sweet fried onions'],
    about: [
      'Warme ciabatta met dun gesneden biefstuk, stroperige uien en een pittige mosterdmayonaise.',
      'Warm ciabatta with thinly sliced steak, sticky onions and a sharp mustard mayonnaise.',
    ],
    ingredients: {
      onion: 250,
      butter: 15,
      honey: 5,
      steak: 250,
      oliveoil: 5,
      ciabatta: 180,
      mayonnaise: 20,
      mustard: 10,
      tomato: 150,
      spinach: 50,
    },
    steps: [
      [
        'Snijd de uien in halve ringen en bak ze in de boter op middellaag vuur 15–18 minuten. Roer ze af en toe om. Roer de honing er op het laatst door.',
        'Cut the onions into half rings and fry them in the butter over medium-low heat for 15–18 minutes, stirring now and then. Stir in the honey at the end.',
      ],
      [
        'Bestrooi de biefstuk met peper en zout en bak hem in de olie op hoog vuur 2–3 minuten per kant. Laat hem 5 minuten rusten. Voor jonge kinderen en zwangere vrouwen bak je het vlees door en door gaar.',
        'Season the steak with pepper and salt and fry it in the oil over high heat for 2–3 minutes on each side. Let it rest for 5 minutes. For young children and pregnant women cook the meat right through.',
      ],
      [
        'Rooster de opengesneden ciabatta in de vleespan en roer de mayonaise met de mosterd. Snijd de tomaten in plakken en het vlees dwars op de draad in dunne plakjes.',
        'Toast the split ciabatta in the steak pan and stir the mayonnaise with the mustard. Slice the tomatoes and cut the meat across the grain into thin slices.',
      ],
      [
        'Bestrijk het brood met de mosterdmayonaise en beleg het met de gewassen spinazie, tomaat, biefstuk en uien.',
        'Spread the bread with the mustard mayonnaise and fill it with the washed spinach, tomato, steak and onions.',
      ],
    ],
    tip: [
      'Neem de tijd voor de uien: op hoog vuur worden ze bitter in plaats van zoet.',
      'Take your time over the onions: high heat makes them bitter instead of sweet.',
    ],
  }),

  dinner('biefstuksalade-avocado', {
    category: 'Vlees',
    method: 'Geen oven',
    time: [25, 0],
    name: ['Biefstuksalade met avocado en limoen', 'Steak salad with avocado and lime'],
    about: [
      'Lauwwarme biefstuk op knapperige groenten, met een pittige limoendressing.',
      'Warm steak on crisp vegetables, with a spicy lime dressing.',
    ],
    ingredients: {
      soba: 120,
      steak: 250,
      oliveoil: 5,
      lime: 25,
      soysauce: 15,
      honey: 10,
      sambal: 3,
      spinach: 100,
      cucumber: 200,
      carrot: 100,
      avocado: 100,
      cashew: 20,
    },
    steps: [
      [
        'Kook de noedels volgens de verpakking en spoel ze koud. Bestrooi de biefstuk met peper, bak hem in de olie op hoog vuur 2–3 minuten per kant en laat hem 5 minuten rusten. Voor jonge kinderen en zwangere vrouwen bak je het vlees door en door gaar.',
        'Cook the noodles according to the packet and rinse them cold. Season the steak with pepper, fry it in the oil over high heat for 2–3 minutes on each side and let it rest for 5 minutes. For young children and pregnant women cook the meat right through.',
      ],
      [
        'Klop intussen het limoensap, de sojasaus, honing en sambal door elkaar. Snijd de komkommer en wortel in dunne linten met een dunschiller en de avocado in plakjes.',
        'Meanwhile whisk the lime juice, soy sauce, honey and sambal together. Cut the cucumber and carrot into thin ribbons with a peeler and slice the avocado.',
      ],
      [
        'Schep de noedels, gewassen spinazie en groentelinten om met twee derde van de dressing en verdeel ze over de borden.',
        'Toss the noodles, washed spinach and vegetable ribbons with two thirds of the dressing and share them out between the plates.',
      ],
      [
        'Snijd het vlees dun en leg het met de avocado op de salade. Druppel de rest van de dressing erover en strooi de gehakte cashewnoten erop.',
        'Slice the meat thinly and lay it on the salad with the avocado. Drizzle over the rest of the dressing and scatter on the chopped cashew nuts.',
      ],
    ],
    tip: [
      'Snijd het vlees pas na het rusten: het sap blijft dan in de biefstuk in plaats van op de plank.',
      'Only slice the meat after it has rested: the juice then stays in the steak and not on the board.',
    ],
  }),

  dinner('gevulde-paprika-gehakt', {
    category: 'Vlees',
    method: 'Oven & pan',
    time: [30, 30],
    name: ['Gevulde paprika met gehakt en mozzarella', 'Stuffed peppers with mince and mozzarella'],
    about: [
      'Zoete paprika’s met een Italiaanse vulling, gegaard in tomaat en afgemaakt met basilicum.',
      'Sweet peppers with an Italian filling, baked in tomato and finished with basil.',
    ],
    ingredients: {
      whiterice: 80,
      pepper: 400,
      beef: 220,
      oliveoil: 10,
      onion: 80,
      garlic: 2,
      oregano: 1,
      tomatocan: 400,
      olives: 30,
      mozzarella: 80,
      basil: 5,
    },
    steps: [
      [
        'Verwarm de oven voor op 200 °C en kook de rijst volgens de verpakking. Halveer de paprika’s in de lengte, haal de zaden eruit en bak ze leeg 10 minuten voor in een ovenschaal.',
        'Preheat the oven to 200°C and cook the rice according to the packet. Halve the peppers lengthwise, remove the seeds and pre-bake them, empty, in an ovenproof dish for 10 minutes.',
      ],
      [
        'Bak het gehakt in de olie op hoog vuur 6 minuten, tot het bruin is en nergens meer roze. Bak de gesnipperde ui, gehakte knoflook en oregano 3 minuten mee.',
        'Fry the mince in the oil over high heat for 6 minutes, until brown with no pink left. Add the chopped onion, chopped garlic and oregano and fry for 3 minutes.',
      ],
      [
        'Meng het gehakt met de rijst, de gehakte olijven en een derde van de tomatenblokjes. Maal er peper over en vul de paprika’s. Schenk de rest van de tomaten eromheen.',
        'Mix the mince with the rice, chopped olives and a third of the chopped tomatoes. Add some pepper and fill the peppers. Pour the rest of the tomatoes around them.',
      ],
      [
        'Leg de mozzarella erop en bak 18–20 minuten, tot de paprika’s zacht zijn en de kaas kleurt. Scheur de basilicum erover.',
        'Lay the mozzarella on top and bake for 18–20 minutes, until the peppers are soft and the cheese colours. Tear over the basil.',
      ],
    ],
    tip: [
      'Wiebelen de paprika’s? Snijd een dun plakje van de onderkant, maar niet zo diep dat er een gat in komt.',
      'Do the peppers wobble? Cut a thin slice off the bottom, but not so deep that it makes a hole.',
    ],
  }),

  dinner('macaronischotel-gehakt', {
    category: 'Vlees',
    method: 'Oven & pan',
    time: [30, 20],
    name: ['Macaronischotel met gehakt en courgette', 'Macaroni bake with mince and courgette'],
    about: [
      'De macaroni van vroeger, met meer groente en een krakende korst van kaas en paneermeel.',
      'Old-school macaroni with more vegetables and a crackling crust of cheese and breadcrumbs.',
    ],
    ingredients: {
      pasta: 150,
      beef: 220,
      oliveoil: 10,
      onion: 100,
      zucchini: 250,
      garlic: 2,
      tomatocan: 400,
      ketchup: 15,
      oregano: 1,
      cheddar: 50,
      breadcrumbs: 15,
    },
    steps: [
      [
        'Verwarm de oven voor op 200 °C. Neem macaroni als pasta en kook hem 2 minuten korter dan op de verpakking staat.',
        'Preheat the oven to 200°C. Use macaroni as the pasta and cook it 2 minutes less than the packet says.',
      ],
      [
        'Bak het gehakt in de olie op hoog vuur 6–7 minuten, tot het rul en bruin is en nergens meer roze. Bak de gesnipperde ui en de courgette in blokjes 6 minuten mee en de gehakte knoflook 1 minuut.',
        'Fry the mince in the oil over high heat for 6–7 minutes, until crumbly and brown with no pink left. Add the chopped onion and diced courgette and fry for 6 minutes, then add the chopped garlic for 1 minute.',
      ],
      [
        'Doe de tomatenblokjes, ketchup en oregano erbij en laat 5 minuten pruttelen. Schep de macaroni erdoor, maal er peper over en doe alles in een ovenschaal.',
        'Add the chopped tomatoes, ketchup and oregano and simmer for 5 minutes. Fold in the macaroni, add some pepper and tip everything into an ovenproof dish.',
      ],
      [
        'Meng de geraspte cheddar met het paneermeel en strooi dit erover. Bak de schotel 15–18 minuten, tot de korst goudbruin is.',
        'Mix the grated cheddar with the breadcrumbs and scatter this over the top. Bake for 15–18 minutes, until the crust is golden brown.',
      ],
    ],
    tip: [
      'Geen courgette in huis? Wortel, paprika of champignons kunnen er net zo goed in.',
      'No courgette in the house? Carrot, pepper or mushrooms go in just as well.',
    ],
  }),

  dinner('stroganoff-champignons-rijst', {
    category: 'Vlees',
    method: 'Pan',
    time: [30, 0],
    name: ['Biefstroganoff met champignons', 'Beef stroganoff with mushrooms'],
    about: [
      'Snel gebakken reepjes biefstuk in een zachte, licht zure saus met veel champignons.',
      'Quickly fried strips of steak in a soft, slightly sour sauce with plenty of mushrooms.',
    ],
    ingredients: {
      whiterice: 140,
      steak: 260,
      oliveoil: 10,
      mushroom: 300,
      onion: 100,
      butter: 10,
      paprika: 4,
      tomatopuree: 15,
      stock: 150,
      mustard: 10,
      sourcream: 80,
      parsley: 10,
    },
    steps: [
      [
        'Kook de rijst volgens de verpakking. Snijd de biefstuk in reepjes en bestrooi ze met peper en een snufje zout. Snijd de champignons in plakken en de ui in halve ringen.',
        'Cook the rice according to the packet. Cut the steak into strips and season them with pepper and a pinch of salt. Slice the mushrooms and cut the onion into half rings.',
      ],
      [
        'Bak het vlees in de olie op hoog vuur in twee porties 1–2 minuten, tot het nergens meer roze is, en schep het op een bord.',
        'Fry the meat in the oil over high heat in two batches for 1–2 minutes, until no pink is left, and lift it onto a plate.',
      ],
      [
        'Smelt de boter in dezelfde pan en bak de champignons en ui 8 minuten, tot ze bruin zijn. Roer het paprikapoeder en de tomatenpuree er op laag vuur 1 minuut door. Schenk de bouillon erbij en laat 4 minuten inkoken.',
        'Melt the butter in the same pan and fry the mushrooms and onion for 8 minutes, until brown. Stir in the paprika and tomato purée over low heat for 1 minute. Pour in the stock and reduce for 4 minutes.',
      ],
      [
        'Zet het vuur uit en roer de mosterd, zure room en het vlees met zijn sap erdoor. Niet meer laten koken, dan blijft de saus glad. Serveer met de rijst en peterselie.',
        'Turn off the heat and stir in the mustard, soured cream and the meat with its juices. Do not let it boil again, so that the sauce stays smooth. Serve with the rice and parsley.',
      ],
    ],
    tip: [
      'Met volkoren lintpasta in plaats van rijst is dit minstens zo goed.',
      'This is at least as good with wholewheat tagliatelle instead of rice.',
    ],
  }),
];
