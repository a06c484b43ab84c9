/*
 * Assembles the curry recipes around one shared base: aromatics are fried, fry.curry follows in
 * the same step, and chopped tomatoes and water then start the simmer. Meat or tofu is fried
 * before that base, fish in its own pan during or after the simmer, and cooked pulses are warmed
 * in the sauce, mostly near the end. Grain timing depends on the kind: rice opens its recipes,
 * while bulgur is wrapped in meanwhile and placed after the simmer has begun. Serving sentences
 * close the chain, sometimes with a fresh or crunchy topping behind them.
 */
import { meal } from '../meal';
import {
  aside,
  back,
  cook,
  cut,
  fry,
  meanwhile,
  otherHalf,
  saltIt,
  season,
  step,
} from './sentences';

/**
 * Serves every rice curry, and assumes that cook.rice came first and that the sauce is finished
 * and seasoned. It can stand alone as the last entry or sit inside a step. Where a topping
 * follows, as with the fresh mango, the salmon flakes and the cashew nuts, this pair has to come
 * first, because those sentences place something on the filled bowls. In the yoghurt curry it
 * shares a step with stirring in the yoghurt off the heat, so the sauce goes straight to the bowls
 * and is not boiled again.
 */
const overRice = [
  'Verdeel de rijst over de kommen en schep de curry erover.',
  'Divide the rice between the bowls and spoon the curry over it.',
] as const;
/**
 * Counterpart of overRice for the three curries with bulgur; the grain named here has to match the
 * second ingredient id and the cook sentence in the recipe, and nothing in this list ties them
 * together. It stands alone as the final entry in all three, after the sentence that warms the
 * pulses and seasons the curry. By then the bulgur is ready, since meanwhile(cook.bulgur) comes
 * before that sentence.
 */
const overBulgur = [
  'Verdeel de bulgur over de kommen en schep de curry erover.',
  'Divide the bulgur between the bowls and spoon the curry over it.',
] as const;
/**
 * Introduces the second pan in the cod and salmon curries and comes after the step that sets the
 * sauce simmering, since "meanwhile" needs something already cooking. The frying sentence for the
 * fish and saltIt follow it within the same step. Keeping the fish out of the simmer lets it stay
 * in large pieces: the cod is laid in the sauce at the end and the salmon goes on top of the
 * served bowls in flakes, where 15 minutes or more of simmering and stirring would break them up.
 */
const fishMeanwhile = [
  'Bak intussen de vis in een koekenpan.',
  'Meanwhile, cook the fish in a frying pan.',
] as const;

/**
 * The aromatics sentence depends on what the pan has seen: fry.aromatics after chicken or tofu set
 * aside, aromaticsAlong with mince still in the pan, aromaticsAlone for pulses, and otherHalf
 * around both fries when fish has its own pan. Times count back from the end of the simmer: peas
 * for the last 6 of 15 minutes go in at minute 9. Each curry is seasoned once near the end, either
 * by season or by its own sentence, so adding season to the latter would repeat it. Yoghurt and
 * lime juice go in with the heat off. fry.curry is used even where 'curry' is not an ingredient
 * id.
 */
