import type { PhrasePair } from '.';

/** What the screens of a workout and everything that is live share. */
export const sessionPhrases: readonly PhrasePair[] = [
  ['Max. 3 min', 'Max. 3 min'],
  ['+1 min rust', '+1 min rest'],
  ['Actieve training', 'Active workout'],
  ['Terug naar training', 'Back to workout'],
  ['Rust klaar', 'Rest finished'],
  ['Rust', 'Rest'],
  ['Training gepauzeerd', 'Workout paused'],
  ['+1 minuut', '+1 minute'],
  ['Even rondkijken', 'Explore the app'],
  [
    'Je training blijft klaarstaan. Kijk gerust even rond tijdens je rust.',
    'Your workout will be waiting. Feel free to explore during your rest.',
  ],
  [
    'Ook in een andere app krijg je een melding als je rust voorbij is.',
    'You can use another app too. You will be notified when your rest ends.',
  ],
  ['Meldingen aanzetten', 'Enable notifications'],
  [
    'Meldingen zijn uitgeschakeld. Je timer blijft in Tavomi zichtbaar.',
    'Notifications are turned off. Your timer is still visible in Tavomi.',
  ],
  [
    'Sta nauwkeurige timers toe om ook buiten de app op tijd een rustmelding te krijgen.',
    'Allow precise timers to receive rest notifications on time outside the app.',
  ],
  ['Timers instellen', 'Set up timers'],
  [
    'Buiten de app kan de rustmelding te laat komen.',
    'Outside the app the rest alert can arrive late.',
  ],
  ['Meldingen staan uit.', 'Notifications are off.'],
];
