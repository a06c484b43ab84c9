/*
 * Writes the oven-baked snacks by combining tables of bilingual sentences with fixed ingredient
 * amounts. A fruit key and a flavour key each select a preparation sentence and an amount, and the
 * family selects the tin, the baking and the cooling. Two builders, one for cakes and one for
 * cookies and bars, put these together in cooking order and hand the result to snack, which adds
 * yield, time and description. The white bean brownies differ too much for either builder and are
 * written out in full. The tables must be initialised before the exported list, since that list
 * calls the builders while the module loads.
 */
import type { Food } from '../../labels';
import type { Text } from '../../writing';
import { step } from '../meals/sentences';
import { type SnackFamily, snack } from '../snack';

// All bakes go the same way: only the fruit, the flavouring and the tin differ, and each of them has
// its own sentence.

const fruits = {
  apple: [
    'Rasp de appel met schil grof, om het klokhuis heen, en knijp het meeste sap eruit.',
    'Grate the apple coarsely, skin and all, around the core, and squeeze out most of the juice.',
  ],
  apricot: [
    'Snijd de abrikozen in kleine stukjes en laat ze 5 minuten weken in heet water. Giet ze af en dep ze droog.',
    'Cut the apricots into small pieces and soak them in hot water for 5 minutes. Drain and pat them dry.',
  ],
  banana: ['Prak de bananen met een vork glad.', 'Mash the bananas with a fork until smooth.'],
  blueberry: [
    'Was de blauwe bessen en dep ze droog. Laat ze heel.',
    'Wash the blueberries and pat them dry. Leave them whole.',
  ],
  carrot: [
    'Schil de wortels, rasp ze fijn en dep ze droog.',
    'Peel the carrots, grate them finely and pat them dry.',
  ],
  mango: [
    'Snijd de mango in kleine blokjes en dep ze droog.',
    'Cut the mango into small cubes and pat them dry.',
  ],
  pear: [
    'Schil de peren, haal het klokhuis eruit en snijd ze in blokjes van 1 cm.',
    'Peel and core the pears and cut them into 1 cm cubes.',
  ],
  pumpkin: [
    'Rasp de pompoen fijn; zo gaart hij vanzelf mee.',
    'Grate the pumpkin finely, so that it cooks through in the batter.',
  ],
  raspberry: [
    'Spoel de frambozen kort af en dep ze voorzichtig droog. Laat ze heel.',
    'Rinse the raspberries briefly and pat them dry gently. Leave them whole.',
  ],
  strawberry: [
    'Was de aardbeien, haal de kroontjes eraf, snijd ze in stukjes en dep ze droog.',
    'Wash and hull the strawberries, cut them into small pieces and pat them dry.',
  ],
  zucchini: [
    'Rasp de courgette fijn en knijp hem goed uit in een schone theedoek.',
    'Grate the courgette finely and squeeze it out well in a clean tea towel.',
  ],
} as const satisfies Partial<Record<Food, Text>>;

/**
 * Each sentence leans on the one before it: "mix them in" means into the ground oats, so cake
 * places it after dry and cookie after the coarse grinding, within the same step. The peanut
 * butter is rubbed in because it is a paste and would otherwise stay in lumps. The satisfies
 * clause checks that each key is a Food and each value a Text, yet leaves the exact keys visible
 * for the Flavour type.
 */
