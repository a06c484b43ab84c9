/*
 * Builds the breakfast part of the recipe catalogue as plain data, in Dutch and English at once.
 * Loading the module runs one `breakfast` call per recipe, in written order, and the results form
 * the exported array, so an error thrown by a call surfaces at import and not when a recipe is
 * opened. Texts come in pairs with Dutch first and English second, while the ingredient amounts,
 * times and allergens are stated once and serve both languages. Times and fractions are therefore
 * repeated inside the prose, and changing a recipe means changing its data, both texts and often
 * the tip together.
 */
import { breakfast } from './meal';

/**
 * The second number in `time` holds the unattended minutes: 8 hours in the refrigerator gives 480,
 * 4 hours for the chia pudding gives 240, and the banana bread's 22–25 minutes in the oven gives
 * the upper bound, 25. Ingredient amounts have no unit here, and it differs per key: `egg: 2` is a
 * count, `oat: 100` a weight. Steps mostly say "half" or "the rest" instead of an amount, so they
 * still hold when a quantity changes. Allergens are written by hand, so swapping an ingredient
 * means revisiting them: walnuts bring 'Noten', oats 'Gluten (haver)', granola 'Gluten (tarwe)'
 * and 'Noten'.
 */
export const breakfasts = [
  breakfast('overnight-oats-appel-kaneel', {
    category: 'Vega',
    method: 'Zonder koken',
    time: [10, 480],
    name: [
      'Overnight oats met appel, kaneel en walnoten',
      'Overnight oats with apple, cinnamon and walnuts',
    ],
    about: [
      'Romige havermout die ’s nachts vanzelf klaar wordt, met knapperige appel en walnoten.',
      'Creamy oats that get ready by themselves overnight, with crisp apple and walnuts.',
    ],
    ingredients: {
      oat: 100,
      milk: 200,
      yoghurt: 150,
      chia: 10,
      cinnamon: 2,
      apple: 200,
      walnut: 30,
    },
    steps: [
      [
        'Roer de havermout, melk, yoghurt, chiazaad en kaneel door elkaar in een grote kom. Rasp de helft van de appel erboven, met schil, en schep om.',
        'Stir the oats, milk, yoghurt, chia seeds and cinnamon together in a large bowl. Grate half the apple over it, skin and all, and mix.',
      ],
      [
        'Verdeel het mengsel over potten of kommen, dek ze af en zet ze 8 uur in de koelkast.',
        'Divide the mixture between jars or bowls, cover them and chill in the refrigerator for 8 hours.',
      ],
      [
        'Roer de havermout los en verdun hem met een scheutje melk of water als hij te dik is. Snijd de rest van de appel in blokjes, hak de walnoten grof en strooi ze er vlak voor het eten over.',
        'Stir the oats and loosen them with a splash of milk or water if they are too thick. Dice the rest of the apple, chop the walnuts roughly and scatter both on top just before eating.',
      ],
    ],
    tip: [
      'Goed afgedekt blijven de potjes 2 dagen goed in de koelkast. Doe de walnoten er pas bij het eten op, dan blijven ze knapperig.',
      'Well covered, the jars keep for 2 days in the refrigerator. Add the walnuts when you eat, so that they stay crisp.',
    ],
    allergens: ['Gluten (haver)', 'Melk', 'Noten'],
  }),

  breakfast('overnight-oats-bosvruchten', {
    category: 'Vega',
    method: 'Zonder koken',
    time: [10, 480],
    name: ['Overnight oats met bosvruchten', 'Overnight oats with berries'],
    about: [
      'Havermout uit de koelkast met een friszure laag geplette bosvruchten.',
      'Oats from the refrigerator with a tart layer of crushed berries.',
    ],
    ingredients: {
      raspberry: 125,
      blueberry: 125,
      oat: 110,
      chia: 15,
      milk: 220,
      yoghurt: 150,
      honey: 15,
    },
    steps: [
      [
        'Plet de frambozen en de helft van de blauwe bessen met een vork en verdeel ze over de potten.',
        'Crush the raspberries and half the blueberries with a fork and divide them between the jars.',
      ],
      [
        'Roer de havermout, chiazaad, melk, yoghurt en honing goed door elkaar en schep het mengsel op het fruit. Dek af en zet 8 uur in de koelkast.',
        'Stir the oats, chia seeds, milk, yoghurt and honey together well and spoon the mixture onto the fruit. Cover and leave in the refrigerator for 8 hours.',
      ],
      [
        'Roer het fruit vlak voor het eten half door de havermout en leg de rest van de blauwe bessen erop.',
        'Just before eating, swirl the fruit halfway through the oats and top with the rest of the blueberries.',
      ],
    ],
    tip: [
      'Met diepvriesfruit werkt het ook: dat ontdooit ’s nachts en geeft extra sap. In de koelkast blijven de potten 2 dagen goed.',
      'Frozen fruit works too: it thaws overnight and gives extra juice. The jars keep for 2 days in the refrigerator.',
    ],
    allergens: ['Gluten (haver)', 'Melk'],
  }),

  breakfast('overnight-oats-banaan-pindakaas', {
    category: 'Vega',
    method: 'Zonder koken',
    time: [10, 480],
    name: [
      'Overnight oats met banaan en pindakaas',
      'Overnight oats with banana and peanut butter',
    ],
    about: [
      'Een vullend ontbijt met cacao, zoet van rijpe banaan en romig van pindakaas.',
      'A filling breakfast with cocoa, sweet with ripe banana and creamy with peanut butter.',
    ],
    ingredients: { banana: 240, peanut: 40, cocoa: 10, milk: 250, skyr: 150, oat: 100 },
    steps: [
      [
        'Prak de helft van de bananen met de pindakaas en cacaopoeder glad. Roer eerst een scheut melk erdoor en dan de rest; zo krijg je geen klontjes.',
        'Mash half the bananas with the peanut butter and cocoa until smooth. Stir in a splash of the milk first and then the rest, to avoid lumps.',
      ],
      [
        'Meng de skyr en havermout erdoor, verdeel het mengsel over de potten en zet ze afgedekt 8 uur in de koelkast.',
        'Mix in the skyr and oats, divide the mixture between the jars, cover and leave in the refrigerator for 8 hours.',
      ],
      [
        'Roer de havermout los. Snijd de rest van de bananen in plakjes en leg ze er vlak voor het eten op.',
        'Stir the oats to loosen them. Slice the rest of the bananas and lay them on top just before eating.',
      ],
    ],
    tip: [
      'Kies 100% pindakaas zonder toegevoegd zout of suiker. Liever warm? Verwarm de havermout in een pannetje met een scheutje melk en blijf roeren.',
      'Choose 100% peanut butter without added salt or sugar. Prefer it warm? Heat the oats in a small pan with a splash of milk and keep stirring.',
    ],
    allergens: ['Gluten (haver)', 'Melk', 'Pinda'],
  }),

  breakfast('griekse-yoghurt-granola-fruit', {
    category: 'Vega',
    method: 'Zonder koken',
    time: [5, 0],
    name: ['Griekse yoghurt met granola en fruit', 'Greek yoghurt with granola and fruit'],
    about: [
      'Dikke yoghurt met sappig rood fruit en een knapperige laag granola.',
      'Thick yoghurt with juicy red fruit and a crunchy layer of granola.',
    ],
    ingredients: { strawberry: 200, blueberry: 100, greek: 400, honey: 10, granola: 80 },
    steps: [
      [
        'Was het fruit, haal de kroontjes van de aardbeien en snijd ze in vieren.',
        'Wash the fruit, hull the strawberries and cut them into quarters.',
      ],
      [
        'Neem magere Griekse yoghurt, verdeel die over de kommen en druppel de honing erover.',
        'Use fat-free Greek yoghurt, divide it between the bowls and drizzle over the honey.',
      ],
      [
        'Schep de aardbeien en blauwe bessen erop en strooi als laatste de granola erover, dan blijft hij krokant.',
        'Top with the strawberries and blueberries and scatter over the granola last, so that it stays crunchy.',
      ],
    ],
    tip: [
      'Granola verschilt sterk in suiker: vergelijk de etiketten. Buiten het aardbeienseizoen is appel of peer net zo lekker.',
      'Granola varies a lot in sugar, so compare the labels. Outside the strawberry season, apple or pear is just as good.',
    ],
    allergens: ['Melk', 'Gluten (tarwe)', 'Noten'],
  }),

  breakfast('havermoutpap-blauwe-bessen', {
    category: 'Vega',
    method: 'Pan',
    time: [10, 0],
    name: ['Havermoutpap met warme blauwe bessen', 'Porridge with warm blueberries'],
    about: [
      'Romige pap met bessen die net openbarsten en hun sap loslaten.',
      'Creamy porridge with berries that just burst and release their juice.',
    ],
    ingredients: { almond: 25, oat: 100, milk: 500, cinnamon: 2, blueberry: 200, honey: 15 },
    steps: [
      [
        'Hak de amandelen grof. Breng de havermout, melk, kaneel en een klein snufje zout in een pan al roerend aan de kook.',
        'Chop the almonds roughly. Bring the oats, milk, cinnamon and a tiny pinch of salt to the boil in a pan, stirring.',
      ],
      [
        'Laat de pap op laag vuur 5 minuten zacht koken en blijf roeren, tot hij dik en romig is. Warm de blauwe bessen de laatste 2 minuten mee.',
        'Let the porridge cook gently over low heat for 5 minutes, stirring, until thick and creamy. Warm the blueberries in it for the last 2 minutes.',
      ],
      [
        'Verdeel de pap over de kommen, druppel de honing erover en strooi de amandelen erop.',
        'Divide the porridge between the bowls, drizzle over the honey and scatter on the almonds.',
      ],
    ],
    tip: [
      'Pap dikt na in de kom. Houd een scheutje melk achter de hand om hem losser te maken.',
      'Porridge thickens in the bowl. Keep a splash of milk at hand to loosen it.',
    ],
    allergens: ['Gluten (haver)', 'Melk', 'Noten'],
  }),

  breakfast('proteine-pannenkoeken', {
    category: 'Vega',
    method: 'Pan',
    time: [20, 0],
    name: ['Eiwitrijke bananenpannenkoekjes', 'High-protein banana pancakes'],
    about: [
      'Kleine, luchtige pannenkoekjes van banaan en havermout, met verse aardbeien.',
      'Small, fluffy pancakes of banana and oats, with fresh strawberries.',
    ],
    ingredients: {
      oat: 90,
      whey: 30,
      baking: 5,
      cinnamon: 1,
      banana: 200,
      egg: 2,
      milk: 100,
      butter: 10,
      strawberry: 200,
    },
    steps: [
      [
        'Maal de havermout fijn in een blender. Meng het eiwitpoeder, bakpoeder en de kaneel erdoor.',
        'Grind the oats finely in a blender. Mix in the protein powder, baking powder and cinnamon.',
      ],
      [
        'Voeg de banaan, eieren en melk toe en meng tot een glad, dik beslag. Laat het 3 minuten staan.',
        'Add the banana, eggs and milk and blend to a smooth, thick batter. Let it stand for 3 minutes.',
      ],
      [
        'Smelt een beetje boter in een koekenpan op middellaag vuur. Bak in een paar rondes kleine pannenkoekjes, 4 per portie, 2 minuten per kant. Keer ze als de bovenkant droog begint te worden; het midden moet gaar zijn.',
        'Melt a little butter in a frying pan over medium-low heat. Fry small pancakes in a few batches, 4 per portion, 2 minutes on each side. Turn them when the top begins to dry; the middle must be cooked.',
      ],
      [
        'Snijd de aardbeien in plakjes en serveer ze met de warme pannenkoekjes.',
        'Slice the strawberries and serve them with the warm pancakes.',
      ],
    ],
    tip: [
      'Eiwitpoeder maakt dat ze snel kleuren, dus houd het vuur laag. Zonder poeder kan ook: neem dan 30 g extra havermout.',
      'Protein powder makes them brown quickly, so keep the heat low. It works without the powder too: use 30 g more oats.',
    ],
    allergens: ['Gluten (haver)', 'Ei', 'Melk', 'Soja'],
  }),

  breakfast('roerei-spinazie-toast', {
    category: 'Vega',
    method: 'Pan',
    time: [15, 0],
    name: ['Roerei met spinazie op toast', 'Scrambled eggs with spinach on toast'],
    about: [
      'Smeuïg roerei met verse spinazie en bieslook op knapperig volkorenbrood.',
      'Soft scrambled eggs with fresh spinach and chives on crisp wholegrain toast.',
    ],
    ingredients: { egg: 4, milk: 30, chives: 5, tomato: 150, butter: 10, spinach: 150, bread: 4 },
    steps: [
      [
        'Klop de eieren los met de melk, geknipte bieslook, peper en een klein snufje zout. Snijd de tomaten in plakken.',
        'Beat the eggs with the milk, snipped chives, pepper and a tiny pinch of salt. Slice the tomatoes.',
      ],
      [
        'Smelt de boter in een koekenpan op middelhoog vuur en laat de gewassen spinazie in 2 minuten slinken. Giet het vocht af en rooster het brood.',
        'Melt the butter in a frying pan over medium heat and wilt the washed spinach for 2 minutes. Pour off the liquid and toast the bread.',
      ],
      [
        'Zet het vuur laag en schenk het ei bij de spinazie. Schuif het 3–4 minuten rustig met een spatel over de bodem, tot al het ei gestold maar nog smeuïg is.',
        'Turn the heat to low and pour the egg over the spinach. Push it gently across the pan with a spatula for 3–4 minutes, until all the egg has set but is still soft.',
      ],
      [
        'Leg de tomaten op het brood en schep het roerei er meteen op.',
        'Lay the tomatoes on the toast and spoon the scrambled eggs on top straight away.',
      ],
    ],
    tip: [
      'Ei gaart door in de hete pan: haal die dus op tijd van het vuur.',
      'Eggs keep cooking in the hot pan, so take it off the heat in good time.',
    ],
    allergens: ['Ei', 'Melk', 'Gluten (tarwe)'],
  }),

  breakfast('avocado-toast-ei', {
    category: 'Vega',
    method: 'Pan',
    time: [15, 0],
    name: ['Avocadotoast met gekookt ei', 'Avocado toast with boiled egg'],
    about: [
      'Geroosterd desembrood met romige avocado, een gekookt ei en tomaat.',
      'Toasted sourdough with creamy avocado, a boiled egg and tomato.',
    ],
    ingredients: { egg: 2, avocado: 140, lemon: 10, sourdough: 4, tomato: 150, chives: 5 },
    steps: [
      [
        'Kook de eieren 9 minuten. Laat ze schrikken onder koud water, pel ze en snijd ze in plakjes.',
        'Boil the eggs for 9 minutes. Cool them under cold water, peel and slice them.',
      ],
      [
        'Prak de avocado grof met het citroensap, peper en een snufje zout. Snijd de tomaten in dunne plakken en rooster het brood.',
        'Crush the avocado roughly with the lemon juice, pepper and a pinch of salt. Slice the tomatoes thinly and toast the bread.',
      ],
      [
        'Bestrijk de toast met de avocado, leg de tomaat en het ei erop en knip de bieslook erover.',
        'Spread the avocado on the toast, top with the tomato and egg and snip over the chives.',
      ],
    ],
    tip: [
      'Een rijpe avocado geeft net mee als je er zacht in drukt. Is hij nog hard? Leg hem een dag naast een banaan.',
      'A ripe avocado just gives when you press it gently. Still hard? Leave it next to a banana for a day.',
    ],
    allergens: ['Ei', 'Gluten (tarwe)'],
  }),

  breakfast('skyr-walnoten-honing', {
    category: 'Vega',
    method: 'Pan',
    time: [10, 0],
    name: ['Skyr met appel en walnotencrunch', 'Skyr with apple and walnut crunch'],
    about: [
      'Koele skyr met rauwe appel en een warme crunch van walnoot, havermout en honing.',
      'Cool skyr with raw apple and a warm crunch of walnuts, oats and honey.',
    ],
    ingredients: { walnut: 40, oat: 50, honey: 20, skyr: 400, apple: 200 },
    steps: [
      [
        'Hak de walnoten grof en rooster ze met de havermout in een droge koekenpan op middelhoog vuur 4 minuten. Blijf roeren.',
        'Chop the walnuts roughly and toast them with the oats in a dry frying pan over medium heat for 4 minutes. Keep stirring.',
      ],
      [
        'Zet het vuur uit, roer de honing en een klein snufje zout erdoor en spreid de crunch uit op een bord.',
        'Turn off the heat, stir in the honey and a tiny pinch of salt and spread the crunch out on a plate.',
      ],
      [
        'Verdeel de skyr over de kommen. Snijd de appel in dunne partjes, leg ze erop en strooi de crunch erover.',
        'Divide the skyr between the bowls. Cut the apple into thin wedges, lay them on top and scatter over the crunch.',
      ],
    ],
    tip: [
      'Honing is niet geschikt voor kinderen jonger dan 1 jaar. Laat hem dan weg en rasp de appel fijn.',
      'Honey is not suitable for children under 1. Leave it out for them and grate the apple finely.',
    ],
    allergens: ['Melk', 'Noten', 'Gluten (haver)'],
  }),

  breakfast('chia-pudding-mango', {
    category: 'Vega',
    method: 'Zonder koken',
    time: [10, 240],
    name: ['Chiapudding met mango en limoen', 'Chia pudding with mango and lime'],
    about: [
      'Een lobbige pudding met de smaak van kokos, onder een frisse laag mango.',
      'A soft pudding with a taste of coconut, under a fresh layer of mango.',
    ],
    ingredients: { chia: 50, coconut: 15, milk: 300, yoghurt: 150, mango: 250, lime: 10 },
    steps: [
      [
        'Roer het chiazaad, de kokosrasp, melk en yoghurt goed door elkaar. Roer na 5 minuten nog eens stevig, zodat er geen klontjes blijven.',
        'Stir the chia seeds, coconut, milk and yoghurt together well. Stir firmly again after 5 minutes, so that no lumps remain.',
      ],
      [
        'Verdeel de pudding over de kommen en laat hem afgedekt 4 uur opstijven in de koelkast.',
        'Divide the pudding between the bowls, cover and let it set in the refrigerator for 4 hours.',
      ],
      [
        'Pureer de helft van de mango met het limoensap en snijd de rest in blokjes. Schep beide op de pudding.',
        'Blend half the mango with the lime juice and dice the rest. Spoon both onto the pudding.',
      ],
    ],
    tip: [
      'Chiazaad neemt veel vocht op: drink er een glas water of thee bij.',
      'Chia seeds soak up a lot of liquid: drink a glass of water or tea with it.',
    ],
    allergens: ['Melk'],
  }),

  breakfast('kwark-perzik-amandel', {
    category: 'Vega',
    method: 'Zonder koken',
    time: [5, 0],
    name: ['Kwark met perzik en amandelen', 'Quark with peach and almonds'],
    about: [
      'Luchtige kwark met zomerse perzik, amandelen en een handje granola.',
      'Light quark with summery peach, almonds and a handful of granola.',
    ],
    ingredients: { peach: 300, quark: 400, honey: 10, almond: 20, granola: 50 },
    steps: [
      [
        'Was de perziken, haal de pit eruit en snijd ze in partjes.',
        'Wash the peaches, remove the stones and cut them into wedges.',
      ],
      [
        'Klop de kwark met de honing luchtig en verdeel hem over de kommen.',
        'Whisk the quark with the honey until light and divide it between the bowls.',
      ],
      [
        'Leg de perzik erop, hak de amandelen grof en strooi ze er met de granola over.',
        'Lay the peach on top, chop the almonds roughly and scatter them over with the granola.',
      ],
    ],
    tip: [
      'In de winter zijn perziken op eigen sap uit blik een prima vervanger; laat ze goed uitlekken.',
      'In winter, tinned peaches in their own juice are a fine stand-in; drain them well.',
    ],
    allergens: ['Melk', 'Noten', 'Gluten (tarwe)'],
  }),

  breakfast('omelet-champignons', {
    category: 'Vega',
    method: 'Pan',
    time: [15, 0],
    name: ['Omelet met champignons en cheddar', 'Omelette with mushrooms and cheddar'],
    about: [
      'Een goudbruine omelet om gebakken champignons en gesmolten kaas gevouwen.',
      'A golden omelette folded around fried mushrooms and melted cheese.',
    ],
    ingredients: {
      mushroom: 250,
      egg: 4,
      milk: 30,
      parsley: 5,
      butter: 15,
      cheddar: 40,
      bread: 2,
    },
    steps: [
      [
        'Veeg de champignons schoon en snijd ze in plakjes. Klop de eieren los met de melk, gehakte peterselie en peper.',
        'Wipe the mushrooms clean and slice them. Beat the eggs with the milk, chopped parsley and pepper.',
      ],
      [
        'Bak de champignons in de helft van de boter op hoog vuur 5 minuten, tot het vocht weg is en ze bruin zijn. Schep ze op een bord.',
        'Fry the mushrooms in half the butter over high heat for 5 minutes, until the liquid has gone and they are brown. Tip them onto a plate.',
      ],
      [
        'Smelt de rest van de boter op middellaag vuur en schenk het ei in de pan. Bak de omelet 4–5 minuten; trek de rand naar binnen en laat vloeibaar ei ernaast lopen, tot ook de bovenkant gestold is.',
        'Melt the rest of the butter over medium-low heat and pour in the egg. Cook the omelette for 4–5 minutes; pull in the edges and let the runny egg flow beside them, until the top has set too.',
      ],
      [
        'Leg de champignons en de cheddar in plakjes op één helft, vouw de omelet dicht en snijd hem doormidden. Serveer met het geroosterde brood.',
        'Lay the mushrooms and sliced cheddar on one half, fold the omelette over and cut it in two. Serve with the toasted bread.',
      ],
    ],
    tip: [
      'Zout de champignons pas na het bakken, anders koken ze in hun eigen vocht.',
      'Only salt the mushrooms after frying, or they will stew in their own juice.',
    ],
    allergens: ['Ei', 'Melk', 'Gluten (tarwe)'],
  }),

  breakfast('smoothie-bowl-bosvruchten', {
    category: 'Vega',
    method: 'Zonder koken',
    time: [10, 0],
    name: ['Smoothiebowl met bosvruchten', 'Berry smoothie bowl'],
    about: [
      'Een dikke, ijskoude smoothie om te lepelen, met knapperige amandel en chiazaad.',
      'A thick, ice-cold smoothie to eat with a spoon, with crunchy almonds and chia seeds.',
    ],
    ingredients: {
      banana: 200,
      raspberry: 200,
      skyr: 300,
      oat: 50,
      blueberry: 100,
      almond: 20,
      chia: 10,
    },
    steps: [
      [
        'Gebruik bevroren frambozen en, als je eraan denkt, een bevroren banaan in plakjes: dan wordt de smoothie vanzelf dik.',
        'Use frozen raspberries and, if you think of it, a sliced frozen banana: the smoothie then thickens by itself.',
      ],
      [
        'Pureer de banaan, frambozen, skyr en havermout in een blender glad. Schraap de randen tussendoor los.',
        'Blend the banana, raspberries, skyr and oats in a blender until smooth. Scrape down the sides now and then.',
      ],
      [
        'Verdeel de smoothie over de kommen. Hak de amandelen en strooi ze er met de blauwe bessen en het chiazaad over.',
        'Divide the smoothie between the bowls. Chop the almonds and scatter them over with the blueberries and chia seeds.',
      ],
    ],
    tip: [
      'Te dik om te mengen? Voeg een scheutje water toe, maar niet te veel: de toppings moeten blijven liggen.',
      'Too thick to blend? Add a splash of water, but not too much: the toppings should stay on top.',
    ],
    allergens: ['Melk', 'Gluten (haver)', 'Noten'],
  }),

  breakfast('bananenbrood-havermout', {
    category: 'Vega',
    method: 'Oven',
    time: [10, 25],
    name: ['Klein bananenbrood van havermout', 'Little oat banana bread'],
    about: [
      'Een plat bananenbrood dat in de tijd van een douche en een kop thee gaar is.',
      'A flat banana bread that bakes in the time of a shower and a cup of tea.',
    ],
    ingredients: {
      butter: 10,
      oat: 120,
      baking: 5,
      cinnamon: 2,
      banana: 240,
      egg: 2,
      yoghurt: 75,
      walnut: 30,
    },
    steps: [
      [
        'Verwarm de oven voor op 180 °C en vet een ovenschaaltje van ongeveer 18 cm in met de boter. Maal de havermout fijn en meng het bakpoeder en de kaneel erdoor.',
        'Preheat the oven to 180°C and grease a small ovenproof dish of about 18 cm with the butter. Grind the oats finely and mix in the baking powder and cinnamon.',
      ],
      [
        'Prak de banaan en klop de eieren en yoghurt erdoor. Spatel het havermeel en de gehakte walnoten er kort door en schep het beslag in de schaal.',
        'Mash the banana and whisk in the eggs and yoghurt. Briefly fold in the oat flour and chopped walnuts and spoon the batter into the dish.',
      ],
      [
        'Bak het bananenbrood 22–25 minuten, tot een prikker er droog uitkomt. Snijd het lauwwarm in gelijke stukken, één per portie.',
        'Bake the banana bread for 22–25 minutes, until a skewer comes out dry. Cut it while still warm into equal pieces, one per portion.',
      ],
    ],
    tip: [
      'Wat overblijft kan afgedekt 2 dagen in de koelkast; rooster een plak in een droge pan.',
      'Covered, leftovers keep for 2 days in the refrigerator; toast a slice in a dry pan.',
    ],
    allergens: ['Gluten (haver)', 'Ei', 'Melk', 'Noten'],
  }),
];
