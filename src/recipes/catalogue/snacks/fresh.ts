/*
 * Builds the chilled and frozen snack recipes as data, with no logic of its own. Every entry goes
 * through snack(), which takes a slug-like id and an object holding the bilingual texts,
 * quantities and times, and the results are collected in one array in source order. The calls run
 * once, when the module is first loaded, so importers share the same array. In each text pair the
 * Dutch string comes first and the English second; position alone tells them apart, so swapping
 * the two shows up as the wrong language and not as a type error.
 */
import { snack } from './snack';

/**
 * The second time value covers the chilling or freezing in the steps, in minutes: mangogranita
 * freezes 1 hour and then 2 more, giving 180, while kwark-peer has no wait and uses 0. Change a
 * waiting time in the prose and this number must follow by hand. Breekyoghurt makes 10 pieces, yet
 * its step says "the chosen number", so the text still reads correctly for another count.
 * Allergens are plain Dutch strings, not pairs, and nothing here derives them from the
 * ingredients; swapping an ingredient means updating them too. Mangogranita leaves the field out,
 * so it is optional.
 */
export const freshSnacks = [
  snack('chiapudding', {
    category: 'Fris',
    art: 'jar',
    makes: [2, 'potjes'],
    time: [10, 120],
    method: 'Koelkast',
    name: ['Chiapudding met blauwe bessen', 'Chia pudding with blueberries'],
    about: [
      'Romige pudding die zichzelf maakt in de koelkast, met een laag geplette bessen.',
      'A creamy pudding that makes itself in the refrigerator, with a layer of crushed berries.',
    ],
    ingredients: [
      [40, 'g', ['chiazaad', 'chia seeds']],
      [
        300,
        'ml',
        ['halfvolle melk of ongezoete sojadrink', 'semi-skimmed milk or unsweetened soya drink'],
      ],
      [10, 'g', ['honing (optioneel)', 'honey (optional)']],
      [150, 'g', ['blauwe bessen', 'blueberries']],
    ],
    steps: [
      [
        'Roer het chiazaad, de melk en de honing goed door elkaar. Wacht 5 minuten en roer nog eens stevig, zodat er geen klontjes blijven.',
        'Stir the chia seeds, milk and honey together well. Wait 5 minutes and stir firmly once more, so that no lumps remain.',
      ],
      [
        'Dek af en zet minstens 2 uur in de koelkast, tot de pudding lobbig is.',
        'Cover and leave in the refrigerator for at least 2 hours, until the pudding has thickened.',
      ],
      [
        'Plet de helft van de blauwe bessen met een vork en verdeel ze over de potjes.',
        'Crush half the blueberries with a fork and divide them between the jars.',
      ],
      [
        'Schep de pudding erop en maak af met de rest van de bessen.',
        'Spoon the pudding on top and finish with the rest of the berries.',
      ],
    ],
    tip: [
      'Maak hem ’s avonds klaar, dan staat hij ’s ochtends te wachten. In een afgesloten pot blijft hij 3 dagen goed.',
      'Make it in the evening and it is waiting for you in the morning. In a closed jar it keeps for 3 days.',
    ],
    allergens: ['Melk', 'Soja bij sojadrink'],
  }),

  snack('bananenkwark', {
    category: 'Fris',
    art: 'jar',
    makes: [2, 'potjes'],
    time: [10, 30],
    method: 'Koelkast',
    name: ['Bananenkwark met pindakaas', 'Banana quark with peanut butter'],
    about: [
      'Luchtige kwark met banaan en cacao, met een sliert pindakaas erdoor.',
      'Airy quark with banana and cocoa, with a swirl of peanut butter.',
    ],
    ingredients: [
      [120, 'g', ['rijpe banaan, zonder schil', 'ripe banana, peeled']],
      [10, 'ml', ['citroensap', 'lemon juice']],
      [250, 'g', ['magere kwark', 'low-fat quark']],
      [5, 'g', ['cacaopoeder', 'cocoa powder']],
      [20, 'g', ['100% pindakaas', '100% peanut butter']],
    ],
    steps: [
      [
        'Prak de banaan met het citroensap glad; zo blijft hij mooi licht van kleur.',
        'Mash the banana with the lemon juice until smooth; that keeps its colour light.',
      ],
      [
        'Klop de kwark met een garde een halve minuut los en spatel de banaan erdoor. Roer het cacaopoeder door de helft.',
        'Whisk the quark for half a minute to loosen it and fold in the banana. Stir the cocoa into one half.',
      ],
      [
        'Vul de potjes om en om met de lichte en de donkere kwark. Trek er met een vork de pindakaas doorheen.',
        'Fill the jars with the light and dark quark in turns. Pull the peanut butter through it with a fork.',
      ],
      [
        'Laat de potjes 30 minuten koud worden in de koelkast.',
        'Let the jars chill in the refrigerator for 30 minutes.',
      ],
    ],
    tip: [
      'Is de pindakaas te stevig om te trekken? Roer hem los met een theelepel warm water.',
      'Is the peanut butter too stiff to swirl? Loosen it with a teaspoon of warm water.',
    ],
    allergens: ['Melk', 'Pinda'],
  }),

  snack('breekyoghurt', {
    category: 'Fris',
    art: 'bark',
    makes: [10, 'stukken'],
    time: [10, 180],
    method: 'Vriezer',
    name: ['Breekyoghurt met frambozen', 'Frozen yoghurt bark with raspberries'],
    about: [
      'Bevroren yoghurt die je in stukken breekt, met frambozen en schilfers chocolade.',
      'Frozen yoghurt to break into pieces, with raspberries and flakes of chocolate.',
    ],
    ingredients: [
      [400, 'g', ['dikke naturel yoghurt', 'thick plain yoghurt']],
      [30, 'g', ['honing', 'honey']],
      [100, 'g', ['frambozen', 'raspberries']],
      [30, 'g', ['pure chocolade', 'dark chocolate']],
    ],
    steps: [
      [
        'Leg bakpapier in een platte schaal die in de vriezer past. Roer de yoghurt en honing door elkaar en strijk het mengsel uit tot een laag van 1 cm.',
        'Line a flat dish that fits in the freezer with baking paper. Stir the yoghurt and honey together and spread the mixture into a layer 1 cm thick.',
      ],
      [
        'Breek de frambozen in stukjes, hak de chocolade fijn en strooi beide over de yoghurt. Druk ze licht aan.',
        'Break up the raspberries, chop the chocolate finely and scatter both over the yoghurt. Press them in lightly.',
      ],
      [
        'Vries de plaat minstens 3 uur in, tot hij door en door hard is.',
        'Freeze the slab for at least 3 hours, until it is hard all the way through.',
      ],
      [
        'Til de plaat aan het papier uit de schaal en breek hem in het gekozen aantal stukken. Eet ze meteen: ze smelten snel.',
        'Lift the slab out of the dish by its paper and break it into the chosen number of pieces. Eat them straight away: they melt quickly.',
      ],
    ],
    tip: [
      'Bewaar de stukken in een doos in de vriezer, met bakpapier ertussen; ze blijven een maand lekker.',
      'Keep the pieces in a box in the freezer with baking paper between them; they stay good for a month.',
    ],
    allergens: ['Melk', 'Controleer chocolade op melk/soja'],
  }),

  snack('kwark-peer', {
    category: 'Fris',
    art: 'bowl',
    makes: [2, 'porties'],
    time: [10, 0],
    method: 'Geen oven',
    name: ['Kwark met peer en pistache', 'Quark with pear and pistachios'],
    about: [
      'Koele kwark met sappige peer, kaneel en knapperige pistachenoten.',
      'Cool quark with juicy pear, cinnamon and crunchy pistachios.',
    ],
    ingredients: [
      [300, 'g', ['magere kwark', 'low-fat quark']],
      [160, 'g', ['peer, zonder klokhuis', 'pear, cored']],
      [5, 'ml', ['citroensap', 'lemon juice']],
      [20, 'g', ['pistachenoten, zonder dop', 'pistachios, shelled']],
      [0.5, 'tl', ['kaneel', 'cinnamon']],
    ],
    steps: [
      [
        'Snijd de peer in blokjes en schep ze om met het citroensap. Hak de pistachenoten grof.',
        'Dice the pear and toss it with the lemon juice. Chop the pistachios roughly.',
      ],
      [
        'Roer de kwark glad met de kaneel en verdeel hem over kommetjes.',
        'Stir the quark and cinnamon until smooth and divide it between small bowls.',
      ],
      [
        'Schep de peer erop en strooi de pistachenoten erover.',
        'Spoon the pear on top and scatter over the pistachios.',
      ],
    ],
    tip: [
      'Een rijpe peer geeft mee als je bij het steeltje drukt.',
      'A ripe pear gives a little when you press near the stalk.',
    ],
    allergens: ['Melk', 'Noten'],
  }),

  snack('mangogranita', {
    category: 'Fris',
    art: 'jar',
    makes: [4, 'glaasjes'],
    time: [15, 180],
    method: 'Vriezer',
    name: ['Mangogranita met limoen', 'Mango granita with lime'],
    about: [
      'Fijne ijskristallen van mango en limoen: verfrissend en alleen zoet van het fruit.',
      'Fine ice crystals of mango and lime: refreshing, and sweet from the fruit alone.',
    ],
    ingredients: [
      [400, 'g', ['mango, zonder schil en pit', 'mango, peeled and stoned']],
      [30, 'ml', ['limoensap', 'lime juice']],
      [100, 'ml', ['water', 'water']],
    ],
    steps: [
      [
        'Pureer de mango met het limoensap en het water helemaal glad.',
        'Purée the mango with the lime juice and water until completely smooth.',
      ],
      [
        'Giet de puree in een lage bak en vries hem 1 uur in, tot de randen hard worden. Schraap de kristallen met een vork los.',
        'Pour the purée into a shallow box and freeze it for 1 hour, until the edges turn hard. Scrape the crystals loose with a fork.',
      ],
      [
        'Vries de granita nog 2 uur in en schraap hem elk half uur los.',
        'Freeze the granita for another 2 hours, scraping it loose every half hour.',
      ],
      [
        'Schep de granita luchtig in gekoelde glaasjes en serveer hem meteen.',
        'Spoon the granita loosely into chilled glasses and serve it straight away.',
      ],
    ],
    tip: [
      'Toch te hard bevroren? Laat de bak 10 minuten op het aanrecht staan en schraap opnieuw.',
      'Frozen too hard after all? Let the box stand on the worktop for 10 minutes and scrape again.',
    ],
  }),
];
