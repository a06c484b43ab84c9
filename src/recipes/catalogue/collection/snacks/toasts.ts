/*
 * Builds the list of toast snacks, each with a Dutch and an English text for its name and steps.
 * The calls to snack run once, when the module loads, and their results are exported in the order
 * written. Two sentences that the recipes have in common are kept as constants, so the recipes
 * differ mainly in topping, amounts and the place where toasting falls in the work. Where a short
 * task goes together with toasting, both pairs are handed to step, which supplies one entry of the
 * steps list.
 */
import type { Text } from '../../writing';
import { step } from '../meals/sentences';
import { snack } from '../snack';

/**
 * Dutch comes first and English second, as in each text pair here, so a swapped pair would show
 * the wrong language without a type error if both are plain strings. All eight recipes use this
 * one pair, so a change of wording reaches all of them. It has to read well in two positions: as a
 * step of its own, in the chicken recipe, and as an argument to step, in the other seven. Keep it
 * a full sentence that names no topping.
 */
const toast: Text = ['Rooster het brood goudbruin.', 'Toast the bread until golden.'];
/**
 * This is the last entry in the steps of all eight recipes, after the topping has gone on, because
 * the toast is meant to be eaten at once. It speaks of one slice per portion, and each recipe
 * lists the same 70 for bread. Look at both together when changing either, since nothing in this
 * code ties the sentence to the amount.
 */
const serve: Text = [
  'Serveer meteen, één toast per portie.',
  'Serve straight away, one slice per portion.',
];

/**
 * The order of the steps carries meaning. With chicken or tofu the topping is fried before the
 * bread is toasted, so both are warm when they meet; the tomato is sliced before the raw chicken
 * touches the board. The order of arguments to step matters too: most calls put the preparation
 * first and toast second, but the egg recipe puts toast first because its second sentence already
 * lays the topping on the bread. The three recipes that cook a topping give a time of [25, 0]; the
 * other five leave time out and rely on what snack does without it.
 */
