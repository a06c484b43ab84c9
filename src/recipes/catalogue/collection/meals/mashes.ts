/*
 * Builds the mash recipes, in which potatoes or sweet potatoes boil with vegetables in one pan
 * while a protein or pulse is prepared beside it. The two parts meet at the end, when the pan is
 * drained, mashed and served with the rest. The order carries meaning: cooking water has to be
 * saved before it can loosen the mash, and the oil, yoghurt or feta must still be available when a
 * later sentence calls for it. The shared sentences come from ./sentences, and the two local ones
 * cover draining and the standard way of mashing.
 */
import { meal } from '../meal';
import { cook, cut, fry, goOn, pepper, saltIt, sauce, season, step } from './sentences';

/**
 * Has to come before the mashing sentence, because the saved cup is what loosens the mash; once
 * the water is poured away there is nothing left to thin it with. The salmon dish leaves this
 * sentence out and drains very thoroughly instead, since its mash is made creamy with yoghurt and
 * spinach already brings a lot of water.
 */
const drain = [
  'Vang een kopje kookvocht op en giet de rest af.',
  'Save a cup of the cooking water and drain off the rest.',
] as const;
/**
 * Fits only a dish where an earlier sentence used part of the oil and where drain has saved some
 * water. Four dishes write their own mashing sentence because that does not hold or the mash needs
 * something else: with salmon, yoghurt replaces the water; with curry, the oil has gone into
 * warming the powder; with pesto, the tomatoes took all the oil; with peanut tofu, the onion took
 * the rest of it.
 */
const mash = [
  'Stamp grof met de rest van de olie en zo veel lepels kookvocht dat de stamppot smeuïg wordt.',
  'Mash coarsely with the rest of the oil and enough spoonfuls of cooking water to make it creamy.',
] as const;

/**
 * Vegetable times count back from the end of the 15-minute boil. In the curry mash, cauliflower
 * for the last 8 minutes goes in after 7 and spinach for the last 3 after 12. The boiling step
 * carries goOn, except with lentils or white beans, where the next sentence itself opens with
 * "Meanwhile". Dishes with feta or pesto get pepper but neither saltIt nor season, as those
 * ingredients bring the salt; the other dishes have both. In the curry mash, drain must precede
 * the curry powder, which is warmed in the emptied saucepan before the vegetables return.
 */
