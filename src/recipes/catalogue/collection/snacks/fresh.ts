/*
 * Holds sixteen snacks based on quark, yoghurt or cottage cheese with fruit: ten served in bowls
 * and six frozen as lollies. The bowls prepare the fruit, divide the dairy and add the topping,
 * often by joining quark or yoghurt with fruitOn through step. The lollies have one mixing step of
 * their own, followed by freeze and then release. The first argument to snack separates the kinds:
 * 'bowl', 'cottagebowl', 'warmbowl', 'warmcottage' and 'frozen'. Each text gives the Dutch
 * sentence first and the English one second.
 */
import type { Text } from '../../writing';
import { step } from '../meals/sentences';
import { snack } from '../snack';

/**
 * Goes in as the first argument of step in six bowls, with the sentence that puts the fruit on top
 * as the second. The blueberry bowl lists quark too but has its own wording, because the crushed
 * berries are swirled through before the quark is divided. The two cottage cheese bowls don't use
 * it either: they divide the cheese and add the pear in a single sentence.
 */
const quark: Text = [
  'Roer de kwark los en verdeel hem over de kommetjes.',
  'Stir the quark until smooth and divide it between small bowls.',
];
/**
 * Same action as quark, but the sentence names the dairy, so a bowl has to use the one that
 * matches its ingredients. Here that is the mango bowl, the only bowl with the key greek. The
 * lollies made with greek don't need it, as their yoghurt goes into the mixture.
 */
const yoghurt: Text = [
  'Roer de yoghurt los en verdeel hem over de kommetjes.',
  'Stir the yoghurt until smooth and divide it between small bowls.',
];
/**
 * Names no fruit, so five bowls can share it, provided an earlier step has washed, cut or drained
 * that fruit. Bowls that need more than this write their own sentence: kiwi has to go on just
 * before eating because it turns the quark bitter, blueberry adds only the berries left whole, and
 * the warm bowls say that the fruit is warm.
 */
const fruitOn: Text = ['Schep het fruit erop.', 'Spoon the fruit on top.'];

/**
 * Follows the mixing step in all six lollies and calls it just "the mixture", so that step must
 * leave everything combined and ready to pour. The wait of at least 4 hours is stated in this
 * sentence, while the 'frozen' entries pass no time of their own. Mould size and freezing time go
 * together: a mould much larger than 90 ml would need longer to freeze through.
 */
const freeze: Text = [
  'Verdeel het mengsel over ijsvormpjes van ongeveer 90 ml, zet de stokjes erin en vries ze minstens 4 uur in, tot ze door en door bevroren zijn.',
  'Divide the mixture between lolly moulds of about 90 ml, insert the sticks and freeze them for at least 4 hours, until frozen through.',
];
/**
 * Must stay after freeze, because it assumes a lolly that is solid and stuck in its mould. It
 * speaks of one mould at a time, so the others can stay in the freezer.
 */
const release: Text = [
  'Houd een vormpje onder lauwwarm water tot het ijsje loslaat. Laat het 2 minuten zachter worden voor je het eet.',
  'Hold a mould under lukewarm water until the lolly comes loose. Let it soften for 2 minutes before eating.',
];

/**
 * Bowls take 300 dairy and 180 fruit, lollies 300 and 200, and the flavouring ranges from 2 to 20.
 * The apple bowl is quark 300, apple 180 and oat 20; the banana and cocoa lollies are quark 300,
 * banana 200 and cocoa 12. The key lemonpeel, at 2, stands for grated zest, while lemon, at 20, is
 * used for juice; lime covers both in the mango bowl. In the warm bowls the fruit cools for 2
 * minutes before it meets the dairy. The raspberry lollies keep their yoghurt out of the blender,
 * since full blending would lose the streaks.
 */
