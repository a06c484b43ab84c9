/*
 * Builds the list of chicken and turkey dinner recipes, in Dutch and English, as plain data passed
 * through `dinner` once when the module loads. Each call takes a slug and a details object, and
 * its result goes into the exported array in source order. Reader-facing text comes in pairs with
 * Dutch at index 0 and English at index 1, so a change to one half needs the same change in the
 * other. The `category` and `method` labels are exceptions, held as single Dutch strings. The
 * steps name ingredients by share, such as half the oil, so the amounts themselves stand only in
 * `ingredients`.
 */
import { dinner } from './dinner';

/**
 * `time` holds hands-on minutes, then the remaining minutes: the honey mustard traybake has [15,
 * 40], and its roasting of 15 plus 22–25 minutes gives 37–40, so retiming a step can mean changing
 * `time`. Amounts have no unit: `egg: 2` counts pieces, `chicken: 250` cannot. The key `pepper` is
 * the vegetable, called "paprika" in the Dutch text, while the key `paprika` is the powder; ground
 * pepper, salt and water appear only in the steps. Turkey dishes also use category 'Kip'. Slugs
 * are separate from titles: `kiprisotto-courgette` is titled "Romige kiprijst met courgette". Keep
 * hand-washing and doneness cues in both languages when editing steps.
 */