const flavours = {
  almond: ['Hak de amandelen en meng ze erdoor.', 'Chop the almonds and mix them in.'],
  chocolate: [
    'Hak de chocolade in kleine stukjes en meng die erdoor.',
    'Chop the chocolate into small pieces and mix it in.',
  ],
  cinnamon: ['Meng de kaneel erdoor.', 'Mix in the cinnamon.'],
  cocoa: ['Zeef het cacaopoeder erboven en meng het erdoor.', 'Sift in the cocoa and mix.'],
  coconut: ['Meng de kokosrasp erdoor.', 'Mix in the coconut.'],
  hazel: ['Hak de hazelnoten en meng ze erdoor.', 'Chop the hazelnuts and mix them in.'],
  lemonpeel: ['Meng de geraspte citroenschil erdoor.', 'Mix in the grated lemon zest.'],
  peanut: [
    'Wrijf de pindakaas er met je vingers door, tot je fijne kruimels hebt.',
    'Rub in the peanut butter with your fingers until you have fine crumbs.',
  ],
  raisin: ['Meng de rozijnen erdoor.', 'Mix in the raisins.'],
  sesame: ['Meng het sesamzaad erdoor.', 'Mix in the sesame seeds.'],
  walnut: ['Hak de walnoten en meng ze erdoor.', 'Chop the walnuts and mix them in.'],
} as const satisfies Partial<Record<Food, Text>>;

/**
 * Derived from the table, so a fruit can be passed to a builder only if it has a preparation
 * sentence.
 */
type Fruit = keyof typeof fruits;
/**
 * Adding a key to flavours widens this type, and amounts then fails to compile until it has a
 * number for that key.
 */
type Flavour = keyof typeof flavours;

/**
 * Grams for a whole batch, not per portion: 20 g of walnuts in a loaf that yields 10 comes to 2 g
 * a slice. The strong or very dry flavourings get less, with 2 g of cinnamon or lemon zest and 12
 * g of cocoa or coconut. The brownie family ignores this table and takes 30 g, so its cocoa goes
 * from 12 to 30.
 */
const amounts = {
  almond: 20,
  chocolate: 20,
  cinnamon: 2,
  cocoa: 12,
  coconut: 12,
  hazel: 20,
  lemonpeel: 2,
  peanut: 20,
  raisin: 20,
  sesame: 20,
  walnut: 20,
} as const satisfies Record<Flavour, number>;

/**
 * Makes the opening step of every bake here, the bean brownies included, so the oven warms up
 * while the rest is prepared. All bakes share the one temperature; the baking times further down
 * count on it.
 */
const heat = (tin: Text): Text =>
  step(
    [
      'Verwarm de oven voor op 175 °C (boven- en onderwarmte).',
      'Preheat the oven to 175°C (conventional heat).',
    ],
    tin,
  );

/**
 * Keyed by tin and not by family, because the square tin serves the traybakes, both kinds of
 * brownie and the bars. The builders choose the key. The muffin sentence gives no number, since
 * the reader can choose how many to make.
 */
const tins = {
  loaf: [
    'Bekleed een cakevorm van 22 cm met bakpapier.',
    'Line a 22 cm loaf tin with baking paper.',
  ],
  square: [
    'Bekleed een vierkante vorm van 20 × 20 cm met bakpapier.',
    'Line a 20 × 20 cm square tin with baking paper.',
  ],
  cases: [
    'Zet papieren of siliconen vormpjes klaar voor het gekozen aantal muffins.',
    'Set out paper or silicone cases for the chosen number of muffins.',
  ],
  tray: ['Leg bakpapier op een bakplaat.', 'Line a baking tray with baking paper.'],
} as const satisfies Record<string, Text>;

/**
 * Has no brownie key: cake looks those up under traycake. The minutes are tied to the waiting time
 * in the families table of snack. For a loaf, 45 minutes here and 15 in cool make its wait of 60;
 * for a traybake, 30 and 15 make 45. Change one and the other has to follow.
 */
