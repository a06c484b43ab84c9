/*
 * Builds a list of vegetarian main courses as plain data, passing each recipe's id and its
 * bilingual details through the imported dinner helper. The calls run once, when the module is
 * first loaded, and their results land in one exported array in the order written. Text comes in
 * pairs with Dutch first and English second, down to the single cooking step, so a change to one
 * language needs the same change in the other half. Steps name ingredients in words while the
 * amounts sit in a separate map, so the two have to be edited together. There is no other logic or
 * state here.
 */
import { dinner } from './dinner';

/**
 * Steps split an ingredient by fraction instead of repeating its amount, so the wording still
 * holds when the number changes: in stamppot oliveoil 15 gives 10 for the omelette and 5 for the
 * mash, and in bonensoep 20 gives 15 for the pan and 5 for the bread. Amounts are bare numbers
 * whose scale depends on the key, as garlic 2 beside tomatocan 400 shows. Keep time in line with
 * the steps: bloemkoolplaat roasts 25 + 10 minutes, matching its 35. Only shakshuka sets labels
 * for egg, and it is the recipe that cracks eggs in whole; stamppot and frittata beat them.
 */
export const stewsAndEggs = [
  dinner('kikker-curry', {
    category: 'Vega',
    time: [25, 20],
    name: ['Kikkererwtencurry met bloemkool', 'Chickpea curry with cauliflower'],
    about: [
      'Een milde curry waarin de bloemkool alle smaak opneemt, met spinazie op het laatst.',
      'A mild curry in which the cauliflower soaks up all the flavour, with spinach at the end.',
    ],
    ingredients: {
      rice: 130,
      onion: 100,
      cauliflower: 350,
      curry: 1,
      tomatocan: 400,
      chickpea: 240,
      spinach: 150,
      oliveoil: 15,
    },
    steps: [
      [
        'Zet de rijst op volgens de verpakking. Snipper de ui en verdeel de bloemkool in kleine roosjes.',
        'Start cooking the rice according to the packet. Chop the onion and cut the cauliflower into small florets.',
      ],
      [
        'Fruit de ui in de olie op middelhoog vuur 5 minuten. Bak de bloemkool 3 minuten mee, strooi het kerriepoeder erover en roer 1 minuut, tot het geurt.',
        'Cook the onion in the oil over medium heat for 5 minutes. Add the cauliflower and fry for 3 minutes, sprinkle in the curry powder and stir for 1 minute, until fragrant.',
      ],
      [
        'Doe de tomatenblokjes, de afgespoelde kikkererwten en een half kopje water erbij. Laat met het deksel op de pan 15 minuten zacht pruttelen, tot de bloemkool net gaar is.',
        'Add the chopped tomatoes, the rinsed chickpeas and half a cup of water. Cover and let it simmer gently for 15 minutes, until the cauliflower is just tender.',
      ],
      [
        'Roer de gewassen spinazie er in gedeelten door; in 2 minuten is hij geslonken. Breng op smaak met peper en zout en schep de curry op de rijst.',
        'Stir in the washed spinach a handful at a time; it wilts in 2 minutes. Season with pepper and salt and spoon the curry over the rice.',
      ],
    ],
  }),

  dinner('chili', {
    category: 'Vega',
    time: [25, 15],
    name: ['Chili met bonen en zoete aardappel', 'Bean chilli with sweet potato'],
    about: [
      'Een volle, milde chili die bindt door de zoete aardappel, met een schep koude yoghurt.',
      'A full, mild chilli thickened by sweet potato, with a spoonful of cold yoghurt.',
    ],
    ingredients: {
      onion: 100,
      pepper: 200,
      sweetpotato: 450,
      cumin: 1,
      tomatocan: 400,
      kidney: 300,
      yoghurt: 100,
      oliveoil: 15,
    },
    steps: [
      [
        'Snipper de ui en snijd de paprika in blokjes. Schil de zoete aardappel en snijd hem in blokjes van 1,5 cm; zo is hij op tijd gaar.',
        'Chop the onion and dice the pepper. Peel the sweet potato and cut it into 1.5 cm cubes, so that it is done in time.',
      ],
      [
        'Fruit de ui en paprika in de olie op middelhoog vuur 6 minuten. Roer de komijn er 1 minuut door.',
        'Cook the onion and pepper in the oil over medium heat for 6 minutes. Stir in the cumin for 1 minute.',
      ],
      [
        'Doe de zoete aardappel, de tomatenblokjes en een kopje water erbij. Laat met het deksel op de pan 12–15 minuten pruttelen, tot de blokjes zacht zijn.',
        'Add the sweet potato, the chopped tomatoes and a cup of water. Cover and simmer for 12–15 minutes, until the cubes are soft.',
      ],
      [
        'Spoel de bonen af en warm ze 5 minuten zonder deksel mee, tot de chili dik is. Breng op smaak met peper en zout en schep er bij het opdienen yoghurt op.',
        'Rinse the beans, add them and heat for 5 minutes without the lid, until the chilli is thick. Season with pepper and salt and top with yoghurt when you serve.',
      ],
    ],
  }),

  dinner('bonensoep', {
    category: 'Vega',
    time: [25, 20],
    name: ['Tomatensoep met witte bonen', 'Tomato soup with white beans'],
    about: [
      'Een soep die een maaltijd is: romig van de bonen, met geroosterd knoflookbrood erbij.',
      'A soup that makes a meal: creamy with beans, with toasted garlic bread on the side.',
    ],
    ingredients: {
      onion: 100,
      carrot: 200,
      garlic: 2,
      tomatocan: 400,
      water: 400,
      whitebean: 360,
      basil: 10,
      bread: 140,
      oliveoil: 20,
    },
    steps: [
      [
        'Snipper de ui en snijd de wortel in kleine blokjes. Hak de helft van de knoflook fijn en halveer de rest.',
        'Chop the onion and cut the carrot into small cubes. Chop half the garlic finely and halve the rest.',
      ],
      [
        'Fruit de ui en wortel in drie kwart van de olie op laag vuur 8 minuten en bak de gehakte knoflook de laatste minuut mee. Schenk de tomatenblokjes en het water erbij en laat met het deksel op de pan 15 minuten zacht koken.',
        'Cook the onion and carrot in three quarters of the oil over low heat for 8 minutes and add the chopped garlic for the last minute. Pour in the chopped tomatoes and water, cover and simmer gently for 15 minutes.',
      ],
      [
        'Spoel de bonen af en warm de helft 5 minuten mee. Pureer de soep glad, schep de rest van de bonen erdoor en laat ze heet worden. Breng op smaak met peper en zout.',
        'Rinse the beans, add half of them and heat for 5 minutes. Blend the soup until smooth, stir in the rest of the beans and let them heat through. Season with pepper and salt.',
      ],
      [
        'Rooster het brood, wrijf het in met de gehalveerde knoflook en druppel de rest van de olie erover. Scheur de basilicum over de soep.',
        'Toast the bread, rub it with the halved garlic and drizzle over the rest of the oil. Tear the basil over the soup.',
      ],
    ],
  }),

  dinner('stamppot', {
    category: 'Vega',
    time: [25, 10],
    name: ['Boerenkoolstamppot met omelet', 'Kale mash with omelette'],
    about: [
      'Smeuïge stamppot met veel boerenkool, en reepjes omelet in plaats van worst.',
      'Creamy mash with plenty of kale, and strips of omelette instead of sausage.',
    ],
    ingredients: { potato: 600, kale: 300, milk: 100, egg: 200, oliveoil: 15 },
    steps: [
      [
        'Schil de aardappelen en snijd ze in stukken van 3 cm. Was de boerenkool, trek het blad van de nerven en snijd het fijn.',
        'Peel the potatoes and cut them into 3 cm pieces. Wash the kale, strip the leaves from the ribs and shred them finely.',
      ],
      [
        'Zet de aardappelen net onder water, leg de boerenkool erop en kook alles met het deksel op de pan 18–20 minuten, tot de aardappelen uit elkaar vallen.',
        'Barely cover the potatoes with water, put the kale on top, cover and boil for 18–20 minutes, until the potatoes fall apart.',
      ],
      [
        'Klop het ei los met peper en een snufje zout. Bak er in twee derde van de olie op laag vuur in 4–5 minuten een omelet van, tot ook de bovenkant gestold is. Rol hem op en snijd hem in repen.',
        'Beat the egg with pepper and a pinch of salt. Make an omelette in two thirds of the oil over low heat, 4–5 minutes, until the top has set too. Roll it up and cut it into strips.',
      ],
      [
        'Giet de groenten af en stamp ze met de warme melk en de rest van de olie. Breng op smaak met peper en zout en leg de omelet erop.',
        'Drain the vegetables and mash them with the warm milk and the rest of the oil. Season with pepper and salt and lay the omelette on top.',
      ],
    ],
    tip: [
      'Een lepel mosterd of een augurk erbij maakt de stamppot frisser.',
      'A spoonful of mustard or a gherkin on the side freshens up the mash.',
    ],
  }),

  dinner('frittata', {
    category: 'Vega',
    method: 'Oven & pan',
    time: [25, 20],
    name: ['Frittata met aardappel en paprika', 'Frittata with potato and pepper'],
    about: [
      'Een dikke omelet uit de oven, vol gebakken aardappel, ui en zoete paprika.',
      'A thick omelette from the oven, full of fried potato, onion and sweet pepper.',
    ],
    ingredients: { potato: 350, onion: 100, pepper: 250, egg: 250, cheese: 50, oliveoil: 15 },
    steps: [
      [
        'Verwarm de oven voor op 180 °C. Schil de aardappelen, snijd ze in blokjes van 1,5 cm en kook ze 8 minuten. Giet ze af en laat ze uitdampen.',
        'Preheat the oven to 180°C. Peel the potatoes, cut them into 1.5 cm cubes and boil them for 8 minutes. Drain and let them steam dry.',
      ],
      [
        'Snijd intussen de ui in halve ringen en de paprika in blokjes. Bak ze in de olie in een ovenvaste koekenpan 8 minuten. Bak de aardappelen 3 minuten mee.',
        'Meanwhile cut the onion into half rings and dice the pepper. Fry them in the oil in an ovenproof frying pan for 8 minutes. Add the potatoes and fry for 3 minutes.',
      ],
      [
        'Klop het ei los met ruim peper en de helft van de kaas. Schenk het over de groenten, schud de pan even en strooi de rest van de kaas erover.',
        'Beat the egg with plenty of pepper and half the cheese. Pour it over the vegetables, give the pan a shake and scatter over the rest of the cheese.',
      ],
      [
        'Bak de frittata 15–18 minuten in de oven, tot het midden gestold is en niet meer schommelt. Laat hem 2 minuten staan en snijd hem in punten. Let op: de steel van de pan is heet.',
        'Bake the frittata in the oven for 15–18 minutes, until the middle has set and no longer wobbles. Let it stand for 2 minutes and cut it into wedges. Careful: the handle of the pan is hot.',
      ],
    ],
  }),

  dinner('gevuld-zoet', {
    category: 'Vega',
    method: 'Oven & pan',
    time: [20, 45],
    name: ['Gepofte zoete aardappel met spinazie', 'Baked sweet potato with spinach'],
    about: [
      'Zachte zoete aardappel uit de oven, gevuld met kruidige kikkererwten, spinazie en feta.',
      'Soft sweet potato from the oven, filled with spiced chickpeas, spinach and feta.',
    ],
    ingredients: {
      sweetpotato: 600,
      chickpea: 240,
      cumin: 1,
      spinach: 200,
      feta: 60,
      yoghurt: 80,
      oliveoil: 10,
    },
    steps: [
      [
        'Verwarm de oven voor op 200 °C. Boen per portie een zoete aardappel schoon, allemaal even groot, en prik ze rondom in. Bak ze op een bakplaat 45–50 minuten, tot ze zacht aanvoelen als je er met een doek in knijpt.',
        'Preheat the oven to 200°C. Scrub a sweet potato per portion, all of the same size, and prick them all over. Bake them on a tray for 45–50 minutes, until they feel soft when you squeeze them through a cloth.',
      ],
      [
        'Spoel tegen het eind van de oventijd de kikkererwten af en dep ze droog. Bak ze in de olie op vrij hoog vuur 5 minuten en roer de komijn er 1 minuut door.',
        'Towards the end of the baking time rinse the chickpeas and pat them dry. Fry them in the oil over fairly high heat for 5 minutes and stir in the cumin for 1 minute.',
      ],
      [
        'Laat de gewassen spinazie er 2–3 minuten bij slinken en kook het vocht weg. Maal er peper over.',
        'Let the washed spinach wilt with them for 2–3 minutes and cook off the liquid. Grind over some pepper.',
      ],
      [
        'Snijd de zoete aardappelen open en druk het vruchtvlees los. Schep de vulling erin, verkruimel de feta erover en geef de yoghurt erbij.',
        'Cut the sweet potatoes open and loosen the flesh. Spoon in the filling, crumble over the feta and serve with the yoghurt.',
      ],
    ],
  }),

  dinner('bloemkoolplaat', {
    category: 'Vega',
    method: 'Oven & pan',
    time: [25, 35],
    name: ['Geroosterde kerriebloemkool', 'Roast curried cauliflower'],
    about: [
      'Bloemkool, aardappel en kikkererwten met kerrie van de bakplaat, met citroenyoghurt.',
      'Cauliflower, potato and chickpeas with curry from the tray, with lemon yoghurt.',
    ],
    ingredients: {
      potato: 400,
      cauliflower: 450,
      curry: 1,
      chickpea: 240,
      greek: 150,
      lemon: 15,
      oliveoil: 20,
    },
    steps: [
      [
        'Verwarm de oven voor op 210 °C. Was de aardappelen, snijd ze met schil in blokjes van 2 cm en verdeel de bloemkool in roosjes van 3 cm.',
        'Preheat the oven to 210°C. Wash the potatoes, cut them, skin on, into 2 cm cubes and cut the cauliflower into 3 cm florets.',
      ],
      [
        'Meng de olie met het kerriepoeder, peper en een snufje zout en schep de groenten er op een bakplaat goed door. Rooster ze 25 minuten en keer ze halverwege.',
        'Mix the oil with the curry powder, pepper and a pinch of salt and toss the vegetables in it on a baking tray. Roast for 25 minutes, turning halfway.',
      ],
      [
        'Spoel de kikkererwten af, dep ze droog en schep ze erdoor. Rooster alles nog 10 minuten, tot de randjes donkerbruin zijn.',
        'Rinse the chickpeas, pat them dry and toss them in. Roast everything for another 10 minutes, until the edges are dark brown.',
      ],
      [
        'Roer de yoghurt met het citroensap en een snufje zout glad. Verdeel de groenten over de borden en schep de koele yoghurt ernaast.',
        'Stir the yoghurt with the lemon juice and a pinch of salt until smooth. Share out the vegetables between the plates and spoon the cool yoghurt alongside.',
      ],
    ],
  }),

  dinner('noedels-tofu', {
    category: 'Vega',
    time: [30, 10],
    name: ['Gewokte spaghetti met tofu en limoen', 'Stir-fried spaghetti with tofu and lime'],
    about: [
      'Spaghetti als noedels: in een hete pan met paprika, krokante tofu en geroosterd sesamzaad.',
      'Spaghetti as noodles: in a hot pan with pepper, crisp tofu and toasted sesame seeds.',
    ],
    ingredients: {
      pasta: 160,
      tofu: 300,
      pepper: 300,
      garlic: 2,
      lime: 25,
      sesame: 15,
      oliveoil: 20,
    },
    steps: [
      [
        'Neem spaghetti als pasta en kook hem 1 minuut korter dan op de verpakking staat. Spoel hem koud en laat goed uitlekken, dan plakt hij niet in de pan.',
        'Use spaghetti as the pasta and cook it 1 minute less than the packet says. Rinse it cold and drain it well, so that it does not stick in the pan.',
      ],
      [
        'Rooster het sesamzaad 1–2 minuten in een droge wok en schep het eruit. Dep de tofu droog, snijd hem in reepjes en bak ze in twee derde van de olie 8–10 minuten, tot ze rondom goudbruin zijn. Bestrooi met zout en schep ze op een bord.',
        'Toast the sesame seeds in a dry wok for 1–2 minutes and tip them out. Pat the tofu dry, cut it into strips and fry them in two thirds of the oil for 8–10 minutes, until golden all over. Sprinkle with salt and lift them onto a plate.',
      ],
      [
        'Snijd de paprika in dunne repen en hak de knoflook. Roerbak de paprika in de rest van de olie op hoog vuur 4 minuten en de knoflook nog 1 minuut.',
        'Cut the pepper into thin strips and chop the garlic. Stir-fry the pepper in the rest of the oil over high heat for 4 minutes, and the garlic for 1 more minute.',
      ],
      [
        'Schep de spaghetti en tofu erdoor en roerbak 2–3 minuten, tot alles heet is en de spaghetti hier en daar kleurt. Maak af met het limoensap, het sesamzaad en een snufje zout.',
        'Toss in the spaghetti and tofu and stir-fry for 2–3 minutes, until everything is hot and the spaghetti colours in places. Finish with the lime juice, sesame seeds and a pinch of salt.',
      ],
    ],
  }),

  dinner('shakshuka', {
    category: 'Vega',
    time: [25, 20],
    name: ['Shakshuka met paprika en brood', 'Shakshuka with peppers and bread'],
    about: [
      'Eieren gegaard in een kruidige saus van tomaat en paprika, zo uit de pan met brood.',
      'Eggs cooked in a spiced tomato and pepper sauce, straight from the pan with bread.',
    ],
    ingredients: {
      onion: 100,
      pepper: 300,
      garlic: 2,
      cumin: 1,
      tomatocan: 400,
      egg: 200,
      bread: 140,
      oliveoil: 15,
    },
    labels: { egg: ['ei', 'egg'] },
    steps: [
      [
        'Snijd de ui in halve ringen, de paprika in dunne repen en de knoflook in plakjes.',
        'Cut the onion into half rings, the pepper into thin strips and slice the garlic.',
      ],
      [
        'Bak de ui en paprika in de olie op middelhoog vuur 10 minuten, tot ze zacht en zoet zijn. Bak de knoflook en komijn 1 minuut mee.',
        'Fry the onion and pepper in the oil over medium heat for 10 minutes, until soft and sweet. Add the garlic and cumin and fry for 1 minute.',
      ],
      [
        'Schep de tomatenblokjes erdoor en laat 10 minuten zonder deksel inkoken, tot de saus dik is. Breng op smaak met peper en zout.',
        'Stir in the chopped tomatoes and let the sauce reduce for 10 minutes without a lid, until thick. Season with pepper and salt.',
      ],
      [
        'Maak voor elk ei een kuiltje in de saus en breek de eieren erin. Laat met het deksel op de pan 7–9 minuten zacht garen, tot het wit en de dooier gestold zijn. Serveer met het geroosterde brood.',
        'Make a hollow in the sauce for each egg and break them in. Cover and cook gently for 7–9 minutes, until the white and the yolk have set. Serve with the toasted bread.',
      ],
    ],
    tip: [
      'Een zachte dooier kan ook, maar niet voor jonge kinderen, ouderen en als je zwanger bent.',
      'A soft yolk is fine too, but not for young children, older people or when you are pregnant.',
    ],
  }),
];
