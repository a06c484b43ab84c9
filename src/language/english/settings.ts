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
  [
    'Een nieuwe meting voeg je toe met de knop Meetmoment toevoegen.',
    'Log a new weight with the button Add a weigh-in.',
  ],
  ['Vul de gegevens voor je calorieadvies in.', 'Enter the information for your calorie estimate.'],
  ['Voorlopig startgewicht (kg)', 'Initial weight (kg)'],
  ['Nog niets gepland voor deze dag.', 'Nothing planned for this day yet.'],

  ['Jouw trainingsprofiel', 'Your training profile'],
  [
    'Pas je sportkeuze, beschikbare tijd, materiaal en persoonlijke situatie aan.',
    'Change your sports, the time you have, your equipment and your personal situation.',
  ],
  ['Profiel aanpassen', 'Edit profile'],
  ['Mijn trainingsindeling', 'My workout split'],
  ['Gewichtsmijlpalen', 'Weight milestones'],
  [
    'Optionele streefgewichten met een datum. Je ziet ze terug bij Voortgang en op Home.',
    'Optional target weights with a date. You see them under Progress and on Home.',
  ],
  ['Startgegevens aanpassen', 'Change your starting point'],
  ['Startdatum', 'Start date'],
  ['Mijlpalen bewaren', 'Save milestones'],
  ['Mijlpalen opgeslagen.', 'Milestones saved.'],
  ['Trainingsherinneringen beheer je in Agenda.', 'You manage training reminders in the Calendar.'],
  ['Open Agenda →', 'Open Calendar →'],
  ['App installeren', 'Install the app'],
  ['App installeren & pushmeldingen', 'Install the app & push messages'],
  [
    'Pushmeldingen komen ook aan als de app dicht is. Je zet de meetmoment-herinnering aan of uit bij Meldingen hierboven.',
    'Push messages also arrive when the app is closed. Turn the measurement reminder on or off under Notifications above.',
  ],
  [
    'De server en pushsleutels moeten nog ingesteld worden; zie de installatiehandleiding.',
    'The server and push keys have not been set up yet; see the installation guide.',
  ],
  [
    'Je browser vraagt toestemming wanneer je meldingen aanzet.',
    'Your browser asks for permission when you turn notifications on.',
  ],
  ['Meer uitleg', 'More information'],
  [
    'Na aansluiting controleert de server dagelijks om 09:00 UTC (10:00 in de winter, 11:00 in de zomer in Nederland) of zeven dagen geen meting is opgeslagen. Alleen met jouw toestemming volgt maximaal één herinnering per apparaat per week. In het bericht staan geen gewichten.',
    'Once connected, the server checks daily at 09:00 UTC (10:00 in winter and 11:00 in summer in the Netherlands) whether no weight was saved for seven days. Only with your permission, at most one reminder per device follows each week. The message never contains weights.',
  ],
  [
    'Open Tavomi. in een eigen app-venster op Windows of Mac, of via een icoon op je telefoon. De installatiehulp toont de stappen voor jouw browser.',
    'Open Tavomi. in its own app window on Windows or Mac, or from an icon on your phone. Installation help shows the steps for your browser.',
  ],
  ['Installatiehulp', 'Installation help'],
  ['Uitleg & rondleiding', 'Help & tour'],
  [
    'Ontdek de modules en kies wat bij je past. De agenda en check-in zijn optioneel.',
    'Discover the modules and choose what suits you. The calendar and check-in are optional.',
  ],
  ['Bekijk de rondleiding →', 'Take the tour →'],
];
