/*
 * Supplies a second recipe list, this one mixing vegetarian, chicken and fish dishes that are
 * rolled in wraps or finished in the oven. Every entry is an id plus a details object handed to
 * the imported dinner helper at module load, and the returned values are exported together as one
 * array. Category is therefore set per recipe and can't be assumed from the list a dish is in.
 * Method is given only for the dishes that use the oven; the two rolled wraps leave it out. Each
 * text is a Dutch and English pair, in that order, and both halves must describe the same action.
 */
import { dinner } from './dinner';

/**
 * Step order carries food safety and timing, so don't reorder freely: wrap-kip cuts the raw
 * vegetables before touching the chicken, then has hands, knife and board washed. In zalm-plaat
 * the potatoes roast 20 minutes alone because the salmon needs only 12–15, which makes 32–35 in
 * total and fits the 35 in time; kip-zoet likewise adds 15 + 15 to reach 30. Fractions must use up
 * the listed amount: wrap-bonen puts half of tomato 200 in the pan and the other 100 on the wraps,
 * and zalm-plaat splits oliveoil 15 into 10 for the potatoes and 5 for the fish.
 */
export const wrapsAndOven = [
  dinner('wrap-bonen', {
    category: 'Vega',
    time: [25, 10],
    name: ['Wraps met bonen, mais en kaas', 'Wraps with beans, sweetcorn and cheese'],
    about: [
      'Gevulde wraps met een smeuïge, licht pittige bonenvulling en gesmolten kaas.',
      'Filled wraps with a creamy, lightly spiced bean filling and melted cheese.',
    ],
    ingredients: {
      wrap: 160,
      pepper: 150,
      kidney: 240,
      corn: 140,
      cumin: 1,
      tomato: 200,
      cheese: 60,
      oliveoil: 10,
    },
    steps: [
      [
        'Snijd de paprika en de tomaten in kleine blokjes. Spoel de bonen af en laat ze met de mais uitlekken.',
        'Cut the pepper and tomatoes into small cubes. Rinse the beans and drain them with the sweetcorn.',
      ],
      [
        'Bak de paprika in de olie op middelhoog vuur 6 minuten. Roer de komijn er 1 minuut door, doe de bonen en de helft van de tomaten erbij en laat 6–8 minuten zacht pruttelen.',
        'Fry the pepper in the oil over medium heat for 6 minutes. Stir in the cumin for 1 minute, add the beans and half the tomatoes and let it simmer gently for 6–8 minutes.',
      ],
      [
        'Plet een derde van de bonen met een vork, zodat de vulling bindt. Warm de mais 2 minuten mee en maal er peper over; de kaas maakt het zout genoeg.',
        'Crush a third of the beans with a fork, so that the filling binds. Add the sweetcorn, heat for 2 minutes and season with pepper; the cheese makes it salty enough.',
      ],
      [
        'Warm de wraps kort in een droge koekenpan. Verdeel de vulling, kaas en rest van de tomaten erover en rol ze op. Een minuutje op de naad in de hete pan sluit ze en smelt de kaas.',
        'Warm the wraps briefly in a dry frying pan. Add the filling, cheese and the rest of the tomatoes and roll them up. A moment in the hot pan, seam side down, seals them and melts the cheese.',
      ],
    ],
  }),

  dinner('wrap-kip', {
    category: 'Kip',
    time: [30, 5],
    name: ['Wraps met kip en hummus', 'Wraps with chicken and hummus'],
    about: [
      'Warme kip met paprika, knapperige komkommer en een dikke laag hummus.',
      'Warm paprika chicken, crisp cucumber and a thick layer of hummus.',
    ],
    ingredients: {
      wrap: 160,
      cucumber: 200,
      tomato: 200,
      chicken: 250,
      paprika: 1,
      hummus: 80,
      oliveoil: 10,
    },
    steps: [
      [
        'Snijd de komkommer in dunne repen en de tomaten in blokjes. Leg ze op een schoon bord voor je aan de kip begint.',
        'Cut the cucumber into thin strips and dice the tomatoes. Put them on a clean plate before you start on the chicken.',
      ],
      [
        'Snijd de kip in dunne repen en wrijf ze in met het paprikapoeder, peper en een snufje zout. Was je handen, het mes en de plank.',
        'Cut the chicken into thin strips and rub them with the paprika, pepper and a pinch of salt. Wash your hands, knife and board.',
      ],
      [
        'Bak de kip in de olie op middelhoog vuur 6–8 minuten, tot de repen bruin zijn en vanbinnen niet meer roze. Laat ze 5 minuten rusten: dan blijven ze sappig.',
        'Fry the chicken in the oil over medium heat for 6–8 minutes, until the strips are brown and no longer pink inside. Let them rest for 5 minutes to stay juicy.',
      ],
      [
        'Warm de wraps kort in een droge pan en bestrijk ze met de hummus. Beleg ze met de kip en groenten, vouw de onderkant om en rol ze strak op.',
        'Warm the wraps briefly in a dry pan and spread them with the hummus. Top with the chicken and vegetables, fold up the bottom edge and roll them tightly.',
      ],
    ],
  }),

  dinner('wrap-pizza', {
    category: 'Vega',
    method: 'Oven & pan',
    time: [20, 15],
    name: ['Wrappizza met courgette en paprika', 'Wrap pizza with courgette and pepper'],
    about: [
      'Dunne, krokante pizza’s van wraps, met gebakken groenten en gesmolten kaas.',
      'Thin, crisp pizzas made from wraps, with fried vegetables and melted cheese.',
    ],
    ingredients: {
      wrap: 160,
      zucchini: 250,
      pepper: 150,
      tomatopaste: 60,
      oregano: 1,
      cheese: 100,
      oliveoil: 10,
    },
    steps: [
      [
        'Verwarm de oven voor op 200 °C. Snijd de courgette in dunne plakjes en de paprika in reepjes.',
        'Preheat the oven to 200°C. Cut the courgette into thin slices and the pepper into thin strips.',
      ],
      [
        'Bak de groenten in de olie op hoog vuur 6–8 minuten, tot het vocht verdampt is en ze kleuren. Zo blijft de bodem straks krokant.',
        'Fry the vegetables in the oil over high heat for 6–8 minutes, until the liquid has evaporated and they colour. That keeps the base crisp.',
      ],
      [
        'Leg de wraps op twee bakplaten. Roer de tomatenpuree los met een scheut water en de oregano en bestrijk de wraps ermee. Verdeel de groenten en kaas erover.',
        'Lay the wraps on two baking trays. Stir the tomato purée with a splash of water and the oregano and spread it over the wraps. Scatter the vegetables and cheese on top.',
      ],
      [
        'Bak de wrappizza’s 8–10 minuten, tot de randen bruin en knapperig zijn en de kaas bubbelt.',
        'Bake the wrap pizzas for 8–10 minutes, until the edges are brown and crisp and the cheese bubbles.',
      ],
    ],
  }),

  dinner('zalm-plaat', {
    category: 'Vis',
    method: 'Oven & pan',
    time: [20, 35],
    name: ['Zalm van de bakplaat met boontjes', 'Traybaked salmon with green beans'],
    about: [
      'Krokante aardappelen, sperziebonen en zalm, samen van één bakplaat.',
      'Crisp potatoes, green beans and salmon, all from one baking tray.',
    ],
    ingredients: { potato: 500, greenbean: 300, salmon: 260, lemon: 15, oliveoil: 15 },
    steps: [
      [
        'Verwarm de oven voor op 210 °C. Was de aardappelen, snijd ze met schil in parten van 2 cm dik en schep ze op een bakplaat om met twee derde van de olie, peper en een snufje zout.',
        'Preheat the oven to 210°C. Wash the potatoes, cut them, skin on, into wedges 2 cm thick and toss them on a baking tray with two thirds of the oil, pepper and a pinch of salt.',
      ],
      [
        'Rooster de aardappelen 20 minuten. Maak intussen de sperziebonen schoon, kook ze 6 minuten en giet ze goed af.',
        'Roast the potatoes for 20 minutes. Meanwhile trim the green beans, boil them for 6 minutes and drain them well.',
      ],
      [
        'Schep de aardappelen om en leg de sperziebonen ertussen. Controleer de zalm op graatjes, dep hem droog, bestrijk hem met de rest van de olie en leg hem op de bonen.',
        'Turn the potatoes and tuck in the green beans. Check the salmon for small bones, pat it dry, brush it with the rest of the oil and lay it on the beans.',
      ],
      [
        'Rooster alles nog 12–15 minuten. De zalm is gaar als hij dof is en in vlokken uit elkaar valt. Sprenkel het citroensap over de vis en de groenten.',
        'Roast everything for another 12–15 minutes. The salmon is done when it is opaque and flakes apart. Drizzle the lemon juice over the fish and vegetables.',
      ],
    ],
  }),

  dinner('kip-zoet', {
    category: 'Kip',
    method: 'Oven & pan',
    time: [25, 30],
    name: ['Kip met geroosterde zoete aardappel', 'Chicken with roast sweet potato'],
    about: [
      'Zoete aardappel en broccoli uit de oven, met paprikakip en een koele yoghurtsaus.',
      'Sweet potato and broccoli from the oven, with paprika chicken and a cool yoghurt sauce.',
    ],
    ingredients: {
      sweetpotato: 450,
      broccoli: 350,
      chicken: 260,
      paprika: 1,
      yoghurt: 120,
      oliveoil: 15,
    },
    steps: [
      [
        'Verwarm de oven voor op 200 °C. Schil de zoete aardappel, snijd hem in blokjes van 2 cm en schep ze op een bakplaat om met de helft van de olie en een snufje zout. Rooster ze 15 minuten.',
        'Preheat the oven to 200°C. Peel the sweet potato, cut it into 2 cm cubes and toss them on a baking tray with half the oil and a pinch of salt. Roast for 15 minutes.',
      ],
      [
        'Verdeel de broccoli in kleine roosjes. Schep ze door de zoete aardappel en rooster alles nog 15 minuten, tot de randjes bruin zijn.',
        'Cut the broccoli into small florets. Toss them with the sweet potato and roast everything for another 15 minutes, until the edges are brown.',
      ],
      [
        'Wrijf de kipfilets in met het paprikapoeder, peper en een snufje zout en was je handen. Bak de filets in de rest van de olie op middelhoog vuur 6–7 minuten per kant. Snijd de dikste open: het vlees moet wit zijn en het sap helder.',
        'Rub the chicken breasts with the paprika, pepper and a pinch of salt and wash your hands. Fry the breasts in the rest of the oil over medium heat for 6–7 minutes on each side. Cut open the thickest one: the meat must be white and the juice clear.',
      ],
      [
        'Laat de kip 3 minuten rusten en snijd hem in plakken. Roer de yoghurt los met peper en serveer hem bij de kip en de groenten.',
        'Let the chicken rest for 3 minutes and slice it. Stir some pepper into the yoghurt and serve it with the chicken and vegetables.',
      ],
    ],
  }),
];
