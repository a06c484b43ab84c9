import type { PhrasePair } from '.';

const dishes: readonly PhrasePair[] = [
  ['Havermout met yoghurt en fruit', 'Oatmeal with yoghurt and fruit'],
  ['Volkorenbrood met pindakaas', 'Wholemeal bread with peanut butter'],
  ['Kwark met muesli', 'Quark with muesli'],
  ['Volkorenbrood met ei', 'Wholemeal bread with egg'],
  ['Wrap met kip en groenten', 'Wrap with chicken and vegetables'],
  ['Couscoussalade met kikkererwten', 'Couscous salad with chickpeas'],
];

/** Demo data: what the demo person eats, and why no data can be made. */
export const developerPhrases: readonly PhrasePair[] = [
  ...dishes,
  // The diary shows a name as a whole.
  ...dishes.map(([dutch, english]): PhrasePair => [`[Demo] ${dutch}`, `[Demo] ${english}`]),
  ['Testfout uit developer-modus', 'Test error from developer mode'],
  ['Ongeldige testperiode.', 'Invalid test period.'],
  ['Recepten zijn nog niet geladen.', 'Recipes have not loaded yet.'],
  [
    'Deze test past niet meer in je logboek. Kies een kortere periode.',
    'This test no longer fits in your logbook. Choose a shorter period.',
  ],
];
