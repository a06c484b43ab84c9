/*
 * Builds the list of vegan dinners by calling `dinner` once per recipe, with a slug-like string
 * first and an object of recipe data second. The calls run while the module loads, so the array is
 * complete before an importer can read it, and an exception from one call would stop the whole
 * module from loading. Array order is the order of the calls. Text meant for readers comes in
 * pairs, Dutch first and English second, in `name`, `about`, `tip` and every entry of `steps`;
 * position alone tells the languages apart, so swapping a pair swaps the languages without a type
 * error.
 */
import { dinner } from './dinner';

/**
 * Quantities live in `ingredients`, while steps mostly use shares: in the quinoa bowl three
 * quarters of `oliveoil: 20` is 15 for roasting, leaving 5 for the quinoa. Changing an amount
 * keeps such text valid, but dropping an ingredient means editing both languages. Added water,
 * salt and ground pepper have no key, so only the steps mention them. `pepper` is the vegetable,
 * which the Dutch text calls paprika; `paprika` is the powder. Numbers don't share one unit:
 * `pita: 3` counts pieces. In the oven recipes, the second `time` number matches the longest oven
 * time, such as 50 for 45–50 minutes.
 */
export const veganDinners = [
  dinner('kikkererwten-kokoscurry', {
    category: 'Vegan',
    method: 'Pan',
    time: [25, 15],
    name: ['Kikkererwtencurry met kokos en spinazie', 'Coconut chickpea curry with spinach'],
    about: [
      'Een curry voor elke week: romig van kokos, fris van limoen en zo uit de voorraadkast.',
      'A curry for every week: creamy with coconut, fresh with lime and straight from the store cupboard.',
    ],
    ingredients: {
      whiterice: 130,
      onion: 150,
      oliveoil: 10,
      ginger: 15,
      garlic: 2,
      curry: 6,
      tomatocan: 200,
      coconutmilk: 150,
      chickpea: 300,
      spinach: 250,
      lime: 20,
    },
    steps: [
      [
        'Kook de rijst volgens de verpakking. Fruit de gesnipperde ui in de olie op middelhoog vuur 8 minuten, tot hij goudbruin is.',
        'Cook the rice according to the packet. Cook the chopped onion in the oil over medium heat for 8 minutes, until golden brown.',
      ],
      [
        'Roer de geraspte gember, gehakte knoflook en het kerriepoeder er 1 minuut door. Doe de tomatenblokjes, kokosmelk en afgespoelde kikkererwten erbij en laat 15 minuten zacht pruttelen.',
        'Stir in the grated ginger, chopped garlic and curry powder for 1 minute. Add the chopped tomatoes, coconut milk and rinsed chickpeas and simmer gently for 15 minutes.',
      ],
      [
        'Plet een paar lepels kikkererwten om de saus te binden en laat de gewassen spinazie er 2 minuten in slinken.',
        'Crush a few spoonfuls of chickpeas to thicken the sauce and let the washed spinach wilt in it for 2 minutes.',
      ],
      [
        'Maak de curry af met het limoensap, peper en zout en serveer met de rijst.',
        'Finish the curry with the lime juice, pepper and salt and serve with the rice.',
      ],
    ],
    tip: [
      'Neem de tijd voor de ui: die kleur is de helft van de smaak.',
      'Take your time over the onion: that colour is half the flavour.',
    ],
  }),

  dinner('tofunoedels-pindasaus', {
    category: 'Vegan',
    method: 'Wok',
    time: [30, 0],
    name: ['Tofunoedels met pindasaus en edamame', 'Tofu noodles with peanut sauce and edamame'],
    about: [
      'Krokante tofu, gladde noedels en een pindasaus die fris blijft door limoen.',
      'Crisp tofu, smooth noodles and a peanut sauce kept fresh with lime.',
    ],
    ingredients: {
      soba: 130,
      edamame: 100,
      peanut: 35,
      soysauce: 20,
      lime: 20,
      ginger: 10,
      sambal: 3,
      tofu: 220,
      cornstarch: 10,
      oliveoil: 15,
      carrot: 150,
      pepper: 150,
    },
    steps: [
      [
        'Kook de noedels en edamame ieder volgens de verpakking en spoel de noedels koud. Roer de pindakaas met de sojasaus, het limoensap, de geraspte gember, sambal en 2 eetlepels heet water per portie glad.',
        'Cook the noodles and edamame, each according to the packet, and rinse the noodles cold. Stir the peanut butter with the soy sauce, lime juice, grated ginger, sambal and 2 tablespoons of hot water per portion until smooth.',
      ],
      [
        'Dep de tofu droog, snijd hem in blokjes en schep ze om met de maizena. Roerbak ze in drie kwart van de olie op vrij hoog vuur 8 minuten rondom krokant en schep ze eruit.',
        'Pat the tofu dry, cut it into cubes and toss them in the cornflour. Stir-fry them in three quarters of the oil over fairly high heat for 8 minutes, until crisp all over, and lift them out.',
      ],
      [
        'Roerbak de wortel en paprika in dunne repen in de rest van de olie 4 minuten. Schep de noedels en edamame erdoor en warm alles 2 minuten.',
        'Stir-fry the carrot and pepper, cut into thin strips, in the rest of the oil for 4 minutes. Toss in the noodles and edamame and heat everything for 2 minutes.',
      ],
      [
        'Zet het vuur uit, meng de pindasaus erdoor en leg de tofu erop.',
        'Turn off the heat, fold in the peanut sauce and lay the tofu on top.',
      ],
    ],
    tip: [
      'Sobanoedels bestaan vaak deels uit tarwe; kies 100% boekweit als je glutenvrij eet, en controleer ook de sojasaus.',
      'Soba noodles are often part wheat; choose 100% buckwheat if you eat gluten-free, and check the soy sauce too.',
    ],
  }),

  dinner('linzenbolognese-rode-wijn', {
    category: 'Vegan',
    method: 'Pan',
    time: [25, 25],
    name: ['Linzenbolognese met rode wijn', 'Lentil bolognese with red wine'],
    about: [
      'Vol en donker van champignons, wijn en tomatenpuree: niemand mist het gehakt.',
      'Full and dark with mushrooms, wine and tomato purée: nobody misses the mince.',
    ],
    ingredients: {
      mushroom: 250,
      oliveoil: 20,
      onion: 100,
      carrot: 150,
      garlic: 2,
      tomatopuree: 30,
      redwine: 100,
      tomatocan: 400,
      lentil: 240,
      soysauce: 10,
      oregano: 2,
      pasta: 160,
      basil: 10,
    },
    steps: [
      [
        'Hak de champignons fijn en bak ze in de helft van de olie op hoog vuur 8 minuten, tot al het vocht weg is en ze donkerbruin zijn.',
        'Chop the mushrooms finely and fry them in half the oil over high heat for 8 minutes, until all the liquid has gone and they are dark brown.',
      ],
      [
        'Bak de gesnipperde ui en wortel in kleine blokjes met de rest van de olie 6 minuten mee. Roer de gehakte knoflook en tomatenpuree er 1 minuut door en laat de wijn 2 minuten inkoken.',
        'Add the chopped onion, finely diced carrot and the rest of the oil and fry for 6 minutes. Stir in the chopped garlic and tomato purée for 1 minute and let the wine reduce for 2 minutes.',
      ],
      [
        'Doe de tomatenblokjes, afgespoelde linzen, sojasaus en oregano erbij en laat 25 minuten zacht pruttelen. Kook de pasta beetgaar en bewaar een kopje kookwater.',
        'Add the chopped tomatoes, rinsed lentils, soy sauce and oregano and simmer gently for 25 minutes. Cook the pasta until al dente and keep a cup of the cooking water.',
      ],
      [
        'Schep de pasta met een scheut kookwater door de saus. Maal er peper over en scheur de basilicum erop.',
        'Fold the pasta into the sauce with a splash of cooking water. Add some pepper and tear over the basil.',
      ],
    ],
    tip: [
      'Niet elke wijn is vegan: die wordt soms geklaard met ei of melk. Het etiket of de winkel weet het.',
      'Not every wine is vegan: some are cleared with egg or milk. The label or the shop will know.',
    ],
  }),

  dinner('chili-sin-carne-quinoa', {
    category: 'Vegan',
    method: 'Pan',
    time: [25, 25],
    name: ['Chili sin carne met quinoa', 'Chilli sin carne with quinoa'],
    about: [
      'Bonen, mais en quinoa in een donkere chili met een vleugje kaneel.',
      'Beans, sweetcorn and quinoa in a dark chilli with a hint of cinnamon.',
    ],
    ingredients: {
      onion: 100,
      pepper: 200,
      oliveoil: 15,
      garlic: 2,
      cumin: 4,
      paprika: 4,
      cinnamon: 1,
      tomatopuree: 20,
      tomatocan: 400,
      quinoa: 80,
      kidney: 240,
      corn: 140,
      avocado: 100,
      lime: 20,
    },
    steps: [
      [
        'Bak de gesnipperde ui en paprika in blokjes in de olie op middelhoog vuur 8 minuten. Roer de gehakte knoflook, komijn, het paprikapoeder, de kaneel en tomatenpuree er 1 minuut door.',
        'Fry the chopped onion and diced pepper in the oil over medium heat for 8 minutes. Stir in the chopped garlic, cumin, paprika, cinnamon and tomato purée for 1 minute.',
      ],
      [
        'Spoel de quinoa af en doe hem met de tomatenblokjes en 150 ml water per portie in de pan. Laat met het deksel schuin op de pan 18–20 minuten zacht koken, tot de quinoa gaar is.',
        'Rinse the quinoa and add it to the pan with the chopped tomatoes and 150 ml of water per portion. Set the lid ajar and simmer gently for 18–20 minutes, until the quinoa is cooked.',
      ],
      [
        'Schep de afgespoelde bonen en uitgelekte mais erdoor en warm ze 5 minuten mee. Maak af met de helft van het limoensap, peper en zout.',
        'Stir in the rinsed beans and drained sweetcorn and heat for 5 more minutes. Finish with half the lime juice, pepper and salt.',
      ],
      [
        'Snijd de avocado in blokjes, meng ze met de rest van het limoensap en schep ze op de chili.',
        'Dice the avocado, mix it with the rest of the lime juice and spoon it onto the chilli.',
      ],
    ],
    tip: [
      'De quinoa blijft vocht opnemen: roer er bij het opwarmen een scheut water door.',
      'The quinoa keeps soaking up liquid: stir in a splash of water when you reheat it.',
    ],
  }),

  dinner('gepofte-zoete-aardappel-bonen', {
    category: 'Vegan',
    method: 'Oven',
    time: [15, 50],
    name: ['Gepofte zoete aardappel met rokerige bonen', 'Baked sweet potato with smoky beans'],
    about: [
      'De oven doet het werk; jij maakt alleen de bonen en een frisse salsa.',
      'The oven does the work; you only make the beans and a fresh salsa.',
    ],
    ingredients: {
      sweetpotato: 600,
      tomato: 200,
      onion: 100,
      lime: 20,
      oliveoil: 15,
      paprika: 5,
      cumin: 3,
      kidney: 240,
      ketchup: 20,
      avocado: 120,
      spinach: 80,
    },
    steps: [
      [
        'Verwarm de oven voor op 200 °C. Boen per portie een zoete aardappel, prik ze rondom in en bak ze op een bakplaat 45–50 minuten, tot ze zacht zijn als je erin knijpt.',
        'Preheat the oven to 200°C. Scrub a sweet potato per portion, prick them all over and bake them on a tray for 45–50 minutes, until soft when you squeeze them.',
      ],
      [
        'Snijd de tomaten in blokjes en meng ze met een kwart van de gesnipperde ui, het limoensap en een snufje zout.',
        'Dice the tomatoes and mix them with a quarter of the chopped onion, the lime juice and a pinch of salt.',
      ],
      [
        'Bak de rest van de ui in de olie 6 minuten en roer het paprikapoeder en de komijn er 1 minuut door. Doe de afgespoelde bonen, ketchup en 40 ml water per portie erbij en laat 5 minuten indikken.',
        'Fry the rest of the onion in the oil for 6 minutes and stir in the paprika and cumin for 1 minute. Add the rinsed beans, ketchup and 40 ml of water per portion and let it thicken for 5 minutes.',
      ],
      [
        'Snijd de aardappelen open en vul ze met de gewassen spinazie en bonen. Leg de avocado in plakjes en de salsa erop.',
        'Cut the potatoes open and fill them with the washed spinach and the beans. Top with the sliced avocado and the salsa.',
      ],
    ],
    tip: [
      'Gerookt paprikapoeder geeft de bonen een barbecuesmaak.',
      'Smoked paprika gives the beans a barbecue flavour.',
    ],
  }),

  dinner('zoetzure-tofu-rijst', {
    category: 'Vegan',
    method: 'Pan',
    time: [30, 0],
    name: ['Zoetzure tofu met paprika en cashew', 'Sweet and sour tofu with cashews'],
    about: [
      'Krokante tofu in een frisse saus van tomaat, appel en limoen.',
      'Crisp tofu in a bright sauce of tomato, apple and lime.',
    ],
    ingredients: {
      whiterice: 130,
      cashew: 25,
      tofu: 250,
      cornstarch: 15,
      oliveoil: 20,
      pepper: 250,
      onion: 100,
      apple: 150,
      ginger: 10,
      ketchup: 40,
      soysauce: 15,
      lime: 25,
    },
    steps: [
      [
        'Kook de rijst volgens de verpakking. Rooster de cashewnoten 2–3 minuten in een droge koekenpan en schep ze eruit.',
        'Cook the rice according to the packet. Toast the cashew nuts in a dry frying pan for 2–3 minutes and tip them out.',
      ],
      [
        'Dep de tofu droog, snijd hem in blokjes van 2 cm en schep ze om met de maizena. Bak ze in drie kwart van de olie op vrij hoog vuur 8–9 minuten en schep ze op keukenpapier.',
        'Pat the tofu dry, cut it into 2 cm cubes and toss them in the cornflour. Fry them in three quarters of the oil over fairly high heat for 8–9 minutes and lift them onto kitchen paper.',
      ],
      [
        'Bak de paprika in blokjes en de ui in parten in de rest van de olie op hoog vuur 5 minuten. Bak de appel in blokjes en de geraspte gember 2 minuten mee.',
        'Fry the diced pepper and onion wedges in the rest of the oil over high heat for 5 minutes. Add the diced apple and grated ginger and fry for 2 minutes.',
      ],
      [
        'Roer de ketchup, sojasaus, het limoensap en 40 ml water per portie erdoor en laat 2 minuten indikken. Schep de tofu erdoor, strooi de cashewnoten erover en serveer met de rijst.',
        'Stir in the ketchup, soy sauce, lime juice and 40 ml of water per portion and let it thicken for 2 minutes. Fold in the tofu, scatter over the cashew nuts and serve with the rice.',
      ],
    ],
    tip: [
      'Schep de tofu pas op het laatst door de saus, anders wordt de korst zacht.',
      'Only fold the tofu into the sauce at the end, or the crust turns soft.',
    ],
  }),

  dinner('pita-kikkererwtenkoekjes', {
    category: 'Vegan',
    method: 'Pan',
    time: [30, 0],
    name: ['Pita met kikkererwtenkoekjes en tahin', 'Chickpea patties in pitta with tahini'],
    about: [
      'Snelle neefjes van falafel: platte koekjes met komijn en peterselie, krokant uit de pan.',
      'Quick cousins of falafel: flat patties with cumin and parsley, crisp from the pan.',
    ],
    ingredients: {
      chickpea: 300,
      onion: 50,
      garlic: 2,
      parsley: 20,
      cumin: 4,
      flour: 30,
      oliveoil: 25,
      tahini: 25,
      lemon: 25,
      cucumber: 150,
      tomato: 200,
      pita: 3,
    },
    steps: [
      [
        'Spoel de kikkererwten af en dep ze goed droog. Maal ze grof met de ui, knoflook, peterselie, komijn, meel, peper en een snufje zout, tot het mengsel plakt als je erin knijpt.',
        'Rinse the chickpeas and pat them thoroughly dry. Pulse them roughly with the onion, garlic, parsley, cumin, flour, pepper and a pinch of salt, until the mixture sticks when you squeeze it.',
      ],
      [
        'Vorm er met natte handen kleine platte koekjes van. Bak ze in de olie op middelhoog vuur 4 minuten per kant, tot ze een krokante, bruine korst hebben.',
        'With wet hands shape the mixture into small flat patties. Fry them in the oil over medium heat for 4 minutes on each side, until they have a crisp brown crust.',
      ],
      [
        'Roer de tahin met ruim de helft van het citroensap en een paar lepels water tot een dunne saus. Snijd de komkommer en tomaten in blokjes en schep ze om met de rest van het citroensap.',
        'Stir the tahini with just over half the lemon juice and a few spoonfuls of water to a thin sauce. Dice the cucumber and tomatoes and toss them with the rest of the lemon juice.',
      ],
      [
        'Warm de pitabroodjes en vul ze met de salade, koekjes en tahinsaus.',
        'Warm the pittas and fill them with the salad, patties and tahini sauce.',
      ],
    ],
    tip: [
      'Vallen ze uit elkaar? Kneed er een extra lepel meel door en laat het mengsel 10 minuten rusten.',
      'Do they fall apart? Knead in an extra spoonful of flour and let the mixture rest for 10 minutes.',
    ],
  }),

  dinner('quinoabowl-geroosterde-groenten', {
    category: 'Vegan',
    method: 'Oven',
    time: [20, 30],
    name: ['Quinoabowl met geroosterde groenten', 'Quinoa bowl with roast vegetables'],
    about: [
      'Pompoen en kikkererwten uit de oven op quinoa, met hummus en knapperige walnoten.',
      'Pumpkin and chickpeas from the oven on quinoa, with hummus and crunchy walnuts.',
    ],
    ingredients: {
      pumpkin: 400,
      pepper: 200,
      chickpea: 200,
      cumin: 3,
      oliveoil: 20,
      quinoa: 120,
      lemon: 20,
      spinach: 100,
      walnut: 20,
      hummus: 80,
    },
    steps: [
      [
        'Verwarm de oven voor op 210 °C. Snijd de pompoen en paprika in stukken van 2 cm en schep ze met de afgespoelde kikkererwten, komijn, drie kwart van de olie, peper en een snufje zout om op een bakplaat.',
        'Preheat the oven to 210°C. Cut the pumpkin and pepper into 2 cm pieces and toss them on a baking tray with the rinsed chickpeas, cumin, three quarters of the oil, pepper and a pinch of salt.',
      ],
      [
        'Rooster alles 25–30 minuten en schep halverwege om, tot de randjes donker zijn.',
        'Roast everything for 25–30 minutes, turning halfway, until the edges are dark.',
      ],
      [
        'Spoel intussen de quinoa af en kook hem volgens de verpakking. Roer hem los met het citroensap en de rest van de olie en schep de gewassen spinazie erdoor.',
        'Meanwhile rinse the quinoa and cook it according to the packet. Fluff it up with the lemon juice and the rest of the oil and fold in the washed spinach.',
      ],
      [
        'Smeer de hummus uit in de kommen, schep de quinoa en groenten erop en strooi de gehakte walnoten erover.',
        'Spread the hummus in the bowls, top with the quinoa and vegetables and scatter over the chopped walnuts.',
      ],
    ],
    tip: [
      'Ook koud lekker: neem de hummus dan in een apart bakje mee.',
      'Good cold as well: take the hummus along in a separate pot.',
    ],
  }),

  dinner('geroosterde-wortel-linzen-tahin', {
    category: 'Vegan',
    method: 'Oven',
    time: [20, 35],
    name: ['Geroosterde wortel met linzen en tahin', 'Roast carrots with lentils and tahini'],
    about: [
      'Zoete wortel en aardappel uit de oven op frisse linzen, met een romige tahinsaus.',
      'Sweet carrots and potatoes from the oven on fresh lentils, with a creamy tahini sauce.',
    ],
    ingredients: {
      carrot: 400,
      potato: 350,
      onion: 100,
      cumin: 3,
      oliveoil: 20,
      lentil: 240,
      parsley: 15,
      lemon: 25,
      tahini: 30,
      sesame: 5,
    },
    steps: [
      [
        'Verwarm de oven voor op 210 °C. Snijd de wortel in schuine stukken, de gewassen aardappelen in blokjes van 2 cm en de ui in parten. Schep ze op een bakplaat om met de komijn, drie kwart van de olie, peper en een snufje zout.',
        'Preheat the oven to 210°C. Cut the carrots into diagonal pieces, the washed potatoes into 2 cm cubes and the onion into wedges. Toss them on a baking tray with the cumin, three quarters of the oil, pepper and a pinch of salt.',
      ],
      [
        'Rooster de groenten 30–35 minuten en keer ze halverwege, tot ze zacht zijn met donkere randjes.',
        'Roast the vegetables for 30–35 minutes, turning halfway, until soft with dark edges.',
      ],
      [
        'Spoel de linzen af en meng ze met de peterselie, iets minder dan de helft van het citroensap en de rest van de olie. Roer de tahin met de rest van het citroensap en een paar lepels water tot een dunne saus.',
        'Rinse the lentils and mix them with the parsley, a little less than half the lemon juice and the rest of the oil. Stir the tahini with the rest of the lemon juice and a few spoonfuls of water to a thin sauce.',
      ],
      [
        'Schep de warme groenten op de linzen, druppel de tahinsaus erover en strooi het sesamzaad erop.',
        'Spoon the warm vegetables over the lentils, drizzle with the tahini sauce and scatter on the sesame seeds.',
      ],
    ],
    tip: [
      'Bospeen met een stukje loof eraan staat feestelijk; die hoef je alleen te boenen.',
      'Bunched carrots with a little green left on look festive; they only need a scrub.',
    ],
  }),

  dinner('pasta-puttanesca-bonen', {
    category: 'Vegan',
    method: 'Pan',
    time: [20, 0],
    name: ['Pasta puttanesca met witte bonen', 'Pasta puttanesca with white beans'],
    about: [
      'Olijven, kappertjes en knoflook maken van een blik tomaten een saus met karakter.',
      'Olives, capers and garlic turn a tin of tomatoes into a sauce with character.',
    ],
    ingredients: {
      pasta: 160,
      garlic: 3,
      oliveoil: 20,
      sambal: 3,
      tomatocan: 400,
      olives: 40,
      capers: 15,
      whitebean: 240,
      spinach: 150,
      parsley: 10,
    },
    steps: [
      [
        'Kook de pasta beetgaar volgens de verpakking, in water zonder zout, en bewaar een kopje kookwater.',
        'Cook the pasta until al dente according to the packet, in unsalted water, and keep a cup of the cooking water.',
      ],
      [
        'Bak intussen de knoflook in dunne plakjes en de sambal in de olie op laag vuur 2 minuten. Doe de tomatenblokjes, olijven en kappertjes erbij en laat op middelhoog vuur 8 minuten pruttelen.',
        'Meanwhile fry the thinly sliced garlic and the sambal in the oil over low heat for 2 minutes. Add the chopped tomatoes, olives and capers and simmer over medium heat for 8 minutes.',
      ],
      [
        'Schep de afgespoelde bonen erdoor en warm ze 3 minuten. Laat de gewassen spinazie er 1 minuut bij slinken.',
        'Stir in the rinsed beans and heat them for 3 minutes. Let the washed spinach wilt with them for 1 minute.',
      ],
      [
        'Meng de pasta erdoor met een scheut kookwater en strooi de peterselie erover. Zout is niet nodig.',
        'Fold in the pasta with a splash of cooking water and scatter over the parsley. It needs no salt.',
      ],
    ],
    tip: [
      'Spoel kappertjes in zout altijd af; die uit azijn kunnen zo de pan in.',
      'Always rinse capers packed in salt; those in vinegar can go straight into the pan.',
    ],
  }),

  dinner('champignonstroganoff-aardappel', {
    category: 'Vegan',
    method: 'Pan',
    time: [30, 0],
    name: ['Champignonstroganoff met bonen', 'Mushroom stroganoff with white beans'],
    about: [
      'Romig door geplette witte bonen en een scheut kokosmelk, over gekookte aardappelen.',
      'Creamy with crushed white beans and a splash of coconut milk, over boiled potatoes.',
    ],
    ingredients: {
      potato: 500,
      mushroom: 400,
      oliveoil: 20,
      onion: 150,
      garlic: 2,
      paprika: 5,
      tomatopuree: 15,
      stock: 150,
      coconutmilk: 75,
      mustard: 15,
      whitebean: 240,
      greenbean: 200,
      parsley: 10,
    },
    steps: [
      [
        'Kook de geschilde aardappelen in stukken 18–20 minuten en de sperziebonen de laatste 8 minuten in een tweede pan.',
        'Boil the peeled and chopped potatoes for 18–20 minutes and the green beans in a second pan for the last 8 minutes.',
      ],
      [
        'Bak de champignons in dikke plakken in drie kwart van de olie op hoog vuur 8 minuten, tot ze bruin zijn. Bak de ui in halve ringen met de rest van de olie 5 minuten mee.',
        'Fry the thickly sliced mushrooms in three quarters of the oil over high heat for 8 minutes, until brown. Add the onion, cut into half rings, and the rest of the oil and fry for 5 minutes.',
      ],
      [
        'Roer de gehakte knoflook, het paprikapoeder en de tomatenpuree er 1 minuut door. Schenk de groentebouillon en kokosmelk erbij en schep de afgespoelde witte bonen erdoor. Plet de helft en laat 5 minuten zacht koken.',
        'Stir in the chopped garlic, paprika and tomato purée for 1 minute. Pour in the vegetable stock and coconut milk and add the rinsed white beans. Crush half of them and simmer gently for 5 minutes.',
      ],
      [
        'Roer de mosterd erdoor en maal er ruim peper over. Schep de stroganoff over de aardappelen en boontjes en strooi de peterselie erover.',
        'Stir in the mustard and plenty of pepper. Spoon the stroganoff over the potatoes and beans and scatter over the parsley.',
      ],
    ],
    tip: [
      'Zout de champignons pas als ze bruin zijn, anders laten ze hun vocht los.',
      'Only salt the mushrooms once they are brown, or they release their liquid.',
    ],
  }),

  dinner('teriyaki-tofuburger', {
    category: 'Vegan',
    method: 'Pan',
    time: [25, 10],
    name: ['Teriyaki-tofuburger met gembersalade', 'Teriyaki tofu burger with ginger slaw'],
    about: [
      'Dikke plakken tofu met een plakkerig laagje ketjap, op een zacht broodje.',
      'Thick slices of tofu with a sticky sweet soy glaze, in a soft roll.',
    ],
    ingredients: {
      carrot: 150,
      cucumber: 150,
      apple: 100,
      lime: 25,
      ginger: 10,
      tofu: 300,
      cornstarch: 10,
      oliveoil: 15,
      ketjap: 20,
      soysauce: 10,
      avocado: 100,
      bun: 2,
      sesame: 10,
    },
    steps: [
      [
        'Rasp de wortel en appel grof en snijd de komkommer in dunne reepjes. Meng ze met het grootste deel van het limoensap en de geraspte gember en laat de salade 10 minuten staan.',
        'Grate the carrot and apple coarsely and cut the cucumber into thin strips. Mix them with most of the lime juice and the grated ginger and let the slaw stand for 10 minutes.',
      ],
      [
        'Snijd de tofu in dikke plakken, één per portie, druk ze droog en haal ze door de maizena. Bak ze in de olie op middelhoog vuur 5 minuten per kant krokant.',
        'Cut the tofu into thick slices, one per portion, press them dry and coat them in the cornflour. Fry them in the oil over medium heat for 5 minutes on each side, until crisp.',
      ],
      [
        'Schenk de ketjap, sojasaus en 1 eetlepel water per portie in de pan en keer de tofu er 1–2 minuten in, tot hij glanst.',
        'Pour the sweet soy sauce, soy sauce and 1 tablespoon of water per portion into the pan and turn the tofu in it for 1–2 minutes, until glossy.',
      ],
      [
        'Rooster de broodjes. Prak de avocado met de rest van het limoensap, smeer hem op het brood en beleg het met de tofu, salade en het sesamzaad. Geef de rest van de salade erbij.',
        'Toast the rolls. Crush the avocado with the rest of the lime juice, spread it on the bread and top with the tofu, slaw and sesame seeds. Serve the rest of the slaw alongside.',
      ],
    ],
    tip: [
      'Controleer of de broodjes vegan zijn: zachte bolletjes bevatten soms melk of ei.',
      'Check that the rolls are vegan: soft buns sometimes contain milk or egg.',
    ],
  }),
];
