/*
 * Builds the traybake recipes, in which vegetables roast in the oven while the protein is fried
 * separately on the hob. Both meet on the tray for the last 3 minutes. The shared sentences below
 * fix the timing and the split of the oil: half goes on the tray, and otherHalf wraps the frying
 * sentence for the remainder. A recipe therefore has to keep its order: heat the oven, prepare and
 * par-boil, roast, fry, join, serve.
 */
import { meal } from '../meal';
import {
  cook,
  cut,
  fry,
  goOn,
  otherHalf,
  pepper,
  plates,
  saltIt,
  sauce,
  season,
  step,
} from './sentences';

/**
 * Opens every recipe, because the oven needs the whole cutting and par-boiling time to heat up.
 * The later sentences speak of "the tray" and rely on this one having introduced it.
 */
const hotTray = [
  'Verwarm de oven voor op 200 °C (boven- en onderwarmte) en leg bakpapier op een bakplaat.',
  'Preheat the oven to 200°C (conventional heat) and line a baking tray with baking paper.',
] as const;
/**
 * Potatoes need a head start, as 20–25 minutes of roasting is shared with quicker vegetables. The
 * salmon recipe has its own version, because there the green beans boil in the same pan for the
 * same 8 minutes. Keep the cube size and times of the two alike.
 */
const potatoFirst = [
  'Schil de aardappelen, snijd ze in blokjes van 2 cm en kook ze 8 minuten voor. Giet ze af en schud ze op: de ruwe randjes worden straks knapperig.',
  'Peel the potatoes, cut them into 2 cm cubes and par-boil them for 8 minutes. Drain them and shake the pan: the rough edges will turn crisp.',
] as const;
/**
 * Sweet potato softens sooner than potato, hence 6 minutes and not 8, and no shaking, which would
 * break the cubes. Steam drying matters because wet cubes would steam on the tray and stay pale.
 */
const sweetpotatoFirst = [
  'Schil de zoete aardappel, snijd hem in blokjes van 2 cm en kook ze 6 minuten voor. Giet ze af en laat ze uitdampen.',
  'Peel the sweet potato, cut it into 2 cm cubes and par-boil them for 6 minutes. Drain them and let them steam dry.',
] as const;
/**
 * Fits only recipes where everything goes on the tray at the same moment. The two chickpea recipes
 * write their own text, since the chickpeas join for the last 8 minutes, which is 12 to 17 minutes
 * after the start. "Half the oil" is a promise to the frying step that follows, so changing the
 * share here also means changing the otherHalf calls.
 */
const roast = [
  'Schep alles op de bakplaat om met de helft van de olie en peper en spreid het in één laag uit. Rooster 20–25 minuten en schep halverwege om, tot de randjes donkerbruin zijn.',
  'Toss everything on the tray with half the oil and pepper and spread it in a single layer. Roast for 20–25 minutes, turning halfway, until the edges are dark brown.',
] as const;
/**
 * Has to come after the frying step, as 3 minutes only reheats the chicken and lets it take up
 * flavour from the tray. With 20–25 minutes of roasting, the frying should be done by minute 17 to
 * 22.
 */
const chickenJoins = [
  'Leg de kip de laatste 3 minuten op de bakplaat.',
  'Lay the chicken on the tray for the last 3 minutes.',
] as const;
/**
 * Covers both salmon and cod by saying "the fish". The short time keeps fish that is already fried
 * from drying out.
 */
const fishJoins = [
  'Leg de vis de laatste 3 minuten op de bakplaat.',
  'Lay the fish on the tray for the last 3 minutes.',
] as const;
/**
 * Same moment as for chicken and fish, kept as a separate pair because the noun differs in both
 * languages. In the bulgur recipe it must precede folding in the bulgur, which happens on the hot
 * tray after roasting.
 */
const tofuJoins = [
  'Leg de tofu de laatste 3 minuten op de bakplaat.',
  'Lay the tofu on the tray for the last 3 minutes.',
] as const;

/**
 * Each roasting step ends with goOn, and the steps after it up to the joining sentence take place
 * while the tray is in the oven; that is why sauces and bulgur are made there. Chickpeas are
 * patted dry first, since moisture would keep them from turning crisp. The recipes with pesto and
 * feta leave out saltIt and end on pepper, as those two are salty already. The yoghurt, tahini and
 * hummus recipes do salt the protein but have no season sentence at the end. Note that the
 * imported pepper is a seasoning sentence, while the key 'pepper' is the vegetable.
 */