export const mashes = [
  meal('mash', ['beef', 'potato', 'carrot', 'onion', 'rosemary'], {
    name: ['Hutspot met gekruid gehakt', 'Carrot and onion mash with rosemary beef'],
    steps: [
      step(cut.onion, cut.carrot),
      step(
        [
          'Schil de aardappelen en snijd ze in stukken van 3 cm. Zet ze op met de ui en wortel en kook alles 15 minuten, tot het bijna uiteenvalt.',
          'Peel the potatoes and cut them into 3 cm pieces. Put them on with the onion and carrots and boil everything for 15 minutes, until it almost falls apart.',
        ],
        goOn,
      ),
      step(
        fry.beef,
        [
          'Wrijf tot slot de rozemarijn fijn boven de pan.',
          'Crumble the rosemary into the pan at the end.',
        ],
        saltIt,
      ),
      drain,
      step(mash, season),
      [
        'Verdeel de hutspot over de borden en schep het gehakt met het braadvocht erover.',
        'Divide the mash between the plates and spoon the mince and its juices over it.',
      ],
    ],
  }),
  meal('mash', ['chicken', 'potato', 'kale', 'apple', 'walnut'], {
    name: ['Boerenkoolstamppot met kip en appel', 'Kale mash with chicken, apple and walnuts'],
    steps: [
      step(cut.kale, cut.apple),
      step(
        [
          'Schil de aardappelen, snijd ze in stukken van 3 cm en kook ze 15 minuten. Leg de boerenkool er de laatste 6 minuten bovenop.',
          'Peel the potatoes, cut them into 3 cm pieces and boil them for 15 minutes. Lay the kale on top for the last 6 minutes.',
        ],
        goOn,
      ),
      fry.walnut,
      step(fry.chicken, saltIt),
      drain,
      step(
        mash,
        [
          'Schep de appel erdoor: die blijft fris en knapperig.',
          'Fold in the apple, which stays fresh and crisp.',
        ],
        season,
      ),
      [
        'Verdeel over de borden, leg de kip ernaast en strooi de walnoten erover.',
        'Divide between the plates, lay the chicken alongside and scatter the walnuts on top.',
      ],
    ],
  }),
  meal('mash', ['chicken', 'sweetpotato', 'broccoli', 'peas', 'feta'], {
    name: ['Zoete stamppot met broccoli, kip en feta', 'Sweet potato mash with chicken and feta'],
    steps: [
      cut.broccoli,
      step(
        [
          'Schil de zoete aardappel, snijd hem in stukken van 3 cm en kook ze 15 minuten. Doe de broccoli er de laatste 6 minuten bij en de doperwten de laatste 4.',
          'Peel the sweet potato, cut it into 3 cm pieces and boil them for 15 minutes. Add the broccoli for the last 6 minutes and the peas for the last 4.',
        ],
        goOn,
      ),
      fry.chicken,
      drain,
      step(mash, ['Laat hier en daar een roosje heel.', 'Leave a floret whole here and there.']),
      step(
        [
          'Verkruimel de feta erover, verdeel over de borden en leg de kip ernaast.',
          'Crumble the feta over it, divide between the plates and lay the chicken alongside.',
        ],
        pepper,
      ),
    ],
  }),
  meal('mash', ['cod', 'potato', 'peas', 'carrot', 'lemon'], {
    name: ['Kabeljauw met stamppot van doperwten', 'Cod with pea, carrot and lemon mash'],
    steps: [
      cut.carrot,
      step(
        [
          'Schil de aardappelen, snijd ze in stukken van 3 cm en kook ze 15 minuten. Doe de wortel er de laatste 10 minuten bij en de doperwten de laatste 4.',
          'Peel the potatoes, cut them into 3 cm pieces and boil them for 15 minutes. Add the carrots for the last 10 minutes and the peas for the last 4.',
        ],
        goOn,
      ),
      step(fry.cod, saltIt),
      drain,
      step(mash, ['Roer het citroensap erdoor.', 'Stir in the lemon juice.'], season),
      [
        'Verdeel de stamppot over de borden en leg de kabeljauw erop.',
        'Divide the mash between the plates and lay the cod on top.',
      ],
    ],
  }),
  meal('mash', ['salmon', 'potato', 'spinach', 'cucumber', 'greek'], {
    name: ['Spinaziestamppot met zalm', 'Spinach mash with salmon and cucumber'],
    steps: [
      step(cut.spinach, cut.cucumberSlices),
      [
        'Schep de komkommer om met de helft van de yoghurt, peper en een snufje zout en zet hem koud.',
        'Toss the cucumber with half the yoghurt, pepper and a pinch of salt and chill it.',
      ],
      step(
        [
          'Schil de aardappelen, snijd ze in stukken van 3 cm en kook ze 15 minuten. Laat de spinazie de laatste 3 minuten meekoken.',
          'Peel the potatoes, cut them into 3 cm pieces and boil them for 15 minutes. Add the spinach for the last 3 minutes.',
        ],
        goOn,
      ),
      step(fry.salmon, saltIt),
      [
        'Giet de aardappelen en spinazie heel goed af; spinazie houdt veel water vast.',
        'Drain the potatoes and spinach very well; spinach holds a lot of water.',
      ],
      step(
        [
          'Stamp grof met de rest van de olie en de rest van de yoghurt.',
          'Mash coarsely with the rest of the oil and the rest of the yoghurt.',
        ],
        season,
      ),
      [
        'Verdeel de stamppot over de borden, leg de zalm erop en de frisse komkommer ernaast.',
        'Divide the mash between the plates, lay the salmon on top and the fresh cucumber alongside.',
      ],
    ],
  }),
  meal('mash', ['cod', 'sweetpotato', 'cauliflower', 'spinach', 'curry'], {
    name: ['Kerriestamppot met kabeljauw', 'Curried cauliflower mash with cod'],
    steps: [
      step(cut.cauliflower, cut.spinach),
      step(
        [
          'Schil de zoete aardappel, snijd hem in stukken van 3 cm en kook ze 15 minuten. Doe de bloemkool er de laatste 8 minuten bij en de spinazie de laatste 3.',
          'Peel the sweet potato, cut it into 3 cm pieces and boil them for 15 minutes. Add the cauliflower for the last 8 minutes and the spinach for the last 3.',
        ],
        goOn,
      ),
      step(fry.cod, saltIt),
      drain,
      [
        'Warm het kerriepoeder 1 minuut in de rest van de olie in de lege kookpan, tot het geurt.',
        'Warm the curry powder in the rest of the oil in the empty saucepan for 1 minute, until fragrant.',
      ],
      step(
        [
          'Doe de groente terug en stamp grof, met lepels kookvocht tot het smeuïg is.',
          'Return the vegetables and mash coarsely, with spoonfuls of cooking water until creamy.',
        ],
        season,
      ),
      [
        'Verdeel de stamppot over de borden en leg de kabeljauw erop.',
        'Divide the mash between the plates and lay the cod on top.',
      ],
    ],
  }),
  meal('mash', ['lentil', 'potato', 'pumpkin', 'spinach', 'feta'], {
    name: ['Pompoenstamppot met linzen en feta', 'Pumpkin mash with lentils and feta'],
    steps: [
      step(cut.pumpkin, cut.spinach, cook.lentil),
      [
        'Schil de aardappelen, snijd ze in stukken van 3 cm en kook ze 15 minuten. Doe de pompoen er de laatste 12 minuten bij.',
        'Peel the potatoes, cut them into 3 cm pieces and boil them for 15 minutes. Add the pumpkin for the last 12 minutes.',
      ],
      [
        'Bak intussen de linzen 5 minuten in de helft van de olie, tot ze droog zijn en licht knapperen.',
        'Meanwhile, fry the lentils in half the oil for 5 minutes, until dry and slightly crisp.',
      ],
      drain,
      step(mash, [
        'Schep de rauwe spinazie in gedeelten door de hete stamppot; hij slinkt vanzelf.',
        'Fold the raw spinach into the hot mash in batches; it wilts by itself.',
      ]),
      step(
        [
          'Verdeel over de borden, schep de linzen erop en verkruimel de feta erover.',
          'Divide between the plates, top with the lentils and crumble the feta over them.',
        ],
        pepper,
      ),
    ],
  }),
  meal('mash', ['whitebean', 'potato', 'kale', 'tomato', 'pesto'], {
    name: ['Boerenkool met witte bonen en pesto', 'Kale mash with white beans and pesto'],
    steps: [
      step(cut.kale, cut.tomato, cook.whitebean),
      [
        'Schil de aardappelen, snijd ze in stukken van 3 cm en kook ze 15 minuten. Leg de boerenkool er de laatste 6 minuten bovenop.',
        'Peel the potatoes, cut them into 3 cm pieces and boil them for 15 minutes. Lay the kale on top for the last 6 minutes.',
      ],
      [
        'Bak intussen de tomaten 3 minuten in de olie. Schep de bonen erbij en warm ze 5 minuten mee, tot er een lichte saus is.',
        'Meanwhile, cook the tomatoes in the oil for 3 minutes. Add the beans and heat for 5 minutes, until you have a light sauce.',
      ],
      drain,
      [
        'Stamp de aardappelen en boerenkool grof met de pesto en zo veel lepels kookvocht dat de stamppot smeuïg wordt.',
        'Mash the potatoes and kale coarsely with the pesto and enough spoonfuls of cooking water to make it creamy.',
      ],
      step(pepper, [
        'Verdeel over de borden en schep de bonen met tomaat erover.',
        'Divide between the plates and spoon the beans and tomatoes over it.',
      ]),
    ],
  }),
  meal('mash', ['tofu', 'sweetpotato', 'greenbean', 'onion', 'peanut'], {
    name: ['Indische stamppot met tofu en pindasaus', 'Sweet potato mash with peanut tofu'],
    steps: [
      step(cut.onion, cut.greenbean),
      step(
        [
          'Schil de zoete aardappel, snijd hem in stukken van 3 cm en kook ze 15 minuten. Laat de sperziebonen de laatste 8 minuten meekoken.',
          'Peel the sweet potato, cut it into 3 cm pieces and boil them for 15 minutes. Add the green beans for the last 8 minutes.',
        ],
        goOn,
      ),
      step(fry.tofu, saltIt),
      [
        'Bak in een tweede pan de ui 8–10 minuten in de rest van de olie, tot hij diep goudbruin is.',
        'In a second pan fry the onion in the rest of the oil for 8–10 minutes, until deep golden brown.',
      ],
      sauce.peanut,
      step(
        drain,
        [
          'Stamp de zoete aardappel en sperziebonen grof met een paar lepels kookvocht.',
          'Mash the sweet potato and green beans coarsely with a few spoonfuls of cooking water.',
        ],
        season,
      ),
      [
        'Verdeel over de borden, leg de tofu en de gebakken ui erop en schenk de pindasaus eroverheen.',
        'Divide between the plates, top with the tofu and fried onion and pour the peanut sauce over them.',
      ],
    ],
  }),
];
