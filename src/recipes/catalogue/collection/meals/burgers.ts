/*
 * Defines the burger recipes, with three sentence pairs kept as constants because several burgers
 * share them. Each recipe follows the same path: prepare the vegetables or mixture, use half the
 * oil on a topping, salad or sauce, fry the burger in the rest, then toast the bread and stack it
 * in the final step. The beef, chicken and tofu burgers describe their own shaping and frying,
 * while the chickpea, lentil and white bean ones go through patties and then fryPatties. That
 * order matters, since the shared sentences speak of a mixture and of leftover oil that earlier
 * steps must have introduced.
 */
import { meal } from '../meal';
import { cook, cut, pepper, saltIt, season, step } from './sentences';

/**
 * Opens the last step of each burger, so the bread is toasted just before it is topped and has
 * little time to go soft. The sentence after it says "it" or "het" and means this bread, so toast
 * has to stay directly in front of the topping sentence in the same step. Dutch comes first and
 * English second; as const fixes that order and the length of two in the type, where a plain array
 * would widen to string[].
 */
const toast = [
  'Rooster het brood kort, zodat het stevig blijft onder de burger.',
  'Toast the bread briefly so that it stays firm under the burger.',
] as const;
/**
 * Used by the three pulse burgers, right after the step that crushes the pulses with oats and egg;
 * the Dutch "er" points back to that mixture, so another step in between would leave it without a
 * clear subject. Two per portion means that four portions give eight patties. The 10 minutes of
 * chilling are filled by the next step, which prepares the sauce, salad or courgette, so moving
 * that step ahead of this one would lengthen the recipe. The beef burger skips this sentence
 * because it forms one flat burger per portion from plain mince.
 */
const patties = [
  'Vorm er kleine burgers van, twee per portie, en laat ze 10 minuten opstijven in de koelkast; dan vallen ze niet uit elkaar.',
  'Shape the mixture into small patties, two per portion, and let them firm up in the refrigerator for 10 minutes so that they hold together.',
] as const;
/**
 * Speaks of the rest of the oil, so it fits only where an earlier step has used a stated part. In
 * the three recipes that use it, half has gone into the yoghurt sauce, the carrot salad or the
 * courgette, which leaves the other half here. The test for doneness is the set egg, because these
 * patties are bound with egg. The beef burger therefore has its own sentence, which asks for no
 * pink inside. At 5–7 minutes a side the frying takes 10–14 minutes in total.
 */
const fryPatties = [
  'Bak de burgers in de rest van de olie op middelhoog vuur 5–7 minuten per kant, tot ze een bruine korst hebben en ook het ei in het midden gestold is.',
  'Fry the patties in the rest of the oil over medium heat for 5–7 minutes a side, until they have a brown crust and the egg in the middle has set.',
] as const;

/**
 * Each recipe has bread as its second ingredient and splits the oil in two halves, so a new step
 * that needs oil has to change both amounts. Other ingredients are divided too: the lentil burger
 * puts a third of the carrots and half the feta in the patties, leaving two thirds of the carrots
 * for the salad and half the feta for the top. It adds no salt of its own because the feta brings
 * enough. Oats and egg appear in the text of the pulse burgers although they are not among the
 * five ids. Raw chicken is followed at once by washing hands, knife and board.
 */
