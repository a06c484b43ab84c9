/*
 * Builds two lists of plant dinners by calling dinner with a category tag and a record of name,
 * ingredients and steps. Text is held in pairs, Dutch at index 0 and English at index 1, and a
 * change to one half needs the same change in the other. An entry of steps is either a bare pair
 * or a step(...) call that groups shared and inline pairs into one entry. Shared sentences carry
 * the routine work, and inline ones add what differs per dish. The lists are built once, when the
 * module loads, and share no changing state.
 */
import { cook, cut, fry, season, step } from '../collection/meals/sentences';
import { dinner } from './dinner';
import { boilForMash } from './sentences';

/**
 * Inline sentences lean on the shared one before them: "boil the carrots with them" means the
 * potatoes of boilForMash, so the order inside step matters. Times count back from its 15 minutes,
 * so kale or broccoli for the last 6 goes in at minute 9 and peas for the last 4 at minute 11.
 * Saving a cup of cooking water has to come before draining, because mashing uses it. The carrot
 * and broccoli mashes split the 15 of oliveoil, half for frying and half for mashing, so they
 * write out their frying instead of using fry.aromaticsAlone.
 */
export const mashes = [
  dinner('mash', {
    name: [
      'Boerenkoolstamppot met witte bonen en walnoten',
      'Kale mash with white beans and walnuts',
    ],
    ingredients: {
      whitebean: 300,
      potato: 400,
      kale: 250,
      apple: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      walnut: 25,
    },
    steps: [
      step(cut.kale, cut.apple, cut.aromatics),
      step(boilForMash, [
        'Leg de boerenkool er de laatste 6 minuten bovenop.',
        'Lay the kale on top for the last 6 minutes.',
      ]),
      step(fry.aromaticsAlone, [
        'Spoel de bonen af en warm ze 3 minuten mee.',
        'Rinse the beans, add them and heat for 3 minutes.',
      ]),
      [
        'Rooster de gehakte walnoten 2–3 minuten in een droge pan.',
        'Toast the chopped walnuts in a dry pan for 2–3 minutes.',
      ],
      step(
        [
          'Bewaar een kopje kookvocht en giet de rest af. Stamp alles grof met een paar lepels kookvocht en schep de appel erdoor.',
          'Keep a cup of the cooking water and drain the rest. Mash everything roughly with a few spoonfuls of it and fold in the apple.',
        ],
        season,
      ),
      [
        'Verdeel over de borden, schep de bonen met ui erop en strooi de walnoten erover.',
        'Divide between the plates, top with the beans and onion and scatter over the walnuts.',
      ],
    ],
  }),
  dinner('mash', {
    name: ['Wortelstamppot met linzen en bieslook', 'Carrot mash with lentils and chives'],
    ingredients: {
      lentil: 300,
      potato: 400,
      carrot: 250,
      peas: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      chives: 10,
    },
    steps: [
      step(cut.carrot, cut.aromatics),
      step(boilForMash, [
        'Kook de wortel de hele tijd mee en de doperwten de laatste 4 minuten.',
        'Boil the carrots with them from the start and the peas for the last 4 minutes.',
      ]),
      [
        'Fruit intussen de ui en knoflook 5 minuten in de helft van de olie. Spoel de linzen af, dep ze droog en bak ze 3 minuten mee.',
        'Meanwhile soften the onion and garlic in half the oil for 5 minutes. Rinse the lentils, pat them dry, add them and fry for 3 minutes.',
      ],
      [
        'Bewaar een kopje kookvocht en giet de groenten af.',
        'Keep a cup of the cooking water and drain the vegetables.',
      ],
      step(
        [
          'Stamp ze grof met de rest van de olie en een paar lepels kookvocht.',
          'Mash them roughly with the rest of the oil and a few spoonfuls of cooking water.',
        ],
        season,
      ),
      [
        'Verdeel over de borden, schep de linzen erop en knip de bieslook erover.',
        'Divide between the plates, top with the lentils and snip over the chives.',
      ],
    ],
  }),
  dinner('mash', {
    name: [
      'Broccolistamppot met kikkererwten en citroen',
      'Broccoli mash with chickpeas and lemon',
    ],
    ingredients: {
      chickpea: 300,
      potato: 400,
      broccoli: 250,
      tomato: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      lemon: 25,
    },
    steps: [
      step(cut.broccoli, cut.tomatoDice, cut.aromatics),
      step(boilForMash, [
        'Doe de broccoli er de laatste 6 minuten bij.',
        'Add the broccoli for the last 6 minutes.',
      ]),
      [
        'Spoel de kikkererwten af, dep ze droog en bak ze in de helft van de olie 6 minuten, tot ze knapperen. Bak de ui en knoflook 5 minuten mee op lager vuur.',
        'Rinse the chickpeas, pat them dry and fry them in half the oil for 6 minutes, until they crisp up. Add the onion and garlic and fry over lower heat for 5 minutes.',
      ],
      [
        'Bewaar een kopje kookvocht en giet de rest af.',
        'Keep a cup of the cooking water and drain the rest.',
      ],
      step(
        [
          'Stamp de aardappelen en broccoli grof met het citroensap, de rest van de olie en een paar lepels kookvocht. Schep de tomaten erdoor.',
          'Mash the potatoes and broccoli roughly with the lemon juice, the rest of the oil and a few spoonfuls of cooking water. Fold in the tomatoes.',
        ],
        season,
      ),
      [
        'Verdeel over de borden en schep de krokante kikkererwten erop.',
        'Divide between the plates and top with the crisp chickpeas.',
      ],
    ],
  }),
];

