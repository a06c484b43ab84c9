import type { PhrasePair } from '.';

/** What is said after reminders were switched on or off. */
export const pushPhrases: readonly PhrasePair[] = [
  [
    'Log eerst in voor persoonlijke meldingen.',
    'Sign in first to receive notifications of your own.',
  ],
];
