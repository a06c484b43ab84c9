/*
 * Supplies a settings card whose link carries `data-show-intro`, the press by which the home
 * feature shows the tour.
 */
import { html } from '../kit/markup';
import { cardLink, cardTitle } from '../kit/settings-card';
import { say } from '../language';
import type { SettingsPart } from '../modules/feature';

export const homeSettings = {
  cards: {
    // A function and not finished markup, so that `say` picks the language whenever the card is
    // drawn.
    tour: () => html`
      <article class="card" translate="no">
        ${cardTitle(
          ['sparkle', 'gold'],
          say('Uitleg & rondleiding', 'Help & tour'),
          say(
            'Zie nog eens wat jouw onderdelen voor je doen.',
            'See again what each of your features does for you.',
          ),
          cardLink(say('Bekijk de rondleiding', 'Explore the tour'), html`data-show-intro`),
        )}
      </article>`,
  },
} as const satisfies SettingsPart;
