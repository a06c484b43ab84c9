import { snack } from '../snack';

export const dips = [
  snack('dip', {
    name: ['Wittebonendip met bieslook', 'White bean dip with chives'],
    ingredients: { whitebean: 200, quark: 150, lemon: 15, cucumber: 250, chives: 5 },
    steps: [
      [
        'Spoel de witte bonen af en laat ze goed uitlekken. Snijd de komkommer in de lengte in repen en haal de zachte zaadjes eruit, zodat de repen knapperig blijven.',
        'Rinse the white beans and drain them well. Cut the cucumber lengthwise into sticks and remove the soft seeds, so that the sticks stay crisp.',
      ],
      [
        'Pureer de bonen met de kwark, het citroensap en wat peper tot een gladde dip. Is hij te stevig, meng er dan een eetlepel water door. Knip de bieslook erboven en roer.',
        'Purée the beans with the quark, lemon juice and some pepper into a smooth dip. If it is too firm, mix in a tablespoon of water. Snip in the chives and stir.',
      ],
      [
        'Verdeel de dip over twee kommetjes en zet de komkommerrepen ernaast.',
        'Divide the dip between two small bowls and serve with the cucumber sticks.',
      ],
    ],
  }),
];
