import type { PhrasePair } from '.';

/** The food diary: what its rules answer, and the notes that products keep. */
export const nutritionPhrases: readonly PhrasePair[] = [
  ['Dagboek', 'Diary'],
  ['Eigen producten', 'My foods'],
  ['Log eerst in.', 'Please sign in first.'],
  ['Deze module staat uit.', 'This feature is turned off.'],
  ['Kies vandaag of een eerdere datum.', 'Choose today or an earlier date.'],
  ['Kies een portiegrootte.', 'Choose a portion size.'],
  [
    'Vul een hoeveelheid groter dan 0 in (maximaal 10.000).',
    'Enter an amount greater than 0 (maximum 10,000).',
  ],
  ['Vul een hoeveelheid groter dan 0 in.', 'Enter an amount greater than 0.'],
  ['Deze registratie bestaat niet meer.', 'This entry no longer exists.'],
  [
    'De voedingswaarden van je vervanging zijn onbekend. Zoek of scan het ingrediënt, of voer dit gerecht handmatig in.',
    'Nutrition for your replacement is unknown. Look up or scan the ingredient, or enter this meal manually.',
  ],
  ['Vul een naam in.', 'Enter a name.'],
  ['Water toegevoegd.', 'Water added.'],
  ['Voeg eerst minimaal één product toe.', 'Add at least one product first.'],
  [
    'Vul een geldig stukgewicht in dat niet groter is dan de verpakking.',
    'Enter a valid piece weight no larger than the package.',
  ],

  // Notes of products
  [
    'Eigen product, gebaseerd op jouw etiketwaarden.',
    'Your product, based on the label values you entered.',
  ],
  ...(['g', 'ml'] as const).flatMap((unit): PhrasePair[] => [
    [
      `Open Food Facts · Controleer de waarden per 100 ${unit} op je etiket.`,
      `Open Food Facts · Check the values per 100 ${unit} on your label.`,
    ],
    [
      `Etiketwaarden per 100 ${unit} · door jou bewerkt.`,
      `Label values per 100 ${unit} · edited by you.`,
    ],
  ]),
  ['Samengesteld uit', 'Made from'],
  ['producten', 'products'],
  ['porties', 'portions'],
  ['volwassen portie', 'adult portion'],
  ['stuk / portie', 'piece / portion'],
  ['stuk', 'piece'],
  ['Portie', 'Serving'],
  ['verpakking', 'package'],

  // Product codes
  [
    'Deze code is te lang. Scan de streepjescode op de verpakking.',
    'This code is too long. Scan the barcode on the package.',
  ],
  [
    'Geen productcode herkend. Gebruik de streepjescode of een QR-code met een GS1-productnummer.',
    'No product code recognised. Use the barcode, or a QR code with a GS1 product number.',
  ],
  [
    'Deze productcode klopt niet. Controleer de cijfers of scan opnieuw.',
    'This product code is not right. Check the digits or scan again.',
  ],
  [
    'De gevonden productcode wijkt af. Controleer het etiket.',
    'The product code that was found is different. Check the label.',
  ],
];