/**
 * Stands outside any dinner call because both fried rice dishes open with it. As a separate
 * constant it gets no type from the call it is later passed to, so as const is what keeps it a
 * tuple of exactly two strings; without it the type would widen to string[] and lose that length.
 * It comes first in the steps since the rice needs time to dry while the rest is cut and fried,
 * and it goes into the wok only near the end. Unlike startRice, it includes the spreading out.
 */
const dryRice = [
  'Kook de rijst gaar volgens de verpakking en spreid hem uit op een bord, zodat hij droog wordt.',
  'Cook the rice according to the packet and spread it out on a plate to dry.',
] as const;

/**
 * The wok is used in a fixed order. Sesame is toasted while the wok is still dry, so that step
 * must stay ahead of the oil, and the seeds are tipped out to be scattered at the end. Tofu is
 * fried first and lifted out; the onion then takes "the rest of the oil", which holds only while
 * fry.tofu leaves some of the 15. Onion gets 3 minutes, vegetables 5–7 and rice 3–4, so 11–14
 * minutes together. Lime juice goes in off the heat and before season, so the seasoning reckons
 * with the acid. The pepper key is the vegetable, paprika in Dutch.
 */
export const friedRice = [
  dinner('rice', {
    name: ['Gebakken rijst met edamame en sesamzaad', 'Fried rice with edamame and sesame seeds'],
    ingredients: {
      edamame: 250,
      rice: 120,
      carrot: 250,
      peas: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      sesame: 12,
    },
    steps: [
      dryRice,
      step(cut.carrotStrips, cut.aromatics, cook.edamame),
      [
        'Rooster het sesamzaad 1–2 minuten in een droge wok en schep het eruit.',
        'Toast the sesame seeds in a dry wok for 1–2 minutes and tip them out.',
      ],
      [
        'Bak de ui en knoflook 3 minuten in de olie op middelhoog vuur.',
        'Fry the onion and garlic in the oil over medium heat for 3 minutes.',
      ],
      [
        'Zet het vuur hoog en roerbak de wortel 5–7 minuten. Doe de doperwten er de laatste 3 minuten bij.',
        'Turn up the heat and stir-fry the carrots for 5–7 minutes. Add the peas for the last 3 minutes.',
      ],
      step(
        [
          'Schep de rijst en edamame erdoor en roerbak 3–4 minuten, tot alles heet is.',
          'Add the rice and edamame and stir-fry for 3–4 minutes, until everything is hot.',
        ],
        season,
      ),
      [
        'Verdeel over de kommen en strooi het sesamzaad erover.',
        'Divide between the bowls and scatter over the sesame seeds.',
      ],
    ],
  }),
  dinner('rice', {
    name: [
      'Gebakken rijst met tofu, broccoli en limoen',
      'Fried rice with tofu, broccoli and lime',
    ],
    ingredients: {
      tofu: 300,
      rice: 120,
      broccoli: 250,
      pepper: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      lime: 25,
    },
    steps: [
      dryRice,
      step(cut.broccoli, cut.pepper, cut.aromatics),
      step(fry.tofu, [
        'Bestrooi ze met een snufje zout en schep ze uit de pan.',
        'Sprinkle with a pinch of salt and lift them out of the pan.',
      ]),
      [
        'Bak de ui en knoflook 3 minuten in de rest van de olie op middelhoog vuur.',
        'Fry the onion and garlic in the rest of the oil over medium heat for 3 minutes.',
      ],
      [
        'Zet het vuur hoog en roerbak de broccoli en paprika 5–7 minuten, met halverwege een scheutje water voor de stoom.',
        'Turn up the heat and stir-fry the broccoli and pepper for 5–7 minutes, with a splash of water halfway for steam.',
      ],
      [
        'Schep de rijst en tofu erdoor en roerbak 3–4 minuten, tot alles heet is.',
        'Add the rice and tofu and stir-fry for 3–4 minutes, until everything is hot.',
      ],
      step(
        [
          'Zet het vuur uit en schep het limoensap erdoor.',
          'Turn off the heat and stir in the lime juice.',
        ],
        season,
        ['Verdeel over de kommen.', 'Divide between the bowls.'],
      ),
    ],
  }),
];
