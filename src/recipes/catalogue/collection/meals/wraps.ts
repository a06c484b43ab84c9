/*
 * Builds the wrap and pitta dinners as a list of recipes, each made by one call to meal with the
 * kind 'wrap', five ingredient keys, a name and the cooking steps. Every sentence is a pair, Dutch
 * first and English second, so both languages pass through the same calls and keep the same order.
 * An entry in steps is either one such pair or several pairs that step turns into a single step.
 * Sentences for cutting, frying and cooking come from the sentences module, while the constants
 * here hold the warming and rolling sentences that several of the meals share. The list is built
 * once, when the module loads.
 */
import { meal } from '../meal';
import { cook, cut, fry, otherHalf, pepper, saltIt, season, step } from './sentences';

/**
 * Goes into the last step of each meal whose second ingredient is 'wrap', ahead of the sentences
 * that top, fill or roll them. What follows may then say just "them", as the cod and salmon meals
 * do, so moving this pair to a step of its own would leave that word without a noun. Warming this
 * late also means the filling is ready while the wraps are still supple. The const assertion keeps
 * the type a readonly pair; without it TypeScript would infer string[], which has no fixed length
 * and does not fit where one Dutch and one English text are expected.
 */
const warmWraps = [
  'Warm de wraps kort aan beide kanten in een droge koekenpan, dan scheuren ze niet.',
  'Warm the wraps briefly on both sides in a dry frying pan so that they don’t tear.',
] as const;
/**
 * The counterpart of warmWraps for the meals whose second ingredient is 'pita'. It ends with
 * cutting the breads open, so it has to come before any sentence that fills them or spreads their
 * inside. In the chicken, beef and chickpea meals the filling sentence shares the step and refers
 * back with "them". The egg meal spreads the hummus in this step and fills the breads in the next
 * one, which is why that later step names the pittas again. Keep to that pattern when splitting or
 * joining steps: a new step names the bread, a sentence in the same step need not.
 */
const warmPitas = [
  'Warm de pitabroodjes in de broodrooster tot ze opbollen en snijd ze open.',
  'Warm the pittas in the toaster until they puff up and cut them open.',
] as const;
/**
 * Closes a meal whose filling needs no instructions of its own, and is placed after warmWraps in
 * the same step. It doesn't say what the filling is, so the earlier steps must have made
 * everything ready: in the tofu meal those are the cucumber strips from step one, the tofu from
 * step two and the carrots in peanut sauce from step three. The second sentence accounts for
 * filling that is left over, so that the full amount is still served. The cod and salmon meals
 * write their own ending, because the first is folded in half and the second is cut through after
 * rolling.
 */
const roll = [
  'Vul de wraps, vouw de onderkant naar binnen en rol ze strak op. Geef wat er niet in past erbij.',
  'Fill the wraps, fold in the bottom edge and roll them up tightly. Serve what doesn’t fit alongside.',
] as const;

/**
 * The steps of a meal have to agree on the oil and the salt. Where a fry sentence comes first, a
 * later step speaks of the rest of the oil; the cod meal turns this round, putting half the oil in
 * the salsa and then wrapping fry.cod in otherHalf. Meals without a fry sentence, such as the
 * lentil one, simply say "the oil". Salt is held back where an ingredient brings its own: the beef
 * pitta and the lentil wraps lean on the feta, and the tuna wraps ask the cook to taste first.
 * Check both when you swap an ingredient or reorder steps.
 */
