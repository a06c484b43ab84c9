/*
 * Lists soups built on one base: onion and garlic are fried, then 250 of tomatocan, water and a
 * good pinch of salt go in with the slow vegetables. There is no stock among the ingredients,
 * which is why the salt is added at the start as well as through season at the end. Pulses only
 * need warming and join late, so they keep their shape. What differs is how the starch gets into
 * the bowl, whether the soup is blended and which flavouring closes it. Shared fragments cover
 * cutting and frying, and inline pairs cover the simmering.
 */
import { cook, cut, fry, season, step } from '../collection/meals/sentences';
import type { Text } from '../writing';
import { dinner } from './dinner';
import { startRice } from './sentences';

/**
 * Serves the three soups where everything is already in the pot. The pumpkin and red pepper soups
 * cannot use it, because their bulgur or rice is put in the bowl first and the soup ladled over,
 * so they write their own last sentence. A garnish has to follow this pair, as the basil does in
 * the minestrone, since it is scattered over the filled bowls. Typed as Text for the same reason
 * as plates in the pans: on its own, the literal would be inferred as string[].
 */
const bowls: Text = ['Schep de soep in diepe kommen.', 'Ladle the soup into deep bowls.'];

/**
 * Blending comes before whole pieces are added: chickpeas, beans, peas and edamame go in
 * afterwards, or they would be puréed too. In the sweet potato soup the edamame follows 2 minutes
 * after the peas, being cooked beforehand. Pumpkin soup takes 740 of water against 700 elsewhere;
 * the extra 40 matches what the tahini salad dressing uses, and the steps hold back a splash for
 * that sauce. Minestrone pasta cooks in the soup and thickens it, hence the hot water at the end.
 * With a packet time of 9 minutes, its beans go in after 4. Cumin and oregano are fried before any
 * liquid.
 */
