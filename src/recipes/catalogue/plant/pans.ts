/*
 * Lists dinners finished in one pan, each pairing a pulse, edamame or tofu with pasta, rice,
 * bulgur or potato and two vegetables. The steps run along the same path: cut, cook the starch
 * apart, fry onion and garlic, cook the vegetables with a little water, then bring everything
 * together, season and serve. Fragments from the collection's meals supply the common work, while
 * inline pairs hold the times and order that belong to one dish. Ingredients and sentences are not
 * linked in this code, so swapping a food means changing its key, its cutting fragment and both
 * languages by hand.
 */
import { cook, cut, fry, goOn, season, step } from '../collection/meals/sentences';
import type { Text } from '../writing';
import { dinner } from './dinner';
import { startRice } from './sentences';

/**
 * Closing sentence for the four pans that have nothing to scatter when serving. The walnut pasta
 * and the chives bulgur write their own ending, because there the garnish belongs in the same
 * sentence as the dividing. It goes last in its step call, after season, so the food is seasoned
 * in the pan before it is shared out. The Text annotation gives the constant its pair type; a bare
 * array literal declared here would be inferred as string[], since it stands outside the calls
 * that would otherwise supply the type.
 */
const plates: Text = ['Verdeel over de borden.', 'Divide between the plates.'];

/**
 * The 100 of water goes in after the first frying, to steam firm vegetables under a lid or loosen
 * a sauce. Quicker vegetables join later: peas for the last 3 of 5 covered minutes go in after 2.
 * Lids come off when chickpeas or lentils are added, so liquid can boil away; the cauliflower pan
 * needs that for its crust. The walnut pasta folds in cooking water, so some must be kept when the
 * pasta is drained. The green bean pan writes out its potatoes instead of using cook.potato
 * because the beans share that pot, going in after 4–7 of the 12–15 minutes.
 */
