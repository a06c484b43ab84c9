import type { PhrasePair } from '.';

/** What the screens of a workout and everything that is live share. */
export const sessionPhrases: readonly PhrasePair[] = [
  ['Max. 3 min', 'Max. 3 min'],
  ['+1 min rust', '+1 min rest'],
  ['Actieve training', 'Active workout'],
  ['Terug naar training', 'Back to workout'],
  ['Rust klaar', 'Rest finished'],
  ['Rust', 'Rest'],
  ['+1 minuut', '+1 minute'],
  ['Even rondkijken', 'Explore the app'],
  ['Meldingen aanzetten', 'Enable notifications'],
  ['Timers instellen', 'Set up timers'],
  [
    'Buiten de app kan de rustmelding te laat komen.',
    'Outside the app the rest alert can arrive late.',
  ],
  ['Meldingen staan uit.', 'Notifications are off.'],
  [
    'Er liepen meerdere trainingen. De eerdere trainingen zijn gepauzeerd; je invoer blijft bewaard.',
    'Several workouts were running. Earlier workouts have been paused; your entries are preserved.',
  ],
];
