/*
 * Builds the plant-based stew dinners as plain data while the module loads, each one a call to
 * dinner with the kind 'stew' and an object holding a name, ingredient amounts and steps. Every
 * text written here is a pair with Dutch first and English second, so an edit to one half needs
 * the same edit in the other. Steps mix such pairs with ready-made sentences like cut, fry and
 * season, and step groups several of them into a single entry. The order of entries is the cooking
 * order: cut, fry the aromatics, stew, warm the protein through, season, then serve.
 */
import { cook, cut, fry, meanwhile, season, step } from '../collection/meals/sentences';
import type { Text } from '../writing';
import { dinner } from './dinner';
import { startRice } from './sentences';

/**
 * Closing sentence shared by the three stews that have no separately cooked grain or pasta: kale
 * with potato, pepper with sweet potato, and white beans with lentils. The other five name their
 * rice, bulgur, couscous or pasta at the end, so they write their own ending, and this sentence
 * would leave that food unserved. It comes after season each time, because tasting has to happen
 * while the stew is still in the pan. The annotation makes TypeScript check the literal against
 * Text instead of inferring a plain string[].
 */
const spoonOver: Text = ['Schep de stoof in diepe kommen.', 'Ladle the stew into deep bowls.'];

/**
 * All eight share a base of onion 70, garlic 2, oliveoil 15, tomatocan 300 and water 200; the
 * remaining keys set a recipe apart. Mind the wording of times. "The last 5 minutes" falls inside
 * the stewing time, so chickpeas in a 15–20 minute stew go in after 10–15 minutes, while the white
 * beans in the kale stew get 5 minutes on top of its 20. The kale and sweet potato stews omit
 * cut.aromatics because their own sentence already chops the onion and garlic. Rice is started in
 * the first step so that it cooks alongside the stew.
 */
