/*
 * Builds the wok recipes, which come in two forms: noodles or rice tossed through the pan, or rice
 * served underneath. Stir-frying leaves no time for other work, so every recipe first cuts, cooks
 * the starch and prepares toppings, then fries the protein and finally the vegetables over high
 * heat. The oil is shared between those last two, which is why the vegetable sentences usually
 * speak of "the rest of the oil". The constants hold wording that more than one recipe can use, in
 * pairs of Dutch and English.
 */
import { meal } from '../meal';
import { aside, bowls, cook, cut, fry, saltIt, sauce, season, step } from './sentences';

/**
 * Expects noodles that are already cooked, so each recipe using it has cook.soba among its earlier
 * steps. The 2 minutes are for heating and come on top of the vegetable time: in the edamame
 * recipe 5–7 minutes of stir-frying becomes 7–9 in all. Longer would turn the noodles soft. It
 * contains no seasoning, so a recipe adds season, lime or a sauce itself.
 */
const noodles = [
  'Schep de noedels erdoor en roerbak nog 2 minuten, tot alles goed heet is.',
  'Toss in the noodles and stir-fry for another 2 minutes, until everything is piping hot.',
] as const;
/**
 * For rice that is fried in the pan, and so paired with coldRice in both recipes that use it.
 * Recipes that spoon the dish over plain rice start with cook.rice and do not need this sentence.
 * Do not confuse this constant with the ingredient key 'rice' or with cook.rice: it is a pair of
 * texts for one late step.
 */
const rice = [
  'Schep de rijst erdoor en roerbak nog 2 minuten, tot alles goed heet is.',
  'Toss in the rice and stir-fry for another 2 minutes, until everything is piping hot.',
] as const;
/**
 * Uses half the oil, which is why the vegetable step after it says "the rest of the oil"; changing
 * the amount here means changing that text in both egg recipes. Salt and pepper are beaten in, so
 * no saltIt follows. The eggs have to set on top as well, because the omelette is rolled up and is
 * not fried again. Both recipes lay the strips on the finished bowls, so this step must come
 * before the last one but may be done well ahead.
 */
const omelette = [
  'Klop de eieren los met peper en een snufje zout. Bak er in de helft van de olie in 3–4 minuten een dunne omelet van, tot ook de bovenkant gestold is. Rol hem op en snijd hem in reepjes.',
  'Beat the eggs with pepper and a pinch of salt. Fry them in half the oil for 3–4 minutes to make a thin omelette, until the top has set too. Roll it up and cut it into strips.',
] as const;
/**
 * Stands first in its recipes, since the rice needs time to cook and then to dry while the rest is
 * cut and fried. Moist, warm rice sticks together and steams in the pan, where spread-out rice
 * fries loose. With this step moved later, the vegetables would be done before the rice is ready.
 */
const coldRice = [
  'Kook eerst de rijst gaar volgens de verpakking. Spreid hem uit op een bord, zodat hij droog wordt en los blijft.',
  'First cook the rice according to the packet. Spread it out on a plate so that it dries and stays loose.',
] as const;

/**
 * Ends both cashew recipes and takes the place of the bowls sentence, because it does the dividing
 * as well. The nuts were prepared early with fry.cashew and are kept out of the pan until now, so
 * that they stay crunchy. A recipe that uses this without that earlier step would offer the nuts
 * unroasted.
 */
const cashewsOnTop = [
  'Verdeel over diepe kommen en strooi de cashewnoten erover.',
  'Divide between deep bowls and scatter the cashew nuts on top.',
] as const;

/**
 * Sesame and cashews are toasted before any protein or vegetable is fried and come back as a
 * topping. Chicken and beef leave the pan and return for the final heating, while salmon and cod
 * are fried apart and laid on top, as tossing would break them; hence "in a wok" in the fish
 * recipes. Green beans are boiled for 5 minutes first, because a few minutes of stir-frying would
 * not cook them through. Curry powder goes in at lower heat, since it burns easily. In the mango
 * recipe a third is crushed into the sauce and the other two thirds stay whole.
 */
