/*
 * Builds the sweet recipes as plain data, in Dutch and English side by side. Each recipe is an
 * object literal that goes through `snack`, which splits its short pairs and triples into the
 * named fields of a `WrittenRecipe` and fills in what was left out. Ingredient names that several
 * recipes use are declared first as shared pairs, because the calls below read them while the
 * module loads. One group of recipes is exported as a list and one more recipe under its own name,
 * so an importer has to take both to get everything. After loading, nothing here changes or keeps
 * state.
 */
import { snack } from './snack';

/**
 * Text pairs hold Dutch first and English second, and swapping them would still compile, since
 * both are strings. `as const` keeps this a readonly pair; without it the type widens to
 * `string[]`, which no longer promises two entries. Ten recipes in the list and `warmApple` point
 * to this one array, so a change of wording reaches them all, and changing it in place at run time
 * would too. Allergens aren't derived from ingredients: a recipe that starts using this pair also
 * needs 'Haver (mogelijk gluten)' typed into its own `allergens`, as the present ones have.
 */
const oats = ['havermout', 'rolled oats'] as const;
/**
 * Only the name is shared; amount and unit stay in each recipe because they differ. For example,
 * `[0.5, 'tl', cinnamon]` in 'pindakoekjes' becomes `{ amount: 0.5, unit: 'tl', name: cinnamon }`
 * inside `snack`, while the other recipes that use it take 1 'tl'. Amounts may therefore be
 * fractions, and code that reads them can't count on whole numbers. The steps name cinnamon again
 * in their own words, so adding or removing this row means editing the step texts in both
 * languages as well.
 */
const cinnamon = ['kaneel', 'cinnamon'] as const;
/**
 * The wording is part of the measure: it says the stones are out, so the grams in the recipes,
 * from 100 in 'dadelkoekjes' to 180 in 'cacaotruffels', are the weight of the fruit without them.
 * Dropping that part would leave the same numbers meaning less fruit. The stuffed dates don't use
 * this pair but spell out their own, because they call for large ones that can be opened and
 * filled. A change here therefore leaves 'gevulde-dadels' as it is.
 */
const dates = ['zachte dadels, zonder pit', 'soft dates, pitted'] as const;
/**
 * Used by 'abrikozenballetjes' and 'citroenbites', 15 ml in each. The grated zest is a separate
 * ingredient with its own wording and is measured in 'tl'. That zest pair is written out in full
 * in both 'citroenbites' and 'perenkoekjes', so a change to its wording has to be made in two
 * places, while the juice needs only this one.
 */
const lemonJuice = ['citroensap', 'lemon juice'] as const;
/**
 * The word is the same in both languages, yet it is written twice because a text needs an entry
 * for each; a single string would not fit the pair shape the other names have. Only water that
 * goes into the food is listed this way, such as the 60 ml that loosens the almond butter in
 * 'appelkoekjes'. Water used as a tool stays in the step or tip text, like the pan of simmering
 * water under the chocolate in 'gevulde-dadels' or the hot water for soaking dry dates.
 */
const water = ['water', 'water'] as const;

/**
 * Steps speak of the chosen number of portions and of shares instead of grams, so they hold for
 * other batch sizes: two thirds of 30 g coconut puts 20 g in the mixture and leaves 10 g for
 * rolling. `time` is minutes of work, then of waiting, and the wait has to cover the resting,
 * baking, chilling and cooling in the steps. In 'frambozenmuffins', 25 minutes of baking at most
 * plus 10 of cooling gives 35. Change a duration in a step and `time` must follow by hand. Only
 * 'dadelkoekjes' names a source; for the others `snack` sets null.
 */
