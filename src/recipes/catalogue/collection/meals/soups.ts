/*
 * Builds the soup recipes by passing meal a kind, a list of ingredient keys and an object with a
 * bilingual name and ordered steps. A step is either one shared sentence, several joined by step,
 * or a pair written out in place, Dutch first. The order within steps is the cooking order, and
 * later steps rely on earlier ones: the oil is divided over two of them, fried food is set aside
 * and comes back, and side pans run while the soup simmers. otherHalf and meanwhile adapt shared
 * sentences where a soup departs from their usual order. The array is built once, when the module
 * loads.
 */
import { meal } from '../meal';
import {
  aside,
  bowls,
  cook,
  cut,
  fry,
  meanwhile,
  otherHalf,
  pepper,
  saltIt,
  season,
  step,
} from './sentences';

/**
 * Shared by the soups that list bread among their ingredients, and placed directly before the
 * serving step so that the toast is still warm at the table. Moving it earlier would defeat the
 * reason the sentence itself gives. The const assertion keeps this a pair of exactly two strings;
 * without it the type would widen to string[], which no longer says that there is one Dutch and
 * one English text. A soup that gets bread needs both the ingredient key and this step, as nothing
 * here derives one from the other.
 */
const bread = [
  'Rooster het brood, zodat het straks warm naast de soep ligt.',
  'Toast the bread, so that it is warm when the soup is served.',
] as const;

/**
 * Keep the ingredient keys and the steps in agreement by hand; onion, garlic, oil and water appear
 * only in the steps. Chicken, tofu and mince fry first in half the oil and the onion takes the
 * rest. For cod and salmon the onion goes first, so otherHalf swaps both sentences. Without such
 * frying, aromaticsAlone uses all the oil. Soups that end with pepper get no salt while simmering,
 * because feta or pesto supplies it. Simmering times depend on the cut: 1 cm carrot cubes get 10
 * minutes, then 8 more with the courgette. Yoghurt goes in off the heat, or it splits.
 */
