/*
 * Holds cooking instructions as pairs of strings, Dutch at index 0 and English at index 1, for
 * dishes to pick by key and combine. step joins several pairs into one, language by language with
 * a space between, so step(season, bowls) reads "Season with salt and pepper. Divide between deep
 * bowls and serve straight away." otherHalf and meanwhile derive a variant by replacing exact
 * phrases, which makes the wording of the entries something code depends on. Nothing here keeps
 * state, but many sentences assume what an earlier step did, such as how much oil is left or what
 * was lifted out of the pan.
 */
import type { Text } from '../../writing';

// What many dishes have in common, in whole sentences: each says one thing about one food. A dish
// joins them by hand and adds what only it needs. A food that is fried takes half of the oil.

export const step = (...sentences: readonly Text[]): Text => [
  sentences.map(([dutch]) => dutch).join(' '),
  sentences.map(([, english]) => english).join(' '),
];

/**
 * Used only behind "as const satisfies", not as an annotation. That way the compiler checks every
 * entry against Text and still knows the exact keys of each record, so a misspelled key in a dish
 * fails to compile. Annotating a record with this type would accept any string as a key and lose
 * that check.
 */
type Sentences = Readonly<Record<string, Text>>;

/**
 * Knife work that comes before the heat. One vegetable can have several keys by shape, and the
 * shape has to suit the cooking time in the dish: carrotDice is 1 cm cubes, carrotStrips thin
 * strips. The key pepper is the vegetable, which is "paprika" in Dutch; fry.paprika is the powder
 * and the separate export pepper is a seasoning. Potatoes, chicken and tofu have no entry because
 * their sentences in cook and fry already include the cutting, so adding another cutting sentence
 * beside those would say it twice.
 */
export const cut = {
  apple: [
    'Was de appel, haal het klokhuis eruit en snijd hem in blokjes.',
    'Wash and core the apple and cut it into cubes.',
  ],
  aromatics: ['Snipper de ui en hak de knoflook fijn.', 'Chop the onion and garlic finely.'],
  broccoli: [
    'Snijd de broccoli in kleine roosjes en de geschilde steel in blokjes.',
    'Cut the broccoli into small florets and the peeled stalk into cubes.',
  ],
  carrot: [
    'Schil de wortels en snijd ze in dunne plakjes.',
    'Peel the carrots and slice them thinly.',
  ],
  carrotDice: [
    'Schil de wortels en snijd ze in blokjes van 1 cm.',
    'Peel the carrots and cut them into 1 cm cubes.',
  ],
  carrotStrips: [
    'Schil de wortels en snijd ze in dunne reepjes.',
    'Peel the carrots and cut them into thin strips.',
  ],
  carrotGrated: ['Schil de wortels en rasp ze grof.', 'Peel the carrots and grate them coarsely.'],
  cauliflower: [
    'Verdeel de bloemkool in kleine roosjes.',
    'Divide the cauliflower into small florets.',
  ],
  cucumber: ['Snijd de komkommer in blokjes.', 'Cut the cucumber into cubes.'],
  cucumberAndPepper: [
    'Snijd de komkommer en paprika in blokjes.',
    'Cut the cucumber and pepper into cubes.',
  ],
  cucumberAndTomato: [
    'Snijd de komkommer en tomaten in blokjes.',
    'Cut the cucumber and tomatoes into cubes.',
  ],
  cucumberSlices: [
    'Halveer de komkommer in de lengte en snijd hem in dunne plakjes.',
    'Halve the cucumber lengthwise and slice it thinly.',
  ],
  cucumberStrips: ['Snijd de komkommer in dunne repen.', 'Cut the cucumber into thin strips.'],
  greenbean: [
    'Maak de sperziebonen schoon en halveer ze.',
    'Trim the green beans and cut them in half.',
  ],
  kale: [
    'Was de boerenkool, trek het blad van de nerven en snijd het fijn.',
    'Wash the kale, strip the leaves from the ribs and shred them finely.',
  ],
  mango: [
    'Schil de mango, snijd het vruchtvlees van de pit en dan in blokjes.',
    'Peel the mango, cut the flesh from the stone and then into cubes.',
  ],
  onion: [
    'Pel de uien en snijd ze in halve ringen.',
    'Peel the onions and cut them into half rings.',
  ],
  pepper: ['Snijd de paprika in reepjes.', 'Cut the pepper into strips.'],
  pepperDice: ['Snijd de paprika in blokjes.', 'Cut the pepper into cubes.'],
  pepperjar: [
    'Snijd de uitgelekte geroosterde paprika in reepjes.',
    'Cut the drained roasted peppers into strips.',
  ],
  pumpkin: ['Snijd de pompoen in blokjes van 2 cm.', 'Cut the pumpkin into 2 cm cubes.'],
  spinach: ['Was de spinazie en laat hem goed uitlekken.', 'Wash the spinach and drain it well.'],
  tomato: ['Snijd de tomaten in partjes.', 'Cut the tomatoes into wedges.'],
  tomatoDice: ['Snijd de tomaten in blokjes.', 'Cut the tomatoes into cubes.'],
  zucchini: [
    'Halveer de courgette in de lengte en snijd hem in plakjes.',
    'Halve the courgette lengthwise and slice it.',
  ],
  zucchiniDice: ['Snijd de courgette in blokjes van 1 cm.', 'Cut the courgette into 1 cm cubes.'],
} as const satisfies Sentences;