export const sweetSnacks = [
  snack('dadelballetjes', {
    category: 'Zoet',
    art: 'balls',
    makes: [12, 'balletjes'],
    time: [15, 30],
    method: 'Koelkast',
    name: ['Dadelballetjes met walnoten', 'Date balls with walnuts'],
    about: [
      'Zachte balletjes van dadels, havermout en geroosterde walnoten.',
      'Soft balls of dates, oats and toasted walnuts.',
    ],
    ingredients: [
      [80, 'g', ['walnoten', 'walnuts']],
      [80, 'g', oats],
      [1, 'tl', cinnamon],
      [150, 'g', dates],
      [15, 'ml', water],
    ],
    steps: [
      [
        'Rooster de walnoten 3 minuten in een droge koekenpan op middelhoog vuur, tot ze geuren. Laat ze op een bord afkoelen.',
        'Toast the walnuts in a dry frying pan over medium heat for 3 minutes, until they smell nutty. Let them cool on a plate.',
      ],
      [
        'Maal de walnoten, havermout en kaneel grof in een keukenmachine. Voeg de dadels en het water toe en maal door tot alles aan elkaar plakt.',
        'Grind the walnuts, oats and cinnamon to coarse crumbs in a food processor. Add the dates and the water and keep grinding until everything sticks together.',
      ],
      [
        'Verdeel het mengsel in het gekozen aantal porties en rol er met vochtige handen balletjes van.',
        'Divide the mixture into the chosen number of portions and roll them into balls with damp hands.',
      ],
      [
        'Zet de balletjes 30 minuten in de koelkast, tot ze stevig zijn.',
        'Put the balls in the refrigerator for 30 minutes, until they are firm.',
      ],
    ],
    tip: [
      'Zijn de dadels droog? Week ze 10 minuten in heet water en dep ze droog; laat het extra water dan weg. In een gesloten doos blijven de balletjes een week goed in de koelkast.',
      'Are the dates dry? Soak them in hot water for 10 minutes and pat them dry; then leave out the extra water. In a closed box the balls keep for a week in the refrigerator.',
    ],
    allergens: ['Noten', 'Haver (mogelijk gluten)'],
  }),

  snack('abrikozenballetjes', {
    category: 'Zoet',
    art: 'balls',
    makes: [12, 'balletjes'],
    time: [15, 30],
    method: 'Koelkast',
    name: ['Abrikozenballetjes met kokos', 'Apricot balls with coconut'],
    about: [
      'Friszoete balletjes van gedroogde abrikozen en amandelen, gerold door kokos.',
      'Sweet and tangy balls of dried apricots and almonds, rolled in coconut.',
    ],
    ingredients: [
      [70, 'g', ['amandelen', 'almonds']],
      [60, 'g', oats],
      [150, 'g', ['gedroogde abrikozen', 'dried apricots']],
      [15, 'ml', lemonJuice],
      [30, 'g', ['kokosrasp', 'desiccated coconut']],
    ],
    steps: [
      [
        'Maal de amandelen en de havermout in een keukenmachine tot grof meel.',
        'Grind the almonds and oats in a food processor to a coarse meal.',
      ],
      [
        'Voeg de abrikozen, het citroensap en twee derde van de kokosrasp toe. Maal tot een plakkerig geheel dat blijft zitten als je erin knijpt.',
        'Add the apricots, lemon juice and two thirds of the coconut. Grind to a sticky mass that holds together when you squeeze it.',
      ],
      [
        'Verdeel het mengsel in het gekozen aantal porties, rol er balletjes van en rol die door de rest van de kokosrasp.',
        'Divide the mixture into the chosen number of portions, roll them into balls and coat them in the rest of the coconut.',
      ],
      [
        'Laat de balletjes 30 minuten opstijven in de koelkast.',
        'Let the balls firm up in the refrigerator for 30 minutes.',
      ],
    ],
    tip: [
      'Kies ongezwavelde abrikozen voor een diepe karamelsmaak; ze zijn bruin in plaats van oranje. Knip harde abrikozen eerst in stukjes.',
      'Choose unsulphured apricots for a deep caramel flavour; they are brown instead of orange. Snip firm apricots into pieces first.',
    ],
    allergens: ['Noten', 'Haver (mogelijk gluten)'],
  }),

  snack('cacaotruffels', {
    category: 'Zoet',
    art: 'balls',
    makes: [12, 'truffels'],
    time: [20, 45],
    method: 'Koelkast',
    name: ['Cacaotruffels met hazelnoot', 'Cocoa truffles with hazelnuts'],
    about: [
      'Donkere truffels die zoet zijn van dadels, met de smaak van geroosterde hazelnoten.',
      'Dark truffles sweetened by dates, with the flavour of toasted hazelnuts.',
    ],
    ingredients: [
      [100, 'g', ['hazelnoten', 'hazelnuts']],
      [180, 'g', dates],
      [25, 'g', ['cacaopoeder', 'cocoa powder']],
      [20, 'ml', water],
    ],
    steps: [
      [
        'Rooster de hazelnoten 4–5 minuten in een droge koekenpan en schud de pan af en toe. Wrijf de losse velletjes eraf in een schone theedoek en laat de noten afkoelen.',
        'Toast the hazelnuts in a dry frying pan for 4–5 minutes, shaking the pan now and then. Rub off the loose skins in a clean tea towel and let the nuts cool.',
      ],
      [
        'Maal de hazelnoten fijn. Voeg de dadels, het water, een snufje zout en vier vijfde van het cacaopoeder toe en maal tot een glad, donker deeg.',
        'Grind the hazelnuts finely. Add the dates, the water, a pinch of salt and four fifths of the cocoa and grind to a smooth, dark dough.',
      ],
      [
        'Verdeel het deeg in het gekozen aantal porties en rol er truffels van. Zeef de rest van het cacaopoeder op een bord en rol de truffels erdoor.',
        'Divide the dough into the chosen number of portions and roll them into truffles. Sift the rest of the cocoa onto a plate and roll the truffles in it.',
      ],
      [
        'Laat de truffels 45 minuten opstijven in de koelkast.',
        'Let the truffles firm up in the refrigerator for 45 minutes.',
      ],
    ],
    tip: [
      'Haal de truffels 10 minuten voor het serveren uit de koelkast: dan proef je de cacao beter.',
      'Take the truffles out of the refrigerator 10 minutes before serving: the cocoa comes through better.',
    ],
    allergens: ['Noten'],
  }),

  snack('worteltaartbites', {
    category: 'Zoet',
    art: 'balls',
    makes: [12, 'bites'],
    time: [20, 30],
    method: 'Koelkast',
    name: ['Worteltaartbites met rozijnen', 'Carrot cake bites with raisins'],
    about: [
      'De smaak van worteltaart in één hap: kaneel, walnoot en zoete wortel, zonder oven.',
      'The flavour of carrot cake in one bite: cinnamon, walnut and sweet carrot, no oven needed.',
    ],
    ingredients: [
      [120, 'g', ['wortel, fijn geraspt', 'carrot, finely grated']],
      [100, 'g', oats],
      [60, 'g', ['walnoten', 'walnuts']],
      [1, 'tl', cinnamon],
      [120, 'g', dates],
      [40, 'g', ['rozijnen', 'raisins']],
    ],
    steps: [
      [
        'Leg de geraspte wortel in een schone theedoek en knijp het meeste vocht eruit, anders blijven de bites slap.',
        'Put the grated carrot in a clean tea towel and squeeze out most of the juice, or the bites will stay soft.',
      ],
      [
        'Maal de havermout, walnoten en kaneel grof in een keukenmachine. Voeg de dadels toe en maal tot kleverig kruim.',
        'Grind the oats, walnuts and cinnamon to coarse crumbs in a food processor. Add the dates and grind to sticky crumbs.',
      ],
      [
        'Kneed de wortel en de rozijnen met de hand door het kruim. Verdeel het in het gekozen aantal porties en druk ze tot stevige bites.',
        'Knead the carrot and raisins into the crumbs by hand. Divide into the chosen number of portions and press them into firm bites.',
      ],
      [
        'Zet de bites 30 minuten in de koelkast; de havermout neemt dan het laatste vocht op.',
        'Put the bites in the refrigerator for 30 minutes; the oats then soak up the last of the moisture.',
      ],
    ],
    tip: [
      'Door de verse wortel blijven ze 3 dagen goed in de koelkast. Invriezen kan ook: een maand, en in een half uur zijn ze ontdooid.',
      'With the fresh carrot they keep for 3 days in the refrigerator. They also freeze well: for a month, and they thaw in half an hour.',
    ],
    allergens: ['Haver (mogelijk gluten)', 'Noten'],
  }),

  snack('citroenbites', {
    category: 'Zoet',
    art: 'balls',
    makes: [12, 'bites'],
    time: [15, 30],
    method: 'Koelkast',
    name: ['Citroenbites met cashewnoten', 'Lemon bites with cashew nuts'],
    about: [
      'Romige cashewnoten met veel citroen: fris, zacht en maar een beetje zoet.',
      'Creamy cashew nuts with plenty of lemon: fresh, soft and only a little sweet.',
    ],
    ingredients: [
      [100, 'g', ['ongezouten cashewnoten', 'unsalted cashew nuts']],
      [80, 'g', oats],
      [1.5, 'tl', ['geraspte citroenschil', 'grated lemon zest']],
      [120, 'g', dates],
      [15, 'ml', lemonJuice],
    ],
    steps: [
      [
        'Boen de citroen schoon onder warm water, rasp alleen het gele deel van de schil en pers de vrucht uit.',
        'Scrub the lemon under warm water, grate only the yellow part of the skin and squeeze the fruit.',
      ],
      [
        'Maal de cashewnoten en de havermout in een keukenmachine tot fijn kruim. Voeg de dadels, citroenschil en het citroensap toe en maal tot een soepel deeg.',
        'Grind the cashew nuts and oats to fine crumbs in a food processor. Add the dates, lemon zest and lemon juice and grind to a supple dough.',
      ],
      [
        'Verdeel het deeg in het gekozen aantal porties en vorm er bites van.',
        'Divide the dough into the chosen number of portions and shape them into bites.',
      ],
      [
        'Zet de bites 30 minuten in de koelkast.',
        'Put the bites in the refrigerator for 30 minutes.',
      ],
    ],
    tip: [
      'Neem een onbespoten citroen, want je eet de schil mee. Smaakt het deeg vlak? Een snufje zout maakt de citroen scherper.',
      'Use an unwaxed lemon, as you eat the skin. Does the dough taste flat? A pinch of salt sharpens the lemon.',
    ],
    allergens: ['Noten', 'Haver (mogelijk gluten)'],
  }),

  snack('dadelkoekjes', {
    category: 'Zoet',
    art: 'cookies',
    makes: [12, 'koekjes'],
    time: [15, 30],
    method: 'Oven',
    name: ['Havermoutkoekjes met dadels', 'Oat cookies with dates'],
    about: [
      'Stevige havermoutkoekjes die alleen van dadels en appel hun zoetheid krijgen.',
      'Chewy oat cookies that get all their sweetness from dates and apple.',
    ],
    ingredients: [
      [100, 'g', dates],
      [100, 'g', ['appelmoes zonder toegevoegde suiker', 'unsweetened apple sauce']],
      [150, 'g', oats],
      [30, 'g', ['amandelen, grof gehakt', 'almonds, roughly chopped']],
      [1, 'tl', cinnamon],
    ],
    steps: [
      [
        'Verwarm de oven voor op 175 °C en leg bakpapier op een bakplaat.',
        'Preheat the oven to 175°C and line a baking tray with baking paper.',
      ],
      [
        'Hak de dadels fijn en prak ze met een vork door de appelmoes. Roer de havermout, amandelen en kaneel erdoor en laat het deeg 5 minuten staan, zodat de havermout zacht wordt.',
        'Chop the dates finely and mash them into the apple sauce with a fork. Stir in the oats, almonds and cinnamon and let the dough stand for 5 minutes, so that the oats soften.',
      ],
      [
        'Schep het gekozen aantal hoopjes op de bakplaat en druk ze plat tot 1 cm dik; ze lopen niet uit.',
        'Spoon the chosen number of heaps onto the tray and flatten them to 1 cm thick; they do not spread.',
      ],
      [
        'Bak de koekjes 15–18 minuten, tot de randen goudbruin zijn. Laat ze 5 minuten op de plaat afkoelen: ze worden dan steviger.',
        'Bake the cookies for 15–18 minutes, until the edges are golden brown. Let them cool on the tray for 5 minutes: they firm up as they do.',
      ],
    ],
    tip: [
      'Bewaar de koekjes 3 dagen in een trommel, of vries ze in en warm ze een paar minuten op in de oven.',
      'Keep the cookies in a tin for 3 days, or freeze them and warm them in the oven for a few minutes.',
    ],
    allergens: ['Haver (mogelijk gluten)', 'Noten'],
    source: 'cookies',
  }),

  snack('pindakoekjes', {
    category: 'Zoet',
    art: 'cookies',
    makes: [12, 'koekjes'],
    time: [10, 20],
    method: 'Oven',
    name: ['Bananenkoekjes met pindakaas', 'Banana cookies with peanut butter'],
    about: [
      'Snelle koekjes uit één kom, zacht vanbinnen en vol pindasmaak.',
      'Quick cookies from a single bowl, soft inside and full of peanut flavour.',
    ],
    ingredients: [
      [200, 'g', ['rijpe banaan, zonder schil', 'ripe banana, peeled']],
      [60, 'g', ['100% pindakaas', '100% peanut butter']],
      [150, 'g', oats],
      [0.5, 'tl', cinnamon],
    ],
    steps: [
      [
        'Verwarm de oven voor op 180 °C en leg bakpapier op een bakplaat.',
        'Preheat the oven to 180°C and line a baking tray with baking paper.',
      ],
      [
        'Prak de banaan glad en roer de pindakaas erdoor. Meng de havermout, de kaneel en een snufje zout erdoor tot een stevig, plakkerig deeg.',
        'Mash the banana until smooth and stir in the peanut butter. Mix in the oats, cinnamon and a pinch of salt to make a firm, sticky dough.',
      ],
      [
        'Schep het gekozen aantal hoopjes op de bakplaat en druk ze met een natte vork plat.',
        'Spoon the chosen number of heaps onto the tray and flatten them with a wet fork.',
      ],
      [
        'Bak de koekjes 13–15 minuten, tot ze rondom kleuren. Laat ze 5 minuten afkoelen voor je ze van het papier haalt.',
        'Bake the cookies for 13–15 minutes, until they colour around the edges. Let them cool for 5 minutes before you lift them off the paper.',
      ],
    ],
    tip: [
      'Hoe meer bruine vlekjes op de banaan, hoe zoeter het koekje.',
      'The more brown spots on the banana, the sweeter the cookie.',
    ],
    allergens: ['Pinda', 'Haver (mogelijk gluten)'],
  }),

  snack('appelkoekjes', {
    category: 'Zoet',
    art: 'cookies',
    makes: [12, 'koekjes'],
    time: [15, 30],
    method: 'Oven',
    name: ['Appelkoekjes met kaneel', 'Apple cookies with cinnamon'],
    about: [
      'Koekjes die naar appeltaart smaken, met stukjes appel, rozijnen en amandelpasta.',
      'Cookies that taste of apple pie, with pieces of apple, raisins and almond butter.',
    ],
    ingredients: [
      [150, 'g', ['appel, in kleine blokjes', 'apple, finely diced']],
      [40, 'g', ['rozijnen', 'raisins']],
      [160, 'g', oats],
      [1, 'tl', cinnamon],
      [80, 'g', ['100% amandelpasta', '100% almond butter']],
      [60, 'ml', water],
    ],
    steps: [
      [
        'Verwarm de oven voor op 180 °C en leg bakpapier op een bakplaat.',
        'Preheat the oven to 180°C and line a baking tray with baking paper.',
      ],
      [
        'Roer de amandelpasta met het water glad. Meng de havermout, kaneel, appel en rozijnen erdoor en laat het deeg 5 minuten staan.',
        'Stir the almond butter and the water until smooth. Mix in the oats, cinnamon, apple and raisins and let the dough stand for 5 minutes.',
      ],
      [
        'Schep het gekozen aantal hoopjes op de bakplaat. Druk ze stevig aan met natte vingers, zodat de appel niet loslaat.',
        'Spoon the chosen number of heaps onto the tray. Press them firmly with wet fingers so that the apple stays in place.',
      ],
      [
        'Bak de koekjes 18–20 minuten, tot de bovenkant droog en goudbruin is. Laat ze 5 minuten op de plaat afkoelen.',
        'Bake the cookies for 18–20 minutes, until the tops are dry and golden brown. Let them cool on the tray for 5 minutes.',
      ],
    ],
    tip: [
      'Een friszure appel, zoals een Elstar of Goudreinet, houdt het koekje fris. Laat de schil eraan.',
      'A tart apple, such as an Elstar or Bramley, keeps the cookie fresh. Leave the skin on.',
    ],
    allergens: ['Haver (mogelijk gluten)', 'Noten'],
  }),

  snack('tahinkoekjes', {
    category: 'Zoet',
    art: 'cookies',
    makes: [12, 'koekjes'],
    time: [15, 20],
    method: 'Oven',
    name: ['Tahinkoekjes met pure chocolade', 'Tahini cookies with dark chocolate'],
    about: [
      'Brosse koekjes met de diepe smaak van sesam en stukjes pure chocolade.',
      'Crumbly cookies with the deep flavour of sesame and pieces of dark chocolate.',
    ],
    ingredients: [
      [80, 'g', ['tahin', 'tahini']],
      [50, 'g', ['honing', 'honey']],
      [50, 'g', ['losgeklopt ei, zonder schaal', 'beaten egg, without the shell']],
      [140, 'g', oats],
      [0.5, 'tl', ['bakpoeder', 'baking powder']],
      [40, 'g', ['pure chocolade, in stukjes', 'dark chocolate, chopped']],
    ],
    steps: [
      [
        'Verwarm de oven voor op 175 °C en leg bakpapier op een bakplaat. Maal de havermout fijn.',
        'Preheat the oven to 175°C and line a baking tray with baking paper. Grind the oats finely.',
      ],
      [
        'Roer de tahin, de honing en het ei glad. Meng de gemalen havermout, het bakpoeder en een snufje zout erdoor en schep als laatste de chocolade erdoor.',
        'Stir the tahini, honey and egg until smooth. Mix in the ground oats, baking powder and a pinch of salt, and fold in the chocolate last.',
      ],
      [
        'Rol met vochtige handen het gekozen aantal balletjes, leg ze op de bakplaat en druk ze plat.',
        'With damp hands roll the chosen number of balls, put them on the tray and flatten them.',
      ],
      [
        'Bak de koekjes 10–12 minuten, tot de onderkant goudbruin is; het midden mag nog zacht aanvoelen. Laat ze 8 minuten afkoelen op de plaat.',
        'Bake the cookies for 10–12 minutes, until the bottoms are golden brown; the middle may still feel soft. Let them cool on the tray for 8 minutes.',
      ],
    ],
    tip: [
      'Roer de tahin in de pot eerst goed door: de olie drijft boven en onderin zit het stevige deel.',
      'Stir the tahini in its jar well first: the oil floats on top and the thick part sits at the bottom.',
    ],
    allergens: ['Sesam', 'Ei', 'Haver (mogelijk gluten)', 'Controleer chocolade op melk/soja'],
  }),

  snack('perenkoekjes', {
    category: 'Zoet',
    art: 'cookies',
    makes: [12, 'koekjes'],
    time: [15, 30],
    method: 'Oven',
    name: ['Perenkoekjes met hazelnoot', 'Pear cookies with hazelnuts'],
    about: [
      'Zachte koekjes met sappige peer, krokante hazelnoot en een vleugje citroen.',
      'Soft cookies with juicy pear, crunchy hazelnuts and a hint of lemon.',
    ],
    ingredients: [
      [150, 'g', ['peer, zonder klokhuis', 'pear, cored']],
      [160, 'g', oats],
      [50, 'g', ['hazelnoten, grof gehakt', 'hazelnuts, roughly chopped']],
      [1, 'tl', ['geraspte citroenschil', 'grated lemon zest']],
      [25, 'g', ['honing', 'honey']],
      [15, 'ml', ['zonnebloemolie', 'sunflower oil']],
    ],
    steps: [
      [
        'Verwarm de oven voor op 180 °C en leg bakpapier op een bakplaat. Maal de helft van de havermout fijn; dat meel houdt de koekjes bij elkaar.',
        'Preheat the oven to 180°C and line a baking tray with baking paper. Grind half the oats finely; that flour holds the cookies together.',
      ],
      [
        'Rasp de peer grof boven een kom, zodat je het sap opvangt. Roer de honing, olie en citroenschil erdoor, en daarna alle havermout en de hazelnoten. Laat het deeg 5 minuten staan.',
        'Grate the pear coarsely over a bowl to catch the juice. Stir in the honey, oil and lemon zest, then all the oats and the hazelnuts. Let the dough stand for 5 minutes.',
      ],
      [
        'Schep het gekozen aantal hoopjes op de bakplaat en druk ze plat tot 1 cm dik.',
        'Spoon the chosen number of heaps onto the tray and flatten them to 1 cm thick.',
      ],
      [
        'Bak de koekjes 18–20 minuten, tot de randen stevig en bruin zijn. Laat ze 5 minuten op de plaat afkoelen.',
        'Bake the cookies for 18–20 minutes, until the edges are firm and brown. Let them cool on the tray for 5 minutes.',
      ],
    ],
    tip: [
      'Een stevige Conference-peer werkt het best; een overrijpe peer geeft te veel vocht.',
      'A firm Conference pear works best; an overripe one gives off too much juice.',
    ],
    allergens: ['Haver (mogelijk gluten)', 'Noten'],
  }),

  snack('gevulde-dadels', {
    category: 'Zoet',
    art: 'bites',
    makes: [8, 'dadels'],
    time: [15, 20],
    method: 'Koelkast',
    name: ['Gevulde dadels met chocolade', 'Stuffed dates with chocolate'],
    about: [
      'Zachte dadels met pindakaas vanbinnen en een dun laagje krakende chocolade.',
      'Soft dates with peanut butter inside and a thin layer of snappy chocolate.',
    ],
    ingredients: [
      [160, 'g', ['grote dadels, zonder pit', 'large dates, pitted']],
      [50, 'g', ['100% pindakaas', '100% peanut butter']],
      [40, 'g', ['pure chocolade', 'dark chocolate']],
    ],
    steps: [
      [
        'Vouw de dadels open en vul ze met de pindakaas. Knijp ze zacht dicht en leg ze op bakpapier.',
        'Open the dates and fill them with the peanut butter. Pinch them gently shut and put them on baking paper.',
      ],
      [
        'Hak de chocolade en smelt hem in een kom boven een pan met zacht kokend water; de kom mag het water niet raken.',
        'Chop the chocolate and melt it in a bowl over a pan of gently simmering water; the bowl must not touch the water.',
      ],
      [
        'Lepel de chocolade over de dadels en strooi er een paar korrels grof zout op. Laat ze 20 minuten opstijven in de koelkast.',
        'Spoon the chocolate over the dates and scatter on a few grains of coarse salt. Let them set in the refrigerator for 20 minutes.',
      ],
    ],
    tip: [
      'Medjooldadels zijn groot en zacht genoeg om te vullen. Controleer of er geen stukje pit is achtergebleven.',
      'Medjool dates are large and soft enough to fill. Check that no piece of stone is left inside.',
    ],
    allergens: ['Pinda', 'Controleer chocolade op melk/soja'],
  }),

  snack('frambozenmuffins', {
    category: 'Zoet',
    art: 'muffins',
    makes: [8, 'muffins'],
    time: [15, 35],
    method: 'Oven',
    name: ['Havermuffins met frambozen', 'Oat muffins with raspberries'],
    about: [
      'Luchtige muffins van havermout en yoghurt met friszure frambozen.',
      'Light muffins of oats and yoghurt with tart raspberries.',
    ],
    ingredients: [
      [180, 'g', oats],
      [1.5, 'tl', ['bakpoeder', 'baking powder']],
      [100, 'g', ['losgeklopt ei, zonder schaal', 'beaten egg, without the shell']],
      [150, 'g', ['naturel yoghurt', 'plain yoghurt']],
      [100, 'g', ['appelmoes zonder toegevoegde suiker', 'unsweetened apple sauce']],
      [40, 'g', ['honing', 'honey']],
      [125, 'g', ['frambozen', 'raspberries']],
    ],
    steps: [
      [
        'Verwarm de oven voor op 180 °C en zet papieren of siliconen vormpjes klaar voor het gekozen aantal muffins.',
        'Preheat the oven to 180°C and set out paper or silicone cases for the chosen number of muffins.',
      ],
      [
        'Maal de havermout tot meel en meng het bakpoeder erdoor. Klop de eieren, yoghurt, appelmoes en honing in een grote kom los en spatel het havermeel er kort doorheen.',
        'Grind the oats to flour and mix in the baking powder. Whisk the eggs, yoghurt, apple sauce and honey in a large bowl and briefly fold in the oat flour.',
      ],
      [
        'Schep het beslag in de vormpjes en druk de frambozen er half in.',
        'Spoon the batter into the cases and push the raspberries halfway in.',
      ],
      [
        'Bak de muffins 22–25 minuten, tot ze veerkrachtig zijn en een prikker er droog uitkomt. Laat ze 10 minuten afkoelen in de vormpjes.',
        'Bake the muffins for 22–25 minutes, until they spring back and a skewer comes out dry. Let them cool in their cases for 10 minutes.',
      ],
    ],
    tip: [
      'Diepvriesframbozen kunnen bevroren in het beslag; bak de muffins dan een paar minuten langer.',
      'Frozen raspberries can go into the batter as they are; then bake the muffins a few minutes longer.',
    ],
    allergens: ['Haver (mogelijk gluten)', 'Ei', 'Melk'],
  }),
];

