import type { PhrasePair } from '.';

/** Weighing in, the training log, running and the pages around the plan. */
export const dailyPhrases: readonly PhrasePair[] = [
  ['Sluiten', 'Close'],
  ['Acties', 'Actions'],
  ['Trainen', 'Training'],
  ['Je schema', 'Your plan'],
  ['Hardlopen', 'Running'],
  ['Rust', 'Rest'],
  ['Stap', 'Step'],
  ['Timer klaar', 'Timer done'],

  // The trainings of the week
  ['5 oefeningen · 3 sets · 35–40 min', '5 exercises · 3 sets · 35–40 min'],
  ['Rustig hardlopen', 'Easy run'],
  ['Rustig tempo · wandelpauzes mogen', 'Easy pace · walking breaks are fine'],
  ['Extra loopmoment', 'Extra run'],
  ['Optioneel · kort en rustig', 'Optional · short and easy'],
  ['min beschikbaar', 'min available'],
  ['Vrije duur', 'No fixed duration'],
  ['Ongepland', 'Unplanned'],
  ['1 oefening', '1 exercise'],
  ['oefeningen', 'exercises'],
  ['minuten', 'minutes'],
  ['sessie', 'session'],
  ['Maandag', 'Monday'],
  ['Dinsdag', 'Tuesday'],
  ['Woensdag', 'Wednesday'],
  ['Donderdag', 'Thursday'],
  ['Vrijdag', 'Friday'],
  ['Zaterdag', 'Saturday'],
  ['Zondag', 'Sunday'],

  // Weighing in and measuring
  ['Mijn ontwikkeling', 'My development'],
  ['Gewicht (kg)', 'Weight (kg)'],
  ['Meting toevoegen', 'Add measurement'],
  ['Controleer datum en gewicht.', 'Check the date and weight.'],
  [
    'Vul je gewicht of minimaal één lichaamsmeting in.',
    'Enter your weight or at least one body measurement.',
  ],
  ['Kies vandaag of een eerdere meetdatum.', 'Choose today or an earlier measurement date.'],

  // The training log
  ['standaard', 'standard'],
  ['Trainingslogboek', 'Training log'],
  ['Datum', 'Date'],
  ['Minuten', 'Minutes'],
  ['Notities', 'Notes'],
  ['Hoe ging het?', 'How did it go?'],
  ['Controleer datum en duur.', 'Check the date and duration.'],
  ['Controleer de afstand.', 'Check the distance.'],

  // The running page
  ['10–15 minuten', '10–15 minutes'],
  ['15–20 minuten', '15–20 minutes'],
  ['20–25 minuten', '20–25 minutes'],
  ['25–30 minuten', '25–30 minutes'],
  ['30–40 minuten', '30–40 minutes'],
  ['Maand 1–2', 'Months 1–2'],
  ['Maand 3–4', 'Months 3–4'],
  ['Maand 5–6', 'Months 5–6'],
  ['Maand 7–9', 'Months 7–9'],
  ['Maand 10–12', 'Months 10–12'],
  [
    'Dribbel en wandel om en om, zo vaak als je wilt.',
    'Alternate jogging and walking, as often as you like.',
  ],
  [
    'Maak de wandelpauzes korter. Het tempo blijft gelijk.',
    'Shorten the walking breaks. The pace stays the same.',
  ],
  [
    'Loop langere stukken achter elkaar, als je nog kunt praten.',
    'Run longer stretches, as long as you can still talk.',
  ],
  [
    'Eén rustig stuk zonder pauze mag. Het hoeft niet.',
    'One easy stretch without a break is fine, but there is no need for it.',
  ],
  [
    'Kies een route waar je blij van wordt. Houd het ontspannen.',
    'Choose a route that makes you happy. Keep it relaxed.',
  ],

  // The fixed plan of one year
  ['Gewicht', 'Weight'],
  ['Borstvoeding & bekken', 'Breastfeeding & pelvis'],
  ['Je bekken', 'Your pelvis'],
  [
    'Geef je borstvoeding? Rustig opbouwen met training past daar goed bij. Voed of kolf vlak voor je gaat, draag een bh die goed steunt en drink als je dorst hebt. Eet genoeg: dit is geen tijd om streng af te vallen.',
    'Are you breastfeeding? Building up training gradually goes well with it. Feed or pump just before you go, wear a bra that supports you well and drink when you are thirsty. Eat enough: this is no time for strict dieting.',
  ],
  [
    'Let na een zwangerschap op je bekken. Een zwaar of drukkend gevoel, urineverlies of pijn is een teken om lichter te trainen en die oefening even te laten staan. Blijft het terugkomen, ga dan naar je huisarts of een bekkenfysiotherapeut.',
    'Listen to your pelvis after a pregnancy. A heavy or pressing feeling, leaking urine or pain is a sign to train lighter and leave that exercise for a while. If it keeps coming back, see your doctor or a pelvic health physiotherapist.',
  ],
  [
    'Begin pas met hardlopen als wandelen en krachttraining zonder klachten gaan, en niet eerder dan drie maanden na je zwangerschap.',
    'Only start running once walking and strength training go without symptoms, and not in the first three months after your pregnancy.',
  ],
  [
    'Voedingscentrum · eten tijdens borstvoeding ↗',
    'Netherlands Nutrition Centre · eating while breastfeeding ↗',
  ],
  ['NHS · bewegen na de bevalling ↗', 'NHS · exercise after giving birth ↗'],
  ['NHS · krachttraining ↗', 'NHS · strength training ↗'],

  [
    'Kies eerst ‘Synchronisatie herstellen’. Daarna kun je je logboek wissen.',
    'Choose ‘Restore sync’ first. After that you can erase your logbook.',
  ],
];
