/*
 * Builds a list of pork, bacon, ham and chorizo recipes by passing a slug and a plain details
 * object to dinner for each dish, and exports the results as one array. The calls run once, when
 * the module is first imported, so the list is ready before any importer reads it. Text comes in
 * pairs with Dutch first and English second, and nothing here labels the languages, so position
 * alone tells them apart. The ingredient amounts are numbers, while the steps are free prose that
 * refers back to them, so the two have to be kept in agreement by hand.
 */
import { dinner } from './dinner';

/**
 * The two numbers in time add up to the total minutes: the tortilla tart has 15 and 15 and is
 * described as ready within half an hour. Amounts carry no unit, and garlic, egg, tortilla and
 * pita are counts, so egg: 2 means two eggs. Steps often split an amount by fraction, so changing
 * a number also changes what the prose means: in zoetzuur-varkensvlees, three quarters of
 * oliveoil: 20 is 15 for the meat, leaving 5 for the vegetables. Water appears only in the step
 * text, sometimes per portion. Edit both languages together, or their temperatures and minutes
 * will drift apart.
 */
export const porkDinners = [
  dinner('varkenshaas-champignonsaus', {
    category: 'Vlees',
    method: 'Pan',
    time: [30, 0],
    name: ['Varkenshaas met champignonroomsaus', 'Pork tenderloin with mushroom cream sauce'],
    about: [
      'Malse medaillons in een romige saus met champignons en een lepel mosterd.',
      'Tender medallions in a creamy sauce with mushrooms and a spoonful of mustard.',
    ],
    ingredients: {
      potato: 500,
      greenbean: 250,
      porkfillet: 300,
      butter: 20,
      mushroom: 250,
      onion: 80,
      garlic: 1,
      stock: 150,
      mustard: 10,
      cream: 60,
      parsley: 5,
    },
    steps: [
      [
        'Kook de geschilde aardappelen in stukken 18–20 minuten en de sperziebonen de laatste 8 minuten in een tweede pan.',
        'Boil the peeled and chopped potatoes for 18–20 minutes and the green beans in a second pan for the last 8 minutes.',
      ],
      [
        'Snijd het vlees in plakken van 3 cm, druk ze iets plat en bestrooi ze met peper en zout. Bak ze in de helft van de boter op middelhoog vuur 3–4 minuten per kant, tot ze vanbinnen niet meer roze zijn, en leg ze op een bord.',
        'Cut the meat into 3 cm slices, flatten them a little and season with pepper and salt. Fry them in half the butter over medium heat for 3–4 minutes on each side, until no longer pink inside, and put them on a plate.',
      ],
      [
        'Bak de champignons in plakken en de gesnipperde ui in de rest van de boter op hoog vuur 6 minuten. Bak de gehakte knoflook 1 minuut mee, schenk de bouillon erbij en laat 3 minuten inkoken.',
        'Fry the sliced mushrooms and chopped onion in the rest of the butter over high heat for 6 minutes. Add the chopped garlic and fry for 1 minute, pour in the stock and reduce for 3 minutes.',
      ],
      [
        'Roer de mosterd en room door de saus en warm het vlees er 1 minuut in. Strooi de peterselie erover en serveer met de aardappelen en boontjes.',
        'Stir the mustard and cream into the sauce and warm the meat in it for 1 minute. Scatter over the parsley and serve with the potatoes and beans.',
      ],
    ],
    tip: [
      'Snijd het zilverkleurige vlies van de varkenshaas: het wordt taai in de pan.',
      'Trim the silvery skin off the tenderloin: it turns tough in the pan.',
    ],
  }),

  dinner('varkenshaas-in-spek', {
    category: 'Vlees',
    method: 'Pan & oven',
    time: [25, 30],
    name: ['Varkenshaas in spek met krieltjes', 'Bacon-wrapped pork tenderloin'],
    about: [
      'Een klein feestgebraad: varkenshaas met roomkaas in krokant spek, met groenten uit dezelfde oven.',
      'A small festive roast: tenderloin with cream cheese in crisp bacon, with vegetables from the same oven.',
    ],
    ingredients: {
      potato: 450,
      carrot: 250,
      oliveoil: 10,
      porkfillet: 280,
      creamcheese: 30,
      rosemary: 1,
      bacon: 60,
      spinach: 150,
      lemon: 5,
    },
    steps: [
      [
        'Verwarm de oven voor op 200 °C. Was de aardappelen en snijd ze met schil in blokjes van 2 cm. Snijd de geschilde wortel in schuine plakken. Schep alles om met de olie en peper en rooster het 15 minuten op een bakplaat.',
        'Preheat the oven to 200°C. Wash the potatoes and cut them, skin on, into 2 cm cubes. Cut the peeled carrot into diagonal slices. Toss everything with the oil and pepper and roast it on a tray for 15 minutes.',
      ],
      [
        'Snijd het vlees in de lengte in, niet helemaal door. Smeer de roomkaas en rozemarijn erin, klap het dicht en wikkel het spek er strak omheen. Was je handen.',
        'Cut the meat open lengthwise, not all the way through. Spread in the cream cheese and rosemary, close it and wrap it tightly in the bacon. Wash your hands.',
      ],
      [
        'Bak het vlees in een droge koekenpan rondom bruin in 5 minuten, met de naad eerst onder. Leg het tussen de groenten en rooster alles nog 18–20 minuten. In het midden hoort het 75 °C te zijn, zonder roze vocht.',
        'Brown the meat all over in a dry frying pan for 5 minutes, seam side down first. Lay it among the vegetables and roast everything for another 18–20 minutes. The middle should be 75°C, with no pink juice.',
      ],
      [
        'Laat het vlees 5 minuten rusten. Laat intussen de spinazie in 2 minuten slinken en maak hem af met het citroensap. Snijd het vlees in dikke plakken en serveer met de groenten.',
        'Let the meat rest for 5 minutes. Meanwhile wilt the spinach for 2 minutes and finish it with the lemon juice. Cut the meat into thick slices and serve with the vegetables.',
      ],
    ],
    tip: [
      'Je kunt het vlees ’s ochtends al inpakken. Haal het een half uur voor het bakken uit de koelkast.',
      'You can wrap the meat in the morning. Take it out of the refrigerator half an hour before frying.',
    ],
  }),

  dinner('karbonade-appel-mosterd', {
    category: 'Vlees',
    method: 'Oven & pan',
    time: [25, 25],
    name: ['Karbonade met appel en mosterdjus', 'Pork chops with apple and mustard gravy'],
    about: [
      'Gebakken karbonade met warme appel, een scherpe jus en geroosterde aardappelen.',
      'Fried pork chops with warm apple, a sharp gravy and roast potatoes.',
    ],
    ingredients: {
      potato: 500,
      oliveoil: 10,
      broccoli: 300,
      porkchop: 300,
      butter: 15,
      apple: 150,
      onion: 80,
      stock: 150,
      mustard: 15,
      honey: 5,
    },
    steps: [
      [
        'Verwarm de oven voor op 210 °C. Snijd de gewassen aardappelen in parten, schep ze om met de olie en een snufje zout en rooster ze 30–35 minuten.',
        'Preheat the oven to 210°C. Cut the washed potatoes into wedges, toss them with the oil and a pinch of salt and roast for 30–35 minutes.',
      ],
      [
        'Begin aan de karbonades als de aardappelen halverwege zijn. Dep ze droog en bestrooi ze met peper en zout. Bak ze in de boter op middelhoog vuur 4–5 minuten per kant, tot ze goudbruin zijn en vanbinnen niet meer roze. Houd ze warm onder folie.',
        'Start on the chops when the potatoes are halfway. Pat them dry and season them with pepper and salt. Fry them in the butter over medium heat for 4–5 minutes on each side, until golden brown and no longer pink inside. Keep them warm under foil.',
      ],
      [
        'Bak de ui in ringen en de appel in partjes in dezelfde pan 5 minuten. Schenk de bouillon erbij, roer de mosterd en honing erdoor en laat 3 minuten inkoken. Stoom intussen de broccoliroosjes 5 minuten.',
        'Fry the sliced onion and apple wedges in the same pan for 5 minutes. Pour in the stock, stir in the mustard and honey and reduce for 3 minutes. Meanwhile steam the broccoli florets for 5 minutes.',
      ],
      [
        'Leg de karbonades terug in de jus en schep de appel eroverheen. Serveer met de aardappelen en broccoli.',
        'Return the chops to the gravy and spoon the apple over them. Serve with the potatoes and broccoli.',
      ],
    ],
    tip: [
      'Een stevige, zure appel blijft heel in de pan: Elstar of Goudreinet.',
      'A firm, sharp apple keeps its shape in the pan: Elstar or Bramley.',
    ],
  }),

  dinner('zoetzuur-varkensvlees', {
    category: 'Vlees',
    method: 'Wok',
    time: [30, 0],
    name: ['Zoetzuur varkensvlees met paprika', 'Sweet and sour pork with peppers'],
    about: [
      'Krokante reepjes varkensvlees in een frisse saus van tomaat, limoen en honing.',
      'Crisp strips of pork in a bright sauce of tomato, lime and honey.',
    ],
    ingredients: {
      whiterice: 140,
      porkfilletlap: 260,
      cornstarch: 20,
      oliveoil: 20,
      pepper: 200,
      onion: 100,
      carrot: 100,
      ginger: 10,
      ketchup: 40,
      soysauce: 15,
      honey: 15,
      lime: 25,
    },
    steps: [
      [
        'Kook de rijst volgens de verpakking. Snijd de paprika in blokjes, de ui in parten en de wortel in dunne plakjes, en rasp de gember.',
        'Cook the rice according to the packet. Cut the pepper into chunks, the onion into wedges and the carrot into thin slices, and grate the ginger.',
      ],
      [
        'Roer de ketchup, sojasaus, honing, het limoensap en 40 ml water per portie door elkaar. Snijd het vlees in reepjes en schep ze om met de maizena.',
        'Stir the ketchup, soy sauce, honey, lime juice and 40 ml of water per portion together. Cut the meat into strips and toss them in the cornflour.',
      ],
      [
        'Bak het vlees in drie kwart van de olie op hoog vuur 5–6 minuten, tot de reepjes knapperig zijn en vanbinnen gaar. Schep ze op keukenpapier.',
        'Fry the meat in three quarters of the oil over high heat for 5–6 minutes, until the strips are crisp and cooked through. Lift them onto kitchen paper.',
      ],
      [
        'Roerbak de groenten in de rest van de olie 4 minuten en de gember 1 minuut. Schenk de saus erbij, laat 2 minuten inkoken en schep het vlees er vlak voor het serveren door.',
        'Stir-fry the vegetables in the rest of the oil for 4 minutes, and the ginger for 1 minute. Pour in the sauce, reduce for 2 minutes and fold in the meat just before serving.',
      ],
    ],
    tip: [
      'Een stukje verse ananas of mango erbij maakt het nog zomerser.',
      'A little fresh pineapple or mango makes it even more summery.',
    ],
  }),

  dinner('babi-ketjap-rijst', {
    category: 'Vlees',
    method: 'Pan',
    time: [20, 25],
    name: ['Babi ketjap met sperziebonen', 'Indonesian sweet soy pork with green beans'],
    about: [
      'Zachtgestoofd varkensvlees in zoete ketjap met gember, limoen en een tikje sambal.',
      'Gently stewed pork in sweet soy sauce with ginger, lime and a touch of sambal.',
    ],
    ingredients: {
      porkfilletlap: 280,
      oliveoil: 10,
      onion: 150,
      garlic: 2,
      ginger: 15,
      ketjap: 40,
      sambal: 5,
      stock: 150,
      whiterice: 140,
      greenbean: 250,
      cucumber: 150,
      lime: 15,
    },
    steps: [
      [
        'Snijd het vlees in blokjes van 2 cm en was je handen, het mes en de plank. Bak de blokjes in de olie op hoog vuur 5 minuten rondom bruin. Bak de ui in ringen 5 minuten mee op middelhoog vuur.',
        'Cut the meat into 2 cm cubes and wash your hands, knife and board. Brown the cubes all over in the oil over high heat for 5 minutes. Add the sliced onion and fry over medium heat for 5 minutes.',
      ],
      [
        'Roer de gehakte knoflook, geraspte gember en sambal er 1 minuut door. Schenk de ketjap en bouillon erbij en laat met het deksel op de pan 25 minuten heel zacht stoven, tot het vlees gaar en mals is.',
        'Stir in the chopped garlic, grated ginger and sambal for 1 minute. Pour in the sweet soy sauce and stock, cover and stew very gently for 25 minutes, until the meat is cooked through and tender.',
      ],
      [
        'Kook intussen de rijst volgens de verpakking en de sperziebonen 8 minuten. Snijd de komkommer in plakjes en schep ze om met de helft van het limoensap.',
        'Meanwhile cook the rice according to the packet and boil the green beans for 8 minutes. Slice the cucumber and toss it with half the lime juice.',
      ],
      [
        'Laat de saus zonder deksel inkoken tot hij glanst en roer de rest van het limoensap erdoor. Serveer met de rijst, boontjes en komkommer.',
        'Let the sauce reduce without the lid until glossy and stir in the rest of the lime juice. Serve with the rice, beans and cucumber.',
      ],
    ],
    tip: [
      'Ketjap brandt snel aan: houd het vuur laag en voeg een scheutje water toe als de saus te dik wordt.',
      'Sweet soy sauce catches easily: keep the heat low and add a splash of water if the sauce gets too thick.',
    ],
  }),

  dinner('spaghetti-carbonara-erwten', {
    category: 'Vlees',
    method: 'Pan',
    time: [20, 0],
    name: ['Carbonara met doperwten', 'Carbonara with peas'],
    about: [
      'Glanzende pasta zonder room: ei, Parmezaanse kaas en kookwater doen het werk.',
      'Glossy pasta without cream: egg, Parmesan and cooking water do the work.',
    ],
    ingredients: {
      pasta: 170,
      peas: 200,
      bacon: 70,
      garlic: 1,
      egg: 2,
      parmesan: 35,
      tomato: 200,
      lemon: 5,
    },
    steps: [
      [
        'Neem spaghetti als pasta. Kook hem beetgaar volgens de verpakking, in water zonder zout, en doe de doperwten er de laatste 4 minuten bij. Snijd de tomaten in partjes en schep ze om met het citroensap.',
        'Use spaghetti as the pasta. Cook it until al dente according to the packet, in unsalted water, and add the peas for the last 4 minutes. Cut the tomatoes into wedges and toss them with the lemon juice.',
      ],
      [
        'Bak intussen het spek in reepjes in een ruime, droge pan op middelhoog vuur 6 minuten krokant. Halveer het teentje knoflook, bak het 1 minuut mee en haal het eruit.',
        'Meanwhile fry the bacon strips in a wide, dry pan over medium heat for 6 minutes, until crisp. Add the halved clove of garlic and fry for 1 minute, then remove it.',
      ],
      [
        'Klop de eieren met de geraspte kaas en veel peper. Schep een kopje kookwater uit de pasta en roer er een flinke scheut van door het ei.',
        'Whisk the eggs with the grated cheese and plenty of pepper. Scoop a cup of cooking water from the pasta and stir a good splash of it into the egg.',
      ],
      [
        'Schep de uitgelekte pasta en doperwten door het spek. Zet het vuur heel laag, schenk het ei erbij en schep 2 minuten om, tot de saus bindt en heet is. Voeg kookwater toe als hij te dik wordt. Geef de tomaten erbij.',
        'Toss the drained pasta and peas with the bacon. Turn the heat very low, pour in the egg and toss for 2 minutes, until the sauce thickens and is hot. Add cooking water if it gets too thick. Serve with the tomatoes.',
      ],
    ],
    tip: [
      'Ben je zwanger of kook je voor een jong kind? Verhit de saus tot het ei echt gestold is; hij wordt dan minder glad, maar veilig.',
      'Pregnant, or cooking for a young child? Heat the sauce until the egg has really set; it will be less smooth, but safe.',
    ],
  }),

  dinner('chorizo-witte-bonenstoof', {
    category: 'Vlees',
    method: 'Stoofpan',
    time: [20, 30],
    name: ['Spaanse bonenstoof met chorizo', 'Spanish bean stew with chorizo'],
    about: [
      'Romige witte bonen in een dieprode saus, waarin een beetje chorizo alles op smaak brengt.',
      'Creamy white beans in a deep red sauce, in which a little chorizo seasons everything.',
    ],
    ingredients: {
      chorizo: 70,
      onion: 100,
      pepper: 200,
      carrot: 150,
      garlic: 2,
      paprika: 4,
      tomatocan: 400,
      whitebean: 360,
      spinach: 150,
      lemon: 10,
      bread: 100,
    },
    steps: [
      [
        'Snijd de chorizo in blokjes en bak ze in een droge stoofpan op middelhoog vuur 4 minuten, tot ze hun rode vet loslaten.',
        'Dice the chorizo and fry it in a dry stew pot over medium heat for 4 minutes, until it releases its red fat.',
      ],
      [
        'Bak de gesnipperde ui, paprika in blokjes en wortel in plakjes 8 minuten in dat vet. Roer de gehakte knoflook en het paprikapoeder er 1 minuut door.',
        'Fry the chopped onion, diced pepper and sliced carrot in that fat for 8 minutes. Stir in the chopped garlic and paprika for 1 minute.',
      ],
      [
        'Doe de tomatenblokjes en een kopje water erbij en laat met het deksel op de pan 20 minuten zacht stoven. Schep de afgespoelde bonen erdoor en stoof nog 10 minuten. Plet er een paar, dan bindt de saus.',
        'Add the chopped tomatoes and a cup of water, cover and stew gently for 20 minutes. Stir in the rinsed beans and stew for another 10 minutes. Crush a few of them to thicken the sauce.',
      ],
      [
        'Laat de gewassen spinazie er 2 minuten in slinken en maak af met het citroensap en peper. Serveer met het geroosterde brood.',
        'Let the washed spinach wilt in it for 2 minutes and finish with the lemon juice and pepper. Serve with the toasted bread.',
      ],
    ],
    tip: [
      'De stoof is een dag later nog voller van smaak. Zout is niet nodig: dat zit in de chorizo.',
      'The stew has even more flavour a day later. It needs no salt: the chorizo brings it.',
    ],
  }),

  dinner('aardappelgratin-ham-broccoli', {
    category: 'Vlees',
    method: 'Oven & pan',
    time: [25, 40],
    name: ['Aardappelgratin met ham en broccoli', 'Potato gratin with ham and broccoli'],
    about: [
      'Dunne plakjes aardappel in een zachte saus, met ham, broccoli en een goudbruine korst.',
      'Thin slices of potato in a gentle sauce, with ham, broccoli and a golden crust.',
    ],
    ingredients: {
      potato: 500,
      broccoli: 250,
      butter: 15,
      flour: 15,
      milk: 250,
      mustard: 10,
      ham: 100,
      cheddar: 60,
      breadcrumbs: 10,
      tomato: 200,
    },
    steps: [
      [
        'Verwarm de oven voor op 200 °C. Snijd de geschilde aardappelen in plakjes van 3 mm en kook ze 6 minuten. Kook de broccoliroosjes de laatste 2 minuten mee en giet alles goed af.',
        'Preheat the oven to 200°C. Cut the peeled potatoes into 3 mm slices and boil them for 6 minutes. Add the broccoli florets for the last 2 minutes and drain everything well.',
      ],
      [
        'Smelt de boter in een pan, roer het meel er 1 minuut door en voeg al roerend de melk toe. Laat 3 minuten zacht koken en roer de mosterd, de helft van de geraspte cheddar en peper erdoor.',
        'Melt the butter in a pan, stir in the flour for 1 minute and add the milk, stirring all the time. Cook gently for 3 minutes and stir in the mustard, half the grated cheddar and some pepper.',
      ],
      [
        'Verdeel de aardappelen, broccoli en ham in reepjes over een ovenschaal en schenk de saus erover. Meng de rest van de cheddar met het paneermeel en strooi dit erop.',
        'Spread the potatoes, broccoli and strips of ham over an ovenproof dish and pour over the sauce. Mix the rest of the cheddar with the breadcrumbs and scatter this on top.',
      ],
      [
        'Bak de gratin 25–30 minuten, tot een mes soepel door de aardappelen gaat. Laat hem 5 minuten staan en geef de tomaten in partjes erbij.',
        'Bake the gratin for 25–30 minutes, until a knife goes through the potatoes easily. Let it stand for 5 minutes and serve with the tomatoes, cut into wedges.',
      ],
    ],
    tip: [
      'Een kruimige aardappel neemt de saus op; een vastkokende blijft netter in plakjes. Allebei goed.',
      'A floury potato soaks up the sauce; a waxy one keeps its slices neater. Both are good.',
    ],
  }),

  dinner('schnitzel-aardappelsalade', {
    category: 'Vlees',
    method: 'Oven & pan',
    time: [30, 20],
    name: ['Schnitzel met lauwe aardappelsalade', 'Schnitzel with warm potato salad'],
    about: [
      'Een krokante schnitzel die half bakt en half in de oven gaart, met een frisse salade.',
      'A crisp schnitzel, half fried and half baked, with a fresh salad.',
    ],
    ingredients: {
      potato: 450,
      yoghurt: 60,
      mustard: 10,
      capers: 10,
      chives: 5,
      cucumber: 200,
      porkfilletlap: 260,
      flour: 15,
      egg: 1,
      breadcrumbs: 50,
      oliveoil: 25,
      lemon: 10,
    },
    steps: [
      [
        'Verwarm de oven voor op 200 °C. Was de aardappelen en kook ze in de schil 18–20 minuten. Giet ze af en snijd ze in plakken zodra je ze kunt vasthouden.',
        'Preheat the oven to 200°C. Wash the potatoes and boil them in their skins for 18–20 minutes. Drain and slice them as soon as you can handle them.',
      ],
      [
        'Roer de yoghurt, mosterd, gehakte kappertjes en bieslook door elkaar. Schep de lauwe aardappelen en de komkommer in plakjes erdoor en maal er peper over.',
        'Mix the yoghurt, mustard, chopped capers and chives. Fold in the warm potatoes and the sliced cucumber and add some pepper.',
      ],
      [
        'Sla het vlees tussen bakpapier plat tot een halve centimeter. Haal het door het meel met wat peper en zout, dan door het losgeklopte ei en het paneermeel. Was je handen.',
        'Flatten the meat between sheets of baking paper to half a centimetre. Coat it in the flour with some pepper and salt, then in the beaten egg and the breadcrumbs. Wash your hands.',
      ],
      [
        'Bak de schnitzels in de hete olie 2 minuten per kant goudbruin. Leg ze op een rooster in de oven en gaar ze nog 6–8 minuten, tot ze vanbinnen niet meer roze zijn. Serveer met het citroensap en de salade.',
        'Fry the schnitzels in the hot oil for 2 minutes on each side, until golden brown. Put them on a rack in the oven for another 6–8 minutes, until no longer pink inside. Serve with the lemon juice and the salad.',
      ],
    ],
    tip: [
      'Druk het paneermeel niet te hard aan: een losse korst wordt krokanter.',
      'Do not press the breadcrumbs on too hard: a loose crust gets crisper.',
    ],
  }),

  dinner('noedels-varkenshaas-pindasaus', {
    category: 'Vlees',
    method: 'Wok',
    time: [25, 0],
    name: ['Noedels met varkenshaas en pindasaus', 'Noodles with pork and peanut sauce'],
    about: [
      'Snelgebakken varkenshaas en groenten door noedels met een romige, frisse pindasaus.',
      'Quick-fried tenderloin and vegetables in noodles with a creamy, fresh peanut sauce.',
    ],
    ingredients: {
      soba: 140,
      peanut: 40,
      soysauce: 20,
      lime: 20,
      sambal: 5,
      porkfillet: 240,
      oliveoil: 15,
      garlic: 2,
      carrot: 150,
      greenbean: 200,
      cucumber: 150,
    },
    steps: [
      [
        'Kook de sperziebonen 6 minuten en giet ze af. Kook de noedels volgens de verpakking en spoel ze koud. Snijd de komkommer in kleine blokjes en de wortel in dunne repen.',
        'Boil the green beans for 6 minutes and drain them. Cook the noodles according to the packet and rinse them cold. Dice the cucumber finely and cut the carrot into thin strips.',
      ],
      [
        'Roer de pindakaas met de sojasaus, het limoensap, de sambal en 2 eetlepels heet water per portie tot een gladde saus. Snijd het vlees in dunne reepjes en was je handen.',
        'Stir the peanut butter with the soy sauce, lime juice, sambal and 2 tablespoons of hot water per portion to a smooth sauce. Cut the meat into thin strips and wash your hands.',
      ],
      [
        'Roerbak het vlees in twee derde van de olie op hoog vuur 4–5 minuten, tot het bruin is en vanbinnen gaar. Schep het uit de wok. Roerbak de wortel en boontjes in de rest van de olie 3 minuten en de gehakte knoflook 1 minuut.',
        'Stir-fry the meat in two thirds of the oil over high heat for 4–5 minutes, until brown and cooked through. Lift it out of the wok. Stir-fry the carrot and beans in the rest of the oil for 3 minutes, and the chopped garlic for 1 minute.',
      ],
      [
        'Schep de noedels en het vlees erdoor en warm alles 1 minuut. Zet het vuur uit en meng de pindasaus erdoor. Strooi de komkommer erover.',
        'Toss in the noodles and the meat and heat everything for 1 minute. Turn off the heat and fold in the peanut sauce. Scatter over the cucumber.',
      ],
    ],
    tip: [
      'Wordt de saus korrelig? Klop er een lepel heet water door, dan trekt hij weer glad.',
      'Does the sauce turn grainy? Whisk in a spoonful of hot water and it will smooth out again.',
    ],
  }),

  dinner('plaattaart-spek-ui', {
    category: 'Vlees',
    method: 'Oven',
    time: [15, 15],
    name: ['Krokante tortillataart met spek en ui', 'Crisp tortilla tart with bacon and onion'],
    about: [
      'Als een Elzasser uientaart, maar met een tortilla als bodem binnen een half uur klaar.',
      'Like an Alsatian onion tart, but ready within half an hour with a tortilla as its base.',
    ],
    ingredients: {
      tortilla: 4,
      cremefraiche: 120,
      onion: 150,
      mushroom: 150,
      bacon: 70,
      chives: 5,
      spinach: 100,
      apple: 120,
      lemon: 10,
      walnut: 20,
      oliveoil: 10,
    },
    steps: [
      [
        'Verwarm de oven voor op 220 °C, met twee bakplaten erin. Snijd de ui in flinterdunne ringen, de champignons in dunne plakjes en het spek in reepjes. Was het mes en de plank.',
        'Preheat the oven to 220°C with two baking trays inside. Cut the onion into wafer-thin rings, the mushrooms into thin slices and the bacon into strips. Wash the knife and board.',
      ],
      [
        'Bestrijk de tortilla’s tot vlak bij de rand met de crème fraîche en maal er peper over. Verdeel de ui, champignons en het spek erover.',
        'Spread the tortillas almost to the edge with the crème fraîche and add some pepper. Scatter over the onion, mushrooms and bacon.',
      ],
      [
        'Schuif ze op de hete bakplaten en bak ze 10–12 minuten, tot de randen knapperig en het spek bruin is.',
        'Slide them onto the hot trays and bake for 10–12 minutes, until the edges are crisp and the bacon is brown.',
      ],
      [
        'Schep intussen de gewassen spinazie om met de appel in dunne partjes, het citroensap, de olie en de walnoten. Knip de bieslook over de taarten en geef de salade erbij.',
        'Meanwhile toss the washed spinach with the thinly sliced apple, lemon juice, oil and walnuts. Snip the chives over the tarts and serve with the salad.',
      ],
    ],
    tip: [
      'De hete bakplaat maakt de bodem krokant; op een koude plaat blijft hij slap.',
      'The hot tray makes the base crisp; on a cold one it stays limp.',
    ],
  }),

  dinner('spinaziestamppot-spek-ei', {
    category: 'Vlees',
    method: 'Pan',
    time: [30, 0],
    name: ['Spinaziestamppot met spek en ei', 'Spinach mash with bacon and egg'],
    about: [
      'Rauwe spinazie door hete aardappelen, met krokant spek en een gekookt ei.',
      'Raw spinach folded into hot potatoes, with crisp bacon and a boiled egg.',
    ],
    ingredients: {
      potato: 600,
      egg: 2,
      bacon: 80,
      onion: 100,
      milk: 100,
      mustard: 15,
      spinach: 300,
      tomato: 150,
    },
    steps: [
      [
        'Kook de geschilde aardappelen in stukken 18–20 minuten en de eieren in een klein pannetje 9 minuten. Laat de eieren schrikken en pel ze. Snijd de tomaat in kleine blokjes.',
        'Boil the peeled and chopped potatoes for 18–20 minutes and the eggs in a small pan for 9 minutes. Cool the eggs under cold water and peel them. Dice the tomato finely.',
      ],
      [
        'Bak intussen het spek in reepjes in een droge koekenpan op middelhoog vuur 6 minuten krokant en schep het eruit. Bak de ui in ringen in het spekvet 8 minuten zacht en bruin.',
        'Meanwhile fry the bacon strips in a dry frying pan over medium heat for 6 minutes, until crisp, and lift them out. Fry the sliced onion in the bacon fat for 8 minutes, until soft and brown.',
      ],
      [
        'Stamp de afgegoten aardappelen met de warme melk en de mosterd. Schep de gewassen, grof gehakte spinazie er in gedeelten door: hij slinkt in de hete puree.',
        'Mash the drained potatoes with the warm milk and the mustard. Fold in the washed, roughly chopped spinach a handful at a time: it wilts in the hot mash.',
      ],
      [
        'Schep de ui en de tomaat door de stamppot en maal er peper over. Leg het spek en de halve eieren erop.',
        'Stir the onion and the tomato into the mash and add some pepper. Top with the bacon and halved eggs.',
      ],
    ],
    tip: [
      'Warm stamppot met spinazie niet meer dan één keer op en bewaar hem hoogstens een dag in de koelkast.',
      'Reheat spinach mash no more than once and keep it for a day at most in the refrigerator.',
    ],
  }),

  dinner('linzensoep-chorizo', {
    category: 'Vlees',
    method: 'Soeppan',
    time: [20, 20],
    name: ['Linzensoep met chorizo en citroen', 'Lentil soup with chorizo and lemon'],
    about: [
      'Een dikke soep voor koude avonden, met krokante chorizo erover.',
      'A thick soup for cold evenings, topped with crisp chorizo.',
    ],
    ingredients: {
      chorizo: 60,
      onion: 100,
      carrot: 200,
      potato: 200,
      garlic: 2,
      cumin: 3,
      tomatocan: 200,
      stock: 400,
      lentil: 300,
      lemon: 15,
      parsley: 10,
      bread: 100,
    },
    steps: [
      [
        'Snijd de chorizo in kleine blokjes, bak ze in een droge soeppan op middelhoog vuur 4–5 minuten krokant en schep ze eruit. Laat het vet in de pan.',
        'Dice the chorizo small, fry it in a dry soup pot over medium heat for 4–5 minutes until crisp and lift it out. Leave the fat in the pan.',
      ],
      [
        'Fruit de gesnipperde ui en de wortel in blokjes 6 minuten in het vet. Roer de gehakte knoflook en komijn er 1 minuut door.',
        'Cook the chopped onion and diced carrot in the fat for 6 minutes. Stir in the chopped garlic and cumin for 1 minute.',
      ],
      [
        'Doe de aardappel in kleine blokjes, de tomatenblokjes, bouillon en 150 ml water per portie erbij. Laat 15 minuten zacht koken, schep de afgespoelde linzen erdoor en kook nog 5 minuten.',
        'Add the finely diced potato, chopped tomatoes, stock and 150 ml of water per portion. Simmer gently for 15 minutes, stir in the rinsed lentils and cook for another 5 minutes.',
      ],
      [
        'Pureer een derde van de soep en roer het citroensap erdoor. Strooi de chorizo en peterselie erover en geef het geroosterde brood erbij.',
        'Blend a third of the soup and stir in the lemon juice. Scatter over the chorizo and parsley and serve with the toasted bread.',
      ],
    ],
    tip: [
      'Proef voor je zout toevoegt: chorizo en bouillon hebben samen genoeg.',
      'Taste before you add salt: the chorizo and stock bring enough between them.',
    ],
  }),

  dinner('pasta-ham-doperwten', {
    category: 'Vlees',
    method: 'Pan',
    time: [20, 0],
    name: ['Romige pasta met ham en doperwten', 'Creamy pasta with ham and peas'],
    about: [
      'In twintig minuten een zachte pasta met zoete doperwten en citroenschil.',
      'A gentle pasta with sweet peas and lemon zest in twenty minutes.',
    ],
    ingredients: {
      pasta: 170,
      peas: 250,
      oliveoil: 5,
      onion: 80,
      mushroom: 200,
      ham: 100,
      cream: 80,
      lemonpeel: 2,
      parmesan: 20,
      parsley: 5,
    },
    steps: [
      [
        'Kook de pasta beetgaar volgens de verpakking en doe de doperwten er de laatste 4 minuten bij. Houd een kopje kookwater achter.',
        'Cook the pasta until al dente according to the packet and add the peas for the last 4 minutes. Keep a cup of the cooking water.',
      ],
      [
        'Bak intussen de gesnipperde ui en de champignons in plakjes in de olie op hoog vuur 7 minuten, tot ze kleuren. Bak de ham in reepjes 1 minuut mee.',
        'Meanwhile fry the chopped onion and sliced mushrooms in the oil over high heat for 7 minutes, until they colour. Add the strips of ham and fry for 1 minute.',
      ],
      [
        'Schenk de room en een scheut kookwater erbij en laat 2 minuten zacht pruttelen. Schep de pasta, doperwten en citroenschil erdoor.',
        'Pour in the cream and a splash of cooking water and simmer gently for 2 minutes. Fold in the pasta, peas and lemon zest.',
      ],
      [
        'Maal er peper over en strooi de geraspte Parmezaanse kaas en peterselie erop. Zout is niet nodig.',
        'Grind over some pepper and scatter on the grated Parmesan and parsley. It needs no salt.',
      ],
    ],
    tip: [
      'Neem een onbespoten citroen en rasp alleen het geel: het wit eronder is bitter.',
      'Use an unwaxed lemon and grate only the yellow: the white underneath is bitter.',
    ],
  }),

  dinner('souvlaki-pita-tzatziki', {
    category: 'Vlees',
    method: 'Pan',
    time: [25, 15],
    name: ['Varkenssouvlaki met tzatziki', 'Pork souvlaki with tzatziki'],
    about: [
      'Blokjes varkenshaas met oregano en citroen, warm in pitabrood met koele tzatziki.',
      'Cubes of pork with oregano and lemon, warm in pitta with cool tzatziki.',
    ],
    ingredients: {
      porkfillet: 260,
      oregano: 2,
      lemon: 20,
      oliveoil: 15,
      cucumber: 200,
      greek: 150,
      garlic: 1,
      tomato: 200,
      onion: 50,
      pita: 3,
    },
    steps: [
      [
        'Snijd het vlees in blokjes van 2,5 cm en meng ze met de oregano, drie kwart van het citroensap, de helft van de olie en peper. Laat dit 15 minuten marineren en was je handen, het mes en de plank.',
        'Cut the meat into 2.5 cm cubes and mix them with the oregano, three quarters of the lemon juice, half the oil and some pepper. Let this marinate for 15 minutes and wash your hands, knife and board.',
      ],
      [
        'Rasp intussen de komkommer, bestrooi hem met een snufje zout en knijp hem uit. Roer hem met de geraspte knoflook en de rest van het citroensap door de yoghurt.',
        'Meanwhile grate the cucumber, sprinkle it with a pinch of salt and squeeze it out. Stir it into the yoghurt with the grated garlic and the rest of the lemon juice.',
      ],
      [
        'Bak het vlees in de rest van de olie op hoog vuur 7–8 minuten, tot het rondom bruin is en vanbinnen gaar. Bestrooi het met een snufje zout.',
        'Fry the meat in the rest of the oil over high heat for 7–8 minutes, until brown all over and cooked through. Sprinkle with a pinch of salt.',
      ],
      [
        'Warm de pitabroodjes. Vul ze met de tomaat in plakken, de ui in dunne ringen, het vlees en de tzatziki.',
        'Warm the pittas. Fill them with the sliced tomato, thin rings of onion, the meat and the tzatziki.',
      ],
    ],
    tip: [
      'Ga je barbecueën? Rijg het vlees aan stokjes die een half uur in water hebben gelegen, dan verbranden ze niet.',
      'Having a barbecue? Thread the meat onto sticks that have soaked in water for half an hour, so they do not burn.',
    ],
  }),

  dinner('spaanse-rijst-chorizo', {
    category: 'Vlees',
    method: 'Pan',
    time: [20, 25],
    name: ['Spaanse rijst met chorizo en doperwten', 'Spanish rice with chorizo and peas'],
    about: [
      'Alles gaart in één brede pan, tot er een knapperig korstje onder de rijst zit.',
      'Everything cooks in one wide pan, until there is a crisp crust under the rice.',
    ],
    ingredients: {
      chorizo: 60,
      porkfilletlap: 160,
      onion: 100,
      pepper: 200,
      garlic: 2,
      paprika: 4,
      whiterice: 150,
      tomatocan: 200,
      stock: 350,
      peas: 150,
      lemon: 15,
    },
    steps: [
      [
        'Bak de chorizo in plakjes in een brede, droge pan op middelhoog vuur 3 minuten. Bak het vlees in blokjes van 2 cm 4 minuten mee in het rode vet.',
        'Fry the sliced chorizo in a wide, dry pan over medium heat for 3 minutes. Fry the meat, cut into 2 cm cubes, in the red fat for 4 minutes.',
      ],
      [
        'Bak de gesnipperde ui en paprika in repen 6 minuten mee. Roer de gehakte knoflook, het paprikapoeder en de rijst er 1 minuut door, tot de korrels glanzen.',
        'Add the chopped onion and sliced pepper and fry for 6 minutes. Stir in the chopped garlic, paprika and rice for 1 minute, until the grains shine.',
      ],
      [
        'Schenk de tomatenblokjes en hete bouillon erbij, strijk alles glad en laat 18 minuten zacht koken zonder te roeren. Strooi de doperwten er de laatste 6 minuten over. Het vlees en de rijst zijn dan gaar.',
        'Pour in the chopped tomatoes and hot stock, level the top and cook gently for 18 minutes without stirring. Scatter over the peas for the last 6 minutes. The meat and rice are then cooked.',
      ],
      [
        'Zet het vuur 1 minuut hoog voor een korstje en laat de pan daarna 5 minuten onder een theedoek staan. Sprenkel het citroensap erover.',
        'Turn up the heat for 1 minute to form a crust, then let the pan stand under a tea towel for 5 minutes. Sprinkle over the lemon juice.',
      ],
    ],
    tip: [
      'Nog harde korrels en geen vocht meer? Schenk er een half kopje heet water bij en leg er een deksel op.',
      'Still hard grains but no liquid left? Add half a cup of hot water and put on a lid.',
    ],
  }),
];
