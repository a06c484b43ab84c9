/*
 * Defines the meatball dinners as calls to meal, with two sentences of its own for shaping and
 * frying that every dish shares. The path is the same each time: season and shape the mince, fry
 * the balls, cook the base meanwhile, prepare the vegetables and serve. The family adds no
 * ingredients, so the mince is mixed with nothing but the flavouring, pepper and salt.
 */
import { meal } from '../meal';
import { cook, cut, meanwhile, saltIt, season, step, toss } from './sentences';

/**
 * Has to follow a sentence that seasons the mince, because it speaks of that mixture without
 * naming it. With a yield of 2, 6 per portion makes 12 balls, so the 300 of beef comes to 25 a
 * ball. The const assertion keeps this a pair of Dutch and English; without it the type would
 * widen to an array of any length.
 */
const shape = [
  'Draai er met natte handen kleine balletjes van, 6 per portie, en was daarna je handen met heet sop.',
  'Shape the mixture into small balls, 6 per portion, with wet hands, then wash your hands with hot soapy water.',
] as const;
/**
 * Uses half of the oil, 5 of the 10 that meal gives each dish. The vegetable step in every dish
 * below counts on the other half and speaks of the rest of the oil, so a change of the share here
 * has to be carried through there.
 */
const fryBalls = [
  'Bak de balletjes in de helft van de olie op middelhoog vuur 12–15 minuten en schud de pan af en toe. Ze zijn gaar als ze rondom bruin zijn en er in het midden niets meer roze is.',
  'Fry the meatballs in half the oil over medium heat for 12–15 minutes, shaking the pan now and then. They are done when brown all over with no pink left in the middle.',
] as const;

/**
 * Each dish splits its flavouring as well: half goes into the mince and the rest into the sauce,
 * the vegetables or onto the plate. For cumin that is 1.5 and 1.5 of the 3, for yoghurt 50 and 50
 * of the 100. Both halves need to be mentioned, or the steps no longer use up the ingredient line.
 * The order of the vegetables sets their amounts: tomatocan is 180 in the couscous dish, where it
 * comes second, and 220 in the pasta dish, where it comes first. The dish with potato, carrot,
 * peas and rosemary gets no allergen notes.
 */
export const meatballs = [
  meal('balls', ['beef', 'couscous', 'zucchini', 'tomatocan', 'cumin'], {
    name: [
      'Komijnballetjes met courgette en couscous',
      'Cumin meatballs with courgette and couscous',
    ],
    steps: [
      cut.zucchini,
      step(
        [
          'Kneed het gehakt kort met de helft van de komijn, peper en een flinke snuf zout.',
          'Knead the mince briefly with half the cumin, pepper and a good pinch of salt.',
        ],
        shape,
      ),
      fryBalls,
      [
        'Bak in een tweede pan de courgette 6 minuten in de rest van de olie met de rest van de komijn. Doe de tomatenblokjes erbij en laat 8 minuten pruttelen.',
        'In a second pan fry the courgette for 6 minutes in the rest of the oil with the remaining cumin. Add the chopped tomatoes and simmer for 8 minutes.',
      ],
      meanwhile(cook.couscous),
      step(['Schep de balletjes door de saus.', 'Fold the meatballs into the sauce.'], season, [
        'Verdeel de couscous over de borden en schep de saus met balletjes erover.',
        'Divide the couscous between the plates and spoon the sauce and meatballs over it.',
      ]),
    ],
  }),
  meal('balls', ['beef', 'pasta', 'tomatocan', 'onion', 'basil'], {
    name: ['Pasta met gehaktballetjes in tomatensaus', 'Pasta with meatballs in tomato sauce'],
    steps: [
      step(
        cut.onion,
        [
          'Hak de helft van de basilicum fijn en kneed die kort door het gehakt met peper en een flinke snuf zout.',
          'Chop half the basil finely and knead it briefly into the mince with pepper and a good pinch of salt.',
        ],
        shape,
      ),
      fryBalls,
      [
        'Bak in een tweede pan de ui 8 minuten in de rest van de olie. Doe de tomatenblokjes erbij en laat 10 minuten zachtjes pruttelen.',
        'In a second pan fry the onion in the rest of the oil for 8 minutes. Add the chopped tomatoes and simmer gently for 10 minutes.',
      ],
      meanwhile(cook.pasta),
      step(toss, season),
      [
        'Verdeel over de borden, leg de balletjes erop en scheur de rest van de basilicum erover.',
        'Divide between the plates, top with the meatballs and tear the rest of the basil over them.',
      ],
    ],
  }),
  meal('balls', ['beef', 'potato', 'carrot', 'peas', 'rosemary'], {
    name: ['Gehaktballetjes met doperwten en wortel', 'Rosemary meatballs with peas and carrots'],
    steps: [
      cut.carrot,
      step(
        [
          'Wrijf de rozemarijn fijn. Kneed de helft kort door het gehakt met peper en een flinke snuf zout.',
          'Crumble the rosemary. Knead half of it briefly into the mince with pepper and a good pinch of salt.',
        ],
        shape,
      ),
      fryBalls,
      meanwhile(cook.potato),
      step(
        [
          'Stoof de wortel 8–10 minuten met de rest van de olie, de rest van de rozemarijn en een scheut water, met het deksel op de pan. Doe de doperwten er de laatste 4 minuten bij.',
          'Braise the carrots, covered, for 8–10 minutes with the rest of the oil, the remaining rosemary and a splash of water. Add the peas for the last 4 minutes.',
        ],
        season,
      ),
      [
        'Maak het aanbaksel van de balletjes los met een scheut water tot een kleine jus. Verdeel alles over de borden en schenk de jus erover.',
        'Loosen the brown bits in the meatball pan with a splash of water to make a little gravy. Divide everything between the plates and pour the gravy over.',
      ],
    ],
  }),
  meal('balls', ['beef', 'sweetpotato', 'broccoli', 'pepper', 'yoghurt'], {
    name: ['Gehaktballetjes met zoete aardappel', 'Meatballs with sweet potato and yoghurt'],
    steps: [
      step(cut.broccoli, cut.pepper),
      step(
        [
          'Kneed het gehakt kort met de helft van de yoghurt, peper en een flinke snuf zout. De yoghurt maakt de balletjes mals.',
          'Knead the mince briefly with half the yoghurt, pepper and a good pinch of salt. The yoghurt makes the meatballs tender.',
        ],
        shape,
      ),
      fryBalls,
      meanwhile(cook.sweetpotato),
      step(
        [
          'Bak in een tweede pan de paprika 5 minuten in de rest van de olie. Doe de broccoli met een scheutje water erbij, leg het deksel op de pan en gaar nog 5 minuten.',
          'In a second pan fry the pepper in the rest of the oil for 5 minutes. Add the broccoli with a splash of water, cover and cook for another 5 minutes.',
        ],
        saltIt,
      ),
      [
        'Verdeel de zoete aardappel, groente en balletjes over de borden en schep de rest van de yoghurt erbij.',
        'Divide the sweet potato, vegetables and meatballs between the plates and add the rest of the yoghurt.',
      ],
    ],
  }),
];
