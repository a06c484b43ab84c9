import { breakfast } from './meal';

export const breakfasts = [
  breakfast('overnight-oats-appel-kaneel', {
    category: 'Vega',
    method: 'Zonder koken',
    time: [10, 480],
    name: [
      'Overnight oats met appel, kaneel en walnoten',
      'Overnight oats with apple, cinnamon and walnuts',
    ],
    about: [
      'Romige havermout die ’s nachts vanzelf klaar wordt, met knapperige appel en walnoten.',
      'Creamy oats that get ready by themselves overnight, with crisp apple and walnuts.',
    ],
    ingredients: {
      oat: 100,
      milk: 200,
      yoghurt: 150,
      chia: 10,
      cinnamon: 2,
      apple: 200,
      walnut: 30,
    },
    steps: [
      [
        'Roer de havermout, melk, yoghurt, chiazaad en kaneel door elkaar in een grote kom. Rasp de helft van de appel erboven, met schil, en schep om.',
        'Stir the oats, milk, yoghurt, chia seeds and cinnamon together in a large bowl. Grate half the apple over it, skin and all, and mix.',
      ],
      [
        'Verdeel het mengsel over twee potten of kommen, dek ze af en zet ze 8 uur in de koelkast.',
        'Divide the mixture between two jars or bowls, cover them and chill in the refrigerator for 8 hours.',
      ],
      [
        'Roer de havermout los en verdun hem met een scheutje melk of water als hij te dik is. Snijd de rest van de appel in blokjes, hak de walnoten grof en strooi ze er vlak voor het eten over.',
        'Stir the oats and loosen them with a splash of milk or water if they are too thick. Dice the rest of the apple, chop the walnuts roughly and scatter both on top just before eating.',
      ],
    ],
    tip: [
      'Goed afgedekt blijven de potjes 2 dagen goed in de koelkast. Doe de walnoten er pas bij het eten op, dan blijven ze knapperig.',
      'Well covered, the jars keep for 2 days in the refrigerator. Add the walnuts when you eat, so that they stay crisp.',
    ],
    allergens: ['Gluten (haver)', 'Melk', 'Noten'],
  }),
];
