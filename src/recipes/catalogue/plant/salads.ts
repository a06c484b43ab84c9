/*
 * Lists salads in which onion, garlic and oil stay raw, so the frying fragments used by the other
 * dinners are absent. The starch is started first because it takes longest or has to cool, then
 * the pulses and vegetables are prepared, a dressing is mixed and the parts are folded together.
 * The sentence halfRings takes the place of cut.aromatics, as raw onion has to be very thin and
 * raw garlic very fine. It stands in a step before the garlic is used. Salt is mostly written into
 * the dressing sentence; only the couscous salad ends with the shared season.
 */
import { cook, cut, season, step } from '../collection/meals/sentences';
import { dinner } from './dinner';
import { halfRings, startRice } from './sentences';

/**
 * Thick dressings have their own balance: 25 of peanut or tahini goes with 15 lemon and 40 water,
 * while the plain citrus ones take 25 of juice and no water. Order carries the result in several
 * salads. Apple is cut only once the dressing is ready, since the acid stops it browning, so it
 * must not move to the earlier cutting step. Onion goes into the acid before the potatoes to turn
 * milder. Salted tomatoes stand 10 minutes because their juice is the pasta salad's dressing.
 * Chickpeas for the couscous are rinsed, dried and toasted inline, then folded in last while warm.
 */