/**
 * Food that is boiled, soaked, rinsed or drained away from the main pan. pasta saves a cup of
 * cooking water because toss needs it later; pastaCold rinses and saves none, so it doesn't go
 * with toss. The pulses are only rinsed here, so a dish that wants them hot must heat them itself.
 * meanwhile puts "intussen" before the first " de " in the Dutch: "Kook de noedels" becomes "Kook
 * intussen de noedels". A sentence meant for it needs its verb directly before that "de"; rice
 * already says "eerst" and belongs at the start of a dish.
 */
export const cook = {
  rice: [
    'Zet eerst de rijst op en kook hem gaar volgens de verpakking.',
    'Start with the rice and cook it according to the packet.',
  ],
  bulgur: [
    'Kook de bulgur gaar volgens de verpakking en roer hem los met een vork.',
    'Cook the bulgur according to the packet and fluff it with a fork.',
  ],
  couscous: [
    'Laat de couscous wellen volgens de verpakking en roer hem los met een vork.',
    'Soak the couscous according to the packet and fluff it with a fork.',
  ],
  pasta: [
    'Kook de pasta al dente volgens de verpakking. Schep een kopje kookvocht uit de pan voor je afgiet.',
    'Cook the pasta al dente according to the packet. Scoop out a cup of the cooking water before you drain it.',
  ],
  pastaCold: [
    'Kook de pasta al dente volgens de verpakking. Giet af, spoel koud en laat goed uitlekken.',
    'Cook the pasta al dente according to the packet. Drain it, rinse it cold and let it drain well.',
  ],
  soba: [
    'Kook de noedels volgens de verpakking, giet ze af en spoel ze koud, zodat ze niet plakken.',
    'Cook the noodles according to the packet, drain them and rinse them cold so that they don’t stick.',
  ],
  potato: [
    'Schil de aardappelen, snijd ze in blokjes van 2 cm en kook ze 12–15 minuten, tot een mes er soepel in glijdt. Giet ze af en laat ze uitdampen.',
    'Peel the potatoes, cut them into 2 cm cubes and boil them for 12–15 minutes, until a knife slides in easily. Drain them and let them steam dry.',
  ],
  sweetpotato: [
    'Schil de zoete aardappel, snijd hem in blokjes van 2 cm en kook ze 10–12 minuten, tot ze net zacht zijn. Giet ze af en laat ze uitdampen.',
    'Peel the sweet potato, cut it into 2 cm cubes and boil them for 10–12 minutes, until just soft. Drain them and let them steam dry.',
  ],
  chickpea: [
    'Spoel de kikkererwten af in een zeef en laat ze goed uitlekken.',
    'Rinse the chickpeas in a sieve and drain them well.',
  ],
  lentil: [
    'Spoel de linzen af in een zeef en laat ze goed uitlekken.',
    'Rinse the lentils in a sieve and drain them well.',
  ],
  whitebean: [
    'Spoel de witte bonen af in een zeef en laat ze goed uitlekken.',
    'Rinse the white beans in a sieve and drain them well.',
  ],
  kidney: [
    'Spoel de kidneybonen af in een zeef en laat ze goed uitlekken.',
    'Rinse the kidney beans in a sieve and drain them well.',
  ],
  edamame: [
    'Kook de edamame volgens de verpakking en giet ze af; alleen ontdooien is niet genoeg.',
    'Boil the edamame according to the packet and drain them; thawing alone is not enough.',
  ],
  tuna: [
    'Laat de tonijn uitlekken en trek hem in grove stukken.',
    'Drain the tuna and break it into large flakes.',
  ],
  eggs: [
    'Kook de eieren 9–10 minuten. Laat ze schrikken onder koud water, pel ze en snijd ze in vieren.',
    'Boil the eggs for 9–10 minutes. Cool them under cold water, peel them and cut them into quarters.',
  ],
} as const satisfies Sentences;

