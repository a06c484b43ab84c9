/*
 * Builds the pasta recipes, calling `meal` once per dish when the module loads and collecting the
 * results in one array. Each call passes the kind `'pasta'`, five ingredient keys of which the
 * second is `'pasta'`, and an object holding the name and the ordered steps. Text is written as a
 * pair, Dutch first and English second, so a changed time or amount has to be changed in both
 * halves. Sentences that recur come from `./sentences`, while handling peculiar to one dish is
 * written inline. `step` joins several of either kind into a single entry of `steps`, and
 * `meanwhile` wraps the pasta sentence where a sauce is already cooking.
 */
import { meal } from '../meal';
import {
  aside,
  cook,
  cut,
  fry,
  goOn,
  meanwhile,
  pepper,
  plates,
  saltIt,
  season,
  step,
  toss,
} from './sentences';

/**
 * Steps lean on earlier ones, so reordering can break a recipe. "The rest of the oil" needs an
 * earlier step that used some: the tofu dish fries peppers in half, then the crumbs in the rest.
 * Cooking water must be set aside before a sauce asks for it; the chicken and pesto dish therefore
 * writes out its own pasta step, which saves a cup and adds broccoli for the last 4 minutes, so
 * 10-minute pasta gets it after 6. Ricotta and pesto go in off the heat. Dishes with pesto, feta
 * or cheese end on `pepper` instead of `season`, as those ingredients are already salty.
 */
