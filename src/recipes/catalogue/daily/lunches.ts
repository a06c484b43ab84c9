/*
 * Builds the lunch part of the catalogue by passing each recipe's bilingual text and shared
 * figures through `lunch` while the module loads, keeping the written order in the exported array.
 * The recipes range over chicken, fish, vegetarian and vegan, so here `category` has to agree with
 * the ingredient list: adding yoghurt or feta to one of the 'Vegan' soups would make its label
 * untrue. Some recipes also set `visual` to 'wrap', 'salad' or 'soup', and the others leave the
 * property out. The first argument is an identifier written separately from the title, so
 * rewording a name does not change it.
 */
import { lunch } from './meal';

/**
 * Two keys are easily confused: `pepper` is the vegetable, cut into strips, and `paprika` is the
 * powder, so the chicken wrap has 150 of one and 3 of the other. Ground pepper, salt and added
 * water appear only in the steps. Where a step needs an absolute amount it is given per portion:
 * the lentil soup's 125 ml of water makes 250 ml for two. Step order matters for raw chicken:
 * vegetables are cut first or with a clean knife, and hands, knife and board are washed before
 * frying. In `time`, the quinoa's 10 minutes of cooling give `[20, 10]`.
 */
export const lunches = [
  lunch('kip-bowl-rijst-groenten', {
    category: 'Kip',
    method: 'Pan',
    time: [25, 0],
    name: ['Kipbowl met rijst en gemberbroccoli', 'Chicken bowl with rice and ginger broccoli'],
    about: [
      'Malse kip met een glanzend laagje sojasaus, verse gember en knapperige groenten.',
      'Tender chicken with a glossy coat of soy sauce, fresh ginger and crisp vegetables.',
    ],
    ingredients: {
      rice: 120,
      broccoli: 250,
      carrot: 150,
      ginger: 10,
      chicken: 220,
      oliveoil: 10,
      soysauce: 20,
      sesame: 10,
    },
    steps: [
      [
        'Zet de rijst op volgens de verpakking. Verdeel de broccoli in kleine roosjes, snijd de geschilde wortel in dunne plakjes en rasp de gember.',
        'Start cooking the rice according to the packet. Cut the broccoli into small florets, slice the peeled carrot thinly and grate the ginger.',
      ],
      [
        'Snijd de kip in reepjes en was je handen, het mes en de plank. Bak de kip in de olie op vrij hoog vuur 6–7 minuten, tot hij bruin is en vanbinnen niet meer roze.',
        'Cut the chicken into strips and wash your hands, knife and board. Fry the chicken in the oil over fairly high heat for 6–7 minutes, until brown and no longer pink inside.',
      ],
      [
        'Schep de kip op een bord. Roerbak de groenten en gember 2 minuten, doe er een scheutje water bij en stoom ze met een deksel erop 4 minuten. Roer de kip en sojasaus erdoor, tot alles glanst.',
        'Lift the chicken onto a plate. Stir-fry the vegetables and ginger for 2 minutes, add a splash of water, cover and steam for 4 minutes. Stir in the chicken and soy sauce until everything shines.',
      ],
      [
        'Verdeel de rijst over de kommen, schep de kip en groenten erop en bestrooi met het sesamzaad.',
        'Divide the rice between the bowls, top with the chicken and vegetables and sprinkle with the sesame seeds.',
      ],
    ],
    tip: [
      'Zilvervliesrijst kookt lang: kook hem een avond eerder, koel hem snel terug en warm hem de volgende dag door en door heet op.',
      'Brown rice takes its time: cook it the evening before, cool it quickly and reheat it the next day until piping hot.',
    ],
    allergens: ['Soja', 'Gluten (tarwe)', 'Sesam'],
  }),

  lunch('wrap-kip-hummus', {
    category: 'Kip',
    method: 'Pan',
    time: [15, 0],
    visual: 'wrap',
    name: ['Wrap met warme kip en hummus', 'Wrap with warm chicken and hummus'],
    about: [
      'Een stevige lunchwrap met paprikakip, sla en knapperige rauwe groente.',
      'A hearty lunch wrap with paprika chicken, salad leaves and crisp raw vegetables.',
    ],
    ingredients: {
      cucumber: 150,
      pepper: 150,
      chicken: 200,
      paprika: 3,
      oliveoil: 10,
      wrap: 4,
      hummus: 80,
      lettuce: 50,
    },
    steps: [
      [
        'Snijd de komkommer en paprika in dunne repen. Snijd daarna de kip in reepjes, meng ze met het paprikapoeder, peper en een snufje zout en was je handen, het mes en de plank.',
        'Cut the cucumber and pepper into thin strips. Then cut the chicken into strips, mix them with the paprika, pepper and a pinch of salt and wash your hands, knife and board.',
      ],
      [
        'Bak de kip in de olie op middelhoog vuur 6–7 minuten, tot hij goudbruin is en vanbinnen niet meer roze. Warm de wraps kort in een droge pan.',
        'Fry the chicken in the oil over medium heat for 6–7 minutes, until golden brown and no longer pink inside. Warm the wraps briefly in a dry pan.',
      ],
      [
        'Bestrijk de wraps met de hummus, beleg ze met de sla, groenten en kip en rol ze strak op.',
        'Spread the wraps with the hummus, top with the salad leaves, vegetables and chicken and roll them up tightly.',
      ],
    ],
    tip: [
      'Voor onderweg: laat de kip eerst afkoelen en houd de wrap koel tot je hem eet.',
      'To take with you: let the chicken cool first and keep the wrap cold until you eat it.',
    ],
    allergens: ['Gluten (tarwe)', 'Sesam'],
  }),

  lunch('tonijnsalade-volkorenbrood', {
    category: 'Vis',
    method: 'Zonder koken',
    time: [10, 0],
    name: ['Tonijnsalade op volkorenbrood', 'Tuna salad on wholegrain bread'],
    about: [
      'Frisse tonijnsalade met kappertjes, aangemaakt met vooral yoghurt en een lepel mayonaise.',
      'Fresh tuna salad with capers, dressed with mostly yoghurt and a spoonful of mayonnaise.',
    ],
    ingredients: {
      tuna: 150,
      cucumber: 150,
      capers: 15,
      chives: 5,
      yoghurt: 50,
      mayonnaise: 20,
      mustard: 5,
      bread: 4,
      lettuce: 40,
    },
    steps: [
      [
        'Laat de tonijn goed uitlekken. Snijd de helft van de komkommer in kleine blokjes en de rest in plakjes. Hak de kappertjes en knip de bieslook.',
        'Drain the tuna well. Cut half the cucumber into small cubes and slice the rest. Chop the capers and snip the chives.',
      ],
      [
        'Roer de yoghurt, mayonaise en mosterd glad. Schep de tonijn, komkommerblokjes, kappertjes en bieslook erdoor en maal er peper over.',
        'Stir the yoghurt, mayonnaise and mustard until smooth. Fold in the tuna, diced cucumber, capers and chives and add some pepper.',
      ],
      [
        'Leg de sla en plakjes komkommer op het brood en schep de tonijnsalade erop.',
        'Lay the salad leaves and sliced cucumber on the bread and top with the tuna salad.',
      ],
    ],
    tip: [
      'De salade kun je een dag van tevoren maken. Beleg het brood pas als je gaat eten, dan blijft het stevig.',
      'You can make the salad a day ahead. Only top the bread when you are about to eat, so that it stays firm.',
    ],
    allergens: ['Vis', 'Melk', 'Ei', 'Mosterd', 'Gluten (tarwe)'],
  }),

  lunch('quinoa-salade-feta', {
    category: 'Vega',
    method: 'Pan',
    time: [20, 10],
    visual: 'salad',
    name: ['Quinoasalade met feta en olijven', 'Quinoa salad with feta and olives'],
    about: [
      'Luchtige quinoa met kikkererwten en veel verse groente, in een dressing van citroen.',
      'Light quinoa with chickpeas and plenty of fresh vegetables, in a lemon dressing.',
    ],
    ingredients: {
      quinoa: 100,
      cucumber: 200,
      tomato: 200,
      olives: 30,
      parsley: 10,
      lemon: 20,
      oliveoil: 15,
      chickpea: 120,
      feta: 70,
    },
    steps: [
      [
        'Spoel de quinoa in een fijne zeef af onder de kraan; dat haalt de bittere smaak weg. Kook hem volgens de verpakking gaar en laat hem 10 minuten uitgespreid op een bord afkoelen.',
        'Rinse the quinoa in a fine sieve under the tap; that removes the bitter taste. Cook it according to the packet and let it cool for 10 minutes, spread out on a plate.',
      ],
      [
        'Snijd de komkommer en tomaten in blokjes, halveer de olijven en hak de peterselie. Klop het citroensap met de olie en peper in een grote kom.',
        'Dice the cucumber and tomatoes, halve the olives and chop the parsley. Whisk the lemon juice with the oil and pepper in a large bowl.',
      ],
      [
        'Schep de quinoa, afgespoelde kikkererwten, groenten, olijven en peterselie door de dressing. Verkruimel de feta erover; die brengt het zout mee.',
        'Fold the quinoa, rinsed chickpeas, vegetables, olives and parsley into the dressing. Crumble over the feta, which brings the salt.',
      ],
    ],
    tip: [
      'Deze salade wordt beter als hij even staat en blijft afgedekt 2 dagen goed in de koelkast.',
      'This salad improves as it stands and keeps, covered, for 2 days in the refrigerator.',
    ],
    allergens: ['Melk'],
  }),

  lunch('linzensoep-wortel-komijn', {
    category: 'Vegan',
    method: 'Pan',
    time: [15, 20],
    visual: 'soup',
    name: ['Rode linzensoep met wortel en komijn', 'Red lentil soup with carrot and cumin'],
    about: [
      'Een zachte, vullende soep van rode linzen, fris gemaakt met citroen.',
      'A soft, filling soup of red lentils, freshened up with lemon.',
    ],
    ingredients: {
      onion: 100,
      carrot: 250,
      garlic: 2,
      oliveoil: 15,
      cumin: 4,
      redlentil: 120,
      tomatocan: 200,
      stock: 450,
      lemon: 15,
      bread: 2,
    },
    steps: [
      [
        'Snipper de ui, snijd de geschilde wortel in plakjes en hak de knoflook. Fruit ze in de olie op middelhoog vuur 6 minuten en bak de komijn 1 minuut mee.',
        'Chop the onion, slice the peeled carrot and chop the garlic. Cook them in the oil over medium heat for 6 minutes, then add the cumin and fry for 1 minute.',
      ],
      [
        'Spoel de linzen af en doe ze met de tomatenblokjes, de groentebouillon en 125 ml water per portie in de pan. Laat met het deksel schuin op de pan 20 minuten zacht koken, tot de linzen uit elkaar vallen.',
        'Rinse the lentils and add them to the pan with the chopped tomatoes, the vegetable stock and 125 ml of water per portion. Set the lid ajar and simmer gently for 20 minutes, until the lentils fall apart.',
      ],
      [
        'Pureer de soep glad of laat hem grof. Roer het citroensap erdoor, proef en geef het geroosterde brood erbij.',
        'Blend the soup until smooth or leave it coarse. Stir in the lemon juice, taste and serve with the toasted bread.',
      ],
    ],
    tip: [
      'De soep dikt na in de koelkast: verdun hem bij het opwarmen met water. Invriezen kan 3 maanden.',
      'The soup thickens in the refrigerator: thin it with water when you reheat it. It freezes for 3 months.',
    ],
    allergens: ['Gluten (tarwe)'],
  }),

  lunch('griekse-salade-kip', {
    category: 'Kip',
    method: 'Pan',
    time: [20, 0],
    visual: 'salad',
    name: ['Griekse salade met oreganokip', 'Greek salad with oregano chicken'],
    about: [
      'Sappige tomaat, komkommer en olijven met warme kip en brokken feta.',
      'Juicy tomatoes, cucumber and olives with warm chicken and chunks of feta.',
    ],
    ingredients: {
      tomato: 300,
      cucumber: 200,
      pepper: 150,
      onion: 50,
      olives: 40,
      lemon: 20,
      oliveoil: 20,
      chicken: 240,
      oregano: 2,
      feta: 70,
    },
    steps: [
      [
        'Snijd de tomaten in parten, de komkommer in halve plakken, de paprika in repen en de ui in flinterdunne ringen. Meng ze in een grote kom met de olijven, het citroensap en de helft van de olie.',
        'Cut the tomatoes into wedges, the cucumber into half slices, the pepper into strips and the onion into wafer-thin rings. Mix them in a large bowl with the olives, lemon juice and half the oil.',
      ],
      [
        'Snijd de kip in repen en meng ze met de oregano en peper. Was je handen, het mes en de plank. Bak de kip in de rest van de olie op middelhoog vuur 7–8 minuten, tot hij bruin is en vanbinnen niet meer roze.',
        'Cut the chicken into strips and mix them with the oregano and pepper. Wash your hands, knife and board. Fry the chicken in the rest of the oil over medium heat for 7–8 minutes, until brown and no longer pink inside.',
      ],
      [
        'Verdeel de salade over de borden, leg de kip erop en breek de feta er in brokken over.',
        'Share out the salad between the plates, lay the chicken on top and break the feta over it in chunks.',
      ],
    ],
    tip: [
      'Is rauwe ui te scherp voor je? Laat de ringen 10 minuten in koud water liggen en dep ze droog.',
      'Is raw onion too sharp for you? Leave the rings in cold water for 10 minutes and pat them dry.',
    ],
    allergens: ['Melk'],
  }),

  lunch('poke-bowl-zalm', {
    category: 'Vis',
    method: 'Pan',
    time: [25, 0],
    name: ['Pokebowl met gebakken zalm en mango', 'Poke bowl with fried salmon and mango'],
    about: [
      'Een kleurige kom met gebakken zalm, zoete mango, avocado en een limoen-sojadressing.',
      'A colourful bowl with fried salmon, sweet mango, avocado and a lime and soy dressing.',
    ],
    ingredients: {
      whiterice: 120,
      edamame: 100,
      cucumber: 150,
      mango: 150,
      avocado: 70,
      soysauce: 20,
      lime: 15,
      salmon: 200,
      oliveoil: 5,
      sesame: 10,
    },
    steps: [
      [
        'Kook de rijst en de edamame ieder volgens de verpakking. Spreid de rijst uit op een bord, zodat hij lauw wordt.',
        'Cook the rice and the edamame, each according to the packet. Spread the rice out on a plate, so that it cools to lukewarm.',
      ],
      [
        'Snijd de komkommer, mango en avocado in blokjes en meng de sojasaus met het limoensap. Controleer de zalm op graatjes en bak hem in de olie op middelhoog vuur 3–4 minuten per kant, tot hij dof is en in vlokken uit elkaar valt.',
        'Dice the cucumber, mango and avocado and mix the soy sauce with the lime juice. Check the salmon for small bones and fry it in the oil over medium heat for 3–4 minutes on each side, until opaque and flaking apart.',
      ],
      [
        'Verdeel de rijst over de kommen en leg de zalm, edamame, komkommer, mango en avocado er in vakken op. Schep de dressing erover en bestrooi met het sesamzaad.',
        'Divide the rice between the bowls and arrange the salmon, edamame, cucumber, mango and avocado on top. Spoon over the dressing and sprinkle with the sesame seeds.',
      ],
    ],
    tip: [
      'Gewone zalm uit de winkel is niet bedoeld om rauw te eten. Bak hem daarom gaar.',
      'Ordinary salmon from the shop is not meant to be eaten raw, so cook it through.',
    ],
    allergens: ['Vis', 'Soja', 'Gluten (tarwe)', 'Sesam'],
  }),

  lunch('tosti-kaas-tomaat', {
    category: 'Vega',
    method: 'Pan',
    time: [15, 0],
    name: ['Tosti met kaas, tomaat en mosterd', 'Cheese toastie with tomato and mustard'],
    about: [
      'Een krokante tosti uit de koekenpan, met een frisse salade ernaast.',
      'A crisp toastie from the frying pan, with a fresh salad on the side.',
    ],
    ingredients: {
      tomato: 200,
      bread: 4,
      mustard: 10,
      cheese: 80,
      butter: 10,
      lettuce: 60,
      cucumber: 150,
    },
    steps: [
      [
        'Snijd de tomaten in plakken. Bestrijk de helft van de sneetjes brood met de mosterd en beleg ze met de kaas en de helft van de tomaat. Leg de andere sneetjes erop.',
        'Slice the tomatoes. Spread half the slices of bread with the mustard and top with the cheese and half the tomato. Close with the other slices.',
      ],
      [
        'Smelt de boter in een koekenpan op middellaag vuur. Bak de tosti’s met een deksel erop 3–4 minuten per kant, tot ze goudbruin zijn en de kaas is gesmolten.',
        'Melt the butter in a frying pan over medium-low heat. Cover and fry the toasties for 3–4 minutes on each side, until golden brown and the cheese has melted.',
      ],
      [
        'Snijd de komkommer in plakjes en schep ze om met de sla, de rest van de tomaat en peper. Serveer de salade naast de tosti.',
        'Slice the cucumber and toss it with the salad leaves, the rest of the tomato and some pepper. Serve the salad beside the toastie.',
      ],
    ],
    tip: [
      'Leg de kaas aan beide kanten van de tomaat: dan wordt het brood niet nat.',
      'Put cheese on both sides of the tomato, and the bread will not turn soggy.',
    ],
    allergens: ['Gluten (tarwe)', 'Melk', 'Mosterd'],
  }),

  lunch('couscous-geroosterde-groenten', {
    category: 'Vega',
    method: 'Oven',
    time: [15, 25],
    name: ['Couscous met geroosterde groenten', 'Couscous with roast vegetables'],
    about: [
      'Zoete, gekaramelliseerde groenten uit de oven door losse couscous met citroen.',
      'Sweet, caramelised vegetables from the oven tossed through fluffy lemon couscous.',
    ],
    ingredients: {
      zucchini: 250,
      pepper: 200,
      onion: 100,
      chickpea: 120,
      paprika: 3,
      oliveoil: 20,
      couscous: 120,
      lemon: 15,
      parsley: 10,
      feta: 50,
    },
    steps: [
      [
        'Verwarm de oven voor op 210 °C. Snijd de courgette en paprika in stukken van 3 cm en de ui in parten. Schep ze met de afgespoelde kikkererwten, het paprikapoeder, de olie en peper om op een grote bakplaat.',
        'Preheat the oven to 210°C. Cut the courgette and pepper into 3 cm pieces and the onion into wedges. Toss them with the rinsed chickpeas, paprika, oil and pepper on a large baking tray.',
      ],
      [
        'Rooster alles 22–25 minuten en keer het halverwege, tot de randjes donker zijn. Laat intussen de couscous wellen volgens de verpakking.',
        'Roast everything for 22–25 minutes, turning it halfway, until the edges are dark. Meanwhile soak the couscous according to the packet.',
      ],
      [
        'Roer de couscous los met het citroensap en de gehakte peterselie. Schep de groenten erdoor en verkruimel de feta erover.',
        'Fluff up the couscous with the lemon juice and chopped parsley. Fold in the vegetables and crumble over the feta.',
      ],
    ],
    tip: [
      'Geef de groenten de ruimte: liggen ze op elkaar, dan stomen ze in plaats van te roosteren.',
      'Give the vegetables room: piled up they steam instead of roasting.',
    ],
    allergens: ['Gluten (tarwe)', 'Melk'],
  }),

  lunch('kipfilet-sandwich-pesto', {
    category: 'Kip',
    method: 'Pan',
    time: [20, 0],
    name: ['Ciabatta met kip, pesto en mozzarella', 'Ciabatta with chicken, pesto and mozzarella'],
    about: [
      'Een warme Italiaanse sandwich met dunne kipfilet en zachte mozzarella.',
      'A warm Italian sandwich with thin chicken breast and soft mozzarella.',
    ],
    ingredients: {
      chicken: 200,
      oliveoil: 10,
      tomato: 150,
      mozzarella: 60,
      ciabatta: 2,
      pesto: 25,
      lettuce: 30,
    },
    steps: [
      [
        'Snijd de kip horizontaal in dunne lappen, bestrooi ze met peper en was je handen, het mes en de plank. Bak de lappen in de olie op middelhoog vuur 3–4 minuten per kant, tot ze goudbruin zijn en vanbinnen niet meer roze.',
        'Cut the chicken horizontally into thin escalopes, sprinkle with pepper and wash your hands, knife and board. Fry the escalopes in the oil over medium heat for 3–4 minutes on each side, until golden brown and no longer pink inside.',
      ],
      [
        'Snijd de tomaat en mozzarella met een schoon mes in plakken. Snijd de ciabatta open en rooster de snijvlakken kort in de hete pan.',
        'Slice the tomato and mozzarella with a clean knife. Cut the ciabatta open and toast the cut sides briefly in the hot pan.',
      ],
      [
        'Bestrijk het brood met de pesto en beleg het met de kip, mozzarella, tomaat en sla. Druk de broodjes licht aan en snijd ze schuin door.',
        'Spread the bread with the pesto and top with the chicken, mozzarella, tomato and salad leaves. Press the rolls lightly and cut them in half diagonally.',
      ],
    ],
    tip: [
      'Leg de mozzarella op de kip zolang die nog heet is, dan smelt hij een beetje mee.',
      'Lay the mozzarella on the chicken while it is still hot, and it will begin to melt.',
    ],
    allergens: ['Gluten (tarwe)', 'Melk', 'Noten'],
  }),

  lunch('eiersalade-wrap', {
    category: 'Vega',
    method: 'Pan',
    time: [15, 0],
    visual: 'wrap',
    name: ['Wrap met frisse eiersalade', 'Wrap with fresh egg salad'],
    about: [
      'Eiersalade met yoghurt en mosterd, lichter dan uit een bakje en vol rauwe groente.',
      'Egg salad with yoghurt and mustard, lighter than from a tub and full of raw vegetables.',
    ],
    ingredients: {
      egg: 4,
      cucumber: 150,
      carrot: 100,
      yoghurt: 60,
      mustard: 10,
      chives: 5,
      wrap: 4,
      lettuce: 50,
    },
    steps: [
      [
        'Kook de eieren 9–10 minuten, laat ze goed afkoelen onder koud water en pel ze. Snijd intussen de komkommer in dunne repen en rasp de geschilde wortel.',
        'Boil the eggs for 9–10 minutes, cool them well under cold water and peel them. Meanwhile cut the cucumber into thin strips and grate the peeled carrot.',
      ],
      [
        'Prak de eieren grof met een vork. Roer de yoghurt, mosterd en geknipte bieslook erdoor en breng op smaak met peper en een snufje zout.',
        'Mash the eggs roughly with a fork. Stir in the yoghurt, mustard and snipped chives and season with pepper and a pinch of salt.',
      ],
      [
        'Verdeel de sla, eiersalade, komkommer en wortel over de wraps en rol ze strak op.',
        'Divide the salad leaves, egg salad, cucumber and carrot between the wraps and roll them up tightly.',
      ],
    ],
    tip: [
      'Eiersalade blijft afgedekt 2 dagen goed in de koelkast. Eieren van een week oud pellen makkelijker dan heel verse.',
      'Covered, egg salad keeps for 2 days in the refrigerator. Eggs that are a week old peel more easily than very fresh ones.',
    ],
    allergens: ['Ei', 'Melk', 'Mosterd', 'Gluten (tarwe)'],
  }),

  lunch('pompoensoep-volkorenbrood', {
    category: 'Vegan',
    method: 'Pan',
    time: [15, 25],
    visual: 'soup',
    name: ['Pompoensoep met gember en kokos', 'Pumpkin soup with ginger and coconut'],
    about: [
      'Fluweelzachte pompoensoep met warme gember en knapperige pompoenpitten.',
      'Velvety pumpkin soup with warming ginger and crunchy pumpkin seeds.',
    ],
    ingredients: {
      onion: 100,
      garlic: 2,
      ginger: 15,
      oliveoil: 10,
      pumpkin: 600,
      stock: 500,
      pumpkinseed: 25,
      coconutmilk: 100,
      lime: 15,
      bread: 4,
    },
    steps: [
      [
        'Snipper de ui, hak de knoflook en rasp de gember. Fruit ze in de olie op middellaag vuur 5 minuten.',
        'Chop the onion and garlic and grate the ginger. Cook them in the oil over medium-low heat for 5 minutes.',
      ],
      [
        'Snijd de pompoen in blokjes van 2 cm en schep ze erdoor. Schenk de groentebouillon erbij en laat met het deksel op de pan 20 minuten zacht koken, tot de pompoen uit elkaar valt.',
        'Cut the pumpkin into 2 cm cubes and stir them in. Pour in the vegetable stock, cover and simmer gently for 20 minutes, until the pumpkin falls apart.',
      ],
      [
        'Rooster intussen de pompoenpitten 2–3 minuten in een droge koekenpan, tot ze beginnen te springen.',
        'Meanwhile toast the pumpkin seeds in a dry frying pan for 2–3 minutes, until they start to jump.',
      ],
      [
        'Pureer de soep met de kokosmelk glad en maak hem af met het limoensap en peper. Strooi de pitten erover en geef het geroosterde brood erbij.',
        'Blend the soup with the coconut milk until smooth and finish with the lime juice and pepper. Scatter over the seeds and serve with the toasted bread.',
      ],
    ],
    tip: [
      'De schil van een Hokkaidopompoen (de oranje, ronde) wordt zacht en kan mee de soep in; boen hem wel schoon.',
      'The skin of a red kuri squash (the round, orange one) turns soft and can go into the soup; do scrub it clean.',
    ],
    allergens: ['Gluten (tarwe)'],
  }),

  lunch('tomaat-mozzarella-zuurdesem', {
    category: 'Vega',
    method: 'Pan',
    time: [10, 0],
    name: ['Zuurdesem met tomaat en mozzarella', 'Sourdough with tomato and mozzarella'],
    about: [
      'Krokant desembrood uit de pan met sappige tomaat, mozzarella en basilicum.',
      'Crisp pan-toasted sourdough with juicy tomatoes, mozzarella and basil.',
    ],
    ingredients: { tomato: 300, mozzarella: 100, oliveoil: 10, sourdough: 4, pesto: 25, basil: 5 },
    steps: [
      [
        'Snijd de tomaten en mozzarella in plakken. Bestrooi de tomaten met peper en een klein snufje zout.',
        'Slice the tomatoes and mozzarella. Sprinkle the tomatoes with pepper and a tiny pinch of salt.',
      ],
      [
        'Bestrijk het brood dun met de olie en bak het in een hete koekenpan 2 minuten per kant, tot het goudbruin is.',
        'Brush the bread thinly with the oil and fry it in a hot frying pan for 2 minutes on each side, until golden brown.',
      ],
      [
        'Smeer de pesto op het warme brood, leg de mozzarella en tomaat er om en om op en scheur de basilicum erover.',
        'Spread the pesto on the warm bread, layer the mozzarella and tomato on top and tear over the basil.',
      ],
    ],
    tip: [
      'Tomaten smaken het best op kamertemperatuur: haal ze een uurtje eerder uit de koelkast.',
      'Tomatoes taste best at room temperature: take them out of the refrigerator an hour ahead.',
    ],
    allergens: ['Gluten (tarwe)', 'Melk', 'Noten'],
  }),

  lunch('burrito-bowl-bonen', {
    category: 'Vega',
    method: 'Pan',
    time: [20, 0],
    name: ['Burritobowl met zwarte bonen', 'Burrito bowl with black beans'],
    about: [
      'Alles van een burrito in een kom: kruidige bonen, mais, tomatensalsa en avocado.',
      'All of a burrito in a bowl: spiced beans, sweetcorn, tomato salsa and avocado.',
    ],
    ingredients: {
      whiterice: 110,
      tomato: 200,
      lime: 20,
      onion: 80,
      pepper: 150,
      oliveoil: 10,
      cumin: 3,
      paprika: 3,
      blackbean: 240,
      corn: 140,
      lettuce: 40,
      avocado: 70,
      yoghurt: 60,
    },
    steps: [
      [
        'Kook de rijst volgens de verpakking. Snijd de tomaten in blokjes en meng ze met de helft van het limoensap en een snufje zout tot een salsa.',
        'Cook the rice according to the packet. Dice the tomatoes and mix them with half the lime juice and a pinch of salt to make a salsa.',
      ],
      [
        'Snijd de ui en paprika in repen en bak ze in de olie op vrij hoog vuur 6 minuten. Roer de komijn en het paprikapoeder er op laag vuur 1 minuut door.',
        'Cut the onion and pepper into strips and fry them in the oil over fairly high heat for 6 minutes. Stir in the cumin and paprika over low heat for 1 minute.',
      ],
      [
        'Schep de afgespoelde bonen, de uitgelekte mais en een scheutje water erdoor en warm alles 4 minuten.',
        'Stir in the rinsed beans, the drained sweetcorn and a splash of water and heat everything for 4 minutes.',
      ],
      [
        'Verdeel de rijst en sla over de kommen en leg de bonen, salsa en avocado in plakjes erop. Roer de rest van het limoensap door de yoghurt en schep die erover.',
        'Share out the rice and salad leaves between the bowls and top with the beans, salsa and sliced avocado. Stir the rest of the lime juice into the yoghurt and spoon it over.',
      ],
    ],
    tip: [
      'Maak meteen een dubbele portie bonen: morgen zijn ze lekker in een wrap of op toast.',
      'Make double the beans while you are at it: tomorrow they are good in a wrap or on toast.',
    ],
    allergens: ['Melk'],
  }),
];