/**
 * The oil has to add up over a dish. chicken takes half and aromatics takes the rest, which makes
 * the whole; aromaticsAlone takes all of it and can't be combined with an entry that uses half.
 * otherHalf finds these amounts by the literal phrases "de helft van de olie" and "de rest van de
 * olie", with "half the oil" and "the rest of the oil" in English, so rewording one language alone
 * makes the two disagree. The spices are stirred into something already frying, so they follow the
 * onion. The seeds and nuts are toasted dry and leave the pan again.
 */
export const fry = {
  chicken: [
    'Snijd de kip in blokjes van 2 cm en was meteen je handen, het mes en de plank met heet sop. Bak de kip in de helft van de olie op middelhoog vuur 8–10 minuten, tot de blokjes goudbruin zijn en vanbinnen wit en gaar.',
    'Cut the chicken into 2 cm cubes and wash your hands, the knife and the board with hot soapy water straight away. Fry the chicken in half the oil over medium heat for 8–10 minutes, until golden outside and white and cooked through inside.',
  ],
  salmon: [
    'Voel of er nog graatjes in de zalm zitten en dep hem droog. Bak hem in de helft van de olie op middelhoog vuur 8–12 minuten, afhankelijk van de dikte, en keer hem één keer. De vis is gaar als hij dof is en in vlokken uit elkaar valt.',
    'Check the salmon for small bones and pat it dry. Fry it in half the oil over medium heat for 8–12 minutes, depending on its thickness, turning it once. The fish is done when it is opaque and flakes apart.',
  ],
  cod: [
    'Voel of er nog graatjes in de kabeljauw zitten en dep hem goed droog. Bak hem in de helft van de olie op middelhoog vuur 8–12 minuten, afhankelijk van de dikte, en keer hem één keer. De vis is gaar als hij dof is en in vlokken uit elkaar valt.',
    'Check the cod for small bones and pat it thoroughly dry. Fry it in half the oil over medium heat for 8–12 minutes, depending on its thickness, turning it once. The fish is done when it is opaque and flakes apart.',
  ],
  beef: [
    'Bak het gehakt in de helft van de olie op vrij hoog vuur 7–9 minuten, tot het bruin en rul is en nergens meer roze. Druk klontjes los met een spatel.',
    'Fry the mince in half the oil over fairly high heat for 7–9 minutes, until brown and crumbly with no pink left. Break up lumps with a spatula.',
  ],
  tofu: [
    'Dep de tofu droog en snijd hem in blokjes van 2 cm. Bak ze in de helft van de olie op middelhoog vuur 8–10 minuten. Keer ze pas als de onderkant goudbruin is.',
    'Pat the tofu dry and cut it into 2 cm cubes. Fry them in half the oil over medium heat for 8–10 minutes, turning them only once the underside is golden.',
  ],
  aromatics: [
    'Fruit de ui en knoflook 5 minuten op laag vuur in de rest van de olie, tot ze zacht zijn.',
    'Soften the onion and garlic in the rest of the oil over low heat for 5 minutes.',
  ],
  /** Where nothing else is fried. */
  aromaticsAlone: [
    'Fruit de ui en knoflook 5 minuten op laag vuur in de olie, tot ze zacht zijn.',
    'Soften the onion and garlic in the oil over low heat for 5 minutes.',
  ],
  /** In the pan in which the mince has browned. */
  aromaticsAlong: [
    'Doe de ui, de knoflook en de rest van de olie erbij en fruit 5 minuten mee op laag vuur.',
    'Add the onion, the garlic and the rest of the oil and soften over low heat for 5 minutes.',
  ],
  cumin: [
    'Bak de komijn 1 minuut mee, tot hij begint te geuren.',
    'Stir in the cumin and fry for 1 minute, until fragrant.',
  ],
  curry: [
    'Bak het kerriepoeder 1 minuut mee, tot het begint te geuren.',
    'Stir in the curry powder and fry for 1 minute, until fragrant.',
  ],
  paprika: [
    'Bak het paprikapoeder 1 minuut mee op laag vuur; het verbrandt snel.',
    'Stir in the paprika and fry for 1 minute over low heat; it burns quickly.',
  ],
  sesame: [
    'Rooster het sesamzaad 1–2 minuten in een droge pan, tot het geurt, en schep het uit de pan.',
    'Toast the sesame seeds in a dry pan for 1–2 minutes, until fragrant, and tip them out.',
  ],
  cashew: [
    'Hak de cashewnoten grof, rooster ze 2–3 minuten in een droge pan en schep ze eruit.',
    'Chop the cashew nuts coarsely, toast them in a dry pan for 2–3 minutes and tip them out.',
  ],
  walnut: [
    'Breek de walnoten in stukjes, rooster ze 2–3 minuten in een droge pan en schep ze eruit.',
    'Break the walnuts into pieces, toast them in a dry pan for 2–3 minutes and tip them out.',
  ],
} as const satisfies Sentences;

