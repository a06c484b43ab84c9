/** Words that every screen uses. */
export const commonPhrases: readonly (readonly [string, string])[] = [
  ['Annuleren', 'Cancel'],
  ['Oefeningen', 'Exercises'],
  ['Opslaan', 'Save'],
  ['Sluiten', 'Close'],
  ['Verwijderen', 'Delete'],
  // The same in both languages.
  ['Contact', 'Contact'],
  ['English', 'English'],
  ['Home', 'Home'],
  ['Nederlands', 'Nederlands'],
  ['Privacy', 'Privacy'],
];