export const burgers = [
  meal('burger', ['beef', 'bread', 'tomato', 'onion', 'cheese'], {
    name: ['Rundvleesburger met gebakken ui en kaas', 'Beef burger with fried onions and cheese'],
    steps: [
      step(cut.onion, ['Snijd de tomaten in plakken.', 'Slice the tomatoes.']),
      [
        'Bak de ui 12–15 minuten in de helft van de olie op laag vuur, tot hij zacht, bruin en zoet is.',
        'Fry the onions in half the oil over low heat for 12–15 minutes, until soft, brown and sweet.',
      ],
      [
        'Vorm van het gehakt met ruim peper een platte burger per portie en was je handen. Bak de burgers in een tweede pan in de rest van de olie 5–7 minuten per kant, tot ze gaar zijn en vanbinnen niet meer roze.',
        'Shape the mince, with plenty of pepper, into one flat burger per portion and wash your hands. Fry the burgers in a second pan in the rest of the oil for 5–7 minutes a side, until cooked through with no pink inside.',
      ],
      [
        'Strooi de kaas op de burgers, leg het deksel op de pan en laat 1 minuut smelten.',
        'Scatter the cheese over the burgers, cover the pan and let it melt for 1 minute.',
      ],
      step(toast, [
        'Beleg het met de tomaat, de burgers en de ui.',
        'Top it with the tomato, the burgers and the onions.',
      ]),
    ],
  }),
  meal('burger', ['chicken', 'bread', 'carrot', 'apple', 'yoghurt'], {
    name: ['Kipburger met wortel-appelsalade', 'Chicken burger with carrot and apple slaw'],
    steps: [
      step(cut.carrotGrated, [
        'Was de appel en rasp hem met schil om het klokhuis heen.',
        'Wash the apple and grate it, skin and all, around the core.',
      ]),
      [
        'Meng de wortel en appel met de yoghurt, de helft van de olie, peper en een snufje zout.',
        'Mix the carrots and apple with the yoghurt, half the oil, pepper and a pinch of salt.',
      ],
      step(
        [
          'Snijd de kip horizontaal in dunne lappen en was meteen je handen, het mes en de plank met heet sop. Bak ze in de rest van de olie 5–6 minuten per kant, tot ze goudbruin zijn en vanbinnen wit en gaar.',
          'Cut the chicken horizontally into thin escalopes and wash your hands, the knife and the board with hot soapy water straight away. Fry them in the rest of the oil for 5–6 minutes a side, until golden outside and white and cooked through inside.',
        ],
        saltIt,
      ),
      step(toast, [
        'Leg de kip erop en schep er flink wat salade op. Geef de rest ernaast.',
        'Lay the chicken on it and pile on plenty of slaw. Serve the rest alongside.',
      ]),
    ],
  }),
  meal('burger', ['chickpea', 'bread', 'cucumber', 'tomato', 'yoghurt'], {
    name: ['Kikkererwtenburger met yoghurtsaus', 'Chickpea burger with yoghurt sauce'],
    steps: [
      step(cook.chickpea, [
        'Plet ze grof met een vork en meng ze met de havermout, het ei, peper en een flinke snuf zout.',
        'Crush them coarsely with a fork and mix them with the oats, the egg, pepper and a good pinch of salt.',
      ]),
      patties,
      step(
        cut.cucumberSlices,
        ['Snijd de tomaten in plakken.', 'Slice the tomatoes.'],
        [
          'Roer de yoghurt los met de helft van de olie en peper.',
          'Stir the yoghurt with half the oil and pepper.',
        ],
      ),
      fryPatties,
      step(toast, [
        'Beleg het met tomaat, komkommer en de burgers en schep de yoghurtsaus erover. Leg de rest van de groente ernaast.',
        'Top it with tomato, cucumber and the patties and spoon the yoghurt sauce over. Serve the remaining vegetables alongside.',
      ]),
    ],
  }),
  meal('burger', ['lentil', 'bread', 'carrot', 'tomato', 'feta'], {
    name: ['Linzenburger met wortel en feta', 'Lentil burger with carrot and feta'],
    steps: [
      step(cook.lentil, cut.carrotGrated, [
        'Plet de linzen met een vork en meng ze met een derde van de wortel, de havermout, het ei, de helft van de feta en ruim peper.',
        'Crush the lentils with a fork and mix them with a third of the carrots, the oats, the egg, half the feta and plenty of pepper.',
      ]),
      patties,
      [
        'Snijd de tomaten in plakken. Schep de rest van de wortel om met de helft van de olie en peper tot een salade.',
        'Slice the tomatoes. Toss the rest of the carrots with half the oil and pepper to make a salad.',
      ],
      fryPatties,
      step(toast, [
        'Beleg het met tomaat, de burgers en de rest van de feta. Geef de wortelsalade erbij; de feta is zout genoeg.',
        'Top it with tomato, the patties and the rest of the feta. Serve the carrot salad alongside; the feta is salty enough.',
      ]),
    ],
  }),
  meal('burger', ['whitebean', 'bread', 'zucchini', 'tomato', 'pesto'], {
    name: ['Wittebonenburger met courgette en pesto', 'White bean burger with courgette and pesto'],
    steps: [
      step(cook.whitebean, [
        'Plet ze met een vork en meng ze met de havermout, het ei en ruim peper.',
        'Crush them with a fork and mix them with the oats, the egg and plenty of pepper.',
      ]),
      patties,
      [
        'Snijd de courgette in de lengte in dunne plakken en bak ze 3 minuten per kant in de helft van de olie. Snijd de tomaten in plakken.',
        'Cut the courgette lengthwise into thin slices and fry them in half the oil for 3 minutes a side. Slice the tomatoes.',
      ],
      fryPatties,
      step(
        toast,
        [
          'Bestrijk het met de pesto en beleg met de courgette, tomaat en burgers.',
          'Spread it with the pesto and top with the courgette, tomato and patties.',
        ],
        pepper,
      ),
    ],
  }),
  meal('burger', ['tofu', 'bread', 'mango', 'cucumber', 'lime'], {
    name: ['Tofuburger met mangosalsa', 'Tofu burger with mango and lime salsa'],
    steps: [
      step(cut.mango, cut.cucumber),
      step(
        [
          'Meng de mango en komkommer met het limoensap en de helft van de olie.',
          'Mix the mango and cucumber with the lime juice and half the oil.',
        ],
        season,
      ),
      step(
        [
          'Snijd de tofu in dikke plakken, één per portie, en druk ze droog tussen keukenpapier. Bak ze in de rest van de olie 5–6 minuten per kant, tot ze een krokante, goudbruine korst hebben.',
          'Cut the tofu into thick slices, one per portion, and press them dry between kitchen paper. Fry them in the rest of the oil for 5–6 minutes a side, until they have a crisp, golden crust.',
        ],
        saltIt,
      ),
      step(toast, [
        'Leg de tofu erop en schep de salsa erover. Geef de rest ernaast.',
        'Lay the tofu on it and spoon the salsa over. Serve the rest alongside.',
      ]),
    ],
  }),
];