export const pans = [
  dinner('pan', {
    name: ['Broccolipasta met edamame en walnoten', 'Broccoli pasta with edamame and walnuts'],
    ingredients: {
      edamame: 250,
      pasta: 120,
      broccoli: 250,
      peas: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      walnut: 25,
      water: 100,
    },
    steps: [
      step(cut.broccoli, cut.aromatics, cook.edamame),
      step(cook.pasta, goOn),
      step(fry.aromaticsAlone, [
        'Bak de broccoli 3 minuten mee, schenk het water erbij en gaar hem met het deksel op de pan 5 minuten. Doe de doperwten er de laatste 3 minuten bij.',
        'Add the broccoli and fry for 3 minutes, pour in the water, cover and cook for 5 minutes. Add the peas for the last 3 minutes.',
      ]),
      [
        'Rooster de gehakte walnoten 2–3 minuten in een droge pan.',
        'Toast the chopped walnuts in a dry pan for 2–3 minutes.',
      ],
      step(
        [
          'Schep de pasta, edamame en een scheut kookvocht door de groenten.',
          'Fold the pasta, edamame and a splash of cooking water into the vegetables.',
        ],
        season,
        [
          'Verdeel over de borden en strooi de walnoten erover.',
          'Divide between the plates and scatter over the walnuts.',
        ],
      ),
    ],
  }),
  dinner('pan', {
    name: ['Tomatenpasta met witte bonen en basilicum', 'Tomato pasta with white beans and basil'],
    ingredients: {
      whitebean: 300,
      pasta: 120,
      tomato: 250,
      spinach: 150,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      basil: 10,
      water: 100,
    },
    steps: [
      step(cut.tomatoDice, cut.aromatics, cook.whitebean),
      step(cook.pasta, goOn),
      fry.aromaticsAlone,
      [
        'Bak de tomaten 3 minuten mee op hoger vuur. Doe de bonen en het water erbij, warm ze 4 minuten en plet er een paar tegen de pan. Laat de gewassen spinazie erin slinken.',
        'Add the tomatoes and fry over higher heat for 3 minutes. Add the beans and water, heat for 4 minutes and crush a few against the pan. Let the washed spinach wilt in it.',
      ],
      step(
        [
          'Schep de pasta erdoor en scheur de basilicum erover.',
          'Fold in the pasta and tear over the basil.',
        ],
        season,
        plates,
      ),
    ],
  }),
  dinner('pan', {
    name: ['Bloemkoolpan met kikkererwten en citroen', 'Cauliflower pan with chickpeas and lemon'],
    ingredients: {
      chickpea: 300,
      potato: 400,
      cauliflower: 250,
      spinach: 150,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      lemon: 25,
      water: 100,
    },
    steps: [
      step(cut.cauliflower, cut.aromatics, cook.chickpea),
      cook.potato,
      step(fry.aromaticsAlone, [
        'Bak de bloemkool 5 minuten mee op hoger vuur, schenk het water erbij en gaar hem met het deksel op de pan 8 minuten.',
        'Add the cauliflower and fry over higher heat for 5 minutes, pour in the water, cover and cook for 8 minutes.',
      ]),
      [
        'Doe de kikkererwten en aardappelen erbij en bak ze 5 minuten zonder deksel, tot het vocht weg is en er een korstje komt. Laat de gewassen spinazie er 2 minuten bij slinken.',
        'Add the chickpeas and potatoes and fry them for 5 minutes without the lid, until the liquid has gone and a crust forms. Let the washed spinach wilt with them for 2 minutes.',
      ],
      step(
        [
          'Zet het vuur uit en schep het citroensap erdoor.',
          'Turn off the heat and stir in the lemon juice.',
        ],
        season,
        plates,
      ),
    ],
  }),
  dinner('pan', {
    name: ['Paprikarijst met kikkererwten en limoen', 'Pepper rice with chickpeas and lime'],
    ingredients: {
      chickpea: 300,
      rice: 120,
      pepper: 250,
      zucchini: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      lime: 25,
      water: 100,
    },
    steps: [
      step(startRice, cut.pepper, cut.zucchini, cut.aromatics),
      step(fry.aromaticsAlone, [
        'Bak de paprika 5 minuten mee op hoger vuur, schenk het water erbij en gaar met het deksel op de pan 4 minuten. Schep de courgette erdoor en gaar nog 4 minuten.',
        'Add the pepper and fry over higher heat for 5 minutes, pour in the water, cover and cook for 4 minutes. Stir in the courgette and cook for another 4 minutes.',
      ]),
      [
        'Spoel de kikkererwten af en warm ze 5 minuten mee, zonder deksel.',
        'Rinse the chickpeas, add them and heat for 5 minutes without the lid.',
      ],
      [
        'Schep de rijst erdoor, druk hem plat en bak hem 3 minuten zonder te roeren, tot de onderkant knappert.',
        'Stir in the rice, press it flat and fry for 3 minutes without stirring, until the bottom crackles.',
      ],
      step(['Roer het limoensap erdoor.', 'Stir in the lime juice.'], season, plates),
    ],
  }),
  dinner('pan', {
    name: ['Wortelbulgur met linzen en bieslook', 'Carrot bulgur with lentils and chives'],
    ingredients: {
      lentil: 300,
      bulgur: 120,
      carrot: 250,
      zucchini: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      chives: 10,
      water: 100,
    },
    steps: [
      step(cut.carrot, cut.zucchini, cut.aromatics),
      cook.bulgur,
      step(fry.aromaticsAlone, [
        'Bak de wortel 5 minuten mee, schenk het water erbij en gaar hem met het deksel op de pan 5 minuten. Doe de courgette erbij en gaar nog 5 minuten.',
        'Add the carrot and fry for 5 minutes, pour in the water, cover and cook for 5 minutes. Add the courgette and cook for another 5 minutes.',
      ]),
      step(
        [
          'Spoel de linzen af en warm ze 5 minuten mee zonder deksel. Schep de bulgur erdoor.',
          'Rinse the lentils, add them and heat for 5 minutes without the lid. Fold in the bulgur.',
        ],
        season,
      ),
      [
        'Verdeel over de borden en knip de bieslook erover.',
        'Divide between the plates and snip over the chives.',
      ],
    ],
  }),
  dinner('pan', {
    name: ['Sperziebonenpan met tofu en citroen', 'Green bean pan with tofu and lemon'],
    ingredients: {
      tofu: 300,
      potato: 400,
      greenbean: 250,
      tomato: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      lemon: 25,
      water: 100,
    },
    steps: [
      step(cut.tomato, cut.aromatics, [
        'Maak de sperziebonen schoon en halveer ze.',
        'Trim the green beans and cut them in half.',
      ]),
      [
        'Schil de aardappelen, snijd ze in blokjes van 2 cm en kook ze 12–15 minuten. Doe de sperziebonen er de laatste 8 minuten bij en giet alles af.',
        'Peel the potatoes, cut them into 2 cm cubes and boil them for 12–15 minutes. Add the green beans for the last 8 minutes and drain everything.',
      ],
      step(fry.tofu, [
        'Bestrooi ze met een snufje zout en schep ze uit de pan.',
        'Sprinkle with a pinch of salt and lift them out of the pan.',
      ]),
      step(fry.aromatics, [
        'Doe de tomaten en het water erbij en laat 4 minuten pruttelen tot een lichte saus.',
        'Add the tomatoes and water and simmer for 4 minutes to a light sauce.',
      ]),
      step(
        [
          'Schep de aardappelen, boontjes, tofu en het citroensap erdoor en warm alles 2 minuten.',
          'Fold in the potatoes, beans, tofu and lemon juice and heat for 2 minutes.',
        ],
        season,
        plates,
      ),
    ],
  }),
];
