import type { PhrasePair } from '.';

/** The strength workout; what it shows itself stands in both languages where it is written. */
export const workoutPhrases: readonly PhrasePair[] = [
  ['AI-illustratie', 'AI illustration'],
  [
    'Je rust is voorbij. Ga verder als je er klaar voor bent.',
    "Your rest is over. Continue when you're ready.",
  ],
  [
    'De huidige invultraining vervangen? Opgeslagen trainingen blijven bewaard.',
    'Replace the workout you are filling in? Saved workouts stay.',
  ],
  [
    'Deze training afbreken? De timer en je ingevulde sets worden gewist. Opgeslagen trainingen blijven bewaard.',
    'Abandon this workout? The timer and your entered sets will be cleared. Saved workouts stay.',
  ],
  [
    'Er ontbreken gewichten of herhalingen bij afgevinkte sets. Toch opslaan? Ze tellen niet mee voor een verhogingsadvies.',
    'Some completed sets have no weight or reps. Save anyway? They will not count towards advice to go heavier.',
  ],
  [
    'Deze training staat al op deze dag. Nog een aparte training opslaan?',
    'This workout is already logged on this day. Save another separate workout?',
  ],
  [
    'Een meetoefening wissel je via je meetoefeningen.',
    'Change a benchmark exercise under your benchmarks.',
  ],
  [
    'Deze oefening past niet bij je huidige profiel.',
    'This exercise does not fit your current profile.',
  ],
  ['Deze oefening zit al in de training.', 'This exercise is already in the workout.'],
  ['Deze oefening zit al in het schema.', 'This exercise is already in the plan.'],
  [
    'Deze oefening is een tijdelijke vervanging; kies ‘Alleen deze training’.',
    'This exercise is a temporary replacement; choose ‘This workout only’.',
  ],
  [
    'Deze oefening vervangen? Alleen de ingevulde sets van deze oefening worden gewist.',
    'Replace this exercise? Only the sets you entered for it will be cleared.',
  ],
];