/**
 * Not part of `sweetSnacks`, so code that walks that list won't meet this recipe and has to import
 * it by name. Its wait is 0 because the cooking counts as work: 4 minutes of toasting, 1 with the
 * honey and 5–6 of stewing make 10–11, within the 15 active minutes. An ingredient row has no
 * field for optional, so the honey carries that in its name, in both languages. The order of steps
 * matters: the crunch leaves the pan before the apple goes in, since it turns crisp on the plate
 * and the same pan is then used for stewing.
 */
export const warmApple = snack('warme-appel', {
  category: 'Zoet',
  art: 'bowl',
  makes: [2, 'porties'],
  time: [15, 0],
  method: 'Pan',
  name: ['Warme appel met havercrunch', 'Warm apple with oat crunch'],
  about: [
    'Gestoofde appel met kaneel onder een laag knapperige havermout en amandel.',
    'Stewed apple with cinnamon under a layer of crisp oats and almonds.',
  ],
  ingredients: [
    [40, 'g', oats],
    [20, 'g', ['amandelen, grof gehakt', 'almonds, roughly chopped']],
    [10, 'g', ['honing (optioneel)', 'honey (optional)']],
    [300, 'g', ['appel, in blokjes', 'apple, diced']],
    [20, 'g', ['rozijnen', 'raisins']],
    [1, 'tl', cinnamon],
    [60, 'ml', water],
  ],
  steps: [
    [
      'Rooster de havermout en amandelen in een droge koekenpan op middelhoog vuur 4 minuten en blijf roeren. Roer de honing erdoor, bak nog 1 minuut en schep de crunch op een bord: daar wordt hij knapperig.',
      'Toast the oats and almonds in a dry frying pan over medium heat for 4 minutes, stirring all the time. Stir in the honey, fry for 1 more minute and tip the crunch onto a plate: that is where it turns crisp.',
    ],
    [
      'Doe de appel, rozijnen, kaneel en het water in dezelfde pan. Laat met een deksel erop 5–6 minuten zacht stoven, tot de appel zacht is maar nog zijn vorm heeft.',
      'Put the apple, raisins, cinnamon and water in the same pan. Cover and let it stew gently for 5–6 minutes, until the apple is soft but still holds its shape.',
    ],
    [
      'Verdeel de warme appel over kommetjes en strooi de crunch erover.',
      'Divide the warm apple between small bowls and scatter the crunch on top.',
    ],
  ],
  tip: [
    'Maak gerust een dubbele portie crunch: in een gesloten pot blijft die een week knapperig, ook voor over yoghurt.',
    'Feel free to make double the crunch: in a closed jar it stays crisp for a week, also good over yoghurt.',
  ],
  allergens: ['Haver (mogelijk gluten)', 'Noten'],
});
