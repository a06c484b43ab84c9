/*
 * Holds the Dutch and English wording of the tour, keyed by module id. The tour looks up an entry
 * by id and spreads a pair from it into say, so the language is chosen when a page is drawn and
 * not when this data loads. The agenda has a second, partial set of texts, which the tour lays
 * over the regular entry when neither training nor recipes is on.
 */
import type { ModuleId } from '../../modules/registry';

/**
 * Dutch has to come first, because callers write say(...pair) and say takes the Dutch text before
 * the English one. The fixed length of two is what lets TypeScript accept that spread, and it
 * turns a forgotten translation into a type error.
 */
type Pair = readonly [dutch: string, english: string];

/**
 * The pairs end up in different places: tag, title, body and features are the readable text of a
 * tour page, while card and chips appear only in its picture, which is hidden from screen readers.
 * The first feature does double duty, since the overview shows features[0] under the module's
 * name, so it has to make sense without the second.
 */
interface TourEntry {
  tag: Pair;
  title: Pair;
  body: Pair;
  features: readonly [Pair, Pair];
  /** On the small card in the picture, with two words under it. */
  card: Pair;
  /**
   * Shown in the order written. The tuple asks for exactly two, so a third chip is a type error.
   */
  chips: readonly [Pair, Pair];
}

/**
 * Record over ModuleId keeps this complete: a new id in the registry fails to compile here until
 * it has an entry, which is why the tour looks entries up without checking for a missing one. The
 * order of the keys doesn't matter to the tour, as its pages follow the module catalogue.
 */
export const tourCopy: Readonly<Record<ModuleId, TourEntry>> = {
  recipes: {
    tag: ['ETEN DAT PAST', 'FOOD THAT FITS'],
    title: ['Lekker eten dat bij je past.', 'Good food that suits you.'],
    body: [
      'Zoek maaltijden en snacks op wat je in huis hebt en op wat je graag eet. Kook voor jezelf of voor het hele gezin.',
      'Find meals and snacks by what you have at home and what you like. Cook for yourself or for the whole family.',
    ],
    features: [
      [
        'Filters voor vegetarisch, vegan en allergenen',
        'Filters for vegetarian, vegan and allergens',
      ],
      [
        'Je favorieten bewaard, met kinderporties',
        'Your favourites saved, with portions for children',
      ],
    ],
    card: ['Wat eten we vandaag?', 'What are we eating today?'],
    chips: [
      ['Maaltijden', 'Meals'],
      ['Snacks', 'Snacks'],
    ],
  },
  training: {
    tag: ['BEWEEG OP JOUW MANIER', 'MOVE YOUR WAY'],
    title: ['Trainen op jouw manier.', 'Train your own way.'],
    body: [
      'Kies je sporten en hoeveel tijd je hebt. Tavomi maakt een schema dat past en loopt tijdens de training met je mee.',
      'Choose your sports and how much time you have. Tavomi makes a plan that fits and guides you through each workout.',
    ],
    features: [
      ['Oefeningen met duidelijke uitleg', 'Exercises with clear instructions'],
      ['Je eigen tempo, met rust ertussen', 'Your own pace, with rest in between'],
    ],
    card: ['Jouw trainingsplan', 'Your training plan'],
    chips: [
      ['Kracht', 'Strength'],
      ['Wandelen', 'Walking'],
    ],
  },
  diary: {
    tag: ['OVERZICHT OP JE DAG', 'YOUR DAY AT A GLANCE'],
    title: ['Zie wat je dag je brengt.', 'See what your day adds up to.'],
    body: [
      'Houd maaltijden, snacks en water bij en zie hoe je voeding optelt. Stel doelen als je daar iets aan hebt.',
      'Keep track of meals, snacks and water and see how it all adds up. Set goals if they help you.',
    ],
    features: [
      ['Eten en water op één plek', 'Food and water in one place'],
      ['Een caloriedoel mag, maar hoeft niet', 'A calorie goal if you want one'],
    ],
    card: ['Voedingsdagboek', 'Food diary'],
    chips: [
      ['Voeding', 'Nutrition'],
      ['Water', 'Water'],
    ],
  },
  agenda: {
    tag: ['RUIMTE IN JE WEEK', 'ROOM IN YOUR WEEK'],
    title: ['Maak ruimte voor wat goed doet.', 'Make room for what does you good.'],
    body: [
      'Plan trainingen en maaltijden op momenten die jou uitkomen. Loopt je dag anders? Dan schuif je ze gewoon op.',
      'Plan workouts and meals at moments that suit you. Day turned out differently? Just move them.',
    ],
    features: [
      ['Je hele week in één overzicht', 'Your whole week in one view'],
      ['Herinneringen zet je zelf aan', 'Reminders only when you switch them on'],
    ],
    card: ['Jouw weekritme', 'Your weekly rhythm'],
    chips: [
      ['Plannen', 'Plan'],
      ['Schuiven', 'Adjust'],
    ],
  },
  progress: {
    tag: ['STAP VOOR STAP', 'STEP BY STEP'],
    title: ['Kijk wat je opbouwt.', 'See what you are building.'],
    body: [
      'Bekijk je metingen en hoe ze zich over de weken ontwikkelen. Je ziet alleen wat hoort bij de onderdelen die je gebruikt.',
      'Look at your measurements and how they develop over the weeks. You only see what belongs to the features you use.',
    ],
    features: [
      ['Een overzicht uit je eigen gegevens', 'An overview made from your own entries'],
      ['Je gewicht bijhouden is een keuze', 'Tracking your weight is up to you'],
    ],
    card: ['Stap voor stap vooruit', 'Forward step by step'],
    chips: [
      ['Metingen', 'Measurements'],
      ['Trends', 'Trends'],
    ],
  },
};

/** For an agenda in which nothing can be planned yet. */
export const emptyAgenda = {
  body: [
    'Zet Recepten of Trainen aan via Mijn Tavomi om maaltijden of sportmomenten te plannen.',
    'Enable Recipes or Training in My Tavomi to plan meals or workouts.',
  ],
  features: [
    ['Je ziet alleen de onderdelen die je kiest', 'You only see the features you choose'],
    ['Je keuze pas je later zo weer aan', 'Your choice is easy to change later'],
  ],
} as const satisfies Pick<TourEntry, 'body' | 'features'>;
