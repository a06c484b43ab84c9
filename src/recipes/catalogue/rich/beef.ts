import { dinner } from './dinner';

/** Beef and lamb. */
export const beefDinners = [
  dinner('sukade-rode-wijn-puree', {
    category: 'Vlees',
    method: 'Stoofpan',
    time: [30, 120],
    name: [
      'Sukade in rode wijn met aardappelpuree',
      'Beef braised in red wine with mashed potatoes',
    ],
    about: [
      'Draadjesvlees dat uit elkaar valt, in een diepe saus van wijn en champignons, met smeuïge puree.',
      'Beef that falls apart in a deep sauce of wine and mushrooms, with smooth mash.',
    ],
    ingredients: {
      stewbeef: 350,
      onion: 150,
      carrot: 150,
      mushroom: 200,
      garlic: 2,
      tomatopuree: 30,
      flour: 10,
      redwine: 150,
      stock: 300,
      rosemary: 1,
      butter: 15,
      potato: 500,
      milk: 75,
      mustard: 10,
    },
    steps: [
      [
        'Laat het vlees op kamertemperatuur komen, dep het droog en snijd het in stukken van 4 cm. Snipper de ui, snijd de wortel in dikke plakken, halveer de champignons en hak de knoflook.',
        'Take the beef out of the refrigerator, pat it dry and cut it into 4 cm pieces. Chop the onion, cut the carrot into thick slices, halve the mushrooms and chop the garlic.',
      ],
      [
        'Laat de boter uitbruisen in een zware pan op hoog vuur. Bak het vlees in twee porties rondom donkerbruin, 3–4 minuten per portie, en leg het op een bord. Fruit de ui en de wortel 5 minuten in hetzelfde vet. Roer de knoflook, tomatenpuree en bloem er 1 minuut door.',
        'Melt the butter in a heavy pan over high heat until it stops foaming. Fry the beef in two batches until dark brown all over, 3–4 minutes per batch, and set it aside on a plate. Cook the onion and carrot in the same fat for 5 minutes. Stir in the garlic, tomato purée and flour for 1 minute.',
      ],
      [
        'Schenk de wijn erbij en schraap de bruine aanbaksels los. Voeg het vlees, de bouillon en de rozemarijn toe en laat met het deksel schuin op de pan 2 uur heel zacht stoven. Doe de champignons er het laatste half uur bij. Het vlees is klaar als je het met een vork uit elkaar trekt.',
        'Pour in the wine and scrape up the brown bits from the bottom. Add the beef, stock and rosemary, set the lid ajar and let it simmer very gently for 2 hours. Add the mushrooms for the last half hour. The beef is done when a fork pulls it apart.',
      ],
      [
        'Schil de aardappelen een half uur voor het eten en kook ze in 20 minuten gaar. Giet ze af, laat ze even droogstomen en stamp ze met de warme melk en de mosterd tot een gladde puree. Breng alles op smaak met peper en een beetje zout en schep de stoof erover.',
        'Half an hour before eating, peel the potatoes and boil them for 20 minutes until tender. Drain, let them steam dry for a moment and mash them with the warm milk and the mustard until smooth. Season everything with pepper and a little salt and spoon the stew over the mash.',
      ],
    ],
    tip: [
      'Stoofvlees wordt lekkerder als het een nacht staat. Koel het snel terug, bewaar het afgedekt in de koelkast en warm het de volgende dag goed door.',
      'A stew tastes even better the next day. Cool it quickly, keep it covered in the refrigerator and reheat it until it is piping hot.',
    ],
  }),
];