/**
 * lemon and lime use the rest of the oil, so they suit a dish in which something was fried in the
 * first half and nothing else has claimed the remainder. With fry.chicken that gives half plus
 * half; with fry.aromatics added the rest would be spent twice. The other three use no oil. Every
 * sauce brings its own pinch of salt, which counts when choosing the final seasoning.
 */
export const sauce = {
  peanut: [
    'Roer de pindakaas lepel voor lepel los met warm water tot een gladde, schenkbare saus en maak hem af met een snufje zout.',
    'Loosen the peanut butter with warm water, spoon by spoon, to a smooth, pourable sauce and season it with a pinch of salt.',
  ],
  tahini: [
    'Roer de tahin lepel voor lepel los met warm water tot een gladde, schenkbare saus en maak hem af met een snufje zout.',
    'Loosen the tahini with warm water, spoon by spoon, to a smooth, pourable sauce and season it with a pinch of salt.',
  ],
  yoghurt: [
    'Roer de yoghurt los met peper en een snufje zout.',
    'Stir the yoghurt with pepper and a pinch of salt.',
  ],
  lemon: [
    'Klop in een grote kom het citroensap met de rest van de olie, peper en een snufje zout.',
    'In a large bowl whisk the lemon juice with the rest of the oil, pepper and a pinch of salt.',
  ],
  lime: [
    'Klop in een grote kom het limoensap met de rest van de olie, peper en een snufje zout.',
    'In a large bowl whisk the lime juice with the rest of the oil, pepper and a pinch of salt.',
  ],
} as const satisfies Sentences;

/** The same sentence where the pans take the two halves of the oil in the other order. */
export const otherHalf = ([dutch, english]: Text): Text =>
  dutch.includes('de helft van de olie')
    ? [
        dutch.replace('de helft van de olie', 'de rest van de olie'),
        english.replace('half the oil', 'the rest of the oil'),
      ]
    : [
        dutch.replace('de rest van de olie', 'de helft van de olie'),
        english.replace('the rest of the oil', 'half the oil'),
      ];

/** The same sentence for what is done while another pan simmers. */
export const meanwhile = ([dutch, english]: Text): Text => [
  dutch.replace(' de ', ' intussen de '),
  `Meanwhile ${english[0]!.toLowerCase()}${english.slice(1)}`,
];

/** Ends a step that cooks by itself, for those who read one step at a time. */
export const goOn: Text = [
  'Ga intussen verder met de volgende stap.',
  'Carry on with the next step meanwhile.',
];