export const freshSnacks = [
  snack('bowl', {
    name: ['Kwark met appel en havermout', 'Quark with apple and toasted oats'],
    ingredients: { quark: 300, apple: 180, oat: 20 },
    steps: [
      [
        'Rooster de havermout in een droge koekenpan al roerend goudbruin en laat hem afkoelen. Snijd de appel in kleine blokjes.',
        'Toast the oats in a dry frying pan, stirring, until golden, and let them cool. Cut the apple into small cubes.',
      ],
      step(quark, fruitOn),
      ['Strooi de havermout erover.', 'Scatter over the oats.'],
    ],
  }),
  snack('bowl', {
    name: ['Kwark met banaan en pindakaas', 'Quark with banana and peanut butter'],
    ingredients: { quark: 300, banana: 180, peanut: 20 },
    steps: [
      ['Snijd de banaan in plakjes.', 'Slice the banana.'],
      step(quark, fruitOn),
      [
        'Roer de pindakaas los met een theelepel warm water en druppel hem eroverheen.',
        'Loosen the peanut butter with a teaspoon of warm water and drizzle it over.',
      ],
    ],
  }),
  snack('bowl', {
    name: ['Kwark met blauwe bessen en amandelen', 'Quark with blueberries and almonds'],
    ingredients: { quark: 300, blueberry: 180, almond: 20 },
    steps: [
      [
        'Was de blauwe bessen en plet een kwart ervan met een vork.',
        'Wash the blueberries and crush a quarter of them with a fork.',
      ],
      step(
        [
          'Trek de geplette bessen losjes door de kwark en verdeel hem over de kommetjes.',
          'Swirl the crushed berries through the quark and divide it between small bowls.',
        ],
        ['Schep de hele bessen erop.', 'Spoon the whole berries on top.'],
      ),
      [
        'Hak de amandelen grof en strooi ze erover.',
        'Chop the almonds roughly and scatter them over.',
      ],
    ],
  }),
  snack('bowl', {
    name: ['Kwark met kiwi en kokos', 'Quark with kiwi and coconut'],
    ingredients: { quark: 300, kiwi: 180, coconut: 12 },
    steps: [
      ['Schil de kiwi’s en snijd ze in blokjes.', 'Peel the kiwis and dice them.'],
      step(quark, [
        'Schep de kiwi er vlak voor het eten op; na een tijdje wordt de kwark er bitter van.',
        'Spoon on the kiwi just before eating; left standing, it turns the quark bitter.',
      ]),
      ['Strooi de kokosrasp erover.', 'Scatter over the coconut.'],
    ],
  }),
  snack('bowl', {
    name: ['Griekse yoghurt met mango en limoen', 'Greek yoghurt with mango and lime'],
    ingredients: { greek: 300, mango: 180, lime: 20 },
    steps: [
      [
        'Was de limoen, rasp een beetje van de groene schil en pers hem uit. Snijd de mango in blokjes en schep ze om met het limoensap.',
        'Wash the lime, grate a little of the green skin and squeeze it. Dice the mango and toss it with the lime juice.',
      ],
      step(yoghurt, fruitOn),
      ['Strooi de limoenrasp erover.', 'Scatter over the lime zest.'],
    ],
  }),
  snack('bowl', {
    name: ['Kwark met frambozen en pistache', 'Quark with raspberries and pistachios'],
    ingredients: { quark: 300, raspberry: 180, pistachio: 20 },
    steps: [
      [
        'Spoel de frambozen kort af en laat ze uitlekken.',
        'Rinse the raspberries briefly and drain them.',
      ],
      step(quark, fruitOn),
      ['Hak de pistachenoten en strooi ze erover.', 'Chop the pistachios and scatter them over.'],
    ],
  }),
  snack('bowl', {
    name: ['Kwark met aardbeien en citroen', 'Quark with strawberries and lemon'],
    ingredients: { quark: 300, strawberry: 180, lemonpeel: 2 },
    steps: [
      [
        'Was de aardbeien, haal de kroontjes eraf en snijd ze in vieren.',
        'Wash and hull the strawberries and cut them into quarters.',
      ],
      step(quark, fruitOn),
      [
        'Rasp het geel van een schoongeboende citroen eroverheen.',
        'Grate the yellow of a scrubbed lemon over the top.',
      ],
    ],
  }),
  snack('cottagebowl', {
    name: ['Hüttenkäse met peer en citroen', 'Cottage cheese with pear and lemon'],
    ingredients: { cottage: 300, pear: 180, lemonpeel: 2 },
    steps: [
      [
        'Haal het klokhuis uit de peer en snijd hem in dunne partjes.',
        'Core the pear and cut it into thin wedges.',
      ],
      [
        'Verdeel de hüttenkäse over de kommetjes en leg de peer erop.',
        'Divide the cottage cheese between small bowls and lay the pear on top.',
      ],
      [
        'Rasp het geel van een schoongeboende citroen eroverheen.',
        'Grate the yellow of a scrubbed lemon over the top.',
      ],
    ],
  }),
  snack('warmbowl', {
    name: ['Kwark met warme kaneelappel', 'Quark with warm cinnamon apple'],
    ingredients: { quark: 300, apple: 180, cinnamon: 2 },
    steps: [
      [
        'Snijd de appel in blokjes. Stoof ze met de kaneel en een scheutje water 6–8 minuten met het deksel op de pan, tot ze zacht zijn.',
        'Dice the apple. Stew it with the cinnamon and a splash of water for 6–8 minutes, covered, until soft.',
      ],
      ['Laat de appel 2 minuten afkoelen.', 'Let the apple cool for 2 minutes.'],
      step(quark, ['Schep de warme appel erop.', 'Spoon the warm apple on top.']),
    ],
  }),
  snack('warmcottage', {
    name: ['Hüttenkäse met warme kaneelpeer', 'Cottage cheese with warm cinnamon pear'],
    ingredients: { cottage: 300, pear: 180, cinnamon: 2 },
    steps: [
      [
        'Schil de peer en snijd hem in blokjes. Stoof ze met de kaneel en een scheutje water 6–8 minuten met het deksel op de pan, tot ze zacht zijn.',
        'Peel and dice the pear. Stew it with the cinnamon and a splash of water for 6–8 minutes, covered, until soft.',
      ],
      ['Laat de peer 2 minuten afkoelen.', 'Let the pear cool for 2 minutes.'],
      [
        'Verdeel de hüttenkäse over de kommetjes en schep de warme peer erop.',
        'Divide the cottage cheese between small bowls and spoon the warm pear on top.',
      ],
    ],
  }),
  snack('frozen', {
    name: ['Bananenijsjes met cacao', 'Banana lollies with cocoa'],
    ingredients: { quark: 300, banana: 200, cocoa: 12 },
    steps: [
      [
        'Pureer de rijpe bananen met de kwark en cacaopoeder glad.',
        'Blend the ripe bananas with the quark and cocoa until smooth.',
      ],
      freeze,
      release,
    ],
  }),
  snack('frozen', {
    name: ['Bananenijsjes met pindakaas', 'Banana lollies with peanut butter'],
    ingredients: { greek: 300, banana: 200, peanut: 20 },
    steps: [
      [
        'Pureer de rijpe bananen met de yoghurt en pindakaas glad.',
        'Blend the ripe bananas with the yoghurt and peanut butter until smooth.',
      ],
      freeze,
      release,
    ],
  }),
  snack('frozen', {
    name: ['Blauwebessenijsjes met citroen', 'Blueberry lollies with lemon'],
    ingredients: { quark: 300, blueberry: 200, lemon: 20 },
    steps: [
      [
        'Was de blauwe bessen. Houd een handje apart en pureer de rest met de kwark en het citroensap. Roer de hele bessen erdoor.',
        'Wash the blueberries. Set a handful aside and blend the rest with the quark and lemon juice. Stir in the whole berries.',
      ],
      freeze,
      release,
    ],
  }),
  snack('frozen', {
    name: ['Mango-yoghurtijsjes met limoen', 'Mango yoghurt lollies with lime'],
    ingredients: { greek: 300, mango: 200, lime: 20 },
    steps: [
      [
        'Schil de mango en snijd het vruchtvlees van de pit. Pureer het met de yoghurt en het limoensap glad.',
        'Peel the mango and cut the flesh from the stone. Blend it with the yoghurt and lime juice until smooth.',
      ],
      freeze,
      release,
    ],
  }),
  snack('frozen', {
    name: ['Frambozenijsjes met citroen', 'Raspberry lollies with lemon'],
    ingredients: { greek: 300, raspberry: 200, lemon: 20 },
    steps: [
      [
        'Pureer de frambozen met het citroensap en trek ze losjes door de yoghurt, zodat je strepen houdt.',
        'Blend the raspberries with the lemon juice and swirl them loosely through the yoghurt, so that you keep the streaks.',
      ],
      freeze,
      release,
    ],
  }),
  snack('frozen', {
    name: ['Aardbeienijsjes met limoen', 'Strawberry lollies with lime'],
    ingredients: { quark: 300, strawberry: 200, lime: 20 },
    steps: [
      [
        'Was de aardbeien en haal de kroontjes eraf. Pureer ze met de kwark en het limoensap glad.',
        'Wash and hull the strawberries. Blend them with the quark and lime juice until smooth.',
      ],
      freeze,
      release,
    ],
  }),
];
