import { snack } from './snack';

export const curatedSnacks = [
  snack('notenballetjes', {
    category: 'Zoet',
    art: 'balls',
    makes: [12, 'balletjes'],
    time: [15, 30],
    method: 'Koelkast',
    name: ['Dadelballetjes met walnoten', 'Date balls with walnuts'],
    about: [
      'Zachte balletjes van dadels, havermout en geroosterde walnoten, gerold door kokos.',
      'Soft balls of dates, oats and toasted walnuts, rolled in coconut.',
    ],
    ingredients: [
      [150, 'g', ['zachte dadels, zonder pit', 'soft dates, pitted']],
      [80, 'g', ['walnoten', 'walnuts']],
      [80, 'g', ['havermout', 'rolled oats']],
      [1, 'tl', ['kaneel', 'cinnamon']],
      [20, 'g', ['kokosrasp', 'desiccated coconut']],
    ],
    steps: [
      [
        'Rooster de walnoten 3 minuten in een droge koekenpan, tot ze geuren. Laat ze op een bord afkoelen.',
        'Toast the walnuts in a dry frying pan for 3 minutes, until they smell nutty. Let them cool on a plate.',
      ],
      [
        'Maal de walnoten met de havermout en de kaneel grof in een keukenmachine. Voeg de dadels toe en maal tot alles aan elkaar plakt.',
        'Grind the walnuts with the oats and cinnamon to coarse crumbs in a food processor. Add the dates and blend until everything sticks together. Scrape down the sides once, so that it blends evenly.',
      ],
      [
        'Verdeel het mengsel in het gekozen aantal porties. Rol er met vochtige handen balletjes van en rol ze door de kokosrasp.',
        'Divide the mixture into the chosen number of portions. Roll them into balls with damp hands and coat them in the coconut.',
      ],
      [
        'Zet de balletjes 30 minuten in de koelkast om op te stijven.',
        'Chill the balls in the refrigerator for 30 minutes until firm.',
      ],
    ],
    tip: [
      'Zijn de dadels droog? Week ze 10 minuten in heet water en dep ze goed droog. In een gesloten doos in de koelkast blijven de balletjes een week goed.',
      'Are the dates dry? Soak them in hot water for 10 minutes and pat them dry. In a closed box in the refrigerator the balls keep for a week.',
    ],
    allergens: ['Haver (mogelijk gluten)', 'Noten'],
  }),
];
