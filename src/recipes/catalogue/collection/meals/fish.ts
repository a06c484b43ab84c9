/*
 * Builds the fish dinners as plain data: a meal call takes a kind, five ingredient ids, a Dutch
 * and English name, and the cooking steps in order. The ids run from the fish through the filling
 * base and two vegetables to the flavouring. A step is one [Dutch, English] pair or a step call
 * holding several, many of them shared sentences from ./sentences. The sentences lean on what came
 * before: "the rest of the oil" or "the rest of the basil" holds only if an earlier one used the
 * first part. Moving or swapping a sentence therefore means recounting the portions.
 */
import { meal } from '../meal';
import { cook, cut, fry, goOn, otherHalf, pepper, saltIt, season, step } from './sentences';

/** Where the vegetables started first and took the first half of the oil. */
const codInSecondPan = [
  'Voel of er nog graatjes in de kabeljauw zitten en dep hem goed droog. Bak hem in een tweede pan in de rest van de olie 8–12 minuten op middelhoog vuur en keer hem één keer. De vis is gaar als hij dof is en in vlokken uit elkaar valt.',
  'Check the cod for small bones and pat it thoroughly dry. Fry it in a second pan in the rest of the oil over medium heat for 8–12 minutes, turning it once. The fish is done when it is opaque and flakes apart.',
] as const;

/**
 * Oil goes in two halves. Usually a fry sentence for the fish comes first and the second pan gets
 * the rest; the yoghurt sauce takes its half earlier, so fry.salmon is wrapped in otherHalf there.
 * Boiling times count back from the end: with potatoes at 12–15 minutes, carrots for the last 10
 * go in after 2–5 minutes and broccoli for the last 4 after 8–11. The pesto cod has neither saltIt
 * nor season, just pepper, because pesto is salty already. The pasta dish needs spoonfuls of
 * cooking water after draining, so some must be kept back.
 */
