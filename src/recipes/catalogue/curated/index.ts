import { dinner } from './dinner';

export const curatedDinners = [
  dinner('pasta-kip', {
    category: 'Kip',
    time: [30, 5],
    name: ['Pasta met kip, broccoli en tomaat', 'Pasta with chicken, broccoli and tomato'],
    about: [
      'Volkoren pasta in een frisse tomatensaus met malse kip en beetgare broccoli.',
      'Wholewheat pasta in a fresh tomato sauce with tender chicken and broccoli that keeps its bite.',
    ],
    ingredients: {
      pasta: 160,
      chicken: 250,
      broccoli: 300,
      tomatocan: 400,
      garlic: 2,
      oregano: 1,
      oliveoil: 10,
    },
    steps: [
      [
        'Breng een grote pan water aan de kook. Verdeel de broccoli in kleine roosjes, snijd de kip in blokjes van 2 cm en hak de knoflook fijn. Was je handen, het mes en de plank na de rauwe kip.',
        'Bring a large pan of water to the boil. Cut the broccoli into small florets, the chicken into 2 cm cubes and chop the garlic finely. Wash your hands, knife and board after handling the raw chicken.',
      ],
      [
        'Kook de pasta beetgaar volgens de verpakking. Laat de broccoli de laatste 4 minuten meekoken. Schep een half kopje kookwater uit de pan en giet af.',
        'Cook the pasta until al dente, following the packet. Let the broccoli cook with it for the last 4 minutes. Scoop out half a cup of the cooking water, then drain.',
      ],
      [
        'Verhit intussen de olie in een ruime koekenpan op middelhoog vuur. Bak de kip 6–8 minuten, tot de blokjes rondom bruin zijn en vanbinnen nergens meer roze. Bak de knoflook en de oregano de laatste minuut mee.',
        'Meanwhile heat the oil in a wide frying pan over medium-high heat. Fry the chicken for 6–8 minutes, until the cubes are brown all over and no longer pink inside. Add the garlic and oregano for the last minute.',
      ],
      [
        'Roer de tomatenblokjes door de kip en laat de saus 5 minuten zacht pruttelen. Schep de pasta en de broccoli erdoor, maak de saus losser met een scheutje kookwater en breng op smaak met peper.',
        'Stir the chopped tomatoes into the chicken and let the sauce simmer gently for 5 minutes. Fold in the pasta and broccoli, loosen the sauce with a splash of the cooking water and season with pepper.',
      ],
    ],
  }),
];
