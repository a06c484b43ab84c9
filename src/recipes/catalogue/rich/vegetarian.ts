/*
 * Builds a list of vegetarian dinner recipes by passing a slug-like string and an object of recipe
 * data to `dinner` for each one. The calls run once, when the module is first loaded, and their
 * results are kept in the order written. Reader-facing text comes in pairs with Dutch first and
 * English second, so position alone tells the languages apart. Ingredients are plain numbers under
 * short keys, while the steps refer to them in words. An amount and the sentences that use it
 * therefore have to be changed together, in both languages.
 */
import { dinner } from './dinner';

/**
 * Steps split ingredients by fraction, so the text still holds if an amount changes: the risotto's
 * `oliveoil: 15` gives 10 for the mushrooms and 5 for the onion. Fractions of one ingredient must
 * add up to the whole across the steps. Units vary by key: `egg: 4` counts eggs, `stock: 75` is no
 * count. `pasta` covers lasagne sheets, macaroni and spaghetti, so the step names the shape. The
 * `pepper` key is the vegetable and `paprika` the powder; ground pepper, salt and water appear
 * only in the steps. Swapping a text pair would show the wrong language without a type error.
 */
export const vegetarianDinners = [
  dinner('champignonrisotto', {
    category: 'Vega',
    method: 'Pan',
    time: [35, 10],
    name: ['Champignonrisotto met Parmezaan', 'Mushroom risotto with Parmesan'],
    about: [
      'Romige rijst met diepbruin gebakken champignons en een vleugje witte wijn.',
      'Creamy rice with deep brown mushrooms and a hint of white wine.',
    ],
    ingredients: {
      stock: 600,
      mushroom: 350,
      oliveoil: 15,
      onion: 100,
      garlic: 2,
      whiterice: 160,
      whitewine: 75,
      spinach: 150,
      butter: 10,
      parmesan: 35,
      lemon: 10,
    },
    steps: [
      [
        'Verwarm de groentebouillon. Bak de champignons in plakken in twee derde van de olie op hoog vuur 8 minuten, tot ze diepbruin zijn, en schep ze eruit.',
        'Heat the vegetable stock. Fry the sliced mushrooms in two thirds of the oil over high heat for 8 minutes, until deep brown, and lift them out.',
      ],
      [
        'Fruit de gesnipperde ui in de rest van de olie op laag vuur 5 minuten en de gehakte knoflook 1 minuut. Roer de rijst, het liefst risottorijst, erdoor tot de korrels glanzen, schenk de wijn erbij en laat die verdampen.',
        'Cook the chopped onion in the rest of the oil over low heat for 5 minutes, and the chopped garlic for 1 minute. Stir in the rice, ideally risotto rice, until the grains shine, pour in the wine and let it evaporate.',
      ],
      [
        'Voeg een schep bouillon toe en roer tot hij is opgenomen. Herhaal dit 18–20 minuten, tot de rijst gaar is met een klein beetje beet.',
        'Add a ladle of stock and stir until it is absorbed. Repeat for 18–20 minutes, until the rice is cooked with a little bite.',
      ],
      [
        'Roer de gewassen spinazie en champignons erdoor. Klop van het vuur af de boter, geraspte Parmezaanse kaas en het citroensap erdoor, laat 1 minuut staan en maal er peper over.',
        'Stir in the washed spinach and the mushrooms. Off the heat beat in the butter, grated Parmesan and lemon juice, let it stand for 1 minute and add some pepper.',
      ],
    ],
    tip: [
      'Eet je strikt vegetarisch? Parmezaanse kaas wordt met dierlijk stremsel gemaakt; kies een harde kaas met vegetarisch stremsel.',
      'Strictly vegetarian? Parmesan is made with animal rennet; choose a hard cheese with vegetarian rennet.',
    ],
  }),

  dinner('lasagne-spinazie-ricotta', {
    category: 'Vega',
    method: 'Oven & pan',
    time: [30, 40],
    name: ['Lasagne met spinazie en ricotta', 'Spinach and ricotta lasagne'],
    about: [
      'Groene laagjes met ricotta en zachte spinazie, in een snelle tomatensaus.',
      'Green layers of ricotta and soft spinach in a quick tomato sauce.',
    ],
    ingredients: {
      onion: 100,
      garlic: 2,
      oliveoil: 15,
      tomatocan: 400,
      oregano: 2,
      spinach: 400,
      ricotta: 200,
      egg: 1,
      lemonpeel: 2,
      pasta: 120,
      mozzarella: 80,
      parmesan: 15,
    },
    steps: [
      [
        'Verwarm de oven voor op 190 °C. Fruit de gesnipperde ui in de olie 6 minuten en de gehakte knoflook 1 minuut. Doe de tomatenblokjes, oregano en een half kopje water erbij en laat 8 minuten pruttelen.',
        'Preheat the oven to 190°C. Cook the chopped onion in the oil for 6 minutes and the chopped garlic for 1 minute. Add the chopped tomatoes, oregano and half a cup of water and simmer for 8 minutes.',
      ],
      [
        'Laat de gewassen spinazie in een ruime pan 3 minuten slinken, knijp hem goed uit en hak hem. Meng hem met de ricotta, het losgeklopte ei, de citroenschil, peper en een snufje zout.',
        'Wilt the washed spinach in a wide pan for 3 minutes, squeeze it out well and chop it. Mix it with the ricotta, beaten egg, lemon zest, pepper and a pinch of salt.',
      ],
      [
        'Neem lasagnebladen als pasta. Bouw in een ovenschaal laagjes van tomatensaus, pasta en ricotta en eindig met saus. Leg de mozzarella erop en strooi de Parmezaanse kaas erover.',
        'Use lasagne sheets as the pasta. In an ovenproof dish build layers of tomato sauce, pasta and ricotta, ending with sauce. Top with the mozzarella and sprinkle over the Parmesan.',
      ],
      [
        'Bak de lasagne 30–35 minuten, tot een mes zonder weerstand door de lagen gaat. Laat hem 5 minuten staan, dan houdt hij zijn vorm.',
        'Bake the lasagne for 30–35 minutes, until a knife goes through the layers without resistance. Let it stand for 5 minutes so that it holds its shape.',
      ],
    ],
    tip: [
      'Natte spinazie maakt een natte lasagne: blijf knijpen tot er niets meer uit komt.',
      'Wet spinach makes a wet lasagne: keep squeezing until nothing more comes out.',
    ],
  }),

  dinner('gevulde-paprika-couscous-feta', {
    category: 'Vega',
    method: 'Oven',
    time: [20, 35],
    name: ['Gevulde paprika met couscous en feta', 'Stuffed peppers with couscous and feta'],
    about: [
      'Zachte paprika’s met een kruidige vulling van couscous, kikkererwten en olijven.',
      'Soft peppers with a savoury filling of couscous, chickpeas and olives.',
    ],
    ingredients: {
      pepper: 400,
      oliveoil: 15,
      couscous: 100,
      lemon: 15,
      cumin: 3,
      chickpea: 150,
      tomato: 200,
      olives: 30,
      parsley: 10,
      feta: 80,
      greek: 100,
    },
    steps: [
      [
        'Verwarm de oven voor op 200 °C. Halveer de paprika’s in de lengte, haal de zaden eruit, bestrijk ze met een derde van de olie en rooster ze 15 minuten in een ovenschaal.',
        'Preheat the oven to 200°C. Halve the peppers lengthwise, remove the seeds, brush them with a third of the oil and roast them in an ovenproof dish for 15 minutes.',
      ],
      [
        'Laat de couscous wellen volgens de verpakking. Roer hem los met het citroensap, de komijn en de rest van de olie.',
        'Soak the couscous according to the packet. Fluff it up with the lemon juice, cumin and the rest of the oil.',
      ],
      [
        'Schep de afgespoelde kikkererwten, de tomaat in blokjes, gehakte olijven, peterselie en de helft van de feta erdoor en vul de paprika’s ermee.',
        'Fold in the rinsed chickpeas, diced tomato, chopped olives, parsley and half the feta and fill the peppers with it.',
      ],
      [
        'Verkruimel de rest van de feta erover en bak 18–20 minuten, tot de paprika’s zacht zijn en de vulling bovenop knapperig is. Geef de koele yoghurt erbij.',
        'Crumble over the rest of the feta and bake for 18–20 minutes, until the peppers are soft and the filling is crisp on top. Serve with the cool yoghurt.',
      ],
    ],
    tip: [
      'Vulling over? Lepel die als salade ernaast of neem hem morgen mee als lunch.',
      'Filling left over? Serve it alongside as a salad or take it for lunch tomorrow.',
    ],
  }),

  dinner('bonenburrito-cheddar', {
    category: 'Vega',
    method: 'Pan',
    time: [25, 0],
    name: ['Bonenburrito’s met cheddar en avocado', 'Bean burritos with cheddar and avocado'],
    about: [
      'Goedgevulde burrito’s met rokerige bonen, rijst en een krokant gebakken buitenkant.',
      'Well-filled burritos with smoky beans, rice and a crisp, toasted outside.',
    ],
    ingredients: {
      whiterice: 60,
      onion: 100,
      pepper: 150,
      oliveoil: 10,
      cumin: 3,
      paprika: 4,
      kidney: 240,
      tomatopuree: 20,
      corn: 100,
      tortilla: 3,
      cheddar: 60,
      avocado: 80,
      lime: 15,
      sourcream: 40,
    },
    steps: [
      [
        'Kook de rijst volgens de verpakking. Bak de gesnipperde ui en paprika in blokjes in de olie op middelhoog vuur 7 minuten en roer de komijn en het paprikapoeder er 1 minuut door.',
        'Cook the rice according to the packet. Fry the chopped onion and diced pepper in the oil over medium heat for 7 minutes and stir in the cumin and paprika for 1 minute.',
      ],
      [
        'Doe de afgespoelde bonen, tomatenpuree en 50 ml water per portie erbij en laat 5 minuten pruttelen. Plet de helft van de bonen en schep de rijst en uitgelekte mais erdoor.',
        'Add the rinsed beans, tomato purée and 50 ml of water per portion and simmer for 5 minutes. Crush half the beans and stir in the rice and the drained sweetcorn.',
      ],
      [
        'Verdeel de vulling en geraspte cheddar over de tortilla’s, vouw de zijkanten om en rol ze strak op. Bak ze in een droge pan 2 minuten per kant, met de naad eerst onder.',
        'Divide the filling and grated cheddar between the tortillas, fold in the sides and roll them up tightly. Toast them in a dry pan for 2 minutes on each side, seam side down first.',
      ],
      [
        'Prak de avocado met het limoensap en een snufje zout en geef hem erbij met de zure room.',
        'Crush the avocado with the lime juice and a pinch of salt and serve it alongside with the soured cream.',
      ],
    ],
    tip: [
      'Burrito’s kunnen ongebakken in de vriezer. Laat ze een nacht ontdooien in de koelkast en bak ze dan langzaam heet.',
      'Burritos freeze well untoasted. Thaw them overnight in the refrigerator and then heat them slowly in the pan.',
    ],
  }),

  dinner('groene-shakshuka-feta', {
    category: 'Vega',
    method: 'Pan',
    time: [25, 0],
    name: ['Groene shakshuka met feta', 'Green shakshuka with feta'],
    about: [
      'Eieren in een bedje van courgette, spinazie en doperwten, met brood om te dopen.',
      'Eggs in a bed of courgette, spinach and peas, with bread for dipping.',
    ],
    ingredients: {
      onion: 100,
      zucchini: 250,
      oliveoil: 15,
      garlic: 2,
      cumin: 3,
      peas: 150,
      spinach: 250,
      stock: 75,
      egg: 4,
      feta: 50,
      lemon: 10,
      bread: 140,
    },
    steps: [
      [
        'Bak de ui in halve ringen en de courgette in kleine blokjes in de olie op middelhoog vuur 8 minuten. Roer de gehakte knoflook en komijn er 1 minuut door.',
        'Fry the onion in half rings and the finely diced courgette in the oil over medium heat for 8 minutes. Stir in the chopped garlic and cumin for 1 minute.',
      ],
      [
        'Doe de doperwten en groentebouillon erbij en schep de gewassen spinazie er in gedeelten door, tot hij is geslonken. Laat 3 minuten zacht koken en roer het citroensap erdoor.',
        'Add the peas and vegetable stock and stir in the washed spinach a handful at a time, until wilted. Simmer gently for 3 minutes and stir in the lemon juice.',
      ],
      [
        'Maak voor elk ei een kuiltje, breek de eieren erin en laat met het deksel op de pan 7–8 minuten zacht garen, tot het wit en de dooier gestold zijn.',
        'Make a hollow for each egg, break them in, cover and cook gently for 7–8 minutes, until the white and yolk have set.',
      ],
      [
        'Verkruimel de feta erover en maal er peper over. Serveer uit de pan met het geroosterde brood.',
        'Crumble over the feta and add some pepper. Serve from the pan with the toasted bread.',
      ],
    ],
    tip: [
      'Breek elk ei eerst in een kopje: dan vis je een stukje schaal er makkelijk uit.',
      'Break each egg into a cup first: a piece of shell is easy to fish out.',
    ],
  }),

  dinner('ovenpasta-pompoen-feta', {
    category: 'Vega',
    method: 'Oven',
    time: [15, 35],
    name: ['Ovenpasta met pompoen en feta', 'Baked feta pasta with pumpkin'],
    about: [
      'Feta en pompoen smelten in de oven samen tot een saus; jij hoeft alleen te roeren.',
      'Feta and pumpkin melt into a sauce in the oven; all you do is stir.',
    ],
    ingredients: {
      pumpkin: 450,
      garlic: 3,
      onion: 100,
      rosemary: 1,
      oliveoil: 20,
      feta: 120,
      pasta: 170,
      spinach: 150,
      walnut: 20,
      lemon: 10,
    },
    steps: [
      [
        'Verwarm de oven voor op 200 °C. Snijd de pompoen in blokjes van 2 cm en de ui in parten. Schep ze met de ongepelde teentjes knoflook, rozemarijn, olie en peper om in een grote ovenschaal en zet de feta in het midden.',
        'Preheat the oven to 200°C. Cut the pumpkin into 2 cm cubes and the onion into wedges. Toss them with the unpeeled garlic cloves, rosemary, oil and pepper in a large ovenproof dish and set the feta in the middle.',
      ],
      [
        'Rooster alles 30–35 minuten, tot de pompoen zacht is en de feta bruine randjes heeft. Kook de pasta in de laatste minuten beetgaar en bewaar een kopje kookwater.',
        'Roast everything for 30–35 minutes, until the pumpkin is soft and the feta has brown edges. Cook the pasta until al dente in the last few minutes and keep a cup of the cooking water.',
      ],
      [
        'Knijp de knoflook uit de schil en roer alles met een scheut kookwater tot een saus. Schep de hete pasta, gewassen spinazie, het citroensap en de gehakte walnoten erdoor, tot de spinazie is geslonken.',
        'Squeeze the garlic out of its skin and stir everything into a sauce with a splash of cooking water. Fold in the hot pasta, washed spinach, lemon juice and chopped walnuts, until the spinach has wilted.',
      ],
    ],
    tip: [
      'Neem een blok echte feta; verkruimelde kaas uit een zakje wordt in de oven droog.',
      'Use a block of real feta; ready-crumbled cheese dries out in the oven.',
    ],
  }),

  dinner('tortillaquiche-broccoli', {
    category: 'Vega',
    method: 'Oven',
    time: [20, 35],
    name: ['Tortillaquiche met broccoli en cheddar', 'Tortilla quiche with broccoli and cheddar'],
    about: [
      'Een quiche waar je geen deeg voor maakt: tortilla’s vormen een krokante, lichte bodem.',
      'A quiche with no pastry to make: tortillas form a crisp, light crust.',
    ],
    ingredients: {
      broccoli: 300,
      onion: 100,
      oliveoil: 10,
      tortilla: 3,
      egg: 4,
      milk: 100,
      mustard: 10,
      cheddar: 60,
      tomato: 200,
      apple: 100,
      spinach: 80,
      lemon: 10,
    },
    steps: [
      [
        'Verwarm de oven voor op 180 °C. Kook de broccoliroosjes 3 minuten en laat ze goed uitlekken. Bak de ui in ringen in de helft van de olie 6 minuten.',
        'Preheat the oven to 180°C. Boil the broccoli florets for 3 minutes and drain them well. Fry the sliced onion in half the oil for 6 minutes.',
      ],
      [
        'Bekleed een taartvorm van ongeveer 22 cm met de overlappende tortilla’s. Klop de eieren met de melk, mosterd, twee derde van de geraspte cheddar en peper.',
        'Line a tart tin of about 22 cm with the overlapping tortillas. Beat the eggs with the milk, mustard, two thirds of the grated cheddar and some pepper.',
      ],
      [
        'Verdeel de broccoli, ui en de helft van de tomaat in plakken over de bodem en schenk het ei erover. Strooi de rest van de kaas erop en bak 30–35 minuten, tot het midden gestold is en niet meer schommelt.',
        'Spread the broccoli, onion and half the sliced tomato over the base and pour over the egg. Scatter on the rest of the cheese and bake for 30–35 minutes, until the middle has set and no longer wobbles.',
      ],
      [
        'Laat de quiche 5 minuten staan. Schep intussen de gewassen spinazie, de appel in partjes en de rest van de tomaat om met het citroensap en de rest van de olie.',
        'Let the quiche stand for 5 minutes. Meanwhile toss the washed spinach, apple wedges and the rest of the tomato with the lemon juice and the rest of the oil.',
      ],
    ],
    tip: [
      'Worden de randen te donker? Vouw ze de laatste tien minuten onder een strook bakpapier.',
      'Do the edges get too dark? Cover them with a strip of baking paper for the last ten minutes.',
    ],
  }),

  dinner('mac-and-cheese-broccoli', {
    category: 'Vega',
    method: 'Pan & oven',
    time: [25, 15],
    name: ['Mac and cheese met broccoli', 'Mac and cheese with broccoli'],
    about: [
      'Romige macaroni waar de broccoli net zo goed bij hoort als de kaas.',
      'Creamy macaroni in which the broccoli belongs as much as the cheese.',
    ],
    ingredients: {
      pasta: 170,
      broccoli: 300,
      butter: 15,
      flour: 15,
      milk: 300,
      mustard: 10,
      cheddar: 80,
      breadcrumbs: 15,
      tomato: 200,
    },
    steps: [
      [
        'Verwarm de oven voor op 210 °C. Neem macaroni als pasta en kook hem 2 minuten korter dan op de verpakking staat. Doe de kleine broccoliroosjes er de laatste 3 minuten bij.',
        'Preheat the oven to 210°C. Use macaroni as the pasta and cook it 2 minutes less than the packet says. Add the small broccoli florets for the last 3 minutes.',
      ],
      [
        'Smelt intussen de boter, roer het meel er 1 minuut door en voeg al roerend de melk toe. Laat 4 minuten zacht koken. Roer van het vuur af de mosterd en drie kwart van de geraspte cheddar erdoor.',
        'Meanwhile melt the butter, stir in the flour for 1 minute and add the milk, stirring. Cook gently for 4 minutes. Off the heat stir in the mustard and three quarters of the grated cheddar.',
      ],
      [
        'Schep de macaroni en broccoli door de saus, maal er peper over en doe alles in een ovenschaal. Strooi het paneermeel en de rest van de kaas erover.',
        'Fold the macaroni and broccoli into the sauce, add some pepper and tip everything into an ovenproof dish. Scatter over the breadcrumbs and the rest of the cheese.',
      ],
      [
        'Bak de schotel 12–15 minuten, tot de korst goudbruin is. Geef de tomaten in partjes erbij voor de frisheid.',
        'Bake for 12–15 minutes, until the crust is golden brown. Serve with tomato wedges for freshness.',
      ],
    ],
    tip: [
      'Roer de kaas er pas door als de pan van het vuur is, anders wordt de saus draderig.',
      'Only stir in the cheese once the pan is off the heat, or the sauce turns stringy.',
    ],
  }),

  dinner('tofu-romige-tomatencurry', {
    category: 'Vega',
    method: 'Pan',
    time: [30, 10],
    name: ['Tofu in romige tomatencurry', 'Tofu in creamy tomato curry'],
    about: [
      'Krokante tofu in een zachte, boterige saus met gember en specerijen.',
      'Crisp tofu in a soft, buttery sauce with ginger and spices.',
    ],
    ingredients: {
      whiterice: 130,
      tofu: 280,
      oliveoil: 15,
      butter: 10,
      onion: 100,
      ginger: 15,
      garlic: 2,
      curry: 6,
      paprika: 3,
      tomatocan: 400,
      peas: 150,
      cream: 50,
      lemon: 10,
    },
    steps: [
      [
        'Kook de rijst volgens de verpakking. Dep de tofu droog, snijd hem in blokjes van 2 cm en bak ze in de olie op middelhoog vuur 8–10 minuten rondom goudbruin. Bestrooi met een snufje zout en schep ze eruit.',
        'Cook the rice according to the packet. Pat the tofu dry, cut it into 2 cm cubes and fry them in the oil over medium heat for 8–10 minutes, until golden all over. Sprinkle with a pinch of salt and lift them out.',
      ],
      [
        'Smelt de boter in dezelfde pan en fruit de gesnipperde ui 6 minuten. Roer de geraspte gember, gehakte knoflook, het kerrie- en paprikapoeder er 1 minuut door.',
        'Melt the butter in the same pan and cook the chopped onion for 6 minutes. Stir in the grated ginger, chopped garlic, curry powder and paprika for 1 minute.',
      ],
      [
        'Doe de tomatenblokjes erbij en laat 10 minuten zacht pruttelen. Pureer de saus, schep de doperwten erdoor en kook ze 4 minuten mee.',
        'Add the chopped tomatoes and simmer gently for 10 minutes. Blend the sauce, stir in the peas and cook for 4 more minutes.',
      ],
      [
        'Roer de room, het citroensap en de tofu erdoor. Proef, maak op smaak met zout en serveer met de rijst.',
        'Stir in the cream, lemon juice and tofu. Taste, season with salt and serve with the rice.',
      ],
    ],
    tip: [
      'Tofu wordt steviger als je hem een half uur onder een zware pan laat uitlekken.',
      'Tofu gets firmer if you let it drain under a heavy pan for half an hour.',
    ],
  }),

  dinner('ei-nasi-pindasaus', {
    category: 'Vega',
    method: 'Wok',
    time: [30, 0],
    name: ['Groentenasi met ei en pindasaus', 'Vegetable fried rice with egg and peanut sauce'],
    about: [
      'Gebakken rijst vol groente, met reepjes omelet en een snelle pindasaus.',
      'Fried rice full of vegetables, with strips of omelette and a quick peanut sauce.',
    ],
    ingredients: {
      whiterice: 140,
      egg: 3,
      oliveoil: 15,
      onion: 100,
      carrot: 150,
      greenbean: 150,
      ginger: 10,
      garlic: 2,
      sambal: 5,
      ketjap: 20,
      peanut: 30,
      lime: 15,
      cucumber: 150,
    },
    steps: [
      [
        'Kook de rijst volgens de verpakking en spreid hem uit op een bord. Kook de sperziebonen in stukjes 6 minuten.',
        'Cook the rice according to the packet and spread it out on a plate. Boil the chopped green beans for 6 minutes.',
      ],
      [
        'Klop de eieren los en bak er in een derde van de olie in een wok in 3–4 minuten een dunne omelet van, tot ook de bovenkant gestold is. Snijd hem in reepjes.',
        'Beat the eggs and make a thin omelette in a third of the oil in a wok in 3–4 minutes, until the top has set too. Cut it into strips.',
      ],
      [
        'Roerbak de gesnipperde ui en wortel in kleine blokjes in de rest van de olie op hoog vuur 5 minuten. Bak de geraspte gember, gehakte knoflook en sambal 1 minuut mee. Schep de rijst, boontjes en ketjap erdoor en bak 3–4 minuten.',
        'Stir-fry the chopped onion and finely diced carrot in the rest of the oil over high heat for 5 minutes. Add the grated ginger, chopped garlic and sambal and fry for 1 minute. Add the rice, beans and sweet soy sauce and fry for 3–4 minutes.',
      ],
      [
        'Roer de pindakaas met het limoensap en heet water tot een dunne saus. Leg de omelet en de komkommer in plakjes op de nasi en schenk de saus erover.',
        'Stir the peanut butter with the lime juice and hot water to a thin sauce. Top the rice with the omelette and sliced cucumber and pour over the sauce.',
      ],
    ],
    tip: [
      'Elke restjesgroente mag mee, als je de stukjes maar klein en even groot snijdt.',
      'Any leftover vegetable can go in, as long as you cut it small and even.',
    ],
  }),

  dinner('moussaka-linzen-aardappel', {
    category: 'Vega',
    method: 'Oven & pan',
    time: [35, 35],
    name: ['Moussaka met linzen en aardappel', 'Lentil and potato moussaka'],
    about: [
      'Linzen met kaneel tussen laagjes aardappel en courgette, onder een dak van yoghurt en feta.',
      'Lentils with cinnamon between layers of potato and courgette, under a roof of yoghurt and feta.',
    ],
    ingredients: {
      potato: 350,
      zucchini: 250,
      oliveoil: 15,
      onion: 100,
      garlic: 2,
      cinnamon: 1,
      oregano: 2,
      lentil: 240,
      tomatocan: 400,
      greek: 200,
      egg: 1,
      feta: 50,
    },
    steps: [
      [
        'Verwarm de oven voor op 190 °C. Kook de geschilde aardappelen in plakken van een halve centimeter 8 minuten. Bak de courgette in plakken in een derde van de olie op hoog vuur 3 minuten per kant.',
        'Preheat the oven to 190°C. Boil the peeled potatoes, cut into half-centimetre slices, for 8 minutes. Fry the sliced courgette in a third of the oil over high heat for 3 minutes on each side.',
      ],
      [
        'Fruit de gesnipperde ui in de rest van de olie 6 minuten en de gehakte knoflook, kaneel en oregano 1 minuut. Schep de afgespoelde linzen en tomatenblokjes erdoor, laat 10 minuten inkoken en breng op smaak met peper en een snufje zout.',
        'Cook the chopped onion in the rest of the oil for 6 minutes, and the chopped garlic, cinnamon and oregano for 1 minute. Stir in the rinsed lentils and chopped tomatoes, reduce for 10 minutes and season with pepper and a pinch of salt.',
      ],
      [
        'Leg de aardappelen in een ovenschaal en schep de linzen en courgette erop. Klop de yoghurt met het ei en de helft van de feta en schenk dit erover.',
        'Lay the potatoes in an ovenproof dish and top with the lentils and courgette. Whisk the yoghurt with the egg and half the feta and pour this over.',
      ],
      [
        'Verkruimel de rest van de feta erover en bak 28–30 minuten, tot de bovenkant gestold en goudbruin is. Laat 5 minuten staan.',
        'Crumble over the rest of the feta and bake for 28–30 minutes, until the top is set and golden brown. Let it stand for 5 minutes.',
      ],
    ],
    tip: [
      'De linzensaus mag een dag eerder; dan is het op de avond zelf alleen nog bouwen en bakken.',
      'The lentil sauce can be made a day ahead; on the evening itself you only build and bake.',
    ],
  }),

  dinner('linzenballetjes-spaghetti', {
    category: 'Vega',
    method: 'Oven & pan',
    time: [30, 25],
    name: ['Spaghetti met linzenballetjes', 'Spaghetti with lentil balls'],
    about: [
      'Hartige balletjes van linzen en havermout uit de oven, in een frisse tomatensaus.',
      'Savoury balls of lentils and oats from the oven, in a fresh tomato sauce.',
    ],
    ingredients: {
      lentil: 240,
      oat: 50,
      egg: 1,
      parmesan: 25,
      onion: 150,
      garlic: 2,
      oregano: 2,
      oliveoil: 20,
      tomatocan: 400,
      carrot: 150,
      pasta: 140,
      basil: 10,
    },
    steps: [
      [
        'Verwarm de oven voor op 200 °C. Spoel de linzen af, dep ze droog en maal ze grof met de havermout, het ei, de helft van de Parmezaanse kaas, een derde van de ui, de oregano en peper. Laat 5 minuten staan, zodat de havermout bindt.',
        'Preheat the oven to 200°C. Rinse the lentils, pat them dry and pulse them roughly with the oats, egg, half the Parmesan, a third of the onion, the oregano and pepper. Let it stand for 5 minutes, so that the oats bind.',
      ],
      [
        'Rol er met natte handen balletjes van, 6 per portie, bestrijk ze met de helft van de olie en bak ze op bakpapier 20–22 minuten, tot ze stevig en bruin zijn.',
        'With wet hands roll the mixture into balls, 6 per portion, brush them with half the oil and bake them on baking paper for 20–22 minutes, until firm and brown.',
      ],
      [
        'Fruit intussen de rest van de gesnipperde ui en de geraspte wortel in de rest van de olie 6 minuten en de gehakte knoflook 1 minuut. Doe de tomatenblokjes erbij en laat 12 minuten pruttelen. Kook de spaghetti beetgaar.',
        'Meanwhile cook the rest of the chopped onion and the grated carrot in the rest of the oil for 6 minutes, and the chopped garlic for 1 minute. Add the chopped tomatoes and simmer for 12 minutes. Cook the spaghetti until al dente.',
      ],
      [
        'Breng de saus op smaak met peper en een snufje zout en schep de spaghetti erdoor. Leg de balletjes erop en maak af met de rest van de kaas en de basilicum.',
        'Season the sauce with pepper and a pinch of salt and fold in the spaghetti. Lay the balls on top and finish with the rest of the cheese and the basil.',
      ],
    ],
    tip: [
      'Maak een dubbele portie balletjes en vries ze gebakken in; in een hete oven zijn ze in 10 minuten klaar.',
      'Make double the balls and freeze them baked; they are ready in 10 minutes in a hot oven.',
    ],
  }),

  dinner('quesadilla-champignon-spinazie', {
    category: 'Vega',
    method: 'Pan',
    time: [25, 0],
    name: ['Quesadilla met champignons en spinazie', 'Mushroom and spinach quesadilla'],
    about: [
      'Krokante wraps met mozzarella en bruingebakken champignons, met een witte bonensalade.',
      'Crisp wraps with mozzarella and browned mushrooms, with a white bean salad.',
    ],
    ingredients: {
      whitebean: 200,
      tomato: 200,
      lemon: 15,
      oliveoil: 15,
      mushroom: 250,
      garlic: 2,
      spinach: 200,
      wrap: 4,
      mozzarella: 100,
      pesto: 20,
    },
    steps: [
      [
        'Spoel de bonen af en meng ze met de tomaat in blokjes, het citroensap, een derde van de olie en peper.',
        'Rinse the beans and mix them with the diced tomato, lemon juice, a third of the oil and some pepper.',
      ],
      [
        'Bak de champignons in plakjes in de rest van de olie op hoog vuur 6 minuten bruin. Bak de gehakte knoflook 1 minuut mee, laat de gewassen spinazie er 2 minuten bij slinken en giet het vocht weg.',
        'Fry the sliced mushrooms in the rest of the oil over high heat for 6 minutes, until brown. Add the chopped garlic and fry for 1 minute, then let the washed spinach wilt with them for 2 minutes and pour off the liquid.',
      ],
      [
        'Bestrijk de helft van elke wrap met de pesto, verdeel de groenten en mozzarella erover en vouw hem dicht. Bak ze in een droge pan op middelhoog vuur 2–3 minuten per kant, tot de kaas smelt.',
        'Spread half of each wrap with the pesto, add the vegetables and mozzarella and fold it over. Toast them in a dry pan over medium heat for 2–3 minutes on each side, until the cheese melts.',
      ],
      [
        'Snijd ze in punten en geef de bonensalade erbij.',
        'Cut them into wedges and serve with the bean salad.',
      ],
    ],
    tip: [
      'Dep de mozzarella droog, dan blijft de wrap knapperig.',
      'Pat the mozzarella dry, and the wrap stays crisp.',
    ],
  }),

  dinner('gnocchi-pompoen-ricotta', {
    category: 'Vega',
    method: 'Pan',
    time: [30, 0],
    name: ['Gnocchi met pompoen en ricotta', 'Gnocchi with pumpkin and ricotta'],
    about: [
      'Zachte gnocchi in een saus van pompoen en rozemarijn, met krokante walnoten.',
      'Soft gnocchi in a pumpkin and rosemary sauce, with crunchy walnuts.',
    ],
    ingredients: {
      walnut: 25,
      pumpkin: 400,
      onion: 100,
      oliveoil: 15,
      rosemary: 1,
      stock: 150,
      gnocchi: 350,
      spinach: 100,
      ricotta: 100,
      lemon: 10,
      parmesan: 15,
    },
    steps: [
      [
        'Rooster de gehakte walnoten 2–3 minuten in een droge koekenpan en schep ze eruit. Snijd de pompoen in blokjes van 1,5 cm en snipper de ui.',
        'Toast the chopped walnuts in a dry frying pan for 2–3 minutes and tip them out. Cut the pumpkin into 1.5 cm cubes and chop the onion.',
      ],
      [
        'Bak de pompoen en ui in de olie op vrij hoog vuur 6 minuten, tot ze kleuren. Doe de rozemarijn en groentebouillon erbij, leg het deksel op de pan en stoof 8–10 minuten. Plet de helft van de pompoen tot saus.',
        'Fry the pumpkin and onion in the oil over fairly high heat for 6 minutes, until they colour. Add the rosemary and vegetable stock, cover and stew for 8–10 minutes. Crush half the pumpkin into a sauce.',
      ],
      [
        'Kook de gnocchi volgens de verpakking, tot ze bovenkomen, en schep ze met een scheutje kookwater en de gewassen spinazie door de saus.',
        'Cook the gnocchi according to the packet, until they float, and fold them into the sauce with a splash of cooking water and the washed spinach.',
      ],
      [
        'Roer het citroensap erdoor en maal er peper over. Schep de ricotta er in toefjes op en strooi de walnoten en Parmezaanse kaas erover.',
        'Stir in the lemon juice and add some pepper. Dot with the ricotta and scatter over the walnuts and Parmesan.',
      ],
    ],
    tip: [
      'Voorgesneden pompoen uit de koeling scheelt tien minuten.',
      'Ready-cut pumpkin from the chiller saves ten minutes.',
    ],
  }),
];
