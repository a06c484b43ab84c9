/*
 * Defines six small pancake recipes on one batter of quark, egg and oats, four of the kind
 * 'pancake' and two of the kind 'savourypancake'. Each runs through the same four steps: grind the
 * oats and prepare the fruit or vegetable, mix and rest the batter, fry, serve. Only the second
 * half of the first step and the batter step are written per recipe; the rest comes from shared
 * pairs of Dutch and English text.
 */
import type { Text } from '../../writing';
import { step } from '../meals/sentences';
import { snack } from '../snack';

/**
 * Passed to step as the first argument in each recipe, with the preparation of the fruit or
 * vegetable as the second. It has to come before the batter, because the ingredients list whole
 * oats under oat while the batter sentences speak of oat flour.
 */
const grind: Text = ['Maal de havermout tot meel.', 'Grind the oats to flour.'];
/**
 * Says "the oil" without an amount, so a recipe that uses it must list one; all six have oliveoil:
 * 5. The "2 per portion" is fixed text, so it needs editing by hand if the size or number of
 * pancakes changes. Moderate heat gives the egg batter time to set in the middle before the
 * outside browns too far.
 */
const fry: Text = [
  'Bestrijk een koekenpan met antiaanbaklaag dun met de olie. Bak op middellaag vuur in rondes kleine pannenkoekjes, 2 per portie, 2–3 minuten per kant, tot ze ook in het midden gaar zijn.',
  'Brush a non-stick frying pan thinly with the oil. Over medium-low heat fry small pancakes in batches, 2 per portion, 2–3 minutes on each side, until cooked in the middle too.',
];
/**
 * Kept apart from fry because the pancakes are fried in batches, and serving comes after the last
 * one.
 */
const serve: Text = ['Serveer de pannenkoekjes warm.', 'Serve the pancakes warm.'];

/**
 * The base is the same throughout: quark 150, egg 2, oat 70 and oliveoil 5, with 120 of a fruit or
 * vegetable and a flavouring from 2 to 20. The spinach version, for example, adds spinach 120 and
 * cottage 20. Spinach and courgette are squeezed out first, as their water would thin the batter.
 * In each recipe the batter rests for 5 minutes, which lets the oat flour soak up liquid.
 * Blueberries go in after that rest, not before it like the other fillings, so they are stirred as
 * little as possible and stay whole.
 */
export const pancakes = [
  snack('pancake', {
    name: ['Appelpannenkoekjes met kaneel', 'Apple pancakes with cinnamon'],
    ingredients: { quark: 150, egg: 2, oat: 70, apple: 120, cinnamon: 2, oliveoil: 5 },
    steps: [
      step(grind, ['Rasp de appel met schil grof.', 'Grate the apple coarsely, skin and all.']),
      [
        'Klop de eieren en kwark glad. Roer het havermeel, de appel en kaneel erdoor en laat het beslag 5 minuten rusten.',
        'Whisk the eggs and quark until smooth. Stir in the oat flour, apple and cinnamon and let the batter rest for 5 minutes.',
      ],
      fry,
      serve,
    ],
  }),
  snack('pancake', {
    name: ['Bananenpannenkoekjes met cacao', 'Banana pancakes with cocoa'],
    ingredients: { quark: 150, egg: 2, oat: 70, banana: 120, cocoa: 12, oliveoil: 5 },
    steps: [
      step(grind, ['Prak de banaan glad.', 'Mash the banana until smooth.']),
      [
        'Klop de eieren en kwark glad. Roer het havermeel, de banaan en het gezeefde cacaopoeder erdoor en laat het beslag 5 minuten rusten.',
        'Whisk the eggs and quark until smooth. Stir in the oat flour, banana and sifted cocoa and let the batter rest for 5 minutes.',
      ],
      fry,
      serve,
    ],
  }),
  snack('pancake', {
    name: ['Citroenpannenkoekjes met blauwe bessen', 'Lemon pancakes with blueberries'],
    ingredients: { quark: 150, egg: 2, oat: 70, blueberry: 120, lemonpeel: 2, oliveoil: 5 },
    steps: [
      step(grind, [
        'Was de blauwe bessen en dep ze droog.',
        'Wash the blueberries and pat them dry.',
      ]),
      [
        'Klop de eieren en kwark glad. Roer het havermeel en de citroenschil erdoor, laat het beslag 5 minuten rusten en schep de bessen er als laatste door.',
        'Whisk the eggs and quark until smooth. Stir in the oat flour and lemon zest, let the batter rest for 5 minutes and fold in the berries last.',
      ],
      fry,
      serve,
    ],
  }),
  snack('pancake', {
    name: ['Wortelpannenkoekjes met kaneel', 'Carrot pancakes with cinnamon'],
    ingredients: { quark: 150, egg: 2, oat: 70, carrot: 120, cinnamon: 2, oliveoil: 5 },
    steps: [
      step(grind, ['Schil de wortel en rasp hem fijn.', 'Peel the carrot and grate it finely.']),
      [
        'Klop de eieren en kwark glad. Roer het havermeel, de wortel en kaneel erdoor en laat het beslag 5 minuten rusten.',
        'Whisk the eggs and quark until smooth. Stir in the oat flour, carrot and cinnamon and let the batter rest for 5 minutes.',
      ],
      fry,
      serve,
    ],
  }),
  snack('savourypancake', {
    name: ['Spinaziepannenkoekjes met hüttenkäse', 'Spinach pancakes with cottage cheese'],
    ingredients: { quark: 150, egg: 2, oat: 70, spinach: 120, cottage: 20, oliveoil: 5 },
    steps: [
      step(grind, [
        'Laat de gewassen spinazie in een hete pan 2–3 minuten slinken, knijp hem uit en hak hem fijn.',
        'Wilt the washed spinach in a hot pan for 2–3 minutes, squeeze it out and chop it finely.',
      ]),
      [
        'Klop de eieren en kwark glad. Roer het havermeel, de spinazie, hüttenkäse en ruim peper erdoor en laat het beslag 5 minuten rusten.',
        'Whisk the eggs and quark until smooth. Stir in the oat flour, spinach, cottage cheese and plenty of pepper and let the batter rest for 5 minutes.',
      ],
      fry,
      serve,
    ],
  }),
  snack('savourypancake', {
    name: ['Courgettepannenkoekjes met kaas', 'Courgette pancakes with cheese'],
    ingredients: { quark: 150, egg: 2, oat: 70, zucchini: 120, cheese: 20, oliveoil: 5 },
    steps: [
      step(grind, [
        'Rasp de courgette en knijp hem goed uit in een schone theedoek.',
        'Grate the courgette and squeeze it out well in a clean tea towel.',
      ]),
      [
        'Klop de eieren en kwark glad. Roer het havermeel, de courgette, kaas en ruim peper erdoor en laat het beslag 5 minuten rusten.',
        'Whisk the eggs and quark until smooth. Stir in the oat flour, courgette, cheese and plenty of pepper and let the batter rest for 5 minutes.',
      ],
      fry,
      serve,
    ],
  }),
];
