/*
 * Builds the frittata recipes from a fixed frame of shared sentences with a different filling in
 * the middle. The oven and dish come first, then the potatoes and the other fillings, then the
 * eggs, and finally pouring, baking and cutting. The local constants hold the sentences of that
 * frame, while cutting, boiling and frying come mostly from ./sentences. Eggs are beaten in each
 * dish although only the first names 'egg' among its five ids, so the ids are not a full list of
 * what the steps use.
 */
import { meal } from '../meal';
import { cook, cut, fry, goOn, saltIt, step } from './sentences';

/**
 * Comes first in each dish so that the oven is hot by the time the egg is poured. The as const
 * keeps this a fixed pair, Dutch first and English second; without it the type would widen to
 * string[] and lose both the length and the positions. The same holds for the other sentence
 * constants here.
 */
const oven180 = [
  'Verwarm de oven voor op 180 °C (boven- en onderwarmte) en bekleed een kleine ovenschaal met bakpapier.',
  'Preheat the oven to 180°C (conventional heat) and line a small ovenproof dish with baking paper.',
] as const;
/**
 * The salted version, for dishes with none of the ids 'cheese', 'feta' or 'pesto': here the
 * chicken, salmon and tuna ones. When a flavouring changes to or from one of those three, the
 * choice between this and beatPlain has to change with it, or the dish gets salt twice or hardly
 * at all.
 */
const beat = [
  'Klop de eieren los met ruim peper en een flinke snuf zout.',
  'Beat the eggs with plenty of pepper and a good pinch of salt.',
] as const;
/** Where the cheese or pesto brings the salt. */
const beatPlain = [
  'Klop de eieren los met ruim peper.',
  'Beat the eggs with plenty of pepper.',
] as const;
/**
 * "Everything" means the fillings prepared so far, so they must be finished before this sentence.
 * It ends with pressing flat, which is why toppings such as cheese, tomato slices, feta, ricotta
 * and the salmon flakes follow it: placed earlier, they would be pressed into the egg or covered
 * by it.
 */
const pour = [
  'Schep alles in de schaal, schenk het ei erover en druk het geheel plat, zodat het ei overal tussen loopt.',
  'Tip everything into the dish, pour the egg over and press it flat so that the egg runs in everywhere.',
] as const;
/**
 * Gives a visible test beside the time, because the middle sets last. It has to follow any topping
 * sentence that goes into the oven, and wedges comes after it.
 */
const bake = [
  'Bak 20–25 minuten, tot het ei ook in het midden gestold is en niet meer schommelt.',
  'Bake for 20–25 minutes, until the egg has set in the middle too and no longer wobbles.',
] as const;
/**
 * The rest lets the egg firm up before cutting. With the 20–25 minutes of baking it makes 25–30
 * minutes between the oven and the plate. The pesto of the bean frittata is added after this
 * sentence, so it goes on unbaked.
 */
const wedges = [
  'Laat 5 minuten rusten, snijd in punten en verdeel over de borden.',
  'Leave to rest for 5 minutes, cut into wedges and divide between the plates.',
] as const;

/**
 * Wet fillings lose their water before they meet the egg: spinach is pressed out, courgette fried
 * until dry, potatoes steamed dry. The crushing sentence says just "half" without naming the
 * pulse, so it must directly follow cook.lentil or cook.whitebean. Where chicken or salmon is
 * fried first, the vegetables get the rest of the oil; the other dishes give the vegetables all of
 * it. Mind the ids in the chicken dish: 'pepper' is the vegetable, called "paprika" in the Dutch
 * text, while 'paprika' is the spice that fry.paprika handles.
 */