export const stews = [
  dinner('stew', {
    name: ['Tomatenstoof met kikkererwten en pompoen', 'Tomato stew with chickpeas and pumpkin'],
    ingredients: {
      chickpea: 300,
      rice: 120,
      pumpkin: 250,
      spinach: 150,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      cumin: 2,
      tomatocan: 300,
      water: 200,
    },
    steps: [
      step(startRice, cut.pumpkin, cut.aromatics),
      step(fry.aromaticsAlone, fry.cumin),
      [
        'Schep de pompoen, tomatenblokjes en het water erdoor en laat met het deksel op de pan 15–20 minuten zacht stoven, tot de pompoen meegeeft onder een lepel.',
        'Stir in the pumpkin, chopped tomatoes and water, cover and stew gently for 15–20 minutes, until the pumpkin gives under a spoon.',
      ],
      [
        'Spoel de kikkererwten af en warm ze met de gewassen spinazie de laatste 5 minuten mee.',
        'Rinse the chickpeas and add them with the washed spinach for the last 5 minutes.',
      ],
      step(season, [
        'Verdeel de rijst over de kommen en schep de stoof erover.',
        'Divide the rice between the bowls and spoon the stew over it.',
      ]),
    ],
  }),
  dinner('stew', {
    name: [
      'Boerenkoolstoof met witte bonen en rozemarijn',
      'Kale stew with white beans and rosemary',
    ],
    ingredients: {
      whitebean: 300,
      potato: 400,
      kale: 250,
      carrot: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      rosemary: 2,
      tomatocan: 300,
      water: 200,
    },
    steps: [
      step(cut.kale, cut.carrot, [
        'Schil de aardappelen en snijd ze in blokjes van 1,5 cm. Snipper de ui en hak de knoflook.',
        'Peel the potatoes and cut them into 1.5 cm cubes. Chop the onion and garlic.',
      ]),
      step(fry.aromaticsAlone, [
        'Wrijf de rozemarijn fijn en bak hem 1 minuut mee.',
        'Crumble in the rosemary and fry for 1 minute.',
      ]),
      [
        'Doe de aardappelen, wortel, boerenkool, tomatenblokjes en het water erbij. Stoof met het deksel op de pan 20 minuten, tot de aardappelen zacht zijn en de kool mals is.',
        'Add the potatoes, carrot, kale, chopped tomatoes and water. Cover and stew for 20 minutes, until the potatoes are soft and the kale is tender.',
      ],
      step(
        [
          'Spoel de witte bonen af, warm ze 5 minuten mee en plet er een paar: dat bindt de saus.',
          'Rinse the white beans, heat them in the stew for 5 minutes and crush a few: that thickens the sauce.',
        ],
        season,
        spoonOver,
      ),
    ],
  }),
  dinner('stew', {
    name: [
      'Paprikastoof met kidneybonen en zoete aardappel',
      'Pepper stew with kidney beans and sweet potato',
    ],
    ingredients: {
      kidney: 300,
      sweetpotato: 400,
      pepper: 250,
      corn: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      paprika: 2,
      tomatocan: 300,
      water: 200,
    },
    steps: [
      step(cut.pepperDice, [
        'Schil de zoete aardappel en snijd hem in blokjes van 2 cm. Snipper de ui en hak de knoflook.',
        'Peel the sweet potato and cut it into 2 cm cubes. Chop the onion and garlic.',
      ]),
      step(fry.aromaticsAlone, fry.paprika),
      [
        'Doe de zoete aardappel, paprika, tomatenblokjes en het water erbij en laat met het deksel op de pan 15–20 minuten stoven, tot de zoete aardappel zacht is.',
        'Add the sweet potato, pepper, chopped tomatoes and water, cover and stew for 15–20 minutes, until the sweet potato is soft.',
      ],
      step(
        [
          'Spoel de bonen af en warm ze 5 minuten mee. Doe de uitgelekte mais er de laatste 2 minuten bij.',
          'Rinse the beans, add them and heat for 5 minutes. Add the drained sweetcorn for the last 2 minutes.',
        ],
        season,
        spoonOver,
      ),
    ],
  }),
  dinner('stew', {
    name: ['Groentestoof met linzen en gemalen komijn', 'Vegetable stew with lentils and cumin'],
    ingredients: {
      lentil: 300,
      bulgur: 120,
      carrot: 250,
      zucchini: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      cumin: 2,
      tomatocan: 300,
      water: 200,
    },
    steps: [
      step(cut.carrot, cut.zucchini, cut.aromatics),
      step(fry.aromaticsAlone, fry.cumin),
      [
        'Doe de wortel, tomatenblokjes en het water erbij en stoof met het deksel op de pan 10 minuten. Schep de courgette erdoor en stoof nog 8 minuten.',
        'Add the carrot, chopped tomatoes and water, cover and stew for 10 minutes. Stir in the courgette and stew for another 8 minutes.',
      ],
      meanwhile(cook.bulgur),
      step(
        [
          'Spoel de linzen af en warm ze 5 minuten in de stoof.',
          'Rinse the lentils and heat them in the stew for 5 minutes.',
        ],
        season,
        ['Schep de stoof over de bulgur.', 'Ladle the stew over the bulgur.'],
      ),
    ],
  }),
  dinner('stew', {
    name: ['Sperziebonenstoof met tofu en paprikapoeder', 'Green bean stew with tofu and paprika'],
    ingredients: {
      tofu: 300,
      rice: 120,
      greenbean: 250,
      pepper: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      paprika: 2,
      tomatocan: 300,
      water: 200,
    },
    steps: [
      step(startRice, cut.greenbean, cut.pepper, cut.aromatics),
      step(fry.tofu, ['Schep ze op een bord.', 'Lift them onto a plate.']),
      step(fry.aromatics, fry.paprika),
      [
        'Doe de sperziebonen, paprika, tomatenblokjes en het water erbij en stoof met het deksel op de pan 15–20 minuten, tot de boontjes zacht zijn.',
        'Add the green beans, pepper, chopped tomatoes and water, cover and stew for 15–20 minutes, until the beans are soft.',
      ],
      step(
        ['Warm de tofu de laatste 2 minuten mee.', 'Add the tofu for the last 2 minutes.'],
        season,
        [
          'Verdeel de rijst over de kommen en schep de stoof erover.',
          'Divide the rice between the bowls and spoon the stew over it.',
        ],
      ),
    ],
  }),
  dinner('stew', {
    name: ['Bloemkoolstoof met edamame en doperwten', 'Cauliflower stew with edamame and peas'],
    ingredients: {
      edamame: 250,
      couscous: 120,
      cauliflower: 250,
      peas: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      cumin: 2,
      tomatocan: 300,
      water: 200,
    },
    steps: [
      step(cut.cauliflower, cut.aromatics, cook.edamame),
      step(fry.aromaticsAlone, fry.cumin),
      [
        'Schep de bloemkool om in de komijn, doe de tomatenblokjes en het water erbij en stoof met het deksel op de pan 15 minuten. Doe de doperwten er de laatste 5 minuten bij.',
        'Toss the cauliflower in the cumin, add the chopped tomatoes and water, cover and stew for 15 minutes. Add the peas for the last 5 minutes.',
      ],
      cook.couscous,
      step(
        [
          'Warm de edamame 2 minuten mee in de stoof.',
          'Warm the edamame in the stew for 2 minutes.',
        ],
        season,
        ['Schep de stoof over de couscous.', 'Ladle the stew over the couscous.'],
      ),
    ],
  }),
  dinner('stew', {
    name: [
      'Italiaanse stoof met witte bonen en linzen',
      'Italian stew with white beans and lentils',
    ],
    ingredients: {
      whitebean: 300,
      lentil: 220,
      pepper: 250,
      carrot: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      oregano: 2,
      tomatocan: 300,
      water: 200,
    },
    steps: [
      step(cut.pepper, cut.carrot, cut.aromatics),
      step(fry.aromaticsAlone, [
        'Wrijf de oregano boven de pan en bak hem 1 minuut mee.',
        'Crumble in the oregano and fry for 1 minute.',
      ]),
      [
        'Doe de paprika, wortel, tomatenblokjes en het water erbij en stoof met het deksel op de pan 15–20 minuten, tot de wortel zacht is.',
        'Add the pepper, carrot, chopped tomatoes and water, cover and stew for 15–20 minutes, until the carrot is soft.',
      ],
      step(
        [
          'Spoel de bonen en linzen af en warm ze 5 minuten zonder deksel mee, tot de stoof dik is.',
          'Rinse the beans and lentils, add them and heat for 5 minutes without the lid, until the stew is thick.',
        ],
        season,
        spoonOver,
      ),
    ],
  }),
  dinner('stew', {
    name: [
      'Courgettestoof met kikkererwten en oregano',
      'Courgette stew with chickpeas and oregano',
    ],
    ingredients: {
      chickpea: 300,
      pasta: 120,
      zucchini: 250,
      pepper: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      oregano: 2,
      tomatocan: 300,
      water: 200,
    },
    steps: [
      step(cut.zucchini, cut.pepper, cut.aromatics),
      step(fry.aromaticsAlone, [
        'Bak de paprika en fijngewreven oregano 3 minuten mee.',
        'Add the pepper and crumbled oregano and fry for 3 minutes.',
      ]),
      [
        'Schep de courgette, tomatenblokjes en het water erdoor en stoof met het deksel schuin op de pan 15 minuten.',
        'Stir in the courgette, chopped tomatoes and water, set the lid ajar and stew for 15 minutes.',
      ],
      [
        'Kook intussen de pasta beetgaar volgens de verpakking. Spoel de kikkererwten af en warm ze de laatste 5 minuten in de stoof mee.',
        'Meanwhile cook the pasta until al dente according to the packet. Rinse the chickpeas and heat them in the stew for the last 5 minutes.',
      ],
      step(['Schep de pasta door de stoof.', 'Fold the pasta into the stew.'], season, [
        'Verdeel alles over diepe kommen.',
        'Divide everything between deep bowls.',
      ]),
    ],
  }),
];
