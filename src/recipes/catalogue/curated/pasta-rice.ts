/*
 * Holds the dinners built on pasta, rice, bulgur and couscous, written as data and passed one by
 * one through dinner while the module loads. None of them sets serves, method, tip or labels, so
 * they all come out as two adult servings made by the method 'Pan', with the shared tip on mild
 * seasoning and the curated labels unchanged. What dinner returns is collected in one array, in
 * the order written, which the index places ahead of the other groups.
 */
import { dinner } from './dinner';

/**
 * The first argument becomes part of the recipe's id, so 'bulgur' yields 'meal-bulgur', and
 * renaming it changes the id. Numbers under ingredients do not share one unit: garlic: 2 means two
 * cloves and oregano: 1 a teaspoon, while pasta: 160 is grams for two people. Steps refer to these
 * totals by fraction, so check them when an amount changes: the tofu dish fries the tofu in two
 * thirds of 15, so 10, and leaves 5 for the broccoli. In time, the first number is active work and
 * the second is waiting; the feta couscous has [20, 0], matching the twenty minutes its
 * description promises.
 */
export const pastaAndRice = [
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
        'Cook the pasta until al dente according to the packet. Let the broccoli cook with it for the last 4 minutes. Scoop out half a cup of the cooking water, then drain.',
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

  dinner('pasta-tonijn', {
    category: 'Vis',
    time: [25, 10],
    name: ['Pasta met tonijn en courgette', 'Pasta with tuna and courgette'],
    about: [
      'Een vlotte tomatensaus uit de voorraadkast, met gebakken courgette en veel basilicum.',
      'A quick tomato sauce from the store cupboard, with fried courgette and plenty of basil.',
    ],
    ingredients: {
      pasta: 160,
      onion: 100,
      zucchini: 300,
      tomatocan: 400,
      tuna: 150,
      basil: 10,
      oliveoil: 15,
    },
    steps: [
      [
        'Snipper de ui en snijd de courgette in halve plakjes van een halve centimeter. Zet water op voor de pasta.',
        'Chop the onion and cut the courgette into half slices half a centimetre thick. Put on water for the pasta.',
      ],
      [
        'Bak de courgette in de olie op vrij hoog vuur 5 minuten zonder veel te roeren, tot hij bruine plekken heeft. Doe de ui erbij en bak 3 minuten mee.',
        'Fry the courgette in the oil over fairly high heat for 5 minutes without stirring much, until it has brown patches. Add the onion and fry for 3 more minutes.',
      ],
      [
        'Schep de tomatenblokjes erdoor en laat de saus 10 minuten zacht pruttelen. Kook intussen de pasta beetgaar volgens de verpakking.',
        'Stir in the chopped tomatoes and let the sauce simmer gently for 10 minutes. Meanwhile cook the pasta until al dente according to the packet.',
      ],
      [
        'Schep de uitgelekte tonijn en de pasta door de saus en warm alles 1 minuut door. Breng op smaak met peper en een snufje zout en scheur de basilicum erover.',
        'Fold the drained tuna and the pasta into the sauce and heat through for 1 minute. Season with pepper and a pinch of salt and tear the basil over the top.',
      ],
    ],
  }),

  dinner('pasta-zalm', {
    category: 'Vis',
    time: [30, 5],
    name: ['Romige pasta met zalm en doperwten', 'Creamy pasta with salmon and peas'],
    about: [
      'Zachte zalm en zoete doperwten in een lichte saus van ricotta en citroen.',
      'Tender salmon and sweet peas in a light sauce of ricotta and lemon.',
    ],
    ingredients: { pasta: 160, salmon: 250, peas: 250, ricotta: 100, lemon: 15, oliveoil: 10 },
    steps: [
      [
        'Zet een grote pan water op. Voel of er nog graatjes in de zalm zitten, dep hem droog en snijd hem in blokjes van 3 cm.',
        'Put on a large pan of water. Check the salmon for small bones, pat it dry and cut it into 3 cm cubes.',
      ],
      [
        'Kook de pasta beetgaar volgens de verpakking en doe de doperwten er de laatste 4 minuten bij. Schep een kopje kookwater uit de pan en giet af.',
        'Cook the pasta until al dente according to the packet and add the peas for the last 4 minutes. Scoop out a cup of the cooking water, then drain.',
      ],
      [
        'Bak intussen de zalm in de olie op middelhoog vuur 4–5 minuten en keer de blokjes voorzichtig. Ze zijn gaar als ze dof zijn en in vlokken uit elkaar vallen.',
        'Meanwhile fry the salmon in the oil over medium heat for 4–5 minutes, turning the cubes carefully. They are done when they are opaque and flake apart.',
      ],
      [
        'Roer in de warme kookpan de ricotta, het citroensap en een paar lepels kookwater tot een gladde saus. Schep de pasta, doperwten en zalm erdoor en maak af met peper en een snufje zout.',
        'In the warm pasta pan stir the ricotta, lemon juice and a few spoonfuls of cooking water to a smooth sauce. Fold in the pasta, peas and salmon and finish with pepper and a pinch of salt.',
      ],
    ],
  }),

  dinner('pasta-erwten', {
    category: 'Vega',
    time: [25, 5],
    name: ['Groene pasta met doperwten en feta', 'Green pasta with peas and feta'],
    about: [
      'De helft van de doperwten wordt saus, de andere helft blijft heel. Fris van citroen en basilicum.',
      'Half the peas become the sauce, the other half stay whole. Fresh with lemon and basil.',
    ],
    ingredients: {
      pasta: 160,
      zucchini: 250,
      peas: 350,
      basil: 10,
      lemon: 15,
      feta: 80,
      oliveoil: 15,
    },
    steps: [
      [
        'Kook de pasta beetgaar volgens de verpakking en doe de doperwten er de laatste 4 minuten bij. Schep een kopje kookwater uit de pan en giet af.',
        'Cook the pasta until al dente according to the packet and add the peas for the last 4 minutes. Scoop out a cup of the cooking water, then drain.',
      ],
      [
        'Snijd intussen de courgette in dunne halve plakjes en bak ze in een derde van de olie op hoog vuur 5 minuten, tot ze kleuren.',
        'Meanwhile cut the courgette into thin half slices and fry them in a third of the oil over high heat for 5 minutes, until they colour.',
      ],
      [
        'Schep ongeveer de helft van de doperwten uit de pasta in een hoge beker. Pureer ze met de basilicum, het citroensap, de rest van de olie en 2 eetlepels kookwater per portie tot een gladde saus.',
        'Spoon about half the peas out of the pasta into a tall jug. Blend them with the basil, lemon juice, the rest of the oil and 2 tablespoons of cooking water per portion to a smooth sauce.',
      ],
      [
        'Schep de pasta om met de saus en de courgette; een scheutje kookwater maakt hem soepeler. Verkruimel de feta erover en maal er peper over. Zout is niet nodig.',
        'Toss the pasta with the sauce and the courgette; a splash of cooking water loosens it. Crumble the feta on top and grind over some pepper. It needs no salt.',
      ],
    ],
  }),

  dinner('rijst-kip', {
    category: 'Kip',
    time: [30, 10],
    name: ['Rijst met kip, paprika en mais', 'Rice with chicken, pepper and sweetcorn'],
    about: [
      'Zoete paprika, knapperige mais en malse kip, samen gebakken met paprikapoeder.',
      'Sweet pepper, crisp sweetcorn and tender chicken, fried together with paprika.',
    ],
    ingredients: {
      rice: 150,
      chicken: 250,
      onion: 100,
      pepper: 300,
      corn: 140,
      paprika: 1,
      oliveoil: 15,
    },
    steps: [
      [
        'Zet de rijst op volgens de verpakking. Snijd intussen de ui in halve ringen en de paprika in repen, en pas daarna de kip in reepjes. Was je handen, het mes en de plank.',
        'Start cooking the rice according to the packet. Meanwhile cut the onion into half rings and the pepper into strips, and only then the chicken into thin strips. Wash your hands, knife and board.',
      ],
      [
        'Bak de kip in de helft van de olie op vrij hoog vuur 6–8 minuten, tot de reepjes goudbruin zijn en vanbinnen nergens meer roze. Schep ze op een bord.',
        'Fry the chicken in half the oil over fairly high heat for 6–8 minutes, until the strips are golden brown and no longer pink inside. Lift them onto a plate.',
      ],
      [
        'Bak in dezelfde pan de ui en paprika in de rest van de olie 8 minuten, tot ze zacht zijn en hier en daar bruin. Roer het paprikapoeder er op laag vuur 1 minuut door.',
        'In the same pan fry the onion and pepper in the rest of the oil for 8 minutes, until soft and brown in places. Stir in the paprika over low heat for 1 minute.',
      ],
      [
        'Schep de mais, de kip en een scheutje water erdoor en warm alles 2 minuten door. Breng op smaak met peper en zout en serveer met de rijst.',
        'Stir in the sweetcorn, the chicken and a splash of water and heat everything through for 2 minutes. Season with pepper and salt and serve with the rice.',
      ],
    ],
  }),

  dinner('rijst-tofu', {
    category: 'Vega',
    time: [30, 10],
    name: ['Rijst met krokante tofu en broccoli', 'Rice with crisp tofu and broccoli'],
    about: [
      'Goudbruine tofu met beetgare broccoli, knoflook en een flinke kneep limoen.',
      'Golden tofu with tender-crisp broccoli, garlic and a good squeeze of lime.',
    ],
    ingredients: {
      rice: 150,
      tofu: 300,
      broccoli: 400,
      garlic: 2,
      lime: 20,
      sesame: 10,
      oliveoil: 15,
    },
    steps: [
      [
        'Zet de rijst op volgens de verpakking. Druk de tofu droog tussen keukenpapier en snijd hem in blokjes van 2 cm. Verdeel de broccoli in kleine roosjes en hak de knoflook.',
        'Start cooking the rice according to the packet. Press the tofu dry between kitchen paper and cut it into 2 cm cubes. Cut the broccoli into small florets and chop the garlic.',
      ],
      [
        'Rooster het sesamzaad 1–2 minuten in een droge, ruime koekenpan en schep het eruit. Bak de tofu in twee derde van de olie 8–10 minuten. Keer hem pas als de onderkant bruin is en bestrooi hem met een snufje zout.',
        'Toast the sesame seeds in a wide, dry frying pan for 1–2 minutes and tip them out. Fry the tofu in two thirds of the oil for 8–10 minutes. Only turn it once the underside is brown, and sprinkle with a pinch of salt.',
      ],
      [
        'Schep de tofu op een bord. Bak de broccoli 3 minuten in de rest van de olie, doe er 2 eetlepels water per portie bij en stoom hem met een deksel erop 4 minuten. Bak de knoflook de laatste minuut zonder deksel mee.',
        'Lift the tofu onto a plate. Fry the broccoli in the rest of the oil for 3 minutes, add 2 tablespoons of water per portion, cover and steam for 4 minutes. Take off the lid and add the garlic for the last minute.',
      ],
      [
        'Schep de tofu en het limoensap door de broccoli en proef of er nog peper of zout bij moet. Verdeel met de rijst over de kommen en strooi het sesamzaad erover.',
        'Fold the tofu and lime juice into the broccoli and taste for pepper and salt. Share out with the rice between the bowls and scatter over the sesame seeds.',
      ],
    ],
  }),

  dinner('rijst-bonen', {
    category: 'Vega',
    time: [25, 10],
    name: ['Rijst met bonen, mais en limoen', 'Rice with beans, sweetcorn and lime'],
    about: [
      'Warme bonen en geblakerde mais met een frisse salsa van tomaat en limoen.',
      'Warm beans and charred sweetcorn with a fresh tomato and lime salsa.',
    ],
    ingredients: {
      rice: 150,
      tomato: 200,
      lime: 20,
      onion: 100,
      corn: 140,
      kidney: 240,
      oliveoil: 15,
    },
    steps: [
      [
        'Zet de rijst op volgens de verpakking. Snijd de tomaten in blokjes, meng ze met het limoensap en een snufje zout en laat deze salsa staan.',
        'Start cooking the rice according to the packet. Dice the tomatoes, mix them with the lime juice and a pinch of salt and let this salsa stand.',
      ],
      [
        'Snijd de ui in halve ringen en fruit ze in de olie op middelhoog vuur 8 minuten, tot ze goudbruin zijn.',
        'Cut the onion into half rings and cook them in the oil over medium heat for 8 minutes, until golden brown.',
      ],
      [
        'Zet het vuur hoger, doe de uitgelekte mais erbij en bak 4 minuten, tot er donkere korrels tussen zitten. Spoel de bonen af en warm ze 3 minuten mee met een scheutje water. Breng op smaak met peper en zout.',
        'Turn up the heat, add the drained sweetcorn and fry for 4 minutes, until some kernels are dark. Rinse the beans, add them and heat for 3 minutes with a splash of water. Season with pepper and salt.',
      ],
      [
        'Verdeel de rijst over de kommen en schep de bonen en de koele salsa erop.',
        'Divide the rice between the bowls and top with the beans and the cool salsa.',
      ],
    ],
  }),

  dinner('bulgur', {
    category: 'Vega',
    time: [25, 10],
    name: ['Bulgur met pompoen en kikkererwten', 'Bulgur with pumpkin and chickpeas'],
    about: [
      'Zoete pompoen met komijn op losse bulgur, met koele yoghurt erover.',
      'Sweet pumpkin with cumin on fluffy bulgur, topped with cool yoghurt.',
    ],
    ingredients: {
      bulgur: 140,
      pumpkin: 400,
      onion: 100,
      chickpea: 240,
      cumin: 1,
      yoghurt: 100,
      oliveoil: 15,
    },
    steps: [
      [
        'Snijd de pompoen in blokjes van 2 cm en de ui in parten. Kook de bulgur volgens de verpakking en roer hem los met een vork.',
        'Cut the pumpkin into 2 cm cubes and the onion into wedges. Cook the bulgur according to the packet and fluff it up with a fork.',
      ],
      [
        'Bak de pompoen en ui in de olie op vrij hoog vuur 6 minuten, tot de randjes bruin zijn. Roer de komijn er 1 minuut door.',
        'Fry the pumpkin and onion in the oil over fairly high heat for 6 minutes, until the edges are brown. Stir in the cumin for 1 minute.',
      ],
      [
        'Schep de afgespoelde kikkererwten en een flinke scheut water erdoor, leg het deksel op de pan en laat 8–10 minuten zacht stoven. De pompoen is gaar als hij meegeeft onder een vork. Breng op smaak met peper en zout.',
        'Stir in the rinsed chickpeas and a good splash of water, cover and let it stew gently for 8–10 minutes. The pumpkin is done when it gives under a fork. Season with pepper and salt.',
      ],
      [
        'Schep de groenten op de bulgur en lepel de koude yoghurt erover.',
        'Spoon the vegetables over the bulgur and top with the cold yoghurt.',
      ],
    ],
  }),

  dinner('couscous-kip', {
    category: 'Kip',
    time: [30, 10],
    name: ['Couscous met kip en zoete wortel', 'Couscous with chicken and sweet carrots'],
    about: [
      'Kip met komijn en langzaam gebakken wortel, met een lepel yoghurt als saus.',
      'Chicken with cumin and slowly fried carrots, with a spoonful of yoghurt as the sauce.',
    ],
    ingredients: { couscous: 150, carrot: 350, chicken: 250, cumin: 1, yoghurt: 100, oliveoil: 15 },
    steps: [
      [
        'Schil de wortels en snijd ze in schuine plakjes van een halve centimeter. Snijd daarna de kip in blokjes van 2 cm en was je handen, het mes en de plank.',
        'Peel the carrots and cut them into diagonal slices half a centimetre thick. Then cut the chicken into 2 cm cubes and wash your hands, knife and board.',
      ],
      [
        'Bak de wortels in de helft van de olie op middelhoog vuur 5 minuten. Doe er een scheutje water bij, leg het deksel op de pan en laat ze in 8–10 minuten zacht worden.',
        'Fry the carrots in half the oil over medium heat for 5 minutes. Add a splash of water, cover the pan and let them soften for 8–10 minutes.',
      ],
      [
        'Bak intussen in een tweede pan de kip in de rest van de olie 8 minuten, tot hij goudbruin is en vanbinnen niet meer roze. Bak de komijn en een snufje zout de laatste minuut mee. Laat de couscous wellen volgens de verpakking.',
        'Meanwhile fry the chicken in a second pan in the rest of the oil for 8 minutes, until golden brown and no longer pink inside. Add the cumin and a pinch of salt for the last minute. Soak the couscous according to the packet.',
      ],
      [
        'Roer de couscous los en schep de wortels erdoor. Proef, maak op smaak met peper en zout en serveer met de kip en de yoghurt.',
        'Fluff up the couscous and fold in the carrots. Taste, season with pepper and salt and serve with the chicken and the yoghurt.',
      ],
    ],
  }),

  dinner('couscous-feta', {
    category: 'Vega',
    time: [20, 0],
    name: ['Frisse couscous met feta en komkommer', 'Fresh couscous with feta and cucumber'],
    about: [
      'Een couscoussalade voor een warme avond, in twintig minuten op tafel.',
      'A couscous salad for a warm evening, on the table in twenty minutes.',
    ],
    ingredients: {
      couscous: 150,
      lemon: 25,
      cucumber: 200,
      tomato: 250,
      pepper: 150,
      feta: 100,
      oliveoil: 15,
    },
    steps: [
      [
        'Laat de couscous in heet water wellen volgens de verpakking. Roer hem los met een vork en spreid hem uit op een bord, zodat hij snel afkoelt.',
        'Soak the couscous in hot water according to the packet. Fluff it up with a fork and spread it out on a plate, so that it cools quickly.',
      ],
      [
        'Snijd intussen de komkommer, tomaten en paprika in kleine blokjes.',
        'Meanwhile cut the cucumber, tomatoes and pepper into small cubes.',
      ],
      [
        'Klop in een grote kom het citroensap met de olie en peper. Schep de groenten en de couscous erdoor.',
        'In a large bowl whisk the lemon juice with the oil and pepper. Fold in the vegetables and the couscous.',
      ],
      [
        'Verkruimel de feta erover en schep één keer om. Proef pas daarna: de feta brengt zout mee.',
        'Crumble over the feta and toss once. Taste only then: the feta brings its own salt.',
      ],
    ],
  }),
];