export const curries = [
  meal('curry', ['chicken', 'rice', 'pepper', 'peas', 'yoghurt'], {
    name: ['Kipcurry met yoghurt en doperwten', 'Chicken curry with yoghurt and peas'],
    steps: [
      cook.rice,
      step(cut.pepper, cut.aromatics),
      step(fry.chicken, saltIt, aside.chicken),
      step(fry.aromatics, fry.curry),
      [
        'Doe de paprika, tomatenblokjes en het water erbij en laat met het deksel op de pan 15 minuten pruttelen. Schep de doperwten er de laatste 6 minuten door.',
        'Add the pepper, chopped tomatoes and water and simmer, covered, for 15 minutes. Stir in the peas for the last 6 minutes.',
      ],
      step(back.chicken, season),
      step(
        [
          'Draai het vuur uit en roer de yoghurt er lepel voor lepel door; op het vuur zou hij schiften.',
          'Turn off the heat and stir in the yoghurt spoon by spoon; over the heat it would split.',
        ],
        overRice,
      ),
    ],
  }),
  meal('curry', ['chicken', 'rice', 'mango', 'greenbean', 'curry'], {
    name: ['Kipcurry met mango en boontjes', 'Chicken curry with mango and green beans'],
    steps: [
      cook.rice,
      step(cut.greenbean, cut.aromatics, cut.mango),
      step(fry.chicken, saltIt, aside.chicken),
      step(fry.aromatics, fry.curry),
      [
        'Doe de sperziebonen, tomatenblokjes en het water erbij en laat met het deksel op de pan 15–20 minuten pruttelen, tot de boontjes zacht zijn.',
        'Add the green beans, chopped tomatoes and water and simmer, covered, for 15–20 minutes, until the beans are tender.',
      ],
      [
        'Schep de kip en de helft van de mango erdoor en warm nog 2 minuten door. Breng op smaak met peper en zout; de mango maakt de saus zoet.',
        'Stir in the chicken and half the mango and heat through for another 2 minutes. Season with salt and pepper; the mango makes the sauce sweet.',
      ],
      step(overRice, [
        'Leg de rest van de mango er vers op.',
        'Top with the rest of the mango, fresh.',
      ]),
    ],
  }),
  meal('curry', ['beef', 'rice', 'carrot', 'peas', 'curry'], {
    name: ['Keema met gehakt en doperwten', 'Keema curry with minced beef and peas'],
    steps: [
      cook.rice,
      step(cut.carrotDice, cut.aromatics),
      step(fry.beef, saltIt),
      step(fry.aromaticsAlong, fry.curry),
      [
        'Schep de wortel, tomatenblokjes en het water erdoor en laat met het deksel schuin op de pan 15–20 minuten pruttelen, tot de saus dik is. Doe de doperwten er de laatste 6 minuten bij.',
        'Stir in the carrots, chopped tomatoes and water and simmer for 15–20 minutes with the lid ajar, until the sauce is thick. Add the peas for the last 6 minutes.',
      ],
      step(season, overRice),
    ],
  }),
  meal('curry', ['cod', 'rice', 'greenbean', 'tomato', 'lime'], {
    name: ['Viscurry met kabeljauw en limoen', 'Cod curry with green beans and lime'],
    steps: [
      cook.rice,
      step(cut.greenbean, cut.tomato, cut.aromatics),
      step(otherHalf(fry.aromatics), fry.curry),
      [
        'Doe de sperziebonen, tomatenblokjes en het water erbij en laat met het deksel op de pan 15–20 minuten pruttelen. Leg de verse tomaten er de laatste 5 minuten bij.',
        'Add the green beans, chopped tomatoes and water and simmer, covered, for 15–20 minutes. Add the fresh tomatoes for the last 5 minutes.',
      ],
      step(fishMeanwhile, otherHalf(fry.cod), saltIt),
      [
        'Leg de kabeljauw in grote stukken in de saus en schep er wat saus over. Draai het vuur uit, roer het limoensap erdoor en breng op smaak met peper en zout.',
        'Lay the cod in the sauce in large pieces and spoon some sauce over it. Turn off the heat, stir in the lime juice and season with salt and pepper.',
      ],
      overRice,
    ],
  }),
  meal('curry', ['salmon', 'rice', 'cauliflower', 'peas', 'curry'], {
    name: ['Zalmcurry met bloemkool en doperwten', 'Salmon curry with cauliflower and peas'],
    steps: [
      cook.rice,
      step(cut.cauliflower, cut.aromatics),
      step(otherHalf(fry.aromatics), fry.curry),
      [
        'Schep de bloemkool om in de kerrie, doe de tomatenblokjes en het water erbij en laat met het deksel op de pan 15 minuten pruttelen. Schep de doperwten er de laatste 6 minuten door.',
        'Turn the cauliflower in the curry powder, add the chopped tomatoes and water and simmer, covered, for 15 minutes. Stir in the peas for the last 6 minutes.',
      ],
      step(fishMeanwhile, otherHalf(fry.salmon), saltIt),
      step(season, overRice, [
        'Leg de zalm er in grote vlokken op.',
        'Lay the salmon on top in large flakes.',
      ]),
    ],
  }),
  meal('curry', ['chickpea', 'rice', 'spinach', 'tomato', 'curry'], {
    name: ['Kikkererwtencurry met spinazie', 'Chickpea and spinach curry with rice'],
    steps: [
      cook.rice,
      step(cut.aromatics, cut.tomatoDice, cut.spinach, cook.chickpea),
      step(fry.aromaticsAlone, fry.curry),
      [
        'Doe de kikkererwten, tomatenblokjes en het water erbij en laat met het deksel schuin op de pan 15 minuten pruttelen. Plet een paar lepels kikkererwten tegen de rand: dat maakt de saus vol.',
        'Add the chickpeas, chopped tomatoes and water and simmer for 15 minutes with the lid ajar. Crush a few spoonfuls of chickpeas against the side: that gives the sauce body.',
      ],
      [
        'Schep de verse tomaten en de spinazie erdoor en warm ze 5 minuten mee, tot het blad is geslonken.',
        'Stir in the fresh tomatoes and the spinach and heat for 5 minutes, until the leaves have wilted.',
      ],
      step(season, overRice),
    ],
  }),
  meal('curry', ['chickpea', 'bulgur', 'kale', 'carrot', 'curry'], {
    name: ['Wintercurry met boerenkool en wortel', 'Winter curry with kale, carrot and chickpeas'],
    steps: [
      step(cut.kale, cut.carrot, cut.aromatics, cook.chickpea),
      step(fry.aromaticsAlone, fry.curry),
      [
        'Schep de boerenkool en wortel om in de kerrie, doe de tomatenblokjes en het water erbij en stoof met het deksel op de pan 20 minuten, tot de kool mals is.',
        'Turn the kale and carrots in the curry powder, add the chopped tomatoes and water and stew, covered, for 20 minutes, until the kale is tender.',
      ],
      meanwhile(cook.bulgur),
      [
        'Warm de kikkererwten nog 5 minuten mee en breng de curry op smaak met peper en zout.',
        'Heat the chickpeas in the curry for another 5 minutes and season with salt and pepper.',
      ],
      overBulgur,
    ],
  }),
  meal('curry', ['lentil', 'rice', 'pumpkin', 'spinach', 'curry'], {
    name: ['Linzencurry met pompoen en spinazie', 'Lentil curry with pumpkin and spinach'],
    steps: [
      cook.rice,
      step(cut.pumpkin, cut.spinach, cut.aromatics, cook.lentil),
      step(fry.aromaticsAlone, fry.curry),
      [
        'Schep de pompoen, tomatenblokjes en het water erdoor en laat met het deksel op de pan 15–20 minuten pruttelen. De pompoen is gaar als hij tegen de lepel uiteenvalt.',
        'Stir in the pumpkin, chopped tomatoes and water and simmer, covered, for 15–20 minutes. The pumpkin is done when it falls apart against the spoon.',
      ],
      [
        'Roer de linzen en de spinazie erdoor en warm ze 5 minuten mee.',
        'Stir in the lentils and spinach and heat for 5 minutes.',
      ],
      step(season, overRice),
    ],
  }),
  meal('curry', ['lentil', 'bulgur', 'zucchini', 'pepper', 'curry'], {
    name: ['Linzencurry met courgette en paprika', 'Lentil curry with courgette and peppers'],
    steps: [
      step(cut.zucchini, cut.pepper, cut.aromatics, cook.lentil),
      step(fry.aromaticsAlone, fry.curry),
      [
        'Doe de paprika, tomatenblokjes en het water erbij en laat met het deksel op de pan 10 minuten pruttelen. Schep de courgette erdoor en gaar nog 8 minuten.',
        'Add the pepper, chopped tomatoes and water and simmer, covered, for 10 minutes. Stir in the courgette and cook for another 8 minutes.',
      ],
      meanwhile(cook.bulgur),
      [
        'Roer de linzen door de curry en warm ze 5 minuten mee. Breng op smaak met peper en zout.',
        'Stir the lentils into the curry and heat for 5 minutes. Season with salt and pepper.',
      ],
      overBulgur,
    ],
  }),
  meal('curry', ['whitebean', 'bulgur', 'cauliflower', 'carrot', 'curry'], {
    name: ['Bloemkoolcurry met witte bonen', 'Cauliflower curry with white beans'],
    steps: [
      step(cut.cauliflower, cut.carrot, cut.aromatics, cook.whitebean),
      step(fry.aromaticsAlone, fry.curry),
      [
        'Schep de bloemkool en wortel om in de kerrie, tot alles geel ziet. Doe de tomatenblokjes en het water erbij en laat met het deksel op de pan 15–20 minuten pruttelen, tot de wortel zacht is.',
        'Turn the cauliflower and carrots in the curry powder until everything is yellow. Add the chopped tomatoes and water and simmer, covered, for 15–20 minutes, until the carrots are soft.',
      ],
      meanwhile(cook.bulgur),
      [
        'Schep de bonen erdoor, warm ze 5 minuten mee en plet er een paar in de saus. Breng op smaak met peper en zout.',
        'Stir in the beans, heat for 5 minutes and crush a few of them into the sauce. Season with salt and pepper.',
      ],
      overBulgur,
    ],
  }),
  meal('curry', ['edamame', 'rice', 'broccoli', 'pepper', 'cashew'], {
    name: ['Broccolicurry met edamame en cashewnoten', 'Broccoli curry with edamame and cashews'],
    steps: [
      cook.rice,
      step(cut.broccoli, cut.pepper, cut.aromatics, cook.edamame),
      fry.cashew,
      step(fry.aromaticsAlone, fry.curry),
      [
        'Doe de paprika, tomatenblokjes en het water erbij en laat met het deksel op de pan 10 minuten pruttelen. Schep de broccoli erdoor en gaar nog 6 minuten; hij mag beet houden.',
        'Add the pepper, chopped tomatoes and water and simmer, covered, for 10 minutes. Stir in the broccoli and cook for another 6 minutes; it may keep some bite.',
      ],
      [
        'Warm de edamame 2 minuten mee en breng de curry op smaak met peper en zout.',
        'Heat the edamame in the curry for 2 minutes and season with salt and pepper.',
      ],
      step(overRice, ['Strooi de cashewnoten erover.', 'Scatter the cashew nuts on top.']),
    ],
  }),
  meal('curry', ['tofu', 'rice', 'apple', 'greenbean', 'curry'], {
    name: ['Milde tofucurry met appel', 'Mild tofu curry with apple and green beans'],
    steps: [
      cook.rice,
      step(cut.greenbean, cut.aromatics, cut.apple),
      step(fry.tofu, saltIt, aside.tofu),
      step(fry.aromatics, fry.curry),
      [
        'Doe de sperziebonen, tomatenblokjes en het water erbij en laat met het deksel op de pan 15–20 minuten pruttelen. Schep de appel er de laatste 5 minuten door, dan wordt hij zacht maar geen moes.',
        'Add the green beans, chopped tomatoes and water and simmer, covered, for 15–20 minutes. Stir in the apple for the last 5 minutes so that it softens without turning to purée.',
      ],
      step(back.tofu, season),
      overRice,
    ],
  }),
];