export const frittatas = [
  meal('frittata', ['egg', 'potato', 'spinach', 'onion', 'cheese'], {
    name: ['Frittata met spinazie, ui en kaas', 'Spinach and onion frittata with cheese'],
    steps: [
      step(oven180, cut.onion, cut.spinach),
      step(cook.potato, goOn),
      [
        'Bak de ui 8 minuten in de olie, tot hij goudbruin is. Schep de spinazie erbij, laat hem 2–3 minuten slinken en druk het vocht eruit.',
        'Fry the onion in the oil for 8 minutes, until golden brown. Add the spinach, let it wilt for 2–3 minutes and press out the liquid.',
      ],
      step(beatPlain, [
        'Roer de helft van de kaas erdoor; die brengt het zout mee.',
        'Stir in half the cheese; it brings the salt.',
      ]),
      step(pour, ['Strooi de rest van de kaas erover.', 'Scatter the rest of the cheese on top.']),
      bake,
      wedges,
    ],
  }),
  meal('frittata', ['lentil', 'potato', 'zucchini', 'tomato', 'feta'], {
    name: ['Frittata met linzen, courgette en feta', 'Lentil and courgette frittata with feta'],
    steps: [
      step(oven180, cut.zucchini, ['Snijd de tomaten in plakken.', 'Slice the tomatoes.']),
      step(cook.potato, goOn),
      [
        'Bak de courgette 6–8 minuten in de olie op vrij hoog vuur, tot hij bruin is en het vocht weg.',
        'Fry the courgette in the oil over fairly high heat for 6–8 minutes, until brown and dry.',
      ],
      step(
        cook.lentil,
        ['Plet de helft, dat bindt.', 'Crush half of them: that binds the frittata.'],
        beatPlain,
      ),
      step(pour, [
        'Leg de tomaat erop en verkruimel de feta erover; die is zout genoeg.',
        'Lay the tomato on top and crumble the feta over it; that is salty enough.',
      ]),
      bake,
      wedges,
    ],
  }),
  meal('frittata', ['whitebean', 'potato', 'broccoli', 'pepper', 'pesto'], {
    name: ['Frittata met broccoli, bonen en pesto', 'Broccoli and white bean frittata with pesto'],
    steps: [
      step(oven180, cut.broccoli, cut.pepperDice),
      step(
        [
          'Schil de aardappelen, snijd ze in blokjes van 2 cm en kook ze 12–15 minuten. Doe de broccoli er de laatste 4 minuten bij. Giet alles af en laat uitdampen.',
          'Peel the potatoes, cut them into 2 cm cubes and boil them for 12–15 minutes. Add the broccoli for the last 4 minutes. Drain everything and let it steam dry.',
        ],
        goOn,
      ),
      [
        'Bak de paprika 6–8 minuten in de olie, tot hij zacht is.',
        'Fry the pepper in the oil for 6–8 minutes, until soft.',
      ],
      step(
        cook.whitebean,
        ['Plet de helft, dat bindt.', 'Crush half of them: that binds the frittata.'],
        beatPlain,
      ),
      pour,
      bake,
      step(wedges, ['Schep de pesto erop.', 'Spoon the pesto on top.']),
    ],
  }),
  meal('frittata', ['chicken', 'potato', 'corn', 'pepper', 'paprika'], {
    name: ['Frittata met kip, mais en paprika', 'Chicken frittata with corn and peppers'],
    steps: [
      step(oven180, cut.pepperDice, ['Laat de mais uitlekken.', 'Drain the sweetcorn.']),
      step(cook.potato, goOn),
      step(fry.chicken, saltIt),
      step(
        [
          'Doe de paprika en de rest van de olie erbij en bak 5 minuten mee.',
          'Add the pepper and the rest of the oil and fry for 5 minutes.',
        ],
        fry.paprika,
        ['Schep de mais erdoor.', 'Stir in the sweetcorn.'],
      ),
      step(beat, pour),
      bake,
      wedges,
    ],
  }),
  meal('frittata', ['salmon', 'potato', 'peas', 'zucchini', 'ricotta'], {
    name: ['Frittata met zalm, doperwten en ricotta', 'Salmon and pea frittata with ricotta'],
    steps: [
      step(oven180, cut.zucchini),
      step(cook.potato, goOn),
      fry.salmon,
      [
        'Bak in een tweede pan de courgette 6–8 minuten in de rest van de olie. Doe de doperwten er de laatste 4 minuten bij.',
        'In a second pan fry the courgette in the rest of the oil for 6–8 minutes. Add the peas for the last 4 minutes.',
      ],
      step(beat, pour, [
        'Steek de zalm er in vlokken tussen en leg de ricotta er in toefjes op.',
        'Tuck in the salmon in flakes and dot the top with the ricotta.',
      ]),
      bake,
      wedges,
    ],
  }),
  meal('frittata', ['tuna', 'potato', 'pepper', 'onion', 'oregano'], {
    name: ['Spaanse frittata met tonijn en paprika', 'Spanish frittata with tuna and peppers'],
    steps: [
      step(oven180, cut.onion, cut.pepper),
      step(cook.potato, goOn),
      [
        'Bak de ui en paprika 10 minuten in de olie op middelhoog vuur, tot ze zacht en zoet zijn. Wrijf de oregano erboven fijn.',
        'Fry the onion and pepper in the oil over medium heat for 10 minutes, until soft and sweet. Crumble in the oregano.',
      ],
      step(cook.tuna, beat),
      pour,
      bake,
      wedges,
    ],
  }),
];
