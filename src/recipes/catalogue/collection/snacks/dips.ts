/*
 * Builds eight dip recipes, each a call to snack with the kind 'dip' and an object of name,
 * ingredients and steps. Sentences that several dips share stand first as constants, each a Dutch
 * string followed by its English counterpart, and the entries mix them with steps of their own. A
 * constant can fill a slot in steps directly or go through step together with a second sentence,
 * which gives one entry in the list for two actions. Since constants are shared, a change of
 * wording reaches each dip that uses it.
 */
import type { Text } from '../../writing';
import { step } from '../meals/sentences';
import { snack } from '../snack';

/**
 * Used by the roasted pepper and tuna dips, both times as the second argument of step, so the
 * cutting shares a step with draining or drying the base. The white bean dip also lists cucumber
 * but writes its own sentence, because there the soft seeds are removed as well.
 */
const cucumber: Text = ['Snijd de komkommer in repen.', 'Cut the cucumber into sticks.'];
/**
 * Fits only dips where carrot is the vegetable for dipping: chickpea, where step pairs it with
 * rinsing, and edamame, where it is a step by itself. The carrot dip can't use it, since its
 * carrots are sliced, boiled and blended.
 */
const carrot: Text = [
  'Schil de wortels en snijd ze in repen.',
  'Peel the carrots and cut them into sticks.',
];
/**
 * This is the vegetable, matching the ingredient key pepper. The pepper used as seasoning appears
 * only in the sentences and has no key in the ingredients, so the two shouldn't be mixed up when
 * amounts change.
 */
const pepper: Text = ['Snijd de paprika in brede repen.', 'Cut the pepper into wide strips.'];
/**
 * Closes seven of the eight dips. It speaks of vegetable sticks in general, so it holds for
 * cucumber, carrot and pepper alike, but it needs an earlier step that has cut them. The white
 * bean dip names its cucumber sticks in a closing step of its own.
 */
const serve: Text = [
  'Verdeel de dip over de kommetjes en zet de groenterepen ernaast.',
  'Divide the dip between small bowls and serve with the vegetable sticks.',
];

/**
 * The amounts follow one pattern: 200 of the base, 150 of quark or Greek yoghurt, 15 of lemon and
 * 250 of the vegetable to dip, with a small flavouring in some. For the carrot dip that is carrot
 * 200, quark 150, lemon 15 and pepper 250, plus cumin 2. One key can play either part: carrot is
 * the base at 200 there and the sticks at 250 in the chickpea dip. Only the carrot, edamame and
 * spinach dips pass time, and they are the ones with something to cook.
 */