export const chickenDinners = [
  dinner('kip-tikka-masala', {
    category: 'Kip',
    method: 'Pan',
    time: [30, 20],
    name: ['Kip tikka masala', 'Chicken tikka masala'],
    about: [
      'In yoghurt gemarineerde kip in een romige tomatensaus met warme specerijen.',
      'Yoghurt-marinated chicken in a creamy tomato sauce with warm spices.',
    ],
    ingredients: {
      chickenmeat: 280,
      yoghurt: 80,
      curry: 6,
      ginger: 15,
      garlic: 2,
      oliveoil: 15,
      onion: 150,
      paprika: 3,
      tomatocan: 400,
      whiterice: 140,
      cream: 50,
      lemon: 10,
      spinach: 150,
    },
    steps: [
      [
        'Snijd de kip in blokjes van 3 cm. Meng ze met de yoghurt, de helft van het kerriepoeder en een snufje zout en laat 15 minuten staan. Was je handen, het mes en de plank.',
        'Cut the chicken into 3 cm cubes. Mix them with the yoghurt, half the curry powder and a pinch of salt and let it stand for 15 minutes. Wash your hands, knife and board.',
      ],
      [
        'Bak de kip in de helft van de olie op hoog vuur 6 minuten, tot de randjes donker kleuren, en schep hem eruit. Bak de gesnipperde ui in de rest van de olie 8 minuten op middelhoog vuur.',
        'Fry the chicken in half the oil over high heat for 6 minutes, until the edges turn dark, and lift it out. Fry the chopped onion in the rest of the oil over medium heat for 8 minutes.',
      ],
      [
        'Roer de geraspte gember, gehakte knoflook, het paprikapoeder en de rest van het kerriepoeder er 1 minuut door. Doe de tomatenblokjes en de kip erbij en laat 15 minuten zacht pruttelen, tot de kip vanbinnen gaar is. Kook intussen de rijst.',
        'Stir in the grated ginger, chopped garlic, paprika and the rest of the curry powder for 1 minute. Add the chopped tomatoes and the chicken and simmer gently for 15 minutes, until the chicken is cooked through. Meanwhile cook the rice.',
      ],
      [
        'Laat de gewassen spinazie er 2 minuten in slinken. Roer de room en het citroensap erdoor, proef op zout en serveer met de rijst.',
        'Let the washed spinach wilt in it for 2 minutes. Stir in the cream and lemon juice, taste for salt and serve with the rice.',
      ],
    ],
    tip: [
      'Laat de kip gerust een nacht in de koelkast marineren: hij wordt er malser van.',
      'Feel free to marinate the chicken overnight in the refrigerator: it gets more tender.',
    ],
  }),

  dinner('kipsate-pindasaus-komkommer', {
    category: 'Kip',
    method: 'Pan',
    time: [30, 0],
    name: ['Kipsaté met zoetzure komkommer', 'Chicken satay with pickled cucumber'],
    about: [
      'Kip met ketjap uit een hete pan, warme pindasaus en knapperige komkommer.',
      'Sweet soy chicken from a hot pan, warm peanut sauce and crunchy cucumber.',
    ],
    ingredients: {
      whiterice: 140,
      cucumber: 250,
      lime: 25,
      honey: 10,
      chickenmeat: 280,
      ketjap: 20,
      garlic: 2,
      oliveoil: 10,
      peanut: 50,
      milk: 100,
      sambal: 5,
      greenbean: 200,
    },
    steps: [
      [
        'Kook de rijst volgens de verpakking en de sperziebonen 8 minuten; houd ze afgegoten warm onder het deksel. Snijd de komkommer in dunne plakjes en schep ze om met drie kwart van het limoensap, de honing en een snufje zout.',
        'Cook the rice according to the packet and boil the green beans for 8 minutes; drain them and keep them warm under the lid. Slice the cucumber thinly and toss it with three quarters of the lime juice, the honey and a pinch of salt.',
      ],
      [
        'Snijd de kip in repen, meng ze met drie kwart van de ketjap en de helft van de gehakte knoflook en was je handen, het mes en de plank. Bak de repen in de olie op vrij hoog vuur 8–9 minuten, tot ze glanzend bruin zijn en vanbinnen niet meer roze.',
        'Cut the chicken into strips, mix them with three quarters of the sweet soy sauce and half the chopped garlic and wash your hands, knife and board. Fry the strips in the oil over fairly high heat for 8–9 minutes, until glossy brown and no longer pink inside.',
      ],
      [
        'Verwarm intussen de pindakaas met de melk, sambal, de rest van de knoflook en de rest van de ketjap al roerend 3 minuten, tot een gladde saus. Roer de rest van het limoensap erdoor.',
        'Meanwhile heat the peanut butter with the milk, sambal, the rest of the garlic and the rest of the sweet soy sauce for 3 minutes, stirring, to a smooth sauce. Stir in the rest of the lime juice.',
      ],
      [
        'Verdeel de rijst, boontjes en kip over de borden. Schep de pindasaus erover en de komkommer ernaast.',
        'Share out the rice, beans and chicken between the plates. Spoon over the peanut sauce and serve the cucumber alongside.',
      ],
    ],
    tip: [
      'Pindasaus dikt na als hij afkoelt: een scheutje heet water maakt hem weer schenkbaar.',
      'Peanut sauce thickens as it cools: a splash of hot water makes it pourable again.',
    ],
  }),

  dinner('kip-teriyaki-sesam', {
    category: 'Kip',
    method: 'Wok',
    time: [25, 0],
    name: ['Kip teriyaki met broccoli', 'Chicken teriyaki with broccoli'],
    about: [
      'Kip in een plakkerig laagje van soja, honing en gember, met veel broccoli.',
      'Chicken in a sticky coat of soy, honey and ginger, with plenty of broccoli.',
    ],
    ingredients: {
      whiterice: 140,
      soysauce: 30,
      honey: 20,
      ginger: 15,
      cornstarch: 5,
      chicken: 280,
      oliveoil: 15,
      broccoli: 300,
      carrot: 150,
      sesame: 10,
    },
    steps: [
      [
        'Kook de rijst volgens de verpakking. Roer de sojasaus, honing, geraspte gember, maizena en 25 ml water per portie glad.',
        'Cook the rice according to the packet. Stir the soy sauce, honey, grated ginger, cornflour and 25 ml of water per portion until smooth.',
      ],
      [
        'Verdeel de broccoli in kleine roosjes en snijd de wortel in dunne plakjes. Snijd daarna de kip in blokjes van 2 cm en was je handen, het mes en de plank.',
        'Cut the broccoli into small florets and slice the carrot thinly. Then cut the chicken into 2 cm cubes and wash your hands, knife and board.',
      ],
      [
        'Roerbak de kip in twee derde van de olie op hoog vuur 7–8 minuten, tot hij bruin is en vanbinnen niet meer roze, en schep hem eruit. Roerbak de groenten in de rest van de olie 3 minuten, doe er een scheutje water bij en stoom ze 3 minuten onder een deksel.',
        'Stir-fry the chicken in two thirds of the oil over high heat for 7–8 minutes, until brown and no longer pink inside, and lift it out. Stir-fry the vegetables in the rest of the oil for 3 minutes, add a splash of water and steam them under a lid for 3 minutes.',
      ],
      [
        'Doe de kip terug, schenk de saus erbij en laat hem in 1–2 minuten glanzend indikken. Schep op de rijst en strooi het sesamzaad erover.',
        'Return the chicken, pour in the sauce and let it thicken to a shine for 1–2 minutes. Spoon over the rice and scatter on the sesame seeds.',
      ],
    ],
    tip: [
      'Honing brandt snel: draai het vuur lager voordat de saus erin gaat.',
      'Honey burns quickly: turn down the heat before the sauce goes in.',
    ],
  }),

  dinner('kip-citroen-rozemarijn-oven', {
    category: 'Kip',
    method: 'Oven',
    time: [20, 45],
    name: ['Kip uit de oven met citroen en rozemarijn', 'Roast chicken with lemon and rosemary'],
    about: [
      'Sappige kippendijen, krokante aardappelen en zoete ui, allemaal op één bakplaat.',
      'Juicy chicken thighs, crisp potatoes and sweet onion, all on one tray.',
    ],
    ingredients: {
      potato: 500,
      onion: 150,
      carrot: 200,
      garlic: 3,
      rosemary: 2,
      oliveoil: 20,
      chickenmeat: 300,
      lemon: 25,
      olives: 30,
      parsley: 5,
    },
    steps: [
      [
        'Verwarm de oven voor op 200 °C. Was de aardappelen en snijd ze met schil in blokjes van 2 cm, de ui in parten en de wortel in schuine plakken. Schep ze met de ongepelde teentjes knoflook, de helft van de rozemarijn en twee derde van de olie om op een bakplaat.',
        'Preheat the oven to 200°C. Wash the potatoes and cut them, skin on, into 2 cm cubes, the onion into wedges and the carrot into diagonal slices. Toss them on a baking tray with the unpeeled garlic cloves, half the rosemary and two thirds of the oil.',
      ],
      [
        'Rooster de groenten 20 minuten. Wrijf intussen de kip in met de rest van de olie en rozemarijn, de helft van het citroensap, peper en een snufje zout en was je handen.',
        'Roast the vegetables for 20 minutes. Meanwhile rub the chicken with the rest of the oil and rosemary, half the lemon juice, pepper and a pinch of salt and wash your hands.',
      ],
      [
        'Schep de groenten om, leg de kip erop en rooster alles nog 22–25 minuten. De kip is gaar als het sap helder is en de kern 75 °C; strooi de olijven de laatste 5 minuten erbij.',
        'Turn the vegetables, lay the chicken on top and roast everything for another 22–25 minutes. The chicken is done when the juice runs clear and the middle is 75°C; add the olives for the last 5 minutes.',
      ],
      [
        'Knijp de zachte knoflook uit de schil over de groenten. Sprenkel de rest van het citroensap erover en strooi de peterselie erop.',
        'Squeeze the soft garlic out of its skin over the vegetables. Sprinkle over the rest of the lemon juice and the parsley.',
      ],
    ],
    tip: [
      'Gebruik voor kip met bot 15 minuten extra en controleer altijd het dikste deel.',
      'For chicken on the bone allow 15 minutes more, and always check the thickest part.',
    ],
  }),

  dinner('kip-cacciatore', {
    category: 'Kip',
    method: 'Stoofpan',
    time: [25, 35],
    name: ['Italiaanse kipstoof met olijven', 'Chicken cacciatore with olives'],
    about: [
      'Kippendij in rode wijn en tomaat, met paprika, olijven en een stuk brood om te dopen.',
      'Chicken thigh in red wine and tomato, with peppers, olives and bread for dipping.',
    ],
    ingredients: {
      chickenmeat: 300,
      oliveoil: 15,
      onion: 150,
      pepper: 200,
      mushroom: 200,
      garlic: 2,
      redwine: 100,
      tomatocan: 400,
      rosemary: 1,
      olives: 40,
      ciabatta: 150,
    },
    steps: [
      [
        'Dep de kip droog en bestrooi hem met peper en een snufje zout. Bak hem in de olie in een stoofpan op vrij hoog vuur 3–4 minuten per kant bruin en leg hem op een bord. Was je handen.',
        'Pat the chicken dry and season it with pepper and a pinch of salt. Brown it in the oil in a stew pot over fairly high heat for 3–4 minutes on each side and put it on a plate. Wash your hands.',
      ],
      [
        'Bak de ui in halve ringen, de paprika in repen en de champignons in kwarten 8 minuten in het bakvet. Bak de gehakte knoflook 1 minuut mee, schenk de wijn erbij en laat 2 minuten inkoken.',
        'Fry the onion in half rings, the sliced pepper and quartered mushrooms in the pan fat for 8 minutes. Add the chopped garlic and fry for 1 minute, pour in the wine and reduce for 2 minutes.',
      ],
      [
        'Doe de tomatenblokjes, rozemarijn en de kip met zijn sap erbij. Stoof met het deksel schuin op de pan 30 minuten op laag vuur, tot de kip gaar is en uit elkaar valt. Warm de olijven de laatste 5 minuten mee.',
        'Add the chopped tomatoes, rosemary and the chicken with its juices. Set the lid ajar and stew over low heat for 30 minutes, until the chicken is cooked and falls apart. Add the olives for the last 5 minutes.',
      ],
      [
        'Breng de stoof op smaak met peper; de olijven brengen het zout mee. Warm de ciabatta kort in de broodrooster en geef hem erbij.',
        'Season the stew with pepper; the olives bring the salt. Warm the ciabatta briefly in the toaster and serve it alongside.',
      ],
    ],
    tip: [
      'Over? Koel de stoof snel terug, bewaar hem afgedekt in de koelkast en warm hem de volgende dag goed door.',
      'Leftovers? Cool the stew quickly, keep it covered in the refrigerator and reheat it the next day until it is piping hot.',
    ],
  }),

  dinner('kip-parmigiana', {
    category: 'Kip',
    method: 'Oven & pan',
    time: [30, 20],
    name: ['Kip parmigiana met spaghetti', 'Chicken parmigiana with spaghetti'],
    about: [
      'Krokante kip onder tomatensaus en gesmolten mozzarella.',
      'Crisp chicken under tomato sauce and melted mozzarella.',
    ],
    ingredients: {
      tomatocan: 400,
      garlic: 2,
      oregano: 1,
      chicken: 260,
      flour: 10,
      egg: 1,
      breadcrumbs: 30,
      parmesan: 15,
      oliveoil: 25,
      mozzarella: 70,
      pasta: 120,
      basil: 5,
    },
    steps: [
      [
        'Verwarm de oven voor op 200 °C. Bak de gehakte knoflook 1 minuut in een scheutje van de olie, doe de tomatenblokjes, oregano en een snufje zout erbij en laat 12 minuten inkoken.',
        'Preheat the oven to 200°C. Fry the chopped garlic in a splash of the oil for 1 minute, add the chopped tomatoes, oregano and a pinch of salt and reduce for 12 minutes.',
      ],
      [
        'Snijd de kip horizontaal in dunne lappen en bestrooi ze met peper. Haal ze door het meel, het losgeklopte ei en het paneermeel met de geraspte Parmezaanse kaas. Was je handen.',
        'Cut the chicken horizontally into thin escalopes and season them with pepper. Coat them in the flour, the beaten egg and the breadcrumbs with the grated Parmesan. Wash your hands.',
      ],
      [
        'Bak de kip in de rest van de olie 2 minuten per kant goudbruin. Leg hem in een ovenschaal, schep de helft van de saus en de mozzarella erop en bak 12–15 minuten, tot de kip vanbinnen niet meer roze is.',
        'Fry the chicken in the rest of the oil for 2 minutes on each side, until golden brown. Put it in an ovenproof dish, top with half the sauce and the mozzarella and bake for 12–15 minutes, until the chicken is no longer pink inside.',
      ],
      [
        'Kook intussen de spaghetti beetgaar en schep hem door de rest van de saus. Leg de kip ernaast en scheur de basilicum erover.',
        'Meanwhile cook the spaghetti until al dente and toss it with the rest of the sauce. Serve the chicken beside it and tear over the basil.',
      ],
    ],
    tip: [
      'Laat een randje van de korst vrij van saus: daar blijft hij krokant.',
      'Leave an edge of the crust free of sauce: that is where it stays crisp.',
    ],
  }),

  dinner('caesarsalade-kip', {
    category: 'Kip',
    method: 'Geen oven',
    time: [25, 0],
    name: ['Caesarsalade met kip en croutons', 'Chicken Caesar salad with croutons'],
    about: [
      'Een lichtere caesar met spinazie en komkommer, een yoghurtdressing en knapperig brood.',
      'A lighter Caesar with spinach and cucumber, a yoghurt dressing and crunchy bread.',
    ],
    ingredients: {
      egg: 2,
      ciabatta: 150,
      oliveoil: 15,
      chicken: 250,
      yoghurt: 60,
      mayonnaise: 15,
      mustard: 5,
      lemon: 10,
      capers: 10,
      spinach: 150,
      cucumber: 200,
      parmesan: 20,
    },
    steps: [
      [
        'Kook de eieren 9 minuten, laat ze schrikken en pel ze. Scheur de ciabatta in stukjes en bak ze in twee derde van de olie op middelhoog vuur 5 minuten knapperig.',
        'Boil the eggs for 9 minutes, cool them under cold water and peel them. Tear the ciabatta into pieces and fry them in two thirds of the oil over medium heat for 5 minutes, until crisp.',
      ],
      [
        'Snijd de kip horizontaal in dunne lappen, bestrooi ze met peper en was je handen, het mes en de plank. Bak de lappen in de rest van de olie 4 minuten per kant, tot ze vanbinnen niet meer roze zijn.',
        'Cut the chicken horizontally into thin escalopes, season them with pepper and wash your hands, knife and board. Fry the escalopes in the rest of the oil for 4 minutes on each side, until no longer pink inside.',
      ],
      [
        'Klop de yoghurt, mayonaise, mosterd, het citroensap, de fijngehakte kappertjes en de helft van de geraspte Parmezaanse kaas tot een dressing.',
        'Whisk the yoghurt, mayonnaise, mustard, lemon juice, finely chopped capers and half the grated Parmesan into a dressing.',
      ],
      [
        'Schep de gewassen spinazie en de komkommer in plakjes om met de dressing. Leg de kip in reepjes, de eieren, croutons en de rest van de kaas erop.',
        'Toss the washed spinach and sliced cucumber with the dressing. Top with the sliced chicken, eggs, croutons and the rest of the cheese.',
      ],
    ],
    tip: [
      'Brood van gisteren geeft de beste croutons.',
      'Yesterday’s bread makes the best croutons.',
    ],
  }),

  dinner('kipshoarma-knoflooksaus', {
    category: 'Kip',
    method: 'Pan',
    time: [25, 0],
    name: ['Kipshoarma met knoflooksaus', 'Chicken shawarma with garlic sauce'],
    about: [
      'Zelfgekruide shoarma met een frisse yoghurtsaus en veel knapperige groente.',
      'Home-spiced shawarma with a fresh yoghurt sauce and plenty of crunchy vegetables.',
    ],
    ingredients: {
      chickenmeat: 280,
      cumin: 4,
      paprika: 4,
      cinnamon: 1,
      oliveoil: 15,
      onion: 100,
      greek: 120,
      garlic: 1,
      lemon: 15,
      cucumber: 150,
      tomato: 150,
      pita: 3,
    },
    steps: [
      [
        'Snijd de kip in dunne reepjes en meng ze met de komijn, het paprikapoeder, de kaneel, peper, een snufje zout en de helft van de olie. Was je handen, het mes en de plank.',
        'Cut the chicken into thin strips and mix them with the cumin, paprika, cinnamon, pepper, a pinch of salt and half the oil. Wash your hands, knife and board.',
      ],
      [
        'Roer de yoghurt met de geraspte knoflook en de helft van het citroensap. Snijd de komkommer en tomaat in blokjes en schep ze om met de rest van het citroensap.',
        'Stir the yoghurt with the grated garlic and half the lemon juice. Dice the cucumber and tomato and toss them with the rest of the lemon juice.',
      ],
      [
        'Bak de ui in ringen in de rest van de olie op hoog vuur 4 minuten. Bak de kip 8 minuten mee, tot de randjes krokant zijn en hij vanbinnen niet meer roze is.',
        'Fry the sliced onion in the rest of the oil over high heat for 4 minutes. Add the chicken and fry for 8 minutes, until the edges are crisp and it is no longer pink inside.',
      ],
      [
        'Warm de pitabroodjes en vul ze met de shoarma, salade en knoflooksaus.',
        'Warm the pittas and fill them with the shawarma, salad and garlic sauce.',
      ],
    ],
    tip: [
      'Spreid de kip uit en laat hem de eerste minuten met rust: zo bakt hij in plaats van te stoven.',
      'Spread out the chicken and leave it alone for the first few minutes: it fries instead of stewing.',
    ],
  }),

  dinner('kipfajita-guacamole', {
    category: 'Kip',
    method: 'Pan',
    time: [25, 0],
    name: ['Kipfajita’s met avocado en limoen', 'Chicken fajitas with avocado and lime'],
    about: [
      'Geblakerde paprika en kip in warme tortilla’s, met grof geprakte avocado.',
      'Charred peppers and chicken in warm tortillas, with roughly crushed avocado.',
    ],
    ingredients: {
      chicken: 250,
      cumin: 3,
      paprika: 4,
      oliveoil: 15,
      pepper: 300,
      onion: 150,
      avocado: 120,
      lime: 25,
      tortilla: 4,
      sourcream: 40,
      tomato: 150,
    },
    steps: [
      [
        'Snijd de paprika en ui in repen. Snijd daarna de kip in repen, meng ze met de komijn, het paprikapoeder en een snufje zout en was je handen, het mes en de plank.',
        'Cut the pepper and onion into strips. Then cut the chicken into strips, mix them with the cumin, paprika and a pinch of salt and wash your hands, knife and board.',
      ],
      [
        'Bak de kip in de helft van de olie op hoog vuur 6–7 minuten, tot hij bruin is en vanbinnen niet meer roze, en schep hem eruit. Bak de paprika en ui in de rest van de olie 6 minuten, tot er donkere plekken op komen.',
        'Fry the chicken in half the oil over high heat for 6–7 minutes, until brown and no longer pink inside, and lift it out. Fry the pepper and onion in the rest of the oil for 6 minutes, until they have dark patches.',
      ],
      [
        'Prak de avocado met de helft van het limoensap en een snufje zout. Snijd de tomaat in blokjes en schep de rest van het limoensap door de kip en groenten.',
        'Crush the avocado with half the lime juice and a pinch of salt. Dice the tomato and stir the rest of the lime juice into the chicken and vegetables.',
      ],
      [
        'Warm de tortilla’s in een droge pan en vul ze aan tafel met alles en een lepel zure room.',
        'Warm the tortillas in a dry pan and fill them at the table with everything and a spoonful of soured cream.',
      ],
    ],
    tip: [
      'Laat de pan echt heet worden: die donkere plekjes zijn de smaak.',
      'Let the pan get really hot: those dark patches are the flavour.',
    ],
  }),

  dinner('quesadilla-kip-mais', {
    category: 'Kip',
    method: 'Pan',
    time: [25, 0],
    name: ['Quesadilla met kip en mais', 'Chicken and sweetcorn quesadilla'],
    about: [
      'Dubbelgevouwen tortilla’s met smeltende cheddar, kip en een snelle tomatensalsa.',
      'Folded tortillas with melting cheddar, chicken and a quick tomato salsa.',
    ],
    ingredients: {
      tomato: 250,
      lime: 15,
      chicken: 220,
      oliveoil: 10,
      cumin: 3,
      corn: 140,
      pepper: 150,
      tortilla: 4,
      cheddar: 70,
      cucumber: 150,
    },
    steps: [
      [
        'Snijd de tomaten in kleine blokjes en meng ze met het limoensap en een snufje zout. Snijd de paprika in kleine blokjes.',
        'Dice the tomatoes small and mix them with the lime juice and a pinch of salt. Dice the pepper small.',
      ],
      [
        'Snijd de kip in kleine blokjes en was je handen, het mes en de plank. Bak de blokjes in de olie op hoog vuur 6 minuten, tot ze vanbinnen niet meer roze zijn. Bak de paprika en komijn 3 minuten mee en schep de uitgelekte mais erdoor.',
        'Cut the chicken into small cubes and wash your hands, knife and board. Fry the cubes in the oil over high heat for 6 minutes, until no longer pink inside. Add the pepper and cumin and fry for 3 minutes, then stir in the drained sweetcorn.',
      ],
      [
        'Verdeel de kip en de geraspte cheddar over de helft van elke tortilla en vouw hem dicht. Bak ze in een droge pan op middelhoog vuur 2–3 minuten per kant, tot de kaas smelt.',
        'Spread the chicken and grated cheddar over half of each tortilla and fold it over. Toast them in a dry pan over medium heat for 2–3 minutes on each side, until the cheese melts.',
      ],
      [
        'Snijd de quesadilla’s in punten en serveer met de salsa en de komkommer in repen.',
        'Cut the quesadillas into wedges and serve with the salsa and sticks of cucumber.',
      ],
    ],
    tip: [
      'Niet te vol scheppen: bij het keren moet de kaas alles kunnen vasthouden.',
      'Do not overfill them: the cheese has to hold everything together when you turn them.',
    ],
  }),

  dinner('pasta-kip-spinazie-roomkaas', {
    category: 'Kip',
    method: 'Pan',
    time: [25, 0],
    name: ['Pasta met kip, spinazie en roomkaas', 'Pasta with chicken, spinach and cream cheese'],
    about: [
      'Een zachte, snelle pasta met citroen en geroosterde walnoten.',
      'A gentle, quick pasta with lemon and toasted walnuts.',
    ],
    ingredients: {
      pasta: 160,
      walnut: 20,
      chicken: 240,
      oliveoil: 10,
      garlic: 2,
      mushroom: 200,
      spinach: 250,
      creamcheese: 50,
      lemon: 10,
      lemonpeel: 2,
    },
    steps: [
      [
        'Kook de pasta beetgaar volgens de verpakking en bewaar een kopje kookwater. Rooster intussen de gehakte walnoten 2–3 minuten in een droge koekenpan, schep ze eruit en ga verder met de kip.',
        'Cook the pasta until al dente according to the packet and keep a cup of the cooking water. Meanwhile toast the chopped walnuts in a dry frying pan for 2–3 minutes, tip them out and carry on with the chicken.',
      ],
      [
        'Snijd de kip in reepjes en was je handen, het mes en de plank. Bak de reepjes in de olie op vrij hoog vuur 6 minuten, tot ze bruin zijn en vanbinnen niet meer roze, en schep ze eruit.',
        'Cut the chicken into strips and wash your hands, knife and board. Fry the strips in the oil over fairly high heat for 6 minutes, until brown and no longer pink inside, and lift them out.',
      ],
      [
        'Bak de champignons in plakjes 5 minuten en de gehakte knoflook 1 minuut. Laat de gewassen spinazie er 2 minuten bij slinken en bestrooi met een snufje zout.',
        'Fry the sliced mushrooms for 5 minutes and the chopped garlic for 1 minute. Let the washed spinach wilt with them for 2 minutes and sprinkle with a pinch of salt.',
      ],
      [
        'Roer de roomkaas, het citroensap en een scheut kookwater erdoor tot een saus. Schep de kip, pasta en citroenschil erdoor, maal er peper over en strooi de walnoten erop.',
        'Stir in the cream cheese, lemon juice and a splash of cooking water to make a sauce. Fold in the chicken, pasta and lemon zest, add some pepper and scatter over the walnuts.',
      ],
    ],
    tip: [
      'Rasp de citroen voordat je hem uitperst, dat gaat veel makkelijker.',
      'Grate the lemon before you squeeze it: it is much easier.',
    ],
  }),

  dinner('kip-witte-wijn-spek', {
    category: 'Kip',
    method: 'Stoofpan',
    time: [25, 35],
    name: ['Kip in witte wijn met spek', 'Chicken in white wine with bacon'],
    about: [
      'Een lichte coq au vin met champignons en wortel, en aardappelen om de saus op te nemen.',
      'A light coq au vin with mushrooms and carrots, and potatoes to soak up the sauce.',
    ],
    ingredients: {
      bacon: 40,
      chickenmeat: 280,
      flour: 10,
      onion: 100,
      carrot: 200,
      mushroom: 200,
      garlic: 2,
      whitewine: 150,
      stock: 150,
      rosemary: 1,
      potato: 400,
      parsley: 10,
      cremefraiche: 30,
    },
    steps: [
      [
        'Bak het spek in reepjes in een droge stoofpan op middelhoog vuur 5 minuten en schep het eruit. Bestuif de kip met het meel en peper en bak hem in het spekvet 3–4 minuten per kant bruin. Was je handen.',
        'Fry the bacon strips in a dry stew pot over medium heat for 5 minutes and lift them out. Dust the chicken with the flour and pepper and brown it in the bacon fat for 3–4 minutes on each side. Wash your hands.',
      ],
      [
        'Leg de kip bij het spek. Bak de ui in parten, de wortel in plakken en de halve champignons 6 minuten in de pan en de gehakte knoflook 1 minuut.',
        'Put the chicken with the bacon. Fry the onion wedges, sliced carrot and halved mushrooms in the pan for 6 minutes, and the chopped garlic for 1 minute.',
      ],
      [
        'Schenk de wijn erbij en laat 2 minuten koken. Doe de bouillon, rozemarijn, kip en het spek erbij en stoof met het deksel op de pan 30 minuten zacht, tot de kip gaar is en met een vork uit elkaar gaat. Kook intussen de geschilde aardappelen 20 minuten.',
        'Pour in the wine and let it boil for 2 minutes. Add the stock, rosemary, chicken and bacon, cover and stew gently for 30 minutes, until the chicken is cooked and comes apart with a fork. Meanwhile boil the peeled potatoes for 20 minutes.',
      ],
      [
        'Roer de crème fraîche en peterselie door de saus en proef; zout is zelden nodig. Serveer met de aardappelen.',
        'Stir the crème fraîche and parsley into the sauce and taste; it rarely needs salt. Serve with the potatoes.',
      ],
    ],
    tip: [
      'Gebruik een droge wijn die je ook zou drinken; een zoete maakt de saus plakkerig.',
      'Use a dry wine that you would also drink; a sweet one makes the sauce cloying.',
    ],
  }),

  dinner('thaise-kokoscurry-kip', {
    category: 'Kip',
    method: 'Wok',
    time: [25, 0],
    name: ['Kokoscurry met kip en sperziebonen', 'Coconut curry with chicken and green beans'],
    about: [
      'Snelle curry uit de wok: kokos, gember en limoen, met groenten die nog beet hebben.',
      'A quick curry from the wok: coconut, ginger and lime, with vegetables that keep their bite.',
    ],
    ingredients: {
      whiterice: 130,
      greenbean: 200,
      pepper: 150,
      chicken: 250,
      oliveoil: 10,
      ginger: 20,
      garlic: 2,
      curry: 6,
      sambal: 5,
      coconutmilk: 150,
      soysauce: 10,
      lime: 20,
      basil: 10,
    },
    steps: [
      [
        'Kook de rijst volgens de verpakking en de sperziebonen 6 minuten. Snijd de paprika in repen, rasp de gember en hak de knoflook.',
        'Cook the rice according to the packet and boil the green beans for 6 minutes. Cut the pepper into strips, grate the ginger and chop the garlic.',
      ],
      [
        'Snijd de kip in dunne reepjes en was je handen, het mes en de plank. Roerbak de reepjes in de olie op hoog vuur 5 minuten, tot ze vanbinnen niet meer roze zijn.',
        'Cut the chicken into thin strips and wash your hands, knife and board. Stir-fry the strips in the oil over high heat for 5 minutes, until no longer pink inside.',
      ],
      [
        'Roer de gember, knoflook, sambal en het kerriepoeder er op lager vuur 1 minuut door. Schenk de kokosmelk en 50 ml water per portie erbij, doe de paprika en boontjes erin en laat 5 minuten zacht koken.',
        'Stir in the ginger, garlic, sambal and curry powder over lower heat for 1 minute. Pour in the coconut milk and 50 ml of water per portion, add the pepper and beans and simmer gently for 5 minutes.',
      ],
      [
        'Maak de curry af met de sojasaus en het limoensap. Scheur de basilicum erover en serveer met de rijst.',
        'Finish the curry with the soy sauce and lime juice. Tear over the basil and serve with the rice.',
      ],
    ],
    tip: [
      'De rest van het blik kokosmelk vries je in een ijsblokjesvorm in voor een volgende keer.',
      'Freeze the rest of the tin of coconut milk in an ice cube tray for next time.',
    ],
  }),

  dinner('kip-cashew-paprika', {
    category: 'Kip',
    method: 'Wok',
    time: [25, 0],
    name: ['Kip met cashewnoten en paprika', 'Cashew chicken with peppers'],
    about: [
      'Een klassieker uit de Chinese keuken: hartig, knapperig en zo op tafel.',
      'A classic of Chinese cooking: savoury, crunchy and quickly on the table.',
    ],
    ingredients: {
      whiterice: 140,
      chicken: 260,
      cornstarch: 10,
      soysauce: 25,
      honey: 10,
      stock: 100,
      cashew: 35,
      oliveoil: 15,
      pepper: 200,
      zucchini: 200,
      garlic: 2,
      ginger: 10,
    },
    steps: [
      [
        'Kook de rijst volgens de verpakking. Snijd de paprika en courgette in blokjes. Roer de sojasaus, honing, bouillon en de helft van de maizena glad.',
        'Cook the rice according to the packet. Dice the pepper and courgette. Stir the soy sauce, honey, stock and half the cornflour until smooth.',
      ],
      [
        'Rooster de cashewnoten 2–3 minuten in een droge wok en schep ze eruit. Snijd de kip in blokjes van 2 cm, schep ze om met de rest van de maizena en was je handen, het mes en de plank.',
        'Toast the cashew nuts in a dry wok for 2–3 minutes and tip them out. Cut the chicken into 2 cm cubes, toss them in the rest of the cornflour and wash your hands, knife and board.',
      ],
      [
        'Roerbak de kip in twee derde van de olie op hoog vuur 7 minuten, tot hij goudbruin is en vanbinnen niet meer roze, en schep hem eruit. Roerbak de groenten in de rest van de olie 4 minuten en de gehakte knoflook en geraspte gember 1 minuut.',
        'Stir-fry the chicken in two thirds of the oil over high heat for 7 minutes, until golden brown and no longer pink inside, and lift it out. Stir-fry the vegetables in the rest of the oil for 4 minutes, and the chopped garlic and grated ginger for 1 minute.',
      ],
      [
        'Doe de kip en saus erbij en roer 1 minuut, tot alles glanst. Schep de cashewnoten er als laatste door en serveer met de rijst.',
        'Add the chicken and sauce and stir for 1 minute, until everything shines. Fold in the cashew nuts last and serve with the rice.',
      ],
    ],
    tip: [
      'Ongezouten cashewnoten passen hier het best, want de sojasaus is al zout.',
      'Unsalted cashew nuts suit this best, as the soy sauce is salty already.',
    ],
  }),

  dinner('krokante-kipburger', {
    category: 'Kip',
    method: 'Oven & pan',
    time: [30, 25],
    name: ['Krokante kipburger met wortelsalade', 'Crispy chicken burger with carrot slaw'],
    about: [
      'Kip met een knapperige korst op een zacht broodje, met frisse salade en ovenaardappeltjes.',
      'Chicken with a crunchy crust in a soft roll, with fresh slaw and roast potatoes.',
    ],
    ingredients: {
      potato: 400,
      oliveoil: 25,
      carrot: 150,
      apple: 100,
      yoghurt: 60,
      mustard: 5,
      chicken: 240,
      flour: 10,
      egg: 1,
      breadcrumbs: 35,
      paprika: 3,
      bun: 2,
    },
    steps: [
      [
        'Verwarm de oven voor op 210 °C. Snijd de gewassen aardappelen in dunne parten, schep ze om met iets minder dan de helft van de olie en bak ze op een bakplaat 30 minuten. Keer ze halverwege.',
        'Preheat the oven to 210°C. Cut the washed potatoes into thin wedges, toss them with a little less than half the oil and bake them on a tray for 30 minutes, turning halfway.',
      ],
      [
        'Rasp de wortel en appel grof en meng ze met de yoghurt, mosterd, peper en een snufje zout.',
        'Grate the carrot and apple coarsely and mix them with the yoghurt, mustard, pepper and a pinch of salt.',
      ],
      [
        'Snijd de kip horizontaal in lappen van gelijke dikte en bestrooi ze met peper en een snufje zout. Haal ze door het meel, het losgeklopte ei en het paneermeel met het paprikapoeder en was je handen, het mes en de plank. Bak de lappen in de rest van de olie op middelhoog vuur 4–5 minuten per kant, tot ze vanbinnen niet meer roze zijn.',
        'Cut the chicken horizontally into escalopes of even thickness and season them with pepper and a pinch of salt. Coat them in the flour, the beaten egg and the breadcrumbs with the paprika and wash your hands, knife and board. Fry the escalopes in the rest of the oil over medium heat for 4–5 minutes on each side, until no longer pink inside.',
      ],
      [
        'Rooster de broodjes, schep er wortelsalade op en leg de kip erop. Geef de rest van de salade en de aardappelen erbij.',
        'Toast the rolls, add some of the slaw and top with the chicken. Serve with the rest of the slaw and the potatoes.',
      ],
    ],
    tip: [
      'Een grove kruimel geeft meer krak: verkruimel een droge boterham in plaats van fijn paneermeel.',
      'Coarse crumbs give more crunch: crumble a dry slice of bread instead of using fine breadcrumbs.',
    ],
  }),

  dinner('kalkoen-mosterdsaus', {
    category: 'Kip',
    method: 'Pan',
    time: [30, 0],
    name: ['Kalkoenfilet met mosterd-honingsaus', 'Turkey with honey mustard sauce'],
    about: [
      'Dunne kalkoenfilet in een zachtzoete saus, met worteltjes en aardappelen.',
      'Thin turkey steaks in a gently sweet sauce, with carrots and potatoes.',
    ],
    ingredients: {
      potato: 500,
      carrot: 300,
      turkey: 280,
      flour: 10,
      butter: 15,
      stock: 150,
      mustard: 20,
      honey: 10,
      cremefraiche: 50,
      chives: 5,
    },
    steps: [
      [
        'Kook de geschilde aardappelen in stukken 18–20 minuten en de wortel in plakken de laatste 10 minuten in een tweede pan.',
        'Boil the peeled and chopped potatoes for 18–20 minutes and the sliced carrots in a second pan for the last 10 minutes.',
      ],
      [
        'Snijd de kalkoen in dunne lapjes, bestuif ze met het meel, peper en een snufje zout en was je handen. Bak de lapjes in de boter op middelhoog vuur 3–4 minuten per kant, tot ze vanbinnen niet meer roze zijn, en leg ze op een bord.',
        'Cut the turkey into thin steaks, dust them with the flour, pepper and a pinch of salt and wash your hands. Fry the steaks in the butter over medium heat for 3–4 minutes on each side, until no longer pink inside, and put them on a plate.',
      ],
      [
        'Schenk de bouillon in de pan, roer de bodem los en laat 3 minuten inkoken. Roer de mosterd, honing en crème fraîche erdoor.',
        'Pour the stock into the pan, scrape the bottom clean and reduce for 3 minutes. Stir in the mustard, honey and crème fraîche.',
      ],
      [
        'Warm de kalkoen 1 minuut in de saus. Knip de bieslook erover en serveer met de aardappelen en wortels.',
        'Warm the turkey in the sauce for 1 minute. Snip over the chives and serve with the potatoes and carrots.',
      ],
    ],
    tip: [
      'Kalkoen is mager en droogt snel uit: haal hem van het vuur zodra hij gaar is.',
      'Turkey is lean and dries out fast: take it off the heat as soon as it is done.',
    ],
  }),

  dinner('kalkoen-paprikaroomsaus', {
    category: 'Kip',
    method: 'Pan',
    time: [25, 10],
    name: ['Kalkoenreepjes in paprikasaus', 'Turkey strips in pepper sauce'],
    about: [
      'Een milde saus van geroosterde paprika en tomaat, met kalkoen en volkoren pasta.',
      'A mild sauce of roasted peppers and tomato, with turkey and wholewheat pasta.',
    ],
    ingredients: {
      turkey: 250,
      oliveoil: 15,
      onion: 100,
      garlic: 2,
      pepperjar: 80,
      tomatopuree: 20,
      paprika: 3,
      milk: 100,
      ricotta: 60,
      pasta: 160,
      broccoli: 250,
    },
    steps: [
      [
        'Fruit de gesnipperde ui in de helft van de olie 6 minuten en de gehakte knoflook, tomatenpuree en het paprikapoeder 1 minuut. Doe de uitgelekte paprika en 75 ml water per portie erbij en laat 8 minuten zacht koken.',
        'Cook the chopped onion in half the oil for 6 minutes, and the chopped garlic, tomato purée and paprika for 1 minute. Add the drained peppers and 75 ml of water per portion and simmer gently for 8 minutes.',
      ],
      [
        'Pureer de saus met de melk en ricotta glad.',
        'Blend the sauce with the milk and ricotta until smooth.',
      ],
      [
        'Kook intussen de pasta beetgaar en doe de broccoliroosjes er de laatste 4 minuten bij. Snijd de kalkoen in reepjes, was je handen, het mes en de plank en bak de reepjes in de rest van de olie op hoog vuur 5–6 minuten, tot ze vanbinnen niet meer roze zijn.',
        'Meanwhile cook the pasta until al dente and add the broccoli florets for the last 4 minutes. Cut the turkey into strips, wash your hands, knife and board and fry the strips in the rest of the oil over high heat for 5–6 minutes, until no longer pink inside.',
      ],
      [
        'Schenk de saus bij de kalkoen en warm alles 2 minuten zonder te koken. Schep de pasta en broccoli erdoor en maal er peper over.',
        'Pour the sauce over the turkey and heat for 2 minutes without boiling. Fold in the pasta and broccoli and add some pepper.',
      ],
    ],
    tip: [
      'Paprika uit een pot is zout. Spoel hem even af en proef voor je zout toevoegt.',
      'Peppers from a jar are salty. Rinse them briefly and taste before you add salt.',
    ],
  }),

  dinner('gnocchi-kip-pesto', {
    category: 'Kip',
    method: 'Pan',
    time: [20, 0],
    name: ['Gebakken gnocchi met kip en pesto', 'Pan-fried gnocchi with chicken and pesto'],
    about: [
      'Gnocchi die niet kookt maar bakt: krokant vanbuiten, zacht vanbinnen.',
      'Gnocchi fried instead of boiled: crisp outside, soft inside.',
    ],
    ingredients: {
      chicken: 240,
      oliveoil: 15,
      gnocchi: 350,
      tomato: 250,
      spinach: 150,
      pesto: 30,
      parmesan: 10,
    },
    steps: [
      [
        'Snijd de kip in kleine blokjes en was je handen, het mes en de plank. Bak de blokjes in een derde van de olie op vrij hoog vuur 6–7 minuten, tot ze vanbinnen niet meer roze zijn, en schep ze eruit.',
        'Cut the chicken into small cubes and wash your hands, knife and board. Fry the cubes in a third of the oil over fairly high heat for 6–7 minutes, until no longer pink inside, and lift them out.',
      ],
      [
        'Bak de gnocchi in de rest van de olie 6–8 minuten en schud de pan af en toe, tot ze rondom goudbruin zijn.',
        'Fry the gnocchi in the rest of the oil for 6–8 minutes, shaking the pan now and then, until golden all over.',
      ],
      [
        'Bak de tomaten in partjes 2 minuten mee en laat de gewassen spinazie er 1 minuut bij slinken. Schep de kip erdoor.',
        'Add the tomatoes, cut into wedges, and fry for 2 minutes, then let the washed spinach wilt with them for 1 minute. Fold in the chicken.',
      ],
      [
        'Zet het vuur uit en schep de pesto erdoor. Strooi de Parmezaanse kaas en peper erover.',
        'Turn off the heat and fold in the pesto. Scatter over the Parmesan and some pepper.',
      ],
    ],
    tip: [
      'Neem gnocchi uit de koeling; die kunnen zonder koken de pan in.',
      'Use chilled gnocchi, which can go into the pan without boiling.',
    ],
  }),

  dinner('gevulde-kip-spinazie', {
    category: 'Kip',
    method: 'Oven & pan',
    time: [25, 25],
    name: ['Gevulde kipfilet met spinazie en ricotta', 'Chicken stuffed with spinach and ricotta'],
    about: [
      'Kipfilet met een groene, romige vulling, met geroosterde pompoen en tomaat.',
      'Chicken breast with a green, creamy filling, with roast pumpkin and tomatoes.',
    ],
    ingredients: {
      pumpkin: 400,
      potato: 300,
      tomato: 200,
      oliveoil: 20,
      spinach: 150,
      garlic: 1,
      ricotta: 60,
      lemonpeel: 2,
      chicken: 300,
      oregano: 1,
    },
    steps: [
      [
        'Verwarm de oven voor op 200 °C. Snijd de pompoen en gewassen aardappelen in blokjes van 2 cm, schep ze op een bakplaat om met de helft van de olie en een snufje zout en rooster ze 15 minuten.',
        'Preheat the oven to 200°C. Cut the pumpkin and washed potatoes into 2 cm cubes, toss them on a baking tray with half the oil and a pinch of salt and roast for 15 minutes.',
      ],
      [
        'Laat de gewassen spinazie met de gehakte knoflook 2 minuten slinken, druk hem in een zeef goed uit en hak hem. Meng hem met de ricotta, citroenschil en peper.',
        'Wilt the washed spinach with the chopped garlic for 2 minutes, press it dry in a sieve and chop it. Mix it with the ricotta, lemon zest and pepper.',
      ],
      [
        'Snijd in elke kipfilet een diepe zak, vul die en steek hem dicht met een prikker. Bestrooi met de oregano, peper en een snufje zout en was je handen. Bak de filets in de rest van de olie 2 minuten per kant bruin.',
        'Cut a deep pocket in each chicken breast, fill it and close it with a cocktail stick. Season with the oregano, pepper and a pinch of salt and wash your hands. Brown the breasts in the rest of the oil for 2 minutes on each side.',
      ],
      [
        'Leg de kip en de halve tomaten tussen de groenten en rooster alles nog 18–20 minuten, tot de kern van de kip 75 °C is en het sap helder. Haal de prikkers eruit.',
        'Put the chicken and halved tomatoes among the vegetables and roast everything for another 18–20 minutes, until the middle of the chicken is 75°C and the juice runs clear. Remove the cocktail sticks.',
      ],
    ],
    tip: [
      'Tel de prikkers, dan weet je zeker dat je ze er allemaal weer uithaalt.',
      'Count the cocktail sticks, and you will be sure to take them all out again.',
    ],
  }),

  dinner('honing-mosterdkip-bakplaat', {
    category: 'Kip',
    method: 'Oven',
    time: [15, 40],
    name: ['Honing-mosterdkip van de bakplaat', 'Honey mustard chicken traybake'],
    about: [
      'Vijftien minuten werk, daarna doet de oven alles: kip, zoete aardappel en broccoli.',
      'Fifteen minutes of work, then the oven does the rest: chicken, sweet potato and broccoli.',
    ],
    ingredients: {
      sweetpotato: 450,
      onion: 150,
      oliveoil: 15,
      mustard: 25,
      honey: 15,
      garlic: 2,
      chickenmeat: 300,
      broccoli: 250,
      yoghurt: 80,
    },
    steps: [
      [
        'Verwarm de oven voor op 200 °C. Snijd de geschilde zoete aardappel in blokjes van 2 cm en de ui in parten. Schep ze op een bakplaat om met twee derde van de olie, peper en een snufje zout en rooster ze 15 minuten.',
        'Preheat the oven to 200°C. Cut the peeled sweet potato into 2 cm cubes and the onion into wedges. Toss them on a baking tray with two thirds of the oil, pepper and a pinch of salt and roast for 15 minutes.',
      ],
      [
        'Roer de mosterd, honing, gehakte knoflook en de rest van de olie door elkaar en bestrijk de kip ermee. Was je handen.',
        'Mix the mustard, honey, chopped garlic and the rest of the oil and brush it over the chicken. Wash your hands.',
      ],
      [
        'Leg de kip en broccoliroosjes tussen de groenten en rooster alles nog 22–25 minuten. De kip is gaar als het sap helder is en er geen roze meer te zien is. Geef de koele yoghurt erbij.',
        'Tuck the chicken and broccoli florets among the vegetables and roast everything for another 22–25 minutes. The chicken is done when the juice runs clear and there is no pink left. Serve with the cool yoghurt.',
      ],
    ],
    tip: [
      'Kleurt de honing te snel? Leg een vel bakpapier losjes over de kip.',
      'Does the honey brown too fast? Lay a sheet of baking paper loosely over the chicken.',
    ],
  }),

  dinner('ovenwraps-kip-spinazie', {
    category: 'Kip',
    method: 'Oven',
    time: [25, 20],
    name: ['Ovenwraps met kip en spinazie', 'Baked wraps with chicken and spinach'],
    about: [
      'Gevulde volkoren wraps onder tomatensaus en mozzarella, licht en toch een ovenschotel.',
      'Filled wholegrain wraps under tomato sauce and mozzarella, light and yet a proper bake.',
    ],
    ingredients: {
      chicken: 220,
      oliveoil: 10,
      onion: 100,
      spinach: 200,
      ricotta: 80,
      wrap: 4,
      tomatocan: 300,
      oregano: 2,
      mozzarella: 60,
    },
    steps: [
      [
        'Verwarm de oven voor op 200 °C. Snijd de kip in kleine blokjes en was je handen, het mes en de plank. Bak de blokjes in de olie op vrij hoog vuur 6 minuten, tot ze vanbinnen niet meer roze zijn, en bak de gesnipperde ui 4 minuten mee.',
        'Preheat the oven to 200°C. Cut the chicken into small cubes and wash your hands, knife and board. Fry the cubes in the oil over fairly high heat for 6 minutes, until no longer pink inside, then add the chopped onion and fry for 4 minutes.',
      ],
      [
        'Laat de gewassen spinazie er 2 minuten bij slinken en giet het vocht weg. Roer de ricotta erdoor en maal er ruim peper over.',
        'Let the washed spinach wilt with them for 2 minutes and pour off the liquid. Stir in the ricotta and plenty of pepper.',
      ],
      [
        'Vul de wraps, rol ze op en leg ze in een ovenschaal. Meng de tomatenblokjes met de oregano en schep ze eroverheen.',
        'Fill the wraps, roll them up and lay them in an ovenproof dish. Mix the chopped tomatoes with the oregano and spoon them over the top.',
      ],
      [
        'Leg de mozzarella erop en bak de wraps 15–18 minuten, tot de kaas bruine plekjes heeft.',
        'Top with the mozzarella and bake the wraps for 15–18 minutes, until the cheese has brown spots.',
      ],
    ],
    tip: [
      'Je kunt de wraps een paar uur van tevoren vullen. Bewaar ze in de koelkast, schep de saus er pas op als ze de oven in gaan en controleer of ze ook in het midden heet zijn.',
      'You can fill the wraps a few hours ahead. Keep them in the refrigerator, only add the sauce when they go into the oven and check that they are hot in the middle too.',
    ],
  }),

  dinner('nasi-kip-ei', {
    category: 'Kip',
    method: 'Pan & wok',
    time: [30, 20],
    name: ['Nasi met kip, groenten en gebakken ei', 'Fried rice with chicken and egg'],
    about: [
      'Zelfgemaakte nasi met veel groente, een krokant randje ei en frisse komkommer.',
      'Home-made fried rice with plenty of vegetables, a crisp-edged egg and fresh cucumber.',
    ],
    ingredients: {
      whiterice: 140,
      chicken: 200,
      oliveoil: 20,
      onion: 100,
      carrot: 150,
      greenbean: 150,
      garlic: 2,
      ginger: 10,
      sambal: 5,
      ketjap: 25,
      egg: 2,
      cucumber: 150,
    },
    steps: [
      [
        'Kook de rijst volgens de verpakking, spreid hem uit op een bord en laat hem 10 minuten uitdampen. Kook de sperziebonen in stukjes 6 minuten.',
        'Cook the rice according to the packet, spread it out on a plate and let it steam dry for 10 minutes. Boil the chopped green beans for 6 minutes.',
      ],
      [
        'Snijd de ui en wortel in kleine blokjes. Snijd de kip in reepjes en was je handen, het mes en de plank. Roerbak de kip in een derde van de olie in een wok op hoog vuur 5–6 minuten, tot hij vanbinnen niet meer roze is.',
        'Dice the onion and carrot small. Cut the chicken into strips and wash your hands, knife and board. Stir-fry the chicken in a third of the oil in a wok over high heat for 5–6 minutes, until no longer pink inside.',
      ],
      [
        'Roerbak de ui en wortel met nog een derde van de olie 4 minuten mee en de gehakte knoflook, geraspte gember en sambal 1 minuut. Schep de rijst, boontjes en ketjap erdoor en bak 3–4 minuten, tot alles heet is.',
        'Add the onion, carrot and another third of the oil and stir-fry for 4 minutes, then add the chopped garlic, grated ginger and sambal for 1 minute. Add the rice, beans and sweet soy sauce and fry for 3–4 minutes, until everything is hot.',
      ],
      [
        'Bak intussen de eieren in een koekenpan in de rest van de olie 3–4 minuten, tot het wit gestold is; voor kinderen en zwangere vrouwen bak je ook de dooier door. Leg de eieren op de nasi, met de komkommer in plakjes ernaast.',
        'Meanwhile fry the eggs in a frying pan in the rest of the oil for 3–4 minutes, until the whites have set; for children and pregnant women cook the yolks through too. Lay the eggs on the rice, with sliced cucumber alongside.',
      ],
    ],
    tip: [
      'Rijst van gisteren bakt het best. Koel hem binnen een uur terug, bewaar hem in de koelkast en gebruik hem de volgende dag.',
      'Yesterday’s rice fries best. Cool it within an hour, keep it in the refrigerator and use it the next day.',
    ],
  }),

  dinner('marokkaanse-kip-olijven', {
    category: 'Kip',
    method: 'Pan',
    time: [25, 25],
    name: ['Marokkaanse kip met citroen en olijven', 'Moroccan chicken with lemon and olives'],
    about: [
      'Kip in een geurige saus met kaneel, komijn en citroenschil, met luchtige couscous.',
      'Chicken in a fragrant sauce with cinnamon, cumin and lemon zest, with fluffy couscous.',
    ],
    ingredients: {
      chickenmeat: 280,
      oliveoil: 15,
      onion: 150,
      carrot: 200,
      garlic: 2,
      ginger: 10,
      cumin: 4,
      cinnamon: 1,
      stock: 250,
      lemonpeel: 3,
      olives: 40,
      honey: 5,
      couscous: 130,
      parsley: 10,
    },
    steps: [
      [
        'Snijd de kip in grote stukken, bestrooi ze met peper en was je handen, het mes en de plank. Bak de stukken in de olie op vrij hoog vuur 6 minuten rondom bruin en schep ze eruit.',
        'Cut the chicken into large pieces, season them with pepper and wash your hands, knife and board. Brown the pieces all over in the oil over fairly high heat for 6 minutes and lift them out.',
      ],
      [
        'Bak de ui in halve ringen en de wortel in schuine plakken 8 minuten op middelhoog vuur. Roer de gehakte knoflook, geraspte gember, komijn en kaneel er 1 minuut door.',
        'Fry the onion in half rings and the diagonally sliced carrot over medium heat for 8 minutes. Stir in the chopped garlic, grated ginger, cumin and cinnamon for 1 minute.',
      ],
      [
        'Schenk de bouillon erbij en doe de kip en citroenschil erin. Laat met het deksel op de pan 20 minuten zacht stoven, tot de kip gaar is en je hem met een lepel kunt breken. Roer de olijven en honing erdoor en laat de saus 3 minuten inkoken.',
        'Pour in the stock and add the chicken and lemon zest. Cover and stew gently for 20 minutes, until the chicken is cooked and breaks under a spoon. Stir in the olives and honey and reduce the sauce for 3 minutes.',
      ],
      [
        'Laat intussen de couscous wellen volgens de verpakking en roer hem los met de gehakte peterselie. Schep de kip en saus erop.',
        'Meanwhile soak the couscous according to the packet and fluff it up with the chopped parsley. Spoon over the chicken and sauce.',
      ],
    ],
    tip: [
      'Heb je gekonfijte citroen? Een paar fijngesneden reepjes schil maken het gerecht af.',
      'Do you have preserved lemon? A few finely cut strips of peel finish the dish.',
    ],
  }),

  dinner('kiprisotto-courgette', {
    category: 'Kip',
    method: 'Pan',
    time: [35, 10],
    name: ['Romige kiprijst met courgette', 'Creamy chicken rice with courgette'],
    about: [
      'Gemaakt als risotto: de bouillon gaat er lepel voor lepel bij, tot de rijst vloeit.',
      'Made like a risotto: the stock goes in a ladle at a time, until the rice flows.',
    ],
    ingredients: {
      stock: 550,
      chicken: 230,
      oliveoil: 10,
      butter: 10,
      onion: 100,
      garlic: 2,
      whiterice: 150,
      whitewine: 75,
      zucchini: 250,
      peas: 150,
      parmesan: 25,
      lemon: 10,
    },
    steps: [
      [
        'Verwarm de bouillon in een pannetje. Snijd de kip in kleine blokjes en was je handen, het mes en de plank. Bak de blokjes in de olie op vrij hoog vuur 6 minuten, tot ze vanbinnen niet meer roze zijn, en schep ze eruit.',
        'Heat the stock in a small pan. Cut the chicken into small cubes and wash your hands, knife and board. Fry the cubes in the oil over fairly high heat for 6 minutes, until no longer pink inside, and lift them out.',
      ],
      [
        'Smelt de boter in dezelfde pan en fruit de gesnipperde ui 5 minuten en de gehakte knoflook 1 minuut. Roer de rijst, het liefst risottorijst, erdoor tot de korrels glanzen, schenk de wijn erbij en laat die verdampen.',
        'Melt the butter in the same pan and cook the chopped onion for 5 minutes and the chopped garlic for 1 minute. Stir in the rice, ideally risotto rice, until the grains shine, pour in the wine and let it evaporate.',
      ],
      [
        'Voeg een schep bouillon toe, roer tot hij is opgenomen en herhaal dit tot de rijst na 18 minuten gaar is. Kook de courgette in blokjes de laatste 10 minuten mee en de doperwten de laatste 4 minuten.',
        'Add a ladle of stock, stir until it is absorbed and repeat until the rice is cooked after 18 minutes. Add the diced courgette for the last 10 minutes and the peas for the last 4 minutes.',
      ],
      [
        'Schep de kip erdoor en warm hem 1 minuut. Roer van het vuur af de Parmezaanse kaas en het citroensap erdoor, maal er peper over en serveer meteen.',
        'Fold in the chicken and heat for 1 minute. Off the heat stir in the Parmesan and lemon juice, add some pepper and serve straight away.',
      ],
    ],
    tip: [
      'De rijst is goed als hij langzaam uitvloeit op het bord. Te stijf? Nog een scheutje bouillon of water.',
      'The rice is right when it spreads slowly on the plate. Too stiff? Another splash of stock or water.',
    ],
  }),
];