export const toasts = [
  snack('toast', {
    name: ['Toast met kip, tomaat en yoghurt', 'Toast with chicken, tomato and yoghurt'],
    time: [25, 0],
    ingredients: { bread: 70, chicken: 100, tomato: 100, oliveoil: 5, yoghurt: 30 },
    steps: [
      [
        'Snijd de tomaat in plakken en leg ze apart. Snijd de kip in reepjes en was je handen, het mes en de plank. Bak de kip in de olie 6–8 minuten, tot hij vanbinnen wit en gaar is, en bestrooi hem met peper en een snufje zout.',
        'Slice the tomato and set it aside. Cut the chicken into strips and wash your hands, knife and board. Fry the chicken in the oil for 6–8 minutes, until white and cooked through, and season with pepper and a pinch of salt.',
      ],
      toast,
      [
        'Bestrijk de toast met de yoghurt en leg de tomaat en warme kip erop.',
        'Spread the toast with the yoghurt and top with the tomato and warm chicken.',
      ],
      serve,
    ],
  }),
  snack('toast', {
    name: ['Toast met hüttenkäse en paprika', 'Toast with cottage cheese and pepper'],
    ingredients: { bread: 70, cottage: 100, pepper: 100 },
    steps: [
      step(
        ['Snijd de paprika in heel kleine blokjes.', 'Cut the pepper into very small cubes.'],
        toast,
      ),
      [
        'Schep de hüttenkäse op de toast, strooi de paprika erover en maal er ruim peper op.',
        'Spoon the cottage cheese onto the toast, scatter over the pepper and add plenty of ground pepper.',
      ],
      serve,
    ],
  }),
  snack('toast', {
    name: ['Toast met ei en spinazie', 'Toast with egg and spinach'],
    time: [25, 0],
    ingredients: { bread: 70, egg: 2, spinach: 100 },
    steps: [
      [
        'Kook de eieren 9–10 minuten. Laat ze schrikken onder koud water, pel ze en snijd ze in plakjes.',
        'Boil the eggs for 9–10 minutes. Cool them under cold water, peel and slice them.',
      ],
      [
        'Laat de gewassen spinazie in een hete pan 2–3 minuten slinken en druk het vocht eruit.',
        'Wilt the washed spinach in a hot pan for 2–3 minutes and press out the liquid.',
      ],
      step(toast, [
        'Leg de spinazie en het ei erop en bestrooi met peper en een klein snufje zout.',
        'Top with the spinach and egg and sprinkle with pepper and a tiny pinch of salt.',
      ]),
      serve,
    ],
  }),
  snack('toast', {
    name: ['Toast met hummus en geroosterde paprika', 'Toast with hummus and roasted pepper'],
    ingredients: { bread: 70, hummus: 100, pepperjar: 100 },
    steps: [
      step(
        [
          'Spoel de geroosterde paprika af, dep hem droog en snijd hem in reepjes.',
          'Rinse the roasted pepper, pat it dry and cut it into strips.',
        ],
        toast,
      ),
      [
        'Bestrijk de toast met de hummus en leg de paprika erop.',
        'Spread the toast with the hummus and lay the pepper on top.',
      ],
      serve,
    ],
  }),
  snack('toast', {
    name: ['Toast met ricotta en aardbeien', 'Toast with ricotta and strawberries'],
    ingredients: { bread: 70, ricotta: 100, strawberry: 100 },
    steps: [
      step(
        [
          'Was de aardbeien, haal de kroontjes eraf en snijd ze in plakjes.',
          'Wash and hull the strawberries and slice them.',
        ],
        toast,
      ),
      [
        'Bestrijk de toast met de ricotta, leg de aardbeien erop en maal er een klein beetje peper over: dat maakt ze zoeter.',
        'Spread the toast with the ricotta, top with the strawberries and add a little ground pepper: it makes them taste sweeter.',
      ],
      serve,
    ],
  }),
  snack('toast', {
    name: ['Toast met gebakken tofu en komkommer', 'Toast with fried tofu and cucumber'],
    time: [25, 0],
    ingredients: { bread: 70, tofu: 100, cucumber: 100, oliveoil: 5 },
    steps: [
      [
        'Dep de tofu droog, snijd hem in dunne plakken en bak ze in de olie 3–4 minuten per kant goudbruin. Bestrooi ze met peper en een snufje zout.',
        'Pat the tofu dry, cut it into thin slices and fry them in the oil for 3–4 minutes on each side, until golden. Season with pepper and a pinch of salt.',
      ],
      step(['Snijd de komkommer in dunne plakjes.', 'Slice the cucumber thinly.'], toast),
      [
        'Leg de komkommer en warme tofu op de toast.',
        'Lay the cucumber and warm tofu on the toast.',
      ],
      serve,
    ],
  }),
  snack('toast', {
    name: ['Toast met tonijn en tomaat', 'Toast with tuna and tomato'],
    ingredients: { bread: 70, tuna: 100, tomato: 100 },
    steps: [
      step(
        [
          'Laat de tonijn uitlekken en trek hem los. Snijd de tomaat in kleine blokjes en meng ze met de tonijn en ruim peper.',
          'Drain and flake the tuna. Dice the tomato small and mix it with the tuna and plenty of pepper.',
        ],
        toast,
      ),
      [
        'Schep het mengsel op de toast; het sap van de tomaat houdt de tonijn smeuïg.',
        'Spoon the mixture onto the toast; the tomato juice keeps the tuna moist.',
      ],
      serve,
    ],
  }),
  snack('toast', {
    name: ['Toast met witte bonen en tomaat', 'Toast with white beans and tomato'],
    ingredients: { bread: 70, whitebean: 100, tomato: 100 },
    steps: [
      step(
        [
          'Spoel de witte bonen af en prak ze met peper en een lepel water tot een smeuïg smeersel. Snijd de tomaat in plakjes.',
          'Rinse the white beans and mash them with pepper and a spoonful of water to a creamy spread. Slice the tomato.',
        ],
        toast,
      ),
      [
        'Bestrijk de toast met de bonen en leg de tomaat erop.',
        'Spread the toast with the beans and lay the tomato on top.',
      ],
      serve,
    ],
  }),
];