export const soups = [
  meal('soup', ['chicken', 'soba', 'carrot', 'spinach', 'lime'], {
    name: ['Noedelsoep met kip en limoen', 'Chicken noodle soup with spinach and lime'],
    steps: [
      step(cut.aromatics, cut.carrotStrips, cut.spinach),
      step(fry.chicken, saltIt, aside.chicken),
      fry.aromatics,
      [
        'Schenk het water erbij, roer het bruine aanbaksel los en breng aan de kook: daar zit de smaak van de bouillon. Doe de wortel en een flinke snuf zout erbij en laat 15 minuten zachtjes koken.',
        'Pour in the water, scrape up the brown bits and bring to the boil: they are the flavour of the broth. Add the carrots and a good pinch of salt and simmer for 15 minutes.',
      ],
      meanwhile(cook.soba),
      [
        'Doe de kip en de spinazie in de soep en warm ze 2 minuten mee. Draai het vuur uit, roer het limoensap erdoor en proef op zout.',
        'Add the chicken and spinach to the soup and heat for 2 minutes. Turn off the heat, stir in the lime juice and taste for salt.',
      ],
      [
        'Verdeel de noedels over diepe kommen en schep de hete soep erover.',
        'Divide the noodles between deep bowls and ladle the hot soup over them.',
      ],
    ],
  }),
  meal('soup', ['chicken', 'chickpea', 'carrot', 'zucchini', 'lemon'], {
    name: ['Kippensoep met kikkererwten en citroen', 'Chicken soup with chickpeas and lemon'],
    steps: [
      step(cut.aromatics, cut.carrotDice, cut.zucchiniDice, cook.chickpea),
      step(fry.chicken, saltIt, aside.chicken),
      fry.aromatics,
      [
        'Schenk het water erbij en roer het bruine aanbaksel los. Doe de wortel en een flinke snuf zout erbij en laat 10 minuten zachtjes koken.',
        'Pour in the water and scrape up the brown bits. Add the carrots and a good pinch of salt and simmer for 10 minutes.',
      ],
      [
        'Schep de courgette en de kikkererwten erdoor en kook nog 8 minuten, tot de groente zacht is.',
        'Stir in the courgette and chickpeas and cook for another 8 minutes, until the vegetables are soft.',
      ],
      [
        'Warm de kip 2 minuten mee. Draai het vuur uit, roer het citroensap erdoor en maak op smaak met peper en zout.',
        'Heat the chicken in the soup for 2 minutes. Turn off the heat, stir in the lemon juice and season with salt and pepper.',
      ],
      bowls,
    ],
  }),
  meal('soup', ['beef', 'potato', 'pepper', 'tomatocan', 'paprika'], {
    name: ['Goulashsoep met gehakt en aardappel', 'Goulash soup with minced beef and potatoes'],
    steps: [
      step(cut.aromatics, cut.pepperDice, [
        'Schil de aardappelen en snijd ze in blokjes van 2 cm.',
        'Peel the potatoes and cut them into 2 cm cubes.',
      ]),
      step(fry.beef, saltIt),
      step(fry.aromaticsAlong, fry.paprika),
      [
        'Doe de aardappelen, paprika, tomatenblokjes en het water erbij en laat met het deksel op de pan 20 minuten zachtjes koken. De soep is klaar als je een aardappelblokje met een lepel kunt pletten.',
        'Add the potatoes, pepper, chopped tomatoes and water and simmer, covered, for 20 minutes. The soup is ready when you can crush a potato cube with a spoon.',
      ],
      step(season, bowls),
    ],
  }),
  meal('soup', ['cod', 'potato', 'tomatocan', 'pepper', 'lemon'], {
    name: ['Vissoep met kabeljauw en tomaat', 'Cod soup with potatoes and tomato'],
    steps: [
      step(cut.aromatics, cut.pepper, [
        'Schil de aardappelen en snijd ze in blokjes van 2 cm.',
        'Peel the potatoes and cut them into 2 cm cubes.',
      ]),
      otherHalf(fry.aromatics),
      [
        'Doe de aardappelen, paprika, tomatenblokjes, het water en een flinke snuf zout erbij en laat met het deksel op de pan 20 minuten zachtjes koken.',
        'Add the potatoes, pepper, chopped tomatoes, water and a good pinch of salt and simmer, covered, for 20 minutes.',
      ],
      step(
        ['Bak intussen de vis in een koekenpan.', 'Meanwhile, cook the fish in a frying pan.'],
        otherHalf(fry.cod),
      ),
      [
        'Draai het vuur onder de soep uit, roer het citroensap erdoor en breng op smaak met peper en zout.',
        'Turn off the heat under the soup, stir in the lemon juice and season with salt and pepper.',
      ],
      [
        'Verdeel over diepe borden en leg de kabeljauw er in grote stukken in.',
        'Divide between soup plates and lay in the cod in large pieces.',
      ],
    ],
  }),
  meal('soup', ['salmon', 'potato', 'peas', 'carrot', 'yoghurt'], {
    name: ['Romige zalmsoep met doperwten', 'Creamy salmon soup with peas and potatoes'],
    steps: [
      step(cut.aromatics, cut.carrotDice, [
        'Schil de aardappelen en snijd ze in blokjes van 2 cm.',
        'Peel the potatoes and cut them into 2 cm cubes.',
      ]),
      otherHalf(fry.aromatics),
      [
        'Doe de aardappelen, wortel, het water en een flinke snuf zout erbij en laat met het deksel op de pan 15–20 minuten zachtjes koken. Schep de doperwten er de laatste 6 minuten door.',
        'Add the potatoes, carrots, water and a good pinch of salt and simmer, covered, for 15–20 minutes. Stir in the peas for the last 6 minutes.',
      ],
      step(
        ['Bak intussen de vis in een koekenpan.', 'Meanwhile, cook the fish in a frying pan.'],
        otherHalf(fry.salmon),
      ),
      [
        'Plet een deel van de aardappelen in de pan, dat bindt de soep. Draai het vuur uit en roer de yoghurt er lepel voor lepel door, zodat hij niet schift.',
        'Crush some of the potatoes in the pan to thicken the soup. Turn off the heat and stir in the yoghurt spoon by spoon so that it doesn’t split.',
      ],
      step(season, [
        'Verdeel over diepe borden en leg de zalm er in vlokken in.',
        'Divide between soup plates and flake in the salmon.',
      ]),
    ],
  }),
  meal('soup', ['lentil', 'bread', 'tomatocan', 'carrot', 'cumin'], {
    name: ['Linzensoep met tomaat en komijn', 'Lentil soup with tomato and cumin'],
    steps: [
      step(cut.aromatics, cut.carrotDice, cook.lentil),
      step(fry.aromaticsAlone, fry.cumin),
      [
        'Doe de wortel, tomatenblokjes, het water en een snuf zout erbij en laat met het deksel op de pan 15 minuten zachtjes koken. Schep de linzen erdoor en kook nog 5 minuten.',
        'Add the carrots, chopped tomatoes, water and a pinch of salt and simmer, covered, for 15 minutes. Stir in the lentils and cook for another 5 minutes.',
      ],
      [
        'Pureer de helft van de soep met een staafmixer, zodat hij romig wordt en toch beet houdt.',
        'Blend half the soup with a hand blender so that it turns creamy but keeps some bite.',
      ],
      bread,
      step(season, bowls),
    ],
  }),
  meal('soup', ['chickpea', 'bread', 'tomatocan', 'pepper', 'feta'], {
    name: ['Paprikasoep met kikkererwten en feta', 'Pepper soup with chickpeas and feta'],
    steps: [
      step(cut.aromatics, cut.pepperDice, cook.chickpea),
      fry.aromaticsAlone,
      [
        'Doe de paprika, tomatenblokjes en het water erbij en laat met het deksel op de pan 20 minuten zachtjes koken, tot de paprika heel zacht is.',
        'Add the peppers, chopped tomatoes and water and simmer, covered, for 20 minutes, until the peppers are very soft.',
      ],
      [
        'Pureer de soep glad met een staafmixer, schep de kikkererwten erdoor en warm ze 5 minuten mee.',
        'Blend the soup until smooth, stir in the chickpeas and heat for 5 minutes.',
      ],
      bread,
      step(
        [
          'Verdeel over diepe kommen en verkruimel de feta erover.',
          'Divide between deep bowls and crumble the feta over them.',
        ],
        pepper,
      ),
    ],
  }),
  meal('soup', ['whitebean', 'bread', 'kale', 'carrot', 'pesto'], {
    name: ['Toscaanse bonensoep met boerenkool', 'Tuscan bean soup with kale and pesto'],
    steps: [
      step(cut.aromatics, cut.kale, cut.carrot, cook.whitebean),
      fry.aromaticsAlone,
      [
        'Doe de boerenkool, wortel en het water erbij en laat met het deksel op de pan 20 minuten zachtjes koken, tot de kool mals is.',
        'Add the kale, carrots and water and simmer, covered, for 20 minutes, until the kale is tender.',
      ],
      [
        'Plet de helft van de bonen met een vork, schep alle bonen in de soep en warm ze 5 minuten mee.',
        'Crush half the beans with a fork, stir all the beans into the soup and heat for 5 minutes.',
      ],
      bread,
      step(
        [
          'Verdeel over diepe kommen en schep de pesto erop.',
          'Divide between deep bowls and spoon the pesto on top.',
        ],
        pepper,
      ),
    ],
  }),
  meal('soup', ['whitebean', 'kidney', 'corn', 'tomatocan', 'cumin'], {
    name: ['Mexicaanse soep met twee soorten bonen', 'Mexican two-bean soup with sweetcorn'],
    steps: [
      step(cut.aromatics, [
        'Spoel de witte bonen en kidneybonen samen af in een zeef. Laat de mais uitlekken.',
        'Rinse the white beans and kidney beans together in a sieve. Drain the sweetcorn.',
      ]),
      step(fry.aromaticsAlone, fry.cumin),
      [
        'Doe de tomatenblokjes, het water en een snuf zout erbij en laat met het deksel op de pan 15 minuten zachtjes koken.',
        'Add the chopped tomatoes, water and a pinch of salt and simmer, covered, for 15 minutes.',
      ],
      [
        'Schep de bonen erdoor en kook 5 minuten mee. Pureer een derde van de soep met een staafmixer voor een romige basis.',
        'Stir in the beans and cook for 5 minutes. Blend a third of the soup with a hand blender for a creamy base.',
      ],
      [
        'Warm de mais 2 minuten mee en breng de soep op smaak met peper en zout.',
        'Heat the sweetcorn in the soup for 2 minutes and season with salt and pepper.',
      ],
      bowls,
    ],
  }),
  meal('soup', ['tofu', 'soba', 'greenbean', 'carrot', 'peanut'], {
    name: ['Noedelsoep met tofu en pindakaas', 'Peanut noodle soup with tofu'],
    steps: [
      step(cut.aromatics, cut.greenbean, cut.carrotStrips),
      step(fry.tofu, saltIt, aside.tofu),
      fry.aromatics,
      [
        'Doe de sperziebonen, wortel, het water en een flinke snuf zout erbij en laat met het deksel op de pan 15 minuten zachtjes koken, tot de boontjes zacht zijn.',
        'Add the green beans, carrots, water and a good pinch of salt and simmer, covered, for 15 minutes, until the beans are tender.',
      ],
      meanwhile(cook.soba),
      [
        'Roer de pindakaas los met een schep hete soep en doe hem terug in de pan: de soep wordt romig en vol. Breng op smaak met peper en zout.',
        'Loosen the peanut butter with a ladle of hot soup and return it to the pan: the soup turns creamy and rich. Season with salt and pepper.',
      ],
      [
        'Verdeel de noedels over diepe kommen, schep de soep erover en leg de tofu er vlak voor het opdienen op, dan blijft hij krokant.',
        'Divide the noodles between deep bowls, ladle the soup over them and add the tofu just before serving so that it stays crisp.',
      ],
    ],
  }),
  meal('soup', ['edamame', 'potato', 'zucchini', 'spinach', 'pesto'], {
    name: ['Groene soep met edamame en pesto', 'Green soup with edamame and pesto'],
    steps: [
      step(cut.aromatics, cut.zucchini, cut.spinach, [
        'Schil de aardappelen en snijd ze in blokjes van 2 cm.',
        'Peel the potatoes and cut them into 2 cm cubes.',
      ]),
      fry.aromaticsAlone,
      [
        'Doe de aardappelen, courgette en het water erbij en laat met het deksel op de pan 15–20 minuten zachtjes koken, tot de aardappel uiteenvalt.',
        'Add the potatoes, courgette and water and simmer, covered, for 15–20 minutes, until the potato falls apart.',
      ],
      meanwhile(cook.edamame),
      [
        'Laat de spinazie 3 minuten slinken in de soep en pureer alles glad met een staafmixer. Zo kort gegaard blijft de soep heldergroen.',
        'Let the spinach wilt in the soup for 3 minutes and blend until smooth. Cooked this briefly, the soup stays bright green.',
      ],
      step(
        [
          'Verdeel over diepe kommen, strooi de edamame erin en schep de pesto erop.',
          'Divide between deep bowls, scatter in the edamame and spoon the pesto on top.',
        ],
        pepper,
      ),
    ],
  }),
  meal('soup', ['cottage', 'bread', 'pumpkin', 'apple', 'curry'], {
    name: ['Pompoensoep met appel en hüttenkäse', 'Pumpkin and apple soup with cottage cheese'],
    steps: [
      step(cut.aromatics, cut.pumpkin, cut.apple),
      step(fry.aromaticsAlone, fry.curry),
      [
        'Doe de pompoen, appel, het water en een snuf zout erbij en laat met het deksel op de pan 15–20 minuten zachtjes koken, tot de pompoen uiteenvalt.',
        'Add the pumpkin, apple, water and a pinch of salt and simmer, covered, for 15–20 minutes, until the pumpkin falls apart.',
      ],
      [
        'Pureer de soep glad met een staafmixer. Is hij te dik, doe er dan een scheutje water bij.',
        'Blend the soup until smooth. If it is too thick, add a splash of water.',
      ],
      bread,
      step(season, [
        'Verdeel over diepe kommen en schep de koele hüttenkäse er vlak voor het opdienen in.',
        'Divide between deep bowls and spoon in the cool cottage cheese just before serving.',
      ]),
    ],
  }),
];