const bake = {
  loaf: [
    'Schep het beslag in de vorm en bak de cake 45 minuten, tot de bovenkant stevig is en een prikker er zonder nat beslag uitkomt.',
    'Spoon the batter into the tin and bake the loaf for 45 minutes, until the top is firm and a skewer comes out without wet batter.',
  ],
  traycake: [
    'Strijk het beslag uit in de vorm en bak de plaatcake 30 minuten, tot de bovenkant stevig is en een prikker er zonder nat beslag uitkomt.',
    'Spread the batter in the tin and bake the traybake for 30 minutes, until the top is firm and a skewer comes out without wet batter.',
  ],
  muffin: [
    'Verdeel het beslag over de vormpjes en bak de muffins 22 minuten, tot ze veerkrachtig zijn en een prikker er zonder nat beslag uitkomt.',
    'Divide the batter between the cases and bake the muffins for 22 minutes, until they spring back and a skewer comes out without wet batter.',
  ],
  cookie: [
    'Schep het gekozen aantal hoopjes op de bakplaat, druk ze plat tot 1 cm en bak ze 22 minuten, tot de randen goudbruin zijn.',
    'Spoon the chosen number of heaps onto the tray, flatten them to 1 cm and bake them for 22 minutes, until the edges are golden.',
  ],
  bar: [
    'Druk het deeg stevig aan in de vorm en bak het 22 minuten, tot de randen goudbruin zijn.',
    'Press the dough firmly into the tin and bake it for 22 minutes, until the edges are golden.',
  ],
} as const satisfies Record<string, Text>;

/**
 * Carries the same keys as bake, since the builders index both tables with one value. Each text
 * ends by saying what the nutrition values refer to, and for anything cut from a tin that holds
 * only if the pieces are equal and their number is the chosen one.
 */
const cool = {
  loaf: [
    'Laat de cake 15 minuten afkoelen, til hem uit de vorm en snijd hem in het gekozen aantal gelijke plakken. De voedingswaarden gelden per plak.',
    'Let the loaf cool for 15 minutes, lift it out of the tin and cut it into the chosen number of equal slices. The nutrition values are per slice.',
  ],
  traycake: [
    'Laat de plaatcake 15 minuten afkoelen, til hem uit de vorm en snijd hem in het gekozen aantal gelijke stukken. De voedingswaarden gelden per stuk.',
    'Let the traybake cool for 15 minutes, lift it out of the tin and cut it into the chosen number of equal pieces. The nutrition values are per piece.',
  ],
  muffin: [
    'Laat de muffins 10 minuten afkoelen in de vormpjes. De voedingswaarden gelden per muffin.',
    'Let the muffins cool in their cases for 10 minutes. The nutrition values are per muffin.',
  ],
  cookie: [
    'Laat de koekjes 10 minuten op de plaat afkoelen: dan worden ze steviger. De voedingswaarden gelden per koekje.',
    'Let the cookies cool on the tray for 10 minutes: they firm up as they do. The nutrition values are per cookie.',
  ],
  bar: [
    'Laat alles 15 minuten afkoelen, til het uit de vorm en snijd het in het gekozen aantal gelijke repen. De voedingswaarden gelden per reep.',
    'Let everything cool for 15 minutes, lift it out of the tin and cut it into the chosen number of equal bars. The nutrition values are per bar.',
  ],
} as const satisfies Record<string, Text>;

/**
 * The wet half of a cake, kept apart from the dry half until fold. It names the quark, so it fits
 * only when the dairy ingredient is 'quark', the default in cake.
 */
const batter: Text = [
  'Klop in een grote kom de kwark, eieren, appelmoes en olie glad.',
  'In a large bowl whisk the quark, eggs, apple sauce and oil until smooth.',
];
/**
 * Replaces batter when cake is called with 'greek', so that the sentence and the ingredient list
 * name the same dairy product. The mango loaf uses it.
 */
const greekBatter: Text = [
  'Klop in een grote kom de yoghurt, eieren, appelmoes en olie glad.',
  'In a large bowl whisk the yoghurt, eggs, apple sauce and oil until smooth.',
];
/**
 * Only for cake, as the cookies contain neither flour nor baking powder. It comes first in its
 * step because the flavour sentence after it refers back to this mixture.
 */
const dry: Text = [
  'Maal de havermout fijn en meng hem met het meel en bakpoeder.',
  'Grind the oats finely and mix them with the flour and baking powder.',
];
/**
 * Brings the wet half, the dry half and the fruit together, so it must follow both mixing steps.
 * The fruit goes in last, which spares the berries that were left whole.
 */