export const fishDishes = [
  meal('fish', ['salmon', 'potato', 'broccoli', 'carrot', 'greek'], {
    name: ['Zalm met broccoli en yoghurtsaus', 'Salmon with broccoli and yoghurt sauce'],
    steps: [
      step(cut.broccoli, cut.carrot),
      [
        'Schil de aardappelen, snijd ze in blokjes van 2 cm en kook ze 12–15 minuten. Doe de wortel er de laatste 10 minuten bij en de broccoli de laatste 4. Giet alles af en laat uitdampen.',
        'Peel the potatoes, cut them into 2 cm cubes and boil them for 12–15 minutes. Add the carrots for the last 10 minutes and the broccoli for the last 4. Drain everything and let it steam dry.',
      ],
      [
        'Roer de yoghurt los met de helft van de olie, ruim peper en een snufje zout.',
        'Stir the yoghurt with half the oil, plenty of pepper and a pinch of salt.',
      ],
      step(otherHalf(fry.salmon), saltIt),
      [
        'Verdeel de groente over de borden, leg de zalm erop en geef de koele saus erbij.',
        'Divide the vegetables between the plates, lay the salmon on top and serve the cool sauce alongside.',
      ],
    ],
  }),
  meal('fish', ['cod', 'potato', 'greenbean', 'tomato', 'basil'], {
    name: ['Kabeljauw met boontjes en basilicum', 'Cod with green beans, tomato and basil'],
    steps: [
      step(cut.greenbean, cut.tomatoDice),
      [
        'Was de aardappelen en snijd ze met schil in blokjes van 2 cm. Kook ze 12–15 minuten en laat de sperziebonen de laatste 8 minuten meekoken. Giet alles af en laat uitdampen.',
        'Wash the potatoes and cut them, unpeeled, into 2 cm cubes. Boil them for 12–15 minutes and add the green beans for the last 8 minutes. Drain everything and let it steam dry.',
      ],
      step(fry.cod, saltIt),
      [
        'Bak in een tweede pan de tomaten 3–4 minuten in de rest van de olie, tot ze sap loslaten. Scheur de helft van de basilicum erdoor en breng op smaak met peper en zout.',
        'In a second pan cook the tomatoes in the rest of the oil for 3–4 minutes, until they release their juice. Tear in half the basil and season with salt and pepper.',
      ],
      [
        'Verdeel de aardappelen en boontjes over de borden, leg de kabeljauw erop en schep de tomaten erover. Maak af met de rest van de basilicum.',
        'Divide the potatoes and beans between the plates, lay the cod on top and spoon the tomatoes over it. Finish with the rest of the basil.',
      ],
    ],
  }),
  meal('fish', ['cod', 'lentil', 'carrot', 'onion', 'lemon'], {
    name: ['Kabeljauw op linzen met citroen', 'Cod on lentils with carrot and lemon'],
    steps: [
      step(cut.onion, cut.carrotDice, cook.lentil),
      [
        'Bak de ui en wortel 5 minuten in de helft van de olie. Doe er een scheutje water bij, leg het deksel op de pan en gaar 8–10 minuten, tot de wortel zacht is.',
        'Fry the onion and carrots in half the oil for 5 minutes. Add a splash of water, cover and cook for 8–10 minutes, until the carrots are soft.',
      ],
      step(codInSecondPan, saltIt),
      [
        'Schep de linzen door de groente en warm ze 5 minuten mee. Draai het vuur uit, roer het citroensap erdoor en breng op smaak met peper en zout.',
        'Stir the lentils into the vegetables and heat for 5 minutes. Turn off the heat, stir in the lemon juice and season with salt and pepper.',
      ],
      [
        'Verdeel de linzen over de borden en leg de kabeljauw erop.',
        'Divide the lentils between the plates and lay the cod on top.',
      ],
    ],
  }),
  meal('fish', ['salmon', 'couscous', 'zucchini', 'pepper', 'lemon'], {
    name: ['Zalm met courgette en citroencouscous', 'Salmon with courgette and lemon couscous'],
    steps: [
      step(cut.pepper, cut.zucchini),
      cook.couscous,
      step(fry.salmon, saltIt),
      [
        'Bak in een tweede pan de paprika 4 minuten in de rest van de olie op vrij hoog vuur. Doe de courgette erbij en bak nog 6 minuten, tot alles bruine randjes heeft.',
        'In a second pan fry the pepper in the rest of the oil over fairly high heat for 4 minutes. Add the courgette and fry for another 6 minutes, until everything has brown edges.',
      ],
      step(
        [
          'Schep het citroensap door de couscous en meng de groente erdoor.',
          'Stir the lemon juice into the couscous and fold in the vegetables.',
        ],
        season,
      ),
      [
        'Verdeel over de borden en leg de zalm erop.',
        'Divide between the plates and lay the salmon on top.',
      ],
    ],
  }),
  meal('fish', ['salmon', 'rice', 'spinach', 'cucumber', 'sesame'], {
    name: ['Zalm met sesamspinazie en rijst', 'Salmon with sesame spinach and rice'],
    steps: [
      cook.rice,
      step(cut.spinach, cut.cucumberSlices, [
        'Bestrooi de komkommer met een snufje zout.',
        'Sprinkle the cucumber with a pinch of salt.',
      ]),
      fry.sesame,
      step(fry.salmon, saltIt),
      [
        'Laat in een tweede pan de spinazie 2–3 minuten slinken in de rest van de olie. Druk het vocht eruit en schep de helft van het sesamzaad erdoor.',
        'In a second pan let the spinach wilt in the rest of the oil for 2–3 minutes. Press out the liquid and toss with half the sesame seeds.',
      ],
      [
        'Verdeel de rijst over de borden, leg de spinazie, komkommer en zalm erbij en strooi de rest van het sesamzaad over de vis.',
        'Divide the rice between the plates, add the spinach, cucumber and salmon and scatter the remaining sesame seeds over the fish.',
      ],
    ],
  }),
  meal('fish', ['cod', 'whitebean', 'pepper', 'spinach', 'pesto'], {
    name: ['Kabeljauw met witte bonen en pesto', 'Cod with white beans, spinach and pesto'],
    steps: [
      step(cut.pepper, cut.spinach, cook.whitebean),
      [
        'Bak de paprika 8 minuten in de helft van de olie, tot hij zacht is.',
        'Fry the pepper in half the oil for 8 minutes, until soft.',
      ],
      codInSecondPan,
      [
        'Schep de bonen en de spinazie bij de paprika en warm ze 5 minuten mee, tot het blad is geslonken.',
        'Add the beans and spinach to the pepper and heat for 5 minutes, until the leaves have wilted.',
      ],
      step(
        [
          'Verdeel over de borden, leg de kabeljauw erop en schep de pesto over de vis.',
          'Divide between the plates, lay the cod on top and spoon the pesto over the fish.',
        ],
        pepper,
      ),
    ],
  }),
  meal('fish', ['salmon', 'pasta', 'zucchini', 'peas', 'lemon'], {
    name: ['Gebakken zalm met citroenpasta', 'Pan-fried salmon with lemon pasta'],
    steps: [
      cut.zucchini,
      step(cook.pasta, goOn),
      step(fry.salmon, saltIt),
      [
        'Bak in een tweede pan de courgette 6–8 minuten in de rest van de olie. Doe de doperwten er de laatste 4 minuten bij.',
        'In a second pan fry the courgette in the rest of the oil for 6–8 minutes. Add the peas for the last 4 minutes.',
      ],
      step(
        [
          'Schep de pasta erdoor met een paar lepels kookvocht. Draai het vuur uit en roer het citroensap erdoor.',
          'Toss in the pasta with a few spoonfuls of cooking water. Turn off the heat and stir in the lemon juice.',
        ],
        season,
      ),
      [
        'Verdeel over de borden en leg op elk een heel stuk zalm.',
        'Divide between the plates and lay a whole piece of salmon on each.',
      ],
    ],
  }),
  meal('fish', ['cod', 'chickpea', 'cauliflower', 'tomato', 'curry'], {
    name: ['Kabeljauw met kerriebloemkool', 'Cod with curried cauliflower and chickpeas'],
    steps: [
      step(cut.cauliflower, cut.tomatoDice, cook.chickpea),
      [
        'Bak de bloemkool 5 minuten in de helft van de olie, tot hij bruine plekken krijgt. Doe er een scheutje water bij, leg het deksel op de pan en gaar 5 minuten.',
        'Fry the cauliflower in half the oil for 5 minutes, until it takes on brown patches. Add a splash of water, cover and cook for 5 minutes.',
      ],
      step(
        fry.curry,
        [
          'Schep de kikkererwten en tomaten erdoor en warm ze 5 minuten mee.',
          'Stir in the chickpeas and tomatoes and heat for 5 minutes.',
        ],
        season,
      ),
      step(codInSecondPan, saltIt),
      [
        'Verdeel de groente over de borden en leg de kabeljauw erop.',
        'Divide the vegetables between the plates and lay the cod on top.',
      ],
    ],
  }),
];
