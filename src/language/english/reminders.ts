import type { PhrasePair } from '.';

/** What is said after reminders were switched on or off. */
export const pushPhrases: readonly PhrasePair[] = [
  [
    'Log eerst in voor persoonlijke meldingen.',
    'Sign in first to receive notifications of your own.',
  ],
  ['Herinneringen staan aan op deze telefoon.', 'Reminders are on for this phone.'],
  ['Herinneringen zijn uitgezet.', 'Reminders are off.'],
  [
    'Pushmeldingen zijn ingeschakeld op dit apparaat.',
    'Push notifications are on for this device.',
  ],
  ['Pushmeldingen zijn uitgezet op dit apparaat.', 'Push notifications are off for this device.'],
];
