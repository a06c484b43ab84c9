/*
 * Builds the savoury snack recipes as data and exports them as one array. Ingredient labels used
 * by more than one recipe are held in constants at the top, and each recipe combines such a label
 * with its own amount and unit before passing everything to snack(). Labels used in place are
 * written inline as the same kind of Dutch and English pair. The constants must stay above the
 * array, because the calls run while the module loads and reading a const before its declaration
 * throws. Amounts, steps, times and allergens are separate hand-written values, so a change to one
 * has to be carried through to the others.
 */
import { snack } from './snack';

/**
 * The as const on these labels keeps each one a two-element readonly tuple; without it TypeScript
 * would infer string[], and the guarantee of exactly one Dutch and one English text would be lost.
 * It works at compile time only and freezes nothing at run time, so code that wrote to such an
 * array would affect every recipe holding it. This label serves eight recipes, from 10 ml for the
 * roast chickpeas to 15 ml for the others. Popcorn is not among them: it has its own inline
 * sunflower oil, so rewording this label leaves it untouched.
 */
const oliveOil = ['milde olijfolie', 'mild olive oil'] as const;
/**
 * Egg is measured by weight without the shell, not by count, so the amount can be any number of
 * grams. The prose does imply a count: spinaziebites uses 50 g and speaks of "the egg", while
 * courgettemuffins uses 100 g and speaks of "the eggs". Changing either amount may therefore call
 * for a change between singular and plural in both languages. Both recipes list 'Ei' as an
 * allergen, which has to be removed or added by hand along with this ingredient.
 */
const egg = ['losgeklopt ei, zonder schaal', 'beaten egg, without the shell'] as const;
/**
 * The label says the cheese is grated because no step in the recipes that use it does the grating;
 * drop the word and that instruction is gone. Spinaziebites, courgettemuffins and kwarkbroodjes
 * each take 50 g and list 'Melk'. Kwarkbroodjes splits it by proportion, two thirds in the dough
 * and the rest on top, so 50 g becomes roughly 33 g and 17 g, and the wording keeps working if the
 * amount changes.
 */
const cheese = ['geraspte 30+ kaas', 'grated reduced-fat cheese'] as const;
/**
 * Unlike the cheese, this label gives no preparation, since the snipping is described in the steps
 * of paprikadip, komkommerhapjes and kwarkbroodjes. Adding "snipped" here would make those texts
 * say it twice. The amounts are 10 g, 5 g and 10 g in that order.
 */
const chives = ['bieslook', 'chives'] as const;
/**
 * Mind the two meanings when editing the texts: in Dutch "paprika" can be the vegetable or the
 * spice, whereas the English uses "paprika" for the spice and "pepper" for the vegetable.
 * Boerenkoolchips and popcorn use this spice, while paprikadip is about roasted peppers and does
 * not use this constant. The moment of adding it differs by recipe: it goes on before baking for
 * the kale and the pitta, but after the heat for the chickpeas and the popcorn, so steps cannot
 * simply be copied from one to another.
 */
const smokedPaprika = ['gerookt paprikapoeder', 'smoked paprika'] as const;
/**
 * The weight that goes with this label is the drained weight, 240 g in both krokante-kikkererwten
 * and spinaziebites, not the weight printed for a full tin. Both recipes still rinse and dry the
 * chickpeas in their steps, as draining alone leaves them wet: moisture keeps the roast ones from
 * turning crunchy. The string 'chickpeas' given as art and source in the first recipe is unrelated
 * to this constant, so renaming the constant must leave those values alone.
 */
const chickpeas = ['kikkererwten uit blik, uitgelekt', 'tinned chickpeas, drained'] as const;
/**
 * Used for 20 ml in bonendip and 10 ml in komkommerhapjes. The bean dip also suggests a few extra
 * drops when tasting, which are not part of the 20 ml. Edamamedip takes lime juice through its own
 * inline pair. The fresh recipes spell out the same lemon juice text themselves, so a new wording
 * here does not reach them.
 */
const lemonJuice = ['citroensap', 'lemon juice'] as const;
/**
 * Baking powder, despite the short name. It is the only raising agent in courgettemuffins, with 1
 * tl to 120 g of flour, and in kwarkbroodjes, with 1.5 tl to 200 g, which promises rolls without
 * yeast or proving. In both recipes the steps combine it with the flour before the wet and dry
 * parts meet, which spreads it evenly; keep that order when rewriting a step. If the flour amount
 * changes, this one needs to change with it, as nothing links the two.
 */