export const wraps = [
  meal('wrap', ['chicken', 'wrap', 'pepper', 'onion', 'lime'], {
    name: ['Fajita’s met kip, paprika en limoen', 'Chicken fajitas with peppers and lime'],
    steps: [
      step(cut.onion, cut.pepper),
      step(fry.chicken, saltIt),
      [
        'Bak in een tweede pan de ui en paprika 8–10 minuten in de rest van de olie op hoog vuur, tot de randjes donker kleuren. Schep de kip erdoor.',
        'In a second pan fry the onion and pepper in the rest of the oil over high heat for 8–10 minutes, until the edges char. Fold in the chicken.',
      ],
      step(
        [
          'Draai het vuur uit en schep het limoensap erdoor.',
          'Turn off the heat and stir in the lime juice.',
        ],
        season,
        warmWraps,
        roll,
      ),
    ],
  }),
  meal('wrap', ['chicken', 'pita', 'cucumber', 'tomato', 'yoghurt'], {
    name: ['Pita kip met komkommer en yoghurtsaus', 'Chicken pitta with yoghurt sauce'],
    steps: [
      step(cut.cucumberAndTomato, [
        'Schep ze om met een snufje zout.',
        'Toss them with a pinch of salt.',
      ]),
      step(fry.chicken, saltIt),
      [
        'Roer de yoghurt los met de rest van de olie en flink wat peper.',
        'Stir the yoghurt with the rest of the oil and plenty of pepper.',
      ],
      step(warmPitas, [
        'Vul ze met de kip en de salade en schep de yoghurtsaus erover. Geef wat er niet in past erbij.',
        'Fill them with the chicken and salad and spoon the yoghurt sauce over. Serve what doesn’t fit alongside.',
      ]),
    ],
  }),
  meal('wrap', ['beef', 'pita', 'cucumber', 'pepper', 'feta'], {
    name: ['Pita met gehakt, paprika en feta', 'Beef pitta with peppers, cucumber and feta'],
    steps: [
      step(cut.cucumberAndPepper),
      fry.beef,
      [
        'Doe de paprika en de rest van de olie bij het gehakt en bak 5 minuten mee. Maal er ruim peper over.',
        'Add the pepper and the rest of the oil to the mince and fry for 5 minutes. Grind in plenty of pepper.',
      ],
      step(warmPitas, [
        'Vul ze met het gehakt en de frisse komkommer en verkruimel de feta erover; die is zout genoeg voor alles samen.',
        'Fill them with the mince and the fresh cucumber and crumble the feta over; it is salty enough for everything.',
      ]),
    ],
  }),
  meal('wrap', ['beef', 'wrap', 'kidney', 'tomato', 'cheese'], {
    name: ['Burrito’s met gehakt en kidneybonen', 'Beef and kidney bean burritos with cheese'],
    steps: [
      step(cut.tomatoDice, cook.kidney),
      fry.beef,
      [
        'Doe de tomaten en de rest van de olie erbij en bak 4 minuten mee, tot er een dikke saus ontstaat. Warm de kidneybonen 2 minuten mee en plet er een paar.',
        'Add the tomatoes and the rest of the oil and cook for 4 minutes, until you have a thick sauce. Heat the kidney beans in it for 2 minutes and crush a few of them.',
      ],
      step(
        pepper,
        warmWraps,
        ['Strooi de kaas op de warme wraps.', 'Scatter the cheese over the warm wraps.'],
        roll,
      ),
    ],
  }),
  meal('wrap', ['cod', 'wrap', 'mango', 'pepper', 'lime'], {
    name: ['Vistaco’s met kabeljauw en mangosalsa', 'Fish tacos with cod and mango salsa'],
    steps: [
      step(cut.mango, cut.pepperDice),
      [
        'Meng de mango en paprika met het limoensap, de helft van de olie en een snufje zout tot een salsa.',
        'Mix the mango and pepper with the lime juice, half the oil and a pinch of salt to make a salsa.',
      ],
      step(otherHalf(fry.cod), saltIt),
      step(warmWraps, [
        'Leg de kabeljauw er in grote vlokken op, schep de salsa erover en vouw ze dubbel.',
        'Lay the cod on them in large flakes, spoon the salsa over and fold them in half.',
      ]),
    ],
  }),
  meal('wrap', ['salmon', 'wrap', 'spinach', 'cucumber', 'greek'], {
    name: ['Wraps met zalm, spinazie en yoghurt', 'Salmon wraps with spinach and yoghurt'],
    steps: [
      step(cut.spinach, cut.cucumberStrips),
      step(fry.salmon, saltIt),
      [
        'Laat in een tweede pan de spinazie 2–3 minuten slinken in de rest van de olie. Druk het vocht eruit, zodat de wraps niet doorweken, en roer hem met peper en een snufje zout door de yoghurt.',
        'In a second pan let the spinach wilt in the rest of the oil for 2–3 minutes. Press out the liquid so that the wraps don’t go soggy, and stir it into the yoghurt with pepper and a pinch of salt.',
      ],
      step(
        warmWraps,
        [
          'Bestrijk ze met de spinazieyoghurt en verdeel de zalm en de komkommer erover.',
          'Spread them with the spinach yoghurt and divide the salmon and cucumber between them.',
        ],
        [
          'Rol ze strak op en snijd ze schuin door.',
          'Roll them up tightly and cut them in half at an angle.',
        ],
      ),
    ],
  }),
  meal('wrap', ['tuna', 'wrap', 'corn', 'pepper', 'cottage'], {
    name: ['Wraps met tonijn, mais en hüttenkäse', 'Tuna wraps with corn and cottage cheese'],
    steps: [
      step(cook.tuna, cut.pepper, ['Laat de mais uitlekken.', 'Drain the sweetcorn.']),
      [
        'Bak de paprika 5 minuten in de olie op hoog vuur, doe de mais erbij en bak nog 2 minuten. Laat iets afkoelen.',
        'Fry the pepper in the oil over high heat for 5 minutes, add the sweetcorn and fry for another 2 minutes. Let it cool a little.',
      ],
      [
        'Meng de tonijn met de hüttenkäse en ruim peper. Proef voor je zout toevoegt: tonijn en hüttenkäse brengen al wat mee.',
        'Mix the tuna with the cottage cheese and plenty of pepper. Taste before you add salt: both already bring some.',
      ],
      step(warmWraps, roll),
    ],
  }),
  meal('wrap', ['egg', 'pita', 'cucumber', 'tomato', 'hummus'], {
    name: ['Pita met ei, hummus en tomaat', 'Pitta with egg, hummus and tomato salad'],
    steps: [
      cook.eggs,
      step(cut.cucumberAndTomato, [
        'Schep ze om met de olie, peper en een snufje zout.',
        'Toss them with the oil, pepper and a pinch of salt.',
      ]),
      step(warmPitas, [
        'Bestrijk de binnenkant royaal met hummus.',
        'Spread the inside generously with hummus.',
      ]),
      [
        'Vul de broodjes met het ei en de salade en geef de rest van de salade erbij.',
        'Fill the pittas with the egg and salad and serve the rest of the salad alongside.',
      ],
    ],
  }),
  meal('wrap', ['chickpea', 'pita', 'carrot', 'cucumber', 'tahini'], {
    name: ['Pita met krokante kikkererwten en tahin', 'Pitta with crisp chickpeas and tahini'],
    steps: [
      step(cook.chickpea, cut.carrotGrated, cut.cucumber),
      [
        'Dep de kikkererwten goed droog en bak ze 8–10 minuten in de olie op vrij hoog vuur, tot ze goudbruin zijn en knapperen. Bestrooi met peper en een snufje zout.',
        'Pat the chickpeas thoroughly dry and fry them in the oil over fairly high heat for 8–10 minutes, until golden and crisp. Sprinkle with pepper and a pinch of salt.',
      ],
      [
        'Roer de tahin lepel voor lepel los met warm water tot een gladde saus en schep de helft door de wortel.',
        'Loosen the tahini with warm water, spoon by spoon, to a smooth sauce and stir half of it into the carrots.',
      ],
      step(warmPitas, [
        'Vul ze met de wortel, komkommer en kikkererwten en schenk de rest van de saus erover.',
        'Fill them with the carrots, cucumber and chickpeas and pour the rest of the sauce over.',
      ]),
    ],
  }),
  meal('wrap', ['chickpea', 'wrap', 'cauliflower', 'tomato', 'yoghurt'], {
    name: ['Wraps met gebakken bloemkool en yoghurt', 'Wraps with fried cauliflower and yoghurt'],
    steps: [
      step(cut.cauliflower, cut.tomatoDice, cook.chickpea),
      [
        'Bak de bloemkool 5 minuten in de olie, tot hij bruine plekken krijgt. Doe er een scheutje water bij, leg het deksel op de pan en gaar 5 minuten. Bak de kikkererwten zonder deksel nog 5 minuten mee en breng op smaak met peper en zout.',
        'Fry the cauliflower in the oil for 5 minutes, until it takes on brown patches. Add a splash of water, cover and cook for 5 minutes. Add the chickpeas, fry for another 5 minutes without the lid and season with salt and pepper.',
      ],
      [
        'Roer de tomaten met een snufje zout door de yoghurt tot een frisse saus.',
        'Stir the tomatoes and a pinch of salt into the yoghurt to make a fresh sauce.',
      ],
      step(warmWraps, roll),
    ],
  }),
  meal('wrap', ['lentil', 'wrap', 'pepper', 'spinach', 'feta'], {
    name: ['Wraps met linzen, paprika en feta', 'Lentil wraps with peppers, spinach and feta'],
    steps: [
      step(cut.pepper, cut.spinach, cook.lentil),
      [
        'Bak de paprika 8 minuten in de olie, tot hij zacht is. Schep de linzen en de spinazie erbij en bak 5 minuten, tot het vocht is verdampt.',
        'Fry the pepper in the oil for 8 minutes, until soft. Add the lentils and the spinach and cook for 5 minutes, until the liquid has evaporated.',
      ],
      [
        'Verkruimel de feta erdoor en maal er ruim peper over. Zout is niet nodig.',
        'Crumble in the feta and grind in plenty of pepper. It needs no salt.',
      ],
      step(warmWraps, roll),
    ],
  }),
  meal('wrap', ['tofu', 'wrap', 'carrot', 'cucumber', 'peanut'], {
    name: ['Wraps met tofu en pindasaus', 'Tofu wraps with carrot and peanut sauce'],
    steps: [
      step(cut.carrotGrated, cut.cucumberStrips),
      step(fry.tofu, saltIt),
      [
        'Roer de pindakaas met de rest van de olie en lepels warm water los tot een dikke saus. Schep de wortel erdoor en proef of er een snufje zout bij moet.',
        'Loosen the peanut butter with the rest of the oil and spoonfuls of warm water to a thick sauce. Stir in the carrots and taste for salt.',
      ],
      step(warmWraps, roll),
    ],
  }),
];
