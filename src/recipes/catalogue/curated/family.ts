/*
 * Defines a set of family dinners as plain data and turns each into a finished recipe through
 * dinner. The calls run when the module loads, and the resulting array goes to the index beside
 * it, which joins it with the other dinner lists. An entry states what is particular to the dish,
 * while dinner fills in the rest: two servings, the method 'Pan' and the tip about mild seasoning.
 * It also derives the allergens from the ingredient keys, so those keys decide more than the
 * shopping amounts.
 */
import { dinner } from './dinner';

/**
 * Amounts are for the whole dish, so serves and ingredients must change together: the pesto pasta
 * has 240 of pasta for 3 servings and the pepper pasta 160 for the default 2, which is 80 each.
 * Steps split the oil by fractions; the omelette takes a quarter of 20, so 5, and the carrot gets
 * the other 15. Allergens follow key order: in the salmon bowl sesame precedes salmon, giving
 * 'Sesam' and then 'Vis'. A key without an entry in notes adds nothing, silently, so a new food
 * that carries an allergen needs an entry there.
 */
export const familyDinners = [
  dinner('kip-boontjes', {
    category: 'Kip',
    time: [30, 10],
    name: ['Citroenkip met boontjes en aardappelen', 'Lemon chicken with green beans and potatoes'],
    about: [
      'Een bord zoals je het kent, met knoflook en citroen als eenvoudige jus.',
      'A plate the way you know it, with garlic and lemon as a simple gravy.',
    ],
    ingredients: { potato: 500, greenbean: 350, chicken: 260, garlic: 2, lemon: 20, oliveoil: 20 },
    steps: [
      [
        'Schil de aardappelen en snijd ze in gelijke stukken. Kook ze 18–20 minuten en doe de schoongemaakte sperziebonen er de laatste 8 minuten bij.',
        'Peel the potatoes and cut them into even pieces. Boil them for 18–20 minutes and add the trimmed green beans for the last 8 minutes.',
      ],
      [
        'Hak de knoflook. Snijd de kipfilets horizontaal door, zodat ze even dik zijn, en bestrooi ze met peper en een snufje zout. Was je handen, het mes en de plank.',
        'Chop the garlic. Halve the chicken breasts horizontally so that they are of even thickness and sprinkle them with pepper and a pinch of salt. Wash your hands, knife and board.',
      ],
      [
        'Bak de kip in de olie op middelhoog vuur 4–5 minuten per kant, tot hij goudbruin is en het sap helder. Leg hem op een bord.',
        'Fry the chicken in the oil over medium heat for 4–5 minutes on each side, until golden brown and the juice runs clear. Lift it onto a plate.',
      ],
      [
        'Bak de knoflook op laag vuur 1 minuut in het bakvet. Roer het aanbaksel los met het citroensap en 2 eetlepels kookwater per portie. Schep de jus over de kip, boontjes en aardappelen.',
        'Fry the garlic in the pan fat over low heat for 1 minute. Stir up the brown bits with the lemon juice and 2 tablespoons of the cooking water per portion. Spoon the gravy over the chicken, beans and potatoes.',
      ],
    ],
  }),

  dinner('kip-pesto', {
    category: 'Kip',
    serves: 3,
    time: [30, 5],
    name: ['Romige pestopasta met kip', 'Creamy pesto pasta with chicken'],
    about: [
      'Pasta waar het hele gezin van eet: pesto, yoghurt en kookwater worden een lichte saus.',
      'Pasta for the whole family: pesto, yoghurt and cooking water become a light sauce.',
    ],
    ingredients: {
      pasta: 240,
      broccoli: 400,
      chicken: 350,
      tomato: 250,
      pesto: 50,
      greek: 100,
      oliveoil: 10,
    },
    steps: [
      [
        'Zet een grote pan water op. Verdeel de broccoli in kleine roosjes en snijd de tomaten in parten. Snijd als laatste de kip in blokjes van 2 cm en was je handen, het mes en de plank.',
        'Put on a large pan of water. Cut the broccoli into small florets and the tomatoes into wedges. Cut the chicken into 2 cm cubes last and wash your hands, knife and board.',
      ],
      [
        'Kook de pasta beetgaar volgens de verpakking en doe de broccoli er de laatste 4 minuten bij. Schep een kopje kookwater uit de pan en giet af.',
        'Cook the pasta until al dente according to the packet and add the broccoli for the last 4 minutes. Scoop out a cup of the cooking water, then drain.',
      ],
      [
        'Bak intussen de kip in de olie op middelhoog vuur 8 minuten, tot hij goudbruin is en vanbinnen niet meer roze. Warm de tomaten de laatste 2 minuten mee.',
        'Meanwhile fry the chicken in the oil over medium heat for 8 minutes, until golden brown and no longer pink inside. Add the tomatoes for the last 2 minutes.',
      ],
      [
        'Haal de pan van het vuur. Roer de pesto en yoghurt met een paar lepels kookwater glad, schep ze met de pasta en broccoli door de kip en maal er peper over.',
        'Take the pan off the heat. Stir the pesto, yoghurt and a few spoonfuls of cooking water until smooth, fold them into the chicken with the pasta and broccoli and grind over some pepper.',
      ],
    ],
    tip: [
      'Genoeg voor twee volwassenen en twee kinderen; samen tellen die als drie volwassen porties. Houd voor kleine eters wat pasta en kip apart voordat de pesto erbij gaat.',
      'Enough for two adults and two children; together they count as three adult servings. For little eaters, set some pasta and chicken aside before the pesto goes in.',
    ],
  }),

  dinner('pasta-paprika-kip', {
    category: 'Kip',
    time: [30, 10],
    name: ['Pasta met kip en romige paprikasaus', 'Pasta with chicken and creamy pepper sauce'],
    about: [
      'Zacht gestoofde paprika met tomaat, romig gemaakt met ricotta.',
      'Gently stewed peppers with tomato, made creamy with ricotta.',
    ],
    ingredients: {
      pasta: 160,
      onion: 100,
      pepper: 300,
      chicken: 230,
      paprika: 1,
      tomatocan: 200,
      ricotta: 80,
      oliveoil: 15,
    },
    steps: [
      [
        'Zet een grote pan water op voor de pasta. Snijd de ui in halve ringen en de paprika in dunne repen, en daarna de kip in reepjes. Was je handen, het mes en de plank.',
        'Put on a large pan of water for the pasta. Cut the onion into half rings and the pepper into thin strips, and then the chicken into strips. Wash your hands, knife and board.',
      ],
      [
        'Bak de kip in de helft van de olie op vrij hoog vuur 6–8 minuten, tot hij goudbruin is en vanbinnen niet meer roze. Schep hem op een bord. Bak de ui en paprika 8 minuten in de rest van de olie en roer het paprikapoeder er 1 minuut door.',
        'Fry the chicken in half the oil over fairly high heat for 6–8 minutes, until golden brown and no longer pink inside. Lift it onto a plate. Fry the onion and pepper in the rest of the oil for 8 minutes and stir in the paprika for 1 minute.',
      ],
      [
        'Doe de tomatenblokjes erbij en laat met het deksel op de pan 8–10 minuten stoven. Kook intussen de pasta beetgaar volgens de verpakking en bewaar een kopje kookwater.',
        'Add the chopped tomatoes, cover and stew for 8–10 minutes. Meanwhile cook the pasta until al dente according to the packet and keep a cup of the cooking water.',
      ],
      [
        'Zet het vuur uit en roer de ricotta met een scheutje kookwater door de saus. Schep de kip en pasta erdoor en breng op smaak met peper en zout.',
        'Turn off the heat and stir the ricotta into the sauce with a splash of cooking water. Fold in the chicken and pasta and season with pepper and salt.',
      ],
    ],
  }),

  dinner('rijst-omelet', {
    category: 'Vega',
    time: [30, 10],
    name: ['Gebakken rijst met doperwten en omelet', 'Fried rice with peas and omelette'],
    about: [
      'Losse, gebakken rijst vol groente, met reepjes omelet erdoor.',
      'Loose fried rice full of vegetables, with strips of omelette.',
    ],
    ingredients: { rice: 150, carrot: 200, garlic: 2, egg: 200, peas: 200, oliveoil: 20 },
    steps: [
      [
        'Kook de rijst volgens de verpakking. Giet hem af en spreid hem uit op een bord, zodat hij kan uitdampen; droge rijst bakt beter.',
        'Cook the rice according to the packet. Drain it and spread it out on a plate to steam dry; dry rice fries better.',
      ],
      [
        'Schil intussen de wortel, snijd hem in blokjes van een halve centimeter en hak de knoflook. Klop het ei los met peper en een snufje zout en bak er in een kwart van de olie in 3–4 minuten een dunne omelet van. Rol hem op en snijd hem in reepjes.',
        'Meanwhile peel the carrot, cut it into half-centimetre cubes and chop the garlic. Beat the egg with pepper and a pinch of salt and make a thin omelette in a quarter of the oil in 3–4 minutes. Roll it up and cut it into strips.',
      ],
      [
        'Roerbak de wortel in de rest van de olie op hoog vuur 5 minuten. Doe de doperwten en knoflook erbij en roerbak nog 3 minuten.',
        'Stir-fry the carrot in the rest of the oil over high heat for 5 minutes. Add the peas and garlic and stir-fry for another 3 minutes.',
      ],
      [
        'Schep de rijst erdoor, druk hem plat en bak hem 3–4 minuten, tot hij heet is en hier en daar knapperig. Schep de omelet erdoor en proef op zout.',
        'Stir in the rice, press it flat and fry for 3–4 minutes, until it is hot and crisp in places. Fold in the omelette and taste for salt.',
      ],
    ],
  }),

  dinner('aardappel-gehakt', {
    category: 'Vlees',
    method: 'Oven & pan',
    time: [30, 20],
    name: ['Ovenschotel met gehakt en aardappel', 'Mince and potato bake'],
    about: [
      'Kruidig gehakt met paprika onder dunne plakjes aardappel en een korstje van kaas.',
      'Savoury mince with pepper under thin slices of potato and a crust of cheese.',
    ],
    ingredients: {
      potato: 500,
      onion: 100,
      pepper: 200,
      beef: 250,
      tomatopaste: 40,
      oregano: 1,
      cheese: 50,
      oliveoil: 10,
    },
    steps: [
      [
        'Verwarm de oven voor op 200 °C. Schil de aardappelen, snijd ze in plakjes van een halve centimeter en kook ze 8 minuten. Giet ze voorzichtig af.',
        'Preheat the oven to 200°C. Peel the potatoes, cut them into half-centimetre slices and boil them for 8 minutes. Drain them gently.',
      ],
      [
        'Snipper de ui en snijd de paprika in blokjes. Bak het gehakt in de helft van de olie op vrij hoog vuur 6 minuten, tot het rul en bruin is en nergens meer roze. Bak de ui en paprika 5 minuten mee.',
        'Chop the onion and dice the pepper. Fry the mince in half the oil over fairly high heat for 6 minutes, until crumbly and brown with no pink left. Add the onion and pepper and fry for 5 minutes.',
      ],
      [
        'Roer de tomatenpuree en oregano er 1 minuut door. Schenk er 75 ml water per portie bij, laat 3 minuten pruttelen en maal er ruim peper over. Schep alles in een ovenschaal.',
        'Stir in the tomato purée and oregano for 1 minute. Pour in 75 ml of water per portion, simmer for 3 minutes and add plenty of pepper. Spoon everything into an ovenproof dish.',
      ],
      [
        'Leg de aardappelplakjes dakpansgewijs op het gehakt, bestrijk ze met de rest van de olie en strooi de kaas erover. Bak de schotel 18–20 minuten, tot de bovenkant goudbruin is.',
        'Overlap the potato slices on top of the mince, brush them with the rest of the oil and scatter over the cheese. Bake for 18–20 minutes, until the top is golden brown.',
      ],
    ],
  }),

  dinner('zalm-rijst', {
    category: 'Vis',
    time: [30, 10],
    name: ['Rijstkom met zalm en limoenkomkommer', 'Rice bowl with salmon and lime cucumber'],
    about: [
      'Warme zalm op rijst, met komkommer en wortel die kort in limoensap hebben gelegen.',
      'Warm salmon on rice, with cucumber and carrot briefly steeped in lime juice.',
    ],
    ingredients: {
      rice: 150,
      cucumber: 250,
      carrot: 150,
      lime: 25,
      sesame: 10,
      salmon: 250,
      oliveoil: 10,
    },
    steps: [
      [
        'Zet de rijst op volgens de verpakking. Snijd de komkommer in dunne plakjes en rasp de geschilde wortel grof. Schep ze om met het limoensap en een snufje zout en laat ze staan.',
        'Start cooking the rice according to the packet. Cut the cucumber into thin slices and grate the peeled carrot coarsely. Toss them with the lime juice and a pinch of salt and let them stand.',
      ],
      [
        'Rooster het sesamzaad 1–2 minuten in een droge koekenpan en schep het eruit.',
        'Toast the sesame seeds in a dry frying pan for 1–2 minutes and tip them out.',
      ],
      [
        'Voel of er nog graatjes in de zalm zitten, dep hem droog en bestrooi hem met peper en een snufje zout. Bak hem in de olie op middelhoog vuur 4–5 minuten per kant, tot hij dof is en in vlokken uit elkaar valt.',
        'Check the salmon for small bones, pat it dry and sprinkle with pepper and a pinch of salt. Fry it in the oil over medium heat for 4–5 minutes on each side, until opaque and flaking apart.',
      ],
      [
        'Verdeel de rijst over de kommen en leg de groenten en de zalm in vlokken erop. Schep het limoensap uit de kom erover en strooi het sesamzaad erop.',
        'Divide the rice between the bowls and top with the vegetables and the flaked salmon. Spoon over the lime juice from the bowl and scatter on the sesame seeds.',
      ],
    ],
  }),

  dinner('couscous-gehakt', {
    category: 'Vlees',
    time: [30, 10],
    name: ['Couscous met komijngehakt en courgette', 'Couscous with cumin mince and courgette'],
    about: [
      'Rul gehakt met komijn en sappige groenten, met yoghurt voor de frisheid.',
      'Crumbly mince with cumin and juicy vegetables, with yoghurt for freshness.',
    ],
    ingredients: {
      couscous: 150,
      onion: 100,
      zucchini: 300,
      tomato: 250,
      beef: 250,
      cumin: 1,
      yoghurt: 100,
      oliveoil: 10,
    },
    steps: [
      [
        'Snipper de ui en snijd de courgette en tomaten in blokjes.',
        'Chop the onion and dice the courgette and tomatoes.',
      ],
      [
        'Bak het gehakt in de olie op vrij hoog vuur 6–7 minuten, tot het rul en bruin is en nergens meer roze. Bak de ui en komijn 3 minuten mee.',
        'Fry the mince in the oil over fairly high heat for 6–7 minutes, until crumbly and brown with no pink left. Add the onion and cumin and fry for 3 minutes.',
      ],
      [
        'Schep de courgette en tomaten erdoor en laat 8–10 minuten zacht stoven. Laat intussen de couscous wellen volgens de verpakking en roer hem los. Breng het gehakt op smaak met peper en zout.',
        'Stir in the courgette and tomatoes and let it stew gently for 8–10 minutes. Meanwhile soak the couscous according to the packet and fluff it up. Season the mince with pepper and salt.',
      ],
      [
        'Schep het gehakt met het vocht over de couscous en lepel er yoghurt op.',
        'Spoon the mince and its juices over the couscous and top with yoghurt.',
      ],
    ],
  }),

  dinner('spaghetti-gehakt', {
    category: 'Vlees',
    serves: 3,
    time: [30, 20],
    name: ['Spaghetti met gehaktsaus', 'Spaghetti with meat sauce'],
    about: [
      'De klassieker voor doordeweeks, met veel wortel en tomaat in een saus die even mag pruttelen.',
      'The weekday classic, with plenty of carrot and tomato in a sauce that gets time to simmer.',
    ],
    ingredients: {
      onion: 150,
      carrot: 250,
      garlic: 2,
      beef: 300,
      tomatopaste: 40,
      oregano: 1,
      tomatocan: 400,
      pasta: 240,
      oliveoil: 15,
    },
    steps: [
      [
        'Snipper de ui, rasp de geschilde wortel grof en hak de knoflook.',
        'Chop the onion, grate the peeled carrot coarsely and chop the garlic.',
      ],
      [
        'Bak het gehakt in de helft van de olie op vrij hoog vuur 7–8 minuten, tot het rul en diepbruin is en nergens meer roze.',
        'Fry the mince in half the oil over fairly high heat for 7–8 minutes, until crumbly and deep brown with no pink left.',
      ],
      [
        'Doe de rest van de olie, de ui en de wortel erbij en bak 6 minuten op middelhoog vuur. Bak de knoflook, tomatenpuree en oregano 1 minuut mee.',
        'Add the rest of the oil, the onion and the carrot and fry over medium heat for 6 minutes. Add the garlic, tomato purée and oregano and fry for 1 minute.',
      ],
      [
        'Schenk de tomatenblokjes en een half kopje water erbij. Laat de saus met het deksel schuin op de pan 20 minuten zacht pruttelen en roer af en toe.',
        'Pour in the chopped tomatoes and half a cup of water. Set the lid ajar and let the sauce simmer gently for 20 minutes, stirring now and then.',
      ],
      [
        'Kook de spaghetti tegen het einde beetgaar volgens de verpakking. Houd een kopje kookwater achter en giet af.',
        'Towards the end cook the spaghetti until al dente according to the packet. Keep a cup of the cooking water, then drain.',
      ],
      [
        'Breng de saus op smaak met peper en zout. Schep de spaghetti erdoor met een scheutje kookwater, zodat de saus blijft hangen.',
        'Season the sauce with pepper and salt. Fold in the spaghetti with a splash of cooking water, so that the sauce clings to it.',
      ],
    ],
    tip: [
      'Genoeg voor twee volwassenen en twee kinderen; samen tellen die als drie volwassen porties. De saus kan goed in de vriezer: maak gerust het dubbele.',
      'Enough for two adults and two children; together they count as three adult servings. The sauce freezes well, so feel free to make double.',
    ],
  }),
];