const baking = ['bakpoeder', 'baking powder'] as const;
/**
 * Plays two different parts: 60 g binds the tuna for komkommerhapjes, and 200 g supplies most of
 * the moisture in the dough of kwarkbroodjes, so replacing it with something thinner or thicker
 * would upset that dough. Both recipes list 'Melk' because of it, though the rolls would still
 * need that entry for their cheese. The fresh recipes repeat the same Dutch and English text
 * inline and do not share this constant.
 */
const quark = ['magere kwark', 'low-fat quark'] as const;
/**
 * Wholemeal wheat flour, which is why courgettemuffins and kwarkbroodjes both list 'Gluten
 * (tarwe)'; another grain here would make both entries wrong at once. The 120 g and 200 g are what
 * goes into the batter and the dough. The flour for dusting hands in kwarkbroodjes is mentioned
 * only in its step and is not counted.
 */
const flour = ['volkoren tarwemeel', 'wholemeal flour'] as const;

/**
 * For the oven recipes the second time value adds up standing, the longest baking time and
 * cooling: zadencrackers gives 15 + 20 + 30 + 10 = 75, and pitachips 10 + 5 = 15. Preheating is
 * not counted. Pan, blender and no-oven recipes use 0, with their cooking inside the first value.
 * Where food is cut or shaped, the steps say "the chosen number" and do not repeat the count from
 * makes. Pinches of salt and grindings of pepper appear only in the steps. Cumin and crumbled
 * rosemary are inline pairs in two recipes each, so reword both places.
 */
