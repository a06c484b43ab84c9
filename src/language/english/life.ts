import type { PhrasePair } from '.';

/** Why a situation or a pause can't be saved. */
export const lifePhrases: readonly PhrasePair[] = [
  ['Controleer de datum.', 'Check the date.'],
  ['Kies welke situatie je wilt doorgeven.', 'Choose which situation you would like to share.'],
  ['Vul een uitgerekende datum in voor deze vraag.', 'Enter a due date for this prompt.'],
  ['Geef toestemming om deze gegevens op te slaan.', 'Consent is required to save these details.'],
  ['Kies vandaag of een latere datum.', 'Choose today or a later date.'],
];