const fold: Text = [
  'Spatel het droge mengsel en het fruit er kort door, tot je geen meel meer ziet. Langer roeren maakt het gebak taai.',
  'Fold in the dry mixture and the fruit briefly, until you see no more flour. Stirring longer makes it tough.',
];
/**
 * Says "grated", which holds for the three fruits that isVegetable accepts: the sentences for
 * carrot, pumpkin and courgette all grate them.
 */
const foldVegetable: Text = [
  'Spatel het droge mengsel en de geraspte groente er kort door, tot je geen meel meer ziet. Langer roeren maakt het gebak taai.',
  'Fold in the dry mixture and the grated vegetable briefly, until you see no more flour. Stirring longer makes it tough.',
];

/**
 * Decides on wording alone; amounts and times don't depend on it. The pattern is a hand-kept list
 * of keys, so a vegetable added to fruits is called fruit in the steps until it is added here too,
 * and the compiler won't point that out. The match is not anchored, so a longer key that contains
 * one of these words would count as well.
 */
const isVegetable = (fruit: Fruit): boolean => /carrot|pumpkin|zucchini/.test(fruit);

/**
 * Covers the four families that share one batter; Extract leaves the others out, so passing
 * 'cookie' or 'beanbrownie' is a type error. The name is free text that nothing compares with the
 * fruit, flavour or dairy, so keep them in line by hand.
 */
function cake(
  family: Extract<SnackFamily, 'loaf' | 'traycake' | 'muffin' | 'brownie'>,
  fruit: Fruit,
  flavour: Flavour,
  name: Text,
  dairy: 'quark' | 'greek' = 'quark',
) {
  // Brownies are baked and cooled as a traybake, and this mapping also narrows the type to keys
  // that bake and cool have. The family itself still goes to snack unchanged, so a brownie keeps
  // its own visual and its own entry in families.
  const kind = family === 'brownie' ? 'traycake' : family;
  // Muffins get a looser batter: 10 g less oats and 30 g more dairy than the other cakes. They
  // also go into cases instead of a lined tin.
  const muffins = family === 'muffin';
  // The fruit and the flavour must stay the first two keys. snack reads the key order and, with
  // features [0, 1] for these families, names those two in the description. For banana and walnut
  // the list starts with 250 g and 20 g, followed by 100 g of oats, 80 g of flour and 150 g of
  // quark. Apricots, which are soaked first, take 100 g instead of 250.
  return snack(family, {
    name,
    ingredients: {
      [fruit]: fruit === 'apricot' ? 100 : 250,
      [flavour]: family === 'brownie' ? 30 : amounts[flavour],
      oat: muffins ? 90 : 100,
      flour: 80,
      [dairy]: muffins ? 180 : 150,
      egg: 2,
      applesauce: 100,
      baking: 6,
      oliveoil: 10,
    },
    steps: [
      heat(muffins ? tins.cases : family === 'loaf' ? tins.loaf : tins.square),
      fruits[fruit],
      step(dry, flavours[flavour]),
      dairy === 'greek' ? greekBatter : batter,
      isVegetable(fruit) ? foldVegetable : fold,
      bake[kind],
      cool[kind],
    ],
  });
}

/**
 * Makes a dough held together by oats, apple sauce and one egg, without flour, dairy, baking
 * powder or oil. Both families exist as keys in bake and cool, so no mapping is needed as in cake.
 * Cookies go on the tray and bars into the square tin.
 */
