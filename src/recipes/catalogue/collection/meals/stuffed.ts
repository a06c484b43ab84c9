/*
 * Builds the recipes for stuffed peppers and courgettes from a fixed frame with a different
 * filling each time. The sentences that all fillings can share are constants here, and the recipes
 * weave them between the general ones from the sentences module. The order carries the method:
 * heat the oven and halve the vegetable, cook and mix the filling, fill, add liquid to the dish,
 * bake, serve. Each recipe picks one of two vegetables to halve and one of two liquids, and those
 * choices must match its ingredient keys.
 */
import { meal } from '../meal';
import { cook, cut, fry, oven, pepper, saltIt, season, step } from './sentences';

/**
 * Goes with the recipes where the pepper is the shell. When pepper is part of the filling, as in
 * the tofu recipe, cut.pepperDice is used instead. The pair is marked "as const" so that
 * TypeScript keeps it as a read-only tuple of two texts; without that it would widen to string[]
 * and lose its fixed length.
 */
const halfPeppers = [
  'Halveer de paprika’s in de lengte en haal de zaadlijsten eruit. Laat het steeltje zitten, dat houdt de helften in vorm.',
  'Halve the peppers lengthwise and remove the seeds. Leave the stalk on: it keeps the halves in shape.',
] as const;
/**
 * Leaves the cook with chopped courgette flesh, so every recipe that starts with this sentence
 * needs a later one that uses it. The four that do so all fry it for 5–8 minutes, because raw
 * courgette gives off water that would make the filling wet.
 */
const halfCourgettes = [
  'Halveer de courgette in de lengte, schep het zachte midden eruit met een lepel en hak het fijn voor de vulling.',
  'Halve the courgette lengthwise, scoop out the soft middle with a spoon and chop it for the filling.',
] as const;
/**
 * Speaks of "the halves" without naming the vegetable, so it suits both peppers and courgettes. It
 * has to follow the mixing and come before the liquid and any topping, since the cheese sentences
 * talk about scattering over the filling.
 */
const fill = [
  'Vul de helften royaal en schep wat overblijft eromheen in de schaal.',
  'Fill the halves generously and spoon what is left around them in the dish.',
] as const;
/**
 * Used exactly where 'tomatocan' is among the ingredient keys. The tomatoes then supply the
 * moisture in the dish, so these recipes leave out waterBelow.
 */
const sauceAround = [
  'Schenk de tomatenblokjes om de groente heen.',
  'Pour the chopped tomatoes around the vegetables.',
] as const;
/**
 * The counterpart of sauceAround, for recipes without 'tomatocan'. The tuna recipe belongs here
 * too, because its fresh tomatoes go into the filling and leave the dish dry. Without some liquid
 * there would be no steam to soften the shells.
 */
const waterBelow = [
  'Schenk het water op de bodem van de schaal; de stoom maakt de groente zacht.',
  'Pour the water into the bottom of the dish; the steam softens the vegetables.',
] as const;
/**
 * The range is wide because it covers both vegetables, so the knife test decides and not the
 * clock. The filling is already cooked by then; the time is for the shell.
 */
const bake = [
  'Bak 25–35 minuten in de oven, tot een mes zonder weerstand door de groente gaat.',
  'Bake for 25–35 minutes, until a knife goes through the vegetables without resistance.',
] as const;
/**
 * Works for either liquid, as it only mentions the juices in the dish. It closes every recipe in
 * the list, so a topping that must stay unbaked would need a sentence of its own after it.
 */
const serve = [
  'Verdeel over de borden en schep het vocht uit de schaal erover.',
  'Divide between the plates and spoon the juices from the dish over them.',
] as const;

/**
 * Rice comes before the oven step because it takes longest, while couscous and bulgur can wait
 * until the vegetables are halved. Recipes with cheese, feta or pesto end their filling on the
 * pepper sentence and skip saltIt and season, since those ingredients bring salt; the ricotta and
 * curry recipes do use both. Oil wording follows what came before: after a fry sentence for the
 * protein the text says "the rest of the oil", otherwise simply "the oil". Where cheese is split,
 * half goes into the filling and the rest on top, so both sentences must change together.
 */