export const salads = [
  dinner('salad', {
    name: [
      'Rijstsalade met edamame en pindadressing',
      'Rice salad with edamame and peanut dressing',
    ],
    ingredients: {
      edamame: 250,
      rice: 120,
      cucumber: 250,
      carrot: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      peanut: 25,
      lemon: 15,
      water: 40,
    },
    steps: [
      startRice,
      step(cook.edamame, cut.cucumber, cut.carrotGrated, halfRings),
      [
        'Klop de pindakaas met het citroensap, het water, de olie en knoflook tot een gladde dressing en maak hem op smaak met een snufje zout.',
        'Whisk the peanut butter with the lemon juice, water, oil and garlic to a smooth dressing and season it with a pinch of salt.',
      ],
      [
        'Schep de lauwe rijst, edamame, ui en groenten in een grote kom door de dressing.',
        'Fold the warm rice, edamame, onion and vegetables into the dressing in a large bowl.',
      ],
      ['Verdeel de salade over de borden.', 'Divide the salad between the plates.'],
    ],
  }),
  dinner('salad', {
    name: [
      'Aardappelsalade met linzen en sperziebonen',
      'Potato salad with lentils and green beans',
    ],
    ingredients: {
      lentil: 300,
      potato: 400,
      greenbean: 250,
      tomato: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      lemon: 25,
    },
    steps: [
      [
        'Was de aardappelen en snijd ze met schil in plakken van 1 cm. Kook ze 12–15 minuten en doe de schoongemaakte sperziebonen er de laatste 8 minuten bij. Giet af en laat uitdampen.',
        'Wash the potatoes and cut them, skin on, into 1 cm slices. Boil them for 12–15 minutes and add the trimmed green beans for the last 8 minutes. Drain and let them steam dry.',
      ],
      step(cook.lentil, cut.tomato, halfRings),
      [
        'Klop het citroensap met de olie, knoflook, peper en een flink snufje zout in een grote kom. Schep de ui erdoor: in het zuur wordt hij milder.',
        'Whisk the lemon juice with the oil, garlic, pepper and a good pinch of salt in a large bowl. Stir in the onion: the acid makes it milder.',
      ],
      [
        'Schep de warme aardappelen en boontjes door de dressing en daarna de linzen en tomaten.',
        'Fold the warm potatoes and beans into the dressing, followed by the lentils and tomatoes.',
      ],
      [
        'Laat de salade 5 minuten staan en verdeel hem over de borden.',
        'Let the salad stand for 5 minutes and divide it between the plates.',
      ],
    ],
  }),
  dinner('salad', {
    name: [
      'Bulgursalade met broccoli en tahindressing',
      'Bulgur salad with broccoli and tahini dressing',
    ],
    ingredients: {
      chickpea: 300,
      bulgur: 120,
      broccoli: 250,
      apple: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      tahini: 25,
      lemon: 15,
      water: 40,
    },
    steps: [
      cook.bulgur,
      step(cut.broccoli, [
        'Kook hem 4–5 minuten beetgaar, spoel hem koud en laat hem goed uitlekken.',
        'Boil it for 4–5 minutes until tender-crisp, rinse it cold and drain it well.',
      ]),
      step(cook.chickpea, halfRings),
      [
        'Klop de tahin met het citroensap, het water, de olie en knoflook tot een gladde dressing en breng hem op smaak met peper en zout.',
        'Whisk the tahini with the lemon juice, water, oil and garlic to a smooth dressing and season it with pepper and salt.',
      ],
      [
        'Snijd de appel in dunne partjes en schep hem meteen door de dressing, dan verkleurt hij niet. Meng de bulgur, broccoli, kikkererwten en ui erdoor.',
        'Cut the apple into thin wedges and fold it into the dressing at once, so that it keeps its colour. Mix in the bulgur, broccoli, chickpeas and onion.',
      ],
      ['Verdeel de salade over de borden.', 'Divide the salad between the plates.'],
    ],
  }),
  dinner('salad', {
    name: ['Pastasalade met witte bonen en basilicum', 'Pasta salad with white beans and basil'],
    ingredients: {
      whitebean: 300,
      pasta: 120,
      tomato: 250,
      cucumber: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      basil: 10,
    },
    steps: [
      cook.pastaCold,
      step([
        'Snijd de tomaten in kleine blokjes en schep ze in een grote kom om met de olie, peper en een flink snufje zout. Laat ze 10 minuten staan: het sap wordt de dressing.',
        'Dice the tomatoes small and toss them in a large bowl with the oil, pepper and a good pinch of salt. Let them stand for 10 minutes: the juice becomes the dressing.',
      ]),
      step(cook.whitebean, cut.cucumber, halfRings),
      [
        'Schep de pasta, bonen, komkommer, ui en knoflook door de tomaten.',
        'Fold the pasta, beans, cucumber, onion and garlic into the tomatoes.',
      ],
      [
        'Scheur de basilicum erover en verdeel over de borden.',
        'Tear over the basil and divide between the plates.',
      ],
    ],
  }),
  dinner('salad', {
    name: [
      'Mexicaanse rijstsalade met kidneybonen en limoen',
      'Mexican rice salad with kidney beans and lime',
    ],
    ingredients: {
      kidney: 300,
      rice: 120,
      pepper: 250,
      corn: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      lime: 25,
    },
    steps: [
      step(startRice, [
        'Spreid hem uit op een bord, zodat hij afkoelt.',
        'Spread it out on a plate to cool.',
      ]),
      step(cook.kidney, cut.pepperDice, halfRings),
      [
        'Rooster de uitgelekte mais in een droge, hete koekenpan 4 minuten, tot er bruine plekjes op komen.',
        'Toast the drained sweetcorn in a dry, hot frying pan for 4 minutes, until it has brown spots.',
      ],
      [
        'Klop het limoensap met de olie, knoflook, peper en een flink snufje zout. Schep alles erdoor.',
        'Whisk the lime juice with the oil, garlic, pepper and a good pinch of salt. Fold everything in.',
      ],
      [
        'Proef nog een keer: rijst neemt veel zuur en zout op. Verdeel over de borden.',
        'Taste again: rice soaks up a lot of acid and salt. Divide between the plates.',
      ],
    ],
  }),
  dinner('salad', {
    name: [
      'Couscoussalade met kikkererwten en wortel',
      'Couscous salad with chickpeas and carrots',
    ],
    ingredients: {
      chickpea: 300,
      couscous: 120,
      carrot: 250,
      tomato: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      lemon: 25,
    },
    steps: [
      cook.couscous,
      step(cut.carrotGrated, cut.tomatoDice, halfRings),
      [
        'Klop het citroensap met de olie, knoflook, peper en een snufje zout. Schep de wortel en ui erdoor en laat ze 5 minuten intrekken.',
        'Whisk the lemon juice with the oil, garlic, pepper and a pinch of salt. Fold in the carrot and onion and let them soak for 5 minutes.',
      ],
      [
        'Spoel de kikkererwten af, dep ze droog en rooster ze 5 minuten in een droge, hete koekenpan, tot ze beginnen te knapperen.',
        'Rinse the chickpeas, pat them dry and toast them in a dry, hot frying pan for 5 minutes, until they begin to crisp.',
      ],
      step(
        [
          'Schep de couscous, tomaten en warme kikkererwten door de wortel.',
          'Fold the couscous, tomatoes and warm chickpeas into the carrots.',
        ],
        season,
        ['Verdeel de salade over de borden.', 'Divide the salad between the plates.'],
      ),
    ],
  }),
];
