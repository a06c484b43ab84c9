/*
 * Defines four egg muffin recipes that share their first and last step and differ in the two
 * between. Each entry goes through snack with the kind 'eggmuffin'; heat opens the list of steps,
 * then come preparing the filling and mixing it with the eggs, and bake closes it. The texts are
 * pairs, Dutch first and English second, so an edit to one language needs the same edit in the
 * other.
 */
import type { Text } from '../../writing';
import { snack } from '../snack';

/**
 * Comes first so that the oven warms up while the filling is prepared. The text says "the chosen
 * number of muffins" instead of a figure, so it stays true whatever amount is made.
 */
const heat: Text = [
  'Verwarm de oven voor op 180 °C (boven- en onderwarmte) en zet siliconen vormpjes voor het gekozen aantal muffins op een bakplaat.',
  'Preheat the oven to 180°C (conventional heat) and put silicone cups for the chosen number of muffins on a baking tray.',
];
/**
 * The 20–25 minutes belong to the 180 °C in heat, so change the two together.
 */
const bake: Text = [
  'Bak de eimuffins 20–25 minuten, tot ze stevig zijn en het midden gestold is. Laat ze 5 minuten afkoelen voor je ze uit de vormpjes haalt.',
  'Bake the egg muffins for 20–25 minutes, until firm and set in the middle. Let them cool for 5 minutes before you take them out of the cups.',
];

/**
 * Next to the 4 eggs, the other ingredients add up to 340 in each entry: 100 cottage cheese, 180
 * vegetable and 60 cheese, feta or tuna. The spinach muffins have no such extra and take 160
 * cottage cheese instead, so 160 + 180 still gives 340. Broccoli, spinach, courgette and tuna are
 * drained or squeezed before mixing, which keeps their water out of the egg.
 */
export const eggMuffins = [
  snack('eggmuffin', {
    name: ['Eimuffins met broccoli en kaas', 'Egg muffins with broccoli and cheese'],
    ingredients: { egg: 4, cottage: 100, broccoli: 180, cheese: 60 },
    steps: [
      heat,
      [
        'Verdeel de broccoli in heel kleine roosjes, kook ze 4 minuten en laat ze goed uitlekken.',
        'Cut the broccoli into very small florets, boil them for 4 minutes and drain them well.',
      ],
      [
        'Klop de eieren los met de hüttenkäse en peper. Roer de broccoli en kaas erdoor en vul de vormpjes.',
        'Beat the eggs with the cottage cheese and pepper. Stir in the broccoli and cheese and fill the cups.',
      ],
      bake,
    ],
  }),
  snack('eggmuffin', {
    name: ['Eimuffins met paprika en feta', 'Egg muffins with pepper and feta'],
    ingredients: { egg: 4, cottage: 100, pepper: 180, feta: 60 },
    steps: [
      heat,
      [
        'Snijd de paprika in heel kleine blokjes en verkruimel de feta.',
        'Cut the pepper into very small cubes and crumble the feta.',
      ],
      [
        'Klop de eieren los met de hüttenkäse en peper. Roer de paprika en feta erdoor en vul de vormpjes.',
        'Beat the eggs with the cottage cheese and some pepper. Stir in the diced pepper and feta and fill the cups.',
      ],
      bake,
    ],
  }),
  snack('eggmuffin', {
    name: ['Eimuffins met spinazie', 'Egg muffins with spinach'],
    ingredients: { egg: 4, cottage: 160, spinach: 180 },
    steps: [
      heat,
      [
        'Laat de gewassen spinazie in een hete pan 2–3 minuten slinken. Knijp hem heel goed uit en hak hem fijn.',
        'Wilt the washed spinach in a hot pan for 2–3 minutes. Squeeze it out very well and chop it finely.',
      ],
      [
        'Klop de eieren los met de hüttenkäse, ruim peper en een snufje zout. Roer de spinazie erdoor en vul de vormpjes.',
        'Beat the eggs with the cottage cheese, plenty of pepper and a pinch of salt. Stir in the spinach and fill the cups.',
      ],
      bake,
    ],
  }),
  snack('eggmuffin', {
    name: ['Eimuffins met courgette en tonijn', 'Egg muffins with courgette and tuna'],
    ingredients: { egg: 4, cottage: 100, zucchini: 180, tuna: 60 },
    steps: [
      heat,
      [
        'Rasp de courgette en knijp hem goed uit. Laat de tonijn uitlekken en trek hem los.',
        'Grate the courgette and squeeze it out well. Drain and flake the tuna.',
      ],
      [
        'Klop de eieren los met de hüttenkäse en peper. Roer de courgette en tonijn erdoor en vul de vormpjes.',
        'Beat the eggs with the cottage cheese and pepper. Stir in the courgette and tuna and fill the cups.',
      ],
      bake,
    ],
  }),
];
