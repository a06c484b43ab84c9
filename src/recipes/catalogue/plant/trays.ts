/*
 * Builds the oven tray dinners, six recipes in which vegetables roast on a single baking tray
 * while the other components are made. Each starts with preheat, cuts the vegetables together with
 * the shared wedges sentence, and then roasts, either through the shared roast sentence or through
 * a pair written for that recipe. The steps that follow the roasting mostly run during the oven
 * time, not after it, so list order is the order of starting a job rather than of finishing one.
 * Quick-heating foods join the tray late, and the last step divides everything between the plates.
 */
import { cook, cut, season, step } from '../collection/meals/sentences';
import { dinner } from './dinner';
import { preheat, roast, startRice, wedges } from './sentences';

/**
 * Late additions are counted back from the end of roasting. With 20–25 minutes in the oven, pulses
 * for "the last 8 minutes" go in after 12–17, the apple for the last 12 after 8–13, and the tofu
 * for the last 3 after 17–22, which leaves time for its 8–10 minutes of frying first. A changed
 * roasting time shifts all of these. Four recipes write their own roasting sentence because the
 * shared one can't carry their differences, such as the tofu tray, which uses half its oil (7.5 of
 * 15) on the vegetables and keeps the rest for frying.
 */
export const trays = [
  dinner('tray', {
    name: [
      'Geroosterde bloemkool met kikkererwten en tahin',
      'Roasted cauliflower with chickpeas and tahini',
    ],
    ingredients: {
      chickpea: 300,
      bulgur: 120,
      cauliflower: 250,
      carrot: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      tahini: 25,
      lemon: 15,
      water: 40,
    },
    steps: [
      preheat,
      step(
        [
          'Verdeel de bloemkool in roosjes van 3 cm. Schil de wortel en snijd hem in schuine plakken van een halve centimeter, dan is hij tegelijk met de bloemkool gaar.',
          'Cut the cauliflower into 3 cm florets. Peel the carrot and cut it into diagonal slices half a centimetre thick, so that it is done at the same time as the cauliflower.',
        ],
        wedges,
      ),
      roast,
      cook.bulgur,
      [
        'Spoel de kikkererwten af, dep ze droog en rooster ze de laatste 8 minuten op de bakplaat mee.',
        'Rinse the chickpeas, pat them dry and let them roast on the tray for the last 8 minutes.',
      ],
      [
        'Roer de tahin met het citroensap en lepel voor lepel het water tot een dunne saus. Hij wordt eerst dik en daarna vanzelf glad.',
        'Stir the tahini with the lemon juice and, spoon by spoon, the water into a thin sauce. It thickens first and then turns smooth.',
      ],
      [
        'Verdeel de bulgur over de borden, schep de groenten en kikkererwten erop en druppel de tahinsaus erover.',
        'Divide the bulgur between the plates, spoon the vegetables and chickpeas on top and drizzle with the tahini sauce.',
      ],
    ],
  }),
  dinner('tray', {
    name: [
      'Geroosterde broccoli met witte bonen en amandelen',
      'Roasted broccoli with white beans and almonds',
    ],
    ingredients: {
      whitebean: 300,
      potato: 400,
      broccoli: 250,
      pepper: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      almond: 25,
    },
    steps: [
      preheat,
      [
        'Schil de aardappelen, snijd ze in blokjes van 2 cm en kook ze 8 minuten. Giet ze af en schud ze op: ruwe randjes worden knapperig.',
        'Peel the potatoes, cut them into 2 cm cubes and boil them for 8 minutes. Drain and shake them up: rough edges turn crisp.',
      ],
      step(cut.broccoli, cut.pepper, wedges),
      [
        'Schep de aardappelen, broccoli, paprika, ui en knoflook op de bakplaat om met de olie, peper en een snufje zout. Rooster alles 20–25 minuten en keer het halverwege. Ga intussen verder met de volgende stap.',
        'Toss the potatoes, broccoli, pepper, onion and garlic on the tray with the oil, pepper and a pinch of salt. Roast everything for 20–25 minutes, turning halfway. Carry on with the next step meanwhile.',
      ],
      [
        'Spoel de witte bonen af, dep ze droog en rooster ze de laatste 8 minuten mee.',
        'Rinse the white beans, pat them dry and add them to the tray for the last 8 minutes.',
      ],
      [
        'Hak de amandelen grof en rooster ze 2–3 minuten in een droge pan, tot ze geuren.',
        'Chop the almonds roughly and toast them in a dry pan for 2–3 minutes, until fragrant.',
      ],
      [
        'Verdeel alles over de borden en strooi de amandelen erover.',
        'Divide everything between the plates and scatter over the almonds.',
      ],
    ],
  }),
  dinner('tray', {
    name: [
      'Geroosterde pompoen met tofu en sesamzaad',
      'Roasted pumpkin with tofu and sesame seeds',
    ],
    ingredients: {
      tofu: 300,
      rice: 120,
      pumpkin: 250,
      greenbean: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      sesame: 12,
    },
    steps: [
      step(preheat, startRice),
      step(cut.pumpkin, wedges, [
        'Maak de sperziebonen schoon, kook ze 5 minuten en giet ze goed af.',
        'Trim the green beans, boil them for 5 minutes and drain them well.',
      ]),
      [
        'Schep de pompoen, boontjes, ui en knoflook op de bakplaat om met de helft van de olie, peper en een snufje zout. Rooster ze 20–25 minuten en keer ze halverwege. Ga intussen verder met de volgende stap.',
        'Toss the pumpkin, beans, onion and garlic on the tray with half the oil, pepper and a pinch of salt. Roast for 20–25 minutes, turning halfway. Carry on with the next step meanwhile.',
      ],
      [
        'Dep de tofu droog, snijd hem in blokjes van 2 cm en bak ze in de rest van de olie 8–10 minuten rondom goudbruin. Bestrooi ze met een snufje zout.',
        'Pat the tofu dry, cut it into 2 cm cubes and fry them in the rest of the oil for 8–10 minutes, until golden all over. Sprinkle with a pinch of salt.',
      ],
      [
        'Rooster het sesamzaad 1–2 minuten in een droge pan, tot het begint te springen.',
        'Toast the sesame seeds in a dry pan for 1–2 minutes, until they start to jump.',
      ],
      [
        'Leg de tofu de laatste 3 minuten op de bakplaat, zodat alles even heet is.',
        'Put the tofu on the tray for the last 3 minutes, so that everything is equally hot.',
      ],
      [
        'Verdeel de rijst over de borden, schep de groenten en tofu erop en strooi het sesamzaad erover.',
        'Divide the rice between the plates, top with the vegetables and tofu and scatter over the sesame seeds.',
      ],
    ],
  }),
  dinner('tray', {
    name: [
      'Geroosterde paprika met kikkererwten en rozemarijn',
      'Roasted peppers with chickpeas and rosemary',
    ],
    ingredients: {
      chickpea: 300,
      sweetpotato: 400,
      pepper: 250,
      zucchini: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      rosemary: 2,
    },
    steps: [
      preheat,
      [
        'Schil de zoete aardappel, snijd hem in blokjes van 2 cm en kook ze 6 minuten. Giet ze af en laat ze uitdampen.',
        'Peel the sweet potato, cut it into 2 cm cubes and boil them for 6 minutes. Drain them and let them steam dry.',
      ],
      step(
        [
          'Snijd de paprika in brede repen en de courgette in dikke halve plakken.',
          'Cut the pepper into wide strips and the courgette into thick half slices.',
        ],
        wedges,
      ),
      [
        'Schep de groenten en zoete aardappel op de bakplaat om met de olie, de fijngewreven rozemarijn, peper en een snufje zout. Rooster ze 20–25 minuten en keer ze halverwege. Ga intussen verder met de volgende stap.',
        'Toss the vegetables and sweet potato on the tray with the oil, the crumbled rosemary, pepper and a pinch of salt. Roast for 20–25 minutes, turning halfway. Carry on with the next step meanwhile.',
      ],
      [
        'Spoel de kikkererwten af, dep ze droog en rooster ze de laatste 8 minuten mee, tot ze licht knapperen.',
        'Rinse the chickpeas, pat them dry and add them to the tray for the last 8 minutes, until slightly crunchy.',
      ],
      [
        'Meng alles op de hete bakplaat nog één keer door elkaar, zodat het sap van de groenten overal aan hangt.',
        'Toss everything once more on the hot tray, so that the juices of the vegetables coat it all.',
      ],
      [
        'Proef of er nog peper of zout bij moet en verdeel over de borden.',
        'Taste for pepper and salt and divide between the plates.',
      ],
    ],
  }),
  dinner('tray', {
    name: ['Geroosterde wortel met linzen en walnoten', 'Roasted carrots with lentils and walnuts'],
    ingredients: {
      lentil: 300,
      bulgur: 120,
      carrot: 250,
      apple: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      walnut: 25,
    },
    steps: [
      preheat,
      step(
        [
          'Schil de wortels en snijd ze in schuine plakken van een halve centimeter. Snijd de appel in dikke parten zonder klokhuis.',
          'Peel the carrots and cut them into diagonal slices half a centimetre thick. Cut the apple into thick wedges without the core.',
        ],
        wedges,
      ),
      [
        'Schep de wortel, ui en knoflook op de bakplaat om met de olie, peper en een snufje zout en rooster ze 20–25 minuten. Leg de appel er de laatste 12 minuten bij: die wordt zacht en licht zuur. Ga intussen verder met de volgende stap.',
        'Toss the carrots, onion and garlic on the tray with the oil, pepper and a pinch of salt and roast for 20–25 minutes. Add the apple for the last 12 minutes: it turns soft and slightly sharp. Carry on with the next step meanwhile.',
      ],
      cook.bulgur,
      [
        'Spoel de linzen af, laat ze goed uitlekken en warm ze de laatste 8 minuten op de bakplaat mee.',
        'Rinse the lentils, drain them well and warm them on the tray for the last 8 minutes.',
      ],
      [
        'Breek de walnoten in stukjes en rooster ze 2–3 minuten in een droge pan.',
        'Break the walnuts into pieces and toast them in a dry pan for 2–3 minutes.',
      ],
      [
        'Schep de bulgur op de borden met de groenten en linzen en strooi de walnoten erover.',
        'Spoon the bulgur onto the plates with the vegetables and lentils and scatter over the walnuts.',
      ],
    ],
  }),
  dinner('tray', {
    name: [
      'Geroosterde courgette met witte bonen en citroen',
      'Roasted courgette with white beans and lemon',
    ],
    ingredients: {
      whitebean: 300,
      couscous: 120,
      zucchini: 250,
      tomato: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      lemon: 25,
    },
    steps: [
      preheat,
      step(
        [
          'Snijd de courgette in dikke halve plakken en de tomaten in parten.',
          'Cut the courgette into thick half slices and the tomatoes into wedges.',
        ],
        wedges,
      ),
      roast,
      [
        'Spoel de witte bonen af, dep ze droog en rooster ze de laatste 8 minuten mee.',
        'Rinse the white beans, pat them dry and add them to the tray for the last 8 minutes.',
      ],
      cook.couscous,
      step(
        [
          'Roer het citroensap door de couscous en schep hem op de bakplaat door de groenten, met al het sap.',
          'Stir the lemon juice into the couscous and toss it with the vegetables on the tray, juices and all.',
        ],
        season,
      ),
      ['Verdeel alles over de borden.', 'Divide everything between the plates.'],
    ],
  }),
];
