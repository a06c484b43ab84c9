import { html } from '../kit/markup';
import { say } from '../language';
import type { SettingsPart } from '../modules/feature';
import { cardTitle } from '../modules/settings-card';

export const homeSettings = {
  cards: {
    tour: () => html`
      <article class="card stack" translate="no">
        ${cardTitle(
          ['sparkle', 'gold'],
          say('Uitleg & rondleiding', 'Help & tour'),
          say(
            'Zie nog eens wat jouw onderdelen voor je doen.',
            'See again what each of your features does for you.',
          ),
        )}
        <button type="button" class="button" data-show-intro>${say('Bekijk de rondleiding', 'Explore the tour')} →</button>
      </article>`,
  },
} as const satisfies SettingsPart;