export const savourySnacks = [
  snack('krokante-kikkererwten', {
    category: 'Hartig',
    art: 'chickpeas',
    makes: [4, 'porties'],
    time: [10, 45],
    method: 'Oven',
    name: ['Krokante kikkererwten', 'Crunchy roast chickpeas'],
    about: [
      'Geroosterde kikkererwten met gerookte paprika en komijn, voor als je trek hebt in iets hartigs.',
      'Roast chickpeas with smoked paprika and cumin, for when you fancy something savoury.',
    ],
    ingredients: [
      [240, 'g', chickpeas],
      [10, 'ml', oliveOil],
      [1, 'tl', smokedPaprika],
      [1, 'tl', ['gemalen komijn', 'ground cumin']],
    ],
    steps: [
      [
        'Verwarm de oven voor op 200 °C. Spoel de kikkererwten af en wrijf ze in een theedoek goed droog; hoe droger, hoe krokanter.',
        'Preheat the oven to 200°C. Rinse the chickpeas and rub them thoroughly dry in a tea towel; the drier they are, the crunchier they get.',
      ],
      [
        'Schep ze op een bakplaat om met de olie en spreid ze uit in één laag.',
        'Toss them with the oil on a baking tray and spread them out in a single layer.',
      ],
      [
        'Rooster de kikkererwten 30–35 minuten en schud de plaat elke 10 minuten om, tot ze diep goudbruin zijn en rammelen.',
        'Roast the chickpeas for 30–35 minutes, shaking the tray every 10 minutes, until they are deep golden and rattle.',
      ],
      [
        'Meng het paprikapoeder, de komijn en een snufje zout er meteen door. Laat de kikkererwten 10 minuten afkoelen op de plaat: dan worden ze pas echt krokant.',
        'Mix in the paprika, cumin and a pinch of salt straight away. Let the chickpeas cool on the tray for 10 minutes: that is when they turn really crunchy.',
      ],
    ],
    tip: [
      'Eet ze dezelfde dag; daarna worden ze taai. Vijf minuten in een hete oven maakt ze weer krokant.',
      'Eat them the same day; after that they turn chewy. Five minutes in a hot oven makes them crunchy again.',
    ],
    source: 'chickpeas',
  }),

  snack('boerenkoolchips', {
    category: 'Hartig',
    art: 'chips',
    makes: [2, 'porties'],
    time: [10, 20],
    method: 'Oven',
    name: ['Boerenkoolchips met paprika', 'Kale crisps with paprika'],
    about: [
      'Flinterdunne chips van boerenkool, licht gerookt van smaak.',
      'Wafer-thin crisps of kale with a light smoky flavour.',
    ],
    ingredients: [
      [150, 'g', ['boerenkool, zonder nerven', 'kale, ribs removed']],
      [15, 'ml', oliveOil],
      [0.5, 'tl', smokedPaprika],
    ],
    steps: [
      [
        'Verwarm de oven voor op 150 °C. Was de boerenkool, maak hem kurkdroog in een slacentrifuge of theedoek en scheur hem in stukken van 4 cm.',
        'Preheat the oven to 150°C. Wash the kale, dry it completely in a salad spinner or tea towel and tear it into 4 cm pieces.',
      ],
      [
        'Wrijf de olie, het paprikapoeder en een snufje zout met je handen in de bladeren, tot ze overal glanzen.',
        'Rub the oil, paprika and a pinch of salt into the leaves with your hands, until they shine all over.',
      ],
      [
        'Spreid de boerenkool uit over twee bakplaten en bak 15–18 minuten. Keer de bladeren halverwege; ze zijn klaar als ze ritselen en nog groen zijn.',
        'Spread the kale over two baking trays and bake for 15–18 minutes. Turn the leaves halfway; they are done when they rustle and are still green.',
      ],
      [
        'Laat de chips 2 minuten op de plaat afkoelen en eet ze meteen.',
        'Let the crisps cool on the tray for 2 minutes and eat them straight away.',
      ],
    ],
    tip: [
      'Blijf de laatste minuten bij de oven: bruine randjes smaken bitter.',
      'Stay near the oven for the last few minutes: brown edges taste bitter.',
    ],
  }),

  snack('zoete-aardappelchips', {
    category: 'Hartig',
    art: 'chips',
    makes: [3, 'porties'],
    time: [15, 45],
    method: 'Oven',
    name: ['Zoete-aardappelchips met rozemarijn', 'Sweet potato crisps with rosemary'],
    about: [
      'Dunne plakjes zoete aardappel, langzaam krokant gebakken met rozemarijn.',
      'Thin slices of sweet potato, slowly baked until crisp with rosemary.',
    ],
    ingredients: [
      [400, 'g', ['zoete aardappel', 'sweet potato']],
      [15, 'ml', oliveOil],
      [1, 'tl', ['gedroogde rozemarijn, fijngewreven', 'dried rosemary, crumbled']],
    ],
    steps: [
      [
        'Verwarm de oven voor op 150 °C hete lucht en leg bakpapier op twee bakplaten.',
        'Preheat the oven to 150°C fan and line two baking trays with baking paper.',
      ],
      [
        'Boen de zoete aardappel schoon en schaaf hem met schil in plakjes van 2 mm. Dep ze droog en schep ze om met de olie en de rozemarijn.',
        'Scrub the sweet potato clean and slice it, skin on, into 2 mm rounds with a mandoline. Pat them dry and toss them with the oil and rosemary.',
      ],
      [
        'Leg de plakjes naast elkaar op de bakplaten en bak ze 35–40 minuten. Keer ze halverwege en haal plakjes die al bruin kleuren er eerder uit.',
        'Lay the slices side by side on the trays and bake them for 35–40 minutes. Turn them halfway and take out any slices that brown early.',
      ],
      [
        'Strooi er een snufje zout over en laat de chips 5 minuten op een rooster afkoelen; daar worden ze krokant.',
        'Sprinkle with a pinch of salt and let the crisps cool on a rack for 5 minutes; that is where they turn crisp.',
      ],
    ],
    tip: [
      'Even dikke plakjes zijn het hele geheim: een dunschiller werkt ook als je geen schaaf hebt.',
      'Slices of even thickness are the whole secret: a vegetable peeler works too if you have no mandoline.',
    ],
  }),

  snack('pitachips', {
    category: 'Hartig',
    art: 'chips',
    makes: [4, 'porties'],
    time: [10, 15],
    method: 'Oven',
    name: ['Pitachips met oregano', 'Pitta chips with oregano'],
    about: [
      'Knapperige driehoekjes van volkoren pita, gemaakt om mee te dippen.',
      'Crisp triangles of wholemeal pitta, made for dipping.',
    ],
    ingredients: [
      [160, 'g', ['volkoren pitabrood', 'wholemeal pitta']],
      [15, 'ml', oliveOil],
      [1, 'tl', ['gedroogde oregano', 'dried oregano']],
      [0.5, 'tl', smokedPaprika],
    ],
    steps: [
      [
        'Verwarm de oven voor op 180 °C. Snijd het pitabrood langs de rand open, zodat je dunne helften krijgt, en knip die in driehoekjes.',
        'Preheat the oven to 180°C. Cut the pitta open along the edge to get thin halves and snip those into triangles.',
      ],
      [
        'Meng de olie, oregano en het paprikapoeder in een grote kom en schep de driehoekjes erdoor tot ze allemaal een dun laagje hebben.',
        'Mix the oil, oregano and paprika in a large bowl and toss the triangles in it until they all have a thin coating.',
      ],
      [
        'Bak ze in één laag op een bakplaat 8–10 minuten, tot ze goudbruin zijn.',
        'Bake them in a single layer on a baking tray for 8–10 minutes, until golden brown.',
      ],
      [
        'Laat de chips 5 minuten afkoelen, dan breken ze mooi.',
        'Let the chips cool for 5 minutes, and they will snap nicely.',
      ],
    ],
    tip: [
      'Een prima bestemming voor pita van gisteren. In een trommel blijven de chips 4 dagen knapperig.',
      'A fine use for yesterday’s pitta. In a tin the chips stay crisp for 4 days.',
    ],
    allergens: ['Gluten (tarwe)'],
  }),

  snack('popcorn', {
    category: 'Hartig',
    art: 'popcorn',
    makes: [2, 'porties'],
    time: [10, 0],
    method: 'Pan',
    name: ['Popcorn met gerookte paprika', 'Popcorn with smoked paprika'],
    about: [
      'Versgepofte mais uit de pan, hartig en licht rokerig.',
      'Freshly popped corn from the pan, savoury and lightly smoky.',
    ],
    ingredients: [
      [15, 'ml', ['zonnebloemolie', 'sunflower oil']],
      [50, 'g', ['pofmais', 'popping corn']],
      [0.5, 'tl', smokedPaprika],
    ],
    steps: [
      [
        'Verhit de olie met 3 maiskorrels in een ruime pan met deksel op middelhoog vuur. Zodra die poffen, is de olie heet genoeg.',
        'Heat the oil with 3 kernels of corn in a large lidded pan over medium-high heat. As soon as they pop, the oil is hot enough.',
      ],
      [
        'Haal de pan van het vuur, strooi de rest van de mais erin en doe het deksel erop. Zet de pan terug en schud hem regelmatig.',
        'Take the pan off the heat, add the rest of the corn and put on the lid. Return the pan to the heat and shake it regularly.',
      ],
      [
        'Zet het vuur uit zodra er 2 seconden tussen twee plofjes zitten. Wacht tot het stil is voor je het deksel optilt: de korrels springen na.',
        'Turn off the heat as soon as there are 2 seconds between two pops. Wait until it is quiet before you lift the lid: kernels keep jumping.',
      ],
      [
        'Schep de popcorn om met het paprikapoeder en een snufje zout en schep hem in kommen. Laat ongepofte korrels achter in de pan.',
        'Toss the popcorn with the paprika and a pinch of salt and serve it in bowls. Leave unpopped kernels in the pan.',
      ],
    ],
    tip: [
      'Niet voor kinderen onder de 4 jaar: in popcorn kunnen ze zich verslikken.',
      'Not for children under 4: they can choke on popcorn.',
    ],
  }),

  snack('zadencrackers', {
    category: 'Hartig',
    art: 'crackers',
    makes: [16, 'crackers'],
    time: [15, 75],
    method: 'Oven',
    name: ['Zadencrackers met rozemarijn', 'Seed crackers with rosemary'],
    about: [
      'Dunne, knapperige crackers vol pitten, zonder meel en zonder gist.',
      'Thin, crisp crackers full of seeds, without flour or yeast.',
    ],
    ingredients: [
      [50, 'g', ['gebroken lijnzaad', 'cracked linseed']],
      [60, 'g', ['zonnebloempitten', 'sunflower seeds']],
      [60, 'g', ['pompoenpitten', 'pumpkin seeds']],
      [30, 'g', ['sesamzaad', 'sesame seeds']],
      [60, 'g', ['havermout', 'rolled oats']],
      [1, 'tl', ['gedroogde rozemarijn, fijngewreven', 'dried rosemary, crumbled']],
      [200, 'ml', ['water', 'water']],
    ],
    steps: [
      [
        'Roer alle zaden, de pitten, havermout, rozemarijn en een halve theelepel zout door het water. Laat 15 minuten staan, tot het lijnzaad alles tot een dikke pap bindt.',
        'Stir all the seeds, the oats, rosemary and half a teaspoon of salt into the water. Let it stand for 15 minutes, until the linseed binds everything into a thick paste.',
      ],
      [
        'Verwarm de oven voor op 160 °C. Strijk de pap tussen twee vellen bakpapier uit tot 3 mm dik en trek het bovenste vel eraf.',
        'Preheat the oven to 160°C. Spread the paste between two sheets of baking paper to 3 mm thick and peel off the top sheet.',
      ],
      [
        'Bak de plaat 20 minuten. Snijd hem in het gekozen aantal crackers en bak ze nog 25–30 minuten, tot ze droog en licht goudbruin zijn.',
        'Bake the sheet for 20 minutes. Cut it into the chosen number of crackers and bake them for another 25–30 minutes, until they are dry and lightly golden.',
      ],
      [
        'Laat de crackers 10 minuten afkoelen op een rooster en breek ze langs de lijnen los.',
        'Let the crackers cool on a rack for 10 minutes and break them apart along the lines.',
      ],
    ],
    tip: [
      'Buigen ze nog na het afkoelen? Dan kunnen ze nog 5 minuten terug in de oven. In een trommel blijven ze 2 weken knapperig.',
      'Do they still bend once cool? Put them back in the oven for 5 more minutes. In a tin they stay crisp for 2 weeks.',
    ],
    allergens: ['Sesam', 'Haver (mogelijk gluten)'],
  }),

  snack('bonendip', {
    category: 'Hartig',
    art: 'dip',
    makes: [4, 'porties'],
    time: [15, 0],
    method: 'Blender',
    name: ['Bonendip met tomaat en rauwkost', 'Tomato bean dip with raw vegetables'],
    about: [
      'Fluweelzachte dip van witte bonen met tomaat en basilicum.',
      'A velvety white bean dip with tomato and basil.',
    ],
    ingredients: [
      [240, 'g', ['witte bonen uit blik, uitgelekt', 'tinned white beans, drained']],
      [30, 'g', ['tomatenpuree', 'tomato purée']],
      [20, 'g', ['tahin', 'tahini']],
      [20, 'ml', lemonJuice],
      [10, 'g', ['verse basilicum', 'fresh basil']],
      [300, 'g', ['wortel en komkommer', 'carrot and cucumber']],
    ],
    steps: [
      [
        'Spoel de bonen af en laat ze uitlekken. Snijd de wortel en komkommer in repen.',
        'Rinse the beans and drain them. Cut the carrot and cucumber into sticks.',
      ],
      [
        'Pureer de bonen met de tomatenpuree, tahin en het citroensap tot een gladde dip. Te dik? Voeg een eetlepel water toe.',
        'Blend the beans with the tomato purée, tahini and lemon juice to a smooth dip. Too thick? Add a tablespoon of water.',
      ],
      [
        'Hak de basilicum, roer hem erdoor en proef: peper en een paar druppels citroensap maken de dip levendiger.',
        'Chop the basil, stir it in and taste: pepper and a few drops of lemon juice liven up the dip.',
      ],
      [
        'Verdeel de dip over schaaltjes en zet de groenterepen erbij.',
        'Divide the dip between small bowls and serve with the vegetable sticks.',
      ],
    ],
    tip: [
      'De dip blijft afgedekt 3 dagen goed in de koelkast en is ook lekker op brood.',
      'Covered, the dip keeps for 3 days in the refrigerator, and it is good on bread too.',
    ],
    allergens: ['Sesam'],
  }),

  snack('paprikadip', {
    category: 'Hartig',
    art: 'dip',
    makes: [3, 'porties'],
    time: [10, 0],
    method: 'Geen oven',
    name: ['Cottagecheese-dip met paprika', 'Cottage cheese dip with roasted pepper'],
    about: [
      'Frisse dip met zoete geroosterde paprika en bieslook, klaar in tien minuten.',
      'A fresh dip with sweet roasted pepper and chives, ready in ten minutes.',
    ],
    ingredients: [
      [300, 'g', ['cottagecheese', 'cottage cheese']],
      [60, 'g', ['geroosterde paprika uit pot, uitgelekt', 'roasted peppers from a jar, drained']],
      [10, 'g', chives],
      [300, 'g', ['komkommer en paprika', 'cucumber and bell pepper']],
    ],
    steps: [
      [
        'Dep de geroosterde paprika droog en hak hem heel fijn. Knip de bieslook.',
        'Pat the roasted pepper dry and chop it very finely. Snip the chives.',
      ],
      [
        'Roer beide door de cottagecheese en maal er peper over. Zout is niet nodig, dat zit al in de paprika en de kaas.',
        'Stir both into the cottage cheese and add a grinding of pepper. Salt is not needed: the peppers and the cheese bring their own.',
      ],
      [
        'Snijd de komkommer en verse paprika in repen en serveer ze met de dip.',
        'Cut the cucumber and fresh pepper into sticks and serve them with the dip.',
      ],
    ],
    tip: [
      'Houd je van een gladde dip? Pureer de cottagecheese eerst met een staafmixer.',
      'Do you like a smooth dip? Blend the cottage cheese with a stick blender first.',
    ],
    allergens: ['Melk'],
  }),

  snack('edamamedip', {
    category: 'Hartig',
    art: 'dip',
    makes: [4, 'porties'],
    time: [20, 0],
    method: 'Blender',
    name: ['Edamamedip met limoen', 'Edamame dip with lime'],
    about: [
      'Felgroene dip van jonge sojabonen, fris van limoen en met geroosterd sesamzaad.',
      'A bright green dip of young soya beans, fresh with lime and toasted sesame seeds.',
    ],
    ingredients: [
      [250, 'g', ['edamame, gedopt', 'shelled edamame']],
      [10, 'g', ['sesamzaad', 'sesame seeds']],
      [25, 'ml', ['limoensap', 'lime juice']],
      [15, 'ml', oliveOil],
      [50, 'ml', ['water', 'water']],
      [300, 'g', ['paprika en wortel', 'bell pepper and carrot']],
    ],
    steps: [
      [
        'Kook de edamame volgens de verpakking gaar; alleen ontdooien is niet genoeg. Spoel ze koud af en laat ze uitlekken.',
        'Boil the edamame until tender according to the packet; thawing alone is not enough. Rinse them under cold water and drain.',
      ],
      [
        'Rooster het sesamzaad in een droge koekenpan 1–2 minuten, tot het begint te springen.',
        'Toast the sesame seeds in a dry frying pan for 1–2 minutes, until they start to jump.',
      ],
      [
        'Pureer de edamame met het limoensap, de olie, het water en een snufje zout tot een romige dip.',
        'Blend the edamame with the lime juice, oil, water and a pinch of salt to a creamy dip.',
      ],
      [
        'Verdeel de dip over schaaltjes en strooi het sesamzaad erover. Snijd de paprika en wortel in repen en zet ze erbij.',
        'Divide the dip between small bowls and scatter over the sesame seeds. Cut the pepper and carrot into sticks and serve alongside.',
      ],
    ],
    tip: [
      'Gedopte edamame vind je in de vriezer van de supermarkt of toko.',
      'You will find shelled edamame in the freezer of a supermarket or Asian shop.',
    ],
    allergens: ['Soja', 'Sesam'],
  }),

  snack('komkommerhapjes', {
    category: 'Hartig',
    art: 'bites',
    makes: [12, 'hapjes'],
    time: [15, 0],
    method: 'Geen oven',
    name: ['Komkommerhapjes met tonijn', 'Cucumber bites with tuna'],
    about: [
      'Knapperige plakken komkommer met een toefje romige tonijn.',
      'Crisp slices of cucumber topped with creamy tuna.',
    ],
    ingredients: [
      [250, 'g', ['komkommer', 'cucumber']],
      [120, 'g', ['tonijn op water, uitgelekt', 'tuna in water, drained']],
      [60, 'g', quark],
      [10, 'ml', lemonJuice],
      [5, 'g', chives],
    ],
    steps: [
      [
        'Snijd de komkommer in het gekozen aantal dikke plakken en leg ze op keukenpapier, zodat de bovenkant droog is.',
        'Cut the cucumber into the chosen number of thick slices and lay them on kitchen paper, so that the tops are dry.',
      ],
      [
        'Druk het vocht uit de tonijn en prak hem met de kwark, het citroensap en flink wat peper.',
        'Press the liquid out of the tuna and mash it with the quark, lemon juice and plenty of pepper.',
      ],
      ['Schep op elke plak een toefje tonijn.', 'Spoon a little of the tuna onto each slice.'],
      [
        'Knip de bieslook erover en serveer de hapjes binnen een half uur, dan blijft de komkommer knapperig.',
        'Snip the chives over them and serve within half an hour, while the cucumber is still crisp.',
      ],
    ],
    tip: [
      'De tonijn kun je een dag van tevoren maken; bewaar hem afgedekt in de koelkast.',
      'You can make the tuna a day ahead; keep it covered in the refrigerator.',
    ],
    allergens: ['Vis', 'Melk'],
  }),

  snack('wraprolletjes', {
    category: 'Hartig',
    art: 'wrap',
    makes: [12, 'rolletjes'],
    time: [15, 0],
    method: 'Geen oven',
    name: ['Wraprolletjes met hummus', 'Wrap rolls with hummus'],
    about: [
      'Kleurige rolletjes met hummus en rauwe groente, handig voor onderweg.',
      'Colourful rolls with hummus and raw vegetables, handy when you are out.',
    ],
    ingredients: [
      [120, 'g', ['volkoren wraps', 'wholegrain wraps']],
      [90, 'g', ['hummus', 'hummus']],
      [30, 'g', ['spinazie', 'spinach']],
      [80, 'g', ['wortel, fijn geraspt', 'carrot, finely grated']],
      [80, 'g', ['komkommer, in dunne reepjes', 'cucumber, in thin strips']],
    ],
    steps: [
      [
        'Verwarm de wraps kort in een droge koekenpan; warm scheuren ze niet bij het rollen.',
        'Warm the wraps briefly in a dry frying pan; warm wraps do not tear when you roll them.',
      ],
      [
        'Bestrijk ze tot aan de rand met hummus. Leg de gewassen en droge spinazie erop, met de wortel en komkommer in een strook op een derde.',
        'Spread them with hummus right to the edge. Lay the washed and dried spinach on top, with the carrot and cucumber in a strip a third of the way across.',
      ],
      [
        'Rol de wraps strak op en leg ze op de naad. Snijd ze schuin in het gekozen aantal rolletjes.',
        'Roll the wraps up tightly and rest them on the seam. Slice them diagonally into the chosen number of rolls.',
      ],
    ],
    tip: [
      'Neem je ze mee? Verpak de wraps heel en snijd ze pas als je gaat eten.',
      'Taking them with you? Wrap them whole and slice them when you are ready to eat.',
    ],
    allergens: ['Gluten (tarwe)', 'Sesam in hummus'],
  }),

  snack('spinaziebites', {
    category: 'Hartig',
    art: 'bites',
    makes: [8, 'bites'],
    time: [20, 0],
    method: 'Pan',
    name: ['Spinaziebites met kikkererwten', 'Spinach bites with chickpeas'],
    about: [
      'Kleine groene koekjes uit de pan, krokant vanbuiten en zacht vanbinnen.',
      'Little green patties from the pan, crisp outside and soft inside.',
    ],
    ingredients: [
      [150, 'g', ['spinazie', 'spinach']],
      [240, 'g', chickpeas],
      [50, 'g', egg],
      [50, 'g', cheese],
      [1, 'tl', ['gemalen komijn', 'ground cumin']],
      [15, 'ml', oliveOil],
    ],
    steps: [
      [
        'Laat de gewassen spinazie in een hete koekenpan 2–3 minuten slinken. Laat hem uitlekken, knijp hem goed uit en hak hem fijn.',
        'Let the washed spinach wilt in a hot frying pan for 2–3 minutes. Drain it, squeeze it out well and chop it finely.',
      ],
      [
        'Spoel de kikkererwten af, dep ze droog en prak ze grof. Kneed de spinazie, het ei, de kaas en de komijn erdoor tot een mengsel dat blijft plakken.',
        'Rinse the chickpeas, pat them dry and mash them roughly. Knead in the spinach, egg, cheese and cumin until the mixture holds together.',
      ],
      [
        'Druk er met vochtige handen het gekozen aantal platte koekjes van.',
        'With damp hands press it into the chosen number of flat patties.',
      ],
      [
        'Verhit de olie op middelhoog vuur en bak de bites 3–4 minuten per kant, tot ze bruin en door en door heet zijn. Keer ze pas als ze vanzelf loslaten.',
        'Heat the oil over medium heat and fry the bites for 3–4 minutes on each side, until they are brown and hot all the way through. Only turn them once they come loose by themselves.',
      ],
    ],
    tip: [
      'Ook koud lekker in een broodtrommel. In de koelkast blijven ze 2 dagen goed.',
      'Also good cold in a lunch box. They keep for 2 days in the refrigerator.',
    ],
    allergens: ['Ei', 'Melk'],
  }),

  snack('courgettemuffins', {
    category: 'Hartig',
    art: 'muffins',
    makes: [6, 'muffins'],
    time: [15, 35],
    method: 'Oven',
    name: ['Hartige courgettemuffins', 'Savoury courgette muffins'],
    about: [
      'Sappige muffins met courgette, paprika en kaas, warm of koud.',
      'Moist muffins with courgette, pepper and cheese, warm or cold.',
    ],
    ingredients: [
      [200, 'g', ['courgette, grof geraspt', 'courgette, coarsely grated']],
      [75, 'g', ['paprika', 'bell pepper']],
      [100, 'g', egg],
      [50, 'g', cheese],
      [15, 'ml', oliveOil],
      [120, 'g', flour],
      [1, 'tl', baking],
    ],
    steps: [
      [
        'Verwarm de oven voor op 180 °C en zet vormpjes klaar voor het gekozen aantal muffins. Knijp de courgette goed uit en snijd de paprika in kleine blokjes.',
        'Preheat the oven to 180°C and set out cases for the chosen number of muffins. Squeeze the courgette well and dice the pepper finely.',
      ],
      [
        'Klop de eieren los met de olie en roer de courgette, paprika en kaas erdoor. Meng het meel en bakpoeder en spatel ze er kort doorheen.',
        'Beat the eggs with the oil and stir in the courgette, pepper and cheese. Mix the flour and baking powder and fold them in briefly.',
      ],
      [
        'Verdeel het stevige beslag over de vormpjes.',
        'Divide the stiff batter between the cases.',
      ],
      [
        'Bak de muffins 22–25 minuten, tot ze goudbruin zijn en een prikker er droog uitkomt. Laat ze 10 minuten afkoelen.',
        'Bake the muffins for 22–25 minutes, until golden brown and a skewer comes out dry. Let them cool for 10 minutes.',
      ],
    ],
    tip: [
      'Vries ze per stuk in; in een oven van 160 °C zijn ze in 12 minuten weer warm.',
      'Freeze them one by one; in an oven at 160°C they are warm again in 12 minutes.',
    ],
    allergens: ['Ei', 'Melk', 'Gluten (tarwe)'],
  }),

  snack('kwarkbroodjes', {
    category: 'Hartig',
    art: 'muffins',
    makes: [8, 'broodjes'],
    time: [15, 25],
    method: 'Oven',
    name: ['Kwarkbroodjes met bieslook', 'Quark rolls with chives'],
    about: [
      'Kleine broodjes zonder gist of rijstijd, met kaas en bieslook in het deeg.',
      'Little rolls without yeast or proving, with cheese and chives in the dough.',
    ],
    ingredients: [
      [200, 'g', flour],
      [1.5, 'tl', baking],
      [50, 'g', cheese],
      [10, 'g', chives],
      [200, 'g', quark],
      [15, 'ml', oliveOil],
    ],
    steps: [
      [
        'Verwarm de oven voor op 200 °C en leg bakpapier op een bakplaat.',
        'Preheat the oven to 200°C and line a baking tray with baking paper.',
      ],
      [
        'Meng het meel, het bakpoeder, twee derde van de kaas, de geknipte bieslook en een snufje zout. Roer de kwark en olie erdoor en kneed kort tot een soepel deeg.',
        'Mix the flour, baking powder, two thirds of the cheese, the snipped chives and a pinch of salt. Stir in the quark and oil and knead briefly to a supple dough.',
      ],
      [
        'Verdeel het deeg in het gekozen aantal stukken, rol er met bebloemde handen bolletjes van en strooi de rest van de kaas erop.',
        'Divide the dough into the chosen number of pieces, roll them into balls with floured hands and scatter the rest of the cheese on top.',
      ],
      [
        'Bak de broodjes 18–20 minuten, tot ze goudbruin zijn en hol klinken als je op de onderkant tikt. Laat ze 5 minuten afkoelen.',
        'Bake the rolls for 18–20 minutes, until they are golden brown and sound hollow when you tap the bottom. Let them cool for 5 minutes.',
      ],
    ],
    tip: [
      'Het lekkerst op de dag zelf. De rest kan in de vriezer en daarna even in de broodrooster.',
      'Best on the day itself. Freeze the rest and warm them briefly in the toaster.',
    ],
    allergens: ['Gluten (tarwe)', 'Melk'],
  }),
];
