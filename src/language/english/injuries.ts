import type { PhrasePair } from '.';

/** Injured regions and sides, and why an injury can't be saved. "Rug" is a muscle group too. */
export const injuryPhrases: readonly PhrasePair[] = [
  ['Schouder', 'Shoulder'],
  ['Elleboog', 'Elbow'],
  ['Pols / hand', 'Wrist / hand'],
  ['Heup / bekken', 'Hip / pelvis'],
  ['Knie', 'Knee'],
  ['Enkel / voet', 'Ankle / foot'],
  ['Been (hele been)', 'Leg (whole leg)'],
  ['Nek', 'Neck'],

  ['Links', 'Left'],
  ['Rechts', 'Right'],
  ['Beide kanten / midden', 'Both sides / centre'],

  ['Ongeldige blessureregistratie.', 'Invalid injury record.'],
  ['Open de blessure opnieuw.', 'Open the injury again.'],
  ['Deze blessure is al beëindigd.', 'This injury has already been ended.'],
  [
    'Kies een geldige startdatum, uiterlijk vandaag.',
    'Choose a valid start date, no later than today.',
  ],
  [
    'Dit lichaamsdeel staat al bij je actieve blessures. Pas die melding aan.',
    'This part of the body is already among your active injuries. Edit that one.',
  ],
];
