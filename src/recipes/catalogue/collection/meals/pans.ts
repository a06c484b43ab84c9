/*
 * Builds the skillet dinners, in which the protein is fried first and the vegetables follow in the
 * rest of the oil, so that the flavour left in the pan ends up in the dish. Potatoes, rice, pasta
 * or beans are cooked or prepared separately and join near the end. Chicken and tofu leave the pan
 * and return later through a matching pair of aside and back sentences, while mince stays in. The
 * ids, names and steps go to meal, with the repeated sentences taken from ./sentences.
 */
import { meal } from '../meal';
import {
  aside,
  back,
  cook,
  cut,
  fry,
  meanwhile,
  pepper,
  plates,
  saltIt,
  season,
  step,
} from './sentences';

/**
 * An aside sentence needs its back counterpart later in the same dish, or the chicken or tofu
 * never reaches the plate. Feta and pesto dishes skip saltIt and season, end with pepper and spell
 * out the serving because the topping goes on last; the others close with season and plates.
 * Boiling counts back from the end: green beans for the last 8 of 12–15 minutes go in after 4–7.
 * The pasta cooks while the sauce simmers, hence meanwhile, and ricotta waits until the heat is
 * off because it can split when boiled. The imported pepper is a sentence, not the vegetable id
 * 'pepper'.
 */
