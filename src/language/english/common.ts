/** Words that every screen uses. */
export const commonPhrases: readonly (readonly [string, string])[] = [
  ['Annuleren', 'Cancel'],
  ['Oefeningen', 'Exercises'],
  ['Opslaan', 'Save'],
  ['Sluiten', 'Close'],
  ['Verwijderen', 'Delete'],
  ['VAN', 'OF'],
  // The same in both languages.
  ['Contact', 'Contact'],
  ['English', 'English'],
  ['Home', 'Home'],
  ['Nederlands', 'Nederlands'],
  ['Privacy', 'Privacy'],
  ['Set', 'Set'],
  ['WEEK', 'WEEK'],
  ['Week', 'Week'],
];