export const woks = [
  meal('wok', ['chicken', 'soba', 'broccoli', 'onion', 'cashew'], {
    name: ['Noedels met kip, broccoli en cashewnoten', 'Chicken noodles with broccoli and cashews'],
    steps: [
      step(cut.onion, cut.broccoli),
      cook.soba,
      fry.cashew,
      step(fry.chicken, saltIt, aside.chicken),
      [
        'Roerbak de ui en broccoli 5–7 minuten in de rest van de olie op hoog vuur. Een scheutje water erbij geeft stoom, zodat ook de steeltjes garen.',
        'Stir-fry the onion and broccoli in the rest of the oil over high heat for 5–7 minutes. A splash of water makes steam, so that the stalks cook too.',
      ],
      step(['Doe de kip terug in de pan.', 'Return the chicken to the pan.'], noodles, season),
      cashewsOnTop,
    ],
  }),
  meal('wok', ['chicken', 'rice', 'corn', 'pepper', 'curry'], {
    name: ['Gebakken kerrierijst met kip en mais', 'Curried fried rice with chicken and corn'],
    steps: [
      coldRice,
      step(cut.pepperDice, ['Laat de mais uitlekken.', 'Drain the sweetcorn.']),
      step(fry.chicken, saltIt, aside.chicken),
      [
        'Roerbak de paprika 5 minuten in de rest van de olie op hoog vuur.',
        'Stir-fry the pepper in the rest of the oil over high heat for 5 minutes.',
      ],
      step(['Draai het vuur wat lager.', 'Turn the heat down a little.'], fry.curry, [
        'Schep de mais erdoor.',
        'Stir in the sweetcorn.',
      ]),
      step(['Doe de kip terug in de pan.', 'Return the chicken to the pan.'], rice),
      step(season, bowls),
    ],
  }),
  meal('wok', ['beef', 'soba', 'broccoli', 'carrot', 'lime'], {
    name: ['Noedels met gehakt, broccoli en limoen', 'Beef noodles with broccoli and lime'],
    steps: [
      step(cut.broccoli, cut.carrotStrips),
      cook.soba,
      step(fry.beef, saltIt, ['Schep het uit de pan.', 'Lift it out of the pan.']),
      [
        'Roerbak de broccoli en wortel 5–7 minuten in de rest van de olie op hoog vuur, met halverwege een scheutje water.',
        'Stir-fry the broccoli and carrots in the rest of the oil over high heat for 5–7 minutes, adding a splash of water halfway.',
      ],
      step(['Doe het gehakt terug in de pan.', 'Return the mince to the pan.'], noodles),
      [
        'Haal de pan van het vuur, schep het limoensap erdoor en breng op smaak met peper en zout.',
        'Take the pan off the heat, toss with the lime juice and season with salt and pepper.',
      ],
      bowls,
    ],
  }),
  meal('wok', ['beef', 'rice', 'greenbean', 'onion', 'sesame'], {
    name: ['Roerbakboontjes met gehakt en sesam', 'Stir-fried green beans with beef and sesame'],
    steps: [
      cook.rice,
      step(cut.onion, cut.greenbean),
      fry.sesame,
      [
        'Kook de sperziebonen 5 minuten in ruim water en giet ze af. Rauw zijn ze niet goed te verteren, en zo hoeven ze in de wok alleen nog te kleuren.',
        'Boil the green beans in plenty of water for 5 minutes and drain them. They must not be eaten raw, and this way they only need to brown in the wok.',
      ],
      step(fry.beef, saltIt, ['Schep het uit de pan.', 'Lift it out of the pan.']),
      [
        'Roerbak de ui en sperziebonen 5–7 minuten in de rest van de olie op hoog vuur, tot de boontjes rimpelen en bruine plekjes hebben. Schep het gehakt erdoor en breng op smaak met peper en zout.',
        'Stir-fry the onion and green beans in the rest of the oil over high heat for 5–7 minutes, until the beans wrinkle and blister. Toss in the mince and season with salt and pepper.',
      ],
      [
        'Verdeel de rijst over de kommen, schep het roerbakgerecht erover en bestrooi met het sesamzaad.',
        'Divide the rice between the bowls, spoon the stir-fry over it and sprinkle with the sesame seeds.',
      ],
    ],
  }),
  meal('wok', ['salmon', 'soba', 'spinach', 'carrot', 'sesame'], {
    name: ['Sesamnoedels met zalm en spinazie', 'Sesame noodles with salmon and spinach'],
    steps: [
      step(cut.carrotStrips, cut.spinach),
      cook.soba,
      fry.sesame,
      step(fry.salmon, saltIt),
      [
        'Roerbak in een wok de wortel 4 minuten in de rest van de olie op hoog vuur. Schep de spinazie erbij en laat hem 2 minuten slinken.',
        'In a wok stir-fry the carrots in the rest of the oil over high heat for 4 minutes. Add the spinach and let it wilt for 2 minutes.',
      ],
      step(noodles, season),
      [
        'Verdeel over de kommen, leg de zalm er in grote vlokken op en strooi het sesamzaad erover.',
        'Divide between the bowls, lay the salmon on top in large flakes and scatter the sesame seeds over it.',
      ],
    ],
  }),
  meal('wok', ['cod', 'rice', 'zucchini', 'pepper', 'lime'], {
    name: ['Roerbakgroente met kabeljauw en limoen', 'Stir-fried vegetables with cod and lime'],
    steps: [
      cook.rice,
      step(cut.pepper, cut.zucchini),
      step(fry.cod, saltIt),
      [
        'Roerbak in een wok de paprika 3 minuten in de rest van de olie op hoog vuur.',
        'In a wok stir-fry the pepper in the rest of the oil over high heat for 3 minutes.',
      ],
      [
        'Doe de courgette erbij en roerbak nog 4 minuten; de groente mag knapperig blijven.',
        'Add the courgette and stir-fry for another 4 minutes; the vegetables may stay crisp.',
      ],
      [
        'Haal de wok van het vuur, schep het limoensap erdoor en breng op smaak met peper en zout.',
        'Take the wok off the heat, toss with the lime juice and season with salt and pepper.',
      ],
      [
        'Verdeel de rijst en de groente over de kommen en leg de kabeljauw erop. Schenk het vocht uit de wok eroverheen.',
        'Divide the rice and vegetables between the bowls and lay the cod on top. Pour the juices from the wok over it.',
      ],
    ],
  }),
  meal('wok', ['egg', 'rice', 'peas', 'carrot', 'sesame'], {
    name: ['Gebakken rijst met omelet en doperwten', 'Egg-fried rice with peas and sesame'],
    steps: [
      coldRice,
      cut.carrotDice,
      fry.sesame,
      omelette,
      [
        'Roerbak de wortel 5 minuten in de rest van de olie op hoog vuur. Doe de doperwten erbij en roerbak nog 4 minuten.',
        'Stir-fry the carrots in the rest of the oil over high heat for 5 minutes. Add the peas and stir-fry for another 4 minutes.',
      ],
      step(rice, season),
      [
        'Verdeel over de kommen, leg de omeletreepjes erop en strooi het sesamzaad erover.',
        'Divide between the bowls, lay the omelette strips on top and scatter the sesame seeds over them.',
      ],
    ],
  }),
  meal('wok', ['egg', 'soba', 'spinach', 'pepper', 'peanut'], {
    name: ['Noedels met omelet en pindasaus', 'Noodles with omelette and peanut sauce'],
    steps: [
      step(cut.pepper, cut.spinach),
      cook.soba,
      omelette,
      sauce.peanut,
      [
        'Roerbak de paprika 5 minuten in de rest van de olie op hoog vuur. Schep de spinazie erbij en laat hem 2 minuten slinken.',
        'Stir-fry the pepper in the rest of the oil over high heat for 5 minutes. Add the spinach and let it wilt for 2 minutes.',
      ],
      noodles,
      [
        'Schep de pindasaus er van het vuur af door, verdeel over de kommen en leg de omeletreepjes erop.',
        'Toss with the peanut sauce off the heat, divide between the bowls and lay the omelette strips on top.',
      ],
    ],
  }),
  meal('wok', ['edamame', 'soba', 'carrot', 'pepper', 'cashew'], {
    name: ['Noedels met edamame en cashewnoten', 'Soba noodles with edamame and cashews'],
    steps: [
      step(cut.carrotStrips, cut.pepper),
      cook.edamame,
      cook.soba,
      fry.cashew,
      [
        'Roerbak de wortel en paprika 5–7 minuten in de olie op hoog vuur, tot ze glanzen en nog knapperen.',
        'Stir-fry the carrots and pepper in the oil over high heat for 5–7 minutes, until glossy but still crisp.',
      ],
      step(['Doe de edamame erbij.', 'Add the edamame.'], noodles, season),
      cashewsOnTop,
    ],
  }),
  meal('wok', ['tofu', 'soba', 'broccoli', 'peas', 'sesame'], {
    name: ['Sesamnoedels met tofu en broccoli', 'Sesame noodles with tofu and broccoli'],
    steps: [
      cut.broccoli,
      cook.soba,
      fry.sesame,
      step(fry.tofu, saltIt, aside.tofu),
      [
        'Roerbak de broccoli 5 minuten in de rest van de olie op hoog vuur. Doe de doperwten met een scheutje water erbij en roerbak nog 4 minuten.',
        'Stir-fry the broccoli in the rest of the oil over high heat for 5 minutes. Add the peas with a splash of water and stir-fry for another 4 minutes.',
      ],
      step(noodles, season),
      [
        'Verdeel over de kommen, leg de tofu erop en strooi het sesamzaad erover.',
        'Divide between the bowls, top with the tofu and scatter the sesame seeds over it.',
      ],
    ],
  }),
  meal('wok', ['tofu', 'rice', 'mango', 'pepper', 'lime'], {
    name: ['Zoetzure tofu met mango en paprika', 'Sweet and sour tofu with mango and peppers'],
    steps: [
      cook.rice,
      step(cut.pepper, cut.mango),
      step(fry.tofu, saltIt, aside.tofu),
      [
        'Roerbak de paprika 5–7 minuten in de rest van de olie op hoog vuur, tot hij glanst en nog knapperig is.',
        'Stir-fry the pepper in the rest of the oil over high heat for 5–7 minutes, until glossy but still crisp.',
      ],
      [
        'Plet een derde van de mango met een vork, roer het limoensap erdoor en schenk dit bij de paprika. Laat 1 minuut inkoken tot een glanzende saus.',
        'Crush a third of the mango with a fork, stir in the lime juice and pour it over the pepper. Reduce for 1 minute to a glossy sauce.',
      ],
      [
        'Schep de tofu en de rest van de mango erdoor, warm nog 2 minuten door en breng op smaak met peper en zout.',
        'Toss in the tofu and the rest of the mango, heat for another 2 minutes and season with salt and pepper.',
      ],
      [
        'Verdeel de rijst over de kommen en schep de tofu met saus erover.',
        'Divide the rice between the bowls and spoon the tofu and sauce over it.',
      ],
    ],
  }),
];