export const pastas = [
  meal('pasta', ['beef', 'pasta', 'tomatocan', 'carrot', 'oregano'], {
    name: ['Pasta bolognese met wortel en oregano', 'Pasta bolognese with carrot and oregano'],
    steps: [
      [
        'Schil de wortels en snijd ze in heel kleine blokjes; ze smelten straks bijna weg in de saus.',
        'Peel the carrots and cut them into very small cubes; they will almost melt into the sauce.',
      ],
      step(fry.beef, saltIt),
      [
        'Doe de wortel en de rest van de olie erbij en bak 5 minuten mee. Wrijf de oregano fijn boven de pan.',
        'Add the carrots and the rest of the oil and fry for 5 minutes. Crumble in the oregano.',
      ],
      [
        'Schep de tomatenblokjes erdoor met een scheut water en laat met het deksel schuin op de pan 12–15 minuten pruttelen.',
        'Stir in the chopped tomatoes with a splash of water and simmer for 12–15 minutes with the lid ajar.',
      ],
      meanwhile(cook.pasta),
      step(toss, season),
      plates,
    ],
  }),
  meal('pasta', ['chicken', 'pasta', 'broccoli', 'tomato', 'pesto'], {
    name: ['Pasta pesto met kip en broccoli', 'Pesto pasta with chicken and broccoli'],
    steps: [
      step(cut.broccoli, cut.tomato),
      step(fry.chicken, aside.chicken),
      [
        'Kook de pasta al dente volgens de verpakking en laat de broccoli de laatste 4 minuten meekoken. Schep een kopje kookvocht uit de pan voor je afgiet.',
        'Cook the pasta al dente according to the packet and add the broccoli for the last 4 minutes. Scoop out a cup of the cooking water before you drain it.',
      ],
      [
        'Bak intussen de tomaten 3–4 minuten in de rest van de olie, tot ze zacht worden en sap loslaten.',
        'Meanwhile, cook the tomatoes in the rest of the oil for 3–4 minutes, until they soften and release their juice.',
      ],
      [
        'Haal de pan van het vuur en roer de pesto met een paar lepels kookvocht door de tomaten. Pesto blijft groen en geurig als hij niet meekookt.',
        'Take the pan off the heat and stir the pesto into the tomatoes with a few spoonfuls of cooking water. Pesto stays green and fragrant when it doesn’t boil.',
      ],
      step(
        [
          'Schep de pasta, broccoli en kip door de saus.',
          'Fold the pasta, broccoli and chicken into the sauce.',
        ],
        pepper,
        plates,
      ),
    ],
  }),
  meal('pasta', ['chicken', 'pasta', 'peas', 'zucchini', 'ricotta'], {
    name: ['Romige pasta met kip en doperwten', 'Creamy pasta with chicken, peas and ricotta'],
    steps: [
      cut.zucchini,
      step(fry.chicken, saltIt, aside.chicken),
      step(cook.pasta, goOn),
      [
        'Bak de courgette 6–8 minuten in de rest van de olie. Doe de doperwten er de laatste 4 minuten bij.',
        'Fry the courgette in the rest of the oil for 6–8 minutes. Add the peas for the last 4 minutes.',
      ],
      [
        'Draai het vuur uit en roer de ricotta met een scheut kookvocht los tot een romige saus.',
        'Turn off the heat and stir in the ricotta with a splash of cooking water to make a creamy sauce.',
      ],
      step(
        [
          'Schep de pasta en de kip door de saus.',
          'Fold the pasta and the chicken into the sauce.',
        ],
        season,
        plates,
      ),
    ],
  }),
  meal('pasta', ['salmon', 'pasta', 'spinach', 'tomato', 'ricotta'], {
    name: ['Pasta met zalm, spinazie en ricotta', 'Pasta with salmon, spinach and ricotta'],
    steps: [
      step(cut.spinach, cut.tomatoDice),
      step(cook.pasta, goOn),
      step(fry.salmon, saltIt, [
        'Leg hem op een bord en trek hem in grote vlokken.',
        'Put it on a plate and break it into large flakes.',
      ]),
      [
        'Bak de tomaten 3 minuten in de rest van de olie, schep de spinazie erbij en laat hem 2–3 minuten slinken.',
        'Cook the tomatoes in the rest of the oil for 3 minutes, add the spinach and let it wilt for 2–3 minutes.',
      ],
      [
        'Draai het vuur uit en roer de ricotta erdoor met een scheut kookvocht.',
        'Turn off the heat and stir in the ricotta with a splash of cooking water.',
      ],
      step(
        [
          'Meng de pasta door de saus en schep de zalm er als laatste losjes door.',
          'Toss the pasta in the sauce and fold in the salmon last and lightly.',
        ],
        season,
        plates,
      ),
    ],
  }),
  meal('pasta', ['tuna', 'pasta', 'tomatocan', 'onion', 'oregano'], {
    name: ['Pasta met tonijn in tomatensaus', 'Pasta with tuna and onion in tomato sauce'],
    steps: [
      step(cut.onion, cook.tuna),
      [
        'Bak de uien 10 minuten in de olie op middelhoog vuur, tot ze zacht en lichtbruin zijn. Neem die tijd: de zoetheid van de saus komt uit de ui.',
        'Fry the onions in the oil over medium heat for 10 minutes, until soft and light brown. Take that time: the sweetness of the sauce comes from the onion.',
      ],
      [
        'Wrijf de oregano fijn boven de pan, doe de tomatenblokjes erbij en laat 10 minuten zachtjes pruttelen.',
        'Crumble in the oregano, add the chopped tomatoes and simmer gently for 10 minutes.',
      ],
      meanwhile(cook.pasta),
      [
        'Schep de tonijn door de saus en warm hem 2 minuten mee; roer weinig, dan blijven het stukken.',
        'Fold the tuna into the sauce and heat for 2 minutes; stir as little as you can so that it stays in pieces.',
      ],
      step(toss, season, plates),
    ],
  }),
  meal('pasta', ['cod', 'pasta', 'zucchini', 'tomato', 'basil'], {
    name: ['Pasta met kabeljauw en courgette', 'Pasta with cod, courgette and basil'],
    steps: [
      step(cut.zucchini, cut.tomatoDice),
      step(cook.pasta, goOn),
      step(fry.cod, saltIt),
      [
        'Bak in een tweede pan de courgette 6–8 minuten in de rest van de olie, tot hij bruine randjes heeft.',
        'In a second pan fry the courgette in the rest of the oil for 6–8 minutes, until it has brown edges.',
      ],
      [
        'Doe de tomaten erbij en bak ze 3 minuten mee, tot ze een lichte saus vormen.',
        'Add the tomatoes and cook for 3 minutes, until they form a light sauce.',
      ],
      step(toss, season),
      [
        'Verdeel over de borden, leg de kabeljauw er in vlokken op en scheur de basilicum erover.',
        'Divide between the plates, flake the cod on top and tear the basil over it.',
      ],
    ],
  }),
  meal('pasta', ['lentil', 'pasta', 'tomatocan', 'zucchini', 'cheese'], {
    name: ['Linzenbolognese met courgette en kaas', 'Lentil bolognese with courgette and cheese'],
    steps: [
      step(cut.zucchiniDice, cook.lentil),
      [
        'Bak de courgette 8 minuten in de olie op vrij hoog vuur, tot hij bruin kleurt en het vocht weg is.',
        'Fry the courgette in the oil over fairly high heat for 8 minutes, until it browns and its liquid has gone.',
      ],
      [
        'Schep de linzen en de tomatenblokjes erdoor en laat 10 minuten zachtjes pruttelen. Druk een deel van de linzen plat, dan bindt de saus.',
        'Stir in the lentils and chopped tomatoes and simmer gently for 10 minutes. Crush some of the lentils to thicken the sauce.',
      ],
      meanwhile(cook.pasta),
      toss,
      step(pepper, [
        'Verdeel over de borden en strooi de kaas erover.',
        'Divide between the plates and scatter the cheese on top.',
      ]),
    ],
  }),
  meal('pasta', ['chickpea', 'pasta', 'pepper', 'spinach', 'feta'], {
    name: ['Pasta met kikkererwten, spinazie en feta', 'Pasta with chickpeas, spinach and feta'],
    steps: [
      step(cut.pepper, cut.spinach, cook.chickpea),
      [
        'Bak de paprika 8 minuten in de olie op middelhoog vuur, tot hij zacht is en hier en daar bruin.',
        'Fry the pepper in the oil over medium heat for 8 minutes, until soft and brown in places.',
      ],
      step(cook.pasta, goOn),
      [
        'Doe de kikkererwten bij de paprika en bak ze 5 minuten mee, tot ze beginnen te knapperen.',
        'Add the chickpeas to the pepper and fry for 5 minutes, until they begin to crisp.',
      ],
      [
        'Laat de spinazie 2–3 minuten slinken tussen de kikkererwten.',
        'Let the spinach wilt among the chickpeas for 2–3 minutes.',
      ],
      [
        'Verkruimel de helft van de feta boven de pan en schep de pasta erdoor met een paar lepels kookvocht: de feta smelt tot een lichte saus.',
        'Crumble half the feta into the pan and toss in the pasta with a few spoonfuls of cooking water: the feta melts into a light sauce.',
      ],
      step(pepper, [
        'Verdeel over de borden en maak af met de rest van de feta.',
        'Divide between the plates and finish with the rest of the feta.',
      ]),
    ],
  }),
  meal('pasta', ['whitebean', 'pasta', 'kale', 'onion', 'cheese'], {
    name: ['Pasta met boerenkool en witte bonen', 'Pasta with kale, white beans and cheese'],
    steps: [
      step(cut.onion, cut.kale, cook.whitebean),
      [
        'Bak de uien 8 minuten in de olie op middelhoog vuur, tot ze zacht en goudbruin zijn.',
        'Fry the onions in the oil over medium heat for 8 minutes, until soft and golden brown.',
      ],
      [
        'Schep de boerenkool erbij met een scheutje water, leg het deksel op de pan en gaar 8–10 minuten, tot de kool mals is.',
        'Add the kale with a splash of water, cover and cook for 8–10 minutes, until tender.',
      ],
      meanwhile(cook.pasta),
      [
        'Warm de bonen 5 minuten mee en plet er een paar lepels van.',
        'Add the beans, heat for 5 minutes and crush a few spoonfuls of them.',
      ],
      step(toss, [
        'Roer de kaas er van het vuur af door, zodat hij smelt zonder draden te trekken.',
        'Stir in the cheese off the heat so that it melts without turning stringy.',
      ]),
      step(pepper, plates),
    ],
  }),
  meal('pasta', ['whitebean', 'pasta', 'pumpkin', 'spinach', 'walnut'], {
    name: ['Pasta met pompoen en walnoten', 'Pasta with pumpkin, white beans and walnuts'],
    steps: [
      step(cut.pumpkin, cut.spinach, cook.whitebean),
      fry.walnut,
      [
        'Bak de pompoen 5 minuten in de olie. Doe er een scheutje water bij, leg het deksel op de pan en gaar 8–10 minuten, tot hij zacht is.',
        'Fry the pumpkin in the oil for 5 minutes. Add a splash of water, cover and cook for 8–10 minutes, until soft.',
      ],
      meanwhile(cook.pasta),
      [
        'Plet de helft van de pompoen met een vork: dat wordt de saus. Schep de bonen en de spinazie erbij en warm 5 minuten door.',
        'Crush half the pumpkin with a fork: that becomes the sauce. Add the beans and the spinach and heat for 5 minutes.',
      ],
      step(toss, season),
      [
        'Verdeel over de borden en strooi de walnoten erover.',
        'Divide between the plates and scatter the walnuts on top.',
      ],
    ],
  }),
  meal('pasta', ['cottage', 'pasta', 'broccoli', 'peas', 'lemon'], {
    name: ['Citroenpasta met doperwten en hüttenkäse', 'Lemon pasta with peas and cottage cheese'],
    steps: [
      step(cut.broccoli, [
        'Haal de hüttenkäse uit de koelkast, zodat hij straks niet ijskoud is.',
        'Take the cottage cheese out of the refrigerator so that it isn’t ice cold later.',
      ]),
      step(cook.pasta, goOn),
      [
        'Bak de broccoli 5 minuten in de olie. Doe er een scheutje water bij, leg het deksel op de pan en gaar nog 5 minuten.',
        'Fry the broccoli in the oil for 5 minutes. Add a splash of water, cover and cook for another 5 minutes.',
      ],
      [
        'Doe de doperwten erbij en warm ze 4 minuten mee. Ze horen heldergroen te blijven.',
        'Add the peas and heat for 4 minutes. They should stay bright green.',
      ],
      [
        'Draai het vuur uit. Schep de pasta, het citroensap en een paar lepels kookvocht erdoor en breng op smaak met peper en zout.',
        'Turn off the heat. Fold in the pasta, the lemon juice and a few spoonfuls of cooking water and season with salt and pepper.',
      ],
      [
        'Roer de hüttenkäse er vlak voor het opdienen door en verdeel over de borden.',
        'Stir in the cottage cheese just before serving and divide between the plates.',
      ],
    ],
  }),
  meal('pasta', ['edamame', 'pasta', 'zucchini', 'peas', 'pesto'], {
    name: ['Groene pasta met edamame en pesto', 'Green pasta with edamame, peas and pesto'],
    steps: [
      step(cut.zucchini, cook.edamame),
      step(cook.pasta, goOn),
      [
        'Bak de courgette 6–8 minuten in de olie op vrij hoog vuur, tot hij bruine randjes heeft.',
        'Fry the courgette in the oil over fairly high heat for 6–8 minutes, until it has brown edges.',
      ],
      [
        'Doe de doperwten en edamame erbij en warm ze 4 minuten mee.',
        'Add the peas and edamame and heat for 4 minutes.',
      ],
      [
        'Roer de pesto in een kommetje los met een paar lepels kookvocht.',
        'Loosen the pesto in a small bowl with a few spoonfuls of cooking water.',
      ],
      step(
        [
          'Schep de pasta bij de groente en meng de pesto er van het vuur af door.',
          'Add the pasta to the vegetables and mix in the pesto off the heat.',
        ],
        pepper,
        plates,
      ),
    ],
  }),
  meal('pasta', ['tofu', 'pasta', 'pepper', 'tomatocan', 'basil'], {
    name: ['Pasta met paprikasaus en krokante tofu', 'Pasta with pepper sauce and crisp tofu'],
    steps: [
      cut.pepperDice,
      [
        'Bak de paprika 5 minuten in de helft van de olie. Doe de tomatenblokjes erbij en laat met het deksel op de pan 12 minuten pruttelen, tot de paprika zacht is.',
        'Fry the peppers in half the oil for 5 minutes. Add the chopped tomatoes and simmer, covered, for 12 minutes, until the peppers are soft.',
      ],
      step(cook.pasta, goOn),
      [
        'Dep de tofu droog en verkruimel hem grof met je vingers. Bak de kruimels 8–10 minuten in de rest van de olie, tot ze goudbruin en knapperig zijn. Bestrooi met peper en een snufje zout.',
        'Pat the tofu dry and crumble it coarsely with your fingers. Fry the crumbs in the rest of the oil for 8–10 minutes, until golden and crisp. Sprinkle with pepper and a pinch of salt.',
      ],
      [
        'Pureer de saus met de helft van de basilicum glad met een staafmixer en breng op smaak met peper en zout.',
        'Blend the sauce with half the basil until smooth and season with salt and pepper.',
      ],
      toss,
      [
        'Verdeel over de borden, strooi de krokante tofu erover en maak af met de rest van de basilicum.',
        'Divide between the plates, scatter the crisp tofu on top and finish with the rest of the basil.',
      ],
    ],
  }),
];