export const stuffedVegetables = [
  meal('stuffed', ['beef', 'rice', 'pepper', 'tomatocan', 'cheese'], {
    name: ['Gevulde paprika met gehakt en rijst', 'Stuffed peppers with beef and rice'],
    steps: [
      cook.rice,
      step(oven, halfPeppers),
      fry.beef,
      step(
        [
          'Meng het gehakt met de rijst en de rest van de olie.',
          'Mix the mince with the rice and the rest of the oil.',
        ],
        pepper,
      ),
      fill,
      step(sauceAround, [
        'Strooi de kaas over de vulling.',
        'Scatter the cheese over the filling.',
      ]),
      bake,
      serve,
    ],
  }),
  meal('stuffed', ['chicken', 'couscous', 'zucchini', 'tomatocan', 'feta'], {
    name: ['Gevulde courgette met kip en feta', 'Stuffed courgettes with chicken and feta'],
    steps: [
      step(oven, halfCourgettes),
      cook.couscous,
      fry.chicken,
      [
        'Doe het vruchtvlees van de courgette en de rest van de olie erbij en bak 5–8 minuten mee, tot het vocht weg is.',
        'Add the chopped courgette and the rest of the oil and fry for 5–8 minutes, until the liquid has gone.',
      ],
      step(['Meng de couscous erdoor.', 'Mix in the couscous.'], pepper, fill),
      step(sauceAround, [
        'Verkruimel de feta over de vulling.',
        'Crumble the feta over the filling.',
      ]),
      bake,
      serve,
    ],
  }),
  meal('stuffed', ['tuna', 'couscous', 'pepper', 'tomato', 'cheese'], {
    name: ['Gevulde paprika met tonijn en tomaat', 'Stuffed peppers with tuna and tomato'],
    steps: [
      step(oven, halfPeppers, cut.tomatoDice),
      cook.couscous,
      cook.tuna,
      step(
        [
          'Meng de couscous, tonijn en tomaten met de olie. Het sap van de tomaten houdt de vulling smeuïg.',
          'Mix the couscous, tuna and tomatoes with the oil. The tomato juice keeps the filling moist.',
        ],
        pepper,
      ),
      fill,
      step(waterBelow, ['Strooi de kaas over de vulling.', 'Scatter the cheese over the filling.']),
      bake,
      serve,
    ],
  }),
  meal('stuffed', ['salmon', 'bulgur', 'zucchini', 'spinach', 'ricotta'], {
    name: ['Gevulde courgette met zalm en ricotta', 'Stuffed courgettes with salmon and ricotta'],
    steps: [
      step(oven, halfCourgettes, cut.spinach),
      cook.bulgur,
      step(fry.salmon, saltIt, ['Trek hem in vlokken.', 'Break it into flakes.']),
      [
        'Bak het vruchtvlees van de courgette 5–8 minuten in de rest van de olie. Laat de spinazie de laatste 3 minuten meeslinken en druk het vocht eruit.',
        'Fry the chopped courgette in the rest of the oil for 5–8 minutes. Let the spinach wilt with it for the last 3 minutes and press out the liquid.',
      ],
      step(
        ['Meng de bulgur, zalm en groente.', 'Mix the bulgur, salmon and vegetables.'],
        season,
        fill,
      ),
      step(waterBelow, [
        'Leg de ricotta in toefjes op de vulling.',
        'Dot the ricotta over the filling.',
      ]),
      bake,
      serve,
    ],
  }),
  meal('stuffed', ['lentil', 'bulgur', 'pepper', 'tomatocan', 'feta'], {
    name: ['Gevulde paprika met linzen en feta', 'Stuffed peppers with lentils and feta'],
    steps: [
      step(oven, halfPeppers),
      step(cook.bulgur, cook.lentil),
      [
        'Bak de linzen 5 minuten in de olie, tot ze droog zijn en licht knapperen; zo wordt de vulling niet papperig.',
        'Fry the lentils in the oil for 5 minutes, until dry and slightly crisp; it keeps the filling from turning mushy.',
      ],
      step(
        ['Meng de bulgur en de helft van de feta erdoor.', 'Mix in the bulgur and half the feta.'],
        pepper,
      ),
      fill,
      step(sauceAround, [
        'Verkruimel de rest van de feta over de vulling.',
        'Crumble the rest of the feta over the filling.',
      ]),
      bake,
      serve,
    ],
  }),
  meal('stuffed', ['whitebean', 'couscous', 'zucchini', 'tomatocan', 'pesto'], {
    name: ['Gevulde courgette met bonen en pesto', 'Stuffed courgettes with beans and pesto'],
    steps: [
      step(oven, halfCourgettes),
      step(cook.couscous, cook.whitebean),
      [
        'Bak het vruchtvlees van de courgette 5–8 minuten in de olie, tot het vocht weg is.',
        'Fry the chopped courgette in the oil for 5–8 minutes, until the liquid has gone.',
      ],
      step(
        [
          'Plet de bonen grof en meng ze met de couscous, de courgette en de pesto.',
          'Crush the beans coarsely and mix them with the couscous, the courgette and the pesto.',
        ],
        pepper,
      ),
      fill,
      sauceAround,
      bake,
      serve,
    ],
  }),
  meal('stuffed', ['edamame', 'rice', 'corn', 'pepper', 'cheese'], {
    name: ['Gevulde paprika met mais en edamame', 'Stuffed peppers with corn and edamame'],
    steps: [
      cook.rice,
      step(oven, halfPeppers),
      step(cook.edamame, ['Laat de mais uitlekken.', 'Drain the sweetcorn.']),
      step(
        [
          'Meng de rijst, edamame en mais met de olie en de helft van de kaas.',
          'Mix the rice, edamame and sweetcorn with the oil and half the cheese.',
        ],
        pepper,
      ),
      fill,
      step(waterBelow, [
        'Strooi de rest van de kaas over de vulling.',
        'Scatter the rest of the cheese over the filling.',
      ]),
      bake,
      serve,
    ],
  }),
  meal('stuffed', ['tofu', 'rice', 'zucchini', 'pepper', 'curry'], {
    name: ['Gevulde courgette met tofu en kerrierijst', 'Courgettes with tofu and curried rice'],
    steps: [
      cook.rice,
      step(oven, halfCourgettes, cut.pepperDice),
      step(fry.tofu, saltIt),
      [
        'Doe de paprika, het vruchtvlees van de courgette en de rest van de olie erbij en bak 5–8 minuten mee.',
        'Add the pepper, the chopped courgette and the rest of the oil and fry for 5–8 minutes.',
      ],
      step(
        fry.curry,
        [
          'Schep de rijst erdoor, tot hij overal geel is.',
          'Stir in the rice until it is yellow all over.',
        ],
        season,
      ),
      step(fill, waterBelow),
      bake,
      serve,
    ],
  }),
];
