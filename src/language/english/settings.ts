import type { PhrasePair } from '.';

/** The settings, and texts about the parts of the application that several screens share. */
export const settingsPhrases: readonly PhrasePair[] = [
  ['Voortgang', 'Progress'],
  ['Meer', 'More'],
  ['Mijn voedingsdagboek', 'My food diary'],
  ['Gerechten en snacks voor jouw dag.', 'Meals and snacks for your day.'],
  ['Recepten bekijken →', 'Browse recipes →'],
  ['Bekijk je planning →', 'View your schedule →'],
  ['Bekijk je voortgang →', 'View your progress →'],
  ['Bereken een startdoel', 'Calculate a starting target'],
  [
    'Je leeftijd helpt om de veiligheidsgrenzen van je trainingsschema te bepalen.',
    'Your age helps determine the safety limits for your training plan.',
  ],
  ['In je agenda zetten · optioneel', 'Add to your calendar · optional'],
  ['Vul de gegevens voor je calorieadvies in.', 'Enter the information for your calorie estimate.'],
  ['Nog niets gepland voor deze dag.', 'Nothing planned for this day yet.'],

  ['Mijn trainingsindeling', 'My workout split'],
  ['Startdatum', 'Start date'],
  ['Open Agenda →', 'Open Calendar →'],
  ['Meer uitleg', 'More information'],
  ['Installatiehulp', 'Installation help'],
  ['Uitleg & rondleiding', 'Help & tour'],
  [
    'Ontdek de modules en kies wat bij je past. De agenda en check-in zijn optioneel.',
    'Discover the features and choose what suits you. The calendar and check-in are optional.',
  ],
  ['Bekijk de rondleiding →', 'Take the tour →'],
];
