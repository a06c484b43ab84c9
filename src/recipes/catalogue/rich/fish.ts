/*
 * Holds the fish and shellfish dinners as data and turns each into a finished recipe through
 * dinner while the module loads. The array keeps the order written here. Each entry gives its
 * address name first and then the dish, whose ingredient keys decide the allergen notes and
 * whether the wine advice is added. Garlic pasta with shrimps, for instance, lists whitewine, so
 * it gains both the sulphite note and the longer tip.
 */
import { dinner } from './dinner';

/**
 * Amounts cover the whole dish for two, while some steps count per portion: 50 ml of water per
 * portion in the curry means 100 ml, and three tuna cakes per portion means six. Steps also divide
 * amounts in words, so check them when changing a number: three quarters of the 200 milk for the
 * cod puts 150 in the sauce and leaves 50 for the mash. Keep each address name distinct, as it
 * becomes the id. Notes follow from the keys: the fish pie gets Gluten (tarwe), Melk, Mosterd and
 * Vis from flour, dairy, mustard and its two fish.
 */
export const fishDinners = [
  dinner('zalm-teriyaki-rijst', {
    category: 'Vis',
    method: 'Pan',
    time: [30, 0],
    name: ['Zalm teriyaki met sesamspinazie', 'Salmon teriyaki with sesame spinach'],
    about: [
      'Zalm met een glanzend laagje soja en honing, op rijst met nootachtige spinazie.',
      'Salmon with a glossy coat of soy and honey, on rice with nutty spinach.',
    ],
    ingredients: {
      rice: 140,
      soysauce: 25,
      honey: 15,
      ginger: 10,
      lime: 10,
      sesame: 15,
      spinach: 300,
      salmon: 260,
      oliveoil: 10,
      cucumber: 150,
    },
    steps: [
      [
        'Kook de rijst volgens de verpakking. Roer de sojasaus, honing, geraspte gember en het limoensap door elkaar.',
        'Cook the rice according to the packet. Mix the soy sauce, honey, grated ginger and lime juice.',
      ],
      [
        'Rooster het sesamzaad 1–2 minuten in een droge koekenpan en schep het eruit. Laat de gewassen spinazie in dezelfde pan 2 minuten slinken, knijp het vocht eruit en meng hem met de helft van het sesamzaad.',
        'Toast the sesame seeds in a dry frying pan for 1–2 minutes and tip them out. Wilt the washed spinach in the same pan for 2 minutes, squeeze out the liquid and mix in half the sesame seeds.',
      ],
      [
        'Controleer de zalm op graatjes en dep hem droog. Bak hem in de olie op middelhoog vuur 4 minuten op het vel en 2–3 minuten op de andere kant.',
        'Check the salmon for small bones and pat it dry. Fry it in the oil over medium heat for 4 minutes skin side down and 2–3 minutes on the other side.',
      ],
      [
        'Schenk de saus om de vis en lepel hem er 1–2 minuten overheen, tot hij dik is en de zalm in vlokken uit elkaar valt. Serveer met de rijst, spinazie, komkommer en de rest van het sesamzaad.',
        'Pour the sauce around the fish and spoon it over for 1–2 minutes, until it is thick and the salmon flakes apart. Serve with the rice, spinach, cucumber and the rest of the sesame seeds.',
      ],
    ],
    tip: [
      'Zet de pan in de week zodra de vis eruit is: de saus wordt keihard als hij afkoelt.',
      'Soak the pan as soon as the fish is out: the sauce sets hard as it cools.',
    ],
  }),

  dinner('zalm-oven-kappertjes', {
    category: 'Vis',
    method: 'Oven',
    time: [15, 35],
    name: ['Zalm uit de oven met kappertjesboter', 'Baked salmon with caper butter'],
    about: [
      'Zalm, aardappeltjes en boontjes van één bakplaat, met een smeltend klontje citroenboter.',
      'Salmon, potatoes and green beans from one tray, with a melting knob of lemon butter.',
    ],
    ingredients: {
      potato: 450,
      oliveoil: 10,
      greenbean: 250,
      butter: 20,
      capers: 10,
      lemonpeel: 2,
      parsley: 5,
      salmon: 250,
      lemon: 10,
    },
    steps: [
      [
        'Verwarm de oven voor op 200 °C. Snijd de gewassen aardappelen in parten, schep ze op een bakplaat om met de olie en peper en rooster ze 20 minuten. Kook intussen de sperziebonen 6 minuten.',
        'Preheat the oven to 200°C. Cut the washed potatoes into wedges, toss them on a baking tray with the oil and some pepper and roast for 20 minutes. Meanwhile boil the green beans for 6 minutes.',
      ],
      [
        'Prak de zachte boter met de gehakte kappertjes, citroenschil en gehakte peterselie.',
        'Mash the soft butter with the chopped capers, lemon zest and chopped parsley.',
      ],
      [
        'Schep de boontjes door de aardappelen. Controleer de zalm op graatjes, leg hem erop en verdeel de boter erover. Bak alles nog 12–15 minuten, tot de vis dof is en in vlokken uit elkaar valt. Sprenkel het citroensap erover.',
        'Mix the beans into the potatoes. Check the salmon for small bones, lay it on top and dot with the butter. Bake everything for another 12–15 minutes, until the fish is opaque and flakes apart. Sprinkle over the lemon juice.',
      ],
    ],
    tip: [
      'De kappertjesboter kan in een rolletje de vriezer in. Snijd er een plak af voor vis, aardappel of boontjes.',
      'The caper butter freezes well in a roll. Cut off a slice for fish, potatoes or beans.',
    ],
  }),

  dinner('pasta-gerookte-zalm', {
    category: 'Vis',
    method: 'Pan',
    time: [15, 0],
    name: ['Pasta met gerookte zalm en roomkaas', 'Pasta with smoked salmon and cream cheese'],
    about: [
      'Zo klaar als de pasta kookt: een saus van roomkaas, citroen en kookwater.',
      'Done in the time the pasta takes: a sauce of cream cheese, lemon and cooking water.',
    ],
    ingredients: {
      pasta: 170,
      peas: 200,
      zucchini: 250,
      oliveoil: 10,
      creamcheese: 50,
      lemon: 15,
      lemonpeel: 2,
      smokedsalmon: 120,
      chives: 10,
    },
    steps: [
      [
        'Kook de pasta beetgaar volgens de verpakking, in water zonder zout, en doe de doperwten er de laatste 4 minuten bij. Houd een kopje kookwater achter.',
        'Cook the pasta until al dente according to the packet, in unsalted water, and add the peas for the last 4 minutes. Keep a cup of the cooking water.',
      ],
      [
        'Bak intussen de courgette in halve plakjes in de olie op hoog vuur 6 minuten. Zet het vuur uit en roer de roomkaas, het citroensap, de citroenschil en een scheut kookwater erdoor.',
        'Meanwhile fry the courgette in half slices in the oil over high heat for 6 minutes. Turn off the heat and stir in the cream cheese, lemon juice, lemon zest and a splash of cooking water.',
      ],
      [
        'Schep de pasta en doperwten door de saus en maal er ruim peper over. Leg de zalm er in reepjes op, zodat hij net lauw wordt, en knip de bieslook erover.',
        'Fold the pasta and peas into the sauce and add plenty of pepper. Lay strips of salmon on top, so that they just warm through, and snip over the chives.',
      ],
    ],
    tip: [
      'Ben je zwanger? Bak de gerookte zalm dan 3 minuten mee, tot hij door en door heet is.',
      'Are you pregnant? Then add the smoked salmon to the pan for 3 minutes, until it is hot all the way through.',
    ],
  }),

  dinner('kabeljauw-mosterdsaus-puree', {
    category: 'Vis',
    method: 'Pan',
    time: [30, 0],
    name: ['Kabeljauw met mosterdsaus en puree', 'Cod with mustard sauce and mash'],
    about: [
      'Zachte kabeljauw met een pittige saus, smeuïge puree en worteltjes.',
      'Delicate cod with a lively sauce, creamy mash and carrots.',
    ],
    ingredients: {
      potato: 500,
      carrot: 300,
      milk: 200,
      butter: 25,
      flour: 10,
      mustard: 20,
      cod: 300,
      oliveoil: 10,
      parsley: 5,
      lemon: 5,
    },
    steps: [
      [
        'Kook de geschilde aardappelen in stukken 18–20 minuten en de wortel in plakjes de laatste 10 minuten in een tweede pan.',
        'Boil the peeled and chopped potatoes for 18–20 minutes and the sliced carrots in a second pan for the last 10 minutes.',
      ],
      [
        'Smelt ruim de helft van de boter, roer het meel er 1 minuut door en voeg al roerend drie kwart van de melk toe. Laat 3 minuten zacht koken en roer de mosterd en het citroensap erdoor.',
        'Melt just over half the butter, stir in the flour for 1 minute and add three quarters of the milk, stirring. Cook gently for 3 minutes and stir in the mustard and lemon juice.',
      ],
      [
        'Controleer de vis op graatjes, dep hem droog en bestrooi hem met peper en een snufje zout. Bak hem in de olie op middelhoog vuur 3–4 minuten per kant, tot hij dof is en in vlokken uit elkaar valt.',
        'Check the fish for small bones, pat it dry and season with pepper and a pinch of salt. Fry it in the oil over medium heat for 3–4 minutes on each side, until opaque and flaking apart.',
      ],
      [
        'Stamp de aardappelen met de rest van de warme melk en boter. Serveer de vis op de puree met de wortels, mosterdsaus en peterselie.',
        'Mash the potatoes with the rest of the warm milk and butter. Serve the fish on the mash with the carrots, mustard sauce and parsley.',
      ],
    ],
    tip: [
      'Kabeljauw breekt makkelijk: keer hem één keer, met een brede spatel.',
      'Cod breaks easily: turn it once only, with a wide spatula.',
    ],
  }),

  dinner('kabeljauw-chorizo-bonen', {
    category: 'Vis',
    method: 'Pan & oven',
    time: [20, 15],
    name: ['Kabeljauw met chorizo en witte bonen', 'Cod with chorizo and white beans'],
    about: [
      'Vis die gaart op een bedje van bonen en tomaat, met de pit van een beetje chorizo.',
      'Fish that bakes on a bed of beans and tomato, with the warmth of a little chorizo.',
    ],
    ingredients: {
      chorizo: 40,
      onion: 100,
      pepper: 200,
      garlic: 2,
      tomatocan: 400,
      whitebean: 240,
      cod: 300,
      oliveoil: 5,
      lemon: 10,
      parsley: 10,
      ciabatta: 120,
    },
    steps: [
      [
        'Verwarm de oven voor op 200 °C. Bak de chorizo in blokjes in een droge, ovenvaste pan op middelhoog vuur 3 minuten. Bak de gesnipperde ui en paprika in repen 7 minuten mee en de gehakte knoflook 1 minuut.',
        'Preheat the oven to 200°C. Fry the diced chorizo in a dry, ovenproof pan over medium heat for 3 minutes. Add the chopped onion and sliced pepper and fry for 7 minutes, then add the chopped garlic for 1 minute.',
      ],
      [
        'Schep de tomatenblokjes en afgespoelde bonen erdoor en laat 5 minuten pruttelen.',
        'Stir in the chopped tomatoes and the rinsed beans and simmer for 5 minutes.',
      ],
      [
        'Controleer de vis op graatjes, leg hem op de bonen en bestrijk hem met de olie en peper. Bak 12–14 minuten in de oven, tot hij dof is en in vlokken uit elkaar valt.',
        'Check the fish for small bones, lay it on the beans and brush it with the oil and some pepper. Bake in the oven for 12–14 minutes, until opaque and flaking apart.',
      ],
      [
        'Sprenkel het citroensap erover, strooi de peterselie erop en geef de warme ciabatta erbij.',
        'Sprinkle over the lemon juice and parsley and serve with the warm ciabatta.',
      ],
    ],
    tip: [
      'Leg na het bakken een pannenlap om de steel: die blijft lang heet.',
      'Wrap a pot holder round the handle after baking: it stays hot for a long time.',
    ],
  }),

  dinner('vistaco-tilapia-limoen', {
    category: 'Vis',
    method: 'Pan',
    time: [25, 0],
    name: ['Vistaco’s met tilapia en limoenroom', 'Fish tacos with tilapia and lime cream'],
    about: [
      'Kruidige vis met krokante wortel en komkommer en een frisse saus.',
      'Spiced fish with crunchy carrot and cucumber and a fresh sauce.',
    ],
    ingredients: {
      carrot: 150,
      cucumber: 150,
      lime: 25,
      sourcream: 60,
      tilapia: 260,
      flour: 15,
      paprika: 3,
      cumin: 2,
      oliveoil: 15,
      tortilla: 4,
      avocado: 100,
    },
    steps: [
      [
        'Snijd de wortel en komkommer in dunne reepjes en schep ze om met de helft van het limoensap en een snufje zout. Snijd de avocado in plakjes en roer de rest van het limoensap door de zure room.',
        'Cut the carrot and cucumber into thin strips and toss them with half the lime juice and a pinch of salt. Slice the avocado and stir the rest of the lime juice into the soured cream.',
      ],
      [
        'Dep de vis droog, snijd hem in repen en haal ze door het meel met het paprikapoeder, de komijn en peper.',
        'Pat the fish dry, cut it into strips and coat them in the flour with the paprika, cumin and some pepper.',
      ],
      [
        'Bak de vis in de olie op vrij hoog vuur 2–3 minuten per kant, tot hij een krokant randje heeft en vanbinnen in vlokken uit elkaar valt.',
        'Fry the fish in the oil over fairly high heat for 2–3 minutes on each side, until it has a crisp edge and flakes apart inside.',
      ],
      [
        'Warm de tortilla’s in een droge pan. Vul ze met de groenten, avocado, vis en limoenroom.',
        'Warm the tortillas in a dry pan. Fill them with the vegetables, avocado, fish and lime cream.',
      ],
    ],
    tip: [
      'Keurmerken als ASC en MSC helpen je een duurzame vis te kiezen.',
      'Labels such as ASC and MSC help you choose sustainable fish.',
    ],
  }),

  dinner('tilapia-kokoscurry', {
    category: 'Vis',
    method: 'Pan',
    time: [25, 10],
    name: ['Viscurry met kokos en spinazie', 'Fish curry with coconut and spinach'],
    about: [
      'Milde curry waarin de vis in een paar minuten zacht gaart.',
      'A mild curry in which the fish gently cooks in a few minutes.',
    ],
    ingredients: {
      whiterice: 140,
      onion: 100,
      oliveoil: 10,
      ginger: 15,
      garlic: 2,
      curry: 6,
      tomatocan: 200,
      coconutmilk: 150,
      tilapia: 280,
      spinach: 200,
      lime: 20,
    },
    steps: [
      [
        'Kook de rijst volgens de verpakking. Fruit de gesnipperde ui in de olie op middelhoog vuur 6 minuten. Roer de geraspte gember, gehakte knoflook en het kerriepoeder er 1 minuut door.',
        'Cook the rice according to the packet. Cook the chopped onion in the oil over medium heat for 6 minutes. Stir in the grated ginger, chopped garlic and curry powder for 1 minute.',
      ],
      [
        'Doe de tomatenblokjes, kokosmelk en 50 ml water per portie erbij en laat 8 minuten zacht pruttelen.',
        'Add the chopped tomatoes, coconut milk and 50 ml of water per portion and simmer gently for 8 minutes.',
      ],
      [
        'Snijd de vis in stukken van 4 cm en leg ze in de saus. Laat ze met het deksel op de pan 4–5 minuten zacht garen zonder te roeren, tot ze dof zijn en in vlokken uit elkaar vallen.',
        'Cut the fish into 4 cm pieces and lay them in the sauce. Cover and cook gently for 4–5 minutes without stirring, until opaque and flaking apart.',
      ],
      [
        'Schuif de gewassen spinazie langs de rand in de pan en laat hem 1 minuut slinken. Maak af met het limoensap en een snufje zout en serveer met de rijst.',
        'Slide the washed spinach in along the edge of the pan and let it wilt for 1 minute. Finish with the lime juice and a pinch of salt and serve with the rice.',
      ],
    ],
    tip: [
      'Schud de pan in plaats van te roeren, dan blijft de vis in mooie stukken.',
      'Shake the pan instead of stirring, and the fish stays in good pieces.',
    ],
  }),

  dinner('ovenvis-friet-doperwten', {
    category: 'Vis',
    method: 'Oven',
    time: [20, 30],
    name: ['Krokante ovenvis met friet en doperwten', 'Oven-baked fish and chips with peas'],
    about: [
      'De Engelse klassieker zonder frituurpan, met een frisse snelle remoulade.',
      'The English classic without a deep fryer, with a quick, fresh tartare sauce.',
    ],
    ingredients: {
      potato: 500,
      oliveoil: 25,
      cod: 280,
      mustard: 10,
      breadcrumbs: 35,
      lemonpeel: 2,
      peas: 200,
      yoghurt: 50,
      mayonnaise: 15,
      capers: 10,
      lemon: 10,
    },
    steps: [
      [
        'Verwarm de oven voor op 220 °C. Snijd de geschilde aardappelen in frieten van 1 cm, spoel ze af, dep ze droog en schep ze om met ruim de helft van de olie. Bak ze 20 minuten op een bakplaat.',
        'Preheat the oven to 220°C. Cut the peeled potatoes into 1 cm chips, rinse them, pat them dry and toss them with just over half the oil. Bake them on a tray for 20 minutes.',
      ],
      [
        'Controleer de vis op graatjes, dep hem droog en bestrijk de bovenkant met de helft van de mosterd. Meng het paneermeel met de citroenschil, peper en de rest van de olie en druk het op de vis.',
        'Check the fish for small bones, pat it dry and spread the top with half the mustard. Mix the breadcrumbs with the lemon zest, pepper and the rest of the oil and press them onto the fish.',
      ],
      [
        'Keer de friet en leg de vis ernaast. Bak alles nog 12–15 minuten, tot de korst goudbruin is en de vis in vlokken uit elkaar valt. Kook de doperwten de laatste 4 minuten in een pannetje.',
        'Turn the chips and lay the fish beside them. Bake everything for another 12–15 minutes, until the crust is golden brown and the fish flakes apart. Boil the peas in a small pan for the last 4 minutes.',
      ],
      [
        'Roer de yoghurt, mayonaise, gehakte kappertjes, rest van de mosterd en het citroensap tot een saus en geef die erbij.',
        'Stir the yoghurt, mayonnaise, chopped capers, the rest of the mustard and the lemon juice into a sauce and serve it alongside.',
      ],
    ],
    tip: [
      'Droge frieten worden krokant: neem de tijd om ze goed af te deppen.',
      'Dry chips turn crisp: take the time to pat them well.',
    ],
  }),

  dinner('visschotel-onder-puree', {
    category: 'Vis',
    method: 'Oven & pan',
    time: [30, 25],
    name: ['Romige visschotel onder puree', 'Creamy fish pie'],
    about: [
      'Zalm en kabeljauw in een zachte saus met doperwten, onder een goudbruin dak van puree.',
      'Salmon and cod in a gentle sauce with peas, under a golden roof of mash.',
    ],
    ingredients: {
      potato: 500,
      milk: 250,
      onion: 100,
      butter: 20,
      flour: 15,
      mustard: 5,
      cod: 160,
      salmon: 100,
      peas: 150,
      lemon: 10,
      cheddar: 25,
      parsley: 5,
    },
    steps: [
      [
        'Verwarm de oven voor op 200 °C. Kook de geschilde aardappelen in stukken 18–20 minuten en stamp ze met een scheut van de warme melk en wat peper.',
        'Preheat the oven to 200°C. Boil the peeled and chopped potatoes for 18–20 minutes and mash them with a splash of the warm milk and some pepper.',
      ],
      [
        'Fruit intussen de gesnipperde ui in de boter op laag vuur 6 minuten. Roer het meel er 1 minuut door, voeg al roerend de rest van de melk toe en laat 3 minuten zacht koken. Roer de mosterd, het citroensap en de peterselie erdoor.',
        'Meanwhile cook the chopped onion in the butter over low heat for 6 minutes. Stir in the flour for 1 minute, add the rest of the milk, stirring, and cook gently for 3 minutes. Stir in the mustard, lemon juice and parsley.',
      ],
      [
        'Controleer de zalm en kabeljauw op graatjes, snijd ze in stukken van 3 cm en schep ze met de doperwten door de saus. Bestrooi met een snufje zout en doe alles in een ovenschaal.',
        'Check the salmon and cod for small bones, cut them into 3 cm pieces and fold them into the sauce with the peas. Add a pinch of salt and tip everything into an ovenproof dish.',
      ],
      [
        'Strijk de puree eroverheen, strooi de geraspte cheddar erop en bak 22–25 minuten, tot de bovenkant bruin is en de vis in het midden in vlokken uit elkaar valt.',
        'Spread the mash over the top, scatter on the grated cheddar and bake for 22–25 minutes, until the top is brown and the fish in the middle flakes apart.',
      ],
    ],
    tip: [
      'Diepvriesvis is prima: laat hem in de koelkast ontdooien en dep hem goed droog.',
      'Frozen fish is fine: thaw it in the refrigerator and pat it well dry.',
    ],
  }),

  dinner('garnalenpasta-knoflook', {
    category: 'Vis',
    method: 'Pan',
    time: [20, 0],
    name: ['Pasta met garnalen en knoflook', 'Pasta with shrimps and garlic'],
    about: [
      'Hollandse garnalen met knoflook, witte wijn en tomaat: licht en vol van smaak.',
      'Dutch brown shrimps with garlic, white wine and tomato: light and full of flavour.',
    ],
    ingredients: {
      pasta: 170,
      garlic: 3,
      oliveoil: 20,
      tomato: 300,
      whitewine: 75,
      spinach: 150,
      shrimp: 180,
      lemon: 10,
      parsley: 10,
    },
    steps: [
      [
        'Kook de pasta beetgaar volgens de verpakking, in water zonder zout, en bewaar een kopje kookwater. Snijd de knoflook in dunne plakjes en de tomaten in blokjes.',
        'Cook the pasta until al dente according to the packet, in unsalted water, and keep a cup of the cooking water. Slice the garlic thinly and dice the tomatoes.',
      ],
      [
        'Bak de knoflook in de olie op laag vuur 2 minuten, tot hij net goudkleurig is. Doe de tomaten en wijn erbij en laat op hoog vuur 5 minuten inkoken.',
        'Fry the garlic in the oil over low heat for 2 minutes, until just golden. Add the tomatoes and wine and reduce over high heat for 5 minutes.',
      ],
      [
        'Laat de gewassen spinazie er 1 minuut in slinken. Schep de pasta en een scheut kookwater erdoor.',
        'Let the washed spinach wilt in it for 1 minute. Fold in the pasta and a splash of cooking water.',
      ],
      [
        'De garnalen zijn al gekookt: zet het vuur uit en schep ze er met het citroensap, de peterselie en peper door, tot ze net warm zijn.',
        'The shrimps are already cooked: turn off the heat and fold them in with the lemon juice, parsley and pepper, until just warm.',
      ],
    ],
    tip: [
      'Hollandse garnalen worden taai als ze koken. Proef ook voor je zout toevoegt, want ze zijn al zout.',
      'Brown shrimps turn tough when they boil. Taste before adding salt too, as they are salty already.',
    ],
  }),

  dinner('garnalennoedels-gember', {
    category: 'Vis',
    method: 'Wok',
    time: [20, 0],
    name: ['Gembernoedels met garnalen', 'Ginger noodles with shrimps'],
    about: [
      'Snelle noedels met gember, limoen en knapperige groenten.',
      'Quick noodles with ginger, lime and crisp vegetables.',
    ],
    ingredients: {
      soba: 140,
      edamame: 100,
      ginger: 20,
      garlic: 2,
      carrot: 150,
      pepper: 150,
      oliveoil: 15,
      soysauce: 10,
      honey: 5,
      lime: 20,
      shrimp: 150,
      sesame: 10,
    },
    steps: [
      [
        'Kook de noedels en de edamame ieder volgens de verpakking. Spoel de noedels koud.',
        'Cook the noodles and the edamame, each according to the packet. Rinse the noodles cold.',
      ],
      [
        'Snijd de wortel en paprika in dunne repen, rasp de gember en hak de knoflook. Roerbak de groenten in de olie op hoog vuur 4 minuten en de gember en knoflook nog 1 minuut.',
        'Cut the carrot and pepper into thin strips, grate the ginger and chop the garlic. Stir-fry the vegetables in the oil over high heat for 4 minutes, and the ginger and garlic for 1 more minute.',
      ],
      [
        'Schep de noedels, edamame, sojasaus en honing erdoor en roerbak 2 minuten, tot alles heet is.',
        'Toss in the noodles, edamame, soy sauce and honey and stir-fry for 2 minutes, until everything is hot.',
      ],
      [
        'Zet het vuur uit en schep de garnalen en het limoensap erdoor. Strooi het sesamzaad erover en serveer meteen.',
        'Turn off the heat and fold in the shrimps and lime juice. Scatter over the sesame seeds and serve straight away.',
      ],
    ],
    tip: [
      'Met rauwe, grote garnalen: bak ze vóór de groenten 3–4 minuten, tot ze roze en dof zijn.',
      'With large raw prawns: fry them before the vegetables for 3–4 minutes, until pink and opaque.',
    ],
  }),

  dinner('makreel-aardappelsalade', {
    category: 'Vis',
    method: 'Pan',
    time: [30, 0],
    name: [
      'Gebakken makreel met lauwe aardappelsalade',
      'Pan-fried mackerel with warm potato salad',
    ],
    about: [
      'Makreel met krokant vel, met een frisse salade van appel, boontjes en mosterd.',
      'Mackerel with crisp skin and a fresh salad of apple, green beans and mustard.',
    ],
    ingredients: {
      potato: 450,
      greenbean: 200,
      mustard: 15,
      lemon: 15,
      yoghurt: 50,
      apple: 120,
      chives: 10,
      mackerel: 240,
      flour: 10,
      oliveoil: 10,
    },
    steps: [
      [
        'Kook de gewassen aardappelen in de schil 18–20 minuten en doe de sperziebonen er de laatste 8 minuten bij. Giet af en snijd de aardappelen in plakken.',
        'Boil the washed potatoes in their skins for 18–20 minutes and add the green beans for the last 8 minutes. Drain and slice the potatoes.',
      ],
      [
        'Roer de mosterd, yoghurt en het citroensap met peper en een snufje zout door elkaar. Schep de aardappelen, boontjes, appel in blokjes en bieslook erdoor.',
        'Mix the mustard, yoghurt and lemon juice with pepper and a pinch of salt. Fold in the potatoes, beans, diced apple and chives.',
      ],
      [
        'Controleer de makreel op graatjes, dep hem droog en bestuif het vel met het meel. Bak hem in de olie op middelhoog vuur 4 minuten op het vel; druk hem de eerste minuut plat met een spatel.',
        'Check the mackerel for small bones, pat it dry and dust the skin with the flour. Fry it in the oil over medium heat for 4 minutes skin side down; press it flat with a spatula for the first minute.',
      ],
      [
        'Keer de vis en bak hem nog 1–2 minuten, tot hij dof is en in vlokken uit elkaar valt. Leg hem met het vel omhoog op de salade.',
        'Turn the fish and fry for another 1–2 minutes, until opaque and flaking apart. Lay it on the salad, skin side up.',
      ],
    ],
    tip: [
      'Verse makreel kan niet wachten: eet hem op de dag dat je hem koopt.',
      'Fresh mackerel cannot wait: eat it on the day you buy it.',
    ],
  }),

  dinner('tonijnkoekjes-ovenfriet', {
    category: 'Vis',
    method: 'Oven & pan',
    time: [30, 20],
    name: ['Tonijnkoekjes met zoete-aardappelpartjes', 'Tuna cakes with sweet potato wedges'],
    about: [
      'Krokante koekjes uit de voorraadkast, met citroenyoghurt en een frisse komkommersalade.',
      'Crisp cakes from the store cupboard, with lemon yoghurt and a fresh cucumber salad.',
    ],
    ingredients: {
      sweetpotato: 350,
      oliveoil: 25,
      potato: 250,
      tuna: 200,
      egg: 1,
      chives: 10,
      capers: 10,
      breadcrumbs: 30,
      yoghurt: 80,
      lemon: 15,
      cucumber: 250,
    },
    steps: [
      [
        'Verwarm de oven voor op 210 °C. Snijd de gewassen zoete aardappel in partjes, schep ze op een bakplaat om met iets minder dan de helft van de olie en rooster ze 30 minuten. Keer ze halverwege.',
        'Preheat the oven to 210°C. Cut the washed sweet potato into wedges, toss them on a baking tray with a little less than half the oil and roast for 30 minutes, turning halfway.',
      ],
      [
        'Kook intussen de geschilde aardappel in blokjes 12 minuten, giet hem heel goed af en stamp hem. Meng hem met de uitgelekte tonijn, het losgeklopte ei, de bieslook, gehakte kappertjes en peper.',
        'Meanwhile boil the peeled and diced potato for 12 minutes, drain it very well and mash it. Mix it with the drained tuna, beaten egg, chives, chopped capers and pepper.',
      ],
      [
        'Vorm er met natte handen drie platte koekjes per portie van en haal ze door het paneermeel. Bak ze in de rest van de olie op middelhoog vuur 4 minuten per kant, tot ze goudbruin zijn en het ei vanbinnen gestold is.',
        'With wet hands shape the mixture into three flat cakes per portion and coat them in the breadcrumbs. Fry them in the rest of the oil over medium heat for 4 minutes on each side, until golden brown and the egg has set inside.',
      ],
      [
        'Roer de helft van het citroensap door de yoghurt en de rest door de komkommer in plakjes. Serveer alles bij de koekjes.',
        'Stir half the lemon juice into the yoghurt and the rest into the sliced cucumber. Serve everything with the cakes.',
      ],
    ],
    tip: [
      'Blijft het mengsel plakken? Zet het 15 minuten in de koelkast.',
      'Does the mixture stick to your hands? Chill it in the refrigerator for 15 minutes.',
    ],
  }),

  dinner('garnalensalade-avocado', {
    category: 'Vis',
    method: 'Geen oven',
    time: [20, 0],
    name: ['Garnalensalade met avocado en appel', 'Shrimp salad with avocado and apple'],
    about: [
      'Een zomers bord met garnalen in een lichte cocktailsaus en geroosterd brood.',
      'A summery plate with shrimps in a light cocktail sauce and toasted bread.',
    ],
    ingredients: {
      yoghurt: 60,
      mayonnaise: 15,
      ketchup: 15,
      lemon: 15,
      shrimp: 200,
      apple: 100,
      avocado: 120,
      cucumber: 200,
      tomato: 200,
      spinach: 80,
      ciabatta: 180,
      chives: 5,
    },
    steps: [
      [
        'Roer de yoghurt, mayonaise, ketchup en de helft van het citroensap met peper tot een saus. Laat de garnalen uitlekken en schep ze erdoor.',
        'Stir the yoghurt, mayonnaise, ketchup and half the lemon juice with some pepper into a sauce. Drain the shrimps and fold them in.',
      ],
      [
        'Snijd de appel, komkommer en avocado in blokjes en de tomaten in parten. Schep ze om met de rest van het citroensap.',
        'Dice the apple, cucumber and avocado and cut the tomatoes into wedges. Toss them with the rest of the lemon juice.',
      ],
      [
        'Verdeel de gewassen spinazie en groenten over de borden en schep de garnalen erop. Rooster de ciabatta, knip de bieslook over de salade en serveer meteen.',
        'Share out the washed spinach and vegetables between the plates and top with the shrimps. Toast the ciabatta, snip the chives over the salad and serve straight away.',
      ],
    ],
    tip: [
      'Bewaar garnalen tot het laatst in de koelkast en eet de salade dezelfde avond op.',
      'Keep the shrimps in the refrigerator until the last moment and finish the salad the same evening.',
    ],
  }),
];