/** What was fried first waits on a plate and comes back at the end. */
export const aside = {
  chicken: ['Schep de kip uit de pan.', 'Lift the chicken out of the pan.'],
  tofu: ['Schep de tofu uit de pan.', 'Lift the tofu out of the pan.'],
} as const satisfies Sentences;
/**
 * Counterpart of aside, with the same two keys. Use a key here only after the same key of aside,
 * because the sentence returns food that was lifted out earlier. The 2 minutes only warm it
 * through, since fry has already cooked it until done. A dish that adds other food at the same
 * moment, or lays the tofu on top to keep it crisp, writes its own sentence instead.
 */
export const back = {
  chicken: [
    'Schep de kip terug in de pan en warm alles nog 2 minuten door.',
    'Return the chicken to the pan and heat everything through for another 2 minutes.',
  ],
  tofu: [
    'Schep de tofu terug in de pan en warm alles nog 2 minuten door.',
    'Return the tofu to the pan and heat everything through for another 2 minutes.',
  ],
} as const satisfies Sentences;

/**
 * The last seasoning, so it belongs after everything that brings salt of its own has gone in.
 * Choose either this or pepper for one dish: this one asks for salt and the other says none is
 * needed. It can still follow saltIt, which seasons only what has just been fried.
 */
export const season: Text = ['Breng op smaak met peper en zout.', 'Season with salt and pepper.'];
/** Where cheese, pesto or jarred peppers bring salt enough. */
export const pepper: Text = [
  'Maal er peper over; zout is niet nodig.',
  'Grind some pepper over it; it needs no salt.',
];
/** At the end of frying, as the first of two seasonings. */
export const saltIt: Text = [
  'Bestrooi met peper en een snufje zout.',
  'Sprinkle with pepper and a pinch of salt.',
];

/**
 * Closes a dish, since it tells the cook to serve straight away. A sentence after it would come
 * too late to be followed. It can be joined behind a seasoning in one step. Leave it out after
 * rest, which already divides the food between the plates.
 */
export const plates: Text = [
  'Verdeel over de borden en serveer meteen.',
  'Divide between the plates and serve straight away.',
];
/**
 * Closes a dish that is served in deep bowls, and like plates it must come last. When something
 * still goes on top, such as crumbled feta or a spoonful of pesto, the dish needs its own serving
 * sentence, because this one leaves no moment for it between dividing and serving.
 */
export const bowls: Text = [
  'Verdeel over diepe kommen en serveer meteen.',
  'Divide between deep bowls and serve straight away.',
];

/** Folds the pasta into what is in the pan. */
export const toss: Text = [
  'Schep de pasta erdoor met een paar lepels kookvocht, tot de saus romig is en aan de pasta blijft hangen.',
  'Toss in the pasta with a few spoonfuls of cooking water, until the sauce is creamy and clings to the pasta.',
];
/**
 * Belongs early in a dish, so that the oven is hot by the time the filling is ready. The
 * temperature is given only here: gratinate speaks of 15–20 minutes without repeating it, and
 * those minutes count on 200 °C. The dish set out here still has to be filled by a step of the
 * recipe itself before the cheese goes on.
 */
export const oven: Text = [
  'Verwarm de oven voor op 200 °C (boven- en onderwarmte) en zet een ovenschaal klaar.',
  'Preheat the oven to 200°C (conventional heat) and set out an ovenproof dish.',
];
/** Grated cheese on top. */
export const gratinate: Text = [
  'Strooi de kaas erover en bak de schotel 15–20 minuten in de oven, tot de kaas goudbruin is en het midden goed heet.',
  'Scatter the cheese over the top and bake for 15–20 minutes, until the cheese is golden and the middle is piping hot.',
];
/**
 * Ends the sequence that oven and gratinate begin, and includes the serving, so plates must not
 * follow it. Together with gratinate it puts 20–25 minutes between the dish going into the oven
 * and the food reaching the plates: 15–20 for baking and 5 for standing.
 */
export const rest: Text = [
  'Laat de schotel 5 minuten staan, dan houdt hij zijn vorm, en verdeel over de borden.',
  'Leave the dish to stand for 5 minutes so that it holds its shape, then divide between the plates.',
];
