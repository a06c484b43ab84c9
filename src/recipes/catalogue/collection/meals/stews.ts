/*
 * Builds the stew recipes as plain data when the module loads. Each meal call gets the dish kind,
 * five ingredient keys, a name and the cooking steps. All text comes as pairs with Dutch first and
 * English second, and one entry in steps is either a bare pair or several shared sentences grouped
 * by step. The entries read as one running text, so their order matters: later sentences refer to
 * food that earlier ones cut, cooked or put aside. Beware of one word: Dutch "paprika" is the
 * vegetable behind the key 'pepper', while the key 'paprika' is the spice that goes with
 * fry.paprika.
 */
import { meal } from '../meal';
import {
  aside,
  back,
  bowls,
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
 * The protein shapes each recipe. Beef stays in the pan and the aromatics join it. Chicken and
 * tofu are put aside after frying, so a later step must bring them back. Eggs cook while the sauce
 * simmers. Fish gets its own frying pan, which is why otherHalf wraps both the aromatics and the
 * fish. Slow vegetables start with the liquid and tender ones follow: with 15 minutes of simmering
 * and peas for the last 6, the peas go in after 9. Every sauce text mentions chopped tomatoes and
 * water, even where 'tomatocan' is not among the five keys.
 */
export const stews = [
  meal('stew', ['beef', 'kidney', 'corn', 'pepper', 'cumin'], {
    name: ['Chili met gehakt en mais', 'Beef chilli with kidney beans and corn'],
    steps: [
      step(cut.aromatics, cut.pepperDice, cook.kidney),
      step(fry.beef, saltIt),
      step(fry.aromaticsAlong, fry.cumin),
      [
        'Schep de paprika, de tomatenblokjes en het water erdoor. Laat met het deksel schuin op de pan 15 minuten zachtjes pruttelen, tot de saus dik is.',
        'Stir in the pepper, the chopped tomatoes and the water. Simmer gently for 15 minutes with the lid ajar, until the sauce is thick.',
      ],
      [
        'Doe de kidneybonen en de uitgelekte mais erbij en warm ze nog 5 minuten mee.',
        'Add the kidney beans and the drained sweetcorn and heat for another 5 minutes.',
      ],
      step(season, bowls),
    ],
  }),
  meal('stew', ['beef', 'lentil', 'carrot', 'greenbean', 'rosemary'], {
    name: ['Linzenstoof met gehakt en rozemarijn', 'Lentil stew with beef and rosemary'],
    steps: [
      step(cut.aromatics, cut.carrot, cut.greenbean),
      step(fry.beef, saltIt),
      fry.aromaticsAlong,
      [
        'Wrijf de rozemarijn fijn boven de pan. Schep de wortel, sperziebonen, tomatenblokjes en het water erdoor en stoof met het deksel op de pan 15–20 minuten op laag vuur, tot de boontjes zacht zijn.',
        'Crumble the rosemary into the pan. Stir in the carrots, green beans, chopped tomatoes and water and stew, covered, over low heat for 15–20 minutes, until the beans are tender.',
      ],
      step(cook.lentil, [
        'Laat ze nog 5 minuten meestoven.',
        'Let them stew with the rest for another 5 minutes.',
      ]),
      step(season, bowls),
    ],
  }),
  meal('stew', ['beef', 'rice', 'pepper', 'carrot', 'paprika'], {
    name: ['Goulash van gehakt met rijst', 'Minced beef goulash with rice'],
    steps: [
      cook.rice,
      step(cut.aromatics, cut.pepper, cut.carrot),
      step(fry.beef, saltIt),
      step(fry.aromaticsAlong, fry.paprika),
      [
        'Doe de paprika, wortel, tomatenblokjes en het water erbij. Laat met het deksel op de pan 20 minuten pruttelen, tot de wortel zacht is en de saus diep rood.',
        'Add the pepper, carrots, chopped tomatoes and water. Simmer, covered, for 20 minutes, until the carrots are soft and the sauce is deep red.',
      ],
      step(season, [
        'Verdeel de rijst over de kommen en schep de goulash erover.',
        'Divide the rice between the bowls and spoon the goulash over it.',
      ]),
    ],
  }),
  meal('stew', ['chicken', 'whitebean', 'kale', 'carrot', 'rosemary'], {
    name: ['Kipstoof met boerenkool en witte bonen', 'Chicken stew with kale and white beans'],
    steps: [
      step(cut.kale, cut.carrot, cut.aromatics, cook.whitebean),
      step(fry.chicken, saltIt, aside.chicken),
      fry.aromatics,
      [
        'Wrijf de rozemarijn fijn boven de pan en doe de boerenkool, wortel, tomatenblokjes en het water erbij. Laat met het deksel op de pan 20 minuten zachtjes stoven, tot de kool mals is.',
        'Crumble the rosemary into the pan and add the kale, carrots, chopped tomatoes and water. Stew gently, covered, for 20 minutes, until the kale is tender.',
      ],
      [
        'Schep de bonen erbij, warm ze nog 5 minuten mee en druk een paar lepels ervan plat tegen de pan: dat bindt de saus.',
        'Add the beans, heat for another 5 minutes and crush a few spoonfuls against the side of the pan: that thickens the sauce.',
      ],
      back.chicken,
      step(season, bowls),
    ],
  }),
  meal('stew', ['chicken', 'chickpea', 'carrot', 'zucchini', 'cumin'], {
    name: ['Marokkaanse kipstoof met kikkererwten', 'Moroccan chicken stew with chickpeas'],
    steps: [
      step(cut.carrot, cut.zucchini, cut.aromatics, cook.chickpea),
      step(fry.chicken, saltIt, aside.chicken),
      step(fry.aromatics, fry.cumin),
      [
        'Schep de wortel, tomatenblokjes en het water erdoor en laat met het deksel op de pan 10 minuten pruttelen.',
        'Stir in the carrots, chopped tomatoes and water and simmer, covered, for 10 minutes.',
      ],
      [
        'Doe de courgette en de kikkererwten erbij en laat nog 8–10 minuten stoven, tot de courgette zacht is maar niet uit elkaar valt.',
        'Add the courgette and chickpeas and stew for another 8–10 minutes, until the courgette is soft but holds its shape.',
      ],
      back.chicken,
      step(season, bowls),
    ],
  }),
  meal('stew', ['chicken', 'rice', 'pepper', 'peas', 'paprika'], {
    name: ['Spaanse kipstoof met doperwten en rijst', 'Spanish chicken stew with peas and rice'],
    steps: [
      cook.rice,
      step(cut.pepper, cut.aromatics),
      step(fry.chicken, saltIt, aside.chicken),
      step(fry.aromatics, fry.paprika),
      [
        'Doe de paprika, tomatenblokjes en het water erbij en laat met het deksel op de pan 15 minuten pruttelen. Schep de doperwten er de laatste 6 minuten door.',
        'Add the pepper, chopped tomatoes and water and simmer, covered, for 15 minutes. Stir in the peas for the last 6 minutes.',
      ],
      back.chicken,
      step(season, [
        'Verdeel de rijst over de kommen en schep de stoof erover.',
        'Divide the rice between the bowls and spoon the stew over it.',
      ]),
    ],
  }),
  meal('stew', ['cod', 'chickpea', 'pepper', 'spinach', 'paprika'], {
    name: ['Kabeljauw met kikkererwten en spinazie', 'Cod with stewed chickpeas and spinach'],
    steps: [
      step(cut.pepper, cut.spinach, cut.aromatics, cook.chickpea),
      step(otherHalf(fry.aromatics), fry.paprika),
      [
        'Schep de paprika, tomatenblokjes en het water erdoor en laat met het deksel op de pan 15 minuten zachtjes pruttelen.',
        'Stir in the pepper, chopped tomatoes and water and simmer gently, covered, for 15 minutes.',
      ],
      step(
        ['Bak intussen de vis in een koekenpan.', 'Meanwhile, cook the fish in a frying pan.'],
        otherHalf(fry.cod),
        saltIt,
      ),
      [
        'Roer de kikkererwten en de spinazie door de saus en warm ze 5 minuten mee, tot het blad is geslonken.',
        'Stir the chickpeas and spinach into the sauce and heat for 5 minutes, until the leaves have wilted.',
      ],
      step(season, [
        'Verdeel de stoof over diepe borden en leg de kabeljauw erop.',
        'Divide the stew between shallow bowls and lay the cod on top.',
      ]),
    ],
  }),
  meal('stew', ['cod', 'whitebean', 'tomatocan', 'greenbean', 'basil'], {
    name: ['Kabeljauw met bonen in tomatensaus', 'Cod with two kinds of beans in tomato sauce'],
    steps: [
      step(cut.greenbean, cut.aromatics, cook.whitebean),
      otherHalf(fry.aromatics),
      [
        'Doe de sperziebonen, tomatenblokjes en het water erbij en laat met het deksel op de pan 15–20 minuten pruttelen, tot de boontjes zacht zijn.',
        'Add the green beans, chopped tomatoes and water and simmer, covered, for 15–20 minutes, until the beans are tender.',
      ],
      step(
        ['Bak intussen de vis in een koekenpan.', 'Meanwhile, cook the fish in a frying pan.'],
        otherHalf(fry.cod),
        saltIt,
      ),
      [
        'Schep de witte bonen door de saus en warm ze 5 minuten mee. Proef en maak op smaak met peper en zout.',
        'Stir the white beans into the sauce and heat for 5 minutes. Taste and season with salt and pepper.',
      ],
      [
        'Verdeel over diepe borden, leg de kabeljauw erop en scheur de basilicum erover.',
        'Divide between shallow bowls, lay the cod on top and tear the basil over it.',
      ],
    ],
  }),
  meal('stew', ['salmon', 'lentil', 'carrot', 'spinach', 'lemon'], {
    name: ['Zalm op gestoofde linzen met spinazie', 'Salmon on stewed lentils with spinach'],
    steps: [
      step(cut.carrotDice, cut.spinach, cut.aromatics, cook.lentil),
      otherHalf(fry.aromatics),
      [
        'Schep de wortel, tomatenblokjes en het water erdoor en laat met het deksel op de pan 15 minuten pruttelen, tot de wortel zacht is.',
        'Stir in the carrots, chopped tomatoes and water and simmer, covered, for 15 minutes, until the carrots are soft.',
      ],
      step(
        ['Bak intussen de vis in een koekenpan.', 'Meanwhile, cook the fish in a frying pan.'],
        otherHalf(fry.salmon),
        saltIt,
      ),
      [
        'Roer de linzen en de spinazie door de saus en warm ze 5 minuten mee.',
        'Stir the lentils and spinach into the sauce and heat for 5 minutes.',
      ],
      [
        'Draai het vuur uit, roer het citroensap erdoor en breng op smaak met peper en zout. Verdeel over diepe borden en leg de zalm erop.',
        'Turn off the heat, stir in the lemon juice and season with salt and pepper. Divide between shallow bowls and lay the salmon on top.',
      ],
    ],
  }),
  meal('stew', ['egg', 'chickpea', 'pepper', 'tomatocan', 'cumin'], {
    name: ['Paprikastoof met kikkererwten en ei', 'Pepper and chickpea stew with eggs'],
    steps: [
      step(cut.pepper, cut.aromatics, cook.chickpea),
      step(fry.aromaticsAlone, fry.cumin),
      [
        'Doe de paprika, tomatenblokjes en het water erbij en laat zonder deksel 20 minuten pruttelen, tot de paprika zacht is en de saus dik.',
        'Add the peppers, chopped tomatoes and water and simmer, uncovered, for 20 minutes, until the peppers are soft and the sauce is thick.',
      ],
      meanwhile(cook.eggs),
      [
        'Schep de kikkererwten erdoor en warm ze 5 minuten mee. Breng de stoof op smaak met peper en zout.',
        'Stir in the chickpeas and heat for 5 minutes. Season the stew with salt and pepper.',
      ],
      [
        'Verdeel over diepe kommen en leg de eieren in de saus.',
        'Divide between deep bowls and nestle the eggs into the sauce.',
      ],
    ],
  }),
  meal('stew', ['egg', 'lentil', 'cauliflower', 'spinach', 'curry'], {
    name: ['Linzenstoof met bloemkool, ei en kerrie', 'Lentil and cauliflower stew with egg'],
    steps: [
      step(cut.cauliflower, cut.spinach, cut.aromatics, cook.lentil),
      step(fry.aromaticsAlone, fry.curry),
      [
        'Schep de bloemkool om in de kerrie en doe de tomatenblokjes en het water erbij. Stoof met het deksel op de pan 15 minuten, tot de roosjes zacht zijn.',
        'Turn the cauliflower in the curry powder and add the chopped tomatoes and water. Stew, covered, for 15 minutes, until the florets are soft.',
      ],
      meanwhile(cook.eggs),
      [
        'Roer de linzen en de spinazie erdoor en warm ze 5 minuten mee. Breng op smaak met peper en zout.',
        'Stir in the lentils and spinach and heat for 5 minutes. Season with salt and pepper.',
      ],
      [
        'Leg de eieren 2 minuten in de hete saus, zodat ze de kleur en smaak van de kerrie aannemen, en verdeel over de kommen.',
        'Lay the eggs in the hot sauce for 2 minutes to take on the colour and flavour of the curry, then divide between the bowls.',
      ],
    ],
  }),
  meal('stew', ['tofu', 'rice', 'greenbean', 'pepper', 'peanut'], {
    name: ['Tofustoof met boontjes en pindasaus', 'Tofu stew with green beans and peanut sauce'],
    steps: [
      cook.rice,
      step(cut.greenbean, cut.pepper, cut.aromatics),
      step(fry.tofu, saltIt, aside.tofu),
      fry.aromatics,
      [
        'Doe de sperziebonen, paprika, tomatenblokjes en het water erbij en laat met het deksel op de pan 15–20 minuten pruttelen, tot de boontjes zacht zijn.',
        'Add the green beans, pepper, chopped tomatoes and water and simmer, covered, for 15–20 minutes, until the beans are tender.',
      ],
      [
        'Roer de pindakaas los met een paar lepels hete saus en schep hem door de stoof. Doe de tofu erbij en warm alles nog 2 minuten door.',
        'Loosen the peanut butter with a few spoonfuls of the hot sauce and stir it into the stew. Add the tofu and heat through for another 2 minutes.',
      ],
      step(season, [
        'Verdeel de rijst over de kommen en schep de stoof erover.',
        'Divide the rice between the bowls and spoon the stew over it.',
      ]),
    ],
  }),
  meal('stew', ['tofu', 'kidney', 'pumpkin', 'pepper', 'paprika'], {
    name: ['Pompoenstoof met kidneybonen en tofu', 'Pumpkin stew with kidney beans and tofu'],
    steps: [
      step(cut.pumpkin, cut.pepperDice, cut.aromatics, cook.kidney),
      step(fry.tofu, saltIt, aside.tofu),
      step(fry.aromatics, fry.paprika),
      [
        'Schep de pompoen, paprika, tomatenblokjes en het water erdoor en laat met het deksel op de pan 15–20 minuten zachtjes stoven. De pompoen is gaar als je hem met een lepel kunt pletten.',
        'Stir in the pumpkin, pepper, chopped tomatoes and water and stew gently, covered, for 15–20 minutes. The pumpkin is done when you can crush it with a spoon.',
      ],
      [
        'Doe de kidneybonen erbij en warm ze 5 minuten mee.',
        'Add the kidney beans and heat for 5 minutes.',
      ],
      back.tofu,
      step(season, bowls),
    ],
  }),
  meal('stew', ['tofu', 'bulgur', 'zucchini', 'carrot', 'tahini'], {
    name: ['Groentestoof met tofu en tahin', 'Vegetable stew with tofu and tahini'],
    steps: [
      step(cut.zucchini, cut.carrot, cut.aromatics),
      step(fry.tofu, saltIt, aside.tofu),
      fry.aromatics,
      [
        'Doe de wortel, tomatenblokjes en het water erbij en laat met het deksel op de pan 10 minuten pruttelen. Schep de courgette erdoor en stoof nog 8–10 minuten.',
        'Add the carrots, chopped tomatoes and water and simmer, covered, for 10 minutes. Stir in the courgette and stew for another 8–10 minutes.',
      ],
      meanwhile(cook.bulgur),
      [
        'Roer de tahin door de stoof: de saus wordt meteen romig. Schep de tofu erdoor, warm nog 2 minuten door en breng op smaak met peper en zout.',
        'Stir the tahini into the stew: the sauce turns creamy at once. Fold in the tofu, heat for another 2 minutes and season with salt and pepper.',
      ],
      [
        'Verdeel de bulgur over de kommen en schep de stoof erover.',
        'Divide the bulgur between the bowls and spoon the stew over it.',
      ],
    ],
  }),
];
