import type { PhrasePair } from '.';

/** The recipe library: its name, and what its rules answer. */
export const recipePhrases: readonly PhrasePair[] = [
  ['Recepten', 'Recipes'],
  ['Dit ingrediënt bestaat niet meer.', 'This ingredient no longer exists.'],
  ['witte bonen uit blik, uitgelekt', 'tinned white beans, drained'],
  ['kidneybonen, uitgelekt', 'kidney beans, drained'],
  ['kikkererwten uit blik, uitgelekt', 'tinned chickpeas, drained'],
  ['linzen, gekookt', 'cooked lentils'],
  [
    'Kies minstens één eter, met maximaal 12 volwassenen en 12 kinderen.',
    'Choose at least one person, with at most 12 adults and 12 children.',
  ],
];