function cookie(family: 'cookie' | 'bar', fruit: Fruit, flavour: Flavour, name: Text) {
  // Here too the description depends on the fruit and the flavour coming first. Apricot cookies
  // with hazelnuts get 70 g, 20 g and 140 g of oats; any other fruit would be 150 g. The oats are
  // ground coarsely and the dough stands for 5 minutes so that they can take up moisture. The
  // vegetable wording names the carrot, the one vegetable that the list below passes to this
  // function.
  return snack(family, {
    name,
    ingredients: {
      [fruit]: fruit === 'apricot' ? 70 : 150,
      [flavour]: amounts[flavour],
      oat: 140,
      applesauce: 80,
      egg: 1,
    },
    steps: [
      heat(family === 'bar' ? tins.square : tins.tray),
      fruits[fruit],
      step(['Maal de havermout grof.', 'Grind the oats coarsely.'], flavours[flavour]),
      [
        'Klop het ei los met de appelmoes en een klein snufje zout.',
        'Beat the egg with the apple sauce and a tiny pinch of salt.',
      ],
      isVegetable(fruit)
        ? [
            'Roer de havermout en de wortel erdoor tot een stevig, plakkerig deeg en laat het 5 minuten staan.',
            'Stir in the oats and the carrot to make a firm, sticky dough and let it stand for 5 minutes.',
          ]
        : [
            'Roer de havermout en het fruit erdoor tot een stevig, plakkerig deeg en laat het 5 minuten staan.',
            'Stir in the oats and the fruit to make a firm, sticky dough and let it stand for 5 minutes.',
          ],
      bake[family],
      cool[family],
    ],
  });
}

/**
 * Each call gives one finished recipe. The mango loaf is the one that passes a fifth argument, and
 * its name mentions the yoghurt to match. The bean brownies call snack directly: their beans and
 * bananas are blended into the batter and there is no flour, so they borrow only heat and the
 * square tin. Their first two keys are the white beans and the cocoa, which are therefore the two
 * that the description names. Their 30 minutes of baking and 15 of cooling add up to the wait of
 * 45 in families.
 */
