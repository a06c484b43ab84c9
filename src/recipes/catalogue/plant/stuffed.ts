/*
 * Builds the stuffed pepper dinners, four variations on one fixed sequence. Each opens with
 * fillPeppers, gets its grain going, fries the aromatics with a vegetable, mixes in the rinsed
 * pulses and the grain, and seasons before bakePeppers sends the result to the oven. The seasoning
 * has to come before the baking, since the filling can't be mixed again once it is inside the
 * peppers. Anything after bakePeppers is for the finished dish: a topping, a resting time and the
 * serving sentence.
 */
import { cook, cut, fry, season, step } from '../collection/meals/sentences';
import type { Text } from '../writing';
import { dinner } from './dinner';
import { bakePeppers, fillPeppers, startRice } from './sentences';

/**
 * Ends all four recipes, either as a step of its own or inside step with a topping after it, so
 * the almonds and basil land on top of the sauce. It speaks of tomato sauce, so it only suits a
 * recipe that lists tomatocan, as these four do. The same array is handed to each recipe; treat it
 * as read-only. The curly apostrophe in the Dutch text matters too, because a straight one would
 * close the single-quoted string.
 */
const serve: Text = [
  'Leg de paprika’s op de borden en schep de tomatensaus erover.',
  'Put the peppers on the plates and spoon over the tomato sauce.',
];

/**
 * Every recipe has pepper 400, tomatocan 300 and water 100; the protein, grain, second vegetable
 * and flavouring change. Moisture is driven off before mixing, by frying the courgette until its
 * liquid has gone or pressing out the spinach, because a wet filling would turn sloppy. Where an
 * ingredient is used twice, both steps must add up to the listed amount: of almond 25, half (12.5)
 * goes into the filling and the rest is toasted for the top, and basil 10 splits into 5 and 5.
 */
export const stuffed = [
  dinner('stuffed', {
    name: ['Gevulde paprika met linzen en courgette', 'Stuffed peppers with lentils and courgette'],
    ingredients: {
      lentil: 300,
      rice: 120,
      pepper: 400,
      zucchini: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      cumin: 2,
      tomatocan: 300,
      water: 100,
    },
    steps: [
      fillPeppers,
      startRice,
      step(cut.zucchiniDice, cut.aromatics),
      step(fry.aromaticsAlone, [
        'Bak de courgette 5–8 minuten mee op hoger vuur, tot het vocht weg is, en roer de komijn er 1 minuut door.',
        'Add the courgette and fry over higher heat for 5–8 minutes, until the liquid has gone, then stir in the cumin for 1 minute.',
      ]),
      step(
        [
          'Spoel de linzen af en meng ze met de rijst door de courgette.',
          'Rinse the lentils and mix them into the courgette with the rice.',
        ],
        season,
      ),
      bakePeppers,
      serve,
    ],
  }),
  dinner('stuffed', {
    name: [
      'Gevulde paprika met kikkererwten en amandelen',
      'Stuffed peppers with chickpeas and almonds',
    ],
    ingredients: {
      chickpea: 300,
      couscous: 120,
      pepper: 400,
      spinach: 150,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      almond: 25,
      tomatocan: 300,
      water: 100,
    },
    steps: [
      fillPeppers,
      step(cook.couscous, cut.aromatics),
      step(fry.aromaticsAlone, [
        'Laat de gewassen spinazie er 2–3 minuten bij slinken en druk het vocht eruit.',
        'Let the washed spinach wilt with them for 2–3 minutes and press out the liquid.',
      ]),
      step(
        [
          'Spoel de kikkererwten af, plet ze grof en meng ze met de couscous en de helft van de gehakte amandelen door de spinazie.',
          'Rinse the chickpeas, crush them roughly and mix them into the spinach with the couscous and half the chopped almonds.',
        ],
        season,
      ),
      bakePeppers,
      [
        'Rooster de rest van de amandelen 2–3 minuten in een droge pan.',
        'Toast the rest of the almonds in a dry pan for 2–3 minutes.',
      ],
      step(serve, ['Strooi de amandelen erop.', 'Scatter over the almonds.']),
    ],
  }),
  dinner('stuffed', {
    name: ['Gevulde paprika met kidneybonen en mais', 'Stuffed peppers with kidney beans and corn'],
    ingredients: {
      kidney: 300,
      rice: 120,
      pepper: 400,
      corn: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      paprika: 2,
      tomatocan: 300,
      water: 100,
    },
    steps: [
      fillPeppers,
      step(startRice, cut.aromatics),
      step(fry.aromaticsAlone, [
        'Bak de uitgelekte mais 5 minuten mee op hoger vuur en roer het paprikapoeder er 1 minuut door.',
        'Add the drained sweetcorn and fry over higher heat for 5 minutes, then stir in the paprika for 1 minute.',
      ]),
      step(
        [
          'Spoel de bonen af, plet een derde en meng alles met de rijst tot een smeuïge vulling.',
          'Rinse the beans, crush a third of them and mix everything with the rice to a creamy filling.',
        ],
        season,
      ),
      bakePeppers,
      [
        'Laat de paprika’s 5 minuten staan: de vulling is gloeiend heet.',
        'Let the peppers stand for 5 minutes: the filling is piping hot.',
      ],
      serve,
    ],
  }),
  dinner('stuffed', {
    name: [
      'Gevulde paprika met witte bonen en basilicum',
      'Stuffed peppers with white beans and basil',
    ],
    ingredients: {
      whitebean: 300,
      bulgur: 120,
      pepper: 400,
      tomato: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      basil: 10,
      tomatocan: 300,
      water: 100,
    },
    steps: [
      fillPeppers,
      cook.bulgur,
      step(cut.tomatoDice, cut.aromatics),
      step(fry.aromaticsAlone, [
        'Bak de tomaten 3 minuten mee.',
        'Add the tomatoes and fry for 3 minutes.',
      ]),
      step(
        [
          'Spoel de bonen af en meng ze met de bulgur en de helft van de gescheurde basilicum door de tomaten.',
          'Rinse the beans and mix them into the tomatoes with the bulgur and half the torn basil.',
        ],
        season,
      ),
      bakePeppers,
      step(serve, ['Scheur de rest van de basilicum erover.', 'Tear over the rest of the basil.']),
    ],
  }),
];