export const trays = [
  meal('tray', ['chicken', 'potato', 'carrot', 'onion', 'rosemary'], {
    name: ['Geroosterde kip met wortel en rozemarijn', 'Roast potatoes and carrots with chicken'],
    steps: [
      hotTray,
      step(cut.onion, cut.carrot),
      potatoFirst,
      ['Wrijf de rozemarijn fijn boven de groente.', 'Crumble the rosemary over the vegetables.'],
      step(roast, goOn),
      step(otherHalf(fry.chicken), saltIt),
      step(chickenJoins, season, plates),
    ],
  }),
  meal('tray', ['chicken', 'sweetpotato', 'broccoli', 'pepper', 'yoghurt'], {
    name: ['Kip en broccoli van de bakplaat', 'Traybake chicken with broccoli and yoghurt'],
    steps: [
      hotTray,
      step(cut.broccoli, cut.pepper),
      sweetpotatoFirst,
      step(roast, goOn),
      step(otherHalf(fry.chicken), saltIt),
      sauce.yoghurt,
      step(chickenJoins, [
        'Verdeel over de borden en schep de koele yoghurt ernaast.',
        'Divide between the plates and spoon the cool yoghurt alongside.',
      ]),
    ],
  }),
  meal('tray', ['chicken', 'chickpea', 'zucchini', 'pepper', 'lemon'], {
    name: ['Citroenkip met geroosterde kikkererwten', 'Lemon chicken with roasted chickpeas'],
    steps: [
      hotTray,
      step(cut.zucchini, cut.pepper),
      step(cook.chickpea, [
        'Dep ze droog met een schone theedoek, dan worden ze knapperig.',
        'Pat them dry with a clean tea towel so that they turn crisp.',
      ]),
      step(
        [
          'Schep de courgette en paprika op de bakplaat om met de helft van de olie en peper. Rooster 20–25 minuten en doe de kikkererwten er de laatste 8 minuten bij.',
          'Toss the courgette and pepper on the tray with half the oil and pepper. Roast for 20–25 minutes and add the chickpeas for the last 8 minutes.',
        ],
        goOn,
      ),
      step(otherHalf(fry.chicken), saltIt),
      chickenJoins,
      step(
        [
          'Sprenkel het citroensap over de hete bakplaat en schep om.',
          'Sprinkle the lemon juice over the hot tray and toss.',
        ],
        season,
        plates,
      ),
    ],
  }),
  meal('tray', ['salmon', 'potato', 'greenbean', 'tomato', 'pesto'], {
    name: ['Zalm met geroosterde groente en pesto', 'Salmon with roasted vegetables and pesto'],
    steps: [
      hotTray,
      step(cut.greenbean, cut.tomato),
      [
        'Schil de aardappelen, snijd ze in blokjes van 2 cm en kook ze 8 minuten voor, samen met de sperziebonen. Giet af en laat uitdampen.',
        'Peel the potatoes, cut them into 2 cm cubes and par-boil them for 8 minutes together with the green beans. Drain and let them steam dry.',
      ],
      step(roast, goOn),
      otherHalf(fry.salmon),
      fishJoins,
      step(
        [
          'Verdeel over de borden en schep de pesto over de zalm.',
          'Divide between the plates and spoon the pesto over the salmon.',
        ],
        pepper,
      ),
    ],
  }),
  meal('tray', ['cod', 'sweetpotato', 'zucchini', 'onion', 'lemon'], {
    name: ['Kabeljauw met geroosterde courgette', 'Cod with roasted courgette and sweet potato'],
    steps: [
      hotTray,
      step(cut.onion, cut.zucchini),
      sweetpotatoFirst,
      step(roast, goOn),
      step(otherHalf(fry.cod), saltIt),
      fishJoins,
      step(
        [
          'Sprenkel het citroensap over de vis en de groente.',
          'Sprinkle the lemon juice over the fish and the vegetables.',
        ],
        season,
        plates,
      ),
    ],
  }),
  meal('tray', ['tofu', 'sweetpotato', 'cauliflower', 'pepper', 'tahini'], {
    name: ['Geroosterde bloemkool met tofu en tahin', 'Roasted cauliflower with tofu and tahini'],
    steps: [
      hotTray,
      step(cut.cauliflower, cut.pepper),
      sweetpotatoFirst,
      step(roast, goOn),
      step(otherHalf(fry.tofu), saltIt),
      sauce.tahini,
      tofuJoins,
      [
        'Verdeel over de borden en schenk de tahinsaus eroverheen.',
        'Divide between the plates and pour the tahini sauce over them.',
      ],
    ],
  }),
  meal('tray', ['tofu', 'bulgur', 'pumpkin', 'onion', 'feta'], {
    name: ['Geroosterde pompoen met bulgur en feta', 'Roasted pumpkin with bulgur, tofu and feta'],
    steps: [
      hotTray,
      step(cut.onion, cut.pumpkin),
      step(roast, goOn),
      cook.bulgur,
      otherHalf(fry.tofu),
      tofuJoins,
      [
        'Schep de bulgur op de hete bakplaat door de groente, zodat hij het bruine aanbaksel opneemt.',
        'Fold the bulgur into the vegetables on the hot tray so that it picks up the brown bits.',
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
  meal('tray', ['tofu', 'chickpea', 'broccoli', 'tomato', 'hummus'], {
    name: ['Geroosterde broccoli met tofu en hummus', 'Roasted broccoli with tofu and hummus'],
    steps: [
      hotTray,
      step(cut.broccoli, cut.tomato),
      step(cook.chickpea, [
        'Dep ze droog met een schone theedoek, dan worden ze knapperig.',
        'Pat them dry with a clean tea towel so that they turn crisp.',
      ]),
      step(
        [
          'Schep de broccoli en tomaten op de bakplaat om met de helft van de olie en peper. Rooster 20–25 minuten en doe de kikkererwten er de laatste 8 minuten bij.',
          'Toss the broccoli and tomatoes on the tray with half the oil and pepper. Roast for 20–25 minutes and add the chickpeas for the last 8 minutes.',
        ],
        goOn,
      ),
      step(otherHalf(fry.tofu), saltIt),
      tofuJoins,
      [
        'Strijk de hummus uit over de borden en schep alles van de bakplaat erop.',
        'Spread the hummus over the plates and pile everything from the tray on top.',
      ],
    ],
  }),
];