export const bakes = [
  cake('loaf', 'banana', 'walnut', ['Bananenbrood met walnoten', 'Banana bread with walnuts']),
  cake('loaf', 'banana', 'chocolate', [
    'Bananencake met pure chocolade',
    'Banana loaf with dark chocolate',
  ]),
  cake('loaf', 'apple', 'cinnamon', ['Appelcake met kaneel', 'Apple loaf with cinnamon']),
  cake('loaf', 'pear', 'almond', ['Perencake met amandelen', 'Pear loaf with almonds']),
  cake('loaf', 'carrot', 'raisin', ['Wortelcake met rozijnen', 'Carrot loaf with raisins']),
  cake('loaf', 'pumpkin', 'raisin', ['Pompoencake met rozijnen', 'Pumpkin loaf with raisins']),
  cake('loaf', 'zucchini', 'chocolate', [
    'Courgettecake met chocolade',
    'Courgette loaf with chocolate',
  ]),
  cake('loaf', 'blueberry', 'lemonpeel', [
    'Citroencake met blauwe bessen',
    'Lemon loaf with blueberries',
  ]),
  cake('loaf', 'raspberry', 'almond', [
    'Frambozencake met amandelen',
    'Raspberry loaf with almonds',
  ]),
  cake(
    'loaf',
    'mango',
    'coconut',
    ['Mangocake met kokos en yoghurt', 'Mango loaf with coconut and yoghurt'],
    'greek',
  ),
  cake('traycake', 'apricot', 'almond', [
    'Abrikozenplaatcake met amandelen',
    'Apricot traybake with almonds',
  ]),
  cake('traycake', 'apple', 'raisin', [
    'Appelplaatcake met rozijnen',
    'Apple traybake with raisins',
  ]),
  cake('traycake', 'pear', 'chocolate', [
    'Perenplaatcake met chocolade',
    'Pear traybake with chocolate',
  ]),
  cake('traycake', 'strawberry', 'coconut', [
    'Aardbeienplaatcake met kokos',
    'Strawberry traybake with coconut',
  ]),
  cake('brownie', 'banana', 'cocoa', ['Bananenbrownies met cacao', 'Banana brownies with cocoa']),
  snack('beanbrownie', {
    name: ['Wittebonenbrownies met chocolade', 'White bean brownies with chocolate'],
    ingredients: {
      whitebean: 250,
      cocoa: 30,
      banana: 200,
      oat: 80,
      egg: 2,
      baking: 4,
      chocolate: 20,
    },
    steps: [
      heat(tins.square),
      [
        'Spoel de witte bonen heel goed af, zodat je ze niet meer proeft, en laat ze uitlekken. Pureer ze met de bananen en eieren helemaal glad.',
        'Rinse the white beans very well, so that you cannot taste them, and drain them. Blend them with the bananas and eggs until completely smooth.',
      ],
      [
        'Maal de havermout fijn en meng hem met het cacaopoeder, het bakpoeder en een snufje zout.',
        'Grind the oats finely and mix them with the cocoa, baking powder and a pinch of salt.',
      ],
      [
        'Hak de chocolade en spatel die met het droge mengsel door de bonenpuree.',
        'Chop the chocolate and fold it into the bean purée with the dry mixture.',
      ],
      [
        'Strijk het beslag uit in de vorm en bak de brownies 30 minuten, tot de bovenkant stevig is en het midden nog een beetje zacht.',
        'Spread the batter in the tin and bake the brownies for 30 minutes, until the top is firm and the middle still a little soft.',
      ],
      [
        'Laat ze 15 minuten afkoelen, til ze uit de vorm en snijd ze in het gekozen aantal gelijke stukken. De voedingswaarden gelden per stuk.',
        'Let them cool for 15 minutes, lift them out of the tin and cut them into the chosen number of equal pieces. The nutrition values are per piece.',
      ],
    ],
  }),
  cake('muffin', 'blueberry', 'almond', [
    'Bessenmuffins met amandelen',
    'Blueberry muffins with almonds',
  ]),
  cake('muffin', 'raspberry', 'chocolate', [
    'Frambozenmuffins met chocolade',
    'Raspberry muffins with chocolate',
  ]),
  cake('muffin', 'banana', 'peanut', [
    'Bananenmuffins met pindakaas',
    'Banana muffins with peanut butter',
  ]),
  cake('muffin', 'apple', 'walnut', ['Appelmuffins met walnoten', 'Apple muffins with walnuts']),
  cake('muffin', 'carrot', 'coconut', ['Wortelmuffins met kokos', 'Carrot muffins with coconut']),
  cake('muffin', 'strawberry', 'lemonpeel', [
    'Aardbeienmuffins met citroen',
    'Strawberry muffins with lemon',
  ]),
  cake('muffin', 'pear', 'cocoa', ['Perenmuffins met cacao', 'Pear muffins with cocoa']),
  cake('muffin', 'pumpkin', 'cinnamon', [
    'Pompoenmuffins met kaneel',
    'Pumpkin muffins with cinnamon',
  ]),
  cookie('cookie', 'apricot', 'hazel', [
    'Abrikozenkoekjes met hazelnoot',
    'Apricot cookies with hazelnuts',
  ]),
  cookie('cookie', 'apple', 'raisin', ['Appelkoekjes met rozijnen', 'Apple cookies with raisins']),
  cookie('cookie', 'banana', 'cocoa', ['Bananenkoekjes met cacao', 'Banana cookies with cocoa']),
  cookie('cookie', 'carrot', 'cinnamon', [
    'Wortelkoekjes met kaneel',
    'Carrot cookies with cinnamon',
  ]),
  cookie('cookie', 'pear', 'almond', ['Perenkoekjes met amandelen', 'Pear cookies with almonds']),
  cookie('cookie', 'raspberry', 'coconut', [
    'Frambozenkoekjes met kokos',
    'Raspberry cookies with coconut',
  ]),
  cookie('bar', 'banana', 'peanut', [
    'Bananenrepen met pindakaas',
    'Banana bars with peanut butter',
  ]),
  cookie('bar', 'apricot', 'sesame', [
    'Abrikozenrepen met sesam',
    'Apricot bars with sesame seeds',
  ]),
];
