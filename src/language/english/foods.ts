import type { PhrasePair } from '.';
import generated from './foods.generated.json';

export const foodPhrases: readonly PhrasePair[] = [
  ['Fruit', 'Fruit'],
  ['Brood & beleg', 'Bread & spreads'],
  ['Zuivel & ontbijt', 'Dairy & breakfast'],
  ['Dranken', 'Drinks'],
  ['Noten & zaden', 'Nuts & seeds'],
  ['Snacks & zoet', 'Snacks & sweets'],
  ['Groente', 'Vegetables'],
  ['Vlees, vis & ei', 'Meat, fish & eggs'],
  ['Peulvruchten & vega', 'Pulses & veggie'],
  ['Rijst, pasta & aardappel', 'Rice, pasta & potatoes'],
  ['Sauzen & koken', 'Sauces & cooking'],
  ['Plantaardig', 'Plant-based'],
  ['Sauzen & smaakmakers', 'Sauces & seasonings'],
  ['Soepen & gerechten', 'Soups & dishes'],
  ['Overig', 'Other'],
  [
    'Generieke voedingswaarde; merken kunnen verschillen.',
    'Generic nutrient values; brands may differ.',
  ],
  [
    'Generiek product; merk en bereiding kunnen verschillen.',
    'Generic food; brand and preparation may differ.',
  ],
  [
    'Weeg in de toestand die in de naam staat. Voeg extra olie of saus apart toe.',
    'Weigh in the state stated in the name. Log extra oil or sauce separately.',
  ],
  [
    'Milliliters zijn benaderd met het volume en gewicht uit de bron.',
    'Millilitres are estimated from the source volume and weight.',
  ],
  [
    'NEVO-online versie 2025/9.0, RIVM, Bilthoven. Zout berekend uit natrium × 2,5. Weeg in de toestand die in de naam staat.',
    'NEVO-online version 2025/9.0, RIVM, Bilthoven. Salt calculated from sodium × 2.5. Weigh in the state described in the name.',
  ],
  ['Kies een geldige eenheid.', 'Choose a valid unit.'],
  ['Deze eenheid kan niet worden omgerekend.', 'This unit cannot be converted.'],
  ['Ongeldige gegevens in het voedingsdagboek.', 'Invalid data in the food diary.'],
  ['Dubbele registratie-ID in voedingsdagboek.', 'Repeated entry ID in the food diary.'],
  ['Ongeldige dagdoelinstelling.', 'Invalid daily goal setting.'],
  ['Ongeldige kookherinneringen.', 'Invalid cooking reminders.'],
  ['De macropercentages moeten samen 100% zijn.', 'The macro percentages must add up to 100%.'],
  ['Kies vandaag of een eerdere datum.', 'Choose today or an earlier date.'],
  ...(generated as [string, string][]),
];