export const dips = [
  snack('dip', {
    name: ['Wittebonendip met bieslook', 'White bean dip with chives'],
    ingredients: { whitebean: 200, quark: 150, lemon: 15, cucumber: 250, chives: 5 },
    steps: [
      [
        'Spoel de witte bonen af en laat ze goed uitlekken. Snijd de komkommer in de lengte in repen en haal de zachte zaadjes eruit, zodat de repen knapperig blijven.',
        'Rinse the white beans and drain them well. Cut the cucumber lengthwise into sticks and remove the soft seeds, so that the sticks stay crisp.',
      ],
      [
        'Pureer de bonen met de kwark, het citroensap en wat peper tot een gladde dip. Is hij te stevig, meng er dan een eetlepel water door. Knip de bieslook erboven en roer.',
        'Purée the beans with the quark, lemon juice and some pepper into a smooth dip. If it is too firm, mix in a tablespoon of water. Snip in the chives and stir.',
      ],
      [
        'Verdeel de dip over de kommetjes en zet de komkommerrepen ernaast.',
        'Divide the dip between small bowls and serve with the cucumber sticks.',
      ],
    ],
  }),

  snack('dip', {
    name: ['Worteldip met komijn', 'Carrot dip with cumin'],
    time: [20, 0],
    ingredients: { carrot: 200, quark: 150, lemon: 15, pepper: 250, cumin: 2 },
    steps: [
      [
        'Schil de wortels, snijd ze in plakjes en kook ze in 10 minuten zacht. Giet ze af en laat ze uitdampen.',
        'Peel and slice the carrots and boil them for 10 minutes, until soft. Drain them and let them steam dry.',
      ],
      [
        'Pureer de wortels met de kwark, het citroensap en de komijn glad en maak de dip op smaak met peper en een snufje zout.',
        'Blend the carrots with the quark, lemon juice and cumin until smooth and season the dip with pepper and a pinch of salt.',
      ],
      pepper,
      serve,
    ],
  }),
  snack('dip', {
    name: ['Kikkererwtendip met tahin', 'Chickpea dip with tahini'],
    ingredients: { chickpea: 200, greek: 150, lemon: 15, carrot: 250, tahini: 15 },
    steps: [
      step(
        ['Spoel de kikkererwten af en laat ze uitlekken.', 'Rinse and drain the chickpeas.'],
        carrot,
      ),
      [
        'Pureer de kikkererwten met de yoghurt, het citroensap en de tahin tot een gladde dip. Voeg een lepel water toe als hij te stevig is en breng hem op smaak met peper.',
        'Blend the chickpeas with the yoghurt, lemon juice and tahini to a smooth dip. Add a spoonful of water if it is too firm and season with pepper.',
      ],
      serve,
    ],
  }),
  snack('dip', {
    name: ['Hüttenkäsedip met bieslook', 'Cottage cheese dip with chives'],
    ingredients: { cottage: 200, quark: 150, lemon: 15, pepper: 250, chives: 5 },
    steps: [
      pepper,
      [
        'Roer de hüttenkäse met de kwark en het citroensap. Knip de bieslook erdoor en maal er ruim peper over.',
        'Stir the cottage cheese with the quark and lemon juice. Snip in the chives and add plenty of pepper.',
      ],
      serve,
    ],
  }),
  snack('dip', {
    name: ['Edamamedip met citroen', 'Edamame dip with lemon'],
    time: [20, 0],
    ingredients: { edamame: 200, quark: 150, lemon: 15, carrot: 250 },
    steps: [
      [
        'Kook de edamame volgens de verpakking en spoel ze koud; alleen ontdooien is niet genoeg.',
        'Boil the edamame according to the packet and rinse them cold; thawing alone is not enough.',
      ],
      [
        'Pureer ze met de kwark en het citroensap tot een gladde dip en breng hem op smaak met peper en een snufje zout.',
        'Blend them with the quark and lemon juice to a smooth dip and season it with pepper and a pinch of salt.',
      ],
      carrot,
      serve,
    ],
  }),
  snack('dip', {
    name: ['Geroosterde-paprikadip', 'Roasted red pepper dip'],
    ingredients: { pepperjar: 200, quark: 150, lemon: 15, cucumber: 250 },
    steps: [
      step(
        [
          'Spoel de geroosterde paprika af en dep hem goed droog, anders wordt de dip dun en zout.',
          'Rinse the roasted peppers and pat them thoroughly dry, or the dip turns thin and salty.',
        ],
        cucumber,
      ),
      [
        'Pureer de paprika met de kwark en het citroensap en maal er peper over. Zout is niet nodig.',
        'Blend the peppers with the quark and lemon juice and add some pepper. It needs no salt.',
      ],
      serve,
    ],
  }),
  snack('dip', {
    name: ['Spinaziedip met citroen', 'Spinach dip with lemon'],
    time: [20, 0],
    ingredients: { spinach: 200, quark: 150, lemon: 15, pepper: 250 },
    steps: [
      [
        'Laat de gewassen spinazie in een hete pan 2–3 minuten slinken. Spoel hem koud en knijp hem heel goed uit.',
        'Wilt the washed spinach in a hot pan for 2–3 minutes. Rinse it cold and squeeze it out very well.',
      ],
      [
        'Pureer de spinazie met de kwark en het citroensap en breng de dip op smaak met peper en een snufje zout.',
        'Blend the spinach with the quark and lemon juice and season the dip with pepper and a pinch of salt.',
      ],
      pepper,
      serve,
    ],
  }),
  snack('dip', {
    name: ['Tonijndip met bieslook', 'Tuna dip with chives'],
    ingredients: { tuna: 200, quark: 150, lemon: 15, cucumber: 250, chives: 5 },
    steps: [
      step(['Laat de tonijn goed uitlekken.', 'Drain the tuna well.'], cucumber),
      [
        'Pureer de tonijn met de kwark en het citroensap. Knip de bieslook erdoor en maal er ruim peper over.',
        'Blend the tuna with the quark and lemon juice. Snip in the chives and add plenty of pepper.',
      ],
      serve,
    ],
  }),
];