export const soups = [
  dinner('soup', {
    name: ['Minestrone met witte bonen en basilicum', 'Minestrone with white beans and basil'],
    ingredients: {
      whitebean: 300,
      pasta: 120,
      zucchini: 250,
      carrot: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      basil: 10,
      tomatocan: 250,
      water: 700,
    },
    steps: [
      step(cut.carrotDice, cut.zucchiniDice, cut.aromatics),
      fry.aromaticsAlone,
      [
        'Doe de wortel, tomatenblokjes, het water en een flinke snuf zout erbij en laat 10 minuten zacht koken.',
        'Add the carrot, chopped tomatoes, water and a good pinch of salt and simmer gently for 10 minutes.',
      ],
      [
        'Doe de pasta en courgette erbij en kook ze mee volgens de tijd op de pastaverpakking. Spoel de bonen af en warm ze de laatste 5 minuten mee.',
        'Add the pasta and courgette and cook them for the time on the pasta packet. Rinse the beans and add them for the last 5 minutes.',
      ],
      step(
        [
          'Is de soep te dik, doe er dan wat heet water bij.',
          'If the soup is too thick, add some hot water.',
        ],
        season,
        bowls,
        ['Scheur de basilicum erover.', 'Tear over the basil.'],
      ),
    ],
  }),
  dinner('soup', {
    name: [
      'Linzensoep met aardappel en gemalen komijn',
      'Lentil soup with potatoes and ground cumin',
    ],
    ingredients: {
      lentil: 300,
      potato: 400,
      carrot: 250,
      spinach: 150,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      cumin: 2,
      tomatocan: 250,
      water: 700,
    },
    steps: [
      step(cut.carrotDice, cut.aromatics, [
        'Schil de aardappelen en snijd ze in blokjes van 1,5 cm.',
        'Peel the potatoes and cut them into 1.5 cm cubes.',
      ]),
      step(fry.aromaticsAlone, fry.cumin),
      [
        'Doe de aardappelen, wortel, tomatenblokjes, het water en een flinke snuf zout erbij en laat 15–20 minuten zacht koken, tot de aardappelen zacht zijn.',
        'Add the potatoes, carrot, chopped tomatoes, water and a good pinch of salt and simmer gently for 15–20 minutes, until the potatoes are soft.',
      ],
      [
        'Spoel de linzen af en warm ze met de gewassen spinazie de laatste 5 minuten mee.',
        'Rinse the lentils and add them with the washed spinach for the last 5 minutes.',
      ],
      step(season, bowls),
    ],
  }),
  dinner('soup', {
    name: ['Pompoensoep met kikkererwten en tahin', 'Pumpkin soup with chickpeas and tahini'],
    ingredients: {
      chickpea: 300,
      bulgur: 120,
      pumpkin: 250,
      carrot: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      tahini: 25,
      tomatocan: 250,
      water: 740,
      lemon: 15,
    },
    steps: [
      step(cut.pumpkin, cut.carrot, cut.aromatics),
      fry.aromaticsAlone,
      [
        'Doe de pompoen, wortel, tomatenblokjes, een flinke snuf zout en het water erbij, op een scheutje na. Laat 15–20 minuten zacht koken, tot de wortel zacht is.',
        'Add the pumpkin, carrot, chopped tomatoes, a good pinch of salt and all but a splash of the water. Simmer gently for 15–20 minutes, until the carrot is soft.',
      ],
      cook.bulgur,
      [
        'Roer de tahin met het citroensap en de rest van het water tot een gladde saus. Pureer de soep, schep de afgespoelde kikkererwten erdoor en warm ze 5 minuten mee.',
        'Stir the tahini with the lemon juice and the rest of the water to a smooth sauce. Blend the soup, add the rinsed chickpeas and heat for 5 minutes.',
      ],
      step(season, [
        'Verdeel de bulgur over de kommen, schep de soep erover en trek de tahin er in een sliert doorheen.',
        'Divide the bulgur between the bowls, ladle over the soup and swirl in the tahini.',
      ]),
    ],
  }),
  dinner('soup', {
    name: [
      'Paprikasoep met witte bonen en oregano',
      'Red pepper soup with white beans and oregano',
    ],
    ingredients: {
      whitebean: 300,
      rice: 120,
      pepper: 250,
      carrot: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      oregano: 2,
      tomatocan: 250,
      water: 700,
    },
    steps: [
      step(startRice, cut.pepperDice, cut.carrot, cut.aromatics),
      step(fry.aromaticsAlone, [
        'Wrijf de oregano boven de pan en bak hem 1 minuut mee.',
        'Crumble in the oregano and fry for 1 minute.',
      ]),
      [
        'Doe de paprika, wortel, tomatenblokjes, het water en een flinke snuf zout erbij en laat 15 minuten zacht koken. Pureer de helft van de soep.',
        'Add the pepper, carrot, chopped tomatoes, water and a good pinch of salt and simmer gently for 15 minutes. Blend half the soup.',
      ],
      [
        'Spoel de bonen af en warm ze 5 minuten mee.',
        'Rinse the beans, add them and heat for 5 minutes.',
      ],
      step(season, [
        'Schep de rijst in de kommen en de soep eroverheen.',
        'Spoon the rice into the bowls and ladle over the soup.',
      ]),
    ],
  }),
  dinner('soup', {
    name: ['Zoete-aardappelsoep met edamame en limoen', 'Sweet potato soup with edamame and lime'],
    ingredients: {
      edamame: 250,
      sweetpotato: 400,
      cauliflower: 250,
      peas: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      lime: 25,
      tomatocan: 250,
      water: 700,
    },
    steps: [
      step(cut.cauliflower, cut.aromatics, [
        'Schil de zoete aardappel en snijd hem in blokjes van 2 cm.',
        'Peel the sweet potato and cut it into 2 cm cubes.',
      ]),
      step(fry.aromaticsAlone, cook.edamame),
      [
        'Doe de zoete aardappel, bloemkool, tomatenblokjes, het water en een flinke snuf zout erbij en laat 15 minuten zacht koken, tot alles zacht is. Pureer de soep glad.',
        'Add the sweet potato, cauliflower, chopped tomatoes, water and a good pinch of salt and simmer gently for 15 minutes, until everything is soft. Blend the soup until smooth.',
      ],
      [
        'Kook de doperwten 4 minuten mee en warm de edamame de laatste 2 minuten.',
        'Cook the peas in the soup for 4 minutes and warm the edamame for the last 2 minutes.',
      ],
      step(['Roer het limoensap erdoor.', 'Stir in the lime juice.'], season, bowls),
    ],
  }),
];
