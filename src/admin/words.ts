/*
 * Turns keys and raw values from a report into text in the reader's language. The tables pair a
 * Dutch and an English name per key, and `nameIn` picks one through `say`. The other functions
 * format counts, percentages, days and moments, and give a dash where a value is missing, so that
 * a gap can be told from a real zero.
 */
import { formatDay } from '../kit/dates';
import { say, TavoI18n } from '../language';
import { formatNumber } from '../language/numbers';
import type { View } from '../modules/registry';

type Pair = readonly [dutch: string, english: string];
type Labels = Readonly<Record<string, Pair>>;

export const modules: Labels = {
  training: ['Training', 'Training'],
  recipes: ['Recepten', 'Recipes'],
  diary: ['Dagboek', 'Diary'],
  agenda: ['Agenda', 'Agenda'],
  progress: ['Voortgang', 'Progress'],
};

/** The steps of the training set-up. */
export const steps: Labels = {
  0: ['Je doel', 'Your goal'],
  1: ['Jouw situatie', 'Your situation'],
  2: ['Locatie & materiaal', 'Location & equipment'],
  3: ['Activiteiten', 'Activities'],
  4: ['Jouw week', 'Your week'],
  5: ['Tijd per training', 'Time per workout'],
  6: ['Plan bekijken', 'Review plan'],
  7: ['Plan bewaard', 'Plan saved'],
};

/**
 * The type demands a name for every `View`, so adding a view without one here fails to compile.
 * Other keys are allowed besides.
 */
export const views: Labels & Record<View, Pair> = {
  home: ['Start', 'Home'],
  dashboard: ['Start', 'Home'],
  recipes: ['Recepten', 'Recipes'],
  snacks: ['Recepten', 'Recipes'],
  recipe: ['Recept', 'Recipe'],
  training: ['Training', 'Training'],
  workout: ['Training', 'Workout'],
  running: ['Hardlopen', 'Running'],
  food: ['Voeding', 'Food'],
  diary: ['Dagboek', 'Diary'],
  water: ['Water', 'Water'],
  agenda: ['Agenda', 'Agenda'],
  progress: ['Voortgang', 'Progress'],
  settings: ['Instellingen', 'Settings'],
  privacy: ['Privacy', 'Privacy'],
  intake: ['Intake', 'Intake'],
  cooking: ['Koken', 'Cooking'],
  checkin: ['Check-in', 'Check-in'],
  rewards: ['Beloningen', 'Rewards'],
  library: ['Bibliotheek', 'Library'],
  data: ['Profiel & instellingen', 'Profile & settings'],
  plan: ['Trainingsschema', 'Training plan'],
  tasks: ['Weektaken', 'Weekly tasks'],
  body: ['Lichaamsvoortgang', 'Body progress'],
  other: ['Overig', 'Other'],
};

/**
 * Unlike `views`, nothing checks that this list is complete; an event left out appears under its
 * raw key.
 */
export const events: Labels = {
  app_open: ['App geopend', 'App opened'],
  view: ['Scherm bekeken', 'Screen viewed'],
  intake_completed: ['Intake afgerond', 'Intake completed'],
  module_set: ['Modules gekozen', 'Modules set'],
  workout_started: ['Training gestart', 'Workout started'],
  workout_finished: ['Training afgerond', 'Workout finished'],
  workout_abandoned: ['Training afgebroken', 'Workout abandoned'],
  workout_exercise_swapped: ['Oefening vervangen', 'Exercise swapped'],
  sport_logged: ['Sport gelogd', 'Sport logged'],
  weight_logged: ['Gewicht gelogd', 'Weight logged'],
  measurement_logged: ['Meting gelogd', 'Measurement logged'],
  checkin_answered: ['Check-in beantwoord', 'Check-in answered'],
  diary_entry_added: ['Dagboekregel toegevoegd', 'Diary entry added'],
  water_added: ['Water toegevoegd', 'Water added'],
  recipe_opened: ['Recept geopend', 'Recipe opened'],
  cooking_started: ['Koken gestart', 'Cooking started'],
  cooking_finished: ['Koken afgerond', 'Cooking finished'],
  cooking_reminder_used: ['Kookherinnering gebruikt', 'Cooking reminder used'],
  agenda_task_scheduled: ['Agendataak ingepland', 'Agenda task scheduled'],
  reward_unlocked: ['Beloning ontgrendeld', 'Reward unlocked'],
  benchmarks_set: ['Benchmarks ingesteld', 'Benchmarks set'],
  settings_changed: ['Instellingen gewijzigd', 'Settings changed'],
  language_set: ['Taal gekozen', 'Language set'],
  notifications_enabled: ['Meldingen ingeschakeld', 'Notifications enabled'],
  pwa_installed: ['App geïnstalleerd (PWA)', 'App installed (PWA)'],
  invite_activated: ['Uitnodiging geactiveerd', 'Invite activated'],
  error: ['Fout', 'Error'],
  onboarding_started: ['Onboarding gestart', 'Onboarding started'],
  onboarding_step: ['Onboardingstap bekeken', 'Onboarding step viewed'],
};

export const platformNames: Labels = {
  all: ['Alle platforms', 'All platforms'],
  web: ['Web', 'Web'],
  android: ['Android', 'Android'],
  ios: ['iOS', 'iOS'],
};

/** A key that has no name yet is shown as it is. */
export function nameIn(labels: Labels, key: unknown): string {
  // Numbers work as keys too: step 0 becomes '0' and is found in `steps`, since only null and
  // undefined turn into the empty name.
  const name = String(key ?? '');
  // Looks at own keys only, so a key such as 'constructor' is not mistaken for a label. An empty
  // name gives the dash.
  return Object.hasOwn(labels, name) ? say(...labels[name]!) : name || '–';
}

/** A missing measurement is never a zero. */
export function number(value: unknown): string {
  // `Number(null)` would be 0, so null and undefined are made NaN first and end as the dash.
  const amount = Number(value ?? Number.NaN);
  return Number.isFinite(amount) ? formatNumber(amount) : '–';
}

/**
 * Expects a value already on the scale of 100, so 62.4 gives 62%. The check comes before `number`
 * so that a missing value yields a bare dash without a percent sign.
 */
export function percent(value: unknown): string {
  const amount = Number(value ?? Number.NaN);
  return Number.isFinite(amount) ? `${number(Math.round(amount))}%` : '–';
}

/**
 * 3 of 8 is 37.5 and shows as 38%. A whole of 0 gives NaN or Infinity, which `percent` turns into
 * the dash.
 */
export const share = (part: number, whole: number): string => percent((part / whole) * 100);

/** Days as the database counts them: those of Amsterdam. */
export const dayText = (day: string | null | undefined): string =>
  day ? formatDay(day, { day: 'numeric', month: 'short', year: 'numeric' }) : '–';

/**
 * The time zone is fixed, so readers elsewhere see the same clock time: 23:30 UTC on 1 March shows
 * as 00:30 on 2 March. Only the notation follows the chosen language.
 */
export const moment = (at: string | null | undefined): string =>
  at
    ? new Date(at).toLocaleString(TavoI18n.locale(), {
        dateStyle: 'medium',
        timeStyle: 'short',
        timeZone: 'Europe/Amsterdam',
      })
    : '–';