export const panDishes = [
  meal('pan', ['beef', 'potato', 'greenbean', 'onion', 'paprika'], {
    name: ['Aardappelpan met gehakt en sperziebonen', 'Potato hash with beef and green beans'],
    steps: [
      step(cut.onion, cut.greenbean),
      [
        'Schil de aardappelen, snijd ze in blokjes van 2 cm en kook ze 12–15 minuten. Laat de sperziebonen de laatste 8 minuten meekoken. Giet alles af en laat uitdampen.',
        'Peel the potatoes, cut them into 2 cm cubes and boil them for 12–15 minutes. Let the green beans cook with them for the last 8 minutes. Drain everything and let it steam dry.',
      ],
      step(fry.beef, saltIt),
      step(
        [
          'Doe de ui en de rest van de olie erbij en bak 6 minuten mee.',
          'Add the onion and the rest of the oil and fry for 6 minutes.',
        ],
        fry.paprika,
      ),
      [
        'Schep de aardappelen en boontjes erdoor en bak nog 5 minuten zonder te roeren, zodat er een korstje komt.',
        'Fold in the potatoes and beans and fry for another 5 minutes without stirring, so that a crust forms.',
      ],
      step(season, plates),
    ],
  }),
  meal('pan', ['beef', 'whitebean', 'tomatocan', 'carrot', 'oregano'], {
    name: ['Bonenpan met gehakt en tomaat', 'Beef, white bean and tomato skillet'],
    steps: [
      step(cut.carrot, cook.whitebean),
      step(fry.beef, saltIt),
      [
        'Doe de wortel en de rest van de olie erbij en bak 5 minuten mee. Wrijf de oregano fijn boven de pan.',
        'Add the carrots and the rest of the oil and fry for 5 minutes. Crumble in the oregano.',
      ],
      [
        'Schep de tomatenblokjes en een scheut water erdoor en laat met het deksel op de pan 10 minuten pruttelen, tot de wortel zacht is.',
        'Stir in the chopped tomatoes and a splash of water and simmer, covered, for 10 minutes, until the carrots are soft.',
      ],
      step(
        [
          'Warm de bonen 5 minuten mee zonder deksel.',
          'Add the beans and heat for 5 minutes without the lid.',
        ],
        season,
        plates,
      ),
    ],
  }),
  meal('pan', ['beef', 'rice', 'zucchini', 'tomato', 'feta'], {
    name: ['Rijstpan met gehakt, courgette en feta', 'Rice with beef, courgette and feta'],
    steps: [
      cook.rice,
      step(cut.zucchini, cut.tomatoDice),
      fry.beef,
      [
        'Doe de courgette en de rest van de olie erbij en bak 6 minuten mee. Schep de tomaten erdoor en gaar 3 minuten, tot ze sap loslaten.',
        'Add the courgette and the rest of the oil and fry for 6 minutes. Stir in the tomatoes and cook for 3 minutes, until they release their juice.',
      ],
      [
        'Schep de rijst door de pan en warm alles nog 2 minuten, tot het tomatensap is opgenomen.',
        'Stir the rice into the pan and heat for another 2 minutes, until the tomato juice has been absorbed.',
      ],
      step(
        [
          'Verdeel over de borden en verkruimel de feta erover.',
          'Divide between the plates and crumble the feta over them.',
        ],
        pepper,
      ),
    ],
  }),
  meal('pan', ['chicken', 'potato', 'cauliflower', 'onion', 'curry'], {
    name: ['Kerriepan met kip en bloemkool', 'Curried chicken, cauliflower and potatoes'],
    steps: [
      step(cut.onion, cut.cauliflower),
      [
        'Schil de aardappelen, snijd ze in blokjes van 2 cm en kook ze 12–15 minuten. Laat de bloemkool de laatste 6 minuten meekoken. Giet alles af en laat uitdampen.',
        'Peel the potatoes, cut them into 2 cm cubes and boil them for 12–15 minutes. Let the cauliflower cook with them for the last 6 minutes. Drain everything and let it steam dry.',
      ],
      step(fry.chicken, saltIt, aside.chicken),
      step(
        [
          'Bak de ui 8 minuten in de rest van de olie, tot hij goudbruin is.',
          'Fry the onion in the rest of the oil for 8 minutes, until golden brown.',
        ],
        fry.curry,
      ),
      [
        'Schep de aardappelen en bloemkool door de kerrie en bak 5 minuten, tot ze geel zijn en bruine randjes krijgen.',
        'Turn the potatoes and cauliflower in the curry powder and fry for 5 minutes, until yellow with brown edges.',
      ],
      step(back.chicken, season, plates),
    ],
  }),
  meal('pan', ['chicken', 'pasta', 'pepper', 'tomatocan', 'ricotta'], {
    name: ['Romige pastapan met kip en paprika', 'Creamy chicken and pepper pasta skillet'],
    steps: [
      cut.pepper,
      step(fry.chicken, saltIt, aside.chicken),
      [
        'Bak de paprika 5 minuten in de rest van de olie. Doe de tomatenblokjes erbij en laat 10 minuten zachtjes pruttelen.',
        'Fry the pepper in the rest of the oil for 5 minutes. Add the chopped tomatoes and simmer gently for 10 minutes.',
      ],
      meanwhile(cook.pasta),
      step(
        [
          'Schep de pasta en een scheut kookvocht door de saus.',
          'Stir the pasta and a splash of the cooking water into the sauce.',
        ],
        back.chicken,
      ),
      step(
        [
          'Draai het vuur uit en roer de ricotta erdoor, tot de saus roze en romig is.',
          'Turn off the heat and stir in the ricotta until the sauce is creamy and pale red.',
        ],
        season,
        plates,
      ),
    ],
  }),
  meal('pan', ['tofu', 'whitebean', 'spinach', 'tomatocan', 'pesto'], {
    name: ['Bonenpan met tofu, spinazie en pesto', 'White beans with tofu, spinach and pesto'],
    steps: [
      step(cut.spinach, cook.whitebean),
      step(fry.tofu, aside.tofu),
      [
        'Verwarm de tomatenblokjes met de rest van de olie en laat ze 8 minuten inkoken tot een dikke saus.',
        'Heat the chopped tomatoes with the rest of the oil and reduce for 8 minutes to a thick sauce.',
      ],
      [
        'Schep de bonen en de spinazie erdoor en warm ze 5 minuten mee, tot het blad is geslonken.',
        'Stir in the beans and spinach and heat for 5 minutes, until the leaves have wilted.',
      ],
      back.tofu,
      step(
        [
          'Verdeel over de borden en schep de pesto erover.',
          'Divide between the plates and spoon the pesto over them.',
        ],
        pepper,
      ),
    ],
  }),
];
