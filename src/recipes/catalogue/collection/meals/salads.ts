/*
 * Builds the salad recipes with the same `meal` call as the pasta dishes, but with the kind
 * `'salad'` and a base that varies between potato, pasta, grains and pulses. Shared sentences
 * cover routine cutting, cooking and frying, and the inline Dutch and English pairs carry what is
 * particular to a dish, mostly how the dressing is made and when things are folded in. The usual
 * path runs from cooking the base, through a dressing mixed in a large bowl, to folding and
 * dividing between plates. Four salads also pass a `time` pair; the others leave that field out.
 */
import { meal } from '../meal';
import { cook, cut, fry, plates, saltIt, sauce, season, step } from './sentences';

/**
 * Order carries the flavour here: potatoes and beans meet the dressing while warm because they
 * absorb it then, and tuna or mango goes in last so it stays whole. Shared pans count back from
 * the end: with potatoes boiling 12–15 minutes, beans needing the last 8 go in after 4–7, and peas
 * needing 4 after 8–11. Changing one time means recalculating the other, in both languages. Salads
 * with pesto, feta or jarred peppers add pepper but no extra salt, since those bring their own.
 * "The rest of the oil" only fits where an earlier step used some; salads without such a step say
 * "the oil".
 */
export const salads = [
  meal('salad', ['salmon', 'potato', 'greenbean', 'cucumber', 'lemon'], {
    name: ['Aardappelsalade met zalm en boontjes', 'Potato salad with salmon and green beans'],
    steps: [
      step(cut.greenbean, [
        'Snijd de komkommer in de lengte door, schraap de zaadjes eruit en snijd hem in halve plakjes.',
        'Halve the cucumber lengthwise, scrape out the seeds and slice it.',
      ]),
      [
        'Schil de aardappelen, snijd ze in blokjes van 2 cm en kook ze 12–15 minuten, tot een mes er soepel in glijdt. Laat de sperziebonen de laatste 8 minuten meekoken. Giet alles af en laat uitdampen.',
        'Peel the potatoes, cut them into 2 cm cubes and boil them for 12–15 minutes, until a knife slides in easily. Let the green beans cook with them for the last 8 minutes. Drain everything and let it steam dry.',
      ],
      fry.salmon,
      step(sauce.lemon, [
        'Schep de warme aardappelen en boontjes erdoor, zodat ze de dressing opnemen.',
        'Fold in the warm potatoes and beans so that they soak up the dressing.',
      ]),
      [
        'Schep de komkommer erdoor, verdeel de salade over de borden en leg de zalm er in grote vlokken op.',
        'Fold in the cucumber, divide the salad between the plates and lay the salmon on top in large flakes.',
      ],
    ],
  }),
  meal('salad', ['tuna', 'potato', 'tomato', 'greenbean', 'pesto'], {
    name: ['Aardappelsalade met tonijn en pesto', 'Potato salad with tuna and pesto'],
    steps: [
      step(cut.greenbean, cut.tomato),
      [
        'Was de aardappelen, halveer ze en kook ze in de schil 15 minuten, tot een mes er soepel in glijdt. Laat de sperziebonen de laatste 8 minuten meekoken. Giet alles af en laat uitdampen.',
        'Wash the potatoes, halve them and boil them in their skins for 15 minutes, until a knife slides in easily. Let the green beans cook with them for the last 8 minutes. Drain everything and let it steam dry.',
      ],
      cook.tuna,
      [
        'Roer in een grote kom de pesto los met de olie en ruim peper. Schep de warme aardappelen en boontjes erdoor: warm nemen ze de smaak het best op, en de pesto brengt genoeg zout mee.',
        'In a large bowl loosen the pesto with the oil and plenty of pepper. Fold in the warm potatoes and beans: they take up the flavour best while warm, and the pesto brings enough salt.',
      ],
      [
        'Leg de tomaten en de tonijn erop, schep één keer losjes om en verdeel over de borden.',
        'Top with the tomatoes and the tuna, toss once, lightly, and divide between the plates.',
      ],
    ],
  }),
  meal('salad', ['tuna', 'whitebean', 'corn', 'tomato', 'basil'], {
    name: ['Wittebonensalade met tonijn en basilicum', 'White bean salad with tuna and basil'],
    time: [15, 5],
    steps: [
      step(cook.whitebean, cook.tuna),
      step(cut.tomatoDice, ['Laat de mais uitlekken.', 'Drain the sweetcorn.']),
      [
        'Meng de tomaten in een grote kom met de olie, peper en een flinke snuf zout. Laat ze 5 minuten staan: het sap dat eruit loopt is je dressing.',
        'Toss the tomatoes in a large bowl with the oil, pepper and a good pinch of salt. Leave them for 5 minutes: the juice they release is your dressing.',
      ],
      [
        'Schep de bonen en de mais door de tomaten en leg de tonijn erop.',
        'Fold the beans and sweetcorn into the tomatoes and lay the tuna on top.',
      ],
      [
        'Scheur de basilicum erover, proef of er nog peper bij moet en verdeel over de borden.',
        'Tear the basil over the salad, taste for pepper and divide between the plates.',
      ],
    ],
  }),
  meal('salad', ['tuna', 'pasta', 'corn', 'pepper', 'yoghurt'], {
    name: ['Pastasalade met tonijn en mais', 'Pasta salad with tuna and sweetcorn'],
    steps: [
      cook.pastaCold,
      step(cut.pepperDice, [
        'Laat de mais en de tonijn uitlekken.',
        'Drain the sweetcorn and the tuna.',
      ]),
      [
        'Roer in een grote kom de yoghurt met de olie, peper en een snufje zout tot een romige dressing.',
        'In a large bowl stir the yoghurt with the oil, pepper and a pinch of salt to a creamy dressing.',
      ],
      [
        'Schep de pasta, mais en paprika door de dressing. Meng de tonijn er als laatste losjes door, zodat er grove stukken blijven.',
        'Fold the pasta, sweetcorn and pepper into the dressing. Mix in the tuna last and lightly, so that it stays in large flakes.',
      ],
      [
        'Zet de salade nog 10 minuten in de koelkast als je tijd hebt, proef opnieuw en verdeel over de borden.',
        'If you have time, chill the salad for 10 minutes, taste it again and divide between the plates.',
      ],
    ],
  }),
  meal('salad', ['tuna', 'chickpea', 'pepper', 'cucumber', 'lemon'], {
    name: ['Kikkererwtensalade met tonijn en citroen', 'Chickpea salad with tuna and lemon'],
    time: [15, 5],
    steps: [
      step(cook.chickpea, cook.tuna),
      step(cut.cucumberAndPepper),
      [
        'Klop in een grote kom het citroensap met de olie, peper en een snufje zout. Plet een handvol kikkererwten in de kom: dat maakt de dressing romig.',
        'In a large bowl whisk the lemon juice with the oil, pepper and a pinch of salt. Crush a handful of the chickpeas in the bowl: that makes the dressing creamy.',
      ],
      [
        'Schep de rest van de kikkererwten, de paprika en de komkommer erdoor en laat 5 minuten staan.',
        'Fold in the remaining chickpeas, the pepper and the cucumber and leave to stand for 5 minutes.',
      ],
      [
        'Verdeel over de borden en leg de tonijn erop.',
        'Divide between the plates and top with the tuna.',
      ],
    ],
  }),
  meal('salad', ['salmon', 'lentil', 'pepperjar', 'cucumber', 'lemon'], {
    name: ['Linzensalade met zalm en paprika', 'Lentil salad with salmon and peppers'],
    steps: [
      step(cook.lentil, cut.pepperjar, cut.cucumber),
      fry.salmon,
      [
        'Warm de linzen 2 minuten in een pannetje met een scheutje water; lauw nemen ze meer smaak op. Giet ze af.',
        'Warm the lentils in a small pan with a splash of water for 2 minutes; they take up more flavour that way. Drain them.',
      ],
      [
        'Klop in een grote kom het citroensap met de rest van de olie en peper. Schep de linzen en de paprika erdoor; door de paprika uit pot is extra zout niet nodig.',
        'In a large bowl whisk the lemon juice with the rest of the oil and pepper. Fold in the lentils and the peppers; thanks to the jarred peppers you need no extra salt.',
      ],
      [
        'Meng de komkommer erdoor, verdeel over de borden en leg de warme zalm erop.',
        'Mix in the cucumber, divide between the plates and lay the warm salmon on top.',
      ],
    ],
  }),
  meal('salad', ['salmon', 'rice', 'carrot', 'cucumber', 'lime'], {
    name: ['Rijstsalade met zalm en limoen', 'Rice salad with salmon, carrot and lime'],
    steps: [
      step(cook.rice, [
        'Spoel hem koud en laat goed uitlekken.',
        'Rinse it cold and drain it well.',
      ]),
      step(cut.carrotGrated, cut.cucumberStrips),
      fry.salmon,
      step(sauce.lime, [
        'Schep de wortel erdoor en laat hem even intrekken; daar wordt hij zachter en zoeter van.',
        'Mix in the carrot and let it sit for a moment; that makes it softer and sweeter.',
      ]),
      [
        'Schep de rijst en de komkommer door de wortel en verdeel over de borden. Leg de zalm er in grote vlokken op.',
        'Fold the rice and cucumber into the carrot and divide between the plates. Lay the salmon on top in large flakes.',
      ],
    ],
  }),
  meal('salad', ['salmon', 'couscous', 'broccoli', 'tomato', 'pesto'], {
    name: ['Couscoussalade met zalm en pesto', 'Couscous salad with salmon and pesto'],
    steps: [
      step(cut.broccoli, cut.tomato),
      [
        'Kook de broccoli 4 minuten in ruim water: beetgaar en nog heldergroen. Spoel hem koud en laat uitlekken.',
        'Boil the broccoli in plenty of water for 4 minutes: tender with some bite and still bright green. Rinse it cold and drain it.',
      ],
      cook.couscous,
      fry.salmon,
      [
        'Roer in een grote kom de pesto los met de rest van de olie. Schep de couscous erdoor en daarna de broccoli en de tomaten.',
        'In a large bowl loosen the pesto with the rest of the oil. Fold in the couscous, then the broccoli and the tomatoes.',
      ],
      [
        'Maal er peper over, verdeel over de borden en leg de zalm er in vlokken op.',
        'Grind some pepper over it, divide between the plates and flake the salmon on top.',
      ],
    ],
  }),
  meal('salad', ['chicken', 'potato', 'apple', 'cucumber', 'yoghurt'], {
    name: ['Aardappelsalade met kip en appel', 'Potato salad with chicken and apple'],
    steps: [
      cook.potato,
      step(cut.apple, cut.cucumber),
      step(fry.chicken, saltIt),
      [
        'Roer in een grote kom de yoghurt met de rest van de olie, peper en een snufje zout. Schep de appel er meteen door, dan blijft hij licht.',
        'In a large bowl stir the yoghurt with the rest of the oil, pepper and a pinch of salt. Fold in the apple straight away so that it doesn’t brown.',
      ],
      [
        'Schep de lauwwarme aardappelen en de komkommer erdoor. Verdeel over de borden en leg de kip erop.',
        'Fold in the lukewarm potatoes and the cucumber. Divide between the plates and top with the chicken.',
      ],
    ],
  }),
  meal('salad', ['chicken', 'pasta', 'tomato', 'cucumber', 'pesto'], {
    name: ['Pastasalade met kip en pesto', 'Pasta salad with chicken, tomato and pesto'],
    steps: [
      step(cut.tomato, cut.cucumber),
      cook.pastaCold,
      fry.chicken,
      [
        'Roer in een grote kom de pesto los met de rest van de olie en schep de pasta erdoor, tot elk stuk glanst.',
        'In a large bowl loosen the pesto with the rest of the oil and fold in the pasta until every piece shines.',
      ],
      [
        'Meng de tomaten, komkommer en kip erdoor en maal er ruim peper over. De pesto brengt genoeg zout mee.',
        'Mix in the tomatoes, cucumber and chicken and grind plenty of pepper over it. The pesto brings enough salt.',
      ],
      plates,
    ],
  }),
  meal('salad', ['egg', 'potato', 'peas', 'carrot', 'greek'], {
    name: ['Romige aardappelsalade met ei en doperwten', 'Creamy potato salad with eggs and peas'],
    steps: [
      cut.carrotDice,
      [
        'Schil de aardappelen, snijd ze in blokjes van 2 cm en kook ze met de wortel 12–15 minuten, tot alles zacht is. Doe de doperwten er de laatste 4 minuten bij. Giet af en laat uitdampen.',
        'Peel the potatoes, cut them into 2 cm cubes and boil them with the carrot for 12–15 minutes, until everything is soft. Add the peas for the last 4 minutes. Drain and let it steam dry.',
      ],
      cook.eggs,
      [
        'Roer in een grote kom de yoghurt met de olie, ruim peper en een snufje zout.',
        'In a large bowl stir the yoghurt with the oil, plenty of pepper and a pinch of salt.',
      ],
      [
        'Schep de lauwe groente door de yoghurt en proef: aardappel vraagt om zout. Verdeel over de borden en leg het ei erop.',
        'Fold the lukewarm vegetables into the yoghurt and taste: potatoes like salt. Divide between the plates and top with the egg.',
      ],
    ],
  }),
  meal('salad', ['edamame', 'rice', 'mango', 'pepper', 'lime'], {
    name: ['Rijstsalade met edamame en mango', 'Rice salad with edamame and mango'],
    steps: [
      step(cook.rice, [
        'Spoel hem koud en laat goed uitlekken.',
        'Rinse it cold and drain it well.',
      ]),
      step(cook.edamame, ['Spoel ze koud.', 'Rinse them cold.']),
      step(cut.mango, cut.pepperDice),
      [
        'Klop in een grote kom het limoensap met de olie, peper en een snufje zout.',
        'In a large bowl whisk the lime juice with the oil, pepper and a pinch of salt.',
      ],
      [
        'Schep de rijst, edamame en paprika door de dressing en de mango er als laatste losjes door.',
        'Fold the rice, edamame and pepper into the dressing, and the mango last and lightly.',
      ],
      [
        'Proef of er nog een snufje zout bij moet, want dat maakt de mango zoeter. Verdeel over de borden.',
        'Taste for salt: a little more makes the mango sweeter. Divide between the plates.',
      ],
    ],
  }),
  meal('salad', ['tofu', 'bulgur', 'cucumber', 'tomato', 'tahini'], {
    name: ['Bulgursalade met krokante tofu en tahin', 'Bulgur salad with crisp tofu and tahini'],
    steps: [
      cook.bulgur,
      step(cut.cucumberAndTomato),
      step(fry.tofu, saltIt),
      sauce.tahini,
      [
        'Schep de bulgur in een grote kom om met de rest van de olie, de tomaten en de komkommer. Het tomatensap trekt in de bulgur.',
        'In a large bowl toss the bulgur with the rest of the oil, the tomatoes and the cucumber. The tomato juice soaks into the bulgur.',
      ],
      step(season, [
        'Verdeel over de borden, leg de tofu erop en schenk de tahinsaus eroverheen.',
        'Divide between the plates, top with the tofu and pour the tahini sauce over it.',
      ]),
    ],
  }),
  meal('salad', ['cottage', 'lentil', 'apple', 'cucumber', 'walnut'], {
    name: ['Linzensalade met appel en walnoot', 'Lentil salad with apple and walnuts'],
    time: [15, 5],
    steps: [
      step(cook.lentil, [
        'Laat de hüttenkäse in de koelkast tot je opdient.',
        'Keep the cottage cheese in the refrigerator until you serve.',
      ]),
      fry.walnut,
      step(cut.apple, cut.cucumber),
      [
        'Meng de linzen, appel en komkommer met de olie, peper en een snufje zout en laat 5 minuten staan.',
        'Toss the lentils, apple and cucumber with the oil, pepper and a pinch of salt and leave to stand for 5 minutes.',
      ],
      [
        'Verdeel over de borden, schep de koude hüttenkäse ernaast en strooi de walnoten erover.',
        'Divide between the plates, spoon the cold cottage cheese alongside and scatter the walnuts on top.',
      ],
    ],
  }),
  meal('salad', ['cottage', 'chickpea', 'pepper', 'tomato', 'basil'], {
    name: ['Kikkererwtensalade met tomaat en paprika', 'Chickpea salad with tomato and peppers'],
    time: [15, 5],
    steps: [
      step(cook.chickpea, cut.pepper, cut.tomato),
      [
        'Schep de tomaten, paprika en kikkererwten in een grote kom om met de olie, ruim peper en een snufje zout.',
        'In a large bowl toss the tomatoes, peppers and chickpeas with the oil, plenty of pepper and a pinch of salt.',
      ],
      [
        'Laat de salade 5 minuten staan, zodat het sap van de tomaten een dressing wordt.',
        'Leave the salad to stand for 5 minutes so that the juice of the tomatoes becomes a dressing.',
      ],
      [
        'Scheur de helft van de basilicum en schep die erdoor.',
        'Tear half of the basil and fold it in.',
      ],
      [
        'Verdeel de koude hüttenkäse over de borden, schep de salade erop en maak af met de rest van de basilicum.',
        'Divide the cold cottage cheese between the plates, spoon the salad on top and finish with the rest of the basil.',
      ],
    ],
  }),
  meal('salad', ['whitebean', 'bulgur', 'zucchini', 'tomato', 'feta'], {
    name: ['Bulgursalade met witte bonen en feta', 'Bulgur salad with white beans and feta'],
    steps: [
      cook.bulgur,
      step(cook.whitebean, cut.zucchini, cut.tomatoDice),
      [
        'Bak de courgette in de helft van de olie op hoog vuur 6–8 minuten, tot hij bruine plekken heeft maar nog niet inzakt.',
        'Fry the courgette in half the oil over high heat for 6–8 minutes, until it has brown patches but still holds its shape.',
      ],
      [
        'Schep de bonen bij de courgette en warm ze 2 minuten mee.',
        'Add the beans to the courgette and warm them through for 2 minutes.',
      ],
      [
        'Meng de bulgur, tomaten, courgette en bonen in een grote kom met de rest van de olie en peper.',
        'In a large bowl mix the bulgur, tomatoes, courgette and beans with the rest of the oil and pepper.',
      ],
      [
        'Verdeel over de borden en verkruimel de feta erover. Die brengt het zout mee.',
        'Divide between the plates and crumble the feta over it. That brings the salt.',
      ],
    ],
  }),
];
